/*
 * Turns typing and taps into text for an owner that holds the value; the component keeps no state
 * itself. Typed text goes through `correct`, but is rounded to the step only when the field is
 * left, so that a number can be finished digit by digit. The buttons work out their numbers from
 * the current text and hand them to `onChanged` directly.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { KeyboardOverlayInput } from '../app-dialog/keyboard-overlay-input.tsx';
import {
  type ActionButtonDialogStyle,
  DialogActionButton,
} from '../buttons/dialog-action-button.tsx';
import { type ActionButtonType, PictureActionButton } from '../buttons/picture-action-button.tsx';
import { classNames } from '../class-names.ts';
import styles from './quantity-input.module.css';

interface QuantityInputProps {
  /** Digits, or empty. The owner keeps it in `useState`. */
  value: string;
  /**
   * Gets the text after typing, a tap on a button or the rounding on leaving; it may be empty.
   */
  onChanged: (text: string) => void;
  /**
   * A higher typed number is replaced by it, even when it is no multiple of the step.
   */
  max: number;
  min?: number;
  /** What MAX puts in; without it, the highest multiple of the step. */
  maxButtonValue?: number;
  enabled?: boolean;
  hintText?: string;
  /** Also the side of the step buttons. */
  fieldHeight?: number;
  maxButtonWidth?: number;
  maxButtonHeight?: number;
  /**
   * Gives way to gray while the input is not enabled.
   */
  maxButtonType?: ActionButtonType;
  /** Replaces the type. */
  maxButtonStyle?: ActionButtonDialogStyle;
  showStepButtons?: boolean;
  /**
   * Multiples are counted from 0, not from `min`. At 1, leaving the field changes nothing.
   */
  step?: number;
  /** May set `--field-color` and `--hint-color`. */
  className?: string;
}

/** Lets the player say how many: a whole number within a range. */
export function QuantityInput({
  value,
  onChanged,
  max,
  min = 1,
  maxButtonValue,
  enabled = true,
  hintText,
  fieldHeight = 64,
  maxButtonWidth = 180,
  maxButtonHeight = 112,
  maxButtonType = 'purple',
  maxButtonStyle,
  showStepButtons,
  step = 1,
  className,
}: QuantityInputProps) {
  const { storageQuantityMax } = useLocalizations();
  // An empty field counts as `min`: with `min` 1 and step 10, the plus button then puts in 0 + 10
  // = 10.
  const current = Math.min(Math.max(value === '' ? min : Number(value), min), max);
  const roundDown = (count: number) => step * Math.trunc(count / step);
  const highest = roundDown(max);
  // The first multiple that is not below `min`: with step 10, a `min` of 1 gives 10 and a `min` of
  // 11 gives 20.
  const lowest = roundDown(min + step - 1);

  // Empty text has to pass, or the last digit could not be deleted. A number below `min` brings
  // back the text from before the change.
  function correct(typed: string, before: string) {
    const digits = typed.replace(/\D/g, '');
    if (digits === '') return '';
    if (Number(digits) > max) return String(max);
    return Number(digits) >= min ? digits : before;
  }

  // With step 10 and `min` 1, 23 becomes 20, while 7 rounds to 0 and is raised to 10. An empty
  // field stays empty.
  function snapToStep() {
    if (step <= 1 || value === '') return;
    const snapped = Math.max(roundDown(Number(value)), lowest);
    if (snapped !== Number(value)) onChanged(String(snapped));
  }

  // Without a handler a button is disabled, as the minus button is once the lowest multiple is
  // reached.
  const put = (count: number, isAllowed = true) =>
    enabled && isAllowed ? () => onChanged(String(count)) : undefined;
  const onMax = put(maxButtonValue ?? highest);
  const stepButton = (label: string, onPressed?: () => void) =>
    showStepButtons && (
      <DialogActionButton
        dialogStyle="blue"
        width={fieldHeight}
        height={fieldHeight}
        className={styles.step}
        onPressed={onPressed}
      >
        {label}
      </DialogActionButton>
    );

  return (
    <div
      className={classNames(styles.row, className)}
      style={{
        '--field-height': fieldHeight,
        '--max-width': maxButtonWidth,
        '--max-height': maxButtonHeight,
      }}
    >
      {stepButton('−', put(roundDown(current - 1), lowest < current))}
      <KeyboardOverlayInput
        className={styles.field}
        value={value}
        onChanged={onChanged}
        correct={correct}
        disabled={!enabled}
        placeholder={hintText}
        inputMode="numeric"
        enterKeyHint="done"
        onKeyDown={({ key, currentTarget }) => key === 'Enter' && currentTarget.blur()}
        onLeft={snapToStep}
      />
      {stepButton('+', put(roundDown(current) + step, current < highest))}
      {maxButtonStyle ? (
        <DialogActionButton
          dialogStyle={maxButtonStyle}
          width={maxButtonWidth}
          height={maxButtonHeight}
          onPressed={onMax}
        >
          {storageQuantityMax}
        </DialogActionButton>
      ) : (
        <PictureActionButton
          type={enabled ? maxButtonType : 'gray'}
          viewType="unbound"
          className={styles.max}
          disabled={!enabled}
          onPressed={onMax}
        >
          {storageQuantityMax}
        </PictureActionButton>
      )}
    </div>
  );
}
