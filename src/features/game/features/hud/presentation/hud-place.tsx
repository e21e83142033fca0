import { type ReactNode, useState } from 'react';
import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useIsBlocked } from '#core/routing/router-hooks.ts';
import { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import { useButtonRoom } from '#game/core/action-label/use-button-room.ts';
import { GameStatusCubit } from '#game/core/host/game-status-cubit.ts';
import { HudBlock } from '#game/core/host/hud-block.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import type { HudElementType } from '../domain/hud-interactor.ts';
import { eventPanels, HudCubit, isShown } from './hud-cubit.ts';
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

export function EventPanels({ className }: { className?: string }) {
  return eventPanels.map((id) => (
    <HudPlace key={id} of={id} className={className}>
      <HudBlock id={id} />
    </HudPlace>
  ));
}

/** Stays while it isn't visible, and gives way to the speedometer. */
export function ActionButtonPlace(props: {
  id: 'actionButton' | 'modernActionButton';
  className?: string;
}) {
  const visible = useBlocState(HudCubit, (hud) => hud.actionButton && !hud.speedometer);
  return (
    <Place className={props.className}>
      <HudBlock id={props.id} visible={visible} />
    </Place>
  );
}

/** Keeps labels above the lower buttons, given how far up the screen each block of them reaches. */
export function LabelRoom(reach: Record<'actionButton' | 'speedometer', number>) {
  const needed = useBlocState(HudCubit, (hud) =>
    hud.speedometer ? reach.speedometer : hud.actionButton ? reach.actionButton : 0,
  );
  // A label that is up doesn't drop to where a button was: the next press there would answer it.
  const hasLabel = useBlocState(ActionLabelCubit, ({ label }) => label !== undefined);
  const [kept, setKept] = useState(needed);
  const bottom = hasLabel ? Math.max(kept, needed) : needed;
  if (bottom !== kept) setKept(bottom);
  // Over a dialog, labels keep their own place.
  const isCovered = useIsBlocked();
  useButtonRoom(isCovered || bottom === 0 ? {} : { bottom: `${bottom}px` });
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
