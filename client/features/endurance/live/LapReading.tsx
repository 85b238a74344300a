import { Box, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { ToggleChoice } from '@/client/ui/forms/ToggleChoice'
import type { readLaps } from './stintLaps'

type Props = {
  reading: ReturnType<typeof readLaps>
  /** The number of laps to save; undefined until the user has chosen between two readings. */
  value?: number
  onChange: (laps: number) => void
}

/**
 * Shows how the typed number of laps is interpreted: as the total of the race or as the laps of the
 * stint. If both are plausible, the user chooses.
 */
export function LapReading({ reading, value, onChange }: Props) {
  const { t } = useTranslation('enduranceRaces')
  if (!reading) return null
  const [typed, left] = reading.choices
  const textOf = (count: number) => t('live.lapsInStint', '{{count}} laps in this stint', { count })
  if (reading.isSure && left === undefined)
    return <Typography sx={{ mt: 1, fontWeight: 600 }}>{textOf(typed!)}</Typography>
  const choices = Object.fromEntries(
    reading.choices.map((laps) => {
      const isRest = laps !== typed // shown, because it would reveal a wrong number in an earlier stint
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
