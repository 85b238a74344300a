type Range = { otherwise: number; least: number; most?: number }

/** Reads the whole number that a text begins with. Nothing and 0 stand for the default. */
export const wholeNumber =
  ({ otherwise, least, most = Infinity }: Range) =>
  (text: string) =>
    Math.min(most, Math.max(least, Number.parseInt(text, 10) || otherwise))
