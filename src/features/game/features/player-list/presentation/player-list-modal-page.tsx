/*
 * Shows the client's players in a dialog with a search field above a table. Typing changes the
 * query in the cubit, and the table gets the rows already filtered by it. A tap on a row sends
 * that player's id to the client.
 */
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { ColorUtil } from '#core/color/color-util.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { AppDialogScaffold } from '#shared/widgets/app-dialog/app-dialog-scaffold.tsx';
import { AppDialogSearchField } from '#shared/widgets/app-dialog/app-dialog-search-field.tsx';
import { AppDialogTable } from '#shared/widgets/app-dialog/app-dialog-table.tsx';
import { foundPlayers, PlayerListCubit } from './player-list-cubit.ts';

/**
 * The default export is what the lazy import of the route picks up.
 */
export default function PlayerListModalPage() {
  const texts = useLocalizations();
  const navigation = useBloc(GameNavigationCubit);
  return (
    <BlocProvider blocs={[PlayerListCubit]}>
      <AppDialogScaffold
        title={texts.playersList}
        size="large"
        height={936}
        onClose={() => navigation.closeScreen('players')}
      >
        <Players />
      </AppDialogScaffold>
    </BlocProvider>
  );
}

/**
 * Kept apart from the page because the cubit can be read only below the provider that the page
 * renders.
 */
function Players() {
  const texts = useLocalizations();
  const cubit = useBloc(PlayerListCubit);
  // A tapped row's index refers to this filtered list: if a search leaves Anna and Dan, index 1 is
  // Dan, wherever he stands in the full one.
  const players = useBlocState(PlayerListCubit, foundPlayers);
  return (
    <>
      <AppDialogSearchField
        placeholder={texts.searchPlayer}
        onChanged={(query) => cubit.searchPlayers(query)}
      />
      <AppDialogTable
        rows={players}
        columns={[
          { header: texts.id, flex: 144, text: ({ id }) => String(id) },
          {
            header: texts.nickname,
            flex: 568,
            text: ({ nickname }) => nickname,
            color: ({ color }) => ColorUtil.getOpaqueColor(color),
          },
          { header: texts.level, flex: 352, text: ({ level }) => String(level) },
          { header: texts.ping, flex: 224, text: ({ ping }) => String(ping) },
        ]}
        onRowTap={(index) => players[index] && cubit.onClick(players[index].id)}
      />
    </>
  );
}
