/*
 * Shows one server with the account's character there, and offers to make it the main server or to
 * choose it. The card takes the server as a prop and reads the rest from ChooseServerBloc, to
 * which both actions go back. It keeps no state of its own, so the check box and the button change
 * when the bloc's state does.
 */
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import type { ServerCharacterEntity } from '#core/character/server-character-dao.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import type { ServerInfoEntity } from '#core/server/server-info-entity.ts';
import { AppIcon } from '#shared/widgets/app-icon.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { LauncherPlayButton } from '#shared/widgets/buttons/launcher-play-button.tsx';
import { CircularProgress } from '#shared/widgets/loading/circular-progress.tsx';
import { ChooseServerBloc } from './choose-server-bloc.ts';
import styles from './player-card.module.css';
import { ServerHeading } from './server-card.tsx';

/** A server with the account's character there, and what can be done with it. */
export function PlayerCard({ server }: { server: ServerInfoEntity }) {
  const bloc = useBloc(ChooseServerBloc);
  const { characters, currentServerId, isSelecting, isSettingPrimary } =
    useBlocState(ChooseServerBloc);
  const texts = useLocalizations();
  // May be undefined when the server has not been asked yet.
  const cached = characters[server.serverId];
  // An entry without a username, as for a server with no character or a failed request, is treated
  // as no character.
  const character = cached?.username ? cached : undefined;
  // The list knows that there is one before its facts have come, and also when they don't.
  const hasCharacter = !!character || server.characterExists;
  // There are three cases. With a character its facts are drawn; with neither a character nor
  // characterExists the text says so; and when just the list knows of one, both are left out, yet
  // the main server box can be used. The box shows server.isPrimary, so a tick lasts once the bloc
  // brings a changed list, and it is disabled during the request. The current server gets a plain
  // text in place of the button.
  return (
    <section className={styles.card} data-has-character={hasCharacter}>
      <ServerHeading server={server} />
      <div className={styles.character}>
        {character && <Facts character={character} />}
        {!hasCharacter && <p className={styles.nobody}>{texts.noCharacterOnThisServer}</p>}
        <AppImage className={styles.figure} src="assets/images/character.webp" alignment="top" />
      </div>
      <label className={styles.primary}>
        <span className={styles.primaryTitle}>
          <AppIcon src="assets/svg/ic_star.svg" size={40} />
          {texts.mainServer}
        </span>
        <span className={styles.primaryText}>
          {hasCharacter ? texts.primaryServerDescription : texts.primaryServerCharacterRequirement}
        </span>
        <span className={styles.check}>
          {isSettingPrimary && <CircularProgress size={56} />}
          <input
            type="checkbox"
            aria-label={texts.mainServer}
            checked={server.isPrimary}
            disabled={!hasCharacter || isSettingPrimary}
            onChange={({ target }) => void bloc.setPrimary(target.checked, server.serverId)}
          />
        </span>
      </label>
      {server.serverId === currentServerId ? (
        <p className={styles.current}>{texts.currentServer}</p>
      ) : (
        <LauncherPlayButton
          className={styles.choose}
          isLoading={isSelecting}
          onPressed={() => void bloc.select(server)}
        >
          {texts.chooseServer}
        </LauncherPlayButton>
      )}
    </section>
  );
}

/**
 * Drawn once a username is known, though other facts may still be absent; level, cash and cars
 * then count as 0. The house is shown as a number, 0 without a houseId and 1 with any other value,
 * so a houseId of 0 counts as a house too.
 */
function Facts({ character }: { character: ServerCharacterEntity }) {
  const texts = useLocalizations();
  return (
    <div className={styles.facts}>
      <h2>{texts.characterOnServer}</h2>
      <Fact label={texts.name} value={character.username} className={styles.name} />
      <Fact label={texts.level} value={character.level ?? 0} />
      <h2>{texts.property}</h2>
      <Fact
        label={texts.reals}
        value={`R$ ${IntExtension.separated(character.cash ?? 0)}`}
        className={styles.cash}
      />
      <Fact label={texts.realEstate} value={character.houseId === undefined ? 0 : 1} />
      <Fact label={texts.auto} value={character.carsCount ?? 0} />
    </div>
  );
}

/**
 * The value is isolated and set left to right, so that a name or an amount such as "R$ 1" keeps
 * its order inside a label written from right to left.
 */
function Fact(props: { label: string; value: string | number | undefined; className?: string }) {
  return (
    <p className={props.className}>
      {props.label}: <bdi dir="ltr">{props.value}</bdi>
    </p>
  );
}
