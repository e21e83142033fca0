/*
 * A press flips the local copy, so that the switch answers at once, and tells the owner the new
 * state.
 */
import { BaseButton } from '../buttons/base-button.tsx';
import styles from './settings-switch.module.css';
import { useLocalValue } from './use-local-value.ts';

export function SettingsSwitch(props: {
  label: string;
  value: boolean;
  onChanged(isOn: boolean): void;
}) {
  const [isOn, setIsOn] = useLocalValue(props.value);
  return (
    <BaseButton
      role="switch"
      aria-label={props.label}
      aria-checked={isOn}
      className={styles.switch}
      onPressed={() => {
        // `isOn` keeps its old value until the next render, so both lines negate it.
        setIsOn(!isOn);
        props.onChanged(!isOn);
      }}
    />
  );
}
