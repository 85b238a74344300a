import type { Session } from '@/contract/sessions'
import type { Setup } from '@/contract/setups'
import type { Texts } from '../../lib/language'
import { Refusal } from '../../lib/refusal'
import { sharedTexts } from '../../lib/sharedTexts'
import {
  changedSettings,
  complaintIn,
  remedyFor,
  settingNames,
  settings,
  symptomIn,
} from './handling'
import { riddenSince } from './riddenSince'
import type { RiderRecords } from '../riderRecords'
import {
  bandOf,
  byPace,
  clearest,
  closest,
  groupsOf,
  quickest,
  type TimedSession,
} from './sessionFigures'
import { plainly, type Formatter } from '../formatter'
import { setupTexts as texts } from './setupTexts'
import { changedDetails, detailTexts, missingDetails } from './setupSheet'
import { type Nuance, nuancesIn, type Topic, topicsIn } from '../questions/topics'
import { type Answering, bestText, saidIn, sessionText, weatherWord, words } from './answerParts'

/** What each setting does, in terms of what the rider feels. */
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

function sheetOf(records: RiderRecords, id: string) {
  const setup = records.setups().find((one) => one.id === id)
  if (!setup) throw new Refusal(404, sharedTexts.setupNotFound)
  return setup
}

const riddenWith = (records: RiderRecords, { id }: Setup) =>
  records.sessions().filter(({ setupId }) => setupId === id)

const unridden = (setup: string, { say }: Formatter) => ({
  head: say(texts.neverRidden, { setup }),
  next: say(texts.chooseIt, { setup }),
})

/**
 * The track to prepare the setup for: that of the next event, otherwise the one where the setup was
 * last ridden.
 */
function nextTrack(records: RiderRecords, sessions: Session[]) {
  const [event] = records.comingEvents()
  if (event?.track) return { id: event.trackId, name: event.track.name }
  const [last] = sessions.length ? sessions : records.sessions()
  return last && { id: last.trackId, name: last.track.name }
}

export const adaptForTrack: Answering = (records, formatter, { id }) => {
  const { say, lap } = formatter
  const sheet = sheetOf(records, id)
  const setup = sheet.name
  const place = nextTrack(records, riddenWith(records, sheet))
  if (!place) return unridden(setup, formatter)
  const track = place.name
  const dry = records.sessions().filter((session) => session.trackId === place.id && !session.isWet)
  const best = byPace(dry).find((session) => session.setup)
  if (!best)
    return { head: say(texts.newTrack, { track }), next: say(texts.startWith, { track, setup }) }
  const known = { setup, track, lap: lap(best.bestLapTime), other: best.setup?.name ?? '' }
  const quicker = records.setups().find((other) => other.id === best.setupId)
  const own = quickest(dry.filter(({ setupId }) => setupId === id))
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

/**
 * Whether a setup was quicker than the others: times can only be compared at the same track in the
 * same weather.
 */
function paceOf(tracks: TimedSession[][], { id, name: setup }: Setup, formatter: Formatter) {
  const { say, lap, seconds } = formatter
  const [duel] = tracks.flatMap((sessions) => {
    const own = sessions.find(({ setupId }) => setupId === id)
    const other = sessions.find(({ setupId }) => setupId !== id)
    return own && other ? { own, other } : []
  })
  if (!duel) return say(texts.noDuel, { setup })
  const gapMs = duel.own.bestLapTime - duel.other.bestLapTime
  return say(gapMs < 0 ? texts.wasQuicker : texts.wasSlower, {
    where: `${duel.own.track.name}, ${weatherWord(duel.own, formatter)}`,
    setup,
    other: duel.other.setup?.name ?? '',
    gap: seconds(gapMs),
    lap: lap(duel.own.bestLapTime),
    past: lap(duel.other.bestLapTime),
  })
}

/** "Which has the bigger rear sprocket?": the value in each setup of the motorcycle. */
export function valuesCompared(
  records: RiderRecords,
  own: Setup,
  names: (typeof settingNames)[number][],
  { say }: Formatter,
) {
  const sheets = records
    .setups()
    .filter(({ motorcycleId, isArchived }) => motorcycleId === own.motorcycleId && !isArchived)
    .toSorted((one, other) => Number(other.id === own.id) - Number(one.id === own.id))
    .slice(0, 4)
  return names
    .map((name) => {
      const values = sheets.map((sheet) => `${plainly(sheet.name)} ${sheet[name]}`)
      return `${say(settings[name])}: ${values.join(', ')}.`
    })
    .join(' ')
}

/** All values in which two setups differ. */
const differences = (from: Setup, to: Setup, formatter: Formatter) => [
  ...changedSettings(from, to, formatter).map(({ text }) => text),
  ...changedDetails(from, to, formatter),
]

export const compareSetups: Answering = (records, formatter, { id, text, scope }) => {
  const { say, lap, list } = formatter
  const sheet = sheetOf(records, id)
  const setup = sheet.name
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
  const nuances = scope?.nuances ?? nuancesIn(text)
  const named = settingsIn(saidIn({ id, text, scope, corners: [] }))
  if (named.length && nuances.has('valuesCompared'))
    return { head: valuesCompared(records, sheet, named, formatter) }
  const sheets = [sheet, ...others]
  // "the last one" is the one that was entered before
  const older = others.find(({ createdAt }) => createdAt < sheet.createdAt)
  const other = (topicsIn(text).has('last') ? older : undefined) ?? others[0]!
  const changes = differences(other, sheet, formatter)
  const tracks = groupsOf(
    byPace(records.sessions().filter(({ setupId }) => sheets.some((one) => one.id === setupId))),
    ({ track, isWet }) => `${track.name} ${isWet}`,
  )
  const bests = [...tracks.values()].slice(0, 4).map((sessions) => [
    `${plainly(sessions[0]!.track.name)}, ${weatherWord(sessions[0]!, formatter)}`,
    ...sheets.map((one) => {
      const session = sessions.find(({ setupId }) => setupId === one.id)
      return session ? lap(session.bestLapTime) : '–'
    }),
  ])
  // lap times can only be compared at the same track in the same weather
  const duel = [...tracks.values()].find((sessions) =>
    sessions.some(({ setupId }) => setupId === id),
  )
  const quicker = others.find((other) => other.id === duel?.[0]?.setupId)
  const [first] = quicker ? changedSettings(sheet, quicker, formatter) : []
  const isPace = nuances.has('quicker') || nuances.has('slower')
  const difference = changes.length
    ? say(texts.differs, { setup, other: other.name, changes: list(changes) })
    : say(texts.same, { setup, other: other.name })
  return {
    head: isPace ? paceOf([...tracks.values()], sheet, formatter) : difference,
    facts: [isPace && difference],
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

/** The best ride in the wet with this setup, otherwise with another one. */
const inWet: Answering = (records, formatter, { id }) => {
  const { say } = formatter
  const sheet = sheetOf(records, id)
  const wet = byPace(records.sessions().filter(({ isWet }) => isWet))
  const own = wet.find(({ setupId }) => setupId === id)
  const other = wet.find(({ setup }) => setup)
  const best = own ?? other
  return {
    head: say(own ? texts.riddenWet : texts.neverWet, { setup: sheet.name }),
    facts: [
      best && say(texts.wetRide, { where: best.track.name, session: sessionText(best, formatter) }),
    ],
  }
}

export const conditionsSuit: Answering = (records, formatter, asked) => {
  const { id } = asked
  const said = saidIn(asked)
  if ((said.has('wet') || said.has('weather')) && !said.has('dry'))
    return inWet(records, formatter, asked)
  const { say, lap, percent, temperatures } = formatter
  const sheet = sheetOf(records, id)
  const setup = sheet.name
  const ridden = riddenWith(records, sheet)
  const best = quickest(ridden)
  if (!best) return unridden(setup, formatter)
  // the best laps to compare with may have been ridden with any setup
  const bands = closest(records.sessions(), (session) =>
    session.setupId === id ? bandOf(session) : undefined,
  )
  const band = clearest(bands)
  const weather = weatherWord(best, formatter)
  return {
    head: band
      ? say(texts.suits, { setup, air: temperatures(band.key) })
      : say(texts.suitsWeather, { setup, weather, lap: lap(best.bestLapTime) }),
    facts: [`${plainly(best.track.name)}: ${plainly(sessionText(best, formatter))} (${weather})`],
    rows: [
      [words.air, words.behind, words.sessions].map((word) => say(word)),
      ...bands.map(({ key, lag, sessions }) => [
        temperatures(key),
        percent(lag, 1),
        String(sessions.length),
      ]),
    ],
    next: band ? say(texts.takeAt, { air: temperatures(band.key) }) : say(texts.keep, { setup }),
  }
}

/** The notes on this motorcycle, and those that belong to no motorcycle. */
export const notesOn = (records: RiderRecords, motorcycleId: string | null) => {
  const bikeOf = new Map(records.sessions().map((session) => [session.id, session.motorcycleId]))
  return records.notes().filter(({ sessionId }) => {
    const bike = bikeOf.get(sessionId ?? '')
    return !bike || !motorcycleId || bike === motorcycleId
  })
}

/**
 * Diagnoses the handling problem that the question describes, otherwise the latest one in the
 * rider's notes on this setup.
 */
export const diagnoseProblem: Answering = (records, formatter, { id, text }) => {
  const { say } = formatter
  const sheet = sheetOf(records, id)
  const setup = sheet.name
  const sessions = new Set(riddenWith(records, sheet).map((session) => session.id))
  const notes = notesOn(records, sheet.motorcycleId)
  const own = notes.filter(({ sessionId }) => sessionId && sessions.has(sessionId))
  const noted = complaintIn(own, formatter, text)
  const found = symptomIn(text) ?? noted
  if (!found) return { head: say(texts.noComplaint, { setup }), next: say(texts.tellMe, { setup }) }
  return {
    head: say(texts.problem, { setup, symptom: say(found.name) }),
    facts: [noted?.text, `${say(settings[found.setting])}: ${sheet[found.setting]}`],
    next: remedyFor(found, notes, sheet[found.setting], formatter),
  }
}

const detailTopics: Topic[] = [
  'preload',
  'rideHeight',
  'oilHeight',
  'geometry',
  'chainSlack',
  'fuel',
  'sag',
]

/** The fork is at the front, the shock at the rear. */
const withEnds = (said: ReadonlySet<Topic>, nuances: ReadonlySet<Nuance>) =>
  new Set([
    ...said,
    ...(nuances.has('fork') ? ['front' as const] : []),
    ...(nuances.has('shock') ? ['rear' as const] : []),
  ])

/** The settings that a question names, as in "rebound at the back" or "clicks at the front". */
function settingsIn(said: ReadonlySet<Topic>) {
  const isOneEnd = !said.has('bothEnds') && said.has('front') !== said.has('rear')
  const kinds: Topic[] = ['compression', 'rebound', 'spring', 'sprocket', 'gearing']
  const isAnyKind = isOneEnd && ![...kinds, ...detailTopics].some((kind) => said.has(kind))
  return settingNames.filter((name) => {
    const end = /front/i.test(name) ? 'front' : 'rear'
    if (isOneEnd && !said.has(end)) return false
    if (name.startsWith('sprocket')) return said.has('sprocket') || said.has('gearing')
    return isAnyKind || said.has(name.replace(end, '').toLowerCase() as Topic) // "rebound"
  })
}

/** The details that a question names; those that are not recorded are said to be missing. */
function askedDetails(sheet: Setup, formatter: Formatter, said: ReadonlySet<Topic>) {
  const { say, list } = formatter
  const setup = sheet.name
  const values = detailTexts(sheet, formatter, said)
  const missing = [...missingDetails(sheet, formatter, said), ...(said.has('sag') ? ['Sag'] : [])]
  const gap = missing.length > 0 && say(texts.notEntered, { setup, names: list(missing) })
  const others = said.has('sag') ? detailTexts(sheet, formatter) : []
  return {
    head: values.length ? say(texts.values, { setup, values: values.join(', ') }) : gap || '',
    facts: [values.length > 0 && missing.length < 3 && gap, ...others],
  }
}

/**
 * The setup for the weather that a question names: "and in the wet?" means the one that was ridden
 * most in the wet.
 */
function sheetFor(records: RiderRecords, own: Setup, said: ReadonlySet<Topic>) {
  if (said.has('wet') === said.has('dry')) return own
  const ridden = records.sessions().filter(({ isWet }) => isWet === said.has('wet'))
  const countOf = ({ id }: Setup) => ridden.filter(({ setupId }) => setupId === id).length
  return records
    .setups()
    .filter(({ motorcycleId, isArchived }) => motorcycleId === own.motorcycleId && !isArchived)
    .reduce((most, one) => (countOf(one) > countOf(most) ? one : most), own)
}

export const explainSettings: Answering = (records, formatter, { id, text, scope }) => {
  const { say } = formatter
  const said = withEnds(topicsIn(text), nuancesIn(text))
  const own = sheetOf(records, id)
  const sheet = sheetFor(records, own, said)
  const setup = sheet.name
  const isWet = said.has('wet') && !said.has('dry')
  const wetRide = byPace(riddenWith(records, sheet)).find((session) => session.isWet)
  const named = settingsIn(said)
  if (!named.length && detailTopics.some((topic) => said.has(topic)))
    return askedDetails(sheet, formatter, said)
  if (named.length && (scope?.nuances ?? nuancesIn(text)).has('valuesCompared'))
    return { head: valuesCompared(records, own, named, formatter) }
  const same = records.setups().filter(({ motorcycleId }) => motorcycleId === sheet.motorcycleId)
  const rangeOf = (name: (typeof settingNames)[number]) => {
    const values = same.map((one) => one[name])
    const [least, most] = [Math.min(...values), Math.max(...values)]
    return least === most ? '' : `; ${say(texts.range, { least, most })}`
  }
  const clicked = named.length ? named.find((name) => /Comp|Reb/.test(name)) : 'rearRebound'
  const values = [
    ...named.map((name) => `${say(settings[name])}: ${sheet[name]}`),
    ...detailTexts(sheet, formatter, said),
  ]
  const allValues = [
    ...settingNames.map((name) => `${say(settings[name])}: ${sheet[name]}`),
    ...detailTexts(sheet, formatter),
  ]
  return {
    head: named.length
      ? say(texts.values, { setup, values: values.join(', ') })
      : said.has('allValues')
        ? say(texts.values, { setup, values: allValues.join(', ') })
        : say(texts.explained, { setup }),
    facts: [
      isWet && !wetRide && say(texts.neverWet, { setup }),
      isWet &&
        wetRide &&
        say(texts.wetRide, { where: wetRide.track.name, session: sessionText(wetRide, formatter) }),
      ...(named.length ? named : settingNames).map(
        (name) =>
          `**${say(settings[name])}: ${sheet[name]}** – ${say(effects[name])}${rangeOf(name)}`,
      ),
      ...(named.length ? [] : detailTexts(sheet, formatter).map((detail) => `**${detail}**`)),
      !named.length && sheet.notes ? plainly(sheet.notes) : undefined,
    ],
    next: clicked && say(texts.tryOne, { setup, setting: say(settings[clicked]) }),
  }
}

export const setupSince = riddenSince((records, id) => {
  const sheet = sheetOf(records, id)
  return { thing: sheet.name, sessions: riddenWith(records, sheet) }
})

/** What the rider wrote on the setup, and after riding it. */
export const setupNotes: Answering = (records, { say, day }, { id }) => {
  const sheet = sheetOf(records, id)
  const sessions = new Set(riddenWith(records, sheet).map((session) => session.id))
  const notes = records
    .notes()
    .filter(({ sessionId }) => sessionId && sessions.has(sessionId))
    .slice(0, 3)
    .map(({ text, at }) => `${day(at)}: ${plainly(text)}`)
  const setup = sheet.name
  return {
    head: sheet.notes
      ? say(texts.noted, { setup, note: sheet.notes })
      : say(notes.length ? texts.notedRiding : texts.noNote, { setup }),
    facts: notes,
  }
}

export const changedBy: Answering = (records, { say, day }, { id }) => {
  const sheet = sheetOf(records, id)
  const { name: setup, lastModifiedBy, createdBy, updatedAt } = sheet
  const name = (lastModifiedBy ?? createdBy)?.name
  return {
    head: name
      ? say(texts.changedBy, { setup, name, day: day(updatedAt) })
      : say(texts.changedOn, { setup, day: day(updatedAt) }),
  }
}
