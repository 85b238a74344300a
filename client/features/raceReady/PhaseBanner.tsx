/*
 * Shows the training phase with its icon, colour and description, and on the right a countdown to
 * the next event. Everything comes from the `phase` prop; the component has no state of its own.
 * The look is taken from `phases`, while the texts are translations looked up by the name of the
 * phase. In the base phase without an event, a hint to add one is shown, and the countdown is left
 * out.
 */
import HelpOutline from '@mui/icons-material/HelpOutlined'
import { Box, Card, IconButton, Stack, Tooltip, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { TrainingPhase } from '@/contract/raceReady'
import { inkOf, phases, tintOf } from './phases'

/** The current training phase, and the days until the next event. */
export function PhaseBanner({ phase: { phase, daysToEvent, event } }: { phase: TrainingPhase }) {
  const { t } = useTranslation('raceReady')
  // A phase without an entry gets the look of the base phase. Its texts are still looked up under
  // its own name.
  const { icon, colour } = phases[phase] ?? phases.base
  // Serves as the tooltip and as the accessible name of the icon button, which has no text. The
  // tooltip opens without a delay on touch, so a tap is enough.
  const help = t(
    'phaseHelp',
    'Calculated from your next race date. Add or edit events on your calendar to change phase.',
  )
  // The countdown compares with null rather than testing for truth, so that 0 days, the day of the
  // event, is still shown. An event without a name appears under the name of its track.
  return (
    <Card component="section" sx={banner}>
      <Box aria-hidden sx={{ ...sign, bgcolor: tintOf(colour, 14) }}>
        {icon}
      </Box>
      <Box sx={{ flex: 1, minWidth: 0 }}>
        <Stack direction="row" sx={{ alignItems: 'center', gap: 0.5 }}>
          <Typography
            component="h2"
            sx={{ fontWeight: 700, textTransform: 'uppercase', color: inkOf(colour) }}
          >
            {t(`phases.${phase}`)}
          </Typography>
          <Tooltip title={help} enterTouchDelay={0}>
            <IconButton size="small" aria-label={help} sx={{ my: -1 }}>
              <HelpOutline fontSize="inherit" />
            </IconButton>
          </Tooltip>
        </Stack>
        <Typography color="textSecondary">{t(`phaseDescriptions.${phase}`)}</Typography>
        {phase === 'base' && !event && (
          <Typography sx={{ fontStyle: 'italic', mt: 0.5 }}>
            {t('errors.noEvents', 'Add an event to unlock phase-aware training plans')}
          </Typography>
        )}
      </Box>
      {daysToEvent !== null && event && (
        <Box sx={{ textAlign: 'right', maxWidth: '40%' }}>
          <Typography variant="h1" component="p" sx={{ color: inkOf(colour) }}>
            {daysToEvent}
          </Typography>
          <Typography variant="caption" component="p">
            {t('plan.daysToEvent', '{{count}} days to event', { count: daysToEvent })}
          </Typography>
          <Typography variant="caption" component="p" noWrap color="textSecondary">
            {event.name || event.trackName}
          </Typography>
        </Box>
      )}
    </Card>
  )
}

/**
 * Plain numbers are multiples of the theme's spacing, so the 18 pixels have to be written as a
 * string.
 */
const banner = { display: 'flex', alignItems: 'center', gap: 2, px: { xs: 2, sm: 2.5 }, py: '18px' }
/**
 * The icon is hidden on phones to leave the width to the text. Elsewhere it keeps its 52 pixels
 * even next to a long description.
 */
const sign = {
  width: 52,
  height: 52,
  flexShrink: 0,
  display: { xs: 'none', sm: 'grid' },
  placeItems: 'center',
  borderRadius: 2,
  fontSize: 26,
}
