/*
 * Shows the drop rates of one case in a wide dialog over the game. Closing the dialog and pressing
 * its button both call the same pop, and no result is handed back. The description is rendered as
 * a text child, so React escapes it and any markup in it would appear as written.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { AppDialogScaffold } from '#shared/widgets/app-dialog/app-dialog-scaffold.tsx';
import { AppDialogScrollArea } from '#shared/widgets/app-dialog/app-dialog-scroll-area.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import styles from './shop-cases-page.module.css';

export default function CaseDropRatePage(props: {
  caseName: string;
  description: string;
  pop: Pop;
}) {
  const texts = useLocalizations();
  return (
    <AppDialogScaffold
      title={texts.shopCaseDropRateTitle(props.caseName)}
      size="wide"
      dim="overGame"
      onClose={props.pop}
      actions={
        <DialogActionButton dialogStyle="gold" onPressed={props.pop}>
          {texts.shopCaseDropRateGotIt}
        </DialogActionButton>
      }
    >
      <AppDialogScrollArea>
        <p className={styles.rates}>{props.description}</p>
      </AppDialogScrollArea>
    </AppDialogScaffold>
  );
}
