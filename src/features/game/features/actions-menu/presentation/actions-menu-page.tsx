/*
 * Shows the menu as a grid of tiles, a settings button and a row of links, all built from two
 * constant tables. A tile either runs a client command and then closes the menu, or opens the
 * player list; the links go to TermsInteractor and the settings button to the router. While the
 * screen is open and not on its way out, usePause asks for the game's pause. Opening and closing
 * go through GameNavigationCubit, whose stack also decides whether the pause is asked for.
 */
import { useEffect } from 'react';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { useIsLeaving, useRouter } from '#core/routing/router-hooks.ts';
import { TermsInteractor } from '#core/server-config/terms-interactor.ts';
import { CommandService } from '#game/core/command/command-service.ts';
import { ActionsMenuService } from '#game/core/navigation/actions-menu-service.ts';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { settingsRoute } from '#game/features/settings-menu/settings-routes.ts';
import { AppIcon } from '#shared/widgets/app-icon.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import styles from './actions-menu-page.module.css';

/** The label, the picture and the client's command; the player list is the application's own. */
const items = [
  ['store', 'assets/svg/ic_menu_shop.svg', 'donate'],
  ['inventory', 'assets/svg/menu_inventory.svg', 'inv'],
  ['navigator', 'assets/svg/menu_navigator.svg', 'gps'],
  ['animations', 'assets/svg/menu_animation.svg', 'anim'],
  ['family', 'assets/svg/menu_family.svg', 'fammenu'],
  ['playersList', 'assets/svg/menu_player_list.svg', undefined],
  ['report', 'assets/svg/menu_report.svg', 'report'],
  ['promocode', 'assets/svg/menu_promocode.svg', 'promo'],
] as const;

/**
 * Label first, then the key that TermsInteractor opens. The two can differ, as in termsOfService
 * and termsOfUse; "as const" keeps the labels literal, so that texts[label] is checked by the
 * compiler.
 */
const links = [
  ['support', 'support'],
  ['privacyPolicy', 'privacyPolicy'],
  ['termsOfService', 'termsOfUse'],
  ['removeAccount', 'deleteAccount'],
] as const;

/** The classic HUD's menu of quick actions. The game pauses under it. */
export default function ActionsMenuPage() {
  const texts = useLocalizations();
  const navigation = useBloc(GameNavigationCubit);
  const router = useRouter();
  usePause();

  // Handles a tile's press. With 'inv' it calls the command and closes the menu; without a
  // command, as for playersList, it opens 'players' and leaves 'actions' to the navigation.
  async function choose(command?: string) {
    if (!command) return navigation.openScreen('players');
    // The menu closes only after the command has gone through: if the call rejects, the next line
    // isn't reached and the menu stays open.
    await getIt.get(CommandService).call(command);
    navigation.closeScreen('actions');
  }

  return (
    <AppResponsiveWrapper>
      <div className={styles.page}>
        <header className={styles.header}>
          <h1>{texts.actions}</h1>
          <BaseButton
            aria-label={texts.shopPurchaseCloseButton}
            onPressed={() => navigation.closeScreen('actions')}
          >
            <AppIcon src="assets/svg/actions_menu_close.svg" size={104} />
          </BaseButton>
        </header>
        <div className={styles.grid}>
          {items.map(([label, picture, command]) => (
            <BaseButton key={label} className={styles.tile} onPressed={() => choose(command)}>
              <AppImage src={picture} width={112} height={112} />
              <AutoSizeText>{texts[label]}</AutoSizeText>
            </BaseButton>
          ))}
        </div>
        <footer className={styles.footer}>
          <BaseButton className={styles.settings} onPressed={() => void router.push(settingsRoute)}>
            <AppIcon src="assets/svg/actions_menu_settings.svg" size={56} />
            <AutoSizeText>{texts.openSettings}</AutoSizeText>
          </BaseButton>
          <nav className={styles.links}>
            {links.map(([label, terms]) => (
              <BaseButton key={label} onPressed={() => void getIt.get(TermsInteractor).open(terms)}>
                <AutoSizeText lines={2}>{texts[label]}</AutoSizeText>
              </BaseButton>
            ))}
          </nav>
        </footer>
      </div>
    </AppResponsiveWrapper>
  );
}

/** The navigation ends the pause when the screen goes: a page that comes too late begins none. */
function usePause() {
  // The selector gives a boolean rather than the address, so the value changes only when the
  // screen enters or leaves the stack.
  const isOpen = useBlocState(GameNavigationCubit, ({ stack }) => !!stack.addressOf('actions'));
  // The hook stands on the left of && so that it runs on every render; on the right it would be
  // skipped while the screen isn't open, which breaks the rules of hooks.
  const pauses = !useIsLeaving() && isOpen;
  // Runs on mount and when pauses changes, so other renders don't repeat the call. There is no
  // cleanup here, and a change to false sends nothing.
  useEffect(() => {
    if (pauses) void getIt.get(ActionsMenuService).onTogglePause(true);
  }, [pauses]);
}
