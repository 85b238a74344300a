/** Exercises on the motorcycle: the plan holds none, but the corners tell where to begin. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { Answering } from './answerParts'
import { cornerFacts } from './cornerAnswers'
import { practiceOnTrack } from './practiceOnTrack'
import { isAtHome, skillIn } from './ridingSkills'

const texts = {
  none: {
    en: 'No riding drill is recorded: your plan only holds exercises off the bike.',
    pl: 'Nie ma zapisanego ćwiczenia z jazdy: w planie są tylko ćwiczenia bez motocykla.',
    de: 'Es ist keine Fahrübung eingetragen: In deinem Plan stehen nur Übungen ohne Motorrad.',
    es: 'No hay anotado ningún ejercicio de pilotaje: tu plan solo tiene ejercicios fuera de la moto.',
  },
  suggested: {
    en: 'My suggestion: {advice}',
    pl: 'Moja propozycja: {advice}',
    de: 'Mein Vorschlag: {advice}',
    es: 'Mi propuesta: {advice}',
  },
} satisfies Record<string, Texts>

const ridingDrill = anyOf([
  'riding (?:drills?|exercises?|homework)|drills? (?:\\w+ ){0,3}(?:on (?:the )?(?:track|bike)|for (?:my )?riding)',
  '(?:what|which|whats) (?:\\w+ ){0,7}work(?:ing)? on (?:with |in |about )?my riding',
  'fahr(?:technik)?ubung(?:en)?|ubung(?:en)? (?:beim fahren|auf dem (?:motorrad|bike))',
  '(?:woran|an was) (?:\\w+ ){0,6}(?:fahrstil|fahrtechnik|fahrweise|fahrkonnen)',
  'cwicze(?:nie|nia|n) (?:z (?:\\w+ )?jazdy|na (?:torze|motocyklu))',
  'nad czym (?:\\w+ ){0,5}(?:w|przy) (?:\\w+ )?(?:jezdzie|technice)',
  '(?:ejercicios?|drills?) (?:\\w+ )?de (?:pilotaje|conduccion)',
  'en que (?:\\w+ ){0,5}trabaj\\w+ (?:\\w+ ){0,3}(?:pilotaje|conduccion)',
])

/** "What's the next riding drill I should practise?", but not one for braking, which the coach explains */
export const asksRidingDrill = (text: string) =>
  ridingDrill.test(text) && !skillIn(text) && !isAtHome(text)

export const ridingDrills: Answering = async (records, formatter, asked) => {
  const { say } = formatter
  const { event, session, track } = asked.scope?.related ?? {}
  // The track of the event wins over the track in the scope, which counts only when there is no
  // event or the event has no track.
  const trackId = (event && records.event(event).trackId) ?? track
  // A track alone is not enough for a suggestion: without an event or a session, advice stays
  // undefined, and the head says only that no riding drill is recorded.
  const isRidden = !!event || !!session
  const advice = isRidden ? await practiceOnTrack(records, formatter, asked) : undefined
  const suggestion = advice && say(texts.suggested, { advice: advice.head })
  // With no corner named, the empty list is passed on and only the first line is kept. It stays
  // undefined when no track is known or nothing is noted there.
  const [noted] = trackId ? cornerFacts(records, formatter, trackId, []).lines : []
  return {
    head: [say(texts.none), suggestion].filter(Boolean).join(' '),
    facts: [noted],
    next: advice?.next,
  }
}
