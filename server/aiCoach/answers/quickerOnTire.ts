/** Whether the rider was quicker on a tire than on his others for the same wheel. */

import type { Session } from '@/contract/sessions'
import type { Tire } from '@/contract/tires'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { isOfLapTimes } from '../questions/namesOnly'
import { dateRangeText, type Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { type Answering, type CoachQuestion, sessionText, weatherWord } from './answerParts'
import { tiresMeant } from './comparedTires'
import { figureTexts } from './figureTexts'
import { byPace, groupsOf, quickest } from './sessionFigures'
import { sessionsOn, tireName, tireOf } from './tireRecords'
import { yesOrNo } from './yesOrNo'

const texts = {
  both: {
    en: '{track}: {lap} ({sky}) on {tire}, {otherLap} ({otherSky}) on {other}.',
    pl: '{track}: {lap} ({sky}) na {tire}, {otherLap} ({otherSky}) na {other}.',
    de: '{track}: {lap} ({sky}) auf {tire}, {otherLap} ({otherSky}) auf {other}.',
    es: '{track}: {lap} ({sky}) con {tire}, {otherLap} ({otherSky}) con {other}.',
  },
  otherSky: {
    en: 'Times in the wet and in the dry tell little about the tires',
    pl: 'Czasy na mokrym i na suchym niewiele mówią o samych oponach',
    de: 'Zeiten im Nassen und im Trockenen sagen wenig über die Reifen selbst',
    es: 'Los tiempos en mojado y en seco dicen poco de los neumáticos en sí',
  },
  neverBoth: {
    en: '{tire} and {other}: there is no track with lap times on both, so there is nothing to compare.',
    pl: '{tire} i {other}: na żadnym torze nie ma czasów na obu, więc nie ma czego porównać.',
    de: '{tire} und {other}: Auf keiner Strecke gibt es Rundenzeiten mit beiden, also fehlt der Vergleich.',
    es: '{tire} y {other}: en ningún circuito hay tiempos con ambos, así que no hay nada que comparar.',
  },
} satisfies Record<string, Texts>

type IsMeant = (ride: Session) => boolean

/** The best laps on a tire and on some others at each track where both were ridden, its own most ridden track first. */
function bestOfBoth(
  records: RiderRecords,
  { tire, others, isMeant = () => true }: { tire: Tire; others: Tire[]; isMeant?: IsMeant },
) {
  const ridesOf = (...tires: Tire[]) =>
    byPace(sessionsOn(records, ...tires.map(({ id }) => id)).filter(isMeant))
  const ridden = ridesOf(...others)
  return [...groupsOf(ridesOf(tire), ({ trackId }) => trackId).values()]
    .toSorted((one, other) => other.length - one.length)
    .flatMap(([own]) => {
      const rival = ridden.find(({ trackId }) => trackId === own!.trackId)
      const on = others.find(({ id }) => id === rival?.frontTireId || id === rival?.rearTireId)
      return own && rival && on ? { own, rival, on } : []
    })
}

const weathers: Topic[] = ['wet', 'dry', 'hot', 'cold', 'temperature', 'weather']
const than = /\b(?:than|niz|od|als|wie|que)\b/
const thisOne =
  /\b(this|these|it|t[ae]|tej|tych|niej|nich|ona|dies\w*|er|ihm|damit|(der|dem|den|die)(?= (hier|reifen|schneller|langsamer|ich)\b)|est[aeo]s?)\b/
/** The question is about other tires, or about more than whether this one is quicker. */
const otherOnes = [
  /\b(which|what|whats|welche\w*|ktor\w+|jaki\w*|na czym|cual\w*|(con|en) que|que (neumatico|goma))\b/,
  /\w\w (or|oder|albo|lub|czy|o)\b/,
  /\b(soft\w*|medium\w*|hard\w*|sc ?\d|[fr]\d+|slicks?|weich\w*|mittel\w*|h[ae]rt\w*|miek\w*|sredni\w*|tward\w*|bland\w*|medi[oa]s?|dur[oa]s?)\b/,
]
const another =
  /\b(others?|old|inn(a|e|y|ej|ych)|drug\w+|star\w+|ander\w*|alten?|otr[ao]s?|viej[ao]s?)\b/

/** "Was I quicker on this one than on the others?", at all times and tracks and in any weather. */
function isOfThis(message: string, { said, sky, past, places }: Scope) {
  const [subject = ''] = message.split(than)
  const isNarrowed =
    !!sky || !!past || places.length > 0 || weathers.some((topic) => said.has(topic))
  return (
    !isNarrowed &&
    thisOne.test(subject) &&
    !another.test(subject) &&
    !otherOnes.some((words) => words.test(message))
  )
}

const isOtherSky = ({ own, rival }: { own: Session; rival: Session }) => own.isWet !== rival.isWet

type Pair = ReturnType<typeof bestOfBoth>[number]

/** The laps on both at each track; `verdict` is the yes or no that the first ones give. */
function besideEachOther(
  formatter: Formatter,
  tire: Tire,
  { pairs, verdictOf }: { pairs: Pair[]; verdictOf: (gapMs: number) => Texts | undefined },
): Answer | undefined {
  const { say, lap } = formatter
  // times in the same weather tell more
  const [first, ...others] = pairs.toSorted(
    (one, other) => Number(isOtherSky(one)) - Number(isOtherSky(other)),
  )
  if (!first) return undefined
  const verdict = verdictOf(first.own.bestLapTime - first.rival.bestLapTime)
  const [head = '', ...facts] = [first, ...others].map(({ own, rival, on }) =>
    say(texts.both, {
      track: own.track.name,
      lap: lap(own.bestLapTime),
      sky: weatherWord(own, formatter),
      tire: tireName(tire),
      otherLap: lap(rival.bestLapTime),
      otherSky: weatherWord(rival, formatter),
      other: tireName(on),
    }),
  )
  return {
    head: `${verdict ? say(verdict) : ''}${head}`,
    facts: [...facts, isOtherSky(first) && say(texts.otherSky)],
  }
}

function quickerOnThis(
  records: RiderRecords,
  formatter: Formatter,
  { tire, scope }: { tire: Tire; scope: Scope },
): Answer | undefined {
  const others = records
    .tires()
    .filter(({ id, orientation }) => id !== tire.id && orientation === tire.orientation)
  const verdictOf = (gapMs: number) => yesOrNo(gapMs, scope)
  const pairs = bestOfBoth(records, { tire, others })
  return verdictOf(0) || verdictOf(1)
    ? besideEachOther(formatter, tire, { pairs, verdictOf })
    : undefined
}

const ofTires: Topic[] = [
  'tire',
  'tires',
  'frontTire',
  'rearTire',
  'ride',
  'rode',
  'use',
  'compare',
]

/** "On this one or on R2?" can't be answered with yes. */
const either = /\b(or|oder|czy|albo|o)\b/

/** Whether a question is about the second tire: "is F3 quicker?", but not "is this one quicker than F3?" */
function isOfSecond(text: string, [first, second]: [Tire, Tire]) {
  const placeOf = ({ uniqueID }: Tire) => ` ${text} `.indexOf(` ${plain(uniqueID)} `)
  const before = text.search(than)
  return placeOf(first) < 0
    ? before < 0 || placeOf(second) < before
    : placeOf(second) < placeOf(first)
}

/** "Was I quicker on this one than on R4?" is about these two only, and says first which of them was not ridden there. */
export function tiresByPace(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion,
  scope: Scope,
): Answer | undefined {
  const { nuances, place, past, sky, said } = scope
  const isOfPace = nuances.has('quicker') || nuances.has('slower')
  const isMeantOfTires =
    isOfPace && isOfLapTimes(said, ofTires) && records.sees('tires') && records.sees('sessions')
  const [tire, other, ...more] = isMeantOfTires ? tiresMeant(records, question) : []
  if (!tire || !other || more.length || tire.orientation !== other.orientation) return undefined
  const isMeant = ({ trackId, day, isWet }: Session) =>
    (!place || trackId === place.id) &&
    (!past || (day >= past.from && day <= past.to)) &&
    (!sky || isWet === said.has('wet'))
  const bests = [tire, other].map((one) => ({
    one,
    best: quickest(sessionsOn(records, one.id).filter(isMeant)),
  }))
  const { say } = formatter
  const when = past && dateRangeText(past, formatter)
  const whereOf = (one: Tire) => [tireName(one), place?.name, sky, when].filter(Boolean).join(', ')
  const missing = bests.filter(({ best }) => !best)
  if (missing.length)
    return {
      head: missing.map(({ one }) => say(figureTexts.noTimes, { where: whereOf(one) })).join(' '),
      facts: bests.map(
        ({ one, best }) =>
          best && `${tireName(one)}: ${best.track.name}, ${sessionText(best, formatter)}`,
      ),
    }
  const text = plain(question.text)
  const isOfOther = isOfSecond(text, [tire, other])
  const verdictOf = (gapMs: number) =>
    either.test(text) ? undefined : yesOrNo(isOfOther ? -gapMs : gapMs, scope)
  const pairs = bestOfBoth(records, { tire, others: [other], isMeant })
  return (
    besideEachOther(formatter, tire, { pairs, verdictOf }) ?? {
      head: say(texts.neverBoth, { tire: tireName(tire), other: tireName(other) }),
    }
  )
}

/** Wraps a comparison of tires: "was I quicker on this one than on the others?" asks for yes or no. */
export const orQuickerOnThis =
  (answer: Answering): Answering =>
  (records, formatter, asked) => {
    const { id, scope } = asked
    const told =
      scope &&
      isOfThis(plain(asked.message ?? asked.text), scope) &&
      quickerOnThis(records, formatter, { tire: tireOf(records, id), scope })
    return told || answer(records, formatter, asked)
  }
