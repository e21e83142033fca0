/** The screen, and how far its content keeps from the sides. */
export interface ScreenArea {
  readonly width: number;
  readonly height: number;
  readonly left: number;
  readonly right: number;
}

/** What the hub and the shop are designed on. */
export const designCanvas = { width: 2272, height: 1184 };

export const HalloweenHubGeometry = {
  /** Centres the design canvas between the side insets; nothing when there is no room. */
  resolve({ width, height, left, right }: ScreenArea) {
    const room = width - left - right;
    const scale = Math.min(room / designCanvas.width, height / designCanvas.height);
    if (scale <= 0) return undefined;
    const x = left + (room - designCanvas.width * scale) / 2;
    const y = (height - designCanvas.height * scale) / 2;
    /** A corner on the screen and a size in design pixels; by default down to the screen's edge. */
    const region = (left: number, top: number, across?: number, down?: number) => ({
      left,
      top,
      width: across ?? (width - left) / scale,
      height: down ?? (height - top) / scale,
      scale,
    });
    const content = region(x + 536 * scale, y + 96 * scale);
    return {
      topBar: region(x, 16 * scale, designCanvas.width, 104),
      sidePanel: region(x, y + 144 * scale, 464),
      content,
      /** How far the content reaches beyond its box on the right. */
      overscan: content.width - 1736,
      /** For a screen without regions: the whole height, and the canvas's top within it. */
      sheet: region(x, 0, designCanvas.width),
      canvasTop: y / scale,
    };
  },

  /** For the whole picture. Of a scene's file for phones, which is only its middle, `contain` fits it. */
  backdropRect({ width, height }: ScreenArea) {
    const scale = Math.max(width / 2750, height / 2064, designCanvas.height / height);
    return {
      left: ((width - 2750 * scale) * 96) / 190,
      top: (height - 2064 * scale) / 2,
      width: 2750 * scale,
      height: 2064 * scale,
    };
  },
};

export type Region = NonNullable<ReturnType<typeof HalloweenHubGeometry.resolve>>['content'];
