/** What was done on a motorcycle in the time that a question names. */

import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Answer } from '../answer'
import type { DateRange } from '../questions/dateRanges'
import { dateRangeText, type Scope } from '../questions/scope'
import { nuancesIn, topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import type { Answering, Asked } from './answerParts'
import { isBy } from './costGroups'
import { doneOn, workOf } from './costs'
import { type Formatter, plainly } from '../formatter'
import { motorcycleTexts as texts } from './motorcycleTexts'
import { fittingsOf, jobsMeant, partKindsIn, workWith } from './partAnswers'
import { bikeName, jobNames } from './recordNames'
import { daysAfter } from './workAfter'

/** Maintenance, and parts that were fitted without a maintenance record, the latest first. */
export const workOn = (records: RiderRecords, id: string, { say }: Formatter) =>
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

/** The work on the parts or of the kind that a question names, otherwise all. */
export function workAsked(records: RiderRecords, { id, text }: Asked, formatter: Formatter) {
  // The narrowest reading wins: fittings of the named parts, then jobs that had to do with those
  // parts, then jobs of the named kind. A text that names neither gets the whole list of workOn.
  const kinds = partKindsIn(text)
  const fittings = kinds.length ? fittingsOf(records, id, text) : []
  // The rest of each fitting is spread in, so that a reason it carries reaches workIn, which looks
  // for that key.
  if (fittings.length)
    return fittings.map(({ day, part, ...fitting }) => ({ date: day, name: part, ...fitting }))
  const jobs = kinds.length ? workWith(records, id, kinds) : undefined
  const types = jobsMeant(topicsIn(text))
  // An entry without a maintenance record has no job, so it drops out as soon as the jobs are
  // narrowed by part or kind. Once jobs is set, the second filter passes everything on.
  return workOn(records, id, formatter)
    .filter(({ job }) => !jobs || (job && jobs.some((one) => one.id === job.id)))
    .filter(({ job }) => jobs || !types.length || (job && types.includes(job.type)))
}

/** The days that a question names. On the page of a ride or an event, "then" is its day. */
export function timeMeant(scope: Scope): DateRange | undefined {
  const { category, event, sessions, past, nuances, said } = scope
  const isWeekend = category === 'event' && said.has('weekend')
  // "what broke?", and "how far had the oil run there?"
  const isOfDay = said.has('workDone') || nuances.has('backThere')
  const isThen = nuances.has('thatDay') || isWeekend || (isOfDay && !said.has('last'))
  // A time named in words wins over the day of the page, except for a weekend on an event: there
  // the event's own dates replace it.
  if ((past && !isWeekend) || !isThen) return past
  const own: Partial<Record<AiCoachCategory, (string | null | undefined)[]>> = {
    session: [sessions[0]?.day],
    event: [event?.startDate, event?.endDate],
  }
  // Missing dates vanish here, and a time of day is cut off: 2024-06-08T07:00 becomes 2024-06-08.
  // With one date left, the range is that single day.
  const days = (own[category] ?? []).flatMap((day) => day?.slice(0, 10) ?? [])
  const [from] = days
  return from ? { from, to: days.at(-1)! } : undefined
}

export function workIn(
  records: RiderRecords,
  formatter: Formatter,
  asked: Asked,
  { from, to }: DateRange,
): Answer {
  const { say, day, list } = formatter
  const isOfMechanic = nuancesIn(asked.text).has('mechanic')
  const all = workAsked(records, asked, formatter).filter(
    ({ work }) => !isOfMechanic || (asked.scope && isBy(asked.scope, work.serviceProvider)),
  )
  // Dates are compared as strings, both ends included. Without the cut, 2024-06-09T15:00 would
  // sort after a range that ends on 2024-06-09 and be lost; at the start, the longer string passes
  // as it is.
  const done = all.filter(({ date }) => date >= from && date.slice(0, 10) <= to)
  const bike = `${bikeName(records.motorcycle(asked.id))}, ${dateRangeText({ from, to }, formatter)}`
  if (done.length) {
    const works = done.map(({ name, work }) => `${name}, ${doneOn(records, work, formatter)}`)
    const reasons = done.flatMap((one) => ('reason' in one && one.reason) || [])
    // of several works, the reason belongs to one
    const [reason] = done.length > 1 ? [] : reasons
    return {
      head: `${plainly(bike)}: ${plainly([list(works), reason].filter(Boolean).join('. '))}.`,
      facts: reason ? [] : reasons.map(plainly),
    }
  }
  const isOfParts = partKindsIn(asked.text).length > 0
  const isOfSome = isOfParts || jobsMeant(topicsIn(asked.text)).length > 0
  const none = say(isOfSome ? texts.noSuchWork : texts.noWork, { bike })
  // Takes the first older entry, which is the nearest one before the range as long as the list
  // runs from the latest to the oldest, as workOn sorts it.
  const before = all.find(({ date }) => date < from)
  const known = before && { bike, part: before.name, day: day(before.date) }
  const [latest] = all
  // Nothing falls within the range here. If the latest work is not the one already told as
  // earlier, it came after the range and is added as a fact.
  return {
    head: !known
      ? none
      : isOfParts
        ? say(texts.stillOn, known)
        : `${none} ${say(texts.fittedBefore, known)}.`,
    facts: [
      latest &&
        latest !== before &&
        say(texts.lastJob, { job: latest.name, day: doneOn(records, latest.work, formatter) }),
    ],
  }
}

/** Wraps an answer about the latest work: "what was done in June?" asks for that of another time. */
export const orWorkThen =
  (answer: Answering): Answering =>
  async (records, formatter, asked) => {
    const { scope } = asked
    // Days counted from some other work go before a time that is named or taken from the page.
    // Without a scope there is no time, and the wrapped answer runs unchanged.
    const time = scope && (daysAfter(records, asked) ?? timeMeant(scope))
    // For a question about all motorcycles, the answer is asked once for each id and the heads are
    // joined in the order of the records; their facts are left out.
    if (!time && scope?.said.has('bikes')) {
      const each = await Promise.all(
        records.motorcycles().map(async ({ id }) => answer(records, formatter, { ...asked, id })),
      )
      return { head: each.map(({ head }) => head).join(' ') }
    }
    if (!time) return answer(records, formatter, asked)
    if (!scope.said.has('bikes')) return workIn(records, formatter, asked, time)
    const all = records
      .motorcycles()
      .map(({ id }) => workIn(records, formatter, { ...asked, id }, time).head)
    return { head: all.join(' ') }
  }
