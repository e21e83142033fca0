/*
 * Fills in for a route with a page that shows the route's own name as a title and a button that
 * pops it.
 */
import { useLocalizations } from '../../../../../core/locale/use-localizations.ts';
import type { Pop } from '../../../../../core/routing/app-route.ts';
import { usePage } from '../../../../../core/routing/router-hooks.ts';
import { AppResponsiveWrapper } from '../../../../../shared/widgets/app-responsive-wrapper.tsx';
import { DialogActionButton } from '../../../../../shared/widgets/buttons/dialog-action-button.tsx';
import { AppTextWithBorder } from '../../../../../shared/widgets/text/app-text-with-border.tsx';
import styles from './unbuilt-screen-page.module.css';

/** An empty screen with its name and a way out. */
export default function UnbuiltScreenPage({ pop }: { pop: Pop }) {
  // The title is this name without its route ending: "ShopFlowRoute" and "ShopRouteWrapper" both
  // become "Shop". A name that doesn't end this way is shown whole.
  const { name } = usePage();
  const { cancel } = useLocalizations();
  return (
    <AppResponsiveWrapper>
      <main className={styles.page}>
        <h1>
          <AppTextWithBorder borderWidth={8}>
            {name.replace(/(Root|Flow|Modal)?Route(Wrapper)?$/, '')}
          </AppTextWithBorder>
        </h1>
        <DialogActionButton onPressed={() => pop()}>{cancel}</DialogActionButton>
      </main>
    </AppResponsiveWrapper>
  );
}
