import type { Session } from '@/contract/sessions'
import type { AiCoachCategory } from '@/contract/aiCoach'
import type { CornerNote } from '@/contract/tracks'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { RiderRecords } from '../riderRecords'
import type { Scope } from '../questions/scope'
import type { Ride } from './rides'
import { lastCorner, type TimedSession } from './sessionFigures'
import { asSentence, capitalized, plainly, type Formatter } from '../formatter'
import { type Topic, topicsIn } from '../questions/topics'

/** What an answer needs to know about the question. */
export type Asked = {
  /** The id of the record that the question is about; empty for progress and training. */
  id: string
  /** The numbers of the corners that the rider wants to work on, in the order of his choice. */
  corners: number[]
  /** The question in the rider's own words, or the text of a prepared question. */
  text: string
  /** All that the rider wrote, where `text` is only a part of it. */
  message?: string
  /** The rider has told that he threw the tire of the page away. */
  isTireGone?: boolean
  /** The event on whose page the question was asked. */
  eventId?: string
  /** Where the question is in the rider's own words: the records that it is about. */
  scope?: Scope
}

/** The topics of a question. */
export const saidIn = ({ scope, text }: Asked): ReadonlySet<Topic> => scope?.said ?? topicsIn(text)

export type CoachQuestion = Asked & {
  category: AiCoachCategory
  /** The name of a prepared question, or "custom". */
  template: string
}

/** Answers one prepared question from the rider's records. `questions.ts` lists them all. */
export type Answering = (
  records: RiderRecords,
  formatter: Formatter,
  asked: Asked,
) => Answer | Promise<Answer>

/** Words that many answers share. */
export const words = {
  air: { en: 'Air', pl: 'Powietrze', de: 'Luft', es: 'Aire' },
  best: { en: 'Best lap', pl: 'Najlepsze okrążenie', de: 'Beste Runde', es: 'Mejor vuelta' },
  day: { en: 'Day', pl: 'Dzień', de: 'Tag', es: 'Día' },
  days: { en: 'Days', pl: 'Dni', de: 'Tage', es: 'Días' },
  dry: { en: 'dry', pl: 'sucho', de: 'trocken', es: 'seco' },
  gap: { en: 'Gap', pl: 'Strata', de: 'Rückstand', es: 'Diferencia' },
  laps: { en: 'Laps', pl: 'Okrążenia', de: 'Runden', es: 'Vueltas' },
  sessions: { en: 'Sessions', pl: 'Sesje', de: 'Sessions', es: 'Sesiones' },
  rides: { en: 'Rides', pl: 'Jazdy', de: 'Fahrten', es: 'Rodadas' },
  setup: { en: 'Setup', pl: 'Ustawienie', de: 'Setup', es: 'Configuración' },
  tire: { en: 'Tire', pl: 'Opona', de: 'Reifen', es: 'Neumático' },
  track: { en: 'Track', pl: 'Tor', de: 'Strecke', es: 'Circuito' },
  wet: { en: 'wet', pl: 'mokro', de: 'nass', es: 'mojado' },
  tooFew: {
    en: 'Not enough rides yet',
    pl: 'Jeszcze za mało jazd',
    de: 'Noch zu wenige Fahrten',
    es: 'Aún faltan rodadas',
  },
  behind: {
    en: 'Off your best, on average',
    pl: 'Średnio do Twojej najlepszej',
    de: 'Im Schnitt zu deiner Bestzeit',
    es: 'De media sobre tu mejor',
  },
} satisfies Record<string, Texts>

const texts = {
  bestSession: {
    en: 'Best lap: {session}',
    pl: 'Najlepsze okrążenie: {session}',
    de: 'Beste Runde: {session}',
    es: 'Mejor vuelta: {session}',
  },
  braking: {
    en: 'braking: {text}',
    pl: 'hamowanie: {text}',
    de: 'Bremspunkt: {text}',
    es: 'frenada: {text}',
  },
  entry: {
    en: 'entry: {text}',
    pl: 'wejście: {text}',
    de: 'Einlenken: {text}',
    es: 'entrada: {text}',
  },
  apex: { en: 'apex: {text}', pl: 'apex: {text}', de: 'Scheitel: {text}', es: 'vértice: {text}' },
  exit: { en: 'exit: {text}', pl: 'wyjście: {text}', de: 'Ausgang: {text}', es: 'salida: {text}' },
  lastCorner: {
    en: 'the last corner',
    pl: 'ostatni zakręt',
    de: 'die letzte Kurve',
    es: 'la última curva',
  },
  noNote: {
    en: 'you have no note on this corner yet',
    pl: 'nie masz jeszcze notatki o tym zakręcie',
    de: 'zu dieser Kurve hast du noch keine Notiz',
    es: 'aún no tienes notas de esta curva',
  },
} satisfies Record<string, Texts>

/** A session in one line. It consists of figures and names only, which need no translation. */
export const sessionText = (
  { bestLapTime, day, airTemperature, setup, isWet, teamRace }: Ride & TimedSession,
  { say, lap, day: dayText, temperature }: Formatter,
) =>
  [
    lap(bestLapTime),
    dayText(day),
    isWet ? say(words.wet) : '',
    airTemperature === null ? '' : temperature(airTemperature),
    setup?.name ?? '',
    teamRace ?? '',
  ]
    .filter(Boolean)
    .join(' · ')

/** With its track: a tire or a setup may have been ridden on several. */
export const bestText = (session: (Ride & TimedSession) | undefined, formatter: Formatter) =>
  session &&
  formatter.say(texts.bestSession, {
    session: `${session.track.name} · ${sessionText(session, formatter)}`,
  })

export const weatherWord = ({ isWet }: Pick<Session, 'isWet'>, { say }: Pick<Formatter, 'say'>) =>
  say(isWet ? words.wet : words.dry)

export const cornerName = ({ cornerNumber, cornerName: name }: CornerNote) =>
  name ? `T${cornerNumber} ${name}` : `T${cornerNumber}`

export const cornerLabel = (number: number, { say }: Formatter) =>
  number === lastCorner ? say(texts.lastCorner) : `T${number}`

/** What follows a colon begins small, but not a German noun or a name such as "T5". */
const afterColon = (text: string, { tag }: Formatter) =>
  tag !== 'de' && /^\p{Lu}\p{Ll}/u.test(text) ? text.charAt(0).toLowerCase() + text.slice(1) : text

/** The rider's note on a corner in one line. */
export function cornerText(note: CornerNote | undefined, number: number, formatter: Formatter) {
  const { say } = formatter
  if (!note) return `**${capitalized(cornerLabel(number, formatter))}**: ${say(texts.noNote)}`
  const told = (text: Texts, words: string | null | undefined) =>
    words && say(text, { text: afterColon(words, formatter) })
  const fields = [
    told(texts.braking, note.brakeMarker),
    told(texts.entry, note.cornerEntry),
    told(texts.apex, note.apex),
    told(texts.exit, note.cornerExit),
  ].flatMap((part) => part || [])
  const corner = `**${plainly(cornerName(note))}**`
  const words = plainly(note.notes ?? '')
  // "T3, braking: second board. Apex: late."
  const [first = '', ...others] = words ? [words, ...fields] : fields
  const rest = others.map((part) => asSentence(capitalized(part)))
  return [`${corner}${words ? ':' : ','} ${asSentence(first)}`, ...rest].join(' ')
}
