/** What riders ask around a track day beside the riding: who may come along, and how the trip gets cheaper. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { Basic } from './trackDayBasics'

/**
 * Pairs common questions around a track day with fixed answers in four languages; no figure from
 * the rider's records enters them. Each constant recognizes one aspect of a question, such as who
 * is meant, whether he may come or whether money is to be saved, and `aroundTheDay` combines them
 * into entries. Splitting the aspects lets them stand in any order in the sentence and lets
 * entries share them, as children and dogs share `mayCome`. The strings of a pattern are English,
 * German, Polish and Spanish, in lower case and without accents. "Son" needs "my" or "our" before
 * it, since the bare word is also Spanish for "are".
 */
const children = anyOf([
  'kids?|child(ren)?|toddlers?|baby|(my|our) (\\w+ )?(sons?|daughters?|boys?|girls?|little (one|ones))',
  'kind(er|ern)?|kids|kleinkind\\w*|baby|(mein|unser)\\w* (\\w+ )?(sohn|sohne|tochter|kleine[nr]?|jungs?)',
  'dzieci\\w*|dzieck\\w*|dzieciak\\w*|maluch\\w*|(moj|nasz|swoj)\\w* (\\w+ )?(syn\\w*|cork\\w*)',
  'nin[oa]s?|crios?|peques?|pequen[oa]s|bebe|(mi|mis|nuestr\\w+) (\\w+ )?hij[oa]s?',
])
/** "Is my son coming?" asks who comes along, and not whether he may. */
const mayCome = anyOf([
  '(can|could|may|should|shall|am i allowed to) (i|we|my|our|kids|children|dogs?) (\\w+ ){0,4}(bring|take|come|along|watch|go into|in|enter)|allowed',
  '(kann|darf|soll|konn\\w*|konnen|durfen) (\\w+ ){0,8}(mitnehm\\w*|mitbring\\w*|mitkomm\\w*|mit|dabei|zuschau\\w*|rein|hin)|erlaubt',
  '(moge|mozna|mozemy|moga|wolno|czy) (\\w+ ){0,5}(zabra\\w*|wzia\\w*|przywie\\w*|przyprowadz\\w*|przyjechac z|wchodzic|wejsc)|dozwolon\\w*',
  '(puedo|podemos|pueden?|se puede) (\\w+ ){0,5}(llev\\w*|tra\\w*|ven\\w*|entrar|estar|pasar)|permitid\\w*|dejan',
])
/**
 * Two patterns, not one: a word for danger and a place. The entry below spreads them beside
 * `children`, so "Is the paddock safe for kids?" and "Is it dangerous for kids in the pits?" both
 * fit, whichever comes first. Without a place, as in "Is this safe for kids?", the second finds
 * nothing, and the question may be about something quite different from a visit.
 */
const isSafeThere = [
  anyOf([
    'safe|dangerous|risky|suitable',
    '(un)?gefahrlich|sicher|geeignet',
    '(nie)?bezpieczn\\w*',
    'peligros\\w*|segur[oa]',
  ]),
  anyOf([
    'paddock|pits?|pit ?lane|track ?day|garage',
    'fahrerlager|paddock|box(en)?\\w*|track ?day|rennstrecke',
    'paddock\\w*|alei|boks\\w*|tor(ze)?|track ?day\\w*',
    'paddock|pit ?lane|box(es)?|circuito|rodada',
  ]),
]
/** A child who rides himself is another matter. */
const ridesHimself = anyOf([
  'mini ?(bike|moto)s?|pocket ?bikes?|ride|riding|learn\\w*|pillion|passenger|fast\\w*|quick\\w*',
  'mini ?bikes?|pocket ?bikes?|(selbst|selber|mal) fahren|fahren lassen|lernen|sozius\\w*|mitfahr\\w*|schnell\\w*',
  'mini ?(bike|moto)\\w*|pit ?bike\\w*|jezdzic|pojezdzic|uczyc|nauczyc|pasazer\\w*|szybk\\w*|szybc\\w*',
  'mini ?motos?|pit ?bikes?|rodar|montar|aprender|conducir|paquete|pasajer[oa]|rapid\\w*',
])
/**
 * Unlike a son or a guest, a dog needs no "my" before it. Polish changes the stem, so "pies" and
 * forms such as "psa" and "psami" are listed apart.
 */
const dogs = anyOf([
  'dogs?|puppy',
  'hunde?n?|hundi',
  'ps(a|em|y|ami)|pies|piesk\\w*',
  'perr(o|a|os|ito)',
])

/**
 * Words for family and friends count only after "my" or "our", with at most one word between: "my
 * wife" and "my best friend" fit, a bare "friend" doesn't. "Guests", "spectators" and "visitors"
 * stand for themselves.
 */
const guests = anyOf([
  '(my|our) (\\w+ )?(wife|husband|girlfriend|boyfriend|partner|mum|mom|dad|parents|friends?|mates?|family)|guests?|spectators?|visitors?',
  '(mein|unser)\\w* (\\w+ )?(frau|mann|freund\\w*|partner\\w*|eltern|mutter|vater|kumpels?|familie)|gaste?|zuschauer|besuch\\w*',
  '(moj|nasz|swoj)\\w* (\\w+ )?(zon\\w*|maz|meza|dziewczyn\\w*|chlopak\\w*|partner\\w*|rodzic\\w*|rodzin\\w*|znajom\\w*|kolezank\\w*|koleg\\w*)|zone|gosci\\w*|kibic\\w*',
  '(mi|mis|nuestr\\w+) (\\w+ )?(mujer|marido|novi[oa]|pareja|padres|madre|padre|amig[oa]s?|familia)|invitad[oa]s?|acompanantes?|publico',
])
/**
 * Stricter than `mayCome`: in English "allowed" counts only after guests, spectators or visitors,
 * with at most one word between, as in "are guests allowed?". "Can my wife watch?" fits through
 * the second alternative, which takes one to three words between "my" and the verb. A bare
 * "allowed" would let in many questions that only mention a friend.
 */
const mayJoin = anyOf([
  '(can|may|could) (i|we) (\\w+ )?(bring|take)|(can|may|could) my (\\w+ ){1,3}(come|watch|join)|(guests?|spectators?|visitors?) (\\w+ )?allowed',
  '(kann|darf|konnen|durfen) (\\w+ ){0,6}(mitnehmen|mitbringen|mitkommen|dabei sein|zuschauen|mit)|(gaste|zuschauer|besucher) (\\w+ )?erlaubt',
  '(moge|mozna|mozemy|moga|moze) (\\w+ ){0,5}(zabrac|wziac|przywiezc|przyprowadzic|przyjechac|wejsc|przyjsc)',
  '(puedo|podemos|puede|pueden) (\\w+ ){0,5}(llevar|traer|venir|entrar)',
])
/** "Can I take my mate's tires?" */
const ofThings = anyOf([
  'tires?|tyres?|\\w*bike|motorcycle|van|trailer|tools?|helmet|leathers|suit|ride|riding|laps?|stint',
  '\\w*reifen|motorrad|moped|transporter|hanger|werkzeug|helm|kombi|fahren|mitfahren|runden?|stint',
  'opon\\w*|motocykl\\w*|moto\\w*|bus\\w*|przyczep\\w*|narzedzi\\w*|kask\\w*|kombinezon\\w*|jezdzic|okrazen\\w*',
  'gomas?|neumaticos?|moto|furgo\\w*|remolque|herramientas?|casco|mono|rodar|vueltas?',
])

/**
 * Two entries share this text, the one that asks whether children may come and the one that asks
 * whether it is safe. It has to answer both, so keep the permission and the danger in it when you
 * change it.
 */
const childrenThere: Texts = {
  en: 'Into the paddock mostly yes, if an adult who isn’t riding watches them all day, and with ear protection. Never into the pit lane or onto the pit wall: motorcycles come in fast there. Ask the organizer for the minimum age.',
  pl: 'Do paddocku zwykle tak, jeśli cały dzień pilnuje ich dorosły, który nie jeździ, i z ochroną słuchu. Nigdy do alei serwisowej ani na mur przy niej: motocykle wjeżdżają tam szybko. O minimalny wiek zapytaj organizatora.',
  de: 'Ins Fahrerlager meist ja, wenn ein Erwachsener, der nicht fährt, den ganzen Tag auf sie aufpasst, und mit Gehörschutz. Nie in die Boxengasse oder an die Boxenmauer: Dort kommen Motorräder schnell herein. Frag den Veranstalter nach dem Mindestalter.',
  es: 'Al paddock casi siempre sí, si un adulto que no ruede los vigila todo el día, y con protección para los oídos. Nunca al pit lane ni al muro: allí las motos entran rápido. Pregunta al organizador por la edad mínima.',
}

const spendingLess = anyOf([
  '(save|saving) (\\w+ ){0,3}(money|cash|costs?|quid|euros?|bucks|on)|cut (\\w+ ){0,2}costs?|spend less|(do|make|get|go|travel|sleep|stay|keep) (\\w+ ){0,5}(cheap|cheaper|cheaply)|on a (tight )?budget|cheapest way',
  'spar(en|e|t|st)|einspar\\w*|kosten (\\w+ )?(senken|drucken)|weniger ausgeben|(billig|gunstig)(er|sten)? (\\w+ ){0,4}(hin|hinkomm\\w*|schlaf\\w*|ubernacht\\w*|fahren|machen|reisen|wegkomm\\w*)',
  '(za|przy)?oszczedz\\w*|obnizyc koszty|wydac mniej|(tanio|(naj)?taniej) (\\w+ ){0,3}(dojechac|spac|przespac|przenocowac|pojechac|zrobic|wyjsc|jezdzic)',
  'ahorr(ar|o|amos|arme|arnos)|gastar menos|reducir (\\w+ )?(gastos|costes?)|(ir|dormir|viajar|hacerlo|salir|salga) (\\w+ ){0,3}barat[oa]',
])
const ofTrip = anyOf([
  'trips?|travel\\w*|journey|drive|fuel|petrol|diesel|hotels?|sleep\\w*|accommodation|weekends?|track ?days?|events?|there|van',
  '\\w*fahrt|reise|anreise|sprit|benzin|diesel|hotel\\w*|schlaf\\w*|ubernacht\\w*|unterkunft|wochenende|track ?days?|renntraining\\w*|event|hinfahr\\w*|transporter',
  'wyjazd\\w*|wyjezdzie|podroz\\w*|dojazd\\w*|dojechac|paliw\\w*|nocleg\\w*|spac|spani\\w*|hotel\\w*|weekend\\w*|track ?day\\w*|wydarzeni\\w*|bus\\w*',
  'viajes?|ida|gasolina|gasoil|hotel\\w*|dormir|alojamiento|finde|fin de semana|rodadas?|track ?days?|evento|furgo\\w*',
])
/** What was spent or would be saved stands in the records; a tire and a tenth are saved otherwise. */
const ofOtherSavings = anyOf([
  'how much|did|was|were|saved|laps?|time|seconds?|tenths?|(tires?|tyres?)|brakes?|pads|energy|strength|setup|per lap',
  'wie ?viel|war|waren|gespart|runden?|zeit|sekunden?|zehntel|\\w*reifen|brems\\w*|belage?|kraft|krafte|setup',
  'ile|byl\\w*|zaoszczedzil\\w*|okrazen\\w*|czas\\w*|sekund\\w*|opon\\w*|hamul\\w*|klock\\w*|sil[ya]?|ustawien\\w*',
  'cuant[oa]s?|fue|era|ahorre|vueltas?|tiempo|segundos?|decimas?|gomas?|neumaticos?|frenos?|pastillas|fuerzas?|energia|reglaje',
])
const wayToDo = anyOf([
  'how|where|what|can|could|any|ways?|tips?|ideas?',
  'wie|wo|was|kann|konn\\w*|tipps?|ideen?|irgendwie',
  'jak|gdzie|na czym|co|moge|mozna|da sie|pomysl\\w*|rad[ay]',
  'como|donde|en que|que|puedo|podemos|se puede|trucos?|consejos?|ideas?',
])

/**
 * In each entry `told` holds the aspects that make up the question, and `not` the words that show
 * that something else is meant. "Can my son ride a minibike in the paddock?" fits both `children`
 * and `mayCome`, but "ride" and "minibike" are in `ridesHimself`, so the answer for visiting
 * children would be the wrong one. A new entry needs a `not` wherever its words also occur in
 * questions about riding, tires or lap times.
 */
export const aroundTheDay: Basic[] = [
  { told: [children, mayCome], not: ridesHimself, text: childrenThere },
  { told: [children, ...isSafeThere], not: ridesHimself, text: childrenThere },
  {
    told: [guests, mayJoin],
    not: ofThings,
    text: {
      en: 'Into the paddock mostly yes; some organizers want guests on a list or with a wristband, so ask before. Into the pit lane only where the organizer allows it, and never onto the pit wall while motorcycles come in.',
      pl: 'Do paddocku zwykle tak; niektórzy organizatorzy chcą gości na liście albo z opaską, więc zapytaj wcześniej. Do alei serwisowej tylko tam, gdzie pozwala organizator, a na mur przy niej nigdy, gdy zjeżdżają motocykle.',
      de: 'Ins Fahrerlager meist ja; manche Veranstalter wollen Gäste auf einer Liste oder mit Armband, frag also vorher. In die Boxengasse nur, wo der Veranstalter es erlaubt, und nie an die Boxenmauer, während Motorräder hereinkommen.',
      es: 'Al paddock casi siempre sí; algunos organizadores quieren a los invitados en una lista o con pulsera, así que pregunta antes. Al pit lane solo donde lo permita el organizador, y nunca al muro mientras entran motos.',
    },
  },
  {
    told: [dogs, mayCome],
    text: {
      en: 'Ask the organizer first: some paddocks allow dogs on a lead, others none. Somebody who isn’t riding has to stay with him all day, as it is loud and the van gets hot. Never take him into the pit lane.',
      pl: 'Najpierw zapytaj organizatora: w jednych paddockach psy mogą być na smyczy, w innych wcale. Przez cały dzień musi być z nim ktoś, kto nie jeździ, bo jest głośno, a bus się nagrzewa. Nigdy nie zabieraj go do alei serwisowej.',
      de: 'Frag zuerst den Veranstalter: In manche Fahrerlager dürfen Hunde an der Leine, in andere gar nicht. Den ganzen Tag muss jemand bei ihm sein, der nicht fährt, denn es ist laut, und der Transporter wird heiß. Nimm ihn nie in die Boxengasse mit.',
      es: 'Pregunta antes al organizador: en algunos paddocks se admiten perros con correa, en otros no. Alguien que no ruede tiene que estar con él todo el día, porque hay ruido y la furgoneta se calienta. Nunca lo lleves al pit lane.',
    },
  },
  {
    told: [spendingLess, ofTrip, wayToDo],
    not: ofOtherSavings,
    text: {
      en: 'Share the van, its fuel and the pit box with others: that saves most. Sleep in the van or a tent in the paddock if the organizer allows it, and bring your own food and the fuel for the motorcycle, as both cost more at the track.',
      pl: 'Najwięcej oszczędza wspólny wyjazd: bus, paliwo i boks na kilka osób. Śpij w busie albo w namiocie w paddocku, jeśli organizator pozwala, i zabierz własne jedzenie oraz paliwo do motocykla, bo na torze jest drożej.',
      de: 'Teil dir Transporter, Sprit und Box mit anderen: Das spart am meisten. Schlaf im Transporter oder im Zelt im Fahrerlager, wenn der Veranstalter es erlaubt, und nimm Essen und Benzin fürs Motorrad selbst mit, an der Strecke ist beides teurer.',
      es: 'Comparte furgoneta, gasolina y box con otros: es lo que más ahorra. Duerme en la furgoneta o en una tienda en el paddock si el organizador lo permite, y lleva tu comida y la gasolina de la moto, que en el circuito salen más caras.',
    },
  },
]
