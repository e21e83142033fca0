/*
 * Lays out the storage section as a shelf beside either the chosen stack's card or a hint, and
 * leads the player through taking and dusting. Both flows go through `run`, obtain a quantity and
 * look at `isShown()` after waiting, before they go on. The cubit does the work and answers with
 * events, which `useStorageLabels` turns into labels on the screen.
 */
import { useLayoutEffect } from 'react';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { useBlocEvents } from '#core/bloc/bloc-listeners.ts';
import { useBloc, useBlocState, useReadBloc } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { usePageSteps } from '#core/routing/use-page-steps.ts';
import { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import { purchaseRoutes } from '#game/features/purchase/routes.ts';
import { ShopCubit } from '#game/features/shop/presentation/blocs/shop-cubit.ts';
import { SectionPlaceholder } from '#game/features/shop/presentation/widgets/section-placeholder.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { isExpired, type StorageItemEntity, sizeOf } from '../domain/storage-item.ts';
import { dustConfirmationRoute } from '../routes.ts';
import styles from './shop-storage-page.module.css';
import { StorageCubit } from './storage-cubit.ts';
import { StorageSelectedCard } from './storage-selected-card.tsx';
import { StorageShelf } from './storage-shelf.tsx';
import { type StorageEvent, selectedItemOf } from './storage-state.ts';

export default function ShopStoragePage() {
  const texts = useLocalizations();
  const cubit = useBloc(StorageCubit);
  const state = useBlocState(StorageCubit);
  const isShopLoading = useBlocState(ShopCubit, ({ status }) => status === 'loading');
  const { router, isShown, run } = usePageSteps();
  useStorageLabels();
  // The cleanup of a layout effect runs in the commit that removes the page, ahead of passive
  // cleanups. That order matters because `markAllSeen` does nothing once the cubit is closed.
  useLayoutEffect(() => {
    const analytics = getIt.get(AnalyticsInteractor);
    analytics.logEvent(AnalyticsEventType.storageOpen, { screen: 'ScreenShopMain' });
    void cubit.loadStorage();
    return () => cubit.markAllSeen();
  }, [cubit]);

  async function take(item: StorageItemEntity) {
    if (isExpired(item)) return cubit.warn('itemExpired');
    // A single piece skips the question about room and relies on the check in `validateAndTake`.
    // For a larger stack the answer is a number or the refusal 'noTransportSlots'.
    const maxQuantity = sizeOf(item) > 1 ? await cubit.getMaxTakeQuantityForMove(item) : 1;
    // The player may have left during the wait; then neither a warning nor a dialog may follow.
    if (!isShown()) return;
    if (maxQuantity === 'noTransportSlots') return cubit.warn(maxQuantity);
    // The refusal in words has been ruled out above, so a number is compared here.
    if (maxQuantity < 1) return cubit.warn('noInventorySlots');
    // An answer of 5 opens the dialog with 5 as its maximum; an answer of 1 leaves nothing to
    // choose, so 1 is taken without a dialog.
    const quantity =
      maxQuantity > 1
        ? await router.push(purchaseRoutes.productDetails, { params: { item, maxQuantity } })
        : 1;
    // A dialog closed without a choice gives no quantity, and the flow ends here without a
    // message.
    if (isShown() && quantity) await cubit.validateAndTake(item, quantity);
  }

  async function dust(item: StorageItemEntity) {
    if (isExpired(item)) return cubit.warn('itemExpired');
    // Dusting puts nothing into the inventory, so no room is asked for. The pushed page answers
    // undefined when it is merely closed.
    const quantity = await router.push(dustConfirmationRoute, { item });
    if (isShown() && quantity) await cubit.dustItem(item, quantity);
  }

  // Every status but 'success' ends here, so the code below can count on a loaded list. While the
  // shop is loading as well, the page stays empty instead of showing its own placeholder.
  if (state.status !== 'success') {
    if (isShopLoading) return null;
    return <SectionPlaceholder status={state.status} onRetry={() => void cubit.loadStorage()} />;
  }
  // Derived anew on each render, so the card follows its stack when a reload moves it to another
  // index.
  const item = selectedItemOf(state);
  return (
    <div className={styles.page}>
      <StorageShelf />
      <div className={styles.details}>
        {item ? (
          <StorageSelectedCard
            item={item}
            onTake={() => run(() => take(item))}
            onDust={() => run(() => dust(item))}
          />
        ) : (
          <div className={styles.explanation}>
            <AppImage
              src="assets/images/shop/storage/storage_placeholder_art.webp"
              fit="contain"
              width={522}
              height={528}
            />
            <p>{texts.storageSelectItems}</p>
          </div>
        )}
      </div>
    </div>
  );
}

/**
 * The cubit names only the outcome; wording, style and duration of the label are chosen here. The
 * label and shop cubits are looked up when an event comes.
 */
function useStorageLabels(): void {
  const texts = useLocalizations();
  const read = useReadBloc();
  useBlocEvents<StorageEvent>(StorageCubit, (event) => {
    const labels = read(ActionLabelCubit);
    const shop = read(ShopCubit);
    switch (event.type) {
      case 'dusted':
        return labels.showFromLauncher(
          3,
          'notification',
          texts.storageDustSuccess(event.dustAdded),
        );
      case 'movedToInventory':
        return labels.showFromLauncher(3, 'notification', texts.storageMoveToInventorySuccess);
      case 'itemExpired':
        return labels.showFromLauncher(5, 'warning', texts.storageItemExpiredWarning);
      case 'requestError':
        return labels.showFromLauncher(5, 'warning', texts.errorOccurred);
      case 'noInventorySlots':
        return labels.showFromLauncher(5, 'warning', texts.storageNoSpaceWarning);
      case 'noTransportSlots':
        // The one label with a button, since the player can do something about this refusal: it
        // leads to the shop category that sells slots.
        return labels.showFromLauncher(8, 'warning', texts.storageNoAutoSlotsWarning, {
          button1: texts.storageBuySlotsAction,
          onButton1Pressed: () => shop.navigateToServicesCategory('additional_car_slot'),
        });
    }
  });
}
