import { type StyledPattern, styledRuns } from './styled-pattern.ts';
import { TextRuns } from './text-runs.tsx';

/** A paragraph in which the parts between marks have a look of their own. */
export function StyledText(props: {
  children: string;
  patterns: readonly StyledPattern[];
  className?: string;
}) {
  return (
    <p className={props.className}>
      <TextRuns runs={styledRuns(props.children, props.patterns)} />
    </p>
  );
}
