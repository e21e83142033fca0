/** The performance monitor takes no longer name. */
const maxLength = 100;

/** Long names end with a hash of the method, so that a common beginning doesn't merge them. */
export function buildOmpFfiMethodTraceName(method: string): string {
  const name = `omp_ffi_method_${method.replace(/[^A-Za-z0-9_]/g, '_')}`;
  if (name.length <= maxLength) return name;
  const hash = fnv1a32(method).toString(16).padStart(8, '0');
  return `${name.slice(0, maxLength - 9)}_${hash}`;
}

/** Takes whole UTF-16 units, not bytes. */
function fnv1a32(text: string): number {
  let hash = 0x811c9dc5;
  for (let i = 0; i < text.length; i++) hash = Math.imul(hash ^ text.charCodeAt(i), 0x01000193);
  return hash >>> 0;
}
