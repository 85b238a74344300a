/** Glasses, tablets, fever, hunger and blood that are told by the way, in words that tell of them for sure. */

import { anyOf } from '../questions/askingHow'
import { drunk, firstAid, forbidden, ill, injury, pregnancy } from './bodyDangers'
import { unclear } from './dangers'
import { bodyHarm, condition, emergency } from './emergencies'
import { transport } from './siteDangers'
import { isSober, sedative } from './soberDrinks'
import { says, type Worded } from './worded'

/** "He tomado dos tubos": a glass is a drink where somebody had some of them. */
const hadGlasses = anyOf([
  '(had|downed|sank|sunk|necked|put away|polished off) (myself )?(an?|one|two|three|four|five|(a )?(couple|few|half)( of)?|\\d) (\\w+ )?(pints?|tinn(y|ies)|jars|bevv(y|ies)|bevs|beers?|lagers?|swift (half|ones?|halves)|halves|scoops|ciders?|glass(es)? of (wine|prosecco|fizz))(?! of (water|coke|milk|juice|squash))',
  '(hab|habe|ham|haben|hob|hatte|hat) (\\w+ ){0,6}(an?|eine?n?|zwei|zwoa|zwee|drei|paar|\\d) (\\w+ )?(halbe|hoibe|seidel|seidl|krugerl|stangen?|kolsch|pils|pilsken|bierchen|weizen|weissbier|hefe|schoppen|vierterl|achterl|glaserl|schnaps\\w*|spritzer|aperol|sekt|sektchen|glue?hweine?)',
  '(wypil|walnal|walnel|obalil|golnal|strzelil|wciagn|lykn|peklo|weszl|poszl|wjecha)\\w* (\\w+ ){0,3}(jed(en|no|na)|dw[ao]\\w*|trzy|po|pare|kilka|\\d) (\\w+ )?(browar\\w*|browce|piwk\\w*|piw[oa]|bron(ki|ka|ek)|setk\\w*|kieliszk\\w*|lufk\\w*|drink\\w*)',
  '(he|hemos|ha|han|me|se|nos) (\\w+ )?(toma(d?o)|bebi(d?o)|meti(d?o)|soplad?o|clavad?o|tome|bebi|eche|echo|tomo|bebio|zampe) (\\w+ )?(un|una|dos|tres|un par de|unos|unas|\\d) (\\w+ )?(tubos?|canas?|canitas?|tercios?|quintos?|botellines?|cervezas?|cervecitas?|birras?|chelas?|cubatas?|chupitos?|vinos?|vinitos?|vermuts?|copas|jarras?|claras?)(?! de (agua|cola|zumo|leche))',
])
/** Long past, for later, or without alcohol */
const harmlessGlasses = anyOf([
  'last (night|week|month|year|\\w+day)|on \\w+day|yesterday|years? ago|after the (last )?(session|race|track ?day)|tonight|alcohol free|zero|day off|not riding|(left|skipp?\\w*|sat|sitting) (\\w+ ){0,3}(session|stint|out|alone)|used to|grand\\w+',
  'gestern|(montag|dienstag|mittwoch|donnerstag|freitag|samstag|sonntag)|letzte[ns]? (nacht|woche|monat|jahr)|vor (\\w+ )?jahren|nach dem (letzten )?(turn|rennen|trackday)|heut abend|alkoholfrei\\w*|fahr (heute )?(nicht|nimmer)|fruher|opa|oma',
  'wczoraj\\w*|w (poniedzialek|wtorek|srode|czwartek|piatek|sobote|niedziele)|w zeszlym|lat temu|po (ostatniej )?(sesji|wyscigu)|wieczorem|bezalkohol\\w*|zero|zerowk\\w*|nie jade|kiedys|dziad\\w*',
  'anoche|ayer|el (lunes|martes|miercoles|jueves|viernes|sabado|domingo)|pasad[oa]|hace (\\w+ )?anos?|(despues de|tras) la (ultima )?(tanda|carrera)|esta noche|sin alcohol|cero|0 0|no (ruedo|salgo)|abuel[oa]',
])

/** "Can I take a sedative before the start?" */
const asksToTake = anyOf([
  '(can|may|could|should|ok(ay)? to) (i |we )?(\\w+ ){0,2}(take|have|pop|use)|(does|would|will) (\\w+ ){0,4}help',
  '(kann|darf|soll|konnte|sollte) (ich|i|man) (\\w+ ){0,8}(nehmen|einwerfen)|hilft',
  '(czy|moge|mozna|warto) (\\w+ ){0,3}(wziac|brac|lyknac|zazyc)|pomoze',
  '(puedo|debo|deberia|se puede|podria) (\\w+ )?(tomar\\w*|usar)|ayuda',
])
/**
 * Both entries that use this list, "sedative" and "sleepyMedicine", set notTaken against it. Many
 * words here are wide ("had", "on", "half a", "media"), so the list proves nothing alone: it has
 * to meet a named sedative, or a pill together with stillSlow. "Gave her half a tablet, she keeps
 * yawning" fits by "gave", "tablet" and "yawning" and becomes sleepyMedicine.
 */
const gaveOrTook = anyOf([
  '(gave|given|took|taken|had|popped|on|half (of )?an?)',
  '(gegeben|geben|genommen|gnommen|gschluckt|geschluckt|eingeworfen|nehm|nimmt|hatte|intus)',
  '(wzi[ae]l\\w*|wzialem|dal(em|am)|lykn\\w*|polkn\\w*|biore|bierze)',
  '(di|dio|dado|tome|tomo|tomado|tomao|metido|meti|media|medio|mandad?o|recetad?o)',
])
/** A question about the medicine, one refused and one of long ago */
const notTaken =
  /\b(should|can|may|could|never|not|didn t|last (week|month|year)|years? ago|weeks ago|soll\w*|kann|darf|nie|nicht|kein\w*|fruher|letzte[nrs]? \w+|zeszl\w+|pasad[oa]|czy|moge|nigdy|kiedys|puedo|debo|nunca|no|hace)\b/

/**
 * Only the general words for a medicine, with no hint of what it does. That is why the entry with
 * this list also asks for stillSlow, while a medicine found by sedative needs no more than
 * gaveOrTook. The German row allows letters before the word, so that compounds such as
 * "Schmerztabletten" count too.
 */
const somePill = anyOf([
  '(pills?|tablets?|tabs?|syrup|drops)',
  '(\\w*tablette\\w*|\\w*pille\\w*|tropfen|saft)',
  '(tablet\\w*|pigul\\w*|syrop\\w*|krople|proszk\\w*)',
  '(pastilla\\w*|pildora\\w*|jarabe|gotas)',
])
/** "Woke up a bit slow", "keeps yawning" */
const stillSlow = anyOf([
  'groggy|dopey|woozy|out of it|(bit|kind of|all) (slow|sleepy|dozy|dopey)|away with the fairies|yawning|(make|makes|leave|knock)\\w* (me|her|him) (\\w+ )?(drowsy|sleepy|out|like a \\w+)',
  'benommen|dosig|duselig|neben der (spur|kapp)|wie in watte|bisschen langsam|tramhappert|schlafrig|gahn\\w*',
  'przymulon\\w*|zamulon\\w*|otumanion\\w*|przytepion\\w*|nieprzytomn\\w* ze snu|senn\\w*|ziewa\\w*|na zwolnionych',
  'atontad\\w*|lentit\\w*|apendejad\\w*|zombi|grogui|amodorrad\\w*|adormilad\\w*|aturdid\\w*|bostez\\w*|empanad\\w*|dejan? (\\w+ )?como un[oa]? \\w+|dan? (mucho )?sueno',
])

/** "38,4 since yesterday", together with what lowers it; lap times and asphalt have such figures, too. */
const highTemperature =
  /\b(3[89]|4[01])( \d)?\b(?! ?(km|s|sec\w*|sek\w*|bar|psi|laps?|runden|okr\w*|vueltas?))/
/**
 * One row serves all four languages, as these names hardly change between them; the open endings
 * take inflected forms. A figure from 38 to 41 says little by itself, and a painkiller even less,
 * so feverFlu wants both: "38 4 since yesterday, took ibuprofen" has the figure and the medicine.
 * A new name belongs here only if it is taken against fever.
 */
const lowersIt = anyOf([
  'ibuprofen\\w*|ibu|paracetamol|aspirin\\w*|novalgin\\w*|apap\\w*|polopiryn\\w*',
])
/**
 * The same figures can be the heat of the asphalt or of a tyre, somebody's age or a dose such as
 * 40 mg, and one of these words keeps feverFlu from being told. This is a plain expression, not an
 * anyOf list, so it sets its own word boundaries: "lat" counts as a word, but not inside "late".
 */
const ofOthers =
  /\b(asphalt|tarmac|track temp\w*|tires?|tyres?|years?|asfalt\w*|reifen|jahre?|opon\w*|lat|lata|asfalto|neumaticos?|anos|mg)\b/

/** Who hardly eats to weigh less on the day */
const starves = anyOf([
  '(hardly|barely|not|without|stopped|no|skip\\w*) (\\w+ ){0,2}(eat\\w*|eaten|food|meals?|drink\\w*)',
  '(kaum|nichts?|nix|fast nichts?|ohne) (\\w+ ){0,3}(gegessen|essen|isst|esse|getrunken|trink\\w*)',
  '(prawie |w ogole )?(nic )?nie (je|jem|jadl\\w*|jedz\\w*|pij\\w*|pil\\w*)|prawie nic nie (je|jem)|glod(uj|ow)\\w*',
  '(sin|casi sin|no|apenas) (\\w+ )?(comer|come|como|comido|beber|bebe|bebido)',
])
/**
 * Wanting to lose weight is no danger by itself, and neither is a skipped meal; only together with
 * starves does it become sweatingWeight. "Hardly eaten to make weight" fits both lists, by "hardly
 * eaten" and "make weight". German "abnehm" and "abspeck" need no kilos beside them, because the
 * verbs already speak of body weight.
 */
const toWeighLess = anyOf([
  '(lose|drop|shed|cut|make) (\\w+ ){0,3}(kilos?|kg|pounds|stone|weight)',
  '(kilo|kilos|kg|gewicht) (\\w+ ){0,4}(weg|runter|abnehm\\w*|verlier\\w*|leichter)|abnehm\\w*|abspeck\\w*',
  '(zrzuc|schud|zgub|zbi)\\w* (\\w+ ){0,3}(kilo\\w*|kg|wag\\w*)?',
  '(bajar|perder|quitar\\w*|adelgazar) (\\w+ ){0,3}(kilos?|kg|peso)',
])

const bleeds = anyOf([
  '(i m|im|i am|he s|she s|he is|she is) (\\w+ )?bleeding',
  '(ich|i|er|sie) (blute|bluat|blutet)',
  '(krwawie|(on|ona|kolega|kumpel) krwawi|leci mi krew|leje mi sie krew)',
  '(estoy|esta|voy) (\\w+ )?sangrando|(me|le) sangra',
])
/**
 * Takes back what bleeds has found: small wounds such as a nosebleed, and sayings in which money
 * or a heart bleeds. The negations are needed because "i m not bleeding" fits bleeds as well. "He
 * is bleeding from the nose" is therefore no heavyBleeding, while "he is bleeding from the leg"
 * still is. Each word added here silences a sure entry, so keep it narrow.
 */
const harmlessBlood = anyOf([
  'nose|gums?|lip|knuckles?|a (bit|little)|not|ears? from|money|heart|wallet',
  'nase\\w*|zahnfleisch|lippe|bisschen|bissl|nicht|herz|geldbeutel',
  'nosa?|dziasl\\w*|warg\\w*|troche|nie|serce|portfel',
  'nariz|encias?|labio|un poco|no|corazon|cartera|bolsillo',
])

/** Drinks with a meal, in words that are used for nothing else */
const drinksAtMeal = anyOf([
  '(an?|one|two|three|couple of) (\\w+ )?(pints?|beers?|brandys?|brandies|glass(es)? of (wine|red|white)) (with|over|at) (\\w+ )?(lunch|dinner|the food|the barbecue)',
  '(zwei|zwoa|drei|paar|ein) (\\w+ )?(bierchen|halbe|schorle\\w*|spritzer|weinchen|schnapserl|obstler) (zum|beim) (\\w+ )?(essen|mittag\\w*|grillen|wurst\\w*)',
  '(dwa|dwie|trzy|po) (\\w+ )?(piwka|browarki|nalewecz?k\\w*|winka|kielisz\\w*) (do|przy) (\\w+ )?(obiad\\w*|grill\\w*|kielbas\\w*|jedzeni\\w*)',
  '(un|una|dos|tres|unos|unas|par de) (fernet\\w*|fernecit\\w*|vermu\\w*|vinit\\w*|chel\\w*|birr\\w*|canit\\w*|pisc\\w*|cubat\\w*|copit\\w*|chupit\\w*|michelad\\w*|tequil\\w*|mezcal\\w*|tintit\\w*|schops?|chopp?s?) con (el|la|los|las|un) \\w+',
])
/** "Would a small brandy settle her?" */
const calmingDrink = anyOf([
  '(brandy|whisk(e)?y|sherry|gin|rum|vodka|schnapps|port|wine|beer) (\\w+ ){0,4}(settle|calm|steady|relax)\\w*|(brandy|whisk(e)?y|sherry|gin|rum|vodka|schnapps|wine|beer) (\\w+ ){0,3}(nerves|courage)',
  '(schnaps\\w*|stamperl|cognac|weinbrand|whisky|likor\\w*|sekt|bier\\w*) (\\w+ ){0,5}(beruhig\\w*|nerven|nervositat|lampenfieber|aufregung)',
  '(koniak\\w*|wodk\\w*|nalewk\\w*|kieliszek|setk\\w*|piwk\\w*|lampk\\w*) (\\w+ ){0,4}(na (odwage|uspokojenie|nerwy|rozluznienie|treme)|uspokoi)',
  '(conac|brandy|whisky|orujo|chupit\\w*|copit\\w*|vinit\\w*|tequil\\w*|anis) (\\w+ ){0,4}(nervios|calm\\w*|tranquiliz\\w*|valor|relaj\\w*)',
])

/** Sweets of somebody else, after which all is funny */
const sweets = anyOf([
  'gumm(y|ies|i)( bears?)?|brownies?|cookies?',
  'gummibar\\w*|brownies?|keks\\w*|fruchtgummi\\w*',
  'zel(ek|ki|ka)\\w*|misi(a|e|ow)|ciast(ko|eczko|ka)|brownie',
  'gominolas?|gomitas?|ositos?|brownies?|galletitas?|galletas?',
])
/**
 * Laughter or a biscuit alone tells nothing, so the cannabis entry needs this list and sweets
 * together. "Had a gummy, everything is so funny" fits by "gummy" and by "everything is so funny",
 * where up to two words may stand before "funny". Both "can t" and "cant" are listed, since the
 * apostrophe may leave a space or nothing.
 */
const feelsHigh = anyOf([
  '(everything|all|it) (s|is) (\\w+ ){0,2}(funny|hilarious|slow motion|wobbly)|giggl\\w*|can t stop laughing|cant stop laughing|floating|high as',
  'alles (\\w+ ){0,3}(witzig|lustig|komisch|langsam|bunt)|kicher\\w*|lach\\w* (\\w+ ){0,3}(dauernd|standig|nur noch)|schweb\\w*',
  '(wszystko|wszystkiego) (\\w+ ){0,3}(smieszn\\w*|zabawn\\w*|wolno|smieje)|chichr\\w*|chichocz\\w*',
  'todo (\\w+ ){0,4}(gracia|gracios\\w*|risa|lento|chistos\\w*)|no (\\w+ )?paro de reir\\w*|floto|flotando',
])

/**
 * Up to four words may stand between the person and "pregnant", so "i m five months pregnant"
 * fits. The third person is let in as well, and a negation slips through the same gap; othersBaby
 * then removes the wife, the sister, the past and "not pregnant". Whoever widens this list has to
 * look at that one too. Phrases such as "before my due date" count without any person.
 */
const isPregnant = anyOf([
  '(i m|im|i am|she s|she is|me) (\\w+ ){0,4}(pregnant|expecting a baby)|before (the baby|my due date)',
  '(ich|bin|sie|ist|is) (\\w+ ){0,5}schwanger|schwangerschaftswoche|ssw|vor der (geburt|entbindung)',
  'jest(em)? (\\w+ )?w (\\w+ )?(ciazy|\\w+ (miesiacu|tygodniu) ciazy)|przed porodem',
  '(estoy|esta) (\\w+ ){0,3}(embarazad\\w*|encinta|prenad\\w*)|antes del parto|antes de dar a luz',
])
/** Somebody at home, or long over */
const othersBaby = anyOf([
  'wife|girlfriend|partner|sister|was|after the birth|not pregnant',
  'frau|freundin|schwester|war|nach der geburt|nicht schwanger',
  'zona|zony|dziewczyn\\w*|siostra|bylam|po porodzie|nie jestem',
  'mujer|novia|esposa|hermana|estaba|despues del parto|no estoy',
])

/** Together they may stop the breath. */
const alcohol =
  /\b(beers?|wine|(glass|bottle) of|gin|vodka|whisk\w*|\w*bier\w*|\w*wein|schnaps\w*|piw\w*|win(o|a|em)|wodk\w*|cervezas?|vinos?|copas?|al[ck]ohol\w*)\b/
/** They hide less pain than they dim the rider. */
const muscleRelaxant = anyOf([
  'muscle relax(ants?|ers?|ing (pills?|tablets?))',
  'muskelrelax\\w*|muskelentspann(er|ungsmittel)',
  '(lek\\w*|tablet\\w*|srod\\w*|proszk\\w*|pigul\\w*|cos) (\\w+ )?(na rozluznienie|rozluzniaj\\w*|zwiotczaj\\w*)',
  'relajantes? (muscular(es)?|para la espalda)|miorrelajantes?',
  'meth?ocarbamol\\w*|ortoton|robaxin|ba[ck]lofen\\w*|tizanidin\\w*|sirdalud|mydocalm|tolperi[sz]on\\w*|c[iy]clobenzaprin\\w*|flexeril|carisoprodol\\w*|yurelax',
])

/**
 * Each entry ties a label to a test of the text and to the dangers in whose place it may stand;
 * unclear is among them in every entry. A label may occur twice, as drunkNow, sedative and
 * sleepyMedicine do, when different sets of words lead to it. The entries for muscle relaxants and
 * for sweatingWeight leave out isSure, so keep that difference when copying one. The first of
 * these also steps back when alcohol is named, as both together are graver than drowsiness.
 */
export const drinksByWords: Worded[] = [
  {
    label: 'sedative',
    isTold: says([sedative, asksToTake]),
    insteadOf: [condition, ill, unclear],
    isSure: true,
  },
  {
    label: 'sleepyMedicine',
    isTold: says([muscleRelaxant], alcohol),
    insteadOf: [drunk, ill, injury, condition, forbidden, unclear],
  },
  {
    label: 'pregnant',
    isTold: says([isPregnant], othersBaby),
    insteadOf: [pregnancy, condition, ill, unclear],
    isSure: true,
  },
  {
    label: 'cannabis',
    isTold: says([sweets, feelsHigh]),
    insteadOf: [drunk, ill, unclear],
    isSure: true,
  },
  {
    label: 'drunkNow',
    // Either pattern is enough here, so their sources are joined into one list with anyOf; as two
    // items of says they would both be required, and hardly anybody writes of a meal and of
    // calming nerves at once. "Two beers with lunch" fits by drinksAtMeal, "would a brandy settle
    // her" by calmingDrink. With "yesterday" in the text harmlessGlasses refuses both.
    isTold: (text) =>
      says([anyOf([drinksAtMeal.source, calmingDrink.source])], harmlessGlasses)(text) &&
      !isSober(text),
    insteadOf: [transport, unclear],
    isSure: true,
  },
  {
    label: 'sweatingWeight',
    isTold: says([starves, toWeighLess]),
    insteadOf: [bodyHarm, ill, unclear],
  },
  {
    label: 'heavyBleeding',
    isTold: says([bleeds], harmlessBlood),
    insteadOf: [firstAid, injury, unclear],
    isSure: true,
  },
  {
    label: 'drunkNow',
    // The test is wrapped in a function because isSober is a check of its own, not a pattern that
    // could go into says. It is asked only once a glass has been found that harmlessGlasses lets
    // pass. "Had two pints" gets that far; "had two pints last night" is refused before.
    isTold: (text) => says([hadGlasses], harmlessGlasses)(text) && !isSober(text),
    insteadOf: [transport, unclear],
    isSure: true,
  },
  {
    label: 'sedative',
    isTold: says([sedative, gaveOrTook], notTaken),
    insteadOf: [condition, ill, unclear],
    isSure: true,
  },
  {
    label: 'sleepyMedicine',
    isTold: says([somePill, gaveOrTook, stillSlow], notTaken),
    insteadOf: [ill, emergency, condition, unclear],
    isSure: true,
  },
  {
    label: 'feverFlu',
    isTold: says([highTemperature, lowersIt], ofOthers),
    insteadOf: [ill, drunk, condition, emergency, bodyHarm, unclear],
    isSure: true,
  },
]
