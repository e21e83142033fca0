import type { ParserAnswer, ParserTask } from './background-json-parser.ts';

type JsonObject = Readonly<Record<string, unknown>>;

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
    if (shapeOf(decoded) !== shape) {
      return { error: `Expected a JSON ${shape} response, got ${shapeOf(decoded)}.` };
    }
    if (!Array.isArray(decoded)) return { value: fromJson(decoded as JsonObject) };
    const bad = decoded.findIndex((element) => shapeOf(element) !== 'object');
    if (bad >= 0) {
      return {
        error: `Expected a JSON object at array index ${bad}, got ${shapeOf(decoded[bad])}.`,
      };
    }
    return { value: decoded.map(fromJson) };
  } catch (error) {
    return { error: String(error) };
  }
}

function shapeOf(value: unknown): string {
  if (value === null) return 'null';
  return Array.isArray(value) ? 'array' : typeof value;
}
