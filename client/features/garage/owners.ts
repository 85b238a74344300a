import type { UserSummary } from '@/contract/users'

export const personName = ({ name, email }: Partial<UserSummary>) => name || email || ''

/** The distinct riders of a list of shared records, sorted by name. */
export function ownersOf(records: { rider?: UserSummary }[]) {
  const riders = records.flatMap(({ rider }) => (rider?.id ? [rider] : []))
  const once = new Map(riders.toReversed().map((rider) => [rider.id, rider])) // reversed, so that the first record of a rider wins
  return [...once.values()].toSorted((a, b) => personName(a).localeCompare(personName(b)))
}
