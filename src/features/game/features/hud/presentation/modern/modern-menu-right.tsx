/*
 * Draws the row of menu buttons of the modern HUD, each shown by its own element flag. Presses go
 * three ways: the shop opens a screen through navigation, the inventory sends a command to the
 * client, and the phone takes its behaviour from a shared hook. The pictures are larger than the
 * squares that take the taps, so each button states both. The gift button is exported for the
 * special offers, which are drawn by another block.
 */
import { useBlocState, useReadBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { CommandCubit } from '#game/core/command/command-cubit.ts';
import { GameStatusCubit } from '#game/core/host/game-status-cubit.ts';
import { HudBlock } from '#game/core/host/hud-block.tsx';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import type { BaseButtonProps } from '#shared/widgets/buttons/base-button.tsx';
import { TutorialAnchorTarget } from '#shared/widgets/tutorial/tutorial-anchor-target.tsx';
import { HudCubit } from '../hud-cubit.ts';
import { HudMenuIconButton } from '../hud-menu-icon-button.tsx';
import { HudPlace } from '../hud-place.tsx';
import { usePhoneButton } from '../use-phone-button.ts';
import styles from './modern-menu-right.module.css';

export function ModernMenuRight() {
  // Blocs used only in handlers are looked up at the press, so their state isn't selected for
  // rendering.
  const read = useReadBloc();
  // Supplies the button's props and the unread flag; the bell is drawn as a child of the button.
  const phone = usePhoneButton();
  const texts = useLocalizations();
  // Boolean turns a missing value into false, which the badge takes as no dot. When true, the dot
  // is 24 wide from 72, so it ends at the right edge of the 96 square and rises 7 above it.
  const hasShopNews = useBlocState(GameStatusCubit, (status) => Boolean(status.hasShopNews));
  // Inventory and phone share the buttons flag, so they come and go together.
  return (
    <div className={styles.row}>
      <HudPlace of="specialOffer">
        <HudBlock id="modernSpecialOffers" />
      </HudPlace>
      <HudPlace of="velnoPass">
        <HudBlock id="passButton" />
      </HudPlace>
      <HudPlace of="velnoCoins">
        <TutorialAnchorTarget anchor="hudShopButton">
          <HudMenuIconButton
            src="assets/images/hud/ic_hud_menu_shop.webp"
            image={[-12, -18, 119, 128]}
            badge={hasShopNews && [72, -7, 24]}
            aria-label={texts.store}
            onPressed={() => {
              // This call just logs the tap; the next one opens the shop, so both are needed.
              read(HudCubit).onShopButtonTap();
              read(GameNavigationCubit).openScreen('shop');
            }}
          />
        </TutorialAnchorTarget>
      </HudPlace>
      <HudPlace of="buttons">
        <TutorialAnchorTarget anchor="hudInventoryButton">
          <HudMenuIconButton
            src="assets/images/hud/ic_hud_menu_inventory.webp"
            image={[-9, -20, 115, 131]}
            aria-label={texts.inventory}
            onPressed={() => void read(CommandCubit).sendCommand('inventory')}
          />
        </TutorialAnchorTarget>
      </HudPlace>
      <HudPlace of="buttons" className={styles.phone}>
        <TutorialAnchorTarget anchor="hudPhoneButton">
          <HudMenuIconButton
            src="assets/images/hud/ic_hud_menu_phone.webp"
            size={120}
            image={[-9, -20, 138, 155]}
            {...phone.button}
          >
            {phone.hasUnread && (
              <span className={styles.bell}>
                <AppImage
                  src="assets/images/hud/ic_hud_menu_phone_bell.webp"
                  width={51}
                  height={53}
                />
              </span>
            )}
          </HudMenuIconButton>
        </TutorialAnchorTarget>
      </HudPlace>
    </div>
  );
}

/** The look of the menu's first button; the special offers bring what it does. */
export function HudGiftButton(props: BaseButtonProps) {
  // The caller's props are spread last, so they win over the picture set here.
  return (
    <HudMenuIconButton
      src="assets/images/hud/ic_hud_menu_gift.webp"
      image={[-13, -19, 122, 128]}
      {...props}
    />
  );
}
