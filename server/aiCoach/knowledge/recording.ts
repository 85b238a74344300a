/** What holds for every rider, whatever his records say: timers, recordings and videos. */

import type { Texts } from '../../lib/language'

/**
 * Supplies ready-made answers about lap timing, cameras and reading ride data, as constant text
 * per language that is never computed from a rider's own recordings. The satisfies check tests
 * each entry against Texts while preserving the exact key names for typed lookups. Figures are
 * written out by hand and must agree across languages and related entries: speedoVsGps turns 280
 * into about 260 because 280 / 1.05 is 267 and 280 / 1.10 is 255. Accuracy claims also lean on one
 * another: a few tenths for a phone, about three for a stopwatch, one for a good GPS receiver, so
 * changing one means rereading the others.
 */
export const recording = {
  phoneTimer: {
    en: 'To begin with a phone is enough, it is right to within a few tenths. Pack it tightly in foam under the seat cowl (vibration can ruin its camera), never in your leathers. Ask the organizer whether timing is allowed. To compare corners, get a GPS receiver with 10 or more readings a second.',
    pl: 'Na początek telefon wystarczy, myli się o kilka dziesiątych. Umieść go ciasno w piance pod zadupkiem (drgania mogą zniszczyć aparat), nigdy w kombinezonie. Zapytaj organizatora, czy wolno mierzyć czas. Do porównywania zakrętów weź odbiornik GPS z co najmniej 10 odczytami na sekundę.',
    de: 'Für den Anfang reicht das Handy, es liegt auf ein paar Zehntel richtig. Pack es fest in Schaumstoff unter den Höcker (Vibrationen können die Kamera zerstören), nie in die Kombi. Frag den Veranstalter, ob Zeitmessung erlaubt ist. Für Kurvenvergleiche nimm einen GPS-Empfänger mit mindestens 10 Hz.',
    es: 'Para empezar basta el móvil: falla solo unas décimas. Ponlo bien sujeto entre espuma bajo el colín (la vibración puede dañar la cámara), nunca dentro del mono. Pregunta al organizador si se permite cronometrar. Para comparar curvas, usa un receptor GPS de 10 o más lecturas por segundo.',
  },
  cameraMount: {
    en: 'First ask the organizer whether cameras are allowed and where. Best is on the tank or behind the screen, so that you see the track and your hands; the bars must still turn freely from lock to lock. Stick it on a clean surface, add a safety cord, and put nothing on the helmet.',
    pl: 'Najpierw zapytaj organizatora, czy kamery są dozwolone i gdzie. Najlepszy jest zbiornik albo miejsce za szybą, żeby było widać tor i twoje ręce; kierownica musi się swobodnie skręcać do oporu. Przyklej ją na czystej powierzchni, dodaj linkę zabezpieczającą, a na kasku nie mocuj nic.',
    de: 'Frag zuerst den Veranstalter, ob und wo Kameras erlaubt sind. Am besten sitzt sie auf dem Tank oder hinter der Scheibe, dann siehst du Strecke und Hände; der Lenker muss frei bis zum Anschlag drehen. Kleb sie auf eine saubere Fläche, sichere sie mit einer Fangleine und lass den Helm frei.',
    es: 'Pregunta primero al organizador si se permiten cámaras y dónde. Lo mejor es el depósito o detrás de la cúpula, para ver la pista y tus manos; el manillar debe girar libre de tope a tope. Pégala sobre una superficie limpia, ponle un cordón de seguridad y no lleves nada en el casco.',
  },
  learnFromVideo: {
    en: 'Watch two or three onboard laps of a similar motorcycle several evenings before, until you can name all corners in order with your eyes closed. Note side, gear and what comes after. Don’t copy the braking points of a faster rider, find your own there.',
    pl: 'Przez kilka wieczorów przed wyjazdem oglądaj dwa, trzy onboardy z podobnego motocykla, aż z zamkniętymi oczami wymienisz wszystkie zakręty po kolei. Notuj kierunek, bieg i co jest dalej. Nie kopiuj punktów hamowania kogoś szybszego, własne znajdź na miejscu.',
    de: 'Schau dir an mehreren Abenden vorher zwei, drei Onboardrunden eines ähnlichen Motorrads an, bis du alle Kurven mit geschlossenen Augen aufsagen kannst. Notier Richtung, Gang und was danach kommt. Übernimm keine Bremspunkte von Schnelleren, such dir vor Ort deine eigenen.',
    es: 'Varias noches antes mira dos o tres vueltas onboard de una moto parecida, hasta poder decir todas las curvas en orden con los ojos cerrados. Apunta lado, marcha y qué viene después. No copies los puntos de frenada de alguien más rápido, busca allí los tuyos.',
  },
  onboardWatch: {
    en: 'Take one corner and watch it over several laps, not the whole film. Check: do you brake at the same place, do you get to the inside, do you use the full width at the exit, and how long is it quiet between brake and throttle? Write down one thing to change.',
    pl: 'Wybierz jeden zakręt i obejrzyj go na kilku okrążeniach, nie cały film. Sprawdź: czy hamujesz w tym samym miejscu, czy dojeżdżasz do wewnętrznej, czy na wyjściu używasz całej szerokości i jak długo jest cicho między hamulcem a gazem. Zapisz jedną rzecz do zmiany.',
    de: 'Nimm eine Kurve und schau sie über mehrere Runden an, nicht den ganzen Film. Prüfe: Bremst du an derselben Stelle, kommst du innen an, nutzt du außen die ganze Breite, und wie lange ist es zwischen Bremse und Gas still? Schreib eine Sache zum Ändern auf.',
    es: 'Elige una curva y mírala en varias vueltas, no el vídeo entero. Comprueba si frenas en el mismo sitio, si llegas al interior, si usas todo el ancho a la salida y cuánto silencio hay entre freno y gas. Apunta una sola cosa que cambiar.',
  },
  dataFirst: {
    en: 'Begin with the speed trace and look at three things in each corner: where you start braking, how slow you get, and where the speed rises again. Leave everything else aside until you can read those three at a glance.',
    pl: 'Zacznij od wykresu prędkości i w każdym zakręcie sprawdź trzy rzeczy: gdzie zaczynasz hamować, do jakiej prędkości zwalniasz i gdzie znów przyspieszasz. Resztę zostaw, aż te trzy zaczniesz odczytywać od razu.',
    de: 'Fang mit der Geschwindigkeitskurve an und schau in jeder Kurve auf drei Dinge: wo du anfängst zu bremsen, wie langsam du wirst und wo es wieder schneller wird. Lass alles andere weg, bis du diese drei auf einen Blick liest.',
    es: 'Empieza por la gráfica de velocidad y mira tres cosas en cada curva: dónde empiezas a frenar, hasta qué velocidad bajas y dónde vuelve a subir. Deja todo lo demás hasta que leas esas tres de un vistazo.',
  },
  compareTwoLaps: {
    en: 'Lay your best lap over an average one from the same session, by distance and not by time. Find the spot where the gap grows most, and look only there at what you did differently. That one corner is your task for the next session.',
    pl: 'Nałóż najlepsze okrążenie na przeciętne z tej samej sesji, według drogi, a nie czasu. Znajdź miejsce, w którym różnica rośnie najbardziej, i tylko tam sprawdź, co było inaczej. Ten jeden zakręt to zadanie na następną sesję.',
    de: 'Leg deine beste Runde über eine durchschnittliche aus demselben Turn, nach Strecke und nicht nach Zeit. Such die Stelle, an der der Abstand am meisten wächst, und schau nur dort, was anders war. Diese eine Kurve ist deine Aufgabe für den nächsten Turn.',
    es: 'Superpón tu mejor vuelta a una normal de la misma tanda, por distancia y no por tiempo. Busca el punto donde más crece la diferencia y mira solo ahí qué hiciste distinto. Esa curva es tu tarea para la próxima tanda.',
  },
  timerVsOfficial: {
    en: 'Your timer works with satellites and its own start line, the official system with a loop in the asphalt. One to three tenths of difference are normal. Put the line of your timer exactly where the official one is, and take the official time if it counts.',
    pl: 'Twój stoper działa na satelitach i ma własną linię startu, a oficjalny pomiar na pętli w asfalcie. Różnica jednej do trzech dziesiątych jest normalna. Ustaw linię stopera dokładnie tam, gdzie jest oficjalna, a gdy czas ma znaczenie, bierz ten oficjalny.',
    de: 'Dein Laptimer arbeitet mit Satelliten und eigener Startlinie, die offizielle Messung mit einer Schleife im Asphalt. Ein bis drei Zehntel Unterschied sind normal. Leg die Linie deines Timers genau auf die offizielle, und wenn es zählt, gilt die offizielle Zeit.',
    es: 'Tu cronómetro va por satélite y con su propia línea de meta; el oficial, con un bucle en el asfalto. Entre una y tres décimas de diferencia es normal. Pon la línea de tu crono justo donde está la oficial y, si el tiempo cuenta, vale el oficial.',
  },
  speedoVsGps: {
    en: 'Believe the GPS. Speedometers are built to show too much, mostly 5 to 10 %, so 280 on the dash is more like 260. Other sprockets or tires can change the reading further, and so can a spinning rear wheel.',
    pl: 'Wierz GPS-owi. Prędkościomierze celowo pokazują za dużo, zwykle o 5 do 10 %, więc 280 na zegarze to raczej 260. Inne zębatki albo opony mogą jeszcze zmienić wskazanie, a buksujące tylne koło też.',
    de: 'Glaub dem GPS. Tachos zeigen absichtlich zu viel an, meist 5 bis 10 %, 280 auf dem Tacho sind also eher 260. Andere Ritzel, Kettenräder oder Reifen können die Anzeige zusätzlich verändern, ein durchdrehendes Hinterrad auch.',
    es: 'Hazle caso al GPS. Los velocímetros marcan de más a propósito, casi siempre entre un 5 y un 10 %, así que 280 en el cuadro son más bien 260. Otro piñón, otra corona u otros neumáticos pueden cambiar aún más la lectura, y la rueda trasera patinando también.',
  },
  leanMeaning: {
    en: 'It only shows how far the motorcycle leans, not how well you ride, and sensors are often a few degrees off. Quick amateurs reach about 50 degrees, professionals over 60. Don’t chase the number: at the same speed less lean is better, and hanging off more gives you that.',
    pl: 'Pokazuje tylko, jak mocno pochyla się motocykl, a nie jak dobrze jedziesz, i często myli się o kilka stopni. Szybcy amatorzy mają około 50, zawodowcy ponad 60. Nie goń za liczbą: przy tej samej prędkości lepszy jest mniejszy kąt, a daje go mocniejsze wychylenie ciała do środka zakrętu.',
    de: 'Sie zeigt nur, wie weit das Motorrad liegt, nicht wie gut du fährst, und Sensoren liegen oft ein paar Grad daneben. Schnelle Amateure erreichen etwa 50 Grad, Profis über 60. Jag der Zahl nicht nach: Bei gleichem Tempo ist weniger besser, und das bringt mehr Hanging-off.',
    es: 'Solo dice cuánto se inclina la moto, no lo bien que pilotas, y los sensores suelen fallar unos grados. Los aficionados rápidos llegan a unos 50, los profesionales pasan de 60. No persigas el número: a igual velocidad, menos es mejor, y eso se logra descolgándote más.',
  },
  simulator: {
    en: 'It helps with the order of the corners and the rough line, no more; half an hour on three or four evenings is enough. Grip, bumps, slopes and braking points are different in reality. So start at an easy pace there and forget the lap times from the game.',
    pl: 'Pomaga poznać kolejność zakrętów i z grubsza linię, nic więcej; wystarczy pół godziny przez trzy, cztery wieczory. Przyczepność, nierówności, wzniesienia i punkty hamowania są w rzeczywistości inne. Zacznij więc tam spokojnie i zapomnij o czasach z gry.',
    de: 'Das hilft bei der Reihenfolge der Kurven und der groben Linie, mehr nicht; eine halbe Stunde an drei, vier Abenden reicht. Grip, Wellen, Steigungen und Bremspunkte sind in echt anders. Fang dort also ruhig an und vergiss die Rundenzeiten aus dem Spiel.',
    es: 'Ayuda con el orden de las curvas y la trazada aproximada, nada más; con media hora tres o cuatro noches basta. El agarre, los baches, las cuestas y los puntos de frenada son distintos en la realidad. Así que empieza allí con calma y olvida los tiempos del juego.',
  },
  coachLap: {
    en: 'Take a lap by somebody two to four seconds quicker on a similar motorcycle. Find the one corner where they gain most, compare the lowest speed and when they open the throttle, and close the gap by one or two km/h at a time, never all at once. Leave their braking points for last.',
    pl: 'Weź kółko kogoś szybszego o dwie do czterech sekund na podobnym motocyklu. Znajdź jeden zakręt, w którym zyskuje najwięcej, porównaj najniższą prędkość i moment otwarcia gazu i odrabiaj po 1–2 km/h naraz, nigdy wszystko od razu. Jego punkty hamowania zostaw na koniec.',
    de: 'Nimm die Runde von jemandem, der auf einem ähnlichen Motorrad zwei bis vier Sekunden schneller ist. Such die eine Kurve, in der er am meisten gewinnt, vergleich Mindestspeed und Gaspunkt und taste dich mit ein, zwei km/h heran, nie auf einmal. Seine Bremspunkte kommen zuletzt.',
    es: 'Usa la vuelta de alguien de dos a cuatro segundos más rápido con una moto parecida. Busca la curva donde más gana, compara la velocidad mínima y cuándo abre gas, y acércate subiendo uno o dos km/h cada vez, nunca de golpe. Sus puntos de frenada déjalos para el final.',
  },
  minCornerSpeed: {
    en: 'It is the lowest speed in the corner, shortly before or at the apex. Two or three km/h more is a good step, but it only counts if you open the throttle no later than before. Work up to it by one km/h at a time, always in the same corner.',
    pl: 'To najniższa prędkość w zakręcie, tuż przed szczytem albo na nim. Dwa, trzy km/h więcej to dobry krok, ale liczy się tylko wtedy, gdy gaz otwierasz nie później niż dotąd. Dochodź do tego po jednym km/h i zawsze w tym samym zakręcie.',
    de: 'Das ist die niedrigste Geschwindigkeit in der Kurve, kurz vor oder am Scheitel. Zwei, drei km/h mehr sind ein guter Schritt, aber nur, wenn du nicht später ans Gas gehst als vorher. Taste dich km/h für km/h heran und immer in derselben Kurve.',
    es: 'Es la velocidad más baja de la curva, justo antes del vértice o en él. Dos o tres km/h más son un buen paso, pero solo si no abres gas más tarde que antes. Súbela de uno en uno y siempre en la misma curva.',
  },
  brakePointData: {
    en: 'The braking point is where the speed trace tips over at its peak. A steep drop is firm braking, a round hump means you rolled first. If the point moves by more than ten metres from lap to lap, pick a fixed marker before you try to brake later.',
    pl: 'Punkt hamowania jest tam, gdzie krzywa prędkości załamuje się na szczycie. Stromy spadek to mocne hamowanie, okrągły garb to toczenie się bez gazu. Jeśli punkt z kółka na kółko wędruje o ponad dziesięć metrów, najpierw znajdź stały znak, a dopiero potem hamuj później.',
    de: 'Der Bremspunkt ist da, wo die Speedkurve oben abknickt. Steiler Abfall heißt kräftig gebremst, ein runder Buckel heißt erst gerollt. Wandert der Punkt von Runde zu Runde um mehr als zehn Meter, such dir zuerst eine feste Marke, bevor du später bremst.',
    es: 'El punto de frenada está donde la gráfica de velocidad se quiebra arriba. Caída brusca es frenada firme; una joroba redonda es que antes ibas sin gas. Si el punto se mueve más de diez metros entre vueltas, busca una referencia fija antes de frenar más tarde.',
  },
  throttleTrace: {
    en: 'A good trace opens once, at or just after the apex, and then only rises until full. Up, down and up again means you opened or turned in too early. A long zero between brake and throttle is coasting: let the brake off more slowly, but the more you lean, the less brake.',
    pl: 'Dobry wykres gazu rusza raz, na szczycie zakrętu albo tuż za nim, i potem już tylko rośnie do pełna. Góra, dół i znowu góra to za wczesny gaz albo za wczesny skręt. Długie zero między hamulcem a gazem to toczenie się: puszczaj hamulec wolniej, ale im większe pochylenie, tym mniej hamulca.',
    de: 'Eine gute Gaskurve geht am Scheitel oder kurz danach einmal auf und steigt dann nur noch bis voll. Auf, zu und wieder auf heißt: zu früh am Gas oder zu früh eingelenkt. Eine lange Null zwischen Bremse und Gas ist Rollen: Lös die Bremse langsamer, aber je mehr Schräglage, desto weniger Bremse.',
    es: 'Una buena gráfica de gas se abre una vez, en el vértice o justo después, y luego solo sube hasta el tope. Si sube, baja y vuelve a subir, abriste o giraste demasiado pronto. Un cero largo entre freno y gas es ir rodando: suelta el freno más despacio, pero cuanto más inclines, menos freno.',
  },
  gpsAccuracy: {
    en: 'A good receiver with 10 to 25 readings a second gets a lap to within a tenth and speed to about 1 km/h. The position can be off by a few metres, so don’t judge your line by it. Give it free sky and a few minutes standing still before you go out.',
    pl: 'Dobry odbiornik z 10 do 25 odczytami na sekundę mierzy okrążenie z dokładnością do dziesiątej, a prędkość do około 1 km/h. Pozycja może się mylić o kilka metrów, więc nie oceniaj po niej toru jazdy. Przed wyjazdem daj mu wolne niebo i kilka minut postoju.',
    de: 'Ein guter Empfänger mit 10 bis 25 Messungen pro Sekunde trifft die Runde auf ein Zehntel und den Speed auf etwa 1 km/h. Die Position kann einige Meter danebenliegen, beurteil damit also keine Linie. Gib ihm freien Himmel und vor dem Start ein paar Minuten im Stand.',
    es: 'Un buen receptor, con 10 a 25 lecturas por segundo, clava la vuelta con una décima de error y la velocidad con 1 km/h más o menos. La posición puede fallar unos metros, así que no juzgues con ella tu trazada. Dale cielo abierto y unos minutos parado antes de salir.',
  },
  liveDelta: {
    en: 'It shows during the lap how far you are ahead of or behind your reference lap, usually your best one; minus is faster. Glance at it only early on a long straight, never in a corner or close to braking. If it tempts you to brake later, switch it off and look at it afterwards.',
    pl: 'Pokazuje w trakcie okrążenia, ile zyskujesz lub tracisz do okrążenia odniesienia, zwykle najlepszego; minus znaczy szybciej. Zerkaj tylko na początku długiej prostej, nigdy w zakręcie ani tuż przed hamowaniem. Jeśli kusi cię do późniejszego hamowania, wyłącz go i sprawdź różnicę po jeździe.',
    de: 'Es zeigt während der Runde, wie viel du auf deine Referenzrunde gewinnst oder verlierst, meist auf die beste; Minus heißt schneller. Schau nur am Anfang einer langen Geraden hin, nie in der Kurve oder kurz vorm Bremsen. Verleitet es dich zum späteren Bremsen, schalt es aus und schau danach.',
    es: 'Muestra durante la vuelta cuánto ganas o pierdes respecto a la vuelta de referencia, casi siempre la mejor; menos es más rápido. Míralo solo al principio de una recta larga, nunca en curva ni cerca de la frenada. Si te tienta a frenar más tarde, apágalo y míralo después.',
  },
  slowCornerNoData: {
    en: 'You don’t need a logger for that: it’s mostly the corner where others catch you, or where you roll longest between brake and throttle. To be sure, let a friend with a stopwatch, standing where visitors may, time you and a quicker rider from a fixed point before it to one after it. Practise that corner first.',
    pl: 'Do tego nie trzeba loggera: to zwykle ten zakręt, w którym inni cię doganiają albo w którym najdłużej toczysz się między hamulcem a gazem. Dla pewności niech ktoś ze stoperem, z miejsca dla widzów, zmierzy ciebie i kogoś szybszego od stałego punktu przed nim do punktu za nim. Ten zakręt ćwicz najpierw.',
    de: 'Dafür brauchst du keinen Datenlogger: Meist ist es die Kurve, in der andere aufschließen oder du am längsten zwischen Bremse und Gas rollst. Zur Sicherheit lass vom Zuschauerbereich aus dich und jemand Schnelleren stoppen, von einem festen Punkt davor bis zu einem danach. Diese Kurve übst du zuerst.',
    es: 'No te hace falta ningún registrador: suele ser la curva donde otros te alcanzan o donde más rato ruedas entre freno y gas. Para asegurarte, que un amigo con cronómetro, desde la zona de público, os mida a ti y a alguien más rápido desde un punto fijo antes hasta otro después. Empieza practicando esa.',
  },
  positionOnPhotos: {
    en: 'It’s right if, seen from the front, your head is on the inside of the screen and not above it. Next look for a bent inside elbow, one buttock off the seat and the outside thigh against the tank. Compare left and right corners, and change one thing per session at an easy pace.',
    pl: 'Jest dobrze, jeśli na zdjęciu z przodu masz głowę po wewnętrznej stronie szyby, a nie nad nią. Potem sprawdź: zgięty wewnętrzny łokieć, jeden pośladek poza siedzeniem, zewnętrzne udo przy baku. Porównaj lewe i prawe zakręty i zmieniaj jedną rzecz na sesję, w spokojnym tempie.',
    de: 'Sie stimmt, wenn dein Kopf von vorn gesehen kurveninnen neben der Scheibe ist und nicht darüber. Dann schau nach: innerer Ellbogen gebeugt, eine Pobacke neben dem Sitz, äußerer Oberschenkel am Tank. Vergleich Links- und Rechtskurven und änder pro Turn nur eine Sache, in ruhigem Tempo.',
    es: 'Vas bien si, visto de frente, tienes la cabeza por el lado interior de la cúpula y no encima. Luego mira: codo interior doblado, medio culo fuera del asiento y muslo exterior contra el depósito. Compara curvas a izquierda y a derecha, y cambia una sola cosa por tanda, a ritmo tranquilo.',
  },
  loggerWorth: {
    en: 'You don’t need one in your first seasons: a simple lap timer and a camera show you enough. It pays off once your laps are within a second of each other and you really sit down with the data in the evening, best with somebody who can read it. Before that, a day with an instructor brings more for the money.',
    pl: 'W pierwszych sezonach logger nie jest potrzebny: wystarczy prosty pomiar czasu i kamera. Opłaca się, gdy twoje kółka mieszczą się w jednej sekundzie i naprawdę siadasz wieczorem do danych, najlepiej z kimś, kto umie je czytać. Wcześniej za te same pieniądze więcej da dzień z instruktorem.',
    de: 'In den ersten Saisons brauchst du keinen Datenlogger: Ein einfacher Laptimer und eine Kamera zeigen dir genug. Er lohnt sich, wenn deine Runden innerhalb einer Sekunde liegen und du dich abends wirklich an die Daten setzt, am besten mit jemandem, der sie lesen kann. Vorher bringt ein Tag mit Instruktor mehr fürs Geld.',
    es: 'Las primeras temporadas no te hace falta: con un cronómetro sencillo y una cámara tienes bastante. Compensa cuando tus vueltas caben en un segundo y de verdad te sientas por la noche con los datos, mejor con alguien que sepa leerlos. Antes, por el mismo dinero, te da más un día con instructor.',
  },
  stopwatchWall: {
    en: 'Yes, with a stopwatch you can time a lap to within about three tenths. Stand where visitors are allowed, always in the same place, and press the lap button when the front wheel passes a fixed point, such as a post opposite. Write the times down and show them afterwards. Never lean over the pit wall.',
    pl: 'Tak, zwykłym stoperem zmierzysz kółko z dokładnością do około trzech dziesiątych. Stań tam, gdzie wolno gościom, zawsze w tym samym miejscu, i naciskaj międzyczas, gdy przednie koło mija stały punkt, na przykład słupek naprzeciwko. Zapisz czasy i pokaż je po jeździe. Nie wychylaj się za mur.',
    de: 'Ja, mit einer Stoppuhr triffst du eine Runde auf etwa drei Zehntel genau. Stell dich immer an dieselbe Stelle, wo Besucher hindürfen, und drück die Rundentaste, wenn das Vorderrad einen festen Punkt passiert, etwa einen Pfosten gegenüber. Schreib die Zeiten auf und zeig sie danach. Nie über die Mauer lehnen.',
    es: 'Sí, con un cronómetro normal mides una vuelta con un error de unas tres décimas. Ponte donde se permita estar a las visitas, siempre en el mismo sitio, y pulsa vuelta cuando la rueda delantera pase por un punto fijo, como un poste de enfrente. Apunta los tiempos y enséñalos después. No te asomes al muro.',
  },
  timesAtTrackDay: {
    en: 'Mostly nobody times you on a track day, because it isn’t a race, and some organizers even forbid timing because of the insurance. Ask at the office: often you can rent a transponder and find your times on a list or online. Otherwise use your own timer, if that’s allowed.',
    pl: 'Na track dayu zwykle nikt nie mierzy czasów, bo to nie wyścig, a niektórzy organizatorzy wręcz tego zabraniają przez ubezpieczenie. Zapytaj w biurze: często da się wypożyczyć transponder i znaleźć wyniki na liście albo w sieci. Jeśli nie, weź własny pomiar, o ile wolno.',
    de: 'Meistens misst beim Trackday niemand deine Zeit, weil es kein Rennen ist; manche Veranstalter verbieten es sogar wegen der Versicherung. Frag im Büro: Oft kannst du einen Transponder mieten und findest deine Zeiten auf einer Liste oder im Netz. Sonst nimm einen eigenen Laptimer, wenn er erlaubt ist.',
    es: 'En una rodada normalmente nadie te cronometra, porque no es una carrera, y algunos organizadores hasta lo prohíben por el seguro. Pregunta en la oficina: a menudo se alquila un transpondedor y los tiempos salen en una lista o en internet. Si no, usa tu propio cronómetro, si está permitido.',
  },
  cameraSettings: {
    en: 'Full HD with 60 frames a second is enough; 4K only fills the card and empties the battery. Choose a wide view and switch off horizon levelling, or you won’t see how far you lean. Start it in the paddock before you put your gloves on, and never touch it while riding.',
    pl: 'Wystarczy Full HD i 60 klatek na sekundę; 4K tylko zapycha kartę i zjada baterię. Ustaw szeroki kąt i wyłącz poziomowanie horyzontu, bo inaczej nie zobaczysz pochylenia. Włącz kamerę w padoku, zanim założysz rękawice, i nigdy nie dotykaj jej podczas jazdy.',
    de: 'Full HD mit 60 Bildern pro Sekunde reicht; 4K macht nur die Karte voll und den Akku leer. Nimm den weiten Bildwinkel und schalt die Horizontkorrektur aus, sonst siehst du die Schräglage nicht. Starte die Kamera im Fahrerlager, bevor du die Handschuhe anziehst, und fass sie beim Fahren nie an.',
    es: 'Con Full HD a 60 imágenes por segundo basta; el 4K solo llena la tarjeta y gasta batería. Pon ángulo amplio y quita la nivelación del horizonte, o no verás cuánto te inclinas. Enciende la cámara en el paddock, antes de ponerte los guantes, y no la toques nunca en marcha.',
  },
} satisfies Record<string, Texts>
