/** Reads `page` or `limit` of a query: a whole number from 1 to `most`, or `standard` if the text is none. */
export const positiveInteger = (
  text: string | undefined,
  standard: number,
  most = Number.MAX_SAFE_INTEGER,
) => (/^[1-9]\d*$/.test(text ?? '') ? Math.min(Number(text), most) : standard)
