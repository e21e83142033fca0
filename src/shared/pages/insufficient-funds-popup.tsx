/*
 * Tells the player that a currency is short and offers a top-up. The popup itself holds no state
 * and closes nothing: it reports to `onClose` and `onTopUp`, and its owner decides what follows.
 * The page at the end is such an owner, turning the two callbacks into the boolean with which its
 * route is popped.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { AppDialogImage } from '../widgets/app-dialog/app-dialog-image.tsx';
import { AppDialogTitle } from '../widgets/app-dialog/app-dialog-title.tsx';
import { AppImage } from '../widgets/app-image.tsx';
import type { AppModalDim } from '../widgets/app-modal/app-modal-host.tsx';
import { DialogActionButton } from '../widgets/buttons/dialog-action-button.tsx';
import { PictureActionButton } from '../widgets/buttons/picture-action-button.tsx';
import { classNames } from '../widgets/class-names.ts';
import { LiteralValue } from '../widgets/text/literal-value.ts';
import { StyledPattern } from '../widgets/text/styled-pattern.ts';
import { StyledText } from '../widgets/text/styled-text.tsx';
import styles from './insufficient-funds-popup.module.css';

interface Shortage {
  currencyName: string;
  currencyIconUrl: string;
  /**
   * Shown as it is given, so it must already be formatted. With an empty price and an empty icon
   * address the whole price row is left out.
   */
  price: string;
  treasureImage: string;
}

interface Props extends Shortage {
  /**
   * Closing and topping up are separate: pressing the action calls only `onTopUp`, so an owner
   * that wants the popup gone must see to it there.
   */
  onClose: () => void;
  onTopUp: () => void;
  dim?: AppModalDim;
  /** Names the purchase, its price and the top-up in a whole sentence. */
  purchaseWording?: boolean;
  /**
   * Used only with `purchaseWording`; without it the sentence gets an empty text in its place.
   */
  topUpName?: string;
}

/** Says which currency is short, and offers the way to its top-up. */
export function CurrencyInsufficientFundsPopup(props: Props) {
  const { currencyName: name, currencyIconUrl, price, purchaseWording, onTopUp } = props;
  const texts = useLocalizations();
  // Both kinds of button carry this same label; `purchaseWording` changes their look, not what
  // they do.
  const action = texts.shopInsufficientFundsAction;
  // Taken off its class, `protect` is called without a `this`. The name, price and top-up pass
  // through it before `StyledText` applies the star and tilde patterns to the finished sentence.
  const { protect } = LiteralValue;
  return (
    <AppDialogImage
      dim={props.dim}
      onClose={props.onClose}
      image={<AppImage src={props.treasureImage} fit="contain" width={720} height={720} />}
      priceSlot={
        purchaseWording ? (
          <DialogActionButton onPressed={onTopUp}>{action}</DialogActionButton>
        ) : (
          <PictureActionButton
            type="gold"
            viewType="compact"
            className={styles.action}
            onPressed={onTopUp}
          >
            {action}
          </PictureActionButton>
        )
      }
    >
      <AppDialogTitle className={classNames(purchaseWording && styles.large)}>
        {purchaseWording ? name : texts.shopInsufficientFundsTitle(name)}
      </AppDialogTitle>
      {(currencyIconUrl || price) && (
        <div className={classNames(styles.priceRow, purchaseWording && styles.heavy)}>
          {currencyIconUrl && (
            <AppImage
              src={currencyIconUrl}
              fit="contain"
              width={72}
              height={72}
              fallback={<span className={styles.noIcon} />}
            />
          )}
          <span>{price}</span>
        </div>
      )}
      <p className={styles.description}>
        {purchaseWording ? (
          <StyledText
            patterns={[StyledPattern.stars(styles.name), StyledPattern.tildes(styles.price)]}
          >
            {texts.insufficientFundsPurchaseDescription(
              protect(name),
              protect(price),
              protect(props.topUpName ?? ''),
            )}
          </StyledText>
        ) : (
          texts.shopInsufficientFundsDescription(name)
        )}
      </p>
    </AppDialogImage>
  );
}

/** Answers whether the player wants to top up. */
export default function InsufficientFundsPopupPage({
  pop,
  ...shortage
}: Shortage & { pop: Pop<boolean> }) {
  // `purchaseWording` is not among the props here, so the page shows the short wording with the
  // picture button. Closing answers false and topping up answers true.
  return (
    <CurrencyInsufficientFundsPopup
      {...shortage}
      dim="overUi"
      onClose={() => pop(false)}
      onTopUp={() => pop(true)}
    />
  );
}
