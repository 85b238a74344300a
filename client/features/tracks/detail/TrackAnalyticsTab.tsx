/*
 * Combines two filters, motorcycle and conditions, with the data they affect. The motorcycle
 * decides which sessions the figures are computed from, and both filters are passed to the read of
 * the progression. Tiles, weather and session types share one set of figures, while the chart and
 * the improvement use the progression points.
 */
import BarChart from '@mui/icons-material/BarChart'
import { Alert, Box } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { TrackCondition } from '@/client/features/analytics/analyticsKeys'
import { useLapProgression } from '@/client/features/analytics/analyticsService'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import { useMotorcycles } from '@/client/features/garage/motorcyclesService'
import { useTrackSessionsOn } from '@/client/features/sessions/sessionService'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import type { Session } from '@/contract/sessions'
import type { Track } from '@/contract/tracks'
import { AnalyticsTiles } from './AnalyticsTiles'
import { MotorcycleFilter } from './MotorcycleFilter'
import { ProgressionCard } from './ProgressionCard'
import { SessionTypesCard } from './SessionTypesCard'
import { sessionFigures } from './trackFigures'
import { WeatherCard } from './WeatherCard'

type Props = { track: Track; sessions: Session[] }

/** A rider's progress at a track. The filters are reset when the tab is opened again. */
export default function TrackAnalyticsTab({ track, sessions }: Props) {
  const { t } = useTranslation('tracks')
  const [condition, setCondition] = useState<TrackCondition>('all')
  const [motorcycleId, setMotorcycleId] = useState('')
  // Counts as empty while loading. The filter appears only from two motorcycles on, as one leaves
  // nothing to choose.
  const motorcycles = useMotorcycles().data ?? []
  const onMotorcycle = useTrackSessionsOn(motorcycleId, track.id)
  const progression = useLapProgression(track.id, condition, motorcycleId)

  // Tests the unfiltered sessions, so a motorcycle without any doesn't hide its own filter. It
  // must come after the hooks above, which have to run in each render.
  if (sessions.length === 0)
    return (
      <EmptyState
        icon={<BarChart />}
        title={t(
          'detail.analyticsTab.noData',
          'Record some sessions at this track to see analytics.',
        )}
      />
    )

  // Without a choice, the sessions from the parent are used. With one, the list is empty until its
  // read has data, so the tiles show figures of no sessions for that time; the alert below waits
  // for a loaded list of length 0 instead.
  const figures = sessionFigures((motorcycleId ? onMotorcycle.data : sessions) ?? [])
  const motorcycle = motorcycles.find(({ id }) => id === motorcycleId)
  return (
    <Box sx={{ display: 'grid', gap: 2 }}>
      {motorcycles.length > 1 && (
        <MotorcycleFilter
          motorcycles={motorcycles}
          chosen={motorcycle}
          onChoose={setMotorcycleId}
        />
      )}
      {motorcycle && onMotorcycle.data?.length === 0 && (
        <Alert severity="info">
          {t(
            'detail.analyticsTab.noDataForMotorcycle',
            'No sessions recorded at this track with {{motorcycle}}.',
            { motorcycle: motorcycleName(motorcycle) },
          )}
        </Alert>
      )}
      <AnalyticsTiles figures={figures} points={progression.data ?? []} />
      <ProgressionCard
        points={progression.data ?? []}
        isLoading={progression.isPending}
        condition={condition}
        onCondition={setCondition}
      />
      <Box sx={columns}>
        <WeatherCard {...figures} />
        <SessionTypesCard counts={figures.typeCounts} />
      </Box>
    </Box>
  )
}

/**
 * From md on, auto-fit lets a single card fill the row, for example when SessionTypesCard renders
 * nothing. The minimum of 0 on small screens lets the charts shrink with the column.
 */
const columns = {
  display: 'grid',
  gap: 2,
  alignItems: 'start',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(auto-fit, minmax(360px, 1fr))' },
}
