/*
 * Answers questions about one setup sheet of the rider: how to adapt it to a track, how it
 * compares with others, which air suits it, what to do about a problem and what its values mean.
 * Each answer finds the sheet by id, gathers the rides made with it or the other sheets of its
 * motorcycle, and returns a head with facts or rows and a next step. Comparisons go from the asked
 * sheet towards a quicker one, so the first difference can be given as the change to try. The
 * notes filter is shared with the answers on sessions.
 */
import type { Setup } from '@/contract/setups'
import type { Texts } from '../lib/language'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import {
  changedSettings,
  complaintIn,
  remedyFor,
  settingNames,
  settings,
  symptomIn,
} from './handling'
import type { RiderRecords } from './riderRecords'
import { bandOf, byPace, clearest, closest, groupsOf, quickest, type Ride } from './rides'
import { plainly, type Speech } from './speech'
import { setupTexts as texts } from './setupTexts'
import { type Topic, topicsIn } from './topics'
import { type Answering, bestText, rideText, weatherWord, words } from './wording'

/** What each value does, as a rider feels it. */
const effects: Record<(typeof settingNames)[number], Texts> = {
  frontCompression: {
    en: 'holds the fork up when you brake',
    pl: 'podtrzymuje widelec przy hamowaniu',
    de: 'hält die Gabel beim Bremsen oben',
    es: 'sujeta la horquilla al frenar',
  },
  frontRebound: {
    en: 'slows the fork as it comes back up when you let the brake go',
    pl: 'spowalnia powrót widelca po puszczeniu hamulca',
    de: 'bremst die Gabel beim Ausfedern, wenn du die Bremse löst',
    es: 'frena la horquilla cuando vuelve al soltar el freno',
  },
  frontSpring: {
    en: 'carries the weight at the front',
    pl: 'niesie ciężar z przodu',
    de: 'trägt das Gewicht vorne',
    es: 'soporta el peso delante',
  },
  rearCompression: {
    en: 'keeps the rear from squatting when you open the throttle',
    pl: 'nie pozwala tyłowi przysiadać po otwarciu gazu',
    de: 'hält das Heck oben, wenn du Gas gibst',
    es: 'evita que la trasera se hunda al dar gas',
  },
  rearRebound: {
    en: 'keeps the rear calm under braking and over bumps',
    pl: 'uspokaja tył przy hamowaniu i na nierównościach',
    de: 'hält das Heck beim Bremsen und über Wellen ruhig',
    es: 'calma la trasera al frenar y en los baches',
  },
  rearSpring: {
    en: 'carries the weight at the rear',
    pl: 'niesie ciężar z tyłu',
    de: 'trägt das Gewicht hinten',
    es: 'soporta el peso detrás',
  },
  sprocketFront: {
    en: 'one tooth less: about three teeth more at the rear, so more drive',
    pl: 'jeden ząb mniej to mniej więcej trzy zęby więcej z tyłu, czyli mocniejszy napęd',
    de: 'ein Zahn weniger wirkt wie rund drei mehr hinten: mehr Zug',
    es: 'un diente menos equivale a unos tres más detrás: más empuje',
  },
  sprocketRear: {
    en: 'more teeth: more drive out of the corner, less top speed',
    pl: 'więcej zębów: mocniejsze wyjście z zakrętu, niższa prędkość maksymalna',
    de: 'mehr Zähne: mehr Zug aus der Kurve, weniger Spitze',
    es: 'más dientes: más empuje a la salida, menos punta',
  },
}

/**
 * Refuses with a 404 when the id is not among the rider's setups, so the answers can read the
 * sheet's values without a check.
 */
function sheetOf(records: RiderRecords, id: string) {
  const setup = records.setups().find((one) => one.id === id)
  if (!setup) throw new Refusal(404, sharedTexts.setupNotFound)
  return setup
}

/**
 * Keeps the order of the rider's rides, which nextTrack relies on when it takes the first as the
 * latest.
 */
const riddenWith = (records: RiderRecords, { id }: Setup) =>
  records.rides().filter(({ setupId }) => setupId === id)

/**
 * Used when there are no rides to judge by: it names the setup and suggests choosing it.
 */
const unridden = (setup: string, { say }: Speech) => ({
  head: say(texts.neverRidden, { setup }),
  next: say(texts.chooseIt, { setup }),
})

/** The track that matters next: that of the coming event, else where the setup was ridden last. */
function nextTrack(records: RiderRecords, rides: Ride[]) {
  // Only the first coming event is looked at. If it has no track, the rides decide, even if a
  // later event has one.
  const [event] = records.comingEvents()
  if (event?.track) return { id: event.trackId, name: event.track.name }
  // A setup that was never ridden falls back to the rider's latest ride with any setup. Without
  // rides at all the result is undefined, and the caller answers that the setup is unridden.
  const [last] = rides.length ? rides : records.rides()
  return last && { id: last.trackId, name: last.track.name }
}

export const adaptForTrack: Answering = (records, speech, { id }) => {
  const { say, lap } = speech
  const sheet = sheetOf(records, id)
  const setup = sheet.name
  const place = nextTrack(records, riddenWith(records, sheet))
  if (!place) return unridden(setup, speech)
  const track = place.name
  // Wet rides are left out, as their lap times would say nothing about the setup in the dry.
  const dry = records.rides().filter((ride) => ride.trackId === place.id && !ride.isWet)
  // The quickest dry ride that has a setup recorded; a quicker one without a setup is passed over
  // because there would be nothing to compare with.
  const best = byPace(dry).find((ride) => ride.setup)
  if (!best)
    return { head: say(texts.newTrack, { track }), next: say(texts.startWith, { track, setup }) }
  const known = { setup, track, lap: lap(best.bestLapTime), other: best.setup?.name ?? '' }
  const quicker = records.setups().find((other) => other.id === best.setupId)
  const own = quickest(dry.filter(({ setupId }) => setupId === id))
  // Two cases end here: the asked setup holds the best lap itself, or the sheet of the quicker
  // ride is no longer among the setups. In both there is no change to propose.
  if (best.setupId === id || !quicker)
    return {
      head: say(texts.isQuickest, known),
      facts: [bestText(best, speech)],
      next: say(texts.keep, { setup }),
    }
  // The asked sheet goes first, so the changes read as steps from it to the quicker one. All are
  // listed as facts, but just the first becomes the next step.
  const changes = changedSettings(sheet, quicker, speech)
  const [first] = changes
  // The rider's own best with this setup is missing from the facts if he never rode it here in the
  // dry.
  return {
    head: say(texts.isSlower, known),
    facts: [own && rideText(own, speech), ...changes.map(({ text }) => text)],
    next: first ? say(texts.changeFirst, { change: first.text }) : say(texts.keep, { setup }),
  }
}

export const compareSetups: Answering = (records, speech, { id }) => {
  const { say, lap } = speech
  const sheet = sheetOf(records, id)
  const setup = sheet.name
  // Up to three others of the same motorcycle that are not archived. The asked sheet is not held
  // to that, so an archived one can still be compared.
  const others = records
    .setups()
    .filter((other) => other.motorcycleId === sheet.motorcycleId && other.id !== id)
    .filter(({ isArchived }) => !isArchived)
    .slice(0, 3)
  if (!others.length)
    return {
      head: say(texts.onlyOne, { setup }),
      facts: settingNames.map((name) => `${say(settings[name])}: ${sheet[name]}`),
      next: say(texts.duplicate, { setup }),
    }
  // The asked sheet comes first, and this order sets the columns for the header, the values and
  // the lap times alike.
  const sheets = [sheet, ...others]
  // Sorting has to come before grouping: the code below takes the first ride of a group as its
  // quickest. The weather is part of the key, so a wet and a dry day at one track form two groups.
  const tracks = groupsOf(
    byPace(records.rides().filter(({ setupId }) => sheets.some((one) => one.id === setupId))),
    ({ track, isWet }) => `${track.name} ${isWet}`,
  )
  const bests = [...tracks.values()].slice(0, 4).map((rides) => [
    `${plainly(rides[0]!.track.name)}, ${weatherWord(rides[0]!, speech)}`,
    ...sheets.map((one) => {
      // The first match is this setup's best lap in the group, thanks to the sorting. A setup not
      // ridden there gets a dash, which keeps the columns in line.
      const ride = rides.find(({ setupId }) => setupId === one.id)
      return ride ? lap(ride.bestLapTime) : '–'
    }),
  ])
  // only what was ridden at one place and in one weather can be held against each other
  const duel = [...tracks.values()].find((rides) => rides.some(({ setupId }) => setupId === id))
  // The holder of the quickest lap in that group, if it is one of the others. With this setup at
  // 92 seconds and another at 91, the other is found; if this setup leads or was never ridden,
  // nothing is, and the advice is to keep it.
  const quicker = others.find((other) => other.id === duel?.[0]?.setupId)
  const [first] = quicker ? changedSettings(sheet, quicker, speech) : []
  // Settings in which all the sheets agree are left out of the table, and at most four groups of
  // lap times follow.
  return {
    head: say(texts.compared, { setup }),
    rows: [
      ['', ...sheets.map(({ name }) => plainly(name))],
      ...settingNames
        .filter((name) => sheets.some((one) => one[name] !== sheet[name]))
        .map((name) => [say(settings[name]), ...sheets.map((one) => String(one[name]))]),
      ...bests,
    ],
    next: first ? say(texts.changeFirst, { change: first.text }) : say(texts.keep, { setup }),
  }
}

export const conditionsSuit: Answering = (records, speech, { id }) => {
  const { say, lap, percent, temperatures } = speech
  const sheet = sheetOf(records, id)
  const setup = sheet.name
  const ridden = riddenWith(records, sheet)
  // The quickest lap over all tracks, so it serves as an example and for the weather, not as a
  // measure of the setup.
  const best = quickest(ridden)
  if (!best) return unridden(setup, speech)
  // how close he came is measured against all his rides, with whatever setup
  const bands = closest(records.rides(), (ride) => (ride.setupId === id ? bandOf(ride) : undefined))
  // When no band of temperatures stands out, the head names the weather of the best ride instead
  // and the advice is to keep the setup.
  const band = clearest(bands)
  const weather = weatherWord(best, speech)
  return {
    head: band
      ? say(texts.suits, { setup, air: temperatures(band.key) })
      : say(texts.suitsWeather, { setup, weather, lap: lap(best.bestLapTime) }),
    facts: [`${plainly(best.track.name)}: ${plainly(rideText(best, speech))} (${weather})`],
    rows: [
      [words.air, words.behind, words.sessions].map((word) => say(word)),
      ...bands.map(({ key, lag, rides }) => [
        temperatures(key),
        percent(lag, 1),
        String(rides.length),
      ]),
    ],
    next: band ? say(texts.takeAt, { air: temperatures(band.key) }) : say(texts.keep, { setup }),
  }
}

/** What was noted of this motorcycle, and what belongs to none. */
export const notesOn = (records: RiderRecords, motorcycleId: string | null) => {
  // Notes carry the id of a session and not of a motorcycle, so the motorcycle is looked up
  // through the ride.
  const bikeOf = new Map(records.rides().map((ride) => [ride.id, ride.motorcycleId]))
  return records.notes().filter(({ sessionId }) => {
    const bike = bikeOf.get(sessionId ?? '')
    // A note goes out only if its motorcycle is known and differs from the one asked for. Without
    // a motorcycle to ask for, all notes stay.
    return !bike || !motorcycleId || bike === motorcycleId
  })
}

/** Of what the rider says now, else of what he last noted on this setup. */
export const diagnoseProblem: Answering = (records, speech, { id, text }) => {
  const { say } = speech
  const sheet = sheetOf(records, id)
  const setup = sheet.name
  const rides = new Set(riddenWith(records, sheet).map((ride) => ride.id))
  // Two ranges of notes: the complaint is sought among those on rides with this setup, while the
  // remedy gets all those of the motorcycle.
  const notes = notesOn(records, sheet.motorcycleId)
  const own = notes.filter(({ sessionId }) => sessionId && rides.has(sessionId))
  const noted = complaintIn(own, speech, text)
  // A symptom in the question takes precedence, and the noted complaint steps in when the question
  // names none. With neither, the rider is asked to tell what is wrong.
  const found = symptomIn(text) ?? noted
  if (!found) return { head: say(texts.noComplaint, { setup }), next: say(texts.tellMe, { setup }) }
  return {
    head: say(texts.problem, { setup, symptom: say(found.name) }),
    facts: [noted?.text, `${say(settings[found.setting])}: ${sheet[found.setting]}`],
    next: remedyFor(found, notes, sheet[found.setting], speech),
  }
}

/** The figures of a sheet that a question names: "rebound at the back". */
function settingsIn(text: string) {
  const said = topicsIn(text)
  // True when exactly one end is named. Naming both or neither means the same: the setting is
  // meant at both ends.
  const isOneEnd = said.has('front') !== said.has('rear')
  // A name is split into its end and its kind: rearRebound gives "rear" and "rebound". "Rebound at
  // the back" then keeps rearRebound and drops frontRebound, while "rebound" alone keeps both.
  return settingNames.filter((name) => {
    const [end, kind] = name.startsWith('front')
      ? ['front', name.slice(5)]
      : ['rear', name.slice(4)]
    return said.has(kind.toLowerCase() as Topic) && (!isOneEnd || said.has(end as Topic))
  })
}

export const explainSettings: Answering = (records, speech, { id, text }) => {
  const { say } = speech
  const sheet = sheetOf(records, id)
  const setup = sheet.name
  const same = records.setups().filter(({ motorcycleId }) => motorcycleId === sheet.motorcycleId)
  // The spread of a value over the setups of the motorcycle: 8, 10 and 12 give a range from 8 to
  // 12. The asked sheet is among them, so the list is not empty, and with a single setup or equal
  // values nothing is added.
  const rangeOf = (name: (typeof settingNames)[number]) => {
    const values = same.map((one) => one[name])
    const [least, most] = [Math.min(...values), Math.max(...values)]
    return least === most ? '' : `; ${say(texts.range, { least, most })}`
  }
  const named = settingsIn(text)
  // A trial step is proposed for compression or rebound alone. If the question names none of the
  // settings, rear rebound is suggested; if it names just springs, clicked is undefined and there
  // is no next step.
  const clicked = named.length ? named.find((name) => /Comp|Reb/.test(name)) : 'rearRebound'
  const values = named.map((name) => `${say(settings[name])}: ${sheet[name]}`)
  // A question that names settings gets their values in the head and an explanation of those; any
  // other gets every setting explained.
  return {
    head: named.length
      ? say(texts.values, { setup, values: values.join(', ') })
      : say(texts.explained, { setup }),
    facts: (named.length ? named : settingNames).map(
      (name) =>
        `**${say(settings[name])}: ${sheet[name]}** – ${say(effects[name])}${rangeOf(name)}`,
    ),
    next: clicked && say(texts.tryOne, { setup, setting: say(settings[clicked]) }),
  }
}
