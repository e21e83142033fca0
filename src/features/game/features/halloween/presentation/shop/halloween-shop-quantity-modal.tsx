/*
 * Asks how many of a product to buy and sends the purchase through the shop cubit. The typed text
 * is the only local state; quantity, cost and limits are worked out from it and from the live
 * product on each render. The dialog closes itself once a purchase is sent, and closes as a
 * cancellation when the player backs out or the product leaves the shop.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import { appModalRoute, type Pop } from '#core/routing/app-route.ts';
import { useBackGesture, useIsLeaving } from '#core/routing/router-hooks.ts';
import { lookOf } from '#game/core/rewards/game-reward-look.ts';
import { AppDialogScaffold } from '#shared/widgets/app-dialog/app-dialog-scaffold.tsx';
import { AppDialogKeyboardOverlayScope } from '#shared/widgets/app-dialog/keyboard-overlay-scope.ts';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import { QuantityInput } from '#shared/widgets/quantity-input/quantity-input.tsx';
import { LiteralValue } from '#shared/widgets/text/literal-value.ts';
import { StyledPattern } from '#shared/widgets/text/styled-pattern.ts';
import { StyledText } from '#shared/widgets/text/styled-text.tsx';
import { HalloweenShopProduct } from '../../domain/halloween-shop-product.ts';
import { HalloweenShopCubit, productById } from './halloween-shop-cubit.ts';
import styles from './shop.module.css';
import { HalloweenShopLimitLine, HalloweenShopPrice } from './shop-parts.tsx';

/** Stays with the product that it was opened for, whatever is selected behind it. */
function HalloweenShopQuantityModalPage({
  opened,
  pop,
}: {
  /**
   * The product as it was when the dialog was pushed; the live one is looked up by its id.
   */
  opened: HalloweenShopProduct;
  pop: Pop;
}) {
  const texts = useLocalizations();
  const shop = useBloc(HalloweenShopCubit);
  const state = useBlocState(HalloweenShopCubit);
  const isLeaving = useIsLeaving();
  // Kept as text so that the field can hold unfinished input. It starts at one step, the smallest
  // amount that can be bought.
  const [text, setText] = useState(String(opened.step));
  // Undefined once the product has left the snapshot. The copy from opening then keeps the dialog
  // drawable while it closes.
  const offered = productById(state, opened.id);
  const product = offered ?? opened;
  const { id, step, price, limit } = product;
  const quantity = HalloweenShopProduct.quantityOf(text, product);

  function decline() {
    // The back gesture, the close button and the vanished product all lead here, so without this
    // check a dialog already on its way out could cancel and pop a second time.
    if (isLeaving) return;
    shop.cancelPurchase(id, quantity);
    pop();
  }
  useBackGesture(decline);
  // Lets the effect call the latest decline, with the current quantity, without running again each
  // time the text changes.
  const onGone = useEffectEvent(decline);
  useEffect(() => {
    if (!offered) onGone();
  }, [offered]);

  const { title } = lookOf(product.details, texts);
  // A step of 10 puts the number before the title, as in "10 Candy"; a step of 1 shows the title
  // alone.
  const name = step > 1 ? `${IntExtension.separated(step)} ${title}` : title;
  // The dialog pops only when purchase resolves to true. After a refusal it stays open, so the
  // player can change the quantity and try again.
  return (
    <AppDialogKeyboardOverlayScope value={true}>
      <AppDialogScaffold
        title={texts.halloweenShopPurchaseTitle}
        dim="overUi"
        onClose={decline}
        actions={
          <DialogActionButton
            isLoading={state.isPurchasing}
            onPressed={() => void shop.purchase(id, quantity).then((isSent) => isSent && pop())}
          >
            <HalloweenShopPrice
              amount={HalloweenShopProduct.costOf(product, quantity)}
              iconSize={72}
              balance={state.balance}
            />
          </DialogActionButton>
        }
      >
        <StyledText className={styles.question} patterns={[StyledPattern.stars(styles.emphasis)]}>
          {texts.halloweenShopPurchaseQuestion(
            LiteralValue.protect(name),
            IntExtension.separated(price),
            'Caveiras',
          )}
        </StyledText>
        {limit && <HalloweenShopLimitLine limit={limit} />}
        <QuantityInput
          value={text}
          onChanged={setText}
          max={HalloweenShopProduct.inputLimit(product)}
          maxButtonValue={HalloweenShopProduct.maxPurchasable(product, state.balance)}
          step={step}
          showStepButtons
          hintText={texts.halloweenShopQuantityHint}
          fieldHeight={96}
          maxButtonHeight={96}
          maxButtonStyle="blue"
        />
      </AppDialogScaffold>
    </AppDialogKeyboardOverlayScope>
  );
}

/**
 * Callers pass only the opened product; pop is supplied by the routing.
 */
export const quantityModalRoute = appModalRoute(
  'HalloweenShopQuantityModalRoute',
  HalloweenShopQuantityModalPage,
);
