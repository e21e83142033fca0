/** A picture on a canvas whose longer side is at most the given one. */
export async function scaledDown(picture: Blob, maxLongestSide: number): Promise<OffscreenCanvas> {
  const bitmap = await createImageBitmap(picture);
  try {
    const scale = Math.min(1, maxLongestSide / Math.max(bitmap.width, bitmap.height));
    const scaled = (side: number) => Math.max(1, Math.round(side * scale));
    const canvas = new OffscreenCanvas(scaled(bitmap.width), scaled(bitmap.height));
    // Not on the graphics card, which is the game's.
    const context = canvas.getContext('2d', { willReadFrequently: true });
    if (!context) throw new Error('No canvas to draw on');
    context.imageSmoothingQuality = 'high';
    context.drawImage(bitmap, 0, 0, canvas.width, canvas.height);
    return canvas;
  } finally {
    bitmap.close();
  }
}

/** What a canvas shows, which is empty afterwards: its pixels would wait for the garbage collector. */
export async function takePicture(
  canvas: OffscreenCanvas,
  options?: ImageEncodeOptions,
): Promise<Blob> {
  try {
    return await canvas.convertToBlob(options);
  } finally {
    canvas.width = 0;
  }
}
