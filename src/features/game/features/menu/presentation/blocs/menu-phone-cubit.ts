/*
 * Tracks the phone's closing and, when created, preloads the menu's pictures: the phone, the tile
 * overlay, an icon for each section and the everyday currencies.
 */
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { AppImageProviderFactory } from '#core/image/app-image-provider-factory.ts';
import { menuSections } from '../../domain/menu-section.ts';
import {
  currencyIcons,
  everydayCurrencies,
  phonePicture,
  tileIcon,
  tileOverlay,
} from '../menu-pictures.ts';

/** Whether the phone is still on its way out; it can't be opened again until it is gone. */
export class MenuPhoneCubit extends BaseBloc<boolean> {
  protected override readonly logSource = 'menu';

  constructor(images: AppImageProviderFactory) {
    super(false);
    // Not waited for, so the cubit is usable at once. A failed preload ends as a warning in the
    // log.
    images
      .warmUpAssetsInMemory([
        phonePicture,
        tileOverlay,
        ...menuSections.map(tileIcon),
        ...everydayCurrencies.map((currency) => currencyIcons[currency]),
      ])
      .catch((error) => this.logWarning('MenuPhoneCubit: прогрев ассетов меню не удался', error));
  }

  /**
   * Must be paired with markGone: until that is called the state stays true and the phone counts
   * as leaving.
   */
  markLeaving(): void {
    this.safeEmit(true);
  }

  markGone(): void {
    this.safeEmit(false);
  }
}
