import { Alert, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { ToggleChoice } from '@/client/ui/forms/ToggleChoice'
import type { readLaps } from './stintLaps'

type Props = {
  reading: ReturnType<typeof readLaps>
  /** What will be stored; nothing while that is still a question. */
  value?: number
  onChange: (laps: number) => void
}

/** Tells what a number off the timing screen comes to, and asks where it may be wrong. */
export function LapReading({ reading, value, onChange }: Props) {
  const { t } = useTranslation('enduranceRaces')
  if (!reading) return null
  const textOf = (count: number) => t('live.lapsInStint', '{{count}} laps in this stint', { count })
  if (reading.isSure)
    return <Typography sx={{ mt: 1, fontWeight: 600 }}>{textOf(reading.laps ?? 0)}</Typography>
  return (
    <Alert severity="warning" icon={false} sx={{ mt: 1, '& .MuiAlert-message': { width: '100%' } }}>
      <ToggleChoice
        layout="wide"
        label={t('live.whichLaps', 'How many laps did this rider do?')}
        value={String(value ?? '')}
        onChange={(chosen) => onChange(Number(chosen))}
        choices={Object.fromEntries(reading.choices.map((laps) => [String(laps), textOf(laps)]))}
      />
    </Alert>
  )
}
