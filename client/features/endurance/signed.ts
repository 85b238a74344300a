/** A difference as one reads it: "+3", "−1.2". */
export const signed = (value: number, digits = 0) =>
  `${value < 0 ? '−' : '+'}${Math.abs(value).toFixed(digits)}`
