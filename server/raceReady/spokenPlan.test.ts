/*
 * Checks that a plan translated later equals one made in that language from the start, and that
 * names are unique, since translation finds an exercise by its name.
 */
import { expect, test } from 'vitest'
import type { TrainingPlan, TrainingProfile } from '@/contract/raceReady'
import { exercises } from './exercises'
import { planWeek } from './planner'
import { spokenPlan } from './spokenPlan'

const profile: TrainingProfile = {
  raceType: 'both',
  equipment: ['gym', 'bicycle'],
  trainingDaysPerWeek: 5,
  sessionDurationMinutes: 60,
  excludedExercises: [],
  permanentNotes: null,
}
const planIn = (locale: string) => {
  // All inputs but the locale are fixed, so two plans can differ only by language.
  const days = planWeek(profile, { phase: 'race_week', ridden: [], track: 'Brno', locale, turn: 3 })
  return { days } as TrainingPlan // only its words matter here
}

test('a plan follows its reader into another language', () => {
  expect(JSON.stringify(planIn('en'))).toContain('Brno')
  expect(spokenPlan(planIn('en'), 'pl')).toEqual(planIn('pl'))
  expect(spokenPlan(planIn('es'), 'de-AT')).toEqual(planIn('de'))
  expect(spokenPlan(null, 'de')).toBe(null)
})

test('no two exercises share a name', () => {
  // The inner set drops a name that one exercise has in several languages; only different
  // exercises can clash.
  const names = exercises.flatMap(({ name }) => [...new Set(Object.values(name))])
  expect(new Set(names).size).toBe(names.length)
})
