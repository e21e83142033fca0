/*
 * Listens to the announcements of a duel or a race and turns each into a banner or an action
 * label. Banners are written to the interactor behind EventNotificationsCubit, whose stream brings
 * them back to the overlay as state. The last result is remembered between events, because a later
 * reset may need to name it.
 */
import { useRef } from 'react';
import { useBlocEvents } from '#core/bloc/bloc-listeners.ts';
import { useBloc } from '#core/bloc/bloc-provider.tsx';
import type { ClassToken } from '#core/di/locator.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import { HalloweenActionLabel } from '#game/features/halloween/presentation/halloween-action-label.ts';
import { marked } from '#shared/widgets/text/styled-pattern.ts';
import type { EventNotification } from '../domain/event-notifications-interactor.ts';
import type { MatchAnnouncement } from '../domain/match-announcement.ts';
import { type DarkDuelCubit, EventNotificationsCubit, type HellRaceCubit } from './match-cubits.ts';

/** Turns what happens in a match into banners and labels. */
export function useAnnouncer(match: ClassToken<DarkDuelCubit | HellRaceCubit>): void {
  const { banners } = useBloc(EventNotificationsCubit);
  const labels = useBloc(ActionLabelCubit);
  const texts = useLocalizations();
  // A ref outlives re-renders and does not cause one when it changes.
  const result = useRef<EventNotification>(undefined);

  const label = (text: string) => HalloweenActionLabel.show(labels, text);
  // The very object given to show is stored, so the reset can hand the same one to clear.
  const showResult = (title: string, isBest: boolean) => {
    result.current = { title, tone: isBest ? 'gold' : 'purple', celebrate: true };
    banners.show(result.current);
  };

  useBlocEvents<MatchAnnouncement>(match, (event) => {
    switch (event.kind) {
      case 'countdown':
        return banners.show({ seconds: event.seconds });
      case 'fight':
        return banners.show({
          title: texts.darkDuelFight,
          icon: 'duel',
          description: texts.darkDuelFightDescription,
        });
      case 'combat': {
        const name = marked(event.playerName);
        return label(
          event.isLocalKiller ? texts.darkDuelYouKilled(name) : texts.darkDuelYouWereKilled(name),
        );
      }
      case 'weaponReceived':
        return label(texts.darkDuelWeaponReceived(event.weaponName, event.ammo));
      // A won duel gets a gold banner and a lost one purple; both celebrate.
      case 'duelResult':
        return showResult(event.won ? texts.darkDuelVictory : texts.darkDuelMatchOver, event.won);
      case 'start':
        return banners.show({ title: texts.hellRaceStart });
      case 'eliminationStart':
        return banners.show({ title: texts.hellRaceElimination });
      case 'eliminated':
        return label(texts.hellRaceEliminated);
      // Only first place is gold; place 2 and below get purple.
      case 'finish':
        return showResult(texts.hellRaceFinish, event.place === 1);
      // With keepResultBanner set, clear receives the stored result; without it, or when no result
      // was shown, it receives undefined. The label is hidden in both cases. A kept result stays
      // stored until the next result replaces it or a reset without the flag drops it.
      case 'reset':
        if (!event.keepResultBanner) result.current = undefined;
        HalloweenActionLabel.hide(labels);
        return banners.clear(result.current);
    }
  });
}
