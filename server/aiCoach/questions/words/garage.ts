import type { Texts } from '../../../lib/language'

/**
 * Words that say which of the rider's things are meant. Like fillers, they may stand in any question:
 * only those about several things listen to them.
 */
export const picking = {
  own: {
    en: 'do i have, do we have, i have, have i got, have we got, ive got, i ve got, got both, i got, we got, got any, i own, do i own, in my garage, in the garage, in the box, in the van, in the trailer, at home, lying around',
    pl: 'mi zostalo, mi zostaly, mi zostala, mam, mamy, posiadam, w garazu, w boksie, w przyczepie, w domu',
    de: 'hab, habe, hab ich, habe ich, haben wir, besitze, besitze ich, in der garage, in der box, im anhanger, daheim, zu hause',
    es: 'me quedan, me queda, tengo, tenemos, poseo, en el garaje, en mi garaje, en el box, en casa, en el remolque, en el taller, en el garage, en mi garage',
  },
  fresh: {
    en: 'newer, newer one, newer ones, new, brand new, unused, unridden, fresh, never used, not used yet',
    pl: 'nowe, nowy, nowa, nowych, nowej, nieuzywan*, swiez*, nieruszan*, nowki, nowka, nowek, nowke',
    de: 'neu, neue, neuer, neuen, neues, unbenutzt*, ungefahren*, frisch*, nagelneu*, niegelnagelneu, nigelnagelneu, fabrikneu, ungebraucht*',
    es: 'nuevita, nuevito, por estrenar, sin rodar, nuevo, nueva, nuevos, nuevas, sin estrenar, sin usar, a estrenar, nuevecito, nuevecita, nuevecitos, nuevecitas, nuevitos, nuevitas, cero kilometro, sin uso',
  },
  slick: {
    en: 'slick, slicks, slix',
    pl: 'slick, slicki, slickow, slicka, slickach',
    de: 'slick, slicks',
    es: 'slick, slicks, lisos, lisas',
  },
  each: {
    en: 'has more miles, has more km, has most miles, has the most miles, has the most km, which of my, which of the, which of these, each, every, all, all of them, of them all, most worn, the most laps, the fewest laps, the least laps, the most km, most laps, most km, least laps, fewest laps, least worn, freshest, most used',
    pl: 'ma wiecej km, ma wiecej kilometrow, ma najwiecej km, kazda, kazdej, kazdy, kazdym, wszystkie, wszystkich, najwiecej okrazen, najmniej okrazen, najwiecej km, najwiecej kolek, najbardziej zuzyt*, najmniej zuzyt*',
    de: 'hat mehr km, hat mehr kilometer, hat die meisten km, jeder, jede, jedem, jeden, jeweils, alle, allen, aller, am meisten runter, am meisten runden, am wenigsten runden, am meisten km, am meisten drauf, meisten runden, wenigsten runden, frischeste*',
    es: 'tiene mas km, tiene mas kilometros, lleva mas km, cada, cada uno, cada una, todos, todas, mas gastad*, menos gastad*, mas vueltas, menos vueltas',
  },
  /** Single words that name a tire together with its wheel; "rear tire" is read word by word. */
  frontTire: { en: 'fronts', pl: '', de: 'vorderreifen', es: '' },
  rearTire: { en: 'rears, back', pl: '', de: 'hinterreifen', es: '' },
  otherEnd: {
    en: 'other end, other wheel, the other one, opposite end',
    pl: 'drugie kolo, ta druga, tej drugiej, drugiej, drugim kole, drugi koniec',
    de: 'anderen ende, der andere, beim anderen, im anderen, anderes rad, anderen rad, andere rad, vorderpneu, vorderradreifen, vorderreifn, hinterpneu, hinterradreifen, hinterreifn',
    es: 'otra rueda, la otra, el otro, otro extremo, otra punta',
  },
  bothEnds: {
    en: 'the pair, both ends, both wheels, both tires, both tyres, front and back, front and rear, front n rear, each end',
    pl: 'oba kola, na oba kola, oba konce, przod i tyl, przodu i tylu, obie opony',
    de: 'beide rader, beiden radern, beide reifen, beide enden, vorne und hinten, vorn und hinten, vorne wie hinten',
    es: 'las dos ruedas, ambas ruedas, los dos neumaticos, delante y detras, delantera y trasera, alante y atras',
  },
  /** What somebody took for his work. */
  charged: {
    en: 'charge for, charge me, charged me, charged for, he charge, they charge, sting me, stung me, cough up, coughed up, fork out, forked out',
    pl: 'skasowal*, policzyl*, wzial, wzieli, wybulil*',
    de: 'verlangt, verlangte, genommen, kassiert, abgeknopft, berechnet, gelohnt, geblecht, hingelegt',
    es: 'cobro, cobraron, cobrado, clavo, clavaron, soplo, apoquine, apoquinado',
  },
  /** How words sound and are typed in a hurry. */
  spoken: {
    en: 'wats, whatz, litre, liter, how stiff, keep, kept, stash*, jus, for more grip, for grip, more grip, wanna know, kinda, sorta, needa, dunno, reckon, innit, abit, alot, wich, whats the story with',
    pl: 'obie, oba, zbliza sie, zblizaja sie, zbliza, leza, lezy, schowal*, dalbym, dalabym, wrzuce, wrzucic, narazie, wogole, wkoncu, napewno, poprostu, jakos, cos tam, no wlasnie, teraz to, tera, jesz',
    de: 'beide, beiden, stehen, worin, liter, kamen, kam, bewegt, jetz, furn, nich, dies, aufm, aufn, ausm, nochn, inner, schomma, nochmal, eigentlich noch, nomma, aufer, fuers, grade so, isn, hamma, hammer, hamm',
    es: 'las dos, los dos, se acerca, se acercan, cambiaron, se cambio, se cambiaron, guarde, guardados, guardadas, ahorita, weno, toca saber, oye pues, xfa, porfi, tio que, aki, toy, tamos, pos',
  },
} satisfies Record<string, Texts>

/** What riders own, and what is noted of it. */
export const garage = {
  /** More than one; where a language has one form for both, this too. */
  tires: {
    en: 'tires, tyres, slicks, rears, fronts, rubbers, hoops, tirs, slix, take offs, takeoffs, part worns, part worn tyres',
    pl: 'opony, opon, oponach, gumy, gum, kapcie, kapci, laczki, slicki, slickow, papcie, papci, polslick*, gumach, gumami, zdarte opony, zdarta opona, zdarte gumy, zdarta guma',
    de: 'reifen, schlappen, pellen, gummis, slicks, pneus, reifn, reifa, roafa, roafn, roifa, raifen, schluffen, finken, bereifung',
    es: 'neumaticos, gomas, ruedas, cubiertas, slicks, llantas, yantas',
  },
  bikes: {
    en: 'bikes, motorcycles, motorbikes, machines',
    pl: 'motocykle, motocykli, motocyklow, motory, motorow, maszyny, sprzety, sprzetow',
    de: 'motorrader, motorradern, maschinen, moppeds, mopeds, bikes, karren, kisten, toffs',
    es: 'motos, motocicletas, maquinas, burras',
  },
  setups: {
    en: 'setups, set ups, sheets, configurations, configs',
    pl: 'setupy, setupow, konfiguracje, konfiguracji, ustawien',
    de: 'setups, abstimmungen, konfigurationen',
    es: 'setups, reglajes, configuraciones, set ups, seteos, regulajes',
  },
  /** Two tires that belong together. */
  sets: {
    en: 'sets, sets of, set of, full sets, complete sets, pairs, pairs of',
    pl: 'komplety, kompletow, zestawy, zestawow, pary opon, par opon',
    de: 'satze, reifensatz, reifensatze, satz reifen, satze reifen, garnitur*, paar reifen, pneusatz, satz pneu, satz pneus',
    es: 'juegos, juego de, juegos completos, pares de',
  },
  /** Another one of the same make and kind. */
  sameKind: {
    en: 'another one like it, another like it, one more like it, another one like this, another like this, another of these, another one of these, one more of these, another of them, another one of them, a second one, same one for, the same one for, same again, matching one, matching front, matching rear, matching fronts, matching rears, more of these, more of them',
    pl: 'druga taka sama, druga taka, taka sama, taka sama na, jeszcze jedna taka, jeszcze taka, jeszcze jedna, wiecej takich, druga do pary, do pary',
    de: 'noch einen davon, noch ein davon, noch einer davon, noch eine davon, noch so einen, noch so ein, noch so einer, noch mehr davon, noch welche davon, den gleichen noch, gleichen nochmal, selben nochmal, zweiten davon, passenden vorderreifen, passenden hinterreifen',
    es: 'otra igual, otro igual, otra como esta, otro como este, otra de estas, otro de estos, alguno mas igual, alguna mas igual, mas como esta, mas como este, la misma delante, la misma detras, el mismo delante, el mismo detras, otra asi, otro asi',
  },
  retired: {
    en: 'retire, retired her, retired it, retired, binned, scrapped, thrown away',
    pl: 'emerytur*, odstawion*, wycofan*, wyrzucon*, zezlomowan*',
    de: 'in rente, in pension, ausgemustert*, ausrangiert*, aussortiert*, entsorgt*',
    es: 'jubil*, retirad*, desechad*, descartad*',
  },
  bought: {
    en: 'buy, bought, purchase*, did i buy, did i get it, date of purchase, how old, age',
    pl: 'kupil*, kupion*, zakup*, nabyl*, kupowal*, jak star*, ile lat, ile ma lat, wiek',
    de: 'gekauft, kauft, kaufte, kaufdatum, gekauft hab, angeschafft, besorgt, wie alt, alter',
    es: 'compre, comprado, comprada, comprados, compradas, fecha de compra, compra, cuantos anos tiene, edad, antiguedad',
  },
  tireSheet: {
    en: 'dot, dot code, tire size, tyre size, what size, which size, dimensions, manufactured, which brand, what brand, what make, which make, brand',
    pl: 'dot, rozmiar*, data produkcji, wyprodukowan*, jakiej marki, jaka marka, jakiej firmy, marka',
    de: 'grosse, dot, dot nummer, reifengrosse, welche grosse, dimension*, hergestellt, produziert, herstellungsdatum, welche marke, marke, hersteller',
    es: 'dot, medida, medidas, que tamano, fabricad*, fecha de fabricacion, que marca, de que marca, marca es',
  },
  spent: {
    en: 'spend, spent, did i spend, have i spent, spending, splashed, blew, blown, money, bill, bills, expenses, cost me in total, set me back, dosh, wonga, dough, moolah, spondulicks',
    pl: 'wlozylem, wlozyl*, wpakowal*, wydalem, wydalam, wydal*, wydat*, wydaje, poszlo kasy, kasa, kasy, kase, pieniedzy, pieniadze, hajsu, hajs, siana, rachunk*, szmal*, siano, floty, bejmy, bejmow, piniondz*, pieniazk*, piniadz*',
    de: 'gesteckt, rausgehau*, abgedruckt, draufgegangen, ausgegeben, ausgabe, ausgaben, ausgeb*, geld, kohle, verballert, verbraten, reingesteckt, geflossen, reingeflossen, rechnung*, geld steckt, steckt in, hab ich reingesteckt, zaster, schotter, knete, moneten, asche, diridari, gerschtl, penunzen, penunze',
    es: 'se me ha ido en, he soltado, llevo gastado, gastado en, cuanto gaste, gaste en, me gaste, he gastado, gasto, gastos, gastando, dinero, pasta, llevo metido, llevo metida, dejado en, factura*, perras, guita, parne, pelas, lana, plata, varos, cuantas lucas',
  },
  brakes: {
    en: 'brakes, brake job, brake work, brake service, brakes serviced, front brakes, rear brakes',
    pl: 'heble, hebli, heblach, hamulcami, hamulcach, hamulce, hamulcow, serwis hamulcow, serwis hamulca, bremz*, brymz*, hebla, heblem',
    de: 'die bremse, der bremse, bremsen, bremsenservice, bremsenwartung, bremsservice',
    es: 'frenos, servicio de frenos, revision de frenos',
  },
  rainKind: {
    en: 'rain ones, wet ones, rain set, rains',
    pl: 'deszczowe, deszczowych, deszczowa',
    de: 'nasse, nasses, regensetup*, regenabstimmung*, regendinger, regensatz, regenpellen',
    es: 'de lluvia, de agua',
  },
  compounds: {
    en: 'soft, softs, the soft, medium, mediums, hard compound, softer compound, harder compound',
    pl: 'soft, softy, sofcie, medium, mediumie, miekk*, tward*',
    de: 'soft, softs, medium, mediums, weiche mischung, harte mischung, weicheren, harteren',
    es: 'blando, blanda, blandos, blandas, medio blando, soft, medium, duro, dura',
  },
  lastDone: {
    en: 'it last serviced, it last maintained, serviced it last, worked on it last, serviced last, it last in the shop, it last looked at',
    pl: 'ostatni serwis, ostatniego serwisu, ostatnio serwisowan*, ostatni przeglad',
    de: 'gewartet, gewartet worden, letzte wartung, letzten wartung, letzter service, letzten service, letzte inspektion',
    es: 'ultima revision, ultimo mantenimiento, ultimo servicio, ultima mantencion, ultimo service, ultima afinacion',
  },
  /** Work on the motorcycle, as riders ask for all of it. */
  workDone: {
    en: 'was done, been done, work done, jobs done, service history, maintenance history, what broke, jobs on',
    pl: 'bylo robione, robione, bylo zrobione, historia serwisowa, historia serwisu, bylo naprawiane',
    de: 'alles gemacht, wurde gemacht, gemacht worden, servicehistorie, wartungshistorie, serviceheft, dran gemacht',
    es: 'se le ha hecho, se le hizo, se ha hecho, historial de mantenimiento, historial de taller, historial de mantencion',
  },
  /** Changed by hand. */
  touched: {
    en: 'touched, messed with, fiddled with, played with',
    pl: 'rusza*, grzeba*, przestawi*, dotyka*, dluba*',
    de: 'rumgeschraubt, dran geschraubt, angefasst, dran gedreht',
    es: 'toco, tocado, toqueteado, ha tocado, ha movido',
  },
  unlike: {
    en: 'unlike, not the same, same as',
    pl: 'inaczej, tak samo, to samo',
    de: 'anders als, gleich wie, dasselbe wie, genauso',
    es: 'igual que, lo mismo que, diferente a',
  },
  /** The first ride with something. */
  mounted: {
    en: 'been on the bike, ever been on, scrubbed, scrubbed in, scrub in, go on, went on, going on, put on, put it on, put them on, first ride, first used, in use since, on the bike since, since when',
    pl: 'jezdzon*, dotart*, rozjezdzon*, zaklada*, zalozyl*, zalozon*, zalozen*, od kiedy, pierwszy raz uzyt*',
    de: 'eingefahren, angefahren, aufgezogen, draufgekommen, draufgemacht, montiert worden, seit wann, zum ersten mal drauf',
    es: 'puesta, puesto, monte, la monte, lo monte, montado desde, desde cuando, estrene, estrenado, estrenada',
  },
  allValues: {
    en: 'all values, all settings, all the settings, every setting, full sheet, whole sheet',
    pl: 'wszystkie wartosci, wszystkie ustawienia, cala karta, komplet ustawien',
    de: 'alle werte, alle einstellungen, samtliche werte, ganze setup',
    es: 'todos los valores, todos los ajustes, todos los reglajes, ficha completa',
  },
  urgent: {
    en: 'urgent, most urgent, first thing, worst thing',
    pl: 'do mechanika, do warsztatu, do roboty, do ogarniecia, pilne, pilny, pilna, najpilniejsz*, najpilniej',
    de: 'dringend*, am dringendsten, eilig*',
    es: 'vuelve al taller, al taller, urgente, urgentes, mas urgente, lo mas urgente, corre prisa',
  },
  priced: {
    en: 'how much was, how much were, how much is a, how much is oil, how much are, how much did i pay, what did i pay, worth',
    pl: 'po ile, ile wart, za ile, ile dalem, ile dalam, ile placilem, ile placilam, ile warte, ile warta, za ile kupil*',
    de: 'wie teuer, was war der preis, was zahle ich, was wert, wieviel wert, wie viel wert',
    es: 'a cuanto me salio, a cuanto salio, a cuanto me salieron, a cuanto salieron, a como me salio, ha costado, han costado, costado, a cuanto, cuanto vale, cuanto valen, cuanto valio, cuanto pague, cuanto me costo, cuanto costaron',
  },
  preload: {
    en: 'preload, pre load, preloaded, spring preload',
    pl: 'napiecie wstepne, napiecia wstepnego, napiecie sprezyny, napiecie, naprezenie, preload*, ugiecie wstepne',
    de: 'vorspannung, federvorspannung, preload',
    es: 'precarga, precargas, preload, pre carga',
  },
  rideHeight: {
    en: 'ride height, rear height, rear ride height, shock length, how high',
    pl: 'wysokosc tylu, wysokosc zawieszenia, wysokosc, jak wysoko',
    de: 'fahrzeughohe, heckhohe, fahrhohe, hohe hinten, wie hoch, hoch',
    es: 'altura, altura trasera, altura de la moto, altura de conduccion, altura detras',
  },
  oilHeight: {
    en: 'fork oil, fork oil level, oil height, oil level in the fork, fork oil height',
    pl: 'olej w lagach, oleju w lagach, olej w widelcu, oleju w widelcu, poziom oleju w widelcu, olej w zawieszeniu',
    de: 'gabelol, olstand gabel, gabelolstand, luftpolster',
    es: 'aceite de horquilla, aceite de la horquilla, nivel de horquilla, altura de aceite, aceite de barras, aceite de las barras, aceite de suspension',
  },
  geometry: {
    en: 'geometry, wheelbase, wheel base, rake, trail, triple clamp offset, offset, swingarm pivot, swingarm, fork position, fork height, forks through, swing arm, swinging arm',
    pl: 'geometri*, rozstaw osi, kat glowki, wyprzedzenie, offset polek, wahacz*, wysuniecie lag, polozenie widelca',
    de: 'geometrie, radstand, lenkkopfwinkel, nachlauf, gabelbrucke, schwinge, schwingendrehpunkt, gabeluberstand, gabelposition, durchgesteckt, gabel durch, gabel raus, steht die gabel',
    es: 'geometria, distancia entre ejes, lanzamiento, avance, offset, basculante, posicion de la horquilla, tijas, horquillon',
  },
  chainSlack: {
    en: 'chain slack, chain tension, slack in the chain, slack, tensioned, tighten, tightened, adjusted the chain, chain sag, chain free play, chain play',
    pl: 'luz lancucha, naciag lancucha, napiecie lancucha, zwis lancucha, luz na lancuchu, naciagal*, naciagniet*, naciagac',
    de: 'kettenspiel, kettendurchhang, kettenspannung, durchhang, kettenspannen, gespannt, nachgespannt, spannen, nachspannen',
    es: 'holgura de cadena, holgura de la cadena, tension de cadena, tension de la cadena, tensado de cadena, tense, tensada, tensado, tensar',
  },
  fuel: {
    en: 'fuel, petrol, gas in the tank, fuel amount, fuel map, engine map, mapping, map, gasoline',
    pl: 'paliwo, paliwa, paliwem, benzyny, benzyne, benzyna, mapa paliwa, mapa zaplonu, mapa silnika, mapa, paliwie, tankowani*, wacha, wache, wachy, bynzin*, wahy, wahe, tankowac, zatankowac',
    de: 'sprit, benzin, kraftstoff*, spritmenge, mapping, motormapping, kennfeld*, spritkosten, tanken, spritt',
    es: 'gasolina, combustible, mapa motor, mapa de motor, mapa, mapa de combustible, gasofa, gasoil, nafta, bencina',
  },
  /** No answer of its own: no record holds it. */
  sag: {
    en: 'sag, static sag, rider sag',
    pl: 'sag, sagu, ugiecie statyczne, ugiecie',
    de: 'negativfederweg, sag, durchhang der federung',
    es: 'sag, hundimiento estatico, precarga estatica',
  },
  /** What is built into a motorcycle. */
  fitted: {
    en: 'exhaust, exhausts, ecu, throttle, quick throttle, calipers, caliper, brake calipers, model year, year is my bike, year is the bike, what year was it built, what year is my bike, what year is the bike, built, mods, the muffler, new muffler, my muffler, what muffler, zorst, endcan, the silencer, new silencer, my silencer, what silencer',
    pl: 'wydech*, ecu, sterownik, manetka gazu, gaz szybki, zacisk*, rocznik*, ktory rok, z ktorego roku, auspuf*, auspuch, auspuchu',
    de: 'auspuff*, steuergerat, ecu, gasgriff, bremssattel, bremszange*, baujahr, welches baujahr, endtopf, schalldampfer, endschalldampfer, brulltute',
    es: 'escape, escapes, centralita, ecu, acelerador, pinza, pinzas, pinzas de freno, de que ano, ano de la moto, ano es, mofle, mofles, exosto, exostos, silenciador, silenciadores, mordaza, mordazas',
  },
} satisfies Record<string, Texts>
