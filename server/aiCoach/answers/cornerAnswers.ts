/** Answers about the corners of a track, from the rider's notes. */

import type { Session } from '@/contract/sessions'
import type { CornerNote } from '@/contract/tracks'
import type { Answer } from '../answer'
import { type Answering, type Asked, cornerLabel, cornerText } from './answerParts'
import { notesOfKind } from './cornerKinds'
import { leastLostAt, lossesAt, lossIn } from './cornerLosses'
import type { FigureAnswering } from './figureAnswers'
import { capitalized, type Formatter } from '../formatter'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { namesOnly } from '../questions/namesOnly'
import type { Scope } from '../questions/scope'
import { nuancesIn, type Topic, topicsIn } from '../questions/topics'
import { progressTexts } from './progressTexts'
import { trackName } from './recordNames'
import { recordingTexts } from './recordingTexts'
import type { RiderRecords } from '../riderRecords'
import { cornersIn, groupsOf, lastCorner } from './sessionFigures'
import { trackTexts as texts } from './trackTexts'
import { asksWhereToBegin, whereToBegin } from './whereToBegin'

/** The number of the last corner, if the track's corners are counted. */
export const numbered = (records: RiderRecords, trackId: string) => (corner: number) =>
  corner === lastCorner && records.sees('tracks')
    ? (records.track(trackId).numberOfCorners ?? lastCorner)
    : corner

/** The corners that the rider mentions in his notes on a track, the most frequent first. */
function mentionedCorners(
  records: RiderRecords,
  trackId: string,
  isMeant: (text: string) => boolean = () => true,
) {
  const told = records
    .notes()
    .filter((note) => note.trackId === trackId && isMeant(note.text))
    .flatMap(({ text, at }) =>
      [...new Set(cornersIn(text).map(numbered(records, trackId)))].map((corner) => ({
        corner,
        text,
        at,
      })),
    )
  return [...groupsOf(told, ({ corner }) => corner)]
    .map(([corner, notes]) => ({ corner, count: notes.length, latest: notes[0]! }))
    .sort((one, other) => other.count - one.count)
}

const mentionText = (
  { corner, count, latest }: ReturnType<typeof mentionedCorners>[number],
  formatter: Formatter,
) =>
  formatter.say(count > 1 ? texts.mentioned : texts.mentionedOnce, {
    count,
    note: latest.text,
    day: formatter.day(latest.at),
    corner: capitalized(cornerLabel(corner, formatter)),
  })

/** What such notes on rides and events say of the corners of a track. */
export const notesWithCorners = (
  records: RiderRecords,
  formatter: Formatter,
  trackId: string,
  isMeant: (text: string) => boolean,
) => mentionedCorners(records, trackId, isMeant).map((one) => mentionText(one, formatter))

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
        .map((mention) => mentionText(mention, formatter)),
      ...numbers
        .filter((corner) => noteOf(corner) || (chosen.length > 0 && !isMentioned(corner)))
        .map((corner) => cornerText(noteOf(corner), corner, formatter)),
    ],
  }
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

const lossTopics: Topic[] = ['lose', 'slow', 'worst']

/** What a rider asks of a corner, where his note has a field of its own for it. */
const cornerFields = ['cornerEntry', 'apex', 'cornerExit'] as const

/** The one field of a corner's note that a question is about; undefined if it is about none. */
function fieldAsked(note: CornerNote, text: string, formatter: Formatter) {
  const nuances = nuancesIn(text)
  const asked = cornerFields.filter((field) => nuances.has(field))
  const corner = `T${note.cornerNumber}`
  if (nuances.has('cornerName'))
    return note.cornerName
      ? formatter.say(texts.cornerName, { corner, name: note.cornerName })
      : formatter.say(texts.noCornerName, { corner })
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

const namesGear = (text: string) => nuancesIn(text).has('gear')

/** "Where do I brake for the chicane?" and "in which gear do I go over the straight?" name no corner by its number. */
function notesWithoutNumber(
  records: RiderRecords,
  formatter: Formatter,
  { id, text }: Pick<Asked, 'id' | 'text'>,
): Answer {
  const all = allCornerNotes(records, formatter, id)
  const own = records.cornerNotes(id)
  const track = trackName(records, id)
  const told = [...own.flatMap((note) => Object.values(note).map(String)), ...(all.facts ?? [])]
  if (namesGear(text) && !told.some((note) => note && namesGear(note)))
    return { head: formatter.say(texts.noGear, { corner: track }) }
  const ofKind = notesOfKind(own, text)
  if (!ofKind) return all
  const [first, ...others] = ofKind.notes.map((note) =>
    cornerText(note, note.cornerNumber, formatter),
  )
  return first
    ? { head: first.replaceAll('**', ''), facts: others }
    : { ...all, head: formatter.say(ofKind.none, { track }) }
}

/** The rider's own notes: first the braking point or the exit, where he asks for one. */
export const notedCorners: Answering = (records, formatter, { id, corners, text }) => {
  const { say } = formatter
  const [corner] = corners.map(numbered(records, id))
  if (corner === undefined) return notesWithoutNumber(records, formatter, { id, text })
  const note = records.cornerNotes(id).find(({ cornerNumber }) => cornerNumber === corner)
  const { lines } = cornerFacts(records, formatter, id, corners)
  const first = lines.find((line) => line.startsWith('**')) ?? lines[0] ?? ''
  const field = note && fieldAsked(note, text, formatter)
  if (field) return { head: field.replaceAll('**', ''), facts: lines }
  // a note on a ride that only mentions the corner tells no gear
  if (!note && lines.length && !first.startsWith('**') && nuancesIn(text).has('gear'))
    return {
      head: say(texts.noGear, { corner: capitalized(cornerLabel(corner, formatter)) }),
      facts: lines,
    }
  if (!note || !topicsIn(text).has('braking'))
    return {
      head:
        note && !topicsIn(text).has('note')
          ? say(texts.ownNote, { note: first.replaceAll('**', '') })
          : first.replaceAll('**', ''),
      facts: lines.filter((line) => line !== first),
    }
  const marker = note.brakeMarker
  return {
    head: marker ? say(texts.brakeAt, { corner, marker }) : say(texts.noBrakeAt, { corner }),
    facts: lines,
  }
}

const never = '(not|nicht?s?|nix|garnicht?|t|dont|doesnt|never)'
/** "Which corner doesn't suit me?" asks for the worst one. */
const unsuited = anyOf([
  `${never} (\\w+ ){0,2}(suits?|fits?|works?|likes?|gel|good|liegt|liegen|passt|passen|gefallt|schmeckt)`,
  `(liegt|liegen|passt|passen|gefallt|schmeckt) (\\w+ ){0,4}(${never}|kaum)`,
  'nie (\\w+ ){0,3}(lezy|leza|lezal\\w*|pasuj\\w*|idzie|ida|wychodz\\w*|podchodz\\w*|lubie)',
  'no (\\w+ ){0,3}(da|dan|va|van|sale|salen|gustan?|encajan?)',
  'least|am wenigsten|najmniej|menos',
])

/** "And where am I really good?" */
const strong = anyOf([
  'am i (\\w+ )?(good|strong|strongest|best)|(i m|im|i am) (\\w+ )?(good|strong|strongest)',
  'bin i(ch)? (\\w+ )?(gut|stark|starksten|am starksten)',
  'jestem (\\w+ )?(dobr[ya]|mocn[ya]|najmocniejsz[ya])|idzie mi (\\w+ )?(dobrze|najlepiej)',
  '(soy|estoy|voy) (\\w+ )?(buen[oa]|bien|fuerte)',
])

/** Where a recording shows that time is lost; without one, the rider's own notes. */
export async function keyCorners(
  records: RiderRecords,
  formatter: Formatter,
  { id, corners, text, message, scope }: Asked,
  session?: Session,
): Promise<Answer> {
  const { say } = formatter
  const chosen = corners.map(numbered(records, id))
  const asksLoss = lossTopics.some((topic) => topicsIn(text).has(topic))
  const lost = { trackId: id, session, scope }
  const said = topicsIn(text)
  if (!chosen.length && said.has('note')) return allCornerNotes(records, formatter, id)
  const isFine =
    nuancesIn(text).has('fineThere') || (strong.test(plain(text)) && !unsuited.test(plain(text)))
  const isForBest =
    !chosen.length &&
    (isFine || (!asksLoss && said.has('best') && !said.has('focus') && !unsuited.test(plain(text))))
  const track = trackName(records, id)
  if (isForBest) {
    const least = await leastLostAt(records, formatter, lost)
    return least ?? { head: say(texts.noBestCorner, { track }) }
  }
  const { first, lines } = cornerFacts(records, formatter, id, corners)
  if (!chosen.length) {
    const measured = await lossesAt(records, formatter, lost)
    if (measured) return measured
  } else if (asksLoss || scope) {
    const measured = await lossIn(records, formatter, lost, chosen)
    if (measured) return { ...measured, facts: [...(measured.facts ?? []), ...lines] }
  }
  if (!chosen.length || first === undefined)
    return {
      head: say(asksWhereToBegin({ text, message }) ? whereToBegin : texts.noLosses, { track }),
      facts: lines,
      next: say(recordingTexts.record),
    }
  return {
    head: say(texts.corners, { track, corner: cornerLabel(first, formatter) }),
    facts: lines,
    next: say(texts.workOn, { corner: cornerLabel(first, formatter) }),
  }
}

/** "Where am I strongest?", asked about a track, means its corners. */
export const asksStrongest = ({ category, said, corners }: Scope, text: string) =>
  category === 'track' &&
  said.has('where') &&
  !corners.length &&
  namesOnly(said, ['corner', 'cornering']) &&
  strong.test(text) &&
  !unsuited.test(text)

export const strongestCorners: FigureAnswering = async (records, formatter, scope) => {
  const trackId = scope.place?.id ?? scope.id
  const least = await leastLostAt(records, formatter, { trackId, scope })
  return (
    least ?? { head: formatter.say(texts.noBestCorner, { track: trackName(records, trackId) }) }
  )
}

/** The corners to work on in the sector that a question names. */
export const workInSector: FigureAnswering = async (records, formatter, scope) => {
  const { place, laps } = scope
  const lost = { trackId: place?.id ?? '', scope, sector: laps.sector }
  const found = await lossesAt(records, formatter, lost, recordingTexts.beginWhereLost)
  return found ?? timeLost(records, formatter, scope)
}

/** "What cost me the most time?", at the track that a question is about, or else where the rider rode last. */
export const timeLost: FigureAnswering = (records, formatter, scope) => {
  const id = scope.place?.id ?? records.rides()[0]?.trackId
  return id
    ? keyCorners(records, formatter, { id, corners: [], text: '', scope })
    : { head: formatter.say(progressTexts.nothing) }
}
