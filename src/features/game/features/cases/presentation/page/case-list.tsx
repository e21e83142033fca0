/*
 * Lists the cases as a column of tiles and keeps the selected one in view. A tap selects a case
 * through ShopCasesCubit and marks a new one as seen. When the selection changes in some other
 * way, the list scrolls just far enough to reveal its tile, with a jump the first time and a glide
 * later. A tapped tile is under the player's finger already, so a tap is remembered and causes no
 * scrolling.
 */
import { useLayoutEffect, useRef } from 'react';
import { glide } from '#core/animation/glide.ts';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { afterLayout } from '#core/routing/after-layout.ts';
import { en as english } from '#i18n/app-localizations-en.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { ItemPicture } from '#shared/widgets/item-picture.tsx';
import { NotificationBadge } from '#shared/widgets/notifications/notification-badge.tsx';
import { ScrollEdgeFade } from '#shared/widgets/scroll/scroll-edge-fade.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import { type CaseEntity, thumbnailOf } from '../../domain/case-entities.ts';
import { ShopCasesCubit } from '../shop-cases-cubit.ts';
import styles from './case-list.module.css';

/**
 * Offsets are worked out from these two numbers and not measured, so they have to agree with the
 * laid-out tiles.
 */
const tileHeight = 176;
const gap = 8;

/** Leaves a tile that is wholly in view where it is, and brings any other to the middle. */
function caseListRevealOffset(count: number, index: number, viewport: number, offset: number) {
  // With index 3 the top is 8 + 3 * 184 = 560. In a viewport of 600 scrolled to 0, the tile would
  // end at 736 and is not wholly in view.
  const top = gap + index * (tileHeight + gap);
  if (top >= offset && top + tileHeight <= offset + viewport) return offset;
  // The largest offset that still has content down to the bottom edge. Ten tiles in a viewport of
  // 600 give 8 + 1840 - 600 = 1248.
  const furthest = gap + count * (tileHeight + gap) - viewport;
  // The same tile 3 goes to 560 - (600 - 176) / 2 = 348. For a list shorter than its viewport the
  // limit is negative, and the outer maximum turns it into 0.
  return Math.max(Math.min(top - (viewport - tileHeight) / 2, furthest), 0);
}

export function CaseList() {
  const cubit = useBloc(ShopCasesCubit);
  const cases = useBlocState(ShopCasesCubit, (state) => state.cases);
  const selected = useBlocState(ShopCasesCubit, (state) => state.selectedCaseIndex);
  const tiles = useRef<HTMLDivElement>(null);
  // False until the first placement, which jumps so that the list does not open with a moving
  // scroll.
  const isPlaced = useRef(false);
  const lastTapped = useRef<number>(undefined);

  useLayoutEffect(() => {
    const list = tiles.current?.parentElement;
    // The effect runs for a tap as well, and this is where it leaves the list alone.
    if (!list || selected === lastTapped.current) return;
    // Forgotten once the selection moves by other means. Otherwise a later return to the tapped
    // index from outside would not scroll.
    lastTapped.current = undefined;
    // Holds the stop function of the layout wait first, and that of the glide once one has
    // started.
    let stop = afterLayout(() => {
      const { clientHeight, scrollTop } = list;
      const target = caseListRevealOffset(cases.length, selected, clientHeight, scrollTop);
      if (isPlaced.current) stop = glide(list, 'scrollTop', target);
      else list.scrollTop = target;
      isPlaced.current = true;
    });
    // Wrapped in a function so that the cleanup calls the latest value of stop. Returning stop
    // itself would fix it to the layout wait and leave a glide running.
    return () => stop();
  }, [selected, cases.length]);

  function select({ caseId, badges }: CaseEntity, index: number) {
    // Set before the selection changes, because the effect compares against it after the next
    // render.
    lastTapped.current = index;
    // Not awaited, so the selection does not wait for the server.
    if (badges?.isNew) void cubit.markCaseSeen(caseId);
    cubit.selectCase(index);
  }

  return (
    <ScrollEdgeFade className={styles.list}>
      <div ref={tiles} className={styles.tiles}>
        {cases.map((it, index) => (
          <NotificationBadge key={it.caseId} isVisible={!!it.badges?.isNew} top={16} right={16}>
            <CaseTile of={it} isSelected={index === selected} onTap={() => select(it, index)} />
          </NotificationBadge>
        ))}
      </div>
    </ScrollEdgeFade>
  );
}

/**
 * Pictures, the count and the badges are each left out when there is nothing to show, and a count
 * appears from 1 upwards. The selected state is given by a frame and by aria-pressed.
 */
function CaseTile(props: { of: CaseEntity; isSelected: boolean; onTap: () => void }) {
  const { title, quantity, badges } = props.of;
  const url = thumbnailOf(props.of);
  return (
    <BaseButton
      className={styles.tile}
      aria-label={title}
      aria-pressed={props.isSelected}
      onPressed={props.onTap}
    >
      {url && <ItemPicture src={url} targetSize={168} className={styles.picture} />}
      {props.isSelected && (
        <AppImage
          src="assets/images/shop/cardback_horisont_stroke.webp"
          fit="fill"
          className={styles.frame}
        />
      )}
      {quantity > 0 && (
        <AppTextWithBorder
          className={styles.quantity}
          borderWidth={3}
          borderColor="var(--color-case-quantity-border)"
          position="outside"
        >
          {`x${quantity}`}
        </AppTextWithBorder>
      )}
      {/* In English for everybody. */}
      <span className={styles.badges}>
        {badges?.isLimited && (
          <span className={styles.limited}>{english.shopCaseLimitedBadge}</span>
        )}
        {badges?.isSale && <span className={styles.sale}>{english.shopCaseSaleBadge}</span>}
      </span>
    </BaseButton>
  );
}
