/*
 * Holds the rule-based planner, the training phases and the statistics to their rules. The planner
 * runs through many combinations of phase, days, duration and equipment, and the tests look for
 * properties that hold in all of them instead of comparing whole plans. Dates, weekdays and seeds
 * are passed in as arguments, so the results do not depend on the day of the run.
 */
import { expect, test } from 'vitest'
import type { TrainingPhaseName, TrainingProfile } from '@/contract/raceReady'
import { trainingPhase } from './trainingPhase'
import { planWeek } from './planner'
import { trainingStats, weekOf } from './trainingStats'

const profile: TrainingProfile = {
  raceType: 'sprint',
  equipment: ['gym', 'bicycle'],
  trainingDaysPerWeek: 4,
  sessionDurationMinutes: 45,
  excludedExercises: [],
  permanentNotes: null,
}
/**
 * Without `today` a plan begins on Monday, and the fixed seed makes it repeatable.
 */
const now = { phase: 'build' as const, eventDays: [], track: 'Brno', seed: 0 }
const namesOf = (changes: Partial<TrainingProfile>, seed = 0) =>
  planWeek({ ...profile, ...changes }, { ...now, seed })
    .flatMap(({ exercises }) => exercises.map(({ name }) => name))
    .join()

const phases: TrainingPhaseName[] = ['base', 'build', 'taper', 'race_week', 'recovery']

test.each(phases)(
  '%s: the plan has the wanted number of days, each within its time, whatever is excluded',
  (phase) => {
    for (const trainingDaysPerWeek of [2, 3, 4, 5, 6])
      for (const sessionDurationMinutes of [30, 45, 60, 90])
        for (const equipment of [['gym', 'pool'], ['home_only'], []] as const) {
          // Exclusions, sore parts and two event days come together here. With six days wanted and
          // five free of events, one training day has to fall on an event.
          const week = planWeek(
            {
              raceType: 'both',
              equipment: [...equipment],
              trainingDaysPerWeek,
              sessionDurationMinutes,
              excludedExercises: ['running', 'swimming', 'high_impact', 'pull_ups'],
              permanentNotes: 'knee hurts, shoulder too, and my back is sore',
            },
            { ...now, phase, eventDays: [5, 6], seed: trainingDaysPerWeek },
          )
          const active = week.filter(({ isRestDay }) => !isRestDay)
          expect([week.length, active.length]).toEqual([7, trainingDaysPerWeek])
          for (const { exercises } of active) {
            const minutes = exercises.reduce((sum, { duration = 0 }) => sum + duration, 0)
            // The warm-up is added only to a day that has other exercises, so one entry already
            // proves that the day was filled.
            expect(exercises.length).toBeGreaterThan(0)
            // The sum includes the warm-up, whose minutes the planner sets aside before it fills a
            // day.
            expect(minutes).toBeLessThanOrEqual(sessionDurationMinutes)
          }
        }
  },
)

test.each([
  ['never running due to knee', /run|squat|burpee/i],
  ['nigdy nie biegam', /run|sprints/i],
  ['keine Klimmzüge', /pull-up/i],
  ['me duele el hombro', /pull-up|press|push-up/i],
  ['dyskopatia', /squat|deadlift|burpee|run/i],
  ['cardiologist forbids high intensity', /run|squat|sprints|pull-up/i],
  ['gips bis februar', /run|squat|pull-up|push-up/i],
])('notes: "%s" excludes exercises', (permanentNotes, excluded) => {
  // One week shows just part of the pool. The seeds shift where the search begins, so that six
  // weeks together cover more of it.
  const all = (notes: string | null) =>
    [0, 3, 6, 9, 12, 15].map((seed) => namesOf({ permanentNotes: notes }, seed)).join()
  // The harmless note is the control: it shows that the excluded names do turn up otherwise.
  expect(all('prefer morning sessions')).toMatch(excluded)
  expect(all(permanentNotes)).not.toMatch(excluded)
})

test.each(phases)(
  '%s: a plan begins today, each day with a warm-up, and hard days never follow each other',
  (phase) => {
    for (const today of [0, 3, 6])
      for (const trainingDaysPerWeek of [2, 4, 6]) {
        const week = planWeek({ ...profile, trainingDaysPerWeek }, { ...now, phase, today })
        const hard = week.map(({ exercises }) =>
          exercises.some(({ category }) => category === 'strength' || category === 'hiit'),
        )
        expect(week.slice(0, today).every(({ isRestDay }) => isRestDay)).toBe(true)
        // After Sunday `hard[7]` is undefined, so the step into the next week is not checked.
        expect(hard.some((isHard, day) => isHard && hard[day + 1])).toBe(false)
        for (const { isRestDay, exercises } of week)
          expect(exercises[0]?.name).toBe(isRestDay ? undefined : 'Warm-up')
        // Two days wanted on a Sunday give 2 * 1 / 7, which rounds to 0; the planner raises it to
        // one day.
        expect(week.some(({ isRestDay }) => !isRestDay)).toBe(true)
      }
  },
)

test.each(['bad knee', 'lower back pain', 'broken wrist', 'sore shoulder'])(
  'with a %s each training day still has enough exercises',
  (permanentNotes) => {
    const week = planWeek({ ...profile, equipment: ['home_only'], permanentNotes }, now)
    // The session lasts 45 minutes, so more than 30 must be filled, warm-up included. Other easy
    // categories step in where the injury leaves a gap.
    for (const { exercises } of week.filter(({ isRestDay }) => !isRestDay))
      expect(exercises.reduce((sum, { duration = 0 }) => sum + duration, 0)).toBeGreaterThan(30)
  },
)

test('there is no strength training on the day before an event', () => {
  // Day 5 is Saturday. The five free weekdays and Sunday make up the six days, so Friday is
  // trained, but with the mobility and mental exercises of a race week.
  const week = planWeek({ ...profile, trainingDaysPerWeek: 6 }, { ...now, eventDays: [5] })
  expect(week[4]!.exercises.map(({ category }) => category)).not.toContain('strength')
  expect(week[0]!.name).toBe('Monday')
})

/**
 * Without an end the event lasts one day. The time of day must not matter, as phases count whole
 * days.
 */
const event = (startDate: string, endDate = startDate) => ({
  startDate: `${startDate}T10:00:00.000Z`,
  endDate: `${endDate}T10:00:00.000Z`,
  organizer: null,
})

// The limits are inclusive: 56 days are still build, 14 taper and 7 race week. Recovery lasts
// three days after an event, so 12 June counts on the 14th and 10 June does not, and it gives way
// to an event six days ahead. An event that began yesterday has 0 days to go, not -1.
test.each([
  ['nothing planned', [], 'base', null],
  ['far ahead', [event('2026-08-20')], 'base', 67],
  ['eight weeks', [event('2026-08-09')], 'build', 56],
  ['two weeks', [event('2026-06-28')], 'taper', 14],
  ['a week', [event('2026-06-21')], 'race_week', 7],
  ['an event on its second day', [event('2026-06-13', '2026-06-14')], 'race_week', 0],
  [
    'an event just over, the next far off',
    [event('2026-06-12'), event('2026-06-28')],
    'recovery',
    14,
  ],
  ['an event just over, the next near', [event('2026-06-12'), event('2026-06-20')], 'race_week', 6],
  ['an event four days ago', [event('2026-06-10')], 'base', null],
])('phase with %s', (_, events, phase, daysToEvent) =>
  expect(trainingPhase(events, '2026-06-14')).toMatchObject({ phase, daysToEvent }),
)

const week = (weekStartDate: string, completedCount: number, totalCount = 10) => ({
  weekStartDate: `${weekStartDate}T00:00:00.000Z`,
  completedCount,
  totalCount,
})

// The figures are this week's completed and total exercises, the percentage over the counted
// weeks, and the streak, in the order of the returned fields. In the first case with a plan, 2 + 5
// + 9 of 30 give 53, and the two earlier weeks make a streak of 2. In the last, 20 April lies
// eight weeks back and is left out; with it the share would be 50.
test.each([
  ['without a plan', [], [0, 0, 0, 0]],
  [
    'the current week does not end the streak',
    [week('2026-06-15', 2), week('2026-06-08', 5), week('2026-06-01', 9)],
    [2, 10, 53, 2],
  ],
  [
    'the current week counts once half of it is done',
    [week('2026-06-15', 5), week('2026-06-08', 5)],
    [5, 10, 50, 2],
  ],
  [
    'a week without a plan ends the streak',
    [week('2026-06-15', 5), week('2026-06-01', 9)],
    [5, 10, 70, 1],
  ],
  ['only eight weeks count', [week('2026-06-15', 0), week('2026-04-20', 10)], [0, 10, 0, 0]],
])('statistics: %s', (_, weeks, figures) =>
  expect(Object.values(trainingStats(weeks, weekOf('2026-06-21')))).toEqual(figures),
)
