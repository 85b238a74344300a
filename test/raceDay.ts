/*
 * Sets up a server with a small team, a track and a race, and returns helpers that drive the race
 * as its manager. The server's clock reads the shared `time`, which begins about a week before the
 * start and stands still until `at` or `started` moves it.
 */
import { strategyText } from '@/contract/strategyConfig'
import { type Person, serve } from './serve'
import { smallTeam } from './team'
import { drawnBrno } from './tracks'

export const start = '2026-06-27T08:00:00.000Z'
export const minute = 60_000

/** Creates a team and a race with two equal riders, and a clock that the test sets. */
export async function raceDay(settings = {}, raceDurationMinutes = 180) {
  let time = Date.parse('2026-06-20T12:00:00Z')
  const app = await serve({ clock: () => new Date(time) })
  const team = await smallTeam(app)
  const { manager, rider } = team
  const trackId = (await manager.post('/tracks', drawnBrno)).body.data.id
  const draft = {
    raceName: 'Three hours of Brno',
    trackId,
    raceDate: start,
    raceDurationMinutes,
    trackLengthKm: 4,
    strategyNotes: strategyText({ notes: 'Bring lights', ...settings }),
  }
  const { body: race } = await manager.post('/endurance-races', draft)
  const path = `/endurance-races/${race.id}`
  const addRider = (person: Person, orderPosition: number, more = {}) =>
    manager.post(`${path}/riders`, {
      riderId: person.id,
      orderPosition,
      averageLapTimeMs: 120_000,
      stintDurationMinutes: 60,
      fuelConsumptionL100km: 12.5,
      ...more,
    })
  await addRider(manager, 1)
  await addRider(rider, 2)

  // Gives the body on a 200, otherwise the status and message as one string, so that a test can
  // compare a refusal in a single line.
  const send = async (what: string, body: object = {}) => {
    const reply = await manager.post(`${path}/${what}`, body)
    return reply.status === 200 ? reply.body : `${reply.status} ${reply.body.message}`
  }
  return {
    ...team,
    draft,
    path,
    send,
    addRider,
    read: async (what = '') => (await manager.get(path + what)).body,
    // Counts from the planned start, not from the current time: `at(90)` sets the clock to 09:30
    // UTC.
    at: (minutes: number) => void (time = Date.parse(start) + minutes * minute),
    // The order matters: the plan is calculated and approved while the clock is still before the
    // race, then the clock jumps to the start.
    started: async () => {
      await send('calculate-stints')
      await send('approve-benchmark')
      time = Date.parse(start)
      return send('start')
    },
  }
}
