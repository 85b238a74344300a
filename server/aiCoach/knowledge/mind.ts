/** What holds for every rider, whatever his records say: the mind of a rider. */

import type { Texts } from '../../lib/language'

/**
 * Holds fixed riding advice on nerves, focus and motivation as plain strings, with no logic and no
 * rider data mixed in. Each key names one situation and carries the same answer in en, pl, de and
 * es, so a changed figure, such as the 80 percent in tooConfident, has to change in all four.
 * Using satisfies instead of a type annotation checks every entry against Texts yet keeps the
 * literal keys, so a misspelled key fails at compile time; annotated as Record<string, Texts>, it
 * would pass. Several answers share the cue brake, turn, exit, so rewording it in one makes them
 * drift apart.
 */
export const mind = {
  fearOneCorner: {
    en: 'Ride that one corner at a pace that feels boring: brake a little earlier, fix a braking point and a turn-in point, then look to the exit. Repeat it the same way for a few laps and only then add speed in tiny steps. An instructor in front of you helps a lot.',
    pl: 'Przejeżdżaj ten zakręt w tempie, które aż nudzi: hamuj trochę wcześniej, ustal punkt hamowania i skrętu, potem patrz na wyjście. Powtórz to tak samo przez kilka okrążeń i dopiero wtedy dokładaj po odrobinie. Bardzo pomaga instruktor jadący przed tobą.',
    de: 'Fahr genau diese Kurve so langsam, dass sie langweilig wird: etwas früher bremsen, fester Bremspunkt, fester Einlenkpunkt, dann Blick zum Ausgang. Mach das ein paar Runden lang gleich und leg erst danach in kleinen Schritten zu. Ein Instruktor vor dir hilft sehr.',
    es: 'Pasa esa curva a un ritmo que te aburra: frena un poco antes, fija un punto de frenada y otro de giro, y luego mira a la salida. Repítelo igual unas cuantas vueltas y solo después sube en pasos muy pequeños. Llevar delante a un monitor ayuda mucho.',
  },
  fearAfterCrash: {
    en: 'First find out why it happened, because a crash with a known cause frightens less. Then ride well below your old pace, in a slower group if need be, and add a little only when it feels easy. If the fear stays for months, an instructor or a sports psychologist can help.',
    pl: 'Najpierw ustal, dlaczego do tego doszło, bo gleba ze znaną przyczyną mniej straszy. Potem jedź wyraźnie poniżej dawnego tempa, choćby w wolniejszej grupie, i dokładaj dopiero, gdy jest lekko. Jeśli lęk trwa miesiącami, pomoże instruktor albo psycholog sportu.',
    de: 'Klär zuerst, warum es passiert ist, denn ein Sturz mit bekannter Ursache macht weniger Angst. Fahr dann deutlich unter deinem alten Tempo, notfalls eine Gruppe tiefer, und leg erst zu, wenn es leicht geht. Bleibt die Angst monatelang, hilft ein Instruktor oder Sportpsychologe.',
    es: 'Primero averigua por qué pasó: una caída con causa conocida asusta menos. Luego rueda bastante por debajo de tu ritmo de antes, si hace falta en un grupo más lento, y sube solo cuando te resulte fácil. Si el miedo dura meses, busca un monitor o un psicólogo deportivo.',
  },
  concentrationFades: {
    en: 'When your mind wanders, say the next marker to yourself: brake, turn, exit. If that no longer works, ease off for a lap, and if you still miss your points, come in. Plan 10 to 15 good minutes instead of a full session, and drink and rest in the shade before the next one.',
    pl: 'Gdy myśli uciekają, mów sobie w kasku kolejny punkt: hamuj, skręt, wyjście. Jeśli to nie działa, odpuść na jedno okrążenie, a gdy dalej mijasz swoje punkty, zjedź. Lepiej 10 do 15 dobrych minut niż cała sesja, a potem woda i odpoczynek w cieniu.',
    de: 'Wenn die Gedanken abschweifen, sag dir den nächsten Punkt vor: bremsen, einlenken, Ausgang. Klappt das nicht, nimm eine Runde Tempo raus; triffst du deine Punkte dann immer noch nicht, fahr rein. Besser 10 bis 15 gute Minuten als ein ganzer Turn, danach trinken und im Schatten ausruhen.',
    es: 'Cuando se te vaya la cabeza, dite el siguiente punto: freno, giro, salida. Si no funciona, baja el ritmo una vuelta, y si sigues sin acertar tus puntos, entra. Mejor 10 o 15 minutos buenos que una tanda entera; luego bebe y descansa a la sombra.',
  },
  compareWithOthers: {
    en: 'Compare yourself with your own last visit, not with people who have other bikes, tires and years on track. If a friend is faster, ask for a few laps behind them at your pace and copy one thing in one corner. And put the others’ times away until the evening.',
    pl: 'Porównuj się ze swoją poprzednią wizytą, a nie z ludźmi, którzy mają inny sprzęt, inne opony i lata jazdy za sobą. Jeśli ktoś znajomy jest szybszy, poproś o poprowadzenie kilku kółek w twoim tempie i podpatrz jedną rzecz w jednym zakręcie. Cudze czasy odłóż do wieczora.',
    de: 'Miss dich an deinem letzten Besuch und nicht an Leuten mit anderem Motorrad, anderen Reifen und mehr Jahren auf der Strecke. Ist ein Kumpel schneller, lass ihn ein paar Runden in deinem Tempo vorfahren und schau dir in einer Kurve eine Sache ab. Fremde Zeiten liest du erst abends.',
    es: 'Compárate con tu última visita, no con gente que lleva otra moto, otras ruedas y más años de pista. Si un amigo es más rápido, pídele que ruede unas vueltas delante de ti a tu ritmo y cópiale una sola cosa en una curva. Los tiempos de los demás, déjalos para la noche.',
  },
  angerAfterSession: {
    en: 'Take off your helmet, walk for ten minutes and talk to nobody about it. Then write down one thing that was good and one you will do differently. If somebody put you in danger, tell the organizer instead of arguing. Go out again only when you are calm: angry riders brake late and overtake badly.',
    pl: 'Zdejmij kask, przejdź się dziesięć minut i z nikim o tym nie gadaj. Potem zapisz jedną rzecz, która wyszła, i jedną, którą zrobisz inaczej. Jeśli ktoś stworzył zagrożenie, zgłoś to organizatorowi, zamiast się kłócić. Wyjedź dopiero na spokojnie, bo w złości hamuje się za późno i źle wyprzedza.',
    de: 'Helm ab, zehn Minuten gehen und mit niemandem darüber reden. Schreib dann eine Sache auf, die gut war, und eine, die du anders machst. Hat dich jemand gefährdet, sag es dem Veranstalter, statt zu streiten. Fahr erst wieder raus, wenn du ruhig bist: Wer wütend ist, bremst zu spät und überholt schlecht.',
    es: 'Quítate el casco, camina diez minutos y no lo comentes con nadie. Luego apunta una cosa que salió bien y otra que harás distinta. Si alguien te puso en peligro, díselo al organizador en vez de discutir. Sal otra vez solo cuando se te haya pasado: con rabia se frena tarde y se adelanta mal.',
  },
  overtakenPushing: {
    en: 'When somebody passes you, breathe out and keep your own braking points for one whole lap; they may have better tires or years more practice. Follow only if it feels easy. If you notice that you brake later just because of them, let them go.',
    pl: 'Gdy ktoś cię mija, wypuść powietrze i przez całe okrążenie trzymaj swoje punkty hamowania; on może mieć lepsze opony i lata praktyki. Jedź za nim tylko wtedy, gdy przychodzi ci to lekko. Hamujesz później tylko przez niego? Puść go.',
    de: 'Überholt dich einer, atme aus und behalt eine ganze Runde lang deine eigenen Bremspunkte; er hat vielleicht bessere Reifen oder Jahre mehr Übung. Folg ihm nur, wenn es leicht geht. Bremst du nur seinetwegen später, lass ihn ziehen.',
    es: 'Cuando te pasen, suelta el aire y mantén tus puntos de frenada una vuelta entera: el otro puede llevar mejores ruedas o años de práctica. Síguelo solo si te sale fácil. Si notas que frenas más tarde solo por él, déjalo ir.',
  },
  visualiseLap: {
    en: 'Sit down, close your eyes and ride one lap at real speed in your head: braking point, gear, turn-in, apex, exit of every corner. Move your hands and head with it and time yourself with a stopwatch. Two or three laps in the evening and one before each session are enough.',
    pl: 'Usiądź, zamknij oczy i przejedź w głowie okrążenie w prawdziwym tempie: punkt hamowania, bieg, skręt, wierzchołek i wyjście z każdego zakrętu. Ruszaj przy tym rękami i głową, a czas mierz stoperem. Wystarczą dwa, trzy kółka wieczorem i jedno przed sesją.',
    de: 'Setz dich hin, Augen zu, und fahr im Kopf eine Runde im echten Tempo: Bremspunkt, Gang, Einlenken, Scheitel und Ausgang jeder Kurve. Beweg Hände und Kopf mit und stopp die Zeit. Zwei, drei Runden am Abend und eine vor jedem Turn reichen.',
    es: 'Siéntate, cierra los ojos y da una vuelta mental a ritmo real: frenada, marcha, giro, vértice y salida de cada curva. Mueve las manos y la cabeza y cronométrate. Bastan dos o tres vueltas por la noche y una antes de cada tanda.',
  },
  preSessionRoutine: {
    en: 'Do the same things in the same order every time: 20 minutes before, toilet and a few sips of water; 15 minutes before, loosen up; 10 minutes before, suit and one thought for the session; 5 minutes before, earplugs, helmet, gloves and onto the bike. Phone away from the first step on.',
    pl: 'Rób zawsze to samo w tej samej kolejności: 20 minut przed toaleta i kilka łyków wody, 15 minut przed rozruszanie ciała, 10 minut przed kombinezon i jedna myśl na sesję, 5 minut przed zatyczki do uszu, kask, rękawice i na motocykl. Telefon odłóż już przy pierwszym kroku.',
    de: 'Mach immer dasselbe in derselben Reihenfolge: 20 Minuten vorher Toilette und ein paar Schlucke Wasser, 15 Minuten vorher lockern, 10 Minuten vorher Kombi und ein Gedanke für den Turn, 5 Minuten vorher Ohrstöpsel, Helm, Handschuhe und aufs Motorrad. Das Handy bleibt ab Schritt eins weg.',
    es: 'Haz siempre lo mismo en el mismo orden: 20 minutos antes, baño y unos sorbos de agua; 15 antes, soltar el cuerpo; 10 antes, mono y una sola idea para la tanda; 5 antes, tapones, casco, guantes y a la moto. El móvil, guardado desde el primer paso.',
  },
  headFullOfAdvice: {
    en: 'Pick one piece of advice per session and leave the rest in the garage; the head can steer only one thing at speed. Start with where you look, as it improves most of the others too. If two people contradict each other, keep to the one who has seen you ride.',
    pl: 'Wybierz jedną radę na sesję, a resztę zostaw w boksie; przy prędkości głowa ogarnia tylko jedną rzecz. Zacznij od wzroku, bo on poprawia też większość pozostałych. Gdy dwie osoby mówią co innego, słuchaj tej, która widziała cię na torze.',
    de: 'Nimm pro Turn einen einzigen Tipp mit und lass den Rest in der Box; bei Tempo kann der Kopf nur eine Sache steuern. Fang mit dem Blick an, der verbessert das meiste andere gleich mit. Widersprechen sich zwei, hör auf den, der dich fahren gesehen hat.',
    es: 'Llévate un solo consejo por tanda y deja el resto en el box: a ritmo, la cabeza solo maneja una cosa. Empieza por la mirada, que mejora casi todo lo demás. Si dos personas se contradicen, haz caso a quien te haya visto rodar.',
  },
  fearInTheWay: {
    en: 'Somebody is the slowest in every group, and the others are used to it. Tell the organizer that you are new, start in the slowest group and keep a steady, predictable line; finding the way past is the job of those behind. Don’t look back and don’t swerve aside.',
    pl: 'W każdej grupie ktoś jest najwolniejszy i wszyscy są do tego przyzwyczajeni. Powiedz organizatorowi, że zaczynasz, wybierz najwolniejszą grupę i jedź równo, przewidywalnie; jak cię minąć, to zadanie tych z tyłu. Nie oglądaj się i nie uskakuj na bok.',
    de: 'In jeder Gruppe ist einer der Langsamste, daran sind alle gewöhnt. Sag dem Veranstalter, dass du neu bist, fang in der langsamsten Gruppe an und fahr gleichmäßig und berechenbar; vorbeizukommen ist Aufgabe der Hinteren. Nicht umdrehen, nicht zur Seite zucken.',
    es: 'En todos los grupos hay alguien que va el último, y los demás están acostumbrados. Dile al organizador que es tu primera vez, empieza en el grupo más lento y rueda constante y previsible: pasarte es tarea de los de atrás. No mires atrás ni te apartes de golpe.',
  },
  noAppetiteNerves: {
    en: 'Drink your food: a banana blended with milk or oat drink, or a yoghurt drink, two hours before you ride. Then a bite of banana or bread every half hour; after the first session the hunger usually comes back. If you feel shaky or light-headed, eat first and ride later.',
    pl: 'Wypij jedzenie: banan zmiksowany z mlekiem lub napojem owsianym albo jogurt pitny dwie godziny przed jazdą. Potem co pół godziny kęs banana lub chleba; po pierwszej sesji głód zwykle wraca. Gdy trzęsą ci się ręce lub kręci w głowie, najpierw zjedz, potem jedź.',
    de: 'Trink dein Essen: eine Banane mit Milch oder Haferdrink gemixt oder einen Trinkjoghurt, zwei Stunden vor dem Fahren. Danach jede halbe Stunde ein Bissen Banane oder Brot; nach dem ersten Turn kommt der Hunger meist von selbst. Bist du zittrig oder schwummrig, erst essen, dann fahren.',
    es: 'Bébete la comida: un plátano batido con leche o bebida de avena, o un yogur líquido, dos horas antes de rodar. Después, un bocado de plátano o pan cada media hora; tras la primera tanda suele volver el hambre. Si tienes temblores o mareo, primero come y luego rueda.',
  },
  toiletBeforeSession: {
    en: 'Go 20 minutes before your session, before you close the suit; excitement does this to nearly everybody. Don’t drink less, but in sips through the whole day instead of half a litre just before, and no coffee in the last hour. Wear underwear that comes down quickly.',
    pl: 'Idź do toalety 20 minut przed sesją, zanim zapniesz kombinezon; z emocji ma tak prawie każdy. Nie pij mniej, tylko łykami przez cały dzień zamiast pół litra tuż przed jazdą, a w ostatniej godzinie bez kawy. Pod spód bierz bieliznę, którą szybko zdejmiesz.',
    de: 'Geh 20 Minuten vor dem Turn aufs Klo, bevor du die Kombi schließt; die Aufregung macht das bei fast allen. Trink nicht weniger, sondern in Schlucken über den ganzen Tag statt einen halben Liter kurz vorher, und in der letzten Stunde keinen Kaffee. Zieh drunter was an, das schnell runtergeht.',
    es: 'Ve al baño 20 minutos antes de la tanda, antes de cerrar el mono; con la emoción le pasa a casi todo el mundo. No bebas menos: hazlo a sorbos durante todo el día y no medio litro justo antes, y nada de café en la última hora. Debajo lleva ropa que se baje rápido.',
  },
  trainingMotivation: {
    en: 'Make it so small that you can’t say no: put on your shoes and do ten minutes, on two fixed days a week. Most times you will carry on. It also helps to book the first track day now and to train with somebody who waits for you.',
    pl: 'Zrób to tak małe, że nie da się odmówić: buty na nogi i dziesięć minut, w dwa stałe dni tygodnia. Zwykle i tak pociągniesz dalej. Pomaga też już teraz zapisać się na pierwszy trackday i ćwiczyć z kimś, kto na ciebie czeka.',
    de: 'Mach es so klein, dass du nicht Nein sagen kannst: Schuhe an und zehn Minuten, an zwei festen Tagen pro Woche. Meist machst du dann weiter. Es hilft auch, jetzt schon den ersten Trackday zu buchen und mit jemandem zu trainieren, der auf dich wartet.',
    es: 'Hazlo tan pequeño que no puedas decir que no: zapatillas puestas y diez minutos, dos días fijos por semana. Casi siempre seguirás. También ayuda reservar ya la primera rodada y entrenar con alguien que te espere.',
  },
  stiffOnBike: {
    en: 'Almost everybody is stiff in the first laps, and you can change that. In the five minutes before you get on, circle your arms and hips and do ten slow lunges. On the straights breathe out and drop your shoulders. At home loosen hips and upper back for ten minutes, three times a week.',
    pl: 'Prawie każdy jest na początku sztywny i da się to zmienić. Przed wsiadaniem krąż przez pięć minut ramionami i biodrami i zrób dziesięć powolnych wykroków. Na prostej wypuść powietrze i opuść barki. W domu rozruszaj biodra i górę pleców, dziesięć minut trzy razy w tygodniu.',
    de: 'Fast jeder ist am Anfang steif, und das lässt sich ändern. Lass vor dem Aufsteigen fünf Minuten lang Arme und Hüfte kreisen und mach zehn langsame Ausfallschritte. Auf der Geraden ausatmen und die Schultern fallen lassen. Lockere zu Hause dreimal die Woche zehn Minuten Hüfte und oberen Rücken.',
    es: 'Casi todo el mundo va rígido al principio, y eso se puede cambiar. Antes de subirte, cinco minutos de círculos con brazos y cadera y diez zancadas lentas. En la recta suelta el aire y baja los hombros. En casa, diez minutos para soltar cadera y espalda alta, tres veces por semana.',
  },
  sleepyFirstSession: {
    en: 'Being slow to wake up is normal: ride the first session gently, and skip it if you’re still really sleepy. Get up two hours before you ride, go out into the daylight, drink a glass of water and walk briskly for ten minutes; a coffee is fine too. Save the pace for the second session.',
    pl: 'Wolne rozkręcanie się rano jest normalne: pierwszą sesję jedź spokojnie, a jeśli dalej chce ci się spać, odpuść ją. Wstań dwie godziny przed jazdą, wyjdź na światło dzienne, wypij szklankę wody i przejdź się szybko przez dziesięć minut; kawa też może być. Tempo zostaw na drugą sesję.',
    de: 'Morgens langsam in Gang zu kommen ist normal: Fahr den ersten Turn ruhig, und lass ihn aus, wenn du noch richtig müde bist. Steh zwei Stunden vor dem Fahren auf, geh raus ans Tageslicht, trink ein Glas Wasser und geh zehn Minuten zügig; Kaffee ist auch okay. Das Tempo hebst du dir für den zweiten Turn auf.',
    es: 'Tardar en despertarse es normal: haz la primera tanda tranquila, y sáltatela si aún tienes sueño de verdad. Levántate dos horas antes de rodar, sal a la luz del día, bebe un vaso de agua y camina rápido diez minutos; un café también vale. Deja el ritmo para la segunda tanda.',
  },
  lostJoy: {
    en: 'That happens to many riders and mostly passes, so don’t give up or sell anything yet. Ride one day without a timer or a goal, with friends or on a small bike. If the fun doesn’t come back, take two months off; never go out only because it’s paid for. If nothing else is fun either, talk to a doctor.',
    pl: 'Zdarza się to wielu osobom i zwykle mija, więc na razie nie kończ i niczego nie sprzedawaj. Przejedź dzień bez stopera i celów, ze znajomymi albo na małym moto. Radość nie wraca? Zrób dwa miesiące przerwy; nigdy nie jedź tylko dlatego, że zapłacone. Nic innego też nie cieszy? Porozmawiaj z lekarzem.',
    de: 'Das geht vielen so und gibt sich meist wieder, also hör noch nicht auf und verkauf nichts. Fahr einen Tag ohne Zeitnahme und Ziel, mit Freunden oder auf einem kleinen Bike. Kommt der Spaß nicht wieder, mach zwei Monate Pause; fahr nie nur, weil es bezahlt ist. Freut dich auch sonst nichts, sprich mit einem Arzt.',
    es: 'Le ocurre a mucha gente y suele pasarse, así que no lo dejes ni vendas nada todavía. Rueda un día sin crono ni objetivos, con amigos o con una moto pequeña. Si no vuelven las ganas, descansa dos meses, y nunca salgas solo porque ya está pagado. Si tampoco disfrutas con nada más, habla con un médico.',
  },
  beingWatched: {
    en: 'Almost everybody rides tenser in front of people they know, so let them watch from the second session on. Ask them not to call out times or give tips. Don’t look for them or wave; say your next marker to yourself instead. If you notice that you’re showing off, take a few laps at an easy pace.',
    pl: 'Prawie każdy jedzie bardziej spięty, gdy patrzą znajomi, więc niech oglądają dopiero od drugiej sesji. Poproś, żeby nie podawali czasów ani rad. Nie szukaj ich wzrokiem i nie machaj, tylko mów sobie następny punkt na torze. Gdy zauważysz, że się popisujesz, przejedź kilka kółek na luzie.',
    de: 'Fast jeder fährt verkrampfter, wenn Bekannte zuschauen, also lass sie erst ab dem zweiten Turn gucken. Bitte sie, keine Zeiten und Tipps zu rufen. Such sie nicht mit den Augen und wink nicht, sag dir lieber den nächsten Punkt vor. Merkst du, dass du angibst, fahr ein paar Runden ganz entspannt.',
    es: 'Casi todo el mundo va más tenso cuando miran los suyos, así que mejor que vengan a partir de la segunda tanda. Pídeles que no canten tiempos ni den consejos. No los busques con la mirada ni saludes: repítete tu próxima referencia. Si notas que te estás luciendo, haz unas vueltas a ritmo relajado.',
  },
  nervousWhenLeading: {
    en: 'Nearly everybody gets nervous in front: don’t look back, and ride the same markers as before, neither faster nor slower. Breathe out on the straight and name the next marker: brake, turn, exit. Read your lead once a lap from the pit board. If someone gets past, follow calmly and wait for your chance.',
    pl: 'Na prowadzeniu denerwuje się prawie każdy: nie oglądaj się i jedź na te same punkty co wcześniej, ani szybciej, ani wolniej. Na prostej zrób wydech i nazywaj kolejny punkt: hamuj, skręć, wyjście. Przewagę czytaj raz na kółko z tablicy. Jeśli ktoś cię minie, jedź spokojnie za nim i czekaj na okazję.',
    de: 'Vorne wird fast jeder nervös: Schau nicht zurück und fahr dieselben Punkte wie vorher, weder schneller noch langsamer. Atme auf der Geraden aus und sag dir den nächsten Punkt: bremsen, einlenken, raus. Den Vorsprung liest du einmal pro Runde von der Tafel. Überholt dich einer, bleib ruhig dran und wart auf deine Chance.',
    es: 'En cabeza se pone nervioso casi todo el mundo: no mires atrás y rueda con las mismas referencias de antes, ni más rápido ni más lento. En la recta suelta el aire y nombra lo siguiente: frena, gira, salida. Lee tu ventaja una vez por vuelta en la pizarra. Si te pasan, sigue con calma y espera tu momento.',
  },
  tooConfident: {
    en: 'Feeling unbeatable is a warning sign: after a great lap ease off a little instead of adding more. Other signs are braking later every lap, passing where you’d normally wait, or laughing off a scare. After a scare ride a calm lap; after a second one come in, and ride the next session at 80 percent.',
    pl: 'Poczucie, że nic ci nie grozi, to znak ostrzegawczy: po świetnym kółku trochę odpuść, zamiast dokładać. Inne sygnały: co okrążenie późniejsze hamowanie, wyprzedzanie tam, gdzie zwykle czekasz, żarty z groźnych chwil. Po groźnej chwili przejedź spokojne kółko; po drugiej zjedź, a następną sesję jedź na 80 procent.',
    de: 'Sich unschlagbar zu fühlen ist ein Warnzeichen: Nimm nach einer Superrunde etwas raus, statt noch draufzulegen. Andere Zeichen: jede Runde später bremsen, überholen, wo du sonst wartest, einen Schreck weglachen. Nach einem Schreck fahr eine ruhige Runde; nach dem zweiten komm rein und fahr den nächsten Turn mit 80 Prozent.',
    es: 'Sentirte invencible es una señal de aviso: después de una gran vuelta afloja un poco en vez de apretar más. Otras señales: frenar cada vez más tarde, adelantar donde sueles esperar o reírte de un susto. Tras un susto, haz una vuelta tranquila; tras el segundo, entra en boxes y haz la siguiente tanda al 80 por ciento.',
  },
  wiredAfterRiding: {
    en: 'Buzzing for hours after riding is normal and goes away by itself. Walk for 20 minutes, take a warm shower, eat something light and write three lines about the day; then no more videos, coffee or alcohol. If you’ve slept badly and still feel tired in the morning, leave out the first session.',
    pl: 'Nakręcenie jeszcze kilka godzin po jeździe jest normalne i samo mija. Przejdź się 20 minut, weź ciepły prysznic, zjedz coś lekkiego i zapisz trzy zdania o tym dniu; potem już bez filmików, kawy i alkoholu. Jeśli noc była kiepska i rano dalej czujesz zmęczenie, odpuść pierwszą sesję.',
    de: 'Noch Stunden nach dem Fahren aufgedreht zu sein ist normal und legt sich von selbst. Geh 20 Minuten spazieren, dusch warm, iss etwas Leichtes und schreib drei Sätze zum Tag auf; danach keine Videos, kein Kaffee, kein Alkohol. War die Nacht schlecht und bist du morgens noch müde, lass den ersten Turn aus.',
    es: 'Seguir con el subidón horas después de rodar es normal y se pasa solo. Camina 20 minutos, dúchate con agua templada, cena ligero y escribe tres frases sobre el día; después, nada de vídeos, café ni alcohol. Si has dormido mal y por la mañana sigues con cansancio, sáltate la primera tanda.',
  },
  headElsewhere: {
    en: 'Ride only if you can leave your worries in the paddock. Write them down, put the phone away and ride the first session at 70 percent. If you’re still thinking about them after three laps, or miss a marker, come in and leave it for that day. A long walk clears the head better than a fast lap.',
    pl: 'Jedź tylko wtedy, gdy umiesz zostawić zmartwienia w padoku. Zapisz je na kartce, odłóż telefon i przejedź pierwszą sesję na 70 procent. Jeśli po trzech kółkach dalej o nich myślisz albo przegapisz punkt hamowania, zjedź i na ten dzień odpuść. Długi spacer oczyszcza głowę lepiej niż szybkie kółko.',
    de: 'Fahr nur, wenn du deine Sorgen im Fahrerlager lassen kannst. Schreib sie auf, leg das Handy weg und fahr den ersten Turn mit 70 Prozent. Denkst du nach drei Runden immer noch daran oder verpasst einen Bremspunkt, komm rein und lass es für diesen Tag. Ein langer Spaziergang macht den Kopf freier als eine schnelle Runde.',
    es: 'Rueda solo si puedes dejar las preocupaciones en el paddock. Escríbelas, guarda el móvil y haz la primera tanda al 70 por ciento. Si tras tres vueltas sigues pensando en ellas o se te pasa una referencia, entra y déjalo por ese día. Un buen paseo despeja la cabeza más que una vuelta rápida.',
  },
} satisfies Record<string, Texts>
