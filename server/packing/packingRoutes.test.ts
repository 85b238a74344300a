/*
 * Runs the packing suggestions through a served app with a fixed clock, starting a weather or
 * model server where a test depends on one. `plan` creates a track and an event, and
 * `suggestionsFor` fetches the list and reshapes it for lookups by name. Riders join afresh in
 * each test, so what is posted before the request decides what comes back. The timeout is the
 * exception: it is tested by calling `packingByModel` directly.
 */
import { expect, onTestFinished, test } from 'vitest'
import type { PackingSuggestion } from '@/contract/packing'
import { r6, share, sheet } from '@/test/garage'
import { startModel } from '@/test/modelServer'
import { join, type Person, serve } from '@/test/serve'
import { drawnBrno } from '@/test/tracks'
import { startWeatherServer } from '@/test/weatherServer'
import type { PackingFacts } from './packingFacts'
import { packingByModel } from './packingModel'

/**
 * Two days before the default event, so its riding hours still lie ahead and a forecast can apply.
 */
const now = Date.parse('2026-06-12T18:00:00Z')
const clock = () => new Date(now)

/**
 * `more` is spread last, so it can add an end date or replace the start. Without an end date the
 * event counts as one day.
 */
async function plan(rider: Person, more: object = {}) {
  const trackId = (await rider.post('/tracks', drawnBrno)).body.data.id
  const event = { trackId, startDate: '2026-06-14T10:00:00Z', ...more }
  return { trackId, id: (await rider.post('/events', event)).body.data.id as string }
}

/**
 * For lists made by the rules alone: the check of `isComputed` fails as soon as a model's list is
 * returned. Keying by name loses nothing, because the rules already drop repeated names.
 */
async function suggestionsFor(rider: Person, eventId: string, locale = 'en') {
  const { body } = await rider.get(`/packing-suggestions/events/${eventId}?locale=${locale}`)
  const { suggestions, isComputed }: { suggestions: PackingSuggestion[]; isComputed: boolean } =
    body.data
  expect(isComputed).toBe(true)
  const reasons = Object.fromEntries(suggestions.map(({ name, reason }) => [name, reason]))
  const stock = Object.fromEntries(suggestions.map(({ name, stockStatus }) => [name, stockStatus]))
  return { names: suggestions.map(({ name }) => name), reasons, stock }
}

test('each suggestion comes from what the rider has, plans and did', async () => {
  const app = await serve({ clock })
  const rider = await join(app)
  const motorcycleId = (await rider.post('/motorcycles', r6)).body.data.id
  const addSheet = async (more: object): Promise<string> =>
    (await rider.post('/setups', { ...sheet, motorcycleId, ...more })).body.id
  const setupId = await addSheet({})
  // Ridden at Brno below, unlike the 43-tooth setup, so just this one should lead to a sprocket
  // suggestion.
  const longId = await addSheet({ name: 'Long gears', sprocketRear: 44 })
  await addSheet({ name: 'For other tracks', sprocketRear: 43 })
  const tire = {
    make: 'Torvik',
    model: 'Apex GP',
    type: 'Slick',
    orientation: 'Rear',
    status: 'Used',
    laps: 71,
    distance: 380,
  }
  // With 71 laps the tire is past the limit of 60 and calls for one in reserve.
  const rearTireId = (await rider.post('/tires', tire)).body.data.id
  // From 14 to 15 June is a difference of one day, and counting both ends gives 2.
  const { id, trackId } = await plan(rider, { endDate: '2026-06-15T10:00:00Z' })
  await rider.post(`/events/${id}/equipment/planned`, { motorcycleId, setupId, rearTireId })
  await rider.post('/checklist', { name: 'Transponder' })
  const part = { category: 'BRAKES', motorcycleId, minQuantity: 2 }
  await rider.post('/spare-parts', { ...part, name: 'Front brake pads', quantity: 0 })
  await rider.post('/spare-parts', { ...part, name: 'Brake fluid', quantity: 5 })
  const pressures = { tirePressureIn: 2.1, tirePressureRearIn: 1.55 }
  const ride = { trackId, setupId, date: '2026-05-02T09:00:00Z', type: 'practice' }
  await rider.post('/sessions', { ...ride, ...pressures, numberOfLaps: 20 })
  // Later than the dry session and with another front pressure: if wet sessions counted, 2.40 bar
  // would be suggested instead of 2.10.
  const inRain = { date: '2026-05-03T09:00:00Z', isWet: true, tirePressureIn: 2.4 }
  await rider.post('/sessions', {
    ...ride,
    ...pressures,
    ...inRain,
    setupId: longId,
    numberOfLaps: 20,
  })

  // Twenty laps on each of two days average 108 km a day, and the two days of the event make 216
  // km.
  const { reasons, stock } = await suggestionsFor(rider, id)
  expect(reasons).toMatchObject({
    Transponder: 'It is on your own checklist.',
    'Fuel for 216 km': 'At Brno you ride about 108 km a day. Days: 2.',
    'A tire in reserve for Torvik Apex GP (R1)': 'It has 71 laps on it already.',
    'Cold tire pressures: 2.10 bar / 1.55 bar':
      'You began your last dry session at Brno with these.',
    'Rear sprocket, 44 teeth': 'For “Long gears”, which you have ridden at Brno too.',
    'Enter in “Brno hot” what you changed': 'It is the setup planned for this event.',
  })
  expect(Object.keys(reasons)).not.toContain('Rear sprocket, 43 teeth')
  // None left is OUT_OF_STOCK, and 5 is above the minimum of 2.
  expect(stock).toMatchObject({ 'Front brake pads': 'OUT_OF_STOCK', 'Brake fluid': 'IN_STOCK' })

  // A second rider in the same app shows that records stay with their owner, and that an empty
  // checklist brings the basic items.
  const other = await join(app)
  const { names } = await suggestionsFor(other, (await plan(other)).id)
  expect(names).toContain('Helmet, leathers, gloves and boots')
  expect(names).not.toContain('Transponder')
})

test('who has one motorcycle need not say which comes along', async () => {
  const rider = await join(await serve({ clock }))
  const motorcycleId = (await rider.post('/motorcycles', r6)).body.data.id
  const part = { category: 'BRAKES', name: 'Front brake pads', quantity: 2, motorcycleId }
  await rider.post('/spare-parts', part)
  const { id } = await plan(rider)
  expect((await suggestionsFor(rider, id)).names).toContain('Front brake pads')
  // With two motorcycles and no planned equipment there is no default any more, so the pads tied
  // to the first one disappear.
  await rider.post('/motorcycles', { ...r6, nickname: 'Other' })
  expect((await suggestionsFor(rider, id)).names).not.toContain('Front brake pads')
})

test('rain on the day of the event is packed for, in the reader’s language', async () => {
  const service = await startWeatherServer({
    now: () => now,
    // 09:00 UTC is 11:00 at Brno in summer, well inside the riding hours. One hour at 65 % is
    // enough, because the highest chance counts.
    at: (time) =>
      time.toISOString().startsWith('2026-06-14T09') ? { precipitation_probability: 65 } : {},
  })
  onTestFinished(() => void service.close())
  const rider = await join(await serve({ clock, env: { WEATHER_URL: service.url } }))
  const { id } = await plan(rider)
  // A regional locale has to fall back to the texts of its language.
  const { reasons } = await suggestionsFor(rider, id, 'de-AT')
  expect(reasons['Regenreifen und Regenkombi']).toBe(
    'Regenrisiko während der Fahrzeit: bis 65 % (Vorhersage).',
  )
  // The rain falls on 14 June alone, so an event on the 15th must not pick it up.
  const dayAfter = await plan(rider, { startDate: '2026-06-15T10:00:00Z' })
  expect((await suggestionsFor(rider, dayAfter.id)).names).not.toContain('Rain tires and rain suit')
})

test('a text model suggests from what is known, but the stock is counted', async () => {
  // The prose and the code fence around the JSON have to be skipped, and the claimed IN_STOCK
  // contradicts the quantity of 0 posted below.
  const model = await startModel(`Here you are:
\`\`\`json
[{"name": "Brake fluid", "reason": "Es wird heiß.", "category": "before_event", "stockStatus": "IN_STOCK"},
 {"name": "Klebeband", "category": "at_track"}]
\`\`\``)
  const rider = await join(await serve({ clock, env: model.env }))
  await rider.post('/spare-parts', { category: 'BRAKES', name: 'Brake fluid', quantity: 0 })
  const { id } = await plan(rider)
  const ask = () => rider.get(`/packing-suggestions/events/${id}?locale=de`)
  // `toEqual` also proves that `isComputed` is absent from a list the model wrote.
  expect((await ask()).body.data).toEqual({
    suggestions: [
      {
        name: 'Brake fluid',
        reason: 'Es wird heiß.',
        category: 'before_event',
        stockStatus: 'OUT_OF_STOCK',
      },
      { name: 'Klebeband', category: 'at_track', stockStatus: 'NOT_TRACKED' },
    ],
  })
  const [rules, known] = model.asked[0]!.messages
  expect(rules!.content).toContain('Write in German')
  expect(known!.content).toContain('"Brake fluid"')
})

test('without a useful answer of the model the rules suggest; a slow one is told as such', async () => {
  // An answer without a list must not fail the request; the computed suggestions take its place.
  const { env } = await startModel('Take everything you need.')
  const rider = await join(await serve({ clock, env }))
  const { names } = await suggestionsFor(rider, (await plan(rider)).id)
  expect(names).toContain('Helmet, leathers, gloves and boots')

  // Rejects at once with the error name that `packingByModel` looks for, so the test need not
  // wait.
  const slow = () => Promise.reject(new DOMException('It took too long', 'TimeoutError'))
  const facts = { track: 'Brno', days: 1, parts: [] } as unknown as PackingFacts // the other members are not read
  await expect(packingByModel(slow, { facts, computed: [] })).rejects.toMatchObject({
    status: 503,
    members: { code: 'AI_TIMEOUT' },
  })
})

test('a mechanic who sees the event learns nothing of the rest of the garage', async () => {
  const app = await serve({ clock })
  const rider = await join(app)
  const { id } = await plan(rider)
  const mechanic = await join(app, 'MECHANIC')
  share(rider, mechanic, { allowEvents: true }, [])
  // Proves that the share works, so the 403 below comes from the route's own demand for the owner.
  expect((await mechanic.get(`/events/${id}`)).status).toBe(200)
  expect((await mechanic.get(`/packing-suggestions/events/${id}`)).status).toBe(403)
})
