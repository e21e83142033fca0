/*
 * Draws the held weapon as a button and turns touches on it into requests for another one. Pointer
 * events feed one ref that tells a tap from a drag: a tap asks for a swipe to the right, a quick
 * drag for its own direction, and a slow drag for nothing. No weapon is chosen here; the picture
 * follows the id in the player's state, and a changed id also vibrates. The ammunition is written
 * straight into text nodes, apart from the button's own render.
 */
import { type PointerEvent, useEffect, useRef } from 'react';
import { useBlocPainter } from '#core/bloc/bloc-listeners.ts';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useHaptic } from '#core/haptic/use-haptic.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { HudCubit } from '../hud-cubit.ts';
import { PlayerStatusesCubit } from '../player-statuses-cubit.ts';
import styles from './player-weapon.module.css';

/** Within this many pixels of the device a finger taps. */
const slop = 12;
/** A finger that has rested this long before it lifts has no speed. */
const restMs = 100;

/** The weapon in the player's hand: a tap or a fling asks the client for another. */
export function PlayerWeapon({ className }: { className?: string }) {
  const hud = useBloc(HudCubit);
  const vibrate = useHaptic();
  const weaponId = useBlocState(PlayerStatusesCubit, (player) => player.weaponId ?? 0);
  const felt = useRef(weaponId);
  // Has no dependency list, so it runs after every render and compares ids itself. The ref starts
  // with the first id, so mounting doesn't vibrate.
  useEffect(() => {
    if (felt.current !== weaponId) vibrate('selection');
    felt.current = weaponId;
  });

  // Kept in a ref because no move needs a render. It also outlives the lift, so the click that
  // follows can still read isDrag and ignore a drag.
  const finger = useRef({ start: 0, x: 0, step: 0, at: 0, isDrag: false });
  const onDown = ({ currentTarget, pointerId, clientX }: PointerEvent) => {
    currentTarget.setPointerCapture(pointerId);
    finger.current = { start: clientX, x: clientX, step: 0, at: 0, isDrag: false };
  };
  const onMove = ({ clientX: x, timeStamp: at, buttons }: PointerEvent) => {
    const last = finger.current;
    // Hovering and purely vertical moves are dropped, so step and at describe the last horizontal
    // movement.
    if (!buttons || x === last.x) return;
    // Stays true once set: from 100 to 113 is 13 pixels and starts a drag, and coming back to 100
    // doesn't make it a tap again.
    const isDrag = last.isDrag || Math.abs(x - last.start) > slop;
    finger.current = { start: last.start, x, step: x - last.x, at, isDrag };
  };
  const onUp = ({ timeStamp }: PointerEvent) => {
    const { isDrag, step, at } = finger.current;
    // The last step decides the side, not the whole path: a finger that goes right and flicks back
    // left swipes left.
    if (isDrag && timeStamp - at < restMs) hud.swipeWeapon(step > 0 ? 'right' : 'left');
  };

  return (
    <button
      type="button"
      className={classNames(styles.weapon, className)}
      aria-label="Weapon"
      onPointerDown={onDown}
      onPointerMove={onMove}
      onPointerUp={onUp}
      onClick={() => finger.current.isDrag || hud.swipeWeapon('right')}
    >
      <AppImage
        src={`assets/images/weapon_${weaponId}.webp`}
        fit="contain"
        fallback={<AppImage src="assets/images/weapon_unknown.webp" fit="contain" />}
      />
      {weaponId >= 16 && weaponId <= 43 && weaponId !== 21 && <Ammunition />}
    </button>
  );
}

function Ammunition() {
  const inClip = useRef<HTMLSpanElement>(null);
  const total = useRef<HTMLSpanElement>(null);
  useBlocPainter(
    PlayerStatusesCubit,
    (player) => player.weaponAmmo,
    (ammo) => {
      // The first child of the outer span is its text, ahead of the nested span, so writing it
      // leaves the total in place.
      if (!inClip.current?.firstChild || !total.current?.firstChild) return;
      inClip.current.firstChild.nodeValue = ammo ? String(ammo.ammoInClip) : '';
      total.current.firstChild.nodeValue = ammo ? `/${ammo.ammo}` : '';
    },
  );
  return (
    <span ref={inClip} className={styles.ammunition}>
      0<span ref={total}>/0</span>
    </span>
  );
}
