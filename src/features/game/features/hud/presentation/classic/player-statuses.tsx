/*
 * Draws the player's block: balance, experience, three stat bars, weapon and wanted stars around
 * the radar's window. The balance and the bars are painted straight into their elements through
 * refs, while the experience and the stars render in the usual way. The painted elements start
 * with a constant 0, and as React sees no change in it, a later render leaves the painted text
 * alone.
 */
import { useRef } from 'react';
import { useBlocPainter } from '#core/bloc/bloc-listeners.ts';
import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { IntExtension } from '#core/number/int-extension.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import { PlayerStatusesCubit } from '../player-statuses-cubit.ts';
import { RadarArea } from '../radar-area.tsx';
import { type Stat, shareOf, statNames } from '../stat-names.ts';
import styles from './player-statuses.module.css';
import { PlayerWeapon } from './player-weapon.tsx';

/** Three boxes with the player's numbers, and a round window for the client's radar. */
export function PlayerStatuses() {
  return (
    <div className={styles.block}>
      <svg className={styles.touches} aria-hidden="true">
        <circle />
      </svg>
      <div className={styles.panel}>
        <div />
        <div />
        <div />
      </div>
      <RadarArea className={styles.radar} />
      <div className={styles.info}>
        <PlayerBalance />
        <ExperienceBar />
      </div>
      <div className={styles.stats}>
        <StatBar stat="hp" icon="assets/svg/heart_icon.svg" color="var(--color-hud-health)" />
        <StatBar stat="armour" icon="assets/svg/hud_armor.svg" color="var(--color-hud-armour)" />
        <StatBar
          stat="satiety"
          icon="assets/svg/hud_satiety_icon.svg"
          color="var(--color-hud-satiety)"
        />
      </div>
      <PlayerWeapon className={styles.weapon} />
      <WantedStars />
    </div>
  );
}

/** Shrinks by its length: it may change in every frame, and measuring it would be dear. */
function PlayerBalance() {
  const ref = useRef<HTMLDivElement>(null);
  useBlocPainter(
    PlayerStatusesCubit,
    (player) => player.realsAmount ?? 0,
    (amount) => {
      // The text node is the initial 0 in the markup; it has to stay there, as just its value is
      // replaced.
      if (!ref.current?.firstChild) return;
      const text = IntExtension.separated(amount);
      ref.current.firstChild.nodeValue = text;
      // Up to 10 characters keep 32px, as 330 / 10 is 33; 11 give 30px and 15 give 22px.
      ref.current.style.fontSize = `${Math.min(32, 330 / text.length)}px`;
    },
  );
  return (
    <div className={styles.balance}>
      R$
      <div ref={ref} className={styles.amount}>
        0
      </div>
    </div>
  );
}

function ExperienceBar() {
  // While level and experience are undefined, the defaults give LVL 1 [EXP 0/100].
  const text = useBlocState(
    PlayerStatusesCubit,
    ({ level = 1, exp = { currentExp: 0, maxExp: 100 } }) =>
      `LVL ${level} [EXP ${exp.currentExp}/${exp.maxExp}]`,
  );
  return (
    <div className={styles.experience}>
      <AppImage src="assets/svg/hud_cup.svg" width={24} />
      <div className={styles.level}>
        <AutoSizeText>{text}</AutoSizeText>
      </div>
    </div>
  );
}

function StatBar({ stat, icon, color }: { stat: Stat; icon: string; color: string }) {
  const fill = useRef<HTMLDivElement>(null);
  const label = useRef<HTMLDivElement>(null);
  useBlocPainter(
    PlayerStatusesCubit,
    (player) => player[stat] ?? 0,
    (value) => {
      if (!fill.current || !label.current?.firstChild) return;
      // A transform stretches the fill without a new layout. It starts from the exact value while
      // the label rounds, so 99.6 is written as 100.
      fill.current.style.transform = `scaleX(${shareOf(value)})`;
      label.current.firstChild.nodeValue = value.toFixed(0);
      // With the role of an image the label's text isn't read out, so the name has to carry the
      // value too.
      label.current.ariaLabel = `${statNames[stat]} ${value.toFixed(0)}`;
    },
  );
  return (
    <div className={styles.stat}>
      <AppImage src={icon} width={24} height={24} />
      <div className={styles.track}>
        <div className={styles.inside}>
          <div ref={fill} className={styles.fill} style={{ backgroundColor: color }} />
        </div>
        <div ref={label} className={styles.label} role="img" aria-label={statNames[stat]}>
          0
        </div>
      </div>
    </div>
  );
}

/** With this many the orbit is full, and further ones would only lie on top of them. */
const mostStars = 45;

function WantedStars() {
  // No level and 0 both give no stars, and 60 gives 45.
  const length = useBlocState(PlayerStatusesCubit, (player) =>
    Math.min(player.wantedLevel ?? 0, mostStars),
  );
  // The first star stands at -42 degrees, the next at -26. Steps of 16 pass a full turn and then
  // fill the gaps, as the 24th at 326 lies between the first two; the 46th would be at 678, the
  // first one's place again. The angles are distinct numbers, so they serve as keys.
  return Array.from({ length }, (_, index) => -42 + 16 * index).map((angle) => (
    <span key={angle} className={styles.star} style={{ '--angle': `${angle}deg` }}>
      <AppImage src="assets/svg/ic_y_star.svg" width={32} height={32} />
    </span>
  ));
}
