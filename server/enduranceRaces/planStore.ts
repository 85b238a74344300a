/*
 * Stores race plans as a row in `stintPlan` with its stints and stops in two further tables, tied
 * to it by `planId`. A row without a name is the current plan of its race, and a row with a name
 * is a saved one; the two are otherwise alike. Saving and applying both copy the rows between
 * them, and applying also shifts the times to the present start of the race. Because the current
 * plan is found only by its missing name, the old one has to be dropped before a new one is
 * written.
 */
import type { Database } from 'better-sqlite3'
import type {
  EnduranceRaceSummary,
  PlannedPitStop,
  PlannedStint,
  SavedPlan,
} from '@/contract/enduranceRaces'
import type { StrategyConfig } from '@/contract/strategyConfig'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import { table } from '../lib/table'
import { deletedUser } from '../messages/participants'
import { rounded } from '../lib/numbers'
import type { RacePlan } from './planner'
import { texts } from './texts'

/**
 * A row as the query returns it: the rider's name is a plain column, and the durations are missing
 * because `toStint` works them out from the two times.
 */
type StintRow = Omit<PlannedStint, 'rider' | 'plannedDurationMinutes' | 'plannedDuration'> & {
  riderName: string
}
/**
 * The settings are still JSON text here, and the summary is not stored but counted from the rows
 * of the plan.
 */
type SavedRow = Omit<SavedPlan, 'summary' | 'settings'> & { settings: string }

/** The id is null after the rider's account was deleted. */
const riderColumns = `coalesce(riderId, '') AS riderId,
  coalesce((SELECT name FROM user WHERE id = riderId), '${deletedUser.name}') AS riderName`

const stintColumns = [
  'stintNumber',
  'riderId',
  'plannedStartTime',
  'plannedEndTime',
  'plannedLaps',
  'plannedFuelUsedLiters',
] as const
const stopColumns = [
  'pitStopNumber',
  'afterStintNumber',
  'plannedTime',
  'plannedDurationSeconds',
  'isRefueling',
  'isFrontTireChange',
  'isRearTireChange',
  'isBrakePadsChange',
] as const

const minutesBetween = (from: string, to: string) => (Date.parse(to) - Date.parse(from)) / 60_000

/**
 * Rounding also hides the extra millisecond that a time at midnight carries: 22:59:00 to
 * 00:00:00.001 is still 61 minutes.
 */
function toStint({ riderName, ...row }: StintRow): PlannedStint {
  const minutes = rounded(minutesBetween(row.plannedStartTime, row.plannedEndTime), 1)
  return {
    ...row,
    rider: { name: riderName },
    plannedDurationMinutes: minutes,
    plannedDuration: minutes,
  }
}

/**
 * SQLite has no booleans and returns 0 or 1, so the flags are turned back here.
 */
const toStop = (row: PlannedPitStop): PlannedPitStop => ({
  ...row,
  isRefueling: !!row.isRefueling,
  isFrontTireChange: !!row.isFrontTireChange,
  isRearTireChange: !!row.isRearTireChange,
  isBrakePadsChange: !!row.isBrakePadsChange,
})

/** Adds a millisecond at midnight UTC: exactly midnight would be shown as a day without a time. */
const momentAt = (ms: number) => new Date(ms % 86_400_000 ? ms : ms + 1).toISOString()

export type PlanStore = ReturnType<typeof planStore>

/** Race plans: the current plan of each race, and plans saved under a name. */
export function planStore(database: Database, clock: () => Date) {
  const plans = table(database, 'stintPlan', ['name', 'settings'])
  const stints = table(database, 'plannedStint', stintColumns)
  const stops = table(database, 'plannedPitStop', stopColumns)
  // Gives the bare id, or undefined for a race without a current plan. The two queries below then
  // match no row and the lists are empty.
  const followed = database
    .prepare<[string], string>('SELECT id FROM stintPlan WHERE raceId = ? AND name IS NULL')
    .pluck()
  const stintsIn = database.prepare<[string | undefined], StintRow>(
    `SELECT id, stintNumber, ${riderColumns}, plannedStartTime, plannedEndTime, plannedLaps,
       plannedFuelUsedLiters
     FROM plannedStint WHERE planId = ? ORDER BY stintNumber`,
  )
  const stopsIn = database.prepare<[string | undefined], PlannedPitStop>(
    `SELECT ${stopColumns.join()} FROM plannedPitStop WHERE planId = ? ORDER BY pitStopNumber`,
  )
  // The rowid settles the order of plans saved within the same millisecond.
  const saved = (raceId: string) =>
    database
      .prepare<[string], SavedRow>(
        `SELECT id, name, createdAt, settings FROM stintPlan
         WHERE raceId = ? AND name IS NOT NULL ORDER BY createdAt, rowid`,
      )
      .all(raceId)

  const stintsOf = (raceId: string) => stintsIn.all(followed.get(raceId)).map(toStint)
  const pitStopsOf = (raceId: string) => stopsIn.all(followed.get(raceId)).map(toStop)
  // Called without a name it makes a current plan, so `drop` has to run first or the race would
  // have two.
  const newPlan = (raceId: string, named = {}) =>
    plans.insert(named, { raceId, createdAt: clock().toISOString() })

  const drop = (raceId: string) =>
    database.prepare('DELETE FROM stintPlan WHERE raceId = ? AND name IS NULL').run(raceId)

  /** Copies the rows, so that changes of one plan do not affect the other. */
  function copy(from: string, to: string, laterMs = 0) {
    const ours = { planId: to }
    // A time that already carries the midnight millisecond is no longer exactly midnight, so
    // copies of copies do not gather more of them.
    const at = (time: string) => momentAt(Date.parse(time) + laterMs)
    for (const stint of stintsIn.all(from)) {
      const plannedStartTime = at(stint.plannedStartTime)
      const plannedEndTime = at(stint.plannedEndTime)
      // The query shows a deleted rider as an empty id; in the table it has to be null again.
      const riderId = stint.riderId || null
      stints.insert({ ...stint, riderId, plannedStartTime, plannedEndTime }, ours)
    }
    for (const stop of stopsIn.all(from))
      stops.insert({ ...stop, plannedTime: at(stop.plannedTime) }, ours)
  }

  function find(raceId: string, id: string) {
    // Looks among the named plans of this race only, so the id of its current plan or of another
    // race's plan is refused as not found.
    const plan = saved(raceId).find((one) => one.id === id)
    if (!plan) throw new Refusal(404, texts.planNotFound)
    return { ...plan, settings: JSON.parse(plan.settings) as StrategyConfig } // written by `save`
  }

  function toSaved({ id, name, createdAt, settings }: SavedRow): SavedPlan {
    const [ridden, stopped] = [stintsIn.all(id), stopsIn.all(id)]
    // Stops of 190 and 210 s make 400 s, which the summary gives as 6.67 minutes.
    const seconds = stopped.reduce((sum, stop) => sum + stop.plannedDurationSeconds, 0)
    return {
      id,
      name,
      createdAt,
      summary: {
        estimatedStints: ridden.length,
        estimatedPitStops: stopped.length,
        estimatedLaps: ridden.reduce((sum, { plannedLaps }) => sum + plannedLaps, 0),
        totalPitTimeMinutes: rounded(seconds / 60, 2),
      },
      settings: JSON.parse(settings),
    }
  }

  function write(raceId: string, plan: RacePlan, startsAt: number) {
    const planId = newPlan(raceId)
    // The planner counts from 0, so the start of the race is added: 3 790 000 ms after 10:00:00 is
    // 11:03:10. Its milliseconds may have a fraction, hence the rounding.
    const at = (ms: number) => momentAt(startsAt + Math.round(ms))
    for (const [index, { riderId, startMs, endMs, laps, liters }] of plan.stints.entries())
      stints.insert(
        {
          stintNumber: index + 1,
          riderId,
          plannedStartTime: at(startMs),
          plannedEndTime: at(endMs),
          plannedLaps: laps,
          plannedFuelUsedLiters: rounded(liters, 2),
        },
        { planId },
      )
    for (const [index, { startMs, ...stop }] of plan.pitStops.entries())
      stops.insert({ ...stop, pitStopNumber: index + 1, plannedTime: at(startMs) }, { planId })
  }

  return {
    stintsOf,
    pitStopsOf,
    drop,

    replace: (raceId: string, plan: RacePlan, startsAt: number) =>
      transaction(database, () => {
        // The order matters: `drop` deletes every unnamed plan of the race and would take the new
        // one too.
        drop(raceId)
        write(raceId, plan, startsAt)
      }),

    saved: (raceId: string) => saved(raceId).map(toSaved),

    /** Saves a copy of the current plan. */
    save: (raceId: string, name: string, settings: StrategyConfig) =>
      transaction(database, () => {
        const id = newPlan(raceId, { name, settings })
        // The new row has a name, so `followed` still finds the current plan. There must be one,
        // as the assertion takes for granted.
        copy(followed.get(raceId)!, id)
        return toSaved(saved(raceId).find((one) => one.id === id)!)
      }),

    /**
     * Makes a saved plan the current one and returns its settings. Refused if one of its riders is no
     * longer in the race, or if the race has another length; the start may have moved.
     */
    apply: (race: EnduranceRaceSummary, id: string) =>
      transaction(database, () => {
        const { settings } = find(race.id, id)
        const ridden = stintsIn.all(id)
        // A rider whose account was deleted has an empty id here and so counts as missing too.
        const missing = ridden.find((stint) =>
          race.riders.every(({ riderId }) => riderId !== stint.riderId),
        )
        if (missing) throw new Refusal(409, texts.ridesNoLonger(missing.riderName))
        // A plan without stints has no start of its own; it then starts with the race and lasts 0
        // minutes.
        const start = ridden[0]?.plannedStartTime ?? race.raceDate
        const minutes = minutesBetween(start, ridden.at(-1)?.plannedEndTime ?? start)
        // The minute of tolerance covers small differences such as the midnight millisecond. A
        // plan of 180 minutes for a race of 240 is refused.
        if (Math.abs(minutes - race.raceDurationMinutes) > 1)
          throw new Refusal(409, texts.planOfOtherLength)
        // Comes after all checks, so a refused plan leaves the current one in place, and before
        // `newPlan`, whose row is unnamed as well.
        drop(race.id)
        // A plan that starts at 10:00 for a race now starting at 12:30 has all its times moved by
        // two and a half hours.
        copy(id, newPlan(race.id), Date.parse(race.raceDate) - Date.parse(start))
        return settings
      }),

    remove(raceId: string, id: string) {
      // Run only for its refusal, since the deletion itself goes by the id alone and does not look
      // at the race.
      find(raceId, id)
      database.prepare('DELETE FROM stintPlan WHERE id = ?').run(id)
    },
  }
}
