/*
 * Builds a formatter in the current language that takes milliseconds.
 */
import { useTranslation } from 'react-i18next'

/** Formats a difference in seconds, like "+0.622" or "−0.731". */
export function useGapText() {
  const { i18n } = useTranslation()
  // Zero gets a sign too, as "+0.000".
  const format = new Intl.NumberFormat(i18n.language, {
    minimumFractionDigits: 3,
    maximumFractionDigits: 3,
    signDisplay: 'always',
  })
  return (ms: number) => format.format(ms / 1000).replace('-', '−')
}
