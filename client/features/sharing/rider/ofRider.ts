import type { Reading } from '@/client/ui/loading/reading'
import type { UserSummary } from '@/contract/users'

/** Filters shared records by rider. */
export const ofRider = <Item extends { rider?: UserSummary }>(
  reads: Reading<Item[]>,
  riderId: string,
): Reading<Item[]> => ({
  ...reads,
  data: reads.data?.filter(({ rider }) => rider?.id === riderId),
})
