import { featureToggles } from '#core/feature-toggle/feature-toggles.ts';
import { StringTransformUtil } from '#core/text/string-transform-util.ts';

/** The characters that keyboards hand over as references and the client can draw. */
const references = new RegExp(
  `&(?:${[
    'Agrave|Aacute|Acirc|Atilde|Auml|AElig|Ccedil|Egrave|Eacute|Ecirc|Iacute|Ntilde',
    'Oacute|Ocirc|Otilde|OElig|Uacute|Ucirc|Uuml',
    'agrave|aacute|acirc|atilde|auml|aelig|ccedil|egrave|eacute|ecirc|euml|iacute|ntilde',
    'oacute|ocirc|otilde|ouml|oelig|uacute|ucirc|uuml|szlig|ordm|ldquo|bdquo|iexcl',
  ].join('|')});`,
  'g',
);

/** What a player wrote, as it goes to the client: without colour tags, with plain characters. */
export function outgoingText(text: string): string {
  const plain = featureToggles.outgoingColorTagSanitizer.isEnabled ? withoutColors(text) : text;
  return plain.replace(references, (reference) => {
    const { body } = new DOMParser().parseFromString(reference, 'text/html');
    return body.textContent ?? reference;
  });
}

/** Taking a tag away can leave another one behind. */
function withoutColors(text: string): string {
  const shorter = StringTransformUtil.removeColors(text);
  return shorter === text ? text : withoutColors(shorter);
}
