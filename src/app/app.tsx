import { useEffect } from 'react';
import { systemUi } from '../platform/device/system-ui.ts';
import styles from './app.module.css';

/** The application root. */
export function App() {
  useEffect(() => {
    document.getElementById('splash')?.remove();
    void systemUi.removeSplash();
  }, []);
  return (
    <main className={styles.first}>
      <h1>TAVERMO</h1>
    </main>
  );
}
