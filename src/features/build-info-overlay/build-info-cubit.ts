import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { BuildConfig } from '#core/build-config/build-config.ts';

export class BuildInfoCubit extends BaseBloc<{ label: string; clientVersion: string }> {
  constructor(build: BuildConfig) {
    super({ label: build.diagnosticLabel, clientVersion: '' });
  }

  /** The HUD hears it from the game client, long after the line was first drawn. */
  showClientVersion(clientVersion: string): void {
    this.change({ clientVersion });
  }
}
