/** Finds the tire that a question in a conversation about a tire means, and keeps retired ones off the track. */

import type { Tire } from '@/contract/tires'
import { isRainTire } from '../../tires/isRainTire'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import { type Answering, type Asked, saidIn } from './answerParts'
import type { Formatter } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import type { Scope } from '../questions/scope'
import { sessionsOn, tireName, tireOf, withoutName } from './tireRecords'
import { usageOf } from './tireAnswers'
import { bestPressures, rainPressures } from './tirePressures'
import { tireTexts as texts } from './tireTexts'
import { saidOfSky } from './thisWeather'
import type { Topic } from '../questions/topics'

/** The tire that was ridden on the other wheel, otherwise one of the same kind. */
export function partnerOf(records: RiderRecords, tire: Tire) {
  const others = records
    .tires()
    .filter(({ orientation, status }) => orientation !== tire.orientation && status !== 'Retired')
  const [session] = sessionsOn(records, tire.id)
  const ridden = others.find(({ id }) => id === session?.frontTireId || id === session?.rearTireId)
  const isAlike = ({ type, make, model, compound }: Tire) =>
    type === tire.type && make === tire.make && model === tire.model && compound === tire.compound
  return ridden ?? others.find(isAlike)
}

/** The tire that was last ridden on the other wheel, whatever was on this one. */
function otherOnNow(records: RiderRecords, { orientation }: Tire) {
  const end = orientation === 'Front' ? 'rearTireId' : 'frontTireId'
  const last = records.rides().find((ride) => ride[end])
  return records.tires().find(({ id }) => id === last?.[end])
}

/** The tires for the same wheel that can still be ridden. */
function insteadOf(
  records: RiderRecords,
  tire: Tire,
  { said, formatter: { say, list } }: { said: ReadonlySet<Topic>; formatter: Formatter },
) {
  const others = records
    .tires()
    .filter(({ status, isArchived }) => status !== 'Retired' && !isArchived)
    .filter(({ orientation }) => orientation === tire.orientation)
    .filter((one) => isRainTire(one) === isForRain(said))
  return others.length > 0 && say(texts.useInstead, { tires: list(others.map(tireName)) })
}

/** That a retired tire must not be ridden, with the pressures of the one that took its place if they are asked for. */
function notThisOne(
  records: RiderRecords,
  tire: Tire,
  said: ReadonlySet<Topic>,
  formatter: Formatter,
): Answer {
  const head = formatter.say(texts.unsafe, { tire: tireName(tire) })
  const ridable = new Set(
    records
      .tires()
      .filter(({ status, orientation }) => status !== 'Retired' && orientation === tire.orientation)
      .filter((one) => isRainTire(one) === isForRain(said))
      .map(({ id }) => id),
  )
  const ridden = records
    .rides()
    .flatMap(({ frontTireId, rearTireId }) => [frontTireId, rearTireId])
    .find((id) => id && ridable.has(id))
  const told =
    said.has('pressure') && ridden
      ? bestPressures(records, formatter, { id: ridden, corners: [], text: '' })
      : undefined
  const others = insteadOf(records, tire, { said, formatter })
  // "how many laps has it got, and will it last the afternoon?"
  // or "how long did it last?"
  const isOfLaps =
    tire.laps > 0 &&
    (said.has('endure') || (said.has('count') && (said.has('lap') || said.has('km'))))
  // "so which one do I take on Sunday?"
  const isChoice = said.has('which') && !told
  return {
    head: [
      isOfLaps && usageOf(tire, formatter),
      isOfLaps ? withoutName(head, tire) : head,
      told?.head,
      isChoice && others && `${others}.`,
    ]
      .filter(Boolean)
      .join(' '),
    facts: [!isChoice && others],
    next: told?.next,
    isWarning: true,
  }
}

/** What was asked of a retired tire, and in the same breath that it must not be ridden. */
const warned = (told: Answer, tire: Tire, warning: string): Answer =>
  told.head.includes(warning)
    ? told
    : {
        ...told,
        // after another tire's name, "this tire" would mean that one
        head: `${told.head} ${told.head.includes(tireName(tire)) ? withoutName(warning, tire) : warning}`,
        next: undefined,
        isWarning: true,
      }

const isForRain = (said: ReadonlySet<Topic>) =>
  said.has('wet') ||
  said.has('weather') ||
  said.has('rainKind') ||
  // "what pressure in my wets?"
  (said.has('rainTire') && said.has('pressure'))

const ofPressure: Topic[] = ['pressure', 'hot', 'cold']

/** "What pressure was in it last time?" looks back, "what pressure?" would send him out on it. */
const asksLastPressure = (said: ReadonlySet<Topic>) =>
  said.has('last') && ofPressure.some((topic) => said.has(topic))

const lookingBack =
  /\b(usually|normally|normalerweise|meistens|zwykle|zazwyczaj|normalnie|normalmente|suelo|did i|had|what (was|were)|pressures? (was|were)|hatte|war|gefahren|mial[ea]m|bylo|jezdzil[ea]m|llevaba|tenia|lleve|puse)\b/

/** "What pressure did I have in it?", but not "what pressure do I need?" */
export const looksBack = (text: string) => lookingBack.test(plain(text))

/** "What pressure did I have in it?" means the last time, as there will be no other. */
const withLastTime = (asked: Asked, said: ReadonlySet<Topic>): Asked =>
  asked.scope && [asked.message ?? '', asked.text].some(looksBack)
    ? { ...asked, scope: { ...asked.scope, said: new Set([...said, 'last' as const]) } }
    : asked

/**
 * In a conversation about a retired tire: that it must not be ridden, whatever else is answered.
 * Without an answer, a slick in the rain is warned of too.
 */
export function retiredFirst(
  records: RiderRecords,
  formatter: Formatter,
  { category, related, said }: Scope,
  told?: Answer,
): Answer | undefined {
  const tire = records.tires().find(({ id }) => category === 'tire' && id === related.tire)
  if (!tire) return told
  if (tire.status !== 'Retired')
    return !told && tire.type === 'Slick' && isForRain(said)
      ? rainPressures(records, formatter, tire)
      : told
  const head = formatter.say(texts.unsafe, { tire: tireName(tire) })
  return told && (!said.has('pressure') || asksLastPressure(said))
    ? warned(told, tire, head)
    : notThisOne(records, tire, said, formatter)
}

/**
 * Answers a question about a tire. In a conversation about a front tire, "and the rear?" means the
 * one that was ridden with it. Of a retired tire the rider hears first that he must not ride it, and
 * only facts besides. What it is and when it was bought (`isSheet`) is asked of tires on the wall, too.
 */
export const ofTire =
  (answer: Answering, { isFact = false, isSheet = false } = {}): Answering =>
  async (records, formatter, asked) => {
    const tire = tireOf(records, asked.id)
    const said = saidOfSky(records, asked)
    const isAskingWheel = asked.scope?.nuances.has('whichWheel')
    const isOneEnd = (['front', 'rear', 'frontTire', 'rearTire'] as const).some((one) =>
      said.has(one),
    )
    // "how many laps on these tires?", but not on the page of a single one
    const isBoth =
      said.has('bothEnds') ||
      (!isOneEnd && said.has('tires') && !!asked.scope && asked.scope.category !== 'tire')
    const isNamed = (end: 'Front' | 'Rear') =>
      !isAskingWheel &&
      (isBoth ||
        (said.has('otherEnd') && tire.orientation !== end) ||
        (end === 'Front'
          ? said.has('front') || said.has('frontTire')
          : said.has('rear') || said.has('rearTire')))
    const ends = (['Front', 'Rear'] as const).filter(isNamed)
    const isOther = ends.length > 0 && tire.orientation !== 'Universal' && tire.orientation !== null
    const partner =
      isOther &&
      ends.some((end) => end !== tire.orientation) &&
      (partnerOf(records, tire) ?? otherOnNow(records, tire))
    const isOwn = !isOther || ends.some((end) => end === tire.orientation)
    const answerTo = async (one: Tire): Promise<Answer> => {
      const isRetired = one.status === 'Retired'
      const head = formatter.say(texts.unsafe, { tire: tireName(one) })
      const meant = isRetired && !isFact ? withLastTime(asked, said) : asked
      // "how long did it last?", of one that is gone
      if (isRetired && asked.isTireGone && said.has('endure') && one.laps > 0)
        return { head: usageOf(one, formatter) }
      if (isRetired && !isFact && !asksLastPressure(saidIn(meant)))
        return notThisOne(records, one, said, formatter)
      if (isForRain(said) && !isFact && one.type === 'Slick')
        return rainPressures(records, formatter, one)
      if (said.has('dry') && !isForRain(said) && !isFact && isRainTire(one))
        return {
          head: formatter.say(texts.onlyForRain, { tire: tireName(one) }),
          isWarning: true,
        }
      const told = await answer(records, formatter, { ...meant, id: one.id })
      if (isRetired && isSheet)
        return told.head.startsWith(head) ? told : { ...told, facts: [...(told.facts ?? []), head] }
      if (!isRetired) return told
      // there is nothing left to do with it
      return asked.isTireGone ? { ...told, next: undefined } : warned(told, one, head)
    }
    if (!partner)
      return isOwn
        ? answerTo(tire)
        : {
            isWarning: tire.status === 'Retired' ? true : undefined,
            head: formatter.say(texts.noPartner, { tire: tireName(tire) }),
            facts: [
              tire.status === 'Retired' && formatter.say(texts.unsafe, { tire: tireName(tire) }),
            ],
          }
    const other = await answerTo(partner)
    if (!isOwn) return other
    const own = await answerTo(tire)
    if (own.head === other.head) return own // it tells of both ends
    return {
      ...own,
      head: `${own.head} ${other.head}`,
      facts: [...new Set([...(own.facts ?? []), ...(other.facts ?? [])])],
      isWarning: own.isWarning ?? other.isWarning,
    }
  }
