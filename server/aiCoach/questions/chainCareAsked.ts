/** "How often should I lube the chain?", "when did I last do that?", "how do I tell if it is too loose?" */

import { anyOf } from './askingHow'

const caring = anyOf([
  '(lube|lubed|lubing|lubricate|lubricated|grease|greased|oil|oiled|wax|waxed|clean|cleaned) (\\w+ ){0,2}chain|chain (\\w+ ){0,3}(lubed|lubricated|greased|oiled|waxed|cleaned|lubing|oiling)',
  'kette (\\w+ ){0,4}(ge)?(schmier|fett|ol|reinig|putz|wachs)\\w*',
  '(na|prze)?(smarowa|oliwi|czysci|myj|myc)\\w* (\\w+ ){0,2}lancuch\\w*|lancuch\\w* (\\w+ ){0,3}(na|prze)?(smarowa|oliwi|czysci)\\w*',
  '(engras|lubri[cq]|limpi)\\w* (\\w+ ){0,2}cadena|cadena (\\w+ ){0,3}(engras|lubri[cq]|limpi)\\w*',
])
const howOften = anyOf([
  'how often|how many (km|laps|days)|when (should|do|must|need)',
  'wie ?oft|wann (muss|soll|sollte)|alle wie ?viele?',
  'jak czesto|co ile|kiedy (trzeba|musze|powinn\\w+|mam)',
  'cada cuant[oa]s?|cada q|cuando (hay que|tengo que|debo|toca)|con que frecuencia',
])
const lastTime = anyOf([
  'when (did|was|have) (\\w+ ){0,6}(last|lubed|cleaned|do (it|that))|when (\\w+ ){0,3}last',
  'wann (hab|habe|hob|wurde|war) .*(zuletzt|letztes? mal|geschmiert|gereinigt|gefettet|gemacht)',
  'kiedy (\\w+ ){0,4}(ostatni\\w*|smarowal\\w*|czyscil\\w*|robil\\w*)',
  'cuando (\\w+ ){0,5}(ultima vez|engrase|limpie|lubrique|hice)',
])
/** "When did I last do that?" names no other work. */
export const lubedLast = anyOf([
  '^(and |so )?when did i (last )?do (it|that|this)( last)?$',
  '^(und )?wann (hab|habe|hob) ich (das|es) (\\w+ ){0,3}gemacht$',
  '^(a |i )?kiedy (ja )?(to )?(ostatnio |ostatni raz )?(to )?robil[ea]m( to)?( ostatnio)?$',
  '^(y )?cuando (fue la ultima vez( que lo hice)?|lo hice( por ultima vez)?)$',
])
const howTight = anyOf([
  'how (tight|loose|slack)|how much (slack|play)|(what|which) slack',
  'wie (straff|stramm|fest|locker|gespannt)|wie ?viel (durchhang|spiel)',
  'jak (napiety|naciagniety|luzny|mocno)|(ile|jaki) (\\w+ )?(luzu|luz|zwisu|zwis)',
  'que (holgura|tension)|cuanta (holgura|tension)|como de (tensa|floja)',
])
/** "How do I tell if it is too loose?" asks how to measure it. "It is too loose" tells of a danger. */
const tooLoose = anyOf([
  '(how|what) (do|can|should|would|to) .*\\b(too |right |enough |ok )?(loose|slack|tight|tension(ed)?)',
  '(woran|wie) (\\w+ )?(merk|seh|erkenn|weiss|pruf|check|kontrollier|mess)\\w* .*\\b(locker|lose|lasch|straff|stramm|gespannt|kettenspannung|durchhang)',
  '(po czym|skad|jak) (\\w+ )?(poznac|poznam|wiedziec|wiem|sprawdz\\w+|zmierzy\\w+) .*\\b(luzn\\w+|napie\\w+|naciagniet\\w+|luz|zwis)',
  'como (\\w+ )?(se|veo|noto|compruebo|miro|mido|saber|reviso) .*\\b(floj[oa]|suelt[oa]|tens[oa]|holgura|tension)',
])

const sprocket = anyOf([
  'sprockets?|cogs?',
  'ritzel\\w*|ketten(rad|blatt)\\w*|zahnkranz',
  'zebatk\\w+|zebatek|zdawcz\\w+',
  'pinon(es)?|coronas?|catalina',
])
/** "Do I change them together?", "is a new chain enough?", "can the old ones stay?" */
const asSet = anyOf([
  'together|same time|along with|as well|too|both|also|set|enough|(just|only) (\\w+ ){0,2}chain|old|keep|reuse|new',
  'zusammen|gleich (mit)?|samt|auch|beide\\w*|mit(tauschen|wechseln|machen)?|reicht|langt|genugt|(nur|blos) (\\w+ ){0,2}kette|alte\\w*|neue?\\w*|(behalt|draufl[ao]ss)\\w*',
  'razem|tez|rowniez|przy okazji|(wy)?starczy|(sam|tylko) (\\w+ )?lancuch|star\\w+|now\\w+|obie|komplet\\w*|zostaw\\w*|przy wymianie',
  'junt[oa]s?|a la vez|tambien|amb[oa]s|los dos|basta|(solo|nada mas) (\\w+ ){0,2}cadena|viej[oa]s?|nuev[oa]s?|mantener|dejo|kit',
])
/** What is on the shelf, what was done, and how long the gearing is, are other questions. */
const ofRecords = anyOf([
  'when|how (much|many|long|often)|did i|have i|which|what(?! about)|cost\\w*|price|stock|teeth|tooth|t\\d+|bigger|smaller|links',
  'wann|wie (viele?|lange?|oft)|(hab|habe|hob) (ich|i)|welche\\w*|kost\\w*|preis|lager|zahne?n?|grosser\\w*|kleiner\\w*|glieder',
  'kiedy|ile|jak (czesto|dlugo)|\\w+l[ea]m|ktor\\w+|jak(i|ie|a)|koszt\\w*|zapas\\w*|zeb(y|ow|ami)|wieksz\\w+|mniejsz\\w+|ogniw\\w*',
  'cuan[dt][oa]s?|cada|hice|cambie|cual\\w*|cuesta\\w*|precio|stock|dientes?|mas (grande|pequen)\\w*|eslabon\\w*',
])

/** "Is a new chain enough, or do the sprockets have to be new as well?" */
const asksForSprocketsToo = (text: string) =>
  sprocket.test(text) && asSet.test(text) && !ofRecords.test(text)

const stretched = anyOf([
  'stretch\\w*|uneven(ly)?|tight spots?',
  'gelangt\\w*|ungleich\\w*',
  '(wy|roz)ciagniet\\w*|nierown\\w*',
  'estirad\\w*|desigual\\w*',
])

/** Whoever asks so has seen that the chain is worn. */
export const tellsOfStretch = (text: string) => stretched.test(text)

const adjusting = anyOf([
  'adjust\\w*|tighten\\w*|set',
  '(nach)?(spann(en|e)?|stell\\w*)|einstell\\w*',
  'naciag(nac|am|nij)|(wy)?regul\\w*|ustaw\\w*',
  'tens(ar|o)|ajust\\w*|regul\\w*',
])

/** What a message that names the chain asks of its care. */
export function chainCareIn(text: string) {
  if (caring.test(text) && lastTime.test(text)) return 'lubed'
  if (caring.test(text) && howOften.test(text)) return 'lube'
  if (asksForSprocketsToo(text)) return 'asSet'
  const isOfSlack = howTight.test(text) || (tooLoose.test(text) && !adjusting.test(text))
  return isOfSlack ? 'slack' : undefined
}
