import type { MaintenanceRecord, MaintenanceType } from '@/contract/maintenance'
import type { SparePart } from '@/contract/spareParts'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answering } from './answerParts'
import { type Work, workOf } from './costs'
import { type Formatter, plainly } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import type { Scope } from '../questions/scope'
import {
  knows,
  nuancesIn,
  partKindNames,
  rarePartNames,
  type Topic,
  topicsIn,
} from '../questions/topics'

const texts = {
  closed: {
    en: 'The spare parts are not shared with you.',
    pl: 'Części zamienne nie są Ci udostępnione.',
    de: 'Die Ersatzteile sind nicht für dich freigegeben.',
    es: 'Los recambios no están compartidos contigo.',
  },
  empty: {
    en: 'Your spare parts list is empty.',
    pl: 'Twoja lista części zamiennych jest pusta.',
    de: 'Deine Ersatzteilliste ist leer.',
    es: 'Tu lista de recambios está vacía.',
  },
  none: {
    en: 'Your spare parts list has nothing of that kind.',
    pl: 'Na Twojej liście części zamiennych nie ma nic takiego.',
    de: 'In deiner Ersatzteilliste steht nichts dergleichen.',
    es: 'En tu lista de recambios no hay nada de ese tipo.',
  },
  notForThis: {
    en: 'None for this motorcycle, only for another.',
    pl: 'Nic do tego motocykla, tylko do innego.',
    de: 'Für dieses Motorrad nichts, nur für ein anderes.',
    es: 'Nada para esta moto, solo para otra.',
  },
  some: {
    en: 'In stock: {parts}.',
    pl: 'W zapasie: {parts}.',
    de: 'Auf Lager: {parts}.',
    es: 'En stock: {parts}.',
  },
  all: {
    en: 'Your spare parts list has {count} entries.',
    pl: 'Liczba pozycji na Twojej liście części zamiennych: {count}.',
    de: 'Deine Ersatzteilliste hat {count} Einträge.',
    es: 'Tu lista de recambios tiene {count} entradas.',
  },
  each: {
    en: '{price} each',
    pl: '{price} za sztukę',
    de: '{price} pro Stück',
    es: '{price} por unidad',
  },
  part: { en: 'Part', pl: 'Część', de: 'Teil', es: 'Pieza' },
  place: { en: 'Place', pl: 'Miejsce', de: 'Ort', es: 'Lugar' },
  units: { en: 'Units', pl: 'Sztuki', de: 'Stück', es: 'Unidades' },
  enough: {
    en: 'No spare part is running low.',
    pl: 'Żadna część zamienna się nie kończy.',
    de: 'Kein Ersatzteil geht zur Neige.',
    es: 'Ningún recambio se está acabando.',
  },
  low: {
    en: 'Too few: {parts}',
    pl: 'Za mało: {parts}',
    de: 'Zu wenig: {parts}',
    es: 'Faltan: {parts}',
  },
} satisfies Record<string, Texts>

export type PartKind = Topic | (typeof rarePartNames)[number]

/** What general words stand for, where a text doesn't say which is meant. */
const exactKinds: Partial<Record<PartKind, PartKind[]>> = {
  filter: ['oilFilter', 'airFilter'],
  lever: ['brakeLever', 'clutchLever'],
}

/**
 * The kinds of parts that a question names. An air filter is only that, not any filter, and a clutch
 * lever is no clutch.
 */
export function partKindsOf({ said, nuances }: Pick<Scope, 'said' | 'nuances'>): PartKind[] {
  const named: PartKind[] = [
    ...partKindNames.filter((kind) => said.has(kind)),
    ...rarePartNames.filter((kind) => nuances.has(kind)),
  ]
  const isExact = (kind: PartKind) => exactKinds[kind]?.some((one) => named.includes(one))
  return named.filter(
    (kind) => !isExact(kind) && !(kind === 'clutch' && named.includes('clutchLever')),
  )
}

/** The kinds of parts that a text names, in any language. */
export const partKindsIn = (text: string) =>
  partKindsOf({ said: topicsIn(text), nuances: nuancesIn(text) })

/** Whether a text names one of these kinds of parts. */
const namesKind = (text: string, kinds: PartKind[]) => {
  const meant = kinds.flatMap((kind) => [kind, ...(exactKinds[kind] ?? [])])
  return partKindsIn(text).some((kind) => meant.includes(kind))
}

/** A part with the motorcycle that it fits, unless it fits all. */
const partName = ({ name, motorcycle }: SparePart) =>
  motorcycle
    ? `${name} (${motorcycle.nickname || `${motorcycle.manufacturer} ${motorcycle.model}`})`
    : name

const partList = (parts: SparePart[], { list }: Formatter) =>
  list(parts.map((part) => `${partName(part)}: ${part.quantity}`))

/** The same with the place and the price of each. */
const partDetails = (parts: SparePart[], { list, say, money }: Formatter) =>
  list(
    parts.map((part) => {
      const { location, unitCost, currency } = part
      const price = unitCost === null ? '' : say(texts.each, { price: money(unitCost, currency) })
      const known = [location, price].filter(Boolean).join(', ')
      return `${partName(part)}: ${part.quantity}${known && ` (${known})`}`
    }),
  )

/** Words in the names of many parts, which name none of them. */
const anyPart =
  /^(engine|motor|moto|spare|part|parts|silnik\w*|czesc\w*|teil|teile|pieza|recambio)$/

/** Whether a question says a word of the name that the rider gave to a part: "lock wire". */
function isNamed({ name }: SparePart, text: string) {
  const said = plain(text).split(' ')
  return plain(name)
    .split(' ')
    .some((word) => word.length > 3 && !anyPart.test(word) && !knows(word) && said.includes(word))
}

/** More parts stand in a table. */
const mostInline = 3

/** What the spare parts list says of the kinds that a question names, else of all. */
export const inStock: Answering = (records, formatter, { id, text, scope }) => {
  const { say } = formatter
  if (!records.sees('spareParts')) return { head: say(texts.closed) }
  const said = topicsIn(text)
  const asked = partKindsIn(text)
  const isOil = said.has('oil') && !asked.length
  const shelf = records.shelf()
  if (!shelf.length) return { head: say(texts.empty) }
  const named = asked.length ? [] : shelf.filter((part) => isNamed(part, text))
  const parts = named.length
    ? named
    : shelf.filter(({ name }) =>
        isOil ? topicsIn(name).has('oil') && !partKindsIn(name).length : isOfKinds(name, asked),
      )
  if (!parts.length) return { head: say(texts.none) }
  const missing = records.missingParts().filter(({ id }) => parts.some((part) => part.id === id))
  const low = missing.length > 0 && say(texts.low, { parts: partList(missing, formatter) })
  const isOfSome = asked.length > 0 || named.length > 0 || isOil
  const some = say(texts.some, { parts: partDetails(parts, formatter) })
  if (said.has('shortage') || (said.has('pack') && !isOfSome))
    return isOfSome
      ? { head: low || some, facts: [low && some] }
      : { head: low || say(texts.enough) }
  const isForOthers =
    scope?.category === 'motorcycle' &&
    parts.every(({ motorcycleId }) => motorcycleId && motorcycleId !== id)
  if (asked.length && isForOthers)
    return {
      head: `${say(texts.notForThis)} ${some}`,
    }
  if (parts.length <= mostInline) return { head: some, facts: [low] }
  return {
    head: say(texts.all, { count: parts.length }),
    facts: [low],
    rows: [
      [texts.part, texts.units, texts.place].map((word) => say(word)),
      ...parts.map((part) => [
        plainly(partName(part)),
        String(part.quantity),
        plainly(part.location ?? '–'),
      ]),
    ],
  }
}

/** The work in which a kind of part is seen to, even where no part is noted. */
const workOn: Partial<Record<PartKind, MaintenanceType>> = {
  brakePads: 'BRAKE_SERVICE',
  brakeDisc: 'BRAKE_SERVICE',
  brakeLiquid: 'BRAKE_SERVICE',
  chain: 'CHAIN_ADJUSTMENT',
  sprocket: 'CHAIN_ADJUSTMENT',
  brakes: 'BRAKE_SERVICE',
  chainSlack: 'CHAIN_ADJUSTMENT',
  oilChange: 'OIL_CHANGE',
  oil: 'OIL_CHANGE',
}

/** The kinds of maintenance that a question names. */
export const jobsMeant = (said: ReadonlySet<Topic>) =>
  [...said].flatMap((topic) => workOn[topic] ?? [])

/** Whether a part is of one of these kinds; without any, every part is. */
export const isOfKinds = (name: string, kinds: PartKind[]) =>
  !kinds.length || namesKind(name, kinds)

/** Whether a part with this name can be at the end that a question names: "pads, front" are not at the rear. */
function isAtEnd(name: string, said: ReadonlySet<Topic>) {
  const of = topicsIn(name)
  const isOneEnd = (ends: ReadonlySet<Topic>) => ends.has('front') !== ends.has('rear')
  return !isOneEnd(said) || !isOneEnd(of) || said.has('front') === of.has('front')
}

type Fitting = { part: string; day: string; reason: string | null; work: Work }

/** When parts that a question names were fitted to a motorcycle, the latest first. */
export const fittingsOf = (
  records: RiderRecords,
  motorcycleId: string,
  text: string,
): Fitting[] => {
  const said = topicsIn(text)
  const kinds = partKindsIn(text)
  const jobs = records.maintenanceOf(motorcycleId)
  return records
    .partsUsed(motorcycleId)
    .filter(({ sparePart: { name } }) => isOfKinds(name, kinds) && isAtEnd(name, said))
    .map((use) => ({
      part: use.sparePart.name,
      day: use.usedAt,
      reason: use.reason,
      work: jobs.find(({ id }) => id === use.maintenanceRecordId) ?? workOf(use),
    }))
}

/** Maintenance that is meant for one of these kinds of parts, or whose description names it. */
export const workWith = (records: RiderRecords, motorcycleId: string, kinds: PartKind[]) =>
  records
    .maintenanceOf(motorcycleId)
    .filter(
      ({ type, description, notes }: MaintenanceRecord) =>
        kinds.some((kind) => workOn[kind] === type) ||
        namesKind(`${description ?? ''} ${notes ?? ''}`, kinds),
    )
