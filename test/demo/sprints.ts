// Sprint races: one in each phase, and two completed ones.
import {
  type SprintRaceDraft,
  type SprintRacePhase,
  sprintRacePhases,
  type SprintRaceResults,
  type SprintRiderDraft,
  type SprintRiderResults,
} from '@/contract/sprintRaces'
import { first, type Person } from './ask'
import { dayMs } from './days'

/**
 * isMainRider is left out because the position in the list decides it. ridden holds the rider's
 * results, which are sent separately once the race has reached its phase.
 */
type Entry = Omit<SprintRiderDraft, 'isMainRider'> & { ridden?: Partial<SprintRiderResults> }

/**
 * A race as it is written down below: track and days stand in for trackId and raceDate, which are
 * known only when the demo runs.
 */
type Race = Omit<SprintRaceDraft, 'trackId' | 'raceDate'> & {
  phase: SprintRacePhase
  /** In days from today. */
  days: number
  /**
   * The exact name of a track in the manager's list, since it is compared with === to find the id.
   */
  track: string
  results?: SprintRaceResults
  /** The first is the main rider. */
  riders: Entry[]
}

/** Call it after `fillRaces`, which creates the guest rider and the tracks. */
export async function fillSprints(manager: Person) {
  const tracks = await manager('GET /tracks', { query: {} })
  const { team } = await manager('GET /teams/my-team')
  const teamId = team?.id ?? ''
  // The first event of the team's calendar is linked to one of the coming races. Without any
  // event, the id is undefined and that race has no link.
  const { events } = await manager('GET /calendar/events', { query: { teamId } })
  const people = await findRiders(manager, teamId)
  const races = [...over(people), ...ahead(people, events[0]?.id)]
  // phase, days, track, results and riders are taken out here, so that race holds only fields that
  // belong in the request creating it.
  for (const { phase, days, track, results, riders, ...race } of races) {
    // Half past two in the afternoon, local time, shifted by whole days: -20 gives a race 20 days
    // ago.
    const raceDate = new Date(new Date().setHours(14, 30, 0, 0) + days * dayMs).toISOString()
    const trackId = first(tracks, ({ name }) => name === track).id
    const { sprintRace } = await manager('POST /sprint-races', {
      body: { teamId, trackId, raceDate, ...race },
    })
    const params = { id: sprintRace.id }
    // Keeps the id the server gave each entry next to its results, until these can be sent.
    const entries: { raceRiderId: string; ridden: Entry['ridden'] }[] = []
    // Riders are added one after another, and index 0 becomes the main rider. A race with one
    // rider therefore has that one as its main rider.
    for (const [index, { ridden, ...rider }] of riders.entries()) {
      const body = { ...rider, isMainRider: index === 0 }
      const entry = await manager('POST /sprint-races/:id/riders', { params, body })
      entries.push({ raceRiderId: entry.rider.id, ridden })
    }
    // Walks through the phases one by one instead of jumping to the last. The first phase is
    // skipped: a race meant for it gets an empty list and no request, while a phase at index 3
    // leads to requests for 1, 2 and 3.
    for (const next of sprintRacePhases.slice(1, sprintRacePhases.indexOf(phase) + 1))
      await manager('PUT /sprint-races/:id/phase', { params, body: { phase: next } })
    // Results follow after the phases, first those of the race, then those of the riders who have
    // any.
    if (results) await manager('PUT /sprint-races/:id', { params, body: results })
    for (const { raceRiderId, ridden } of entries)
      if (ridden)
        await manager('PUT /sprint-races/riders/:raceRiderId', {
          params: { raceRiderId },
          body: ridden,
        })
  }
}

/**
 * Derived from the function, so a rider added to its result is available to the lists of races
 * without a second declaration.
 */
type Riders = Awaited<ReturnType<typeof findRiders>>

async function findRiders(manager: Person, id: string) {
  const { members } = await manager('GET /teams/:id/members', { params: { id } })
  const { resources } = await manager('GET /teams/:id/resources', { params: { id } })
  const idOf = (name: string) => first(members, (member) => member.name === name).userId
  // The first two tires of this model are taken as front and rear, so the order in the team's
  // resources matters. If there are fewer, the ids below become undefined.
  const [frontTire, rearTire] = resources.tires.filter(({ model }) => model === 'Apex GP')
  // Mira brings a motorcycle, setup, tires and strategies, taken from what the team shares. The
  // other two have only a number, so their entries show a rider without equipment.
  return {
    mira: {
      riderId: idOf('Mira Lang'),
      riderNumber: '27',
      motorcycleId: first(resources.motorcycles).id,
      setupId: first(resources.setups).id,
      frontTireId: frontTire?.id,
      rearTireId: rearTire?.id,
      qualifyingStrategy: 'Out first, two clean laps on the new tire',
      raceStrategy: 'Stay with the leaders, save the rear for the last five laps',
    },
    lea: { riderId: idOf('Lea Novak'), riderNumber: '14' },
    sam: { riderId: idOf('Sam Rivers'), riderNumber: '88' },
  }
}

/**
 * Races already ridden, hence the negative days. Lap times are in seconds here, such as 97.312,
 * not in milliseconds as in the sessions. The rider is spread first and the targets of the race
 * are added to it. In the first race the team qualifies fourth, starts fifth and finishes third,
 * and Mira's own results have to agree with that.
 */
const over = ({ mira, lea, sam }: Riders): Race[] => [
  {
    raceName: 'Poznań Cup, Sprint 1',
    phase: 'COMPLETED',
    days: -48,
    track: 'Poznań',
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
      {
        ...mira,
        targetQualifyingTime: 97.5,
        targetRaceTime: 98.4,
        ridden: {
          qualifyingPosition: 4,
          finishPosition: 3,
          actualBestQualifyingTime: 97.312,
          actualBestRaceTime: 98.05,
          raceNotes: 'Rear began to slide on lap 11',
        },
      },
      {
        ...lea,
        targetQualifyingTime: 99,
        targetRaceTime: 100,
        ridden: {
          qualifyingPosition: 11,
          finishPosition: 12,
          actualBestQualifyingTime: 99.604,
          actualBestRaceTime: 100.218,
        },
      },
    ],
  },
  {
    raceName: 'Brno Cup, Sprint 2',
    phase: 'COMPLETED',
    days: -20,
    track: 'Brno',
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
      {
        ...mira,
        targetQualifyingTime: 128,
        targetRaceTime: 129,
        ridden: {
          qualifyingPosition: 4,
          finishPosition: 7,
          actualBestQualifyingTime: 127.88,
          actualBestRaceTime: 130.441,
        },
      },
      {
        ...sam,
        targetQualifyingTime: 131,
        targetRaceTime: 132,
        ridden: { qualifyingPosition: 15, finishPosition: 13, actualBestRaceTime: 131.7 },
      },
    ],
  },
]

/**
 * Races of today and one in 12 days, each in a different phase and none with results. Only the
 * last is linked to the calendar event and has all three riders. Its note about a harder rear tire
 * picks up the debrief of Sprint 2 above, so change the two together.
 */
const ahead = ({ mira, lea, sam }: Riders, calendarEventId?: string): Race[] => [
  {
    raceName: 'Brno Night Sprint',
    phase: 'RACE',
    days: 0,
    track: 'Brno',
    raceDuration: 20,
    targetRacePosition: 4,
    riders: [{ ...mira, targetQualifyingTime: 128.5, targetRaceTime: 129.5 }],
  },
  {
    raceName: 'Poznań Open, Heat A',
    phase: 'GRID_FORMATION',
    days: 0,
    track: 'Poznań',
    numberOfLaps: 8,
    riders: [{ ...lea, targetQualifyingTime: 99, targetRaceTime: 99.8 }],
  },
  {
    raceName: 'Poznań Open, Heat B',
    phase: 'QUALIFYING',
    days: 0,
    track: 'Poznań',
    numberOfLaps: 8,
    qualifyingDuration: 15,
    riders: [{ ...sam, targetQualifyingTime: 101.5, targetRaceTime: 102.5 }],
  },
  {
    raceName: 'Brno Cup, Sprint 3',
    phase: 'PREPARATION',
    days: 12,
    track: 'Brno',
    numberOfLaps: 12,
    qualifyingDuration: 25,
    targetQualifyingPosition: 4,
    targetRacePosition: 3,
    calendarEventId,
    preRaceNotes: 'Harder rear tire.\nStart practice on Friday evening.',
    riders: [
      { ...mira, targetQualifyingTime: 127.5, targetRaceTime: 129 },
      { ...lea, targetQualifyingTime: 130, targetRaceTime: 131 },
      { ...sam, targetQualifyingTime: 131, targetRaceTime: 132 },
    ],
  },
]
