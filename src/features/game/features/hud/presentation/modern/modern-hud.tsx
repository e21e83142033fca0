/*
 * Lays out the modern HUD as a list of places, each switched by the client's element flags. Most
 * of the logic lives in the place components; what is decided here is which flag governs which
 * block, and the order in which they overlap. The flag playerBlock governs four of them at once:
 * balance, minimap, player effect and stat bars.
 */
import { HudBlock } from '#game/core/host/hud-block.tsx';
import { ActionButtonPlace, ChatPlace, EventPanels, HudPlace, LabelRoom } from '../hud-place.tsx';
import { HudServerInfoWidget } from '../hud-server-info-widget.tsx';
import styles from './modern-hud.module.css';
import { ModernHudReals } from './modern-hud-reals.tsx';
import { ModernMenuRight } from './modern-menu-right.tsx';
import { ModernMinimapBlock } from './modern-minimap-block.tsx';
import { ModernPlayerStatBars } from './modern-player-stat-bars.tsx';

/** Every block has a fixed point; a later one lies over an earlier one. */
export function ModernHud() {
  // The menu has no flag of its own because its buttons each carry one. LabelRoom draws nothing
  // and just reserves height: 360 while the speedometer is on, 240 for the action button alone,
  // otherwise none.
  return (
    <div className={styles.layout}>
      <HudPlace of="playerBlock" className={styles.balance}>
        <ModernHudReals />
      </HudPlace>
      <HudPlace of="playerBlock" className={styles.minimap}>
        <ModernMinimapBlock />
      </HudPlace>
      <div className={styles.menu}>
        <ModernMenuRight />
      </div>
      <HudPlace of="serverInfo" className={styles.serverInfo}>
        <HudServerInfoWidget />
      </HudPlace>
      <EventPanels className={styles.eventPanel} />
      <ActionButtonPlace id="modernActionButton" className={styles.actionButton} />
      <ChatPlace className={styles.chat} />
      <HudPlace of="speedometer" className={styles.speedometer}>
        <HudBlock id="speedometer" />
      </HudPlace>
      <LabelRoom actionButton={240} speedometer={360} />
      <HudPlace of="playerBlock" className={styles.playerEffect}>
        <HudBlock id="playerEffect" />
      </HudPlace>
      <HudPlace of="playerBlock" className={styles.statBars}>
        <ModernPlayerStatBars />
      </HudPlace>
    </div>
  );
}
