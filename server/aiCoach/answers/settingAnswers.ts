/** Answers about the single settings of a setup: their values, and what each does. */

import type { Setup } from '@/contract/setups'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import { type Answering, sessionText } from './answerParts'
import { type Formatter, plainly } from '../formatter'
import { settingNames, settings } from './handling'
import { anyOf } from '../questions/askingHow'
import { withoutSoThat } from '../questions/soThat'
import { type Nuance, nuancesIn, type Topic, topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { byPace } from './sessionFigures'
import { riddenWith, sheetOf } from './setupAnswers'
import { calledBeside, settingsCalled, valuesCalled, withoutHigh } from './settingsByName'
import { detailsBeside, detailTexts, missingDetails, type SettingBeside } from './setupSheet'
import { setupTexts as texts } from './setupTexts'

/** What each setting does, in terms of what the rider feels. */
export const effects: Record<(typeof settingNames)[number], Texts> = {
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

/** Settings with their values in several setups. */
export const valuesIn = (
  sheets: Setup[],
  names: (typeof settingNames)[number][],
  { say }: Formatter,
): SettingBeside[] =>
  names.map((name) => ({
    name: say(settings[name]),
    values: sheets.map((sheet) => String(sheet[name])),
  }))

/** Whether several setups have the same value in each of these settings. */
export const areAlike = (all: SettingBeside[]) =>
  all.every(({ values }) => new Set(values).size === 1)

/** "Rear rebound: Brno hot 12, Brno wet 9." */
export function besideText({ name, values }: SettingBeside, sheets: Setup[], { say }: Formatter) {
  const setting = plainly(name)
  if (!values.some(Boolean)) return `${setting}: ${say(texts.inNeither)}.`
  const told = sheets.map(({ name: setup }, at) =>
    values[at] ? `${plainly(setup)} ${plainly(values[at])}` : say(texts.notEnteredThere, { setup }),
  )
  const isAlike = new Set(values).size === 1
  return `${setting}: ${[...told, ...(isAlike ? [say(texts.noDifference)] : [])].join(', ')}.`
}

/**
 * "How does the preload differ from the wet one?": each setting that a question names, in both setups. Undefined if it
 * names none, or only an end of the motorcycle.
 */
export function settingsBeside(
  sheets: [Setup, Setup],
  { text, said }: { text: string; said: ReadonlySet<Topic> },
  formatter: Formatter,
) {
  const called = calledBeside(sheets, text, formatter)
  const isOfTopics = [...settingTopics, ...detailTopics].some((topic) => said.has(topic))
  if (!isOfTopics && !called.length) return undefined
  const all = called.length
    ? called
    : [...valuesIn(sheets, settingsIn(said), formatter), ...detailsBeside(sheets, formatter, said)]
  if (!all.length) return undefined
  return {
    text: all.map((one) => besideText(one, sheets, formatter)).join(' '),
    isAlike: areAlike(all),
  }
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

const settingTopics: Topic[] = ['compression', 'rebound', 'spring', 'sprocket', 'gearing']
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
export const withEnds = (said: ReadonlySet<Topic>, nuances: ReadonlySet<Nuance>) =>
  new Set([
    ...said,
    ...(nuances.has('fork') ? ['front' as const] : []),
    ...(nuances.has('shock') ? ['rear' as const] : []),
  ])

/** The damping as a whole is both of its directions; the form calls the front compression "tłumienie przód". */
const anyDamping = anyOf([
  'damping',
  'dampfung\\w*',
  'tlumieni\\w*(?! (przod|tyl)\\b)',
  'hidraulicos?',
])
const oneDamping = anyOf([
  'compression|rebound|comp|reb',
  'druckstufe\\w*|zugstufe\\w*',
  'dobici\\w*|odbici\\w*|kompresj\\w*|powrot\\w*|odboj\\w*',
  'compresion|rebote|extension',
])

export function withDamping(said: ReadonlySet<Topic>, text: string): ReadonlySet<Topic> {
  const spoken = plain(text)
  const isOfAny = anyDamping.test(spoken) && !oneDamping.test(spoken)
  return isOfAny ? new Set<Topic>([...said, 'compression', 'rebound']) : said
}

/** The end of the motorcycle that a question names alone. */
export function endIn(said: ReadonlySet<Topic>, nuances: ReadonlySet<Nuance>) {
  const ends = withEnds(said, nuances)
  if (ends.has('bothEnds') || ends.has('front') === ends.has('rear')) return undefined
  return ends.has('front') ? 'front' : 'rear'
}

export const endOf = (name: (typeof settingNames)[number]) =>
  /front/i.test(name) ? 'front' : 'rear'

/** The settings that a question names, as in "rebound at the back" or "clicks at the front". */
export function settingsIn(said: ReadonlySet<Topic>) {
  const isOneEnd = !said.has('bothEnds') && said.has('front') !== said.has('rear')
  const isAnyKind = isOneEnd && ![...settingTopics, ...detailTopics].some((kind) => said.has(kind))
  return settingNames.filter((name) => {
    const end = endOf(name)
    if (isOneEnd && !said.has(end)) return false
    if (name.startsWith('sprocket')) return said.has('sprocket') || said.has('gearing')
    return isAnyKind || said.has(name.replace(end, '').toLowerCase() as Topic) // "rebound"
  })
}

/** The values that a question names, as "“Brno hot”: Front rebound: 10, Front compression: 12."; empty if there are none. */
export function valuesText(sheet: Setup, formatter: Formatter, said: ReadonlySet<Topic>) {
  const { say } = formatter
  const values = [
    ...settingsIn(said).map((name) => `${say(settings[name])}: ${sheet[name]}`),
    ...detailTexts(sheet, formatter, said),
  ]
  return values.length ? say(texts.values, { setup: sheet.name, values: values.join(', ') }) : ''
}

/** What a question names and the setup doesn't hold; the sag never is in one. */
const missingIn = (sheet: Setup, formatter: Formatter, said: ReadonlySet<Topic>) => [
  ...missingDetails(sheet, formatter, said),
  ...(said.has('sag') ? ['Sag'] : []),
]

/** The same with what isn't entered: "Preload (front): 6. Not entered: preload (rear)." */
export function valuesAndGaps(sheet: Setup, formatter: Formatter, said: ReadonlySet<Topic>) {
  const { say, list } = formatter
  const missing = missingIn(sheet, formatter, said)
  const gap =
    missing.length > 0 && say(texts.notEntered, { setup: sheet.name, names: list(missing) })
  return [valuesText(sheet, formatter, said), gap].filter(Boolean).join(' ')
}

/** The details that a question names; those that are not recorded are said to be missing. */
function askedDetails(sheet: Setup, formatter: Formatter, said: ReadonlySet<Topic>) {
  const { say, list } = formatter
  const setup = sheet.name
  // "how high is the sag?" asks for no ride height
  const values = said.has('sag') ? [] : detailTexts(sheet, formatter, said)
  const missing = missingIn(sheet, formatter, said)
  const gap = missing.length > 0 && say(texts.notEntered, { setup, names: list(missing) })
  const others = said.has('sag') ? detailTexts(sheet, formatter) : []
  return {
    head: values.length ? say(texts.values, { setup, values: values.join(', ') }) : gap || '',
    facts: [values.length > 0 && missing.length < 3 && gap, ...others],
  }
}

/** "How far do the forks stick out, and what's the rebound?": settings called by their own names, and others beside them. */
function calledSettings(sheet: Setup, formatter: Formatter, text: string): Answer | undefined {
  const { say, list } = formatter
  const { found, rest } = settingsCalled(text)
  if (!found.length) return undefined
  const said = withEnds(topicsIn(rest), nuancesIn(rest))
  const isOfMore = [...settingTopics, ...detailTopics].some((topic) => said.has(topic))
  const { values, missing } = valuesCalled(sheet, found, formatter)
  const known = [
    ...(isOfMore ? settingsIn(said) : []).map((name) => `${say(settings[name])}: ${sheet[name]}`),
    ...(isOfMore ? detailTexts(sheet, formatter, said) : []),
    ...values,
  ]
  const setup = sheet.name
  const head = [
    known.length > 0 && say(texts.values, { setup, values: known.join(', ') }),
    missing.length > 0 && say(texts.notEntered, { setup, names: list(missing) }),
  ]
  return { head: head.filter(Boolean).join(' ') }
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

/** The topics of a question for settings: next to another one, "high" is no ride height. */
function settingsNamed(message: string) {
  const text = withoutSoThat(message)
  const others = topicsIn(withoutHigh(text))
  const isOfOther = [...settingTopics, ...detailTopics].some((topic) => others.has(topic))
  return withDamping(withEnds(isOfOther ? others : topicsIn(text), nuancesIn(text)), text)
}

export const explainSettings: Answering = (records, formatter, { id, text, scope }) => {
  const { say } = formatter
  const said = settingsNamed(text)
  const own = sheetOf(records, id)
  const sheet = sheetFor(records, own, said)
  const setup = sheet.name
  const called = calledSettings(sheet, formatter, text)
  if (called) return called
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
  const allValues = [
    ...settingNames.map((name) => `${say(settings[name])}: ${sheet[name]}`),
    ...detailTexts(sheet, formatter),
  ]
  return {
    head: named.length
      ? valuesAndGaps(sheet, formatter, said)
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
