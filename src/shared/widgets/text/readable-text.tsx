import type { Color } from '#core/color/color.ts';
import { ColorUtil } from '#core/color/color-util.ts';
import { tokenColor } from '#core/theme/token-color.ts';
import { AppTextWithBorder } from './app-text-with-border.tsx';

/** Two lines of text in a colour from outside, changed where it can't be read on its background. */
export function ReadableText(props: {
  children: string;
  color: Color;
  background: `--color-${string}`;
  className?: string;
}) {
  const background = tokenColor(props.background);
  const color = ColorUtil.ensureContrast(background, props.color, { targetRatio: 2.5 });
  return (
    <AppTextWithBorder className={props.className} borderWidth={0} maxLines={2}>
      {{ text: props.children, color }}
    </AppTextWithBorder>
  );
}
