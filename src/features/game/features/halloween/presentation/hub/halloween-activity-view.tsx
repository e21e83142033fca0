/*
 * Draws one page for six of the hub's tabs, taking the texts, the accent and the presence of a
 * button from a table keyed by tab. Status and lock level come from the hub cubit's snapshot of
 * that tab, so the page keeps no state of its own. A press goes back to the cubit, or shows a
 * label while the activity is still upcoming.
 */
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import { useHalloweenLabel } from '../use-halloween-label.ts';
import { HalloweenHubDescription, HalloweenLevelRequirement } from '../widgets/page-parts.tsx';
import { placed } from '../widgets/piece.tsx';
import { HalloweenHubCubit } from './halloween-hub-cubit.ts';
import { HalloweenHubHeader } from './halloween-hub-header.tsx';

/** `key` begins the keys of an activity's texts. */
const activities = {
  event: { key: 'halloweenEvent', accent: 'purple', isJoined: true },
  night: { key: 'halloweenNight', accent: 'violet', isJoined: false },
  witchingHours: { key: 'halloweenWitchingHours', accent: 'violet', isJoined: false },
  familyWars: { key: 'halloweenFamilyWars', accent: 'red', isJoined: false },
  darkDuel: { key: 'halloweenDarkDuel', accent: 'red', isJoined: true },
  hellRace: { key: 'halloweenHellRace', accent: 'red', isJoined: true },
} as const;

/**
 * Taken from the table's keys, so a tab added there is accepted here too, and a route can be made
 * only for a tab that has an entry.
 */
export type HalloweenActivityTab = keyof typeof activities;

/** The page of an activity that takes place in the game's world. */
export function HalloweenActivityView({ tab }: { tab: HalloweenActivityTab }) {
  const texts = useLocalizations();
  const label = useHalloweenLabel();
  const hub = useBloc(HalloweenHubCubit);
  const { status, lockLevel } = useBlocState(HalloweenHubCubit, ({ tabs }) => tabs[tab]);
  // The table is `as const`, so `key` is a union of literals and the text names built from it are
  // checked by type: `hellRace` reads `halloweenHellRaceTitle`.
  const { key, accent, isJoined } = activities[tab];
  // Active and hidden are neither of these, so both get the ordinary description and an enabled
  // button.
  const [isFinished, isUpcoming] = [status === 'finished', status === 'upcoming'];
  return (
    <>
      <HalloweenHubHeader tab={tab} title={texts[`${key}Title`]} accent={accent} />
      <HalloweenHubDescription width={1000} lines={10}>
        {
          texts[
            isFinished ? (`${key}FinishedDescription` as const) : (`${key}Description` as const)
          ]
        }
      </HalloweenHubDescription>
      {isJoined &&
        !isFinished &&
        (lockLevel === undefined ? (
          <div style={placed(1296, 896, 440)}>
            <DialogActionButton
              aria-disabled={isUpcoming}
              onPressed={() =>
                isUpcoming ? label(texts.halloweenEventNotStarted) : hub.onAction(tab)
              }
            >
              {texts.halloweenEventAction}
            </DialogActionButton>
          </div>
        ) : (
          <HalloweenLevelRequirement level={lockLevel} x={1052} y={896} />
        ))}
    </>
  );
}
