import styles from './app-icon.module.css';

/** One of the application's white icons, in the colour of the text around it. */
export function AppIcon({ src, size = 48 }: { src: `assets/svg/${string}`; size?: number }) {
  return (
    <span
      className={styles.icon}
      style={{ width: size, height: size, maskImage: `url("${src}")` }}
    />
  );
}
