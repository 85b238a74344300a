/** How the tables of spoken words are written: what riders say, and what it means. */

/** Words stand for themselves; an expression also sees what surrounds them. */
export type Spelling = [spoken: string | RegExp, written: string]

export const after = (words: string) => String.raw`(?<=(?<!\p{L})(?:${words}) )`
export const before = (words: string) => String.raw`(?= (?:${words})(?!\p{L}))`

/** Finds whole words only. */
export const word = (spoken: string) =>
  new RegExp(String.raw`(?<!\p{L})(?:${spoken})(?!\p{L})`, 'giu')
