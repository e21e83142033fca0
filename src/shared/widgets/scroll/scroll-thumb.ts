interface ScrolledList {
  /** What is seen of it. */
  viewport: number;
  /** How far it can be scrolled. */
  extent: number;
  /** Below 0 and above the extent while it is pulled beyond its ends. */
  position: number;
}

/** Where the thumb of a scrollbar lies on its track, and how long it is. */
export function scrollThumb({ viewport, extent, position }: ScrolledList, track: number) {
  const whole = viewport + extent;
  const fullLength = Math.min(Math.max((viewport / whole) * 600, 40), track * 0.9);
  const inside = Math.min(Math.max(position, 0), extent);
  const pull = (Math.abs(position - inside) / whole) * track;
  const length = fullLength - Math.min(pull, fullLength * 0.65);
  return { start: (track - length) * (inside / extent), length };
}
