/*
 * Plays the game's side of the tutorial: it tells the interface which step to show, waits for the
 * answer and moves on. `story` goes through the chapters with `lead`, and `firstCase` then guides
 * the player through a case in the shop. Answers arrive as game calls, are passed on through
 * `calls` and are awaited with `next`. The open screens, the running scene and a pending resume
 * are shared between scenes and answers. A scene calls `begin` first, so that a change of status
 * can end it.
 */
import type { ClientFeature } from '../../page/client/game.ts';
import type { Span } from '../../page/client/span.ts';
import { drawControls, edgesOf } from './controls.ts';
import { chapters, interactions, layoutAt, notices } from './story.ts';

const statuses = { inProgress: 1, completed: 2 };
const elements = { greenArea: 7, actionButton: 12, tracker: 15 };
/**
 * Steps below this number can become control points; the number itself is shown as a step once the
 * story is over.
 */
const completionMarker = 1000;

/** Whether the game that was started leads into the tutorial. */
export const tutorialStart = () => ({ isDue: (): boolean => false });

/** What a run waits for. They are the game's answers, since a scene's would be kept from others. */
const heard = [
  'ftue:onStepAccepted',
  'ftue:onOpenedCasesLoaded',
  'ftue:onCaseRewardResolved',
  'game:requestModeChange',
  'chat:sendMessage',
  'dialog:response',
] as const;

export const client: ClientFeature = (game) => {
  const { picture } = game.client;
  const calls = new EventTarget();
  let screens = ['/hud'];
  let running: Span | undefined;
  let isResuming = false;

  // Registered once for the whole client. Scenes add and remove listeners on `calls` only, so
  // several waits can hear the same call.
  for (const method of heard) {
    game.on(method, (...detail) => calls.dispatchEvent(new CustomEvent(method, { detail })));
  }

  /** The arguments of the next call that fits. Never returns when the scene ends first. */
  function next(scene: Span, method: (typeof heard)[number], fits = (..._: unknown[]) => true) {
    // Listening begins at the call and not at the `await`, so a wait can be set up ahead of the
    // steps that bring its answer.
    return new Promise<unknown[]>((resolve) => {
      const listener = (event: Event) => {
        const { detail } = event as CustomEvent<unknown[]>;
        if (fits(...detail)) resolve(detail);
      };
      calls.addEventListener(method, listener);
      // The listener stays after its first fit, when a further `resolve` does nothing, and goes
      // with the scene.
      scene.onEnd(() => calls.removeEventListener(method, listener));
    });
  }

  /** Shows a step, and tells whether it was accepted on its target. */
  async function show(scene: Span, step: number, takesAnyAnswer = notices.includes(step)) {
    game.tell('ftue:toggleUIForStep', [step, true]);
    // An answer off the target is passed over and the wait goes on, unless the step takes any
    // answer.
    const fits = (id: unknown, isTarget: unknown) => id === step && (takesAnyAnswer || !!isTarget);
    // The second argument says whether the target was hit, which decides in `firstCase` between
    // going on and going back.
    return (await next(scene, 'ftue:onStepAccepted', fits))[1];
  }

  const hide = (step = 0) => game.tell('ftue:toggleUIForStep', [step, false]);
  const toggle = (element: number, isOn: boolean) => game.tell('hud:toggle', [element, isOn]);
  // Compares beginnings, so `/shop?section=storage` counts as `/shop` being open.
  const isOpen = (path: string) => screens.some((screen) => screen.startsWith(path));

  /** A step about the HUD waits until the player is back there. */
  async function backAtHud(scene: Span) {
    while (screens.some((screen) => screen !== '/hud')) await scene.wait(200);
  }

  // Sets up what a step needs, shows it until it is accepted, and then waits for what follows from
  // it: a chat message after 1110, for 8 seconds at most, and a dialog's answer for 112, for 15 at
  // most. The limits keep an idle player from being stuck.
  async function lead(scene: Span, step: number) {
    if (step !== 112) await backAtHud(scene);
    else if (!isOpen('/phone')) game.tell('navigation:push', ['/phone']);
    const interaction = interactions[step];
    // Compared with undefined because 0 is a valid kind.
    if (interaction !== undefined) game.tell('actionButton:setType', [interaction]);
    toggle(elements.actionButton, interaction !== undefined);
    // Of the story's steps this holds for 1104, 1108, 1110 and 1111.
    toggle(elements.greenArea, step > 1100);
    if (step === 1108) game.tell('chat:setExpanded', [true]);
    // Closing the phone would cancel the navigator's list of places.
    const routeChosen = step === 112 && next(scene, 'dialog:response');
    // For step 112 the wait for the dialog is already running, so an answer given before the step
    // is accepted still counts.
    await show(scene, step);
    hide(step);
    await scene.wait(picture.isStill ? 100 : 700);
    if (step === 1110) await Promise.race([next(scene, 'chat:sendMessage'), scene.wait(8000)]);
    if (step === 112) {
      await Promise.race([routeChosen, scene.wait(15_000)]);
      game.tell('navigation:close', ['/phone']);
    }
    if (step === 78) game.tell('ftue:setStartVehicle', [401, 3, 1]);
  }

  /** From a step on, or else from the first. */
  async function story(scene: Span, from: unknown) {
    let erase = () => {};
    const tidy = () => {
      erase();
      picture.change({ isDriving: false });
      toggle(elements.actionButton, false);
      toggle(elements.greenArea, false);
      game.tell('questWidget:hide');
    };
    let isOver = false;
    // Cleans up when the scene is ended early; after a full run `isOver` keeps `tidy` from running
    // a second time.
    scene.onEnd(() => isOver || tidy());
    game.tell('ftue:setTutorialStatus', [statuses.inProgress]);
    toggle(elements.tracker, true);
    const all = chapters.flatMap(([, steps]) => steps);
    // A step that is not in the list, or none at all, gives -1, which is raised to 0, so the story
    // starts at the beginning. From 16 on, the second chapter has only 16 and 18 left.
    const left = all.slice(Math.max(all.indexOf(Number(from)), 0));
    for (const [goal, steps] of chapters) {
      const due = steps.filter((step) => left.includes(step));
      // The last chapter yields none, since its steps are above the marker except for 114, which
      // is left out. The control point set before it then stays.
      const checkpoint = due.find((step) => step < completionMarker && step !== 114);
      if (due.length === 0) continue;
      if (checkpoint) game.tell('ftue:setControlPointStep', [checkpoint]);
      game.tell('questWidget:setQuest', ['First steps', goal, 0]);
      // Time to walk about, or to skip the rest on the phone.
      if (steps[0] !== all[0]) await scene.wait(picture.isStill ? 500 : 5000);
      for (const step of due) {
        // Takes the last step's buttons away before new ones are drawn, and leaves `tidy` with the
        // function for those now on the screen.
        erase();
        erase = drawControls(layoutAt(step));
        picture.change({ isDriving: layoutAt(step) === 'driving' });
        await lead(scene, step);
      }
    }
    isOver = true;
    tidy();
    game.tell('ftue:toggleUIForStep', [completionMarker, true]);
    game.tell('ftue:setTutorialStatus', [statuses.completed]);
    await next(scene, 'game:requestModeChange');
  }

  /** No step is hidden in between: that would begin a new stage. */
  async function firstCase(scene: Span) {
    await backAtHud(scene);
    // Begun before step 1001 is shown, since the number may arrive while the player is still on
    // that step.
    const counted = next(scene, 'ftue:onOpenedCasesLoaded');
    await show(scene, 1001);
    const [opened] = await counted;
    // A player who has opened cases before gets step 1009 in place of 1002.
    for (const step of [opened ? 1009 : 1002, 1003, 1004]) {
      await show(scene, step);
      await scene.wait(100);
    }
    // From here on, leaving the shop ends the scene, and the waits below then never return.
    scene.every(500, () => isOpen('/shop') || scene.end());
    // Step 1006 can also be accepted off its target, which leads back to 1005; a hit on the target
    // ends the loop.
    do await show(scene, 1005);
    while (!(await show(scene, 1006, true)));
    const [isSalvaged] = await next(scene, 'ftue:onCaseRewardResolved');
    // The label that tells of the rewards lies over the storage's tab for this long.
    await scene.wait(5500);
    if (!isSalvaged) await show(scene, 1007);
    scene.end();
  }

  function begin(scene: Span) {
    running = scene;
    scene.onEnd(() => hide());
  }

  return {
    async opening() {
      while (!game.isLoaded) await game.wait(200);
      await game.wait(500);
      // Set before `play`, because the scene reads it to choose between resuming and asking for
      // entry.
      isResuming = game.state(tutorialStart).isDue();
      if (isResuming) game.play('tutorial');
    },
    answers: {
      'navigation:onStackChanged'(paths: string[]) {
        screens = paths;
      },
      'ftue:getClientUIElementRect'(id: number) {
        const edges = edgesOf(id);
        // An id that belongs to none of the buttons gets no answer.
        if (edges) game.tell('ftue:getClientUIElementRectCallback', [id, ...edges]);
      },
      'ftue:requestUIForStep': (step: number) => game.tell('ftue:toggleUIForStep', [step, true]),
      'ftue:requestTutorialStatusChange'(status: number) {
        running?.end();
        game.tell('ftue:setTutorialStatus', [status]);
      },
    },
    scenes: {
      async tutorial(scene) {
        begin(scene);
        let from: unknown;
        if (isResuming) {
          // Cleared at once, so that playing the scene again asks for entry anew.
          isResuming = false;
          scene.onEnd(() => game.tell('launcher:onServerEntered'));
          from = await game.resultOf('ftue:getCurrentStep');
        } else {
          game.tell('ftue:requestTutorialEntry');
          await next(scene, 'game:requestModeChange');
        }
        await story(scene, from);
        await firstCase(scene);
      },
      'tutorial-cases'(scene) {
        begin(scene);
        return firstCase(scene);
      },
    },
  };
};
