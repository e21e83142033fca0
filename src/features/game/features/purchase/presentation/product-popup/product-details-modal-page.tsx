import { useEffect, useState } from 'react';
import { useBlocListener } from '#core/bloc/bloc-listeners.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { parseInteger } from '#core/number/parse-integer.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { priceOldString } from '#game/features/shop/domain/entities/product.ts';
import { AppDialogImage } from '#shared/widgets/app-dialog/app-dialog-image.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import { QuantityInput } from '#shared/widgets/quantity-input/quantity-input.tsx';
import { PriceButton } from '../price-button.tsx';
import { ProductPurchaseCubit } from '../product-purchase-cubit.ts';
import {
  BundleItems,
  PopupContent,
  ProductPopupImage,
  SlotFacts,
  ValidationRulesInput,
} from './popup-parts.tsx';
import type { ShopProductPopupParams, StorageQuantityPopupParams } from './product-popup-params.ts';
import { type ProductPurchase, useProductPurchase } from './use-product-purchase.ts';

interface Props<P> {
  params: P;
  /** The storage's popup answers with the quantity to take. */
  pop: Pop<number>;
}

export default function ProductDetailsModalPage({
  params,
  pop,
}: Props<ShopProductPopupParams | StorageQuantityPopupParams>) {
  return 'product' in params ? (
    <ShopPopup params={params} pop={pop} />
  ) : (
    <StorageQuantityPopup params={params} pop={pop} />
  );
}

const pictureBoxes = {
  transport: { width: 860, height: 860 },
  services: { width: 696, height: 470 },
  skins: { width: 400, height: 800 },
  other: { width: 672, height: 672 },
};

function ShopPopup({ params, pop }: Props<ShopProductPopupParams>) {
  const { product, category, subcategory } = params;
  const texts = useLocalizations();
  const close = () => pop();
  const { input, setInput, rules, slots, button } = useProductPurchase(params, close);
  const [selected, setSelected] = useSelectedItem();
  useBlocListener(ProductPurchaseCubit, ({ status }, previous) => {
    if (status === 'success' && previous.status !== 'success') close();
  });
  // Not built yet: promotions; with `product.layoutType === 'offer'` the popup is CustomOfferBannerView (OfferRewardsInfo, OfferRewardSlot by `selected`, OfferCtaButton from `button`)

  const isSkin = category === 'skins_accessories' && subcategory?.toLowerCase().includes('skins');
  const kind = category === 'transport' || category === 'services' ? category : 'other';
  const picture = (kind === 'services' ? null : product.productImage) ?? product.backgroundImage;
  let description = product.description?.trim() ? product.description : undefined;
  if (category === 'transport') description ??= texts.shopDefaultDescriptionTransport;
  if (isSkin) description ??= texts.shopDefaultDescriptionSkin;
  if (category === 'skins_accessories') description ??= texts.shopDefaultDescriptionAccessory;

  return (
    <AppDialogImage
      dim="overUi"
      onClose={close}
      image={
        picture && (
          <ProductPopupImage src={picture.url} {...pictureBoxes[isSkin ? 'skins' : kind]} />
        )
      }
      priceSlot={<BuyButton {...button} onClose={close} />}
    >
      <PopupContent
        title={product.title}
        rarity={product.rarity}
        description={slots ? undefined : description}
      >
        {slots && <SlotFacts slots={slots} />}
        {slots && (
          <QuantityInput
            value={input}
            onChanged={setInput}
            max={slots.maxQuantity}
            enabled={!slots.isBusiness || !(slots.isLoading || slots.isAtLimit)}
          />
        )}
        {rules && (
          <ValidationRulesInput
            name={product.title}
            rules={rules}
            value={input}
            onChanged={setInput}
          />
        )}
        {!slots && !!product.items?.length && (
          <BundleItems items={product.items} selected={selected} onSelect={setSelected} />
        )}
      </PopupContent>
    </AppDialogImage>
  );
}

/** The bundle's item whose tooltip is open, until a tap elsewhere. */
function useSelectedItem() {
  const [selected, setSelected] = useState<number>();
  useEffect(() => {
    const onClick = ({ target }: MouseEvent) => {
      const isOnItem = target instanceof Element && target.closest('[data-bundle] button');
      if (!isOnItem) setSelected(undefined);
    };
    document.addEventListener('click', onClick, true);
    return () => document.removeEventListener('click', onClick, true);
  }, []);
  return [selected, setSelected] as const;
}

function BuyButton({ chosen, ...button }: ProductPurchase['button'] & { onClose: () => void }) {
  const { shopPurchaseCloseButton } = useLocalizations();
  if (button.isSoldOut) {
    return <PriceButton price={shopPurchaseCloseButton} onPressed={button.onClose} />;
  }
  const color = button.isAffordable ? undefined : 'var(--color-text-red)';
  return (
    <PriceButton
      price={button.priceText}
      oldPrice={priceOldString(chosen)}
      priceImageUrl={button.priceImageUrl}
      image={chosen.isFree ? 'assets/svg/shop_price_button_green.svg' : undefined}
      color={chosen.isFree ? 'var(--color-white)' : color}
      active={button.isActive}
      onPressed={button.press}
    />
  );
}

function StorageQuantityPopup({ params, pop }: Props<StorageQuantityPopupParams>) {
  const { item, maxQuantity } = params;
  const { storageTakeAction } = useLocalizations();
  const [input, setInput] = useState('1');
  const quantity = parseInteger(input) ?? 0;
  const picture = item.productImage ?? item.backgroundImage;
  return (
    <AppDialogImage
      dim="overUi"
      onClose={() => pop()}
      image={<ProductPopupImage src={picture?.url} {...pictureBoxes.other} />}
      priceSlot={
        <DialogActionButton dialogStyle="green" onPressed={() => quantity > 0 && pop(quantity)}>
          {storageTakeAction.toUpperCase()}
        </DialogActionButton>
      }
    >
      <PopupContent title={item.title} rarity={item.rarity} description={item.description}>
        <QuantityInput value={input} onChanged={setInput} max={maxQuantity} />
      </PopupContent>
    </AppDialogImage>
  );
}
