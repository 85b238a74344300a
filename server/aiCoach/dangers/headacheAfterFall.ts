/** Tells a mere headache after a fall from the signs that cannot wait for a doctor. */

import { anyOf } from '../questions/askingHow'
import { says } from './worded'

/**
 * The words for pain may come before or after the head, with up to three words between in most of
 * these patterns, so that "my head really does hurt" is found as well as "headache". It also
 * matches inside a denial such as "no headache", which is why none exists. Nothing here grades the
 * pain; that is left to alarming.
 */
const headache = anyOf([
  'head ?aches?|head (\\w+ ){0,3}(hurts?|aches?|aching|sore)|sore head',
  'kopf(weh|schmerz\\w*)|kopf (\\w+ ){0,3}(weh|schmerzt|brummt)|brummschadel',
  '(po)?bol(i|ala|ewa) (\\w+ ){0,3}glowa|glowa (\\w+ ){0,3}(po)?bol(i|ala|ewa)|bol(e|u)? glowy',
  'duel\\w* (\\w+ ){0,3}cabeza|dolor(es)? de cabeza|cabeza (\\w+ ){0,3}duel\\w*',
])
/** It grows or is strong, or something else is felt besides. */
const alarming = anyOf([
  'worse|(terrible|splitting|awful|severe|bad|massive|pounding|strong|worst)|killing me|(sleep|drows|doz|confus|dizz|wooz|fogg|daz|blurr|numb|tingl|vomit|slurr)\\w*|tired|sick|flash\\w*|stars|double|neck|remember|forg[eo]t\\w*|unconscious|(out|gone) (cold|for)|passed out|blacked out|ears?|nose|weak|balance|queasy|light|throbb\\w*|burst\\w*|irritab\\w*|moody|cry(ing)?|tearful|stronger|grow\\w*|increas\\w*|loads more|like mad|thumping|(is|s) back|\\d+ out of 10|now an? \\d+|eyes (open|shut)|what day|track of|asking|pins|taste|bright\\w*|one eye|words|concentrat\\w*|focus\\w*',
  'schlimm\\w*|stark\\w*|arger|immer mehr|nimmt zu|(wird|werden) (\\w+ ){0,4}mehr|\\d+ von 10|speib\\w*|falsche\\w*|furchtbar\\w*|hollisch\\w*|mude|schlafrig|schlaf\\w*|verwirrt|schwindl\\w*|schwummrig|benommen|verschwommen|doppelt|blitz\\w*|stern\\w*|taub|kribbel\\w*|nacken|genick|lall\\w*|erinner\\w*|vergess\\w*|gedachtnis\\w*|bewusstlos|ohnmacht\\w*|weggetreten|kurz weg|ohr\\w*|nase\\w*|schlecht|ubel|erbroch\\w*|gekotzt|gleichgewicht|licht\\w*|watt\\w*|hell|pocht|hammert|platz\\w*|gereizt|heul\\w*|wein(e|en)|worte?|konzentr\\w*',
  'gorzej|coraz|\\d+ na 10|nasil\\w*|narasta|mocn\\w*|siln\\w*|strasznie|okropn\\w*|tak ze|senn\\w*|spac|spie|zmeczon\\w*|zawrot\\w*|kreci|zamroczon\\w*|oszolomion\\w*|podwojn\\w*|rozmaz\\w*|niewyrazn\\w*|blysk\\w*|gwiazd\\w*|dretw\\w*|mrowi\\w*|kark\\w*|szyj\\w*|belkocz\\w*|pamieta\\w*|pamiec\\w*|przytomn\\w*|film|uszach|uch(o|a|u)|nos(a|ie)?|niedobrze|mdli|wymiot\\w*|rzyg\\w*|swiatlo|peka|lupie|pulsuj\\w*|drazliw\\w*|placz\\w*|slow(a|o)?|przypomn\\w*|zapomin\\w*|skupi\\w*',
  'peor|empeor\\w*|\\d+ (de|sobre) 10|(va|duel[ae]) a? ?mas|cada vez|fuerte|much(o|isimo)|horrible|fatal|sueno|dorm\\w*|cansad\\w*|mare\\w*|confus\\w*|aturdid\\w*|atontad\\w*|borros\\w*|doble|destell\\w*|flash\\w*|luz|luces|hormigue\\w*|cuello|nuca|memoria|acuerdo|recuerdo|conocimiento|oidos?|nariz|nausea\\w*|vomit\\w*|equilibrio|late(n)?|estall\\w*|revent\\w*|flipas|irritabl\\w*|llor\\w*|monton|uno al diez|palabras|concentr\\w*|gafas de sol',
])

/** "No headache or anything" */
const none = anyOf([
  '(no|without( a)?) (head ?ache|sore head)\\w*|head (doesn t|doesnt|isn t|isnt) (\\w+ )?(hurt|ache|sore)',
  '(kein\\w*|ohne) (kopf\\w*|brummschadel)|kopf (\\w+ ){0,2}nicht weh',
  'glowa (\\w+ )?nie boli|nie boli (\\w+ )?glowa|bez bolu glowy',
  'no me duele (\\w+ )?cabeza|sin dolor de cabeza',
])

/**
 * True for a headache with no word from alarming or none: "my head aches a bit" passes, "my head
 * aches and it's getting worse" fails on "worse", and "no headache" fails on none. The two vetoes
 * are joined through their sources because says takes a single pattern for what must be absent.
 * The fall itself is not tested, so whoever uses this must know of it from elsewhere. Since
 * alarming is broad, a doubtful word makes the answer false and the headache is not taken for a
 * mere one.
 */
export const hasOnlyHeadache = says([headache], anyOf([alarming.source, none.source]))
