/** "Did I beat my best that day?", asked about an event that hasn't begun: rides of other days would be taken for those of that one. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import type { RiderRecords } from '../riderRecords'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import type { CoachQuestion } from './answerParts'
import { eventsToStart } from './eventFigures'
import { isForTeam } from './rides'
import { quickest } from './sessionFigures'

/**
 * Answers questions about riding on "that day" asked on the page of an event that hasn't started.
 * The wording is tested first, then the event is looked up among those still to start, and its
 * track among the rider's tracks. If any of these steps fails, the result is undefined, so the
 * caller can try another answer. Otherwise the head says that the day is still ahead, and a fact
 * names the last day ridden at that track with its best lap.
 */
const texts = {
  ahead: {
    en: '{track}, {day}: that day is still ahead, so nothing was ridden yet.',
    pl: '{track}, {day}: ten dzień jest dopiero przed Tobą, więc nie ma jeszcze żadnej jazdy.',
    de: '{track}, {day}: Dieser Tag kommt erst noch, gefahren ist also noch nichts.',
    es: '{track}, {day}: ese día aún está por llegar, así que todavía no hay nada rodado.',
  },
  last: {
    en: 'You last rode there on {day}, best lap {lap}',
    pl: 'Ostatnia jazda tam: {day}, najlepsze okrążenie {lap}',
    de: 'Zuletzt bist du dort am {day} gefahren, beste Runde {lap}',
    es: 'La última vez que rodaste allí fue el {day}, mejor vuelta {lap}',
  },
} satisfies Record<string, Texts>

/**
 * Matched against the result of plain(), so the words stand here without accents: "dia", not
 * "día". The lookahead keeps "the day of the race" from counting as a day pointed at.
 */
const thatDay = anyOf([
  '(that|on the|this) day(?! of)',
  '(an )?(dem|diesem|jenem) tag',
  '(tego|tamtego) dnia',
  '(ese|aquel|este) dia',
])
/**
 * Looks for the past tense together with the rider. Polish verbs carry the person in their ending,
 * so there "-lem" and "-lam" are enough, as in "jechalem".
 */
const ofRiding = anyOf([
  '(did|was|were|have|had) (i|my|the) .*|cost me|(i|my) (\\w+ )?(rode|crashed|learned|learnt|lost|had|was|were)',
  '(hab|habe|hatte|bin|war|waren) (ich|i|mein\\w*) .*|(hat|haben) mich|\\w+ (ich|i) (\\w+ ){0,6}(gefahren|gelernt|verloren|gesturzt|geandert)',
  '\\w{2,}l[ea]m|byl\\w*|kosztowal\\w* mnie',
  '(me costo|hice|fui|di|rode|tuve|monte|lleve|use|perdi|cambie|aprendi|mejore|bati|cai|recorri|fue|fueron|era|eran)',
])
/** Those are known before the day. */
const ofPlans = anyOf([
  'pay|paid|cost(?!.*\\btime)|spend|spent|book\\w*|plan\\w*|pack\\w*|buy|bought|enter\\w*|sign\\w*|note|noted|write|written|aims?|goals?',
  'zahl\\w*|bezahl\\w*|\\w*kost\\w*(?!.*\\bzeit)|ausgegeben|\\w*buch\\w*|\\w*plan\\w*|\\w*pack\\w*|kauf\\w*|gekauft|\\w*meldet|notier\\w*|geschrieben|ziele?|vorgenommen',
  'zaplac\\w*|koszt\\w*(?!.*\\bczasu)|wyda\\w*|zarezerw\\w*|\\w*plan\\w*|spakow\\w*|kup\\w*|zapis\\w*|zanotow\\w*|cel\\w*',
  'pag(o|ue|ar|ado)|cost(o|aron|aba)(?!.*\\btiempo)|gast(o|e|ar|ado)|reserv\\w+|plane\\w+|prepar\\w+|compr\\w+|inscrib\\w+|apunt\\w+|anot(e|ar|ado)|objetivos?',
])
/** "Have I got anything else on that day?" asks for the calendar. */
const ofCalendar = anyOf([
  '(have|had) i (\\w+ )?(got )?(anything|something) else',
  '(hab|habe) (ich|i) (\\w+ ){0,5}(sonst|noch) (noch )?(et)?was( \\w+){0,4}(?<!gefahren|gelernt|verloren|gesturzt|geandert)$',
])

export function dayStillAhead(
  records: RiderRecords,
  { say, day, lap }: Formatter,
  { category, id, text }: CoachQuestion,
): Answer | undefined {
  const said = plain(text)
  if (category !== 'event' || !thatDay.test(said) || !ofRiding.test(said)) return undefined
  if (ofPlans.test(said) || ofCalendar.test(said)) return undefined
  // An id that isn't among the events to start leaves event undefined, and track with it; the
  // check below ends both cases.
  const event = eventsToStart(records).find((one) => one.id === id)
  const track = event && records.tracks().find((one) => one.id === event.trackId)
  if (!event?.startDate || !track) return undefined
  // there[0] is taken for the latest ride, so this relies on rides() listing the newest first.
  // Without any ride there, the list for quickest is empty and the fact is left out.
  const there = records.rides().filter((ride) => ride.trackId === track.id && !isForTeam(ride))
  const last = quickest(there.filter((ride) => ride.day === there[0]?.day))
  return {
    head: say(texts.ahead, { track: track.name, day: day(event.startDate) }),
    facts: [!!last && say(texts.last, { day: day(last.day), lap: lap(last.bestLapTime) })],
  }
}
