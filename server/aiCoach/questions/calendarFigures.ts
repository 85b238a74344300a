/*
 * Ties the intents about calendar events to the functions that answer them, as a plain list of
 * entries. An entry names its intents in `of`, the topic combinations that call for it in `means`,
 * and the topics that may stand beside them in `more`; some add a `home`. One intent may stand in
 * several entries, and one answer may serve several: `eventFee` has three, for "fee", for "fee
 * event" and for a bare "howMuch", each with its own limits. The answers are handed over as
 * functions and run later, with the records, a formatter and the scope. A new wording usually
 * means a change to `means` or `more`, not to an answer.
 */
import { eventDays, eventDuration, nextSession } from '../answers/calendarAnswers'
import { laterToday } from '../answers/turnsOfDay'
import { lineup } from '../answers/lineup'
import { eventInfo, eventOrganizer, eventPlace, eventWebsite } from '../answers/eventDetails'
import { eventFee } from '../answers/eventPrices'
import { lastRide } from '../answers/resultAnswers'
import type { Figure } from './figureIntents'
import { beside, coming, past, places, skies, ways } from './topics'
import { slickWeather, weather } from '../answers/weatherAnswers'

/** The intents that ask about the events in the rider's calendar, and about their weather. */
export const calendarFigures: Figure[] = [
  {
    of: ['event_next'],
    answer: nextSession,
    means: ways(
      'when next, day next, day left, count next, count left, when event, event next, event weekend, next here, long next, long left, far next, next ride, when ride, next session, next day, when, next, where next',
    ),
    more: beside('count day event left session when where lineup amount', places, coming),
    home: ['event'],
  },
  {
    of: ['event_details'],
    answer: eventDays,
    means: ways('count day'),
    more: beside('event', places),
    home: ['event'],
  },
  {
    // "what's next?"
    of: ['event_next', 'events_list'],
    answer: nextSession,
    means: ways('next, event weekend'),
    more: beside('event', places, coming),
    home: ['progress'],
  },
  {
    of: ['ridden_last'],
    answer: lastRide,
    means: ways('where last, where last event, where last day'),
    more: beside('event day'),
    home: ['progress'],
  },
  {
    of: ['event_details'],
    answer: eventDuration,
    means: ways('duration, duration event, long endure, endure'),
    more: beside('event clock', places),
    home: ['event'],
  },
  {
    of: ['events_list'],
    answer: lineup,
    means: ways('lineup, lineup event, lineup count, lineup count event, lineup event next'),
    more: beside('event day count next left when where lineup plan', places, coming),
    home: ['event', 'progress'],
  },
  {
    of: ['events_list', 'event_next'],
    answer: lineup,
    means: ways('event next season, event next month, event count next season'),
    more: beside('event count which plan', places),
  },
  {
    of: ['events_list'],
    answer: lineup,
    // "how many days are left until the next event" asks for something else
    means: ways('count event left'),
    more: beside('event count left season month here'),
  },
  {
    of: ['event_details', 'events_cost'],
    answer: eventFee,
    means: ways('fee, priced, charged, fee here, fee weekend, fee next'),
    more: beside('event count day when session', places, past, coming),
    home: ['event'],
  },
  {
    of: ['events_cost', 'event_details'],
    answer: eventFee,
    means: ways('fee event, fee event count, fee day, fee track season'),
    more: beside('event count day session', places, past, coming),
    home: ['event', 'progress'],
  },
  {
    // "how much?" about an event asks for its price
    of: ['event_details'],
    answer: eventFee,
    means: ways('howMuch'),
    more: beside('here'),
    home: ['event'],
  },
  {
    of: ['event_details'],
    answer: eventOrganizer,
    means: ways('organizer, organizer event, organizer others, organizer others event'),
    more: beside('event others when day', places, past, coming),
    home: ['event'],
  },
  {
    of: ['event_details', 'event_next'],
    answer: eventPlace,
    means: ways('where, where event'),
    more: beside('event here track'),
    home: ['event'],
  },
  {
    of: ['event_details'],
    answer: eventWebsite,
    means: ways('website, website event'),
    more: beside('event where', places, coming),
    home: ['event'],
  },
  {
    of: ['event_details'],
    // The only entry here that chooses between answers. A question with the nuance `whichWeekday`
    // goes to `nextSession`, although its topics led to the timetable. Otherwise `laterToday` gets
    // the first try, and `eventInfo` is called only if that gives null or undefined; the `??`
    // would keep an empty string as the answer. Swapping the two would let `eventInfo` answer
    // before `laterToday` was asked. All three get the same records, formatter and scope, so the
    // nuance is the only thing that decides here. Questions about noise have their own entry and
    // go to `eventInfo` directly, without these steps.
    answer: (records, formatter, scope) =>
      scope.nuances.has('whichWeekday')
        ? nextSession(records, formatter, scope)
        : (laterToday(records, formatter, scope) ?? eventInfo(records, formatter, scope)),
    means: ways(
      'timetable, timetable event, timetable when, timetable clock, clock, clock event, clock when, clock next, clock end, end, end when, end event, end event when, closing, closing when, closing event, closing clock, closing when event, timetable first, pitBox, pitBox event',
    ),
    more: beside(
      'event when clock next day timetable closing first session where long far left bike dayPart due',
      places,
      coming,
    ),
    home: ['event'],
  },
  {
    of: ['event_details'],
    answer: eventInfo,
    means: ways('noise, noise count, noise event, noise bike, pitBox noise'),
    more: beside('event count best long far bike', places, coming),
    home: ['event'],
  },
  {
    of: ['event_weather'],
    answer: weather,
    means: ways(
      'weather, temperature, weather temperature, wet, dry, hot, cold, tooCold, warmEnough',
    ),
    more: beside(
      'analyze event day left dayPart hot cold count last when lineup due pack',
      places,
      coming,
      skies,
    ),
    home: ['event', 'session'],
  },
  {
    of: ['event_weather', 'tire_conditions'],
    answer: slickWeather,
    means: ways('tooCold tire, warmEnough tire'),
    more: beside('event day dayPart fit weather temperature compound', places, coming),
  },
]
