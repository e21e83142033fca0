/*
 * Draws the anomalies tab: a board with the special reward card, one coin per anomaly, the
 * progress count and the countdown to the next wave. Wave and lock come from the anomalies cubit,
 * but whether the event is running comes from the hub cubit, so both must be provided above the
 * page. The card reads the same anomalies cubit by itself and sends its taps there.
 */
import { useBlocEvents } from '#core/bloc/bloc-listeners.ts';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { PlaceholderSentence } from '#core/text/placeholder-sentence.ts';
import { TimeFormatter } from '#core/time/time-formatter.ts';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { CountdownBuilder } from '#shared/widgets/countdown/countdown-builder.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import { TextRuns } from '#shared/widgets/text/text-runs.tsx';
import { HalloweenHubCubit } from '../hub/halloween-hub-cubit.ts';
import { HalloweenHubHeader } from '../hub/halloween-hub-header.tsx';
import { useHalloweenLabel } from '../use-halloween-label.ts';
import { Lettering } from '../widgets/lettering.tsx';
import { HalloweenHubDescription, HalloweenLevelRequirement } from '../widgets/page-parts.tsx';
import { Piece } from '../widgets/piece.tsx';
import styles from './anomalies.module.css';
import {
  HalloweenAnomaliesCubit,
  type HalloweenAnomaliesUiEvent,
} from './halloween-anomalies-cubit.ts';

export function HalloweenAnomaliesPage() {
  const texts = useLocalizations();
  const label = useHalloweenLabel();
  const { wave, lockLevel } = useBlocState(HalloweenAnomaliesCubit);
  // Selects a single boolean from the hub state, the only part of it this page needs.
  const isRunning = useBlocState(
    HalloweenHubCubit,
    ({ tabs }) => tabs.anomalies.status === 'active',
  );
  // The event name is the key of its text, so the two must stay in step.
  useBlocEvents<HalloweenAnomaliesUiEvent>(HalloweenAnomaliesCubit, (message) =>
    label(texts[message]),
  );
  // Before the first wave the defaults give zero coins, the progress line has no numbers and the
  // board is inert, which also blocks the reward card inside it.
  const { found = 0, total = 0, nextWaveAt } = wave ?? {};
  return (
    <>
      <HalloweenHubHeader
        tab="anomalies"
        title={texts.halloweenAnomaliesTitle}
        accent="dark"
        timerAccent="purple"
      />
      <HalloweenHubDescription>{texts.halloweenAnomaliesDescription}</HalloweenHubDescription>
      <div className={styles.board} inert={!wave}>
        <Piece
          src="assets/images/halloween/halloween_anomaly_board_bg.webp"
          at={[0, 15, 1687, 612]}
        />
        <SpecialReward />
        {Array.from({ length: total }, (_, coin) => coin).map((coin) => {
          // Lays the coins out in rows of five, 212 apart across and 180 down. Coin 7 has column 2
          // and row 1, so it sits at x = 98.9 + 424 = 522.9 and y = 76.3 + 180 = 256.3. The first
          // `found` places show the found image, so the coins tell how many were found, not which
          // ones.
          const [x, y] = [98.9 + (coin % 5) * 212, 76.3 + Math.floor(coin / 5) * 180];
          return coin < found ? (
            <Piece
              key={coin}
              src="assets/images/halloween/halloween_anomaly_coin_found.webp"
              at={[x, y, 180, 176]}
            />
          ) : (
            <Piece
              key={coin}
              src="assets/images/halloween/halloween_anomaly_coin.webp"
              at={[x, y, 174, 174]}
            />
          );
        })}
        <p className={styles.progress}>
          {texts.halloweenAnomaliesProgressLabel} <bdi>{wave && `${found}/${total}`}</bdi>
        </p>
        {isRunning && lockLevel === undefined && nextWaveAt && <NextWave endsAt={nextWaveAt} />}
      </div>
      {lockLevel !== undefined && <HalloweenLevelRequirement level={lockLevel} x={1052} y={912} />}
    </>
  );
}

/**
 * Stays pressable in every status: the cubit decides whether a tap claims or explains. Before a
 * wave arrives the board around it is inert, so taps do not get here.
 */
function SpecialReward() {
  const texts = useLocalizations();
  const anomalies = useBloc(HalloweenAnomaliesCubit);
  const { wave, rewardStatus } = useBlocState(HalloweenAnomaliesCubit);
  const isClaimable = rewardStatus === 'claimable';
  // All three captions are built on each render and one is picked by status. The `wave &&` guard
  // is therefore needed even when another status is shown, and it leaves the caption empty while
  // there is no wave.
  const caption = {
    locked: wave && texts.halloweenAnomaliesRewardLocked(wave.total),
    claimable: <Lettering>{texts.halloweenAnomaliesRewardClaimable}</Lettering>,
    claimed: texts.halloweenAnomaliesRewardClaimed,
  }[rewardStatus];
  // `data-status` hands the status to the stylesheet, while the images are switched here. The
  // check and the lock exclude each other, and a claimable card shows neither but has its own
  // background.
  return (
    <BaseButton
      className={styles.card}
      data-status={rewardStatus}
      onPressed={() => anomalies.onRewardTap()}
    >
      <Piece
        src={
          isClaimable
            ? 'assets/images/halloween/halloween_special_reward_card_bg_ready.webp'
            : 'assets/images/halloween/halloween_special_reward_card_bg.webp'
        }
        at={[-9, -1, 398, 476]}
      />
      <span className={styles.rays} />
      <span className={styles.sticker}>
        <Piece src="assets/images/halloween/halloween_gift_freak.webp" at={[0, 0, 292, 292]} />
      </span>
      {rewardStatus === 'claimed' && (
        <Piece src="assets/images/halloween/halloween_check.webp" at={[110.11, 104.27, 200, 200]} />
      )}
      {rewardStatus === 'locked' && (
        <Piece
          src="assets/images/halloween/halloween_special_reward_card_lock.webp"
          at={[296, 2, 75, 82]}
        />
      )}
      <AutoSizeText className={styles.caption} lines={2}>
        {caption}
      </AutoSizeText>
    </BaseButton>
  );
}

/**
 * Rendered by the page only while the event runs, no level lock applies and the wave names a next
 * time.
 */
function NextWave({ endsAt }: { endsAt: Date }) {
  const texts = useLocalizations();
  // Splits the localized sentence around the time so that only the time gets its own style,
  // wherever a language places it. Placeholder 0 is the formatted remaining time, the one value
  // passed in; the other runs have no class. It is called again with each `remaining` value the
  // countdown supplies.
  const sentence = (remaining: number) =>
    PlaceholderSentence.split(
      ([time = '']) => texts.halloweenAnomaliesNextWave(time),
      [TimeFormatter.formatOfferRemaining(remaining)],
    ).map(({ text, placeholderIndex }) => ({
      text,
      className: placeholderIndex === 0 ? styles.time : undefined,
    }));
  return (
    <div className={styles.nextWave}>
      <AutoSizeText>
        <CountdownBuilder endsAt={endsAt} tickInterval={60_000}>
          {(remaining) => <TextRuns runs={sentence(remaining)} />}
        </CountdownBuilder>
      </AutoSizeText>
      <AutoSizeText>{texts.halloweenAnomaliesHurryUp}</AutoSizeText>
    </div>
  );
}
