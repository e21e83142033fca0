/*
 * Runs the phone's page from its opening to its end. A tile's event switches the screen inside the
 * phone, opens another screen, or picks an exit, which turns the phone on its side and then hands
 * over through finish. A plain close goes through navigation instead, and the leaving state that
 * follows plays the closing. The hasExit ref and the page's phase keep the two ways out from
 * crossing.
 */
import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useBlocEvents } from '#core/bloc/bloc-listeners.ts';
import { useBloc, useReadBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { AppRoute } from '#core/routing/app-route.ts';
import { loadAhead } from '#core/routing/lazy-page.ts';
import { useIsLeaving, usePage } from '#core/routing/router-hooks.ts';
import type { StackRouter } from '#core/routing/stack-router.ts';
import { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { ScreenAddress } from '#game/core/navigation/screen-address.ts';
import { ScreenRouteMapper } from '#game/core/navigation/screen-route-mapper.ts';
import { settingsRoute } from '#game/features/settings-menu/settings-routes.ts';
import { walletChipsInfoRoute } from '../menu-routes.ts';
import { MenuPhoneCubit } from './blocs/menu-phone-cubit.ts';
import { MenuPhoneScreenCubit } from './blocs/menu-phone-screen-cubit.ts';
import { MenuSectionsCubit } from './blocs/menu-sections-cubit.ts';
import { MenuWalletCubit } from './blocs/menu-wallet-cubit.ts';
import { externalOpen, phoneClose, phoneOpen, play } from './phone-motion.ts';

type Exit = 'shop' | 'velnoPass' | 'settings' | 'inventory';

/** Their code arrives during the turn, so that no gap opens when the phone vanishes. */
function fetchPagesOf(exit: Exit, { routes }: StackRouter): void {
  let route: AppRoute | undefined =
    exit === 'settings'
      ? settingsRoute
      : routes.find(({ name }) => ScreenRouteMapper.screenIdOfRouteName(name) === exit);
  // Goes from the found route down through its initial children, since those are shown with it. If
  // no route matches the exit, nothing is loaded.
  for (; route; route = route.routes.find(({ initial }) => initial)) void loadAhead([route]);
}

/** How the phone comes, where its tiles lead, and how it goes. Gives the elements that it moves. */
export function usePhoneLife() {
  const texts = useLocalizations();
  const read = useReadBloc();
  const page = usePage();
  const isLeaving = useIsLeaving();
  const phone = useBloc(MenuPhoneCubit);
  const navigation = useBloc(GameNavigationCubit);
  const sections = useBloc(MenuSectionsCubit);
  const wallet = useBloc(MenuWalletCubit);
  const body = useRef<HTMLDivElement>(null);
  const screen = useRef<HTMLDivElement>(null);
  const opening = useRef<Animation>(null);
  const [exit, setExit] = useState<Exit>();
  // Known at once: the close that follows a destination comes before the next render.
  const hasExit = useRef(false);
  const showsChipsInfo = useRef(false);

  useLayoutEffect(() => {
    opening.current = play(body.current, phoneOpen, 'body');
    return () => phone.markGone();
  }, [phone]);

  useLayoutEffect(() => {
    if (!isLeaving) return;
    phone.markLeaving();
    // After a turn there is nothing to close, as the phone is already hidden.
    if (hasExit.current || !opening.current) return;
    // A phone that has fully opened plays the closing. One caught while opening runs the opening
    // backwards from where it is, which avoids a jump.
    if (opening.current.playState === 'finished') play(body.current, phoneClose, 'body');
    else opening.current.playbackRate = -1;
  }, [phone, isLeaving]);

  // An effect event reads the latest exit and page when the animation ends, without becoming a
  // dependency that would restart the turn.
  const finish = useEffectEvent(() => {
    if (page.phase === 'leaving') return;
    // Another screen may have come on top during the turn. The phone is then closed without
    // opening the shop, the pass or the settings over it.
    const isOnTop = navigation.state.stack.top.screenId === 'phone';
    // These two are screens of the navigation stack and take the phone's place in one step.
    // Settings is a route, pushed after the phone's close.
    if (isOnTop && (exit === 'shop' || exit === 'velnoPass')) {
      return navigation.replaceTopScreen(new ScreenAddress(exit));
    }
    navigation.closeScreen('phone');
    if (isOnTop && exit === 'settings') void page.router.push(settingsRoute);
  });

  useLayoutEffect(() => {
    if (!exit || isLeaving) return;
    const content = play(screen.current, externalOpen, 'content');
    const turn = play(body.current, externalOpen, exit === 'inventory' ? 'coveredBody' : 'body');
    turn.onfinish = () => finish();
    // With null keyframes this moves nothing and serves as a timer of about 404 ms, up to the
    // moment when the covered body starts to fade.
    const cover = body.current?.animate(
      null,
      externalOpen.duration * externalOpen.markers.coverStart,
    );
    if (cover && exit === 'inventory') {
      // If the client can't be told, the phone closes right here instead of at the end of the
      // turn. Once the page is leaving, finish returns early, so the turn's own end doesn't close
      // it again.
      cover.onfinish = async () => (await sections.confirmDeferredClientClick()) || finish();
    }
    return () => {
      for (const animation of [content, turn, cover]) animation?.cancel();
    };
  }, [exit, isLeaving, sections]);

  function close() {
    if (!hasExit.current && page.phase !== 'leaving') navigation.closeScreen('phone');
  }

  useBlocEvents(MenuSectionsCubit, (event) => {
    if (event.kind === 'blockedByTutorial') {
      return read(ActionLabelCubit).showFromLauncher(
        5,
        'info',
        texts.hardTutorialActionUnavailable,
      );
    }
    if (event.kind !== 'open') return close();
    if (hasExit.current || page.phase === 'leaving') return;
    // Neither vehicles nor the players list counts as an exit, so a closeMenu that follows still
    // closes the phone.
    if (event.destination === 'vehicles') return read(MenuPhoneScreenCubit).showVehicles();
    if (event.destination === 'playersList') return navigation.openScreen('players');
    // Set before the close that may follow, and before any second tile, both of which it holds
    // off.
    hasExit.current = true;
    setExit(event.destination);
    fetchPagesOf(event.destination, page.router);
  });

  useBlocEvents(MenuWalletCubit, async (event) => {
    if (event === 'closeMenu') return close();
    // One dialog at a time: requests that arrive while it is open are dropped.
    if (showsChipsInfo.current) return;
    showsChipsInfo.current = true;
    const wantsCasino = await page.router.push(walletChipsInfoRoute);
    showsChipsInfo.current = false;
    if (wantsCasino) await wallet.onChipsInfoGoToCasino();
  });

  // After its turn the phone doesn't close: its destination takes over.
  return { body, screen, isHidden: isLeaving && exit !== undefined };
}
