/*
 * Shows the chosen stack with its facts and the buttons to take, activate or dust it. The card
 * only decides how the buttons look and which handler they get: progress and refusals come from
 * `StorageCubit`, the remaining VIP time from `ShopCubit`, and the flows behind the buttons belong
 * to the parent. VIP goods take a path of their own, with a single activation button, no rarity,
 * and the VIP status where other goods show the owned count.
 */
import { useState } from 'react';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { TimeFormatter } from '#core/time/time-formatter.ts';
import { ExtraBadges, ProductTimer } from '#game/core/catalogue/widgets/badges.tsx';
import { VipBenefitsTooltip } from '#game/core/catalogue/widgets/vip-benefits.tsx';
import { ProductTooltipContent } from '#game/features/purchase/presentation/product-popup/product-tooltip-content.tsx';
import { ShopCubit } from '#game/features/shop/presentation/blocs/shop-cubit.ts';
import { loadedOf } from '#game/features/shop/presentation/blocs/shop-state.ts';
import { inCapitals } from '#i18n/app-localizations.ts';
import { valueOr } from '#shared/models/loadable.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { PictureActionButton } from '#shared/widgets/buttons/picture-action-button.tsx';
import { ItemDetailsCard } from '#shared/widgets/item-details-card/item-details-card.tsx';
import { CircularProgress } from '#shared/widgets/loading/circular-progress.tsx';
import { RarityLabel } from '#shared/widgets/rarity/rarity-label.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import { TooltipAnchor } from '#shared/widgets/tooltip/tooltip-anchor.tsx';
import { TooltipBase } from '#shared/widgets/tooltip/tooltip-base.tsx';
import { type StorageItemEntity, vipDurationDays } from '../domain/storage-item.ts';
import { StorageCubit } from './storage-cubit.ts';
import styles from './storage-selected-card.module.css';
import { isBeingTaken } from './storage-state.ts';

interface StorageSelectedCardProps {
  item: StorageItemEntity;
  /**
   * Serves the activation of VIP too, which is a take like the others.
   */
  onTake: () => void;
  onDust: () => void;
}

export function StorageSelectedCard({ item, onTake, onDust }: StorageSelectedCardProps) {
  const texts = useLocalizations();
  const cubit = useBloc(StorageCubit);
  const { moveCheck, isLoadingMaxTakeQuantity, isActivating } = useBlocState(StorageCubit);
  // Asked about this very stack, whereas `isActivating` is true during a take of any stack.
  const isTaken = useBlocState(StorageCubit, (state) => isBeingTaken(state, item));
  const isVip = item.category === 'vip';
  // Stays undefined for other goods, which leaves the line about days out of the facts.
  const days = isVip ? vipDurationDays(item) : undefined;
  // Joins three waits into one busy look: the final validation, the question for the largest
  // quantity, and a take of this stack that is not settled.
  const isAsking = moveCheck === 'checking' || isLoadingMaxTakeQuantity || isTaken;
  // `moveCheck` is undefined, 'checking' or a refusal; with 'checking' removed, a value here means
  // that the last check said no.
  const refusal = moveCheck === 'checking' ? undefined : moveCheck;

  // After a refusal the take button turns grey but keeps a handler, which repeats the warning
  // instead of starting another check. The dust button needs a numeric `dustValue`, so 0 still
  // shows it and a missing one hides it; a refusal to move does not affect it.
  const footer = isVip ? (
    <PictureActionButton
      type={isActivating || isTaken ? 'gray' : 'gold'}
      isLoading={isActivating || isTaken}
      onPressed={onTake}
    >
      {inCapitals(texts.storageVipActivateAction, texts)}
    </PictureActionButton>
  ) : (
    <>
      <PictureActionButton
        type={isAsking || refusal ? 'gray' : 'green'}
        isLoading={isAsking}
        onPressed={refusal ? () => cubit.warn(refusal) : onTake}
      >
        {inCapitals(texts.storageTakeAction, texts)}
      </PictureActionButton>
      {typeof item.dustValue === 'number' && (
        <PictureActionButton type="purple" isLoading={isTaken} onPressed={onDust}>
          {inCapitals(texts.storageDustAction, texts)}
        </PictureActionButton>
      )}
    </>
  );

  // The item's rarity picks a colour variable, which the style sheet can read as `--rarity`. The
  // shelf life is `expiresAt` minus the present time in milliseconds, worked out at each render;
  // an undefined `expiresAt` means that it has no limit.
  return (
    <div className={styles.card} style={{ '--rarity': `var(--color-${item.rarity}-item)` }}>
      <ItemDetailsCard
        picture={item.productImage?.url}
        footer={footer}
        onClose={() => cubit.deselectItem()}
      >
        <header className={styles.header}>
          {!isVip && <RarityLabel rarity={item.rarity} />}
          <AutoSizeText lines={2} className={styles.title}>
            {item.title}
          </AutoSizeText>
          {(isVip || item.category === 'transport') && <StorageItemInfoIcon item={item} />}
        </header>
        {isVip ? <VipStatusLine /> : <OwnedCount />}
        <div className={styles.facts}>
          {!isVip && <p>{texts.storageSelectAction}</p>}
          {days !== undefined && <p>{`${texts.storageVipCanActivate(days)}.`}</p>}
          <p>
            {texts.storageShelfLife}{' '}
            <b>
              {item.expiresAt === undefined
                ? texts.storageShelfLifeUnlimited
                : TimeFormatter.formatShelfLife(item.expiresAt - Date.now())}
            </b>
          </p>
        </div>
      </ItemDetailsCard>
      <ExtraBadges left={-8} top={8} topLeft={<ProductTimer endsAt={item.expiresAt} />} />
    </div>
  );
}

function OwnedCount() {
  // Until a value is loaded the line shows 0, with a spinner beside it while the request runs. A
  // failed request also ends as a loaded 0, so the two look alike once the spinner is gone.
  const count = useBlocState(StorageCubit, (state) => state.itemCountInInventory);
  return (
    <div className={styles.owned}>
      <span>{useLocalizations().storageItemsInInventory(valueOr(count, 0))}</span>
      {count.status === 'loading' && <CircularProgress size={24} strokeWidth={4} />}
    </div>
  );
}

function VipStatusLine() {
  const texts = useLocalizations();
  // A shop that is not loaded counts as 0 seconds, so the line reads as not active until the
  // figures are there.
  const seconds = useBlocState(ShopCubit, (state) => loadedOf(state)?.vipSeconds ?? 0);
  // Active from one whole second on, so a remainder of half a second no longer counts. The
  // formatter below is given milliseconds: 90 seconds go in as 90000.
  const isActive = seconds >= 1;
  return (
    <p className={styles.status}>
      {texts.storageVipStatusLabel}
      <b>{isActive ? texts.storageVipStatusActive : texts.storageVipStatusNotActive}</b>
      {isActive && ` ${texts.storageVipRemaining(TimeFormatter.formatVipDuration(seconds * 1000))}`}
    </p>
  );
}

/** Opens what VIP gives, or a vehicle's figures. */
function StorageItemInfoIcon({ item }: { item: StorageItemEntity }) {
  const [isOpen, setIsOpen] = useState(false);
  // For a vehicle the null comes after the spread, so it replaces any description the item
  // carries.
  const details =
    item.category === 'vip' ? (
      <TooltipBase width={624}>
        <div className={styles.benefits}>
          <VipBenefitsTooltip />
        </div>
      </TooltipBase>
    ) : (
      <ProductTooltipContent product={{ ...item, description: null }} />
    );
  // The button only opens the tooltip; closing comes from the anchor through `onDismiss`.
  return (
    <TooltipAnchor
      side="left"
      isVisible={isOpen}
      onDismiss={() => setIsOpen(false)}
      tooltip={details}
    >
      <BaseButton
        className={styles.info}
        aria-label={useLocalizations().details}
        onPressed={() => setIsOpen(true)}
      >
        <AppImage src="assets/svg/storage_info.svg" width={48} height={48} />
      </BaseButton>
    </TooltipAnchor>
  );
}
