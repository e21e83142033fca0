export const tabExtent = 176;
export const endFade = 193.8;

/** The nearest scroll offset at which a tab is whole and clear of the fade. */
export function revealOffset(index: number, offset: number, viewport: number): number {
  if (index < 0) return offset;
  const top = index * tabExtent;
  const clear = Math.max(viewport - endFade, tabExtent);
  return Math.min(top, Math.max(offset, top + tabExtent - clear));
}
