import { useQuery } from '@tanstack/react-query'
import { accepted, call } from '@/client/api/call'

/** Everything begins with it that shows the state of shared motorcycles. */
export const sharedGarageKey = ['sharedGarageOverview'] as const

const fetchOverview = async () =>
  accepted(
    await call('GET /sharing/shared/maintenance-overview'),
    'Failed to fetch maintenance overview',
  ).overview ?? {}

/** What is due and planned on the motorcycles that riders share, by the motorcycle's id. */
export const useMaintenanceOverview = (enabled = true) =>
  useQuery({
    queryKey: sharedGarageKey,
    meta: { isSameForAllRiders: true },
    queryFn: fetchOverview,
    enabled,
    staleTime: 0, // riders ride on, and log their own work
  })
