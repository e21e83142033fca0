/*
 * Draws the phone's home screen as one scrolled column: level card, wallet bar, an optional skip
 * button, the grid of tiles and the wallet's panel. The list of tiles comes from
 * MenuSectionsCubit, and a press goes back to its onSectionTap, which decides what follows;
 * nothing here navigates. The badges and the skip button follow GameStatusCubit, the level card
 * follows MenuLevelCubit.
 */
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { GameStatusCubit } from '#game/core/host/game-status-cubit.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { MenuMotionPress, type PressMotion } from '#shared/widgets/buttons/menu-motion-press.tsx';
import { NotificationBadge } from '#shared/widgets/notifications/notification-badge.tsx';
import { AppScrollbar } from '#shared/widgets/scroll/app-scrollbar.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import { TutorialAnchorTarget } from '#shared/widgets/tutorial/tutorial-anchor-target.tsx';
import { type MenuSection, rulesOf } from '../domain/menu-section.ts';
import { MenuLevelCubit } from './blocs/menu-level-cubit.ts';
import { MenuSectionsCubit } from './blocs/menu-sections-cubit.ts';
import styles from './menu-phone-home.module.css';
import { tileIcon, tileOverlay } from './menu-pictures.ts';
import { MenuSkipTutorialButton } from './menu-skip-tutorial-button.tsx';
import { PhoneText } from './phone-text.tsx';
import { WalletCounterBar, WalletDropDown } from './wallet.tsx';

export function MenuPhoneHome() {
  const sections = useBlocState(MenuSectionsCubit);
  const canSkipTutorial = useBlocState(GameStatusCubit, (status) => status.canSkipTutorial);
  return (
    <AppScrollbar
      className={styles.scroll}
      thumbColor="var(--color-hud-gold)"
      trackColor="var(--color-white10)"
    >
      <div className={styles.home}>
        <MenuLevelCard />
        <WalletCounterBar />
        {canSkipTutorial && <MenuSkipTutorialButton />}
        <div className={styles.grid}>
          {sections.map((section) => (
            <MenuSectionCell key={section} section={section} />
          ))}
        </div>
        <WalletDropDown />
      </div>
    </AppScrollbar>
  );
}

function MenuLevelCard() {
  const texts = useLocalizations();
  const progress = useBlocState(MenuLevelCubit);
  // Without progress an empty block is drawn in place of the card.
  if (!progress) return <div className={styles.noLevel} />;
  const { currentExp, maxExp } = progress.exp;
  // The filled part of the bar, held within 0 and 1: 150 of 600 gives 0.25, 700 of 600 gives 1. A
  // maxExp of 0 gives 0 instead of a division by zero, whose NaN or Infinity would reach the
  // style.
  const share = maxExp > 0 ? Math.min(Math.max(currentExp / maxExp, 0), 1) : 0;
  return (
    <div className={styles.level}>
      <AppImage src="assets/images/menu/bg_menu_level_card.webp" className={styles.backdrop} />
      <div className={styles.levelTexts}>
        <AutoSizeText className={styles.levelTitle}>
          <PhoneText>{texts.menuLevelCardTitle(progress.level)}</PhoneText>
        </AutoSizeText>
        <PhoneText>{texts.menuLevelCardExpValue(currentExp, maxExp)}</PhoneText>
      </div>
      <div className={styles.progress} style={{ '--share': share }} />
    </div>
  );
}

/**
 * Gives for each section the key of its text in the localizations. The const assertion keeps the
 * keys literal, so that looking them up in the texts is type-checked; a new section needs an entry
 * here.
 */
const labels = {
  freeDailyRewards: 'menuSectionFreeDailyRewards',
  shop: 'store',
  velnoPass: 'velnoPassTitle',
  vehicles: 'menuSectionVehicles',
  contacts: 'menuSectionContacts',
  messages: 'menuSectionMessages',
  inventory: 'inventory',
  navigator: 'navigator',
  family: 'family',
  organization: 'menuSectionOrganization',
  truckerOrders: 'menuSectionTruckerOrders',
  carTheft: 'menuSectionCarTheft',
  playersList: 'menuSectionPlayersList',
  promo: 'menuSectionPromo',
  support: 'support',
  settings: 'settings',
} as const;

/**
 * The tile shrinks to 0.9 of its size halfway through and is back at full size at the end.
 */
const tilePress: PressMotion = {
  duration: 200,
  scale: [
    [0, 1],
    [0.5, 0.9],
    [1, 1],
  ],
};

function MenuSectionCell({ section }: { section: MenuSection }) {
  // The same text serves as the caption under the tile and as the button's accessible name.
  const label = useLocalizations()[labels[section]];
  const sections = useBloc(MenuSectionsCubit);
  // Three sections can carry a badge, each by a flag of its own: unread messages mark the messages
  // tile and no other. For the remaining sections the selector gives false whatever the status.
  const hasNews = useBlocState(
    GameStatusCubit,
    (status) =>
      (section === 'shop' && status.hasShopNews) ||
      (section === 'velnoPass' && status.hasPassReward) ||
      (section === 'messages' && status.hasUnreadMessages),
  );
  // Built apart from the cell because the navigator's tile alone is wrapped in an anchor, which
  // the tutorial needs to point at it.
  const tile = (
    <MenuMotionPress
      className={styles.tile}
      data-color={rulesOf(section).colorGroup}
      aria-label={label}
      motion={tilePress}
      haptic="medium"
      onPressed={() => void sections.onSectionTap(section)}
    >
      <AppImage src={tileOverlay} fit="fill" className={styles.backdrop} />
      <AppImage src={tileIcon(section)} fit="contain" width={112} height={112} />
      {hasNews && (
        <span className={styles.badge} role="img" aria-label="New">
          <NotificationBadge />
        </span>
      )}
    </MenuMotionPress>
  );
  return (
    // biome-ignore lint/a11y/noLabelWithoutControl: the tile is its button, so the whole cell takes the tap.
    <label className={styles.cell}>
      {section === 'navigator' ? (
        <TutorialAnchorTarget anchor="menuNavigatorTile">{tile}</TutorialAnchorTarget>
      ) : (
        tile
      )}
      <AutoSizeText className={styles.label}>
        <PhoneText>{label}</PhoneText>
      </AutoSizeText>
    </label>
  );
}
