import { serveSchema } from '#core/http/serve-schema.ts';
import { shopSchema } from '../domain/entities/shop.ts';

serveSchema(shopSchema);
