/*
 * Turns two tables of glyph names into families of pictures and adds a separate skull.
 */
import { family, picture, place } from '../parts/drawing.ts';
import { glyph } from '../parts/glyph.ts';
import { skull } from '../parts/skull.ts';

/**
 * Keys belong to the file names and values to the glyphs, so either can change without the other.
 */
const hud = {
  deaths: 'skull',
  kills: 'target',
  players: 'account-group',
  match_time: 'timer-sand',
  checkpoints: 'flag-checkered',
  stopwatch: 'timer',
  leave: 'exit-run',
};
const quests = { completed: 'check-bold', distance: 'map-marker', timer: 'clock' };

export default {
  ...family('event_hud/event_hud_*.svg', hud, (name) => glyph(name)),
  ...family('quests/ic_quest_*.svg', quests, (name) => glyph(name)),
  'dark_duel/dark_duel_kill_feed_skull.svg': picture(152, 160, place(76, 78, 1, skull)),
};
