/** The game server that the signed-in account has selected, as far as it is known. */
export class SelectedServerIdCache {
  #known: { uid: string; serverId: number | undefined } | undefined;
  readonly #reads = new Map<string, Promise<number | undefined>>();

  constructor(private readonly read: (uid: string) => Promise<number | undefined>) {}

  isWarmFor(uid: string): boolean {
    return this.#known?.uid === uid;
  }

  serverIdFor(uid: string): number | undefined {
    return this.#known?.uid === uid ? this.#known.serverId : undefined;
  }

  /** Reads the selection once, however many ask; a failed read is not remembered. */
  async warmUp(uid: string): Promise<number | undefined> {
    if (this.isWarmFor(uid)) return this.serverIdFor(uid);
    let reading = this.#reads.get(uid);
    if (!reading) {
      reading = this.read(uid).finally(() => this.#reads.delete(uid));
      this.#reads.set(uid, reading);
    }
    const serverId = await reading;
    // A selection made meanwhile wins.
    if (!this.isWarmFor(uid)) this.select(uid, serverId);
    return this.serverIdFor(uid);
  }

  select(uid: string, serverId: number | undefined): void {
    this.#known = { uid, serverId };
  }
}
