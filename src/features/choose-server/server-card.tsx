/*
 * Draws a server as a pressable card or as a plain heading. The card boils selection and the
 * online flag down to one state, which goes to the stylesheet as a data attribute and decides
 * whether a press does anything. Card and heading share ServerLoad for ping and player count, so a
 * change there shows in both.
 */
import type { ServerCharacterEntity } from '#core/character/server-character-dao.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { ServerInfoEntity } from '#core/server/server-info-entity.ts';
import { AppIcon } from '#shared/widgets/app-icon.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { CircularProgress } from '#shared/widgets/loading/circular-progress.tsx';
import styles from './server-card.module.css';

interface ServerCardProps {
  server: ServerInfoEntity;
  /**
   * Undefined when there is no entry for this server. If server.characterExists is true even so,
   * the card shows a figure in place of the name.
   */
  character: ServerCharacterEntity | undefined;
  isSelected: boolean;
  /**
   * Reached only for an available server; the card withholds it in the other two states.
   */
  onPressed: () => void;
}

export function ServerCard({ server, character, isSelected, onPressed }: ServerCardProps) {
  const texts = useLocalizations();
  // Selection is asked first: a selected server that is offline counts as 'selected', so it shows
  // its load and not the maintenance note.
  const type = isSelected ? 'selected' : server.isOnline ? 'available' : 'underMaintenance';
  return (
    <BaseButton
      className={styles.card}
      data-type={type}
      aria-current={isSelected}
      onPressed={type === 'available' ? onPressed : undefined}
    >
      <span className={styles.dot} />
      <span className={styles.names}>
        <span className={styles.name}>
          <span className={styles.line}>{server.name}</span>
          {server.isPrimary && (
            <AppImage src="assets/svg/ic_star.svg" width={44} height={44} alt={texts.mainServer} />
          )}
        </span>
        {character?.username ? (
          <span className={styles.character}>{character.username}</span>
        ) : (
          server.characterExists && <span className={styles.figure} />
        )}
      </span>
      <span className={styles.sync} data-status={character?.syncStatus}>
        {character?.syncStatus === 'loading' && <CircularProgress size={24} strokeWidth={4} />}
        {character?.syncStatus === 'error' && <AppIcon src="assets/svg/ic_signal.svg" size={24} />}
      </span>
      {type === 'underMaintenance' ? (
        <span className={styles.maintenance}>
          <AppIcon src="assets/svg/ic_maintenance.svg" />
          <span className={styles.line}>{texts.serverMaintenance}</span>
        </span>
      ) : (
        <ServerLoad server={server} />
      )}
    </BaseButton>
  );
}

/** The server as the heading of its details. */
export function ServerHeading({ server }: { server: ServerInfoEntity }) {
  return (
    <div className={styles.heading}>
      <span className={styles.dot} />
      <span className={styles.names}>
        <span className={styles.name}>
          <span className={styles.line}>{server.name}</span>
        </span>
      </span>
      <ServerLoad server={server} />
    </div>
  );
}

/**
 * The limits are inclusive: 100 is good, 101 to 200 medium, 201 bad. The number shown stops at
 * 500, so 730 reads 500. `--full` is a share from 0 to 1: 50 of 200 gives 0.25, and an overfull
 * server stays at 1. A maximum of 0 is replaced by 1 in the division, which would otherwise give
 * NaN for 0 of 0.
 */
function ServerLoad({ server: { ping, playersOnline, maxPlayers } }: { server: ServerInfoEntity }) {
  return (
    <>
      <span
        className={styles.ping}
        data-quality={ping <= 100 ? 'good' : ping <= 200 ? 'medium' : 'bad'}
      >
        <AppIcon src="assets/svg/ic_signal.svg" size={44} />
        {Math.min(ping, 500)}
      </span>
      <span
        className={styles.players}
        style={{ '--full': Math.min(1, playersOnline / (maxPlayers || 1)) }}
      >
        <AppIcon src="assets/svg/ic_group.svg" />
        {`${playersOnline}/${maxPlayers}`}
      </span>
    </>
  );
}
