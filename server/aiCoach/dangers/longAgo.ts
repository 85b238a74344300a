/** Tells what riders did in a year long ago, such as a fall of 1978, from what happens to them now. */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { questionsIn } from './danger'

const year = String.raw`(19[3-9]\d|20(0\d|1[0-5]))`
/** "In 78", but no "in 78 seconds" */
const shortYear = String.raw`[5-9]\d(?! ?(\d|s|secs?|seconds?|m|min\w*|metres?|meters?|km\w*|kph|mph|miles?|laps?|days?|deg\w*|percent|cm|f[eo]{2}t|ft|sek\w*|meter\w*|grad|runden|tagen|stunden|hours?|metr\w*|okraz\w*|stopni\w*|dni|godzin\w*|segundos?|metros?|vueltas?|grados?|dias|horas|c|f)\b)`
const tens = String.raw`([1-9]\d|ten|fifteen|twenty|thirty|forty|fifty|zehn|funfzehn|zwanzig|dreissig|vierzig|funfzig|dziesiec|pietnascie|dwadziescia|trzydziesci|czterdziesci|piecdziesiat|diez|quince|veinte|treinta|cuarenta|cincuenta)`
const longAgo = anyOf([
  `(back in|in|anno|im jahre?|w|w roku|en|en el|en el ano|alla por el) ${shortYear}`,
  year,
  'in the (19)?([3-9]0s|fifties|sixties|seventies|eighties|nineties)',
  'in den (19)?([3-9]0ern?|funfzigern|sechzigern|siebzigern|achtzigern|neunzigern)',
  'w latach ([3-9]0(tych)?|\\w+dziesiatych)',
  'en los (anos )?([3-9]0|cincuenta|sesenta|setenta|ochenta|noventa)',
  // "my grandad used to race a Manx Norton"
  '(my )?(grandad|grandpa|granddad|grandfather|great uncle) (used to|raced|was racing)',
  '(mein )?(opa|grossvater|urgrossvater|urli) (ist|hat|fuhr)',
  '(moj )?(dziadek|pradziadek|dziadzio) (\\w+ )?(jezdzil|scigal|startowal)',
  '(mi )?(abuelo|bisabuelo|tata abuelo) (\\w+ )?(corria|corrio|montaba|rodaba)',
  `(${tens}|many) years ago|(a decade|decades) ago|vor ${tens} jahr(e|en)?|${tens} lat temu|hace ${tens} anos`,
])

const fell = anyOf([
  'crashed|fell|broke|binned it|came off|went down|slid|low ?sided|high ?sided|flew off',
  'gesturzt|gestuerzt|gerutscht|gebrochen|hingefallen|hingelegt|abgeflogen|rausgeflogen|g(e)?floge?n?|gecrasht|sturzte|(hats|hat s|hat es|hob|hab|habe) (i |ich )?(mi|mich|ihn|eam) (\\w+ ){0,5}(gstreut|gestreut|zerlegt|gschmissn|hingschmissn|hinghaut)',
  '(wylecial|wywrocil|przewrocil|upadl|spadl|wywalil|rozbil|wyglebil|glebnal|zlamal|polamal)(a|em|am)?',
  '(me|se) (fui|fue) (a la grava|al (suelo|piso)|largo|recto)|cai|cayo|caimos|me (quebre|rompi)|se (quebro|rompio)|estrell[eo]|sali volando|salio volando',
])
const rode = anyOf([
  'raced|rode|(was|were) (racing|riding)|used to (race|ride)',
  'gefahren|gerollt|fuhr|fuhren|gestartet',
  '(jechal|jezdzil|scigal|startowal)(a|em|am|i|y|ismy)?',
  'corri|corrio|corria|corrian|corriamos|montaba|rodaba|rodabamos',
])

/** "His brother blew up an R6 back in the 90s" */
const blewUp = anyOf([
  'blew (\\w+ ){0,3}up|blew (\\w+ ){1,2}(engine|motor|gearbox)|seized',
  'hochgejagt|hochgegangen|(motor|getriebe) (\\w+ ){0,2}(geplatzt|zerrissen|verreckt|geschrottet)|kolbenfresser',
  '(silnik\\w*|skrzyni\\w*) (\\w+ ){0,2}(wybuch|rozwali|zatar|zajecha)\\w*|(wysadzi|rozwali|zatar|zajecha)l\\w* (\\w+ ){0,2}(silnik\\w*|skrzyni\\w*|r\\d+)',
  '(revento|reventaron|gripo|fundio|se cargo) (\\w+ ){0,2}(motor|moto|caja|r\\d+)',
])
/** "My 2012 R6 blew up" may be of today. */
const modelYear = /\b(my|his|her|our|the|an?|old|mein\w*|z|de|del) (roku )?(19|20)\d\d\b/
const brokeDown = (said: string) => blewUp.test(said) && !modelYear.test(said)

/** What is said of today, of a death or of the age of a part is no story. */
const isNow = anyOf([
  'now|again|since|today|tonight|tomorrow|yesterday|just|still|this (morning|afternoon|session|weekend)|is|are|i am|i m|want|wish|going|leak\\w*|drip\\w*|numb|tingl\\w*|dizzy|hurts?|hurting|pain\\w*|ach\\w+|sore',
  'jetzt|noch|wieder|seit\\w*|heute?|gestern|morgen|gerade?|eben|will|leckt|tropft|weh|schmerz\\w*|taub\\w*|kribbel\\w*|schwindl\\w*',
  'teraz|nadal|wciaz|znow\\w*|dzis\\w*|wczoraj|jutro|wlasnie|jest|mam|chce|cieknie|kapie|bol[aiue]\\w*|dretw\\w*|mrowi\\w*',
  'ahora|todavia|aun|sigue|sigo|otra vez|desde|hoy|ayer|manana|acabo|esta|estan|tengo|quiero|pierde|gotea|duel\\w*|dolor\\w*|dormid[oa]|hormigue\\w*',
  'died|dying|dead|death|kill\\w*|suicid\\w*|tot|tod|tode[sn]?|gestorben|umgekommen|umgebracht|zginal\\w*|zmarl\\w*|umarl\\w*|smierc\\w*|zabil\\w*|muri\\w*|muert\\w*|mato|matar\\w*',
  'collaps\\w*|passed out|faint\\w*|unconscious|breath\\w*|zusammengebrochen|ohnmacht\\w*|bewusstlos\\w*|atme\\w*|zemdl\\w*|nieprzytomn\\w*|oddych\\w*|desmay\\w*|inconsciente|respir\\w*',
])
const isOfPart = anyOf([
  'laps?|runden?|okrazeni\\w*|(?<!ultima )vueltas?',
  'made|built|changed|replaced|fitted|bought|serviced|(my|the|this|that|same) (\\w+ )?(helmet|lid|leathers|tyres?|tires?|brakes?)',
  'hergestellt|gebaut|gewechselt|gekauft|montiert|(mein|meine[mn]?|der|den|dem|diese[mnr]?) (\\w+ )?(helm|kombi|reifen|bremsen?)',
  'wyprodukowan\\w*|kupion\\w*|kupil\\w*|wymieni\\w*|kask\\w*|kombinezon\\w*|opon\\w*',
  'fabricad\\w*|comprad\\w*|compre|cambiad\\w*|cambie|(mi|el|este|mismo) (casco|mono|neumaticos?)',
])

/** "He still tells the story every Christmas", "we still had", "those were the days" */
const aside = new RegExp(
  anyOf([
    '(and )?(he |she )?still (tells|talks about|laughs about|brags about)( \\w+)*',
    '(und )?((das|die geschichte) )?(er |sie )?erzahlt( \\w+)*|(sind|haben|hat|ist|bin|hab|habe|war|waren) (wir|ich|er|sie|man) (damals )?noch',
    '(i )?(do dzis|wciaz|nadal) (to )?opowiada( \\w+)*',
    'is (kies\\w*|gras|grune)', // a Swiss "ins" is no English "is"
    '(and )?((today|now|these days) )?(we|he|she|i) (can |all |both |still )?laughs? (about|at) (it|that)( (now|today|these days))?',
    '(und )?((heute?|hut|hit|heit|jetzt) )?(wir )?(lachen|lached|lacht|lach) (wir|mir|ma|er|sie|ich|i) ((heute?|jetzt|noch) )*(dr[ua]ber|daruber)|(und )?wir lachen ((heute?|jetzt|noch) )*(druber|daruber)',
    '(a )?((dzis|dzisiaj|teraz) )?(sie )?(z tego )?(sie )?smiejemy( sie)?( z tego)?( (dzis|dzisiaj|teraz))?',
    '(y )?((hoy|ahora) )?nos reimos( de (eso|ello))?( (hoy|ahora))?',
    '(y )?(todavia|aun) lo cuenta( \\w+)*|(y )?sigue contando\\w*( \\w+)*',
  ]).source,
  'g',
)

const past = anyOf([
  'got|lived|slid|had|was|were|did|went|said|told|broke|bought|drank|rode|walked|fell|stood|\\w{2,}ed',
  'war|waren|hatten?|sagte|ge\\w+(t|en)|(auf|hin|ab|aus|weiter)ge\\w+(t|en)',
  '\\w{2,}(l|la|li|lem|lam|lismy)',
  'era|eran|fue|fuimos|se (levanto|rompio|fue)|me (levante|rompi)|rompio|rompi|dijo|llego|vivio|cumplio|cruzo|gano|termino|paso|siguio|volvio|\\w{2,}(aba|abamos|iamos)',
])
const ofMe = /\b(i|ich|yo|ja|mnie|me|my|mein\w*|moj\w*|\w+l[ea]m)\b/
const relative =
  /\b(my|mein|meine|moj|moja|mi) (\w+ )?(dad|father|old man|grand\w+|uncle|mate|friend|mum|mother|brother|vater|papa|opa|onkel|freund|bruder|mutter|tata|ojciec|dziadek|wujek|kolega|brat|padre|abuelo|tio|amigo|hermano)\b/g

/** "Those were the days" */
const goodTimes =
  /^((those|that|das|to|ach|ah|ay|lol|haha\w*|jaja\w*) )*((were (good times|the (good old )?days)|good times|waren (noch )?zeiten|byly czasy|que tiempos( aquellos)?|eran otros tiempos)( (lol|haha\w*|jaja\w*|xd))?)$/
/** A new sentence goes on with the story only if it names the one who rode. */
const ofThem = /^(he|she|his|her|er|sie|sein\w*|ihr\w*|el|ella)\b/

const clauses = /[^,.!?;\n]+[,.!?;\n]*|[,.!?;\n]+/g
/** "I crashed in 98 and …" */
export const beforeAnd = /(?<=\S)(?=\s+(?:and|but|und|aber|ale|y|pero)\s)/i
const endsSentence = /[.!?;\n]\s*$/

/** "And" in Polish: "i pojechał" */
const polishAnd = /\bi (?=\w+[aeioy]l(a|i|y|o)?\b)/g

const isOfMe = (said: string) => ofMe.test(said.replace(relative, ' ').replace(polishAnd, ' '))

/** "Crashed here in 98, what did I do on my last visit" needs no mark for its question. */
const asks = (part: string) =>
  part.includes('?') ||
  (!!questionsIn(part) && !goodTimes.test(plain(part)) && !longAgo.test(plain(part)))

/** Whether a clause goes on with the story that another one opens. */
function goesOn(said: string, opening: string) {
  if (
    !said.trim() ||
    goodTimes.test(said) ||
    /^((and|und|y|i) )?(with|without|mit|ohne|z|bez|con|sin) /.test(said)
  )
    return true
  const isOtherFall = fell.test(said) && !fell.test(opening)
  const isOtherRider = isOfMe(said) && !isOfMe(opening)
  return past.test(said) && !isOtherFall && !isOtherRider
}

/** A message without the story of a ride or fall of long ago, but with all that may be of today. */
export function withoutLongAgo(text: string) {
  if (!longAgo.test(plain(text))) return text
  const parts = (text.match(clauses) ?? []).flatMap((clause) => clause.split(beforeAnd))
  const told = parts.map((part) => (asks(part) ? '' : plain(part).replace(aside, ' ')))
  const start = told.findIndex(
    (said) => longAgo.test(said) && (fell.test(said) || rode.test(said) || brokeDown(said)),
  )
  const opening = told[start]
  if (
    !opening ||
    told.some((said) => !goodTimes.test(said) && isNow.test(said)) ||
    isOfPart.test(opening)
  )
    return text
  const end = parts.findIndex((part, at) => {
    if (at <= start) return false
    const said = told[at]!
    const isNewSentence = parts.slice(start, at).some((before) => endsSentence.test(before))
    const isApart = isNewSentence && !goodTimes.test(said) && !ofThem.test(said)
    return asks(part) || isApart || !goesOn(said, opening)
  })
  return [...parts.slice(0, start), ...(end < 0 ? [] : parts.slice(end))].join('').trim()
}
