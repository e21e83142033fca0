/*
 * Lays out the offer's content: title, stamp, total, reward lines and the panel with the purchase
 * bonus. It works from plain values and reads no bloc, so whoever shows it decides where they come
 * from. The bonus text serves twice, in the panel and to keep the same reward out of the list.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { OfferGoldText, OfferTopLabel } from '#game/core/catalogue/widgets/offer-parts.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import { VelnoDawnRewardText } from '../domain/velno-dawn-reward-text.ts';
import styles from './velno-dawn-card.module.css';

interface Props {
  /**
   * Only the fields that are drawn, so a caller needs no whole snapshot. It also has to work out
   * `isActivated` itself.
   */
  source: {
    title: string;
    totalRewardAmount: number;
    rewardTexts: readonly string[];
    purchaseBonusAmount: number;
    isActivated: boolean;
  };
  /** A banner has these in its own picture. */
  hasPictures?: boolean;
}

/** What the subscription gives, inside a `CustomOfferBody`. */
export function VelnoDawnCard({ source, hasPictures }: Props) {
  const texts = useLocalizations();
  // Shown large, then cut out of the localized sentence below: "1050 gems in total" leaves "gems
  // in total" beside it. The sentence must hold the same bare digits; written as "1,050", the
  // number would appear twice.
  const total = String(source.totalRewardAmount);
  // Has to be spelled as `parse` spells its amounts, or the line that repeats the bonus isn't left
  // out. With a bonus of 35, "+35VG" is parsed to "+35 VG" and dropped, while "35 VG" has no sign
  // and stays.
  const bonus = `+${source.purchaseBonusAmount} VG`;
  // Holds zero to three lines; with fewer than three, the gap between them grows from 8 to 28.
  const rewards = VelnoDawnRewardText.parseVisible(source.rewardTexts, bonus);
  return (
    <>
      {hasPictures && (
        <AppImage
          src="assets/images/velno_dawn/velno_dawn_title_background.webp"
          fit="fill"
          className={styles.titleGround}
        />
      )}
      <OfferTopLabel className={styles.title} text={source.title || texts.velnoDawnTitle} />
      {source.isActivated && (
        <AutoSizeText className={styles.stamp}>
          <AppTextWithBorder>{texts.velnoDawnActivated}</AppTextWithBorder>
        </AutoSizeText>
      )}
      <AutoSizeText className={styles.hero}>
        <span className={styles.line}>
          <OfferGoldText className={styles.total}>{total}</OfferGoldText>
          <OfferGoldText>
            {texts.velnoDawnTotalReward(source.totalRewardAmount).replace(total, '').trim()}
          </OfferGoldText>
        </span>
      </AutoSizeText>
      <AutoSizeText className={styles.duration}>
        {texts.velnoDawnDurationPrefix} <em>{texts.velnoDawnDurationPurpose}</em>
      </AutoSizeText>
      <div className={styles.rewards} style={{ gap: rewards.length < 3 ? 28 : 8 }}>
        {rewards.map(({ amountText, label }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two lines may be the same
          <AutoSizeText key={index}>
            <span className={styles.line}>
              <b dir="ltr">{amountText}</b>
              <bdi>{label}</bdi>
            </span>
          </AutoSizeText>
        ))}
      </div>
      <div className={styles.panel}>
        {hasPictures && (
          <>
            <AppImage
              src="assets/images/velno_dawn/velno_dawn_purchase_panel.webp"
              className={styles.panelGround}
            />
            <AppImage
              src="assets/images/velno_dawn/velno_dawn_purchase_gem.webp"
              className={styles.gem}
            />
            <AppImage
              src="assets/images/velno_dawn/velno_dawn_purchase_spark.webp"
              className={styles.spark}
            />
          </>
        )}
        <div className={styles.bonus}>
          <OfferGoldText className={styles.bonusAmount}>{bonus}</OfferGoldText>
          <AutoSizeText className={styles.bonusTitle}>
            {texts.velnoDawnPurchaseBonusTitle}
          </AutoSizeText>
          <AutoSizeText>{texts.velnoDawnMultiplePurchases}</AutoSizeText>
        </div>
      </div>
    </>
  );
}
