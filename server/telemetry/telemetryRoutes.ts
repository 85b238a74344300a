/*
 * Connects the telemetry URLs to the recording store and the source store, and hands calculations
 * over whole recordings to worker threads. The session list and the top issues parse their query
 * with `read`, which turns a bad value into a 400 before a store is touched. Uploads of recordings
 * and of camera data share one limiter and save their result through the `write` callback. A
 * comparison loads two recordings of one track, has a worker calculate corners and sectors, and
 * shapes the answer from its result.
 */
import { z } from 'zod'
import {
  issueBaselines,
  lapsThatCount,
  type TelemetryApi,
  type TelemetrySourcesApi,
} from '@/contract/telemetry'
import type { Owner } from '../lib/access'
import { concurrencyLimit } from '../lib/concurrencyLimit'
import { runInWorker } from '../lib/workerPool'
import { Refusal } from '../lib/refusal'
import { type Handlers, ok } from '../lib/routes'
import { sharedTexts } from '../lib/sharedTexts'
import { leastLaps } from './recordingAnalysis'
import type { SourceStore } from './sourceStore'
import { telemetryDraft } from './telemetryFields'
import type { TelemetryStore } from './telemetryStore'
import { texts } from './texts'

/** Enough for an hour and a half at 25 samples a second. */
const uploadLimit = 48 * 1024 * 1024

/** Enough for an hour of camera data at 200 samples a second. */
const sourceLimit = 128 * 1024 * 1024

/**
 * Concurrency limit for all uploads together: one is written while the next is parsed. Others wait
 * as files on the disk.
 */
const fewAtOnce = concurrencyLimit(2)

const day = z.iso.date().optional()
const filter = z.object({
  trackId: z.string().optional(),
  startDate: day,
  endDate: day,
  limit: z.coerce.number().int().min(0).optional(),
})
/**
 * `includeAll` is an enum of two words because coercing to a boolean would turn the text "false"
 * into true. Without parameters the answer holds the three top issues.
 */
const issueOptions = z.object({
  baseline: z.enum(issueBaselines).default('per_corner_best'),
  topN: z.coerce.number().int().min(1).default(3),
  includeAll: z.enum(['true', 'false']).default('false'),
})

/** Parses the query; empty parameters are ignored. */
function read<Output>(schema: z.ZodType<Output>, query: Record<string, string | undefined>) {
  // Dropping empty values must happen before the coercion: `limit=` would otherwise become the
  // number 0 and yield an empty list. The text "0" is not empty and stays.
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
    // The size of the new recording is not known here, so this finds only a quota that is already
    // used up. `add` checks again with the compressed size.
    precheck: ({ rider }) => recordings.checkQuota(rider),
    run: ({ rider, user, body, write }) =>
      fewAtOnce(user.id, () =>
        recordings.add({ owner: rider, authorId: user.id, json: body }, (add) =>
          write(() => ok(add())),
        ),
      ),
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
    // Uses `recording`, so the laps can be read even while a recalculation is queued. Corner facts
    // and top issues use `timedRecording`, which refuses in that time.
    run: async ({ rider, params }) =>
      ok(await runInWorker('readLaps', recordings.recording(rider, params.id))),
  },
  'GET /telemetry/sessions/:id/corner-facts': {
    run: async ({ rider, params }) =>
      ok(await runInWorker('readCornerFacts', recordings.timedRecording(rider, params.id))),
  },
  'GET /telemetry/sessions/:id/top-issues': {
    async run({ rider, params, query }) {
      const { baseline, topN, includeAll } = read(issueOptions, query)
      const recording = recordings.timedRecording(rider, params.id)
      // Counted before the worker starts, so a recording with too few laps costs no analysis. The
      // refusal carries the number found.
      const sampleSize = lapsThatCount(recording.laps).length
      if (sampleSize < leastLaps) throw new Refusal(422, texts.tooFewLaps, { sampleSize })
      const issues = await runInWorker('readIssues', { stored: recording, baseline })
      return {
        success: true,
        issues: includeAll === 'true' ? issues : issues.slice(0, topN),
        baseline,
        totalCorners: recording.apexes.length,
        sampleSize,
        includeAll: includeAll === 'true',
      }
    },
  },
  'POST /telemetry/sessions/:id/sources': {
    isLarge: true,
    bodyLimit: sourceLimit,
    precheck: ({ rider }) => recordings.checkQuota(rider),
    run: ({ rider, user, params, body, write }) =>
      fewAtOnce(user.id, () =>
        sources.add({ owner: rider, sessionId: params.id, json: body }, (add) =>
          write(() => ({ success: true, source: add() })),
        ),
      ),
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

/**
 * Deltas are the second recording minus the first, so a negative value means that the second was
 * faster: best laps of 92,500 and 91,800 ms give -700. Without a best lap on either side the total
 * is null.
 */
async function compare(recordings: TelemetryStore, rider: Owner, ids: [string, string]) {
  const [one, other] = ids.map((id) => recordings.get(rider, id)) as [Session, Session] // the schema accepts exactly two ids
  // The first test is needed because two recordings without a track would otherwise pass as equal,
  // null with null.
  if (!one.trackId || one.trackId !== other.trackId) throw new Refusal(400, texts.onlySameTrack)
  // Nothing is awaited between reading the summaries and the traces, so no recalculation in this
  // process can come between a best lap number and its laps. Both share rider and track and thus
  // the geometry source, which is why checking the first for detected corners is enough.
  const [first, second] = [
    recordings.recording(rider, one.id),
    recordings.recording(rider, other.id),
  ]
  const { corners, sectors } = await runInWorker('compareRecordings', [
    { stored: first, bestLapNumber: one.bestLapNumber },
    { stored: second, bestLapNumber: other.bestLapNumber },
  ])
  const [times, otherTimes] = sectors
  // Ascending, so the biggest gain comes first. Deltas of 40, -120, 200 and -30 give the gains
  // -120 and -30; the losses are reversed to 200 and 40. A delta of 0 is in neither list.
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
      // A sector without a time in either recording is left out, but the others keep their
      // numbers: if the second is missing, 1 and 3 remain.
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

/** Differences in the conditions of two recordings that make a comparison less meaningful. */
const warningsOf = (one: Session, other: Session, isDetected: boolean) => [
  ...(one.isWet === other.isWet ? [] : ['One session was wet, the other dry']),
  ...(one.motorcycle?.id === other.motorcycle?.id ? [] : ['Ridden on different motorcycles']),
  ...(isDetected ? ['Corners were detected automatically'] : []),
  ...([one, other].some(({ gps3dFixPercent }) => gps3dFixPercent !== null && gps3dFixPercent < 80)
    ? ['Poor GPS quality in at least one session']
    : []),
]
