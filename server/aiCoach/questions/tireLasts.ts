/** "Reckon it'll do tomorrow as well?" asks whether a tire lasts, in words that say little by themselves. */

import { anyOf } from './askingHow'
import type { Topic } from './topics'

/**
 * Subjects to be pasted into the patterns of lasts. The outer parentheses keep the alternatives
 * together there. Only English and German need them, as the Polish and Spanish patterns go by the
 * verb alone.
 */
const one = {
  en: '(it|this|that|this one|that one|(the|my|this|that) (\\w+ )?(tire|tyre|front|rear))',
  de: '(er|der|da|den|des|dieser|(der|mein|dieser) \\w*(reifen|vordere|hintere))',
}
/**
 * Follows the subject in a statement ("it will still do") and in a question ("will it do"), so a
 * new verb here widens both.
 */
const holds =
  '(still )?(do|last|go|manage|hold|survive|cope|make it|see|be (ok|okay|fine|good|alright))'
/**
 * Standard and dialect verbs, tried both after the subject and before it.
 */
const germanHolds =
  '(halt|hoit|hebt|reicht|langt|tuts?|duats?|packts?|derpackts?|schaffts?|gehts?|taugt|uberlebt)'
/**
 * Weak evidence alone: a single "starczy" or "vale" is enough to match. That is why asksIfItLasts
 * also wants a word from ahead. The English contraction is matched as two words, "it ll do".
 */
const lasts = anyOf([
  `${one.en} (will|ll|would|should|could|can|might|s gonna|is gonna|is going to) ${holds}`,
  `(will|would|should|could|can|does|is) ${one.en} ${holds}`,
  `(get|getting) away with ${one.en}|(can|could|should) i (\\w+ )?(run|ride|use|keep) ${one.en}`,
  `${one.de} ${germanHolds}|${germanHolds} ${one.de}`,
  'wytrzyma|da rade|starczy|pociagnie|przetrwa|dojedzie|nada(je)? sie',
  'aguant\\w*|lleg(a|ara)|tira(ra)?|sirve|servira|vale|valdra|dura(ra)?|resist\\w*',
])
/**
 * What the tire is meant to last for: a day, another session, or the alternative of a new one. In
 * "will it do or do i need a new one", four words stand between "or" and "new", and only one may
 * follow "new" before the end.
 */
const ahead = anyOf([
  // "or do I need a new one?"
  'or (\\w+ ){0,6}new( \\w+)?$|oder (\\w+ ){0,6}neue?n?( \\w+)?$|czy (\\w+ ){0,4}now\\w+( \\w+)?$|o (\\w+ ){0,4}nuev\\w+( \\w+)?$',
  '(mon|tues|wednes|thurs|fri|satur|sun)day|tomorrow|(another|one more|the next|a few more|(the )?(two|three|both)( more)?) \\w+|weekend|afternoon|evening|tonight|again|rest of the day',
  '(mon|diens|donners|frei|sams|sonn)tag|mittwoch|morge?n|nochmal|noamal|noch (ein|an|n|en)\\w*|(zwei|zwoa|drei|beiden?) (tage?|turns?|sessions?)|wochenend\\w*|nachmittag|abend|nachsten?',
  'piat(ek|ku)|sobot[aeyu]|niedziel[aieu]|jutr[oa]|wiecz\\w+|jeszcze (jeden|jedna|raz)|(dwa|trzy|oba|dwie) (dni|sesje)|popoludni\\w*|nastepn\\w*|kolejn\\w*',
  'lunes|martes|miercoles|jueves|viernes|sabado|domingo|manana|otr[oa]|(dos|tres) (dias|tandas)|fin de semana|finde|tarde|noche|proxim[oa]',
])
/**
 * One of these topics is enough to turn the message down, even if it fits lasts and ahead, because
 * it then asks for an amount, a time, a place or another matter such as pressure or rain.
 */
const ofOthers: Topic[] = [
  ...(['count', 'howMuch', 'when', 'where', 'why', 'clock', 'fee', 'priced'] as const),
  ...(['wet', 'weather', 'pressure', 'oil', 'part', 'setup', 'bike', 'track', 'best'] as const),
]

/** Polish "czy" only opens a question. */
const asksWhich = (said: ReadonlySet<Topic>, text: string) =>
  said.has('which') && (!/\bczy\b/.test(text) || /\bktor\w+/.test(text))

/**
 * "Reckon it ll do tomorrow" passes: "it ll do" fits lasts and "tomorrow" fits ahead. Without the
 * second half, "it ll do" could be mere agreement.
 */
export const asksIfItLasts = (said: ReadonlySet<Topic>, text: string) =>
  lasts.test(text) &&
  (ahead.test(text) || said.has('tomorrow')) &&
  !asksWhich(said, text) &&
  !ofOthers.some((topic) => said.has(topic))

/**
 * Past forms only. The lookahead in the Spanish line drops a verb followed by its own subject, as
 * in "cuanto duro la sesion", where the session lasted and not the tire.
 */
const itsWholeLife = anyOf([
  'did (it|this|that|this one|that one|the \\w+|he|she)( \\w+)? (do|last|manage|make|get|cover|survive|see|live)',
  'hat(te)? (er|der|die|das|dieser?|sie|es|ihn|da)( \\w+){0,4} (gehalten|ghalten|gemacht|gmacht|geschafft|gschafft|uberlebt|durchgehalten|mitgemacht)',
  '(ile|jak dlugo)( \\w+){0,4} (wytrzymal|zrobil|przejechal|przezyl|przejezdzil|pociagnel)\\w*',
  'cuant[oa]s?( \\w+){0,4} (duro|aguanto|hizo|dio|llego a dar|alcanzo)(?! (el|la) \\w+)',
])
/**
 * A single one of these words vetoes asksWholeLife. "How many laps did it do today" fits the past
 * form, but "today" suggests a tire that is still in use.
 */
const stillAhead = anyOf([
  'still|tomorrow|today|can i|will|next|again|more|left|another',
  'noch|morgen|heute|kann|reicht|wieder|nochmal',
  'jeszcze|jutro|dzis\\w*|moge|znowu',
  'aun|todavia|manana|hoy|puedo|sirve|otra vez',
])

/** "How many laps did it do in the end?" looks back at a tire that nobody means to ride again. */
export const asksWholeLife = (text: string) => itsWholeLife.test(text) && !stillAhead.test(text)
