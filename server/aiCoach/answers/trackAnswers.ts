import type { Session } from '@/contract/sessions'
import type { CornerNote } from '@/contract/tracks'
import type { Answer } from '../answer'
import type { RiderRecords } from '../riderRecords'
import {
  bandOf,
  byPace,
  clearest,
  closest,
  cornersIn,
  daysOf,
  groupsOf,
  lastCorner,
  placeInDay,
  quickest,
} from './sessionFigures'
import { capitalized, plainly, type Formatter } from '../formatter'
import { lossesAt } from './cornerLosses'
import type { FigureAnswering } from './figureAnswers'
import { nuancesIn, type Topic, topicsIn } from '../questions/topics'
import { recordingTexts } from './recordingTexts'
import { trackTexts as texts } from './trackTexts'
import {
  type Answering,
  type Asked,
  bestText,
  cornerLabel,
  cornerText,
  sessionText,
  weatherWord,
  words,
} from './answerParts'

/** The name of a track. Its sessions contain the name too, which saves reading the track. */
export const trackName = (records: RiderRecords, trackId: string) =>
  records.sessions().find((session) => session.trackId === trackId)?.track.name ??
  records.track(trackId).name

export const sessionsAt = (records: RiderRecords, trackId: string) =>
  records.sessions().filter((session) => session.trackId === trackId)

export const ridesAt = (records: RiderRecords, trackId: string) =>
  records.rides().filter((ride) => ride.trackId === trackId)

/** The number of the last corner, if the track's corners are counted. */
const numbered = (records: RiderRecords, trackId: string) => (corner: number) =>
  corner === lastCorner && records.sees('tracks')
    ? (records.track(trackId).numberOfCorners ?? lastCorner)
    : corner

/** The corners that the rider mentions in his notes on a track, the most frequent first. */
function mentionedCorners(records: RiderRecords, trackId: string) {
  const told = records
    .notes()
    .filter((note) => note.trackId === trackId)
    .flatMap(({ text }) =>
      [...new Set(cornersIn(text).map(numbered(records, trackId)))].map((corner) => ({
        corner,
        text,
      })),
    )
  return [...groupsOf(told, ({ corner }) => corner)]
    .map(([corner, notes]) => ({ corner, count: notes.length, note: notes[0]!.text }))
    .sort((one, other) => other.count - one.count)
}

/**
 * What the rider noted about a track's corners: about the chosen ones or, if none are chosen, about
 * those that he mentions most.
 */
export function cornerFacts(
  records: RiderRecords,
  formatter: Formatter,
  trackId: string,
  asked: number[],
) {
  const chosen = asked.map(numbered(records, trackId))
  const notes = records.cornerNotes(trackId)
  const mentioned = mentionedCorners(records, trackId)
  const isWanted = (corner: number) => chosen.length === 0 || chosen.includes(corner)
  const numbers = chosen.length
    ? chosen
    : [
        ...new Set([
          ...mentioned.map(({ corner }) => corner),
          ...notes.map(({ cornerNumber }) => cornerNumber),
        ]),
      ]
        .filter((corner) => corner !== lastCorner)
        .slice(0, 4)
  const isMentioned = (wanted: number) => mentioned.some(({ corner }) => corner === wanted)
  const noteOf = (corner: number) => notes.find(({ cornerNumber }) => cornerNumber === corner)
  return {
    first: numbers[0],
    lines: [
      ...mentioned
        .filter(({ corner }) => isWanted(corner))
        .slice(0, 2)
        .map((mention) =>
          formatter.say(mention.count > 1 ? texts.mentioned : texts.mentionedOnce, {
            ...mention,
            corner: capitalized(cornerLabel(mention.corner, formatter)),
          }),
        ),
      ...numbers
        .filter((corner) => noteOf(corner) || (chosen.length > 0 && !isMentioned(corner)))
        .map((corner) => cornerText(noteOf(corner), corner, formatter)),
    ],
  }
}

const nothingYet = (track: string, { say }: Formatter) => ({
  head: say(texts.noLaps, { track }),
  next: say(texts.session, { track }),
})

export const trackTips: Answering = (records, formatter, { id, corners }) => {
  const { say } = formatter
  const track = trackName(records, id)
  const best = quickest(sessionsAt(records, id))
  const { first, lines } = cornerFacts(records, formatter, id, corners)
  if (!best && !lines.length) return nothingYet(track, formatter)
  return {
    head: best
      ? say(texts.tips, { track, session: sessionText(best, formatter) })
      : say(texts.noLaps, { track }),
    facts: lines,
    next:
      first === undefined
        ? say(texts.writeNotes, { track })
        : say(texts.workOn, { corner: cornerLabel(first, formatter) }),
  }
}

/** What is recorded of a track, each fact as a sentence. */
function trackFacts(records: RiderRecords, { say, length: lengthText }: Formatter, id: string) {
  const { name: track, length, numberOfCorners: corners, trackDirection } = records.track(id)
  return {
    length: length
      ? say(texts.length, { track, length: lengthText(length) })
      : say(texts.noLength, { track }),
    corners: corners
      ? say(texts.cornersThere, { track, corners })
      : say(texts.noCornerCount, { track }),
    direction: say(trackDirection ? texts[trackDirection] : texts.noDirection, { track }),
  }
}

export const trackLength: Answering = (records, formatter, { id, text }) => {
  const { length, corners } = trackFacts(records, formatter, id)
  if (nuancesIn(text).has('straight'))
    return {
      head: formatter.say(texts.noStraights, { track: trackName(records, id) }),
      facts: [length],
    }
  return { head: length, facts: [corners] }
}

/** So many tracks an answer lists. */
const mostTracks = 8

export const trackPlace: Answering = (records, formatter, { id }) => {
  const { name: track, location, country } = records.track(id)
  const place = [...new Set([location, country])].filter(Boolean).join(', ')
  return {
    head: formatter.say(place ? texts.place : texts.noPlace, { track, place }),
    facts: [trackFacts(records, formatter, id).length],
  }
}

/** The longest of the rider's tracks, or the shortest, and the others after it. */
export const tracksByLength: FigureAnswering = (records, formatter, { nuances }) => {
  const { say, length: lengthText } = formatter
  const way = nuances.has('shortest') ? 1 : -1
  const lengths = records
    .tracks()
    .flatMap(({ name: track, length }) => (length ? [{ track, length }] : []))
    .toSorted((one, other) => way * (one.length - other.length))
    .map(({ track, length }) => say(texts.length, { track, length: lengthText(length) }))
  return { head: lengths[0] ?? say(texts.noLengths), facts: lengths.slice(1, mostTracks) }
}

/** "How many left-handers?" and "is turn 5 a right?"; undefined if a question is about neither. */
function bendsAsked(
  records: RiderRecords,
  formatter: Formatter,
  { id, corners, text }: Asked,
): Answer | undefined {
  const { say, list } = formatter
  const nuances = nuancesIn(text)
  const said = topicsIn(text)
  const isForRight = nuances.has('rightHander')
  const isForSide = isForRight || nuances.has('leftHander')
  // "does it go round to the left?" is about the whole track
  const isForLap = said.has('direction') && !said.has('corner') && !said.has('count')
  if (!corners.length && (!isForSide || isForLap)) return undefined
  const wanted = corners.map(numbered(records, id))
  const bends = records
    .bends(id)
    .filter(({ cornerNumber: corner }) => !wanted.length || wanted.includes(corner))
  const track = trackName(records, id)
  if (!bends.length) return { head: say(texts.noBends, { track }) }
  const [left, right] = (['L', 'R'] as const).map((side) =>
    bends.flatMap(({ cornerNumber, direction }) => (direction === side ? `T${cornerNumber}` : [])),
  ) as [string[], string[]] // one for each side
  const sides = [
    left.length > 0 && say(texts.goesLeft, { corners: list(left) }),
    right.length > 0 && say(texts.goesRight, { corners: list(right) }),
  ].filter((side) => side !== false)
  if (wanted.length) return { head: `${sides.join('; ')}.` }
  const counts = [
    say(texts.leftHanders, { track, count: left.length }),
    say(texts.rightHanders, { track, count: right.length }),
  ]
  if (isForRight && nuances.has('leftHander')) return { head: counts.join(' '), facts: sides }
  const [head = '', other] = isForRight ? counts.toReversed() : counts
  return { head, facts: [...(isForRight ? sides.toReversed() : sides), other] }
}

export const trackCorners: Answering = (records, formatter, asked) => {
  const { length, corners } = trackFacts(records, formatter, asked.id)
  return bendsAsked(records, formatter, asked) ?? { head: corners, facts: [length] }
}

export const trackDirection: Answering = (records, formatter, asked) => {
  const { length, direction } = trackFacts(records, formatter, asked.id)
  // "which way does 13 go?"
  const [number] = /\b\d{1,2}\b/.exec(asked.text) ?? []
  const corners = number && !asked.corners.length ? [Number(number)] : asked.corners
  return (
    bendsAsked(records, formatter, { ...asked, corners }) ?? { head: direction, facts: [length] }
  )
}

/** All that the rider noted about a track's corners. */
function allCornerNotes(records: RiderRecords, formatter: Formatter, trackId: string): Answer {
  const { say } = formatter
  const track = trackName(records, trackId)
  const notes = records.cornerNotes(trackId)
  const facts = notes.map((note) => cornerText(note, note.cornerNumber, formatter))
  if (notes.length) return { head: say(texts.noted, { track, count: notes.length }), facts }
  const { lines } = cornerFacts(records, formatter, trackId, [])
  return {
    head: say(texts.noNotes, { track }),
    facts: lines,
    next: say(texts.writeNotes, { track }),
  }
}

/** What a rider asks of a corner, where his note has a field of its own for it. */
const cornerFields = ['cornerEntry', 'apex', 'cornerExit'] as const

/** The one field of a corner's note that a question is about; undefined if it is about none. */
function fieldAsked(note: CornerNote, text: string, formatter: Formatter) {
  const nuances = nuancesIn(text)
  const asked = cornerFields.filter((field) => nuances.has(field))
  const corner = `T${note.cornerNumber}`
  if (nuances.has('gear') && !Object.values(note).some((one) => nuancesIn(String(one)).has('gear')))
    return formatter.say(texts.noGear, { corner })
  if (asked.length !== 1) return undefined
  const [field] = asked as [(typeof cornerFields)[number]] // exactly one
  return note[field]?.trim()
    ? cornerText(
        { cornerNumber: note.cornerNumber, [field]: note[field] },
        note.cornerNumber,
        formatter,
      )
    : formatter.say(texts.notNoted, { corner })
}

/** The rider's own notes: first the braking point or the exit, where he asks for one. */
export const notedCorners: Answering = (records, formatter, { id, corners, text }) => {
  const { say } = formatter
  const [corner] = corners.map(numbered(records, id))
  if (corner === undefined) return allCornerNotes(records, formatter, id)
  const note = records.cornerNotes(id).find(({ cornerNumber }) => cornerNumber === corner)
  const { lines } = cornerFacts(records, formatter, id, corners)
  const first = lines.find((line) => line.startsWith('**')) ?? lines[0] ?? ''
  const field = note && fieldAsked(note, text, formatter)
  if (field) return { head: field.replaceAll('**', ''), facts: lines }
  if (!note || !topicsIn(text).has('braking'))
    return { head: first.replaceAll('**', ''), facts: lines.filter((line) => line !== first) }
  const marker = note.brakeMarker
  return {
    head: marker ? say(texts.brakeAt, { corner, marker }) : say(texts.noBrakeAt, { corner }),
    facts: lines,
  }
}

export const keyCorners = async (
  records: RiderRecords,
  formatter: Formatter,
  { id, corners, text }: Asked,
  session?: Session,
): Promise<Answer> => {
  const { say } = formatter
  const isLost =
    !corners.length && ['lose', 'slow', 'worst'].some((one) => topicsIn(text).has(one as Topic))
  const lost = isLost && (await lossesAt(records, formatter, id, session))
  if (lost) return lost
  const track = trackName(records, id)
  const { first, lines } = cornerFacts(records, formatter, id, corners)
  if (isLost)
    return {
      head: say(texts.noLosses, { track }),
      facts: lines,
      next: say(recordingTexts.record),
    }
  if (first === undefined) return allCornerNotes(records, formatter, id)
  return {
    head: say(texts.corners, { track, corner: cornerLabel(first, formatter) }),
    facts: lines,
    next: say(texts.workOn, { corner: cornerLabel(first, formatter) }),
  }
}

/** A table of the latest days at a track with the best lap of each, the latest last. */
export function dayRows(sessions: Session[], { say, lap, gap, day }: Formatter) {
  const best = quickest(sessions)
  const days = daysOf(byPace(sessions)).slice(-8)
  return [
    [words.day, words.best, words.gap, words.laps].map((word) => say(word)),
    ...days.map((date) => {
      const ridden = sessions.filter((session) => session.day === date)
      const quick = quickest(ridden)!
      const time = quick.bestLapTime
      // in other weather, the gap says nothing
      const behind =
        quick.isWet !== best?.isWet
          ? weatherWord(quick, { say })
          : time === best.bestLapTime
            ? '–'
            : gap(time - best.bestLapTime)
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
  const sessions = quickest(dry) ? dry : all
  const best = quickest(sessions)
  if (!best) return nothingYet(track, formatter)
  const [firstDay, ...laterDays] = daysOf(byPace(sessions))
  const start = quickest(sessions.filter(({ day }) => day === firstDay))!.bestLapTime
  const won = start - best.bestLapTime
  return {
    head: won
      ? say(texts.quicker, { track, gap: seconds(won) })
      : say(laterDays.length ? texts.notQuicker : texts.onlyDay, { track, lap: lap(start) }),
    rows: dayRows(sessions, formatter),
    next: say(texts.repeatBest, { session: sessionText(best, formatter) }),
  }
}

/** A table of the setups that the rider used, the quickest first. */
export function setupRows(sessions: Session[], formatter: Formatter) {
  const { say, lap } = formatter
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
  const best = byPace(sessions).find(({ setup }) => setup)
  if (!best?.setup)
    return {
      head: say(texts.noSetup, { track }),
      facts: [bestText(quickest(sessions), formatter)],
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
    [words.air, words.best, words.behind, words.sessions].map((word) => say(word)),
    ...closest(sessions, bandOf).map(({ key, lag, sessions: group }) => [
      temperatures(key),
      lap(quickest(group)!.bestLapTime),
      percent(lag, 1),
      String(group.length),
    ]),
  ]
}

export const bestConditionsTrack: Answering = (records, formatter, { id }) => {
  const { say, temperatures } = formatter
  const track = trackName(records, id)
  const sessions = sessionsAt(records, id)
  if (!quickest(sessions)) return nothingYet(track, formatter)
  const places = placeInDay(sessions)
  const place = clearest(closest(sessions, (session) => places.get(session.id)))
  const band = clearest(closest(sessions, bandOf))
  const isNamed = sessions.some(({ airTemperature }) => airTemperature !== null)
  return {
    head: band
      ? say(texts.bestAir, { track, air: temperatures(band.key) })
      : say(isNamed ? texts.tooFew : texts.noAir, { track }),
    facts: [
      bestText(quickest(sessions), formatter),
      place && say(texts.bestPlace, { place: place.key }),
    ],
    rows: airRows(sessions, formatter),
    next: place ? say(texts.tryPlace, { place: place.key }) : say(texts.enterAir, { track }),
  }
}
