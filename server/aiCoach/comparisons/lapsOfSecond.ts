/** "Have I ever done a 2:06 here?", "how often?": every lap that begins with these figures, and not only those below them. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { lapsThere } from '../answers/lapsThere'
import { noTimes } from '../answers/noTimes'
import { whenRidden } from '../answers/partOfDay'
import { isForTeam } from '../answers/rides'
import { isTimed } from '../answers/sessionFigures'
import { anyOf } from '../questions/askingHow'
import type { Comparison } from './comparisonAsked'

const texts = {
  some: {
    en: 'Yes, {track}: {laps:lap} in {goal}, the best one {lap} ({when}).',
    pl: 'Tak, {track}: czas {goal} ma {laps:lap}, najlepszy to {lap} ({when}).',
    de: 'Ja, {track}: {laps:lap} in {goal}, die beste {lap} ({when}).',
    es: 'Sí, {track}: {laps:lap} en {goal}, la mejor {lap} ({when}).',
  },
  quicker: {
    en: 'No lap of yours is recorded in {goal} at {track}, but you were quicker: {lap} ({when}).',
    pl: '{track}: nie ma zapisanego okrążenia w {goal}, ale było szybciej: {lap} ({when}).',
    de: '{track}: Eine Runde in {goal} ist nicht aufgezeichnet, aber du warst schneller: {lap} ({when}).',
    es: '{track}: no consta ninguna vuelta en {goal}, pero has ido más rápido: {lap} ({when}).',
  },
  none: {
    en: 'Not yet: your best lap at {track} is {lap} ({when}).',
    pl: 'Jeszcze nie: Twoje najlepsze okrążenie ({track}) to {lap} ({when}).',
    de: 'Noch nicht: Deine beste Runde ({track}) ist {lap} ({when}).',
    es: 'Todavía no: tu mejor vuelta ({track}) es {lap} ({when}).',
  },
} satisfies Record<string, Texts>

/** Minutes and seconds without anything smaller. */
const time = '([0-5]) ([0-5]\\d)(?! ?\\d)'
/**
 * Every pattern holds exactly two capturing groups, minutes and then seconds, both from the shared
 * piece at its end or near it. Other groups must stay non-capturing, since timeIn reads by
 * position. The time is expected with a space, as "2 06", and is refused when further digits
 * follow, because tenths would ask for one exact lap and not for a whole second.
 */
const everDone = [
  `\\b(?:have|did|ve) i (?:\\w+ ){0,3}(?:done|do|did|hit|ridden|ride|managed|manage|set|run|lapped) (?:a |an |in )?${time}`,
  `\\b(?:bin|hab|habe) ich (?:\\w+ ){0,5}(?:eine |ne |a )?${time}(?:er)? (?:\\w+ ){0,2}(?:gefahren|geschafft|gemacht)`,
  `\\b(?:zrobil|jechal|pojechal|wykrecil|krecil)[ea]m (?:\\w+ ){0,3}${time}`,
  `\\b(?:he|hice) (?:\\w+ ){0,3}(?:hecho|rodado|bajado a|marcado|alguna vez) (?:\\w+ ){0,3}?(?:un |una |en )?${time}`,
].map((way) => new RegExp(way))
/**
 * Anchored at both ends: only a message that is nothing but "how often?" counts, as it takes its
 * lap time from the message before.
 */
const howOften = anyOf([
  '^(and )?how (often|many times|many)$',
  '^(und )?(wie oft|wie ?viele)$',
  '^(a |i )?(ile razy|ile|jak czesto)$',
  '^(y )?(cuantas( veces)?|con que frecuencia)$',
])

/** "How many did I do under 2:08?" counts others. */
const beyond = anyOf([
  'under|below|sub|over|above',
  'unter|uber',
  'ponizej|pod|powyzej|ponad',
  'por debajo|por encima|menos de|mas de',
])

const secondMs = 1000
/**
 * Gives the start of the second in milliseconds: "have i done a 2 06" becomes 2 * 60000 + 6 * 1000
 * = 126000. Minutes are tested as text, so "0" still counts as found and "0 58" gives 58000.
 * Without a match the result is undefined.
 */
function timeIn(text: string) {
  const [, minutes, seconds] = everDone.map((way) => way.exec(text)).find(Boolean) ?? []
  return minutes ? Number(minutes) * 60 * secondMs + Number(seconds) * secondMs : undefined
}

export const lapsOfSecond: Comparison = {
  // Words such as "under" rule out a time, as they ask for a limit and not for this one second.
  isMeant: (text) => (timeIn(text) !== undefined && !beyond.test(text)) || howOften.test(text),
  answerTo({ records, formatter, before, scope, scopeOf, read }, text) {
    const last = before.at(-1) ?? ''
    const isMore = howOften.test(text)
    // A bare "how often?" has no time or place of its own, so both are taken from the previous
    // message, which is folded to plain text first. If that held no time either, the goal stays
    // undefined and the question is declined.
    const goalMs = timeIn(isMore ? plain(last) : text)
    const asked = isMore ? scopeOf(read(last)) : scope
    if (goalMs === undefined || !asked.place) return undefined
    return async () => {
      const { say, lap } = formatter
      const { track, laps } = await lapsThere(records, formatter, asked)
      const ids = new Set(asked.withRecordings().sessions.map(({ id }) => id))
      // Team rides contribute their best lap time only, one entry per ride, and those without a
      // time drop out through the empty list.
      const raced = records
        .rides()
        .filter((ride) => isForTeam(ride) && ids.has(ride.id))
        .flatMap((ride) => (isTimed(ride) ? { time: ride.bestLapTime, ride } : []))
      // Quickest first, which the choice of the lap to tell relies on: the first entry of any part
      // of this list is its best.
      const all = [...laps, ...raced].toSorted((one, other) => one.time - other.time)
      // The whole second counts, with its start included and its end not: a goal of 126000 takes
      // 126000 to 126999, and 127000 belongs to the next one.
      const found = all.filter(({ time: one }) => one >= goalMs && one < goalMs + secondMs)
      // The best lap within the second, or else the best of all, which then decides between
      // "quicker" and "not yet".
      const told = found[0] ?? all[0]
      if (!told) return noTimes(records, formatter, asked)
      // With no lap in the second, the best one lies either below it or at least a second above
      // its start. For a goal of 126000, a best of 125400 means "you were quicker" and 127300
      // means "not yet". The goal is shown without its decimals, after a point or a comma, since a
      // whole second was asked for.
      return {
        head: say(found.length ? texts.some : told.time < goalMs ? texts.quicker : texts.none, {
          track,
          laps: found.length,
          goal: lap(goalMs).replace(/[.,]\d+$/, ''),
          lap: lap(told.time),
          when: whenRidden(records, told.ride, formatter),
        }),
      }
    }
  },
}
