/** "Am I getting faster this year, or just at Brno?" is about all tracks, not about the one that it names. */

import type { Texts } from '../../lib/language'
import { isForTeam } from '../answers/rides'
import { withBestsOfTeam } from '../answers/teamLaps'
import { gainRows, gainsIn, gainsText } from '../answers/trackGains'
import { anyOf } from '../questions/askingHow'
import type { Comparison } from './comparisonAsked'

/**
 * Answers whether the rider got quicker only at the track he names or at others as well. The gains
 * are worked out over the rides at all tracks within the period asked about, and the named track
 * only decides which of three verdicts opens the answer. The tracks with a gain are then listed in
 * the head and the rows, the named one among them.
 */
const texts = {
  notOnly: {
    en: 'Not only at {place}: {tracks} quicker than on your first day there.',
    pl: 'Nie tylko tam ({place}): {tracks} szybciej niż pierwszego dnia na tym torze.',
    de: 'Nicht nur dort ({place}): {tracks} schneller als an deinem ersten Tag dort.',
    es: 'No solo en {place}: {tracks} más rápido que en tu primer día allí.',
  },
  only: {
    en: 'Only at {place} so far: {tracks} quicker than on your first day there.',
    pl: 'Na razie tylko tam: {tracks} szybciej niż pierwszego dnia na tym torze.',
    de: 'Bisher nur dort: {tracks} schneller als an deinem ersten Tag dort.',
    es: 'De momento solo en {place}: {tracks} más rápido que en tu primer día allí.',
  },
  elsewhere: {
    en: 'Not at {place}, but elsewhere: {tracks} quicker than on your first day there.',
    pl: 'Tam nie ({place}), ale gdzie indziej tak: {tracks} szybciej niż pierwszego dnia na tym torze.',
    de: 'Dort nicht ({place}), aber anderswo: {tracks} schneller als an deinem ersten Tag dort.',
    es: 'En {place} no, pero en otros sí: {tracks} más rápido que en tu primer día allí.',
  },
} satisfies Record<string, Texts>

const only = anyOf([
  '(just|only|merely) (\\w+ )?(at|in|here|there|\\w+ where)|(other|elsewhere|apart|besides?|except|outside) (\\w+ )?(than|from|at|of|for)?',
  '(nur|bloss|blos|lediglich) (\\w+ )?(in|auf|hier|dort|am)|ausser(halb)?|woanders',
  '(tylko|jedynie) (\\w+ )?(w|we|na|tu|tam)|poza|oprocz|gdzie indziej',
  '(solo|solamente|nada mas|unicamente) (\\w+ )?(en|aqui|alli)|aparte de|ademas de|fuera de|que no sea',
])
const quicker = anyOf([
  'quicker|faster|improv\\w*|better|progress\\w*',
  'schneller|besser|verbesser\\w*|fortschritt\\w*',
  'szybci?ej|szybsz\\w+|lepi?ej|lepsz\\w+|popraw\\w*|postep\\w*',
  'mas rapid[oa]|mejor\\w*|progres\\w*|avanz\\w*',
])

/** "Faster than at Brno?" compares two tracks, "anywhere other than Brno?" doesn't. */
const otherThan = /\bother than\b/

export const onlyThere: Comparison = {
  // A word for "only" or "elsewhere" is not enough, as it says nothing about pace; both patterns
  // have to match.
  isMeant: (text) => only.test(text) && quicker.test(text),
  answerTo({ records, formatter, category, scope }, text) {
    const { place, places, past, nuances, said } = scope
    // "Other than" carries a than as well but compares nothing, so it is let through.
    const isCompared = nuances.has('than') && !otherThan.test(text)
    if (category !== 'progress' || isCompared || said.has('tire')) return undefined
    // The verdict is about one known track, so two named tracks or none give no answer.
    if (!place?.id || places.length > 1) return undefined
    // Both ends of the period belong to it; without a period all rides count.
    const all = records.rides().filter(({ day }) => !past || (day >= past.from && day <= past.to))
    // A track with an unchanged or slower time is no gain and must not be listed as quicker.
    const gains = gainsIn(all).filter(({ gapMs }) => gapMs > 0)
    const isThere = gains.some(({ best }) => best.trackId === place.id)
    const others = gains.filter(({ best }) => best.trackId !== place.id)
    // Has to come before the verdict: with no gains at all, isThere is false and the text would
    // claim progress elsewhere.
    if (!gains.length) return undefined
    // Asked about Brno, gains at Brno and Poznań give notOnly, at Brno alone only, and at Poznań
    // alone elsewhere.
    const verdict = !isThere ? texts.elsewhere : others.length ? texts.notOnly : texts.only
    const told = formatter.say(verdict, { place: place.name, tracks: gainsText(gains, formatter) })
    // Best laps ridden for the team are passed on, so that withBestsOfTeam can take them into
    // account in the head.
    const bests = gains.map(({ best }) => best).filter(isForTeam)
    return () => ({
      head: withBestsOfTeam(told, bests, formatter),
      rows: gainRows(gains, formatter),
      isOfAll: true,
    })
  },
}
