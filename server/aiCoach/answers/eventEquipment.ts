/** Answers about the setup and the tires for an event, and about what was used there. */

import type { Event } from '@/contract/events'
import type { Session } from '@/contract/sessions'
import type { RidingWeather } from '../../packing/ridingWeather'
import { isRainTire } from '../../tires/isRainTire'
import { type Answering, type Asked, saidIn, sessionText } from './answerParts'
import { calendarTexts } from './calendarTexts'
import {
  daysUntil,
  hasBegun,
  lapsAtEvent,
  onDaysNamed,
  rainChance,
  weatherFact,
} from './eventFigures'
import { eventHistory, whileAhead } from './eventHistory'
import { eventTexts as texts } from './eventTexts'
import { figureTexts } from './figureTexts'
import { withPart } from './partOfDay'
import { isCold, neverSoCold } from './neverSoCold'
import { isOver } from '../questions/scope'
import { nuancesIn, type Topic, topicsIn } from '../questions/topics'
import { bikeName, eventText } from './recordNames'
import type { Formatter } from '../formatter'
import { riddenWith } from './riddenWith'
import type { RiderRecords } from '../riderRecords'
import { wheelIn } from './ownedTires'
import { withUse } from './spareTires'
import { byPace } from './sessionFigures'
import { tireName } from './tireRecords'
import { tireState } from './tireLife'
import { sessionsAt, setupRows } from './trackAnswers'

/** From this probability of rain on, rain tires should be packed. */
export const likelyPercent = 30

/**
 * Drops undefined and empty names and keeps the order of first appearance: A, undefined, A, B
 * becomes A, B. The filter is what makes the cast hold.
 */
const distinct = (names: (string | undefined)[]) => [...new Set(names)].filter(Boolean) as string[]

/** What was ridden with, or is planned. */
type Used = Partial<
  Pick<Session, 'motorcycleId' | 'frontTireId' | 'rearTireId'> & { setup: { name: string } | null }
>

/** The names of the motorcycles, tires and setups, or only of those kinds that a question names. */
function gearOf(records: RiderRecords, used: Used[], said: ReadonlySet<Topic>) {
  // An id that is missing or matches no motorcycle gives undefined here instead of an error;
  // `distinct` removes it at the end. The tires below work the same way.
  const bikes = used.map(({ motorcycleId }) => {
    const bike = records.motorcycles().find(({ id }) => id === motorcycleId)
    return bike && bikeName(bike)
  })
  // True if exactly one of the two wheels is named. Naming both, or neither, keeps both tires: for
  // "rear" alone each front tire is replaced by undefined.
  const isOneEnd = said.has('front') !== said.has('rear')
  const tires = used
    .flatMap(({ frontTireId, rearTireId }) => [
      isOneEnd && said.has('rear') ? undefined : frontTireId,
      isOneEnd && said.has('front') ? undefined : rearTireId,
    ])
    .map((tireId) => {
      const tire = records.tires().find(({ id }) => id === tireId)
      return tire && tireName(tire)
    })
  const kinds: [Topic, (string | undefined)[]][] = [
    ['bike', bikes],
    ['tire', tires],
    ['setup', used.map(({ setup }) => setup?.name)],
  ]
  // Naming one wheel is a question about tires even if the word for tires is not in it.
  const asked = kinds.filter(([topic]) => said.has(topic) || (isOneEnd && topic === 'tire'))
  // If no kind is named, all three are told. If a kind is named but nothing of it is recorded, the
  // result stays empty and does not fall back to the others; equipmentUsed depends on that to say
  // that it is not noted.
  return distinct((asked.length ? asked : kinds).flatMap(([, names]) => names))
}

/**
 * The motorcycle, tires and setup that were used at an event, or in a part of its day: as entered, and as its sessions
 * tell.
 */
export const equipmentUsed: Answering = async (records, formatter, asked) => {
  const { say, list } = formatter
  const { id, scope } = asked
  // "what was I on last time there?"
  if (scope?.sessions.length && scope.said.has('last')) return riddenWith(records, formatter, asked)
  // Sessions are narrowed to a part of the day just where the question names one. Otherwise, or
  // without a scope, all sessions of the event count.
  const meant = scope && withPart(records, records.sessions(), scope, formatter)
  const ridden = (meant?.part ? meant.sessions : records.sessions()).filter(
    ({ eventId }) => eventId === id,
  )
  // The equipment entered for the event belongs to no part of the day, so it is left out once a
  // part is asked for. The ridden gear comes first and therefore leads the list of names. The
  // inner `?? []` with flat() turns a missing entry into no element at all.
  const used = [...ridden, ...(meant?.part ? [] : [records.equipmentOf(id) ?? []].flat())]
  const event = [eventText(records.event(id), formatter), meant?.part].filter(Boolean).join(', ')
  // A single session is enough to speak of gear that was used; until then the same names are told
  // as planned.
  const text = ridden.length ? texts.used : texts.planned
  // An empty set names no kind, so `gear` holds everything on record, while `named` holds what was
  // asked for.
  const gear = gearOf(records, used, new Set())
  const named = gearOf(records, used, saidIn(asked))
  const all = say(gear.length ? text : texts.nothingUsed, { event, gear: list(gear) })
  // Something is recorded, but not of the kind in question. The head then says so, and the facts
  // still give the full list.
  const isOther = gear.length > 0 && !named.length
  const isAhead = !isOver(records.event(id), records.today)
  const unbooked =
    isAhead &&
    records.event(id).status === 'interested' &&
    say(calendarTexts.unbookedYet, { event: eventText(records.event(id), formatter) })
  // "on which bike am I entered there?"
  if (unbooked && !gear.length) return { head: unbooked, facts: [all] }
  // `named` is a part of `gear`, so equal counts mean that the head has already told everything
  // and the full list isn't repeated as a fact.
  return {
    head: isOther
      ? say(calendarTexts.notNoted, { event })
      : named.length
        ? say(text, { event, gear: list(named) })
        : all,
    facts: [
      named.length !== gear.length && all,
      unbooked,
      !isAhead && say(texts.over, { event }),
      !isAhead && (await eventHistory(records, formatter, { ...asked, scope: undefined })).head,
    ],
  }
}

/** The quickest session with a setup in weather like the forecast, otherwise in any weather. */
function sessionInLikeWeather(sessions: Session[], weather: RidingWeather | undefined) {
  // Without a forecast, or with a mere estimate, a dry session is preferred. The bar is higher
  // than likelyPercent: at 45 percent rain tires are advised, yet the setup still comes from a dry
  // session.
  const isWet = !!weather && !weather.isEstimate && weather.rainPercent >= 60
  // Archived setups are skipped even if they were the quickest, since the answer goes on to tell
  // the rider to load the one it names.
  const named = byPace(sessions).filter(({ setup }) => setup && !setup.isArchived)
  return named.find((session) => session.isWet === isWet) ?? named[0]
}

const setupToTake: Answering = async (records, formatter, { id }) => {
  const { say } = formatter
  const event = records.event(id)
  const name = eventText(event, formatter)
  const weather = await records.weatherOf(event)
  const sessions = sessionsAt(records, event.trackId)
  const best = sessionInLikeWeather(sessions, weather)
  // A setup proven at this track goes before the one planned for the event, which is the fallback
  // when no session there qualifies.
  const setup = best?.setup?.name ?? records.equipmentOf(id)?.setup?.name
  if (!setup)
    return {
      head: say(texts.noSetup, { event: name }),
      facts: [weatherFact(weather, formatter)],
      next: say(texts.planSetup, { event: name }),
    }
  // whoever never rode there in the cold has no setup for it
  const isUnlike =
    !!weather &&
    sessions.some(({ airTemperature }) => airTemperature !== null) &&
    !sessions.some(isCold(weather.maxC))
  // `isUnlike` needs a forecast and at least one session here with a known temperature; a track
  // without temperatures proves nothing about the cold. This remark then looks at all rides, not
  // just those at this track.
  const never =
    isUnlike && neverSoCold(records.rides(), { airC: weather.maxC, of: 'all' }, formatter)
  return {
    head: [say(texts.take, { event: name, setup }), never].filter(Boolean).join(' '),
    facts: [
      best
        ? say(isUnlike ? texts.bestWith : texts.because, { session: sessionText(best, formatter) })
        : say(texts.plannedSetup),
      weatherFact(weather, formatter),
    ],
    rows: setupRows(sessions, formatter),
    next: say(texts.loadIt, { setup }),
  }
}

export const eventSetup = whileAhead(setupToTake, equipmentUsed)

/** The tires planned for an event; `worn` is one that won't last until its end. */
export function plannedTires(records: RiderRecords, event: Event<string>) {
  // Without planned equipment both ids are undefined and no tire matches, so `tires` is empty and
  // `worn` undefined. The search covers all tires on record, so one that was planned and later
  // retired is still found.
  const set = records.equipmentOf(event.id)
  const laps = lapsAtEvent(records, event)
  const tires = records
    .tires()
    .filter(({ id }) => id === set?.frontTireId || id === set?.rearTireId)
    .map((tire) => ({ tire, ...tireState(records, tire) }))
  // A tire with an unknown `left` counts as worn only by its own `isWorn`. Otherwise it must cover
  // all laps of the event: 40 left for 60 laps is too few, exactly 60 is enough. If both tires are
  // worn, the first one found is returned.
  const worn = tires.find(({ left, isWorn }) => isWorn || (left !== undefined && left < laps))
  return { laps, tires, worn }
}

/**
 * The stock that suggestions are drawn from. plannedTires goes past it on purpose of its lookup by
 * id, so changes here don't affect tires already planned.
 */
const tiresToRide = (records: RiderRecords) =>
  records.tires().filter(({ status, isArchived }) => status !== 'Retired' && !isArchived)

/** Whether rain tires are needed at an event. */
const rainTires: Answering = async (records, formatter, { id, scope }) => {
  const { say, list } = formatter
  const event = onDaysNamed(records.event(id), scope?.coming)
  const name = eventText(event, formatter)
  const weather = await records.weatherOf(event)
  const own = tiresToRide(records).filter(isRainTire)
  const tires = list(own.map(tireName))
  const owned = own.length > 0 && say(texts.ownRainTires, { tires })
  if (!weather) return { head: say(figureTexts.noWeather, { event: name }), facts: [owned] }
  // An estimate has to be handled before the percentage is compared below, because advice on it is
  // to take rain tires anyway, worded differently on the day itself.
  if (weather.isEstimate) {
    const isToday = daysUntil(event, records.today) === 0
    const advice = say(isToday ? texts.rainTiresToday : texts.rainTiresAnyway, { event: name })
    return {
      head: [advice, own.length > 0 && say(texts.forRain, { tires })].filter(Boolean).join(' '),
      facts: [weatherFact(weather, formatter)],
    }
  }
  // The limit itself counts as likely: 30 percent advises rain tires, 29 does not.
  const text = weather.rainPercent >= likelyPercent ? texts.rainTires : texts.noRainTires
  return {
    head: say(text, { event: name, chance: rainChance(weather, formatter) }),
    facts: [owned, weatherFact(weather, formatter)],
  }
}

/** The tires that a rider can choose from where he has planned none, with their laps, the freshest first. */
export function tiresToChoose(
  records: RiderRecords,
  formatter: Formatter,
  said: ReadonlySet<Topic>,
) {
  const { say, list } = formatter
  // If no single wheel comes out of the question, tires of both orientations stay in.
  const wheel = wheelIn(said)
  const own = tiresToRide(records)
    .filter(({ orientation }) => !wheel || orientation === wheel)
    .toSorted((one, other) => one.laps - other.laps)
  // The order of the flags must match the names on the left: true fills `rain`, false fills `dry`.
  // The sentences below are then told the other way round, dry first.
  const [rain, dry] = [true, false].map((isForRain) =>
    list(
      own.filter((tire) => isRainTire(tire) === isForRain).map((tire) => withUse(tire, formatter)),
    ),
  )
  return [dry && say(texts.forDry, { tires: dry }), rain && say(texts.forRain, { tires: rain })]
    .filter(Boolean)
    .join(' ')
}

/** The tires for the dry and for the rain, where nobody can tell yet which it will be; nothing if there is a forecast. */
async function tiresForBoth(records: RiderRecords, formatter: Formatter, { id, scope }: Asked) {
  const { say, list } = formatter
  const event = onDaysNamed(records.event(id), scope?.coming)
  const weather = await records.weatherOf(event)
  const { tires, worn } = plannedTires(records, event)
  const planned = tires.map(({ tire }) => tire).filter((tire) => !isRainTire(tire))
  const own = tiresToRide(records)
  // Planned tires for the dry go before the rest of the stock, and planned rain tires don't count
  // as such a plan. Rain tires are taken from the whole stock, whether planned or not.
  const dry = planned.length ? planned : own.filter((tire) => !isRainTire(tire))
  const rain = own.filter(isRainTire)
  // Undefined hands the question back: tiresToTake goes on with its usual answer, and tiresForSky
  // turns to eventTiresReady. That happens with a real forecast, which settles the matter, and
  // where there is no dry tire to name.
  if ((weather && !weather.isEstimate) || !dry.length) return undefined
  const known = { event: eventText(event, formatter), dry: list(dry.map(tireName)) }
  return {
    head: say(rain.length ? texts.forAnySky : texts.noneForRain, {
      ...known,
      rain: list(rain.map(tireName)),
    }),
    facts: [
      worn && say(texts.tiresWorn, { event: known.event, tire: tireName(worn.tire) }),
      weatherFact(weather, formatter),
    ],
  }
}

const tiresToTake: Answering = async (records, formatter, asked) => {
  const { say } = formatter
  const { id } = asked
  const event = records.event(id)
  const name = eventText(event, formatter)
  // A question about rain tires themselves is answered first, as it needs a yes or no from the
  // forecast and not the state of the planned tires.
  if (topicsIn(asked.text).has('rainTire')) return rainTires(records, formatter, asked)
  // "which tires if it rains tomorrow?"
  const isOfRain = nuancesIn(asked.message ?? asked.text).has('rain')
  // Without a word about rain the lookup is skipped altogether. An undefined result falls through
  // to the planned tires below.
  const both = isOfRain && (await tiresForBoth(records, formatter, asked))
  if (both) return both
  const { laps, tires, worn } = plannedTires(records, event)
  const weather = await records.weatherOf(event)
  const [first] = tires
  // Nothing is planned, so the rider gets the tires he could choose from, limited to the wheel he
  // named.
  if (!first)
    return {
      head: [say(texts.noTires, { event: name }), tiresToChoose(records, formatter, saidIn(asked))]
        .filter(Boolean)
        .join(' '),
      facts: [
        laps > 0 && !hasBegun(records, event) && say(texts.willSession, { laps }),
        weatherFact(weather, formatter),
      ],
      next: say(texts.chooseTires, { event: name }),
    }
  // One worn tire changes the head from "ready" to a warning, though the facts still list each
  // planned tire. The next step follows the same urgency: replace the worn tire, then pack for
  // rain from likelyPercent on, and otherwise check the pressure of the first tire.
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
      // once it has begun, these would be taken for laps still to come
      laps > 0 && !hasBegun(records, event) && say(texts.willSession, { laps }),
      weatherFact(weather, formatter),
    ],
    next: worn
      ? say(texts.packTire, { tire: tireName(worn.tire) })
      : weather && !weather.isEstimate && weather.rainPercent >= likelyPercent
        ? say(texts.packRain, { chance: rainChance(weather, formatter) })
        : say(texts.checkPressure, { tire: tireName(first.tire) }),
  }
}

const tiresAhead = whileAhead(tiresToTake, equipmentUsed)

/** The tires for an event, or those that were ridden there: "this morning", "which did I ride?" */
export const eventTiresReady: Answering = (records, formatter, asked) => {
  // Without a scope there are no nuances, and the question goes to `tiresAhead`.
  const nuances = asked.scope?.nuances
  const isOfRides = nuances?.has('morning') || nuances?.has('afternoon') || nuances?.has('didThen')
  // Words like "this morning" point to past riding just if the event has a session. Before the
  // first one there is nothing to look back on, so such a question is answered by `tiresAhead`
  // too.
  const isRidden = records.sessions().some(({ eventId }) => eventId === asked.id)
  return (isOfRides && isRidden ? equipmentUsed : tiresAhead)(records, formatter, asked)
}

/** The tires for an event after a question about its weather. */
export const tiresForSky: Answering = async (records, formatter, asked) =>
  (await tiresForBoth(records, formatter, asked)) ?? eventTiresReady(records, formatter, asked)
