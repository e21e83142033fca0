/*
 * Asks the player to confirm a purchase and answers through pop: true for a press on the price,
 * false for closing the dialog. The page buys nothing itself; the caller that pushed it waits for
 * the answer and goes on or stops.
 */
import type { Pop } from '#core/routing/app-route.ts';
import { AppDialogScaffold } from '#shared/widgets/app-dialog/app-dialog-scaffold.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { StyledPattern } from '#shared/widgets/text/styled-pattern.ts';
import { StyledText } from '#shared/widgets/text/styled-text.tsx';
import { PriceButton } from './price-button.tsx';
import styles from './purchase-confirmation-page.module.css';

interface Props {
  title: string;
  description: string;
  priceString: string;
  priceImageUrl?: string;
  priceIconAsset?: string;
  /** Colours are tokens: `var(--color-text-red)`. */
  priceColor?: string;
  /** With it, what stands between asterisks is set off. */
  descriptionHighlightColor?: string;
  pop: Pop<boolean>;
}

/** The one confirmation of a purchase; answers true when the player presses the price. */
export default function PurchaseConfirmationPage({ description, pop, ...props }: Props) {
  const { priceIconAsset: asset, descriptionHighlightColor: highlight } = props;
  return (
    <AppDialogScaffold
      title={props.title}
      size="confirm"
      dim="overGame"
      onClose={() => pop(false)}
      actions={
        <PriceButton
          isCompact
          price={props.priceString}
          priceImageUrl={props.priceImageUrl}
          leading={asset && <AppImage src={asset} fit="contain" width={64} height={64} />}
          color={props.priceColor}
          onPressed={() => pop(true)}
        />
      }
    >
      <p className={styles.description} style={{ '--highlight': highlight }}>
        {highlight ? (
          <StyledText patterns={[StyledPattern.stars(styles.highlight)]}>{description}</StyledText>
        ) : (
          description
        )}
      </p>
    </AppDialogScaffold>
  );
}
