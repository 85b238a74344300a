/*
 * Gathers the key figures of a session into one list for display. Average and consistency are
 * spread in as arrays, so that a missing one takes up no place at all. Consistency is worked out
 * from the session itself, whereas the gap to the last visit needs a query for other sessions.
 * That query sits in a component of its own, which is rendered only if there is a best lap to
 * compare.
 */
import { Box } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Figures } from '@/client/ui/figures/Figures'
import { formatLapTime, formatTemperature } from '@/client/ui/formats/unitFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { SessionRecord } from '@/contract/sessions'
import { ratingColours, useRatingName } from '../consistency/useRatingName'
import { useAnySessions } from '../sessionService'
import { gapToLastVisit } from './lastVisit'
import { sessionConsistency } from './sessionConsistency'
import { useGapText } from './useGapText'

/** The key figures of a session. */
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

/**
 * Returns a list of one figure, or an empty one if no consistency can be given, ready to be spread
 * among the others.
 */
function useConsistency(session: SessionRecord) {
  const { t, i18n } = useTranslation('analytics')
  const nameOf = useRatingName()
  const result = sessionConsistency(session, i18n.language)
  if (!result) return []
  // Mentions the counts only if laps were left out: 18 of 20 gives "Consistency (18 of 20 laps)",
  // 20 of 20 just "Consistency".
  const label =
    result.includedCount < result.lapCount
      ? t('sessions:detail.consistencyOf', 'Consistency ({{kept}} of {{laps}} laps)', {
          kept: result.includedCount,
          laps: result.lapCount,
        })
      : t('consistency.tabTitle', 'Consistency')
  // A score of 87.6 is shown as 88%. The rating comes from the result and is not derived again
  // from the rounded number.
  return [
    {
      label,
      value: `${Math.round(result.score)}%`,
      note: nameOf(result.rating),
      noteColor: `${ratingColours[result.rating]}.main`,
    },
  ]
}

/** Difference to the previous day at this track, if there was one. Hidden on phones. */
function LastVisit({ session }: { session: SessionRecord }) {
  const { t } = useTranslation('sessions')
  const gapText = useGapText()
  const { trackId, isWet, day, motorcycleId } = session
  // Asks for the same track, conditions and motorcycle, so that like is compared with like.
  const sessions = useAnySessions({
    trackId,
    isWet,
    motorcycleId: motorcycleId ?? undefined,
    endDate: day,
    limit: 50, // enough for the sessions of this day and the one before
  })
  // An empty list stands in until the query has answered. The check is for `undefined` and not for
  // a falsy value, so a gap of 0 is still shown, in the success colour like a faster lap.
  const gap = gapToLastVisit(session, sessions.data ?? [])
  return (
    gap !== undefined && (
      <Box component="span" sx={{ color: gap > 0 ? 'text.secondary' : 'success.main' }}>
        {t('detail.lastVisit', '{{gap}} s on last visit', { gap: gapText(gap) })}
      </Box>
    )
  )
}
