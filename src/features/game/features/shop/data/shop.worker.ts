/*
 * Offers the catalogue's schema to the page that started this worker.
 */
import { serveSchema } from '#core/http/serve-schema.ts';
import { shopSchema } from '#game/core/catalogue/shop.ts';

serveSchema(shopSchema);
