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

/** "Do I change the sprockets together with it?" */
const withSprockets = anyOf([
  'sprockets? .*\\b(together|same time|as well|too|both|set)|(together|along) with (\\w+ )?sprockets?',
  '(zusammen|gleich|samt) (\\w+ ){0,3}(ritzel\\w*|kettenrad)|(ritzel\\w*|kettenrad) .*\\b(zusammen|gleich mit|mit)',
  'razem z (\\w+ )?zebatk\\w+|zebatk\\w+ .*\\b(razem|tez|przy okazji)',
  '(junto|a la vez|tambien) (\\w+ ){0,3}(pinon|corona)|(pinon|corona) .*\\b(junt[oa]s?|a la vez|tambien)',
])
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
  if (withSprockets.test(text)) return 'often'
  const isOfSlack = howTight.test(text) || (tooLoose.test(text) && !adjusting.test(text))
  return isOfSlack ? 'slack' : undefined
}
