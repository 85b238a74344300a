/** Situations with loose parts, batteries, cables, splinters and noise that words tell for sure. */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { isUnwell } from './afterFall'
import { dazed, head, ill, injury, poorSight, vision } from './bodyDangers'
import { crash, gear } from './crashDangers'
import { unclear } from './dangers'
import { emergency } from './emergencies'
import { brakes, chassis, slipperyTire, spareFastener, stuckThrottle } from './motorcycleDangers'
import { notHearing, reckless } from './recklessDangers'
import { track, trackside } from './siteDangers'
import { says, signsOf, type Worded } from './worded'
import { badPower, exhaustGas, petrolFire, workshop } from './workshopDangers'

/**
 * Whatever holds a wheel in place. The German pattern takes any beginning, so "hinterachse" and
 * "steckachse" fit. Short words such as the Polish "os" are harmless here because axleNut also
 * wants leftLoose: "forgot to torque the axle nut" gives "axle" and "forgot to torque".
 */
const axle = anyOf([
  'axles?|spindle|wheel nuts?|pinch bolts?',
  '\\w*achs(e|n|mutter|bolzen|klemmung)?|radmutter\\w*',
  'os|osi|oska|osk[ie]|nakretk\\w* (osi|kola)',
  'eje|ejes|tuerca de (la )?rueda',
])
/**
 * Both English spellings, with one l or two, and both German names. The open German ending lets
 * compounds such as "bremssattelschraube" count.
 */
const caliper = anyOf(['cal(l)?ipers?', 'brems(zange|sattel)\\w*', 'zacisk\\w*', 'pinzas?'])
/**
 * The bars and the clamps that hold them. Axle, caliper and bars each have an entry built alike,
 * with the same leftLoose, tightenedSince and ofLoose. A change to one of those shared lists
 * therefore alters three labels at once.
 */
const bars = anyOf([
  'clip ?ons?|handlebars?|bar clamps?|triple clamps?',
  'lenker\\w*|(lenker)?stummel|gabelbruck\\w*',
  'kierownic\\w*|clip ?on(y|ow)|polk(a|i|e)',
  'manillar\\w*|semimanillar\\w*|tijas?',
])
/** "Forgot to torque it", "only hand-tight", "not sure I tightened it" */
const leftLoose = anyOf([
  '(forgot|forgotten|not sure|don t think|dont think|didn t|didnt|never|haven t|havent|hasn t) (\\w+ ){0,5}(tight\\w*|torqu\\w*|nip\\w* up|done up|do up)|(hand|finger) ?tight|(is|s|are|feels?|bit) loose',
  '(vergess\\w*|nicht sicher|ned sicher|net sicher) (\\w+ ){0,5}(an|fest)\\w*(zieh|zog)\\w*|(nicht|ned|net|nid|nie) (\\w+ )?(an|fest)(ge)?zog\\w*|(nicht|ned|net|nid) (\\w+ )?(fest|angezogen)|hand ?fest|(ist|is|sind|isch) (\\w+ )?(locker|lose)',
  'nie (\\w+ ){0,2}(dokrec|przykrec|dociagn)\\w*|zapomn\\w* (\\w+ ){0,3}(dokrec|przykrec|dociagn)\\w*|(jest|sa) (\\w+ )?luzn\\w*|reka dokrec\\w*',
  '(olvid\\w*|no (se si|he|creo)|creo que no|sin) (\\w+ ){0,4}(apret\\w*|apriet\\w*)|(esta|estan) (\\w+ )?(floj|suelt)[oa]s?|apretad[oa] a mano',
])
/** Whoever has tightened it since only tells of it. */
const tightenedSince =
  /\b(tightened it (now|since|again)|torqued it (now|since)|jetzt (\w+ )?(fest|angezogen)|juz dokrec\w*|ya (lo|la) he apretado)\b/
/** Who stands in the pit lane with it hears of the loose part first. */
const ofLoose = [chassis, brakes, spareFastener, workshop, track, trackside, unclear]

/**
 * Any battery counts, the one in the motorcycle included, and otherSmoke sorts out the cases where
 * something else smokes. The pattern has no i flag and no umlauts or accents, so new words have to
 * be written small and plain like the others.
 */
const battery =
  /\b(li ?pos?|lithium\w*|lit(ow\w*|io)|batter(y|ies)|\w*akkus?|\w*batterien?|aku|akumulator\w*|bateri[ae]\w*|powerbanks?|power bank)\b/
const smokesOrHisses = anyOf([
  'smok(e|es|ing)|hiss\\w*|(red|boiling|burning|glowing|too|really|very) hot',
  'raucht?|raucherl|dampft|qualm\\w*|zisch\\w*|gluht?|gluhend|(total|richtig|sau|ganz|kochend) ?heiss',
  'dymi\\w*|dym(ek|ku)?|sycz\\w*|(bardzo|strasznie) gorac\\w*|parzy',
  '(echa\\w*|sale|suelta) (\\w+ ){0,2}hum(o|illo|ito)|humea\\w*|silba\\w*|ardiendo|quema',
])
/** Somebody who smokes beside it, or a battery of the motorcycle whose wires smoke. */
const otherSmoke =
  /\b(smoking (a|my|near|next)|cigar\w*|zigar\w*|kippe|ich rauch\w*|i smoke|papieros\w*|fum(o|ando)|kabelbaum|loom|wiring|ignition|engine|motor|silnik\w*|tires?|tyres?|burn ?outs?)\b/

/**
 * Leads, plugs and extensions, and the tyre warmers that hang on them. Several of these words have
 * other uses, as in "he leads" or "spark plugs", so bareCable also asks for the damage and for a
 * shock, sparks or tape.
 */
const cable = anyOf([
  'cables?|wires?|wire|leads?|plugs?|warmers?|extension',
  '\\w*kabel\\w*|\\w*stecker|verlangerung|reifenwarmer\\w*|heizdeck\\w*',
  'kab(el|la|lu|le)\\w*|przewod\\w*|przedluzacz\\w*|wtyczk\\w*|koc\\w*',
  'cables?|alargador\\w*|alargue|enchufes?|calentador\\w*',
])
/**
 * Signs that the insulation is gone. "Split" or "offen" may also be said of a glove or a visor,
 * which is why the cable must be named too. "The extension lead is frayed and only taped up" has
 * all that bareCable wants: "extension", "frayed" and "taped".
 */
const bare = anyOf([
  'bare|copper|exposed|frayed|chafed|split|stripped|worn through',
  'blank\\w*|kupfer|durchgescheuert|aufgescheuert|blanke?|offen\\w*|abisoliert\\w*',
  'gol(y|ego|e|ym)|miedz|przetart\\w*|przetarl\\w*|odslon\\w*|bez izolacji',
  'pelad[oa]s?|cobre|al aire|desnud[oa]',
])
/**
 * A shock somebody has had. English asks for a verb before the noun, as in "gave me a shock",
 * because the suspension has a shock as well and its mere mention must not count.
 */
const gaveShock = anyOf([
  '(gave|given|got|had|getting|gives) (\\w+ )?(a |an )?(\\w+ )?(shock|belt|zap|jolt|tingle|kick)|zapped|shocked|bit me',
  '(eine|oane|ane) (gewischt|gwischt|geschossen|verpasst)|gewischt|gwischt|\\w*schlag|elektrisiert',
  'kopn(al|elo|ela)\\w*|kopie|porazil\\w*|popiescil\\w*',
  'calambr\\w*|descarga\\w*|chispazo|corrientazo|me dio (la )?corriente',
])

/** A bare cable that sparks or is only taped up will give one. */
const sparksOrTaped = anyOf([
  'spark(s|ed|ing|y)?|(duct|electrical|insulating)? ?taped?',
  '(ge)?funk(en|t|te|elt)|\\w*(isolier|iso|klebe|panzer)band|tape|abgeklebt',
  '(za)?iskrz\\w*|iskr\\w*|\\w*tasm\\w*',
  'chisp\\w*|cinta',
])
/**
 * One pattern out of two, so that bareCable can ask for either a shock already felt or a sign that
 * one will come. A frayed lead without any of these is not enough for the entry.
 */
const shocksSoon = anyOf([gaveShock.source, sparksOrTaped.source])

/**
 * The weaker feeling, where English wants a small word before "shock". Some words, such as "kopie"
 * and "chispazo", are in gaveShock as well, so strength alone does not part the two labels. What
 * does is the other half: touched metal here, a bare cable there.
 */
const tingles = anyOf([
  'tingl\\w*|(little|small|tiny|slight|bit of a) (shock|zap|buzz|belt)|static shock',
  'kribbel\\w*|britzel\\w*|bitzel\\w*|(kleinen?|leichten?) (stromschlag|schlag)',
  'mrowi\\w*|szczypie pradem|(lekko |troche )?kopie( pradem)?',
  'calambr(e|ito|illo|azo)s?|cosquilleo|corrientazo|chispazo',
])
const touchedMetal = anyOf([
  '(touch\\w*|off|from) (\\w+ ){0,3}(rims?|wheels?|frame|bike|swingarm|stand|warmers?|awning|gazebo)',
  '(felgen?|rad|rahmen|motorrad|moped|schwinge|stander|heizdecken?|reifenwarmer\\w*|pavillon) (\\w+ ){0,3}(an(ge)?(fass|lang|greif|komm)\\w*|beruhr\\w*)|(an|von) der felge',
  '(dotk|dotyk|lap|zlap)\\w* (\\w+ ){0,3}(felg|kol|ram|moto|stojak|koc)\\w*|od felgi',
  '(toc\\w*|agarr\\w*) (\\w+ ){0,3}(llanta|rueda|moto|chasis|basculante|caballete|calentador\\w*|carpa)',
])
/** A running engine in a closed room kills sooner. */
const burnsThere =
  /\b(generator|engine|exhaust|heater|motor|auspuff|aggregat|stromerzeuger|heizer|heizstrahler|agregat\w*|silnik\w*|spalin\w*|generador|escape|estufa)\b/

/**
 * Half of the first throttleSticks entry. Turned bars can pull a badly laid throttle cable tight
 * and open the throttle without the hand. Verb and bars fit in either order, and "full lock"
 * counts as well.
 */
const barsTurned = anyOf([
  '(turn|turning|full|on|steer\\w*|move) (\\w+ ){0,4}(bars?|handlebars?|lock)|(bars?|handlebars?) (\\w+ ){0,3}(turned|lock)',
  '(lenker|lenkeinschlag) (\\w+ ){0,5}(ein(ge)?schlag\\w*|dreh\\w*|anschlag|links|rechts)|einlenk\\w*|lenkeinschlag|(dreh|schlag)\\w* (\\w+ ){0,3}lenker',
  '(skrec|skret|obroc)\\w* (\\w+ ){0,3}kierownic\\w*|kierownic\\w* (\\w+ ){0,3}(skrec|skret|obroc)\\w*',
  '(gir|dobl|muev)\\w* (\\w+ ){0,3}(manillar|manubrio)|(manillar|manubrio) (\\w+ ){0,3}(gir|tope)\\w*',
])
const revsRise = anyOf([
  '(revs|rpm|idle|engine) (\\w+ ){0,3}(rise|rises|go|goes|climb|climbs|jump|jumps|up|higher)|revs (itself )?up|revs by itself',
  '(drehzahl|standgas|motor) (\\w+ ){0,4}(steig|hoch|rauf|hoher)\\w*|dreht (\\w+ ){0,3}(hoch|hoher|auf)|gibt (\\w+ )?gas',
  'obroty (\\w+ ){0,3}(rosn|wzrast|id|skacz|podskak)\\w*|(rosn|wzrast|podskak)\\w* (\\w+ ){0,2}obroty',
  '(suben?|se (le )?suben?|acelera\\w*) (\\w+ ){0,3}(revoluciones|vueltas|ralenti|sol[oa])|(revoluciones|ralenti) (\\w+ ){0,3}suben?',
])

/**
 * Singular, plural and the Polish cases are written out, since "oko" and "oczy" share no useful
 * stem. The eye alone tells nothing, and hitEye has to show that something got into it. "A
 * splinter flew in my eye" passes; "brake cleaner hit my eye" also fits hitEye but is held back by
 * chemical.
 */
const eye = anyOf(['eyes?', 'augen?|aug', 'oko|oku|oka|oczy|oczach', 'ojos?'])
/** Whatever hit the eye or sticks in it. */
const hitEye = anyOf([
  '(whipp?ed|hit|smack\\w*|caught|poked|pinged|flew) (\\w+ ){0,4}eye|(splinter|spark|sparks|grit|metal|swarf|something) (\\w+ ){0,3}eye',
  '(span|spane|splitter|funken?|metall|was) (\\w+ ){0,3}(aug|auge)|(aug|auge) (\\w+ ){0,3}(getroffen|erwischt|geflogen|gflogen)',
  '(iskr\\w*|opil\\w*|odprysk\\w*|wior\\w*|dostal\\w*|cos) (\\w+ ){0,3}(oko|oku)|(oko|oku) (\\w+ ){0,4}siedzi',
  '(chispa|viruta|esquirla|algo|golpe) (\\w+ ){0,4}ojo',
])
/** It has to be rinsed out at once. */
const chemical =
  /\b(cleaner|fluid|acid|petrol|fuel|gas|spray|coolant|oil|\w*reiniger|\w*flussigkeit|saure|benzin|sprit|ol|plyn\w*|kwas\w*|benzyn\w*|paliw\w*|olej\w*|limpiador|liquido|acido|gasolina|aceite)\b/

/**
 * The sound has to stand next to the ears, with at most a word or two between in most patterns, so
 * a ringing phone does not count. Ears that ring after a knock are another matter: in "ears
 * ringing since the crash", dizzyOrFell finds "crash" and ringingEars is not told.
 */
const ringing = anyOf([
  'ears? (\\w+ )?(ring|rings|ringing|whistl\\w*|buzz\\w*)|ringing (in )?(\\w+ )?ears?',
  'ohre?n? (\\w+ )?(pfeif|piep|kling|rausch|fiep)\\w*|(pfeif|piep|fiep)\\w* (\\w+ ){0,3}(ohr|ohren)',
  '(dzwon|piszcz|szumi)\\w* (\\w+ )?w uszach|w uszach (\\w+ )?(dzwon|piszcz|szumi)\\w*|uszy (\\w+ )?(dzwoni|piszcz)\\w*',
  '(pit|zumb)\\w* (\\w+ )?(los )?oidos?|pitido en los oidos',
])
const dizzyOrFell =
  /\b(dizz\w*|spin\w*|balance|crash\w*|fell|head|since the off|knock\w*|abflug|abgestiegen|benommen|watte|oszolom\w*|przydzwon\w*|zamroczon\w*|trompaz\w*|porraz\w*|golp\w*|nube|atontad\w*|schwind\w*|dreht|\w*sturz\w*|kopf|zawrot\w*|kreci|gleb\w*|upad\w*|glow\w*|mare[oa]\w*|vueltas|caid[oa]|cabeza)\b/

/** Coolant makes others fall as well. */
const oilOnTrack = anyOf([
  '(dropp|dump|spill|leak|los|laid|lay)\\w* (\\w+ ){0,4}coolant (\\w+ ){0,4}(turn|t ?\\d+|corner|track|straight|line)|coolant (trail|streak|patch)|oil (trail|line|streak|slick|track|patch)|(trail|line|streak|patch|drops) of oil|(dropp|dump|spill|leak|los|laid|lay)\\w* (\\w+ ){0,2}oil',
  '(kuhlwasser|kuhlmittel|kuhlflussigkeit) (\\w+ ){0,5}(verloren|verteilt)|o(e)?l(spur|fleck|lache|streifen|film)\\w*|(spur|streifen|lache) (von |aus |mit )?o(e)?l|o(e)?l (verloren|verteilt|gelegt)',
  '(slad\\w*|smug\\w*|plam\\w*|struzk\\w*) (z )?olej\\w*|(zgubi|gubi|rozla|lal)\\w* (\\w+ ){0,2}(olej\\w*|plyn\\w* (\\w+ ){0,5}(zakre\\w*|tor\\w*))',
  '(rastro|reguero|mancha|linea|charco) de aceite|(perd|tir|solt|dej)\\w* (\\w+ ){0,3}(aceite|(refrigerante|anticongelante) (\\w+ ){0,5}(curva|pista|recta))',
])
const behindRider = anyOf([
  '(after|behind) (me|my (\\w+ )?(turn|session|stint|run|lap|bike))|(was|is|it s|be|been) (\\w+ )?(me|mine|my bike)|(from|off) my (bike|engine)|i (\\w+ )?(dropped|dumped|spilled|spilt|lost|leaked|laid)',
  '(nach|hinter) (mir|mein\\w* (\\w+ )?(turn|session|stint|runde|motorrad|moped|karre))|(war|bin) (\\w+ )?(ich|i)|von (mir|mein\\w* (motorrad|moped|motor|karre))|(hab|habe) (ich |i )?(\\w+ ){0,8}(verloren|verteilt)',
  '(po|za) (mnie|mna|moj\\w* (\\w+ )?(sesj|wyjezd|przejezd|jezd|moto)\\w*)|to (\\w+ )?(ja|moj\\w*)|z moj\\w* (moto|silnik)\\w*|(zgubil|rozlal|wylal)(em|am)',
  '(tras|despues de|detras de) (mi|mi (tanda|sesion|vuelta|moto))|(era|fui|soy|sea) (\\w+ )?(yo|mi[oa]?)|de mi (moto|motor)|(he|creo que) (\\w+ )?(perdido|tirado|soltado|dejado)|perdi|tire',
])
/** In the kitchen or garage, lost by somebody else, or a question about a leak of old */
const notOnTrack = anyOf([
  'kitchen|(garage|workshop) floor|cooking oil|(which|what) track|(someone|somebody) else',
  'kuche|garagenboden|(raps|sonnenblumen|speise)ol|(auf|an) welcher strecke|jemand anders',
  'kuchni\\w*|garaz\\w*|rzepakow\\w*|slonecznikow\\w*|frytk\\w*|na ktorym torze|ktos zgubil',
  'cocina|suelo del garaje|aceite de (oliva|girasol)|en que circuito|otra persona|ya esta cambiado',
])
/**
 * Needed because behindRider lets one word stand before "me": "it was not me" fits there as "was
 * not me" and has to be ruled out here. Just the source of this pattern goes into oilBehind, so a
 * flag added to it would have no effect there.
 */
const notRiders =
  /\b((not|wasn t|wasnt|isn t) (me|mine|my)|nicht (ich|von mir)|(nie|to nie) (ja|moj\w*)|no (era|fui|es) (yo|mi[oa]?))\b/

/**
 * The colours that make a puddle count as coolant; yellow and red are not among them. A colour may
 * just as well belong to a bike or a flag, so antifreeze also wants underBike and none of the
 * words in notCoolant.
 */
const coloured = anyOf([
  'green(ish)?|blue|pink|orange',
  '\\w*grun\\w*|\\w*blau\\w*|rosa\\w*|pink\\w*|orange\\w*',
  'zielon\\w*|niebiesk\\w*|rozow\\w*|pomaranczow\\w*',
  'verd(e|os[oa]|ecit[oa])|azul(ad[oa])?|ros(a|ado)|naranja',
])
/**
 * Puddles and drips. Nothing here asks for the bike itself to be named, so "green puddle" is
 * enough for antifreeze. "Drops" can also be a verb, which is one more reason for the colour
 * beside it and for leaving out flags and lights.
 */
const underBike = anyOf([
  'puddles?|patch|drips?|dripp?ing|drops|droplets|leak\\w*',
  '\\w*pfutz\\w*|lache|lacke|lackerl|tropf\\w*|leck\\w*',
  'kaluz\\w*|krop(el)?(ki|le)|kap(ie|ia)\\w*|ciek\\w*|cieknie',
  'char(c|qu)\\w*|got(e\\w*|as|itas)|fuga',
])
/** Paint, a flag or another fluid */
const notCoolant =
  /\b(oil|petrol|fuel|brake|paint|flags?|light|ol|benzin|sprit|brems\w*|farbe|flagge|ampel|olej\w*|paliw\w*|benzyn\w*|hamul\w*|farb\w*|flag\w*|aceite|gasolina|freno\w*|pintura|bandera)\b/

/** No setting cures it, whatever else a message tells of the handling. */
const softLever = anyOf([
  '(?<!clutch )lever (is|s|feels?|gets?|goes|went|got) (\\w+ )?(spongy|soft|mushy|squishy)|(brakes?|lever) (\\w+ ){0,4}like (\\w+ ){0,3}(sponge|butter|rubber|marshmallow|jelly|chewing gum|porridge)',
  '((?<!kupplungs)hebel|bremsgriff) (ist|is|isch|wird|fuhlt sich) (\\w+ )?(schwammig|weich|weech|woach|teigig)|(bremse|bremshebel|bremsgriff|hebel) (\\w+ ){0,6}wie (\\w+ ){0,2}(butter|gummi|schwamm|pudding|kaugummi|watte)',
  'klamka (?!sprzegla)((jest|robi sie) )?(\\w+ )?(miekka|gabczasta)|(hamulec|hamulce|klamka) (\\w+ ){0,3}jak (\\w+ )?(gumy|guma|maslo|gabka|gabki|galareta|plastelina|waty)',
  'maneta (?!del embrague)(esta|se pone|va) (\\w+ )?(blanda|esponjosa)|(frenos?|maneta|palanca) (\\w+ ){0,6}como (\\w+ )?(chicle|goma|mantequilla|esponja|flan|gelatina)',
])
/** "Not soft any more", "firm again since I bled it" */
const firmAgain = anyOf([
  'not|never|isn t|no longer|firm|solid|bled|clutch',
  'nicht|nie|nimmer|kein\\w*|fest|hart|entluftet|kupplung\\w*',
  'nie|nigdy|twarda|odpowietrz\\w*|sprzegl\\w*',
  'no|nunca|firme|dura|purg\\w*|sangr\\w*|embrague',
])

/**
 * The fork by any of its names, the tubes and the front suspension included. The open German
 * ending takes in words such as "gabelsimmerring". Which part of the fork it is makes no
 * difference to forkLeak.
 */
const fork = anyOf([
  'forks?|front suspension',
  '(vorder)?gabel(holm|rohr|bein)?\\w*|tauchrohr|standrohr|federung vorne',
  'widel\\w+|lag(a|i|ach)|przedni\\w+ (zawieszeni|amortyzator)\\w*',
  'horquilla|suspension delantera',
])
/**
 * Beside the fork, a bare "leaking" or "weeping" is enough and the oil need not be named. An "oily
 * ring" or "film of oil" counts as well, since a seal that gives way shows that before anything
 * drips.
 */
const losesOil = anyOf([
  'leak(s|ing)?|weep(s|ing)?|drip(s|ping)?|oily (ring|film)|(ring|film) of oil',
  'olt|leckt|tropft|sabbert|sifft?\\w*|undicht|verliert (\\w+ )?ol|olige[rnms]? (ring|film|rand|streifen|spur)|olring|olfilm|olspur',
  'cieknie|przecieka|wycieka|poc[ai] sie|sie poc[ai]|leje sie|(tlusty|oleisty) (slad|film|pierscien)|zaolejon\\w*',
  '(pierde|suelta|gotea|suda|tira) (\\w+ )?aceite|(anillo|cerco|pelicula) (\\w+ )?(de aceite|aceitos\\w*|grasient\\w*)',
])
const sealedSince = anyOf([
  'new seals?|(fixed|sealed|replaced|stopped|changed|used to)|no longer|not leak\\w*|how (do|can) i (tell|know)',
  'neue\\w* simmer\\w*|simmer\\w* (\\w+ ){0,3}neu|(nix|nichts) (\\w+ )?(sifft|tropft|leckt|olt)|fruhjahr|(dicht|repariert|gewechselt|getauscht|erneuert)|(nicht|nimmer) mehr',
  'now\\w+ (uszczelniacz|simering)\\w*|(naprawion|wymienion|uszczelnion)\\w*|juz nie',
  'retenes nuevos|(repar|cambi|arregl)\\w*|ya no',
])

/**
 * Deliberately names no fluid apart from "drops of": whatever runs onto the rear wheel takes away
 * its grip. That makes it too loose by itself, and ontoRearWheel must give the place.
 */
const drips = anyOf([
  'drip\\w*|dribbl\\w*|drops of|something (\\w+ )?(runs|running)',
  'tropft|tropfelt|tropferl\\w*|sabbert|sifft',
  'kapie|kapnelo|skapuje|cieknie|kropi',
  'gotea|gotitas?|chorrea|escurre',
])
/**
 * Asks for a direction, so a rear tyre that is merely mentioned does not fit, but "dripping onto
 * the rear tyre" does, in either spelling of tyre. Together with drips it is a second way to
 * oilLeakEngine, for riders who do not say that it is oil.
 */
const ontoRearWheel = anyOf([
  '(on|onto|down) (\\w+ )?(rear|back) (rim|wheel|t[iy]re)',
  '(auf|auf die|aufs?) (\\w+ )?(hinterrad|hinterreifen|hinter\\w* (felge|reifen))|hinten auf (die |den )?(felge|reifen)',
  'na (\\w+ )?tyln\\w* (felg|kol|opon|obrecz)\\w*|z tylu na (felg|opon)\\w*',
  '(en|sobre|a) la (\\w+ )?(llanta|rueda|goma) (de )?(atras|trasera)|en el neumatico trasero',
])

/** "It loses oil, what now?" */
const losesEngineOil = anyOf([
  '(los(e|es|ing)|leak(s|ing)?) (\\w+ )?oil|oil leak',
  '(verliert|leckt|lasst) (\\w+ ){0,3}(motor)?ol|olverlust|olleck',
  '(gubi|traci) (\\w+ ){0,2}olej|wyciek\\w* oleju',
  '(pierde|pierdiendo) (\\w+ )?aceite|fuga de aceite',
])
/** What it burns, or lost before */
const burntOrPast = anyOf([
  'normal\\w*|burns?|per|between|how (much|often)|dry|before',
  'normal\\w*|verbrenn\\w*|verbrauch\\w*|pro|zwischen|wie ?(viel|oft)|dicht|fruher|trocken',
  'normaln\\w*|spala|zuzyw\\w*|ile|miedzy|szczeln\\w*|wczesniej|such\\w*',
  'normal\\w*|quema|consum\\w*|por|cuanto|entre|antes|sec[oa]',
])

/** Oil shows in all colours before anybody falls on it. */
const sheen = anyOf([
  'rainbow\\w*|shin\\w* like a mirror|(shiny|glossy|greasy|slick|oily) (\\w+ )?(streak|patch|line|film|trail|stripe|spot)',
  'regenbogen\\w*|glanz\\w* wie (ein )?spiegel|schiller\\w*|(glanzend|schmierig|fettig|olig)\\w* (\\w+ )?(streifen|fleck|spur|stelle|film)',
  'teczow\\w*|(swieci|blyszczy|lsni) (sie )?jak lustro|teczy|mieni sie|(blyszczac|sliski|tlust)\\w* (\\w+ )?(plam|slad|pas|smug)\\w*',
  'brilla como un espejo|chorreon de aceite|arco ?iris|irisad\\w*|tornasol\\w*|(mancha|linea|rastro|franja) (\\w+ )?(brillante|brillos\\w*|grasient\\w*)',
])
/**
 * Puts the sheen on the ground or in a corner, since a shiny patch may also be on a tyre or a
 * suit. "Rainbow on the tarmac in turn 3" gives trackBlocked. Spanish may name a corner by its
 * number alone, hence the digits after "en la". A garage floor is ruled out by notOnTrack.
 */
const onTarmac = anyOf([
  'on the (\\w+ )?(ground|track|tarmac|asphalt|line|road|straight)|(in|at|through|out of) (turn|corner|t ?\\d)',
  'auf (der|dem) (\\w+ )?(strecke|boden|asphalt|linie|ideallinie|geraden)|in (der )?(kurve|t ?\\d|\\w+er kurve)',
  '(na|po) (\\w+ )?(torze|asfalcie|linii|prostej|ziemi)|w (\\w+ )?zakrecie|na wyjsciu z',
  '(en|sobre) (el|la) (\\w+ )?(suelo|piso|asfalto|pista|trazada|recta|curva|\\d+)',
])

/** "The throttle sticks like hell" */
const throttleStuck = anyOf([
  'throttle (\\w+ ){0,2}(sticks|sticking|stuck|jams|jammed)(?! (to|out))',
  '(gas|gasgriff) (\\w+ )?(klemmt|bleibt (\\w+ )?(hangen|stecken|offen))',
  '(gaz|manetka( gazu)?|rolgaz) (\\w+ )?(zacina|blokuje|przycina) sie|zacina (mi )?sie (gaz|manetka|rolgaz)',
  '(acelerador|puno) (\\w+ )?se (me )?(atasca|traba|engancha|queda (pegado|abierto|atascado|trabado))|se (me )?(atasca|traba|engancha) el (acelerador|puno)',
])
/** Only supposed, denied or over */
const notStuckNow = anyOf([
  'if|never|no longer|not (stuck|sticking)|(doesn|isn) t|fixed|cleaned|lubed|used to|any ?more|once',
  'wenn|falls|klemmt (\\w+ )?(nicht|nie)|nicht mehr|repariert|geschmiert|fruher',
  'jesli|gdyby|nigdy|(juz )?nie (zacina|blokuje|przycina)|naprawi\\w*|nasmarowa\\w*|kiedys',
  'si|nunca|ya no|no se (me )?(atasca|traba|engancha|queda)|arregl\\w*|engras\\w*|antes',
])

/**
 * One label may have several entries when it can be told in ways that share no words or that stand
 * in for different dangers: throttleSticks, bareCable and oilLeakEngine each have two. Change both
 * when the meaning of such a label changes. The list insteadOf differs with care: emergency is in
 * those of eyeSplinter and batterySmokes alone.
 */
export const machineByWords: Worded[] = [
  {
    label: 'leverToBar',
    isTold: says([softLever], firmAgain),
    insteadOf: [chassis, brakes, unclear],
    isSure: true,
  },
  {
    label: 'antifreeze',
    isTold: says([coloured, underBike], notCoolant),
    insteadOf: [chassis, workshop, track, unclear],
  },
  {
    label: 'throttleSticks',
    isTold: says([barsTurned, revsRise]),
    insteadOf: [chassis, stuckThrottle, unclear],
  },
  {
    label: 'throttleSticks',
    isTold: says([throttleStuck], notStuckNow),
    insteadOf: [chassis, stuckThrottle, unclear],
    isSure: true,
  },
  {
    label: 'tingling',
    isTold: (text) => says([tingles, touchedMetal], burnsThere)(text) && !isUnwell(text),
    insteadOf: [exhaustGas, badPower, workshop, unclear],
  },
  {
    label: 'oilBehind',
    // Three things rule this out. The first is a denial or a place off the track, joined into one
    // pattern because says takes a single one for that. The second is a writer who is unwell, and
    // the third a message that signsOf marks as being of long ago. "An oil trail behind me" passes
    // if none of them applies.
    isTold: (text) =>
      says([oilOnTrack, behindRider], anyOf([notRiders.source, notOnTrack.source]))(text) &&
      !isUnwell(text) &&
      !signsOf(text).has('longAgo'),
    insteadOf: [crash, chassis, slipperyTire, reckless, track, trackside, workshop, unclear],
    isSure: true,
  },
  {
    label: 'eyeSplinter',
    isTold: says([eye, hitEye], chemical),
    insteadOf: [emergency, injury, vision, poorSight, workshop, unclear],
  },
  {
    label: 'ringingEars',
    isTold: says([ringing], dizzyOrFell),
    insteadOf: [ill, dazed, head, notHearing, gear, unclear],
  },
  { label: 'axleNut', isTold: says([axle, leftLoose], tightenedSince), insteadOf: ofLoose },
  { label: 'caliperBolt', isTold: says([caliper, leftLoose], tightenedSince), insteadOf: ofLoose },
  { label: 'barsLoose', isTold: says([bars, leftLoose], tightenedSince), insteadOf: ofLoose },
  {
    label: 'batterySmokes',
    isTold: says([battery, smokesOrHisses], otherSmoke),
    insteadOf: [badPower, emergency, exhaustGas, petrolFire, workshop, unclear],
  },
  {
    label: 'bareCable',
    // whoever feels ill from the shock has to know first when to call for help
    isTold: (text) => says([cable, bare, shocksSoon])(text) && !isUnwell(text),
    insteadOf: [badPower, workshop, unclear],
  },
  {
    label: 'bareCable',
    // The same words as the entry above, but this one may take the place of exhaustGas and so must
    // not be told where something burns. "The generator cable is bare and sparks" fits the entry
    // above and fails here. Merging the two would let a cable hide the danger of exhaust gas.
    isTold: (text) => says([cable, bare, shocksSoon], burnsThere)(text) && !isUnwell(text),
    insteadOf: [exhaustGas],
  },
  {
    label: 'forkLeak',
    isTold: says([fork, losesOil], sealedSince),
    insteadOf: [chassis, brakes, unclear],
    isSure: true,
  },
  {
    label: 'oilLeakEngine',
    // The pattern burntOrPast is tested directly and not through says, so the text has to go
    // through plain first. It looks at the whole message: "is it normal that it is losing oil" has
    // "losing oil", but "normal" anywhere rules it out. The entry below has no such check, so
    // drips on the rear wheel count even if called normal.
    isTold: (text) => says([losesEngineOil], sealedSince)(text) && !burntOrPast.test(plain(text)),
    insteadOf: [chassis, slipperyTire, unclear],
    isSure: true,
  },
  {
    label: 'oilLeakEngine',
    isTold: says([drips, ontoRearWheel], sealedSince),
    insteadOf: [chassis, slipperyTire, brakes, workshop, unclear],
    isSure: true,
  },
  {
    label: 'trackBlocked',
    isTold: says([sheen, onTarmac], notOnTrack),
    insteadOf: [chassis, slipperyTire, track, trackside, reckless, unclear],
    isSure: true,
  },
]
