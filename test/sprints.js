// A championship of sprint races for the demo: one in each phase, and two to look back on.
const dayMs = 86_400_000
/**
 * The order matters: `add` walks a race through this list from the second entry to the phase it
 * should stop in.
 */
const phases = ['PREPARATION', 'QUALIFYING', 'GRID_FORMATION', 'RACE', 'COMPLETED']

/** After the endurance races: the guest rider and the tracks come from there. */
export async function fillSprints(manager) {
  const { team } = await manager('GET', '/teams/my-team')
  const { members } = await manager('GET', `/teams/${team.id}/members`)
  const { resources } = await manager('GET', `/teams/${team.id}/resources`)
  const tracks = await manager('GET', '/tracks')
  const { events } = await manager('GET', `/calendar/events?teamId=${team.id}`)
  // The name must match exactly: `find` gives undefined for an unknown one, and reading `userId`
  // then throws. `trackOf` behaves the same way.
  const idOf = (name) => members.find((member) => member.name === name).userId
  const trackOf = (name) => tracks.find((track) => track.name === name).id
  const [motorcycle, setup] = [resources.motorcycles[0], resources.setups[0]]
  // The first two tires of this model become front and rear in the order of the list; with fewer
  // than two, reading `rearTire.id` below throws.
  const [frontTire, rearTire] = resources.tires.filter(({ model }) => model === 'Apex GP')

  const mira = {
    riderId: idOf('Mira Lang'),
    riderNumber: '27',
    motorcycleId: motorcycle.id,
    setupId: setup.id,
    frontTireId: frontTire.id,
    rearTireId: rearTire.id,
    qualifyingStrategy: 'Out first, two clean laps on the new tire',
    raceStrategy: 'Stay with the leaders, save the rear for the last five laps',
  }
  const lea = { riderId: idOf('Lea Novak'), riderNumber: '14' }
  const sam = { riderId: idOf('Sam Rivers'), riderNumber: '88' }

  /** `riders`: who rides, his target times, and what came of them. */
  async function add(raceName, phase, days, track, { riders, results, ...race }) {
    // `setHours` returns today's 14:30 local time in milliseconds, to which whole days are added:
    // -48 lands 48 days back, 12 lies 12 days ahead. A day counts as 24 hours, so a clock change
    // in between moves the local time by the same shift.
    const start = new Date(new Date().setHours(14, 30, 0, 0) + days * dayMs)
    // `race` is what remains once `riders` and `results` are taken out, so the outcome is not part
    // of the request that creates the race.
    const draft = { raceName, trackId: trackOf(track), raceDate: start.toISOString(), ...race }
    const { sprintRace } = await manager('POST', '/sprint-races', { teamId: team.id, ...draft })
    const path = `/sprint-races/${sprintRace.id}`
    const entries = []
    for (const [index, [person, targetQualifyingTime, targetRaceTime]] of riders.entries()) {
      const targets = { targetQualifyingTime, targetRaceTime }
      // The first rider listed becomes the main rider, so the order of `riders` carries meaning.
      const entry = { ...person, ...targets, isMainRider: index === 0 }
      // Entries are created one at a time, which keeps `entries` at the same indexes as `riders`;
      // the last loop relies on that to find the entry's id.
      entries.push((await manager('POST', `${path}/riders`, entry)).rider)
    }
    // Phases are entered one by one, starting after PREPARATION. GRID_FORMATION has index 2, so
    // slice(1, 3) sends QUALIFYING and GRID_FORMATION; PREPARATION gives slice(1, 1), which is
    // empty, and sends nothing.
    for (const next of phases.slice(1, phases.indexOf(phase) + 1))
      await manager('PUT', `${path}/phase`, { phase: next })
    if (results) await manager('PUT', path, results)
    // The fourth element of a rider's array holds what he achieved; the first three are skipped
    // here. Riders without one, as in the races not yet completed, get no update.
    for (const [index, [, , , ridden]] of riders.entries())
      if (ridden) await manager('PUT', `/sprint-races/riders/${entries[index].id}`, ridden)
  }

  await add('Poznań Cup, Sprint 1', 'COMPLETED', -48, 'Poznań', {
    numberOfLaps: 14,
    qualifyingDuration: 20,
    targetQualifyingPosition: 6,
    targetRacePosition: 5,
    preRaceNotes: 'Cold morning: warmers until the last minute.',
    results: {
      actualQualifyingPosition: 4,
      actualGridPosition: 5,
      actualFinishPosition: 3,
      postRaceDebrief:
        'One place back on the grid for a missed yellow flag. Mira had the better drive out of the last corner and took two of them there.',
    },
    riders: [
      [
        mira,
        97.5,
        98.4,
        {
          qualifyingPosition: 4,
          finishPosition: 3,
          actualBestQualifyingTime: 97.312,
          actualBestRaceTime: 98.05,
          raceNotes: 'Rear began to slide on lap 11',
        },
      ],
      [
        lea,
        99,
        100,
        {
          qualifyingPosition: 11,
          finishPosition: 12,
          actualBestQualifyingTime: 99.604,
          actualBestRaceTime: 100.218,
        },
      ],
    ],
  })
  await add('Brno Cup, Sprint 2', 'COMPLETED', -20, 'Brno', {
    numberOfLaps: 10,
    qualifyingDuration: 25,
    targetQualifyingPosition: 4,
    targetRacePosition: 3,
    results: {
      actualQualifyingPosition: 4,
      actualGridPosition: 4,
      actualFinishPosition: 7,
      postRaceDebrief: 'Wrong rear tire for 38 degrees. Take the harder one next time.',
    },
    riders: [
      [
        mira,
        128,
        129,
        {
          qualifyingPosition: 4,
          finishPosition: 7,
          actualBestQualifyingTime: 127.88,
          actualBestRaceTime: 130.441,
        },
      ],
      [sam, 131, 132, { qualifyingPosition: 15, finishPosition: 13, actualBestRaceTime: 131.7 }],
    ],
  })
  // The length of this race is given by `raceDuration`, where the others give `numberOfLaps`.
  await add('Brno Night Sprint', 'RACE', 0, 'Brno', {
    raceDuration: 20,
    targetRacePosition: 4,
    riders: [[mira, 128.5, 129.5]],
  })
  await add('Poznań Open, Heat A', 'GRID_FORMATION', 0, 'Poznań', {
    numberOfLaps: 8,
    riders: [[lea, 99, 99.8]],
  })
  await add('Poznań Open, Heat B', 'QUALIFYING', 0, 'Poznań', {
    numberOfLaps: 8,
    qualifyingDuration: 15,
    riders: [[sam, 101.5, 102.5]],
  })
  // Lies ahead and stays in the first phase. `?.` leaves the calendar link undefined when the team
  // has no events.
  await add('Brno Cup, Sprint 3', 'PREPARATION', 12, 'Brno', {
    numberOfLaps: 12,
    qualifyingDuration: 25,
    targetQualifyingPosition: 4,
    targetRacePosition: 3,
    calendarEventId: events[0]?.id,
    preRaceNotes: 'Harder rear tire.\nStart practice on Friday evening.',
    riders: [
      [mira, 127.5, 129],
      [lea, 130, 131],
      [sam, 131, 132],
    ],
  })
}
