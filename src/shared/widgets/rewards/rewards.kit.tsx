/*
 * Sets up samples of the reward widgets with localized texts, so that they can be looked at
 * without a real reward. The full-screen samples sit in a `KitScreen` and show both forms of the
 * scaffold: one that a tap closes and one that is left by a button. The win notices need neither
 * and share a plain container. Taps end in one empty handler, so a sample stays as it is.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import { KitScreen } from '#kit/kit-screen.tsx';
import { AppImage } from '../app-image.tsx';
import { PictureActionButton } from '../buttons/picture-action-button.tsx';
import { RarityLabel } from '../rarity/rarity-label.tsx';
import { AppTextWithBorder } from '../text/app-text-with-border.tsx';
import { RewardBurst } from './reward-burst.tsx';
import { RewardRevealCard } from './reward-reveal-card.tsx';
import { RewardRevealGrid } from './reward-reveal-grid.tsx';
import { RewardRevealScaffold } from './reward-reveal-scaffold.tsx';
import styles from './rewards.kit.module.css';
import { WinNotificationWidget } from './win-notification-widget.tsx';

/**
 * Used for closing as well as for the button.
 */
const press = () => {};

/**
 * A single reward needs no grid: its picture and the row with its name and rarity are direct
 * children of the scaffold. Background and hint are left out, so the standard scene and the usual
 * invitation appear.
 */
export function OneReward() {
  const texts = useLocalizations();
  return (
    <KitScreen>
      <RewardRevealScaffold
        title={texts.shopCaseRewardYouReceived}
        onClose={press}
        backdrop={<RewardBurst rarity="epic" />}
      >
        <AppImage src="assets/images/shop/daily_case_full.webp" className={styles.reward} />
        <div className={styles.row}>
          <AppTextWithBorder>{texts.ftueDailyCaseRewardName}</AppTextWithBorder>
          <RarityLabel rarity="epic" />
        </div>
      </RewardRevealScaffold>
    </KitScreen>
  );
}

/**
 * There is no `onClose`, as the scaffold does not use it when there is an action. The button takes
 * the place of the hint, and `press` is reached only through it.
 */
export function WithAnAction() {
  const texts = useLocalizations();
  return (
    <KitScreen>
      <RewardRevealScaffold
        title={texts.ftueDailyCaseRewardTitle}
        background="gold"
        backdrop={<RewardBurst rarity="legendary" />}
        action={
          <PictureActionButton type="newGreen" className={styles.wide} onPressed={press}>
            {texts.ftueDailyCaseRewardClaim}
          </PictureActionButton>
        }
      >
        <AppImage src="assets/images/shop/daily_case_full.webp" className={styles.reward} />
        <AppTextWithBorder className={styles.text}>
          {texts.ftueDailyCaseRewardSubtitle}
        </AppTextWithBorder>
      </RewardRevealScaffold>
    </KitScreen>
  );
}

/**
 * Varies the cards by their index: pictures and captions alternate, rarities repeat after five,
 * and the quantity counts up. Index 6, for example, is a casino chip, `uncommon`, with quantity 7.
 */
function Cards({ count }: { count: number }) {
  const texts = useLocalizations();
  // Its length has to match the `index % 5` below; with fewer entries some cards would get no
  // rarity.
  const rarities = ['common', 'uncommon', 'rare', 'epic', 'legendary'] as const;
  return (
    <KitScreen>
      <RewardRevealScaffold title={texts.shopCaseRewardYouReceived} onClose={press}>
        <RewardRevealGrid>
          {Array.from({ length: count }, (_, index) => (
            <RewardRevealCard
              // biome-ignore lint/suspicious/noArrayIndexKey: they never change
              key={index}
              src={
                index % 2
                  ? 'assets/svg/gift_placeholder.svg'
                  : 'assets/images/casino/casino_chip.webp'
              }
              rarity={rarities[index % 5]}
              quantity={index + 1}
              caption={index % 2 ? texts.ftueDailyCaseRewardName : texts.casinoSlotsWinChipsLabel}
            />
          ))}
        </RewardRevealGrid>
      </RewardRevealScaffold>
    </KitScreen>
  );
}

export const SomeRewards = () => <Cards count={3} />;
/**
 * Runs through the rarities five times and ends with a second card of the sixth round, `uncommon`.
 */
export const ManyRewards = () => <Cards count={27} />;

/**
 * Both notices have the same icon and amount, so apart from the title they differ only by `isBig`.
 */
export function Wins() {
  const texts = useLocalizations();
  const amount = `${IntExtension.separated(1500000)} ${texts.casinoSlotsWinChipsLabel}`;
  const icon = 'assets/images/casino/casino_chip.webp';
  return (
    <div className={styles.wins}>
      <WinNotificationWidget icon={icon} title={texts.casinoSlotsYouWonTitle} subtitle={amount} />
      <WinNotificationWidget
        icon={icon}
        title={texts.casinoSlotsSuperWinTitle}
        subtitle={amount}
        isBig
      />
    </div>
  );
}
