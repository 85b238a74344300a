/** On the page of a session: its tires with the laps that they have by now or their pressures, and the pressures with which it began and ended. */

import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Texts } from '../../lib/language'
import { pressures } from '../answers/pressureAnswers'
import { hotPressureJudged } from '../answers/pressureVerdict'
import { riddenWith } from '../answers/riddenWith'
import { tireName } from '../answers/tireRecords'
import { capitalized } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { Comparison } from './comparisonAsked'

const lapsOfTire: Texts = {
  en: '{tire}: {laps:lap} so far',
  pl: '{tire}: dotąd {laps:lap}',
  de: '{tire}: bisher {laps:lap}',
  es: '{tire}: {laps:lap} hasta ahora',
}

/**
 * Allows one word between the question word and the tires, as in "which front tires".
 */
const whichTires = anyOf([
  '(which|what) (\\w+ )?(tyres?|tires?|rubber)',
  'welche (\\w+ )?(reifen|gummis?|schlappen)|was fur (reifen|gummis?)',
  '(jaki|ktor)\\w+ (\\w+ )?(opon\\w*|gum\\w*|lacz\\w*)',
  '(que|q|cuales) (\\w+ )?(neumaticos|gomas|ruedas)',
])
/**
 * Looser than `whichTires`: any question word will do, because `bothNamed` already asks for the
 * tires and the pressures.
 */
const whichThings = anyOf([
  'which|what',
  'welche\\w*|was fur|mit was|womit',
  '(jaki|ktor)\\w*|na czym',
  'que|q|cual|cuales',
])
const theirLaps = anyOf([
  'how many laps (\\w+ ){0,2}(they|them|those|these|are on|is on)|laps (\\w+ ){0,3}on (them|those|it)',
  'wie ?viele? runden (ham|haben|sind|hatten|hom|hobn) (die|sie|da|de)?|wie ?viele? runden (\\w+ )?(drauf|runter|weg)',
  'ile (okrazen|kolek) (\\w+ )?(maja|przejechaly|zrobily|na nich)',
  'cuantas vueltas (\\w+ )?(llevan|tienen|han hecho)',
])

/** "How many did they have then?" is answered with those before the session. */
const untilThen = anyOf([
  'had|before|then|already',
  'hatten?|hattn|vorher|davor|damals|da schon',
  'mialy|przedtem|wtedy|przed',
  'tenian|llevaban|antes|entonces',
])

/** "Which tires were on, and how many laps have they done by now?" counts no laps of the session. */
export const tiresWithLaps: Comparison = {
  tellsSeveral: true,
  // The laps told are the tire's count of today, so a question about the count at that time is
  // turned away by `untilThen`.
  isMeant: (text) => whichTires.test(text) && theirLaps.test(text) && !untilThen.test(text),
  answerTo({ records, formatter, category, question }) {
    const ride = records.rides().find(({ id }) => id === question.id)
    // Front comes before rear. An id that is missing or matches no tire adds nothing to the list,
    // so one known tire is enough for an answer.
    const tires = [ride?.frontTireId, ride?.rearTireId].flatMap(
      (id) => records.tires().find((tire) => tire.id === id) ?? [],
    )
    // An unknown session has no tire ids either and ends here with an empty list.
    if (category !== 'session' || !tires.length) return undefined
    // `laps` is read from the tire, not from the ride, and so counts more than this session.
    const told = tires.map((tire) =>
      formatter.say(lapsOfTire, { tire: tireName(tire), laps: tire.laps }),
    )
    return () => ({ head: `${formatter.list(told)}.` })
  },
}

const pressure = anyOf(['pressures?', '(luft|reifen)?druck', 'cisnieni\\w+', 'presion(es)?'])
const bothNamed = anyOf([
  '(tyres?|tires?|rubber) (\\w+ ){0,5}(and|n|with|at) (\\w+ ){0,3}pressures?|pressures? and (which |what )?(tyres?|tires?|rubber)',
  '(reifen|gummis?|schlappen) (\\w+ ){0,5}(und|mit|bei) (\\w+ ){0,3}(luft|reifen)?druck|(luft|reifen)?druck und (welche )?(reifen|gummis?|schlappen)',
  '(opon\\w*|gum\\w*|lacz\\w*) (\\w+ ){0,5}(i|oraz|z|przy) (\\w+ ){0,3}cisnieni\\w+|cisnieni\\w+ (i|oraz) (jaki\\w* )?(opon\\w*|gum\\w*|lacz\\w*)',
  '(neumaticos|gomas|ruedas) (\\w+ ){0,5}(y|con|a) (\\w+ ){0,3}presion(es)?|presion(es)? y (que )?(neumaticos|gomas|ruedas)',
])
const ahead = anyOf([
  'should|shall|need|next|tomorrow|recommend\\w*|best',
  'soll\\w*|muss|brauch\\w*|nachste\\w*|morgen|empf\\w+|beste\\w*',
  'powin\\w+|musz\\w+|nastepn\\w+|jutro|polec\\w+|najleps\\w+|zalozyc|ustawic',
  'deb\\w+|tengo que|proxim\\w+|manana|recom\\w+|mejor\\w*|pongo|poner',
])

const ofRides: AiCoachCategory[] = ['session', 'event', 'track', 'progress']

/** "Which tires and pressures did I run in this one?" */
export const tiresAndPressures: Comparison = {
  tellsSeveral: true,
  isMeant: (text) => whichThings.test(text) && bothNamed.test(text) && !ahead.test(text),
  answerTo({ records, formatter, category, question, scope }) {
    if (!ofRides.includes(category)) return undefined
    // The work is put off until the answer is wanted; choosing this comparison takes no more than
    // the check of the category.
    return async () => {
      // Both answers get the same `scope`, so that they speak of the same ride and their heads can
      // be joined.
      const ridden = await riddenWith(records, formatter, { ...question, scope })
      const measured = await pressures(records, formatter, scope)
      // the ride is named once
      const where = /^.*?: /.exec(ridden.head)?.[0] ?? ''
      // If both heads begin with, say, "Brno, 3 May: ", the second loses it and goes on with a
      // capital letter. The prefix ends at the first colon with a space after it, so a time like
      // 14:30 doesn't cut it short. Without such a prefix `where` is empty, and the whole second
      // head is kept.
      const told = measured.head.startsWith(where)
        ? capitalized(measured.head.slice(where.length))
        : measured.head
      // Spreading `measured` keeps whatever else the pressure answer carries; of the ridden tires
      // just the head is used.
      return { ...measured, head: `${ridden.head} ${told}` }
    }
  },
}

/**
 * The English pattern wants the going out before the coming back, while the German and Spanish
 * ones take either order.
 */
const inAndOut = anyOf([
  '(go|going|went|start\\w*) (\\w+ ){0,4}(come|came|coming|back|end\\w*)',
  '(raus|los)\\w* (\\w+ ){0,6}(rein|zuruck)\\w*|(rein|zuruck)\\w* (\\w+ ){0,6}(raus|los)\\w*',
  '(wy|w)jech\\w+ (\\w+ ){0,5}(z|w|wro)\\w+',
  '(entr|sal)\\w+ (\\w+ ){0,4}(sal|entr|volv|acab)\\w+',
])

/** "The rear pressure, what did it go out with and what did it come back with?" */
export const pressureInAndOut: Comparison = {
  tellsSeveral: true,
  // The words decide here, and `answerTo` then asks for the topic of pressure in the scope too. A
  // question that names a past period is left alone, as this is about the session on the page.
  isMeant: (text) => pressure.test(text) && inAndOut.test(text),
  answerTo: ({ records, formatter, category, scope }) =>
    category === 'session' && !scope.past && scope.said.has('pressure')
      ? () => pressures(records, formatter, scope)
      : undefined,
}

/** "The rear came in at 1.82, is that too much?" */
export const pressureTooHigh: Comparison = {
  tellsSeveral: true,
  // Expects the decimal point to have become a space, so "1.82" must arrive as "1 82". Other pairs
  // of numbers match as well, as in "lap 2 15"; `hotPressureJudged` has to sort those out.
  isMeant: (text) => /\b[12] \d\d?\b/.test(text),
  answerTo({ records, formatter, category, question, scope }) {
    // Judged right away rather than in the returned function, since its result decides whether
    // there is an answer at all. It reads `question.text`, not the text that `isMeant` was given.
    const told =
      category === 'session' && hotPressureJudged(records, formatter, scope, question.text)
    return told ? () => told : undefined
  },
}
