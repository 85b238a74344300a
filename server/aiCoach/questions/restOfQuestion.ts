/** Clauses that tell nothing by themselves, but change what the question beside them asks. */

import { anyOf } from './askingHow'

/**
 * Half of a question, so a match counts only together with whenAgain. The texts must come without
 * accents or apostrophes: "it's over" is expected as "it s over". The Polish group may repeat,
 * which lets "jak to sie skonczy" through.
 */
const onceOver = anyOf([
  '(when|once|after) (this|that|it)( one)?( s| is)? (over|done|finished)',
  'wenn (des|das|dies\\w*|der|die|es) (\\w+ )?(rum|vorbei|fertig) (is|ist|isch)',
  '(jak|gdy|kiedy) (to |ten |juz |sie )+(minie|skonczy)',
  'cuando (est[aeo] |es[aeo] )?(se )?(acabe|termine|pase)',
])
/**
 * The asking word has to come before "again" or "next", at whatever distance.
 */
const whenAgain = anyOf([
  'when\\b.*\\b(again|next)',
  'wann\\b.*\\b(wieder|nachste\\w*)',
  'kiedy\\b.*\\b(znow|znowu|nastepn\\w+|kolejn\\w+)',
  'cuando\\b.*\\b(otra vez|vuelvo|de nuevo|proxim\\w+|siguiente)',
])

/**
 * Holds both halves in one pattern, so it needs no second test. Where "after this" closes the
 * pattern, the $ keeps out longer phrases that merely begin that way.
 */
const afterThis = anyOf([
  // "after this, are we home for a bit or off again?"
  'after this( (one|event|weekend))? (are|am|is it|do) (i |we )?(\\w+ ){0,2}(home|off|away)',
  'nach (dem|der|diese[mr])( (hier|da|wochenende))? (\\w+ ){0,2}(sind|bin|geht s|gehts) (\\w+ ){0,3}(daheim|zuhause|zu hause|weg|weiter)',
  'po (tym|tej)( (wyjezdzie|weekendzie))? (\\w+ ){0,3}(w domu|w trase|znowu jedziemy)',
  'despues de est[aeo]( finde)? (\\w+ ){0,3}(en casa|a casa|fuera|de viaje)',
  '(next|what comes|what s|whats|when (do|am|are|will) (i|we)) (\\w+ ){0,5}after this( (one|event|track ?day|weekend|meeting))?$',
  '(nachste\\w*|was kommt|wann (fahr\\w*|bin) (ich|i|wir)) (\\w+ ){0,4}nach (diese[mr]|dem|der)( (hier|da|event|trackday|veranstaltung|wochenende))?$|nach (diese[mr]|dem|der) (hier|da|event|trackday|veranstaltung|wochenende) (\\w+ ){0,3}nachste\\w*',
  '(nastepn\\w+|kolejn\\w+|co (jest|bedzie|mam)) (\\w+ ){0,4}po (tym|tej)( (wyjezdzie|wydarzeniu|imprezie|track ?dayu?|weekendzie))?$',
  '(proxim\\w+|siguiente|que (sigue|viene|hay|toca)|cuando (ruedo|salgo|corro|vuelvo)) (\\w+ ){0,4}despues de est[aeo]( (evento|rodada|finde|track ?day))?$|despues de est[aeo] (\\w+ )?que (sigue|viene|hay|toca)',
])

/** "Once this is over, when do I ride again?", "what's my next track day after this one?" */
export const asksAgain = (text: string) => whenAgain.test(text)

/**
 * "Once this is over" alone asks nothing, hence the pairing with whenAgain.
 */
export const asksWhatFollows = (text: string) =>
  (onceOver.test(text) && whenAgain.test(text)) || afterThis.test(text)

/**
 * Works in either order, with a limited gap: "what s next in my calendar after today" has four
 * words between "what s" and "after today", and five are allowed.
 */
const fromToday = anyOf([
  '(next|what (comes|is|s)|whats|when (do|am|are|will) (i|we)) (\\w+ ){0,5}(after|from) today',
  'after today( s|s)? (\\w+ ){0,4}(next|what|when|whats)',
  '(nachste\\w*|wann|was (kommt|ist|steht)) (\\w+ ){0,5}(nach|ab) heute|nach (heute|dem heutigen) (\\w+ ){0,4}(nachste\\w*|wieder|was|wann|an)',
  '(nastepn\\w+|kolejn\\w+|kiedy|co (jest|bedzie|mam)) (\\w+ ){0,4}po (dzisiaj|dzis|dzisiejsz\\w+)',
  'po (dzisiaj|dzis|dzisiejsz\\w+) (\\w+ ){0,4}(co|kiedy|nastepn\\w+|kolejn\\w+)',
  '(proxim\\w+|siguiente|cuando|que (sigue|viene|hay|toca)) (\\w+ ){0,4}(despues|a partir) de (lo de )?(\\w+ de )?hoy',
  '(despues|luego) de (\\w+ ){0,5}hoy (\\w+ ){0,3}(que|q|cuando|cual|proxim\\w+)',
])

/** "What's next in my calendar after today?" */
export const asksFromToday = (text: string) => fromToday.test(text)

/**
 * Counts from the event at hand or from today; changesQuestion needs the first kind alone, so the
 * two stay apart.
 */
export const asksLaterEvent = (text: string) => asksWhatFollows(text) || asksFromToday(text)

/** "In weeks, please", but not "I haven't ridden in weeks" */
const inWeeks = /^(and |und |a |i |y )?(in (weeks|wochen)|w tygodniach|en semanas)\b/

/**
 * Takes a single clause in lower case, as the pattern is tied to the start and heeds case.
 */
export const wantsWeeks = (clause: string) => inWeeks.test(clause)

/**
 * The clause goes in front because the patterns span both: "once this is over" and "when do i ride
 * again" match only when joined.
 */
export const changesQuestion = (clause: string, question: string) =>
  wantsWeeks(clause) || asksWhatFollows(`${clause} ${question}`)
