/*
 * Gives the dashboard the service's readings as its state and sends its switches to the client as
 * commands. A press leaves the state as it is until a new reading comes back through the service.
 */
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { CommandService } from '#game/core/command/command-service.ts';
import {
  noReadings,
  type SpeedometerService,
  type VehicleReadings,
} from '../data/speedometer-service.ts';

export class SpeedometerCubit extends BaseBloc<VehicleReadings> {
  readonly isGauge = true;

  constructor(
    speedometer: SpeedometerService,
    private readonly commands: CommandService,
  ) {
    super(noReadings);
    this.mirror(speedometer.readingsStream, 'readings');
  }

  /** The switch changes when the client says so. */
  toggle(name: 'engine' | 'light'): void {
    void this.commands.call(name);
  }
}
