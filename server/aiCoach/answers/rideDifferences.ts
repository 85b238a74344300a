/** What was different between two rides, for riders who ask why they were quicker or slower. */

import type { Texts } from '../../lib/language'
import type { Formatter } from '../formatter'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { weatherWord, words } from './answerParts'
import { equipmentOf } from './equipment'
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

function conditionsOf(records: RiderRecords, ride: Ride, formatter: Formatter) {
  const { say, list, temperature } = formatter
  const { bike, setup, tires } = equipmentOf(records, ride)
  return [
    { what: garageTexts.motorcycle, value: ride.teamRace ? say(texts.ofTeam) : bike },
    { what: words.setup, value: setup },
    { what: garageTexts.anyTires, value: tires.length ? list(tires) : undefined },
    {
      what: words.air,
      value: ride.airTemperature === null ? undefined : temperature(ride.airTemperature),
    },
    { what: words.track, value: ride.teamRace ? undefined : weatherWord(ride, formatter) },
  ]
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
  const then = conditionsOf(records, before, formatter)
  const differences = conditionsOf(records, now, formatter).flatMap(({ what, value }, at) => {
    const past = then[at]!.value
    return value && past && value !== past
      ? say(sessionTexts.differs, { what: say(what), before: past, now: value })
      : []
  })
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
  const reasons = differences.length
    ? say(texts.reasons, { differences: '{differences}' }).replace('{differences}', () =>
        differences.join('; '),
      )
    : say(texts.alike)
  return {
    ...told,
    head: `${told.head} ${reasons}`,
    facts: [
      isFirstDay && say(texts.firstDay, { day: day(before.day) }),
      ...notes.map(({ at, text }) => say(texts.noted, { day: day(at), note: text })),
      ...(told.facts ?? []),
    ],
  }
}
