import { type JsonObject, jsonKindOf } from '../utils/json-object.ts';
import type { ParserAnswer, ParserTask } from './background-json-parser.ts';

/** The worker's side of the background parsers. */
export function serveParser(fromJson: (json: JsonObject) => unknown): void {
  self.onmessage = ({ data }: MessageEvent<ParserTask>) => {
    self.postMessage(answer(data, fromJson));
  };
}

function answer(
  { text, shape }: ParserTask,
  fromJson: (json: JsonObject) => unknown,
): ParserAnswer {
  try {
    const decoded: unknown = JSON.parse(text);
    if (jsonKindOf(decoded) !== shape) {
      return { error: `Expected a JSON ${shape} response, got ${jsonKindOf(decoded)}.` };
    }
    if (!Array.isArray(decoded)) return { value: fromJson(decoded as JsonObject) };
    const bad = decoded.findIndex((element) => jsonKindOf(element) !== 'object');
    if (bad >= 0) {
      return {
        error: `Expected a JSON object at array index ${bad}, got ${jsonKindOf(decoded[bad])}.`,
      };
    }
    return { value: decoded.map(fromJson) };
  } catch (error) {
    return { error: String(error) };
  }
}
