import { expect, test } from 'vitest'
import type { TrainingPlan, TrainingProfile } from '@/contract/raceReady'
import { startModel } from '@/test/modelServer'
import { join, serve } from '@/test/serve'

/**
 * The part of the user message that these tests read. An `id` equals the position in `exercises`,
 * so `exercises[id]` finds the entry.
 */
type Known = {
  days: { day: number; minutes: number; exercises: number[] }[]
  exercises: { id: number; name: string; shortest: number }[]
}
type Day = { day: number; exercises: { id: number; minutes: number; reason?: string }[] }

const profile: TrainingProfile = {
  raceType: 'sprint',
  equipment: ['gym'],
  trainingDaysPerWeek: 3,
  sessionDurationMinutes: 30,
  excludedExercises: ['running'],
  permanentNotes: 'I like it short',
}

/** A valid answer: on each day only the last of the offered exercises. */
const shortWeek = ({ days, exercises }: Known): Day[] =>
  days.map(({ day, exercises: offered }) => {
    const id = offered.at(-1)!
    // The shortest time is within the limits by definition. The line break in the reason is
    // deliberate: it must arrive as a space.
    return { day, exercises: [{ id, minutes: exercises[id]!.shortest, reason: 'Kurz,\nwie du.' }] }
  })

/**
 * `change` gets a valid week and may alter it in place, but what it returns is sent, even a plain
 * string.
 */
async function planOf(change: (week: Day[], known: Known) => unknown) {
  const model = await startModel(({ messages }) => {
    const known: Known = JSON.parse(messages[1]!.content)
    // The prose before the JSON shows that the list is found inside a longer answer.
    return `Here is your week:\n${JSON.stringify(change(shortWeek(known), known))}`
  })
  // On a Monday the whole week lies ahead, so all three days remain. On a Thursday, 3 * 4 / 7
  // would round to 2.
  const monday = () => new Date('2026-06-15T08:00:00Z')
  const rider = await join(await serve({ env: model.env, clock: monday }))
  await rider.put('/race-ready/profile', profile)
  const { body } = await rider.post('/race-ready/plans/generate', { locale: 'de' })
  const plan: TrainingPlan = body.data
  expect(plan.days.filter(({ isRestDay }) => !isRestDay)).toHaveLength(3)
  return { rider, plan, asked: model.asked[0]!.messages.map(({ content }) => content) }
}

test('a text model plans the week from the suitable exercises, and gives reasons', async () => {
  const { rider, plan, asked } = await planOf((week) => week)
  expect(asked[0]).toContain('Write in German')
  expect(asked[1]).toContain('I like it short')
  expect(asked[1]).not.toMatch(/\brun\b/i)
  // Three days with one chosen exercise and one warm-up make 6.
  expect(plan.totalCount).toBe(6) // with a warm-up each

  const detailsIn = async (locale: string) => {
    const { body } = await rider.get(`/race-ready/plans/current?locale=${locale}`)
    const { days }: TrainingPlan = body.data
    return days.flatMap(({ exercises }) => exercises.map(({ details }) => details))
  }
  const reason = /\nKurz, wie du\.$/
  expect((await detailsIn('de')).filter((details) => reason.test(details))).toHaveLength(3)
  // The reason was written in German, so the Polish view leaves it out.
  expect((await detailsIn('pl')).filter((details) => reason.test(details))).toHaveLength(0)
})

const first = (week: Day[]) => week[0]!.exercises[0]!

// Each change breaks one rule and leaves the rest valid. "A wrong day" still has three days, but
// Sunday replaces Monday.
test.each<[string, (week: Day[], known: Known) => unknown]>([
  ['too many days', (week) => [...week, { ...week[0], day: 6 }]],
  ['a wrong day', ([one, ...week]) => [...week, { ...one, day: 6 }]],
  ['an exercise that does not exist', (week) => ((first(week).id = 999), week)],
  [
    'an exercise of another day',
    (week, { days, exercises }) => {
      first(week).id = exercises.find(({ id }) => !days[0]!.exercises.includes(id))!.id
      return week
    },
  ],
  ['an exercise that takes too long', (week) => ((first(week).minutes = 300), week)],
  ['an exercise twice', (week) => (week[0]!.exercises.push(first(week)), week)],
  [
    'a day that takes too long',
    (week, { days, exercises }) => {
      // Each exercise is allowed here and takes its shortest time; it is their sum that exceeds
      // the day.
      const all = days[0]!.exercises.map((id) => ({ id, minutes: exercises[id]!.shortest }))
      return [{ day: week[0]!.day, exercises: all }, ...week.slice(1)]
    },
  ],
  ['no days at all', () => 'Rest well.'],
])('after an answer with %s the plan is computed without the model', async (_, change) => {
  const { plan } = await planOf(change)
  expect(JSON.stringify(plan)).not.toContain('Kurz')
  // Three warm-ups alone would make 3, so there must be real exercises as well.
  expect(plan.totalCount).toBeGreaterThan(3)
})
