import { isJsonObject } from '#core/json/json-object.ts';
import { ScreenAddress } from './screen-address.ts';
import { screenIdOfPath } from './screen-id.ts';

// Only characters of a URI; what stands before the path and the fragment say nothing here.
const uriReference =
  /^(?=[!#-;=?-Z_a-z~]*$)(?:[a-z][a-z\d+.-]*:)?(?:\/\/[^/?#]*)?(\/[^?#]*)(?:\?([^#]*))?(?:#[^#]*)?$/i;

/** Reads the texts with which the client names a screen. */
export const ScreenAddressCodec = {
  decode(link: string, payloadText = ''): ScreenAddress | undefined {
    const [, path = '', query = ''] = uriReference.exec(link) ?? [];
    try {
      // Throws at broken escapes, which `URLSearchParams` would let pass.
      decodeURIComponent(query);
      // /%73hop and /map/../shop are /shop too.
      const screenId = screenIdOfPath(decodeURI(new URL(`game://client${path}`).pathname));
      const payload: unknown = payloadText === '' ? undefined : JSON.parse(payloadText);
      if (!screenId || (payload !== undefined && !isJsonObject(payload))) return undefined;
      // A "?" in front is taken away, so the first key may begin with one.
      const params = new Map(new URLSearchParams(`?${query}`));
      params.delete('');
      return new ScreenAddress(screenId, params, payload);
    } catch {
      return undefined;
    }
  },
};
