/*
 * Draws the rating banner with its stars, on a cubit made for this page. Tapping a star only
 * changes the cubit's number, and the button sends it. The close area, the popup's dismissal and
 * the back gesture share one handler, so they reach the client alike. The route is not popped
 * here; the handlers only lead the interactor to turn the visibility off.
 */
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { useBackGesture } from '#core/routing/router-hooks.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import { TapArea } from '#shared/widgets/buttons/tap-area.tsx';
import { AppBannerPopup } from '#shared/widgets/notifications/app-banner-popup.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import { RateUsBannerCubit } from './rate-us-banner-cubit.ts';
import styles from './rate-us-banner-modal-page.module.css';

const background = 'assets/images/rate_us_banner.webp';
/**
 * Shared by both lines of the heading, so that their outlines stay alike.
 */
const outline = { borderWidth: 18, borderColor: 'var(--color-plate-background)' };

/**
 * The provider has to stand above Banner and Stars, since both look up the cubit through it.
 */
export default function RateUsBannerModalPage() {
  return (
    <BlocProvider blocs={[RateUsBannerCubit]}>
      <Banner />
    </BlocProvider>
  );
}

function Banner() {
  const texts = useLocalizations();
  const cubit = useBloc(RateUsBannerCubit);
  const close = () => cubit.onClose();
  // Going back counts as closing, so the client gets rateUs:onClose for it too.
  useBackGesture(close);
  return (
    <AppBannerPopup background={background} placeholder={background} onDismiss={close}>
      <div className={styles.heading}>
        <AppTextWithBorder {...outline}>{texts.rateUsThanksForPlaying}</AppTextWithBorder>
        <AppTextWithBorder {...outline} className={styles.name}>
          TAVERMO
        </AppTextWithBorder>
      </div>
      <p className={styles.question}>{texts.rateUsLikeTheGame}</p>
      <Stars />
      <div className={styles.rate}>
        <DialogActionButton onPressed={() => cubit.onClickRate()}>
          {texts.rateUsButton}
        </DialogActionButton>
      </div>
      <TapArea className={styles.close} onTap={close} />
    </AppBannerPopup>
  );
}

function Stars() {
  const cubit = useBloc(RateUsBannerCubit);
  const rating = useBlocState(RateUsBannerCubit);
  // With a rating of 3, stars 1 to 3 are filled and pressed, and 4 and 5 are empty. The
  // written-out list has to end at bestRating, from which the cubit starts; otherwise the first
  // rating would have no star of its own.
  return (
    <div className={styles.stars}>
      {[1, 2, 3, 4, 5].map((star) => (
        <BaseButton
          key={star}
          aria-label={`${star} / 5`}
          aria-pressed={star <= rating}
          onPressed={() => cubit.onSelectStar(star)}
        >
          <AppImage
            src={`assets/images/rate_us_star_${star <= rating ? 'filled' : 'empty'}.webp`}
            width={128}
            height={128}
          />
        </BaseButton>
      ))}
    </div>
  );
}
