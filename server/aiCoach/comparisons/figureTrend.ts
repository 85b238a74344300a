/** "What's my top speed at Brno, has it gone up?": the highest of the first and of the latest day that was recorded. */

import type { Texts } from '../../lib/language'
import { figureNames } from '../answers/comparedFigureTexts'
import { type FigureRide, measures } from '../answers/measuredFigures'
import { words } from '../answers/answerParts'
import { groupsOf } from '../answers/sessionFigures'
import { capitalized } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { askedBefore } from '../questions/toldBefore'
import type { Scope } from '../questions/scope'
import type { Comparison } from './comparisonAsked'

/**
 * Tells whether a measured figure (speed, lean or heart rate) rose or fell between the first and
 * the latest recorded day at one track. The figure comes from the question or, if it names none,
 * from the earlier talk, while the time always comes from the current question. Rides are sorted
 * by date, limited to the track and the wet or dry state of the latest one, and joined into one
 * value a day. The first and last of these days choose the text, and the rows list the days in
 * between as well.
 */
const texts = {
  up: {
    en: 'It has gone up by {gap}: {what} {value} ({now}) against {past} ({earlier}) at {track}.',
    pl: 'Wzrosło o {gap}: {what} {value} ({now}) wobec {past} ({earlier}), {track}.',
    de: 'Gestiegen um {gap}: {what} {value} ({now}) gegen {past} ({earlier}), {track}.',
    es: 'Ha subido {gap}: {what} {value} ({now}) frente a {past} ({earlier}), {track}.',
  },
  down: {
    en: 'It has gone down by {gap}: {what} {value} ({now}) against {past} ({earlier}) at {track}.',
    pl: 'Spadło o {gap}: {what} {value} ({now}) wobec {past} ({earlier}), {track}.',
    de: 'Gesunken um {gap}: {what} {value} ({now}) gegen {past} ({earlier}), {track}.',
    es: 'Ha bajado {gap}: {what} {value} ({now}) frente a {past} ({earlier}), {track}.',
  },
  same: {
    en: 'It has hardly changed: {what} {value} ({now}) against {past} ({earlier}) at {track}.',
    pl: 'Prawie bez zmian: {what} {value} ({now}) wobec {past} ({earlier}), {track}.',
    de: 'Kaum verändert: {what} {value} ({now}) gegen {past} ({earlier}), {track}.',
    es: 'Apenas ha cambiado: {what} {value} ({now}) frente a {past} ({earlier}), {track}.',
  },
  once: {
    en: '{track}: {what} {value} ({now}). No other day there was recorded, so there is no trend yet.',
    pl: '{track}: {what} {value} ({now}). Innego dnia tam nie nagrano, więc nie widać jeszcze tendencji.',
    de: '{track}: {what} {value} ({now}). Ein anderer Tag ist dort nicht aufgezeichnet, also gibt es noch keinen Trend.',
    es: '{track}: {what} {value} ({now}). No hay otro día grabado allí, así que aún no hay tendencia.',
  },
} satisfies Record<string, Texts>

/**
 * These words are enough for a trend by themselves, unlike those of the next pattern, which also
 * need a time and the progress category.
 */
const rising = anyOf([
  '(has|have|did|is|are) (it|they|that|this|my (\\w+ ){1,3})\\s?(\\w+ )?(gone|go|going|risen|rise|rising|increas\\w+|chang\\w+|creep\\w*|climb\\w*|drop\\w*|fall\\w*|fallen|grown?|growing)( (up|down))?',
  '(ist|sind|is|hat) (er|sie|es|der|die|das|des|mein\\w*|sich)( \\w+){0,4} (gestiegen|gesunken|raufgegangen|hochgegangen|runtergegangen|gefallen|verandert|mehr geworden|hoher geworden)|(steigt|sinkt) (er|sie|es|der|die|das|mein\\w*)',
  '(czy )?(\\w+ )?(ros\\w+|wzros\\w+|uros\\w+|podskoczyl\\w*|zmienil\\w*|spad(a|l)\\w*|zmal\\w+)',
  '(ha|han) (ido )?(subi(do|endo)|aument\\w+|baj(ado|ando)|cambiado|crecido)|(sube|baja|esta subiendo|va subiendo|va a mas)',
])

/** "Is my lean angle better than in June?" */
const better = anyOf([
  '(better|higher|greater|bigger) than',
  '(besser|hoher|grosser) als',
  '(lepsz\\w+|wieksz\\w+|wyzsz\\w+) niz',
  '(mejor|mayor|mas alta) que',
])

/**
 * The order decides when a question names several figures: speed goes before lean, and lean before
 * heart rate.
 */
const figures = ['speed', 'lean', 'heartRate'] as const
/** Smaller differences between two days tell of no trend. */
const leastShare = 0.01

/**
 * An average gives no figure here, because the answer compares one joined value of each day.
 */
const figureOf = ({ said }: Scope) =>
  said.has('average') ? undefined : figures.find((one) => said.has(one))

export const figureTrend: Comparison = {
  // Wider than what is answered: a bare "better than" matches here, but answerTo turns it down
  // unless a time is named under progress.
  isMeant: (text) => rising.test(text) || better.test(text),
  answerTo(talk, text) {
    const { records, formatter, category, scope, before } = talk
    // "what's my top speed here?", "has it gone up?"
    const told = figureOf(scope) || !before.length ? undefined : askedBefore(talk, before)?.scope
    // Only the figure, place and corners may come from the earlier scope; the times below are read
    // from the current one, so "since June?" keeps its own period.
    const asked = told ?? scope
    const name = figureOf(asked)
    // One named time sets where the trend starts. A second one would ask for two periods to be
    // compared, which gets no answer here.
    const [since, ...others] = scope.times
    const isTrend = rising.test(text) || (!!since && category === 'progress')
    if (!isTrend || !name || others.length || asked.corners.length) return undefined
    const measure = measures[name]
    // The sort matters below: the last ride sets the track and the conditions, and the first and
    // last days are taken by position.
    const all = measure
      .ridesOf(records, asked)
      .filter(({ trackId }) => !asked.place || trackId === asked.place.id)
      .toSorted((one, other) => one.date.localeCompare(other.date))
    const latest = all.at(-1)
    // nobody leans or accelerates in the wet as in the dry
    const there = all.filter(
      ({ trackId, isWet, day }) =>
        trackId === latest?.trackId && isWet === latest.isWet && (!since || day >= since.from),
    )
    // Rides without a value drop out through the empty array, so they don't reach the joining.
    const valueOn = (rides: FigureRide[]) =>
      measure.joined(rides.flatMap((one) => one.valueOf() ?? []))
    const days = [...groupsOf(there, ({ day }) => day)].map(([day, rides]) => ({
      day,
      value: valueOn(rides),
    }))
    const [first, last] = [days[0], days.at(-1)]
    // what was recorded later tells nothing of the time that is named
    if (!first || !last || (since && first.day > since.to)) return undefined
    const { say, day } = formatter
    // Positive when the latest day is higher; the texts carry the direction, so the size is shown
    // without a sign.
    const gap = last.value - first.value
    // The same object at both ends means there is just one day. Otherwise the limit is 1% of the
    // first value: from 250, a gap of 2 is below 2.5 and counts as the same, while 253 counts as
    // up. A gap of exactly 1% already counts as a change.
    const change =
      first === last
        ? texts.once
        : Math.abs(gap) < first.value * leastShare
          ? texts.same
          : gap > 0
            ? texts.up
            : texts.down
    // The first ride in there must exist at this point, since days was built from that list and
    // the check above found a first day.
    const head = say(change, {
      gap: measure.textOf(Math.abs(gap), formatter),
      what: say(figureNames[name]),
      value: measure.textOf(last.value, formatter),
      now: day(last.day),
      past: measure.textOf(first.value, formatter),
      earlier: day(first.day),
      track: there[0]!.track,
    })
    return () => ({
      head: capitalized(head),
      rows: [
        [say(words.day), capitalized(say(figureNames[name]))],
        ...days.map((one) => [day(one.day), measure.textOf(one.value, formatter)]),
      ],
    })
  },
}
