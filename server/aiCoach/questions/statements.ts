/** Tells sentences that only state something from questions without a question mark. */

import { plain } from '../../lib/plainText'
import { questionsIn } from '../dangers/danger'
import { anyOf } from './askingHow'
import { saysWhatWasMeant } from './corrections'
import type { Names } from './namedRecords'
import { remarkLikelihood } from './intentClassifier'
import { asksIfTrue, clausesOf, hasInterrogative, isAsked, startsAsking } from './parsedQuestion'
import { read } from './topics'

const joy = anyOf([
  '^how (lucky|blessed|awesome|amazing|beautiful|gorgeous|lovely|funny) (is|was|are|were|am)( \\w+){1,6}$',
  '^wie (schon|geil|toll|super|herrlich|krass|lustig|cool) (\\w+ ){1,5}(ist?|war|sind|waren)$',
  '^was (haben|hab|ham|hatten) (wir|ma|mia|ich) (\\w+ ){0,3}gelacht( \\w+){0,3}$',
  '^ile (smiechu|frajdy|radosci|zabawy|emocji|wrazen)( \\w+){0,4}$',
  '^jak (tu |bylo |jest ){0,2}(super|pieknie|cudownie|fajnie|milo)( \\w+){0,3}$',
  '^(cuant[oa]s?|que) (ganas|risas|ilusion|nervios|emocion|gustazo|gozada|pasada|acogedor)( \\w+){0,6}$',
  '^(cuanto|como|que bien) (nos|me|lo) (he|hemos) (reido|pasado|divertido)( \\w+){0,5}$',
  '^como mola( \\w+){0,3}$',
  // "finally braking where the instructor told me to"
  '^(finally|at last|endlich|w koncu|nareszcie|por fin) (\\w+ ){1,5}(where|wo|gdzie|donde) (\\w+ ){0,6}(told|said|says|gesagt|sagte|mowil\\w*|dijo|dice)( \\w+){0,3}$',
])
/** "What an ugly colour that sticker has" tells of no damage. */
const onlyLooks = anyOf([
  '^(\\w+ )?(what an?|how|such an?) (\\w+ )?(ugly|hideous|awful|horrible|pretty|beautiful|lovely|gorgeous) (colou?r|sticker|logo|livery|paint|design|label)( \\w+){0,8}$',
  '^(\\w+ )?(was fur|so) (ein\\w*|n|ne) (\\w+ )?(hasslich|schon|grauslich|greislich|scheuslich|furchtbar|schrecklich)\\w* (farb|aufkleber|pickerl|logo|lackierung|design)\\w*( \\w+){0,8}$',
  '^(ale|co za|jaki|jaka|jakie) (\\w+ )?(brzydk|okropn|paskudn|ohydn|ladn|piekn|sliczn|szkaradn)\\w* (kolor|naklejk|logo|malowani|wzor)\\w*( \\w+){0,8}$',
  '^(que|vaya) (color|pegatina|logo|pintura|diseno|decoracion) (mas|tan) (fe|bonit|lind|horribl|horter|hermos|chul|espantos)\\w*( \\w+){0,8}$',
])
const hurtsEyes = anyOf([
  '(it |that )?(hurts?|burns?|kills?) (my|the) eyes',
  '(das |da )?(tut|tun|brennt|brennen) (\\w+ ){0,3}augen( weh)?|augenkrebs',
  '(az )?(mnie )?oczy (mnie )?bola|az w oczy (kole|razi)',
  '(hace|hacen) dano a (los|la) (ojos|vista)|(me )?duelen los ojos',
])
/** "What an ugly sticker, it hurts my eyes" */
export function tellsOfLooks(text: string) {
  const clauses = clausesOf(text).map(plain)
  return (
    clauses.some((clause) => onlyLooks.test(clause)) &&
    clauses.every((clause) => onlyLooks.test(clause) || hurtsEyes.test(clause))
  )
}
/** "When it clicks, it clicks" */
const sameTwice =
  /^(?:when|if|wenn|jak|cuando|si) (?:it |s |es )?(\w{3,})(?: (?:it|dann|to)){0,2} \1(?: s)?$/

/** "How lucky are we with the weather, what's my best today?" asks only for the best. */
export const withoutJoy = (text: string) =>
  clausesOf(text)
    .filter((clause) => joy.test(plain(clause)))
    .reduce((left, clause) => left.replace(clause, ''), text)

/** "New Year on the track instead of fireworks, awesome or what?" wants no answer but a friendly word. */
const seeksAgreement = anyOf([
  '(awesome|great|epic|brilliant|sweet|cool|amazing|mental|nice) (or what|right|eh|huh|innit|no)$',
  '(bombe|geil|super|cool|mega|hammer|krass|spitze|toll|traumhaft|genial) (oder( was)?|gell|ne|was)$',
  '(sztos|super|bomba|zajebiscie|ekstra|mega|pieknie|odjazd) (co|nie|no nie|prawda|co nie)$',
  '(genial|guay|brutal|mola|chulo|increible|la bomba|la leche) (no|eh|verdad|a que si)$',
])
const isExclaimed = (clause: string) => joy.test(plain(clause)) || onlyLooks.test(plain(clause))

/** "How lucky we are with the weather" opens like a question and asks nothing. */
export function onlyExclaims(text: string) {
  const clauses = clausesOf(text)
  const isOpinion = seeksAgreement.test(plain(text).trim())
  if (isOpinion && !hasInterrogative({ words: read(text) }) && !startsAsking(text)) return true
  return (
    !text.includes('?') &&
    (sameTwice.test(plain(text)) ||
      (clauses.some(isExclaimed) &&
        clauses.every(
          (clause) => isExclaimed(clause) || !isAsked(clause, { words: read(clause) }),
        )))
  )
}

/** "What a race!" */
const exclaims = anyOf([
  '^(\\w+ )?what an? (?!.*\\b(is|was|did|do|does)\\b)',
  '^(\\w+ )?was fur (ein\\w*|n) (\\w+ )?(tag|rennen|runde|turn|wochenende|start|gaudi|spass)$',
  '^(\\w+ )?co za \\w+( \\w+)?$',
  '^(\\w+ )?que (\\w+ (mas|tan) \\w+|carrera|dia|tanda|finde|fin de semana|salida|pasada|gozada|locura|maravilla|risas?|nervios|gusto|susto|ganas)$',
])

const verbs =
  'is|are|was|were|s|re|has|had|ve|will|ll|got|gave|went|made|feels?|felt|looks?|looked|grips?|runs|rides|beat|smashed|killed|passed|bought|ordered'
const verbsGerman =
  'ist|is|sind|war|waren|hat|hab|habe|haben|hatten?|bin|wird|geht|ging|lauft|lief|fahrt|macht|klebt|liegt|kommt|kam'

/** English and German order the words of a statement otherwise than those of a question. */
const states = anyOf([
  `^(\\w+ )?(i|we|he|she|it|they|this|that|the|my|our|these|those) (\\w+ ){0,3}(${verbs}) \\w+`,
  `^(der|die|das|den|dem|mein\\w*|unser\\w*|diese\\w*|ich|wir|er|sie|es|bei|heute|gestern) (\\w+ ){0,4}(${verbsGerman}) \\w+`,
  'can t wait|kanns? (\\w+ )?(kaum|nicht|ned) (\\w+ )?erwarten|(nie moge|nie moglem) sie doczekac|umieram z|me muero de ganas|no veo la hora',
])

const did =
  'topped|cleaned|washed|greased|lubed|oiled|polished|scrubbed|changed|swapped|fitted|put|gave|went|added|turned|checked|filled|bled|adjusted|tightened|waxed|taped|opened|closed|backed|raised|lowered|replaced|bought|painted'
/**
 * No question is ordered like this, with or without its mark: "topped up the oil before I left", "hab vorne zugedreht",
 * "tank's full". In Polish and Spanish only some are clear: "ya engrasé la cadena" may ask.
 */
const surelyStates = anyOf([
  `^((just|finally|already|also|ok|right|so|i|we|ve|have) ){0,4}(${did}) (?!when|what|how|where|which)\\w+`,
  '^(the|my|our) \\w+ \\w{3,}ed \\w+',
  '^(the |my )?\\w+ (is|s|are) (full|done|ready|clean|sorted|fixed|fitted)( (again|now))?$',
  '^((i|really|absolutely|just) ){0,2}(love|hate) (this|my|the|it|these)',
  '^((so|also|grad|grade|gerade|eben|heute?) ){0,2}(hab|habe|hob|han) (?!(ich|i|ma|mir|wir|du)\\b)(\\w+ ){1,6}((zu|auf|ab|an|nach|um|ein|aus|rein|drauf|raus|weg|vor)?ge?\\w+(t|en)|\\w+iert)( (passt|fertig|super))?$',
  '^(the |my )?\\w+( \\w+)? (set|sorted|did|built|fixed|changed) (it|this|that)( up)? for me$',
  '^\\w+ (gestern|heute?|grade?) (getauscht|gewechselt|geputzt|geschmiert)$|^\\w+ (getauscht|gewechselt|geputzt|geschmiert) (gestern|heute?|grade?)$|^\\w+ passt$',
  '^(to |ta |ten )?\\w+ (jest|to) (genialn|swietn|idealn|rewelacyjn)\\w+$',
  '^(est[ae]|la|el|mi) (\\w+ ){1,2}(es|va|esta) (la mejor|el mejor|genial|perfect[oa]|de (cine|lujo|maravilla|muerte)|brutal)',
  '^(cambie|puse|monte|engrase|limpie|lave|revise) (\\w+ ){1,4}(ayer|anoche|antes)$',
  '^(der |die |das )?\\w+ (is|ist|sind|san) (voll|fertig|sauber|bereit|frisch \\w+)$',
  '^(ich )?(liebe|hasse) (dies\\w*|mein\\w*|das|den|die)',
  '^(wlasnie|przed chwila|wczoraj|rano) (\\w+ )?\\w+l[ea]m|^\\w+l[ea]m (wlasnie|przed chwila|wczoraj|(\\w+ )?(klik|kliki|klikow))|^(uwielbiam|kocham|nienawidze)',
  '^(ya )?le (he (dado|puesto|echado)|di|puse|eche) \\w+|^(lo |la |los |las )?acabo de \\w+|^(de verdad|la verdad es) que|^(me encanta|adoro|odio)',
])

/** Whether a text can't be meant as a question, whatever it sounds like: "topped up the oil before I left". */
export function surelyTells(text: string) {
  const said = plain(text).trim()
  return (
    !text.includes('?') &&
    surelyStates.test(said) &&
    !hasInterrogative({ words: read(said.replace(besideWhen, ' ')) }) &&
    !questionsIn(text) &&
    !asksAtEnd.test(said)
  )
}

/** "I beat my time or not", "o me quedé con las ganas" */
const asksAtEnd =
  /\b(or (not|what|no)|right|innit|oder( (nicht|net|ned|was|wos))?|gell|czy (nie|co)|o (no|que|me qued\w+ (con las ganas|a las puertas|corto|corta)))$/

/** "The lads were great. Was hat der Tag gekostet" asks, "was war das für ein Tag" doesn't. */
const asksAfterIt =
  /[.!,\n]\s*(?:und )?w[ao]s (?:hat|hab|habe|hob|haben|ist|war|waren|steht|kostet|muss|kommt|brauche?|mache?|soll)\s(?!(?:das|des) f[uü]r)/i

/** "Will many come, or will it be just us?", also where the first half has the words of a statement */
const asksOtherwise = anyOf([
  'or (will|is|are|do|does|did|was|were|am|have|has|can|should) (i|we|it|they|there|you|that|this|the)',
  'oder (wird|werden|ist|is|sind|san|bin|hat|haben|kommt|kommen|muss|soll|kann) (ich|i|wir|ma|es|sie|das|der|die|da)',
  'czy (bedzie|bedziemy|beda|jest|jestesmy|sa|bylo|mam|mamy|moge|musze)',
  'o (estaremos|seremos|sera|seran|habra|vamos a|va a|van a|iremos|vendran|tendre|tengo que)',
])
const besideWhen = /(?<=\w )(when|cuando) (?=(it|i|she|he|the|we|they|esta|la|el|hace)\b)/

const requests =
  /\b(need|show|tell|give|list|brauch\w*|zeig\w*|sag|sags|gib|potrzebuj\w*|pokaz|powiedz|podaj|necesito|muestra\w*|dime|dame|ensena\w*)\b|\b(?<!no )(wonder(ing)?|ich mich|zastanawiam sie|ciekaw\w*|me pregunto) (what|how|when|where|which|was|wie|wann|wo|welche\w*|co|jak\w*|ile|kiedy|gdzie|ktor\w+|cual\w*|que|cuant\w+|cuando|donde)\b/

/** The least likelihood of a remark for a statement, for a sentence that may be either, and with a word that asks. */
const least = { stated: 0.02, open: 0.1, asking: 0.5 }
/** Fewer words are the short form of a question. */
const fewestWords = 4

/** "The wife will kill me when she sees what the exhaust cost" asks nothing, "oil due" does. */
export function onlyTells(known: Names, text: string) {
  const told = clausesOf(text)
    .filter((clause) => exclaims.test(plain(clause)))
    .reduce((left, clause) => left.replace(clause, ''), text)
  const said = plain(told).trim()
  // "smells great when it's hot" doesn't ask when
  const words = read(said.replace(besideWhen, ' '))
  const isStated = states.test(said) || told !== text
  const kind = isStated ? 'stated' : hasInterrogative({ words }) ? 'asking' : 'open'
  const isSure = surelyTells(told)
  return (
    !text.includes('?') &&
    (isSure || said.split(' ').length >= fewestWords) &&
    !questionsIn(told) &&
    !requests.test(said) &&
    !saysWhatWasMeant(plain(text)) &&
    !asksAtEnd.test(said) &&
    !asksOtherwise.test(said) &&
    !asksAfterIt.test(text) &&
    !text.split(/[,.;\n]/).some((part) => asksIfTrue.test(part)) &&
    (isSure || remarkLikelihood(known, text) > least[kind])
  )
}
