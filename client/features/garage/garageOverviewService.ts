import { useQuery } from '@tanstack/react-query'
import { accepted, call } from '@/client/api/call'

/** Common prefix of all query keys for the state of shared motorcycles. */
export const sharedGarageKey = ['sharedGarageOverview'] as const

const fetchOverview = async () =>
  accepted(
    await call('GET /sharing/shared/maintenance-overview'),
    'Failed to fetch maintenance overview',
  ).overview ?? {}

/** Due and planned maintenance of shared motorcycles, by their id. */
export const useMaintenanceOverview = (enabled = true) =>
  useQuery({
    queryKey: sharedGarageKey,
    meta: { isSameForAllRiders: true },
    queryFn: fetchOverview,
    enabled,
    staleTime: 0, // riders add sessions and maintenance records of their own
  })
