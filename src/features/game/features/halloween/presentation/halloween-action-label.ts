import type { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import { StyledPattern } from '#shared/widgets/text/styled-pattern.ts';
import styles from './halloween-action-label.module.css';

const seconds = 3;
const styledPatterns = [StyledPattern.value(styles.highlight)];

/** The event's short messages: a strip over the game. */
export const HalloweenActionLabel = {
  /** Highlights the values that were `marked`. */
  show(labels: ActionLabelCubit, text: string): void {
    labels.showFromLauncher(seconds, 'strip', text, { styledPatterns });
  },

  /** A label of another style is somebody else's, and stays. */
  hide(labels: ActionLabelCubit): void {
    if (labels.state.label?.style === 'strip') labels.hideActionLabel();
  },
};
