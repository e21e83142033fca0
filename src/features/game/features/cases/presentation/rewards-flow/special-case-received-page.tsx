/*
 * Shows the special cases a player has just received on the gold reveal scaffold, with the case's
 * picture above a line that states the count. Closing the scaffold pops the page without a result,
 * so whoever opened it learns only that it is gone.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { inCapitals } from '#i18n/app-localizations.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { CardImageLoadingPlaceholder } from '#shared/widgets/loading/card-image-loading-placeholder.tsx';
import { RewardRevealScaffold } from '#shared/widgets/rewards/reward-reveal-scaffold.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import styles from './single-reward-hero.module.css';

/**
 * Shared by the case's own picture and the bundled one that stands in for it, so that the layout
 * keeps its size whichever of them is shown.
 */
const picture = { fit: 'contain', width: 608, height: 608 } as const;

export default function SpecialCaseReceivedPage(props: {
  count: number;
  caseImageUrl?: string | null;
  pop: Pop;
}) {
  const texts = useLocalizations();
  return (
    <RewardRevealScaffold
      title={texts.shopCaseRewardYouReceived}
      hint={texts.shopCaseTapToContinue}
      background="gold"
      onClose={() => props.pop()}
    >
      <div className={styles.specialCase}>
        <AppImage
          {...picture}
          src={props.caseImageUrl}
          placeholder={<CardImageLoadingPlaceholder />}
          fallback={<AppImage {...picture} src="assets/images/shop/special_case_full.webp" />}
        />
      </div>
      <AppTextWithBorder className={styles.name}>
        {inCapitals(texts.shopCaseSpecialCaseReceived(props.count), texts)}
      </AppTextWithBorder>
    </RewardRevealScaffold>
  );
}
