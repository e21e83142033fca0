/*
 * Shows item tiles and detail cards in their variants: by rarity, by state and by frame. The
 * handlers do nothing, but passing one still matters, as it turns a tile into a button and adds
 * the close button to a card.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import { DialogActionButton } from '../buttons/dialog-action-button.tsx';
import { PictureActionButton } from '../buttons/picture-action-button.tsx';
import { RarityLabel } from '../rarity/rarity-label.tsx';
import { ItemDetailsCard } from './item-details-card.tsx';
import { ItemSlotWidget } from './item-slot-widget.tsx';
import styles from './items.kit.module.css';

const press = () => {};
const gift = 'assets/svg/gift_placeholder.svg';
const chip = 'assets/images/casino/casino_chip.webp';
/**
 * The literal types are kept by "as const", so each entry fits the rarity property.
 */
const rarities = ['unknown', 'common', 'uncommon', 'rare', 'epic', 'legendary', 'event'] as const;

/**
 * The index serves as quantity: unknown with 0 and common with 1 show no number, uncommon shows
 * x2, and so on up to x6 for event.
 */
export const Tiles = () =>
  rarities.map((rarity, index) => (
    <ItemSlotWidget
      key={rarity}
      src={gift}
      rarity={rarity}
      quantity={index}
      className={styles.tile}
    />
  ));

/**
 * The third tile's host can't exist, since its top-level domain is reserved, so it shows what
 * remains when a picture fails to load. The last tile is selected without a handler: it has the
 * frame but is no button.
 */
export const TileStates = () => (
  <>
    <ItemSlotWidget src={chip} className={styles.tile} label={IntExtension.separated(1500000)} />
    <ItemSlotWidget src={gift} className={styles.tile} duration={72} isSelected onPressed={press} />
    <ItemSlotWidget
      src="https://no.such.host.invalid/picture.webp"
      className={styles.tile}
      quantity={3}
    />
    <ItemSlotWidget src={gift} className={styles.small} isCompact quantity={3} />
    <ItemSlotWidget src={gift} className={styles.small} isCompact quantity={3} isSelected />
  </>
);

/**
 * The first card has the default product frame and a close button; the second leaves out onClose
 * and so has none.
 */
export function DetailsCards() {
  const texts = useLocalizations();
  return (
    <>
      <ItemDetailsCard
        picture={gift}
        onClose={press}
        footer={
          <>
            <PictureActionButton type="green" onPressed={press}>
              {texts.storageTakeAction}
            </PictureActionButton>
            <PictureActionButton type="purple" onPressed={press}>
              {texts.storageDustAction}
            </PictureActionButton>
          </>
        }
      >
        <RarityLabel rarity="rare" />
        <h3 className={styles.title}>{texts.ftueDailyCaseRewardName}</h3>
        <p className={styles.text}>{texts.storageItemsInInventory(3)}</p>
      </ItemDetailsCard>
      <ItemDetailsCard
        frame="dialog"
        picture="assets/images/shop/daily_case_full.webp"
        footer={
          <DialogActionButton width={704} onPressed={press}>
            {texts.buy}
          </DialogActionButton>
        }
      >
        <RarityLabel rarity="legendary" />
        <h3 className={styles.title}>{texts.ftueDailyCaseRewardName}</h3>
        <p className={styles.text}>{texts.shopCaseTutorialStep4Title}</p>
      </ItemDetailsCard>
    </>
  );
}
