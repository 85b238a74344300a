import type { CorrelationFactor, CorrelationResult, CorrelationRow } from '@/contract/analytics'

/** The possible factors. Only the requested one is set. */
type Told = {
  airTemperature?: number | null
  tirePressureIn?: number | null
  tirePressureOut?: number | null
  setupId?: string | null
  setupName?: string | null
  frontTireId?: string | null
  frontTire?: string | null
  rearTireId?: string | null
  rearTire?: string | null
}

/** A session with its best lap in milliseconds. */
export type TimedSession = Told & { bestLap: number; isWet: 0 | 1 }

type Label = Pick<CorrelationRow, 'condition' | 'setupName' | 'tireName' | 'range' | 'bounds'>

/** Sessions with the same key form a group. Numeric keys are sorted by value, names by lap time. */
type Group = { key: string | number; label: Label }

const named = (id: Told['setupId'], name: Told['setupName'], label: Label): Group | undefined =>
  id && name ? { key: id, label } : undefined

/**
 * Calculates in thousandths, since 2.3 / 0.1 is slightly less than 23 in floating-point numbers.
 */
function ranged(value: Told['airTemperature'], step: number, digits: number): Group | undefined {
  if (typeof value !== 'number') return undefined
  const key = Math.floor(Math.round(value * 1000) / Math.round(step * 1000))
  const [from, to] = [key, key + 1].map((edge) => (edge * step).toFixed(digits))
  return { key, label: { range: `${from}-${to}`, bounds: [Number(from), Number(to)] } }
}

function frontPressure({ tirePressureIn, tirePressureOut }: TimedSession) {
  const given = [tirePressureIn, tirePressureOut].filter((bar) => typeof bar === 'number')
  return given.length > 0 ? given.reduce((sum, bar) => sum + bar, 0) / given.length : null
}

/** Returns undefined for sessions where the factor is unknown; these are ignored. */
const groupOf: Record<CorrelationFactor, (session: TimedSession) => Group | undefined> = {
  isWet: ({ isWet }) => ({ key: isWet, label: { condition: isWet ? 'Wet' : 'Dry' } }),
  setupId: ({ setupId, setupName }) =>
    named(setupId, setupName, { setupName: setupName ?? undefined }),
  frontTireId: ({ frontTireId, frontTire }) =>
    named(frontTireId, frontTire, { tireName: frontTire ?? undefined }),
  rearTireId: ({ rearTireId, rearTire }) =>
    named(rearTireId, rearTire, { tireName: rearTire ?? undefined }),
  airTemperature: ({ airTemperature }) => ranged(airTemperature, 5, 0),
  tirePressure: (session) => ranged(frontPressure(session), 0.1, 1),
}

export const isFactor = (name: string): name is CorrelationFactor => Object.hasOwn(groupOf, name)

/** The average best lap for each value of a factor, such as a temperature range or a tire. */
export function correlate(factor: string, sessions: TimedSession[]): CorrelationResult {
  if (!isFactor(factor)) return { message: 'Analysis for this factor is not available' }
  const groups = new Map<Group['key'], { label: Label; laps: number[] }>()
  for (const session of sessions) {
    const group = groupOf[factor](session)
    if (!group) continue
    const laps = groups.get(group.key)?.laps ?? []
    laps.push(session.bestLap)
    groups.set(group.key, { label: group.label, laps })
  }
  const rows = [...groups].map(([key, { label, laps }]) => ({
    key,
    row: {
      ...label,
      avgBestLap: laps.reduce((sum, lap) => sum + lap, 0) / laps.length,
      minBestLap: Math.min(...laps),
      sessionCount: laps.length,
    },
  }))
  return {
    factor,
    results: rows
      .toSorted((a, b) =>
        typeof a.key === 'number' && typeof b.key === 'number'
          ? a.key - b.key
          : a.row.avgBestLap - b.row.avgBestLap,
      )
      .map(({ row }) => row),
  }
}
