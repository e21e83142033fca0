import * as v from 'valibot';

/**
 * What the back end says of a game object. The number by which the client knows it is
 * `clientObjectId` here; on the wire it is called `zezEdeduvAd`.
 */
export const gameObject = <const E extends v.ObjectEntries>(entries: E) =>
  v.pipe(
    v.looseObject({}),
    v.transform(({ zezEdeduvAd, ...rest }) => ({ ...rest, clientObjectId: zezEdeduvAd })),
    v.object(entries),
  );
