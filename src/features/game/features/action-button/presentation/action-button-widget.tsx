/*
 * Draws the action button in two forms, a classic one with a two-line text prompt and a modern one
 * whose picture follows the cubit's icon type. Both wrap the same sliding button, which sends the
 * action command through the cubit, so a press does the same in either form.
 */
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { BaseButton, type BaseButtonProps } from '#shared/widgets/buttons/base-button.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import { TutorialAnchorTarget } from '#shared/widgets/tutorial/tutorial-anchor-target.tsx';
import { ActionButtonCubit } from './action-button-cubit.ts';
import styles from './action-button-widget.module.css';

/**
 * Indexed by the cubit's state, so it needs a picture for each icon type.
 */
const icons = {
  hand: 'assets/images/hud/ic_hud_action_interact.webp',
  door: 'assets/images/hud/ic_hud_action_door.webp',
  put: 'assets/images/hud/ic_hud_action_put.webp',
};

/** The classic form: the same prompt for every kind of interaction. */
export function ActionButtonWidget({ visible }: { visible: boolean }) {
  const texts = useLocalizations();
  return (
    <SlidingButton visible={visible} className={styles.classic}>
      <AutoSizeText className={styles.line1}>{texts.actionPromptLine1}</AutoSizeText>
      <AutoSizeText className={styles.line2}>{texts.actionPromptLine2}</AutoSizeText>
    </SlidingButton>
  );
}

export function ModernActionButtonWidget({ visible }: { visible: boolean }) {
  const type = useBlocState(ActionButtonCubit);
  return (
    <TutorialAnchorTarget anchor="hudActionButton">
      <div className={styles.place}>
        <SlidingButton visible={visible} className={styles.modern}>
          <AppImage src={icons[type]} className={styles.icon} width={144} height={144} />
        </SlidingButton>
      </div>
    </TutorialAnchorTarget>
  );
}

/**
 * Stays rendered when not visible: the flag only adds the shown class, and the stylesheet decides
 * what that changes.
 */
function SlidingButton({ visible, className, children }: BaseButtonProps & { visible: boolean }) {
  const cubit = useBloc(ActionButtonCubit);
  // Read here for the label too, since the modern form holds only a picture and no text to name
  // it.
  const texts = useLocalizations();
  return (
    <BaseButton
      className={classNames(styles.button, visible && styles.shown, className)}
      aria-label={`${texts.actionPromptLine1} ${texts.actionPromptLine2}`}
      onPressed={() => cubit.sendActionCommand()}
    >
      {children}
    </BaseButton>
  );
}
