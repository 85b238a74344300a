import { z } from 'zod'
import { issueBaselines, type TelemetryApi, type TelemetrySourcesApi } from '@/contract/telemetry'
import type { Owner } from '../lib/access'
import { beside } from '../lib/beside'
import { Refusal } from '../lib/refusal'
import { type Handlers, ok } from '../lib/routes'
import { sharedTexts } from '../lib/sharedTexts'
import { leastLaps } from './rideAnalysis'
import type { SourceStore } from './sourceStore'
import { telemetryDraft } from './telemetryFields'
import type { TelemetryStore } from './telemetryStore'
import { texts } from './texts'

/** An hour and a half of a phone that measures twenty-five times a second. */
const uploadLimit = 48 * 1024 * 1024

/** An hour of a camera that feels its own movement two hundred times a second. */
const sourceLimit = 128 * 1024 * 1024

const day = z.iso.date().optional()
const filter = z.object({
  trackId: z.string().optional(),
  startDate: day,
  endDate: day,
  limit: z.coerce.number().int().min(0).optional(),
})
const issueOptions = z.object({
  baseline: z.enum(issueBaselines).default('per_corner_best'),
  topN: z.coerce.number().int().min(1).default(3),
  includeAll: z.enum(['true', 'false']).default('false'),
})

/** What the address asks for; what is left empty is not asked. */
function read<Output>(schema: z.ZodType<Output>, query: Record<string, string | undefined>) {
  const given = Object.fromEntries(Object.entries(query).filter(([, value]) => value))
  const { data, error } = schema.safeParse(given)
  if (error) throw new Refusal(400, sharedTexts.unknownValue(error.issues[0]!.path.join()))
  return data
}

export const sourceRoutes = (sources: SourceStore): Handlers<TelemetrySourcesApi> => ({
  'GET /telemetry/sources/:id/full-channel/gps': {
    run: ({ rider, params }) => sources.channel(rider, params.id, 'gps'),
  },
  'GET /telemetry/sources/:id/full-channel/imu': {
    run: ({ rider, params }) => sources.forces(rider, params.id),
  },
  'GET /telemetry/sources/:id/full-channel/markers': {
    run: ({ rider, params }) => sources.channel(rider, params.id, 'markers'),
  },
})

export const telemetryRoutes = (
  recordings: TelemetryStore,
  sources: SourceStore,
): Handlers<TelemetryApi> => ({
  'GET /telemetry/sessions': {
    run: ({ rider, query }) => ok(recordings.longList(rider, read(filter, query))),
  },
  'POST /telemetry/sessions': {
    isLarge: true,
    bodyLimit: uploadLimit,
    run: async ({ rider, user, body }) => ok(await recordings.add(rider, user.id, body)),
  },
  'GET /telemetry/sessions/:id': {
    run: ({ rider, params, query }) =>
      recordings.whole(rider, params.id, query.trajectory === 'changes'),
  },
  'PATCH /telemetry/sessions/:id': {
    body: telemetryDraft.partial(),
    run: ({ rider, params, body }) => ok(recordings.change(rider, params.id, body)),
  },
  'DELETE /telemetry/sessions/:id': {
    run({ rider, params }) {
      recordings.delete(rider, params.id)
      return { success: true }
    },
  },
  'GET /telemetry/sessions/:id/laps': {
    run: async ({ rider, params }) =>
      ok(await beside('readLaps', recordings.ride(rider, params.id))),
  },
  'GET /telemetry/sessions/:id/corner-facts': {
    run: async ({ rider, params }) =>
      ok(await beside('readCornerFacts', recordings.timedRide(rider, params.id))),
  },
  'GET /telemetry/sessions/:id/top-issues': {
    async run({ rider, params, query }) {
      const { baseline, topN, includeAll } = read(issueOptions, query)
      const ride = recordings.timedRide(rider, params.id)
      const sampleSize = ride.laps.filter(({ isValid }) => isValid).length
      if (sampleSize < leastLaps) throw new Refusal(422, texts.tooFewLaps, { sampleSize })
      const issues = await beside('readIssues', { stored: ride, baseline })
      return {
        success: true,
        issues: includeAll === 'true' ? issues : issues.slice(0, topN),
        baseline,
        totalCorners: ride.apexes.length,
        sampleSize,
        includeAll: includeAll === 'true',
      }
    },
  },
  'POST /telemetry/sessions/:id/sources': {
    isLarge: true,
    bodyLimit: sourceLimit,
    run: async ({ rider, params, body }) => ({
      success: true,
      source: await sources.add(rider, params.id, body),
    }),
  },
  'GET /telemetry/sessions/:id/sources': {
    run: ({ rider, params }) => ({ success: true, sources: sources.list(rider, params.id) }),
  },
  'GET /telemetry/sessions/:id/overlay-data': {
    run: ({ rider, params, query }) => sources.overlay(rider, params.id, query.video),
  },
  'GET /telemetry/sessions/:id/compare/:otherId': {
    run: async ({ rider, params }) =>
      ok(await compare(recordings, rider, [params.id, params.otherId])),
  },
  'GET /telemetry/tracks/:id/corner-suggestions': {
    names: 'tracks',
    run: ({ rider, params }) => ok({ suggestions: recordings.suggestions(rider, params.id) }),
  },
})

async function compare(recordings: TelemetryStore, rider: Owner, ids: [string, string]) {
  const [one, other] = ids.map((id) => recordings.get(rider, id)) as [Session, Session] // two ids
  if (!one.trackId || one.trackId !== other.trackId) throw new Refusal(400, texts.onlySameTrack)
  const [first, second] = [recordings.ride(rider, one.id), recordings.ride(rider, other.id)]
  const { corners, sectors } = await beside('compareRides', [
    { stored: first, bestLapNumber: one.bestLapNumber },
    { stored: second, bestLapNumber: other.bestLapNumber },
  ])
  const [times, otherTimes] = sectors
  const byTime = corners.toSorted((a, b) => a.cornerTimeDeltaMs - b.cornerTimeDeltaMs)
  return {
    sessionA: comparedFacts(one),
    sessionB: comparedFacts(other),
    totalDeltaMs:
      one.bestLapTimeMs === null || other.bestLapTimeMs === null
        ? null
        : other.bestLapTimeMs - one.bestLapTimeMs,
    warnings: warningsOf(one, other, first.geometrySource === 'auto_detected_fallback'),
    sectorDeltas: times.flatMap((time, index) => {
      const otherTime = otherTimes[index]
      return time && otherTime ? [{ sectorNum: index + 1, deltaMs: otherTime - time }] : []
    }),
    topGains: byTime.filter(({ cornerTimeDeltaMs }) => cornerTimeDeltaMs < 0).slice(0, 3),
    topLosses: byTime
      .filter(({ cornerTimeDeltaMs }) => cornerTimeDeltaMs > 0)
      .toReversed()
      .slice(0, 3),
    cornerDeltas: corners.toSorted((a, b) => a.cornerNum - b.cornerNum),
  }
}

type Session = ReturnType<TelemetryStore['get']>

const comparedFacts = ({ date, bestLapTimeMs, bestLapNumber }: Session) => ({
  date,
  bestLapTimeMs,
  bestLapNumber,
})

/** What makes two rides unequal before anybody brakes. */
const warningsOf = (one: Session, other: Session, isDetected: boolean) => [
  ...(one.isWet === other.isWet ? [] : ['One session was wet, the other dry']),
  ...(one.motorcycle?.id === other.motorcycle?.id ? [] : ['Ridden on different motorcycles']),
  ...(isDetected ? ['Corners were detected automatically'] : []),
  ...([one, other].some(({ gps3dFixPercent }) => gps3dFixPercent !== null && gps3dFixPercent < 80)
    ? ['Poor GPS quality in at least one session']
    : []),
]
