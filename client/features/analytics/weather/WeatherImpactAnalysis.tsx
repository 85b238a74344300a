/*
 * Lets the user choose a track, a motorcycle, a period and a view, and draws the matching weather
 * charts. The choices live in the outer component's state and go down to `Impact`, which looks up
 * the chosen records and turns the sessions into points. The period decides which sessions become
 * points, while the view only changes how the same points are drawn.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useMotorcycles } from '@/client/features/garage/motorcyclesService'
import { useSessions } from '@/client/features/sessions/sessionService'
import { useTracks } from '@/client/features/tracks/trackService'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { combineQueries } from '@/client/ui/loading/queryState'
import { ToggleChoice } from '@/client/ui/forms/ToggleChoice'
import { ChartSkeleton } from '../ChartPlace'
import { TrackAndMotorcycle } from '../TrackAndMotorcycle'
import { WeatherCharts, type WeatherView } from './WeatherCharts'
import { weatherPoints, type WeatherRange } from './weatherImpact'

/** How temperature and rain affect lap times, for one motorcycle at one track. */
export function WeatherImpactAnalysis({ trackId = '' }: { trackId?: string }) {
  const { t } = useTranslation('analytics')
  // Both ids share one object, so that `TrackAndMotorcycle` replaces them together. The `trackId`
  // prop is only the initial value: a later change of the prop does not reach this state.
  const [chosen, setChosen] = useState({ trackId, motorcycleId: '' })
  const [view, setView] = useState<WeatherView>('temperature')
  const [range, setRange] = useState<WeatherRange>('1year')
  return (
    <Panel
      title={t('weather.title', 'Weather Impact Analysis')}
      action={
        <ToggleChoice
          layout="bare"
          label={t('timePeriod', 'Time Period')}
          value={range}
          onChange={setRange}
          choices={{
            '6months': t('weather.last6Months', '6 Months'),
            '1year': t('weather.last1Year', '1 Year'),
            all: t('weather.allTime', 'All Time'),
          }}
        />
      }
    >
      <TrackAndMotorcycle
        value={chosen}
        onChange={setChosen}
        trackLabel={t('weather.selectTrack', 'Select Track')}
        trackPrompt={t(
          'weather.selectTrackPrompt',
          'Please select a track to view weather impact analysis.',
        )}
        more={
          <ToggleChoice
            layout="wide"
            label={t('correlationAnalysis.selectFactor', 'Analyze By')}
            value={view}
            onChange={setView}
            choices={{
              temperature: t('weather.temperatureView', 'Temperature'),
              conditions: t('weather.conditionsView', 'Conditions'),
            }}
          />
        }
      >
        <Impact {...chosen} {...{ view, range }} />
      </TrackAndMotorcycle>
    </Panel>
  )
}

type ImpactProps = {
  trackId: string
  motorcycleId: string
  view: WeatherView
  range: WeatherRange
}

function Impact({ trackId, motorcycleId, view, range }: ImpactProps) {
  // The callback below takes the results apart by position, so the order must stay the same in
  // both places.
  const reads = combineQueries(useSessions({}), useMotorcycles(), useTracks())
  return (
    <Loaded reads={reads} skeleton={<ChartSkeleton height={300} />}>
      {([sessions, motorcycles, tracks]) => {
        const motorcycle = motorcycles.find(({ id }) => id === motorcycleId)
        // Sessions are matched by the name of their track, so the chosen id has to be turned into
        // a name first.
        const trackName = tracks.find(({ id }) => id === trackId)?.name
        // An id that is not in the loaded lists gives an empty array, so the charts are still
        // rendered, just without points.
        const points =
          motorcycle && trackName ? weatherPoints(sessions, { motorcycle, trackName, range }) : []
        return <WeatherCharts points={points} view={view} />
      }}
    </Loaded>
  )
}
