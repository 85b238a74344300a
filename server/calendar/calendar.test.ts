/*
 * Runs calendar requests against a test server whose clock stands at 1 June 2026, 08:00 UTC, with
 * a fresh team before each test. Events are made through `add`, which posts the race below with
 * some fields replaced, and the tests then look at the status or read the data back as another
 * member. The export is read through `exported`, as lines of text. Expected dates are written out
 * in full, so they hold only for this race and this clock.
 */
import { beforeEach, expect, test } from 'vitest'
import { serve } from '@/test/serve'
import { joinTeam, smallTeam } from '@/test/team'
import { join } from '@/test/serve'

/**
 * `add` and `exported` read this when they are called, so they work only inside a test, after
 * `beforeEach` has set it.
 */
let team: Awaited<ReturnType<typeof smallTeam>>
beforeEach(async () => {
  team = await smallTeam(await serve({ clock: () => new Date('2026-06-01T08:00:00Z') }))
})

/**
 * It runs from 30 June into July, so a range that begins on 1 July still overlaps it. The
 * semicolon and the comma in the title must be escaped in the export.
 */
const race = {
  title: 'Race; Brno, round 2',
  type: 'RACE',
  status: 'CONFIRMED',
  startDate: '2026-06-30T08:00:00.000Z',
  endDate: '2026-07-02T16:00:00.000Z',
  allDay: false,
  isRecurring: false,
}

/**
 * Fields in `more` win over those of the race. The whole reply is returned, since some tests need
 * its status and others its body.
 */
async function add(more = {}) {
  const { manager, teamId } = team
  return manager.post('/calendar/events', { teamId, ...race, ...more })
}

test('a range contains the events that overlap it, and each occurrence of repeated ones', async () => {
  await add()
  await add({
    title: 'Stand-up',
    startDate: '2026-06-01T16:00:00.000Z',
    endDate: null,
    isRecurring: true,
    recurrenceRule: 'FREQ=WEEKLY',
  })
  // The race began before this range but ends on 2 July, so it is in. The stand-up repeats on
  // Mondays from 1 June: 29 June is too early and 20 July too late, which leaves the 6th and the
  // 13th.
  const range = 'startDate=2026-07-01T00:00:00.000Z&endDate=2026-07-14T23:59:59.999Z'
  const { events } = (await team.rider.get(`/calendar/events?teamId=${team.teamId}&${range}`)).body
  expect(
    events.map(({ title, startDate }: typeof race) => [title, startDate.slice(5, 10)]),
  ).toEqual([
    [race.title, '06-30'],
    ['Stand-up', '07-06'],
    ['Stand-up', '07-13'],
  ])
  // Without dates the range is open at both ends, where a repeated event counts once: the race and
  // the stand-up make two.
  expect((await team.rider.get('/calendar/events')).body.events).toHaveLength(2)
})

test('a repeated all-day event keeps its calendar day, also after daylight saving ends', async () => {
  await add({
    allDay: true,
    startDate: '2026-10-26T00:00:00.000Z', // a Monday in UTC, but still Sunday in New York
    endDate: null,
    isRecurring: true,
    recurrenceRule: 'FREQ=WEEKLY;BYDAY=MO',
    timeZone: 'America/New_York',
  })
  // the range of a client in New York, where the 2nd of November begins at 05:00 UTC
  const range = 'startDate=2026-11-02T05:00:00.000Z&endDate=2026-11-17T04:59:59.999Z'
  // The first occurrence, midnight UTC on 2 November, lies five hours before the range. It is
  // found because the store looks for all-day events from almost a day earlier.
  const { events } = (await team.rider.get(`/calendar/events?${range}`)).body
  expect(events.map(({ startDate }: typeof race) => startDate)).toEqual(
    ['02', '09', '16'].map((day) => `2026-11-${day}T00:00:00.000Z`),
  )
})

test.each([
  ['a short title', { title: ' ab ' }],
  ['an end before its start', { endDate: '2026-06-30T07:59:00.000Z' }],
  ['a short colour code', { color: '#fff' }],
  ['an invalid recurrence rule', { isRecurring: true, recurrenceRule: 'Mondays' }],
  [
    'a rule without any occurrence',
    { isRecurring: true, recurrenceRule: 'FREQ=YEARLY;BYMONTH=2;BYMONTHDAY=30' },
  ],
  ['more than a month', { endDate: '2026-08-01T08:00:00.000Z' }],
  ['a mistyped year', { startDate: '2206-06-30T08:00:00.000Z', endDate: null }],
  ['a track that the team does not have', { trackId: 'x' }],
])('an event with %s is refused', async (_, more) => {
  // Some of these are refused by the fields of the draft and others by the checks of the store,
  // but the status must be the same.
  expect((await add(more)).status).toBe(400)
})

test('the whole team is invited, and all members answer for themselves', async () => {
  const { manager, mechanic, rider, app } = team
  const { event } = (await add()).body
  expect(event.createdBy).toMatchObject({ firstName: 'Person', lastName: /\d/ })
  const path = `/calendar/events/${event.id}`
  await joinTeam(manager, await join(app)) // later members are invited too
  const guests = `/teams/${team.teamId}/guest-riders`
  // guests have no account to answer with
  const guest = (await manager.post(guests, { name: 'Sam Ruiz' })).body.member
  expect((await manager.post(`${path}/participants`, { userId: guest.userId })).status).toBe(400)
  // A rider can see the event, so the refusal is 403 and not 404.
  expect((await rider.put(path, { title: 'Mine' })).status).toBe(403)
  expect((await rider.put(`${path}/participants/${mechanic.id}`, { status: 'MAYBE' })).status).toBe(
    403,
  )
  await rider.put(`${path}/participants/${rider.id}`, { status: 'DECLINED' })
  // This event is made after the fourth member joined, so `inviteTeam` invites all four at once.
  // The guest rider is left out of the count.
  const next = (await add()).body.event.id
  const asked = (await mechanic.get(`/calendar/events/${next}/participants`)).body.participants
  expect(asked).toHaveLength(4)
  const { participants } = (await mechanic.get(`${path}/participants`)).body
  // Participants come in the order in which their rows were made: the manager who created the
  // event, the mechanic, the rider, then the late member. An answer changes the row in place, so
  // the rider stays third.
  expect(participants.map(({ status }: { status: string }) => status)).toEqual([
    'ATTENDING',
    'INVITED',
    'DECLINED',
    'INVITED',
  ])
  // Only the fields that are sent change: the end of the race must survive, and null is accepted
  // for the description.
  await manager.put(path, { description: null, title: 'Race, round 3' })
  expect((await rider.get(path)).body.event).toMatchObject({
    title: 'Race, round 3',
    endDate: race.endDate,
  })
})

/**
 * The query goes into the URL as it is. Folded lines are not joined again, so each entry is a line
 * as it stands in the file.
 */
async function exported(query = '') {
  const url = `/api/calendar/export?${query}`
  const reply = await team.app.inject({ url, headers: team.rider.headers })
  return reply.body.split('\r\n')
}

test('the calendar is exported as an iCalendar file', async () => {
  // The line break must be escaped, or the text after it would begin a second event. Each "é"
  // takes two bytes, so this description has 155 with its name and must be folded, though it has
  // only 95 characters.
  await add({ description: `Line one\nBEGIN:VEVENT ${'é'.repeat(60)}` })
  const lines = await exported()
  expect(lines).toContain('SUMMARY:Race\\; Brno\\, round 2')
  expect(lines).toContain('DTSTART:20260630T080000Z')
  expect(lines.filter((line) => line === 'BEGIN:VEVENT')).toHaveLength(1)
  expect(Math.max(...lines.map((line) => Buffer.byteLength(line)))).toBeLessThanOrEqual(75)
})

test('the export contains a repeated event once, in local time with its VTIMEZONE', async () => {
  const weekly = { isRecurring: true, recurrenceRule: 'FREQ=WEEKLY;UNTIL=20261102' }
  const timeZone = 'Europe/Warsaw'
  await add({ ...weekly, timeZone, endDate: null })
  await add({ ...weekly, timeZone, allDay: true, startDate: '2026-06-29T00:00:00.000Z' })
  // The range chooses the events but does not cut them: both keep their start in June.
  const lines = await exported('startDate=2026-07-01T00:00:00Z&endDate=2026-07-31T00:00:00Z')
  // The zone is described once, for the timed event, as whole days need none. 08:00 UTC is 10:00
  // in Warsaw in summer. The all-day event ends on 2 July, so the file names 3 July. The last day
  // of the timed rule ends at 23:59:59 in Warsaw, which is 22:59:59 UTC in November.
  expect(lines.filter((line) => /^(DTSTART|DTEND|RRULE|TZ)/.test(line))).toEqual([
    'TZID:Europe/Warsaw',
    'DTSTART:20251026T030000',
    'TZOFFSETFROM:+0200',
    'TZOFFSETTO:+0100',
    'RRULE:FREQ=YEARLY;BYMONTH=10;BYDAY=-1SU',
    'DTSTART:20260329T020000',
    'TZOFFSETFROM:+0100',
    'TZOFFSETTO:+0200',
    'RRULE:FREQ=YEARLY;BYMONTH=3;BYDAY=-1SU',
    'DTSTART;VALUE=DATE:20260629',
    'DTEND;VALUE=DATE:20260703',
    'RRULE:FREQ=WEEKLY;UNTIL=20261102',
    'DTSTART;TZID=Europe/Warsaw:20260630T100000',
    'RRULE:FREQ=WEEKLY;UNTIL=20261102T225959Z',
  ])
})
