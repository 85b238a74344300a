/*
 * Answers what riders ask about the upkeep of a motorcycle: when the oil or a job is due, what was
 * done or fitted last, and what to check before an event. An answer reads the rider's records,
 * picks a text and returns a head with optional facts, rows and a next step. Wrappers look at the
 * question first and send it elsewhere if it names certain parts or asks about wear, so their
 * nesting decides which answer wins. Much of the code takes the first record found as the latest
 * and therefore relies on lists that come latest first.
 */
import type { Event } from '@/contract/events'
import type { MaintenanceRecord, MaintenanceType } from '@/contract/maintenance'
import type { Motorcycle } from '@/contract/motorcycles'
import type { Texts } from '../../lib/language'
import { priorityOf } from '../../maintenance/maintenanceOverview'
import { plain } from '../../lib/plainText'
import { billOf, doneOn, notNoted, workOf } from './costs'
import type { ComingEvent, RiderRecords } from '../riderRecords'
import { kmPerDay } from './sessionFigures'
import { plainly, type Formatter } from '../formatter'
import { fittingsOf, inStock, jobsMeant, type PartKind, partKindsIn, workWith } from './partAnswers'
import { nuancesIn, type Topic, topicsIn } from '../questions/topics'
import { motorcycleTexts as texts } from './motorcycleTexts'
import { type Answering, saidIn, words } from './answerParts'

/**
 * The Record type demands a name for each type of maintenance, so a new type does not compile
 * until it is named here.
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
 * An empty nickname also falls back to make and model.
 */
export const bikeName = ({
  nickname,
  bikeMake,
  bikeModel,
}: Pick<Motorcycle, 'nickname' | 'bikeMake' | 'bikeModel'>) =>
  nickname || `${bikeMake} ${bikeModel}`

/**
 * The organizer stands in for a missing track. Empty pieces are filtered out before joining, so no
 * stray commas remain.
 */
export const eventText = (
  { track, organizer, startDate, isUnbooked }: ComingEvent,
  { day, say }: Formatter,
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
 * Both the first and the last day count: from 1 to 3 May are two days' worth of milliseconds, plus
 * 1 makes 3. Rounding evens out a part of a day, and an event that lacks either date counts as one
 * day.
 */
export const daysOfEvent = ({ startDate, endDate }: Pick<Event<string>, 'startDate' | 'endDate'>) =>
  startDate && endDate ? Math.round((Date.parse(endDate) - Date.parse(startDate)) / dayMs) + 1 : 1

/**
 * The distance that the rider is likely to ride at an event: his average per day at that track or,
 * if he has never ridden there, at all tracks.
 */
export function kmAtEvent(records: RiderRecords, event: Event<string>) {
  // Sessions on any of the rider's motorcycles count here, not just those on the one that is asked
  // about.
  const sessions = records.sessions()
  const there = kmPerDay(sessions.filter(({ trackId }) => trackId === event.trackId))
  // At 150 km per day, an event of two days gives 300 km. With no average at all the result is 0,
  // so the event adds nothing to what is due.
  return (there ?? kmPerDay(sessions) ?? 0) * daysOfEvent(event)
}

/**
 * Questions that name no other parts than these stay with the oil answers.
 */
const oilKinds: PartKind[] = ['oilFilter', 'filter']

/** Wraps an answer about the oil: in the same breath riders ask about other parts, too. */
const aboutOil =
  (answer: Answering): Answering =>
  async (records, formatter, asked) => {
    // A single other part is enough to leave the oil answer: "oil and chain" goes to partDue as a
    // whole.
    if (partKindsIn(asked.text).some((kind) => !oilKinds.includes(kind)))
      return partDue(records, formatter, asked)
    const told = await answer(records, formatter, asked)
    const oil = records.oilOf(asked.id)
    // Only a question about the interval goes on from here. The interval then becomes the head,
    // and the former head moves to the front of the facts instead of being lost.
    if (!oil || !nuancesIn(asked.text).has('interval')) return told
    const bike = bikeName(records.motorcycle(asked.id))
    const interval = `${formatter.number(oil.interval)} ${oil.unit}`
    const head = formatter.say(texts.oilInterval, { bike, interval })
    return { ...told, head, facts: [told.head, ...(told.facts ?? [])] }
  }

export const oilChangeDue = aboutOil((records, formatter, { id }) => {
  const { say, distance, day } = formatter
  const bike = bikeName(records.motorcycle(id))
  const oil = records.oilOf(id)
  if (!oil) return { head: say(texts.closed, { bike }) }
  // Without a date there is no last change to tell of, but the distance can still be worked out:
  // at 12,000 km with 800 km left, the change is due at 12,800 km.
  if (!oil.lastDate)
    return {
      head: say(texts.noOilChange, {
        bike,
        odometer: distance(oil.lastOdometer),
        due: distance(oil.odometer + oil.leftKm),
      }),
      next: say(texts.changeUnknown),
    }
  // The first coming event is taken as the next one. Without an event the needed distance is 0,
  // and the next step names the odometer reading instead.
  const [event] = records.comingEvents()
  // Only rides on this motorcycle count for its daily average, unlike in kmAtEvent.
  const perDay = kmPerDay(records.sessions().filter(({ motorcycleId }) => motorcycleId === id))
  const needed = event ? kmAtEvent(records, event) : 0
  // Exactly 0 km left is overdue already.
  const isOverdue = oil.leftKm <= 0
  // The record is looked up by the very same date text. If none matches, the facts show the bare
  // date from the oil figures.
  const change = records
    .maintenanceOf(id)
    .find(({ type, date }) => type === 'OIL_CHANGE' && date === oil.lastDate)
  const known = {
    odometer: distance(oil.odometer + oil.leftKm),
    event: event ? eventText(event, formatter) : '',
    distance: distance(needed),
  }
  // Enough includes the exact fit: 300 km left for an event of 300 km needs no change before it.
  const isEnough = oil.leftKm >= needed
  // The order of the facts matters: lastOilChange takes the first one as the text about the last
  // change and puts it in its head.
  return {
    head: say(isOverdue ? texts.overdue : texts.due, {
      bike,
      left: distance(Math.abs(oil.leftKm)),
    }),
    facts: [
      say(texts.last, {
        day: change ? doneOn(records, change, formatter) : day(oil.lastDate),
        odometer: distance(oil.lastOdometer),
        interval: `${formatter.number(oil.interval)} ${oil.unit}`,
      }),
      sinceThen(records, id, oil.lastOdometer, formatter),
      perDay !== undefined && say(texts.perDay, { distance: distance(perDay) }),
    ],
    next: isOverdue
      ? say(texts.changeNow)
      : event
        ? say(isEnough ? texts.enough : texts.changeBefore, known)
        : say(texts.changeAt, known),
  }
})

/** The same answer as `oilChangeDue`, but with the date of the last oil change first. */
export const lastOilChange = aboutOil(async (records, formatter, asked) => {
  const due = await oilChangeDue(records, formatter, asked)
  // Here the fitting of the filter is the answer, and the oil change follows as the last fact.
  if (partKindsIn(asked.text).includes('filter')) {
    const filter = await lastFitting(records, formatter, asked)
    return { ...filter, facts: [...(filter.facts ?? []), due.facts?.[0]] }
  }
  // Turns the answer round: the first fact becomes the head, and the head about what is left
  // becomes the first fact. If there is no such fact or no record of a change, the answer stays as
  // it was.
  const { head, facts: [last, ...facts] = [], next } = due
  const [change] = records.maintenanceOf(asked.id).filter(({ type }) => type === 'OIL_CHANGE')
  return last && change
    ? {
        head: `${last}.${notNoted(saidIn(asked), change, formatter)}`,
        facts: [head, ...facts],
        next,
      }
    : due
})

/** Whether a spare part is oil, and not an oil filter. */
const isOil = (name: string) =>
  /\b(oil|olej\w*|ol|motorol|aceite)\b/.test(plain(name)) && !/\bfiltr|\bfilter/.test(plain(name))

/** "4 × Engine oil, 1 l" */
function oilOf({ sparePartUsages }: MaintenanceRecord) {
  // Undefined if no part used in the job is an oil, so that whatOil can go on to the description
  // or the notes.
  const oil = sparePartUsages.find(({ sparePart }) => isOil(sparePart.name))
  return oil && `${oil.quantity} × ${oil.sparePart.name}`
}

/** Hours of running, which no record holds. */
export const engineHours: Answering = (records, { say, distance }, { id }) => {
  const motorcycle = records.motorcycle(id)
  return {
    head: say(texts.noHours, {
      bike: bikeName(motorcycle),
      odometer: distance(motorcycle.odometer ?? 0),
    }),
  }
}

export const whatOil: Answering = (records, formatter, asked) => {
  const { id, text } = asked
  // A question about engine hours is answered before any oil is looked up.
  if (nuancesIn(text).has('engineHours')) return engineHours(records, formatter, asked)
  const { say, day, distance } = formatter
  const motorcycle = records.motorcycle(id)
  const bike = bikeName(motorcycle)
  const model = `${motorcycle.bikeMake} ${motorcycle.bikeModel}`
  const changes = records.maintenanceOf(id).filter(({ type }) => type === 'OIL_CHANGE')
  // Changes that tell nothing are skipped, so an older one may name the oil. The last change in
  // the facts is still the newest, even if the oil was read from another.
  const oil = changes
    .map((change) => oilOf(change) ?? change.description ?? change.notes)
    .find(Boolean)
  const [last] = changes
  // Oil that is used up stays off the list, although the shelf may still hold its entry.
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

/**
 * Heads list the short name, while facts give the full text with the distance or date.
 */
type DueJob = { name: string; text: string }

/** The maintenance that a motorcycle needs within the next `km` kilometres, the most urgent first. */
function dueJobs(records: RiderRecords, id: string, km: number, formatter: Formatter): DueJob[] {
  const { say, distance, day } = formatter
  const oil = records.oilOf(id)
  const bike = bikeName(records.motorcycle(id))
  // Either test is enough: with km at 0, oil that has 900 km but only 15 percent left is due as
  // well.
  const isOilDue = oil && (oil.leftKm <= km || oil.percentageLeft <= 20)
  // Each job is rated as if the km had been ridden already, but its text shows today's odometer.
  // The reading is named if it is at most 500 km beyond that ride, otherwise the date: for a
  // service at 20,000 km, a reading of 19,300 and km of 300, 700 is within 800. With km at 0 it is
  // not, and the date is told.
  const jobs = records
    .jobsOf(id)
    .filter((job) => priorityOf({ ...job, odometer: job.odometer + km }, records.now) !== 'low')
    .map(({ type, nextServiceDate, nextServiceMileage, odometer }) => ({
      name: say(jobNames[type]),
      text:
        nextServiceMileage !== null && nextServiceMileage - odometer <= km + 500
          ? say(texts.jobKm, {
              job: say(jobNames[type]),
              odometer: distance(nextServiceMileage),
              now: distance(odometer),
            })
          : say(texts.jobDay, { job: say(jobNames[type]), day: day(nextServiceDate ?? '') }),
    }))
  // Oil that is due goes in front of the other jobs, which keep the order of the records.
  if (!isOilDue) return jobs
  // The distance is negative once the oil is overdue, and the text tells by how much, so the sign
  // is dropped.
  const left = distance(Math.abs(oil.leftKm))
  const text = say(oil.leftKm > 0 ? texts.due : texts.overdue, { bike, left })
  return [{ name: say(jobNames.OIL_CHANGE), text }, ...jobs]
}

export const jobsToDo = (records: RiderRecords, id: string, km: number, formatter: Formatter) =>
  dueJobs(records, id, km, formatter).map(({ text }) => text)

/**
 * Spare parts that are low in stock. They don't keep the rider from riding, so answers list them
 * last, and never count them as work that is due.
 */
export function partsToBuy(records: RiderRecords, id: string, { say, list }: Formatter) {
  // A part that belongs to no motorcycle is listed for each of them.
  const parts = records
    .missingParts()
    .filter(({ motorcycleId }) => !motorcycleId || motorcycleId === id)
    .map(({ name, quantity }) => `${name}: ${quantity}`)
  // Returned as a list so that callers can spread it into their facts, where an empty one adds
  // nothing.
  return parts.length ? [say(texts.toBuy, { parts: list(parts) })] : []
}

/** The dates of the last brake service and the last chain adjustment. */
const lastJobs = (
  records: RiderRecords,
  id: string,
  { say, day }: Formatter,
  told?: MaintenanceType,
) =>
  (['BRAKE_SERVICE', 'CHAIN_ADJUSTMENT'] as const)
    .filter((type) => type !== told)
    .map((type) => {
      const job = say(jobNames[type])
      // Takes the first record of the type, which is the latest only as long as the records come
      // latest first. A type that the caller has already told is left out above.
      const last = records.maintenanceOf(id).find((record) => record.type === type)
      return last ? say(texts.lastJob, { job, day: day(last.date) }) : say(texts.neverJob, { job })
    })

/** When the parts that a question names were last fitted, or at least seen to. */
const lastFitting: Answering = (records, formatter, asked) => {
  const { id, text } = asked
  const { say, day } = formatter
  const bike = bikeName(records.motorcycle(id))
  // The first fitting is the answer, and up to three of the earlier ones follow as facts.
  const [latest, ...earlier] = fittingsOf(records, id, text)
  // Work that concerns the parts is looked up besides the fittings, since a part may have been
  // seen to without being replaced. It becomes the head only if no fitting is known.
  const [work] = workWith(records, id, partKindsIn(text))
  const done =
    work &&
    say(texts.lastJob, { job: say(jobNames[work.type]), day: doneOn(records, work, formatter) })
  // Used only if this motorcycle has no such fitting: the rider may have the other one in mind.
  const elsewhere = records
    .motorcycles()
    .filter((other) => other.id !== id)
    .flatMap((other) => {
      const [last] = fittingsOf(records, other.id, text)
      const known = last && { bike: bikeName(other), part: last.part, day: day(last.day) }
      return known ? say(texts.fitted, known) : []
    })
  if (latest) {
    const fittedOn = doneOn(records, latest.work, formatter)
    const missing = notNoted(saidIn(asked), latest.work, formatter)
    const reason = latest.reason ? plainly(latest.reason) : undefined
    // The reason is told once: in the head if the rider asked why, otherwise among the facts.
    const because = reason && saidIn(asked).has('why') ? ` ${reason}.` : ''
    return {
      head: `${say(texts.fitted, { bike, part: latest.part, day: fittedOn })}${missing}${because}`,
      facts: [
        !because && reason,
        ...earlier
          .slice(0, 3)
          .map((one) => say(texts.fittedBefore, { part: one.part, day: day(one.day) })),
        done,
      ],
    }
  }
  return {
    head: done ? say(texts.onlyWork, { bike, done }) : say(texts.noSuchWork, { bike }),
    facts: [work?.description ? plainly(work.description) : undefined, ...elsewhere],
  }
}

/** When the work on parts that a question names is due, and when it was last done. */
const partDue: Answering = async (records, formatter, asked) => {
  const { say, distance, day } = formatter
  const bike = bikeName(records.motorcycle(asked.id))
  const types = jobsMeant(topicsIn(asked.text))
  // Oil changes are left out here because their due distance comes from oilOf, not from the
  // planned jobs.
  const planned = records
    .jobsOf(asked.id)
    .find(({ type }) => type !== 'OIL_CHANGE' && types.includes(type))
  // Parts that are named lead to their last fitting. A question with just a topic, such as the
  // brakes, leads to the last work.
  const last = await (partKindsIn(asked.text).length ? lastFitting : lastWork)(
    records,
    formatter,
    asked,
  )
  // Applies both if no job is planned and if the planned one has neither a date nor a mileage. The
  // history is then the whole answer, with a hint that no date is set.
  if (!planned?.nextServiceDate && !planned?.nextServiceMileage)
    return { ...last, next: say(texts.noDate) }
  const job = say(jobNames[planned.type])
  // The date wins if a job has both a date and a mileage.
  const due = planned.nextServiceDate
    ? say(texts.jobDay, { job, day: day(planned.nextServiceDate) })
    : say(texts.jobKm, {
        job,
        odometer: distance(planned.nextServiceMileage ?? 0),
        now: distance(planned.odometer),
      })
  return { head: `${plainly(bike)}: ${due}`, facts: [last.head] }
}

/** Wraps an answer about all that is due: a question may name one part, as in "and the chain?" */
const orPartDue =
  (answer: Answering): Answering =>
  (records, formatter, asked) =>
    partKindsIn(asked.text).length || topicsIn(asked.text).has('brakes')
      ? partDue(records, formatter, asked)
      : answer(records, formatter, asked)

/** Parts and fluids that are used up by riding. */
const wearing: PartKind[] = [
  'brakePads',
  'brakeDisc',
  'brakeLiquid',
  'brakeLine',
  'chain',
  'sprocket',
  'clutch',
  'bearing',
  'forkSeals',
  'coolant',
  'battery',
]

/** By itself, "last" stands for the latest time. */
const willLast = /\b(?:will|would|gonna|going to)\b.*\blast\b/

/**
 * Wraps an answer about parts: whether they will last no record can tell, so the rider has to look
 * at them.
 */
const orWear =
  (answer: Answering): Answering =>
  async (records, formatter, asked) => {
    const said = topicsIn(asked.text)
    const kinds = partKindsIn(asked.text)
    // The brakes may come up as a topic without any single part being named, so they are tested by
    // themselves.
    const isOfParts = kinds.some((kind) => wearing.includes(kind)) || said.has('brakes')
    const isWear = nuancesIn(asked.text).has('wear') || willLast.test(asked.text)
    // Stock and dates are things that records do hold, so questions about them go to the wrapped
    // answer even if they mention wear.
    if (!isOfParts || !isWear || said.has('stock') || said.has('when'))
      return answer(records, formatter, asked)
    const last = await lastFitting(records, formatter, asked)
    // Stock is looked up by part, so a question that speaks of the brakes in general gets no line
    // about it.
    const stock = kinds.length > 0 && (await inStock(records, formatter, asked))
    return {
      head: formatter.say(texts.noWear, { bike: bikeName(records.motorcycle(asked.id)) }),
      facts: [last.head, stock && stock.head],
    }
  }

/**
 * Asked how many brake pads are left on the shelf, the rider gets the stock; asked whether the
 * pads will last, he is told to look at them.
 */
export const stockOrWear = orWear(inStock)

/** How far the motorcycle has run since a reading of its odometer. */
const sinceThen = (
  records: RiderRecords,
  id: string,
  odometer: number,
  { say, distance }: Formatter,
) => {
  // From 14,000 to 15,200 km makes 1,200 km. If the reading is higher than the present odometer,
  // or the odometer is missing and counts as 0, no line is told instead of a negative distance.
  const km = (records.motorcycle(id).odometer ?? 0) - odometer
  return km >= 0
    ? say(texts.since, { odometer: distance(odometer), distance: distance(km) })
    : undefined
}

/** Maintenance, and parts that were fitted without a maintenance record, the latest first. */
const workOn = (records: RiderRecords, id: string, { say }: Formatter) =>
  [
    ...records
      .maintenanceOf(id)
      .map((job) => ({ date: job.date, name: say(jobNames[job.type]), job, work: job })),
    ...records
      .partsUsed(id)
      .filter(({ maintenanceRecordId }) => !maintenanceRecordId)
      .map((use) => ({
        date: use.usedAt,
        name: use.sparePart.name,
        job: undefined,
        work: workOf(use),
      })),
  ].toSorted((one, other) => other.date.localeCompare(one.date))

/** The work of a time, or the latest. */
const workRows = (
  work: ReturnType<typeof workOn>,
  { say, day }: Formatter,
  past?: { from: string; to: string },
) => [
  [words.day, texts.job].map((word) => say(word)),
  ...work
    .filter(({ date }) => !past || (date >= past.from && date.slice(0, 10) <= past.to))
    .slice(0, 10)
    .map(({ date, name }) => [day(date), plainly(name)]),
]

/** Somebody else does a service and charges for it. */
const ofWork: Topic[] = ['service', 'since', 'others', 'fee', 'priced', 'spent', 'charged']

/** The latest work, followed by the last brake service and the last chain adjustment. */
export const lastWork = orWear((records, formatter, asked) => {
  const { id, text } = asked
  // Parts that are named have their own history, so the general list of work is not searched.
  if (partKindsIn(text).length) return lastFitting(records, formatter, asked)
  const { say, day } = formatter
  const bike = bikeName(records.motorcycle(id))
  const said = topicsIn(text)
  const types = jobsMeant(said)
  const work = workOn(records, id, formatter)
  // a service is more than a part that was fitted
  const isService =
    types.length > 0 || ofWork.some((topic) => saidIn(asked).has(topic) || said.has(topic))
  // For a service, entries without a maintenance record are passed over, and so are jobs of other
  // types if the question names some. Otherwise the first entry will do, be it a job or a part.
  const at = work.findIndex(({ job }) =>
    isService ? job && (!types.length || types.includes(job.type)) : true,
  )
  // If nothing was found the index is -1, which gives undefined here, and the head says that there
  // is no such work.
  const newest = work[at]
  // Undefined for a part that was fitted without a record. The head below then speaks of a fitting
  // instead of a job.
  const latest = newest?.job
  const doneText = newest ? doneOn(records, newest.work, formatter) : ''
  const missing = newest ? notNoted(saidIn(asked), newest.work, formatter) : ''
  const known = newest && { bike, part: newest.name, day: doneText }
  // Who did the work can be told only if the record names a provider; otherwise the usual head is
  // used.
  const isWho = saidIn(asked).has('others') && !!latest?.serviceProvider
  // The entry before is told only if the question is open to any work, because for a service it
  // could be a mere part.
  const [before] = newest && !isService ? work.slice(at + 1) : []
  return {
    head:
      latest && isWho
        ? say(texts.doneBy, {
            bike,
            job: newest!.name,
            day: day(latest.date),
            bill: billOf(records, latest, formatter),
          })
        : latest
          ? `${plainly(bike)}: ${say(texts.lastJob, { job: newest.name, day: doneText })}.${missing}`
          : known
            ? `${say(texts.fitted, known)}${missing}`
            : say(types.length ? texts.noSuchWork : texts.noWork, { bike }),
    facts: [
      before && say(texts.fittedBefore, { part: before.name, day: day(before.date) }),
      latest?.odometer ? sinceThen(records, id, latest.odometer, formatter) : undefined,
      latest?.description ? plainly(latest.description) : undefined,
      ...lastJobs(records, id, formatter, latest?.type),
    ],
    rows: saidIn(asked).has('last') ? [] : workRows(work, formatter, asked.scope?.past),
  }
})

/** What is due on the rider's other motorcycles. */
const otherJobs = (records: RiderRecords, id: string, formatter: Formatter) =>
  records
    .motorcycles()
    .filter((other) => other.id !== id)
    .flatMap((other) => {
      // With 0 km to ride, only what is due by today's reading is listed, and a motorcycle with
      // nothing due gets no line.
      const jobs = dueJobs(records, other.id, 0, formatter).map(({ name }) => name)
      const known = { bike: bikeName(other), jobs: formatter.list(jobs) }
      return jobs.length ? formatter.say(texts.jobsDue, known) : []
    })

/**
 * The question of wear comes first, then that of a single part, then this overall answer. So "will
 * the chain last?" gets the advice to look, "and the chain?" its due date, and a question without
 * a part the full list.
 */
export const partsAttention = orWear(
  orPartDue((records, formatter, { id }) => {
    const { say, distance, list } = formatter
    const bike = bikeName(records.motorcycle(id))
    const jobs = dueJobs(records, id, 0, formatter)
    // Used for the head only if no job is due. The distance left is then above 0, because dueJobs
    // lists oil with 0 km or less as due.
    const oil = records.oilOf(id)
    return {
      head: jobs.length
        ? say(texts.jobsDue, { bike, jobs: list(jobs.map(({ name }) => name)) })
        : oil
          ? say(oil.lastDate ? texts.allWellUntil : texts.allWellButOil, {
              bike,
              left: distance(oil.leftKm),
            })
          : say(texts.allWell, { bike }),
      facts: [
        ...jobs.map(({ text }) => text),
        ...otherJobs(records, id, formatter),
        ...lastJobs(records, id, formatter),
        ...partsToBuy(records, id, formatter),
      ],
      next: jobs.length ? say(texts.beginWith) : say(texts.planJob, { bike }),
    }
  }),
)

/**
 * Nested in the same order as partsAttention, so a question about one part gets the same answer
 * before an event as at any other time.
 */
export const preEventCheck = orWear(
  orPartDue((records, formatter, { id }) => {
    const { say, day, list } = formatter
    const bike = bikeName(records.motorcycle(id))
    const [event] = records.comingEvents()
    // Counts the distance of the event as ridden, so a job that falls due in the middle of it is
    // listed beforehand. Without an event, only what is due now is listed.
    const jobs = dueJobs(records, id, event ? kmAtEvent(records, event) : 0, formatter)
    // The latest session on any motorcycle. Its day is mentioned in the advice if nothing is due,
    // and a rider without sessions gets another text.
    const [last] = records.sessions()
    const known = {
      bike,
      event: event ? eventText(event, formatter) : '',
      jobs: list(jobs.map(({ name }) => name)),
    }
    return {
      head: event
        ? say(jobs.length ? texts.dueBefore : texts.noneBefore, known)
        : say(texts.noEvent, known),
      facts: [
        ...jobs.map(({ text }) => text),
        ...lastJobs(records, id, formatter),
        ...partsToBuy(records, id, formatter),
      ],
      next: jobs.length
        ? say(texts.beginWith)
        : last
          ? say(texts.walkRound, { day: day(last.day) })
          : say(texts.walkFirst),
    }
  }),
)
