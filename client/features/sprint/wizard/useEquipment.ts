/*
 * Gathers the equipment that can be picked for a rider by joining the user's own records with
 * those of the team. Four queries are combined into one state, and the lists are merged once its
 * data is there; until then callers get the state without data.
 */
import { useMotorcycles } from '@/client/features/garage/motorcyclesService'
import { useSetups } from '@/client/features/garage/setupService'
import { useTeamResources } from '@/client/features/teams/teamQueries'
import { useTires } from '@/client/features/tires/tireService'
import { optionalQuery, combineQueries } from '@/client/ui/loading/queryState'

/**
 * Merging needs only the id: own records a and b with shared b and c give a, b, c, where b is the
 * user's own.
 */
type Item = { id: string }

/** The user's own records first, then those shared with the team. */
const all = <Own extends Item, Shared extends Item>(own: Own[], shared: Shared[] = []) => [
  ...own,
  ...shared.filter(({ id }) => !own.some((item) => item.id === id)),
]

/** Motorcycles, setups and tires that can be assigned to riders. */
export function useEquipment(teamId: string) {
  // May be missing without blocking the rest: the lists then hold just the user's own records.
  const resources = optionalQuery(useTeamResources(teamId))
  const { data, ...reading } = combineQueries(useMotorcycles(), useSetups(), useTires(), resources)
  if (!data) return { ...reading, data }
  const [motorcycles, setups, tires, shared] = data
  return {
    ...reading,
    data: {
      motorcycles: all(motorcycles, shared?.motorcycles),
      setups: all(setups, shared?.setups),
      tires: all(tires, shared?.tires),
    },
  }
}

export type Equipment = NonNullable<ReturnType<typeof useEquipment>['data']>
