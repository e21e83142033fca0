/*
 * Draws the label held by ActionLabelCubit in one of two slots: a strip label goes to the
 * NotificationStrip, a label of another style to an AppActionLabel with the tone and icon of that
 * style. ActionLabelWidget reads the cubit's state and picks the slot, and ActionLabelContent lays
 * out caption, text and buttons. Taps are handed back to the cubit, and this code keeps no state
 * of its own.
 */
import type { ComponentProps } from 'react';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { noteArrival } from '#core/routing/unseen.ts';
import { TextTransformUtil } from '#core/text/text-transform-util.ts';
import type {
  ActionLabelOpenEntity,
  ActionLabelStyle,
} from '#game/core/action-label/action-label.ts';
import { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import { AppActionLabel } from '#shared/widgets/action-labels/app-action-label.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { ActionLabelButton } from '#shared/widgets/buttons/action-label-button.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { NotificationStrip } from '#shared/widgets/notifications/notification-strip.tsx';
import { styledRuns } from '#shared/widgets/text/styled-pattern.ts';
import { TextRuns } from '#shared/widgets/text/text-runs.tsx';
import styles from './action-label-widget.module.css';

type Look = Pick<ComponentProps<typeof AppActionLabel>, 'tone' | 'icon'>;

/**
 * One look for each style but 'strip', which has its own slot. The Record type makes a new style a
 * compile error until it gets an entry here.
 */
const looks: Record<Exclude<ActionLabelStyle, 'strip'>, Look> = {
  warning: { tone: 'error' },
  addMoney: { tone: 'success', icon: 'money' },
  subMoney: { tone: 'error', icon: 'money' },
  notification: { tone: 'success' },
  action: { tone: 'action' },
  enter: { tone: 'action' },
  offer: { tone: 'action' },
  info: { tone: 'info' },
};

/** Draws the label of the nearest `ActionLabelCubit`; a host puts it after its own content. */
export function ActionLabelWidget() {
  const label = useBlocState(ActionLabelCubit, (state) => state.label);
  // The last room of the list wins. An empty list gives undefined, which leaves both slots without
  // an inline style and without the aside class.
  const room = useBlocState(ActionLabelCubit, (state) => state.buttonRooms.at(-1));
  // Undefined for another style or no label: the strip below stays mounted and merely gets no
  // text.
  const strip = label?.style === 'strip' ? label : undefined;
  return (
    <AppResponsiveWrapper>
      {label && label.style !== 'strip' && (
        <div className={classNames(styles.labelSlot, room?.right && styles.aside)} style={room}>
          <ActionLabelContent key={label.text} label={label} look={looks[label.style]} />
        </div>
      )}
      <div className={classNames(styles.stripSlot, room?.right && styles.aside)} style={room}>
        <NotificationStrip patterns={strip?.styledPatterns}>{strip?.text}</NotificationStrip>
      </div>
    </AppResponsiveWrapper>
  );
}

function ActionLabelContent({ label, look }: { label: ActionLabelOpenEntity; look: Look }) {
  const cubit = useBloc(ActionLabelCubit);
  const { actionId, caption, text, button1, button2, styledPatterns } = label;
  // Caption and text go through the same choice: a missing or empty pattern list falls back to the
  // colour handling of TextTransformUtil.
  const runs = (line: string) =>
    styledPatterns?.length
      ? styledRuns(line, styledPatterns)
      : TextTransformUtil.transformColors(line);
  // Without button1 there is no button block at all, so a button2 that comes alone isn't drawn.
  const buttons = button1 && (
    // A finger that rests on one offer's button doesn't press the next offer's.
    <div key={actionId} ref={noteArrival} className={styles.buttons}>
      <ActionLabelButton onPressed={() => cubit.buttonClick(label, 'left')}>
        {button1}
      </ActionLabelButton>
      {button2 && (
        <ActionLabelButton isOutlined onPressed={() => cubit.buttonClick(label, 'right')}>
          {button2}
        </ActionLabelButton>
      )}
    </div>
  );
  return (
    <AppActionLabel {...look} actions={buttons} onTap={() => cubit.hideActionLabel()}>
      {caption && (
        <p className={styles.caption}>
          <TextRuns runs={runs(caption)} />
        </p>
      )}
      <p className={styles.text}>
        <TextRuns runs={runs(text)} />
      </p>
    </AppActionLabel>
  );
}
