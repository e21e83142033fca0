/*
 * Turns a plain button into a HUD block that opens the special offers. The block provides a
 * SpecialOffersCubit, passes taps to it and shows a snack bar when its state reports an error.
 */
import type { ComponentType } from 'react';
import { useBlocListener } from '#core/bloc/bloc-listeners.ts';
import { BlocProvider, useBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { BaseButton, type BaseButtonProps } from '#shared/widgets/buttons/base-button.tsx';
import { AppSnackBar } from '#shared/widgets/notifications/app-snack-bar.ts';
import { SpecialOffersCubit } from './special-offers-cubit.ts';

/**
 * The props are spread last, so a style given by the caller replaces this whole style object,
 * pointerEvents included.
 */
export const SpecialOffersButton = (props: BaseButtonProps) => (
  <BaseButton style={{ display: 'grid', pointerEvents: 'auto' }} {...props}>
    <AppImage src="assets/images/special_offer_icon.webp" width={138} height={138} />
  </BaseButton>
);

/** Makes a block of the HUD of a layout's button. */
export function specialOffersBlock(Button: ComponentType<BaseButtonProps>) {
  function Connected() {
    const texts = useLocalizations();
    const offers = useBloc(SpecialOffersCubit);
    // The cubit resets hasError at the start of each accepted tap, so a repeated failure is a
    // change of state again.
    useBlocListener(SpecialOffersCubit, ({ hasError }) => {
      if (hasError) AppSnackBar.show(texts.errorOccurred);
    });
    return (
      <Button
        name="special-offers"
        aria-label={texts.bannerSuperSaleBadge}
        onPressed={() => void offers.onButtonClick()}
      />
    );
  }
  // Connected is a component of its own because its hooks need the provider above them.
  return () => (
    <BlocProvider blocs={[SpecialOffersCubit]}>
      <Connected />
    </BlocProvider>
  );
}
