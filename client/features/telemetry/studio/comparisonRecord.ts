import { z } from 'zod'
import { clockText } from '@/contract/clockText'

/** Rider A is on the left, rider B on the right. */
export type Side = 'a' | 'b'
export const otherOf = (side: Side): Side => (side === 'a' ? 'b' : 'a')
export type Both<Value> = Record<Side, Value>

/** Positions in both videos, in seconds, that show the same point on the track. */
const syncPoint = z.object({ tA: z.number(), tB: z.number() })
export type SyncPoint = z.infer<typeof syncPoint>

const sector = z.object({
  n: z.number(),
  name: z.string(),
  /** Time difference in seconds. */
  delta: z.number(),
  /** The faster rider. */
  faster: z.enum(['a', 'b']),
  tA: z.number(),
  tB: z.number(),
})
export type MarkedSector = z.infer<typeof sector>

/** Format in local storage and in exported files. */
const record = z.object({
  videoNameA: z.string().default(''),
  videoNameB: z.string().default(''),
  videoSizeA: z.number().default(0),
  videoSizeB: z.number().default(0),
  nameA: z.string().default('RIDER A'),
  nameB: z.string().default('RIDER B'),
  syncPoint: syncPoint.nullable(),
  sectors: z.array(sector),
  /** Manual offset of each video, in seconds. */
  offA: z.number(),
  offB: z.number(),
  savedAt: z.string().default(''),
})
export type ComparisonRecord = z.infer<typeof record>

export type VideoFile = { name: string; size: number }

const holdsWork = ({ syncPoint: sync, sectors }: ComparisonRecord) =>
  sync !== null || sectors.length > 0

/** Parses an exported file; undefined if invalid. */
export function readComparison(text: string) {
  try {
    const { data } = record.safeParse(JSON.parse(text))
    return data && holdsWork(data) ? data : undefined
  } catch {
    return undefined
  }
}

const swapped = (stored: ComparisonRecord): ComparisonRecord => ({
  ...stored,
  videoNameA: stored.videoNameB,
  videoNameB: stored.videoNameA,
  videoSizeA: stored.videoSizeB,
  videoSizeB: stored.videoSizeA,
  nameA: stored.nameB,
  nameB: stored.nameA,
  offA: stored.offB,
  offB: stored.offA,
  syncPoint: stored.syncPoint && { tA: stored.syncPoint.tB, tB: stored.syncPoint.tA },
  sectors: stored.sectors.map(({ tA, tB, faster, ...rest }) => ({
    ...rest,
    faster: otherOf(faster),
    tA: tB,
    tB: tA,
  })),
})

/** Swaps the sides of a stored comparison, if the videos were loaded the other way round. */
export function turnedTo(stored: ComparisonRecord, files: Partial<Both<VideoFile>>) {
  const is = (file: VideoFile | undefined, name: string, size: number) =>
    file?.name === name && file.size === size
  const isTurned =
    is(files.b, stored.videoNameA, stored.videoSizeA) &&
    !is(files.a, stored.videoNameA, stored.videoSizeA)
  return isTurned ? swapped(stored) : stored
}

/** Storage key for two files, regardless of their sides. */
export const pairKey = ({ a, b }: Both<VideoFile>) =>
  [a, b]
    .toSorted((one, other) => one.name.localeCompare(other.name))
    .map(({ name, size }) => `${name}:${size}`)
    .join('|')

const storeKey = 'dovezido-onboard-sessions'
const mostKept = 20

type Store = Record<string, ComparisonRecord>

function readStore(): Store {
  try {
    const stored: unknown = JSON.parse(localStorage.getItem(storeKey) ?? '{}')
    return z.record(z.string(), record).catch({}).parse(stored)
  } catch {
    return {}
  }
}

function writeStore(store: Store) {
  const latest = Object.entries(store)
    .sort(([, one], [, other]) => other.savedAt.localeCompare(one.savedAt))
    .slice(0, mostKept)
  try {
    localStorage.setItem(storeKey, JSON.stringify(Object.fromEntries(latest)))
  } catch {
    // when the storage is full, the comparison can still be exported to a file
  }
}

/** Comparisons in local storage; only the latest twenty are kept. */
export const keptComparisons = {
  find(files: Both<VideoFile>) {
    const stored = readStore()[pairKey(files)]
    return stored && holdsWork(stored) ? stored : undefined
  },
  keep: (files: Both<VideoFile>, stored: ComparisonRecord) =>
    writeStore({ ...readStore(), [pairKey(files)]: stored }),
  forget(files: Both<VideoFile>) {
    const { [pairKey(files)]: _forgotten, ...rest } = readStore()
    writeStore(rest)
  },
}

/** "my_lap-2024.mp4" gives "MY LAP 2024". */
export const riderNameOf = (fileName: string) =>
  fileName
    .replace(/\.[^.]*$/, '')
    .replace(/[_-]/g, ' ')
    .slice(0, 15)
    .toUpperCase()

/** The difference for rider A; negative if A was faster. */
export const signedDelta = ({ delta, faster }: Pick<MarkedSector, 'delta' | 'faster'>) =>
  faster === 'a' ? -delta : delta

export const deltaText = (delta: number) => `${delta < 0 ? '-' : '+'}${Math.abs(delta).toFixed(3)}s`

export const deltaColour = (delta: number) =>
  Math.abs(delta) < 0.01 ? 'text.secondary' : delta < 0 ? 'success.main' : 'error.main'

/** "01:23.456" */
export function positionText(seconds: number | undefined, digits = 3) {
  if (seconds === undefined || Number.isNaN(seconds)) return digits ? '00:00.000' : '00:00'
  const text = clockText(Math.round(Math.abs(seconds) * 1000), digits)
  return text.padStart(digits ? '00:00.'.length + digits : '00:00'.length, '0')
}
