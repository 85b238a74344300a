/** Which sprocket a message would change, and by how many teeth: "one tooth more at the rear", "47 instead of 46", "-1 in front". */

import { plain } from '../../lib/plainText'
import { gearingWanted, ofGearing, teethPair } from '../answers/gearingAdvice'
import { anyOf } from './askingHow'
import { looksBack } from './switchedSetups'
import { topicsIn } from './topics'

const front = anyOf([
  'front|countershaft',
  'vorne?|vorder\\w*|ritzel',
  'przod\\w*|przedni\\w*|zdawcz\\w*',
  'a?delante\\w*|alante|pinon|pinion',
])
const rear = anyOf([
  'rear|back',
  'hinten|hinter\\w*|kettenrad|kettenblatt',
  'tyl|tylu|tyln\\w*',
  'detras|atras|traser\\w*|corona|plato|catalina',
])
const more = anyOf([
  '(tooth|teeth|one|two|three) (\\w+ )?(more|up|extra)|(more|extra) (tooth|teeth)|bigger|larger|plus',
  'zahne? (\\w+ )?(mehr|rauf|hoch)|mehr zahne|(einen|zwei) (\\w+ )?mehr|grosser\\w*|plus',
  '(zab|zeby|jeden|dwa) (\\w+ )?wiecej|wiecej zebow|wieksz\\w*|plus',
  'dientes? (\\w+ )?mas|mas (dientes?|grandes?)|uno mas|mayor|(sub|pon|met)\\w+ (\\w+ )?dientes?',
])
const less = anyOf([
  '(tooth|teeth|one|two|three) (\\w+ )?(less|fewer|down|smaller)|(less|fewer) (tooth|teeth)|smaller|minus',
  'zahne? (\\w+ )?(weniger|runter|kleiner)|weniger zahne|(einen|zwei) (\\w+ )?weniger|kleiner\\w*|minus',
  '(zab|zeby|jeden|dwa) (\\w+ )?mniej|mniej zebow|mniejsz\\w*|minus',
  'dientes? (\\w+ )?menos|menos dientes?|uno menos|menor|mas (pequen|chic)\\w*|(baj|quit)\\w+ (\\w+ )?dientes?',
])

/** Of a gearing */
const shorter = anyOf(['short(er)?', 'kurzer\\w*', 'krots\\w*|krocej', 'mas cort[oa]s?'])
const longer = anyOf(['longer|taller', 'langer\\w*', 'dluzs\\w*|dluzej', 'mas larg[oa]s?'])
const two = anyOf([
  '(two|2|zwei|dwa|dos)( \\w+)? (teeth|zahne|zeby|dientes)|^(and |und |a |y )?(two|2|zwei|dwa|dos)$',
])
const signed = /(?:^|\s)([+−-])\s?([1-4])\b/

const effect = anyOf([
  'what (\\w+ )?(does|do|will|would|happens|changes|if)|would|will|does|help\\w*|quicker|faster|better|worth|good idea|any good|too (much|many)|should|shall|can i|could i|if i',
  'was|bringt\\w*|hilft|schneller|besser|lohnt\\w*|sinnvoll|taugt|soll\\w*|zu viel\\w*|wurde|kann ich|wenn ich',
  'co|da|daje|za duzo|pomoze|szybciej|szybsz\\w*|lepiej|warto|ma sens|powin\\w+|czy|jesli|jak',
  'que|q|demasiad\\w*|ayuda\\w*|rapid\\w*|mejor|vale la pena|conviene|sirve|deberia|si',
])
const ofRecords = anyOf([
  'how many|which|than the|have|has|what size|(what (is|s)|whats) (the|my)|is (it|that|the|this)',
  '(?<!um )wie ?viele?|welche\\w*|was (ist|hab|fahr)\\w*|hat|ist (das|die|der)|als (der|die|das|beim?)|hab ich',
  '(?<!o )ile|ktor\\w+|niz|mam|ma(?! sens)',
  'cuant[oa]s?(?! (pierd|gan)\\w+)|cual(es)?|que (el|la) de|tengo|tiene|llev(o|a)',
])

/** Teeth added at one end, or taken off. */
export type Change = { end: 'front' | 'rear'; teeth: number }

export const isShorter = ({ end, teeth }: Change) => (end === 'rear') === teeth > 0

export const usual = { sprocketFront: 15, sprocketRear: 45 }
export type Teeth = typeof usual

/** "Is it 15 or 16?" */
const eitherNumber = /\b\d\d (or|oder|czy|albo|o) \d\d\b/

/** "47 at the rear instead of 46": the number that isn't fitted now, if it can be one of that sprocket. */
function teethNamed(said: string, end: Change['end'], { sprocketFront, sprocketRear }: Teeth) {
  const [now, least, most] = end === 'front' ? [sprocketFront, 12, 19] : [sprocketRear, 32, 55]
  if (eitherNumber.test(said)) return undefined
  const numbers = [...said.matchAll(/\b(\d\d)(?:er|t|z)?\b/g)].map(([, number]) => Number(number))
  const other = numbers.find((number) => number !== now && number >= least && number <= most)
  return other && other - now
}

/** "15/45" where 15/46 is fitted. */
function pairNamed(text: string, { sprocketFront, sprocketRear }: Teeth): Change | undefined {
  for (const [, atFront, atRear] of text.matchAll(new RegExp(teethPair, 'g'))) {
    const [inFront, behind] = [Number(atFront) - sprocketFront, Number(atRear) - sprocketRear]
    if (!inFront !== !behind)
      return inFront ? { end: 'front', teeth: inFront } : { end: 'rear', teeth: behind }
  }
  return undefined
}

/** Whether a message names a gearing that it wants: "a shorter one for Poznań". */
export const gearingNamed = (text: string) => shorter.test(plain(text)) !== longer.test(plain(text))

/** "How many teeth has the rear sprocket?" names the end of the question after it. */
export function endBefore(before: string[]): Pick<Change, 'end'> | undefined {
  const last = before.at(-1) ?? ''
  const [atFront, atRear] = [front.test(plain(last)), rear.test(plain(last))]
  if (!ofGearing(last) || atFront === atRear) return undefined
  return { end: atFront ? 'front' : 'rear' }
}

const forStraights = anyOf([
  '(\\w+ )?straights?|top (speed|end)',
  '(\\w+ )?geraden?|spitze|topspeed|vmax|endgeschwindigkeit',
  'prost(a|ej|e|ych)|predkosc\\w* maksymaln\\w*|vmax',
  'rectas?|punta',
])
const forCorners = anyOf([
  'corners?|turns?|bends?|hairpins?|exits?|drive|accelerat\\w*',
  'kurven?|ecken?|kehren?|\\w*ausgang|beschleunig\\w*|durchzug',
  'zakre\\w*|luk\\w*|wyjsci\\w*|przyspiesz\\w*',
  'curvas?|salidas?|aceler\\w*|empuje',
])

/** "One tooth less for the long straights" is meant at the rear, "one less for slow corners" in front. */
function endFor(said: string): Change['end'] | undefined {
  const isLess = less.test(said)
  const isOfSpeed = forStraights.test(said)
  if (isLess === more.test(said) || isOfSpeed === forCorners.test(said)) return undefined
  return isOfSpeed === isLess ? 'rear' : 'front'
}

const fewWords = 4

/** The change that a message names; a follow-up leaves what it doesn't say to the one before. */
export function changeNamed(
  text: string,
  teeth: Teeth,
  last?: Pick<Change, 'end'> & Partial<Change>,
): Change | undefined {
  const said = plain(text)
  const other = pairNamed(text, teeth)
  if (other) return other
  if (gearingNamed(text)) return { end: 'rear', teeth: shorter.test(said) ? 1 : -1 }
  if (front.test(said) && rear.test(said)) return undefined
  const named = front.test(said) ? 'front' : rear.test(said) ? 'rear' : undefined
  const end = named ?? endFor(said) ?? last?.end
  if (!end) return undefined
  const step = teethNamed(said, end, teeth)
  if (step) return { end, teeth: step }
  const sign = signed.exec(text)
  const isLess = less.test(said) || (!!sign && sign[1] !== '+')
  const isMore = !isLess && (more.test(said) || !!sign)
  // "and two?", "and in front?"
  const isSame = !!last?.teeth && (two.test(said) || said.split(' ').length <= fewWords)
  if (!isMore && !isLess && !isSame) return undefined
  const count = sign ? Number(sign[2]) : two.test(said) ? 2 : 1
  const way = isMore ? 1 : isLess ? -1 : Math.sign(last!.teeth!)
  return { end, teeth: way * count }
}

/** "And in front?" */
const onlyEnd =
  /^(and |und |a |i |y )?((at|in|on|the) ){0,2}(front|rear|back|vorne?|hinten|z przodu|z tylu|a?delante|detras|atras)$/

/** "Two more at the rear or one less in front?": what both would do. */
export function eitherEnd(text: string): 'drive' | 'speed' | undefined {
  const said = plain(text)
  const places = [front, rear, more, less].map((way) => said.search(way))
  if (!ofGearing(text) || ofRecords.test(said) || places.includes(-1)) return undefined
  const [atFront, atRear, atMore, atLess] = places as [number, number, number, number]
  return atFront < atRear === atMore < atLess ? 'speed' : 'drive'
}

/** "Shorter or longer here?" */
export const asksWhichWay = (text: string) =>
  ofGearing(text) && shorter.test(plain(text)) && longer.test(plain(text))

const teethMoreOrLess = anyOf([
  '(more|less|fewer|up|down|bigger|smaller)( \\w+){0,2} or (\\w+ )?(more|less|fewer|up|down|bigger|smaller)',
  '(mehr|weniger|grosser|kleiner)( \\w+){0,2} oder (\\w+ )?(mehr|weniger|grosser|kleiner)',
  '(wiecej|mniej|wieksz\\w+|mniejsz\\w+)( \\w+){0,2} (czy|albo) (\\w+ )?(wiecej|mniej|wieksz\\w+|mniejsz\\w+)',
  '(mas|menos|mayor|menor)( \\w+){0,2} (o|u) (\\w+ )?(mas|menos|mayor|menor)',
  '(add|take off|remove|drop)( \\w+){0,3} or (add|take off|remove|drop)',
  '(rauf|drauf|hoch|dazu|runter|weg) oder (rauf|drauf|hoch|dazu|runter|weg)',
  '(dod|doloz|dorzuc|odj|zdj|uj)\\w+( \\w+)? (czy|albo) (dod|doloz|dorzuc|odj|zdj|uj)\\w+',
  '(sac|quit|baj|pon|agreg|sub|met)\\w+( \\w+)? (o|u) (le )?(sac|quit|baj|pon|agreg|sub|met)\\w+',
])

/** "One tooth more or less at the rear?" asks which way to go, as "shorter or longer?" does. */
export const asksMoreOrLess = (text: string, last = '') =>
  (ofGearing(text) || ofGearing(last)) && teethMoreOrLess.test(plain(text))

const needsOther = anyOf([
  '(need|should|want|must|have to|change|worth) (\\w+ ){0,3}(an)?(other|different) ',
  '(brauch|soll|muss|lohn)\\w* (\\w+ ){0,5}andere[ns]? ',
  '(potrzeb|trzeba|powin|warto)\\w* (\\w+ ){0,3}inn\\w+ ',
  '(necesit|deberia|conviene|hace falta|tengo que)\\w* (\\w+ ){0,3}otr[oa]s? ',
])

/** "Do I need another gearing for Poznań?" */
export const asksOtherGearing = (text: string) => ofGearing(text) && needsOther.test(plain(text))

const hadThere = anyOf([
  'what (\\w+ )?(did|had) i (\\w+ ){0,2}(have|use|run|got)?( \\w+){0,3} (there|last time)( \\w+){0,2}',
  '(was|welche\\w*) (hatte|hab|bin|fuhr) ich (\\w+ ){0,3}(da|dort|letztes mal)( \\w+){0,4}',
  '(co|ile|jakie|jaka|na czym) (mial|jezdzil|jechal)[ae]m (\\w+ ){0,2}(tam|ostatnio)( \\w+){0,2}',
  '(que|cual|cuanto) (\\w+ )?(llevaba|llevé|lleve|tenia|use|puse) (\\w+ ){0,2}(alli|ahi|alla|la ultima vez)( \\w+){0,3}',
])

/** "Which gearing for Poznań?", "what did I have there last time?" */
export const asksGearingThere = (text: string, last = '') =>
  ofGearing(last) && hadThere.test(plain(text))

/** "One less in front, what does that do?" */
const isOneAtEnd = (said: string) =>
  more.test(said) !== less.test(said) && front.test(said) !== rear.test(said)

const ofTeeth =
  /(?<![\d.,:])(?:3[6-9]|4\d|5[0-2])(?:er)?(?![\d.,:]| ?(?:%|kg|kilos?|mm|km|c|f|psi|s|sec|eur|€|n|nm|cli|kli|°))/i
const onBike = anyOf([
  'at the (back|rear)|on the (back|rear)',
  'hinten( drauf)?',
  'z tylu|na tyle',
  'atras|detras',
])

/** "Would a 16 front be too long?" */
const frontTeeth =
  /(?<![\d.,:])1[3-7](?:er)?(?= (?:front|vorne?|ritzel|z przodu|na przodzie|delante|alante|adelante)(?!\p{L}))/iu
const ofRatio = anyOf([
  '(too )?(long|short|tall)(er)?|top speed|exits?',
  '(zu )?(lang|kurz)(er)?|spitze',
  '(za )?(dlug|krot|dluz|krots)\\w*',
  '(muy |demasiado )?(larg|cort)[oa]|punta',
])

/** Alone, the word means a tooth in the mouth as well. */
const polishTooth = /(?<!\p{L})z[aą]b(?!\p{L})/giu

/** "Is 47 at the back too much?" names a sprocket by its teeth. */
export function spellTeeth(said: string) {
  const text = said.replace(polishTooth, 'ząb zębatki')
  if (frontTeeth.test(text) && ofRatio.test(plain(text)))
    return text.replace(frontTeeth, '$& teeth')
  return !topicsIn(text).has('pressure') && ofTeeth.test(text) && onBike.test(plain(text))
    ? text.replace(ofTeeth, '$& teeth')
    : text
}

/** "Which gearing do I have?", "shorter for Poznań?" */
export const goesOnWithGearing = (text: string, last = '') =>
  ofGearing(last) &&
  !ofRecords.test(plain(text)) &&
  (ofGearing(text) ||
    two.test(plain(text)) ||
    onlyEnd.test(plain(text)) ||
    isOneAtEnd(plain(text)) ||
    gearingNamed(text))

/** What was asked of other sprockets; whoever wanted more drive was told of one tooth more at the rear. */
export function changeBefore(before: string[], teeth: Teeth): Change | undefined {
  const text = before.slice(-3).findLast((said) => ofGearing(said) || gearingWanted(said))
  const wanted = text && (eitherEnd(text) ?? gearingWanted(text))
  if (wanted) return { end: 'rear', teeth: wanted === 'drive' ? 1 : -1 }
  return text && asksEffect(text) ? changeNamed(text, teeth) : undefined
}

export const asksEffect = (text: string) => {
  const said = plain(text)
  const isAsked = effect.test(said) || text.includes('?')
  return ofGearing(text) && isAsked && !ofRecords.test(said) && !looksBack.test(said)
}
