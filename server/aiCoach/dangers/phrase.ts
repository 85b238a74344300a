/** One expression for several ways to write a phrase, with its accents, as words of their own. */
export const phrase = (...ways: string[]) =>
  new RegExp(String.raw`(?<!\p{L})(?:${ways.join('|')})(?!\p{L})`, 'giu')
