/*
 * Draws the advent calendar: a header, a scrolling track of day slots, and below it either the
 * level requirement or the timer and claim button. State comes from the cubit, while presses go
 * back to it as claims or are answered on the spot with a short label. Results of a claim arrive
 * later as cubit events and use the same label.
 */
import { useBlocEvents } from '#core/bloc/bloc-listeners.ts';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { TimeFormatter } from '#core/time/time-formatter.ts';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import { CountdownBuilder } from '#shared/widgets/countdown/countdown-builder.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import {
  claimableDays,
  type HalloweenAdventDay,
} from '../../domain/halloween-advent-interactor.ts';
import { HalloweenHubHeader } from '../hub/halloween-hub-header.tsx';
import { useHalloweenLabel } from '../use-halloween-label.ts';
import { Lettering } from '../widgets/lettering.tsx';
import {
  HalloweenClock,
  HalloweenHubDescription,
  HalloweenLevelRequirement,
} from '../widgets/page-parts.tsx';
import { Piece, placed } from '../widgets/piece.tsx';
import styles from './advent.module.css';
import { HalloweenAdventCubit, type HalloweenAdventUiEvent } from './halloween-advent-cubit.ts';
import { HalloweenRewardSlot } from './halloween-reward-slot.tsx';
import { HalloweenRewardTrack } from './halloween-reward-track.tsx';

export function HalloweenAdventPage() {
  const texts = useLocalizations();
  const label = useHalloweenLabel();
  const advent = useBloc(HalloweenAdventCubit);
  const { days, nextRewardAt, status, lockLevel } = useBlocState(HalloweenAdventCubit);
  // Event names double as localization keys, so a new event needs a text of the same name.
  useBlocEvents<HalloweenAdventUiEvent>(HalloweenAdventCubit, (message) => label(texts[message]));

  // The lock depends on the level alone, so days keep their own status in the state and are only
  // drawn as locked.
  const isLocked = lockLevel !== undefined;
  const claimableCount = claimableDays(days).length;
  // Gives -1 when every day is claimed, and the track then focuses the last day. With 7 days of
  // which 3 are claimed it is 3, the fourth slot.
  const firstOpen = days.findIndex((day) => day.status !== 'claimed');

  // The tapped day is not passed on: tapping any claimable day claims whichever one the interactor
  // takes as next. A claimable day outside the active status falls through to the "not available"
  // label.
  function onDay(day: HalloweenAdventDay) {
    if (day.status === 'claimable' && status === 'active') advent.claimNext();
    else if (day.status === 'claimed') label(texts.halloweenRewardAlreadyClaimed);
    else label(texts.halloweenRewardNotAvailable);
  }

  // The count picks the action: 0 only explains that it is too early, 1 claims the next day, and 2
  // or more claim them all. The zero case is needed because the button keeps its handler while it
  // is marked `aria-disabled`.
  function onClaim() {
    if (claimableCount === 0) label(texts.halloweenAdventClaimNotYet);
    else if (claimableCount === 1) advent.claimNext();
    else advent.claimAll();
  }

  // A finished event hides the level requirement even from a locked player, who then gets the
  // other branch. There the claim button still needs the active status, and the timer needs only a
  // next reward time.
  return (
    <>
      <HalloweenHubHeader tab="advent" title={texts.halloweenAdventTitle} accent="green" />
      <HalloweenHubDescription>
        {status === 'finished'
          ? texts.halloweenEventFinishedDescription
          : texts.halloweenAdventDescription}
      </HalloweenHubDescription>
      <HalloweenRewardTrack
        itemCount={days.length}
        focusIndex={firstOpen < 0 ? days.length - 1 : firstOpen}
      >
        {days.map((day, index) => (
          <HalloweenRewardSlot
            // biome-ignore lint/suspicious/noArrayIndexKey: a day is its place
            key={index}
            label={texts.halloweenAdventDay(index + 1)}
            status={isLocked ? 'locked' : day.status}
            isMilestone={day.isMilestone}
            onPressed={isLocked ? undefined : () => onDay(day)}
          />
        ))}
      </HalloweenRewardTrack>
      {isLocked && status !== 'finished' ? (
        <HalloweenLevelRequirement level={lockLevel} x={1063} y={919} />
      ) : (
        <>
          {nextRewardAt && <NextRewardTimer endsAt={nextRewardAt} />}
          {status === 'active' && (
            <div style={placed(1296, 896, 440)}>
              {claimableCount > 0 && (
                <Piece
                  src="assets/images/halloween/halloween_graffiti_claim_arrows.webp"
                  at={[-113, 0, 585, 192]}
                />
              )}
              <DialogActionButton
                dialogStyle="green"
                aria-disabled={claimableCount === 0}
                onPressed={onClaim}
              >
                {claimableCount > 1 ? texts.halloweenAdventClaimAll : texts.halloweenAdventClaim}
              </DialogActionButton>
            </div>
          )}
        </>
      )}
    </>
  );
}

/**
 * Label and countdown share one paragraph inside a single `AutoSizeText`, so they are fitted as
 * one text. The explicit `{' '}` keeps them apart, since JSX drops the line break between
 * elements.
 */
function NextRewardTimer({ endsAt }: { endsAt: Date }) {
  const texts = useLocalizations();
  return (
    <div className={styles.nextReward}>
      <HalloweenClock />
      <AutoSizeText>
        <p>
          <Lettering>{texts.halloweenAdventNextRewardLabel}</Lettering>{' '}
          <CountdownBuilder endsAt={endsAt} tickInterval={60_000}>
            {(remaining) => (
              <Lettering className={styles.time}>
                {TimeFormatter.formatOfferRemaining(remaining)}
              </Lettering>
            )}
          </CountdownBuilder>
        </p>
      </AutoSizeText>
    </div>
  );
}
