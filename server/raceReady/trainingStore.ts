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
import { trainingPhase } from './phase'
import { type Circumstances, planWeek } from './planner'
import { countsOf, trainingStats, weekOf } from './progress'
import { trainingProfile } from './trainingFields'
import { texts } from './texts'

const profileColumns = trainingProfile.keyof().options
/** Lists are kept as JSON. */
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

/** What a rider wants to train, and his plans. They are nobody else's business, not even his mechanic's. */
export function trainingStore(database: Database, events: EventStore, clock: () => Date) {
  const profiles = table(database, 'trainingProfile', profileColumns)

  /** What a client says, as far as it can be today anywhere; without it the day in Greenwich. */
  function dayOf(said?: string) {
    const now = clock().getTime()
    const isToday = said && Math.abs(Date.parse(`${said}T12:00Z`) - now) <= 1.5 * dayMs
    return isToday ? said : new Date(now).toISOString().slice(0, 10)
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

  /** The day before, another zone may have had a newer week already. */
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

  /** The days of this week that belong to an event, Monday being 0. */
  function riddenDays(userId: string, today?: string) {
    const monday = Date.parse(weekAt(today))
    const all = [0, 1, 2, 3, 4, 5, 6]
    return eventsOf(userId).flatMap(({ startDate, endDate }) =>
      all.filter((day) => {
        const date = new Date(monday + day * dayMs).toISOString().slice(0, 10)
        const [from = '', to = ''] = [startDate, endDate ?? startDate].map((at) => at?.slice(0, 10))
        return date >= from && date <= to
      }),
    )
  }

  /** What a plan for this week has to go by, besides what the rider wants. */
  function circumstances(userId: string, locale: string, today?: string): Circumstances {
    const now = phase(userId, today)
    return {
      phase: now.phase,
      ridden: riddenDays(userId, today),
      today: (new Date(dayOf(today)).getUTCDay() + 6) % 7,
      track: now.event?.trackName ?? lastTrack.get(userId),
      locale,
      turn: Math.floor(clock().getTime() / 1000),
    }
  }

  return {
    profile,
    phase,
    circumstances,
    currentPlan,
    plans,

    saveProfile(userId: string, next: TrainingProfile) {
      profiles.put({ userId }, next)
      return profile(userId)
    },

    /** A new plan for this week, in place of the one it had; computed where none is given. */
    generate(
      userId: string,
      locale: string,
      today?: string,
      days = planWeek(profile(userId), circumstances(userId, locale, today)),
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

    /** Says what became of one exercise; days and exercises count from 0. */
    settle: (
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

    /** Enough weeks for the longest streak that anybody will look at. */
    stats: (userId: string, today?: string) => trainingStats(plans(userId, 520), weekAt(today)),
  }
}
