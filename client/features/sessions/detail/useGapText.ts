import { useTranslation } from 'react-i18next'

/** "+0.622", "−0.731": seconds with their sign. */
export function useGapText() {
  const { i18n } = useTranslation()
  const format = new Intl.NumberFormat(i18n.language, {
    minimumFractionDigits: 3,
    maximumFractionDigits: 3,
    signDisplay: 'always',
  })
  return (ms: number) => format.format(ms / 1000).replace('-', '−')
}
