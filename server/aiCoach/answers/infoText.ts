/** Answers from the info text of an event, such as its times, the briefing or the hotel. */

import type { Event } from '@/contract/events'
import type { Answer } from '../answer'
import { calendarTexts as texts } from './calendarTexts'
import { dayOf, daysText, noEvent, ofEvent } from './eventAsked'
import { onDaysNamed } from './eventFigures'
import type { FigureAnswering } from './figureAnswers'
import type { Formatter } from '../formatter'
import {
  isOrganized,
  type Particular,
  particulars,
  particularsIn,
  particularsThen,
} from './particulars'
import type { DateRange } from '../questions/dateRanges'
import { dateRangeText, isOver, type Scope } from '../questions/scope'
import { type Nuance, nuancesIn, type Topic, topicsIn } from '../questions/topics'
import { eventText } from './recordNames'
import type { RiderRecords } from '../riderRecords'

export const sentencesOf = (info: string | null) =>
  (info ?? '')
    .split(/\n|(?<=(?:[^\d\s]{2}|:\d\d)[.;])\s|,\s/)
    .map((sentence) => sentence.trim().replace(/[.;]$/, ''))
    .filter(Boolean)

export const hasClock = (sentence: string) =>
  /\b\d{1,2}\s?([:.]\d\d|h\b|uhr|am\b|pm\b|o.clock)/i.test(sentence)

/** What no field of an event holds, only its info text may. */
const asides = ['lodging', 'catering', 'supply'] satisfies Nuance[]
const isAside = ({ nuances }: Scope) => asides.some((one) => nuances.has(one))

const topicsOf = (sentence: string) => ({ said: topicsIn(sentence), nuances: nuancesIn(sentence) })

export const tellsAside = (sentence: string, { nuances }: Pick<Scope, 'nuances'>) =>
  asides.some((one) => nuances.has(one) && nuancesIn(sentence).has(one))

/** Whether the info text tells of the hotel or the food that a question names. */
export const isInInfo = ({ event, nuances }: Scope) =>
  sentencesOf(event?.info ?? null).some((sentence) => tellsAside(sentence, { nuances }))

/** Whether a question is about something that no field of an event holds. */
export const isNotedOnly = (scope: Scope) => isAside(scope) || particularsIn(scope).length > 0

/** Wraps an answer about events: what no field of an event holds is looked up in its info text. */
export const orInfo =
  (answer: FigureAnswering): FigureAnswering =>
  (records, formatter, scope) => {
    // "when do we start?" asks for the day as well
    const isForDay = particularsIn(scope).includes('ridingStart')
    return (isNotedOnly(scope) && !isForDay ? infoOf : answer)(records, formatter, scope)
  }

export const organizerToAsk = (records: RiderRecords, { say }: Formatter, event: Event<string>) =>
  event.organizer && !isOver(event, records.today)
    ? say(texts.askOrganizer, { organizer: event.organizer })
    : undefined

/** Who rides in the races of the team at an event: nothing else tells who comes along. */
function ridersThere(records: RiderRecords, event: Event<string>, { say, list }: Formatter) {
  const [from, to] = [dayOf(event.startDate), dayOf(event.endDate ?? event.startDate)]
  return records
    .teamRaces()
    .filter(({ place, startDate, riders }) => {
      const isThen = dayOf(startDate) >= from && dayOf(startDate) <= to
      return isThen && place?.id === event.trackId && riders.length > 0
    })
    .map(({ title, riders }) => say(texts.ridersOfRace, { race: title, names: list(riders) }))
    .join(' ')
}

/** What the info text says about the briefing or the signing on, and which of them it leaves out. */
function particularsOf(
  records: RiderRecords,
  event: Event<string>,
  formatter: Formatter,
  { exact, isOfTeam }: { exact: Particular[]; isOfTeam: boolean },
): Answer {
  const { say, list } = formatter
  const name = eventText(event, formatter)
  const sentences = sentencesOf(event.info)
  const isAbout = (sentence: string, one: Particular) =>
    particularsIn(topicsOf(sentence)).includes(one)
  const open = exact.filter((one) => !sentences.some((sentence) => isAbout(sentence, one)))
  const told = sentences.filter((sentence) => exact.some((one) => isAbout(sentence, one)))
  const rest = sentences.filter((sentence) => !told.includes(sentence))
  const isThen = isOver(event, records.today)
  const names = list(open.map((one) => say((isThen && particularsThen[one]) || particulars[one])))
  const missing = open.length > 0 && say(texts.missing, { event: name, names })
  const noted = told.length ? say(texts.info, { event: name, info: told.join('; ') }) : missing
  // "paddock opens at 7:00" tells when to be there for it
  const clocks = open.includes('signingOn') && !told.length ? rest.filter(hasClock) : []
  const opening = clocks.length > 0 && say(texts.info, { event: name, info: clocks.join('; ') })
  const riders = exact.includes('companions') && ridersThere(records, event, formatter)
  return {
    // "who of the team rides today?" is told the riders before what isn't known
    head: [
      isOfTeam && riders,
      opening && `${opening}.`,
      opening ? say(texts.onlyMissing, { names }) : noted,
      !isOfTeam && riders,
    ]
      .filter(Boolean)
      .join(' '),
    facts: [
      told.length > 0 && missing,
      rest.length > 0 && say(texts.noted, { info: rest.join('; ') }),
      daysText(event, formatter),
    ],
    next: open.some(isOrganized) ? organizerToAsk(records, formatter, event) : undefined,
  }
}

/** When the rider goes out next: no record holds that, only the info text of today's event may. */
export function turnsOf(
  records: RiderRecords,
  formatter: Formatter,
  event: Event<string>,
  later?: DateRange,
): Answer {
  const { say, day } = formatter
  const name = eventText(event, formatter)
  const told = sentencesOf(event.info).filter(
    (sentence) =>
      hasClock(sentence) &&
      (['ridingGroup', 'ridingStart'] as const).some((one) => nuancesIn(sentence).has(one)),
  )
  return told.length
    ? { head: say(texts.info, { event: name, info: told.join('; ') }) }
    : {
        head: later
          ? say(texts.noTurnsThen, { event: name, day: dateRangeText(later, formatter) })
          : say(texts.noTurns, {
              event: name,
              day: day(event.endDate ?? event.startDate ?? records.today),
            }),
        next: organizerToAsk(records, formatter, event),
      }
}

/** Without an event there is nothing that could tell of it. */
const nothingNoted: typeof noEvent = (formatter, scope) => {
  const where = scope.comingName || formatter.say(texts.ahead)
  return {
    head: formatter.say(scope.said.has('noise') ? texts.noNoise : texts.notNoted, { event: where }),
    facts: [noEvent(formatter, scope).head],
  }
}

export const noiseIn = ({ info }: Event<string>) =>
  sentencesOf(info).filter((sentence) => topicsIn(sentence).has('noise'))

/** How loud a motorcycle may be depends on the track, so another event there tells it, too. */
export const noiseElsewhere = (records: RiderRecords, { trackId }: Event<string>) =>
  records.events().findLast((other) => other.trackId === trackId && noiseIn(other).length > 0)

/** Whoever asks for his money back after the day may mean the next one. */
function nothingToCancel(
  records: RiderRecords,
  formatter: Formatter,
  event: Event<string>,
): Answer {
  const { say } = formatter
  const isRidden = records.rides().some(({ eventId }) => eventId === event.id)
  return {
    head: say(isRidden ? texts.riddenAlready : texts.overAlready, {
      event: eventText(event, formatter),
    }),
    facts: [say(texts.cancelNext)],
    isOfAll: true,
  }
}

/** What the event's info text says about the things that a question names. */
export const infoOf = ofEvent((records, formatter, event, scope) => {
  const { say } = formatter
  const { said } = scope
  const name = eventText(onDaysNamed(event, scope.coming), formatter)
  const sentences = sentencesOf(event.info)
  const exact = particularsIn(scope)
  if (exact.includes('cancelling') && isOver(event, records.today))
    return nothingToCancel(records, formatter, event)
  if (exact.length)
    return particularsOf(records, event, formatter, { exact, isOfTeam: said.has('team') })
  // "from when may I get into the pit box?" doesn't ask for its number
  const isOfBox = !said.has('timetable') || said.has('which')
  const asked = (['timetable', 'pitBox', 'noise'] satisfies Topic[]).filter(
    (topic) => said.has(topic) && (topic !== 'pitBox' || isOfBox),
  )
  const isForEnd = said.has('closing') || said.has('end')
  const isForTime =
    !isAside(scope) &&
    !asked.includes('noise') &&
    (said.has('clock') || said.has('timetable') || isForEnd)
  const told = sentences.filter(
    (sentence) =>
      asked.some((topic) => topicsIn(sentence).has(topic)) || tellsAside(sentence, scope),
  )
  const clocks = sentences.filter(hasClock)
  const found = told.length || !isForTime || isForEnd ? told : clocks
  const others = sentences.filter((sentence) => !found.includes(sentence))
  const last = formatter.day(event.endDate ?? event.startDate ?? '')
  const other = !found.length && asked.includes('noise') && noiseElsewhere(records, event)
  const head = found.length
    ? say(texts.info, { event: name, info: found.join('; ') })
    : isForEnd
      ? say(texts.ends, { event: name, day: last })
      : say(isForTime ? texts.noTimes : asked.includes('noise') ? texts.noNoise : texts.notNoted, {
          event: name,
        })
  return {
    head: other
      ? `${head} ${say(texts.info, { event: eventText(other, formatter), info: noiseIn(other).join('; ') })}`
      : head,
    facts: [
      isForTime && !(isForEnd && daysText(event, formatter) === last) && daysText(event, formatter),
      others.length > 0 && say(texts.noted, { info: others.join('; ') }),
    ],
    next: found.length ? undefined : organizerToAsk(records, formatter, event),
    // the limit is the same for every motorcycle
    isOfAll: asked.includes('noise') || undefined,
  }
}, nothingNoted)

/** "When do I have to register?", once the event is booked: at the track, and not by a deadline. */
export const signingOnThere: FigureAnswering = (records, formatter, scope) =>
  infoOf(records, formatter, { ...scope, nuances: new Set(['signingOn']) })
