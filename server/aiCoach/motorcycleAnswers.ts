/*
 * Answers questions about one motorcycle: its oil, the work and parts it needs, its readiness for
 * an event and its character. Each answer reads the rider's records for the id in its scope and
 * words them through speech as a head, mostly with facts and a next step. jobsToDo and partsToBuy
 * feed both partsAttention and preEventCheck, which differ in the distance still to be ridden:
 * none for the first, that of the coming event for the second. lastOilChange rearranges what
 * oilChangeDue returns and so depends on the order of its facts. No state is kept between calls.
 */
import type { Event } from '@/contract/events'
import type { MaintenanceRecord, MaintenanceType } from '@/contract/maintenance'
import type { Motorcycle } from '@/contract/motorcycles'
import type { Texts } from '../lib/language'
import { priorityOf } from '../maintenance/maintenanceOverview'
import { plain } from '../lib/plainText'
import type { ComingEvent, RiderRecords } from './riderRecords'
import { byPace, groupsOf, kmPerDay, quickest } from './rides'
import { plainly, type Speech } from './speech'
import { motorcycleTexts as texts } from './motorcycleTexts'
import { type Answering, rideText } from './wording'

/**
 * The Record type demands a name for each MaintenanceType, so a new type fails to compile until it
 * is named here.
 */
export const jobNames: Record<MaintenanceType, Texts> = {
  OIL_CHANGE: { en: 'Oil change', pl: 'Wymiana oleju', de: 'Ölwechsel', es: 'Cambio de aceite' },
  CHAIN_ADJUSTMENT: {
    en: 'Chain adjustment',
    pl: 'Regulacja łańcucha',
    de: 'Ketteneinstellung',
    es: 'Ajuste de cadena',
  },
  TIRE_CHANGE: {
    en: 'Tire change',
    pl: 'Wymiana opon',
    de: 'Reifenwechsel',
    es: 'Cambio de neumáticos',
  },
  BRAKE_SERVICE: {
    en: 'Brake service',
    pl: 'Serwis hamulców',
    de: 'Bremsenwartung',
    es: 'Servicio de frenos',
  },
  GENERAL_SERVICE: {
    en: 'General service',
    pl: 'Serwis ogólny',
    de: 'Allgemeiner Service',
    es: 'Servicio general',
  },
  OTHER: { en: 'Other work', pl: 'Inne prace', de: 'Sonstige Arbeiten', es: 'Otros trabajos' },
}

/**
 * With || an empty nickname also gives way to make and model; ?? would let it through.
 */
export const bikeName = ({ nickname, bikeMake, bikeModel }: Motorcycle) =>
  nickname || `${bikeMake} ${bikeModel}`

/**
 * Whatever is missing drops out together with its comma: an event without a track but with an
 * organizer and a date reads "organizer, day".
 */
export const eventText = (
  { track, organizer, startDate, isUnbooked }: ComingEvent,
  { day, say }: Speech,
) =>
  [
    track?.name ?? organizer ?? '',
    startDate ? day(startDate) : '',
    isUnbooked ? say(texts.notBooked) : '',
  ]
    .filter(Boolean)
    .join(', ')

const dayMs = 86_400_000

/**
 * Counts both the first and the last day: Friday to Sunday is 2 days apart and gives 3. Rounding
 * evens out a difference that is not whole days, so 47 hours still count as 2. If either date is
 * missing, the event counts as one day.
 */
export const daysOfEvent = ({ startDate, endDate }: Pick<Event<string>, 'startDate' | 'endDate'>) =>
  startDate && endDate ? Math.round((Date.parse(endDate) - Date.parse(startDate)) / dayMs) + 1 : 1

/** What the rider will cover at an event, by what he rides on a day there, else anywhere. */
export function kmAtEvent(records: RiderRecords, event: Event<string>) {
  const rides = records.rides()
  const there = kmPerDay(rides.filter(({ trackId }) => trackId === event.trackId))
  // 120 km a day over 3 days make 360 km. A rider without any rides gets 0, so an event then asks
  // nothing of the oil.
  return (there ?? kmPerDay(rides) ?? 0) * daysOfEvent(event)
}

export const oilChangeDue: Answering = (records, speech, { id }) => {
  const { say, distance, day } = speech
  const bike = bikeName(records.motorcycle(id))
  const oil = records.oilOf(id)
  // This head comes without facts, and lastOilChange recognizes the case by that.
  if (!oil) return { head: say(texts.closed, { bike }) }
  const [event] = records.comingEvents()
  // The daily distance is that of this motorcycle alone, whereas kmAtEvent below counts rides on
  // all of them.
  const perDay = kmPerDay(records.rides().filter(({ motorcycleId }) => motorcycleId === id))
  const needed = event ? kmAtEvent(records, event) : 0
  // Exactly 0 km left is overdue already. The head shows the distance without its sign, so -150
  // reads as overdue by 150.
  const isOverdue = oil.leftKm <= 0
  // The odometer here is the reading at which the change falls due: 4,200 now with 800 left gives
  // 5,000.
  const known = {
    odometer: distance(oil.odometer + oil.leftKm),
    event: event ? eventText(event, speech) : '',
    distance: distance(needed),
  }
  const isEnough = oil.leftKm >= needed
  // An overdue change comes before everything else in the advice. Otherwise a coming event decides
  // whether the oil lasts, and without an event the due reading is named.
  return {
    head: say(isOverdue ? texts.overdue : texts.due, {
      bike,
      left: distance(Math.abs(oil.leftKm)),
    }),
    facts: [
      oil.lastDate
        ? say(texts.last, {
            day: day(oil.lastDate),
            odometer: distance(oil.lastOdometer),
            interval: `${speech.number(oil.interval)} ${oil.unit}`,
          })
        : say(texts.noLast, { odometer: distance(oil.lastOdometer) }),
      perDay !== undefined && say(texts.perDay, { distance: distance(perDay) }),
    ],
    next: isOverdue
      ? say(texts.changeNow)
      : event
        ? say(isEnough ? texts.enough : texts.changeBefore, known)
        : say(texts.changeAt, known),
  }
}

/** The same, the day of the last one first. */
export const lastOilChange: Answering = async (records, speech, asked) => {
  // Takes the first fact as the line on the last change, so oilChangeDue has to keep that line
  // first. The former head becomes the first of the remaining facts.
  const { head, facts: [last, ...facts] = [], next } = await oilChangeDue(records, speech, asked)
  return last ? { head: last, facts: [head, ...facts], next } : { head }
}

/** An oil filter is none. */
const isOil = (name: string) =>
  /\b(oil|olej\w*|ol|motorol|aceite)\b/.test(plain(name)) && !/\bfiltr|\bfilter/.test(plain(name))

/**
 * Reads the name of the oil from the parts used in one job; records.oilOf is something else and
 * tells how much is left.
 */
const oilOf = ({ sparePartUsages }: MaintenanceRecord) =>
  sparePartUsages.find(({ sparePart }) => isOil(sparePart.name))?.sparePart.name

export const whatOil: Answering = (records, speech, { id }) => {
  const { say, day, distance } = speech
  const motorcycle = records.motorcycle(id)
  const bike = bikeName(motorcycle)
  // Bike may be a nickname, so make and model are kept apart for the closing advice.
  const model = `${motorcycle.bikeMake} ${motorcycle.bikeModel}`
  const changes = records.maintenanceOf(id).filter(({ type }) => type === 'OIL_CHANGE')
  // For each change the oil among the parts used counts before the description, and that before
  // the notes. A change that yields nothing is passed over, and the next one in the list answers.
  const oil = changes
    .map((change) => oilOf(change) ?? change.description ?? change.notes)
    .find(Boolean)
  const [last] = changes
  const stocked = records.shelf().filter(({ name, quantity }) => isOil(name) && quantity > 0)
  return {
    head: oil ? say(texts.oilUsed, { bike, oil }) : say(texts.oilUnknown, { bike }),
    facts: [
      last &&
        `${say(texts.lastJob, { job: say(jobNames.OIL_CHANGE), day: day(last.date) })}${last.odometer ? `, ${distance(last.odometer)}` : ''}`,
      ...stocked.map(({ name, quantity }) => say(texts.onShelf, { part: name, quantity })),
    ],
    next: say(oil ? texts.sameOil : texts.noteOil, { model }),
  }
}

/** The work that a motorcycle needs, the most urgent first. `km` are still to be ridden until it has to be done. */
export function jobsToDo(records: RiderRecords, id: string, km: number, speech: Speech) {
  const { say, distance, day } = speech
  const oil = records.oilOf(id)
  const bike = bikeName(records.motorcycle(id))
  // Either limit is enough. With 300 km left and 360 to ride the oil is due whatever its
  // percentage; with 0 to ride it is due once 20 percent or less remains.
  const isOilDue = oil && (oil.leftKm <= km || oil.percentageLeft <= 20)
  // Priority is judged as if the km were already ridden, but the texts show the true odometer, as
  // only the copy is moved forward. A job is told by distance if it falls within km + 500: at
  // 10,000 with service at 10,600, 360 km to ride allow 860 and give the distance, while 0 km
  // allow only 500 and give the day.
  const jobs = records
    .jobsOf(id)
    .filter((job) => priorityOf({ ...job, odometer: job.odometer + km }, records.now) !== 'low')
    .map(({ type, nextServiceDate, nextServiceMileage, odometer }) =>
      nextServiceMileage !== null && nextServiceMileage - odometer <= km + 500
        ? say(texts.jobKm, {
            job: say(jobNames[type]),
            odometer: distance(nextServiceMileage),
            now: distance(odometer),
          })
        : say(texts.jobDay, { job: say(jobNames[type]), day: day(nextServiceDate ?? '') }),
    )
  const left = isOilDue && distance(Math.abs(oil.leftKm))
  // Oil goes ahead of the other jobs, which keep the order of jobsOf. At 0 km left it is called
  // overdue, as in oilChangeDue.
  return left ? [say(oil.leftKm > 0 ? texts.due : texts.overdue, { bike, left }), ...jobs] : jobs
}

/** Spare parts of which too few lie on the shelf: nobody stays at home for them. */
export const partsToBuy = (records: RiderRecords, id: string, { say }: Speech) =>
  records
    .missingParts()
    .filter(({ motorcycleId }) => !motorcycleId || motorcycleId === id)
    .map(({ name, quantity }) => say(texts.fewLeft, { part: name, quantity }))

export const thingsToDo = (records: RiderRecords, id: string, km: number, speech: Speech) => [
  ...jobsToDo(records, id, km, speech),
  ...partsToBuy(records, id, speech),
]

/** When the brakes and the chain were seen to last. */
const lastJobs = (records: RiderRecords, id: string, { say, day }: Speech) =>
  (['BRAKE_SERVICE', 'CHAIN_ADJUSTMENT'] as const).map((type) => {
    const job = say(jobNames[type])
    // find() stops at the first match, so this is the last job only as long as maintenanceOf lists
    // the newest first. lastWork and whatOil depend on the same order.
    const last = records.maintenanceOf(id).find((record) => record.type === type)
    return last ? say(texts.lastJob, { job, day: day(last.date) }) : say(texts.neverJob, { job })
  })

/** The latest work, then when the brakes and the chain had theirs. */
export const lastWork: Answering = (records, speech, { id }) => {
  const { say, day } = speech
  const bike = bikeName(records.motorcycle(id))
  const [latest] = records.maintenanceOf(id)
  return {
    head: latest
      ? `${plainly(bike)}: ${say(texts.lastJob, { job: say(jobNames[latest.type]), day: day(latest.date) })}`
      : say(texts.noWork, { bike }),
    facts: [
      latest?.description ? plainly(latest.description) : undefined,
      ...lastJobs(records, id, speech),
    ],
  }
}

export const partsAttention: Answering = (records, speech, { id }) => {
  const { say, distance } = speech
  const bike = bikeName(records.motorcycle(id))
  const jobs = jobsToDo(records, id, 0, speech)
  const parts = partsToBuy(records, id, speech)
  const count = jobs.length + parts.length
  const oil = records.oilOf(id)
  // The oil line is added only if no job is due, since jobsToDo may have named it already. In that
  // case leftKm is above 0, or the oil itself would be a job, so no sign has to be removed. Parts
  // to buy raise the count but don't change the advice, which looks at jobs alone.
  return {
    head: count ? say(texts.attention, { bike, count }) : say(texts.allWell, { bike }),
    facts: [
      ...jobs,
      !jobs.length && oil && say(texts.due, { bike, left: distance(oil.leftKm) }),
      ...lastJobs(records, id, speech),
      ...parts,
    ],
    next: jobs.length ? say(texts.beginWith) : say(texts.planJob, { bike }),
  }
}

export const preEventCheck: Answering = (records, speech, { id }) => {
  const { say, day } = speech
  const bike = bikeName(records.motorcycle(id))
  const [event] = records.comingEvents()
  // Without a coming event nothing is added to the odometer, and the list holds just what is due
  // today.
  const jobs = jobsToDo(records, id, event ? kmAtEvent(records, event) : 0, speech)
  const parts = partsToBuy(records, id, speech)
  const [last] = records.rides()
  return {
    head: event
      ? say(texts.check, {
          bike,
          event: eventText(event, speech),
          count: jobs.length + parts.length,
        })
      : say(texts.noEvent, { bike }),
    facts: [...jobs, ...lastJobs(records, id, speech), ...parts],
    next: jobs.length
      ? say(texts.beginWith)
      : last
        ? say(texts.walkRound, { day: day(last.day) })
        : say(texts.walkFirst),
  }
}

const stockable = [
  'exhaustSystem',
  'ecu',
  'throttle',
  'brakeCalipers',
  'brakePads',
  'chain',
  'frontSuspensionMake',
  'rearSuspensionMake',
] as const

export const bikeCharacteristics: Answering = (records, speech, { id }) => {
  const { say, distance, lap, list } = speech
  const motorcycle = records.motorcycle(id)
  const bike = bikeName(motorcycle)
  // Leaves out fields that are empty or say "stock", so only changed parts are named. The type
  // guard turns the rest into plain strings for list().
  const parts = stockable
    .map((name) => motorcycle[name])
    .filter((part): part is string => !!part && part !== 'stock')
  const rides = records.rides().filter(({ motorcycleId }) => motorcycleId === id)
  const teeth = records
    .setups()
    .filter(({ motorcycleId, isArchived }) => motorcycleId === id && !isArchived)
    .map(({ sprocketFront, sprocketRear }) => `${sprocketFront}/${sprocketRear}`)
  // Rides are put in order by byPace before they are grouped, as the first of each group speaks
  // for its track in the facts. The tracks with the most rides come first: of groups with 12, 7, 3
  // and 1 rides the last is dropped.
  const tracks = [...groupsOf(byPace(rides), ({ trackId }) => trackId).values()]
    .sort((one, other) => other.length - one.length)
    .slice(0, 3)
  // Looks at the most ridden track alone, so a quick lap on a track ridden less often doesn't
  // count. Without rides there is no best, and the advice is to ride.
  const best = quickest(tracks[0] ?? [])
  return {
    head: say(texts.character, {
      bike,
      odometer: distance(motorcycle.odometer ?? 0),
      count: rides.length,
    }),
    facts: [
      parts.length ? say(texts.parts, { parts: list(parts) }) : say(texts.allStock),
      teeth.length > 0 && say(texts.gearing, { teeth: list([...new Set(teeth)]) }),
      ...tracks.map(
        ([first]) => `${plainly(first!.track.name)}: ${plainly(rideText(first!, speech))}`,
      ),
    ],
    next: best
      ? say(texts.strongest, { track: best.track.name, lap: lap(best.bestLapTime) })
      : say(texts.rideIt, { bike }),
  }
}
