/*
 * Asks the coach about three rides at one track and matches the start of each answer, in several
 * languages. The first table asks of the May session and compares it with April, with and without
 * the hour; the second asks of the April event and compares its morning with its afternoon. All
 * rides are stored once, before the tests, which then share them.
 */
import { beforeAll, expect, test } from 'vitest'
import { askCoach, seasonToAsk } from '@/test/season'

const { rider, season, wait, newDay } = await seasonToAsk()
/**
 * The ids are read inside the test callbacks, not in the tables, which are built before beforeAll
 * has filled them.
 */
let sessionId = ''
let eventId = ''

/** Two rides in April, and one in May at the hour of the slower one. */
beforeAll(async () => {
  const { body } = await rider.post('/tracks', {
    name: 'Most',
    location: 'Most',
    country: 'Czechia',
    length: 4212,
  })
  const event = { trackId: body.data.id, startDate: '2026-04-11', endDate: '2026-04-11' }
  eventId = (await rider.post('/events', event)).body.data.id
  for (const [date, bestLapTime] of [
    ['2026-04-11T07:40:00Z', 112_000],
    ['2026-04-11T13:00:00Z', 110_000],
    ['2026-05-23T07:50:00Z', 111_000],
  ]) {
    const ride = { trackId: body.data.id, setupId: season.setup, type: 'practice', numberOfLaps: 8 }
    // Each turn overwrites the id, so the May ride has to stay last in the list.
    sessionId = (await rider.post('/sessions', { ...ride, date, bestLapTime })).body.data.id
  }
})

// The May lap is 1:51. April's best is 1:50, hence 1.0 s slower; the April ride nearest to 07:50
// is that of 07:40 with 1:52, hence 1.0 s quicker.
test.each<[string, RegExp]>([
  ['was i quicker than in april', /^\*\*No, 1\.0 s slower.*1:50\.000/],
  ['was i quicker than in april at the same time of day', /^\*\*Yes, 1\.0 s quicker.*1:52\.000/],
  ['poszło mi lepiej niż w kwietniu o tej samej porze?', /^\*\*Tak, .*1:52,000/],
  ['war ich schneller als im april zur selben uhrzeit', /^\*\*Ja, .*1:52,000/],
  ['fui más rápido que en abril a la misma hora', /^\*\*Sí, .*1:52,000/],
])('"%s" is answered with %s', async (customQuestion, expected) => {
  newDay()
  wait()
  const asked = { category: 'session', entityId: sessionId, questionTemplate: 'custom' } as const
  expect(await askCoach(rider, { ...asked, customQuestion })).toMatch(expected)
})

// Yes or no follows the word asked, the gap follows the laps: 1:50 after 1:52 is "No, 2.0 s
// quicker" to whoever asks if he is slower.
test.each<[string, RegExp]>([
  [
    'did i get quicker since this morning',
    /^\*\*Yes, 2\.0 s quicker.*1:50\.000.*against 1:52\.000/,
  ],
  ['am i slower than this morning', /^\*\*No, 2\.0 s quicker/],
  [
    'was i quicker this morning than this afternoon',
    /^\*\*No, 2\.0 s slower.*1:52\.000.*against 1:50\.000/,
  ],
  ['bin ich seit der mittagspause langsamer geworden', /^\*\*Nein, 2,0 s schneller/],
  ['czy przyspieszyłem od rana', /^\*\*Tak, o 2,0 s szybciej/],
  ['he mejorado desde esta mañana', /^\*\*Sí, 2,0 s más rápido/],
])('of a day with both halves, "%s" is answered with %s', async (customQuestion, expected) => {
  newDay()
  wait()
  const asked = { category: 'event', entityId: eventId, questionTemplate: 'custom' } as const
  expect(await askCoach(rider, { ...asked, customQuestion })).toMatch(expected)
})
