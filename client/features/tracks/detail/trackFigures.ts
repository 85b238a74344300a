import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import type { Session, SessionType } from '@/contract/sessions'

/** Leaves out sessions without a best lap, which have 0 or null. */
const bestLaps = (sessions: Pick<Session, 'bestLapTime'>[]) =>
  sessions.flatMap(({ bestLapTime }) => bestLapTime || [])

const quickest = (laps: number[]) => (laps.length > 0 ? Math.min(...laps) : undefined)

const mean = (values: number[]) =>
  values.length > 0 ? values.reduce((sum, value) => sum + value, 0) / values.length : undefined

const roundedMean = (laps: number[]) => {
  const average = mean(laps)
  return average && Math.round(average)
}

type Visit = Pick<Session, 'day' | 'bestLapTime'>

/**
 * A rider's statistics at a track; `length` is in metres. The average speed is the mean of the
 * speeds, not computed from the mean lap time.
 */
export function trackStatistics(sessions: Visit[], length: number | null) {
  const laps = bestLaps(sessions)
  return {
    bestLap: quickest(laps),
    averageLap: roundedMean(laps),
    speedKmh: length ? mean(laps.map((lap) => (3600 * length) / lap)) : undefined,
    sessionCount: sessions.length,
    lastVisit: sessions
      .map(({ day }) => day)
      .sort()
      .at(-1),
  }
}

type TrackSession = Pick<Session, 'type' | 'bestLapTime' | 'numberOfLaps' | 'isWet' | 'setupId'> & {
  setup: { name: string } | null
}

export type SessionFigures = ReturnType<typeof sessionFigures>

export function sessionFigures(sessions: TrackSession[]) {
  const laps = bestLaps(sessions)
  return {
    bestLap: quickest(laps),
    averageLap: roundedMean(laps),
    sessionCount: sessions.length,
    lapCount: sessions.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0),
    dryBest: quickest(bestLaps(sessions.filter(({ isWet }) => !isWet))),
    wetBest: quickest(bestLaps(sessions.filter(({ isWet }) => isWet))),
    bestSetup: bestSetup(sessions),
    typeCounts: typeCounts(sessions),
  }
}

type SetupFigures = { name: string; bestLap: number; sessionCount: number }

/** The setup with the fastest lap; of equal ones the first. */
function bestSetup(sessions: TrackSession[]) {
  const setups = new Map<string, SetupFigures>()
  for (const { setupId, setup, bestLapTime } of sessions) {
    if (!setupId || !setup?.name || !bestLapTime) continue
    const { name, bestLap, sessionCount } = setups.get(setupId) ?? {
      name: setup.name,
      bestLap: Infinity,
      sessionCount: 0,
    }
    setups.set(setupId, {
      name,
      bestLap: Math.min(bestLap, bestLapTime),
      sessionCount: sessionCount + 1,
    })
  }
  const [first, ...others] = setups.values()
  return others.reduce((best, next) => (best && next.bestLap < best.bestLap ? next : best), first)
}

/** Number of sessions by type, in order of first occurrence. */
function typeCounts(sessions: TrackSession[]) {
  const counts = new Map<SessionType, number>()
  for (const { type } of sessions) counts.set(type, (counts.get(type) ?? 0) + 1)
  return [...counts].map(([type, count]) => ({ type, count }))
}

/** Difference between wet and dry lap times; negative if the rider is faster in the wet. */
export function wetDifference(
  dryBest: number | undefined,
  wetBest: number | undefined,
  locale: string,
) {
  if (!dryBest || !wetBest) return
  const loss = wetBest - dryBest
  return {
    text: `${loss < 0 ? '-' : '+'}${formatLapTime(Math.abs(loss), locale)}`,
    isSlower: loss > 0,
  }
}
