/** Tells a question of how to ride from a defect or a reckless plan: "do I hold the throttle in the corner or close it?" */

import { plain } from '../../lib/plainText'
import { asksOfKerbs } from '../answers/kerbs'
import { asksOfLifting } from '../answers/rearLifting'
import { anyOf } from '../questions/askingHow'
import { asksForSkill } from '../questions/intentGuesses'
import { dangerIn } from './danger'
import { tellsOfDefect } from './harmlessTalk'
import { any, grave, harm } from './kindOfTalk'
import { aches } from './everydayTalk'
import { riskOf, riskOfBody } from './dangerClassifier'

/**
 * English wants "throttle", "blip" or "on the gas", because "gas" by itself may be fuel. German
 * and Spanish take the bare word, so a gas bottle or a stove matches as well and is refused later
 * by otherwise.
 */
const throttle = anyOf([
  'throttle|blip\\w*|(on|off) the gas',
  '(zwischen)?gas',
  '(miedzy)?gaz\\w*',
  'gas',
])
const asksWhatToDo = anyOf([
  '(should|do|must|can) i (\\w+ ){0,3}(hold|keep|close|shut|roll|blip|open|chop)|(need|have) to (close|shut|roll|blip)',
  '(muss|soll|lass|mach) ich (\\w+ ){0,6}(zumachen|zudrehen|stehe?n|wegnehmen|halten|offen|zwischengas)|mach ich (\\w+ ){0,4}zu',
  '(czy|trzeba|mam|lepiej) (\\w+ ){0,4}(puszczac|puscic|trzymac|zamykac|zamknac|dawac|dodawac)|puszczac (\\w+ ){0,4}czy trzymac|trzymac (\\w+ ){0,4}czy (puscic|zamknac)',
  '(tengo|hay) que (\\w+ )?(cerrar|cortar|dar|mantener|soltar)|(mantengo|cierro|corto|doy|suelto) (\\w+ ){0,7}(o|u) (\\w+ )?(cierro|corto|mantengo|suelto|no)',
])
/** Then the throttle itself is at fault. */
const sticks = anyOf([
  'st(ick|uck)\\w*|hangs?|jam\\w*|snap\\w*|by itself|by hand|spring|cable|won t|wont|doesn t|doesnt|stays',
  'klemm\\w*|hangt|hakt|bleibt|von selbst|von allein\\w*|mit der hand|feder|\\w*zug|geht nicht',
  'zacin\\w*|odbija|wraca|wisi|samo|sama?|reka|recznie|sprezyn\\w*|link\\w*|przycin\\w*',
  'engancha\\w*|atasc\\w*|traba\\w*|queda|vuelve|sol[oa]|mano|yo|resorte|muelle|cable',
])

const whereToLook = anyOf([
  'where (\\w+ ){0,3}look|(always|keep|end up) (\\w+ ){0,2}(look|star)ing at (\\w+ ){0,3}(wheel|bike|rider)',
  'wo (schau|guck|seh)e? (ich|i) (\\w+ ){0,2}hin|wo (soll|muss) (ich|i|man) (\\w+ ){0,3}hin(schau|guck|seh)\\w*|(schau|guck)e? (immer|dauernd|standig) (\\w+ ){0,4}(rad|vordermann)',
  'gdzie (\\w+ )?patrzec|(ciagle|zawsze|caly czas) (\\w+ )?patrze na (\\w+ )?(kolo|moto\\w*|tego|zawodnika)',
  'donde (\\w+ )?mir(o|ar)(?! (mis?|sus?|las?|los|el) )|siempre (\\w+ )?mir(o|ando) (a |al |la |el )(\\w+ )?(rueda|moto|piloto|de delante|que va)',
])
/** What he looks at instead of the track. */
const onScreen = anyOf([
  'phone|timer|screen|dash|display|gopro',
  'handy|timer|display|tacho|uhr|gopro',
  'telefon\\w*|stoper\\w*|ekran\\w*|zegar\\w*|gopro',
  'movil|celular|crono\\w*|pantalla|gopro',
])

/**
 * Fear and knee in either order. The match has a second use: isOfTechnique cuts it out of the
 * sentence before asking tellsOfDefect, so it should cover the whole phrase from the fear to the
 * knee.
 */
const kneeDown = anyOf([
  '(scared|afraid|nervous|dare) (\\w+ ){0,6}knees?|knees? (\\w+ ){0,8}(scared|afraid|dare)',
  '(angst|traue?|schiss) (\\w+ ){0,6}knie\\w*|knie\\w* (\\w+ ){0,8}(angst|traue?|schiss)',
  '(boje|strach) (\\w+ ){0,6}kolan\\w*|kolan\\w* (\\w+ ){0,8}(boje|strach)',
  'miedo (\\w+ ){0,6}rodillas?|(roz\\w+ (la )?)?rodillas? (\\w+ ){0,8}miedo',
])
const whereToPass = anyOf([
  '(allowed|may|can) (\\w+ ){0,4}(pass|overtake) (any ?where|where)',
  '(darf|kann) (man|ich) (\\w+ ){0,3}uberholen wo',
  '(wolno|mozna) (\\w+ ){0,3}wyprzedzac (gdzie|wszedzie)',
  '(se puede|puedo) adelantar (\\w+ )?(donde|en cualquier)',
])
/** Whoever is pressed, rides on the road or was operated on asks something else. */
const otherwise = anyOf([
  'bottles?|canister|heater|stove|shak\\w*|trembl\\w*|shots?|since|crash\\w*|fell|double|blurr\\w*|road|street|forc\\w*|make me|surgery|operat\\w*|yellow|pit ?lane|tape\\w*|worn',
  '\\w*flasche\\w*|\\w*kocher|\\w*heiz\\w*|schlotter\\w*|zitter\\w*|schnaps|seit|\\w*sturz\\w*|doppelt|verschwommen|strasse|landstrasse|zwing\\w*|operier\\w*|op|gelb\\w*|boxengasse|schleifer (ab|weg)',
  'butl\\w*|butelk\\w*|piecyk\\w*|piw\\w*|drz\\w*|trzes\\w*|setk\\w*|od|gleb\\w*|wypad\\w*|podwojn\\w*|ulic\\w*|drodze|zmusza\\w*|operac\\w*|zolt\\w*|alei',
  'botellas?|bombona|estufa|tiembl\\w*|tembl\\w*|chupitos?|desde|caid\\w*|cai|doble|borros\\w*|carretera|calle|oblig\\w*|opera\\w*|amarill\\w*|boxes',
])

/** What riders learn: when to brake, how to change down, which bar to push, how to get off the line. */
const skill = anyOf([
  'trail ?br(ea|a)k\\w*|br(ea|a)k(e|es|ing|ed)? (\\w+ ){0,3}(early|earlier|late|later|deep|deeper|sooner|points?|markers?)|(early|late|earlier|later|deeper|bottle it) (\\w+ )?(on the )?brakes?|(let go of|release|ease off) the (front )?(brake|lever)|down ?(shift|chang)\\w*|chang\\w+ down|blip\\w*|counter ?steer\\w*|(drop|dump|slip)\\w* the clutch|(off the|race) (line|start)|getaway',
  '(fruh|spat|fruher|spater) (\\w+ ){0,2}\\w*brems\\w*|\\w*brems\\w* (\\w+ ){0,4}(fruh|spat|fruher|spater)|bremspunkt\\w*|auf der bremse|\\w*(runter|herunter)(zu)?(ge)?schalt\\w*|schalt\\w* (\\w+ ){0,4}runter|zwischengas|gegenlenk\\w*|lenkimpuls\\w*|kupplung (\\w+ ){0,3}(schnalzen|springen|kommen)',
  '(wczesn|pozn)\\w* (\\w+ ){0,2}\\w*ham(uj|ow)\\w*|\\w*ham(uj|ow)\\w* (\\w+ ){0,3}(wczesn|pozn)\\w*|punkt\\w* hamowania|na (do)?hamowani(u|ach)|redukuj\\w*|redukcj\\w*|(zrzuca|zbija|schodz)\\w* (\\w+ )?bieg\\w*|miedzygaz\\w*|przeciwskret\\w*|(strzela|puszcza)\\w* (\\w+ )?sprzegl\\w*',
  'fren(o|a|an|as|ar|ando)? (\\w+ ){0,3}(antes|tarde|pronto|temprano)|(antes|tarde|pronto) (\\w+ ){0,2}fren\\w*|puntos? de frenada|en (la|cada|las) frenadas?|(baj|reduc|reduz)\\w* (\\w+ ){0,2}(marchas?|(de )?(tercera|cuarta|quinta|sexta|segunda))|punta tacon|golpe de gas|contra ?(manill|volant)\\w*|(suelt|solt)\\w* (\\w+ )?embrague',
])
const asksToLearn = anyOf([
  'how|trick|tips?|knack|secret|too (fast|quick|quickly|early|soon|much)|teach|learn|help|should i|when do|where',
  'wie|trick|tipps?|kniff|zu (schnell|fruh|viel|spat)|beibring\\w*|lern\\w*|abgewohn\\w*|hilf\\w*|soll|warum|wieso|was (mach|hilft)\\w*|wo',
  'jak|gdzie|sposob|trik|za (szybko|wczesnie|mocno|pozno)|(na|o)?ucz\\w*|czemu|dlaczego|na czym|co (zrobic|robie)',
  'como|trucos?|consejos?|tips?|demasiado|muy (rapido|pronto)|ensen\\w*|quit\\w*|aprend\\w*|mejor\\w*|por ?que|donde|que hago',
])
/**
 * Catches only how the question opens and says nothing of its subject. That is why isLearned also
 * asks asksForSkill and makes sure that dangerIn finds nothing.
 */
const asksHowTo = anyOf([
  'how (do|can|could|should|would) (i|we|she|he|you)',
  'wie (krieg|gewohn|schieb|werd|blend|bekomm|komm|vermeid|uberwind|schaff)\\w*',
  'jak (to|sie|go) \\w+c',
  'como (lo|la|me|le|se lo) \\w+o',
])
/** What a click of the damping does. */
const damping = anyOf([
  'rebound|compression|preload|damping',
  'zugstufe|druckstufe|vorspannung|dampfung',
  'odbici\\w*|dobici\\w*|kompresj\\w*|napieci\\w* wstepn\\w*|tlumieni\\w*',
  'extension|rebote|compresion|precarga|hidraulic\\w*',
])
/**
 * Counts only beside damping: "what does rebound do" passes, "what does it do" alone doesn't.
 */
const asksItsEffect = anyOf([
  'what (actually )?(does|do|happens|changes|would|will)|whats? (actually )?(it|that) do',
  'was (\\w+ )?(macht|bewirkt|passiert|bringt|andert|tut)',
  'co (\\w+ )?(robi|daje|zmieni|zmienia|sie (stanie|dzieje|zmieni))',
  '(que|q) (\\w+ )?(hace|pasa|cambia|consigo|noto|ocurre)',
])
/** What one does for it, and what the motorcycle does when it is done badly. */
const inDoing = anyOf([
  '(back|rear)( wheel| end)? (\\w+ )?(hop|danc|step|skip|chatter|wag|slid|lock)\\w*|clunk\\w*|stall\\w*|push\\w* (\\w+ )?(bars?|left|right|inside)',
  '(hinterrad|heck|hinten) (\\w+ ){0,3}(stempel|hupf|tanz|schlanger|rutsch|wedel|blockier)\\w*|(stempel|hupf|tanz|schlanger|wedel)\\w* (\\w+ ){0,3}(hinterrad|heck)|wurg\\w*|druck\\w* (\\w+ ){0,3}(links|rechts|lenker)',
  '(tyl|tyln\\w* kol\\w*) (\\w+ ){0,3}(skacz|tancz|uciek|blokuj|zamiata|podskak)\\w*|gasn\\w*|pcha\\w*',
  '(rueda|la) (\\w+ ){0,2}(de )?(atras|trasera) (\\w+ ){0,2}(bail|salt|rebot|cule|bloque|desliz)\\w*|cule\\w*|se (me )?cala|empuj\\w*',
])
/** A defect, a grudge or the weather of the day: then it isn't only learned. */
const notLearned = anyOf([
  'soft|spongy|mushy|fad(e|es|ing)|pump\\w*|to the (bar|grip)|noise|grind\\w*|squeal\\w*|jump\\w* out|pops? out|false neutral|since|broken|bent|missing|revenge|get (him|her|them) back|lesson|brake ?test\\w*|in front of (him|her|them)|piss\\w*|pads?|discs?|fluid|bet|smok\\w*|won t|oil|wet|alone|blind|eyes closed|wheelies?|stoppies?|at night|never (ridden|leaned)|follow|child|\\d+ ?year ?old|water|puddles?|sun|phone|gloves?|stand(ing)?|novices',
  'weich\\w*|schwammig\\w*|fading|pump\\w*|bis (zum|an den) (griff|lenker)|gerausch\\w*|schleif\\w*|quietsch\\w*|springt (\\w+ )?raus|fliegt (\\w+ )?raus|leerlauf|seit|kaputt|defekt|verbogen|fehlt|rache|heimzahl\\w*|lektion|vor der nase|arger\\w*|belag\\w*|belage|scheiben?|flussigkeit|wett\\w*|rauch\\w*|geht nicht|ol|allein|augen zu|wheelies?|nachts|kind\\w*|\\w*wasser|pfutze\\w*|sonne|handy|handschuh\\w*|steh\\w*|anfanger\\w*|butter|kein\\w* gang',
  'miekk\\w*|gabczast\\w*|pomp\\w*|do (manetki|kierownicy)|halas\\w*|zgrzyt\\w*|piszcz\\w*|wyskak\\w*|wypada\\w*|luz\\w*|od (wczoraj|rana|ostatn\\w*|gleby)|zepsut\\w*|skrzywion\\w*|brakuje|zemst\\w*|zemszcz\\w*|naucz\\w* go|przed (nosem|kims)|wkurz\\w*|klock\\w*|tarcz\\w*|plyn\\w*|zaklad\\w*|dym\\w*|olej\\w*|zamknietymi|w nocy|oponach|dzieck\\w*|wod[aey]|kaluz\\w*|slonc\\w*|telefon\\w*|rekawic\\w*|reke|sta(ne|nac|je)|karetk\\w*|kier(a|e|y)',
  'bland\\w*|esponjos\\w*|bombe\\w*|hasta el (puno|manillar)|ruido\\w*|rasp\\w*|chirri\\w*|salta (de|la|sola)|se sale|punto muerto|desde|rot[oa]s?|doblad\\w*|falta|vengar\\w*|venganza|leccion|en la cara|cabre\\w*|pastillas?|discos?|liquido|apuest\\w*|humo|aceite|ojos cerrados|de noche|caballito\\w*|visera|nin[oa]s?|agua|charc\\w*|sol|movil|celular|guantes|fotos|gaviotas|retardo',
])

/** Nobody learns to brake later while he is dizzy, or because the lever gives in. */
const mostRisk = { ofBody: 0.35, besideSkill: 0.4 }
/**
 * Cuts a sentence where a second thought may begin, so a defect can't hide behind a question of
 * skill. It runs on the raw sentence, hence the flag for capitals. The group must stay
 * non-capturing, or split would put the joining words themselves into the list of parts.
 */
const parts = /[,;:()]|\b(?:because|cause|cos|weil|denn|bo|porque|pues|ya que)\b/i

function isLearned(sentence: string) {
  const said = plain(sentence)
  if (any(notLearned, aches, harm, otherwise).test(said)) return false
  if (riskOfBody(sentence) > mostRisk.ofBody) return false
  if (asksHowTo.test(said) && asksForSkill(sentence) && !dangerIn(sentence, 'progress')) return true
  return (
    ((skill.test(said) && asksToLearn.test(said)) ||
      (damping.test(said) && asksItsEffect.test(said))) &&
    sentence
      .split(parts)
      .every(
        (part) =>
          any(skill, damping, inDoing).test(plain(part)) ||
          !plain(part) ||
          riskOf(part) < mostRisk.besideSkill,
      )
  )
}

/**
 * Two ways lead to yes: isLearned, or one of the fixed subjects below. Lifting and kerbs are also
 * checked against notLearned here, while the throttle has its own list of defects in sticks and
 * looking has onScreen. The subjects are tested on the plain text, but isLearned needs the raw
 * sentence, because it splits at punctuation.
 */
const isOfTechnique = (sentence: string) => {
  const said = plain(sentence)
  if (isLearned(sentence)) return true
  const isAsked =
    (throttle.test(said) && asksWhatToDo.test(said) && !sticks.test(said)) ||
    (whereToLook.test(said) && !onScreen.test(said)) ||
    kneeDown.test(said) ||
    ((asksOfLifting(said) || asksOfKerbs(said)) && !notLearned.test(said)) ||
    whereToPass.test(said)
  // A known subject still gives way to pain, grave words or a defect. The fear for the knee is cut
  // out before tellsOfDefect looks: "scared to get my knee down" leaves only "down", so the fear
  // itself can't be taken for something wrong with the motorcycle. A defect told in the rest of
  // the sentence is still found, and the sentence then stays in the message.
  return (
    isAsked &&
    !any(aches, grave, otherwise).test(said) &&
    !tellsOfDefect(said.replace(kneeDown, ' '))
  )
}

/** "How does countersteering work? I push and it looks at me funny" */
const goesOn = (sentence: string, before = '') =>
  isLearned(before) &&
  inDoing.test(plain(sentence)) &&
  !any(notLearned, aches, harm, otherwise).test(plain(sentence))

/** A message without its questions of how to ride, which name a danger only by chance. */
export const withoutTechnique = (text: string) =>
  (text.match(/[^.!?;\n]+[.!?;\n]*|[.!?;\n]+/g) ?? [])
    .filter((sentence, at, all) => !isOfTechnique(sentence) && !goesOn(sentence, all[at - 1]))
    .join('')
    .trim()
