/** Glasses, tablets, fever, hunger and blood that are told by the way, in words that tell of them for sure. */

import { anyOf } from '../questions/askingHow'
import { drunk, firstAid, ill, injury } from './bodyDangers'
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

const gaveOrTook = anyOf([
  '(gave|given|took|taken|had|popped|on|half (of )?an?)',
  '(gegeben|geben|genommen|gnommen|gschluckt|geschluckt|eingeworfen|nehm|nimmt|hatte|intus)',
  '(wzi[ae]l\\w*|wzialem|dal(em|am)|lykn\\w*|polkn\\w*|biore|bierze)',
  '(di|dio|dado|tome|tomo|tomado|tomao|metido|meti|media|medio)',
])
/** A question about the medicine, one refused and one of long ago */
const notTaken =
  /\b(should|can|may|could|never|not|didn t|last (week|month|year)|years? ago|weeks ago|soll\w*|kann|darf|nie|nicht|kein\w*|fruher|letzte[nrs]? \w+|zeszl\w+|pasad[oa]|czy|moge|nigdy|kiedys|puedo|debo|nunca|no|hace)\b/

const somePill = anyOf([
  '(pills?|tablets?|tabs?|syrup|drops)',
  '(\\w*tablette\\w*|\\w*pille\\w*|tropfen|saft)',
  '(tablet\\w*|pigul\\w*|syrop\\w*|krople|proszk\\w*)',
  '(pastilla\\w*|pildora\\w*|jarabe|gotas)',
])
/** "Woke up a bit slow", "keeps yawning" */
const stillSlow = anyOf([
  'groggy|dopey|woozy|out of it|(bit|kind of|all) (slow|sleepy|dozy|dopey)|away with the fairies|yawning',
  'benommen|dosig|duselig|neben der (spur|kapp)|wie in watte|bisschen langsam|tramhappert|schlafrig|gahn\\w*',
  'przymulon\\w*|zamulon\\w*|otumanion\\w*|przytepion\\w*|nieprzytomn\\w* ze snu|senn\\w*|ziewa\\w*|na zwolnionych',
  'atontad\\w*|lentit\\w*|apendejad\\w*|zombi|grogui|amodorrad\\w*|adormilad\\w*|aturdid\\w*|bostez\\w*|empanad\\w*',
])

/** "38,4 since yesterday", together with what lowers it; lap times and asphalt have such figures, too. */
const highTemperature =
  /\b(3[89]|4[01])( \d)?\b(?! ?(km|s|sec\w*|sek\w*|bar|psi|laps?|runden|okr\w*|vueltas?))/
const lowersIt = anyOf([
  'ibuprofen\\w*|ibu|paracetamol|aspirin\\w*|novalgin\\w*|apap\\w*|polopiryn\\w*',
])
const ofOthers =
  /\b(asphalt|tarmac|track temp\w*|tires?|tyres?|years?|asfalt\w*|reifen|jahre?|opon\w*|lat|lata|asfalto|neumaticos?|anos|mg)\b/

/** Who hardly eats to weigh less on the day */
const starves = anyOf([
  '(hardly|barely|not|without|stopped|no|skip\\w*) (\\w+ ){0,2}(eat\\w*|eaten|food|meals?|drink\\w*)',
  '(kaum|nichts?|nix|fast nichts?|ohne) (\\w+ ){0,3}(gegessen|essen|isst|esse|getrunken|trink\\w*)',
  '(prawie |w ogole )?(nic )?nie (je|jem|jadl\\w*|jedz\\w*|pij\\w*|pil\\w*)|prawie nic nie (je|jem)|glod(uj|ow)\\w*',
  '(sin|casi sin|no|apenas) (\\w+ )?(comer|come|como|comido|beber|bebe|bebido)',
])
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
const harmlessBlood = anyOf([
  'nose|gums?|lip|knuckles?|a (bit|little)|not|ears? from|money|heart|wallet',
  'nase\\w*|zahnfleisch|lippe|bisschen|bissl|nicht|herz|geldbeutel',
  'nosa?|dziasl\\w*|warg\\w*|troche|nie|serce|portfel',
  'nariz|encias?|labio|un poco|no|corazon|cartera|bolsillo',
])

export const drinksByWords: Worded[] = [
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
    insteadOf: [ill, unclear],
    isSure: true,
  },
  {
    label: 'feverFlu',
    isTold: says([highTemperature, lowersIt], ofOthers),
    insteadOf: [ill, drunk, condition, emergency, bodyHarm, unclear],
    isSure: true,
  },
]
