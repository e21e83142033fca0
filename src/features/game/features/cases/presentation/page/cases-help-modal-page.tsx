/*
 * Explains the cases in four steps, each with a title, a text and a picture. The current step is
 * local state that the arrows move by one, and the closing button exists on the last step alone.
 * That button stores that the help was read, logs the event and then closes the page. Dismissing
 * the modal closes it directly, without the storing or the event.
 */
import { useState } from 'react';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { getIt } from '#core/di/get-it.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { usePageSteps } from '#core/routing/use-page-steps.ts';
import { inCapitals } from '#i18n/app-localizations.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { AppModalHost, useModalTitleId } from '#shared/widgets/app-modal/app-modal-host.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { PictureActionButton } from '#shared/widgets/buttons/picture-action-button.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import { TutorialAnchorTarget } from '#shared/widgets/tutorial/tutorial-anchor-target.tsx';
import { CasesHelpRepository } from '../../data/cases-help-repository.ts';
import styles from './cases-help-modal-page.module.css';

/** The message of each step, and the name of its picture. */
const steps = [
  ['shopCaseTutorialStep1', 'first'],
  ['shopCaseTutorialStep2', 'second'],
  ['shopCaseTutorialStep3', 'third'],
  ['shopCaseTutorialStep4', 'four'],
] as const;

/**
 * Zero-based, so 3 for the four steps.
 */
const last = steps.length - 1;

export default function CasesHelpModalPage(props: { initialStep?: number; pop: Pop }) {
  const texts = useLocalizations();
  const { isShown, run } = usePageSteps();
  // The clamp keeps a requested step inside the list: 7 opens the last step, and -1 opens the
  // first. The property is read at mounting, and later changes to it have no effect.
  const [step, setStep] = useState(Math.min(Math.max(props.initialStep ?? 0, 0), last));
  // The step is kept in range by the clamp and the arrows, so the fallback serves the type check.
  const [message, picture] = steps[step] ?? steps[0];

  // Waits for the mark to be stored before closing. If that fails, the function ends there, with
  // neither the event nor the pop.
  async function finish() {
    await getIt.get(CasesHelpRepository).markHelpRead();
    // The player may have left while the mark was being stored. Popping then could close some
    // other page.
    if (!isShown()) return;
    // The step is reported counting from one, so it is 4 here.
    const parameters = { step: steps.length, source: 'ScreenShopCases' };
    getIt.get(AnalyticsInteractor).logEvent(AnalyticsEventType.casesTutor, parameters);
    props.pop();
  }

  // Takes the zero-based target and announces it counting from one: a target of 1 reads "2 / 4".
  // It does no range check, so the callers leave out the arrow that would step past either end.
  const arrow = (to: number, className: string | undefined) => (
    <BaseButton
      className={className}
      aria-label={`${to + 1} / ${steps.length}`}
      onPressed={() => setStep(to)}
    >
      <svg viewBox="0 0 56 104" aria-hidden="true">
        <path d="M0 0l56 52L0 104" />
      </svg>
    </BaseButton>
  );

  return (
    <AppModalHost dim="overUi" onDismiss={props.pop}>
      <div className={styles.band}>
        <AppImage
          src="assets/images/shop/case_tutorial_background.webp"
          fit="fill"
          className={styles.ground}
        />
        <Heading />
        <AppImage
          src={`assets/images/shop/case_tutorial_${picture}_step_art.webp`}
          fit="contain"
          className={styles.picture}
        />
        <div className={styles.text}>
          <h3>{texts[`${message}Title`]}</h3>
          <p>{texts[message]}</p>
        </div>
        {step > 0 && arrow(step - 1, styles.previous)}
        {step < last && (
          <TutorialAnchorTarget anchor="casesHelpNextButton">
            {arrow(step + 1, styles.next)}
          </TutorialAnchorTarget>
        )}
        <div className={styles.dots}>
          {steps.map(([name], index) => (
            <span key={name} aria-current={index === step} />
          ))}
        </div>
      </div>
      {step === last && (
        <PictureActionButton type="gold" className={styles.done} onPressed={() => run(finish)}>
          {texts.shopCaseTutorialGotIt}
        </PictureActionButton>
      )}
    </AppModalHost>
  );
}

/**
 * A component of its own, so that useModalTitleId is called beneath AppModalHost. A call in the
 * page's body would run outside the host.
 */
function Heading() {
  const texts = useLocalizations();
  return (
    <h2 id={useModalTitleId()} className={styles.header}>
      <AppImage
        src="assets/images/shop/case_tutorial_header.webp"
        fit="fill"
        className={styles.ground}
      />
      <AutoSizeText>{inCapitals(texts.shopCasesHelpTitle, texts)}</AutoSizeText>
    </h2>
  );
}
