/*
 * Draws the rows of the leaderboard and the pinned row with the player's own standing, out of
 * shared parts for place, name and score. A list row depends on its props alone, while the pin
 * reads the rating cubit and picks one of four outcomes: locked, absent, without points, or with a
 * score. Claiming starts at the pin, where a press calls the cubit and the resulting state decides
 * what is drawn over the reward.
 */
import { memo, type ReactNode } from 'react';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import { PlaceholderSentence } from '#core/text/placeholder-sentence.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import type { HalloweenRatingEntry } from '../../domain/halloween-rating-interactor.ts';
import { Lettering } from '../widgets/lettering.tsx';
import { HalloweenLevelRequirement } from '../widgets/page-parts.tsx';
import { Piece } from '../widgets/piece.tsx';
import { canClaim, HalloweenRatingCubit } from './halloween-rating-cubit.ts';
import styles from './rating.module.css';

const marker = 'assets/images/halloween/halloween_leaderboard_marker.webp';

/**
 * The memo compares props by identity, so a row skips rendering only while `entry` is the same
 * object.
 */
export const HalloweenLeaderboardRow = memo(function Row(props: {
  entry: HalloweenRatingEntry;
  isOwn: boolean;
}) {
  const { entry, isOwn } = props;
  return (
    <div className={classNames(styles.row, styles.painted, isOwn && styles.own)}>
      {isOwn && <Piece src={marker} at={[-46.48, 29.66, 57, 70]} />}
      <PlaceBadge place={entry.place} />
      <PlayerName name={entry.name} isOwn={isOwn} />
      <Score entry={entry} />
    </div>
  );
});

/** The player's standing at the bottom of the page, or what keeps them from having one. */
export function PlayerPin() {
  const texts = useLocalizations();
  const rating = useBloc(HalloweenRatingCubit);
  const state = useBlocState(HalloweenRatingCubit);
  const { player, status, lockLevel } = state;
  // Shared by the locked and the ordinary layout; without a player it is undefined, which React
  // renders as nothing.
  const name = player && <PlayerName name={player.name} isOwn />;

  // Tested before the player and the status, so the required level shows even to someone without a
  // standing and before the start. The comparison with undefined lets a level of 0 count as a
  // lock.
  if (lockLevel !== undefined) {
    return (
      <div className={classNames(styles.pin, styles.plain, styles.restricted)}>
        <Piece src="assets/images/halloween/halloween_lock.webp" at={[48.57, 30.2, 64, 72]} />
        {name}
        <HalloweenLevelRequirement level={lockLevel} x={1070} y={8} />
      </div>
    );
  }
  if (!player || status === 'upcoming') return null;
  const { entry } = player;
  // The highlight and the marker need both an entry and an active rating. A player without points
  // gets the plain look and a hint instead.
  const isCurrent = entry !== undefined && status === 'active';
  // `player.status` is the state of the player's reward, not of the rating. While the row is
  // current the claimed look is held back, even if that status is already `claimed`.
  const isClaimed = !isCurrent && player.status === 'claimed';
  // The check mark and the claim button are passed as children of `Score`, which draws them inside
  // the reward, so an entry without a tier shows neither.
  return (
    <div
      className={classNames(
        styles.pin,
        isCurrent ? classNames(styles.painted, styles.own) : styles.plain,
        isClaimed && styles.claimed,
      )}
    >
      {isCurrent && <Piece src={marker} at={[-30.48, 31.66, 57, 70]} />}
      <PlaceBadge place={entry?.place} />
      {name}
      {entry ? (
        <Score entry={entry}>
          {isClaimed && (
            <Piece
              src="assets/images/halloween/halloween_rating_check.webp"
              at={[17.12, 20.5, 70, 66]}
            />
          )}
          {canClaim(state) && (
            <BaseButton
              className={styles.claim}
              aria-label={texts.halloweenAnomaliesRewardClaimable}
              onPressed={() => rating.claimReward()}
            >
              <Piece
                src="assets/images/halloween/halloween_rating_claim_frame.webp"
                at={[-8.8, -6, 120, 121]}
              />
              <Piece
                src="assets/images/halloween/halloween_rating_claim_arrow_left.webp"
                at={[-141.25, -3.5, 133, 118]}
              />
              <Piece
                src="assets/images/halloween/halloween_rating_claim_arrow_right.webp"
                at={[99.25, 0.75, 74, 69]}
              />
            </BaseButton>
          )}
        </Score>
      ) : (
        <AutoSizeText className={styles.hint} lines={2}>
          {texts.halloweenRatingNoPointsHint}
        </AutoSizeText>
      )}
    </div>
  );
}

/** The name is in no language, so its capitals are nobody's. */
function PlayerName({ name, isOwn }: { name: string; isOwn: boolean }) {
  const texts = useLocalizations();
  // For the player's own row the translated sentence is split around the name, so that the name
  // alone gets an empty `lang` and the words beside it keep the page's language. For others the
  // sentence is just the name, which gives no surrounding words.
  const parts = PlaceholderSentence.split(
    ([own = '']) => (isOwn ? texts.halloweenRatingCurrentPlayer(own) : own),
    [name],
  );
  return (
    <div className={styles.name}>
      {parts.map(({ text, placeholderIndex }) => (
        <span key={placeholderIndex ?? text} lang={placeholderIndex === undefined ? undefined : ''}>
          {text}
        </span>
      ))}
    </div>
  );
}

/** The points and their reward, with what lies over it. */
function Score({ entry, children }: { entry: HalloweenRatingEntry; children?: ReactNode }) {
  // A fragment, so the score and the reward become direct children of the row or pin that lays
  // them out. Without a tier the reward box is left out, together with its children.
  return (
    <>
      <div className={styles.score}>{IntExtension.separated(entry.score)}</div>
      {entry.tier && (
        <div className={styles.reward}>
          <AppImage
            src={`assets/images/halloween/halloween_rating_gift_${entry.tier}.webp`}
            fit="contain"
            className={styles.gift}
          />
          {children}
        </div>
      )}
    </>
  );
}

function PlaceBadge({ place }: { place: number | undefined }) {
  // A missing place becomes a dash. The length of the text goes to the stylesheet as `--digits`: 3
  // for place 128, 1 for the dash.
  const text = String(place ?? '—');
  // Places up to 3 have a medal. The check for undefined comes first because a player without an
  // entry has no place to compare.
  const hasMedal = place !== undefined && place <= 3;
  return (
    <div
      className={classNames(styles.badge, hasMedal && styles.medal)}
      style={{ '--medal': `var(--color-halloween-medal-${place})`, '--digits': text.length }}
    >
      <Lettering className={styles.place} borderWidth={place ? 2 : 0}>
        {text}
      </Lettering>
    </div>
  );
}
