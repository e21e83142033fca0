/*
 * Draws the spawn choice as a row of place cards over a full-screen picture, with a title bar and
 * a confirm button. The page keeps no state of its own: it redraws from the cubit's places,
 * selected id and step, and hands the confirmation back to the cubit. The cards get no callback
 * from here, so a choice shows up as new cubit state.
 */
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { useBackGesture } from '#core/routing/router-hooks.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { FullScreenAssetBackground } from '#shared/widgets/backgrounds/full-screen-asset-background.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import { OverlaySafeArea } from '#shared/widgets/overlay-scaffold/overlay-safe-area.tsx';
import { SpawnPlaceCard } from './spawn-place-card.tsx';
import { SpawnSelectCubit } from './spawn-select-cubit.ts';
import styles from './spawn-select-page.module.css';

export default function SpawnSelectPage() {
  const texts = useLocalizations();
  const cubit = useBloc(SpawnSelectCubit);
  // With no selected id, or in a step other than 'choosing', the confirm button gets no handler at
  // all.
  const { places, selectedPlaceId, step } = useBlocState(SpawnSelectCubit);
  // Registers a handler that does nothing, so the page itself never leaves on a back gesture.
  useBackGesture(() => {});
  return (
    <AppResponsiveWrapper>
      <FullScreenAssetBackground asset="assets/images/spawn_background.webp" />
      <OverlaySafeArea
        className={styles.row}
        // A mouse has no other way to the last cards.
        onWheel={({ currentTarget, deltaY }) => currentTarget.scrollBy(deltaY, 0)}
      >
        {places.map((place, index) => (
          <SpawnPlaceCard
            // biome-ignore lint/suspicious/noArrayIndexKey: the client may name a place twice
            key={index}
            place={place}
            isSelected={place.isAvailable && place.id === selectedPlaceId}
          />
        ))}
      </OverlaySafeArea>
      <header className={styles.bar}>
        <AppImage src="assets/images/spawn_title_graffiti.webp" className={styles.graffiti} />
        <h1 className={styles.title}>{texts.spawnTitle}</h1>
      </header>
      <div className={styles.confirm}>
        <DialogActionButton
          onPressed={step === 'choosing' && selectedPlaceId ? () => cubit.confirm() : undefined}
        >
          {texts.spawnButtonConfirm}
        </DialogActionButton>
      </div>
    </AppResponsiveWrapper>
  );
}
