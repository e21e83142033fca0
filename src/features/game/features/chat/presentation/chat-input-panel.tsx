/*
 * Draws the row in which the player writes a chat message, with its binder and history buttons and
 * the quick buttons below. The text and the selected button live in ChatBloc, so the parts of the
 * panel need no props from each other: a history button changes the bloc and the field follows.
 * Submitting the form sends the message, and both this and opening the binder call onDone so that
 * the owner can take the panel away.
 */
import type { MouseEvent } from 'react';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { AppIcon } from '#shared/widgets/app-icon.tsx';
import { MenuMotionPress } from '#shared/widgets/buttons/menu-motion-press.tsx';
import { TextInput } from '#shared/widgets/text-input.tsx';
import { TutorialAnchorTarget } from '#shared/widgets/tutorial/tutorial-anchor-target.tsx';
import { chatButtons } from '../domain/chat.ts';
import { ChatBloc } from './chat-bloc.ts';
import styles from './chat-input-panel.module.css';

/** The keyboard would close if a button took the focus. */
const keepFocus = (event: MouseEvent) => event.preventDefault();

/**
 * The panel reads no bloc state itself; ChatInput and ChatQuickButtons each select the one value
 * they need, which keeps typing from concerning the rest.
 */
export function ChatInputPanel({ onDone }: { onDone: () => void }) {
  const bloc = useBloc(ChatBloc);
  const navigation = useBloc(GameNavigationCubit);
  const texts = useLocalizations();
  const openBinder = () => {
    // The panel is dismissed before the binder screen opens, so the two are not left standing
    // together.
    onDone();
    navigation.openScreen('binder');
  };
  // As a constant tuple each entry keeps the separate types of its label, icon and handler. The
  // icon path serves as the key below and must therefore stay unique.
  const buttons = [
    [texts.binder, 'assets/svg/chat_binder_book.svg', openBinder],
    ['↓', 'assets/svg/chat_history_down.svg', () => bloc.navigateHistory('down')],
    ['↑', 'assets/svg/chat_history_up.svg', () => bloc.navigateHistory('up')],
  ] as const;
  return (
    <>
      <TutorialAnchorTarget anchor="chatInput">
        <form
          className={styles.bar}
          onSubmit={(event) => {
            // Without this the browser would submit the form itself and load the page anew.
            event.preventDefault();
            bloc.sendMessage();
            // This runs for an empty message too, so submitting nothing simply closes the panel.
            onDone();
          }}
        >
          <ChatInput />
          {buttons.map(([label, icon, onPressed]) => (
            <span key={icon} className={styles.cell}>
              <MenuMotionPress
                className={styles.icon}
                aria-label={label}
                onMouseDown={keepFocus}
                onPressed={onPressed}
              >
                <AppIcon src={icon} size={64} />
              </MenuMotionPress>
            </span>
          ))}
        </form>
      </TutorialAnchorTarget>
      <ChatQuickButtons />
    </>
  );
}

function ChatInput() {
  const bloc = useBloc(ChatBloc);
  // The field is controlled by the bloc, which lets history steps and the reset after sending
  // replace its text.
  const text = useBlocState(ChatBloc, (state) => state.inputText);
  return (
    <TextInput
      className={styles.field}
      autoFocus
      autoCorrect="on"
      enterKeyHint="send"
      maxLength={144}
      placeholder={useLocalizations().chatMessagePlaceholder}
      value={text}
      onChanged={(typed) => bloc.changeInput(typed)}
    />
  );
}

function ChatQuickButtons() {
  const bloc = useBloc(ChatBloc);
  // 'none' gets no button of its own: it is the state in which no button is pressed.
  const selected = useBlocState(ChatBloc, (state) => state.selectedButton);
  return (
    <div className={styles.quickButtons}>
      {(['me', 'tryButton', 'doButton'] as const).map((type) => (
        <MenuMotionPress
          key={type}
          className={styles.quickButton}
          aria-pressed={type === selected}
          onMouseDown={keepFocus}
          onPressed={() => bloc.selectButton(type)}
        >
          {chatButtons[type].prefix}
        </MenuMotionPress>
      ))}
    </div>
  );
}
