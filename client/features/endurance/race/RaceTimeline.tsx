/*
 * Shows the plan of a race under a title with its counts, and lets editors delete it before the
 * race starts. The stints come with the race, while the pit stops are a separate read. Once that
 * read is done, both are merged into one list of rows, which feeds the bar and the table alike.
 */
import { Button, Tooltip } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useAction } from '@/client/features/teams/useAction'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { optionalQuery } from '@/client/ui/loading/queryState'
import type { EnduranceRace } from '@/contract/enduranceRaces'
import { enduranceRaceService, usePlannedPitStops } from '../enduranceRaceService'
import { PlanStrip } from './PlanStrip'
import { PlanTable } from './PlanTable'
import { planRows } from './planRows'

type Props = { race: EnduranceRace; mayEdit: boolean }

/** The plan as a bar and as a table. */
export function RaceTimeline({ race, mayEdit }: Props) {
  const { t } = useTranslation('enduranceRaces')
  const { id, phase, stints } = race
  const pitStops = usePlannedPitStops(id)
  // Runs with the race id, so it concerns the stints of the race as a whole and not a selected
  // one.
  const deleting = useAction(
    enduranceRaceService.deleteStints,
    t('errors.deleteStintsFailed', 'Failed to delete stints'),
  )
  // The title is outside the loading area below, so it counts 0 pit stops until they have arrived.
  const counts = [
    `${stints.length} ${t('stintPlanning.stints', 'stints')}`,
    `${pitStops.data?.length ?? 0} ${t('stintPlanning.pitStops', 'pit stops')}`,
  ]
  return (
    <Panel
      title={`${t('stintPlanning.raceTimeline', 'Race Timeline')} (${counts.join(', ')})`}
      action={
        mayEdit &&
        (phase === 'PLANNING' || phase === 'PRE_RACE') && (
          <Tooltip
            describeChild
            title={t(
              'stintPlanning.deleteStintsTooltip',
              'Delete calculated stints and pit stops to recalculate with new data',
            )}
          >
            <Button
              variant="outlined"
              color="error"
              loading={deleting.isPending}
              onClick={() => void deleting.run(id)}
            >
              {t('stintPlanning.deleteStints', 'Delete Stints')}
            </Button>
          </Tooltip>
        )
      }
    >
      <Loaded reads={optionalQuery(pitStops)}>
        {(stops) => {
          // The pit stops are an optional read and may be undefined here; the plan is then drawn
          // from the stints alone.
          const rows = planRows(stints, stops ?? [])
          return (
            <>
              <PlanStrip rows={rows} />
              <PlanTable rows={rows} />
            </>
          )
        }}
      </Loaded>
    </Panel>
  )
}
