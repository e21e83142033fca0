/** The fault lies with who called the door. */
export class BadRequest extends Error {
  override readonly name = 'BadRequest';
}
