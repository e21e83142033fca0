/*
 * Draws a picture button that opens the shop, with a badge while `hasAnyNews` holds for the badge
 * state.
 */
import { useBlocState, useReadBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { HudCubit } from '#game/features/hud/presentation/hud-cubit.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { NotificationBadge } from '#shared/widgets/notifications/notification-badge.tsx';
import { hasAnyNews, ShopBadgesCubit } from '../blocs/shop-badges-cubit.ts';

/** The classic HUD's way into the shop. */
export function ShopHudWidget() {
  // The cubits are read inside the handler, at the moment of the tap, so their states are not
  // needed for drawing.
  const read = useReadBloc();
  const open = () => {
    read(HudCubit).onShopButtonTap();
    read(GameNavigationCubit).openScreen('shop');
  };
  // The button holds nothing but a picture, hence the `aria-label`. `pointerEvents: 'auto'` keeps
  // it tappable even under an ancestor that turns pointer events off.
  return (
    <NotificationBadge isVisible={useBlocState(ShopBadgesCubit, hasAnyNews)}>
      <BaseButton
        aria-label={useLocalizations().store}
        style={{ display: 'grid', pointerEvents: 'auto' }}
        onPressed={open}
      >
        <AppImage src="assets/images/store_widget.webp" width={96} height={96} />
      </BaseButton>
    </NotificationBadge>
  );
}
