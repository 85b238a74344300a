/** What is noted of a tire beside its laps: its price, size and age, and on which motorcycle it was. */

import type { Tire } from '@/contract/tires'
import { plain } from '../../lib/plainText'
import { ridden } from './amountAnswers'
import { type Answering, saidIn } from './answerParts'
import { equipmentOf } from './equipment'
import { type Formatter, plainly } from '../formatter'
import { garageTexts } from './garageTexts'
import { anyOf } from '../questions/askingHow'
import { type Nuance, nuancesIn, type Topic } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { priceOf, tireSince, tireUsage, usageOf } from './tireAnswers'
import { tireName, tireOf, withoutName } from './tireRecords'
import { tireTexts as texts } from './tireTexts'

/** "1126" stands for week 11 of 2026. */
const madeIn = (dot: string | null) => /^(\d\d)(\d\d)$/.exec(dot?.slice(-4) ?? '')?.slice(1)

/** "2611" stands for week 11 of 2026. */
export const yearAndWeek = ({ dot }: Tire) => madeIn(dot)?.toReversed().join('') ?? ''

/** The Monday of the week in which a tire was made; the fourth of January is in the first week of every year. */
export function madeOn({ dot }: Pick<Tire, 'dot'>) {
  const [week, year] = madeIn(dot) ?? []
  if (!week) return undefined
  const fourth = new Date(`20${year}-01-04`)
  const sinceMonday = (fourth.getUTCDay() + 6) % 7
  return fourth.getTime() + ((Number(week) - 1) * 7 - sinceMonday) * 86_400_000
}

/** The tire that was made first. */
export const oldestOf = (tires: Tire[]) =>
  tires
    .filter(({ dot }) => madeIn(dot))
    .toSorted((one, other) => yearAndWeek(one).localeCompare(yearAndWeek(other)))[0]

export function ageOf(tire: Tire, { say }: Formatter) {
  const [week, year] = madeIn(tire.dot) ?? []
  return week
    ? say(texts.made, { tire: tireName(tire), week: Number(week), year: `20${year}` })
    : ''
}

const wheelNames = {
  Front: garageTexts.front,
  Rear: garageTexts.rear,
  Universal: garageTexts.either,
}

export function kindOf(tire: Tire, { say }: Formatter) {
  const { size, type, dot, orientation } = tire
  const wheel = orientation && say(wheelNames[orientation])
  const kind = [wheel, size, type, dot && `DOT ${dot}`].filter(Boolean).join(', ')
  return kind && `${plainly(tireName(tire))}: ${plainly(kind)}.`
}

export const compoundOf = (tire: Tire, { say }: Formatter) =>
  tire.compound
    ? say(texts.compound, { tire: tireName(tire), compound: tire.compound })
    : say(texts.noCompound, { tire: tireName(tire) })

const freshnessOf = (tire: Tire, { say, distance }: Formatter) =>
  say(tire.laps ? texts.notNew : texts.stillNew, {
    tire: tireName(tire),
    laps: tire.laps,
    distance: distance(tire.distance),
  })

/** The page of a tire shows the day on which it was entered as that of its purchase. */
export const purchaseOf = (tire: Tire, { say, day }: Formatter) =>
  `${say(texts.noPurchase, { tire: tireName(tire) })} ${say(texts.enteredOn, { day: day(tire.createdAt) })}`

/** "Since when do I own it?" */
export const ownedSince: Answering = (records, formatter, { id }) => {
  const tire = tireOf(records, id)
  return {
    head: purchaseOf(tire, formatter),
    facts: [ageOf(tire, formatter), priceOf(tire, formatter), usageOf(tire, formatter)],
  }
}

const lastRideOn = (records: RiderRecords, { id }: Tire) =>
  records.rides().find((one) => [one.frontTireId, one.rearTireId].includes(id))

/** The motorcycle on which a tire was ridden last, and the day. */
export function lastRiddenOn(records: RiderRecords, tire: Tire, { say, day }: Formatter) {
  const [name, last] = [tireName(tire), lastRideOn(records, tire)]
  return last
    ? say(texts.lastOn, {
        tire: name,
        bike: equipmentOf(records, last).bike ?? '',
        day: day(last.day),
      })
    : // one with laps was ridden before it was entered
      say(tire.laps ? texts.noSessions : texts.neverOn, { tire: name })
}

/** The same with the tires that are on that motorcycle now. */
function riddenOn(records: RiderRecords, tire: Tire, formatter: Formatter) {
  const { say, day, list } = formatter
  const newest = records.rides().find((one) => one.frontTireId ?? one.rearTireId)
  const now =
    newest &&
    say(texts.nowOn, { tires: list(equipmentOf(records, newest).tires), day: day(newest.day) })
  const own = lastRiddenOn(records, tire, formatter)
  const isNewest = !!newest && lastRideOn(records, tire)?.id === newest.id
  return isNewest || !now ? own : `${own} ${now}`
}

/** "Which motorcycle is it on?" */
export const bikeOfTire: Answering = (records, formatter, { id }) => ({
  head: riddenOn(records, tireOf(records, id), formatter),
})

const dayFirst = anyOf(['^(\\w+ )?(when|since|wann|seit|kiedy|od kiedy|cuando|desde)'])

/** "Which motorcycle is it on, and since when?", or "when did I fit it, and to which motorcycle?" */
export const bikeAndSince: Answering = async (records, formatter, asked) => {
  const tire = tireOf(records, asked.id)
  const since = await tireSince(records, formatter, asked)
  if (!lastRideOn(records, tire)) return since
  const bike = lastRiddenOn(records, tire, formatter)
  // the last ride on it is told already
  const facts = since.facts?.slice(1)
  const told = `${bike} ${withoutName(since.head, tire)}`
  const isDayFirst = dayFirst.test(plain(asked.text))
  return { head: isDayFirst ? `${formatter.say(texts.noFitting)} ${told}` : told, facts }
}

const prices: Topic[] = ['fee', 'priced', 'spent', 'details']

/** What a question wants to know of a tire, the first named first. */
function facetsAsked(said: ReadonlySet<Topic>, nuances: ReadonlySet<Nuance>) {
  const isUsage = (['km', 'lap', 'far'] as const).some((topic) => said.has(topic))
  const isAge = nuances.has('age') || said.has('fitted') || said.has('whichMonth')
  const isPrice =
    prices.some((topic) => said.has(topic)) || (said.has('howMuch') && !isUsage && !isAge)
  const isCompound = said.has('compound') || nuances.has('whichCompound')
  const isFresh = said.has('fresh')
  const isKind = said.has('tireSheet') || nuances.has('whichWheel')
  const isRidden = nuances.has('fittedNow')
  const isPurchase =
    !isAge &&
    !isRidden &&
    (said.has('where') || said.has('when') || (said.has('bought') && !isPrice))
  return { isPrice, isAge, isKind, isCompound, isFresh, isRidden, isPurchase, isUsage }
}

/** The headline tells all that was asked, the facts the rest. */
export const tireSheet: Answering = (records, formatter, asked) => {
  const tire = tireOf(records, asked.id)
  const name = tireName(tire)
  const nuances = asked.scope?.nuances ?? nuancesIn(asked.text)
  const facets = facetsAsked(saidIn(asked), nuances)
  const { isPrice, isAge, isKind, isCompound, isFresh, isRidden, isPurchase, isUsage } = facets
  if (nuances.has('heatCycles')) return tireUsage(records, formatter, asked)
  const said = saidIn(asked)
  const isWhere = said.has('where') && (said.has('use') || said.has('rode')) && !said.has('bought')
  if (isWhere && asked.scope) return ridden(records, formatter, asked.scope)
  const isWhy = saidIn(asked).has('why')
  if (tire.status === 'Retired' && (isWhy || nuances.has('whyGone')) && !facets.isPrice)
    return {
      head: [formatter.say(texts.unsafe, { tire: name }), isWhy && formatter.say(texts.noReason)]
        .filter(Boolean)
        .join(' '),
      facts: [priceOf(tire, formatter), kindOf(tire, formatter)],
    }
  const missing = formatter.say(texts.noSheet, { tire: name })
  const told: [boolean, string][] = [
    [isCompound, isCompound ? compoundOf(tire, formatter) : ''],
    [isFresh, isFresh ? freshnessOf(tire, formatter) : ''],
    [isAge, ageOf(tire, formatter) || (isAge ? missing : '')],
    [isKind, kindOf(tire, formatter) || (isKind ? missing : '')],
    [isPrice || !Object.values(facets).includes(true), priceOf(tire, formatter)],
    [isPurchase, purchaseOf(tire, formatter)],
    [isUsage, usageOf(tire, formatter)],
    [isRidden, isRidden ? riddenOn(records, tire, formatter) : ''],
  ]
  const [head = '', ...more] = told.flatMap(([isAsked, text]) => (isAsked ? text : []))
  const unnamed = more.map((text) => withoutName(text, tire))
  return {
    head: [head, ...unnamed].join(' '),
    facts: told.flatMap(([isAsked, text]) => (isAsked ? [] : text)),
  }
}
