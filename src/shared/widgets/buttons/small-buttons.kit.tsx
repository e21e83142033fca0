import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppIcon } from '../app-icon.tsx';
import { ActionLabelButton } from './action-label-button.tsx';
import { AppButton } from './app-button.tsx';
import { PlusButton } from './plus-button.tsx';
import styles from './small-buttons.kit.module.css';

const press = () => {};

export function Rounded() {
  const { retry } = useLocalizations();
  return (
    <>
      <AppButton className={styles.launcher} onPressed={press}>
        <AppIcon src="assets/svg/search.svg" />
        {retry}
      </AppButton>
      <AppButton className={styles.launcher}>{retry}</AppButton>
      <AppButton className={styles.launcher} isLoading onPressed={press} />
    </>
  );
}

export function ActionLabels() {
  const { buy, cancel } = useLocalizations();
  return (
    <>
      <ActionLabelButton onPressed={press}>{buy}</ActionLabelButton>
      <ActionLabelButton isOutlined onPressed={press}>
        {cancel}
      </ActionLabelButton>
    </>
  );
}

export function Plus() {
  return <PlusButton aria-label="+" onPressed={press} />;
}
