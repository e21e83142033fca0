/*
 * Lets the player pick one accessory and claim it, or sends them to buy coins while the bonus is
 * locked. The choice and the claim live in FtubCubit; the page draws its state and passes presses
 * on. A failed claim is told by the result of claim(), while a success is noticed through the
 * status turning 'claimed', which leads to the reward screen, a notification and the closing of
 * the popup. Both paths wait for something, so they check isOpen() before they touch the screen
 * again.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useBloc, useBlocState, useReadBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { usePage } from '#core/routing/router-hooks.ts';
import { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import { rewardReceivedRoute } from '#game/features/rewards/routes.ts';
import { ShopCubit } from '#game/features/shop/presentation/blocs/shop-cubit.ts';
import { AppDialogOverlay } from '#shared/widgets/app-dialog/app-dialog-overlay.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { PictureActionButton } from '#shared/widgets/buttons/picture-action-button.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { ItemPicture } from '#shared/widgets/item-picture.tsx';
import { RarityLabel } from '#shared/widgets/rarity/rarity-label.tsx';
import { CustomScroll } from '#shared/widgets/scroll/custom-scroll.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import { LiteralValue } from '#shared/widgets/text/literal-value.ts';
import { StyledPattern } from '#shared/widgets/text/styled-pattern.ts';
import type { FtubAccessoryEntity } from '../domain/ftub-bonus.ts';
import styles from './ftub-accessory-popup-page.module.css';
import { canClaim, FtubCubit } from './ftub-cubit.ts';

export default function FtubAccessoryPopupPage({ pop }: { pop: Pop }) {
  const texts = useLocalizations();
  const read = useReadBloc();
  const page = usePage();
  const bonus = useBloc(FtubCubit);
  const state = useBlocState(FtubCubit);
  const popup = useRef<HTMLDivElement>(null);
  // The ref is null once the popup is unmounted, and the phase is 'leaving' while it is still
  // mounted but on its way out. Without this check a late answer could pop a page that is not this
  // one.
  const isOpen = () => popup.current !== null && page.phase !== 'leaving';
  const isLocked = state.status === 'locked';

  // The shop is switched to the 'vc' subcategory before the popup goes, so it is ready when it
  // comes into view.
  function getCoins() {
    bonus.logPopupCtaPressed();
    read(ShopCubit).selectCurrencySubcategory('vc');
    pop();
  }

  async function claim() {
    bonus.logPopupCtaPressed();
    const problem = await bonus.claim();
    // No problem means either a success, which onClaimed handles, or a claim that could not be
    // made. If the popup was closed meanwhile, the player gets no message.
    if (!problem || !isOpen()) return;
    const { shopPurchaseErrorNetwork, networkErrorMessageConnection } = texts;
    // 'refused' and 'unknown' get different texts, since after 'unknown' the claim may still have
    // been made.
    const text = problem === 'refused' ? shopPurchaseErrorNetwork : networkErrorMessageConnection;
    read(ActionLabelCubit).showFromLauncher(3, 'warning', text);
  }

  // An effect event sees the latest texts and page without being a dependency, so the effect below
  // runs again for a change of isClaimed alone and not, for example, for a new language.
  const onClaimed = useEffectEvent(async () => {
    if (!isOpen()) return;
    const reward = bonus.claimed;
    // The status can be 'claimed' although this cubit has sent no claim. Then there is no reward
    // to show, and the popup just closes.
    if (!reward) return pop();
    bonus.logRewardScreenShown(reward);
    await page.router.push(rewardReceivedRoute, { reward });
    // The popup may have gone while the reward screen was awaited, and a second pop would then hit
    // another page.
    if (!isOpen()) return;
    const text = texts.ftubActionLabelClaimed(LiteralValue.protect(reward.title));
    const styledPatterns = [StyledPattern.quotes(styles.claimed)];
    read(ActionLabelCubit).showFromLauncher(5, 'notification', text, { styledPatterns });
    pop();
  });
  const isClaimed = state.status === 'claimed';
  // Also runs on mount, so a popup opened while an earlier claim is under way still reacts when
  // that one succeeds.
  useEffect(() => {
    if (isClaimed) void onClaimed();
  }, [isClaimed]);

  // Undefined disables the button. Available without a choice gives a gray, disabled button; with
  // a choice it is green and claims; during a claim it is disabled too but stays green and shows
  // its loading state.
  const press = isLocked ? getCoins : canClaim(state) ? () => void claim() : undefined;
  return (
    <AppDialogOverlay
      width={1696}
      height={1005}
      background="assets/images/ftub/choice_window.webp"
      dim="overGame"
      onClose={() => {
        // Logged here and not in pop, because the popup also closes itself after a success or on
        // the way to the coins.
        bonus.logClaimCancelled();
        pop();
      }}
    >
      <AutoSizeText className={styles.title}>{texts.ftubTitle}</AutoSizeText>
      <div ref={popup} className={styles.choice}>
        <AutoSizeText className={styles.hint}>
          {isLocked ? texts.ftubPopupHintLocked : texts.ftubPopupHintAvailable}
        </AutoSizeText>
        <CustomScroll
          className={styles.row}
          thumb="var(--color-dialog-scrollbar-thumb)"
          track="var(--color-dialog-table-row-shadow)"
        >
          {state.rewards.map((accessory) => (
            <FtubAccessoryTile
              key={accessory.gameObjectId}
              accessory={accessory}
              isSelected={accessory.gameObjectId === state.selectedAccessoryId}
              onTap={() => bonus.pressAccessory(accessory)}
            />
          ))}
        </CustomScroll>
      </div>
      <div className={styles.action}>
        <PictureActionButton
          type={isLocked ? 'gold' : press || state.isClaiming ? 'green' : 'gray'}
          isLoading={state.isClaiming}
          disabled={!press}
          onPressed={press}
        >
          <AppTextWithBorder
            borderWidth={3}
            position="outside"
            className={classNames(styles.label, !press && styles.dimmed)}
          >
            {isLocked ? texts.ftubPopupCtaGetVc : texts.ftubPopupCtaClaim}
          </AppTextWithBorder>
        </PictureActionButton>
      </div>
    </AppDialogOverlay>
  );
}

/**
 * A tap on the selected tile does not clear it, as the cubit sets the same id again. While the
 * bonus is locked a tap is logged and selects nothing, so aria-pressed stays false.
 */
function FtubAccessoryTile(props: {
  accessory: FtubAccessoryEntity;
  isSelected: boolean;
  onTap: () => void;
}) {
  const { image, rarity, title, attachmentPoint } = props.accessory;
  return (
    <BaseButton className={styles.tile} aria-pressed={props.isSelected} onPressed={props.onTap}>
      <span className={styles.picture}>
        <ItemPicture src={image?.url} width={362} height={362} />
      </span>
      <span className={styles.rarity}>
        <RarityLabel rarity={rarity} />
      </span>
      <span className={styles.name}>{title}</span>
      <span className={styles.place}>{attachmentPoint}</span>
    </BaseButton>
  );
}
