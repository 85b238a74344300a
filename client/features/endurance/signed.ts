import { numberText } from '@/client/ui/formats/unitFormatters'

/** A difference as one reads it: "+3", "−1.2". */
export const signed = (value: number, digits = 0, locale = 'en') =>
  `${value < 0 ? '−' : '+'}${numberText(Math.abs(value), locale, { least: digits, most: digits })}`
