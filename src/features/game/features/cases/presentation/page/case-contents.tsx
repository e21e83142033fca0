/*
 * Shows the contents of the selected case: a large picture of one reward over a backdrop for its
 * rarity, and a scrolling strip of all the rewards. The selected index lives in ShopCasesCubit,
 * and the strip both follows it and changes it. A press on a tile or a scroll by hand selects an
 * item through the cubit, and a change that the strip did not cause moves it to the new tile. The
 * index last shown is remembered to tell these two directions apart.
 */
import { useLayoutEffect, useRef } from 'react';
import { glide } from '#core/animation/glide.ts';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { afterLayout } from '#core/routing/after-layout.ts';
import { vipDurationHours } from '#game/core/catalogue/product.ts';
import { inCapitals } from '#i18n/app-localizations.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { ItemSlotWidget } from '#shared/widgets/item-details-card/item-slot-widget.tsx';
import { ItemPicture } from '#shared/widgets/item-picture.tsx';
import { RarityLabel } from '#shared/widgets/rarity/rarity-label.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import type { CaseItemEntity } from '../../domain/case-entities.ts';
import { ShopCasesCubit } from '../shop-cases-cubit.ts';
import { selectedCaseOf } from '../shop-cases-state.ts';
import styles from './case-contents.module.css';

/** From one tile's start to the next one's. */
const pitch = 140;

/**
 * Rarities other than epic and legendary, and a missing item, share the common backdrop. The page
 * also uses this to fetch the backdrops ahead.
 */
export const backdropOf = (item: CaseItemEntity | undefined) =>
  item?.rarity === 'epic' || item?.rarity === 'legendary'
    ? `assets/images/shop/shop_case_rarity_${item.rarity}.webp`
    : 'assets/images/shop/shop_case_rarity_common.webp';

/** What the selected case can drop: one reward large, and all of them on a strip. */
export function CaseContents() {
  const texts = useLocalizations();
  const items = useBlocState(ShopCasesCubit, (state) => selectedCaseOf(state)?.items);
  const selected = useBlocState(ShopCasesCubit, (state) => state.selectedItemIndex);
  // Undefined without a selected case or with an index past its items. Then the common backdrop
  // stands alone, without picture or strip.
  const item = items?.[selected];
  // The large view prefers the image to the icon, and the tiles of the strip prefer the icon.
  const url = (item?.image ?? item?.icon)?.url;
  return (
    <div className={styles.contents}>
      <div className={styles.preview}>
        <AppImage src={backdropOf(item)} fit="contain" className={styles.picture} />
        {url !== undefined && (
          <ItemPicture src={url} targetSize={1984} className={styles.picture} />
        )}
      </div>
      {items && item && (
        <div className={styles.strip}>
          <div className={styles.label}>
            <AppTextWithBorder maxLines={1}>
              {inCapitals(item.title, texts) + (item.quantity === 1 ? '' : ` X${item.quantity}`)}
            </AppTextWithBorder>
            <RarityLabel rarity={item.rarity} />
          </div>
          <Roulette items={items} selected={selected} />
          <AppImage
            src="assets/images/shop/shop_case_roulette_arrow.webp"
            className={styles.marker}
          />
        </div>
      )}
    </div>
  );
}

/** The tile under the marker is the selected one, whether the finger or the state has moved it. */
function Roulette({ items, selected }: { items: readonly CaseItemEntity[]; selected: number }) {
  const cubit = useBloc(ShopCasesCubit);
  const strip = useRef<HTMLDivElement>(null);
  // What the strip stands at now. It is a plain mutable object, so writing to it during a scroll
  // causes no render. It starts without items, which makes the first effect count as a new list.
  const shown = useRef<{ items?: typeof items; index: number }>({ index: 0 }).current;
  const stopGlide = useRef<() => void>(undefined);

  useLayoutEffect(() => {
    const element = strip.current;
    // Lists are compared by identity, so a reloaded array counts as a new one even with equal
    // contents.
    const isSameList = shown.items === items;
    if (!element || (isSameList && shown.index === selected)) return;
    // Recorded before the strip moves, so that the scroll events at its destination find the index
    // already known and select nothing.
    Object.assign(shown, { items, index: selected });
    // Another list is put in place at once, after layout, since gliding from a position in the old
    // list would mean nothing.
    if (!isSameList) {
      return afterLayout(() => {
        element.scrollLeft = selected * pitch;
      });
    }
    // Snapping would pull every frame of the way to a tile.
    element.style.scrollSnapType = 'none';
    stopGlide.current = glide(element, 'scrollLeft', selected * pitch, {
      onEnd() {
        stopGlide.current = undefined;
        element.style.scrollSnapType = '';
      },
    });
    // A newer selection or an unmount stops the glide through this cleanup.
    return stopGlide.current;
  }, [items, selected, shown]);

  // Selects the tile nearest to the scroll position. At 300 pixels, 300 / 140 is about 2.14 and
  // gives index 2, while 350 gives 2.5 and rounds up to 3. The clamp keeps an overscroll at either
  // end on the first or last tile.
  function follow({ scrollLeft }: Element) {
    const index = Math.min(Math.max(Math.round(scrollLeft / pitch), 0), items.length - 1);
    // During a glide the tiles passed on the way must not be selected, as each would replace the
    // glide's target.
    if (stopGlide.current || index === shown.index) return;
    // Set before the cubit is told, so the effect that follows sees nothing to do and does not
    // pull the strip from under the finger.
    shown.index = index;
    cubit.selectItem(index);
  }

  return (
    <div
      ref={strip}
      className={styles.roulette}
      onScroll={({ currentTarget }) => follow(currentTarget)}
      onTouchMove={() => stopGlide.current?.()}
    >
      {items.map((item, index) => (
        <ItemSlotWidget
          // biome-ignore lint/suspicious/noArrayIndexKey: a case may hold the same thing twice
          key={index}
          isCompact
          className={styles.tile}
          src={(item.icon ?? item.image)?.url}
          alt={item.title}
          rarity={item.rarity}
          quantity={item.quantity}
          duration={vipDurationHours(item)}
          isSelected={index === selected}
          onPressed={() => cubit.selectItem(index)}
        />
      ))}
    </div>
  );
}
