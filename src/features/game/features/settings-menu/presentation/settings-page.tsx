/*
 * Frames the settings with an exit bar, a section selector and the nested router's current
 * section. Mounting the page shows the menu through the cubit, which tells the client, and leaving
 * it hides the menu again. While the client's button editor is open, the page stays mounted but
 * hidden, and `MultiTouch` is rendered beside it.
 */
import { useLayoutEffect, useSyncExternalStore } from 'react';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { useIsLeaving, useNestedRouter, usePage } from '#core/routing/router-hooks.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import type { StackRouter } from '#core/routing/stack-router.ts';
import { MultiTouch } from '#game/core/touch/multi-touch.tsx';
import { AppIcon } from '#shared/widgets/app-icon.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { ExitButton } from '#shared/widgets/buttons/exit-button.tsx';
import { OverlaySafeArea } from '#shared/widgets/overlay-scaffold/overlay-safe-area.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import type { SettingsSectionEnum } from '../domain/settings-row.ts';
import { sectionRoutes } from '../settings-routes.ts';
import { SettingsMenuCubit } from './settings-menu-cubit.ts';
import styles from './settings-page.module.css';

/**
 * The buttons appear in the order in which `sectionRoutes` declares its keys.
 */
const sections = Object.keys(sectionRoutes) as SettingsSectionEnum[];

export default function SettingsPage() {
  const texts = useLocalizations();
  const { pop } = usePage();
  const router = useNestedRouter();
  const menu = useBloc(SettingsMenuCubit);
  const isVisible = useBlocState(SettingsMenuCubit, (state) => state.isVisible);
  const isLeaving = useIsLeaving();
  // When the page starts to leave, the cleanup of the earlier run calls `hideMenu`, so the client
  // is told at the start of the fade and not at its end. An unmount without that phase runs the
  // same cleanup.
  useLayoutEffect(() => {
    // Without this return, the run caused by `isLeaving` would show the menu again just after the
    // cleanup had hidden it.
    if (isLeaving) return;
    void menu.showMenu();
    return () => void menu.hideMenu();
  }, [menu, isLeaving]);

  // The client's button editor works through an empty page; a page that leaves fades as it was.
  const isShown = isVisible || isLeaving;
  // The content is hidden, not unmounted, so the chosen section is still there after the button
  // editor.
  return (
    <>
      {!isShown && <MultiTouch />}
      <div hidden={!isShown}>
        <AppResponsiveWrapper>
          <OverlaySafeArea className={styles.page} minInset={64}>
            <header className={styles.bar}>
              <ExitButton label="Exit" onPressed={pop} />
              <h1>{texts.settings}</h1>
            </header>
            <SettingsSectionSelector router={router} />
            <main className={styles.section}>
              <RouterOutlet router={router} />
            </main>
          </OverlaySafeArea>
        </AppResponsiveWrapper>
      </div>
    </>
  );
}

/**
 * Keeps no selection of its own but derives it from the nested router. A press replaces the
 * section's route, so the nested stack doesn't grow, and a press on the current section does
 * nothing.
 */
function SettingsSectionSelector({ router }: { router: StackRouter }) {
  const texts = useLocalizations();
  const top = useSyncExternalStore(router.subscribe, () => router.top?.name);
  // With no route on top yet, `controls` is marked, which is also the route declared as initial.
  const selected = sections.find((section) => sectionRoutes[section].name === top) ?? 'controls';
  return (
    <nav className={styles.selector}>
      {sections.map((section) => (
        <BaseButton
          key={section}
          className={styles.item}
          aria-current={section === selected}
          onPressed={() => section !== selected && router.replace(sectionRoutes[section])}
        >
          <AppIcon src={`assets/svg/settings_menu_${section}.svg`} size={72} />
          <AutoSizeText>
            {texts[section === 'account' ? 'settingsAccountSection' : section]}
          </AutoSizeText>
        </BaseButton>
      ))}
    </nav>
  );
}
