/** Answers about a setup: where it suits, its problems and its notes. */

import type { Session } from '@/contract/sessions'
import type { Setup } from '@/contract/setups'
import { Refusal } from '../../lib/refusal'
import { plain } from '../../lib/plainText'
import { sharedTexts } from '../../lib/sharedTexts'
import { type Answering, bestText, sessionText, weatherWord, words } from './answerParts'
import { type Formatter, plainly } from '../formatter'
import { cornerFacts } from './cornerAnswers'
import { drillTexts } from './drillTexts'
import { otherEndFirst } from './endToChange'
import { changedSettings, complaintIn, remedyFor, symptomIn, turningWay } from './handling'
import { coldC } from './neverSoCold'
import { bikeName } from './recordNames'
import { riddenSince } from './riddenSince'
import type { RiderRecords } from '../riderRecords'
import { bandOf, byPace, clearest, closest, groupsOf, quickest } from './sessionFigures'
import { detailTexts } from './setupSheet'
import { suitsAir } from './suitsAir'
import { setupTexts as texts } from './setupTexts'
import { airNamed } from '../questions/airNamed'
import { anyOf } from '../questions/askingHow'
import { kindsNamed } from '../questions/setupsNamed'

/**
 * Answers questions about one setup from the rider's records: the track and weather it suits, its
 * handling problem, its notes, its motorcycle and its last change. Every answer looks the setup up
 * through sheetOf, which refuses with a 404 when no setup has that id. Several then take its rides
 * from riddenWith, to compare them by pace or to collect their notes. The result is a head
 * sentence, with facts, rows or a next step where there is more to tell.
 */
export function sheetOf(records: RiderRecords, id: string) {
  const setup = records.setups().find((one) => one.id === id)
  if (!setup) throw new Refusal(404, sharedTexts.setupNotFound)
  return setup
}

/**
 * Keeps the order of rides(), and that order matters: nextTrack takes the first of them as the
 * latest ride, and setupDates the last of them as the earliest, so the newest must come first.
 */
export const riddenWith = (records: RiderRecords, { id }: Setup) =>
  records.rides().filter(({ setupId }) => setupId === id)

const unridden = (setup: string, { say }: Formatter) => ({
  head: say(texts.neverRidden, { setup }),
  next: say(texts.chooseIt, { setup }),
})

/**
 * The track to prepare the setup for: that of the next event, otherwise the one where the setup was
 * last ridden.
 */
function nextTrack(records: RiderRecords, sessions: Session[]) {
  const [event] = records.eventsToRide()
  // An event without a track gives nothing to prepare for, so the last ride decides instead.
  if (event?.track) return { id: event.trackId, name: event.track.name }
  const [last] = sessions.length ? sessions : records.sessions()
  return last && { id: last.trackId, name: last.track.name }
}

/**
 * Compares with the quickest ride at that track in the same weather. Say the best there is 1:40.2
 * with B, and this setup A did 1:41.0: the head tells that A is slower, the facts list A's own
 * ride and the settings that differ, and the next step is the first of those settings alone.
 */
export const adaptForTrack: Answering = (records, formatter, { id, text, scope }) => {
  const { say, lap } = formatter
  const sheet = sheetOf(records, id)
  const setup = sheet.name
  const place = scope?.place ?? nextTrack(records, riddenWith(records, sheet))
  if (!place) return unridden(setup, formatter)
  // No word of rain means dry, so a question that doesn't mention the weather is compared with dry
  // rides only.
  const isWet = kindsNamed(text, true).has('rain')
  const track = isWet ? `${place.name}, ${weatherWord({ isWet }, formatter)}` : place.name
  const there = records.rides().filter((one) => one.trackId === place.id && one.isWet === isWet)
  // Counts on byPace putting the quickest first. Rides without a setup are passed over, since they
  // offer nothing to compare with.
  const best = byPace(there).find((session) => session.setup)
  if (!best)
    return { head: say(texts.newTrack, { track }), next: say(texts.startWith, { track, setup }) }
  const known = { setup, track, lap: lap(best.bestLapTime), other: best.setup?.name ?? '' }
  const quicker = records.setups().find((other) => other.id === best.setupId)
  const own = quickest(there.filter(({ setupId }) => setupId === id))
  if (best.setupId === id || !quicker)
    return {
      head: say(texts.isQuickest, known),
      facts: [bestText(best, formatter)],
      next: say(texts.keep, { setup }),
    }
  const changes = changedSettings(sheet, quicker, formatter)
  const [first] = changes
  return {
    head: say(texts.isSlower, known),
    facts: [own && sessionText(own, formatter), ...changes.map(({ text }) => text)],
    next: first ? say(texts.changeFirst, { change: first.text }) : say(texts.keep, { setup }),
  }
}

const ofWeather = {
  wet: { own: texts.riddenWet, never: texts.neverWet, other: texts.otherWet, ride: texts.wetRide },
  dry: { own: texts.riddenDry, never: texts.neverDry, other: texts.otherDry, ride: texts.dryRide },
}

/** Whether this setup is the one for the wet or the dry, by what was ridden there. */
function inWeather(
  records: RiderRecords,
  formatter: Formatter,
  { id, isWet }: { id: string; isWet: boolean },
) {
  const { say } = formatter
  const sheet = sheetOf(records, id)
  const told = ofWeather[isWet ? 'wet' : 'dry']
  // Sorted by pace before grouping, so that the first ride of a group is the quickest with that
  // setup; the code below takes it as the group's example.
  const there = byPace(records.rides().filter((ride) => ride.isWet === isWet && ride.setup))
  // The setup ridden most often in this weather, not the quickest one. If A has 2 wet rides and B
  // has 6, asking about A gives otherWet with B's ride as the fact, asking about B gives
  // riddenWet, and asking about C without wet rides gives neverWet, again with B's ride.
  const [most] = [...groupsOf(there, ({ setupId }) => setupId).values()].toSorted(
    (one, other) => other.length - one.length,
  )
  const own = there.find(({ setupId }) => setupId === id)
  const other = most?.[0]?.setupId === id ? undefined : most?.[0]
  const best = other ?? own
  const text = !own ? told.never : other ? told.other : told.own
  return {
    head: say(text, { setup: sheet.name, other: other?.setup?.name ?? '' }),
    facts: [
      best && say(told.ride, { where: best.track.name, session: sessionText(best, formatter) }),
    ],
  }
}

export const conditionsSuit: Answering = (records, formatter, asked) => {
  const { id } = asked
  const kinds = kindsNamed(asked.text, true)
  const isRain = kinds.has('rain')
  // True when exactly one of the two is named: “in the rain?” is answered by what was ridden in
  // that weather. With both or neither named, the answer goes on to air temperatures.
  if (isRain !== kinds.has('dry')) return inWeather(records, formatter, { id, isWet: isRain })
  const { say, lap, percent, temperatures } = formatter
  const sheet = sheetOf(records, id)
  const setup = sheet.name
  const ridden = riddenWith(records, sheet)
  const best = quickest(ridden)
  if (!best) return unridden(setup, formatter)
  // the best laps to compare with may have been ridden with any setup
  const bands = closest(records.rides(), (session) =>
    session.setupId === id ? bandOf(session) : undefined,
  )
  const band = clearest(bands)
  const weather = weatherWord(best, formatter)
  const text = plain(asked.message ?? asked.text)
  const air = airNamed(text)
  // The word for cold becomes a fixed temperature, so that the next step handles words and degrees
  // alike. It compares with undefined, since 0 degrees is a temperature too.
  const airC = air === 'cold' ? coldC : air
  const inAir = airC === undefined ? undefined : suitsAir(ridden, { airC, setup, text }, formatter)
  const suited = band
    ? say(texts.suits, { setup, air: temperatures(band.key) })
    : say(texts.suitsWeather, { setup, weather, lap: lap(best.bestLapTime) })
  return {
    head: [inAir?.head, suited].filter(Boolean).join(' '),
    facts: [`${plainly(best.track.name)}: ${plainly(sessionText(best, formatter))} (${weather})`],
    rows: [
      [words.air, words.behind, words.rides].map((word) => say(word)),
      ...bands.map(({ key, lag, sessions }) => [
        temperatures(key),
        percent(lag, 1),
        String(sessions.length),
      ]),
    ],
    next:
      inAir?.next ??
      (band ? say(texts.takeAt, { air: temperatures(band.key) }) : say(texts.keep, { setup })),
  }
}

/** The notes on this motorcycle, and those that belong to no motorcycle. */
export const notesOn = (records: RiderRecords, motorcycleId: string | null) => {
  const bikeOf = new Map(records.sessions().map((session) => [session.id, session.motorcycleId]))
  // A note is dropped only if its session has a motorcycle and that isn't the one asked about.
  // With no motorcycleId given, all notes stay.
  return records.notes().filter(({ sessionId }) => {
    const bike = bikeOf.get(sessionId ?? '')
    return !bike || !motorcycleId || bike === motorcycleId
  })
}

/** "What is wrong with it?", "any handling problems?" describes none. */
const ofAnyProblem = anyOf([
  'problems?|issues?|troubles?|complain\\w*|diagnos\\w*|wrong|handling|handles?',
  'probleme?n?|fahrverhalten|handling|beschwer\\w*|diagnos\\w*|stimmt (\\w+ ){0,3}nicht',
  'problem(y|ow|em)?|prowadz\\w*|nie tak|dolega|diagnoz\\w*',
  'problemas?|fall[ao]s?|comportamiento|manejo|diagnos\\w*|pasa',
])

const handling = {
  en: '(?:the |my |this |its )?(?:\\w+ )?(?:handling|suspension|chassis|set ?up)',
  de: '(?:\\w+ )?(?:fahrwerk|fahrverhalten|handling|abstimmung|set ?up)',
  pl: '(?:\\w+ )?(?:prowadzeni|zawieszeni|ustawieni|set ?up)\\w*',
  es: '(?:\\w+ )?(?:comportamiento|manejo|suspension(?:es)?|reglajes?|set ?up)',
}
/**
 * A line may hold several alternatives of its own, since the joined pattern wraps them all in one
 * group between ^ and $. “what ?s” takes “what's” with the apostrophe dropped or turned into a
 * space.
 */
const wrongWithHandling = [
  `what(?: ?s| is)? (?:\\w+ )?(?:wrong|up|the (?:matter|problem|trouble)) with ${handling.en}`,
  `was (?:stimmt|passt) (?:denn )?(?:am|beim|an|mit|bei) ${handling.de} (?:nicht|ned|net|nid)`,
  `was (?:ist|is) (?:denn )?(?:(?:am|beim|an|mit|bei) ${handling.de} (?:falsch|verkehrt|los)|(?:falsch|verkehrt|los) (?:am|beim|an|mit|bei) ${handling.de})`,
  `co (?:jest )?(?:nie tak|nie gra|szwankuje) (?:z|w) ${handling.pl}|co (?:jest )?(?:z|w) ${handling.pl} (?:jest )?(?:nie tak|nie gra|szwankuje)|co dolega ${handling.pl}`,
  `que (?:le pasa|falla|pasa|va mal|esta mal|anda mal) (?:al?|con|en|de) ${handling.es}`,
]
// whatever else is told may be a defect
const asksWhatIsWrong = new RegExp(`^(?:(?:and|so|und|a|i|y) )?(?:${wrongWithHandling.join('|')})$`)
/** "What is wrong with the handling?", but not "what is wrong with the suspension, it leaks" */
export const asksDiagnosis = (text: string) => asksWhatIsWrong.test(plain(text))

/**
 * Diagnoses the handling problem that the question describes; if it describes none, the latest one
 * in the rider's notes on this setup. Another problem's remedy may make his own worse.
 */
export const diagnoseProblem: Answering = (records, formatter, { id, text, corners, scope }) => {
  const { say } = formatter
  const sheet = sheetOf(records, id)
  const setup = sheet.name
  const sessions = new Set(riddenWith(records, sheet).map((session) => session.id))
  const notes = notesOn(records, sheet.motorcycleId)
  // Only notes from rides with this setup may supply the problem, while remedyFor below gets the
  // wider list for the motorcycle.
  const own = notes.filter(({ sessionId }) => sessionId && sessions.has(sessionId))
  const noted = complaintIn(own, formatter, text)
  const isOpen = !plain(text) || ofAnyProblem.test(plain(text)) || asksDiagnosis(text)
  // A problem told in the question comes before a noted one. A note steps in only for an open
  // question, so words that match no known problem aren't answered with the remedy for another.
  const found = symptomIn(text) ?? (isOpen ? noted : undefined)
  if (!found && !isOpen)
    return { head: say(texts.unknownProblem), next: say(texts.tellMe, { setup }) }
  if (!found) return { head: say(texts.noComplaint, { setup }), next: say(texts.tellMe, { setup }) }
  // "it runs wide out of turn 3"
  const there =
    corners.length && scope?.place?.id
      ? cornerFacts(records, formatter, scope.place.id, corners).lines
      : []
  const told = { setup, symptom: say(found.name) }
  const remedy = remedyFor(found, notes, sheet, formatter)
  const otherEnd = found.first ? undefined : otherEndFirst(found, text)
  // whoever tells the problem needs the step, whoever asks for it the problem
  const isAsked = found === noted
  // in one corner it is mostly the line, and a setting changes all corners
  const line = !isAsked && corners.length === 1 && found.skill === 'runningWide'
  const step = [otherEnd && say(otherEnd), remedy, turningWay(text, formatter)]
    .filter(Boolean)
    .join(' ')
  // The answer has three shapes. A noted problem is named first, and its remedy is the next step.
  // A described one gets the step at once, with the problem among the facts. Running wide in a
  // single corner gets the drill first and the step after it. Corner lines that repeat the note
  // are left out.
  return {
    head: isAsked ? say(texts.problemNoted, told) : line ? say(drillTexts.runningWide) : step,
    facts: [
      !isAsked && say(texts.problem, told),
      noted?.text,
      ...there.filter((line) => !noted || !line.includes(plainly(noted.note))),
      ...(found.first ? detailTexts(sheet, formatter, new Set(['rideHeight'])) : []),
    ],
    next: isAsked ? remedy : line ? say(texts.elsewhere, { step }) : undefined,
  }
}

export const setupSince = riddenSince((records, id) => {
  const sheet = sheetOf(records, id)
  return { thing: sheet.name, sessions: riddenWith(records, sheet) }
})

export const setupBike: Answering = (records, { say }, { id }) => {
  const { name: setup, motorcycleId } = sheetOf(records, id)
  const bike = records.motorcycles().find((one) => one.id === motorcycleId)
  return {
    head: bike ? say(texts.forBike, { setup, bike: bikeName(bike) }) : say(texts.noBike, { setup }),
    isOfAll: true,
  }
}

/** What the rider wrote on the setup, and after riding it. */
export const setupNotes: Answering = (records, { say, day }, { id }) => {
  const sheet = sheetOf(records, id)
  const sessions = new Set(riddenWith(records, sheet).map((session) => session.id))
  // Cut to three after the filter, so notes on other setups don't use up the places.
  const notes = records
    .notes()
    .filter(({ sessionId }) => sessionId && sessions.has(sessionId))
    .slice(0, 3)
    .map(({ text, at }) => `${day(at)}: ${plainly(text)}`)
  const setup = sheet.name
  const own = sheet.notes
    ? say(texts.noted, { setup, note: sheet.notes })
    : say(texts.noNote, { setup })
  return {
    head: [own, !sheet.notes && notes.length > 0 && say(texts.notedRiding)]
      .filter(Boolean)
      .join(' '),
    facts: notes,
    isOfAll: true,
  }
}

export const changedBy: Answering = (records, { say, day }, { id }) => {
  const sheet = sheetOf(records, id)
  const { name: setup, lastModifiedBy, createdBy, createdAt, updatedAt } = sheet
  // Equal times stand for a setup that was never changed. setupMaker makes the same comparison
  // before it asks for this answer, so the two must stay alike, or it would add this sentence to
  // its own.
  if (updatedAt === createdAt)
    return { head: say(texts.neverChanged, { setup, day: day(createdAt) }) }
  const name = (lastModifiedBy ?? createdBy)?.name
  return {
    head: name
      ? say(texts.changedBy, { setup, name, day: day(updatedAt) })
      : say(texts.changedOn, { setup, day: day(updatedAt) }),
  }
}
