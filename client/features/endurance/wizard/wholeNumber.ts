type Range = { otherwise: number; least: number; most?: number }

/** Parses the integer at the start of a text. An empty text and 0 give the default. */
export const wholeNumber =
  ({ otherwise, least, most = Infinity }: Range) =>
  (text: string) =>
    Math.min(most, Math.max(least, Number.parseInt(text, 10) || otherwise))
