import { FullScreenAssetBackground } from './full-screen-asset-background.tsx';

/** What in-game screens lie on that have no picture of their own. */
export const GameScreenBackground = () => (
  <FullScreenAssetBackground asset="assets/images/shop/shop_background_default.webp" />
);
