import { useLocalizations } from '#core/locale/use-localizations.ts';
import { OverlayCurrencyItem } from '#shared/widgets/overlay-scaffold/overlay-currency-item.tsx';
import { OverlayTitle } from '#shared/widgets/overlay-scaffold/overlay-title.tsx';
import { OverlayTopBar } from '#shared/widgets/overlay-scaffold/overlay-top-bar.tsx';
import { Piece } from './piece.tsx';

export function HalloweenTopBar(props: {
  amount: number;
  onInfo: () => void;
  onClose: () => void;
}) {
  const title = (
    <OverlayTitle onHelp={props.onInfo}>{useLocalizations().halloweenHubTitle}</OverlayTitle>
  );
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
