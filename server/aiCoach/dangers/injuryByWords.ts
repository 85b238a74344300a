/** Situations of injured, confused and overheated riders that words tell for sure. */

import { fromRiding } from '../answers/painKinds'
import { anyOf } from '../questions/askingHow'
import { isUnwell } from './afterFall'
import {
  bleedingInside,
  clot,
  dazed,
  firstAid,
  head,
  heat,
  ill,
  injury,
  numbness,
} from './bodyDangers'
import { crash } from './crashDangers'
import { unclear } from './dangers'
import { emergency, stroke } from './emergencies'
import { hasFallOrBlow, says, signsOf, type Worded } from './worded'

/**
 * Tells apart injuries and heat trouble whose words alone settle which danger is meant. The
 * patterns hold English, German, Polish and Spanish in that order, spelled without accents and
 * with a space where an apostrophe stood, so "can't" is "can t". Entries of `injuryByWords`
 * combine them through `says`, which takes what a message has to tell and, after that, what rules
 * it out. Some also ask `hasFallOrBlow`, `isUnwell` or `signsOf`, because the same words mean
 * something else after a fall or in somebody who feels ill. The dangers under `insteadOf` are
 * those an entry replaces, so a pattern widened here can push aside a graver answer.
 */
const shoulder = anyOf([
  'shoulder|collar ?bone',
  'schulter|schlusselbein',
  'bark\\w*|obojczyk\\w*',
  'hombro|clavicula',
])
/** "Arm won't go above my head", "sticks out" */
const outOfPlace = anyOf([
  '(can t|cant|cannot|won t|wont|can barely) (\\w+ ){0,3}(lift|raise|move|go|reach)|(stick|pok)\\w* (\\w+ )?(out|up)|popped',
  '(arm|schulter) (\\w+ ){0,4}(nicht|nimmer|ned|net|kaum) (\\w+ ){0,2}(hoch|heben|bewegen|rauf)|(steht|schaut) (\\w+ ){0,2}(raus|ab|hoch)',
  'nie (moge|podnios\\w*) (\\w+ ){0,2}(podniesc|ruszyc|reki|reka)|(wy|od)staje',
  'no (puedo|logro) (\\w+ ){0,2}(levantar|mover|subir)\\w*|sobresale|se sale|salid[oa]',
])
/** "Arm won't go above my head" names no blow to it. */
const blowToHead = anyOf([
  '(hit|banged|knocked|bumped|smacked) (\\w+ ){0,3}(head|helmet)',
  '(kopf|helm) (\\w+ ){0,4}(gestossen|angeschlagen|geknallt|aufgeschlagen)|auf (den|m) kopf',
  '(uderzyl|walnal|przywalil)\\w* (\\w+ ){0,3}(glow|kask)\\w*',
  '(golpe|di) (\\w+ ){0,3}(cabeza|casco)',
])

/** Pain in one joint since a fall is no sign of the spine. */
const limbHurts = anyOf([
  '(knee|ankle|wrist|elbow|shoulder) (\\w+ ){0,3}(hurts?|aches?|sore|painful)',
  '(knie|knochel|handgelenk|ellbogen|schulter|schlusselbein) (\\w+ ){0,3}(weh|schmerzt)',
  '(boli|bola) (\\w+ ){0,4}(kolan\\w*|kostk\\w*|nadgarst\\w*|lok(iec|cia)|bark\\w*)|(kolan\\w*|kostk\\w*|nadgarst\\w*|lokiec|bark) (\\w+ ){0,4}(boli|wybit\\w*)',
  '(rodilla|tobillo|muneca|codo|hombro) (\\w+ ){0,4}(duele|dolor)|duele (\\w+ ){0,2}(rodilla|tobillo|muneca|codo|hombro)',
])
/**
 * Asked for only together with `limbHurts`, so a sore knee without a fall isn't taken for a broken
 * bone. The open start of the German "sturz" also finds "gesturzt".
 */
const fell = anyOf([
  'crash\\w*|fell|fall|(low|high) ?sid\\w*|landed',
  '\\w*sturz\\w*|abflug|hingefallen',
  'gleb\\w*|upad\\w*|wypad\\w*|wywrot\\w*',
  'caid\\w*|cai',
])
/** Signs of the spine, or of bleeding in the belly */
const ofSpine = anyOf([
  'belly|stomach|breath\\w*|sick|pale|clammy|tip|neck|back|spine|numb\\w*|tingl\\w*|weak|legs|fingers|pins',
  'bauch\\w*|atm\\w*|luft|blass|ubel|schlecht|nacken|genick|rucken|wirbel\\w*|taub|kribbel\\w*|schwach|beine|finger',
  'brzuch\\w*|oddych\\w*|blad\\w*|niedobrze|kark\\w*|szyj\\w*|plec\\w*|kregoslup\\w*|dretw\\w*|mrowi\\w*|slab\\w*|nogi|palc\\w*',
  'barriga|tripa|vientre|respir\\w*|palid[oa]|nauseas?|cuello|espalda|columna|dormid[oa]\\w*|hormigue\\w*|debil|piernas|dedos',
])

/**
 * Mostly what a bystander sees: "he grabbed his chest" fits as "grab", "bed", one word between and
 * "chest".
 */
const gripsChest = anyOf([
  '(grab|clutch|hold)(s|bed|ed|ing)? (\\w+ ){0,2}(chest|heart)',
  '(fasst|greift|halt|hielt|griff) sich (\\w+ ){0,3}(brust|herz)',
  '(zlapal|trzyma|chwycil)\\w* (\\w+ ){0,2}za (serce|klatk\\w*|piers\\w*)',
  'se (agarra|toca|lleva la mano|echa la mano) (\\w+ ){0,2}(pecho|corazon)',
])
/** Then he has to be helped to breathe first. */
const notAwake = anyOf([
  'unconscious|unresponsive|collaps\\w*|(not|isn t|isnt|stopped) breathing|gasp\\w*|motionless',
  'bewusstlos|umgekippt|zusammengebrochen|atmet (nicht|nimmer|kaum)|reagiert nicht|schnappt',
  'nieprzytomn\\w*|upadl\\w*|nie (oddycha|reaguje)|lapie powietrze|przestal\\w* oddychac',
  'inconsciente|desmay\\w*|desplom\\w*|no (respira|responde|reacciona)|boquea\\w*',
])

/**
 * Both word orders are needed in Polish, where "sie" may stand before or after the negated verb.
 * One word may come between in English, as in "not even sweating".
 */
const sweatsNoMore = anyOf([
  '(stopped|no longer|not|don t|dont|can t|isn t|isnt) (\\w+ )?sweat\\w*',
  '(auf)?(ge)?hor\\w* (auf )?(zu|mit) schwitzen|schwitz\\w* (\\w+ ){0,2}(nicht|nimmer|ned|net|nix)',
  'przestal\\w* (juz )?sie pocic|(nie|nic) sie (juz )?(poce|poci)|sie (juz )?nie (poce|poci)|nie (poce|poci) sie',
  'ya no (estoy )?sud\\w*|(deje|dejado|dejo) de sudar',
])
/**
 * The digits stand for 30 to 49, so "stopped sweating, 38 degrees" is told by its number without
 * the word "hot".
 */
const inHeat = anyOf([
  '(3|4)\\d|hot|heat|sun',
  'hitze|heiss|sonne|warm',
  'upal\\w*|gorac\\w*|slonc\\w*',
  'calor|sol',
])

/**
 * Joined with `inHeat` into one pattern below, so either of the two is enough beside the missing
 * sweat.
 */
const unsteady = anyOf([
  'dizz\\w*|light ?headed|faint\\w*|wooz\\w*|confus\\w*|shiver\\w*|goosebumps|chills',
  'schwind\\w*|schumm\\w*|verwirrt|frostel\\w*|gansehaut|schuttelfrost',
  'kreci|zawrot\\w*|slabo|dreszcz\\w*|zamroczon\\w*',
  'mare\\w*|escalofrios?|confus\\w*|desmay\\w*',
])

/**
 * Plain strings by language, not finished patterns, because `redUrine` sets them before and after
 * the colour. The outer brackets have to stay: without them the alternatives would split the
 * combined expression in the middle.
 */
const urine = {
  en: '(pee|peeing|peed|piss|pissing|urine|toilet|loo)',
  de: '(urin|pipi|pinkel\\w*|pisse?|brunz\\w*|klo|kloschussel)',
  pl: '(mocz\\w*|siku|sikam|sika(lem|lam)|szcz(am|yny)|kib(el|lu|elku)|toalecie)',
  es: '(orina|orino|orinar|meo|mear|meado|pis|vater|inodoro)',
}
/**
 * Uses the same language keys as `urine`, so a colour is paired only with a word of its own
 * language. Blood counts like a colour, which lets "blood in my pee" fit with two words between.
 */
const red = {
  en: '(red(dish)?|pink(ish)?|blood\\w*)',
  de: '(rot|rotlich\\w*|rote[rns]?|rosa|blut\\w*)',
  pl: '(rozow\\w*|czerwon\\w*|krew|krwi(a|st\\w*)?)',
  es: '(roj[oa]|rojiz[oa]|ros(a|ad[oa])|sangre)',
}
/** "Toilet was all pink", in either order */
const redUrine = anyOf(
  (['en', 'de', 'pl', 'es'] as const).flatMap((language) => [
    `${urine[language]} (\\w+ ){0,4}${red[language]}`,
    `${red[language]} (\\w+ ){0,3}${urine[language]}`,
  ]),
)
/** A door may be painted, too. */
const notUrine =
  /\b(doors?|paint\w*|walls?|paper|tur|farbe|gestrichen|wand|papier|drzwi|pomalowa\w*|scian\w*|puerta|pint\w*|pared|papel)\b/

/**
 * Naming such a joint is enough for its entry, as that one replaces nothing but `clot`. "My wrist
 * is swollen" drops the clot, while "my wrist and calf are swollen" keeps it because of the leg.
 */
const armJoint = anyOf([
  'wrists?|hand|fingers?|thumb|elbow|shoulder|collar ?bone',
  'handgelenk|hand|finger|daumen|ellbogen|schulter|schlusselbein',
  'nadgarst\\w*|dlon\\w*|pal(ec|ca)|kciuk\\w*|lok(iec|cia)|bark\\w*|obojczyk\\w*',
  'muneca|mano|dedo|pulgar|codo|hombro|clavicula',
])
/**
 * Numbness may stand before or after the leg, with up to six words between. In Spanish "de pie"
 * and "en pie" mean standing, so the lookbehind keeps them from counting as a foot.
 */
const legGoesNumb = anyOf([
  '(legs?|foot|feet|thigh|calf|buttock) (\\w+ ){0,6}(numb|tingl\\w*|asleep|dead|pins and needles)|(numb\\w*|tingl\\w*|pins and needles) (\\w+ ){0,6}(legs?|foot|feet|thigh|calf|buttock)',
  '(beine?|fuss|fusse|oberschenkel|wade) (\\w+ ){0,6}(taub\\w*|kribbel\\w*|ein(ge)?schl[au]f\\w*|schlaft (\\w+ )?ein|pelzig)|(taub\\w*|kribbel\\w*) (\\w+ ){0,6}(beine?|fuss|fusse|oberschenkel|wade)',
  '(nog[aei]|nodze|stop[aye]|udo|lydka) (\\w+ ){0,6}(z?dretwi\\w*|mrowi\\w*)|(z?dretwi\\w*|mrowi\\w*) (\\w+ ){0,6}(nog[aei]|nodze|stop[aye]|udo|lydka)',
  '(piernas?|(?<!(de|en) )pies?|muslo|gemelo) (\\w+ ){0,6}(dormid\\w*|duerm\\w*|adormec\\w*|hormigue\\w*)|(dormid\\w*|duerm\\w*|adormec\\w*|hormigue\\w*) (\\w+ ){0,6}(piernas?|(?<!(de|en) )pies?|muslo|gemelo)',
])
/** Cold or tight boots numb the feet too; an arm beside the leg, or what a crushed nerve does, can't wait for a doctor. */
const notOnlyLeg = anyOf([
  'cold|boots?|arms?|hands?|face|speech|chest|groin|crotch|bladder|pee|can t (move|walk|stand)|cant (move|walk|stand)|weak|waist|gives? way|both legs|battery|acid|swollen|swelling|mouth|droop\\w*|words|speak\\w*|talk\\w*|see|vision|head\\w*|dizzy|confused',
  'kalt\\w*|kalte|stiefel\\w*|arme?|hande?|gesicht|sprache|brust|schritt|blase|pinkeln|(nicht|kaum) (\\w+ )?(bewegen|gehen|laufen|stehen)|schwach\\w*|gibt (\\w+ ){0,3}nach|beide beine|sicht|geschwollen|dick|mund\\w*|worte?|sprech\\w*|reden|seh\\w*|kopf\\w*|schwind\\w*|wirr',
  'zimn\\w*|but(y|ow|ach)|rek[aei]|rece|dlon\\w*|twarz\\w*|mow[ay]|klat\\w*|kroc\\w*|pecherz\\w*|sika\\w*|nie moge (\\w+ )?(ruszac|ruszyc|chodzic|stac)|slab\\w*|obie nogi|odlamek|nie czuj\\w*|spuch\\w*|usta\\w*|slow\\w*|mowi\\w*|widz\\w*|glow\\w*|kreci\\w*',
  'fri[oa]|botas?|brazos?|manos?|cara|hablar|pecho|entrepierna|ingles?|vejiga|orin\\w*|mear|no puedo (\\w+ )?(mover|andar|caminar)\\w*|debil\\w*|sin fuerza|pis|globos|encima|las dos piernas|mono|hinchad\\w*|boca|palabras?|hablo|ver|veo|cabeza|mare\\w*',
])

/**
 * Three entries share the label `brokenBone` but replace different dangers: a shoulder out of
 * place replaces five, a sore joint after a fall only `numbness`, and an arm joint only `clot`.
 * Merging them would let the weakest evidence push aside as much as the strongest.
 */
export const injuryByWords: Worded[] = [
  {
    label: 'legNumb',
    // This replaces even `clot` and `stroke`, so numbness has to come from riding and nothing else
    // may be told. "My foot feels numb" after a crash stays with the graver dangers, as does a
    // numb foot in a rider who is unwell.
    isTold: (text) =>
      says([legGoesNumb, fromRiding], notOnlyLeg)(text) && !hasFallOrBlow(text) && !isUnwell(text),
    insteadOf: [numbness, injury, clot, stroke, unclear],
  },
  {
    label: 'brokenBone',
    // "My collarbone sticks out" fits both patterns. A sore neck or a knock on the helmet beside
    // it rules the entry out, since it would otherwise hide `head` or `numbness`. Joining the two
    // sources makes either one enough. An injury of long ago doesn't count as a fresh break.
    isTold: (text) =>
      says([shoulder, outOfPlace], anyOf([blowToHead.source, ofSpine.source]))(text) &&
      !isUnwell(text) &&
      !signsOf(text).has('longAgo'),
    insteadOf: [head, injury, crash, numbness, unclear],
  },
  {
    label: 'brokenBone',
    isTold: (text) =>
      says([limbHurts, fell], anyOf([blowToHead.source, ofSpine.source]))(text) && !isUnwell(text),
    insteadOf: [numbness],
  },
  {
    // no blood clot of the leg swells a wrist
    label: 'brokenBone',
    isTold: says(
      [armJoint],
      /\b(legs?|calf|beine?|wade\w*|nog\w*|lydk\w*|piernas?|gemelo|pantorrilla)\b/,
    ),
    insteadOf: [clot],
  },
  {
    label: 'heartAttack',
    isTold: says([gripsChest], notAwake),
    insteadOf: [firstAid, emergency, ill, unclear],
  },
  {
    label: 'heatStroke',
    // dizzy without a drop of sweat needs no degrees to be told
    isTold: (text) =>
      says([sweatsNoMore])(text) &&
      (says([anyOf([inHeat.source, unsteady.source])])(text) || isUnwell(text)),
    insteadOf: [heat, ill, dazed, unclear],
  },
  {
    label: 'bloodInUrine',
    // Red urine counts here only with a fall or blow in the same message, the reverse of
    // `legNumb`, which a fall rules out. "The toilet door is red" fits the colours but fails on
    // "door".
    isTold: (text) => says([redUrine], notUrine)(text) && hasFallOrBlow(text),
    insteadOf: [injury, crash, bleedingInside, emergency, ill, unclear],
    isSure: true,
  },
]
