/*
 * Offers the periods as a toggle and wraps the chosen type in a `ShareTimeframe`. It keeps no
 * state, so the parent must pass the new value back for the selection to change.
 */
import { useTranslation } from 'react-i18next'
import { ToggleChoice } from '@/client/ui/forms/ToggleChoice'
import type { ShareTimeframe } from '../cards/timeframe'
import { useTimeframeNames } from '../cards/useTimeframeNames'

type Props = { value: ShareTimeframe; onChange: (timeframe: ShareTimeframe) => void }

export function TimeframeSelector({ value, onChange }: Props) {
  const { t } = useTranslation('share')
  return (
    <ToggleChoice
      layout="wide"
      label={t('timeframe.label', 'Timeframe')}
      value={value.type}
      onChange={(type) => onChange({ type })}
      choices={useTimeframeNames()}
    />
  )
}
