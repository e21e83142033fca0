import { type KeyboardEvent, useContext, useLayoutEffect, useRef } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { PageContext, useBackGesture } from '#core/routing/router-hooks.ts';
import { ImeInsetsService } from '#plugins/launcher-ime-insets/ime-insets-service.ts';
import { AppIcon } from '../app-icon.tsx';
import { BaseButton } from '../buttons/base-button.tsx';
import { TapArea } from '../buttons/tap-area.tsx';
import { TextInput, type TextInputProps } from '../text-input.tsx';
import styles from './sticky-input-bar.module.css';

interface StickyInputBarProps {
  input: TextInputProps;
  onCleared: () => void;
  onClosed: () => void;
}

/** Stands on the on-screen keyboard, above everything. A touch beside it only closes it. */
export function StickyInputBar({ input, onCleared, onClosed }: StickyInputBarProps) {
  const { clearButtonTooltip } = useLocalizations();
  const hasPage = useContext(PageContext) !== undefined;
  const layer = useRef<HTMLDivElement>(null);
  const copy = useRef<HTMLInputElement>(null);

  useLayoutEffect(() => {
    const element = layer.current;
    if (!element) return;
    const insets = ImeInsetsService.instance;
    const follow = (keyboard: number) => {
      element.style.paddingBottom = `${keyboard / element.currentCSSZoom}px`;
    };
    element.showPopover();
    follow(insets.bottom);
    const subscription = insets.changes.subscribe(follow);
    // Only then has the touch that brought the bar set the caret in the field.
    const frame = requestAnimationFrame(() => takeOver(copy.current));
    return () => {
      subscription.unsubscribe();
      cancelAnimationFrame(frame);
    };
  }, []);

  const submit = (event: KeyboardEvent) => {
    if (event.key === 'Enter' && !event.nativeEvent.isComposing) onClosed();
  };
  return (
    <div ref={layer} popover="manual" className={styles.layer}>
      {hasPage && <BackGesture onBack={onClosed} />}
      <TapArea className={styles.outside} onTap={onClosed} />
      <div className={styles.bar}>
        <TextInput {...input} ref={copy} className={styles.input} onKeyDown={submit} />
        <BaseButton
          className={styles.clear}
          aria-label={clearButtonTooltip}
          // The keyboard closes as soon as the text loses the focus.
          onMouseDown={(event) => event.preventDefault()}
          onPressed={onCleared}
        >
          <AppIcon src="assets/svg/ic_clear.svg" size={40} />
        </BaseButton>
        {input.maxLength && `${input.value.length}/${input.maxLength}`}
      </div>
    </div>
  );
}

/** Goes on where the player was in the dialog's field. */
function takeOver(copy: HTMLInputElement | null) {
  const field = document.activeElement;
  // An input for numbers has no caret to ask for.
  if (field instanceof HTMLInputElement && field.selectionStart !== null) {
    copy?.setSelectionRange(field.selectionStart, field.selectionEnd);
  }
  copy?.focus();
}

function BackGesture({ onBack }: { onBack: () => void }) {
  useBackGesture(onBack);
  return null;
}
