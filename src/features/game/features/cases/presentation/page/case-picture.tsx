import { AppImage } from '#shared/widgets/app-image.tsx';
import { CardImageLoadingPlaceholder } from '#shared/widgets/loading/card-image-loading-placeholder.tsx';

interface CasePictureProps {
  url: string;
  /** The size that the picture was fetched ahead for. */
  targetSize: number;
  className?: string;
}

/** A case or one of its rewards; a gift stands for a picture that can't be had. */
export const CasePicture = ({ url, targetSize, className }: CasePictureProps) => (
  <AppImage
    src={url}
    fit="contain"
    targetSize={targetSize}
    className={className}
    placeholder={<CardImageLoadingPlaceholder size={96} />}
    fallback={
      <AppImage src="assets/svg/gift_placeholder.svg" fit="contain" className={className} />
    }
  />
);
