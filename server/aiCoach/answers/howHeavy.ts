/** How often and with how much weight to do an exercise: no weight is recorded, so the last repetitions tell. */

import type { Texts } from '../../lib/language'
import { exerciseIn } from '../../raceReady/translatePlan'
import { anyOf } from '../questions/askingHow'
import type { Answering } from './answerParts'
import { exerciseFact } from './suitedExercises'
import { leftOutIn, trainingLimits } from './trainingLimits'

/**
 * Recognises two training questions, how heavy and how often, and answers them. Each question has
 * a text test and an answer of its own, and both answers ask `leftOutIn` first, so that whatever
 * it finds in the text leads to `trainingLimits` instead of advice. Otherwise the weight is told
 * by feel, the same for any exercise, while the count comes from the fact about the exercise
 * named.
 */
const byFeel: Texts = {
  en: 'Take as much weight as lets you do every repetition cleanly, with two more still possible at the end. When all sets feel like that twice in a row, add two and a half kilos.',
  pl: 'Weź taki ciężar, przy którym każde powtórzenie jest czyste, a na końcu dałoby się zrobić jeszcze dwa. Gdy wszystkie serie tak wyjdą dwa razy z rzędu, dołóż dwa i pół kilo.',
  de: 'Nimm so viel Gewicht, dass jede Wiederholung sauber ist und am Ende noch zwei gingen. Ist das zweimal hintereinander bei allen Sätzen so, leg zweieinhalb Kilo drauf.',
  es: 'Usa un peso con el que todas las repeticiones salgan limpias y al final pudieras hacer dos más. Cuando todas las series salgan así dos veces seguidas, añade dos kilos y medio.',
}

/**
 * Spelled in lower case and without accents, "ciezar" for "ciężar", so a new alternative has to be
 * written the same way.
 */
const heavy = anyOf([
  '(?:how heavy|how much weight|(?:what|which) weights?|how many (?:kg|kilos?)) (?:should|can|must|shall) i (?:\\w+ ){0,3}(?:lift|squat|deadlift|press|train|use|take|put|go)',
  '(?:wie schwer|(?:mit )?wie ?viel (?:gewicht|kilo|kg)|(?:mit )?welche[ms]? gewicht) (?:soll|sollte|muss|kann) (?:ich|i)',
  '(?:z )?(?:jaki(?:m|e|ego)? (?:\\w+ )?(?:ciezar\\w*|obciazeni\\w*)|ile (?:kg|kilo\\w*)) (?:\\w+ ){0,4}(?:podnosic|brac|wziac|cwiczyc|dzwigac|zakladac|zalozyc)',
  '(?:con )?(?:cuanto peso|que peso|cuantos (?:kg|kilos)) (?:\\w+ ){0,5}(?:levantar|hago|hacer|pongo|poner|cargar|uso|usar)',
])

/** "How heavy should I lift?" */
export const asksHowHeavy = (text: string) => heavy.test(text)

export const howHeavy: Answering = (records, formatter, asked) =>
  leftOutIn(records, asked.text)
    ? trainingLimits(records, formatter, asked)
    : { head: formatter.say(byFeel) }

/**
 * At least one word must stand between "how many" and "should": "how many squats should i" fits,
 * "how many should i" doesn't. "How many kilos should i" fits here and in `heavy`, and only the
 * exercise that `asksHowMany` also demands narrows it.
 */
const many = anyOf([
  'how many (?:\\w+ ){1,4}(?:should|do|must|shall) i',
  'wie ?viele (?:\\w+ ){1,4}(?:soll|sollte|muss|mache?) (?:ich|i)',
  'ile (?:\\w+ ){0,4}(?:powin\\w+|mam (?:z|r)\\w+)|ile (?:\\w+ ){0,2}(?:z?robic)',
  'cuant[oa]s (?:\\w+ ){1,4}(?:debo|deberia|tengo que|hago)',
])

/** "How many push-ups should I do?" */
export const asksHowMany = (text: string) => many.test(text) && !!exerciseIn(text)

export const howMany: Answering = (records, formatter, asked) => {
  const exercise = exerciseIn(asked.text)
  // The exercise is looked up again because the test hands on only a yes or no. The `**` marks are
  // taken out of the fact, as it becomes the head here.
  return !exercise || leftOutIn(records, asked.text)
    ? trainingLimits(records, formatter, asked)
    : { head: exerciseFact(records, formatter, exercise).text.replaceAll('**', '') }
}
