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
    de: 'heizzyklen, warmezyklen, temperaturzyklen, aufgeheizt, heatcycles, aufgewarmt',
    es: 'calentones, ciclos termicos, ciclos de calor, ciclos de temperatura, calentad*',
  },
  softCompound: {
    en: 'soft, softs',
    pl: 'soft, softy, softa, miekk*',
    de: 'soft, softs, weiche, weichen, weicher',
    es: 'soft, blando, blanda, blandos, blandas',
  },
  mediumCompound: {
    en: 'medium, mediums',
    pl: 'medium, mediumy, sredni*',
    de: 'medium, mediums, mittlere, mittleren',
    es: 'medium, medio, medios',
  },
  hardCompound: {
    en: 'hard, hards, hard compound',
    pl: 'hard, hardy, tward*',
    de: 'hard, hards, harte, harten, harter',
    es: 'hard, duro, dura, duros, duras',
  },
  /** What the organiser gets, not what else a track day costs. */
  entryFee: {
    en: 'entry fee*, entries, entry',
    pl: 'wpisow*',
    de: 'startgeld*, nenngeld*, startgebuhr*',
    es: 'inscripcion*',
  },
  otherBike: {
    en: 'other one, other bike, other motorcycle, other motorbike, my other, second bike',
    pl: 'ten drugi, tego drugiego, tym drugim, drugi motocykl, drugiego motocykla, drugim motocyklu, drugi moto, druga maszyna, drugi sprzet',
    de: 'hat die andere, hat das andere, bei der anderen, von der anderen, mit der anderen, andere maschine, anderen maschine, andere motorrad, anderen motorrad, andere mopped, anderen mopped, andere moped, zweite motorrad, zweitmotorrad',
    es: 'tiene la otra, lleva la otra, esta la otra, marca la otra, y la otra, otra moto, segunda moto',
  },
  isPaid: {
    en: 'not paid, unpaid, did i pay already, did i pay yet, did i pay for it already, pay for it yet, pay for this yet, have i paid, i paid already, entry paid, fee paid, is it all paid, paid yet, paid it yet, paid for it yet, already paid, paid already, is it paid, is this paid, paid it, paid for it already',
    pl: 'nieoplacon*, niezaplacon*, nie zaplacil*, zaplacone, oplacone, zaplacony, oplacony, zaplacilem juz, juz zaplacilem, zaplacilam juz, juz zaplacilam, czy zaplacilem, czy zaplacilam',
    de: 'unbezahlt, nicht bezahlt, hab ich das bezahlt, startgeld bezahlt, nenngeld bezahlt, schon bezahlt, bereits bezahlt, schon gezahlt, schon uberwiesen, ist das bezahlt, ist es bezahlt',
    es: 'sin pagar, no he pagado, pague ya, lo pague, la inscripcion pagada, ya pagado, ya pagada, esta pagado, esta pagada, ya pague, ya lo pague, lo he pagado, he pagado ya, ya he pagado, ya lo he pagado',
  },
  /** The parts themselves, not how many are on the shelf. */
  wear: {
    en: 'worn, wear, lasts, last another, last long, last much longer, make it, hold up, hold out, survive, still good, still ok, still fine, any good, ok for, good for, need new, needs new, need changing, need replacing, need to change, need to replace, should i change, should i replace, time for new, thick, thickness, meat left',
    pl: 'wytrzym*, starcz*, zuzyt*, zuzyci*, zjechan*, grubosc*, grube, pociagna, dobre jeszcze, jeszcze dobre, do wymiany, trzeba wymienic, musze wymienic, czy wymienic, potrzebuje nowych',
    de: 'halten, halt, reichen, reicht, durchhalten, verschliss*, verschleiss*, abgefahren, noch gut, runter, abgenutzt, dick, brauch ich neue, brauche ich neue, muss ich die, muss die, mussen die',
    es: 'aguant*, duran, duraran, dura, gastad*, desgast*, llegan, buen estado, siguen bien, siguen buenas, tengo que cambiar, tengo q cambiar, hay que cambiar, hay q cambiar, necesito',
  },
  briefing: {
    en: 'briefing, briefings, riders meeting',
    pl: 'briefing*, odpraw*',
    de: 'briefing, fahrerbesprechung*, besprechung',
    es: 'briefing, charla, reunion de pilotos',
  },
  ridingGroup: {
    en: 'group, groups',
    pl: 'grupa, grupie, grupe, grupy, grup',
    de: 'gruppe, gruppen',
    es: 'grupo, grupos',
  },
  ridingStart: {
    en: 'first session, first run, start riding, do we start, do i start, we go out, first out, track goes live, track open',
    pl: 'startujemy, startuje, zaczynamy, pierwsza sesja, pierwszy wyjazd, wyjezdzamy',
    de: 'erster turn, ersten turn, erste turn, erste session, starten wir, starte ich, losfahren, fahren wir los, auf die strecke',
    es: 'primera tanda, salimos, empezamos, arrancamos, entramos en pista',
  },
  signingOn: {
    en: 'sign on, signing on, registration',
    pl: 'rejestracj*',
    de: 'anmeldung, papierabnahme',
    es: 'registro, acreditacion*',
  },
  scrutineering: {
    en: 'scrutineering, tech inspection, tech check',
    pl: 'badanie techniczne, odbior techniczny, kontrola techniczna',
    de: 'technische abnahme, abnahme',
    es: 'verificacion*',
  },
  oneAfter: {
    en: 'one after, after that, after this one, following one, and the next, and then, next but one',
    pl: 'a nastepn*, a kolejn*, i nastepn*, i kolejn*, a potem, po niej, po nim',
    de: 'danach, ubernachste*, und die nachste, und der nachste, und das nachste, und dann',
    es: 'y la siguiente, y el siguiente, y despues, la de despues, el de despues, y luego, y la proxima, y el proximo',
  },
  age: {
    en: 'how old, age',
    pl: 'jak stara, jak stary, jak stare, ile lat, wiek',
    de: 'wie alt, alter',
    es: 'cuantos anos, que edad, de que ano, antiguedad',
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
    pl: 'ile czasu, ile minut, ile to zajmie, ile mi to zajmie, ile zajmie, ile mi zajmie, ile trwa, ile potrwa, ile to potrwa, ile bedzie trwal*, jak dlugo, jak dlugi',
    de: 'wie lang, wie lange, wie viele minuten, wieviele minuten, wie viel zeit, wieviel zeit, dauert, dauer',
    es: 'cuanto tard*, cuanto dura, cuanto tiempo, cuantos minutos, cuanto me lleva, cuanto lleva, cuanto rato, cuanto me va a llevar, cuanto me ocupa',
  },
  /** What was done, not what the plan says. */
  trained: {
    en: 'did i train, have i trained, i trained, did i work out, have i worked out',
    pl: 'trenowalem, trenowalam, cwiczylem, cwiczylam, potrenowalem',
    de: 'hab ich trainiert, habe ich trainiert, trainiert',
    es: 'he entrenado, entrene, entreno llevo, entrenos llevo',
  },
  wholeDay: {
    en: 'that day, whole day, all day, the entire day, in the day, over the day',
    pl: 'tego dnia, tamtego dnia, caly dzien, calego dnia, w ciagu dnia',
    de: 'an dem tag, an diesem tag, ganzen tag, den tag uber, am tag insgesamt',
    es: 'ese dia, aquel dia, todo el dia, el dia entero, en el dia',
  },
  sessionBefore: {
    en: 'session before, previous session, previous one, one before, before that, session earlier, earlier session',
    pl: 'sesja wczesniej, sesje wczesniej, wczesniejsz*, poprzedni*, sesja przed, sesje przed',
    de: 'session davor, davor, vorherige*, vorige*, session vorher',
    es: 'tanda anterior, sesion anterior, la anterior, tanda de antes, sesion de antes, la de antes',
  },
  /** Where no session is named, "the previous one" is the last, but "the one before" isn't. */
  oneBefore: {
    en: 'session before, one before, before that',
    pl: 'sesja wczesniej, sesje wczesniej, jeszcze poprzedni*, a wczesniejsz*, ta przed',
    de: 'session davor, davor, session vorher',
    es: 'tanda de antes, sesion de antes, la de antes, la anterior a',
  },
  /** Of a session: "there" is the session itself, "here" its track. */
  backThere: { en: 'there', pl: 'tam', de: 'da, dort', es: 'ahi, alli' },
  /** Where a race began, not where it ended. */
  grid: {
    en: 'grid, on the grid, starting position, start position, start from, starting from, start in, front row, which row, what row, line up, lined up, pole',
    pl: 'pola startow*, pole startow*, z ktorego pola, ktore pole, z jakiego pola, pozycji startow*, pozycja startow*, startowalem, startowalam, z ktorego rzedu, ktory rzad, ruszalem, ruszalam',
    de: 'startplatz, startposition, startreihe, startaufstellung, startplatze, losgefahren, gestartet, welcher reihe, welche reihe',
    es: 'parrilla, posicion de salida, puesto de salida, sali yo, salia, que fila, q fila, desde que puesto, desde que posicion, pole',
  },
  bestAverage: {
    en: 'best average, quickest average, fastest average, best avg, quickest avg, fastest avg, best mean',
    pl: 'najlepsza srednia, najszybsza srednia, najlepszy sredni, najszybszy sredni, najlepszej sredniej, najlepsza srednio',
    de: 'schnellster schnitt, schnellsten schnitt, bester schnitt, besten schnitt, schnellster durchschnitt*, schnellste durchschnitt*, bester durchschnitt*, beste durchschnitt*, besten durchschnitt*, besserer schnitt',
    es: 'mejor media, mejor promedio, media mas rapida, promedio mas rapido, mejor ritmo medio, media mas baja',
  },
  /** A remark that asks nothing. */
  remark: {
    en: 'what a day, what a weekend, mega day, great day, epic day, cheers, loved it, had a blast, killed it, smashed it, nailed it, buzzing, adrenaline, so much fun, great fun, such fun, good fun',
    pl: 'co za dzien, ale dzien, pozamiatalem, pozamiatane, zabilem wszystkich, adrenalin*, bylo super, super bylo, swietnie sie bawilem, swietna zabawa, ale zabawa',
    de: 'geil wars, wars geil, war geil, war so geil, was fur ein tag, geiler tag, mega tag, adrenalin*, abgeraumt, hat spass gemacht, spass gemacht, hammer tag, war der hammer',
    es: 'que dia, vaya dia, menudo dia, adrenalina, menudo chute, que pasada, me lo he pasado, lo he pasado, me ha encantado, he disfrutado',
  },
  moreOrLess: {
    en: 'more or less, more or fewer, less or more, ride more, rode more, ridden more, ride less, rode less, ridden less, more laps, fewer laps, more km, more days, fewer days, more often, less often, more sessions',
    pl: 'wiecej czy mniej, mniej czy wiecej, wiecej jezdz*, jezdzil* wiecej, mniej jezdz*, jezdzil* mniej, wiecej okraz*, mniej okraz*, wiecej km, wiecej dni, mniej dni, czesciej, rzadziej',
    de: 'mehr oder weniger, weniger oder mehr, mehr gefahren, weniger gefahren, mehr runden, weniger runden, mehr km, mehr kilometer, mehr tage, weniger tage, ofter, seltener, haufiger',
    es: 'mas o menos, menos o mas, rode mas, rodado mas, rodar mas, ruedo mas, rode menos, rodado menos, mas vueltas, menos vueltas, mas km, mas dias, menos dias, mas veces, menos veces, mas a menudo',
  },
} satisfies Record<string, Texts>
