/*
 * Worker entry that serves the game object schema for parsing.
 */
import { serveSchema } from '#core/http/serve-schema.ts';
import { gameObjectDto } from './game-object-dto.ts';

serveSchema(gameObjectDto);
