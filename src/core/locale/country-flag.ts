const letterToSymbol = 0x1f1e6 - 'A'.charCodeAt(0);

/** The flag emoji of a country's two letters: a globe for "XL", a white flag for what is none. */
export function countryFlag(country: string): string {
  const code = country.toUpperCase();
  if (code === 'XL') return '🌎';
  if (!/^[A-Z]{2}$/.test(code)) return '🏳️';
  return code.replace(/./g, (letter) =>
    String.fromCodePoint(letter.charCodeAt(0) + letterToSymbol),
  );
}
