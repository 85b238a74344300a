/*
 * Defines the wizard's data and converts it from a stored race and back into the drafts that are
 * sent. Wet and drying lap times take a detour: they are stored within the strategy text, spread
 * over the rider rows on loading and gathered from them on saving. The position of a rider is
 * likewise taken from the list only when a draft is made.
 */
import { isoDateTime, dateTimeText } from '@/client/ui/formats/calendarDay'
import type {
  EnduranceRaceSummary,
  EnduranceRaceDraft,
  EnduranceRiderDraft,
} from '@/contract/enduranceRaces'
import {
  conditionTimesOf,
  fillStrategy,
  notesOf,
  storedStrategy,
  type StrategyConfig,
  strategyText,
} from '@/contract/strategyConfig'

/** A rider of the race. The order is that of the list. */
export type RiderRow = Omit<EnduranceRiderDraft, 'orderPosition'> & {
  wetLapTimeMs?: number
  dryingLapTimeMs?: number
}

/** The data collected by the wizard. */
export type EnduranceWizardData = {
  raceName: string
  trackId: string
  /** From the stored race, for a track that was archived since. */
  trackName?: string
  /** Start in local time, like "2026-06-14T10:20". */
  raceDate: string
  raceDurationMinutes: number
  trackLengthKm: number
  calendarEventId?: string | null
  riders: RiderRow[]
  strategy: StrategyConfig
}

export const newRace = (): EnduranceWizardData => ({
  raceName: '',
  trackId: '',
  raceDate: '',
  raceDurationMinutes: 720,
  trackLengthKm: 0,
  riders: [],
  strategy: fillStrategy({ optimization: {} }),
})

/** Converts a stored race to the data of the wizard, with all settings. */
export function raceToWizardData(race: EnduranceRaceSummary): EnduranceWizardData {
  // Later members win. The empty `optimization` is there for a stored strategy that has none, and
  // the notes are set last, so they replace those in the stored strategy.
  const strategy = fillStrategy({
    optimization: {},
    ...storedStrategy(race.strategyNotes),
    notes: notesOf(race.strategyNotes),
  })
  return {
    raceName: race.raceName,
    trackId: race.trackId,
    trackName: race.track?.name,
    raceDate: dateTimeText(race.raceDate),
    raceDurationMinutes: race.raceDurationMinutes,
    trackLengthKm: race.trackLengthKm,
    calendarEventId: race.calendarEventId,
    riders: race.riders.map((row) => {
      // A rider without stored times gets undefined for both laps.
      const { wetMs, dryingMs } = strategy.riderConditionTimes?.[row.riderId] ?? {}
      return { ...row, wetLapTimeMs: wetMs, dryingLapTimeMs: dryingMs }
    }),
    strategy,
  }
}

/**
 * `riderConditionTimes` comes after the spread, so the rider rows win over the times still held in
 * the strategy. A calendar event that is null or missing is left out of the draft.
 */
export const toRaceDraft = (data: EnduranceWizardData): EnduranceRaceDraft => ({
  raceName: data.raceName,
  trackId: data.trackId,
  raceDate: isoDateTime(data.raceDate),
  raceDurationMinutes: data.raceDurationMinutes,
  trackLengthKm: data.trackLengthKm,
  ...(data.calendarEventId && { calendarEventId: data.calendarEventId }),
  strategyNotes: strategyText({
    ...data.strategy,
    riderConditionTimes: conditionTimesOf(data.riders),
  }),
})

/**
 * Picks the members one by one, because rows from a stored race carry more than a draft may hold,
 * such as their id. `index` counts from 0 and positions from 1, so this can be passed directly to
 * `map` over the full list.
 */
export const toRiderDraft = (row: RiderRow, index: number): EnduranceRiderDraft => ({
  riderId: row.riderId,
  ...(row.motorcycleId && { motorcycleId: row.motorcycleId }),
  orderPosition: index + 1,
  ...(row.riderNumber && { riderNumber: row.riderNumber }),
  averageLapTimeMs: row.averageLapTimeMs,
  stintDurationMinutes: row.stintDurationMinutes,
  fuelConsumptionL100km: row.fuelConsumptionL100km,
})
