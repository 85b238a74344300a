/** Which exercise the rider did most often, or least. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { dateRangeText, type Scope } from '../questions/scope'
import type { FigureAnswering } from './figureAnswers'
import { lastTraining } from './trainingDone'

/**
 * Recognizes questions about the exercise done most or least often and answers them from the ticks
 * in past training plans. Each plan day in the asked time adds to a tally by exercise name, and
 * the highest or lowest tally decides the answer. Exercises that share that tally are named
 * together. If nothing was ticked off, the question goes on to the answer about the last training.
 */
const dayMs = 86_400_000

const texts = {
  most: {
    en: '{when}, ticked off most often: {exercises} ({count}×).',
    pl: '{when}, najczęściej odhaczone: {exercises} ({count}×).',
    de: '{when}, am häufigsten abgehakt: {exercises} ({count}×).',
    es: '{when}, lo más marcado: {exercises} ({count}×).',
  },
  least: {
    en: '{when}, ticked off least often of those in your plan: {exercises} ({count}×).',
    pl: '{when}, najrzadziej odhaczone z Twojego planu: {exercises} ({count}×).',
    de: '{when}, von denen im Plan am seltensten abgehakt: {exercises} ({count}×).',
    es: '{when}, lo menos marcado de tu plan: {exercises} ({count}×).',
  },
  lately: {
    en: 'In your latest plans',
    pl: 'W ostatnich planach',
    de: 'In deinen letzten Plänen',
    es: 'En tus últimos planes',
  },
} satisfies Record<string, Texts>

/**
 * The source of this pattern and of the next one is built into the pattern for short follow-ups,
 * so a word added here counts there too. The words have no accents, so the text has to arrive
 * without them.
 */
const most = anyOf([
  '(the )?most( often)?',
  'am (meisten|haufigsten|oftesten)',
  'najczesciej|najwiecej',
  'mas( veces| a menudo)?',
])
const least = anyOf([
  '(the )?(least|fewest)( often)?',
  'am (wenigsten|seltensten)',
  'najrzadziej|najmniej',
  'menos( veces| a menudo)?',
])
/**
 * Anchored at both ends: only filler words may stand before the word for most or least. "and the
 * least" matches, while "the least this week" has words left over and does not. It has no flag for
 * case, so the text must be in lower case.
 */
const onlyOtherEnd = new RegExp(
  `^(?:(?:and|und|a|i|y|which|one|ones|did|do|welche|ktore|cual|el|los|que|the) )*(?:${most.source}|${least.source})$`,
)
/** "And the least?" */
export const asksOtherEnd = (text: string) => onlyOtherEnd.test(text)

const doing = anyOf([
  '(do|did|done|have i|ve) ?(i|done|train\\w*)?',
  'mach\\w*|gemacht|trainier\\w*',
  'robi\\w*|zrobil\\w*|cwicz\\w*',
  'hago|hice|hecho|hacia|entren\\w*',
])

/** "Which exercise did I do the least this month?", but not "which should I do most?" */
export const asksExerciseCount = ({ said, nuances }: Scope, text: string) =>
  said.has('which') &&
  !nuances.has('mustI') &&
  !said.has('good') &&
  !said.has('day') &&
  doing.test(text) &&
  (most.test(text) || least.test(text))

/** Counts what is ticked off in the plans of the time that a question names. */
export const exercisesCounted =
  (text: string): FigureAnswering =>
  (records, formatter, scope) => {
    const { say, list, tag } = formatter
    const { past } = scope
    const counts = new Map<string, number>()
    for (const { weekStartDate, days } of records.training().past(tag))
      for (const [at, { exercises }] of days.entries()) {
        // A plan day has no date of its own, so it comes from the week's start and its place in
        // the week: 2025-03-24 with place 6 gives 2025-03-30. Counting in UTC keeps this right
        // when the clocks change, since each step is then exactly one day.
        const day = new Date(Date.parse(weekStartDate) + at * dayMs).toISOString().slice(0, 10)
        if (past && (day < past.from || day > past.to)) continue
        // An exercise that was planned but not ticked off is entered with 0. Without that, the
        // least done ones would be missing from the map. One that is both completed and skipped
        // adds nothing.
        for (const { name, completed, skipped } of exercises)
          counts.set(name, (counts.get(name) ?? 0) + Number(completed && !skipped))
      }
    const isForLeast = least.test(text)
    const all = [...counts.values()]
    // Also covers an empty map, for which the smallest and largest values below would be infinite.
    if (!all.some(Boolean))
      return lastTraining(records, formatter, { id: '', corners: [], text: '', scope })
    // With Rows at 4 and both Plank and Squats at 0, the least is 0 and names Plank and Squats,
    // while the most is 4 and names Rows.
    const count = isForLeast ? Math.min(...all) : Math.max(...all)
    const exercises = [...counts].flatMap(([name, times]) => (times === count ? name : []))
    const when = past ? dateRangeText(past, formatter) : say(texts.lately)
    return {
      head: say(isForLeast ? texts.least : texts.most, {
        when,
        exercises: list(exercises),
        count,
      }),
    }
  }
