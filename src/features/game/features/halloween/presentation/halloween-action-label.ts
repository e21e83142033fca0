import type { ActionLabelCubit } from '#game/features/action-label/presentation/action-label-cubit.ts';
import { StyledPattern } from '#shared/widgets/text/styled-pattern.ts';
import styles from './halloween-action-label.module.css';

const seconds = 3;

/** The event's short messages: a strip over the game. */
export const HalloweenActionLabel = {
  /** Marks a value of a message to be highlighted, wherever the language puts it. */
  highlight: (value: string) => `\uE000${value.replace(/[\uE000\uE001]/g, '')}\uE001`,

  show(labels: ActionLabelCubit, text: string): void {
    const styledPatterns = text.includes('\uE000')
      ? [StyledPattern.value(styles.highlight)]
      : undefined;
    labels.showFromLauncher(seconds, 'strip', text, { styledPatterns });
  },

  /** A label of another style is somebody else's, and stays. */
  hide(labels: ActionLabelCubit): void {
    if (labels.state?.style === 'strip') labels.hideActionLabel();
  },
};
