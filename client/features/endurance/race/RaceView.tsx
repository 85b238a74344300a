/*
 * Arranges the sections of a loaded race and decides by phase, permission and available data which
 * of them appear. The sections get the race from here, and some of them read more by its id, such
 * as pit stops or saved plans.
 */
import { Box } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { RaceForecastCard } from '@/client/features/events/RaceForecastCard'
import { useAction } from '@/client/features/teams/useAction'
import type { EnduranceRace, WeatherConditions } from '@/contract/enduranceRaces'
import { enduranceRaceService } from '../enduranceRaceService'
import { BenchmarkApproval } from './BenchmarkApproval'
import { RaceActions } from './RaceActions'
import { RaceOverview } from './RaceOverview'
import { RaceRiders } from './RaceRiders'
import { RaceTimeline } from './RaceTimeline'
import { SavedPlans } from './SavedPlans'

type Props = { race: EnduranceRace; mayEdit: boolean }

export function RaceView({ race, mayEdit }: Props) {
  const { t } = useTranslation('enduranceRaces')
  const { id, phase } = race
  // An archived race doesn't show its timeline, even if it still has stints. The benchmark
  // approval depends on this flag, too, so it is not offered without a plan.
  const hasPlan = race.stints.length > 0 && phase !== 'ARCHIVED'
  // The race id is bound here, so the forecast card has to supply only the weather conditions.
  const replanning = useAction(
    (weatherConditions: WeatherConditions) =>
      enduranceRaceService.calculateStints(id, { weatherConditions }),
    t('errors.calculateStintsFailed', 'Failed to calculate stints'),
  )
  // The forecast card gets no onReplan handler if the user may not edit or the race has no riders.
  // The grid is also used only with riders; without them the overview takes the full width.
  return (
    <>
      <Box sx={race.riders.length ? top : undefined}>
        <RaceOverview race={race} mayEdit={mayEdit} />
        {race.riders.length > 0 && <RaceRiders riders={race.riders} />}
      </Box>
      {phase === 'PLANNING' && (
        <RaceForecastCard
          raceId={id}
          isReplanning={replanning.isPending}
          onReplan={
            mayEdit && race.riders.length
              ? (conditions) => void replanning.run(conditions)
              : undefined
          }
        />
      )}
      {mayEdit && <RaceActions race={race} />}
      {hasPlan && <RaceTimeline race={race} mayEdit={mayEdit} />}
      {(phase === 'PLANNING' || phase === 'PRE_RACE') && (
        <SavedPlans raceId={id} mayEdit={mayEdit} />
      )}
      {mayEdit && hasPlan && phase === 'PRE_RACE' && !race.isBenchmarkApproved && (
        <BenchmarkApproval raceId={id} />
      )}
    </>
  )
}

/**
 * With minmax(0, ...) a column may become narrower than its content, whereas a plain fr would let
 * a long name widen it.
 */
const top = {
  display: 'grid',
  gap: { xs: 1.5, sm: 2 },
  alignItems: 'stretch',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', lg: 'minmax(0, 3fr) minmax(0, 7fr)' },
}
