/*
 * Takes one rider through the training routes, from the standard profile to the history of his
 * plans. The steps build on each other, and the server's clock reads `now` at each call, so
 * setting it moves the day for all later requests.
 */
import { expect, test } from 'vitest'
import type { TrainingPlan } from '@/contract/raceReady'
import { join, serve } from '@/test/serve'
import { brno } from '@/test/tracks'

test('a rider gets a plan for the week and checks off exercises; next week needs a new plan', async () => {
  let now = Date.parse('2026-06-17T08:00:00Z')
  const rider = await join(await serve({ clock: () => new Date(now) }))
  const standard = (await rider.get('/race-ready/profile')).body.data
  expect(standard).toEqual({
    raceType: 'sprint',
    equipment: [],
    trainingDaysPerWeek: 4,
    sessionDurationMinutes: 45,
    excludedExercises: [],
    permanentNotes: null,
  })
  expect((await rider.get('/race-ready/plans/current')).body).toEqual({ success: true, data: null })
  const wrong = { ...standard, trainingDaysPerWeek: 7 }
  expect((await rider.put('/race-ready/profile', wrong)).status).toBe(400)

  const trackId = (await rider.post('/tracks', brno)).body.data.id
  await rider.post('/events', { trackId, startDate: '2026-06-27T10:00:00Z' })
  const plan: TrainingPlan = (await rider.post('/race-ready/plans/generate', { locale: 'de' })).body
    .data
  expect(plan).toMatchObject({
    weekStartDate: '2026-06-15T00:00:00.000Z',
    phase: 'taper', // the race is in ten days
    completedCount: 0,
  })
  expect(plan.days[0]!.name).toBe('Montag')

  const day = plan.days.findIndex(({ isRestDay }) => !isRestDay)
  const settle = (body: object, exercise = 0) =>
    rider.patch(`/race-ready/plans/${plan.id}/exercises/${day}/${exercise}`, body)
  // Completing sets a state and doesn't toggle it: the second press leaves the exercise done, and
  // the stats below still count 1.
  for (let press = 0; press < 2; press++) await settle({ status: 'completed' })
  await settle({ status: 'skipped', skipReason: 'injury' }, 1)
  expect((await settle({ status: 'completed' }, 99)).status).toBe(404)
  expect((await rider.get('/race-ready/stats')).body.data.completedThisWeek).toBe(1)

  // It is Sunday in UTC. The server accepts the 22nd as `today` because that day's noon is 14
  // hours away, within its limit of 36.
  now = Date.parse('2026-06-21T22:00:00Z') // already Monday in Melbourne
  const atHome = (await rider.get('/race-ready/plans/current?today=2026-06-22')).body
  expect(atHome.data).toBe(null)
  const next = { locale: 'de', today: '2026-06-22' }
  expect((await rider.post('/race-ready/plans/generate', next)).body.data.weekStartDate).toBe(
    '2026-06-22T00:00:00.000Z',
  )
  // Without `today` the UTC day counts, still Sunday the 21st, so this is the older plan with its
  // completed exercise.
  expect((await rider.get('/race-ready/plans/current')).body.data.completedCount).toBe(1)

  now += 1000
  // A second plan for the week of the 15th replaces the first along with its outcomes, which is
  // why the history below has two plans and both count 0.
  await rider.post('/race-ready/plans/generate', { locale: 'de' })
  now += 14 * 86_400_000
  expect((await rider.get('/race-ready/plans/current')).body.data).toBe(null)
  expect((await rider.get('/race-ready/plans/history?limit=10')).body.data).toMatchObject([
    { completedCount: 0 },
    { completedCount: 0 },
  ])
  expect((await rider.get('/race-ready/plans/history?limit=0.5')).status).toBe(400)
})
