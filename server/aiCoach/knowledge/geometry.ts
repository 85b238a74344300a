/** What holds for every rider, whatever his records say: geometry and steering. */

import type { Texts } from '../../lib/language'

/**
 * Holds ready-made answers about how chassis dimensions, steering parts and load change a
 * motorcycle's handling, keyed by topic and then by language code. Nothing runs here beyond
 * building the object, so each text has to make sense when it is shown alone. Several topics
 * describe one relationship from different sides: a lower front or a higher rear steepens the
 * steering and quickens turn-in at the cost of stability. An edit to that reasoning in one entry
 * has to agree with the others. `satisfies` makes the compiler check each entry against `Texts`
 * without widening the topic keys to plain `string`.
 */
export const geometry = {
  forkTubes: {
    en: 'Pushing the tubes up through the clamps lowers the front: the bike turns in faster but gets less stable. Support the front so that it can’t drop, and move both legs by the same 2 to 3 mm. Check that the wheel touches nothing with the fork fully in, and tighten the bolts to the manual’s torque.',
    pl: 'Wysunięcie lag w górę przez półki obniża przód: motocykl szybciej się składa, ale jest mniej stabilny. Podeprzyj przód, żeby nie opadł, i przesuń obie lagi tak samo, o 2–3 mm. Sprawdź, czy przy pełnym ugięciu koło o nic nie zahacza, i dokręć śruby momentem z instrukcji.',
    de: 'Schiebst du die Holme in den Gabelbrücken nach oben, kommt die Front tiefer: Es lenkt schneller ein, wird aber unruhiger. Stütz die Front ab, damit sie nicht absackt, und schieb beide gleich, je 2 bis 3 mm. Das Rad darf voll eingefedert nirgends anstoßen. Schrauben mit Drehmoment nach Handbuch anziehen.',
    es: 'Si subes las barras en las tijas, baja la parte delantera: la moto entra antes en curva, pero es menos estable. Apoya la moto para que no caiga de morro y mueve las dos igual, 2 o 3 mm cada vez. Comprueba que la rueda no roce nada con la horquilla a fondo y aprieta los tornillos al par del manual.',
  },
  rearRideHeight: {
    en: 'A higher rear makes the bike turn in faster and hold its line better on the gas; too high and it gets nervous and light at the back under braking. Change it by 2 mm at a time with the length of the shock, not with the preload, and never unscrew the adjuster past its limit mark.',
    pl: 'Wyższy tył sprawia, że motocykl szybciej się składa i lepiej trzyma linię na gazie; za wysoki robi się nerwowy i lekki z tyłu przy hamowaniu. Zmieniaj po 2 mm długością amortyzatora, nie napięciem sprężyny, i nigdy nie wykręcaj regulatora poza znacznik graniczny.',
    de: 'Ein höheres Heck lässt das Motorrad schneller einlenken und am Gas besser die Linie halten. Zu hoch wird es nervös und beim Bremsen hinten leicht. Ändere es in 2-mm-Schritten über die Länge des Federbeins, nicht über die Vorspannung, und dreh den Versteller nie über die Grenzmarke hinaus.',
    es: 'Con la trasera más alta, la moto entra antes en curva y aguanta mejor la línea al dar gas; si te pasas, se vuelve nerviosa y ligera de atrás al frenar. Cámbiala de 2 en 2 mm con la longitud del amortiguador, no con la precarga, y no desenrosques nunca el regulador más allá de su marca límite.',
  },
  steeringDamper: {
    en: 'It calms the bars when they shake over bumps and on the gas. Start nearly open and close it click by click only until that stops; too tight makes the steering heavy and the bike weave. The bars must turn freely from stop to stop. If they shake on smooth tarmac too, check tires, wheels and steering bearings first.',
    pl: 'Uspokaja kierownicę, gdy trzepie na nierównościach i na gazie. Zacznij prawie od otwartego i dokręcaj po kliku, tylko aż przestanie; za mocny utrudnia skręcanie i motocykl myszkuje. Kierownica ma chodzić swobodnie od oporu do oporu. Jeśli trzepie też na równym, sprawdź opony, koła i łożyska główki ramy.',
    de: 'Er beruhigt den Lenker, wenn er auf Wellen und am Gas schlägt. Fang fast offen an und dreh ihn nur Klick für Klick zu, bis Ruhe ist; zu straff wird es schwergängig und pendelt. Der Lenker muss ganz frei drehen. Schlägt er auch auf glattem Asphalt, prüf zuerst Reifen, Räder und Lenkkopflager.',
    es: 'Calma el manillar cuando sacude en baches y al dar gas. Empieza casi abierto y cierra clic a clic solo hasta que pare; muy cerrado, la dirección pesa y la moto culebrea. El manillar debe girar libre de tope a tope. Si sacude también en asfalto liso, revisa antes neumáticos, ruedas y rodamientos de dirección.',
  },
  swingarmLength: {
    en: 'With the rear wheel further back the bike is calmer and lifts the front less, but turns in a little slower. Further forward it is more agile and wheelies sooner. Begin in the middle of the adjuster, and after every change set chain slack and wheel alignment again and torque the axle nut.',
    pl: 'Z kołem dalej z tyłu motocykl jest spokojniejszy i rzadziej idzie na koło, ale trochę wolniej się składa. Bliżej przodu jest zwinniejszy i łatwiej podnosi przód. Zacznij od środka regulacji, a po każdej zmianie ustaw luz łańcucha, wyrównaj koło i dokręć oś momentem z instrukcji.',
    de: 'Steht das Hinterrad weiter hinten, ist das Motorrad ruhiger und steigt weniger, lenkt aber etwas träger ein. Weiter vorn ist es handlicher und steigt eher. Fang in der Mitte des Verstellbereichs an, stell danach immer Kettendurchhang und Spur neu ein und zieh die Achse mit Drehmoment an.',
    es: 'Con la rueda trasera más atrás, la moto es más estable y se levanta menos, pero entra algo más lenta en curva. Más adelante es más ágil y hace antes el caballito. Empieza en el centro del tensor y, tras cada cambio, reajusta holgura de cadena y alineación y aprieta el eje a su par.',
  },
  linkage: {
    en: 'The linkage joins swingarm and shock and makes the rear harder the deeper it goes. Clean and grease its bearings once a season, sooner after much rain or a pressure washer. If you feel play when you lift the rear wheel by hand, a bearing is worn or a bolt loose: put it right before you ride.',
    pl: 'Układ dźwigni łączy wahacz z amortyzatorem i sprawia, że tył twardnieje, im głębiej się ugina. Raz w sezonie wyczyść i nasmaruj jego łożyska, wcześniej po deszczach lub myjce ciśnieniowej. Luz przy unoszeniu tylnego koła ręką to zużyte łożysko albo luźna śruba: napraw to przed jazdą.',
    de: 'Die Umlenkung verbindet Schwinge und Federbein und macht das Heck härter, je tiefer es einfedert. Reinige und fette ihre Lager einmal pro Saison, nach viel Regen oder Hochdruckreiniger früher. Hat das Hinterrad beim Anheben von Hand Spiel, ist ein Lager hin oder eine Schraube lose: erst beheben, dann fahren.',
    es: 'Las bieletas unen basculante y amortiguador y endurecen la trasera cuanto más se hunde. Limpia y engrasa sus rodamientos una vez por temporada, y antes si ha llovido mucho o usas agua a presión. Si notas juego al levantar la rueda con la mano, hay un rodamiento gastado o un tornillo flojo: arréglalo antes de rodar.',
  },
  loweringBike: {
    en: 'Better not for the track: pegs and exhaust touch down sooner and it turns in worse. You only need the ground in the pits, so slide to one side and put one foot down, or use a step. A lower, narrower seat helps too.',
    pl: 'Na tor lepiej nie: podnóżki i wydech szybciej szorują, a motocykl gorzej się składa. Ziemi potrzebujesz tylko w boksach, więc zsuń się na bok i postaw jedną nogę albo stań na podeście. Pomaga też niższe, węższe siedzenie.',
    de: 'Für die Rennstrecke lieber nicht: Rasten und Auspuff setzen früher auf und es lenkt schlechter ein. Den Boden brauchst du nur in der Box, also rutsch zur Seite und stell einen Fuß ab oder nimm einen Tritt. Eine schmalere, flachere Sitzbank hilft auch.',
    es: 'Para circuito mejor no: estriberas y escape rozan antes y entra peor en curva. Solo necesitas el suelo en el box: deslízate a un lado y apoya un pie, o usa un escalón. También ayuda un asiento más bajo y estrecho.',
  },
  changedHeight: {
    en: 'A changed height alters the steering: low at the back it turns in lazily and scrapes sooner, high at the back it turns in quickly but gets nervous. Compare fork height, shock length and linkage plates with the manual. Have a workshop put it back to standard before you take it on the track.',
    pl: 'Zmieniona wysokość zmienia prowadzenie: z niskim tyłem motocykl składa się leniwie i wcześniej szoruje o asfalt, z wysokim składa się szybko, ale robi się nerwowy. Porównaj z instrukcją wysunięcie lag, długość amortyzatora i łączniki wahacza. Przed wyjazdem na tor niech warsztat przywróci seryjną wysokość.',
    de: 'Eine geänderte Höhe verändert das Lenken: hinten tief lenkt es träge ein und setzt früher auf, hinten hoch lenkt es flink ein, wird aber nervös. Vergleich Gabelüberstand, Federbeinlänge und Umlenkhebel mit dem Handbuch. Lass es vor der Rennstrecke von einer Werkstatt auf Serie bringen.',
    es: 'Una altura modificada cambia la dirección: baja de atrás entra perezosa y roza antes; alta de atrás entra rápido, pero se vuelve nerviosa. Compara con el manual la altura de la horquilla, el largo del amortiguador y las bieletas. Antes de ir a circuito, que un taller la deje de serie.',
  },
  wheelAlignment: {
    en: 'The marks on the swingarm are only a rough guide, so measure: from the middle of the swingarm pivot to the middle of the axle, the same on both sides to the millimetre. Then check the chain slack again. Don’t ride until the axle nut has the manual’s torque and the rear brake is firm.',
    pl: 'Znaki na wahaczu są tylko orientacyjne, więc zmierz: od środka osi wahacza do środka osi koła, po obu stronach tyle samo co do milimetra. Potem jeszcze raz sprawdź luz łańcucha. Nie jedź, póki nakrętka osi nie ma momentu z instrukcji, a tylny hamulec nie jest twardy.',
    de: 'Die Striche an der Schwinge sind nur ein grober Anhalt, also miss nach: von der Mitte des Schwingenlagers bis zur Achsmitte, auf beiden Seiten auf den Millimeter gleich. Prüf dann noch mal den Kettendurchhang. Fahr erst, wenn die Achsmutter das Drehmoment aus dem Handbuch hat und die Hinterradbremse greift.',
    es: 'Las marcas del basculante solo orientan, así que mide: del centro del eje del basculante al centro del eje de la rueda, igual en los dos lados, al milímetro. Luego repasa la tensión de la cadena. No ruedes hasta que la tuerca del eje tenga el par del manual y el freno trasero esté firme.',
  },
  pullsToSide: {
    en: 'Unless wind or a sloping road does it, that isn’t normal: don’t ride on until you know why. Check tire pressure and wear, a dragging brake and whether the rear wheel sits straight; after a crash have fork and frame measured. Never take your hands off the bars to test it.',
    pl: 'Jeśli to nie wiatr ani pochyła droga, nie jest to normalne: nie jedź dalej, póki nie znasz przyczyny. Sprawdź ciśnienie i zużycie opon, czy hamulec nie trze i czy tylne koło stoi prosto; po wywrotce daj zmierzyć widelec i ramę. Nigdy nie puszczaj kierownicy, żeby to sprawdzić.',
    de: 'Wenn es nicht am Wind oder an schräger Straße liegt, ist das nicht normal: Fahr nicht weiter, bis du den Grund kennst. Prüf Reifendruck und Verschleiß, ob eine Bremse schleift und das Hinterrad gerade steht; nach einem Sturz lass Gabel und Rahmen vermessen. Lass zum Testen nie den Lenker los.',
    es: 'Si no es el viento ni una carretera inclinada, no es normal: no sigas rodando hasta saber por qué. Mira la presión y el desgaste de los neumáticos, si roza un freno y si la rueda trasera está recta; tras una caída, que midan horquilla y chasis. Nunca sueltes el manillar para probarlo.',
  },
  steeringBearings: {
    en: 'Loose, tight or notchy steering bearings are dangerous: don’t ride until they’re adjusted or replaced. To check, lift the front securely, turn the bars slowly through the middle, then pull both fork legs back and forth. Nothing may catch, clunk or feel loose.',
    pl: 'Luźne, za ciasne albo przeskakujące łożyska główki ramy są groźne: nie jedź, póki nie są wyregulowane lub wymienione. Żeby je sprawdzić, podnieś przód na stabilnym stojaku, powoli przekręć kierownicę przez środek, a potem poruszaj lagami w przód i w tył. Nic nie może zahaczać, stukać ani mieć luzu.',
    de: 'Lose, zu feste oder rastende Lenkkopflager sind gefährlich: Fahr nicht, bis sie eingestellt oder erneuert sind. Zum Prüfen heb die Front sicher an, dreh den Lenker langsam über die Mitte und zieh dann beide Gabelholme vor und zurück. Nichts darf haken, knacken oder Spiel haben.',
    es: 'Unos rodamientos de dirección con holgura, muy duros o con muescas son peligrosos: no ruedes hasta que estén ajustados o cambiados. Para comprobarlos, levanta la parte delantera bien sujeta, gira despacio el manillar por el centro y mueve las barras adelante y atrás. Nada debe engancharse, sonar ni tener juego.',
  },
  twistedFork: {
    en: 'Don’t ride until it’s straight and checked: often the fork has only twisted in its clamps, but tubes, clamps or axle can be bent. Have a mechanic loosen the clamps, line everything up and tighten it to the manual’s torque. If it won’t line up, something is bent and must be replaced.',
    pl: 'Nie jedź, póki przód nie jest prosty i sprawdzony: często widelec tylko przekręcił się w półkach, ale lagi, półki albo oś mogą być krzywe. Niech mechanik poluzuje półki, wyrówna całość i dokręci momentem z instrukcji. Jeśli nie da się wyrównać, coś jest krzywe i trzeba to wymienić.',
    de: 'Fahr nicht, bis alles gerade und geprüft ist: Oft hat sich nur die Gabel in den Brücken verdreht, aber Rohre, Brücken oder Achse können krumm sein. Lass einen Mechaniker die Klemmungen lösen, alles ausrichten und nach Handbuch festziehen. Wird es nicht gerade, muss das krumme Teil ersetzt werden.',
    es: 'No ruedes hasta que esté recta y revisada: muchas veces la horquilla solo se ha girado en las tijas, pero barras, tijas o eje pueden estar doblados. Que un mecánico afloje las tijas, lo alinee todo y apriete con el par del manual. Si no se alinea, hay algo doblado y toca cambiarlo.',
  },
  fuelLoadHandling: {
    en: 'You do feel a full tank: it puts 10 to 15 kg high up, so the bike turns in more slowly and needs a little more room to brake. Brake a touch earlier in the first laps. Put in what the session needs plus a reserve, and set the sag with the amount you usually start with.',
    pl: 'Pełny bak czuć: to 10 do 15 kg wysoko w górze, więc motocykl wolniej się składa i potrzebuje trochę więcej miejsca na hamowanie. Na pierwszych okrążeniach hamuj odrobinę wcześniej. Lej tyle, ile trzeba na sesję, plus zapas, a ugięcie ustaw z taką ilością paliwa, z jaką zwykle startujesz.',
    de: 'Einen vollen Tank spürst du: Das sind 10 bis 15 kg weit oben, also lenkt das Motorrad träger ein und braucht etwas mehr Platz zum Bremsen. Brems in den ersten Runden ein wenig früher. Tank so viel, wie der Turn braucht, plus Reserve, und stell den Negativfederweg mit deiner üblichen Startmenge ein.',
    es: 'El depósito lleno se nota: son de 10 a 15 kg muy arriba, así que la moto entra más lenta y necesita algo más de sitio para frenar. Frena un pelín antes en las primeras vueltas. Echa lo que pide la tanda más una reserva y ajusta el sag con la cantidad con la que sueles salir.',
  },
  rakeTrail: {
    en: 'Rake is how far the steering leans back, trail how far behind its line the front tire touches the ground: steeper with less trail turns in quicker, flatter with more is calmer. Lower at the front or higher at the rear makes it steeper; have it changed by only 2 mm at a time.',
    pl: 'Kąt główki to pochylenie układu kierowniczego, a wyprzedzenie mówi, jak daleko za jego linią przednia opona dotyka ziemi: bardziej stromo i z mniejszym wyprzedzeniem skręca szybciej, odwrotnie jest spokojniej. Niższy przód lub wyższy tył daje bardziej stromy kąt; niech warsztat zmienia tylko po 2 mm.',
    de: 'Der Lenkkopfwinkel sagt, wie schräg die Lenkung steht, der Nachlauf, wie weit hinter ihrer Linie der Vorderreifen aufsteht: steiler mit weniger Nachlauf lenkt flinker ein, flacher mit mehr läuft ruhiger. Vorn tiefer oder hinten höher macht steiler; lass es nur in 2-mm-Schritten ändern.',
    es: 'El lanzamiento es lo inclinada que va la dirección y el avance, cuánto por detrás de su línea toca el suelo el neumático: más vertical y con menos avance entra más rápido; al revés, va más tranquila. Más baja delante o más alta detrás queda más vertical; que te la cambien solo de 2 en 2 mm.',
  },
} satisfies Record<string, Texts>
