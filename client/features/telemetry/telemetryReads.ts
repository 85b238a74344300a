import { type EarlyRead, readWith } from '@/client/api/earlyRead'
import type { IssueBaseline } from '@/contract/telemetry'

/**
 * An hour of recording is several megabytes, and after a timeout the download would start from the
 * beginning; hence the long timeout. `trajectory: 'changes'` requests delta encoding.
 */
export const wholeRecording = { query: { trajectory: 'changes' }, timeout: 120_000 } as const

export type IssueOptions = { baseline: IssueBaseline; topN: number; includeAll: boolean }

/** Default options of the list of issues. */
export const firstIssues: IssueOptions = { baseline: 'per_corner_best', topN: 3, includeAll: false }

export const issueQuery = ({ baseline, topN, includeAll }: IssueOptions) => ({
  baseline,
  topN,
  ...(includeAll && { includeAll: 'true' as const }),
})

export const recordingReads = (): EarlyRead[] => [
  {
    read: readWith('/telemetry/sessions/:id', wholeRecording.query),
    timeout: wholeRecording.timeout,
  },
  '/telemetry/sessions/:id/corner-facts',
  readWith('/telemetry/sessions/:id/top-issues', issueQuery(firstIssues)),
  '/telemetry/sessions/:id/sources',
  '/settings',
]
