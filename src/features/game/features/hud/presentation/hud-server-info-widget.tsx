/*
 * Shows the server info as one row of outlined texts with a country flag. The outer component
 * provides the cubit and the inner one reads it, so the cubit belongs to the widget and not to the
 * page around it. The logo and versions are an addition that the caller asks for.
 */
import { BlocProvider, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { CountryFlag } from '#shared/widgets/country-flag/country-flag.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import { HudServerInfoCubit } from './hud-server-info-cubit.ts';
import styles from './hud-server-info-widget.module.css';

/** Who and where the player is; the classic HUD adds the logo and the versions. */
export function HudServerInfoWidget({ hasVersions = false }) {
  return (
    <BlocProvider blocs={[HudServerInfoCubit]}>
      <Row hasVersions={hasVersions} />
    </BlocProvider>
  );
}

function Row({ hasVersions }: { hasVersions: boolean }) {
  // Takes the whole state without a selector, since nearly every field is drawn; a new time
  // therefore renders the row again.
  const info = useBlocState(HudServerInfoCubit);
  return (
    <div className={styles.row}>
      {hasVersions && (
        <div className={styles.build}>
          <AppImage
            src="assets/images/tavermo_logo.webp"
            fit="contain"
            width={48}
            height={48}
            fallback={<span className={styles.noLogo} />}
          />
          <div className={styles.versions}>
            <Text>{info.launcherVersion}</Text>
            <Text>{info.clientVersion}</Text>
          </div>
        </div>
      )}
      <div className={styles.server}>
        <CountryFlag code={info.countryCode} height={28} />
        <Text>{`#${info.regionServerId}`}</Text>
      </div>
      <Text>{info.displayUsername}</Text>
      <Text>{info.currentTime}</Text>
    </div>
  );
}

/**
 * Accepts a single string as its child, which is why the server number above is built as one
 * template string.
 */
const Text = ({ children }: { children: string }) => (
  <AppTextWithBorder borderWidth={3} position="outside" borderColor="var(--color-plate-background)">
    {children}
  </AppTextWithBorder>
);
