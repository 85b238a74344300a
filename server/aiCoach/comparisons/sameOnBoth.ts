/** "Quicker than in July?", "on the same tires?", and "do I have other tires on today than in summer?" */

import type { Texts } from '../../lib/language'
import { equipmentOf } from '../answers/equipment'
import { wheels } from '../answers/pressureAnswers'
import { whenRidden } from '../answers/partOfDay'
import type { Ride } from '../answers/rides'
import { tireTexts } from '../answers/tireTexts'
import { figureTexts } from '../answers/figureTexts'
import { anyOf } from '../questions/askingHow'
import { type Topic } from '../questions/topics'
import type { Talk } from '../talk'
import { bothRides, ridesTold } from './bothRides'
import type { Comparison } from './comparisonAsked'

const texts = {
  same: {
    en: 'The same both times: {now} ({before}; {day}).',
    pl: 'Za każdym razem tak samo: {now} ({before}; {day}).',
    de: 'Beide Male gleich: {now} ({before}; {day}).',
    es: 'Lo mismo las dos veces: {now} ({before}; {day}).',
  },
  others: {
    en: '{day}: {now}; {before}: {past}.',
    pl: '{day}: {now}; {before}: {past}.',
    de: '{day}: {now}; {before}: {past}.',
    es: '{day}: {now}; {before}: {past}.',
  },
  notBoth: {
    en: 'That is not recorded for both rides. {known}',
    pl: 'Nie zapisano tego dla obu jazd. {known}',
    de: 'Das ist nicht für beide Fahrten eingetragen. {known}',
    es: 'Eso no está anotado para las dos rodadas. {known}',
  },
} satisfies Record<string, Texts>

const same = anyOf([
  'same|identical',
  'gleiche\\w*|selbe\\w*|(der|die|das|den|dem)selben?|identisch\\w*',
  '(t\\w+|taki\\w*|tak) sam\\w*|identyczn\\w*',
  'mism[oa]s?|iguales|identic[oa]s?',
])
/**
 * Other or different is not enough here: up to four words later a than or from must follow, or an
 * "or" must come before it. "Other tires on today than in summer" matches with "on today" in
 * between, "other tires" alone does not.
 */
const others = anyOf([
  '(other|different)( (tires?|tyres?|rubber|pressures?|setup|gearing|bike|set|ones))? (\\w+ ){0,4}(than|then|from)|or (others?|different)',
  'ander\\w* (\\w+ ){0,4}(als|wie)|oder (\\w+ )?ander\\w*',
  'inn\\w+ (\\w+ ){0,4}(niz|od)|czy (\\w+ )?inn\\w+',
  '(otr[ao]s?|distint[oa]s?|diferentes?) (\\w+ ){0,4}(que|q|a l[ao]s?)|o (ya )?(\\w+ )?(otr[ao]s|distint[ao]s)',
])

/**
 * These words alone don't say what is compared with what. A text that matches nothing stronger
 * needs two rides that were told before.
 */
const anyOther = anyOf([
  'different|another|other (tires?|tyres?|pressures?|setup)',
  'ander\\w*',
  'inn[aeyi]\\w*',
  'otr[ao]s?|distint[oa]s?|diferentes?',
])
/** "And the pressures?", after two rides were compared */
const onlyThing = anyOf([
  '^(and |what about )+(the |my )?(tires|tyres|(tire |tyre )?pressures?|setups?|bikes?)$',
  '^(und |was ist mit )+(die |der |den |das |dem )?(reifen|(reifen|luft)?druck\\w*|setups?|fahrwerk|motorrad)$',
  '^(a |i |co z )+(opon\\w*|cisnieni\\w*|ustawieni\\w*|motocykl\\w*)$',
  '^(y |que hay de |y de )+(las? |los? |el )?(neumaticos|gomas|ruedas|presion(es)?|reglajes?|moto)$',
])

/**
 * The order of the keys matters: pressure stands before tires, so it is the one that is kept when
 * a question names both but means one thing.
 */
const kinds = {
  pressure: ['pressure'],
  tires: ['tire', 'tires', 'frontTire', 'rearTire'],
  setup: ['setup', 'setups'],
  bike: ['bike'],
} satisfies Record<string, Topic[]>
type Kind = keyof typeof kinds

/**
 * The result follows the order of the kinds above, not the order of the words in the question.
 */
const kindsIn = (said: ReadonlySet<Topic>) =>
  (Object.keys(kinds) as Kind[]).filter((kind) => kinds[kind].some((one) => said.has(one))) // it has no other keys

/**
 * Gives the words for what one ride had of a kind. An empty text means that nothing is recorded,
 * and the answer below relies on that to tell missing from different.
 */
function hadOn({ records, formatter }: Talk, ride: Ride, kind: Kind) {
  const { say, list, pressure } = formatter
  const { bike, setup, tires } = equipmentOf(records, ride)
  if (kind === 'tires') return list(tires)
  if (kind !== 'pressure') return (kind === 'setup' ? setup : bike) ?? ''
  // A wheel without a pressure is left out, so a ride with one recorded wheel still gives a text
  // with that one.
  const cold = wheels.flatMap(([wheel, name]) => {
    const bar = ride[name]
    return bar === null ? [] : `${say(wheel)} ${pressure(bar)}`
  })
  return cold.length ? `${list(cold)} (${say(figureTexts.cold)})` : ''
}

/**
 * A word is needed on both sides: "tires and pressures" matches, while the "and" that opens "and
 * the pressures?" does not.
 */
const and = /\w \b(and|und|i|oraz|y|e)\b \w/

/** What is still to be put on is no matter of two rides. */
const ahead = anyOf([
  'should|shall|next|tomorrow|will|put|fit|need',
  'soll\\w*|nachste\\w*|morgen|muss|brauch\\w*|nehm\\w*|montier\\w*',
  'powin\\w*|nastepn\\w*|jutro|zaloz\\w*|musz\\w*|potrzeb\\w*',
  'debo|deberia|proxim\\w*|manana|pongo|poner|necesito|monto',
])

export const sameOnBoth: Comparison = {
  isMeant: (text) =>
    [same, others, anyOther, onlyThing].some((way) => way.test(text)) && !ahead.test(text),
  answerTo(talk, text) {
    const { records, formatter, category, scope } = talk
    // Both topics are found in "pressure of the tires", but without an "and" between words the
    // list is cut to its first entry, which is pressure. With undefined as its end, slice keeps
    // the whole list.
    const { said, nuances } = scope
    // "the pressure of the tires" is one thing, "tires and pressures" are two
    const asked = kindsIn(said).slice(0, and.test(text) ? undefined : 1)
    // Training has no rides to compare, and the page of a tire is left to other answers.
    const isOfRides = category !== 'training' && category !== 'tire'
    // "and another pressure?" only goes on with two rides that were compared
    const isOpen = !same.test(text) && !others.test(text)
    // A text with neither same nor others must lean on two rides told before, unless it is as
    // short as "and the pressures?", which may still find its pair below.
    if (isOpen && !ridesTold(talk) && !onlyThing.test(text)) return undefined
    const isPace = nuances.has('quicker') || nuances.has('slower')
    // The pair is looked up only when a thing is asked about. A question with quicker or slower in
    // it is about pace and gets no answer here.
    const pair = asked.length && isOfRides && !isPace ? bothRides(talk) : undefined
    if (!pair) return undefined
    const { say } = formatter
    const whenOf = (ride: Ride) => whenRidden(records, ride, formatter)
    const [day, before] = [whenOf(pair.now), whenOf(pair.before)]
    // A kind that neither ride has on record is dropped. If none is left there is nothing to tell,
    // and the question goes unanswered here.
    const things = asked
      .map((kind) => ({
        now: hadOn(talk, pair.now, kind),
        past: hadOn(talk, pair.before, kind),
      }))
      .filter(({ now, past }) => now || past)
    if (!things.length) return undefined
    // The finished texts are compared, not the single values. A ride with the front pressure alone
    // therefore differs from one with both wheels, even if the front is equal. Where one side is
    // empty, the sentence names the ride that has the record and what it had.
    const told = things.map(({ now, past }) =>
      now && past
        ? say(now === past ? texts.same : texts.others, { now, past, day, before })
        : say(texts.notBoth, { known: `${now ? day : before}: ${now || past}.` }),
    )
    // One kind that differs is enough to make the whole answer "not the same".
    const isSame = things.every(({ now, past }) => now === past)
    // "the same, or others?" can't be answered with yes
    const isEither = onlyThing.test(text) || (same.test(text) && others.test(text))
    const isKnown = things.every(({ now, past }) => now && past)
    // Yes means that the rides are as the question supposed. "The same tires?" with equal tires
    // gives yes, and "other tires than in summer?" with equal tires gives no, since the rides are
    // the same but same was not asked.
    const answer = say(isSame === same.test(text) ? tireTexts.yes : tireTexts.no)
    // Yes or no is left out when the question offers both or names just the thing, and when one
    // ride lacks a record, since a missing entry proves no difference.
    const head = isEither || !isKnown ? told : [answer, ...told]
    return () => ({ head: head.join(' '), isOfAll: true })
  },
}
