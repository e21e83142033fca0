/*
 * Asks whether to go on with an action that involves an amount of dust and pops the answer as a
 * boolean. Closing the dialog counts as a no, and only the action button pops true, so dismissing
 * it can't confirm anything.
 */
import type { Pop } from '#core/routing/app-route.ts';
import { DustConfirmAction } from '#game/features/storage/presentation/dust-confirm-action.tsx';
import { AppDialogScaffold } from '#shared/widgets/app-dialog/app-dialog-scaffold.tsx';
import styles from './case-reward-summary-page.module.css';

export default function SprayConfirmationPage(props: {
  title: string;
  description: string;
  buttonLabel: string;
  dustAmount: number;
  pop: Pop<boolean>;
}) {
  const { title, description, buttonLabel, dustAmount, pop } = props;
  return (
    <AppDialogScaffold
      title={title}
      size="confirm"
      dim="overGame"
      onClose={() => pop(false)}
      actions={
        <DustConfirmAction amount={dustAmount} label={buttonLabel} onPressed={() => pop(true)} />
      }
    >
      <p className={styles.question}>{description}</p>
    </AppDialogScaffold>
  );
}
