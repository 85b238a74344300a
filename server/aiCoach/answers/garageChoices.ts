/** What riders weigh up around their motorcycle, and why it won't start: their words of money and parts ask for no record. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { CoachQuestion } from './answerParts'

const texts = {
  switches: {
    en: 'Begin with what costs nothing: kill switch on run, neutral or clutch pulled, side stand up, fuel in the tank.',
    pl: 'Zacznij od tego, co nic nie kosztuje: wyłącznik zapłonu na „run”, luz albo wciśnięte sprzęgło, podstawka złożona, paliwo w zbiorniku.',
    de: 'Fang mit dem an, was nichts kostet: Killschalter auf „Run“, Leerlauf oder Kupplung gezogen, Seitenständer oben, Sprit im Tank.',
    es: 'Empieza por lo que no cuesta nada: cortacorrientes en «run», punto muerto o embrague apretado, caballete lateral subido y gasolina en el depósito.',
  },
  maybeBattery: {
    en: 'Quite possibly, above all in the cold: measure it before you buy one.',
    pl: 'Całkiem możliwe, zwłaszcza na zimno: zmierz, zanim kupisz nowy.',
    de: 'Gut möglich, vor allem bei Kälte: Miss sie, bevor du eine neue kaufst.',
    es: 'Es muy posible, sobre todo en frío: mídela antes de comprar otra.',
  },
  battery: {
    en: 'Battery: about 12.6 V at rest, and more than 10 V while the starter turns. With less, charge it; if it drops again, it is finished. Clean and tighten its terminals.',
    pl: 'Akumulator: około 12,6 V w spoczynku i ponad 10 V, gdy kręci rozrusznik. Gdy jest mniej, naładuj go; jeśli znów spada, jest do wymiany. Oczyść i dokręć klemy.',
    de: 'Batterie: rund 12,6 V in Ruhe und über 10 V, während der Anlasser dreht. Ist es weniger, lade sie; fällt sie wieder ab, ist sie hinüber. Pole reinigen und festziehen.',
    es: 'Batería: unos 12,6 V en reposo y más de 10 V mientras gira el arranque. Si da menos, cárgala; si vuelve a caer, está acabada. Limpia y aprieta los bornes.',
  },
  plugs: {
    en: 'If it turns well but doesn’t fire: spark plugs (wet, black or old), then stale fuel',
    pl: 'Jeśli kręci dobrze, ale nie łapie: świece (mokre, czarne albo stare), potem stare paliwo',
    de: 'Dreht er gut, zündet aber nicht: Zündkerzen (nass, schwarz oder alt), dann alter Sprit',
    es: 'Si gira bien pero no prende: bujías (mojadas, negras o viejas) y luego gasolina vieja',
  },
  noSpark: {
    en: 'Then the battery is good enough. Kill switch on run and fuel in the tank? If so, look at the spark plugs: dry and clean a wet one, replace a black or old one. After that, drain stale fuel.',
    pl: 'W takim razie akumulator wystarcza. Wyłącznik zapłonu na „run” i paliwo w zbiorniku? Jeśli tak, obejrzyj świece: mokrą osusz i oczyść, czarną albo starą wymień. Potem spuść stare paliwo.',
    de: 'Dann reicht die Batterie. Killschalter auf „Run“ und Sprit im Tank? Wenn ja, sieh dir die Zündkerzen an: nasse trocknen und reinigen, schwarze oder alte ersetzen. Danach alten Sprit ablassen.',
    es: 'Entonces la batería basta. ¿Cortacorrientes en «run» y gasolina en el depósito? Si es así, mira las bujías: seca y limpia la mojada, cambia la negra o vieja. Después, vacía la gasolina vieja.',
  },
  shortTries: {
    en: 'Press the starter for five seconds at most, then give it half a minute',
    pl: 'Kręć najwyżej pięć sekund, potem pół minuty przerwy',
    de: 'Höchstens fünf Sekunden starten, dann eine halbe Minute Pause',
    es: 'Dale al arranque cinco segundos como mucho y espera medio minuto',
  },
  turnedTire: {
    en: 'Only if the maker allows it and one side is clearly more worn than the other. Look for the arrow on the sidewall: a tire that has one stays the way it points. Fitting and balancing eat up part of what you save, so it pays only while there is plenty of rubber left on the better side.',
    pl: 'Tylko jeśli producent na to pozwala, a jedna strona jest wyraźnie bardziej zużyta. Poszukaj strzałki na boku opony: jeśli jest, opona zostaje tak, jak ona pokazuje. Montaż i wyważenie zjadają część oszczędności, więc opłaca się to tylko wtedy, gdy na lepszej stronie jest jeszcze dużo gumy.',
    de: 'Nur wenn der Hersteller es erlaubt und eine Seite deutlich stärker abgefahren ist. Such den Pfeil auf der Flanke: Hat der Reifen einen, bleibt er in dieser Richtung. Montage und Wuchten fressen einen Teil der Ersparnis, also lohnt es sich nur, solange auf der besseren Seite noch viel Gummi ist.',
    es: 'Solo si el fabricante lo permite y un lado está claramente más gastado. Busca la flecha en el flanco: si la lleva, el neumático se queda en ese sentido. Montarlo y equilibrarlo se come parte del ahorro, así que solo compensa si al lado bueno le queda mucha goma.',
  },
  course: {
    en: 'The riding course: an instructor finds you more time than any part, and you keep what you learn on every motorcycle. Parts come first only where brakes, tires or chain are worn.',
    pl: 'Szkolenie: instruktor znajdzie Ci więcej czasu niż jakakolwiek część, a to, czego się nauczysz, zostaje na każdym motocyklu. Części mają pierwszeństwo tylko wtedy, gdy zużyte są hamulce, opony albo łańcuch.',
    de: 'Das Fahrtraining: Ein Instruktor findet mehr Zeit als jedes Teil, und was du lernst, behältst du auf jedem Motorrad. Teile gehen nur vor, wenn Bremsen, Reifen oder Kette verschlissen sind.',
    es: 'El curso: un instructor te encuentra más tiempo que cualquier pieza, y lo que aprendes te sirve con cualquier moto. Las piezas van antes solo si frenos, neumáticos o cadena están gastados.',
  },
  quickshifter: {
    en: 'It is a comfort rather than a need: a quickshifter gains a few tenths a lap at most, and keeps the motorcycle calm when you change gear while leaning. If you have no instructor, fresh tires or good brake pads yet, spend the money there first.',
    pl: 'To raczej wygoda niż konieczność: quickshifter daje najwyżej kilka dziesiątych na okrążeniu i uspokaja motocykl przy zmianie biegu w złożeniu. Jeśli brakuje Ci jeszcze szkolenia, świeżych opon albo dobrych klocków, najpierw wydaj pieniądze na to.',
    de: 'Eher Komfort als Muss: Ein Quickshifter bringt höchstens ein paar Zehntel pro Runde und hält das Motorrad beim Schalten in Schräglage ruhig. Fehlen dir noch Fahrtraining, frische Reifen oder gute Bremsbeläge, gib das Geld zuerst dafür aus.',
    es: 'Es más comodidad que necesidad: un quickshifter da como mucho unas décimas por vuelta y mantiene la moto tranquila al cambiar inclinado. Si aún te faltan un curso, neumáticos frescos o buenas pastillas, gasta antes ahí.',
  },
} satisfies Record<string, Texts>

const noStart = anyOf([
  '(won t|wont|will not|doesn t|doesnt|does not|didn t|didnt|not|never|hardly|barely|refus\\w*( to)?|struggl\\w*( to)?|hard to|trouble|hates?( to)?) (\\w+ )?(start|starts|starting|fire|fires|firing|crank|cranks|cranking|turn over)( up)?|(starts?|starting|fires?) (\\w+ )?(badly|poorly|hard)|(cranks?|turns over) (\\w+ ){0,2}(but|and) (\\w+ ){0,3}(fire|start|catch)',
  'spring\\w* (\\w+ ){0,6}(nicht|ned|net|nimmer|schlecht|schwer|kaum) (\\w+ ){0,3}an|(nicht|ned|net|schlecht|schwer|kaum) (\\w+ )?(anspring\\w*|an ?gehen|starten)|startet (\\w+ ){0,4}(nicht|ned|net|schlecht|schwer|kaum)|(anlasser|starter) (\\w+ ){0,2}(dreht|orgelt)',
  '(nie|ciezko|slabo|zle|trudno|ledwo) (\\w+ ){0,3}(odpal|zapal|zaskak|zaskocz)\\w*|(odpala|zapala) (\\w+ ){0,3}(ciezko|slabo|zle|ledwo|z trudem)|problem\\w* z (odpal|zapal)\\w+|kreci,? (\\w+ ){0,2}(ale|i|a) nie (lapie|odpala|zapala|zaskakuje)',
  '(no|le cuesta|cuesta|tarda en|mal|apenas) (\\w+ ){0,2}(arranc\\w*|arranque|prend\\w*|encend\\w*)|arranca (\\w+ ){0,3}(mal|fatal|regular)',
])
const ofBike = anyOf([
  'bike|motorcycle|engine|motor|starter',
  'motorrad|maschine|mopp?ed|karre|motor|anlasser',
  'motocykl\\w*|moto\\w*|silnik\\w*|rozrusznik\\w*|maszyn\\w*',
  'motos?|motor|motocicleta',
])
/** The start of a race, of a training or of a lamp on the dashboard. */
const ofOtherStart = anyOf([
  'rac(e|es|ing)|grid|lights?|training|plan|season|where',
  'rennen|rennstart|ampel|training|plan|lampe|licht|leuchte|saison',
  'wyscig\\w*|trening\\w*|plan\\w*|kontrolk\\w*|swiatl\\w*|lampk\\w*|sezon\\w*',
  'carrera\\w*|parrilla|entren\\w*|plan|luz|luces|testigo\\w*|piloto|temporada',
])
/** The starter turns the engine, which doesn't fire. */
const turnsOnly = anyOf([
  '(cranks?|turns( over)?|spins) (\\w+ ){0,3}(but|and|won t|wont) ',
  '(dreht|orgelt) (\\w+ ){0,3}(aber|und|zundet) ',
  '(kreci) (\\w+ ){0,2}(ale|a|i|nie) ',
  '(gira|da vueltas) (\\w+ ){0,2}(pero|y|sin) ',
])
const namesBattery = anyOf(['battery', '\\w*batterie|akku', 'akumulator\\w*|bateri\\w*|aku'])

const turning = anyOf([
  '(turn|flip|revers|spin|rotat)\\w* (\\w+ ){0,5}(round|around|on (the|its) (rim|wheel))|(flip|revers)\\w* (\\w+ ){0,2}(tires?|tyres?|slicks?|rear|front|it)|(mount|fit|run|put)\\w* (\\w+ ){0,5}(backwards|back to front|(the )?other way round)',
  '(um|rum|herum)(zu)?drehen|(anders|verkehrt) ?(rum|herum) (\\w+ )?(montier|aufzieh|drauf|fahr)\\w*|(dreh|wend)\\w* (\\w+ ){0,5}felge|felge (\\w+ ){0,2}(dreh|wend)\\w*',
  '(odwroc|obroc|odwrac|obrac)\\w* (\\w+ ){0,4}(opon\\w*|ja|feldze)|opon\\w* (\\w+ ){0,3}(odwroc|obroc|odwrac|obrac)\\w*|przeloz\\w* (\\w+ ){0,3}druga strone',
  '(girar|voltear|invertir)(lo|le)? (\\w+ ){0,2}(neumatico|goma)|dar(le|lo)? (la )?vuelta|(montar|poner)(lo)? (\\w+ ){0,3}al reves',
])
export const ofTire = anyOf([
  'tires?|tyres?|slicks?|rubber',
  '\\w*reifen|slicks?|gummis?',
  'opon\\w*|slick\\w*|gum[aey]',
  'neumaticos?|gomas?|slicks?|cubiertas?',
])
const worthIt = anyOf([
  'worth|save|saving|can i|should i|is it (ok|okay|possible|allowed)|does it (make sense|help|pay)',
  'lohnt\\w*|spar\\w*|kann (ich|man|i|ma)|darf|soll\\w*|bringt\\w*|sinn\\w*|geht das',
  'warto|oplaca\\w*|oszczedz\\w*|mozna|moge|czy (jest )?sens|da sie',
  '(merece|vale) la pena|ahorr\\w*|puedo|se puede|conviene|compensa|debo|deberia',
])

const course = anyOf([
  '(?<!\\bof )course|(school|coaching|tuition|lessons?|instructor|training day)',
  '(fahr|renn|kurven)\\w*(training|kurs|schule|lehrgang)\\w*|\\w*kurs|instruktor\\w*|lehrgang|coaching',
  'szkoleni\\w*|kurs\\w*|instruktor\\w*|szkol[aey]',
  'curso\\w*|cursillo|escuela|instructor\\w*|monitor|clases',
])
const upgrade = anyOf([
  'quick ?shifter|blipper|exhaust|suspension|shock|fork|wheels|parts?|upgrades?|ecu|tuning|brakes?|steering damper|rear ?sets?|power|mods?',
  'quick ?shifter|schaltautomat\\w*|blipper|auspuff\\w*|fahrwerk\\w*|federbein|gabel|felgen|teile?|tuning|steuergerat|lenkungsdampfer|fussrasten\\w*|umbau\\w*',
  'quick ?shifter\\w*|wydech\\w*|zawieszeni\\w*|amortyzator\\w*|felg\\w*|czesc\\w*|tuning\\w*|mody|modyfikacj\\w*|sety',
  'quick ?shifter|escape|suspension\\w*|amortiguador\\w*|horquilla|llantas|piezas?|mejoras?|centralita|estriberas',
])
const orRather = anyOf([
  '\\w+ or|better|rather|than|instead|first',
  '\\w+ oder|besser|lieber|statt|zuerst',
  '\\w+ (czy|albo)|lepiej|zamiast|najpierw',
  '\\w+ o|mejor|antes|en vez',
])
const quickshifter = /\b(quick ?shifter\w*|blipper|schaltautomat\w*)\b/
/** What was bought already has its price in the records. */
const paid = anyOf([
  'did|cost|paid|spent|how much',
  'gekostet|bezahlt|ausgegeben|wie ?viel|kostet',
  'kosztowa\\w*|zaplaci\\w*|wyda[lt]\\w*|ile',
  'costo|pague|gaste|cuanto|cuesta',
])

const answerOf = (head: Texts[], facts: Texts[], { say }: Formatter): Answer => ({
  head: head.map((text) => say(text)).join(' '),
  facts: facts.map((text) => say(text)),
  isGeneral: true,
})

function whyNoStart(said: string, formatter: Formatter) {
  const { switches, battery, plugs, shortTries } = texts
  if (turnsOnly.test(said)) return answerOf([texts.noSpark], [shortTries], formatter)
  return namesBattery.test(said)
    ? answerOf([texts.maybeBattery, battery], [switches, plugs, shortTries], formatter)
    : answerOf([switches], [battery, plugs, shortTries], formatter)
}

export function garageChoice(
  formatter: Formatter,
  { category, text }: Pick<CoachQuestion, 'category' | 'text'>,
): Answer | undefined {
  const said = plain(text)
  const isOfBike = category === 'motorcycle' || ofBike.test(said)
  if (isOfBike && noStart.test(said) && !ofOtherStart.test(said)) return whyNoStart(said, formatter)
  const isOfTire = category === 'tire' || ofTire.test(said)
  if (isOfTire && turning.test(said) && worthIt.test(said))
    return answerOf([texts.turnedTire], [], formatter)
  const isChoice = course.test(said) && upgrade.test(said) && orRather.test(said)
  if (paid.test(said)) return undefined
  if (isChoice) return answerOf([texts.course], [], formatter)
  return quickshifter.test(said) && worthIt.test(said)
    ? answerOf([texts.quickshifter], [], formatter)
    : undefined
}
