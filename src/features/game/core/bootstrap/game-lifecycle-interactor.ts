/** Whether a game runs, and the id that the client gave its session. */
export class GameLifecycleInteractor {
  #isGameRunning = false;
  #sessionId: string | undefined;

  get isGameRunning(): boolean {
    return this.#isGameRunning;
  }

  get sessionId(): string | undefined {
    return this.#sessionId;
  }

  setGameRunning(): void {
    this.#isGameRunning = true;
  }

  setGameStopped(): void {
    this.#isGameRunning = false;
    this.#sessionId = undefined;
  }

  setSessionId(sessionId: string): void {
    this.#sessionId = sessionId || undefined;
  }
}
