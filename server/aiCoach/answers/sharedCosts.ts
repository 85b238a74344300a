/** "How do we split the fuel and the pit box between three?" */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { inFigures, plannedAmounts } from '../questions/plannedAmounts'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { eventAsked, eventPaidFor } from './eventAsked'

/**
 * Works out what each person pays when several share the costs of riding. A message counts only if
 * it has a word for sharing, a word for costs and a number of people of at least two. If it names
 * amounts in one currency, these are added up and divided; otherwise the answer explains how to
 * settle up, and adds the entry price of the event in question if the records have one.
 */
const texts = {
  split: {
    en: 'Add up the bills and divide the sum by {count}: that is what each of you pays. Whoever has paid less gives the difference to those who paid more.',
    pl: 'Zsumuj rachunki i podziel przez {count}: tyle przypada na osobę. Kto wyłożył mniej, oddaje różnicę tym, którzy wyłożyli więcej.',
    de: 'Zähl die Rechnungen zusammen und teil die Summe durch {count}: So viel zahlt jeder. Wer weniger ausgelegt hat, gibt die Differenz denen, die mehr ausgelegt haben.',
    es: 'Suma las facturas y divide el total entre {count}: eso paga cada uno. Quien haya puesto menos da la diferencia a los que pusieron más.',
  },
  each: {
    en: '{sum} between {count} of you: {share} each.',
    pl: '{sum} na {count}: po {share} na osobę.',
    de: '{sum} durch {count}: {share} für jeden.',
    es: '{sum} entre {count}: {share} cada uno.',
  },
  entry: {
    en: 'Recorded is only the entry, {event}: {price}, or {share} each if you share that, too.',
    pl: 'Zapisano tylko wpisowe, {event}: {price}, czyli po {share} na osobę, jeśli je też dzielicie.',
    de: 'Eingetragen ist nur das Startgeld, {event}: {price}, also {share} für jeden, wenn ihr das auch teilt.',
    es: 'Solo está anotada la inscripción, {event}: {price}, o sea {share} cada uno si también la compartís.',
  },
  noBills: {
    en: 'No bills for fuel, the pit box or the journey are recorded.',
    pl: 'Rachunków za paliwo, boks i dojazd nie ma w zapisach.',
    de: 'Rechnungen für Sprit, Box und Anfahrt sind nicht eingetragen.',
    es: 'No hay facturas anotadas de gasolina, box ni viaje.',
  },
} satisfies Record<string, Texts>

/**
 * Words for sharing alone would also catch “share my setup”, so sharedCosts wants a match in the
 * bills below as well.
 */
const sharing = anyOf([
  'split|splitting|divid(e|ed|ing)|shar(e|ed|ing)|go halves|each (of us )?(pays?|owes?)|(do|does) (each|everyone|everybody) (of us )?(pay|owe)',
  '(auf|ver)?teil(en|t|e|st)|auf(zu)?teilen|umleg(en|t)|(zahlt|muss|schuldet) jeder|jeder (\\w+ )?(zahl\\w*|schuldet)',
  '(po|roz)?dziel(ic|imy|ic sie|i|my)|dzielimy|rozlicz\\w+|zrzuc\\w+|zrzutk\\w+|(kazdy|kazda) (\\w+ )?(placi|oddaje|doklada)',
  '(re|com)part(ir|imos|o|en)|repartimos|divid(ir|imos|o)|(paga|pone|toca|debe) (a )?cada uno|cada uno (\\w+ )?(paga|pone|debe)|a escote',
])
/**
 * “Box”, “van” or “gas” are everyday words in a rider's messages, so this list never decides alone
 * either.
 */
const bills = anyOf([
  'costs?|bills?|money|expenses|fuel|petrol|gas|(pit )?box|garage|hotel|van|eur|euros?|pounds|entry|food',
  '\\w*kosten|rechnung(en)?|geld|ausgaben|sprit|benzin|box|hotel|bus|eur|euro|startgeld|essen',
  'koszt\\w*|rachun\\w+|pieni\\w+|wydatk\\w+|paliw\\w+|benzyn\\w+|boks\\w*|hotel\\w*|bus\\w*|eur|euro|zl|zlotych|wpisow\\w+',
  'gastos?|costes?|costos?|facturas?|cuentas?|dinero|gasolina|nafta|box|hotel|furgo\\w*|eur|euros?|inscripcion',
])

/** "Between 3", "by three", "zu dritt", "3 ways", but not "in 3 laps". */
const amongSome =
  /\b(?:between|among|amongst|by|into|durch|unter|auf|zu|na|przez|miedzy|we|entre|por) (?:the |us |uns |nas |los |las |die |alle )*([2-9]|1\d)\b(?! ?(?:eur|euros?|laps?|days?|runden?|tage?|dni|okraz\w*|vueltas?|dias?|l|km|h)\b)/
/**
 * A figure right before a word for people, from 2 to 19: “4 friends” gives 4, while “1 rider” and
 * “20 riders” don't match.
 */
const several =
  /\b([2-9]|1\d) (?:ways?|of us|riders?|people|friends|mates|leute|fahrer|freunde|osob\w*|kolegow|kumpli|personas|pilotos|amigos)\b/
/**
 * Phrases that hold the number without a figure to read. They are tested on the plain message,
 * hence “zu funft” without its umlaut.
 */
const inWords: [RegExp, number][] = [
  [
    /\b(zu zweit|halbe halbe|fifty fifty|50 50|go halves|po polowie|we dwoje|we dwoch|a medias)\b/,
    2,
  ],
  [/\b(zu dritt|we trojke|we troje|we trzech)\b/, 3],
  [/\b(zu viert|we czworke|we czworo|we czterech)\b/, 4],
  [/\b(zu funft|w piatke|w piecioro)\b/, 5],
]

/**
 * The first source that knows the number wins: the planned amounts, then a figure beside people,
 * then one after “between” and the like, then the fixed phrases. Without a figure,
 * Number(undefined) is NaN, which is falsy, so || goes on to the phrases; if these fail too, the
 * result is undefined.
 */
function peopleIn(message: string) {
  const said = inFigures(message)
  const text = plain(message)
  return (
    plannedAmounts(message).people ??
    (Number((several.exec(said) ?? amongSome.exec(said))?.[1]) ||
      inWords.find(([words]) => words.test(text))?.[1])
  )
}

/**
 * Units whose first three letters are not the currency code. “Euros” needs no entry, since cutting
 * it to three letters gives EUR. The keys are in lower case because the unit is lowered before the
 * lookup.
 */
const currencies: Record<string, string> = { '€': 'EUR', zł: 'PLN', zl: 'PLN', '£': 'GBP' }
/**
 * The unit has to follow the figure. The lookarounds keep a match from starting inside a word or
 * number and from ending inside a longer word, so “20 europe” is no amount. matchAll throws
 * without the g flag.
 */
const amount =
  /(?<![\p{L}\d])(\d+(?:[.,]\d\d?)?) ?(€|eur(?:os?)?|zł|zl|pln|£|gbp|czk|chf|usd)(?!\p{L})/giu

/** The amounts that the message itself names, if all are in one currency. */
function sumIn(message: string) {
  // Number can't read a decimal comma, so “90,50 €” becomes 90.5 in EUR only after the
  // replacement.
  const all = [...message.matchAll(amount)].map(([, figure, unit = '']) => ({
    amount: Number(figure!.replace(',', '.')),
    currency: currencies[unit.toLowerCase()] ?? unit.slice(0, 3).toUpperCase(),
  }))
  // Amounts in different currencies can't be added without a rate: “60 eur and 30 euros” gives 90
  // EUR, “60 eur and 100 zł” gives undefined, as does a message without amounts.
  const [first] = all
  return first && all.every(({ currency }) => currency === first.currency)
    ? { amount: all.reduce((sum, one) => sum + one.amount, 0), currency: first.currency }
    : undefined
}

/**
 * 100 between three is 33.333…, told as 33.33.
 */
const inCents = (one: number) => Math.round(one * 100) / 100

/**
 * The scope comes as a function, so it is worked out only if the message itself gives no sum.
 */
export function sharedCosts(
  records: RiderRecords,
  formatter: Formatter,
  { message, scopeNow }: { message: string; scopeNow: () => Scope },
): Answer | undefined {
  const text = plain(message)
  const count = sharing.test(text) && bills.test(text) ? peopleIn(message) : undefined
  if (!count || count < 2) return undefined
  const { say, money } = formatter
  const sum = sumIn(message)
  if (sum)
    return {
      head: say(texts.each, {
        sum: money(sum.amount, sum.currency),
        share: money(inCents(sum.amount / count), sum.currency),
        count,
      }),
      isGeneral: true,
    }
  // The event is looked up only for a scope of an event or session, and only if the events may be
  // seen. No event, or one with no price or a price of zero, leads to the text that no bills are
  // recorded.
  const scope = scopeNow()
  const isOfEvent = scope.category === 'event' || scope.category === 'session'
  const event = isOfEvent && records.sees('events') ? eventAsked(records, scope) : undefined
  return {
    head: say(texts.split, { count }),
    facts: [
      event?.price
        ? say(texts.entry, {
            event: eventPaidFor(event, formatter),
            price: money(event.price),
            share: money(inCents(event.price / count)),
          })
        : say(texts.noBills),
    ],
    isOfAll: true,
  }
}
