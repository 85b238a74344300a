/*
 * Renders stored results as labelled rows: first the positions and debrief of the race, then a
 * section for each rider with at least one result. `Facts` serves both, since it takes a list of
 * field names and any object that may hold them. Empty values are left out, so no row appears
 * without a value.
 */
import { Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { CardRow } from '@/client/ui/tables/CardRow'
import { Panel } from '@/client/ui/screen/Panel'
import type { SprintRace, SprintRaceRider } from '@/contract/sprintRaces'
import { formatSeconds } from '../raceSeconds'
import { kinds, type ResultName, riderNames } from './resultFields'
import { useResultNames } from './useResultNames'

type Props = { race: SprintRace; riders: SprintRaceRider[] }

/**
 * The debrief is not listed here because it is rendered separately, as text that keeps its line
 * breaks.
 */
const places = ['actualQualifyingPosition', 'actualGridPosition', 'actualFinishPosition'] as const

/** Read-only results. */
export function RaceResults({ race, riders }: Props) {
  const { t } = useTranslation('sprintRaces')
  return (
    <Panel title={t('detail.postRaceResults', 'Post-Race Results')}>
      <Facts names={places} of={race} />
      {race.postRaceDebrief && (
        <Typography sx={{ my: 1, whiteSpace: 'pre-wrap', overflowWrap: 'anywhere' }}>
          {race.postRaceDebrief}
        </Typography>
      )}
      {riders
        .filter((row) => riderNames.some((name) => row[name]))
        .map((row) => (
          <section key={row.id}>
            <Typography variant="subtitle1" component="h3" sx={{ mt: 2 }}>
              {row.rider.name}
            </Typography>
            <Facts names={riderNames} of={row} />
          </section>
        ))}
    </Panel>
  )
}

type FactsProps = {
  names: readonly ResultName[]
  /**
   * All members are optional, so both a race and a rider fit, though each has only some of the
   * fields.
   */
  of: { [name in ResultName]?: string | number | null }
}

function Facts({ names, of }: FactsProps) {
  const { i18n } = useTranslation()
  const labels = useResultNames()
  // A falsy value, such as null or an empty text, gets no row.
  return names
    .filter((name) => of[name])
    .map((name) => {
      const value = of[name]
      // The `typeof` check also narrows the value for `formatSeconds`: 102.3 is shown as
      // "102.300s" in English, while positions and notes pass through unchanged.
      const isTime = kinds[name] === 'time' && typeof value === 'number'
      return (
        <CardRow
          key={name}
          label={labels[name]}
          value={isTime ? formatSeconds(value, i18n.language) : value}
        />
      )
    })
}
