/** Which pressures were measured with a setup or on a tire: at each track, in the time and weather asked about. */

import type { Session } from '@/contract/sessions'
import type { Setup } from '@/contract/setups'
import type { Tire } from '@/contract/tires'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import { dateRangeText, type Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { sessionText, weatherWord, words } from './answerParts'
import { asSession } from './asSession'
import { figureTexts } from './figureTexts'
import { capitalized, type Formatter, plainly } from '../formatter'
import { groupsOf, isDuring, isTimed, quickest } from './sessionFigures'
import { setupTexts } from './setupTexts'
import { tireName } from './tireRecords'

const texts = {
  pressures: {
    en: 'Pressures, cold → hot',
    pl: 'Ciśnienia, na zimno → na gorąco',
    de: 'Drücke, kalt → heiß',
    es: 'Presiones, en frío → en caliente',
  },
  mostly: {
    en: 'So it was on {count} of {all:ride} with measured pressures',
    pl: 'Tak było w {count} z {all} jazd z pomiarem ciśnień',
    de: 'So war es bei {count} von {all:ride} mit gemessenem Druck',
    es: 'Así fue en {count} de {all:ride} con presiones medidas',
  },
  mostlyWith: {
    en: '{name}: so on {count} of {all:ride} with measured pressures',
    pl: '{name}: tak w {count} z {all} jazd z pomiarem ciśnień',
    de: '{name}: so bei {count} von {all:ride} mit gemessenem Druck',
    es: '{name}: así en {count} de {all:ride} con presiones medidas',
  },
  otherEnd: {
    en: '{wheel}, on {count} of {all:ride}',
    pl: '{wheel}, w {count} z {all} jazd',
    de: '{wheel}, bei {count} von {all:ride}',
    es: '{wheel}, en {count} de {all:ride}',
  },
  gap: {
    en: '“{setup}” against “{other}”, cold: {gaps}.',
    pl: '„{setup}” wobec „{other}”, na zimno: {gaps}.',
    de: '„{setup}“ gegen „{other}“, kalt: {gaps}.',
    es: '«{setup}» frente a «{other}», en frío: {gaps}.',
  },
  thatRide: {
    en: 'Measured: {ride}',
    pl: 'Pomiar: {ride}',
    de: 'Gemessen: {ride}',
    es: 'Medido: {ride}',
  },
} satisfies Record<string, Texts>

const wheels = [
  { end: 'front', cold: 'tirePressureIn', hot: 'tirePressureOut' },
  { end: 'rear', cold: 'tirePressureRearIn', hot: 'tirePressureRearOut' },
] as const

type Wheel = (typeof wheels)[number]

const weathers: Topic[] = ['wet', 'dry', 'rainTire', 'rainKind']

const isMeasuredAt = (ride: Session, { cold, hot }: Wheel) =>
  ride[cold] !== null || ride[hot] !== null

/** The setup or tire that is asked about. A tire has the pressures of its own wheel only. */
type Equipment = {
  name: string
  isOn: (ride: Session) => boolean
  ends?: Wheel['end'][]
  /** It is told beside others: then each says on how many of its own rides it was so. */
  isOneOfSeveral?: boolean
}

/** All rides with it that have a pressure, the latest first, without those that the question leaves out. */
function measuredWith(records: RiderRecords, { isOn, ends }: Equipment, scope: Scope) {
  const { said, place, past, named } = scope
  const isMeasured = (ride: Session) =>
    wheels.some((wheel) => (!ends || ends.includes(wheel.end)) && isMeasuredAt(ride, wheel))
  const isRain = (['rainTire', 'rainKind', 'wet'] as const).some((topic) => said.has(topic))
  const isAnyWeather = isRain === said.has('dry')
  const sessions = records.sessions().filter(isMeasured)
  const recordings = records
    .recordings()
    .filter((recording) => !sessions.some((session) => isDuring(recording, session)))
    .map(asSession)
    .filter(isMeasured)
  return [...sessions, ...recordings]
    .filter(isOn)
    .filter(({ trackId }) => !place || trackId === place.id)
    .filter(({ motorcycleId }) => !named.motorcycle || motorcycleId === named.motorcycle)
    .filter(({ day }) => !past || (day >= past.from && day <= past.to))
    .filter(({ isWet }) => isAnyWeather || isWet === isRain)
    .toSorted((one, other) => other.date.localeCompare(one.date))
}

function wheelText(ride: Session, { end, cold, hot }: Wheel, { say, pressure }: Formatter) {
  const textOf = (bar: number | null) => (bar === null ? '–' : pressure(bar))
  return `${say(figureTexts[end])} ${textOf(ride[cold])} → ${textOf(ride[hot])}`
}

/** The wheels whose pressures answer the question, and those that are told beside them. */
function wheelsAsked(rides: Session[], { ends }: Equipment, { said }: Scope) {
  const measured = wheels.filter(
    (wheel) =>
      (!ends || ends.includes(wheel.end)) && rides.some((ride) => isMeasuredAt(ride, wheel)),
  )
  const asked = measured.filter(({ end }) => said.has(end))
  const shown = asked.length ? asked : measured
  return { shown, others: measured.filter((wheel) => !shown.includes(wheel)) }
}

const mostFirst = (rides: Session[], keyOf: (ride: Session) => string) =>
  [...groupsOf(rides, keyOf).values()].toSorted((one, other) => other.length - one.length)

/** What a wheel usually had, which may be on other rides than the usual pressure of the other wheel. */
function usualText(rides: Session[], wheel: Wheel, formatter: Formatter) {
  const measured = rides.filter((ride) => isMeasuredAt(ride, wheel))
  const textOf = (ride: Session) => capitalized(wheelText(ride, wheel, formatter))
  const [usual = []] = mostFirst(measured, textOf)
  const told = { wheel: textOf(usual[0]!), count: usual.length, all: measured.length }
  return measured.length > 1 ? formatter.say(texts.otherEnd, told) : told.wheel
}

/** The ride whose pressures answer the question: the last or the quickest one if it asks for that, else a usual one. */
function rideMeant(rides: Session[], scope: Scope, shownOf: (ride: Session) => string) {
  const { said } = scope
  const [latest] = rides
  if (said.has('last')) return latest && { ride: latest }
  if (said.has('best') || said.has('fast')) {
    const [there = []] = mostFirst(rides, ({ trackId, isWet }) => `${trackId} ${isWet}`)
    const best = quickest(there)
    if (best) return { ride: best }
  }
  const [usual] = mostFirst(rides, shownOf)
  return usual?.[0] && { ride: usual[0], count: usual.length }
}

/** The same at each track, if it differs. */
function rowsOf(
  rides: Session[],
  formatter: Formatter,
  shownOf: (ride: Session) => string,
): string[][] {
  const different = [
    ...groupsOf(rides, (ride) => `${ride.trackId} ${ride.isWet} ${shownOf(ride)}`).values(),
  ].map(([latest]) => latest!)
  if (new Set(different.map(shownOf)).size < 2) return []
  return [
    [words.track, texts.pressures, words.day].map((word) => formatter.say(word)),
    ...different
      .slice(0, 8)
      .map((ride) => [
        plainly(`${ride.track.name}, ${weatherWord(ride, formatter)}`),
        shownOf(ride),
        formatter.day(ride.day),
      ]),
  ]
}

/** The pressures with this setup or tire; nothing if none were measured. */
function pressuresOf(
  records: RiderRecords,
  formatter: Formatter,
  { scope, equipment }: { scope: Scope; equipment: Equipment },
): Answer | undefined {
  const { say, day } = formatter
  const measured = measuredWith(records, equipment, scope)
  const { shown, others } = wheelsAsked(measured, equipment, scope)
  const rides = measured.filter((ride) => shown.some((wheel) => isMeasuredAt(ride, wheel)))
  const textsOf = (ride: Session, some: Wheel[]) =>
    some.filter((wheel) => isMeasuredAt(ride, wheel)).map((one) => wheelText(ride, one, formatter))
  const shownOf = (ride: Session) => formatter.list(textsOf(ride, shown))
  const meant = rideMeant(rides, scope, shownOf)
  if (!meant) return undefined
  const { ride, count } = meant
  const isOne = count === undefined
  const where = isOne
    ? [equipment.name, ride.track.name, day(ride.day)].join(', ')
    : whereOf(equipment, scope, formatter)
  return {
    head: say(figureTexts.pressures, { where, wheels: shownOf(ride) }),
    facts: [
      !isOne &&
        rides.length > 1 &&
        say(equipment.isOneOfSeveral ? texts.mostlyWith : texts.mostly, {
          name: equipment.name,
          count,
          all: rides.length,
        }),
      ...(isOne
        ? textsOf(ride, others).map(capitalized)
        : others.map((wheel) => usualText(measured, wheel, formatter))),
      (isOne || rides.length === 1) &&
        isTimed(ride) &&
        say(texts.thatRide, { ride: `${ride.track.name}, ${sessionText(ride, formatter)}` }),
    ],
    rows: isOne ? [] : rowsOf(rides, formatter, shownOf),
  }
}

const whereOf = ({ name }: Equipment, { place, past, sky }: Scope, formatter: Formatter) =>
  [name, place?.name, sky, past && dateRangeText(past, formatter)].filter(Boolean).join(', ')

/**
 * The pressures with a setup or on a tire. Those with the others are told too: they come second, or
 * where this one has none, right after saying so.
 */
function pressuresWith(
  records: RiderRecords,
  formatter: Formatter,
  { scope, equipment, others }: { scope: Scope; equipment: Equipment; others: Equipment[] },
): Answer {
  const { say } = formatter
  const more = others.flatMap(
    (one) =>
      pressuresOf(records, formatter, { scope, equipment: { ...one, isOneOfSeveral: true } }) ?? [],
  )
  const own = pressuresOf(records, formatter, {
    scope,
    equipment: { ...equipment, isOneOfSeveral: more.length > 0 },
  })
  const heads = more.map(({ head }) => head)
  const howOften = more.map(({ facts }) => facts?.[0])
  if (own && scope.said.has('compare'))
    return {
      ...own,
      head: [own.head, ...heads].join(' '),
      facts: [own.facts?.[0], ...howOften, ...(own.facts ?? []).slice(1)],
    }
  if (own)
    return {
      ...own,
      facts: [...(own.facts ?? []), ...heads.flatMap((head, at) => [head, howOften[at]])],
    }
  const none = say(figureTexts.noPressures, { where: whereOf(equipment, scope, formatter) })
  const inAnyWeather = scope.sky && {
    ...scope,
    sky: undefined,
    said: new Set([...scope.said].filter((topic) => !weathers.includes(topic))),
  }
  const otherwise =
    inAnyWeather && pressuresOf(records, formatter, { scope: inAnyWeather, equipment })
  const [next, ...rest] = more
  return next
    ? {
        ...next,
        head: `${none} ${next.head}`,
        facts: [...(otherwise ? [otherwise] : []), ...rest].map(({ head }) => head),
      }
    : { head: none, next: say(figureTexts.measure) }
}

const toEquipment = ({ id, name }: Setup): Equipment => ({
  name,
  isOn: ({ setupId }) => setupId === id,
})

/** The setup that a question is about, and the others of its motorcycle. */
function setupsAsked(records: RiderRecords, scope: Scope) {
  const setups = records.setups()
  const isOfSetup = scope.category === 'setup' || !!scope.named.setup
  const own = setups.find(({ id }) => isOfSetup && id === scope.related.setup)
  return {
    own,
    others: setups.filter(
      ({ id, motorcycleId, isArchived }) =>
        !isArchived && id !== own?.id && motorcycleId === own?.motorcycleId,
    ),
  }
}

/** By how much the usual cold pressures with a setup differ from those with the only other one that has any. */
export function gapOfPressures(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
): Answer | undefined {
  const { say, list, pressure } = formatter
  const { own, others } = setupsAsked(records, scope)
  if (!own || !records.sees('sessions')) return undefined
  const usualOf = (setup: Setup) => {
    const rides = measuredWith(records, toEquipment(setup), scope)
    const shownOf = (ride: Session) => wheels.map((one) => wheelText(ride, one, formatter)).join()
    return rideMeant(rides, scope, shownOf)?.ride
  }
  const ride = usualOf(own)
  const [other, ...more] = others.flatMap((setup) => {
    const usual = usualOf(setup)
    return usual ? { name: setup.name, usual } : []
  })
  if (!ride || !other || more.length) return undefined
  const gaps = wheels.flatMap(({ end, cold }) => {
    const [bar, past] = [ride[cold], other.usual[cold]]
    if (bar === null || past === null) return []
    const gap = bar - past
    const sign = gap > 0 ? '+' : '−'
    const isAlike = pressure(bar) === pressure(past)
    return `${say(figureTexts[end])} ${isAlike ? say(setupTexts.noDifference) : `${sign}${pressure(Math.abs(gap))}`}`
  })
  return gaps.length
    ? { head: say(texts.gap, { setup: own.name, other: other.name, gaps: list(gaps) }) }
    : undefined
}

/** The pressures with the setup that a question is about, and with the others of its motorcycle. */
function pressuresWithSetup(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const { own, others } = setupsAsked(records, scope)
  if (!own) return undefined
  return pressuresWith(records, formatter, {
    scope,
    equipment: toEquipment(own),
    others: others.map(toEquipment),
  })
}

const toWheel = (tire: Tire): Equipment => ({
  name: tireName(tire),
  isOn: ({ frontTireId, rearTireId }) => [frontTireId, rearTireId].includes(tire.id),
  ends:
    tire.orientation === 'Front' ? ['front'] : tire.orientation === 'Rear' ? ['rear'] : undefined,
})

/** "What pressure did I start with this morning?" may mean another tire than that of the page. */
const riddenInstead = (records: RiderRecords, tire: Tire, { past }: Scope) => {
  const then = records.rides().filter(({ day }) => past && day >= past.from && day <= past.to)
  return then.some(toWheel(tire).isOn)
    ? []
    : records
        .tires()
        .filter(({ orientation }) => orientation === tire.orientation)
        .filter((one) => then.some(toWheel(one).isOn))
}

export const pressuresOnTire = (
  records: RiderRecords,
  formatter: Formatter,
  { scope, tire }: { scope: Scope; tire: Tire },
) =>
  pressuresWith(records, formatter, {
    scope,
    equipment: toWheel(tire),
    others: riddenInstead(records, tire, scope).map(toWheel),
  })

/** The pressures with the setup or on the tire that a question is about; nothing if it is about neither. */
export function pressuresOfEquipment(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const isOfTire = scope.category === 'tire' || !!scope.named.tire
  const tire = records.tires().find(({ id }) => isOfTire && id === scope.related.tire)
  return tire
    ? pressuresOnTire(records, formatter, { scope, tire })
    : pressuresWithSetup(records, formatter, scope)
}
