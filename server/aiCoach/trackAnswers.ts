/*
 * Answers questions about one track: tips, length, corners, progress, setups and air temperature.
 * The answering functions take the track's id, gather its rides or notes from the records and
 * return a head with optional facts, table rows and a next step. trackTips and keyCorners share
 * cornerFacts, while dayRows, setupRows and airRows build tables from whatever rides they are
 * given. Where an answer needs a lap time and there is none, nothingYet replies instead.
 */
import type { RiderRecords } from './riderRecords'
import {
  bandOf,
  byPace,
  clearest,
  closest,
  cornersIn,
  daysOf,
  groupsOf,
  placeInDay,
  quickest,
  type Ride,
} from './rides'
import { plainly, type Speech } from './speech'
import { trackTexts as texts } from './trackTexts'
import { type Answering, bestText, cornerText, rideText, weatherWord, words } from './wording'

/** A track by its name: the rides tell it, as do events and the list of tracks. */
export const trackName = (records: RiderRecords, trackId: string) =>
  records.rides().find((ride) => ride.trackId === trackId)?.track.name ??
  records.track(trackId).name

export const ridesAt = (records: RiderRecords, trackId: string) =>
  records.rides().filter((ride) => ride.trackId === trackId)

/** Corners that the rider names in his notes at a track, those he comes back to first. */
function mentionedCorners(records: RiderRecords, trackId: string) {
  // The Set makes a corner count once per note. If one note names corner 3 twice and another names
  // 3 and 5, corner 3 gets a count of 2 and corner 5 a count of 1.
  const told = records
    .notes()
    .filter((note) => note.trackId === trackId)
    .flatMap(({ text }) => [...new Set(cornersIn(text))].map((corner) => ({ corner, text })))
  // A group exists only because a note fell into it, so `notes[0]` is there. Its text is the one
  // that gets quoted, whatever the count.
  return [...groupsOf(told, ({ corner }) => corner)]
    .map(([corner, notes]) => ({ corner, count: notes.length, note: notes[0]!.text }))
    .sort((one, other) => other.count - one.count)
}

/** What the rider himself noted of a track's corners: of those he chose, else of those he writes about most. */
export function cornerFacts(
  records: RiderRecords,
  speech: Speech,
  trackId: string,
  chosen: number[],
) {
  const notes = records.cornerNotes(trackId)
  const mentioned = mentionedCorners(records, trackId)
  const isWanted = (corner: number) => chosen.length === 0 || chosen.includes(corner)
  // Without a choice, corners from the notes on rides come first, then those with a corner note;
  // the Set keeps the first place of a duplicate. With 3 and 5 mentioned and notes on 1, 3, 7 and
  // 9, the four are 3, 5, 1 and 7.
  const numbers = chosen.length
    ? chosen
    : [
        ...new Set([
          ...mentioned.map(({ corner }) => corner),
          ...notes.map(({ cornerNumber }) => cornerNumber),
        ]),
      ].slice(0, 4)
  const isMentioned = (wanted: number) => mentioned.some(({ corner }) => corner === wanted)
  const noteOf = (corner: number) => notes.find(({ cornerNumber }) => cornerNumber === corner)
  // At most two mentions are quoted. After them come the corner notes, and a chosen corner of
  // which nothing is known gets a line as well, so that the rider isn't left without a word on it.
  return {
    first: numbers[0],
    lines: [
      ...mentioned
        .filter(({ corner }) => isWanted(corner))
        .slice(0, 2)
        .map((mention) =>
          speech.say(mention.count > 1 ? texts.mentioned : texts.mentionedOnce, mention),
        ),
      ...numbers
        .filter((corner) => noteOf(corner) || (chosen.length > 0 && !isMentioned(corner)))
        .map((corner) => cornerText(noteOf(corner), corner, speech)),
    ],
  }
}

const nothingYet = (track: string, { say }: Speech) => ({
  head: say(texts.noLaps, { track }),
  next: say(texts.ride, { track }),
})

export const trackTips: Answering = (records, speech, { id, corners }) => {
  const { say } = speech
  const track = trackName(records, id)
  const best = quickest(ridesAt(records, id))
  const { first, lines } = cornerFacts(records, speech, id, corners)
  // Notes alone are enough for tips: only when both a lap time and notes are missing is there
  // nothing to say.
  if (!best && !lines.length) return nothingYet(track, speech)
  return {
    head: best
      ? say(texts.tips, { track, ride: rideText(best, speech) })
      : say(texts.noLaps, { track }),
    facts: lines,
    next:
      first === undefined ? say(texts.writeNotes, { track }) : say(texts.workOn, { corner: first }),
  }
}

export const trackLength: Answering = (records, { say, length }, { id }) => {
  const { name: track, length: metres, numberOfCorners: corners } = records.track(id)
  // A length of null or 0 counts as not recorded. The number of corners is an extra here and is
  // left out when it is null.
  return {
    head: metres
      ? say(texts.length, { track, length: length(metres) })
      : say(texts.noLength, { track }),
    facts: [corners !== null && say(texts.countCorners, { corners })],
  }
}

export const trackCorners: Answering = (records, { say }, { id }) => {
  const { name: track, numberOfCorners: corners } = records.track(id)
  return {
    head: corners
      ? say(texts.cornersThere, { track, corners })
      : say(texts.noCornerCount, { track }),
  }
}

export const keyCorners: Answering = (records, speech, { id, corners }) => {
  const { say } = speech
  const track = trackName(records, id)
  const { first, lines } = cornerFacts(records, speech, id, corners)
  // Happens only if the rider chose no corner and wrote about none, as `first` is otherwise the
  // first of those.
  if (first === undefined)
    return { head: say(texts.noCorners, { track }), next: say(texts.writeNotes, { track }) }
  return {
    head: say(texts.corners, { track, corner: `T${first}` }),
    facts: lines,
    next: say(texts.workOn, { corner: first }),
  }
}

/** The days at a track with the best lap of each, as a table; the latest last. */
export function dayRows(rides: Ride[], { say, lap, gap, day }: Speech) {
  // Taken from all rides given, not just from the eight days shown. The gaps therefore stay true
  // even if the best day is too old for the table, and then no row has the dash.
  const best = quickest(rides)?.bestLapTime ?? 0
  const days = daysOf(byPace(rides)).slice(-8)
  return [
    [words.day, words.best, words.gap, words.sessions].map((word) => say(word)),
    ...days.map((date) => {
      // The `!` below holds because the days come from `byPace(rides)`: a day listed there must
      // have a ride with a lap time.
      const ridden = rides.filter((ride) => ride.day === date)
      const time = quickest(ridden)!.bestLapTime
      const behind = time === best ? '–' : gap(time - best)
      return [day(date), lap(time), behind, String(ridden.length)]
    }),
  ]
}

export const trackProgress: Answering = (records, speech, { id }) => {
  const { say, lap, seconds } = speech
  const track = trackName(records, id)
  const all = ridesAt(records, id)
  const dry = all.filter(({ isWet }) => !isWet)
  // Dry rides are compared among themselves, as a wet day would look like a loss of pace. All
  // rides count only if none of the dry ones has a lap time.
  const rides = quickest(dry) ? dry : all
  const best = quickest(rides)
  if (!best) return nothingYet(track, speech)
  const [firstDay] = daysOf(byPace(rides))
  // The best of the first day, not its first ride. Since that day is part of `rides`, `start`
  // can't be quicker than `best`: 128,900 ms against 127,400 ms gives 1,500 ms won, and 0 means
  // that the first day is still the best.
  const start = quickest(rides.filter(({ day }) => day === firstDay))!.bestLapTime
  const won = start - best.bestLapTime
  return {
    head: won
      ? say(texts.quicker, { track, gap: seconds(won) })
      : say(texts.notQuicker, { track, lap: lap(start) }),
    rows: dayRows(rides, speech),
    next: say(texts.repeatBest, { ride: rideText(best, speech) }),
  }
}

/** The setups that were ridden, the quickest first, as a table. */
export function setupRows(rides: Ride[], speech: Speech) {
  const { say, lap } = speech
  // Grouping after `byPace` puts the quickest ride first in its group, and the groups in order of
  // pace. The key holds the weather, too, so a setup ridden in dry and wet has two rows.
  const groups = groupsOf(
    byPace(rides).filter(({ setup }) => setup),
    ({ setup, isWet }) => `${setup?.id} ${isWet}`,
  )
  return [
    [say(words.setup), say(words.best), say(words.sessions), ''],
    ...[...groups.values()].map((group) => [
      plainly(group[0]!.setup!.name),
      lap(group[0]!.bestLapTime),
      String(group.length),
      weatherWord(group[0]!, speech),
    ]),
  ]
}

export const bestSetupHere: Answering = (records, speech, { id }) => {
  const { say, lap, day } = speech
  const track = trackName(records, id)
  const rides = ridesAt(records, id)
  const [latest] = rides
  if (!latest || !quickest(rides)) return nothingYet(track, speech)
  // The quickest ride with a setup, which may be slower than the best lap at the track. If no ride
  // names one, the answer gives the best lap and asks for a setup on the first ride of the list,
  // taken as the latest.
  const best = byPace(rides).find(({ setup }) => setup)
  if (!best?.setup)
    return {
      head: say(texts.noSetup, { track }),
      facts: [bestText(quickest(rides), speech)],
      next: say(texts.nameSetup, { day: day(latest.day) }),
    }
  const setup = best.setup.name
  return {
    head: say(texts.bestSetup, { track, setup, lap: lap(best.bestLapTime) }),
    rows: setupRows(rides, speech),
    next: say(texts.takeSetup, { setup }),
  }
}

/** How close the rider came to his best in which air, as a table. */
export function airRows(rides: Ride[], { say, lap, percent, temperatures }: Speech) {
  return [
    [words.air, words.best, words.behind, words.sessions].map((word) => say(word)),
    ...closest(rides, bandOf).map(({ key, lag, rides: group }) => [
      temperatures(key),
      lap(quickest(group)!.bestLapTime),
      percent(lag, 1),
      String(group.length),
    ]),
  ]
}

export const bestConditionsTrack: Answering = (records, speech, { id }) => {
  const { say, temperatures } = speech
  const track = trackName(records, id)
  const rides = ridesAt(records, id)
  if (!quickest(rides)) return nothingYet(track, speech)
  const places = placeInDay(rides)
  const place = clearest(closest(rides, (ride) => places.get(ride.id)))
  const band = clearest(closest(rides, bandOf))
  // Tells two reasons for a missing band apart: temperatures are recorded but don't suffice, or
  // there are none at all.
  const isNamed = rides.some(({ airTemperature }) => airTemperature !== null)
  return {
    head: band
      ? say(texts.bestAir, { track, air: temperatures(band.key) })
      : say(isNamed ? texts.tooFew : texts.noAir, { track }),
    facts: [bestText(quickest(rides), speech), place && say(texts.bestPlace, { place: place.key })],
    rows: airRows(rides, speech),
    next: place ? say(texts.tryPlace, { place: place.key }) : say(texts.enterAir, { track }),
  }
}
