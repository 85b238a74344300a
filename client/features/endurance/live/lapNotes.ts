import { useState } from 'react'
import type { ActualStint } from '@/contract/enduranceRaces'

type SafetyCarPeriod = { startLap: number; endLap?: number }

/** Laps and safety car phases counted by hand during a stint. Stored on this device only. */
export type LapNotes = {
  raceId: string
  /**
   * Identifies the stint. Its number or start may be corrected meanwhile, so all members are
   * compared.
   */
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

/** Starts or ends a safety car phase at the current number of laps. */
export function toggleSafetyCar({ laps, safetyCar }: Pick<LapNotes, 'laps' | 'safetyCar'>) {
  const last = safetyCar.at(-1)
  return last && last.endLap === undefined
    ? [...safetyCar.slice(0, -1), { ...last, endLap: laps }]
    : [...safetyCar, { startLap: laps }]
}

const storageKey = 'dovezido-pit-wall'

/** Only one race is stored: opening another one overwrites it. */
function stored(): Partial<LapNotes> {
  try {
    const kept: unknown = JSON.parse(localStorage.getItem(storageKey) ?? '')
    return typeof kept === 'object' && kept ? kept : {}
  } catch {
    return {}
  }
}

/** The notes of a stint, persisted in local storage until the stint ends. */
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
      // when the storage is full, the notes are lost on reload
    }
  }
  return { notes, change }
}
