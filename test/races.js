// A season of endurance races for the demo: being planned, ready, running, and over.
import Sqlite from 'better-sqlite3'
import { randomUUID } from 'node:crypto'

const minuteMs = 60_000
const dayMs = 1440 * minuteMs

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
const pitStopConfig = { refuelTimeSeconds: 75 }

/** `database` is the file that the server keeps: no call tells of hours that have passed. */
export async function fillRaces(manager, database) {
  const { members } = await manager('GET', '/teams/members')
  const { team } = await manager('GET', '/teams/my-team')
  const { member: guest } = await manager('POST', `/teams/${team.id}/guest-riders`, {
    name: 'Sam Rivers',
  })
  // Throws when nobody in the team has this name, so these members must have joined before.
  const idOf = (name) => members.find((member) => member.name === name).userId
  // `lap` is in milliseconds on the Brno track; `add` converts it for other tracks.
  const crew = [
    { riderId: idOf('Mira Lang'), riderNumber: '27', lap: 130_100, consumption: 15.2 },
    { riderId: idOf('Lea Novak'), riderNumber: '14', lap: 131_400, consumption: 14.8 },
    { riderId: guest.userId, riderNumber: '88', lap: 132_600, consumption: 15 },
  ]
  const tracks = { brno, poznan }
  // Replaces each draft with the server's reply, because `add` needs the track's id.
  for (const [name, track] of Object.entries(tracks))
    tracks[name] = await manager('POST', '/tracks', track)

  // Creates a race with its riders and returns its API path. Options other than `track` and
  // `riders` end up in the strategy notes, where they may override `pitStopConfig`.
  async function add(raceName, start, minutes, { track, riders = crew, ...settings }) {
    const race = await manager('POST', '/endurance-races', {
      raceName,
      trackId: track.id,
      raceDate: new Date(start).toISOString(),
      raceDurationMinutes: minutes,
      trackLengthKm: track.length / 1000,
      strategyNotes: JSON.stringify({ pitStopConfig, ...settings }),
    })
    // Riders join in the order of the list, from position 1. Lap times scale with the track's
    // length: 130,100 ms in Brno become 130,100 × 4083 / 5403, about 98,315 ms in Poznań.
    for (const [index, { lap, consumption, ...rider }] of riders.entries())
      await manager('POST', `/endurance-races/${race.id}/riders`, {
        ...rider,
        orderPosition: index + 1,
        averageLapTimeMs: Math.round((lap * track.length) / brno.length),
        stintDurationMinutes: 60,
        fuelConsumptionL100km: consumption,
      })
    return `/endurance-races/${race.id}`
  }
  const calculate = (path) => manager('POST', `${path}/calculate-stints`, {})
  const approve = (path) => manager('POST', `${path}/approve-benchmark`)
  // Takes the given hour of today in local time and moves it by whole days; negative days lie in
  // the past.
  const day = (days, hour) => new Date(new Date().setHours(hour, 0, 0, 0) + days * dayMs)

  // Stays without calculated stints, as the race that is still being planned.
  await add('Poznań 4 Hours', day(3, 14), 240, { track: tracks.poznan, notes: 'Bring the wets' })

  const next = await add('Brno 6 Hours', day(10, 10), 360, { track: tracks.brno })
  await calculate(next)
  await manager('POST', `${next}/saved-plans`, { name: 'Plan A - In turn' })
  // Plan A is saved before it is rejected, so that it remains beside Plan B, which is calculated
  // from the changed settings.
  await manager('POST', `${next}/reject-benchmark`)
  const optimization = { allowDoubleStints: true, optimizePitWindows: true }
  // The notes are a single string, so `pitStopConfig` has to be sent again along with the new
  // options.
  await manager('PATCH', next, {
    strategyNotes: JSON.stringify({ notes: 'Rain likely at noon', pitStopConfig, optimization }),
  })
  await calculate(next)
  await manager('POST', `${next}/saved-plans`, { name: 'Plan B - Double stints' })
  await approve(next)

  // Puts the start 157 minutes back in a race of 480, so that some of it is driven and some still
  // ahead.
  const running = Date.now() - 157 * minuteMs
  const live = await add('Brno Night Race', running, 480, { track: tracks.brno })
  await calculate(live)
  await approve(live)
  await manager('POST', `${live}/start`, { actualStartTime: new Date(running).toISOString() })
  // Reads the race again after its start, because `ride` needs the calculated stints and looks at
  // the phase.
  ride(database, await manager('GET', live), running)

  const past = day(-34, 9).getTime()
  const over = await add('Poznań 6 Hours', past, 360, { track: tracks.poznan })
  await calculate(over)
  await approve(over)
  // This race was never started through the API, so `ride` also marks it as completed.
  ride(database, await manager('GET', over), past)
}

/** What each stint brought over its plan: laps, pace, and seconds in the pits after it. */
const surprises = [
  [0, 1.004, 6],
  [1, 0.988, -4],
  [-1, 1.013, 22],
  [0, 0.996, 3],
  [1, 0.991, -2],
]

/** Drives a planned race up to now, or to its end. */
function ride(file, race, start) {
  const database = new Sqlite(file)
  const insert = (table, row) => {
    const names = Object.keys(row)
    database
      .prepare(
        `INSERT INTO ${table} (${names.join()}) VALUES (${names.map((name) => `@${name}`).join()})`,
      )
      .run(row)
  }
  const text = (time) => new Date(time).toISOString()
  const pitSeconds = 95
  let at = start
  for (const { stintNumber, riderId, plannedLaps, plannedDuration } of race.stints) {
    // The remainder repeats the rows when there are more stints than surprises: stint 1 takes row
    // 1, stint 5 row 0.
    const [moreLaps, pace, moreSeconds] = surprises[stintNumber % surprises.length]
    const lapMs = (plannedDuration * minuteMs) / plannedLaps
    const laps = plannedLaps + moreLaps
    // A plan of 27 laps in 60 minutes gives 133,333 ms a lap. As stint 1 with one more lap at
    // 0.988, it takes 28 × 133,333 × 0.988 ms, about 61.5 minutes.
    const end = at + laps * lapMs * pace
    const stint = { id: randomUUID(), raceId: race.id, stintNumber, riderId, startTime: text(at) }
    // A stint that would end in the future is the one being ridden: it is stored without end, laps
    // or best lap, and nothing follows it.
    if (end > Date.now()) {
      insert('drivenStint', stint)
      break
    }
    const bestLapMs = Math.round(lapMs * 0.982) + stintNumber * 37
    insert('drivenStint', { ...stint, endTime: text(end), laps, bestLapMs })
    // The next stint starts when the stop ends, after stint 1 for example 95 - 4 = 91 seconds
    // later.
    at = end + (pitSeconds + moreSeconds) * 1000
    // No pit stop follows the last stint.
    if (stintNumber === race.stints.length) break
    // The rear tire changes after even stints, so stint 2 brings `R42`. It is a number because the
    // driver cannot bind booleans.
    const changesRear = Number(stintNumber % 2 === 0)
    insert('drivenPitStop', {
      id: randomUUID(),
      raceId: race.id,
      pitStopNumber: stintNumber,
      afterStintNumber: stintNumber,
      startTime: text(end),
      endTime: text(at),
      wasRefueling: 1,
      refuelAmountLiters: 17.5 + (stintNumber % 3) / 2,
      wasRearTireChange: changesRear,
      newRearTireId: changesRear ? `R${40 + stintNumber}` : null,
    })
  }
  // A running race keeps its phase and the start time it got from the API.
  if (race.phase !== 'IN_PROGRESS')
    database
      .prepare(`UPDATE enduranceRace SET phase = 'COMPLETED', actualStartTime = ? WHERE id = ?`)
      .run(text(start), race.id)
  database.close()
}
