/*
 * Checks that translating a stored plan gives the plan that planWeek builds directly in the target
 * language; both sides share one profile and seed, so only the language may differ.
 */
import { expect, test } from 'vitest'
import type { TrainingPlan, TrainingProfile } from '@/contract/raceReady'
import { exercises } from './exercises'
import { planWeek } from './planner'
import { translatePlan } from './translatePlan'

const profile: TrainingProfile = {
  raceType: 'both',
  equipment: ['gym', 'bicycle'],
  trainingDaysPerWeek: 5,
  sessionDurationMinutes: 60,
  excludedExercises: [],
  permanentNotes: null,
}
const planIn = (locale: string) => {
  const days = planWeek(profile, {
    phase: 'race_week',
    eventDays: [],
    track: 'Brno',
    locale,
    seed: 3,
  })
  return { days } as TrainingPlan // only the texts matter here
}

test('a plan is translated into another language', () => {
  // Without the track in the text, the comparisons below would not show that it is carried over.
  expect(JSON.stringify(planIn('en'))).toContain('Brno')
  expect(translatePlan(planIn('en'), 'pl')).toEqual(planIn('pl'))
  expect(translatePlan(planIn('es'), 'de-AT')).toEqual(planIn('de'))
  expect(translatePlan(null, 'de')).toBe(null)
})

test('no two exercises share a name', () => {
  // The set allows one exercise the same name in several languages.
  const names = exercises.flatMap(({ name }) => [...new Set(Object.values(name))])
  expect(new Set(names).size).toBe(names.length)
})
