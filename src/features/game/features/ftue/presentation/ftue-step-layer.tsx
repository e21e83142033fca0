/*
 * Turns the step that `placeStep` returns into marks, tips, cards, windows and the video, and
 * connects their touches to the cubit. The overlay layer gets the hole and the press zone, and the
 * rest is drawn as its children in canvas pixels. A step that advances on a launcher event and has
 * no window is made inert, so it can be seen but takes no input. Drawing depends on the cubit's
 * state alone.
 */
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { TutorialCharacterCard } from '#shared/widgets/tutorial/tutorial-character-card.tsx';
import { TutorialGestureHint } from '#shared/widgets/tutorial/tutorial-gesture-hint.tsx';
import { TutorialHighlightMark } from '#shared/widgets/tutorial/tutorial-highlight-mark.tsx';
import { TutorialInstructionCard } from '#shared/widgets/tutorial/tutorial-instruction-card.tsx';
import { TutorialOverlayLayer } from '#shared/widgets/tutorial/tutorial-overlay-layer.tsx';
import { TutorialPlacement } from '#shared/widgets/tutorial/tutorial-placement.tsx';
import { TutorialPopup } from '#shared/widgets/tutorial/tutorial-popup.tsx';
import type { FtueRect } from '../domain/ftue-anchor.ts';
import { DailyCaseRewardView } from './daily-case-reward-view.tsx';
import { FtueCubit } from './ftue-cubit.ts';
import { FtueJumpRunNotice } from './ftue-jump-run-notice.tsx';
import { grown, placeStep } from './ftue-step-layouts.ts';
import { FtueVideoSurface } from './ftue-video-surface.tsx';

/**
 * Converts edges to the centre and size that the highlight mark takes: 100, 200, 300, 260 becomes
 * a centre of 200, 230 with a width of 200 and a height of 60.
 */
const boxOf = ({ left, top, right, bottom }: FtueRect) => ({
  center: { x: (left + right) / 2, y: (top + bottom) / 2 },
  width: right - left,
  height: bottom - top,
});

/** Draws the shown step, and takes the touches that it keeps from the screens and the game. */
export function FtueStepLayer() {
  const cubit = useBloc(FtueCubit);
  const texts = useLocalizations();
  // Subscribes to the whole state, as a moved anchor has to move the marks even when the step
  // stays the same.
  const step = placeStep(useBlocState(FtueCubit));
  // While a step waits for its anchor nothing is mounted, so no invisible layer blocks the
  // screens.
  if (!step) return null;
  // `window` is the kind of window in the layout and hides the browser's global of that name in
  // this function. When it is set, the layer gets no outside tap handler; the window's own
  // controls report instead, the popup and the notice as an outside tap, the reward as a target
  // tap.
  const { target, mark, frame, gesture, character, window } = step;
  // Marks without a point of their own, and tips with an alignment, are placed from here. The zero
  // point is only a fallback for a step without a target, so such a step should give its own
  // points.
  const middle = target ? boxOf(target).center : { x: 0, y: 0 };
  // A press zone is already answered by the overlay when the finger comes down. Passing the
  // handler here as well would report one touch twice, and the second report could reach the
  // following step.
  const takesTarget = step.targetTap === 'capture' && !step.pressZone;
  return (
    <div inert={step.advance === 'launcherEvent' && !window} data-step={step.systemId}>
      <TutorialOverlayLayer
        dim={!!step.dim}
        target={step.hole}
        shape={step.dim === 'circle' ? 'circle' : 'rectangle'}
        touchZone={step.pressZone}
        onTapTarget={takesTarget ? cubit.onTapTarget : undefined}
        onTapOutside={window ? undefined : cubit.onTapOutside}
      >
        {mark && (
          <TutorialHighlightMark
            shape={mark[0]}
            width={mark[1]}
            height={mark[2]}
            center={mark[3] ? { x: mark[3][0], y: mark[3][1] } : middle}
            isMirrored={step.isMarkMirrored}
          />
        )}
        {frame && target && (
          <TutorialHighlightMark shape="square" {...boxOf(grown(target, frame))} />
        )}
        {gesture && (
          <TutorialGestureHint motion={gesture[0]} center={{ x: gesture[1], y: gesture[2] }} />
        )}
        {step.tips?.map(([text, width, x, y, alignment]) => (
          <TutorialPlacement
            key={text}
            {...(alignment ? { at: middle, offset: { x, y }, alignment } : { at: { x, y } })}
          >
            <TutorialInstructionCard width={width}>{texts[text]}</TutorialInstructionCard>
          </TutorialPlacement>
        ))}
        {character && (
          <TutorialPlacement at={{ x: character[0], y: character[1] }}>
            <TutorialCharacterCard
              format="call"
              name={texts.ftueDemoCharacterName}
              message={texts.ftueManuWelcomeMessage}
              picture="assets/images/npc_dialogue/npc_dialogue_call_1.webp"
            />
          </TutorialPlacement>
        )}
        {window === 'demoPopup' && (
          <TutorialPopup title={texts.ftueDemoPopupTitle} onClose={cubit.onTapOutside}>
            <p>{texts.ftueDemoPopupBody}</p>
          </TutorialPopup>
        )}
        {window === 'jumpAndRunNotice' && <FtueJumpRunNotice onAction={cubit.onTapOutside} />}
        {window === 'dailyCaseReward' && <DailyCaseRewardView onClaim={cubit.onTapTarget} />}
        {step.video && <FtueVideoSurface />}
      </TutorialOverlayLayer>
    </div>
  );
}
