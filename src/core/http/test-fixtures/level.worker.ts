/*
 * A small worker for tests: it answers with ten times the level, or with an error.
 */
import { serveParser } from '../serve-parser.ts';

serveParser(({ level }) => {
  if (typeof level !== 'number') throw new Error('level is no number');
  return level * 10;
});
