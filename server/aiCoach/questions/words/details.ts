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
  isPaid: {
    en: 'did i pay already, did i pay yet, did i pay for it already, pay for it yet, pay for this yet, have i paid, i paid already, entry paid, fee paid, is it all paid, paid yet, paid it yet, paid for it yet, already paid, paid already, is it paid, is this paid, paid it, paid for it already',
    pl: 'zaplacone, oplacone, zaplacony, oplacony, zaplacilem juz, juz zaplacilem, zaplacilam juz, juz zaplacilam, czy zaplacilem, czy zaplacilam',
    de: 'hab ich das bezahlt, startgeld bezahlt, nenngeld bezahlt, schon bezahlt, bereits bezahlt, schon gezahlt, schon uberwiesen, ist das bezahlt, ist es bezahlt',
    es: 'pague ya, lo pague, la inscripcion pagada, ya pagado, ya pagada, esta pagado, esta pagada, ya pague, ya lo pague, lo he pagado, he pagado ya, ya he pagado, ya lo he pagado',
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
