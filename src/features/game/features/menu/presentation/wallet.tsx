/*
 * Draws the wallet in two parts: a bar with the everyday balances and a panel that adds gems and
 * dust. Both read MenuWalletCubit and don't know of each other: a press on the bar toggles the
 * shared state, and a tap beside the panel collapses it. Opening through the cubit also refreshes
 * the server's balances, so the panel may first show older or unknown amounts.
 */
import { useState } from 'react';
import { smooth } from '#core/animation/easing.ts';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import { languageOf } from '#i18n/app-localizations.ts';
import { AppIcon } from '#shared/widgets/app-icon.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { MenuMotionPress, type PressMotion } from '#shared/widgets/buttons/menu-motion-press.tsx';
import { TapArea } from '#shared/widgets/buttons/tap-area.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import { MenuWalletCubit } from './blocs/menu-wallet-cubit.ts';
import { currencyIcons, everydayCurrencies } from './menu-pictures.ts';
import styles from './wallet.module.css';

/**
 * Of the 205 the bar is smallest near 101, at 0.97, and is back at full size near 201, just before
 * the end.
 */
const barPress: PressMotion = {
  duration: 205,
  scale: [
    [0, 1],
    [0.491207, 0.97, smooth],
    [0.980594, 1],
  ],
};

export function WalletCounterBar() {
  const texts = useLocalizations();
  const wallet = useBloc(MenuWalletCubit);
  const { currencies, isExpanded } = useBlocState(MenuWalletCubit);
  return (
    <MenuMotionPress
      className={styles.bar}
      aria-label={texts.menuWalletTitle}
      aria-expanded={isExpanded}
      motion={barPress}
      onPressed={() => wallet.toggleExpanded()}
    >
      {everydayCurrencies.map((currency) => (
        <span key={currency} className={styles.entry}>
          <AppImage src={currencyIcons[currency]} width={48} height={48} />
          <AutoSizeText minScale={0.2}>{IntExtension.separated(currencies[currency])}</AutoSizeText>
        </span>
      ))}
      <span className={styles.chevron}>
        <AppIcon src="assets/svg/wallet_chevron.svg" />
      </span>
    </MenuMotionPress>
  );
}

export function WalletDropDown() {
  const wallet = useBloc(MenuWalletCubit);
  const isExpanded = useBlocState(MenuWalletCubit, (state) => state.isExpanded);
  const [isBuilt, setIsBuilt] = useState(false);
  // Setting state during the render makes React render again at once, before it paints. The flag
  // isn't cleared, so the panel is built at the first opening and then stays mounted.
  if (isExpanded && !isBuilt) setIsBuilt(true);
  // The tap area exists only while the panel is open, so that it takes no taps meant for the home
  // screen. A collapsed panel is inert, which keeps it out of reach of taps and focus.
  return (
    <>
      {isExpanded && <TapArea className={styles.beside} onTap={() => wallet.collapse()} />}
      {isBuilt && (
        <section className={styles.panel} inert={!isExpanded}>
          <WalletPanel />
        </section>
      )}
    </>
  );
}

/**
 * Pairs a balance's key with the key of its localized name, which often differ. The order here is
 * the order in the panel.
 */
const rows = [
  ['reals', 'reals'],
  ['velnoCoins', 'velnoCoins'],
  ['velnoGem', 'currencyVelnoGem'],
  ['dust', 'currencyDust'],
  ['casinoChips', 'currencyCasinoChips'],
] as const;

function WalletPanel() {
  const texts = useLocalizations();
  const currencies = useBlocState(MenuWalletCubit, (state) => state.currencies);
  // The goal is appended to the dust row alone: 120 dust with a goal of 500 reads 120/500. A goal
  // of 0 leaves the suffix empty and the amount stands by itself.
  const goal = currencies.dustGoal > 0 ? `/${IntExtension.separated(currencies.dustGoal)}` : '';
  return (
    <>
      <div className={styles.ground}>
        <AppImage src="assets/images/menu/wallet_panel_print.webp" fit="fill" />
      </div>
      <h2>{texts.menuWalletTitle}</h2>
      {rows.map(([currency, name]) => (
        <div key={currency} className={styles.row}>
          <AppImage src={currencyIcons[currency]} width={80} height={80} />
          <span className={styles.name} lang={languageOf(texts[name])}>
            {texts[name]}
          </span>
          <AutoSizeText className={styles.amount} minScale={0.2}>
            {IntExtension.separatedOrUnknown(currencies[currency]) +
              (currency === 'dust' ? goal : '')}
          </AutoSizeText>
        </div>
      ))}
    </>
  );
}
