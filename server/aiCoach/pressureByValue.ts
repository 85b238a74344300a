/** Tire pressures that are asked for without naming them, on the page of a setup: "my neighbour has 2.2 at the front, what do I have?", "and hot?" */

import { plain } from '../lib/plainText'
import { pressures } from './answers/pressureAnswers'
import { pressuresInAir } from './answers/pressuresInAir'
import { gapOfPressures } from './answers/pressuresWith'
import { type Reply, replyAbout } from './meanings'
import { airNamed } from './questions/airNamed'
import { anyOf } from './questions/askingHow'
import { namesOnly } from './questions/namesOnly'
import { namingSetup } from './questions/otherRecords'
import { topicsOf } from './questions/parsedQuestion'
import { questions } from './questions/questions'
import { kindsNamed } from './questions/setupsNamed'
import { askedBefore } from './questions/toldBefore'
import { type Topic, topicsIn } from './questions/topics'
import type { Talk } from './talk'

/**
 * Kept as a string because it is built into larger patterns below and also handed to anyOf.
 */
const end =
  '(front|rear|back|vorne?|hinten|vorder\\w*|hinter\\w*|przod\\w*|przedni\\w*|tyl|tylu|tyln\\w*|delante\\w*|detras|traser\\w*|atras)'
/** No lap time, and no other measure. */
const bar = '[12][.,]\\d{1,2}(?![.,:]?\\d|\\s*(?:s|sec|sek|mm|cm|l|km|kg|eur|€|%)\\b)'
/**
 * The value may follow the end within 12 characters ("front 2.2") or go before it within 16 ("2.2
 * at the front"). The lookbehind stops a match inside a longer number: in "1:52.3" the "2.3" comes
 * after a digit and is refused. It is tested on the question as typed, hence the i flag.
 */
const valueAtEnd = new RegExp(
  `\\b${end}\\b.{0,12}(?<![\\d:.,])${bar}|(?<![\\d:.,])${bar}.{0,16}\\b${end}\\b`,
  'i',
)
/**
 * A word added to the parsed question in place of the one the rider left out, so that what follows
 * sees the topic of pressure.
 */
const pressure = { text: 'pressure', topics: ['pressure' as const], languages: [] }

/**
 * The topics that may accompany a value. Any other one means that the question is about something
 * else.
 */
const besideValue: Topic[] = [
  ...(['pressure', 'front', 'rear', 'own', 'use', 'rode', 'others', 'person', 'pitBox'] as const),
  ...(['details', 'amount', 'count', 'setup', 'ride', 'tire', 'tires', 'mounted'] as const),
]

/**
 * The pressures are looked up when answer is called, not when the reply is built.
 */
const answerOf = (talk: Talk, scope: Talk['scope'], goesOn: boolean): Reply => ({
  kind: 'figure',
  goesOn,
  isForNextRide: true,
  answer: () => pressures(talk.records, talk.formatter, scope),
})

const anyBar = new RegExp(`(?<![\\d:.,])${bar}`, 'i')
/** "And if I come in at 1.95?" */
const mostWords = 9

/** "Which hot pressure should I aim for?", "and if I come in at 1.95?" */
function valueOnTire(talk: Talk): Reply | undefined {
  const { category, question, now, before, scopeOf } = talk
  const last = before.at(-1) ?? ''
  // On a tire's page no end has to be named, so the other conditions are stricter: a short
  // question, and a preceding one that was about pressure.
  const isAsked =
    category === 'tire' &&
    anyBar.test(question.text) &&
    plain(question.text).split(' ').length <= mostWords &&
    namesOnly(topicsOf(now), besideValue) &&
    topicsIn(last).has('pressure')
  // The words are replaced by the pressure alone, and the question is answered as the standard one
  // about the best pressures.
  return isAsked
    ? {
        ...replyAbout(talk, scopeOf({ ...now, words: [pressure] }), {
          meant: { category, question: questions.tire.best_pressures! },
          text: plain(question.text),
        }),
        goesOn: true,
        isForNextRide: true,
      }
    : undefined
}

export function pressureByValue(talk: Talk): Reply | undefined {
  const ofTire = valueOnTire(talk)
  if (ofTire) return ofTire
  const { category, question, now, scopeOf } = talk
  const isAsked =
    category === 'setup' && valueAtEnd.test(question.text) && namesOnly(topicsOf(now), besideValue)
  // Unlike on the tire's page, the rider's own words are kept after the added one, so that "front"
  // or "rear" still reaches the scope.
  return isAsked
    ? answerOf(talk, scopeOf({ ...now, words: [pressure, ...now.words] }), !!talk.following)
    : undefined
}

const heatOrEnd = anyOf([
  end,
  'hot|warm|cold|heiss\\w*|kalt\\w*|gorac\\w*|ciepl\\w*|zimn\\w*|caliente|frio',
])
const difference = anyOf([
  'difference|how much (more|less)',
  'unterschied|wie ?viel (mehr|weniger)',
  'roznic\\w*|o ile (wiecej|mniej)',
  'diferencia|cuanto (mas|menos)',
])
/** "How does it differ from the hot one?" asks for more than the pressures. */
const differing = anyOf([
  'differs?|different',
  'unterscheide\\w*|anders',
  'rozni\\w* sie|sie rozni\\w*|inn(y|e|a) niz',
  'se diferencia\\w*|distint[oa]s?|diferentes?',
])
/**
 * Also used to recognise the words of an earlier question that limit the answer to one end.
 */
const ends: Topic[] = ['front', 'rear', 'bothEnds']
const besideGap: Topic[] = ['compare', 'count', 'howMuch', 'amount', 'pressure', 'unlike']

const besideAir: Topic[] = [
  ...(['pressure', 'cold', 'tooCold', 'temperature', 'good', 'fit', 'amount', 'today'] as const),
  ...(['next', 'when', 'condition', 'weather'] as const),
]

/** "What pressures for the wet?", "front and rear?", "and on the hot one?", "what's the difference?" */
export function moreOfPressures(talk: Talk): Reply | undefined {
  const { records, formatter, known, present, category, question, now, before, scopeOf } = talk
  const text = plain(question.text)
  const isOfGap = difference.test(text) && namesOnly(topicsOf(now), besideGap)
  // Heat or an end is enough here, since the earlier question has to supply the pressure, as is
  // checked further down.
  const isOfMore = heatOrEnd.test(text) && namesOnly(topicsOf(now), ['front', 'rear', 'amount'])
  // Stays undefined when other topics are present, so that a remark about the weather inside a
  // longer question is not taken for the air.
  const air = namesOnly(topicsOf(now), besideAir) ? airNamed(text) : undefined
  const isOfAll =
    differing.test(text) &&
    !topicsOf(now).has('pressure') &&
    kindsNamed(question.text, true).size > 0
  // Off the setup page just a number for the air goes on, which the next check lets through.
  const isOfSetup = category === 'setup' && (isOfAll || isOfGap || isOfMore || air !== undefined)
  // elsewhere, "how cold was it?" asks for the weather
  if (!isOfSetup && typeof air !== 'number') return undefined
  // These questions mean nothing by themselves; without an earlier one answered about pressure
  // they are left to others.
  const told = askedBefore(talk, before)
  if (told?.label !== 'pressure') return undefined
  // Air goes before the other cases, because its answer depends on the temperature and not on the
  // words for hot or front.
  if (air !== undefined)
    return {
      kind: 'figure',
      goesOn: true,
      isForNextRide: true,
      // The scope comes from the earlier question, so the setup it named still holds, with its
      // words reduced to the pressure.
      answer: () =>
        pressuresInAir(air)(records, formatter, scopeOf({ ...told.parsed, words: [pressure] })),
    }
  if (isOfAll)
    return replyAbout(talk, scopeOf(now), {
      meant: { category, question: questions.setup.compare_setups },
    })
  if (!isOfGap) {
    const { named } = namingSetup(known, told.parsed, { present, isOfSettings: true })
    // An end named now replaces the earlier one: "front?" and then "and rear?" asks for the rear.
    // Without one the earlier end stays, so "and hot?" after the front pressure means the hot
    // front pressure.
    const isOfEnd = ends.some((topic) => topicsOf(now).has(topic))
    const kept = told.parsed.words.filter(
      ({ topics }) => !isOfEnd && topics.some((topic) => ends.includes(topic)),
    )
    return answerOf(
      talk,
      scopeOf({ ...now, named, words: [pressure, ...kept, ...now.words] }),
      true,
    )
  }
  // Uses the scope of the talk as it stands. If no gap can be told the result is undefined, and no
  // reply is given.
  const gap = gapOfPressures(records, formatter, talk.scope)
  return gap && { kind: 'figure', goesOn: true, isForNextRide: true, answer: () => gap }
}
