/** Answers about what is entered for an event: its organizer, website, place and notes. */

import type { Answering } from './answerParts'
import { calendarTexts as texts } from './calendarTexts'
import { asPlanned, daysText, ofEvent } from './eventAsked'
import { daysUntil } from './eventFigures'
import { eventFee, isForPrice } from './eventPrices'
import { eventTexts } from './eventTexts'
import type { FigureAnswering } from './figureAnswers'
import { plainly } from '../formatter'
import { infoOf, isNotedOnly, organizerToAsk, orInfo, sentencesOf, tellsAside } from './infoText'
import { isOver } from '../questions/scope'
import { eventText } from './recordNames'
import { laterDays } from './teamRacesAhead'

/** What the rider entered for the event: its days, price, organizer and information. */
const eventDetails: Answering = (records, formatter, { id }) => {
  const { say, money } = formatter
  const event = asPlanned(records, records.event(id))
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

/** A phone number of ten digits or so, and an address of the post. */
const contacts = { phone: /(?:\d[ /()-]{0,2}){7,}/, mail: /\S@\S/ }

/** Who runs an event; `contact` is how the rider wants to reach him, which only the info text may tell. */
const organizerOf = (contact?: keyof typeof contacts) =>
  ofEvent(async (records, formatter, event, scope) => {
    const { nuances, said } = scope
    const { organizer, price, url, info } = event
    const isForBoth = said.has('website') && said.has('organizer')
    if (said.has('website') && !isForBoth && !contact)
      return eventWebsite(records, formatter, scope)
    const name = eventText(event, formatter)
    const who = organizer
      ? formatter.say(texts.organizer, { event: name, organizer })
      : formatter.say(texts.noOrganizer, { event: name })
    const fee =
      price === null
        ? formatter.say(texts.noFee, { event: name })
        : formatter.say(eventTexts.price, { price: formatter.money(price) })
    const way = contact ?? (nuances.has('phone') ? 'phone' : undefined)
    const told = way && sentencesOf(info).filter((sentence) => contacts[way].test(sentence))
    const missing = way && formatter.say(way === 'mail' ? texts.noMail : texts.noPhone)
    return {
      head: [who, told?.length ? formatter.say(texts.noted, { info: told.join('; ') }) : missing]
        .filter(Boolean)
        .join(' '),
      also: [
        ...(said.has('where') ? [await placeOf(records, formatter, scope)] : []),
        ...(isForBoth ? [await eventWebsite(records, formatter, scope)] : []),
      ],
      facts: [
        !!way && !!url && plainly(url),
        !contact && (price !== null || isForPrice(scope)) && fee,
      ],
    }
  })

export const eventOrganizer = organizerOf()
/** "Does the organiser have a phone number?" */
export const organizersPhone = organizerOf('phone')
export const organizersMail = organizerOf('mail')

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
  if (!scope) return eventDetails(records, formatter, asked)
  // "and for fuel?"
  if (isForPrice(scope) || scope.said.has('fuel')) return eventFee(records, formatter, scope)
  // "when do I have to be there tomorrow?"
  const isForLaterDay = scope.said.has('when') && !!laterDays(records, scope)
  if (isForLaterDay)
    return infoOf(records, formatter, { ...scope, said: new Set([...scope.said, 'clock']) })
  return isNotedOnly(scope)
    ? infoOf(records, formatter, scope)
    : eventDetails(records, formatter, asked)
}

const placeOf = ofEvent((_, formatter, event, { nuances }) => {
  const { track } = event
  const places = [track?.name, track?.location, track?.country].filter(Boolean)
  const place = places.length
    ? formatter.say(texts.place, {
        days: daysText(event, formatter),
        place: [...new Set(places)].join(', '),
      })
    : formatter.say(texts.notNoted, { event: eventText(event, formatter) })
  return {
    head: nuances.has('address') ? `${place} ${formatter.say(texts.noAddress)}` : place,
    facts: [
      nuances.has('address') && !!event.info && formatter.say(texts.noted, { info: event.info }),
    ],
  }
})

/** Where an event takes place; "where do we sleep?" asks for something else. */
export const eventPlace = orInfo(placeOf)

/** Food, showers, shops and hotels: no record holds them, only the info text of an event may. */
export const amenities: FigureAnswering = (records, formatter, scope) => {
  const { say } = formatter
  const { event, nuances, said } = scope
  // "how much is it with the hotel?"
  if (event && (isForPrice(scope) || said.has('howMuch')))
    return eventFee(records, formatter, scope)
  if (!event || !records.sees('events')) return { head: say(texts.noAmenities) }
  const told = sentencesOf(event.info).filter((sentence) => tellsAside(sentence, { nuances }))
  return {
    head: told.length
      ? say(texts.info, { event: eventText(event, formatter), info: told.join('; ') })
      : say(texts.noAmenities),
    next: told.length ? undefined : organizerToAsk(records, formatter, event),
  }
}
