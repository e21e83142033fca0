/*
 * Holds a novelty flag for each section of the shop and fills it from three sources. The flags of
 * main and storage are asked for at the start and again on a notice for their section, unless that
 * notice is a clear, which needs no question. The flag of the cases comes only from their stream.
 * A question that fails is logged and counts as no news.
 */
import { distinctUntilChanged, type Observable } from 'rxjs';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { ShopSection } from '#game/core/catalogue/shop.ts';
import type { ShopBadgesNotifier } from '#game/core/catalogue/shop-badges-notifier.ts';
import { ShopLoadNonFatalException } from '#game/core/catalogue/shop-exceptions.ts';

/** Which sections have something new. */
export type ShopBadgesState = Readonly<Record<ShopSection, boolean>>;

export const hasAnyNews = (state: ShopBadgesState) => state.main || state.cases || state.storage;

interface BadgeSource {
  getNewBadge(): Promise<boolean>;
}

/** The cases keep their own flag: it is only ever asked anew, and a refresh never fails. */
interface CasesNovelty {
  readonly stream: Observable<boolean | undefined>;
  refresh(): Promise<void>;
}

export class ShopBadgesCubit extends BaseBloc<ShopBadgesState> {
  protected override readonly logSource = 'shop';

  constructor(
    notifier: ShopBadgesNotifier,
    private readonly sources: { main: BadgeSource; storage: BadgeSource; cases: CasesNovelty },
  ) {
    super({ main: false, cases: false, storage: false });
    this.listen('badgesNotifier', notifier.stream, ({ section, action }) => {
      // For the cases even a clear leads to a refresh, since their stream alone sets the flag.
      if (section === 'cases') void sources.cases.refresh();
      else if (action === 'clear') this.change({ [section]: false });
      else void this.#ask(section).then((isNew) => this.change({ [section]: isNew }));
    });
    this.listen(
      'casesNovelty',
      sources.cases.stream.pipe(distinctUntilChanged()),
      (cases = false) => this.change({ cases }),
    );
    void this.load();
  }

  async load(): Promise<void> {
    // Started first so that it runs beside the two questions, and awaited last so that a slow one
    // does not hold back the other flags.
    const cases = this.sources.cases.refresh();
    const [main, storage] = await Promise.all([this.#ask('main'), this.#ask('storage')]);
    this.change({ main, storage });
    await cases;
  }

  /**
   * Turns a failure into false, so that one failing source does not take the other's answer with
   * it in Promise.all.
   */
  async #ask(section: 'main' | 'storage'): Promise<boolean> {
    try {
      return await this.sources[section].getNewBadge();
    } catch (error) {
      this.logHandle(new ShopLoadNonFatalException(error), 'Failed to load new badge');
      return false;
    }
  }
}
