import { noteArrival } from './unseen.ts';

/** How a page comes and goes; all of it runs on the compositor. */
export interface RouteTransition {
  readonly duration: number;
  readonly reverseDuration: number;
  /** From hidden to shown; a leaving page plays them backwards. */
  readonly frames: Keyframe[];
  readonly easing?: string;
  readonly reverseEasing?: string;
  /** Where the page draws nothing, the one below it still takes touches. */
  readonly passesTouches?: boolean;
}

const hidden = { opacity: 0 };
const shown = { opacity: 1 };

/** Shown and removed at once. */
export const noTransition: RouteTransition = { duration: 0, reverseDuration: 0, frames: [] };

export const fade = (duration: number): RouteTransition => ({
  duration,
  reverseDuration: duration,
  frames: [hidden, shown],
});

export const modalFade = (duration = 250): RouteTransition => ({
  ...fade(duration),
  easing: 'cubic-bezier(0.215, 0.61, 0.355, 1)',
  reverseEasing: 'cubic-bezier(0.55, 0.055, 0.675, 0.19)',
});

export const zoomPage = (duration: number): RouteTransition => ({
  ...fade(duration),
  frames: [
    { ...hidden, transform: 'scale(0.85)' },
    { ...shown, offset: 0.5 },
    { ...shown, transform: 'none' },
  ],
  easing: 'cubic-bezier(0.2, 0, 0, 1)',
  reverseEasing: 'cubic-bezier(0.3, 0, 0.8, 0.15)',
});

/** Shown at once; once closed, the page has this long for an exit of its own. */
export const passThrough = (reverseDuration: number): RouteTransition => ({
  ...noTransition,
  reverseDuration,
  passesTouches: true,
});

/** What moves each page. Asking the element for it would make the browser compute all styles at once. */
const motions = new WeakMap<HTMLElement, Animation>();

export function playEntrance(
  element: HTMLElement,
  { frames, duration, easing }: RouteTransition,
  onEnd: () => void,
): void {
  if (duration === 0) {
    onEnd();
    return;
  }
  noteArrival(element, duration);
  const animation = element.animate(frames, { duration, easing, fill: 'backwards' });
  animation.onfinish = onEnd;
  motions.set(element, animation);
}

/** Plays the exit once; an entrance that isn't over turns back from where it is. */
export function playExit(
  element: HTMLElement,
  { frames, duration, reverseDuration, reverseEasing }: RouteTransition,
  onEnd: () => void,
): void {
  let animation = motions.get(element);
  if (animation?.id === 'exit') return;
  if (reverseDuration === 0) {
    onEnd();
    return;
  }
  if (animation?.playState === 'running') {
    animation.updatePlaybackRate(-duration / reverseDuration);
  } else {
    animation = element.animate(frames, {
      duration: reverseDuration,
      easing: reverseEasing,
      direction: 'reverse',
      fill: 'forwards',
    });
  }
  motions.set(element, animation);
  animation.id = 'exit';
  animation.onfinish = onEnd;
}
