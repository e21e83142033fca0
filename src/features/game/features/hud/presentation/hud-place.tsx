import type { ReactNode } from 'react';
import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useIsBlocked } from '#core/routing/router-hooks.ts';
import { useButtonRoom } from '#game/core/action-label/use-button-room.ts';
import { GameStatusCubit } from '#game/core/host/game-status-cubit.ts';
import { HudBlock } from '#game/core/host/hud-block.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import type { HudElementType } from '../domain/hud-interactor.ts';
import { HudCubit, isShown } from './hud-cubit.ts';
import styles from './hud-place.module.css';

/** The place of a block in a layout. Only what the block draws takes touches. */
function Place({ className, children }: { className?: string; children: ReactNode }) {
  return <div className={classNames(styles.place, className)}>{children}</div>;
}

/** Holds a block while the client has its element on; nothing else is drawn anew for that. */
export function HudPlace(props: { of: HudElementType; className?: string; children: ReactNode }) {
  const isOn = useBlocState(HudCubit, (hud) => isShown(hud, props.of));
  return isOn && <Place className={props.className}>{props.children}</Place>;
}

/** All three take the same point. */
export function EventPanels({ className }: { className?: string }) {
  return (['guaranaDelivery', 'materialsDelivery', 'familyWar'] as const).map((id) => (
    <HudPlace key={id} of={id} className={className}>
      <HudBlock id={id} />
    </HudPlace>
  ));
}

interface LowerPlaceProps {
  className?: string;
  /** How far up the screen its buttons reach, as a CSS length: labels stay above them. */
  reach: string;
}

/** Stays while it isn't visible, and gives way to the speedometer. */
export function ActionButtonPlace({
  id,
  className,
  reach,
}: LowerPlaceProps & { id: 'actionButton' | 'modernActionButton' }) {
  const visible = useBlocState(HudCubit, (hud) => hud.actionButton && !hud.speedometer);
  return (
    <Place className={className}>
      <HudBlock id={id} visible={visible} />
      {visible && <ButtonRoom bottom={reach} />}
    </Place>
  );
}

export function SpeedometerPlace({ className, reach }: LowerPlaceProps) {
  return (
    <HudPlace of="speedometer" className={className}>
      <HudBlock id="speedometer" />
      <ButtonRoom bottom={reach} />
    </HudPlace>
  );
}

/** While nothing lies over the HUD: over a dialog, labels keep their own place. */
function ButtonRoom({ bottom }: { bottom: string }) {
  useButtonRoom(useIsBlocked() ? {} : { bottom });
  return null;
}

export function ChatPlace({ className }: { className?: string }) {
  const isOpen = useBlocState(GameStatusCubit, (status) => status.isChatVisible);
  return (
    isOpen && (
      <Place className={className}>
        <HudBlock id="chat" />
      </Place>
    )
  );
}
