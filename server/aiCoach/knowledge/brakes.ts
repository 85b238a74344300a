/** What holds for every rider, whatever his records say: the brakes. */

import type { Texts } from '../../lib/language'

/**
 * Holds ready-made advice on motorcycle brakes, one entry per question, each written out in
 * English, Polish, German and Spanish. It is plain data without placeholders, so what an entry
 * says is the same for every rider. `satisfies` checks the entries against `Texts` but keeps the
 * literal keys, so `keyof typeof brakes` stays a union of the entry names instead of widening to
 * `string`. The four languages of an entry give the same instructions and limits, so change them
 * together. Some limits also recur across entries: the 3 mm of lining stands in both
 * `padThickness` and `padsRoadAndTrack`, and changing one alone would make the answers contradict
 * each other.
 */
export const brakes = {
  leverToBar: {
    en: 'Stop riding: pump the lever, brake early and with the rear too, raise your left hand and come in. It’s mostly air or boiled fluid. Even if the lever is firm again once cold, check for leaks and worn pads and bleed it with fresh fluid before you go back out. If it stays soft, workshop.',
    pl: 'Przerwij jazdę: pompuj klamką, hamuj wcześnie, także tyłem, podnieś lewą rękę i zjedź. To zwykle powietrze albo zagotowany płyn. Nawet jeśli po ostygnięciu klamka znów jest twarda, przed wyjazdem sprawdź wycieki i klocki i odpowietrz na świeżym płynie. Dalej miękka? Do warsztatu.',
    de: 'Fahr nicht weiter: Hebel pumpen, früh und auch hinten bremsen, linke Hand heben und reinkommen. Meist ist es Luft oder gekochte Bremsflüssigkeit. Auch wenn der Hebel kalt wieder fest ist: Erst Lecks und Beläge prüfen und mit frischer Flüssigkeit entlüften, dann wieder raus. Bleibt er weich, ab in die Werkstatt.',
    es: 'No sigas rodando: bombea la maneta, frena pronto y también detrás, levanta la mano izquierda y entra. Suele ser aire o líquido hervido. Aunque en frío la maneta vuelva a estar dura, antes de salir busca fugas, mira las pastillas y purga con líquido nuevo. Si sigue blanda, al taller.',
  },
  brakePadsTrack: {
    en: 'For your first track days good standard pads with plenty of lining will do. When the braking gets harder, fit sintered pads made for road and track and approved for your discs. Leave pure race pads for racing: they need heat and brake badly on the first corners and on the road.',
    pl: 'Na pierwsze dni na torze wystarczą dobre seryjne klocki z dużym zapasem okładziny. Gdy hamujesz mocniej, załóż spiekane na drogę i tor, dopuszczone do twoich tarcz. Typowo wyścigowe zostaw na zawody: potrzebują temperatury i słabo hamują w pierwszych zakrętach i na ulicy.',
    de: 'Für die ersten Trackdays reichen gute Serienbeläge mit viel Belagstärke. Bremst du härter, nimm Sinterbeläge für Straße und Rennstrecke, die für deine Scheiben freigegeben sind. Reine Rennbeläge sind fürs Rennen: Sie brauchen Hitze und bremsen in den ersten Kurven und auf der Straße schlecht.',
    es: 'Para las primeras rodadas bastan unas buenas pastillas de serie con mucho material. Cuando frenes más fuerte, monta sinterizadas para calle y circuito, aptas para tus discos. Las de competición pura déjalas para correr: necesitan temperatura y frenan mal en las primeras curvas y en la calle.',
  },
  padThickness: {
    en: 'Don’t start a track day with less than about 3 mm of lining, because hard braking eats it quickly and thin pads get hotter. The minimum is in the manual. Look at every pad from below with a flashlight. Always change all the pads of one wheel together, then pump the lever until it’s firm.',
    pl: 'Nie zaczynaj dnia na torze z okładziną cieńszą niż jakieś 3 mm, bo mocne hamowanie szybko ją zjada, a cienkie klocki bardziej się grzeją. Minimum jest w instrukcji. Obejrzyj każdy klocek od dołu z latarką. Wymieniaj zawsze wszystkie w jednym kole, a potem pompuj klamką, aż będzie twarda.',
    de: 'Geh nicht mit weniger als etwa 3 mm Belag in einen Trackday, denn hartes Bremsen frisst ihn schnell und dünne Beläge werden heißer. Das Mindestmaß steht im Handbuch. Schau jeden Belag mit der Lampe von unten an. Wechsle immer alle an einem Rad und pump danach den Hebel, bis er fest ist.',
    es: 'No empieces una rodada con menos de unos 3 mm de material: frenando fuerte se va rápido y una pastilla fina se calienta más. El mínimo está en el manual. Mira cada pastilla desde abajo con una linterna. Cambia siempre todas las de la misma rueda y luego bombea la maneta hasta que esté dura.',
  },
  brakeFluidOften: {
    en: 'With regular track days change the brake fluid at least once a year, best just before the season; if you brake hard or race, every two or three months. If the lever gets softer or the fluid turns dark, change it at once. For road riding only, go by the manual.',
    pl: 'Przy regularnej jeździe po torze wymieniaj płyn hamulcowy co najmniej raz w roku, najlepiej tuż przed sezonem, a przy ostrym hamowaniu lub wyścigach co dwa, trzy miesiące. Gdy klamka mięknie albo płyn ciemnieje, nie czekaj na termin. Przy samej ulicy trzymaj się instrukcji.',
    de: 'Bei regelmäßigen Trackdays wechselst du die Bremsflüssigkeit mindestens einmal im Jahr, am besten kurz vor der Saison; bremst du hart oder fährst Rennen, alle zwei bis drei Monate. Wird der Hebel weicher oder die Flüssigkeit dunkel, sofort. Nur Straße: nach Handbuch.',
    es: 'Si ruedas a menudo en circuito, cambia el líquido de frenos al menos una vez al año, mejor justo antes de la temporada; si frenas muy fuerte o compites, cada dos o tres meses. Si la maneta se ablanda o el líquido oscurece, no esperes. Solo calle: lo que diga el manual.',
  },
  brakeFluidKind: {
    en: 'Use the kind printed on the reservoir cap, mostly DOT 4; for the track one with a high boiling point. DOT 5.1 can replace DOT 4, but DOT 5 never: it’s silicone and ruins the brake. Take it only from a freshly opened bottle, and when you change to another product, flush all of the old fluid out.',
    pl: 'Używaj rodzaju podanego na pokrywce zbiorniczka, zwykle DOT 4, a na tor takiego o wysokiej temperaturze wrzenia. DOT 5.1 może zastąpić DOT 4, ale DOT 5 nigdy: to silikon i niszczy hamulec. Lej tylko ze świeżo otwartej butelki, a przy zmianie produktu wypłucz cały stary płyn.',
    de: 'Nimm die Sorte, die auf dem Deckel des Behälters steht, meist DOT 4, für die Strecke eine mit hohem Siedepunkt. DOT 5.1 kann DOT 4 ersetzen, DOT 5 nie: Das ist Silikon und ruiniert die Bremse. Nur aus frisch geöffneter Flasche, und beim Produktwechsel die alte ganz ausspülen.',
    es: 'Usa el tipo que pone en la tapa del depósito, casi siempre DOT 4, y para circuito uno con punto de ebullición alto. El DOT 5.1 puede sustituir al DOT 4, el DOT 5 nunca: es silicona y estropea el freno. Solo de un bote recién abierto y, si cambias de producto, saca todo el líquido viejo.',
  },
  bleedBrakes: {
    en: 'Put a ring spanner and a clear hose on the caliper nipple and keep the reservoir topped up. Squeeze the lever, open the nipple briefly, close it, only then let go; repeat until no bubbles come. Keep fluid off pads, discs and paint. Ride only with a firm lever, and get skilled help the first time.',
    pl: 'Na odpowietrznik zacisku załóż klucz oczkowy i przezroczysty wężyk, a do zbiorniczka dolewaj płynu. Naciśnij klamkę, na chwilę odkręć odpowietrznik, zakręć i dopiero puść; powtarzaj, aż znikną bąbelki. Nie zalej klocków, tarcz ani lakieru. Jedź tylko z twardą klamką, a za pierwszym razem poproś o pomoc.',
    de: 'Steck Ringschlüssel und durchsichtigen Schlauch auf den Nippel am Sattel und füll den Behälter rechtzeitig nach. Hebel ziehen, Nippel kurz öffnen, schließen, erst dann loslassen, bis keine Blasen mehr kommen. Nichts auf Beläge, Scheiben oder Lack tropfen. Fahr nur mit festem Hebel und lass dir beim ersten Mal helfen.',
    es: 'Pon una llave de estrella y un tubo transparente en el purgador de la pinza y ve rellenando el depósito. Aprieta la maneta, abre un momento, cierra y solo entonces suelta; repite hasta que no salgan burbujas. No manches pastillas, discos ni pintura. Rueda solo con la maneta dura y pide ayuda la primera vez.',
  },
  bedPads: {
    en: 'Clean the discs and pump the lever until it’s firm. Then brake ten to fifteen times from medium speed, first gently, then firmer, never to a stop and with nobody close behind. Let the pads cool for a lap. Until then they bite less, so brake earlier.',
    pl: 'Wyczyść tarcze i pompuj klamką, aż będzie twarda. Potem zahamuj dziesięć do piętnastu razy ze średniej prędkości, najpierw lekko, potem mocniej, nie do zera i gdy nikt nie jedzie tuż za tobą. Przez jedno okrążenie daj klockom ostygnąć. Do tego czasu biorą słabiej, więc hamuj wcześniej.',
    de: 'Reinige die Scheiben und pump den Hebel, bis er fest ist. Brems dann zehn- bis fünfzehnmal aus mittlerem Tempo, erst leicht, dann fester, nie bis zum Stillstand und nur, wenn niemand dicht hinter dir ist. Lass die Beläge eine Runde abkühlen. Bis dahin greifen sie schwächer, also früher bremsen.',
    es: 'Limpia los discos y bombea la maneta hasta que esté dura. Luego frena de diez a quince veces desde velocidad media, primero suave y después más fuerte, sin llegar a pararte y sin nadie pegado detrás. Deja enfriar las pastillas una vuelta. Hasta entonces muerden menos: frena antes.',
  },
  brakeFade: {
    en: 'If the lever is firm but the brake gets weaker, the pads are too hot. Brake earlier at once and ride two easy laps; if the bite doesn’t return, the brake smokes or the lever goes soft, come in. To prevent it, brake shorter and firmer instead of dragging the lever, and fit track pads.',
    pl: 'Gdy klamka jest twarda, a hamulec słabnie, klocki są przegrzane. Od razu hamuj wcześniej i zrób dwa spokojne okrążenia; jeśli dalej nie bierze, dymi albo klamka mięknie, zjedź. Na przyszłość hamuj krócej i zdecydowanie, zamiast długo trzymać klamkę, i załóż klocki torowe.',
    de: 'Ist der Hebel fest, aber die Bremse wird schwächer, sind die Beläge zu heiß. Brems sofort früher und fahr zwei ruhige Runden; packt sie weiter nicht, raucht sie oder wird der Hebel weich, komm rein. Zum Vorbeugen: kürzer und fester bremsen, statt lange zu schleifen, und Beläge für die Strecke nehmen.',
    es: 'Si la maneta está dura pero el freno pierde fuerza, las pastillas van demasiado calientes. Frena antes desde ya y da dos vueltas tranquilas; si sigue sin morder, echa humo o la maneta se ablanda, entra. Para evitarlo, frena más corto y firme, sin arrastrar el freno, y monta pastillas de circuito.',
  },
  leverPosition: {
    en: 'Sit as you do when braking and turn the lever so that forearm, wrist and fingers make a straight line. Set the distance so that the first finger joint rests on the lever and it stays clear of bar and fingers when pulled hard. Tighten the clamp and check it at full lock.',
    pl: 'Usiądź tak jak przy hamowaniu i obróć klamkę, aż przedramię, nadgarstek i palce utworzą prostą linię. Odległość ustaw tak, by na klamce leżał pierwszy staw palca, a mocno ściśnięta nie dotykała kierownicy ani palców. Dokręć obejmę i sprawdź przy pełnym skręcie.',
    de: 'Setz dich wie beim Bremsen hin und dreh den Hebel so, dass Unterarm, Handgelenk und Finger eine Linie bilden. Stell den Abstand so ein, dass das erste Fingerglied aufliegt und der Hebel voll gezogen weder Lenker noch Finger berührt. Schelle festziehen, bei vollem Lenkeinschlag prüfen.',
    es: 'Siéntate como al frenar y gira la maneta hasta que antebrazo, muñeca y dedos queden en línea recta. Ajusta la distancia para que apoye la primera falange y que, apretada a fondo, no toque ni el puño ni los dedos. Aprieta la abrazadera y compruébalo con el manillar girado a tope.',
  },
  discWarped: {
    en: 'A pulsing lever mostly comes from pad residue or stuck floating rivets, not from a bent disc: clean the discs with brake cleaner and free the rivets. If it still pulses, or after a crash, don’t ride until the run-out is measured and within the manual’s limit. Replace a bent disc, never straighten it.',
    pl: 'Pulsująca klamka to najczęściej nie krzywa tarcza, tylko osad z klocków albo zapieczone nity pływające: umyj tarcze zmywaczem do hamulców i rozruszaj nity. Jeśli dalej pulsuje albo była gleba, nie jedź, póki zmierzone bicie nie mieści się w normie z instrukcji. Krzywą tarczę wymień, nie prostuj.',
    de: 'Ein pulsierender Hebel kommt meist von Belagresten oder festen Floatern, nicht von einer krummen Scheibe: Scheiben mit Bremsenreiniger putzen, Floater gängig machen. Pulsiert es weiter oder gab es einen Sturz, fahr erst, wenn der Schlag gemessen ist und zum Handbuch passt. Krumme Scheiben ersetzen, nie richten.',
    es: 'Si la maneta pulsa, casi nunca es un disco doblado sino restos de pastilla o remaches flotantes agarrotados: limpia los discos con limpiafrenos y suelta los remaches. Si sigue, o tras una caída, no ruedes hasta que midan el alabeo y cumpla el manual. Un disco torcido se cambia, no se endereza.',
  },
  discWorn: {
    en: 'The minimum thickness is stamped on the disc or given in the manual. Measure it with a micrometer at several spots of the braking surface, not on the ridge at the edge. Below the limit, or with a crack you can feel with a fingernail, it goes in the bin: both front discs together, with new pads.',
    pl: 'Minimalna grubość jest wybita na tarczy albo podana w instrukcji. Zmierz ją mikrometrem w kilku miejscach powierzchni hamującej, nie na rancie. Poniżej limitu lub z pęknięciem wyczuwalnym paznokciem tarcza idzie na złom: z przodu obie naraz, razem z nowymi klockami.',
    de: 'Die Mindeststärke ist auf der Scheibe eingeschlagen oder steht im Handbuch. Miss mit der Mikrometerschraube an mehreren Stellen der Bremsfläche, nicht am Grat außen. Ist sie zu dünn oder spürst du einen Riss mit dem Fingernagel, muss sie weg: vorne beide zusammen, mit neuen Belägen.',
    es: 'El grosor mínimo va grabado en el disco o está en el manual. Mídelo con un micrómetro en varios puntos de la zona de frenado, no en el reborde. Si baja del límite o notas una grieta con la uña, a la basura: delante los dos a la vez y con pastillas nuevas.',
  },
  brakeSqueal: {
    en: 'Squealing is mostly harmless: brake dust or glazed pads. Clean calipers and discs, roughen the pads with sandpaper and put a trace of brake paste on their backs, never on the lining. Then pump the lever until it’s firm. If it grinds like metal, don’t ride: the pads may be worn through.',
    pl: 'Pisk jest zwykle niegroźny: to pył albo zeszklone klocki. Wyczyść zaciski i tarcze, zmatuj klocki papierem ściernym i daj odrobinę pasty hamulcowej na ich tył, nigdy na okładzinę. Potem pompuj klamką, aż będzie twarda. Gdy zgrzyta metal, nie jedź: klocki mogą być starte do blachy.',
    de: 'Quietschen ist meist harmlos: Bremsstaub oder verglaste Beläge. Reinige Sättel und Scheiben, rau die Beläge mit Schleifpapier an und gib einen Hauch Bremsenpaste auf die Rückseite, nie auf den Belag. Dann Hebel pumpen, bis er fest ist. Knirscht Metall, fahr nicht: Die Beläge können durch sein.',
    es: 'El chirrido suele ser inofensivo: polvo o pastillas cristalizadas. Limpia pinzas y discos, lija un poco las pastillas y pon una pizca de pasta de frenos por detrás, nunca en el material. Luego bombea la maneta hasta que esté dura. Si suena a metal, no ruedes: pueden estar gastadas hasta la chapa.',
  },
  braidedHoses: {
    en: 'Yes, steel-braided hoses are worth it: they swell less, so the lever stays firmer and more even when it gets hot. It pays most if your rubber hoses are many years old. Fit new sealing washers, bleed the brake and check that nothing leaks, pulls or rubs at full lock and with the fork fully extended.',
    pl: 'Tak, przewody w stalowym oplocie się opłacają: mniej puchną, więc klamka zostaje twardsza i równiejsza na gorąco. Najwięcej dają, gdy gumowe mają już wiele lat. Załóż nowe podkładki uszczelniające, odpowietrz i sprawdź, czy nic nie cieknie, nie napina się ani nie ociera przy pełnym skręcie i rozciągniętym widelcu.',
    de: 'Ja, Stahlflexleitungen lohnen sich: Sie dehnen sich weniger, der Hebel bleibt auch heiß fester und gleichmäßiger. Am meisten bringt es bei alten Gummileitungen. Nimm neue Dichtringe, entlüfte und prüf, dass bei vollem Lenkeinschlag und ausgefederter Gabel nichts leckt, spannt oder scheuert.',
    es: 'Sí, los latiguillos metálicos valen la pena: se dilatan menos y la maneta queda más firme y constante en caliente. Se nota más si los de goma tienen muchos años. Pon arandelas de estanqueidad nuevas, purga y comprueba que nada pierda, tire ni roce con el manillar a tope y la horquilla extendida.',
  },
  leverGuard: {
    en: 'Yes, fit one: it keeps another bike or rider from pressing your brake lever, which would lock the front wheel. Many race series require it, on track days it’s mostly optional, so ask the organizer. Mount it so that lever and bar still move freely to both full locks.',
    pl: 'Tak, załóż: osłona nie pozwala, by inny motocykl lub zawodnik nacisnął twoją klamkę i zablokował przednie koło. W wielu seriach wyścigowych jest obowiązkowa, na track dayach zwykle nie, więc zapytaj organizatora. Klamka i kierownica muszą się z nią ruszać swobodnie w obie strony.',
    de: 'Ja, bau einen an: Er verhindert, dass ein anderes Motorrad deinen Bremshebel drückt und dein Vorderrad blockiert. In vielen Rennserien ist er Pflicht, bei Trackdays meist freiwillig, frag den Veranstalter. Hebel und Lenker müssen sich bis zu beiden Anschlägen frei bewegen.',
    es: 'Sí, ponlo: evita que otra moto u otro piloto te apriete la maneta y bloquee la rueda delantera. En muchas carreras es obligatorio y en las tandas suele ser opcional, así que pregunta al organizador. Móntalo de forma que maneta y manillar se muevan libres hasta los dos topes.',
  },
  cleanDiscs: {
    en: 'Wipe the cold discs on both sides with brake cleaner on a clean cloth; keep it off tires, paint and plastic. Replace pads that got oil or chain lube on them, it doesn’t come out. Mend any leak first and wash oil off the tire with soapy water. Then try the brake at walking pace.',
    pl: 'Wytrzyj zimne tarcze z obu stron czystą szmatką ze zmywaczem do hamulców; uważaj na opony, lakier i plastik. Klocki zalane olejem lub smarem do łańcucha wymień, bo to z nich nie wyjdzie. Wyciek najpierw napraw, a olej z opony zmyj wodą z mydłem. Potem sprawdź hamulec w tempie pieszego.',
    de: 'Wisch die kalten Scheiben beidseitig mit Bremsenreiniger auf einem sauberen Tuch ab; Reifen, Lack und Plastik aussparen. Beläge mit Öl oder Kettenspray ersetzen, das geht nicht mehr raus. Ein Leck zuerst reparieren und Öl mit Seifenwasser vom Reifen waschen. Dann die Bremse im Schritttempo testen.',
    es: 'Frota los discos fríos por los dos lados con limpiafrenos en un trapo limpio, sin tocar gomas, pintura ni plástico. Si cayó aceite o grasa de cadena en las pastillas, cámbialas: ya no sale. Si hay una fuga, arréglala antes y lava la goma con agua y jabón. Luego prueba el freno a paso de peatón.',
  },
  brakeDrags: {
    en: 'Mostly dirty caliper pistons don’t slide back. Take the pads out, clean the pistons with warm soapy water and a toothbrush and push them in by hand; watch that the reservoir doesn’t overflow. Refit the pads and pump the lever until it’s firm. Light rubbing is normal; if the wheel hardly turns, don’t ride, see a workshop.',
    pl: 'Zwykle brudne tłoczki zacisku nie wracają. Wyjmij klocki, umyj tłoczki ciepłą wodą z mydłem i szczoteczką i wciśnij je ręką, pilnując, by płyn się nie przelał. Włóż klocki i pompuj klamką, aż będzie twarda. Lekkie ocieranie jest normalne; gdy koło ledwo się kręci, nie jedź i oddaj motocykl do warsztatu.',
    de: 'Meist gleiten dreckige Bremskolben nicht zurück. Nimm die Beläge raus, putz die Kolben mit warmem Seifenwasser und Zahnbürste und drück sie von Hand zurück, ohne dass der Behälter überläuft. Beläge rein und Hebel pumpen, bis er fest ist. Leichtes Schleifen ist normal; dreht das Rad kaum, fahr nicht: Werkstatt.',
    es: 'Casi siempre son pistones sucios que no vuelven. Saca las pastillas, limpia los pistones con agua tibia con jabón y un cepillo de dientes y empújalos con la mano sin que rebose el depósito. Monta las pastillas y bombea la maneta hasta que esté dura. Un roce leve es normal; si la rueda apenas gira, no ruedes: al taller.',
  },
  rearBrakeWeak: {
    en: 'Mostly it’s glazed pads and old fluid, because you hardly use it: clean the caliper, roughen or replace the pads and change the fluid. If air stays in, take the caliper off, put wood between the pads and bleed it with the nipple up. Then, and after every wheel change, pump the pedal until it’s firm.',
    pl: 'Zwykle to zeszklone klocki i stary płyn, bo tył rzadko pracuje: wyczyść zacisk, zmatuj lub wymień klocki i zmień płyn. Gdy zostaje powietrze, zdejmij zacisk, włóż drewienko między klocki i odpowietrz odpowietrznikiem do góry. Potem, i po każdej zmianie koła, pompuj pedałem, aż będzie twardy.',
    de: 'Meist sind es verglaste Beläge und alte Flüssigkeit, weil du sie kaum benutzt: Sattel reinigen, Beläge anrauen oder ersetzen, Flüssigkeit wechseln. Bleibt Luft drin, Sattel abnehmen, Holz zwischen die Beläge und mit Nippel nach oben entlüften. Danach und nach jedem Radwechsel das Pedal pumpen, bis es fest ist.',
    es: 'Suelen ser pastillas cristalizadas y líquido viejo por falta de uso: limpia la pinza, lija o cambia las pastillas y renueva el líquido. Si queda aire, quita la pinza, pon madera entre las pastillas y purga con el purgador arriba. Al acabar, y tras cada cambio de rueda, bombea el pedal hasta que esté duro.',
  },
  masterCylinder: {
    en: 'A better master cylinder can wait: fresh fluid, good pads and steel-braided hoses give you more for less money. A radial one feels finer, but too big a piston makes the lever hard, too small makes its travel long: ask a workshop, above all with ABS. If yours leaks fluid, don’t ride.',
    pl: 'Lepsza pompa może poczekać: świeży płyn, dobre klocki i przewody w stalowym oplocie dają więcej za mniej. Radialna poprawia czucie, ale za duży tłoczek utwardza klamkę, a za mały wydłuża jej skok: zapytaj warsztat, zwłaszcza przy ABS. Jeśli z twojej cieknie płyn, nie jedź.',
    de: 'Eine bessere Pumpe kann warten: Frische Flüssigkeit, gute Beläge und Stahlflex bringen mehr für weniger Geld. Eine radiale gibt feineres Gefühl, aber ein zu großer Kolben macht den Hebel hart, ein zu kleiner den Weg lang: Frag die Werkstatt, vor allem bei ABS. Leckt deine Pumpe, fahr nicht.',
    es: 'Una bomba mejor puede esperar: líquido nuevo, buenas pastillas y latiguillos metálicos dan más por menos dinero. La radial da un tacto más fino, pero un pistón muy grande endurece la maneta y uno pequeño alarga el recorrido: pregunta en un taller, sobre todo con ABS. Si la tuya pierde líquido, no ruedes.',
  },
  padsRoadAndTrack: {
    en: 'One set does for both, if the pads are made for road and track: those bite cold and stand the heat. Pure race pads stay off the road, because cold they hardly brake. Before every track day look at the lining: with less than 3 mm don’t ride until new ones are in, and bed those in gently first.',
    pl: 'Wystarczy jeden komplet, jeśli klocki są przeznaczone na drogę i tor: łapią na zimno i znoszą temperaturę. Czysto wyścigowych nie zakładaj na ulicę, bo zimne prawie nie hamują. Przed każdym wyjazdem na tor sprawdź okładzinę: poniżej 3 mm nie jedź, póki nie założysz nowych, a te najpierw łagodnie dotrzyj.',
    de: 'Ein Satz reicht für beides, wenn die Beläge für Straße und Strecke gemacht sind: Die packen kalt zu und halten Hitze aus. Reine Rennbeläge gehören nicht auf die Straße, kalt bremsen sie kaum. Schau vor jedem Trackday nach: Unter 3 mm Belag fährst du erst, wenn neue drin sind, und die bremst du zuerst sanft ein.',
    es: 'Te basta un juego para las dos cosas si las pastillas son para calle y circuito: muerden en frío y aguantan el calor. Las de carreras puras no van en la calle, porque frías casi no frenan. Antes de cada día de circuito mira el material: con menos de 3 mm no ruedes hasta poner unas nuevas, y asiéntalas primero con suavidad.',
  },
  spilledBrakeFluid: {
    en: 'It does harm fast, so rinse it off at once with plenty of water: brake fluid eats paint and plastic. In the eyes, rinse for 15 minutes and see a doctor. If it got on a tire, disc or pads, don’t ride until tire and disc are washed clean and the pads replaced.',
    pl: 'Szkodzi szybko, więc od razu spłucz dużą ilością wody: płyn hamulcowy zżera lakier i plastik. Oczy płucz 15 minut i idź do lekarza. Jeśli trafił na oponę, tarczę lub klocki, nie jedź, póki opona i tarcza nie są dokładnie umyte, a klocki wymienione.',
    de: 'Sie schadet schnell, also spül sofort mit viel Wasser: Bremsflüssigkeit frisst Lack und Kunststoff. Augen 15 Minuten spülen und zum Arzt. Ist etwas auf Reifen, Scheibe oder Beläge gekommen, fahr erst, wenn Reifen und Scheibe sauber gewaschen und die Beläge neu sind.',
    es: 'Hace daño enseguida, así que acláralo al momento con mucha agua: el líquido de frenos se come la pintura y el plástico. En los ojos, aclara 15 minutos y ve al médico. Si ha caído en la goma, el disco o las pastillas, no ruedes hasta lavar bien goma y disco y cambiar las pastillas.',
  },
  fluidLevelLow: {
    en: 'A slow drop is normal as the pads wear, a quick one is a leak; below the minimum mark don’t ride and don’t simply top up. Look at the pads first, then at hoses, calipers and lever for anything damp. Add the fluid named on the cap only when the pads are thick and nothing leaks.',
    pl: 'Powolny spadek jest normalny, bo zużywają się klocki, szybki to wyciek; poniżej kreski minimum nie jedź i nie dolewaj w ciemno. Najpierw obejrzyj klocki, potem przewody, zaciski i klamkę, czy nic nie jest wilgotne. Dolej płynu podanego na korku dopiero, gdy klocki są grube i nic nie cieknie.',
    de: 'Langsames Sinken ist normal, weil die Beläge verschleißen, schnelles ist ein Leck; unter der Minimum-Marke nicht fahren und nicht einfach nachfüllen. Schau erst die Beläge an, dann Leitungen, Sättel und Hebel auf feuchte Stellen. Füll erst nach, was auf dem Deckel steht, wenn die Beläge dick sind und nichts leckt.',
    es: 'Que baje despacio es normal, porque las pastillas se gastan; si baja rápido, hay una fuga, y por debajo del mínimo no ruedes ni rellenes sin más. Mira primero las pastillas y luego si hay humedad en latiguillos, pinzas y maneta. Añade el líquido que pone en la tapa solo si las pastillas están gruesas y no hay fugas.',
  },
  changeBrakePads: {
    en: 'You can do it yourself if somebody experienced checks it the first time. One caliper at a time: caliper off, pads out, push the clean pistons back slowly, new pads in with the lining to the disc, bolts to the manual’s torque. Don’t ride until the lever is pumped firm, and brake early at first: new pads bite less.',
    pl: 'Dasz radę bez warsztatu, jeśli za pierwszym razem sprawdzi to ktoś doświadczony. Po jednym zacisku: zdejmij, wyjmij klocki, powoli wciśnij czyste tłoczki, włóż nowe okładziną do tarczy, dokręć momentem z instrukcji. Nie jedź, póki nie napompujesz twardej klamki, i na początku hamuj wcześniej: nowe klocki słabiej łapią.',
    de: 'Das kannst du selbst, wenn anfangs jemand Erfahrenes drüberschaut. Ein Sattel nach dem anderen: Sattel ab, Beläge raus, saubere Kolben langsam zurückdrücken, neue mit dem Belag zur Scheibe rein, Schrauben nach Handbuch anziehen. Fahr erst, wenn der Hebel fest gepumpt ist, und brems anfangs früher: Neue Beläge packen schwächer.',
    es: 'Puedes hacerlo tú si la primera vez lo revisa alguien con experiencia. Pinza a pinza: quítala, saca las pastillas, empuja despacio los pistones limpios, mete las nuevas con el forro hacia el disco y aprieta al par del manual. No ruedes hasta bombear la maneta y que esté dura, y al principio frena antes: las nuevas muerden menos.',
  },
  foldingLevers: {
    en: 'Folding levers from a good maker are worth it, cheap copies aren’t: the good ones often survive a fall, the copies can snap or jam. Start with the brake lever and take one made for your exact model. Don’t ride until it moves freely, springs right back and the front wheel turns without dragging.',
    pl: 'Składane klamki dobrej firmy są warte swojej ceny, tanie podróbki nie: dobre często przeżywają wywrotkę, podróbka może pęknąć albo się zaciąć. Zacznij od klamki hamulca, dokładnie do twojego modelu. Jedź dopiero, gdy chodzi lekko i sama w pełni wraca, a przednie koło kręci się swobodnie.',
    de: 'Klappbare Hebel von einem guten Hersteller lohnen sich, billige Kopien nicht: Gute überleben oft einen Sturz, Kopien können brechen oder klemmen. Fang mit dem Bremshebel an, genau für dein Modell. Fahr erst, wenn er leicht geht, ganz zurückfedert und das Vorderrad frei dreht.',
    es: 'Las manetas plegables de un buen fabricante merecen la pena, las copias baratas no: las buenas suelen sobrevivir a una caída, las copias pueden partirse o atascarse. Empieza por la del freno, hecha para tu modelo exacto. No ruedes hasta que se mueva suave, vuelva del todo y la rueda delantera gire libre.',
  },
} satisfies Record<string, Texts>
