import styles from './app-snack-bar.module.css';

let shown: HTMLElement | undefined;

export const AppSnackBar = {
  /** Shows an error at the foot of the screen for three seconds, in place of the last one. */
  show(message: string): void {
    shown?.remove();
    const bar = document.createElement('div');
    bar.className = styles.bar ?? '';
    bar.role = 'alert';
    bar.textContent = message;
    bar.addEventListener('animationend', () => bar.remove());
    document.body.append(bar);
    shown = bar;
  },
};
