/** What the sheet of a motorcycle says: its odometer, its year and what is built in. */

import type { Motorcycle } from '@/contract/motorcycles'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import { ridden } from './amountAnswers'
import { type Answering, type Asked, saidIn, sessionText } from './answerParts'
import { details, detailsAsked, detailText, isStock, nuancesOf } from './bikeDetails'
import { type Formatter, plainly } from '../formatter'
import { odometersOf } from './inventoryAnswers'
import { motorcycleTexts as texts } from './motorcycleTexts'
import { fittingsOf, partKindsIn, partKindsOf } from './partAnswers'
import { readingsIn } from './readingThen'
import { lastFitting } from './fittedParts'
import { anyOf } from '../questions/askingHow'
import { extractNames, namesOf } from '../questions/namedRecords'
import type { Scope } from '../questions/scope'
import { nuancesIn, partsOf as partsOfTopic, read, type Topic } from '../questions/topics'
import { bikeName } from './recordNames'
import { riddenSince } from './riddenSince'
import type { RiderRecords } from '../riderRecords'
import { byPace, groupsOf, quickest } from './sessionFigures'
import { asTyped } from './stockMeant'
import { tireUsage } from './tireAnswers'
import { timeMeant } from './workThen'

const besidePurchase: Topic[] = ['bike', 'bikes', 'bought', 'fee', 'details', 'priced', 'spent']

/** Riders want to know of a purchase when it was and what it cost: "what did I pay for the R6?" */
export const isAboutPurchase = ({ said, nuances, past }: Scope) =>
  nuances.has('bikePurchase') ||
  (nuances.has('paid') &&
    said.has('bike') &&
    !past &&
    [...said].every(
      (topic) => besidePurchase.includes(topic) || !partsOfTopic([topic]).includes('thing'),
    ))

export const purchaseOf = (
  motorcycle: Motorcycle,
  formatter: Formatter,
  nuance: 'bikePurchase' | 'resale' = 'bikePurchase',
) => {
  const detail = details.find((one) => one.nuance === nuance)!
  return `${plainly(bikeName(motorcycle))}: ${detailText(detail, motorcycle, formatter)}.`
}

const partsOf = (motorcycle: Motorcycle, formatter: Formatter) =>
  details.filter(({ isPart }) => isPart).map((detail) => detailText(detail, motorcycle, formatter))

/** Its parts that are not those of the maker. */
function modifiedParts(motorcycle: Motorcycle, { say, list }: Formatter) {
  const parts = details
    .filter(({ isPart }) => isPart)
    .map(({ name, read }) => ({ name, value: String(read?.(motorcycle) ?? '') }))
    .filter(({ value }) => !isStock(value))
    .map(({ name, value }) => `${say(name)} (${value})`)
  return parts.length ? say(texts.parts, { parts: list(parts) }) : say(texts.allStock)
}

/** The gearings of its setups, and its best laps at the tracks that it rode most. */
function historyOf(records: RiderRecords, id: string, formatter: Formatter) {
  const { say, list } = formatter
  const teeth = records
    .setups()
    .filter(({ motorcycleId, isArchived }) => motorcycleId === id && !isArchived)
    .map(({ sprocketFront, sprocketRear }) => `${sprocketFront}/${sprocketRear}`)
  const sessions = records.sessions().filter(({ motorcycleId }) => motorcycleId === id)
  const tracks = [...groupsOf(byPace(sessions), ({ trackId }) => trackId).values()]
    .sort((one, other) => other.length - one.length)
    .slice(0, 3)
  return {
    sessions,
    best: quickest(tracks[0] ?? []),
    facts: [
      teeth.length > 0 && say(texts.gearing, { teeth: list([...new Set(teeth)]) }),
      ...tracks.map(
        ([first]) => `${plainly(first!.track.name)}: ${plainly(sessionText(first!, formatter))}`,
      ),
    ],
  }
}

const ofDistance: Topic[] = ['km', 'far', 'odometer', 'ride', 'rode']

/** What the sheet as a whole tells. */
const ofSheet: Topic[] = [...ofDistance, 'character', 'fitted', 'rate', 'session']
/** Shorter unknown words are slang, or nothing at all. */
const shortestName = 5

/** "Is it worth taking this one?" names no thing. */
const isWorth = anyOf([
  'worth\\w*',
  'lohn(t|en)|rentier\\w*',
  'oplac\\w*|warto',
  'compensa\\w*|convien\\w*|merec\\w*',
])

/** "What is the paint code?" names what no record knows: how far the motorcycle has run is no answer. */
function thingsUnknown(records: RiderRecords, asked: Asked) {
  const said = saidIn(asked)
  if (ofSheet.some((topic) => said.has(topic))) return ''
  const { text } = extractNames(namesOf(records), asked.text)
  return read(text)
    .filter((word) => !word.topics.length && !nuancesIn(word.text).size)
    .filter((word) => word.text.length >= shortestName && !isWorth.test(word.text))
    .map((word) => asTyped(asked.message ?? asked.text, word.text) ?? word.text)
    .join(' ')
}

export const bikeCharacteristics: Answering = (records, formatter, asked) => {
  const { id, scope } = asked
  const nuances = nuancesOf(asked)
  if (asksEngineHours(asked.text)) return engineHours(records, formatter, asked)
  const said = saidIn(asked)
  // the clock tells nothing of single days or seasons
  const time = scope && timeMeant(scope)
  if (time && said.has('odometer')) return readingsIn(records, id, time, formatter)
  if (scope?.past && ofDistance.some((topic) => said.has(topic)))
    return ridden(records, formatter, scope)
  const { say, distance, lap } = formatter
  const tire = scope?.category === 'tire' && !said.has('bike') && scope.related.tire
  if (tire) return tireUsage(records, formatter, { ...asked, id: tire })
  const motorcycle = records.motorcycle(id)
  const bike = bikeName(motorcycle)
  if (nuances.has('moreOrLess')) return { head: odometersOf(records, formatter) }
  const modified = modifiedParts(motorcycle, formatter)
  // a part that was changed is no longer the one of the sheet
  const isWearing = ['brakePads', 'chain'].some((kind) => said.has(kind as Topic))
  if (isWearing || (partKindsIn(asked.text).length && fittingsOf(records, id, asked.text).length))
    return lastFitting(records, formatter, asked)
  const named = detailsAsked(asked).map((detail) => detailText(detail, motorcycle, formatter))
  if (named.length) return { head: `${plainly(bike)}: ${named.join('; ')}.`, facts: [modified] }
  if (partKindsOf({ said, nuances }).length)
    return { head: say(texts.partUnknown, { bike }), facts: [modified] }
  if (nuances.has('modified')) return { head: `${plainly(bike)}: ${modified}.` }
  const things = thingsUnknown(records, asked)
  if (things) return { head: say(texts.nothingOfThat, { bike, things }) }
  const { productionYear: year, variant } = motorcycle
  const known = `${plainly(bike)}: ${[year, variant && plainly(variant)].filter(Boolean).join(', ')}`
  const { sessions, best, facts } = historyOf(records, id, formatter)
  return {
    head: said.has('fitted')
      ? [year || variant ? known : plainly(bike), ...partsOf(motorcycle, formatter)].join('; ')
      : say(texts.character, {
          bike,
          odometer: distance(motorcycle.odometer ?? 0),
          count: sessions.length,
        }),
    facts: [modified, ...facts],
    next: best
      ? say(texts.strongest, { track: best.track.name, lap: lap(best.bestLapTime) })
      : say(texts.sessionIt, { bike }),
  }
}

export const bikeSince = riddenSince((records, id) => ({
  thing: bikeName(records.motorcycle(id)),
  sessions: records.rides().filter(({ motorcycleId }) => motorcycleId === id),
}))

const howManyHours =
  /\b(how many|wi[ea] ?(viele?|vui|vu|vei|vil)|ile( to| bylo| juz)*|cuant[ao]s) (std|stdn|stund|stunden?|stunda|h|hrs?|hours|godz|godzin|mth|hs|horas)\b/

/** "How many hours has it run?" */
export const asksEngineHours = (text: string) =>
  nuancesIn(text).has('engineHours') || howManyHours.test(plain(text))

/** An answer in kilometres to whoever asks for hours: "how many hours till the next oil change?" */
export const withoutHours = (text: string, answer: Answer, { say }: Formatter): Answer =>
  asksEngineHours(text) ? { ...answer, head: `${say(texts.onlyOdometer)} ${answer.head}` } : answer

/** Hours of running, which no record holds, and the time on track, since a day if one is given. */
export async function engineHours(
  records: RiderRecords,
  { say, day, distance, number }: Formatter,
  { id, from = '' }: { id: string; from?: string },
): Promise<Answer> {
  const motorcycle = records.motorcycle(id)
  const bike = bikeName(motorcycle)
  const rides = records.rides().filter((one) => one.motorcycleId === id && one.day >= from)
  const laps = await records.lapsOfAll(rides)
  const hours = number(laps.reduce((sum, { time }) => sum + time, 0) / 3_600_000, 1)
  const ridden = { bike, hours, laps: laps.length }
  if (from && laps.length) return { head: say(texts.hoursSince, { ...ridden, day: day(from) }) }
  return {
    head: say(texts.noHours, { bike, odometer: distance(motorcycle.odometer ?? 0) }),
    facts: [laps.length > 0 && say(texts.hoursOnTrack, ridden)],
  }
}
