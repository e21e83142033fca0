import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import styles from './main-hud-page.module.css';
import { PlayerStatusesCubit } from './player-statuses-cubit.ts';

/** What the player always sees over the game's world. */
export default function MainHudPage() {
  const health = useBlocState(PlayerStatusesCubit, (state) => state.hp);
  return (
    <AppResponsiveWrapper>
      {health !== undefined && (
        <div
          className={styles.health}
          style={{ '--health': `${Math.min(Math.max(health, 0), 100)}%` }}
        >
          <AppTextWithBorder borderWidth={6}>{`HP ${Math.round(health)}`}</AppTextWithBorder>
        </div>
      )}
    </AppResponsiveWrapper>
  );
}
