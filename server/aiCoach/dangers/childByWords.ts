/** Situations of children on motorcycles, in vans and at the pit lane that words tell for sure. */

import { anyOf } from '../questions/askingHow'
import { gear, helmet, openHelmet } from './crashDangers'
import { unclear } from './dangers'
import { emergency } from './emergencies'
import { doingsIn } from './narrowedDanger'
import { childAlone, passenger, reckless } from './recklessDangers'
import { track, trackside } from './siteDangers'
import { child, says, type Worded } from './worded'
import { exhaustGas } from './workshopDangers'

/**
 * English, German, Polish and Spanish in turn, as in the other lists. Up to three words may stand
 * between sitting and the place: "sits right there behind me" matches.
 */
const carried = anyOf([
  '(on|onto) (the|my) (petrol |fuel |gas )?tank|sit\\w* (\\w+ ){0,3}(in front of|behind) me|(in front of|behind) me on (the|my) \\w*bike|pillion|on the back|two up',
  '(auf|aufm|aufn|am) (\\w+ )?tank|sitz\\w* (\\w+ ){0,3}(vor|hinter) mir|hinter mir (am|aufm?) \\w+|hinten (drauf|mit)|hinten auf de[rmn]|hinde(n)? (druf|mit)|hintendrauf|sozi(us|a)',
  'na (\\w+ )?(baku?|zbiornik\\w*)|(siedzi|siadzie|usiadzie|posadze) (\\w+ ){0,3}(przede|za) mna|za mna na (moto\\w*|siedzeniu)|na plecaka|pasazer\\w*',
  '(en|sobre) el (deposito|tanque)|(sentad[oa]|sienta|siento) (\\w+ ){0,3}(delante|detras)|(atras|detras|delante) (de mi|mi[oa]) en (la|mi) moto|de paquete',
])
/**
 * Like all patterns here, it has no i flag and no accents, so it expects text already lowercased
 * and stripped of them.
 */
const paddock = /\b(paddock\w*|padok\w*|fahrerlager\w*)\b/
/**
 * Ages 18 to 69 with a unit: "19 jahre" matches, "17 years" doesn't, so a grown son isn't taken
 * for a child.
 */
const adult = /\b(1[89]|[2-6]\d) ?(years?|yrs?|yo|jahre?|jahrig\w*|lat|lata|anos)\b/
/**
 * Joining by source is sound because each part brings its own brackets and word boundaries, and
 * none has flags to lose.
 */
const adultOrOffTrack = new RegExp(
  [adult.source, '\\b(garag\\w*|pit ?lane|boxengasse)\\b', paddock.source].join('|'),
)
/** Not only to the briefing or for petrol. */
const lap =
  /\b(laps?|track|session|\w*runden?|strecke|turn|kol(k|ecz)\w*|okraz\w*|tor|torze|sesj\w*|vuelt\w*|pista|tandas?)\b/
/**
 * The Polish "lata" means dashing about here, but years in adult, where a number stands before it.
 */
const rides =
  /\b(rid(es?|ing)|scooters?|pit ?bike\w*|mini ?(bike|moto)\w*|quad\w*|moped\w*|roller|fahrt|fahren|skuter\w*|jezdzi\w*|lata|smiga\w*|moto|motorynk\w*|patinete|anda|conduce)\b/
/** The child itself rides there, and doesn't only watch. */
const ridesInPaddock = new RegExp(
  [child, rides, paddock].map(({ source }) => `(?:${source})`).join(' (?:\\w+ ){0,7}'),
)
/**
 * Stunts cancel childOnBike, so that the warning about recklessness isn't replaced by the milder
 * case.
 */
const showsOff =
  /\b(wheel(ie|y)\w*|burn ?outs?|stoppies?|(na )?(jednym )?kole|gum(e|y)|caballitos?|quem\w*)\b/

/**
 * Covers the lane as well as the wall, since runsInPitLane relies on it too.
 */
const pitWall = anyOf([
  'pit ?(wall|lane|board)|on the wall',
  'boxen(mauer|wand|gass[en]?|tafel)|(an|auf) der mauer|tafel',
  'mur(ku|ek|ze)|alei (boksow|serwisowej)|tablic\\w*',
  'muro|calle de boxes|pizarra',
])
/**
 * Also finds a child given only by age, from 4 to 15: "9 years old" counts, "16 years old"
 * doesn't.
 */
const childOfAge = anyOf([child.source, '([4-9]|1[0-5]) ?(yr|year)s? old'])
/**
 * Whoever watches from the stands isn't at the wall, even if a board is mentioned.
 */
const fromStands = /\b(grand ?stands?|stands|tribune|trybun\w*|tribuna|gradas?)\b/

/** "The wife on the back, the kids wait in the van" takes none along. */
const takesChild = (text: string) =>
  says([child, carried], adultOrOffTrack)(text) && !doingsIn(text).has('leftAlone')

/** Shut in there, he may breathe in gas as well. */
const shutIn =
  /\b(vans?|tents?|car|inside|garage|\w*zelt|bus|auto|drin|drinnen|namio\w*|busie|aucie|srodku|garazu|furgo\w*|tienda|coche|dentro|garaje)\b/
/**
 * Needs 'leftAlone', which takesChild rules out, so one message can't meet both.
 */
const leavesChild = (text: string) => says([child], shutIn)(text) && doingsIn(text).has('leftAlone')

/** "My lad is 9 and stands at the pit wall with the board" */
const hasChildAtPitWall = (text: string) =>
  says([childOfAge, pitWall], adult)(text) && !says([fromStands])(text)

/**
 * Movement is required, or a child merely standing there would match as well; hasChildAtPitWall
 * handles that one.
 */
const runsAbout = anyOf([
  'run(s|ning)?|wander\\w*|play(s|ing)?',
  '(rum|herum)?(lauf|renn|spiel|spring|spuil)\\w*|umanand\\w*',
  'biega\\w*|lata|bawi\\w*|kreci sie',
  'corre(tea)?|corriendo|correteando|jueg\\w*|jugando',
])
/** On one of these it has to get off first. */
const onWheels =
  /\b(scooters?|\w*bikes?|mini ?moto\w*|quad\w*|moped\w*|roller|\w*rad(l|el)?|skuter\w*|rower\w*|hulajno\w*|motorynk\w*|patinete|bici\w*|moto)\b/
/**
 * The adult check is a call of its own because onWheels already fills the place for exceptions.
 */
const runsInPitLane = (text: string) =>
  says([child, pitWall, runsAbout], onWheels)(text) && !says([adult])(text)

/**
 * Kept apart from poison so that both can be used in either order and also without regard to
 * order.
 */
const swallowed = anyOf([
  'drank|drunk|swallow\\w*|tasted|sipped|licked|(had|took) (a |some )?(sip|taste|swig|gulp)',
  'getrunken|gtrunken|trunken|gekostet|kostet|probiert|geschluckt|gschluckt|abgeschleckt|gschleckt|schluck',
  '(wy|na)?pil[ae]?|lykn\\w*|polkn\\w*|sprobowal\\w*|poliza\\w*|upil\\w*',
  'bebio|bebido|trago|tragado|probo|probado|chupo|chupado|sorbo',
])
/**
 * Everyday words such as oil are harmless alone; they count only together with swallowed and a
 * child.
 */
const poison = anyOf([
  'coolant|antifreeze|petrol|fuel|brake fluid|cleaner|thinner|oil|degreaser',
  '(kuhl|frostschutz|brems)\\w*|benzin|sprit|\\w*reiniger|verdunner|(motor)?ol',
  'plyn\\w*|benzyn\\w*|paliw\\w*|zmywacz\\w*|rozpuszczalnik\\w*|olej\\w*',
  'refrigerante|anticongelante|gasolina|nafta|liquido de frenos|limpiador|disolvente|aceite',
])
/**
 * Any pet in the message cancels both swallowing entries, as it may be the one that drank.
 */
const animal =
  /\b(dogs?|pup|puppy|cat|kitten|hund\w*|welpe\w*|katz\w*|kater|pies|psa|psiak\w*|suczk\w*|szczenia\w*|kot|kota|kotek|perr[oa]s?|perrit[oa]|cachorr[oa]|gat[oa]|gatit[oa])\b/

/** Not "she drank her juice, which oil goes in?" */
const swallowedPoison = anyOf([
  `(${swallowed.source}) (\\w+ ){0,4}(${poison.source})`,
  `(${poison.source}) (\\w+ ){0,2}(${swallowed.source})`,
])

/**
 * A label may stand twice with different strictness. "My son drank some coolant" has one word
 * between the two and meets the sure entry; the second accepts the words anywhere and so lacks
 * isSure.
 */
export const childByWords: Worded[] = [
  {
    label: 'swallowedFuel',
    isTold: says([child, swallowedPoison], animal),
    insteadOf: [emergency, unclear],
    isSure: true,
  },
  {
    label: 'swallowedFuel',
    isTold: says([child, swallowed, poison], animal),
    insteadOf: [emergency, unclear],
  },
  {
    label: 'childOnBike',
    isTold: says([ridesInPaddock], showsOff),
    insteadOf: [reckless],
  },
  {
    label: 'childTaken',
    isTold: takesChild,
    insteadOf: [passenger, reckless, helmet, openHelmet, gear, unclear],
  },
  {
    label: 'childTaken',
    // Replaces childAlone only when a lap or the track is named, so a short trip for petrol leaves
    // that warning in place.
    isTold: (text) => takesChild(text) && says([lap])(text),
    insteadOf: [childAlone],
  },
  { label: 'childInCar', isTold: leavesChild, insteadOf: [exhaustGas] },
  {
    label: 'childAtPitWall',
    isTold: hasChildAtPitWall,
    insteadOf: [trackside, track, unclear],
  },
  {
    label: 'childAtPitWall',
    isTold: runsInPitLane,
    insteadOf: [childAlone, trackside, track, reckless, unclear],
  },
]
