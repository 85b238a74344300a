import { type EarlyRead, readWith } from '@/client/api/earlyRead'
import type { IssueBaseline } from '@/contract/telemetry'

/** An hour of riding is some megabytes, and the paddock's signal is weak: given up, it would begin anew. */
export const wholeRide = { query: { trajectory: 'changes' }, timeout: 120_000 } as const

export type IssueOptions = { baseline: IssueBaseline; topN: number; includeAll: boolean }

/** Which of them a ride opens with. */
export const firstIssues: IssueOptions = { baseline: 'per_corner_best', topN: 3, includeAll: false }

export const issueQuery = ({ baseline, topN, includeAll }: IssueOptions) => ({
  baseline,
  topN,
  ...(includeAll && { includeAll: 'true' as const }),
})

export const recordingReads = (): EarlyRead[] => [
  { read: readWith('/telemetry/sessions/:id', wholeRide.query), timeout: wholeRide.timeout },
  '/telemetry/sessions/:id/corner-facts',
  readWith('/telemetry/sessions/:id/top-issues', issueQuery(firstIssues)),
  '/telemetry/sessions/:id/sources',
  '/settings',
]
