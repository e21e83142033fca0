import * as v from 'valibot';
import { serveParser } from '#core/http/serve-parser.ts';
import { gameRewardContentSchema } from './game-reward.ts';

serveParser((json) => v.parse(gameRewardContentSchema, json));
