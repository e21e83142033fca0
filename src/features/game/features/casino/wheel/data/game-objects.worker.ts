import * as v from 'valibot';
import { serveParser } from '#core/http/serve-parser.ts';
import { gameObjectDto } from './game-object-dto.ts';

serveParser((json) => v.parse(gameObjectDto, json));
