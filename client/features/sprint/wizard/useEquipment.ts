import { useMotorcycles } from '@/client/features/garage/motorcyclesService'
import { useSetups } from '@/client/features/garage/setupService'
import { useTeamResources } from '@/client/features/teams/teamQueries'
import { useTires } from '@/client/features/tires/tireService'

type Item = { id: string }

/** One's own first, then what others show the team. */
const all = <Own extends Item, Shared extends Item>(own: Own[] = [], shared: Shared[] = []) => [
  ...own,
  ...shared.filter(({ id }) => !own.some((item) => item.id === id)),
]

/** What riders can be given for a race, whoever they are. */
export function useEquipment(teamId: string) {
  const { data: shared } = useTeamResources(teamId)
  return {
    motorcycles: all(useMotorcycles().data, shared?.motorcycles),
    setups: all(useSetups().data, shared?.setups),
    tires: all(useTires().data, shared?.tires),
  }
}

export type Equipment = ReturnType<typeof useEquipment>
