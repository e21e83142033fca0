import { serveParser } from '#core/http/serve-parser.ts';
import { readStarterSkin } from './starter-skin-entity.ts';

serveParser(readStarterSkin);
