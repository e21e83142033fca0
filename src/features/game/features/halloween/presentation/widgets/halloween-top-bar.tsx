/*
 * Draws the event's top bar, with the title and a help button on one side and the currency balance
 * and close button as the rest. It keeps no state: the amount and both actions come from the
 * screen that uses it.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { OverlayCurrencyItem } from '#shared/widgets/overlay-scaffold/overlay-currency-item.tsx';
import { OverlayHelpButton } from '#shared/widgets/overlay-scaffold/overlay-help-button.tsx';
import { OverlayTitle } from '#shared/widgets/overlay-scaffold/overlay-title.tsx';
import { OverlayTopBar } from '#shared/widgets/overlay-scaffold/overlay-top-bar.tsx';
import { Piece } from './piece.tsx';

export function HalloweenTopBar(props: {
  /**
   * Shown as given, so a screen whose balance has not arrived yet passes its starting value.
   */
  amount: number;
  onInfo: () => void;
  onClose: () => void;
}) {
  const title = (
    <div style={{ display: 'flex', gap: 16 }}>
      <OverlayTitle>{useLocalizations().halloweenHubTitle}</OverlayTitle>
      <OverlayHelpButton size={72} onPressed={props.onInfo} />
    </div>
  );
  // The relative wrapper is the reference box for absolutely placed content, so the star's
  // negative offsets count from the currency item and reach out beyond it.
  return (
    <OverlayTopBar title={title} onClose={props.onClose}>
      <div style={{ position: 'relative' }}>
        <Piece
          src="assets/images/halloween/halloween_graffiti_star.webp"
          at={[-94, -77, 213, 208]}
        />
        <OverlayCurrencyItem
          icon="assets/images/halloween/halloween_currency.webp"
          amount={props.amount}
        />
      </div>
    </OverlayTopBar>
  );
}
