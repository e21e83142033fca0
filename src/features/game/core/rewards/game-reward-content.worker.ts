/*
 * Checks reward content against its schema off the main thread.
 */
import { serveSchema } from '#core/http/serve-schema.ts';
import { gameRewardContentSchema } from './game-reward.ts';

serveSchema(gameRewardContentSchema);
