/** "When was the last oil change?", "and before that?": the work or the training beside the one just told. */

import type { Texts } from '../lib/language'
import { weekdayName } from '../raceReady/planner'
import { doneOn } from './answers/costs'
import { motorcycleTexts } from './answers/motorcycleTexts'
import { jobsMeant, partKindsIn } from './answers/partAnswers'
import { namesOf, openOnes } from './answers/practiceAnswers'
import { practiceTexts } from './answers/practiceTexts'
import { bikeName } from './answers/recordNames'
import { trainingTexts } from './answers/trainingTexts'
import { ofWork } from './answers/workDone'
import { nextWork } from './answers/workDue'
import { workAsked } from './answers/workThen'
import { capitalized, plainly } from './formatter'
import { type Reply, replyAbout } from './meanings'
import { questions } from './questions/questions'
import type { Step } from './questions/stepSaid'
import { topicsIn } from './questions/topics'
import { besideIt, figure, mayMean, namedIn, type Told } from './stepsTold'
import type { Talk } from './talk'

/**
 * Moves from the work or training just told to the one before or after it. On training pages only
 * steps forward are answered, from the weekly plan; elsewhere work already done is tried first,
 * and work that is due is the fallback for steps forward. The starting point is read from the text
 * of earlier answers, by date for work and by weekday name for training, so those answers must go
 * on naming them.
 */
const first: Texts = {
  en: '{work}: none before {day} is recorded.',
  pl: '{work}: wcześniej niż {day} nic nie jest zapisane.',
  de: '{work}: Vor dem {day} ist nichts eingetragen.',
  es: '{work}: no hay nada anotado antes del {day}.',
}

const ofDone = ['oil_last', 'work_last', 'part_last', 'work_by', 'since_work']
/** "What did the last service cost?", but not "what did I spend on parts?" */
const isOfDone = ({ label, scope }: Told) =>
  ofDone.includes(label) || (label === 'spent_parts' && scope.said.has('last'))

function workBeside(talk: Talk, step: Step, before: Told[]): Reply | undefined {
  const { records, formatter } = talk
  const root = before.find(isOfDone)
  const id = root?.scope.related.motorcycle
  if (!root || !id) return undefined
  // The topics of the scope and those of the question's own words are put together, so a service
  // counts as one if either mentions it.
  const said = new Set([...root.scope.said, ...topicsIn(root.text)])
  // a service is more than a part that was fitted
  const isService = ofWork.some((topic) => said.has(topic))
  // The list is cut to plain days, "2026-05-02T09:30" becoming "2026-05-02", because namedIn and
  // besideIt compare whole days. It is reversed because besideIt needs the oldest first.
  const all = workAsked(records, { id, text: root.text, corners: [] }, formatter)
    .filter((work) => !isService || ('job' in work && work.job))
    .map((work) => ({ ...work, from: work.date.slice(0, 10), to: work.date.slice(0, 10) }))
    .toReversed()
  const bike = bikeName(records.motorcycle(id))
  if (!all.length && step.way === 'before')
    return figure(() => ({ head: formatter.say(motorcycleTexts.noSuchWork, { bike }) }))
  // The latest answer naming a day of this list wins, which makes each further step go on from the
  // one before. Without such a day there is no point to count from.
  const from = namedIn(root.lines, all)
  if (!from) return undefined
  const others = besideIt(all, from, step.way)
  const isOfOil = root.label === 'oil_last' || jobsMeant(said).includes('OIL_CHANGE')
  // Nothing done later means that what follows is still to come, so the reply switches to the
  // question of what is due: the oil change after one about oil, otherwise the parts that need
  // attention.
  if (!others.length && step.way === 'after')
    return replyAbout(talk, root.scope, {
      meant: {
        category: 'motorcycle',
        question: questions.motorcycle[isOfOil ? 'oil_change_due' : 'parts_attention']!,
      },
      text: root.text,
    })
  // The name of the work is put into "none before" only if one kind was asked for. After a general
  // question it would wrongly say that only this kind has no earlier entry.
  const isOfKind = isOfOil || partKindsIn(root.text).length > 0
  const told = ({ name, work }: (typeof all)[number]) =>
    `${plainly(`${bike}: ${name}, ${doneOn(records, work, formatter)}`)}.`
  // Work done on the same day is told together. An empty join falls through to the "none before"
  // text, which only a step back can reach, as a step forward without results has returned above.
  return figure(() => ({
    head:
      others.map(told).join(' ') ||
      formatter.say(first, {
        work: [bike, isOfKind && from.name].filter(Boolean).join(', '),
        day: formatter.day(from.from),
      }),
  }))
}

const ofDue = ['work_due', 'oil_due', 'bike_check']

/** "What service is due next?", "and after that?" */
function workDueAfter({ records, formatter }: Talk, before: Told[]): Reply | undefined {
  const told = before.find(({ label }) => ofDue.includes(label))
  const id = told?.scope.related.motorcycle
  if (!told || !id) return undefined
  return figure(() => {
    const next = nextWork(records, formatter, id)
    // Only one piece of work is known beyond what is due. The first "and after that?" finds no
    // earlier steps and tells it; the second finds one step and says that nothing follows. A next
    // work without a first fact counts as nothing, too.
    const isTold = told.steps.length > 0 || !next.facts?.[0]
    const bike = bikeName(records.motorcycle(id))
    return isTold ? { head: formatter.say(motorcycleTexts.nothingNext, { bike }) } : next
  })
}

const ofPlans = ['plan_today', 'plan_week', 'week_left']

/** "What's my next training?", "and after that?" */
function trainingAfter({ records, formatter }: Talk, before: Told[]): Reply | undefined {
  const told = before.find(({ label }) => ofPlans.includes(label))
  if (!told) return undefined
  const { days } = records.training().planned(formatter.tag)
  const named = days.map((_, at) => capitalized(weekdayName(at, formatter.tag)))
  // An answer can name several days, and the step goes on from the last of them: with the days at
  // index 1 and 3 named, this is 3.
  const last = named.findLastIndex((name) => told.lines[0]!.includes(name))
  // after the plan of a week comes the next one
  const isOfWeek = last < 0 && told.label !== 'plan_today'
  // Days with no open exercises are skipped. From index 1, with nothing open on 2 but something on
  // 3, this gives 3. The value -1 stands for a later week, either because the whole week was told
  // or because no open day is left.
  const at = isOfWeek ? -1 : days.findIndex((one, day) => day > last && openOnes(one).length > 0)
  // An answer about today that names no weekday gives no place to count from.
  return last < 0 && !isOfWeek
    ? undefined
    : {
        kind: 'training',
        goesOn: true,
        answer: () => ({
          head:
            at < 0
              ? formatter.say(trainingTexts.laterWeek)
              : formatter.say(practiceTexts.day, {
                  day: named[at]!,
                  exercises: namesOf(openOnes(days[at]!), formatter),
                }),
        }),
      }
}

export function stepOfWork(talk: Talk, step: Step, before: Told[]): Reply | undefined {
  const isAfter = step.way === 'after'
  if (talk.category === 'training')
    return isAfter && mayMean(step, ['training']) ? trainingAfter(talk, before) : undefined
  if (!mayMean(step, ['work', 'visit']) || !talk.records.sees('maintenance')) return undefined
  // The order matters: work that is due is looked at only if no work done was found to step from,
  // and not for a step marked isNext.
  return (
    workBeside(talk, step, before) ??
    (isAfter && !step.isNext ? workDueAfter(talk, before) : undefined)
  )
}
