import { useTranslation } from 'react-i18next'

/** Measured figures with their units, as the reader's language writes them. What is missing or 0 is "-". */
export function useRideFigures() {
  const { i18n } = useTranslation()
  const number = (value: number, digits: number) =>
    value.toLocaleString(i18n.language, {
      minimumFractionDigits: digits,
      maximumFractionDigits: digits,
    })
  const figure =
    (unit: string, digits = 0) =>
    (value: number | null | undefined) =>
      value ? `${number(value, digits)}${unit}` : '-'
  return {
    distance: figure(' km', 1),
    speed: figure(' km/h'),
    degrees: figure('°'),
    percent: figure(' %'),
    plain: figure('', 1),
  }
}
