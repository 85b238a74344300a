import { useMutation, usePrefetchQuery, useQuery } from '@tanstack/react-query'
import { accepted, call, dataOf, deleted } from '@/client/api/call'
import type { Answer } from '@/client/api/send'
import type {
  CanonicalTelemetrySource,
  OverlayData,
  TelemetryApi,
  TelemetryDraft,
  TelemetryFilter,
  TelemetrySession,
  TelemetrySourceType,
} from '@/contract/telemetry'
import { pointsFrom } from '@/contract/trajectory'
import { jsonFile } from './camera/jsonFile'
import { telemetrySessionQueryKeys as keys } from './telemetryKeys'
import { firstIssues, type IssueOptions, issueQuery, wholeRecording } from './telemetryReads'

/** Prefix of a source id that stands for the phone's own data of a recording. */
export const ownDataPrefix = 'dizuzo:'

const sourceTypeOf = (name: string): TelemetrySourceType =>
  /\.(mp4|mov)$/i.test(name) ? 'GOPRO_GPMF' : 'OTHER'

/**
 * While the server is still computing: the seconds to wait before the next request (`Retry-After`).
 */
const pending = ({ headers }: Answer<unknown>) => ({
  status: 'pending' as const,
  retryAfterS: Math.max(0, parseInt(headers?.get('retry-after') ?? '')) || 5,
})

/** Polls until the result is ready. After a failed request, the last reply still decides. */
const untilReady = ({ state }: { state: { data?: { status: string; retryAfterS?: number } } }) =>
  state.data?.status === 'pending' && (state.data.retryAfterS ?? 0) * 1000

export const telemetrySessionService = {
  list: async (filter: TelemetryFilter = {}) =>
    dataOf(
      await call('GET /telemetry/sessions', { query: filter }),
      'Failed to fetch telemetry sessions',
    ),
  async get(id: string): Promise<TelemetrySession> {
    const answer = await call('GET /telemetry/sessions/:id', { params: { id }, ...wholeRecording })
    const { fusedTrajectory: sent, ...session } = dataOf(
      answer,
      'Failed to fetch telemetry session',
    )
    return { ...session, fusedTrajectory: Array.isArray(sent) ? sent : pointsFrom(sent) }
  },
  update: async ({ id, data }: { id: string; data: Partial<TelemetryDraft> }) =>
    dataOf(
      await call('PATCH /telemetry/sessions/:id', { params: { id }, body: data }),
      'Failed to update telemetry session',
    ),
  delete: async (id: string) =>
    deleted(
      await call('DELETE /telemetry/sessions/:id', { params: { id } }),
      'Failed to delete telemetry session',
    ),
  async getCornerFacts(id: string) {
    const answer = await call('GET /telemetry/sessions/:id/corner-facts', { params: { id } })
    if (answer.status === 425) return pending(answer)
    return { status: 'ready' as const, facts: dataOf(answer, 'Failed to fetch corner facts') }
  },
  /** With too few laps, the reply contains only their number. */
  async getTopIssues(id: string, options: IssueOptions) {
    const input = { params: { id }, query: issueQuery(options) }
    const answer = await call('GET /telemetry/sessions/:id/top-issues', input)
    if (answer.status === 425) return pending(answer)
    if (answer.status === 422)
      return { status: 'insufficient' as const, sampleSize: answer.data.sampleSize ?? 0 }
    return { status: 'ready' as const, ...accepted(answer, 'Failed to fetch top issues') }
  },
  getSources: async (id: string) =>
    accepted(
      await call('GET /telemetry/sessions/:id/sources', { params: { id } }),
      'Failed to fetch telemetry sources',
    ).sources ?? [],
  /** An hour of camera data is tens of megabytes, hence the long timeout. */
  addSource: async ({ id, source }: { id: string; source: CanonicalTelemetrySource }) => {
    const body: TelemetryApi['POST /telemetry/sessions/:id/sources']['body'] = {
      sourceType: sourceTypeOf(source.metadata.original_filename),
      parserVersion: source.metadata.parser.version,
      ...source,
    }
    const input = { params: { id }, body: await jsonFile(body), timeout: 600_000 }
    const answer = await call('POST /telemetry/sessions/:id/sources', input)
    return accepted(answer, 'Failed to submit source').source
  },
  /** Data for a video overlay: the phone's own, or that of the camera that filmed the video. */
  async getOverlay(sourceId: string, video = ''): Promise<OverlayData> {
    const failed = 'Failed to load the telemetry'
    if (sourceId.startsWith(ownDataPrefix)) {
      const params = { id: sourceId.slice(ownDataPrefix.length) }
      const input = { params, query: { video }, timeout: 120_000 }
      return dataOf(await call('GET /telemetry/sessions/:id/overlay-data', input), failed)
    }
    const input = { params: { id: sourceId }, timeout: 120_000 }
    const [gps, imu, markers] = await Promise.all([
      call('GET /telemetry/sources/:id/full-channel/gps', input),
      call('GET /telemetry/sources/:id/full-channel/imu', input),
      call('GET /telemetry/sources/:id/full-channel/markers', input),
    ])
    return {
      gps: dataOf(gps, failed),
      imu: dataOf(imu, failed),
      markers: dataOf(markers, failed),
      syncOffsetMs: 0, // camera data starts with its video
    }
  },
  compare: async (id: string, otherId: string) =>
    dataOf(
      await call('GET /telemetry/sessions/:id/compare/:otherId', { params: { id, otherId } }),
      'Failed to compare the sessions',
    ),
}

export const useTelemetrySessions = (filter?: TelemetryFilter, { enabled = true } = {}) =>
  useQuery({
    queryKey: keys.list(filter ? JSON.stringify(filter) : 'all'),
    queryFn: () => telemetrySessionService.list(filter),
    enabled,
  })

export const useTelemetrySession = (id = '') =>
  useQuery({
    queryKey: keys.detail(id),
    queryFn: () => telemetrySessionService.get(id),
    enabled: id !== '',
  })

/** Days are written like "2026-06-14"; without `to`, only one day. */
export const useTelemetrySessionsByDateRange = (
  startDate: string | null,
  endDate: string | null = startDate,
) =>
  useQuery({
    queryKey: keys.byDateRange(startDate ?? '', endDate ?? startDate ?? ''),
    queryFn: () =>
      telemetrySessionService.list({
        startDate: startDate ?? undefined,
        endDate: endDate ?? startDate ?? undefined,
      }),
    enabled: startDate !== null,
  })

/** Avoids a second request when the parts of the page mount after it. */
const staleTime = 5_000

const cornerFacts = (id: string) => ({
  queryKey: keys.cornerFacts(id),
  queryFn: () => telemetrySessionService.getCornerFacts(id),
  staleTime,
})
const topIssues = (id: string, options: IssueOptions) => ({
  queryKey: keys.topIssues(id, options.baseline, options.topN, options.includeAll),
  queryFn: () => telemetrySessionService.getTopIssues(id, options),
  staleTime,
})
const sources = (id: string) => ({
  queryKey: keys.sources(id),
  queryFn: () => telemetrySessionService.getSources(id),
  staleTime,
})

export const useCornerFacts = (id: string) =>
  useQuery({ ...cornerFacts(id), refetchInterval: untilReady })

export const useTopIssues = (id: string, options: IssueOptions) =>
  useQuery({ ...topIssues(id, options), refetchInterval: untilReady })

export const useTelemetrySources = (id: string) => useQuery(sources(id))

/** Requests the data of the lower panels in parallel with the recording. */
export function usePartsAhead(id: string) {
  usePrefetchQuery(cornerFacts(id))
  usePrefetchQuery(topIssues(id, firstIssues))
  usePrefetchQuery(sources(id))
}

/** `video` is the name of the video file. */
export const useOverlayData = (sourceId = '', video?: string) =>
  useQuery({
    queryKey: keys.overlay(sourceId, video),
    queryFn: () => telemetrySessionService.getOverlay(sourceId, video),
    enabled: sourceId !== '' && video !== undefined,
    // measured data never changes; but the phone's own data is shifted when a camera file is added
    // later
    staleTime: sourceId.startsWith(ownDataPrefix) ? 0 : 'static',
  })

export const useAddTelemetrySource = () =>
  useMutation({ mutationFn: telemetrySessionService.addSource })

export const useSessionComparison = (id: string, otherId: string) =>
  useQuery({
    queryKey: keys.comparison(id, otherId),
    queryFn: () => telemetrySessionService.compare(id, otherId),
  })
