/*
 * Shows flags for codes in either case, the globe and the fallback.
 */
import { CountryFlag } from './country-flag.tsx';

export function Flags() {
  return ['BR', 'us', 'sa', 'xl', '??'].map((code) => (
    <CountryFlag key={code} code={code} height={96} />
  ));
}
