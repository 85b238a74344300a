/**
 * What a question surely asks for, and by what an answer tells it: "which bike is it on?" isn't answered by "yes, it is
 * entered for today", nor "up or down?" by a lap time.
 */

import type { AiCoachCategory } from '@/contract/aiCoach'
import { plain } from '../lib/plainText'
import { anyOf } from './questions/askingHow'
import { spellLaps } from './questions/lapFigures'
import { type Topic, topicsIn, weekdayNames } from './questions/topics'

type Told = {
  /** The first line of each answer. */
  heads: string
  text: string
  isFollowUp: boolean
  /** What the rider's motorcycles and tires are called. */
  names: { motorcycles: string[]; tires: string[] }
}

type Kind = {
  /** Only words that can ask for nothing else, a line for each language. */
  asks: RegExp
  /** The pages where they do; "up or down?" may ask for progress on others. */
  on?: AiCoachCategory[]
  tells: RegExp | ((told: Told) => boolean)
}

const says = (text: string, names: string[]) => {
  const said = plain(text)
  return names.some((name) => said.includes(plain(name)))
}

const higher = 'up|down|higher|lower|hoch|rauf|runter|hoher|tiefer|gore|dol|wyzej|nizej'
const harder = 'harder|stiffer|firmer|softer|harter|straffer|weicher|twardziej|miekcej'
const raising = 'subo|bajo|subir|bajar|subirl[ao]|bajarl[ao]|arriba|abajo'
const ofWay = [
  `(${higher}) (or|oder|czy|czy w) (${higher})`,
  `(${harder}) (or|oder|czy) (${harder})`,
]

/** "How many laps until it needs oil?" may be told in kilometres. */
const counting = (ways: string) =>
  new RegExp(
    `\\b(${ways})\\b(?!.* (til|till|until|before|left|zostal\\w*|bis|vor|zum|do|przed|hasta|antes|para)\\b)`,
  )

const fork = anyOf(['forks?|(vorder)?gabel|widel\\w+|horquilla'])
const shock = anyOf(['shock|(zentral)?federbein|amortyzator\\w*|amortiguador|monoshock'])
function isOnlyOf(end: 'front' | 'rear', heads: string) {
  const told = topicsIn(heads)
  return told.has(end) && !told.has(end === 'front' ? 'rear' : 'front')
}

const ofTime =
  '(time|seconds?|tenths?|corners?|turns?|traffic|mistakes?|slides?|zeit|sekunden?|zehntel|kurven?|verkehr|fehler|t\\d+)\\b'

const kinds = {
  money: {
    asks: anyOf([
      // a mistake costs time
      `what (did|does|do|will|has) (?!.*${ofTime})(\\w+ ){1,8}cost|(?<!\\b(regen|nass\\w*|trocken\\w*)\\b.*)(was|wos) (kost\\w+|(hat|haben) (?=.* gekostet))(?!.*${ofTime})`,
      'how much (?!time)(\\w+ ){0,8}(costs?|pay|paid|spend|spent)|how expensive|how many (euros?|quid|bucks)',
      'wie ?viel (?!zeit)(\\w+ ){0,8}(kostet|gekostet|bezahlt|gezahlt|ausgegeben)|wie teuer|wie ?viele? euro',
      'ile (?!czasu)(\\w+ ){0,8}(kosztuj\\w+|kosztowal\\w*|zaplacil\\w*|wydal\\w*)|ile (euro|zlotych)',
      'cuanto (?!tiempo)(\\w+ ){0,6}(cuestan?|costo|costaron|costado|pague|pagado|gaste|gastado)|cuantos euros',
    ]),
    tells: /\d\s?[A-Z]{3}\b|[€£$]/,
  },
  clicks: {
    asks: anyOf(['(how many|wie ?viele?|ile|cuantos) (cli|kli)(c|k|ck)(s|ow|i)?']),
    // the whole sheet may be what is asked for, but not of the setting that was just told
    tells: ({ heads, text, isFollowUp }) => clicksTold.test(isFollowUp ? heads : text),
  },
  temperature: {
    asks: anyOf([
      'what (\\w+ )?temp(erature)?|how many degrees|how (hot|warm|cold) was (it|the (track|air|asphalt|tarmac))',
      'wie ?viele? grad|welche (\\w+ )?temperatur|wie (heiss|warm|kalt) war (es|der asphalt|die (luft|strecke))',
      'ile (bylo )?stopni|jaka (\\w+ )?temperatura',
      'cuantos grados|que temperatura',
    ]),
    tells: /°/,
  },
  pressure: {
    asks: anyOf([
      '(what|which) (\\w+ )?pressures?|how (much|many) (psi|bar|air|pressure)',
      'welche[rn]? (luft|reifen)?druck|wie ?viel (bar|psi|luft(?! habe? ich)|druck|luftdruck)',
      'jaki\\w* cisnieni\\w*|ile (barow|bara?|psi|powietrza|cisnienia)',
      'que presion(es)?|cuant[oa]s? (presion|aire|bar|bares|psi)',
    ]),
    tells: /\d (bar|psi)\b/,
  },
  speed: {
    asks: anyOf([
      'top speed|how many (kmh|km h|mph|kph)',
      'hochstgeschwindigkeit|topspeed|wie ?viele? (kmh|km h|sachen)',
      'ile (kmh|km h)|predkosc maksymaln\\w*|maksymaln\\w* predkosc',
      'velocidad (punta|maxima)|cuantos (kmh|km h)',
    ]),
    tells: /km\/h|mph/,
  },
  distance: {
    asks: anyOf([
      'how many (kms?|kilomet\\w+|miles)(?! (an )?h)',
      'wie ?viele? (km|kilometer)(?! h)',
      'ile (km|kilometrow)(?! h)',
      'cuantos (kms?|kilometros)(?! h)',
      'at (what|which) (mileage|km|odometer)|bei (welche\\w*|wie ?viel\\w*) (km|kilometer\\w*|tacho\\w*)',
      'przy (jakim|ilu) (przebiegu|km|kilometrach)|(a|con) (que|cuantos) (kilometraje|km|kilometros)',
    ]),
    tells: /\d (km|mi)\b/,
  },
  laps: {
    asks: counting('how many laps|wie ?viele? runden|ile (okrazen|kolek)|cuantas vueltas'),
    // the Spanish word is that for the turns of a screw, too
    on: ['motorcycle', 'tire', 'track', 'event', 'session', 'progress'],
    tells: /\d+ (\p{L}+ )?(laps?|runden?|okrąże|vueltas?)|(lap|runde|okrążeni\p{L}+|vuelta) \d/iu,
  },
  days: {
    asks: counting('how many days|wie ?viele? tage|ile dni|cuantos dias'),
    // "Thursday and Friday" counts them, and a date how long ago it was
    tells: ({ heads }) => tellsDays(heads),
  },
  motorcycle: {
    asks: anyOf([
      '(which|what) (motor)?(bike|cycle)',
      'welche[mnrs]? (motorrad|bike|maschine|moped)',
      '(jaki|ktor)\\w+ (motocykl|motocyklu|motocyklem|motorze|motorem|maszynie)',
      '(que|cual) moto',
    ]),
    tells: ({ heads, names }) => says(heads, names.motorcycles),
  },
  tire: {
    asks: anyOf([
      '(which|what) (tires?|tyres?|rubber)',
      'welche[mnrs]? (reifen|gummis?)',
      '(jaki|ktor)\\w+ (opon\\w*|gum\\w*)',
      '(que|cuales?) (neumaticos?|gomas?)',
    ]),
    tells: ({ heads, names }) => says(heads, names.tires),
  },
  way: {
    asks: anyOf([
      ...ofWay,
      `(${raising}) o (${raising})`,
      'mas (dur|bland)[oa] o mas (dur|bland)[oa]',
    ]),
    on: ['setup', 'tire'],
    // the way may stand in what to do next
    tells: ({ text }) => wayTold.test(plain(text)),
  },
  date: {
    asks: anyOf([
      '^(and |so )?(from )?when (did|was|were|is|are|do|will|have) |(what|which) (date|day)',
      '^(und )?(von )?wann|an welchem tag',
      '^(a |i )?(z |od )?kiedy|(ktorego|jakiego) dnia',
      '^(y )?(de )?cuando|que (dia|fecha)',
    ]),
    tells: ({ heads }) => dateTold.test(heads) || tellsDays(heads),
  },
  lap: {
    asks: anyOf([
      'which lap(?! time)',
      'welche[rn]? runde',
      'ktor\\w+ (okrazeni\\w+|kolk\\w+)',
      '(que|cual) vuelta',
    ]),
    tells: ({ heads }) => lapNumber.test(heads) || lapTime.test(heads),
  },
  gap: {
    asks: anyOf([
      'how much (quicker|faster|slower)|how many (seconds|tenths)',
      'wie ?viel (schneller|langsamer)|wie ?viele? (sekunden|zehntel)',
      'o ile (szybciej|wolniej|szybsz\\w*|wolniejsz\\w*)|ile (sekund|dziesiatych)',
      'cuanto mas (rapid|lent)[oa]|cuant[oa]s (segundos|decimas)',
    ]),
    // "2:06.981 is your best" says that there is none
    tells: ({ heads, text }) => /\d (s\b|%)/.test(text) || lapTime.test(heads),
  },
  // "and the fork?" isn't answered by the rear
  fork: { asks: fork, tells: ({ heads }) => fork.test(plain(heads)) || !isOnlyOf('rear', heads) },
  shock: {
    asks: shock,
    tells: ({ heads }) => shock.test(plain(heads)) || !isOnlyOf('front', heads),
  },
} satisfies Record<string, Kind>

const wayTold = anyOf([
  `${higher}|${harder}|${raising}`,
  'correct|skoryguj|korygowac|korrigier\\w*|corrige|rais\\w+|drop|open|close|leave|keep|add|more (air|pressure)|less (air|pressure)',
  'erhoh\\w+|senk\\w+|offne|schliess\\w*|lass|mehr (luft|druck)|weniger (luft|druck)',
  'podnie\\w+|obniz\\w*|zwieksz\\w*|zmniejsz\\w*|otworz|zamknij|zostaw',
  'sube|baja|aumenta|reduce|abre|cierra|deja|mas (blando|duro)',
])

const lapTime = /\d:\d\d[.,]\d{3}/
const lapNumber = /(lap|runde|okrążeni\p{L}+|vuelta)\P{N}{0,20} \d|\bla \d+ de \d/iu
const clicksTold = /clic|kli[ck]|: \d/i
const days: Topic[] = [...weekdayNames, 'today', 'tomorrow', 'yesterday']
const daysTold = /\b20\d\d\b|\d (\p{L}+ )?\p{L}*(days?|tage?n?|dni|dzień|días?)(?!\p{L})/iu
const tellsDays = (heads: string) =>
  daysTold.test(heads) || days.some((day) => topicsIn(heads).has(day))
/** An hour, or after how many kilometres. */
const dateTold = /\d\d?\.\d\d?\.|\d\d?:\d\d|\d (km|mi)\b/

export type KindAsked = keyof typeof kinds

const all = Object.entries<Kind>(kinds) as [KindAsked, Kind][] // `Object.entries` returns string keys

/** "What did lap 8 cost me?" asks for its time. */
const ofOneLap = /xlapnumber/

export const kindsAsked = (text: string, page: AiCoachCategory) =>
  all
    .filter(([, { asks, on }]) => asks.test(plain(text)) && (!on || on.includes(page)))
    .map(([kind]) => kind)
    .filter((kind) => kind !== 'money' || !ofOneLap.test(spellLaps(text)))

export function tellsKind(kind: KindAsked, told: Told) {
  const { tells }: Kind = kinds[kind]
  return tells instanceof RegExp ? tells.test(told.heads) : tells(told)
}

export const isEnd = (kind: KindAsked) => kind === 'fork' || kind === 'shock'
