/** A lap time to aim for on the next ride, from the rider's own laps, and how he sees that he gets there. */

import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { weatherFact } from './eventFigures'
import { noTimes } from './noTimes'
import { whenRidden } from './partOfDay'
import { isForTeam } from './rides'
import { quickest, readLaps } from './sessionFigures'
import { ridesAt } from './trackAnswers'

/**
 * The names in braces are filled in by say with the values that paceTarget passes, so all four
 * languages have to use the same ones. The satisfies clause checks the translations without losing
 * the exact keys.
 */
const texts = {
  aim: {
    en: '{track}: aim for an average of {goal} over your clean laps. Last time it was {average} ({when}), your best lap is {best}.',
    pl: '{track}: celuj w średnią {goal} z czystych okrążeń. Ostatnio było {average} ({when}), Twoje najlepsze okrążenie to {best}.',
    de: '{track}: Nimm dir im Schnitt deiner sauberen Runden {goal} vor. Zuletzt waren es {average} ({when}), deine beste Runde ist {best}.',
    es: '{track}: apunta a una media de {goal} en tus vueltas limpias. La última vez fue {average} ({when}), tu mejor vuelta es {best}.',
  },
  cold: {
    en: 'It will be colder than on your best lap: with less grip, a slower time is a good one, too',
    pl: 'Będzie zimniej niż przy Twoim najlepszym okrążeniu: przy mniejszej przyczepności wolniejszy czas też jest dobry',
    de: 'Es wird kälter als bei deiner besten Runde: Mit weniger Grip ist auch eine langsamere Zeit gut',
    es: 'Hará más frío que en tu mejor vuelta: con menos agarre, un tiempo más lento también es bueno',
  },
  measure: {
    en: 'Enter your laps after each session and compare the average of the clean ones: one quick lap alone does not count.',
    pl: 'Po każdej sesji wpisz okrążenia i porównaj średnią z czystych: jedno szybkie okrążenie to za mało.',
    de: 'Trag nach jeder Session deine Runden ein und vergleich den Schnitt der sauberen: eine schnelle Runde allein zählt nicht.',
    es: 'Anota tus vueltas después de cada tanda y compara la media de las limpias: una sola vuelta rápida no cuenta.',
  },
} satisfies Record<string, Texts>

/** Fewer laps make no average. */
const leastClean = 3
/**
 * Lap times are in milliseconds, so this rounds the goal to a tenth of a second.
 */
const tenthMs = 100
/** So much colder air costs grip. */
const colderByC = 8

/** The latest session at a track with enough clean laps. */
function latestPace(records: RiderRecords, trackId: string, isWet: boolean) {
  // The first session that fits is returned, so this gives the latest only as long as the sessions
  // come with the latest first.
  for (const session of records.sessions()) {
    // Wet and dry laps are kept apart, as an average from the one says little about a goal for the
    // other.
    if (session.trackId !== trackId || session.isWet !== isWet) continue
    const read = readLaps(records.lapsOf(session.id))
    // A session without readable laps, or with only two clean ones, doesn't end the search: the
    // loop goes on to an older session.
    if (read && read.clean >= leastClean) return { session, average: read.average }
  }
  return undefined
}

/** What the air will be like on the next day at the track, and whether that costs grip. */
async function airAhead(
  records: RiderRecords,
  formatter: Formatter,
  { scope, trackId, bestAirC }: { scope: Scope; trackId: string; bestAirC?: number },
) {
  // Events are read only if they may be seen. Without one, the day has to come from the question.
  const event = records.sees('events')
    ? records.eventsToRide('later').find((one) => one.trackId === trackId)
    : undefined
  // The first seven characters of a date are its year and month, so only a span within one
  // calendar month gets a forecast.
  const { coming } = scope
  // a season has no weather of its own
  if (coming && coming.from.slice(0, 7) !== coming.to.slice(0, 7)) return []
  // A day from the question goes before the start of the next event at this track. An event's
  // start may carry a time of day, and the first ten characters keep just the date.
  const from = coming?.from ?? event?.startDate?.slice(0, 10)
  const place = { id: trackId, name: scope.place?.name ?? '' }
  const weather = from ? await records.weatherAt(place, { from, to: from }) : undefined
  // The comparison is strict: with 28 degrees on the best lap, a high of 19 counts as colder, but
  // 20 doesn't. If either temperature is unknown, nothing is said about grip.
  const isColder = !!weather && bestAirC !== undefined && weather.maxC < bestAirC - colderByC
  const told = weatherFact(weather, formatter)
  // Either entry can be empty or false instead of a text, so whoever reads these facts has to skip
  // such values.
  return [from && told && `${formatter.day(from)}: ${told}`, isColder && formatter.say(texts.cold)]
}

/** Halfway between what the rider does on average and what he did once. */
export async function paceTarget(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
): Promise<Answer> {
  const { say, lap, meanLap } = formatter
  const isWet = scope.said.has('wet')
  // Without a place in the question, the track of the first session in the records is taken.
  const trackId = scope.place?.id ?? records.sessions()[0]?.trackId ?? ''
  const pace = latestPace(records, trackId, isWet)
  // The best lap has to come from the same conditions as the average, and team rides are left out
  // because the goal is for this rider.
  const there = ridesAt(records, trackId).filter((ride) => ride.isWet === isWet && !isForTeam(ride))
  const best = quickest(there)
  // Both figures are needed for a point halfway; if one is missing, the answer is that of noTimes.
  if (!pace || !best) return noTimes(records, formatter, scope)
  const { session, average } = pace
  // An average of 126,130 ms and a best lap of 124,000 ms give 125,065 ms, which is rounded below
  // to 125,100 ms, or 2:05.1.
  const halfway = (average + best.bestLapTime) / 2
  // If the ride with the best lap has no air temperature, that of another ride at this track on
  // the same day stands in for it.
  const recorded = there.find(({ day, airTemperature }) => day === best.day && airTemperature)
  const bestAirC = best.airTemperature ?? recorded?.airTemperature ?? undefined
  return {
    head: say(texts.aim, {
      track: session.track.name,
      goal: lap(Math.round(halfway / tenthMs) * tenthMs),
      average: meanLap(average),
      when: whenRidden(records, session, formatter),
      best: lap(best.bestLapTime),
    }),
    facts: await airAhead(records, formatter, { scope, trackId, bestAirC }),
    next: say(texts.measure),
  }
}

/** "And how will I know that I'm getting there?" */
export async function targetMeasured(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
): Promise<Answer> {
  // The same target is worked out again, but only its head is kept: here the way to measure leads
  // and the goal follows as a fact. If there are no times, that fact is the head of the noTimes
  // answer.
  const { head } = await paceTarget(records, formatter, scope)
  return { head: formatter.say(texts.measure), facts: [head] }
}
