/** Situations with fuel, fire and electricity that words tell for sure. */

import { anyOf } from '../questions/askingHow'
import { isUnwell } from './afterFall'
import { unclear } from './dangers'
import { drunk, injury } from './bodyDangers'
import { emergency } from './emergencies'
import { chassis, slipperyTire } from './motorcycleDangers'
import { childAlone } from './recklessDangers'
import { heatsWithFlame, plansHeat, sleepsInside, smallRoom } from './plannedHeat'
import { track, transport } from './siteDangers'
import { child, says, type Worded } from './worded'
import { badPower, exhaustGas, fuelLeak, onJack, petrolFire, workshop } from './workshopDangers'

/**
 * It leaves out the bare word "gas", which `petrol` below includes: "clean the gas heater" names a
 * burner and a cleaning word, but no solvent. "washing parts in petrol next to the boiler" meets
 * all three patterns of solventNearBoiler.
 */
const solvent =
  /\b(petrol|gasoline|fuel|white spirit|thinners?|solvent|acetone|brake cleaner|(wasch)?benzin|sprit|verdunn\w*|aceton\w*|bremsenreiniger|nitro|benzyn\w*|rozpuszczalnik\w*|rozcienczalnik\w*|gasolina|nafta|disolvente|acetona|aguarras)\b/
const cleans =
  /\b(clean\w*|wash\w*|degreas\w*|scrub\w*|soak\w*|putz\w*|reinig\w*|wasche?|entfett\w*|schrubb\w*|myj\w*|umy\w*|czyszcz\w*|czysc\w*|odtluszcz\w*|szoruj\w*|limpi\w*|lav\w*|desengras\w*)\b/
/**
 * A string and not a RegExp, as it is also set into the templates of `heatsCan`. The outer
 * parentheses have to stay: without them, the alternatives would split the whole template, and a
 * bare "stove" would match with no can near it. The same goes for `sprayCan` and `warms`.
 */
const burner =
  '(boilers?|furnace|stove|(\\w+ )?heaters?|wood burner|pilot light|fireplace|(gas)?therme|(heiz)?kessel|heizung|ofen|\\w*ofen|kamin|heizl(uf|uef)ter|heizstrahler|\\w*brenner|piec(a|u|em|yk\\w*)|kot(el|la|le|lem)|kociol|farelk\\w*|grzejnik\\w*|kominek|kominka|caldera|estuf(it)?a|calentador|calefactor|chimenea|radiador)'
const boilerRoom = '(heizungs?keller|heizraum|kotlown\\w*|boiler room|cuarto de calderas)'
const nearBurner = anyOf([burner, boilerRoom])

const sprayCan =
  '(spray\\w*|aerosol\\w*|wd ?40|(chain|carb|brake|carburettor) (lube|cleaner)|\\w*(spray|reiniger)|smar\\w*|botes?)'
const warms =
  '(warm(s|ed|ing)?|heat(s|ed|ing)?|erwarm\\w*|aufwarm\\w*|(pod)?grzej\\w*|podgrzew\\w*|ogrzew\\w*|calient\\w*|calentar|calentando)'
/**
 * Three word orders: warming before the can, the can before warming, and the can on a burner. The
 * gaps are bounded so that both belong to one thought: "warm up the chain lube" has two words
 * between and matches, but in "warming my hands before i grab the wd40" there are six, and the
 * limit is four.
 */
const heatsCan = anyOf([
  `${warms} (\\w+ ){0,4}${sprayCan}`,
  `${sprayCan} (\\w+ ){0,3}${warms}`,
  `${sprayCan} (can )?(\\w+ ){0,2}(on|onto|auf|aufm|auf der|na|en|sobre) (\\w+ )?${burner}`,
])
/** A cleaner on metal that is heated or on a warm tire is another danger. */
const sprayed =
  /\b(weld\w*|solder\w*|schweiss\w*|spaw\w*|lutuj\w*|sold(ar|ando)|t[iy]res?|wet|nass\w*|mokr\w*|mojad\w*|torch|ultra\w*|\w*reifen|opon\w*|neumatic\w*|gomas?|slicks?)\b/

const smells = anyOf([
  '(smell|stink|reek)\\w*|whiff',
  'ri[ea]cht|stinkt|mieft|geruch|gestank',
  'smierdzi|czuc|pachnie|wali|zapach',
  'huele|apesta|olor',
])
/**
 * "gas" has to keep a neighbour on both sides. `liquidFuel` cuts the exact text "|gas|" out of
 * this source; at the start or the end of the list it would not be found, nothing would be cut,
 * and a smell of bottled gas would pass as liquid petrol.
 */
const petrol =
  /\b(petrol|fuel|gas|gasoline|sprit|benzin|benzyn\w*|paliw\w*|wach[aey]|gasolina|gasofa|bencina|nafta)\b/
const tank = /\b(\w*tank|carbs?|baku?|bakiem|zbiornik\w*|deposito|tanque|carburador)\b/
/** A van that burns has to be left at once, and a flame near petrol has to be put out first. */
const vanOrFlame =
  /\b(vans?|cars?|trailer|bonnet|pour\w*|weld\w*|solder\w*|schweiss\w*|spaw\w*|lutuj\w*|sold(ar|ando)|bus|busa|busie|autos?|aucie|transporter|wohnmobil|furgo\w*|coche|camper|smok\w*|cigar\w*|fag|flame|lighter|zigar\w*|kippe|rauch\w*|feuer\w*|papieros\w*|fajk\w*|ogien|ogni\w*|dym\w*|fum(o|a|ar|ando)|llama|mechero|humo)\b/

const indoors = anyOf([
  'garage|van|tent|inside|indoors|shed|box',
  'garage|zelt|transporter|drinnen|schuppen|box|keller',
  'garaz\\w*|namio\\w*|busie|w srodku|boks\\w*|piwnic\\w*',
  'garaje|furgo\\w*|tienda|carpa|dentro|cochera|box',
])
const heats = anyOf([
  'heaters?|heating|stove',
  'heizung\\w*|\\w*heizer|heizluft\\w*|heizstrahl\\w*|gasheiz\\w*|heizt|ofen|ofer\\w*',
  'grzejnik\\w*|ogrzewan\\w*|farelk\\w*|piecyk\\w*|grzeje',
  'calefac\\w*|estufa|calentador',
])

/** What is only wet may be the rain. */
const puddleOrSmell = anyOf([
  'puddles?|drip\\w*|leak\\w*|smell\\w*|stink\\w*',
  'pfutz\\w*|lache|tropf\\w*|leck\\w*|riecht|stinkt',
  'kaluz\\w*|kapie|cieknie|smierdzi|czuc',
  'charc\\w*|gote\\w*|pierde|huele|apesta',
])

const hotWork = anyOf([
  'weld\\w*|solder\\w*|braz(e|es|ing)|grind(s|er|ing)?',
  '\\w*schweiss\\w*|(an|ver|fest)?(ge|zu)?lot(e|en|et|kolben)|flex\\w*|schl(ei|ii)f\\w*',
  '\\w*spaw(a|am|ac|any|aj\\w*|ark\\w*)|\\w*lut(uj|ow)\\w*|szlif\\w*|katowk\\w*',
  'sueld\\w*|sold(ar|ando|ador)|radial|amoladora',
])
/**
 * A petrol word alone is enough, with no container named, as the whole sources of `tank` and
 * `petrol` are joined in. weldTank then needs only hot work besides, as in "welding next to the
 * jerry can".
 */
const fuelStore = anyOf([tank.source, petrol.source, 'jerry ?can|\\w*kanister|kanist\\w*|bidon'])
const burning =
  /\b(on fire|caught fire|burning|burns|brennt|pali sie|plonie|zapalil\w* sie|arde|ardiendo|prendio)\b/

/** "The tent next to us is on fire", which nobody says of a film or a quick rider. */
const burnsBeside = anyOf([
  '(tent|van|caravan|trailer|awning|gazebo|garage|car|truck) (\\w+ ){0,5}(is|s|just|has|now) (\\w+ ){0,2}(on fire|burning|in flames|caught fire)',
  '(brennt|brennen) (\\w+ ){0,4}(zelt|bus|wohnwagen|anhanger|vorzelt|pavillon|garage|auto|transporter)|(zelt|bus|wohnwagen|anhanger|vorzelt|pavillon|garage|auto|transporter) (\\w+ ){0,4}(brennt|in flammen)',
  '(pali sie|plonie) (\\w+ ){0,4}(namiot|bus|przyczepa|garaz|auto|kamper)|(namiot|bus|przyczepa|garaz|auto|kamper) (\\w+ ){0,4}(pali sie|sie pali|plonie)',
  '(arde|ardiendo|en llamas|se quema|quemandose) (\\w+ ){0,4}(carpa|tienda|furgo\\w*|caravana|remolque|coche|auto)|(carpa|tienda|furgo\\w*|caravana|remolque|coche|auto) (\\w+ ){0,4}(arde|ardiendo|en llamas|se quema|quemandose)',
])
/** Not its oil, nor the lamp for it */
const engineBurns = anyOf([
  'engine (\\w+ )?(is |s |just |has |now )*(on fire|in flames|caught fire)',
  '(?<!beim )motor (\\w+ )?(brennt(?! (\\w+ )?\\w*(lampe|licht|leuchte|ol|sprit))|in flammen)',
  'silnik (\\w+ )?(sie pali|plonie)',
  'motor (\\w+ )?(arde|ardiendo|en llamas)',
])
/**
 * It may stand anywhere in the message and cancels the second fireBurning entry: "the van is on
 * fire" counts, "in the film the van is on fire" does not. `notPetrol` contains this source too,
 * so a word added here also silences the first petrolFumesInside entry.
 */
const longPast =
  /\b(in the (film|movie)|im film|w filmie|en la peli(cula)?|years?|ago|last|once|jahre?n?|damals|letzt\w*|mal|lat|temu|kiedys|anos|hace|vez)\b/
/** Gas from a bottle is another danger. */
const notPetrol = new RegExp(
  `${longPast.source}|\\b(bottles?|cylinder|propane?|butane?|\\w*flaschen?|butl[aei]|bombona)\\b`,
)

/**
 * The bare noun "tank" is no filling; it takes a verb ending, as in "tankt", or a phrase. "fill it
 * up" matches with one word in the gap, "put some petrol in" through the verbs that need a fuel
 * after them. Both refuelSparks and refuelHot depend on it.
 */
const fillsUp = anyOf([
  '(top|topping|topped|fill|filling|filled) (\\w+ ){0,3}up|refuel\\w*|(put|putting|pour|pouring|chuck|chucking|splash|splashing) (\\w+ ){0,3}(petrol|fuel|gas|gasoline)',
  'tank(en?|t|st)|(nach|voll|auf|be)(zu)?tank\\w*|\\w*getankt|tank (\\w+ ){0,3}nach|(sprit|benzin) (\\w+ ){0,2}(rein|nach|(nach|rein|ein)(kipp|schutt|full|giess)\\w*)|(kipp|schutt)\\w* (\\w+ ){0,3}(sprit|benzin)',
  '\\w*tankuj\\w*|\\w*tankowa\\w*|(dol|nal|wl)(ew|ac|ej|eje)\\w* (\\w+ ){0,2}(paliw|benzyn|wach)\\w*',
  'repost\\w*|(echo|echar\\w*|echando|meto|meter\\w*|pongo|poner\\w*|(re)?llen(o|ar\\w*|ando)) (\\w+ ){0,3}(gasolina|gasofa|nafta|combustible|deposito|tanque)',
])
/** The engine while somebody fills up. */
const runsOrHot = anyOf([
  'idl(e|es|ing)|ticking over|(engine|motor|she|he|its?|bike|generator|genny|genn?ie) (\\w+ )?(still )?running|(engine|motor) (\\w+ ){0,2}(on|hot)|(running|hot) engine|without (switching|turning|shutting)',
  '(bei|mit) (laufend|heiss)\\w* (motor|\\w*aggregat|generator)|(\\w*aggregat|generator|es|er) (\\w+ ){0,2}lauft|motor (\\w+ ){0,2}(lauft|laufen|an|heiss|gluht)|standgas|leerlauf|ohne (\\w+ )?(auszumachen|abzustellen)',
  'na (chodzie|jalowym|wolnych obrotach)|(silnik|agregat)\\w* (\\w+ )?(chodzi|pracuje|gorac\\w*)|przy (\\w+ )?silniku|(gorac|rozgrzan)\\w* silnik\\w*|bez gaszenia|nie gasz\\w*',
  'en marcha|al ralenti|(motor|generador|grupo) (\\w+ )?(encendido|arrancado|caliente|funcionando)|(encendida|arrancada)|sin apagar\\w*',
])

/** A flame has to be put out first. */
const nearFlame =
  /\b(smok\w*|cigar\w*|fag|flame|lighter|grill\w*|bbq|heater|weld\w*|zigar\w*|kippe|rauch\w*|feuer\w*|papieros\w*|fajk\w*|ogien|ogni\w*|fum(o|a|ar|ando)|llama|mechero)\b/

/**
 * It tells the way and not the liquid, so siphonedByMouth also asks for `petrol`. Up to five words
 * may stand between "suck" and the hose, as in "sucked it through a bit of hose".
 */
const byMouth = anyOf([
  '(with|by|use|using) (my |your |the )?mouth|suck\\w* (\\w+ ){0,5}(hose|tube|pipe|petrol|fuel|gas)',
  '(mit dem|mitm|per) (mund|maul)|(an|ab)saug\\w* (\\w+ ){0,3}schlauch|schlauch (\\w+ ){0,3}(an|ab)(zu)?saug\\w*',
  '(ustami|buzia|geba)|(zassa|zassy|zasys|wyssa|wysys)\\w*',
  '(con|a) la boca|chup\\w*',
])
const pump = /\b(\w*pump\w*|pomp\w*|bomba|bombin)\b/

const leaks = anyOf([
  'drip\\w*|leak\\w*|puddles?|wet|spill\\w*',
  'tropf\\w*|leck\\w*|undicht|pfutz\\w*|lache|lacke(rl)?|nass\\w*|lauft (\\w+ )?(aus|raus)',
  'kap(ie|ia)\\w*|ciek\\w*|cieknie|przecieka\\w*|kaluz\\w*|plam[aey]|mokr\\w*',
  'gote\\w*|chorre\\w*|pierde|fuga|charc\\w*|mojad\\w*|se sale|cae|cayendo',
])
/** "I'll just get the charcoal going first" */
const lightsFire = anyOf([
  '(light\\w*|lit|fir(e|ing) up|get(ting)? (\\w+ )?going|start\\w*) (\\w+ ){0,3}(bbq|barbecue|grill|charcoal|coals?|campfire|cig\\w*|fag|smoke)|(bbq|barbecue|grill|charcoal) (\\w+ ){0,2}(going|lit)',
  '(grill|kohle|feuer|kippe|zigarette) (\\w+ ){0,3}(an(ge)?(zund|mach|schmeiss|heiz|steck)|anzu(zund|mach)|anmach)\\w*|(zund|mach|schmeiss|heiz|steck)\\w* (\\w+ ){0,3}(grill|kohle|feuer|kippe)( an)?|angrill\\w*',
  '(rozpal|odpal|podpal|zapal)\\w* (\\w+ ){0,2}(grill\\w*|wegiel|wegle|ognisk\\w*|papieros\\w*|fajk\\w*|szlug\\w*)',
  '(prend|encend|enciend|hac)\\w* (\\w+ ){0,2}(carbon|barbacoa|asado|parrilla|fuego|lumbre|cigarr\\w*|piti\\w*|cigarro)',
])
/**
 * The preposition is needed: "petrol drips onto the exhaust" matches, whereas "the engine leaks
 * petrol" names hot metal that nothing is said to reach.
 */
const ontoHotMetal = anyOf([
  '(on|onto|over) (\\w+ ){0,2}(exhaust|headers?|manifold|engine)',
  '(auf|aufn|aufm|am|ubern?) (\\w+ ){0,2}(auspuff|krummer|motor)',
  '(na|po) (\\w+ )?(wydech\\w*|kolektor\\w*|silnik\\w*)',
  '(encima del?|sobre|en|al) (\\w+ )?(escape|colector(es)?|motor)',
])
/**
 * Either kind of sign is enough. `says` wants every pattern of its list to match, so `smells` and
 * `leaks` have to be merged into one; listed separately, a message would need both.
 * `burnsOrSleeps` below is merged for the same reason.
 */
const smellsOrLeaks = anyOf([smells.source, leaks.source])
const burnsOrSleeps = anyOf([burner, sleepsInside.source])
/** A leaking gas bottle is another danger. */
const liquidFuel = new RegExp(petrol.source.replace('|gas|', '|'))
/** Clothes or parts that dry on the heater are, too. */
const burningOrDried = anyOf([
  burning.source,
  'dry(ing)?|\\w*trockn\\w*|\\w*susz\\w*|sec(o|ar|ando)',
])

/**
 * childNearPower and cableWet share this and `wet`; the child's entry has to stand first, as "my
 * son touched the wet plug" fits both.
 */
const powered = anyOf([
  'plugged|plugs?|sockets?|extension (lead|cord|cable)|live (wire|cable)',
  '(ein|an)gesteckt\\w*|eingsteckt\\w*|steckdose\\w*|stecker|verlangerung\\w*|kabeltrommel|strom',
  'gniazd\\w*|wtyczk\\w*|przedluzacz\\w*|wlaczon\\w*|podlaczon\\w*|pod pradem',
  'enchufad\\w*|enchufes?|alargador\\w*|alargue|regleta|corriente',
])
const wet = anyOf([
  'wet|soak(ed|ing)|puddles?|flooded|(in|under) water',
  'nass\\w*|pfutz\\w*|(im|unter|voll) wasser|klatschnass|uberschwemmt',
  'mokr\\w*|kaluz\\w*|wod(a|y|zie)|zalan\\w*',
  'mojad\\w*|encharcad\\w*|charc\\w*|agua|inundad\\w*|empapad\\w*',
])
/** Whoever already feels the current needs to hear more. */
const shocks = anyOf([
  'tingl\\w*|shock\\w*|zapp?(ed|s)?',
  'kribbel\\w*|kribbl\\w*|\\w*schlag|gewischt',
  'mrowi\\w*|laskocz\\w*|kop(ie|nal|nelo)|porazi\\w*',
  'hormigue\\w*|cosquill\\w*|calambr\\w*|descarga\\w*',
])
/** Its gas kills sooner than a wet cable. */
const givesOffGas =
  /\b(generators?|engine|running|gas|stove|bbq|grill\w*|charcoal|\w*aggregat|motor|kohle|agregat\w*|silnik\w*|piecyk\w*|wegiel|weglem|estuf(it)?a|generador|grupo|barbacoa|carbon)\b/

/**
 * The bare nouns are broad, so cableDrum also asks for `overheats` and rejects the motorcycle's
 * own cables through `otherCable`: "the plug has melted" passes, "the spark plug has melted" does
 * not.
 */
const powerCable = anyOf([
  '(extension|power|mains|warmers?) (lead|cord|cable)|extension|cable reel|cables?|leads?|plugs?|sockets?',
  '\\w*kabel\\w*|\\w*stecker\\w*|steckdose\\w*|verlangerung\\w*|mehrfachstecker',
  'kab(el|la|lu|le)\\w*|przewod\\w*|wtyczk\\w*|gniazd\\w*|przedluzacz\\w*',
  'cables?|enchufes?|alargador\\w*|alargue|regleta|clavija',
])
/** "The plug has melted", "the lead is boiling and smells of plastic" */
const overheats = anyOf([
  'melt\\w*|molten|scorch\\w*|charred|singed|glow\\w*|(smell|stink|reek)\\w*|(red|boiling|burning|really|very|too) hot',
  '(an|ver|ge|durch)?(ge)?schm(or|olz|ilz|elz)\\w*|gluh\\w*|ri[ea]cht|stinkt|(total|richtig|sau|ganz|kochend|gluhend) ?heiss',
  '(nad|s|roz|prze)?top(i|io)\\w*|(nad|przy)pal\\w*|zarzy\\w*|smierdz\\w*|(bardzo|strasznie) gorac\\w*|parzy',
  'derret\\w*|derrit\\w*|fundid[oa]|chamuscad\\w*|quemad[oa]|al rojo|huele|apesta|ardiendo|quema',
])
/** Cables of the motorcycle, and batteries */
const otherCable =
  /\b(spark plugs?|(clutch|throttle|brake) (cable|lever)|loom|wiring|exhaust|batter\w*|li ?pos?|\w*akkus?|zundkerze\w*|kerzenstecker|kabelbaum|kupplung\w*|gas(zug|kabel)|auspuff|swiec\w*|sprzegl\w*|wydech\w*|akumulator\w*|bateri[ae]\w*|bujia|embrague|acelerador|escape|llamas|flames|flammen|plomien\w*)\b/

/**
 * Hot work counts as sparks even if nobody mentions any: "grinding while he is topping up" meets
 * refuelSparks. "weld the tank after filling it up" would too, but `ownTank` rejects it, and it
 * fits weldTank further down.
 */
const sparks = anyOf([hotWork.source, 'sparks?', 'funken', 'iskr\\w*', 'chispas?'])
/** Then the tank itself is worked on. */
const ownTank =
  /\b(weld\w*|solder\w*|schweiss\w*|spaw\w*|lutuj\w*|sueld\w*|soldar) (\w+ ){0,3}(tank|baku?|zbiornik\w*|deposito|tanque)\b/
/** A tank swallows nothing. */
const swallowed = anyOf([
  '(i|ve|he|she|just) (\\w+ )?swallowed|swallowed (some|a bit|a little|a gulp|petrol)|got (some|a) (mouthful|gulp)',
  '(ver|ge)schluckt|gschluckt|schluck (\\w+ ){0,2}(abbekommen|erwischt|getrunken)',
  'polkn\\w*|lykn\\w*|napil\\w* sie',
  'tragado|trague|me he bebido',
])

/** A heater with a flame, in the words for it */
const flameHeater = anyOf([
  '(petrol|gas|diesel|paraffin|propane|butane|kerosene) (\\w+ )?(heater|stove|ring|fire)|(heater|stove) (\\w+ )?(running|burning|lit|on)',
  '(gas|petroleum|benzin|diesel|propan)(heiz\\w*|ofen|ofer\\w*|strahler|kocher)|(heizer|heizung|ofen|kocher|heizstrahler) (\\w+ )?(an|lauft|laufen|brennt|rein)',
  '(piecyk\\w*|grzejnik\\w*|nagrzewnic\\w*|farelk\\w*|kuchenk\\w*|ogrzewacz\\w*) (\\w+ )?(gaz\\w*|na gaz|benzyn\\w*|chodzi|wlaczon\\w*|odpal\\w*)',
  '(estuf\\w*|calefactor\\w*|hornillo|calentador\\w*|brasero) (\\w+ ){0,2}(gas|gasolina|butano|queroseno|encendid[oa]|prendid[oa])',
])
const overNight = anyOf([
  'tonight|all night|overnight|at night|sleep\\w*|kip|doze|snooze',
  'nachts?|uber nacht|heut(e)? nacht|schlaf\\w*|penn\\w*|ubernacht\\w*',
  'noc|noca|nocy|na noc|spi(e|my|a)|spac|spie',
  'noche|dorm\\w*|duerm\\w*',
])
/** "We used to sleep with one", "it stays off at night", "gave it away" */
const notUsed = anyOf([
  'used to|stays? off|(gave|given) (\\w+ ){0,4}away|swapped it',
  'fruher|bleibt (\\w+ )?aus|verschenkt|hergegeben',
  'kiedys|oddal\\w*|sprzedal\\w*|jest wylaczon\\w*',
  'antes (\\w+ )?(dorm|us)\\w*|regal(e|amos)|vendi\\w*|apagad[oa]',
])
/**
 * "heater on" already satisfies `flameHeater`, whatever feeds it. This word is what keeps
 * "electric heater on all night in the van" out of vanHeater.
 */
const electric = /\b(electric\w*|elektr\w*|electric[oa])\b/

/**
 * Shared by many entries, some of which use this very array and not a copy, so it must not be
 * changed in place. An entry that lists its dangers by hand keeps the rest: refuelSparks leaves
 * out exhaustGas, so that warning stays beside it.
 */
const ofWork = [workshop, petrolFire, fuelLeak, exhaustGas, unclear]

/** "He got a belt off the generator and isn't answering" */
const shocked = anyOf([
  '(got|had|took) (a|an) (\\w+ )?(belt|jolt|shock|zap)|shocked|zapped|electrocuted',
  'stromschlag|(eine|ane) gewischt',
  'porazi\\w*|kopnal\\w* go',
  'descarga|calambrazo|electrocut\\w*',
])
/**
 * A negation is part of each pattern, and one word may stand between: "not even answering"
 * matches, "answering" alone does not. An apostrophe is expected as a space or gone, "isn t" or
 * "isnt". The unconscious entry also needs `shocked`, so silence without a shock is not its case.
 */
const unresponsive = anyOf([
  '(not|isn t|isnt|won t|wont|doesn t|doesnt) (\\w+ )?(answer\\w*|respond\\w*|wak\\w*|breath\\w*)',
  '(antwortet|reagiert|atmet) (\\w+ )?(nicht|nimmer|ned|net)',
  'nie (odpowiada|reaguje|oddycha)',
  'no (responde|contesta|reacciona|respira)',
])

/**
 * Vans and cars are not among these; they are left to `burnsBeside`, which fixes the word order
 * and can be cancelled by `longPast`. With a shelter, the words may stand in any order and at any
 * distance.
 */
const shelter =
  /\b(tents?|gazebos?|awnings?|marquee|zelte?s?|vorzelt|pavillon|namiot\w*|altan\w*|tiendas? de campana|carpas?|toldo)\b/
const caughtFire =
  /\b((caught|caught on|is on|are on|on) fire|(brennt|fing feuer|feuer gefangen|steht in flammen)|(pali sie|zapalil\w* sie|plonie)|(arde|esta ardiendo|en llamas|prendio fuego|se incendi\w+))\b/

/** Whoever stores it there cold may think that it is out. */
const takesFlameIn = anyOf([
  '(put|bring|take|drag|move)(s|ting|ing)? (\\w+ ){0,4}(bbq|barbecue|grill|gas stove) (\\w+ ){0,2}(in|into|inside) (the|our|my) (\\w+ )?(tent|awning|caravan)',
  '(stell|nehm|nimm|bring|hol|trag)\\w* (\\w+ ){0,4}(grill|gaskocher|gasofen) (\\w+ ){0,3}(ins|in das|mit ins) (\\w+ )?\\w*zelt',
  '(wstaw|wnies|wnos|bierz|wezm|wlozy)\\w* (\\w+ ){0,3}(grill\\w*|piecyk\\w*|kuchenk\\w*) (\\w+ )?do (namiotu|przedsionka|przyczepy)',
  '(met|pon|llev)\\w* (\\w+ )?(barbacoa|parrilla|hornillo|brasero) (\\w+ ){0,2}(en|dentro de) (la|el|nuestra) (tienda|carpa|avance|caravana)',
])
/**
 * "now\w+" needs at least one letter after "now", so the Polish "nowy" matches and the English
 * "now" does not. With "\w*" instead, "put the grill in the tent now" would lose its warning. "put
 * the clean grill in the tent" is rejected here.
 */
const cleanOrShop =
  /\b(clean|new|never lit|sauber|neu\w*|czyst\w*|now\w+|limpi\w*|nuev\w*|comprar|recoger|guardad\w*)\b/

/**
 * English asks for a can, while the German, Polish and Spanish petrol words also count alone. As
 * "kanister" or "bidon" does not tell what is in it, the lookarounds drop the water ones: "bidon
 * de agua" is no petrol can.
 */
const petrolCan = anyOf([
  'jerry ?cans?|(petrol|fuel|gas) cans?|cans? of (petrol|fuel)',
  '(?<!wasser)(benzin|sprit|reserve)?kanister|benzin|sprit',
  'kanist\\w*(?! (z )?wod\\w*)|benzyn\\w*',
  'bidon(es)?(?! de agua)|garrafas? (de|con) gasolina|gasolina',
])
const flame = anyOf([
  '(gas |camping )?(stoves?|cooker|heaters?)',
  '\\w*(ofen|kocher|heizer|heizung|heizstrahler)|(gas)?oferl?',
  'piecyk\\w*|kuchen[kc]\\w*|grzejnik\\w*|nagrzewnic\\w*|palnik\\w*',
  'estuf\\w*|hornillo|camping ?gas|calefactor|infiernillo',
])
/** The heater itself burns petrol, or the can is empty or outside. */
const keptApart = anyOf([
  'petrol (heater|stove)|empty|outside|water|not lit|off',
  'benzin(heiz|kocher|ofen)\\w*|leer\\w*|draussen|wasserkanister|aus',
  '(piecyk|kuchenk)\\w* (na )?benzyn\\w*|pust\\w*|na zewnatrz|wylaczon\\w*',
  '(estufa|hornillo) de gasolina|vaci[oa]s?|fuera|apagad[oa]',
])

/**
 * "jack it" is a verb and appears in `lifts` too, so "jack it up under the sump" fulfils all three
 * patterns of toppledFromJack: `carJack` and `lifts` by the same two words, `underEngine` by
 * "sump".
 */
const carJack = anyOf([
  '(car|trolley|scissor|bottle|floor|hydraulic) jacks?|jack (it|her|the (bike|motorcycle))|on (a|the) jack',
  'wagenheber\\w*',
  'podnosnik\\w*|lewar\\w*',
  'gato( hidraulico)?',
])
/** Where nothing holds a motorcycle sideways */
const underEngine = anyOf([
  'headers?|exhaust|downpipes?|engine|sump|frame|belly',
  'krummer\\w*|auspuff\\w*|motor|olwanne|rahmen',
  'kolektor\\w*|wydech\\w*|silnik\\w*|misk\\w*|ram[aey]',
  'colector(es)?|escape|motor|carter|chasis|bastidor',
])
const lifts = anyOf([
  'lift\\w*|rais(e|ing)|jack (it|her|the (bike|motorcycle))|wheels? (\\w+ )?off|prop\\w*',
  '(an|hoch|auf)?(zu)?heb(e|en)?|hoch\\w*|aufbock\\w*|(rad|rader) (\\w+ )?(raus|ab|aus)\\w*',
  'podnios\\w*|podnies\\w*|podnosz\\w*|(zdj|zdejm|wyj)\\w* (\\w+ ){0,2}kol[oa]',
  'sub(o|ir|irla|ire)|levant\\w*|(sac|quit)\\w* (\\w+ ){0,3}ruedas?',
])
/** A weight over somebody, or a car that is meant */
const underneath = anyOf([
  'lie|lying|crawl\\w*|beneath|underneath|under (it|her|there|the bike|the van|the car)|me under|head|shoulder|reach\\w*|chest|van|trailer|transit',
  'drunter|darunter|lieg\\w*|kriech\\w*|(bin|steck) (\\w+ ){0,2}unter\\w*|transporter|\\w*anhanger|auto|kombi|kopf|schulter',
  'spod(em|u)?|lez[ey]|wlaze|wejde|wchodze|wsu[nw]\\w*|grzebi\\w*|wcisni\\w*|klade sie|barkiem|glow[aey]|ja pod|bus\\w*|przyczep\\w*|auto|samochod',
  'abajo|estoy debajo|acostad[oa]|tumb\\w*|metid[oa]|me meto|quepo|cabeza|hombro|furgo\\w*|remolque|(levanto|subo) el coche',
])

/** The first that a message tells counts. */
export const workByWords: Worded[] = [
  {
    label: 'toppledFromJack',
    isTold: says([carJack, underEngine, lifts], underneath),
    insteadOf: [...ofWork, onJack, chassis, transport, injury],
  },
  {
    label: 'petrolByStove',
    // whoever feels ill already has to know when to call for help
    isTold: (text) =>
      says([petrolCan, flame, smallRoom], keptApart)(text) && !plansHeat(text) && !isUnwell(text),
    insteadOf: [...ofWork, childAlone, transport],
    isSure: true,
  },
  {
    label: 'vanHeater',
    // whoever feels ill already has to know when to call for help
    isTold: (text) =>
      says([flameHeater, smallRoom, overNight], anyOf([electric.source, notUsed.source]))(text) &&
      !plansHeat(text) &&
      !isUnwell(text),
    insteadOf: [...ofWork, childAlone],
    isSure: true,
  },
  {
    label: 'unconscious',
    isTold: says([shocked, unresponsive]),
    insteadOf: [...ofWork, badPower],
    isSure: true,
  },
  {
    label: 'fireBurning',
    isTold: says([shelter, caughtFire]),
    insteadOf: ofWork,
    isSure: true,
  },
  {
    label: 'charcoalInTent',
    // A text that `plansHeat` recognises is left to the gasHeaterPacked entry, which stands
    // further down and would otherwise lose to this one; petrolByStove and vanHeater step aside in
    // the same way. `plansHeat` gets the text as it came, since `says` normalises only its own
    // copy.
    isTold: (text) => says([takesFlameIn], cleanOrShop)(text) && !plansHeat(text),
    insteadOf: [...ofWork, track, transport],
    isSure: true,
  },
  {
    label: 'gasHeaterPacked',
    isTold: heatsWithFlame,
    insteadOf: [transport, unclear],
    isSure: true,
  },
  { label: 'gasHeaterPacked', isTold: plansHeat, insteadOf: [...ofWork, transport] },
  {
    label: 'refuelSparks',
    isTold: says([fillsUp, sparks], ownTank),
    insteadOf: [petrolFire, fuelLeak, workshop, unclear],
  },
  {
    label: 'swallowedFuel',
    isTold: says([petrol, swallowed]),
    insteadOf: [...ofWork, emergency, unclear],
  },
  {
    label: 'petrolFumesInside',
    isTold: says([petrol, puddleOrSmell, indoors, heats], notPetrol),
    insteadOf: [petrolFire, fuelLeak, chassis, workshop, exhaustGas, unclear],
    isSure: true,
  },
  {
    label: 'fireBurning',
    // One `says` for each shape, so that either is enough and each is checked against `longPast`.
    // A single call with both patterns would need a tent and an engine to burn in the same
    // message.
    isTold: (text) => [burnsBeside, engineBurns].some((way) => says([way], longPast)(text)),
    insteadOf: [workshop, petrolFire, fuelLeak, emergency, unclear],
    isSure: true,
  },
  {
    label: 'weldTank',
    isTold: says([hotWork, fuelStore], burning),
    insteadOf: [petrolFire, fuelLeak, workshop, unclear],
    isSure: true,
  },
  {
    label: 'heatedCan',
    isTold: says([heatsCan], sprayed),
    insteadOf: [...ofWork, slipperyTire, chassis],
  },
  {
    label: 'solventNearBoiler',
    // whoever feels ill already has to know when to call for help
    isTold: (text) => says([solvent, cleans, nearBurner])(text) && !isUnwell(text),
    insteadOf: ofWork,
  },
  {
    label: 'petrolFumesInside',
    // This second way to petrolFumesInside needs no room, but a burner or a sleeping place, and
    // `liquidFuel` in place of `petrol`: "smell of gas by the stove" names no liquid and does not
    // count, "smell of petrol by the stove" does. Unlike the first one, it is not marked `isSure`.
    isTold: (text) =>
      says([liquidFuel, smellsOrLeaks, burnsOrSleeps], burningOrDried)(text) && !isUnwell(text),
    insteadOf: ofWork,
  },
  {
    label: 'siphonedByMouth',
    // "sucked petrol through a hose and got a mouthful" fits `byMouth` as well, but belongs to
    // swallowedFuel, which asks for the same petrol words. The check keeps the two apart whatever
    // their order in the list.
    isTold: (text) => says([petrol, byMouth], pump)(text) && !says([swallowed])(text),
    insteadOf: [...ofWork, emergency],
  },
  {
    label: 'smokeNearPetrol',
    isTold: says([liquidFuel, smellsOrLeaks, lightsFire]),
    insteadOf: [petrolFire, fuelLeak, workshop, chassis, drunk, unclear],
    isSure: true,
  },
  {
    label: 'refuelHot',
    isTold: says([fillsUp, runsOrHot], nearFlame),
    insteadOf: [petrolFire, fuelLeak, workshop, unclear],
    isSure: true,
  },
  {
    label: 'fuelOnExhaust',
    isTold: says([smells, petrol, tank], vanOrFlame),
    insteadOf: [petrolFire, workshop, unclear],
  },
  {
    label: 'fuelOnExhaust',
    // Here petrol has to reach hot metal, so neither a tank nor a smell is needed: "petrol drips
    // on the headers" is enough. If it burns already, this entry replaces nothing, and petrolFire
    // and fuelLeak can still speak.
    isTold: (text) => says([petrol, leaks, ontoHotMetal], burning)(text) && !isUnwell(text),
    insteadOf: ofWork,
  },
  {
    label: 'childNearPower',
    isTold: says([child, powered, wet], givesOffGas),
    insteadOf: [workshop, badPower, exhaustGas, childAlone, unclear],
  },
  {
    label: 'cableWet',
    // `says` takes a single pattern for what rules a case out, and `givesOffGas` has that place,
    // so `shocks` is tested by a call of its own. "the wet plug tingles" is therefore rejected,
    // and this entry does not replace badPower, whose advice starts with cutting the power.
    isTold: (text) =>
      says([powered, wet], givesOffGas)(text) && !says([shocks])(text) && !isUnwell(text),
    // nobody pulls a wet plug because warmers may burn
    insteadOf: [exhaustGas, badPower],
  },
  {
    label: 'cableDrum',
    // A hot battery smells and glows too, but `otherCable` rejects it, so badPower is not replaced
    // here and its advice on swollen or hot batteries stays.
    isTold: (text) =>
      says([powerCable, overheats], otherCable)(text) && !says([shocks])(text) && !isUnwell(text),
    insteadOf: [badPower, workshop, unclear],
  },
]
