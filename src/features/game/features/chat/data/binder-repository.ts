import { type Observable, Subject } from 'rxjs';
import * as v from 'valibot';
import { integer } from '#core/json/schemas.ts';
import { Loggable } from '#core/log/loggable.ts';
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import type { BinderItemEntity } from '../domain/binder-item.ts';
import { BinderSaveNonFatalException } from './exceptions.ts';

const key = 'binder_messages';

const item = v.object({
  id: v.string(),
  text: v.string(),
  color: integer,
});
/** A damaged phrase doesn't take the others with it. */
const storedItems = v.pipe(v.string(), v.parseJson(), v.array(v.fallback(v.nullable(item), null)));

/** The saved phrases, oldest first. The stored text is their only copy. */
export class BinderRepository extends Loggable {
  protected override readonly logSource = 'chat';
  readonly #items = new Subject<readonly BinderItemEntity[]>();

  readonly itemsStream: Observable<readonly BinderItemEntity[]> = this.#items.asObservable();

  constructor(private readonly prefs: SharedPrefsService) {
    super();
  }

  getBinderItems(): readonly BinderItemEntity[] {
    const stored = v.safeParse(storedItems, this.prefs.get(key, String));
    return stored.success ? stored.output.filter((item) => item !== null) : [];
  }

  /** The list shows at once, and is taken back when it can't be written. */
  async save(items: readonly BinderItemEntity[]): Promise<void> {
    const before = this.prefs.get(key, String, '');
    const saving = this.prefs.save(key, JSON.stringify(items));
    this.#items.next(items);
    try {
      await saving;
    } catch (error) {
      this.logHandle(
        new BinderSaveNonFatalException(error),
        '[BinderRepository] Error saving binder items',
      );
      // The preferences remember in memory even what they failed to write.
      await this.prefs.save(key, before).catch(() => {});
      this.#items.next(this.getBinderItems());
    }
  }

  dispose(): void {
    this.#items.complete();
  }
}
