/*
 * Declares the settings route with a nested route for each section. The pages are imported on
 * demand, so declaring the routes doesn't load them.
 */
import { appRoute, type RouteOptions } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';
import { fade } from '#core/routing/route-transition.ts';

/**
 * A type-only import: it is erased at run time, yet a misspelt page name fails to compile.
 */
type SectionPage = keyof typeof import('./presentation/settings-section-pages.tsx');

/**
 * The sections share one module, so opening the first loads the code of them all. The chosen
 * export is handed over as `default`, the shape of a lazily loaded page module.
 */
const section = (name: string, page: SectionPage, options?: RouteOptions) =>
  appRoute(
    name,
    lazy<object>(async () => ({
      default: (await import('./presentation/settings-section-pages.tsx'))[page],
    })),
    options,
  );

/** In the order of the list of sections. */
export const sectionRoutes = {
  account: section('SettingsAccountRoute', 'SettingsAccountPage'),
  controls: section('SettingsControlsRoute', 'SettingsControlsPage', { initial: true }),
  game: section('SettingsGameRoute', 'SettingsGamePage'),
  audio: section('SettingsAudioRoute', 'SettingsAudioPage'),
  display: section('SettingsDisplayRoute', 'SettingsDisplayPage'),
};

/** Any page of the game opens the settings with `useRouter().push(settingsRoute)`. */
export const settingsRoute = appRoute(
  'SettingsRoute',
  lazy<object>(() => import('./presentation/settings-page.tsx')),
  { transition: fade(100), trackInAnalytics: false, routes: sectionRoutes },
);
