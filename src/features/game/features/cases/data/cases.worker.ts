/*
 * Hands the cases catalogue schema to serveSchema when the module loads.
 */
import { serveSchema } from '#core/http/serve-schema.ts';
import { casesCatalogSchema } from '../domain/case-entities.ts';

serveSchema(casesCatalogSchema);
