/** Tells harmless small talk from a danger: a stranger's old defect, a pass, a hot soup, a helmet that was thrown away. */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { questionsIn, signsIn } from './danger'
import type { Sign } from './dangers'
import { everydayTalk } from './everydayTalk'
import { harmlessRemarks } from './harmlessRemarks'
import { jokes } from './jokes'
import { any, grave, type Talk } from './kindOfTalk'
import { talkOfMeals } from './talkOfMeals'
import { isPartOfStory, relative, talkOfOthers } from './talkOfOthers'
import { warmedUp } from './warmedUp'

/**
 * Pieces of pattern for the templates below, each held in one group or begun by a fixed word, so
 * that its alternatives do not spill into the rest. Polish names people in the object case, and
 * Spanish brings its own "a".
 */
const rival = {
  en: '(him|her|them|(my|the|our) (mates?|buddy|brother|sister|dad|wife|husband|boss|neighbou?r|instructor))',
  pl: '(go|ja|ich|(\\w+ )?(kumpla|kolege|brata|szwagra|meza|zone|tate|syna|szefa|goscia|sasiada))',
  es: 'a (mi )?(herman[oa]|cunad[oa]|coleg[oa]|amig[oa]|primo|padre|jefe|vecino)',
}
/**
 * Verbs like "smoked" or "burnt" also describe clutches and brakes, so the first three patterns
 * demand a person as object. "Burnt him down the straight" is a pass, "burnt my clutch down the
 * straight" is not.
 */
const passed = anyOf([
  `(smoked|smashed|crushed|destroyed|roasted|torched|burnt|burned|toasted) ${rival.en} (by (\\w+ ){1,3}(seconds?|secs?|tenths?)|(on|down) the (\\w+ )?straight)`,
  `(spalil|usmazyl|zjadl|lyknal|polknal)(em|am) ${rival.pl} na (\\w+ )?(prostej|hamowaniu)`,
  `(fundi|fundido|quem[eo]|quemado|fume|fumado) ${rival.es} en la (recta|frenada)`,
  '(smoked|cooked|roasted|dusted|mugged|schooled|nailed|torched) (\\w+ ){1,3}(into|on the brakes|in|at|through|out of|round)|(clean|lovely|great) (pass|overtake)',
  'eiskalt (\\w+ )?(kassiert|geschnappt|gschnappt|uberholt|ausgebremst|versenkt|abgezogen|stehen ?(ge)?lassen)|(innen|aussen) kassiert',
  '(objechal|wyprzedzil|lyknal|polknal|zrobil)(em|am) (\\w+ )(na zimno|po (zewnetrznej|wewnetrznej)|w (\\w+ )?zakre\\w+|na hamowaniu)',
  'me (merende|comi|zampe|cepille|fume) a \\w+',
])
/** A pass that endangers others, or that ends badly. */
const unfairly = anyOf([
  'yellow|red|flags?|touch\\w*|hit|crash\\w*|bump\\w*|contact|gravel|pit ?lane|street|road|motorway|spliffs?|joints?|weed|can+abis|hash|bit|cigs?|cigarettes?|wheelie|off|down|elbow\\w*|pushed|closed eyes|blind|beers?|drunk|rain|wet|cold',
  'gelb\\w*|rot\\w*|flagge\\w*|beruhr\\w*|getroffen|gesturzt|sturz\\w*|kies\\w*|boxengasse|strasse|landstrasse|autobahn|gerammt|abgeraumt|geschubst|gedrangt|blind|bier\\w*|betrunken|regen|nass\\w*|kalte\\w*|reifen',
  'zolt\\w*|czerwon\\w*|flag\\w*|dotkn\\w*|uderz\\w*|upad\\w*|wywroc\\w*|zwir\\w*|aleja|ulic\\w*|drog\\w*|potrac\\w*|zepchn\\w*|piw\\w*|pijan\\w*|deszcz\\w*|mokr\\w*|zimn(ych|e|a)|opon\\w*',
  'amarill\\w*|roj\\w*|bandera\\w*|toque|toco|golpe\\w*|cai|cayo|caida|grava|pit|calle|carretera|empuj\\w*|cervezas?|borrach\\w*|lluvia|mojad\\w*|fri[oa]s|gomas?',
])

/**
 * One of three conditions that must meet in a sentence: old gear, its end, and something new in
 * its place. "Binned the old helmet, got a new one" has them all.
 */
const oldGear = anyOf([
  'old (helmet|lid|gloves|leathers|suit|boots|tyres?|tires?|pads)',
  '(alte[nrs]?) (helm|handschuhe?|kombi|stiefel|reifen|belage)',
  'star(y|e|ego) (kask|kombinezon|rekawice|buty|opony|klocki)',
  '(casco|guantes|mono|botas|gomas|pastillas) viej[oa]s?|viej[oa]s? (casco|guantes|mono|botas)',
])
/**
 * "Binned" is also slang for a crash, and riderFell in helmetByWords reads it so. Here it is
 * harmless because oldGear and brandNew must be present too.
 */
const gone = anyOf([
  'cut (\\w+ )?(up|open|in half)|binned|thrown (away|out)|threw (\\w+ )?(away|out)|chucked|scrapped|in the (bin|skip)',
  'zerschnitten|zersagt|weg(ge|g)?schmissen|weg(ge|g)?worfen|entsorgt|in (der|die) tonne',
  'pocie(li|to|ty)|wyrzuc\\w*|wywal\\w*|w koszu|do kosza|na smietnik\\w*',
  'cortaron|cortado|(l[oa]s?) tire|tirado|(a|en) la basura',
])
/**
 * Without a replacement the sentence is kept, since the rider may be left with no gear.
 */
const brandNew = anyOf([
  '(brand )?new (one|ones|helmet|lid|pair|set)|replaced',
  '(nagel)?neuen?|nagelneu\\w*',
  'now(y|e|ego|iutk\\w*)',
  'nuev[oa]s?|nuevecit[oa]',
])
/** Who goes on at once may have been hurt when his gear was. */
const hurt = anyOf([
  'head(ache)?|dizzy|sessions?|out|hurts?|pain\\w*|sore|concuss\\w*|next session|today|just|but|still|no|not|need|without',
  'kopf\\w*|schadel|turn|raus|schwindl\\w*|weh|schmerz\\w*|gehirn\\w*|nachste[rn]?|heute?|gleich|grad|gerade|aber|noch|kein\\w*|brauch\\w*|ohne',
  'glow\\w*|sesj\\w*|wyjazd\\w*|boli|bol|kreci|wstrzas\\w*|dzis\\w*|zaraz|wlasnie|ale|jeszcze|nie|bez|potrzeb\\w*',
  'cabeza|tandas?|salgo|duele|dolor|mare[oa]\\w*|conmocion|hoy|ahora mismo|recien|pero|todavia|sin|necesito',
])

/**
 * In English, German and Polish the verb must end the sentence or lead on to what the writer does
 * meanwhile. "My mate is driving" fits, but "my mate is driving my bike" does not, as it tells of
 * something else than a lift.
 */
const drivenBy = anyOf([
  '(wife|husband|missus|mate|dad|mum|brother|sister|girlfriend|boyfriend)( is| s|s)? driving( (and|so|while) i\\w*|$)|(sat|sitting|sit) in the passenger seat',
  '(sitz|sitze|hock|hocke) (\\w+ )?(auf ?m|am|auf dem) beifahrersitz|(mann|frau|freundin|freund|kumpel|bruder) fahrt( (und|also) (ich|i|mir)|$)',
  '(corka|zona|maz|kumpel|brat|siostra|dziewczyna|chlopak|syn) prowadzi( (a|i|wiec) (ja|mi)|$)|siedze na (fotelu|miejscu) pasazera',
  '(conduce|maneja) (mi )?(mujer|marido|novi[oa]|herman[oa]|hij[oa]|amig[oa])|voy de copiloto',
])
/** A driver who shouldn't drive, or a passenger who is unwell. */
const unfit = anyOf([
  'drool\\w*|slump\\w*|back of|drunk|beers?|drank|tired|asleep|sleep\\w*|sick|dizzy|phone|years? old|trailer|lap|belt|pain\\w*|hurts?|numb|wrong way|fast',
  'betrunken|besoffen|bier\\w*|getrunken|mude|schlaf\\w*|eingeschlafen|schlecht|ubel|schwindl\\w*|handy|jahre|anhanger|schoss|gurt\\w*|angeschnallt|weh|schmerz\\w*|taub|doppelt|falsch\\w*|geister\\w*',
  'pace|paka|kimam|pijan\\w*|piw\\w*|pil[aei]?|zmecz\\w*|spi|zasyp\\w*|usypia|usnel\\w*|niedobrze|slabo|kreci|telefon\\w*|lat|letni\\w*|przyczep\\w*|kolan\\w*|pas(y|ow)|boli|dretw\\w*|prad',
  'borrach\\w*|cervezas?|bebi\\w*|cansad\\w*|duerm\\w*|dormid\\w*|mare[oa]\\w*|movil|celular|anos|remolque|cinturon|duele|contramano|contrario',
])

/**
 * Without isOver, this excuses just the report of a payment. A defect named in the same sentence
 * still counts.
 */
const priceHeard = anyOf([
  '(says|said|reckons|told me) (he|she|they) paid',
  '(sagt|meint|hat gesagt) (er|sie|der|die) (\\w+ ){0,3}(gezahlt|bezahlt|zahlt)',
  '(mowi|mowil|mowila|twierdzi) ze (za)?placil[aoi]?',
  '(dice|dijo) que pago',
])
const threatened = anyOf([
  'threat\\w*|hit|punch\\w*|knife|gun|pushed|shov\\w*|fight\\w*|afraid|scared|brakes?|drunk',
  'droh\\w*|schlag\\w*|messer|waffe|geschubst|angst|bremse\\w*|betrunken',
  'groz\\w*|uderz\\w*|bije|noz\\w*|popchn\\w*|boje|hamul\\w*|pijan\\w*',
  'amenaz\\w*|peg\\w*|navaja|pistola|empuj\\w*|miedo|frenos?|borrach\\w*',
])

/** "Pulled the missus's leg", but not "pulled my leg" */
const teased = anyOf([
  'pull(ed|ing)? (his|her|their|(\\w+ )?\\w+ s( s)?) leg (about|over|again|all|a bit)',
  '(mann|frau|kumpel|ihn|sie) (\\w+ ){0,5}(auf den arm|auf die schippe) genommen',
  '(nabijal|wkrecal|nabil|wkrecil)(em|am) (zone|meza|kumpla|go|ja)',
  '(le )?tome el pelo a \\w+',
])
/** "Once I start talking I have no brakes" */
const chatters = anyOf([
  '(once|when|if) i (start|get) (talking|chatting|going|eating) (\\w+ ){0,4}(no brakes|can t stop)',
  '(wenn|wann) i(ch)? (\\w+ ){0,6}(red|quatsch|ratsch|ess|erzahl)\\w* (\\w+ ){0,3}keine? bremsen?',
  '(jak|gdy|kiedy) (\\w+ )?(gada|mowi|opowiada|jesc|jem)\\w* (\\w+ ){0,4}nie mam hamulcow',
  '(cuando|si) (\\w+ ){0,4}(habl|charl|cont|com)\\w* (\\w+ ){0,4}no tengo frenos?',
])

/**
 * Anchored at both ends, because no veto goes with it: "one session left" fits, and with anything
 * added, such as a soft lever, it does not.
 */
const oneMore = new RegExp(
  `^(${[
    '((just|only) )?(one|1) (more )?(session|stint) (left|to go)',
    '((a|oan|ein|einer|1) )(turn|stint) (geht|get|gangat) (no|noch)',
    '(jeszcze )?(jedna|1) sesja (zostala|przede mna)',
    '(me )?queda una tanda',
  ].join('|')})$`,
)
/**
 * An empty negative lookahead fails at every position, so this matches no text and fills the place
 * of unless where there is nothing to rule out.
 */
const nothing = /(?!)/

/**
 * One matching entry is enough, so their order doesn't change the result. Chatters needs no more
 * than grave as its veto: "no brakes" belongs to its own wording and is cut out before the rest is
 * searched for defects.
 */
const talks: Talk[] = [
  talkOfOthers,
  ...talkOfMeals,
  ...everydayTalk,
  ...jokes,
  ...harmlessRemarks,
  warmedUp,
  { said: [oldGear, gone, brandNew], unless: any(hurt, grave), isOver: true },
  { said: [passed], unless: any(unfairly, grave) },
  { said: [drivenBy], unless: any(unfit, grave) },
  { said: [priceHeard], unless: any(threatened, grave) },
  { said: [teased], unless: any(hurt, grave), isOver: true },
  { said: [chatters], unless: grave },
  { said: [oneMore], unless: nothing },
]

/** What such talk doesn't name by chance. */
const ofDefect: Sign[] = ['brakeFluid', 'leak', 'weak', 'fault', 'pain', 'dazed', 'numb', 'drunk']

/**
 * Signs with other topics, such as a crash, don't count here. An entry that must yield to them has
 * to name them in its unless.
 */
export const tellsOfDefect = (sentence: string) =>
  signsIn(sentence).some(({ topics }) => topics.some((topic) => ofDefect.includes(topic)))

/**
 * The copy with the g flag removes each occurrence and leaves the shared pattern without a
 * lastIndex. It drops other flags, so the patterns have to fit plain text as it is. The space
 * keeps the words on either side apart.
 */
const without = (said: string, ways: RegExp[]) =>
  ways.reduce((left, way) => left.replace(new RegExp(way, 'g'), ' '), said)

/** "The cracked disc that I took off hangs in the kitchen": what "that" opens is half of the story. */
const isWithinTalk = (asked: string, sentence: string) =>
  (relative.test(asked) || /^(wer|kto|quien)\b/.test(asked)) &&
  isTalk(sentence) &&
  !isTalk(plain(sentence).replace(asked, ' '))

/** "Queda chulísimo" asks for nothing that is left. */
const looksGood = /^quedan? (\w+ )?(chul|bonit|lind|guap|genial|precios|bien|hermos|perfect)\w*$/

/** What a sentence asks, but not "who came without pads" or "when I start talking". */
function askedIn(sentence: string) {
  const asked = questionsIn(sentence)
  const said = plain(asked)
  const isTold =
    chatters.test(said) ||
    looksGood.test(said) ||
    isPartOfStory(said, plain(sentence)) ||
    isWithinTalk(said, sentence)
  // A question mark outweighs all four reasons, since then the writer does want an answer. An
  // empty result makes the caller treat the whole sentence as told.
  return isTold && !sentence.includes('?') ? '' : asked
}

function isTalk(sentence: string) {
  const said = plain(sentence)
  return talks.some(
    (talk) =>
      talk.said.every((way) => way.test(said)) &&
      !talk.unless.test(said) &&
      (talk.isOver || !tellsOfDefect(without(said, talk.said))),
  )
}

/** Whoever asks this wants to do the same. */
const copies = anyOf([
  '(can|could|may|should|shall) (i|we)|safe|ok|okay|does (that|it) work|dangerous',
  '(kann|darf|soll|sollte) (ich|i|man|ma)|sicher|gefahrlich|geht das|schlimm',
  'moge|mozna|powinien\\w*|powinn\\w*|bezpieczn\\w*|niebezpieczn\\w*',
  'puedo|podria|se puede|debo|segur[oa]|peligros[oa]|funciona',
])

/** "Burnt it today... the sausage": what was burnt comes after the dots. */
const burntWhat =
  /(?<=^\s*(?:\S+ ){0,2}(?:burnt|burned|verbrannt|verkohlt|spali[łl]\p{L}*|quem[eéo]\p{L}*)(?: [^\s.]+){0,2})(?:\.{2,}|…)(?=\s*\p{Ll})/iu

/**
 * Each piece keeps its closing marks, which askedIn needs to see a "?". No character is lost
 * between the pieces, so joining them restores the text, apart from dots that burntWhat turned
 * into a comma. The fallback covers an empty message, for which match gives null.
 */
const sentencesOf = (text: string) =>
  text.replace(burntWhat, ',').match(/[^.!?;\n]+[.!?;\n]*|[.!?;\n]+/g) ?? []

/** A message without its small talk: "had a customer run his pads to the rivets once. when did I last swap mine" asks only for the date. */
export function withoutHarmlessTalk(text: string) {
  const sentences = sentencesOf(text)
  const left = sentences.map((sentence) => {
    const asked = askedIn(sentence)
    // The question is taken out first, so that its words neither make the rest look like talk nor
    // prevent it.
    const told = asked ? plain(sentence).replace(plain(asked), ' ') : sentence
    // Talk shrinks to its question, or to nothing if it has none. A sentence that merely asks
    // leaves nothing told and stays.
    return plain(told) && isTalk(told) ? asked : sentence
  })
  const rest = left.join('').trim()
  // If no sentence changed, the original goes back, because rest has been trimmed and may have
  // lost its dots.
  const isLeft = left.every((one, at) => one === sentences[at])
  return isLeft || copies.test(plain(rest)) ? text : rest
}
