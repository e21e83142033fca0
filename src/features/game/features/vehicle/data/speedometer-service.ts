/*
 * Holds the latest vehicle readings as one object, which partial updates are merged into and
 * subscribers receive whole.
 */
import { BehaviorSubject } from 'rxjs';

export interface VehicleReadings {
  readonly speed: number;
  /** Out of 100. */
  readonly fuel: number;
  readonly mileage: number;
  readonly isEngineOn: boolean;
  readonly isLightOn: boolean;
  readonly isLocked: boolean;
  readonly isElectric: boolean;
}

export const noReadings: VehicleReadings = {
  speed: 0,
  fuel: 0,
  mileage: 0,
  isEngineOn: false,
  isLightOn: false,
  isLocked: false,
  isElectric: false,
};

/** Keeps what the client last told of the vehicle that the player drives. */
export class SpeedometerService {
  /**
   * A BehaviorSubject gives a late subscriber the current readings at once.
   */
  readonly #readings = new BehaviorSubject(noReadings);

  readonly readingsStream = this.#readings.asObservable();

  /**
   * Fields that are absent keep their value, so `{ speed: 50 }` leaves the fuel alone.
   */
  update(change: Partial<VehicleReadings>): void {
    this.#readings.next({ ...this.#readings.value, ...change });
  }

  dispose(): void {
    this.#readings.complete();
  }
}
