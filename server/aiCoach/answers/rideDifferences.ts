/** What was different between two rides, for riders who ask why they were quicker or slower. */

import type { Texts } from '../../lib/language'
import type { Formatter } from '../formatter'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { weatherWord, words } from './answerParts'
import { equipmentOf } from './equipment'
import { figureTexts } from './figureTexts'
import { garageTexts } from './garageTexts'
import type { Ride } from './rides'
import { sessionTexts } from './sessionTexts'

const texts = {
  reasons: {
    en: 'The reason is not recorded, but this was different: {differences}.',
    pl: 'Przyczyny nie ma w zapisach, ale to było inne: {differences}.',
    de: 'Der Grund ist nicht eingetragen, aber das war anders: {differences}.',
    es: 'El motivo no está anotado, pero esto fue distinto: {differences}.',
  },
  alike: {
    en: 'The reason is not recorded: whatever is entered for both rides is the same.',
    pl: 'Przyczyny nie ma w zapisach: to, co wpisano przy obu jazdach, jest takie samo.',
    de: 'Der Grund ist nicht eingetragen: Was bei beiden Fahrten eingetragen ist, ist gleich.',
    es: 'El motivo no está anotado: lo que consta de ambas rodadas es igual.',
  },
  same: {
    en: 'The same both times: {things}',
    pl: 'Takie samo za każdym razem: {things}',
    de: 'Beide Male gleich: {things}',
    es: 'Lo mismo las dos veces: {things}',
  },
  pressure: {
    en: 'Cold pressure {wheel}',
    pl: 'Ciśnienie na zimno, {wheel}',
    de: 'Reifendruck kalt {wheel}',
    es: 'Presión en frío {wheel}',
  },
  ofTeam: {
    en: 'that of your team',
    pl: 'motocykl zespołu',
    de: 'das deines Teams',
    es: 'la de tu equipo',
  },
  firstDay: {
    en: '{day} was your first day there',
    pl: '{day} to był Twój pierwszy dzień na tym torze',
    de: 'Am {day} warst du zum ersten Mal dort',
    es: 'El {day} fue tu primer día allí',
  },
  noted: {
    en: 'You noted ({day}): “{note}”',
    pl: 'Twoja notatka ({day}): „{note}”',
    de: 'Du hast notiert ({day}): „{note}“',
    es: 'Anotaste ({day}): «{note}»',
  },
} satisfies Record<string, Texts>

type Pair = { now: Ride; before: Ride }

type Condition = {
  what: string
  value?: string | null
  /** What the motorcycle was, or had on. */
  isOfBike?: true
}

function conditionsOf(records: RiderRecords, ride: Ride, formatter: Formatter): Condition[] {
  const { say, list, temperature, pressure } = formatter
  const { bike, setup, tires } = equipmentOf(records, ride)
  const pressureOf = (wheel: Texts, bar: number | null): Condition => ({
    what: say(texts.pressure, { wheel: say(wheel) }),
    value: bar === null ? undefined : pressure(bar),
  })
  const air = ride.airTemperature
  return [
    {
      what: say(garageTexts.motorcycle),
      value: ride.teamRace ? say(texts.ofTeam) : bike,
      isOfBike: true,
    },
    { what: say(words.setup), value: setup, isOfBike: true },
    {
      what: say(garageTexts.anyTires),
      value: tires.length ? list(tires) : undefined,
      isOfBike: true,
    },
    { what: say(words.air), value: air === null ? undefined : temperature(air) },
    { what: say(words.track), value: ride.teamRace ? undefined : weatherWord(ride, formatter) },
    pressureOf(figureTexts.front, ride.tirePressureIn),
    pressureOf(figureTexts.rear, ride.tirePressureRearIn),
  ]
}

/** What is recorded of both rides: what differs, as texts, and what was the same on the motorcycle. */
export function differencesOf(records: RiderRecords, formatter: Formatter, { now, before }: Pair) {
  const then = conditionsOf(records, before, formatter)
  const both = conditionsOf(records, now, formatter).flatMap(({ value, ...one }, at) => {
    const past = then[at]!.value
    return value && past ? { ...one, value, past } : []
  })
  const different = both
    .filter(({ value, past }) => value !== past)
    .map(({ what, value, past, isOfBike = false }) => ({
      text: formatter.say(sessionTexts.differs, { what, before: past, now: value }),
      isOfBike,
    }))
  const same = both.filter(({ value, past, isOfBike }) => isOfBike && value === past)
  return {
    different,
    same:
      same.length > 0 &&
      formatter.say(texts.same, { things: same.map(({ value }) => value).join(', ') }),
  }
}

/** What was different, as the only reason that records can tell. */
export function reasonsText(
  differences: ReturnType<typeof differencesOf>['different'],
  { say }: Formatter,
) {
  const told = differences.map(({ text }) => text).join('; ')
  return told
    ? say(texts.reasons, { differences: '{differences}' }).replace('{differences}', () => told)
    : say(texts.alike)
}

/** More notes would hide the answer. */
const mostNotes = 2

/** The answer about two rides with what was different; unchanged if the question doesn't ask why. */
export function withReasons<Told extends { head: string; facts?: (string | false | undefined)[] }>(
  records: RiderRecords,
  formatter: Formatter,
  { told, pair, scope }: { told: Told; pair: Pair; scope: Scope },
): Told {
  if (!scope.said.has('why')) return told
  // "why was I slower then than today?" names the earlier ride first
  const isReversed = pair.now.date < pair.before.date
  const { now, before } = isReversed ? { now: pair.before, before: pair.now } : pair
  const { say, day } = formatter
  const { different, same } = differencesOf(records, formatter, { now, before })
  const notes = records
    .notes()
    .filter(({ sessionId, eventId }) =>
      [now, before].some(
        // another session of that event may have been in other weather
        (ride) =>
          sessionId ? ride.id === sessionId : eventId !== null && ride.eventId === eventId,
      ),
    )
    .slice(0, mostNotes)
  const isFirstDay =
    now.day > before.day &&
    !records.rides().some((ride) => ride.trackId === before.trackId && ride.day < before.day)
  return {
    ...told,
    head: `${told.head} ${reasonsText(different, formatter)}`,
    facts: [
      isFirstDay && say(texts.firstDay, { day: day(before.day) }),
      different.length > 0 && same,
      ...notes.map(({ at, text }) => say(texts.noted, { day: day(at), note: text })),
      ...(told.facts ?? []),
    ],
  }
}
