export interface BatteryState {
  level: number;
  charging: boolean;
}

/** What `navigator.getBattery()` gives; who changes the state dispatches the events. */
export class Battery extends EventTarget {
  readonly #state: () => BatteryState;

  constructor(state: () => BatteryState) {
    super();
    this.#state = state;
  }

  get level(): number {
    return this.#state().level;
  }

  get charging(): boolean {
    return this.#state().charging;
  }
}
