/*
 * Shows a bar of buttons above an area that the web view is laid over. The page renders nothing of
 * the payment itself: it measures the area and hands the bounds to the cubit, which places the
 * view there. The cubit's state flows back as the spinner, the buttons that need an address, and
 * the end that pops the page.
 */
import { useEffect, useRef } from 'react';
import { useBlocListener } from '#core/bloc/bloc-listeners.ts';
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { useBackGesture } from '#core/routing/router-hooks.ts';
import type { CheckoutEnd } from '#game/core/purchase/domain/aghanim-interactor.ts';
import { AppIcon } from '#shared/widgets/app-icon.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { AppButton } from '#shared/widgets/buttons/app-button.tsx';
import { CircularProgress } from '#shared/widgets/loading/circular-progress.tsx';
import { AghanimCheckoutCubit } from './aghanim-checkout-cubit.ts';
import styles from './aghanim-checkout-page.module.css';

interface Props {
  sku: string;
  checkoutUrl: string;
  pop: Pop<CheckoutEnd>;
}

export default function AghanimCheckoutPage(props: Props) {
  return (
    <BlocProvider blocs={[AghanimCheckoutCubit]}>
      <AppResponsiveWrapper>
        <Checkout {...props} />
      </AppResponsiveWrapper>
    </BlocProvider>
  );
}

function Checkout({ sku, checkoutUrl, pop }: Props) {
  const texts = useLocalizations();
  const checkout = useBloc(AghanimCheckoutCubit);
  const { isLoading, url } = useBlocState(AghanimCheckoutCubit);
  const area = useRef<HTMLDivElement>(null);
  const back = () => void checkout.back();
  // The gesture and the bar's button share one path, which first goes back through the provider's
  // pages.
  useBackGesture(back);
  useBlocListener(AghanimCheckoutCubit, ({ end }) => end && pop(end));

  // Whether the view shows depends on loading, cover and end, so it is placed anew on state
  // changes and not only when the area changes size. The observer also reports once when it starts
  // to observe, which gives the first placement.
  useEffect(() => {
    const element = area.current;
    if (!element) return;
    checkout.open(sku, checkoutUrl);
    const place = () => checkout.place(element.getBoundingClientRect());
    const subscription = checkout.stream.subscribe(place);
    const observer = new ResizeObserver(place);
    observer.observe(element);
    // This ends the measuring only; the checkout isn't closed here.
    return () => {
      subscription.unsubscribe();
      observer.disconnect();
    };
  }, [checkout, sku, checkoutUrl]);

  // The buttons hold just an icon, so the label is their accessible name.
  const button = (label: string, icon: `assets/svg/${string}`, onPressed: () => void) => (
    <AppButton aria-label={label} className={styles.button} onPressed={onPressed}>
      <AppIcon src={icon} size={72} />
    </AppButton>
  );
  return (
    <div className={styles.page}>
      <header className={styles.bar}>
        {button(texts.shopPurchaseCloseButton, 'assets/svg/checkout/back.svg', back)}
        <h1 className={styles.title}>{texts.payment}</h1>
        {url && button(texts.retry, 'assets/svg/checkout/refresh.svg', () => checkout.refresh())}
        {url &&
          button(URL.parse(url)?.host ?? '', 'assets/svg/checkout/open_in_browser.svg', () =>
            checkout.openInBrowser(),
          )}
      </header>
      <div ref={area} className={styles.area}>
        {isLoading && <CircularProgress size={112} />}
      </div>
    </div>
  );
}
