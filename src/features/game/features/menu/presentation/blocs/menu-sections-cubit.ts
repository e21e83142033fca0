/*
 * Turns a tap on a menu tile into events for the phone. The tutorial check comes first, then the
 * hub for daily rewards, then the notice to the client, and last the section's destination and the
 * close. Inventory skips the notice on its tap, which confirmDeferredClientClick sends later. A
 * send that fails is logged and ends the tap without events.
 */
import type { AghanimHubLaunchInteractor } from '#core/aghanim-auth/aghanim-hub-launch-interactor.ts';
import { EventsBloc } from '#core/bloc/events-bloc.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { CommandService } from '#game/core/command/command-service.ts';
import type { PlayerMenuService } from '../../data/player-menu-service.ts';
import {
  type MenuSection,
  type MenuSectionDestination,
  menuSections,
  rulesOf,
} from '../../domain/menu-section.ts';

class MenuSectionClickNonFatalException extends NonFatalException {}

export type MenuSectionsEvent =
  | { kind: 'open'; destination: MenuSectionDestination }
  | { kind: 'closeMenu' | 'blockedByTutorial' };

/** The last step known, while the tutorial is in progress. */
export type RunningTutorialStep = () => number | undefined;

/** The step of the tutorial that points at the navigator's tile. */
const navigatorRouteStep = 112;

export class MenuSectionsCubit extends EventsBloc<readonly MenuSection[], MenuSectionsEvent> {
  protected override readonly logSource = 'menu';

  constructor(
    private readonly menu: PlayerMenuService,
    private readonly commands: CommandService,
    private readonly hub: AghanimHubLaunchInteractor,
    private readonly tutorialStep: RunningTutorialStep,
  ) {
    super(menuSections);
  }

  async onSectionTap(section: MenuSection): Promise<void> {
    if (this.#isBlockedByHardTutorial(section)) return this.addEvent({ kind: 'blockedByTutorial' });
    if (section === 'freeDailyRewards') {
      // A tap while the hub is opening is dropped. False from the call means that neither the hub
      // nor the fallback command went through.
      if (this.hub.isOpening || !(await this.#openAghanimHub())) return;
    }
    if (section !== 'inventory' && !(await this.#notifySectionClick(section))) return;
    const { destination, closesPhone } = rulesOf(section);
    // The destination has to go out before the close: usePhoneLife notes its exit on the first and
    // then ignores the second. In reverse order the phone would close instead of turning.
    if (destination) this.addEvent({ kind: 'open', destination });
    if (closesPhone) this.addEvent({ kind: 'closeMenu' });
  }

  /** The client opens its inventory as the phone fades, not when the finger lifts. */
  confirmDeferredClientClick(): Promise<boolean> {
    return this.#notifySectionClick('inventory');
  }

  #isBlockedByHardTutorial(section: MenuSection): boolean {
    const step = this.tutorialStep();
    // At step 112 the navigator passes and the shop doesn't; at step 50 inventory alone passes;
    // with no step every section does.
    if (step === undefined || section === 'inventory') return false;
    return section !== 'navigator' || step !== navigatorRouteStep;
  }

  async #openAghanimHub(): Promise<boolean> {
    if (await this.hub.openHubFromGame()) return true;
    return this.#isSent(this.commands.call('aghanimclick'), 'Ошибка отправки команды раздела меню');
  }

  async #notifySectionClick(section: MenuSection): Promise<boolean> {
    const { clientCode } = rulesOf(section);
    // A section without a code has nobody to notify and counts as sent, so its tap goes on.
    if (clientCode === undefined) return true;
    return this.#isSent(
      this.menu.onSectionClick(clientCode),
      `Ошибка отправки клика по разделу меню ${section} (${clientCode})`,
    );
  }

  /**
   * Takes a send already begun and turns its rejection into a logged false, so that callers branch
   * instead of catching.
   */
  async #isSent(sending: Promise<void>, failure: string): Promise<boolean> {
    try {
      await sending;
      return true;
    } catch (original) {
      this.logHandle(new MenuSectionClickNonFatalException({ original }), failure);
      return false;
    }
  }
}
