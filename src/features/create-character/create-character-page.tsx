/*
 * Lays out the creation screen around one CreateCharacterCubit, which the board and the skin panel
 * share through the provider. The cubit's events open the error modal, and the arrival of a
 * character sends the main flow on to the game. While a request runs, an overlay says which one it
 * is. Create works only after the page has been idle for a second.
 */
import { useEffect, useState } from 'react';
import { useBlocEvents, useBlocListener } from '#core/bloc/bloc-listeners.ts';
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { useBackGesture, useRouter } from '#core/routing/router-hooks.ts';
import { NavigationCubit } from '#features/main-flow/navigation-cubit.ts';
import { KeyboardAvoidingArea } from '#shared/widgets/app-dialog/keyboard-avoiding-area.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { FullScreenAssetBackground } from '#shared/widgets/backgrounds/full-screen-asset-background.tsx';
import { AppButton } from '#shared/widgets/buttons/app-button.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import { LoadingOverlay } from '#shared/widgets/loading/loading-overlay.tsx';
import { NotificationStrip } from '#shared/widgets/notifications/notification-strip.tsx';
import { OverlayTitle } from '#shared/widgets/overlay-scaffold/overlay-title.tsx';
import { CharacterDataBoard } from './character-data-board.tsx';
import { CreateCharacterCubit } from './create-character-cubit.ts';
import styles from './create-character-page.module.css';
import { createCharacterRoutes } from './create-character-routes.ts';
import { SkinSelectionPanel } from './skin-selection-panel.tsx';

/**
 * Kept outside the component so that the provider gets the same array on every render.
 */
const blocs = [CreateCharacterCubit];

/** Play lies where Create comes, and who waits for Play taps on: the page must have been seen. */
const surpriseMs = 1000;

export default function CreateCharacterPage() {
  return (
    <BlocProvider blocs={blocs}>
      <AppResponsiveWrapper>
        <CreateCharacter />
      </AppResponsiveWrapper>
    </BlocProvider>
  );
}

/**
 * Separate from the page because its hooks look for the cubit in a provider above them.
 */
function CreateCharacter() {
  const cubit = useBloc(CreateCharacterCubit);
  const navigation = useBloc(NavigationCubit);
  const skin = useBlocState(CreateCharacterCubit, (state) => state.selectedSkin);
  const status = useBlocState(CreateCharacterCubit, (state) => state.creationState);
  const router = useRouter();
  const texts = useLocalizations();
  useBlocEvents(
    CreateCharacterCubit,
    (error) => void router.push(createCharacterRoutes.error, { error }),
  );
  // Acts only on the step from no character to one. Later states still carry the character and
  // must not append the game flow again.
  useBlocListener(CreateCharacterCubit, ({ character }, previous) => {
    if (character && !previous.character) void navigation.appendGameFlow(character);
  });
  const isCreating = status === 'characterCreation';

  // Goes from false to true once and never back, so the delay guards only the first use of Create,
  // not each later request.
  const [isSeen, setIsSeen] = useState(false);
  const isIdle = status === 'idle';
  // The second must pass without a break: if a request starts after 600 ms of idling, the cleanup
  // stops the timer, and a full 1000 ms begins when it ends. The name generated at construction
  // therefore has to finish first. The last argument of setTimeout is the value given to
  // setIsSeen.
  useEffect(() => {
    if (!isIdle) return;
    const timer = setTimeout(setIsSeen, surpriseMs, true);
    return () => clearTimeout(timer);
  }, [isIdle]);

  // While the character is being created the back gesture meets an empty handler, so it does not
  // leave the page halfway through.
  useBackGesture(isCreating ? () => {} : undefined);
  return (
    <main className={styles.screen}>
      <FullScreenAssetBackground asset="assets/images/create_character/character_creation_background.webp" />
      <div className={styles.scrim} />
      <div className={styles.title}>
        <OverlayTitle>{texts.characterCreation}</OverlayTitle>
      </div>
      <AppImage
        key={skin.id}
        className={styles.preview}
        src={skin.imageUrl}
        width={654}
        height={1308}
        fit="contain"
        alignment="top"
      />
      <SkinSelectionPanel className={styles.skins} />
      <div className={styles.board}>
        <KeyboardAvoidingArea>
          <CharacterDataBoard />
        </KeyboardAvoidingArea>
      </div>
      <AppButton
        className={styles.back}
        aria-label={texts.shopPurchaseCloseButton}
        onPressed={() => navigation.resetFlow()}
      />
      <div className={styles.create}>
        <DialogActionButton
          data-testid="create"
          onPressed={isSeen ? () => void cubit.onTapCreateCharacter() : undefined}
        >
          {texts.characterCreateAction}
        </DialogActionButton>
      </div>
      <InvalidNameNotification />
      {!isIdle && (
        <LoadingOverlay>
          {isCreating ? texts.characterCreationProcess : texts.characterNameGeneration}
        </LoadingOverlay>
      )}
    </main>
  );
}

/**
 * `told` is the number of the last attempt whose notice has run out. With one attempt and `told`
 * at 0 the text shows; three seconds later `told` becomes 1 and it goes; a second attempt brings
 * it back. Another failed tap before then clears the timer, so the text stays for three seconds
 * from the latest one.
 */
function InvalidNameNotification() {
  const attempts = useBlocState(CreateCharacterCubit, (state) => state.invalidAttempts);
  const [told, setTold] = useState(0);
  const { characterNameInvalidNotification } = useLocalizations();
  useEffect(() => {
    if (attempts === 0) return;
    const timer = setTimeout(() => setTold(attempts), 3000);
    return () => clearTimeout(timer);
  }, [attempts]);
  // The alert element stays in the page and only its text comes and goes, since screen readers
  // announce changes inside a live region.
  return (
    <div className={styles.notification} role="alert">
      <NotificationStrip className={styles.strip}>
        {attempts > told ? characterNameInvalidNotification : undefined}
      </NotificationStrip>
    </div>
  );
}
