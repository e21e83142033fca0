import type { CSSProperties } from 'react';
import { AppImage } from '#shared/widgets/app-image.tsx';

type Place = readonly [left: number, top: number, width?: number, height?: number];

/** The event's pages are collages: each piece has its place, and may reach beyond its parent. */
export const placed = (...[left, top, width, height]: Place): CSSProperties => ({
  position: 'absolute',
  left,
  top,
  width,
  height,
});

/** A picture of such a collage. */
export const Piece = ({ src, at }: { src: string; at: Place }) => (
  <AppImage src={src} fit="fill" style={{ ...placed(...at), pointerEvents: 'none' }} />
);
