import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { named } from '#core/di/named.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { NavigationCubit } from '#features/main-flow/navigation-cubit.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { FullScreenAssetBackground } from '#shared/widgets/backgrounds/full-screen-asset-background.tsx';
import { AppButton } from '#shared/widgets/buttons/app-button.tsx';
import styles from './main-page.module.css';

/** The launcher's home screen. */
export function MainPage() {
  const navigation = useBloc(NavigationCubit);
  const { gameStart } = useLocalizations();
  return (
    <AppResponsiveWrapper>
      <main>
        <FullScreenAssetBackground asset={getIt.get(named.defaultMainBackground)} />
        <AppImage
          className={styles.logo}
          src="assets/svg/main_logo.svg"
          alt="Tavermo"
          fit="contain"
        />
        <AppButton className={styles.play} onPressed={() => void navigation.play()}>
          {gameStart}
          <AppImage src="assets/svg/play_icon.svg" height={56} fit="contain" />
        </AppButton>
      </main>
    </AppResponsiveWrapper>
  );
}
