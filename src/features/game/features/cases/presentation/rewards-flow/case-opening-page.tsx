import { useEffect, useRef, useState } from 'react';
import { hold } from '#core/animation/easing.ts';
import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { RewardBackground } from '#shared/widgets/rewards/reward-background.tsx';
import { useImageUrl } from '#shared/widgets/use-image-url.ts';
import { CaseRewardsCubit } from './case-rewards-cubit.ts';
import { useClock, useRepeatingClock, useTicks } from './motion/motion-clock.ts';
import { MotionLayer } from './motion/motion-layer.tsx';
import { SceneCanvas } from './motion/scene-canvas.tsx';
import { tween } from './motion/tracks.ts';
import styles from './rewards-flow.module.css';
import { caseOpeningMotion } from './scenes/case-burst-scene.ts';
import { caseSize, paintCaseOpening } from './scenes/case-opening-scene.ts';
import { caseIntroMotion } from './scenes/case-transition-scene.ts';
import { caseWaitingMotion } from './scenes/case-waiting-scene.ts';

const { markers } = caseIntroMotion;

/** Until then the backdrop is on the canvas. */
const afterIntro = { opacity: tween([0, 1], [0, 1], hold) };

export function CaseOpeningPage() {
  const texts = useLocalizations();
  const cubit = useBloc(CaseRewardsCubit);
  const artUrl = useImageUrl(cubit.state.caseImageUrl, { targetSize: caseSize, priority: 'high' });
  const [step, setStep] = useState<'intro' | 'waiting' | 'opened'>('intro');
  const intro = useClock(caseIntroMotion);
  const waiting = useRepeatingClock(caseWaitingMotion, step === 'waiting');
  const opening = useClock(caseOpeningMotion);

  useEffect(() => {
    cubit.play('transition');
    intro.forward({ onEnd: () => setStep('waiting') });
  }, [cubit, intro]);

  const hasSettled = useRef(false);
  useTicks([intro], () => {
    if (intro.value >= markers.wipeCovered) cubit.transitionInComplete();
    if (intro.value < markers.caseSettled || hasSettled.current) return;
    hasSettled.current = true;
    cubit.play('appearance');
  });

  function open() {
    setStep('opened');
    cubit.play('opening');
    opening.forward({ onEnd: () => cubit.openingComplete() });
  }

  return (
    <>
      <MotionLayer clock={intro} node={afterIntro} className={styles.backdrop}>
        <MotionLayer
          clock={waiting}
          node={caseWaitingMotion.nodes.backdrop}
          className={styles.breath}
        >
          <RewardBackground />
        </MotionLayer>
      </MotionLayer>
      <SceneCanvas
        clocks={[intro, waiting, opening]}
        paint={(context, size) =>
          paintCaseOpening(context, size, {
            intro: intro.value,
            waiting: waiting.value,
            opening: step === 'opened' ? opening.value : undefined,
            artUrl,
          })
        }
      />
      {step === 'waiting' && (
        <BaseButton className={styles.tapAnywhere} onPressed={open}>
          <MotionLayer
            clock={waiting}
            node={caseWaitingMotion.nodes.prompt}
            className={styles.prompt}
          >
            <p>{texts.shopCaseOpeningTapToOpen}</p>
          </MotionLayer>
        </BaseButton>
      )}
    </>
  );
}
