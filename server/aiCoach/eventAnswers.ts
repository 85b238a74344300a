/*
 * Answers a rider's questions about one event: what to prepare before it, and what came of it
 * afterwards. An answer looks up the event by the asked id, gathers facts from the rider's records
 * and returns a first line with facts, rows or a next step. The answers wrapped in whileAhead
 * prepare until the event's last day is over and then turn into eventHistory. The answers that
 * look back start from ridesOf and end in nothingRidden if it finds no best lap. Shared helpers
 * such as plannedTires and againstBefore keep separate answers from contradicting each other.
 * Nothing is stored between calls.
 */
import type { Event } from '@/contract/events'
import type { RidingWeather } from '../packing/ridingWeather'
import { complaintIn } from './handling'
import {
  bikeName,
  daysOfEvent,
  eventText,
  jobsToDo,
  kmAtEvent,
  partsToBuy,
  thingsToDo,
} from './motorcycleAnswers'
import type { RiderRecords } from './riderRecords'
import { byPace, daysOf, mean, quickest, type Ride, type TimedRide } from './rides'
import { analyzeLaps } from './sessionAnswers'
import { plainly, type Speech } from './speech'
import { tireName, tireState } from './tireAnswers'
import { cornerFacts, dayRows, ridesAt, setupRows, trackTips } from './trackAnswers'
import { eventTexts as texts } from './eventTexts'
import { type Answering, bestText, rideText, words } from './wording'

/**
 * From this chance of rain on, eventTiresReady tells the rider to pack for rain. rideInSuch has a
 * stricter bound of its own, 60, for choosing a wet setup.
 */
const likelyPercent = 30

/**
 * Gives undefined without a forecast, so callers can put the result straight into their facts.
 * Both ends are rounded before they are compared: 17.6 and 18.4 both round to 18 and show as one
 * temperature, not as a range.
 */
const weatherFact = (weather: RidingWeather | undefined, { say, temperature }: Speech) =>
  weather &&
  say(weather.isEstimate ? texts.estimate : texts.forecast, {
    air:
      Math.round(weather.minC) === Math.round(weather.maxC)
        ? temperature(weather.maxC)
        : `${temperature(weather.minC)} – ${temperature(weather.maxC)}`,
    rain: weather.rainPercent,
  })

/** The motorcycle planned for an event, else the only one there is. */
function bikeFor(records: RiderRecords, eventId: string) {
  // Without equipment for the event this is undefined and matches no motorcycle, so the fallback
  // below decides.
  const planned = records.equipmentOf(eventId)?.motorcycleId
  const bikes = records.motorcycles()
  // With several motorcycles and none planned the result stays undefined, because a guess would
  // put another bike's jobs and parts into the answer.
  return bikes.find(({ id }) => id === planned) ?? (bikes.length === 1 ? bikes[0] : undefined)
}

/**
 * Milliseconds in a day. Date-only strings parse as UTC midnight, so the difference of two of them
 * is a whole multiple of this, whatever the local clock changes.
 */
const dayMs = 86_400_000

/**
 * Whole days until the start: a difference of 259,200,000 ms gives 3. An event that has begun, or
 * has no start date, gives 0, which prepareEvent words as running.
 */
export const daysUntil = ({ startDate }: Event<string>, today: string) =>
  Math.max(0, (Date.parse((startDate ?? today).slice(0, 10)) - Date.parse(today)) / dayMs)

export const eventHistory: Answering = (records, speech, asked) => {
  const { say, lap } = speech
  const event = records.event(asked.id)
  const rides = ridesAt(records, event.trackId)
  // Undefined if no ride at the track has a lap time; then the general tips for the track answer
  // instead, asked with the track's id in place of the event's.
  const best = quickest(rides)
  if (!best) return trackTips(records, speech, { ...asked, id: event.trackId })
  return {
    head: say(texts.history, {
      track: best.track.name,
      days: daysOf(rides).length,
      count: rides.length,
      lap: lap(best.bestLapTime),
    }),
    facts: [bestText(best, speech)],
    rows: dayRows(rides, speech),
    next: say(texts.loadIt, { setup: best.setup?.name ?? rideText(best, speech) }),
  }
}

/** What was still to be prepared is past: then the coach tells how the rider did there. */
const whileAhead =
  (prepare: Answering): Answering =>
  async (records, speech, asked) => {
    // Looks up the event before the wrapped answer runs, so the choice between preparing and
    // looking back is made in one place for all answers that use this.
    const event = records.event(asked.id)
    const { startDate, endDate } = event
    // Compares dates as year-first text, which sorts like the calendar. The last day itself still
    // counts as ahead, and an event without dates is treated as being today, so it never turns
    // into history.
    if ((endDate ?? startDate ?? records.today).slice(0, 10) >= records.today)
      return prepare(records, speech, asked)
    // The history's own first line moves to the top of the facts, since the head now has to say
    // that the event is over.
    const history = await eventHistory(records, speech, asked)
    return {
      ...history,
      head: speech.say(texts.over, { event: eventText(event, speech) }),
      facts: [history.head, ...(history.facts ?? [])],
    }
  }

/** The quickest ride there in weather like that of the forecast, with a setup. */
function rideInSuch(rides: Ride[], weather: RidingWeather | undefined) {
  // Without a forecast the rain counts as 0, so a dry ride is looked for.
  const isWet = (weather?.rainPercent ?? 0) >= 60
  // Rides without a setup, or with an archived one, are left out, as the answer ends in advice to
  // load that setup.
  const named = byPace(rides).filter(({ setup }) => setup && !setup.isArchived)
  // If no ride matches the weather, the first in byPace's order is taken all the same: a setup
  // from other conditions is preferred to none.
  return named.find((ride) => ride.isWet === isWet) ?? named[0]
}

export const eventSetup = whileAhead(async (records, speech, { id }) => {
  const { say } = speech
  const event = records.event(id)
  const name = eventText(event, speech)
  const weather = await records.weatherOf(event)
  const rides = ridesAt(records, event.trackId)
  const best = rideInSuch(rides, weather)
  // A setup proven at the track goes before the one planned for the event. The planned one is used
  // only if no ride qualifies, and the facts then give the plan as the reason, not a ride.
  const setup = best?.setup?.name ?? records.equipmentOf(id)?.setup?.name
  if (!setup)
    return {
      head: say(texts.noSetup, { event: name }),
      facts: [weatherFact(weather, speech)],
      next: say(texts.planSetup, { event: name }),
    }
  return {
    head: say(texts.take, { event: name, setup }),
    facts: [
      best ? say(texts.because, { ride: rideText(best, speech) }) : say(texts.plannedSetup),
      weatherFact(weather, speech),
    ],
    rows: setupRows(rides, speech),
    next: say(texts.loadIt, { setup }),
  }
})

/** By what the rider does on a day there, else anywhere. */
function lapsAtEvent(records: RiderRecords, event: Event<string>) {
  // Rides at this track say most about it; for a track that is new to the rider, all rides stand
  // in.
  const there = ridesAt(records, event.trackId)
  const rides = there.length ? there : records.rides()
  const laps = rides.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0)
  // Laps per riding day times the days of the event: 120 laps on 3 days and an event of 2 days
  // give 80. The check for rides also avoids dividing by zero days.
  return rides.length ? Math.round((laps / daysOf(rides).length) * daysOfEvent(event)) : 0
}

/** The tires planned for an event, and the one that will not last it. */
function plannedTires(records: RiderRecords, event: Event<string>) {
  // The event may have no equipment at all; then no tire matches and the list is empty, which
  // callers read as no tires planned.
  const set = records.equipmentOf(event.id)
  const laps = lapsAtEvent(records, event)
  const tires = records
    .tires()
    .filter(({ id }) => id === set?.frontTireId || id === set?.rearTireId)
    .map((tire) => ({ tire, ...tireState(records, tire) }))
  // A tire fails if it is worn already or has fewer laps left than expected, such as 60 left for
  // 80. An unknown remainder is no reason to fail it. Only the first such tire is returned, in the
  // order of the records.
  const worn = tires.find(({ left, isWorn }) => isWorn || (left !== undefined && left < laps))
  return { laps, tires, worn }
}

/** What keeps the rider from riding at all, with what to do about it. */
function stopperOf(records: RiderRecords, event: Event<string>, speech: Speech) {
  // The order is a ranking: a lacking motorcycle is reported before lacking tires, and those
  // before worn ones. Only the first finding is returned, with the text and next step that belong
  // together.
  const { say } = speech
  const name = eventText(event, speech)
  if (records.sees('motorcycles') && !bikeFor(records, event.id))
    return { text: say(texts.noBike, { event: name }), next: say(texts.planBike, { event: name }) }
  // What the records don't let the coach see must not be reported as lacking, so the check ends
  // here without a stopper.
  if (!records.sees('tires')) return undefined
  const { tires, worn } = plannedTires(records, event)
  if (!tires.length)
    return {
      text: say(texts.noTires, { event: name }),
      next: say(texts.chooseTires, { event: name }),
    }
  const tire = worn && tireName(worn.tire)
  return tire
    ? { text: say(texts.tiresWorn, { event: name, tire }), next: say(texts.packTire, { tire }) }
    : undefined
}

export const prepareEvent = whileAhead(async (records, speech, { id, corners }) => {
  const { say, list } = speech
  const event = records.event(id)
  const name = eventText(event, speech)
  const days = daysUntil(event, records.today)
  const bike = bikeFor(records, id)
  // A stopper takes over the first line and the next step; the countdown then moves down into the
  // facts.
  const stopper = stopperOf(records, event, speech)
  // Jobs depend on the kilometers expected at the event, so that work falling due during it is
  // listed too. Without a known bike there is nothing to look up.
  const jobs = bike ? jobsToDo(records, bike.id, kmAtEvent(records, event), speech) : []
  const open = records.checklistOf(id).filter(({ isChecked }) => !isChecked)
  const noted = cornerFacts(records, speech, event.trackId, corners)
  // The first open item does double duty: it tells whether the list of open things is shown, and
  // it is what to pack first if neither a stopper nor a job comes before it.
  const [item] = open
  // 0 days picks the text for a running event, which includes the first day.
  const when = say(days ? texts.daysLeft : texts.running, { event: name, days })
  return {
    head: stopper?.text ?? when,
    facts: [
      stopper && when,
      ...jobs,
      weatherFact(await records.weatherOf(event), speech),
      item && say(texts.open, { items: list(open.slice(0, 5).map((one) => one.name)) }),
      bestText(quickest(ridesAt(records, event.trackId)), speech),
      ...noted.lines,
      ...(bike ? partsToBuy(records, bike.id, speech) : []),
    ],
    next:
      stopper?.next ??
      (jobs[0]
        ? say(texts.doFirst)
        : item
          ? say(texts.packFirst, { item: item.name })
          : (await trackTips(records, speech, { id: event.trackId, corners, text: '' })).next),
  }
})

export const eventTiresReady = whileAhead(async (records, speech, { id }) => {
  const { say } = speech
  const event = records.event(id)
  const name = eventText(event, speech)
  // The same check as in stopperOf, so this answer and prepareEvent name the same worn tire.
  const { laps, tires, worn } = plannedTires(records, event)
  const weather = await records.weatherOf(event)
  // No forecast counts as no rain, so the next step falls through to the pressure check.
  const rain = weather?.rainPercent ?? 0
  const [first] = tires
  if (!first)
    return {
      head: say(texts.noTires, { event: name }),
      facts: [weatherFact(weather, speech)],
      next: say(texts.chooseTires, { event: name }),
    }
  // A worn tire decides both the first line and the next step, even if rain is likely: replacing
  // it goes before packing for rain.
  return {
    head: worn
      ? say(texts.tiresWorn, { event: name, tire: tireName(worn.tire) })
      : say(texts.tiresReady, {
          event: name,
          tires: speech.list(tires.map(({ tire }) => tireName(tire))),
        }),
    facts: [
      ...tires.map(({ tire, usual }) =>
        say(usual === undefined ? texts.tireLaps : texts.tireUsual, {
          tire: tireName(tire),
          laps: tire.laps,
          usual: usual ?? '',
        }),
      ),
      laps > 0 && say(texts.willRide, { laps }),
      weatherFact(weather, speech),
    ],
    next: worn
      ? say(texts.packTire, { tire: tireName(worn.tire) })
      : rain >= likelyPercent
        ? say(texts.packRain, { rain })
        : say(texts.checkPressure, { tire: tireName(first.tire) }),
  }
})

/**
 * Not async, unlike its neighbors; whileAhead returns its result from an async function, so
 * callers get a promise either way.
 */
export const eventMaintenance = whileAhead((records, speech, { id }) => {
  const { say, distance } = speech
  const event = records.event(id)
  const name = eventText(event, speech)
  const bike = bikeFor(records, id)
  if (!bike)
    return { head: say(texts.noBike, { event: name }), next: say(texts.planBike, { event: name }) }
  const km = kmAtEvent(records, event)
  // The first line and the facts follow thingsToDo, while the next step follows jobsToDo. So a
  // bike can have things listed and still get the advice for afterwards.
  const things = thingsToDo(records, bike.id, km, speech)
  const known = { bike: bikeName(bike), event: name, count: things.length }
  return {
    head: say(things.length ? texts.bikeNeeds : texts.bikeReady, known),
    facts: [...things, km > 0 && say(texts.willCover, { distance: distance(km) })],
    next: jobsToDo(records, bike.id, km, speech).length
      ? say(texts.doFirst)
      : say(texts.padsAfter, { distance: distance(km) }),
  }
})

/** What is still open on its checklist. */
export const whatToPack = whileAhead((records, speech, { id }) => {
  const { say, list } = speech
  const event = eventText(records.event(id), speech)
  const items = records.checklistOf(id)
  const open = items.filter(({ isChecked }) => !isChecked)
  const [item] = open
  // No open item has two causes: everything is checked, or the checklist is empty. Only the second
  // gets a next step, to fill the list.
  if (!item)
    return items.length
      ? { head: say(texts.allPacked, { event }) }
      : { head: say(texts.noChecklist, { event }), next: say(texts.fillChecklist) }
  return {
    head: say(texts.toPack, { event, items: list(open.map(({ name }) => name)) }),
    next: say(texts.packFirst, { item: item.name }),
  }
})

/** What the rider entered of the event itself. */
export const eventDetails: Answering = (records, speech, { id }) => {
  const { say, number } = speech
  const event = records.event(id)
  const { price, organizer, info } = event
  const name = eventText(event, speech)
  // Only null counts as no price, so an event that costs 0 still tells it. Whole prices show no
  // decimals, while 120.5 gets two.
  const known = [
    organizer ? plainly(organizer) : '',
    price === null ? '' : say(texts.price, { price: number(price, price % 1 ? 2 : 0) }),
    info ? plainly(info) : '',
  ].filter(Boolean)
  return known.length
    ? { head: say(texts.details, { event: name }), facts: known }
    : { head: say(texts.noDetails, { event: name }) }
}

/** The rides of an event in the order of the day; without a timed one there is nothing to tell. */
function ridesOf(records: RiderRecords, id: string) {
  // The records list the newest ride first, hence the reversal. It works on the copy made by
  // filter and leaves the records' own list alone.
  const rides = records
    .rides()
    .filter(({ eventId }) => eventId === id)
    .reverse()
  return { rides, best: quickest(rides) }
}

const nothingRidden = (event: string, { say }: Speech) => ({
  head: say(texts.noSessions, { event }),
  next: say(texts.addSessions, { event }),
})

/** How the event's best lap stands against all that was ridden there before it. */
function againstBefore(records: RiderRecords, best: TimedRide, speech: Speech) {
  const { say, seconds } = speech
  // Compares like with like: rides of other events on earlier dates, and wet with wet or dry with
  // dry. Otherwise a rainy day would look like a setback.
  const before = quickest(
    ridesAt(records, best.trackId).filter(
      ({ eventId, date, isWet }) =>
        eventId !== best.eventId && date < best.date && isWet === best.isWet,
    ),
  )
  if (!before) return undefined
  // Negative if the event's lap is quicker. An equal lap gives 0 and is told as not a new best.
  const gap = seconds(best.bestLapTime - before.bestLapTime)
  return best.bestLapTime < before.bestLapTime
    ? say(texts.newBest, { gap })
    : say(texts.notBest, { gap, ride: rideText(before, speech) })
}

const notesOf = (records: RiderRecords, id: string) =>
  records.notes().filter(({ eventId }) => eventId === id)

/** What the laps of the last session say to work on. */
const focusOf = async (records: RiderRecords, rides: Ride[], speech: Speech, corners: number[]) => {
  // Sorted by date with the newest first; rides of the same date keep byPace's order, because the
  // sort is stable. Callers have already returned if there is no timed ride, which is what the
  // assertion at the end relies on.
  const last = byPace(rides).sort((one, other) => other.date.localeCompare(one.date))[0]!
  return analyzeLaps(records, speech, { id: last.id, corners, text: '' })
}

export const generateDebrief: Answering = async (records, speech, { id, corners }) => {
  const { say, lap, temperature } = speech
  const event = eventText(records.event(id), speech)
  const { rides, best } = ridesOf(records, id)
  if (!best) return nothingRidden(event, speech)
  // Only the next step of the lap analysis is used here; focusNext tells the whole of it.
  const { next } = await focusOf(records, rides, speech, corners)
  return {
    head: say(texts.debrief, {
      event,
      count: rides.length,
      laps: rides.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0),
      lap: lap(best.bestLapTime),
    }),
    facts: [
      againstBefore(records, best, speech),
      ...notesOf(records, id)
        .slice(0, 3)
        .map(({ text }) => say(texts.note, { note: text })),
      ...cornerFacts(records, speech, best.trackId, corners).lines,
    ],
    rows: [
      ['', ...[words.best, words.laps, words.air, words.setup].map((word) => say(word))],
      ...rides.map((ride, index) => [
        String(index + 1),
        ride.bestLapTime ? lap(ride.bestLapTime) : '–',
        String(ride.numberOfLaps),
        ride.airTemperature === null ? '–' : temperature(ride.airTemperature),
        plainly(ride.setup?.name ?? '–'),
      ]),
    ],
    next,
  }
}

export const keyLearnings: Answering = (records, speech, { id, corners }) => {
  const { say, seconds } = speech
  const event = eventText(records.event(id), speech)
  const { rides, best } = ridesOf(records, id)
  if (!best) return nothingRidden(event, speech)
  const others = byPace(rides).filter((ride) => ride.id !== best.id)
  // Counted from 1 in the order of riding, so a best lap in the third session gives 3.
  const place = rides.findIndex((ride) => ride.id === best.id) + 1
  // How far the other sessions' best laps are from the best on average: 100 and 102 against 99
  // give 2. A single timed session has nothing to compare with and gets a first line of its own.
  const gap = others.length
    ? mean(others.map(({ bestLapTime }) => bestLapTime)) - best.bestLapTime
    : 0
  return {
    head: others.length
      ? say(texts.learned, { event, place, gap: seconds(gap) })
      : say(texts.learnedOne, { event, ride: rideText(best, speech) }),
    facts: [
      bestText(best, speech),
      againstBefore(records, best, speech),
      complaintIn(notesOf(records, id), speech)?.text,
      ...cornerFacts(records, speech, best.trackId, corners).lines,
    ],
    next: best.setup
      ? say(texts.writeDown, { setup: best.setup.name })
      : say(texts.writeNote, { place }),
  }
}

export const focusNext: Answering = async (records, speech, { id, corners }) => {
  const event = eventText(records.event(id), speech)
  const { rides, best } = ridesOf(records, id)
  if (!best) return nothingRidden(event, speech)
  // The analysis keeps its advice, but its first line becomes a fact, because the head here names
  // the track.
  const answer = await focusOf(records, rides, speech, corners)
  return {
    head: speech.say(texts.focus, { track: best.track.name }),
    facts: [answer.head, ...(answer.facts ?? [])],
    next: answer.next,
  }
}
