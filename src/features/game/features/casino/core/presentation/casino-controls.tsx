/*
 * Draws the shared pieces of the casino's controls. None of them keeps state: numbers and texts
 * come in as props, presses go out through callbacks, and fixed labels are read from the
 * localizations. The larger pieces are built from the smaller ones, as the bet stepper shows its
 * bet with CasinoChips and its limit with CasinoValueText.
 */
import type { ReactNode } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import { PlaceholderSentence } from '#core/text/placeholder-sentence.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import {
  type ActionButtonType,
  PictureActionButton,
} from '#shared/widgets/buttons/picture-action-button.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import styles from './casino-controls.module.css';
import { chipPicture } from './casino-pictures.ts';

/** A number of chips beside a chip. */
export function CasinoChips(props: { amount: number; size?: number; className?: string }) {
  const { amount, size = 72, className } = props;
  return (
    <span className={classNames(styles.chips, className)}>
      <AppImage src={chipPicture} fit="contain" width={size} height={size} />
      <AppTextWithBorder>{IntExtension.separated(amount)}</AppTextWithBorder>
    </span>
  );
}

/** A message whose value stands out, wherever the language puts it. */
export function CasinoValueText(props: {
  message: (value: string) => string;
  value: string;
  isAccent?: boolean;
}) {
  // The split keeps the word order of the message and marks the part that came from the value with
  // an index. A message giving "Max 500" becomes plain "Max " and a bold "500". The bold part has
  // a fixed key, which suits a message that uses its value once.
  const parts = PlaceholderSentence.split(([value = '']) => props.message(value), [props.value]);
  return (
    <p className={styles.sentence}>
      {parts.map(({ text, placeholderIndex }) =>
        placeholderIndex === undefined ? (
          text
        ) : (
          <b key="value" className={classNames(styles.value, props.isAccent && styles.accent)}>
            {text}
          </b>
        ),
      )}
    </p>
  );
}

/**
 * A bare string is wrapped in a paragraph. Other children are placed as they are and bring their
 * own markup, as CasinoGameStatus does.
 */
export function CasinoHint({ children }: { children: ReactNode }) {
  return (
    <div className={styles.hint}>{typeof children === 'string' ? <p>{children}</p> : children}</div>
  );
}

/** What stands above the buttons. */
export function CasinoPhasePanel({ children }: { children: ReactNode }) {
  return <div className={styles.phasePanel}>{children}</div>;
}

export function CasinoInfoPanelCard(props: { children: ReactNode; className?: string }) {
  return <div className={classNames(styles.card, props.className)}>{props.children}</div>;
}

/**
 * The timer is shown when it is a non-empty string, so "00:00" still counts as one. The seconds
 * suffix is joined on here, so the caller passes the time without it. With no timer, isEnding has
 * no effect.
 */
export function CasinoPhaseHeader(props: { title: string; timer?: string; isEnding?: boolean }) {
  const { casinoDiceSecondsSuffix } = useLocalizations();
  return (
    <AutoSizeText className={styles.header}>
      <span className={styles.headerLine}>
        <AppTextWithBorder className={styles.headerTitle}>{props.title}</AppTextWithBorder>
        {props.timer && (
          <AppTextWithBorder className={classNames(styles.timer, props.isEnding && styles.ending)}>
            {props.timer + casinoDiceSecondsSuffix}
          </AppTextWithBorder>
        )}
      </span>
    </AutoSizeText>
  );
}

/** In place of the phase, while the player has no part in it: the time until the next round, or a word. */
export function CasinoGameStatus({ nextIn }: { nextIn?: string }) {
  const texts = useLocalizations();
  // One value decides both the title and the line below it: with a time the game is told as
  // finished, and with none, or an empty string, as still in progress.
  return (
    <CasinoHint>
      <p className={styles.statusTitle}>
        {nextIn ? texts.casinoDiceGameFinished : texts.casinoDiceGameInProgress}
      </p>
      {nextIn ? (
        <CasinoValueText
          message={texts.casinoDiceNextIn}
          value={nextIn + texts.casinoDiceSecondsSuffix}
          isAccent
        />
      ) : (
        <p>{texts.casinoDiceWaitGameEnd}</p>
      )}
    </CasinoHint>
  );
}

/**
 * Shows the bet between a minus and a plus and reports which was pressed. It neither clamps the
 * bet nor disables a button at a limit, so the owner of the bet must keep it in range. The highest
 * bet is used for the caption alone.
 */
export function CasinoBetStepper(props: {
  bet: number;
  maxBet: number;
  /**
   * Gets a sign and not an amount: the caller decides how far one step goes.
   */
  onStep: (direction: 1 | -1) => void;
}) {
  const { casinoDiceMaxBet } = useLocalizations();
  const button = (label: string, direction: 1 | -1, image: string) => (
    <PictureActionButton
      aria-label={label}
      image={image}
      className={styles.step}
      onPressed={() => props.onStep(direction)}
    />
  );
  return (
    <div className={styles.stepper}>
      {button('−', -1, 'assets/images/casino/casino_dice_btn_minus.webp')}
      <CasinoChips amount={props.bet} className={styles.bet} />
      {button('+', 1, 'assets/images/casino/casino_dice_btn_plus.webp')}
      <div className={styles.caption}>
        <CasinoValueText message={casinoDiceMaxBet} value={IntExtension.separated(props.maxBet)} />
      </div>
    </div>
  );
}

interface CasinoActionButtonProps {
  children: string;
  /**
   * Changes the picture and the data-enabled attribute, but doesn't block the press, so the
   * handler must check for itself whether the action is allowed.
   */
  isEnabled: boolean;
  /** Also called while the button looks disabled, so that the game can say why it is. */
  onPressed: () => void;
  type?: ActionButtonType;
  /** Stands after the label. */
  price?: ReactNode;
}

export function CasinoActionButton({
  children,
  isEnabled,
  onPressed,
  type,
  price,
}: CasinoActionButtonProps) {
  // With a type, no picture is passed while the button is enabled; without one, the main picture
  // is used. When disabled, both cases get the disabled picture.
  const face = type ? undefined : 'assets/images/casino/casino_dice_btn_main.webp';
  return (
    <PictureActionButton
      type={type}
      image={isEnabled ? face : 'assets/images/casino/casino_dice_btn_disabled.webp'}
      className={styles.action}
      data-enabled={isEnabled}
      onPressed={onPressed}
    >
      <span className={styles.label}>
        <AppTextWithBorder borderWidth={6} borderOpacity={0.4}>
          {children}
        </AppTextWithBorder>
        {price}
      </span>
    </PictureActionButton>
  );
}
