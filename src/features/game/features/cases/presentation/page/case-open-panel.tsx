/*
 * Draws the bar beneath a chosen case, with its name, its period of availability, a button for the
 * drop rates and two buttons that open one or ten. The opening itself is left to useCaseOpening,
 * and this code decides what the buttons say. Prices are shown only for a case that can be bought
 * and that the player holds none of. An earned case with fewer than ten in hand has its second
 * button dimmed, yet that button still reacts.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import { TimeFormatter } from '#core/time/time-formatter.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { PictureActionButton } from '#shared/widgets/buttons/picture-action-button.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import { TutorialAnchorTarget } from '#shared/widgets/tutorial/tutorial-anchor-target.tsx';
import { type CaseEntity, discountLabelOf, isOpenOnly } from '../../domain/case-entities.ts';
import styles from './case-open-panel.module.css';
import { gemIcon, useCaseOpening } from './use-case-opening.ts';

export function CaseOpenPanel({ chosen }: { chosen: CaseEntity }) {
  const texts = useLocalizations();
  const { open, showDropRates } = useCaseOpening(chosen);
  const { title, startAt, endAt, price, quantity } = chosen;
  // Matches openingCostOf in so far as held cases come first: with even one in hand neither button
  // names a price, although opening ten may still cost gems for the rest.
  const showsPrices = !isOpenOnly(chosen) && quantity < 1;
  // Only the language part is passed on, so "pt_BR" gives "pt". Splitting always yields a first
  // element, and the default is there for the type.
  const [language = 'en'] = texts.localeName.split('_');
  return (
    <div className={styles.panel}>
      <AppImage
        src="assets/images/shop/shop_case_info_panel.webp"
        fit="fill"
        className={styles.ground}
      />
      <BaseButton
        className={styles.info}
        aria-label={texts.shopCaseDropRateTitle(title)}
        onPressed={showDropRates}
      >
        <AppImage src="assets/images/shop/shop_info_icon.webp" width={56} height={56} />
      </BaseButton>
      <div className={styles.name}>
        <h2>{title}</h2>
        {startAt && endAt && (
          <p>{TimeFormatter.formatCaseAvailability(startAt, endAt, language)}</p>
        )}
      </div>
      <TutorialAnchorTarget anchor="caseOpenButton">
        <div>
          <CaseOpenButton
            count={1}
            price={showsPrices ? (price?.amountSingle ?? 0) : undefined}
            discount={discountLabelOf(chosen.discountSingle)}
            onPressed={() => open(1)}
          />
        </div>
      </TutorialAnchorTarget>
      <CaseOpenButton
        count={10}
        price={showsPrices ? (price?.amountTen ?? 0) : undefined}
        discount={discountLabelOf(chosen.discountTen)}
        isDimmed={isOpenOnly(chosen) && quantity < 10}
        onPressed={() => open(10)}
      />
    </div>
  );
}

interface CaseOpenButtonProps {
  count: 1 | 10;
  /**
   * Undefined hides the divider, the gem and the number together. Zero is a price and is shown,
   * which is also what a case without price data gets.
   */
  price?: number;
  /**
   * A finished label such as "-15%", shown whether or not there is a price.
   */
  discount?: string;
  /** It is still pressed, to say why it opens nothing. */
  isDimmed?: boolean;
  onPressed: () => void;
}

/**
 * One layout serves both counts, and the count picks the colour of the button and its label.
 * Dimming changes the style of the place around the button and does not disable the press.
 */
function CaseOpenButton({ count, price, discount, isDimmed, onPressed }: CaseOpenButtonProps) {
  const label = useLocalizations().shopCaseOpenCount(count);
  return (
    <div className={classNames(styles.place, isDimmed && styles.dimmed)}>
      <PictureActionButton
        type={count === 1 ? 'purple' : 'gold'}
        className={styles.button}
        onPressed={onPressed}
      >
        <div className={styles.face}>
          <span>{label}</span>
          {price !== undefined && (
            <>
              <span className={styles.divider} />
              <AppImage src={gemIcon} width={54} height={54} />
              <span>{IntExtension.separated(price)}</span>
            </>
          )}
        </div>
      </PictureActionButton>
      {discount && (
        <div className={styles.discount}>
          <AppTextWithBorder borderWidth={6} borderColor="var(--color-white)">
            {discount}
          </AppTextWithBorder>
          <AppImage src="assets/images/shop/discount_stars.png" fit="fill" />
        </div>
      )}
    </div>
  );
}
