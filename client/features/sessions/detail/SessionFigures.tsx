import { Box } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Figures } from '@/client/ui/figures/Figures'
import { formatLapTime, formatTemperature } from '@/client/ui/formats/unitFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { SessionRecord } from '@/contract/sessions'
import { ratingColours, useRatingName } from '../consistency/useRatingName'
import { useRides } from '../sessionService'
import { gapToLastVisit } from './lastVisit'
import { rideConsistency } from './rideConsistency'
import { useGapText } from './useGapText'

/** How the ride went, at a glance. */
export function SessionFigures({ session }: { session: SessionRecord }) {
  const { t, i18n } = useTranslation('sessions')
  const { temperatureUnit } = useUnits()
  const { bestLapTime, numberOfLaps, lapStats, airTemperature } = session
  const consistency = useConsistency(session)
  return (
    <Figures
      figures={[
        {
          label: t('detail.bestLap', 'Best Lap'),
          value: formatLapTime(bestLapTime, i18n.language),
          note: bestLapTime && <LastVisit session={session} />,
        },
        ...(lapStats.avg === null
          ? []
          : [
              {
                label: t('analytics:lapProgression.averageLap', 'Average'),
                value: formatLapTime(Math.round(lapStats.avg), i18n.language),
                note: `+/- ${formatLapTime(Math.round(lapStats.stddev ?? 0), i18n.language)}`,
                noteColor: 'text.secondary',
              },
            ]),
        { label: t('list.header.laps', 'Laps'), value: numberOfLaps },
        ...consistency,
        {
          label: t('detail.air', 'Air'),
          value: formatTemperature(airTemperature, temperatureUnit, i18n.language),
        },
      ]}
    />
  )
}

function useConsistency(session: SessionRecord) {
  const { t, i18n } = useTranslation('analytics')
  const nameOf = useRatingName()
  const result = rideConsistency(session, i18n.language)
  if (!result) return []
  const label =
    result.includedCount < result.lapCount
      ? t('sessions:detail.consistencyOf', 'Consistency ({{kept}} of {{laps}} laps)', {
          kept: result.includedCount,
          laps: result.lapCount,
        })
      : t('consistency.tabTitle', 'Consistency')
  return [
    {
      label,
      value: `${Math.round(result.score)}%`,
      note: nameOf(result.rating),
      noteColor: `${ratingColours[result.rating]}.main`,
    },
  ]
}

/** The gap to the last day at this track, where there was one. Phones have no room for it. */
function LastVisit({ session }: { session: SessionRecord }) {
  const { t } = useTranslation('sessions')
  const gapText = useGapText()
  const { trackId, isWet, day, motorcycleId } = session
  const rides = useRides({
    trackId,
    isWet,
    motorcycleId: motorcycleId ?? undefined,
    endDate: day,
    limit: 50, // this day's and the last one's
  })
  const gap = gapToLastVisit(session, rides.data ?? [])
  return (
    gap !== undefined && (
      <Box component="span" sx={{ color: gap > 0 ? 'text.secondary' : 'success.main' }}>
        {t('detail.lastVisit', '{{gap}} s on last visit', { gap: gapText(gap) })}
      </Box>
    )
  )
}
