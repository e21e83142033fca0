import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { LoadingGameService } from '#game/core/bootstrap/loading-game-service.ts';
import type { SettingsMenuRepository } from '../data/settings-menu-repository.ts';
import type { SettingsMenuService } from '../data/settings-menu-service.ts';
import {
  codeOf,
  rowsOfSection,
  type SettingsRowEnum,
  type SettingsSectionEnum,
} from '../domain/settings-row.ts';

export interface SettingsMenuState {
  readonly isVisible: boolean;
  /** The last known value of each row, by its code. */
  readonly settings: Readonly<Partial<Record<number, number>>>;
}

/** Mirrors the client's settings for the length of a game. */
export class SettingsMenuCubit extends BaseBloc<SettingsMenuState> {
  protected override readonly logSource = 'settingsMenu';
  /** The page stands, though the client's button editor may be showing in its place. */
  #isOpen = false;

  constructor(
    private readonly service: SettingsMenuService,
    private readonly repository: SettingsMenuRepository,
    loading: LoadingGameService,
  ) {
    super({ isVisible: false, settings: {} });
    this.listen('settingsStream', service.settingsStream, ({ key, value }) => {
      this.logDebug(`[SettingsMenuCubit] Received setting: key=${key}, value=${value}`);
      this.#set(key, value);
    });
    this.listen('backFromModifyButtonsStream', service.backFromModifyButtonsStream, () => {
      this.logDebug('[SettingsMenuCubit] Back from native modify buttons menu');
      // Without the page, nobody would give the client its input back.
      if (this.#isOpen) void this.showMenu();
    });
    this.listen('loadingScreenToggleStream', loading.toggleStream, (isLoading) => {
      if (!isLoading) void repository.loadFromStorage();
    });
  }

  showMenu(): Promise<void> {
    this.#isOpen = true;
    this.change({ isVisible: true });
    return this.service.onToggle(true);
  }

  /** The client is told once, however many ways out the page takes. */
  async hideMenu(): Promise<void> {
    if (!this.#isOpen) return;
    this.#isOpen = false;
    this.change({ isVisible: false });
    await this.service.onToggle(false);
  }

  openModifyButtonsMenu(): Promise<void> {
    this.change({ isVisible: false });
    return this.service.openModifyButtonsMenu();
  }

  async onClickSettingItem(row: SettingsRowEnum, value: number): Promise<void> {
    await this.repository.onClickSettingItem(row, value);
    this.#set(codeOf(row), value);
  }

  /** What is shown stays until the client pushes its defaults. */
  async onRestoreDefaultSection(section: SettingsSectionEnum): Promise<void> {
    for (const row of rowsOfSection[section]) await this.repository.onRestoreDefaultParams(row);
  }

  #set(code: number, value: number): void {
    this.change({ settings: { ...this.state.settings, [code]: value } });
  }
}
