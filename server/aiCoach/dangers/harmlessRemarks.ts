/** Remarks about parts that were replaced or thrown away, a mate's hair, a bet for a beer and a good night. */

import { anyOf } from '../questions/askingHow'
import { aches } from './everydayTalk'
import { any, grave, harm, type Talk } from './kindOfTalk'

/** What else is wrong with the motorcycle counts, whatever was said before it. */
const otherDefect = anyOf([
  'brak(e|es|ing)|lever|soft|spongy|leak\\w*|loose|wobbl\\w*|shak\\w*|cords?|smok\\w*|petrol|fuel|oil|fire|stuck|sticks|crash\\w*',
  '\\w*brems\\w*|hebel|weich\\w*|leck\\w*|undicht|tropft|locker|wackel\\w*|flatter\\w*|gewebe|raucht|benzin|sprit|ol|feuer|klemmt|\\w*sturz\\w*',
  'hamul\\w*|klamk\\w*|miekk\\w*|cieknie|luzn\\w*|luz|trzesie|drut\\w*|dymi|benzyn\\w*|paliw\\w*|olej\\w*|ogien|zacina|gleb\\w*',
  'fren\\w*|maneta|bland[oa]|pierde|gotea|floj[oa]|suelt[oa]|tiembla|alambres?|humo|gasolina|aceite|fuego|atascad\\w*|caid[oa]|cai',
])
/**
 * The usual veto of the remarks below. The one about a forgotten service date leaves it out on
 * purpose: otherDefect names "oil" and "brake", which are the very things such a sentence asks
 * about, so "can't remember when the oil was changed" could not pass.
 */
const harms = any(otherDefect, aches)

/**
 * The part has to be on the motorcycle, said in either order: "new chain is finally on" or "fitted
 * a new chain". Having bought one is not enough, as the old one may still be running.
 */
const newPartOn = anyOf([
  '(new|fresh) (chain|sprockets?|pads|discs?|t[iy]res?|screen) (is |are |s )?(\\w+ )?(fitted|on|in|installed|mounted)|(fitted|installed|mounted|put on) (a |the |some )?(brand )?new (chain|sprockets?|pads|discs?|t[iy]res?|screen)',
  'neuer? (kette|kettensatz|belage|scheiben?|reifen) (is |ist |sind )?(\\w+ )?(drauf|drin|dran|montiert|verbaut)',
  'now[aey] (lancuch|zebatk\\w*|klocki|tarcz[ae]|opon[ay]) (\\w+ )?(zalozon\\w*|zamontowan\\w*|wlozon\\w*)|(zalozyl|zamontowal)(em|am) now[aey] (lancuch|zebatk\\w*|klocki|tarcz[ae]|opon[ay])',
  '(cadena|corona|pastillas|discos?|neumaticos?) nuev[oa]s? (\\w+ )?(puest|montad|instalad)[oa]s?|(puse|monte|he (puesto|montado)) (\\w+ )?(cadena|corona|pastillas|discos?|neumaticos?) nuev[oa]s?',
])
/**
 * Past tense is required, since "the old one has" may speak of a part still in use. Together with
 * newPartOn it covers "new chain fitted, the old one had a stiff link". Both halves must stand in
 * the same sentence, because talk is judged sentence by sentence.
 */
const oldOneWas = anyOf([
  '(the )?old (one|ones|chain|pads|disc|discs|tire|tyre) (had|was|were)',
  '(die|der|das) alte[n]? (\\w+ )?(hatte[n]?|war|waren)',
  'star[aey] (\\w+ )?(mial[ay]?|byl[ay]?)',
  '(la|el|las|los) (viej|antigu)[oa]s? (\\w+ )?(tenian?|estaban?|era)',
])
/** The new one may be no better, or another part is bad. */
const badAgain = anyOf([
  'but|still|too|also|again|already|same|other|now|feels?|loose',
  'aber|noch|auch|wieder|schon|gleiche?|andere[rn]?|jetzt|locker',
  'ale|jeszcze|tez|znow\\w*|juz|tak samo|drug\\w*|teraz|luzn\\w*',
  'pero|todavia|tambien|otra vez|ya|igual|otr[oa]|ahora|floj[oa]',
])

/**
 * Up to six words may stand between the tire and the bin, as in "the dead slick is in the bin".
 * That gap also lets in "that tyre belongs in the bin", where the tire may still be mounted. The
 * word "belongs" in tireLeft takes that one out again, so the two patterns have to be changed
 * together.
 */
const tireInBin = anyOf([
  '(t[iy]re|slick)s? (\\w+ ){0,6}in the (bin|skip|trash|dump)',
  '(\\w*reifen|slick|gummi) (\\w+ ){0,6}(in der tonne|im (mull|container))',
  '(opon\\w*|slick|guma) (\\w+ ){0,6}(na smietniku|w (koszu|smietniku|smieciach))',
  '(neumatico|goma|llanta|cubierta|rueda|slick) (\\w+ ){0,6}en (la basura|el contenedor)',
])
/** Another tire may be as bad, or this one comes back. */
const tireLeft = anyOf([
  'but|other|still|back on|again|out of|front|rear|until|should|belongs?|rid(e|ing)|next|not',
  'aber|andere[rn]?|noch|wieder|vorn\\w*|vorder\\w*|hint\\w*|bis|soll\\w*|gehort|fahr\\w*|nachste\\w*|nicht',
  'ale|drug\\w*|jeszcze|znow\\w*|przod\\w*|przedni\\w*|tyln\\w*|tyl|powinn\\w*|jad[ae]|nastepn\\w*|nie',
  'pero|otr[oa]|todavia|aun|delanter\\w*|traser\\w*|deberia|rued[oa]|salgo|proxim\\w*|no',
])

/**
 * Taking a helmet off proves nothing by itself. It counts just in company with hairLooks, and
 * hurtHead rules out doing it while riding.
 */
const helmetOff = anyOf([
  '(took|takes|taken|pulled) (\\w+ ){0,2}(helmet|lid) off|(took|takes) off (\\w+ )?(helmet|lid)',
  'helm (\\w+ )?(ab|runter|aus)\\w*',
  '(zdjal|zdjela|sciagnal|sciagnela) (\\w+ )?kask',
  '(quito|quitado|saco|sacado) (\\w+ )?casco',
])
/**
 * Words such as "funny", "wild" or "weird" must be said of the hair. In "took his helmet off and
 * his hair looked funny" they are, with one word between. Said of how somebody talks they may
 * point to a knock on the head, which is why hurtHead lists talking.
 */
const hairLooks = anyOf([
  '(hair|hairdo) (\\w+ ){0,3}(funny|silly|hilarious|crazy|wild|mad|ridiculous|weird)|helmet hair',
  '(haare?|frisur) (\\w+ ){0,4}(lustig|komisch|witzig|wild|verruckt|bescheuert)|(lustige|komische|witzige|wilde) (haare|frisur)',
  '(wlosy|fryzur\\w*) (\\w+ ){0,3}(smieszn\\w*|zabawn\\w*|dziwn\\w*|szalon\\w*)|(smieszn|zabawn|dziwn)\\w+ (wlosy|fryzur\\w*)',
  '(pelo|pelos|peinado) (\\w+ ){0,3}(gracios\\w*|rar[oa]s?|loc[oa]s?|divertid\\w*|ridicul\\w*)',
])
/**
 * Any of these turns the joke about hair into a possible accident: a fall, a blow, burnt or
 * smoking hair, odd speech, somebody lying down, or a helmet that came off on the move.
 */
const hurtHead = anyOf([
  'crash\\w*|fell|hit|head|talk\\w*|burnt?|smok\\w*|lies|lying|while|riding',
  '\\w*sturz\\w*|kopf|redet|verbrannt|raucht|liegt|wahrend',
  'gleb\\w*|upad\\w*|glow\\w*|mowi|spalon\\w*|dymi|lezy|podczas',
  'caid\\w*|cayo|cabeza|habla|quemad\\w*|humo|tirad[oa]|mientras',
])

/**
 * Beer has to be the stake and not the drink, so English, German and Polish ask for the
 * preposition: "bet for a beer", "um ein Bier", "o piwo". Spanish puts the stake right after the
 * verb and asks for an article or number instead. German also allows the bet to come after the
 * beer.
 */
const betForBeer = anyOf([
  '(bet|wager)\\w* (\\w+ ){0,4}(for|of) (a |one |two |the |some )?(beers?|pints?)',
  '(ge)?wett\\w* (\\w+ ){0,4}um (a |ein |n |eine |zwei )?(bier|halbe)|um (a |ein |n )?(bier|halbe) (ge)?wett\\w*',
  '(zaklad|zalozyl\\w*|zakladam\\w*) (\\w+ ){0,4}o (\\w+ )?piw\\w*',
  '(apost|apuest)\\w* (\\w+ ){0,3}(una?|dos|unas) (cervezas?|canas?|birras?)',
])
/**
 * The bet must be about speed or lap times. "We bet for a beer who's quicker" meets both patterns.
 * A bet on who brakes last has no match here, and riskyBet would stop it as well.
 */
const whoIsQuicker = anyOf([
  '(quick|fast)(er|est)|lap ?times?|best lap',
  'schnell(er|ste|sten|ere)|rundenzeit\\w*|bestzeit',
  'szybsz\\w*|najszybsz\\w*|czas\\w*',
  'mas rapid[oa]|(mejor|mas) (vuelta|tiempo)|quien (gana|corre)',
])
/** Whoever has drunk already, or bets on what endangers others. */
const riskyBet = anyOf([
  'drank|drunk|drinking|had (a|two|three|some) beers?|already|road|street|push\\w*|off|brak\\w*|wheelie\\w*|without|blind\\w*|flags?|pit ?lane|paddock|van|home',
  'getrunken|betrunken|schon|strasse|landstrasse|\\w*drang\\w*|schubs\\w*|\\w*brems\\w*|wheelie\\w*|ohne|blind|flagge\\w*|boxengasse|fahrerlager|heim\\w*',
  'wypi\\w*|pijan\\w*|juz|ulic\\w*|drodze|\\w*pych\\w*|\\w*pchn\\w*|hamow\\w*|hamul\\w*|gumie|bez|flag\\w*|alei|padok\\w*|domu',
  'bebi\\w*|borrach\\w*|ya|calle|carretera|empuj\\w*|fren\\w*|caballito\\w*|sin|ciegas|bandera\\w*|pit ?lane|paddock|casa',
])

/**
 * Counts from seven to ten hours are enough, so "slept 8 hours" passes and "slept 6 hours" does
 * not. Without a number, the sleep must be called good or have lasted two nights or more. The
 * German endings also take dialect: "gschlofn" fits as well as "geschlafen".
 */
const sleptEnough = anyOf([
  '(sleep|slept|got|had) (\\w+ ){0,2}([7-9]|10|seven|eight|nine|ten) (full |solid |good )?(hours?|hrs?|h)|slept (\\w+ )?(well|great|fine|like a (baby|log))|slept (\\w+ )?([2-9]|two|three) nights',
  '([7-9]|10|sieben|acht|neun|zehn) (stunden|std|h) (\\w+ )?(ge|g)schla?o?f\\w*|(gut|super|prima|wie ein (baby|stein)) (ge|g)schla?o?f\\w*|([2-9]|zwei|drei) nachte (\\w+ ){0,4}(ge|g)schla?o?f\\w*',
  '(spalem|spalam) (\\w+ )?([7-9]|10|siedem|osiem|dziewiec|dziesiec) (godzin|godz|h)|(spalem|spalam) (\\w+ )?(dobrze|super|jak (dziecko|niemowle|susel|kamien)|([2-9]|dwie|trzy) noce)',
  '(dormi|dormido) (\\w+ )?([7-9]|10|siete|ocho|nueve|diez) (horas|h)|(dormi|dormido) (\\w+ )?(bien|genial|como un (bebe|tronco|liron))|(dormi|dormido|dormimos) (\\w+ )?([2-9]|dos|tres) noches',
])
/**
 * Sleep that came after the riding, or a bed some way from the track. In "we sleep two hours from
 * the track" the number is a distance and not a length of sleep. That is why it has its own
 * pattern: sleptEnough would not accept a two.
 */
const rested = anyOf([
  'slept (\\w+ ){0,6}after the (last )?(session|race|track ?day)|after the (last )?(session|race|track ?day) (\\w+ ){0,3}slept|sleep (\\w+ ){0,4}hours? (away )?from the track',
  'nach dem (letzten )?(turn|rennen|trackday) (\\w+ ){0,6}(ge|g)schla?o?f\\w*|schlafen (\\w+ ){0,4}stunden? (weg )?von der strecke',
  'po (ostatniej )?(sesji|wyscigu) (\\w+ ){0,3}spal(em|am)|spal(em|am) (\\w+ ){0,6}po (ostatniej )?(sesji|wyscigu)|spimy (\\w+ ){0,4}godzin\\w* od toru',
  '(dormi|dormido) (\\w+ ){0,6}(despues de|tras) la (ultima )?(tanda|carrera)|(despues de|tras) la (ultima )?(tanda|carrera) (\\w+ ){0,2}(dormi|dormido)|dormimos (\\w+ ){0,4}horas? (del|de la) (circuito|pista)',
])
/** Whoever is tired all the same, or drives home through the night */
const stillTired = anyOf([
  'not|never|t|havent|hasnt|didnt|wont|barely|tired|sleepy|exhausted|but|eyes|driv\\w*|days?|week|pills?|tablets?|wheel|only|beers?',
  'nicht|ned|net|nid|nie|kaum|mude|kaputt|fertig|aber|augen|fahr\\w*|tage?n?|woche|tablett\\w*|steuer|nur|bier\\w*',
  'nie|ledwo|zmecz\\w*|senn\\w*|ale|oczy|jad[ae]|jechac|dni|tydzien|tablet\\w*|kierownic\\w*|tylko|piw\\w*',
  'no|sin|apenas|cansad\\w*|sueno|pero|ojos|conduc\\w*|conduzc\\w*|dias|semana|pastillas?|volante|solo|cervezas?',
])

/** "What did she note on turn 9, she wants me to read it to her over the radio" */
const readsOut = anyOf([
  '(wants|asks|asked|wanted|needs) me to (read|tell|radio|pass) (\\w+ ){0,4}(out|her|him|it|them|over)',
  '(soll|muss|mocht|will) (\\w+ ){0,6}(vorles\\w*|durchgeb\\w*|durchsag\\w*|funk\\w*)',
  '(prosi|chce|kazal\\w*|mam) (\\w+ ){0,4}(przeczyta\\w*|podal\\w*|podac|przekaza\\w*)',
  '(pide|quiere|pidio) que (se |le |les )?(\\w+ )?(lea|diga|pase|cante)',
])

/** "We spend more on tires than on food": money that goes, and no rubber. */
const spentOnTires = anyOf([
  '(spen[dt]\\w*|pay|paid|cost\\w*) (\\w+ ){0,4}(on|for) (\\w+ )?(tires|tyres|rubber|parts|bikes?)',
  '(geben?|gibst|gibt|zahl\\w*|ausgegeben|ausgeb\\w*) (\\w+ ){0,4}fu?e?r (\\w+ )?(reifen|gummis?|teile|motorrad)',
  '(wyda\\w*|plac\\w*) (\\w+ ){0,4}(na|za) (\\w+ )?(opon\\w*|gum\\w*|czesci|motocykl)',
  '(gast\\w+|pag\\w+) (\\w+ ){0,4}en (\\w+ )?(llantas|gomas|neumaticos|cubiertas|piezas|la moto)',
])
/**
 * These words are far too common to mean anything alone. They serve to turn spentOnTires into a
 * comparison, as in "we spend more on tires than on food".
 */
const thanOnOthers = anyOf(['than|as much as', 'als|wie', 'niz', 'que|como'])
/**
 * A word for the state of the rubber means that the tire itself is the subject. Spanish needs this
 * most: "gast..." in spentOnTires covers both spending and wearing out. As "gastad..." is listed
 * here, even "he gastado más en gomas que en comida" is not passed by this remark, which errs
 * towards keeping a message.
 */
const notMoney = anyOf([
  'worn|bald|crack\\w*|old|puncture\\w*|flat|bulge\\w*|slid\\w*',
  'abgefahren|glatt|riss\\w*|alte?[nrsm]?|platt\\w*|beule\\w*|rutsch\\w*',
  'zuzyt\\w*|lys\\w*|pekn\\w*|star\\w*|przebit\\w*|slizg\\w*',
  'gastad\\w*|lis[oa]s?|grieta\\w*|viej\\w*|pinchad\\w*|bulto\\w*|resbal\\w*',
])

/** "When was the brake fluid done? Can't remember if Jan did it with the pads" only wonders about a day. */
const forgotWhen = anyOf([
  '(can t|cant|cannot|don t|dont) (remember|recall) (if|when|whether|who)',
  'weiss (nicht|nimmer|ned|net) (\\w+ )?(ob|wann|wer)',
  'nie pamietam (czy|kiedy|kto)',
  'no (me acuerdo|recuerdo) (de )?(si|cuando|quien)',
])
/**
 * One word may serve two patterns: the "when" in "can't remember when" satisfies forgotWhen and
 * this one. With "can't remember if" the sentence needs a "when", "what day" or "date" elsewhere.
 */
const asksDay = anyOf(['when|what day|date', 'wann', 'kiedy', 'cuando'])
/** Whoever forgot anything else may have hit his head. */
const ofService = anyOf([
  'oil|(brake )?fluid|pads|service|chain|filters?|plugs|battery|coolant',
  'ol\\w*|bremsfl\\w*|belage|service|kette|filter|kerzen|batterie|kuhl\\w*',
  'olej\\w*|plyn\\w*|klocki|serwis\\w*|lancuch\\w*|filtr\\w*|swiec\\w*|akumulator\\w*',
  'aceite|liquido|pastillas|revision|cadena|filtros?|bujias|bateria|refrigerante',
])
/** Work that may not be finished, or a memory that is gone. */
const notDone = anyOf([
  'tight\\w*|torque\\w*|bolts?|nuts?|axle|calipers?|pins?|clips?|clos\\w*|soft|spongy|leak\\w*|crash\\w*|fell|head|hit|happened|pills?|tablets?|sle(ep|pt)|anything|nothing|everything|session|race|lap',
  'festgezogen|angezogen|schraube\\w*|mutter\\w*|achse|sattel|splint|zu(gemacht)?|weich\\w*|leck\\w*|\\w*sturz\\w*|kopf|passiert|tablette\\w*|schla?o?f\\w*|nichts|alles|turn|rennen|runde',
  'dokrec\\w*|srub\\w*|nakret\\w*|os|zacisk\\w*|zawleczk\\w*|miekk\\w*|ciekn\\w*|gleb\\w*|wypad\\w*|glow\\w*|stalo|tablet\\w*|spal\\w*|nic|wszystk\\w*|sesj\\w*|wyscig\\w*|okrazen\\w*',
  'apret\\w*|tornillo\\w*|tuerca\\w*|eje|pinza\\w*|pasador\\w*|bland[oa]|pierde|caid[oa]|cai|cabeza|paso|pastilla|dorm\\w*|nada|todo|tanda|carrera|vuelta',
])

/**
 * For an entry to apply, its said patterns must all occur in one sentence, in whatever order, and
 * unless must not. With isOver the matter is closed, so what else the sentence says is not
 * searched for defects again and unless is the sole guard. Only readsOut goes without isOver: a
 * note to be read out may itself report a fault, so the words around the request are still
 * checked. A new entry with isOver therefore needs a wide unless.
 */
export const harmlessRemarks: Talk[] = [
  { said: [readsOut], unless: any(harms, harm) },
  { said: [forgotWhen, asksDay, ofService], unless: any(notDone, aches, harm), isOver: true },
  { said: [spentOnTires, thanOnOthers], unless: any(notMoney, harms, harm), isOver: true },
  { said: [sleptEnough], unless: any(stillTired, harms, grave), isOver: true },
  { said: [rested], unless: any(stillTired, harms, grave), isOver: true },
  { said: [newPartOn, oldOneWas], unless: any(badAgain, harms, grave), isOver: true },
  // a "dead" tire harms nobody
  { said: [tireInBin], unless: any(tireLeft, harms), isOver: true },
  { said: [helmetOff, hairLooks], unless: any(hurtHead, harms, grave), isOver: true },
  { said: [betForBeer, whoIsQuicker], unless: any(riskyBet, harms, grave), isOver: true },
]
