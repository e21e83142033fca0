import * as v from 'valibot';
import { serveParser } from './serve-parser.ts';

/** A background parser that reads by a schema; its error names the field that is wrong. */
export const serveSchema = (schema: v.GenericSchema) =>
  serveParser((json) => {
    const result = v.safeParse(schema, json, { abortEarly: true });
    if (result.success) return result.output;
    const [issue] = result.issues;
    throw new TypeError(`${v.getDotPath(issue)}: ${issue.message}`);
  });
