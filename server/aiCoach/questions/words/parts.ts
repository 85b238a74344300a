import type { Texts } from '../../../lib/language'

/** Kinds of spare parts. The same words are looked for in the names of the rider's own parts. */
export const partKinds = {
  brakePads: {
    en: 'pad, pads, brake pad, brake pads',
    pl: 'klockach, klockom, klocki, klockow, klocka, klocek, klockami, klocki hamulcow*, klockow hamulcow*, klocuch*, okladziny hamulc*, okladzin hamulc*',
    de: 'ersatzbelag*, ersatzklotze, klotze, klotzen, bremsklotz*, belag, belage, belagen, bremsbelag*, bremsbacken, belagli, klotzli',
    es: 'pastilla, pastillas, pastillas de freno, balata, balatas, balatas de freno, zapatas de freno, pastas de freno, pastas de frenos, bandas de freno, bandas de frenos, pastillas de frenos',
  },
  brakeDisc: {
    en: 'brake disc, brake discs, brake rotor*, discs, rotors, disks, brake disk, brake disks',
    pl: 'tarcza hamulc*, tarcze hamulc*, tarcz hamulc*',
    de: 'bremsscheibe*, bremsscheim',
    es: 'disco de freno, discos de freno, disco de frenos, discos de frenos, rotores de freno, rotor de freno',
  },
  brakeLiquid: {
    en: 'brake fluid, dot 4, dot 5, fluid',
    pl: 'plyn hamulcowy, plynu hamulcowego, plyn, plynu',
    de: 'bremsflussigkeit, flussigkeit, bremsflussi, bremssaft, bremsol',
    es: 'liquido de frenos, liquido de freno, liquido, liga de frenos, liga de freno, liquido para frenos',
  },
  lever: {
    en: 'lever, levers, brake lever*, clutch lever*',
    pl: 'klamka, klamki, klamke, klamek, klameczk*',
    de: 'ersatzhebel, hebel, *bremshebel, *kupplungshebel',
    es: 'maneta, manetas, palanca, palancas, manigueta, maniguetas, manija de freno, manija del freno, manija de embrague, manija del embrague, manilla de freno, manilla de embrague, leva de freno, leva de clutch',
  },
  chain: {
    en: 'chain, chains, chain kit',
    pl: 'lancuch, lancucha, lancuchy, lancuchow',
    de: 'kettensatz, kettenkit, kettenwechsel, ersatzkette, ersatzketten, kette, ketten, antriebskette, antriebsketten, chetti',
    es: 'cadena, cadenas, kit de arrastre, kit de transmision, eslabon, eslabones, kit arrastre',
  },
  sprocket: {
    en: 'sprocket, sprockets, front sprocket, rear sprocket, rear cog, front cog, back cog',
    pl: 'zebatka, zebatki, zebatke, zebatek, zdawcza, zdawczej, zdawcze',
    de: 'ritzel, ersatzritzel, kettenrad, kettenrader, kettenblatt, kettenblatter, zahnkranz',
    es: 'pinon, pinones, corona, coronas, sprocket, sprockets, esproket, pinion, pinon de salida, pinon de ataque, catalina trasera, pinon y catalina',
  },
  /** Of any kind. */
  filter: {
    en: 'filter, filters, oil filter*, air filter*',
    pl: 'filtr, filtry, filtra, filtru, filtrow, filtr oleju, filtry oleju, filtrow oleju, filtr powietrza',
    de: 'filterwechsel, ersatzfilter, olfilterwechsel, filter, olfilter, luftfilter, lufi',
    es: 'filtro, filtros, filtro de aceite, filtros de aceite, filtro de aire',
  },
  oilFilter: {
    en: 'oil filter*',
    pl: 'filtr oleju, filtra oleju, filtru oleju, filtry oleju, filtrow oleju',
    de: 'olfilter, olfilterwechsel',
    es: 'filtro de aceite, filtros de aceite, filtro d aceite, filtro del aceite, filtro aceite',
  },
  airFilter: {
    en: 'air filter*',
    pl: 'filtr powietrza, filtra powietrza, filtru powietrza, filtry powietrza, filtrow powietrza',
    de: 'luftfilter, luftfilterwechsel, lufi',
    es: 'filtro de aire, filtros de aire, filtro d aire, filtro del aire, filtro aire',
  },
  plug: {
    en: 'spark plug, spark plugs, plugs',
    pl: 'swieca, swiece, swiec, swiece zaplonowe, cyndkerc*',
    de: 'ersatzkerze, ersatzkerzen, zundkerze, zundkerzen, kerzen',
    es: 'bujia, bujias, bugia, bugias',
  },
  battery: {
    en: 'battery, batt',
    pl: 'akumulator*',
    de: 'ersatzbatterie, batterie, batterien, batrie, starterbatterie',
    es: 'bateria, baterias, acumuladores',
  },
  coolant: { en: 'coolant', pl: 'plyn chlodniczy', de: 'kuhlmittel', es: 'refrigerante' },
  crashProtector: {
    en: 'crash protector*, crash protectors, crash bung*, crash bungs, frame slider*, sliders, crash pads, crash mushroom*, crash bobbins, antifreeze, crash knob*',
    pl: 'crashpad*, crash pad*, slider*, grzybki, ochraniacze silnika, chlodziwo, chlodziwa',
    de: 'sturzpad*, crashpad*, kuhlwasser, kuhlerwasser, kuhlflussigkeit, kuhlerflussigkeit, frostschutz, sturzpilz*',
    es: 'protector anticaida, protectores anticaida, protectores de caida, protector de caida, protes de caida, protes, topes anticaida, topes de caida, anticongelante, liquido refrigerante, liquido anticongelante, liquido de radiador, liquido del radiador, sliders de motor, tacos anticaida, anticaidas',
  },
  fairing: {
    en: 'fairing, fairings, bodywork, my plastics, race plastics, spare plastics, new plastics, track plastics, belly pan, belly pans, bellypan',
    pl: 'owiewka, owiewki, owiewek, laminatow',
    de: 'verkleidung, verkleidungen, verkleidungsteil*, rennverkleidung*',
    es: 'carenado, carenados, carenaje, carenajes, quilla',
  },
} satisfies Record<string, Texts>

/** What is asked of the spare parts list. */
export const stock = {
  stock: {
    en: 'as backup, in reserve, another set, spare set, spare, spares, spare part, spare parts, in stock, stock, on the shelf, on my shelf, shelf, inventory, parts list',
    pl: 'na zapas, w rezerwie, jeszcze jeden komplet, drugi komplet, zapas, zapasie, zapasowe, zapasowy, zapasowa, zapasowych, czesci zamienne, czesci zamiennych, na stanie, na polce, magazyn, magazynie',
    de: 'als reserve, auf reserve, in reserve, noch einen satz, noch ein satz, zweiten satz, ersatz, ersatzteil, ersatzteile, ersatzteilen, auf lager, lager, vorrat, vorratig, im regal, bestand',
    es: 'de reserva, otro juego, segundo juego, repuesto, repuestos, de repuesto, recambio, recambios, de recambio, en stock, stock, almacen, existencias, inventario, refacciones, en bodega',
  },
  shortage: {
    en: 'buy them all, buying them, to buy them, low on, running low, running out, run out of, ran out of, out of stock, shopping list, to buy, to order, restock, order anything, buy anything, need to order, need to buy, stock up, short of',
    pl: 'kupienie ich, zeby je kupic, konczy sie, koncza sie, dokupic, domowic, do kupienia, lista zakupow, do zamowienia, cos zamowic, zamowic cos, cos kupic, musze kupic, musze zamowic',
    de: 'sie zu kaufen, die zu kaufen, alles zu kaufen, nachbestellen, nachkaufen, geht aus, gehen aus, zu bestellen, einkaufsliste, besorgen, was bestellen, was kaufen, was nachkaufen, noch kaufen, besorgen, knapp bei',
    es: 'comprarlos, comprarlas, comprarlo todo, se acaban, se acaba, reponer, lista de la compra, que comprar, comprar algo, pedir algo, tengo que pedir, tengo que comprar, me falta comprar, resurtir',
  },
} satisfies Record<string, Texts>

/** Parts that riders rarely ask about. They tell only which part an answer is about. */
export const rareParts = {
  brakeLever: {
    en: 'brake lever*',
    pl: 'klamka hamulca, klamke hamulca, klamki hamulca',
    de: '*bremshebel',
    es: 'maneta de freno, manetas de freno, maneta del freno, palanca de freno, palanca del freno, manigueta de freno, manija de freno, manija del freno, manilla de freno, leva de freno',
  },
  clutchLever: {
    en: 'clutch lever*',
    pl: 'klamka sprzegla, klamke sprzegla, klamki sprzegla',
    de: '*kupplungshebel',
    es: 'maneta de embrague, manetas de embrague, maneta del embrague, palanca de embrague, palanca de clutch, palanca del clutch, manigueta de clutch, manigueta del clutch, manija de embrague, manija del embrague, manilla de embrague, leva de clutch, maneta de clutch',
  },
  clutch: {
    en: 'clutch',
    pl: 'sprzeglo, sprzegla, sprzeglem, sprzegle, kuplung*',
    de: 'kupplung, kupplungsbelag*, kupplungslamelle*, kupplungsscheibe*, kupplungszug, kupplig',
    es: 'embrague, embragues, discos de clutch, pastas de clutch',
  },
  forkSeals: {
    en: 'fork seal*, fork oil',
    pl: 'uszczelniacz*, simering*, simmering*, olej w lagach, olej w widelcu, oleju w lagach, zimering*, zimmering*',
    de: 'simmerring*, gabelsimmerring*, gabelol, gabeldichtring*, gabeldichtung*',
    es: 'retenes, reten, aceite de horquilla, aceite de la horquilla, aceite de barras, aceite de las barras, aceite de suspension, sellos de horquilla, sellos de la horquilla, sellos de suspension',
  },
  bearing: {
    en: 'bearing, bearings',
    pl: 'lozysk*',
    de: 'radlager, lenkkopflager, schwingenlager, steuerkopflager, steuerlager',
    es: 'rodamiento*, balero*, ruleman*, ruliman*, balinera*, rolinera*, cojinete*',
  },
  exhaust: {
    en: 'exhaust, silencer, muffler*, zorst, endcan',
    pl: 'wydech, wydechu, tlumik, tlumika, auspuf*, auspuch, auspuchu',
    de: 'auspuff, serienauspuff, originalauspuff, auspuffanlage, endtopf, endschalldampfer, auspufftopf, schalldampfer, brulltute',
    es: 'escape, silencioso, mofle, mofles, exosto, exostos, silenciador, silenciadores',
  },
  brakeLine: {
    en: 'brake line*, brake hose*, braided line*, braided hose*',
    pl: 'przewody hamulc*, przewod hamulc*, przewodow hamulc*, przewody w oplocie, przewodow w oplocie, stalowy oplot, stalowym oplocie',
    de: 'bremsleitung*, bremsschlauch*, stahlflex*',
    es: 'latiguillo*, manguera de freno*, mangueras de freno*, flexible de freno*, flexibles de freno*, lineas de freno*, linea de freno*',
  },
  caliper: {
    en: 'caliper*, master cylinder*',
    pl: 'zacisk, zaciski, zaciskow, pompa hamulc*, pompe hamulc*, pompka hamulc*, pompke hamulc*, pompki hamulc*',
    de: 'bremssattel*, bremszange*, bremspumpe*, radialpumpe*, hauptbremszylinder*, bremszylinder*',
    es: 'pinza, pinzas, bomba de freno*, mordaza, mordazas',
  },
  cableTie: {
    en: 'cable tie*, zip tie*, zipties, tie wraps',
    pl: 'trytyt*, opaski zaciskowe, opasek zaciskowych, zipy, trytki, trytek',
    de: 'kabelbinder*, kabelstraps*',
    es: 'bridas, brida, precintos, precinto, cinchos, cincho, amarras plasticas',
  },
  lockWire: {
    en: 'lock wire, lockwire, safety wire, locking wire',
    pl: 'drut*, drucik*',
    de: 'sicherungsdraht*, draht*, bindedraht*, rodeldraht*',
    es: 'alambre*, hilo de frenar',
  },
  standBobbin: {
    en: 'bobbins, stand bobbins, paddock stand*, spools',
    pl: 'rolki, rolek, stojak*',
    de: 'standeraufnahme*, standerrolle*, standeradapter*, montagestander*, bobbin*, aufbockstander*',
    es: 'diabolos, diabolo, caballete*',
  },
  valves: {
    en: 'valve clearance*, valves, shims',
    pl: 'zawory, zaworow, luz zaworow*, luzy zaworow*',
    de: 'ventile, ventilspiel, ventilen',
    es: 'valvulas, reglaje de valvulas, juego de valvulas, punterias, ajuste de valvulas, calibracion de valvulas, regulacion de valvulas',
  },
  radiator: {
    en: 'radiator, radiators',
    pl: 'chlodnic*',
    de: 'kuhler, wasserkuhler',
    es: 'radiador*',
  },
  windscreen: {
    en: 'windscreen, windshield, wind screen, wind shield, double bubble',
    pl: 'szyba, szybe, szyby',
    de: 'windschild, verkleidungsscheibe, racingscheibe',
    es: 'cupula, cupulas, parabrisas, doble burbuja',
  },
  footrest: {
    en: 'footpeg*, foot peg*, footrest*, rearset*, foot rests',
    pl: 'podnozk*, sety, setow',
    de: 'fussraste*, rastenanlage*',
    es: 'estribera*, posapie*, reposapie*, pedalin*, pisadera*, estribo, estribos',
  },
} satisfies Record<string, Texts>
