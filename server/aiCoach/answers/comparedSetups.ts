/** How a setup differs from the others of its motorcycle, and whether it was quicker. */

import type { Setup } from '@/contract/setups'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import { type Answering, type Asked, saidIn, weatherWord } from './answerParts'
import { type Formatter, plainly } from '../formatter'
import { changesOfSetup } from './changesOfSetup'
import { changedSettings, settingNames, settings } from './handling'
import { anyOf } from '../questions/askingHow'
import { asksLastChange } from '../questions/ownChanges'
import { kindsNamed, setupsNamed } from '../questions/setupsNamed'
import { saysSoThat } from '../questions/soThat'
import { switchesToThis } from '../questions/switchedSetups'
import { nuancesIn, topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { byPace, groupsOf, type TimedSession } from './sessionFigures'
import {
  effects,
  endIn,
  endOf,
  settingsBeside,
  settingsIn,
  valuesCompared,
  withDamping,
  withEnds,
} from './settingAnswers'
import { sheetOf } from './setupAnswers'
import { changedDetails } from './setupSheet'
import { setupTexts as texts } from './setupTexts'
import { stepBetween } from './stepBetweenSetups'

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

/** Whether more than one setup was ridden in a group of sessions. */
const isDuel = (group: TimedSession[]) => new Set(group.map(({ setupId }) => setupId)).size > 1

/**
 * Only the gap between the page's setup and the one that the question names. Where they were ridden in different
 * weather, the times stand side by side at the track that both know.
 */
export function gapOfSetups(
  records: RiderRecords,
  formatter: Formatter,
  asked: Asked,
): Answer | undefined {
  const { sheet, named } = setupsMeant(records, asked)
  if (!named || !records.sees('sessions')) return undefined
  const rides = byPace(
    records.rides().filter(({ setupId }) => setupId === sheet.id || setupId === named.id),
  )
  const alike = [...groupsOf(rides, ({ trackId, isWet }) => `${trackId} ${isWet}`).values()]
  if (alike.some(isDuel)) return { head: paceOf(alike, sheet, formatter) }
  const shared = [...groupsOf(rides, ({ trackId }) => trackId).values()].find(isDuel)
  const own = shared?.find(({ setupId }) => setupId === sheet.id)
  const other = shared?.find(({ setupId }) => setupId === named.id)
  if (!own || !other) return { head: formatter.say(texts.noDuel, { setup: sheet.name }) }
  const timeOf = (ride: TimedSession) =>
    `${formatter.lap(ride.bestLapTime)} (${weatherWord(ride, formatter)})`
  return {
    head: formatter.say(texts.otherWeather, {
      where: own.track.name,
      gap: formatter.seconds(own.bestLapTime - other.bestLapTime),
      setup: sheet.name,
      lap: timeOf(own),
      other: named.name,
      past: timeOf(other),
    }),
  }
}

/** So many tracks fit a table. */
const mostTracks = 4

/** The dry and the wet rides of the same tracks: first those where most of the setups were ridden. */
function besideEachOther(groups: TimedSession[][]) {
  const setupsOf = (rides: TimedSession[][]) =>
    new Set(rides.flat().map(({ setupId }) => setupId)).size
  return [...groupsOf(groups, ([ride]) => ride?.trackId ?? '').values()]
    .toSorted((one, other) => setupsOf(other) - setupsOf(one))
    .slice(0, mostTracks)
    .flat()
}

/** All values in which two setups differ, or those at one end. */
const differences = (
  from: Setup,
  to: Setup,
  formatter: Formatter,
  end: ReturnType<typeof endIn>,
) => [
  ...changedSettings(from, to, formatter)
    .filter(({ name }) => !end || endOf(name) === end)
    .map(({ text }) => text),
  ...changedDetails(from, to, formatter, end),
]

/** What tells two setups apart, as "“Brno wet” → “Brno hot”: Rear rebound: 9 → 12". */
export function differenceText(
  from: Setup,
  to: Setup,
  formatter: Formatter,
  end?: ReturnType<typeof endIn>,
) {
  const { say, list } = formatter
  const changes = differences(from, to, formatter, end)
  const same = end ? (end === 'front' ? texts.sameFront : texts.sameRear) : texts.same
  return say(changes.length ? texts.differs : same, {
    setup: to.name,
    other: from.name,
    changes: list(changes),
  })
}

/** "What did I change at the front compared with the hot one?" asks for no values that are alike. */
const asksChange = /\b(chang|(ge|ver)ander|(um|ver)gestellt|zmien|cambi)/

/** "What did I change from the dry one?" begins with the other sheet, "what must I change for the wet?" doesn't. */
const sinceOther = new RegExp(
  [
    'from|than|against|compared|((did|have) i|i have|ive|i ve) changed?',
    'als|gegenuber|verglichen|vergleich|geandert|verandert|umgestellt',
    'niz|od|wzgledem|porownaniu|zmienil[ea]m',
    'respecto|comparad[oa]|frente a|que (el|la|en)|cambie|he cambiado',
  ]
    .map((words) => `\\b(${words})\\b`)
    .join('|'),
)

/** The setup of the page and the one that the question names, or the two that it names by their weather. */
export function setupsMeant(records: RiderRecords, { id, text, scope }: Asked) {
  const setups = records.setups()
  const asked = sheetOf(records, id)
  const named = setupsNamed(setups, text, {
    motorcycle: asked.motorcycleId ?? undefined,
    isOfSettings: true,
  }).map((one) => one.id)
  const own = scope?.category === 'setup' ? [scope.id] : []
  // "the wet and the hot setup" names both, "the wet one" is compared with that of the page
  const isBoth = !own.length && named.length > 1
  const ids = [...new Set([...own, ...(isBoth ? [] : [id]), ...named])]
  const meant = ids.flatMap((one) => setups.find((setup) => setup.id === one) ?? [])
  const [sheet = asked] = meant
  const others = setups.filter(
    (one) => one.motorcycleId === sheet.motorcycleId && !one.isArchived && !ids.includes(one.id),
  )
  return {
    sheet,
    others: [...meant.slice(1), ...others].slice(0, 3),
    /** The setup that the question compares with, if it names one. */
    named: meant[1],
    /** "What changes in the wet?", asked about the setup for the wet. */
    isForThis: named.length === 1 && named[0] === sheet.id,
  }
}

/** "I know nothing about suspension, what's the difference in plain words?" */
const inPlainWords = anyOf([
  '(plain|simple|normal) (words|english|terms)|for dummies|(know|understand) (nothing|nowt|little)|(don t|dont) (know|understand) (anything|much)|like i m (five|5)',
  'einfach(en)? (worten|gesagt)|auf deutsch|fur (dumme|laien|doofe)|(versteh|weiss|kenn)\\w* (\\w+ ){0,3}(nichts|nix|wenig|nicht aus)|keine ahnung',
  'prost(ymi|o) (slowami|mowiac)?|po (ludzku|polsku)|dla (laika|opornych)|nie znam sie|nic nie (wiem|rozumiem)',
  'en cristiano|palabras sencillas|para (tontos|torpes)|no (se|entiendo|tengo) (\\w+ )?(nada|ni idea|mucho|idea)|ni idea',
])

export const compareSetups: Answering = (records, formatter, asked) => {
  const { say, lap } = formatter
  const { text, scope } = asked
  const { sheet, others, named: rival, isForThis } = setupsMeant(records, asked)
  const { id, name: setup } = sheet
  if (!others.length)
    return {
      head: say(texts.onlyOne, { setup }),
      facts: settingNames.map((name) => `${say(settings[name])}: ${sheet[name]}`),
      next: say(texts.duplicate, { setup }),
    }
  const sheets = [sheet, ...others]
  const [last] = records
    .rides()
    .flatMap((ride) => others.find((one) => one.id === ride.setupId) ?? [])
  const step = stepBetween(sheet, { setups: sheets, other: rival ?? last ?? others[0]! }, asked)
  const nuances = scope?.nuances ?? nuancesIn(text)
  const isPace = nuances.has('quicker') || nuances.has('slower')
  // what was changed in one setup isn't how it differs from another
  if (!isPace && !rival && asksLastChange(text)) return changesOfSetup(records, formatter, asked)
  const isSoThat = !!step && saysSoThat(asked.message ?? text)
  const said = new Set(
    [...saidIn(asked)].filter((topic) => !isSoThat || !['sprocket', 'gearing'].includes(topic)),
  )
  const beside =
    rival && !isPace
      ? settingsBeside(
          step ? [step.from, step.to] : [sheet, rival],
          { text, said: withDamping(withEnds(said, nuances), text) },
          formatter,
        )
      : undefined
  if (rival && beside)
    return {
      head: beside.text,
      facts: [beside.isAlike && differenceText(sheet, rival, formatter)],
    }
  const named = settingsIn(said)
  if (named.length && nuances.has('valuesCompared') && !asksChange.test(plain(text)))
    return { head: valuesCompared(records, sheet, named, formatter) }
  // "the last one" is the one that was entered before
  const older = others.find(({ createdAt }) => createdAt < sheet.createdAt)
  // "what did I change when it rained?" leads to the setup for the rain
  const isInRain = kindsNamed(text, true).has('rain') && !kindsNamed(text, false).has('rain')
  const isSinceOther =
    !isInRain &&
    scope?.category === 'setup' &&
    !nuances.has('mustI') &&
    sinceOther.test(plain(text))
  const before =
    topicsIn(text).has('last') || nuances.has('sessionBefore')
      ? (older ?? others[0])
      : isSinceOther
        ? others[0]
        : undefined
  // what changes in the rain is told from the setup that was on last
  const other = before ?? (isForThis ? last : undefined) ?? others[0]!
  // what was changed since the one before, else what to change for the other one
  const isToThis = before || isForThis || switchesToThis(plain(text))
  const { from, to } = step ?? (isToThis ? { from: other, to: sheet } : { from: sheet, to: other })
  // "what's different here, just the front end?" may name the end beside the question
  const message = asked.message ?? text
  const end = isPace
    ? undefined
    : (endIn(said, nuances) ?? endIn(topicsIn(message), nuancesIn(message)))
  // the table stands in the order of the first line: “Brno wet” → “Brno hot”
  const columns = isPace
    ? sheets
    : [from, to, ...sheets.filter((one) => one !== from && one !== to)]
  const tracks = groupsOf(
    byPace(records.rides().filter(({ setupId }) => sheets.some((one) => one.id === setupId))),
    ({ track, isWet }) => `${track.name} ${isWet}`,
  )
  // a time of one setup alone compares nothing
  const shown = [...tracks.values()].filter((sessions) => isPace || isDuel(sessions))
  const bests = besideEachOther(shown).map((sessions) => [
    `${plainly(sessions[0]!.track.name)}, ${weatherWord(sessions[0]!, formatter)}`,
    ...columns.map((one) => {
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
  // the weather decides between a dry and a wet setup
  const isOfWeather = [text, from.name, to.name].some((one) => topicsIn(one).has('wet'))
  const difference = differenceText(from, to, formatter, end)
  const changed = settingNames
    .filter((name) => !end || endOf(name) === end)
    .filter((name) => sheets.some((one) => one[name] !== sheet[name]))
    .map((name) => [say(settings[name]), ...columns.map((one) => String(one[name]))])
  return {
    head: isPace ? paceOf([...tracks.values()], sheet, formatter) : difference,
    facts: [
      isPace && difference,
      ...(inPlainWords.test(plain(message))
        ? settingNames
            .filter((name) => from[name] !== to[name])
            .map((name) => `${say(settings[name])}: ${say(effects[name])}`)
        : []),
    ],
    // lap times say nothing of one end
    rows:
      end && !changed.length
        ? []
        : [['', ...columns.map(({ name }) => plainly(name))], ...changed, ...(end ? [] : bests)],
    next: isOfWeather
      ? undefined
      : first
        ? say(texts.changeFirst, { change: first.text })
        : say(texts.keep, { setup }),
  }
}
