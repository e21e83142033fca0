import { type ReactNode, useEffect, useState } from 'react';
import { imageEntityOf } from '#core/image/image-entity.ts';
import { isPictureReady } from '#core/image/is-picture-ready.ts';
import { AppImage } from '../app-image.tsx';
import { AppModalDismissArea } from '../app-modal/app-modal-dismiss-area.tsx';
import { type AppModalDim, AppModalHost } from '../app-modal/app-modal-host.tsx';
import { TapArea } from '../buttons/tap-area.tsx';
import { classNames } from '../class-names.ts';
import { AppLoadingIndicator } from '../loading/app-loading-indicator.tsx';
import styles from './app-banner-popup.module.css';

/** After this a banner appears with its placeholder. */
const longestWaitMs = 3000;

interface AppBannerPopupProps {
  /** What the banner says and offers; places itself on the 2,560 by 1,184 pixels of the picture. */
  children: ReactNode;
  /** Without it the banner has a plain plate. */
  background?: string | null;
  /** One of the application's pictures, for when the background does not come. */
  placeholder: string;
  /** For a tap on the picture. */
  onTap?: () => void;
  /** For a tap beside the picture. */
  onDismiss?: () => void;
  dim?: AppModalDim;
}

/** A banner over the whole screen, shown once its picture is there. */
export function AppBannerPopup(props: AppBannerPopupProps) {
  const { children, background, placeholder, onTap, onDismiss, dim } = props;
  const path = imageEntityOf(background)?.path;
  const picture = usePictureInTime(path, placeholder);
  return (
    <AppModalHost dim={dim} onDismiss={onDismiss}>
      {path && !picture ? (
        <AppLoadingIndicator />
      ) : (
        <AppModalDismissArea>
          <div className={styles.banner}>
            <AppImage src={picture} fit="fill" className={styles.picture} />
            <TapArea className={classNames(styles.area, !picture && styles.plate)} onTap={onTap} />
            {children}
          </div>
        </AppModalDismissArea>
      )}
    </AppModalHost>
  );
}

/** The picture, or the placeholder when it fails or is late; nothing while it is awaited. */
function usePictureInTime(path: string | undefined, placeholder: string): string | undefined {
  const [settled, settle] = useState<{ path: string; picture: string }>();
  useEffect(() => {
    if (!path) return;
    let isAwaited = true;
    void isPictureReady(path, longestWaitMs).then((isReady) => {
      if (isAwaited) settle({ path, picture: isReady ? path : placeholder });
    });
    return () => {
      isAwaited = false;
    };
  }, [path, placeholder]);
  return settled?.path === path ? settled?.picture : undefined;
}
