import type { Texts } from '../../../lib/language'

/**
 * Words for the things that questions are about. Some topics have no answer: they exist so that
 * their words aren't taken for something similar.
 */
export const things = {
  /** No answer: "the second best lap" is not the best one. */
  ordinal: {
    en: 'second best, second, third, fourth, 2nd, 3rd, 4th, 5th',
    pl: 'drugi*, trzeci*, czwart*, piat*',
    de: 'zweitbeste*, zweite*, dritte*, vierte*',
    es: 'segunda, tercer*, cuarta, cuarto, quinta',
  },
  /** The time since the last session. */
  pause: {
    en: 'since i last, since my last, since the last, since i rode, ago was i',
    pl: 'od ostatni*',
    de: 'seit meinem letzten, seit dem letzten, seit der letzten, seit meiner letzten, seit ich',
    es: 'hace que no, desde la ultima, desde mi ultima, desde el ultimo, desde que rode',
  },
  /** No answer: the coach doesn't compare months or weeks. */
  whichMonth: {
    en: 'which month, what month, which week, which weekday',
    pl: 'ktorym miesiacu, ktory miesiac, jakim miesiacu, ktorym tygodniu',
    de: 'welchem monat, welcher monat, welche woche, welcher woche',
    es: 'que mes, cual mes, que semana',
  },
  /** No answer: no record contains these figures. */
  size: {
    en: 'width, weight, weigh, weighs, heavy',
    pl: 'szeroka, szeroki, szerokosc*, wazy, waga',
    de: 'breit, breite, gewicht, schwer, wiegt',
    es: 'ancho, ancha, anchura, peso, pesa',
  },
  /** No answer: the distance to a track is not the distance ridden there. */
  journey: {
    en: 'km to the track, miles to the track, km to the circuit, km to get there, km to drive there, drive there, drive to, far away, get there',
    pl: 'km do toru, km na tor, kilometrow do toru, kilometrow na tor, dojazd*, dojade, dojechac',
    de: 'zur strecke gefahren, km zur strecke, km bis zur strecke, kilometer zur strecke, anfahrt, hinfahren',
    es: 'km hasta el circuito, km al circuito, kilometros al circuito, a que distancia, llegar alli, llegar al, km al autodromo, km hasta el autodromo, kilometros al autodromo',
  },
  rate: {
    en: 'per, a day, each day, every day, between track days, between days, apart',
    pl: 'dziennie, na dzien, na sesje, miedzy wyjazdami',
    de: 'pro, am tag, je',
    es: 'por dia, al dia, por tanda, por sesion, entre rodadas',
  },
  booked: {
    en: 'booked, have booked, signed up, entered, put my name down',
    pl: 'zarezerwowal*, zarezerwowan*, zapisany na, zapisana na, zapisalem sie, zaklepal*, zaklepan*, zabukowal*, zabukowan*',
    de: 'gebucht, angemeldet, agmeldet, agmaldet, ogmeldt, eingeschrieben',
    es: 'reservado, reservados, reservadas, apuntado a, inscrito, inscrita, inscritos, inscripto, inscripta, inscriptos',
  },
  lap: {
    en: 'lap, laps, lpas, round, a lap',
    pl: 'okrazen*, okraz*, kolko, kolka, kolek, kolkach, kolku, kolkow, rundy, rundka, rundki, rundke, rundek',
    de: 'rundenzahl, rundenanzahl, runde, runden, umrundung*, rundeli, rundl, runderl',
    es: 'vuelta, vueltas, giro, giros, vueltita, vueltitas, buelta, bueltas',
  },
  /** No answer: "the last lap" of a session is not the latest session. */
  lastLap: {
    en: 'last lap, last laps, final lap, final laps',
    pl: 'ostatnie okrazen*, ostatnie kolk*, ostatnim okrazeniu, ostatnim okrazeniem, ostatnim kolku, ostatnim kolkiem, ostatniej rundzie',
    de: 'letzte runde, letzten runde, letzten runden, letzte runden',
    es: 'ultima vuelta, ultimas vueltas',
  },
  time: {
    en: 'time, times, laptime, laptimes, timing, seconds, lap time, lap times',
    pl: 'czas, czasy, czasu, czasow, czasem, sekund*, czasowk*, czas okrazenia, czasy okrazen',
    de: 'zeit, zeiten, rundenzeit, rundenzeiten, sekunden, sekunde, zeitli, rundazeit, rundazit, rundezit',
    es: 't hice, t he hecho, tiempo, tiempos, crono, cronos, segundo, segundos, minutos, tiempo de vuelta, tiempos de vuelta',
  },
  clock: {
    en: 'what time did it, what time did the, what time did we, how long does it take, how long will it take, takes, take long, what time will, what time am, at what time, what time does, what time is, what time do, start time, o clock, hour, hours, minutes, minute',
    pl: 'trwa, potrwa, zajmuje, o ktorej, ktora godzina, godzin*, minut*',
    de: 'ging es los, ging los, ging s los, dauert, um wie viel uhr, wie viel uhr, uhrzeit, uhr, stunde, stunden, minute, minuten',
    es: 'tarda, empezo, a que hora, hora, horas, que hora, minuto',
  },
  session: {
    en: 'runs, session, sessions, sesh, seshes, stint, stints, outing*, run was',
    pl: 'sesja, sesjami, sesje, sesji, sesjach, stint*, przejazd*, wyjazd z boksu, turze, tura, tury, wyjazdow zrobil*, sesyjk*, sesyjek',
    de: 'session, sessions, turn, turns, turnus, stint, stints, sitzung*, lauf, durchgang',
    es: 'tanda, tandas, sesion, sesiones, manga, salida, salidas, stint*, heat, turno de pista, turnos de pista, turno en pista, turnos en pista, una tandita, otra tandita, tanditas',
  },
  day: {
    en: 'day, days, dates, riding days, days of riding',
    pl: 'dniu, dzien, dni, dniach, dnia, dniow*',
    de: 'tagelang, tag, tage, tagen, tog, dog, fahrtag, fahrtage',
    es: 'dia, dias, jornada, jornadas',
  },
  event: {
    en: 'calendar, on my calendar, schedule, meet, championship round, outing, outings, event, events, race, races, racing, trackday, trackdays, track day, track days, weekend, meeting, race day, race weekend, round of, competition, start of the, on track day, on track days, on trackdays, for track days, a ride day, my ride day, the ride day, the sprint',
    pl: 'kalendarz*, piatek na torze, runda, wydarzen*, wyscig*, zawod*, trackday*, wyjazd, wyjazdu, wyjazdem, wyjazdy, imprez*, event*, weekend*, trening na torze, zawody, dzien na torze, dnia na torze, dni na torze, dzien torowy, dni torowe, dni torowych, likendu, likendzie, w likend, na likend, ten likend, wikend*',
    de: 'kalender, terminkalender, lizenztag*, fahrerlager, event, events, rennen, trackday, trackdays, renntag, renntage, rennstreckentag, rennstreckentraining, veranstaltung*, wochenende, rennwochenende, tag auf der rennstrecke, fahralager',
    es: 'calendario, agenda, evento, eventos, carrera, carreras, rodada, rodadas, trackday*, cita, competicion, dia de circuito, dias de circuito, fin de semana, finde, gran premio, el dia de la carrera, dia de pista, dias de pista, rodadita, competencia, competencias, fecha del campeonato, finde semana, fin d semana',
  },
  track: {
    en: 'track, tracks, circuit, circuits, course, place, layout, venue, racetrack, racetracks',
    pl: 'autodrom*, tor, toru, torze, torem, tory, torach, obiekt*, nitka, nitki',
    de: 'ringes, kurses, strecke, strecken, rennstrecke, rennstrecken, kurs, ring, piste',
    es: 'sitio, circuito, circuitos, pista, pistas, trazado, kartodromo, kartodromos',
  },
  corner: {
    en: 'entry, exit, line through, corner*, turn, turns, bend, bends, chicane, hairpin, apex, t1, t2, t3, t4, t5, t6, t7, t8, t9, t10, t11, t12, t13, t14, t15, t16, t17, t18, t19, t20, esses, hair pin, the sweeper, the sweepers, last sweeper, fast sweeper',
    pl: 'wejscie w, wyjscie z, zakret*, zakrec*, luk, luku, szykan*, nawrot*, apex, winkl*, agrafka, agrafki, agrafke, agrafce, wierzcholek, wierzcholka, wierzcholku, apeks*',
    de: 'einlenk*, kurvenausgang, kurveneingang, kurve, kurven, kehre, schikane, spitzkehre, ecke, ecken, scheitel*, haarnadel*, kehrn, kurvenkombi, kurvenkombination, gegenkurve',
    es: 'entrada a, entrada de la, salida de la, salida de la curva, curva, curvas, chicane, vertice, paella, chicana, chicanas, viraje, virajes, contracurva, peraltada',
  },
  braking: {
    en: 'what gear, which gear, gear, gears, brakes, front brake, front brakes, rear brake, brake, braking, brake point*, brake marker*, braking point*, braking marker*, brake for, brake into',
    pl: 'bieg, biegu, biegiem, na ktorym biegu, hamowa*, hamuje, hamowac, punkt hamowania, hamulec na',
    de: 'gang, gange, welcher gang, welchem gang, bremsen, bremse, bremspunkt*, bremsmarke*, anbremsen',
    es: 'marcha, marchas, que marcha, frenar, frenada*, freno para, punto de frenada, referencia de frenada, frenaje',
  },
  km: {
    en: 'distance, mile, km, kms, ks, kilometer*, kilometre*, miles, mi, clicks on the clock, kays',
    pl: 'mil, km, kilometr*, kilosow',
    de: 'gesamtstrecke, km, kilometer*, kilometern',
    es: 'km, kms, kilometro*',
  },
  odometer: {
    en: 'how used, how much use, odometer, odo, mileage, milage, on the clock, clocked, miles on it, total distance on the bike',
    pl: 'przebieg*, licznik*, liczniku, stan licznika, nalatane, przelatane, natluczone, nabite',
    de: 'km stand, gesamtkilometer*, hinter sich, schon hinter sich, kilometerstand*, tacho*, laufleistung, auf der uhr, gelaufen, runter',
    es: 'ha rodado, rodado ya, lleva rodado, lleva hecho, lleva encima, odometro, cuentakilometros, kilometraje, marcador, en el reloj, marca el, millaje',
  },
  bike: {
    en: 'motor cycle, bike, bikes, motorcycle*, motorbike*, machine, race bike, racebike',
    pl: 'motorka, motocykl*, motor, motorze, motoru, maszyn*, moto, sprzet, sprzecie, motorek, motur*',
    de: 'motorrad, motorrader, maschine, mopped, moped, moppe, karre, kiste, bock, mopete, moto, bike, toff, toffli, hobel, maschindl, feuerstuhl, rennmaschine, rennmotorrad, renntoff',
    es: 'moto, motos, motocicleta*, maquina, burra, bicha, motito, motoca, mi nave',
  },
  tire: {
    en: 'pneus, tire, tires, tyre, tyres, tyer*, rubber, slick, slicks, rears, fronts, hoop, hoops, tirs, slix, take offs, takeoffs, part worns, part worn tyre, part worn tyres',
    pl: 'kapci*, kapc*, laczk*, oponk*, gumk*, opona, opony, opone, oponie, opon, oponach, guma, gumy, gume, gum, gumie, kapec, kapcie, laczek, laczki, slick, slicki, papcie, papci, polslick*, gumach, gumami, zdarte opony, zdarta opona, zdarte gumy, zdarta guma',
    de: 'pneus, pneu, reifen, reifens, reifensatz, gummi, gummis, schlappen, pelle, pellen, slick, slicks, hinterreifen, vorderreifen, reifn, reifa, roafa, roafn, roifa, raifen, schluffen, finken, bereifung, pneusatz, hinterpneu, vorderpneu, hinterradreifen, vorderradreifen, hinterreifn, vorderreifn',
    es: 'neumatico, neumaticos, goma, gomas, rueda, ruedas, llanta, llantas, cubierta*, slick, slicks, yanta, yantas, semislick*, semi slick*',
  },
  rainTire: {
    en: 'rain tire*, rain tyre*, wets, wet tire*, wet tyre*, rain set',
    pl: 'opony deszczowe, deszczowki, deszczowk*, opon deszczow*, wety, wetow, wetach',
    de: 'regenreifen*, regenpelle*, regenschlappen, regengummi*, regensatz, regenpneu*, regenreifa, regenfinken, regenschluffen, regenwalzen',
    es: 'neumaticos de lluvia, gomas de lluvia, ruedas de lluvia, neumaticos de agua, gomas de agua, ruedas de agua, llantas de lluvia, llantas de agua, llantas para lluvia, cubiertas de lluvia, cubiertas de agua, con llantas de lluvia, con llantas de agua, con cubiertas de lluvia',
  },
  pressure: {
    en: 'air, how much air, air in, pump up, inflate, psis, pressure, pressures, psi, bar, bars of pressure, air pressure, tire pressure*, tyre pressure*, presure',
    pl: 'powietrza, nadmuch*, dmuchac, dmucham, napompowac, pompowac, pompuje, nabic, nabijam, cisnien*, bar, barow, bary, atmosfer',
    de: 'kaltdruck, heissdruck, luft, pumpen, aufpumpen, aufgepumpt, druck, drucke, luftdruck, luftdrucke, reifendruck, reifendrucke, bar, hinten bar, pneudruck, reifenluftdruck',
    es: 'aire, aire a las, inflar, inflo, hinchar, hincho, presion, presiones, bar, bares, kilos de presion, libras de presion, libras de aire, a cuantas libras, cuantas libras le',
  },
  hot: {
    en: 'in the heat, hot, off the track, after the session, coming in',
    pl: 'na cieplo, na cieplym, cieplym, na goracym, na goraco, cieple, goraco, po zjezdzie',
    de: 'heissdruck, heiss, warm gefahren, nach dem turn, hoass',
    es: 'en caliente, caliente, kliente, kaliente, en calor',
  },
  cold: {
    en: 'cold, off the warmers, off warmers, before the session, cauld',
    pl: 'na zimno, zimne, przed wyjazdem na tor',
    de: 'kaltdruck, kalt, kalten, vor dem turn, koid, chalt',
    es: 'en frio, frio, fria',
  },
  gearing: {
    en: 'sprocket size*, sizes, gearing, sprocket*, sproket*, gear ratio, gear ratios, ratio, ratios, teeth, tooth, front sprocket, rear sprocket, gear set, rear cog, front cog, back cog',
    pl: 'naped*, przelozen*, zebat*, zebow, zeby, zab mniej, zab wiecej',
    de: 'zahnezahl, kettensatz, ubersetzung*, ritzel, kettenrad, kettenblatt, zahne, zahn, kettenblatter, zahnkranz, ubersetzig',
    es: 'plato, desarrollo*, pinon, pinones, corona, coronas, relacion, dientes, transmision, pinion, pinon de salida, pinon de ataque, catalina trasera, pinon y catalina, sprocket, sprockets, esproket',
  },
  setup: {
    en: 'setup, setups, set up, set ups, settings, setting, sheet, suspension settings, suspension setup, config*',
    pl: 'ustawien*, ustawienie, setup*, set up, konfigurac*, nastaw*, ustawiony',
    de: 'abstimm*, *setup, *setups, setup, setups, *einstellung*, abstimmung*, fahrwerkseinstellung*, konfiguration*, settings',
    es: 'reglada, configuracion*, reglaje*, setup*, ajuste, ajustes, puesta a punto, regulacion*, set up, seteo, seteos, setear, regulaje, regulajes',
  },
  suspension: {
    en: 'suspension, fork, forks, shock, clicks, click, clickers, susp, clix',
    pl: 'zawiesz*, widel*, amortyzator*, klik*, klikow, klikniec, teleskopy, teleskopow, lagach, lagi, zawias, zawiasu, zawiasem, zawiech*, pstrykow, pstrykniec, amorki, amorek',
    de: 'dampfung, fahrwerk*, gabel, federbein, klicks, klick, klicke, federung, stossdampfer, gabl, klickser',
    es: 'suspension*, horquilla, amortiguador*, clic, clics, clicks, monoshock, mono shock, amorti, barras delanteras, barras de suspension, telescopicos',
  },
  compression: {
    en: 'compression, comp',
    pl: 'dobic*, kompresj*, tlumienie dobicia, tlumien*',
    de: 'druckstufe*, kompression',
    es: 'compresion, hidraulico de compresion',
  },
  rebound: {
    en: 'rebound, reb',
    pl: 'odboj, odboju, odbicie, odbicia, odbic*, odbij*, powrot*, tlumienie odbicia, tlumienie powrotu',
    de: 'zugstufe*',
    es: 'rebote*, extension',
  },
  spring: {
    en: 'spring rates, spring, springs, spring rate',
    pl: 'sprezyn*, federa, federy',
    de: 'feder, federn, federrate, federharte',
    es: 'muelle*, resorte*',
  },
  note: {
    en: 'note, notes, written down, wrote down, wrote',
    pl: 'notatk*, notatek, zanotowal*, zapisk*, notki, notka, notke, notek',
    de: 'notiz*, aufgeschrieben, notiert, merkzettel, aufgschriem, ufgschribe',
    es: 'nota, notas, apunte, apuntes, apunte de, bitacora, observaciones',
  },
  handling: {
    en: 'handling, handling problem, diagnos*, handles, behav*',
    pl: 'prowadzen*, prowadzi sie, zdiagnozuj, problem z prowadzeniem',
    de: 'handling, fahrverhalten, handling problems, diagnos*, diagnose eines',
    es: 'manejo, comportamiento, diagnost*, problema de manejo',
  },
  oil: {
    en: 'a litre, the litre, per litre, a liter, per liter, lubricant, oil, engine oil, motor oil, lube',
    pl: 'za litr, litr, litra, smar*, olej, oleju, olejem, oleje, olej silnikowy, oliwa, oliwe, oliwy, olyj, olyju',
    de: 'der liter, pro liter, den liter, literpreis, schmier*, ol, oel, ols, motorol, motorenol, plorre, olplorre',
    es: 'el litro, por litro, litro, lubricante, aceite, aceites, aceite de motor',
  },
  oilChange: {
    en: 'oil change interval, oil interval, oil service, oil swap, oil change, oil changed, change the oil, change oil, changed the oil, changed oil, oil changes',
    pl: 'serwis olejow*, serwis oleju, olejow*, wymiana oleju, wymiane oleju, wymiany oleju, zmiana oleju, zmiany oleju, wymienic olej, zmienic olej, wymienialem olej, zmienialem olej, wymienilem olej, zmienilem olej, olej wymienic, olej zmienic',
    de: 'olwechsel, oelwechsel, ol wechseln, ol gewechselt, olservice',
    es: 'cambio de aceite, cambiar el aceite, cambiar aceite, cambie el aceite, cambio el aceite, cambiado el aceite',
  },
  grade: {
    en: '10w, 5w, 10w40, 5w40, 15w50, 10w50, grade, viscosity, weight of oil, what kind of oil, type of oil, which oil, what oil, kind of oil',
    pl: 'klasa, lepkosc*, klasa oleju, jaki olej, jakiego oleju, jakim olejem, rodzaj oleju, ktory olej',
    de: 'viskositat, welches ol, was fur ol, was fur ein ol, olsorte, welches oel, welches motorol',
    es: 'viscosidad, grado, que aceite, q aceite, tipo de aceite, cual aceite, que tipo de aceite',
  },
  part: {
    en: 'brakes, front brakes, rear brakes, levers, lever, fairing, fairings, spark plug*, air filter, oil filter, coolant, part, parts, component*, spares, spare parts, chain, filter, battery, clutch, brake pads, pads, consumables, my plastics, race plastics, spare plastics, new plastics, track plastics, antifreeze, batt',
    pl: 'hamulec, klock*, hamulcow*, hamulce, hamulcow, klamki, klamka, klamke, owiewk*, swiece, swieca, czesc, czesci, lancuch*, filtr*, akumulator*, sprzegl*, klocki, klockow, podzespol*, klocuch*, okladziny hamulc*, okladzin hamulc*, bremz*, brymz*, kuplung*, cyndkerc*',
    de: 'bremsen, bremshebel, hebel, verkleidung, zundkerze*, kerzen, teil, teile, ersatzteil*, verschleissteil*, kette, filter, batterie, kupplung, bremsbelag*, belage, antriebskette, chetti, rennverkleidung, kupplig, batrie, lufi',
    es: 'refaccion*, frenos, manetas, maneta, carenado, bujias, bujia, pieza, piezas, recambio*, repuesto*, cadena, filtro, bateria, embrague, pastillas, pastillas de freno, balata, balatas, zapatas de freno, pastas de freno, pastas de frenos, bandas de freno, bandas de frenos, manigueta, maniguetas, carenaje, carenajes, bugia, bugias, carenados, baterias, filtros, cadenas, eslabones, motopartes',
  },
  service: {
    en: 'mechanic, garage, fix, to fix, fixing, sort out, sort, needs doing, need doing, to do on, wrong with, work does, take care of, look after, to be done, see to, service, services, serviced, servicing, maint*, maintenance, repair*, wrench*, jobs, job, work needed, work on the bike, things to do, spanners, spannering, engine rebuild*, top end rebuild*',
    pl: 'zrobic przy, do zrobienia, zrobic w motocyklu, zrobic z motocyklem, trzeba zrobic, ogarnac, ogarniecia, zadbac, serwis*, konserwacj*, przeglad*, napraw*, obslug*',
    de: 'werkstatt, gemacht werden, zu tun, zu machen, machen am, machen lassen, erledigen, kummern, service, wartung*, inspektion*, reparatur*, reparier*, was machen am, kundendienst machen, geflickt, gflickt, schrauberei',
    es: 'puesta al dia, hay que hacerle, hacerle, hay que hacer, hacerle a, que le toca, arreglar, apanar, mantenimiento*, servicio, revision, revisiones, reparacion*, reparar, taller, mantencion, mantenciones, afinacion, afinaciones, afinamiento, service',
  },
  character: {
    en: 'mods, modifications, what parts are on, kit on, characteristic*, spec, specs, specification*, details of my bike',
    pl: 'modyfikac*, przerobk*, cech*, specyfikacj*, dane motocykla, charakterystyk*',
    de: 'umbauten, modifikation*, eigenschaft*, daten, spezifikation*',
    es: 'modificacion*, mejoras montadas, caracteristica*, ficha, especificacion*',
  },
  weather: {
    en: 'snow, snowing, snows, snowy, rained, rainy, precipitation, weather, forecast, rain, raining, rains, sunny, sun, storm*, shower*, umbrella, wet or dry, dry or wet, pour, chance of rain, piss it down, sunshine, cloud*, drizzle, drizzled, drizzling, drizzly, mizzle, smirr, sleet, sleeting, hailstones, brolly',
    pl: 'snieg*, parasol, zachmurzen*, opad*, deszcz*, pogod*, prognoz*, pada, padac, padalo, bedzie lac, lalo, lac, lac bedzie, deszcz, deszczu, slonecz*, burz*, leje, sucho czy mokro, slonce, dyszcz*, siapi*, mzy, mzawk*, ulewa, ulewy, kapusniacz*, lekko kropi, troche kropi, kropilo',
    de: 'schnei*, schnee*, geregnet, regnete, bewolkt, nieselt, regenwahrscheinlich*, niederschlag*, wetter*, vorhersage, regnet, regnen, regnets, regen geben, regen, regenrisiko, sonnig, sonne, gewitter*, schutten, schuttet, schiffts, es pisst, pissts, pladdert, nieselregen, schnurlregen, platzregen, dauerregen, starkregen, sauwetter, schiffwetter, schietwetter, hundewetter, scheisswetter, mistwetter, regn, ragnet, rengt, wedda, wetta',
    es: 'nevar, nieve, nieva, nevara, llovio, llovia, llovido, nubla*, chubasc*, chaparron, paraguas, precipitacion*, lluvias, clima, llover*, llovera, llueve, lluvia, pronostico, prevision, meteo*, sol, tormenta*, el tiempo el, tiempo para el, tiempo para manana, tiempo para la, que tiempo hace, que tiempo hara, que tiempo hizo, que tiempo va a hacer, que tiempo habra, que tiempo tendre, que tiempo tendremos, tiempo hara, tiempo va a hacer, tiempo hace, tiempo hizo, que tal el tiempo, como estara el tiempo, buen tiempo, mal tiempo, tiempo nos, agua el, de lluvia, aguacero*, llovizn*, garua, garuando, chispeando, chirimiri, sirimiri, orvallo, calabobos, palo de agua, granizo, graniza, granizar, solazo',
  },
  temperature: {
    en: 'icy, ice, frost, frosty, freezing, air, chilly, temperature*, temp, temps, degrees, how hot, how warm, how cold, celsius, fahrenheit, hot was, cold was, warm, air temp, air temperature, hot is it, cold is it, hot will it, cold will it, cold does it get, hot does it get, cold will, be baltic, was it baltic, its baltic, it s baltic, parky, brass monkeys',
    pl: 'przymrozk*, przymrozek, temperatura, cieply, ciepla, goracy, zimna, mroz, mrozno, powietrza, chlodno, temperatur*, stopni, stopnie, jak goraco, jak cieplo, jak zimno, cieplo, zimno, goraco bylo, cieplo bylo, upal*, ziab, pizdzi',
    de: 'frost, eis, vereist, warme, kalte, kuhl, kalter, luft, lufttemperatur, temperatur*, grad, wie warm, wie heiss, wie kalt, warm, hitze, affenhitze, bullenhitze, sauhitze, saukalt, arschkalt, eiskalt, schweinekalt, saukoid, woam',
    es: 'hielo, helada, heladas, temperatura, fresco, caluros*, del aire, aire, bochorno, temperatura*, grados, calor, cuanto calor, que calor, que frio, que temperatura, calorcito, calorazo, caloron, fresquito',
  },
  condition: {
    en: 'hot days, cold days, hot weather, cold weather, hot day, cold day, warm days, condition, conditions',
    pl: 'upaly, upal, na upal, chlodne dni, gorace dni, warunk*, skwar, hica, hicy, hyca',
    de: 'heisse tage, heissen tagen, kalte tage, kalten tagen, hitze, bedingung*, verhaltnisse, affenhitze, bullenhitze, sauhitze',
    es: 'dias de calor, dias calurosos, dias frios, condiciones, condicion',
  },
  compound: {
    en: 'compound*',
    pl: 'mieszank*, mieszanka',
    de: 'mischung*',
    es: 'compuesto*, mezcla',
  },
  speed: {
    en: 'average speed, avg speed, top speed, max speed, maximum speed, vmax, v max, kmh, km h, kph, mph, speed, speeds, on the straight',
    pl: 'wyciaga, predkosc*, vmax, v max, km h, kmh, na prostej, prostej',
    de: 'durchschnittsgeschwindigkeit*, durchschnittstempo, hochstgeschwindigkeit*, geschwindigkeit*, topspeed, top speed, spitze, vmax, v max, km h, kmh, auf der geraden, geraden, spitzengeschwindigkeit*',
    es: 'velocidad*, velocidad punta, punta, km h, kmh, en recta, velocidad maxima, vmax',
  },
  lean: {
    en: 'lean, lean angle, leaning, lean angles, max lean, leant, leaned, leant over, leaned over',
    pl: 'zlozen*, pochylen*, przechyl*, skladam, kat zlozenia, zlozylem, zlozylam, skladalem, skladalam, zlozony, zlozona',
    de: 'schraglage*, neigungswinkel, schraglagenwinkel, schrag, schrager, umgelegt, runtergelegt',
    es: 'inclinacion, angulo de inclinacion, inclino, tumbo, tumbada, tumbado, tumbando, tumbar, tumbaba, inclinado, inclinando, incline, tumbe',
  },
  pack: {
    en: 'luggage, equipment, tools, to do list, status of the list, missing, still missing, missing from, unpacked, left behind, loaded, all loaded, got everything packed, all packed, need to bring, need to take, left to pack, pack, packed, packing, packing list, packlist, pack list, bring, checklist, check list, forget, forgotten, forgot, take with me, in the van, into the van, van, still need to take, what do i still need, toolbox, load up, list, toolkit, tool kit, tool box, tool bag, riding gear, safety gear, bakkie, in the ute, into the ute',
    pl: 'przyczep*, narzedzi*, spakowal*, pakowal*, niespakowan*, zapakowal*, do spakowania, spakowane, wszystko spakowane, spakowany, spakowana, mam zabrac, musze zabrac, musze wziac, mam wziac, spakowa*, pakowa*, spakuj*, zabrac, zabrac ze soba, zapomnial*, lista, liscie, listy, lista rzeczy, liste, checklist*, do busa, busa, brakuje, co mam zabrac, wziac ze soba, wercojg*, werkcojg*, wercajg*',
    de: 'werkzeug*, ausrustung, fehlen, fehlt noch, zum einpacken, zum packen, eingepackt, alles eingepackt, gepackt, eingeladen, muss mit, muss ich mitnehmen, noch mit, pack*, einpack*, packliste, mitnehm*, mitbring*, vergess*, checkliste, liste, fehlt, fehlt mir, transporter, anhanger, einladen, dabeihaben, noch einladen, mit muss, anhanga, werchzug, zammpacken, zsammpacken, zusammenpacken, iipacke, ipacke',
    es: 'falta por preparar, me falta por preparar, herramienta*, falta meter, meter, metido, en la maleta, maletas, empacado, lo tengo todo, tengo todo, llevo todo, cargado, todo cargado, metido todo, tengo que llevar, hay que llevar, debo llevar, llevarme, que llevo a, empacar, maleta, equipaje, furgo, furgon*, lista, checklist, olvid*, falta por, me falta, meter en, cargar, meter en la furgo, falta por meter, remolque, trailer, camioneta, combi, valijas, cajuela, maletero, maletera',
  },
  details: {
    en: 'box number, loud, pit box, which box, box, garage number, noise, organi*, price, cost, costs, cost me, pay, paid, entry fee, fee, how much is the event, who runs, who organi*, whos running, who is running, noise limit, info, details, address',
    pl: 'placil*, boks, boksie, boksu, halas*, organizator*, organiz*, kto organizuje, cena, ceny, kosztuj*, kosztowal*, zaplacil*, wpisowe, oplat*, info, szczegol*, zabulil*, orgowie, orgow',
    de: 'box, boxen, lautstarke, larmlimit, veranstalter*, organis*, wer organisiert, wer veranstaltet, preis, kostet, kosten, gekostet, bezahlt, zahle, nenngeld, startgeld, infos, details, veranschtalter*',
    es: 'boxes, que box, box, ruido, organiza*, quien organiza, precio, cuesta, costo, coste, pague, pagado, pago, inscripcion, info, detalles, que pit, en que pit, numero de pit, cuota, cuotas, tarifas, arancel, aranceles, abone',
  },
  history: {
    en: 'results, result, stats, statistics, history',
    pl: 'wyniki, statystyk*, rezultat*, histori*',
    de: 'ergebnis*, statistik*, resultat*, geschichte, historie, rangliste*, ranglischte',
    es: 'resultado*, estadistica*, historial, historia',
  },
  data: { en: 'data, event data', pl: 'dane, danych', de: 'daten, eventdaten', es: 'datos' },
  frequency: {
    en: 'frequently, frequency, riding frequency, break, longest break, pause',
    pl: 'czestotliwosc*, przerw*, najdluzsza przerwa',
    de: 'haufig, haufigkeit, fahrhaufigkeit, pause, langste pause',
    es: 'frecuencia, pausa, paron',
  },
  perform: {
    en: 'best time to, best time of day, best time of the day, form, perform*, in form, at my best, ride best, ride my best, ride the best',
    pl: 'najlepsza pora, osiagam, wynik*, jezdze najlepiej, forma najlepsza, najlepiej jezdze',
    de: 'beste zeit zum, beste tageszeit, performe*, leistung*, in form, am besten drauf, fahre ich am besten',
    es: 'mejor momento, mejor hora, rindo mas, rindo, rendimiento, rendir, ruedo mejor, voy mas fuerte',
  },
} satisfies Record<string, Texts>
