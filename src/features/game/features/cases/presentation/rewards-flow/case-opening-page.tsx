import { useEffect, useRef, useState } from 'react';
import { hold } from '#core/animation/easing.ts';
import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { giftPicture } from '#shared/widgets/item-picture.tsx';
import { RewardBackground } from '#shared/widgets/rewards/reward-background.tsx';
import { useImageUrl } from '#shared/widgets/use-image-url.ts';
import { CaseRewardsCubit } from './case-rewards-cubit.ts';
import { useClock, useTicks } from './motion/motion-clock.ts';
import { MotionLayer, RepeatingLayer } from './motion/motion-layer.tsx';
import { movingDensity, SceneCanvas } from './motion/scene-canvas.tsx';
import { loadPicture } from './motion/sprites.ts';
import { tween } from './motion/tracks.ts';
import styles from './rewards-flow.module.css';
import { caseOpeningMotion } from './scenes/case-burst-scene.ts';
import { drawLightRing } from './scenes/case-flow-shapes.ts';
import {
  type CaseArt,
  caseSize,
  drawCase,
  paintCaseBurst,
  paintCaseIntro,
} from './scenes/case-opening-scene.ts';
import { caseIntroMotion } from './scenes/case-transition-scene.ts';
import {
  caseWaitingMotion,
  paintStarFilling,
  paintStarPlates,
  paintSunrays,
} from './scenes/case-waiting-scene.ts';

const { markers } = caseIntroMotion;

/** By then the canvas covers it, and the browser has time to decode it. */
const backdrop = { opacity: tween([0, markers.caseSettled], [0, 1], hold) };

export function CaseOpeningPage() {
  const cubit = useBloc(CaseRewardsCubit);
  const art = useCaseArt(cubit.state.caseImageUrl);
  const [step, setStep] = useState<'intro' | 'waiting' | 'opened'>('intro');
  const intro = useClock(caseIntroMotion);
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

  const isWaiting = step === 'waiting';
  return (
    <>
      <MotionLayer clock={intro} node={backdrop} className={styles.backdrop}>
        <RepeatingLayer
          duration={caseWaitingMotion.duration}
          node={caseWaitingMotion.nodes.backdrop}
          isActive={isWaiting}
          className={styles.screen}
        >
          <RewardBackground />
        </RepeatingLayer>
      </MotionLayer>
      {isWaiting && <WaitingCase art={art} onTap={open} />}
      <div className={styles.screen} style={{ visibility: isWaiting ? 'hidden' : undefined }}>
        <SceneCanvas
          clocks={[intro, opening]}
          density={movingDensity}
          paint={(context, size) => {
            if (step === 'intro') paintCaseIntro(context, size, intro.value, art);
            if (step === 'opened') paintCaseBurst(context, size, opening.value, art);
          }}
        />
      </div>
    </>
  );
}

/** Its own picture, or the gift when there is none that can be shown. */
function useCaseArt(src: string | null | undefined): CaseArt {
  const url = useImageUrl(src, { targetSize: caseSize, priority: 'high' });
  const [art, setArt] = useState<CaseArt>();
  useEffect(() => {
    if (url === undefined) return;
    let isWanted = true;
    const show = async () => {
      const own = url === null ? null : await loadPicture(url);
      const picture = own ?? (await loadPicture(giftPicture, caseSize));
      if (isWanted) setArt(picture);
    };
    void show();
    return () => {
      isWanted = false;
    };
  }, [url]);
  return art;
}

/** Each part is painted once; what moves is moved whole. */
function WaitingCase({ art, onTap }: { art: CaseArt; onTap: () => void }) {
  const texts = useLocalizations();
  const { duration, nodes } = caseWaitingMotion;
  return (
    <>
      <SceneCanvas side={1114} density={movingDensity} paint={paintStarPlates} />
      <RepeatingLayer duration={duration} node={nodes.starFilling} className={styles.screen}>
        <SceneCanvas side={1114} density={1} paint={paintStarFilling} />
      </RepeatingLayer>
      <RepeatingLayer duration={duration} node={nodes.sunrays} className={styles.screen}>
        <SceneCanvas side={2000} density={0.5} paint={paintSunrays} />
      </RepeatingLayer>
      <SceneCanvas side={caseSize} paint={(context) => drawCase(context, art)} />
      <RepeatingLayer duration={duration} node={nodes.shine} className={styles.screen}>
        <SceneCanvas side={2542} density={0.25} paint={drawLightRing} />
      </RepeatingLayer>
      <BaseButton className={styles.tapAnywhere} onPressed={onTap}>
        <RepeatingLayer duration={duration} node={nodes.prompt} className={styles.prompt}>
          <p>{texts.shopCaseOpeningTapToOpen}</p>
        </RepeatingLayer>
      </BaseButton>
    </>
  );
}
