import type { Texts } from '../../../lib/language'

/** Words for what a session, a lap or a recording tells. */
export const riding = {
  /** A lap time such as "1:45", as `spellLaps` writes it. */
  target: {
    en: 'xlaptime*, goal, goals, targets, my target, target time, target lap, the target, on target',
    pl: 'xlaptime*, cel, celu, cele, celow, celem',
    de: 'xlaptime*, ziel, ziele, zielen, zielzeit, zielzeiten',
    es: 'xlaptime*, meta, metas, mi objetivo, tiempo objetivo, objetivos',
  },
  /** "Lap 5" and "the fifth lap", as `spellLaps` writes them. */
  nthLap: { en: 'xlapnumber*', pl: 'xlapnumber*', de: 'xlapnumber*', es: 'xlapnumber*' },
  /** Words around a lap time that the rider wants to reach. */
  below: {
    en: 'under, below, sub, dip under, get under, get below, get down to, down to, break, crack, into the, hit a, do a',
    pl: 'ponizej, zejsc ponizej, zejsc, zejde, zejscia, zlamac, zlamie, do zlamania, brakuje do, brakuje mi do',
    de: 'unter, drunter, unterhalb, fehlt auf, fehlt auf die, fehlt bis, fehlt zu, fehlen auf, fehlen bis, fehlt mir auf, fehlt mir zur, bis zur',
    es: 'por debajo de, debajo de, bajar de, bajar a, bajar del, bajo de, me falta para, falta para, me falta para bajar de, falta para bajar de',
  },
  secondBest: {
    en: 'second best, second fastest, second quickest, 2nd best, 2nd fastest, 2nd quickest, next best, next fastest',
    pl: 'drugi najlepszy, drugie najlepsze, drugi najszybszy, drugie najszybsze, druga najlepsza, druga najszybsza, drugi czas, drugie co do szybkosci, drugiego najszybszego, drugim najszybszym, drugiego najlepszego, drugim najlepszym, drugiego w kolejnosci, drugim w kolejnosci, od drugiego najszybszego, od drugiego najlepszego, od drugiego w kolejnosci',
    de: 'zweitbeste*, zweitschnellste*, zweite beste, zweit beste, zweit schnellste',
    es: 'segunda mejor, segundo mejor, segunda mas rapida, segundo mas rapido, segundo tiempo, 2a mejor, segunda vuelta mas rapida, segunda mejor vuelta',
  },
  qualifying: {
    en: 'qualifying, qualy, quali, qualifyer, qualifier, qualification, timed practice, q1, q2',
    pl: 'kwalifikac*, kwali, kwale, kwalach, kwalifikacyjn*, czasowka, czasowce, czasowki, czasowke',
    de: 'quali, qualy, qualifying, qualifikation, zeittraining, qualifikationstraining',
    es: 'calificacion, calificatoria, clasificacion, clasificatoria, clasi, la cla, cronometrado, cronometrados, qualy, quali, entrenamiento oficial, cuali, cualy',
  },
  raceRun: {
    en: 'did i race, i raced, and race, and the race, in the race, than the race, during the race, race pace, race lap, race laps, the race itself, race session, laps was the race, laps was the last race, long was the race, lap of the race, laps of the race, time of the race, lap of my last race, in my last race, in that race, in a race, in races, my last race',
    pl: 'a wyscig, w wyscigu, z wyscigu, niz wyscig, podczas wyscigu, tempo wyscigowe, w czasie wyscigu, okrazenie wyscigu, okrazen mial wyscig, ostatnim wyscigu, ostatni wyscig, w tym wyscigu, okrazenie z wyscigu, innym wyscigu, innych wyscigach',
    de: 'und rennen, und das rennen, im rennen, als das rennen, wahrend des rennens, renntempo, rennpace, rennrunde, rennrunden, runde vom rennen, runde des rennens, runden hatte das rennen, beim letzten rennen, im letzten rennen, mein letztes rennen',
    es: 'en la carrera, en carrera, durante la carrera, que la carrera, ritmo de carrera, vuelta de la carrera, vueltas de la carrera, vueltas tuvo la carrera, en mi ultima carrera, mi ultima carrera',
  },
  heartRate: {
    en: 'heart rate, heartrate, heart beat, heartbeat, pulse, bpm, hr, beats per minute, beats a minute',
    pl: 'tetno, tetna, tetnem, puls, pulsu, pulsem, uderzen na minute, bicie serca',
    de: 'durchschnittspuls, maxpuls, maximalpuls, pulsspitze, hf max, herzfrequenz, puls, pulsschlag, herzschlag, bpm, schlage pro minute',
    es: 'pulsaciones, pulso, frecuencia cardiaca, ritmo cardiaco, ppm, latidos',
  },
  asphalt: {
    en: 'asphalt, asphalt temp, asphalt temperature, tarmac, tarmac temp, tarmac temperature, track temp, track temps, track temperature, surface temp, surface temperature, ground temp, surface, how hot was the track, how warm was the track, bitumen, bitumen temp, bitumen temperature, blacktop',
    pl: 'asfalt*, temperatura toru, temperature toru, temperatura nawierzchni, nawierzchni*, temp toru, temp asfaltu',
    de: 'asphalt*, asphalttemp*, streckentemp*, fahrbahn*, bodentemperatur, temperatur der strecke, belagstemp*, streckenbelag, war der belag, der belag damals, belag auf der strecke',
    es: 'asfalto, temperatura de pista, temperatura de la pista, temperatura del asfalto, temp de pista, suelo',
  },
  humidity: {
    en: 'humidity, humid',
    pl: 'wilgotnosc*, wilgotnosc powietrza',
    de: 'luftfeuchte, luftfeuchtigkeit, feuchtigkeit, schwul',
    es: 'humedad',
  },
  sector: {
    en: 'sector, sectors, sector time, sector times, split, splits, split times',
    pl: 'sektor*, miedzyczas*',
    de: 'sektor*, abschnitt, zwischenzeit*',
    es: 'sector, sectores, parcial, parciales',
  },
  direction: {
    en: 'direction, which way round, what way round, which way, way round, which direction, clockwise, anticlockwise, anti clockwise, counterclockwise, counter clockwise, clock wise, left or right handed',
    pl: 'kierunek, kierunku, w ktora strone, w jaka strone, ktora strone, strone, zgodnie z ruchem wskazowek, przeciwnie do ruchu, ruchem wskazowek zegara, prawoskretn*, lewoskretn*, w prawo czy w lewo',
    de: 'fahrtrichtung, richtung, in welche richtung, welche richtung, rechtsrum, linksrum, rechtsherum, linksherum, uhrzeigersinn, im uhrzeigersinn, gegen den uhrzeigersinn, rechts oder links rum',
    es: 'direccion, sentido, en que sentido, que sentido, hacia que lado, agujas del reloj, sentido horario, sentido antihorario, antihorario, a derechas, a izquierdas, a derechas o a izquierdas',
  },
  recording: {
    en: 'did it record, phone record, phone recorded, recording, recordings, telemetry, gps data, gps log, data log, datalog, logger, data logger',
    pl: 'nagranie, nagrania, nagran, nagraniu, telemetri*, zapis gps, dane gps, logger',
    de: 'aufzeichnung, aufnahme, aufnahmen, telemetrie*, gps daten, datenlogger, datarecording, logger',
    es: 'grabacion, grabaciones, telemetria*, datos gps, registro gps',
  },
  /** The day with the highest or the lowest air temperature. */
  extremeAir: {
    en: 'hottest, warmest, coldest, coolest, chilliest',
    pl: 'najgorec*, najgoret*, najciepl*, najzimniej*, najchlodniej*',
    de: 'heisseste*, heissester, warmste*, kalteste*, kuhlste*',
    es: 'mas caluros*, mas calor, mas caliente, mas frio, mas fria, mas fresco',
  },
  /** The record of all riders, not the rider's own. */
  officialRecord: {
    en: 'the lap record, official record, official lap record, outright record, outright lap record, circuit record, the track record, lap record here',
    pl: 'rekord toru, rekordu toru, rekord tego toru, rekordu tego toru, oficjalny rekord, oficjalnego rekordu',
    de: 'streckenrekord*, bahnrekord, offizieller rekord, offiziellen rekord',
    es: 'record del circuito, record de la pista, record oficial, record del trazado, record del autodromo',
  },
  longPause: {
    en: 'longest gap, longest break, longest pause, longest layoff, longest lay off, longest time off, biggest gap, between track days, longest i went without, longest without',
    pl: 'najdluzsza przerwa, najdluzsza przerwe, najdluzej nie jezdzil*, najdluzszej przerwy, miedzy wyjazdami',
    de: 'langste pause, langste fahrpause, langsten nicht gefahren, grosste pause, zwischen den fahrtagen, zwischen zwei fahrtagen, langsten pause',
    es: 'pausa mas larga, paron mas largo, mas tiempo sin rodar, mayor paron, mayor pausa, entre rodadas',
  },
  /** These words are fillers too. */
  effect: {
    en: 'affect, affects, affected, influence, impact',
    pl: 'wplyw, wplywa, wplywaja, wplynal, wplynela, wplynely',
    de: 'beeinflusst, beeinflussen, auswirkung, auswirkt, wirkt, wirken',
    es: 'afecta, afectan, afecto, influye, influyen',
  },
  riddenOn: {
    en: 'what was i riding, what did i ride, what was i on, riding on, what i rode',
    pl: 'na czym jechal*, na czym jezdzil*, czym jechal*, czym jezdzil*, na czym bylem',
    de: 'womit bin ich gefahren, womit war ich, womit bin ich, womit gefahren, worauf bin ich gefahren',
    es: 'con que rode, con que iba, en que iba, con que rodaba, con que sali',
  },
  /** Laps without traffic, mistakes and the pit lane. */
  clean: {
    en: 'clean',
    pl: 'czyst*',
    de: 'sauber*',
    es: 'limpi*',
  },
  visit: {
    en: 'visit, visits, last visit, time out here',
    pl: 'wizyta, wizyty, wizyte, wizyt, wizycie',
    de: 'besuch, besuche, besuchen, besuchs',
    es: 'visita, visitas',
  },
  /** Getting slower towards the end of a session; each of these words is "slow" too. */
  fading: {
    en: 'fade, faded, fading, fell off, tail off, tailed off, drop off, dropped off, dropping off, fade at the end, go off, went off, fell away',
    pl: 'siadlem, siadlam, zdechlem, spuchlem, oslab*, slablem, spadly, siadlo tempo, padlem z tempem',
    de: 'nachlassen, lasse nach, nachgelassen, eingebrochen, abgebaut, eingeknickt',
    es: 'afloje, me cai de ritmo, perdi ritmo, caida de ritmo, baje el ritmo, bajon, me vine abajo',
  },
  /** Another rider. A mechanic may speak so of the rider whose records he reads. */
  otherRider: {
    en: 'my mate, my mates, my buddy, my pal, my friend, my friends, my brother, my dad, my son, my wife, my girlfriend, my boyfriend, my teammate, my team mate, the other guy, the other guys, the other rider, that guy, that bloke, the bloke, the guy on, the guy in, james, john, mike, dave, steve, chris, paul, andy, kevin, gary, matt, luke, harry, jack, george, simon, peter, pete, ryan, sean, lisa, emma, sarah, julia, laura, anna, tom, tim, bob, joe, jim, my missus, my da, my old man, my pals, my buddies',
    pl: 'moj kumpel, kumpla, kumplem, kolega, kolegi, koledze, moj brat, mojego brata, moj ziomek, ten drugi zawodnik, ten gosc, tamten gosc, marcin*, tomek, tomka, tomkiem, marek, markiem, krzysiek, krzyska, krzysiem, bartek, bartka, michal, michala, pawel, pawla, piotrek, piotrka, wojtek, wojtka, kuba, kuby, adam, adama, maciek, macka, kamil, kamila, lukasz*, grzesiek, darek, darka, kasia, kasi, asia, magda, magdy',
    de: 'mein kumpel, meinem kumpel, meinen kumpel, mein spezl, mein freund, mein bruder, meinem bruder, meine freundin, mein kollege, der andere fahrer, der kollege, der typ, markus, marco, thomas, stefan, andreas, michael, christian, martin, jurgen, klaus, florian, tobias, tobi, sebastian, basti, alexander, daniel, dominik, patrick, philipp, lukas, jonas, felix, hannes, manuel, ben, uwe, kai, matthias, oliver, sven, jens, mein haberer, mein hawara, mein habara, mein spezi, mein gspandli',
    es: 'mi colega, mi amigo, mi amiga, mi hermano, mi compa, mi companero, mi novia, mi padre, el otro tio, el otro piloto, ese tio, el tio de, pablo, javi, javier, carlos, sergio, jorge, luis, alvaro, diego, miguel, pedro, juan, antonio, manolo, raul, ruben, dani, david, alex, fernando, nacho, pepe, paco, jose, lucia, marta, maria, ivan, hugo, mi cuate, mi parcero, mi parce, mi pana, mi carnal, mi compadre, mi primo, mi cunado',
  },
  /** A crash that the rider asks about. Words that tell of one as a danger are in `dangerSigns.ts`. */
  crash: {
    en: 'crash, crashed, crashes, crashing, bin it, bin the bike, binned it, binned the bike, binned, stack it, stacked it, chuck it down, lowside, lowsided, lowsider, highside, highsided, highsider, last off, an off, offs, tumble, tumbles, wipe out, wiped out, fall off the bike, fell off the bike, hit the deck, went down the road',
    pl: 'gleba, gleby, glebe, glebie, gleb, glebach, glebil*, glebl*, glebnal*, glebnel*, wygleb*, przygleb*, wywrotk*, wywrotek, wywrocil*, wywalilem sie, wywalilam sie, sie wywalilem, sie wywalilam, razy wywalilem, tu wywalilem, wywalilem moto, upadek, upadki, upadku, upadkow, lezalem, lezalam, szlif, szlify, dzwon',
    de: 'sturz, sturze, sturzen, gesturzt, crash, crashs, gecrasht, abflug, abfluge, abgeflogen, geschmissen, hingeschmissen, weggeschmissen, mich hingelegt, mich abgelegt, mich langgemacht, gemault, lowsider, highsider, auf die fresse, aufs maul, auf die nase, auf der nase',
    es: 'caida, caidas, cai, me cai, caido, me he caido, caerme, me caigo, al suelo, por los suelos, revolcon, talegazo, tortazo, lowside, highside, tire la moto, tirado la moto, por orejas, me la pegue',
  },
  /** How a race ended: only the rider's own notes tell it. */
  finish: {
    en: 'finish, place did i, position, which place, what place, what position, podium, grid, grid slot, front row, starting position, start position, where did i finish, did i finish, did i win, dnf, dnfs, dnfd',
    pl: 'pozycj*, ktore miejsce, miejsce zajalem, miejsce zajelam, na ktorym miejscu, podium, pole startowe, pola startowe*, pola startowal*, pol startow*, ktory dojechalem, ktory bylem, na pudle, na pudlo, lokata, lokate',
    de: 'platzierung, platz, startreihe, startaufstellung, startposition, welcher platz, welchen platz, wievielter, podium, position, ergebnis vom rennen, welcher rang, welchen rang, podest, treppchen, stockerl, stockerlplatz, klassierung, rangierung',
    es: 'posicion, puesto, parrilla, en parrilla, que puesto, en que puesto, en que posicion, podio, como quede, que quede, quede, en que lugar quede, que lugar quede, en que lugar termine, que lugar hice, que lugar saque, en que lugar llegue',
  },
  /** Most of these words are fillers too: they matter only where something is counted. */
  most: {
    en: 'most, mostly, the most, most often, more often, longest, biggest, busiest, fewest, least, the least',
    pl: 'najbardziej, najwiecej, najczesciej, najdluzsz*, najmniej, najrzadziej',
    de: 'meiste, meisten, am meisten, haufigsten, am haufigsten, langste, langsten, langster, langstes, wenigsten, am wenigsten, seltensten',
    es: 'mas veces, lo que mas, mas a menudo, mas larg*, menos veces, mas cort*',
  },
} satisfies Record<string, Texts>

/**
 * Words that tell an answer what exactly is meant. They have a vocabulary of their own, because most
 * questions are understood without them.
 */
export const nuances = {
  morning: {
    en: 'morning, mornings, before lunch, before noon, first thing, forenoon',
    pl: 'rano, przed poludniem, przedpoludni*, poranek, porann*, przed obiadem, z samego rana, rankiem, o swicie, skoro swit, bladym switem',
    de: 'morgens, vormittag*, heute morgen, heut morgen, fruh, am morgen, vor dem mittag, vor der mittagspause, vor dem mittagessen, fruah, vormi',
    es: 'por la manana, esta manana, esa manana, misma manana, aquella manana, de la manana, antes de comer, antes de la comida, a primera hora, en la manana, en las mananas, por las mananas, antes de almorzar, antes del almuerzo',
  },
  afternoon: {
    en: 'afternoon, afternoons, after lunch, after noon, arvo, arvos',
    pl: 'popoludni*, po poludniu, po obiedzie, obiedzie',
    de: 'nachmittag*, nach dem mittag, nach der mittagspause, nach dem mittagessen, nach mittag, nachmi, nammittag, namittag, nomittog',
    es: 'tarde, despues de comer, tras la comida, despues del almuerzo, tardes, despues de almuerzo, despues de almorzar, tras el almuerzo, tardecita',
  },
  quicker: {
    en: 'faster, quicker, better, improv*',
    pl: 'szybciej, szybsz*, lepiej, lepsz*, popraw*',
    de: 'schneller, besser, verbesser*, gesteigert, flotter, fixer',
    es: 'mas rapid*, mas deprisa, mejor, mejorad*, mejorando, mejore, voy mejor, mas veloz, mas veloces',
  },
  slower: {
    en: 'slower, slow, worse, slowed, off the pace',
    pl: 'wolniej, wolniejsz*, gorzej, gorsz*, wolno, wolny, powoli',
    de: 'langsamer, langsam, lahm, schlechter, zah',
    es: 'mas lent*, lento, lenta, mas despacio, peor, despacio',
  },
  practiceRun: {
    en: 'practice session, practice sessions, free practice, in practice, morning practice, afternoon practice, practice this morning, in the practice',
    pl: 'rano na treningu, porannym treningu, treningu rano, trening wolny, treningu wolnym, treningow wolnych, treningi wolne, sesji treningow*',
    de: 'freies training, freien training, freie training, freie trainings, freien trainings, trainingssession*, trainingsturn*',
    es: 'libres, entrenamiento libre, entrenamientos libres, tandas de entrenamiento',
  },
  /** Races that are counted, not events. */
  races: {
    en: 'how many races, number of races, many races, races did i, races have i, race starts',
    pl: 'ile wyscigow, wyscigow przejechal*, wyscigow pojechal*, w ilu wyscigach',
    de: 'viele rennen, vielen rennen, wieviel rennen, wieviele rennen, anzahl rennen',
    es: 'cuantas carreras, numero de carreras, en cuantas carreras',
  },
  /** A time after one of these words is compared with another one. */
  than: {
    en: 'gain on, gained on, gained anything on, up on, than, since, against, versus, vs, compared, comparison',
    pl: 'niz, od, wzgledem, wobec, porown*, w stosunku',
    de: 'als, seit, auf, gegen, gegenuber, verglichen, vergleich*, wie im, wie in, wie beim, wie gestern, wie letztes, wie der erste',
    es: 'que en, q en, que el, q el, que la, q la, que este, q este, que esta, q esta, que hace, q hace, que ayer, q ayer, desde, respecto, compar*, frente a, contra el, contra la, contra lo',
  },
  /** Of a figure that isn't a lap time. */
  moreThan: {
    en: 'same as, than, more, less, higher, lower, compared, comparison, versus, vs',
    pl: 'tyle samo co, tyle co, niz, wiecej, mniej, wyzsz*, nizsz*, bardziej, rowniej, mocniej, glebiej, porown*, wzgledem',
    de: 'so viel wie, gleich wie, mehr, weniger, hoher*, niedriger*, tiefer, schrager, konstanter, gleichmassiger, schneller als, langsamer als, besser als, verglichen, vergleich*, gegenuber',
    es: 'igual que, igual q, mas que, mas q, menos que, menos q, mas ahora, tumbo mas, tumbaba mas, tumbe mas, mas alt*, mas baj*, mas constante que, mas constante q, mejor que, mejor q, compar*, respecto, frente a',
  },
  /** Not the slowest lap of one. */
  worstSession: {
    en: 'worst session, slowest session, worst run, slowest run, worst outing, worst day, slowest day',
    pl: 'najgorsza sesja, najgorszej sesji, najgorsza sesje, najwolniejsza sesja, najgorszy wyjazd, najgorszy dzien, najwolniejszy dzien',
    de: 'schlechteste session, schlechtester turn, schlechtesten turn, langsamste session, langsamster turn, schlechtester tag, schlechtesten tag, langsamster tag',
    es: 'peor tanda, peor sesion, tanda mas lenta, sesion mas lenta, peor dia, dia mas lento',
  },
  inMinutes: {
    en: 'minutes, mins, hours, hrs',
    pl: 'minut, minuty, godzin, godziny',
    de: 'minuten, stunden',
    es: 'minutos, horas',
  },
  /** On average: "im Monat Juni" names one month, which `isAMonth` tells apart. */
  aMonth: {
    en: 'a month, per month, each month, every month, monthly',
    pl: 'w miesiacu, na miesiac, miesiecznie, co miesiac, kazdego miesiaca',
    de: 'im monat, pro monat, monatlich, jeden monat, je monat, im monet',
    es: 'al mes, por mes, cada mes, mensual*',
  },
  aDay: {
    en: 'a day, per day, each day, every day, in a day, daily',
    pl: 'dziennie, na dzien, w ciagu dnia, kazdego dnia',
    de: 'am tag, pro tag, taglich, je tag',
    es: 'al dia, por dia, cada dia',
  },
  /** Asks for the figure of every single thing, not for the greatest. */
  forEach: {
    en: 'each, every, per',
    pl: 'kazd*, poszczegoln*',
    de: 'jede, jedem, jeder, jedes, jeweils, pro',
    es: 'cada',
  },
  coldest: {
    en: 'coldest, coolest, chilliest',
    pl: 'najzimniej*, najchlodniej*',
    de: 'kalteste*, kuhlste*',
    es: 'mas frio, mas fria, mas fresco',
  },
  /** Every session or lap time, not the longest or the quickest one. */
  listed: {
    en: 'list, list all, show, show me, all my, all sessions, every session',
    pl: 'lista, liste, pokaz, wszystkie, wypisz',
    de: 'liste, zeig, zeig mir, alle',
    es: 'lista, muestra, muestrame, ensename, todas, todos',
  },
  /** Put together from the best sectors. */
  idealLap: {
    en: 'theoretical*, ideal lap, ideal time, optimal lap, perfect lap, best sectors, all together',
    pl: 'teoretyczn*, idealne okrazenie, idealny czas, idealne kolko, najlepsze sektory, najlepszych sektorow',
    de: 'theoretisch*, ideale runde, idealrunde, idealzeit, perfekte runde, besten sektoren',
    es: 'teoric*, vuelta ideal, tiempo ideal, vuelta perfecta, mejores sectores',
  },
  /** Whether a session was practice, qualifying or a race. */
  whichKind: {
    en: 'what type, which type, what kind, what sort, practice or, quali or, qualifying or, or quali, or qualifying, or practice, or a race, or race',
    pl: 'jaki typ, jakiego typu, jaki rodzaj, co to byla za, trening czy, czy trening, czy kwalifikacje, czy wyscig',
    de: 'welche art, was fur eine, was fur ein, training oder, quali oder, qualifying oder, oder quali, oder qualifying, oder training, oder rennen',
    es: 'que tipo, q tipo, que clase, entrenamiento o, carrera o, clasificacion o, o carrera, o clasificacion, o entrenamiento, o qualy',
  },
  thanRace: {
    en: 'than race, than the race, than in the race',
    pl: 'niz wyscig, niz w wyscigu, od wyscigu',
    de: 'als rennen, als das rennen, als im rennen',
    es: 'que la carrera, q la carrera, que en la carrera, que en carrera',
  },
  whichLap: {
    en: 'which lap, what lap',
    pl: 'ktore okrazen*, ktorym okrazen*, ktore kolko, ktorym kolku',
    de: 'welche runde, welcher runde',
    es: 'que vuelta, cual vuelta, q vuelta',
  },
  whichBike: {
    en: 'which of the two, which of them costs, which bike, which motorcycle, which motorbike, what bike, which one of my bikes, which of my bikes',
    pl: 'ktory z dwoch, ktora z dwoch, ktory motocykl*, ktorym motocykl*, jakim motocykl*, ktorym moto, jakim moto, ktorej maszynie, jaka moto, ktorym motorze',
    de: 'welche von beiden, welches von beiden, welches der beiden, welchem motorrad, welches motorrad, welchem bike, welches bike, welcher maschine, welche maschine, welchem moped, welches moped',
    es: 'cual de las dos, que moto, cual moto, cual de mis motos, cual de las motos',
  },
  whichSetup: {
    en: 'which setup, what setup, which set up, which settings, what settings, which of my setups',
    pl: 'ktory setup*, ktorym setup*, jakim setup*, jaki setup*, ktore ustawien*, ktorym ustawien*, jakim ustawien*, jakich ustawien*, ktorych ustawien*',
    de: 'welchem setup, welches setup, welcher abstimmung, welche abstimmung, welche einstellung*, welchen einstellung*',
    es: 'que setup, cual setup, que reglaje*, que configuracion*, que ajustes, cual de mis reglajes',
  },
  whichTires: {
    en: 'which tire, which tires, which tyre, which tyres, what tire, what tires, what tyre, what tyres, which rubber, what rubber',
    pl: 'ktore opony, ktorych oponach, jakich oponach, jakie opony, ktora opona, ktorej oponie, jakiej oponie, jakich gumach, ktorych gumach, jakie gumy',
    de: 'welchem reifen, welchen reifen, welcher reifen, welche reifen, welchem gummi, welchen gummis',
    es: 'que neumatico*, que goma*, que rueda*, cual neumatico, cuales neumaticos, que cubierta*',
  },
  /** Laps that are counted, not one that is timed. */
  many: {
    en: 'laps, how many of, how many times',
    pl: 'okrazen, kolek, ile razy, ile z nich, ile ich',
    de: 'runden, wie viele davon, wieviele davon, wie oft',
    es: 'vueltas, cuantas de, cuantas veces',
  },
  least: {
    en: 'least, fewest, shortest, fewer',
    pl: 'najmniej, najkrotsz*, najrzadziej',
    de: 'wenigsten, wenigste, kurzeste*, seltensten',
    es: 'menos, mas cort*',
  },
  ever: {
    en: 'first day, first time, since i started, since the start',
    pl: 'pierwszy raz, pierwszym razem, pierwszego razu, za pierwszym, pierwszy dzien, pierwszego dnia, od poczatku',
    de: 'ersten tag, erstes mal, ersten mal, seit anfang',
    es: 'primer dia, primera vez, desde el principio',
  },
} satisfies Record<string, Texts>

/** More words for topics of the other tables, as riders say them of their laps. */
export const synonyms = {
  filler: {
    en: 'ok and, okay and, ok so, okay so, that month, that week, my mate says, my mate reckons, my mates say, mate says, fortune, a fortune, all day, all day long, thru, those, reckon, realistic, doable, on the cards, wasnt it, isnt it, am i not, gimme all',
    pl: 'z kolei, tamtym miesiacu, tamtego miesiaca, tamtym tygodniu, kumpel mowi, moj kumpel mowi, kolega mowi, kolega twierdzi, caly dzien, przez caly dzien, kiedys, tamtego, u mnie, jakies, obecnego, aktualnego, wiecej, szkoda',
    de: 'in dem monat, in jenem monat, mein kumpel sagt, mein kumpel meint, mein spezl sagt, mein kollege sagt, gross, grosse, grosser, den ganzen tag, gworden, worden, gwesen, gfahren, des, hats, hat es, gabs, wars, warns, hab ich mir, komm, komm ich, hatte ich, weg, jetzigen, jetzige, jetziger',
    es: 'dice que, dicen que, dijo que, me dijo que, con mis anos, a mis anos, a mi edad, me gusta llegar, llegar con tiempo, con tiempo, ese mes, esa semana, aquel mes, mi colega dice, mi amigo dice, dice mi colega, dice mi amigo, todo el dia, o que, hostia, mi primo dice, dice mi primo, mi cunado dice, dice mi cunado, mi compa dice, dice mi compa, mi cuate dice, dice mi cuate, mi parcero dice, dice mi parcero, mi pana dice, dice mi pana, mi compadre dice, dice mi compadre',
  },
  progress: {
    en: 'did i find, have i found, did i gain, have i gained, did i pick up, have i picked up, did i shave off, have i shaved off, did i improve, have i improved, did i get better, did i get faster, did i get quicker, have i got faster, have i got quicker, have i gotten faster, dropped my times, find the time, found the time, find time, found time, make up time, made up time, gain time, gained time, gain the time, gain the most, made the time up',
    pl: 'lepsze, lepszych, szybsze, szybszych, urwal*, odrobil*, zyskan*, zyskal*, poprawilem sie, poprawilam sie, zrobilem postep, jade szybciej, jezdze szybciej, przyspieszylem, zeszlam z czasem, zszedlem z czasem, zeszlam z czasu, zszedlem z czasu',
    de: 'flotter, fixer, gutgemacht, gut gemacht, aufgeholt, rausgeholt, hab ich mich verbessert, zugelegt, schneller unterwegs, sekunden gewonnen, zeit geholt, zeit gefunden, zeit gutgemacht, zeit gewonnen, gewonnene sekunden',
    es: 'cada vez mas rapido, recortado, recorte, mejor que, mejor q, cuanto mejor, mas rapido que, mas rapido q, he ido mas rapido, fui mas rapido, iba mas rapido, voy mas rapido, ruedo mas rapido, he sido mas rapido, he bajado, he mejorado, ganados, ganadas, he ganado, gane tiempo, gane el tiempo, saque el tiempo, encontre el tiempo, gane la diferencia',
  },
  rode: {
    en: 'did i do, have i done, covered, clocked up, racked up',
    pl: 'zaliczyl*, objechal*, natrzaskal*, wykrecil*, zrobilem dni',
    de: 'runtergespult, abgerissen, zusammengefahren, unterwegs gewesen',
    es: 'he dado, di, hecho en pista, le he dado, hechos, llevo hechos, llevo hechas',
  },
  most: {
    en: 'the longest, the biggest, the busiest, shortest',
    pl: 'najczestsz*, najkrot*',
    de: 'kurzeste, kurzester, kurzesten, grosster, starkste, starksten, starkster, oftesten, am oftesten, meistgefahren*, ofter',
    es: 'mas, mayor, mayores, rodado mas, rode mas, ruedo mas, he rodado mas, mas he rodado',
  },
  season: {
    en: 'a year ago',
    pl: 'rok temu, niz rok temu',
    de: 'vor einem jahr',
    es: 'hace un ano',
  },
  last: {
    en: 'last session, a year ago',
    pl: 'rok temu, niz rok temu',
    de: 'vor einem jahr',
    es: 'hace un ano',
  },
  day: {
    en: 'different days',
    pl: 'roznych dni, rozne dni',
    de: 'verschiedenen tagen, verschiedene tage',
    es: 'dias distintos, dias diferentes',
  },
  analyze: {
    en: 'how did the laps look, how did my laps look, how were the laps, how were my laps',
    pl: 'jak wygladaly okrazenia, jak wygladaly kolka, jak byly okrazenia, jakie byly okrazenia',
    de: 'wie waren die runden, wie waren meine runden, wie sahen die runden aus',
    es: 'como fueron las vueltas, que tal las vueltas, como fueron mis vueltas',
  },
  lose: {
    en: 'loss, losses, time loss, costs me time, costs me most time, costs me the most time, costing me time, costing me the most time, costing me most',
    pl: 'strata, straty, strate',
    de: 'verlust, verluste, zeitverlust*, kostet mich zeit, kostet zeit, kostet mich am meisten zeit, kostet am meisten zeit, kostet mich die meiste zeit, kostet die meiste zeit',
    es: 'perdida, perdidas, me cuesta tiempo, me cuesta mas tiempo',
  },
  slow: {
    en: 'go off, went off, going off, fall off, fell away',
    pl: 'spadly, spadlo tempo, siadlo tempo, padlem z tempem, siadly, wolne, wolnych, wolniejsze',
    de: 'eingebrochen, eingeknickt, abgesackt',
    es: 'me vine abajo, cai de ritmo, caer de ritmo',
  },
  session: {
    en: 'last session, free practice, morning practice, practice session, next one out',
    pl: 'trening wolny, treningu wolnym',
    de: 'freies training, freien training, freie training',
    es: 'entrenamientos libres, libres, entrenamiento libre',
  },
  count: {
    en: 'how many different',
    pl: 'na ilu, w ilu',
    de: 'wie vielen, wievielen',
    es: 'en cuantos, en cuantas, cuanto mejor, cuanto mas rapido, cuanto mas lento',
  },
  dayPart: {
    en: 'before lunch, after lunch, before noon, first thing',
    pl: 'przed obiadem, po obiedzie, przed poludniem, po poludniu',
    de: 'vor dem mittag, nach dem mittag, vor der mittagspause, nach der mittagspause, vor dem mittagessen, nach dem mittagessen',
    es: 'antes de comer, despues de comer, antes de la comida, despues de la comida, tras la comida, en la manana, en las mananas, por las mananas, despues de almuerzo, despues del almuerzo, despues de almorzar, antes de almorzar, antes del almuerzo',
  },
  lastLap: {
    en: 'last laptime, very last lap, lap was the last one, lap was my last one, the last one off my, last one slower than my best, last one behind my',
    pl: 'ostatniego okrazen*, ostatniego kolka, ostatnie kolko, ostatnia runda, ostatnich okrazen*, okrazenia bylo ostatnie, kolka bylo ostatnie, ostatnie od najlepszego, ostatnie od najszybszego',
    de: 'letzter runde, letzten runde, letzte rundenzeit, allerletzte runde, runde war die letzte, runde war meine letzte, die letzte von meiner besten, die letzte von meiner schnellsten',
    es: 'ultimo giro, vuelta final, vuelta fue la ultima, vuelta estuvo la ultima, la ultima de mi mejor, la ultima de mi vuelta',
  },
  note: {
    en: 'did i write, noted, scribble*, scribbling*, write anything, write down, anything written, jot, jotted, comment, comments, jottings',
    pl: 'pisalem o, pisalam o, napisalem o, napisalam o, naskrobal*, zapisalem cos, cos zapisalem, komentarz*, uwagi do, zapisane o, zapisane na, zapisane przy, zapisane do',
    de: 'geschrieben, kommentar*, vermerkt, notizen',
    es: 'escribi, escrito, comentario*, anotaciones, apuntado de, apuntado sobre, apuntao de, apuntada de, anotado de, anotado sobre, puse de, puse en, puse para',
  },
  pause: {
    en: 'since i was, since i came, since i have been, since ive been, since my last visit',
    pl: 'odkad bylem, odkad jezdzilem, od ostatniej wizyty',
    de: 'seit ich hier, seit meinem besuch',
    es: 'desde que vine, desde que estuve, que no vengo, que no ruedo',
  },
  consistent: {
    en: 'even, evenly, all over the place',
    pl: 'rowniej, najrowniej*, coraz rowniej, rowne, rowna',
    de: 'gleichmassiger, konstanter',
    es: 'mas constante, parejo, pareja de tiempos',
  },
  weather: {
    en: 'rained, did it rain, was it raining',
    pl: 'padalo, lalo',
    de: 'geregnet, regnete, geschuttet, hats geregnet',
    es: 'llovio, llovido, llovia, ha llovido, tiempo hacia',
  },
  track: {
    en: '',
    pl: 'torow',
    de: '',
    es: 'que pista soy mas rapido, que circuito soy mas rapido, mas fino, mas fina',
  },
  fast: {
    en: '',
    pl: '',
    de: '',
    es: 'que pista soy mas rapido, que circuito soy mas rapido, mas fino, mas fina',
  },
  whichMonth: {
    en: 'quickest month, best month, worst month, slowest month',
    pl: 'najlepszy miesiac, najgorszy miesiac, najszybszy miesiac',
    de: 'schnellster monat, bester monat, besten monat, schlechtester monat, schlechtesten monat, langsamster monat',
    es: 'mejor mes, peor mes, mes mas rapido, mes mas lento, mes que menos, mes que mas, mes en que',
  },
  /** Laps on rain tires were in the wet: these words are in both topics. */
  rainTire: {
    en: 'on wets, on the wets, on rain tyres, on rain tires, on wet tyres, on wet tires',
    pl: 'na deszczowkach, na oponach deszczowych, na deszczowych',
    de: 'mit regenreifen, auf regenreifen, mit den regenreifen',
    es: 'con gomas de agua, con gomas de lluvia, con neumaticos de agua, con neumaticos de lluvia, con ruedas de agua',
  },
  record: {
    en: 'my lap record, my track record',
    pl: 'moj rekord toru, mojego rekordu toru',
    de: 'mein streckenrekord, meinen streckenrekord, meinem streckenrekord',
    es: 'mi record del circuito, mi record de la pista',
  },
  wet: {
    en: 'ever rained, ever rain, by the rain, rained on, got wet, in the rain once, on wets, on the wets, on rain tyres, on rain tires, on wet tyres, on wet tires, in the pissing rain, in the pouring rain, in pouring rain, in heavy rain, chucking it down, when its chucking it down, when it s chucking it down, chucked it down, pissing it down, pissed it down, pissing down, pissed down, when its pissing down, when it s pissing down, pouring, pouring down, when its pouring, when it s pouring, bucketing, bucketing down, hammering it down, tipping it down, lashing it down, soaking wet, soaked, when its raining, when it s raining, when it was raining, when it rains, in a downpour, drookit, droukit, pishing down, pishing it down, peeing it down, peeing down, teeming down, hoying it down, siling down, hossing down, lashing rain, its lashing, it s lashing, was it lashing',
    pl: 'padalo tu kiedys, kiedys padalo, deszcz zlapal, zlapal mnie deszcz, zlapal mnie tu deszcz, w deszczu, na deszczowkach, na oponach deszczowych, na deszczowych, jak lalo, gdy lalo, kiedy lalo, jak leje, gdy leje, jak pada, gdy pada, jak padalo, gdy padalo, kiedy padalo, w ulewie, w ulewe, w deszcz, podczas deszczu, przy deszczu, na mokrej, po mokrej, na wodzie',
    de: 'schon mal geregnet, schonmal geregnet, hier mal geregnet, verregnet, hats verregnet, mit regenreifen, auf regenreifen, mit den regenreifen, wenns geschuttet hat, wenn es geschuttet hat, wenns geschifft hat, wenns regnet, wenn s regnet, wenn es regnet, wenns geregnet hat, als es geregnet hat, als es regnete, wenns schifft, wenn s schifft, wenn es schifft, wenns pisst, wenn s pisst, wenns schuttet, wenn es schuttet, bei schiff, bei dem regen, bei nass, auf nasser strecke, im stromenden regen, im regn, bei regn, wenns nass ist, wenn es nass ist, wenns nass is',
    es: 'llovido alguna vez, alguna vez ha llovido, pillado la lluvia, pillo la lluvia, con gomas de agua, con gomas de lluvia, con neumaticos de agua, con neumaticos de lluvia, con ruedas de agua, con agua, con el agua, pasado por agua, cuando llueve, cuando llovia, cuando llovio, bajo la lluvia, con la pista mojada, pista mojada, diluviando, jarreando, chorreando, lloviendo a mares, si llueve, con llantas de lluvia, con llantas de agua, con cubiertas de lluvia, encharcada, encharcado, charcos, pista empapada',
  },
  dry: {
    en: 'drier, dryer, when its dry, when it s dry, when it was dry, bone dry',
    pl: 'suszej, jak sucho, jak jest sucho, jak bylo sucho, gdy sucho',
    de: 'wenns trocken ist, wenn es trocken ist, wenns trocken is, bei trockenheit, im trocknen, furztrocken',
    es: 'con la pista seca, pista seca, sin agua, sin lluvia, cuando no llueve',
  },
  corner: {
    en: 'right hander, left hander, right handers, left handers, rights, lefts, hairpins',
    pl: 'jedynk*, jedynce, dwojk*, dwojce, trojk*, trojce, czworke, czworki, czworce, piatke, piatki, piatce, szostk*, szostce, siodemk*, siodemce, osemk*, osemce, dziewiatk*, dziewiatce, dziesiatk*, dziesiatce',
    de: 'ideallinie, linie durch, rechtskurve, linkskurve, rechtsknick, linksknick',
    es: 'como entro en, trazada, trazada de, curvon, horquilla del circuito, curva de derechas, curva de izquierdas, horquilla de la pista, trayectoria',
  },
  braking: {
    en: 'do i brake, hit the brakes, get on the brakes, braking for, brake at, on the anchors, hit the anchors, throw out the anchor, anchors',
    pl: 'hamulce lapac, zaczynam hamowac, zaczac hamowac, przy ktorej tablicy, tablicy, tablica, hebluj*, heblowa*, po heblach, heble, hebli, dohamow*, hebla, heblem',
    de: 'brems, brems ich, bremse ich, anbremse, bremspunkte, anker, ankern, ankere, anker werfen, in die eisen, in den anker, verzogern',
    es: 'donde freno, freno en, freno a, cuando freno, freno para, apuro la frenada, tirar de freno, referencia, referencias, clavar frenos, clavo frenos, clavar el freno, echo el ancla, tiro el ancla, frenar, frenas',
  },
  direction: {
    en: 'left handed, right handed',
    pl: 'w lewo, w prawo',
    de: 'links, rechts, links oder rechtsrum, rechts oder linksrum',
    es: 'lado, gira, que lado, para que lado, hacia que lado, hacia donde gira, pa que lado, pa donde gira, se gira, pa donde se gira, pa donde',
  },
  below: {
    en: 'be under, go under, get into the, beat a, flat, dead',
    pl: 'do ilu, zszedlem, zszedlem ponizej, zszedlem do, zejsc na, zlamac te, do zyciowki, brakuje',
    de: 'wie tief, wie weit runter, knacke, fehlt, fehlen, gefehlt, fehlt mir',
    es: 'a cuanto baje, bajare, bajare de, baje de, bajo, me falta, me faltan, falta, faltan',
  },
  compare: {
    en: 'vs my, in comparison, stack up, stacks up, measure up',
    pl: 'strata, straty, strate, w porownaniu z, w porownaniu do, porownujac',
    de: 'abstand, ruckstand, im vergleich zu, verglichen mit, gegenuber',
    es: 'respecto a, en comparacion, comparado con, comparada con',
  },
  // "compared with July"
  january: { en: '', pl: 'styczniem', de: '', es: '' },
  february: { en: '', pl: 'lutym', de: '', es: '' },
  march: { en: '', pl: 'marcem', de: '', es: '' },
  april: { en: '', pl: 'kwietniem', de: '', es: '' },
  may: { en: '', pl: 'majem', de: '', es: '' },
  june: { en: '', pl: 'czerwcem', de: '', es: '' },
  july: { en: '', pl: 'lipcem', de: '', es: '' },
  august: { en: '', pl: 'sierpniem', de: '', es: '' },
  september: { en: '', pl: 'wrzesniem', de: '', es: '' },
  october: { en: '', pl: 'pazdziernikiem', de: '', es: '' },
  november: { en: '', pl: 'listopadem', de: '', es: '' },
  december: { en: '', pl: 'grudniem', de: '', es: '' },
} satisfies Record<string, Texts>
