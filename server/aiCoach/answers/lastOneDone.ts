/** "Did I do the last one?", asked of the training: yes or no, by what is ticked off in the plan. */

import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { RiderRecords } from '../riderRecords'
import { daysWith, isDone } from './daysTrained'
import { namesOf } from './practiceAnswers'

/**
 * Tells whether the most recent planned training was ticked off. The question must match one of
 * the patterns in lastDone as a whole; then lastOneDone picks the day that counts as the last one
 * and splits its exercises into done and open. That split alone decides between yes, partly and
 * no.
 */
const texts = {
  done: {
    en: 'Yes, the training planned for {day} is ticked off: {exercises}.',
    pl: 'Tak, trening zaplanowany na {day} jest odhaczony: {exercises}.',
    de: 'Ja, das Training vom {day} ist abgehakt: {exercises}.',
    es: 'Sí, el entrenamiento previsto para el {day} está marcado como hecho: {exercises}.',
  },
  partly: {
    en: 'Not all of it. Planned for {day} and still open: {open}. Ticked off: {exercises}.',
    pl: 'Nie cały. Zaplanowane na {day} i nieodhaczone: {open}. Odhaczone: {exercises}.',
    de: 'Nicht ganz. Für den {day} geplant und nicht abgehakt: {open}. Abgehakt: {exercises}.',
    es: 'No del todo. Previsto para el {day} y sin marcar: {open}. Marcado: {exercises}.',
  },
  open: {
    en: 'No, the training planned for {day} is not ticked off: {open}.',
    pl: 'Nie, trening zaplanowany na {day} nie jest odhaczony: {open}.',
    de: 'Nein, das Training vom {day} ist nicht abgehakt: {open}.',
    es: 'No, el entrenamiento previsto para el {day} no está marcado como hecho: {open}.',
  },
} satisfies Record<string, Texts>

/**
 * One fragment for each language, in the order of the patterns below, which insert them. They are
 * written without accents, like the patterns, so the question has to come in that form.
 */
const [training, ubung, trening, entreno] = [
  '(one|training|workout|exercises?|session|drill)',
  '(training|einheit|ubung(en)?|workout)',
  '(trening|cwiczeni[ea]|sesj[ea]|jednostke)',
  '(entreno|entrenamiento|ejercicios?|sesion|rutina)',
]
/**
 * Each pattern is tied to the start and the end, so further words make it fail: "did i do the last
 * training yet" fits, "did i do the last training in may" does not. English needs a word for the
 * training or "one", while in the other languages that word may be missing.
 */
const lastDone = anyOf([
  `^(and |so |but )?(did|have) i (\\w+ )?(do|done|did|finish|finished|complete|completed|tick off|ticked off) (the|my) (last|previous) ${training}( (yet|already|then|at all))?$`,
  `^(und |aber )?(hab|habe) (ich|i) (\\w+ )?(das|die|den|mein|meine) (letzte|letzten|vorige|vorigen)( ${ubung})? (\\w+ )?(gemacht|erledigt|geschafft|absolviert|abgehakt)$`,
  `^(a |i )?(czy )?(zrobil|odhaczyl|ukonczyl|wykonal)[ea]m (\\w+ )?(ostatni|ostatnie|ostatnia|poprzedni|poprzednie|poprzednia)( ${trening})?$`,
  `^(a |i )?(czy )?(ten |to |ta )?(ostatni|ostatnie|ostatnia|poprzedni|poprzednie|poprzednia)( ${trening})? (\\w+ )?(zrobil|odhaczyl|ukonczyl|wykonal)[ea]m$`,
  `^(y )?(hice|he hecho|complete|he completado|termine|he terminado) (\\w+ )?(el|la|los) (ultim[oa]s?|anterior(es)?)( ${entreno})?$`,
  `^(y )?(el|la|los) (ultim[oa]s?|anterior(es)?)( ${entreno})? (\\w+ )?(l[oa]s? )?(hice|he hecho|complete|termine)$`,
])

/**
 * The first day that fits is taken, so daysWith has to list the latest first. Dates are compared
 * as text by their first ten characters, which works for year, month and day in that order. If
 * nothing of today is ticked off, today is passed over for the day before it in the plan; a single
 * tick makes today the answer.
 */
export function lastOneDone(
  records: RiderRecords,
  formatter: Formatter,
  text: string,
): Answer | undefined {
  // Undefined leaves the question unanswered here, both for other wording and for an owner with a
  // grant.
  if (!lastDone.test(text) || records.owner.grant) return undefined
  // what is left of today may still be done, and what is ticked off ahead is done already
  const last = daysWith(records, formatter, () => true).find(
    ({ date, exercises }) => date.slice(0, 10) < records.today || exercises.some(isDone),
  )
  // From here on there is a day to tell of. With three of four exercises ticked off the answer is
  // "partly", with four of four "done", with none "open".
  if (!last) return undefined
  const done = last.exercises.filter(isDone)
  const open = last.exercises.filter((one) => !isDone(one))
  const told = !open.length ? texts.done : done.length ? texts.partly : texts.open
  return {
    head: formatter.say(told, {
      day: formatter.day(last.date),
      exercises: namesOf(done, formatter),
      open: namesOf(open, formatter),
    }),
    isOfAll: true,
  }
}
