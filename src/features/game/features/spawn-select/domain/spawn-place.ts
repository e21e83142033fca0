/** In the order in which they are shown, with the numbers that the client knows. */
export const spawnSystemIds = {
  lastPosition: 0,
  newbieVillage: 6,
  station: 1,
  house: 2,
  hotel: 3,
  familyHouse: 4,
  organizationBase: 5,
} as const;

export type SpawnPlaceId = keyof typeof spawnSystemIds;

/**
 * String keys keep the order in which they were written, so moving a line in `spawnSystemIds`
 * moves its card.
 */
const displayOrder = Object.keys(spawnSystemIds) as SpawnPlaceId[];

export interface SpawnPlaceEntity {
  readonly id: SpawnPlaceId;
  readonly isAvailable: boolean;
}

/** Reads the client's `[[6, true], [0, false]]`; what is no such pair is passed over. */
export function readSpawnPlaces(
  entries: unknown,
  onUnknown: (systemId: number) => void,
): SpawnPlaceEntity[] {
  const places = (Array.isArray(entries) ? entries : []).flatMap((entry: unknown) => {
    const [number, isAvailable]: unknown[] = Array.isArray(entry) ? entry : [];
    if (typeof number !== 'number' || typeof isAvailable !== 'boolean') return [];
    // A fraction is dropped before the lookup, so 2.0 and 2.7 both find `house`.
    const id = displayOrder.find((id) => spawnSystemIds[id] === Math.trunc(number));
    if (!id) onUnknown(Math.trunc(number));
    return id ? [{ id, isAvailable }] : [];
  });
  // `[[6, true], [0, false]]` comes out as `lastPosition`, closed, then `newbieVillage`, open.
  // Sorting in place touches just the array made above.
  return places.sort((a, b) => displayOrder.indexOf(a.id) - displayOrder.indexOf(b.id));
}

export const availableIds = (places: readonly SpawnPlaceEntity[]): SpawnPlaceId[] =>
  places.filter(({ isAvailable }) => isAvailable).map(({ id }) => id);

/**
 * `newbieVillage` wins whenever it is available, even over an earlier place; with nothing
 * available the result is undefined.
 */
export function defaultPlaceOf(places: readonly SpawnPlaceEntity[]): SpawnPlaceId | undefined {
  const ids = availableIds(places);
  return ids.includes('newbieVillage') ? 'newbieVillage' : ids[0];
}
