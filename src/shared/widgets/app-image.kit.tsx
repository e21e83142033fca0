import { AppIcon } from './app-icon.tsx';
import { AppImage } from './app-image.tsx';

export function Pictures() {
  return (
    <>
      <AppImage src="assets/images/shop/shop_question_icon.webp" width={120} height={120} />
      <AppImage
        src="assets/images/force_update_dialog_image.webp"
        fit="contain"
        width={400}
        height={240}
      />
      <AppImage src="https://no.such.host.invalid/picture.webp" fallback="(no picture)" />
    </>
  );
}

export function Icons() {
  return (
    <>
      <AppIcon src="assets/svg/arrow_back.svg" />
      <AppIcon src="assets/svg/ic_copy.svg" size={80} />
    </>
  );
}
