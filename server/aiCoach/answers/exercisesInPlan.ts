/** On which days this week's plan holds some exercises, and which it lacks. */

import { inLanguage, type Texts } from '../../lib/language'
import type { Exercise } from '../../raceReady/exercises'
import { weekdayName } from '../../raceReady/planner'
import { exerciseNamed } from '../../raceReady/translatePlan'
import type { Formatter } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import { phases } from './trainingPhases'
import { trainingTexts } from './trainingTexts'

/**
 * The two lists are filled differently: held exercises come with their weekdays, lacking ones as
 * bare names. Only the lacking text names the phase of the plan.
 */
const texts = {
  held: {
    en: 'In this week’s plan: {exercises}',
    pl: 'W planie na ten tydzień: {exercises}',
    de: 'Im Plan dieser Woche: {exercises}',
    es: 'En el plan de esta semana: {exercises}',
  },
  lacking: {
    en: 'Not in this week’s plan ({phase}): {exercises}',
    pl: 'Nie ma w planie na ten tydzień ({phase}): {exercises}',
    de: 'Nicht im Plan dieser Woche ({phase}): {exercises}',
    es: 'No está en el plan de esta semana ({phase}): {exercises}',
  },
} satisfies Record<string, Texts>

/** The planned exercises that are meant, each with its days. */
export function plannedOnes(
  records: RiderRecords,
  { tag }: Formatter,
  isMeant: (exercise: Exercise) => boolean,
) {
  // Keyed by the name as the plan spells it in the rider's language. A map keeps the order of
  // insertion, so exercises are listed by the day on which they first appear.
  const planned = new Map<string, string[]>()
  // The position in the list, counted from 0, is what becomes the weekday, so the days must not be
  // filtered or sorted before this loop.
  for (const [at, { exercises }] of records.training().planned(tag).days.entries())
    for (const { name } of exercises) {
      // The plan holds only names, so each is traced back to its exercise. One that can't be
      // traced is skipped.
      const known = exerciseNamed(name)
      // An exercise on days 0 and 3 ends up as one entry with two weekdays, because the later day
      // is appended to the earlier one.
      if (known && isMeant(known))
        planned.set(name, [...(planned.get(name) ?? []), weekdayName(at, tag)])
    }
  return [...planned].map(([name, days]) => `${name} (${days.join(', ')})`)
}

/** Whether this week's plan holds the exercises that were just recommended. */
export function inPlanFacts(records: RiderRecords, formatter: Formatter, exercises: Exercise[]) {
  const { say, list, tag } = formatter
  const current = records.training().current(tag)
  // Without a current plan every exercise would be reported as lacking, so the rider is told to
  // make a plan first.
  if (!current) return [say(trainingTexts.planFirst)]
  // The comparison is by identity: the exercises passed in must be the very objects that
  // exerciseNamed returns, and a copy would count as lacking.
  const held = plannedOnes(records, formatter, (one) => exercises.includes(one))
  // The texts in held no longer tell which exercise they came from, so each one is looked up again
  // by itself. Of three recommended with one planned, held has one entry and this has two.
  const lacking = exercises.filter(
    (one) => !plannedOnes(records, formatter, (other) => other === one).length,
  )
  // Either line drops out when its list is empty, and both appear if the plan holds just some.
  // Held names are already in the rider's language, while lacking ones still have to be
  // translated.
  return [
    held.length > 0 && say(texts.held, { exercises: list(held) }),
    lacking.length > 0 &&
      say(texts.lacking, {
        phase: say(phases[current.phase]),
        exercises: list(lacking.map(({ name }) => inLanguage(tag, name))),
      }),
  ]
}
