/*
 * Frames the shop with its title, currency, tabs and background, and shows one section at a time
 * inside. The current section is local state of the wrapper: tabs and ShopCubit's events both set
 * it, and the route, help button, currency and background all follow from it. Sections other than
 * the main one get their route from `guestSections`. Closing goes through the cubits and not
 * through the router.
 */
import { useEffect, useMemo, useState } from 'react';
import { useBlocEvents } from '#core/bloc/bloc-listeners.ts';
import { useBloc, useBlocState, useReadBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { appRoute, to } from '#core/routing/app-route.ts';
import { useNestedRouter, useRouter } from '#core/routing/router-hooks.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import type { ShopSection } from '#game/core/catalogue/shop.ts';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { GameScreenBackground } from '#shared/widgets/backgrounds/game-screen-background.tsx';
import { NotificationBadge } from '#shared/widgets/notifications/notification-badge.tsx';
import { OverlayNavBar } from '#shared/widgets/overlay-scaffold/overlay-nav-bar.tsx';
import { OverlayNavTab } from '#shared/widgets/overlay-scaffold/overlay-nav-tab.tsx';
import { OverlayScaffold } from '#shared/widgets/overlay-scaffold/overlay-scaffold.tsx';
import { OverlayTitle } from '#shared/widgets/overlay-scaffold/overlay-title.tsx';
import { OverlayTopBar } from '#shared/widgets/overlay-scaffold/overlay-top-bar.tsx';
import { TutorialAnchorTarget } from '#shared/widgets/tutorial/tutorial-anchor-target.tsx';
import { pendingCasesTabExit } from '../../domain/cases-tab-exit.ts';
import { backgroundOf } from '../../domain/shop-selection.ts';
import { ShopBadgesCubit } from '../blocs/shop-badges-cubit.ts';
import { ShopCubit } from '../blocs/shop-cubit.ts';
import { loadedOf } from '../blocs/shop-state.ts';
import { guestSections, shopPromotions } from '../shop-guests.ts';
import { reading, useLateReadings } from '../use-readings.ts';
import { whenIdle } from '../when-idle.ts';
import { ShopCurrency } from '../widgets/shop-currency.tsx';
import { ShopMainPageWrapper } from './shop-main-page.tsx';
import styles from './shop-pages.module.css';

const mainRoute = appRoute('ShopMainRouteWrapper', ShopMainPageWrapper, {
  trackInAnalytics: false,
});

/**
 * Made once for the module, so the hook is given the same array on every render.
 */
const badges = [reading(ShopBadgesCubit, (state) => state)];

/** The bars of the shop, around one of its sections. */
export function ShopContentPageWrapper() {
  const texts = useLocalizations();
  const read = useReadBloc();
  const shop = useBloc(ShopCubit);
  const router = useRouter();
  const sections = useNestedRouter(() => [
    mainRoute,
    ...Object.values(guestSections).map(({ route }) => route),
  ]);
  // The cubit's last address section counts only for the first render, with 'main' when there is
  // none; from then on tabs and events decide.
  const [section, setSection] = useState(shop.lastAddressSection ?? 'main');
  useBlocEvents(ShopCubit, setSection);
  // Promotions hear of the opening only once the browser is idle, which leaves the first frames to
  // the page itself. Leaving before that cancels the callback, and then they are not told at all.
  useEffect(() => {
    const idle = whenIdle(() => {
      for (const promotion of shopPromotions) promotion.onShopOpened(read);
    });
    return () => cancelIdleCallback(idle);
  }, [read]);

  // A section without a guest entry leaves this undefined, which selects the main route below and
  // takes the help handler out of the title.
  const guest = guestSections[section];
  const pages = useMemo(() => [to(guest?.route ?? mainRoute)], [guest]);
  // The reset of the selection is requested first, while the shop is still open, and then the
  // screen is closed.
  const close = () => {
    shop.requestResetSelectionOnClose();
    read(GameNavigationCubit).closeScreen('shop');
  };
  const title = (
    <OverlayTitle onHelp={guest?.openHelp && (() => guest.openHelp?.(router))}>
      {texts.store}
    </OverlayTitle>
  );
  return (
    <>
      <ShopBackground section={section} />
      <OverlayScaffold
        topBar={
          <OverlayTopBar title={title} onClose={close}>
            <ShopCurrency section={section} />
          </OverlayTopBar>
        }
        tabBar={<ShopNavBar section={section} onSelect={setSection} />}
      >
        <RouterOutlet router={sections} pages={pages} />
      </OverlayScaffold>
    </>
  );
}

/** The catalogue's shelves have stages of their own; the other sections show the shop's. */
function ShopBackground({ section }: { section: ShopSection }) {
  // There is no URL until the shop is loaded. After that the main section follows the current
  // navigation, so its picture can change with the selection, while the other sections take one
  // picture from the shop as a whole.
  const url = useBlocState(ShopCubit, (state) => {
    const loaded = loadedOf(state);
    return section === 'main'
      ? loaded?.navigation.backgroundImageUrl
      : loaded && backgroundOf(loaded.shop);
  });
  const standard = <GameScreenBackground />;
  return (
    <AppImage
      src={url}
      className={styles.background}
      // Where the chosen product stands, on a screen of any shape.
      alignment={section === 'main' ? '68%' : undefined}
      priority="high"
      targetSize={2560}
      placeholder={standard}
      placeholderDelay={0}
      fallback={standard}
    />
  );
}

function ShopNavBar(props: { section: ShopSection; onSelect: (section: ShopSection) => void }) {
  const texts = useLocalizations();
  const [news] = useLateReadings(badges);
  // A refresh keeps the status at 'loaded' and only raises `isRefreshing`, so the tabs stay usable
  // during it. In the first load and after a failure they get no press handler.
  const isLoaded = useBlocState(ShopCubit, ({ status }) => status === 'loaded');

  // Called as a plain function and not rendered as a component: a component defined in here would
  // be a new type on each render, and React would mount its tab anew every time.
  function tab(section: ShopSection, label: string) {
    const select = () => {
      // Notes where the player goes on leaving the cases: 'shop' for the main tab, otherwise the
      // section's own name, such as 'storage'. It is set before `onSelect`, so the value is in
      // place by the time the section changes.
      if (props.section === 'cases' && section !== 'cases') {
        pendingCasesTabExit.set(section === 'main' ? 'shop' : section);
      }
      props.onSelect(section);
    };
    return (
      <NotificationBadge isVisible={news?.[section] === true} top={16} right={16}>
        <OverlayNavTab
          isSelected={section === props.section}
          onPressed={isLoaded ? select : undefined}
        >
          {label}
        </OverlayNavTab>
      </NotificationBadge>
    );
  }

  return (
    <OverlayNavBar>
      {tab('main', texts.shopNavMain)}
      <TutorialAnchorTarget anchor="shopCasesTab">
        {tab('cases', texts.shopNavCases)}
      </TutorialAnchorTarget>
      <TutorialAnchorTarget anchor="shopStorageTab">
        {tab('storage', texts.shopNavStorage)}
      </TutorialAnchorTarget>
    </OverlayNavBar>
  );
}
