/*
 * Sends requests to a served app as the members of a small team and as a stranger, and checks the
 * statuses and bodies that come back. Each test calls `raceDay` for its own team, track and first
 * race, then changes only what it is about. Two records are deleted straight in the database, to
 * see what a race still shows without them.
 */
import { expect, test } from 'vitest'
import type { SprintRaceDraft } from '@/contract/sprintRaces'
import { r6, sheet } from '@/test/garage'
import { join, serve } from '@/test/serve'
import { smallTeam } from '@/test/team'
import { brno } from '@/test/tracks'

async function raceDay() {
  const team = await smallTeam(await serve())
  const { manager, teamId } = team
  // A valid draft for the tests to spoil one field at a time. It has laps but no duration, and it
  // starts late in the UTC day, which matters for the filter by `endDate`.
  const draft = {
    teamId,
    raceName: 'Sprint 1',
    trackId: (await manager.post('/tracks', brno)).body.data.id,
    raceDate: '2026-06-27T23:30:00.000Z',
    numberOfLaps: 12,
  }
  const add = async (more: Partial<SprintRaceDraft> = {}) =>
    // always set for a new race
    (await manager.post('/sprint-races', { ...draft, ...more })).body.sprintRace.id as string
  // The first race is added here, so every test starts with 'Sprint 1' in the list.
  const path = `/sprint-races/${await add()}`
  return { ...team, draft, add, path }
}

test('a race goes through its phases one by one; what was planned stays, results come', async () => {
  const { manager, path } = await raceDay()
  const enter = async (phase: string) => (await manager.put(`${path}/phase`, { phase })).status
  // Four decimals go in and three come back: 102.3456 is kept as 102.346.
  const entry = { riderId: manager.id, isMainRider: true, targetRaceTime: 102.3456 }
  const { rider } = (await manager.post(`${path}/riders`, entry)).body
  expect(rider).toMatchObject({ targetRaceTime: 102.346, finishPosition: null })

  // The race is still before qualifying, so going to RACE would skip a phase. The same step that
  // gives 409 here is accepted once QUALIFYING has been entered only if it is the next one.
  expect(await enter('RACE')).toBe(409)
  expect(await enter('QUALIFYING')).toBe(200)
  expect(await enter('QUALIFYING')).toBe(409) // another user has already changed the phase
  // From here on the plan is closed: a new name, another rider and deletion are each refused with
  // 409, while the results below are accepted.
  expect((await manager.put(path, { raceName: 'Other' })).status).toBe(409)
  expect((await manager.post(`${path}/riders`, entry)).status).toBe(409)
  expect((await manager.delete(path)).status).toBe(409)

  const { sprintRace } = (await manager.put(path, { actualFinishPosition: 3 })).body
  // The old name shows that the refused change left no trace.
  expect(sprintRace).toMatchObject({ raceName: 'Sprint 1', actualFinishPosition: 3 })
  const results = `/sprint-races/riders/${rider.id}`
  await manager.put(results, { actualBestRaceTime: 101.2, raceNotes: 'Wind' })
  // Null clears a note, but a field that is left out keeps its value: 101.2 from the request
  // before is still there.
  await manager.put(results, { raceNotes: null })
  expect((await manager.get(`${path}/riders`)).body.riders).toMatchObject([
    { actualBestRaceTime: 101.2, raceNotes: null, targetRaceTime: 102.346 },
  ])
})

test('a race is as long as its laps or its minutes say, never both or neither', async () => {
  const { manager, path, draft } = await raceDay()
  // The draft already has 12 laps, so 20 minutes on top would give both.
  expect((await manager.post('/sprint-races', { ...draft, raceDuration: 20 })).status).toBe(400)
  // The request names only the laps, yet it is refused because the stored race has no duration
  // either. The rule therefore has to look at the race as it would be after the change.
  expect((await manager.put(path, { numberOfLaps: null })).status).toBe(400)
  // Swapping one for the other works only within a single request, since either half alone breaks
  // the rule.
  const changed = await manager.put(path, { numberOfLaps: null, raceDuration: 20 })
  expect(changed.body.sprintRace).toMatchObject({ numberOfLaps: null, raceDuration: 20 })
})

test('a race names nothing that its team may not see, and keeps those who left', async () => {
  const { app, manager, rider, mechanic, memberId, path, draft } = await raceDay()
  const stranger = await join(app)
  const motorcycleId = (await stranger.post('/motorcycles', r6)).body.data.id
  const setupId = (await stranger.post('/setups', { ...sheet, motorcycleId })).body.id
  const entry = { riderId: rider.id, isMainRider: false }
  // Each part is added to an entry that is valid by itself, so the 400 comes from that part. The
  // last one replaces the `riderId` of the entry.
  const refused = [{ motorcycleId }, { setupId }, { frontTireId: 'none' }, { riderId: stranger.id }]
  for (const part of refused)
    expect((await manager.post(`${path}/riders`, { ...entry, ...part })).status).toBe(400)
  const trackId = (await stranger.post('/tracks', brno)).body.data.id
  expect((await manager.put(path, { trackId })).status).toBe(400)

  const own = (await manager.post('/motorcycles', r6)).body.data.id
  await manager.post(`${path}/riders`, { ...entry, motorcycleId: own })
  // The order of these two entries is the order of the rows expected below.
  await manager.post(`${path}/riders`, { ...entry, riderId: mechanic.id })
  const reason = 'Moved to another team'
  // Two ways of leaving: the rider's membership ends but the account stays, while the mechanic's
  // account is deleted. The first entry keeps its name, the second shows 'Deleted user' and an
  // empty `riderId`.
  await manager.post(`/teams/${draft.teamId}/members/${memberId(rider)}/terminate`, { reason })
  app.database.prepare('DELETE FROM motorcycle WHERE id = ?').run(own)
  app.database.prepare('DELETE FROM user WHERE id = ?').run(mechanic.id)
  const { name } = (await rider.get('/auth/me')).body.user
  expect((await manager.get(`${path}/riders`)).body.riders).toMatchObject([
    { rider: { name }, motorcycleId: null, motorcycle: null },
    { riderId: '', rider: { name: 'Deleted user' } },
  ])
  // Outside the team the answer is 404, as for a race that does not exist. A member without the
  // right to write gets 403 instead.
  expect((await rider.get(path)).status).toBe(404)
  expect((await stranger.post('/sprint-races', draft)).status).toBe(404)
})

test('an empty id is no id, in any room of the team', async () => {
  const { manager, rider, teamId, draft, path } = await raceDay()
  const endurance = { ...draft, raceDurationMinutes: 60, trackLengthKm: 4 }
  const { id } = (await manager.post('/endurance-races', endurance)).body
  const entry = { riderId: rider.id, isMainRider: true }
  const pace = { averageLapTimeMs: 1e5, stintDurationMinutes: 60, fuelConsumptionL100km: 9 }
  const meeting = { title: 'Meeting', type: 'MEETING', status: 'CONFIRMED', allDay: false }
  const planned = { ...meeting, teamId, startDate: draft.raceDate, isRecurring: false }
  // Each row holds a path, a body that is accepted as it stands, and the ids to blank in it.
  const calls: [string, object, string[]][] = [
    ['/calendar/events', planned, ['trackId']],
    ['/sprint-races', draft, ['trackId', 'calendarEventId']],
    [`${path}/riders`, entry, ['riderId', 'motorcycleId', 'setupId', 'frontTireId', 'rearTireId']],
    ['/endurance-races', endurance, ['trackId', 'calendarEventId']],
    [
      `/endurance-races/${id}/riders`,
      { ...entry, ...pace, orderPosition: 1 },
      ['riderId', 'motorcycleId'],
    ],
  ]
  for (const [call, body, names] of calls) {
    // One id is blanked at a time. The path and the name are part of the compared array, so a
    // failure says which case it was.
    for (const name of names)
      expect([call, name, (await manager.post(call, { ...body, [name]: '' })).status]).toEqual([
        call,
        name,
        400,
      ])
    // The unchanged body must pass, which proves that the empty id alone caused the refusals
    // above.
    expect([call, (await manager.post(call, body)).status]).toEqual([call, 200])
  }
})

test('who may only look reads the races and changes nothing', async () => {
  const { manager, rider, mechanic, path, draft } = await raceDay()
  const reads = [await rider.get('/sprint-races'), await rider.get(path)]
  expect(reads.map(({ status }) => status)).toEqual([200, 200])
  // The writes run one after another and end with the deletion. The mechanic still finds one race
  // afterwards, so none of them took effect.
  const writes = [
    await rider.post('/sprint-races', draft),
    await rider.put(path, { actualFinishPosition: 1 }),
    await rider.put(`${path}/phase`, { phase: 'QUALIFYING' }),
    await rider.delete(path),
  ]
  expect(writes.map(({ status }) => status)).toEqual([403, 403, 403, 403])
  // the rider that a mechanic has chosen does not matter here
  const chosen = { 'x-on-behalf-of-rider': manager.id }
  expect((await mechanic.get('/sprint-races', chosen)).body.sprintRaces).toHaveLength(1)
})

test('the list: earliest first, by phase, track and day', async () => {
  const { manager, add, draft } = await raceDay()
  // Added second but dated earlier, so the list must sort by date and not by creation.
  await add({ raceName: 'Sprint 0', raceDate: '2026-05-01T09:00:00.000Z' })
  const names = async (query: string) => {
    const { body } = await manager.get(`/sprint-races?${query}`)
    return body.sprintRaces.map(({ raceName }: SprintRaceDraft) => raceName)
  }
  expect(await names(`teamId=${draft.teamId}&trackId=${draft.trackId}`)).toEqual([
    'Sprint 0',
    'Sprint 1',
  ])
  expect(await names('phase=RACE')).toEqual([])
  // 'Sprint 1' starts at 23:30 on the last day asked for and still counts, because only the day is
  // compared. With an end one day earlier, below, it drops out.
  expect(await names('startDate=2026-05-02&endDate=2026-06-27')).toEqual(['Sprint 1'])
  expect(await names('endDate=2026-06-26')).toEqual(['Sprint 0'])
})
