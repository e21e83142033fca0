export const canvasWidth = 2560;

export interface Size {
  width: number;
  height: number;
}

function screenPhysicalSize(): Size {
  return {
    width: Math.round(window.innerWidth * window.devicePixelRatio),
    height: Math.round(window.innerHeight * window.devicePixelRatio),
  };
}

export const ImageSizeUtil = {
  /** The size of the window in physical pixels. */
  screenPhysicalSize,

  /**
   * The physical pixels that an area covers. `layout` is the size of the whole screen in the units
   * of `size`: that of the canvas for an area on a scaled canvas, else that of the window. An empty
   * layout gives sides that are not finite.
   */
  calculateMaxSize(
    size: Size,
    layout: Size = { width: window.innerWidth, height: window.innerHeight },
  ): Size {
    const physical = screenPhysicalSize();
    // Multiplying first keeps whole results whole, which rounding up would otherwise enlarge.
    return {
      width: Math.ceil((size.width * physical.width) / layout.width),
      height: Math.ceil((size.height * physical.height) / layout.height),
    };
  },
};
