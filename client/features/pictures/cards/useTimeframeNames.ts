/*
 * Gives each period a translated label with an English default; the Record type makes the compiler
 * ask for a label when a period is added.
 */
import { useTranslation } from 'react-i18next'
import type { ShareTimeframe } from './timeframe'

/** In the order of the menu. */
export function useTimeframeNames(): Record<ShareTimeframe['type'], string> {
  const { t } = useTranslation('share')
  return {
    all: t('timeframe.all', 'All Time'),
    year: t('timeframe.year', 'This Year'),
    month: t('timeframe.month', 'This Month'),
    week: t('timeframe.week', 'This Week'),
  }
}
