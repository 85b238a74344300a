/** How much fuel to take along, and how much a rider burns: his packing list and the races of his team may tell. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { burning } from './answers/bikeFigures/makersFigures'
import type { Formatter } from './formatter'
import { anyOf } from './questions/askingHow'
import { clausesOf, startsAsking } from './questions/parsedQuestion'
import type { RiderRecords } from './riderRecords'

const texts = {
  listed: {
    en: 'On your packing list: “{item}”.',
    pl: 'Na Twojej liście do spakowania: „{item}”.',
    de: 'Auf deiner Packliste: „{item}“.',
    es: 'En tu lista de equipaje: «{item}».',
  },
  notListed: {
    en: 'How much fuel you need for a day is not recorded.',
    pl: 'Nie zapisano, ile paliwa potrzebujesz na dzień.',
    de: 'Wie viel Sprit du für einen Tag brauchst, ist nicht eingetragen.',
    es: 'No está anotado cuánta gasolina necesitas para un día.',
  },
  planned: {
    en: 'The races of your team are planned with {litres} l/100 km for you.',
    pl: 'Wyścigi Twojego zespołu są zaplanowane z Twoim zużyciem {litres} l/100 km.',
    de: 'Die Rennen deines Teams sind für dich mit {litres} l/100 km geplant.',
    es: 'Las carreras de tu equipo están planificadas con {litres} l/100 km para ti.',
  },
  notMeasured: {
    en: 'No consumption of the motorcycle itself is recorded.',
    pl: 'Zużycia samego motocykla nie zapisano.',
    de: 'Ein Verbrauch des Motorrads selbst ist nicht eingetragen.',
    es: 'El consumo de la moto en sí no está anotado.',
  },
} satisfies Record<string, Texts>

const amount = anyOf([
  'how (many|much) (\\w+ ){0,3}(jerry ?cans?|canisters?|fuel|petrol|gas)',
  'wie ?viele?n? (\\w+ ){0,3}(\\w*kanister\\w*|sprit|benzin)',
  'ile (\\w+ ){0,3}(kanist\\w+|paliwa|benzyny|wachy)',
  'cuant[oa]s? (\\w+ ){0,3}(bidon\\w*|garrafas?|nafta|gasolina|gasofa|combustible|bencina)',
])
const taking = anyOf([
  'take|bring|pack|load|need|carry|enough|(full|whole|track) ?day|weekend',
  'mit|mitnehm\\w*|einpack\\w*|einlad\\w*|brauch\\w*|tag|wochenende|reich\\w*',
  'brac|wziac|zabrac|biore|zabieram|potrzeb\\w*|dzien|weekend|starczy|spakowac',
  'llev\\w+|carg\\w+|necesit\\w+|dia|finde|falta|meto',
])
/** Money, what was used, and the stints of a race have their own answers. */
const otherwise = anyOf([
  'cost\\w*|pa(y|id)|spen[dt]|price|did|tank|stints?|oil|water',
  'kost\\w*|gekostet|(aus)?gegeben|(be)?zahl\\w*|hab|habe|stints?|ol|oel|wasser',
  'koszt\\w*|wydal\\w*|zaplac\\w*|baku?|oleju|wody|zmian\\w*',
  'cuesta\\w*|costo|gaste|pag\\w+|deposito|relevos?|aceite|agua',
])

const asksAmount = (text: string) => amount.test(text) && taking.test(text) && !otherwise.test(text)

const fuel =
  /\b(fuel|petrol|gas|benzin|sprit|kraftstoff|paliw\w*|benzyn\w*|gasolina|nafta|combustible)\b/

/** What the races of the team reckon with, the latest first. */
const plannedLitres = (records: RiderRecords) =>
  records
    .raceSheets()
    .toReversed()
    .flatMap(({ entries }) => entries)
    .find(({ riderId, litresPer100Km }) => riderId === records.owner.id && litresPer100Km)
    ?.litresPer100Km

export function fuelAsked(
  records: RiderRecords,
  { say, tag }: Formatter,
  { category, text }: CoachQuestion,
): Answer | undefined {
  const clauses = clausesOf(text).filter(startsAsking).map(plain)
  const asked = clauses.length ? clauses : [plain(text)]
  const isOfAmount = asksAmount(plain(text))
  const isOfBike = category === 'motorcycle'
  const isOnlyFuel = asked.every((one) => amount.test(one) || (isOfBike && burning.test(one)))
  if (!isOnlyFuel || !(isOfAmount || isOfBike) || !records.sees('checklists')) return undefined
  const litres = plannedLitres(records)
  const planned = litres && say(texts.planned, { litres: litres.toLocaleString(tag) })
  if (!isOfAmount)
    return planned && burning.test(plain(text))
      ? { head: `${planned} ${say(texts.notMeasured)}` }
      : undefined
  const item = records
    .usualChecklist()
    .find(({ name }) => fuel.test(plain(name)) && /\d/.test(name))?.name
  const listed = item ? say(texts.listed, { item }) : say(texts.notListed)
  return { head: [listed, planned].filter(Boolean).join(' ') }
}
