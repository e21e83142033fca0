import globe from './globe.svg?no-inline';
import whiteFlag from './white-flag.svg?no-inline';

// Only addresses: a picture is fetched when it is shown. The package's "xx" is a placeholder.
const flags = import.meta.glob<string>(
  ['/node_modules/flag-icons/flags/4x3/??.svg', '!**/xx.svg'],
  { eager: true, exhaustive: true, import: 'default', query: '?no-inline' },
);

export default function FlagPicture({ code }: { code: string }) {
  const src = code === 'xl' ? globe : flags[`/node_modules/flag-icons/flags/4x3/${code}.svg`];
  return <img src={src ?? whiteFlag} alt="" draggable={false} />;
}
