/*
 * Gives the phrase screen its list and passes its actions on to the interactor. It changes no
 * state itself: an edit comes back through the items stream, as does the old list when saving
 * failed.
 */
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { BinderInteractor } from '../../domain/binder-interactor.ts';
import type { BinderItemEntity } from '../../domain/binder-item.ts';

export class BinderCubit extends BaseBloc<readonly BinderItemEntity[]> {
  protected override readonly logSource = 'chat';

  constructor(private readonly interactor: BinderInteractor) {
    // The stream doesn't replay, so the first list has to be read here.
    super(interactor.getItems());
    this.mirror(interactor.itemsStream, 'items');
    this.logDebug(`[BinderCubit] Initialized with ${this.state.length} items`);
  }

  /** This and the colour come from dialogs, which may outlive the screen. */
  addItem(text: string, color: number): void {
    if (!this.isClosed) this.interactor.addItem(text, color);
  }

  updateItemColor(item: BinderItemEntity, color: number): void {
    if (!this.isClosed) this.interactor.updateItemColor(item, color);
  }

  removeItem(item: BinderItemEntity): void {
    this.interactor.removeItem(item);
  }

  sendItem(item: BinderItemEntity): void {
    this.interactor.sendItem(item);
  }
}
