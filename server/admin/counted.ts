/** A whole number from 1 up to `most`; anything else counts as `standard`. */
export const counted = (
  text: string | undefined,
  standard: number,
  most = Number.MAX_SAFE_INTEGER,
) => (/^[1-9]\d*$/.test(text ?? '') ? Math.min(Number(text), most) : standard)
