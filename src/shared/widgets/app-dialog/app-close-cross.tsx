import styles from './app-close-cross.module.css';

/** The cross of dialogs and banners, in the colour of the text around it. */
export function AppCloseCross() {
  return (
    <svg className={styles.cross} viewBox="-32 -32 64 64" aria-hidden="true">
      <path d="M-8-28H8V-8H28V8H8V28H-8V8H-28V-8H-8z" />
    </svg>
  );
}
