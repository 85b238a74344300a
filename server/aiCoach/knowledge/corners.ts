/** What holds for every rider, whatever his records say: lines and lean in corners. */

import type { Texts } from '../../lib/language'

/**
 * Holds ready-made riding advice as plain data: each key is one cornering topic, and its value
 * carries the same answer in en, pl, de and es. Nothing is computed or filled in, so a text reads
 * as it stands, without a rider's own numbers. The translations are separate strings, so a change
 * of advice has to be made in all four; the 80 percent in weakSide, for example, is written out in
 * each. The closing satisfies checks every entry against Texts yet keeps the exact topic names in
 * the type, so a mistyped corners.hairpn fails to compile, which a Record<string, Texts>
 * annotation would let through.
 */
export const corners = {
  referencePoints: {
    en: 'Choose fixed things you see early: a distance board, the start of a kerb, a change in the tarmac, a marshal post. No shadows, cones or parked vans. You need three per corner: brake, turn in, apex. Start with an early one and move it by one bike length at a time.',
    pl: 'Wybieraj stałe rzeczy, które widać z daleka: tablicę odległości, początek tarki, zmianę asfaltu, stanowisko sędziów. Nie cienie, pachołki ani auta. Na zakręt potrzebujesz trzech: hamowanie, skręt, wierzchołek. Zacznij wcześnie i przesuwaj o długość motocykla.',
    de: 'Nimm feste Dinge, die du früh siehst: Entfernungstafel, Beginn der Curbs, Asphaltwechsel, Postenstand. Keine Schatten, Hütchen oder Autos. Pro Kurve brauchst du drei: bremsen, einlenken, Scheitelpunkt. Fang früh an und verschieb um je eine Motorradlänge.',
    es: 'Elige cosas fijas que se vean pronto: un cartel de distancia, el inicio del piano, un cambio de asfalto, un puesto de comisarios. Ni sombras, ni conos, ni coches. Tres por curva: frenar, girar y vértice. Empieza frenando pronto y retrasa el punto una moto de largo cada vez.',
  },
  weakSide: {
    en: 'Almost everybody has a weak side. Check whether you sit the same on both sides: hips, head and outside knee. In right-handers take the grip from the side like a screwdriver, so your wrist stays free. Practise the weak side in slow corners first, at 80 percent, and add speed last.',
    pl: 'Prawie każdy tak ma. Sprawdź, czy siedzisz tak samo po obu stronach: biodra, głowa, zewnętrzne kolano. W prawych chwyć manetkę z boku jak śrubokręt, żeby nadgarstek był luźny. Ćwicz słabszą stronę najpierw w wolnych zakrętach, na 80 procent, tempo na końcu.',
    de: 'Das hat fast jeder. Prüf, ob du auf beiden Seiten gleich sitzt: Hüfte, Kopf, äußeres Knie. In Rechtskurven greif den Gasgriff schräg wie einen Schraubendreher, damit das Handgelenk frei bleibt. Üb die schwache Seite erst in langsamen Kurven bei 80 Prozent, Tempo kommt zuletzt.',
    es: 'Le pasa a casi todos. Comprueba que te colocas igual a ambos lados: cadera, cabeza y rodilla exterior. A derechas coge el puño de lado, como un destornillador, para tener libre la muñeca. Practica el lado malo primero en curvas lentas, al 80 %; la velocidad, al final.',
  },
  apexPoint: {
    en: 'The apex is the spot where you pass closest to the inside edge. In most corners it belongs a little after the middle: turn in later, touch the inside later, then you can stand the bike up and open the throttle earlier. If you run out of road at the exit, it was too early.',
    pl: 'Wierzchołek to miejsce, w którym jesteś najbliżej wewnętrznej krawędzi. W większości zakrętów leży trochę za połową: skręć później, dotknij wnętrza później, a wcześniej postawisz motocykl i dodasz gazu. Gdy na wyjściu brakuje toru, był za wcześnie.',
    de: 'Der Scheitelpunkt ist die Stelle, an der du dem Innenrand am nächsten bist. In den meisten Kurven liegt er kurz hinter der Mitte: später einlenken, später innen sein, dann kannst du früher aufrichten und Gas geben. Geht dir am Ausgang die Strecke aus, war er zu früh.',
    es: 'El vértice es el punto en que pasas más cerca del borde interior. En casi todas las curvas va algo después de la mitad: gira más tarde, toca el interior más tarde y podrás levantar la moto y abrir gas antes. Si a la salida te falta pista, fue demasiado pronto.',
  },
  hairpin: {
    en: 'Brake hard in a straight line, stay wide longer than feels right and turn in late. Turn the bike in one go at low speed, touch the inside well after the middle, stand the bike up and only then open the throttle. In a hairpin the exit counts, not the speed in the middle.',
    pl: 'Hamuj mocno na wprost, trzymaj się zewnętrznej dłużej, niż podpowiada instynkt, i skręć późno. Obróć motocykl przy małej prędkości, jednym ruchem, wnętrza dotknij wyraźnie za połową, postaw go i dopiero dodaj gazu. W nawrocie liczy się wyjście, nie prędkość w środku.',
    de: 'Brems kräftig geradeaus, bleib länger außen, als sich richtig anfühlt, und lenk spät ein. Dreh das Motorrad bei wenig Tempo in einem Zug, sei erst deutlich hinter der Mitte innen, richte auf und gib dann Gas. In der Kehre zählt der Ausgang, nicht das Tempo in der Mitte.',
    es: 'Frena fuerte en recto, quédate fuera más tiempo del que te pide el cuerpo y gira tarde. Gira la moto a poca velocidad y de una vez, toca el interior bien pasada la mitad, levántala y entonces abre gas. En una horquilla cuenta la salida, no la velocidad en el medio.',
  },
  chicane: {
    en: 'The last part counts, because it leads onto the straight. Give the first apex away a little: enter slower and stay tight, so you’re wide enough for the second. Touch that one late and open the throttle from there. Straighten the whole thing as much as the track allows.',
    pl: 'Liczy się ostatnia część, bo z niej wyjeżdżasz na prostą. Poświęć trochę pierwszy wierzchołek: wjedź wolniej i trzymaj się ciasno, żeby mieć miejsce przed drugim. Drugi dotknij późno i od niego dodawaj gazu. Prostuj całość, na ile pozwala tor.',
    de: 'Der letzte Teil zählt, denn er führt auf die Gerade. Opfere den ersten Scheitel ein wenig: langsamer rein und eng bleiben, damit du vor dem zweiten weit genug außen bist. Den triffst du spät und gibst von dort Gas. Mach alles so gerade, wie die Strecke es erlaubt.',
    es: 'Cuenta la última parte, porque da a la recta. Sacrifica un poco el primer vértice: entra más despacio y mantente por dentro, así llegas al segundo desde fuera. Ese tócalo tarde y abre gas desde ahí. Endereza el conjunto todo lo que la pista te deje.',
  },
  fastCorner: {
    en: 'Build it up in small steps, not on courage. Lift or brake lightly before you turn in, then go back to steady throttle and hold it to the exit. Each lap, slow down a tiny bit less. Stay low, loose on the bars, and look far ahead. Never snap the throttle shut once you’re leaned over.',
    pl: 'Dochodź do tego małymi krokami, nie na odwagę. Przed skrętem odpuść gaz albo lekko przyhamuj, potem wróć do równego gazu i trzymaj go do wyjścia. Co okrążenie zwalniaj odrobinę mniej. Bądź nisko, luźno na kierownicy, patrz daleko. W złożeniu nigdy nie zamykaj gwałtownie gazu.',
    de: 'Taste dich in kleinen Schritten ran, nicht mit Mut. Geh vor dem Einlenken kurz vom Gas oder brems leicht, dann gleichmäßig Gas bis zum Ausgang. Jede Runde ein klein wenig weniger verzögern. Bleib tief, locker am Lenker, Blick weit voraus. In Schräglage das Gas nie schlagartig schließen.',
    es: 'Ve poco a poco, no a base de valor. Antes de girar, corta gas o frena ligeramente; después, gas constante hasta la salida. Cada vuelta, baja la velocidad un poquito menos. Cuerpo bajo, brazos sueltos y la vista lejos. Nunca cierres el gas de golpe con la moto inclinada.',
  },
  wholeWidth: {
    en: 'Start near the outer edge, go right in to the inner edge, and let the bike run out to the outside again. The wider your arc, the faster you can go at the same lean. Move half a metre closer each lap, but stay off the paint. If there’s still room at the exit, open the throttle a touch earlier.',
    pl: 'Zacznij przy zewnętrznej krawędzi, dojedź do wewnętrznej i pozwól motocyklowi znów wyjechać na zewnątrz. Im szerszy łuk, tym szybciej pojedziesz przy tym samym złożeniu. Co okrążenie przybliż się o pół metra, ale nie najeżdżaj na farbę. Zostaje miejsce na wyjściu? Dodaj gazu odrobinę wcześniej.',
    de: 'Beginn am Außenrand, geh bis an den Innenrand und lass das Motorrad wieder nach außen laufen. Je weiter der Bogen, desto schneller bist du bei gleicher Schräglage. Geh jede Runde einen halben Meter näher ran, aber nicht auf die Farbe. Bleibt am Ausgang Platz, geh einen Hauch früher ans Gas.',
    es: 'Empieza junto al borde exterior, llega hasta el interior y deja que la moto vuelva a abrirse. Cuanto más amplio el arco, más rápido vas con la misma inclinación. Acércate medio metro cada vuelta, pero sin pisar la pintura. Si a la salida sobra pista, abre gas un pelín antes.',
  },
  directionChange: {
    en: 'Move your body before the bike: cross the seat while it’s still leaned over, pushing with your legs, not pulling on the bars. Then press the bar on the new inside, firmly and once, and push on that peg. Keep a little steady throttle. Look at the next corner first.',
    pl: 'Najpierw ciało, potem motocykl: przejdź przez siedzenie jeszcze w złożeniu, odpychając się nogami, a nie ciągnąc za kierownicę. Potem pchnij raz i zdecydowanie kierownicę po nowej wewnętrznej i dociśnij tamten podnóżek. Trzymaj lekki, równy gaz. Wzrok już na następnym zakręcie.',
    de: 'Erst der Körper, dann das Motorrad: Wechsle die Seite, solange es noch schräg liegt, und drück dich mit den Beinen ab, nicht am Lenker ziehen. Dann einmal kräftig am neuen kurveninneren Lenkerende drücken und auf die Raste dort treten. Halt leicht Gas, Blick schon in die nächste Kurve.',
    es: 'Primero el cuerpo, luego la moto: cruza el asiento cuando aún va inclinada, empujando con las piernas y sin tirar del manillar. Después empuja una vez y con decisión el semimanillar del nuevo interior y pisa esa estribera. Mantén un poco de gas constante. La vista, ya en la curva siguiente.',
  },
  longCorner: {
    en: 'Hold a small, steady throttle that just keeps your speed: no on and off. Turn in once, stay patient in the middle and look far round towards the exit. If you drift wide, ease the throttle slightly instead of closing it. Open up only when you can see the way out.',
    pl: 'Trzymaj mały, równy gaz, który tylko utrzymuje prędkość, bez otwierania i zamykania. Skręć raz, w środku miej cierpliwość i patrz daleko w stronę wyjścia. Gdy wynosi cię szeroko, lekko odpuść gaz zamiast go zamykać. Odkręć dopiero, gdy widzisz wyjście.',
    de: 'Halte ein kleines, gleichmäßiges Gas, das nur das Tempo hält, kein Auf und Zu. Lenk einmal ein, hab in der Mitte Geduld und schau weit Richtung Ausgang. Trägt es dich raus, nimm das Gas leicht zurück, statt zuzumachen. Aufziehen erst, wenn du den Ausgang siehst.',
    es: 'Mantén un poco de gas constante, el justo para conservar la velocidad, sin abrir y cerrar. Gira una sola vez, ten paciencia en el medio y mira lejos, hacia la salida. Si te abres, afloja un poco en vez de cortar. Abre de verdad solo cuando veas la salida.',
  },
  elbowDown: {
    en: 'It comes last and makes nobody faster. First your knee has to touch easily and calmly in long, slow corners. Then bring your head and chest low to the inside, bend the inside elbow towards the ground and stay loose. Only on warm tires, and never lean the bike further just for it.',
    pl: 'To przychodzi na końcu i nikogo nie przyspiesza. Najpierw kolano musi spokojnie dotykać w długich, wolnych zakrętach. Potem głowa i klatka nisko do środka, wewnętrzny łokieć ugięty w stronę asfaltu, ręce luźne. Tylko na ciepłych oponach i bez dokładania złożenia na siłę.',
    de: 'Der kommt zuletzt und macht niemanden schneller. Erst muss das Knie in langen, langsamen Kurven ruhig und mühelos schleifen. Dann Kopf und Brust tief nach innen, den inneren Ellbogen Richtung Boden beugen, locker bleiben. Nur mit warmen Reifen und nie extra mehr Schräglage dafür.',
    es: 'Llega al final y no hace más rápido a nadie. Primero la rodilla tiene que rozar fácil y sin tensión en curvas largas y lentas. Luego, cabeza y pecho bajos hacia dentro, codo interior doblado hacia el suelo y brazos sueltos. Solo con gomas calientes y nunca inclines más solo por eso.',
  },
  importantCorner: {
    en: 'The one before the longest straight: every bit of speed you leave it with, you carry all the way down. After that come the fast corners, because you cover the most ground there. The slow ones in the middle come last. Work through them in that order.',
    pl: 'Ten przed najdłuższą prostą: każdy kilometr na godzinę więcej na wyjściu wieziesz przez całą prostą. Potem szybkie zakręty, bo tam pokonujesz najwięcej metrów. Wolne zakręty w środku toru zostaw na koniec. W tej kolejności nad nimi pracuj.',
    de: 'Die vor der längsten Geraden: Jeden km/h mehr am Ausgang nimmst du die ganze Gerade mit. Danach kommen die schnellen Kurven, weil du dort die meisten Meter machst. Die langsamen mittendrin kommen zuletzt. Arbeite sie in dieser Reihenfolge ab.',
    es: 'La que da a la recta más larga: cada km/h de más a la salida lo llevas durante toda la recta. Después, las curvas rápidas, porque ahí recorres más metros. Las lentas de la zona revirada, al final. Trabájalas en ese orden.',
  },
  pegsScrape: {
    en: 'First move your body further to the inside, so the bike can stay more upright at the same speed, and put the balls of your feet on the pegs. If something solid touches, go slower there at once: it can lift a wheel off the ground. Then have the sag checked and fit higher pegs.',
    pl: 'Najpierw przesuń ciało bardziej do środka, żeby przy tej samej prędkości motocykl był mniej złożony, a na podnóżkach opieraj przód stóp. Jeśli trze coś sztywnego, od razu zwolnij w tym miejscu, bo może podnieść koło. Potem sprawdź ugięcie zawieszenia i załóż wyższe podnóżki.',
    de: 'Bring zuerst den Körper weiter nach innen, dann bleibt das Motorrad bei gleichem Tempo aufrechter, und stell die Fußballen auf die Rasten. Setzt etwas Starres auf, fahr dort sofort langsamer: Es kann ein Rad aushebeln. Danach den Negativfederweg prüfen und höhere Rasten montieren.',
    es: 'Primero lleva el cuerpo más hacia dentro, así la moto va más recta a la misma velocidad, y apoya la punta de los pies en las estriberas. Si roza algo rígido, baja el ritmo ahí enseguida: puede levantar una rueda. Después revisa el sag y monta estriberas más altas.',
  },
  doubleApex: {
    en: 'Treat it as one long corner. Touch the first inside only lightly, let the bike run out to about the middle of the track, then turn once more and touch the second inside late. The second one decides your exit. Keep the throttle small and steady in between.',
    pl: 'Traktuj go jak jeden długi zakręt. Pierwszego wnętrza dotknij tylko lekko, pozwól motocyklowi wyjechać mniej więcej do środka toru, potem skręć jeszcze raz i drugie wnętrze zalicz późno. O wyjściu decyduje to drugie. Pomiędzy nimi trzymaj mały, równy gaz.',
    de: 'Sieh sie als eine lange Kurve. Den ersten Scheitel nur leicht berühren, das Motorrad etwa bis zur Streckenmitte laufen lassen, dann noch einmal einlenken und den zweiten spät treffen. Der zweite entscheidet über den Ausgang. Dazwischen kleines, gleichmäßiges Gas.',
    es: 'Tómala como una sola curva larga. Toca el primer vértice solo de pasada, deja que la moto se abra hasta media pista, gira otra vez y toca el segundo tarde. El segundo decide tu salida. Entre los dos, poco gas y constante.',
  },
  downhillBraking: {
    en: 'Brake earlier than on the flat, because the slope pushes you on and the rear gets light. Build up the lever pressure slowly, squeeze the tank with your knees and slide back in the seat. Shift down late and smoothly, and have most of the braking done before you lean.',
    pl: 'Hamuj wcześniej niż na płaskim, bo zjazd cię pcha, a tył robi się lekki. Naciskaj klamkę stopniowo, ściśnij bak kolanami i przesuń się do tyłu na siedzeniu. Redukuj późno i płynnie, a większość hamowania skończ przed złożeniem.',
    de: 'Brems früher als in der Ebene, denn das Gefälle schiebt und das Heck wird leicht. Bau den Druck am Hebel langsam auf, klemm den Tank mit den Knien und rutsch im Sitz nach hinten. Schalte spät und weich runter und brems das meiste vor der Schräglage.',
    es: 'Frena antes que en llano, porque la pendiente te empuja y la trasera se aligera. Aprieta la maneta poco a poco, sujeta el depósito con las rodillas y échate atrás en el asiento. Reduce tarde y con suavidad, y deja casi toda la frenada hecha antes de inclinar.',
  },
  bumps: {
    en: 'Hold the bars loosely, put your weight on the pegs and keep the throttle steady, so the bike can move underneath you. Move your line by half a metre: bumps are often narrow. On a bumpy braking zone start earlier with less pressure and ease off a touch over the worst spot.',
    pl: 'Trzymaj kierownicę luźno, oprzyj ciężar na podnóżkach i miej równy gaz, niech motocykl pracuje pod tobą. Przesuń linię o pół metra, wyboje bywają wąskie. Gdy nierówno jest na hamowaniu, zacznij wcześniej i słabiej, a na najgorszym miejscu lekko odpuść klamkę.',
    de: 'Halt den Lenker locker, stell dich mit Gewicht auf die Rasten und lass das Gas ruhig, dann arbeitet das Motorrad unter dir. Verleg die Linie um einen halben Meter, Wellen sind oft schmal. Ist die Bremszone wellig, brems früher, schwächer und über der schlimmsten Stelle etwas weniger.',
    es: 'Sujeta el manillar sin apretar, carga el peso en las estriberas y mantén el gas constante, para que la moto se mueva debajo de ti. Mueve la trazada medio metro: los baches suelen ser estrechos. Si están en la frenada, frena antes, con menos fuerza, y afloja un poco en el peor.',
  },
  offCamber: {
    en: 'Where the track falls away to the outside you have less grip than it looks; where it’s banked to the inside you have more. Off camber, do more of your braking upright, enter a little slower and hang off more, so you need less lean. Open the throttle gently, and only as the bike stands up.',
    pl: 'Gdzie tor opada na zewnątrz, przyczepności jest mniej, niż się wydaje, a gdzie jest pochylony do środka, więcej. Gdy opada, więcej wyhamuj na prostym motocyklu, wjedź trochę wolniej i mocniej wychyl się do środka, żeby mniej się składać. Gaz łagodnie i dopiero, gdy motocykl się podnosi.',
    de: 'Fällt die Strecke nach außen ab, hast du weniger Grip, als es aussieht; ist sie nach innen geneigt, mehr. Hängt sie nach außen, brems mehr im Geraden, fahr etwas langsamer rein und geh mit dem Körper weiter nach innen, dann brauchst du weniger Schräglage. Gas sanft und erst, wenn sich das Motorrad aufrichtet.',
    es: 'Si la pista cae hacia fuera, hay menos agarre del que parece; si está peraltada hacia dentro, hay más. Cuando cae hacia fuera, acaba más frenada en recto, entra algo más despacio y descuélgate más para inclinar menos. El gas, suave y solo cuando la moto ya se levanta.',
  },
  wetLean: {
    en: 'You can lean in the wet, but clearly less than in the dry, and never on slicks. Do your braking upright, turn in gently and move your body further inside, so the bike leans less. Begin with very little lean, add only a touch per lap, and stop adding at the first doubt.',
    pl: 'Na mokrym można się składać, ale wyraźnie mniej niż na suchym i nigdy na slickach. Hamuj w pionie, składaj się łagodnie i wychyl ciało bardziej do środka, wtedy motocykl jest mniej pochylony. Zacznij od małego złożenia, co kółko dodaj odrobinę, a przy pierwszej wątpliwości już nie dokładaj.',
    de: 'Schräglage geht auch im Nassen, aber deutlich weniger als im Trockenen und nie mit Slicks. Brems aufrecht fertig, lenk sanft ein und geh mit dem Körper weiter nach innen, dann bleibt das Motorrad aufrechter. Fang mit ganz wenig an, leg pro Runde nur einen Hauch zu, beim ersten Zweifel nichts mehr.',
    es: 'En mojado se puede inclinar, pero bastante menos que en seco y nunca con slicks. Frena con la moto recta, entra con suavidad y mete más el cuerpo hacia dentro, así la moto va más derecha. Empieza con muy poca inclinación, añade solo un pelín por vuelta y, a la primera duda, no subas más.',
  },
  followedInCorner: {
    en: 'Ride on as if nobody were there: same line, same speed, steady throttle. Finding the way past is the job of whoever is behind. Don’t brake or run wide to make room. If it bothers you, hold your line on the next straight and accelerate a little less, then they’re past.',
    pl: 'Jedź tak, jakby nikogo tam nie było: ta sama linia, to samo tempo, równy gaz. Wyprzedzenie to zadanie osoby z tyłu. Nie hamuj i nie wyjeżdżaj szerzej, żeby zrobić miejsce. Jeśli cię to stresuje, na następnej prostej trzymaj linię i przyspieszaj trochę słabiej, to cię wyprzedzą.',
    de: 'Fahr weiter, als wäre niemand da: gleiche Linie, gleiches Tempo, ruhiges Gas. Den Weg vorbei muss finden, wer hinter dir fährt. Brems nicht und mach nicht nach außen Platz. Stört es dich, halte auf der nächsten Geraden deine Linie und beschleunige etwas weniger, dann bist du den Verfolger los.',
    es: 'Sigue como si no hubiera nadie: misma trazada, mismo ritmo, gas constante. Adelantar es cosa de quien va detrás. No frenes ni te abras para dejar sitio. Si te agobia, en la recta siguiente mantén tu línea y acelera un poco menos, y te pasará.',
  },
  kneeOnGround: {
    en: 'The knee is only a feeler: let it skim the ground and never put weight on it. If it touches early or gets pushed back, pull it in towards the bike. It says nothing about the grip you have left and won’t hold you up in a slide. Don’t ride with sliders that are worn down.',
    pl: 'Kolano to tylko czujnik: ma lekko muskać asfalt i nigdy nie dźwigać ciężaru. Gdy dotyka za wcześnie albo odpycha je do tyłu, przyciągnij je do motocykla. Nie mówi, ile masz jeszcze przyczepności, i nie uratuje cię w uślizgu. Nie jedź na startych sliderach.',
    de: 'Das Knie ist nur ein Fühler: Lass es leicht über den Boden streifen und stütz dich nie darauf. Kommt es zu früh auf oder wird es nach hinten gedrückt, zieh es ans Motorrad. Es sagt nichts darüber, wie viel Grip du noch hast, und fängt keinen Rutscher ab. Fahr nicht mit durchgeschliffenen Knieschleifern.',
    es: 'La rodilla es solo un sensor: que roce el suelo y nunca apoyes peso en ella. Si toca pronto o se te va hacia atrás, recógela hacia la moto. No te dice cuánto agarre te queda ni te salva de un deslizamiento. No salgas con las deslizaderas gastadas.',
  },
  crest: {
    en: 'On a crest the bike gets light: cross it as upright as you can, with steady throttle and loose arms, and don’t brake or turn in right there. Do that before it, or once the bike has settled behind it. If you can’t see what follows, pick a marker ahead of the crest and ride slower.',
    pl: 'Na szczycie wzniesienia motocykl robi się lekki: przejedź go jak najbardziej w pionie, na równym gazie i z luźnymi rękami, nie hamuj tam i nie skręcaj. Zrób to przed nim albo gdy motocykl za nim znów osiądzie. Jeśli nie widzisz, co dalej, obierz punkt przed szczytem i jedź wolniej.',
    de: 'Auf einer Kuppe wird das Motorrad leicht: Fahr so aufrecht wie möglich drüber, mit ruhigem Gas und lockeren Armen, und brems oder lenk nicht genau dort. Mach das davor oder erst, wenn es dahinter wieder satt liegt. Siehst du nicht, was kommt, such dir vorher einen festen Punkt und fahr langsamer.',
    es: 'En un cambio de rasante la moto se aligera: pásalo lo más recto que puedas, con gas constante y brazos sueltos, y no frenes ni gires justo ahí. Hazlo antes, o después, cuando la moto se haya asentado. Si no ves lo que viene, busca una referencia antes de la cima y ve más despacio.',
  },
  slowerMidCorner: {
    en: 'Stay behind until the corner is over: ease off the throttle gently, keep your line and look past the other bike to the exit. Don’t grab the brake and don’t dive to the inside. If that isn’t enough, aim for the free space, not for the bike. Next time leave a bigger gap before you turn in.',
    pl: 'Do końca zakrętu zostań z tyłu: łagodnie przymknij gaz, trzymaj linię i patrz obok tego motocykla na wyjście. Nie łap gwałtownie za hamulec i nie nurkuj do środka. Jeśli to nie wystarczy, celuj w wolne miejsce, nie w motocykl. Następnym razem zostaw większy odstęp, zanim skręcisz.',
    de: 'Bleib bis zum Kurvenende dahinter: Nimm sanft Gas weg, halte deine Linie und schau am anderen vorbei zum Ausgang. Reiß nicht an der Bremse und stich nicht nach innen. Reicht das nicht, ziel auf den freien Platz, nicht auf das Motorrad. Lass nächstes Mal vor dem Einlenken mehr Abstand.',
    es: 'Quédate detrás hasta que acabe la curva: quita gas con suavidad, mantén tu trazada y mira a la salida, no a la otra moto. No des un frenazo ni te metas por dentro. Si no basta, apunta al hueco libre, no a la moto. La próxima vez deja más distancia antes de girar.',
  },
  turnInQuickness: {
    en: 'Tip the bike in briskly in slow corners, more gently in fast ones, and always gently on cold tires or in the wet. Push the inside bar forward once, clearly and smoothly, then leave it alone. The quicker you tip in, the less front brake may still be on. Practise it at 70 percent.',
    pl: 'W wolnych zakrętach składaj się żwawo, w szybkich łagodniej, a na zimnych oponach i na mokrym zawsze łagodnie. Raz, wyraźnie i płynnie, pchnij wewnętrzną stronę kierownicy do przodu, potem daj jej spokój. Im szybciej się składasz, tym mniej przedniego hamulca możesz jeszcze trzymać. Ćwicz na 70 procent.',
    de: 'In langsamen Kurven lenk zügig ein, in schnellen sanfter, mit kalten Reifen und im Nassen immer sanft. Drück das innere Lenkerende einmal klar und weich nach vorn, dann lass es in Ruhe. Je schneller du einlenkst, desto weniger Vorderbremse darf noch anliegen. Üb das mit 70 Prozent.',
    es: 'En curvas lentas tumba con decisión, en rápidas con más suavidad, y con gomas frías o en mojado siempre suave. Empuja hacia delante el lado interior del manillar, una vez, con decisión y sin brusquedad, y luego déjalo. Cuanto más rápido tumbes, menos freno delantero puede quedar. Practícalo al 70 por ciento.',
  },
  crossedUp: {
    en: 'Being crossed up makes the bike lean further than it needs to: move less with your hips and more with your head and chest. Have one buttock off the seat at most, bring your chin over the inside hand and bend that elbow. Try it standing still first, with someone holding the bike.',
    pl: 'Skręcona sylwetka zmusza motocykl do większego złożenia, niż trzeba: mniej wysuwaj biodra, a bardziej głowę i klatkę. Najwyżej jeden pośladek poza siedzeniem, broda nad wewnętrzną dłonią, ten łokieć ugięty. Najpierw wypróbuj to na postoju, gdy ktoś trzyma motocykl.',
    de: 'Sitzt du verdreht, braucht das Motorrad unnötig viel Schräglage: weniger mit der Hüfte raus, dafür mehr mit Kopf und Brust nach innen. Höchstens eine Pobacke neben den Sitz, Kinn über die innere Hand, diesen Ellbogen beugen. Probier es erst im Stand, während jemand das Motorrad hält.',
    es: 'Llevar el cuerpo cruzado obliga a la moto a inclinar más de lo necesario: saca menos la cadera y mete más la cabeza y el pecho. Como mucho un glúteo fuera del asiento, la barbilla sobre la mano interior y ese codo doblado. Pruébalo primero en parado, con alguien sujetando la moto.',
  },
  rainLine: {
    en: 'In the rain the usual line is often slippery, above all in corners, from rubber and polished tarmac: try about a metre beside it. Look for rough, dull tarmac and keep off paint, kerbs and puddles. Feel your way slowly and with little lean, and go back once the line is dry.',
    pl: 'W deszczu zwykła linia często jest śliska od gumy i wypolerowanego asfaltu, zwłaszcza w zakrętach: spróbuj mniej więcej metr obok. Szukaj szorstkiego, matowego asfaltu i omijaj farbę, tarki i kałuże. Sprawdzaj przyczepność powoli i z małym złożeniem, a gdy linia wyschnie, wróć na nią.',
    de: 'Im Regen ist die übliche Linie durch Gummi und polierten Asphalt oft rutschig, vor allem in Kurven: Probier es etwa einen Meter daneben. Such rauen, matten Belag und meide Farbe, Curbs und Pfützen. Taste dich langsam und mit wenig Schräglage ran, und geh zurück, sobald die Linie trocken ist.',
    es: 'Con lluvia la trazada habitual suele resbalar por la goma y el asfalto pulido, sobre todo en curva: prueba más o menos a un metro de ella. Busca asfalto rugoso y mate, y evita pintura, pianos y charcos. Prueba el agarre despacio y con poca inclinación, y vuelve a la de siempre cuando se seque.',
  },
} satisfies Record<string, Texts>
