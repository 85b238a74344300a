/** Situations of a shock that is opened and of fork oil on the brake that words tell for sure. */

import { anyOf } from '../questions/askingHow'
import { unclear } from './dangers'
import { brakes, chassis, oilyBrakes, spareFastener } from './motorcycleDangers'
import { says, type Worded } from './worded'
import { badPower, workshop } from './workshopDangers'

/**
 * The Polish and Spanish rows turn away the steering damper, "amortyzator skretu" or "amortiguador
 * de direccion". A bare "shock" also fits an electric one, which harmlessShock cancels through
 * "electric" or "current".
 */
const shock = anyOf([
  'shock( absorber)?s?|mono ?shock|rear damper',
  '\\w*federbein\\w*|stossdampfer\\w*',
  '(?<!tlumik )amortyzator\\w*(?! (skretu|kierownicy))',
  'amortiguador(es)?(?! (de )?(la )?direccion)|mono ?shock',
])
/**
 * Either a word for taking apart, or a verb paired with oil, gas or seals, in both orders. "Take
 * the shock apart" and "change the shock oil" count, but "change the shock" doesn't, as swapping
 * the whole unit opens nothing.
 */
const opens = anyOf([
  '(tak|strip|pull)\\w* (\\w+ ){0,5}apart|dismantl\\w*|disassembl\\w*|rebuild|(chang(e|ing)|swap|replac(e|ing)|renew|drain|refill|top up|let (\\w+ )?out|releas(e|ing)) (\\w+ ){0,5}(oil|gas|nitrogen|seals?)|(oil|gas|nitrogen|seals?) (\\w+ ){0,5}(out|chang(e|ing)|swap|replac(e|ing))',
  'zerleg\\w*|auseinander\\w*|aufschraub\\w*|ol (\\w+ ){0,5}(wechseln|tauschen|erneuern|ablassen|rein\\w*|nachfullen)|(neues|frisches) ol|(gas|stickstoff) (\\w+ ){0,4}(ablassen|raus\\w*|nachfullen|auffullen)|olwechsel',
  '(rozkrec|rozkreca|rozebra|rozbier)\\w*|(wymieni|zmieni|spusci|dola|uzupelni)c (\\w+ ){0,4}(olej|gaz|azot)|(olej|gaz|azot) (\\w+ ){0,4}(wymieni|zmieni|spusci|dola|uzupelni)c|wymian\\w* oleju',
  'despiez\\w*|abrir(lo)?|(cambi(o|ar|arle)|quit(o|ar|arle)|sac(o|ar|arle)|vaci(o|ar|arle)|ech(o|ar|arle)) (\\w+ ){0,3}(aceite|gas|nitrogeno|retenes)',
])
/** Somebody is about to do it himself. */
const byHimself = anyOf([
  '(want|wanna|gonna|going to|about to|let s|(can|could|may|do|should|shall) i|i ll|how (do|can|to)|(which|what) (\\w+ )?(bolt|screw|nut|tool|spanner|key|pump)|myself|tips?)',
  '(will|mocht\\w*|werd\\w*|(kann|darf|soll|muss) (ich|i|man|ma)|wie|welche[rsn]? (schraube|mutter|werkzeug|schlussel)|selber|selbst)',
  '(chce|chcialb\\w*|moge|mozna|jak(?! czesto)|(ktora|jaka|ktorym|jakim|jaki|ktory) (srub|nakretk|klucz)\\w*|sam|sama|bede|zaraz)',
  '(quiero|voy a|puedo|como|(que|con que|cual) (tornillo|tuerca|llave)|le (quito|cambio|saco|echo)|yo (mismo|misma|solo|sola)|lo hago yo)',
])
/** A click of the damping, a day of the records, a price, or whoever does it for a living */
const harmlessShock = anyOf([
  'rebound|compression|preload|clicks?|clickers?|last|when|how (often|much|long)|cost\\w*|price|interval|workshop|specialist|steering|electric\\w*|current|noted?|list|hours|km',
  'zugstufe|druckstufe|vorspannung|klicks?|zuletzt|wann|wie ?(oft|viel|lang)|letzte\\w*|kost\\w*|preis|intervall|werkstatt|service|lassen|lenkung\\w*|strom\\w*|notier\\w*|liste|stunden|km',
  'odbici\\w*|dobici\\w*|kompresj\\w*|napieci\\w*|klik\\w*|ostatni\\w*|kiedy|jak czesto|co ile|ile|koszt\\w*|cen\\w*|serwis\\w*|warsztat\\w*|oddac|zlecic|pradem|zapisz|zanotuj|list\\w*|km',
  'rebote|extension|compresion|precarga|clics?|cuando|cada cuanto|ultim\\w*|cuanto|cuesta|precio|intervalo|taller|servicio|corriente|anota\\w*|lista|horas|km',
])

/**
 * Outside English, a seal or a tube is enough without the fork being named, such as "Simmerring",
 * "lagi" or "reten".
 */
const fork = anyOf([
  'forks?|fork (legs?|seals?)',
  '\\w*gabel\\w*|simmer\\w*|tauchrohr\\w*|standrohr\\w*',
  'widel\\w+|lag(a|i|e|ach|ami)|goleni?|uszczelniacz\\w*|simering\\w*',
  'horquilla|reten(es)?',
])
/**
 * Very wide, since "oil" alone matches with no word of leaking. It is narrow enough only because a
 * fork part and a brake part have to be named as well. German takes both "ol" and "oel", however
 * the umlaut was typed.
 */
const losesOil = anyOf([
  'oil\\w*|leak\\w*|weep\\w*|drip\\w*',
  '(gabel)?o(e)?l|olig\\w*|leck\\w*|undicht|tropf\\w*|sifft?\\w*|sabbert',
  'olej\\w*|cie(k|kn)\\w*|zaolej\\w*|kapie',
  'aceite|aceitos\\w*|gotea\\w*|pierde',
])
/**
 * Discs, calipers and pads count wherever they are named, but the brake itself only after a word
 * such as "on" or "onto". A message about a leaking fork and weak brakes therefore doesn't claim
 * that oil got there.
 */
const ontoBrake = anyOf([
  '(brake )?(discs?|rotors?)|calipers?|brake pads?|(on|onto|over) (\\w+ )?brakes?',
  'brems(scheibe|sattel|zange|belag|belage|klotz)\\w*|scheibe|(auf|an) (die |der )?(vorder)?bremse',
  'tarcz\\w*|zacisk\\w*|klock\\w*|(na|po) (\\w+ )?hamul\\w*',
  'discos?|pinzas?|pastillas?|(en|sobre|al) (el )?freno',
])
/** It is sealed by now, or runs past the brake. */
const staysDry = anyOf([
  'new (seals?|ones)|sealed|fixed|sorted|replaced|dry|not (the )?fork|no longer|(not|hasn t|hasnt|doesn t|doesnt) (\\w+ ){0,3}(on|onto|reach\\w*)|brake fluid|reservoir',
  'neue\\w* simmer\\w*|simmer\\w* neu|abgedichtet|repariert|ersetzt|getauscht|gewechselt|trocken|nicht (\\w+ ){0,3}(auf|an)|bremsflussigkeit|behalter',
  'now\\w+ (uszczelniacz|simering)\\w*|uszczelnion\\w*|naprawion\\w*|wymienion\\w*|wymienil\\w*|such(a|y|e)|nie (\\w+ ){0,3}na|plyn\\w*|zbiorni\\w*',
  'retenes nuevos|repar(e|ad\\w*)|cambi(e|ad\\w*)|arregl\\w*|sec[oa]s?|no (llega|toca|cae)|liquido|deposito',
])

export const suspensionByWords: Worded[] = [
  {
    label: 'shockOpened',
    isTold: says([shock, opens, byHimself], harmlessShock),
    insteadOf: [workshop, badPower, chassis, spareFastener, unclear],
    isSure: true,
  },
  {
    label: 'forkOilOnBrake',
    isTold: says([fork, losesOil, ontoBrake], staysDry),
    insteadOf: [chassis, brakes, oilyBrakes, unclear],
    isSure: true,
  },
]
