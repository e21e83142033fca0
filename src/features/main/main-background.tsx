/*
 * Draws the background image that the shared interactor assigns to the 'main' screen, looked up at
 * each render.
 */
import { BackgroundImageInteractor } from '#core/background-image/background-image-interactor.ts';
import { getIt } from '#core/di/get-it.ts';
import { BackgroundImageWidget } from '#shared/widgets/backgrounds/background-image-widget.tsx';

export const MainBackground = () => (
  <BackgroundImageWidget source={getIt.get(BackgroundImageInteractor).backgroundFor('main')} />
);
