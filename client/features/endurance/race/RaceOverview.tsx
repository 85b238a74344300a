/*
 * Shows the basic facts of a race with its phase, and lets an editor open the calculation of
 * stints. The facts are pairs of label and value, and pairs with an empty value are dropped before
 * rendering, so optional facts need no branches in the markup. The dialog stays mounted beside
 * them, and a local flag opens and closes it.
 */
import Calculate from '@mui/icons-material/Calculate'
import CheckCircle from '@mui/icons-material/CheckCircle'
import { Box, Button, Chip, type ChipProps, Stack } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { CardRow } from '@/client/ui/tables/CardRow'
import { Panel } from '@/client/ui/screen/Panel'
import { numberText } from '@/client/ui/formats/unitFormatters'
import type { EnduranceRace, EnduranceRacePhase } from '@/contract/enduranceRaces'
import { notesOf } from '@/contract/strategyConfig'
import { CalculateDialog } from './CalculateDialog'

/**
 * The type allows gaps: ARCHIVED has no entry, and its chip falls back to the default colour.
 */
const colours: { [phase in EnduranceRacePhase]?: ChipProps['color'] } = {
  PLANNING: 'info',
  PRE_RACE: 'warning',
  IN_PROGRESS: 'success',
  COMPLETED: 'primary',
}

type Props = { race: EnduranceRace; mayEdit: boolean }

export function RaceOverview({ race, mayEdit }: Props) {
  const { t, i18n } = useTranslation('enduranceRaces')
  const [isCalculating, setCalculating] = useState(false)
  const { phase, track } = race
  const notes = notesOf(race.strategyNotes)
  const text = (value: number) => numberText(value, i18n.language, { least: 0, most: 3 })
  // The duration is stored in minutes, so 90 becomes "1.5h" in English. Track and notes use && to
  // pass on an empty value, which the filter below removes with its label. The pre-wrap style
  // keeps line breaks within the notes. Thanks to "as const" each pair is a tuple, which lets
  // label and value keep separate types when they are destructured.
  const facts = [
    [t('createRace.eventDate', 'Event Date'), formatDay(race.raceDate, i18n.language)],
    [
      t('createRace.totalDuration', 'Total Duration (hours)'),
      `${text(race.raceDurationMinutes / 60)}h`,
    ],
    [t('createRace.track', 'Track'), track && `${track.name} (${text(race.trackLengthKm)}km)`],
    [
      t('createRace.notes', 'Notes'),
      notes && <span style={{ whiteSpace: 'pre-wrap' }}>{notes}</span>,
    ],
  ] as const
  // Calculating is offered only while planning and with at least one rider, as the plan is based
  // on the riders' figures. The approval chip depends on its own flag and can appear in any phase.
  return (
    <Panel
      title={t('raceDetails.overview', 'Overview')}
      action={
        <Stack direction="row" sx={{ gap: 1 }}>
          {race.isBenchmarkApproved && (
            <Chip
              color="success"
              icon={<CheckCircle />}
              label={t('benchmark.approved', 'Approved')}
            />
          )}
          <Chip color={colours[phase] ?? 'default'} label={t(`phases.${phase}`)} />
        </Stack>
      }
    >
      <Box sx={close}>
        {facts
          .filter(([, value]) => value)
          .map(([label, value]) => (
            <CardRow key={label} label={label} value={value} />
          ))}
      </Box>
      {mayEdit && phase === 'PLANNING' && race.riders.length > 0 && (
        <Button
          variant="contained"
          fullWidth
          startIcon={<Calculate />}
          onClick={() => setCalculating(true)}
          sx={{ mt: 1.5 }}
        >
          {t('stintPlanning.calculateStints', 'Calculate Stints')}
        </Button>
      )}
      <CalculateDialog
        raceId={race.id}
        open={isCalculating}
        onClose={() => setCalculating(false)}
      />
    </Panel>
  )
}

/** No dividers between these four short lines. */
const close = { '& > .MuiStack-root.MuiStack-root': { py: 0.25, borderBottom: 0 } }
