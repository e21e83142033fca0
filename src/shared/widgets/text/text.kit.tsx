/*
 * Draws samples of the text components: outlines, shadows, gradients, colours, marked parts, mixed
 * writing and shared shrinking. The samples take no props; their words come from the current
 * localizations or are fixed here where a certain form of text matters.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import { TextTransformUtil } from '#core/text/text-transform-util.ts';
import { classNames } from '../class-names.ts';
import { AppTextWithBorder } from './app-text-with-border.tsx';
import { AutoSizeGroup, AutoSizeText } from './auto-size-text.tsx';
import { LiteralValue } from './literal-value.ts';
import { StyledPattern } from './styled-pattern.ts';
import { StyledText } from './styled-text.tsx';
import styles from './text.kit.module.css';
import { TextRuns } from './text-runs.tsx';

/**
 * Compares widths and positions. A centred outline shows half its width outside the letters, so
 * the default 4 shows 2 pixels and the centred 8 shows 4, while 8 outside shows all 8.
 */
export function Outlined() {
  const { gameStart, errorMessageAlreadyExist } = useLocalizations();
  return (
    <>
      <AppTextWithBorder className={styles.huge}>{gameStart}</AppTextWithBorder>
      <AppTextWithBorder className={styles.huge} borderWidth={8} position="outside">
        {gameStart}
      </AppTextWithBorder>
      <AppTextWithBorder className={styles.title} borderWidth={8} borderOpacity={0.3}>
        {gameStart}
      </AppTextWithBorder>
      <AppTextWithBorder className={styles.narrow} maxLines={2} position="outside">
        {errorMessageAlreadyExist}
      </AppTextWithBorder>
    </>
  );
}

/**
 * The classes go to the outer span, around letters and outline together, so a filter in them takes
 * in both.
 */
export function WithAShadow() {
  const { gameStart } = useLocalizations();
  return (
    <>
      <AppTextWithBorder className={classNames(styles.huge, styles.sharp)} position="outside">
        {gameStart}
      </AppTextWithBorder>
      <AppTextWithBorder className={classNames(styles.huge, styles.soft)} position="outside">
        {gameStart}
      </AppTextWithBorder>
    </>
  );
}

/**
 * The plus sign and the number arrive as two children, which the component joins into one text.
 */
export function Gradient() {
  return (
    <AppTextWithBorder
      className={classNames(styles.huge, styles.sharp)}
      position="outside"
      gradient="var(--gradient-action-label-filled)"
    >
      +{IntExtension.separated(1500000)}
    </AppTextWithBorder>
  );
}

/**
 * The same coloured pieces serve a plain paragraph and an outlined text, which accepts them as
 * children.
 */
export function Colored() {
  const runs = TextTransformUtil.transformColors('Los {FFC94D}Reis{8FE07A} [VIP] {FFFFFF}#12');
  return (
    <>
      <p className={styles.body}>
        <TextRuns runs={runs} />
      </p>
      <AppTextWithBorder className={styles.title} position="outside">
        {runs}
      </AppTextWithBorder>
    </>
  );
}

/**
 * The name holds quotes and stars of its own. `protect` moves them to other characters, an
 * apostrophe from U+0027 to U+E127, so the match ends at the outer quote instead of after "Rock",
 * and the name is restored for display.
 */
export function Styled() {
  const texts = useLocalizations();
  return (
    <>
      <StyledText className={styles.body} patterns={[StyledPattern.accent(styles.accent)]}>
        {texts.ftueCarDealerBuyHint}
      </StyledText>
      <StyledText className={styles.body} patterns={[StyledPattern.quotes(styles.accent)]}>
        {`'${LiteralValue.protect("Rock'n'Roll *set*")}' is yours`}
      </StyledText>
    </>
  );
}

/**
 * The letters inherit their colour from the span around them. An outline that ran on beneath them
 * would show through.
 */
export function Translucent() {
  return (
    <span style={{ color: 'var(--color-white60)' }}>
      <AppTextWithBorder className={styles.huge} borderWidth={8} position="outside">
        Ágil jump
      </AppTextWithBorder>
    </span>
  );
}

/**
 * Digits, brackets and signs take their order from the text around them, so these samples matter
 * most in a right-to-left language. The text is also the key, so no two may be equal.
 */
export function NamesAndNumbers() {
  const { shopConfirmNickname } = useLocalizations();
  return ['120 / 300', '1 234 R$', '[VIP]Ana', shopConfirmNickname('[VIP]Ana')].map((text) => (
    <AppTextWithBorder key={text} className={styles.title}>
      {text}
    </AppTextWithBorder>
  ));
}

/**
 * Two texts of different length share one scale: if one needs 0.7 and the other 1, both are drawn
 * at 0.7. Each may take two lines.
 */
export function AutoSized() {
  const { errorMessageAlreadyExist, cancel } = useLocalizations();
  return (
    <AutoSizeGroup>
      {[cancel, errorMessageAlreadyExist].map((text) => (
        <div key={text} className={styles.tab}>
          <AutoSizeText lines={2}>
            <AppTextWithBorder className={styles.title} borderWidth={8} borderOpacity={0.3}>
              {text}
            </AppTextWithBorder>
          </AutoSizeText>
        </div>
      ))}
    </AutoSizeGroup>
  );
}
