/*
 * Tabulates the stints that were driven, with the rider, the laps and how far each ran over or
 * under its plan. Rows come straight from the race; rider names are looked up in its rider list by
 * id, and the deviation is computed by overrunOf and shown as a coloured chip. Without stints
 * nothing is rendered.
 */
import CheckCircle from '@mui/icons-material/CheckCircle'
import TrendingDown from '@mui/icons-material/TrendingDown'
import TrendingUp from '@mui/icons-material/TrendingUp'
import { Chip } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { EnduranceRace } from '@/contract/enduranceRaces'
import { signed } from '../signed'
import { FactTable } from './FactTable'
import { hoursText, lapText, overrunOf } from './raceFigures'

/** Every stint compared with the plan. */
export function StintDetails({ race }: { race: EnduranceRace }) {
  const { t, i18n } = useTranslation('enduranceRaces')
  const none = t('common:na', 'N/A')
  // Separate from the table's nameOf property below, which titles the phone cards by stint number.
  const nameOf = (id: string) =>
    race.riders.find(({ riderId }) => riderId === id)?.rider.name ?? t('common:unknown', 'Unknown')
  if (race.actualStints.length === 0) return null
  return (
    <FactTable
      title={t('analysis.stintDetails', 'Stint Details')}
      rows={race.actualStints}
      nameOf={({ stintNumber }) => t('analysis.stintN', 'Stint {{n}}', { n: stintNumber })}
      columns={[
        { label: t('analysis.stintNum', 'Stint #'), cell: (stint) => stint.stintNumber },
        {
          label: t('analysis.rider', 'Rider'),
          cell: (stint) => nameOf(stint.riderId),
          isText: true,
        },
        {
          label: t('analysis.duration', 'Duration'),
          // Only null means no duration here; a stint of 0 minutes reads "0m".
          cell: ({ actualDurationMinutes: minutes }) =>
            minutes === null ? none : hoursText(minutes),
        },
        { label: t('analysis.laps', 'Laps'), cell: (stint) => stint.actualLaps ?? 0 },
        {
          label: t('analysis.bestLap', 'Best Lap'),
          cell: (stint) => lapText(stint.actualBestLapMs, i18n.language) ?? none,
        },
        {
          label: t('analysis.avgLapTime', 'Average Lap Time'),
          cell: (stint) => lapText(stint.actualAverageLapMs, i18n.language) ?? none,
        },
        {
          label: t('analysis.deviation', 'Deviation'),
          // Undefined for a stint without a planned or an actual duration, which the chip
          // component turns into "N/A".
          cell: (stint) => <Overrun minutes={overrunOf(stint)} />,
        },
      ]}
    />
  )
}

/** Minutes over the planned duration. In this table, positive always means longer. */
function Overrun({ minutes }: { minutes?: number }) {
  const { t, i18n } = useTranslation('enduranceRaces')
  if (minutes === undefined) return t('common:na', 'N/A')
  const size = Math.abs(minutes)
  // The size decides the colour and the sign the arrow. 0.4 is on time and green, -1.5 is amber
  // with a falling arrow, and 2 is already red with a rising one.
  const isOnTime = size < 0.5
  return (
    <Chip
      color={isOnTime ? 'success' : size < 2 ? 'warning' : 'error'}
      icon={isOnTime ? <CheckCircle /> : minutes > 0 ? <TrendingUp /> : <TrendingDown />}
      label={isOnTime ? t('analysis.onTime', 'On Time') : `${signed(minutes, 1, i18n.language)}m`}
    />
  )
}
