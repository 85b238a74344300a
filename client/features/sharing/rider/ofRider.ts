import type { QueryState } from '@/client/ui/loading/queryState'
import type { UserSummary } from '@/contract/users'

/** Filters shared records by rider. */
export const ofRider = <Item extends { rider?: UserSummary }>(
  reads: QueryState<Item[]>,
  riderId: string,
): QueryState<Item[]> => ({
  ...reads,
  data: reads.data?.filter(({ rider }) => rider?.id === riderId),
})
