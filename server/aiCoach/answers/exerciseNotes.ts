/** What is known of single exercises: what they are good for, and that nobody notes how well they go. */

import { inLanguage, type Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { exerciseIn, exerciseNamed } from '../../raceReady/translatePlan'
import type { Answer } from '../answer'
import { capitalized, type Formatter, plainly } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import { topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { daysWith, isAhead, isDone, isDuring, sumOf } from './daysTrained'
import type { FigureAnswering } from './figureAnswers'
import { everydayExercise } from './otherExercises'
import { namesOf, nextTraining, openOnes } from './practiceAnswers'
import { practiceTexts } from './practiceTexts'
import { partsText } from './suitedExercises'
import { kinds, lastTraining } from './trainingDone'
import { nextExercise } from './trainingPlan'

/**
 * Answers questions about single exercises: which go badly, what they are good for, what was done
 * on the last training day and how long it took. Small tests on the text recognize some of these
 * questions, and the answers read the rider's plan together with the list of known exercises. A
 * known exercise is described by its kind and the parts it trains, with the plan's own details
 * preferred over the general ones. Where the plan has no fitting day, the answers hand over to the
 * ones about the next or the last training.
 */
const texts = {
  notGraded: {
    en: 'How well an exercise goes is not recorded, only whether it is done or skipped.',
    pl: 'Nie jest zapisane, jak idzie Ci ćwiczenie, tylko czy jest zrobione albo pominięte.',
    de: 'Wie gut eine Übung läuft, ist nicht eingetragen, nur ob sie erledigt oder ausgelassen ist.',
    es: 'No está anotado cómo te va un ejercicio, solo si está hecho o saltado.',
  },
  open: {
    en: 'Still open this week: {exercises}.',
    pl: 'W tym tygodniu zostało: {exercises}.',
    de: 'Diese Woche noch offen: {exercises}.',
    es: 'Pendiente esta semana: {exercises}.',
  },
  uses: {
    en: '{day}, what the exercises train: {uses}.',
    pl: '{day}, co dają ćwiczenia: {uses}.',
    de: '{day}, wofür die Übungen gut sind: {uses}.',
    es: '{day}, para qué sirven los ejercicios: {uses}.',
  },
  unknown: {
    en: 'I can not say what this exercise is good for: it is neither in your plan nor among the exercises that I know.',
    pl: 'Nie wiem, co daje to ćwiczenie: nie ma go w Twoim planie ani wśród ćwiczeń, które znam.',
    de: 'Wofür diese Übung gut ist, kann ich nicht sagen: Sie steht weder in deinem Plan noch unter den Übungen, die ich kenne.',
    es: 'No sé para qué sirve este ejercicio: no está en tu plan ni entre los ejercicios que conozco.',
  },
} satisfies Record<string, Texts>

/** Whoever goes on, as in "which is best for my forearms?", asks for an exercise. */
const howItGoes = new RegExp(
  `\\b(${[
    'which\\b.*\\b(go(es|ing)?|am i|do i do|i m|im) (\\w+ )?(the )?(worst|best|badly|weakest)( (at|in|with|for me))?',
    'welche\\w*\\b.*\\b(geht|gehen|lauft|laufen|klappt|klappen|kann|fallt|fallen)\\b.*\\b(schlecht\\w*|besten|schwersten)',
    'ktor\\w+\\b.*\\b(idzie|ida|wychodzi|wychodza) mi (naj\\w+|slabo|zle)',
    'ktor\\w+\\b.*\\bmi (naj\\w+|slabo|zle) (idzie|ida|wychodzi|wychodza)',
    '(cual(es)?|que)\\b.*\\b(se me da|se me dan|me sale|me salen|llevo|me va|me van) (peor|mejor|mal)',
  ].join('|')})( (this week|diese woche|w tym tygodniu|esta semana))?$`,
)
const ofRiding = anyOf([
  'tracks?|laps?|corners?|sectors?|strecken?|runden?|kurven?|tor(y|ach|ze)?|okrazeni\\w*|zakre\\w*|circuitos?|vueltas?|curvas?',
])

/** "Which one goes worst?" */
export const asksHowItGoes = (text: string) => howItGoes.test(text) && !ofRiding.test(text)

/**
 * Since no grades exist, the answer says so and offers what the records do hold: the exercises
 * still open in the planned week. With none open, only the first sentence remains.
 */
export function exercisesGoing(records: RiderRecords, formatter: Formatter): Answer {
  const { say } = formatter
  const open = records.training().planned(formatter.tag).days.flatMap(openOnes)
  return {
    head: [
      say(texts.notGraded),
      open.length > 0 && say(texts.open, { exercises: namesOf(open, formatter) }),
    ]
      .filter(Boolean)
      .join(' '),
  }
}

/**
 * Shared by the question about "them" and the one about a named exercise. It only shows that a use
 * is asked for, not of what, so both callers add a test of their own.
 */
const whatFor = anyOf([
  'what( is| s|s| are) (it|that|this|these|those|they) (good )?for',
  '(what|how) (\\w+ ){0,3}(is|are|s|does|do|will|would) .*(good for|do for (me|my riding)|help( me)?|bring me|the point)',
  'what (is|s) the (point|use|benefit) of|why (do|should|must) i (do|train)',
  '(was|wos|wozu|wofur|warum|wieso|inwiefern) .*(bringt|bringen|bringn|gut|nutzt|nutzen|hilft|helfen|taugt|taugen)',
  '(warum|wieso|wozu) (soll|muss|mach|mache) ich',
  '(co|po co|na co|do czego|w czym) .*(daje|daja|da|pomaga|pomagaja|sluzy|sluza|dobr\\w+)|po co (mi|mam robic|robie|robic)',
  '(para|pa) que (me )?(sirven?|valen?|hago|hacer)|(que|en que|de que) me (aportan?|dan?|ayudan?|sirven?)',
])

/**
 * Words that point back to something named before. They are tested at the end of the question,
 * where they stand in for the name of an exercise.
 */
const ofThem = anyOf([
  '(it|that|this|them|they|those|these)( good)?( for)?( me)?',
  '(sie|es|das|die|der)( \\w+)? (gut|bringen|bringt|nutzen|nutzt|hilft|helfen)|das|die',
  '(ono|ona|one|to)( \\w+)?|(daje|daja|sluzy|sluza|pomaga|pomagaja)',
  '(sirven?|valen?|aportan?|ayudan?)( (eso|esto|ell[oa]s|es[oa]s|est[oa]s))?',
])

/** "What is it good for?" means the exercise that was just named. */
export const asksUseOfThem = (text: string) => {
  // Both patterns must fit. "what are they good for" ends in "they good for" and passes, while
  // "what are rows good for" asks for a use but has no such word, so it is left to the answer that
  // looks for a name.
  const asked = whatFor.exec(text)
  // "I'm so nervous at the start, what helps?" asks for something else
  return !!asked && new RegExp(`(?:${ofThem.source})$`).test(text) && !topicsIn(text).has('mental')
}

/** Common exercises that no plan has by itself. */
const otherExercise = anyOf([
  'sit ?ups?|crunch(es)?|brzuszki|brzuszkow|abdominales',
  'kettlebells?|jumping jacks?|hampelmann|pajacyki|bench press|bankdrucken|press de banca',
  'lunges?|mountain climbers?|bear crawls?|russian twists?|leg press|beinpresse',
])

/** "Strength (shoulders)" */
function benefitOf(
  { category, trains }: NonNullable<ReturnType<typeof exerciseIn>>,
  formatter: Formatter,
) {
  // Either half may be missing: an exercise without trained parts gives just its kind, and one
  // whose category belongs to no kind gives just the parts in brackets. With neither, the result
  // is empty and callers drop it.
  const kind = kinds.find(({ categories }) => categories.includes(category))
  const parts = trains && partsText(trains, formatter).parts
  return [kind && formatter.say(kind.name), parts && `(${parts})`].filter(Boolean).join(' ')
}

/** What the exercises are good for that come next in the plan. */
export const useOfNext: FigureAnswering = (records, formatter, scope) => {
  const { say, tag } = formatter
  const plan = records.training().planned(tag)
  const next = nextExercise(plan, records, formatter)
  // No exercise is left to explain, so the answer about the next training takes over. It expects a
  // full question, hence the blank fields around the scope.
  if (!next) return nextTraining(records, formatter, { id: '', corners: [], text: '', scope })
  // The day is looked up by the index that the next exercise carries, so it must come from this
  // same plan. Exercises of that day that are no longer open are left out.
  const open = openOnes(plan.days[next.day]!)
  // An exercise that is not among the known ones still appears, by name alone. A known one reads
  // like "Rows: Strength (shoulders)".
  const uses = open.map(({ name }) => {
    const known = exerciseNamed(name)
    return [name, known && benefitOf(known, formatter)].filter(Boolean).join(': ')
  })
  return {
    head: say(texts.uses, { day: capitalized(next.name), uses: uses.join('; ') }),
    facts: open.map(({ name, details }) => plainly(`${name}: ${details.replaceAll('\n', '. ')}`)),
  }
}

/** What an exercise is good for, where a question asks that: as the plan or its description tells it. */
export function exerciseUse(text: string): FigureAnswering | undefined {
  // The name is first looked for in the text itself. Only if that finds nothing is an everyday
  // word translated to its English name and looked up.
  const known = exerciseIn(text) ?? exerciseNamed(everydayExercise(text)?.name.en ?? '')
  // Returns nothing unless the text asks for a use and also names an exercise, known or merely
  // common. The caller must therefore check for a result before it calls the answer.
  if (!whatFor.test(text) || !(known || otherExercise.test(text))) return undefined
  return (records, formatter) => {
    const { say, tag } = formatter
    // A known exercise is matched by identity, so a plan may write its name differently as long as
    // the lookup leads to the same object. An unknown one has no such object, so its plain plan
    // name must equal the matched words in full: "crunches" does not find "slow crunches".
    const planned = records
      .training()
      .planned(tag)
      .days.flatMap(({ exercises }) => exercises)
      .find(({ name }) =>
        known ? exerciseNamed(name) === known : otherExercise.exec(text)?.[0] === plain(name),
      )
    // Nothing general can be said about such an exercise, so the plan's details are the only
    // source. Without them the answer admits that it does not know.
    if (!known)
      return {
        head: planned?.details
          ? `${planned.name}: ${planned.details.replaceAll('\n', '. ')}`
          : say(texts.unknown),
      }
    const use = benefitOf(known, formatter)
    // What the plan says was written for this rider's training, so it comes before the general
    // description, which serves when the exercise is not planned.
    const details = planned?.details.replaceAll('\n', '. ') ?? inLanguage(tag, known.details)
    return {
      head: `${[inLanguage(tag, known.name), use].filter(Boolean).join(': ')}. ${capitalized(details)}.`,
    }
  }
}

/** The latest day with exercises that are ticked off, in the time that a question names. */
function lastDay(records: RiderRecords, formatter: Formatter, { past }: Scope) {
  // A day is kept here if it has ticked exercises and, when the question names a time, lies within
  // it.
  const done = daysWith(records, formatter, isDone).filter(
    (one) => !past || isDuring(records, past, one),
  )
  // Takes the first day that is not in the future, so the list has to run from newest to oldest
  // for this to be the latest. Days ticked off ahead of their date are used only if there is no
  // other, and an empty list gives undefined, which both callers handle.
  return done.find((one) => !isAhead(records, one)) ?? done[0]
}

/** "What did I do then?", after a question about the last training. */
export const exercisesOfLast: FigureAnswering = (records, formatter, scope) => {
  const last = lastDay(records, formatter, scope)
  if (!last) return lastTraining(records, formatter, { id: '', corners: [], text: '', scope })
  const exercises = namesOf(last.exercises, formatter)
  return {
    head: formatter.say(practiceTexts.day, { day: formatter.day(last.date), exercises }),
    facts: last.exercises.map(({ name, details }) =>
      plainly(`${name}: ${details.replaceAll('\n', '. ')}`),
    ),
  }
}

/** "How long did it take?" */
export const lengthOfLast: FigureAnswering = (records, formatter, scope) => {
  const last = lastDay(records, formatter, scope)
  // The sum works on a list of days, so the single day is wrapped in one and its date serves as
  // the label.
  return last
    ? { head: sumOf([last], formatter.day(last.date), formatter) }
    : lastTraining(records, formatter, { id: '', corners: [], text: '', scope })
}
