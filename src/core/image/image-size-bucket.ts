/** The longest sides that pictures are kept at, so that the caches hold few sizes of each. */
const sides = [96, 128, 192, 256, 384, 512, 768, 1024, 1536, 2048, 3072, 4096];

export const defaultDeviceCap = 4096;

/** The smallest bucket that holds a side, and never more than the screen can show. */
export function imageSizeBucket(deviceCap: number, wantedSide: number): number {
  const ceiling = deviceCap >= 1 ? deviceCap : defaultDeviceCap;
  return Math.min(ceiling, sides.find((side) => side >= wantedSide) ?? ceiling);
}
