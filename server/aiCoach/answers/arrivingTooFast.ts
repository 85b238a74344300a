/** "I always arrive at the last corner too fast, any tips?": the cure comes first, then the rider's own notes on that corner. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { type Answering, cornerText } from './answerParts'
import { numbered } from './cornerAnswers'
import { notesOfKind } from './cornerKinds'
import { trackTexts } from './trackTexts'

/**
 * Answers a rider who reaches a corner too fast. Two word patterns must both match a question: one
 * for the complaint, one for the wish for advice. The answer then opens and closes with fixed
 * advice, and only its middle depends on stored data: the rider's notes on the corners named in
 * the question, or else on the kind of corner its text describes. With no track, no access or no
 * matching note, the advice still goes out without them.
 */
const texts = {
  earlier: {
    en: 'Brake earlier, at a fixed marker, and have the hard braking done before you turn in; open the throttle only when you see the exit.',
    pl: 'Hamuj wcześniej, w stałym punkcie, i skończ mocne hamowanie, zanim skręcisz; gaz dopiero, gdy widzisz wyjście.',
    de: 'Brems früher, an einer festen Marke, und sei mit dem harten Bremsen fertig, bevor du einlenkst; ans Gas erst, wenn du den Ausgang siehst.',
    es: 'Frena antes, en una referencia fija, y termina la frenada fuerte antes de girar; abre gas solo cuando veas la salida.',
  },
  keepMarker: {
    en: 'Keep that marker for a whole session, and move it only when every lap fits.',
    pl: 'Zostań przy tym punkcie przez całą sesję i przesuń go dopiero, gdy każde okrążenie wychodzi.',
    de: 'Bleib eine ganze Session bei dieser Marke und verschieb sie erst, wenn jede Runde passt.',
    es: 'Mantén esa referencia toda la tanda y muévela solo cuando salgan bien todas las vueltas.',
  },
} satisfies Record<string, Texts>

/**
 * One alternative per language: English, German, Polish, Spanish. Words are lower case and without
 * accents, as in "wchodze", so new ones should be spelled that way too. The counted gaps let a few
 * words stand in between: in "i always arrive at the last corner too fast", "always" fills the
 * first gap and "at the last corner" uses up all four places of the second.
 */
const arriving = anyOf([
  'i (\\w+ ){0,4}(in|into|up to|at|arriv\\w+) (\\w+ ){0,4}too (hot|fast|quick|quickly)|i (\\w+ ){0,3}(overcook|overshoot|outbrake myself)',
  '(komm\\w*|bin|fahr\\w*) (\\w+ ){0,6}zu (schnell|flott) (\\w+ )?(an|rein|hin|dran|in (die|der) (\\w+ )?(kurve|ecke|schikane))|zu schnell (\\w+ ){0,4}(an|rein|hin)(komm\\w*|fahr\\w*)|verbrems\\w* (ich )?mich|(ich|mich) (\\w+ ){0,3}verbrems\\w*',
  '(wpadam|wchodze|wjezdzam|dojezdzam) (\\w+ ){0,5}(za|zbyt) szybko|(za|zbyt) szybko (\\w+ ){0,2}(wpadam|wchodze|wjezdzam|dojezdzam)',
  '(llego|entro) (\\w+ ){0,5}(pasad[oa]|colad[oa]|(demasiado|muy) (rapid[oa]|fuerte|deprisa))|me paso de frenada',
])
/**
 * Broad on purpose, since a lone "wie" or "jak" is enough here. It only means something together
 * with the pattern above, which keeps a plain statement about arriving too fast from counting as a
 * question.
 */
const forAdvice = anyOf([
  'tips?|advice|help|how (do|can|should|to)|what (do|should|can|could) i|any ideas?',
  'tipps?|rat|hilf\\w*|wie|was (\\w+ )?(mach|tun|kann|soll|hilft)\\w*|ideen?',
  'rad[ay]|wskazowk\\w*|porad\\w*|pomoz\\w*|pomoc|jak|co (\\w+ )?(robic|zrobic|zmienic|poradzic)',
  'consejos?|ayuda\\w*|trucos?|como (\\w+ )?(lo|la|hago|puedo|evito|corrijo|mejoro|arreglo)|que (\\w+ )?(hago|puedo|hacer)',
])

/** Whether a rider asks what to do about reaching a corner too fast. */
export const asksAboutArriving = (text: string) => arriving.test(text) && forAdvice.test(text)

/**
 * Notes are looked up by track, so a track has to be found first: the place in the scope comes
 * before the related one.
 */
export const arriveSlower: Answering = (records, formatter, { corners, text, scope }) => {
  const { say } = formatter
  // the page may be that of a tire or of the progress
  const trackId = scope?.place?.id ?? scope?.related.track
  // Without a track, or where the records don't let tracks be seen, the list stays empty and every
  // later step simply yields no facts.
  const all = trackId && records.sees('tracks') ? records.cornerNotes(trackId) : []
  // Brings the corners of the question into the form that the notes' cornerNumber is compared
  // with, which takes the track. Without one they stay as they are, which does no harm, as there
  // are no notes to filter then.
  const chosen = trackId ? corners.map(numbered(records, trackId)) : corners
  // Named corners win over the kind of corner: with 7 chosen and notes on 3, 7 and 7, both notes
  // on 7 are told. If the text gives no kind either, nothing is told, rather than the notes on
  // every corner.
  const notes = chosen.length
    ? all.filter(({ cornerNumber }) => chosen.includes(cornerNumber))
    : (notesOfKind(all, text)?.notes ?? [])
  // Each note becomes one fact. All ** marks are taken out of its text, so it reads as plain words
  // within the sentence around it.
  return {
    head: say(texts.earlier),
    facts: notes.map((note) =>
      say(trackTexts.ownNote, {
        note: cornerText(note, note.cornerNumber, formatter).replaceAll('**', ''),
      }),
    ),
    next: say(texts.keepMarker),
  }
}
