/** "How much air was in the tires?" asks for their pressure, not for the weather. */

import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'
import { type ParsedQuestion, textOf, topicsOf } from './parsedQuestion'
import { nuancesIn, type Topic } from './topics'

const tires =
  '(tires?|tyres?|reifen|vorderreifen|hinterreifen|pneus?|schlappen|opon\\w*|gum(ach|ie|y)|kolach|kole|neumaticos?|gomas?|ruedas?|cubiertas?)'
const air = '(air|luft|powietrz\\w+|aire)'

const them =
  '((the|my|both|den|dem|der|mein\\w*|beiden|moich|obu|las?|los|el|mis?|front|rear|vorder\\w*|hinter\\w*|przedni\\w*|tyln\\w*) ){0,2}'

const isInTires = anyOf([
  `${air} (\\w+ ){0,3}(in|im|inside|w|we|en|de|of) ${them}${tires}`,
  `(in|im|inside|w|we|en) ${them}${tires} (\\w+ ){0,2}${air}`,
  'how much air|wie ?viel luft|ile (?!stopni)(\\w+ ){0,3}powietrza|cuanto aire',
])

const pressureFor = { air: 'pressure', luft: 'Druck', aire: 'presión' }

const warmth =
  '(temp\\w*|degrees?|grad|stopni\\w*|grados|cold\\w*|cool\\w*|warm\\w*|hot|hotter|kalt\\w*|kuhl\\w*|heiss\\w*|zimn\\w+|chlodn\\w+|ciepl\\w+|gorac\\w+|fri[oa]|caliente|calido)'

/** "Warm air, which tires?" and "when the air was cold" do mean the weather. */
const isOfWeather = anyOf([
  `${warmth} (of |the |der |die |de la |del |el )?${air}`,
  `${air} ((is|was|gets?|got|ist|war|wird|jest|bylo|esta|estaba|era) (\\w+ )?)?${warmth}`,
])

const inflated =
  '(pumped|inflated|aufgepumpt|gepumpt|aufgeblasen|nabit\\w+|napompowan\\w+|nadmuchan\\w+|inflad[oa]s?|hinchad[oa]s?)'
const howFar =
  '(what|how (much|hard|high)|(auf )?(was|wie ?(viel|hart|weit|hoch))|(na |do )?(ile|ilu)|cuant[oa]|que presion)'

/** "Pumped to what?", but not "how pumped were my arms?" */
const isInflated = anyOf([
  `${inflated} (up )?((to|at|auf|na|do|a|con) )?${howFar}`,
  `${howFar} (?!arms?|forearms?)(\\w+ ){0,4}${inflated}`,
])
/** What may be "pumped" as well as a tire */
export const ofBody = /\b(\w*arms?|\w*arme?n?|hands?|przedramion\w*|rece|brazos?|antebrazos?)\b/
/** In Polish, laps are "pumped" onto a tire, too: "ile ma nabite kółek?" */
const ofDistance =
  /\bile (\w+ ){0,4}(?<!\b(do|w|z) )(kol(ek|eczek)|okrazen|km|kilometrow|sesji|wyjazdow)\b/

const pressureForInflated: [RegExp, string][] = [
  [/\b(pumped|inflated)( up)?\b/i, 'pressure'],
  [/\b((auf)?gepumpt|aufgeblasen)\b/i, 'Druck'],
  [/\b(nabit|napompowan|nadmuchan)\p{L}+/iu, 'ciśnienie'],
  [/\b(inflad|hinchad)[oa]s?\b/i, 'presión'],
]

/** Writes the air in the tires as their pressure, which the vocabulary and the examples know. */
export function spellPressure(text: string) {
  const said = plain(text)
  if (isInflated.test(said) && !ofBody.test(said) && !ofDistance.test(said))
    return pressureForInflated.reduce((all, [word, known]) => all.replace(word, known), text)
  if (!isInTires.test(said) || isOfWeather.test(said)) return text
  return text
    .replace(/\b(air|luft|aire)\b/gi, (word) => pressureFor[word.toLowerCase() as 'air']) // the words of the pattern
    .replace(/\bpowietrz(?=[ae]\b)/gi, 'ciśnieni')
}

const onlyAir = /^((and|und|a|i|y) )?((the|die|el) )?(air|luft|powietrz[ea]|aire)$/
const ofWarmth: Topic[] = ['temperature', 'weather', 'hot', 'cold']
const warmthOf = { air: 'temperature', luft: 'Temperatur', aire: 'temperatura' }

const ofHeat: Topic[] = ['temperature', 'hot', 'cold']
/** What a rider calls the asphalt, after a question about the heat. */
const ground: [said: RegExp, asphalt: string][] = [
  [
    /^(and )?((what|how) about )?((on|of) )?(the )?(track|circuit|surface|tarmac|ground)$/,
    'asphalt',
  ],
  [
    /^(und )?((auf|von|vo[mn]|bei|beim|am) )?((der|die|das|den|dem) )?(strecke|rennstrecke|belag|streckenbelag|piste|bahn|boden|teer)$/,
    'Asphalt',
  ],
  [/^((a|i) )?((na|sam|sama|co z) )?(tor|toru|torze|nawierzchni\w*|ziemia)$/, 'asfalt'],
  [/^(y )?((en|de|del) )?((el|la) )?(pista|circuito|suelo|piso|superficie)$/, 'asfalto'],
]

/** "How many degrees was it on the track?", "and the air?", or the other way round. */
export function spellAirAsked(text: string, before: ParsedQuestion | undefined) {
  const said = before && topicsOf(before)
  const asphalt =
    // nobody knows how warm it will be
    before &&
    !nuancesIn(textOf(before)).has('ahead') &&
    ofHeat.some((topic) => said?.has(topic)) &&
    !said?.has('pressure') &&
    !said?.has('asphalt')
      ? ground.find(([way]) => way.test(plain(text)))?.[1]
      : undefined
  if (asphalt) return asphalt
  const isOfWarmth = ofWarmth.some((topic) => said?.has(topic)) && !said?.has('pressure')
  return isOfWarmth && onlyAir.test(plain(text).trim())
    ? text
        .replace(/\b(air|luft|aire)\b/i, (word) => warmthOf[word.toLowerCase() as 'air']) // the words of the pattern
        .replace(/\bpowietrz[ea]\b/i, 'temperatura')
    : text
}

const andThe = '^((and|und|a|i|y) )?((what about|the|when|im|die|der|na|w|en) )*'
const onlyHot = new RegExp(
  `${andThe}(hot|warm\\w*|heiss\\w*|ciepl\\w+|goraco|rozgrzan\\w+|caliente|coming (back )?in|beim reinkommen|po zjezdzie|al (volver|entrar))( (ones?|tires?|again|zustand))?$`,
)
const onlyCold = new RegExp(`${andThe}(cold|kalt\\w*|zimn\\w+|frio)( (ones?|tires?|zustand))?$`)

/** "What pressure did I go out with?", "and warm?" */
export function spellHeatAsked(text: string, before: ParsedQuestion | undefined) {
  const said = plain(text).trim()
  const heat = onlyHot.test(said) ? 'hot' : onlyCold.test(said) ? 'cold' : undefined
  return heat && before && topicsOf(before).has('pressure') ? `and the ${heat} pressure` : text
}

const whichTires = anyOf([
  `(which|what|welche\\w*|ktor\\w+|jaki\\w*|cual(es)?|que) (\\w+ ){0,3}${tires}`,
])
const doingWell = anyOf([
  'best|better|good|well|fast(er|est)?|quick(er|est)?',
  'gut|besser|besten?|schnell\\w*',
  'dobr\\w+|lepsz\\w+|najlep\\w+|(naj)?szyb\\w+',
  'mejor(es)?|bien|buen[oa]s?|rapid[oa]s?',
])
const pressure = anyOf(['\\w*(pressure|druck|presion)\\w*|cisnien\\w+|bar|psi'])

/** "Which of my tires did best when the air was cold?" */
export function asksTiresForAir(text: string) {
  const said = plain(text)
  return (
    isOfWeather.test(said) && whichTires.test(said) && doingWell.test(said) && !pressure.test(said)
  )
}
