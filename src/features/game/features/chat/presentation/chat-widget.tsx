/*
 * Puts the chat together: a button that folds it, the list of lines and, while the player writes,
 * the input panel. Whether it is expanded comes from ChatBloc, but whether the player is writing
 * is local state, switched by a tap on the list and ended by the panel's onDone. The height left
 * above the keyboard is handed to the styles as a CSS variable.
 */
import { useState, useSyncExternalStore } from 'react';
import { fromEvent, merge } from 'rxjs';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { ImeInsetsService } from '#plugins/launcher-ime-insets/ime-insets-service.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { MenuMotionPress } from '#shared/widgets/buttons/menu-motion-press.tsx';
import { TutorialAnchorTarget } from '#shared/widgets/tutorial/tutorial-anchor-target.tsx';
import { ChatBloc } from './chat-bloc.ts';
import { ChatInputPanel } from './chat-input-panel.tsx';
import { ChatList } from './chat-list.tsx';
import styles from './chat-widget.module.css';

export function ChatWidget() {
  const bloc = useBloc(ChatBloc);
  const isExpanded = useBlocState(ChatBloc, (state) => state.isExpanded);
  const [isWriting, setWriting] = useState(false);
  // Both functions stand outside the component because a new subscribe function on each render
  // would make React subscribe again. The snapshot is a plain number, so an unchanged height
  // causes no render.
  const freeHeight = useSyncExternalStore(onKeyboardChange, heightAboveKeyboard);
  const toggle = () => {
    bloc.toggleExpanded();
    // Otherwise the panel would be back at once when the chat is expanded again.
    setWriting(false);
  };
  return (
    <div className={styles.chat}>
      <div className={styles.top}>
        <MenuMotionPress
          className={styles.expand}
          aria-label="Chat"
          aria-expanded={isExpanded}
          onPressed={toggle}
        >
          <AppImage
            src={`assets/images/hud/ic_hud_chat_chevron_${isExpanded ? 'up' : 'down'}.webp`}
            width={68}
            height={49}
          />
        </MenuMotionPress>
        {isExpanded && (
          <TutorialAnchorTarget anchor="chatPanel">
            <ChatList onTap={() => setWriting(!isWriting)} />
          </TutorialAnchorTarget>
        )}
      </div>
      {isExpanded && (
        <div className={styles.bottom} style={{ '--free-height': `${freeHeight}px` }}>
          {isWriting && <ChatInputPanel onDone={() => setWriting(false)} />}
        </div>
      )}
    </div>
  );
}

/**
 * With a window of 800 and an inset of 300 this gives 500; a window already lowered to 500 with no
 * inset gives the same.
 */
const heightAboveKeyboard = () => window.innerHeight - ImeInsetsService.instance.bottom;

/** A keyboard either covers the window or makes it lower. */
function onKeyboardChange(listener: () => void) {
  const changes = merge(ImeInsetsService.instance.changes, fromEvent(window, 'resize'));
  const subscription = changes.subscribe(listener);
  return () => subscription.unsubscribe();
}
