import { vocabulary } from '../lib/vocabulary'

/** What is asked of a thing. */
const asking = {
  who: 'anyone, somebody, others rider, other riders, ktos, jemand, andere fahrer, alguien, who, whose, kto, kogo, czyj*, wer, wessen, wem, quien, quienes',
  fast: 'how fast, how quick, how quickly, fast, quick, jak szybk*, szybk*, wie schnell, schnell, schnelle, flott, como de rapido, que rapido, rapido, rapida, deprisa',
  which: 'what, which, jaki*, ktor*, welch*, was fur, que, cual, cuales',
  count:
    'ile razy, how many times, wie viele male, wievielmal, cuantas veces, in how many, how many, how much, how often, how far, number of, total, ile, ilu, jak czesto, jak daleko, lacznie, wie viel*, wieviel*, wie oft, wie haufig, wie weit, anzahl, insgesamt, cuantos, cuantas, cuanto, cuanta, con que frecuencia, numero de, en total',
  when: 'which day, whats the date, o ktorej, what time does, um wie viel uhr, a que hora, date, datum, data wyjazdu, fecha, termin, when, what date, what day, kiedy, ktorego dnia, wann, an welchem tag, cuando, que dia, que fecha',
  long: 'how big is, jak wielk*, wie gross, cuantos metros, metres, meters, metrow, meter, metros, dlugi, dluga, how long, length, jak dlug*, dlug*, dlugosc, wie lang*, lang, lange, lange, lang, cuanto mide, cuanto dura, longitud, largo, larga',
  next: 'away, to go, in how many, countdown, start, starts, starting, begins, soon, tomorrow, another, more, za ile, do kiedy, wkrotce, kolejn*, zaczyna*, rusza*, jutro, jeszcze raz, los, losgeht, beginnt, morgen, restlich*, weiter*, reicht, quedan, empieza*, comienza, manana, otra vez, dentro de, next, coming, upcoming, until, till, before, am i back, left, remain*, go back, again, nastepn*, najblizsz*, zostalo, jeszcze, znowu, przed, nachst*, kommend*, bis, noch, wieder, ubrig, proxim*, siguiente, falta*, queda*, vuelvo, volvere, volver, hasta',
  last: 'most recent, recent, recently, ago, since, niedawn*, dawno, temu, kurzlich, her, das letzte mal, reciente*, hace, la ultima vez, last, latest, previous, ostatni*, poprzedni*, zuletzt, letzt*, vorherig*, ultim*, pasad*, anterior',
  best: 'top, slowest, peak, najlepiej, am besten, schnellste, lo mejor, record, best, fastest, quickest, najlep*, najszyb*, best, beste, bestes, besten, bester, schnellst*, mejor, mejores, mas rapid*',
  good: 'suit, suits, perfect, proper, recommended, should, pasowal*, pasuje, odpowiedni*, idealn*, powinn*, optymaln*, optimal*, empfohlen, soll, sollte, muss, passen, perfekt*, recomend*, adecuad*, debo, deberia, optim*, fue mejor, good, right, worked, works, working, ideal, dobr*, sprawdz*, wlasciw*, gepasst, passt, gut, guter, gute, richtig*, funktionier*, ideal*, bien, buen*, funcion*, correct*',
  most: 'most, mostly, najbardziej, najwiecej, meisten, meiste, am meisten, mas',
  other: 'other, others, inn*, ander*, otro, otra, otros, otras',
  where: 'where, gdzie, wo, donde',
  use: 'using, used, with, mounted, fitted, put on, on it, on the, mialem, mialam, uzywal*, jezdze na, zalozon*, ustawic, dac, genutzt, benutzt, montiert, drauf, drin, hatte ich, machen, llevaba, llevamos, monto, montar, montado, puesto, puse, use, run, take, fit, put in, uzyc, wziac, zalozyc, wlac, lac, zalac, verwend*, nehmen, nehm, fahren, rein, usar, uso, llevar, llevo, poner, pongo, echar, echo',
  ride: 'come, came, attended, turned up, przyjechal*, przyjezdz*, gekommen, komme, venido, vine, vengo, pasado por aqui, go, gone, went, going, drive, drove, driven, lapped, visit*, done, did i do, have i, jechal*, jade, jedziemy, jedzie, pojechal*, pojade, przejechal*, przejezdz*, odwiedz*, krecil*, fahren, gefahr*, fahrst, war ich, bin ich, gedreht, drehe, besucht, gewesen, hingefahren, unterwegs, voy, vamos, ire, fui, he ido, ido, he hecho, hecho, hice, dado, corrido, visitado, ride, rides, ridden, riding, rode, been, was i, were we, did i go, jezdzil*, jezdze, jazda, jazdy, jazd, bylem, bylam, bylismy, gefahren, fahre, fahr, fuhr, war ich, waren wir, rodado, rode, rodar, ruedo, rodamos, estuve, he estado, estado',
}

/** What questions are about. */
const things = {
  /** Near to others by their letters alone. */
  nothing:
    'minute, minutes, minuty, tempo, function*, funktion*, wrong, pause, pausa, green, sport*, register*, registr*, stranger, insurance, license, licence, nacht, reise, recht, regel*, schwelle*, quieres, quiero, grande, fuera, planes, odpowiedz*, pozycj*',
  average:
    'average, mean, typical, srednio, sredni*, przecietn*, durchschnitt*, im schnitt, im mittel, media, promedio, de media',
  heat: 'hot, cold, na goraco, na zimno, heiss, kalt, en caliente, en frio',
  lean: 'lean, lean angle, leaning, zlozen*, pochylen*, przechyl*, schraglage*, neigung*, inclinacion, inclino, tumbo, tumbada',
  speed:
    'top speed, max speed, maximum speed, vmax, v max, speed, km h, kmh, kph, mph, straight, predkosc*, na prostej, hochstgeschwindigkeit*, spitzengeschwindigkeit*, geschwindigkeit*, topspeed, gerade, geraden, velocidad*, velocidad maxima, punta, recta',
  dry: 'dry, sucho, such*, trocken*, seco, seca',
  lap: 'lapping, go round, gone round, round here, kolkow, umrundung, giro, giros, lap, laps, okrazen*, kolko, kolka, kolek, runde, runden, rundenzeit*, vuelta, vueltas',
  time: 'timing, seconds, czasowk*, sekund*, sekunden, segundo, segundos, crono, cronos, minutos, time, times, laptime*, czas, czasy, czasu, czasow, zeit, zeiten, rundenzeit*, tiempo, tiempos',
  record:
    'all time best, new best, najlepszy wynik, bester, persoenlich*, mejor marca, mejor crono, pb, pr, personal best*, lap record, how fast am i, how quick am i, zyciowk*, rekord*, jak szybk* jezdz*, bestzeit*, bestmarke, personliche beste, wie schnell bin ich, wie schnell fahr*, que tiempo hago, como de rapido, record, marca personal',
  day: 'date, dates, dniach, dniowk*, treningow, tagelang, jornada, jornadas, day, days, trackday*, dzien, dni, dniow*, tag, tage, tagen, fahrtag*, dia, dias, rodadas, tandas',
  session:
    'outing*, run, runs, heat, heats, wyjazd na tor, przejazd*, tanda, salida, salidas, durchgang, lauf, session, sessions, stint*, sesj*, turn, turns, sitzung*, turnus, sesion, sesiones, tanda',
  season:
    'years, lato, lecie, sommer, verano, this summer, letni*, season*, year, this summer, sezon*, rok, roku, saison*, jahr, jahres, temporada*, ano',
  event:
    'saturday, sunday, friday, sobot*, niedziel*, piat*, samstag, sonntag, freitag, sabado, domingo, viernes, meet, trackdays, round, championship round, competition, trening na torze, runda, lauf, renntag, trackday, rennstreckentag, fahrerlager, lizenztag*, rodadas, competicion, gran premio, dia de circuito, event*, race, races, racing, trackday*, track day, meeting, weekend, wydarzen*, wyscig*, zawod*, wyjazd*, impreza*, event*, rennen, rennwochenende, veranstaltung*, wochenende, carrera*, evento*, rodada, cita',
  weather:
    'que tal el tiempo, tiempo el, tiempo para el, estara el tiempo, tiempo de manana, buen tiempo, mal tiempo, sun, sunny, storm*, cloud*, umbrella, dry or wet, slonc*, slonecz*, burz*, mokro, sonne, gewitter, trocken bleiben, bewolkt, nieselt, sol, tormenta*, nubla*, chubasc*, chaparron, paraguas, weather, forecast, rain*, sunny, sunshine, umbrella, pogod*, prognoz*, pada, padac, padal*, deszcz*, wetter*, vorhersage, regen, regn*, sonnig, clima, meteo*, pronostico, llov*, lluev*, lluvia*, tiempo va a hacer, tiempo hara, tiempo hace, tiempo hizo, tiempo habra, tiempo tendre*, tiempo nos',
  temperature:
    'temp, temps, warm, cold, freezing, celsius, fahrenheit, hot was, cieply, ciepla, goracy, zimna, mroz, grad, warme, kalte, kuhl, kalter, celsjusz*, temperaturas, fresco, caluros*, temperature*, degrees, how hot, how warm, how cold, temperatur*, stopni, stopnie, cieplo, goraco, zimno, grad, warm, heiss, kalt, grados, calor, frio, hot weather, heat, hitze, upal*',
  wet: 'wet, mokr*, nass, nassen, mojado, mojada, agua',
  condition: 'condition*, warunk*, bedingung*, condicion, condiciones',
  track:
    'place, venue, layout, autodrom*, na torach, obiekt*, kurses, streckenlange, ringes, trazada, track, circuit, course, tor, toru, torze, torem, tory, strecke, strecken, rennstrecke*, kurs, circuito*, pista, pistas, trazado',
  pressure:
    'air pressure, how much air, air in, powietrza, pompowac, napompow*, cisnieniem, luft in, aufpump*, luft, inflar, inflo, hinchar, aire en, aire a las, pressure*, bar, psi, cisnien*, *druck, *drucke, *drucken, luftdruck*, presion*',
  gearing:
    'sprockets, gear, gears, front and rear teeth, zebatka, przekladni*, naped*, sekundar*, gekurzt*, zahnezahl, plato, marchas, gearing, gear ratio, ratio, sprocket*, teeth, tooth, final drive, przelozen*, zebat*, zeby, zebow, ubersetzung*, ritzel*, kettenrad*, kettenblatt*, zahne, zahnen, desarrollo*, pinon*, corona, dientes, relacion final',
  km: 'kilometers, kilometres, klicks, mil, dystans*, strecke gelaufen, gelaufen, gesamtstrecke, kilometrow, km, kms, kilomet*, mile, miles, mileage, distance, przebieg*, laufleistung, kilometraj*, distancia',
  odometer:
    'odo, clocked, stan licznika, ile ma na liczniku, auf der uhr, gesamtkilometer*, marca el reloj, odometer*, mileage, on the clock, przebieg*, licznik*, kilometerstand*, tacho*, kilometraj*, cuentakilometros, marcador',
  bike: 'machine, motor cycle, ride on, motocyklem, sprzet*, motorka, kiste, bock, mopeds, maquina, burra, bike, bikes, motorcycle*, motorbike*, motocykl*, maszyn*, motor, motorze, motorrad*, maschine, mopped, moped, karre, moto, motos, motocicleta*',
  tire: 'rears, fronts, kapc*, laczk*, pneus, pellen, gummi*, schlappen, ruedas, compound, neumat*, tire*, tyre*, slick*, rubber, opon*, gum*, gumy, kapec, *reifen, reifens, pneu*, neumatico*, goma, gomas, cubierta*, rueda',
  setup:
    'config*, set-up, settings, suspension settings, konfigurac*, konfiguration*, settings, abstimm*, ajustes, regulacion*, reglada, setup*, set up, settings, sheet, ustawie*, *einstellung*, abstimmung, configuracion*, reglaje*, puesta a punto',
  oil: 'lube, lubricant, smar*, motorenol, schmier*, lubricante, oil, olej*, ol, motorol, ols, *olwechsel*, aceite*',
  grade: 'grade*, viscos*, lepkosc*, klasa, spezifikation, viskos*, grado, 10w*, 5w*',
  change:
    'renew, replacement, przelozy*, zmiana, zmiany, erneuer*, tauschen, sustitu*, change*, changing, wymian*, wymien*, zmien*, wechs*, gewechselt, *wechsel, ander*, cambi*',
  due: 'expire*, deadline, na kiedy, steht an, ansteh*, faellig, vence, corresponde, due, overdue, termin*, wypada, fallig*, uberfallig, toca',
  part: 'brake pad*, pads, chain, filter, battery, clutch, fairing, klock*, lancuch*, akumulator*, sprzegl*, owiewk*, belag*, bremsbelag*, kette, batterie, kupplung, verkleidung, pastilla*, cadena, bateria, embrague, carenado, spare*, czesciami, ersatzteil*, verschleissteil*, repuesto*, part, parts, component*, czesc*, czesci, teil, teile, pieza*, recambio*',
  wear: 'wear, wears, worn, zuzy*, zuzyt*, verschle*, desgast*',
  service:
    'mechanic, garage work, repair*, napraw*, serwisow*, reparat*, repar*, werkstatt, taller, puesta al dia, service*, servicing, maint*, serwis*, konserw*, przeglad*, wartung*, inspektion, mantenim*, revision',
  soon: 'soon, attention, wkrotce, uwag*, bald, aufmerk*, pronto, atencion',
  check:
    'look at, look over, obejrze*, przejrze*, nachsehen, anschauen, schauen, mirar, repasar, check*, inspect*, sprawdzic, sprawdzam, sprawdz, pruf*, kontroll*, revis*, comprob*',
  prepare:
    'ready, gotow*, startklar, bereit, alles dabei, todo listo, prepar*, get ready, przygot*, *vorbereit*, bereite, prepar*',
  character:
    'character*, spec, specs, specification*, cech*, eigenschaft*, daten, caracter*, ficha',
  adapt: 'adapt*, dostos*, *anpass*, adapt*',
  compare:
    'differ*, rozni*, anders als, distint*, than, niz, als beim, als letzt*, als vorher, als sonst, als damals, que antes, que la vez, que el ano, compar*, versus, vs, against, porown*, *vergleich*, difference*, roznic*, unterschied*, diferenc*',
  handling: 'problem*, diagnos*, handling, prowadzen*, zdiagn*, fahrverhalten, manejo, diagnost*',
  explain:
    'whats the, what is the difference, do czego sluzy, wofur, wozu, para que sirve, explain*, what does, meaning, wyjasn*, co robi, co oznacza, erklar*, bewirkt, was macht, was bedeutet, explic*, que hace, significa',
  setting: 'setting, click*, preload, klik*, klick*, vorspannung, ajuste*, clic, clics, precarga',
  compression: 'compression, tlumien*, dobic*, druckstufe*, compresion',
  rebound: 'rebound, odbic*, powrot*, zugstufe*, rebote, extension',
  spring: 'spring, springs, spring rate, sprezyn*, feder, federn, federrate, muelle*',
  front: 'front, przod*, przed*, z przodu, vorne, vorder*, gabel, fork, widel*, delant*, horquilla',
  rear: 'rear, back, behind, shock, tyl, tylu, tyln*, z tylu, hinten, hinter*, heck, federbein, detras, traser*, atras, amortiguador',
  tip: 'hint*, podpowied*, hinweis*, truco*, tip, tips, advice, wskazow*, porad*, *tipps, tipp, rat, consejo*',
  faster:
    'speed up, save time, gain time, cut time, find time, shave, przyspiesz*, szybszy, urwac, zyskac, zeit finden, zeit gutmachen, schnellerer, rapidez, ganar tiempo, bajar tiempo, bajar de, mejorar tiempo, faster, quicker, szybciej, schneller, mas rapido, ir mas deprisa',
  progress: 'progress*, develop*, postep*, rozwij*, fortschritt*, entwick*, progres*, evolu*',
  improve:
    'better, gained, gain, progressed, lepszy, lepsza, lepiej, besser, gesteigert, gewonnen, mejor que antes, ganado, bajado, improv*, popraw*, verbesser*, mejorad*, mejorar, mejoro, mejore, progresad*, schnellsten geworden, schneller geworden, got* faster, got* quicker, become faster',
  history: 'history, histor*, geschichte, last time, letztes mal, ultima vez, poprzednim razem',
  corner:
    'chicane, hairpin, szykan*, nawrot*, schikane, spitzkehre, kehre, chicane, horquilla de la, corner*, turn, turns, bend, bends, apex, zakret*, zakrec*, luk, luku, kurve, kurven, curva*',
  brake: 'brak*, hamow*, hamuj*, *brems*, bremspunkt*, fren*',
  lose: 'give away, missing time, gubie, gubi, uciek*, liegen lassen, verschenk*, dejo, pierde, lose, losing, lost, trace, traci, tracisz, tracic, tracil*, strac*, verlier*, verloren, verliere, pierd*, perd*',
  analyze: 'analy*, przeanaliz*, analiz*',
  slow: 'off pace, powoli, lahm, langsamer, despacio, slow, slower, slowest, woln*, langsam*, lent*',
  consistent:
    'steady, repeatable, variation, spread, regularn*, powtarzaln*, rozrzut*, konstant, schwank*, streu*, varia, variacion*, irregular*, consisten*, konsyst*, rowno, rown*, konstan*, gleichmass*, regular*, constan*, even',
  adjust:
    'adjust*, tweak*, improve the setup, poprawic w ustawien*, einstell*, *anpass*, ajustar, ajusto, tocar',
  suspension: 'suspension*, zawiesz*, fahrwerk*, suspension',
  pack: 'van, trailer, transporter*, anhanger, busa, przyczep*, furgon*, remolque, toolbox, werkzeug*, narzedzi*, herramienta*, luggage, equipment, gear to, what to take, missing from, still need, sprzet do, wziac ze soba, do zabrania, brakuje, gepack, dabeihaben, fehlt, equipaje, coger, que llevo a, pack, packing, bring, take with me, forget, forgotten, checklist*, spakow*, zabrac, zapomn*, list*, pack*, einpack*, mitnehm*, mitbring*, vergess*, checkliste, llevarme, empacar, meter en, olvid*, falta por, maleta',
  replace:
    'still use, can i use, keep using, noch fahren, noch benutzen, noch nehmen, noch verwenden, jeszcze jezdzic, jeszcze uzywac, moge uzyc, seguir usando, sigo con, worn out, worn, knackered, gone off, dead, past it, ok to ride, any good, safe to ride, zuzyt*, lysy, lysa, zjechan*, nadaje sie, na wymiane, verschlissen, platt, tot, brauchbar, noch gut, lisa, lisos, vale todavia, aguanta todavia, sirve, replac*, new one, swap, done, finished, shot, toast, bald, still good, still ok, wymien*, wymian*, do wyrzucenia, skonczon*, ersetz*, neuer, neuen, runter, fertig, hinuber, abgefahren, tausch*, reemplaz*, cambiar, cambio, nuevo, nueva, acabad*, gastad*, muert*',
  life: 'through, another day, one more day, durch, noch einen tag, kolejny dzien, un dia mas, otro dia, left in, wear left, survive*, keep going, starcz*, pozyje, wystarcz*, ubrig, reicht, reichen, durchhalt*, uberlebt, resiste*, queda de, life, last, lasts, lifetime, durable, zywot*, wytrzym*, lebensdauer, halt, haltbar, halten, vida, dura, durara, aguant*',
  compound: 'compound*, mieszan*, mischung*, compuesto*, soft, medium, hard',
  debrief: 'debrief*, summar*, podsum*, nachbespr*, zusammenf*, fasse, resum*',
  learn: 'learn*, wniosk*, nauczy*, erkenntn*, gelernt, lerne*, aprend*',
  nextTime: 'next time, nastepnym razem, nachstes mal, nachste mal, proxima vez',
  focus:
    'focus*, concentrat*, skup*, koncentr*, *fokus*, konzentr*, achten, enfoc*, centr*, concentr*',
  key: 'key, important, matters, kluczow*, wazn*, najwazniejsz*, wichtig*, clave, important*',
  perform: 'perform*, form, wynik*, performe, leistung*, rindo, rendim*, rinde',
  frequency: 'frequency, frequently, czestotliwo*, *haufigkeit, haufig, frecuen*',
  cost: 'cost*, price*, pay, paid, kosztuj*, cena, ceny, zaplac*, kostet*, kosten, preis*, bezahl*, cuesta*, precio*, pag*',
  organizer:
    'it cost, did i pay, entry fee, entry price, startgeld, nenngeld, wpisowe, inscripcion, kostet das, kostet der tag, to kosztuje, to kosztowalo, ha costado, me costo, who runs, who organi*, kto organizuje, wer organisiert, quien organiza, organi*, organizator*, veranstalter*, noise limit, start time',
  plan: 'plan, plans, *plan, programme, program',
  week: 'week, weeks, weekly, tydzien, tygodn*, woche*, wochen*, semana*',
  train:
    'train, training, workout*, exercis*, gym, trenow*, trening*, cwicz*, *training*, trainier*, *ubung*, entren*, ejerc*',
  physical: 'physical*, fit, fitness, fizyczn*, korperlich*, fisic*, forma',
  raceWeek:
    'race week, taper*, 7 day, 7 dniow*, 7 tag*, 7 dias, tydzien wyscig*, rennwoche, la semana de carrera, semana de la carrera',
  sleep: 'sleep*, snu, snie, sen, spac, *schlaf*, sueno, dormir',
  newExercise: 'new exercis*, nowych cwicz*, neue ubung*, ejercicios nuevos',
  volume: 'volume, objetosc*, *umfang*, *volumen*',
  recover: 'recover*, regener*, odnow*, *erhol*, 72, recuper*, rebuild*, odbudow*, odpocz*, rest',
  walk: 'walk*, spacer*, gehen, camin*',
  endurance: 'endurance, dlugodyst*, langstreck*, resistencia, 24',
  stint: 'stint*, relevo*',
  food: 'eat*, food, nutrit*, meal*, breakfast, jesc, odzyw*, essen, *ernahr*, fruhstuck*, comer, nutric*, desayun*',
  drink:
    'drink*, hydrat*, pre hydrat*, prehydrat*, dehydrat*, water, refuel*, pic, nawad*, nawod*, odwod*, wody, trink*, *hydrier*, dehydr*, wasser*, beber, hidrat*, prehidr*, deshidr*, agua',
  carbs: 'carb*, weglow*, kohlenh*, carbohid*, glyco*, gliko*, glyko*, gluco*, energ*',
  armPump: 'arm pump',
  forearm: 'forearm*, przedrami*, *unterarm*, antebrazo*',
  grip: 'grip, chwyt*, *griff*, agarre',
  cramp: 'cramp*, skurcz*, krampf*, calambre*',
  strength:
    'stronger, muscle*, power, miesni*, muskel*, musculo*, strength*, strong*, silow*, silniej*, sile, sila, sily, wzmocn*, *kraft*, stark*, fuerza, fuerte*, fortalec*',
  load: 'progressive, load, obciazen*, belastung*, carga, connective, joints, stawy, gelenk*, articul*',
  neck: 'neck, kark*, szyj*, szyi, nacken*, cuello',
  mobility: 'mobil*, movil*, beweglich*, range of motion',
  stretch: 'stretch*, flexib*, rozciag*, elastycz*, dehn*, estir*, supple',
  hip: 'hip, hips, biod*, *huft*, cadera*',
  conditioning:
    'tired, exhausted, fatigue, out of breath, zmecz*, zadyszk*, mude, erschopft, puste, aus der puste, cansad*, cansancio, fatiga, sin aliento, conditioning, physical demand*, kondycyj*, kondycj*, przygotowanie fizyczne, *kondition*, acondic*, stamina, ausdauer, wydoln*',
  cardio: 'cardio*, hiit, aerob*, heart*, bpm, zone 2, serce, herz, *kardio*, corazon, uderzen',
  offSeason: 'off season, pretemporada, structural, strukturaln*, strukturell*, estructural',
  mental: 'mental*, nerves, nervous, psych*, presja, nerv*',
  visualize: 'visuali*, wizualiz*',
  breath: 'breath*, oddych*, oddech*, atem*, respirac*',
  period: '*periodi*',
  phase: 'phase*, faz*, fase, fases',
  data: 'review*, przejrzyj, eventdaten, data, dane, datos',
}

const words = { ...asking, ...things }

export type Topic = keyof typeof words

/** What a text is about, and whether a word says something of that kind. */
export const { topicsIn, knows } = vocabulary(words)

/** What a question means: all of one of these ways to say it, and what else may belong to it. */
export type Meaning = { means: Topic[][]; more?: Topic[] }

const weightOf = (topic: Topic) => (Object.hasOwn(asking, topic) ? 1 : 2)

/** How much of what was said a meaning explains; nothing where it is not meant. */
export function explained({ means, more = [] }: Meaning, said: ReadonlySet<Topic>) {
  const ways = means.filter((way) => way.every((topic) => said.has(topic)))
  if (!ways.length) return 0
  const topics = new Set([...ways.flat(), ...more.filter((topic) => said.has(topic))])
  return [...topics].reduce((sum, topic) => sum + weightOf(topic), 0)
}
