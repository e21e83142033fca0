/*
 * Draws one list item for each pair of a constant table. The first half of a pair picks the
 * localized text; the second completes the icon's path and is the React key, so it has to stay
 * unique. The tooltip puts a heading and a subtitle above the same list. `as const` keeps the
 * message names literal, so that they can index the texts.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { StyledPattern } from '#shared/widgets/text/styled-pattern.ts';
import { StyledText } from '#shared/widgets/text/styled-text.tsx';
import styles from './vip-benefits.module.css';

/** Each message with the name of its icon. */
export const vipBenefitsData = [
  ['shopVipBenefitSalary', 'salary'],
  ['shopVipBenefitExperience', 'experience'],
  ['shopVipBenefitHp', 'hp'],
  ['shopVipBenefitTransport', 'transport'],
  ['shopVipBenefitPriority', 'priority'],
  ['shopVipBenefitHome', 'home'],
  ['shopVipBenefitChat', 'chat'],
  ['shopVipBenefitFortuneWheel', 'fortune-wheel'],
] as const;

/** In the font and the colour of what is around it. */
export function VipBenefits() {
  // The pair for 'hp' gives `texts.shopVipBenefitHp` beside shop-vip-icon-hp.webp.
  const texts = useLocalizations();
  return (
    <ul className={styles.list}>
      {vipBenefitsData.map(([message, icon]) => (
        <li key={icon}>
          <AppImage src={`assets/images/shop/shop-vip-icon-${icon}.webp`} width={48} height={48} />
          <StyledText patterns={[StyledPattern.stars(styles.strong)]}>{texts[message]}</StyledText>
        </li>
      ))}
    </ul>
  );
}

/** For a light plate. */
export const VipBenefitsTooltip = () => (
  <div className={styles.tooltip}>
    <h3>VIP</h3>
    <p>{useLocalizations().shopVipBenefitsSubtitle}</p>
    <VipBenefits />
  </div>
);
