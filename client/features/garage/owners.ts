import type { UserSummary } from '@/contract/users'

export const personName = ({ name, email }: Partial<UserSummary>) => name || email || ''

/** The riders behind a list of shared records, each once, sorted by name. */
export function ownersOf(records: { rider?: UserSummary }[]) {
  const riders = records.flatMap(({ rider }) => (rider?.id ? [rider] : []))
  const once = new Map(riders.toReversed().map((rider) => [rider.id, rider])) // the first met stays
  return [...once.values()].toSorted((a, b) => personName(a).localeCompare(personName(b)))
}
