/** Answers about the work that was done on a motorcycle. */

import type { MaintenanceType } from '@/contract/maintenance'
import { saidIn, words } from './answerParts'
import { billOf, doneOn, notNoted } from './costs'
import { lastFitting, orWear } from './fittedParts'
import { type Formatter, plainly } from '../formatter'
import { motorcycleTexts as texts } from './motorcycleTexts'
import { jobsMeant, partKindsIn } from './partAnswers'
import { nuancesIn, type Topic, topicsIn } from '../questions/topics'
import { bikeName, jobNames } from './recordNames'
import type { RiderRecords } from '../riderRecords'
import { readingAt } from './readingThen'
import { workOn } from './workThen'

/** How far the motorcycle has run since a reading of its odometer. */
export const sinceThen = (
  records: RiderRecords,
  id: string,
  odometer: number,
  { say, distance }: Formatter,
) => {
  // A missing odometer counts as 0. A job at 9000 km then gives -9000 and no text, while a reading
  // of 12400 gives 3400.
  const km = (records.motorcycle(id).odometer ?? 0) - odometer
  return km >= 0
    ? say(texts.since, { odometer: distance(odometer), distance: distance(km) })
    : undefined
}

/** The dates of the last brake service and the last chain adjustment. */
export const lastJobs = (
  records: RiderRecords,
  id: string,
  { say, day }: Formatter,
  told?: MaintenanceType,
) =>
  (['BRAKE_SERVICE', 'CHAIN_ADJUSTMENT'] as const)
    .filter((type) => type !== told)
    .map((type) => {
      const job = say(jobNames[type])
      // Takes the first record of that type, so it is the last job only as long as maintenanceOf
      // lists the newest first.
      const last = records.maintenanceOf(id).find((record) => record.type === type)
      return last ? say(texts.lastJob, { job, day: day(last.date) }) : say(texts.neverJob, { job })
    })

/**
 * One heading row and at most ten entries, in the order in which workOn gives them.
 */
const workRows = (work: ReturnType<typeof workOn>, { say, day }: Formatter) => [
  [words.day, texts.job].map((word) => say(word)),
  ...work.slice(0, 10).map(({ date, name }) => [day(date), plainly(name)]),
]

/** Somebody else does a service and charges for it. */
export const ofWork: Topic[] = ['service', 'since', 'others', 'fee', 'priced', 'spent', 'charged']

/** The latest work, followed by the last brake service and the last chain adjustment. */
export const lastWork = orWear((records, formatter, asked) => {
  const { id, text } = asked
  // A named part is answered by its fitting, before any service is looked for.
  if (partKindsIn(text).length) return lastFitting(records, formatter, asked)
  const { say, day } = formatter
  const bike = bikeName(records.motorcycle(id))
  const said = topicsIn(text)
  const types = jobsMeant(said)
  const work = workOn(records, id, formatter)
  // a service is more than a part that was fitted
  const isService =
    types.length > 0 || ofWork.some((topic) => saidIn(asked).has(topic) || said.has(topic))
  // "when was it at the mechanic's?"
  const isByHim = (job: (typeof work)[number]['job']) =>
    !nuancesIn(text).has('mechanic') || !!job?.serviceProvider
  // For a service, entries without a job are passed over, and any job will do when no type is
  // named. Otherwise the first entry counts, or the first with a service provider if the mechanic
  // is mentioned. No match gives -1, and work[-1] is undefined, which the lines below rely on.
  const at = work.findIndex(({ job }) =>
    isService ? job && (!types.length || types.includes(job.type)) : isByHim(job),
  )
  const newest = work[at]
  const latest = newest?.job
  const doneText = newest ? doneOn(records, newest.work, formatter) : ''
  // Added to the head for a job or a fitted part, but not to the one that names who did it.
  const missing = newest
    ? `${notNoted(saidIn(asked), newest.work, formatter)}${readingAt(records, asked, newest.work, formatter)}`
    : ''
  const known = newest && { bike, part: newest.name, day: doneText }
  // Without a recorded provider the question "who?" falls back to the plain text about the last
  // job.
  const isWho = saidIn(asked).has('others') && !!latest?.serviceProvider
  // The entry right after the match, so a match at 0 shows entry 1. Questions about a service get
  // none.
  const [before] = newest && !isService ? work.slice(at + 1) : []
  // The head goes from the most to the least known: who did the job, the job, a fitted part,
  // nothing found. The type already told is handed to lastJobs, so after a brake service only the
  // chain adjustment follows. Asking for the last work alone leaves out the table.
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
    rows: saidIn(asked).has('last') ? [] : workRows(work, formatter),
  }
})
