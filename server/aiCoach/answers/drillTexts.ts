import type { Texts } from '../../lib/language'

/** What to practise on the track, by the skill that it teaches. */
export const drillTexts = {
  smallBike: {
    en: 'A small or light motorcycle teaches a lot: you try lines, sliding and body position at speeds that forgive. Practise one thing at a time, and repeat it on your own motorcycle in the first calm session.',
    pl: 'Mały lub lekki motocykl dużo uczy: próbujesz linii, uślizgów i pozycji przy prędkościach, które wybaczają błędy. Ćwicz jedną rzecz naraz i powtórz ją na swoim motocyklu w pierwszej spokojnej sesji.',
    de: 'Auf einem kleinen oder leichten Motorrad lernst du viel: Du probierst Linien, Rutschen und Haltung bei Tempo, das Fehler verzeiht. Üb immer nur eine Sache und wiederhol sie auf deinem Motorrad im ersten ruhigen Turn.',
    es: 'Una moto pequeña o ligera enseña mucho: pruebas trazadas, derrapes y postura a velocidades que perdonan. Practica una sola cosa cada vez y repítela con tu moto en la primera tanda tranquila.',
  },
  carPark: {
    en: 'An empty car park with permission is good for braking to a cone, slow figures of eight and smooth clutch work, in full gear. Leave lean and speed for the track: there is no run-off between kerbs and lamp posts.',
    pl: 'Pusty parking, za zgodą właściciela, nadaje się do hamowania do pachołka, wolnych ósemek i płynnej pracy sprzęgłem, w pełnym stroju. Złożenia i prędkość zostaw na tor: między krawężnikami i latarniami nie ma poboczy.',
    de: 'Ein leerer Parkplatz taugt, mit Erlaubnis, fürs Bremsen auf ein Hütchen, langsame Achten und weiches Kuppeln, in voller Ausrüstung. Schräglage und Tempo heb dir für die Strecke auf: Zwischen Bordstein und Laterne gibt es keine Auslaufzone.',
    es: 'Un aparcamiento vacío, con permiso, sirve para frenar hasta un cono, hacer ochos lentos y soltar el embrague con suavidad, con todo el equipo. La inclinación y la velocidad, para el circuito: entre bordillos y farolas no hay escapatoria.',
  },
  leaning: {
    en: 'For more lean, take one wide corner that you know well, with steady throttle and your shoulders to the inside, and add a little pace every lap. Start with the side that you dislike, while you are fresh; the lean comes with the pace, never force it.',
    pl: 'Żeby składać się głębiej, weź jeden szeroki, dobrze znany zakręt, trzymaj stały gaz i barki do wewnątrz, i co okrążenie dokładaj po trochu tempa. Zacznij od strony, której nie lubisz, póki masz siły; złożenie przychodzi z tempem, nie wymuszaj go.',
    de: 'Nimm dir für mehr Schräglage eine weite Kurve, die du gut kennst, mit ruhigem Gas und den Schultern nach innen, und leg jede Runde etwas Tempo zu. Fang mit der ungeliebten Seite an, solange du frisch bist; die Schräglage kommt mit dem Tempo, erzwing sie nie.',
    es: 'Para inclinar más, elige una curva amplia que conozcas bien, con el gas constante y los hombros hacia dentro, y sube un poco el ritmo cada vuelta. Empieza por el lado que te cuesta, cuando aún no notes cansancio; la inclinación llega con el ritmo, nunca la fuerces.',
  },
  wet: {
    en: 'In the wet, do everything more gently: brake earlier and upright, lean less, roll the throttle on gently, and stay off kerbs and painted lines. Add a little pace every lap while the motorcycle stays calm.',
    pl: 'Na mokrym rób wszystko wolniej i płynniej: hamuj wcześniej i w pionie, składaj się mniej, łagodnie dodawaj gazu i omijaj tarki oraz malowane linie. Dopóki motocykl jest spokojny, dokładaj po trochu tempa co okrążenie.',
    de: 'Mach im Nassen alles langsamer und weicher: Brems früher und aufrecht, fahr weniger Schräglage, zieh das Gas sanft auf und meide Curbs und lackierte Linien. Leg jede Runde etwas zu, solange das Motorrad ruhig bleibt.',
    es: 'En mojado, hazlo todo más despacio y más suave: frena antes y con la moto recta, inclina menos, abre gas con tacto y evita los pianos y las líneas pintadas. Sube un poco el ritmo cada vuelta mientras la moto siga tranquila.',
  },
  trailBraking: {
    en: 'Release the brake as slowly as you lean in: full pressure while upright, a finger’s weight by the apex. Begin in one slow corner at an easy pace, so that you have grip to spare.',
    pl: 'Puszczaj hamulec tak powoli, jak się składasz: pełna siła w pionie, a przy apeksie już tylko ciężar palca. Zacznij od jednego wolnego zakrętu w spokojnym tempie, z zapasem przyczepności.',
    de: 'Lös die Bremse so langsam, wie du dich in die Kurve legst: aufrecht voller Druck, am Scheitel nur noch das Gewicht eines Fingers. Beginn in einer langsamen Kurve bei ruhigem Tempo, damit du Grip übrig hast.',
    es: 'Suelta el freno tan despacio como inclinas: toda la presión con la moto recta y solo el peso de un dedo en el vértice. Empieza en una curva lenta y a ritmo tranquilo, con agarre de sobra.',
  },
  braking: {
    en: 'Brake for one corner at the same marker for a whole session, and squeeze instead of grabbing. Move the marker only when every lap is alike.',
    pl: 'Przez całą sesję hamuj do jednego zakrętu w tym samym punkcie, narastająco, bez szarpania. Przesuń punkt dopiero, gdy każde okrążenie wygląda tak samo.',
    de: 'Brems für eine Kurve eine ganze Session lang an derselben Marke, mit wachsendem Druck statt ruckartig. Verschieb sie erst, wenn jede Runde gleich ist.',
    es: 'Frena para una curva en la misma referencia toda la tanda, apretando de forma progresiva. Muévela solo cuando todas las vueltas salgan iguales.',
  },
  brakingLater: {
    en: 'To brake later, take one corner and move your marker by five metres, no more, once three laps in a row were clean. Press hard early and ease off as you turn in; if you miss the apex or run wide, go back to the marker before.',
    pl: 'Żeby hamować później, weź jeden zakręt i przesuwaj swój punkt najwyżej o pięć metrów, dopiero po trzech czystych okrążeniach z rzędu. Mocno naciśnij od razu i odpuszczaj, wchodząc w zakręt; jeśli mijasz apeks albo wynosi Cię szeroko, wróć do poprzedniego punktu.',
    de: 'Um später zu bremsen, nimm dir eine Kurve vor und verschieb deine Marke um höchstens fünf Meter, wenn drei Runden hintereinander sauber waren. Drück früh kräftig und lös die Bremse beim Einlenken; verfehlst du den Scheitel oder kommst zu weit raus, geh zur Marke davor zurück.',
    es: 'Para frenar más tarde, elige una curva y mueve tu referencia cinco metros, no más, cuando salgan limpias tres vueltas seguidas. Aprieta fuerte al principio y suelta al girar; si no llegas al vértice o te vas largo, vuelve a la referencia anterior.',
  },
  shifting: {
    en: 'Finish braking hard first, then shift down one gear at a time with a short blip, and let the clutch out smoothly. Practise it well before a slow corner until the rear stays quiet every time.',
    pl: 'Najpierw mocno zahamuj, potem redukuj po jednym biegu z krótkim międzygazem i płynnie puszczaj sprzęgło. Ćwicz to z zapasem przed wolnym zakrętem, aż tył za każdym razem będzie spokojny.',
    de: 'Brems zuerst kräftig, schalt dann Gang für Gang mit einem kurzen Gasstoß zurück und lass die Kupplung weich kommen. Üb es weit vor einer langsamen Kurve, bis das Heck jedes Mal ruhig bleibt.',
    es: 'Primero frena fuerte; luego baja las marchas de una en una con un golpe de gas corto y suelta el embrague con suavidad. Practícalo con margen antes de una curva lenta hasta que la trasera vaya siempre tranquila.',
  },
  firstCorner: {
    en: 'For the first corner after the start, decide on your line on the grid, brake a little earlier than on a flying lap, and look past the riders ahead to the exit. On cold tires a clean exit wins more places than a late dive.',
    pl: 'Na pierwszy zakręt po starcie wybierz linię już na polach startowych, hamuj trochę wcześniej niż na szybkim okrążeniu i patrz ponad zawodnikami na wyjście. Na niedogrzanych oponach czyste wyjście daje więcej miejsc niż późny atak.',
    de: 'Leg dir für die erste Kurve nach dem Start schon in der Startaufstellung eine Linie zurecht, brems etwas früher als in einer fliegenden Runde und schau an den anderen vorbei zum Ausgang. Auf kalten Reifen bringt ein sauberer Ausgang mehr Plätze als ein später Angriff.',
    es: 'Para la primera curva tras la salida, decide tu trazada en la parrilla, frena un poco antes que en una vuelta lanzada y mira a la salida, más allá de los de delante. Con los neumáticos aún fríos, salir limpio gana más puestos que un ataque tardío.',
  },
  overtaking: {
    en: 'To overtake, leave a gap on the way in and get on the throttle earlier, so that you pass on the straight after the corner, with plenty of room. Plan it a lap ahead: find the corner where you are quicker. At a track day, don’t dive up the inside on the brakes, and never count on the other rider seeing you.',
    pl: 'Żeby wyprzedzić, zostaw odstęp na wejściu i wcześniej dodaj gazu, a miniesz go na prostej za zakrętem, z dużym zapasem miejsca. Zaplanuj to okrążenie wcześniej: znajdź zakręt, w którym jesteś szybciej. Na track dayu nie wciskaj się po wewnętrznej na hamowaniu i nigdy nie licz na to, że ktoś Cię widzi.',
    de: 'Lass zum Überholen am Eingang eine Lücke und geh früher ans Gas, dann kommst du auf der Geraden nach der Kurve mit viel Platz vorbei. Plan es eine Runde vorher: Such die Kurve, in der du schneller bist. Brems dich bei einem Trackday nicht innen hinein, und verlass dich nie darauf, dass der andere dich sieht.',
    es: 'Para adelantar, deja un hueco a la entrada y abre gas antes, y pasarás en la recta tras la curva, con mucho espacio. Prepáralo una vuelta antes: busca la curva donde vas más rápido. En una rodada no te metas por dentro en la frenada, y nunca cuentes con que el otro te vea.',
  },
  changingSides: {
    en: 'For quick changes of direction, push the inner handlebar firmly and take the weight over your feet, not your arms. Ride one chicane at three quarters of your pace and move your body just before the motorcycle.',
    pl: 'Do szybkich zmian kierunku zdecydowanie pchnij wewnętrzną stronę kierownicy i przenoś ciężar na nogach, nie na rękach. Przejeżdżaj jedną szykanę na trzy czwarte tempa i przesuwaj ciało tuż przed motocyklem.',
    de: 'Drück zum schnellen Umlegen das kurveninnere Lenkerende kräftig weg und verlager dein Gewicht über die Füße, nicht über die Arme. Fahr eine Schikane mit drei Vierteln deines Tempos und beweg den Körper kurz vor dem Motorrad.',
    es: 'Para cambiar rápido de lado, empuja con decisión el manillar interior y pasa el peso con los pies, no con los brazos. Haz una chicane a tres cuartos de tu ritmo y mueve el cuerpo justo antes que la moto.',
  },
  throttle: {
    en: 'Out of the corner, lift the motorcycle up first, then open the throttle in one smooth movement, as far as it stands upright. If the rear slides or you run wide, you opened it too early or too fast: wait until you see the exit.',
    pl: 'Na wyjściu najpierw podnieś motocykl, potem dodawaj gazu jednym płynnym ruchem, tyle, na ile stoi prosto. Jeśli tył się uślizguje albo wynosi Cię szeroko, gaz był za wcześnie albo za szybko: poczekaj, aż zobaczysz wyjście.',
    de: 'Richte das Motorrad am Ausgang zuerst auf und zieh dann das Gas in einer fließenden Bewegung auf, so weit, wie es aufrecht steht. Rutscht das Heck oder kommst du zu weit raus, war das Gas zu früh oder zu schnell da: Warte, bis du den Ausgang siehst.',
    es: 'A la salida, primero levanta la moto y luego abre gas en un solo movimiento suave, a medida que se pone recta. Si la trasera desliza o te vas largo, abriste demasiado pronto o demasiado rápido: espera a ver la salida.',
  },
  looking: {
    en: 'Your hands follow your eyes: look from the braking marker to the apex, from there to the exit, and past a rider in front of you, not at the wheel. Say “exit” into your helmet each time you turn in, until it is a habit.',
    pl: 'Ręce idą za wzrokiem: z punktu hamowania patrz na apeks, stamtąd na wyjście, a jadąc za kimś, patrz dalej niż on, nie na koło. Przy każdym wejściu powiedz w kasku „wyjście”, aż wejdzie Ci to w nawyk.',
    de: 'Die Hände folgen den Augen: Schau vom Bremspunkt zum Scheitel, von dort zum Ausgang, und an einem Vordermann vorbei statt auf das Rad. Sag bei jedem Einlenken „Ausgang“ in den Helm, bis es sitzt.',
    es: 'Las manos siguen a los ojos: mira de la referencia de frenada al vértice, de ahí a la salida, y más allá del que llevas delante, no a la rueda. Di «salida» dentro del casco cada vez que gires, hasta que te salga solo.',
  },
  crests: {
    en: 'Before a crest, pick something beyond it that you see early, like a tree or a marshal’s post, and steer towards it; look for the road again as soon as you are over. Keep the throttle steady and the motorcycle as upright as you can at the top, where it gets light.',
    pl: 'Przed szczytem wzniesienia wybierz coś za nim, co widać wcześnie, na przykład drzewo albo stanowisko sędziów, i jedź w tę stronę; zaraz za szczytem znów szukaj wzrokiem toru. Na górze, gdzie motocykl robi się lekki, trzymaj stały gaz i jak najmniejsze złożenie.',
    de: 'Such dir vor einer Kuppe dahinter etwas, das du früh siehst, etwa einen Baum oder einen Streckenposten, und fahr darauf zu; gleich hinter der Kuppe suchst du wieder die Strecke. Halt oben, wo das Motorrad leicht wird, das Gas ruhig und das Motorrad so aufrecht wie möglich.',
    es: 'Antes de un cambio de rasante, elige detrás algo que veas pronto, como un árbol o un puesto de comisarios, y ve hacia allí; nada más pasarlo, vuelve a buscar la pista. Arriba, donde la moto se aligera, mantén el gas constante y la moto lo más recta posible.',
  },
  body: {
    en: 'Move half off the seat before you brake, hold on with the outer knee at the tank, and take your head and shoulders to the inside with loose arms. Don’t reach for the ground: the knee touches by itself once the position is right.',
    pl: 'Zsuń się z siedzenia do połowy jeszcze przed hamowaniem, trzymaj się zewnętrznym kolanem baku i przenieś głowę z barkami do wewnątrz, z luźnymi rękami. Nie sięgaj ziemi: przy dobrej pozycji kolano dotknie jej samo.',
    de: 'Rutsch schon vor dem Bremsen halb vom Sitz, halt dich mit dem äußeren Knie am Tank und nimm Kopf und Schultern mit lockeren Armen nach innen. Such nicht den Boden: Stimmt die Haltung, kommt das Knie von selbst hin.',
    es: 'Saca medio cuerpo del asiento antes de frenar, sujétate con la rodilla exterior en el depósito y lleva la cabeza y los hombros hacia dentro, con los brazos sueltos. No busques el suelo: con buena postura, la rodilla llega sola.',
  },
  starting: {
    en: 'For the start, hold the revs steady, let the clutch out to the point where it bites, and release the rest only as you roll, with your weight forward. Do two or three at a time where it is allowed, and let the clutch cool in between.',
    pl: 'Na starcie trzymaj stałe obroty, puść sprzęgło do punktu, w którym łapie, a resztę dopiero, gdy ruszysz, z ciężarem z przodu. Rób po dwa, trzy starty tam, gdzie wolno, i daj sprzęgłu ostygnąć.',
    de: 'Halt beim Start die Drehzahl ruhig, lass die Kupplung bis zum Schleifpunkt kommen und den Rest erst im Rollen, mit dem Gewicht nach vorn. Üb zwei, drei Starts am Stück, wo es erlaubt ist, und lass die Kupplung dazwischen abkühlen.',
    es: 'En la salida, mantén el régimen estable, suelta el embrague hasta que muerda y el resto solo cuando ya ruedes, con el peso delante. Haz dos o tres seguidas donde esté permitido y deja enfriar el embrague.',
  },
  line: {
    en: 'For a better line, pick three points in one corner (where you turn in, the apex, the exit kerb) and touch all three for a whole session. If you run out of road at the exit, turn in later, not faster.',
    pl: 'Żeby poprawić linię, wybierz w jednym zakręcie trzy punkty (skręt, apeks, tarka na wyjściu) i trafiaj we wszystkie przez całą sesję. Jeśli na wyjściu brakuje Ci toru, skręcaj później, a nie szybciej.',
    de: 'Such dir für eine bessere Linie in einer Kurve drei Punkte (Einlenkpunkt, Scheitel, Curb am Ausgang) und triff sie eine ganze Session lang. Geht dir am Ausgang die Strecke aus, lenk später ein, nicht schneller.',
    es: 'Para trazar mejor, elige tres puntos en una curva (donde giras, el vértice y el piano de salida) y pasa por los tres toda una tanda. Si te falta pista a la salida, gira más tarde, no más rápido.',
  },
  runningWide: {
    en: 'Running wide mostly begins on the way in: turn in later for a later apex, take your eyes to the exit before you get there, and open the throttle only as you pick the motorcycle up. Practise it in one corner for a whole session.',
    pl: 'Wynoszenie zwykle zaczyna się już na wejściu: skręcaj później, na późniejszy apeks, przenieś wzrok na wyjście, zanim tam dojedziesz, i dodawaj gazu dopiero, gdy podnosisz motocykl. Ćwicz to w jednym zakręcie przez całą sesję.',
    de: 'Zu weit raus kommst du meist schon durch den Eingang: Lenk später ein, für einen späteren Scheitel, nimm den Blick zum Ausgang, bevor du dort bist, und gib erst Gas, wenn du das Motorrad aufrichtest. Üb das eine ganze Session lang in einer Kurve.',
    es: 'Irse largo suele empezar a la entrada: gira más tarde, para un vértice más tardío, lleva la vista a la salida antes de llegar y abre gas solo cuando levantes la moto. Practícalo en una curva toda una tanda.',
  },
  cornering: {
    en: 'For cornering, pick one corner for a whole session on the track: look to its exit before you turn in, at a pace that leaves you time for it.',
    pl: 'Na jazdę w zakrętach: wybierz na torze jeden zakręt na całą sesję i patrz na jego wyjście, zanim skręcisz, w tempie, które na to pozwala.',
    de: 'Fürs Kurvenfahren nimm dir auf der Strecke eine ganze Session lang eine Kurve vor: Schau zum Ausgang, bevor du einlenkst, in einem Tempo, das dir Zeit dafür lässt.',
    es: 'Para las curvas, elige una en pista para toda la tanda: mira a la salida antes de girar, a un ritmo que te deje tiempo para ello.',
  },
} satisfies Record<string, Texts>
