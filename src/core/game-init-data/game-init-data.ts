import * as v from 'valibot';
import { integer } from '#core/json/schemas.ts';

const texts = v.array(v.string());

/** What the game client asks for when it starts. The defaults are for what a stored text lacks. */
const gameInitData = v.object({
  serverId: v.nullish(integer, -1),
  regionServerId: v.nullish(integer, -1),
  serverIp: v.nullish(v.string(), ''),
  serverPort: v.nullish(integer, 65_535),
  serverPassword: v.nullish(v.string(), ''),
  countryCode: v.nullish(v.string(), 'bra'),
  nickname: v.nullish(v.string(), ''),
  /** The hash at each place belongs to the file at the same place. */
  fileNamesToCheck: v.nullish(texts, []),
  fileHashesToCheck: v.nullish(texts, []),
  language: v.nullish(v.string(), 'pt-rBR'),
  isGuestMode: v.nullish(v.boolean(), null),
  accountKey: v.nullish(v.string(), ''),
  gameMap: v.nullish(v.string(), null),
  gender: v.nullish(v.string(), null),
});

export type GameInitData = Readonly<v.InferOutput<typeof gameInitData>>;

/** For an installation that has stored nothing yet. */
export const defaultGameInitData: GameInitData = {
  ...v.parse(gameInitData, {}),
  serverIp: 'game.tavermo.example',
  serverPort: 7766,
};

const storedName = (field: string) =>
  field.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);

export function readGameInitData(text: string): GameInitData {
  const stored = v.parse(v.record(v.string(), v.unknown()), JSON.parse(text));
  const fields = Object.keys(gameInitData.entries);
  return v.parse(
    gameInitData,
    Object.fromEntries(fields.map((field) => [field, stored[storedName(field)]])),
  );
}

/** The secrets stay out of what is stored. */
export function writeGameInitData(data: GameInitData): string {
  const fields = Object.entries({ ...data, serverPassword: '', accountKey: '' });
  return JSON.stringify(
    Object.fromEntries(fields.map(([field, value]) => [storedName(field), value])),
  );
}
