import type { Page } from 'playwright';
import type { Player } from '../../e2e/player.ts';
import { cases } from '../../world/features/cases/catalogue.ts';
import { prize } from '../../world/features/cases/prizes.ts';
import type { Book } from '../../world/features/ledger/ledger.ts';
import type { Random } from '../../world/random.ts';
import type { AnswerScript, RecordedRequest } from '../../world/server/back-end-hosts.ts';

const headers = { authorization: 'Bearer veteran-access-token' };

interface Fate extends Partial<AnswerScript> {
  isWorkDone: boolean;
  isHeard: boolean;
}

const heard: Fate = { isWorkDone: true, isHeard: true, afterWork: true };
const late: Fate = { ...heard, delayMs: 3000 };
const lost: Fate = { isWorkDone: false, isHeard: false, close: true };
const lostAfterWork: Fate = { isWorkDone: true, isHeard: false, afterWork: true };

const spending = {
  method: 'POST',
  names: [
    'purchase',
    'storage/stacked/inventory',
    'storage/stacked/dust',
    'storage/items/dust',
    'storage/balances/exchange/vc-to-vg',
    ...cases().map(({ caseId }) => `cases/${caseId}/open`),
  ],
  fates: [
    ...[heard, heard, late, lost],
    { ...lostAfterWork, close: true },
    { ...lostAfterWork, status: 504 },
  ],
};
/** By which a player sees what was spent. */
const figures = {
  method: 'GET',
  names: ['storage/balances', 'storage/stacked', 'cases'],
  fates: [heard, heard, heard, late, lost],
};

interface Sent extends RecordedRequest {
  path: string;
  fate: Fate;
  /** When a finger had last come down. */
  pressedAt: number;
}

/** Every request tells when a finger came down last. */
const tellPresses = `{
  let pressedAt = 0;
  addEventListener('pointerdown', () => { pressedAt = Date.now(); }, true);
  addEventListener('worldready', () => {
    const send = window.fetch;
    window.fetch = (input, init) => {
      const request = new Request(input, init);
      request.headers.set('x-pressed-at', pressedAt);
      return send(request);
    };
  });
}`;

/** Loses and delays the answers on which money hangs, and finds what was spent against the player's will. */
export class BadLine {
  static readonly prepare = (page: Page) => page.addInitScript(tellPresses);
  /** Of the requests to each path, in their order. */
  readonly #fates = new Map<string, Fate[]>();

  constructor(private readonly player: Player) {}

  /** After so many requests to a path, its line is good. The player gets coins for a long evening. */
  async begin(random: Random, length: number): Promise<void> {
    await this.#fillPurse();
    for (const { method, names, fates } of [spending, figures]) {
      for (const path of names.map((name) => `/api/v1/${name}`)) {
        const all = Array.from({ length }, () => random.pick(fates));
        this.#fates.set(`${method} ${path}`, all);
        for (const { isWorkDone, isHeard, ...how } of all) {
          await this.player.backEnd.answer({ method, path, times: 1, ...how });
        }
      }
    }
  }

  /** The player uses a second phone, whose line is as bad, and the first one knows nothing of it. */
  async spendElsewhere(random: Random): Promise<void> {
    const { dustPrice: dustValue } = prize('medkit');
    const stack = { gameObjectId: 'medkit', dustValue, quantity: random.int(1, 8) };
    const [name, body] = random.pick([
      ['stacked/dust', stack],
      ['stacked/inventory', { ...stack, server: 1, idempotencyKey: String(random.next()) }],
      ['balances/exchange/vc-to-vg', { velnoCoinsAmount: 100 }],
    ]);
    await fetch(`${this.player.address}/world/host/shop/api/v1/storage/${name}`, {
      method: 'POST',
      headers,
      body: JSON.stringify(body),
    }).catch(() => {});
  }

  /** What was spent again before the player could know of the first time. */
  async unconfirmed(): Promise<string[]> {
    const sent = await this.#sent();
    const { answers } = await this.#book();
    const latest = new Map<string, Sent>();
    return sent.flatMap((it, index) => {
      if (it.method === 'GET') return [];
      const key = keyOf(it);
      const wish = key ? `${it.path} ${wishOf(it)}` : it.path;
      const before = latest.get(wish);
      latest.set(wish, it);
      if (!before) return [];
      const earlier = sent.slice(0, index);
      if (!key) return isInformed(before, it, earlier) ? [] : [wish];
      const first = keyOf(before) ?? '';
      const isPaidTwice = key !== first && key in answers && first in answers;
      const isAnswered = earlier.some((other) => keyOf(other) === first && isHeardBy(other, it.at));
      return isPaidTwice && !isAnswered ? [wish] : [];
    });
  }

  async #fillPurse(): Promise<void> {
    const host = `${this.player.address}/world/host`;
    const item = `${host}/shop/api/v1/shop/items/item-coins_15000/providers/web`;
    const { web } = await (await fetch(item, { headers })).json();
    await fetch(`${host}/outside${new URL(web.url).pathname}/pay`);
  }

  async #sent(): Promise<Sent[]> {
    const counts = new Map<string, number>();
    return (await this.player.backEnd.requests()).flatMap((request) => {
      const path = new URL(request.url).pathname;
      const route = `${request.method} ${path}`;
      const fates = this.#fates.get(route);
      if (!fates) return [];
      const count = counts.get(route) ?? 0;
      counts.set(route, count + 1);
      const pressedAt = Number(request.headers['x-pressed-at']);
      // Of the second phone.
      if (Number.isNaN(pressedAt)) return [];
      return [{ ...request, path, fate: fates[count] ?? heard, pressedAt }];
    });
  }

  async #book(): Promise<Book> {
    const path = `${this.player.address}/world/host/outside/ledger/veteran`;
    return (await fetch(path)).json();
  }
}

const keyOf = ({ body }: Sent): string | undefined => JSON.parse(body ?? '{}').idempotencyKey;

/** What a repetition has in common with the first sending. */
const wishOf = ({ body }: Sent) =>
  JSON.stringify(
    JSON.parse(body ?? '{}', (name, value) =>
      ['idempotencyKey', 'hasInventorySlots'].includes(name) ? undefined : value,
    ),
  );

const isHeardBy = ({ fate, at }: Sent, time: number) =>
  fate.isHeard && at + (fate.delayMs ?? 0) < time;

/** Whether the player pressed anew, and knew by then what had become of the time before. */
function isInformed(before: Sent, { pressedAt }: Sent, earlier: Sent[]): boolean {
  if (pressedAt === before.pressedAt) return false;
  if (!before.fate.isWorkDone || isHeardBy(before, pressedAt)) return true;
  return earlier.some((it) => it.method === 'GET' && it.at > before.at && isHeardBy(it, pressedAt));
}
