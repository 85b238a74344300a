/** Whether the rider was quicker on a tire than on his others for the same wheel. */

import type { Session } from '@/contract/sessions'
import type { Tire } from '@/contract/tires'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { type Answering, weatherWord } from './answerParts'
import { byPace, groupsOf } from './sessionFigures'
import { sessionsOn, tireName, tireOf } from './tireAnswers'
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

const whichOne =
  /\b(which|what|welche\w*|ktor\w+|jaki\w*|na czym|cual\w*|(con|en) que|que (neumatico|goma))\b/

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
    const isOfOne = !whichOne.test(plain(asked.message ?? asked.text))
    const told =
      scope && isOfOne && quickerOnThis(records, formatter, { tire: tireOf(records, id), scope })
    return told || answer(records, formatter, asked)
  }
