/*
 * Gathers the numbers for the mechanic's home screen from six separate queries. Three of the
 * figures are counted from the grants received by `countGrants`, the others from invitations,
 * events, the maintenance overview, unread messages and critical parts. Every figure is returned
 * in the same form, a value and whether it is still pending, and the value stays undefined as long
 * as its query has no data.
 */
import { useQuery } from '@tanstack/react-query'
import { accepted, call } from '@/client/api/call'
import { useSharedEvents } from '@/client/features/events/eventService'
import { useMaintenanceOverview } from '@/client/features/garage/garageOverviewService'
import { isPending } from '@/client/ui/loading/queryState'
import type { SharingPermission } from '@/contract/sharing'
import { riderGroups } from '../riders/riderGroups'
import { useGrantsReceived, useReceivedInvitations } from '../sharingLists'

const fetchUnreadCount = async () =>
  accepted(await call('GET /messages/unread-count'), 'Failed to count messages').count

const fetchCriticalParts = async () =>
  accepted(await call('GET /spare-parts/predictions/summary'), 'Failed to count parts')
    .criticalCount

/** Totals over all active riders. A motorcycle that is shared counts once for each permission. */
export function countGrants(permissions: SharingPermission[]) {
  // Only the active group counts; grants in other groups add nothing to any of the three totals.
  const { active } = riderGroups(permissions)
  // Two active grants with 2 and 3 motorcycles give 5. If only the first allows setups,
  // `activeSetups` is 2.
  const motorcyclesIn = (grants: SharingPermission[]) =>
    grants.reduce((sum, { motorcycles }) => sum + motorcycles.length, 0)
  return {
    activeRiders: active.length,
    motorcycles: motorcyclesIn(active),
    /** Motorcycles whose setups the mechanic may see. */
    activeSetups: motorcyclesIn(active.filter(({ permissions: may }) => may.allowSetups)),
  }
}

/** The totals on a mechanic's home screen. Each is loaded independently. */
export function useMechanicFigures() {
  const grants = useGrantsReceived()
  const invitations = useReceivedInvitations()
  const events = useSharedEvents()
  const overview = useMaintenanceOverview()
  const messages = useQuery({
    queryKey: ['sharedHome', 'messages'],
    meta: { isSameForAllRiders: true },
    queryFn: fetchUnreadCount,
  })
  const parts = useQuery({
    queryKey: ['sharedHome', 'parts'],
    meta: { isSameForAllRiders: true },
    queryFn: fetchCriticalParts,
  })

  // Stays undefined without data, so that a total not yet known isn't taken for 0.
  const counted = grants.data && countGrants(grants.data)
  const ofGrants = (value: number | undefined) => ({ value, isLoading: isPending(grants) })
  // Events count as new if they start after the moment of rendering; those without a start date
  // are left out. Oil services count only at high priority, the same condition under which the
  // list of due maintenance adds an oil change.
  return {
    activeRiders: ofGrants(counted?.activeRiders),
    motorcycles: ofGrants(counted?.motorcycles),
    activeSetups: ofGrants(counted?.activeSetups),
    pendingInvitations: { value: invitations.data?.length, isLoading: isPending(invitations) },
    newEvents: {
      value: events.data?.filter(({ startDate }) => startDate && startDate > new Date()).length,
      isLoading: isPending(events),
    },
    newMessages: { value: messages.data, isLoading: isPending(messages) },
    dueOilService: {
      value:
        overview.data &&
        Object.values(overview.data).filter(
          ({ nextOilService }) => nextOilService?.priority === 'high',
        ).length,
      isLoading: isPending(overview),
    },
    partsDemand: { value: parts.data, isLoading: isPending(parts) },
  }
}
