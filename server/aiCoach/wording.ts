import type { CornerNote } from '@/contract/tracks'
import type { Answer } from './answer'
import type { RiderRecords } from './riderRecords'
import type { Ride, TimedRide } from './rides'
import { plainly, type Speech, type Texts } from './speech'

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

export type Answering = (
  records: RiderRecords,
  speech: Speech,
  asked: Asked,
) => Answer | Promise<Answer>

/** Words that many answers share. */
export const words = {
  air: ['Air', 'Powietrze', 'Luft', 'Aire'],
  best: ['Best lap', 'Najlepsze okrążenie', 'Beste Runde', 'Mejor vuelta'],
  day: ['Day', 'Dzień', 'Tag', 'Día'],
  dry: ['dry', 'sucho', 'trocken', 'seco'],
  gap: ['Gap', 'Strata', 'Rückstand', 'Diferencia'],
  laps: ['Laps', 'Okrążenia', 'Runden', 'Vueltas'],
  sessions: ['Sessions', 'Sesje', 'Sessions', 'Sesiones'],
  setup: ['Setup', 'Ustawienie', 'Setup', 'Configuración'],
  track: ['Track', 'Tor', 'Strecke', 'Circuito'],
  wet: ['wet', 'mokro', 'nass', 'mojado'],
  behind: ['Off your best', 'Do Twojej najlepszej', 'Zu deiner Bestzeit', 'Sobre tu mejor'],
} satisfies Record<string, Texts>

const texts = {
  bestRide: [
    'Best lap: {ride}',
    'Najlepsze okrążenie: {ride}',
    'Beste Runde: {ride}',
    'Mejor vuelta: {ride}',
  ],
  braking: ['braking {text}', 'hamowanie {text}', 'Bremspunkt {text}', 'frenada {text}'],
  entry: ['entry {text}', 'wejście {text}', 'Einlenken {text}', 'entrada {text}'],
  apex: ['apex {text}', 'apex {text}', 'Scheitel {text}', 'vértice {text}'],
  exit: ['exit {text}', 'wyjście {text}', 'Ausgang {text}', 'salida {text}'],
  noNote: [
    'you have no note on this corner yet',
    'nie masz jeszcze notatki o tym zakręcie',
    'zu dieser Kurve hast du noch keine Notiz',
    'aún no tienes notas de esta curva',
  ],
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

export const bestText = (ride: TimedRide | undefined, speech: Speech) =>
  ride && speech.say(texts.bestRide, { ride: rideText(ride, speech) })

export const weatherWord = ({ isWet }: Pick<Ride, 'isWet'>, { say }: Speech) =>
  say(isWet ? words.wet : words.dry)

export const cornerName = ({ cornerNumber, cornerName: name }: CornerNote) =>
  name ? `T${cornerNumber} ${name}` : `T${cornerNumber}`

/** What the rider noted about a corner, in one line. */
export function cornerText(note: CornerNote | undefined, number: number, { say }: Speech) {
  if (!note) return `**T${number}**: ${say(texts.noNote)}`
  const parts = [
    plainly(note.notes ?? ''),
    note.brakeMarker && say(texts.braking, { text: note.brakeMarker }),
    note.cornerEntry && say(texts.entry, { text: note.cornerEntry }),
    note.apex && say(texts.apex, { text: note.apex }),
    note.cornerExit && say(texts.exit, { text: note.cornerExit }),
  ]
  return `**${plainly(cornerName(note))}**: ${parts.filter(Boolean).join('; ')}`
}
