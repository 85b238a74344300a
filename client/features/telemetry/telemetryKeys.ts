/*
 * Builds the keys under which telemetry queries are cached. Keys that grow out of `all` are
 * nested, so invalidating a short one also reaches those that begin with it: `detail(id)` covers
 * the corner facts and top issues of that session. Sources, overlays and comparisons begin with
 * other words and have to be invalidated separately.
 */
import type { IssueBaseline } from '@/contract/telemetry'

/**
 * May refer to the object declared below, because it is read only when a key is built.
 */
const list = (filter: object) => [...telemetrySessionQueryKeys.lists(), filter] as const

export const telemetrySessionQueryKeys = {
  all: ['telemetrySessions'] as const,
  lists: () => [...telemetrySessionQueryKeys.all, 'list'] as const,
  list: (filters: string) => list({ filters }),
  byDateRange: (startDate: string, endDate: string) => list({ startDate, endDate }),
  details: () => [...telemetrySessionQueryKeys.all, 'detail'] as const,
  detail: (id: string) => [...telemetrySessionQueryKeys.details(), id] as const,
  cornerFacts: (id: string) => [...telemetrySessionQueryKeys.detail(id), 'corner-facts'] as const,
  topIssues: (id: string, baseline: IssueBaseline, topN: number, includeAll: boolean) =>
    [
      ...telemetrySessionQueryKeys.detail(id),
      'top-issues',
      { baseline, topN, includeAll },
    ] as const,
  sources: (id: string) => ['telemetrySource', 'session', id] as const,
  overlay: (sourceId: string, video?: string) =>
    ['telemetrySource', 'overlay', sourceId, video] as const,
  comparison: (id: string, otherId: string) => ['sessionCompare', id, otherId] as const,
}
