/*
 * Accepts the client's calls in the `velnoPass` namespace with empty methods, so they change
 * nothing; `installGame` loads the module by its path, without a list.
 */
import { ClientCallableClass, Dropped } from '#game/core/client-interaction/client-callable.ts';

/** The season pass has no screens yet. */
@ClientCallableClass('velnoPass')
export class VelnoPassWrapper {
  @Dropped(5) sendProgress() {}
  @Dropped(0) seasonChange() {}
  @Dropped(10) sendTask() {}
  @Dropped(1) removeTask() {}
  @Dropped(0) clearTasks() {}
  @Dropped(2) sendRefreshTime() {}
  @Dropped(1) sendResetPrice() {}
  @Dropped(2) sendRewardCollected() {}
  @Dropped(1) sendTrackedTask() {}
  @Dropped(0) clearTrackedTask() {}
}
