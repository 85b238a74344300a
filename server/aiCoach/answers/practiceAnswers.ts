/** Answers about the rider's training from day to day: what is planned, what is done, what fits into little time. */

import type { TrainingCategory, TrainingPhaseName, TrainingPlan } from '@/contract/raceReady'
import type { TrainedPart } from '../../raceReady/exercises'
import { phaseStartDays } from '../../raceReady/trainingPhase'
import { phaseRules, weekdayName } from '../../raceReady/planner'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import { anyOf } from '../questions/askingHow'
import { type Answering, type Asked, saidIn } from './answerParts'
import { isDone } from './daysTrained'
import { isOnDays } from './eventAsked'
import { daysUntil, eventsToStart, hasBegun } from './eventFigures'
import { capitalized, type Formatter } from '../formatter'
import { eventText } from './recordNames'
import { practiceTexts as texts } from './practiceTexts'
import type { RiderRecords } from '../riderRecords'
import { nuancesIn, topicsIn, weekdayNames } from '../questions/topics'
import { isAtHome } from './ridingSkills'
import { fromPlan, nextExercise } from './trainingPlan'
import { phaseHead, phases } from './trainingPhases'
import { type exerciseFact, partsToTrain, suitedFacts } from './suitedExercises'
import { trainingTexts } from './trainingTexts'

const dayMs = 86_400_000

export type PlanDay = TrainingPlan['days'][number]

export const namesOf = (exercises: PlanDay['exercises'], { list }: Formatter) =>
  list(exercises.map(({ name, duration }) => (duration ? `${name} (${duration} min)` : name)))

export const openOnes = ({ exercises }: PlanDay) =>
  exercises.filter(({ completed, skipped }) => !completed && !skipped)

/** Whether every exercise of a day is ticked off; what was skipped is not done. */
const isAllDone = (day?: PlanDay) => !!day?.exercises.length && day.exercises.every(isDone)

/** The days from Monday of this week, which is 0, to those that a question names: today if it names none. */
function daysAsked(records: RiderRecords, asked: Asked) {
  const said = saidIn(asked)
  const today = records.weekday
  const fromMonday = (day: string) => today + (Date.parse(day) - Date.parse(records.today)) / dayMs
  const { past, coming } = asked.scope ?? {}
  // "what did I do on Monday?"
  const isOver = nuancesIn(asked.text).has('didThen') && !!past && fromMonday(past.from) >= 0
  const range = isOver || said.has('last') ? past : (coming ?? past)
  const isLonger = !!range && Date.parse(range.to) - Date.parse(range.from) > 6 * dayMs
  const isAnyDay = isLonger || said.has('week') || said.has('month') || said.has('season')
  return range && !isAnyDay
    ? { first: fromMonday(range.from), last: fromMonday(range.to), isNamed: true }
    : { first: today, last: today, isNamed: isAnyDay || said.has('today') }
}

/** "What do I do now?" is about no day that is done; "did I do it?" and "how long is it?" are about today. */
function asksOpenOnes({ text }: Asked) {
  const [said, nuances] = [topicsIn(text), nuancesIn(text)]
  const isOfToday = said.has('recover') || said.has('done') || said.has('long')
  return !isOfToday && !nuances.has('takesTime') && !nuances.has('trained')
}

/** What the rider has booked on a later day, counted from Monday of this week. */
function ridingOn(records: RiderRecords, formatter: Formatter, at: number) {
  if (at <= records.weekday || !records.sees('events')) return undefined
  const ms = Date.parse(records.today) + (at - records.weekday) * dayMs
  const day = new Date(ms).toISOString().slice(0, 10)
  const events = records
    .comingEvents()
    .filter((event) => !event.isUnbooked && isOnDays(event, { from: day, to: day }))
    .flatMap(({ track, organizer }) => track?.name ?? organizer ?? [])
  return events.length
    ? formatter.say(texts.ridingThen, { day: formatter.day(day), events: formatter.list(events) })
    : undefined
}

/** The exercises of the day that a question names, or of each day of a weekend. */
export const dayPlan: Answering = async (records, formatter, asked) => {
  const { first, last, isNamed } = daysAsked(records, asked)
  const today = records.training().planned(formatter.tag).days[first]
  if (!isNamed && today && !openOnes(today).length && asksOpenOnes(asked)) {
    const next = await nextTraining(records, formatter, asked)
    return today.isRestDay
      ? { ...next, head: `${formatter.say(texts.restToday)} ${next.head}` }
      : next
  }
  const days = Array.from({ length: last - first + 1 }, (_, at) =>
    planOf(records, formatter, { text: asked.text, at: first + at }),
  )
  const [one = { head: '' }] = days
  // a day off training isn't free if the rider has booked a track day
  const isOneDay = isNamed && days.length < 2 && asked.scope?.category === 'training'
  const riding = isOneDay ? ridingOn(records, formatter, first) : undefined
  if (riding)
    return today?.isRestDay
      ? { ...one, head: `${riding} ${one.head}` }
      : { ...one, facts: [riding, ...(one.facts ?? [])] }
  if (days.length < 2) return one
  const done = days.flatMap((_, at) =>
    isAllDone(records.training().planned(formatter.tag).days[first + at])
      ? capitalized(weekdayName(first + at, formatter.tag))
      : [],
  )
  return {
    head: days.map(({ head }) => head).join(' '),
    facts: [
      ...done.map((day) => formatter.say(texts.dayDone, { day }).replace(/\.$/, '')),
      phaseHead(records, formatter),
    ],
    next: one.next,
  }
}

/** Of a day with nothing left to do, what was skipped, if anything. */
function stateText({ exercises }: PlanDay, formatter: Formatter) {
  const skipped = exercises.filter((one) => one.skipped)
  return skipped.length
    ? formatter.say(texts.skippedOnes, { exercises: namesOf(skipped, formatter) })
    : formatter.say(texts.allDone)
}

/** "And tomorrow, how many minutes is that?" */
const howManyMinutes = anyOf([
  'how many min\\w*',
  'wie ?viele? min\\w*',
  'ile (\\w+ )?min\\w*',
  'cuant[oa]s min\\w*',
])

/** The exercises of one day of this week. */
function planOf(
  records: RiderRecords,
  formatter: Formatter,
  { text, at }: { text: string; at: number },
): Answer {
  const { say } = formatter
  const plan = records.training().planned(formatter.tag)
  const said = topicsIn(text)
  const day = plan.days[at]
  const name = capitalized(weekdayName(((at % 7) + 7) % 7, formatter.tag))
  if (!day) return { head: say(at < 0 ? texts.weekOver : texts.notPlanned, { day: name }) }
  const next = nextExercise(plan, records, formatter)
  const upcoming = next && say(trainingTexts.today, { exercise: next.exercise, day: next.name })
  const phase = phaseHead(records, formatter)
  const isForTime = nuancesIn(text).has('takesTime') || howManyMinutes.test(plain(text))
  const minutesOf = (some: PlanDay['exercises']) =>
    some.reduce((sum, { duration }) => sum + (duration ?? 0), 0)
  if (day.isRestDay) {
    const rest = say(texts.restDay, { day: name })
    // "how long does it take?" then means the next exercises
    const then = isForTime && next && openOnes(plan.days[next.day]!)
    if (!then) return { head: rest, facts: [phase], next: upcoming }
    const known = { day: capitalized(next.name), minutes: minutesOf(then) }
    return {
      head: `${rest} ${say(texts.takes, known)}`,
      facts: [say(texts.day, { day: known.day, exercises: namesOf(then, formatter) }), phase],
    }
  }
  const open = openOnes(day)
  const planned = say(texts.day, { day: name, exercises: namesOf(day.exercises, formatter) })
  const state = !open.length && stateText(day, formatter)
  // what is done isn't told as if it were still to be done
  const exercises = [planned, state].filter(Boolean).join(' ')
  const takes =
    said.has('week') && !weekdayNames.some((one) => said.has(one))
      ? say(texts.weekTakes, { minutes: minutesOf(plan.days.flatMap((one) => one.exercises)) })
      : say(texts.takes, { day: name, minutes: minutesOf(day.exercises) })
  // "have I done it already?"
  const isOver =
    isAllDone(day) && !said.has('which') && (nuancesIn(text).has('trained') || said.has('done'))
  // "is today a rest day?"
  const isForRest = said.has('recover') && !isForTime
  const busy = say(texts.noRestDay, { day: name, exercises: namesOf(day.exercises, formatter) })
  return {
    head: isForTime
      ? takes
      : isForRest
        ? busy
        : isOver
          ? say(texts.dayDone, { day: name })
          : exercises,
    facts: [
      (isForTime || isOver) && !isForRest && planned,
      (isForTime || isForRest) && !isOver && state,
      open.length > 0 &&
        open.length < day.exercises.length &&
        say(texts.openOnes, { exercises: namesOf(open, formatter) }),
      phase,
    ],
    next: upcoming,
  }
}

/** The next day of this week's plan with exercises that are still open. */
export const nextTraining: Answering = (records, formatter) => {
  const { say } = formatter
  const plan = records.training().planned(formatter.tag)
  const next = nextExercise(plan, records, formatter)
  const open = next ? openOnes(plan.days[next.day]!) : []
  return {
    head: next
      ? say(texts.day, { day: capitalized(next.name), exercises: namesOf(open, formatter) })
      : `${say(trainingTexts.weekDone)} ${say(trainingTexts.laterWeek)}`,
    facts: [phaseHead(records, formatter)],
  }
}

/** "20 min", "half an hour" or "an hour" as minutes; undefined if a rider only says that he has little time. */
function minutesIn(text: string) {
  const [, minutes] = /(\d{1,3})\s*min/.exec(text) ?? []
  if (minutes) return Number(minutes)
  if (/\b(quarter of an hour|kwadrans\w*|viertelstunde|cuarto de hora)\b/.test(text)) return 15
  if (/\b(half an hour|pol godziny|halbe stunde|media hora)/.test(text)) return 30
  return /\b(an hour|one hour|hour a day|godzin[ea]|eine stunde|stunde am tag|una hora|hora al dia)\b/.test(
    text,
  )
    ? 60
    : undefined
}

const littleTime = 20

/** Exercises for the parts that a rider wants to train in little time, first those that train most of them. */
function suitedFor(records: RiderRecords, formatter: Formatter, wanted: TrainedPart[]) {
  const share = ({ exercise }: ReturnType<typeof exerciseFact>) =>
    (exercise.trains ?? []).filter((part) => wanted.includes(part)).length
  return suitedFacts(records, formatter, ['strength', 'sport_specific', 'mobility'], {
    count: 9,
    wanted,
    isOnlyWanted: true,
  }).toSorted((one, other) => share(other) - share(one))
}

/** What fits into the time that a rider says he has. */
export const shortTraining: Answering = (records, formatter, { text, message = text }) => {
  const { say, list } = formatter
  const named = minutesIn(message)
  const minutes = named ?? littleTime
  const { phase } = records.training().phase
  const categories = [...new Set(phaseRules[phase].days.flat()), 'mobility', 'strength'] as const
  const wanted = partsToTrain(message)
  const ofParts = wanted.length ? suitedFor(records, formatter, wanted) : []
  const suited = ofParts.length
    ? ofParts
    : [...new Set<TrainingCategory>(categories)].flatMap((category) =>
        suitedFacts(records, formatter, [category], { count: 2 }),
      )
  let left = minutes
  const chosen = suited.filter((exercise) => {
    const isFitting = exercise.minutes <= left
    if (isFitting) left -= exercise.minutes
    return isFitting
  })
  const names = list(chosen.map(({ name }) => name))
  const isForHome = named === undefined && isAtHome(message)
  const isTiring = ofParts.length > 0 && records.training().phase.daysToEvent === 0
  return {
    head: isForHome ? say(texts.offTheBike, { names }) : say(texts.short, { minutes, names }),
    facts: [isTiring && say(trainingTexts.notToday), ...chosen.map((exercise) => exercise.text)],
    next: isForHome ? undefined : say(texts.setMinutes),
  }
}

/** The days that "in 3 weeks" or "10 days left" stands for. */
function daysIn(text: string) {
  const [, count, unit = ''] =
    /(\d{1,3}) (weeks?|wks?|tyg\w*|tydz\w*|wochen?|semanas?|days?|dni|tagen?|tage|dias?)\b/.exec(
      text,
    ) ?? []
  return count ? Number(count) * (/^(d|tag)/.test(unit) ? 1 : 7) : undefined
}

/** What to train in the time that is left until an event: the one in the calendar if the rider names no time. */
export const trainingUntil: Answering = (records, formatter, { text, message = text }) => {
  const { say, day, list, number } = formatter
  const [event] = eventsToStart(records)
  const named = daysIn(message)
  const days = named ?? (event && daysUntil(event, records.today))
  const isOn = records.comingEvents().some((one) => hasBegun(records, one))
  if (days === undefined) return { head: phaseHead(records, formatter) }
  const { profile } = records.training()
  const begins = Object.entries(phaseStartDays).toSorted(([, one], [, other]) => other - one)
  const ahead = begins
    .map(([phase, from], at) => ({
      phase: phase as TrainingPhaseName, // the names of `phaseStartDays`
      from: Math.min(from, days),
      to: begins[at + 1]?.[1] ?? 0,
    }))
    .filter(({ from, to }) => from > to)
  const first = ahead[0]?.phase ?? 'race_week'
  return {
    head:
      isOn && named === undefined
        ? phaseHead(records, formatter)
        : say(texts.until, {
            days,
            phase: say(phases[days > phaseStartDays.build ? 'base' : first]),
          }),
    facts: [event && say(texts.calendarSays, { event: eventText(event, formatter) })],
    rows: [
      [trainingTexts.phase, trainingTexts.from, trainingTexts.minutes, trainingTexts.exercises].map(
        (word) => say(word),
      ),
      ...ahead.map(({ phase, from }) => [
        say(phases[phase]),
        day(new Date(Date.parse(records.today) + (days - from) * dayMs).toISOString()),
        number(profile.sessionDurationMinutes * phaseRules[phase].volume),
        list(
          [...new Set(phaseRules[phase].days.flat())]
            .flatMap((category) => suitedFacts(records, formatter, [category], { count: 1 }))
            .map(({ name }) => name),
        ),
      ]),
    ],
    next: fromPlan(records, formatter, phaseRules[first].days.flat()),
  }
}

export const warmUpBefore: Answering = (records, formatter) => {
  const { say, list } = formatter
  const suited = [
    ...suitedFacts(records, formatter, ['mobility'], { count: 2 }),
    ...suitedFacts(records, formatter, ['mental'], { count: 2 }).slice(-1),
  ]
  return {
    head: say(texts.warmUp, { names: list(suited.map(({ name }) => name)) }),
    facts: [...suited.map(({ text }) => text), phaseHead(records, formatter)],
    next: say(texts.gentleLaps),
  }
}

export const sleepBefore: Answering = (records, formatter) => {
  const { say } = formatter
  const [, breathing] = suitedFacts(records, formatter, ['mental'], { count: 2 })
  return {
    head: say(texts.sleep),
    facts: [say(texts.sleepHow), breathing?.text, phaseHead(records, formatter)],
    next: say(texts.tooTired),
  }
}
