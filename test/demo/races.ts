// Endurance races in each phase: being planned, ready, running and completed.
import type { EnduranceRace } from '@/contract/enduranceRaces'
import { strategyText, type StrategyEntries } from '@/contract/strategyConfig'
import { first, type Person } from './ask'
import { dayMs } from './days'
import { writeRows } from './rows'

const minuteMs = 60_000

const brno = {
  name: 'Brno',
  location: 'Brno',
  country: 'Czechia',
  length: 5403,
  latitude: 49.2055,
  longitude: 16.4519,
}
const poznan = {
  name: 'Poznań',
  location: 'Przeźmierowo',
  country: 'Poland',
  length: 4083,
  latitude: 52.4189,
  longitude: 16.7961,
}
/**
 * Strategy notes are sent as one text, so this is put into every text built here, including the
 * one that later replaces the notes of the six-hour race.
 */
const pitStopConfig = { refuelTimeSeconds: 75 }

/**
 * The length is in metres, and becomes kilometres only in the request. The start is kept as a
 * Date, because it may lie in the past as well as ahead.
 */
type Plan = { start: Date; minutes: number; track: { id: string; length: number } }

export async function fillRaces(manager: Person) {
  const crew = await findCrew(manager)
  const addTrack = async (track: typeof brno) => ({
    id: (await manager('POST /tracks', { body: track })).id,
    length: track.length,
  })
  const tracks = { brno: await addTrack(brno), poznan: await addTrack(poznan) }

  // Creates a race with the whole crew and returns its id wrapped as params, ready to be passed or
  // spread into the calls that follow.
  async function add(raceName: string, { start, minutes, track }: Plan, more?: StrategyEntries) {
    const { id } = await manager('POST /endurance-races', {
      body: {
        raceName,
        trackId: track.id,
        raceDate: start.toISOString(),
        raceDurationMinutes: minutes,
        trackLengthKm: track.length / 1000,
        strategyNotes: strategyText({ pitStopConfig, ...more }),
      },
    })
    // The lap times of the crew are meant for Brno and are scaled by track length. On the 4083 m
    // of Poznań, 130,100 ms becomes 130,100 * 4083 / 5403, rounded to 98,315 ms. lapMs itself is
    // taken out of the body. Positions count from 1 in the order of the crew.
    for (const [index, { lapMs, ...rider }] of crew.entries())
      await manager('POST /endurance-races/:id/riders', {
        params: { id },
        body: {
          ...rider,
          orderPosition: index + 1,
          averageLapTimeMs: Math.round((lapMs * track.length) / brno.length),
          stintDurationMinutes: 60,
        },
      })
    return { params: { id } }
  }
  type Race = Awaited<ReturnType<typeof add>>
  const calculate = (race: Race) =>
    manager('POST /endurance-races/:id/calculate-stints', { ...race, body: {} })
  const approve = (race: Race) => manager('POST /endurance-races/:id/approve-benchmark', race)
  const keep = (race: Race, name: string) =>
    manager('POST /endurance-races/:id/saved-plans', { ...race, body: { name } })
  // setHours returns a timestamp, to which whole days are added: day(-34, 9) is nine o'clock local
  // time, 34 days ago.
  const day = (days: number, hour: number) =>
    new Date(new Date().setHours(hour, 0, 0, 0) + days * dayMs)

  // Only added, with no stints calculated, so this race remains in planning.
  const open = { start: day(3, 14), minutes: 240, track: tracks.poznan }
  await add('Poznań 4 Hours', open, { notes: 'Bring the wets' })

  const next = await add('Brno 6 Hours', { start: day(10, 10), minutes: 360, track: tracks.brno })
  await calculate(next)
  await keep(next, 'Plan A - In turn')
  // The first plan is saved under a name before it is rejected. The strategy then changes and the
  // stints are calculated again, so the race ends up with two saved plans to compare, the second
  // of them approved.
  await manager('POST /endurance-races/:id/reject-benchmark', next)
  const optimization = { allowDoubleStints: true, optimizePitWindows: true }
  const strategyNotes = strategyText({ notes: 'Rain likely at noon', pitStopConfig, optimization })
  await manager('PATCH /endurance-races/:id', { ...next, body: { strategyNotes } })
  await calculate(next)
  await keep(next, 'Plan B - Double stints')
  await approve(next)

  // 157 of the 480 minutes have passed, so the race is still running whenever the demo is filled.
  // The same moment serves as planned and as actual start, which matters because ride() counts
  // from raceDate.
  const running = new Date(Date.now() - 157 * minuteMs)
  const live = await add('Brno Night Race', { start: running, minutes: 480, track: tracks.brno })
  await calculate(live)
  await approve(live)
  const actualStartTime = running.toISOString()
  ride(await manager('POST /endurance-races/:id/start', { ...live, body: { actualStartTime } }))

  const past = { start: day(-34, 9), minutes: 360, track: tracks.poznan }
  const over = await add('Poznań 6 Hours', past)
  await calculate(over)
  // This race is never started through the API. ride() therefore gets a phase other than
  // IN_PROGRESS and marks the race as completed itself.
  ride(await approve(over))
}

/** Finds the two riders of the team, and adds a guest rider. */
async function findCrew(manager: Person) {
  const { team } = await manager('GET /teams/my-team')
  const { members } = await manager('GET /teams/members')
  const { member: guest } = await manager('POST /teams/:id/guest-riders', {
    params: { id: team?.id ?? '' },
    body: { name: 'Sam Rivers' },
  })
  // Members are found by their exact name, so a name changed in main.ts has to be changed here
  // too.
  const idOf = (name: string) => first(members, (member) => member.name === name).userId
  return [
    {
      riderId: idOf('Mira Lang'),
      riderNumber: '27',
      lapMs: 130_100,
      fuelConsumptionL100km: 15.2,
    },
    {
      riderId: idOf('Lea Novak'),
      riderNumber: '14',
      lapMs: 131_400,
      fuelConsumptionL100km: 14.8,
    },
    { riderId: guest.userId, riderNumber: '88', lapMs: 132_600, fuelConsumptionL100km: 15 },
  ]
}

/** How each stint and each pit stop differed from the plan. */
const surprises = [
  { laps: 0, pace: 1.004, seconds: 6 },
  { laps: 1, pace: 0.988, seconds: -4 },
  { laps: -1, pace: 1.013, seconds: 22 },
  { laps: 0, pace: 0.996, seconds: 3 },
  { laps: 1, pace: 0.991, seconds: -2 },
]

/**
 * Times computed below can have fractions of a millisecond, which Date cuts off.
 */
const text = (time: number) => new Date(time).toISOString()

/** Records the stints and stops of a planned race until now, or to its end. */
function ride({ id: raceId, phase, raceDate, stints }: EnduranceRace) {
  writeRows((insert, database) => {
    // The clock of the race: it moves to the end of each stop, where the next stint begins.
    let at = Date.parse(raceDate)
    for (const { stintNumber, riderId, plannedLaps, plannedDuration } of stints) {
      // The list repeats when there are more stints than entries: stint 1 takes the entry at index
      // 1, stint 5 the one at index 0, stint 6 the one at index 1 again.
      const surprise = surprises[stintNumber % surprises.length]!
      const lapMs = (plannedDuration * minuteMs) / plannedLaps
      const laps = plannedLaps + surprise.laps
      // For 27 laps planned in 60 minutes, lapMs is about 133,333. Stint 1 rides 28 laps at pace
      // 0.988, which takes about 61.5 minutes.
      const end = at + laps * lapMs * surprise.pace
      const stint = { id: crypto.randomUUID(), raceId, riderId, actualStartTime: text(at) }
      // The rider is still on track, so the stint is stored without an end, and nothing after it
      // has happened yet.
      if (end > Date.now()) {
        insert('drivenStint', stint)
        break
      }
      // The best lap is 1.8 % quicker than the planned average, plus 37 ms per stint number:
      // 130,970 ms for stint 1 of the example above.
      const actualBestLapMs = Math.round(lapMs * 0.982) + stintNumber * 37
      insert('drivenStint', {
        ...stint,
        actualEndTime: text(end),
        actualLaps: laps,
        actualBestLapMs,
      })
      // A stop takes 95 seconds plus the surprise, so 91 seconds after stint 1.
      at = end + (95 + surprise.seconds) * 1000
      // Stint numbers count from 1, so this is the last stint, and no stop follows it.
      if (stintNumber === stints.length) break
      // The rear tire changes at every second stop: the one after stint 2 fits R42. The flags are
      // written as 0 and 1, because better-sqlite3 does not bind booleans.
      const changesRear = stintNumber % 2 === 0
      insert('drivenPitStop', {
        id: crypto.randomUUID(),
        raceId,
        actualStartTime: text(end),
        actualEndTime: text(at),
        wasRefueling: 1,
        refuelAmountLiters: 17.5 + (stintNumber % 3) / 2,
        wasRearTireChange: Number(changesRear),
        newRearTireId: changesRear ? `R${40 + stintNumber}` : null,
      })
    }
    // A running race keeps its phase. The update belongs to the same transaction as the stints, so
    // a completed race cannot be stored without them.
    if (phase !== 'IN_PROGRESS')
      database
        .prepare(`UPDATE enduranceRace SET phase = 'COMPLETED', actualStartTime = ? WHERE id = ?`)
        .run(raceDate, raceId)
  })
}
