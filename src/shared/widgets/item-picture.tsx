import type { ComponentProps } from 'react';
import { AppImage } from './app-image.tsx';
import { CardImageLoadingPlaceholder } from './loading/card-image-loading-placeholder.tsx';

/** Stands for the picture of a thing that has none, or whose picture can't be had. */
export const giftPicture = 'assets/svg/gift_placeholder.svg';

/** A thing that is sold or won, shown whole; a spinner while it loads. */
export const ItemPicture = (props: Omit<ComponentProps<typeof AppImage>, 'fit' | 'fallback'>) => (
  <AppImage
    placeholder={<CardImageLoadingPlaceholder size={96} />}
    {...props}
    fit="contain"
    fallback={<AppImage {...props} src={giftPicture} fit="contain" placeholder={undefined} />}
  />
);
