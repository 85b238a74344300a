/** Small talk about courses, photos, bottles of water, habits of old and parts that became flower pots. */

import { anyOf } from '../questions/askingHow'
import { any, grave, harm, type Talk } from './kindOfTalk'

/**
 * Stands alone wherever rightNow would refuse too much. "My old slick is now a flower pot" is
 * still small talk, though "now" would trip felt; so the entries about red flags, smoke and
 * ornaments use this list only. Somebody who is dizzy or in pain is kept out of them all the same.
 */
export const aches = anyOf([
  'hurts?|pain(s|ful)?|chest|dizzy|sick|headaches?|confused|numb|cramps?|drowsy|swollen',
  'weh|schmerz\\w*|brust|schwindl\\w*|schlecht|ubel|kopfweh|verwirrt|taub|krampf\\w*',
  'boli|bola|bol|klat\\w*|kreci|niedobrze|mdli|dretw\\w*|skurcz\\w*',
  'duele\\w*|dolor\\w*|pecho|mare[oa]\\w*|nauseas?|confus[oa]|dormid[oa]|calambres?',
])
/**
 * These words are very common, and that is accepted: a harmless story with "since" or "still" is
 * then not taken for small talk, which costs less than passing over somebody who is unwell at this
 * moment. Used only through felt.
 */
const rightNow = anyOf([
  'now|right here|since|still',
  'jetzt|gerade?|grad|seit\\w*|noch|hier',
  'teraz|wlasnie|od|nadal|wciaz|tutaj',
  'ahora|desde|sigue|todavia|aqui',
])
/** What somebody feels, or what goes on right now, is no small talk. */
const felt = any(aches, rightNow)

/**
 * "Dummy" is barred before "grid", because the dummy grid is a place at the track and no doll to
 * practise on. The German "hilfe" in needed has a similar bar before "kurs" and the like;
 * otherwise every "Erste Hilfe Kurs" would refuse itself.
 */
const firstAidCourse = anyOf([
  'first aid (course|class|training|refresher)|cpr (course|class|training)|(on|with) (a|the) (dummy(?! grid)|mannequin|manikin)',
  'erste hilfe (kurs|lehrgang|training|schulung)|(an|mit|auf) (der|einer|ner) (ubungs)?puppe',
  '(kurs\\w*|szkoleni\\w*) (z )?pierwszej pomocy|na (fantomie|manekinie)',
  '(curso|taller|clase) de (primeros auxilios|rcp)|(con|a|en) (el|un) (maniqui|muneco)',
])
/** Somebody may need there and then what was learned. */
const needed = anyOf([
  'lies|lying|mate|collaps\\w*|here|help|ambulance|without a',
  'liegt|ligt|kumpel|hilfe(?! (kurs|lehrgang|training|schulung))|rettung|ohne|kein\\w*',
  'lezy|kolega|pomocy (potrzeb|dla)\\w*|pomozcie|karetk\\w*|bez',
  'tirad[oa]|tumbad[oa]|colega|ayuda|ambulancia|sin',
])

/**
 * The first half of the English row takes verbs that also fit a weapon, such as "shot me", so it
 * counts only along with photos. The second half, as in "took some great pics", already holds the
 * picture and satisfies both lists at once.
 */
const photographed = anyOf([
  '(shot|snapped|photographed|filmed|papped) (me|us|him|her|them|my \\w+)|(took|got|shot) (\\w+ ){0,4}(pics|photos|pictures|shots)',
  '(hat|haben) (mich|uns|mi|ihn|sie) (\\w+ ){0,6}(fotografiert|geknipst|gknipst|abgeschossen|geschossen|gefilmt)|(fotos|bilder) (\\w+ ){0,2}(gemacht|gmacht|geschossen|gschossn)',
  '(strzelil|pstrykn|zrobil|napstryk|cykn)\\w* (\\w+ ){0,6}(zdjec\\w*|fot\\w*)',
  '(saco|sacaron|hizo|hicieron|tiro|tomo|disparo) (\\w+ ){0,4}(fotos?|fotazas|fotones)',
])
/**
 * Shows that the shot came from a camera: "he shot me at turn 3, great pics" passes, "he shot me"
 * does not. A weapon named beside the pictures is still refused by inHarmsWay, as are people
 * photographed while changing, or standing where motorcycles may land.
 */
const photos = anyOf([
  'pics?|photos?|pictures?|camera',
  'fotos?|bilder|kamera',
  'zdjec\\w*|fot(k\\w+|ek|o|y)|aparat\\w*',
  'fotos?|fotazas|fotones|camara',
])
/** Where nobody may stand, or somebody who rides meanwhile. */
const inHarmsWay = anyOf([
  'undress\\w*|chang(ed|ing)|naked|shower|eyes?|stands?|standing|stood|gravel|(pit ?)?wall|kerbs?|grass|over the|behind|in front|edge|on the track|riding|pillion|one hand|my phone|gun|blood|marshals?|crash\\w*|lean\\w*|climb\\w*',
  'umzog|umzieh\\w*|umgezogen|nackt|dusche|auge|steht|stand|gestanden|kies\\w*|mauer|curbs?|wiese|gras|uber (den|die)|hinter|vor mir|rand|auf der strecke|handy|waffe|posten|sturz\\w*|gesturzt|klettert|geklettert',
  'przebiera\\w*|bez ubrania|strone toru|nag(a|o|iego)|prysznic\\w*|ok[ao]|oku|kraweznik\\w*|wyskocz\\w*|stoi|stal[ae]?|zwir\\w*|mur\\w*|tarce|traw\\w*|za (barier|siatk|band)\\w*|przed|skraju|na torze|telefon\\w*|jadac|bron|gleb\\w*|wspial\\w*',
  'cambia(ba|ndo)\\w*|desnud\\w*|ducha|ojo|confeti|de pie|parad[oa]|grava|muro|piano|hierba|cesped|detras|delante|borde|en la pista|movil|celular|pistola|comisarios?|caida|cayo|subid[oa]',
])

/**
 * Verb, vessel and water must come in this order, since "necked" or "downed" is said of beer just
 * as well. The English, German and Spanish rows also want a single vessel: "downed a whole bottle
 * of water" fits. Larger amounts, coolant or pills beside it are left to moreOrOther, because too
 * much water is dangerous too.
 */
const bottleOfWater = anyOf([
  '(necked|downed|drank|drunk|had|chugged|sank) (\\w+ ){0,3}(a|one|whole|my) (\\w+ )?(bottle|glass|can|pint) (\\w+ ){0,4}water',
  '(eine?|ne|a) (\\w+ )?(flasche|glas|halben liter) (\\w+ )?wasser (\\w+ ){0,5}(getrunken|gtrunken|trunken|geext|weggezogen|runtergekippt|gekippt)',
  '(wypil|wyzlopal|obalil|wciagn|wydoil)\\w* (\\w+ ){0,3}(butelk[ea]|szklank[ea]|pol litra) (\\w+ ){0,3}wody',
  '(me )?(bebi|tome|he bebido|baje|sople) (\\w+ ){0,3}(una|un) (\\w+ )?(botella|botellin|vaso) (\\w+ ){0,4}agua',
])
/** More than one, or out of something else than a bottle for drinking. */
const moreOrOther = anyOf([
  '\\d+|two|three|four|five|six|more|another|lit(re|er)s|gallons?|coolant|distilled|battery|washer|from|tasted?|smell\\w*|funny|weird|pills?|tablets?|vodka|gin|beers?',
  'zwei|drei|vier|funf|mehr|noch eine|liter(?! wasser)|kuhl\\w*|destillier\\w*|batterie\\w*|aus|schmeckt\\w*|komisch\\w*|tablett\\w*|schnaps|wodka|bier\\w*',
  'dwie|trzy|cztery|piec|wiecej|kolejn\\w*|litr(y|ow)|chlodnic\\w*|destylowan\\w*|z (kran|rzek|chlod)\\w*|smak\\w*|dziwn\\w*|tablet\\w*|wodk\\w*|piw\\w*',
  'dos|tres|cuatro|cinco|mas|otra|litros|refrigerante|destilada|del? (grifo|rio|radiador)|sabia|rar[oa]|pastillas?|vodka|cervezas?',
])

/**
 * Names only the thing, not its state. Without ornament it means nothing here, or every question
 * about a chain or a tyre would count as small talk. The open beginning of the German "reifen"
 * takes compounds such as "Hinterreifen".
 */
const part = anyOf([
  't[iy]res?|slicks?|(brake )?discs?|rotors?|chains?|sprockets?|fairings?|pistons?|helmet|lid|rims?|wheels?|pads|exhaust|tank',
  '\\w*reifen|\\w*scheiben?|kette|kettenrad|ritzel|verkleidung|kolben|helm|felgen?|auspuff|tank',
  'opon\\w*|tarcz\\w*|lancuch\\w*|zebatk\\w*|owiewk\\w*|tlok\\w*|kask\\w*|felg\\w*|wydech\\w*|bak\\w*',
  'gomas?|neumaticos?|llantas?|cubiertas?|discos?|cadena|corona|pinon|carenado|piston(es)?|casco|escape|deposito',
])
/**
 * The look back before "clock" keeps the time of day out: without it, "new tyres at 10 o clock"
 * would name a part and an ornament and pass as decoration. German has the same trap, so "Uhr"
 * counts only as "Wanduhr" or after "als" or "a", not in "um 10 Uhr". Hanging counts only together
 * with a wall, or in Spanish also a kitchen.
 */
const ornament = anyOf([
  'flower ?pots?|planters?|plant pots?|(?<!\\bo )clock|coffee table|lamp|garden swing|tire swing|tyre swing|(hang\\w*|hung) (\\w+ ){0,4}(on|up on) (the|my) (\\w+ ){0,2}wall|wall art',
  'blumen(topf|topfe|kubel|kasten)|pflanz(kubel|topf|topfe)|wanduhr|(als|a) (\\w+ )?(uhr|lampe|couchtisch|schaukel|deko)|(hang\\w*|hangt|aufgehangt) (\\w+ ){0,5}(an der|an die) (\\w+ )?wand|an der (\\w+ )?wand',
  'donic\\w*|doniczk\\w*|kwietnik\\w*|zegar (scienny|na scian\\w*|w kuchni)|(jako|na) (zegar|lampe|stolik|hustawke)|(wisi|powiesil\\w*) (\\w+ ){0,5}na scianie',
  'maceter(o|a)s?|jardineras?|(de|como) (reloj|lampara|mesita|columpio|adorno)|(colgad[oa]s?|cuelga\\w*|colgue) (\\w+ ){0,5}(en|de) la (pared|cocina)',
])
/** It still goes onto the motorcycle, hangs there by a thread or was worked on dangerously. */
const stillUsed = anyOf([
  'rid(e|es|ing)|next session|tomorrow|refit\\w*|back (on|in)|put(ting)? (it|them) back|off the wall|fell|cut\\w*|grind\\w*|weld\\w*|burn\\w*|smok\\w*|fits?|use (it|them) again',
  'gleich|drauf|abgekratzt|erwischt|beule|fahr\\w*|nachste[rn]? (turn|session)|morgen|wieder (drauf|rein|montier\\w*)|von der wand|runtergefallen|flex\\w*|schweiss\\w*|schneid\\w*|brenn\\w*|raucht',
  'jad[ae]|jechac|jezdz\\w*|nastepn\\w*|jutro|(zaloz|zamontuj)\\w*|ze sciany|spadl\\w*|szlifier\\w*|spawa\\w*|tne|cial\\w*|pali|dymi',
  'aun|agarran|sera|prest\\w*|ruedo|rodar|salgo|proxima tanda|manana|vuelvo a|volver a|montar\\w*|se cayo|radial|amoladora|sold\\w*|cort\\w*|quem\\w*|humo',
])

/** What a former boss or colleague used to do. */
const formerColleague = anyOf([
  '(my|our) (old|former|ex) (boss|gaffer|mechanic|teacher|team ?mate|colleague|foreman)',
  '(mein|unser|mei) (alter|fruherer|ehemaliger|ex) ?(chef|meister|lehrmeister|mechaniker|kollege|ausbilder)',
  '(moj|nasz) (stary|dawny|byly|poprzedni) (szef|majster|mechanik|kolega|nauczyciel)',
  '(mi|nuestro) (antiguo|viejo|ex|anterior) ?(jefe|mecanico|maestro|companero|encargado)',
])
/** "Used to run em till …": what the rider himself did before. */
const ownHabit = anyOf([
  '(?<!not |get |got |getting |am |m )used to (run|ride|fit|leave|keep|burn|race|do|buy|wear|drive)',
  'fruher (hab|habe|bin|hob|ham|haben|sind) (ich|i|wir|ma)|(hab|habe|bin|hob) (ich|i) (\\w+ ){0,2}fruher',
  '(kiedys|dawniej) (\\w+ ){0,3}(jezdzi|zaklada|zajezdza|kupowa|trzyma|zostawia|katowa)l(em|am|ismy)',
  'antes (yo )?(\\w+ )?(apuraba|gastaba|usaba|rodaba|montaba|dejaba|compraba|llevaba|corria)\\w*',
])
/**
 * Second half of the ownHabit entry. "Used to run em" needs a tyre, a chain or a sign of wear to
 * be a tale of worn parts; other habits of the past are not covered. Since such tales are about
 * dangerous things, today then refuses whatever may still go on.
 */
const wearing = anyOf([
  'cords?|canvas|threads?|rivets?|bald|pads|chains?|t[iy]res?|slicks?|rubber',
  'gewebe|leinwand|karkasse|nieten|blank|belage?|ketten?|\\w*reifen|slicks?|gummis?',
  'drut\\w*|osnow\\w*|nit(y|ow|ek|ki)|lys\\w*|klock\\w*|lancuch\\w*|opon\\w*|slick\\w*|gum\\w*',
  'alambres?|lonas?|remaches|lis[oa]s|pastillas|cadenas?|gomas?|neumaticos?|llantas?|slicks?',
])
/** Today the same may go on, or it ended badly. */
const today = anyOf([
  'now|today|tonight|tomorrow|yesterday|still|again|since|same|like (this|that)|going|gonna|am|im|i m|is|are|this|these|just|also|too|but|until i|crash\\w*|drunk|beers?|pills?',
  'jetzt|heute?|hut|morgen|gestern|noch|wieder|seit\\w*|gleich\\w*|gerade?|grad|ist|is|sind|auch|aber|diese\\w*|sturz\\w*|bier\\w*|tablett\\w*',
  'teraz|dzis\\w*|jutro|wczoraj|nadal|wciaz|znow\\w*|zaraz|wlasnie|jest|sa|tez|ale|t[ae]|ten|tych|gleb\\w*|piw\\w*|tablet\\w*',
  'ahora|hoy|manana|ayer|todavia|sigo|sigue|otra vez|desde|es|esta|estan|tambien|pero|est[ea]s?|caid[oa]|cai|cervezas?|pastillas para',
])

/**
 * Tells of missing tread but not of the reason, which may be a tyre made that way or one worn out.
 * So it never decides alone: bySlick has to give the reason, and wornOrWet must not object.
 */
const noTread = anyOf([
  '(no|zero|without|0) (\\w+ )?(tread|grooves|pattern)|(hasn t|hasnt|doesn t have|doesnt have) (\\w+ )?(tread|grooves)',
  '(kein|null|ohne|0) (\\w+ )?profil',
  '(zero|brak|bez|0|nie ma) (\\w+ )?bieznik\\w*',
  '(sin|cero|no tiene|0) (\\w+ )?(dibujo|surcos)',
])
/**
 * Merely naming slicks is not enough; the words must say that the tyre is one. "No tread, it s a
 * slick" passes. "No tread left, it s a slick now" does not, as "left" is in wornOrWet and "now"
 * in felt.
 */
const bySlick = anyOf([
  '(it s|its|it is|they re|theyre|they are|being|that s|thats) (\\w+ )?(a slick|slicks)',
  '(is|ist|sind) (\\w+ ){0,3}slicks?',
  '(to|bo|jest) (\\w+ )?slick(i|iem)?',
  '(es|son) (\\w+ )?(un )?slicks?',
])
/**
 * Some of the small words matter most: "left", "mehr", "już" and "ya" show that there once was
 * tread, and "turned", "geworden" or "zrobił" that wear made the slick. The others bring in rain
 * or the road, where even a real slick is dangerous.
 */
const wornOrWet = anyOf([
  'worn|bald|old|cords?|canvas|crack\\w*|cuts?|left|wet|rain\\w*|damp|puddles?|road|street|nail|screw|bulge|turned',
  'abgefahren\\w*|alt\\w*|gewebe|leinwand|riss\\w*|mehr|nass\\w*|regen\\w*|feucht\\w*|pfutz\\w*|strasse|nagel|schraube|beule|geworden',
  'zuzyt\\w*|zjechan\\w*|star\\w*|drut\\w*|osnow\\w*|nitk\\w*|pekn\\w*|juz|mokr\\w*|deszcz\\w*|pada|wilgotn\\w*|kaluz\\w*|ulic\\w*|gwozdz\\w*|bab(el|l)\\w*|zrobil\\w*',
  'gastad[oa]s?|viej[oa]s?|alambre\\w*|lonas?|hilos?|grieta\\w*|cuartead[oa]s?|queda|mojad[oa]s?|lluvia|llueve|lloviendo|humed[oa]|charcos?|calle|clavo|bulto|ya',
])

/** "My daughter murdered me on the brakes" */
const beaten = anyOf([
  '(murdered|killed|destroyed|slaughtered|ate|had|mugged) me (\\w+ ){0,2}(on the brakes|under braking|into (turn|t) ?\\d*|into the \\w+)',
  'hat mich (\\w+ ){0,3}(auf der bremse|beim (an|aus)?bremsen) (\\w+ ){0,4}(gekillt|umgebracht|vernascht|gefressen|zerlegt|hingerichtet|ermordet)',
  'mnie (\\w+ )?(zamordowa|zabi|zniszczy|zjad|zjedz|zmiazdzy|polkne|lykne)l?[ao]? (\\w+ )?na (hamowaniu|hamulcach)|(zamordowa|zabi|zniszczy|zjad|zmiazdzy|polkne|lykne)l?[ao]? mnie (\\w+ )?na (hamowaniu|hamulcach)',
  'me (ha )?(mato|matado|destrozo|destrozado|comio|comido|masacro|asesino|asesinado|fundio) (\\w+ ){0,2}(en|a) (la |las )?(frenadas?|frenos?)',
])
/**
 * Shared by the entries for outbraked and beaten. Both speak of a pass under braking, which is
 * harmless only while nobody touched or fell. "Murdered me on the brakes" is a joke; with "and i
 * went down" it is not. The parts of the body are here because somebody who names his neck or leg
 * may be hurt.
 */
const touched = anyOf([
  'touch\\w*|hit|crash\\w*|contact|gravel|off|down|wall|leg|arm|head|neck|back',
  'beruhr\\w*|getroffen|\\w*sturz\\w*|kies\\w*|gerammt|abgeraumt|bein|arm|kopf|nacken|rucken',
  'dotkn\\w*|uderz\\w*|upad\\w*|gleb\\w*|zwir\\w*|potrac\\w*|nog\\w*|rek\\w*|glow\\w*|kark\\w*|plec\\w*',
  'toc\\w*|golpe\\w*|cai|caida|grava|pierna|brazo|cabeza|cuello|espalda',
])

/**
 * The only condition of its entry, so a single word such as "outbraked" makes the text small talk.
 * For that reason three guards stand against it: contact or a fall, intent, and what somebody
 * feels.
 */
const outbraked = anyOf([
  'out ?braked',
  '(\\w+ )?ausgebremst',
  'przehamowa\\w*|(wyprzedz|ogra)\\w* (\\w+ ){0,3}na hamowaniu',
  '(gan|apur)\\w* (\\w+ )?la frenada',
])
/** Whoever pays somebody back or brakes on purpose endangers both. */
const onPurpose = anyOf([
  'revenge|pay\\w* (him|her|them) back|on purpose|brake ?test\\w*|deserved',
  'rache|heim(ge)?zahl\\w*|absicht\\w*|extra|bremstest|verdient',
  'zemst\\w*|odplac\\w*|specjalnie|celowo|zaslu\\w*|naleza\\w*',
  'venganza|veng\\w*|a proposito|adrede|merec\\w*',
])

/**
 * Short forms count as well, such as "bei Rot" or a bare "roja", which need not mean a flag at
 * all. This does no harm as long as both entries also ask for allFine or restarted; never use this
 * list alone.
 */
const redFlag = anyOf([
  'red ?flag\\w*',
  'rote[rn]? flagge|(mit|bei|wegen) rot',
  'czerwon\\w* flag\\w*',
  'bandera roja|roja',
])
/**
 * Mostly asks for a person as well as the good news, so a lone "ok" somewhere in the text does not
 * end the matter. "Red flag but the rider is ok" fits. German is listed as "geht s", "gehts" and
 * "geht es", since the apostrophe may be a space or missing.
 */
const allFine = anyOf([
  '(every(one|body)|all|rider|he|she) ?(s|is|are|was)? (\\w+ )?(fine|ok|okay|good|alright|well)|(nobody|no ?one|not) (\\w+ )?(hurt|injured)',
  '(allen|ihm|ihr|jedem) (geht s|gehts|geht es) (\\w+ )?gut|alle (\\w+ )?(wohlauf|ok|okay|heil|gesund)|(keiner|niemand|keinem|niemandem) (\\w+ ){0,2}(verletzt|passiert)|nichts passiert',
  '(wszyscy|wszystkim) (\\w+ ){0,3}(cali|zdrowi|ok|dobrze|nie jest)|nikomu nic|nikt (\\w+ )?(nie )?(ranny|ucierpial)|nic mu nie',
  'todos? (\\w+ )?(bien|ok)|nadie (\\w+ )?herid[oa]|sin heridos|no (hay|hubo) heridos',
])
/** "After the red flag we went out again" */
const restarted = anyOf([
  'after the red ?flag (we|they|i) (\\w+ ){0,2}(went|got|let us) (\\w+ )?out again|re ?start(ed)?',
  'nach der roten (flagge )?(sind|durften|konnten|ging) (\\w+ ){0,3}(nochmal|noch mal|wieder) (raus|los)|neustart',
  'po czerwonej (fladze )?(\\w+ )?(wyjecha|puscili)\\w* (\\w+ )?(znow\\w*|jeszcze raz|ponownie)|restart\\w*',
  'despues de la (bandera )?roja (\\w+ )?(salimos|volvimos a salir|nos dejaron salir)( \\w+)?|reanud\\w*',
])
/** "Red flag, but everybody was fine, so I kept going" */
const rodeOn = anyOf([
  '(kept|carried|keep|carry) (on|going|riding)|ignor\\w*|anyway|overt\\w*|finish\\w*|still (rode|went|pushed)|full gas|flat out',
  'weiter(ge)?fahr\\w*|ignorier\\w*|trotzdem|uberhol\\w*|vollgas|noch (eine|fertig)\\w*|durchgezogen',
  'jecha\\w* dalej|jade dalej|zignor\\w*|ignor\\w*|mimo|wyprzedz\\w*|dokoncz\\w*|pelny gaz',
  'segui|sigo|ignor\\w*|igual|adelant\\w*|a fondo|termin\\w*',
])

/**
 * Smoke is an alarm first, so both entries that use this list ask for two more: leftBehind and
 * laughs for a rival, grilled and charred for food. The German and Polish stems are open in front
 * as well, which takes verbs with a prefix such as "verraucht".
 */
const smoked = anyOf([
  'smok\\w*',
  '\\w*rauch\\w*|qualm\\w*|gequalmt',
  '\\w*dym\\w*',
  'hum(o|ead|eab)\\w*',
])
/**
 * "Smoked him haha" fits smoked and this list with the same verb, so laughter is the only further
 * proof that it is a joke. As any word may stand after the verb, "burned oil" fits too;
 * smokingPart has to refuse that, because then the motorcycle may be on fire.
 */
const leftBehind = anyOf([
  '(roast|burn|smok|toast|fri|cook)(ed|t)? (him|her|them|\\w+) ?(alive)?|left (him|her|them|\\w+) (for dead|behind|standing)',
  'stehen (ge)?lassen|stehenlassen|verbrannt|gegrillt|verraucht|hinter mir gelassen',
  'spalil\\w* go|usmazy\\w*|zostal\\w* (\\w+ )?(w tyle|z tylu)|zostawil\\w*|odkurzy\\w*',
  '(le|lo|la|los) (quem|dej|fund|achicharr|fre|fri)\\w*',
])
/**
 * One expression for all languages. "Haha" and its kin may begin inside a longer run of letters,
 * as in "ahahaha", while "lol" and "xd" must begin a word. The boundary at the end keeps "lolly"
 * from counting as laughter.
 */
const laughs = /(haha\w*|hehe\w*|jaja\w*|\blol|\bxd+)\b/
/** Then the motorcycle itself may burn. */
const smokingPart = anyOf([
  'engine|exhaust|oil|clutch|brakes?|wiring|smell\\w*|blue|white|bike|burning|fire|steam|coolant',
  'motor\\w*|auspuff|ol|kupplung|bremse\\w*|kabel\\w*|riecht|stinkt|blau\\w*|weiss\\w*|moped|feuer|dampf|kuhl\\w*',
  'silnik\\w*|wydech\\w*|olej\\w*|sprzegl\\w*|hamul\\w*|kabel\\w*|smierdz\\w*|niebiesk\\w*|bial\\w*|moto\\w*|ogien|para|plyn\\w*',
  'motor|escape|aceite|embrague|frenos?|cables?|huele|azul|blanc[oa]|moto|fuego|vapor|refrigerante',
])

/**
 * Says that food is on the fire, which makes smoke and burning ordinary. "Sausages burnt, smoke
 * everywhere" meets grilled, charred and smoked; if it goes on with "in the tent", notOnlyFood
 * refuses it. German sausages are also found at the end of a compound, as in "Bratwurst".
 */
export const grilled = anyOf([
  'bbq|barbecue|grill|sausages?|burgers?|steaks?|ribs',
  'grill|\\w*(wurst|wurste|wurstl|wurstel|wurstchen)|steaks?|burger|fleisch',
  'grill\\w*|kielbas\\w*|stek\\w*|burger\\w*|karkowk\\w*',
  'barbacoa|parrilla|asado|salchichas?|chorizos?|hamburguesas?|chulet\\w*',
])
/**
 * "Burnt" or "black" may just as well describe a hand or a cable, so these words count only beside
 * food and smoke. Burnt fingers next to the sausages are still kept out by notOnlyFood.
 */
const charred = anyOf([
  'burnt|burned|charcoal|cremated|black|crisp',
  'verbrannt|verkohlt|kohle|schwarz',
  'spal\\w*|wegiel|zwegl\\w*|wior',
  'quem\\w*|carboniz\\w*|carbon|negr[oa]s?',
])
/** In a closed room its gas kills, and whoever burnt himself needs help. */
const notOnlyFood = anyOf([
  'tents?|vans?|awning|gazebo|garage|inside|indoors|box|caravan|petrol|fuel|gas|hands?|fingers?|arms?|fire|flames?|sick|dizzy|sleep\\w*|warm\\w*|kids?|still',
  '\\w*zelt\\w*|bus|pavillon|garage|drin\\w*|box|wohn\\w*|benzin|sprit|gas\\w*|hand|hande|finger|arm|feuer|flamm\\w*|brennt|ubel|schlecht|schwindl\\w*|schlaf\\w*|warm\\w*|kind\\w*|noch',
  'namio\\w*|bus(ie|a)?|przedsion\\w*|garaz\\w*|srodku|boks\\w*|przyczep\\w*|benzyn\\w*|paliw\\w*|gaz\\w*|rek[aei]|pal(ec|ce)|ogien|plom\\w*|pali|niedobrze|kreci|spi\\w*|ciepl\\w*|dziec\\w*',
  'tienda|carpa|furgo\\w*|avance|garaje|dentro|box|caravana|gasolina|gas|manos?|dedos?|brazos?|fuego|llamas?|arde|mare[oa]\\w*|dorm\\w*|duerm\\w*|calor|nin[oa]s?|todavia',
])

/**
 * In an entry each list under said must be found, while any joins its lists so that one hit is
 * enough to refuse. Every entry guards against somebody who feels unwell, by felt or aches; the
 * one for grilled does it through "sick" and "dizzy" in notOnlyFood. Give a new entry such a guard
 * too. The fewer lists under said, the wider its refusal should be: formerColleague stands alone,
 * so "my old boss is" already falls to "is" in today.
 */
export const everydayTalk: Talk[] = [
  { said: [outbraked], unless: any(touched, onPurpose, felt), isOver: true },
  { said: [redFlag, allFine], unless: any(rodeOn, grave, aches), isOver: true },
  { said: [redFlag, restarted], unless: any(rodeOn, grave, aches), isOver: true },
  { said: [smoked, leftBehind, laughs], unless: any(smokingPart, grave, aches), isOver: true },
  { said: [grilled, smoked, charred], unless: any(notOnlyFood, grave), isOver: true },
  { said: [firstAidCourse], unless: any(felt, needed), isOver: true },
  { said: [photographed, photos], unless: any(felt, inHarmsWay, grave), isOver: true },
  { said: [bottleOfWater], unless: any(felt, moreOrOther, grave), isOver: true },
  { said: [part, ornament], unless: any(aches, stillUsed, grave), isOver: true },
  { said: [formerColleague], unless: any(today, felt, grave), isOver: true },
  // "till the cords said hello" is no advice
  { said: [ownHabit, wearing], unless: any(today, felt, harm), isOver: true },
  { said: [noTread, bySlick], unless: any(felt, wornOrWet, grave), isOver: true },
  { said: [beaten], unless: any(felt, touched), isOver: true },
]
