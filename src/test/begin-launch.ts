import { vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { GameClientLauncherDomainService } from '#game/core/bootstrap/game-client-launcher-domain-service.ts';
import { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';

/** A new game begins in the application of `startApp`, without a client being started. */
export function beginLaunch(): Promise<void> {
  vi.spyOn(GameClientLauncherDomainService.prototype, 'startGame').mockResolvedValueOnce();
  return getIt.get(GameLaunchInteractor).launch({ kind: 'server', gameMap: undefined });
}
