/** Answers about the work that a motorcycle needs, and the check before an event. */

import type { Event } from '@/contract/events'
import { priorityOf } from '../../maintenance/maintenanceOverview'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Answering, Asked } from './answerParts'
import { eventToRide, kmAtEvent } from './eventFigures'
import { eventTexts } from './eventTexts'
import { isMeasurable, lastFitting, orWear } from './fittedParts'
import { type Formatter, plainly } from '../formatter'
import { motorcycleTexts as texts } from './motorcycleTexts'
import { jobsMeant, partKindsIn } from './partAnswers'
import { partTexts } from './partTexts'
import { isShort } from './stockAnswers'
import { sinceMore } from '../questions/anythingElse'
import { anyOf } from '../questions/askingHow'
import { topicsIn } from '../questions/topics'
import { bikeName, eventText, jobNames } from './recordNames'
import type { ComingEvent, RiderRecords } from '../riderRecords'
import { tasksOfAll } from './teamAnswers'
import { tireTexts } from './tireTexts'
import { lastJobs, lastWork } from './workDone'

type DueJob = { name: string; text: string }

/** When planned maintenance is due: at a reading of the odometer, else on a day. */
const plannedText = (
  { type, nextServiceDate, nextServiceMileage, odometer }: PlannedJob,
  isOfReading: boolean,
  { say, distance, day }: Formatter,
) =>
  isOfReading
    ? say(texts.jobKm, {
        job: say(jobNames[type]),
        odometer: distance(nextServiceMileage ?? 0),
        now: distance(odometer),
      })
    : say(texts.jobDay, { job: say(jobNames[type]), day: day(nextServiceDate ?? '') })

type PlannedJob = ReturnType<RiderRecords['jobsOf']>[number]

/** The maintenance that a motorcycle needs within the next `km` kilometres, the most urgent first. */
function dueJobs(records: RiderRecords, id: string, km: number, formatter: Formatter): DueJob[] {
  const { say, distance } = formatter
  const oil = records.oilOf(id)
  const bike = bikeName(records.motorcycle(id))
  const isOilDue = oil && (oil.leftKm <= km || oil.percentageLeft <= 20)
  const jobs = records
    .jobsOf(id)
    .filter((job) => priorityOf({ ...job, odometer: job.odometer + km }, records.now) !== 'low')
    .map((job) => {
      const { type, nextServiceMileage, odometer } = job
      const isOfReading = nextServiceMileage !== null && nextServiceMileage - odometer <= km + 500
      return { name: say(jobNames[type]), text: plannedText(job, isOfReading, formatter) }
    })
  if (!isOilDue) return jobs
  const left = distance(Math.abs(oil.leftKm))
  const odometer = distance(oil.odometer + oil.leftKm)
  const text = say(oil.leftKm > 0 ? texts.due : texts.overdue, { bike, left, odometer })
  return [{ name: say(jobNames.OIL_CHANGE), text }, ...jobs]
}

export const jobsToDo = (records: RiderRecords, id: string, km: number, formatter: Formatter) =>
  dueJobs(records, id, km, formatter).map(({ text }) => text)

/**
 * Spare parts that are low in stock. They don't keep the rider from riding, so answers list them
 * last, and never count them as work that is due.
 */
export function partsToBuy(records: RiderRecords, id: string, { say, list }: Formatter) {
  const parts = records
    .missingParts()
    .filter(({ motorcycleId }) => !motorcycleId || motorcycleId === id)
    .map(({ name, quantity }) => `${name}: ${quantity}`)
  // those on their way are still missing
  const ordered = records
    .shelf()
    .filter((part) => part.status === 'ORDERED' && isShort(part))
    .filter(({ motorcycleId }) => !motorcycleId || motorcycleId === id)
    .map(({ name }) => name)
  return [
    ...(parts.length ? [say(texts.toBuy, { parts: list(parts) })] : []),
    ...(ordered.length ? [say(partTexts.lowButOrdered, { parts: list(ordered) })] : []),
  ]
}

/** When the parts that a question names were last seen to. */
const lastWorkOn: Answering = (records, formatter, asked) =>
  (partKindsIn(asked.text).length ? lastFitting : lastWork)(records, formatter, asked)

/** When the work on parts that a question names is due, and when it was last done. */
export const partDue: Answering = async (records, formatter, asked) => {
  const { say } = formatter
  const bike = bikeName(records.motorcycle(asked.id))
  const types = jobsMeant(topicsIn(asked.text))
  const planned = records
    .jobsOf(asked.id)
    .find(({ type }) => type !== 'OIL_CHANGE' && types.includes(type))
  const last = await lastWorkOn(records, formatter, asked)
  if (!planned?.nextServiceDate && !planned?.nextServiceMileage)
    return {
      ...last,
      head: `${last.head} ${say(isMeasurable(asked.text) ? texts.noDateOfWear : texts.noDate)}`,
    }
  const due = plannedText(planned, !planned.nextServiceDate, formatter)
  return { head: `${plainly(bike)}: ${due}`, facts: [last.head] }
}

/** "Chain, pads, the whole lot: is anything overdue?" names parts only as examples. */
const wholeLot = anyOf([
  'the (whole )?(lot|works)|all of it|everything|and so on',
  '(das|des) (ganze|gaunze|gonze) (\\w+)?|alles|und so weiter|usw',
  'wszystk\\w+|cal(y|a|e) (ten |ta |to )?(majdan|kram|reszta|zestaw)|i tak dalej|itd',
  'todo( (el|lo|eso))?|toda la pesca|etc',
])

/** "What's due next, chain, valves?", but not "what's next for the chain?" */
const whatNext = anyOf([
  '(what|whats|which (job|work))( is| s)?( due| up| coming( up)?)? next( up| due)?(?! (up |due )?(for|on|with|at))',
  'was ((?!an|am|bei|beim|mit|fur)\\w+ ){0,2}als nachstes?( \\w+)?(?! (an|am|bei|beim|mit|fur))',
  'co ((?!przy|na|w|z|dla)\\w+ ){0,2}nastepn\\w+(?! (przy|na|w|z|dla))',
  'que ((?!en|a|con|de|para)\\w+ ){0,2}(despues|proximo|siguiente|a continuacion)(?! (en|a|con|de|para))',
])
/** "Chain, valves, anything?" */
const orAnything = anyOf([
  'anything( else| at all)?$',
  'irgend ?(et)?was( anderes| sonst)?$',
  'cokolwiek( innego)?$',
  '(algo|cualquier cosa)( mas)?$',
])

/** Whether a question about due work names parts only as examples. */
const namesExamples = (kinds: number, said: string) =>
  (kinds > 0 && whatNext.test(said)) ||
  (kinds > 1 && (wholeLot.test(said) || orAnything.test(said.trim())))

/**
 * Wraps an answer about all that is due: a question may name one part, as in "and the chain?" What it names before
 * "anything else?" is done.
 */
const orPartDue =
  (answer: Answering): Answering =>
  async (records, formatter, asked) => {
    const text = sinceMore(asked.text)
    const kinds = partKindsIn(text)
    const ofParts = { ...asked, text }
    if (namesExamples(kinds.length, plain(asked.message ?? text))) {
      const all = await answer(records, formatter, asked)
      const last = await lastWorkOn(records, formatter, ofParts)
      return { ...all, facts: [last.head, ...(all.facts ?? [])] }
    }
    return kinds.length || topicsIn(text).has('brakes')
      ? partDue(records, formatter, ofParts)
      : answer(records, formatter, asked)
  }

/** What is due on each motorcycle, or what comes next. */
export const dueOnAll = (records: RiderRecords, formatter: Formatter) =>
  records
    .motorcycles()
    .map((bike) => {
      const jobs = dueJobs(records, bike.id, 0, formatter).map(({ name }) => name)
      const known = { bike: bikeName(bike), jobs: formatter.list(jobs) }
      return jobs.length
        ? formatter.say(texts.jobsDue, known)
        : nothingDue(records, bike.id, formatter)
    })
    .join(' ')

/** What is due on the rider's other motorcycles. */
const otherJobs = (records: RiderRecords, id: string, formatter: Formatter) =>
  records
    .motorcycles()
    .filter((other) => other.id !== id)
    .flatMap((other) => {
      const jobs = dueJobs(records, other.id, 0, formatter).map(({ name }) => name)
      const known = { bike: bikeName(other), jobs: formatter.list(jobs) }
      return jobs.length ? formatter.say(texts.jobsDue, known) : []
    })

/** That nothing is due yet, and what will be next. */
function nothingDue(records: RiderRecords, id: string, formatter: Formatter) {
  const { say, distance } = formatter
  const bike = bikeName(records.motorcycle(id))
  const oil = records.oilOf(id)
  const planned = records
    .jobsOf(id)
    .filter(({ type }) => !oil || type !== 'OIL_CHANGE')
    .map((job) => `${plannedText(job, !job.nextServiceDate, formatter)}.`)
  const all = oil
    ? say(oil.lastDate ? texts.allWellUntil : texts.noOilChange, {
        bike,
        left: distance(oil.leftKm),
        odometer: distance(oil.lastOdometer),
        due: distance(oil.odometer + oil.leftKm),
        now: distance(oil.odometer),
      })
    : say(texts.allWell, { bike })
  return [all, ...planned].join(' ')
}

/** "When is the next service?": what is due already, else what comes next, and the kind of that work. */
export function workAhead(records: RiderRecords, formatter: Formatter, id: string) {
  const { say, list } = formatter
  const bike = bikeName(records.motorcycle(id))
  const due = dueJobs(records, id, 0, formatter).map(({ name }) => name)
  const planned = records.jobsOf(id).map(({ type }) => type)
  const all = [...(records.oilOf(id) ? ['OIL_CHANGE' as const] : []), ...planned]
  const isMeant = (type: (typeof all)[number]) => !due.length || say(jobNames[type]) === due[0]
  return {
    text: due.length
      ? say(texts.jobsDue, { bike, jobs: list(due) })
      : nothingDue(records, id, formatter),
    type: all.find(isMeant),
  }
}

/** The work that comes next on a motorcycle, after what is due already. */
export const nextWork = (records: RiderRecords, formatter: Formatter, id: string): Answer => {
  const { say, distance } = formatter
  const bike = bikeName(records.motorcycle(id))
  const oil = records.oilOf(id)
  const now = dueJobs(records, id, 0, formatter).map(({ name }) => name)
  const ofOil =
    oil &&
    !now.includes(say(jobNames.OIL_CHANGE)) &&
    say(texts.oilNext, {
      bike,
      due: distance(oil.odometer + oil.leftKm),
      now: distance(oil.odometer),
    })
  const planned = records
    .jobsOf(id)
    .filter((job) => !oil || job.type !== 'OIL_CHANGE')
    .filter(({ type }) => !now.includes(say(jobNames[type])))
    .map((job) => plannedText(job, !job.nextServiceDate, formatter))
  const ofOthers = planned.length > 0 && `${plainly(bike)}: ${planned.join('; ')}.`
  return {
    head: [ofOil, ofOthers].filter(Boolean).join(' ') || say(texts.nothingNext, { bike }),
    facts: [now.length > 0 && say(texts.jobsDue, { bike, jobs: formatter.list(now) })],
  }
}

/** "Which of those is most overdue?": what is due already, or that nothing is. */
export function mostUrgent(records: RiderRecords, formatter: Formatter, id: string): Answer {
  const { say, list } = formatter
  const bike = bikeName(records.motorcycle(id))
  const due = dueJobs(records, id, 0, formatter).map(({ name }) => name)
  const next = nextWork(records, formatter, id)
  return due.length
    ? { head: say(texts.jobsDue, { bike, jobs: list(due) }), facts: [next.head] }
    : { ...next, head: `${say(texts.noneOverdue)} ${next.head}` }
}

/** "What do I do first?": where no service is known, fresh oil. */
export function firstWork(records: RiderRecords, formatter: Formatter, id: string): Answer {
  const oil = records.oilOf(id)
  const isDue = dueJobs(records, id, 0, formatter).length > 0
  return oil && !oil.lastDate && !isDue
    ? { head: `${formatter.say(jobNames.OIL_CHANGE)}. ${formatter.say(texts.changeUnknown)}` }
    : mostUrgent(records, formatter, id)
}

/** What isn't ticked off yet on the checklist of an event, as some of it may concern the motorcycle. */
export function openPoints(records: RiderRecords, event: Event<string>, formatter: Formatter) {
  const open = records.checklistOf(event.id).filter(({ isChecked }) => !isChecked)
  return open.length
    ? formatter.say(eventTexts.toPack, {
        event: eventText(event, formatter),
        items: formatter.list(open.map(({ name }) => name)),
      })
    : ''
}

/** The same for the event on whose page the rider asks, otherwise for the one that the motorcycle is at. */
function openToday(records: RiderRecords, { id, scope }: Asked, formatter: Formatter) {
  if (!records.sees('events')) return ''
  const isMeant = ({ id: eventId, startDate }: ComingEvent) =>
    scope?.category === 'event'
      ? eventId === scope.id
      : !!startDate && startDate.slice(0, 10) <= records.today
  const event = records.comingEvents().find(isMeant)
  const bike = event && records.equipmentOf(event.id)?.motorcycleId
  return event && (!bike || bike === id) ? openPoints(records, event, formatter) : ''
}

const asksIfAny = anyOf([
  '(is|are|was) there (any|some|still|work|maintenance)\\w*|(any|some)thing (\\w+ )?(i|to|due|overdue|needs?|needing|left|that|on)',
  '(gibt es|gibts|ist|steht|muss|musste|hab|habe|hatte|sollte) (\\w+ ){0,5}(et|irgend)?was',
  'czy (\\w+ ){0,5}(cos|jakis|jakies|jakas|jakiegos|trzeba|musze|powin\\w+|nalezy|zaleg\\w+)',
  '(hay|tengo|tenia|falta|queda|toca|necesita|deberia) (\\w+ ){0,3}(algo|algun\\w*)|algo (\\w+ ){0,3}(pendiente|que)',
])
/** "Is all done that was due?" would get the opposite answer. */
const asksIfAllDone =
  /(?<!\bat )\ball\b|\b(everything|up to date|alles|alle|(gemacht|erledigt) was|auf dem (neuesten |aktuellen )?stand|wszystk\w+|aktualn\w+|tod[oa]s?|al dia)\b/
const asksForFigure =
  /^((and|so|und|a|i|y) )?(which|what|when|how|welche\w*|was(?! there)|wann|wie|co|kiedy|ile|ktor\w+|que|cuando|cuant\w+|cual\w*)\b/

/** Whether no service of any kind is recorded: then nobody knows what is due. */
function isUnserviced(records: RiderRecords, id: string) {
  const oil = records.oilOf(id)
  return !!oil && !oil.lastDate && !records.maintenanceOf(id).length
}

const mending = anyOf([
  'fix|fixed|fixing|repair\\w*|mend\\w*|patch\\w*|broken|sort out|wrong with',
  'reparier\\w*|richten|flicken|kaputt|in ordnung bringen|herrichten',
  'napraw\\w*|zepsut\\w*|polatac',
  'arregl\\w*|repar\\w*|rot[oa]',
])

/** "Yes." or "No." to "is there anything that I should have done by now?" */
function verdictOn(
  records: RiderRecords,
  isDue: boolean,
  { id, text, message = text }: Asked,
  { say }: Formatter,
) {
  const said = plain(message)
  if (!asksIfAny.test(said) || asksIfAllDone.test(said) || asksForFigure.test(said)) return ''
  const no = isUnserviced(records, id) ? texts.nothingKnown : tireTexts.no
  return `${say(isDue ? tireTexts.yes : no)} `
}

export const partsAttention = orWear(
  orPartDue((records, formatter, asked) => {
    const { id, scope } = asked
    if (scope?.said.has('bikes')) return { head: dueOnAll(records, formatter) }
    const { say, list } = formatter
    const bike = bikeName(records.motorcycle(id))
    const jobs = dueJobs(records, id, 0, formatter)
    const due = jobs.length
      ? say(texts.jobsDue, { bike, jobs: list(jobs.map(({ name }) => name)) })
      : nothingDue(records, id, formatter)
    const open = openToday(records, asked, formatter)
    // "when is the next service?" asks for no checklist
    const isOfService = scope?.said.has('when') || scope?.said.has('next')
    const oil = records.oilOf(id)
    // service dates know nothing of a cracked fairing
    const [task, ...tasks] = mending.test(plain(asked.message ?? asked.text))
      ? tasksOfAll(records, formatter)
      : []
    const verdict =
      task && !jobs.length ? '' : verdictOn(records, jobs.length > 0, asked, formatter)
    const ofBike = [task, `${verdict}${due}`].filter(Boolean).join(' ')
    // the motorcycle comes first where it is named
    const isOfBike = scope?.category === 'motorcycle' || scope?.said.has('bike')
    return {
      head: open && !isOfService ? (isOfBike ? `${ofBike} ${open}` : `${open} ${due}`) : ofBike,
      facts: [
        ...tasks,
        isOfService && open,
        ...jobs.map(({ text }) => text),
        ...otherJobs(records, id, formatter),
        ...lastJobs(records, id, formatter),
        ...partsToBuy(records, id, formatter),
      ],
      next: jobs.length
        ? say(texts.beginWith)
        : say(oil && !oil.lastDate ? texts.changeUnknown : texts.planJob, { bike }),
    }
  }),
)

/** The event before which the motorcycle can still be worked on: the one that is meant, if it isn't ridden today. */
function eventAhead(records: RiderRecords, { scope }: Asked) {
  const isAhead = ({ startDate }: ComingEvent) => (startDate ?? '').slice(0, 10) > records.today
  const meant = eventToRide(records, scope)
  return meant && isAhead(meant) ? meant : records.eventsToRide('later')[0]
}

export const preEventCheck = orWear(
  orPartDue((records, formatter, asked) => {
    const { id } = asked
    const { say, day, list } = formatter
    const bike = bikeName(records.motorcycle(id))
    const event = eventAhead(records, asked)
    const jobs = dueJobs(records, id, event ? kmAtEvent(records, event) : 0, formatter)
    const [last] = records.sessions()
    const known = {
      bike,
      event: event ? eventText(event, formatter) : '',
      jobs: list(jobs.map(({ name }) => name)),
    }
    const isUnknown = !jobs.length && isUnserviced(records, id)
    const before = event
      ? say(jobs.length ? texts.dueBefore : texts.noneBefore, known)
      : say(texts.noEvent, known)
    return {
      head: isUnknown ? `${say(texts.nothingKnown)} ${before}` : before,
      facts: [
        ...(jobs.length ? jobs.map(({ text }) => text) : [nothingDue(records, id, formatter)]),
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
