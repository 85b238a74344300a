/** What the air means for a tire: "how much do I put in cold if it's warm out?", "8 degrees tomorrow, the soft or the medium?" */

import type { Tire } from '@/contract/tires'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { airNamed } from '../questions/airNamed'
import { anyOf } from '../questions/askingHow'
import { nuancesIn, topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import type { CoachQuestion } from './answerParts'
import { coldC, isCold } from './neverSoCold'
import { groupsOf } from './sessionFigures'
import { usageOf } from './tireAnswers'
import { ridesOn, tireName, tireOf } from './tireRecords'
import { pressureAfterChange } from './weatherChange'

/**
 * Answers what to do with a tire in warm or cold air, from the rider's own records. tireInAir
 * reads the question: one about filling in either warm or cool air goes to pressureInAir, which
 * quotes the pressures of earlier dry rides, and any other goes to softInCold, which names soft
 * tires the rider has. Both may return undefined when they have nothing to tell. They are not
 * chained: finding no pressure doesn't lead on to the compounds.
 */
const texts = {
  cold: {
    en: '{pressure} cold, as you had it at {air}.',
    pl: '{pressure} na zimno, tak było przy {air}.',
    de: '{pressure} kalt, wie du ihn bei {air} hattest.',
    es: '{pressure} en frío, como la llevaste a {air}.',
  },
  other: {
    en: 'At {air}: {pressure} cold',
    pl: 'Przy {air}: {pressure} na zimno',
    de: 'Bei {air}: {pressure} kalt',
    es: 'A {air}: {pressure} en frío',
  },
  soft: {
    en: 'The soft one: on a cold track it warms up sooner. You have {tires}.',
    pl: 'Miękka: na zimnym torze szybciej się nagrzewa. Masz: {tires}.',
    de: 'Der weiche: Auf kalter Strecke wird er eher warm. Du hast {tires}.',
    es: 'El blando: con la pista fría se calienta antes. Tienes {tires}.',
  },
} satisfies Record<string, Texts>

/**
 * Tested on plain text, so "it's" is expected as "its" or "it s" and the words carry no accents.
 * Up to two words may stand between, as in "it is really hot".
 */
const warm = anyOf([
  '(it|its|it s|weather) (\\w+ ){0,2}(hot|warm|boiling|scorching)|(hot|warm) (out|outside|day|weather)|heat',
  '(es|s|wenns|draussen) (\\w+ ){0,2}(heiss|warm)|hitze',
  '(jest|bedzie|gdy|jak|na dworze) (\\w+ )?(goraco|cieplo|upal)|upal\\w*',
  '(hace|haga|con) (\\w+ )?calor|calor',
])
const cool = anyOf([
  '(it|its|it s|weather) (\\w+ ){0,2}(cold|cool|chilly|fresh)|(cold|cool|chilly) (out|outside|day|weather)',
  '(es|s|wenns|draussen) (\\w+ ){0,2}(kalt|kuhl|frisch)',
  '(jest|bedzie|gdy|jak|na dworze) (\\w+ )?(zimno|chlodno)',
  '(hace|haga|esta|este) (\\w+ )?(frio|fresc[oa]|fresquit[oa])',
])
/**
 * Catches a filling question that doesn't name the pressure. In "how much do i put in cold if its
 * warm out" four words stand before "cold", within the nine allowed, and `cool` doesn't match, so
 * the air is still read as warm.
 */
const coldTire = anyOf([
  'how much (\\w+ ){0,9}cold',
  'wie ?viel (\\w+ ){0,5}kalt',
  'ile (\\w+ ){0,5}na zimno',
  'cuanto (\\w+ ){0,5}en frio',
])
const filling = anyOf([
  '(put|pump|start|set|inflate)',
  '(\\w*pump\\w*|\\w*full\\w*|rein)',
  '(\\w*pompowa\\w*|\\w*pompuj\\w*|nabij\\w*|nabic)',
  '(infl\\w+|hinch\\w+|pongo)',
])

/** "How much do I put in?", and neither how much it had nor what to change. */
const asksToFill = (text: string) =>
  (topicsIn(text).has('pressure') || coldTire.test(plain(text))) && filling.test(plain(text))

/** The cold pressures in the dry by the air in which the rider had them, the coldest first. */
function coldPressures(records: RiderRecords, { id, orientation }: Tire) {
  const isFront = orientation === 'Front'
  const measured = ridesOn(records, id).flatMap((ride) => {
    const pressure = isFront ? ride.tirePressureIn : ride.tirePressureRearIn
    return ride.isWet || ride.airTemperature === null || pressure === null
      ? []
      : { pressure, air: ride.airTemperature }
  })
  // Rides at 1.9 in 12 and 18 degrees and at 1.8 in 25 degrees become two entries: 1.9 from 12 to
  // 18, and 1.8 from 25 to 25. The first ride can speak for its group, as the pressure is what the
  // group shares.
  return [...groupsOf(measured, ({ pressure }) => String(pressure)).values()]
    .map((rides) => {
      const airs = rides.map(({ air }) => air)
      return { pressure: rides[0]!.pressure, from: Math.min(...airs), to: Math.max(...airs) }
    })
    .toSorted((one, other) => one.from - other.from)
}

function pressureInAir(
  records: RiderRecords,
  formatter: Formatter,
  { id, isWarm }: { id: string; isWarm: boolean },
): Answer | undefined {
  const { say, pressure, temperature } = formatter
  const measured = coldPressures(records, tireOf(records, id))
  const [coldest] = measured
  const known = measured.map(({ from, to, ...one }) => ({
    pressure: pressure(one.pressure),
    air: from === to ? temperature(from) : `${temperature(from)} – ${temperature(to)}`,
  }))
  // Warm air takes the entry whose range starts highest, cool air the one that starts lowest.
  // Without a measured ride this is undefined, and so is the answer.
  const own = isWarm ? known.at(-1) : known[0]
  // what suited a warm day is too little in the cold
  if (!isWarm && coldest && !isCold(coldC)({ airTemperature: coldest.from }))
    return pressureAfterChange(records, formatter, { air: 'colder', tireId: id })
  // `own` is one of the objects in `known`, so comparing by identity drops just that one from the
  // facts.
  return (
    own && {
      head: say(texts.cold, own),
      facts: known.filter((one) => one !== own).map((one) => say(texts.other, one)),
      isOfAll: true,
    }
  )
}

/** Below this, a soft tire is the better one. */
const coldBelowC = 15

function softInCold(
  records: RiderRecords,
  formatter: Formatter,
  { id, text }: Pick<CoachQuestion, 'id' | 'text'>,
): Answer | undefined {
  const air = airNamed(plain(text))
  const nuances = nuancesIn(text)
  // 8 degrees is below 15 and counts as cold, 15 itself doesn't.
  const isCold = air === 'cold' || (air !== undefined && air < coldBelowC)
  if (!isCold || !nuances.has('softCompound') || !nuances.has('whichCompound')) return undefined
  const { orientation, type } = tireOf(records, id)
  const soft = records
    .tires()
    .filter(
      (one) =>
        one.orientation === orientation &&
        one.type === type &&
        one.status !== 'Retired' &&
        !one.isArchived &&
        /soft/i.test(one.compound ?? ''),
    )
  return soft.length
    ? {
        head: formatter.say(texts.soft, { tires: formatter.list(soft.map(tireName)) }),
        facts: soft.map((one) => usageOf(one, formatter)),
        isOfAll: true,
      }
    : undefined
}

export function tireInAir(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, text }: Pick<CoachQuestion, 'category' | 'id' | 'text'>,
  last = '',
): Answer | undefined {
  if (category !== 'tire' || !records.sees('sessions')) return undefined
  const said = plain(text)
  const isWarm = warm.test(said)
  // "And if its cold out?" says nothing of filling, so a follow-up of at most seven words takes
  // that from the question before it.
  const isMeant = asksToFill(text) || (asksToFill(last) && said.split(' ').length < 8)
  // Exactly one of warm and cool must match, as both or neither leave the air undecided. A digit
  // rules out the pressures too, so "8 degrees tomorrow, the soft or the medium?" goes to
  // softInCold.
  return isMeant && isWarm !== cool.test(said) && !/\d/.test(said)
    ? pressureInAir(records, formatter, { id, isWarm })
    : softInCold(records, formatter, { id, text })
}
