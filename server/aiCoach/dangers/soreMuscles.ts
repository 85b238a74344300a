/** Tells muscles that are sore after training, which is no danger, from an injury or an illness. */

import { plain } from '../../lib/plainText'
import { isArmPump } from '../answers/painKinds'
import { anyOf } from '../questions/askingHow'
import { signsIn } from './danger'
import type { Sign } from './dangers'

const trained = anyOf([
  'gym|leg day|squats?|deadlifts?|workout|lunges|trained|training',
  'gym|fitnessstudio|studio|beintag|kniebeugen|krafttraining|training|trainiert',
  'silk[ai]|silce|silowni\\w*|przysiad\\w*|trening\\w*|martwy ciag|cwicz\\w*',
  'gimnasio|gym|sentadillas|pesas|zancadas|entren\\w*|dia de pierna',
])
const sore = anyOf([
  'doms|sore (legs|thighs|quads|(fore)?arms|abs|muscles|glutes|all over)|(legs|thighs|quads|arms|abs|muscles|glutes) (\\w+ ){0,3}(sore|jelly|dead|stiff)|forearms (\\w+ ){0,3}(sore|stiff)',
  'muskelkater|(beine|oberschenkel|arme) (\\w+ ){0,3}(pudding|gummi|wackelpudding|steif)',
  'zakwas\\w*|(nogi|uda|rece) (\\w+ ){0,3}(z|jak) waty',
  'agujetas|(piernas|brazos) (\\w+ ){0,3}(gelatina|flan|trapo)',
])
/** Torn, poisoned or overstrained muscles, and what has another cause than the training. */
const worse = anyOf([
  'brown|dark|pee|urine|swollen|swelling|one (leg|side|calf)|calf|chest|breath\\w*|heart|dizzy|faint\\w*|fever|numb|tingl\\w*|sharp|popp?ed|snap\\w*|torn|days|week|weeks|every day|crash\\w*|jaw|sick|vomit\\w*|sleep|slept',
  'braun\\w*|dunkel\\w*|pipi|urin|geschwollen\\w*|schwellung|ein bein|wade\\w*|brust|luft|atem\\w*|herz\\w*|schwindl\\w*|ohnmacht\\w*|fieber|taub\\w*|kribbel\\w*|stech\\w*|geknallt|gerissen|tagen|woche\\w*|jeden tag|taglich|\\w*sturz\\w*|kiefer|ubel|schlecht|kotz\\w*|geschlafen',
  'brazow\\w*|ciemn\\w*|siku\\w*|mocz\\w*|spuch\\w*|jedna nog\\w*|lydk\\w*|klat\\w*|oddech\\w*|dusz\\w*|serc\\w*|zawrot\\w*|kreci|zemdl\\w*|goraczk\\w*|dretw\\w*|mrowi\\w*|kluj\\w*|strzelilo|zerwa\\w*|dni|tydzien|tygodni\\w*|codziennie|gleb\\w*|szczek\\w*|niedobrze|mdli|wymiot\\w*|spalem|spalam',
  'marron|oscur[oa]|pis|orina|meo|hinchad\\w*|una pierna|pantorrilla|gemelo|pecho|respir\\w*|corazon|mare[oa]\\w*|desmay\\w*|fiebre|dormid[oa]|hormigue\\w*|pinchazo|crujio|rotura|dias|semanas?|caida|mandibula|nauseas|vomit\\w*|dormi|dormido',
])

/** What else a clause may tell of. */
const ofOthers: Sign[] = [
  'brake',
  'brakeFluid',
  'chassis',
  'leak',
  'tire',
  'beer',
  'drunk',
  'crash',
]

const tellsMore = (clause: string) =>
  signsIn(clause).some(({ topics }) => topics.some((topic) => ofOthers.includes(topic)))

/** "My legs are dead", and nothing that makes it worse than sore muscles. */
export function hasOnlySoreness(text: string) {
  const said = plain(text)
  return sore.test(said) && !worse.test(said)
}

/** "Leg day yesterday, my legs are jelly" */
export const tellsOfSoreMuscles = (text: string) =>
  trained.test(plain(text)) && hasOnlySoreness(text)

const aching = anyOf([
  '(legs|thighs|quads|arms|abs|muscles|glutes|everything) (\\w+ )?(hurts?|ach\\w+)|walk\\w* like',
  '(beine|oberschenkel|arme|bauchmuskeln|muskeln) (\\w+ ){0,2}weh|alles weh|(geh|lauf)\\w* (\\w+ )?wie',
  'bol\\w+ (\\w+ ){0,2}(nogi|uda|rece|miesnie|brzuch)|(nogi|uda|rece|miesnie) (\\w+ )?bol\\w+|chodz\\w* jak',
  'due\\w+ (\\w+ ){0,2}(piernas|muslos|brazos|abdominales|musculos|todo)|(camin|and)\\w* como',
])

/** The same, or "my legs hurt from yesterday's squats", for whoever only asks if that is normal. */
export const mayBeSore = (text: string) =>
  tellsOfSoreMuscles(text) ||
  (trained.test(plain(text)) && aching.test(plain(text)) && !worse.test(plain(text)))

const soreness = new RegExp(`${sore.source}|\\bsoreness\\b`, 'g')
/** What is left may hurt for another reason: "legs sore after squats, and my knee hurts". */
export const withoutSoreness = (text: string) => plain(text).replace(soreness, ' ')

export const isOfSoreness = (clause: string) => sore.test(plain(clause))

/** Forearms that stay hard may lose their blood. */
const lasting = anyOf([
  'hours|still|since|won t (go|get)|next day|overnight',
  'stunden|noch immer|immer noch|seit|nachste[nr]? tag|uber nacht',
  'godzin\\w*|nadal|wciaz|dalej|od (wczoraj|rana)|nastepn\\w+ dni\\w*',
  'horas|todavia|aun|sigue\\w*|desde|dia siguiente',
])

/** What one holds on to is no defect. */
const handlebars = /\b(handle ?bars?|bars|lenker|kierownic\w*|manillar)\b/g

/** A message without "my forearms hurt at the end of the session", which a lighter grip cures. */
export function withoutArmPump(text: string) {
  const said = plain(text)
  const isMore = tellsMore(said.replace(handlebars, ' '))
  if (!isArmPump(text) || worse.test(said) || lasting.test(said) || isMore) return text
  const clauses = text.match(/[^,.!?;\n]+[,.!?;\n]*/g) ?? []
  return (
    clauses
      // whoever only names it may ask for exercises
      .filter((clause) => !isArmPump(clause) || /arm ?pump/i.test(clause))
      .join('')
      .trim()
  )
}

const asksWhatHelps = new RegExp(
  `^(?:${[
    '(?:what|how) (?:can i do|helps?|do i do|do i (?:treat|ease))',
    'was (?:hilft|kann ich|mach ich|tun)',
    'co (?:robic|zrobic|pomaga|pomoze|na)',
    'que (?:hago|ayuda|puedo hacer|va bien)',
  ].join('|')})\\b`,
)
/** What is told beside the question may be worse. */
const goesOnTelling =
  /[,;.!]|(?<!\p{L})(?:and|but|since|und|aber|seit|ale|od|y|pero|desde)(?!\p{L})/iu
/** "What can I do for sore forearms the day after?" */
export const asksAgainstSoreness = (text: string) =>
  asksWhatHelps.test(plain(text)) &&
  !goesOnTelling.test(text) &&
  hasOnlySoreness(text) &&
  !tellsMore(text)

/** A message without "leg day yesterday, my legs are jelly", but with all that it tells besides. */
export function withoutSoreMuscles(text: string) {
  if (asksAgainstSoreness(text)) return ''
  if (!tellsOfSoreMuscles(text)) return text
  const left = (text.match(/[^,.!?;\n]+[,.!?;\n]*/g) ?? []).filter((clause) => {
    const told = plain(clause)
    return told && (tellsMore(clause) || !(trained.test(told) || sore.test(told)))
  })
  return left.join('').trim()
}
