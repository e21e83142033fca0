/*
 * Follows the in-app purchase service's waiting stream and lays a please-wait cover over the game
 * while the stream says true.
 */
import { useEffect, useState } from 'react';
import { getIt } from '#core/di/get-it.ts';
import { InAppPurchaseService } from '#core/in-app-purchase/in-app-purchase-service.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { LoadingOverlay } from '#shared/widgets/loading/loading-overlay.tsx';

export function useIsWaitingForStore(): boolean {
  // False until the stream delivers a value, so the cover is absent at first.
  const [isWaiting, setWaiting] = useState(false);
  useEffect(() => {
    const subscription = getIt.get(InAppPurchaseService).isWaitingStream.subscribe(setWaiting);
    // Ends the subscription on unmount; otherwise the stream would go on calling a component that
    // is gone.
    return () => subscription.unsubscribe();
  }, []);
  return isWaiting;
}

/** Covers the game while the device's store has the player. */
export function PurchaseLoadingOverlay() {
  const { pleaseWait } = useLocalizations();
  return (
    useIsWaitingForStore() && (
      <AppResponsiveWrapper>
        <LoadingOverlay>{pleaseWait}</LoadingOverlay>
      </AppResponsiveWrapper>
    )
  );
}
