/*
 * Holds the building blocks that the product popups are put together from: the lit picture, the
 * heading with its text, the field with its rules, the facts about slots and the tiles of a
 * bundle. They keep no state of their own; values and selection come in as props and changes go
 * out through callbacks, so the popup decides what a change means.
 */
import type { ReactNode } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { type ProductEntityNew, vipDurationHours } from '#game/core/catalogue/product.ts';
import type { RarityType } from '#shared/models/rarity-type.ts';
import { AppDialogTitle } from '#shared/widgets/app-dialog/app-dialog-title.tsx';
import { KeyboardOverlayInput } from '#shared/widgets/app-dialog/keyboard-overlay-input.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { ItemSlotWidget } from '#shared/widgets/item-details-card/item-slot-widget.tsx';
import { ItemPicture } from '#shared/widgets/item-picture.tsx';
import { CircularProgress } from '#shared/widgets/loading/circular-progress.tsx';
import { RarityLabel } from '#shared/widgets/rarity/rarity-label.tsx';
import { TooltipAnchor } from '#shared/widgets/tooltip/tooltip-anchor.tsx';
import type { InputRule } from '../../domain/input-rules.ts';
import styles from './popup-parts.module.css';
import { ProductTooltipContent } from './product-tooltip-content.tsx';
import { businessSlotLimit, type ProductPurchase } from './use-product-purchase.ts';

interface ImageProps {
  src: string | undefined;
  width: number;
  height: number;
  rarity: RarityType;
}

/** A thing in the light of its rarity. */
export function ProductPopupImage({ rarity, ...props }: ImageProps) {
  // The rarity becomes part of a colour variable's name, so 'unknown' reads --color-unknown-item.
  // A new rarity needs a colour named in the same way.
  return (
    <div className={styles.stage} style={{ '--rarity': `var(--color-${rarity}-item)` }}>
      <ItemPicture {...props} />
    </div>
  );
}

interface ContentProps {
  title: string;
  rarity: RarityType;
  description?: string | null;
  children?: ReactNode;
}

/**
 * An unknown rarity gets no label, and an empty description leaves no paragraph behind. The
 * children follow below the text.
 */
export function PopupContent({ title, rarity, description, children }: ContentProps) {
  return (
    <div className={styles.content}>
      <div className={styles.heading}>
        <AppDialogTitle>{title}</AppDialogTitle>
        {rarity !== 'unknown' && <RarityLabel rarity={rarity} />}
      </div>
      {description && <p className={styles.description}>{description}</p>}
      {children}
    </div>
  );
}

/**
 * A rule is a pair of label and pattern. The label is also the list key, so no two rules of one
 * list may share it.
 */
interface RulesProps {
  name: string;
  rules: readonly InputRule[];
  value: string;
  onChanged: (text: string) => void;
}

/** An empty field breaks no rule yet. */
export function ValidationRulesInput({ name, rules, value, onChanged }: RulesProps) {
  // The rules are tested against the trimmed text while the field keeps what was typed: ' ab ' is
  // tested as 'ab'. The patterns must not have the g or y flag, because test would then remember
  // its position from one render to the next.
  const text = value.trim();
  return (
    <>
      <ul className={styles.rules}>
        {rules.map(([label, pattern]) => (
          <li key={label} className={classNames(!!text && !pattern.test(text) && styles.broken)}>
            {label}
          </li>
        ))}
      </ul>
      <KeyboardOverlayInput
        aria-label={name}
        className={styles.field}
        spellCheck={false}
        value={value}
        onChanged={onChanged}
      />
    </>
  );
}

/**
 * While the slots load, both kinds show a spinner in place of numbers that aren't known yet.
 * Business slots have a fixed limit and are marked once it is reached; the others are bounded only
 * per purchase.
 */
export function SlotFacts({ slots }: { slots: NonNullable<ProductPurchase['slots']> }) {
  const texts = useLocalizations();
  const { isBusiness, owned, maxQuantity } = slots;
  return (
    <div className={styles.slots}>
      <p>{isBusiness ? texts.shopSlotBusinessTitle : texts.shopSlotAutoTitle}</p>
      {slots.isLoading ? (
        <CircularProgress size={56} />
      ) : isBusiness ? (
        <ul className={styles.rules}>
          <li className={classNames(slots.isAtLimit && styles.broken)}>
            {texts.shopSlotBusinessBulletOwned(owned, businessSlotLimit)}
          </li>
          <li>{texts.shopSlotBusinessBulletCanBuy(maxQuantity)}</li>
        </ul>
      ) : (
        <ul className={styles.rules}>
          <li>{texts.shopSlotAutoBulletUnlimited}</li>
          <li>{texts.shopSlotAutoBulletMaxPerPurchase(maxQuantity)}</li>
          <li>{texts.shopSlotAutoBulletOwned(owned)}</li>
        </ul>
      )}
    </div>
  );
}

/**
 * The selection is an index, since the same product may be in a bundle twice. Undefined means that
 * no tooltip is open.
 */
interface BundleProps {
  items: readonly ProductEntityNew[];
  selected: number | undefined;
  onSelect: (index: number | undefined) => void;
}

export function BundleItems({ items, selected, onSelect }: BundleProps) {
  // Three items still get the large tile; from four on the tiles are small.
  const isSmall = items.length > 3;
  // The data-bundle attribute is a contract with the popup's click listener, which leaves the
  // selection alone for buttons inside it. A tap on the selected tile sends undefined and so
  // closes its tooltip.
  return (
    <div className={styles.items} data-bundle>
      {[...items.entries()].map(([index, item]) => (
        <TooltipAnchor
          key={index}
          side="left"
          gap={10}
          isVisible={index === selected}
          tooltip={<ProductTooltipContent product={item} />}
        >
          <ItemSlotWidget
            src={(item.icon ?? item.backgroundImage)?.url}
            alt={item.title}
            rarity={item.rarity}
            quantity={item.quantity ?? undefined}
            duration={vipDurationHours(item)}
            isCompact={isSmall}
            isSelected={index === selected}
            className={isSmall ? styles.smallTile : styles.tile}
            onPressed={() => onSelect(index === selected ? undefined : index)}
          />
        </TooltipAnchor>
      ))}
    </div>
  );
}
