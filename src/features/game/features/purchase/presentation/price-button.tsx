import type { ReactNode } from 'react';
import { PictureActionButton } from '#shared/widgets/buttons/picture-action-button.tsx';

export function PriceButton(props: {
  price: string;
  oldPrice?: string;
  priceImageUrl?: string;
  leading?: ReactNode;
  color?: string;
  image?: string;
  active?: boolean;
  isCompact?: boolean;
  onPressed?: () => void;
}) {
  return (
    <PictureActionButton type="gold" onPressed={props.onPressed}>
      {props.price}
    </PictureActionButton>
  );
}
