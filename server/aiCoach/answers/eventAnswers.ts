/*
 * Answers what a rider asks about one event: how to prepare, which setup and tires to take, what
 * to pack, and afterwards how it went. Each answer is a function of the records, the formatter and
 * the question, and returns a head with optional facts, rows and a next step. `whileAhead` wraps
 * those that only make sense before the event and hands over to a look back once it has ended. The
 * helpers for motorcycle, tires, sessions and weather are shared, so the answers agree on what is
 * planned, worn or ridden.
 */
import type { Session } from '@/contract/sessions'
import type { Event, EventChecklistItem } from '@/contract/events'
import { plain } from '../../lib/plainText'
import type { RidingWeather } from '../../packing/ridingWeather'
import { isRainTire } from '../../tires/isRainTire'
import { complaintIn } from './handling'
import {
  bikeName,
  daysOfEvent,
  eventText,
  jobsToDo,
  kmAtEvent,
  partsToBuy,
} from './motorcycleAnswers'
import type { RiderRecords } from '../riderRecords'
import { isOver, type Scope } from '../questions/scope'
import { byPace, daysOf, isTimed, mean, quickest, type TimedSession } from './sessionFigures'
import { analyzeLaps } from './sessionAnswers'
import { plainly, type Formatter } from '../formatter'
import { tireName, tireState } from './tireAnswers'
import { sumOf } from './amountAnswers'
import { cornerFacts, dayRows, ridesAt, sessionsAt, setupRows, trackTips } from './trackAnswers'
import { eventTexts as texts } from './eventTexts'
import { topicsIn } from '../questions/topics'
import { type Answering, bestText, sessionText, words } from './answerParts'

/** From this probability of rain on, rain tires should be packed. */
const likelyPercent = 30

/**
 * Without weather this gives undefined instead of a sentence. The range shrinks to one temperature
 * if both ends round to the same degree: 17.6 and 18.3 both become 18.
 */
const weatherFact = (weather: RidingWeather | undefined, { say, temperature }: Formatter) =>
  weather &&
  say(weather.isEstimate ? texts.estimate : texts.forecast, {
    air:
      Math.round(weather.minC) === Math.round(weather.maxC)
        ? temperature(weather.maxC)
        : `${temperature(weather.minC)} – ${temperature(weather.maxC)}`,
    rain: weather.rainPercent,
  })

/** The motorcycle that the rider asks about or plans for an event, otherwise his only one. */
function bikeFor(records: RiderRecords, eventId: string, scope?: Scope) {
  // A motorcycle whose page the question was asked on wins over the one planned for the event.
  const own = scope?.category === 'motorcycle' ? scope.related.motorcycle : undefined
  const planned = own ?? records.equipmentOf(eventId)?.motorcycleId
  const bikes = records.motorcycles()
  // With several motorcycles and no plan the choice stays open, and callers treat undefined as a
  // motorcycle that still has to be planned.
  return bikes.find(({ id }) => id === planned) ?? (bikes.length === 1 ? bikes[0] : undefined)
}

/**
 * One day in milliseconds, the unit of `Date.parse`.
 */
const dayMs = 86_400_000

/**
 * Counts days from today to the start: from the 8th to the 10th it is 172,800,000 / 86,400,000 =
 * 2. Cutting the start to its first ten characters drops a time of day, which would leave a
 * fraction. A missing start counts as today, and one in the past gives 0, which callers read as
 * "running".
 */
export const daysUntil = ({ startDate }: Event<string>, today: string) =>
  Math.max(0, (Date.parse((startDate ?? today).slice(0, 10)) - Date.parse(today)) / dayMs)

/**
 * Sums up the rides at the event's track, whichever event they belong to. It needs a timed lap for
 * its head.
 */
const eventHistory: Answering = (records, formatter, asked) => {
  const { say, lap } = formatter
  const event = records.event(asked.id)
  const sessions = ridesAt(records, event.trackId)
  const best = quickest(sessions)
  // `trackTips` expects the id of a track, so the event's id is replaced while the rest of the
  // question is passed on.
  if (!best) return trackTips(records, formatter, { ...asked, id: event.trackId })
  return {
    head: say(texts.history, {
      track: best.track.name,
      ...sumOf(sessions, formatter),
      lap: lap(best.bestLapTime),
    }),
    facts: [bestText(best, formatter)],
    rows: dayRows(sessions, formatter),
    next: say(texts.loadIt, { setup: best.setup?.name ?? sessionText(best, formatter) }),
  }
}

/**
 * Wraps an answer about preparing for an event. Once the event is over, another answer follows: how
 * the rider did at its track, unless `after` says otherwise.
 */
const whileAhead =
  (prepare: Answering, after: Answering = afterwards): Answering =>
  (records, formatter, asked) =>
    isOver(records.event(asked.id), records.today)
      ? after(records, formatter, asked)
      : prepare(records, formatter, asked)

/**
 * Keeps the rows and next step of the history, but opens with the event being over and moves the
 * old head to the first fact. `whileAhead` reads this constant as its default when it is called,
 * so it has to be defined above the first call that leaves out `after`.
 */
const afterwards: Answering = async (records, formatter, asked) => {
  const history = await eventHistory(records, formatter, asked)
  return {
    ...history,
    head: formatter.say(texts.over, { event: eventText(records.event(asked.id), formatter) }),
    facts: [history.head, ...(history.facts ?? [])],
  }
}

/** Prepares the next event instead of one that is over. */
const forNext =
  (prepare: Answering): Answering =>
  async (records, formatter, asked) => {
    // Only the first coming event is prepared; if there is none, the look back at the event asked
    // about is the answer.
    const [next] = records.comingEvents()
    if (!next) return afterwards(records, formatter, asked)
    // From here on the answer is about the next event, as its id replaces the one in the question.
    const answer = await prepare(records, formatter, { ...asked, id: next.id })
    // This uses the original id again, to tell the rider that the event he asked about has ended.
    const over = formatter.say(texts.over, { event: eventText(records.event(asked.id), formatter) })
    return { ...answer, facts: [...(answer.facts ?? []), over] }
  }

/**
 * A set keeps the order in which names first appear, and the filter then drops undefined and empty
 * ones. Callers can therefore pass failed lookups without checking them.
 */
const distinct = (names: (string | undefined)[]) => [...new Set(names)].filter(Boolean) as string[]

/** The motorcycle, tires and setup that were used at an event: as entered, and as its sessions tell. */
export const equipmentUsed: Answering = async (records, formatter, asked) => {
  const { say, list } = formatter
  const { id } = asked
  const event = eventText(records.event(id), formatter)
  // Sessions and the equipment entered for the event both carry ids of motorcycle and tires and a
  // setup, so they can be read as one list. The `flat` turns a missing entry into no element.
  const used = [
    ...records.sessions().filter(({ eventId }) => eventId === id),
    ...[records.equipmentOf(id) ?? []].flat(),
  ]
  const tires = records.tires()
  // The names come out as motorcycles, then tires, then setups. A motorcycle ridden in five
  // sessions is named once.
  const gear = distinct([
    ...used.map(({ motorcycleId }) => {
      // An id that is empty or matches no motorcycle gives undefined, which `distinct` removes.
      const bike = records.motorcycles().find((one) => one.id === motorcycleId)
      return bike && bikeName(bike)
    }),
    ...used
      .flatMap(({ frontTireId, rearTireId }) => [frontTireId, rearTireId])
      .map((tireId) => {
        const tire = tires.find((one) => one.id === tireId)
        return tire && tireName(tire)
      }),
    ...used.map(({ setup }) => setup?.name),
  ])
  // A single session at the event is enough to call the equipment used; without one it is only
  // planned.
  const isRidden = records.sessions().some(({ eventId }) => eventId === id)
  const known = isRidden ? texts.used : texts.planned
  // After the event, the head of the history is added, so the rider also learns how he did at that
  // track.
  return {
    head: say(gear.length ? known : texts.nothingUsed, { event, gear: list(gear) }),
    facts: isOver(records.event(id), records.today)
      ? [say(texts.over, { event }), (await eventHistory(records, formatter, asked)).head]
      : [],
  }
}

/** The quickest session with a setup in weather like the forecast, otherwise in any weather. */
function sessionInLikeWeather(sessions: Session[], weather: RidingWeather | undefined) {
  // Without a forecast the event counts as dry. The limit is higher than `likelyPercent`: at 45 %
  // rain the rain tires are advised, but the setup is still chosen from dry sessions.
  const isWet = (weather?.rainPercent ?? 0) >= 60
  // Sessions without a setup or with an archived one are left out, since their setup couldn't be
  // recommended.
  const named = byPace(sessions).filter(({ setup }) => setup && !setup.isArchived)
  // Pace order is kept by the filter, so the first match is the quickest one in such weather. If
  // no session matches the weather, the quickest of the others is taken.
  return named.find((session) => session.isWet === isWet) ?? named[0]
}

/**
 * Recommends a setup that has proved itself at the track, and explains the choice by the session
 * it was ridden in.
 */
const setupToTake: Answering = async (records, formatter, { id }) => {
  const { say } = formatter
  const event = records.event(id)
  const name = eventText(event, formatter)
  const weather = await records.weatherOf(event)
  const sessions = sessionsAt(records, event.trackId)
  const best = sessionInLikeWeather(sessions, weather)
  // The setup planned for the event counts only if no session at the track offers one.
  const setup = best?.setup?.name ?? records.equipmentOf(id)?.setup?.name
  if (!setup)
    return {
      head: say(texts.noSetup, { event: name }),
      facts: [weatherFact(weather, formatter)],
      next: say(texts.planSetup, { event: name }),
    }
  return {
    head: say(texts.take, { event: name, setup }),
    facts: [
      best
        ? say(texts.because, { session: sessionText(best, formatter) })
        : say(texts.plannedSetup),
      weatherFact(weather, formatter),
    ],
    rows: setupRows(sessions, formatter),
    next: say(texts.loadIt, { setup }),
  }
}

/**
 * Once the event is over, the question about its setup is answered with what was used there.
 */
export const eventSetup = whileAhead(setupToTake, equipmentUsed)

/**
 * The number of laps that the rider is likely to ride at an event: his average per day at that
 * track or, if he has never ridden there, at all tracks.
 */
function lapsAtEvent(records: RiderRecords, event: Event<string>) {
  const there = sessionsAt(records, event.trackId)
  // The fallback depends on sessions at the track, not on laps.
  const sessions = there.length ? there : records.sessions()
  const laps = sessions.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0)
  // With 120 laps on 3 days, an event of 2 days gives 120 / 3 * 2 = 80. Without any session the
  // result is 0, which also avoids dividing by zero days.
  return sessions.length ? Math.round((laps / daysOf(sessions).length) * daysOfEvent(event)) : 0
}

/** The tires planned for an event; `worn` is one that won't last until its end. */
function plannedTires(records: RiderRecords, event: Event<string>) {
  // If nothing was entered for the event, no tire matches and the list stays empty.
  const set = records.equipmentOf(event.id)
  const laps = lapsAtEvent(records, event)
  const tires = records
    .tires()
    .filter(({ id }) => id === set?.frontTireId || id === set?.rearTireId)
    .map((tire) => ({ tire, ...tireState(records, tire) }))
  // With 80 laps expected, a tire with 60 left counts as worn, even if it isn't yet. If the laps
  // left are unknown, only `isWorn` decides. The first match is reported, even if both tires are
  // affected.
  const worn = tires.find(({ left, isWorn }) => isWorn || (left !== undefined && left < laps))
  return { laps, tires, worn }
}

/** The reason why the rider can't ride at an event yet, and what to do about it. */
function stopperOf(records: RiderRecords, event: Event<string>, formatter: Formatter) {
  // The checks run from the motorcycle to the tires, and the first obstacle found is the only one
  // reported. Undefined means that nothing was found.
  const { say } = formatter
  const name = eventText(event, formatter)
  // A missing motorcycle is reported only if `sees` says that the records include motorcycles;
  // otherwise its absence would prove nothing.
  if (records.sees('motorcycles') && !bikeFor(records, event.id))
    return { text: say(texts.noBike, { event: name }), next: say(texts.planBike, { event: name }) }
  // The same holds for tires, so the check ends here without them.
  if (!records.sees('tires')) return undefined
  const { tires, worn } = plannedTires(records, event)
  if (!tires.length)
    return {
      text: say(texts.noTires, { event: name }),
      next: say(texts.chooseTires, { event: name }),
    }
  // The name is undefined if no tire is worn, and then there is no stopper.
  const tire = worn && tireName(worn.tire)
  return tire
    ? { text: say(texts.tiresWorn, { event: name, tire }), next: say(texts.packTire, { tire }) }
    : undefined
}

/**
 * Gathers everything still open before an event, and picks the most urgent part as its head and
 * next step.
 */
const prepare: Answering = async (records, formatter, { id, corners, scope }) => {
  const { say, list } = formatter
  const event = records.event(id)
  const name = eventText(event, formatter)
  const days = daysUntil(event, records.today)
  const bike = bikeFor(records, id, scope)
  // This comes before the other findings because a stopper takes over both the head and the next
  // step.
  const stopper = stopperOf(records, event, formatter)
  // Jobs are judged with the distance expected at the event, and need a known motorcycle.
  const jobs = bike ? jobsToDo(records, bike.id, kmAtEvent(records, event), formatter) : []
  const open = records.checklistOf(id).filter(({ isChecked }) => !isChecked)
  const noted = cornerFacts(records, formatter, event.trackId, corners)
  const [item] = open
  // 0 days left selects the text for an event that is running.
  const when = say(days ? texts.daysLeft : texts.running, { event: name, days })
  // If there is a stopper, the days left move from the head to the facts. The next step follows a
  // fixed order: the stopper, then a job on the motorcycle, then the first unpacked item, and tips
  // for the track only if nothing else is open.
  return {
    head: stopper?.text ?? when,
    facts: [
      stopper && when,
      ...jobs,
      weatherFact(await records.weatherOf(event), formatter),
      item && say(texts.open, { items: list(open.slice(0, 5).map((one) => one.name)) }),
      bestText(quickest(sessionsAt(records, event.trackId)), formatter),
      ...noted.lines,
      ...(bike ? partsToBuy(records, bike.id, formatter) : []),
    ],
    next:
      stopper?.next ??
      (jobs[0]
        ? say(texts.doFirst)
        : item
          ? say(texts.packFirst, { item: item.name })
          : (await trackTips(records, formatter, { id: event.trackId, corners, text: '' })).next),
  }
}

/**
 * No second answer is given here, so `afterwards` takes over when the event has ended.
 */
export const prepareEvent = whileAhead(prepare)

/** Whether rain tires are needed at an event. */
const rainTires: Answering = async (records, formatter, { id }) => {
  const { say, list } = formatter
  const event = records.event(id)
  const weather = await records.weatherOf(event)
  // Retired and archived tires are left out, as the rider is told to use what he owns now.
  const own = records
    .tires()
    .filter(({ status, isArchived }) => status !== 'Retired' && !isArchived)
    .filter(isRainTire)
  // A missing forecast counts as 0 % and leads to the answer that no rain tires are needed.
  const known = { event: eventText(event, formatter), rain: weather?.rainPercent ?? 0 }
  return {
    head: say(known.rain >= likelyPercent ? texts.rainTires : texts.noRainTires, known),
    facts: [
      own.length > 0 && say(texts.ownRainTires, { tires: list(own.map(tireName)) }),
      weatherFact(weather, formatter),
    ],
  }
}

/**
 * Judges whether the planned tires will last for the event, with the weather as a second concern.
 */
const tiresToTake: Answering = async (records, formatter, asked) => {
  const { say } = formatter
  const { id } = asked
  const event = records.event(id)
  const name = eventText(event, formatter)
  // Questions about rain tires branch off before the planned tires are read, so they get an answer
  // even if none are planned.
  if (topicsIn(asked.text).has('rainTire')) return rainTires(records, formatter, asked)
  const { laps, tires, worn } = plannedTires(records, event)
  const weather = await records.weatherOf(event)
  const rain = weather?.rainPercent ?? 0
  const [first] = tires
  // Without planned tires there is nothing to judge, so the next step is to choose some.
  if (!first)
    return {
      head: say(texts.noTires, { event: name }),
      facts: [weatherFact(weather, formatter)],
      next: say(texts.chooseTires, { event: name }),
    }
  // A worn tire decides both head and next step. Otherwise rain from 30 % on asks for rain tires,
  // and only below that is the pressure check suggested.
  return {
    head: worn
      ? say(texts.tiresWorn, { event: name, tire: tireName(worn.tire) })
      : say(texts.tiresReady, {
          event: name,
          tires: formatter.list(tires.map(({ tire }) => tireName(tire))),
        }),
    facts: [
      ...tires.map(({ tire, usual }) =>
        say(usual === undefined ? texts.tireLaps : texts.tireUsual, {
          tire: tireName(tire),
          laps: tire.laps,
          usual: usual ?? '',
        }),
      ),
      laps > 0 && say(texts.willSession, { laps }),
      weatherFact(weather, formatter),
    ],
    next: worn
      ? say(texts.packTire, { tire: tireName(worn.tire) })
      : rain >= likelyPercent
        ? say(texts.packRain, { rain })
        : say(texts.checkPressure, { tire: tireName(first.tire) }),
  }
}

/**
 * After the event, the rider gets the equipment that was used instead of advice on tires.
 */
export const eventTiresReady = whileAhead(tiresToTake, equipmentUsed)

/**
 * Lists the work due on the motorcycle, counting the distance that the event itself will add.
 */
export const eventMaintenance = whileAhead((records, formatter, { id, scope }) => {
  const { say, distance } = formatter
  const event = records.event(id)
  const name = eventText(event, formatter)
  const bike = bikeFor(records, id, scope)
  if (!bike)
    return { head: say(texts.noBike, { event: name }), next: say(texts.planBike, { event: name }) }
  const km = kmAtEvent(records, event)
  // The distance of the event goes into the check, so a job that falls due during it can be listed
  // beforehand.
  const jobs = jobsToDo(records, bike.id, km, formatter)
  const known = { bike: bikeName(bike), event: name, count: jobs.length }
  // Jobs alone decide between "needs" and "ready"; parts to buy appear among the facts but don't
  // change the head.
  return {
    head: say(jobs.length ? texts.bikeNeeds : texts.bikeReady, known),
    facts: [
      ...jobs,
      ...partsToBuy(records, bike.id, formatter),
      km > 0 && say(texts.willCover, { distance: distance(km) }),
    ],
    next: jobs.length ? say(texts.doFirst) : say(texts.padsAfter, { distance: distance(km) }),
  }
})

/** The item of a checklist that a question names: "are the gloves packed?" asks for "Helmet and gloves". */
const itemNamed = (items: EventChecklistItem[], text: string) => {
  const said = plain(text).split(' ')
  // Words match by their first five letters, so "glove" finds "gloves". Item words of up to three
  // letters, such as "and", are skipped, or they would match almost any question. A word of four
  // letters matches only itself. The first matching item wins.
  return items.find(({ name }) =>
    plain(name)
      .split(' ')
      .some((word) => word.length > 3 && said.some((one) => one.slice(0, 5) === word.slice(0, 5))),
  )
}

/**
 * Tells what is still to pack and what is packed, or first answers for a single item if the
 * question names one.
 */
const listToPack: Answering = (records, formatter, { id, text }) => {
  const { say, list } = formatter
  const event = eventText(records.event(id), formatter)
  const items = records.checklistOf(id)
  if (!items.length)
    return { head: say(texts.noChecklist, { event }), next: say(texts.fillChecklist) }
  const open = items.filter(({ isChecked }) => !isChecked)
  const packed = items.filter(({ isChecked }) => isChecked)
  const namesOf = (some: EventChecklistItem[]) => list(some.map(({ name }) => name))
  const named = itemNamed(items, text)
  // Undefined if no item was recognized; the state of the whole list then becomes the head.
  const asked = named && say(named.isChecked ? texts.isPacked : texts.isOpen, { item: named.name })
  const rest = open.length
    ? say(texts.toPack, { event, items: namesOf(open) })
    : say(texts.allPacked, { event })
  const done = packed.length > 0 && say(texts.packed, { items: namesOf(packed) })
  // the list may name it in another language than the question
  const isForOne = !asked && !!done && topicsIn(text).has('luggage')
  // For a question about a single piece of luggage that wasn't recognized, the head lists open and
  // packed items together, so the rider can find it himself. The packed ones are then left out of
  // the facts.
  return {
    head: asked ?? (isForOne ? `${rest} ${done}.` : rest),
    facts: [asked && rest, !isForOne && done],
    next: open[0] && say(texts.packFirst, { item: open[0].name }),
  }
}

/** The items of the event's checklist: those that aren't ticked off yet, then the others. */
export const whatToPack = whileAhead(listToPack, forNext(listToPack))

/** What the rider entered for the event: its days, price, organizer and information. */
export const eventDetails: Answering = (records, formatter, { id }) => {
  const { say, money } = formatter
  const event = records.event(id)
  const { price, organizer, info, url } = event
  const name = eventText(event, formatter)
  const days = daysUntil(event, records.today)
  // Only null means that no price was entered: a price of 0 is still shown. Empty entries are
  // removed, so that an event without details gets its own text.
  const known = [
    organizer ? plainly(organizer) : '',
    price === null ? '' : say(texts.price, { price: money(price) }),
    info ? plainly(info) : '',
    url ? plainly(url) : '',
  ].filter(Boolean)
  // The end is checked first, because `daysUntil` gives 0 for past events as well as for running
  // ones.
  const state = isOver(event, records.today) ? texts.over : days ? texts.daysLeft : texts.running
  return {
    head: say(state, { event: name, days }),
    facts: known.length ? known : [say(texts.noDetails)],
  }
}

/**
 * The sessions of an event in chronological order. `best` is undefined if none of them has a lap
 * time.
 */
function sessionsOf(records: RiderRecords, id: string) {
  // The records list the newest session first, hence the `reverse`. It works on the copy made by
  // `filter`, so the records keep their order.
  const sessions = records
    .sessions()
    .filter(({ eventId }) => eventId === id)
    .reverse()
  return { sessions, best: quickest(sessions) }
}

/**
 * The shared answer of the debrief, the learnings and the focus if there is no timed lap to work
 * with.
 */
const nothingRidden = (event: string, { say }: Formatter) => ({
  head: say(texts.noSessions, { event }),
  next: say(texts.addSessions, { event }),
})

/** Compares the best lap of an event with the best one at the same track before it. */
function againstBefore(records: RiderRecords, best: TimedSession, formatter: Formatter) {
  const { say, seconds } = formatter
  // Only earlier rides in the same conditions count: a dry lap would make every wet one look slow.
  // Rides of the event itself are excluded, as they would be compared with themselves.
  const before = quickest(
    ridesAt(records, best.trackId).filter(
      ({ eventId, date, isWet }) =>
        eventId !== best.eventId && date < best.date && isWet === best.isWet,
    ),
  )
  // On a first visit, or the first in such weather, there is nothing to compare.
  if (!before) return undefined
  // The gap is negative for a new best: 95,200 - 96,000 = -800 ms. An equal lap isn't a new best
  // and gives a gap of 0.
  const gap = seconds(best.bestLapTime - before.bestLapTime)
  return best.bestLapTime < before.bestLapTime
    ? say(texts.newBest, { gap })
    : say(texts.notBest, { gap, session: sessionText(before, formatter) })
}

const notesOf = (records: RiderRecords, id: string) =>
  records.notes().filter(({ eventId }) => eventId === id)

/** Analyses the last session of an event: its `next` is what the rider should work on. */
const focusOf = async (
  records: RiderRecords,
  sessions: Session[],
  formatter: Formatter,
  corners: number[],
) => {
  // Sorted by date, the latest timed session comes first. The `!` holds only if there is one, so
  // callers have to check for a timed session before they call this.
  const last = byPace(sessions).sort((one, other) => other.date.localeCompare(one.date))[0]!
  return analyzeLaps(records, formatter, { id: last.id, corners, text: '' })
}

/**
 * Sums up the rides of an event, with the notes and a comparison with earlier visits.
 */
export const generateDebrief: Answering = async (records, formatter, asked) => {
  const { say, lap, temperature } = formatter
  const { id, corners } = asked
  const event = eventText(records.event(id), formatter)
  // Two lists are used on purpose: the rides supply the figures and rows, while the entered
  // sessions are the ones whose laps can be analyzed.
  const entered = sessionsOf(records, id)
  const rides = records
    .rides()
    .filter(({ eventId }) => eventId === id)
    .reverse()
  const best = quickest(rides)
  // "how did I do there?" about an event to come asks for the days before it
  if (!best && !isOver(records.event(id), records.today))
    return eventHistory(records, formatter, asked)
  if (!best) return nothingRidden(event, formatter)
  // Rides can have a best lap while no entered session has one; the debrief then simply has no
  // next step.
  const focus = entered.best && (await focusOf(records, entered.sessions, formatter, corners))
  return {
    head: say(texts.debrief, {
      event,
      ...sumOf(rides, formatter),
      lap: lap(best.bestLapTime),
    }),
    facts: [
      againstBefore(records, best, formatter),
      ...notesOf(records, id)
        .slice(0, 3)
        .map(({ text }) => say(texts.note, { note: text })),
      ...cornerFacts(records, formatter, best.trackId, corners).lines,
    ],
    rows: [
      ['', ...[words.best, words.laps, words.air, words.setup].map((word) => say(word))],
      ...rides.map((session, index) => [
        String(index + 1),
        session.bestLapTime ? lap(session.bestLapTime) : '–',
        String(session.numberOfLaps),
        session.airTemperature === null ? '–' : temperature(session.airTemperature),
        plainly(session.setup?.name ?? '–'),
      ]),
    ],
    next: focus?.next,
  }
}

/** How the rider did at the track of an event so far, or at the event once it is over. */
export const historyThere = whileAhead(eventHistory, generateDebrief)

/**
 * Draws a lesson from the quickest session of an event by comparing it with the others.
 */
export const keyLearnings: Answering = (records, formatter, { id, corners }) => {
  const { say, seconds } = formatter
  const event = eventText(records.event(id), formatter)
  const { sessions, best } = sessionsOf(records, id)
  if (!best) return nothingRidden(event, formatter)
  const others = byPace(sessions).filter((session) => session.id !== best.id)
  // The sessions are in chronological order, so this is the number of the session within the
  // event: index 2 gives the third.
  const place = sessions.findIndex((session) => session.id === best.id) + 1
  // The gap is how far the others were off on average: with 98,000 and 99,000 ms against 97,000 it
  // is 98,500 - 97,000 = 1,500 ms. With only one timed session it isn't shown.
  const gap = others.length
    ? mean(others.map(({ bestLapTime }) => bestLapTime)) - best.bestLapTime
    : 0
  return {
    head: others.length
      ? say(texts.learned, { event, place, gap: seconds(gap) })
      : say(texts.learnedOne, { event, session: sessionText(best, formatter) }),
    facts: [
      bestText(best, formatter),
      againstBefore(records, best, formatter),
      complaintIn(notesOf(records, id), formatter)?.text,
      ...cornerFacts(records, formatter, best.trackId, corners).lines,
    ],
    next: best.setup
      ? say(texts.writeDown, { setup: best.setup.name })
      : say(texts.writeNote, { place }),
  }
}

/** For an event to come, the last sessions at its track tell what to work on, else those elsewhere. */
function sessionsFor(records: RiderRecords, id: string) {
  const event = records.event(id)
  const own = sessionsOf(records, id)
  // Own sessions win as soon as one has a lap time. An event that is over never borrows sessions
  // from elsewhere.
  if (own.best || isOver(event, records.today)) return own
  const there = sessionsAt(records, event.trackId ?? '')
  // Sessions at the track help only if at least one is timed; otherwise all sessions are used.
  const sessions = quickest(there) ? there : records.sessions()
  // Here `best` is the first timed session in the records, not the quickest. It supplies the
  // track's name and proves that `focusOf` has something to analyze.
  return { sessions, best: sessions.find(isTimed) }
}

/**
 * Puts the analysis of the latest timed session under a head that names its track, and moves the
 * analysis's own head to the facts.
 */
export const focusNext: Answering = async (records, formatter, { id, corners }) => {
  const event = eventText(records.event(id), formatter)
  const { sessions, best } = sessionsFor(records, id)
  if (!best) return nothingRidden(event, formatter)
  const answer = await focusOf(records, sessions, formatter, corners)
  return {
    head: formatter.say(texts.focus, { track: best.track.name }),
    facts: [answer.head, ...(answer.facts ?? [])],
    next: answer.next,
  }
}
