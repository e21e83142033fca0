/*
 * Draws the settings sections as rows bound to the client's settings. `useSetting` turns a row
 * into its label, its last known value and a setter, and the chips, slider and switch are
 * different views of those. A change runs through `SettingsMenuCubit` to the repository and the
 * client, and comes back to the row as new state. The account section has no such rows and works
 * with a cubit of its own.
 */
import type { ReactNode } from 'react';
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { type PlainText, useLocalizations } from '#core/locale/use-localizations.ts';
import { useRouter } from '#core/routing/router-hooks.ts';
import type { Terms } from '#core/server-config/terms-interactor.ts';
import { AppScrollbar } from '#shared/widgets/scroll/app-scrollbar.tsx';
import { SettingsSlider } from '#shared/widgets/slider/settings-slider.tsx';
import { SettingsSwitch } from '#shared/widgets/slider/settings-switch.tsx';
import { codeOf, type SettingsRowEnum, type SettingsSectionEnum } from '../domain/settings-row.ts';
import { SettingsAccountCubit } from './settings-account-cubit.ts';
import styles from './settings-controls.module.css';
import {
  RestoreButton,
  SettingsButton,
  SettingsChipSelector,
  SettingsRow,
} from './settings-controls.tsx';
import { SettingsMenuCubit } from './settings-menu-cubit.ts';

/**
 * `row` decides the code that is sent and `title` the text that is shown. They needn't match:
 * `frameLimitValue` is titled `maxFrameRate`.
 */
interface RowProps {
  row: SettingsRowEnum;
  title: PlainText;
}

/** One row's value, so that a push of the client repaints that row alone. */
function useSetting({ row, title }: RowProps) {
  // The value stays undefined until one has been pushed, chosen or loaded from storage, so each
  // kind of row has its own reading of undefined.
  const menu = useBloc(SettingsMenuCubit);
  return {
    label: useLocalizations()[title],
    value: useBlocState(SettingsMenuCubit, ({ settings }) => settings[codeOf(row)]),
    set: (value: number) => void menu.onClickSettingItem(row, value),
  };
}

/**
 * The value is the index of the chip: `low` in `touchSteering` is sent as 2. A missing value, or
 * one outside 0 to 3, selects the first chip. The limit of 3 is the last index of the longest
 * lists here, so a list of five choices would need a higher one.
 */
function Chips(props: RowProps & { choices: PlainText[] }) {
  const texts = useLocalizations();
  const { label, value = 0, set } = useSetting(props);
  return (
    <SettingsRow title={label}>
      <SettingsChipSelector
        labels={props.choices.map((choice) => texts[choice])}
        selected={value >= 0 && value <= 3 ? value : 0}
        onSelected={set}
      />
    </SettingsRow>
  );
}

const percent = { min: 0, max: 100, isPercent: true };
/**
 * The span of 90 in three divisions gives stops at 30, 60, 90 and 120.
 */
const frameRates = { min: 30, max: 120, divisions: 3 };

/**
 * `whenAbsent` is only shown, never sent, until a value is known. The default of 50 is the middle
 * of the percent range but no stop of `frameRates`, which is why the frame rate row passes 30.
 */
function Slider(props: RowProps & { whenAbsent?: number; range?: typeof frameRates }) {
  const { whenAbsent = 50, range = percent } = props;
  const { label, value = whenAbsent, set } = useSetting(props);
  return (
    <SettingsRow title={label}>
      <SettingsSlider {...range} label={label} value={value} onChanged={set} />
    </SettingsRow>
  );
}

/**
 * Just the value 1 counts as on; a missing value or another number shows as off. A change sends 1
 * or 0.
 */
function Switch(props: RowProps) {
  const { label, value, set } = useSetting(props);
  return (
    <SettingsRow title={label}>
      <SettingsSwitch label={label} value={value === 1} onChanged={(isOn) => set(isOn ? 1 : 0)} />
    </SettingsRow>
  );
}

/**
 * `restores` has to name the section whose rows are passed as children, since the button resets
 * the rows listed in `rowsOfSection` and not those on screen. Without it there is no button, as in
 * the account section.
 */
function Section({ restores, children }: { restores?: SettingsSectionEnum; children: ReactNode }) {
  const menu = useBloc(SettingsMenuCubit);
  return (
    <AppScrollbar className={styles.rows}>
      {children}
      {restores && <RestoreButton onPressed={() => void menu.onRestoreDefaultSection(restores)} />}
    </AppScrollbar>
  );
}

/**
 * Restoring here covers codes 0 to 5, which includes `touchLayout`, though no row shows that
 * value. The first row leads to the client's button editor, and the whole settings page hides
 * until the client reports the return.
 */
export function SettingsControlsPage() {
  const texts = useLocalizations();
  const menu = useBloc(SettingsMenuCubit);
  return (
    <Section restores="controls">
      <SettingsRow title={texts.changeButtonPosition}>
        <SettingsButton label={texts.change} onPressed={() => void menu.openModifyButtonsMenu()} />
      </SettingsRow>
      <Chips row="touchSteering" title="touchSteering" choices={['analogue', 'buttons', 'low']} />
      <Slider row="analogSensitivity" title="analogSensitivity" />
      <Switch row="invertLook" title="invertLook" />
      <Switch row="analogBikeSteering" title="analogBikeSteering" />
      <Switch row="autoClimb" title="autoClimb" />
    </Section>
  );
}

export const SettingsGamePage = () => (
  <Section restores="game">
    <Chips row="targetingMode" title="targetingMode" choices={['autopilot', 'free']} />
    <Chips row="vehicleCameraHeight" title="vehicleCameraHeight" choices={['low', 'high']} />
    <Slider row="frameLimitValue" title="maxFrameRate" whenAbsent={30} range={frameRates} />
  </Section>
);

export const SettingsAudioPage = () => (
  <Section restores="audio">
    <Slider row="sfxVolume" title="sfx" />
    <Slider row="musicVolume" title="music" whenAbsent={100} />
  </Section>
);

/**
 * Shows the rows with codes 9 to 14, the same ones that the restore button resets.
 */
export const SettingsDisplayPage = () => (
  <Section restores="display">
    <Slider row="brightness" title="brightness" />
    <Chips
      row="visualEffects"
      title="visualEffects"
      choices={['low', 'medium', 'high', 'maximum']}
    />
    <Slider row="resolution" title="resolution" />
    <Slider row="drawDistance" title="drawDistance" />
    <Chips row="shadows" title="shadows" choices={['off', 'classic', 'additional']} />
    <Chips
      row="carReflections"
      title="carReflections"
      choices={['off', 'low', 'detailed', 'maximum']}
    />
  </Section>
);

/**
 * The provider has to stand above `AccountRows`, which looks the cubit up while it renders.
 */
export const SettingsAccountPage = () => (
  <BlocProvider blocs={[SettingsAccountCubit]}>
    <AccountRows />
  </BlocProvider>
);

function AccountRows() {
  const texts = useLocalizations();
  // The section lives in the nested router, so the pop goes to `host`, to close the settings as a
  // whole rather than the section.
  const { host } = useRouter();
  const account = useBloc(SettingsAccountCubit);
  const accountId = useBlocState(SettingsAccountCubit, (state) => state.accountId);
  // Returns a function, so the link is opened at the press and not while the rows are built.
  const open = (terms: Terms) => () => account.openLink(terms);
  const report = () => account.onReportClick().then(() => host?.pop());
  // Title, button label and action of each row. The titles serve as React keys and so have to
  // differ.
  const rows = [
    [texts.settingsAccountUid(accountId), texts.settingsAccountDeleteAction, open('deleteAccount')],
    [texts.privacyPolicy, texts.settingsAccountLearnAction, open('privacyPolicy')],
    [texts.termsOfService, texts.settingsAccountLearnAction, open('termsOfUse')],
    [texts.report, texts.settingsAccountWriteAction, report],
    [texts.support, texts.settingsAccountWriteAction, open('support')],
  ] as const;
  return (
    <Section>
      {rows.map(([title, label, action]) => (
        <SettingsRow key={title} title={title}>
          <SettingsButton label={label} onPressed={() => void action()} />
        </SettingsRow>
      ))}
    </Section>
  );
}
