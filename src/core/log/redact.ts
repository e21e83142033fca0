/** Names of headers and of members of bodies whose values no log or report may hold. */
const secretKeys = [
  'authorization',
  'cookie',
  'set-cookie',
  'access_token',
  'refresh_token',
  'id_token',
  'fcm_token',
  'token',
  'account_key',
  'nonce',
  'authorizationUrl',
  'password',
  // The store's receipt travels under this name.
  'order_id',
];

const mask = '*****';

// A key as it stands in JSON (also in JSON inside a JSON text), in a header line or in a query,
// then its value: a quoted text, or whatever reaches to the next separator.
const secretPattern = new RegExp(
  String.raw`(?<![\w-])(${secretKeys.join('|')})(\\*["']?\s*[:=]\s*)` +
    String.raw`(?:(\\*["'])(?:(?!(?<!\\)\3).)*(?<!\\)\3|(?:Bearer\s+)?[^\s"',;&}\])]+)`,
  'gis',
);

/** The text with the values of every secret key replaced. */
export function redact(text: string): string {
  return text
    .replace(secretPattern, (_, key: string, separator: string, quote = '') => {
      return `${key}${separator}${quote}${mask}${quote}`;
    })
    .replace(/\bBearer\s+[\w.~+/=-]+/g, `Bearer ${mask}`);
}
