import type { Texts } from '../../../lib/language'

/** What a question wants to know exactly, beside its topics: often something that no record holds. */
export const details = {
  engineHours: {
    en: 'engine hours, engine hrs, engine hour, running hours, motor hours, hour meter, how many hours, how many hrs, hours on the engine, hours on it',
    pl: 'godzin na silniku, ma godzin, motogodzin*, mth, godzin pracy, roboczogodzin*, ile godzin',
    de: 'betriebsstunden, motorstunden, motorlaufzeit, laufzeit, wie viele stunden, wieviele stunden, wie viel stunden',
    es: 'horas de motor, horas del motor, horas lleva, horas tiene, horas de uso, cuantas horas',
  },
  heatCycles: {
    en: 'heat cycle*, heatcycle*, heated, warmed up how many times',
    pl: 'grzan*, nagrzewan*, podgrzewan*, cykli cieplnych, cykle cieplne',
    de: 'heizzykl*, hitzezykl*, warmezykl*, temperaturzykl*, thermozykl*, aufgeheizt, heatcycles, aufgewarmt',
    es: 'calentones, ciclos termicos, ciclos de calor, ciclos de temperatura, calentad*',
  },
  softCompound: {
    en: 'soft, softs',
    pl: 'soft, softy, softa, miekk*',
    de: 'soft, softs, softreifen, weiche, weichen, weicher',
    es: 'soft, blando, blanda, blandos, blandas',
  },
  mediumCompound: {
    en: 'medium, mediums',
    pl: 'medium, mediumy, sredni*',
    de: 'medium, mediums, mediumreifen, mittlere, mittleren',
    es: 'medium, medio, medios',
  },
  hardCompound: {
    en: 'hard, hards, hard compound',
    pl: 'hard, hardy, tward*',
    de: 'hard, hards, harte, harten, harter',
    es: 'hard, duro, dura, duros, duras',
  },
  otherBike: {
    en: 'other one, other bike, other motorcycle, other motorbike, my other, second bike',
    pl: 'ten drugi, tego drugiego, tym drugim, drugi motocykl, drugiego motocykla, drugim motocyklu, drugi moto, druga maszyna, drugi sprzet',
    de: 'hat die andere, hat das andere, bei der anderen, von der anderen, mit der anderen, andere maschine, anderen maschine, andere motorrad, anderen motorrad, andere mopped, anderen mopped, andere moped, zweite motorrad, zweitmotorrad',
    es: 'tiene la otra, lleva la otra, esta la otra, marca la otra, y la otra, otra moto, segunda moto',
  },
  /** The parts themselves, not how many are on the shelf. */
  wear: {
    en: 'worn, wear, lasts, last another, last long, last much longer, make it, hold up, hold out, survive, still good, still ok, still fine, any good, ok for, good for, need new, needs new, need changing, need replacing, need to change, need to replace, should i change, should i replace, time for new, thick, thickness, meat left',
    pl: 'wytrzym*, starcz*, zuzyt*, zuzyci*, zjechan*, grubosc*, grube, pociagna, dobre jeszcze, jeszcze dobre, do wymiany, trzeba wymienic, musze wymienic, czy wymienic, potrzebuje nowych',
    de: 'halten, halt, reichen, reicht, durchhalten, verschliss*, verschleiss*, abgefahren, noch gut, runter, abgenutzt, dick, brauch ich neue, brauche ich neue, muss ich die, muss die, mussen die, runtergefahren, niedergefahren, abgenudelt, abgfahrn',
    es: 'aguant*, duran, duraran, dura, gastad*, desgast*, llegan, buen estado, siguen bien, siguen buenas, tengo que cambiar, tengo q cambiar, hay que cambiar, hay q cambiar, necesito, estan peladas, esta pelada, muy peladas, muy pelada',
  },
  licence: {
    en: 'licence, licences, license, licenses',
    pl: 'licencj*',
    de: 'lizenz, lizenzen, rennlizenz',
    es: 'licencia, licencias',
  },
  insurance: {
    en: 'insurance, insured, insurances, cover',
    pl: 'ubezpiecz*, polis*, nnw, oc',
    de: 'versicher*, *versicherung, police',
    es: 'seguro, seguros, poliza*, asegurad*, soat',
  },
  registration: {
    en: 'registration, logbook, log book, v5, v5c, reg document, papers for this bike, papers for the bike, papers for it, bike papers, papers of the bike, rego',
    pl: 'dowod rejestracyjny, dowodu rejestracyjnego, rejestracyjn*, papiery od moto*, papiery moto*, papiery do moto*, papiery od tego',
    de: 'fahrzeugschein*, fahrzeugbrief, zulassung*, kfz schein, papiere fur das motorrad, papiere furs motorrad, papiere fur die maschine, papiere von der, papiere dafur, papiere fur die, fahrzeugausweis*, typenschein*',
    es: 'permiso de circulacion, ficha tecnica, papeles de la moto, documentacion de la moto, tarjeta de circulacion, tarjeta de propiedad, cedula verde',
  },
  teamManager: {
    en: 'manager, boss, captain, leader, in charge, runs the team, leads',
    pl: 'menedzer*, manager*, szef*, kapitan*, kieruje, prowadzi',
    de: 'manager, chef, chefin, kapitan, teamchef*, leitet',
    es: 'manager, jefe, jefa, capitan, capitana, dirige, lleva el equipo, manda',
  },
  teamMechanic: {
    en: 'mechanic, mechanics, spanner man, spanners',
    pl: 'mechanik*',
    de: 'mechaniker*, schrauber*, mech, mechanika',
    es: 'mecanico, mecanica, mecanicos',
  },
  racingLicence: {
    en: 'racing licence, race licence, racing license, race license',
    pl: 'licencja wyscigowa, licencje wyscigowa, licencji wyscigowej, licencja zawodnicza',
    de: 'rennlizenz*',
    es: 'licencia de competicion, licencia federativa, licencia de piloto, licencia de competencia',
  },
  /** Papers that are no racing licence, however similar their names. */
  otherPaper: {
    en: 'driving licence, driving license, drivers license, drivers licence, passport, id card, medical, medical certificate, mot, receipt*, invoice*, waiver, wof, nct, roadworthy',
    pl: 'prawo jazdy, prawa jazdy, paszport*, dowod osobisty, badania lekarskie, zaswiadczen*, faktur*, paragon*, przeglad techniczny',
    de: 'fuhrerschein*, reisepass, pass, personalausweis, ausweis, attest, tuv, rechnung, haftungsverzicht*, fuhrerausweis*, fleppe, mfk',
    es: 'carnet de conducir, carne de conducir, permiso de conducir, pasaporte, el dni, mi dni, certificado medico, itv, factura*, licencia de conducir, licencia de manejo, registro de conducir, brevete, vtv, tecnomecanica',
  },
  validity: {
    en: 'expire*, expir*, valid, validity, run out, runs out, running out, in date, out of date, up to date, renew*, until when, good until, good till, still good, lapse*',
    pl: 'wazn*, wygas*, konczy sie, do kiedy, przedluz*, odnowi*, niewazn*, aktualn*',
    de: 'gultig*, ablaufdatum, lauft ab, lauft aus, ablauft, lauft, abgelaufen, bis wann, verlanger*, ungultig',
    es: 'caduc*, venc*, vigente, vigencia, valid*, en vigor, hasta cuando, renov*',
  },
  leftHander: {
    en: 'lefts, lefty, lefties, left hander, left handers, lefthander*, left hand, left handed, left turn, left turns, left corners, left bends, left ones, a left, to the left, go left, goes left',
    pl: 'lew*',
    de: 'links, linke, linken, links*, lk',
    es: 'izquierda, izquierdas, izq, izqda',
  },
  rightHander: {
    en: 'rights, righty, righties, right hander, right handers, righthander*, right hand, right handed, right turn, right turns, right corners, right bends, right ones, a right, to the right, go right, goes right',
    pl: 'praw*',
    de: 'rechts, rechte, rechten, rechts*, rk',
    es: 'derecha, derechas, dcha, der',
  },
  cornerEntry: {
    en: 'entry, turn in, turn in point, tip in, tipping in, peel in',
    pl: 'wejsci*, skrecam, zlozeni*, skladam',
    de: 'einlenk*, kurveneingang, eingang',
    es: 'entrada, entro, tumbo, tirarme',
  },
  apex: {
    en: 'apex, apexes, clipping point, clip',
    pl: 'apex*, szczyt*, wierzcholek',
    de: 'scheitel*, apex',
    es: 'vertice, apex, apice',
  },
  cornerExit: {
    en: 'exit, exits, exiting, way out, coming out, drive out',
    pl: 'wyjsci*',
    de: 'ausgang, kurvenausgang, rausbeschleunig*, rausfahren, ausfahrt',
    es: 'salida, salgo, salir',
  },
  cornerName: {
    en: 'called, name, named',
    pl: 'nazywa, nazwa, nazwe',
    de: 'heisst, name, namen',
    es: 'llama, nombre',
  },
  gear: {
    en: 'gear, gears, cog',
    pl: 'bieg, biegu, biegiem, biegi, biegow',
    de: 'gang, gange, gangen',
    es: 'marcha, marchas',
  },
  straight: {
    en: 'straight, straights',
    pl: 'prosta, prosta startowa, prostej, proste, prosty',
    de: 'gerade, geraden, start ziel, zielgerade, zielgeraden, gegengerade, gegengeraden, startgerade, startgeraden',
    es: 'recta, rectas',
  },
  /** What riders want to know of an event that has no field of its own. */
  whichWeekday: {
    en: 'what day of the week, which day of the week, which weekday, what weekday, is it on a *day, is that on a *day, is that a *day, is it a *day, is that a weekend, is it a weekend, is it on a weekend, is that on a weekend, fall on a weekend, on a weekday, midweek',
    pl: 'jaki dzien tygodnia, ktory dzien tygodnia, jaki to dzien tygodnia, czy to jest w, czy to wypada w, to weekend, w tygodniu czy',
    de: 'welcher wochentag, welchem wochentag, was fur ein wochentag, ist das ein *tag, ist das an einem *tag, ist das ein wochenende, ist das am wochenende, is des a wochenend, unter der woche',
    es: 'que dia de la semana, que dia de semana, cae en, es fin de semana, es en fin de semana, es finde, entre semana',
  },
  dearest: {
    en: 'most expensive, dearest, priciest, costliest, cost the most, cost me the most, biggest bill, biggest expense, biggest expenses, biggest item, biggest cost, biggest chunk',
    pl: 'najdrozsz*, najdrozej, najwiecej kosztowal*, najwiekszy wydatek, najwiekszy rachunek, najwieksza pozycj*, najwiekszy koszt',
    de: 'teuerst*, teuerste*, am teuersten, am meisten gekostet, grosste posten, grosster posten, grosste rechnung, dickste brocken, dickster brocken, grosste brocken, grosster brocken, dickste posten, dickster posten',
    es: 'mas caro, mas cara, mas caros, mas caras, mas costo, mas ha costado, mayor gasto, gasto mas grande, factura mas alta, mayor partida, partida mas grande, gasto mas gordo',
  },
  shortest: {
    en: 'shortest',
    pl: 'najkrotsz*',
    de: 'kurzest*',
    es: 'mas corto, mas corta',
  },
  rain: {
    en: 'rain*, wet',
    pl: 'deszcz*, pada, padac, padalo, popada, opady',
    de: 'regen*, regnet*, regnen',
    es: 'lluvi*, llov*, lluev*',
  },
  /** Asks for a person: "who does that?" and "who gave me that?" */
  whoDoes: {
    en: 'who, whos',
    pl: 'kto',
    de: 'wer',
    es: 'quien, quienes',
  },
  fromWhom: {
    en: 'who gave, who from, from who, from whom, who wants, who set, who put',
    pl: 'kto mi, od kogo',
    de: 'wer hat mir, von wem, wer will',
    es: 'quien me, de quien, quien quiere',
  },
  /** Kinds of dates in a team's calendar. */
  departure: {
    en: 'van, bus, truck, leave, leaves, leaving, set off, sets off, departure, travel, travelling, bakkie, the ute',
    pl: 'jedziemy, bus, busem, busa, van, vanem, ciezarowk*, wyjezdzamy, ruszamy, odjazd, odjezdza, wyjazd',
    de: '*bus, transporter, sprinter, lkw, abfahrt, losfahren, fahren wir los, fahrt ab, anreise, reist',
    es: 'furgo, furgoneta, camion, bus, salimos, sale, salen, salida, viaje, viajamos, viaja, camioneta',
  },
  meeting: {
    en: 'meeting, meetings, call, calls, meet, meeting up, briefing, debrief',
    pl: 'spotkani*, zebrani*, narad*, rozmow*, call, telekonferencj*, spotykamy',
    de: 'meeting, meetings, besprechung, call, teamcall, teammeeting, teambesprechung, treffen, treffen wir uns',
    es: 'reunion*, llamada*, quedada, quedamos, call',
  },
  testDay: {
    en: 'test, tests, test day, testing',
    pl: 'test, testy, testowy',
    de: 'test, tests, testtag*',
    es: 'test, tests, pruebas',
  },
  teamRace: {
    en: 'race, races, racing, 24h, 24 hours, six hours, 6 hours, endurance',
    pl: 'wyscig*, 24h, dlugodystansow*',
    de: 'rennen, 24h, langstrecke*, *rennen',
    es: 'carrera, carreras, corre, corremos, 24h, 24 horas, 6 horas, resistencia',
  },
  oneAfter: {
    en: 'next session that day, next session of that day, one after, session after, after that, after this one, following one, and the next, and then, next but one, next one out, next run out, next session out, next outing, next stint, next run',
    pl: 'nastepn* sesj* tego dnia, kolejn* sesj* tego dnia, sesja pozniej, sesji pozniej, a nastepn*, a kolejn*, i nastepn*, i kolejn*, a potem, po niej, po nim, nastepnym wyjezdzie, nastepnym przejezdzie, kolejnym wyjezdzie, kolejnym przejezdzie',
    de: 'nachsten session an dem tag, nachsten turn an dem tag, danach, ubernachste*, und die nachste, und der nachste, und das nachste, und dann, im turn danach, im nachsten turn, in der nachsten session',
    es: 'siguiente tanda de ese dia, siguiente sesion de ese dia, tanda siguiente, sesion siguiente, y la siguiente, y el siguiente, y despues, la de despues, el de despues, y luego, y la proxima, y el proximo, en la siguiente tanda, en la tanda siguiente, en la siguiente',
  },
  age: {
    en: 'how many days old, how many weeks old, how many months old, how many years old, how old, age, which week, what week, what year, which year, when was it made',
    pl: 'ile ma lat, ile ma miesiecy, ile miesiecy ma, ile dni ma, ile ma dni, ile tygodni ma, jak stara, jak stary, jak stare, ile lat, wiek, ktorego tygodnia, jakiego tygodnia, jaki tydzien, ktory tydzien, ktorego roku, jakiego roku, ile sezonow',
    de: 'wie viele monate hat, wie viele jahre hat, wie viele tage hat, wie viele tage alt, wie viele wochen alt, wie viele monate alt, wie viele jahre alt, wie alt, alter, welcher woche, welche woche, produktionswoche, welchem jahr, welches jahr, von wann',
    es: 'cuantos dias tiene, cuantas semanas tiene, cuantos meses tiene, cuanto tiempo tiene, de que fecha, cuantos anos, que edad, que tan viej*, de que ano, q ano, antiguedad, que semana, q semana',
  },
  /** Asks of a tire which end or which weather it is for, not about other tires. */
  whichWheel: {
    en: 'front or rear, front or back, front or a rear, front or a back, rear or front, back or front, for the front or, a front or, a rear or, slick or, or slick, or a slick, wet or, or a wet, or a rain, is it a front, is it a rear, for which wheel, which wheel is it for, is this a front, is this a rear, which wheel, which end, is it a rain, is this a rain, is it a wet, is this a wet, is it a slick, is this a slick',
    pl: 'przod czy tyl, tyl czy przod, przednia czy tylna, tylna czy przednia, czy to przod, czy to tyl, czy to przednia, czy to tylna, na ktore kolo, na jakie kolo, czy to deszczow*, to deszczow*, czy to slick, slick czy, czy slick, deszczowa czy, czy deszczowa, na przod czy',
    de: 'das ein regenreifen, das ein slick, slick oder, oder slick, oder ein slick, regenreifen oder, vorne oder hinten, vorn oder hinten, hinten oder vorne, hinten oder vorn, vorder oder hinter, vorder oder hinterreifen, vorderreifen oder hinterreifen, welches rad, fur vorne oder, fur vorn oder, fur hinten oder',
    es: 'es de lluvia, es de agua, es un slick, slick o, o slick, de agua o, o de agua, o de lluvia, delante o detras, detras o delante, delantero o trasero, delantera o trasera, trasero o delantero, trasera o delantera, alante o atras, que rueda es, de que rueda, para que rueda, para q rueda',
  },
  /** Asks of a tire whether it is soft or hard, not about the soft ones. */
  whichCompound: {
    en: 'soft or, medium or, hard or, or soft, or medium, or hard, is it soft, is it medium, is it hard, is it a soft, is it a medium, is it a hard, is this soft, is this a soft, is this a medium, is this a hard, how soft, how hard, which compound is, what compound, is it the soft, is it the medium, is it the hard, is this the soft, is this the medium, is this the hard',
    pl: 'miekka czy, srednia czy, twarda czy, soft czy, medium czy, czy soft, czy medium, czy miekka, czy twarda, czy srednia, czy to miekka, czy to twarda, czy to soft, jaka mieszanka, jaka to mieszanka, jaka ma mieszanke',
    de: 'weich oder, hart oder, weicher oder, harter oder, mittel oder, soft oder, medium oder, hard oder, oder hart, oder weich, oder soft, oder medium, welche mischung, was fur eine mischung, welche gummimischung',
    es: 'blando o, duro o, blanda o, dura o, medio o, soft o, medium o, o duro, o dura, o blando, o blanda, o medio, que compuesto, q compuesto, es blando, es blanda, es duro, es dura',
  },
  /** Whether a tire is the one that is ridden now, and on which motorcycle. */
  fittedNow: {
    en: 'am i on, am i running, are on the bike, got on the bike, fitted now, fitted right now, on right now, on the bike now, on the bike right now, mounted now, currently on, currently fitted, currently mounted, is it fitted, is it mounted, is it on the bike, is this on the bike, is this one on the bike, which bike is it on, what bike is it on, which bike is this on, what bike is this on, are on it, tires are on, tyres are on, on it now, on her now, on the bike at the moment',
    pl: 'teraz jezdze, aktualnie jezdze, mam zalozon*, teraz na moto, zalozona teraz, teraz zalozon*, zalozona w, jest zalozon*, aktualnie zalozon*, teraz na kole, jest na moto, jest na motocyklu, na ktorym motocyklu, na ktorym moto, na jakim moto, na jakim motocyklu, w ktorym motocyklu, w ktorym moto',
    de: 'hab ich drauf, habe ich drauf, fahr ich grad, fahr ich gerade, fahre ich gerade, sind drauf, grad drauf, gerade drauf, jetzt drauf, aktuell drauf, momentan drauf, grad montiert, gerade montiert, jetzt montiert, aktuell montiert, ist der montiert, ist der aufgezogen, auf welchem motorrad, auf welcher maschine, auf welchem mopped, auf welchem bike, reifen sind auf, ist er drauf, ist der drauf, is der drauf, ist der gerade',
    es: 'llevo puest*, llevo montad*, llevo ahora, montada ahora, montado ahora, puesta ahora, puesto ahora, ahora montad*, ahora puest*, esta montad*, esta puest*, la tengo montada, lo tengo montado, la tengo puesta, lo tengo puesto, en que moto, en q moto, con que moto, con q moto',
  },
  /** Asks in which setup a value is the greater or the smaller one: both values answer it. */
  valuesCompared: {
    en: 'than the other, than on the other, than in the other, compare to, compared to, compare with, same on both, on both setups, bigger, smaller, higher, lower, stiffer, softer, harder, shorter, taller, longer, more teeth, fewer teeth, less teeth, more clicks, fewer clicks, less clicks, more preload, less preload, more rebound, less rebound, more compression, less compression',
    pl: 'niz w drug*, niz na drug*, niz w tym drug*, niz na tym drug*, w porownaniu, takie same w obu, w obu setup*, wieksz*, mniejsz*, wyzsz*, nizsz*, twardsz*, twardziej, miekcej, miekksz*, krotsz*, krocej, dluzsz*, wiecej zebow, mniej zebow, wiecej klikow, mniej klikow',
    de: 'als beim ander*, als im ander*, als bei dem ander*, im vergleich, bei beiden gleich, bei beiden setups, grosser, grossere*, kleiner, kleinere*, hoher, hohere*, niedriger*, harter, weicher, kurzer, kurzere*, langer, langere*, straffer, mehr zahne, weniger zahne, mehr klicks, weniger klicks',
    es: 'que en el otro, que el otro, comparado con, igual en los dos, en los dos setups, mas grande, mas pequen*, mas alto, mas alta, mas bajo, mas baja, mas dur*, mas bland*, mas corto, mas corta, mas largo, mas larga, mas dientes, menos dientes, mas clics, menos clics, mayor, menor',
  },
  /** Where spare parts lie; the same words are looked for in the places that the rider entered. */
  inTrailer: {
    en: 'trailer',
    pl: 'przyczep*',
    de: 'anhanger*, hanger',
    es: 'remolque, trailer',
  },
  inGarage: { en: 'garage, shed', pl: 'garaz*', de: 'garage', es: 'garaje, cochera' },
  inVan: {
    en: 'van, truck, bakkie, ute',
    pl: 'bus, busie, bus*',
    de: 'bus, transporter, sprinter',
    es: 'furgo, furgon*, camioneta, combi, garage, galpon',
  },
  /** What the spare parts together are worth. */
  stockWorth: {
    en: 'parts worth, spares worth, stuff worth, stock worth, shelf worth, all worth, value of my spares, value of the spares, value of my parts, value of all',
    pl: 'warte czesci, warte sa czesci, warte wszystkie, warte sa wszystkie, wartosc czesci, wartosc zapasow, warte zapasy, warte te czesci',
    de: 'ersatzteile wert, teile wert, lager wert, wert der ersatzteile, wert meiner ersatzteile, wert der teile, alles wert, zeug wert',
    es: 'valen los recambios, valen mis recambios, valen todos los recambios, valen los repuestos, valen todas las piezas, valor de los recambios, valor de mis recambios, valor del almacen, valor de los repuestos, valen las refacciones, valen mis refacciones, valor de las refacciones',
  },
  /** Of spare parts together; of one kind it asks for the price. */
  worth: { en: 'worth, value', pl: 'warte, wart*', de: 'wert', es: 'vale, valen, valor' },
  /** Beside what was asked before. */
  too: { en: 'too, as well, also', pl: 'tez, takze', de: 'auch', es: 'tambien' },
  partNumber: {
    en: 'part number, part no, part nr, article number, order number, sku',
    pl: 'numer czesci, nr czesci, numer katalogowy, nr katalogowy, symbol czesci, kod czesci',
    de: 'teilenummer, artikelnummer, bestellnummer, teile nr, art nr, ersatzteilnummer',
    es: 'numero de pieza, referencia, numero de referencia, codigo de la pieza, ref, numero de parte',
  },
  /** How often or how many parts were used up, not when they were last fitted. */
  timesDone: {
    en: 'how many times, how often, go through, gone through, gone thru, went thru, been through, went through, get through, got through, used up, have i used, did i use',
    pl: 'ile razy, jak czesto, ile poszlo, zuzylem, zuzylam, zuzyte w',
    de: 'wie oft, wieoft, wie viele male, schon durch, verbraucht, verbraten, verschlissen hab',
    es: 'cuantas veces, llevo gastad*, llevo usad*, he usado, he gastado en, use este, gaste este',
  },
  interval: {
    en: 'how often, interval, every how many, service interval',
    pl: 'co ile, jak czesto, interwal*',
    de: 'alle wieviel, alle wie viel, alle wieviele, alle wie viele, wie oft, intervall*',
    es: 'cada cuanto, cada cuantos, intervalo',
  },
  /** Why a tire is no longer among those to ride. */
  whyGone: {
    en: 'my list, in the list, retired, binned, scrapped, disappeared, gone from',
    pl: 'na liscie, z listy, wycofan*, odstawion*, emerytur*, wyrzucon*, zniknel*',
    de: 'liste, ausgemustert*, aussortiert*, ausrangiert*, verschwunden',
    es: 'lista, retirad*, retire, jubilad*, desaparec*',
  },
  /** What a crash took, not all that was fitted. */
  ofCrash: {
    en: 'crash, crashed, low side*, lowside*, low sider, high side*, highside*, the off, my off, that off, tumble*, the fall',
    pl: 'gleb*, wywrot*, upadk*, szlif*',
    de: 'sturz, sturzes, sturze, gesturzt, abflug, crash, ausrutscher, unfall',
    es: 'caida, caidas, me cai, revolcon*, accidente',
  },
  /** Without the parts. */
  onlyLabour: {
    en: 'total labour, total labor, for labour, for labor, on labour, on labor, only labour, just labour, labour only, labour alone, without parts, labour has, labour did',
    pl: 'za robote, za robocizne, sama robocizna, sama robota, robota ile, robocizna ile, bez czesci',
    de: 'arbeitszeit*, arbeitslohn, arbeitskosten, ohne teile, fur arbeit, nur arbeit, reine arbeit, nur die arbeit',
    es: 'de mano de obra, solo mano de obra, en mano de obra, sin piezas, solo la mano de obra',
  },
  labour: {
    en: 'labour, labor, workmanship',
    pl: 'robocizn*, robota, roboty, robote',
    de: 'arbeit, arbeitszeit*, arbeitskosten, arbeitslohn',
    es: 'mano de obra',
  },
  /** Whoever works on the motorcycle: a name that the records know is read as "mechanic". */
  mechanic: {
    en: 'mechanic, mechanics, spanner man',
    pl: 'mechanik*',
    de: 'mechaniker*, schrauber*, mech, mechanika',
    es: 'mecanic*',
  },
  perMonth: {
    en: 'a month, per month, monthly, each month, every month',
    pl: 'miesiecznie, na miesiac, co miesiac',
    de: 'im monat, pro monat, monatlich, jeden monat',
    es: 'al mes, por mes, cada mes, mensual*',
  },
  /** Of a thing that is named, this asks for its price and not for what it costs to run. */
  paid: {
    en: 'pay, paid, payed',
    pl: 'zaplacil*, dalem, dalam, kupil*, zabulil*',
    de: 'bezahlt, gezahlt, hingelegt, gekauft',
    es: 'pague, pagado, compre, comprado',
  },
  oldest: {
    en: 'oldest',
    pl: 'najstarsz*',
    de: 'altest*',
    es: 'mas viej*, mas antigu*',
  },
  rainOnes: {
    en: 'wets, rains, rain, wet ones',
    pl: 'deszcz*, na mokre',
    de: 'regen*, nasse, nassen',
    es: 'lluvia, de agua, de mojado',
  },
  cheapest: {
    en: 'cheapest, cheaper, least expensive, better value, best value',
    pl: 'najtansz*, tansz*, najtaniej, taniej, lepszy stosunek ceny',
    de: 'billigste*, gunstigste*, billiger, gunstiger*, preiswerter, mehr furs geld',
    es: 'mas barat*, menos caro, menos cara, mejor precio, sale mejor de precio',
  },
  onOrder: {
    en: 'ordered, on order, order come, arrived, arrive, turned up, come yet, delivered, delivery',
    pl: 'zamowion*, zamowil*, zamawial*, przyszl*, przyszedl, doszl*, dotarl*',
    de: 'bestellt, bestellung*, gekommen, angekommen, geliefert, unterwegs',
    es: 'pedi, encargue, pedido, pedidos, pedida, pedidas, llegado, llego, llegaron, encargad*',
  },
  /** Riding costs together with what else was bought. */
  included: {
    en: 'incl, including, included, inc, plus, as well',
    pl: 'wliczajac, wliczone, razem z, lacznie z, z oponami, plus',
    de: 'inkl, inklusive, incl, einschliesslich, mitsamt, samt, plus, mitgerechnet',
    es: 'incluid*, incluyendo, contando, sumando, mas los, mas las',
  },
  /** Asks about a day that is over, however "again" sounds like the next one. */
  wasThen: {
    en: 'was that, was it, was this, date again, day again',
    pl: 'to bylo, to byl, byl ten, byla ta',
    de: 'war das, war der, war es, wars',
    es: 'era esto, era esta, era eso, era esa, fue esto, fue esta, fue eso, fue esa',
  },
  /** How long a day's exercises take. */
  takesTime: {
    en: 'how long, how many minutes, how many mins, how much time, minutes',
    pl: 'ile trwal*, dlugo trwal*, dlugo trwa, dlugo to trwa, ile czasu, ile minut, ile to zajmie, ile mi to zajmie, ile zajmie, ile mi zajmie, ile trwa, ile potrwa, ile to potrwa, ile bedzie trwal*, jak dlugo, jak dlugi',
    de: 'wie lang, wie lange, wie viele minuten, wieviele minuten, wie viel zeit, wieviel zeit, dauert, dauerte, dauer, gedauert',
    es: 'cuanto tard*, cuanto dur*, cuanto tiempo, cuantos minutos, cuanto me lleva, cuanto lleva, cuanto rato, cuanto me va a llevar, cuanto me ocupa',
  },
  /** On a day that is over. */
  didThen: {
    en: 'did i, did we, was i, have i been, was there, what was, how was',
    pl: 'robilem, robilam, zrobilem, zrobilam, cwiczylem, cwiczylam, trenowalem, trenowalam, bylo, byla',
    de: 'gemacht, war, trainiert',
    es: 'hice, he hecho, hacia, hizo, estaba, tocaba',
  },
  skipped: {
    en: 'skip, skipped, left out, leave out, leave any out, missed any, miss any',
    pl: 'pominal*, pominel*, opuscil*, odpuscil*',
    de: 'ausgelassen, ubersprungen, weggelassen, geschwanzt',
    es: 'me salte, me he saltado, omiti, he omitido',
  },
  /** What was done, not what the plan says. */
  trained: {
    en: 'did i train, have i trained, i trained, did i work out, have i worked out, have i done, did i do, did i stretch, did i exercise, have i exercised, was i in the gym, have i been in the gym',
    pl: 'trenowalem, trenowalam, cwiczylem, cwiczylam, potrenowalem, robilem, robilam, rozciagalem, rozciagalam',
    de: 'hab ich trainiert, habe ich trainiert, trainiert, geubt, gedehnt',
    es: 'he entrenado, entrene, entreno llevo, entrenos llevo, estire, he estirado',
  },
  /** Asks which exercises the rider's plan holds, not which ones suit him. */
  exercisesNoted: {
    en: 'exercises do i have, exercises have i got, exercises are noted, exercises are down',
    pl: 'cwiczenia mam, cwiczen mam, mam cwiczenia, cwiczenia zapisane',
    de: 'ubungen hab ich, ubungen habe ich, ubungen stehen, ubungen sind',
    es: 'ejercicios tengo, ejercicios hay, ejercicios apuntados, ejercicios me tocan',
  },
  wholeDay: {
    en: 'that day, whole day, all day, the entire day, in the day, over the day',
    pl: 'tego dnia, tamtego dnia, caly dzien, calego dnia, w ciagu dnia',
    de: 'an dem tag, an diesem tag, ganzen tag, den tag uber, am tag insgesamt',
    es: 'ese dia, aquel dia, todo el dia, el dia entero, en el dia',
  },
  lastLaps: {
    en: 'last laps, final laps',
    pl: 'ostatnie okrazenia, ostatnich okrazen*, ostatnie kolka, ostatnich kolkach',
    de: 'letzten runden, letzte runden',
    es: 'ultimas vueltas',
  },
  /** Laps that were slower than a time. */
  above: {
    en: 'over, above, slower than',
    pl: 'powyzej, ponad, wolniej niz, wolniejsz*',
    de: 'uber, langsamer als',
    es: 'por encima, encima de, mas lentas, mas lenta que',
  },
  /** Asks for the next time on the track, not for the next event. */
  /** "Was I quicker in June than today" asks the other way round. */
  thanNow: {
    en: 'than today, than now, than i am now',
    pl: 'niz dzis, niz dzisiaj, niz teraz, od dzisiejszego',
    de: 'als heute, als heut, wie heute, wie heut, als jetzt, wie jetzt',
    es: 'que hoy, que ahora',
  },
  outAgain: {
    en: 'am i on, am i up, next session, next run, next stint, next outing, next practice, out next, i next out, next out, go out, going out, get out, out again, back out, back on track, head out, heading out, my next go',
    pl: 'nastepna sesja, nastepnej sesji, nastepna sesje, kolejna sesja, kolejnej sesji, kolejna sesje, nastepny wyjazd, kolejny wyjazd, nastepna tura, kolejna tura, wyjezdzam, wyjade, znowu na tor, znow na tor, moja kolej, kiedy moja kolej',
    de: 'wieder dran, bin ich dran, ich dran, nachster turn, nachsten turn, nachste turn, nachste session, nachsten session, nachster stint, raus, rausfahren, wieder auf die strecke',
    es: 'siguiente tanda, proxima tanda, siguiente sesion, proxima sesion, tanda siguiente, salgo, salimos, vuelvo a salir, salir otra vez, me toca, vuelvo a pista',
  },
  sessionBefore: {
    en: 'session before, previous session, previous one, one before, before that, session earlier, earlier session',
    pl: 'sesja wczesniej, sesje wczesniej, wczesniejsz*, poprzedni*, sesja przed, sesje przed',
    de: 'session davor, davor, vorherige*, vorige*, session vorher',
    es: 'tanda anterior, sesion anterior, la anterior, tanda de antes, sesion de antes, la de antes',
  },
  /** Not the one on whose page the rider asks. */
  otherRide: {
    en: 'other ride, other session',
    pl: 'inna sesja, innej sesji',
    de: 'andere session, anderen session',
    es: 'otra tanda, otra sesion',
  },
  /** Where no session is named, "the previous one" is the last, but "the one before" isn't. */
  oneBefore: {
    en: 'session before, one before, before that, time before',
    pl: 'sesja wczesniej, sesje wczesniej, jeszcze poprzedni*, a wczesniej*, ta przed, poprzednim razem, raz wczesniej',
    de: 'session davor, davor, session vorher, mal davor, mal vorher',
    es: 'tanda de antes, sesion de antes, la de antes, la anterior a, vez anterior, vez de antes',
  },
  /** Of a session: "there" is the session itself, "here" its track. */
  backThere: { en: 'there', pl: 'tam', de: 'da, dort', es: 'ahi, alli' },
  /** Where a race began, not where it ended. */
  grid: {
    en: 'grid, on the grid, starting position, start position, start from, starting from, start in, front row, which row, what row, line up, lined up, pole',
    pl: 'pola startow*, pole startow*, z ktorego pola, ktore pole, z jakiego pola, pozycji startow*, pozycja startow*, startowalem, startowalam, z ktorego rzedu, ktory rzad, ruszalem, ruszalam',
    de: 'startplatz, startposition, startreihe, startaufstellung, startplatze, losgefahren, gestartet, welcher reihe, welche reihe',
    es: 'que puesto sali, posicion sali, donde sali, parrilla, posicion de salida, puesto de salida, sali yo, salia, que fila, q fila, desde que puesto, desde que posicion, pole, posicion de largada, puesto de largada, posicion de partida, que puesto largue, que posicion largue, donde largue',
  },
  /** Of the ride with the best lap: "which pressures did I have for my best lap?" */
  forBestLap: {
    en: 'when i did my best, when i set my best, when i did my fastest, when i did my quickest, when i set my pb, when i did my pb, for my best lap, for my pb, for my fastest lap, on my best lap, on my fastest lap, on my pb, at my best lap, with my best lap',
    pl: 'przy najlepszym okrazeniu, przy moim najlepszym, przy najlepszym czasie, przy zyciowce, przy rekordzie, gdy zrobilem najlepsz*, kiedy zrobilem najlepsz*, jak robilem najlepsz*, jak zrobilem najlepsz*',
    de: 'bei meiner bestzeit, bei der bestzeit, bei meiner besten runde, bei meiner schnellsten runde, bei der schnellsten runde, bei der besten runde, als ich meine bestzeit, als ich die bestzeit, fur meine bestzeit',
    es: 'en mi mejor vuelta, en la mejor vuelta, en mi vuelta rapida, cuando hice mi mejor, cuando hice la mejor, para mi mejor vuelta, con mi mejor vuelta, en mi record',
  },
  bestAverage: {
    en: 'best average, quickest average, fastest average, best avg, quickest avg, fastest avg, best mean',
    pl: 'najlepsza srednia, najszybsza srednia, najlepszy sredni, najszybszy sredni, najlepszej sredniej, najlepsza srednio',
    de: 'schnellster schnitt, schnellsten schnitt, bester schnitt, besten schnitt, schnellster durchschnitt*, schnellste durchschnitt*, bester durchschnitt*, beste durchschnitt*, besten durchschnitt*, besserer schnitt',
    es: 'mejor media, mejor promedio, media mas rapida, promedio mas rapido, mejor ritmo medio, media mas baja',
  },
  /** A remark that asks nothing. */
  remark: {
    en: 'what a day, what a way to, what a weekend, mega day, great day, epic day, cheers, loved it, had a blast, killed it, smashed it, nailed it, buzzing, adrenaline, so much fun, great fun, such fun, good fun',
    pl: 'co za dzien, ale dzien, pozamiatalem, pozamiatane, zabilem wszystkich, adrenalin*, bylo super, super bylo, swietnie sie bawilem, swietna zabawa, ale zabawa',
    de: 'geiler tach, jeiler tach, schoner tach, geil wars, wars geil, war geil, war so geil, was fur ein tag, geiler tag, mega tag, adrenalin*, abgeraumt, hat spass gemacht, spass gemacht, hammer tag, war der hammer',
    es: 'que dia, vaya dia, menudo dia, adrenalina, menudo chute, que pasada, me lo he pasado, lo he pasado, me ha encantado, he disfrutado',
  },
  moreOrLess: {
    en: 'more or less, more or fewer, less or more, ride more, rode more, ridden more, ride less, rode less, ridden less, more laps, fewer laps, more km, more days, fewer days, more often, less often, more sessions',
    pl: 'wiecej czy mniej, mniej czy wiecej, wiecej jezdz*, jezdzil* wiecej, mniej jezdz*, jezdzil* mniej, wiecej okraz*, mniej okraz*, wiecej km, wiecej dni, mniej dni, czesciej, rzadziej',
    de: 'mehr oder weniger, weniger oder mehr, mehr gefahren, weniger gefahren, mehr runden, weniger runden, mehr km, mehr kilometer, mehr tage, weniger tage, ofter, seltener, haufiger',
    es: 'mas o menos, menos o mas, rode mas, rodado mas, rodar mas, ruedo mas, rode menos, rodado menos, mas vueltas, menos vueltas, mas km, mas dias, menos dias, mas veces, menos veces, mas a menudo',
  },
} satisfies Record<string, Texts>
