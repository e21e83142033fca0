/*
 * Draws the current dialogue over the game, and nothing while the cubit holds none. A full-screen
 * dialogue also gets a layer that takes touches and tells the cubit whether each one landed on the
 * speech; any other type is drawn without that layer.
 */
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { useTap } from '#shared/widgets/buttons/use-tap.ts';
import { TutorialCharacterCard } from '#shared/widgets/tutorial/tutorial-character-card.tsx';
import type { NpcDialogue } from '../domain/npc-dialogue.ts';
import { NpcDialogueCubit, visibleText } from './npc-dialogue-cubit.ts';
import styles from './npc-dialogue-overlay.module.css';

/** Where the speech of a full-screen scene stands on the canvas. */
const speechCard = { left: 512, top: 861, right: 2360, bottom: 1168 };

export function NpcDialogueOverlay() {
  const dialogue = useBlocState(NpcDialogueCubit, (state) => state.dialogue);
  if (!dialogue) return null;
  return (
    <AppResponsiveWrapper>
      {dialogue.type === 'fullscreen' && <TouchCatcher />}
      <NpcDialogueCharacter dialogue={dialogue} />
    </AppResponsiveWrapper>
  );
}

function NpcDialogueCharacter({ dialogue: { type, imageId } }: { dialogue: NpcDialogue }) {
  const message = useBlocState(NpcDialogueCubit, visibleText);
  const { ftueDemoCharacterName } = useLocalizations();
  // The format picks both the CSS class and the picture: a full-screen dialogue with imageId 3
  // loads npc_dialogue_full_3.webp, while an imageId of 0 or less gives the card no picture.
  const format = type === 'fullscreen' ? 'full' : 'call';
  return (
    <div className={styles[format]}>
      <TutorialCharacterCard
        format={format}
        name={ftueDemoCharacterName}
        message={message}
        picture={
          imageId > 0
            ? `assets/images/npc_dialogue/npc_dialogue_${format}_${imageId}.webp`
            : undefined
        }
      />
    </div>
  );
}

/** Dims the game and takes every touch. */
function TouchCatcher() {
  const cubit = useBloc(NpcDialogueCubit);
  const tap = useTap(
    ({ clientX, clientY, currentTarget }) => {
      // The event gives zoomed pixels while speechCard is in canvas units, so the zoom is divided
      // out: at a zoom of 0.5 a touch at x 400 becomes 800, which lies between 512 and 2360.
      const x = clientX / currentTarget.currentCSSZoom;
      const y = clientY / currentTarget.currentCSSZoom;
      const { left, top, right, bottom } = speechCard;
      // The left and top edges belong to the card, the right and bottom ones don't.
      cubit.onTap(x >= left && x < right && y >= top && y < bottom);
    },
    () => cubit.state.dialogue,
  );
  return <div className={styles.dim} {...tap} />;
}
