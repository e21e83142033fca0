import { AppIcon } from '../app-icon.tsx';
import { BaseButton } from './base-button.tsx';
import styles from './exit-button.module.css';

/** The arrow before a screen's title that leads back to the game. */
export const ExitButton = ({ label, onPressed }: { label: string; onPressed(): void }) => (
  <BaseButton className={styles.exit} aria-label={label} onPressed={onPressed}>
    <AppIcon src="assets/svg/settings_menu_exit.svg" size={64} />
  </BaseButton>
);
