import type { Texts } from '../../../lib/language'

/** Words that restrict a question to a place, a time, the weather or one end of the motorcycle. */
export const circumstances = {
  /** Vague amounts. Plain numbers without another meaning get this topic too. */
  amount: {
    en: 'few, couple, several, half',
    pl: 'kilka, kilku, pare, paru, pol',
    de: 'paar, einige, halbe, halben',
    es: 'pocas, pocos, varias, varios, media hora, medio',
  },
  here: {
    en: 'here, there, over there, hear, round here, around here, at this one',
    pl: 'tu, tutaj, tam',
    de: 'hier, dort, da, dahin, hier so',
    es: 'aqui, alli, ahi, aca',
  },
  next: {
    en: 'how many sleeps, will i, will we, next, next time, coming, upcoming, until, till, til, before, again, ahead, countdown, start of, starts, starting, begins, away, how far off, off is, another, back, in how many',
    pl: 'wracam, wroce, przyszl*, nastepn*, najblizsz*, kolejn*, znowu, znow, przed, ponownie, za ile, do kiedy, zaczyna*, rusza, nastepnym razem, do, nadchodz*',
    de: 'bevor, bevors, als nachstes, vorm, weiter, nachste, nachster, nachsten, nachstes, nachstem, nachstes mal, nachste mal, nachsten mal, kommend*, wieder, bis, vorher, vor, los, losgeht, gehts los, geht s los, los geht, beginnt, startet, in wie vielen',
    es: 'otro finde, otro fin de semana, proxim*, siguiente*, otra vez, vuelvo, volvere, volver, hasta, antes, antes de, empieza*, comienza, falta, faltan, dentro de, para la proxima, proxima vez',
  },
  last: {
    en: 'it last time, it last time out, last time out, use it last, used it last, ride it last, rode it last, on it last, do it last, did it last, before, earlier, in the past, previously, last, latest, most recent, recent, recently, previous, last time, the last time, ago, the other day',
    pl: 'zeszl*, ubiegl*, wczesniej, dawniej, przedtem, ostatni*, ostatnio, poprzedni*, ostatnim razem, niedawn*, temu, ostatni raz, poprzednim razem, dawno, lonski*',
    de: 'fruher, vorher, letzte, letzten, letzter, letztes, letztem, letztes mal, letzte mal, das letzte mal, letzten mal, zuletzt, vorherig*, kurzlich, neulich, her',
    es: 'ult, ult vez, la ult vez, antes, anteriormente, ultim*, ultima vez, la ultima vez, pasad*, anterior*, reciente*, hace cuanto, hace',
  },
  first: {
    en: 'first, first time, beginning of, the start of',
    pl: 'pierwsz*, pierwszy raz, na poczatku',
    de: 'erste, ersten, erster, erstes, erstes mal, anfangs',
    es: 'primer*, primera vez, al principio',
  },
  end: {
    en: 'end, at the end, towards the end, end of the session',
    pl: 'koniec, na koncu, pod koniec, koncu',
    de: 'ende, am ende, zum schluss, schluss, hinten raus',
    es: 'final, al final, fin',
  },
  today: {
    en: 'this morning, this afternoon, this evening, tonight, today, todays, today s, tday, this arvo, this avo, tonite, 2nite',
    pl: 'dzis rano, dzisiaj rano, dzis popoludniu, dzis, dzisiaj, dzisiejsz*',
    de: 'heute morgen, heute fruh, heut morgen, heute nachmittag, heute, heutig*, heut, heit, heint',
    es: 'esta manana, esta tarde, hoy',
  },
  yesterday: {
    en: 'yesterday, yesterdays, yest, yday',
    pl: 'wczoraj, wczorajsz*',
    de: 'gestern, gestrig*, geschter, geschtern',
    es: 'ayer',
  },
  tomorrow: {
    en: 'tomorrow, tmrw, tomorow, tomoz, tomos, tomoro, tomorra, tmw, tmoz, 2moro, 2morrow, morra, tmr, 2moz',
    pl: 'jutro, jutrzejsz*',
    de: 'morgen, morn, moagn, moang',
    es: 'manana',
  },
  dayAfterTomorrow: {
    en: 'day after tomorrow, in two days',
    pl: 'pojutrze, pojutrzejsz*, za dwa dni',
    de: 'ubermorgen, in zwei tagen, ubermorn',
    es: 'pasado manana, en dos dias',
  },
  week: {
    en: 'week, weeks, weekly',
    pl: 'tydzien, tygodn*',
    de: 'woche, wochen',
    es: 'semana, semanas',
  },
  month: {
    en: 'month, months, monthly',
    pl: 'miesiac*, miesiec*, mies, mcu',
    de: 'monat, monate, monats',
    es: 'mes, meses',
  },
  season: {
    en: 'yr, season, seasons, year, years, summer, annual',
    pl: 'letni*, sezon*, rok, roku, lata, od lata, zeszlego lata, tego lata, lato, lecie, latem, rocznie',
    de: 'saison*, jahr, jahre, jahres, sommer, heuer, johr',
    es: 'temporada*, ano, anos, verano',
  },
  dayPart: {
    en: 'morning, afternoon, arvo, evening, noon, lunch, night, early, late, midday, lunchtime, dinnertime, forenoon, arvos',
    pl: 'rano, popoludni*, wieczor*, poludni*, noc, nocy, z samego rana, rankiem, o swicie, skoro swit, bladym switem',
    de: 'morgens, am morgen, morgen desselben, fruh, vormittag*, nachmittag*, abend*, mittag*, nacht, fruah, vormi, nachmi, mittog, nammittag, namittag, nomittog',
    es: 'por la manana, esa manana, misma manana, aquella manana, de la manana, tarde, por la tarde, noche, mediodia, tardecita, tempranito, al medio dia, a medio dia',
  },
  since: {
    en: 'since, since may, since spring, since the spring',
    pl: 'od, od lata',
    de: 'seit',
    es: 'desde',
  },
  wet: {
    en: 'for rain, for the rain, rainy, wet, in the rain, in rain, in the wet, damp, when it rains, when it rained, on a wet track',
    pl: 'deszczowy dzien, deszczowego dnia, na deszczu, na deszcz, mokr*, na mokrym, w deszczu, na mokro, po mokrym, wilgotn*',
    de: 'regentag*, regensession*, regenturn*, fur regen, nass, nasse, nasses, nassem, nassen, nasser, im regen, bei regen, bei nasse, im nassen, feucht*, noss, patschnass, klatschnass, waschelnass, waschlnass, tropfnass, feicht',
    es: 'dia de lluvia, dia de agua, dias de lluvia, para lluvia, para mojado, mojado, mojada, mojados, mojadas, en mojado, con lluvia, en lluvia, lloviendo, humedo, en agua',
  },
  dry: {
    en: 'dry, in the dry',
    pl: 'such*, na sucho, na suchym, sucho, po suchym, przeschlo',
    de: 'trocken*, im trockenen, staubtrocken, knochentrocken',
    es: 'seco, seca, secos, secas, en seco',
  },
  front: {
    en: 'and the fork, front, up front, at the front',
    pl: 'a widelec, przod, przodu, z przodu, przodzie, przedni*, przedniej, na przod',
    de: 'und die gabel, vorne, vorn, vorder*, front, vurn, vuan',
    es: 'y la horquilla, delante, delanter*, adelante, alante',
  },
  rear: {
    en: 'and the shock, rear, back end, at the back, in the back, the back, back tire, back tyre, on the back, behind',
    pl: 'a amortyzator, tyl, tylu, z tylu, tylny, tylna, tylnej, tylnym, tylne, tylnego, na tyl',
    de: 'und das federbein, hinten, hinter*, heck, hintn, hinta, hinda, hinte',
    es: 'y el amortiguador, detras, traser*, atras',
  },
} satisfies Record<string, Texts>

/** From 2 on. */
export const numbers = {
  two: { en: 'two', pl: 'dwa, dwie, dwoch', de: 'zwei', es: 'dos' },
  three: { en: 'three', pl: 'trzy, trzech', de: 'drei', es: 'tres' },
  four: { en: 'four', pl: 'cztery, czterech', de: 'vier', es: 'cuatro' },
  five: { en: 'five', pl: 'piec, pieciu', de: 'funf', es: 'cinco' },
  six: { en: 'six', pl: 'szesc, szesciu', de: 'sechs', es: 'seis' },
} satisfies Record<string, Texts>

/** In calendar order, which `dateRanges.ts` relies on. */
export const months = {
  january: {
    en: 'january, jan',
    pl: 'styczen, stycznia, styczniu, styczniow*',
    de: 'januar, janner',
    es: 'enero',
  },
  february: {
    en: 'february, feb',
    pl: 'luty, lutego, lutym, lutow*',
    de: 'februar',
    es: 'febrero',
  },
  march: { en: 'march', pl: 'marzec, marca, marcu, marcow*', de: 'marz, maerz', es: 'marzo' },
  april: {
    en: 'april, apr',
    pl: 'kwiecien, kwietnia, kwietniu, kwietniow*',
    de: 'april',
    es: 'abril',
  },
  may: {
    en: 'than may, than in may, against may, vs may, versus may, between may, and may, in may, of may, may this year, since may',
    pl: 'maj, maja, maju, majow*',
    de: 'mai',
    es: 'mayo',
  },
  june: { en: 'june, jun', pl: 'czerwiec, czerwca, czerwcu, czerwcow*', de: 'juni', es: 'junio' },
  july: { en: 'july, jul', pl: 'lipiec, lipca, lipcu, lipcow*', de: 'juli', es: 'julio' },
  august: {
    en: 'august, aug',
    pl: 'sierpien, sierpnia, sierpniu, sierpniow*',
    de: 'august, juno, julei, auguscht',
    es: 'agosto',
  },
  september: {
    en: 'september, sept, sep',
    pl: 'wrzesien, wrzesnia, wrzesniu, wrzesniow*',
    de: 'september',
    es: 'septiembre, setiembre',
  },
  october: {
    en: 'october, oct',
    pl: 'pazdziernik, pazdziernika, pazdzierniku, pazdziernikow*',
    de: 'oktober',
    es: 'octubre',
  },
  november: {
    en: 'november, nov',
    pl: 'listopad, listopada, listopadzie, listopadow*',
    de: 'november',
    es: 'noviembre',
  },
  december: {
    en: 'december, dec',
    pl: 'grudzien, grudnia, grudniu, grudniow*',
    de: 'dezember',
    es: 'diciembre',
  },
} satisfies Record<string, Texts>

/** Monday first, which `dateRanges.ts` relies on. */
export const weekdays = {
  monday: { en: 'monday, mon', pl: 'poniedzial*', de: 'montag', es: 'lunes' },
  tuesday: { en: 'tuesday, tue', pl: 'wtorek, wtorku', de: 'dienstag', es: 'martes' },
  wednesday: { en: 'wednesday, wed', pl: 'sroda, srode', de: 'mittwoch', es: 'miercoles' },
  thursday: { en: 'thursday, thu', pl: 'czwartek, czwartku', de: 'donnerstag', es: 'jueves' },
  friday: { en: 'friday, fri', pl: 'piatek, piatku', de: 'freitag', es: 'viernes' },
  saturday: {
    en: 'saturday, sat, tues, on weds, this weds, next weds, last weds, thurs, thur',
    pl: 'sobota, sobote, soboty, sobotni*, pyndzial*, strzoda, strzode, piontek, piontku',
    de: 'samstag, sonnabend, mantig, maantig, montog, mondog, zischtig, ziischtig, deanstog, dienschtag, dienschdag, dunnschtig, donnschtig, donnerschtag, pfinztag, friitig, fritig, freidog, samschtig, samschtag, samschdag',
    es: 'sabado, juebes',
  },
  sunday: {
    en: 'sunday, sun',
    pl: 'niedziela, niedziele, niedzieli, niedzieln*',
    de: 'sonntag, sunntig, suntig, sunntog',
    es: 'domingo',
  },
} satisfies Record<string, Texts>

/** Words for three months at once. */
export const timesOfYear: { months: (keyof typeof months)[]; words: Texts }[] = [
  {
    months: ['march', 'april', 'may'],
    words: {
      en: 'in spring, in the spring, since spring, since the spring, this spring, last spring, than spring, springtime',
      pl: 'wiosna, wiosny, wiosne, wiosnie',
      de: 'fruhling, fruhjahr',
      es: 'primavera',
    },
  },
  {
    months: ['june', 'july', 'august'],
    words: {
      en: 'summer',
      pl: 'lato, lecie, latem, od lata, zeszlego lata, tego lata',
      de: 'sommer',
      es: 'verano',
    },
  },
  {
    months: ['september', 'october', 'november'],
    words: { en: 'autumn', pl: 'jesien, jesieni, jesienia', de: 'herbst', es: 'otono' },
  },
  {
    months: ['december', 'january', 'february'],
    words: { en: 'winter', pl: 'zima, zimy, zime, zimie', de: 'winter', es: 'invierno' },
  },
]
