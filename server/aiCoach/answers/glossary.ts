/**
 * What the words of the paddock mean, in a sentence or two as an instructor would say them. `words` are all that riders
 * call a thing in any language, in plain letters; the first entry that fits counts.
 */

import type { Texts } from '../../lib/language'
import type { Topic } from '../questions/topics'
import { drillTexts } from './drillTexts'
import { flags } from './flags'
import {
  amISo,
  closeThrottle,
  forMe,
  type Further,
  howExactly,
  howToFind,
  inEveryCorner,
  losing,
  tooTight,
} from './furtherAsked'

/**
 * One term with its ready answer and the hints that steer how a question about it is taken. Only
 * the pattern and the text are required; the markers are independent of one another, so set each
 * on its own merits. Sag names a setting without being marked as a figure, while compound and cold
 * or hot pressure are marked as figures without naming a setting, and preload does both. An absent
 * marker is undefined rather than false, so test it for truthiness and don't compare it with
 * false. The true literal type keeps anyone from writing false into an entry.
 */
export type Explained = {
  /**
   * Source of a regular expression, not a list of words. Backslashes must be doubled, since '\w'
   * in a plain string is just the letter w. Alternatives stand ungrouped at the top level, so
   * anything put around the pattern needs a group first, or it binds to the first and last
   * alternative alone. Word boundaries matter too: without them "tc" is found in "watch" and "sag"
   * in "message". Write lower case without accents: "spät" is "spat", "ß" is "ss", and the Polish
   * "ł" is "l", which Unicode decomposition alone doesn't yield. Many patterns hold capture
   * groups, so group numbers differ between entries.
   */
  words: string
  /**
   * The complete answer in each of the four languages, en, pl, de and es, so it has to make sense
   * without the question or an earlier answer. It is fixed prose: a rider's own figures don't
   * belong here, which is why preload explains the spring but gives no number. Change all four
   * together, as they carry the same advice; a warning altered in one language, such as not
   * grabbing the brake in a tank slapper, would leave riders with differing instructions.
   * Sentences are meant to be spoken, so keep out symbols, tables and abbreviations that need
   * reading.
   */
  text: Texts
  /** The rider's own value of it stands in his setup. */
  setting?: Topic
  /** "What's the cold pressure?" asks for a value, "what is cold pressure?" doesn't. */
  isFigure?: true
  /** Whoever asks what to do at it needs its meaning. */
  isSign?: true
  /** It is practised on the track. */
  isTechnique?: true
  more?: Further[]
}

/**
 * Order is part of the logic: a narrow term must stand before a broader one whose pattern is also
 * found in it. "spater scheitelpunkt" fits the first entry through (spat|fruh)\w* and scheitel\w*,
 * yet the next entry's scheitel pattern finds the same noun; swapped, the rider would hear about
 * the apex in general. Likewise "semi slick" comes before "slick" and "death grip" before "grip".
 * The flags are spread in last, so a term above wins over them on a shared word. The spread reads
 * flags while this module loads, so flags must not import the glossary's value back.
 */
export const glossary: Explained[] = [
  {
    words:
      '(late|later|early) apex\\w*|(spat|fruh)\\w* (scheitel\\w*|apex\\w*)|(pozn|opozni|wczesn|late)\\w* (apex\\w*|apeks\\w*)|(vertice|apice|apex) (tardio|retrasado|temprano)',
    text: {
      en: 'A late apex means that you turn in later and touch the inside only in the last third of the corner. You see the exit sooner, run wide less easily and can open the throttle earlier; it is the safe choice on any unknown track.',
      pl: 'Późny apeks znaczy, że skręcasz później i dotykasz wewnętrznej dopiero w ostatniej tercji zakrętu. Szybciej widzisz wyjście, trudniej Cię wynosi i wcześniej dodajesz gazu; na nieznanym torze to bezpieczny wybór.',
      de: 'Ein später Scheitelpunkt heißt, dass du später einlenkst und erst im letzten Drittel der Kurve innen bist. Du siehst den Ausgang früher, kommst nicht so leicht zu weit raus und kannst eher ans Gas; auf jeder unbekannten Strecke ist das die sichere Wahl.',
      es: 'Un vértice tardío es girar más tarde y rozar el interior solo en el último tercio de la curva. Ves antes la salida, te vas largo con menos facilidad y puedes abrir gas antes; en un circuito desconocido es lo seguro.',
    },
  },
  {
    words: 'apex\\w*|apeks\\w*|scheitel(punkt)?\\w*|vertices?|apices?|clipping point',
    text: {
      en: 'The apex is the point where you come closest to the inside of the corner. Up to there you turn in, from there you let the motorcycle run out and open the throttle.',
      pl: 'Apeks to punkt, w którym jesteś najbliżej wewnętrznej krawędzi zakrętu. Do niego skręcasz, a od niego pozwalasz motocyklowi wyjechać na zewnątrz i dodajesz gazu.',
      de: 'Der Scheitelpunkt ist die Stelle, an der du der Innenseite der Kurve am nächsten kommst. Bis dahin lenkst du ein, ab da lässt du das Motorrad nach außen laufen und gibst Gas.',
      es: 'El ápice o vértice es el punto en el que pasas más cerca del interior de la curva. Hasta ahí giras; desde ahí dejas que la moto se abra y das gas.',
    },
    more: [
      {
        said: howToFind,
        hasApexes: true,
        text: {
          en: 'Look for it a little past the middle of the corner, often at the inside kerb. If you run out of road at the exit, it was too early: turn in later. If you have road to spare, it may come earlier.',
          pl: 'Szukaj go trochę za połową zakrętu, często przy wewnętrznej tarce. Jeśli na wyjściu brakuje Ci toru, był za wcześnie: skręć później. Jeśli zostaje zapas, może być wcześniej.',
          de: 'Such ihn etwas hinter der Mitte der Kurve, oft am inneren Curb. Geht dir am Ausgang die Strecke aus, lag er zu früh: Lenk später ein. Bleibt Platz übrig, darf er früher liegen.',
          es: 'Búscalo un poco después de la mitad de la curva, a menudo junto al piano interior. Si te falta pista a la salida, era demasiado pronto: gira más tarde. Si te sobra, puede estar antes.',
        },
      },
    ],
  },
  {
    words:
      '(racing |ideal )?lines?|ideallinie|(renn|kampf)?linie|linia( (wyscigowa|jazdy|idealna))?|tor jazdy|(la )?trazadas?|linea( ideal| de carrera)?',
    text: {
      en: 'The line is the path you take through a corner: from the outside edge to the apex on the inside, and back out to the edge. It makes the corner as wide as possible, so you need less lean.',
      pl: 'Linia to droga, którą pokonujesz zakręt: od zewnętrznej krawędzi do apeksu po wewnętrznej i z powrotem na zewnątrz. Tak zakręt jest najszerszy i potrzebujesz mniejszego złożenia.',
      de: 'Die Linie ist dein Weg durch die Kurve: von außen zum Scheitelpunkt innen und wieder nach außen. So wird die Kurve so weit wie möglich, und du brauchst weniger Schräglage.',
      es: 'La trazada es el camino que sigues en una curva: desde el borde exterior hasta el vértice, por dentro, y otra vez hacia fuera. Así la curva es lo más amplia posible y necesitas inclinar menos.',
    },
    more: [
      {
        said: tooTight,
        text: {
          en: 'A line that is too tight stays near the inside: you turn in too early or don’t start from the edge. Begin further out, turn in later, and let the motorcycle run out to the edge at the exit.',
          pl: 'Za ciasna linia trzyma się wewnętrznej: skręcasz za wcześnie albo nie zaczynasz od krawędzi. Zacznij szerzej, skręć później i na wyjściu pozwól motocyklowi wyjechać do krawędzi.',
          de: 'Eine zu enge Linie bleibt innen: Du lenkst zu früh ein oder beginnst nicht ganz außen. Fang weiter außen an, lenk später ein und lass das Motorrad am Ausgang bis an den Rand laufen.',
          es: 'Una trazada muy cerrada va pegada al interior: giras demasiado pronto o no empiezas desde el borde. Entra más abierto, gira más tarde y, a la salida, deja que la moto llegue hasta el borde.',
        },
      },
    ],
  },
  {
    words: 'trail ?brak\\w*|trailbraking|trail ?brems\\w*|frenada (en|con) inclinacion',
    text: {
      en: 'Trail braking means that you don’t let go of the front brake when you turn in, but ease it off bit by bit until the apex. It keeps weight on the front tire and helps the motorcycle turn.',
      pl: 'Trail braking to hamowanie przednim hamulcem jeszcze na wejściu w zakręt: nie puszczasz go od razu, tylko stopniowo odpuszczasz aż do apeksu. Przód jest dociążony i motocykl łatwiej skręca.',
      de: 'Trail Braking heißt: Du lässt die Vorderbremse beim Einlenken nicht ganz los, sondern löst sie nach und nach bis zum Scheitelpunkt. So bleibt Gewicht auf dem Vorderrad, und das Motorrad lenkt leichter ein.',
      es: 'Trail braking es no soltar del todo el freno delantero al entrar en la curva, sino aflojarlo poco a poco hasta el vértice. Así la rueda delantera va cargada y la moto gira mejor.',
    },
    more: [
      {
        said: forMe,
        text: {
          en: 'Leave it for later until you brake at the same point every lap and turn in without haste. Then try it in one slow corner, at an easy pace and with the weight of a finger; an instructor can watch you do it.',
          pl: 'Zostaw to na później, aż będziesz hamować co okrążenie w tym samym punkcie i spokojnie skręcać. Potem spróbuj w jednym wolnym zakręcie, w lekkim tempie i siłą jednego palca; instruktor może na to popatrzeć.',
          de: 'Heb es dir auf, bis du jede Runde am selben Punkt bremst und ohne Hektik einlenkst. Dann probier es in einer langsamen Kurve, bei ruhigem Tempo und mit dem Gewicht eines Fingers; ein Instruktor kann dir dabei zusehen.',
          es: 'Déjalo para más adelante hasta que frenes cada vuelta en el mismo punto y gires sin prisas. Luego pruébalo en una curva lenta, a ritmo tranquilo y con el peso de un dedo; un instructor puede mirarte.',
        },
      },
      { said: howExactly, text: drillTexts.trailBraking },
      inEveryCorner,
    ],
    isTechnique: true,
  },
  {
    words:
      'brak(e|ing) (marker|point)s?|bremspunkte?|punkt\\w* hamowania|(punto|referencia)s? de frenada',
    text: {
      en: 'A braking marker is something beside the track, such as a distance board, at which you begin to brake every lap. If you always use the same one, you can move it by a few metres and feel the difference.',
      pl: 'Punkt hamowania to coś obok toru, na przykład tablica z odległością, przy czym zaczynasz hamować na każdym okrążeniu. Gdy zawsze jest ten sam, możesz go przesuwać o kilka metrów i czuć różnicę.',
      de: 'Der Bremspunkt ist etwas neben der Strecke, etwa eine Entfernungstafel, an dem du jede Runde zu bremsen beginnst. Ist es immer derselbe, kannst du ihn um ein paar Meter verschieben und merkst den Unterschied.',
      es: 'La referencia de frenada es algo junto a la pista, como un cartel de distancia, donde empiezas a frenar en cada vuelta. Si siempre es la misma, puedes moverla unos metros y notar la diferencia.',
    },
  },
  {
    words:
      'consisten(t|cy)|even laps|constante|constancia|regular(idad)?|konstan(t|z)|gleichmassig\\w*|rown(e|ych) okrazen\\w*|regularn\\w*|powtarzaln\\w*',
    text: {
      en: 'Being consistent means that your laps are almost equally fast, one after the other. It shows that you ride the same way every time, and only then can you tell what a change brings.',
      pl: 'Regularna jazda to okrążenia prawie tak samo szybkie, jedno po drugim. Pokazuje, że za każdym razem jedziesz tak samo, a dopiero wtedy widać, co daje zmiana.',
      de: 'Konstant zu fahren heißt, dass deine Runden fast gleich schnell sind, eine nach der anderen. Es zeigt, dass du jedes Mal gleich fährst, und erst dann merkst du, was eine Änderung bringt.',
      es: 'Ser constante es hacer las vueltas casi igual de rápidas, una tras otra. Muestra que pilotas siempre igual, y solo así se nota lo que aporta un cambio.',
    },
    more: [
      {
        said: amISo,
        ask: {
          en: 'how consistent are my laps',
          pl: 'jak równe są moje okrążenia',
          de: 'wie gleichmäßig sind meine Runden',
          es: 'cómo de regulares son mis vueltas',
        },
      },
    ],
  },
  {
    words: 'sectors?|sektor\\w*|sectores|sector',
    text: {
      en: 'Sectors are the parts into which a lap is divided for timing, usually three or four. They show in which part of the track you win or lose time.',
      pl: 'Sektory to części, na które dzieli się okrążenie przy pomiarze czasu, zwykle trzy albo cztery. Pokazują, w której części toru zyskujesz, a w której tracisz.',
      de: 'Sektoren sind die Abschnitte, in die eine Runde für die Zeitmessung geteilt ist, meist drei oder vier. Sie zeigen, in welchem Teil der Strecke du Zeit gewinnst oder verlierst.',
      es: 'Los sectores son las partes en que se divide la vuelta para cronometrarla, normalmente tres o cuatro. Muestran en qué zona de la pista ganas o pierdes tiempo.',
    },
    more: [
      {
        said: losing,
        ask: {
          en: 'where do I lose the most time',
          pl: 'gdzie tracę najwięcej czasu',
          de: 'wo verliere ich am meisten Zeit',
          es: 'dónde pierdo más tiempo',
        },
      },
    ],
  },
  {
    words: 'out ?laps?|out runde|outlap\\w*|auslaufrunde|okrazenie wyjazdowe|vuelta de salida',
    text: {
      en: 'The out lap is the first one after you leave the pits. Its time counts for nothing: you warm up the tires, the brakes and yourself.',
      pl: 'Outlap to pierwsze okrążenie po wyjeździe z boksu. Jego czas się nie liczy: rozgrzewasz opony, hamulce i siebie.',
      de: 'Die Outlap ist die erste Runde nach der Boxenausfahrt. Ihre Zeit zählt nicht: Du wärmst Reifen, Bremsen und dich selbst auf.',
      es: 'La vuelta de salida u outlap es la primera tras dejar el box. Su tiempo no cuenta: calientas los neumáticos, los frenos y a ti mismo.',
    },
  },
  {
    words: 'stints?|stintow|relevos?',
    text: {
      en: 'A stint is the time that you ride without a stop, from leaving the pits to coming back in. In an endurance race, the riders of a team take turns with theirs.',
      pl: 'Stint to jazda bez przerwy, od wyjazdu z boksu do powrotu. W wyścigu długodystansowym zawodnicy zespołu zmieniają się po swoich stintach.',
      de: 'Ein Stint ist die Zeit, die du ohne Pause fährst, von der Boxenausfahrt bis zur Rückkehr. Im Langstreckenrennen wechseln sich die Fahrer eines Teams damit ab.',
      es: 'Un stint o relevo es el tiempo que ruedas sin parar, desde que sales del box hasta que vuelves. En una carrera de resistencia, los pilotos del equipo se turnan.',
    },
  },
  {
    words: 'high ?sid(e|er|ing)s?|highsajd\\w*|hajsajd\\w*',
    text: {
      en: 'In a high-sider the rear slides out, suddenly grips again and throws the rider over the motorcycle. What prevents it: open the throttle gently while you lean, and never shut it abruptly when the rear slides.',
      pl: 'High-side: tył się uślizguje, nagle odzyskuje przyczepność i wyrzuca Cię nad motocyklem. Zapobiega temu łagodne dodawanie gazu w złożeniu i to, by nie zamykać go gwałtownie, gdy tył się ślizga.',
      de: 'Beim Highsider rutscht das Heck weg, greift plötzlich wieder und wirft den Fahrer über das Motorrad. Dagegen hilft: in Schräglage sanft Gas geben und es nie schlagartig zudrehen, wenn das Heck rutscht.',
      es: 'En un high-side la trasera desliza, recupera agarre de golpe y lanza al piloto por encima de la moto. Se evita abriendo gas con suavidad cuando vas inclinado y sin cerrarlo de golpe si la trasera desliza.',
    },
  },
  {
    words: 'tank ?slap(per|ping)s?|tankslapper\\w*',
    text: {
      en: 'In a tank slapper the bars swing hard from side to side. Hold them loosely, ease off the throttle gently and don’t grab the brake; then stop, and don’t ride on until the cause is found.',
      pl: 'Tank slapper to gwałtowne miotanie kierownicą na boki. Trzymaj ją luźno, łagodnie odpuść gaz i nie łap za hamulec; potem zatrzymaj się i nie jedź dalej, dopóki nie znajdziesz przyczyny.',
      de: 'Beim Tankslapper schlägt der Lenker heftig hin und her. Halt ihn locker, geh sanft vom Gas und greif nicht zur Bremse; halt dann an und fahr erst weiter, wenn die Ursache gefunden ist.',
      es: 'En un tank slapper el manillar golpea con fuerza de un lado a otro. Sujétalo sin apretar, afloja el gas con suavidad y no agarres el freno; luego para y no sigas hasta encontrar la causa.',
    },
  },
  {
    words: 'low ?sid(e|er|ing)s?|lowsajd\\w*|lousajd\\w*',
    text: {
      en: 'In a low-sider a wheel loses grip while you lean, and you slide off to the inside with the motorcycle. Usual causes are cold tires, too much brake in the corner or too much lean.',
      pl: 'Low-side: koło traci przyczepność w złożeniu, a Ty zsuwasz się z motocyklem do wewnątrz. Zwykle winne są zimne opony, za mocny hamulec w zakręcie albo za duże złożenie.',
      de: 'Beim Lowsider verliert ein Rad in Schräglage den Halt, und du rutschst mit dem Motorrad zur Innenseite weg. Meist liegt es an kalten Reifen, zu viel Bremse in der Kurve oder zu viel Schräglage.',
      es: 'En un low-side una rueda pierde agarre en plena inclinación y resbalas con la moto hacia dentro. Suele deberse a neumáticos fríos, demasiado freno en la curva o demasiada inclinación.',
    },
  },
  {
    words:
      'body position|hang(ing)? off|hang ?off\\w*|korperhaltung|pozycj[aei] (ciala|na motocyklu)|zwis\\w*|descolgar(se|me)|colgar(se|me)|posicion (del cuerpo|en la moto)',
    text: {
      en: 'Hanging off means that you move half your seat and your upper body to the inside of the corner. The motorcycle then needs less lean for the same speed.',
      pl: 'Zwisanie to przesunięcie połowy siedzenia i górnej części ciała do wewnątrz zakrętu. Przy tej samej prędkości motocykl potrzebuje wtedy mniejszego złożenia.',
      de: 'Hang-off heißt: Du rutschst halb vom Sitz und nimmst den Oberkörper zur Kurveninnenseite. Das Motorrad braucht dann bei gleichem Tempo weniger Schräglage.',
      es: 'Descolgarse es sacar medio cuerpo del asiento y llevar el torso hacia el interior de la curva. Así la moto necesita menos inclinación a la misma velocidad.',
    },
  },
  {
    words:
      'quick ?shift\\w*|power ?shift\\w*|schaltautomat\\w*|szybka zmiana biegow|cambio (rapido|semiautomatico)',
    text: {
      en: 'A quickshifter lets you change up without the clutch: it cuts the power for a moment while you press the lever. Keep the throttle open.',
      pl: 'Quickshifter pozwala zmieniać biegi w górę bez sprzęgła: na ułamek sekundy odcina moc, gdy naciskasz dźwignię. Nie zamykaj gazu.',
      de: 'Mit dem Quickshifter schaltest du ohne Kupplung hoch: Er nimmt für einen Augenblick die Leistung weg, während du den Hebel drückst. Das Gas bleibt dabei offen.',
      es: 'El quickshifter permite subir marchas sin embrague: corta la potencia un instante mientras mueves la palanca. No hace falta cerrar gas.',
    },
    more: [
      {
        said: closeThrottle,
        text: {
          en: 'Shifting up, keep the throttle open and leave the clutch alone. Shifting down without the clutch only works with a blipper, and then with the throttle closed.',
          pl: 'Zmieniając w górę, trzymaj gaz otwarty i nie ruszaj sprzęgła. W dół bez sprzęgła tylko z blipperem, i wtedy z zamkniętym gazem.',
          de: 'Beim Hochschalten bleibt das Gas offen und die Kupplung in Ruhe. Ohne Kupplung zurückschalten geht nur mit Blipper, und dann bei geschlossenem Gas.',
          es: 'Al subir marchas, deja el gas abierto y no toques el embrague. Para bajar sin embrague hace falta un blipper, y entonces con el gas cerrado.',
        },
      },
    ],
  },
  {
    words: '(auto ?)?blip(per|ping|pera|perem)?|zwischengas\\w*|miedzygaz\\w*|golpe de gas',
    text: {
      en: 'Blipping is a short burst of throttle as you shift down, so that the engine matches the lower gear and the rear wheel stays calm. A blipper does it for you.',
      pl: 'Międzygaz to krótkie dodanie gazu przy redukcji, żeby obroty pasowały do niższego biegu, a tylne koło było spokojne. Blipper robi to za Ciebie.',
      de: 'Zwischengas ist ein kurzer Gasstoß beim Zurückschalten, damit die Drehzahl zum kleineren Gang passt und das Hinterrad ruhig bleibt. Ein Blipper macht das für dich.',
      es: 'El golpe de gas es un acelerón corto al bajar de marcha, para que el motor se iguale con la marcha más corta y la rueda trasera vaya tranquila. Un blipper lo hace por ti.',
    },
  },
  {
    words: 'traction control|traktionskontrolle|kontrol\\w* trakcji|control de traccion|tc',
    text: {
      en: 'Traction control takes power away when the rear wheel spins faster than the front. It helps on the way out of corners, but it can’t save every slide: keep opening the throttle gently.',
      pl: 'Kontrola trakcji zabiera moc, gdy tylne koło kręci się szybciej niż przednie. Pomaga na wyjściach, ale nie uratuje każdego uślizgu: nadal dodawaj gazu łagodnie.',
      de: 'Die Traktionskontrolle nimmt Leistung weg, wenn das Hinterrad schneller dreht als das Vorderrad. Sie hilft am Kurvenausgang, fängt aber nicht jeden Rutscher: Gib weiter sanft Gas.',
      es: 'El control de tracción quita potencia cuando la rueda trasera gira más rápido que la delantera. Ayuda a la salida, pero no salva todos los derrapes: sigue abriendo gas con suavidad.',
    },
  },
  {
    words: 'engine brak\\w*|motorbrems\\w*|hamowani\\w* silnikiem|freno motor',
    text: {
      en: 'Engine braking is how the engine slows the rear wheel when you close the throttle. With too much of it the rear hops or slides on the way in, with too little the motorcycle pushes on.',
      pl: 'Hamowanie silnikiem to zwalnianie tylnego koła przez silnik, gdy zamkniesz gaz. Za mocne: tył podskakuje lub ucieka na wejściu; za słabe: motocykl pcha do przodu.',
      de: 'Die Motorbremse verzögert das Hinterrad, sobald du das Gas schließt. Ist sie zu stark, stempelt oder rutscht das Heck am Eingang; ist sie zu schwach, schiebt das Motorrad.',
      es: 'El freno motor es lo que el motor frena la rueda trasera al cerrar gas. Si es demasiado, la trasera rebota o se va a la entrada; si es poco, la moto empuja.',
    },
  },
  {
    words:
      'kill ?switch|engine (stop|cut off) switch|killschalter|not ?aus ?schalter|notaus|wylacznik\\w* (silnika|zaplonu|awaryjny)|cortacorrientes?|(boton|interruptor) (de )?(paro|parada|rojo)',
    text: {
      en: 'The kill switch stops the engine at once. On most motorcycles with fuel injection it cuts both the ignition and the fuel pump, on older ones with carburettors only the ignition; your owner’s manual tells which.',
      pl: 'Wyłącznik awaryjny natychmiast gasi silnik. W większości motocykli z wtryskiem odcina zapłon i pompę paliwa, w starszych z gaźnikami tylko zapłon; dokładnie podaje to instrukcja.',
      de: 'Der Killschalter stellt den Motor sofort ab. Bei den meisten Motorrädern mit Einspritzung trennt er Zündung und Benzinpumpe, bei älteren mit Vergaser nur die Zündung; genau steht es im Handbuch.',
      es: 'El cortacorrientes para el motor al instante. En la mayoría de las motos de inyección corta el encendido y la bomba de gasolina; en las antiguas de carburador, solo el encendido. Lo dice el manual.',
    },
  },
  {
    words:
      'steering dampers?|steering stabili[sz]ers?|lenk(ungs)?dampfer\\w*|(amortyzator|damper)\\w* (skretu|kierownicy)|amortiguador(es)? (de|de la) direccion',
    text: {
      en: 'A steering damper is a small shock absorber at the steering. It calms the bars when they kick over bumps, or when the front gets light out of a corner. Set too firm, it makes the steering heavy.',
      pl: 'Amortyzator skrętu to mały tłumik przy kierownicy. Uspokaja ją, gdy szarpie na nierównościach albo gdy przód robi się lekki na wyjściu z zakrętu. Ustawiony za twardo utrudnia skręcanie.',
      de: 'Ein Lenkungsdämpfer ist ein kleiner Stoßdämpfer an der Lenkung. Er beruhigt den Lenker, wenn er über Wellen schlägt oder die Front am Kurvenausgang leicht wird. Zu straff eingestellt macht er das Lenken schwer.',
      es: 'El amortiguador de dirección es un pequeño amortiguador junto al manillar. Lo calma cuando da sacudidas en los baches o cuando la delantera se aligera al salir de una curva. Demasiado duro, la dirección se vuelve pesada.',
    },
  },
  {
    words:
      'preload|(feder)?vorspannung|napieci\\w* (wstepn\\w*|sprezyn\\w*)|napiecie wstepne|preload\\w*|precarga',
    setting: 'preload',
    isFigure: true,
    text: {
      en: 'Preload is how far the spring is squeezed before you even sit down, like a mattress spring with a book on it. More preload holds the motorcycle higher; it doesn’t make the spring harder.',
      pl: 'Napięcie wstępne mówi, jak mocno sprężyna jest ściśnięta, zanim w ogóle usiądziesz, jak sprężyna materaca pod książką. Większe trzyma motocykl wyżej, ale nie utwardza sprężyny.',
      de: 'Die Vorspannung sagt, wie weit die Feder schon zusammengedrückt ist, bevor du dich draufsetzt, wie eine Matratzenfeder unter einem Buch. Mehr davon hält das Motorrad höher, macht die Feder aber nicht härter.',
      es: 'La precarga es cuánto está ya apretado el muelle antes de que te sientes, como el muelle de un colchón con un libro encima. Con más precarga la moto queda más alta, pero el muelle no se vuelve más duro.',
    },
  },
  {
    words:
      'rebound( damping)?|zugstufe|odbici\\w*|tlumieni\\w* (odbicia|powrotu)|(el )?rebote|extension',
    setting: 'rebound',
    isFigure: true,
    text: {
      en: 'Rebound slows the suspension as it extends again, after braking or a bump: too little and it springs back, too much and it stays down.',
      pl: 'Odbicie (powrót) spowalnia zawieszenie, gdy znów się rozpręża, po hamowaniu albo nierówności: za mało i odbija jak sprężyna, za dużo i zostaje na dole.',
      de: 'Die Zugstufe bremst das Fahrwerk beim Ausfedern, nach dem Bremsen oder einer Welle: Bei zu wenig schnellt es hoch, bei zu viel bleibt es unten.',
      es: 'El rebote frena la suspensión cuando vuelve a extenderse, tras frenar o pasar un bache: con poco salta hacia arriba, con mucho se queda abajo.',
    },
  },
  {
    words:
      'compression( damping)?|druckstufe|dobici\\w*|tlumieni\\w* (dobicia|sciskania)|kompresj\\w*|compresion',
    setting: 'compression',
    isFigure: true,
    text: {
      en: 'Compression slows the suspension as it is pushed together, when you brake, open the throttle or hit a bump: too little and it dives, too much and it feels harsh.',
      pl: 'Dobicie (tłumienie ściskania) spowalnia zawieszenie, gdy się ugina, przy hamowaniu, dodaniu gazu albo na nierówności: za mało i nurkuje, za dużo i jest twarde.',
      de: 'Die Druckstufe bremst das Fahrwerk beim Einfedern, wenn du bremst, Gas gibst oder über eine Welle fährst: Bei zu wenig taucht es ein, bei zu viel ist es hart.',
      es: 'La compresión frena la suspensión cuando se hunde, al frenar, dar gas o pasar un bache: con poca se hunde de golpe, con mucha va dura.',
    },
  },
  {
    words: 'sag|negativfederweg|ugieci\\w* (wstepn\\w*|statyczn\\w*)|hundimiento',
    setting: 'sag',
    text: {
      en: 'Sag is how far the suspension sinks under the weight of the motorcycle and you. You measure it standing still and set it with the preload, before any other setting.',
      pl: 'Sag to ugięcie zawieszenia pod ciężarem motocykla i Twoim. Mierzy się go na postoju i ustawia napięciem wstępnym, przed wszystkimi innymi ustawieniami.',
      de: 'Der Sag (Negativfederweg) sagt, wie weit das Fahrwerk unter dem Gewicht des Motorrads und dir einsinkt. Man misst ihn im Stand und stellt ihn mit der Vorspannung ein, vor allem anderen.',
      es: 'El sag es cuánto se hunde la suspensión con el peso de la moto y el tuyo. Se mide en parado y se ajusta con la precarga, antes que cualquier otro reglaje.',
    },
  },
  {
    words: 'gearing|final drive|(sekundar)?ubersetzung|przelozeni\\w*|desarrollo|relacion final',
    setting: 'gearing',
    isFigure: true,
    text: {
      en: 'The gearing is the ratio of the teeth on the front and rear sprockets. Shorter (more teeth at the rear) pulls harder out of corners, longer gives more top speed.',
      pl: 'Przełożenie to stosunek zębów przedniej i tylnej zębatki. Krótsze (więcej zębów z tyłu) mocniej ciągnie z zakrętu, dłuższe daje większą prędkość maksymalną.',
      de: 'Die Übersetzung ist das Verhältnis der Zähne von Ritzel und Kettenrad. Kürzer (mehr Zähne hinten) zieht stärker aus der Kurve, länger bringt mehr Spitze.',
      es: 'El desarrollo es la relación entre los dientes del piñón y de la corona. Más corto (más dientes detrás) empuja más a la salida; más largo da más punta.',
    },
  },
  {
    words:
      'heat cycles?|heatcycles?|hitzezykl\\w*|warmezykl\\w*|heizzykl\\w*|cykl\\w* (cieplny|cieplne|grzania|termiczn\\w*)|ciclos? (de calor|termicos?)',
    text: {
      en: 'A heat cycle is one time that a tire gets hot and cools down again. Each one makes the rubber a little harder, so it grips less even if there is tread left.',
      pl: 'Cykl cieplny to jedno rozgrzanie opony i jej ostygnięcie. Po każdym guma jest trochę twardsza, więc trzyma słabiej, nawet gdy bieżnika jeszcze jest dużo.',
      de: 'Ein Hitzezyklus ist jedes Mal, wenn ein Reifen heiß wird und wieder abkühlt. Jeder macht den Gummi etwas härter, und er haftet schlechter, auch wenn noch Profil da ist.',
      es: 'Un ciclo de calor es cada vez que un neumático se calienta y se vuelve a enfriar. Con cada uno la goma se endurece un poco y agarra menos, aunque quede dibujo.',
    },
    more: [
      {
        said: forMe,
        text: {
          en: 'You notice it when a tire with rubber left begins to slide earlier than it used to. If you have warmers, leave them on between the sessions of a day: then the tire cools down only once.',
          pl: 'Poznasz to po tym, że opona, na której jest jeszcze guma, zaczyna się ślizgać wcześniej niż dawniej. Jeśli masz koce, zostaw je na oponach między sesjami: wtedy ostygną tylko raz dziennie.',
          de: 'Du merkst es, wenn ein Reifen mit genug Gummi früher rutscht als sonst. Hast du Reifenwärmer, lass sie zwischen den Sessions eines Tages drauf: Dann kühlt der Reifen nur einmal ab.',
          es: 'Lo notas cuando un neumático con goma de sobra empieza a deslizar antes que al principio. Si tienes calentadores, déjalos puestos entre las tandas del día: así solo se enfría una vez.',
        },
      },
    ],
  },
  {
    words: 'semi ?slick\\w*( (tires?|tyres?|reifen))?|(opon\\w*|neumaticos?|gomas?) semi ?slicks?',
    text: {
      en: 'A semi-slick is a sports tire with a few grooves and a soft compound. It is allowed on the road and warms up sooner than a slick, but puts less rubber on the track and gets greasy earlier; it is no rain tire.',
      pl: 'Semislick to sportowa opona z nielicznymi rowkami i miękką mieszanką. Wolno na niej jeździć po drodze i nagrzewa się szybciej niż slick, ale daje na torze mniej gumy i wcześniej się przegrzewa; na deszcz się nie nadaje.',
      de: 'Ein Semislick ist ein Sportreifen mit wenigen Rillen und weicher Mischung. Er ist auf der Straße erlaubt und wird schneller warm als ein Slick, bringt aber weniger Gummi auf die Strecke und schmiert früher; ein Regenreifen ist er nicht.',
      es: 'Un semislick es un neumático deportivo con pocos surcos y goma blanda. Está permitido en carretera y se calienta antes que un slick, pero apoya menos goma en pista y se sobrecalienta antes; para lluvia no sirve.',
    },
  },
  {
    words:
      'slicks?( (tires?|tyres?|reifen))?|slick(i|iem|ami|ow|a|u)|(opon\\w*|neumaticos?|gomas?) slicks?|slicki',
    text: {
      en: 'A slick is a racing tire without tread. It puts the most rubber on a dry track, but needs heat, and is dangerous in the wet and not allowed on the road.',
      pl: 'Slick to opona wyścigowa bez bieżnika. Na suchym torze daje najwięcej przyczepności, ale musi być ciepła; na mokrym jest niebezpieczna, a na drodze zabroniona.',
      de: 'Ein Slick ist ein Rennreifen ohne Profil. Er bringt auf trockener Strecke am meisten Gummi auf den Asphalt, braucht aber Wärme, ist im Nassen gefährlich und auf der Straße verboten.',
      es: 'Un slick es un neumático de competición sin dibujo. En seco es el que más goma apoya, pero necesita calor; en mojado es peligroso y en carretera está prohibido.',
    },
  },
  {
    words:
      '((soft|hard|medium|tire|tyre|rubber) )?compounds?|((weiche|harte) )?(reifen|gummi)?mischung(en)?|((miekka|twarda) )?mieszank\\w*( (miekka|twarda))?|compuestos?( (blando|duro|medio)s?)?',
    isFigure: true,
    text: {
      en: 'The compound is the mixture of the rubber. Soft grips sooner and wears faster, hard lasts longer and needs more heat.',
      pl: 'Mieszanka to skład gumy opony. Miękka szybciej łapie przyczepność i szybciej się zużywa, twarda wytrzymuje dłużej i potrzebuje więcej ciepła.',
      de: 'Die Mischung ist die Zusammensetzung des Gummis. Weich haftet früher und verschleißt schneller, hart hält länger und braucht mehr Wärme.',
      es: 'El compuesto es la mezcla de la goma. El blando agarra antes y se gasta más rápido; el duro dura más y necesita más calor.',
    },
  },
  {
    words:
      '(tire|tyre) (warmers?|blankets?)|reifenwarmer\\w*|heizdecken?|koc\\w* (grzewcz\\w*|na opony)|calentador(es)?( de (neumaticos|ruedas|gomas))?',
    text: {
      en: 'Tire warmers are electric blankets that heat the tires before you go out, usually for about an hour. You have grip from the first corner, but even then begin calmly.',
      pl: 'Koce grzewcze to elektryczne pokrowce, które ogrzewają opony przed wyjazdem, zwykle około godziny. Przyczepność jest od pierwszego zakrętu, ale i tak zacznij spokojnie.',
      de: 'Reifenwärmer sind elektrische Decken, die die Reifen vor dem Rausfahren heizen, meist etwa eine Stunde. Du hast ab der ersten Kurve Grip; fang trotzdem ruhig an.',
      es: 'Los calentadores son mantas eléctricas que calientan los neumáticos antes de salir, normalmente durante una hora. Tienes agarre desde la primera curva, pero empieza tranquilo igualmente.',
    },
  },
  {
    words:
      '(cold|hot) (tire |tyre )?pressures?|kaltdruck|warmdruck|(kalter|warmer|heisser) (reifen|luft)?druck|cisnieni\\w* na (zimno|cieplo|goraco)|presion (en|de)? ?(frio|caliente)',
    isFigure: true,
    text: {
      en: 'Cold pressure is measured before the tire is warmed, hot pressure right after you come in. Air expands with heat, so the hot one is higher, and it is the one that counts for grip.',
      pl: 'Ciśnienie na zimno mierzy się przed rozgrzaniem opony, na ciepło zaraz po zjeździe. Ciepłe powietrze się rozszerza, więc to drugie jest wyższe i to ono decyduje o przyczepności.',
      de: 'Kaltdruck misst man, bevor der Reifen warm wird, Warmdruck gleich nach dem Reinkommen. Warme Luft dehnt sich aus, darum ist er höher, und auf ihn kommt es beim Grip an.',
      es: 'La presión en frío se mide antes de calentar el neumático; la de caliente, nada más entrar. El aire caliente se expande, por eso es más alta, y es la que cuenta para el agarre.',
    },
  },
  {
    words: 'arm ?pump\\w*|sindrome del antebrazo',
    text: {
      en: 'Arm pump is when your forearms swell and go hard while you ride, until you can hardly feel the levers. It mostly comes from gripping the bars too tightly: hold on with your knees, and loosen your hands on every straight.',
      pl: 'Arm pump to twardnienie i puchnięcie przedramion w czasie jazdy, aż prawie nie czujesz dźwigni. Zwykle bierze się z za mocnego ściskania kierownicy: trzymaj się kolanami i rozluźniaj dłonie na każdej prostej.',
      de: 'Arm Pump heißt, dass die Unterarme beim Fahren anschwellen und hart werden, bis du die Hebel kaum noch spürst. Meist kommt es vom zu festen Griff: Halt dich mit den Knien fest und lockere auf jeder Geraden die Hände.',
      es: 'El arm pump es cuando los antebrazos se hinchan y se endurecen al rodar, hasta que casi no sientes las manetas. Suele venir de apretar demasiado el manillar: sujétate con las rodillas y afloja las manos en cada recta.',
    },
  },
  {
    words:
      '(bleed\\w*|bled) (\\w+ )?brakes?|(brake|brakes) (bleed\\w*|bled)|bremsen? ent ?luft\\w*|bremsentluftung|ent ?luft\\w* (\\w+ )?bremsen?|odpowietrz\\w* (\\w+ )?hamul\\w*|(purgar?|purgado|sangrar?|sangrado) (\\w+ ){0,2}frenos?',
    text: {
      en: 'Bleeding the brakes means letting air out of the brake lines: fresh fluid is pressed through until no more bubbles come. Air makes the lever soft, and then the brakes bite late or hardly at all.',
      pl: 'Odpowietrzanie hamulców to usuwanie powietrza z przewodów: przepuszcza się świeży płyn, aż znikną pęcherzyki. Przez powietrze klamka robi się miękka, a hamulce działają późno albo prawie wcale.',
      de: 'Bremsen entlüften heißt, Luft aus den Bremsleitungen zu holen: Man drückt frische Flüssigkeit durch, bis keine Blasen mehr kommen. Luft macht den Hebel weich, und die Bremse packt spät oder kaum noch.',
      es: 'Purgar los frenos es sacar el aire de los conductos: se hace pasar líquido nuevo hasta que no salen burbujas. Con aire, la maneta se vuelve blanda y los frenos muerden tarde o casi nada.',
    },
  },
  {
    words: 'death ?grips?|(todes|klammer)griff|smiertelny (u)?chwyt|agarre (de la muerte|mortal)',
    text: {
      en: 'A death grip is when you clutch the bars as hard as you can, mostly out of tension. It tires your forearms and passes every movement of yours on to the steering: hold on with your knees, and keep your elbows loose and your hands light.',
      pl: 'Death grip to kurczowe ściskanie kierownicy, zwykle z napięcia. Męczy przedramiona i przenosi każdy Twój ruch na kierownicę: trzymaj się kolanami, a łokcie i dłonie zostaw luźne.',
      de: 'Death Grip heißt, dass man den Lenker krampfhaft festklammert, meist aus Anspannung. Das ermüdet die Unterarme und überträgt jede Bewegung auf die Lenkung: Halt dich mit den Knien fest, die Ellbogen locker und die Hände leicht.',
      es: 'El death grip es aferrarse al manillar con todas las fuerzas, casi siempre por tensión. Cansa los antebrazos y pasa cada movimiento tuyo a la dirección: sujétate con las rodillas, con los codos sueltos y las manos ligeras.',
    },
  },
  {
    words: 'grip|przyczepnosc|agarre',
    text: {
      en: 'Grip is how firmly the tires hold on to the track. You share it between braking, leaning and throttle: whoever needs much for one has little left for the others.',
      pl: 'Przyczepność to siła, z jaką opony trzymają się toru. Dzielisz ją między hamowanie, złożenie i gaz: kto dużo zużywa na jedno, temu mało zostaje na resztę.',
      de: 'Grip ist, wie fest sich die Reifen an der Strecke halten. Du teilst ihn auf Bremsen, Schräglage und Gas auf: Wer für eines viel braucht, hat für das andere wenig übrig.',
      es: 'El agarre es la fuerza con la que los neumáticos se sujetan a la pista. Se reparte entre frenar, inclinar y acelerar: si gastas mucho en una cosa, queda poco para las otras.',
    },
  },
  {
    words:
      'pit ?boards?|boxentafel|anzeigetafel|pitboard\\w*|tablic\\w* (z boksu|sygnalizacyjn\\w*)|pizarra',
    text: {
      en: 'A pit board is held out at the wall by your helper when you pass. It shows, for example, your last lap time, your position and the laps to go.',
      pl: 'Pit board to tablica, którą pomocnik pokazuje Ci przy murku. Stoi na niej na przykład czas ostatniego okrążenia, pozycja i liczba okrążeń do końca.',
      de: 'Die Boxentafel hält dir dein Helfer an der Boxenmauer hin. Darauf stehen zum Beispiel deine letzte Rundenzeit, dein Platz und die Runden bis zum Ende.',
      es: 'La pizarra te la enseña tu ayudante desde el muro cuando pasas. Lleva, por ejemplo, tu último tiempo, tu posición y las vueltas que quedan.',
    },
  },
  ...flags,
]
