/*
 * Draws the button that offers to skip the tutorial and passes the player's consent on to
 * FtueCubit.
 */
import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { useRouter } from '#core/routing/router-hooks.ts';
import { FtueCubit } from '#game/features/ftue/presentation/ftue-cubit.ts';
import { skipTutorialConfirmRoute } from '#game/features/ftue/presentation/skip-tutorial-confirm-route.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import styles from './menu-phone-home.module.css';
import { PhoneText } from './phone-text.tsx';

export function MenuSkipTutorialButton() {
  const texts = useLocalizations();
  const router = useRouter();
  const ftue = useBloc(FtueCubit);
  async function skip() {
    // The push resolves with the confirmation page's answer once that page is done. The tutorial
    // is skipped on a truthy answer alone; any other leaves it as it was.
    if (await router.push(skipTutorialConfirmRoute)) ftue.onSkipTutorialConfirmed();
  }
  return (
    <BaseButton className={styles.skip} onPressed={() => void skip()}>
      <AppImage src="assets/images/menu/skip_tutorial_surface.webp" className={styles.backdrop} />
      <PhoneText maxLines={1}>{texts.ftueSkipTutorialButton}</PhoneText>
    </BaseButton>
  );
}
