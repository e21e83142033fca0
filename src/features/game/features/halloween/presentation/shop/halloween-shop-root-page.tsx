/*
 * Sets up the shop's own router and cubit and draws the shop: a grid of products, a details card
 * for the selected one, a closing timer and the top bar. Selecting a slot changes the cubit's
 * state, which redraws both grid and card. A press on the card's button goes to the cubit, which
 * answers with an event that opens the quantity dialog, shows a refusal or closes the screen.
 * Everything but the backdrop and the loading overlay is laid out in design pixels and scaled to
 * the screen.
 */
import { useBlocEvents } from '#core/bloc/bloc-listeners.ts';
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { appRoute } from '#core/routing/app-route.ts';
import { useNestedRouter, useRouter } from '#core/routing/router-hooks.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import { TimeFormatter } from '#core/time/time-formatter.ts';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { lookOf } from '#game/core/rewards/game-reward-look.ts';
import { AppDialogColoredText } from '#shared/widgets/app-dialog/app-dialog-colored-text.tsx';
import { AppDialogScrollArea } from '#shared/widgets/app-dialog/app-dialog-scroll-area.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import { CountdownBuilder } from '#shared/widgets/countdown/countdown-builder.tsx';
import { ItemDetailsCard } from '#shared/widgets/item-details-card/item-details-card.tsx';
import { ItemSlotWidget } from '#shared/widgets/item-details-card/item-slot-widget.tsx';
import { GradientLoadingOverlay } from '#shared/widgets/loading/gradient-loading-overlay.tsx';
import { RarityLabel } from '#shared/widgets/rarity/rarity-label.tsx';
import { ScrollEdgeFade } from '#shared/widgets/scroll/scroll-edge-fade.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import { HalloweenShopProduct } from '../../domain/halloween-shop-product.ts';
import { useHalloweenLabel } from '../use-halloween-label.ts';
import { HalloweenHubGeometry } from '../widgets/halloween-hub-geometry.ts';
import { halloweenInfoModalRoute } from '../widgets/halloween-info-modal.tsx';
import { HalloweenScreen, ScaledRegion } from '../widgets/halloween-screen.tsx';
import { HalloweenTopBar } from '../widgets/halloween-top-bar.tsx';
import { Lettering } from '../widgets/lettering.tsx';
import { HalloweenClock } from '../widgets/page-parts.tsx';
import { Piece, placed } from '../widgets/piece.tsx';
import {
  HalloweenShopCubit,
  type HalloweenShopUiEvent,
  selectedProduct,
} from './halloween-shop-cubit.ts';
import { quantityModalRoute } from './halloween-shop-quantity-modal.tsx';
import styles from './shop.module.css';
import {
  HalloweenShopLimitBadge,
  HalloweenShopLimitLine,
  HalloweenShopPrice,
} from './shop-parts.tsx';

/**
 * HalloweenShopPage can be used above its definition because function declarations are hoisted;
 * turning it into a const would break this line when the module loads.
 */
const shopRoute = appRoute('HalloweenShopRoute', HalloweenShopPage, {
  initial: true,
  trackInAnalytics: false,
});

export default function HalloweenShopRootPage() {
  // Both dialogs that the page pushes are listed beside it, so they open inside this router.
  const router = useNestedRouter(() => [shopRoute, quantityModalRoute, halloweenInfoModalRoute]);
  // The provider wraps the outlet, so the page and the quantity dialog work on the same cubit.
  // Were it inside the page, the dialog would not see the selection, balance or pending flag.
  return (
    <BlocProvider blocs={[HalloweenShopCubit]}>
      <AppResponsiveWrapper>
        <RouterOutlet router={router} />
      </AppResponsiveWrapper>
    </BlocProvider>
  );
}

function HalloweenShopPage() {
  const texts = useLocalizations();
  const label = useHalloweenLabel();
  const router = useRouter();
  // Not among the blocs provided above, so it has to come from a provider further out.
  const navigation = useBloc(GameNavigationCubit);
  const state = useBlocState(HalloweenShopCubit);
  const { snapshot, balance } = state;
  // Derived with the same function that requestPurchase uses, so the card shows the product that
  // its button asks to buy.
  const selected = selectedProduct(state);

  // Leaves the whole game screen and not just the current route. The top bar's close button and
  // the disabled event share it.
  const close = () => navigation.closeScreen('halloweenShop');
  const showInfo = () =>
    void router.push(halloweenInfoModalRoute, {
      title: texts.halloweenShopInfoTitle,
      content: texts.halloweenShopInfoContent('{C97B21}', '{FFFFFF}'),
    });
  useBlocEvents<HalloweenShopUiEvent>(HalloweenShopCubit, (event) => {
    // The product travels with the event, so the dialog gets the one that was checked even if the
    // selection changes afterwards.
    if (event.kind === 'openQuantity')
      void router.push(quantityModalRoute, { opened: event.product });
    else if (event.kind === 'refused') label(texts[event.message]);
    else close();
  });

  // The top bar does not wait for the snapshot, so the player can leave while the products are
  // still loading; until then the balance reads 0. The timer and the grid need the snapshot, and
  // the card needs a product, so an empty shop has no card.
  return (
    <HalloweenScreen>
      {(area) => {
        // Undefined when the insets leave no room, and then only the backdrop and the overlay are
        // drawn. On a screen of 1136 by 792 without insets the scale is 0.5 and the canvas starts
        // 100 down, so canvasTop is 200 and the card sits at 200 + 128 = 328 design pixels, 164 on
        // the screen.
        const geometry = HalloweenHubGeometry.resolve(area);
        return (
          <>
            <AppImage
              src="assets/images/halloween/halloween_bg_pattern.webp"
              fit="contain"
              style={{ position: 'absolute', ...HalloweenHubGeometry.backdropRect(area) }}
            />
            {!snapshot && <GradientLoadingOverlay />}
            {geometry && (
              <ScaledRegion region={geometry.sheet}>
                <div style={placed(0, 16, geometry.sheet.width)}>
                  <HalloweenTopBar amount={balance} onInfo={showInfo} onClose={close} />
                </div>
                {snapshot && (
                  <>
                    <HalloweenShopTimer closesAt={snapshot.closesAt} />
                    <ScrollEdgeFade className={styles.grid}>
                      {snapshot.products.map((product) => (
                        <HalloweenShopSlot
                          key={product.id}
                          product={product}
                          isSelected={product.id === selected?.id}
                        />
                      ))}
                    </ScrollEdgeFade>
                  </>
                )}
                {selected && (
                  <div style={placed(1448, geometry.canvasTop + 128)}>
                    <HalloweenShopDetailsCard product={selected} balance={balance} />
                  </div>
                )}
              </ScaledRegion>
            )}
          </>
        );
      }}
    </HalloweenScreen>
  );
}

/**
 * The countdown calls its child with the time that remains, so only closesAt has to come from the
 * snapshot.
 */
function HalloweenShopTimer({ closesAt }: { closesAt: Date }) {
  return (
    <div className={styles.timer}>
      <HalloweenClock />
      <p>
        <Lettering>{useLocalizations().halloweenShopClosesIn}</Lettering>{' '}
        <CountdownBuilder endsAt={closesAt}>
          {(remaining) => (
            <Lettering className={styles.time}>
              {TimeFormatter.formatEventRemaining(remaining)}
            </Lettering>
          )}
        </CountdownBuilder>
      </p>
    </div>
  );
}

function HalloweenShopSlot({
  product,
  isSelected,
}: {
  product: HalloweenShopProduct;
  /**
   * Worked out by the page from the resolved selection, so the first slot is marked even before
   * the player has chosen one.
   */
  isSelected: boolean;
}) {
  const shop = useBloc(HalloweenShopCubit);
  // The name, picture and rarity come from the reward's look and not from the product itself. An
  // unknown rarity is drawn as common in the slot.
  const { title, image, rarity, amountLabel } = lookOf(product.details, useLocalizations());
  // The tile shows what one step brings: an amount of 50 with a step of 10 reads 500. For "vip" a
  // number would not do, so the look's own amount label takes its place.
  const { type, amount } = product.details.reward;
  // An exhausted product is only marked in the data attribute and can still be selected, so its
  // details stay readable. The price is given no balance here and therefore never counts as too
  // expensive; the details card makes that comparison.
  return (
    <BaseButton
      className={styles.slot}
      aria-label={title}
      aria-pressed={isSelected}
      data-exhausted={HalloweenShopProduct.isExhausted(product)}
      onPressed={() => shop.select(product.id)}
    >
      {isSelected && (
        <Piece src="assets/svg/halloween/halloween_shop_slot_selected.svg" at={[0, 0, 264, 368]} />
      )}
      <ItemSlotWidget
        className={styles.tile}
        src={image}
        rarity={rarity === 'unknown' ? 'common' : rarity}
        quantity={type === 'vip' ? undefined : amount * product.step}
        label={type === 'vip' ? amountLabel : undefined}
      />
      <AutoSizeText className={styles.slotPrice}>
        <HalloweenShopPrice amount={product.price} iconSize={56} />
      </AutoSizeText>
      {product.limit && <HalloweenShopLimitBadge limit={product.limit} />}
    </BaseButton>
  );
}

/**
 * Shows the selected product in full, with the button that starts a purchase. It does no checking
 * of its own beyond marking an exhausted product.
 */
function HalloweenShopDetailsCard({
  product,
  balance,
}: {
  product: HalloweenShopProduct;
  /**
   * Used only to mark the price as affordable or not; the cubit compares against its own state
   * when the button is pressed.
   */
  balance: number;
}) {
  // requestPurchase takes no product: the cubit resolves the selection itself, and the card must
  // therefore be given that same product.
  const shop = useBloc(HalloweenShopCubit);
  const { title, image, rarity } = lookOf(product.details, useLocalizations());
  // Optional at both levels; without it the scroll area is left out.
  const description = product.details.content?.description;
  // The scroll area is keyed by product, so choosing another one mounts it anew and its text
  // starts from the top. Without the key, a long description left half scrolled would pass its
  // position on to the next.
  return (
    <ItemDetailsCard
      frame="dialog"
      picture={image}
      footer={
        <DialogActionButton
          width={704}
          aria-disabled={HalloweenShopProduct.isExhausted(product)}
          onPressed={() => shop.requestPurchase()}
        >
          <HalloweenShopPrice amount={product.price} iconSize={72} balance={balance} />
        </DialogActionButton>
      }
    >
      <RarityLabel rarity={rarity} />
      <h2 className={styles.title}>{title}</h2>
      <div className={styles.body}>
        {product.limit && <HalloweenShopLimitLine limit={product.limit} />}
        {description && (
          <AppDialogScrollArea key={product.id}>
            <p>
              <AppDialogColoredText>{description}</AppDialogColoredText>
            </p>
          </AppDialogScrollArea>
        )}
      </div>
    </ItemDetailsCard>
  );
}
