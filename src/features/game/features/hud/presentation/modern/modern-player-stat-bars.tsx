/*
 * Draws the health, armour and satiety bars of the HUD from the state of PlayerStatusesCubit. The
 * container reads only the weapon flag, which sets its opacity. Each Bar takes its own value
 * through a painter that writes to the DOM nodes by ref, so a changed stat moves the fill without
 * passing through React props or state.
 */
import { useRef } from 'react';
import { useBlocPainter } from '#core/bloc/bloc-listeners.ts';
import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { TutorialAnchorTarget } from '#shared/widgets/tutorial/tutorial-anchor-target.tsx';
import { PlayerStatusesCubit } from '../player-statuses-cubit.ts';
import { type Stat, shareOf, statNames } from '../stat-names.ts';
import styles from './modern-player-stat-bars.module.css';

/** Faint until the player draws a weapon. */
export function ModernPlayerStatBars() {
  // The flag is absent until the client sends it, and an absent flag counts as unarmed, so the
  // bars start at 0.55.
  const isArmed = useBlocState(PlayerStatusesCubit, (player) => player.isWeaponEquipped);
  return (
    <div className={styles.bars} style={{ opacity: isArmed ? 1 : 0.55 }}>
      <TutorialAnchorTarget anchor="healthBar">
        <Bar stat="hp" icon="assets/svg/ic_hud_bar_health.svg" width={320} />
      </TutorialAnchorTarget>
      <Bar stat="armour" icon="assets/svg/ic_hud_bar_armor.svg" width={320} />
      <TutorialAnchorTarget anchor="satietyBar">
        <Bar stat="satiety" icon="assets/svg/ic_hud_bar_satiety.svg" width={136} />
      </TutorialAnchorTarget>
    </div>
  );
}

function Bar({ stat, icon, width }: { stat: Stat; icon: string; width: number }) {
  const bar = useRef<HTMLDivElement>(null);
  const fill = useRef<HTMLDivElement>(null);
  useBlocPainter(
    PlayerStatusesCubit,
    (player) => player[stat] ?? 0,
    (value) => {
      // Both refs are null while the elements aren't mounted, and then there is nothing to paint.
      if (!bar.current || !fill.current) return;
      bar.current.ariaLabel = `${statNames[stat]} ${Math.round(value)}`;
      // The label takes the raw value but the fill is clamped: 45.6 gives "46" and scaleX(0.456),
      // while 130 gives "130" and scaleX(1).
      fill.current.style.transform = `scaleX(${shareOf(value)})`;
    },
  );
  return (
    <div ref={bar} className={styles.bar} style={{ width }} role="img">
      <div className={styles.track}>
        <div ref={fill} className={styles.fill} />
      </div>
      <AppImage src={icon} width={40} height={40} />
    </div>
  );
}
