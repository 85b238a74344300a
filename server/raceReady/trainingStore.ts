import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import {
  type ExerciseOutcome,
  standardProfile,
  type TrainingPlan,
  type TrainingProfile,
} from '@/contract/raceReady'
import type { EventStore } from '../events/eventStore'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import { table } from '../lib/table'
import { trainingPhase } from './trainingPhase'
import { type PlanContext, planWeek } from './planner'
import { countsOf, trainingStats, weekOf } from './trainingStats'
import { trainingProfile } from './trainingFields'
import { texts } from './texts'

const profileColumns = trainingProfile.keyof().options
/** Lists are stored as JSON. */
type ProfileRow = {
  [Name in keyof TrainingProfile]: TrainingProfile[Name] extends unknown[]
    ? string
    : TrainingProfile[Name]
}
type PlanRow = Pick<TrainingPlan, 'id' | 'phase'> & { weekStart: string; days: string }

function toPlan({ id, phase, weekStart, days: stored }: PlanRow): TrainingPlan {
  const days: TrainingPlan['days'] = JSON.parse(stored)
  return { id, phase, weekStartDate: `${weekStart}T00:00:00.000Z`, ...countsOf(days), days }
}

const dayMs = 86_400_000

export type TrainingStore = ReturnType<typeof trainingStore>

/**
 * Training profiles and plans. They are private: mechanics have no access to those of their riders.
 */
export function trainingStore(database: Database, events: EventStore, clock: () => Date) {
  const profiles = table(database, 'trainingProfile', profileColumns)

  /**
   * The current day in the client's time zone, if it sends one that is possible somewhere on earth.
   * Otherwise the day in UTC.
   */
  function dayOf(sent?: string) {
    const now = clock().getTime()
    const isToday = sent && Math.abs(Date.parse(`${sent}T12:00Z`) - now) <= 1.5 * dayMs
    return isToday ? sent : new Date(now).toISOString().slice(0, 10)
  }
  const weekAt = (today?: string) => weekOf(dayOf(today))

  function profile(userId: string): TrainingProfile {
    const row = database
      .prepare<[string], ProfileRow>(
        `SELECT ${profileColumns.join()} FROM trainingProfile WHERE userId = ?`,
      )
      .get(userId)
    if (!row) return standardProfile
    const { equipment, excludedExercises } = row
    return {
      ...row,
      equipment: JSON.parse(equipment),
      excludedExercises: JSON.parse(excludedExercises),
    }
  }

  const plans = (userId: string, limit: number) =>
    database
      .prepare<[string, number], PlanRow>(
        `SELECT id, weekStart, phase, days FROM trainingPlan
         WHERE userId = ? ORDER BY weekStart DESC LIMIT ?`,
      )
      .all(userId, limit)
      .map(toPlan)

  /**
   * Reads two plans: the latest may be for next week, generated in a time zone where it had already
   * begun.
   */
  const currentPlan = (userId: string, today?: string) =>
    plans(userId, 2).find(({ weekStartDate }) => weekStartDate.startsWith(weekAt(today))) ?? null

  const lastTrack = database
    .prepare<[string], string>(
      `SELECT name FROM session JOIN track ON track.id = trackId
       WHERE session.ownerId = ? ORDER BY date DESC LIMIT 1`,
    )
    .pluck()

  const eventsOf = (userId: string) => events.list({ id: userId }, {})

  const phase = (userId: string, today?: string) => trainingPhase(eventsOf(userId), dayOf(today))

  /** The days of this week with an event. Monday is 0. */
  function eventDaysOf(userId: string, today?: string) {
    const monday = Date.parse(weekAt(today))
    const all = [0, 1, 2, 3, 4, 5, 6]
    return eventsOf(userId).flatMap(({ startDate, endDate }) =>
      all.filter((day) => {
        const date = new Date(monday + day * dayMs).toISOString().slice(0, 10)
        const [from = '', to = ''] = [startDate, endDate ?? startDate].map((moment) =>
          moment?.slice(0, 10),
        )
        return date >= from && date <= to
      }),
    )
  }

  /** What a plan for this week depends on, apart from the profile. */
  function planContext(userId: string, locale: string, today?: string): PlanContext {
    const now = phase(userId, today)
    return {
      phase: now.phase,
      eventDays: eventDaysOf(userId, today),
      today: (new Date(dayOf(today)).getUTCDay() + 6) % 7,
      track: now.event?.trackName ?? lastTrack.get(userId),
      locale,
      seed: Math.floor(clock().getTime() / 1000),
    }
  }

  return {
    profile,
    phase,
    planContext,
    currentPlan,
    plans,

    saveProfile(userId: string, next: TrainingProfile) {
      profiles.put({ userId }, next)
      return profile(userId)
    },

    /**
     * Replaces the plan of this week. `days`: a plan by a text model; by default it is computed.
     */
    generate(
      userId: string,
      locale: string,
      today?: string,
      days = planWeek(profile(userId), planContext(userId, locale, today)),
    ) {
      database
        .prepare(
          `INSERT INTO trainingPlan (id, userId, weekStart, phase, days) VALUES (?, ?, ?, ?, ?)
           ON CONFLICT (userId, weekStart)
             DO UPDATE SET id = excluded.id, phase = excluded.phase, days = excluded.days`,
        )
        .run(randomUUID(), userId, weekAt(today), phase(userId, today).phase, JSON.stringify(days))
      return currentPlan(userId, today)!
    },

    /** Marks an exercise as completed or skipped. Both indexes count from 0. */
    setOutcome: (
      userId: string,
      { planId, dayIndex, exerciseIndex }: Record<'planId' | 'dayIndex' | 'exerciseIndex', string>,
      { status, skipReason }: ExerciseOutcome,
    ) =>
      transaction(database, () => {
        const row = database
          .prepare<[string, string], PlanRow>(
            'SELECT id, weekStart, phase, days FROM trainingPlan WHERE id = ? AND userId = ?',
          )
          .get(planId, userId)
        const days = row ? toPlan(row).days : []
        const exercise = days[Number(dayIndex)]?.exercises[Number(exerciseIndex)]
        if (!exercise) throw new Refusal(404, texts.exerciseGone)
        const isSkipped = status === 'skipped'
        Object.assign(exercise, {
          completed: !isSkipped,
          skipped: isSkipped,
          skipReason: isSkipped ? skipReason : undefined,
        })
        database
          .prepare('UPDATE trainingPlan SET days = ? WHERE id = ?')
          .run(JSON.stringify(days), planId)
      }),

    /** The last ten years are enough for every streak. */
    stats: (userId: string, today?: string) => trainingStats(plans(userId, 520), weekAt(today)),
  }
}
