import { momentOf, momentText } from '@/client/ui/formats/calendarDay'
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

/** A rider of the race; his place in the rotation is that in the list. */
export type RiderRow = Omit<EnduranceRiderDraft, 'orderPosition'> & {
  wetLapTimeMs?: number
  dryingLapTimeMs?: number
}

/** What the steps of the wizard fill in. */
export type EnduranceWizardData = {
  raceName: string
  trackId: string
  /** Of a stored race: its track may have been archived since. */
  trackName?: string
  /** The start on the reader's clock, like "2026-06-14T10:20". */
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

/** A stored race as the wizard shows it, every setting included. */
export function raceToWizardData(race: EnduranceRaceSummary): EnduranceWizardData {
  const strategy = fillStrategy({
    optimization: {},
    ...storedStrategy(race.strategyNotes),
    notes: notesOf(race.strategyNotes),
  })
  return {
    raceName: race.raceName,
    trackId: race.trackId,
    trackName: race.track?.name,
    raceDate: momentText(race.raceDate),
    raceDurationMinutes: race.raceDurationMinutes,
    trackLengthKm: race.trackLengthKm,
    calendarEventId: race.calendarEventId,
    riders: race.riders.map((row) => {
      const { wetMs, dryingMs } = strategy.riderConditionTimes?.[row.riderId] ?? {}
      return { ...row, wetLapTimeMs: wetMs, dryingLapTimeMs: dryingMs }
    }),
    strategy,
  }
}

export const toRaceDraft = (data: EnduranceWizardData): EnduranceRaceDraft => ({
  raceName: data.raceName,
  trackId: data.trackId,
  raceDate: momentOf(data.raceDate),
  raceDurationMinutes: data.raceDurationMinutes,
  trackLengthKm: data.trackLengthKm,
  ...(data.calendarEventId && { calendarEventId: data.calendarEventId }),
  strategyNotes: strategyText({
    ...data.strategy,
    riderConditionTimes: conditionTimesOf(data.riders),
  }),
})

export const toRiderDraft = (row: RiderRow, index: number): EnduranceRiderDraft => ({
  riderId: row.riderId,
  ...(row.motorcycleId && { motorcycleId: row.motorcycleId }),
  orderPosition: index + 1,
  ...(row.riderNumber && { riderNumber: row.riderNumber }),
  averageLapTimeMs: row.averageLapTimeMs,
  stintDurationMinutes: row.stintDurationMinutes,
  fuelConsumptionL100km: row.fuelConsumptionL100km,
})
