import type { Color } from '#core/color/color.ts';
import { ColorUtil } from '#core/color/color-util.ts';
import { ColorX } from '#core/color/color-x.ts';

/** A saved phrase. */
export interface BinderItemEntity {
  readonly id: string;
  /** One or more chat messages, with ";" between them. */
  readonly text: string;
  /** 0xAARRGGBB */
  readonly color: number;
}

export const colorOfArgb = (argb: number): Color => ColorUtil.fromRGBA((argb << 8) | (argb >>> 24));

export function argbOf(color: Color): number {
  const rgba = ColorX.toRGBA(color);
  return ((rgba << 24) | (rgba >>> 8)) >>> 0;
}
