import type { Texts } from '../../../lib/language'

/** Kinds of spare parts. The same words are looked for in the names of the rider's own parts. */
export const partKinds = {
  brakePads: {
    en: 'pad, pads, brake pad, brake pads',
    pl: 'klockach, klockom, klocki, klockow, klocka, klocek, klockami, klocki hamulcow*, klockow hamulcow*',
    de: 'ersatzbelag*, ersatzklotze, klotze, klotzen, bremsklotz*, belag, belage, belagen, bremsbelag*',
    es: 'pastilla, pastillas, pastillas de freno',
  },
  brakeDisc: {
    en: 'brake disc, brake discs, brake rotor*, discs, rotors',
    pl: 'tarcza hamulc*, tarcze hamulc*, tarcz hamulc*',
    de: 'bremsscheibe*',
    es: 'disco de freno, discos de freno',
  },
  brakeLiquid: {
    en: 'brake fluid, dot 4, dot 5, fluid',
    pl: 'plyn hamulcowy, plynu hamulcowego, plyn, plynu',
    de: 'bremsflussigkeit, flussigkeit',
    es: 'liquido de frenos, liquido de freno, liquido',
  },
  lever: {
    en: 'lever, levers, brake lever*, clutch lever*',
    pl: 'klamka, klamki, klamke, klamek, klameczk*',
    de: 'ersatzhebel, hebel, *bremshebel, *kupplungshebel',
    es: 'maneta, manetas, palanca, palancas',
  },
  chain: {
    en: 'chain, chains, chain kit',
    pl: 'lancuch, lancucha, lancuchy, lancuchow',
    de: 'kettensatz, kettenkit, kettenwechsel, ersatzkette, ersatzketten, kette, ketten',
    es: 'cadena, cadenas, kit de arrastre, kit de transmision',
  },
  sprocket: {
    en: 'sprocket, sprockets, front sprocket, rear sprocket',
    pl: 'zebatka, zebatki, zebatke, zebatek',
    de: 'ritzel, ersatzritzel, kettenrad, kettenrader',
    es: 'pinon, pinones, corona, coronas',
  },
  /** Of any kind. */
  filter: {
    en: 'filter, filters, oil filter*, air filter*',
    pl: 'filtr, filtry, filtra, filtru, filtrow, filtr oleju, filtry oleju, filtrow oleju, filtr powietrza',
    de: 'filterwechsel, ersatzfilter, olfilterwechsel, filter, olfilter, luftfilter',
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
    de: 'luftfilter, luftfilterwechsel',
    es: 'filtro de aire, filtros de aire, filtro d aire, filtro del aire, filtro aire',
  },
  plug: {
    en: 'spark plug, spark plugs, plugs',
    pl: 'swieca, swiece, swiec, swiece zaplonowe',
    de: 'ersatzkerze, ersatzkerzen, zundkerze, zundkerzen, kerzen',
    es: 'bujia, bujias',
  },
  battery: {
    en: 'battery',
    pl: 'akumulator*',
    de: 'ersatzbatterie, batterie, batterien',
    es: 'bateria, baterias',
  },
  coolant: { en: 'coolant', pl: 'plyn chlodniczy', de: 'kuhlmittel', es: 'refrigerante' },
  crashProtector: {
    en: 'crash protector*, crash protectors, crash bung*, crash bungs, frame slider*, sliders, crash pads, crash mushroom*, crash bobbins',
    pl: 'crashpad*, crash pad*, slider*, grzybki, ochraniacze silnika',
    de: 'sturzpad*, crashpad*',
    es: 'protector anticaida, protectores anticaida, protectores de caida, protector de caida, protes de caida, protes, topes anticaida, topes de caida',
  },
  fairing: {
    en: 'fairing, fairings, bodywork',
    pl: 'owiewka, owiewki, owiewek',
    de: 'verkleidung, verkleidungen, verkleidungsteil*',
    es: 'carenado, carenados',
  },
} satisfies Record<string, Texts>

/** What is asked of the spare parts list. */
export const stock = {
  stock: {
    en: 'as backup, in reserve, another set, spare set, spare, spares, spare part, spare parts, in stock, stock, on the shelf, on my shelf, shelf, inventory, parts list',
    pl: 'na zapas, w rezerwie, jeszcze jeden komplet, drugi komplet, zapas, zapasie, zapasowe, zapasowy, zapasowa, zapasowych, czesci zamienne, czesci zamiennych, na stanie, na polce, magazyn, magazynie',
    de: 'als reserve, auf reserve, in reserve, noch einen satz, noch ein satz, zweiten satz, ersatz, ersatzteil, ersatzteile, ersatzteilen, auf lager, lager, vorrat, vorratig, im regal, bestand',
    es: 'de reserva, otro juego, segundo juego, repuesto, repuestos, de repuesto, recambio, recambios, de recambio, en stock, stock, almacen, existencias, inventario',
  },
  shortage: {
    en: 'buy them all, buying them, to buy them, low on, running low, running out, run out of, ran out of, out of stock, shopping list, to buy, to order, restock, order anything, buy anything, need to order, need to buy, stock up, short of',
    pl: 'kupienie ich, zeby je kupic, konczy sie, koncza sie, dokupic, domowic, do kupienia, lista zakupow, do zamowienia, cos zamowic, zamowic cos, cos kupic, musze kupic, musze zamowic',
    de: 'sie zu kaufen, die zu kaufen, alles zu kaufen, nachbestellen, nachkaufen, geht aus, gehen aus, zu bestellen, einkaufsliste, besorgen, was bestellen, was kaufen, was nachkaufen, noch kaufen, besorgen, knapp bei',
    es: 'comprarlos, comprarlas, comprarlo todo, se acaban, se acaba, reponer, lista de la compra, que comprar, comprar algo, pedir algo, tengo que pedir, tengo que comprar, me falta comprar',
  },
} satisfies Record<string, Texts>

/** Parts that riders rarely ask about. They tell only which part an answer is about. */
export const rareParts = {
  brakeLever: {
    en: 'brake lever*',
    pl: 'klamka hamulca, klamke hamulca, klamki hamulca',
    de: '*bremshebel',
    es: 'maneta de freno, manetas de freno, maneta del freno',
  },
  clutchLever: {
    en: 'clutch lever*',
    pl: 'klamka sprzegla, klamke sprzegla, klamki sprzegla',
    de: '*kupplungshebel',
    es: 'maneta de embrague, manetas de embrague, maneta del embrague',
  },
  clutch: {
    en: 'clutch',
    pl: 'sprzeglo, sprzegla, sprzeglem, sprzegle',
    de: 'kupplung, kupplungsbelag*, kupplungslamelle*, kupplungsscheibe*, kupplungszug',
    es: 'embrague, embragues',
  },
  forkSeals: {
    en: 'fork seal*, fork oil',
    pl: 'uszczelniacz*, simering*, simmering*, olej w lagach, olej w widelcu, oleju w lagach',
    de: 'simmerring*, gabelsimmerring*, gabelol, gabeldichtring*',
    es: 'retenes, reten, aceite de horquilla, aceite de la horquilla',
  },
  bearing: {
    en: 'bearing, bearings',
    pl: 'lozysk*',
    de: 'radlager, lenkkopflager, schwingenlager',
    es: 'rodamiento*',
  },
  exhaust: {
    en: 'exhaust, silencer',
    pl: 'wydech, wydechu, tlumik, tlumika',
    de: 'auspuff, serienauspuff, originalauspuff, auspuffanlage, endtopf, endschalldampfer',
    es: 'escape, silencioso',
  },
  brakeLine: {
    en: 'brake line*, brake hose*',
    pl: 'przewody hamulc*, przewod hamulc*, przewodow hamulc*',
    de: 'bremsleitung*, bremsschlauch*, stahlflex*',
    es: 'latiguillo*',
  },
  caliper: {
    en: 'caliper*, master cylinder*',
    pl: 'zacisk, zaciski, zaciskow, pompa hamulc*, pompe hamulc*',
    de: 'bremssattel*, bremszange*, bremspumpe*',
    es: 'pinza, pinzas, bomba de freno*',
  },
  cableTie: {
    en: 'cable tie*, zip tie*, zipties, tie wraps',
    pl: 'trytyt*, opaski zaciskowe, opasek zaciskowych, zipy',
    de: 'kabelbinder*',
    es: 'bridas, brida',
  },
  lockWire: {
    en: 'lock wire, lockwire, safety wire',
    pl: 'drut*, drucik*',
    de: 'sicherungsdraht*, draht*',
    es: 'alambre*, hilo de frenar',
  },
  standBobbin: {
    en: 'bobbins, stand bobbins, paddock stand*',
    pl: 'rolki, rolek, stojak*',
    de: 'standeraufnahme*, standerrolle*, standeradapter*, montagestander*',
    es: 'diabolos, diabolo, caballete*',
  },
  valves: {
    en: 'valve clearance*, valves, shims',
    pl: 'zawory, zaworow, luz zaworow*, luzy zaworow*',
    de: 'ventile, ventilspiel, ventilen',
    es: 'valvulas, reglaje de valvulas, juego de valvulas',
  },
  radiator: {
    en: 'radiator, radiators',
    pl: 'chlodnic*',
    de: 'kuhler, wasserkuhler',
    es: 'radiador*',
  },
  windscreen: {
    en: 'windscreen, windshield',
    pl: 'szyba, szybe, szyby',
    de: 'windschild, verkleidungsscheibe',
    es: 'cupula, cupulas',
  },
  footrest: {
    en: 'footpeg*, foot peg*, footrest*, rearset*',
    pl: 'podnozk*',
    de: 'fussraste*, rastenanlage*',
    es: 'estribera*',
  },
} satisfies Record<string, Texts>
