/*
 * Defines the shape in which questions reach the coach's answers, and puts rides, weather and
 * corner notes into short phrases. An Answering function receives the rider's records, a Speech
 * and the question, and gives back an Answer. The Speech carries the language and the formatting,
 * so the helpers here take it as an argument and keep no state. Words used by many answers are
 * exported, while phrases needed only by these helpers stay private.
 */
import type { AiCoachCategory } from '@/contract/aiCoach'
import type { CornerNote } from '@/contract/tracks'
import type { Texts } from '../lib/language'
import type { Answer } from './answer'
import type { RiderRecords } from './riderRecords'
import type { Ride, TimedRide } from './rides'
import { plainly, type Speech } from './speech'

/** A question as the answers take it. */
export type Asked = {
  /** The record asked about. */
  id: string
  /** Corners that the rider chose to work on, in his order. */
  corners: number[]
  /** In the rider's own words, or those of a prepared question. */
  text: string
  /** The event from which he asks. */
  eventId?: string
}

/**
 * Since this extends Asked, it can be handed to an Answering function as it is, though the
 * function's type shows it neither category nor template.
 */
export type CoachQuestion = Asked & {
  category: AiCoachCategory
  /** The name of a prepared question, or "custom". */
  template: string
}

/**
 * The result may come at once or as a promise, so callers have to await it in either case.
 */
export type Answering = (
  records: RiderRecords,
  speech: Speech,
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
  setup: { en: 'Setup', pl: 'Ustawienie', de: 'Setup', es: 'Configuración' },
  track: { en: 'Track', pl: 'Tor', de: 'Strecke', es: 'Circuito' },
  wet: { en: 'wet', pl: 'mokro', de: 'nass', es: 'mojado' },
  tooFew: {
    en: 'Not enough rides yet',
    pl: 'Jeszcze za mało jazd',
    de: 'Noch zu wenige Fahrten',
    es: 'Aún faltan rodadas',
  },
  behind: {
    en: 'Off your best',
    pl: 'Do Twojej najlepszej',
    de: 'Zu deiner Bestzeit',
    es: 'Sobre tu mejor',
  },
} satisfies Record<string, Texts>

/**
 * {ride} and {text} are filled with finished text, so only the label around them is translated. A
 * rider's note stays in the language he wrote it in.
 */
const texts = {
  bestRide: {
    en: 'Best lap: {ride}',
    pl: 'Najlepsze okrążenie: {ride}',
    de: 'Beste Runde: {ride}',
    es: 'Mejor vuelta: {ride}',
  },
  braking: {
    en: 'braking {text}',
    pl: 'hamowanie {text}',
    de: 'Bremspunkt {text}',
    es: 'frenada {text}',
  },
  entry: { en: 'entry {text}', pl: 'wejście {text}', de: 'Einlenken {text}', es: 'entrada {text}' },
  apex: { en: 'apex {text}', pl: 'apex {text}', de: 'Scheitel {text}', es: 'vértice {text}' },
  exit: { en: 'exit {text}', pl: 'wyjście {text}', de: 'Ausgang {text}', es: 'salida {text}' },
  noNote: {
    en: 'you have no note on this corner yet',
    pl: 'nie masz jeszcze notatki o tym zakręcie',
    de: 'zu dieser Kurve hast du noch keine Notiz',
    es: 'aún no tienes notas de esta curva',
  },
} satisfies Record<string, Texts>

/** One ride in figures and names, which need no translation. */
export const rideText = (
  { bestLapTime, day, airTemperature, setup }: TimedRide,
  { lap, day: dayText, temperature }: Speech,
) =>
  [
    lap(bestLapTime),
    dayText(day),
    airTemperature === null ? '' : temperature(airTemperature),
    setup?.name ?? '',
  ]
    .filter(Boolean)
    .join(' · ')

/**
 * Without a ride this gives undefined instead of a phrase, so callers have to handle a missing
 * best lap.
 */
export const bestText = (ride: TimedRide | undefined, speech: Speech) =>
  ride && speech.say(texts.bestRide, { ride: rideText(ride, speech) })

/**
 * Anything falsy in isWet counts as dry, so there is no third word for unknown weather.
 */
export const weatherWord = ({ isWet }: Pick<Ride, 'isWet'>, { say }: Pick<Speech, 'say'>) =>
  say(isWet ? words.wet : words.dry)

/**
 * Corner 3 named "Hairpin" becomes "T3 Hairpin"; with a null or empty name it is just "T3".
 */
export const cornerName = ({ cornerNumber, cornerName: name }: CornerNote) =>
  name ? `T${cornerNumber} ${name}` : `T${cornerNumber}`

/** What the rider noted about a corner, in one line. */
export function cornerText(note: CornerNote | undefined, number: number, { say }: Speech) {
  // The number argument serves only this case; otherwise the heading takes its number from the
  // note. A note that exists but has empty fields doesn't get this phrase.
  if (!note) return `**T${number}**: ${say(texts.noNote)}`
  // A missing field leaves a falsy value in the list, which the filter below removes, so no stray
  // separators appear. The order follows the way through the corner, after the general note.
  const parts = [
    plainly(note.notes ?? ''),
    note.brakeMarker && say(texts.braking, { text: note.brakeMarker }),
    note.cornerEntry && say(texts.entry, { text: note.cornerEntry }),
    note.apex && say(texts.apex, { text: note.apex }),
    note.cornerExit && say(texts.exit, { text: note.cornerExit }),
  ]
  // In English, corner 3 without a name, with only the brake marker "100 m" and the exit "wide"
  // noted, gives "**T3**: braking 100 m; exit wide".
  return `**${plainly(cornerName(note))}**: ${parts.filter(Boolean).join('; ')}`
}
