/** Files are fetched only over https, from a named host, and never with a login in the address. */
export function isDownloadUrl(text: string): boolean {
  const url = /^https:\/\/[^/\\]/i.test(text) ? URL.parse(text) : null;
  return !!url?.hostname && !url.username && !url.password;
}
