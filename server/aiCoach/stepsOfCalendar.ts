/** "When is my next event?", "and the one after that?": the event, or the race for the team, beside the one just told. */

import type { Answer } from './answer'
import { bestText } from './answers/answerParts'
import { calendarTexts as texts } from './answers/calendarTexts'
import { priceOf } from './answers/eventPrices'
import { eventsBefore } from './answers/eventsBetween'
import {
  isOnNow,
  nearestOccasion,
  type Occasion,
  occasionsOf,
  occasionText,
} from './answers/occasions'
import { quickest } from './answers/sessionFigures'
import { turnInRace, turnsLeftInRace } from './answers/teamRacesAhead'
import { tireTexts } from './answers/tireTexts'
import { plain } from '../lib/plainText'
import type { Formatter } from './formatter'
import { type Reply, replyWith } from './meanings'
import { asksNearest } from './questions/eventPage'
import { asksWhenOrWhere } from './questions/followingOf'
import { namesOnly } from './questions/namesOnly'
import { ofMoney } from './questions/ofMoney'
import { topicsOf } from './questions/parsedQuestion'
import { dayShown } from './questions/pageDay'
import { saysThere } from './questions/placeTold'
import { type Step, stepSaid } from './questions/stepSaid'
import { withoutTime } from './questions/toldBefore'
import { type Topic, topicsIn } from './questions/topics'
import { allNamedIn, besideIt, figure, mayMean, namedIn, type Told, toldLast } from './stepsTold'
import type { Talk } from './talk'

const ofCalendar = new Set(
  'event_next events_list event_status event_details event_paid events_cost event_after event_first event_equipment events_before event_booked event_organizer event_turns event_weekday unrecorded next_turn team_calendar'.split(
    ' ',
  ),
)
const isOfCalendar = ({ label }: Told) => ofCalendar.has(label)
/** Their answers tell when an event is. */
const ofDates = [
  'event_next',
  'events_list',
  'event_after',
  'event_first',
  'events_before',
  'team_calendar',
]

const asksDate = ({ label, scope }: Told) => scope.said.has('when') || ofDates.includes(label)

/** The same question about another event. */
export function aboutEvent(talk: Talk, { parsed, guess }: Told, id: string) {
  const question = { ...talk.question, category: 'event' as const, id }
  const { place: _, ...named } = parsed.named
  return (
    guess &&
    replyWith(
      { ...talk, category: 'event', question, before: [], earlier: [] },
      { ...withoutTime(parsed), named },
      guess,
    )
  )
}

const priceText = ({ event, name }: Occasion, formatter: Formatter) =>
  event ? priceOf(event, formatter).head : formatter.say(texts.noFee, { event: name })

/** "When am I out next?", of a race for the team today, "and after that?" */
function turnAfter({ records, formatter }: Talk, { scope, lines }: Told) {
  const turn = turnInRace(records, formatter, scope)
  const isTold = !!turn && plain(lines[0]!).includes(plain(turn))
  const later = isTold && turnsLeftInRace(records, formatter, { isAfterNext: true })
  return later ? { ...figure(() => ({ head: later })), isForNextRide: true } : undefined
}

/** After all that is planned. */
const atTheEnd = '9999'

/** The events that a question was about, and the day of the one that was told. */
function eventsTold({ records, formatter, category, question }: Talk, told: Told) {
  const { scope, label, lines } = told
  const shown = dayShown(records, { category, id: question.id })
  const isOfRaces = scope.nuances.has('teamRace')
  const all = occasionsOf(records, formatter, shown ? scope.places[0] : scope.place).filter(
    // what was only ridden has no price and no organiser
    ({ event, race }) => (isOfRaces ? race : asksDate(told) || event || race),
  )
  const named = namedIn(lines, all)
  const isNonePlanned = label === 'event_next' && !scope.event
  return { all, named, shown, day: named?.from ?? shown ?? (isNonePlanned ? atTheEnd : undefined) }
}

/** When the events beside the one told are, or were. */
function datesOf(
  { records, formatter }: Talk,
  events: Occasion[],
  { asksIfAny, isOfPrice }: { asksIfAny: boolean; isOfPrice: boolean },
): Reply {
  const dates = events.map((one) => occasionText(one, records, formatter))
  const prices = isOfPrice ? events.map((one) => priceText(one, formatter)) : []
  const verdict = asksIfAny && formatter.say(tireTexts.yes)
  // "what does it cost?", "and the one before?" asks for its price first
  const [told, beside] = isOfPrice && !asksIfAny ? [prices, dates] : [dates, prices]
  return {
    ...figure(() => ({
      head: [verdict, ...told].filter(Boolean).join(' '),
      facts: [
        ...(isOfPrice ? beside : []),
        bestText(quickest(events.flatMap(({ rides }) => rides)), formatter),
      ],
    })),
    isForNextRide: events.some(isOnNow(records)),
  }
}

export function eventBeside(talk: Talk, step: Step, before: Told[]): Reply | undefined {
  const { records, formatter, category } = talk
  if (!mayMean(step, ['event', 'visit']) || !records.sees('events')) return undefined
  const told = before.find(isOfCalendar)
  const turn = told && step.way === 'after' && turnAfter(talk, told)
  if (!told || turn) return turn || undefined
  const { scope } = told
  const { all, named, shown, day } = eventsTold(talk, told)
  if (!day) return undefined
  const { way, asksIfAny } = step
  if (asksIfAny && way === 'before' && category === 'event' && day === shown)
    return figure(() =>
      eventsBefore(false)(records, formatter, {
        ...scope,
        said: new Set([...scope.said, ...talk.scope.said]),
      }),
    )
  const isOfDate = step.asksWhen || asksIfAny || asksDate(told)
  const isOfPrice = ofMoney.some((topic) => topicsOf(told.parsed).has(topic))
  // "is there one before it?" means one that is still to come
  const isAhead = asksIfAny && way === 'before' && day >= records.today
  const listed = isAhead ? all.filter(({ to }) => to >= records.today) : all
  // a race for the team has no organiser either
  const events = isOfDate || isOfPrice ? [] : listed.filter(({ event }) => event)
  const [others] = [events, listed]
    .map((some) => besideIt(some, { from: day }, way))
    .filter((some) => some.length)
  if (!others) {
    const event = named?.name ?? scope.place?.name ?? formatter.say(texts.everything)
    const none = way === 'after' ? texts.lastOfAll : texts.firstOfAll
    return figure(() => ({ head: formatter.say(none, { event }) }))
  }
  const id = isOfDate ? undefined : others[0]?.event?.id
  const same = id && aboutEvent(talk, told, id)
  return same ? { ...same, goesOn: true } : datesOf(talk, others, { asksIfAny, isOfPrice })
}

const together =
  /\b(together|both|altogether|in total|zusammen|beiden?|insgesamt|razem|lacznie|oba|obie|obydwa|juntos|(los|las) dos|ambos|en total)\b/

const everything =
  /\b(all( of)?( that| this| it| them| those)?|everything|(das )?(alles|ganze)|(to )?wszystk\w+|tod[oa]s?( eso| es[oa]s)?)\b/

/** "What do they cost together?", "what will all that cost me?" */
function asksSum(text: string) {
  const said = plain(text)
  const rest = topicsIn(said.replace(together, '').replace(everything, ''))
  return (
    (together.test(said) || everything.test(said)) &&
    (rest.has('howMuch') || ofMoney.some((topic) => rest.has(topic))) &&
    namesOnly(rest, ['details', ...ofMoney])
  )
}

function sumOf(all: Occasion[], formatter: Formatter): Answer {
  const { say, money, list } = formatter
  const priced = all.filter(({ event }) => event && event.price !== null)
  const others = all.filter((one) => !priced.includes(one)).map(({ name }) => name)
  const none = others.length > 0 && say(texts.withoutFee, { events: list(others) })
  const price = priced.reduce((sum, { event }) => sum + (event?.price ?? 0), 0)
  const when = list(priced.map(({ name }) => name))
  return priced.length
    ? {
        head: say(texts.fees, { when, price: money(price), count: priced.length }),
        facts: [none, say(texts.onlyEntered)],
      }
    : { head: none || '' }
}

/** "And the one after?", "what do they cost together?" */
function priceTogether(talk: Talk): Reply | undefined {
  const { records, formatter, question } = talk
  const told = asksSum(question.text) ? toldLast(talk).find(isOfCalendar) : undefined
  if (!told) return undefined
  const all = occasionsOf(records, formatter)
  const named = told.lines.flatMap((line) => {
    const [first, ...others] = allNamedIn(line, all)
    return first ? [first, ...others.filter(({ from }) => from === first.from)] : []
  })
  const planned = all.filter((one) => named.includes(one) && (one.event || one.race))
  // "what will all that cost me?" is about what is still to come
  const others = planned.filter((one) => !isOnNow(records)(one))
  const isAhead = others.length > 0 && others.every(({ from }) => from > records.today)
  return planned.length ? figure(() => sumOf(isAhead ? others : planned, formatter)) : undefined
}

const ofPlaces = [...ofCalendar, 'ridden_last', 'track_visits', 'visit_lap']

const isOfPlace = (talk: Talk) => toldLast(talk).some(({ label }) => ofPlaces.includes(label))

/** "What comes before it?", "where is that?" */
function placeOfStep(talk: Talk): Reply | undefined {
  const { records, formatter, now, told } = talk
  if (!asksWhenOrWhere(now) || !isOfPlace(talk)) return undefined
  const at = namedIn([told.at(-1)!], occasionsOf(records, formatter))
  const track =
    at?.event?.track ??
    at?.rides[0]?.track ??
    records.tracks().find(({ id }) => id === at?.race?.place?.id)
  if (!at || !track) return undefined
  const place = [...new Set([track.name, track.location, track.country])].filter(Boolean).join(', ')
  const days = [...new Set([at.from, at.to])].map(formatter.day).join(' – ')
  return figure(() => ({ head: formatter.say(texts.place, { place, days }) }))
}

// "wie hoch ist das Nenngeld?" is about no ride height
const onlyPrice: Topic[] = [
  'rideHeight',
  ...(['which', 'count', 'howMuch', 'details', 'filler', 'here', 'track'] as const),
  ...ofMoney,
]

/** "What comes before it?", "and what is the fee there?" */
function priceOfStep({ records, formatter, category, question, now, told }: Talk) {
  const said = topicsOf(now)
  const isOfMoney =
    ofMoney.some((topic) => said.has(topic)) || (said.has('howMuch') && !said.has('left'))
  if (!isOfMoney || !namesOnly(said, onlyPrice)) return undefined
  const shown = dayShown(records, { category, id: question.id })
  const named = allNamedIn(told.at(-1)!, occasionsOf(records, formatter, now.named.place)).filter(
    ({ event, race, from }) => (event || race) && from !== shown,
  )
  // of several, "how much is it?" may mean that of the page
  const isOfThem = named.length === 1 || !!now.named.place || saysThere(question.text)
  const priced = named.filter(({ event }) => event)
  const meant = priced.length ? priced : named.slice(0, 1)
  return isOfThem && meant.length
    ? figure(() => ({ head: meant.map((one) => priceText(one, formatter)).join(' ') }))
    : undefined
}

const ofEvents = ['event_pack', 'event_details', 'event_equipment', 'events_cost']

/** "What is still to pack for the next one?", "when is that?" */
function dateOfTold(talk: Talk): Reply | undefined {
  const { category, now } = talk
  const isDate = category === 'event' && topicsOf(now).has('when') && asksWhenOrWhere(now)
  const [told] = isDate ? toldLast(talk) : []
  if (!told || !ofEvents.includes(told.label) || asksDate(told)) return undefined
  const { all, day } = eventsTold(talk, told)
  const meant = all.filter(({ from, event }) => event && from === day)
  return meant.length ? datesOf(talk, meant, { asksIfAny: false, isOfPrice: false }) : undefined
}

/** More of what such a step told; "what is next in my calendar?" is about no event before it. */
export function moreOfEventBeside(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, now, before } = talk
  if (!records.sees('events')) return undefined
  if (category === 'event' && asksNearest(topicsOf(now), question.text))
    return { ...figure(() => nearestOccasion(records, formatter)), isForNextRide: true }
  return stepSaid(before.at(-1)!)
    ? (priceTogether(talk) ?? placeOfStep(talk) ?? priceOfStep(talk))
    : dateOfTold(talk)
}
