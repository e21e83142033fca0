/*
 * Holds what is to be shown and sends it as orders to a worker that paints. `show` makes the
 * canvas and the worker once; afterwards changes of the view, pauses, resizing and hiding the page
 * each lead to a new order. An order carries the whole state, so a later one can replace an
 * earlier one.
 */
import type { View } from './city.ts';

export interface PictureOrder {
  /**
   * Comes with the first order alone, since a canvas can be handed over only once.
   */
  canvas?: OffscreenCanvas;
  width: number;
  height: number;
  moving: boolean;
  view: View;
}

/** What the client shows: a canvas below the interface, painted on a thread of its own. */
export class Picture {
  readonly view: View = {
    x: 1.5,
    z: 6,
    heading: 0,
    walked: 0,
    isDriving: false,
    hasControls: true,
  };
  /** Nothing moves by itself: it is painted anew only when its view changes. */
  isStill = false;
  #painter: Worker | undefined;
  #paused = false;
  #isOrderDue = false;

  show(still: boolean): void {
    this.isStill = still;
    if (this.#painter) return;
    const canvas = document.createElement('canvas');
    canvas.style.cssText = 'position:fixed;inset:0;z-index:-1;width:100%;height:100%';
    document.body.append(canvas);
    this.#painter = new Worker('/world/picture.js');
    this.#order(canvas.transferControlToOffscreen());
    window.addEventListener('resize', () => this.#order());
    document.addEventListener('visibilitychange', () => this.#order());
  }

  pause(paused: boolean): void {
    this.#paused = paused;
    this.#order();
  }

  change(view: Partial<View>): void {
    Object.assign(this.view, view);
    if (this.#isOrderDue) return;
    this.#isOrderDue = true;
    // Changes within 30 ms share one order, which reads the view when it is sent and so carries
    // the latest.
    setTimeout(() => this.#order(), 30);
  }

  #order(canvas?: OffscreenCanvas): void {
    this.#isOrderDue = false;
    // A window 1600 wide at a ratio of 2 would need 3200 pixels; it gets 2400 when still and 1280
    // otherwise.
    const width = Math.round(Math.min(innerWidth * devicePixelRatio, this.isStill ? 2400 : 1280));
    const height = Math.round((width * innerHeight) / innerWidth);
    const moving = !this.isStill && !this.#paused && !document.hidden;
    const order: PictureOrder = { canvas, width, height, moving, view: this.view };
    // Before `show` there is no painter and the order is dropped, but the fields keep the state
    // for the first one.
    this.#painter?.postMessage(order, canvas ? [canvas] : []);
  }
}
