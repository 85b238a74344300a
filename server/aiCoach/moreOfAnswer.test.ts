import { expect, test } from 'vitest'
import type { AiCoachCategory } from '@/contract/aiCoach'
import { seasonToAsk } from '@/test/season'

const { rider, season, lastOf } = await seasonToAsk()
const change = { motorcycleId: season.motorcycle, type: 'OIL_CHANGE', date: '2026-05-02' }
await rider.post('/maintenance-records', { ...change, odometer: 11_020, cost: 89 })

test.each<[AiCoachCategory, string[], RegExp]>([
  // the rider's own best, though somebody else beat it
  ['track', ['a mate just smashed my record, what was it again?'], /your best lap is 2:07\.481/],
  // that lap against the record, and not another ride
  ['track', ['my best lap in august', 'and how much worse than my record here'], /0\.82 s slower/],
  [
    'track',
    ['how many times have i been here', 'and best time?'],
    /^\*\*[^*]*best lap is 2:07\.481/,
  ],
  ['session', ['was I quicker than in June?', 'and on average?'], /^\*\*[^*]* on average: /],
  // the price, and not again whether it is paid
  [
    'event',
    ['is the entry fee paid?', 'and how much was it?'],
    /^\*\*Brno, 26 Sept 2026: no price is recorded/,
  ],
  // its odometer, and not what was ridden this year
  [
    'motorcycle',
    ['have I done any service on it this year?', 'and how many km has it got'],
    /^\*\*[^*]*km on the clock/,
  ],
  ['session', ['ile było stopni na asfalcie'], /^\*\*[^*]*temperatura asfaltu nie/],
  // the ride of the crash, and not the one before it
  ['session', ['crashed, my helmet is scratched, what was my best lap before that?'], /2:08\.305/],
  // what is left, and not what was ridden
  ['tire', ['ile okrążeń ma ta opona zanim ją wykończę'], /^\*\*[^*]*jeszcze około 16/],
  ['training', ['ile razy w tygodniu ćwiczyć nogi?'], /^\*\*Wystarczą dwa, trzy razy w tygodniu/],
  [
    'training',
    ['watched a video about highsides, do i have any drills planned'],
    /^\*\*Still to do/,
  ],
  // the day of the lap, and no tire that it was ridden on
  [
    'track',
    ['whats my fastest ever here and what rubber was on', 'what day was that'],
    /^\*\*Brno, 28 Jun 2026, \d+:\d\d\.\*\*/,
  ],
  // neither the year nor the corner of somebody else's crash
  [
    'track',
    ['el año pasado se cayó uno en la curva 3, cuál es mi mejor tiempo'],
    /^\*\*Brno: tu mejor vuelta es 2:07,481/,
  ],
  [
    'progress',
    ['how many days was i on track this year', 'and where did i improve most'],
    /^\*\*You gained most at /,
  ],
  // somebody else's time is what the rider is compared with
  [
    'track',
    ['tom does 2:10 here, am i better', 'how much am i behind him'],
    /^\*\*You are ahead by 2\.5 s: 2:07\.481 against 2:10/,
  ],
  ['track', ['kuba robi tu 2:05, mam lepiej?', 'ile mi do niego brakuje'], /^\*\*Brakuje Ci 2,5 s/],
  // the ride of that lap, whatever is told of somebody else's first one
  [
    'track',
    [
      'girl in the next pit just did her first ever 2:15, made me wonder what my pb is here',
      'which bike was that on',
    ],
    /^\*\*Brno, 28 Jun 2026/,
  ],
  [
    'track',
    ['die kollegin is grad ihre erste 2:15 gefahren, was is eigentlich meine bestzeit hier'],
    /2:07,481/,
  ],
  // the time of the last ride, and not the best of all
  [
    'tire',
    ['Wann hab ich den Reifen zuletzt hergnommen und was is da für a Zeit rauskommen?'],
    /22\.08\.2026.*2:08,305/s,
  ],
  // this week, and not yesterday
  [
    'training',
    ['ayer no hice nada por andar empacando, qué me toca entrenar esta semana'],
    /^\*\*(?!19 sept)/,
  ],
  ['session', ['najlepsze kółko tutaj'], /^\*\*Brno, 22 sie 2026: najlepsze okrążenie 2:08,305/],
  // the step that was just told, and not the whole sheet
  ['setup', ['bike runs wide on the gas', 'ok how many clicks'], /^\*\*One click, closing/],
  // no lap of another figure
  ['session', ['what was my top speed', 'which lap was that on'], /which lap that was is not/],
  // what asks nothing gets no figure
  ['event', ['cuántas ganas de cerveza'], /^\*\*Entendido/],
  ['event', ['undo that please'], /^\*\*Nothing was noted/],
  // "now" is the best of all days, and never the first day again
  ['track', ['wie schnell war ich hier am ersten Tag?', 'und jetzt?'], /2:07,481/],
  ['track', ['qué tiempo hice aquí el primer día?', 'y ahora?'], /2:07,481/],
  // the laps of the tires, and not those of the session
  ['session', ['which tyres were on', 'how many laps did i do on them'], /^\*\*Torvik.* laps/],
  [
    'session',
    ['welche reifen waren drauf', 'wie viele runden bin ich auf denen gefahren'],
    /^\*\*Torvik/,
  ],
  [
    'session',
    ['how far off my best was i this morning', 'and on which lap was that'],
    /^\*\*Your quickest lap was lap \d of \d/,
  ],
  [
    'training',
    ['what is my goal for this year', 'how far off am i'],
    /^\*\*Without a recorded goal/,
  ],
  // one of the rides that were counted, and no crash
  [
    'track',
    ['How many times have I been to this joint?', 'when was the last one'],
    /^\*\*Brno: you last rode there on 22 Aug 2026/,
  ],
  ['track', ['How many times have I been to this joint?', 'and the first?'], /first day there was/],
  ['progress', ['how many track days this year', 'when was the last one'], /last rode there on/],
  ['track', ['wie oft war ich schon hier?', 'welcher war der längste?'], /^\*\*Dein längster Tag/],
  ['track', ['war ich da schon öfter oder nur einmal'], /^\*\*Brno: \d Tage? gefahren/],
  ['progress', ['how many crashes this year', 'when was the last one'], /crash/],
  // another measure is ranked like the one before it
  ['progress', ['on which day did I do the most laps', 'and km?'], /^\*\*Your longest day/],
  [
    'progress',
    ['am i getting quicker at brno', 'how much did i gain since the first day'],
    /^\*\*(?!.*Poznań)[^*]*Brno/,
  ],
  ['track', ['how many laps did i do this year', 'how many km is that'], /^\*\*[^*]*\d+ laps, /],
  ['progress', ['how many laps all up this year', 'and km?'], /^\*\*2026: \d+ days/],
  [
    'progress',
    ['am i getting faster', 'how much since the start of the season'],
    /^\*\*1 Jan 2026 –.* quicker than on your first day/,
  ],
  [
    'event',
    ['am i up on last time i was here. the lads say i looked tidy', 'by how much'],
    /^\*\*0\.82 s slower/,
  ],
  // since which day the rider is quicker, and no setup called after the track
  [
    'track',
    ['am I quicker here than last year', 'since when?'],
    /^\*\*Brno: .*than on \d+ \w+ 2026/,
  ],
  ['progress', ['bin ich in Brno schneller geworden?', 'seit wann?'], /^\*\*Brno: .* als am /],
  ['motorcycle', ['czy jestem szybszy w Brnie?', 'od kiedy?'], /^\*\*Brno: .* szybciej niż /],
  ['motorcycle', ['soy más rápido en Brno?', 'desde cuándo?'], /^\*\*Brno: .* más rápido que el /],
  [
    'progress',
    ['Bin ich heuer in Poznań schneller geworden als letztes Jahr?', 'und in Brünn?'],
    /^\*\*Ich habe keine Aufzeichnungen aus 2025.*Brno/s,
  ],
  ['progress', ['mi mejor vuelta en Brno', 'y en Posnania?'], /^\*\*Tor Poznań: /],
  // the best since then against the best of then
  ['track', ['bin i do schneller wordn seitm juni'], /gegen 2:07,481 \(28\.06\.2026/],
  // "this year" stays this year, whatever is said before it
  [
    'track',
    ['Geh sag ma, wos woa do heuer mei gschwindeste Rundn?'],
    /^\*\*Brno, 2026: .*2:07,481/,
  ],
  ['progress', ['Next year will be great, how many laps this year?'], /^\*\*2026: /],
  // the two laps of one session, and no best of another day
  ['session', ['wie weit lag meine lahmste runde von der schnellsten weg'], /9,9 s/],
  ['session', ['how far was my worst lap from my best'], /2:08\.305.* quicker than/],
  ['session', ['a cuánto quedó mi vuelta más lenta de la más rápida'], /2:08,305.* más rápida que/],
  ['session', ['how far off my record was I?'], /behind your best, 2:08\.305/],
  [
    'session',
    ['q tal el crono?', 'y cuanto me falta pa mi mejor de aki?'],
    /: a 0,82 s de tu mejor/,
  ],
  ['track', ['how far off my best was I last time out'], /0\.82 s behind your best, 2:08\.305/],
  ['track', ['how far off my best was I last year?'], /^\*\*Brno, 2025: no lap time/],
  [
    'progress',
    ['hab mich dies jahr in brno wieviel sekunden verbessert von anfang saison bis ende'],
    /^\*\*Brno 3,7 s schneller als an deinem ersten Tag/,
  ],
  // a good time is a lap, and no number of rides
  [
    'setup',
    ['mit dem setup schon mal ne gute zeit gefahrn oder nur murks'],
    /beste Runde ist 2:07,481/,
  ],
  [
    'setup',
    ['did i ever actually go quicker on this or was it only the once'],
    /^\*\*Brno, dry: 0\.82 s quicker with/,
  ],
  // two setups, and not two days
  [
    'setup',
    ['did i go any faster with this then what i had before'],
    /^\*\*Brno, dry: you were quickest with “Brno hot”/,
  ],
  [
    'session',
    ['which lap was quickest and how much better than average', 'and compared to my record here?'],
    /behind your best, 2:08\.305 against 2:07\.481/,
  ],
  // of two questions, a follow-up goes on with the one that it names
  [
    'session',
    ['where did i finish and what was my quickest lap', 'which lap was that on'],
    /^\*\*Your quickest lap was lap \d/,
  ],
  // the lap out of the pits, and no outing
  [
    'session',
    ['cual fue la vuelta mas lenta sin contar la de salida'],
    /^\*\*Brno, 22 ago 2026: tu vuelta más lenta fue/,
  ],
  ['track', ['did I break my record in June?'], /^\*\*Yes, by 3\.7 s: .*still your best/s],
  ['session', ['zabiłam wtedy swój rekord czy nie'], /^\*\*[^*]*0,82 s[^*]* 2:08,305/],
  [
    'progress',
    ['august gegen juni in Brno, bin ich da schneller geworden, wieviel zehntel'],
    /^\*\*Am 28\.06\.2026 0,82 s schneller/,
  ],
  ['session', ['what was my average over all laps?'], /clean laps of 11\\\. Over all 11 laps: 2:/],
  [
    'session',
    ['Na którym okrążeniu mnie tak poniosło, że najszybciej było?'],
    /^\*\*Najszybsze było/,
  ],
  ['session', ['on which lap did I fly the most?'], /^\*\*Your quickest lap was/],
  ['progress', ['q circuito he pisado mas este año'], /^\*\*El circuito donde más has rodado/],
  ['track', ['mi mejor vuelta aqui y a que hora fue'], /2:07,481[^]*Brno: 28 jun 2026, hacia las/],
  ['progress', ['bin i heuer schnella worn in brünn?', 'um wiavui?'], /^\*\*2026: Brno/],
  [
    'motorcycle',
    ['when did i last change the oil', 'and how many hours has it done since'],
    /h on track since 2 May 2026.*engine hours are not recorded/,
  ],
  [
    'event',
    ['was muss ich bis dahin noch tun, hab i schon alles bezahlt'],
    /noch 6 Tage[^]*bezahlt hast/,
  ],
  [
    'motorcycle',
    ['kiedy ostatnio olej był zmieniany', 'a ile to już godzin na nim przejechane?'],
    /^\*\*[^*]* h na torze od 2 maj 2026/,
  ],
  [
    'motorcycle',
    ['cuantas horas de pista lleva la moto este año'],
    /^\*\*[^*]*2026: [^*]*en pista/,
  ],
  [
    'session',
    ['a cuánto me quedé de mi récord', 'y en q vuelta hice la buena?'],
    /^\*\*Tu vuelta más rápida fue la 4 de 11/,
  ],
  // the weekend that stands out, and not the last one
  [
    'progress',
    ['cuantos dias he rodao esta temporada', 'y el finde q mas vueltas di cual fue?'],
    /más vueltas: 28 jun 2026 \(Brno\), 22 vueltas/,
  ],
  ['progress', ['how many laps did I do last weekend'], /no session is recorded/],
  // neither "yes" nor "no" would tell which of the two
  ['tire', ['trup juz z niej czy jeszcze pojezdzi'], /^\*\*[^*]*jeszcze około 16/],
  // laps that are "pumped" onto a tire
  ['tire', ['ile toto ma juz kółek nabite'], /: 44 okrążenia/],
  [
    'progress',
    ['where have I improved the most?', 'and where am I going backwards?'],
    /^\*\*Nowhere/,
  ],
  [
    'motorcycle',
    ['wann hob i s letzte moi s öl gwechselt', 'und wos hod des kost'],
    /^\*\*[^*]*Ölwechsel am 02\.05\.2026: 89 EUR/,
  ],
  // the distance on this oil comes first
  [
    'motorcycle',
    ['kiedy ostatnio olej zmieniałem', 'a ile już na nim zrobiłem?'],
    /: 980 km od 2 maj/,
  ],
  [
    'motorcycle',
    ['when did i last change the oil', 'how many km have i done on it'],
    /: 980 km since 2 May/,
  ],
  [
    'motorcycle',
    ['wann war der letzte ölwechsel', 'und wie viel bin ich damit gefahren'],
    /: 980 km seit dem 02/,
  ],
  // the work after what is due
  [
    'motorcycle',
    ['is anything overdue', 'and what comes next'],
    /next is the oil change, due at 16,020 km/,
  ],
  [
    'motorcycle',
    ['ist was überfällig', 'und was kommt als nächstes dran'],
    /fällig bei 16\.020 km/,
  ],
  // a year without rides limits no table of others
  ['track', ['am I getting quicker here', 'and in 2025?'], /of all your rides, not only: 2025/],
  // what an answer rests on, as no record tells a reason
  ['track', ['what setup worked best here?', 'why?'], /^\*\*Brno: the choice of setup rests on/],
  // the last two things told; those of June are in this year's already
  [
    'progress',
    ['how many laps in June?', 'and in August?', 'and both together?'],
    /Together 33 laps/,
  ],
  ['progress', ['how many laps this year', 'and in June?', 'and in total?'], /Together 44 laps/],
  [
    'session',
    ['dime el tiempo de la primera vuelta', 'y la última?', 'cuánta diferencia hay entre las dos'],
    /la vuelta 1 \(.*\) fue 0,90 s más rápida que la 11/,
  ],
  ['event', ['what setup should I use?', 'why?'], /^\*\*Brno: the choice of setup rests on/],
  ['tire', ['how much life is left?', 'why?'], /tires of this kind lasted 60 laps on average/],
  ['track', ['Erkläre was jede Einstellung bewirkt', 'warum?'], /^\*\*Ich kenne nur die Zahlen/],
  ['motorcycle', ['when is the oil due', 'why so soon'], /rests on:.*every 5,000 km/s],
  ['progress', ['what should i work on', 'why'], /rests on:/],
  ['training', ['qué entreno mañana', 'por qué eso'], /^\*\*El plan depende de/],
  ['progress', ['which tires were fastest at Brno?', 'why?', 'and in the wet?'], /wet/],
  ['track', ['moje najlepsze okrążenie', 'a w upale?'], /2:08,305.* od 28 °C wzwyż/],
  ['progress', ['beste Runde als es heiß war', 'und in Brno?'], /2:08,305.* ab 28 °C/],
  [
    'training',
    ['whats on for this week', 'did i skip any last week'],
    /there was no training plan/,
  ],
  // the motorcycle of a tire, and since when it is the rider's
  ['tire', ['when did I put this tire on', 'and which bike was that'], /: last ridden on the /],
  ['tire', ['cuándo le puse esta goma a la moto', 'y a cuál moto era'], /: última rodada el /],
  ['tire', ['Od kiedy ja ją mam, pamiętasz może?'], /nie zapisano, kiedy i gdzie ją kupiono/],
  ['tire', ['since when have I had it on'], /first recorded session on/],
  [
    'session',
    ['Mit wie viel Luft bin ich losgefahren, kalt?', 'Und wie ich wieder reinkam, heiß?'],
    /^\*\*[^*]*Drücke \S+ heiß/,
  ],
  ['setup', ['was habe ich zuletzt geändert', 'und hat es was gebracht'], /schneller/],
  // the day of the best lap, the visit before and the track with the least riding
  [
    'track',
    ['moja życiówka tutaj to ile było?', 'a którego dnia to wykręciłem'],
    /^\*\*\d+ \w+ 2026, /,
  ],
  ['track', ['en cuánto anduve la última vez que vine'], /^\*\*Brno, 22 ago 2026: mejor vuelta/],
  [
    'track',
    ['how fast was i here last time', 'and the time before?'],
    /^\*\*Brno, 28 Jun 2026: best/,
  ],
  ['progress', ['Auf welcher Strecke war ich heuer am fleißigsten?'], /^\*\*Am meisten gefahren/],
  ['progress', ['where was i the busiest this year', 'and the laziest?'], /^\*\*The least: /],
  [
    'progress',
    ['wieviel sekunden hab ich in brno dies jahr gefundn vom ersten bis zum besten tag'],
    /^\*\*2026: Brno .* schneller/,
  ],
  ['training', ['co mom na tyn tydziyń zadane'], /^\*\*Ten tydzień/],
  [
    'training',
    ['what exercises do i have this week', 'have i done any of them yet'],
    /^\*\*(The day of your last training is not recorded|You last ticked off|No exercise is)/,
  ],
  // the rain, the tire of that lap and praise, however they are said
  ['track', ['my record here in the dry', 'and when it was pouring?'], /^\*\*Brno, wet: /],
  ['track', ['mein rekord hier im trockenen', 'und als es geschüttet hat?'], /^\*\*Brno, nass: /],
  ['track', ['mój rekord tu na suchym', 'a jak loło?'], /^\*\*Brno, mokro: /],
  [
    'track',
    ['mei gschwindeste rundn do herobn?', 'und wölcher hinterreifn war do drauf'],
    /^\*\*Brno, [^*]*\(R\d\)/,
  ],
  [
    'track',
    ['my fastest lap here', 'mean. what rear was i on for that'],
    /^\*\*Brno, [^*]*\(R\d\)/,
  ],
  // what is behind the rider is done
  ['event', ['ile okrążeń', 'a ile sesji już za mną'], /^\*\*[^*]* sesj/],
  // what a rider says beside a question turns nothing round
  [
    'tire',
    ['when did i even put this on, feels like ages ago to me'],
    /^\*\*[^*]*: first recorded/,
  ],
  ['tire', ['kiedy ja ją założyłem, bo wydaje się że wieki temu'], /^\*\*[^*]*: pierwsza zapisana/],
  ['tire', ['wo war ich mit dem reifen am schnellsten'], /^\*\*Brno, [^*]*: Deine beste Runde/],
  ['tire', ['where was I fastest on this tire'], /^\*\*Brno, [^*]*: your best lap/],
  [
    'progress',
    [
      'which track have i dropped the most time at since i started there',
      'n how many secs is that',
    ],
    /^\*\*You gained most at Brno: /,
  ],
  ['tire', ['how many times has this been cooked and cooled by now'], /^\*\*[^*]*heat cycles/],
  ['tire', ['wiela kołek ta guma mo za sobom', 'a na kerym torze nojwiyncyj?'], /^\*\*[^*]*: Brno/],
  ['event', ['co mie tyn wyjazd kosztowoł, z wachom i spanim'], /^\*\*[^*]*paliwo i noclegi/],
  ['session', ['how cold was the tar when i rolled out'], /^\*\*[^*]*no asphalt temperature/],
  // the month of a best lap, its motorcycle, and the riding day before
  [
    'track',
    ['what is my record here', 'and in June?', 'which bike was that on', 'and in May?'],
    /^\*\*Brno, May 2026: your best lap is 2:11/,
  ],
  [
    'track',
    ['cuál es la vuelta más apañá que he echao yo aquí?', 'y con qué moto fue eso?'],
    /^\*\*Brno, [^*]*: Yamaha/,
  ],
  ['track', ['jaki mam tu rekord', 'a w sierpniu?', 'na którym moto to było'], /22 sie 2026/],
  ['track', ['wos is mei beste Zeit do', 'und am Tag davor?'], /^\*\*Brno, 16\.05\.2026: beste/],
  // what the tires for an event cost
  [
    'event',
    ['cuánto me gasté en esa rodada', 'y en puras llantas'],
    /no está anotado lo que costaron los neumáticos/,
  ],
  // by when, and what for the next ride
  ['training', ['co mam teraz ćwiczyć', 'a do kiedy to miało być zrobione'], /^\*\*Do \d+ /],
  ['training', ['what do I train', 'when was that supposed to be done by'], /^\*\*By \d+ /],
  ['training', ['what am I meant to be working on next time out'], /^\*\*[^*]*Next time at Brno/],
  ['training', ['what do I train', 'by when?'], /^\*\*By \d+ /],
  [
    'progress',
    ['how many days did i ride all season', 'and laps, all season?'],
    /^\*\*2026: .* laps/,
  ],
  ['training', ['Which phase am I in?', 'Until when?'], /^\*\*.*Your phase/],
  ['training', ['qué ejercicios me tocan', '¿para cuándo?'], /^\*\*Hasta el \d+ /],
  // slang for tires and for putting them on
  ['tire', ['when did i chuck this one on the bike'], /: first recorded .* fitting is not rec/],
  ['tire', ['kiedy ją wrzuciłem na moto'], /: pierwsza zapisana/],
  ['tire', ['wie oft is der gummi scho warm und wieder kalt wordn'], /: Heizzyklen sind nicht/],
  ['tire', ['jak bardzo jest zużyta'], /^\*\*(?!Nie|Tak)/],
  ['session', ['wos für schlapfn warn do vorn und hintn montiert'], /^\*\*[^*]*Apex GP/],
  ['motorcycle', ['which set of tyres has she got on the now'], /^\*\*[^*]*: Last ridden: /],
  // all that is asked, and only of the rider himself
  ['event', ['mit welcher maschin bin i gmeldet und is des startgeld scho weg'], /bezahlt hast/],
  ['motorcycle', ['chain, pads, the whole lot: is anything overdue?'], /^\*\*(No|Yes)\. Yamaha/],
  [
    'motorcycle',
    ['was is als nächstes fällig, kette ventile irgendwas?'],
    /Ölwechsel.*\*\*.*Kette/s,
  ],
  ['event', ['por cuánto me salió todo, que mi marido pregunta'], /^(?!.*otros pilotos)/s],
  // the page's own ride, and the price of the whole job
  ['session', ['na czym jechałem ten wyścig'], /^\*\*Brno, 22 sie 2026: Yamaha/],
  [
    'session',
    ['which setup did I have here, because I think it was another one than on 28 June?'],
    /^\*\*Brno, 22 Aug 2026/,
  ],
  ['session', ['welches setup hatte ich bei diesem event'], /^\*\*Brno, 22\.08\.2026: Brno/],
  ['motorcycle', ["when's the oil due", 'what did the last one cost'], /2 May 2026: 89 EUR/],
  // neither the friend's weekends nor his oil are meant
  [
    'motorcycle',
    [
      'Kolega zmienia olej co weekend i trochę mi głupio. Kiedy ja ostatnio zmieniałem?',
      'a ile mnie to kosztowało',
    ],
    /Wymiana oleju, 2 maj 2026: 89 EUR/,
  ],
  [
    'motorcycle',
    [
      'he does his oil every three track days, and he was at Poznań last week. When did I last do mine?',
      'what did that cost',
      'how many km ago was that',
    ],
    /since 2 May 2026/,
  ],
  // nobody puts money into a filter
  [
    'motorcycle',
    ['a filtr powietrza', 'ile kasy poszło w nią w tym roku'],
    /2026: [\d ,]+ EUR na robociznę i części/,
  ],
  ['motorcycle', ['Was hat mich die Kiste dieses Jahr an Wartung gekostet?'], /, 2026: .* EUR/],
  // the air outside, the first day, the other end
  [
    'track',
    ['when was I here first?', 'and which setup did I have then?'],
    /^\*\*Brno, 16 May 2026/,
  ],
  ['session', ['ile stopni było na torze?', 'a powietrze'], /°C/],
  ['track', ['when was I here first?', 'and what time did I do then?'], /, 16 May 2026: .*2:11/],
  ['setup', ['rebound?', 'no i meant the shock'], /: Rear rebound: 12/],
  ['event', ['is it gonna be pishing down'], /rain/],
  ['tire', ['wie oft war der gummi schon heiß'], /: Heizzyklen sind nicht/],
  ['training', ['qué entreno esta semana', 'y la que viene?'], /^\*\*La próxima semana/],
  [
    'training',
    ['was hab ich nächste woche vor', 'und die woche drauf', 'und danach?'],
    /^\*\*Die Woche ab 05\.10\.2026 ist noch nicht geplant/,
  ],
  ['motorcycle', ['have i ever binned this thing or has it been good to me'], /no crash is/],
  // the one before or after what was just told, and that there is none
  [
    'motorcycle',
    ['wann war der letzte Ölwechsel?', 'und davor?'],
    /Vor dem 02\.05\.2026 ist nichts/,
  ],
  ['motorcycle', ['what is due next on this bike?', 'and after that?'], /: no further work is pl/],
  ['track', ['kiedy tu ostatnio byłem', 'a wcześniej?', 'a jeszcze wcześniej?'], /16 maj 2026/],
  [
    'track',
    ['cuándo estuve aquí por última vez', 'y antes de eso?', 'y la vez anterior?', 'y antes?'],
    /ninguna rodada antes del 16 may 2026/,
  ],
  ['session', ['ile okrążeń', 'a w poprzedniej?', 'a w poprzedniej?'], /28 cze 2026, 9:40: 11/],
  [
    'session',
    ['wie viele runden', 'und im turn danach?', 'war ich da schneller?'],
    /^\*\*[^*]*spätere Session an dem Tag ist nicht/,
  ],
  ['session', ['lap 3?', 'and the next one?'], /: lap 4 was/],
  ['event', ['when is this one', 'what comes before it?', 'where is that'], /Brno.* 19 Sept 2026/],
  ['progress', ['how many laps in june', 'and before that?'], /^\*\*May 2026: /],
  // the same of what was meant, and not of what was said before
  ['track', ['how many laps here', 'no, I only meant June'], /^\*\*Brno, June 2026: .* laps/],
  ['track', ['ile tu zrobiłem okrążeń', 'nie, chodziło mi tylko o ten rok'], /^\*\*Brno, 2026: /],
  ['session', ['mit welchem Luftdruck bin ich raus', 'und warm?'], /heiß 1,92 bar/],
  ['event', ['what do I still have to pack?', 'when is that'], /^\*\*Brno, 26 Sept 2026: 6 days/],
  ['session', ['where was this', 'how did my first session go'], /best lap 2:08\.305/],
  [
    'progress',
    ['how many days this year', 'and in 2025?', 'which track most'],
    /^\*\*Most ridden track: Brno/,
  ],
  [
    'progress',
    ['have I become quicker this year?', 'and at Brno?', 'where the most?'],
    /gained most at Brno/,
  ],
  ['progress', ['any levers left?', 'what did those cost'], /^\*\*(?!Altogether).*price/],
  ['tire', ['how many laps', 'what do I have as a spare'], /no other tire of its kind/],
  // the ride that was named, and not that of the page
  [
    'event',
    ['co jeszcze muszę spakować?', 'a jak mi dziś poszło do tej pory?'],
    /^\*\*20 wrz 2026: /,
  ],
  ['session', ['what pressures did I run?', 'hot or cold?'], /cold → hot/],
  [
    'progress',
    ['how many laps at Brno in June?', 'and how many days in total?'],
    /^\*\*(?!.*June)/,
  ],
  [
    'progress',
    ['wie viel hab ich für reifen ausgegeben', 'und für sprit?'],
    /Nicht eingetragen: .*Sprit/,
  ],
  ['motorcycle', ['which tyres are on it?', 'how many laps do they have?'], /^\*\*Torvik/],
  // the two days just compared, and the ride beside the break
  [
    'track',
    ['war ich im August flotter als im Juni hier?', 'wie warm wars da jeweils'],
    /28\.06\.2026[^*]* 24 °C\. [^*]*22\.08\.2026[^*]* 29 °C/,
  ],
  [
    'progress',
    ['longest gap between track days', 'and what did I ride first after it?'],
    /^\*\*Brno, 22 Aug 2026.*YZF-R6/,
  ],
  [
    'progress',
    ['longest gap between track days', 'and what did I ride last before it?'],
    /^\*\*Brno, 28 Jun 2026.*YZF-R6/,
  ],
  // even laps aren't quick ones, but better ones are more even
  ['session', ['równo jechałam?', 'szybciej niż w czerwcu?'], /2:08,305.* wobec 2:07,481/],
  ['session', ['how even were my laps', 'better than in June?'], /even/],
  // a payment is another question than the days until then
  ['event', ['how many sleeps till this one', 'have i paid for it yet'], /^\*\*Brno[^*]*: booked/],
  [
    'event',
    ['how many sleeps til this one n have i paid for it yet'],
    /^\*\*Brno[^*]*: 6 days[^]*: booked/,
  ],
  // nothing is counted from another job than the one that is named
  ['motorcycle', ['hours on the motor since the last rebuild??'], /: no such work on the engine/],
  [
    'motorcycle',
    ['wie viele km seit der motorrevision'],
    /: Eine solche Arbeit am Motor ist nicht/,
  ],
  ['motorcycle', ['cuántos km desde la última revisión'], / desde el 2 may 2026/],
  // a best elsewhere is not of this morning
  ['progress', ['what did I do this morning?', "and at Brno, what's my best?"], /2:07\.481/],
  ['progress', ['que he hecho esta mañana', 'y en Brno cual es mi mejor?'], /2:07,481/],
  // the lap's own details come before those of another day
  ['track', ['was fehlt mir auf eine 2:10'], /2:07,481 [^]*Womit[^]*zum ersten Mal unter 2:10/],
  // the best lap of a session against its own average
  ['session', ['cuanto le saque a mi vuelta media'], /^\*\*\d,\d+ s entre tu mejor vuelta/],
  ['session', ['wie viel war ich unter meinem Schnitt?'], /^\*\*\d,\d+ s zwischen deiner besten/],
  // the last session against the best there
  [
    'progress',
    ['wie weit bin ich von meiner bestzeit weg im letzten turn'],
    /0,82 s hinter deiner Bestzeit/,
  ],
  ['progress', ['how far off my best was I in my last session'], /0\.82 s behind your best/],
  // the hours since then, beside the day
  [
    'motorcycle',
    ['when did the r6 last get fresh oil and how many hrs ago was that'],
    /^\*\*Last change on 2 May 2026[^]*1\.6 h on track since 2 May 2026[^]* engine hours are not recorded/,
  ],
  // a later question of the same message goes on with the answer to the first, or is named as not understood
  ['track', ['mi mejor crono aqui y q dia fue'], /2:07,481[^]*\*\*El 28 jun 2026 a las 11:20/],
  [
    'event',
    ['zaplacone juz wpisowe czy jeszcze wisze? i o ktorej trzeba byc na bramie'],
    /zapłacone[^]*godziny nie są zapisane/,
  ],
  [
    'track',
    ['how long is this track? does the pope wear green socks on sundays?'],
    /^\*\*Brno[^]*rest of your question/,
  ],
  // the laps of the session on whose page he is, and not of its day
  [
    'session',
    ['how was my session today', 'and how many laps did i do'],
    /^\*\*Brno, 22 Aug 2026: 11 laps/,
  ],
  [
    'track',
    ['my best lap in june', 'and in august', 'which one was earlier'],
    /^\*\*Brno, 28 Jun 2026 was earlier/,
  ],
  // the asphalt isn't the air
  ['session', ['wie warm wars da', 'und der belag'], /^\*\*Brno, .*: Keine Asphalttemperatur/],
  [
    'session',
    ['cuántos grados hacía', 'y en la pista?'],
    /^\*\*Brno, .*temperatura del asfalto no/,
  ],
  // of the track just told, and not of all tracks
  [
    'progress',
    ['en q circuito he dado mas vueltas este año', 'cuantas han sido'],
    /^\*\*Brno, 2026: /,
  ],
  // the most ridden one, and not the one with the greatest progress
  ['progress', ['how many track days this year', 'which track the most'], /^\*\*Most ridden track/],
  // the two laps of the session that was told, and not of another one
  [
    'session',
    ['najlepsze kolko', 'a najwolniejsze ile', 'to o ile sie roznia'],
    /^\*\*Brno, 22 sie 2026.*szybsze niż nr/,
  ],
  // the lap out of the pit lane is left out of the first line
  [
    'session',
    ['what was my best lap', 'what was the slowest one, not counting the out lap'],
    /your slowest lap was [\d:.]+ \(lap (?!1\))\d+\)/,
  ],
  [
    'session',
    ['slowest proper lap in that one, not the in or out lap'],
    /your slowest lap was [\d:.]+ \(lap (?!1\)|11\))\d+\)/,
  ],
  // the number and the second best of the very ride that was told
  [
    'session',
    ['what was my best lap in this one', 'what lap number was it', 'and the second best?'],
    /^\*\*Brno, 22 Aug 2026.*second best lap is 2:08\.605 \(lap 5\)/,
  ],
  [
    'session',
    ['mi mejor vuelta en esta tanda', 'y la segunda', 'y la tercera?'],
    /^\*\*Brno, 22 ago 2026.*2:08,805.*0,50 s más lenta/,
  ],
  [
    'session',
    ['meine beste Runde da', 'die wievielte war das'],
    /^\*\*Am schnellsten war Runde 4 von 11: 2:08,305/,
  ],
  // what a lap cost is time, and no money
  ['session', ['lap 7 was a dog, what did it cost me'], /lap 7 \(2:15\.705\) cost you 7\.4 s/],
  [
    'session',
    ['if you had to pick one thing to work on, what is it'],
    /^\*\*Come in two laps earlier/,
  ],
  // the braking point, whatever is told beside it
  [
    'track',
    ['wo brems ich für die Dreier an, ich hab mir das doch aufgeschrieben'],
    /^\*\*T3, dein Bremspunkt: second board/,
  ],
  // "marzę" is no month
  ['track', ['zszedlem tu kiedys ponizej 2.08 czy dalej marze'], /już jesteś poniżej 2:08/],
  // yes or no, and not how the ride went
  ['session', ['was this my first run of the day'], /^\*\*Yes, Brno, .* was ride 1 of 1 that day/],
  ['session', ['how was my first run that day'], /^\*\*(?!Yes|No)/],
  // a cost that no record holds is not the cheaper one
  ['event', ['co było droższe, wpisowe czy hotel'], /^\*\*W zapisach nie ma nic.*noclegi/],
  // what no record could hold
  [
    'track',
    ['jak się nazywa ten rudy kot, co tu pod barem śpi?'],
    /^\*\*Nic o tym nie ma[^*]*\*\*$/,
  ],
  ['track', ["what's that fat ginger cat under the bar called?"], /^\*\*I find nothing about/],
  ['progress', ['what is the name of my cat'], /^\*\*I find nothing about that/],
  ['motorcycle', ['jaka piosenka leciała z boksu obok'], /^\*\*Nic o tym nie ma/],
])('%s, %j is answered with %s', async (category, messages, answer) =>
  expect(await lastOf(category, messages)).toMatch(answer),
)
