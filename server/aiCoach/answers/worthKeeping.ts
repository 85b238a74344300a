/** "Is the second bike worth it, or should I sell it?": how much it was ridden this year, and what that speaks for. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { namesOf } from '../questions/namedRecords'
import type { RiderRecords } from '../riderRecords'
import { bikesIn } from '../twoBikes'
import type { CoachQuestion } from './answerParts'
import { costsOfWork } from './costGroups'
import { sumText } from './costs'
import { bikeName } from './recordNames'
import { daysOf } from './sessionFigures'

/**
 * The first three are verdicts, of which worthKeeping picks one by the days ridden; the rest are
 * facts beside it. The idle text has no place for the days, as it stands for none.
 */
const texts = {
  idle: {
    en: '{bike}: no ride in {year} is recorded. That speaks for selling, unless you keep it as a spare or have days planned on it. The decision is yours.',
    pl: '{bike}: w {year} nie zapisano żadnej jazdy. To przemawia za sprzedażą, chyba że ma być zapasowy albo masz na nim zaplanowane dni. Decyzja należy do Ciebie.',
    de: '{bike}: {year} ist keine Fahrt eingetragen. Das spricht fürs Verkaufen, außer du behältst sie als Reserve oder hast Tage damit geplant. Entscheiden musst du.',
    es: '{bike}: en {year} no hay ninguna salida anotada. Eso habla a favor de venderla, salvo que la guardes de reserva o tengas días previstos con ella. La decisión es tuya.',
  },
  seldom: {
    en: '{bike}: {days:day} ridden in {year}. For so few, renting one may come cheaper; if you enjoy those days, that is reason enough to keep it. The decision is yours.',
    pl: '{bike}: {days:day} jazdy w {year}. Przy tak małej liczbie wynajem może wyjść taniej; jeśli te dni cieszą, to wystarczający powód, żeby go zatrzymać. Decyzja należy do Ciebie.',
    de: '{bike}: {days:day} gefahren in {year}. Für so wenige kann Mieten günstiger sein; wenn dir diese Tage Freude machen, ist das Grund genug, sie zu behalten. Entscheiden musst du.',
    es: '{bike}: {days:day} de rodaje en {year}. Para tan pocos, alquilar puede salir más barato; si disfrutas esos días, es razón suficiente para quedártela. La decisión es tuya.',
  },
  often: {
    en: '{bike}: {days:day} ridden in {year}. You do use it, which speaks for keeping it. The decision is yours.',
    pl: '{bike}: {days:day} jazdy w {year}. Jest w użyciu, a to przemawia za tym, żeby go zatrzymać. Decyzja należy do Ciebie.',
    de: '{bike}: {days:day} gefahren in {year}. Du nutzt sie, das spricht fürs Behalten. Entscheiden musst du.',
    es: '{bike}: {days:day} de rodaje en {year}. La usas, y eso habla a favor de quedártela. La decisión es tuya.',
  },
  costs: {
    en: '{bike}, service and parts in {year}: {amount}',
    pl: '{bike}, serwis i części w {year}: {amount}',
    de: '{bike}, Wartung und Teile {year}: {amount}',
    es: '{bike}, mantenimiento y piezas en {year}: {amount}',
  },
  noCosts: {
    en: '{bike}: no costs are recorded for {year}; insurance and storage come on top',
    pl: '{bike}: w {year} nie zapisano kosztów; dochodzą ubezpieczenie i garaż',
    de: '{bike}: Für {year} sind keine Kosten eingetragen; Versicherung und Stellplatz kommen dazu',
    es: '{bike}: no hay gastos anotados en {year}; el seguro y el garaje van aparte',
  },
  other: {
    en: '{bike}: {days:day} in {year}',
    pl: '{bike}: {days:day} w {year}',
    de: '{bike}: {days:day} in {year}',
    es: '{bike}: {days:day} en {year}',
  },
} satisfies Record<string, Texts>

/** Up to here a year, a motorcycle of one's own mostly stands. */
const seldom = 5

/**
 * Enough by itself to make it a question of selling or keeping. The end anchor in "should i keep
 * the bike" matters: with more words behind it, as in "should i keep the bike on stands", that
 * branch does not match.
 */
const sellOrKeep = anyOf([
  '(should|shall|better|worth|or|i d|id) (\\w+ ){0,3}(sell|selling|flog|get rid of|part with)|worth (\\w+ )?keeping|sell (\\w+ )?or (\\w+ )?keep|(keep|hang on to) (it|her|this one|both|the \\w+) or (\\w+ )?(sell|not)|should i (\\w+ )?keep (it|her|both|the (\\w+ )?(bike|motorcycle))$|do i (\\w+ )?need (a second|two|2) \\w*bikes?',
  '(soll\\w*|oder|besser|lieber|lohnt\\w*) (\\w+ ){0,7}(verkauf\\w*|hergeb\\w*|weggeb\\w*|loswerden)|behalten oder|verkaufen oder (\\w+ )?behalten|lohnt\\w* (\\w+ ){0,6}(zu )?behalten|brauch\\w* ich (\\w+ ){0,2}(zwei|2|ein zweites) motor\\w*',
  '(czy|lepiej|warto|moze|oplaca) (\\w+ ){0,5}(sprzeda\\w*|pozby\\w*)|(warto|oplaca sie) (\\w+ )?(trzymac|zatrzymac|zostawic)( (go|ja|ten|drugi\\w*))?( \\w+)?$|sprzedac (\\w+ )?czy (\\w+ )?(zostaw|zatrzym)\\w*|(zostawic|zatrzymac) (\\w+ )?czy (\\w+ )?sprzedac|potrzebuje (dwoch|2|drugiego) (motocykl|moto)\\w*',
  '(deberia|debo|mejor|o|pena|conviene|compensa) (\\w+ ){0,4}(vend\\w*|deshac\\w*|conservarla|quedarmela|quedarme con (ella|la moto))|(la )?vendo o|necesito (dos|2|una segunda) motos?',
])
/**
 * Too broad to count alone, as many things can be worth it. It needs timesAYear or secondBike in
 * the same text: "is the second bike worth it" passes by the latter.
 */
const worth = anyOf([
  'worth|makes? sense|pays? off',
  'lohnt\\w*|rentier\\w*|rechnet sich|sinn',
  'warto|oplaca\\w*|sens',
  '(merece|vale) la pena|compensa|sentido|sale a cuenta',
])
/**
 * Used twice: it helps to recognise the question, and in bikeAsked it leads to the motorcycle with
 * the fewest days.
 */
const secondBike = anyOf([
  '(second|2nd|two|2) (\\w*bikes?|motorcycles?)',
  '(zweit\\w*|2|2te|zwei) (motorrad|motorrader|maschinen?|bikes?|mopp?eds?)|zweit(motorrad|maschine|bike|moped)',
  '(drug\\w+|dwa|2) (motocykl\\w*|moto\\w*|maszyn\\w*)',
  '(segunda|dos|2) (motos?|motocicletas?)',
])
/**
 * Looks for a unit of riding next to a year or season, as "days a year" in "is a bike worth it for
 * five days a year". The number itself is not read; the verdict comes from the recorded days.
 */
const timesAYear = anyOf([
  '(times|days|weekends|track ?days|rides|outings) (a|per|each|every) (year|season)',
  '(mal\\w*|tage?\\w*|wochenenden?|\\w*fahrten|ausfahrten) (\\w+ ){0,2}(im|pro|jedes|in der) (jahr|saison)',
  '(raz\\w*|dni|weekend\\w*|wyjazd\\w*) (w|na|do) (rok\\w*|sezon\\w*)|(w|na) (rok\\w*|sezon\\w*) (\\w+ )?(raz\\w*|dni)',
  '(veces|dias|findes|rodadas|salidas) (al|por|cada) (ano|temporada)',
])
/** Prices on a market, tires to keep, and what it is worth today have their own answers. */
const otherwise = anyOf([
  'how much|what (would|could|can|will|is|s)|price|tires?|tyres?|parts?|insur\\w*|oil|warmers?|setup|gym|train\\w*|take|bring\\w*|load',
  'wie ?viel|was (krieg|bekomm|ist|bringt)\\w*|preis|\\w*reifen|teile?|versicher\\w*|ol|\\w*warmer|setup|train\\w*|mit(zu)?nehm\\w*',
  'ile|za co|cen[aey]|opon\\w*|czesc\\w*|ubezpiecz\\w*|olej\\w*|koce|trening\\w*|trenow\\w*|(za)?brac|wziac',
  'cuanto|precio|neumaticos?|gomas?|piezas?|seguro|aceite|calentador\\w*|entren\\w*|llev\\w*',
])

/**
 * Days start with the year, so a prefix is enough: 2024-06-10 counts for 2024. The choice of
 * motorcycle, the verdict and the facts about the others all count through here, so their figures
 * agree.
 */
const riddenIn = (records: RiderRecords, bikeId: string, year: string) =>
  daysOf(
    records
      .rides()
      .filter(({ motorcycleId, day }) => motorcycleId === bikeId && day.startsWith(year)),
  ).length

/** The motorcycle that is named, the one ridden less for "the second bike", or that of the page. */
function bikeAsked(records: RiderRecords, { category, id, text }: CoachQuestion, year: string) {
  // Archived motorcycles are no candidates. If the text names one of them, the result is undefined
  // and does not fall back to the motorcycle of the page.
  const owned = records.motorcycles().filter(({ isArchived }) => !isArchived)
  const [named] = bikesIn(namesOf(records), text)
  if (named) return owned.find((bike) => bike.id === named)
  // With 12 days on one and 3 on the other, the one with 3 is meant. The sort is stable, so on a
  // tie the first in the records is taken. With a single motorcycle the question falls through to
  // the page.
  if (secondBike.test(plain(text)) && owned.length > 1)
    return owned.toSorted(
      (one, other) => riddenIn(records, one.id, year) - riddenIn(records, other.id, year),
    )[0]
  return category === 'motorcycle' ? owned.find((bike) => bike.id === id) : undefined
}

/**
 * Returns undefined when the question is not meant, the needed records are closed to view or no
 * motorcycle can be told, so a caller must be ready for no answer.
 */
export function worthKeeping(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion,
): Answer | undefined {
  // The patterns are written without capitals and accents, so they are tested on the plain text;
  // bikeAsked gets the question as it was typed and makes its own plain copy.
  const said = plain(question.text)
  const isAsked =
    sellOrKeep.test(said) || (worth.test(said) && (timesAYear.test(said) || secondBike.test(said)))
  if (!isAsked || otherwise.test(said)) return undefined
  // The verdict rests on ridden days, so without access to the sessions there would be no ground
  // for it. Maintenance is optional and is checked further down.
  if (!records.sees('motorcycles') || !records.sees('sessions')) return undefined
  const { say, units } = formatter
  // This is the calendar year of today, not the last twelve months: on 2025-02-10 only days since
  // January count, and a motorcycle ridden often in 2024 can still come out as idle.
  const year = records.today.slice(0, 4)
  const meant = bikeAsked(records, question, year)
  if (!meant) return undefined
  const days = riddenIn(records, meant.id, year)
  const known = { bike: bikeName(meant), days, year }
  // Spans the whole calendar year, so that the costs cover the same year as the days.
  const past = { from: `${year}-01-01`, to: `${year}-12-31` }
  const asked = { scope: { past }, bikeId: meant.id, currency: units.displayCurrency }
  // Undefined here and an empty list later mean different things. Without access to maintenance
  // the facts say nothing about costs; with access but no entries, they say that none are
  // recorded.
  const spent = records.sees('maintenance') ? costsOfWork(records, asked) : undefined
  const costs = spent && [...spent.parts, ...spent.labour]
  const others = records.motorcycles().filter((bike) => bike.id !== meant.id && !bike.isArchived)
  // The limit itself still counts as seldom: 6 days give the text for often, 5 or 1 the one for
  // seldom, and 0 is falsy and gives idle.
  return {
    head: say(days > seldom ? texts.often : days ? texts.seldom : texts.idle, known),
    facts: [
      costs &&
        (costs.length
          ? say(texts.costs, { ...known, amount: sumText(costs, formatter) })
          : say(texts.noCosts, known)),
      ...others.map((bike) =>
        say(texts.other, { bike: bikeName(bike), days: riddenIn(records, bike.id, year), year }),
      ),
    ],
  }
}
