/*
 * Lays out the home screen: background, logo, account and social buttons, server choice and play,
 * with a loading overlay above them. Each part reads what it needs from the cubits and sends taps
 * back to them. Logging out and playing run through the main cubit's occupy, so neither can begin
 * during the other. Play first prepares the entry and then hands the result to the navigation
 * cubit.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { LogoutInteractor } from '#core/auth/logout-interactor.ts';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { LocaleController } from '#core/locale/locale-controller.ts';
import { LocalePresentation } from '#core/locale/locale-presentation.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { useRouter } from '#core/routing/router-hooks.ts';
import { chooseServerFlowRoute } from '#features/choose-server/choose-server-routes.ts';
import { NavigationCubit } from '#features/main-flow/navigation-cubit.ts';
import { showToast } from '#platform/device/toast.ts';
import { AppIcon } from '#shared/widgets/app-icon.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { AppButton } from '#shared/widgets/buttons/app-button.tsx';
import { LauncherPlayButton } from '#shared/widgets/buttons/launcher-play-button.tsx';
import { LoadingOverlay } from '#shared/widgets/loading/loading-overlay.tsx';
import { OverlaySafeArea } from '#shared/widgets/overlay-scaffold/overlay-safe-area.tsx';
import { AppTooltip } from '#shared/widgets/tooltip/app-tooltip.tsx';
import { TooltipAnchor } from '#shared/widgets/tooltip/tooltip-anchor.tsx';
import { MainBackground } from './main-background.tsx';
import { MainCubit } from './main-cubit.ts';
import styles from './main-page.module.css';
import { SocialNetworksCubit } from './social-networks-cubit.ts';

/** The launcher's home screen. */
export default function MainPage() {
  // This flag only adds the banner. The play button stays usable, and whether the player gets in
  // is decided by the access check.
  const isMaintenanceEnabled = useBlocState(MainCubit, (state) => state.isMaintenanceEnabled);
  const { maintenanceBanner } = useLocalizations();
  return (
    <AppResponsiveWrapper>
      <main>
        <MainBackground />
        <OverlaySafeArea className={styles.screen}>
          <div className={styles.content}>
            <AppImage
              className={styles.logo}
              src="assets/svg/main_logo.svg"
              alt="Tavermo"
              fit="contain"
            />
            {isMaintenanceEnabled && <p className={styles.maintenance}>{maintenanceBanner}</p>}
            <UidButton />
            <LogoutButton />
            <SocialButtons />
            <div className={styles.entry}>
              <ServerButton />
              <PlayButton />
            </div>
          </div>
        </OverlaySafeArea>
        <Progress />
      </main>
    </AppResponsiveWrapper>
  );
}

function Progress() {
  const status = useBlocState(MainCubit, (state) => state.status);
  const isOccupied = useBlocState(MainCubit, (state) => state.isOccupied);
  const progress = useBlocState(MainCubit, (state) => state.verificationProgress);
  const texts = useLocalizations();
  // An action can be under way while the status is 'ready', for example during the access check or
  // a logout, and the overlay must then stay up.
  if (!isOccupied && (status === 'ready' || status === 'error')) return null;
  // The captions for 'ready' and 'error' are seen only while an action occupies the screen;
  // otherwise the overlay is already gone.
  const captions = {
    ready: texts.loading,
    error: texts.loading,
    checkingServers: texts.accountVerification,
    fetchingCharacter: texts.loading,
    fetchingFileHashes: texts.fetchingFileHashes,
    verifyingGameFiles: texts.fileVerificationProcess,
  };
  // The progress is undefined outside the verification of files, so the overlay then has no
  // fraction to show.
  return <LoadingOverlay progress={progress}>{captions[status]}</LoadingOverlay>;
}

function UidButton() {
  const main = useBloc(MainCubit);
  const uid = useBlocState(MainCubit, (state) => state.uid);
  const texts = useLocalizations();
  function copy() {
    main.logEvent(AnalyticsEventType.buttonTapUuid);
    // The toast waits for the write to succeed, so the player isn't told of a copy that was never
    // made.
    navigator.clipboard.writeText(uid).then(
      () => showToast(texts.uidCopiedToBuffer),
      // The system keeps its clipboard to itself; the number stays on the screen.
      () => {},
    );
  }
  return (
    <AppButton className={styles.uid} onPressed={copy}>
      <AppIcon src="assets/svg/ic_copy.svg" size={34} />
      {`${texts.uid}: ${uid}`}
    </AppButton>
  );
}

function LogoutButton() {
  const main = useBloc(MainCubit);
  const { accountSwitch } = useLocalizations();
  function logOut() {
    main.logEvent(AnalyticsEventType.buttonTapSwitchAccount);
    // It waits for the push service; a game begun meanwhile would lose its session.
    void main.occupy(() => getIt.get(LogoutInteractor).logout());
  }
  return (
    <AppButton className={styles.logout} onPressed={logOut}>
      <AppIcon src="assets/svg/arrow_back.svg" size={56} />
      <span className={styles.line}>{accountSwitch}</span>
    </AppButton>
  );
}

/**
 * The cubit's whole state is the list of networks, so an empty list leaves an empty row. The
 * buttons show just an icon, and the name goes into the label for screen readers.
 */
function SocialButtons() {
  const cubit = useBloc(SocialNetworksCubit);
  return (
    <div className={styles.networks}>
      {useBlocState(SocialNetworksCubit).map((network) => (
        <AppButton
          key={network.key}
          className={styles.network}
          aria-label={network.name}
          onPressed={() => cubit.handleClick(network)}
        >
          <AppIcon src={network.icon} size={40} />
        </AppButton>
      ))}
    </div>
  );
}

/**
 * Opens the choice of server and shows the current one with its player count, such as 120/500.
 * Before a server is known it invites the player to choose, without a count.
 */
function ServerButton() {
  const main = useBloc(MainCubit);
  const server = useBlocState(MainCubit, (state) => state.selectedServer);
  const showsTooltip = useBlocState(MainCubit, (state) => state.showPrimaryServerTooltip);
  const router = useRouter();
  const texts = useLocalizations();
  // One element used twice: in the tooltip's title and, for a main server, beside its name.
  const star = (
    <AppImage src="assets/svg/ic_star.svg" width={34} height={34} alt={texts.mainServer} />
  );
  function choose() {
    main.logEvent(AnalyticsEventType.buttonTapChooseServer);
    // Choosing returns nothing here. The new server arrives through the shared selection, which
    // the main cubit listens to.
    void router.push(chooseServerFlowRoute);
  }
  // The tooltip waits for a server as well as for the flag, since it explains the mark on the
  // server shown below it.
  return (
    <TooltipAnchor
      side="top"
      isVisible={showsTooltip && !!server}
      onDismiss={() => main.dismissPrimaryServerTooltip()}
      tooltip={
        <AppTooltip>
          <div className={styles.hintTitle}>
            {star}
            {texts.mainServer}
          </div>
          <p className={styles.hint}>{texts.primaryServerAutoAssignedTooltip}</p>
        </AppTooltip>
      }
    >
      <AppButton className={styles.server} data-testid="server" onPressed={choose}>
        <span className={styles.name}>
          {server?.isPrimary && star}
          <span className={styles.line}>{server?.name ?? texts.chooseServer}</span>
        </span>
        {server && (
          <span className={styles.players}>{`${server.playersOnline}/${server.maxPlayers}`}</span>
        )}
      </AppButton>
    </TooltipAnchor>
  );
}

/**
 * Without a selected server the button gets no handler, as there would be nothing to enter.
 */
function PlayButton() {
  const main = useBloc(MainCubit);
  const navigation = useBloc(NavigationCubit);
  const hasServer = useBlocState(MainCubit, (state) => !!state.selectedServer);
  const { gameStart } = useLocalizations();
  async function play() {
    // Read at the tap rather than at render, so the access check answers in the language in use at
    // that moment.
    const language = LocalePresentation.backendLanguage(getIt.get(LocaleController).locale);
    // Nothing more is shown from here on a false answer: the cause, if the player needs to know
    // it, is already in the state and brings up its own modal.
    if (!(await main.preparePlay(language))) return;
    // Taken from the cubit after the wait, because values captured at render would date from
    // before the character was fetched and the files were checked.
    const { areFilesReady, selectedServer } = main.state;
    // Awaited so that occupy holds the screen until the navigation step is done too. Without a
    // character areFilesReady is false here, as the file check was skipped.
    await navigation.initializeGameFlow(areFilesReady, selectedServer?.character);
  }
  return (
    <LauncherPlayButton
      className={styles.play}
      data-testid="play"
      onPressed={hasServer ? () => void main.occupy(play) : undefined}
    >
      {gameStart}
      <AppImage src="assets/svg/play_icon.svg" height={56} fit="contain" />
    </LauncherPlayButton>
  );
}
