import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import styles from './menu-phone-home.module.css';
import { PhoneText } from './phone-text.tsx';

export function MenuSkipTutorialButton() {
  const texts = useLocalizations();
  // Not built yet: tutorial; GameStatus.canSkipTutorial; onPressed pushes SkipTutorialConfirmModalRoute and, on true, calls FtueCubit.onSkipTutorialConfirmed
  return (
    <BaseButton className={styles.skip}>
      <AppImage src="assets/images/menu/skip_tutorial_surface.webp" className={styles.backdrop} />
      <PhoneText maxLines={1}>{texts.ftueSkipTutorialButton}</PhoneText>
    </BaseButton>
  );
}
