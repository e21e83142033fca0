/*
 * Parses manifests in a worker, with manifestFromJson as the parser.
 */
import { serveParser } from '#core/http/serve-parser.ts';
import { manifestFromJson } from './manifest.ts';

serveParser(manifestFromJson);
