import { lazy, Suspense } from 'react';
import styles from './country-flag.module.css';

const FlagPicture = lazy(() => import('./flag-picture.tsx'));

/** The flag of a country's two letters: a globe for "xl", a white flag for what is none. */
export function CountryFlag({ code, height = 40 }: { code: string; height?: number }) {
  return (
    <span className={styles.flag} style={{ height }} aria-hidden="true">
      <Suspense>
        <FlagPicture code={code.toLowerCase()} />
      </Suspense>
    </span>
  );
}
