import type { Pop } from '#core/routing/app-route.ts';
import { AppDialogScaffold } from '#shared/widgets/app-dialog/app-dialog-scaffold.tsx';
import { PictureActionButton } from '#shared/widgets/buttons/picture-action-button.tsx';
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
        // Not built yet: storage; DustConfirmAction, which shows the amount
        <PictureActionButton type="purple" value={dustAmount} onPressed={() => pop(true)}>
          {buttonLabel}
        </PictureActionButton>
      }
    >
      <p className={styles.question}>{description}</p>
    </AppDialogScaffold>
  );
}
