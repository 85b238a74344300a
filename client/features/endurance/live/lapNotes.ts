import { useState } from 'react'
import type { ActualStint } from '@/contract/enduranceRaces'

type SafetyCarPeriod = { startLap: number; endLap?: number }

/** What the pit wall counts by hand during a stint. It stays on this device. */
export type LapNotes = {
  raceId: string
  /** Its number may change, and its start be put right. */
  stint?: Pick<ActualStint, 'stintNumber' | 'riderId' | 'actualStartTime'>
  laps: number
  safetyCar: SafetyCarPeriod[]
}

export function safetyCarOf({ laps, safetyCar }: Pick<LapNotes, 'laps' | 'safetyCar'>) {
  const last = safetyCar.at(-1)
  const scLaps = safetyCar.reduce(
    (sum, { startLap, endLap = startLap }) => sum + Math.max(0, endLap - startLap),
    0,
  )
  return {
    outSinceLap: last && last.endLap === undefined ? last.startLap : undefined,
    scLaps,
    greenLaps: Math.max(0, laps - scLaps),
  }
}

/** Out or in, at the lap that stands in the counter. */
export function toggleSafetyCar({ laps, safetyCar }: Pick<LapNotes, 'laps' | 'safetyCar'>) {
  const last = safetyCar.at(-1)
  return last && last.endLap === undefined
    ? [...safetyCar.slice(0, -1), { ...last, endLap: laps }]
    : [...safetyCar, { startLap: laps }]
}

const storageKey = 'dovezido-pit-wall'

/** One race at a time is enough: whoever opens another one has left the first. */
function stored(): Partial<LapNotes> {
  try {
    const kept: unknown = JSON.parse(localStorage.getItem(storageKey) ?? '')
    return typeof kept === 'object' && kept ? kept : {}
  } catch {
    return {}
  }
}

/** The notes of a stint. They outlive a reload and a phone that went dark, and end with the stint. */
export function useLapNotes(raceId: string, stint: LapNotes['stint']) {
  const [kept, setKept] = useState(stored)
  const isSame =
    kept.stint?.actualStartTime === stint?.actualStartTime ||
    (kept.stint?.stintNumber === stint?.stintNumber && kept.stint?.riderId === stint?.riderId)
  const isOfStint = kept.raceId === raceId && isSame
  const { laps = 0, safetyCar = [] } = isOfStint ? kept : {}
  const notes: LapNotes = { raceId, stint, laps, safetyCar }

  function change(changes: Partial<Pick<LapNotes, 'laps' | 'safetyCar'>>) {
    const next = { ...notes, ...changes }
    setKept(next)
    try {
      localStorage.setItem(storageKey, JSON.stringify(next))
    } catch {
      // a full storage only costs the memory of it
    }
  }
  return { notes, change }
}
