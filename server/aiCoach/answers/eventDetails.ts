/** Answers about what is entered for an event: its organizer, website, place and notes. */

import type { Answering } from './answerParts'
import { calendarTexts as texts } from './calendarTexts'
import { daysText, ofEvent } from './eventAsked'
import { daysUntil } from './eventFigures'
import { eventFee, isForPrice } from './eventPrices'
import { eventTexts } from './eventTexts'
import type { FigureAnswering } from './figureAnswers'
import { plainly } from '../formatter'
import { infoOf, isAside, particulars } from './infoText'
import { isOver } from '../questions/scope'
import type { Nuance } from '../questions/topics'
import { eventText } from './recordNames'

/** What the rider entered for the event: its days, price, organizer and information. */
const eventDetails: Answering = (records, formatter, { id }) => {
  const { say, money } = formatter
  const event = records.event(id)
  const { price, organizer, info, url } = event
  const name = eventText(event, formatter)
  const days = daysUntil(event, records.today)
  const known = [
    organizer ? plainly(organizer) : '',
    price === null ? '' : say(eventTexts.price, { price: money(price) }),
    info ? plainly(info) : '',
    url ? plainly(url) : '',
  ].filter(Boolean)
  const state = isOver(event, records.today)
    ? eventTexts.over
    : days
      ? eventTexts.daysLeft
      : eventTexts.running
  return {
    head: say(state, { event: name, days }),
    facts: known.length ? known : [say(eventTexts.noDetails)],
  }
}

export const eventOrganizer = ofEvent((records, formatter, event, scope) => {
  const { nuances, said } = scope
  const { organizer, price, url } = event
  if (said.has('website')) return eventWebsite(records, formatter, scope)
  const name = eventText(event, formatter)
  const who = organizer
    ? formatter.say(texts.organizer, { event: name, organizer })
    : formatter.say(texts.noOrganizer, { event: name })
  return {
    head: nuances.has('phone') ? `${who} ${formatter.say(texts.noPhone)}` : who,
    facts: [
      nuances.has('phone') && !!url && plainly(url),
      price !== null && formatter.say(eventTexts.price, { price: formatter.money(price) }),
    ],
  }
})

export const eventWebsite = ofEvent((_, formatter, event) => {
  const { url } = event
  const name = eventText(event, formatter)
  return {
    head: url
      ? formatter.say(texts.website, { event: name, url })
      : formatter.say(texts.noWebsite, { event: name }),
  }
})

export const eventInfo: FigureAnswering = (records, formatter, scope) =>
  (isForPrice(scope) ? eventFee : infoOf)(records, formatter, scope)

/** What the rider noted at an event. */
export const eventNotes: Answering = (records, formatter, { id }) => {
  const { say } = formatter
  const event = records.event(id)
  const name = eventText(event, formatter)
  const [latest, ...others] = records.notes().filter(({ eventId }) => eventId === id)
  return {
    head: latest
      ? say(texts.info, { event: name, info: latest.text })
      : say(texts.nothingWritten, { event: name }),
    facts: [
      ...others.map(({ text }) => say(texts.noted, { info: text })),
      !!event.info && say(texts.noted, { info: event.info }),
    ],
  }
}

/** All that is known of an event, or what exactly a question asks for. */
export const detailsAsked: Answering = (records, formatter, asked) => {
  const { scope } = asked
  if (scope && isForPrice(scope)) return eventFee(records, formatter, scope)
  const isExact = Object.keys(particulars).some((one) => scope?.nuances.has(one as Nuance)) // its own names
  return scope && (isExact || isAside(scope))
    ? eventInfo(records, formatter, scope)
    : eventDetails(records, formatter, asked)
}

export const eventPlace = ofEvent((records, formatter, event, scope) => {
  // "where do we sleep?"
  if (isAside(scope)) return infoOf(records, formatter, scope)
  const { track } = event
  const places = [track?.name, track?.location, track?.country].filter(Boolean)
  return {
    head: places.length
      ? formatter.say(texts.place, {
          days: daysText(event, formatter),
          place: [...new Set(places)].join(', '),
        })
      : formatter.say(texts.notNoted, { event: eventText(event, formatter) }),
  }
})
