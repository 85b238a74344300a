/** Whether the rider was quicker on a tire than on his others for the same wheel. */

import type { Session } from '@/contract/sessions'
import type { Tire } from '@/contract/tires'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import type { Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { type Answering, weatherWord } from './answerParts'
import { byPace, groupsOf } from './sessionFigures'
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
} satisfies Record<string, Texts>

/** The best laps on a tire and on all others at each track where both were ridden, its own most ridden track first. */
function bestOfBoth(records: RiderRecords, tire: Tire) {
  const others = records
    .tires()
    .filter(({ id, orientation }) => id !== tire.id && orientation === tire.orientation)
  const ridden = byPace(sessionsOn(records, ...others.map(({ id }) => id)))
  return [...groupsOf(byPace(sessionsOn(records, tire.id)), ({ trackId }) => trackId).values()]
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

function quickerOnThis(
  records: RiderRecords,
  formatter: Formatter,
  { tire, scope }: { tire: Tire; scope: Scope },
): Answer | undefined {
  const { say, lap } = formatter
  // times in the same weather tell more
  const pairs = bestOfBoth(records, tire).toSorted(
    (one, other) => Number(isOtherSky(one)) - Number(isOtherSky(other)),
  )
  const [first] = pairs
  const verdict = first && yesOrNo(first.own.bestLapTime - first.rival.bestLapTime, scope)
  if (!verdict) return undefined
  const [head = '', ...facts] = pairs.map(({ own, rival, on }) =>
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
    head: `${say(verdict)}${head}`,
    facts: [...facts, isOtherSky(first) && say(texts.otherSky)],
  }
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
