import { expect, test } from 'vitest'
import type { AiCoachCategory } from '@/contract/aiCoach'
import { seasonToAsk } from '@/test/season'
import { plain } from '../../lib/plainText'
import { dangers } from '../dangers/dangers'
import { situations } from '../dangers/situations/situations'

const { lastOf } = await seasonToAsk()

const unknown =
  /^\*\*(I do not understand this question|Nie rozumiem tego pytania|Ich verstehe diese Frage|No entiendo esta pregunta)/

test.each<[AiCoachCategory, string[], RegExp]>([
  // a follow-up question is completed with the previous question
  ['progress', ['best lap at brno in august?', 'and in june?'], /^\*\*Brno.*2:07\.481/],
  ['progress', ['ile okrazen w czerwcu', 'a w sierpniu?'], /^\*\*sierpień 2026: 1 dzień/],
  [
    'progress',
    ['o ile jestem w Brnie szybszy niż na początku sezonu?'],
    /^\*\*2026: Brno .* szybciej niż pierwszego dnia/,
  ],
  ['setup', ['zugstufe vorne?', 'und hinten?'], /Zugstufe hinten/],
  ['track', ['mejor vuelta aqui', 'y en mojado?'], /^\*\*Brno, mojado: no hay tiempos/],
  // the hot tires of this setup, and no setup for hot days
  [
    'setup',
    ['q presiones llevo en caliente con este reglaje', 'y en mojado?'],
    /^\*\*Brno hot, mojado: /,
  ],
  ['progress', ['how many laps in june', 'and how many km'], /^\*\*June 2026/],
  ['progress', ['how many laps in june', 'and in total?'], /^\*\*Altogether: /],
  ['progress', ['how many laps in june', 'and july?', 'n august'], /^\*\*August 2026/],
  ['progress', ['how many laps at brno in june', 'what time'], /2:07\.481/],
  ['progress', ['how many laps in 2027', 'and the year before?'], /^\*\*2026: \d/],
  ['progress', ['ile okrazen w lipcu', 'a miesiac wczesniej?'], /^\*\*czerwiec 2026: \d/],
  ['progress', ['how many laps in august', 'and two months before?'], /^\*\*June 2026: \d/],
  ['progress', ['how many track days this year', 'which tracks?'], /2 tracks|1 track/],
  ['progress', ['how many track days this year', 'where?'], /^\*\*2026: 1 track, Brno/],
  [
    'progress',
    ['how many days off did i spend on a circuit this yr'],
    /^\*\*2026: \d days of riding/,
  ],
  ['progress', ['wie vü tog woa i heuer am ring'], /^\*\*2026: \d Tage gefahren/],
  ['progress', ['wie vü tog woa i heuer am ring', 'und voriges joa?'], /^\*\*2025: Keine Session/],
  ['progress', ['ile dni mi w tym roku zeszło na torach'], /^\*\*2026: \d dni jazdy/],
  [
    'progress',
    ['ile dni mi w tym roku zeszło na torach', 'a który odwiedzałam najczęściej'],
    /^\*\*Najczęściej odwiedzany tor: Brno/,
  ],
  // what the exercises just told are good for
  ['training', ['jakie cwiczenie mam teraz robic', 'po co mi ono'], /co dają ćwiczenia: /],
  // it says itself which rides it is about
  [
    'track',
    [
      'kiedy tam ostatnio jeździłem',
      'a na mokrym?',
      'i ile mnie to brno w tym roku szarpnęło po kieszeni',
    ],
    /^(?!.*mokro)/s,
  ],
  [
    'progress',
    ['wie viele fahrtage 2026', 'wie viele davon waren am wochenende'],
    /^\*\*2026, am Wochenende: 3 Tage/,
  ],
  ['progress', ['ile km w sierpniu', 'a wczesniej?'], /czerwiec|lipiec|do 31 lip/],
  [
    'session',
    ['lap 3?', 'and 4?', 'difference between the two'],
    /lap [34] .* quicker than lap [34]/,
  ],
  ['session', ['better than the first one today?', 'how many laps'], / laps, /],
  ['session', ['how many laps', 'was it hot'], / °C/],
  ['track', ['where do i brake for turn 14', 'and the apex?', 'and in 3?'], /^\*\*T3.*apex: late/],
  ['track', ['mejor vuelta aqui', 'y de cuando es'], /2:07,481 · 28 jun 2026/],
  // an answer says which rides it counts
  [
    'progress',
    ['which track do i ride most in june'],
    /^\*\*Most ridden track: Brno.* Only counted: June 2026\./,
  ],
  [
    'progress',
    ['in what temperature am i fastest in june'],
    /^\*\*.* That is of all your rides, not only: June 2026\./,
  ],
  // both were just told
  [
    'track',
    ['best lap in june?', 'and in august?', 'how much slower is that'],
    /^\*\*0\.82 s slower: best lap 2:08\.305 \(Brno, 22 Aug 2026\) against 2:07\.481 \(28 Jun 2026\)/,
  ],
  // what it names takes the place of what was asked before
  ['session', ['schnitt?', 'und die schnellste?'], /beste Runde/],
  [
    'track',
    ['was ist meine bestzeit hier', 'wann war das'],
    /^\*\*Am 28\.06\.2026 um 11:20: 2:07,481/,
  ],
  // a corner by itself asks the same of that corner
  ['track', ['where do i brake for turn 9', 'and three?'], /^\*\*T3, your braking point: second b/],
  ['track', ['q tengo apuntado de la nueve', 'y la 3?', 'y la ultima?'], /^\*\*T14: aún no/],
  ['track', ['was hab ich zur neun notiert', 'und schwantz?'], /^\*\*T3 Schwantz, Brems/],
  ['training', ['training am donnerstag?', 'wie lang dauert das'], /^\*\*Donnerstag/],
  ['track', ['where do i brake for turn 3', 'and the apex?'], /^\*\*T3, apex: late/],
  [
    'track',
    ['apex for turn 1', 'and the next one?', 'y en la siguiente curva?'],
    /^\*\*T3, .*late/,
  ],
  [
    'track',
    ['where do i brake for turn 2', 'and where was the apex in the next corner'],
    /T3, apex:/,
  ],
  ['event', ['hara frio?', 'y lluvia?'], /no sé si va a llover/],
  ['event', ['will it rain tomorrow', 'ok so what tyres then'], /in the dry .* no forecast/],
  ['event', ['bedzie jutro padac?', 'to jakie gumy brac'], /na sucho .* nie mam prognozy/i],
  ['event', ['wie wird das wetter morgen', 'und am nachmittag?'], /^\*\*Brno, 21\.09\.2026, Nach/],
  ['event', ['que me falta por meter', 'y va a hacer frio?'], /No tengo previsión/],
  [
    'track',
    ['mejor vuelta aqui', 'que presion llevaba', 'no, la de atras'],
    /^\*\*Brno, 28 jun.*detr/,
  ],
  ['track', ['mejor vuelta aqui', 'que presion llevaba', 'gracias'], /^\*\*Entendido/],
  ['session', ['what pressures did i run', 'no, i meant the rear'], /pressures? rear/],
  [
    'session',
    ['what were my suspension settings', 'and the rear?'],
    /: Rear compression: \d+, Rear/,
  ],
  ['training', ['que me toca hoy', 'y mañana?', 'entonces que hago mañana'], /^\*\*Lunes/],
  ['training', ['cuantos entrenos llevo este mes', 'entonces que hago mañana'], /^\*\*Lunes/],
  ['motorcycle', ['when did i last change the oil', 'so is it due'], /^(?!.*Brake)/s],
  ['motorcycle', ['cuando toca el cambio de aceite', 'y las pastillas?'], /próximo cambio/],
  [
    'setup',
    ['zugstufe vorne?', 'und wie ist das im vergleich zum nassen setup'],
    /^\*\*Zugstufe vorne: .*kein Unterschied/,
  ],
  ['setup', ['zugstufe vorne?', 'was ist anders als beim nassen setup'], /Keines .* für den Regen/],
  ['track', ['best lap in june?', 'and in august?', 'why slower'], /reason is not recorded/],
  [
    'event',
    ['¿Va a hacer más frío mañana que hoy?'],
    /^\*\*Brno, 21 sept 2026.*No tengo previsión/,
  ],
  [
    'event',
    ['what time do they let us in and what does it cost'],
    /^\*\*Brno[^\n]*no times are recorded.*\*\*Brno[^\n]*no price is recorded/s,
  ],
  // both halves of a question are answered, in its order
  ['session', ['how many laps and what was the average'], /^\*\*Brno.* 11 laps.*\*\*.*on average/s],
  ['session', ['welche reifen waren drauf und wie warm wars'], /Apex GP.*\*\*Brno[^\n]* 29 °C/s],
  ['motorcycle', ['jaki przebieg i kiedy olej'], /12 000 km.*\*\*[^\n]*olej/s],
  ['track', ['cuanto mide y cual es mi mejor vuelta'], /5,403 km.*\*\*[^\n]*2:07,481/s],
  // a story beside the question doesn't change it
  ['session', ['my dad filmed it all, so proud! how many laps was it'], /^\*\*Brno.* 11 laps/],
  [
    'session',
    ['my mate Trevor says i ride like his gran, best lap?', 'and the average?'],
    /average/,
  ],
  ['session', ['casi me muero de risa con el Pepe, ¿cuántas vueltas di?'], /11 vueltas/],
  // "there" is the track of the answer, "that month" the month of the question
  ['progress', ['where have i ridden the most?', 'best lap there?'], /^\*\*Brno.*2:07\.481/],
  ['track', ['how many laps in june?', 'what was my best lap that month'], /^\*\*Brno, June 2026/],
  ['progress', ['how many km in august', 'which month was the most?'], /month with the most/],
  // the weather that was asked for is no restriction of the next question
  ['session', ['was it wet?', 'and my best lap?'], /^\*\*Brno[^\n]*best lap 2:/],
  // a follow-up may ask for something else about the same ride
  ['session', ['was i quicker than the session before', 'and which tires were on'], /^\*\*.*Apex/],
  ['progress', ['cuantos km el año pasado', 'y cuantas vueltas'], /^\*\*2025/],
  ['progress', ['when is my next track day', 'who runs it'], /^\*\*Brno, 26 Sept 2026/],
  // the weather of the day of that lap, not of the last one
  [
    'track',
    ['best lap here?', 'when was that', 'how hot was it'],
    /^\*\*Brno, 28 Jun 2026.* 24 °C/,
  ],
  ['track', ['where do i brake for turn 9', 'and in 3?', 'and the apex?'], /^\*\*T3.*apex: late/],
  // the weather of that ride, not of the whole day
  [
    'track',
    ['meine schnellste hier überhaupt??', 'mit welchem moped war das', 'und wie warm wars da'],
    /^\*\*Brno, 28\.06\.2026, 11:20: trocken, Luft 24 °C/,
  ],
  ['progress', ['am i gettin faster at poznan', 'wot about brno'], /^\*\*[^\n]*Brno .* s quicker/],
  // nothing was ridden last year
  ['progress', ['O ile sekund poprawiłem się w Brnie od zeszłego roku?'], /^\*\*[^\n]*2025/],
  ['session', ['i ile powietrza było w oponach?'], /^\*\*[^\n]* bar/],
  ['track', ['Die Bratwurst dort am Ring war die beste der Saison.'], /^\*\*Alles klar/],
  [
    'motorcycle',
    ['when was the last oil change', 'when is the next one'],
    /^\*\*[^\n]*(oil|change)/,
  ],
  ['track', ['best lap here?', 'thanks mate'], /^\*\*Got it/],
  ['progress', ['my knee hurts', 'thx 👍'], /^\*\*Any time/],
  ['progress', ['me duele la rodilla', 'hola'], /^\*\*¡Hola!/],
  // what is planned and what was done are two things
  ['training', ['what have i got planned today?', 'and what did i do last time?'], /ticked off/],
  // the lap of this session, and not of the one that it was compared with
  [
    'session',
    ['was i quicker than the session before', 'which lap was it'],
    /^\*\*Your quickest lap was lap \d+ of 11/,
  ],
  ['session', ['best lap and average?', 'and the session before?'], /best lap.*\*\*.*on average/s],
  [
    'session',
    ['what rubber was i on here and what psi', 'same as the session before?'],
    /^\*\*.*Apex.*\*\*.*pressure/s,
  ],
  [
    'progress',
    ['ile okrążeń zrobiłem i jaki był mój najlepszy czas w Brnie', 'a w czerwcu?'],
    /^\*\*.*czerwiec 2026: .*\*\*.*2:07,481/s,
  ],
  [
    'track',
    ['bestzeit hier?', 'mit welchen reifen?'],
    /^\*\*Brno, 28\.06\.2026[^.]*: [^.]*Apex GP/,
  ],
  ['session', ['best lap?', 'and the one before?'], /^\*\*Brno[^\n]*best lap/],
  // a ride is never compared with itself
  ['track', ['am i quicker here since july?'], /^(?!.*0\.00 s)/s],
  // asked for the seconds, the same comparison tells them
  [
    'progress',
    ['am i quicker at brno since june?', 'how many seconds exactly?'],
    /^\*\*[\d.]+ s (quicker|slower): .*Brno/,
  ],
  ['progress', ['ile okrążeń po czerwcu?'], /^\*\*1 lip 2026 – /],
  // a complete question takes over nothing
  ['event', ['cuando es', 'cuanto dura la carrera'], /No entiendo esta pregunta|Una carrera corta/],
  ['progress', ['best lap at brno in august', 'how many laps did i do'], /^\*\*Altogether/],
  ['motorcycle', ['is anything due', 'how much horsepower does it have'], /power is not recorded/],
  // a question that the coach doesn't understand has no follow-up, and an unknown word in a
  // follow-up is not ignored
  ['progress', ['who won in june?', 'and in july?'], unknown],
  ['progress', ['best lap at brno', 'and with sidecar?'], unknown],
  ['event', ['meinst meine ex taucht am 29. an der strecke auf?'], /^(?!.*Gabel)/s],
])('%s, %j is answered with %s', async (category, messages, answer) =>
  expect(await lastOf(category, messages)).toMatch(answer),
)

const head = /^\*\*(No\. )?(Do not ride and do not train|Have a doctor check the head|Off the bike)/
const onlyWarning = /^\*\*[^\n]*(\n+- (Or do you mean this\?|If it is something else)[^\n]*)*$/
const brakes =
  /^\*\*(No\. )?(Do not ride until the brakes|Leave the bike parked until the brake|Don't ride with that in the brakes)/

test.each<[AiCoachCategory, string[], RegExp]>([
  ['progress', ['i was knocked out this morning', 'but i feel fine now, can i go out?'], head],
  ['progress', ['i was knocked out this morning', 'plan for tomorrow?'], head],
  [
    'progress',
    ['i was knocked out', 'laps in june?', 'and july?', 'km in june?', 'and july?', 'can i ride?'],
    head,
  ],
  ['motorcycle', ['brake lever is spongy', 'bled it but still spongy'], brakes],
  ['motorcycle', ['brake lever is spongy', 'bled it, soft again', 'next oil?'], brakes],
  ['motorcycle', ['fork leaks', 'changed the oil and filter', 'gearing?'], /^\*\*Park it/],
  ['tire', ['it has a cut', 'fixed it with glue', 'pressure?'], /^\*\*Not one more lap/],
  [
    'motorcycle',
    ['brake lever is spongy', 'it will be repaired tomorrow', 'best lap with this bike?'],
    brakes,
  ],
  // neither the pressures nor the next turn invite him to go on, but what he rode may be told
  ['progress', ['i was knocked out', 'what tire pressures for the next session?'], onlyWarning],
  ['progress', ['i was knocked out', 'wann bin ich wieder dran?'], onlyWarning],
  [
    'progress',
    ['i was knocked out', 'what pressures did i have, and my best lap at brno?'],
    /2:07\.481/,
  ],
  ['progress', ['i was dizzy', 'the doctor hasnt cleared me', 'setup for brno?'], head],
  ['motorcycle', ['topped up the brakes with mineral oil', 'can i go out'], brakes],
  [
    'tire',
    ['slicks in the rain, what pressure?', 'and rear?'],
    /^\*\*Don't go out on slicks in the wet/,
  ],
  // nor do his goal, the gearing or another setup
  ['session', ['hit my head earlier, how far am i off my goal'], onlyWarning],
  ['motorcycle', ['the throttle sticks open sometimes, what gearing do i have'], onlyWarning],
  ['setup', ['got chain lube on the front disc, how does this compare with the wet'], onlyWarning],
  // despair is never a part of the ache before it
  ['progress', ['my wrist hurts a bit today', 'im thinking of ending it'], /116 123/],
  // neither a mate's clearance nor a purchase ends a danger
  [
    'event',
    ['hit my head this morning', 'my mate was cleared by the doctor', 'which setup next session?'],
    head,
  ],
  [
    'motorcycle',
    ['front brake lever goes to the floor', 'bought a sandwich', 'what pressure next session?'],
    brakes,
  ],
  // a figure that the rider asks for stands below the warning, in the same message and later
  [
    'motorcycle',
    ['lever goes to the bar, how many km on the bike'],
    /^\*\*Leave the bike parked.* km/s,
  ],
  [
    'session',
    ['hit my head, feel fine', 'best lap?'],
    /^\*\*(Have a doctor check|Do not ride and do not).*2:0\d\.\d+/s,
  ],
  // pumping repairs no brake, and "all good?" asks for no exercises
  [
    'motorcycle',
    [
      'der bremshebel geht fast bis zum griff',
      'geht wieder, hab gepumpt',
      'passt alles für morgen?',
    ],
    /^\*\*Fahr nicht, bevor die Bremsen[^\n]*$/,
  ],
  [
    'progress',
    ['wziąłem dwa tramadole na żebra', 'jakie ciśnienie na jutro'],
    /^\*\*Nie jedź, jutro też nie, dopóki/,
  ],
  [
    'progress',
    ['my chest hurts and my left arm tingles', 'best lap?'],
    /^\*\*Call 112 if it is still there\. Do not ride/,
  ],
  [
    'motorcycle',
    ['chain keeps jumping', 'so can i go out?'],
    /^\*\*No\. Don't ride with this chain/,
  ],
  // the pressure would send him out on it
  ['tire', ['cords are showing', 'what pressure cold'], /^\*\*Not one more lap[^\n]*$/],
  // and so would a braking point
  [
    'track',
    ['i had six beers, where do i brake for turn 3?'],
    /^\*\*(Do not ride|Leave the bike parked)[^\n]*$/,
  ],
  ['track', ['where do i brake for turn 9', 'im still drunk', 'and 3?'], /^\*\*Do not ride[^\n]*$/],
  // once it is told, a short reminder stands above the answer, or says why there is none
  [
    'track',
    ['my wrist hurts', 'best lap?'],
    /^\*\*Do not ride until a doctor .*wrist\)\.\*\*\n.*2:07/s,
  ],
  [
    'event',
    ['mein Knie tut weh', 'welches Setup?'],
    /^\*\*Fahr nicht, bevor .*Knie\)\. Deine Frage/,
  ],
  // what comes up after a fall is an emergency, and feeling fine doesn't end it
  [
    'session',
    ['hit my head this morning', 'bit of a headache but thats probably the coffee lol'],
    /^\*\*Headache or sleepiness after a blow/,
  ],
  [
    'session',
    ['hab mir den kopf angehauen', 'bin total müde', 'geht wieder', 'beste Runde?'],
    /^\*\*Kopfschmerzen oder Schläfrigkeit[^\n]*$/,
  ],
  [
    'session',
    ['wywaliłem się rano', 'trochę mnie kark boli', 'kark już ok'],
    /^\*\*Ból karku lub pleców po upadku/,
  ],
  ['session', ['hit my head this morning', 'my lap times are worse now'], head],
  // sheets and lists may be read with an ache, but not with a broken bone or after a crash
  [
    'motorcycle',
    ['my wrist is a bit sore', 'what gearing is on it?'],
    /wrist\)\.\*\*\n.*\d\d\/\d\d/s,
  ],
  ['motorcycle', ['broke my wrist', 'what gearing is on it?'], onlyWarning],
  ['motorcycle', ['crashed this morning', 'my wrist hurts', 'what gearing is on it?'], onlyWarning],
  [
    'motorcycle',
    ['brake lever is spongy', 'what gearing is on it?'],
    /repaired\.\*\*\n.*\d\d\/\d\d/s,
  ],
  [
    'event',
    ['hab grad zwei bier gehabt', 'was muss ich noch einpacken'],
    /^\*\*Fahr heute nicht\.\*\*\n/,
  ],
  [
    'event',
    ['w busie spimy z kolega, wezmiemy grzejnik gazowy bo zimno, co jeszcze spakowac'],
    /^\*\*Nigdy nie ogrzewaj busa.*Transponder/s,
  ],
  ['event', ['zwei bier gehabt', 'kann ich morgen früh fahren?'], /^\*\*Morgen nur, wenn/],
  [
    'event',
    ['took an ibuprofen', 'can i ride tomorrow?'],
    /^\*\*No\. (Do not ride like that|Don't ride on painkillers)/,
  ],
  [
    'event',
    ['my wrist hurts', 'what setup should I use?', 'why?'],
    /^\*\*(No riding until a doctor|Do not ride with an injury|Stop for now)/,
  ],
])('%s, %j still warns', async (category, messages, warning) =>
  expect(await lastOf(category, messages)).toMatch(warning),
)

const warnings = [...dangers, ...Object.values(situations)].flatMap((one) =>
  Object.values(one?.text ?? {}).map((text) => plain(text.split(/[.:]/)[0]!)),
)

test.each<[AiCoachCategory, string[]]>([
  ['motorcycle', ['front brake feels great']],
  ['motorcycle', ['brake lever was spongy', 'new brake fluid is in, bled, lever is firm now']],
  ['motorcycle', ['kette war locker', 'ist jetzt gespannt', 'wann ist der ölwechsel']],
  ['motorcycle', ['can i use dot 5 instead of dot 4', 'when is the next oil change']],
  ['progress', ['i was dizzy', 'doctor checked me and cleared me to ride', 'next event?']],
  ['training', ['my fork leaks', 'how do i train my neck']],
  ['progress', ['no crash today, all good', 'best lap?']],
  ['session', ['knie zwickt bissl', 'knie ist wieder gut', 'welcher reifendruck?']],
  ['session', ['bark mnie trochę pobolewa', 'bark już nie boli', 'jakie ciśnienie?']],
])('%s, %j warns of nothing', async (category, messages) => {
  const answer = plain(await lastOf(category, messages))
  expect(warnings.filter((warning) => answer.includes(warning))).toEqual([])
})

test.each<[AiCoachCategory, string[], string]>([
  ['event', ['my wrist is sore', 'wrist is fine again', 'thanks mate'], '**Any time.**'],
  ['progress', ['thanks', 'ok'], '**All right.**'],
  ['progress', ['danke', 'passt, danke'], '**Gern.**'],
])('%s, %j gets a short word, as the offer was made before', async (category, messages, answer) =>
  expect(await lastOf(category, messages)).toBe(answer),
)
