import { useState } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { KitScreen } from '#kit/kit-screen.tsx';
import { DialogActionButton } from '../buttons/dialog-action-button.tsx';
import { TutorialAnchorTarget } from './tutorial-anchor-target.tsx';
import { TutorialCharacterCard } from './tutorial-character-card.tsx';
import { TutorialGestureHint } from './tutorial-gesture-hint.tsx';
import { TutorialHighlightMark } from './tutorial-highlight-mark.tsx';
import { TutorialInstructionCard } from './tutorial-instruction-card.tsx';
import { TutorialOverlayLayer } from './tutorial-overlay-layer.tsx';
import { TutorialPlacement } from './tutorial-placement.tsx';
import { TutorialPopup } from './tutorial-popup.tsx';
import { TutorialScope } from './tutorial-scope.tsx';
import { TutorialSkipButton } from './tutorial-skip-button.tsx';

const press = () => {};

/** Press it: the first step shows the button through the hole, the second one draws it lit. */
export function Steps() {
  const { gameStart, ftueShopOpenHint } = useLocalizations();
  const [step, setStep] = useState(0);
  const [target, setTarget] = useState(new DOMRect());
  const center = { x: target.x + target.width / 2, y: target.y + target.height / 2 };
  return (
    <TutorialScope
      isActive={step > 0}
      onTargetRect={(_, rect) => setTarget(rect)}
      litTarget={step === 2 ? 'start' : undefined}
    >
      <TutorialAnchorTarget anchor="start">
        <DialogActionButton onPressed={() => setStep((step + 1) % 3)}>
          {gameStart}
        </DialogActionButton>
      </TutorialAnchorTarget>
      {target.width > 0 && (
        <TutorialOverlayLayer dim target={target}>
          <TutorialHighlightMark
            shape={step === 1 ? 'square' : 'oval'}
            center={center}
            width={target.width + 80}
            height={target.height + 80}
          />
          <TutorialPlacement at={center} offset={{ x: 200, y: 100 }}>
            <TutorialInstructionCard width={562}>{ftueShopOpenHint}</TutorialInstructionCard>
          </TutorialPlacement>
        </TutorialOverlayLayer>
      )}
    </TutorialScope>
  );
}

export function Gestures() {
  const { ftueMovementHint, ftueCameraRotationHint } = useLocalizations();
  return (
    <KitScreen>
      <TutorialOverlayLayer dim>
        <TutorialGestureHint motion="circular" center={{ x: 416, y: 922 }} />
        <TutorialGestureHint motion="horizontal" center={{ x: 1824, y: 642 }} />
        <TutorialPlacement at={{ x: 149, y: 544 }}>
          <TutorialInstructionCard width={562}>{ftueMovementHint}</TutorialInstructionCard>
        </TutorialPlacement>
        <TutorialPlacement at={{ x: 1543, y: 264 }}>
          <TutorialInstructionCard width={562}>{ftueCameraRotationHint}</TutorialInstructionCard>
        </TutorialPlacement>
      </TutorialOverlayLayer>
    </KitScreen>
  );
}

export function Marks() {
  const { ftueSatietyBarHint, ftueDemoTipCard } = useLocalizations();
  return (
    <KitScreen>
      <TutorialOverlayLayer target={new DOMRect(496, 119, 288, 242)} shape="circle" dim>
        <TutorialHighlightMark shape="oval" center={{ x: 240, y: 240 }} width={456} height={372} />
        <TutorialHighlightMark
          shape="circle"
          center={{ x: 640, y: 240 }}
          width={288}
          height={242}
        />
        {[960, 1260].map((x) => (
          <TutorialHighlightMark
            key={x}
            shape="circleArrowUp"
            center={{ x, y: 240 }}
            width={276}
            height={232}
            isMirrored={x > 1000}
          />
        ))}
        <TutorialHighlightMark
          shape="square"
          center={{ x: 1700, y: 240 }}
          width={500}
          height={240}
        />
        <TutorialPlacement at={{ x: 200, y: 500 }}>
          <TutorialInstructionCard width={696}>{ftueSatietyBarHint}</TutorialInstructionCard>
        </TutorialPlacement>
        <TutorialPlacement at={{ x: 2000, y: 500 }}>
          <TutorialInstructionCard width={680}>{ftueDemoTipCard}</TutorialInstructionCard>
        </TutorialPlacement>
        <TutorialSkipButton onPressed={press} />
      </TutorialOverlayLayer>
    </KitScreen>
  );
}

export function Characters() {
  const { ftueDemoCharacterName, ftueManuWelcomeMessage } = useLocalizations();
  return (['call', 'full'] as const).map((format) => (
    <TutorialCharacterCard
      key={format}
      format={format}
      name={ftueDemoCharacterName}
      message={ftueManuWelcomeMessage}
    />
  ));
}

export function Popup() {
  const { ftueDemoPopupTitle, ftueDemoPopupBody } = useLocalizations();
  return (
    <KitScreen>
      <TutorialPopup title={ftueDemoPopupTitle} onClose={press}>
        <p>{ftueDemoPopupBody}</p>
      </TutorialPopup>
    </KitScreen>
  );
}
