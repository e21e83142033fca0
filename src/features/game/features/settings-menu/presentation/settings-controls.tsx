/*
 * The pieces that the settings sections are built from: a titled row, a choice of chips and two
 * buttons. They know nothing of the client's settings; values come in as props and presses go out
 * through callbacks.
 */
import type { ReactNode } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { useLocalValue } from '#shared/widgets/slider/use-local-value.ts';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import styles from './settings-controls.module.css';

export const SettingsRow = ({ title, children }: { title: string; children: ReactNode }) => (
  <section className={styles.row} aria-label={title}>
    <h2>{title}</h2>
    {children}
  </section>
);

/** A chip stands for its place in the list. */
export function SettingsChipSelector(props: {
  /**
   * The labels double as React keys, so they have to differ within one selector.
   */
  labels: string[];
  /**
   * An index into `labels`; one outside the list leaves every chip unpressed.
   */
  selected: number;
  onSelected(chip: number): void;
}) {
  const [selected, setSelected] = useLocalValue(props.selected);
  return (
    <div className={styles.chips}>
      {props.labels.map((label, chip) => (
        <BaseButton
          key={label}
          className={styles.chip}
          aria-pressed={chip === selected}
          onPressed={() => {
            // Marks the chip at the press. For a setting, the value in the props follows only
            // after the client call has finished, and the choice would seem to lag without this.
            setSelected(chip);
            props.onSelected(chip);
          }}
        >
          <AutoSizeText>{label}</AutoSizeText>
        </BaseButton>
      ))}
    </div>
  );
}

export const SettingsButton = ({ label, onPressed }: { label: string; onPressed(): void }) => (
  <BaseButton className={styles.button} onPressed={onPressed}>
    <AutoSizeText>{label}</AutoSizeText>
  </BaseButton>
);

export const RestoreButton = ({ onPressed }: { onPressed(): void }) => (
  <BaseButton className={styles.restore} onPressed={onPressed}>
    <AutoSizeText lines={2}>{useLocalizations().restoreDefaults}</AutoSizeText>
  </BaseButton>
);
