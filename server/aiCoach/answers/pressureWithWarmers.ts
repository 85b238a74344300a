/** "How much air goes in when it comes out of the warmers?": which of the two pressures counts then. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { isRainTire } from '../../tires/isRainTire'
import type { Answer } from '../answer'
import { capitalized, type Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { clausesOf, startsAsking } from '../questions/parsedQuestion'
import { topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import type { CoachQuestion } from './answerParts'
import { figureTexts } from './figureTexts'
import { onWarmers } from './tireCare'
import { tireName } from './tireRecords'
import { pressureAims } from './tirePressures'

/**
 * Tells how much air goes in with tire warmers or without them. stateAsked reads from the message
 * whether the tire is set warm or cold, or that the question is another one. tiresMeant then finds
 * the tires, and pressureAims supplies a cold and a hot pressure for them. The state is also the
 * key of the text, so "warm" leads with the hot value and "cold" with the cold one. Without
 * figures of the rider's own, the same state picks a general rule instead.
 */
const texts = {
  warm: {
    en: '{hot}, or just under it: set it while the tire is warm, straight out of the warmers. The cold value ({cold}) doesn’t count then.',
    pl: '{hot} albo tuż poniżej: ustaw je na ciepłej oponie, zaraz po zdjęciu koców. Wartość na zimno ({cold}) wtedy się nie liczy.',
    de: '{hot} oder knapp darunter: Stell ihn am warmen Reifen ein, gleich wenn die Wärmer runter sind. Der kalte Wert ({cold}) gilt dann nicht.',
    es: '{hot} o justo por debajo: ajústala con el neumático caliente, nada más quitar los calentadores. El valor en frío ({cold}) no cuenta entonces.',
  },
  cold: {
    en: '{cold}, set cold. Ride the first two or three laps gently, measure as soon as you come in and correct it to {hot} hot.',
    pl: '{cold}, ustawione na zimno. Pierwsze dwa, trzy okrążenia jedź spokojnie, zmierz zaraz po zjeździe i skoryguj do {hot} na gorąco.',
    de: '{cold}, kalt eingestellt. Fahr die ersten zwei, drei Runden ruhig, miss gleich beim Reinkommen und korrigiere auf {hot} heiß.',
    es: '{cold}, ajustada en frío. Haz con calma las dos o tres primeras vueltas, mide nada más entrar y corrígela a {hot} en caliente.',
  },
  anyWarm: {
    en: 'Straight out of the warmers, set the hot pressure that the maker gives, or just under it, and never the cold one.',
    pl: 'Zaraz po zdjęciu koców ustaw ciśnienie, które producent podaje na gorąco, albo tuż poniżej, a nigdy to na zimno.',
    de: 'Gleich nach den Wärmern stellst du den heißen Druck des Herstellers ein oder knapp darunter, nie den kalten.',
    es: 'Nada más quitar los calentadores, pon la presión en caliente que indica el fabricante o justo por debajo, nunca la de frío.',
  },
  anyCold: {
    en: 'Without warmers, set the cold pressure that the maker gives. Ride the first two or three laps gently, measure as soon as you come in and correct it to the hot one.',
    pl: 'Bez koców ustaw ciśnienie, które producent podaje na zimno. Pierwsze dwa, trzy okrążenia jedź spokojnie, zmierz zaraz po zjeździe i skoryguj do wartości na gorąco.',
    de: 'Ohne Wärmer stellst du den kalten Druck des Herstellers ein. Fahr die ersten zwei, drei Runden ruhig, miss gleich beim Reinkommen und korrigiere auf den heißen.',
    es: 'Sin calentadores, pon la presión en frío que indica el fabricante. Haz con calma las dos o tres primeras vueltas, mide nada más entrar y corrígela a la de caliente.',
  },
  fastest: {
    en: '{tire}: {cold} cold, {hot} hot in your quickest sessions',
    pl: '{tire}: {cold} na zimno, {hot} na gorąco w Twoich najszybszych sesjach',
    de: '{tire}: {cold} kalt, {hot} heiß in deinen schnellsten Sessions',
    es: '{tire}: {cold} en frío, {hot} en caliente en tus sesiones más rápidas',
  },
} satisfies Record<string, Texts>

/**
 * Asks for pressure without needing its name, as in "how much air" or "how many bar".
 */
const ofAir = anyOf([
  'how much air|air pressure|psi|bar',
  'wie ?viel (luft|bar|druck)|luftdruck|bar',
  'ile (powietrza|bar\\w*|cisnieni\\w*)|bar(ow|y)?',
  'cuant[oa] (aire|presion)|bar(es)?',
])
/**
 * Warmers that are broken, forgotten or at home count as none, so such a message gets the cold
 * pressure.
 */
const without = anyOf([
  'without|no|haven t|havent|don t|dont|not|broken|dead|bust(ed)?|forgot\\w*|at home',
  'ohne|kein\\w*|nicht|nix|kaputt|defekt|vergessen|daheim|zu ?hause',
  'bez|nie|zepsut\\w*|zapomnial\\w*|w domu|padly',
  'sin|no|rot[oa]s?|estropead\\w*|olvid\\w*|en casa',
])
/** "Is it worth it?", "how hot?" and "how much did it have?" ask for something else. */
const ofOther = anyOf([
  'worth|how (hot|long)|degrees|did|had|was|rise[sn]?|gain',
  'lohn\\w*|wie (heiss|lange?|warm)|grad|hatte|steigt',
  'warto|jak (dlugo|goraco)|stopni\\w*|mial[ea]m|jechal[ea]m|bylo|rosnie',
  'vale la pena|merece|(cuanto|que) tiempo|grados|llevaba|tenia|puse|sube',
])

const asksOfPressure = (text: string) => topicsIn(text).has('pressure') || ofAir.test(plain(text))

/** Whether a message asks how much air goes in with warmers, or without; undefined if it asks for neither, or for more. */
function stateAsked(text: string): 'warm' | 'cold' | undefined {
  const said = plain(text)
  // Both pressure and warmers have to be mentioned. A digit turns the message away too, as a rider
  // who names a value or a temperature wants more than the general choice between hot and cold.
  if (!asksOfPressure(text) || !onWarmers.test(said) || ofOther.test(said) || /\d/.test(said))
    return undefined
  // A second question in the same message, about neither pressure nor warmers, would go
  // unanswered, so the whole message is left to others.
  const isOfMore = clausesOf(text).some(
    (one) => startsAsking(one) && !asksOfPressure(one) && !onWarmers.test(plain(one)),
  )
  // Warm is what remains: any mention of warmers without a word of their absence is taken as using
  // them.
  return isOfMore ? undefined : without.test(said) ? 'cold' : 'warm'
}

/** The tire of the page, or those of the last dry ride, at the end that a message names. */
function tiresMeant(records: RiderRecords, { category, id, text }: CoachQuestion) {
  // On the page of a tire, that tire is meant, whatever end the message names.
  if (category === 'tire') return records.tires().filter((one) => one.id === id)
  const rides = records.sees('sessions') ? records.rides() : []
  // Takes the first match, so it depends on the rides coming latest first. Wet rides are passed
  // over, as are those without any tire noted.
  const last = rides.find((ride) => !ride.isWet && (ride.frontTireId ?? ride.rearTireId))
  const said = topicsIn(text)
  // Without a ride both ids are undefined and no tire matches. Naming one end keeps that one,
  // naming both or neither keeps the pair. Sorting by orientation puts "Front" before "Rear", the
  // order in which they are then told.
  return records
    .tires()
    .filter((one) => one.id === last?.frontTireId || one.id === last?.rearTireId)
    .filter(
      ({ orientation }) =>
        said.has('front') === said.has('rear') || said.has('front') === (orientation === 'Front'),
    )
    .toSorted((one, other) => (one.orientation ?? '').localeCompare(other.orientation ?? ''))
}

/** Undefined if a message doesn't ask for it, and for a rain tire, which needs no warmers. */
export function pressureWithWarmers(
  records: RiderRecords,
  { say, pressure, list }: Formatter,
  asked: CoachQuestion,
): Answer | undefined {
  const state = stateAsked(asked.text)
  // Records are looked at only once the question is recognised and tires may be seen.
  const tires = state && records.sees('tires') ? tiresMeant(records, asked) : []
  // A single rain tire among those meant is enough to give no answer.
  if (!state || tires.some(isRainTire)) return undefined
  // Tires without pressures to aim for drop out, so one end may be told alone. Without access to
  // sessions none remain and the general rule below applies.
  const known = tires.flatMap((tire) => {
    const aims = records.sees('sessions') ? pressureAims(records, tire) : undefined
    const wheel = tire.orientation === 'Front' ? figureTexts.front : figureTexts.rear
    // On the page of a tire its wheel is clear. Elsewhere each value carries the name of its end,
    // since two may stand side by side.
    const end = asked.category === 'tire' ? '' : `${say(wheel)} `
    return aims
      ? {
          cold: `${end}${pressure(aims.cold)}`,
          hot: `${end}${pressure(aims.hot)}`,
          fact: say(texts.fastest, {
            tire: tireName(tire),
            cold: pressure(aims.cold),
            hot: pressure(aims.hot),
          }),
        }
      : []
  })
  // Reached with no tire found as well as with no figures for it; the answer is marked as general
  // because it holds for any rider.
  if (!known.length)
    return { head: say(state === 'warm' ? texts.anyWarm : texts.anyCold), isGeneral: true }
  // Both lists come from the same array, so the ends stand in the same order in each.
  const [cold, hot] = [list(known.map((one) => one.cold)), list(known.map((one) => one.hot))]
  return {
    head: capitalized(say(texts[state], { cold, hot })),
    facts: known.map(({ fact }) => fact),
  }
}
