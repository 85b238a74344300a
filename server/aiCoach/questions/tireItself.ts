/** Questions about a tire that say all they ask, whatever the conversation was about before. */

import { tireLaps } from '../answers/answersByWords'
import { quickestWith } from '../answers/quickestWith'
import { asksFresher, fresherTires } from '../answers/fresherTires'
import { asksOfWarmers, tireWarmers } from '../answers/tireCare'
import { costOfThisTire } from '../answers/tireCosts'
import { asksKind, asksWhatKind, tireKind } from '../answers/tireKind'
import { asksMake, namesBrand, tireMake } from '../answers/tireMake'
import { asksBikeNow, asksMounted, tireMounted, tireOnWhichBike } from '../answers/tireMounted'
import { asksRainTires, rainTires } from '../answers/rainTires'
import { asksRim, placeOfTires, rimOfTire } from '../answers/tireNotRecorded'
import { asksPartner, tirePartners } from '../answers/tirePartners'
import { asksWornOut, wornTires } from '../answers/wornTires'
import { lapsUntilWorn } from '../answers/tireLife'
import { anyOf, asksWhereKept } from './askingHow'
import { namesOnly } from './namesOnly'
import { rateOfPrice } from './rates'
import type { Scope } from './scope'
import { type Special, special } from './special'
import type { Topic } from './topics'

/**
 * Built once because two paths return it: ofWornTires, which any page can ask, and the last line
 * of ofTireItself. Both therefore give the same kind and the same answer.
 */
const wornOut = special('tires_worn_out', wornTires)
/**
 * ofWornTires needs at least one of these topics in the message, since on an arbitrary page "worn
 * out" could be about something else. ofTireItself makes no such check before its own asksWornOut.
 */
const tires: Topic[] = ['tire', 'tires', 'frontTire', 'rearTire']

/** "How many tires have I worn out this year?" is asked on any page. */
export const ofWornTires = (scope: Pick<Scope, 'said'>, text: string) =>
  tires.some((topic) => scope.said.has(topic)) && asksWornOut(scope, text) ? wornOut : undefined

/**
 * Used in opposite directions: asksWhichDidBest needs a match, while isOfThis refuses one, because
 * "which tire" asks to pick among several. The words are spelled without accents, as in the other
 * patterns here, so the text has to arrive with its accents already folded.
 */
const whichTire = anyOf([
  '(which|what) (of (my|the) )?(\\w+ )?(tires?|tyres?|rears?|fronts?)',
  'welche[rnsm]? (\\w+ )?(\\w*reifen|hintere\\w*|vordere\\w*|pneu)',
  '(ktor|jak)\\w+ (\\w+ )?(opon\\w*|gum\\w*|tyln\\w*|przedni\\w*|tyle?|przod\\w*)',
  '(que|q|cual) (\\w+ )?(neumatico|goma|traser[oa]|delanter[oa]|cubierta)',
])
/**
 * Handed to namesOnly by both asksWhichDidBest and asksLapsSoFar, so a topic added for the best
 * lap also changes which lap counts are accepted.
 */
const ofBestLap: Topic[] = [
  ...(['best', 'record', 'lap', 'time', 'compare', 'done', 'rode', 'ride', 'use'] as const),
  ...(['tire', 'tires', 'frontTire', 'rearTire', 'front', 'rear'] as const),
]

/** "Which rear did my best lap?", but not "which rear pressure did I have on it?" */
const asksWhichDidBest = (said: ReadonlySet<Topic>, text: string) =>
  (said.has('record') || (said.has('best') && (said.has('lap') || said.has('time')))) &&
  whichTire.test(text) &&
  !said.has('track') &&
  namesOnly(said, ofBestLap)

/**
 * One to four words may stand between the verb and its ending: in "how many laps has this rear
 * got", "this rear" fills that gap.
 */
const soFar = anyOf([
  'how many (laps|km|miles) (has|have|are|s|is) (\\w+ ){1,4}(on it|got|done|had)',
  '(wie ?viele?|wia ?vui) (runden|km|kilometer) (hat|hot|hod) (\\w+ ){1,4}(drauf|runter|hinter sich)',
  'ile (okrazen|kolek|km|kilometrow) (ma|zrobil\\w*) (juz )?(ten|ta|on|ona)|ile (ma )?(juz )?(okrazen|kolek|km|kilometrow) ma',
  'cuant[oa]s (vueltas|km|kilometros) (lleva|tiene) (ya )?(est[ea]|el|la)',
])
/**
 * Any of these narrows the count to a period or to what remains. "How many laps has it done today"
 * fits soFar, but "today" keeps it from being answered with the total.
 */
const ofTime: Topic[] = ['today', 'yesterday', 'last', 'left', 'week', 'month', 'day', 'session']

/** "How many laps has this rear got?", but not "how many today?" */
const asksLapsSoFar = (said: ReadonlySet<Topic>, text: string) =>
  soFar.test(text) && !ofTime.some((topic) => said.has(topic)) && namesOnly(said, ofBestLap)

/**
 * Up to twelve words may separate the amount from "before" or "until", and English then wants one
 * to four more ahead of the closing word. In "how many laps has it got before it is done", "laps
 * has it got" fills the first gap and "it is" the second.
 */
const untilWorn = anyOf([
  'how (many|much|far) (\\w+ ){0,12}(before|until|till) (\\w+ ){1,4}(worn|done|dead|finished|gone|bald|shot|toast|knackered|scrap|through|kill\\w*|wear\\w*|finish)',
  '(wie ?viele?|wia ?vui|wie lange?) (\\w+ ){0,12}(bevor|bis|ehe) (\\w+ ){1,4}(fertig|hinuber|runter|durch|abgefahren|kaputt|tot|hin|platt|verschlissen)',
  '(ile|jak dlugo) (\\w+ ){0,12}(zanim|nim|az) (\\w+ ){0,3}(wykoncz\\w*|zuzyj\\w*|zajezdz\\w*|zjezdz\\w*|zedr\\w*|zetr\\w*|padnie|skonczy|dobij\\w*)',
  '(cuant[oa]s?) (\\w+ ){0,12}(antes de|hasta) (\\w+ ){0,4}(acab\\w*|gast\\w*|muer\\w*|fund\\w*|desgast\\w*|tirar\\w*)',
])

/** "How many laps has it got before it's done?" */
export const asksUntilWorn = (text: string) => untilWorn.test(text)

/**
 * Each form ends in $, so anything after the pronoun breaks the match: "how far did i go on it"
 * fits, "how far did i go on it yesterday" does not. The caller trims the text for the same
 * reason.
 */
const doneOnIt = anyOf([
  'how (much|far) (did i|have i|ve i) (\\w+ )?(do|done|ride|ridden|go|gone|went) (on|with) (it|this|that|him|her)( one)?$',
  '(wie|wia) ?(viel|vui|weit) (bin|hab|habe|hob) (ich|i) (\\w+ )?((mit|auf) (dem|ihm|diesem|den|eam)|damit|drauf) (\\w+ )?(ge?fahr\\w+|ge?macht|gmocht)$',
  'ile (ja |juz )?(na|z) (nim|niej|tym|tej) (juz )?(zrobil|przejechal|najezdzil|nakrecil|wykrecil)[ea]m$',
  'ile (juz )?(zrobil|przejechal|najezdzil|nakrecil|wykrecil)[ea]m (na|z) (nim|niej|tym|tej)$',
  'cuanto (he hecho|he rodado|hice|rode|anduve) (con|en|sobre) (el|ella|est[ea]|es[ea])$',
])

/**
 * In the first English form every word after the verb is optional, so the lookbehind makes sure
 * that the sentence really ends in "mine". "What did i pay for mine" passes, a bare "what did i
 * pay" does not.
 */
const paidForMine = anyOf([
  '(what|how much) (did|have|d) (i|mine) (\\w+ )?(pay|paid|cost|give|spend|spent)( me| for| on)?( mine)?$(?<=mine)|(what|how much) did mine (cost|set)( me)?( back)?$',
  '(was|wos|wie ?viel|wia ?vui) (hab|habe|hob) (ich|i) (\\w+ )?fur (meine[nr]?|mein) (\\w+ )?(be|ge)?zahlt$|(was|wie ?viel) hat (meiner|meins) (\\w+ )?gekostet$',
  'ile (ja )?(\\w+ )?(dal|zaplacil)[ea]m za (swoja|moja|swoj|moj)$|ile kosztowala (moja|mnie moja)$',
  'cuanto (pague|me costo|costo) (yo )?(por )?(el|la) mi[oa]$',
])

/** "Which tire is the cheapest per lap?" is about all of them. */
const isOfThis = (said: ReadonlySet<Topic>, text: string) =>
  !whichTire.test(text) && !ofMore.test(text) && !besideRate.some((topic) => said.has(topic))
/** "How much tread does a lap cost?" asks for no money. */
const ofMore = anyOf([
  'tires|tyres|tread|time|seconds',
  '(meine|alle|die) reifen|profil|zeit|sekunden',
  'opony|opon|bieznik\\w*|czasu|sekund',
  'neumaticos|gomas|dibujo|tiempo|segundos',
])
/**
 * With one of these topics the price per lap is about a ranking, a bike, an event or a comparison,
 * so isOfThis is false. Only the rate check is skipped then; the later checks still run.
 */
const besideRate: Topic[] = ['most', 'bike', 'event', 'compare']

/**
 * The first check that fits decides, and undefined means that none did, so the order of the lines
 * is part of the behaviour. It reads only the topics and the text of this one message. Some
 * answers are built here by a call because they need the text or a rate; the rest are handed over
 * as functions.
 */
export function ofTireItself(scope: Pick<Scope, 'said'>, text: string): Special | undefined {
  // Comes before the brand check, since whichTire lets a word stand between "which" and "rear".
  // With a brand in that place the question would otherwise be answered with the make.
  if (asksWhichDidBest(scope.said, text)) return special('quickest_with', quickestWith('tires'))
  if (namesBrand(text)) return special('tire_make', tireMake)
  if (asksKind(text) || asksWhatKind(text)) return special('tire_kind', tireKind(text))
  if (paidForMine.test(text.trim())) return special('tire_price', costOfThisTire())
  // A rate is looked for only when the question is about this one tire. "Which tire is the
  // cheapest per lap" matches whichTire, so rate stays undefined and the message moves on.
  const rate = isOfThis(scope.said, text) ? rateOfPrice(text) : undefined
  if (rate) return special('tire_price', costOfThisTire(rate))
  // Has to stay ahead of the laps so far: "how many laps has it got before it is done" also
  // contains "how many laps has it got", which soFar matches.
  if (asksUntilWorn(text)) return special('tire_life', lapsUntilWorn)
  if (asksLapsSoFar(scope.said, text) || doneOnIt.test(text.trim()))
    return special('tire_usage', tireLaps)
  if (asksRainTires(scope, text)) return special('tire_rain', rainTires)
  if (asksWhereKept(text)) return special('tire_place', placeOfTires)
  // Reaches the same answer as the brand check above, for messages that ask for the make without
  // naming one.
  if (asksMake(text)) return special('tire_make', tireMake)
  if (asksBikeNow(text)) return special('tire_mounted', tireOnWhichBike)
  if (asksMounted(text)) return special('tire_mounted', tireMounted)
  if (asksRim(text)) return special('tire_rim', rimOfTire)
  if (asksOfWarmers(scope, text)) return special('tire_warmers', tireWarmers)
  if (asksPartner(scope, text)) return special('tire_partner', tirePartners)
  if (asksFresher(scope, text)) return special('tire_fresher', fresherTires)
  return asksWornOut(scope, text) ? wornOut : undefined
}
