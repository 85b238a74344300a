/** Answers about the weather: on past days from the rider's own sessions, ahead from the forecast. */

import type { Event } from '@/contract/events'
import type { RidingWeather } from '../../packing/ridingWeather'
import type { Answer } from '../answer'
import { words } from './answerParts'
import { calendarTexts as texts } from './calendarTexts'
import type { DateRange } from '../questions/dateRanges'
import { type FigureAnswering, withRides } from './figureAnswers'
import { figureTexts, partTexts } from './figureTexts'
import type { Formatter } from '../formatter'
import { orInfo } from './infoText'
import { weatherByHour, weatherThen } from './pastWeather'
import { eventText, trackName } from './recordNames'
import { withoutSky } from './ridesMeant'
import type { Place } from '../questions/namedRecords'
import type { RiderRecords } from '../riderRecords'
import { dateRangeText, isOver, type Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'

/**
 * Decides whether a question about the weather looks back or ahead, and answers from the rider's
 * rides or from records.weatherAt. Looking ahead goes through visitMeant, which settles place and
 * days, and skyAhead, which puts the sky into words; the answer about slicks uses the same path.
 * An estimated sky is told as the usual weather and gets no rows by day. Comparisons with today
 * branch off first, since they need two separate skies.
 */
const dayMs = 86_400_000
/**
 * Counts both ends: from the 4th to the 6th the difference is 2, plus 1 makes 3 days. A single day
 * gives 1.
 */
const daysIn = ({ from, to }: DateRange) => (Date.parse(to) - Date.parse(from)) / dayMs + 1

/** "In August" names no days that a forecast could tell about. */
const mostDays = 10
/** From this probability of rain on, rain tires should be packed. */
const possiblePercent = 30
/**
 * Splits rain into three: from 60 it is likely, from 30 up to there possible, and below 30
 * unlikely.
 */
const likelyPercent = 60

/**
 * Compares the formatted texts and not the numbers, so a range whose ends read the same is shown
 * as one temperature.
 */
const airText = ({ minC, maxC }: RidingWeather, { temperature }: Formatter) => {
  const [from, to] = [temperature(minC), temperature(maxC)]
  return from === to ? to : `${from} – ${to}`
}

/** The weather on past days, from the rider's own rides, which are more exact than any forecast. */
function weatherOfPast(records: RiderRecords, formatter: Formatter, scope: Scope): Answer {
  const { say } = formatter
  // The hourly answer goes first if there is one. After it come the rides that are meant, and if
  // there are none, a head that names the event, the place or everywhere.
  const byHour = weatherByHour(records, formatter, scope)
  if (byHour) return byHour
  const { sessions, name, event } = withRides(records, formatter, withoutSky(scope))
  if (sessions.length) return weatherThen(records, formatter, { rides: sessions })
  const where = event ? eventText(event, formatter) : name || say(figureTexts.everywhere)
  return { head: say(figureTexts.noWeather, { event: where }) }
}

/**
 * A plain date is parsed as midnight UTC, so the weekday must be read in UTC too: west of it, the
 * local day would be the one before.
 */
const isAtWeekend = ({ startDate, endDate }: Event<string>) =>
  [startDate, endDate].some((day) => !!day && [0, 6].includes(new Date(day).getUTCDay()))

/** Where and when the weather is asked for: on the days that the question names, else on those of the event. */
function visitMeant(records: RiderRecords, { event, coming, place, said }: Scope) {
  const { today } = records
  // "that weekend" is the one of the event, if it has one
  const isAhead = !!event && !isOver(event, today)
  // Here the days of the event replace the ones that "weekend" was read as. "Next weekend", an
  // event that is over or one that touches no weekend leave the named days in force.
  const isOfEvent = said.has('weekend') && !said.has('nextOne') && isAhead && isAtWeekend(event)
  const isNamed = !!coming && !isOfEvent && coming.to >= today && daysIn(coming) <= mostDays
  const [next] = records.comingEvents()
  // The place falls back step by step: the event asked for, the next one planned, then the first
  // of the sessions. If none has a track, visitMeant returns undefined and the callers say that no
  // place is known.
  const trackId = event?.trackId ?? next?.trackId ?? records.sessions()[0]?.trackId
  const where: Place | undefined =
    place && (said.has('here') || !event)
      ? place
      : trackId === undefined
        ? undefined
        : { id: trackId, name: trackName(records, trackId) }
  // "Here" without an event means today at this place, so the next event, perhaps at another
  // track, must not lend its dates.
  const planned = event ?? (said.has('here') ? undefined : next)
  const first = (planned?.startDate ?? today).slice(0, 10)
  const last = (planned?.endDate ?? planned?.startDate ?? today).slice(0, 10)
  const days = isNamed ? coming : { from: first, to: last }
  // Days already gone are cut off: for an event from Friday to Sunday, asked on Saturday, Saturday
  // and Sunday remain. Comparing strings works because ISO dates sort by time.
  return where && { where, days: { from: days.from < today ? today : days.from, to: days.to } }
}

const rainText = ({ rainPercent }: RidingWeather) =>
  rainPercent >= likelyPercent
    ? texts.rainLikely
    : rainPercent >= possiblePercent
      ? texts.rainPossible
      : texts.rainUnlikely

/** The days one by one, which only a forecast can tell apart. */
async function dayRows(
  records: RiderRecords,
  formatter: Formatter,
  { where, days }: NonNullable<ReturnType<typeof visitMeant>>,
) {
  const rows: string[][] = []
  // Steps in UTC, where a day has 24 hours, so a change of the clocks can neither skip nor double
  // a day. Days without a sky get no row, but the header stays.
  for (let at = Date.parse(days.from); at <= Date.parse(days.to); at += dayMs) {
    const day = new Date(at).toISOString().slice(0, 10)
    const sky = await records.weatherAt(where, { from: day, to: day })
    if (sky) rows.push([formatter.day(day), airText(sky, formatter), `${sky.rainPercent} %`])
  }
  return [[words.day, words.air, texts.rain].map((word) => formatter.say(word)), ...rows]
}

/** The half of the day that a question names; a forecast knows whole days only. */
function partAhead({ said, nuances }: Scope) {
  // Naming both halves is as good as naming none, so equal results give undefined.
  if (!said.has('dayPart') || nuances.has('morning') === nuances.has('afternoon')) return undefined
  return nuances.has('morning') ? 'morning' : 'afternoon'
}

/**
 * Returns the head alone if place or sky is missing; callers check sky before they use it or
 * visit.
 */
async function skyAhead(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const { say } = formatter
  const visit = visitMeant(records, scope)
  if (!visit) return { head: say(texts.noPlace) }
  const { where, days } = visit
  const part = partAhead(scope)
  const when = dateRangeText(days, formatter)
  const sky = await records.weatherAt(where, days)
  // The half of the day is put beside the date unless a real forecast is there. With one, the head
  // starts by saying that it covers whole days.
  const isOpen = !sky || sky.isEstimate
  const known = {
    where: where.name,
    when: part && isOpen ? `${when}, ${say(partTexts[part])}` : when,
  }
  if (!sky) return { head: say(texts.noSky, known) }
  const isForAir = (['temperature', 'hot', 'cold'] satisfies Topic[]).some((one) =>
    scope.said.has(one),
  )
  const text = sky.isEstimate ? texts.usualSky : texts.sky
  const airOnly = sky.isEstimate ? texts.usualAir : texts.air
  // The short text about the air is for questions about warmth that don't also ask about rain. All
  // values are passed to whichever text is chosen.
  const told = say(isForAir && !scope.nuances.has('rain') ? airOnly : text, {
    ...known,
    air: airText(sky, formatter),
    rain: say(rainText(sky)),
    percent: sky.rainPercent,
  })
  const head = part && !isOpen ? `${say(texts.wholeDayOnly)} ${told}` : told
  return { head, sky, visit }
}

/** The day that a question compares with today: "will it be colder tomorrow than today?" */
function laterDay({ said, nuances, coming }: Scope, today: string) {
  // Rain has no place in a comparison of temperatures, so such questions go on to the usual
  // answer.
  if (!nuances.has('thanNow') || nuances.has('rain') || said.has('wet')) return undefined
  // The later day is tested first, in case a question about the day after tomorrow has the topic
  // of tomorrow too.
  const days = said.has('dayAfterTomorrow') ? 2 : said.has('tomorrow') ? 1 : 0
  if (days) return new Date(Date.parse(today) + days * dayMs).toISOString().slice(0, 10)
  return coming && coming.from === coming.to && coming.to > today ? coming.to : undefined
}

/** The air that the rider noted today, which stands in for a forecast of today. */
function notedToday(records: RiderRecords, { say, temperature }: Formatter, { id }: Place) {
  // Asks sees first, so that rides the viewer may not see don't reach the answer. A temperature of
  // 0 is kept, as ?? replaces just null and undefined.
  const air = records.sees('sessions')
    ? records
        .rides()
        .filter(({ trackId, day }) => trackId === id && day === records.today)
        .flatMap(({ airTemperature }) => airTemperature ?? [])
    : []
  // Without temperatures this is computed from Infinity, so the check of the length in the next
  // line must stay.
  const range = [...new Set([Math.min(...air), Math.max(...air)].map(temperature))].join(' – ')
  return air.length ? say(texts.notedToday, { air: range }) : undefined
}

/** Whether a day will be colder or warmer than today, which only a forecast can tell. */
export async function againstToday(
  records: RiderRecords,
  formatter: Formatter,
  { scope, later }: { scope: Scope; later: string },
): Promise<Answer> {
  const { say, day } = formatter
  const { today } = records
  const days = { from: today, to: later }
  // Just the place is taken from the visit; its days are not used, as both skies are asked for one
  // by one.
  const visit = visitMeant(records, { ...scope, coming: days })
  if (!visit) return { head: say(texts.noPlace), isGeneral: true }
  const { where } = visit
  const skyOf = (one: string) => records.weatherAt(where, { from: one, to: one })
  const [now, then] = [await skyOf(today), await skyOf(later)]
  if (!then) {
    const known = { where: where.name, when: dateRangeText(days, formatter) }
    return { head: say(texts.noSky, known), isGeneral: true }
  }
  const air = airText(then, formatter)
  // A forecast can't be set against an estimate or a gap. Then the later day is told alone, with
  // the air noted today if there is any.
  if (!now || now.isEstimate || then.isEstimate)
    return {
      head: [
        say(then.isEstimate ? texts.usualAir : texts.air, {
          where: where.name,
          when: day(later),
          air,
          percent: then.rainPercent,
        }),
        notedToday(records, formatter, where),
      ]
        .filter(Boolean)
        .join(' '),
      isGeneral: true,
    }
  // Rounds before it subtracts: 21.6 and 22.4 both become 22 and count as equally warm, while 21.4
  // and 21.6 become 21 and 22 and count as warmer.
  const risen = Math.round(then.maxC) - Math.round(now.maxC)
  return {
    head: say(risen < 0 ? texts.colder : risen > 0 ? texts.warmer : texts.asWarm, {
      where: where.name,
      day: day(later),
      other: day(today),
      air,
      past: airText(now, formatter),
    }),
    facts: [say(texts.forecast)],
    isGeneral: true,
  }
}

export const weather = orInfo(async (records, formatter, scope) => {
  const { say } = formatter
  const later = laterDay(scope, records.today)
  if (later) return againstToday(records, formatter, { scope, later })
  const { event, category, said, sessions, coming, name } = scope
  const isOfSession = category === 'session' && !scope.nuances.has('ahead')
  // Signs that a day already ridden is meant. They also decide about today: a range that ends
  // today is ahead unless one of them is found.
  const isRidden =
    isOfSession ||
    said.has('rode') ||
    said.has('last') ||
    scope.nuances.has('didThen') ||
    scope.nuances.has('wasThen')
  const isAhead =
    !!coming &&
    daysIn(coming) <= mostDays &&
    (coming.to > records.today || (coming.to === records.today && !isRidden))
  // "in July" means last July if no event is planned for the next one
  const isPast = isRidden || (!event && sessions.length > 0 && name !== '' && !!coming)
  const isEnded = !!event && isOver(event, records.today)
  // Days ahead win over all signs of the past. An event still to come is taken out of the scope
  // for the look back, so that the past is not searched for its days.
  if (!isAhead && (isEnded || (isPast && !said.has('next'))))
    return weatherOfPast(records, formatter, { ...scope, event: isEnded ? event : undefined })
  // What follows depends on the sky: from 30 % rain the advice is to pack for it, or with an
  // estimate if rain tires were named. Otherwise the rider should look again if the visit is at
  // least two days off: the day after tomorrow counts as 3, tomorrow as 2.
  const { head, sky, visit } = await skyAhead(records, formatter, scope)
  if (!sky) return { head, isGeneral: true }
  return {
    head,
    facts: [!sky.isEstimate && say(texts.forecast)],
    rows:
      sky.isEstimate || daysIn(visit.days) === 1 ? [] : await dayRows(records, formatter, visit),
    next: (sky.isEstimate ? said.has('rainTire') : sky.rainPercent >= possiblePercent)
      ? say(figureTexts.packRain)
      : daysIn({ from: records.today, to: visit.days.from }) > 2
        ? say(figureTexts.lookAgain)
        : undefined,
    isGeneral: true,
  }
})

/** Below these air temperatures in °C, slicks hardly get warm, or take longer. */
const coldC = 12
/**
 * Measured by the warmest air of the days: 18 and more is warm, from 12 up to 18 cool, and below
 * 12 cold.
 */
const coolC = 18

/** Whether it is too cold for slicks. */
export const slickWeather: FigureAnswering = async (records, formatter, scope) => {
  const { say } = formatter
  // The finished sentence about the sky is set into the text on slicks, so the forecast is asked
  // for once.
  const { head, sky } = await skyAhead(records, formatter, scope)
  if (!sky) return { head, isGeneral: true }
  const isWarm = sky.maxC >= coolC
  // The question can be put both ways. At 20 °C "warm enough?" gets a yes, true and true; at 10 °C
  // "too cold?" gets one too, as both sides are false.
  const isYes = isWarm === scope.said.has('warmEnough')
  const text = isWarm ? texts.slicksWarm : sky.maxC < coldC ? texts.slicksCold : texts.slicksCool
  return {
    head: say(text, { sky: head, answer: say(isYes ? texts.yes : texts.no) }),
    facts: [say(texts.neverWet), !sky.isEstimate && say(texts.forecast)],
    next: sky.maxC < coolC ? say(texts.warmers) : undefined,
    isGeneral: true,
  }
}
