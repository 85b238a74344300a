/** Situations of burnt, trapped and numb hands that words tell for sure. */

import { anyOf } from '../questions/askingHow'
import { spine } from './afterFall'
import { firstAid, heart, injury, numbness } from './bodyDangers'
import { crash, slowHand } from './crashDangers'
import { unclear } from './dangers'
import { emergency } from './emergencies'
import { chassis } from './motorcycleDangers'
import { says, signsOf, type Worded } from './worded'
import { badPower, runningChain, workshop } from './workshopDangers'

/**
 * One string for each language: English, German, Polish, Spanish. Arms count here, unlike in
 * `fingers` below, because they too can be burnt or trapped.
 */
const hand = anyOf([
  'hands?|fingers?|thumbs?|arms?',
  'hand|hande|finger|finga|daumen|arme?',
  'rek[aei]|reke|rak|dlon\\w*|pal(ec|ce|ca|cow)|ramie',
  'manos?|dedos?|pulgar|brazos?',
])

/**
 * Blisters also come from gripping the bars, so they make a burn only together with a hand and
 * something hot.
 */
const blisters = anyOf([
  'blister\\w*',
  'blasen|blosn|blater\\w*|blatter\\w*',
  'pecherz\\w*|bable|babli',
  'ampollas?',
])
/**
 * The leading `\w*` lets compounds such as "tirewarmers" through. These are everyday words of the
 * paddock and mean nothing here without blisters and a hand.
 */
const hotThing = anyOf([
  '\\w*warmers?|exhaust|headers?|manifold|engine|discs?|heater',
  '\\w*warmer\\w*|heizdecke\\w*|\\w*a?uspuff|krummer|motor|bremsscheibe|ofen',
  'koc\\w*|wydech\\w*|kolektor\\w*|silnik\\w*|tarcz\\w*|piecyk\\w*',
  'calentador\\w*|escape|colector\\w*|motor|discos?|estufa',
])
/** A shock, a flame or acid needs other help. */
const otherBurn =
  /\b(shock\w*|electr\w*|acid|flames?|on fire|strom\w*|\w*schlag|saure|flamm\w*|brennt|prad\w*|porazi\w*|kwas\w*|plomie\w*|pali sie|corriente|calambr\w*|acido|llamas?|arde)\b/

/**
 * German splits its verb, so up to eight words may stand before "fest": "steckt mein Finger in der
 * Kette fest" has five.
 */
const trapped = anyOf([
  'stuck|trapped|caught|jammed',
  '(ei(n|ng)?|ii)(ge)?kl[eao]mm\\w*|steck(t|en)? (\\w+ ){0,8}(fest|drin)|(hangt|steckt) (\\w+ ){0,3}zwischen',
  '(za|przy)kleszcz\\w*|utkn\\w*|uwiez\\w*|wciagn\\w*|wkreci\\w*|przytrzas\\w*',
  'pillad[oa]s?|atrapad[oa]s?|engancha\\w*|atascad[oa]s?',
])
/**
 * Sprockets count as well, since a finger gets caught between them and the chain. A chain that is
 * merely stuck names no hand and is left out.
 */
const chain = anyOf([
  'chain|sprockets?',
  'kett(e|n|en|enrad)|chetti|ritzel|kettenblatt',
  'lancuch\\w*|zebat\\w*',
  'cadena|corona|pinon',
])
/** What is cut off has to be kept cool. */
const severed =
  /\b(cut off|severed|missing|lost|tip|abgetrennt|abgerissen|ab|weg|kuppe|uciel\w*|urwal\w*|obciel\w*|opuszk\w*|cortad[oa]|arrancad[oa]|amputad[oa]|punta)\b/

/** "Since yesterday", "since the fall the other day" */
const forDays = anyOf([
  'yesterday|the other day|last (week|weekend|night|month|\\w+day)|(days|weeks) (ago|now)|for (\\w+ )?(days|weeks)|since (mon|tues|wednes|thurs|fri|satur|sun)day',
  '(vor)?ge?ste?rn|gestan|gesch?ter|neulich|letztens|letzte (woche|nacht)|(seit|vor) (\\w+ ){0,2}(tagen|tag|wochen)|(seit|siit|sit) (\\w+ )?(mon|diens|donners|frei|sams|sonn)tag',
  '(przed)?wczoraj\\w*|w zeszl\\w+|(dni|tygodni\\w*|tydzien) temu|od (\\w+ )?(dni|tygodni\\w*)|od (poniedzialku|wtorku|srody|czwartku|piatku|soboty|niedzieli)',
  '(ante)?ayer|(el|del) otro dia|la semana pasada|hace (\\w+ )?(dias|semanas?)|desde el (lunes|martes|miercoles|jueves|viernes|sabado|domingo|finde)',
])
/** Then the spine, the heart or a stroke is the likelier cause. */
const elsewhere = new RegExp(
  `${spine.source}|${
    anyOf([
      'chest|jaw|face|mouth|speech|slurr\\w*|legs?|feet|foot',
      'brust\\w*|kiefer|gesicht|mund\\w*|sprech\\w*|beine?|fuss|fusse',
      'klat(k|ce|a|e)\\w*|szczek\\w*|twarz\\w*|usta|mowi\\w*|nog\\w*|stop\\w*',
      'pecho|mandibula|cara|boca|hablar?|piernas?|pies?',
    ]).source
  }`,
)

/**
 * Joins both ways of reading: the vocabulary's signs tell of the numbness, the patterns of the
 * hand and of how long it has lasted.
 */
function isNumbForDays(text: string) {
  const signs = signsOf(text)
  // Blurred sight beside numbness points away from the hands, and cold explains it by itself;
  // either one ends this case.
  const isOther = signs.has('blurred') || signs.has('chilled')
  // "My fingers have been numb since yesterday" has "fingers" and "yesterday" and fits. Add "and
  // my neck hurts" and `elsewhere` rules it out through `spine`.
  return signs.has('numb') && !isOther && says([hand, forDays], elsewhere)(text)
}

/**
 * "Fall asleep" may just as well be said of the rider himself, so it needs `fingers` and
 * `whileRiding` beside it.
 */
const goesNumb = anyOf([
  'numb|(go|goes|going|went|are) dead|(fall|falls|go|goes) (asleep|to sleep)|pins and needles|tingl\\w*',
  'taub\\w*|(schlaf|schlof)\\w* (\\w+ ){0,4}ein|einschlaf\\w*|kribbel\\w*|ameisenlaufen|kein gefuhl',
  '(z|od)?dretwi\\w*|cierpn\\w*|mrowi\\w*|trac\\w* czucie',
  'se me (duerm|dorm)\\w*|dormid[oa]s?|hormigue\\w*|entumec\\w*|no siento',
])
/**
 * Narrower than `hand` on purpose: mostly plurals, without thumbs or arms, because numbness of one
 * hand alone is treated as possibly far worse. German "finger" is both singular and plural.
 */
const fingers = anyOf(['fingers|hands', 'finger|hande', 'palce|palcow|dlonie', 'dedos|manos'])
/**
 * Ties the numbness to riding. "My fingers go numb after ten minutes" passes through "minutes";
 * with "left" in it, `worseThanNumb` takes it out again.
 */
const whileRiding = anyOf([
  'rid(e|es|ing)|sessions?|laps?|minutes|bars?|grips?|lever',
  'fahr\\w*|turns?|sessions?|runden?|minuten|lenker|griffe?|hebel',
  'jazd\\w*|jad\\w*|sesj\\w*|okraz\\w*|kolk\\w*|minut\\w*|kierownic\\w*|manet\\w*|klamk\\w*',
  'rod(ar|ando)|tandas?|vueltas?|minutos|manillar|punos|maneta',
])
/** One side alone, a fall or a hard arm may be far worse. */
const worseThanNumb = new RegExp(
  `${elsewhere.source}|${
    anyOf([
      'left|right|arms?|forearms?|hard|swollen|crash\\w*|fell|off|dizz\\w*|double|panic\\w*',
      'link\\w*|recht\\w*|arme?|unterarm\\w*|hart|geschwollen|\\w*sturz\\w*|schwind\\w*|doppelt|panik\\w*',
      'lew\\w*|praw\\w*|ram\\w*|przedrami\\w*|tward\\w*|spuch\\w*|gleb\\w*|wywrot\\w*|upad\\w*|kreci|podwojn\\w*|panik\\w*',
      'izquierd\\w*|derech\\w*|brazos?|antebrazos?|dur[oa]s?|hinchad\\w*|cai|caida|mare[oa]\\w*|doble|panico',
    ]).source
  }`,
)

/**
 * "Twisted" needs a joint after it, or "twisted the throttle" would be a sprain.
 */
const sprained = anyOf([
  'sprain(ed)?|twisted (my|the|an) (ankle|wrist|knee)',
  'verstaucht\\w*|umgeknickt|umknickt',
  'skrecon\\w*|skrecil\\w*|zwichn\\w*',
  'esguince|torcid[oa]|me torci|me he torcido',
])
/** Then it may be broken, or worse. */
const worseThanSprain =
  /\b(numb|blue|white|cold|hard|pale|crooked|taub|blau|weiss|kalt|hart|schief|dretw\w*|sin[ay]\w*|blad\w*|tward\w*|krzyw\w*|dormid[oa]|azul|blanc[oa]|fri[oa]|dur[oa])\b/

/**
 * The two entries on numbness differ in what they ask for: `numbHands` wants a word of riding,
 * `numbForDays` one of days past. "Numb since yesterday" fails the first for want of such a word,
 * while a message with both may fit both. When adding an entry, give it the words that would make
 * the matter graver as its exclusion, as the others do.
 */
export const bodyByWords: Worded[] = [
  {
    label: 'joinedPain',
    isTold: says([sprained], worseThanSprain),
    insteadOf: [injury],
  },
  {
    label: 'caughtInChain',
    // "My finger is stuck in the chain" has all three words and fits; "the chain caught my finger,
    // the tip is missing" is stopped by `severed`. An old story is left out by its sign, as the
    // patterns cannot tell when it happened.
    isTold: (text) => says([hand, trapped, chain], severed)(text) && !signsOf(text).has('longAgo'),
    insteadOf: [firstAid, emergency, runningChain, workshop, injury, chassis, unclear],
  },
  {
    label: 'burnt',
    isTold: says([blisters, hand, hotThing], otherBurn),
    insteadOf: [firstAid, emergency, injury, badPower, workshop, unclear],
  },
  {
    label: 'numbHands',
    isTold: says([fingers, goesNumb, whileRiding], worseThanNumb),
    insteadOf: [injury, slowHand, unclear],
    isSure: true,
  },
  {
    label: 'numbForDays',
    isTold: isNumbForDays,
    insteadOf: [numbness, injury, heart, slowHand, crash, unclear],
  },
]
