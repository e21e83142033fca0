export type NameValidationError = 'empty' | 'digits' | 'length' | 'characters' | 'totalLength';

/** `together` does not count the underscore between the two names. */
export const nameLength = { min: 3, max: 18, together: 21 };

function errorOf(name: string): NameValidationError | undefined {
  if (name === '') return 'empty';
  if (/\d/.test(name)) return 'digits';
  if (name.length < nameLength.min || name.length > nameLength.max) return 'length';
  return /^[A-ZА-Я]/.test(name) ? undefined : 'characters';
}

/** The first rule that each name breaks. Too long a pair is the last name's fault. */
export function validateNames(firstName: string, lastName: string) {
  const isTooLong = firstName.length + lastName.length > nameLength.together;
  return {
    firstName: errorOf(firstName),
    lastName: errorOf(lastName) ?? (isTooLong ? 'totalLength' : undefined),
  };
}

/** What a field takes of a typed text. */
export const formatName = (typed: string) =>
  typed
    .replace(/[^a-zA-Z]/g, '')
    .slice(0, nameLength.max)
    .replace(/^./, (letter) => letter.toUpperCase());
