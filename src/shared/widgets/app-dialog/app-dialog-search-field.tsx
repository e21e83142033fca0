/*
 * A search input that keeps its own text and hands the whole of it to `onChanged` at every edit,
 * an empty string once it is cleared.
 */
import { AppIcon } from '../app-icon.tsx';
import styles from './app-dialog-search-field.module.css';

interface AppDialogSearchFieldProps {
  placeholder: string;
  onChanged: (text: string) => void;
}

/** What is typed here narrows down what a dialog lists. */
export function AppDialogSearchField({ placeholder, onChanged }: AppDialogSearchFieldProps) {
  // As a `label` around both, it gives the input the focus when the icon is tapped.
  return (
    <label className={styles.field}>
      <input
        className={styles.input}
        placeholder={placeholder}
        autoComplete="off"
        onChange={(event) => onChanged(event.target.value)}
      />
      <AppIcon src="assets/svg/search.svg" size={40} />
    </label>
  );
}
