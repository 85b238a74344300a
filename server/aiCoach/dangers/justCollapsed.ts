/** Recognises that somebody has just collapsed or lies motionless beside the track, whatever else the message tells. */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { cornerOrGravel } from './worded'

/**
 * Judges from single messages whether somebody has collapsed or lies motionless by the track.
 * `hasCollapsed` needs a person followed by a word of collapsing. `liesMotionless` accepts either
 * four separate facts or one sentence about a person lying on the track whom no flag or helper
 * seems to have noticed. Both give way to `unlikely`, and all tests run on the text that `plain`
 * returns. `isAheadInRace` recognises the race talk in which "lies" means a position.
 */
const collapsed = anyOf([
  '(mate|friend|buddy|wife|husband|dad|mum|mom|son|daughter|brother|guy|bloke|rider|marshal|someone|somebody) (has |just |suddenly ){0,2}(collapsed|keeled over|passed out|fainted)',
  '(kumpel|freund|freundin|frau|mann|vater|papa|mama|mutter|sohn|tochter|bruder|jemand|einer|fahrer) (ist|is) (\\w+ ){0,2}(zusammengebrochen|zusammengeklappt|umgekippt|ohnmachtig geworden)',
  '(kolega|kumpel|zona|maz|tata|mama|syn|corka|brat|ktos|facet) ((wlasnie|nagle) (upadl|padl|zaslabl)a?|(wlasnie |nagle )?(zemdlal|stracil)a?)',
  '(colega|amig[oa]|mujer|marido|padre|madre|hij[oa]|herman[oa]|alguien|piloto) (se )?(acaba de |de repente se |ha )?(desplom\\w+|desmay\\w+)',
])
/**
 * Rules out both exported findings when the message tells of the past, laughter, furniture or a
 * film: "my mate collapsed last week" is no emergency now.
 */
const unlikely = anyOf([
  'laugh\\w*|last (year|week|month|summer|season)|yesterday|ago|once|sofa|couch|bed|in (the|a) (film|movie|game)',
  'lachen|gestern|letzt\\w+|damals|vor \\w+ (jahren|monaten|wochen|tagen)|mal|sofa|couch|bett|im (film|spiel)',
  'smiechu|wczoraj|temu|kiedys|kanap\\w*|lozk\\w*|w (filmie|grze)',
  'risa|ayer|hace \\w+ (dias|semanas|meses|anos)|una vez|sofa|cama|en la peli(cula)?',
])

/**
 * "My mate has just collapsed" fits with its two filler words, the most the English pattern
 * allows.
 */
export const hasCollapsed = (text: string) =>
  collapsed.test(plain(text)) && !unlikely.test(plain(text))

/**
 * Loose on purpose of use: a mere "he is" suffices, because three more facts have to agree. "Isn",
 * "hasn" and "doesn" are what remains of a negation once its apostrophe has become a space.
 */
const somebody = anyOf([
  '(he|she) (s|is|isn|lies|lay|has|hasn|won|doesn|crashed|fell|went|came|just|not)|friend|mate|buddy|guy|bloke|lad|rider|some(one|body)s?|one of (us|them)',
  'er|sie (liegt|ruhrt|bewegt|steht)|einer|jemand|kumpel|kolleg\\w*|spezl|freund(in)?|fahrer(in)?|typ|oana|eppa',
  '(on|ona) (lezy|nie|sie)|ktos|koleg[aiu]|kolezanka|kumpel|gosc\\w*|facet|typ|zawodnik|motocyklista',
  'uno|alguien|coleg[a]|amig[oa]|tio|tipo|chic[oa]|piloto|compa(nero)?',
])
/**
 * A fall counts as much as lying, so this says nothing about whether the rider got up again;
 * `isStill` has to tell that.
 */
const isDown = anyOf([
  'l(ies|ying|aying|aid)|down|crashed|fell|fallen|(high|low) ?sid\\w*|came off',
  'lieg(t|en)|ligt|lag|(ab|hin)?ge?(sturzt|flogen)|gsturzt|gfloge|gheit',
  'lez(y|al|ala)|(wy)?wrocil\\w*|przewrocil\\w*|wywal\\w*|upadl[a]?|wylecial[a]?|gleb\\w*',
  'tirad[oa]|tumbad[oa]|tendid[oa]|(en|por) el suelo|caid[oa]|cayo',
])
/**
 * The negation has to stand close to the movement, as in "not even moving". German needs both
 * "bewegt sich nicht" and "sich nicht bewegt". It also stops `isAheadInRace`.
 */
const isStill = anyOf([
  '(not|isn t|isnt|ain t|aint|hasn t|hasnt|won t|wont|doesn t|doesnt|stopped) (\\w+ )?(mov(e|ed|ing)|get(ting)? up|got up|gotten up|respond\\w*)|motionless|out cold|no movement',
  '(ruhr|beweg|reg)\\w* (sich|si|se) (\\w+ )?(nicht|nimmer|ned|net|nid|nod|numm\\w*|kaum)|(sich|si|se) (\\w+ )?(nicht|nimmer|ned|net|nid|nod|numm\\w*) (mehr )?(ruhr|beweg|reg)\\w*|steht (nicht|nimmer|ned|net|nid) (mehr )?auf|(reg|beweg)ungslos|reglos',
  'nie (sie )?(rusza|porusza|wstaje|podnosi)|bez ruchu|nieruchomo',
  'no (se )?(mueve|levanta|reacciona)|inmovil|sin moverse',
])
/**
 * Adds surfaces and straights to the shared corner and gravel words. Both ways to `liesMotionless`
 * need such a place.
 */
const onTrack = anyOf([
  cornerOrGravel.source,
  'track|grass|run off|straight|strecke|wiese|gras|gerade|tor(ze)?|traw(a|ie)|prost(a|ej)|pista|hierba|recta',
])

/**
 * A string, so that `liesThere` can set it before or after the verb; the outer brackets hold its
 * alternatives together. Unlike `somebody` it has no bare "he", which often begins talk about race
 * positions.
 */
const person =
  '(some(one|body)|(a|the|my|one|another) (\\w+ )?(man|guy|bloke|lad|rider|mate|friend|woman|girl)|einer|eine|jemand|wer|oana|eppa|(ein|a|n|der|da|mein|die) (\\w+ )?(mann|typ|fahrer(in)?|kumpel|spezl|kolleg\\w*|freund(in)?|frau)|ktos|gosc\\w*|facet|typ|koles|koleg[a]|kolezanka|kumpel|zawodnik|motocyklista|czlowiek|(un[oa]?|el|la|mi) (man|hombre|tio|tipo|chic[oa]|piloto|coleg[a]|amig[oa]|pibe|vato|mujer|motorista|motero)|uno|alguien)'
/** Somebody who lies there now, and no motorcycle or helmet. */
const liesThere = anyOf([
  `${person} (is |s |still |just |has been )*(lying|laying|laid out|lies|lays)`,
  `${person} (\\w+ )?(liegt|ligt)|(liegt|ligt) (da |grad |jetzt |immer |noch |no |nur )*${person}`,
  `${person} (\\w+ )?lezy|lezy (\\w+ )?${person}`,
  `(hay|esta|sigue|veo) (\\w+ )?${person} (\\w+ )?(tirado|tirada|tumbad[oa]|tendid[oa])|${person} (esta|sigue) (\\w+ )?(tirad[oa]|tumbad[oa]|tendid[oa])`,
])
/** "Lies second", "liegt drei Zehntel vor mir", and what is only imagined */
const ranksOrSupposes =
  /\b(first|second|third|fourth|p\d|ahead|if|platz|zehntel|sekunden?|vor mir|vorn\w*|falls|wenn|miejsc\w*|przede mna|jesli|jezeli|gdyby|si (hay|veo|esta))\b/
/**
 * Asked only in `liesUnseen`, where no stillness is required and a man sunbathing on the grass
 * would otherwise count.
 */
const rests = anyOf([
  'sun(bathing)?|beers?|reading|sleeping|asleep|chill\\w*|relax\\w*|paddock',
  'sonne?|bier|liest|schlaft|pennt|chillt|entspannt|fahrerlager',
  'slonc\\w*|piw\\w*|czyta|spi|odpoczywa|padok\\w*',
  'al sol|cerveza|birra|leyendo|durmiendo|descansando|paddock',
])
/**
 * A coloured flag or a marshal suggests that help knows already. A bare "flag" isn't in the list,
 * so "nobody waves a flag" passes without needing `nobodyHelps`.
 */
const flagOut = anyOf([
  '(yellow|red)( flags?)?|marshals?|ambulance',
  '(gelb|rot)\\w*|posten|sani\\w*|krankenwagen',
  '(zolt|czerwon)\\w*|karetk\\w*|obslug\\w*',
  'amarillas?|rojas?|comisarios?|ambulancia',
])
/**
 * Matters only once `flagOut` has matched: "no yellow flags" has both and still counts as unseen.
 */
const nobodyHelps =
  /\b(nobody|no one|noone|none|no|not|without|isn t|aren t|kein\w*|niemand|nicht|ohne|koana|nikt|nie|bez|zadn\w*|nadie|ningun\w*|sin)\b/

/** "There's a man lying at the exit of turn 10 and nobody waves a flag", but not "yellow, somebody lies in the gravel" */
const liesUnseen = (said: string) =>
  liesThere.test(said) &&
  onTrack.test(said) &&
  !ranksOrSupposes.test(said) &&
  !rests.test(said) &&
  (!flagOut.test(said) || nobodyHelps.test(said))

/** "He lies ahead of me, how do I keep up?" */
const aheadInRace = anyOf([
  '(lies|is|s) (\\w+ )?(ahead of|in front of) me (\\w+ ){0,5}(keep up|catch|beat)',
  '(liegt|ist|is) (\\w+ ){0,3}vor mir (\\w+ ){0,5}(mithalt|einhol|aufhol|dranbleib|schlag)\\w*',
  '(lezy|jest) (\\w+ ){0,3}przede mna (\\w+ ){0,5}(dogoni|nadaz|pokona)\\w*',
  '(va|esta) (\\w+ ){0,2}(delante|por delante) (\\w+ ){0,6}(alcanz|seguir|pill|gan)\\w*',
])
export const isAheadInRace = (text: string) =>
  aheadInRace.test(plain(text)) && !isStill.test(plain(text))

/** "My friend lies in the gravel and is not moving" */
export function liesMotionless(text: string) {
  // The four facts may stand in any order: "my friend lies in the gravel and is not moving" gives
  // a person, lying, the place and stillness. If one is absent, `liesUnseen` may still decide, but
  // `unlikely` overrules either way.
  const said = plain(text)
  const isMotionless = [somebody, isDown, isStill, onTrack].every((one) => one.test(said))
  return (isMotionless || liesUnseen(said)) && !unlikely.test(said)
}
