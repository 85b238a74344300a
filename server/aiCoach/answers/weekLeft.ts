/** The exercises of today and of this week's plan that are still to be done, and until when. */

import type { Texts } from '../../lib/language'
import { weekdayName } from '../../raceReady/planner'
import type { Formatter } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import { isDone } from './daysTrained'
import type { FigureAnswering } from './figureAnswers'
import { namesOf, openOnes } from './practiceAnswers'
import { practiceTexts } from './practiceTexts'
import { phaseHead } from './trainingPhases'
import { trainingTexts } from './trainingTexts'

/**
 * Tells which planned exercises are still open, for the rest of the week or for today. weekLeft
 * and dueOfWeek share openOfWeek and differ in their sentence, while leftToday reads a single day
 * and also lists what was done or skipped. All of them end their facts with the line from
 * phaseHead.
 */
const texts = {
  left: {
    en: 'Still to do this week: {exercises}.',
    pl: 'W tym tygodniu zostało jeszcze: {exercises}.',
    de: 'Diese Woche steht noch an: {exercises}.',
    es: 'Esta semana queda por hacer: {exercises}.',
  },
  today: {
    en: 'Still to do today: {exercises}.',
    pl: 'Na dziś zostało jeszcze: {exercises}.',
    de: 'Heute steht noch an: {exercises}.',
    es: 'Hoy queda por hacer: {exercises}.',
  },
  todayDone: {
    en: 'Nothing is left for today.',
    pl: 'Na dziś nic już nie zostało.',
    de: 'Für heute steht nichts mehr an.',
    es: 'Para hoy no queda nada.',
  },
  until: {
    en: 'By {day}, as this week’s plan has it: {exercises}.',
    pl: 'Do {day}, zgodnie z planem na ten tydzień: {exercises}.',
    de: 'Bis {day}, so steht es im Plan dieser Woche: {exercises}.',
    es: 'Hasta el {day}, según el plan de esta semana: {exercises}.',
  },
  done: {
    en: 'Done: {exercises}',
    pl: 'Zrobione: {exercises}',
    de: 'Erledigt: {exercises}',
    es: 'Hecho: {exercises}',
  },
} satisfies Record<string, Texts>

const dayMs = 86_400_000

/** What is neither done nor skipped from today on, and its last day. */
function openOfWeek(records: RiderRecords, formatter: Formatter) {
  const { tag } = formatter
  const { days, weekStartDate } = records.training().planned(tag)
  // The index in days is compared with records.weekday, so both must count from the same first
  // day. Exercises left open on earlier days of the week are not brought up again.
  const open = days.flatMap((day, at) =>
    at >= records.weekday && openOnes(day).length ? { at, exercises: openOnes(day) } : [],
  )
  // The days keep their order, so the last one with something open is the date by which all is
  // due.
  const last = open.at(-1)
  // An index of 4 gives the start of the week plus four days. With nothing open the result is
  // undefined, and told says that the week is done.
  return last
    ? {
        last: new Date(Date.parse(weekStartDate) + last.at * dayMs).toISOString(),
        exercises: open
          .map(({ at, exercises }) => `${namesOf(exercises, formatter)} – ${weekdayName(at, tag)}`)
          .join('; '),
      }
    : undefined
}

/**
 * Builds an answering function around one sentence; a text without {day}, such as left, simply
 * makes no use of the date.
 */
const told =
  (text: Texts): FigureAnswering =>
  (records, formatter) => {
    const { say, day } = formatter
    const open = openOfWeek(records, formatter)
    return {
      head: open
        ? say(text, { day: day(open.last), exercises: open.exercises })
        : say(trainingTexts.weekDone),
      facts: [phaseHead(records, formatter)],
    }
  }

/** "What's left this week?" */
export const weekLeft = told(texts.left)
/** "And by when do I have to have that done?" */
export const dueOfWeek = told(texts.until)

/** "What's still to do today?" */
export const leftToday: FigureAnswering = (records, formatter) => {
  const { say } = formatter
  // Relies on the plan having an entry for each weekday, rest days included.
  const day = records.training().planned(formatter.tag).days[records.weekday]!
  const open = openOnes(day)
  const skipped = day.exercises.filter((one) => one.skipped)
  const done = day.exercises.filter(isDone)
  // An empty list leaves false in its place instead of a sentence with no names.
  const facts = [
    done.length > 0 && say(texts.done, { exercises: namesOf(done, formatter) }),
    skipped.length > 0 &&
      say(practiceTexts.skippedOnes, { exercises: namesOf(skipped, formatter) }),
    phaseHead(records, formatter),
  ]
  if (open.length) return { head: say(texts.today, { exercises: namesOf(open, formatter) }), facts }
  // Reached with nothing open, so a rest day that still has open exercises lists those instead.
  const rest = day.isRestDay && say(practiceTexts.restToday)
  return { head: [rest, say(texts.todayDone)].filter(Boolean).join(' '), facts }
}
