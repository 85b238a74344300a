import type { Event } from '@/contract/events'
import type { RidingWeather } from '../packing/ridingWeather'
import { complaintIn } from './handling'
import { bikeName, daysOfEvent, eventText, kmAtEvent, thingsToDo } from './motorcycleAnswers'
import type { RiderRecords } from './riderRecords'
import { byPace, daysOf, mean, quickest, type Ride, type TimedRide } from './rides'
import { analyzeLaps } from './sessionAnswers'
import { plainly, type Speech } from './speech'
import { tireName, tireState } from './tireAnswers'
import { cornerFacts, dayRows, ridesAt, setupRows, trackTips } from './trackAnswers'
import { eventTexts as texts } from './eventTexts'
import { type Answering, bestText, rideText, words } from './wording'

const likelyPercent = 30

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
  const planned = records.equipmentOf(eventId)?.motorcycleId
  const bikes = records.motorcycles()
  return bikes.find(({ id }) => id === planned) ?? (bikes.length === 1 ? bikes[0] : undefined)
}

const dayMs = 86_400_000

const daysUntil = ({ startDate }: Event<string>, today: string) =>
  Math.max(0, (Date.parse((startDate ?? today).slice(0, 10)) - Date.parse(today)) / dayMs)

export const eventHistory: Answering = (records, speech, asked) => {
  const { say, lap } = speech
  const event = records.event(asked.id)
  const rides = ridesAt(records, event.trackId)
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
    const event = records.event(asked.id)
    const { startDate, endDate } = event
    if ((endDate ?? startDate ?? records.today).slice(0, 10) >= records.today)
      return prepare(records, speech, asked)
    const history = await eventHistory(records, speech, asked)
    return {
      ...history,
      head: speech.say(texts.over, { event: eventText(event, speech) }),
      facts: [history.head, ...(history.facts ?? [])],
    }
  }

export const prepareEvent = whileAhead(async (records, speech, { id, corners }) => {
  const { say, list } = speech
  const event = records.event(id)
  const name = eventText(event, speech)
  const days = daysUntil(event, records.today)
  const bike = bikeFor(records, id)
  const things = bike ? thingsToDo(records, bike.id, kmAtEvent(records, event), speech) : []
  const open = records.checklistOf(id).filter(({ isChecked }) => !isChecked)
  const noted = cornerFacts(records, speech, event.trackId, corners)
  const [item] = open
  return {
    head: days ? say(texts.daysLeft, { event: name, days }) : say(texts.running, { event: name }),
    facts: [
      ...things,
      weatherFact(await records.weatherOf(event), speech),
      item && say(texts.open, { items: list(open.slice(0, 5).map((one) => one.name)) }),
      bestText(quickest(ridesAt(records, event.trackId)), speech),
      ...noted.lines,
    ],
    next: things.length
      ? say(texts.doFirst)
      : item
        ? say(texts.packFirst, { item: item.name })
        : (await trackTips(records, speech, { id: event.trackId, corners, text: '' })).next,
  }
})

/** The quickest ride there in weather like that of the forecast, with a setup. */
function rideInSuch(rides: Ride[], weather: RidingWeather | undefined) {
  const isWet = (weather?.rainPercent ?? 0) >= 60
  const named = byPace(rides).filter(({ setup }) => setup && !setup.isArchived)
  return named.find((ride) => ride.isWet === isWet) ?? named[0]
}

export const eventSetup = whileAhead(async (records, speech, { id }) => {
  const { say } = speech
  const event = records.event(id)
  const name = eventText(event, speech)
  const weather = await records.weatherOf(event)
  const rides = ridesAt(records, event.trackId)
  const best = rideInSuch(rides, weather)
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
  const there = ridesAt(records, event.trackId)
  const rides = there.length ? there : records.rides()
  const laps = rides.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0)
  return rides.length ? Math.round((laps / daysOf(rides).length) * daysOfEvent(event)) : 0
}

export const eventTiresReady = whileAhead(async (records, speech, { id }) => {
  const { say } = speech
  const event = records.event(id)
  const name = eventText(event, speech)
  const set = records.equipmentOf(id)
  const tires = records
    .tires()
    .filter((tire) => tire.id === set?.frontTireId || tire.id === set?.rearTireId)
  const weather = await records.weatherOf(event)
  const rain = weather?.rainPercent ?? 0
  const [first] = tires
  if (!first)
    return {
      head: say(texts.noTires, { event: name }),
      facts: [weatherFact(weather, speech)],
      next: say(texts.chooseTires, { event: name }),
    }
  const laps = lapsAtEvent(records, event)
  const states = tires.map((tire) => ({ tire, ...tireState(records, tire) }))
  const worn = states.find(({ left, isWorn }) => isWorn || (left !== undefined && left < laps))
  return {
    head: worn
      ? say(texts.tiresWorn, { event: name, tire: tireName(worn.tire) })
      : say(texts.tiresReady, { event: name }),
    facts: [
      ...states.map(({ tire, usual }) =>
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
        : say(texts.checkPressure, { tire: tireName(first) }),
  }
})

export const eventMaintenance = whileAhead((records, speech, { id }) => {
  const { say, distance } = speech
  const event = records.event(id)
  const name = eventText(event, speech)
  const bike = bikeFor(records, id)
  if (!bike)
    return { head: say(texts.noBike, { event: name }), next: say(texts.planSetup, { event: name }) }
  const km = kmAtEvent(records, event)
  const things = thingsToDo(records, bike.id, km, speech)
  const known = { bike: bikeName(bike), event: name, count: things.length }
  return {
    head: say(things.length ? texts.bikeNeeds : texts.bikeReady, known),
    facts: [...things, km > 0 && say(texts.willCover, { distance: distance(km) })],
    next: things.length ? say(texts.doFirst) : say(texts.padsAfter, { distance: distance(km) }),
  }
})

/** The rides of an event in the order of the day; without a timed one there is nothing to tell. */
function ridesOf(records: RiderRecords, id: string) {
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
  const before = quickest(
    ridesAt(records, best.trackId).filter(
      ({ eventId, date, isWet }) =>
        eventId !== best.eventId && date < best.date && isWet === best.isWet,
    ),
  )
  if (!before) return undefined
  const gap = seconds(best.bestLapTime - before.bestLapTime)
  return best.bestLapTime < before.bestLapTime
    ? say(texts.newBest, { gap })
    : say(texts.notBest, { gap, ride: rideText(before, speech) })
}

const notesOf = (records: RiderRecords, id: string) =>
  records.notes().filter(({ eventId }) => eventId === id)

/** What the laps of the last session say to work on. */
const focusOf = async (records: RiderRecords, rides: Ride[], speech: Speech, corners: number[]) => {
  const last = byPace(rides).sort((one, other) => other.date.localeCompare(one.date))[0]!
  return analyzeLaps(records, speech, { id: last.id, corners, text: '' })
}

export const generateDebrief: Answering = async (records, speech, { id, corners }) => {
  const { say, lap, temperature } = speech
  const event = eventText(records.event(id), speech)
  const { rides, best } = ridesOf(records, id)
  if (!best) return nothingRidden(event, speech)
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
  const place = rides.findIndex((ride) => ride.id === best.id) + 1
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
  const answer = await focusOf(records, rides, speech, corners)
  return {
    head: speech.say(texts.focus, { track: best.track.name }),
    facts: [answer.head, ...(answer.facts ?? [])],
    next: answer.next,
  }
}
