import type { Texts } from '../../../lib/language'

/** Words that can be left out without changing the question. */
export const nothing = {
  filler: {
    en: 'next door, next to me, next to us, n, does all that, does all of that, does all this, or not, outlook, close, how close, else, spent, on it, on them, status, i stand, where i stand, do i stand, game, wise, lately, at the moment, moment, nothing, brief, short, in short, confirmed, for a, keep it short, at present, these days, still, ones own, myself, anyway, whatsoever, pair, single, whichever, sleeps, affect, affects, affected, influence, impact, look, over, looked, thinking, wanted, gave, told, asked, seemed, leave, called, became, become, kept, begin, began, showed, move, happen, happened, happens, write, written, meet, include, including, continue, speak, add, spend, consider, appear, wait, serve, send, fall into, report, decide, once, almost, nearly, especially, simply, near, level, rate, size, value, values, problem with, reason, example, fact, sure, likely, chance, chances, chance of, probability, odds, likelihood, sorry, true, real, general, specific, useful, easy, available, personal, personally, towards, toward, across, within, often, sometimes, amounts, noted, thats all, starting, rough, estimate, estimated, guesstimate, latest on, gimme, numbers, find, found, make, makes, made, makin, come on, comes, reach, reached, take me, brought, manage to, watch, hear, call, ask, asking, answer, seems, seem, mean to, feeling, believe, understand, explain me, hit, pulled, pull, at best, ever get, ever got, with me, hows it, now then, so then, go on, spit it out, shoot, hey coach, good morning, good evening, evening coach, everything, expect, tell me about, about my, about this, about the, rundown, shoulda, new, set a, got a, im on, ever set, stay, keep, either way, capable of, capable, current, goes, between, any idea, idea, remember, remembered, remind me, according, records, recorded, logged, stored, app, usual, usually, normally, normal, always, typically, generally, exact, possible, possibly, maybe, perhaps, probably, guess, hope, try, trying, tried, using, planned, planning, whole, full, entire, complete, both, either, after, during, while, through, along, because, cause, cos, cuz, boss, pal, chief, managed, manage, achieved, achieve, clocked, posted, recorded for, prevent, prevents, avoid, avoiding, stop, stops, stopping, against, fight, get rid of, best way, way, way to, very, pretty, quite, much, many, more, enough, other than, since i, able, which of, of all, at all, etc, stuff, cool, oh, ah, hmm, er, erm, so whats, basically, literally, honestly, tbh, imo, fyi, asap, quick q, q, ta, most, mostly, the most, feel, feels, felt, nice, awesome, good today, amazing, finally, though, a, an, the, i, im, m, ive, ve, id, d, ill, ll, s, re, me, my, mine, we, our, us, you, your, u, ur, it, its, itself, this, that, thats, these, those, them, they, their, one, ones, thing, things, is, are, am, was, were, be, being, do, does, did, done, doing, have, has, had, having, got, get, gets, getting, gotta, gotten, can, could, would, will, shall, may, might, must, need to, have to, want, wanna, gonna, gon, going to, to, of, for, from, on, in, at, by, with, into, onto, off, out, up, down, and, or, but, so, as, if, then, just, only, even, also, too, really, actually, currently, now, right now, atm, already, yet, ever, so far, pls, please, plz, thanks, thx, thank, cheers, hey, hi, hello, yo, mate, bro, dude, man, buddy, coach, ok so, okay, well, lol, haha, hehe, um, like, tell, show, give, know, think, see, say, says, said, let, lets, let me know, any, some, all, every, each, what about, how about, whats about, remind, question, quick question, quick one, quickly tell, btw, wondering, wonder, curious, looking, look at, anything, something, be like, supposed, does it say, how come, what kind of, kind, sort, type, please tell, calculate, work out, bit, little, exactly, roughly, about, around, approx, approximately, do you, ya, yeah, yes, right, again please, when it comes, regarding, concerning, my own, own, as of, in total terms, who cares, got to, ought, it be, there been, there any, was there, were there, there is, there are, it going, for me, actual, me up, such, super, worth, worth it, bringing, allowed, howzit, gday, g day, bru, boet, cobber',
    pl: 'robion*, czy nie, obecne, obecnym, biezace, zrobila, zrobilo, zrobily, przeszla, spedzil*, stosuje, stosowac, lekkie, lekki, lekka, do, od, wystarczajaco, dosyc, w tej chwili, moment, cokolwiek, krotki, krotkie, krotka, krotko, w skrocie, komplet, na razie, obecnie jest, jakiekolwiek, jakichkolwiek, czyms, czym, czemus, sobie tez, wplyw, wplywa, wplywaja, wplynal, wplynela, wplynely, wy, oni, byli, masz, macie, musisz, musi, chcesz, widze, widzisz, robisz, isc, przyjsc, znalezc, szukam, szukac, sadze, uwazam, pamietam, lubie, wole, calkiem, prawie, czesto, potem, pozniej, wreszcie, chwila, obok, dlatego, poniewaz, gdyby, chociaz, przeciez, konkretnie, poziom, zapis, zapisy, pytanie, odpowiedz, sprawa, rzecz, rzeczy, sposob, powod, przyklad, pomysl, fakt, pewnie, mozliwe, szansa, szanse, prawdopodobienst*, ryzyko, przepraszam, prawda, zwykly, normalny, ogolny, osobist*, warto, swoich, swojej, swojego, czuje sie, wartosc, wartosci, dotad, przy tym, na tym, na tej, na niej, na nim, w niej, niej, niego, szacunkowo, orientacyjnie, mniej wiecej, on, ona, ono, jestem, jestes, jestesmy, bylbym, miewam, wiedziec, mowic, mowisz, pokazac, pokazesz, zrobilismy, zrobie, robilam, osiagam, osiagnac, uzyskac, dostac, dostane, moglbym, wyglada, wygladaja, wygladal*, mysle, myslisz, uwazasz, czuje, znaczy, przyszedl, brac, probuje, trzymam, wykonac, udaje, wypadam, wypadlem, mialbym, wiec tak, no to, dzien dobry, cze, hejka, szefie, wpisane, wpisany, najlepiej jak, jak to, w tym, w tej, to bylo, idzie, ida, szlo, poszlo, wszystko, powinno, nowy, nowa, nowe, nowego, jej, jego, ich, nim, nia, nich, go, sam, sama, wszystkie, caly, cala, cale, zawsze, zwykle, zazwyczaj, normalnie, obecny, obecna, aktualny, aktualna, aktualne, biezacy, zapisan*, zapisal*, wedlug, pamietasz, chodzi, wlasny, troche, bardzo, dosc, kazdy, kazda, dobra, no dobra, uzyskal*, zanotowal*, ustanowil*, wykonal*, gdy, kiedys, podczas, miedzy, pomiedzy, przez, jako, jesli, jezeli, skoro, bo, aha, uniknac, unikac, zapobiec, zapobiegac, przeciw, przeciwko, lepiej tu, powiedz mi, chcialem, duzo, wiele, no i, niby, tylko ze, sprobowac, moglbys, moglabys, mozemy, mamy tu, swoim, wlasnym, tych, tymi, tam tego, odnosnie, jesli chodzi o, ogolem mowiac, trenera, najbardziej, najwiecej, najczesciej, czego, raz, razy, wtedy, wowczas, tamtym, tamtej, tam wtedy, mnie to, ja, mi, mnie, mna, mam, mamy, miec, mial, mialem, mialam, mialo, mieli, mam na, moj, moja, moje, moim, moich, mojej, mojego, ty, ci, twoj, to, ta, ten, te, tego, tej, tym, tam ten, jest, sa, byl, byla, bylo, byly, bede, bedzie, beda, byc, bym, by, i, a, oraz, lub, albo, ale, no, ze, zeby, aby, zatem, wiec, w, we, z, na, o, po, przy, u, dla, pod, nad, za, sie, se, juz, tylko, tez, takze, wlasnie, teraz, obecnie, aktualnie, w ogole, ogolnie, moze, mozesz, moge, mozna, chce, chcialbym, chcialabym, prosze, dzieki, dziekuje, hej, czesc, siema, siemka, elo, witam, ok, okej, haha, hehe, powiedz, podaj, pokaz, daj, dawaj, wiesz, wiem, powinienem, powinnam, musze, trzeba, nalezy, jakis, jakas, cos, jakies, sobie, dokladnie, okolo, tak, trenerze, trener, stary, ziom, kolego, byku, ej, mi wyszlo, wyszlo, wychodzi, co z, a co z, prosze powiedz, sprawdz mi, wlasciwie, tak w ogole, dotychczas, jak dotad, do tej pory, kiedykolwiek, zrobilem, zrobilam, zrobil, robie, robic, zrobic, robilem, udalo, osiagnalem, ma, maja, tak naprawde, swoj, swoja, swoje, moi, rodzaj, typ, radzic, strasznie, mega, okropnie, cholernie, totalnie, mocno, ziomek, ziomeczku, mordo, mordeczko',
    de: 'auf da, in da, mit da, bei da, an da, oder nicht, geworden, schafft, schaffst, geschafft hat, gilt, gilt es, verbracht, leichte, leichten, leicht, sanfte, genug, steht als, ansteht, uberhaupt noch, moment, im moment, irgendetwas, irgendwas, irgendwelche, irgendein, kurz, kurze, kurzer, knapp, zurzeit, zur zeit, so wie, satz, hast du, kannst du, konntest du, mal eben, eben mal, momentan so, beeinflusst, beeinflussen, auswirkung, auswirkt, wirkt, wirken, sei, ihre, seiner, worden, ihnen, euch, gleich, nachher, danach, davor, oft, manchmal, einmal, ziemlich, wahrscheinlich, sicher, naturlich, leider, gezeigt, gesehen, bringt, gebracht, angefangen, helfen, passieren, passiert, hohe, wert, werte, antwort, sache, ding, dinge, weise, grund, beispiel, chance, wahrscheinlichkeit, risiko, entschuldigung, ublich, allgemein, bestimmt, personlich*, eigentlich so, schatzungsweise, grob, geschatzt, zirka, drum, hierzu, euer, ihm, nehmen wir, angabe, angaben, menge, kommt, kommen, kam, getan, sagt, gesagt, zeigt, zeigen, weisst du, wissen, finden, gefunden, finde, glaube, denke ich, sehe, sehen, sieht, aussieht, siehts aus, schau, guck, steht da, liegen, liegt, bleib, versuche, probiere, lass, lassen, bring, gegeben, geben, schaffen, erreichen, erzielen, hingelegt, rausgeholt, hingekriegt, hinbekommen, rausholen, habs, wars das, guten morgen, guten tag, gruss dich, chef, meister, eintrag, laut app, wie so, bekomme, bekommen, krieg, kriege, kriegen, nehm, erwarten, erwartet, neue, neuer, neuen, neues, schaffe, schaff, hinbekomm*, geht, gehts, geht es, gehen, ging, gegen, hilft, hilf, zwischen, wahrend, waehrend, aktuell, aktuelle, aktueller, aktuelles, aktuellen, momentane, momentaner, derzeitige, bisherige, gespeichert*, eingetragen*, notiert*, laut, normalerweise, meistens, immer, normal, vielleicht, moglich, konntest, konnen, wurdest, wurde ich, mochte, gerne, gern, verraten, verrat, erreicht, geschafft, aufgestellt, erzielt, gehabt, nun, tja, denkst, meinst, glaubst, findest, alles, alle, viel, viele, sehr, wirklich, einfach, vermeide*, vermeid*, verhinder*, vorbeug*, vorbeugen, sonst, nachdem, weil, damals, jeweils, bzw, bezuglich, brauch ich, brauche ich, wieviel so, sind es, ist es, mehr, hin, her damit, selber, selbst, welch, diese, dieser, dieses, diesem, diesen, meiste, meisten, am meisten, jene, jenem, ja wohl, dabei, ich, mir, mich, mein, meine, meinen, meinem, meiner, meins, wir, uns, unser, du, dir, dich, dein, er, sie, es, das, der, die, den, dem, des, ein, eine, einen, einem, einer, eines, ne, nen, n, ist, sind, war, waren, warens, wars, warn, bin, bist, sein, hab, habe, hast, hat, haben, hatte, hatten, wird, wirds, werden, werd, werde, wurde, wurden, kann, kannst, konnte, muss, musst, sollt, will, wollte, darf, mocht, mag, tut, tun, mach, machen, gemacht, macht, mache, und, oder, aber, also, dass, ob, wenn, dann, denn, so, zu, zum, zur, in, im, ins, an, am, auf, aus, bei, beim, mit, von, vom, vor allem, fur, furs, um, uber, nach, unter, durch, eigentlich, uberhaupt, schon, schon mal, mal, ma, nur, auch, jetzt, gerade, grad, derzeit, momentan, bisher, bislang, jemals, je, eben, halt, doch, ja, bitte, danke, hallo, hi, hey, moin, servus, na, sag, sag mal, sagen, zeig, zeige, gib, weisst, weiss, coach, trainer, alter, digga, kumpel, frage, kurze frage, ok, okay, haha, hehe, lol, was ist mit, wie siehts mit, wie siehts aus mit, und wie siehts, wie sieht es mit, genau, ungefahr, circa, ca, etwa, wohl, etwas, dazu, davon, damit, daran, darauf, drauf, drin, dran, gibt, gabs, gab, steht, eigene, ganz, ganze, den ganzen, hier so, art, typ, sich, denke, mich mal, wieso fragst, ihn, ihr, sinds, darf man, erlaubt, super, mega, krass, voll, furchtbar, tierisch, der spass, der ganze spass, steh, stehe, komm, komme, furn, furne, aufm, aufn, mitm, ausm, wasn, wien',
    es: 'o no, suaves, suave, ligeros, ligero, suficiente, lo bastante, momento, en este momento, breve, corto, en corto, cualquier cosa, cualquiera, ir, irme, juego de, pareja, mas o menos, buenos, buenas, fuera, se me, ahora mismo llevo, por el momento, actualmente llevo, afecta, afectan, afecto, influye, influyen, vez, ni, mismo, misma, despues, aunque, tan, tanto, ella, ellos, dijo, caso, ademas, casi, luego, sea, veces, embargo, manera, dentro, cualquier, ejemplo, usted, cantidad, valor, valores, respuesta, asunto, razon, probabilidad*, posibilidad*, riesgo, favor, facil, personal, personales, tenemos, vas, digo, ves, encuentro, encontrar, busco, buscar, siento que, rato, hacia, le he metido, metido ya, aproximado, estimado, estimacion, por aqui, meter, he metido, eres, somos, haces, haciendo, hicimos, decir, dices, digas, dijiste, mostrar, muestra, creo, pienso, ver, veo, viendo, parece, llegue, llegar, lograr, intento, intentar, probar, pruebo, termine, dejar, traer, trae, paso, pasa, pasar, buenos dias, buenas tardes, jefe, maquina de, he ido, mirame, ensename, apuntada, se supone, supuestamente, pone, dice, pone que, cuentame, calcula, hasta el momento, en mi vida, esperar, espero, consigo, tenerlo, nuevo, nueva, nuevos, nuevas, q, k, tb, pa, pal, actual, actuales, entre, durante, mientras, normalmente, siempre, guardado, apuntado, anotado, anotados, registrado, registrados, segun mis, crees, piensas, recuerdas, recuerdame, me gustaria, gustaria, quizas, tal vez, posible, conseguir, marcado, marque, cosa, cosas, evito, evitar, evita, prevenir, contra, mucho, mucha, muchos, muchas, muy, un poco, poco, bastante, realidad, entero, completo, habitual, porque si, para que no, seria, serian, estaria, ahora mismo, hasta ahora, hasta la fecha, tambien, claro, entonces, mas, hara, haran, lo que mas, aquel dia, yo, me, mi, mis, mio, mia, nos, nuestro, tu, tus, te, ti, el, la, los, las, lo, le, les, un, una, unos, unas, uno, es, son, era, eran, fue, fueron, ser, sido, soy, esta, estan, estoy, estaba, estar, estuvo, he, has, ha, hemos, han, haber, habia, hubo, habra, tengo, tiene, tienen, tener, tenia, tuve, tenido, tendre, hago, hace falta saber, hacer, hice, hizo, hecho, puedo, puede, puedes, podria, poder, debe, tengo que, tiene que, hay que, quiero, querria, quisiera, voy a, va a, vamos a, y, e, o, u, pero, pues, asi, que si, si, de, del, a, al, en, con, por, para, sobre, segun, solo, ya, ahora, actualmente, de momento, por ahora, alguna vez, realmente, en realidad, exactamente, aproximadamente, porfa, por favor, gracias, hola, oye, ey, tio, colega, entrenador, coach, dime, dame, muestrame, sabes, saber, sabe, pregunta, una pregunta, algo, algun, alguna, algunos, algunas, este, esto, estos, estas, ese, esa, eso, esos, esas, aquel, aquella, jaja, jeje, ok, vale, bueno, que hay de, que tal con, y que, se, su, sus, propio, propia, cada, todo, todos, toda, todas, tal, como va lo de, sale, salio, saque, logre, conseguido, consegui, tipo, clase, dado, di, doy, dar, dio, di yo, juntas, juntos, estara, estaran, permiten, permitido, permitidos, super, mega, muchisimo, la broma, alcance a, alcance',
  },
  which: {
    en: 'is there, are there, can you, is it, are they, any chance, what, whats, what s, wots, wot, wat, which, how, hows, how s, how is',
    pl: 'czy, czy jest, czy sa, co, jak, jaki, jaka, jakie, jakim, jakich, jakiej, jakiego, jakimi, ktory, ktora, ktore, ktorym, ktorych, ktorej, ktorego',
    de: 'was, gibt es, gibts, gibt s, hast du, ist es, hab ich, wozu, welche, welcher, welches, welchen, welchem, wocher, wochan, wie, was fur, was fur ein, was fur eine, was fur ne, womit, worauf',
    es: 'hay, hay alguna, hay algun, es posible, que, cual, cuales, como, de que, con que, a que, que tal',
  },
  /** Most questions are about riding, so these words rarely add anything. */
  ride: {
    en: 'ride, rides, riding, go, come, visit*, drive, hit the track, lapping, on track, on the track, going round, go round, turn up',
    pl: 'jazde, jazdach, jazda moja, jezdze, jezdzisz, jezdzic, jazda, jazdy, jazd, jade, jedziemy, jedzie, jechac, pojade, pojedziemy, przejezdz*, krece, wyjazdow, na torze, wyjezdz*, lece',
    de: 'fahre, fahr, fahren, fahrst, fahrt, drehe, drehen, unterwegs, auf der strecke, auf der rennstrecke, auf strecke, ballern',
    es: 'ruedo, rodar, voy, vamos, ire, vengo, corro, monto, montar, pilotar, salir, salimos, girar, en pista, en circuito',
  },
  /** The same in the past tense. */
  rode: {
    en: 'ridden, visits, times here, rode, went, gone, came, been, drove, driven, lapped, attended, was i, were we, did i, have i, did we, have we, gone round, went round',
    pl: 'jezdzil*, jechal*, pojechal*, przejechal*, odwiedz*, krecil*, bylem, bylam, bylismy, wyjechal*, smigal*, nakrecil*, wykrecil*, pokonal*',
    de: 'fuhr, gefahren, gefahrn, gedreht, besucht, gewesen, hingefahren, war ich, bin ich, waren wir, hab ich, habe ich, absolviert, abgespult, geballert',
    es: 'rodado, rode, rodamos, he rodado, fui, fuimos, ido, he ido, estuve, he estado, estado, estuvimos, vine, venido, he venido, visitado, corrido, corri, montado, sali, salido, girado, anduve, anduvimos',
  },
  use: {
    en: 'starts, begins, use, used, using, run, running, ran, take, took, taking, put, putting, fit, fitted, mounted, mount, install*, choose, pick, go with, start with, start on, start, begin with, set, have on, with me, wear',
    pl: 'start, startem, starcie, startu, uzyc, uzywam, uzywal*, wziac, biore, bierz*, zabieram, zalozyc, zalozon*, zakladam, ustawic, dac, daje, wybrac, zaczac, wlac, lac, zalac, leje, na motocyklu, sprawdzil*, sprawdza, ustawilem, ustawione, ustawiony, ustawiona, jezdze na, dzialal*, zadzialal*',
    de: 'verwende*, nehmen, nehm, nehme, nimm, genommen, benutz*, genutzt, montiert, montier*, aufziehen, aufgezogen, rein, einfull*, anfangen, starten, start, beginnen, losfahren mit, fahre ich mit, wahlen, gewahlt, reinmachen, draufmachen, funktioniert, funktioniert hat, lief, laufen',
    es: 'lleve, ponerlo, ponerla, la pongo, lo pongo, las pongo, usar, uso, use, usado, llevar, llevo, llevaba, llevamos, llevabamos, lleva, poner, pongo, puse, puesto, ponerle, montar detras, echar, echo, elegir, escoger, empezar, empiezo, coger, cojo, meter, meto, metido, funciono, funciona, funcionaron, va, fue, me fue, iba, salgo con, arrancar con, traia, traiamos',
  },
  good: {
    en: 'should, great, good, right, best suited, worked, works, work, working, ideal, suit, suits, suited, perfect, proper, recommended, recommend, suggest, correct, optimal, optimum, sweet spot, best for',
    pl: 'zalecan*, polecane, powinn*, powinien, dobre, dobry, dobra, dobrze, wlasciw*, pasowal*, pasuje, pasuja, odpowiedni*, idealn*, optymaln*, polecasz, polecan*, najlepiej pasuj*',
    de: 'empfohlen*, empfohlener, sollte, soll, sollen, gut, gute, guter, gutes, guten, richtig, richtige, richtiger, richtigen, passt, passen, passend*, gepasst, ideal*, optimal*, empfohlen, empfiehlst, perfekt*, taugt',
    es: 'aconsejad*, debo, deberia, bien, buena, bueno, buenas, correct*, ideal, ideales, adecuad*, recomend*, optim*, perfect*, fue mejor, fueron mejor, me conviene, conviene',
  },
} satisfies Record<string, Texts>

/** Words that say what a question asks about a thing. */
export const asking = {
  when: {
    en: 'what day of the week, which day of the week, kick off, kicks off, when, whens, when s, what day, which day, what date, which date, date, whats the date, when exactly, how old',
    pl: 'jaki dzien tygodnia, ktory dzien tygodnia, w jaki dzien tygodnia, w ktory dzien tygodnia, kiedy, ktorego dnia, jaka data, w jaki dzien, data, termin, kiedy dokladnie, kiej, jak stary, jak stara, jak stare',
    de: 'welcher wochentag, welchem wochentag, an welchem wochentag, wann, an welchem tag, welcher tag, welches datum, datum, wann genau, wie alt',
    es: 'que dia de la semana, en que dia de la semana, cuando, que dia, que fecha, fecha, en que fecha, que edad, que tan viej*',
  },
  count: {
    en: 'how many, how much, number of, total, totals, in total, altogether, overall, count, how many times, how often, amount of, nr of',
    pl: 'ile, ilu, ile razy, ile to, lacznie, w sumie, suma, razem, jak czesto, liczba, ilosc, ile lacznie',
    de: 'rundenzahl, rundenanzahl, wie viel, wie viele, wieviel, wieviele, wie vile, wie oft, wie haufig, anzahl, insgesamt, gesamt, total, zusammen, wie viele male, wievielmal, zahl der, summe',
    es: 'cuanto, cuanta, cuantos, cuantas, cuantas veces, numero de, en total, total, totales, con que frecuencia, cada cuanto, suma',
  },
  long: {
    en: 'how long, length, how big, long',
    pl: 'dlugo to trwa, dlugo trwa, jak wielk*, jak dlug*, dlugosc, dlugosci, jak duz*, dlugi, dluga',
    de: 'wie gross, wie lang ist, wie lang, wie lange, lange, lang, lange der, lange der strecke, streckenlange, rundenlange, kurslange',
    es: 'cuanto mide, longitud, cuanto de largo, largo, larga, que longitud, mide, cuanto dura, dura, cuantos metros',
  },
  far: {
    en: 'how far off, off, how far, distance, how far has',
    pl: 'daleko, jak daleko, dystans',
    de: 'wie weit, distanz, strecke gelaufen',
    es: 'que distancia, distancia, cuanta distancia',
  },
  where: {
    en: 'where, wheres, where s, which country, what country, which town, what town',
    pl: 'gdzie, w jakim kraju, w ktorym kraju, jaki kraj, w jakim miescie',
    de: 'wo, in welchem land, welches land, welchem ort',
    es: 'donde, en donde, en que pais, en q pais, que pais, en que ciudad',
  },
  why: {
    en: 'why',
    pl: 'dlaczego, czemu, z czego wynika',
    de: 'warum, wieso, weshalb',
    es: 'por que, porque',
  },
  best: {
    en: 'quick one, good one, quick lap, good lap, do i like, peak, max, maximum, quickest ever, fastest ever, best, fastest, quickest, top, fasted, fastes, my best ever, highest, lowest lap, shortest',
    pl: 'lubie, maksymaln*, maks, max, najlep*, najszyb*, najkrot*, najwyzsz*, najwieksz*',
    de: 'mag ich, liegt mir, maximal, maximum, max, maximale, beste, besten, bester, bestes, schnellste, schnellsten, schnellster, schnellstes, am schnellsten, am besten, hochste, hochster, grosste, grossten, schnelste, schnelsten, kurzeste, schnellschte, schnellschti, beschte, beschti',
    es: 'me gusta, maximo, maxima, max, lo mas rapido, mas rapido que, mas rapido, mejor, mejores, mas rapid*, mas alta, mas alto, lo mejor, rapida, mas veloz, mas veloces',
  },
  fast: {
    en: 'how fast, how quick, how quickly, fast, quick, pace',
    pl: 'jak szybk*, szybko, szybki, tempo',
    de: 'wie schnell, schnell, wie flott, flott, pace, tempo',
    es: 'deprisa, como de rapido, como de rapida, que rapido, rapido, a que ritmo, ritmo, en cuanto tiempo',
  },
  record: {
    en: 'to beat, beat, time to beat, target time, my benchmark, benchmark, pb, pbs, pr, personal best*, record, all time best, fastest lap ever, best ever, laptime record',
    pl: 'pobic, do pobicia, pobije, przebic, do przebicia, zyciowk*, zyciowy, rekord, rekordu, rekordy, rekordem, moj rekord, pb, wynik zyciowy',
    de: 'schlagen, zu schlagen, unterbieten, toppen, knacken, bestzeit*, bestmarke, rekord, rekorde, personliche bestzeit, pb, rundenrekord, bestleistung',
    es: 'batir, superar, a batir, ganarle al crono, record, records, marca personal, mejor marca, mejor marca personal, pb, mejor registro',
  },
  average: {
    en: 'average speed, avg speed, average, avg, mean, typical, on average',
    pl: 'sredni, srednia, srednio, sredniego, srednie, sredni*, przecietn*',
    de: 'durchschnittsgeschwindigkeit*, durchschnittstempo, durchschnitt*, schnitt, im schnitt, im mittel, mittlere, mittelwert, durchschnittlich*',
    es: 'media, promedio, de media, medio, en promedio',
  },
  worst: {
    en: 'slowest, worst',
    pl: 'najwolniejsz*, najgorsz*',
    de: 'langsamste*, schlechteste*, schlimmste*, langsamscht*, schlechtescht*, schlimmscht*',
    es: 'mas lent*, peor, peores',
  },
  left: {
    en: 'left, remain, remains, remaining, how much longer, to go, another how many, more can i get, until then, till then, still in it, still in them',
    pl: 'zostalo, zostal, zostaje, pozostal*, jeszcze, ile jeszcze, brakuje do',
    de: 'noch, lang no, lange no, ubrig, restlich*, verbleib*, bleibt, bleiben, bis dahin, rest',
    es: 'restantes, restante, sobran, queda, quedan, resta, restan, le queda, me quedan, todavia, aun',
  },
  endure: {
    en: 'lasts, last till, last until, last another, will it last, will they last, last me, life, lifetime, lifespan, survive*, hold up, hold out, make it, last for, it last, they last, keep going, durable, wear left, life left, tread life, rubber left, another day, one more day, last the, through the day, get out of',
    pl: 'wytrzyma*, wytrzymaja, starczy, starcza, wystarcz*, zywot*, pozyje, posluzy, pociagnie, kolejny dzien',
    de: 'halt, halten, haltbar, halten durch, durchhalt*, lebensdauer, reicht, reichen, uberleb*, noch einen tag, durch den tag, taugt noch, restleben',
    es: 'aguant*, vida, vida util, dura, durar, durara, duran, resist*, otro dia, un dia mas, le queda vida, vida le queda',
  },
  replace: {
    en: 'is it time, time yet, should i order, order a new, order new, buy new, buy a new, get a new one, get new ones, done, finished, worn, worn out, knackered, toast, shot, dead, gone, past it, gone off, cooked, replac*, swap, swap out, new one, new ones, change it, change them, change this, renew, time for new, time for a new, bin it, bin them, throw away, needs changing, need changing, change the tire, change the tyre, change tires, change tyres, is munted, are munted, banjaxed, clapped out',
    pl: 'czas na nowa, pora na nowa, kupic nowa, kupowac nowa, zamowic nowa, kupic, kupowac, zuzyt*, zjechan*, skonczon*, do niczego, wymien*, wymian*, zmienic opon*, zmienic gum*, nowa, nowe, do wyrzucenia, wyrzucic, na wymiane, wyrzuc*, zdarte opony, zdarta opona, zdarte gumy, zdarta guma, lyse, lysa, lysych',
    de: 'zeit fur einen neuen, zeit fur neue, zeit fur einen, neuen bestellen, neue bestellen, neuen kaufen, neue kaufen, bestellen, fertig, hinuber, abgefahren, verschlissen, durch, platt, tot, am ende, ersetz*, neuer, neue, neuen, neu, tauschen, austausch*, tausch, runter, wegschmeissen, wechseln, gewechselt werden, runtergefahren, niedergefahren, abgenudelt, abgfahrn',
    es: 'compro una, comprar una, comprar otra, comprar nuevo, compro, pedir una nueva, acabad*, gastad*, muert*, para tirar, reemplaz*, cambiar, cambiarla, cambiarlo, cambiarlas, cambiarlos, cambio ya, uno nuevo, una nueva, unos nuevos, unas nuevas, otro nuevo, otra nueva, tirarla, tirarlo, toca cambiar, sustitu*, desgastad*, para botar, para la basura, estan peladas, esta pelada, muy peladas, muy pelada',
  },
  /** Whether something is still good enough to ride with. */
  fit: {
    en: 'ok to ride, still ok, still good, still fine, still usable, still use, can i use, can i still use, still ride, keep using, any good, safe, safe to ride, good to go, good for, ok for, fine for, usable, okay for, ok, alright, still alright, good enough, up to it, ready for, still run',
    pl: 'nadaje, nadaja, nadaje sie, nadaja sie, jeszcze dobr*, moge uzyc, moge jeszcze, nadal dobr*, w porzadku, ok na, spoko, gotow*, jeszcze spoko, da rade, dadza rade, do jazdy',
    de: 'noch gut, noch ok, noch okay, noch fahrbar, noch brauchbar, noch fahren, noch benutzen, noch verwenden, brauchbar, passen noch, passt noch, in ordnung, taugen, taugen noch, noch was, ok fur, okay fur, noch nutzen',
    es: 'vale todavia, todavia vale, sirve, sirve todavia, valen, valen para, sigue bien, estan bien, esta bien, puedo usar, puedo seguir usando, en condiciones, list*, aun vale, aun sirve, bien para',
  },
  change: {
    en: 'change, changed, changing, changes, change interval',
    pl: 'zmiana, zmiany, zmienic, zmienil*, zmieniam, zmieniac, wymienil*, wymieniac, wymienic olej, wymiana oleju, wymiany oleju',
    de: 'raus, wechsel, wechsle, gewechselt, wechselintervall, fallige wechsel, olwechsel machen, ander*, geandert',
    es: 'cambio, cambie, cambios, cambiado, cambiamos, cambiar el, cambio de, cambiar la',
  },
  due: {
    en: 'deadline, expire*, pending, outstanding, coming due, behind on, due, overdue, needed, needs, needs doing, need doing, need, next due, necessary, time for, needs attention, attention, soon',
    pl: 'zalegl*, przeterminowan*, po terminie, wypada, termin wymiany, potrzebn*, potrzebuje, potrzeba, konieczn*, zaleg*, wkrotce, niedlugo, uwagi, uwage, wymaga*, pora na',
    de: 'was steht bei, uberfallige, offen, offene, versaumt, fallig*, uberfallig, notig, anstehen*, steht an, ansteh*, bald, demnachst, braucht, brauchen, brauch, aufmerksamkeit, gemacht werden',
    es: 'pendientes, atrasad*, por hacer, toca, tocan, vence, pendiente*, necesit*, necesario, hace falta, pronto, atencion, corresponde, falta hacer',
  },
  compare: {
    en: 'gap, gap to, compar*, versus, vs, against, than, difference*, differ*, different, other, others, compared to, relative to, old ones, as fast as',
    pl: 'od drugiego, z drugim, do drugiego, czym sie rozni, odroznia, porown*, niz, roznic*, rozni*, inne, innych, innymi, inny, innego, wobec, wzgledem, w porownaniu',
    de: 'zum anderen, unterscheidet, *vergleich*, unterschied*, als, gegenuber, andere, anderen, anderer, anders, verglichen, alten',
    es: 'contra el, contra la, se diferencia, en que se diferencia, compar*, diferenci*, distint*, que los otros, otro, otra, otros, otras, respecto, frente a, versus',
  },
  progress: {
    en: 'gain, worse, slower than before, trend, chart, graph, progress*, improv*, develop*, getting faster, getting better, getting quicker, got faster, got quicker, got better, faster than before, better, better than before, get quicker over, become faster, becoming faster, any faster, any quicker, any better, gained, come on',
    pl: 'do przodu, gorzej, gorszy, gorsza, trend, wykres, rok temu, niz rok temu, szybszy, szybsza, postep*, popraw*, rozwij*, coraz szybciej, coraz lepiej, lepszy, lepsza, lepiej, robie postep*, szybszy niz, szybciej niz, jestem szybszy, progres*',
    de: 'schnellsten geworden, schlechter als, verlauf, trend, diagramm, fortschritt*, verbesser*, entwick*, schneller geworden, besser geworden, besser, werd schneller, schneller werd, gesteigert, schneller als, am schnellsten geworden, bin ich schneller, werd ich eigentlich schneller, werde ich schneller, werd ich schneller, ich schneller',
    es: 'peor que, tendencia, grafica, grafico, evolucionado, progres*, mejorando, mejorado, mejoro, mejore, mejoria, evolucion*, avanz*, voy mejor, mas rapido que antes, soy mas rapido, estoy mejorando, mejora',
  },
  faster: {
    en: 'half a second, half second, a second, few tenths, tenths, a tenth, another second, faster, quicker, speed up, save time, gain time, find time, cut time, improve my lap, improve my time, go faster, go quicker, get faster, get quicker, be faster, shave, lower my time',
    pl: 'pol sekundy, sekunde, dziesiate, szybciej, szybszy, przyspiesz*, urwac, zyskac, poprawic czas, jechac szybciej',
    de: 'schnellerer, halbe sekunde, eine sekunde, zehntel, ein paar zehntel, schneller, zeit finden, zeit gutmachen, schneller werden, schneller sein, zeit gewinnen, schneller fahren',
    es: 'medio segundo, un segundo, decimas, unas decimas, mas deprisa, ir mas rapido, ir mas deprisa, ganar tiempo, bajar tiempo, bajar el tiempo, bajar de, rascar, rascar tiempo, mejorar, ser mas rapido',
  },
  lose: {
    en: 'weak, weakest, weakness, weaknesses, went wrong, go wrong, mistake, mistakes, badly, did wrong, do wrong, lose, losing, lost, lose time, losing time, slow me down, slowest corner, giving away, give away, missing time, leaving time, slow',
    pl: 'slaby, najslabsz*, slabosc, zle, bledy, blad, bledow, nie tak, trac*, strac*, gubi*, uciek*, najwiecej trace',
    de: 'schwach, schwachste, schwachen, schwachsten, schlecht, schief, fehler, falsch, schief gelaufen, verlier*, verloren, verlier, liegen lassen, liegenlasse, verschenk*, zeit liegen, zeitverlust, langsam',
    es: 'flojo, flojeo, debil, punto debil, mal, errores, error, hice mal, salio mal, pierd*, perd*, dejo, me dejo, lento, lenta',
  },
  slow: {
    en: 'fade, faded, fading, fell off, drop, dropped, dropping off, tail off, tailed off, slower, slow down, slowed, slowed down, dropped off, drop off, fade at the end, got slower',
    pl: 'powoli, oslab*, zwalniam, slablem, spadek, wolniej, wolniejszy, zwolnil*, wolny, wolno',
    de: 'lahm, eingebrochen, nachlassen, lasse nach, abfallen, abgefallen, langsamer, nachgelassen, abgebaut',
    es: 'lento, baje, bajando, afloje, me cai de ritmo, perdi ritmo, caida de ritmo, mas despacio, baje el ritmo, mas lento, despacio, bajon',
  },
  consistent: {
    en: 'consisten*, inconsisten*, steady, repeatable, variation, spread, even laps',
    pl: 'konsekwentn*, konsysten*, rowno, rowny, rownie, regularn*, powtarzaln*, rozrzut*, stabiln*',
    de: 'konstan*, gleichmass*, regelmass*, streu*, schwank*, bestandig*',
    es: 'constan*, consisten*, regular*, irregular*, variacion*, estable',
  },
  tip: {
    en: 'help, help with, assist, coach me, teach me, improve at, better at, tip, tips, advice, advise, hint*, pointers, trick*, help me, lines, line, ideas',
    pl: 'pomoz, pomoc, doradz, poradz, wskazow*, porad*, podpowied*, rady, rade, tipy, jak przejechac, linia, linie, tor jazdy, toru jazdy, trajektori*',
    de: 'hilfe, hilf mir, verbessern in, tipp, tipps, *tipps, rat, ratschlag*, hinweis*, trick*, linie, ideallinie',
    es: 'ayuda, ayudame, aconsejame, mejorar en, consejo*, truco*, recomendaciones, trazar, linea, aconsej*, tips',
  },
  explain: {
    en: 'explain*, meaning of, mean',
    pl: 'wyjasn*, co robi, co oznacza, do czego sluzy, wytlumacz*, na co wplywa',
    de: 'erklar*, was macht, was bewirkt, was bedeutet, wofur ist, wozu, bewirkt, bewirken',
    es: 'explic*, que hace, que significa, para que sirve',
  },
  check: {
    en: 'check, check over, checked, inspect*, look over, check before',
    pl: 'sprawdz*, obejrz*, przejrz*, skontrol*',
    de: 'pruf*, kontroll*, nachsehen, anschauen, durchseh*, checken',
    es: 'revis*, comprob*, mirar, repas*, chequear',
  },
  prepare: {
    en: 'sorted, good to go, set for, prepare*, preparation, prep, get ready, ready, all set, got everything',
    pl: 'przygot*, gotowy, gotowa, gotowe, wszystko gotowe',
    de: '*vorbereit*, bereite, startklar, bereit, alles dabei, alles bereit',
    es: 'prepar*, listo, lista, listos, todo listo, preparado',
  },
  adjust: {
    en: 'adjust*, tweak*, fine tune, improve the setup, change on the bike, change on the setup, change next, change in the setup',
    pl: 'regulowac, poprawic w ustawien*, poustawiac, zmienic w ustawien*, zmienic w motocyklu, co zmienic, podkrecic',
    de: 'anpass*, einstellen, verstell*, was andern, nachstell*, umstell*',
    es: 'ajustar, ajusto, tocar, retocar, que toco, que cambio en, deberia ajustar',
  },
  adapt: { en: 'adapt*', pl: 'dostosow*', de: 'adaptier*', es: 'adapt*' },
  analyze: {
    en: 'analy*, break down, breakdown, how did i do, how did it go, how was it, how did i ride, how was my, how did i get on, how was this',
    pl: 'jak mi idzie, jak mi szlo, analiz*, przeanaliz*, jak mi poszlo, jak poszlo, jak mi wtedy poszlo, jak wtedy poszlo, jak mi tam poszlo, jak tam poszlo, jak mi sie jezdzilo',
    de: 'analys*, auswert*, wie lief, wie lief es, wie liefs, wie war ich, wie war die session, wie wars',
    es: 'que tal fue, analiz*, como me fue, como fue la, que tal fui, que tal me fue',
  },
  debrief: {
    en: 'sum up, sum it up, overview, debrief*, summar*, recap, wrap up',
    pl: 'podsumowanie, podsum*',
    de: 'zusammenfassung, nachbespr*, zusammenf*, fasse, fazit',
    es: 'resumen, resum*, debrief*',
  },
  learn: {
    en: 'learn, learned, learnt, learnings, takeaway*',
    pl: 'wniosk*, nauczy*',
    de: 'gelernt, lerne, erkenntnis*, lernen',
    es: 'aprend*, conclusion*',
  },
  focus: {
    en: 'work at, working on, practice, practise, focus*, concentrate, work on, key, most important, important, matters, matter, priority',
    pl: 'popracowac, pracowac, cwiczyc zakrety, poprawic zakrety, skup*, kluczow*, wazn*, najwazniejsz*, popracowac nad, pracowac nad',
    de: 'arbeiten, uben, feilen, verbessern muss, fokus*, konzentrier*, achten, wichtig*, arbeiten an, dran arbeiten, woran',
    es: 'trabajar, practicar, pulir, enfoc*, centr*, clave*, important*, trabajar en, en que trabajar',
  },
  /** A mechanic speaks so of his rider; a rider means somebody else. Other languages use these words for things. */
  person: { en: 'he, she, her, hes, shes, he s, she s', pl: '', de: '', es: '' },
  /** Other people, whom the rider's records don't cover. */
  others: {
    en: 'him, his, who, whos, whose, whom, anyone, anybody, somebody, someone, friend, friends, teammate*, other riders, other rider, people, guys, everybody, everyone, pros, pro, group',
    pl: 'kto, kogo, czyj*, ktos, kolega, koledzy, kumpel, inni, zawodnik*, ludzie, wszyscy, kamrat*',
    de: 'wer, wessen, wem, jemand, freund, freunde, kollege*, andere fahrer, anderen fahrer, leute, alle anderen, profi*, spezl, spezln, haberer, hawara, habara, gspandli',
    es: 'quien, quienes, alguien, amigo*, companero*, otros pilotos, gente, grupo, profesional*, piloto*',
  },
  not: {
    en: 'not, no, never, without, don t, dont, didn t, didnt, isn t, isnt, wasn t, wasnt, haven t, havent, can t, cant, won t, wont, doesn t, doesnt, t',
    pl: 'nie, nigdy, bez, zaden, zadnego, zadnej',
    de: 'nicht, kein, keine, keinen, nie, niemals, ohne, nix, nichts',
    es: 'no, nunca, sin, ningun, ninguna, jamas, nada',
  },
} satisfies Record<string, Texts>
