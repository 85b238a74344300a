/*
 * Checks what the coach reads about one rider and what it answers from that: sessions by year,
 * days to ride, team races and turns on a race day. A test fills the app through requests, `ride`
 * or direct updates of the database, then reads it back. A reader takes the clock when `read()`
 * makes it and keeps its lists, so a test that changes the time or the rides needs a new one, and
 * `readAhead` has to run before the local day is known. The race tests query the database directly
 * or compare the wording of `askCoach`.
 */
import { expect, test } from 'vitest'
import type { PlannedStint } from '@/contract/enduranceRaces'
import { r6 } from '@/test/garage'
import { type Person, serve } from '@/test/serve'
import { raceDay } from '@/test/raceDay'
import { riderToRead } from '@/test/riderToRead'
import { askCoach } from '@/test/season'
import { smallTeam } from '@/test/team'
import { brno, ride } from '@/test/tracks'
import { raceResults, racesOf } from './raceResults'

test('read year by year, the rides are the same as in one go', async () => {
  const { rider, trackId, read } = await riderToRead()
  // The first two lie one minute apart across a year's end, so each must fall into its own year.
  // After 2026 the loop looks for the latest session up to the end of 2025 and jumps straight to
  // 2018.
  const days = ['2017-12-31T23:59', '2018-01-01T00:00', '2026-05-02T09:00', '2026-05-02T11:00']
  for (const day of days) ride(rider, { trackId, date: `${day}:00.000Z` })
  const ahead = read()
  await ahead.readAhead()
  expect(ahead.sessions()).toHaveLength(4)
  // The second reader never ran `readAhead`, so it lists everything with one call. The order must
  // match too, the latest first.
  expect(ahead.sessions()).toEqual(read().sessions())
})

test('the day is that of the place where the rider rode last', async () => {
  const laguna = { latitude: 36.584, longitude: -121.753 }
  // At this track 01:30 UTC on 3 May is still 18:30 on 2 May, a Saturday, which is 5 when Monday
  // is 0.
  const { rider, trackId, read } = await riderToRead(laguna, () => new Date('2026-05-03T01:30Z'))
  ride(rider, { trackId, date: '2026-05-03T00:30:00.000Z' })
  const records = read()
  await records.readAhead()
  expect(records.today).toBe('2026-05-02')
  expect(records.weekday).toBe(5)
  expect(records.sessions()[0]?.day).toBe(records.today)
})

test('today is the next riding day until its evening, or while something is still to be ridden', async () => {
  // The clock below reads this variable anew for each reader, so assigning it moves the time.
  let now = '2026-05-02T13:00Z'
  const { rider, trackId, read } = await riderToRead({}, () => new Date(now))
  const event = { trackId, status: 'booked' }
  // Three events: 1 to 2 May, 2 to 3 May, and 9 May alone.
  for (const [first, last] of ['01 02', '02 03', '09 09'].map((days) => days.split(' ')))
    await rider.post('/events', {
      ...event,
      startDate: `2026-05-${first}T10:00:00Z`,
      endDate: `2026-05-${last}T10:00:00Z`,
    })
  const daysToRide = async (asked?: 'today' | 'later') => {
    const records = read()
    await records.readAhead()
    return records.eventsToRide(asked).map(({ startDate }) => startDate?.slice(0, 10))
  }
  // The event that began on 1 May shows 2 May, because a start in the past is moved to the next
  // riding day.
  const withToday = ['2026-05-02', '2026-05-02', '2026-05-09']
  ride(rider, { trackId, date: '2026-05-02T08:00:00.000Z' })
  expect(await daysToRide()).toEqual(withToday)
  // Counting from 3 May drops the event that ends on the 2nd and moves the start of the one that
  // runs until the 3rd.
  expect(await daysToRide('later')).toEqual(['2026-05-03', '2026-05-09'])
  now = '2026-05-02T18:30Z'
  // Riding hours are over and the only session lies in the past, so today is left out without
  // being asked for.
  expect(await daysToRide()).toEqual(['2026-05-03', '2026-05-09'])
  expect(await daysToRide('today')).toEqual(withToday)
  // This session is still to come at 18:30, which keeps the day open despite the hour.
  ride(rider, { trackId, date: '2026-05-02T19:00:00.000Z' })
  expect(await daysToRide()).toEqual(withToday)
})

test('a rider reads his own places in the races of his team, until he leaves it', async () => {
  const { app, manager, rider, teamId, memberId } = await smallTeam(await serve())
  const race = { teamId, raceName: 'Sprint 1', raceDate: '2026-06-27T14:00:00.000Z' }
  const trackId = (await manager.post('/tracks', brno)).body.data.id
  const { sprintRace } = (
    await manager.post('/sprint-races', { ...race, trackId, numberOfLaps: 12 })
  ).body
  const path = `/sprint-races/${sprintRace.id}`
  const enter = async (person: Person, isMainRider: boolean) =>
    (await manager.post(`${path}/riders`, { riderId: person.id, isMainRider, targetRaceTime: 129 }))
      .body.rider.id
  await enter(manager, true)
  const entry = await enter(rider, false)
  await manager.put(`${path}/phase`, { phase: 'QUALIFYING' })
  // The places of the race itself go to the main rider, here the manager. The other rider gets
  // only what his own entry holds, so his start stays null.
  await manager.put(path, { actualGridPosition: 1, actualFinishPosition: 2 })
  await manager.put(`/sprint-races/riders/${entry}`, {
    finishPosition: 9,
    actualBestRaceTime: 130.441,
  })

  const resultsOf = raceResults(app.database)
  expect(resultsOf({ id: manager.id })).toMatchObject([{ started: 1, finished: 2 }])
  const own = { race: 'Sprint 1', day: '2026-06-27', track: brno.name, started: null, finished: 9 }
  expect(resultsOf({ id: rider.id })).toMatchObject([own])
  const motorcycleId = (await manager.post('/motorcycles', r6)).body.data.id
  // Both entries now name the manager's motorcycle. For him it is a record of his own; the other
  // rider gets a text instead of an id that isn't his.
  app.database.prepare('UPDATE sprintRider SET motorcycleId = ?').run(motorcycleId)
  expect(resultsOf({ id: manager.id })).toMatchObject([{ motorcycleId, lentMotorcycle: null }])
  expect(resultsOf({ id: rider.id })).toMatchObject([
    { motorcycleId: null, lentMotorcycle: expect.any(String) },
  ])
  await rider.post('/motorcycles', r6)
  const customQuestion = 'On which track am I slowest compared to my own target?'
  const asked = { category: 'progress', entityId: null, questionTemplate: 'custom' } as const
  // The race lap of 130.441 s is compared with the target of 129 s: 1.441 s, rounded to 1.4.
  expect(await askCoach(rider, { ...asked, customQuestion })).toMatch(
    /^\*\*Brno: 1\.4 s slower than your goal of 2:09\.000 .*2:10\.441/,
  )
  const weakest = 'en cual pista ando mas flojo, donde deberia apretar'
  expect(await askCoach(rider, { ...asked, locale: 'es', customQuestion: weakest })).toMatch(
    /^\*\*Brno: 1,4 s más lento que tu meta/,
  )
  const goal = 'what is my target'
  expect(await askCoach(rider, { ...asked, customQuestion: goal })).toMatch(
    /^\*\*No race to come has a target time\. Brno: 1\.4 s are missing to your goal/,
  )
  const whichBike = 'which bike am I quickest on'
  expect(await askCoach(rider, { ...asked, customQuestion: whichBike })).toMatch(
    /^\*\*Brno: quickest with .*2:10\.441/,
  )
  const ownTrack = (await rider.post('/tracks', brno)).body.data.id
  // With 128 s in a session he is under the goal of 129 s, yet the race lap must still be reported
  // as 1.4 s over it. The `s` flag lets the pattern run across lines.
  ride(rider, { trackId: ownTrack, bestLapTime: 128_000, numberOfLaps: 5 })
  expect(await askCoach(rider, { ...asked, customQuestion })).toMatch(
    /^\*\*Brno: you are already under your goal.*1\.4 s slower than your goal/s,
  )
  const reason = 'Moved to another team'
  await manager.post(`/teams/${teamId}/members/${memberId(rider)}/terminate`, { reason })
  expect(resultsOf({ id: rider.id })).toEqual([])
})

test('the laps of his stints in an endurance race of the team are his too', async () => {
  const { app, manager, rider, started, send } = await raceDay()
  await started()
  await send('stints/start')
  // Laps of stints are stored in milliseconds, while `raceLap` is in seconds: 96600 becomes 96.6.
  // Only the manager has driven, so the rider has no result.
  app.database.prepare('UPDATE drivenStint SET actualBestLapMs = 96600').run()
  const resultsOf = raceResults(app.database)
  const own = { race: 'Three hours of Brno', day: '2026-06-27', finished: null, raceLap: 96.6 }
  expect(resultsOf({ id: manager.id })).toMatchObject([own])
  expect(resultsOf({ id: rider.id })).toEqual([])
})

test('a rider goes out next in the stint after those he has ridden, and last in his last one', async () => {
  const { app, manager, rider, started, send, read } = await raceDay()
  await started()
  const { stints } = await read()
  // The plan alternates: the manager has the first and third stint, the rider the second.
  const [first, second, third] = stints.map((one: PlannedStint) => one.plannedStartTime)
  const turnOf = ({ id }: Person) => racesOf(app.database)({ id })[0]?.turn
  expect([turnOf(manager), turnOf(rider)]).toEqual([first, second])
  expect(racesOf(app.database)({ id: manager.id })[0]?.turns).toEqual([first, third])
  await send('stints/start')
  // Once the first stint has started, it no longer counts as the manager's next turn; the rider's
  // is unchanged.
  expect([turnOf(manager), turnOf(rider)]).toEqual([third, second])
  expect(racesOf(app.database)({ id: manager.id })[0]?.lastTurn).toBe(third)
})

test.each([
  ['de', 'Wann bin ich als Nächstes dran?'],
  ['es', 'a que hora me toca salir la proxima'],
  ['pl', 'kiedy teraz jeżdżę?'],
] as const)('on the day of a race, %s "%s" is told the turn in it', async (locale, text) => {
  const { manager, rider, started, draft } = await raceDay()
  await started()
  const asked = { category: 'progress', questionTemplate: 'custom', customQuestion: text } as const
  // The manager has two turns, so a line for the later one follows. The rider has one, told in the
  // headline.
  expect(await askCoach(manager, { ...asked, locale })).toMatch(
    /\n- (Danach|Después|Potem): \d+:\d\d/,
  )
  expect(await askCoach(rider, { ...asked, locale })).toMatch(
    new RegExp(`^\\*\\*${draft.raceName}.*\\d:\\d\\d`),
  )
})

// Each row wraps its list once more, so that the test receives all texts as one argument.
test.each([
  [['a q hora salgo mañana en la primera tanda']],
  [['va a llover mañana?', 'y a que hora empieza la primera tanda']],
  [['a qué hora pongo el despertador mañana para la primera tanda?']],
])('the turns of today are not told for tomorrow: %j', async (texts) => {
  const { rider, started, draft } = await raceDay()
  await started()
  const asked = { category: 'progress', questionTemplate: 'custom', locale: 'es' } as const
  let answer = ''
  // Only the last answer is kept. In the second row the last question names no day, so tomorrow
  // has to come from the one before.
  for (const customQuestion of texts) answer = await askCoach(rider, { ...asked, customQuestion })
  expect(answer).not.toContain(draft.raceName)
})

test.each([
  ['en', 'wen am i out next', 'n how long is it'],
  ['de', 'Wann bin ich wieder dran?', 'und wie lange dauert das'],
  ['es', 'a q hora salgo otra vez', 'y cuánto dura?'],
  ['pl', 'kiedy teraz jeżdżę?', 'a ile to trwa?'],
] as const)('on the day of a race, %s "%s", "%s" is told how long', async (locale, ...texts) => {
  const { rider, started, draft } = await raceDay()
  await started()
  let answer = ''
  // The second question doesn't say what it is about; its answer must still name the race and the
  // time, now with the minutes.
  for (const customQuestion of texts)
    answer = await askCoach(rider, {
      category: 'progress',
      questionTemplate: 'custom',
      customQuestion,
      locale,
    })
  expect(answer).toMatch(new RegExp(`^\\*\\*${draft.raceName}.*\\d:\\d\\d.* \\d+([.,]\\d)? min`))
})

test('a sprint without a result counts among what is left of the day', async () => {
  const { manager, started, draft, teamId, at } = await raceDay()
  await started()
  const { trackId, raceDate } = draft
  const race = { teamId, trackId, raceName: 'Sprint 1', raceDate, numberOfLaps: 12 }
  const { sprintRace } = (await manager.post('/sprint-races', race)).body
  const entry = { riderId: manager.id, isMainRider: true }
  await manager.post(`/sprint-races/${sprintRace.id}/riders`, entry)
  at(1)
  const customQuestion = 'how many turns have i got left today'
  const asked = { category: 'progress', questionTemplate: 'custom', customQuestion } as const
  // Two planned stints of the endurance race and the sprint make 3.
  expect(await askCoach(manager, asked)).toMatch(/^\*\*You have up to 3 left today\./)
})

test('others are served while the laps of many sessions are read', async () => {
  const { rider, trackId, read } = await riderToRead()
  // 100 sessions with two laps each give the 200 laps expected below. `lapsOfAll` pauses before
  // every 25th session, so four times.
  for (let count = 0; count < 100; count++) ride(rider, { trackId, laps: [99_000, 98_000] })
  const records = read()
  const sessions = records.sessions()
  let served = 0
  // Stands in for other requests: it queues itself again on each turn of the event loop. Without
  // pauses in the reading, `served` would stay 0.
  const serveNext = () => {
    served++
    next = setImmediate(serveNext)
  }
  let next = setImmediate(serveNext)
  expect(await records.lapsOfAll(sessions)).toHaveLength(200)
  // Ends the chain, which would otherwise go on queuing itself.
  clearImmediate(next)
  expect(served).toBeGreaterThan(2)
})
