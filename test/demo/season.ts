/*
 * Builds the rider's year: events, sessions with lap times, a packing list, an event taking place
 * today and a training plan. Lap times are not recorded but computed, by adding fixed gaps to a
 * best lap. fillSeason comes first, because its tracks are returned for later use and its packing
 * list is what fillToday copies into the event. Both take setups and tires from the garage, so
 * that has to be filled before. fillTraining depends on neither.
 */
import type { NewEvent } from '@/contract/events'
import type { SessionDraft } from '@/contract/sessions'
import type { Track } from '@/contract/tracks'
import { first, type Person } from './ask'
import { at, earlierToday, season } from './days'
import type { Garage } from './garage'

/** Lap times, given as milliseconds above the best lap. */
const lapsOver = (best: number, over: number[]) =>
  over.map((more, index) => ({ lapNumber: index + 1, time: best + more }))

/**
 * What differs between rides. Any further field of a session draft may be given too, and replaces
 * the default that the request would use.
 */
type Ride = Partial<SessionDraft> & {
  /** Without the year, like "05-16T08:20". */
  day: string
  best: number
  /**
   * From 5 to 12: the gaps are cut to this number, the fifth is the 0 that yields the best lap,
   * and there are only twelve.
   */
  laps: number
  airTemperature: number
}

/** Creates a season on three tracks with its events, and a packing list for the next one. */
export async function fillSeason(rider: Person, { r6, setups, tires }: Garage) {
  const circuits = await rider('GET /tracks/official-tracks')
  const add = async (name: string) => {
    // Part of the name is enough here. 'Pozna' leaves out the last letter, so it matches with or
    // without the Polish accent.
    const circuit = first(circuits, ({ Circuit }) => Circuit.includes(name))
    await rider('POST /tracks/add-from-official', { body: circuit })
    // The track is looked up again in the rider's own list, because the sessions and events need
    // the id it has there.
    const tracks = await rider('GET /tracks', { query: {} })
    return first(tracks, (track) => track.name === circuit.Circuit)
  }
  const tracks = {
    brno: await add('Brno'),
    poznan: await add('Pozna'),
    ring: await add('Slovakia'),
  }

  // Booked unless the event says otherwise, since its fields are spread last.
  const plan = (track: Track, event: Omit<NewEvent, 'trackId'>) =>
    rider('POST /events', { body: { trackId: track.id, status: 'booked', ...event } })
  const ridden = (track: Track, day: string, more: Partial<NewEvent>) =>
    plan(track, { startDate: `${season}-${day}T10:00:00Z`, ...more })
  const june = await ridden(tracks.brno, '06-14', { organizer: 'Early Apex Days', price: 189 })
  const august = await ridden(tracks.poznan, '08-22', { organizer: 'Blue Kerb Club', price: 165 })

  // slower: the first lap, and one in traffic
  const over = [11_392, 2545, 1180, 622, 0, 940, 2010, 7808, 760, 1530, 480, 9840]
  // isWet picks both the setup and the tires, and air above 20 degrees lowers the cold front
  // pressure from 2.25 to 2.1. The wet ride with best 112,412 gets a first lap of 112,412 + 11,392
  // = 123,804 ms and reaches its best on lap 5. The fields in more come last, so 'race' or
  // 'qualifying' replaces 'practice'.
  const ride = ({ id: trackId }: Track, { day, best, laps, ...more }: Ride) =>
    rider('POST /sessions', {
      body: {
        trackId,
        setupId: more.isWet ? setups.wet.id : setups.dry.id,
        ...(more.isWet ? tires.wet : tires.dry),
        date: `${season}-${day}:00Z`,
        type: 'practice',
        tirePressureIn: more.airTemperature > 20 ? 2.1 : 2.25,
        tirePressureOut: 2.35,
        tirePressureRearIn: 1.55,
        tirePressureRearOut: 1.82,
        importedLapTimes: lapsOver(best, over.slice(0, laps)),
        ...more,
      },
    })
  const rides: [Track, Ride][] = [
    [
      tracks.poznan,
      {
        day: '05-16T08:20',
        best: 112_412,
        laps: 8,
        airTemperature: 12,
        isWet: true,
        notes: 'Standing water in the last corner.',
      },
    ],
    [tracks.poznan, { day: '05-16T12:10', best: 104_903, laps: 10, airTemperature: 16 }],
    [
      tracks.brno,
      { day: '06-14T08:20', best: 129_143, laps: 9, airTemperature: 19, eventId: june.id },
    ],
    [
      tracks.brno,
      {
        day: '06-14T12:40',
        best: 128_412,
        laps: 12,
        airTemperature: 24,
        notes: 'Front tucks a little in turn 9 after lap 8.',
        eventId: june.id,
      },
    ],
    [tracks.brno, { day: '06-28T07:40', best: 128_120, laps: 11, airTemperature: 21 }],
    [tracks.brno, { day: '06-28T09:20', best: 127_480, laps: 12, airTemperature: 25 }],
    [tracks.brno, { day: '06-28T12:10', best: 127_905, laps: 10, airTemperature: 29 }],
    [tracks.brno, { day: '07-19T08:00', best: 128_310, laps: 9, airTemperature: 24 }],
    [
      tracks.brno,
      {
        day: '07-19T10:30',
        best: 128_770,
        laps: 8,
        airTemperature: 31,
        notes: 'Second row.',
        type: 'qualifying',
      },
    ],
    [
      tracks.brno,
      {
        day: '07-19T13:00',
        best: 129_640,
        laps: 12,
        airTemperature: 34,
        notes: 'Sixth of 28.',
        type: 'race',
      },
    ],
    [
      tracks.poznan,
      { day: '08-22T09:00', best: 101_690, laps: 11, airTemperature: 22, eventId: august.id },
    ],
    [tracks.ring, { day: '09-12T09:30', best: 138_950, laps: 9, airTemperature: 18 }],
    [tracks.ring, { day: '09-12T14:00', best: 151_204, laps: 7, airTemperature: 14, isWet: true }],
  ]
  // One request at a time, so the sessions are created in the order of the list.
  for (const [track, ridden] of rides) await ride(track, ridden)

  const soon = await plan(tracks.brno, {
    startDate: at(3),
    endDate: at(4),
    organizer: 'Early Apex Days',
    price: 349.5,
    url: 'https://example.com/track-days',
    info: 'Paddock opens at 7:00.\nNoise limit 98 dB.',
  })
  await rider('POST /events/:id/equipment/planned', {
    params: { id: soon.id },
    body: { motorcycleId: r6.id },
  })
  // Here the status replaces the default, so the list of events also has one that is not booked.
  await plan(tracks.poznan, {
    startDate: `${season + 1}-10-10T10:00:00Z`,
    organizer: 'Third Gear Riders',
    status: 'interested',
  })

  const packed = [
    { name: 'Helmet and gloves', category: 'Rider' },
    { name: 'Tire warmers', category: 'Paddock' },
    { name: 'Fuel, 20 litres', category: 'Paddock' },
    { name: 'Transponder', category: null },
  ]
  for (const body of packed) await rider('POST /checklist', { body })
  // One item is checked off, so that the list shows both states.
  const { id } = first(await rider('GET /checklist'))
  await rider('PUT /checklist/:id', { params: { id }, body: { isChecked: true } })
  return tracks
}

/** Creates an event that is taking place today: two sessions ridden, the next one prepared. */
export async function fillToday(
  rider: Person,
  { r6, setups, tires }: Garage,
  { id: trackId }: Track,
) {
  const { id } = await rider('POST /events', {
    body: {
      trackId,
      startDate: at(0),
      endDate: at(1),
      status: 'booked',
      organizer: 'Blue Kerb Club',
      price: 340,
      url: 'https://example.com/brno',
      info: 'Pit box 14, noise limit 98 dB',
    },
  })
  const event = { params: { id } }
  // Shared by the equipment of the event and by its sessions, so that both name the same setup and
  // tires.
  const ridden = { setupId: setups.dry.id, ...tires.soft }
  const equipment = { motorcycleId: r6.id, ...ridden }
  await rider('POST /events/:id/equipment/actual', { ...event, body: equipment })

  const rides = [
    { date: earlierToday('07:20'), type: 'practice', best: 127_690 },
    { date: earlierToday('08:40'), type: 'qualifying', best: 126_981 },
  ] as const
  // best is taken out, because the API expects lap times instead. The fourth gap is 0, so the
  // first session has its best of 127,690 ms on lap 4, after a first lap of 138,930 ms.
  for (const { best, ...ride } of rides) {
    const importedLapTimes = lapsOver(best, [11_240, 1880, 610, 0, 720, 1350, 9120])
    const body = { ...ridden, ...ride, trackId, eventId: id, importedLapTimes }
    await rider('POST /sessions', { body })
  }

  // Copies the packing list made by fillSeason, so this has to run after it.
  await rider('POST /events/:id/checklist/copy-global', event)
  for (const name of ['Tire warmers on', 'Rear pressure hot: 1.82 bar'])
    await rider('POST /events/:id/checklist', { ...event, body: { name, category: 'at_track' } })
  const items = await rider('GET /events/:id/checklist', event)
  // Everything but the last item is toggled, which leaves one thing to do. The list is read only
  // after the copied and the added items are in it.
  for (const { id: itemId } of items.slice(0, -1))
    await rider('POST /events/:id/checklist/:itemId/toggle', { params: { id, itemId } })
  await rider('POST /events/:id/notes', {
    ...event,
    body: {
      phase: 'active',
      type: 'user_note',
      title: 'Turn 9',
      content: 'Front tucks a little after lap 8. One click more compression.',
    },
  })
}

/** Creates a training plan for this week, with the first day completed. */
export async function fillTraining(rider: Person) {
  // The profile is saved before the plan is generated, so that the plan can take it into account.
  await rider('PUT /race-ready/profile', {
    body: {
      raceType: 'sprint',
      equipment: ['gym', 'bicycle'],
      trainingDaysPerWeek: 4,
      sessionDurationMinutes: 45,
      excludedExercises: [],
      permanentNotes: 'never running due to knee',
    },
  })
  const plan = await rider('POST /race-ready/plans/generate', { body: { locale: 'en' } })
  const day = first(plan.days, ({ isRestDay }) => !isRestDay)
  // The position counts rest days as well: if the week opens with one, the first training day has
  // index 1. It is sent as text because it is part of the path.
  const dayIndex = String(plan.days.indexOf(day))
  // Each exercise is completed with a request of its own, addressed by its position within the
  // day.
  for (const index of day.exercises.keys())
    await rider('PATCH /race-ready/plans/:planId/exercises/:dayIndex/:exerciseIndex', {
      params: { planId: plan.id, dayIndex, exerciseIndex: String(index) },
      body: { status: 'completed' },
    })
}
