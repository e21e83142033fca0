/*
 * Draws the small box of figures that a match keeps on screen. The panel takes its style class
 * from the modernHud toggle and its gap from the caller, and wraps whatever rows it is given. A
 * row puts an icon before its children, usually a value, which can carry a total after it.
 */
import type { ReactNode } from 'react';
import { featureToggles } from '#core/feature-toggle/feature-toggles.ts';
import { AppIcon } from '#shared/widgets/app-icon.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import styles from './event-hud-panel.module.css';

/** A match's figures under the minimap, over a soft shade. It takes no touches. */
export function EventHudPanel({ spacing, children }: { spacing: number; children: ReactNode }) {
  return (
    <AppResponsiveWrapper>
      <div
        className={featureToggles.modernHud.isEnabled ? styles.panel : styles.belowButtons}
        style={{ gap: spacing }}
      >
        {children}
      </div>
    </AppResponsiveWrapper>
  );
}

export function EventHudStatRow(props: {
  icon: `assets/svg/${string}`;
  isAlert?: boolean;
  children: ReactNode;
}) {
  return (
    <div className={classNames(styles.row, props.isAlert && styles.alert)}>
      <AppIcon src={props.icon} />
      {props.children}
    </div>
  );
}

/** A value, or one of a total: "3 / 10". */
export function EventHudValue({ value, total }: { value: string | number; total?: number }) {
  // The value and the total are outlined as separate texts, so each can have its own class.
  const outlined = (text: string | number, className: string | undefined) => (
    <AppTextWithBorder
      className={className}
      position="outside"
      borderColor="var(--color-plate-background)"
    >
      {text}
    </AppTextWithBorder>
  );
  // The total is compared with undefined, not tested for truth, so a total of 0 still prints " /
  // 0".
  return (
    <span className={styles.figures}>
      {outlined(value, styles.value)}
      {total !== undefined && outlined(` / ${total}`, styles.total)}
    </span>
  );
}
