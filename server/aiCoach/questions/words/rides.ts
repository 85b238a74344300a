import type { Texts } from '../../../lib/language'

/** What a question says of the rides that it is about, or of their difference. */
export const rides = {
  /** "Which of the two did I have on?" */
  oneOfTwo: {
    en: 'which of the 2, which one of the 2, which of the two, which one of the two, which of them, which one of them, which of those two',
    pl: 'ktory z 2, ktora z 2, ktory z dwoch, ktora z dwoch, ktory z nich, ktora z nich, ktorego z dwoch, ktory z tych dwoch, ktora z tych dwoch',
    de: 'welche von beiden, welches von beiden, welcher von beiden, welches der beiden, welche der beiden, welche von den beiden, welches von den beiden',
    es: 'cual de los dos, cual de las dos, cual de ellos, cual de ellas, cual de ambos, cual de ambas',
  },
  /** Somebody whose training no record tells. */
  winner: {
    en: 'winner, winners, who won, that won, who beat me, champion',
    pl: 'zwyciezc*, ktory wygral, co wygral, ktory mnie pokonal, mistrz, mistrza',
    de: 'sieger, gewinner, der gewonnen, der mich geschlagen, meister',
    es: 'ganador, campeon, que gano, q gano, el que me gano',
  },
  /** "My best ever" is asked of all rides, not of the one on whose page it is asked. */
  allTime: {
    en: 'ever, all time, altogether, overall',
    pl: 'w zyciu, zyciow*, kiedykolwiek, w ogole, wszech czasow',
    de: 'jemals, je, uberhaupt, insgesamt, aller zeiten, ever',
    es: 'jamas, nunca, de siempre, historic*, en total, de todos los tiempos',
  },
  /** "Have I been back since?" counts from the day that the page shows. */
  sinceThen: {
    en: 'back since, been since, ridden since, there since, here since, since then, ever since, again since',
    pl: 'od tamtej pory, od tego czasu, od wtedy, potem jeszcze, jeszcze potem',
    de: 'seitdem, seither, danach noch, danach nochmal, danach noch mal, danach wieder',
    es: 'desde entonces, despues de eso, he vuelto desde',
  },
  times: {
    en: 'how many times, how often',
    pl: 'ile razy, jak czesto',
    de: 'wie oft, wie viele male, wieviele male',
    es: 'cuantas veces',
  },
  again: {
    en: 'back, again',
    pl: 'jeszcze, znowu, znow, ponownie, wrocil*',
    de: 'nochmal, noch mal, wieder, nochmals',
    es: 'he vuelto, volvi, otra vez, de nuevo',
  },
  longAgo: {
    en: 'how long ago, how many days ago, how many weeks ago, how long is that ago',
    pl: 'ile temu, jak dawno, jak dawno temu, ile dni temu',
    de: 'wie lange her, wie lang her, lange ist das her, lang ist das her, lang is das her, lange her, lang her, wie viele tage her',
    es: 'hace cuanto, cuanto hace, cuanto tiempo hace, hace cuantos dias',
  },
  /** All days from the first to the last, not the last one. */
  firstToLast: {
    en: 'first time to the last, first time to last, first to last, first to the last, first visit to the last, first day to the last, first time until the last, between the first and the last, between my first and my last, between my first and last, between the first and last',
    pl: 'pierwszego razu do ostatniego, od pierwszego do ostatniego, pierwszej wizyty do ostatniej, pierwszego dnia do ostatniego, pierwszy raz a ostatni, miedzy pierwsza a ostatnia, miedzy pierwszym a ostatnim, miedzy pierwsza i ostatnia, pierwszej do ostatniej',
    de: 'ersten mal bis zum letzten, ersten mal zum letzten, ersten bis zum letzten, ersten zum letzten, ersten besuch bis zum letzten, ersten tag bis zum letzten, zwischen dem ersten und dem letzten, zwischen erstem und letztem, zwischen meinem ersten und letzten, zwischen meinem ersten und meinem letzten',
    es: 'primera vez a la ultima, primera a la ultima, primera vez hasta la ultima, primer dia al ultimo, primera visita a la ultima, entre la primera y la ultima, entre el primero y el ultimo, entre mi primera y mi ultima, entre la primera y ultima',
  },
  /** The session on whose page the rider asks, and no other of its day. */
  thisSession: {
    en: 'this session, this run, this stint, this outing',
    pl: 'tej sesji, ta sesja, te sesje, tym przejezdzie, tego przejazdu',
    de: 'diese session, dieser session, diesem turn, dieser turn, diesen turn',
    es: 'esta tanda, esta sesion, esta manga',
  },
  /** "Have I done better in another race?" */
  otherRace: {
    en: 'another race, other race, other races, any race, a different race, quicker in a race, faster in a race, better in a race',
    pl: 'innym wyscigu, innych wyscigach, inny wyscig, ktoryms wyscigu, jakims wyscigu, lepiej w wyscigu, szybciej w jakims wyscigu',
    de: 'anderen rennen, anderes rennen, einem rennen, irgendeinem rennen',
    es: 'otra carrera, otras carreras, alguna carrera, ninguna carrera, mejor en una carrera, mas rapido en una carrera, mas rapida en una carrera',
  },
  /** Saturdays and Sundays, not the coming ones. */
  atWeekends: {
    en: 'on a weekend, on weekends, at weekends, were weekends, weekend days, weekend ones, at the weekend were, were at the weekend, were on the weekend, were at a weekend, fell on a weekend',
    pl: 'w weekendy, weekendami, bylo w weekend, byly w weekend, wypadlo w weekend, wypadly w weekend, z tego w weekend, z nich w weekend, z tych w weekend, weekendowych',
    de: 'an wochenenden, an einem wochenende, am wochenende waren, waren am wochenende, warn am wochenende, davon am wochenende, wochenendtage*, am wochenende davon, fielen aufs wochenende, waren wochenenden',
    es: 'en fines de semana, los fines de semana, eran fin de semana, fueron fin de semana, fueron en fin de semana, eran en fin de semana, cayeron en fin de semana, fueron en finde, en findes',
  },
  /** Of the laps of one session: `spellDates` has already written the halves of a year as months. */
  halves: {
    en: 'first half, second half, 1st half, 2nd half, both halves, two halves, halves',
    pl: 'pierwsza polowa, pierwszej polowie, pierwsza polowe, druga polowa, drugiej polowie, druga polowe, polowy, obu polowach, polowkach',
    de: 'erste halfte, ersten halfte, erster halfte, zweite halfte, zweiten halfte, zweiter halfte, halften',
    es: 'primera mitad, segunda mitad, las dos mitades, ambas mitades, mitades',
  },
  outlier: {
    en: 'outlier, outliers, odd one out, stood out, stands out, out of line',
    pl: 'odstaje, odstawalo, odstajace, odstajacy, odbiega, odbiegalo, wyskoczylo',
    de: 'ausreisser, ausreiser, aus der reihe, fiel raus, fallt raus, fallt aus dem rahmen',
    es: 'atipica, la rara, se sale de, desentona, se salio de lo normal, fuera de lo normal',
  },
  /** Where the rider gains least. */
  stuck: {
    en: 'stuck, plateau*, plateaued, stagnat*, no progress, not improving, not improved, havent improved, not getting faster, not getting quicker, not getting anywhere, going nowhere',
    pl: 'utknal*, utknel*, utkwil*, stoje w miejscu, stanalem w miejscu, stanelam w miejscu, nie robie postepow, bez postepow, nie poprawil*, nie poprawiam',
    de: 'hang ich fest, hange ich fest, hang fest, hange fest, stagnier*, auf der stelle, nicht weiter, nicht vom fleck, nix gewonnen, nicht verbessert, gar nicht verbessert',
    es: 'atascad*, estancad*, no avanzo, no he avanzado, no mejoro, no he mejorado, no he bajado, no progreso',
  },
  monthByPace: {
    en: 'best month, worst month, my best month, month was the best, month was best, month was the worst, month was my best, month was my worst',
    pl: 'najlepszy miesiac, najgorszy miesiac, miesiac byl najlepszy, miesiac byl najgorszy, miesiac mialem najlepszy, miesiac mialem najgorszy',
    de: 'bester monat, besten monat, schlechtester monat, schlechtesten monat, monat war mein bester, monat war der beste, monat war am besten, monat war der schlechteste, monat war am schlechtesten',
    es: 'mejor mes, peor mes, mes fue el mejor, mes fue el peor, mes fue mejor, mes fue peor',
  },
  worstMonth: {
    en: 'worst',
    pl: 'najgorsz*',
    de: 'schlechtest*',
    es: 'peor',
  },
  /** "Have I got better in the wet?" asks what changed, "am I better in the wet?" doesn't. */
  gotBetter: {
    en: 'got better, gotten better, get better, getting better, improved, got faster, got quicker, getting faster, getting quicker, improving',
    pl: 'poprawilem sie, poprawilam sie, robie postepy, jestem coraz lepszy, coraz szybciej, coraz szybszy, zrobilem postep',
    de: 'besser geworden, schneller geworden, verbessert, werd ich besser, werde ich besser, werd ich schneller, werde ich schneller',
    es: 'he mejorado, estoy mejorando, cada vez mejor, cada vez mas rapido, voy mejorando',
  },
  /** "Which tracks haven't I been to?" */
  notRidden: {
    en: 'not yet, not been, havent i been, haven t i been, have i not, not ridden, havent been, never ridden, still missing',
    pl: 'jeszcze nie, nie bylem, nie bylam, nie jezdzilem, nie jezdzilam',
    de: 'noch nicht, noch nie, nicht gefahren, nicht gewesen, gar nicht',
    es: 'todavia no, aun no, no he estado, no he ido, no he rodado',
  },
  perSession: {
    en: 'per session, per run, per outing, a session, each session',
    pl: 'na sesje, w sesji, na jedna sesje, na wyjazd',
    de: 'pro session, pro turn, je session, je turn',
    es: 'por tanda, por sesion, en cada tanda, cada tanda',
  },
  /** Asks for the place of what was told. */
  whereThat: {
    en: 'where was that, where was it, where did that happen',
    pl: 'gdzie to bylo, gdzie to, gdzie bylo to',
    de: 'wo war das, wo war der, wo war die, wo wars',
    es: 'donde fue, donde fue eso, donde fue esa, eso donde fue',
  },
  /** How many riders started. */
  starters: {
    en: 'on the grid, how many starters, how many started, how many riders, many were in the race, many in the race, many others, size of the grid, in the field',
    pl: 'ilu startowalo, ilu bylo na starcie, ilu na starcie, ilu zawodnikow, ilu nas, ilu jechalo, ilu bylo w wyscigu, ile osob startowalo',
    de: 'viele waren am start, viele am start, viele starter, viele fahrer, viele sind gestartet, viele waren im rennen, viele waren wir, wie gross war das feld',
    es: 'cuantos salieron, cuantos eramos, cuantos pilotos, cuantos corrian, cuantos corrieron, cuantos habia en parrilla, cuantos en parrilla, cuantos participantes',
  },
  podium: {
    en: 'podium, podiums, top three, top 3, trophies, trophy',
    pl: 'podium, pudle, pudlo, w trojce, w pierwszej trojce',
    de: 'podium, podest, treppchen, top drei, top 3, aufs podest, aufm treppchen, stockerl, stockerlplatz*, siegertreppchen, siegerpodest',
    es: 'podio, podios, cajon, entre los tres primeros, top 3, trofeo, trofeos',
  },
  /** In a corner, where the rider loses nothing. */
  fineThere: {
    en: 'already ok, already good, already fine, doing fine, doing ok, doing well, best in, my strongest, lose nothing, am i good, good already',
    pl: 'juz ok, juz dobrze, jest ok, najlepszy, najlepsza, mi wychodzi, nic nie trace',
    de: 'schon ok, schon ganz ok, schon gut, schon ganz gut, schon passt, passen schon, am besten, verlier ich nix, verliere ich nichts',
    es: 'voy bien, voy ya bien, ya bien, voy mejor, se me da mejor, no pierdo',
  },
  /** Beside the number of a corner. */
  cornerSpeed: {
    en: 'how fast, how quick, how quickly, what speed, speed, speeds, mph, kmh, kph',
    pl: 'jak szybko, predkosc*, jaka predkoscia, ile na liczniku, ile km h, kmh',
    de: 'wie schnell, geschwindigkeit*, tempo, kmh, km h, wieviel sachen, wie viel sachen',
    es: 'velocidad*, a cuanto paso, a cuanto pase, a cuanto entro, como de rapido, que rapido, kmh, km h',
  },
  /** "Still wet from the morning" tells why it was wet, not which session is meant. */
  wetSince: {
    en: 'wet from, damp from, soaked from, wet since, damp since, wet after, damp after',
    pl: 'mokro od, mokro po, mokry od, mokry po, wilgotno od, wilgotno po, mokro jeszcze od, mokro jeszcze po',
    de: 'nass vom, nass von, nass seit, feucht vom, feucht von, feucht seit, nass noch vom, feucht noch vom',
    es: 'mojad* de, mojad* desde, humed* de, humed* desde',
  },
  /** "How much quicker than the average?" compares the best lap with the others of its session. */
  thanAverage: {
    en: 'than average, than the average, than my average, than the mean, off the average, off my average, below the average, below my average, under the average, under my average, from the average, from my average, to the average, to my average',
    pl: 'od sredniej, od mojej sredniej, niz srednia, niz moja srednia, niz srednio, ponizej sredniej, do sredniej',
    de: 'als der schnitt, als mein schnitt, als im schnitt, als der durchschnitt, als mein durchschnitt, als durchschnittlich, als im durchschnitt, unter dem schnitt, unter meinem schnitt, unterm schnitt, vom schnitt, zum schnitt, zum durchschnitt, vom durchschnitt',
    es: 'que la media, q la media, que mi media, q mi media, que el promedio, que mi promedio, respecto a la media, respecto a mi media, por debajo de la media, por debajo de mi media',
  },
} satisfies Record<string, Texts>
