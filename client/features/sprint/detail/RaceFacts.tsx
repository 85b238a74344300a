/*
 * Shows the facts of a sprint race that were fixed while planning it, in two panels: one for the
 * circumstances and one for the targets. Both take the same race and only display it, without
 * loading or changing anything. Missing required facts appear as a dash, while optional ones lose
 * their row or section.
 */
import { Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { formatDateTime } from '@/client/ui/formats/calendarDay'
import { CardRow } from '@/client/ui/tables/CardRow'
import { Panel } from '@/client/ui/screen/Panel'
import { StatGrid } from '@/client/ui/figures/StatGrid'
import { StatItem } from '@/client/ui/figures/StatItem'
import type { SprintRace } from '@/contract/sprintRaces'

type Props = { race: SprintRace }

/**
 * Laps take precedence over time: 12 laps give "12 laps" even if a duration is stored, and with
 * null or 0 laps a duration of 20 gives "20 minutes". A track without a location shows just its
 * name, as empty members are dropped before joining.
 */
export function RaceInfo({ race }: Props) {
  const { t, i18n } = useTranslation('sprintRaces')
  const { track, numberOfLaps, raceDuration, qualifyingDuration, calendarEvent } = race
  const minutes = t('common:minutes', 'minutes')
  return (
    <Panel title={t('detail.raceInfo', 'Race Information')}>
      <CardRow
        label={t('common:track', 'Track')}
        value={[track?.name ?? '-', track?.location].filter(Boolean).join(', ')}
      />
      <CardRow
        label={t('form.raceDate', 'Race Date & Time')}
        value={formatDateTime(race.raceDate, i18n.language)}
      />
      <CardRow
        label={t('common:duration', 'Duration')}
        value={
          numberOfLaps
            ? `${numberOfLaps} ${t('common:laps', 'laps')}`
            : `${raceDuration} ${minutes}`
        }
      />
      {qualifyingDuration && (
        <CardRow
          label={t('form.qualifyingDuration', 'Qualifying Duration (minutes)')}
          value={`${qualifyingDuration} ${minutes}`}
        />
      )}
      {calendarEvent && (
        <CardRow
          label={t('form.calendarEvent', 'Link to Calendar Event')}
          value={calendarEvent.title}
        />
      )}
    </Panel>
  )
}

/**
 * The dash replaces only null or undefined positions. The notes keep the line breaks they were
 * typed with, and long words may break anywhere so that they don't widen the panel.
 */
export function RaceTargets({ race }: Props) {
  const { t } = useTranslation('sprintRaces')
  const { preRaceNotes } = race
  return (
    <Panel title={t('wizard.step4.raceTargets', 'Race Targets')}>
      <StatGrid columns={2}>
        <StatItem
          label={t('form.targetQualifyingPosition', 'Target Qualifying Position')}
          value={race.targetQualifyingPosition ?? '-'}
        />
        <StatItem
          label={t('form.targetRacePosition', 'Target Race Position')}
          value={race.targetRacePosition ?? '-'}
        />
      </StatGrid>
      {preRaceNotes && (
        <>
          <Typography color="textSecondary" sx={{ mt: 2 }}>
            {t('form.preRaceNotes', 'Pre-Race Strategy Notes')}
          </Typography>
          <Typography sx={{ whiteSpace: 'pre-wrap', overflowWrap: 'anywhere' }}>
            {preRaceNotes}
          </Typography>
        </>
      )}
    </Panel>
  )
}
