/** What was spent on several things that one question names: "what was dearer, the tires or the service?" */

import type { MaintenanceType } from '@/contract/maintenance'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import { dayOf, eventPaidFor, eventsToPay, isOnDays } from './eventAsked'
import {
  type Cost,
  isPriced,
  partCosts,
  partCurrency,
  sumText,
  sumWithAhead,
  type Work,
  workCosts,
  workOf,
} from './costs'
import { type Formatter, plainly } from '../formatter'
import { garageTexts as texts } from './garageTexts'
import { calendarTexts } from './calendarTexts'
import { bikeName, jobNames } from './recordNames'
import { isOfKinds, type PartKind, partKindsOf } from './partAnswers'
import type { RiderRecords } from '../riderRecords'
import { dateRangeText, type Scope } from '../questions/scope'
import { beside, type Topic } from '../questions/topics'

export const isIn = ({ past }: Pick<Scope, 'past'>, date: string | null) =>
  !past || (!!date && date.slice(0, 10) >= past.from && date.slice(0, 10) <= past.to)

/** Whether a motorcycle was ridden at an event, or is planned for it. */
const isAtEvent = (records: RiderRecords, eventId: string, bikeId: string) =>
  records.equipmentOf(eventId)?.motorcycleId === bikeId ||
  records.rides().some((ride) => ride.eventId === eventId && ride.motorcycleId === bikeId)

/** What was paid for the track days themselves: all, or those of one motorcycle. */
export const pricesOfEvents = (
  records: RiderRecords,
  scope: Scope,
  { currency, bikeId }: { currency: string; bikeId?: string },
): Cost[] =>
  eventsToPay(records)
    .filter(
      (event) =>
        (!scope.past || isOnDays(event, scope.past)) &&
        (!bikeId || isAtEvent(records, event.id, bikeId)),
    )
    .map(({ price, startDate }) => ({
      amount: price ?? 0,
      currency,
      isAhead: dayOf(startDate) > records.today,
    }))
    .filter(isPriced)

/** The motorcycle that a question about costs is about; without one, it is about all that the rider pays for. */
export const bikeMeant = ({ category, said, related }: Scope) =>
  category === 'motorcycle' || said.has('bike') ? related.motorcycle : undefined

/** Whoever is named, as far as the records tell who did the work. */
export const isBy = ({ mechanic }: Scope, provider: string | null | undefined) =>
  !!provider &&
  (!mechanic ||
    plain(provider)
      .split(' ')
      .some((name) => mechanic.split(' ').includes(name)))

type Kind = { category: string[]; kinds: PartKind[]; type: MaintenanceType }

/** Work on one thing, with the parts for it. */
export const worksOn = {
  brakes: {
    category: ['BRAKES'],
    kinds: ['brakePads', 'brakeDisc', 'brakeLiquid', 'brakeLine', 'caliper'],
    type: 'BRAKE_SERVICE',
  },
  chain: {
    category: ['CHAIN_SPROCKETS'],
    kinds: ['chain', 'sprocket'],
    type: 'CHAIN_ADJUSTMENT',
  },
  oil: { category: [], kinds: ['oilFilter'], type: 'OIL_CHANGE' },
} satisfies Record<string, Kind>

/** Without a motorcycle, the costs are those of all. */
type Asked = { scope: Pick<Scope, 'past'>; bikeId?: string; currency: string }

/** The parts and the labour for one kind of work. */
export function costsOfWork(
  records: RiderRecords,
  { scope, bikeId, currency }: Asked,
  work?: keyof typeof worksOn,
): { parts: Cost[]; labour: Cost[] } {
  const { category, kinds, type }: Partial<Kind> = work ? worksOn[work] : {}
  const ids = bikeId ? [bikeId] : records.allMotorcycles().map(({ id }) => id)
  const jobs = ids
    .flatMap((id) => records.maintenanceOf(id))
    .filter(({ date }) => isIn(scope, date))
  const ofType = jobs.filter((job) => !type || job.type === type)
  const uses = records
    .partsUsed(bikeId)
    .filter(({ usedAt }) => isIn(scope, usedAt))
    .filter(
      ({ sparePart, maintenanceRecordId }) =>
        !category ||
        category.includes(sparePart.category) ||
        isOfKinds(sparePart.name, kinds ?? []) ||
        ofType.some(({ id }) => id === maintenanceRecordId),
    )
  return {
    parts: partCosts(uses, partCurrency(records, currency)),
    labour: workCosts(ofType, uses, currency),
  }
}

export const namesBrakes = (kinds: PartKind[]) =>
  worksOn.brakes.kinds.some((kind: PartKind) => kinds.includes(kind))

export const namesTires = ({ said, nuances }: Pick<Scope, 'said' | 'nuances'>) =>
  (said.has('tire') || said.has('rainTire')) && !nuances.has('withoutTires')

/** Whether a question is about the brakes as a whole: "pads, labour and all that for the brakes". */
export const isOfBrakes = (said: ReadonlySet<Topic>, kinds: PartKind[]) =>
  said.has('brakes') && kinds.every((kind) => namesBrakes([kind]))

/** "Which track day did I spend most on?" asks for one of them. */
const ofOneKind: Topic[] = beside(
  'count part stock event day track tire tires bike bikes service month whichMonth when where',
)

const ofSome: Topic[] = ['service', 'part', 'stock', 'event']

/** The things that a question names, of which each was paid for by itself. */
function groupsNamed({ said, nuances, ...scope }: Scope, bikeId?: string) {
  const kinds = partKindsOf({ said, nuances })
  const works = [
    ...(said.has('brakes') || namesBrakes(kinds) ? ['brakes' as const] : []),
    ...(kinds.some((kind) => kind === 'chain' || kind === 'sprocket') ? ['chain' as const] : []),
    ...(said.has('oil') || said.has('oilChange') ? ['oil' as const] : []),
  ]
  // "what did most of my money go on?"
  const isMost =
    said.has('most') &&
    said.has('spent') &&
    scope.category !== 'motorcycle' &&
    !nuances.has('dearest') &&
    !ofOneKind.some((topic) => said.has(topic))
  // "what did she cost me without the tires?" asks for all the rest
  const isRest = nuances.has('withoutTires') && !ofSome.some((topic) => said.has(topic))
  const isEverything = (nuances.has('everything') || isMost || isRest) && !works.length
  const isAll = said.has('service') || nuances.has('included') || isEverything
  return {
    works,
    // no tire belongs to a motorcycle
    isTires:
      namesTires({ said, nuances }) || (isEverything && !bikeId && !nuances.has('withoutTires')),
    isEvents:
      (said.has('event') ||
        nuances.has('entryFee') ||
        nuances.has('severalEvents') ||
        isEverything) &&
      !nuances.has('withoutEvents') &&
      // the price of the page's event is told by itself
      (scope.category !== 'event' || said.has('season') || said.has('month')),
    isAll: !works.length && isAll,
    isParts: !works.length && !isAll && (said.has('part') || said.has('stock')),
  }
}

export const groupNames = {
  brakes: { en: 'Brakes', pl: 'Hamulce', de: 'Bremsen', es: 'Frenos' },
  chain: { en: 'Chain', pl: 'Łańcuch', de: 'Kette', es: 'Cadena' },
  oil: { en: 'Oil', pl: 'Olej', de: 'Öl', es: 'Aceite' },
  all: { en: 'Maintenance', pl: 'Serwis', de: 'Wartung', es: 'Mantenimiento' },
  parts: { en: 'Parts', pl: 'Części', de: 'Teile', es: 'Piezas' },
  tires: { en: 'Tires', pl: 'Opony', de: 'Reifen', es: 'Neumáticos' },
  allTires: {
    en: 'Tires of all years',
    pl: 'Opony ze wszystkich lat',
    de: 'Reifen aller Jahre',
    es: 'Neumáticos de todos los años',
  },
  events: { en: 'Track days', pl: 'Dni torowe', de: 'Fahrtage', es: 'Días de circuito' },
} satisfies Record<string, Texts>

/** What maintenance consists of: a job's own price is that of the labour alone. */
const partsAndWork = ({ parts, labour }: ReturnType<typeof costsOfWork>, formatter: Formatter) => [
  parts.length > 0 && formatter.say(texts.parts, { amount: sumText(parts, formatter) }),
  labour.length > 0 && formatter.say(texts.work, { amount: sumText(labour, formatter) }),
]

/** What was paid for each of the things that a question names. */
function costsNamed(
  records: RiderRecords,
  scope: Scope,
  { bikeId, currency }: { bikeId?: string; currency: string },
): [Texts, Cost[]][] {
  const { works, isTires, isEvents, isAll, isParts } = groupsNamed(scope, bikeId)
  const costsFor = (work?: (typeof works)[number]) => {
    const { parts, labour } = costsOfWork(records, { scope, bikeId, currency }, work)
    return [...parts, ...labour]
  }
  return [
    ...works.map((work): [Texts, Cost[]] => [groupNames[work], costsFor(work)]),
    ...(isAll ? [[groupNames.all, costsFor()] satisfies [Texts, Cost[]]] : []),
    ...(isParts
      ? [
          [groupNames.parts, costsOfWork(records, { scope, bikeId, currency }).parts] satisfies [
            Texts,
            Cost[],
          ],
        ]
      : []),
    ...(isTires
      ? [
          [scope.past ? groupNames.allTires : groupNames.tires, pricesOfTires(records)] satisfies [
            Texts,
            Cost[],
          ],
        ]
      : []),
    ...(isEvents
      ? [
          [groupNames.events, pricesOfEvents(records, scope, { currency, bikeId })] satisfies [
            Texts,
            Cost[],
          ],
        ]
      : []),
  ]
}

/** All of it that has a day, if the question names a time: nobody knows when the tires were bought. */
const datedIn = (groups: [Texts, Cost[]][]) =>
  groups.filter(([name]) => name !== groupNames.allTires)

/** What was paid for several things that a question names; nothing if it names fewer than two. */
export function costsTogether(
  records: RiderRecords,
  scope: Scope,
  asked: { bikeId?: string; currency: string },
): Cost[] {
  const groups = costsNamed(records, scope, asked)
  return groups.length < 2 ? [] : datedIn(groups).flatMap(([, costs]) => costs)
}

/** Undefined if the question names fewer than two things. */
export function severalCosts(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
  bikeId?: string,
): Answer | undefined {
  const { say, units } = formatter
  const currency = units.displayCurrency
  const { works, isTires, isAll } = groupsNamed(scope, bikeId)
  const groups = costsNamed(records, scope, { bikeId, currency })
  // "what is more, parts or labour?"
  if (!works.length && scope.said.has('part') && scope.nuances.has('labour')) {
    const { parts, labour } = costsOfWork(records, { scope, bikeId, currency })
    const [onParts, onLabour] = [parts, labour].map((costs) => sumText(costs, formatter))
    const both = say(texts.together, { amount: sumText([...parts, ...labour], formatter) })
    return {
      head: `${say(texts.parts, { amount: onParts! })}; ${say(texts.work, { amount: onLabour! })}. ${both}`,
    }
  }
  if (groups.length < 2) return undefined
  const amountOf = (costs: Cost[]) => costs.reduce((sum, { amount }) => sum + amount, 0)
  const ranked =
    scope.said.has('most') && groups.length > 1
      ? groups.toSorted(([, one], [, other]) => amountOf(other) - amountOf(one))
      : groups
  const sums = ranked.map(([name, costs]) => `${say(name)}: ${sumWithAhead(costs, formatter)}`)
  const dated = datedIn(groups)
  const all = dated.flatMap(([, costs]) => costs)
  const together = say(dated.length < groups.length ? texts.withoutTires : texts.together, {
    amount: sumText(all, formatter),
  })
  const bike = bikeId && bikeName(records.motorcycle(bikeId))
  const where = [bike && plainly(bike), scope.past && dateRangeText(scope.past, formatter)]
    .filter(Boolean)
    .join(', ')
  const when = where && `${where}: `
  if (where && !groups.some(([, costs]) => amountOf(costs)))
    return { head: say(texts.noCosts, { where }) }
  // no tire belongs to the motorcycle whose costs are told
  const isOfNoBike = isTires && !!bikeId && records.motorcycles().length > 1
  return {
    head: [
      `${when}${sums.join('; ')}. ${together}`,
      isOfNoBike && say(texts.ofNoBike),
      scope.nuances.has('everything') && !isTires && say(texts.tiresLeftOut),
    ]
      .filter(Boolean)
      .join(' '),
    facts: [
      ...(isAll ? partsAndWork(costsOfWork(records, { scope, bikeId, currency }), formatter) : []),
      isTires && scope.past && say(texts.undated),
    ],
  }
}

export const pricesOfTires = (records: RiderRecords): Cost[] =>
  records
    .tires()
    .filter(({ isArchived }) => !isArchived)
    .map(({ purchasePrice, currency }) => ({ amount: purchasePrice ?? 0, currency }))
    .filter(isPriced)

/** The job or part that cost most, or least if that is asked, parts and labour together. */
export function dearestWork(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
  bikeId?: string,
): Answer | undefined {
  const { say, day, units } = formatter
  const currency = units.displayCurrency
  const currencyOf = partCurrency(records, currency)
  const ids = bikeId ? [bikeId] : records.allMotorcycles().map(({ id }) => id)
  const jobs = ids.flatMap((id) => records.maintenanceOf(id))
  const works: { name: string; work: Work }[] = [
    ...jobs.map((job) => ({ name: say(jobNames[job.type]), work: job })),
    ...records
      .partsUsed(bikeId)
      .filter(({ maintenanceRecordId }) => !maintenanceRecordId)
      .map((use) => ({ name: use.sparePart.name, work: workOf(use) })),
  ]
  // nobody buys a service
  const uses = records.partsUsed(bikeId).map((use) => ({
    name: use.sparePart.name,
    work: { ...workOf(use), cost: null },
  }))
  const isOfParts = scope.said.has('bought') || scope.said.has('part')
  const isForLeast = scope.nuances.has('cheapest')
  const events = eventsToPay(records)
  const hasBegun = ({ startDate }: (typeof events)[number]) =>
    (startDate ?? '').slice(0, 10) <= records.today
  const days = events.filter(hasBegun).map(({ track, organizer, startDate, price }) => ({
    name: track?.name ?? organizer ?? '',
    work: { date: startDate ?? '', cost: price, serviceProvider: null, sparePartUsages: [] },
  }))
  const isOfAll = !bikeId && !isOfParts && !scope.said.has('service')
  const items = [...(isOfParts ? uses : works), ...(isOfAll ? days : [])]
    .filter(({ work }) => isIn(scope, work.date))
    .map(({ name, work }) => {
      const labour = { amount: work.cost ?? 0, currency }
      const costs = [...partCosts(work.sparePartUsages, currencyOf), labour].filter(isPriced)
      return { name, work, costs, sum: costs.reduce((all, { amount }) => all + amount, 0) }
    })
    .filter(({ sum }) => sum > 0)
    .toSorted((one, other) => (isForLeast ? one.sum - other.sum : other.sum - one.sum))
  const [dearest, ...others] = items
  if (!dearest) return undefined
  const textOf = ({ name, work, costs }: (typeof items)[number]) => ({
    job: name,
    day: day(work.date),
    amount: sumText(costs, formatter),
  })
  const [ahead] =
    isOfAll && !isForLeast
      ? events
          .filter((one) => !hasBegun(one) && isIn(scope, one.startDate ?? ''))
          .filter(({ price }) => (price ?? 0) > dearest.sum)
          .toSorted((one, other) => (other.price ?? 0) - (one.price ?? 0))
      : []
  const head = say(isForLeast ? texts.cheapest : texts.dearest, textOf(dearest))
  const dearerAhead =
    ahead &&
    say(calendarTexts.dearerAhead, {
      event: eventPaidFor(ahead, formatter),
      price: formatter.money(ahead.price ?? 0),
    })
  return {
    head: dearerAhead ? `${head} ${dearerAhead}` : head,
    facts: others.slice(0, 3).map((item) => plainly(Object.values(textOf(item)).join(', '))),
  }
}
