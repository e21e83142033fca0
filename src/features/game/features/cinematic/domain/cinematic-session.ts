/**
 * Ties the numeric codes of cinematics to names and video files, and models a session as a union
 * in which a request exists exactly while the kind is not idle. Code that finds a request can
 * therefore rule out CinematicIdle, and the compiler narrows the type accordingly.
 */
export const cinematicTypes = {
  halloweenIntro: { code: 1, videoAsset: 'assets/video/halloween_intro.mp4' },
  fastTravelDay: { code: 2, videoAsset: 'assets/video/halloween_fast_travel_day.mp4' },
  fastTravelNight: { code: 3, videoAsset: 'assets/video/halloween_fast_travel_night.mp4' },
};

export type CinematicType = keyof typeof cinematicTypes;

/**
 * A code outside the table, such as 4, gives undefined, so callers must handle that case.
 */
export const cinematicTypeOf = (code: number) =>
  (Object.keys(cinematicTypes) as CinematicType[]).find((it) => cinematicTypes[it].code === code);

export const cinematicResults = {
  success: 0,
  busy: 1,
  invalidRequest: 2,
  failed: 3,
  cancelled: 5,
  interrupted: 6,
};

export type CinematicResult = keyof typeof cinematicResults;

export interface CinematicRequest {
  readonly requestId: bigint;
  readonly type: CinematicType;
  /** After a whole video the screen stays black until the client releases it. */
  readonly holdOnEnd: boolean;
}

export type CinematicSession =
  | { readonly kind: 'CinematicIdle'; readonly request?: undefined }
  | { readonly kind: 'CinematicPlaying' | 'CinematicHolding'; readonly request: CinematicRequest };

export interface CinematicRepository {
  sendResult(requestId: bigint, typeCode: number, result: CinematicResult): void;
}
