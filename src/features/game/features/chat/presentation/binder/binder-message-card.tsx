/*
 * Shows one phrase as a coloured card that can be tapped, held and swiped. Pointer events go to a
 * gesture object, which answers with a look to draw and with actions for the parent. Keyboard and
 * screen reader input bypasses the gesture and counts as a tap.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { cssColor } from '#core/color/color.ts';
import { ColorUtil } from '#core/color/color-util.ts';
import { tokenColor } from '#core/theme/token-color.ts';
import { classNames } from '#shared/widgets/class-names.ts';
import { GradientCircularProgress } from '#shared/widgets/loading/gradient-circular-progress.tsx';
import { type BinderItemEntity, colorOfArgb } from '../../domain/binder-item.ts';
import styles from './binder-message-card.module.css';
import { type CardAction, CardGesture, type CardLook } from './card-gesture.ts';

interface BinderMessageCardProps {
  item: BinderItemEntity;
  onAction: (action: CardAction) => void;
}

export function BinderMessageCard({ item, onAction }: BinderMessageCardProps) {
  // An undefined swipe means that there is none, while 0 is a swipe that hasn't moved and already
  // gets the swiping style.
  const [{ isHolding, swipe }, setLook] = useState<CardLook>({});
  // The gesture is created once and would otherwise keep calling the callback of the first render.
  const act = useRef(onAction);
  // Has no dependency list, so the ref is renewed after each render.
  useLayoutEffect(() => {
    act.current = onAction;
  });
  // One gesture for the life of the card, since its own look changes cause renders in the middle
  // of a press.
  const [gesture] = useState(() => new CardGesture(setLook, (action) => act.current(action)));
  // Ends a gesture still running when the card is removed.
  useEffect(() => () => gesture.end(), [gesture]);

  const color = colorOfArgb(item.color);
  // A phrase colour may be translucent, so the contrast is judged with the paper colour behind it.
  const textColor = ColorUtil.highestContrastColor(
    ColorUtil.composite(color, tokenColor('--color-paper')),
    [tokenColor('--color-white'), tokenColor('--color-text-primary-dark')],
  );
  return (
    // biome-ignore lint/a11y/useSemanticElements: a second finger would press a real button
    <div
      role="button"
      tabIndex={0}
      className={classNames(
        styles.card,
        isHolding && styles.holding,
        swipe !== undefined && styles.swiping,
      )}
      style={{ '--binder-swipe': swipe ?? 0 }}
      onPointerDown={(event) => {
        const card = event.currentTarget;
        // Moves and the release keep coming to this card even when the finger has left it.
        card.setPointerCapture(event.pointerId);
        // Width and direction are measured at each press, so a changed layout or language is taken
        // into account.
        gesture.down(
          event,
          card.getBoundingClientRect().width,
          getComputedStyle(card).direction === 'rtl',
        );
      }}
      onPointerMove={(event) => gesture.move(event)}
      onPointerUp={(event) => gesture.up(event)}
      onPointerCancel={(event) => gesture.cancel(event)}
      onContextMenu={(event) => event.preventDefault()}
      // The click after a tap would reach what lies below the screen that the tap has closed.
      onTouchEnd={(event) => event.cancelable && event.preventDefault()}
      // A click that no finger made is a screen reader's.
      onClick={({ detail }) => detail === 0 && onAction('tap')}
      onKeyDown={({ key }) => key === 'Enter' && onAction('tap')}
    >
      <div
        className={styles.face}
        style={{ color: cssColor(textColor), background: cssColor(color) }}
      >
        <p className={styles.text}>{item.text}</p>
      </div>
      <div className={styles.rainbow} />
      {isHolding && <GradientCircularProgress size={110} className={styles.arc} />}
    </div>
  );
}
