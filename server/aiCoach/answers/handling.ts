/**
 * Recognises complaints about how a motorcycle handles, such as "the front slides", and advises
 * which setting to change first.
 */

import type { Setup, SetupDraft } from '@/contract/setups'
import type { Texts } from '../../lib/language'
import { isSaid } from '../../lib/vocabulary'
import type { RiderNote } from '../riderNotes'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import { capitalized, type Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { withoutSoThat } from '../questions/soThat'
import { type Topic, topicsIn } from '../questions/topics'
import { type HandlingSign, signsIn } from './handlingSigns'
import { type Symptom, symptoms } from './symptoms'

/** The settings of a setup, in the order of its form. */
export const settings = {
  frontCompression: {
    en: 'Front compression',
    pl: 'Tłumienie przód',
    de: 'Druckstufe vorne',
    es: 'Compresión delantera',
  },
  frontRebound: {
    en: 'Front rebound',
    pl: 'Powrót przód',
    de: 'Zugstufe vorne',
    es: 'Rebote delantero',
  },
  frontSpring: {
    en: 'Front spring',
    pl: 'Sprężyna przód',
    de: 'Feder vorne',
    es: 'Muelle delantero',
  },
  rearCompression: {
    en: 'Rear compression',
    pl: 'Tłumienie tył',
    de: 'Druckstufe hinten',
    es: 'Compresión trasera',
  },
  rearRebound: {
    en: 'Rear rebound',
    pl: 'Powrót tył',
    de: 'Zugstufe hinten',
    es: 'Rebote trasero',
  },
  rearSpring: { en: 'Rear spring', pl: 'Sprężyna tył', de: 'Feder hinten', es: 'Muelle trasero' },
  sprocketFront: { en: 'Front sprocket', pl: 'Zębatka przód', de: 'Ritzel', es: 'Piñón delantero' },
  sprocketRear: { en: 'Rear sprocket', pl: 'Zębatka tył', de: 'Kettenrad', es: 'Piñón trasero' },
} satisfies Partial<Record<keyof SetupDraft, Texts>>

type Setting = keyof typeof settings
export const settingNames = Object.keys(settings) as Setting[] // `Object.keys` returns strings

/** The settings in which two setups differ, as "Rear rebound: 12 → 9". */
export const changedSettings = (from: Setup, to: Setup, { say }: Formatter) =>
  settingNames
    .filter((name) => from[name] !== to[name])
    .map((name) => ({ name, text: `${say(settings[name])}: ${from[name]} → ${to[name]}` }))

/** The greatest distance between the words of a complaint. */
const near = 4

/** "Which way do I turn the clickers?" */
export const whichWay = anyOf([
  '(which|what) (way|direction)|(clockwise|left|right|in|out) or \\w+',
  '(welche|welcher|welchi) (richtung|weg)|wohin|wierum|(links|rechts|rein|raus|auf|zu) oder \\w+',
  '(ktora|jaka) strone|w (lewo|prawo) czy|(do|od|za)krecic czy',
  '(que|q|cual) (lado|sentido|direccion)|(hacia|para|pa) donde|(abro|cierro|derecha|izquierda) o',
])

type Said = ReturnType<typeof signsIn>

/** When it happens may stand further away: "it stands up every time I touch the brakes". */
const moments: HandlingSign[] = ['entry', 'release', 'gas']

/** "The front gets, when I open the throttle, so light": what only tells the moment keeps no words apart. */
const isOnlyMoment = ({ topics }: Said[number]) =>
  topics.length > 0 && topics.every((sign) => moments.includes(sign))

const isTold = (said: Said, way: HandlingSign[]) =>
  isSaid(
    said.filter((one) => !isOnlyMoment(one)),
    way.filter((sign) => !moments.includes(sign)),
    near,
  ) && moments.every((moment) => !way.includes(moment) || isSaid(said, [moment]))

const symptomOf = (said: Said) =>
  symptoms.find(
    ({ told, unless }) =>
      told.some((way) => isTold(said, way)) && !(unless && isSaid(said, [unless])),
  )

const frontEnd: HandlingSign[] = ['front', 'fork']
const rearEnd: HandlingSign[] = ['rear', 'shock']
/** Nobody waits while each half of a long story is read. */
const mostHalves = 8
const halves = /[.!?;:,]|\s(?:and|but|und|aber|ale|a|y|pero)\s/i

/** The handling problem that a text describes; the first one, where each end has its own. */
export function symptomIn(text: string) {
  const said = signsIn(text)
  const isBoth = [frontEnd, rearEnd].every((end) => end.some((one) => isSaid(said, [one])))
  // "too soft at the rear, too hard at the front"
  const first = isBoth
    ? text.split(halves, mostHalves).flatMap((half) => symptomOf(signsIn(half)) ?? [])
    : []
  return first[0] ?? symptomOf(said)
}

/** Whether the motorcycle is unstable as a whole. */
export function weaves(text: string) {
  const said = signsIn(text)
  return isSaid(said, ['weaves']) || isSaid(said, ['bars', 'strikes'], near)
}

/** Whether a single word sounds like a handling problem, which may be meant otherwise. */
export function isOneSign(text: string) {
  const said = signsIn(text)
  const ways = symptomIn(text)?.told.filter((way) => isTold(said, way)) ?? []
  return ways.length > 0 && ways.every((way) => way.length === 1)
}

/** What should not happen: "without running wide", but not "without warning". */
const unwanted =
  /\b(without (?!warning)(\w+ ){0,3}\w+ing( \w+)?|ohne dass( \w+){1,6}|ohne (\w+ ){0,3}(zu \w+|\w+zu\w+)|bez \w+(ania|enia|ecia)( \w+)?|sin que( \w+){1,5}|sin (\w+ )?\w+r(me|se)?( \w+)?)\b/g

/** Whether a text names a handling problem only as what the rider fears. */
export const isOnlyFeared = (text: string) =>
  !!symptomIn(text) && !symptomIn(plain(text).replace(unwanted, ' '))

const texts = {
  remedy: {
    en: 'Begin with what you wrote down yourself: “{remedy}”{value}. Ride three laps before you change anything else.',
    pl: 'Zacznij od tego, co jest w Twoich notatkach: „{remedy}”{value}. Przejedź trzy okrążenia, zanim zmienisz coś innego.',
    de: 'Fang mit dem an, was du selbst notiert hast: „{remedy}“{value}. Fahr drei Runden, bevor du etwas anderes änderst.',
    es: 'Empieza por lo que anotaste tú: «{remedy}»{value}. Rueda tres vueltas antes de tocar otra cosa.',
  },
  complaint: {
    en: 'Your notes say that {symptom}: “{note}” ({day})',
    pl: 'Z Twoich notatek („{note}”, {day}): {symptom}',
    de: 'Aus deinen Notizen („{note}“, {day}): {symptom}',
    es: 'De tus notas («{note}», {day}): {symptom}',
  },
  clockwise: {
    en: 'More damping is usually clockwise, less anticlockwise.',
    pl: 'Więcej tłumienia to zwykle w prawo, mniej w lewo.',
    de: 'Mehr Dämpfung ist meist im Uhrzeigersinn, weniger dagegen.',
    es: 'Más hidráulico suele ser en sentido horario; menos, al revés.',
  },
} satisfies Record<string, Texts>

/** Which way an adjuster turns, for those who ask. */
export const turningWay = (text: string, { say }: Formatter) =>
  whichWay.test(plain(text)) && say(texts.clockwise)

/**
 * Whether a question can be about this problem: it doesn't describe another one, nor name the other
 * end of the motorcycle.
 */
function isAsked({ end, name }: Symptom, question: string) {
  const asked = symptomIn(question)
  const said = topicsIn(question)
  const isOneEnd = said.has('front') !== said.has('rear')
  return asked ? asked.name === name : !end || !isOneEnd || said.has(end)
}

/**
 * The latest note that describes the handling problem in the question or, if the question describes
 * none, any problem.
 */
export function complaintIn(notes: RiderNote[], { say, day }: Formatter, question = '') {
  const told = notes.flatMap((note) => {
    const symptom = symptomIn(note.text)
    return symptom && isAsked(symptom, question) ? [{ note, symptom }] : []
  })
  const [first] = told
  if (!first) return undefined
  const { note, symptom } = first
  const text = say(texts.complaint, {
    symptom: say(symptom.name),
    note: note.text,
    day: day(note.at),
  })
  return { ...symptom, note: note.text, text }
}

const anySetting: Topic[] = [
  'suspension',
  'compression',
  'rebound',
  'spring',
  'pressure',
  'gearing',
]

/** Whitespace is collapsed first, because the pattern for splitting is slow on long runs of it. */
const clausesOf = (text: string) =>
  text
    .replace(/\s+/g, ' ')
    .split(/[.!?;:,] | [-–—] /)
    .map((clause) => clause.replace(/[.,;]$/, ''))

/** The topic of the setting that cures a problem. */
const kindOf = ({ setting }: Symptom) => setting.replace(/^(front|rear)/, '').toLowerCase() as Topic // always a topic

/**
 * Returns the part of a note that says what was changed about a problem; empty if the note
 * describes another problem.
 */
function remedyIn({ text }: RiderNote, symptom: Symptom) {
  const { name, end } = symptom
  const told = symptomIn(text)
  if (told && told.name !== name) return ''
  const kind = kindOf(symptom)
  return clausesOf(text)
    .filter((clause) => {
      const said = topicsIn(withoutSoThat(clause))
      const isTold = told ? anySetting.some((topic) => said.has(topic)) : said.has(kind)
      const isOtherEnd = said.has('front') !== said.has('rear') && !!end && !said.has(end)
      return isTold && !isOtherEnd && !symptomIn(clause)
    })
    .join(' ')
}

/**
 * Only this many of the latest notes are searched for a remedy: the motorcycle has changed since
 * the older ones.
 */
const recentNotes = 50

/** What was changed about a handling problem, in the words of the latest note that tells it. */
export function remedyNoted(symptom: Symptom, notes: RiderNote[]) {
  let remedy = ''
  for (const note of notes.slice(0, recentNotes)) if (!remedy) remedy = remedyIn(note, symptom)
  return remedy
}

/** What the rider's own notes say helped against a handling problem, and how that setting stands. */
export function notedRemedy(
  symptom: Symptom,
  notes: RiderNote[],
  setup: Setup,
  { say }: Formatter,
) {
  const remedy = remedyNoted(symptom, notes)
  if (!remedy) return undefined
  const { setting } = symptom
  const isNamed = topicsIn(remedy).has(kindOf(symptom))
  const value = isNamed ? ` (${say(settings[setting])}: ${setup[setting]})` : ''
  return say(texts.remedy, { remedy, value })
}

/**
 * What to do about a handling problem. A remedy from the rider's own notes comes before general
 * advice, because the opposite may be right for this motorcycle.
 */
export const remedyFor = (
  symptom: Symptom,
  notes: RiderNote[],
  setup: Setup,
  formatter: Formatter,
) =>
  notedRemedy(symptom, notes, setup, formatter) ??
  formatter.say(symptom.advice, { value: setup[symptom.setting] })

/** What the advice says of the present value of the setting. */
const presentValue = / \([^()]*\{value\}[^()]*\)/

/** The same for a motorcycle without a setup. */
export const remedyWithoutSetup = ({ name, advice }: Symptom, { say }: Formatter): Answer => ({
  head: say(advice).replace(presentValue, ''),
  facts: [capitalized(say(name))],
  isGeneral: true,
})
