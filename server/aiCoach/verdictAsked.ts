/** "Is that a lot?", "is that good?", "and is that normal?": the figure that was just told beside the rider's others of its kind. */

import type { Event } from '@/contract/events'
import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import { amountTexts } from './answers/amountTexts'
import type { CoachQuestion } from './answers/answerParts'
import { comparedUsual } from './answers/comparedUsual'
import { muchRidden } from './answers/muchRidden'
import { daysOfEvent } from './answers/eventFigures'
import { isForTeam } from './answers/rides'
import { daysOf, mean } from './answers/sessionFigures'
import { pressureVerdict } from './answers/pressureVerdict'
import { capitalized, type Formatter, withoutYesOrNo } from './formatter'
import type { Reply } from './meanings'
import { topicsOf } from './questions/parsedQuestion'
import { asksHeatCycles } from './questions/tirePage'
import { type Topic, topicsIn } from './questions/topics'
import { asksIfDear, asksVerdict } from './questions/verdictWords'
import type { RiderRecords } from './riderRecords'
import { talkOf } from './talk'
import { tellsDifference } from './toldFigures'
import { figuresIn, firstLine } from './figuresIn'

/**
 * Of the two sentences about others, “other” is for exactly one known amount, where the least and
 * the most would only repeat the mean.
 */
const texts = {
  more: {
    en: 'More than usual for you: {own}.',
    pl: 'Więcej niż zwykle u Ciebie: {own}.',
    de: 'Mehr als sonst bei dir: {own}.',
    es: 'Más de lo habitual en ti: {own}.',
  },
  less: {
    en: 'Less than usual for you: {own}.',
    pl: 'Mniej niż zwykle u Ciebie: {own}.',
    de: 'Weniger als sonst bei dir: {own}.',
    es: 'Menos de lo habitual en ti: {own}.',
  },
  usual: {
    en: 'About as usual for you: {own}.',
    pl: 'Mniej więcej jak zwykle u Ciebie: {own}.',
    de: 'Etwa wie sonst bei dir: {own}.',
    es: 'Más o menos lo habitual en ti: {own}.',
  },
  others: {
    en: '{kind} ({count}): {mean} on average ({least} – {most}).',
    pl: '{kind} ({count}): średnio {mean} ({least} – {most}).',
    de: '{kind} ({count}): im Schnitt {mean} ({least} – {most}).',
    es: '{kind} ({count}): {mean} de media ({least} – {most}).',
  },
  other: {
    en: '{kind} ({count}): {mean}.',
    pl: '{kind} ({count}): {mean}.',
    de: '{kind} ({count}): {mean}.',
    es: '{kind} ({count}): {mean}.',
  },
  sessions: {
    en: 'Your other sessions',
    pl: 'Twoje inne sesje',
    de: 'Deine anderen Sessions',
    es: 'Tus otras tandas',
  },
  days: {
    en: 'Your other days on track',
    pl: 'Twoje inne dni na torze',
    de: 'Deine anderen Fahrtage',
    es: 'Tus otros días de pista',
  },
  events: {
    en: 'Your other events with a price',
    pl: 'Twoje inne wydarzenia z ceną',
    de: 'Deine anderen Events mit Preis',
    es: 'Tus otros eventos con precio',
  },
  aDay: {
    en: '{price} a day',
    pl: '{price} za dzień',
    de: '{price} pro Tag',
    es: '{price} al día',
  },
  fronts: {
    en: 'Your other front tires',
    pl: 'Twoje inne przednie opony',
    de: 'Deine anderen Vorderreifen',
    es: 'Tus otros neumáticos delanteros',
  },
  rears: {
    en: 'Your other rear tires',
    pl: 'Twoje inne tylne opony',
    de: 'Deine anderen Hinterreifen',
    es: 'Tus otros neumáticos traseros',
  },
  notJudged: {
    en: 'I cannot judge that from your records.',
    pl: 'Nie mogę tego ocenić na podstawie Twoich zapisów.',
    de: 'Das kann ich aus deinen Aufzeichnungen nicht beurteilen.',
    es: 'No puedo valorarlo con tus registros.',
  },
  bikes: {
    en: 'Your other motorcycles',
    pl: 'Twoje inne motocykle',
    de: 'Deine anderen Motorräder',
    es: 'Tus otras motos',
  },
} satisfies Record<string, Texts>

/**
 * All amounts of one measure share a unit. textOf does two jobs: it writes the amounts of the
 * answer, and it finds the own figure in the line told before. It must therefore write an amount
 * just as that earlier answer did, or the figure is not recognised.
 */
type Measure = {
  own: number | null | undefined
  others: (number | null | undefined)[]
  kind: Texts
  textOf: (amount: number) => string
}

/**
 * Used for single counts as well as for averages, and for finding a tire's laps in the line told
 * before.
 */
const lapsText = ({ say }: Formatter, amount: number) =>
  say(amountTexts.onlyLaps, { amount: Math.round(amount) })

/** What the record of the page, or that of the conversation, has in common with others. */
function measuresOf(
  records: RiderRecords,
  formatter: Formatter,
  { category, id }: CoachQuestion,
): Measure[] {
  // The page alone decides what is compared; a category without a branch here gives an empty list.
  // Where sessions may not be seen, rides is empty, so the lap measures have no own figure or do
  // not arise.
  const { money, distance } = formatter
  const textOfLaps = (amount: number) => lapsText(formatter, amount)
  const rides = records.sees('sessions') ? records.rides() : []
  if (category === 'session') {
    const own = rides.find((ride) => ride.id === id)?.numberOfLaps
    // Rides for a team are kept out of the comparison, but the ride of the page is looked up
    // without that filter.
    const others = rides
      .filter((ride) => ride.id !== id && !isForTeam(ride))
      .map(({ numberOfLaps }) => numberOfLaps)
    return [{ own, others, kind: texts.sessions, textOf: textOfLaps }]
  }
  if (category === 'tire') {
    const own = records.tires().find((tire) => tire.id === id)
    const others = records
      .tires()
      .filter((tire) => tire.id !== id && tire.orientation === own?.orientation)
    const kind = own?.orientation === 'Front' ? texts.fronts : texts.rears
    // Prices in another currency are left out rather than converted, since an average over mixed
    // currencies would mean nothing.
    const priced = others.filter(({ currency }) => currency === own?.currency)
    return [
      {
        own: own?.purchasePrice,
        others: priced.map(({ purchasePrice }) => purchasePrice),
        kind,
        textOf: (amount) => money(amount, own?.currency),
      },
    ]
  }
  if (category === 'motorcycle') {
    // Bikes with an odometer of 0 or none vanish through the empty array. If the page's own bike
    // is one of them, own is undefined and the measure is never chosen.
    const odometerOf = (isOwn: boolean) =>
      records.motorcycles().flatMap((bike) => ((bike.id === id) === isOwn && bike.odometer) || [])
    const [own] = odometerOf(true)
    return [{ own, others: odometerOf(false), kind: texts.bikes, textOf: distance }]
  }
  if (category !== 'event') return []
  // Sums the laps of each day: rides of 12, 15 and 10 laps make 37. A day belongs to the event as
  // soon as one of its rides does, and then all its laps count.
  const days = daysOf(rides).map((day) => {
    const ofDay = rides.filter((ride) => ride.day === day)
    return {
      isOwn: ofDay.some(({ eventId }) => eventId === id),
      laps: ofDay.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0),
    }
  })
  const events = records.events().filter(({ price }) => price !== null)
  // Each day of the event is a measure of its own, with the event's remaining days among the
  // others. They stand before the price, and the caller takes the first that fits the line told.
  return [
    ...days
      .filter(({ isOwn }) => isOwn)
      .map((day) => ({
        own: day.laps,
        others: days.filter((one) => one !== day).map(({ laps }) => laps),
        kind: texts.days,
        textOf: textOfLaps,
      })),
    {
      own: events.find((event) => event.id === id)?.price,
      others: events.filter((event) => event.id !== id).map(({ price }) => price),
      kind: texts.events,
      textOf: (amount) => money(amount),
    },
  ]
}

/** Closer to the average than this, a figure is as usual. */
const usualShare = 0.1

/**
 * Gives undefined without an own amount or without others to set it beside; an amount of 0 counts
 * as not known on both sides.
 */
function besideOthers(
  { say }: Formatter,
  { own, others, kind, textOf }: Measure,
): Answer | undefined {
  const known = others.flatMap((amount) => amount || [])
  if (!own || !known.length) return undefined
  const average = mean(known)
  // With others of 20, 25 and 30 the average is 25 and the margin 2.5: 27 is as usual, 28 is more,
  // 22 is less. A figure right on the margin is still usual. The average is rounded only for the
  // text, not for this test.
  const isUsual = Math.abs(own - average) <= average * usualShare
  const verdict = isUsual ? texts.usual : own > average ? texts.more : texts.less
  const beside = say(known.length > 1 ? texts.others : texts.other, {
    kind: say(kind),
    count: known.length,
    mean: textOf(Math.round(average)),
    least: textOf(Math.min(...known)),
    most: textOf(Math.max(...known)),
  })
  return { head: `${say(verdict, { own: textOf(own) })} ${beside}` }
}

/** "Was this one expensive?": its price for each day beside that of the others. */
function dearOrNot(records: RiderRecords, formatter: Formatter, id: string) {
  // A missing or zero price passes through undivided and is dropped by besideOthers. 360 for two
  // days is 180 a day; beside a single other at 150 that is 30 over, past the margin of 15, so it
  // is more than usual.
  const perDay = (event: Event<string>) => event.price && event.price / daysOfEvent(event)
  const events = records.events()
  const own = events.find((event) => event.id === id)
  return own
    ? besideOthers(formatter, {
        own: perDay(own),
        others: events.filter((event) => event !== own).map(perDay),
        kind: texts.events,
        textOf: (amount) => formatter.say(texts.aDay, { price: formatter.money(amount) }),
      })
    : undefined
}

/**
 * The character before the figure must not belong to a number, or “5 laps” would be found in “15
 * laps”. At the start of the line there is no such character, and the figure counts.
 */
const says = (line: string, figure: string) => {
  const at = line.indexOf(figure)
  return at >= 0 && !/[\d.,]/.test(line.charAt(at - 1))
}

/**
 * If the question before was about one of these, a lap time in its answer is only the evidence,
 * and the verdict is not about the time.
 */
const things: Topic[] = ['tire', 'tires', 'bike', 'setup', 'pressure']

const saysNormal = /\b(normal\w*|usual|habitual|ublich)\b/

/**
 * Both lists run from oldest to newest; the last of each is what “that” refers to.
 */
type Said = { before: string[]; answers: string[]; dangers?: unknown[] }

/** Nothing after a danger: whether something is normal is no matter of records then. */
export async function verdictAsked(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  { before, answers, dangers = [] }: Said,
): Promise<Reply | undefined> {
  // Whether an event was dear can be asked outright, so this comes before the tests that need an
  // earlier answer. Without a price of its own or others to compare, the message goes on to those
  // tests.
  const isOfEvent = asked.category === 'event' && records.sees('events') && !dangers.length
  const dear =
    isOfEvent && asksIfDear(asked.text) ? dearOrNot(records, formatter, asked.id) : undefined
  if (dear) return { kind: 'figure', answer: () => ({ ...dear, isOfAll: true }) }
  // Only the first line of the last answer is judged; figures further down are not looked at.
  const line = firstLine(answers.at(-1) ?? '')
  // what is told of heat cycles says itself whether they are many
  const isOfFigure =
    !!before.length && asksVerdict(asked.text) && !asksHeatCycles(before.at(-1) ?? '')
  // Past this point the message is taken as a verdict on that line. What cannot be compared is
  // then told as not judged; only a question whether a pressure is normal is still handed back.
  if (!isOfFigure || dangers.length || !/\d/.test(line)) return undefined
  const figure = (answer: Answer): Reply => ({ kind: 'figure', goesOn: true, answer: () => answer })
  const talk = await talkOf(records, formatter, asked, { said: before, answers, dangers: [] })
  const last = talk.earlier.at(-1)
  // “Is that a lot?” names nothing itself, so the scope is that of the last earlier message the
  // talk kept.
  const scope = last ? talk.scopeOf(last) : talk.scope
  // how much a difference is, nothing tells
  if (tellsDifference(line)) return figure({ head: formatter.say(texts.notJudged) })
  const isOfRide = asked.category === 'session' || asked.category === 'event'
  // Differences are sorted out above, so what has this unit here is taken as a pressure. Away from
  // the pages of a session or an event there is no verdict on it.
  if (/\d (bar|psi)\b/.test(line)) {
    // whether a rise is normal is told with it
    if (isOfRide && saysNormal.test(plain(asked.text))) return undefined
    const verdict = isOfRide && pressureVerdict(records, formatter, scope)
    return figure(verdict || { head: formatter.say(texts.notJudged) })
  }
  const said = last ? topicsOf(last) : topicsIn('')
  // "which tires was I quickest on?", "are those good?"
  const isOfThing = things.some((topic) => said.has(topic))
  if (
    figuresIn(line)[0]?.kind === 'lap' &&
    !isOfThing &&
    (isOfRide || asked.category === 'track')
  ) {
    // The topics are replaced by those of an empty text, so words of the earlier question do not
    // steer the comparison.
    const usual = await comparedUsual(records, formatter, { ...scope, said: topicsIn('') })
    // The yes or no is taken off first, as what is left may begin with a small letter.
    return figure({ ...usual, head: capitalized(withoutYesOrNo(usual.head)) })
  }
  // Comes before the measures because those of a tire hold only its price. The tire is the one the
  // conversation was about, which need not be that of the page, and its lap count must be in the
  // line.
  const tire = records.tires().find(({ id }) => id === scope.related.tire)
  if (tire && tire.status !== 'Retired' && says(line, lapsText(formatter, tire.laps)))
    return figure(muchRidden(records, formatter, tire.id))
  // An own amount of null or 0 is skipped before textOf is called. On an event page, a line with
  // one of its day's laps finds that day; a line with the entry price finds the price.
  const measure = measuresOf(records, formatter, asked).find(
    ({ own, textOf }) => !!own && says(line, textOf(own)),
  )
  const beside = measure && besideOthers(formatter, measure)
  // Also reached when the measure was found but no other amount is known: the rider is told that
  // it cannot be judged.
  return figure(beside ?? { head: formatter.say(texts.notJudged) })
}
