/** Where a picture comes from, the application or the web, and whether it is a vector picture. */
export type ImageType = 'png' | 'svg' | 'network' | 'networkSvg';

/** A picture, named by its path among the application's files or by its web address. */
export interface ImageEntity {
  readonly path: string;
  readonly type: ImageType;
}

/**
 * The picture that a text names. References come from outside too: only the application's own
 * pictures and web addresses are accepted, nothing else is a picture.
 */
export function imageEntityOf(reference: string | null | undefined): ImageEntity | undefined {
  if (!reference) return undefined;
  const isNetwork = /^https?:\/\//.test(reference) && URL.canParse(reference);
  const isAsset = reference.startsWith('assets/') && !reference.includes('..');
  if (!isNetwork && !isAsset) return undefined;
  const isVector = /^[^?#]*\.svg($|[?#])/i.test(reference);
  const type = isNetwork ? (isVector ? 'networkSvg' : 'network') : isVector ? 'svg' : 'png';
  return { path: reference, type };
}

export const isNetworkImage = ({ type }: ImageEntity) =>
  type === 'network' || type === 'networkSvg';

/** Where work waits for its turn, an earlier one goes first. */
export const imagePriorities = ['high', 'normal', 'low'] as const;
export type ImagePriority = (typeof imagePriorities)[number];
