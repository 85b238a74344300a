/** What an event cost together with the work on the motorcycles during its days. */

import type { Event } from '@/contract/events'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import { costsOfWork } from './costGroups'
import { sumText } from './costs'
import { dayOf } from './eventAsked'
import type { Formatter } from '../formatter'
import { garageTexts } from './garageTexts'
import { eventText } from './recordNames'
import type { RiderRecords } from '../riderRecords'

const texts = {
  whole: {
    en: '{event}: {amount} with the work and the parts of those days. {items}.',
    pl: '{event}: {amount} razem z pracami i częściami z tych dni. {items}.',
    de: '{event}: {amount} samt Arbeit und Teilen dieser Tage. {items}.',
    es: '{event}: {amount} con el trabajo y las piezas de esos días. {items}.',
  },
  entry: {
    en: 'Entry: {amount}',
    pl: 'Wpisowe: {amount}',
    de: 'Startgeld: {amount}',
    es: 'Inscripción: {amount}',
  },
  noEntry: {
    en: 'Entry: not recorded',
    pl: 'Wpisowe: nie zapisano',
    de: 'Startgeld: nicht eingetragen',
    es: 'Inscripción: sin anotar',
  },
  missing: {
    en: 'Not recorded: travel, fuel, food and which tires were bought for it',
    pl: 'Nie zapisano: dojazdu, paliwa, jedzenia i opon kupionych na ten wyjazd',
    de: 'Nicht eingetragen: Anfahrt, Sprit, Essen und welche Reifen dafür gekauft wurden',
    es: 'Sin anotar: viaje, gasolina, comida y qué neumáticos se compraron para ello',
  },
} satisfies Record<string, Texts>

/** Undefined if nothing but the event itself cost money on its days. */
export function costOfDays(
  records: RiderRecords,
  formatter: Formatter,
  event: Event<string>,
): Answer | undefined {
  const { say, units } = formatter
  if (!records.sees('maintenance')) return undefined
  const past = { from: dayOf(event.startDate), to: dayOf(event.endDate ?? event.startDate) }
  const currency = units.displayCurrency
  const { parts, labour } = costsOfWork(records, { scope: { past }, currency })
  if (!parts.length && !labour.length) return undefined
  const entry = { amount: event.price ?? 0, currency }
  const items = [
    event.price === null
      ? say(texts.noEntry)
      : say(texts.entry, { amount: sumText([entry], formatter) }),
    parts.length > 0 && say(garageTexts.parts, { amount: sumText(parts, formatter) }),
    labour.length > 0 && say(garageTexts.work, { amount: sumText(labour, formatter) }),
  ]
  return {
    head: say(texts.whole, {
      event: eventText(event, formatter),
      amount: sumText([entry, ...parts, ...labour], formatter),
      items: items.filter(Boolean).join('; '),
    }),
    facts: [say(texts.missing)],
  }
}
