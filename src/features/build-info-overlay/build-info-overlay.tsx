/*
 * Draws a line with the build's label and the game client's version, both from BuildInfoCubit. The
 * version starts as an empty string, which is falsy, so its span is left out until
 * showClientVersion supplies one.
 */
import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { OverlaySafeArea } from '#shared/widgets/overlay-scaffold/overlay-safe-area.tsx';
import { BuildInfoCubit } from './build-info-cubit.ts';
import styles from './build-info-overlay.module.css';

/** Over every screen, so that any screenshot tells support which build it shows. */
export function BuildInfoOverlay() {
  const { label, clientVersion } = useBlocState(BuildInfoCubit);
  return (
    <AppResponsiveWrapper>
      <OverlaySafeArea className={styles.line} minInset={144}>
        <span>{label}</span>
        {clientVersion && <span>{clientVersion}</span>}
      </OverlaySafeArea>
    </AppResponsiveWrapper>
  );
}
