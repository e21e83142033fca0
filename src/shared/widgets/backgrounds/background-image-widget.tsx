import { useState } from 'react';
import type { BackgroundImageEntity } from '#core/background-image/background-image-interactor.ts';
import { getIt } from '#core/di/get-it.ts';
import { AppImageProviderFactory } from '#core/image/app-image-provider-factory.ts';
import { canvasWidth } from '#core/image/image-size-util.ts';
import { logUrlTail } from '#core/log/loggable.ts';
import { Talker } from '#core/log/talker.ts';
import { AppImage } from '../app-image.tsx';
import styles from './full-screen-asset-background.module.css';
import { FullScreenAssetBackground } from './full-screen-asset-background.tsx';

/**
 * The back end's picture if it is in memory already, else the application's own. Decided once: a
 * picture never changes before the player's eyes.
 */
export function BackgroundImageWidget({ source }: { source: BackgroundImageEntity }) {
  const [{ url, asset }] = useState(() => decide(source));
  return (
    <AppImage
      src={url}
      priority="high"
      targetSize={canvasWidth}
      className={styles.background}
      fallback={<FullScreenAssetBackground asset={asset} />}
    />
  );
}

function decide({ url, asset }: BackgroundImageEntity): BackgroundImageEntity {
  if (!url) return { asset };
  const status = getIt.get(AppImageProviderFactory).memoryStatus(url);
  const message = `[BackgroundImageWidget] фон ${logUrlTail(url)} → ${status}`;
  getIt.get(Talker).log({ key: 'imageCache', level: 'debug', message });
  return status === 'warm' ? { url, asset } : { asset };
}
