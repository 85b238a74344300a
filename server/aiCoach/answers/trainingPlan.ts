/** What the rider's training plan holds for this week and up to the next event. */

import type { TrainingCategory, TrainingPhaseName, TrainingPlan } from '@/contract/raceReady'
import { plain } from '../../lib/plainText'
import { phaseStartDays } from '../../raceReady/trainingPhase'
import { phaseRules, weekdayName } from '../../raceReady/planner'
import type { RiderRecords } from '../riderRecords'
import { plainly, type Formatter } from '../formatter'
import { trainingTexts as texts } from './trainingTexts'
import type { Answering } from './answerParts'
import { phaseEvent, phaseHead, phases } from './trainingPhases'
import { suitedFacts } from './suitedExercises'
import { racesAhead, racesText } from './teamRacesAhead'
import { stayingFact, usualFact } from './usualRiding'
import { isOfWinter, winterTraining } from './winterTraining'

const dayMs = 86_400_000

/** The next exercise from today on that is neither completed nor skipped. */
export function nextExercise(plan: TrainingPlan, records: RiderRecords, { tag }: Formatter) {
  // The index in plan.days serves as the weekday. It is attached before flattening, because
  // afterwards the position no longer tells the day.
  const open = plan.days.flatMap(({ exercises }, day) =>
    exercises
      .filter(({ completed, skipped }) => !completed && !skipped)
      .map((exercise) => ({ day, name: weekdayName(day, tag), exercise: exercise.name })),
  )
  // The list keeps the order of the week, so the first hit is the nearest. With weekday 2 and open
  // exercises on days 0 and 3, the one on day 3 is returned; the result is undefined if none is
  // left from today on. This relies on records.weekday counting from the same first day as
  // plan.days.
  return open.find(({ day }) => day >= records.weekday)
}

/**
 * Adds six days to the start: a week that starts on the 6th gives the 12th. A date without a time
 * is parsed as UTC and toISOString writes UTC, so the server's time zone cannot shift the day.
 */
export const sundayOf = ({ weekStartDate }: TrainingPlan) =>
  new Date(Date.parse(weekStartDate) + 6 * dayMs).toISOString().slice(0, 10)

export const weeklyPlan: Answering = (records, formatter, { scope }) => {
  const { say, list } = formatter
  const plan = records.training().planned(formatter.tag)
  const next = nextExercise(plan, records, formatter)
  // flatMap drops the rest days but keeps the original index; filtering first would renumber the
  // days and give wrong weekday names.
  const days = plan.days.flatMap(({ isRestDay }, at) =>
    isRestDay ? [] : weekdayName(at, formatter.tag),
  )
  const thisWeek = say(texts.week, {
    phase: say(phases[plan.phase]),
    days: list(days),
    done: plan.completedCount,
    total: plan.totalCount,
  })
  const sunday = sundayOf(plan)
  // Compared as text, which orders correctly as long as both are written year first with padded
  // months and days.
  if (scope?.coming && scope.coming.from > sunday) {
    // With a Sunday on the 12th, a range from the 13th to the 19th counts as next week, while one
    // from the 20th on is named by its first day. Both replies still tell this week's plan, as a
    // fact.
    const isNext = Date.parse(scope.coming.from) <= Date.parse(sunday) + 7 * dayMs
    const races = racesAhead(records, { coming: scope.coming })
    return {
      head: isNext
        ? say(texts.laterWeek)
        : say(texts.weekAfter, { day: formatter.day(scope.coming.from) }),
      facts: [races.length > 0 && racesText(races, formatter), thisWeek],
    }
  }
  return {
    head: thisWeek,
    facts: [phaseHead(records, formatter)],
    rows: [
      [say(texts.day), say(texts.exercises)],
      ...plan.days.map(({ isRestDay, exercises }, day) => [
        weekdayName(day, formatter.tag), // the plan itself may be in another language
        isRestDay
          ? say(texts.rest)
          : exercises
              .map((exercise) => plainly(`${exercise.name} (${exercise.duration ?? 0} min)`))
              .join(', '),
      ]),
    ],
    next: next
      ? say(texts.today, { exercise: next.exercise, day: next.name })
      : say(texts.weekDone),
  }
}

/** Says how often this week's plan contains the given categories, or suggests creating a plan. */
export function fromPlan(
  records: RiderRecords,
  formatter: Formatter,
  categories: TrainingCategory[],
) {
  const { say } = formatter
  const current = records.training().current(formatter.tag)
  if (!current) return say(texts.planFirst)
  const training = current.days.filter(({ isRestDay }) => !isRestDay)
  // Counts days, not exercises: a day with two fitting exercises counts once. With five training
  // days, two of them fitting, the text gets 2 and 5.
  const fitting = training.filter(({ exercises }) =>
    exercises.some(({ category }) => categories.includes(category)),
  )
  return fitting.length
    ? say(texts.often, { days: fitting.length, all: training.length })
    : say(texts.leftOut, { phase: say(phases[current.phase]) })
}

export const raceWeek: Answering = (records, formatter) => {
  const { say } = formatter
  // The rest object holds only the remaining own properties, so current() runs without profile and
  // phase on its `this`.
  const { profile, phase, ...plans } = records.training()
  const current = plans.current(formatter.tag)
  const minutes = profile.sessionDurationMinutes
  // The volume scales the session length, rounded down: 45 minutes at a volume of 0.5 become 22.
  // The fact is left out when the volume is 1 or more.
  const { volume, days } = phaseRules[phase.phase]
  const next = current && nextExercise(current, records, formatter)
  return {
    head: phaseHead(records, formatter),
    facts: [
      volume < 1 && say(texts.volume, { minutes, now: Math.floor(minutes * volume) }),
      ...suitedFacts(records, formatter, [...new Set(days.flat())]).map(({ text }) => text),
      stayingFact(records, formatter),
    ],
    next: next
      ? say(texts.today, { exercise: next.exercise, day: next.name })
      : say(current ? texts.weekDone : texts.planFirst),
  }
}

/** The training phases up to the next event, with their dates. */
export const periodization: Answering = (records, formatter, asked) => {
  // Questions about winter leave here first, since the table below counts back from an event.
  if (isOfWinter(plain(asked.message ?? asked.text)))
    return winterTraining(records, formatter, asked)
  const { say, day, number, list } = formatter
  const { profile } = records.training()
  const event = phaseEvent(records)
  // Cutting off the time makes the phases start whole days before the event. Without an event or
  // its start date this stays undefined, and the table keeps its rows but leaves the date column
  // blank.
  const begin = event?.startDate ? Date.parse(event.startDate.slice(0, 10)) : undefined
  const minutesIn = (phase: TrainingPhaseName) =>
    number(profile.sessionDurationMinutes * phaseRules[phase].volume)
  // The phase that starts longest before the event comes first, so the rows run forward in time.
  // If two phases started 28 and 7 days ahead of an event on the 30th, they would show the 2nd and
  // then the 23rd.
  const dated = Object.entries(phaseStartDays)
    .sort(([, one], [, other]) => other - one)
    .map(([phase, days]) => ({ phase: phase as keyof typeof phaseStartDays, days })) // its own names
  // Each row asks for one suited exercise per category of its phase, with repeated categories
  // removed first; a category without a suited exercise adds nothing.
  return {
    head: phaseHead(records, formatter),
    facts: [usualFact(records, formatter)],
    rows: [
      [say(texts.phase), begin ? say(texts.from) : '', say(texts.minutes), say(texts.exercises)],
      ...dated.map(({ phase, days }) => [
        say(phases[phase]),
        begin ? day(new Date(begin - days * dayMs).toISOString()) : '',
        minutesIn(phase),
        list(
          [...new Set(phaseRules[phase].days.flat())]
            .flatMap((category) => suitedFacts(records, formatter, [category], { count: 1 }))
            .map(({ name }) => name),
        ),
      ]),
    ],
    next: fromPlan(records, formatter, ['strength', 'cardio', 'hiit']),
  }
}
