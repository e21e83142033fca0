/*
 * Shows the servers of one country next to the details of the highlighted one, with
 * ChooseServerBloc created for this page. Taps go to the bloc, and the page redraws from its
 * state. Results come back as events: a finished choice closes the flow, and an error opens a
 * modal on top of it.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { useBlocEvents } from '#core/bloc/bloc-listeners.ts';
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { useRouter } from '#core/routing/router-hooks.ts';
import { AppIcon } from '#shared/widgets/app-icon.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { AppButton } from '#shared/widgets/buttons/app-button.tsx';
import { CountryFlag } from '#shared/widgets/country-flag/country-flag.tsx';
import { DirectionalDropdown } from '#shared/widgets/dropdown/directional-dropdown.tsx';
import { GradientCircularProgress } from '#shared/widgets/loading/gradient-circular-progress.tsx';
import { OverlaySafeArea } from '#shared/widgets/overlay-scaffold/overlay-safe-area.tsx';
import { ScrollEdgeFade } from '#shared/widgets/scroll/scroll-edge-fade.tsx';
import { ChooseServerBloc, listedServers } from './choose-server-bloc.ts';
import styles from './choose-server-page.module.css';
import { chooseServerErrorRoute } from './choose-server-routes.ts';
import { PlayerCard } from './player-card.tsx';
import { ServerCard } from './server-card.tsx';

/**
 * Declared outside the component so that BlocProvider gets the same array on each render.
 */
const blocs = [ChooseServerBloc];

export default function ChooseServerPage() {
  return (
    <BlocProvider blocs={blocs}>
      <AppResponsiveWrapper>
        <ChooseServer />
      </AppResponsiveWrapper>
    </BlocProvider>
  );
}

/**
 * Kept apart from the page because its hooks look for the bloc in a provider above them, and the
 * page itself is what renders that provider.
 */
function ChooseServer() {
  const bloc = useBloc(ChooseServerBloc);
  const state = useBlocState(ChooseServerBloc);
  const router = useRouter();
  const texts = useLocalizations();
  // Looked up afresh on each render, because a ping or a refresh replaces the server objects. The
  // cards compare with === and can do so since both sides come from the same state.servers.
  const selected = state.servers.find(({ serverId }) => serverId === state.selectedServerId);
  // What is not 'chosen' is an AppError, by the event type of the bloc. The error route belongs to
  // this flow and is pushed on its own router, while leaving is asked of the host, which takes the
  // whole flow away.
  useBlocEvents(ChooseServerBloc, (event) => {
    if (event === 'chosen') router.host?.pop();
    else void router.push(chooseServerErrorRoute, { error: event });
  });
  // Leaves in the same way as a finished choice, but logs the tap first.
  function back() {
    bloc.logEvent(AnalyticsEventType.buttonTapBack);
    router.host?.pop();
  }
  // The drop-down's key joins the country codes, such as "bra,usa". When a refresh changes that
  // set, React mounts it anew and it takes initialValue again; a choice by the player leaves the
  // key alone. The spinner stands for an empty list without an error, so a successful start with
  // no servers keeps it until a refresh brings some. After an error the columns are drawn even
  // when empty.
  return (
    <OverlaySafeArea className={styles.screen} minInset={80}>
      <header className={styles.header}>
        <AppButton
          className={styles.back}
          aria-label={texts.shopPurchaseCloseButton}
          onPressed={back}
        >
          <AppIcon src="assets/svg/ic_back.svg" size={64} />
        </AppButton>
        <h1 className={styles.title}>{texts.serverSelection}</h1>
        {state.availableCountries.length > 0 && (
          <DirectionalDropdown
            // A refresh can take the chosen country away.
            key={state.availableCountries.map(({ alpha3 }) => alpha3).join()}
            initialValue={state.selectedCountry}
            onChanged={(country) => bloc.changeCountry(country)}
            items={state.availableCountries.map((country) => ({
              value: country,
              child: (
                <span className={styles.country} lang="en">
                  <CountryFlag code={country.alpha2} height={44} />
                  {country.name}
                </span>
              ),
            }))}
          />
        )}
      </header>
      {state.requestState !== 'error' && state.servers.length === 0 ? (
        <div className={styles.loading}>
          <GradientCircularProgress />
          <p>{texts.serverListLoading}</p>
        </div>
      ) : (
        <main className={styles.columns}>
          <ScrollEdgeFade className={styles.list}>
            {listedServers(state).map((server) => (
              <ServerCard
                key={server.serverId}
                server={server}
                character={state.characters[server.serverId]}
                isSelected={server === selected}
                onPressed={() => bloc.highlight(server)}
              />
            ))}
          </ScrollEdgeFade>
          {selected && <PlayerCard server={selected} />}
        </main>
      )}
    </OverlaySafeArea>
  );
}
