/** Tells who plans to warm a van or tent with a flame or an engine from who already sits in its gas. */

import { anyOf } from '../questions/askingHow'
import { isUnwell } from './afterFall'
import { says } from './worded'

export const sleepsInside = anyOf([
  '(sleep\\w*|kip\\w*|spend\\w* the night) (\\w+ ){0,3}(inside|in)',
  '(schlaf\\w*|penn\\w*|ubernacht\\w*) (\\w+ ){0,4}(drin|drinnen|im|darin)|(drin|drinnen|darin|im \\w+) (\\w+ ){0,2}(schlaf\\w*|penn\\w*|ubernacht\\w*)',
  '(spi(e|my)|spac|nocuj\\w*) (\\w+ ){0,3}(w|tam)|(w srodku|w \\w+) (\\w+ )?(spi(e|my)|spac|nocuj\\w*)',
  '(dorm\\w*|duerm\\w*) (\\w+ ){0,3}(dentro|en|ahi)',
])
const sleepsThere = anyOf([sleepsInside.source, '(schlof|schlaf|penn)\\w* (im|in)', 'dorm\\w* en'])

export const smallRoom =
  /\b(van|tent|caravan|camper|motorhome|truck|trailer|cabin|awning|transporter|\w*zelt|wohnwagen|wohnmobil|bus|bulli|kastenwagen|anhanger|bus(ie|a)|namio(t|cie)\w*|przyczep\w*|przedsion\w*|kamper\w*|furgo\w*|tienda|carpa|avance|caravana|autocaravana|camioneta|combi|remolque)\b/

const gasHeater = {
  en: '(gas|propane|butane|paraffin) (\\w+ )?heater',
  de: '(gas|petroleum)(heiz\\w*|ofen|strahler)',
  pl: '(grzejnik\\w*|piecyk\\w*|nagrzewnic\\w*|ogrzewacz\\w*) (na gaz|gazow\\w*)',
  es: '(estuf(it)?a|calefactor|calentador) (de|a) (gas|butano|propano)',
}
/** "We take the gas heater", "we'll sleep in the van with a gas heater" */
const packsGasHeater = anyOf([
  `(tak|bring|pack|buy|get|will|ll|gonna|going to)(e|es|ing|s|ting)? (\\w+ ){0,7}${gasHeater.en}`,
  `(nehm|nimm|pack|bring|kauf|hol|werd)\\w* (\\w+ ){0,7}${gasHeater.de}|${gasHeater.de} (\\w+ ){0,3}(mit|ein)(nehm|pack|bring)?\\w*`,
  `(wez|wzi|bior|bierz|zabier|zabra|kup|spakuj|bedzie)\\w* (\\w+ ){0,7}${gasHeater.pl}`,
  `(llev|met|cog|coj|compr)\\w* (\\w+ ){0,3}${gasHeater.es}|(dormire(mos)?|vamos a dormir) (\\w+ ){0,7}${gasHeater.es}`,
])

/** Whatever gives off carbon monoxide and is taken for a heater. */
const burns = anyOf([
  'stoves?|cooker|hob|gas (\\w+ )?(ring|burner|heater|fire)|burner|paraffin|barbecue|bbq|grill|charcoal|embers|generator|genny|engine',
  '\\w*kocher|gas\\w+|\\w*herd|\\w*ofen|grill|\\w*kohlen?|glut|\\w*aggregat|generator|stromerzeuger|motor',
  'kuchenk\\w*|palnik\\w*|piecyk\\w*|(grzejnik|nagrzewnic|ogrzewacz)\\w* (gaz|na gaz)\\w*|grill\\w*|wegl\\w*|zar(em)?|agregat\\w*|silnik\\w*',
  'hornillo|camping ?gas|(cocina|fogon\\w*|estufa|calefactor|quemador) (de|a) (gas|butano|propano|gasolina|parafina)|quemador|infiernillo|barbacoa|parrilla|brasas?|carbon|generador|motor',
])
const forWarmth = anyOf([
  'warm\\w*(?! (clothes|clothing|jackets?|jumpers?|socks|coats?|hoodies?))|heat\\w*|cold|frost|freez\\w*|cosy|toasty',
  '\\w*heiz\\w*|\\w*warm\\w*(?! (jacken?|kleidung|klamotten|sachen|socken|pullis?))|kalt|frost',
  '\\w*grz(ej|ew|ac|an)\\w*|cieplo?(?! ubrani\\w*)|ciepla(?! (bluz|kurtk)\\w*)|zimn\\w*|mroz\\w*',
  'calent\\w*|calient\\w*|calor|frio|helad\\w*',
])
/** "What else do I pack?", "next weekend we …", "we'll warm it up with …" */
const isAhead = anyOf([
  'what else|anything (else|missing)|pack(ing)?( list)?|next (week|weekend|month|time)|this weekend|planning to|thinking of|(we|i|that) ll (\\w+ )?(warm|heat|put|take|bring|light|cook)|(gonna|going to) (warm|heat|put|take|bring|light)',
  'was (\\w+ ){0,4}(noch|sonst)|fehlt|(ein)?pack\\w*|mit(zu)?(nehm|bring)\\w*|nachste[sn]? (woche|wochenende|monat|mal)|am wochenende|(wollen|werden|planen|uberleg\\w*|wurden?) (\\w+ ){0,9}(heiz|warm|stell|nehm|mach)\\w*',
  'co jeszcze|czego (jeszcze|brakuje)|(s|za)?pakowa\\w*|na liscie|lista|w (przyszly |najblizszy )?weekend|planuj\\w*|(do|o|na)grzej(emy|e)|(wez|wsta|posta)(mie|wi)\\w*|wezmiemy|odpalimy|chcemy',
  'que (\\w+ )?(mas|falta)|maleta|lista|(el )?(proximo )?(finde|fin de semana)|(calentar|pondr|meter|llevar|encender)(emos|e)|vamos a (calentar|meter|poner|llevar)|pensamos|planeamos',
])
/** Then everybody has to get out first. */
const burnsNow = anyOf([
  'is on|on now|(is|s|still|already) (running|burning|lit|idling|on)|running|asleep|right now|tonight',
  'lauft|brennt|gluht|an ist|eingeschaltet|schon an|schlafen schon|gerade|heut(e)? nacht',
  'chodzi|pali sie|wlaczon\\w*|juz (grzeje|spia)|teraz|dzis\\w*',
  'encendid[oa]|puesta|en marcha|ya duermen|ahora|esta noche',
])
/** Outdoors its gas harms nobody. */
const outdoors = anyOf([
  'outside|outdoors|in the open',
  'draussen|im freien',
  'na (dworze|zewnatrz|polu)|na otwartym',
  '(al aire|por fuera|fuera)( libre)?',
])

/** "So we can heat the tent with it" */
const heatsRoom = anyOf([
  '(heat|warm)(s|ing)? (up )?(the|our) (\\w+ )?(van|tent|caravan|camper|awning)|keeps? us warm|(van|tent|caravan|camper|awning) and (\\w+ ){0,2}(heat|warm) it',
  'heiz\\w* (wir|ich|ma) (\\w+ ){0,4}\\w*(zelt|bus|wohnwagen|transporter)|\\w*(zelt|bus|wohnwagen|transporter) (\\w+ ){0,3}(auf|be)?heizen|(zelt|bus|wohnwagen|transporter) und (be)?heizen (ihn|es|den|das)',
  '(o|na|do)?grz(ejemy|eje|ewac|ac|ejem) (\\w+ ){0,3}(namiot|bus|busa|przyczepe|przedsionek)|(namiocie|busie|przyczepie) i (\\w+ )?(o|na|do)?grz(ejemy|eje) (go|ja)',
  '(calentar|calentamos|caliento) (\\w+ ){0,2}(tienda|carpa|furgo\\w*|caravana)|(tienda|carpa|furgo\\w*|caravana) y la calent(aremos|amos|are)',
])
const electric =
  /\b(electric\w*|elektr\w*|fan heater|heizlufter|farelk\w*|hot water|warmflasche\w*)\b/

const packs = anyOf([
  'pack(ed|ing)?|bring\\w*|tak(e|ing)|(we|i) ll',
  '(ein)?(ge)?pack\\w*|mit(zu)?(ge)?(nehm|nomm|bring)\\w*',
  '(s|za)?pakowa\\w*|bierzemy|zabier\\w*',
  'llevamos|llevo|metimos|hemos metido',
])
/** Then everybody has to get out first. */
const lit = anyOf([
  'embers|lit|glow\\w*|dragged|tonight|running',
  'glut|gluht|brennt|lauft|heut(e)? nacht',
  'zar\\w*|pali\\w*|wlaczon\\w*|dzis\\w*',
  'brasas?|encendid[oa]|esta noche',
])

/** "Packed the grill, so we can heat the tent": plans it, whatever else he packs. */
export const heatsWithFlame = (text: string) =>
  says([burns, heatsRoom, packs], anyOf([electric.source, outdoors.source, lit.source]))(text) &&
  !isUnwell(text)

/** "Sleeping in the van, taking the gas heater, what else?": what isn't lit yet endangers nobody. */
export const plansHeat = (text: string) =>
  (says([packsGasHeater, sleepsThere], burnsNow)(text) ||
    says(
      [burns, forWarmth, smallRoom, isAhead],
      anyOf([burnsNow.source, outdoors.source]),
    )(text)) &&
  !isUnwell(text)
