/** What an event cost together with the work on the motorcycles during its days. */

import type { Event } from '@/contract/events'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import { calendarTexts } from './calendarTexts'
import { costsOfWork } from './costGroups'
import { type Cost, sumText } from './costs'
import { dayOf, eventPaidFor, isOnDays, ofEvent } from './eventAsked'
import { daysOfEvent } from './eventFigures'
import type { Formatter } from '../formatter'
import { garageTexts } from './garageTexts'
import type { RiderRecords } from '../riderRecords'
import { isForTeam } from './rides'
import { sumOf } from './rideSums'

/**
 * The keys stay known to the compiler because of `satisfies`, so a misspelt `texts.…` fails to
 * build, while each value is still checked as Texts. The two "so far" sentences need `begun` and
 * `days` besides the values that the plain ones take.
 */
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
  dearest: {
    en: '{event}, the dearest first. {items}.',
    pl: '{event}, od najdroższego. {items}.',
    de: '{event}, das Teuerste zuerst. {items}.',
    es: '{event}, lo más caro primero. {items}.',
  },
  onlyCost: {
    en: '{event}: only one cost is recorded. {items}.',
    pl: '{event}: zapisano tylko jeden koszt. {items}.',
    de: '{event}: Nur eine Ausgabe ist eingetragen. {items}.',
    es: '{event}: solo hay un gasto anotado. {items}.',
  },
  perLap: {
    en: '{event}: {amount} a lap, as the entry was {price} and you rode {laps:lap}.',
    pl: '{event}: {amount} za okrążenie: wpisowe {price}, przejechane {laps:lap}.',
    de: '{event}: {amount} pro Runde, bei {price} Startgeld und {laps:lap}.',
    es: '{event}: {amount} por vuelta, con {price} de inscripción y {laps:lap}.',
  },
  perKm: {
    en: '{event}: {amount} per km, as the entry was {price} and you rode {distance}.',
    pl: '{event}: {amount} za km: wpisowe {price}, przejechane {distance}.',
    de: '{event}: {amount} pro km, bei {price} Startgeld und {distance}.',
    es: '{event}: {amount} por km, con {price} de inscripción y {distance}.',
  },
  perKmSoFar: {
    en: '{event}: {amount} per km so far: {price} of the entry for {begun} of {days:day}, and {distance}.',
    pl: '{event}: dotychczas {amount} za km: {price} wpisowego (dni: {begun} z {days}) i {distance}.',
    de: '{event}: bisher {amount} pro km: {price} vom Startgeld (Tage: {begun} von {days}) und {distance}.',
    es: '{event}: {amount} por km hasta ahora: {price} de la inscripción (días: {begun} de {days}) y {distance}.',
  },
  perLapSoFar: {
    en: '{event}: {amount} a lap so far: {price} of the entry for {begun} of {days:day}, and {laps:lap}.',
    pl: '{event}: dotychczas {amount} za okrążenie: {price} wpisowego (dni: {begun} z {days}) i {laps:lap}.',
    de: '{event}: bisher {amount} pro Runde: {price} vom Startgeld (Tage: {begun} von {days}) und {laps:lap}.',
    es: '{event}: {amount} por vuelta hasta ahora: {price} de la inscripción (días: {begun} de {days}) y {laps:lap}.',
  },
  withoutTeam: {
    en: 'Not counted: {laps:lap} for your team ({distance}).',
    pl: 'Nie wliczono: {laps:lap} dla Twojego zespołu ({distance}).',
    de: 'Nicht mitgezählt: {laps:lap} für dein Team ({distance}).',
    es: 'Sin contar: {laps:lap} para tu equipo ({distance}).',
  },
} satisfies Record<string, Texts>

/** What else a track day costs, but no record holds. */
export const besideCosts: Texts = {
  en: 'Not recorded: travel, places to stay, fuel, food and which tires were bought for it',
  pl: 'Nie zapisano: dojazdu, noclegów, paliwa, jedzenia i opon kupionych na ten wyjazd',
  de: 'Nicht eingetragen: Anfahrt, Übernachtungen, Sprit, Essen und welche Reifen dafür gekauft wurden',
  es: 'Sin anotar: viaje, alojamiento, gasolina, comida y qué neumáticos se compraron para ello',
}

/** The entry to an event, and the parts and the labour of its days. */
export function costsOfEvent(
  records: RiderRecords,
  { startDate, endDate, price }: Event<string>,
  currency: string,
) {
  // Both ends are cut to bare days and both are included. An event without an end day gets its
  // start day twice: a start of 2026-12-24 and a null end give from and to of 2026-12-24.
  const past = { from: dayOf(startDate), to: dayOf(endDate ?? startDate) }
  // Null means that no price was entered and leaves the list empty, while a price of 0 still makes
  // an entry of zero. Callers rely on this to tell "not recorded" from "free".
  const entry: Cost[] = price === null ? [] : [{ amount: price, currency }]
  // Where maintenance may not be seen, the work counts as empty instead of failing. The entry is
  // still returned, and costOfDays then gives undefined, as if no work had been done.
  const { parts, labour } = records.sees('maintenance')
    ? costsOfWork(records, { scope: { past }, currency })
    : { parts: [], labour: [] }
  return { entry, parts, labour, all: [...entry, ...parts, ...labour] }
}

/** Undefined if nothing but the event itself cost money on its days. */
export function costOfDays(
  records: RiderRecords,
  formatter: Formatter,
  event: Event<string>,
): Answer | undefined {
  const { say, units } = formatter
  const { entry, parts, labour, all } = costsOfEvent(records, event, units.displayCurrency)
  if (!parts.length && !labour.length) return undefined
  // A missing price is said outright, because the total in the head would otherwise seem to
  // include the entry. Parts and labour without costs become false and are dropped when the items
  // are joined.
  const items = [
    entry.length ? say(texts.entry, { amount: sumText(entry, formatter) }) : say(texts.noEntry),
    parts.length > 0 && say(garageTexts.parts, { amount: sumText(parts, formatter) }),
    labour.length > 0 && say(garageTexts.work, { amount: sumText(labour, formatter) }),
  ]
  return {
    head: say(texts.whole, {
      event: eventPaidFor(event, formatter),
      amount: sumText(all, formatter),
      items: items.filter(Boolean).join('; '),
    }),
    facts: [say(besideCosts)],
  }
}

/** "What did I spend most on that day?" */
export const dearestOfEvent = ofEvent((records, formatter, event) => {
  const { say, units } = formatter
  const { entry, parts, labour } = costsOfEvent(records, event, units.displayCurrency)
  // Serves to rank the groups and to drop those that come to nothing. The amounts that the rider
  // reads are made by sumText.
  const amountOf = (costs: Cost[]) => costs.reduce((sum, { amount }) => sum + amount, 0)
  const groups: [Texts, Cost[]][] = [
    [texts.entry, entry],
    [garageTexts.parts, parts],
    [garageTexts.work, labour],
  ]
  // A free entry and one that was never recorded both fall out here, since neither is above zero.
  // With an entry of 150, parts of 220 and no labour, the order is parts, then entry. Equal sums
  // keep the order of `groups`, because the sort is stable.
  const ranked = groups
    .filter(([, costs]) => amountOf(costs) > 0)
    .toSorted(([, one], [, other]) => amountOf(other) - amountOf(one))
  const name = eventPaidFor(event, formatter)
  if (!ranked.length) return { head: say(calendarTexts.noFee, { event: name }) }
  const items = ranked.map(([text, costs]) => say(text, { amount: sumText(costs, formatter) }))
  // With a single group left there is nothing to rank, so the sentence says that just one cost is
  // recorded instead of promising "the dearest first".
  return {
    head: say(ranked.length > 1 ? texts.dearest : texts.onlyCost, {
      event: name,
      items: items.join('; '),
    }),
    facts: [say(besideCosts)],
  }
})

/** What the entry of an event comes to for each lap or kilometre that was ridden. */
export function eventPerRidden(
  records: RiderRecords,
  formatter: Formatter,
  event: Event<string>,
  rate: 'lap' | 'km',
): string {
  const { say, money } = formatter
  const name = eventPaidFor(event, formatter)
  const rides = records.rides().filter(({ eventId }) => eventId === event.id)
  const { laps, metres, distance } = sumOf(rides, formatter)
  // Both checks have to come before the division. Without a price there is no rate at all, and
  // without laps the answer falls back to the bare entry fee.
  if (event.price === null) return say(calendarTexts.noFee, { event: name })
  if (!laps) return say(calendarTexts.fee, { event: name, price: money(event.price) })
  // the days still to come are paid for, but no laps were ridden on them
  const days = daysOfEvent(event)
  // Counts the days from the start up to today, but never more than the event has. Long after the
  // event `begun` therefore equals `days`, and the whole price is shared out.
  const begun = Math.min(
    days,
    daysOfEvent({ startDate: dayOf(event.startDate), endDate: records.today }),
  )
  // The part of the price that belongs to the days begun: 300 for 3 days, with 2 of them begun,
  // gives 200.
  const share = (event.price * begun) / days
  // The divisor is laps as they are, or metres turned into kilometres: 160000 metres count as 160,
  // so a share of 200 comes to 1.25 per km.
  const count = rate === 'lap' ? laps : metres / 1000
  // Amounts are rounded to two decimals. The rate is worked out from the unrounded share, so that
  // rounding happens once: 200 over 45 laps is 4.444… and is told as 4.44. `price` is the share
  // and not the full fee, which is what the "so far" sentences speak of; once all days have begun
  // the two are the same.
  const known = {
    event: name,
    amount: money(Math.round((100 * share) / count) / 100),
    price: money(Math.round(100 * share) / 100),
    laps,
    distance,
  }
  const perRidden = rate === 'lap' ? texts.perLap : texts.perKm
  const soFar = rate === 'lap' ? texts.perLapSoFar : texts.perKmSoFar
  // The values for "so far" are added just while days are still to come, as the plain sentences
  // have no place for them.
  return begun < days ? say(soFar, { ...known, begun, days }) : say(perRidden, known)
}

/**
 * Makes the answer for one rate. The event comes from ofEvent, so a question that means no event,
 * or a rider whose events may not be seen, is dealt with before this code runs.
 */
const eventPer = (rate: 'lap' | 'km') =>
  ofEvent((records, formatter, event) => {
    const told = eventPerRidden(records, formatter, event, rate)
    // Without a price or a ride of this event, `told` is no rate but a sentence about the fee.
    // Remarks on what a rate leaves out would make no sense after it, so it is returned alone.
    const isRate = event.price !== null && records.rides().some((ride) => ride.eventId === event.id)
    if (!isRate) return { head: told }
    // Rides for the team are matched by track and day, not by eventId. Passing one day as both
    // ends makes isOnDays accept any day of the event: for one from the 24th to the 26th, a ride
    // on the 25th fits.
    const forTeam = records
      .rides()
      .filter((ride) => isForTeam(ride) && ride.trackId === event.trackId)
      .filter(({ day }) => isOnDays(event, { from: day, to: day }))
    const others = sumOf(forTeam, formatter)
    const notCounted = others.laps > 0 && formatter.say(texts.withoutTeam, others)
    // The parts are joined into one text, so besideCosts gets its full stop here; its own wording
    // has none because it also stands alone as a fact.
    return { head: [told, notCounted, `${formatter.say(besideCosts)}.`].filter(Boolean).join(' ') }
  })

export const eventPerLap = eventPer('lap')
export const eventPerKm = eventPer('km')
