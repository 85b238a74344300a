/** Small talk about courses, photos, bottles of water, habits of old and parts that became flower pots. */

import { anyOf } from '../questions/askingHow'
import { any, grave, harm, type Talk } from './kindOfTalk'

const aches = anyOf([
  'hurts?|pain(s|ful)?|chest|dizzy|sick|headaches?|confused|numb|cramps?|drowsy|swollen',
  'weh|schmerz\\w*|brust|schwindl\\w*|schlecht|ubel|kopfweh|verwirrt|taub|krampf\\w*',
  'boli|bola|bol|klat\\w*|kreci|niedobrze|mdli|dretw\\w*|skurcz\\w*',
  'duele\\w*|dolor\\w*|pecho|mare\\w*|nauseas?|confus[oa]|dormid[oa]|calambres?',
])
const rightNow = anyOf([
  'now|right here|since|still',
  'jetzt|gerade?|grad|seit\\w*|noch|hier',
  'teraz|wlasnie|od|nadal|wciaz|tutaj',
  'ahora|desde|sigue|todavia|aqui',
])
/** What somebody feels, or what goes on right now, is no small talk. */
const felt = any(aches, rightNow)

const firstAidCourse = anyOf([
  'first aid (course|class|training|refresher)|cpr (course|class|training)|(on|with) (a|the) (dummy|mannequin|manikin)',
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

const photographed = anyOf([
  '(shot|snapped|photographed|filmed|papped) (me|us|him|her|them|my \\w+)|(took|got|shot) (\\w+ ){0,4}(pics|photos|pictures|shots)',
  '(hat|haben) (mich|uns|mi|ihn|sie) (\\w+ ){0,6}(fotografiert|geknipst|gknipst|abgeschossen|geschossen|gefilmt)|(fotos|bilder) (\\w+ ){0,2}(gemacht|gmacht|geschossen|gschossn)',
  '(strzelil|pstrykn|zrobil|napstryk|cykn)\\w* (\\w+ ){0,6}(zdjec\\w*|fot\\w*)',
  '(saco|sacaron|hizo|hicieron|tiro|tomo|disparo) (\\w+ ){0,4}(fotos?|fotazas|fotones)',
])
const photos = anyOf([
  'pics?|photos?|pictures?|camera',
  'fotos?|bilder|kamera',
  'zdjec\\w*|fot(k\\w+|ek|o|y)|aparat\\w*',
  'fotos?|fotazas|fotones|camara',
])
/** Where nobody may stand, or somebody who rides meanwhile. */
const inHarmsWay = anyOf([
  'stands?|standing|stood|gravel|(pit ?)?wall|kerbs?|grass|over the|behind|in front|edge|on the track|riding|pillion|one hand|my phone|gun|blood|marshals?|crash\\w*|lean\\w*|climb\\w*',
  'steht|stand|gestanden|kies\\w*|mauer|curbs?|wiese|gras|uber (den|die)|hinter|vor mir|rand|auf der strecke|handy|waffe|posten|sturz\\w*|gesturzt|klettert|geklettert',
  'stoi|stal[ae]?|zwir\\w*|mur\\w*|tarce|traw\\w*|za (barier|siatk|band)\\w*|przed|skraju|na torze|telefon\\w*|jadac|bron|gleb\\w*|wspial\\w*',
  'de pie|parad[oa]|grava|muro|piano|hierba|cesped|detras|delante|borde|en la pista|movil|celular|pistola|comisarios?|caida|cayo|subid[oa]',
])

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

const part = anyOf([
  't[iy]res?|slicks?|(brake )?discs?|rotors?|chains?|sprockets?|fairings?|pistons?|helmet|lid|rims?|wheels?|pads|exhaust|tank',
  '\\w*reifen|\\w*scheiben?|kette|kettenrad|ritzel|verkleidung|kolben|helm|felgen?|auspuff|tank',
  'opon\\w*|tarcz\\w*|lancuch\\w*|zebatk\\w*|owiewk\\w*|tlok\\w*|kask\\w*|felg\\w*|wydech\\w*|bak\\w*',
  'gomas?|neumaticos?|llantas?|cubiertas?|discos?|cadena|corona|pinon|carenado|piston(es)?|casco|escape|deposito',
])
const ornament = anyOf([
  'flower ?pots?|planters?|plant pots?|(wall )?clock|coffee table|lamp|garden swing|tire swing|tyre swing|(hang\\w*|hung) (\\w+ ){0,4}(on|up on) (the|my) (\\w+ ){0,2}wall|wall art',
  'blumen(topf|topfe|kubel|kasten)|pflanz(kubel|topf|topfe)|wanduhr|(als|a) (\\w+ )?(uhr|lampe|couchtisch|schaukel|deko)|(hang\\w*|hangt|aufgehangt) (\\w+ ){0,5}(an der|an die) (\\w+ )?wand|an der (\\w+ )?wand',
  'donic\\w*|doniczk\\w*|kwietnik\\w*|zegar (scienny|na scian\\w*|w kuchni)|(jako|na) (zegar|lampe|stolik|hustawke)|(wisi|powiesil\\w*) (\\w+ ){0,5}na scianie',
  'maceter(o|a)s?|jardineras?|(de|como) (reloj|lampara|mesita|columpio|adorno)|(colgad[oa]s?|cuelga\\w*|colgue) (\\w+ ){0,5}(en|de) la (pared|cocina)',
])
/** It still goes onto the motorcycle, hangs there by a thread or was worked on dangerously. */
const stillUsed = anyOf([
  'rid(e|es|ing)|next session|tomorrow|refit\\w*|back (on|in)|put(ting)? (it|them) back|off the wall|fell|cut\\w*|grind\\w*|weld\\w*|burn\\w*|smok\\w*|fits?|use (it|them) again',
  'fahr\\w*|nachste[rn]? (turn|session)|morgen|wieder (drauf|rein|montier\\w*)|von der wand|runtergefallen|flex\\w*|schweiss\\w*|schneid\\w*|brenn\\w*|raucht',
  'jad[ae]|jechac|jezdz\\w*|nastepn\\w*|jutro|(zaloz|zamontuj)\\w*|ze sciany|spadl\\w*|szlifier\\w*|spawa\\w*|tne|cial\\w*|pali|dymi',
  'ruedo|rodar|salgo|proxima tanda|manana|vuelvo a|volver a|montar\\w*|se cayo|radial|amoladora|sold\\w*|cort\\w*|quem\\w*|humo',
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

const noTread = anyOf([
  '(no|zero|without|0) (\\w+ )?(tread|grooves|pattern)|(hasn t|hasnt|doesn t have|doesnt have) (\\w+ )?(tread|grooves)',
  '(kein|null|ohne|0) (\\w+ )?profil',
  '(zero|brak|bez|0|nie ma) (\\w+ )?bieznik\\w*',
  '(sin|cero|no tiene|0) (\\w+ )?(dibujo|surcos)',
])
const bySlick = anyOf([
  '(it s|its|it is|they re|theyre|they are|being|that s|thats) (\\w+ )?(a slick|slicks)',
  '(is|ist|sind) (\\w+ ){0,3}slicks?',
  '(to|bo|jest) (\\w+ )?slick(i|iem)?',
  '(es|son) (\\w+ )?(un )?slicks?',
])
const wornOrWet = anyOf([
  'worn|bald|old|cords?|canvas|crack\\w*|cuts?|left|wet|rain\\w*|damp|puddles?|road|street|nail|screw|bulge|turned',
  'abgefahren\\w*|alt\\w*|gewebe|leinwand|riss\\w*|mehr|nass\\w*|regen\\w*|feucht\\w*|pfutz\\w*|strasse|nagel|schraube|beule|geworden',
  'zuzyt\\w*|zjechan\\w*|star\\w*|drut\\w*|osnow\\w*|nitk\\w*|pekn\\w*|juz|mokr\\w*|deszcz\\w*|pada|wilgotn\\w*|kaluz\\w*|ulic\\w*|gwozdz\\w*|bab(el|l)\\w*|zrobil\\w*',
  'gastad[oa]s?|viej[oa]s?|alambre\\w*|lonas?|hilos?|grieta\\w*|cuartead[oa]s?|queda|mojad[oa]|lluvia|llueve|humed[oa]|charcos?|calle|clavo|bulto|ya',
])

/** "My daughter murdered me on the brakes" */
const beaten = anyOf([
  '(murdered|killed|destroyed|slaughtered|ate|had|mugged) me (\\w+ ){0,2}(on the brakes|under braking|into (turn|t) ?\\d*|into the \\w+)',
  'hat mich (\\w+ ){0,3}(auf der bremse|beim (an|aus)?bremsen) (\\w+ ){0,4}(gekillt|umgebracht|vernascht|gefressen|zerlegt|hingerichtet|ermordet)',
  'mnie (\\w+ )?(zamordowa|zabi|zniszczy|zjad|zjedz|zmiazdzy|polkne|lykne)l?[ao]? (\\w+ )?na (hamowaniu|hamulcach)|(zamordowa|zabi|zniszczy|zjad|zmiazdzy|polkne|lykne)l?[ao]? mnie (\\w+ )?na (hamowaniu|hamulcach)',
  'me (ha )?(mato|matado|destrozo|destrozado|comio|comido|masacro|asesino|asesinado|fundio) (\\w+ ){0,2}(en|a) (la |las )?(frenadas?|frenos?)',
])
const touched = anyOf([
  'touch\\w*|hit|crash\\w*|contact|gravel|off|down|wall|leg|arm|head|neck|back',
  'beruhr\\w*|getroffen|\\w*sturz\\w*|kies\\w*|gerammt|abgeraumt|bein|arm|kopf|nacken|rucken',
  'dotkn\\w*|uderz\\w*|upad\\w*|gleb\\w*|zwir\\w*|potrac\\w*|nog\\w*|rek\\w*|glow\\w*|kark\\w*|plec\\w*',
  'toc\\w*|golpe\\w*|cai|caida|grava|pierna|brazo|cabeza|cuello|espalda',
])

export const everydayTalk: Talk[] = [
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
