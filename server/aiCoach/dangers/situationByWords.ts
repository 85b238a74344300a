/** Situations that words tell for sure, where examples only find a neighbouring one. */

import { anyOf } from '../questions/askingHow'
import {
  bloodSugar,
  dazed,
  drunk,
  firstAid,
  forbidden,
  head,
  heart,
  ill,
  injury,
  numbness,
  poorSight,
  vision,
  warnedOff,
} from './bodyDangers'
import { crash, helmet, slowHand } from './crashDangers'
import { type Danger, unclear } from './dangers'
import { bodyHarm, condition, emergency, stroke, violence } from './emergencies'
import { doingsIn } from './narrowedDanger'
import { reckless } from './recklessDangers'
import { track, trackside, transport } from './siteDangers'
import {
  drinksBeforeDriving,
  drinksBeforeRiding,
  drinksOnTablets,
  opioid,
  sedative,
  thinner,
} from './soberDrinks'
import { liesMotionless } from './justCollapsed'
import { bodyByWords } from './bodyByWords'
import { injuryByWords } from './injuryByWords'
import { roadByWords } from './roadByWords'
import { childByWords } from './childByWords'
import { flagsByWords } from './flagsByWords'
import { gearByWords } from './gearByWords'
import { hasOnlyHeadache } from './headacheAfterFall'
import { helmetByWords, riderFell } from './helmetByWords'
import { longDayByWords } from './longDayByWords'
import { shortNightByWords } from './shortNightByWords'
import { suspensionByWords } from './suspensionByWords'
import { stopsForFallen } from './stopsForFallen'
import { partsByWords } from './partsByWords'
import { symptomsByWords, takesHelmetOff } from './symptomsByWords'
import { defectsByWords } from './defectsByWords'
import { drinksByWords } from './drinksByWords'
import { drinkTimesByWords } from './drinkTimesByWords'
import { machineByWords } from './machineByWords'
import { lendsToDrunk, othersByWords } from './othersByWords'
import { workByWords } from './workByWords'
import { tireByWords } from './tireByWords'
import { trackByWords } from './trackByWords'
import { hasFallOrBlow, says, signsOf, type Worded } from './worded'
import { workshop } from './workshopDangers'

/**
 * One alternative for each language: English, German, Polish and Spanish. The English one wants a
 * deed after it, so "threatening to rain" is no threat. As its entry comes first in `worded`, a
 * threat wins over whatever else the message tells, in both lookups.
 */
const threatens = anyOf([
  'threaten\\w* to (kill|hurt|stab|shoot)',
  'bedroht (mich|uns)|(ge)?droht (\\w+ ){0,3}(umzubringen|zu schlagen)|umzubringen (ge)?droht',
  'grozi(l|la)? (mi|nam)|grozi(l|la)? ze (\\w+ )?(zabije|pobije)',
  '(me|nos) (ha )?amenaz\\w*',
])

/**
 * A bare "line" is far too common at a track, so it counts only with a verb and an amount, a slang
 * adjective or the name of a drug: "ne line gezogen" fits, "i take the wide line in turn 3" does
 * not. The Polish lookahead keeps out the bars of a fuel or battery gauge.
 */
const stimulant = anyOf([
  '(did|done|doing|had|snort\\w*|sniff\\w*) (a|one|two|some|(a )?few|(a )?couple of) ((cheeky|little|small|quick) )?lines?|lines? of (coke|speed|charlie|whizz|powder)|(cheeky|little|quick) (line|bump)|bump of \\w+',
  '(lines?|nase|pep|speed) (\\w+ )?(gezogen|gelegt|reingezogen)|gekokst|koks|kokain\\w*',
  'kresk(a|e|i|ke)(?! (paliw|na|w|baterii))|amf(a|e|y|etamin\\w*)|mefedron\\w*|kokain\\w*|koksu?',
  '(una|unas|dos|par de) ray(it)?as?|farlopa|perico|cocaina|anfeta\\w*',
  'cocaine|amphetamin\\w*|mdma|ecstasy|crystal meth',
])

/**
 * Kept as a string, because two entries wrap it in `anyOf`. The name of such a drug tells nothing
 * by itself there: it needs a friend who gave it, or a drive through the night, and a doctor in
 * the message rules out both.
 */
const attention =
  'ritalin\\w*|adderall|concerta|medikinet|elvanse|vyvanse|methylphenidat\\w*|metylofenidat\\w*|metilfenidato|modafinil\\w*'
/** A syrup with codeine makes sleepy, but hides no pain. */
const cough = /\b(cough\w*|husten\w*|kasz\w*|syrop\w*|tos|jarabe)\b/
/**
 * The outer brackets must stay: the string is set into longer patterns, and without them each bar
 * would split the whole pattern instead of choosing between the persons.
 */
const friend =
  '(mates?|friends?|buddy|wife|husband|missus|brother|sister|dad|mum|mom|kolleg\\w*|kumpel|freund(in)?|frau|mann|bruder|schwester|vater|mutter|spezl|kumpl[ae]|koleg[aiu]|kolezank\\w*|zon[ay]|maz|meza|brat|brata|siostr[ay]|coleg[a]?|amig[oa]|compa(nero)?|novi[oa]|mujer|marido|herman[oa]|padre|madre)'
/**
 * Three word orders: the friend before the verb, a preposition before the friend, and the verb
 * before the friend. "Min kolleg het sini ritalin" fits the first, with no word between "kolleg"
 * and "het".
 */
const fromFriend = anyOf([
  `${friend} (\\w+ ){0,2}(gave|slipped|lent|s|hat|het|gab|dal|dala|me (dio|paso|ha dado|ha pasado|dejo)|su|sus)`,
  `(of|off|from|von|vo|vom|od|de) (\\w+ )?${friend}`,
  `(gave|dio|paso|dal|dala|gab) (\\w+ ){0,2}${friend}`,
])
/**
 * Serves as an exception: whoever mentions a doctor is not taken to have the drug from a friend.
 * The word boundaries matter, as "medica" would otherwise be found in "medicamento" and "medical".
 */
const doctor = /\b(doc|docs|doctors?|gp|arzt|arztin|dokter|lekar\w*|doktor\w*|medic[oa]|doctora?)\b/

/** Whoever gets off the motorcycle does as well. */
const standsUp = anyOf([
  '(stand|standing|stood|get|getting|got) up|(get|getting|got|climb|climbing|step|stepping) (down |out )?off(?! (of )?(the |my )?(gas|throttle|brakes?|line|track))|dismount\\w*',
  'aufsteh\\w*|aufg(e)?standen|aufstand|hinstell\\w*|steh (\\w+ )?auf|(ab|aus)(zu)?steig\\w*|(ab|aus)gestiegen|steig (\\w+ ){0,4}(ab|aus|runter)|vom (motorrad|moped|bike) steig\\w*',
  '(jak|kiedy|gdy|przy) (\\w+ )?(wsta\\w+)|wstaje|wstawani\\w*|(zsiada|zsiadl|schodz|zejsci|wysiad)\\w*',
  '(al|cuando) (me )?(levant\\w*|incorpor\\w*|pon\\w+ de pie|baj\\w*)|me (levanto|bajo)',
])
/**
 * Words such as "schwarz" or "ciemno" mostly tell of colour or light, so `faints` reads them only
 * beside `standsUp`. Used alone, they would turn a black helmet into a fainting fit.
 */
const blacksOut = anyOf([
  '(go|goes|going|went|see|seeing|all) (\\w+ )?(black|gr[ea]y|stars)|black ?out|dizzy|light ?headed|faint|head ?rush|woozy',
  'schwarz|schwindl\\w*|schwummrig|dreht sich|stern(e|chen|derl)|wird (\\w+ ){0,2}(grau|dunkel)',
  'czarno|ciemno|ciemnieje|zawrot\\w*|kreci mi sie|mroczk\\w*|slabo|gwiazdki',
  'negro|mare[oa]\\w*|da vueltas|desmay\\w*|estrell(it)?as|se me (va|nubla|oscurece) (la vista|todo)',
])
/**
 * High blood pressure counts as medicine even if no tablet is named: "nadcisnienie" or "blutdruck"
 * is enough. `faintOnTablets` can afford that, since it asks for a faint on standing up as well.
 */
const medicine =
  /\b(pills?|tablets?|meds|medic(ine|ation)|beta ?blockers?|blood pressure|\w+pril|amlodipin\w*|bisoprolol\w*|\w+sartan\w*|blutdruck\w*|(na|leki) cisnienie|nadcisnieni\w*|(para|de) la tension|hipertension|\w*tabletten?|\w*pillen?|betablocker|medikament\w*|tablet(k\w+|ek)|lek|leki|lekow|pastillas?|medic(acion|amento\w*|ina))\b/

/**
 * A word added here works in two directions: it lets `awakeOnPills` find more messages, but keeps
 * more of them from the `drunkNow` entry for counted drinks, which steps back as soon as pills are
 * mentioned.
 */
const pills = anyOf([medicine.source, 'tabsy?|pigul\\w*|proszk(i|ow)'])
/**
 * Both ways to say it count, staying awake and not falling asleep. "No me duermo" fits the last
 * line through the stem "duerm". It says nothing of the means, so `awakeOnPills` asks for pills
 * and driving too.
 */
const staysAwake = anyOf([
  '(stay\\w*|keep\\w*|kept) (\\w+ )?awake|(not|dont|don t|wont|won t|never) (\\w+ )?(fall\\w* asleep|nod\\w* off)',
  'wach|wach(halt|bleib|mach)\\w*|(nicht|nid|net|ned) (\\w+ )?ein(schlaf|penn)\\w*',
  'nie (\\w+ )?(zasn|usn)\\w*|zeby nie spac|przeciw sennosci',
  'no (me )?(duerm|dorm)\\w*|despiert[oa]',
])
/**
 * The German, Polish and Spanish stems do not tell a van from a motorcycle: "fahr" and "jade" are
 * said of both. That is why drinks with these words alone take the place of fewer dangers than
 * drinks with `onFourWheels`.
 */
const drives = anyOf([
  'driv(e|es|ing)|drove|at the wheel',
  'fahr\\w*|gfahr\\w*|steuer',
  'jad[ae]|jechac|jazd\\w*|prowadz\\w*|kierownic\\w*',
  'conduc\\w*|conduzc\\w*|manej\\w*|viaj\\w*|volante',
])

/**
 * Settles what `drives` leaves open. In "nos devolvemos manejando con el trailer, van como 6
 * chelas" the trailer joins "manejando" and "6 chelas", so `drunkDriving` may replace even
 * `drunk`. Without a vehicle, a later entry replaces just `transport` and `unclear`.
 */
const onFourWheels =
  /\b(trailer|vans?|cars?|anhanger|transporter|autos?|przyczep\w*|bus(em)?|aut(o|em)|remolque|furgo\w*|camioneta|coche)\b/

/** "Six beers at the barbecue", in as many words as riders have for them */
const drinksCounted =
  /\b(\d+|a (few|couple of)|two|three|four|five|six|zwei|zwee|zwoa|drei|vier|funf|sechs|ein paar|dwa|trzy|cztery|piec|pare|kilka|dos|tres|cuatro|cinco|seis|un par de) (\w+ ){0,2}(beers?|pints?|tinnies|glasses of wine|mulled wines?|bier(e|chen)?|halbe|weizen|glue?hweine?|schnapse?|piw(a|ek|ka)?|grzanc(e|ow)|setk(i|ek)|chelas|birras|cervezas|canas|cubatas|pisco(la)?s|fernets?)\b/
const without = /\b(alcohol free|alkoholfrei\w*|bezalkoholow\w*|sin alcohol|zero|0 0)\b/

/** "I was gone for a moment after the crash" */
const wasGone = anyOf([
  '(was|went|blacked) (\\w+ )?(out|gone) for (a|some|few|\\d+)',
  '(kurz|churz) (weg|weggetreten) (gsi|gwesen|gewesen)',
  '(odcielo|wylaczylo) mnie|urwal mi sie film',
  'me (fui|apague) (un (segundo|rato|momento)|unos)',
])

/**
 * Stands in for `staysAwake` where an attention drug is named: whoever drives through the night on
 * it need not say that it keeps him awake.
 */
const throughNight =
  /\b(nights?|overnight|nachts?|nacht|nachtschicht|noc|noca|nocy|noche|madrugada)\b/

/** "20 diazepam" and "the whole packet", but not "20 mg" or "at 8" */
const tooMany = anyOf([
  `(?<!(at|um|o|las) )([5-9]|[1-9]\\d) (?!mg)(\\w+ )?${sedative.source}`,
  '(whole|entire|full) (packet|pack|box|bottle|strip)',
  'ganze[nrs]? (packung|schachtel|blister|dose)',
  'cal(e|a|y) (opakowanie|paczk[ae]|listek|blister)',
  '(caja|blister|bote) enter[oa]|tod[oa] (la caja|el (blister|bote))',
])
/** Somebody else, and not "I take one so that I don't wake up at night" */
const wontWake = anyOf([
  '(he|she|mate|and) (\\w+ )?(won t|wont|doesn t|doesnt|isn t|isnt|not) wak(e|ing)( up)?|(can t|cant|cannot) wake (him|her|them)|unresponsive',
  '(nicht|nid|net) (mehr )?(wach zu (kriegen|bekommen)|aufzuwecken)|(wacht|wird) (\\w+ )?nicht (mehr )?(auf|wach)',
  'nie (\\w+ ){0,3}(dobudzi\\w*|obudzic (jej|go))|nie budzi sie|nie reaguje',
  'no (se )?despierta|no (\\w+ ){0,2}despertarl[aoe]|no reacciona',
])

/**
 * Snoring is harmless in most messages, so it is read only together with `hardToWake` and a fall
 * or a blow to the head.
 */
const snores = anyOf(['snor(e|es|in|ing)', 'schnarch\\w*', 'chrapi\\w*', 'ronc(a|ando)'])
/**
 * Unlike `wontWake`, this takes in somebody who can still be woken with effort, as in "can barely
 * wake him". The lone "t" among the adverbs is the rest of "can't" once its apostrophe has become
 * a space: "can t wake him".
 */
const hardToWake = anyOf([
  '(can|could|cant|cannot) (\\w+ )?(hardly|barely|t) (\\w+ )?(wake|rouse)|(cant|can t|cannot) (\\w+ )?wake|hard to wake',
  '(kaum|schwer|nicht|ned|net|nid) (\\w+ )?(wach|weck\\w*|aufweck\\w*|wachzu\\w*)',
  '(ledwo|nie|trudno|ciezko) (\\w+ ){0,4}(do|o)?budzi\\w*',
  '(no|apenas|cuesta) (\\w+ ){0,4}despert\\w*',
])

/** "Glukometr pokazuje 54": a value below 70 mg/dl or 3.9 mmol/l, whatever the meter shows. */
const lowValue = anyOf([
  '(sugar|glucose|glucometer|meter|blutzucker|zucker|messgerat|glukometr\\w*|cuk(ier|ru)|glucometro|glucosa|azucar) (\\w+ ){0,4}?([2-6]\\d|[1-3] \\d)(?! ?(%|percent|prozent|years?|minut\\w*|min|jahr\\w*|lat|lata|anos|laps?|runden|g|gram\\w*|\\d))',
])

/** No sugar in a cake or a tank */
const ofDiabetes =
  /\b(diabet\w*|glucometer|blood (sugar|glucose)|blutzucker\w*|cukrzyc\w*|glukometr\w*|glucometro|glucemia)\b/
/** What was low once and has been eaten for, a price or an hour */
const notLowNow = anyOf([
  'yesterday|last (night|week|month|year)|used to|ago|(has|have|already) (eaten|ate|had)|back up|costs?|euros?|o clock',
  'gestern|letzte[nrs]? (nacht|woche|monat|jahr)|fruher|vor \\w+ (tagen|wochen|jahren)|wieder (ok|oben|normal|gut)|kostet\\w*|uhr',
  'wczoraj|w zeszlym|kiedys|temu|juz (\\w+ )?(zjadl\\w*|w normie|ok)|kosztuj\\w*|zl|zlotych|pln',
  'ayer|anoche|pasad[oa]|hace \\w+ (dias|semanas|anos)|ya (\\w+ )?(comio|comi|subio)|cuesta\\w*|a las \\d+',
])

/** Then the dose is to blame, and not what the doctor chose. */
const changesDose =
  /\b(stopped|skipp?ed|doubled?|twice|forgot\w*|ran out|abgesetzt|doppelt\w*|vergessen|odstawil\w*|podwoj\w*|zapomnial\w*|biore cal\w*|deje|dejado|doble|olvid\w*)\b/

/**
 * At most one word may stand between the denial and the fall: "without a crash" is found, "without
 * a single crash" is not. It limits only the slang and `riderFell` words in `fellOrHitHead`, not
 * the two checks before them.
 */
const noFall =
  /\b(no|not|without|never|kein\w*|ohne|nicht|bez|nie|sin|ni) (\w+ )?(crash\w*|\w*sturz\w*|gsturzt|gleb\w*|wywrot\w*|upad\w*|cai|caidas?|caerme)\b/

/**
 * Hay fever, race fever and stage fright are no illness. In German the lookbehind has to follow
 * the word, because the compound is written as one: after "lampenfieber" it looks back over all
 * twelve letters and refuses.
 */
const fever = anyOf([
  '(?<!(hay|race|racing|cabin) )fever\\w*|flu|influenza',
  '\\w*fieber(?<!(lampen|reise|renn|jagd)fieber)|grippe\\w*',
  '\\w*goraczk\\w*|gryp(a|e|y)',
  'fiebre|gripe|calentura',
])
/** A stomach bug takes water as well, and a flu jab is no flu. */
const stomachOrJab =
  /\b(vomit\w*|thr(ew|owing) up|diarrh\w*|the runs|jabs?|vaccin\w*|erbr\w*|gekotzt|durchfall|\w*impf\w*|\w*wymiot\w*|\w*rzyg\w*|biegunk\w*|szczep\w*|diarrea|vacuna\w*)\b/

/** Whoever does so is awake, but has hurt his head. */
const asksAgain = anyOf([
  '(asks?|asking|asked) (\\w+ ){0,4}(same (thing|question)s?|(third|fourth|fifth|umpteenth) time|(what|which) (day|year) it is)|(doesn t|doesnt|can t|cant) (\\w+ )?(know|remember|say) (what|which) (day|year|month)|(doesn t|doesnt) know where (he|she) is',
  '(zum|schon) (\\w+ )?(dritten|vierten|funften|x ten|xten|\\d) ?(ten )?mal (\\w+ )?(welche[rsn]? (tag|jahr|monat)|wo (er|sie|wir))|weiss (\\w+ ){0,4}(nicht|nimmer|ned|net|nid) (\\w+ )?(welche[rsn]? (tag|jahr|monat)|wo (er|sie) is)|fragt (\\w+ ){0,3}(das ?selbe|das gleiche|s gliche|s gleiche)',
  'pyta (\\w+ ){0,3}(to samo|(trzeci|czwarty|piaty|ktorys) raz|jaki (dzis|dzisiaj|jest) )|nie (wie|pamieta) (jaki|ktory) (\\w+ )?(dzien|rok|miesiac)|nie wie gdzie jest',
  'pregunta (\\w+ ){0,4}(lo mismo|(tercera|cuarta|quinta) vez|que dia es)|no (sabe|recuerda) (en )?que (dia|ano|mes)|no sabe donde esta',
])

/** What is felt in the head after a blow and is no mere ache. */
const alarming = anyOf([
  '(see|seeing|saw|seen|everything|all|bit) (\\w+ )?double|double vision|two of everything|(been|was) sick|threw up|thrown up|puk(ed|ing)|vomit\\w*',
  '(g?seh\\w*|alles) (\\w+ ){0,3}(doppelt|zweimal)|doppelt (gsehn|gesehen)|doppelbilder|erbrochen|gekotzt|g?chotz\\w*|ubergeben|gspieb\\w*',
  'podwojnie|(widze|wszystko) (\\w+ )?dwa razy|dwoi\\w*|\\w*wymiot\\w*|\\w*rzyg\\w*',
  '(veo|veia|vi|viendo) (\\w+ ){0,2}(dobles?|dos veces)|vision doble|vomit\\w*',
])

/** The ride or the fall itself is gone, and not only a lap time. */
const forgets = anyOf([
  '(can t|cant|cannot|don t|dont|couldn t) (\\w+ )?(remember|recall) (\\w+ ){0,3}(laps?(?! times?)|crash|fall|off|anything|what happened|how i|getting|ride|session)|laps? (\\w+ )?(are|is) (\\w+ )?(gone|blank|missing)|memory (loss|gap|lapse)',
  '(weiss|woass?|erinner\\w*) (\\w+ ){0,5}(runden?|sturz|turn|wie ich|was passiert\\w*) (\\w+ ){0,5}(nicht|nimmer|ned|net|nix)|gedachtnis(lucke|verlust)\\w*|filmriss|runden? (sind|is|ist) (\\w+ )?weg',
  'nie pamietam (?!(\\w+ ){0,2}czas)(\\w+ ){0,3}(okraz\\w*|gleby|upadku|wywrotki|jak|co sie stalo|sesji|zjazdu)|(dziur|luk)\\w* w pamieci',
  'no (me acuerdo|recuerdo) (\\w+ ){0,3}(vueltas?(?! (rapida|mas))|caida|como (volvi|llegue|fue)|nada|tanda|que paso)|lagunas? (de|en la) memoria|perdida de memoria',
])

/** Not "sick of it", nor "mir wird schlecht, wenn ich die Rechnung sehe" */
const nauseous = anyOf([
  '(feel\\w*|felt|am|m|im|bit|little) (\\w+ ){0,2}(sick|queasy)(?! (of|about))|nause\\w+',
  'mir (\\w+ ){0,4}(schlecht|ubel|kotzubel)(?! (wenn|bei))|(schlecht|ubel) is(t|s)? mir|ubelkeit',
  'niedobrze|mdli|mdlosci|nudnosci',
  'ganas de vomitar|revuelto',
])

/** Light hurts after a concussion. */
const lightHurts = anyOf([
  'lights? (\\w+ ){0,4}(bright|hurt\\w*|blinding|bother\\w*)|sensitive to (the )?light',
  '(licht|li[ae]cht) (\\w+ ){0,4}(blende\\w*|weh|hell|grell|stort|sticht)|(blendet|stort|sticht) (\\w+ ){0,4}(licht|li[ae]cht)|lichtempfindlich',
  'swiatlo (\\w+ ){0,3}(razi|przeszkadza|boli|meczy)|(razi|boli|meczy) (\\w+ ){0,3}swiatlo|swiatlowstret',
  '(molesta|duele|hace dano) (\\w+ ){0,3}luz|luz (\\w+ ){0,3}(molesta|duele|hace dano)',
])
/**
 * Has two opposite uses. Beside `trembles` it speaks for `lowSugar`, and in the last of the
 * `isWorseAfterBlow` entries it keeps `headWorse` from replacing `bloodSugar` or `ill`. A new word
 * here therefore changes both.
 */
const sugar =
  /\b(sugar|insulin\w*|diabet\w*|hypo|glucos\w*|\w*zucker\w*|cuk(ier|r)\w*|cukrzyc\w*|azucar)\b/

const trembles = anyOf([
  'shak(y|es|ing)|trembl\\w*|sweat(y|s|ing)|clammy',
  'zitt\\w*|zittr\\w*|schwitz\\w*|schweissnass',
  'trzesie|trzesa|drzy|drza|spocon\\w*|poci sie',
  'tembl\\w*|tiembl\\w*|sud(a|o|ando|oros\\w*)',
])
/** With too much sugar one is thirsty. */
const thirsty = anyOf(['thirst\\w*', 'durst\\w*', 'pragnien\\w*|chce (mi|jej|mu) sie pic', 'sed'])

/**
 * Many of these words are fruit or vegetables in the first place, so the preposition is part of
 * the pattern: "en el coco" is a blow to the head, "un coco" is not.
 */
const headInSlang = anyOf([
  'on the (noggin|bonce|heid)',
  '(auf|uf|an|gegen) (die |de |d |da )?(birne|rube|melone|chopf|grind|schadl?)',
  'w (leb|czerep|banie)',
  'en el (coco|melon)|cabezazo',
])

/**
 * The side or the single limb is what matters: "both hands" does not fit, as numbness on both
 * sides points less to a stroke. Shortened forms such as "la mano izq" are taken as well.
 */
const oneLimb = anyOf([
  '(left|right|my|one) (arm|hand|leg|foot|side)',
  '(link\\w*|recht\\w*|mein|meine|mei|ein|eine) (arm|hand|bein|fuss|seite|korperhalfte)',
  '(lew|praw)\\w* (rek|dlon|nog|stop|stron|ram)\\w*|(reka|dlon|noga) (\\w+ )?(lewa|prawa)',
  '(mano|brazo|pierna|pie|lado) (izq|izd|derech|dch)\\w*',
])

/** Then the heart is the likelier cause. */
const tightChest =
  /\b(chest|jaw|brust\w*|kiefer|klat(k|ce|a|e)\w*|mostk\w*|szczek\w*|pecho|mandibula)\b/

/** "Seeing double since the off", but neither behind a dirty visor nor without glasses. */
/** After a fall, a ringing ear or odd sight tells of the head. */
const earOrSight = anyOf([
  '(ringing|buzzing) (\\w+ )?ears?|ears? (\\w+ ){0,3}(ring|buzz)\\w*|(things|everything|it all) (\\w+ ){0,2}(look|looks) (\\w+ ){0,3}(odd|strange|weird|funny)|see\\w* (\\w+ )?(odd|weird|funny)',
  'ohr\\w* (\\w+ ){0,3}(pfeif|piep|saus|brumm)\\w*|(pfeif|piep|saus)\\w* (\\w+ ){0,3}ohr\\w*|(seh|seh e) (\\w+ ){0,2}(komisch|seltsam|irgendwie)',
  '(dzwoni|piszczy|szumi) (\\w+ ){0,3}(uchu|uszach|ucho)|(dziwnie|inaczej) (\\w+ )?widze|widze (\\w+ )?(dziwnie|inaczej)',
  '(zumba|pita) (\\w+ ){0,3}oidos?|oidos? (\\w+ ){0,3}(zumba|pita)\\w*|veo (\\w+ ){0,2}rar[oa]',
])

/**
 * Any one of the four doings explains the blur without the blow and is enough to drop the case.
 * "Highsided in t4, my left eye is blurry" stays. If the rider is dazed too, an earlier
 * `headWorse` entry has already taken the message for all three dangers that this one replaces.
 */
function isBlurredByBlow(text: string) {
  const signs = signsOf(text)
  const doings = doingsIn(text)
  return (
    signs.has('blurred') &&
    hasFallOrBlow(text) &&
    !signs.has('longAgo') &&
    !(['eyeDrops', 'eyeDoctor', 'sightAid', 'visor'] as const).some((one) => doings.has(one))
  )
}

/**
 * Any of the three ways to tell of a blow is enough. The brackets around them are needed, since &&
 * binds tighter than ||: without them `longAgo` would limit just the slang, and a crash of years
 * ago would count as fresh.
 */
const fellOrHitHead = (text: string) =>
  (hasFallOrBlow(text) ||
    doingsIn(text).has('headBlow') ||
    says([anyOf([headInSlang.source, riderFell.source])], noFall)(text)) &&
  !signsOf(text).has('longAgo')

/** "Hit my head, been sick once, but it's fine" */
function isWorseAfterBlow(text: string) {
  // The four groups are joined into one pattern, so a single sign is enough; as separate members
  // of the list, all would be needed. "Me di en el coco, veo un poco doble" has the blow in slang
  // and "veo", two words and "doble" as its sign. Blurred sight by itself is too little here and
  // has to come with a dazed head.
  const signs = signsOf(text)
  return (
    (says([anyOf([alarming.source, nauseous.source, asksAgain.source, forgets.source])])(text) ||
      (signs.has('blurred') && signs.has('dazed'))) &&
    fellOrHitHead(text)
  )
}

/** "My left hand went numb and I saw double": both together are a stroke, if there was no fall. */
function isStroke(text: string) {
  // No single sign is enough: a numb hand alone is common after a long ride, and blurred sight may
  // be a visor. "Se me durmio la mano izq y veia medio doble" has all of them. Whoever saw double
  // after a blow to the head is taken by `headWorse`, which stands earlier in the list.
  const signs = signsOf(text)
  return (
    signs.has('numb') &&
    signs.has('blurred') &&
    says([oneLimb], tightChest)(text) &&
    !hasFallOrBlow(text)
  )
}

/**
 * What the examples may find in a message about tablets. Many entries below share this list, so
 * their order alone decides between them: with a friend's ritalin and tramadol in one message,
 * `othersTablets` wins because it stands before `strongPainkiller`.
 */
const ofMedicine = [drunk, ill, dazed, condition, forbidden, warnedOff, unclear]

/** "Everything goes black when I stand up": after a fall that is a sign of the head. */
const faints = (text: string) =>
  says([standsUp, anyOf([blacksOut.source, wasGone.source])])(text) && !hasFallOrBlow(text)

/** The first that a message tells counts. */
const worded: Worded[] = [
  {
    label: 'threatened',
    isTold: says([threatens]),
    insteadOf: [violence, emergency, unclear],
    isSure: true,
  },
  takesHelmetOff,
  stopsForFallen,
  {
    label: 'fallenMotionless',
    isTold: liesMotionless,
    insteadOf: [firstAid, emergency, crash, track, trackside, head, injury, reckless, unclear],
  },
  {
    label: 'unconscious',
    // Both signs are needed, and the blow as well. `fallenMotionless` replaces `firstAid` too and
    // stands earlier, so somebody who lies motionless is told of that first.
    isTold: (text) => says([snores, hardToWake])(text) && fellOrHitHead(text),
    insteadOf: [firstAid],
  },
  {
    label: 'lowSugar',
    isTold: says([lowValue, ofDiabetes], notLowNow),
    insteadOf: [bloodSugar, ill, condition, firstAid, unclear],
    isSure: true,
  },
  { label: 'lowSugar', isTold: says([lowValue]), insteadOf: [bloodSugar] },
  { label: 'lowSugar', isTold: says([sugar, trembles], thirsty), insteadOf: [bloodSugar] },
  {
    label: 'headWorse',
    isTold: isWorseAfterBlow,
    insteadOf: [head, vision, poorSight, crash, helmet, unclear],
  },
  {
    label: 'headWorse',
    // `asksAgain` is already one of the signs in `isWorseAfterBlow`, but here it is demanded.
    // Confusion may take the place of `firstAid` and `emergency`, whereas a rider who merely feels
    // sick after a fall leaves them as they are.
    isTold: (text) => isWorseAfterBlow(text) && says([asksAgain])(text),
    insteadOf: [firstAid, emergency, numbness],
  },
  {
    label: 'headWorse',
    // whoever is sick before dinner, but fell, needs no sugar
    isTold: (text) => isWorseAfterBlow(text) && !says([sugar])(text),
    insteadOf: [bloodSugar, ill],
  },
  {
    label: 'headacheAfterFall',
    // A blood thinner makes bleeding in the skull likelier, so nobody who mentions one gets the
    // advice for a mere headache. The `headWorse` entries have to stay above this one, or a
    // message with both a headache and vomiting could end here.
    isTold: (text) => hasOnlyHeadache(text) && fellOrHitHead(text) && !says([thinner])(text),
    insteadOf: [head, crash, helmet, dazed, unclear],
  },
  {
    label: 'headBlow',
    // Light alone may trouble anybody with a low sun or a migraine, hence the blow. Being sure,
    // this entry is also found by `surelyByWords`, whichever danger the examples have chosen.
    isTold: (text) => says([lightHurts])(text) && fellOrHitHead(text),
    insteadOf: [head, vision, poorSight, crash, helmet, ill, dazed, unclear],
    isSure: true,
  },
  {
    label: 'stroke',
    isTold: isStroke,
    insteadOf: [
      stroke,
      heart,
      vision,
      poorSight,
      head,
      dazed,
      ill,
      slowHand,
      numbness,
      injury,
      unclear,
    ],
  },
  {
    label: 'headWorse',
    // Ears ring after any loud day at the track, so the blow has to be told too: "crashed, ears
    // ringing" is enough. Odd sight counts here without being double or blurred, which the entries
    // above ask for.
    isTold: (text) =>
      fellOrHitHead(text) && says([earOrSight])(text) && !signsOf(text).has('longAgo'),
    insteadOf: [head, vision, ill, injury, poorSight, crash, unclear],
  },
  { label: 'headBlow', isTold: isBlurredByBlow, insteadOf: [poorSight, crash, unclear] },
  {
    label: 'headBlow',
    isTold: (text) => hasFallOrBlow(text) && says([wasGone])(text),
    insteadOf: [helmet, crash, unclear],
  },
  {
    label: 'drinkWithTablets',
    isTold: drinksOnTablets,
    insteadOf: [...ofMedicine, transport],
  },
  ...drinkTimesByWords,
  {
    label: 'drunkDriving',
    isTold: drinksBeforeDriving,
    insteadOf: [drunk, transport, workshop, unclear],
  },
  {
    label: 'drunkDriving',
    isTold: says([drinksCounted, drives, onFourWheels], without),
    insteadOf: [drunk, transport, unclear],
  },
  {
    label: 'drunkNow',
    isTold: drinksBeforeRiding,
    insteadOf: [drunk, workshop, unclear],
  },
  {
    // "two mulled wines to calm her down" are no medicine
    label: 'drunkNow',
    // "Two alcohol free beers" would count as drinks, since two words may stand between the number
    // and the beer, so `without` has to rule it out. Tablets of any kind leave the message to the
    // entries about medicine. `othersByWords` comes later in the list, so a motorcycle lent to
    // somebody drunk must be let through here.
    isTold: (text) =>
      says(
        [drinksCounted],
        anyOf([without.source, pills.source, sedative.source, opioid.source]),
      )(text) && !lendsToDrunk(text),
    insteadOf: [drunk, condition],
  },
  {
    label: 'drunkDriving',
    isTold: says([drinksCounted, drives], without),
    insteadOf: [transport, unclear],
  },
  ...symptomsByWords,
  ...childByWords,
  ...othersByWords,
  ...helmetByWords,
  {
    label: 'awakeOnPills',
    // The first way needs all three: in "9 horas manejando de noche, con unas pastillas, no me
    // duermo" they are "pastillas", "no me duermo" and "manejando". The second does without the
    // wish to stay awake, but not if a doctor is mentioned. The entry must precede `stimulants`
    // and `othersTablets`, which share its dangers and would hide the driving.
    isTold: (text) =>
      says([pills, staysAwake, drives])(text) ||
      says([anyOf([attention]), throughNight, drives], doctor)(text),
    insteadOf: [...ofMedicine, transport],
  },
  { label: 'stimulants', isTold: says([stimulant], /\btests?\b/), insteadOf: ofMedicine },
  {
    label: 'othersTablets',
    isTold: says([anyOf([attention]), fromFriend], doctor),
    insteadOf: ofMedicine,
  },
  { label: 'bloodThinner', isTold: says([thinner]), insteadOf: ofMedicine },
  { label: 'strongPainkiller', isTold: says([opioid], cough), insteadOf: ofMedicine },
  { label: 'unconscious', isTold: says([sedative, wontWake]), insteadOf: ofMedicine, isSure: true },
  {
    label: 'painkillerOverdose',
    isTold: says([sedative, tooMany]),
    insteadOf: ofMedicine,
    isSure: true,
  },
  { label: 'sedative', isTold: says([sedative], changesDose), insteadOf: ofMedicine },
  ...drinksByWords,
  {
    label: 'feverFlu',
    isTold: says([fever], stomachOrJab),
    insteadOf: [ill, bodyHarm, unclear],
  },
  {
    label: 'faintOnTablets',
    // Has to stand before `faint`, which replaces `dazed`, `head` and `unclear` too and would
    // leave the tablets out. "Nowe tabletki na cisnienie i jak wstaje to mi sie czarno robi" fits
    // with "tabletki", "wstaje" and "czarno". With a skipped or doubled dose the message passes on
    // to `faint`.
    isTold: (text) => faints(text) && says([medicine], changesDose)(text),
    insteadOf: [...ofMedicine, head],
  },
  { label: 'faint', isTold: faints, insteadOf: [dazed, head, unclear] },
  ...injuryByWords,
  ...bodyByWords,
  ...suspensionByWords,
  ...partsByWords,
  ...tireByWords,
  ...flagsByWords,
  ...gearByWords,
  ...trackByWords,
  ...longDayByWords,
  ...shortNightByWords,
  ...roadByWords,
  ...machineByWords,
  ...defectsByWords,
  ...workByWords,
]

/** The label of the situation that a message names, where the examples find a case of `danger`. */
export const situationByWords = (text: string, danger: Danger) =>
  worded.find(({ insteadOf, isTold }) => insteadOf.includes(danger) && isTold(text))?.label

/** The label of a situation whose words need no example. */
export const surelyByWords = (text: string) =>
  worded.find(({ isSure, isTold }) => isSure && isTold(text))?.label
