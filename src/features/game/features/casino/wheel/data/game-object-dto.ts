import * as v from 'valibot';

const image = v.nullish(v.object({ url: v.nullish(v.string()) }));

export const gameObjectDto = v.object({
  zezEdeduvAd: v.nullish(v.pipe(v.number(), v.transform(Math.trunc))),
  rarity: v.nullish(v.string()),
  productImage: image,
  icon: image,
});

export type GameObjectDto = v.InferOutput<typeof gameObjectDto>;
