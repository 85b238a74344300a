import { Box, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { ToggleChoice } from '@/client/ui/forms/ToggleChoice'
import type { readLaps } from './stintLaps'

type Props = {
  reading: ReturnType<typeof readLaps>
  /** What will be stored; nothing while that is still a question. */
  value?: number
  onChange: (laps: number) => void
}

/** Tells what a number off the timing screen comes to. Where it can mean two things, either can be chosen. */
export function LapReading({ reading, value, onChange }: Props) {
  const { t } = useTranslation('enduranceRaces')
  if (!reading) return null
  const [typed, left] = reading.choices
  const textOf = (count: number) => t('live.lapsInStint', '{{count}} laps in this stint', { count })
  if (reading.isSure && left === undefined)
    return <Typography sx={{ mt: 1, fontWeight: 600 }}>{textOf(typed!)}</Typography>
  const choices = Object.fromEntries(
    reading.choices.map((laps) => {
      const isRest = laps !== typed // a wrong figure of an earlier stint is seen here
      return [String(laps), textOf(laps) + (isRest ? ` (${typed} − ${typed! - laps})` : '')]
    }),
  )
  return (
    <Box sx={reading.isSure ? { mt: 1 } : unlikely}>
      <ToggleChoice
        layout="wide"
        label={t('live.whichLaps', 'How many laps did this rider do?')}
        value={String(value ?? '')}
        onChange={(chosen) => onChange(Number(chosen))}
        choices={choices}
      />
    </Box>
  )
}

const unlikely = { mt: 1, p: 1.5, borderRadius: 2, bgcolor: 'warning.light' }
