/** "Six hours and two riders, how do we best share the stints?": by turns, as long as a tank lasts. */

import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { RiderRecords, TeamRaceSheet } from '../riderRecords'
import { isOver, minutesIn } from './racesMeant'

/**
 * Advises a team how to divide an endurance race among its riders. `asksToShareStints` recognises
 * the question, and `stintSharing` answers it with a general rule to take turns. If a race sheet
 * has a plan, the length of its longest stint serves as the measure of what one tank allows. If
 * the question also gives the hours and the number of riders, the stints are counted out for each
 * of them.
 */
const texts = {
  byTurns: {
    en: 'Take turns after every stint, each as long as one tank lasts, and give everybody the same number of stints.',
    pl: 'Zmieniajcie się po każdym stincie, jedźcie tak długo, na ile starcza bak, i niech każda osoba ma tyle samo stintów.',
    de: 'Wechselt nach jedem Stint, fahrt jeden so lang, wie ein Tank reicht, und gebt jedem gleich viele Stints.',
    es: 'Turnaos tras cada stint, cada uno tan largo como dure el depósito, y que todos hagan el mismo número de stints.',
  },
  counted: {
    en: 'At {minutes} min a stint that makes {stints}, so {each} each.',
    pl: 'Przy {minutes} min na stint wychodzi ich {stints}, czyli po {each}.',
    de: 'Bei {minutes} min pro Stint sind das {stints}, also für jeden {each}.',
    es: 'Con {minutes} min por stint son {stints}, o sea {each} para cada uno.',
  },
  uneven: {
    en: 'At {minutes} min a stint that makes {stints}: {each} each, and whoever is freshest rides what is left.',
    pl: 'Przy {minutes} min na stint wychodzi ich {stints}: po {each}, a resztę jedzie osoba z największym zapasem sił.',
    de: 'Bei {minutes} min pro Stint sind das {stints}: für jeden {each}, und den Rest fährt, wer am frischesten ist.',
    es: 'Con {minutes} min por stint son {stints}: {each} para cada uno, y lo que sobra lo rueda quien esté más fresco.',
  },
  ofPlan: {
    en: 'In your plan for {race}, a stint takes {minutes} min and {laps:lap}, {litres} l of fuel',
    pl: 'W planie na {race} stint to {minutes} min i {laps:lap}, {litres} l paliwa',
    de: 'In eurem Plan für {race} dauert ein Stint {minutes} min und {laps:lap}, mit {litres} l Sprit',
    es: 'En vuestro plan para {race}, un stint dura {minutes} min y {laps:lap}, con {litres} l de gasolina',
  },
  noPlan: {
    en: 'How long a tank lasts, a long session tells: the litres that you fill in afterwards, for its minutes',
    pl: 'Na ile starcza bak, pokaże długa sesja: ile litrów dolewasz potem na jej minuty',
    de: 'Wie lange ein Tank reicht, zeigt eine lange Session: die Liter, die du danach nachfüllst, auf ihre Minuten',
    es: 'Cuánto dura un depósito lo dice una tanda larga: los litros que echas después por sus minutos',
  },
  breaks: {
    en: 'Drink, eat and cool down in every break; a double stint only in an emergency',
    pl: 'W każdej przerwie picie, jedzenie i schłodzenie; podwójny stint tylko w razie potrzeby',
    de: 'In jeder Pause trinken, essen und abkühlen; ein Doppelstint nur im Notfall',
    es: 'En cada descanso, bebed, comed y refrescaos; un stint doble, solo en caso de emergencia',
  },
} satisfies Record<string, Texts>

/**
 * Each language has the verb before the stints and after them, with a limited number of words
 * between, so that two words far apart in a long question don't count as one phrase.
 */
const sharing = anyOf([
  '(split|divid|shar|distribut)\\w*( \\w+)? (up )?(\\w+ ){0,6}(stints?|riding|turns|race|hours)|(stints?|turns) (\\w+ ){0,4}(split|divid|shar)\\w*|how long should (\\w+ ){0,3}stints? (be|last)',
  '(stints?|fahrzeit\\w*|rennen|stunden) (\\w+ ){0,8}((auf|ein)(zu)?teil\\w*|teil\\w*)|teil\\w* (\\w+ ){0,9}(stints?|fahrzeit\\w*|rennen) (\\w+ ){0,6}(auf|ein)|wie lang\\w* (soll\\w*) (\\w+ ){0,3}stints? (sein|dauern)',
  '(po|roz)?(dziel\\w*|lozyc|planowac) (\\w+ ){0,4}(zmian\\w*|stint\\w*|jazd\\w*|wyscig\\w*|godzin\\w*)|(zmian\\w*|stint\\w*) (\\w+ ){0,4}(po|roz)(dziel\\w*|lozyc)|jak dlug\\w* (\\w+ ){0,2}(stint|zmiana) (powin\\w+|ma byc)',
  '(repart|divid|distribu)\\w+ (\\w+ ){0,5}(relevos|stints|turnos|tandas|carrera|horas)|(relevos|stints) (\\w+ ){0,4}(repart|divid|distribu)\\w+|cuanto (debe\\w*|tiene que) durar (\\w+ )?(relevo|stint)',
])
const howTo = anyOf([
  'how|best|should|way',
  'wie|am besten|soll\\w*|sinnvoll\\w*',
  'jak|najlepiej|powin\\w+',
  'como|mejor|debe\\w*|conviene|cuanto',
])
/** How they are shared already, the plan tells, and costs are shared in another way. */
const ofOther = anyOf([
  'did|have we|how (are|is|were)|costs?|money|prize',
  'haben wir|wie (sind|ist|waren)|kosten|geld',
  '\\w+l(ismy|iscie)|(jest|sa|byly) (po|roz)\\w+|koszt\\w*|pieniadze|kase',
  'hicimos|como (estan|quedan)|gastos|dinero|costes?',
])

/**
 * All three must agree: sharing is the subject, advice is wanted, and the question is neither
 * about how things are shared already nor about money.
 */
export const asksToShareStints = (text: string) =>
  sharing.test(text) && howTo.test(text) && !ofOther.test(text)

/**
 * Put behind each number in `counts`, so that "2" or "three" counts only when people follow and
 * not when it belongs to hours or laps.
 */
const people =
  '(?:riders?|of us|people|fahrer\\w*|leute\\w*|pilot\\w*|zawodni\\w+|kierowc\\w+|osob\\w*|nas|personas)'
/** "With two riders", "zu zweit" */
const counts: [number, RegExp][] = [
  [2, anyOf([`(2|two|zwei|zweien|dwoch|dwoje|dwie|dos) ${people}`, 'zu zweit|we dwoje|we dwoch'])],
  [
    3,
    anyOf([
      `(3|three|drei|dreien|trzech|troje|trzy|tres) ${people}`,
      'zu dritt|we troje|we trzech',
    ]),
  ],
  [
    4,
    anyOf([
      `(4|four|vier|vieren|czterech|czworo|cuatro) ${people}`,
      'zu viert|we czworo|w czterech',
    ]),
  ],
]

/**
 * The first match in the order 2, 3, 4 wins. Any other number of riders gives undefined, and the
 * answer then does without the count.
 */
const ridersIn = (text: string) => counts.find(([, words]) => words.test(text))?.[0]

const minuteMs = 60_000
/** The stops take so much of a stint from the time that is to be ridden. */
const stopShare = 0.2

/** The longest stint in the plan of the next race, or else of the last one that has a plan. */
function stintPlanned(records: RiderRecords) {
  // Races without a plan are dropped first, so that a coming race with nothing planned doesn't
  // hide one that can serve as a measure.
  const planned = records.raceSheets().filter((race: TeamRaceSheet) => race.planned.length > 0)
  // A race that isn't over is preferred; `at(-1)` then takes the last in the order in which the
  // sheets come.
  const race = planned.find((one) => !isOver(one, records.now)) ?? planned.at(-1)
  // Stints without an end have no length and are left out. The longest one is taken, as a shorter
  // one may end before the tank is empty.
  const [longest] = (race?.planned ?? [])
    .flatMap(({ from, until, ...stint }) =>
      until
        ? { ...stint, minutes: Math.round((Date.parse(until) - Date.parse(from)) / minuteMs) }
        : [],
    )
    .toSorted((one, other) => other.minutes - one.minutes)
  // Undefined if no race has a plan, or if none of the planned stints has an end.
  return race && longest ? { ...longest, race: race.title } : undefined
}

export function stintSharing(records: RiderRecords, formatter: Formatter, text: string): Answer {
  const { say, number } = formatter
  const stint = stintPlanned(records)
  // Without a known number of riders 0 stands in, which `isCounted` below turns down.
  const [minutes, riders = 0] = [minutesIn(text), ridersIn(text)]
  // A small remainder makes no stint of its own, as the stops use up that time. 370 min at 60 min
  // a stint are 6.17; less 0.2 that is 5.97, so 6 stints and not 7. 400 min are 6.67, less 0.2
  // still 6.47, so 7.
  const stints = stint && minutes ? Math.ceil(minutes / stint.minutes - stopShare) : 0
  // With 0 riders this division gives no usable number, which does no harm, because `known` is put
  // into a text only if `isCounted` holds.
  const known = { minutes: stint?.minutes ?? 0, stints, each: Math.floor(stints / riders) }
  // There must be at least one stint for each rider, and 0 stints, for want of a plan or of hours,
  // never pass. With two riders, 6 stints make 3 each; 7 make 3 each with one left, and the text
  // for an uneven share is used.
  const isCounted = riders > 0 && stints >= riders
  // The rule and the advice for breaks are told in any case. Without a plan the facts explain how
  // to find out what a tank lasts, and the answer is marked as general.
  return {
    head: [
      say(texts.byTurns),
      isCounted && say(stints % riders ? texts.uneven : texts.counted, known),
    ]
      .filter(Boolean)
      .join(' '),
    facts: [
      stint
        ? say(texts.ofPlan, {
            race: stint.race,
            minutes: stint.minutes,
            laps: stint.laps ?? 0,
            litres: number(stint.litres),
          })
        : say(texts.noPlan),
      say(texts.breaks),
    ],
    isGeneral: stint ? undefined : true,
  }
}
