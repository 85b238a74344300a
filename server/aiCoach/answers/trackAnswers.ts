/** Answers about how the rider did at a track. */

import type { Session } from '@/contract/sessions'
import {
  type Answering,
  type Asked,
  bestText,
  cornerLabel,
  sessionText,
  weatherWord,
  words,
} from './answerParts'
import { cornerFacts, numbered } from './cornerAnswers'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { lossesAt, lossIn } from './cornerLosses'
import { betterHalf } from './halvesOfDay'
import { type Formatter, plainly } from '../formatter'
import { trackName } from './recordNames'
import { recordingTexts } from './recordingTexts'
import type { RiderRecords } from '../riderRecords'
import { isForTeam } from './rides'
import {
  bandOf,
  byPace,
  clearest,
  closest,
  daysOf,
  groupsOf,
  lastCorner,
  placeInDay,
  quickest,
} from './sessionFigures'
import { withBestsOfTeam } from './teamLaps'
import { trackTexts as texts } from './trackTexts'
import { asksWhereToBegin, whereToBegin } from './whereToBegin'

/**
 * Filtering keeps the order of records.sessions(), which bestSetupHere needs: it takes the first
 * session as the latest.
 */
export const sessionsAt = (records: RiderRecords, trackId: string) =>
  records.sessions().filter((session) => session.trackId === trackId)

/**
 * Rides can include those for a team; callers drop them with isForTeam where the rider's own
 * entries matter.
 */
export const ridesAt = (records: RiderRecords, trackId: string) =>
  records.rides().filter((ride) => ride.trackId === trackId)

/**
 * Given when there is no lap time at the track; trackTips gives it only if there are no notes
 * either.
 */
const nothingYet = (track: string, { say }: Formatter) => ({
  head: say(texts.noLaps, { track }),
  next: say(texts.session, { track }),
})

/**
 * The patterns hold no capitals or accents, as in 'na koncu', so a message has to go through
 * plain() before it is tested.
 */
const lastChicane = anyOf([
  '(last|final) chicane',
  'letzten? s?chikane',
  'ostatni\\w* szykan\\w*|szykan\\w* na koncu',
  'ultima chicane|chicane final',
])

/** What to do differently in the corners that a question names: the rider's notes, then what they cost him. */
async function cornerTips(records: RiderRecords, formatter: Formatter, asked: Asked) {
  const { say } = formatter
  const { id, scope } = asked
  // A corner may come as lastCorner instead of a number, so it is resolved against this track
  // before notes and costs are looked up.
  const corners = asked.corners.map(numbered(records, id))
  const { lines } = cornerFacts(records, formatter, id, corners)
  const cost = await lossIn(records, formatter, { trackId: id, scope }, corners)
  // The first line becomes the head, without its ** marks; the others lead the facts, before what
  // the corners cost.
  const [first = '', ...others] = lines
  const corner = formatter.list(corners.map((one) => cornerLabel(one, formatter)))
  return {
    head: first.replaceAll('**', ''),
    facts: [...others, cost?.head, ...(cost?.facts ?? [])],
    next: say(texts.workOn, { corner }),
  }
}

/** What to do differently: first where a recording shows that time is lost, then the rider's notes. */
export const trackTips: Answering = async (records, formatter, asked) => {
  const { say } = formatter
  const { id, corners, scope } = asked
  const track = trackName(records, id)
  const best = quickest(ridesAt(records, id))
  if (corners.length) return cornerTips(records, formatter, asked)
  // If this is falsy, a question about the last chicane is answered like one about the whole
  // track. If the last corner is 14, the chicane is taken to be 14 and 13.
  const last = numbered(records, id)(lastCorner)
  // the last chicane is at the end of the lap
  if (last && lastChicane.test(plain(asked.message ?? asked.text)))
    return cornerTips(records, formatter, { ...asked, corners: [last, last - 1] })
  // Recorded losses come before notes: if there are any, they are the answer, with the best lap as
  // the last fact, and cornerFacts is not asked.
  const lost = await lossesAt(
    records,
    formatter,
    { trackId: id, scope },
    recordingTexts.beginWhereLost,
  )
  if (lost) return { ...lost, facts: [...(lost.facts ?? []), bestText(best, formatter)] }
  const { first, lines } = cornerFacts(records, formatter, id, corners)
  // Notes without a lap time are still worth an answer, so both have to be missing.
  if (!best && !lines.length) return nothingYet(track, formatter)
  const noted = lines.length ? texts.tipsNoted : texts.noTips
  return {
    head: say(asksWhereToBegin(asked) ? whereToBegin : noted, { track }),
    facts: [...lines, bestText(best, formatter)],
    next:
      first === undefined
        ? say(texts.writeNotes, { track })
        : say(texts.workOn, { corner: cornerLabel(first, formatter) }),
  }
}

/** A table of the latest days at a track with the best lap of each, the latest last. */
export function dayRows(sessions: Session[], { say, lap, gap, day }: Formatter) {
  // The best of all the sessions given, not just of the eight days shown, so the day that the gaps
  // refer to may itself be absent from the table.
  const best = quickest(sessions)
  const days = daysOf(byPace(sessions)).slice(-8)
  return [
    [words.day, words.best, words.gap, words.laps].map((word) => say(word)),
    ...days.map((date) => {
      const ridden = sessions.filter((session) => session.day === date)
      // The ! rests on the date coming from byPace(sessions): a day without a lap time must not
      // get into days.
      const quick = quickest(ridden)!
      const time = quick.bestLapTime
      // in other weather, the gap says nothing
      const behind =
        quick.isWet !== best?.isWet
          ? weatherWord(quick, { say })
          : time === best.bestLapTime
            ? '–'
            : gap(time - best.bestLapTime)
      // Counts the laps of all sessions of that day, though the time and the weather are those of
      // the quickest one.
      const laps = ridden.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0)
      return [day(date), lap(time), behind, String(laps)]
    }),
  ]
}

export const trackProgress: Answering = (records, formatter, { id }) => {
  const { say, lap, seconds } = formatter
  const track = trackName(records, id)
  const all = ridesAt(records, id)
  const dry = all.filter(({ isWet }) => !isWet)
  // Wet laps are slower for other reasons, so they count only if no dry session has a lap time.
  // Asking quickest() instead of the length covers dry sessions without one.
  const sessions = quickest(dry) ? dry : all
  const best = quickest(sessions)
  if (!best) return nothingYet(track, formatter)
  const [firstDay, ...laterDays] = daysOf(byPace(sessions))
  const start = quickest(sessions.filter(({ day }) => day === firstDay))!.bestLapTime
  // From the best of the first day to the best of all: 112 against 109.5 gives 2.5. It is 0 if no
  // later day beat the first, and laterDays then tells whether there was a later day at all.
  const won = start - best.bestLapTime
  // The session to repeat is the best one that wasn't for a team; the overall best steps in only
  // if there is none.
  const entered = quickest(sessions.filter((ride) => !isForTeam(ride)))
  return {
    head: won
      ? withBestsOfTeam(say(texts.quicker, { track, gap: seconds(won) }), [best], formatter)
      : say(laterDays.length ? texts.notQuicker : texts.onlyDay, { track, lap: lap(start) }),
    rows: dayRows(sessions, formatter),
    next: say(entered && entered.id !== best.id ? texts.repeatEntered : texts.repeatBest, {
      session: sessionText(entered ?? best, formatter),
    }),
  }
}

/** A table of the setups that the rider used, the quickest first. */
export function setupRows(sessions: Session[], formatter: Formatter) {
  const { say, lap } = formatter
  // Wetness is part of the key, so one setup can fill two rows. Sorting by pace first makes
  // group[0] the quickest of its group and puts the groups in order: A 100, B 101, A 102, all dry,
  // give A with two sessions, then B.
  const groups = groupsOf(
    byPace(sessions).filter(({ setup }) => setup),
    ({ setup, isWet }) => `${setup?.id} ${isWet}`,
  )
  return [
    [say(words.setup), say(words.best), say(words.sessions), ''],
    ...[...groups.values()].map((group) => [
      plainly(group[0]!.setup!.name),
      lap(group[0]!.bestLapTime),
      String(group.length),
      weatherWord(group[0]!, formatter),
    ]),
  ]
}

export const bestSetupHere: Answering = (records, formatter, { id }) => {
  const { say, lap, day } = formatter
  const track = trackName(records, id)
  const sessions = sessionsAt(records, id)
  const [latest] = sessions
  if (!latest || !quickest(sessions)) return nothingYet(track, formatter)
  // The quickest session with a setup, which may be slower than the best lap at the track.
  const best = byPace(sessions).find(({ setup }) => setup)
  if (!best?.setup)
    return {
      head: say(texts.noSetup, { track }),
      facts: [bestText(quickest(ridesAt(records, id)), formatter)],
      next: say(texts.nameSetup, { day: day(latest.day) }),
    }
  const setup = best.setup.name
  return {
    head: say(texts.bestSetup, { track, setup, lap: lap(best.bestLapTime) }),
    rows: setupRows(sessions, formatter),
    next: say(texts.takeSetup, { setup }),
  }
}

/** A table of how close the rider came to his best lap at each air temperature. */
export function airRows(sessions: Session[], { say, lap, percent, temperatures }: Formatter) {
  return [
    [words.air, words.best, words.behind, words.rides].map((word) => say(word)),
    ...closest(sessions, bandOf).map(({ key, lag, sessions: group }) => [
      temperatures(key),
      lap(quickest(group)!.bestLapTime),
      percent(lag, 1),
      String(group.length),
    ]),
  ]
}

export const bestConditionsTrack: Answering = (records, formatter, { id, scope }) => {
  const { say, temperatures } = formatter
  const track = trackName(records, id)
  const sessions = ridesAt(records, id)
  // Without a scope there is no half to compare; an answer about halves of the day replaces all
  // that follows.
  const half = scope && betterHalf(records, formatter, sessions, scope)
  if (half) return half
  if (!quickest(sessions)) return nothingYet(track, formatter)
  // Comparisons by air and by place in the day leave out team rides, while the best lap among the
  // facts may come from one.
  const entered = sessions.filter((ride) => !isForTeam(ride))
  const places = placeInDay(entered)
  const place = clearest(closest(entered, (session) => places.get(session.id)))
  const band = clearest(closest(entered, bandOf))
  // Tells missing temperatures from too few to compare. The test is against null so that 0 degrees
  // counts as entered.
  const isNamed = sessions.some(({ airTemperature }) => airTemperature !== null)
  return {
    head: band
      ? say(texts.bestAir, { track, air: temperatures(band.key) })
      : say(isNamed ? texts.tooFew : texts.noAir, { track }),
    facts: [
      bestText(quickest(sessions), formatter),
      place && say(texts.bestPlace, { place: place.key }),
    ],
    rows: airRows(entered, formatter),
    next: place ? say(texts.tryPlace, { place: place.key }) : say(texts.enterAir, { track }),
  }
}
