import { KitScreen } from '#kit/kit-screen.tsx';
import { FullScreenAssetBackground } from './full-screen-asset-background.tsx';
import { GameScreenBackground } from './game-screen-background.tsx';

export const InTheGame = () => (
  <KitScreen>
    <GameScreenBackground />
  </KitScreen>
);

export const OfAnAsset = () => (
  <KitScreen>
    <FullScreenAssetBackground asset="assets/images/casino/casino_bg_reward_gold.webp" />
  </KitScreen>
);
