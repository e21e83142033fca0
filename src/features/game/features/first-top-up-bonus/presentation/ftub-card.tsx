/*
 * Draws the bonus as an offer card in the shop and opens the accessory popup from its button. The
 * slot reads FtubCubit and shows nothing until a load has succeeded or once the bonus is claimed.
 * The card's body is separate and holds no bonus state, so it can be drawn elsewhere with or
 * without the label picture.
 */
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { useRouter } from '#core/routing/router-hooks.ts';
import {
  CustomOfferBody,
  OfferCtaButton,
  OfferGoldText,
  OfferTopLabel,
} from '#game/core/catalogue/widgets/offer-parts.tsx';
import { NotificationBadge } from '#shared/widgets/notifications/notification-badge.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import { ftubAccessoryPopupRoute } from '../routes.ts';
import styles from './ftub-card.module.css';
import { FtubCubit, ftubInShop } from './ftub-cubit.ts';

/** The bonus in the shop's row of offers. */
export function FtubOffersSlot() {
  const texts = useLocalizations();
  const router = useRouter();
  const bonus = useBloc(FtubCubit);
  const state = useBlocState(FtubCubit);
  // Placed after the hooks, which React needs to be called in the same order on every render.
  if (!ftubInShop(state).isOfferVisible) return null;
  const { availability, novelty } = state.badges;
  const isAvailable = state.status === 'available';
  function open() {
    // Called before the push because its first part runs at once and clears the old choice, so the
    // popup does not open with it. Noting the offer as seen goes on in the background and does not
    // hold up the popup.
    void bonus.onPopupOpened();
    void router.push(ftubAccessoryPopupRoute);
  }
  // A locked bonus gets the top-up label and no availability text, even if the back end sent one.
  // An available one gets the choose label and, if the text is not empty, the translated status
  // followed by it.
  return (
    <CustomOfferBody
      imageUrl="assets/images/ftub/first_top_up_bonus_bg.webp"
      availabilityText={
        isAvailable && availability ? `${texts.ftubStatusAvailable} ${availability}` : undefined
      }
      cta={
        <div className={styles.cta}>
          <OfferCtaButton
            label={isAvailable ? texts.ftubCtaChoose : texts.ftubCtaTopUp}
            isFree={isAvailable}
            onPressed={open}
          />
          <span className={styles.news}>
            <NotificationBadge isVisible={novelty} />
          </span>
        </div>
      }
    >
      <FtubCardBody labelPicture="assets/images/ftub/ftub_top_label.webp" />
    </CustomOfferBody>
  );
}

/** A banner has the label's picture in its own. */
export function FtubCardBody({ labelPicture }: { labelPicture?: string }) {
  const texts = useLocalizations();
  return (
    <>
      <OfferTopLabel className={styles.label} text={texts.ftubTitle} background={labelPicture} />
      <div className={styles.texts}>
        <AutoSizeText className={styles.headline}>
          <OfferGoldText>{texts.ftubSubtitleFree}</OfferGoldText>
        </AutoSizeText>
        <AutoSizeText lines={2} className={styles.tagline}>
          {texts.ftubTagline}
        </AutoSizeText>
      </div>
    </>
  );
}
