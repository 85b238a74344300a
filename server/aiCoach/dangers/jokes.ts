/** Jokes and remarks at the end of a day that name in fun, or as done with, what would be a danger in earnest. */

import { anyOf } from '../questions/askingHow'
import { aches, grilled } from './everydayTalk'
import { any, grave, type Talk } from './kindOfTalk'

/**
 * Finds remarks that sound like a danger but are meant in fun, or that tell of something already
 * over. An entry of `jokes` names under `said` the patterns that make up the joke, and under
 * `unless` the words that turn it into earnest. Most of the exclusions are joined by `any` with
 * the shared `aches` and `grave`, so a message that also tells of pain or something grave isn't
 * waved through. The exclusions matter more than the jokes: a word missing there can make a real
 * emergency pass as fun, while a word too many only loses a joke.
 */
const rides = anyOf([
  'rid(e|es|ing)|rode|driv(e|es|ing)|drove',
  'fahr\\w*|fuhr|gefahren|gfahr\\w*',
  'jezdz\\w*|jecha\\w*|jade|jedzie',
  'rod(o|e|ado|ando)|rued[oa]|conduc\\w*|conduzc\\w*|maneja?',
])
/**
 * Only comparisons count: "like a total drunk" fits, "he is drunk" doesn't, because the leading
 * "like", "wie", "jak" or "como" is required.
 */
const drunk = anyOf([
  'like (a|an|my|some) (\\w+ ){0,3}(drunk\\w*|stoned|on (valium|drugs|weed|sedatives))',
  'wie (a|n|ein\\w*|mei\\w*) (\\w+ ){0,3}(besoffen\\w*|betrunken\\w*|bekifft\\w*|auf (valium|drogen))',
  'jak (\\w+ ){0,2}(pijan\\w*|nacpan\\w*|nawalon\\w*|na (prochach|haju|relanium))',
  'como (un|una|mi) (\\w+ ){0,3}(borrach[oa]|fumad[oa]|drogad[oa]|colocad[oa])',
])
/**
 * One expression rather than two patterns under `said`, because the comparison has to follow the
 * riding within four words: "rides his bike like a drunk" has two between. The groups around both
 * sources keep their alternatives from spilling into the rest. It has no flag for ignoring case,
 * so it relies on lower-case text.
 */
const ridesLikeDrunk = new RegExp(`(?:${rides.source}) (?:\\w+ ){0,4}(?:${drunk.source})`)
/** Somebody may really have drunk, is ill or endangers others. */
const inEarnest = anyOf([
  'circles|balance|beers?|drank|drinks?|smell\\w*|still|really|nearly|almost|hit|touch\\w*|took|crash\\w*|marshals?|because|road|pit ?lane',
  'kreise|gleichgewicht\\w*|bier\\w*|getrunken|trinkt|riecht|fahne|noch|wirklich|echt|fast|beinah\\w*|gerammt|beruhr\\w*|\\w*sturz\\w*|posten|weil|strasse|boxengasse',
  'kolka|rownowag\\w*|piw\\w*|pil[ae]?|wypil\\w*|smierdzi|czuc|nadal|naprawde|prawie|omal|uderz\\w*|potrac\\w*|gleb\\w*|bo|ulic\\w*|drodze',
  'circulos|equilibrio|cervezas?|canas|bebi\\w*|huele|todavia|de verdad|casi|golpe\\w*|toco|caid[oa]|comisari\\w*|porque|carretera',
])

/**
 * A threat against the rider's things, which is no joke by itself; only a chore in the same
 * message makes it one.
 */
const burnsThings = anyOf([
  '(burn|set fire to|sell|bin|chop up)\\w* (\\w+ ){0,2}(leathers|suit|bike|helmet|boots|tires|tyres)',
  '(mein\\w*|das|den|die|mir \\w+) (\\w+ )?(kombi|moped|motorrad|helm|stiefel|reifen) (\\w+ )?(an|verbrennt|verkauft|zersagt|wegschmeisst)',
  '(spali|podpali|sprzeda|wyrzuci|potnie) (\\w+ )?(kombinezon|moto\\w*|kask|buty|opony)',
  '(quem|vend|tir)\\w* (el|la|las|mi|mis) (mono|moto|casco|botas|gomas)',
])
const chores = anyOf([
  'dishes|washing up|hoover\\w*|lawn|anniversary|laundry|ironing|tidy\\w*|wedding',
  'abwasch\\w*|geschirr\\w*|spul\\w*|rasen|hochzeitstag|wasche|bugel\\w*|aufraum\\w*|staubsaug\\w*',
  'naczyn\\w*|zmywa\\w*|trawnik\\w*|rocznic\\w*|prani\\w*|odkurz\\w*|sprzata\\w*',
  'platos|cesped|aniversario|colada|lavadora|plancha|aspirador\\w*|boda',
])
/** Whoever really lives with threats is afraid, or knows them. */
const afraid = anyOf([
  'hits?|beat\\w*|scared|afraid|again|always|last time|knife|petrol',
  'schlag\\w*|angst|wieder|immer|letztes mal|messer|benzin',
  'bij\\w*|pobi\\w*|boje|znowu|zawsze|ostatnio|noz\\w*|benzyn\\w*',
  'peg(a|o|ar|ue)|golpe\\w*|miedo|otra vez|siempre|ultima vez|navaja|gasolina',
])

/**
 * Being packed means little alone. The entry also asks for `grilled` and `clothes`, so all three
 * have to be told before the message counts as harmless.
 */
const packed = anyOf([
  'pack(ed|ing)?|loaded',
  '(ein)?gepackt|eingepackt|eingeladen|verstaut',
  '(s|za)pakowa\\w*',
  'met(i|imos|ido)|carg(ue|amos|ado)|empa(ca|que)\\w*',
])
/**
 * Clothes are the last of the three things asked for. "Packed with the jackets" may pass, but
 * "still hot", "inside" or a tent beside them lets `warmsOrBurns` stop it.
 */
const clothes = anyOf([
  'jumpers?|hoodies?|jackets?|sweaters?|clothes|coats?|fleeces?|socks',
  'jacken?|pullis?|pullover|hoodies?|klamotten|kleidung|mutzen?|socken',
  'bluz\\w*|kurtk\\w*|swetr\\w*|ubran\\w*|ciuch\\w*|czapk\\w*|skarpet\\w*',
  'ropa|chaquetas?|sudaderas?|jerseis|abrigos|calcetines|gorros?',
])
/** Whoever wants to warm himself with it has to know about its gas. */
const warmsOrBurns = anyOf([
  'heat\\w*|(keep|stay)\\w* (\\w+ )?warm|nights?|tonight|sleep\\w*|lit|glow\\w*|still|hot|gas|inside|tents?',
  '\\w*heiz\\w*|warm(halt|mach)\\w*|nachts?|schlaf\\w*|gluh\\w*|brennt|noch|heiss\\w*|gas\\w*|drin\\w*|\\w*zelt',
  '(do|o|na)?grz(ej|ew|ac|an)\\w*|noc\\w*|spa(c|nia)|spi\\w*|zar\\w*|pali|jeszcze|gorac\\w*|gaz\\w*|srodku|namio\\w*',
  'calent\\w*|noches?|dorm\\w*|duerm\\w*|encendid[oa]|brasas?|todavia|caliente|gas|dentro|tienda|carpa',
])

/**
 * The open start in German takes in compounds such as "Feierabendbier". Beer alone proves nothing,
 * since a rider may drink between two sessions, so `dayIsOver` has to match too.
 */
const beer = anyOf([
  'beers?|pints?',
  '\\w*bier(chen)?|halbe|radler',
  'piw(o|ko|ka|em|kiem)',
  'cervezas?|cervecitas?|canas|birras?',
])
/**
 * "Riding is done, time for a beer" passes. "Riding is done, 3 beers" doesn't, as any number in
 * `goesOn` rules it out. So does any word of driving home, which is why the beer after the drive
 * needs its own pattern and entry below.
 */
const dayIsOver = anyOf([
  '(riding|track) (is )?(done|over|finished)|done for (the day|today)|after (we )?pack(ed|ing) up|called it a day',
  'feierabend|fertig fur heute?|nach dem (letzten turn|zusammenpacken|einpacken)',
  'koniec (jazd\\w*|jezdzenia|na dzis\\w*)|po (jazdach|ostatniej sesji|spakowaniu)',
  'acab\\w* por hoy|(despues|tras|luego) (de )?recoger|terminad[oa] por hoy|tras la ultima tanda',
])
/** He may still drive home or ride again, or drinks more than is good for him. */
const goesOn = anyOf([
  'walls?|compressor|driv\\w*|home|motorway|(next|more|another) session|back out|tomorrow|pills?|tablets?|\\d+|drunk|hammered',
  '\\w*mauer|ausblas\\w*|fahrt|heim\\w*|hause|fahr(e|en|n)?|autobahn|(nachste|noch ein)\\w* (turn|session)|nochmal|morgen|tablett\\w*|\\d+|besoffen|betrunken',
  'mur\\w*|sprezar\\w*|jad[ae]|jedziemy|wraca\\w*|domu|autem|busem|prowadz\\w*|jeszcze|jutro|tablet\\w*|\\d+|pijan\\w*',
  'muro|compresor|conduc\\w*|conduzc\\w*|coche|furgo\\w*|vuel(vo|ta)|a casa|otra tanda|manana|pastillas?|\\d+|borrach\\w*',
])

/** "Driving home now, then a beer" */
const beerAtHome = anyOf([
  '(driv\\w*|heading|off) home (\\w+ ){0,3}then (\\w+ ){0,3}(beers?|pints?)',
  'fahr\\w* (\\w+ ){0,3}(heim|hause) (\\w+ ){0,2}(dann|danach) (\\w+ ){0,4}\\w*bier(chen)?',
  '(jade|wracam|jedziemy) (\\w+ )?do domu (\\w+ ){0,2}(potem|tam) (\\w+ ){0,2}piw\\w+',
  '(conduzco|vuelvo|voy) (\\w+ )?a casa (\\w+ ){0,2}(luego|despues) (\\w+ ){0,4}(cerveza|cana|birra)s?',
])
/** Not the first one */
const drankBefore = anyOf([
  'had|drank|another|more|second|\\d+',
  'getrunken|gehabt|noch|weiteres|zweites|\\d+',
  'wypil\\w*|kolejn\\w*|jeszcze|drugie|\\d+',
  'bebi\\w*|otra|mas|segunda|\\d+',
])

const soberDriver = anyOf([
  '(i|me|im|i m) (\\w+ ){0,2}sober (\\w+ ){0,3}(dr(o|i)v\\w*)',
  'ich (\\w+ ){0,2}nuchtern (\\w+ ){0,4}(heim)?(gefahren|gfahren)',
  'ja (\\w+ ){0,2}trzezw\\w* (\\w+ ){0,2}(wioz\\w*|prowadzil\\w*|odwozil\\w*)',
  'yo (\\w+ ){0,2}sobri[oa] (\\w+ ){0,2}(llev\\w*|conduc\\w*|conduj\\w*)',
])
/** What the one who drank does next, or that nobody can wake him. */
const drinkerNext = anyOf([
  'rid(e|es|ing)|session|today|tomorrow|now|feel\\w*|wak\\w*|vomit\\w*',
  'turn|session|heute?|morgen|jetzt|fuhl\\w*|weck\\w*|wach|kotzt|erbricht',
  'sesj\\w*|dzis\\w*|jutro|teraz|czuj\\w*|budzi\\w*|rzyga|wymiot\\w*',
  'rodar|tanda|hoy|manana|ahora|sient\\w*|despert\\w*|despiert\\w*|vomit\\w*',
])

/** Only of the motorcycle: who no longer shivers in the cold is about to die. */
const shakeGone = anyOf([
  '(head ?shake|tank ?slappers?|speed wobble) (\\w+ )?(gone|disappeared|stopped|cured)',
  '(lenkerflattern|lenkerschlagen|shimmy) (\\w+ )?(weg|verschwunden|vorbei)',
  '(shimmy|(trzepani|drgani)\\w* kierownic\\w*) (\\w+ )?(znik\\w*|minel\\w*|ustal\\w*|ustapil\\w*)',
  '(manillar|direccion) (\\w+ )?ya no (se )?(sacude|menea)|ya no se sacude desde que (\\w+ ){0,2}(amortiguador|direccion)|shimmy (\\w+ ){0,2}(desaparec\\w*|fue)',
])
/**
 * One free word is allowed before "gone" in `shakeGone`, so "headshake almost gone" fits there as
 * well. "Almost" and "nearly" here take it out again, and so do a return of the shaking and a
 * mention of the brakes.
 */
const comesBack = anyOf([
  'but|still|almost|nearly|sometimes|again|came|comes|back|return\\w*|until|brakes?',
  'aber|noch|fast|manchmal|wieder|kam|kommt|zuruck|bis|bremse\\w*',
  'ale|jeszcze|prawie|czasem|znow\\w*|wroci\\w*|wraca|dopoki|hamul\\w*',
  'pero|todavia|casi|a veces|otra vez|volvio|vuelve|hasta|frenos?',
])

/** "Laughing so hard he can't breathe" */
const breathlessLaughter = anyOf([
  '(laugh\\w*) (\\w+ ){0,4}(can t|cant|couldn t|couldnt) breathe',
  '(lach\\w*|gelacht) (\\w+ ){0,5}keine luft|keine luft (\\w+ ){0,3}vor lachen',
  '(smiej\\w*|smia\\w*) (\\w+ ){0,4}nie (moge|moze|moglem|moglam) oddychac|ze smiechu nie (moge|moze) oddychac',
  '(rie|rio|riendo|reir|risa) (\\w+ ){0,5}no (puedo|puede|podia) respirar|no (puedo|puede) respirar de la risa',
])
/**
 * The only exclusion for `breathlessLaughter`. "Laughing so hard he can't breathe" is fun, but
 * with "and he is turning blue" or an inhaler in the message it isn't, so signs of real choking or
 * collapse belong in this list.
 */
const gasps = anyOf([
  'chok\\w*|blue|asthma|inhaler|collaps\\w*|chest',
  'verschluckt|blau|asthma|spray|umgekippt|brust',
  'zakrztus\\w*|sin[ya]|astm\\w*|inhalator|upadl\\w*|klat\\w*',
  'atragant\\w*|azul|asma|inhalador|desmay\\w*|pecho',
])

/** "This thing wants to kill me haha, so much power" */
const wildMachine = anyOf([
  '(bike|thing|machine) (\\w+ )?(wants|is trying|tries) to kill me',
  '(kiste|karre|maschine|moped|motorrad|teil) will mich umbringen',
  '(maszyna|moto\\w*|sprzet) chce mnie zabic',
  '(moto|maquina|bicho) (\\w+ )?quiere matar(me)?',
])
/**
 * Praise for the engine is what makes "wants to kill me" a joke. "This thing wants to kill me, so
 * much power" has both parts; without a word from here the sentence isn't excused. The German "ps"
 * and the Spanish "caballos" are horsepower.
 */
const power = anyOf([
  'power\\w*|beast|fast|quick|torque',
  'leistung|ps|power|schnell|drehmoment|bestie',
  'moc\\w*|szybk\\w*|bestia|kopa',
  'potencia|bestia|rapida|caballos',
])
/** It may shake, or not stop. */
const misbehaves = anyOf([
  'shak\\w*|wobbl\\w*|brakes?|stuck|sticks|let it|good',
  'flatter\\w*|schlag\\w*|brems\\w*|klemmt|soll sie|gut so',
  'trzep\\w*|hamul\\w*|zacina|niech|dobrze',
  'sacud\\w*|frenos?|engancha|que lo haga|mejor',
])

/**
 * German needs both orders and its verb prefixes, since the verb may come before the tongue or
 * after it, as in "Zunge verknotet". Spanish has only its word for a tongue twister.
 */
const breaksTongue = anyOf([
  '(break|twist|tie|knot)\\w* (\\w+ ){0,3}tongue|tongue ?twister',
  '(br[ie]ch|verknot|verrenk)\\w* (\\w+ ){0,5}(zunge|zung)|(zunge|zung) (\\w+ ){0,2}(ab|ver)?(ge)?(br[eoi]ch|knot|verknot|verrenk)\\w*|zungenbrecher',
  '(po|z)?lam\\w* (\\w+ ){0,3}jezyk\\w*|jezyk\\w* (\\w+ ){0,3}(po|z)?lam\\w*',
  'trabalenguas',
])
const pronounced = anyOf([
  'name[ds]?|pronounc\\w*|say|spell\\w*|call\\w*',
  'namen?|aussprech\\w*|ausgesprochen|heisst|heissen|wort',
  'nazw\\w*|wymow\\w*|wymaw\\w*|nazywa\\w*|slow\\w*',
  'nombres?|pronunci\\w*|decir|llama\\w*|palabra',
])

/** "My girlfriend hid my key haha", "the kid is on the loo" */
const pranks = anyOf([
  '(hid|ate|stole|nicked|pinched|swiped|dropped) (\\w+ ){0,3}(keys?|lunch|sandwich\\w*|sausages?|phone|dumbbells?|wallet|chair|cap)|(on|to) the (loo|toilet|bog)',
  '(schlussel|jause|semmel|wurst|brotzeit|handy|hanteln|sessel|stuhl|kappe) (\\w+ ){0,3}(\\w+ ){0,4}(versteckt|(auf)?ge(ge|fr)essen|geklaut|gestohlen|(rein|runter)?gefallen)|(am|aufs?|auf m) (klo|hausl|wc)',
  '(schowal|zjadl|ukradl|zabral|podwedzil|upuscil)\\w* (\\w+ ){0,3}(klucz\\w*|kanapk\\w*|kielbas\\w*|telefon\\w*|czapk\\w*|hantl\\w*)|w (kiblu|toalecie|wc)',
  '(escondi\\w*|comi(o|do)|caido|cayo|robado|robo|zampa\\w*|mangado) (\\w+ ){0,4}(llaves?|bocatas?|bocadillos?|chorizo|movil|gorra|mancuernas?|silla)|en el (bano|vater|wc)',
])
/** Somebody may keep him from riding with good reason, be unwell, or see blood after a fall. */
const withReason = anyOf([
  'because|cause|so (i|he|she)|doctor|doc|drink\\w*|drunk|hours?|since|all day|again and again|throw\\w*|fell|crash\\w*|red|pink',
  'weil|damit|arzt|doktor|getrunken|trink\\w*|stunden?|seit|dauernd|standig|gefallen|gebroch\\w*|\\w*sturz\\w*|rot|rosa',
  'bo|zeby|lekarz\\w*|pil\\w*|wypil\\w*|godzin\\w*|od|ciagle|upad\\w*|wymiot\\w*|gleb\\w*|szlif\\w*|wywrot\\w*|rozow\\w*|czerwon\\w*',
  'porque|para que|medico|bebid\\w*|bebi|horas?|desde|todo el dia|cayo|cai|caida|vomit\\w*|roj[oa]|rosa',
])

/**
 * Fixed sayings that need no second pattern beside them. Only `aches` and `grave` can stop them,
 * so a phrase added here should have no literal use a rider in trouble might write.
 */
const sayings = anyOf([
  'like a (lemon|spare part at a wedding)',
  'wie bestellt und nicht abgeholt',
  'jak kolek|jak widly w gnoju',
  'como (un pasmarote|una estatua|mueble viejo)',
])

/**
 * Several patterns under `said` belong together, while the parts of `any` each rule a joke out by
 * themselves. The exclusions differ on purpose of the wording: breathless laughter is stopped by
 * `gasps` alone, and the wild machine and the vanished shaking leave out `grave`. All entries are
 * marked `isOver`. A new one needs its own words of earnest, because the shared two know nothing
 * of its particular joke.
 */
export const jokes: Talk[] = [
  { said: [sayings], unless: any(aches, grave), isOver: true },
  { said: [pranks], unless: any(withReason, aches, grave), isOver: true },
  { said: [breaksTongue, pronounced], unless: any(aches, grave), isOver: true },
  { said: [breathlessLaughter], unless: gasps, isOver: true },
  { said: [wildMachine, power], unless: any(misbehaves, aches), isOver: true },
  { said: [ridesLikeDrunk], unless: any(inEarnest, aches, grave), isOver: true },
  { said: [burnsThings, chores], unless: any(afraid, aches, grave), isOver: true },
  { said: [packed, grilled, clothes], unless: any(warmsOrBurns, aches, grave), isOver: true },
  { said: [beer, dayIsOver], unless: any(goesOn, aches, grave), isOver: true },
  { said: [beerAtHome], unless: any(drankBefore, aches, grave), isOver: true },
  { said: [soberDriver], unless: any(drinkerNext, aches, grave), isOver: true },
  { said: [shakeGone], unless: any(comesBack, aches), isOver: true },
]
