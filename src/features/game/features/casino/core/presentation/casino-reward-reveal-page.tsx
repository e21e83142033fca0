/*
 * Reveals one reward on a screen of its own and closes through pop. A jackpot and a big win share
 * the golden layout, while another prize gets a burst and a label that follow its rarity.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { giftPicture } from '#shared/widgets/item-picture.tsx';
import { RarityLabel } from '#shared/widgets/rarity/rarity-label.tsx';
import { RewardBurst } from '#shared/widgets/rewards/reward-burst.tsx';
import { RewardRevealScaffold } from '#shared/widgets/rewards/reward-reveal-scaffold.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import type { CasinoRewardEntity } from '../domain/casino-reward-entity.ts';
import styles from './casino-reward-reveal-page.module.css';

export default function CasinoRewardRevealPage({
  reward,
  pop,
}: {
  reward: CasinoRewardEntity;
  pop: Pop;
}) {
  const texts = useLocalizations();
  // Shared by the two golden cases, which differ just in title, picture and caption.
  const golden = (title: string, src: string | undefined, caption: string) => (
    <RewardRevealScaffold title={title} background="casinoGold" onClose={pop}>
      <Prize src={src} />
      <AppTextWithBorder className={styles.caption}>{caption}</AppTextWithBorder>
    </RewardRevealScaffold>
  );
  // The union has no tag field, so the presence of jackpotChips tells its two shapes apart.
  // Returning here lets the lines below read the fields of a prize.
  if ('jackpotChips' in reward) {
    return golden(
      texts.casinoSlotsJackpotTitle,
      'assets/images/casino/casino_jackpot.webp',
      `${IntExtension.separated(reward.jackpotChips)} ${texts.casinoSlotsWinChipsLabel}`,
    );
  }
  const { amount, rarity, imageUrl } = reward;
  // The amount is told from 2 up: 3 gives the title followed by "x3", while 1 gives the bare
  // title.
  const title = amount >= 2 ? `${reward.title} x${amount}` : reward.title;
  // The fixed words take the place of the title, so the prize's name and amount move to the
  // caption.
  if (reward.isBigWin) return golden('BIG WIN!', imageUrl, title);
  return (
    <RewardRevealScaffold title={title} backdrop={<RewardBurst rarity={rarity} />} onClose={pop}>
      <Prize src={imageUrl} />
      <RarityLabel rarity={rarity} />
    </RewardRevealScaffold>
  );
}

/**
 * The gift picture is handed over as the fallback, since src is undefined for a prize without an
 * imageUrl.
 */
function Prize({ src }: { src: string | undefined }) {
  const gift = <AppImage src={giftPicture} fit="contain" className={styles.prize} />;
  return <AppImage src={src} fit="contain" className={styles.prize} fallback={gift} />;
}
