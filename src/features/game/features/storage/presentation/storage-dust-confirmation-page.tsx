/*
 * Asks how many pieces of a stack to dust and shows the yield for the number being typed. The
 * typed text is the only state; the quantity, the yield and whether the button has a handler
 * follow from it on each render. The dialog ends through `pop`, with the number when confirmed and
 * with nothing when closed.
 */
import { useState } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { parseInteger } from '#core/number/parse-integer.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { ProductPopupImage } from '#game/features/purchase/presentation/product-popup/popup-parts.tsx';
import { AppDialogImage } from '#shared/widgets/app-dialog/app-dialog-image.tsx';
import { AppDialogTitle } from '#shared/widgets/app-dialog/app-dialog-title.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { QuantityInput } from '#shared/widgets/quantity-input/quantity-input.tsx';
import { RarityLabel } from '#shared/widgets/rarity/rarity-label.tsx';
import { type StorageItemEntity, sizeOf } from '../domain/storage-item.ts';
import { DustConfirmAction } from './dust-confirm-action.tsx';
import styles from './storage-dust-confirmation-page.module.css';

/** Answers with how many of a stack are to be dusted. */
export default function StorageDustConfirmationPage(props: {
  item: StorageItemEntity;
  pop: Pop<number>;
}) {
  const { item, pop } = props;
  const texts = useLocalizations();
  // Held as text, so that the field can be empty or half typed.
  const [input, setInput] = useState('1');
  // Unreadable input counts as 0 and negative input is raised to 0, so the yield shown is not
  // driven below zero by typing. With a stack of 5 worth 20 each, "3" shows 60 and can be
  // confirmed, while 0 or 6 leaves the button without a handler.
  const quantity = Math.max(parseInteger(input) ?? 0, 0);
  // Without a product image the icon serves; with neither, the source is undefined.
  const src = (item.productImage ?? item.icon)?.url;
  return (
    <AppDialogImage
      dim="overUi"
      onClose={() => pop()}
      image={<ProductPopupImage rarity={item.rarity} src={src} width={700} height={720} />}
      priceSlot={
        <DustConfirmAction
          amount={(item.dustValue ?? 0) * quantity}
          label={texts.storageDustAction}
          onPressed={quantity >= 1 && quantity <= sizeOf(item) ? () => pop(quantity) : undefined}
        />
      }
    >
      <div className={styles.heading}>
        <div className={styles.name}>
          <AppImage src="assets/images/dust_icon.webp" width={72} height={72} />
          <AppDialogTitle className={styles.title}>{item.title}</AppDialogTitle>
        </div>
        <RarityLabel rarity={item.rarity} />
      </div>
      <p className={styles.hint}>{texts.storageDustEnterQuantity}</p>
      <QuantityInput value={input} onChanged={setInput} max={sizeOf(item)} />
    </AppDialogImage>
  );
}
