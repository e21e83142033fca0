import { useEffect } from 'react';
import { getIt } from '#core/di/get-it.ts';
import { named } from '#core/di/named.ts';
import { isPictureReady } from '#core/image/is-picture-ready.ts';
import { useRouter } from '#core/routing/router-hooks.ts';
import { mainFlowRoute } from '#features/main-flow/main-flow-route.ts';
import { systemUi } from '#platform/device/system-ui.ts';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { LoadingStateWidget } from '#shared/widgets/loading/loading-state-widget.tsx';
import styles from './splash-page.module.css';

/** A slow device shows the next screen without its picture rather than wait longer. */
const longestWaitMs = 1500;

/** Covers the start until the next screen can appear whole. */
export function SplashPage() {
  const router = useRouter();
  useEffect(() => {
    document.getElementById('splash')?.remove();
    void systemUi.removeSplash();
    let isGone = false;
    void isPictureReady(getIt.get(named.defaultMainBackground), longestWaitMs).then(() => {
      if (!isGone) router.replace(mainFlowRoute);
    });
    return () => {
      isGone = true;
    };
  }, [router]);
  return (
    <AppResponsiveWrapper>
      <main className={styles.page}>
        <LoadingStateWidget />
      </main>
    </AppResponsiveWrapper>
  );
}
