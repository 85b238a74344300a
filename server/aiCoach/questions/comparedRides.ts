/** The rides of a day that a question compares: "was I quicker in the qualifying than this morning?" */

import type { Session } from '@/contract/sessions'
import { lastOfDay, ordinalsIn, sessionOrderIn } from './sessionOrder'
import { nuancesIn, partsOf, topicsIn } from './topics'

/** How a question names a ride. */
export type NamedRide = {
  /** Its number in the day, or `lastOfDay`. */
  order?: number
  type?: Session['type']
  half?: 'morning' | 'afternoon'
  /** Next to the session that the question is asked about. */
  step?: 'before' | 'after'
  isThis?: true
  /** All others of its day. */
  isOthers?: true
}

/** The ride that may be the quicker one, and the other; one of them may be left to the page. */
export type ComparedRides = {
  now?: NamedRide
  before?: NamedRide
  /** "The race or the qualifying?" */
  isEither?: true
}

export const or = /\b(?:or|oder|czy|o)\b/

/** "July against June" */
export const against =
  /\b(?:against|versus|vs|gegen|gegenuber|kontra|contra|przeciw|wobec|frente al?)\b/

const comparative = String.raw`\b(?:schneller|langsamer|besser|schlechter|gleichmassiger|konstanter|verbessert|szybci?ej|szybsz\w+|wolniej\w*|lepi?ej|lepsz\w+|gorz?ej|gorsz\w+|rowniej\w*|mas|menos|mejor|peor|mejore)\b`
const losing = String.raw`\b(?:gap|difference|abstand|unterschied|differenz|roznic\w*|diferencia|los[et]|strac\w+|strat\w+|zyska\w+|perdi\w*|gane)\b`
/** "Wie" and "que" compare only after such a word. */
const gaining = String.raw`\b(?:improv\w*|gain\w*|quicker|faster|verbesser\w*|schneller|popraw\w*|szybci?ej|szybsz\w+|mejor\w*|rapid\w*)(?:\s\w+){0,4}\s`
const than = new RegExp(
  String.raw`(?<=${gaining})(?:since|seit|od|desde)\b(?=.*\b(?:session|turn|sesji|tanda|run|stint)\b)|\bseit\b(?=.*\b(?:session|turn|stint)\b.*\bverbesser)|${against.source}|\b(?:than|compared (?:to|with|wi)|in comparison (?:to|with)|relative to|im vergleich (?:zur?|zum|mit)|gain\w* on|up on|als|verglichen mit|auf (?:den|die|das)|niz|wzgledem|w stosunku do|na tle|respecto (?:al?|del?)|comparad[oa]s? con|en comparacion con)\b|(?<=${gaining})(?:over|from|zum|zur|do)\b|(?<=\bimprov\w* )(?:up)?on\b|\bzu[mr]\b(?=.*\bverbesser)|(?<=${comparative}(?:\s\w+){0,6}\s)(?:wie|od|que|q)\b|(?<=${losing}(?:\s\w+){0,3}\s)(?:to|zu[mr]|do|con)\b|(?<=\bcompar\w*(?:\s\w+){0,3}\s)(?:with|to|con)\b|(?<=\bvergleich\w*(?:\s\w+){0,3}\s)mit\b|(?<=\b(?:baj\w+|mejor\w+|quit\w+|recort\w+|gan\w+)(?:\s\w+){0,3}\s)al?\b|(?<=\bporown\w*(?:\s\w+){0,3}\s)(?:z|do)\b`,
)
const race = /\b(?:race|rennen|wyscig\w*|carrera)\b/
const following =
  /\b(?:next|following|(?:one|session) after|nachste[nrs]?|danach|nastepn\w+|kolejn\w+|siguiente|proxima)\b/
const current =
  /\b(?:this(?! (?:year|month|week|season|time|track|circuit|place))|dies\w*(?! (?:jahr|monat|woche|saison|strecke|rennstrecke))|ta|tej|tym razem|teraz|esta|now|jetzt|ahora)\b/

const place = String.raw`(?:here|there|hier|dort|da|tu|tutaj|tam|aqui|alli|aca)`
const lastTime = String.raw`(?:last time|letzte[ns]? mal|(?:ostatni|poprzedni)\w* raz\w*|ultima vez)`
/** "I came": nobody says that of the session before. */
const came = [
  '(?:i|we) (?:came|visited|rode|was|were|ve been|showed up|turned up)(?! out)',
  '(?:gekommen|gefahren|angereist|war|kam|fuhr)',
  '(?:przyjecha|jezdzi|jecha|by)l\\w*',
  '(?:vine|vinimos|estuve|estuvimos|fui|fuimos|rode|rodamos|he venido|pase por)',
].join('|')

/** "Than last time I was here" is about another day. */
const lastVisit = new RegExp(
  [
    String.raw`${lastTime} (?:\w+ ){0,3}(?:${came})`,
    String.raw`(?:jak|kiedy|gdy) (?:\w+ ){0,2}(?:${came}) (?:\w+ )?ostatnio`,
    String.raw`(?:jak|kiedy|gdy) ostatnio (?:\w+ )?(?:${came})`,
    String.raw`als ich (?:\w+ )?zuletzt (?:\w+ )?(?:${came})`,
    String.raw`${lastTime}\b.*\b${place}`,
    String.raw`${place}\b.*\b${lastTime}`,
    // "than last time in Brno", where the track is read as a name
    String.raw`${lastTime} (?:in|at|w|na|en|auf|am|beim)(?=\s*$)`,
    String.raw`last (?:visit|(?:was |been )?${place})`,
    String.raw`letzte[nrms]? besuch|zuletzt ${place}|${place} zuletzt`,
    String.raw`ostatni\w* wizyt\w*|ostatnio (?:\w+ )?${place}|${place} (?:\w+ )?ostatnio`,
    String.raw`ultima visita`,
  ]
    .map((way) => String.raw`\b(?:${way})\b`)
    .join('|'),
)

const currentLast = /\b(?:this|dies\w*|ta|tej|esta) (?:last|latest|letzte\w*|ostatni\w*|ultima)\b/

export const saysThis = (text: string) => current.test(text)

const others =
  /\b(other (sessions|runs|stints|ones)|the others|(anderen|ubrigen|restlichen) (sessions|turns|laufe\w*|fahrten)|(innych|pozostalych) (sesj\w+|przejazd\w+|wyjazd\w+)|(otras|demas) (tandas|sesiones))\b/

function rideIn(text: string): NamedRide | undefined {
  const [order] = ordinalsIn(text)
  // "in this last session" means the one that the page shows, if it shows one
  if (order === lastOfDay && currentLast.test(text)) return { order, isThis: true }
  if (order !== undefined) return { order }
  if (others.test(text)) return { isOthers: true }
  const nuances = nuancesIn(text)
  if (topicsIn(text).has('qualifying')) return { type: 'qualifying' }
  if (race.test(text)) return { type: 'race' }
  if (nuances.has('practiceRun')) return { type: 'practice' }
  if (nuances.has('sessionBefore')) return { step: 'before' }
  if (nuances.has('morning') !== nuances.has('afternoon'))
    return { half: nuances.has('morning') ? 'morning' : 'afternoon' }
  if (following.test(text)) return { step: 'after' }
  return saysThis(text) ? { isThis: true } : undefined
}

/** "Slower than practice": elsewhere, the word stands for exercises. */
const practiceIn = (side: string): NamedRide | undefined =>
  /\b(practice|(im|das|dem|freien?) training|trening(u|i|iem|ach)?|(los )?(libres|entrenamientos?))$/.test(
    side.trim(),
  )
    ? { type: 'practice' }
    : undefined

const anyLastTime = new RegExp(String.raw`\b${lastTime}\b`)

/** "Was I quicker this morning than last time?" After "today", the last time is another day wherever that was. */
export function comparesLastVisit(text: string) {
  const at = than.exec(text)
  if (!at) return false
  const other = text.slice(at.index + at[0].length)
  const now = text.slice(0, at.index)
  const isToday = topicsIn(now).has('today') || nuancesIn(now).has('morning')
  return lastVisit.test(other) || (isToday && anyLastTime.test(other))
}

/** What follows "than": "in July", of "was I better than in July?" */
export function otherSideIn(text: string) {
  const at = than.exec(text)
  return at ? text.slice(at.index + at[0].length) : ''
}

const nextVisit =
  /\b(?:(?:day|time|visit|event) after\b(?! (?:tomorrow|lunch))|next (?:\w+ )?(?:day|time|visit|event)|(?:tag|mal|besuch|event) (?:danach|darauf|drauf)|nachste[nrms]? (?:\w+ )?(?:tag|mal|besuch|event)|(?:dzien|dniem|dnia|raz|razem) (?:potem|pozniej)|(?:nastepn|kolejn)\w+ (?:\w+ )?(?:dzien|dniem|dnia|raz\w*|wizyt\w*)|(?:dia|vez|visita) (?:siguiente|despues)|(?:siguiente|proxim[oa]) (?:\w+ )?(?:dia|vez|visita))\b/

/** "How did I do that day compared to the day after it?" */
export const comparesNextVisit = (text: string) => nextVisit.test(otherSideIn(text))

/** "How was this morning compared with my best here?" */
export function comparesBest(text: string) {
  const other = otherSideIn(text)
  const topics = topicsIn(other)
  return (topics.has('best') || topics.has('record')) && !rideIn(other)
}

/** "Compare this session with today's", but not with "this morning", which may be that of the session. */
export function comparesToday(text: string) {
  const other = otherSideIn(text)
  return topicsIn(other).has('today') && !rideIn(other)
}

/** "Am I quicker today than then?" */
export function comparesFromToday(text: string) {
  const at = than.exec(text)
  return !!at && topicsIn(text.slice(0, at.index)).has('today')
}

/** "Better than in July?" and "how far off my best here?" compare one ride with what is no ride of its day. */
export function comparesOtherDay(text: string) {
  const other = otherSideIn(text)
  const isOfTime = partsOf([...topicsIn(other)]).includes('time')
  return comparesBest(text) || (isOfTime && !rideIn(other))
}

/** "Was the first run better than last time here?" compares that ride with what is no ride of its day. */
export function rideAgainstOtherDay(text: string): NamedRide | undefined {
  const at = than.exec(text)
  if (!at) return undefined
  const now = rideIn(text.slice(0, at.index))
  const isNamed = now?.order !== undefined || !!now?.type
  const isOfDay = !!rideIn(text.slice(at.index + at[0].length)) && !comparesLastVisit(text)
  return isNamed && !isOfDay ? now : undefined
}

const sinceMorning =
  /\b(?:since|seit|od|desde) (?:\w+ ){0,2}?(?:morning|breakfast|lunch\w*|noon|midday|fruh|morgen|vormittag|mittag\w*|rana|poranka|obiadu|poludnia|manana|mediodia|almuerzo|comida|comer)\b/

/** Nothing if a question compares with something else, such as June or the best lap. */
export function comparedRidesIn(text: string): ComparedRides | undefined {
  const nuances = nuancesIn(text)
  if (sinceMorning.test(text) && (nuances.has('quicker') || nuances.has('slower')))
    return { before: { half: 'morning' } }
  const at = than.exec(text)
  if (at) {
    const other = text.slice(at.index + at[0].length)
    if (lastVisit.test(other)) return undefined
    const [now, before] = [text.slice(0, at.index), other].map(
      (side) => rideIn(side) ?? practiceIn(side),
    )
    if (!before || (!now && before.isThis)) return undefined
    // "than in my last session" means the one before, "first" and "last" those of the day
    const isBefore = before.order === lastOfDay && now?.order === undefined
    // "qualifying vs race"
    if (/^(vs|versus)$/.test(at[0]) && now?.type && before.type)
      return { now, before, isEither: true }
    return { now, before: isBefore ? { step: 'before' } : before }
  }
  const [one, other] = text.split(or).map(rideIn)
  if (one && other && !(one.isThis && other.isThis))
    return { now: one, before: other, isEither: true }
  const [later, earlier] = sessionOrderIn(text)
  if (later !== undefined && earlier !== undefined)
    return { now: { order: later }, before: { order: earlier } }
  const now = rideIn(text)
  return now && (!now.isThis || now.order !== undefined) ? { now } : undefined
}

const better = String.raw`(?:(?:mas )?(?:quicker|faster|better|slower|worse|schneller|langsamer|lahmer|besser|schlechter|szybciej|wolniej|lepiej|gorzej|szybsz\w+|wolniejsz\w+|lepsz\w+|gorsz\w+|rapid[oa]|lent[oa]|mejor|peor))`
const eitherWay = new RegExp(
  String.raw`\b(?:${better} (?:or|oder|czy|o) ${better}|(?:then|there|damals|wtedy|entonces|aquel dia) (?:or|oder|czy|o) (?:\w+ )?(?:today|now|heute|jetzt|dzis\w*|teraz|hoy|ahora))\b`,
)

/** "Quicker or slower?" and "then or today?" can't be answered with yes. */
export const asksEitherWay = (text: string) => eitherWay.test(text)

/** "Compared with June, was I quicker in July?" */
export function namesOtherTimeFirst(text: string) {
  const at = than.exec(text)
  return !!at && !partsOf([...topicsIn(text.slice(0, at.index))]).includes('time')
}

const grown =
  /\b(got(ten)?|getting|become|became|geworden|worden|wor[dn]+|przyspieszyl\w*|zwolnil\w*|stal[ae]m sie|mejorado|empeorado|mejore|empeore|me he (vuelto|hecho))\b/

/** Whoever got quicker was so on the later of two days. */
export const asksIfGrown = (text: string) => grown.test(text)

const firstSeason =
  /\b(first (ever )?(season|year)|pierwsz\w+ (sezon\w*|rok\w*)|erste[nrms]? (saison|jahr)|primer(a|o)? (temporada|ano))\b/

/** "Am I quicker than in my first season?", which is no time of this one. */
export const namesFirstSeason = (text: string) => firstSeason.test(text)
