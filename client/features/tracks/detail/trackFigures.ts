import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import type { Session, SessionType } from '@/contract/sessions'

/** The best laps of the sessions that have one; 0 is none. */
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

/** What a rider has done at a track of this length in metres. Speeds are averaged, not lap times. */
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

type Ride = Pick<Session, 'type' | 'bestLapTime' | 'numberOfLaps' | 'isWet' | 'setupId'> & {
  setup: { name: string } | null
}

export type SessionFigures = ReturnType<typeof sessionFigures>

export function sessionFigures(sessions: Ride[]) {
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

/** The sheet with the quickest lap; of equals the one met first. */
function bestSetup(sessions: Ride[]) {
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

/** How many sessions of each kind, in the order in which the kinds come up. */
function typeCounts(sessions: Ride[]) {
  const counts = new Map<SessionType, number>()
  for (const { type } of sessions) counts.set(type, (counts.get(type) ?? 0) + 1)
  return [...counts].map(([type, count]) => ({ type, count }))
}

/** What rain costs; there are riders who are quicker in it. */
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
