export interface PictureOrder {
  canvas?: OffscreenCanvas;
  width: number;
  height: number;
  moving: boolean;
}

/** What the client shows: a canvas below the interface, painted on a thread of its own. */
export class Picture {
  #painter: Worker | undefined;
  #still = false;
  #paused = false;

  show(still: boolean): void {
    this.#still = still;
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

  #order(canvas?: OffscreenCanvas): void {
    const width = this.#still ? 1600 : 960;
    const height = Math.round((width * innerHeight) / innerWidth);
    const moving = !this.#still && !this.#paused && !document.hidden;
    const order: PictureOrder = { canvas, width, height, moving };
    this.#painter?.postMessage(order, canvas ? [canvas] : []);
  }
}
