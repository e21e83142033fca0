/*
 * Makes two dialogue pictures for each mood by laying a tilted badge over a drawing of the guide
 * read from disk.
 */
import { readFileSync } from 'node:fs';
import { family, oval, picture, place, solid, turn } from '../../parts/drawing.ts';
import { emblem } from '../../parts/glyph.ts';
import { type Tone, tones } from '../../parts/palette.ts';

type Mood = [sign: string, tone: Tone];

/** By the client's picture ids: the guide, with a sign of what he is talking about. */
const moods: Record<string, Mood> = {
  1: ['hand-wave', tones.orange],
  2: ['help', tones.blue],
  3: ['exclamation-thick', tones.red],
  4: ['cash-multiple', tones.green],
  5: ['heart', tones.pink],
};

/**
 * Read synchronously on every call, so once per mood; a missing file throws.
 */
const guide = (format: string) =>
  `<g stroke="none">${readFileSync(`${__dirname}/npc_dialogue_${format}_fallback.webp.svg`, 'utf8')}</g>`;

/**
 * Centred on the origin, so each picture can place and scale it freely.
 */
const badge = ([sign, tone]: Mood) =>
  turn(10, 0, 0, solid(oval(0, 0, 66), tone, { depth: 8 }), emblem(sign, 0, 0, 80));

export default {
  ...family('npc_dialogue_full_*.webp', moods, (mood) =>
    picture(616, 976, guide('full'), place(536, 80, 1, badge(mood))),
  ),
  ...family('npc_dialogue_call_*.webp', moods, (mood) =>
    picture(304, 304, guide('call'), place(222, 226, 0.62, badge(mood))),
  ),
};
