import { imageOf } from '../pictures/back-end.ts';
import { prizes } from './prizes.ts';

const contentTypes = ['', 'vehicle', 'skin', 'item'];

/** The content's answer, where it is asked for one prize of the wheel. */
export function prizeObjects(query: URLSearchParams) {
  const type = contentTypes[Number(query.get('content_object_type'))];
  const id = Number(query.get('zez_ededuv_ad'));
  const object = prizes.find((prize) => prize.type === type && prize.object?.id === id)?.object;
  if (!object) return undefined;
  const { rarity, picture, icon = picture } = object;
  return [{ zezEdeduvAd: id, rarity, productImage: imageOf(picture), icon: imageOf(icon) }];
}
