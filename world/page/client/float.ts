/** A number that is written to JSON with a fraction, at any depth: 40.0, not 40. */
export function float(value: number): unknown {
  const { rawJSON } = JSON as JSON & { rawJSON(text: string): unknown };
  return rawJSON(Number.isInteger(value) ? value.toFixed(1) : String(value));
}
