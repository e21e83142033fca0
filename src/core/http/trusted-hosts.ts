const loopbackHosts = ['localhost', '127.0.0.1', '[::1]'];

/** An address that the application talks to with confidence: encrypted, or on this machine. */
export function isSecureAddress(address: string): boolean {
  const url = URL.parse(address);
  return url?.protocol === 'https:' || (!!url && loopbackHosts.includes(url.hostname));
}

/** The hosts that may be shown the player's access token. */
export class TrustedHosts {
  readonly #hosts = new Set<string>();

  constructor(addresses: readonly string[]) {
    this.add(addresses);
  }

  add(addresses: readonly string[]): void {
    for (const address of addresses) {
      const host = URL.parse(address)?.host;
      if (host) this.#hosts.add(host);
    }
  }

  trusts(address: string): boolean {
    return isSecureAddress(address) && this.#hosts.has(new URL(address).host);
  }
}
