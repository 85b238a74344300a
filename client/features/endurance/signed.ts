import { numberText } from '@/client/ui/formats/unitFormatters'

/** Formats a difference with its sign, like "+3" or "−1.2". */
export const signed = (value: number, digits = 0, locale = 'en') =>
  `${value < 0 ? '−' : '+'}${numberText(Math.abs(value), locale, { least: digits, most: digits })}`
