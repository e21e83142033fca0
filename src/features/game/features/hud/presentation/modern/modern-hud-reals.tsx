/*
 * Shows the amount of reals beside its icon. The number is painted into the page directly, so a
 * new balance doesn't need a render of the component; only the currency's label comes from React.
 */
import { useRef } from 'react';
import { useBlocPainter } from '#core/bloc/bloc-listeners.ts';
import { BlocProvider } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { HudRealsCubit } from './hud-reals-cubit.ts';
import styles from './modern-hud-reals.module.css';

export function ModernHudReals() {
  return (
    <div className={styles.reals}>
      <BlocProvider blocs={[HudRealsCubit]}>
        <Amount />
      </BlocProvider>
      <AppImage src="assets/images/hud/ic_hud_reals.webp" width={72} height={72} />
    </div>
  );
}

function Amount() {
  const { currencyRealsTopUpCode } = useLocalizations();
  const amount = useRef<HTMLSpanElement>(null);
  useBlocPainter(
    HudRealsCubit,
    (reals) => reals,
    (reals) => {
      // Rewrites the text node that the 0 below creates. React keeps seeing an unchanged 0 there,
      // so a render for new texts leaves the painted amount alone.
      if (amount.current?.firstChild) {
        amount.current.firstChild.nodeValue = IntExtension.separated(reals);
      }
    },
  );
  return (
    <div className={styles.room}>
      <div className={styles.amount}>
        <span ref={amount}>0</span> {currencyRealsTopUpCode}
      </div>
    </div>
  );
}
