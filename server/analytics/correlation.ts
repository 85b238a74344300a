import type { CorrelationFactor, CorrelationResult, CorrelationRow } from '@/contract/analytics'

/** What sessions say of a factor, where it is the one in question. */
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

/** A session with a best lap, in milliseconds. */
export type ComparedRide = Told & { bestLap: number; isWet: 0 | 1 }

type Label = Pick<CorrelationRow, 'condition' | 'setupName' | 'tireName' | 'range' | 'bounds'>

/** What puts a session into a group: groups follow one another by number, those with names by their laps. */
type Group = { key: string | number; label: Label }

const named = (id: Told['setupId'], name: Told['setupName'], label: Label): Group | undefined =>
  id && name ? { key: id, label } : undefined

/** Steps are counted in thousandths: 2.3 ÷ 0.1 would fall just short of 23. */
function ranged(value: Told['airTemperature'], step: number, digits: number): Group | undefined {
  if (typeof value !== 'number') return undefined
  const key = Math.floor(Math.round(value * 1000) / Math.round(step * 1000))
  const [from, to] = [key, key + 1].map((edge) => (edge * step).toFixed(digits))
  return { key, label: { range: `${from}-${to}`, bounds: [Number(from), Number(to)] } }
}

function frontPressure({ tirePressureIn, tirePressureOut }: ComparedRide) {
  const given = [tirePressureIn, tirePressureOut].filter((bar) => typeof bar === 'number')
  return given.length > 0 ? given.reduce((sum, bar) => sum + bar, 0) / given.length : null
}

/** Sessions of which the factor is not known are in no group. */
const groupOf: Record<CorrelationFactor, (ride: ComparedRide) => Group | undefined> = {
  isWet: ({ isWet }) => ({ key: isWet, label: { condition: isWet ? 'Wet' : 'Dry' } }),
  setupId: ({ setupId, setupName }) =>
    named(setupId, setupName, { setupName: setupName ?? undefined }),
  frontTireId: ({ frontTireId, frontTire }) =>
    named(frontTireId, frontTire, { tireName: frontTire ?? undefined }),
  rearTireId: ({ rearTireId, rearTire }) =>
    named(rearTireId, rearTire, { tireName: rearTire ?? undefined }),
  airTemperature: ({ airTemperature }) => ranged(airTemperature, 5, 0),
  tirePressure: (ride) => ranged(frontPressure(ride), 0.1, 1),
}

export const isFactor = (name: string): name is CorrelationFactor => Object.hasOwn(groupOf, name)

/** How quick the sessions were in each condition, on each tire, and so on. */
export function correlate(factor: string, rides: ComparedRide[]): CorrelationResult {
  if (!isFactor(factor)) return { message: 'Analysis for this factor is not available' }
  const groups = new Map<Group['key'], { label: Label; laps: number[] }>()
  for (const ride of rides) {
    const group = groupOf[factor](ride)
    if (!group) continue
    const laps = groups.get(group.key)?.laps ?? []
    laps.push(ride.bestLap)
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
