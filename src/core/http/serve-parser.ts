/*
 * Answers each message to a worker with the parsed value or with the error that prevented it. The
 * text is decoded, compared with the shape the task expects and then converted, an array element
 * by element.
 */
import { type JsonObject, jsonKindOf } from '#core/json/json-object.ts';
import type { ParserAnswer, ParserTask } from './background-json-parser.ts';

/** The worker's side of the background parsers. */
export function serveParser(fromJson: (json: JsonObject) => unknown): void {
  // A worker serves one parser: a second call would replace this handler.
  self.onmessage = ({ data }: MessageEvent<ParserTask>) => {
    self.postMessage(answer(data, fromJson));
  };
}

function answer(task: ParserTask, fromJson: (json: JsonObject) => unknown): ParserAnswer {
  // Errors of `fromJson` are caught here too; thrown out of the handler, they would leave the task
  // without an answer.
  try {
    return { value: read(task, fromJson) };
  } catch (error) {
    return { error };
  }
}

function read({ text, shape }: ParserTask, fromJson: (json: JsonObject) => unknown): unknown {
  const decoded: unknown = JSON.parse(text);
  if (jsonKindOf(decoded) !== shape) {
    throw new SyntaxError(`Expected a JSON ${shape} response, got ${jsonKindOf(decoded)}.`);
  }
  if (!Array.isArray(decoded)) return fromJson(decoded as JsonObject);
  // All elements are checked before the first is converted, so one bad element fails the whole
  // list.
  const bad = decoded.findIndex((element) => jsonKindOf(element) !== 'object');
  if (bad >= 0) {
    throw new SyntaxError(
      `Expected a JSON object at array index ${bad}, got ${jsonKindOf(decoded[bad])}.`,
    );
  }
  return decoded.map(fromJson);
}
