/*
 * Offers the three periods as a toggle that its parent controls.
 */
import { useTranslation } from 'react-i18next'
import { ToggleChoice } from '@/client/ui/forms/ToggleChoice'
import type { Span } from './frequencyBars'

type Props = { value: Span; onChange: (span: Span) => void }

/** Selects the period of a panel. */
export function SpanToggle(choice: Props) {
  const { t } = useTranslation('analytics')
  // The keys are the Span values themselves. A new span needs a label here and a limit in both
  // frequencyBars and recentPoints.
  return (
    <ToggleChoice
      {...choice}
      layout="bare"
      label={t('timePeriod', 'Time Period')}
      choices={{
        '6months': t('last6Months', '6 Months'),
        '1year': t('lastYear', 'Last Year'),
        all: t('allTime', 'All Time'),
      }}
    />
  )
}
