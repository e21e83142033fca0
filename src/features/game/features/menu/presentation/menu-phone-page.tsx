/*
 * Builds the phone menu: the provider of its blocs, the body's picture, and on it the header and
 * the screens. usePhoneLife moves the phone as a whole, while PhoneScreens animates the switch
 * between home and vehicles. MenuPhoneScreenCubit drives that switch: a transition state starts a
 * scene, and the scene's end moves the cubit on to a resting state.
 */
import { useLayoutEffect, useRef } from 'react';
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { MenuLevelCubit } from './blocs/menu-level-cubit.ts';
import { MenuPhoneHeaderCubit } from './blocs/menu-phone-header-cubit.ts';
import { MenuPhoneScreenCubit } from './blocs/menu-phone-screen-cubit.ts';
import { MenuSectionsCubit } from './blocs/menu-sections-cubit.ts';
import { MenuWalletCubit } from './blocs/menu-wallet-cubit.ts';
import { MenuPhoneHome } from './menu-phone-home.tsx';
import styles from './menu-phone-page.module.css';
import { phonePicture } from './menu-pictures.ts';
import { PhoneHeader } from './phone-header.tsx';
import { play, screenBack, screenForward } from './phone-motion.ts';
import { PhoneText } from './phone-text.tsx';
import { usePhoneLife } from './use-phone-life.ts';

const blocs = [
  MenuPhoneHeaderCubit,
  MenuLevelCubit,
  MenuSectionsCubit,
  MenuWalletCubit,
  MenuPhoneScreenCubit,
];

export default function MenuPhonePage() {
  return (
    <BlocProvider blocs={blocs}>
      <AppResponsiveWrapper>
        <PhoneShell />
      </AppResponsiveWrapper>
    </BlocProvider>
  );
}

/**
 * A component of its own because usePhoneLife reads blocs that MenuPhonePage provides, so it has
 * to run below the provider.
 */
function PhoneShell() {
  const { body, screen, isHidden } = usePhoneLife();
  if (isHidden) return null;
  return (
    <div ref={body} className={styles.body}>
      <AppImage src={phonePicture} width={880} height={1440} fit="fill" />
      <div ref={screen} className={styles.screen}>
        <PhoneHeader />
        <PhoneScreens />
      </div>
    </div>
  );
}

// The same element in every render, so that a switch of screens doesn't draw it anew.
const homeScreen = <MenuPhoneHome />;

function PhoneScreens() {
  const texts = useLocalizations();
  const screens = useBloc(MenuPhoneScreenCubit);
  const screen = useBlocState(MenuPhoneScreenCubit);
  const home = useRef<HTMLDivElement>(null);
  const garage = useRef<HTMLDivElement>(null);
  const icon = useRef<HTMLDivElement>(null);

  // A layout effect runs before the paint, so the garage, mounted by this same render on the way
  // in, takes the scene's first pose before it is seen.
  useLayoutEffect(() => {
    if (screen === 'home' || screen === 'vehicles') return;
    const isForward = screen === 'openingVehicles';
    const scene = isForward ? screenForward : screenBack;
    const layers = [
      play(home.current, scene, 'home'),
      play(garage.current, scene, 'garage'),
    ] as const;
    // The icon is mounted in openingVehicles alone, and screenBack has no motion for it.
    if (isForward) play(icon.current, screenForward, 'icon');
    // Home's layer serves as the clock for both: its end completes the switch, after 1000 ms
    // forward or 400 ms back.
    layers[0].onfinish = isForward ? screens.completeShowVehicles : screens.completeShowHome;
    // Cancelling drops the held last pose, and the inline opacity takes over: 0 for home under
    // vehicles, 1 otherwise. A cancelled animation fires no finish, so an interrupted switch
    // doesn't complete.
    return () => {
      for (const layer of layers) layer.cancel();
    };
  }, [screen, screens]);

  // Home stays mounted under vehicles and keeps its state; the garage is unmounted at home. During
  // a transition both are inert, so no tile can be tapped halfway.
  return (
    <div className={styles.screens}>
      <div ref={home} inert={screen !== 'home'} style={{ opacity: screen === 'vehicles' ? 0 : 1 }}>
        {homeScreen}
      </div>
      {screen !== 'home' && (
        <div ref={garage} inert={screen !== 'vehicles'} className={styles.garage}>
          <AppImage src="assets/images/hud/unavailable.webp" width={384} height={320} />
          <PhoneText>{texts.hardTutorialActionUnavailable}</PhoneText>
        </div>
      )}
      {screen === 'openingVehicles' && (
        <div ref={icon} className={styles.transition}>
          <AppImage
            src="assets/images/menu/menu_transition_vehicle.webp"
            width={320}
            height={320}
          />
        </div>
      )}
    </div>
  );
}
