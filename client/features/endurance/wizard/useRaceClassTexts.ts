/*
 * Gives the translated name of each race class with an English default; the `Record` type makes a
 * class without a text a compile error.
 */
import { useTranslation } from 'react-i18next'
import type { RaceClass } from '@/contract/strategyConfig'

export function useRaceClassTexts(): Record<RaceClass, string> {
  const { t } = useTranslation('enduranceRaces')
  return {
    FORMULA_EWC: t('raceClasses.formulaEwc', 'Formula EWC'),
    SUPERSTOCK: t('raceClasses.superstock', 'Superstock'),
    PRODUCTION: t('raceClasses.production', 'Production'),
  }
}
