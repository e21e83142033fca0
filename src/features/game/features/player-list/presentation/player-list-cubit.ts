/*
 * Joins the client's player list with the text of the search, and passes row taps on to the
 * client. The state keeps the full list and foundPlayers filters it, so a shorter query brings
 * rows back.
 */
import { map } from 'rxjs';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { PlayerListService } from '../data/player-list-service.ts';
import type { PlayerListEntity, PlayerListInteractor } from '../domain/player-list-interactor.ts';

interface PlayerListState {
  readonly loadedPlayers: readonly PlayerListEntity[];
  readonly searchQuery: string;
}

/** Not kept in the state: the rows come one by one, and only those of a frame are searched. */
export function foundPlayers({ loadedPlayers, searchQuery }: PlayerListState) {
  // Case is ignored on both sides, and an empty query matches each nickname.
  const query = searchQuery.toLowerCase();
  return loadedPlayers.filter(({ nickname }) => nickname.toLowerCase().includes(query));
}

export class PlayerListCubit extends BaseBloc<PlayerListState> {
  constructor(
    list: PlayerListInteractor,
    private readonly service: PlayerListService,
  ) {
    super({ loadedPlayers: [], searchQuery: '' });
    // The query is read from the state at each emission, so players who arrive during a search
    // don't reset it.
    this.mirror(
      list.playersStream.pipe(map((loadedPlayers) => ({ ...this.state, loadedPlayers }))),
      'players',
    );
    service.onOpen();
  }

  searchPlayers(searchQuery: string): void {
    this.change({ searchQuery });
  }

  onClick(id: number): void {
    this.service.onClick(id);
  }
}
