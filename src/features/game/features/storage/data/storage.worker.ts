/*
 * Answers with storageResponseSchema inside the worker that StorageRepository starts.
 */
import { serveSchema } from '#core/http/serve-schema.ts';
import { storageResponseSchema } from '../domain/storage-item.ts';

serveSchema(storageResponseSchema);
