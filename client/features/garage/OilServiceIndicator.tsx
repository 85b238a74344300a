/*
 * Tells whether an oil change is due and how far away it is. `oilState` derives the remaining
 * distance, the used percentage and the `isDue` flag from the readings; the component only formats
 * them. The flag alone picks colour, icon and wording, so these agree with each other.
 */
import CheckCircle from '@mui/icons-material/CheckCircle'
import OilBarrel from '@mui/icons-material/OilBarrel'
import { Box, LinearProgress, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { type OilReadings, oilState } from './oilState'

/**
 * Distance to the next oil change as a word, a progress bar and a number. All readings are in
 * `unit`.
 */
export function OilServiceIndicator({ unit = 'km', ...readings }: OilReadings & { unit?: string }) {
  const { t, i18n } = useTranslation('maintenance')
  const { remaining, usedPercentage, isDue } = oilState(readings)
  const color = isDue ? 'error' : 'success'
  // The sign is dropped because the wording carries it: with `isDue` set, -250.4 is shown as "250
  // km overdue".
  const distance = Math.abs(Math.round(remaining)).toLocaleString(i18n.language)
  // Also serves as the label of the progress bar, which has no text of its own for screen readers.
  const status = isDue
    ? t('oilService.due', 'Oil Service Due')
    : t('oilService.ok', 'Oil Service OK')

  return (
    <Box className={`oil-service-indicator ${isDue ? 'due' : 'ok'}`}>
      <Stack direction="row" sx={{ justifyContent: 'space-between', gap: 1, mb: 0.75 }}>
        <Typography component="div" sx={{ ...state, color: `${color}.main` }}>
          {isDue ? <OilBarrel fontSize="small" /> : <CheckCircle fontSize="small" />}
          {status}
        </Typography>
        <Typography component="div" className="num" sx={{ fontWeight: 500 }}>
          {isDue
            ? t('oilService.overdue', '{{distance}} {{unit}} overdue', { distance, unit })
            : t('oilService.remaining', '{{distance}} {{unit}} remaining', { distance, unit })}
        </Typography>
      </Stack>
      <LinearProgress
        variant="determinate"
        color={color}
        value={usedPercentage}
        aria-label={status}
      />
    </Box>
  )
}

const state = { display: 'flex', alignItems: 'center', gap: 0.75, fontWeight: 500 }
