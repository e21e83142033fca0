/*
 * Puts the wheel's room together and hides the wheel until its pictures are loaded. The sectors
 * come from the cubit and feed both the preloading and the wheel, which plays the cubit's events
 * and reports when it has stopped. The prize that follows is shown as a notice for currencies or
 * as a reveal page for anything else. The wheel stays mounted while hidden, so it doesn't miss an
 * event.
 */
import { useEffect, useState } from 'react';
import { useBlocEvents } from '#core/bloc/bloc-listeners.ts';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { AppImageProviderFactory } from '#core/image/app-image-provider-factory.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { useRouter } from '#core/routing/router-hooks.ts';
import { useNotice } from '#shared/widgets/notifications/use-notice.ts';
import { OverlayTitle } from '#shared/widgets/overlay-scaffold/overlay-title.tsx';
import { casinoModalRoutes } from '../../casino-modal-routes.ts';
import { type CasinoWin, CasinoWinNotice } from '../../core/presentation/casino-notices.tsx';
import { CasinoRoom } from '../../core/presentation/casino-room.tsx';
import { CasinoTopBar } from '../../core/presentation/casino-top-bar.tsx';
import { isCurrency, type WheelItemEntity } from '../domain/wheel-entities.ts';
import { CasinoWheelCubit } from './casino-wheel-cubit.ts';
import styles from './casino-wheel-page.module.css';
import { currencyIcons, SpinningWheel, wheelPicture } from './spinning-wheel.tsx';
import { WheelControls } from './wheel-controls.tsx';

export default function CasinoWheelPage({ pop }: { pop: Pop }) {
  const { fortuneWheelTitle } = useLocalizations();
  const cubit = useBloc(CasinoWheelCubit);
  // Without a state there are no sectors, which keeps the page loading.
  const sectors = useBlocState(CasinoWheelCubit, (data) => data?.sectors ?? []);
  const isReady = usePreloaded(sectors);
  const title = <OverlayTitle onHelp={() => cubit.onInfoTap()}>{fortuneWheelTitle}</OverlayTitle>;
  return (
    <CasinoRoom
      background="assets/images/casino/casino_wheel_bg.webp"
      topBar={<CasinoTopBar title={title} onClose={pop} />}
      game={
        // Only hidden while it loads: a result that comes meanwhile must still be played out.
        <div className={isReady ? styles.wheel : styles.hidden}>
          <SpinningWheel
            sectors={sectors}
            events={cubit.eventStream}
            onSpinComplete={() => cubit.onSpinComplete()}
          />
        </div>
      }
      controls={isReady && <WheelControls />}
      isLoading={!isReady}
    >
      <Notices />
    </CasinoRoom>
  );
}

/** Whether the first sectors' pictures have come, or ten seconds have passed without them. */
function usePreloaded(sectors: readonly WheelItemEntity[]): boolean {
  // Never goes back to false, so sectors that change later don't hide the wheel again.
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    // The ten seconds don't start on an empty list; the page goes on loading until the first
    // sectors arrive.
    if (sectors.length === 0) return;
    const images = getIt.get(AppImageProviderFactory);
    const prizes = sectors.map(({ rewardType, iconUrl }) =>
      isCurrency(rewardType)
        ? images.precache(currencyIcons[rewardType])
        : images.precache(iconUrl, 160),
    );
    // A new list clears this limit and starts another. The pictures of the earlier list are not
    // called off and may still make the page ready.
    const limit = setTimeout(() => setReady(true), 10_000);
    // Waits for each picture to load or fail, so a broken one doesn't hold the page back until the
    // limit.
    void Promise.allSettled([images.precache(wheelPicture, 1536), ...prizes]).then(() =>
      setReady(true),
    );
    return () => clearTimeout(limit);
  }, [sectors]);
  return isReady;
}

/**
 * Names of the texts, not the texts themselves. The constant assertion keeps them literal, so they
 * can index the localizations.
 */
const currencyLabels = {
  chips: 'casinoWheelWinChipsLabel',
  reals: 'casinoWheelWinRealsLabel',
  velnocoins: 'casinoWheelWinVelnoCoinsLabel',
} as const;

function Notices() {
  const texts = useLocalizations();
  const cubit = useBloc(CasinoWheelCubit);
  const router = useRouter();
  const [win, showWin] = useNotice<CasinoWin>();
  useBlocEvents(CasinoWheelCubit, (event) => {
    const { rewardReveal, wheelInfo } = casinoModalRoutes;
    // The tap that closes the reveal is noted once the push settles. A quick tap on the spin
    // button right after it is then still taken as impatience.
    if (event.kind === 'reward')
      void router.push(rewardReveal, { reward: event.reward }).then(() => cubit.noteTap());
    // Two quick taps get two answers.
    if (event.kind === 'info' && router.top?.name !== wheelInfo.name)
      void router.push(wheelInfo, { info: event.info });
    // Spin events are left to the wheel itself, and rewards and info have had their pages opened
    // above.
    if (event.kind !== 'currencyWin') return;
    showWin({
      icon: currencyIcons[event.currency],
      title: texts.casinoWheelYouWonTitle,
      subtitle: `${IntExtension.separated(event.amount)} ${texts[currencyLabels[event.currency]]}`,
    });
  });
  return <CasinoWinNotice win={win} bottom={96} />;
}
