/*
 * Shows the starter skins as a scrolling list of cards and passes a press on to the cubit, which
 * ignores it while a request runs. The pressed mark follows the cubit's state, so an ignored press
 * changes nothing on the screen.
 */
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { ScrollEdgeFade } from '#shared/widgets/scroll/scroll-edge-fade.tsx';
import { CreateCharacterCubit } from './create-character-cubit.ts';
import styles from './skin-selection-panel.module.css';

/** Men on the left, women on the right. */
export function SkinSelectionPanel({ className }: { className?: string }) {
  const cubit = useBloc(CreateCharacterCubit);
  // No sorting or grouping happens here: the cards keep the order of the loaded skins and carry
  // their gender as a data attribute for the stylesheet.
  const skins = useBlocState(CreateCharacterCubit, (state) => state.skins);
  const selectedId = useBlocState(CreateCharacterCubit, (state) => state.selectedSkin.id);
  return (
    <ScrollEdgeFade className={classNames(styles.panel, className)} endFade={0}>
      {skins.map((skin) => (
        <BaseButton
          key={skin.id}
          className={styles.card}
          data-gender={skin.gender}
          aria-label={skin.id}
          aria-pressed={skin.id === selectedId}
          onPressed={() => cubit.selectSkin(skin)}
        >
          <AppImage
            className={styles.skin}
            src={skin.imageUrl}
            width={225}
            height={288}
            alignment="top"
            targetSize={1308}
          />
        </BaseButton>
      ))}
    </ScrollEdgeFade>
  );
}
