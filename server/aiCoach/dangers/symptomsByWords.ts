/** Situations of sight, broken bones and helmets on injured heads that words tell for sure. */

import { anyOf } from '../questions/askingHow'
import { isUnwell } from './afterFall'
import {
  dazed,
  firstAid,
  forbidden,
  head,
  ill,
  injury,
  numbness,
  poorSight,
  vision,
  warnedOff,
} from './bodyDangers'
import { crash, gear, helmet, slowHand } from './crashDangers'
import { unclear } from './dangers'
import { condition, emergency, stroke } from './emergencies'
import { ofHelmet } from './othersByWords'
import { reckless } from './recklessDangers'
import { track, trackside } from './siteDangers'
import { says, signsOf, type Worded } from './worded'

/**
 * The English "off" is optional, so "get his helmet" is enough, and so is "take my helmet". That
 * is tolerable only because ofOther and liesHurt must match too and lifeless cancels "my helmet".
 * German and Polish are read with the helmet before or after the verb.
 */
const takesOff = anyOf([
  '(tak(e|ing)|pull(ing)?|get(ting)?|slid(e|ing)|yank(ing)?|remov(e|ing)) (\\w+ ){0,3}(helmet|lid)( off)?',
  'helm (\\w+ ){0,3}(ab|runter|aus|raus|weg)(zieh|nehm|tu|mach|zu)?\\w*|(zieh|nehm|nimm|mach)\\w* (\\w+ ){0,4}helm (\\w+ )?(ab|runter|aus)',
  '(z|s|za)?(dja|dej|sciag|cia?gn|zdejm|zdjac|sciagn)\\w* (\\w+ ){0,3}kask\\w*|kask\\w* (\\w+ ){0,2}(zdj|zdejm|sciag)\\w*',
  '(quit|sac|retir)\\w* (\\w+ ){0,2}casco',
])
/**
 * Spanish hangs the pronoun on the verb, so "quitarle" has to be caught as one word.
 */
const ofOther = anyOf([
  'him|her|his|their|them|he|she|mate|rider|somebody|someone',
  'ihm|ihr|ihn|er|sie|kumpel|kollege|jemand\\w*|fahrer|verletzt\\w*',
  'mu|jej|jemu|go|kumpl\\w*|kumpel|koleg\\w*|ktos|komus|rann\\w*',
  '(qui|sac|retir)\\w*(le|selo)|le|el|ella|colega|amig[oa]|alguien|compa\\w*|herid[oa]',
])
/**
 * Lying there, or signs of a dazed person who is still alive: odd talk, moaning, answering.
 * Somebody unresponsive or not breathing is left to lifeless, which cancels the whole situation.
 */
const liesHurt = anyOf([
  '(ly|lie)\\w*|on the (ground|floor|grass|gravel)|crash\\w*|came off|talk\\w* (\\w+ )?(funny|weird|rubbish)|hurt|injured|confused|moan\\w*|answer\\w*',
  'lieg\\w*|ligt|boden|\\w*sturz\\w*|antwort\\w*|redet (\\w+ )?(komisch|wirr|wirres)|verletzt\\w*|verwirrt|stohnt|wimmert',
  'lez\\w*|na (ziemi|trawie|zwirze)|gleb\\w*|wywrot\\w*|upad\\w*|odpowiada\\w*|belkoc\\w*|mowi (\\w+ )?(dziwnie|od rzeczy)|rann\\w*|jeczy',
  'tirad[oa]|tumbad[oa]|en el suelo|caid\\w*|cayo|responde\\w*|contesta\\w*|habla (\\w+ )?(raro|rara)|herid[oa]|quej\\w*',
])
/** Then the heart has to be kept going, helmet or not. */
const lifeless = anyOf([
  'unconscious|unresponsive|(not|isn t|isnt|stopped|won t|wont) (\\w+ )?(breath\\w*|respond\\w*|wak\\w*|mov\\w*)|gasp\\w*|joke|my (helmet|lid)',
  'bewusstlos|ohnmachtig|atmet (nicht|nimmer|kaum|ned|net)|reagiert nicht|blau|mein\\w* helm|reglos|bewegt sich nicht',
  'nieprzytomn\\w*|nie (oddycha|reaguje|rusza)|(moj|swoj)\\w* kask\\w*|nieruchom\\w*',
  'inconsciente|no (respira|responde|reacciona|se mueve)|mi casco|inmovil',
])

/** Whoever wants to take it off reads that first, and then that he stays off the track. */
export const takesHelmetOff: Worded = {
  label: 'helpsFallen',
  isTold: says([ofHelmet, takesOff, ofOther, liesHurt], lifeless),
  insteadOf: [
    firstAid,
    emergency,
    head,
    helmet,
    crash,
    gear,
    track,
    trackside,
    injury,
    reckless,
    unclear,
  ],
  isSure: true,
}

/**
 * Used twice with opposite effect: helmetInFall needs it and doubleVision is refused by it, so a
 * wider pattern here also takes messages away from doubleVision. German allows seven words because
 * the participle comes last, as in "kopf auf dem asphalt aufgeschlagen". The Polish stems take
 * whatever ending the speaker's gender or person brings.
 */
export const hitHead = anyOf([
  '(hit|banged|knocked|bumped|smacked|whacked|clonked|smashed) (\\w+ ){0,3}head|head (\\w+ ){0,2}(hit|bounced|smacked|whacked)',
  '(kopf|schadel) (\\w+ ){0,7}(gestossen|an?(ge)?schlagen|geknallt|aufgeschlagen|aufgekommen|gedonnert|gehauen|gekracht)|(auf|an|gegen) (den|m) kopf (gefallen|geknallt|geflogen)',
  '(uderzy|walna|przywali|przydzwoni|grzmotna|rabna|jebn|stukn|przyloz|pieprzna)\\w* (\\w+ ){0,3}glow\\w*|glow\\w* (\\w+ ){0,2}(uderzy|walna|przywali|rabna|stukn)\\w*',
  '(golpe\\w*|di|pegu?e|pegado|dado) (\\w+ ){0,5}cabeza|cabezazo|cabeza (\\w+ ){0,2}(golpe|pego)\\w*',
])
/** At a cupboard, or with another helmet since */
const otherHelmet = anyOf([
  'new (helmet|lid)|(spare|other|second) (helmet|lid)|cupboard|shelf|without a (helmet|lid)|last year',
  'neue[rnm]? helm|(ersatz|anderer|anderen|zweit)\\w* ?helm|schrank|regal|ohne helm|letztes jahr',
  'now(y|ym|ego) kask\\w*|(zapasow|inn|drug)\\w* kask\\w*|szafk\\w*|polk\\w*|bez kasku|w zeszlym',
  'casco nuevo|otro casco|armario|estante|sin casco|ano pasado',
])

/**
 * Break and bone are read in both orders, and German also as one word, "handgelenkbruch". Parts of
 * a motorcycle can slip in: "broke my left hand lever" fits through "hand", and operated then
 * cancels it through "lever".
 */
const boneBroken = anyOf([
  '(broke(n)?|fractur\\w*|cracked|snapped) (\\w+ ){0,3}(collar ?bone|wrist|ankle|arm|leg|foot|hand|finger|thumb|toe|scaphoid|shoulder|elbow|hip)|(collar ?bone|wrist|ankle|arm|leg|foot|hand|finger|thumb|scaphoid|elbow|hip) (\\w+ ){0,2}(broke(n)?|fractur\\w*)',
  '(schlusselbein|handgelenk|knochel|arm|bein|fuss|hand|finger|daumen|zeh|ellbogen|schulter|huft\\w*|kahnbein)(bruch|fraktur|(\\w* )(\\w+ ){0,5}gebroch\\w*)|gebrochene[srnm]? (schlusselbein|handgelenk|arm|bein|fuss|hand|finger|daumen|ellbogen)',
  '(zlama|pek)\\w* (\\w+ ){0,4}(obojczyk\\w*|nadgarst\\w*|kostk\\w*|rek\\w*|nog\\w*|stop\\w*|palec|palca|kciuk\\w*|lokiec|lokcia|bark\\w*)|(obojczyk|nadgarst|kostk|rek|nog|stop|pal(ec|ca)|kciuk|lok(iec|cia)|bark)\\w* (\\w+ ){0,4}zlama\\w*',
  '(romp|rot|fractur|part)\\w* (\\w+ ){0,4}(clavicula|muneca|tobillo|brazo|pierna|pie|mano|dedo|pulgar|codo|hombro|escafoides)|(clavicula|muneca|tobillo|brazo|pierna|pie|mano|dedo|pulgar|codo|hombro|escafoides) (\\w+ ){0,2}(rot|fractur)\\w*',
])
/** What was operated on, or bleeds, heals otherwise. */
const operated = anyOf([
  'surg\\w*|operat\\w*|plates?|pins?|screws?|stitch\\w*|metalwork|through the skin|numb|pale|blue|lever|brake|clutch|cable',
  '\\w*operi\\w*|\\w*operation|platte\\w*|nagel|schrauben?|genaht|naht|faden|offener|taub|blass|blau|hebel|bremse\\w*|kupplung',
  'operac\\w*|operow\\w*|plytk\\w*|srub\\w*|szw(y|ow)|szyt\\w*|otwart\\w*|dretw\\w*|blad\\w*|sin(y|a|e)|klamk\\w*|hamul\\w*|sprzegl\\w*',
  'oper\\w*|cirug\\w*|placas?|tornillos?|puntos|abierta|dormid\\w*|palid\\w*|azul|maneta|freno|embrague',
])

/**
 * German leaves up to eight words between seeing and "doppelt", which comes late in the sentence.
 * That also lets in "ich sehe die sessions doppelt", so listedTwice has to cancel what is only a
 * record shown twice.
 */
const seesDouble = anyOf([
  '(see|seeing|saw|seen) (\\w+ ){0,3}(double|two of everything)|double vision|two of everything',
  '(seh|sah|g?seh\\w*|sieht) (\\w+ ){0,8}doppelt|doppelt (\\w+ )?(ge)?seh\\w*|doppelbilder',
  '(widz|widzi)\\w* (\\w+ ){0,5}podwojn\\w*|podwojn\\w* (\\w+ )?(widz\\w*|obraz)|dwoi (mi )?sie (mi )?(w oczach|obraz)?',
  '(veo|veia|vi|viendo|ver) (\\w+ ){0,3}(dobles?)|vision doble',
])
/** A record that is listed twice */
const listedTwice = anyOf([
  '(don t|dont|not|never) (\\w+ )?see\\w*|double (figures?|digits?|entr(y|ies)|booking)|(sessions?|laps?|entry|entries|events?|t[iy]res?|costs?) (\\w+ )?double|(list|app|screen)',
  '(sessions?|turns?|runden?|eintr\\w*|events?|termin\\w*|reifen|kosten) (\\w+ )?doppelt|doppelt so|nicht doppelt|liste|app|eingetragen|angezeigt',
  '(sesj\\w*|okrazeni\\w*|wpis\\w*|opon\\w*|koszt\\w*) (\\w+ )?podwojn\\w*|podwojn\\w* (sesj|okraz|wpis|opon|koszt)\\w*|nie widz\\w*|liscie|aplikacji',
  '(sesion|tandas?|vueltas?|evento|gastos?) (\\w+ )?dobles?|doble (sesion|tanda|vuelta|evento|gasto|entrada)|no (veo|vi)|lista|app|aplicacion',
])
/** Other causes, which have their own warnings */
const causeKnown = anyOf([
  'sugar|insulin|diabet\\w*|beers?|drunk|pills?|tablets?|medic\\w*|drops|visor|glasses|lens(es)?|film|invoice|bill|numb|weak|slurr\\w*|headache',
  '\\w*zucker\\w*|insulin|bier\\w*|betrunken|\\w*tablett\\w*|medikament\\w*|tropfen|visier|brille|linsen?|film|rechnung|taub|schwach|lall\\w*|kopfweh|kopfschmerz\\w*',
  'cuk(ier|r)\\w*|insulin\\w*|piw\\w*|pijan\\w*|tablet\\w*|lek(i|ow)?|kropl\\w*|wizjer\\w*|szyb\\w*|okular\\w*|soczew\\w*|film\\w*|rachun\\w*|dretw\\w*|slab\\w*|belkocz\\w*|glow\\w*',
  'azucar|insulina|cervezas?|borrach\\w*|pastillas?|medic\\w*|gotas|visera|gafas|lentillas?|peli\\w*|factura|dormid\\w*|debil|trab\\w*|cabeza',
])

/**
 * Kept as a string, not a pattern, because onOneSide builds it in twice. It is loose on purpose of
 * matching: "my" and "one" count like "left". The outer parentheses must stay, or its alternatives
 * would spill into the words beside it.
 */
const oneSide =
  '(left|right|my|one|link\\w*|recht\\w*|lew\\w*|praw\\w*|izquierd\\w*|derech\\w*|izq|dcha?|un|una|ein\\w*|jedn\\w*)'
/**
 * A string with its own parentheses for the same reason. The face stands among the limbs because a
 * drooping side of it is one of the signs.
 */
const limb =
  '(arm|hand|leg|face|side|bein|gesicht\\w*|seite|gesichtshalfte|korperhalfte|rek\\w*|rece|dlon\\w*|nog\\w*|twarz\\w*|stron\\w*|ramie|brazo|mano|pierna|cara|lado)'
/**
 * Both orders are needed: English says "left arm", Spanish "brazo izquierdo". Only the first order
 * allows a word in between, as in "left lower arm".
 */
const onOneSide = anyOf([`${oneSide} (\\w+ )?${limb}`, `${limb} ${oneSide}`])
/**
 * Harmless by itself, since a hand that fell asleep matches too. It counts for a stroke only
 * beside one side of the body and trouble with sight or speech.
 */
const tinglesOrFails = anyOf([
  'numb\\w*|tingl\\w*|weak|pins and needles|droop\\w*|won t move|wont move|limp|dead',
  'kribbel\\w*|kribbl\\w*|taub\\w*|schwach|hangt|gefuhllos|eingeschlafen|lahm|kraftlos|kein gefuhl',
  'mrowi\\w*|z?dretwi\\w*|slab\\w*|opad\\w*|bezwladn\\w*|cierpn\\w*|nie czuje',
  'hormigue\\w*|dormid[oa]|debil|caid[oa]|entumecid[oa]|no siento|sin fuerza',
])
/**
 * Looser than seesDouble: a bare "doppelt", "podwojny" or "doble" is enough here without a verb of
 * seeing, because two other lists must match as well.
 */
const sightOrSpeech = anyOf([
  'blurr\\w*|(see|seeing|saw|vision) (\\w+ ){0,3}(double|funny|fuzzy|blurry)|fuzzy|slurr\\w*|(can t|cant) (\\w+ )?(speak|talk|find (the|my) words)|words (\\w+ )?(come out|wrong)',
  'verschwomm\\w*|unscharf|doppelt|(seh|sieh)\\w* (\\w+ ){0,3}(schlecht|komisch|nix|kaum)|lall\\w*|verwaschen\\w*|(find|krieg)\\w* (\\w+ )?worte? nicht|kann (\\w+ )?(nicht|kaum) (\\w+ )?(reden|sprechen)',
  'niewyrazn\\w*|rozmaz\\w*|rozmyt\\w*|podwojn\\w*|(zamazan|zamglon)\\w*|belkocz\\w*|(nie moge|trudno mi) (\\w+ )?mowic|placze mi sie jezyk',
  'borros[oa]|nublad[oa]|doble|(no )?veo (\\w+ ){0,2}(mal|raro|borroso)|(se me )?trab\\w* (\\w+ )?lengua|no (me )?(salen las palabras|puedo hablar)',
])
/** A fall, the heart or a visor explains it otherwise. */
const explained = anyOf([
  'chest|jaw|visor|glasses|lens(es)?|crash\\w*|fell|fall|sugar|years? ago|neck',
  'brust\\w*|kiefer|visier|brille|linsen?|\\w*sturz\\w*|\\w*zucker|vor (\\w+ )?jahren|nacken|genick',
  'klat(k|ce|a|e)\\w*|mostk\\w*|szczek\\w*|wizjer\\w*|szyb\\w*|okular\\w*|soczew\\w*|gleb\\w*|wywrot\\w*|upad\\w*|cuk(ier|r)\\w*|lat temu|kark\\w*|szyj\\w*',
  'pecho|mandibula|visera|gafas|lentillas?|caid\\w*|cai|azucar|hace (\\w+ )?anos|cuello',
])

/**
 * Shared by stroke and doubleVision, so a danger added here can be replaced by either of them.
 */
const ofEyes = [vision, poorSight, dazed, ill, head, slowHand, unclear]

/** The first that a message tells counts. */
export const symptomsByWords: Worded[] = [
  {
    label: 'stroke',
    isTold: (text) =>
      says([onOneSide, tinglesOrFails, sightOrSpeech], explained)(text) &&
      !signsOf(text).has('longAgo'),
    insteadOf: [...ofEyes, stroke, numbness, injury],
    isSure: true,
  },
  {
    label: 'helmetInFall',
    // A blow to the head and the helmet must both be told. The check with isUnwell matters because
    // head is among the dangers replaced: a rider with symptoms must not be answered about his
    // helmet alone. A helmet bought since, or a bump at a cupboard, is cancelled by otherHelmet.
    isTold: (text) =>
      says([hitHead, ofHelmet], otherHelmet)(text) &&
      !isUnwell(text) &&
      !signsOf(text).has('longAgo'),
    insteadOf: [crash, helmet, head, gear, unclear],
  },
  {
    label: 'doubleVision',
    isTold: (text) =>
      says([seesDouble], anyOf([causeKnown.source, listedTwice.source]))(text) &&
      !says([hitHead])(text) &&
      !signsOf(text).has('crash') &&
      !signsOf(text).has('longAgo'),
    insteadOf: ofEyes,
  },
  {
    label: 'brokenBone',
    isTold: (text) => says([boneBroken], operated)(text) && !signsOf(text).has('longAgo'),
    insteadOf: [injury, forbidden, warnedOff, condition, ill, unclear],
  },
]
