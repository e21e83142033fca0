import 'react';

declare module 'react' {
  /** Lets a component hand computed values to its style sheet. */
  interface CSSProperties {
    [variable: `--${string}`]: string | number | undefined;
  }
}
