/*
 * Answers questions about a single session: how its laps went, when it was, what was noted, what
 * the air did to it and where its corners cost time. Each answer finds the session by its id and
 * builds its text from the records, with no state kept between calls. Several first check whether
 * the question is really about something else and then hand it to another answer, so the order of
 * those checks decides what the rider hears. Sessions without a lap time leave the lap and air
 * answers early. The track and corner answers swap the session's id for that of its track.
 */
import { circumstances } from './circumstances'
import {
  bandOf,
  clearest,
  closest,
  isTimed,
  lagOf,
  lateLaps,
  quickest,
  readLaps,
} from './sessionFigures'
import { plainly } from '../formatter'
import { ridden } from './amountAnswers'
import { nextSession } from './calendarAnswers'
import { evenGoal } from './evenLaps'
import type { FigureAnswering } from './figureAnswers'
import { partTexts } from './figureTexts'
import { isSilentOn, notedAbout } from './notedAbout'
import { cornerFacts, keyCorners, notedCorners } from './cornerAnswers'
import { airRows, ridesAt, trackTips } from './trackAnswers'
import { namesRides, sessionOf } from './ridesMeant'
import { ridesOfDay } from './partOfDay'
import { isForTeam, isWholeDay } from './rides'
import { bestLap, dayOfBest } from './bestLaps'
import type { Topic } from '../questions/topics'
import { sessionTexts as texts } from './sessionTexts'
import { type Answering, bestText, words } from './answerParts'
import { ofSessionMeant } from './sessionMeant'
import { naming, rankHead, toBest, untimed } from './sessionHead'

/**
 * Together with "why", one of these topics makes `analyzeLaps` open with the circumstances of the
 * session. "Why" alone doesn't.
 */
const slowness: Topic[] = ['slow', 'lose', 'faster', 'fast']

export const analyzeLaps = ofSessionMeant(async (records, formatter, { id, corners, scope }) => {
  const { say, meanLap, seconds, gap, list } = formatter
  const session = sessionOf(records, id)
  // Has to come before the thresholds below, which are shares of the best lap time.
  if (!isTimed(session)) return untimed(records, session, formatter)
  const laps = await records.lapsOfAll([session])
  const read = readLaps(laps)
  const noted = cornerFacts(records, formatter, session.trackId, corners)
  // The laps may give nothing to read although the session has a best time. These defaults then
  // leave out the facts on single laps, while the head and the corner notes still appear.
  const { best, clean, average, spread, slow, fade } = read ?? {
    best: undefined,
    clean: 0,
    average: 0,
    spread: 0,
    slow: [],
    fade: undefined,
  }
  // Positive when the rider faded towards the end, negative when he gained. Without a reading it
  // is 0, so neither text about the end is used and `fade!` below is never reached with undefined.
  const lost = fade?.gap ?? 0
  // Smaller changes don't count. At a best lap of 100000 ms the limit is 400 ms.
  const matters = session.bestLapTime * 0.004
  // Gives one piece of advice, the most pressing first: stop earlier if the pace faded, ride more
  // evenly if the spread is above 1.2 percent of the best lap (1200 ms at 100000), and otherwise
  // work on a corner. If no corner is noted, the advice is to note one.
  const next =
    fade && lost > matters
      ? say(texts.doStop, { number: fade.from, gap: seconds(fade.lateGap) })
      : spread > session.bestLapTime * 0.012
        ? evenGoal(laps, spread, formatter)
        : noted.first === undefined
          ? say(texts.doNote, { track: session.track.name })
          : say(texts.doCorner, { corner: noted.first })
  const isAsked = !!scope?.said.has('why') && slowness.some((topic) => scope.said.has(topic))
  const reasons = isAsked ? circumstances(records, session, formatter) : undefined
  // The lead on the circumstances is put before the rank if the rider asked why. Corner lines that
  // contain the note already told among the reasons are left out, so that it isn't read twice.
  return {
    head: [reasons?.lead, rankHead(records, session, formatter)].filter(Boolean).join(' '),
    facts: [
      ...(reasons?.facts ?? []),
      best && say(texts.bestLap, { number: best.lapNumber }),
      best &&
        say(texts.even, {
          clean,
          average: meanLap(average),
          spread: seconds(spread),
        }),
      slow.length > 0 &&
        best &&
        say(texts.slow, {
          laps: list(slow.map(({ lapNumber, time }) => `${lapNumber} (${gap(time - best.time)})`)),
        }),
      lost > matters && say(texts.faded, { gap: seconds(fade!.lateGap), laps: lateLaps(clean) }),
      // a slow start alone makes nobody quicker at the end
      -lost > matters && fade!.lateGap < 0 && say(texts.grew, { gap: seconds(lost) }),
      toBest(records, session, formatter),
      ...noted.lines.filter((line) => !reasons?.note || !line.includes(plainly(reasons.note))),
    ],
    next,
  }
})

export const sessionTime = ofSessionMeant((records, formatter, { id, scope }) => {
  // "when is the next session?" doesn't ask for the time of this one
  if (scope?.nuances.has('outAgain') && !scope.nuances.has('didThen'))
    return nextSession(records, formatter, scope)
  // "how long was it?"
  if (scope?.nuances.has('takesTime') || scope?.nuances.has('inMinutes'))
    return ridden(records, formatter, scope)
  // "what time of day was that?" after a best lap is about its session, and not the latest of that day
  const isOfLap =
    !!scope &&
    (scope.nuances.has('wasThen') || scope.said.has('best') || scope.said.has('record')) &&
    !namesRides(scope)
  // Needs at least one timed session in the scope; without any, the question falls through to the
  // time of the session itself.
  if (isOfLap && scope.category !== 'session' && scope.withRecordings().sessions.some(isTimed))
    return dayOfBest(records, formatter, scope) ?? bestLap(records, formatter, scope)
  const shown = sessionOf(records, id)
  // "when did I go out first?"
  const isOfFirst = scope?.said.has('first') && !scope.said.has('lap')
  // Team rides are taken out, so that the first outing of the day is the rider's own.
  const ofDay = ridesOfDay(records.rides(), shown).filter((ride) => !isForTeam(ride))
  // The last entry is taken as the first ride of the day, which relies on the list running from
  // latest to earliest. If the list is empty, the session that was shown stays.
  const session = (isOfFirst && ofDay.at(-1)) || shown
  const names = { track: session.track.name, day: formatter.day(session.day) }
  // A session for a whole day has no hour to tell, so the clock isn't asked.
  const time = isWholeDay(session)
    ? formatter.say(texts.noHour, names)
    : formatter.say(texts.time, { ...names, hour: records.clocks().timeOf(session) })
  const type = partTexts[session.type as 'race'] // a type without a text has no kind to tell
  const kind = type && formatter.say(texts.kind, { ...names, kind: formatter.say(type) })
  // The kind leads only if it was asked for and has a text; the time then moves into the facts.
  // Otherwise the time is the answer.
  return scope?.nuances.has('whichKind') && kind ? { head: kind, facts: [time] } : { head: time }
})

/** So many notes on the event stand in for one on the session. */
const mostNotes = 3

export const sessionNotes = ofSessionMeant((records, formatter, { id, scope }) => {
  // Notes that fit the subject of the question go before the note of this session, and end the
  // search.
  const found = scope && notedAbout(records, formatter, scope)
  if (found) return found
  const session = sessionOf(records, id)
  const note = records.session(id)?.notes
  const names = naming(records, session, formatter)
  // Takes only notes on the event as a whole, not those tied to another session. The test for an
  // `eventId` is needed because a session and a note that both lack one would otherwise match.
  const ofEvent = records
    .notes()
    .filter(({ eventId, sessionId }) => !!eventId && eventId === session.eventId && !sessionId)
    .slice(0, mostNotes)
    .map(({ text }) => formatter.say(texts.eventNote, { note: text }))
  const told = note && formatter.say(texts.note, { ...names, note })
  // "what did I write down about the front?"
  const isOfOther = !!note && !!scope && isSilentOn(note, scope)
  // With a note of its own the session doesn't use those of the event. If that note says nothing
  // about what was asked, the answer says so and still tells it. Without a note, up to three on
  // the event follow the sentence that there is none.
  return {
    head: told
      ? isOfOther
        ? formatter.say(texts.notInNote, { note: told })
        : told
      : [formatter.say(texts.noNote, names), ...ofEvent].join(' '),
    facts: [bestText(isTimed(session) ? session : undefined, formatter)],
  }
}, true)

/** The same for a question that only its words show to be one for notes. */
export const notesOfSession: FigureAnswering = (records, formatter, scope) =>
  sessionNotes(records, formatter, { id: scope.id, corners: [], text: '', scope })

export const conditionsEffect: Answering = (records, formatter, { id }) => {
  const { say, percent, temperature, temperatures } = formatter
  const session = sessionOf(records, id)
  if (!isTimed(session)) return untimed(records, session, formatter)
  const sessions = ridesAt(records, session.trackId)
  // Undefined when the rides at this track don't show a clear band of temperature. The facts then
  // say that there are too few, and the advice is to ride the session again.
  const band = clearest(closest(sessions, bandOf))
  const names = naming(records, session, formatter)
  // Compares with null because 0 degrees is a real temperature that a test for truthiness would
  // throw away.
  if (session.airTemperature === null)
    return { head: say(texts.noAir, names), next: say(texts.enterAir, names) }
  const lag = lagOf(sessions).get(id)
  // The 0 only fills the gap when no lag is known; the text for the air alone is then chosen
  // below, so it is not told as a result.
  const air = { ...names, air: temperature(session.airTemperature), lag: percent(lag ?? 0, 1) }
  return {
    head: say(lag === undefined ? texts.airOnly : texts.airNow, air),
    facts: [
      band ? say(texts.closestAt, { best: temperatures(band.key) }) : say(words.tooFew),
      bestText(quickest(ridesAt(records, session.trackId)), formatter),
    ],
    rows: airRows(sessions, formatter),
    next: band
      ? say(texts.inAir, { best: temperatures(band.key) })
      : say(texts.sessionAgain, names),
  }
}

/**
 * `trackTips` expects the id of a track, so the session's id in the request is replaced after the
 * spread.
 */
export const sessionTrackTips: Answering = (records, formatter, asked) =>
  trackTips(records, formatter, { ...asked, id: sessionOf(records, asked.id).trackId })

/**
 * The notes on corners belong to the track, so those made on other days there count as well.
 */
export const sessionCorners: Answering = (records, formatter, asked) =>
  notedCorners(records, formatter, { ...asked, id: sessionOf(records, asked.id).trackId })

export const sessionLosses: Answering = (records, formatter, asked) => {
  const session = sessionOf(records, asked.id)
  // A question without a scope, or one about a session, looks at this session's losses. With any
  // other category the session is held back and `keyCorners` gets only the track.
  const isOwn = !asked.scope || asked.scope.category === 'session'
  return keyCorners(
    records,
    formatter,
    { ...asked, id: session.trackId },
    isOwn ? session : undefined,
  )
}
