/*
 * Puts the offer into the shop and opens its info and confirmation dialogs. The outer component
 * takes the snapshot from `VelnoDawnCubit` and renders nothing without a visible one; the inner
 * one builds the button or unlock countdown, the badge, the card and the timers from it. A
 * countdown that runs out asks the cubit for a silent load, and the new snapshot comes back down
 * the same way.
 */
import { useEffect } from 'react';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { useRouter } from '#core/routing/router-hooks.ts';
import { TimeFormatter } from '#core/time/time-formatter.ts';
import {
  CustomOfferBody,
  OfferCtaButton,
  OfferSaleBadge,
} from '#game/core/catalogue/widgets/offer-parts.tsx';
import { inCapitals } from '#i18n/app-localizations.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { CountdownBuilder } from '#shared/widgets/countdown/countdown-builder.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import {
  canPurchase,
  daysRemaining,
  isActive,
  type VelnoDawnSnapshotEntity,
} from '../domain/velno-dawn-snapshot.ts';
import { velnoDawnRoutes } from '../routes.ts';
import { VelnoDawnCard } from './velno-dawn-card.tsx';
import { VelnoDawnCubit } from './velno-dawn-cubit.ts';
import styles from './velno-dawn-offers-slot.module.css';

/** The subscription in the shop's row of offers. */
export function VelnoDawnOffersSlot() {
  const snapshot = useBlocState(VelnoDawnCubit, (state) => state.snapshot);
  return snapshot && snapshot.status !== 'hidden' && <VisibleOffer snapshot={snapshot} />;
}

function VisibleOffer({ snapshot }: { snapshot: VelnoDawnSnapshotEntity }) {
  const texts = useLocalizations();
  const router = useRouter();
  const dawn = useBloc(VelnoDawnCubit);
  // Sits in the inner component, so that nothing is logged while the offer is hidden.
  useEffect(() => dawn.logEvent(AnalyticsEventType.subscriptionOpenScreen), [dawn]);

  // A missing discount counts as 0, which shows a badge only if there is a badge text.
  const { endsAt, nextRewardAt, unlockAt, badgeText, discount = 0, priceText } = snapshot;
  const until = (end: number) => ({
    endsAt: new Date(end),
    tickInterval: 60_000,
    // Needn't be forced: the interactor's cache expires no later than `nextRewardAt` and
    // `unlockAt`, the two moments counted down to here.
    onExpired: () => void dawn.load({ silent: true }),
  });
  function buy() {
    dawn.logEvent(AnalyticsEventType.subscriptionPressButtonActivate);
    // Gives the dialog an offer to show even if the cubit's state holds none.
    void router.push(velnoDawnRoutes.purchase, { snapshot });
  }
  function inform() {
    dawn.logEvent(AnalyticsEventType.subscriptionPressButtonInfo);
    void router.push(velnoDawnRoutes.info);
  }

  // A 'full' snapshot without `unlockAt` has nothing to count down to. It gets the normal button,
  // disabled because `canPurchase` is false for it.
  const cta =
    snapshot.status === 'full' && unlockAt !== undefined ? (
      <CountdownBuilder {...until(unlockAt)}>
        {(remaining) => <FullButton time={TimeFormatter.formatVipDuration(remaining)} />}
      </CountdownBuilder>
    ) : (
      <OfferCtaButton
        price={priceText}
        oldPrice={snapshot.oldPriceText}
        label={priceText === undefined ? texts.velnoDawnBuy : undefined}
        isEnabled={canPurchase(snapshot)}
        onPressed={canPurchase(snapshot) ? buy : undefined}
      />
    );
  return (
    <CustomOfferBody
      imageUrl="assets/images/velno_dawn/velno_dawn_card_background.webp"
      availabilityText={texts.velnoDawnAvailability(snapshot.purchasesLeft, snapshot.purchasesMax)}
      badge={(badgeText || discount > 0) && <OfferSaleBadge text={badgeText} percent={discount} />}
      cta={cta}
    >
      <VelnoDawnCard
        source={{ ...snapshot, title: snapshot.name, isActivated: isActive(snapshot) }}
        hasPictures
      />
      {endsAt !== undefined && nextRewardAt !== undefined && (
        <CountdownBuilder {...until(nextRewardAt)}>
          {(remaining) => (
            <div className={styles.timers}>
              <TimerLine message={texts.velnoDawnDaysRemaining} value={daysRemaining(endsAt)} />
              <TimerLine
                message={texts.velnoDawnNextReward}
                value={TimeFormatter.formatOfferRemaining(remaining)}
              />
            </div>
          )}
        </CountdownBuilder>
      )}
      <BaseButton className={styles.info} aria-label={texts.velnoDawnTitle} onPressed={inform}>
        <AppImage src="assets/svg/velno_dawn_info_icon.svg" width={88} height={88} />
      </BaseButton>
    </CustomOfferBody>
  );
}

/**
 * `T` ties the value to what the message takes, so days go in as a number and the remaining time
 * in the type its formatter returns.
 */
function TimerLine<T>({ message, value }: { message: (value: T) => string; value: T }) {
  const text = message(value);
  // The value and all that follows it become bold: "Days left: 12" splits into "Days left: " and
  // "12". The last match counts, in case the same characters occur earlier; a text without the
  // value stays plain.
  const at = text.lastIndexOf(String(value));
  return (
    <AutoSizeText>
      {at < 0 ? text : text.slice(0, at)}
      {at >= 0 && <b>{text.slice(at)}</b>}
    </AutoSizeText>
  );
}

/** Stands in the button's place until a further subscription can be bought. */
function FullButton({ time }: { time: string }) {
  const texts = useLocalizations();
  // Cut at the time so that only the words around it pass through `inCapitals`, and the time goes
  // back in unchanged. With "5h", "open in 5h" splits into "open in " and an empty end.
  const around = texts.velnoDawnFullAvailableLine2(time).split(time);
  return (
    <div className={styles.full}>
      <AutoSizeText>{inCapitals(texts.velnoDawnFullAvailableLine1, texts)}</AutoSizeText>
      <AutoSizeText>{around.map((words) => inCapitals(words, texts)).join(time)}</AutoSizeText>
    </div>
  );
}
