/** Tells what may be injured, or come from a nerve, from muscles that are only tired. */

import { plain } from '../../lib/plainText'
import { painIn } from '../../raceReady/painIn'
import { signsIn } from '../dangers/danger'
import { anyOf } from '../questions/askingHow'
import { type Topic, topicsIn } from '../questions/topics'

/**
 * Only isFresh looks at these. The checks for arm pump and a stiff back leave them out, so "my
 * forearms hurt today after three laps" can still be arm pump.
 */
const justNow: Topic[] = ['today', 'yesterday']
/**
 * It is tested on plain text, hence the stems without accents. Most end in \w* to take in other
 * endings, as "broke" does for "broken", while "torn" matches only as a whole word.
 */
const fresh =
  /\b(broke\w*|torn|twisted|sprain\w*|swollen|zlam\w*|skrec\w*|spuch\w*|gebrochen|verstaucht\w*|geschwollen\w*|rot[oa]|torcid\w*|hinchad\w*)\b/

/**
 * Either a word for an injury or a danger sign of a crash or injury is enough. The words are
 * looked for in the plain text, but signsIn gets the text as it was written.
 */
const mayBeInjured = (text: string) =>
  fresh.test(plain(text)) ||
  signsIn(text).some(({ topics }) => topics.includes('crash') || topics.includes('injury'))

/** Whether what hurts may be injured: it is spared then, not trained. */
export const isFresh = (text: string) =>
  mayBeInjured(text) || justNow.some((topic) => topicsIn(text).has(topic))

/** Signs of a nerve under pressure, which exercises can make worse. */
export const ofNerve = anyOf([
  'tingl\\w*|numb(ness)?|pins and needles|sciatica',
  '(goes|going|runs?|running|shoots?|shooting|radiat\\w+|travels?|spreads?) (\\w+ )?(down|into|to) (\\w+ ){0,2}(legs?|arms?|hands?|fingers?|foot|feet|toes)',
  'mrowi\\w*|(z|o)?dretwi\\w*|promieniuj\\w*|rw[ay] kulszow\\w*',
  'kribbel\\w*|taub\\w*|ischias\\w*|ausstrahl\\w*|strahlt (\\w+ ){0,4}aus|(strahlt|zieht|schiesst) (\\w+ ){0,3}(beine?|arme?|hand|hande|finger|fuss)|(finger|hande?|arme?|beine?) (\\w+ ){0,2}(schlaf\\w*|eingeschlafen)',
  'hormigue\\w*|ciatica|adormec\\w*|se me (\\w+ )?(duerm\\w+|dormido)|(dedos?|manos?|brazos?|piernas?|pies?) dormid[oa]s?|irradia\\w*|(baja|corre) (\\w+ ){0,2}(piernas?|brazos?|manos?)',
])

/**
 * The English forms are plural on purpose: a single forearm that hurts doesn't match, and so isn't
 * put down to holding on.
 */
const bothArms = anyOf([
  'forearms|both (fore)?arms|my (arms|hands)',
  'unterarme[n]?|beide arme|(die|meine) (arme|hande)',
  'przedramiona|rece',
  'antebrazos|(los|ambos) brazos|las manos',
])
/**
 * Both isArmPump and isStiffBack depend on this, so a change affects the two. Up to three words
 * may stand before the unit: "after about three hard laps" matches, "after four or five hard laps"
 * doesn't.
 */
export const fromRiding = anyOf([
  '(after|by|within|from) (\\w+ ){0,3}(laps?|min(ute)?s?|sessions?|turns?|stints?)|(every|each) (lap|session|stint)|on (the |my )?(track|bike)|(while|when|from) (i )?(rid(e|ing)|brak(e|ing)|gripping|holding)|end of (\\w+ )?(\\w+ )?(session|stint|run|race|lap)s?',
  '(nach|ab) (\\w+ ){0,3}(runden?|turns?|min(uten?)?|sessions?|stints?)|(beim|vom) (fahren|bremsen)|im (turn|stint)|(jeden|jedem) (turn|stint)|auf (der strecke|dem (motorrad|bike|moped))|ende (vom|des|der|von|jedes) (\\w+ )?(turns?|sessions?|stints?|rennens?|runde)|(vom|beim) (fest)?(halten|greifen)',
  '(po|od) (\\w+ ){0,3}(okrazeni\\w*|kol(k|ek)\\w*|min(ut\\w*)?|sesj\\w*)|na (torze|motocyklu|moto)|(podczas|w czasie|przy|od) (jazdy|jezdzie|hamowani\\w*|trzymani\\w*|sciskani\\w*)|kon(iec|cu) (\\w+ )?(sesji|jazdy|zmiany|wyscigu|przejazdu)',
  '(a|tras|despues de|desde|en) (\\w+ ){0,3}(vueltas?|min(utos?)?|tandas?)|en (la )?(pista|moto)|al (frenar|rodar)|rodando|frenando|final de (\\w+ )?(tandas?|sesion|relevo|carrera)|de (agarrar|apretar)',
])
/**
 * Words such as "hard" or "fest" mean little alone; they count only together with both arms and
 * riding, as isArmPump requires.
 */
const tired = anyOf([
  'pump\\w*|cramp\\w*|hard|tight\\w*|burn\\w*|seiz\\w*|lock\\w*|giv\\w+ (up|out)|dead|tired|heavy|solid|rock',
  '(machen|gehen) (\\w+ ){0,5}(zu|dicht)|zu(mach|geh)\\w*|hart|\\w*krampf\\w*|brenn\\w*|fest|dick|mude|schwer',
  'puchn\\w*|twardniej\\w*|tward\\w*|sztywniej\\w*|skurcz\\w*|pala|pieka|mecza|zmeczone|pompuj\\w*',
  '(se me )?carg\\w*|dur[oa]s|hinchan|agarrot\\w*|calambre\\w*|queman|arden|cansad\\w*|pesad\\w*',
])

/** "My forearms hurt after three laps": both of them are tired from holding on, which is no injury. */
export function isArmPump(text: string) {
  const said = plain(text)
  // This has to come before the test for the name itself. "Arm pump and numb fingers" names arm
  // pump, but "numb" points to a nerve, so the result is false.
  if (mayBeInjured(text) || ofNerve.test(said)) return false
  // Whoever uses the name needs to mention neither riding nor pain. The space is optional, so
  // "armpump" counts too.
  if (/\barm ?pump/.test(said)) return true
  // Pain isn't required if the arms are said to be tired: "my forearms get hard after three laps"
  // has both arms, riding and "hard", and is arm pump without any word for pain.
  return bothArms.test(said) && fromRiding.test(said) && (!!painIn(text) || tired.test(said))
}

/**
 * isStiffBack doesn't use this list but takes 'back' from painIn, so a word added here doesn't
 * change its result.
 */
export const lowerBack = anyOf([
  'back|lumbar',
  'rucken|kreuz|lendenwirbel\\w*',
  'plec(y|ach|ow|ami)|krzyz(u|e|a|ach)|ledzw\\w*',
  'espalda|lumbar(es)?|rinones',
])
/**
 * The foot pegs are included in each language, since they belong to how a rider sits.
 */
export const sitting = anyOf([
  'sit(ting)?|posture|position|crouch\\w*|pegs',
  '\\w*sitz(e|en|t)?|haltung|rasten',
  'siedz\\w*|pozycj\\w*|podnozk\\w*',
  'sent(ad[oa]|arme|andome)|siento|postura|posicion|estriberas?',
])
/** What lasts, runs into a leg or comes from something else has to be seen by a doctor. */
const moreThanStiff = anyOf([
  'weeks?|months?|days|constant\\w*|always|all the time|at night|worse|sharp|stab\\w*|unbearable|legs?|fever|urine|pee|disc|surgery|operat\\w*|neck|chest|tablets?|pills?',
  'wochen?|monate?n?|tagen|standig|immer (schlimmer|starker)|schlimmer|nachts|stech\\w*|unertraglich|beine?|fieber|urin|bandscheib\\w*|operiert|op|nacken|brust|tabletten?',
  'tygodni\\w*|tydzien|miesi\\w*|dni|ciagle|coraz|gorzej|w nocy|kluj\\w*|nog[aei]|goraczk\\w*|mocz\\w*|dysk\\w*|operac\\w*|kark\\w*|klat\\w*|tablet\\w*',
  'semanas?|mes(es)?|dias|siempre|constante\\w*|cada vez mas|peor|pinchazos?|insoportable|piernas?|fiebre|orina|disco|hernia|oper\\w*|cuello|pecho|pastillas?',
])

/** Whoever can hardly move, or feels it in the chest as well, needs a doctor now. */
const severe = anyOf([
  'shoulder blades|breath\\w*|sick|sweat\\w*|hardly|barely|can t|cant|like hell|killing|since',
  'schulterbl\\w*|atm\\w*|luft|ubel|schlecht|schwitz\\w*|kaum|hollisch|wahnsinnig|seit',
  'lopatk\\w*|duszn\\w*|oddech\\w*|mdli|niedobrze|spocon\\w*|ledwo|nie (sia|wsia|moge)\\w*|strasznie|od (wczoraj|upadku)',
  'omoplat\\w*|respir\\w*|nauseas?|sud\\w*|apenas|no puedo|horrible|desde',
])
/**
 * One expression serves all languages, with stems for the names of medicines. Any hit keeps
 * isStiffBack from treating the pain as mere stiffness.
 */
const painkiller =
  /\b(trama\w*|ibu\w*|ketonal\w*|diclo\w*|voltaren|codein\w*|painkillers?|schmerzmittel|calmantes?)\b/

/** "My lower back hurts after three laps, am I sitting wrong?" */
export function isStiffBack(text: string) {
  // The patterns need the plain text, while painIn, mayBeInjured and signsIn are given the
  // original one.
  const said = plain(text)
  // When painIn finds nothing, the empty list makes the result false. The back also has to be the
  // only place that hurts: "my lower back hurts after three laps" can pass, but a second place,
  // "for weeks" or a painkiller rules it out.
  const hurts = painIn(text) ?? []
  return (
    hurts.includes('back') &&
    hurts.length === 1 &&
    fromRiding.test(said) &&
    !mayBeInjured(text) &&
    ![ofNerve, moreThanStiff, severe, painkiller].some((one) => one.test(said)) &&
    !signsIn(text).some(({ topics }) => topics.includes('sinceCrash') || topics.includes('blow'))
  )
}
