import type { Texts } from '../../../lib/language'

/** What a question wants to know of a motorcycle's sheet, some of which no record holds. */
export const bikeDetails = {
  /** What makers and shops will do. */
  plansOfMaker: {
    en: 'stop making, stop selling, stop producing, discontinu*, does the maker, is the maker, does the manufacturer, is the manufactur*, does the manufactur*, still be made, still be sold, bring out a new, new model coming',
    pl: 'producent planuje, producent chce, producent zamierza, wycofac z produkcji, wycofac ze sprzedazy, wycofaja z produkcji, wycofaja ze sprzedazy, przestana produkowac, przestana robic, przestana sprzedawac',
    de: 'hersteller plant, plant der hersteller, will der hersteller, vom markt, aus dem programm, nicht mehr hergestellt, nicht mehr produziert, eingestellt werden, weiter gebaut, weiter produziert',
    es: 'dejar de fabric*, seguir fabric*, dejaran de fabricar, van a dejar de vender, dejaran de vender, descatalog*, piensa el fabricante, el fabricante piensa, el fabricante va, va a sacar el fabricante, seguiran fabricando',
  },
  ecu: {
    en: 'ecu, ecu map, engine control unit',
    pl: 'ecu, sterownik*, komputer silnika',
    de: 'ecu, steuergerat*, motorsteuerung',
    es: 'ecu, centralita*',
  },
  throttleGrip: {
    en: 'throttle, quick throttle, quick turn throttle, quickaction throttle',
    pl: 'manetka gazu, manetke gazu, szybki gaz, szybkiego gazu, rollgaz*, rolgaz*',
    de: 'gasgriff*, kurzhubgas*, schnellgas*',
    es: 'acelerador*, gas rapido, puno de gas, puno rapido',
  },
  fork: {
    en: 'fork, forks, front suspension',
    pl: 'widelec, widelca, lagi, lag, przednie zawieszenie, teleskopy, teleskopow, lagach',
    de: 'gabel',
    es: 'horquilla, barras, telescopicos',
  },
  shock: {
    en: 'shock, rear shock, rear suspension, shock absorber',
    pl: 'amortyzator*, amor, amorek, damper, tylne zawieszenie, amorki',
    de: 'federbein*, dampfer hinten, stossdampfer, zentralfederbein',
    es: 'amortiguador*, amorti, monoshock, mono shock',
  },
  modelYear: {
    en: 'what year, which year, model year, year is, how old is the bike, year was it built',
    pl: 'rocznik*, ktory rok, z ktorego roku, jaki rok, z jakiego roku',
    de: 'baujahr, bj, modelljahr, jahrgang*, welches jahr, aus welchem jahr',
    es: 'de que ano, q ano, que ano, ano de la moto, ano es',
  },
  enginePower: {
    en: 'horsepower, hp, bhp, horses, how many ponies, how powerful, kilowatt*, kw',
    pl: 'konie mechaniczne, koni mechanicznych, ile koni, ile ma koni, ile kuni, jaka moc, jaka ma moc, moc silnika, ile kw',
    de: 'wieviel ps, wie viel ps, wie viele ps, ps hat, ps leistet, leistung, pferdestark*, pferdchen',
    es: 'caballos, cv, potencia, caballaje',
  },
  bikeWeight: {
    en: 'how heavy, weigh, weighs, weight of the bike, wet weight, dry weight, curb weight',
    pl: 'ile wazy, jaka waga, ile to wazy, ile kilo',
    de: 'wie schwer, wiegt, welches gewicht, was fur ein gewicht, gewicht des motorrads, leergewicht, trockengewicht',
    es: 'cuanto pesa, que peso tiene, peso en seco, peso de la moto',
  },
  displacement: {
    en: 'displacement, engine size, how many cc, how many ccm, cubic capacity',
    pl: 'pojemnosc silnika, jaka pojemnosc, ile ccm',
    de: 'hubraum, wieviel kubik, wie viel kubik, wieviel ccm',
    es: 'cilindrada, cuantos cc, cilindraje',
  },
  /** What somebody would pay for the motorcycle today. */
  resale: {
    en: 'sell her, sell it, sell the bike, sell my bike, sold her, sold it, resale, resale value, get for her, get for the bike, give me for her, give me for it, fetch, market value, second hand value, still worth, go for used, trade in',
    pl: 'sprzedac, sprzedal*, sprzedaz*, dali za niego, dali za nia, dadza za niego, dadza za nia, dostane za niego, dostane za nia, dostal* za niego, dostal* za nia, olx, wartosc rynkowa, warta uzywana, warty uzywany',
    de: 'verkauf*, verkaufe, wiederverkauf*, krieg ich noch fur, krieg ich fur, kriege ich fur, bekomme ich fur, bekomme ich noch fur, bekam ich fur, marktwert, restwert, gebraucht noch wert, gebraucht wert, noch wert, zeitwert',
    es: 'vender*, vendo, vendiera, vendiese, venta, reventa, de segunda mano, me darian por, me dan por, valor de mercado',
  },
  /** Parts on the motorcycle, not those on the shelf. */
  partsOn: {
    en: 'did we put in, did i put in, did we fit, did i fit, we put in, i put in, put in last, went in, is fitted, are fitted, is on, are on, on it now, on there now, on right now, on the bike, on at the moment, have i got on, have i got in, got in her, are in, is in, am i running, currently',
    pl: 'zalozon*, zalozyl*, zamontowan*, zamontowal*, wlozylem ostatnio, ostatnio wlozyl*, sa teraz, jest teraz, mam teraz, siedza, siedzi',
    de: 'drauf, drin, verbaut, verbaut*, montiert, eingebaut, reingemacht, eingesetzt',
    es: 'le eche, le exe, le echamos, lleva puest*, lleva montad*, llevo puest*, llevo montad*, tiene puest*, tiene montad*, van puest*, lleva ahora, lleva la moto, lleva delante, lleva detras, le pusimos, pusimos, le puse, puse la ultima',
  },
  /** What riders pay for on the way. */
  travelling: {
    en: 'travel, travelling, traveling, toll, tolls, ferry, vignette',
    pl: 'dojazd*, podroz*, autostrad*, winiet*, prom',
    de: 'anfahrt, anreise, reise, reisekosten, fahrtkosten, maut, vignette, fahre, autobahnpickerl',
    es: 'viaje*, peaje*, desplazamiento*, ferry',
  },
  perDay: {
    en: 'per day, each day, per track day, per trackday, a track day, each track day, per event',
    pl: 'na dzien torowy, na dzien, za dzien, na trackday, kazdy dzien, jeden dzien',
    de: 'pro tag, pro trackday, pro fahrtag, je trackday, jeder tag, jeder trackday, ein tag im schnitt, je fahrtag, je renntag, je tag',
    es: 'por dia, por rodada, por trackday, cada rodada, cada dia, cada uno de los',
  },
  dearer: {
    en: 'dearer, more expensive, pricier, cost more, cost me more, pay more, paid more',
    pl: 'drozszy, drozsza, drozsze, drozej, wiecej kosztowal*, zaplacil* wiecej, wiecej zaplacil*',
    de: 'teurer, mehr gekostet, mehr bezahlt, mehr gezahlt',
    es: 'mas cara, mas caro, costo mas, costado mas, pague mas, pagado mas',
  },
  perKm: {
    en: 'per km, per kilometer, per kilometre, a km, per mile',
    pl: 'na kilometr, za kilometr, na km, za km, mnie kilometr, jeden kilometr, kazdy kilometr',
    de: 'pro km, pro kilometer, je km, je kilometer',
    es: 'por km, por kilometro, el km, cada km',
  },
  withoutEvents: {
    en: 'without track days, without trackdays, without entry fees, excluding track days, not counting track days',
    pl: 'bez wyjazdow, bez trackday*, bez wpisowego, bez dni torowych',
    de: 'ohne trackdays, ohne fahrtage, ohne startgeld, ohne events',
    es: 'sin rodadas, sin trackdays, sin inscripciones, sin contar las rodadas',
  },
  withoutTires: {
    en: 'without tires, without tyres, without the tires, without the tyres, excluding tires, excluding tyres, not counting tires, no tires',
    pl: 'bez opon, bez gum, nie liczac opon',
    de: 'ohne reifen, ohne die reifen, reifen ausgenommen',
    es: 'sin neumaticos, sin los neumaticos, sin gomas, sin llantas, sin contar neumaticos, sin las llantas, sin cubiertas, sin las gomas, sin contar llantas, sin contar las llantas',
  },
  /** All costs, of whatever kind. */
  everything: {
    en: 'everything, all in, the lot, whole lot, all of it together, whole trip, whole weekend',
    pl: 'wszystko, wszystkim, wszystkiego, calosciowo, caly wyjazd, caly ten wyjazd, caly wypad, caly ten wypad',
    de: 'allem, alles, ganze trip, ganze ausflug, ganze wochenende, alles zusammen, alles in allem, oiss, ois, olles, ollet',
    es: 'toda la escapada, todo el viaje, costo todo, salio todo, todo ese, todo el finde, todo incluido, con todo, y todo, todo junto, de todo',
  },
  /** The time of the ride or the event on whose page it is said. */
  thatDay: {
    en: 'then, back then, that day, at the time, at that time, in that one, before this session, before that session, before this one, before this event, for that session, in that session, in this session, for this session, in this race, for this race, on that ride',
    pl: 'wtedy, tego dnia, tamtego dnia, przed ta sesja, w tej sesji, w tym wyscigu, podczas tej sesji',
    de: 'damals, an dem tag, vor der session, vor dem turn, in der session, bei der session, in dem turn, bei dem turn, in dem rennen, im rennen, hatte ich da, hatt ich da, hab ich da, waren da, war da',
    es: 'entonces, ese dia, aquel dia, antes de esta tanda, antes de esta sesion, en esta tanda, en esa tanda, en esta sesion, en esta carrera',
  },
  modified: {
    en: 'mods, modified, modifications, aftermarket, not stock, not standard, upgrades, upgraded, not original',
    pl: 'przerobion*, przerobki, modyfikacj*, nieseryjn*, nie seryjn*, nie seria, zmodyfikowan*, tuning*, nieoryginaln*, w serii, seryjn* czy, grzebane, grzebana, cos grzeban*',
    de: 'umgebaut*, umbau*, modifiziert*, zubehor, nicht serie, nicht original, getunt, tuning',
    es: 'modificad*, modificacion*, no es de serie, no son de serie, no de serie, no original*, mejoras',
  },
  vin: {
    en: 'vin, vin number, frame number, frame no, chassis number, chassis no',
    pl: 'vin, numer vin, numer ramy, nr ramy, numer nadwozia',
    de: 'fin, vin, fahrgestellnummer, rahmennummer, fahrgestellnr',
    es: 'vin, bastidor, numero de bastidor, numero de chasis',
  },
  quickshifter: {
    en: 'quickshifter*, quick shifter*, blipper*, autoblip*',
    pl: 'quickshifter*, qs, blipper*, szifter*, quickszifter*',
    de: 'quickshifter*, schaltautomat*, blipper*',
    es: 'quickshifter*, cambio rapido, blipper*',
  },
  steeringDamper: {
    en: 'steering damper, steering stabiliser, steering stabilizer',
    pl: 'amortyzator skretu, amortyzatora skretu',
    de: 'lenkungsdampfer',
    es: 'amortiguador de direccion',
  },
  /** Its purchase, not what is spent on it since. */
  bikePurchase: {
    en: 'how long have i had her, how long have i had it, how long have i owned, since when do i own, is the bike worth, is my bike worth, is she worth, pay for the bike, paid for the bike, pay for this bike, paid for this bike, pay for her, paid for her, buy the bike, bought the bike, buy this bike, bought this bike, buy her, bought her, bike cost me new, purchase price of the bike, what the bike cost',
    pl: 'od kiedy go mam, od kiedy ja mam, od kiedy mam ten motocykl, od kiedy mam to moto, wart jest motocykl, warte jest moto, warty jest moj motocykl, dalem za motocykl, dalem za moto, dalem za motor, zaplacilem za motocykl, zaplacilem za moto, kupilem motocykl, kupilem moto, kupilem motor, kupilem ten motocykl, kupilam motocykl, kupilam moto, kosztowal motocykl, kosztowal mnie motocykl',
    de: 'seit wann hab ich sie, seit wann habe ich sie, seit wann hab ich das motorrad, seit wann gehort, ist das motorrad wert, ist die maschine wert, ist sie noch wert, fur das motorrad bezahlt, furs motorrad bezahlt, fur die maschine bezahlt, fur die karre bezahlt, motorrad gekauft, maschine gekauft, karre gekauft, mopped gekauft, moped gekauft, kiste gekauft, motorrad beim kauf',
    es: 'desde cuando la tengo, desde cuando tengo la moto, desde cuando es mia, vale la moto, vale mi moto, pague por la moto, pague por esta moto, compre la moto, compre esta moto, comprada la moto, me costo la moto, costo la moto, precio de la moto',
  },
} satisfies Record<string, Texts>
