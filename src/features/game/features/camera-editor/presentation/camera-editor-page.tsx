/*
 * Shows the controls of the free camera: a button to hold for each axis, a switch for inversion, a
 * speed slider and an exit. The page provides the cubit, and the controls inside read its state
 * and send every change back to it. Leaving goes through the game's navigation and not through the
 * cubit.
 */
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { SettingsSlider } from '#shared/widgets/slider/settings-slider.tsx';
import { SettingsSwitch } from '#shared/widgets/slider/settings-switch.tsx';
import { CameraEditorCubit } from './camera-editor-cubit.ts';
import styles from './camera-editor-page.module.css';

// The editor's texts are the same in every language.
const inverseLabel = 'Инверт';
const speedLabel = 'Скорость камеры';
/**
 * The first of each pair is the movement type that goes to the cubit, the second is its label. As
 * const keeps the first as a literal, which switchMovementType requires. The type none has no
 * button, since it means that nothing is held.
 */
const axes = [
  ['depth', 'ВПЕРЕД/НАЗАД'],
  ['horizontal', 'ВЛЕВО/ВПРАВО'],
  ['vertical', 'ВВЕРХ/ВНИЗ'],
] as const;

/** Steers the client's free camera. */
export default function CameraEditorPage() {
  return (
    <BlocProvider blocs={[CameraEditorCubit]}>
      <AppResponsiveWrapper>
        <Controls />
      </AppResponsiveWrapper>
    </BlocProvider>
  );
}

/**
 * Kept apart from the page because useBloc finds the cubit only below its provider. The navigation
 * cubit comes from further up the tree.
 */
function Controls() {
  const cubit = useBloc(CameraEditorCubit);
  const navigation = useBloc(GameNavigationCubit);
  const { movementType, speed, isInverseEnabled } = useBlocState(CameraEditorCubit);
  return (
    <>
      <div className={styles.controls}>
        {/* biome-ignore lint/a11y/noLabelWithoutControl: the switch is a button */}
        <label className={styles.inverse}>
          {inverseLabel}
          <SettingsSwitch
            label={inverseLabel}
            value={isInverseEnabled}
            onChanged={(isOn) => cubit.toggleInverse(isOn)}
          />
        </label>
        {axes.map(([axis, label]) => (
          <button
            key={axis}
            type="button"
            className={classNames(styles.button, axis === movementType && styles.held)}
            onPointerDown={({ currentTarget, pointerId }) => {
              // With the capture, the button keeps getting the pointer's events when the finger or
              // mouse slides off it. Press depth, slide away and let go: the capture is lost on
              // this button and none is sent. Without it, a mouse released elsewhere would leave
              // the camera moving.
              currentTarget.setPointerCapture(pointerId);
              cubit.switchMovementType(axis);
            }}
            // However the press ends, the camera stops.
            onLostPointerCapture={() => cubit.switchMovementType('none')}
          >
            {label}
          </button>
        ))}
      </div>
      <div className={styles.actions}>
        <BaseButton className={styles.button} onPressed={() => navigation.closeScreen('camera')}>
          ВЫХОД
        </BaseButton>
        <div className={styles.speed}>
          {speedLabel}
          <SettingsSlider
            label={speedLabel}
            value={speed}
            min={0}
            max={100}
            onMoved={(speed) => cubit.changeSpeed(speed)}
          />
        </div>
      </div>
    </>
  );
}
