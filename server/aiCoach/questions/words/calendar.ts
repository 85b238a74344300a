import type { Texts } from '../../../lib/language'

/** Words for what riders enter in their calendar, and ask about it. */
export const calendar = {
  fee: {
    en: 'entry, ticket, tickets, price, prices, cost, costs, costing, cost me, costed, pay, paying, paid, payed, entry fee, entry fees, fee, fees, expensive, money, cash, quid, bucks, euro, euros, spend, spent, bill, bills, whats the damage, set me back, sets me back, fork out, forked out, shell out, shelled out, how much is the event, dosh, wonga, dough, moolah, rands, spondulicks, gate fee, gate fees',
    pl: 'place, zaplace, biora za, bierze za, bierom za, za wjazd, bilet*, cena, ceny, cene, koszt, koszty, kosztow, kosztuj*, kosztowal*, zaplacil*, oplacon*, oplacil*, placil*, placic, zaplacic, wpisowe, wpisowego, oplat*, wydal*, kasa, kasy, kase, hajs, hajsu, pieniedzy, pieniadze, euro, drogo, drogi, drogie, wydatki, wydatkow, wyniesie, wynosi, wyjdzie, wynioslo, mnie to wyszlo, mnie wyszlo, mnie wyszedl, za to dalem, za to dalam, rachunek, rachunku, wpisowe*, szmal*, siana, siano, floty, bejmy, bejmow, piniondz*, pieniazk*, piniadz*, zabulil*',
    de: 'eintritt, ticket, tickets, preis, preise, kost, kostet, kostets, kosts, kosten, kostete, gekostet, kostenpunkt, bezahlt, gezahlt, zahle, zahlen, zahl, bezahlen, nenngeld, startgeld, *gebuhr, *gebuhren, ausgegeben, ausgeben, ausgaben, geld, kohle, teuer, euro, kostet der spass, kostet der ganze spass, kostet das ganze, dafur hingelegt, dafur geblecht, rechnung, rechnungen, startgeld*, nenngeld*, startgebuhr*, koscht*, gekoscht*, zaster, schotter, knete, moneten, asche, geblecht, gelatzt, diridari, gerschtl, penunzen, penunze, tacken, euronen, chf, schweizer franken, berappen, berappt, uberwiesen, beglichen, teier, nennungsgeld*, teilnahmebeitrag',
    es: 'cuanto vale, que valor, valor tiene, precio, precios, cuesta, cuestan, costo, costaron, costado, coste, costes, pague, pagado, pagada, pago, pagar, inscripcion, inscripciones, gaste, gastado, gasto, gastos, cuanto me sale, cuanto sale, me salio, me ha salido, me sale por, dinero, pasta, caro, cara, euro, euros, factura, facturas, pavos, perras, guita, parne, pelas, lana, plata, varos, boleta, cuantas lucas, cuantos pesos, mil pesos, cuota, cuotas, tarifas, arancel, aranceles, derecho de pista, cuanto cobran, abone, abonar, la tarifa, que tarifa, barato, barata, baratos, baratas',
  },
  organizer: {
    en: 'organi*, who runs, who organi*, whos running, who is running, host, hosts, hosting, hosted, promoter, whos putting, who s putting, whos behind, who s behind, who is behind, which club, run by, who do i pay, tdo, trackday provider, track day provider, trackday company, track day company, trackday operator, track day operator',
    pl: 'organizator*, organiz*, kto organizuje, kto robi, kto robil, prowadzi, ktory klub, jaki klub, orgowie, orgow',
    de: 'veranstalter*, organis*, wer organisiert, wer veranstaltet, veranstaltet, ausrichter, richtet, anbieter, von wem, wer macht das, wer hat das gemacht, wer steckt dahinter, veranschtalter*',
    es: 'organiza*, quien organiza, quien lo lleva, quien lo monta, quien monta, que club, quien arma, quien la arma',
  },
  /** What an organiser gives a time for. */
  timetable: {
    en: 'let us in, let me in, let people in, can we get in, can i get in, what time can we, what time can i, what time do we, what time do they, gate, gates, paddock, briefing, briefings, riders briefing, sign on, signing on, registration, scrutineering, tech inspection, arrive, arrival, be there, show up, rock up, roll up, roll in, turn up, open, opens, opening, timetable, time table, schedule, riders meeting, rider s meeting, drivers meeting, rego',
    pl: 'od ktorej, od ktorej godziny, wjechac, wjazd, wjazdu, brama, bramy, brame, otwieraj*, otwart*, otwarcie, padok*, paddock*, odprawa, odprawy, odprawe, briefing*, rejestracj*, badanie techniczne, odbior techniczny, przyjechac, przyjazd, byc na miejscu, harmonogram*, rozpisk*, park maszyn, parku maszyn',
    de: 'ab wann, ab wie viel uhr, einfahrt, tor, tore, einlass, fahrerlager, fahrerbesprechung*, besprechung, briefing, anmeldung, papierabnahme, abnahme, technische abnahme, anreise, ankommen, da sein, dort sein, vor ort sein, offnet, offnen, macht auf, um wieviel uhr, wieviel uhr, zeitplan, ablauf, tor auf, rennburo, nennburo, dokumentenabnahme, fahrerbriefing, fahrzeugabnahme, motorradabnahme, fahralager',
    es: 'desde que hora, entrar, se puede entrar, puerta, puertas, apertura, abre, abren, paddock, briefing, charla, verificacion*, registro, horario, horarios, estar alli, estar ahi, presentarme',
  },
  /** The end of a day or an event. */
  closing: {
    en: 'is it over, is it all over, finish, finishes, ends, until when, till when, how late, last session',
    pl: 'konczy sie, konczymy, konczy, do kiedy, do ktorej',
    de: 'endet, aufhort, hort auf, bis wann, vorbei, feierabend',
    es: 'acaba, acabamos, acaban, termina, terminamos, hasta cuando, hasta que hora',
  },
  duration: {
    en: 'how long does it last, how long does the event last, how long is the event, how long does it go on, is it one day, only one day, just today, two days or just, tomorrow as well, tomorrow too, more than one day, one day only, how many days is it on, how many days does it last, how many days is it, what are the dates, which dates, the dates, one day or two, two days or one, one or two days, single day, one day event, two day event, one day or both',
    pl: 'jak dlugo to trwa, jak dlugo trwa, ile to trwa, ile dni to trwa, ile dni trwa, tylko dzis, jutro tez, jutro jeszcze, jeden dzien czy dwa, jeden dzien, jednodniow*, dwudniow*',
    de: 'wie lang geht das, wie lange geht das, wie lang geht des, wie lang dauert das event, wie lange dauert das event, nur heute, morgen auch noch, morgen auch, auch morgen, wie viele tage geht, wie viele tage dauert, einen oder zwei tage, ein oder zwei tage, ein tag oder zwei, eintagig*, zweitagig*',
    es: 'cuanto dura el evento, cuanto dura esto, solo hoy, manana tambien, tambien manana, cuantos dias dura, cuantos dias son, un dia o dos, uno o dos dias, un dia o mas',
  },
  pitBox: {
    en: 'our pit, my pit, box, boxes, pit box, box number, which box, garage number, pit garage, which garage, which pit',
    pl: 'boks, boksu, boksie, boksy, numer boksu',
    de: 'box, boxen, boxennummer, boxnummer, garage, boxenplatz, boxn, boxenstellplatz',
    es: 'box, boxes, que box, numero de box, garaje, pits, que pit, en que pit, numero de pit',
  },
  noise: {
    en: 'noise, noise rules, noise regulations, noise limit, noise limits, db limit, sound limit, loud, db, decibel*, db killer, noise test, noise tests, sound test, sound tests, sound check, db eater*',
    pl: 'halas*, limit halasu, glosnosc*, limit glosnosci, limit decybeli, limit db, glosno, glosny, decybel*, db',
    de: 'lautstarke*, larm*, db limit, db grenze, gerauschlimit, gerausch*, dezibel, laut, db, phonmessung, phonlimit',
    es: 'ruido, ruidos, limite de ruido, limite de db, limite de decibelios, limite sonoro, decibelio*, db, sonometria',
  },
  longTrack: {
    en: 'tracks is the longest, tracks is longest, tracks is the shortest, tracks is shortest, longest track, the longest track, longest circuit, the longest circuit, shortest track, the shortest track, shortest circuit',
    pl: 'torow jest najdluzszy, torow jest najkrotszy, torow najdluzszy, najdluzszy tor, najdluzszym torze, najkrotszy tor, najkrotszym torze, tor jest najdluzszy, tor jest najkrotszy',
    de: 'strecken ist die langste, strecken ist die kurzeste, langste strecke, langsten strecke, kurzeste strecke, kurzesten strecke, strecke ist die langste, strecke ist am langsten',
    es: 'circuitos es el mas largo, circuitos es el mas corto, circuito mas largo, pista mas larga, circuito mas corto, pista mas corta, circuito es el mas largo, circuito es mas largo',
  },
  paper: {
    en: 'document, documents, docs, paperwork, papers, insurance, logbook, v5c, my licence, my license, racing licence, race licence, racing license, race license',
    pl: 'dokument*, papiery, papierow, ubezpieczen*, polis*, dowod rejestracyjny, moja licencja, moja licencje, moja licencj*',
    de: 'dokument*, papiere, unterlagen, versicherung*, fahrzeugschein*, meine lizenz, rennlizenz, fuhrerschein, fahrzeugausweis*, typenschein*, fuhrerausweis*',
    es: 'documento, documentos, documentacion, papeles, seguro, poliza, permiso de circulacion, mi licencia, soat, tarjeta de circulacion, tarjeta de propiedad, cedula verde',
  },
  /** What the rider's team wants him to do. */
  duty: {
    en: 'task, tasks, chore, chores, errand, errands, to do for the team, to do list, todo list, todos',
    pl: 'zadanie, zadania, zadan, zadaniami',
    de: 'aufgabe, aufgaben, todo, todos, to dos',
    es: 'tarea, tareas, recado, recados, encargo, encargos',
  },
  team: {
    en: 'team, crew, squad',
    pl: 'zespol*, team*, ekip*, druzyn*',
    de: 'team, teams, mannschaft, crew, truppe, equipe, rennstall',
    es: 'equipo, cuadrilla, team, escuderia',
  },
  website: {
    en: 'website, web site, link, url, web page, webpage, homepage',
    pl: 'strona, strone, stronie, link, linka, strona internetowa',
    de: 'webseite, website, link, internetseite, homepage',
    es: 'web, pagina, pagina web, enlace, link',
  },
  /** Everything that is noted of an event. */
  particulars: {
    en: 'info, infos, information, details, detail, event details',
    pl: 'info, informacj*, szczegol*',
    de: 'info, infos, details, informationen, einzelheiten',
    es: 'info, informacion, detalles, datos del evento',
  },
  /** Of the events that a rider has entered. */
  lineup: {
    en: 'booked, have booked, signed up, calendar, on my calendar, in my calendar, in the calendar, coming up, lined up, in the diary, bookings, put my name down',
    pl: 'zarezerwowal*, zarezerwowan*, zabukowal*, zabukowan*, zapisalem sie, zapisany na, zapisana na, kalendarz*, w kalendarzu, przede mna, zaplanowan*, zaklepal*, zaklepan*',
    de: 'gebucht, gebuchte, gebuchten, buchungen, angemeldet, kalender, im kalender, terminkalender, anstehende, anstehenden, termine, agmeldet, agmaldet, ogmeldt, eingeschrieben',
    es: 'reservado, reservados, reservada, reservadas, apuntado a, calendario, en el calendario, agenda, por delante, previstas, previstos, inscrito, inscrita, inscritos, inscripto, inscripta, inscriptos',
  },
  /** What riders take to the track. */
  luggage: {
    en: 'tick off, ticked off, tick, ticked, checked off, jacket, raincoat, rain suit, rain gear, helmet, helmets, gloves, leathers, suit, back protector, tire warmers, tyre warmers, warmers, stands, paddock stand, paddock stands, generator, extension lead, transponder, fuel, fuel can, jerry can, petrol can, earplugs, ear plugs, gazebo, awning, camping chair, chairs, licence, license, cable ties, duct tape, torque wrench, gauge, tyre blanket*, tire blanket*, jerrycan*, jerry cans, a gas can, my gas can, gas cans, fuel jug*, rear stand, rear stands, front stand, front stands, race stand, race stands, headlift stand*, zip tie, zip ties, zipties, gaffer tape, gaffa tape, duck tape, torque spanner, allen key*, hex key*, socket set*, tyre lever*, tire lever*, genny, genset, ez up, camp chair*, folding chair*, ratchet strap*, tie downs, tiedowns, esky, eskies, chilly bin*, cool box*, cooler box*, coolbox, race suit, race suits, race leathers, one piece suit, skid lid, my lid, race boots, riding boots, bike boots, airbag vest*, air bag, air bag vest, knee slider*, knee puck*, waterproofs, oilskins, wet weather gear, first aid kit',
    pl: 'odhaczyl*, odhaczon*, busie, kurtka, kurtke, przeciwdeszczow*, kask, kasku, kaski, rekawic*, kombinezon*, buty, butow, ochraniacz*, zolw, koce, koce grzewcze, kocow, stojaki, stojak, podnosnik*, agregat, przedluzacz*, transponder*, paliwo, paliwa, kanister*, zatyczki, stopery, namiot*, krzeslo, krzesla, licencj*, trytytki, opaski, klucz dynamometryczny, kocykow, grzalki do opon, grzalek do opon, manometr*, kompresor*, dynamometr, imbus*, srubokret*, kombinerki, grzechotk*, trytki, trytek, powertape, srebrna tasma, srebrnej tasmy, szczewik*',
    de: 'abgehakt, jacke, regenjacke, regenkombi, regenzeug, ruckenprotektor*, helm, handschuhe, kombi, lederkombi, stiefel, protektor*, reifenwarmer, heizdecken, montagestander, generator, stromaggregat, aggregat, verlangerungskabel, kabeltrommel, transponder, sprit, benzin, kanister, ohrstopsel, pavillon, zelt, campingstuhl, stuhle, lizenz, kabelbinder, panzertape, drehmomentschlussel, luftdruckprufer, warmedecken, reifenheizer, pneuwarmer, heizdeckerl, heizdeckli, spanngurt, spanngurte, spanngurten, zurrgurt, zurrgurte, rennkombi, motorradkombi, toffkombi, moppedkombi, ledergwand, lederanzug, handsche, handschi, sturzhelm, ruckenpanzer, gehorschutz, gaffa, gaffatape, gaffertape, panzerband, gewebeband, drehmo, notstromaggregat, stromerzeuger, spritkanister, benzinkanister, reservekanister, campingsessel, klappstuhl, klappsessel, faltpavillon, regengwand, kabelrolle, hinterradstander, vorderradstander, aufbockstander, ratschenkasten, nusskasten, gabelschlussel, schraubenschlussel, inbusschlussel, imbusschlussel, schraubenzieher, schraubendreher',
    es: 'marcado, marcada, chaqueta, chubasquero, impermeable, casco, guantes, mono, botas, espaldera, calentadores, caballete, caballetes, generador, alargador, alargadera, transponder, transponedor, gasolina, bidon, garrafa, tapones, carpa, silla, sillas, licencia, bridas, cinta americana, llave dinamometrica, precintos, cinchos, cinchas, amarras plasticas, cinta aislante, cinta adhesiva, cinta gris, huincha aisladora, calientallantas, mantas, mantas termicas, calentadores de llantas, torquimetro, torquimetrica, llave de torque, llave torquimetrica, destornillador, destornilladores, desarmadores, llaves allen, llave allen, llave inglesa, llave de tuercas, traje de cuero, traje de piel, mono de cuero, mono de piel, overol, enterizo, protector de espalda, protector dorsal, rodilleras, deslizaderas, casaca, toldo, toldos, hielera, nevera, reposera, reposeras, extension electrica, grupo electrogeno, planta electrica, planta de luz, bidones, galonera, pimpina, nafta, bencina, cascos, guantes de cuero, tapa oidos, mi chamarra, chamarra de piel',
  },
  warmEnough: {
    en: 'warm enough, hot enough, ok for slicks, fine for slicks',
    pl: 'dosc cieplo, wystarczajaco cieplo, na tyle cieplo, odpowiednio cieplo',
    de: 'warm genug, heiss genug',
    es: 'suficiente calor, calor suficiente, hace calor suficiente, bastante calor',
  },
  /** What a rider rode with. */
  outfit: {
    en: 'what was i on, what am i on, what am i riding, what did i ride, what did i take',
    pl: 'na czym jade, na czym dzis jade, na czym jezdze, na czym jechalem, na czym jezdzilem, czym jechalem',
    de: 'womit, mit was',
    es: 'con que voy, con que rode, con que fui, con que monte',
  },
  tooCold: {
    en: 'that cold, so cold, this chilly, this cold, in this cold, in the cold, in this weather, too cold, too chilly, too hot, too warm, too cool',
    pl: 'tak zimno, taki mroz, w taki mroz, w takim zimnie, na takim zimnie, przy takim zimnie, przy takiej temperaturze, przy tej temperaturze, w takiej temperaturze, w taki ziab, za zimno, zbyt zimno, za chlodno, za cieplo, za goraco',
    de: 'so kalt, bei der kalte, bei dieser kalte, bei so einer kalte, bei den temperaturen, bei diesen temperaturen, bei dem wetter, zu kalt, zu kuhl, zu warm, zu heiss',
    es: 'tanto frio, tan frio, este frio, con este frio, con el frio, con el frio que hace, con este tiempo, demasiado frio, mucho frio, muy frio, hace frio para, hace frio, hace mucho frio, hace demasiado frio, hace muy frio, demasiado calor',
  },
} satisfies Record<string, Texts>

/** Words for training, beside those for exercises and food. */
export const practice = {
  /** How a rider says that he has little time to train. */
  shortOfTime: {
    en: 'minutes free, min free, mins free, min a day, mins a day, minutes a day, min per day, mins per day, minutes per day, minutes daily, min, mins, half an hour, an hour a day, hour a day, minutes, minute, no time, little time, not much time, hardly any time, short on time, busy',
    pl: 'min dziennie, minut dziennie, minut na dzien, min na dzien, min, minut, minuty, pol godziny, godzine dziennie, godzina dziennie, malo czasu, niewiele czasu, nie mam czasu, brak czasu, zajety, zajeta',
    de: 'min am tag, minuten am tag, min pro tag, minuten pro tag, minuten taglich, min taglich, min, minuten, halbe stunde, halbe stunde am tag, stunde am tag, wenig zeit, keine zeit, kaum zeit, nicht viel zeit',
    es: 'minutos libres, min libres, min al dia, minutos al dia, minutos diarios, min diarios, min, minutos, media hora, una hora al dia, hora al dia, poco tiempo, sin tiempo, no tengo tiempo, nada de tiempo',
  },
  /** Riding skills that a rider wants to practise. */
  cornering: {
    en: 'cornering, corner speed, corner entry, body position, hanging off, hang off, knee down, looking through the corner, turning in, turn in',
    pl: 'jazda w zakretach, jazde w zakretach, pokonywanie zakretow, pokonywania zakretow, zakretow, zakrety, zakretach, skladanie sie, skladania sie, pozycja na motocyklu, pozycje na motocyklu, kolano na asfalt, zejscie na kolano',
    de: 'kurvenfahr*, kurventechnik, kurvenspeed, kurvengeschwindigkeit, schraglagentraining, hanging off, knieschleifen, sitzposition, blickfuhrung',
    es: 'paso por curva, pasos por curva, curvear, tomar curvas, tomar las curvas, descolgarme, descolgarse, posicion sobre la moto, postura, rodilla al suelo, tocar rodilla',
  },
  warmUp: {
    en: 'warm up, warmup, warming up, warm myself up, loosen up, limber up',
    pl: 'rozgrz*, rozgrzew*, rozgrzewka, rozgrzewke',
    de: 'aufwarm*, warm ich mich, warme ich mich, mich warm, warm machen, warmmachen, locker machen',
    es: 'calent*, caliento, calentamiento, entrar en calor',
  },
  /** How well the training goes. */
  standing: {
    en: 'am i doing with, am i getting on with, is my training going, s my training going',
    pl: 'jak mi idzie trening, jak idzie trening, jak mi ida treningi',
    de: 'wie lauft mein training, wie laufts mit dem training, wie lauft das training',
    es: 'como voy con, como va mi entrenamiento, como va el entrenamiento, como llevo',
  },
  grid: {
    en: 'grid, starting grid, on the grid',
    pl: 'na polach startowych, pola startowe, na starcie',
    de: 'startaufstellung, startplatz, am start',
    es: 'parrilla, parrilla de salida, en la parrilla, grilla de largada, grilla de partida, en la grilla, la grilla, en grilla, grilla de',
  },
  bodyPart: {
    en: 'lower back, arms, wrists, hands, exercis* for my back, exercis* for the back, train my back, strengthen my back, back exercis*, back workout*',
    pl: 'rece, rak, dlonie, dloni, ramiona, barki, nadgarstki, ledzwie, lydki, uda',
    de: 'hande, handen, arme, armen, handgelenke, schulter, waden, oberschenkel',
    es: 'manos, espalda, hombros, hombro, brazos, lumbares, munecas, gemelos, muslos',
  },
  attention: {
    en: 'focused, concentrated, concentration, concentrate, concentrating, attention, stay focused, lose focus, losing focus, keep focus, keep my focus, lose concentration, distracted',
    pl: 'koncentracj*, skoncentrowan*, koncentrowac, skupienie, skupienia, skupiony, skupiona, rozprasz*, uwaga, uwagi na torze',
    de: 'atemubung*, konzentration*, konzentriert, konzentrieren, unkonzentriert, abgelenkt, fokussiert, fokussieren',
    es: 'concentracion, concentrado, concentrada, concentrarme, concentrarse, distraig*, atencion',
  },
} satisfies Record<string, Texts>

/** Words for a time. */
export const dates = {
  /** "The 27th", as `spellDates` writes it. */
  dayAlone: { en: 'xdayofmonth*', pl: 'xdayofmonth*', de: 'xdayofmonth*', es: 'xdayofmonth*' },
  weekend: {
    en: 'weekend, weekends, wkend, wknd',
    pl: 'weekend*, likendu, likendzie, w likend, na likend, ten likend, wikend*',
    de: 'wochenende, wochenend',
    es: 'fin de semana, finde, otro finde, otro fin de semana, finde semana, fin d semana',
  },
  /** The next event, even in a conversation about another one. */
  nextOne: {
    en: 'next, next time, upcoming, another',
    pl: 'przyszl*, nastepn*, najblizsz*, kolejn*, nadchodz*, nastepnym razem',
    de: 'nachste, nachster, nachsten, nachstes, nachstem, nachstes mal, nachste mal, nachsten mal, kommend*, als nachstes',
    es: 'proxim*, siguiente*, otra vez, proxima vez, para la proxima',
  },
} satisfies Record<string, Texts>

/**
 * Words that most questions can do without. All of them are fillers or question words too, so these
 * topics only tell the answer what is meant.
 */
export const hints = {
  altogether: {
    en: 'total, totals, in total, altogether, overall, all',
    pl: 'lacznie, w sumie, suma, razem, wszystkie',
    de: 'insgesamt, gesamt, zusammen, summe, alle',
    es: 'en total, total, totales, suma, todas, todos',
  },
  /** "How much?", but not "how many?". */
  howMuch: {
    en: 'how much',
    pl: 'ile, ile to',
    de: 'wie viel, wieviel',
    es: 'cuanto',
  },
  done: {
    en: 'done, completed, complete, finished, did',
    pl: 'zrobil*, zrobilem, zrobilam, zrobione, wykonal*, zaliczyl*, zaliczone, do zrobienia',
    de: 'gemacht, erledigt, geschafft, absolviert, abgehakt',
    es: 'hecho, hice, he hecho, completado, terminado, cumplido',
  },
} satisfies Record<string, Texts>
