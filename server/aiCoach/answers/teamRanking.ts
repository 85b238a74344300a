/** Who is the quickest of the team, by the best laps in its races. */

import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import type { RaceEntry } from '../raceSheets'
import type { RiderRecords, TeamRaceSheet } from '../riderRecords'
import { type FigureAnswering, ofRides } from './figureAnswers'
import { otherRider } from './lapTargets'
import { lapTexts } from './lapTexts'
import { dayOfRace } from './racesMeant'
import { raceTexts } from './raceTexts'
import { groupsOf, quickest } from './sessionFigures'

/**
 * `ranking` is the outer sentence and `lap` is one item within its {laps}, so `lap` has no full
 * stop. Placeholders must keep the same name in the four languages, because the values are passed
 * by that name. `satisfies` checks the shape but keeps the exact keys, so a mistyped key fails to
 * compile.
 */
const texts = {
  ranking: {
    en: 'Best laps of your team in its races, {track}: {laps}.',
    pl: 'Najlepsze okrążenia Twojego zespołu w wyścigach, {track}: {laps}.',
    de: 'Beste Runden deines Teams in seinen Rennen, {track}: {laps}.',
    es: 'Mejores vueltas de tu equipo en sus carreras, {track}: {laps}.',
  },
  lap: {
    en: '{person} {lap} ({race}, {day})',
    pl: '{person} {lap} ({race}, {day})',
    de: '{person} {lap} ({race}, {day})',
    es: '{person} {lap} ({race}, {day})',
  },
  noLaps: {
    en: 'The laps of your team stand in its races, but none is recorded there yet.',
    pl: 'Czasy Twojego zespołu są w jego wyścigach, ale żaden nie jest tam jeszcze zapisany.',
    de: 'Die Rundenzeiten deines Teams stehen in seinen Rennen, aber dort ist noch keine eingetragen.',
    es: 'Los tiempos de tu equipo están en sus carreras, pero allí aún no hay ninguno anotado.',
  },
  rank: {
    en: 'You are number {rank} of {count} in your team there.',
    pl: 'W zespole masz tam miejsce {rank} z {count}.',
    de: 'Im Team liegst du dort auf Platz {rank} von {count}.',
    es: 'En tu equipo ocupas allí el puesto {rank} de {count}.',
  },
  noRank: {
    en: 'No lap of yours is recorded in a race of your team there.',
    pl: 'Nie ma tam zapisanego Twojego okrążenia z wyścigu zespołu.',
    de: 'Von dir ist dort keine Runde aus einem Rennen des Teams eingetragen.',
    es: 'Allí no hay anotada ninguna vuelta tuya en una carrera del equipo.',
  },
} satisfies Record<string, Texts>

/**
 * One of these topics is enough, but only beside the nuance `whoDoes` and a mention of the team.
 */
const ofPace = ['best', 'fast', 'faster', 'record'] as const

/**
 * Stands in for the word "team", so that "who is the fastest of us three" counts too. The endings
 * are optional: plain "of us" is enough.
 */
const ofUs = anyOf([
  '(out )?of us( (all|lot|three|four))?|von uns( (allen|dreien))?|z nas( wszystkich)?|de nosotros',
])
/** "Who is fastest in my team?" */
export const asksQuickestOfTeam = ({ said, nuances }: Scope, text: string) =>
  (said.has('team') || ofUs.test(text)) &&
  nuances.has('whoDoes') &&
  ofPace.some((topic) => said.has(topic))

/**
 * One string per language: English, German, Polish, Spanish, in lower case and without accents.
 * "Team mates" is enough alone, while loose words such as "others" or "lads" need the team behind
 * them: "the others in my team" fits, "the others" does not.
 */
const mates = anyOf([
  'team ?mates?|(others|lads|guys|boys|girls|riders|rest) (in|of|on|from) (my|the|our) team',
  'team(kolleg|partner)\\w*|(anderen|andern|jungs|madels|leute|rest) (im|vom|aus dem|(in|aus|von) (meinem|unserem)) team',
  '(koledz\\w+|kolezan\\w+|kolegow|chlopaki|inni|reszta) (z|w) (mojego |naszego |moim |naszym )?(zespol\\w+|team\\w*)',
  '(companer[oa]s|los (demas|otros)|los chicos|el resto) (de|en|del) (mi |nuestro |el )?equipo|(mis|nuestros) companer[oa]s',
])
/**
 * Wider than `ofPace`: "time" and "lap" are enough here, because `mates` must match as well. A
 * question that gives a lap time or has the topic `count` is turned away even if one of these
 * fits.
 */
const ofTheirPace = ['time', 'best', 'fast', 'lap', 'record'] as const

/** "What times do my team mates do here?" */
export const asksTimesOfTeam = ({ said, laps }: Scope, text: string) =>
  mates.test(text) &&
  laps.timeMs === undefined &&
  !said.has('count') &&
  ofTheirPace.some((topic) => said.has(topic))

/**
 * The result is empty without a place or a quickest session, so callers must cope with a missing
 * sentence.
 */
const ownBest = (scope: Scope, { say, lap, day }: Formatter) => {
  // Needs a place, because lap times from different tracks cannot be compared.
  const best = scope.place && quickest(scope.sessions)
  const where = best && `${best.track.name}, ${day(best.day)}`
  // `where` is set whenever `best` is. The empty string is there for the type checker, which does
  // not link the two constants.
  return best && say(lapTexts.ownBest, { lap: lap(best.bestLapTime), where: where ?? '' })
}

/**
 * Keeps the race beside the entry, so that the text can later name the race and its day. `lapMs`
 * is the rounded time and the one to compare or show.
 */
export type BestInRace = { entry: RaceEntry; lapMs: number; race: TeamRaceSheet }

/** The best lap of each rider in the races at one track, the quickest first. */
function rankedAt(races: TeamRaceSheet[]) {
  // Entries with no best lap, or one of zero, drop out. Rounding comes before sorting, so 95000.2
  // and 95000.4 tie at 95000. The sort is stable: tied laps keep the order in which the races came
  // in.
  const laps = races
    .flatMap((race) =>
      race.entries.flatMap((entry): BestInRace[] =>
        entry.bestLapMs ? [{ entry, lapMs: Math.round(entry.bestLapMs), race }] : [],
      ),
    )
    .toSorted((one, other) => one.lapMs - other.lapMs)
  // Relies on `groupsOf` keeping the order of the laps. With A 95000, B 96000, A 97000 the groups
  // are A and B, and the first lap of each gives A 95000, B 96000: already ranked, with no second
  // sort.
  return [...groupsOf(laps, ({ entry }) => entry.riderId).values()].map(([best]) => best!) // no group is empty
}

/** Of the track that is asked about, otherwise of each one, the latest raced first. */
export function rankings(records: RiderRecords, { place }: Pick<Scope, 'place'>) {
  // When a place is asked about, a race without a place drops out too.
  const races = records.raceSheets().filter((race) => !place || race.place?.id === place.id)
  // Reversing puts the latest race first if `raceSheets()` lists the oldest first, and the groups
  // follow that order. A race without a place is grouped by its title. Tracks without a recorded
  // lap are removed afterwards, so the first ranking is the latest track that has laps.
  return [...groupsOf(races.toReversed(), (race) => race.place?.name ?? race.title).entries()]
    .map(([track, ofTrack]) => ({ track, ranked: rankedAt(ofTrack) }))
    .filter(({ ranked }) => ranked.length > 0)
}

/**
 * Words one ranking as a single sentence. It expects at least one ranked lap, which `rankings`
 * ensures by dropping empty tracks.
 */
export function rankingText(
  records: RiderRecords,
  { say, lap, day, list }: Formatter,
  { track, ranked }: ReturnType<typeof rankings>[number],
) {
  // The order of `ranked` is kept, so the place in the list is the rank. The owner of the records
  // is marked by id, not by name, as two riders may share a name.
  const laps = ranked.map(({ entry: { name, riderId }, lapMs, race }) =>
    say(texts.lap, {
      person: riderId === records.owner.id ? say(raceTexts.you, { name }) : name,
      lap: lap(lapMs),
      race: race.title,
      day: day(dayOfRace(records, race)),
    }),
  )
  return say(texts.ranking, { track, laps: list(laps) })
}

/**
 * Without a view of the races the question goes to `otherRider`. Otherwise the ranking uses the
 * outer `scope`, while `ridden`, the scope handed in by `ofRides`, serves just the rider's own
 * best lap.
 */
export const quickestOfTeam: FigureAnswering = (records, formatter, scope) =>
  !records.seesRaces()
    ? otherRider(records, formatter, scope)
    : ofRides((_, words, ridden) => {
        // The latest raced track leads the answer and further tracks follow as facts.
        const [first, ...others] = rankings(records, scope).map((one) =>
          rankingText(records, words, one),
        )
        // `first` is missing when no race in scope has a lap, and then `noLaps` takes the head.
        // The last fact may be empty, see `ownBest`.
        return {
          head: first ?? words.say(texts.noLaps),
          facts: [...others, ownBest(ridden, words)],
        }
      })(records, formatter, scope)

/** The rider's best lap in a race of the team, and that of the quickest other rider there. */
export function ownGap(records: RiderRecords, scope: Scope) {
  // Just the latest raced track counts if none is asked about. Without a view of the races
  // `latest` stays undefined, and so does the result.
  const [latest] = records.seesRaces() ? rankings(records, scope) : []
  const isOwn = ({ entry }: BestInRace) => entry.riderId === records.owner.id
  // `ranked` runs from quick to slow with one lap per rider, so the first match that is not the
  // owner is the quickest other rider.
  const own = latest?.ranked.find(isOwn)
  const other = latest?.ranked.find((one) => !isOwn(one))
  // Both laps are needed for a gap. With 95000 against 95400 `isFirst` is true, and an equal time
  // counts as first too.
  return own && other
    ? {
        lapMs: own.lapMs,
        isFirst: own.lapMs <= other.lapMs,
        other: { name: other.entry.name, lapMs: other.lapMs },
      }
    : undefined
}

const whereAmI = anyOf([
  '^((and|so) )*(where|what place|which place) (am|do|did|would) i( (stand|rank|come|fit|be|in|then|there|that|it))*$|^and (me|i)$',
  '^(und )?(wo|an welcher stelle|auf welchem platz|wievielter|der wievielte) (bin|steh|stehe|lieg|liege) ich( (da|dann|dabei|im team))*$|^und (ich|i)$',
  '^(a |i )?(gdzie|ktory|ktora|na ktorym miejscu|na ktorej pozycji) (ja )?(jestem|stoje)( ja)?$|^a ja$',
  '^(y )?(yo )?(donde|en que (puesto|lugar|posicion)) (estoy|quedo|voy)( yo)?$|^y yo$',
])

/** "And where am I?" */
export const asksOwnRank = (text: string) => whereAmI.test(text)

/**
 * Joins up to two sentences: the rider's own best lap at the track, then the rank among the team
 * with the full ranking behind it.
 */
export const ownRank = (
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
): Answer | Promise<Answer> =>
  ofRides((all, words, ridden) => {
    const best = ownBest(ridden, words)
    const [latest] = rankings(all, scope)
    // -1 stands for both cases without a rank: no ranking at all, or a ranking in which the owner
    // has no lap.
    const rank = latest?.ranked.findIndex(({ entry }) => entry.riderId === all.owner.id) ?? -1
    // The view of the races is checked first, so that a rider who may not see them gets `onlyOwn`
    // and no team times. The index starts at 0: index 2 among five riders is told as number 3 of
    // 5.
    const told = !all.seesRaces()
      ? words.say(lapTexts.onlyOwn)
      : latest && rank >= 0
        ? `${words.say(texts.rank, { rank: rank + 1, count: latest.ranked.length })} ${rankingText(all, words, latest)}`
        : words.say(texts.noRank)
    // `ownBest` gets its full stop here, because it has to stand as a sentence before the next
    // one. Filtering drops a missing best lap, so no stray space is left in front.
    return { head: [best && `${best}.`, told].filter(Boolean).join(' ') }
  })(records, formatter, scope)
