import * as v from 'valibot';
import { serveParser } from '#core/http/serve-parser.ts';
import { shopSchema } from '../domain/entities/shop.ts';

serveParser((json) => {
  const result = v.safeParse(shopSchema, json, { abortEarly: true });
  if (result.success) return result.output;
  const [issue] = result.issues;
  throw new TypeError(`${v.getDotPath(issue)}: ${issue.message}`);
});
