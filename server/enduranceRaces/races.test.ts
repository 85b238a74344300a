/*
 * Drives endurance races through the HTTP routes on a clock that the tests set by hand. A race
 * goes from planning through an unapproved and an approved plan to riding, completion and the
 * archive, and the tests check both what each step returns and what it refuses. Most scenarios
 * share the day made by raceDay: a race of 180 minutes from 08:00 UTC, planned as three stints
 * with two stops. Times given to at() are minutes from that start, so the order of at() and send()
 * calls decides what is recorded.
 */
import { expect, test } from 'vitest'
import { aheadOf, cameInAt } from '@/contract/raceAhead'
import type { EnduranceRace, PlannedStint } from '@/contract/enduranceRaces'
import { strategyText } from '@/contract/strategyConfig'
import { minute, raceDay, start } from '@/test/raceDay'
import type { Person } from '@/test/serve'
import { smallTeam } from '@/test/team'
import { brno } from '@/test/tracks'

type Day = Awaited<ReturnType<typeof raceDay>>
/**
 * No work and no measured time. With 0 seconds the length of a stop follows from the clock, as the
 * tire test shows: three stops of 3 minutes add up to 540 seconds. A test that wants a measured
 * length overrides the field.
 */
const stop = {
  actualDurationSeconds: 0,
  wasRefueling: false,
  wasFrontTireChange: false,
  wasRearTireChange: false,
  wasBrakeService: false,
  wasDiscChange: false,
}

/**
 * Both times are minutes from the start of the race. The clock must be moved before each request,
 * since the server notes the time when it arrives. The reply to the end of the stint is the whole
 * race, ready for checks.
 */
async function rideStint({ at, send }: Day, from: number, to: number, results: object) {
  at(from)
  await send('stints/start')
  at(to)
  return send('stints/end', results)
}

test('a race is planned, approved and planned anew, and each step is refused out of its turn', async () => {
  const day = await raceDay()
  const { read, send, manager, path } = day
  // There is no plan yet, so there is nothing to approve and the race cannot start.
  expect(await send('approve-benchmark')).toMatch(/^409/)
  expect(await send('start')).toMatch(/^409/)

  // Laps take 2 minutes, so 60 minutes hold 30. The first stop lasts 190 seconds and the second
  // 210, which puts the third stint at 10:06:40 and leaves it 53.3 minutes until the race ends at
  // 11:00.
  expect(await send('calculate-stints')).toMatchObject({
    phase: 'PRE_RACE',
    isBenchmarkApproved: false,
    riders: [{ riderId: manager.id, rider: { name: expect.any(String) } }, {}],
    stints: [
      {
        stintNumber: 1,
        riderId: manager.id,
        plannedStartTime: start,
        plannedEndTime: '2026-06-27T09:00:00.000Z',
        plannedDurationMinutes: 60,
        plannedDuration: 60,
        plannedLaps: 30,
        plannedFuelUsedLiters: 15,
      },
      { plannedStartTime: '2026-06-27T09:03:10.000Z' },
      { plannedDurationMinutes: 53.3, plannedEndTime: '2026-06-27T11:00:00.000Z' },
    ],
  })
  expect((await read('/pit-stops/planned')).pitStops).toMatchObject([
    { pitStopNumber: 1, afterStintNumber: 1, plannedTime: '2026-06-27T09:00:00.000Z' },
    { pitStopNumber: 2, plannedDurationSeconds: 210, isRefueling: true, isRearTireChange: true },
  ])
  // While a plan exists, the race can be neither planned again, changed nor deleted; the plan has
  // to be rejected or deleted first.
  expect(await send('calculate-stints')).toMatch(/^409/)
  expect((await manager.patch(path, { raceName: 'Later' })).status).toBe(409)
  expect((await manager.delete(path)).status).toBe(409)
  expect(await send('start')).toBe('409 Approve the plan before you start the race')

  expect(await send('approve-benchmark')).toMatchObject({ isBenchmarkApproved: true })
  const undone = { phase: 'PLANNING', isBenchmarkApproved: false, stints: [] }
  // Rejecting also works on an approved plan and removes its stints, which is why the next
  // calculation is accepted. Deleting the stints, tried below, leaves the race in the same state.
  expect(await send('reject-benchmark')).toMatchObject(undone)
  await send('calculate-stints')
  expect((await manager.delete(`${path}/delete-stints`)).body).toMatchObject(undone)
  expect((await manager.delete(path)).status).toBe(200)
  expect((await manager.get('/endurance-races')).body).toEqual([])
})

// The settings travel as text in strategyNotes, so that text may be no JSON at all, JSON that is
// no object, or an object with fields of the wrong shape. The name 'constructor' exists on plain
// JavaScript objects, so a careless lookup of a race class would find something.
test.each([
  'null',
  '2025',
  'Just some notes',
  JSON.stringify({
    raceClass: 'constructor',
    fuelSafetyMarginLaps: 1.5,
    pitStopConfig: null,
    tireStrategy: { compound: {} },
    optimization: { useWeightedRotation: true, riderWeights: [null, 5, { riderId: 'x' }] },
    riderConditionTimes: { x: null },
  }),
])('a race with %s for its settings is planned all the same', async (strategyNotes) => {
  const { manager, path, send } = await raceDay()
  await manager.patch(path, { strategyNotes })
  const race = await send('calculate-stints')
  // The text comes back unchanged even where it could not be used as settings.
  expect(race).toMatchObject({ strategyNotes, phase: 'PRE_RACE' })
  expect(race.stints).toHaveLength(3)
})

test('a saved plan comes back with its settings, but not with its notes or a rider who left', async () => {
  // A margin of 0 is falsy, so it would be lost wherever a default replaced it by mistake; the
  // checks below look for exactly 0.
  const day = await raceDay({ fuelSafetyMarginLaps: 0 })
  const { send, read, manager, path } = day
  const first = await send('calculate-stints')
  const plan = await send('saved-plans', { name: ' Plan A ' })
  // The name is trimmed. The laps are 30 + 30 + 26 = 86, as the last 53.3 minutes hold only 26
  // whole laps, and the stops take 190 + 210 = 400 seconds, or 6.67 minutes.
  expect(plan).toMatchObject({
    name: 'Plan A',
    summary: {
      estimatedStints: 3,
      estimatedPitStops: 2,
      estimatedLaps: 86,
      totalPitTimeMinutes: 6.67,
    },
    settings: { fuelSafetyMarginLaps: 0 },
  })

  await send('reject-benchmark')
  const other = strategyText({ notes: 'Rain is coming', fuelSafetyMarginLaps: 4 })
  await manager.patch(path, { strategyNotes: other, raceDurationMinutes: 120 })
  // The plan was saved for 180 minutes and the race now has 120, so its stints would not fit.
  expect(await send(`saved-plans/${plan.id}/apply`)).toMatch(/^409 .* another length/)
  const dayLater = '2026-06-28T08:00:00.000Z'
  await manager.patch(path, { raceDate: dayLater, raceDurationMinutes: 180 })
  // Applying must also replace a plan that exists and is approved, here one made with a margin of
  // 4 laps. The new plan then needs an approval of its own.
  await send('calculate-stints')
  await send('approve-benchmark')
  const applied = await send(`saved-plans/${plan.id}/apply`)
  expect(applied).toMatchObject({ phase: 'PRE_RACE', isBenchmarkApproved: false })
  // The margin returns from the saved plan, while the notes stay those of the race as it is now.
  expect(JSON.parse(applied.strategyNotes)).toMatchObject({
    notes: 'Rain is coming',
    fuelSafetyMarginLaps: 0,
  })
  // Cuts the date from an ISO time, as the race has moved by a day and only the times of day can
  // match.
  const hours = (times: string[]) => times.map((time) => time.slice(11))
  const plannedIn = ({ stints, plannedPitStops }: EnduranceRace) => [
    stints.map((stint) => [stint.riderId, stint.plannedLaps, stint.plannedFuelUsedLiters]),
    hours(stints.flatMap((stint) => [stint.plannedStartTime, stint.plannedEndTime])),
    hours(plannedPitStops.map((stop) => stop.plannedTime)),
  ]
  expect(plannedIn(applied)).toEqual(plannedIn(first))
  // The times follow the present start of the race, not the one for which the plan was saved.
  expect(applied.stints[0].plannedStartTime).toBe(dayLater)

  await send('reject-benchmark')
  await manager.delete(`${path}/riders/${first.riders[1].id}`)
  expect(await send(`saved-plans/${plan.id}/apply`)).toMatch(/^409 .* no longer rides/)
  // The refusal leaves the race as it was, with no half of a plan behind.
  expect(await read()).toMatchObject({ phase: 'PLANNING', stints: [] })
  expect((await manager.delete(`${path}/saved-plans/${plan.id}`)).status).toBe(200)
  expect(await read('/saved-plans')).toEqual([])
})

test('the pit wall: clocks, results and how far ahead of the plan the team is', async () => {
  const day = await raceDay()
  const { at, send, read, started } = day
  expect(await started()).toMatchObject({ phase: 'IN_PROGRESS', totalDeviation: null })
  // Nobody is riding yet, so there is nobody who could come in.
  expect(await send('pit-stops/start')).toMatch(/^409/)
  const [first] = (await read()).stints
  expect(await send('stints/start', { plannedStintId: first.id })).toMatchObject({
    currentStintNumber: 1,
    currentRiderId: first.riderId,
  })
  expect(await send('stints/start')).toBe('409 Stint 1 is running')
  // at least 1: the client reads the clock at once, and 0 means "not running"
  expect(await read('/timer-status')).toMatchObject({
    currentStintElapsed: 1,
    currentPitStopElapsed: 0,
    isOverLimit: false,
  })

  at(60.5)
  // A stop that still runs is not listed among the actual stops; it appears once it has ended.
  expect(await send('pit-stops/start')).toMatchObject({ actualPitStops: [] })
  // the phone's clock is a day ahead
  const wrong = { actualEndTime: '2026-06-28T09:00:30.000Z', actualBestLapMs: 116_400 }
  // The end is held to the server's time, 09:00:30, and not to the phone's. The 31 laps should
  // have taken 62 minutes and took 60.5, a gain of 1.5; 60.5 minutes over 31 laps make 117,097 ms
  // each. The running stop does not change the total yet.
  expect(await send('stints/end', { actualLaps: 31, ...wrong })).toMatchObject({
    currentStintNumber: 1,
    currentRiderId: null,
    totalDeviation: 1.5,
    actualStints: [
      {
        endTime: '2026-06-27T09:00:30.000Z',
        actualDurationMinutes: 60.5,
        actualLaps: 31,
        actualBestLapMs: 116_400,
        avgLapTime: 117_097,
        timeDeviationMinutes: 1.5,
      },
    ],
  })
  expect(await send('stints/start')).toBe('409 End the pit stop first')
  at(65)
  const work = { ...stop, actualDurationSeconds: 220, wasRearTireChange: true, newRearTireId: 'R7' }
  // The measured 220 seconds win over the 270 between the two presses. They are 30 more than the
  // planned 190, so half a minute of the lead of 1.5 is lost.
  expect(await send('pit-stops/end', work)).toMatchObject({
    totalDeviation: 1,
    actualPitStops: [
      { pitStopNumber: 1, duration: 220, rearTireChanged: true, refuelAmount: null },
    ],
  })
  // the stint begins at the end of the stop, even if it is recorded later
  const next = await send('stints/start')
  expect(next.actualStints[1].actualStartTime).toBe('2026-06-27T09:04:10.000Z')
  at(120)
  await send('stints/end', { actualLaps: 27 })
  at(130) // the connection was lost when the button was pressed
  // The press came at minute 125 and the request at 130; the stint begins at the press.
  const late = await send('stints/start', { pressedAt: '2026-06-27T10:05:00.000Z' })
  expect(late.actualStints[2].actualStartTime).toBe('2026-06-27T10:05:00.000Z')

  // the stop began while there was no connection
  at(133)
  await send('pit-stops/start', { pressedAt: '2026-06-27T10:11:00.000Z' })
  // From the press at minute 131 to the clock at 133 are 120 seconds.
  expect(await read('/timer-status')).toMatchObject({ currentPitStopElapsed: 120 })
})

test('nothing ends before it began, though the clock is put back', async () => {
  const { app, at, send, started } = await raceDay()
  await started()
  at(10)
  await send('stints/start')
  at(12)
  await send('pit-stops/start')
  // The clock now stands before the stop began at minute 12, so the end of the stop is raised to
  // its beginning. The next stint cannot start before that either, and its own end at minute 7 is
  // raised in the same way.
  at(8.5)
  await send('pit-stops/end', stop)
  await send('stints/end', { actualLaps: 1 })
  await send('stints/start')
  at(7)
  await send('stints/end', { actualLaps: 1 })
  // Reads the stored rows themselves, in the order they were written. The substr calls keep hours
  // and minutes, so 08:08:30 shows as 08:08.
  const timesOf = (table: string) =>
    app.database
      .prepare<[], string[]>(
        `SELECT substr(actualStartTime, 12, 5), substr(actualEndTime, 12, 5)
         FROM ${table} ORDER BY rowid`,
      )
      .raw()
      .all()
  expect(timesOf('drivenPitStop')).toEqual([['08:12', '08:12']])
  // The first stint counts from the start of the race at 08:00, although the button was pressed at
  // minute 10.
  expect(timesOf('drivenStint')).toEqual([
    ['08:00', '08:08'],
    ['08:12', '08:12'],
  ])
})

test('a race ridden to plan is on plan, however long the pit wall takes to note it', async () => {
  const { at, send, read, started } = await raceDay()
  const { stints } = await started()
  const { pitStops } = await read('/pit-stops/planned')
  const minuteOf = (time: string) => (Date.parse(time) - Date.parse(start)) / minute
  for (const { stintNumber, plannedStartTime, plannedEndTime, plannedLaps } of stints) {
    // Each start is noted a minute and a half late, and must still count from the planned time.
    at(minuteOf(plannedStartTime) + 1.5)
    await send('stints/start')
    // Stops are numbered from 1 like the stints before them. The last stint has none, so this is
    // undefined there.
    const stopped = pitStops[stintNumber - 1]
    let pressedAt = minuteOf(plannedEndTime)
    if (stopped) {
      at(pressedAt)
      await send('pit-stops/start')
      pressedAt += stopped.plannedDurationSeconds / 60 + 0.5
      at(pressedAt)
      // The stop is noted half a minute too long, but the measured time is the planned one, and
      // that counts.
      const actualDurationSeconds = stopped.plannedDurationSeconds
      await send('pit-stops/end', { ...stop, actualDurationSeconds })
    }
    at(pressedAt)
    // Works out from the noted stop when the rider really came in. If the moment of the press were
    // sent, the first stint would seem half a minute longer than its 60 minutes and the deviation
    // would not be 0.
    const actualEndTime = cameInAt(await read(), Date.parse(start) + pressedAt * minute)
    at(pressedAt + 0.5)
    await send('stints/end', { actualLaps: plannedLaps, actualEndTime })
  }
  expect(await read()).toMatchObject({ totalDeviation: 0, phase: 'COMPLETED' })
})

test('a crash is no lead, and the rest of the race has its riders', async () => {
  const day = await raceDay()
  await day.started()
  const crashed = await rideStint(day, 0, 5, { actualLaps: 2 })
  // Two laps are worth 4 minutes and took 5, so the team is 1 minute behind and not 55 ahead. The
  // plan keeps its three stints.
  expect(crashed).toMatchObject({ totalDeviation: -1, stints: [{}, {}, {}] })
  await rideStint(day, 20, 80, { actualLaps: 30 })
  const ended = await rideStint(day, 85, 130, { actualLaps: 22 })
  // After three stints the plan has no more, yet 50 of the 180 minutes remain. They become a
  // fourth stint for the rider whose turn it is.
  expect(aheadOf(ended, Date.parse(start) + 130 * minute).coming).toMatchObject([
    { stintNumber: 4, riderId: day.rider.id, plannedDurationMinutes: 50 },
  ])
  expect(await rideStint(day, 132, 181, { actualLaps: 24 })).toMatchObject({ phase: 'COMPLETED' })

  // The manager rode 5 + 45 minutes for 24 laps and the rider 60 + 49 for 54, so 159 minutes over
  // 78 laps make 122,308 ms. The average stint is 159 / 4 = 39.75, rounded to 39.8. Time between
  // stints is not ridden, and without noted stops it is no pit time either.
  expect(await day.read('/analytics')).toEqual({
    totalLaps: 78,
    totalRaceTime: 181,
    totalStints: 4,
    totalPitStops: 0,
    avgLapTime: 122_308,
    riderStats: [
      {
        riderId: day.manager.id,
        riderName: expect.any(String),
        stintCount: 2,
        totalStintTime: 50,
        avgLapTime: 125_000,
      },
      {
        riderId: day.rider.id,
        riderName: expect.any(String),
        stintCount: 2,
        totalStintTime: 109,
        avgLapTime: 121_111,
      },
    ],
    avgPitStopDuration: 0,
    totalPitTime: 0,
    avgStintDuration: 39.8,
    tireUsage: [],
  })
  expect((await day.manager.put(`${day.path}/archive`)).body.phase).toBe('ARCHIVED')
  const list = async (query = '') => (await day.manager.get(`/endurance-races${query}`)).body.length
  // An archived race is left out of the list unless it is asked for.
  expect([await list(), await list('?includeArchived=true')]).toEqual([0, 1])
  expect((await day.manager.delete(`${day.path}/delete-stints`)).status).toBe(409)
  expect((await day.manager.put(`${day.path}/unarchive`)).body.phase).toBe('COMPLETED')
})

test('nothing ends before it began, though the clock of the server was set back', async () => {
  const { at, send, started } = await raceDay()
  await started()
  at(20)
  await send('stints/start')
  await send('pit-stops/start')
  at(10)
  await send('pit-stops/end', stop)
  // The stop has a length of 0 instead of minus 10 minutes. The stint runs from the start of the
  // race at 08:00 to 08:10.
  const { actualStints, actualPitStops } = await send('stints/end', { actualLaps: 0 })
  expect(actualPitStops).toMatchObject([{ duration: 0 }])
  expect(actualStints).toMatchObject([{ actualDurationMinutes: 10 }])
})

test('a race waits for the rider who is still out, but not for longer than a day', async () => {
  const day = await raceDay()
  await day.started()
  await day.send('stints/start')
  // An hour after the planned end the first rider is still out, which keeps the race open and puts
  // him over his limit.
  day.at(180 + 60)
  expect((await day.read()).phase).toBe('IN_PROGRESS')
  expect(await day.read('/timer-status')).toMatchObject({ isOverLimit: true })
  // A full day after the planned end the race closes even though the stint was never ended.
  day.at(180 + 24 * 60)
  expect((await day.read()).phase).toBe('COMPLETED')
})

test('tires are followed from stop to stop', async () => {
  const day = await raceDay()
  const { at, send, rider, manager } = day
  await manager.post('/tires', { make: 'Torvik', model: 'Grip R', orientation: 'Rear' })
  const [{ uniqueID }] = (await manager.get('/tires')).body.data
  await day.started()
  // The first tire is known by its id in the team's stock, the second only by a name typed in.
  // Both must show up in the analytics under a readable name.
  for (const [index, newRearTireId] of [uniqueID, 'From the neighbours'].entries()) {
    at(index * 30 + 1)
    await send('stints/start')
    at(index * 30 + 25)
    await send('pit-stops/start')
    await send('stints/end', { actualLaps: 12 })
    at(index * 30 + 28)
    await send('pit-stops/end', { ...stop, wasRearTireChange: true, newRearTireId })
  }
  at(61)
  await send('stints/start')
  at(70) // a stop because of a puncture
  await send('pit-stops/start')
  at(73)
  // This stop falls within stint 3, so the tire that goes and the one that comes both belong to
  // stint 3.
  await send('pit-stops/end', { ...stop, wasRearTireChange: true, newRearTireId: 'A spare' })
  at(90)
  await send('stints/end', { actualLaps: 12 })
  // A tire fitted after stint 1 is used from stint 2, and is removed at the stint whose stop
  // replaces it. The spare was never replaced, so nothing is expected of its removal.
  expect((await rider.get(`${day.path}/analytics`)).body).toMatchObject({
    totalPitTime: 540,
    avgPitStopDuration: 180,
    tireUsage: [
      { tireName: 'Torvik Grip R', position: 'Rear', usedAtStint: 2, removedAtStint: 2 },
      { tireName: 'From the neighbours', position: 'Rear', usedAtStint: 3, removedAtStint: 3 },
      { tireName: 'A spare', position: 'Rear', usedAtStint: 3 },
    ],
  })
})

test('who may only look changes nothing, and who may not look sees nothing', async () => {
  const day = await raceDay()
  const { manager, rider, mechanic, teamId, memberId, path, draft } = day
  expect((await rider.get(path)).body.raceName).toBe(draft.raceName)
  const tries = [
    rider.post('/endurance-races', draft),
    rider.patch(path, { raceName: 'Mine' }),
    rider.delete(path),
    rider.post(`${path}/calculate-stints`, {}),
    rider.post(`${path}/stints/start`, {}),
  ]
  // The rider may read the race, as checked above, so each 403 is about the right to change it.
  for (const reply of await Promise.all(tries)) expect(reply.status).toBe(403)

  const rights = `/teams/${teamId}/members/${memberId(mechanic)}/permissions`
  const permissions = { canViewRaceStrategy: false, canEditRaceStrategy: false }
  await manager.put(rights, { permissions })
  // The third part of the path is the id of the race. The forecast needs the same right as the
  // race itself.
  for (const what of ['/endurance-races', path, `/weather/race-forecast/${path.split('/')[2]}`])
    expect((await mechanic.get(what)).status).toBe(403)
})

test('a race takes only riders, tracks and events of the team', async () => {
  const day = await raceDay()
  const { manager, mechanic, rider, path, draft, addRider } = day
  const stranger = (await smallTeam(day.app)).rider
  expect((await addRider(stranger, 3)).status).toBe(400)
  const theirs = (await stranger.post('/tracks', brno)).body.data.id
  // Each entry spoils one field of a draft that is otherwise valid, so the 400 can only come from
  // that field.
  const wrong = [
    { trackId: theirs },
    { calendarEventId: crypto.randomUUID() },
    { raceDurationMinutes: 2881 },
    { trackLengthKm: 0 },
    { raceDate: 'tomorrow' },
  ]
  for (const mistake of wrong) {
    const reply = await manager.post('/endurance-races', { ...draft, ...mistake })
    // Comparing the mistake together with the status makes a failure show which entry was let
    // through.
    expect([mistake, reply.status]).toEqual([mistake, 400])
  }
  const { body } = await manager.post(`/teams/${day.teamId}/guest-riders`, { name: 'Sam Guest' })
  // Only the id of a guest is at hand here, hence the cast.
  await addRider({ id: body.member.userId } as Person, 3)
  const { riders } = (await mechanic.get(path)).body
  expect(riders.map((one: { rider: { name: string } }) => one.rider.name)).toContain('Sam Guest')
  // Still one race: the refused drafts left nothing behind.
  expect((await rider.get('/endurance-races')).body).toHaveLength(1)
})

test('a race keeps the name and the weather of a track that went', async () => {
  const { app, manager, path, draft } = await raceDay()
  const weather = () => manager.get(`/weather/race-forecast/${path.split('/')[2]}`)
  // Deletes the row directly in the database. The race then has an empty trackId, but its name and
  // its place for the forecast remain.
  app.database.prepare('DELETE FROM track WHERE id = ?').run(draft.trackId)
  expect((await manager.get(path)).body).toMatchObject({ trackId: '', track: { name: brno.name } })
  expect((await weather()).body.data.forecastAvailable).toBe(true)

  app.database.prepare('UPDATE enduranceRace SET trackThen = NULL').run() // as in earlier releases
  // Without the copy in trackThen there is no place left, and the empty trackId selects the
  // message about a deleted track.
  expect(await weather()).toMatchObject({ status: 409, body: { message: /track .* deleted/ } })
})

test('the forecast names the laps that a new plan will lose to the rain', async () => {
  const day = await raceDay()
  const forecast = async () =>
    (await day.manager.get(`/weather/race-forecast/${day.path.split('/')[2]}`)).body.data
  const { daysUntilRace, conditions, strategyImpact } = await forecast()
  expect(daysUntilRace).toBe(7)

  const laps = async (weather: object) => {
    const { stints } = await day.send('calculate-stints', weather)
    // A plan that stays would make the next calculation a 409, so each one is rejected once its
    // reply is at hand.
    await day.send('reject-benchmark')
    return stints.reduce((sum: number, stint: PlannedStint) => sum + stint.plannedLaps, 0)
  }
  // Dry laps less wet laps, planned with the very conditions that the forecast returned.
  const lost = (await laps({})) - (await laps({ weatherConditions: conditions }))
  expect(strategyImpact.estimatedLapsLost).toBe(lost)
  expect(lost).toBeGreaterThan(0)

  // Twenty days before the race there is no forecast yet, and toEqual makes sure that no
  // conditions or impact are sent.
  day.at(-20 * 24 * 60)
  expect(await forecast()).toEqual({ forecastAvailable: false, daysUntilRace: 20 })
})

test('a rider who deletes his account leaves a gap in the plan, and with the team its races go', async () => {
  const { app, rider, send, read } = await raceDay()
  await send('calculate-stints')
  const leaving = { password: 'Paddock1', confirmation: 'DELETE MY ACCOUNT' }
  expect((await rider.delete('/auth/account', leaving)).status).toBe(200)
  const { stints, riders } = await read()
  expect(riders).toHaveLength(1)
  // The stint keeps its place in the plan but has no rider, which is why the approval below is
  // refused.
  expect(stints[1]).toMatchObject({ riderId: '', rider: { name: 'Deleted user' } })
  expect(await send('approve-benchmark')).toMatch(/^409/)

  app.database.exec('DELETE FROM team')
  // The team is deleted by plain SQL, past the routes, so the rows of its races must go by the
  // database's own rules.
  for (const table of ['enduranceRace', 'enduranceRider', 'stintPlan', 'plannedStint'])
    expect(app.database.prepare(`SELECT count(*) FROM ${table}`).pluck().get()).toBe(0)
})
