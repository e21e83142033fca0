/*
 * Serves the characters of the signed-in account, at most one on each server, and the content
 * lists for skins and wheel prizes. Requests find their character through characterOf, which joins
 * the account with the server number from the headers. The stored objects are changed in place, so
 * a later request sees the progress that an earlier one wrote.
 */
import { Random } from '../../random.ts';
import { type Call, ok, Refusal, type Routes } from '../../server/route.ts';
import { type Account, signedIn } from '../accounts/back-end.ts';
import { prizeObjects } from '../casino/prize-objects.ts';
import { imageOf } from '../pictures/back-end.ts';

/**
 * The open record lets a creation keep the extra fields of its body, such as sex or a start skin,
 * without naming them here.
 */
interface Character extends Record<string, unknown> {
  char_id: number;
  username: string;
  micro_session: number;
}

/**
 * Fields in rest come last and so win over the defaults set here.
 */
const veteran = (char_id: number, username: string, rest: object): Character => ({
  char_id,
  username,
  account_key: `key-of-${char_id}`,
  ftue_status: 2,
  micro_session: 12,
  ...rest,
});

/** By account, then by the id of the server. */
export const characters = (): Record<Account['name'], Record<number, Character>> => ({
  newcomer: {},
  veteran: {
    4: veteran(4001, 'Marco_Valente', {
      sex: 'male',
      level: 27,
      cash: 1_284_500,
      cars_count: 3,
      house_id: 118,
      ftue_start_skin: 217,
    }),
    5: veteran(5001, 'Lucia_Ferraz', {
      sex: 'female',
      level: 6,
      cash: 18_200,
      cars_count: 1,
      ftue_start_skin: 225,
    }),
  },
});

/** The game's number of each, and its picture. */
const skins: Record<string, string> = {
  217: 'male_1',
  218: 'male_2',
  223: 'male_3',
  224: 'male_4',
  225: 'female_1',
  230: 'female_2',
  231: 'female_3',
  232: 'female_4',
};

const names = {
  male: ['Diego', 'Rafael', 'Oscar', 'Bruno', 'Felix', 'Mateo'],
  female: ['Helena', 'Camila', 'Nora', 'Bianca', 'Alice', 'Marina'],
  family: ['Moreira', 'Castell', 'Duarte', 'Lindgren', 'Navarro', 'Whitlock'],
};
const dice = () => new Random();

const serverOf = ({ headers }: Call) => Number(headers['server-number']);

/** The caller's, on the server that the call names. */
export const characterOf = (call: Call): Character | undefined =>
  call.state(characters)[signedIn(call).name][serverOf(call)];

/**
 * For routes that need a character: a missing one becomes a 404 instead of an undefined that each
 * caller would have to check.
 */
function existing(call: Call): Character {
  const character = characterOf(call);
  if (!character) throw new Refusal(404, 'NOT_FOUND', 'No character on this server');
  return character;
}

function create(call: Call, username: string): Character {
  const [all, server] = [call.state(characters), serverOf(call)];
  const account = signedIn(call);
  // Two conflicts share one answer: the caller already has a character on this server, or some
  // account uses the name there. Names are compared exactly and per server, so Marco_Valente is
  // taken on server 4 but free on 5.
  if (characterOf(call) || Object.values(all).some((it) => it[server]?.username === username)) {
    throw new Refusal(409, 'ALREADY_EXIST', 'This name is taken');
  }
  // Account 7 on server 4 gets 40007. Ids stay distinct as long as account ids are below 10,000.
  // In the two spreads below, the fields set by the server follow the body, so a body can't choose
  // its own id, level or cash.
  const char_id = server * 10_000 + account.id;
  const character = { ...call.json, username, char_id, account_key: `key-of-${char_id}` };
  const born = { ...character, level: 1, cash: 500, ftue_status: 0, micro_session: 0 };
  all[account.name][server] = born;
  return born;
}

/**
 * The character list has one entry or none: for an absent character the empty array is flattened
 * away.
 */
export const routes: Routes = {
  'GET /api/v1/characters': (call) => ok([characterOf(call) ?? []].flat()),

  // A creation, or else the progress of the tutorial.
  'POST /api/v1/characters': (call) => {
    // A username that is a string means a creation. Any other body is merged into the stored
    // character, so { ftue_status: 1 } changes that field and leaves the others; without a
    // character it ends in a 404.
    const { username } = call.json;
    return ok(
      typeof username === 'string'
        ? create(call, username)
        : Object.assign(existing(call), call.json),
    );
  },

  'POST /api/v1/characters/micro-session/increment': (call) =>
    ok({ micro_session: ++existing(call).micro_session }),

  'GET /api/v1/characters/usernames/random': ({ query, state }) => {
    // Any gender but female, a missing one included, draws a male first name.
    const first = state(dice).pick(query.get('gender') === 'female' ? names.female : names.male);
    return ok({ username: `${first}_${state(dice).pick(names.family)}` });
  },

  'GET /api/v1/content/game_objects': ({ query }) =>
    ok(
      prizeObjects(query) ??
        query.getAll('zez_ededuv_ads').flatMap((id) => {
          // Reached when the query names no prize of the wheel. Type 2 is the skin, as in
          // contentTypes; for other types, and for numbers not in skins, the id is skipped without
          // an error. Number 225 gives female_1, and the part before the underscore is the gender.
          const name = query.get('content_object_type') === '2' && skins[id];
          if (!name) return [];
          return {
            id: name,
            zezEdeduvAd: Number(id),
            gender: name.split('_')[0],
            productImage: imageOf(`skins/${name}_tall`),
            icon: imageOf(`skins/${name}_bust`),
          };
        }),
    ),
};
