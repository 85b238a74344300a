/*
 * Shows the results of one endurance race, from the overall totals down to the single stints and
 * notes. Two queries, the race and its analytics, are combined so that the sections render only
 * when both have loaded. Most sections take the analytics spread into props and format them with
 * the helpers from raceFigures; the stint table and the notes work on the race itself. Missing
 * figures appear as a translated "N/A".
 */
import { Box, Chip, Stack } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useParams } from 'react-router'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { Figures } from '@/client/ui/figures/Figures'
import { Panel } from '@/client/ui/screen/Panel'
import { combineQueries } from '@/client/ui/loading/queryState'
import { Screen } from '@/client/ui/screen/Screen'
import { StatGrid } from '@/client/ui/figures/StatGrid'
import { StatItem } from '@/client/ui/figures/StatItem'
import type { EnduranceRaceAnalytics } from '@/contract/enduranceRaces'
import { useEnduranceRace, useRaceAnalytics } from '../enduranceRaceService'
import { NotedRace } from '../live/NotedRace'
import { FactTable } from './FactTable'
import { hoursText, lapText, minutesText } from './raceFigures'
import { StintDetails } from './StintDetails'

/** Results of a finished race, compared with the plan. */
export default function EnduranceRaceAnalysis() {
  const { t, i18n } = useTranslation('enduranceRaces')
  // The route parameter may be undefined by its type; the default gives both queries a string.
  const { id = '' } = useParams()
  const race = useEnduranceRace(id)
  // The heading reads the race query directly, so name, date and phase can appear while the
  // analytics are still loading. Until then the empty object leaves them undefined and the title
  // falls back to the general one.
  const { raceName, raceDate, phase } = race.data ?? {}
  return (
    <Screen
      label={t('analysis.title', 'Race Analysis')}
      title={raceName ?? t('analysis.title', 'Race Analysis')}
      subtitle={raceDate && formatDay(raceDate, i18n.language)}
      aside={
        phase && (
          <Chip
            label={t(`phases.${phase}`)}
            color={phase === 'COMPLETED' ? 'success' : 'default'}
          />
        )
      }
      reads={combineQueries(race, useRaceAnalytics(id))}
      failure={t('errors.loadAnalyticsFailed', 'Failed to load analytics')}
    >
      {([driven, analytics]) => (
        <Stack sx={{ gap: 2 }}>
          <Summary {...analytics} />
          <LapStatistics {...analytics} />
          <RiderPerformance {...analytics} />
          <PitStops {...analytics} />
          <TireUsage {...analytics} />
          <StintDetails race={driven} />
          <NotedRace race={driven} />
        </Stack>
      )}
    </Screen>
  )
}

/** "6h 2m" in the text font, since the display font has no lower-case letters. */
const Time = ({ children }: { children: string }) => (
  <Box component="span" sx={{ fontFamily: 'fontFamily', fontSize: '.85em', fontWeight: 600 }}>
    {children}
  </Box>
)

/**
 * Only the race time is wrapped in Time, because it alone contains unit letters; the counts keep
 * the display font.
 */
function Summary(race: EnduranceRaceAnalytics) {
  const { t } = useTranslation('enduranceRaces')
  return (
    <section aria-label={t('analysis.executiveSummary', 'Executive Summary')}>
      <Figures
        phoneColumns={2}
        figures={[
          { label: t('analysis.totalLaps', 'Total Laps'), value: race.totalLaps },
          {
            label: t('analysis.totalRaceTime', 'Total Race Time'),
            value: <Time>{hoursText(race.totalRaceTime)}</Time>,
          },
          { label: t('analysis.totalStints', 'Total Stints'), value: race.totalStints },
          { label: t('analysis.totalPitStops', 'Total Pit Stops'), value: race.totalPitStops },
        ]}
      />
    </section>
  )
}

function LapStatistics(race: EnduranceRaceAnalytics) {
  const { t, i18n } = useTranslation('enduranceRaces')
  // lapText gives undefined for a missing or zero lap time, which ?? turns into this text. The
  // fastest lap is coloured only if there is one, so "N/A" never appears in green.
  const none = t('common:na', 'N/A')
  return (
    <Panel title={t('analysis.lapTimeStats', 'Lap Time Statistics')}>
      <StatGrid>
        <StatItem
          label={t('analysis.fastestLap', 'Fastest Lap')}
          value={lapText(race.fastestLap, i18n.language) ?? none}
          color={race.fastestLap ? 'success.main' : undefined}
        />
        <StatItem
          label={t('analysis.avgLapTime', 'Average Lap Time')}
          value={lapText(race.avgLapTime, i18n.language) ?? none}
        />
        <StatItem
          label={t('analysis.slowestLap', 'Slowest Lap')}
          value={lapText(race.slowestLap, i18n.language) ?? none}
        />
      </StatGrid>
    </Panel>
  )
}

/**
 * The table stays visible without riders and shows its empty message, unlike the tire table, which
 * disappears.
 */
function RiderPerformance({ riderStats }: EnduranceRaceAnalytics) {
  const { t, i18n } = useTranslation('enduranceRaces')
  const none = t('common:na', 'N/A')
  return (
    <FactTable
      title={t('analysis.riderPerformance', 'Rider Performance')}
      rows={riderStats}
      empty={t('analysis.noRiderData', 'No rider performance data available')}
      columns={[
        { label: t('analysis.rider', 'Rider'), cell: (row) => row.riderName },
        { label: t('analysis.stints', 'Stints'), cell: (row) => row.stintCount },
        {
          label: t('analysis.timeOnTrack', 'Time on Track'),
          // The total is in minutes: 95 reads "1h 35m".
          cell: (row) => hoursText(row.totalStintTime),
        },
        {
          label: t('analysis.avgLapTime', 'Average Lap Time'),
          cell: (row) => lapText(row.avgLapTime, i18n.language) ?? none,
        },
        {
          label: t('analysis.fastestLap', 'Fastest Lap'),
          cell: (row) => lapText(row.fastestLap, i18n.language) ?? none,
        },
      ]}
    />
  )
}

/**
 * Pit times are in seconds but stint durations in minutes, so they need different formatters: 95
 * seconds is "1m 35s", while hoursText would make it "1h 35m". Pit times have no hour part, so
 * 3725 seconds reads "62m 5s".
 */
function PitStops(race: EnduranceRaceAnalytics) {
  const { t } = useTranslation('enduranceRaces')
  // Without a stop there is nothing to average, so this reads "N/A" instead of "0s". The total
  // beside it still shows "0s", which is true in that case.
  const average =
    race.totalPitStops > 0 ? minutesText(race.avgPitStopDuration) : t('common:na', 'N/A')
  return (
    <Panel title={t('analysis.pitStopAnalysis', 'Pit Stop Analysis')}>
      <StatGrid>
        <StatItem
          label={t('analysis.avgPitStopTime', 'Avg Pit Stop Time')}
          value={<Time>{average}</Time>}
        />
        <StatItem
          label={t('analysis.totalPitTime', 'Total Pit Time')}
          value={<Time>{minutesText(race.totalPitTime)}</Time>}
        />
        <StatItem
          label={t('analysis.avgStintDuration', 'Avg Stint Duration')}
          value={<Time>{hoursText(race.avgStintDuration)}</Time>}
        />
      </StatGrid>
    </Panel>
  )
}

function TireUsage({ tireUsage }: EnduranceRaceAnalytics) {
  const { t } = useTranslation('enduranceRaces')
  const none = t('common:na', 'N/A')
  // Keyed by the exact values of row.position, which are capitalised differently from the
  // translation keys.
  const positions = {
    Front: t('analytics.positions.FRONT', 'Front'),
    Rear: t('analytics.positions.REAR', 'Rear'),
  }
  const stint = (n: number) => t('analysis.stintN', 'Stint {{n}}', { n })
  // Must stay below the useTranslation call, since hooks have to run in the same order on each
  // render.
  if (tireUsage.length === 0) return null
  return (
    <FactTable
      title={t('analysis.tireUsage', 'Tire Usage')}
      rows={tireUsage}
      columns={[
        { label: t('analysis.tire', 'Tire'), cell: (row) => row.tireName },
        {
          label: t('analysis.position', 'Position'),
          cell: (row) => positions[row.position],
          isText: true,
        },
        {
          label: t('analysis.installedAt', 'Installed At'),
          // Tested for truth, so a stint number of 0 counts as missing, just like null.
          cell: (row) => (row.usedAtStint ? stint(row.usedAtStint) : none),
        },
        {
          label: t('analysis.removedAt', 'Removed At'),
          // A tire without a removal stint was still on the motorcycle, so the gap is a result of
          // its own and not "N/A".
          cell: (row) =>
            row.removedAtStint
              ? stint(row.removedAtStint)
              : t('analysis.stillInstalled', 'Still Installed'),
        },
        {
          label: t('analysis.postCondition', 'Post-Race Condition'),
          // The || also replaces an empty text, which ?? would leave as a blank cell.
          cell: (row) => row.postRaceCondition || none,
        },
      ]}
    />
  )
}
