/** Faster riders who come from behind: whether to make room for them. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { Basic } from './trackDayBasics'

/**
 * Recognises questions about faster riders coming from behind and gives them all the same advice.
 * The patterns cover three ways of asking: whether to let others past, what to do when being
 * overtaken, and whether to move over or hold the line. The entries at the end join the patterns
 * to the text, in two exports, because the third way has to be tried at another point than the
 * first two.
 */
export const choosing = anyOf([
  'or|should|when|better|how',
  'oder|soll\\w*|wann|besser|wie',
  'czy|lepiej|kiedy|powin\\w+|jak',
  'o|mejor|cuando|debo|deberia|como',
])

/**
 * Up to three words may stand in each gap of the English pattern: in "let the faster riders
 * through", "the" fills the first and "riders" the second. Where a language allows the rider and
 * the verb to change places, both orders are listed. A longer gap would start to join words from
 * unrelated parts of a sentence.
 */
const letPast = anyOf([
  'let(ting)? (\\w+ ){0,3}(quicker|faster|others|people|riders|guys|lads|them) (\\w+ ){0,3}(past|by|through)|get\\w* out of their way',
  '(schneller\\w*|andere\\w*|leute) (\\w+ ){0,3}(vorbei|durch) ?(zu)?lass\\w*|lass\\w* (\\w+ ){0,3}(schneller\\w*|andere\\w*|leute) (\\w+ ){0,2}(vorbei|durch)',
  '(prze|pu)(pusci|puszcza)\\w* (\\w+ ){0,2}(szybsz\\w*|innych)|puscic (\\w+ ){0,2}szybsz\\w*|(szybsz\\w*|innych) (\\w+ )?(prze)?(pusci|puszcza)\\w*',
  '(dej\\w*) (\\w+ ){0,2}pasar (\\w+ ){0,3}(rapid\\w*|otros|demas)|(dej\\w*) (\\w+ ){0,4}(rapid\\w*|otros|demas) (\\w+ )?pas\\w+',
])

/** "What do I do when somebody overtakes me?" */
const beingPassed = anyOf([
  '(do i do|behave|react) (\\w+ ){0,6}(pass|overtak)\\w* me|how (\\w+ ){0,3}being (passed|overtaken)|(pass|overtak)\\w* me (\\w+ ){0,6}what (am i|do i|should i|must i) (\\w+ ){0,3}do$',
  '(mach\\w*|verhalt\\w*|tu) ich (\\w+ ){0,7}uberhol\\w*|uberhol\\w* mich (\\w+ ){0,6}(was (mach\\w*|tu\\w*|soll) ich( da| dann| tun| machen)?|wie verhalte ich mich( da| dann)?)$',
  '(robic|zrobic|zachowac|zachowywac) (\\w+ ){0,5}mnie (\\w+ )?wyprzedza\\w*|mnie (\\w+ )?wyprzedza\\w* (\\w+ ){0,6}(co (mam )?z?robi\\w*( wtedy)?|jak sie zachow\\w*)$',
  '(hago|comport\\w*|reacciono) (\\w+ ){0,5}me (adelant|pas)[ae]n?|me (adelant|pas)[ae]n (\\w+ ){0,7}(que (hago|debo hacer)|como (me )?(comport|reaccion)\\w*)$',
])

/** "Should I move over, or just hold my line?" */
const movingOver = anyOf([
  '(move|pull|go) (over|aside|to (the|one) side|off (the )?line)|(make|give (them|him|her)) (\\w+ )?(way|room|space)|out of (the|their|his) way|(hold|keep|stay on|stick to|ride) (my|the|your) (own )?line|look (back|behind|over my shoulder)|(ease|back) off|slow down|lift off',
  'platz (\\w+ )?mach\\w*|mach\\w* (\\w+ ){0,2}platz|aus\\w*weich\\w*|zur seite|aus dem weg|auf (der|meiner) (ideal)?linie|linie (\\w+ )?(halt|bleib)\\w*|umschau\\w*|nach hinten schau\\w*|vom gas|langsamer',
  'zjezdza[cm]|zjechac|ustap(ic|ie)|ustepowac|ustepuje|zrobic (\\w+ )?miejsce|z drogi|trzymac (\\w+ )?lini\\w*|ogladac|odpuszczac|odpuscic|zwolnic|zwalniac',
  'me aparto|apartarme|me quito de (en medio|la trazada)|quitarme de (en medio|la trazada)|hac(erme|erles)? (\\w+ ){0,2}(lado|sitio|hueco)|(sigo|mantengo|seguir|mantener|mantenerme|aguanto) (\\w+ ){0,2}(trazada|linea)|mir(o|ar) (hacia |para )?atras|aflojo|aflojar',
])
/**
 * The German and Polish parts look ahead, because "faster" there may belong to something other
 * than a rider: "schnellere" counts, but "schnellere Runde" is about a lap and "szybszy czas"
 * about a time, and neither does. A new noun of that kind belongs in the lookahead.
 */
const fromBehind = anyOf([
  '(passes|passing|pass|overtakes?|overtaking|catch|catches|lap|laps|lapping) me|from behind|(come|comes|coming) up behind|(got|get|getting|being|been) lapped|lapped by|(faster|quicker) (\\w+ )?(guys?|lads?|riders?|people|bikes?|ones?|lot|comes?|behind)|(someone|somebody|anyone|riders?|people) (\\w+ )?(faster|quicker)',
  'uberhol\\w* mich|mich (\\w+ ){0,4}uberhol\\w*|von hinten|schnellere[nr]?(?! (\\w+ )?(linie|runde|zeit|kurve|gruppe))',
  'wyprzedzaj?a? mnie|mnie (\\w+ ){0,3}(wyprzedzaj?a?|dogania\\w*)|szybs(i|zy|zych|zym|zemu)(?! (czas|lini))',
  'me (\\w+ )?(adelantan?|pasan?|doblan?|alcanzan?)|por detras|los (mas )?rapidos|(alguien|uno) (\\w+ )?(mas )?rapido',
])
const decidingIt = anyOf([
  '(should|do|must|shall) i|or (just )?(hold|keep|stay|move|ride|let)',
  '(soll|muss|sollte) ich|oder',
  'czy|mam|lepiej|powin\\w+',
  'debo|deberia|tengo que|hay que|mejor|o',
])

/**
 * One text serves every entry below, so it has to fit both someone who asks whether to make room
 * and someone who asks what to do when overtaken. It has no placeholders and depends on nothing in
 * the records. The four languages give the same advice in the same order: hold the line, what not
 * to do, then what may be done on a straight.
 */
const text: Texts = {
  en: 'Hold your line and your pace, and let them find the way past: whoever comes from behind has to pass you safely. Never brake, swerve or look back for them. If you want to make it easy, ease off a little on a straight and stay on your side of it.',
  pl: 'Trzymaj swoją linię i tempo, a oni sami znajdą drogę: za bezpieczne wyprzedzenie odpowiada ten, kto jedzie z tyłu. Nie hamuj, nie zjeżdżaj gwałtownie i nie oglądaj się. Jeśli chcesz im ułatwić, odpuść trochę gaz na prostej i zostań po swojej stronie.',
  de: 'Halt deine Linie und dein Tempo und lass sie den Weg vorbei selbst finden: Wer von hinten kommt, muss sicher überholen. Brems nicht für sie, weich nicht aus und schau nicht zurück. Willst du es ihnen leicht machen, nimm auf einer Geraden etwas Gas weg und bleib auf deiner Seite.',
  es: 'Mantén tu trazada y tu ritmo, y que busquen ellos por dónde pasar: quien viene por detrás debe adelantar con seguridad. No frenes, no te apartes de golpe ni mires atrás. Si quieres ponérselo fácil, afloja un poco en una recta y quédate en tu lado.',
}

export const lettingPast: Basic[] = [
  { told: [letPast, choosing], text },
  { told: [beingPassed], text },
]

/** It comes before the guess of what is meant, which may take it for a question of how to overtake. */
export const makingRoom: Basic = { told: [movingOver, fromBehind, decidingIt], text }
