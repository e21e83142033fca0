import { dequal } from 'dequal';
import { timer } from 'rxjs';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import { longestDelay } from '#core/time/longest-delay.ts';
import type {
  ActionLabelButtonClickType,
  ActionLabelOpenEntity,
  ActionLabelStyle,
} from './action-label.ts';
import type { ActionLabelService } from './action-label-service.ts';

/** The part of the lower edge that a screen's buttons need, as CSS lengths. */
export type ButtonRoom = { readonly right?: string; readonly bottom?: string };

interface ActionLabelState {
  readonly label?: ActionLabelOpenEntity;
  /** Of the open screens, the topmost last. Labels keep clear of that one's. */
  readonly buttonRooms: readonly ButtonRoom[];
}

/** The label that one host shows, until its time is over. */
export class ActionLabelCubit extends BaseBloc<ActionLabelState> {
  constructor(private readonly service: ActionLabelService) {
    super({ buttonRooms: [] });
    this.listen('labels', service.labelStream, (label) =>
      label ? this.openActionLabel(label) : this.hideActionLabel(),
    );
    this.listen('answers', service.answeredStream, (label) => {
      if (dequal(label, this.state.label)) this.hideActionLabel();
    });
  }

  /** Shows a message of the application in every host, for `time` seconds. */
  showFromLauncher(
    time: number,
    style: ActionLabelStyle,
    text: string,
    options: Pick<ActionLabelOpenEntity, 'button1' | 'onButton1Pressed' | 'styledPatterns'> = {},
  ): void {
    this.service.show({ ...options, style, text, time });
  }

  /** Until what it gives is called. */
  keepClear(room: ButtonRoom): () => void {
    this.change({ buttonRooms: [...this.state.buttonRooms, room] });
    return () => this.change({ buttonRooms: this.state.buttonRooms.filter((it) => it !== room) });
  }

  hideActionLabel(): void {
    this.change({ label: undefined });
  }

  /** @param label is the one that the player saw, which may have gone since. */
  buttonClick(label: ActionLabelOpenEntity, button: ActionLabelButtonClickType): void {
    if (label === this.state.label) this.service.buttonClick(label, button);
  }

  /** In this host alone. */
  openActionLabel(label: ActionLabelOpenEntity): void {
    const { label: shown } = this.state;
    this.change({ label });
    // A card's time belongs to its text; the strip's starts anew with each different request.
    const isSameCard =
      shown?.text === label.text && shown.style !== 'strip' && label.style !== 'strip';
    if (this.state.label === shown || isSameCard) return;
    const lifetime = timer(Math.min(label.time * 1000, longestDelay));
    this.listen('lifetime', lifetime, () => this.hideActionLabel());
  }
}
