import { TextTransformUtil } from '#core/text/text-transform-util.ts';
import { tokenColor } from '#core/theme/token-color.ts';
import { TextRuns } from '../text/text-runs.tsx';

/**
 * A text of the server with its colour tags. They are meant for a dark ground: on the light one of
 * a dialog white is the colour of the text, and every other colour one accent.
 */
export function AppDialogColoredText({ children }: { children: string }) {
  const mapper = TextTransformUtil.minimumPlanColorMapper(tokenColor('--color-text-primary-dark'));
  return <TextRuns runs={TextTransformUtil.transformColors(children, { mapper })} />;
}
