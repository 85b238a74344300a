/** What holds for every rider, whatever his records say: gearing and the chain. */

import type { Texts } from '../../lib/language'

/**
 * Maps topic keys to short rider advice, with the same answer written out in English, Polish,
 * German and Spanish under each key. It is plain data: nothing is computed here and no rider's own
 * records are read, so a caller picks a topic and then a language. The entries lean on one
 * another, since the advice on ratio, speedometer error, chain length and sprocket work uses the
 * same tooth counts. A changed figure therefore has to be carried through its four translations
 * and the related topics. The `satisfies` clause checks each entry against `Texts` while keeping
 * the exact topic keys visible to the type checker.
 */
export const gearing = {
  gearingRight: {
    en: 'At the end of the longest straight, just before you brake, the revs should be close to the red. If you hit the limiter in top gear before that, the gearing is too short: one tooth fewer at the back. If you never get near the red, it is too long: one tooth more.',
    pl: 'Na końcu najdłuższej prostej, tuż przed hamowaniem, obroty powinny być blisko czerwonego pola. Jeśli na najwyższym biegu wcześniej łapiesz odcięcie, przełożenie jest za krótkie: ząb mniej z tyłu. Jeśli nigdy nie zbliżasz się do czerwonego, jest za długie: ząb więcej.',
    de: 'Am Ende der längsten Geraden, kurz vor dem Bremsen, sollte die Drehzahl nahe am roten Bereich sein. Bist du im höchsten Gang schon vorher im Begrenzer, ist die Übersetzung zu kurz: hinten ein Zahn weniger. Kommst du nie in die Nähe, ist sie zu lang: ein Zahn mehr.',
    es: 'Al final de la recta más larga, justo antes de frenar, las vueltas deberían rozar la zona roja. Si en la última marcha das antes en el corte, el desarrollo es demasiado corto: un diente menos detrás. Si nunca te acercas, es demasiado largo: un diente más.',
  },
  shorterLongerGearing: {
    en: 'Shorter gearing means a smaller sprocket in front or a bigger one behind: it pulls harder and revs higher, but has less top speed and lifts the front sooner. Longer is the other way round: calmer and faster at the end, lazier out of the corners.',
    pl: 'Krótsze przełożenie to mniejsza zębatka z przodu albo większa z tyłu: motocykl mocniej przyspiesza i wyżej się kręci, ale ma niższą prędkość maksymalną i łatwiej idzie na koło. Dłuższe działa odwrotnie: spokojniej i szybciej na końcu prostej, leniwiej z zakrętów.',
    de: 'Kürzer übersetzt heißt: vorn ein kleineres Ritzel oder hinten ein größeres Kettenrad. Es zieht besser und dreht höher, läuft aber weniger Spitze und steigt eher. Länger ist umgekehrt: ruhiger und am Ende schneller, aber träger aus den Kurven.',
    es: 'Un desarrollo más corto es un piñón más pequeño o una corona más grande: acelera más y sube más de vueltas, pero pierde velocidad punta y levanta antes la rueda. Uno más largo es al revés: más tranquilo y con más punta, pero más perezoso al salir de las curvas.',
  },
  toothFrontBack: {
    en: 'One tooth less in front does about the same as three more at the back. So use the front for a big step and the back for fine tuning, one tooth at a time.',
    pl: 'Jeden ząb mniej z przodu to mniej więcej tyle, co trzy więcej z tyłu. Przodem robisz więc duży krok, a tyłem dostrajasz po jednym zębie.',
    de: 'Ein Zahn weniger vorn wirkt etwa wie drei mehr hinten. Vorn machst du also den großen Schritt, hinten die Feinarbeit, Zahn für Zahn.',
    es: 'Un diente menos delante equivale más o menos a tres más detrás. Así que el piñón es para el cambio grande y la corona para afinar, de diente en diente.',
  },
  gearingNewTrack: {
    en: 'Go with the gearing you have and ride one session. As a rule: a tight track with short straights wants one or two teeth more at the back, a fast one with a long straight one or two fewer. Riders there with the same bike can tell you what they use.',
    pl: 'Jedź na tym, co masz, i zrób jedną sesję. Zasada: ciasny tor z krótkimi prostymi lubi jeden lub dwa zęby więcej z tyłu, szybki z długą prostą jeden lub dwa mniej. Zapytaj też na miejscu kogoś z takim samym motocyklem.',
    de: 'Fahr erst mal einen Turn mit der Übersetzung, die drauf ist. Faustregel: enge Strecke mit kurzen Geraden ein bis zwei Zähne mehr hinten, schnelle Strecke mit langer Geraden ein bis zwei weniger. Frag vor Ort jemanden mit dem gleichen Motorrad.',
    es: 'Empieza con el desarrollo que llevas y haz una tanda. Por regla: circuito ratonero con rectas cortas, uno o dos dientes más detrás; circuito rápido con recta larga, uno o dos menos. Pregunta allí a alguien con la misma moto.',
  },
  chainAfterSprocket: {
    en: 'One tooth in front or two behind usually fits with the same chain: each tooth moves the rear wheel by about 4 mm. Set slack and wheel alignment again and torque the axle nut. If the axle ends up outside its marks or the tire gets close to the swingarm, you need another chain length.',
    pl: 'Jeden ząb z przodu albo dwa z tyłu zwykle mieszczą się na tym samym łańcuchu: każdy ząb przesuwa koło o około 4 mm. Ustaw na nowo luz, wyrównaj koło i dokręć oś momentem z instrukcji. Gdy oś wychodzi poza znaczniki albo opona zbliża się do wahacza, potrzebna jest inna długość.',
    de: 'Ein Zahn vorn oder zwei hinten gehen meist mit derselben Kette: Jeder Zahn verschiebt das Hinterrad um etwa 4 mm. Stell Durchhang und Spur neu ein und zieh die Achse mit Drehmoment an. Liegt sie außerhalb der Markierungen oder kommt der Reifen der Schwinge nah, brauchst du eine andere Kettenlänge.',
    es: 'Un diente delante o dos detrás suelen entrar con la misma cadena: cada diente mueve la rueda unos 4 mm. Vuelve a ajustar holgura y alineación y aprieta el eje a su par. Si el eje queda fuera de las marcas o la goma se acerca al basculante, necesitas otra longitud de cadena.',
  },
  chain520: {
    en: 'A 520 chain is narrower and lighter than the usual 525 or 530: the bike accelerates a touch better, but the chain wears a little sooner. Both sprockets must be 520 too. Change when the chain is due anyway and take one rated for your bike’s power.',
    pl: 'Łańcuch 520 jest węższy i lżejszy niż zwykły 525 czy 530: motocykl trochę chętniej przyspiesza, ale łańcuch zużywa się nieco szybciej. Obie zębatki też muszą być 520. Zmień, gdy łańcuch i tak jest do wymiany, i weź taki, który zniesie moc twojego motocykla.',
    de: 'Eine 520er Kette ist schmaler und leichter als die übliche 525er oder 530er: Das Motorrad beschleunigt etwas williger, die Kette verschleißt aber etwas früher. Ritzel und Kettenrad müssen auch 520 sein. Rüste um, wenn die Kette eh fällig ist, und nimm eine, die für deine Leistung freigegeben ist.',
    es: 'Una cadena 520 es más estrecha y ligera que la 525 o 530 habitual: la moto acelera con algo más de alegría, pero la cadena se gasta algo antes. Piñón y corona también deben ser 520. Cámbiala cuando toque cadena nueva y elige una apta para la potencia de tu moto.',
  },
  speedoAfterGearing: {
    en: 'If the speed sensor sits at the gearbox, the speedometer is off: shorter gearing shows too much, longer too little, about 2 percent per tooth behind and 7 per tooth in front. If it reads at the wheel, nothing changes. A small correction module or the bike’s menu puts it right.',
    pl: 'Jeśli czujnik prędkości siedzi przy skrzyni, licznik kłamie: przy krótszym przełożeniu zawyża, przy dłuższym zaniża, około 2 procent na ząb z tyłu i 7 na ząb z przodu. Jeśli czyta z koła, nic się nie zmienia. Poprawisz to małym modułem korekcyjnym albo w menu motocykla.',
    de: 'Sitzt der Geber am Getriebe, geht der Tacho falsch: Kürzer übersetzt zeigt er zu viel, länger zu wenig, etwa 2 Prozent pro Zahn hinten und 7 pro Zahn vorn. Sitzt der Geber am Rad, ändert sich nichts. Mit einem kleinen Korrekturmodul oder im Menü stellst du es richtig.',
    es: 'Si el sensor está en la caja de cambios, el velocímetro se desvía: con un desarrollo más corto marca de más, con uno más largo, de menos; un 2 por ciento por diente detrás y un 7 por diente delante. Si lee en la rueda, no cambia nada. Se corrige con un pequeño módulo o en el menú de la moto.',
  },
  stockGearing: {
    en: 'The standard gearing is fine for your first track days, so you needn’t change anything. Road gearing is often a bit long: if the bike later feels lazy out of slow corners, try one or two teeth more at the rear. It then lifts the front sooner, so open the throttle gently.',
    pl: 'Na pierwsze dni na torze seryjne przełożenie wystarczy, więc nic nie musisz zmieniać. Drogowe bywa trochę za długie: jeśli później motocykl ospale wychodzi z wolnych zakrętów, spróbuj jednego lub dwóch zębów więcej z tyłu. Wtedy szybciej podnosi przód, więc gaz otwieraj łagodnie.',
    de: 'Für deine ersten Tage auf der Strecke reicht die Serienübersetzung, du musst also nichts ändern. Sie ist oft etwas lang: Kommt das Motorrad dir später zu träge aus langsamen Ecken, probier hinten ein, zwei Zähne mehr. Dann steigt es früher, also gib sanft Gas.',
    es: 'Para tus primeros días de circuito basta el desarrollo de serie, así que no tienes que cambiar nada. El de calle suele ser algo largo: si más adelante sale perezosa de las curvas lentas, prueba uno o dos dientes más detrás. Entonces levanta antes la rueda, así que abre gas con suavidad.',
  },
  sprocketMaterial: {
    en: 'For track days take steel: a steel rear sprocket lasts two to three times as long as an aluminium one and weighs only about half a kilo more. Aluminium pays off in racing, but then look at the teeth before every event. The front sprocket is always steel.',
    pl: 'Na track daye bierz stal: stalowa zębatka z tyłu wytrzymuje dwa, trzy razy dłużej niż aluminiowa i waży tylko około pół kilo więcej. Aluminium ma sens w wyścigach, ale wtedy oglądaj zęby przed każdym wyjazdem. Przednia zębatka zawsze jest stalowa.',
    de: 'Für Trackdays nimm Stahl: Ein Kettenrad aus Stahl hält zwei- bis dreimal so lang wie eins aus Alu und wiegt nur etwa ein halbes Kilo mehr. Alu lohnt sich im Rennsport, dann schau dir aber vor jeder Veranstaltung die Zähne an. Das Ritzel vorn ist immer aus Stahl.',
    es: 'Para rodadas elige acero: una corona de acero dura de dos a tres veces más que una de aluminio y pesa solo medio kilo más. El aluminio compensa en carreras, pero entonces mira los dientes antes de cada cita. El piñón delantero siempre es de acero.',
  },
  chainLink: {
    en: 'Take a rivet link; a clip is only for small bikes that came with one, its closed end pointing the way the chain runs. Press the rivets with a proper tool to the chain maker’s size, never use a link twice. Don’t ride until somebody experienced has checked it: a chain that comes off can lock the rear wheel.',
    pl: 'Weź zapinkę nitowaną; klips jest tylko do małych motocykli, które fabrycznie go mają, zamkniętym końcem w kierunku biegu łańcucha. Zakuj właściwym narzędziem na wymiar od producenta, każdą zapinkę tylko raz. Nie jedź, póki nie sprawdzi jej ktoś doświadczony: spadający łańcuch może zablokować tylne koło.',
    de: 'Nimm ein Nietschloss; ein Clip gehört nur an kleine Motorräder, die ab Werk einen haben, geschlossene Seite in Laufrichtung. Vernietet wird mit richtigem Werkzeug auf Herstellermaß, jedes Schloss nur einmal. Fahr erst, wenn jemand mit Erfahrung es geprüft hat: Eine abspringende Kette kann das Hinterrad blockieren.',
    es: 'Pon un eslabón remachado; el de clip es solo para motos pequeñas que lo traen de serie, con el lado cerrado hacia donde avanza la cadena. Remáchalo con la herramienta adecuada a la medida del fabricante, nunca dos veces. No ruedes hasta que lo revise alguien con experiencia: si la cadena se sale, puede bloquear la rueda trasera.',
  },
  driveSnatch: {
    en: 'A little play is normal, a hard jerk isn’t: mostly the chain is too loose, the throttle has too much free play or the rubbers in the rear hub are worn. Check them in this order with the engine off. Don’t ride until the chain has the manual’s slack and the rear sprocket doesn’t wobble sideways.',
    pl: 'Mały luz jest normalny, mocne szarpnięcie nie: zwykle łańcuch jest za luźny, manetka gazu ma za duży luz albo zużyły się gumy w tylnej piaście. Sprawdź to po kolei przy wyłączonym silniku. Jedź dopiero, gdy łańcuch ma luz z instrukcji, a tylna zębatka nie chwieje się na boki.',
    de: 'Ein bisschen Spiel ist normal, ein harter Ruck nicht: Meist ist die Kette zu locker, der Gasgriff hat zu viel Spiel oder die Ruckdämpfer in der Hinterradnabe sind verschlissen. Prüf das in dieser Reihenfolge bei stehendem Motor. Fahr erst, wenn der Kettendurchhang laut Handbuch stimmt und das Kettenrad nicht seitlich wackelt.',
    es: 'Un poco de juego es normal, un tirón fuerte no: casi siempre la cadena va floja, el puño del gas tiene demasiado juego o las gomas del buje trasero están gastadas. Revísalo en ese orden con el motor parado. No ruedes hasta que la cadena tenga la holgura del manual y la corona no baile de lado.',
  },
  raceShiftPattern: {
    en: 'It’s a matter of taste and nobody needs it: you press the lever down for the next higher gear, which is easier while leaned to the left. Have linkage and quickshifter changed over properly and ride a whole session at an easy pace. Use one pattern on all your bikes, because a wrong shift at speed can lock the rear wheel.',
    pl: 'To kwestia gustu i nikt tego nie potrzebuje: wyższy bieg wbijasz w dół, co jest łatwiejsze w złożeniu w lewo. Daj poprawnie przełożyć cięgno i quickshifter i przejedź całą sesję spokojnie. Na wszystkich motocyklach miej ten sam układ, bo pomyłka przy dużej prędkości może zablokować tylne koło.',
    de: 'Das ist Geschmackssache und niemand braucht es: Du trittst für den höheren Gang nach unten, was in Linksschräglage leichter geht. Lass Gestänge und Quickshifter richtig umbauen und fahr einen ganzen Turn ruhig. Nimm an all deinen Motorrädern dasselbe Schema, denn Verschalten bei Tempo kann das Hinterrad blockieren.',
    es: 'Es cuestión de gusto y nadie lo necesita: pisas la palanca para subir de marcha, lo que es más fácil tumbado a la izquierda. Que te cambien bien la varilla y el quickshifter, y haz una tanda entera con calma. Lleva el mismo sistema en todas tus motos: equivocarte a alta velocidad puede bloquear la rueda trasera.',
  },
  swapSprocket: {
    en: 'You can do it yourself once somebody experienced has shown you, but allow an hour, not a session break. Engine off: loosen the front nut with the chain on and rear brake pressed; for the rear sprocket remove the wheel. Don’t ride until all nuts are torqued and locked by the manual, chain slack is right and brake firm.',
    pl: 'Dasz radę bez warsztatu, gdy ktoś doświadczony raz ci pokaże, ale licz godzinę, nie przerwę między sesjami. Silnik wyłączony: przednią nakrętkę luzuj z założonym łańcuchem i wciśniętym tylnym hamulcem, do tylnej zębatki wyjmij koło. Jedź dopiero, gdy nakrętki są dokręcone momentem i zabezpieczone, a luz łańcucha i hamulec dobre.',
    de: 'Das kannst du selbst, wenn es dir jemand mit Erfahrung gezeigt hat, aber plan eine Stunde ein, keine Turnpause. Motor aus: Ritzelmutter bei aufgelegter Kette und getretener Hinterradbremse lösen, fürs Kettenrad das Rad ausbauen. Fahr erst, wenn alle Muttern laut Handbuch fest und gesichert sind, Kette und Bremse stimmen.',
    es: 'Puedes hacerlo tú cuando alguien con experiencia te lo haya enseñado, pero cuenta una hora, no el descanso entre tandas. Motor parado: afloja la tuerca del piñón con la cadena puesta y el freno trasero pisado; para la corona, saca la rueda. No ruedes sin las tuercas al par y aseguradas, la cadena bien tensada y el freno firme.',
  },
} satisfies Record<string, Texts>
