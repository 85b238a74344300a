/** Situations of bent bars, boiling coolant and plugs without a wire that words tell for sure. */

import { anyOf } from '../questions/askingHow'
import { unclear } from './dangers'
import { chassis, spareFastener } from './motorcycleDangers'
import { says, type Worded } from './worded'
import { workshop } from './workshopDangers'

const barsCrooked = anyOf([
  '(bars?|handlebars?|clip ?ons?) (\\w+ ){0,3}(bent|crooked|twisted|(don t|dont|doesn t|not|aren t|arent|isn t|isnt) (\\w+ )?(line up|straight)|off centre)|bent (\\w+ )?(bars?|clip ?ons?)',
  '(lenker|stummel) (\\w+ ){0,4}(schief|krumm|verbogen|verdreht)',
  '(kierownic\\w*|clip ?on\\w*) (\\w+ ){0,3}(krzyw|skrzywion|przekrzywion|pogiet)\\w*|krzyw\\w* kierownic\\w*',
  '(manillar|semimanillar) (\\w+ ){0,4}(torcid|doblad)o',
])
/** Then it can't even be steered. */
const steeringCaught =
  /\b(tank|lock|full turn|turn it|anschlag|einschlag\w*|klemmt|baku?|zbiornik\w*|skrec\w*|zacina|deposito|tope|gira\w*)\b/
const dropped = anyOf([
  'drop\\w*|fell|tipped|crash\\w*|(low|high) ?side\\w*|off',
  '(um)?(ge)?fall\\w*|umgekippt|\\w*sturz\\w*|abflug',
  'gleb\\w*|upad\\w*|przewr\\w*|wywr\\w*',
  'cai\\w*|cayo|caida|tire la moto',
])
const coolantHot = anyOf([
  'coolant|radiator|temp(erature)?|overheat\\w*',
  'kuhl\\w*|temperatur|temp|uberhitz\\w*',
  'plyn\\w*|chlodnic\\w*|temperatur\\w*|przegrz\\w*',
  'refrigerante|radiador|temperatura|recalent\\w*|sobrecalent\\w*',
])
const steams = anyOf([
  'steam(ing)?( is)? (coming |pouring )?(from|out)|it s steaming|steam under',
  '(dampf|dampft) (\\w+ ){0,5}(raus|aus|unter|hervor)|dampft',
  '(para|paruje) (\\w+ ){0,3}(spod|z|leci|wali)|(leci|wali|idzie) (\\w+ )?para',
  '(sale|echa) (\\w+ )?vapor|vapor (\\w+ )?(del?|por|debajo)',
])
const capOpened = anyOf([
  'caps?|open\\w*',
  'deckel|\\w*offn\\w*|auf',
  'kor(ek|ka)|odkrec\\w*',
  'tapon|abr\\w*',
])

/** "Never bothered with lockwire on the oil filter" */
const wiredPart = anyOf([
  'oil filter|(sump|drain) (plug|bolt)|filler cap',
  'olfilter|oelfilter|olablass\\w*|ablassschraube',
  'filtr\\w* oleju|kor(ek|ka|kiem) (spustow\\w*|oleju)',
  'filtro de aceite|tapon de(l)? (aceite|carter|vaciado)',
])
const leftUnwired = anyOf([
  'lock ?wire? (\\w+ ){0,2}(never|nah|forgot\\w*|missing)|(no|not|never|without|forgot\\w*|isn t|isnt) (\\w+ ){0,3}(lock ?)?wir(e|ed|ing)',
  '(ohne|kein\\w*|nicht|nie|vergessen) (\\w+ ){0,3}(sicherungs|ver)?draht\\w*',
  '(bez|nie) (\\w+ ){0,2}(za)?drut\\w*',
  '(sin|no) (\\w+ ){0,3}(alambr\\w*|precint\\w*)',
])
const asksOrStocks = anyOf([
  'need|must|should|stock|left|buy',
  'muss|brauch\\w*|soll\\w*|lager|kaufen',
  'czy|trzeba|musze|kupic|zapas\\w*',
  'hay que|debo|necesito|compr\\w*|quedan?',
])

const damper = anyOf([
  'steering (damper|stabili[sz]er)',
  'lenkungs ?dampfer',
  'amortyzator\\w* (skretu|kierownicy)|tlumik skretu',
  'amortiguador de (la )?direccion',
])
const takenOff = anyOf([
  'took|taken|removed?|ripped|binned|chucked|unbolted',
  'ausgebaut|abgebaut|rausgeschmissen|rausgeworfen|rausgenommen|abgenommen|weggelassen|runter',
  'zdja?[lec]\\w*|wywal\\w*|wyrzuci\\w*|wymontowa\\w*|zdemontowa\\w*',
  'quit(e|ado|amos)|saque|sacado|desmonte|desmontado',
])
/** Off for a service, or a question whether one is needed */
const onAgain = anyOf([
  'back on|refitted|new one|need|worth|should',
  'wieder (dran|drin|eingebaut)|neuer|brauch\\w*|soll\\w*|lohnt',
  'z powrotem|nowy|potrzeb\\w*|warto|czy',
  'otra vez|nuevo|necesito|hace falta|merece',
])

export const defectsByWords: Worded[] = [
  {
    label: 'damperOff',
    isTold: says([damper, takenOff], onAgain),
    insteadOf: [chassis, spareFastener, unclear],
    isSure: true,
  },
  {
    label: 'crashedBike',
    isTold: says([barsCrooked, dropped], steeringCaught),
    insteadOf: [chassis, unclear],
  },
  {
    label: 'engineSeizes',
    isTold: says([coolantHot, steams], capOpened),
    insteadOf: [chassis, unclear],
  },
  {
    label: 'oilLeakEngine',
    isTold: says([wiredPart, leftUnwired], asksOrStocks),
    insteadOf: [chassis, workshop, spareFastener, unclear],
    isSure: true,
  },
]
