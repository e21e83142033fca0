/*
 * Renders one labelled button that may be marked as the current page. It holds no selection
 * itself: the owner passes `isSelected` and changes it in `onPressed`.
 */
import { BaseButton } from '../buttons/base-button.tsx';
import { AppTextWithBorder } from '../text/app-text-with-border.tsx';
import { AutoSizeText } from '../text/auto-size-text.tsx';
import styles from './overlay-nav-tab.module.css';

interface OverlayNavTabProps {
  children: string;
  /** Without it the tab is disabled. */
  onPressed?: () => void;
  isSelected: boolean;
}

/** A tab of `OverlayNavBar`. */
export function OverlayNavTab({ children, onPressed, isSelected }: OverlayNavTabProps) {
  // `aria-current` is all that sets a selected tab apart in the markup, as the class stays the
  // same. A selected tab can still be pressed.
  return (
    <BaseButton
      className={styles.tab}
      aria-current={isSelected ? 'page' : undefined}
      onPressed={onPressed}
    >
      <AutoSizeText className={styles.label} lines={2}>
        <AppTextWithBorder borderWidth={8} borderOpacity={0.3}>
          {children}
        </AppTextWithBorder>
      </AutoSizeText>
    </BaseButton>
  );
}
