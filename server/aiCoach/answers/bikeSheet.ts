/** What the sheet of a motorcycle says: its odometer, its year and what is built in. */

import type { Motorcycle } from '@/contract/motorcycles'
import type { Texts } from '../../lib/language'
import { ridden } from './amountAnswers'
import { type Answering, type Asked, saidIn, sessionText } from './answerParts'
import { type Formatter, plainly } from '../formatter'
import { odometersOf } from './inventoryAnswers'
import { motorcycleTexts as texts } from './motorcycleTexts'
import { partKindsOf } from './partAnswers'
import type { Scope } from '../questions/scope'
import { type Nuance, nuancesIn, partsOf as partsOfTopic, type Topic } from '../questions/topics'
import { bikeName } from './recordNames'
import { riddenSince } from './riddenSince'
import type { RiderRecords } from '../riderRecords'
import { byPace, groupsOf, quickest } from './sessionFigures'
import { tireUsage } from './tireAnswers'

type Detail = {
  name: Texts
  topic?: Topic
  nuance?: Nuance
  /** Missing for what no record holds. */
  read?: (motorcycle: Motorcycle) => string | number | null | undefined
  isPart?: true
}

const part = (
  name: Texts,
  asked: Pick<Detail, 'topic' | 'nuance'>,
  read: Detail['read'],
): Detail => ({ name, ...asked, read, isPart: true })

const isStock = (value: string | undefined) => !value || value === 'stock'

/** Make and model, of which riders often enter one. */
const suspensionOf = (make: string | undefined, model: string | undefined) =>
  [make, model].filter((text) => !isStock(text)).join(' ')

const details: Detail[] = [
  part(
    { en: 'exhaust', pl: 'wydech', de: 'Auspuff', es: 'escape' },
    { nuance: 'exhaust' },
    ({ exhaustSystem }) => exhaustSystem,
  ),
  part(
    { en: 'ECU', pl: 'sterownik', de: 'Steuergerät', es: 'centralita' },
    { nuance: 'ecu' },
    ({ ecu }) => ecu,
  ),
  part(
    { en: 'throttle', pl: 'manetka gazu', de: 'Gasgriff', es: 'acelerador' },
    { nuance: 'throttleGrip' },
    ({ throttle }) => throttle,
  ),
  part(
    { en: 'calipers', pl: 'zaciski', de: 'Bremssättel', es: 'pinzas' },
    { nuance: 'caliper' },
    ({ brakeCalipers }) => brakeCalipers,
  ),
  part(
    { en: 'brake pads', pl: 'klocki', de: 'Bremsbeläge', es: 'pastillas' },
    { topic: 'brakePads' },
    ({ brakePads }) => brakePads,
  ),
  part(
    { en: 'chain', pl: 'łańcuch', de: 'Kette', es: 'cadena' },
    { topic: 'chain' },
    ({ chain }) => chain,
  ),
  part(
    { en: 'fork', pl: 'widelec', de: 'Gabel', es: 'horquilla' },
    { nuance: 'fork' },
    ({ frontSuspensionMake, frontSuspensionModel }) =>
      suspensionOf(frontSuspensionMake, frontSuspensionModel),
  ),
  part(
    { en: 'shock', pl: 'amortyzator', de: 'Federbein', es: 'amortiguador' },
    { nuance: 'shock' },
    ({ rearSuspensionMake, rearSuspensionModel }) =>
      suspensionOf(rearSuspensionMake, rearSuspensionModel),
  ),
  {
    name: { en: 'model year', pl: 'rocznik', de: 'Baujahr', es: 'año' },
    nuance: 'modelYear',
    read: ({ productionYear }) => productionYear,
  },
  {
    name: { en: 'VIN', pl: 'numer VIN', de: 'Fahrgestellnummer', es: 'número de bastidor' },
    nuance: 'vin',
  },
  {
    name: { en: 'quickshifter', pl: 'quickshifter', de: 'Quickshifter', es: 'quickshifter' },
    nuance: 'quickshifter',
  },
  {
    name: {
      en: 'steering damper',
      pl: 'amortyzator skrętu',
      de: 'Lenkungsdämpfer',
      es: 'amortiguador de dirección',
    },
    nuance: 'steeringDamper',
  },
  {
    name: {
      en: 'day and price of purchase',
      pl: 'dzień i cena zakupu',
      de: 'Kauftag und Kaufpreis',
      es: 'día y precio de compra',
    },
    nuance: 'bikePurchase',
    topic: 'bought',
  },
]

function detailText(detail: Detail, motorcycle: Motorcycle, { say }: Formatter) {
  const value = detail.read?.(motorcycle)
  const isAsBuilt = detail.isPart && isStock(String(value ?? ''))
  const text = isAsBuilt ? say(texts.stock) : value ? plainly(value) : say(texts.notNoted)
  return `${say(detail.name)}: ${text}`
}

const nuancesOf = ({ scope, text }: Asked) => scope?.nuances ?? nuancesIn(text)

/** The details that a question names: "is the exhaust the standard one?" */
function detailsAsked(asked: Asked) {
  const said = saidIn(asked)
  const nuances = nuancesOf(asked)
  const named = details.filter(
    ({ topic, nuance }) =>
      (topic && said.has(topic) && !(topic === 'bought' && nuances.has('age'))) ||
      (nuance && nuances.has(nuance)) ||
      (nuance === 'modelYear' && nuances.has('age')),
  )
  if (named.length || !said.has('suspension')) return named
  return details.filter(({ nuance }) => nuance === 'fork' || nuance === 'shock')
}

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

export const purchaseOf = (motorcycle: Motorcycle, formatter: Formatter) =>
  `${plainly(bikeName(motorcycle))}: ${detailText(details.at(-1)!, motorcycle, formatter)}.`

const partsOf = (motorcycle: Motorcycle, formatter: Formatter) =>
  details.filter(({ isPart }) => isPart).map((detail) => detailText(detail, motorcycle, formatter))

/** Its parts that are not those of the maker. */
function modifiedParts(motorcycle: Motorcycle, { say, list }: Formatter) {
  const parts = details
    .filter(({ isPart }) => isPart)
    .map(({ read }) => String(read?.(motorcycle) ?? ''))
    .filter((value) => !isStock(value))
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

export const bikeCharacteristics: Answering = (records, formatter, asked) => {
  const { id, scope } = asked
  const nuances = nuancesOf(asked)
  if (nuances.has('engineHours')) return engineHours(records, formatter, asked)
  const said = saidIn(asked)
  // the clock tells nothing of single days or seasons
  if (scope?.past && ofDistance.some((topic) => said.has(topic)))
    return ridden(records, formatter, scope)
  const { say, distance, lap } = formatter
  const tire = scope?.category === 'tire' && !said.has('bike') && scope.related.tire
  if (tire) return tireUsage(records, formatter, { ...asked, id: tire })
  const motorcycle = records.motorcycle(id)
  const bike = bikeName(motorcycle)
  if (nuances.has('moreOrLess')) return { head: odometersOf(records, formatter) }
  const modified = modifiedParts(motorcycle, formatter)
  const named = detailsAsked(asked).map((detail) => detailText(detail, motorcycle, formatter))
  if (named.length) return { head: `${plainly(bike)}: ${named.join('; ')}.`, facts: [modified] }
  if (partKindsOf({ said, nuances }).length)
    return { head: say(texts.partUnknown, { bike }), facts: [modified] }
  if (nuances.has('modified')) return { head: `${plainly(bike)}: ${modified}.` }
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

/** Hours of running, which no record holds. */
export const engineHours: Answering = (records, { say, distance }, { id }) => {
  const motorcycle = records.motorcycle(id)
  return {
    head: say(texts.noHours, {
      bike: bikeName(motorcycle),
      odometer: distance(motorcycle.odometer ?? 0),
    }),
  }
}
