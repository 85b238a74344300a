/** Everyday questions about training, food and drink whose words tell what they ask. */

import type { Answering } from '../answers/answerParts'
import {
  asksDayBefore,
  asksRaceMorning,
  raceMorning,
  trainingDayBefore,
} from '../answers/beforeRace'
import { asksIfFitter, asksToLoseWeight, gettingFitter, losingWeight } from '../answers/bodyAims'
import { asksWhichExercise, exercisesCompared } from '../answers/exercisesCompared'
import { asksHowHeavy, asksHowMany, howHeavy, howMany } from '../answers/howHeavy'
import { asksToLast, lastingLonger } from '../answers/lastingLonger'
import { asksMaySkip, lacksMotivation, maySkip, withoutMotivation } from '../answers/maySkip'
import { asksOtherDrink, otherDrinks } from '../answers/otherDrinks'
import {
  asksInstead,
  asksOtherSport,
  asksWithoutRunning,
  insteadOfExercise,
  otherSport,
  withoutRunning,
} from '../answers/otherSports'
import { asksMeal, mealAsked } from '../answers/meals'
import { dayPlan } from '../answers/practiceAnswers'
import { asksStretchingOften, stretchingOften } from '../answers/stretchingOften'
import {
  asksDaysPlanned,
  asksIfEnough,
  asksTrainingOften,
  daysPlanned,
  ifEnough,
  trainingOften,
} from '../answers/trainingOften'
import { partsToTrain } from '../answers/suitedExercises'
import { exercisesAsked, strengthTraining } from '../answers/trainingAnswers'
import { painIn } from '../../raceReady/painIn'
import { anyOf } from './askingHow'
import { namesOf } from './namedRecords'
import { parseQuestion } from './parsedQuestion'
import { scopeOf } from './scope'

/**
 * Each entry is a bare list of alternatives without a group of its own, so `whatToTrain` has to
 * wrap it in `(?:…)` wherever it is put in. The words are spelled without accents, as in
 * "nachstes", because the text arrives that way.
 */
const next = {
  en: 'next|now|then|first|before (?:the |my )?next (?:outing|trip|event|ride|track ?day|weekend|race)',
  de: 'jetzt|als nachstes|zuerst|dann|vor (?:de[mr] )?nachsten? (?:ausfahrt|event|fahrtag|trackday|rennen|wochenende)',
  pl: 'teraz|dalej|najpierw|potem|przed (?:nastepnym|kolejnym|najblizszym) (?:wyjazdem|track ?day\\w*|wyscigiem|weekendem)',
  es: 'ahora|primero|luego|antes de (?:la |el )?(?:proxim\\w+|siguiente) (?:salida|rodada|carrera|evento)',
}
/**
 * The pattern must cover the whole text, from an optional "and" or "so" to the last word. "and
 * what should i train now before the next race" passes: the opening group takes "and", and the
 * list of `next` matches twice, as "now" and as "before the next race". "what should i train for
 * my legs" fails at "for" and is left to the later rows of `ways`. Without the anchors, this row
 * would take such narrower questions too.
 */
const whatToTrain = new RegExp(
  `^(?:and |so |ok |und |also |a |i |to |y |pues )*(?:${[
    `what (?:should|shall|must|do) i (?:train|exercise|work out)(?: (?:${next.en}))*`,
    `(?:was|wos) (?:soll|sollte|muss) (?:ich|i)(?: (?:${next.de}))* (?:trainieren|uben)(?: (?:${next.de}))*`,
    `co (?:powinienem|powinnam|mam|musze)(?: (?:${next.pl}))* (?:(?:po)?cwiczyc|(?:po)?trenowac)(?: (?:${next.pl}))*`,
    `que (?:deberia|debo|tengo que) entrenar(?: (?:${next.es}))*`,
    'when (?:do|should|must) i train (?:again|next)',
    'wann (?:trainiere?|muss|soll) ich (?:wieder|als nachstes|das nachste mal)(?: trainieren)?',
    'kiedy (?:znowu |znow |nastepnym razem )(?:cwicze|trenuje|mam (?:cwiczyc|trening))',
    'cuando (?:vuelvo a entrenar|me toca entrenar(?: otra vez)?|entreno otra vez)',
  ].join('|')})$`,
)

/** "What should I train next?" says all by itself, whatever was told before. */
export const asksWhatToTrainNext = (text: string) => whatToTrain.test(text)

/** "Qué le toca el jueves?" names no training on its page. */
const ownDay =
  /\b(?:que|q) (?:me|le|nos|te) toca (?:\w+ ){0,3}(?:hoy|manana|lunes|martes|miercoles|jueves|viernes|sabado|domingo)\b/
/**
 * `ownDay` must stay without the g flag. With it, this test would move the pattern's `lastIndex`
 * behind the match, and `exec` in `ofOwnDay` would start there, find nothing and throw on taking
 * apart null.
 */
const asksOwnDay = (text: string) => ownDay.test(text)

/** The plan of that day, whatever else was told of last week. */
const ofOwnDay: Answering = (records, formatter, asked) => {
  // Only the matched words go on: of "la semana pasada no entrene que me toca el jueves", that is
  // "que me toca el jueves".
  const [text] = ownDay.exec(asked.text)! // `asksOwnDay` found it
  // The category is set to training for reading the scope only; the answer below still gets the
  // category of the page where the rider asked.
  const page = { ...asked, text, category: 'training' as const }
  // The scope is read anew because the one in `asked` may hold topics and times from the rest of
  // the message.
  const scope = scopeOf(records, formatter, page, parseQuestion(namesOf(records), text))
  return dayPlan(records, formatter, { ...asked, text, scope })
}

/**
 * Verbs as broad as "do" and "hacer" count here, so this proves little alone; `asksForWeakPart`
 * also wants a word of `weak` and a part of the body, and no pain.
 */
const strengthens = anyOf([
  '(?:what|which|how) (?:\\w+ ){0,7}(?:train|exercis\\w*|work ?out|strengthen|do|help\\w*)',
  '(?:was|wos|welche\\w*|wie) (?:\\w+ ){0,7}(?:trainier\\w*|ub\\w*|stark\\w*|mach\\w*|hilft)',
  '(?:co|jak\\w*) (?:\\w+ ){0,5}(?:cwicz\\w*|trenowac|wzmocni\\w*|robic|pomaga)',
  '(?:que|q|cual\\w*|como) (?:\\w+ ){0,5}(?:entren\\w*|ejercicio\\w*|fortalec\\w*|hago|hacer|ayuda)',
])
/**
 * Besides the weakness itself, its usual cause (sitting, the office) or the aim (stronger) is
 * enough.
 */
const weak = anyOf([
  'weak|stronger|desk job|sitting|office',
  'schwach\\w*|starker\\w*|kraftiger\\w*|buro\\w*|sitzen',
  'slab\\w*|silniejsz\\w*|mocniejsz\\w*|siedzen\\w*|biur\\w*',
  'debil\\w*|floj\\w*|mas fuerte\\w*|oficina|sentad[oa]',
])
/** "My back is weak from the office, what do I train?" */
const asksForWeakPart = (text: string) =>
  strengthens.test(text) && weak.test(text) && partsToTrain(text).length > 0 && !painIn(text)

/**
 * Naming a part of the body rules this out in `asksOneExercise`, while `asksForWeakPart` requires
 * one, so no text fits both rows.
 */
const oneExercise = anyOf([
  '(?:one|single|best|most important|only) exercises?',
  '(?:eine|beste|wichtigste) (?:einzige )?ubung(?:en)?',
  '(?:jedno|najlepsze|najwazniejsze) cwiczeni\\w*',
  '(?:un (?:solo )?|mejor |unico )ejercicio|ejercicio mas importante',
])
/** "What's the one exercise that helps on the bike?" */
const asksOneExercise = (text: string) => oneExercise.test(text) && !partsToTrain(text).length

/** The exercises that are open next, whatever day the words may name. */
const openNext: Answering = (records, formatter, asked) =>
  dayPlan(records, formatter, { ...asked, text: '', scope: undefined })

/**
 * The order decides: `everydayTraining` takes the first row whose test accepts the text and hands
 * back its answer uncalled, or undefined if no row fits. A broad test placed higher takes
 * questions from all rows below it, so a new row belongs after the narrower ones that it overlaps.
 * The tests see only the text; records and scope reach the answer later.
 */
const ways: [isAsked: (text: string) => boolean, answer: Answering][] = [
  [asksWhichExercise, exercisesCompared],
  [asksWhatToTrainNext, openNext],
  [asksMaySkip, maySkip],
  [lacksMotivation, withoutMotivation],
  [asksToLoseWeight, losingWeight],
  [asksHowHeavy, howHeavy],
  [asksHowMany, howMany],
  [asksInstead, insteadOfExercise],
  [asksOtherSport, otherSport],
  [asksToLast, lastingLonger],
  [asksWithoutRunning, withoutRunning],
  [asksStretchingOften, stretchingOften],
  [asksIfEnough, ifEnough],
  [asksTrainingOften, trainingOften],
  [asksDaysPlanned, daysPlanned],
  [asksOwnDay, ofOwnDay],
  [asksForWeakPart, exercisesAsked],
  [asksOneExercise, strengthTraining],
  [asksIfFitter, gettingFitter],
  [asksOtherDrink, otherDrinks],
  [asksMeal, mealAsked],
  [asksRaceMorning, raceMorning],
  [asksDayBefore, trainingDayBefore],
]

/** The answer to such a question, from its text without accents. */
export const everydayTraining = (text: string) => ways.find(([isAsked]) => isAsked(text))?.[1]
