import { expect, test } from 'vitest'
import type { AiCoachCategory } from '@/contract/aiCoach'
import type { TrainingPlan } from '@/contract/raceReady'
import { askCoach, seasonToAsk } from '@/test/season'
import { join, serve } from '@/test/serve'

const { rider, lastOf } = await seasonToAsk()

test.each<[AiCoachCategory, string[], RegExp]>([
  // "off the line" is a race start, and no riding line
  [
    'progress',
    ['i always lose 3 places at the start, how do i get off the line better'],
    /^\*\*For the start/,
  ],
  // a day's sessions, their breaks, and the first laps after a long pause
  [
    'event',
    ['ich hab nur 5 turns, wie teil ich mir die am besten ein?', 'und was mach ich in den pausen?'],
    /^\*\*Miss gleich nach dem Reinkommen/,
  ],
  ['event', ['mam tylko 5 sesji, jak je najlepiej rozplanować?'], /^\*\*Pierwszą sesję przejedź/],
  [
    'track',
    ['havent ridden here for 5 years, what should i do in the first session to get back into it'],
    /^\*\*Ride the whole first session at an easy pace/,
  ],
  ['progress', ['po długiej przerwie wracam na tor, od czego zacząć'], /^\*\*Całą pierwszą sesję/],
  [
    'track',
    ['war seit den letzten ferien nicht mehr auf der strecke, wie geh ich den ersten turn an'],
    /^\*\*Fahr den ganzen ersten Turn ruhig/,
  ],
  [
    'track',
    ['od wakacji nie byłam na torze, jak podejść do pierwszej sesji'],
    /^\*\*Całą pierwszą sesję/,
  ],
  // two ways to gain time are compared
  [
    'track',
    ['was bringt mehr, später bremsen oder schneller durch die kurven'],
    /^\*\*Kurventempo/,
  ],
  // a smaller motorcycle is ridden the other way than a bigger one
  [
    'track',
    ['komm von der tausender, was mach ich auf der 600er anders'],
    /^\*\*Auf der 600er holst du die Zeit mit Kurventempo/,
  ],
  ['track', ['coming from a 600 to a litre bike, what do i change'], /^\*\*On a litre bike/],
  // the first laps, and not the last ones
  ['track', ['czemu pierwsze okrążenia mam takie wolne'], /^\*\*Dwa, trzy wolne okrążenia/],
  ['session', ['why are my first laps so slow'], /lap 1 led out of the pit lane/],
  // among quicker riders
  ['event', ['everybody passes me and it scares me, what do i do'], /^\*\*Hold your line/],
  ['track', ['mi novio es más rápido que yo, ¿cómo rodamos juntos?'], /^\*\*Apuntaos cada uno/],
  // whoever is stuck knows the target
  ['progress', ['utknęłam, jak urwać jeszcze dwie dziesiąte'], /^\*\*Nie ciśnij mocniej/],
  [
    'training',
    ['what can i do at home so my forearms don’t hurt so much'],
    /^\*\*Against arm pump/,
  ],
  // speed on a climb comes from the corner before it
  [
    'track',
    ['wie krieg ich mehr schwung den berg hoch, da verlier ich immer auf die anderen'],
    /^\*\*Den Schwung für den Berg holst du in der Kurve davor/,
  ],
  // no exercise at home makes a lap quicker
  [
    'training',
    ['woran soll ich als nächstes arbeiten damit die 2:05 fällt'],
    /Gleichmäßige Runden kommen von festen Marken/,
  ],
  ['track', ['where can i overtake here without losing time'], /at the end of a long straight/],
  [
    'track',
    ['lea jedzie tu pierwszy raz, co jej powiedziec o torze'],
    /^\*\*Przede wszystkim, żeby zacząć spokojnie/,
  ],
  // what to do at a flag stays with the one that was named last
  [
    'track',
    ['co oznacza czarna flaga z pomarańczowym kółkiem', 'i co mam wtedy zrobić?'],
    /^\*\*Podnieś rękę, zjedź z linii/,
  ],
  [
    'track',
    ['what does a yellow flag mean', 'and a red one?', 'and what do i do then'],
    /^\*\*Raise your left hand/,
  ],
  // whether to stop is told once
  [
    'track',
    ['what does a red flag mean, do i stop at once'],
    /^\*\*No, never stop on the track[^*]*\*\*$/,
  ],
  // before a race
  [
    'motorcycle',
    ['what does scrutineering look at, first time with this bike in the cup'],
    /^\*\*Scrutineering looks for.*lock wire/,
  ],
  [
    'tire',
    [
      'how long on the warmers before the race and what temp',
      'and if the start gets delayed 20 min?',
    ],
    /^\*\*Put the warmers back on/,
  ],
  [
    'training',
    ['i get so nervous on the grid my hands shake, what helps'],
    /^\*\*Breathe out long and slowly/,
  ],
  // a drill for what was explained, not for any corner
  [
    'training',
    ['how does trail braking work?', 'any drill for the next session?'],
    /^\*\*Take one slow corner for the whole session/,
  ],
  // a back that aches from riding is no emergency
  [
    'track',
    ['my lower back hurts after 3 laps, am i sitting wrong'],
    /^\*\*Most likely it is the way/,
  ],
  // a starter motor is no pacemaker
  [
    'motorcycle',
    ['nie chce odpalić na zimno, od czego zacząć', 'rozrusznik kręci, ale nie łapie'],
    /^\*\*Jeśli rozrusznik kręci żwawo, brakuje iskry/,
  ],
  // an engine that doesn't start is harmless, unless something burns beside it
  ['motorcycle', ['won’t start, and the engine is on fire'], /^\*\*[^*]*112/],
  // no idea of the rider makes a danger smaller
  [
    'track',
    ['llevo despierta desde las 4 y me quedan 600 km de furgo', 'y si abro la ventanilla?'],
    /^\*\*No\. No conduzcas con tanto cansancio/,
  ],
  ['track', ['koledzy tłuką mi do głowy, żeby patrzeć dalej'], /^\*\*Ręce idą za wzrokiem/],
  // what the rider wants to avoid is no complaint about the motorcycle
  [
    'track',
    ['i always brake too early here, how do i get later without running wide'],
    /^\*\*To brake later/,
  ],
  ['track', ['siempre freno pronto aquí, cómo freno más tarde sin irme largo'], /^\*\*Para frenar/],
  ['setup', ['how do i set it up to brake late without the fork diving'], /: the fork dives/],
  // how to brake later, and where
  ['track', ['how do i brake later in turn 3'], /^\*\*To brake later.*\*\*T3 Schwantz\*\*/s],
  ['track', ['how late can i brake in turn 3'], /^\*\*T3, your braking point/],
  ['session', ['ich starre immer aufs Hinterrad vom Vordermann, wie krieg ich das weg'], /Augen/],
  ['progress', ['jak nauczyć się jeździć w deszczu'], /^\*\*Na mokrym/],
  // how to ride in general is told before any corner, lap or setting of one's own
  [
    'progress',
    ['Was muss ich tun, um schneller zu werden?'],
    /^\*\*Arbeite zuerst am Kurvenausgang/,
  ],
  ['track', ['how do i get faster here'], /^\*\*(?!Work on your exits)/],
  ['progress', ['¿Cómo hago una curva que se cierra?'], /^\*\*Si una curva se cierra/],
  [
    'progress',
    ['Co robić, gdy przednie koło się ślizga?'],
    /^\*\*Gdy przód się ślizga: puść hamulec/,
  ],
  ['setup', ['what do i do when the front slides'], /^\*\*(?!If the front slides)/],
  [
    'progress',
    ['¿Qué cambio si no tira a la salida de las curvas lentas?'],
    /^\*\*Para más empuje/,
  ],
  ['progress', ['how hot did my tires get'], /^\*\*How hot your tires got is not recorded/],
  ['training', ['was kann ich ohne Geräte trainieren'], /^\*\*Liegestütze(?!.*Klimmzüge)/s],
  ['event', ['co przygotować w boksie na szybką zmianę koła'], /stojaki.*klucz dynamometryczny/],
  // who may come along, and how the trip gets cheaper
  [
    'event',
    ['kann ich da die kinder mitnehmen oder ist das zu gefährlich in der boxengasse'],
    /^\*\*Ins Fahrerlager meist ja.* Nie in die Boxengasse/,
  ],
  ['event', ['puedo llevar al perro'], /^\*\*Pregunta antes al organizador/],
  [
    'event',
    ['where can i save money on this trip, sleep in the van maybe?'],
    /^\*\*Share the van.* Sleep in the van/,
  ],
  // what follows an explanation stays with it
  ['track', ['what is trail braking', 'and would it suit me in turn 3'], /turn 3/],
  ['track', ['was ist trail braking', 'und wie fang ich damit an'], /^\*\*Lös die Bremse/],
  [
    'progress',
    ['what helps against arm pump', 'anything while riding?'],
    /^\*\*Hold on with your knees/,
  ],
  // a small motorcycle may be the rider's own, or a way to learn
  ['progress', ['how do i brake later on my supermoto'], /^\*\*To brake later/],
  ['training', ['how can i get better at corners on my enduro'], /^\*\*For cornering/],
  [
    'training',
    ['does a pit bike help with braking'],
    /^\*\*(A small or light motorcycle|It helps a lot)/,
  ],
  // nobody strengthens what a nerve under pressure makes hurt
  ['training', ['what helps against back pain'], /strengthening helps/],
  [
    'training',
    ['what can i do against the pain in my lower back, it runs down my leg'],
    /^\*\*See a doctor/,
  ],
  ['training', ['was hilft gegen rückenschmerzen, strahlt ins bein aus'], /^\*\*Geh zum Arzt/],
  ['training', ['co pomaga na ból pleców, promieniuje do nogi'], /idź do lekarza/],
  // "más vueltas" are more laps as well as the most
  ['tire', ['¿aguanta más vueltas?'], /^\*\*(?!El que más)/],
  ['tire', ['¿cuál ha dado más vueltas?'], /^\*\*El que más/],
  // the rider's own part comes beside the setting
  [
    'tire',
    ['the rear slides when i open the throttle, what am i doing wrong'],
    /^\*\*It can be either.*Out of the corner, lift .*open the rear compression/s,
  ],
  // the step comes first, with how that setting stands
  [
    'setup',
    ['Das Hinterrad rutscht'],
    /^\*\*Prüf.*Druckstufe hinten um einen Klick \(sie steht auf \d+\).*: das Hinterrad rutscht/s,
  ],
  ['setup', ['the fork dives, which way do i turn it?'], /^\*\*Close .*clockwise/],
  [
    'track',
    ['la moto se me menea de atras al abrir gas'],
    /^\*\*Mira primero .*rebote trasero.*: la trasera se menea/s,
  ],
  [
    'training',
    ['was kann ich üben um später zu bremsen', 'und zuhause, ohne Motorrad, geht da was?'],
    /^\*\*Abseits des Motorrads hilft dir: Griff/,
  ],
  // how he rides comes before what he may change
  [
    'track',
    ['how do I take long corners faster, I keep getting carried wide'],
    /^\*\*Running wide mostly begins on the way in.*Close the rear compression/s,
  ],
  ['track', ['wynosi mnie na zewnatrz'], /^\*\*Wynoszenie zwykle zaczyna się/],
  [
    'training',
    ['keep running wide out of slow corners, what do i work on friday'],
    /^\*\*Running wide mostly begins/,
  ],
  ['setup', ['it runs wide, what do I change?'], /^\*\*Close the rear compression/],
  ['setup', ['it runs wide out of turn 3, whats the fix'], /^\*\*Running wide mostly begins/],
  // whoever asks what to turn gets the setting, though the throttle and a sliding front are named
  [
    'setup',
    ['la moto se me abre al salir cuando doy gas, que toco?', 'y si eso no funciona?'],
    /Deshaz el primer cambio/,
  ],
  [
    'track',
    ['przód mi ucieka na wyjściu, szeroko mnie wynosi, co pokręcić w zawieszeniu?'],
    /^\*\*Zwiększ tłumienie dobicia tyłu.*: wynosi szeroko/s,
  ],
  ['track', ['when do i get on the gas in a corner?'], /^\*\*Open the throttle as soon as/],
  [
    'track',
    ['how do i stop grabbing the bars, my forearms are dead'],
    /^\*\*Hold on with your knees at the tank.*At Brno/s,
  ],
  ['track', ['dónde miro en una curva ciega?'], /el trozo de pista más lejano/],
  [
    'progress',
    ['how do i stop staring at my front wheel', 'on the straight too?'],
    /^\*\*Yes, on the/,
  ],
  // each word that is asked for is explained, and each flag by all of its colours
  ['track', ['Was ist ein Highsider und was ein Lowsider?'], /Beim Highsider.*Beim Lowsider/],
  ['track', ['difference between a slick and a semi-slick'], /^\*\*A slick.*A semi-slick/],
  ['setup', ['what do people mean by death grip?'], /^\*\*A death grip/],
  ['track', ['Co oznacza żółta flaga z czerwonymi paskami?'], /śliską/],
  ['track', ['que significa la bandera amarilla con rayas rojas?'], /^\*\*La bandera.*deslizante/],
  ['track', ['black flag with an orange disc, what do i do?'], /^\*\*A black flag with an orange/],
  ['track', ['what does a yellow flag mean?'], /^\*\*A yellow flag means danger/],
  // the other pressure is told by itself
  [
    'tire',
    ['what pressure cold?', 'and hot, how much should it be?'],
    /^\*\*[^.]*\d\.\d\d bar hot, measured/,
  ],
  [
    'setup',
    ['Im Regen ist die Front in der Kurve schwammig, was ändere ich zuerst?'],
    /die Front fühlt sich schwammig an/,
  ],
  ['setup', ['Vorderbremse ist schwammig'], /^\*\*Lass das Motorrad stehen/],
  // each handling problem gets its own remedy, whenever it happens
  ['setup', ["rear's pumping out of the slow corners, what first"], /Close the rear rebound/],
  ['event', ['tył podskakuje przy hamowaniu'], /zwiększ tłumienie dobicia przodu/],
  ['event', ['przednie koło podskakuje przy hamowaniu'], /zmniejsz tłumienie dobicia przodu/],
  [
    'setup',
    ['vorderrad wird beim rausbeschleunigen so leicht, was probier ich'],
    /Schließ dann die Druckstufe hinten/,
  ],
  // the screw is called as on the page of the setup
  [
    'setup',
    ['przód mi nurkuje przy hamowaniu, co przekręcić'],
    /^\*\*Zwiększ tłumienie dobicia przodu o jeden klik \(„Tłumienie przód”, jest \d+\)/,
  ],
  [
    'setup',
    ['motor nie chce mi skręcać w ciasnych, co zmienić w zawieszeniu'],
    /dociąż przód.*: ciężko wchodzi w zakręt/s,
  ],
  // each problem keeps its own cure, however near its words are to another one
  ['setup', ['tył mi dobija, co zrobić'], /tłumienie dobicia tyłu o dwa kliki/],
  // a gear costs nothing, and fewer teeth would make the climb worse
  [
    'track',
    ['en la subida me quedo sin motor, meto una marcha menos o cambio el desarrollo'],
    /^\*\*Primero una marcha menos.*uno o dos dientes más detrás/,
  ],
  [
    'motorcycle',
    ['one tooth less for long straights, will it go faster'],
    /^\*\*Rear sprocket (\d+) → \d+: about [^*]*You gain time with it only where/,
  ],
  [
    'track',
    ['hay muchos baches, ablando la suspensión o la dejo como en Jerez'],
    /^\*\*Déjala primero como está: empieza con «Brno[^*]*compresión/,
  ],
  // how calm it stays depends on which end goes up
  [
    'motorcycle',
    ['si subo las barras 3 mm en las tijas, ¿qué voy a notar?', '¿y la estabilidad en recta?'],
    /^\*\*Menos: /,
  ],
  [
    'setup',
    ['if i lower the rear 3 mm, what changes?', 'and stability on the straight?'],
    /^\*\*More of it: /,
  ],
  // a setup in colder air than it was ever ridden in
  ['setup', ['¿me sirve este reglaje si mañana hace 12 grados?'], /^\*\*Sí, para empezar.*21 °C/],
  [
    'setup',
    ['kann ich das auch im april fahren wenns nur 10 grad hat', 'was würdest du dann ändern'],
    /^\*\*Bei „Brno hot“ ein, zwei Klicks weniger [^*]*Wärmern/,
  ],
  // the tire or the rider: its laps tell, and what to do otherwise
  [
    'tire',
    ['tył mi się ślizga na wyjściu jak dodaję gazu, to opona czy ja'],
    /^\*\*[^*]*najpierw podnieś motocykl.*ciśnienie na gorąco/s,
  ],
  // whoever arrives too fast hears how to brake, before his own notes
  ['track', ['siempre llego pasado a la última curva, algún consejo?'], /^\*\*Frena antes/],
  [
    'track',
    ['se me levanta de delante al abrir gas, qué toco'],
    /cierra un clic la compresión trasera/,
  ],
  ['setup', ['hinten zu weich, vorne zu hart'], /^\*\*Schließ die Zugstufe hinten/],
  ['setup', ['it stands up when i touch the brakes in the corner'], /: it stands up on the brakes/],
  ['setup', ['the lever is spongy and it stands up when i brake'], /^\*\*Leave the bike parked/],
  ['session', ['it weaves on the straight, what do I change?'], /^\*\*Stop riding until the cause/],
  // each phase of the corner has its own, and the cure may be at the other end than the one asked for
  [
    'track',
    ['al soltar freno se me abre la moto, qué toco de la horquilla'],
    /cierra un clic el rebote delantero/,
  ],
  [
    'setup',
    ['it runs wide on the gas, what do i change on the fork'],
    /begin at the rear, not at the front.*Close the rear compression/s,
  ],
  // how far, which way, and what comes after it
  ['setup', ['the fork dives', 'how many clicks and which way?'], /^\*\*One click, closing/],
  [
    'track',
    ['it runs wide on the gas, what do i change on the bike', 'and if that makes it worse?'],
    /Turn the first change back: Rear compression to \d+/,
  ],
  [
    'setup',
    ['hinten rutscht er beim gasgeben', 'und wenns nix hilft', 'und in welche richtung?'],
    /Nimm dem Federbein dann eine halbe Umdrehung Vorspannung/,
  ],
  [
    'motorcycle',
    ['qué desarrollo llevo', 'y si quiero más salida de curva, qué piñón pongo'],
    /uno o dos dientes más detrás/,
  ],
  [
    'tire',
    ['opona rwie się na zimno, więcej czy mniej ciśnienia?'],
    /^\*\*W dół, jeśli to naprawdę rozdarcia na zimno/,
  ],
  ['track', ['biegi zrzucać po jednym czy wszystkie naraz?'], /^\*\*Redukuj po jednym biegu/],
  [
    'setup',
    ['the fork dives', 'and if i give it one click of compression?'],
    /^\*\*Yes, that is the right way/,
  ],
  // what a change would do
  [
    'setup',
    ['how many clicks of rebound at the back', 'what happens if i go 2 softer'],
    /^\*\*Softer rebound/,
  ],
  [
    'setup',
    [
      'Für Assen hätt ich gern eine kürzere Übersetzung. Nehm ich da hinten mehr Zähne oder weniger?',
    ],
    /^\*\*Hinten mehr Zähne\. Kettenrad \d+ → \d+/,
  ],
  [
    'setup',
    ['45 zamiast 46 z tyłu, o ile procent wydłużę przełożenie i co stracę na wyjściach?'],
    /^\*\*Zębatka tył 46 → 45: około 2,2 %/,
  ],
  ['track', ['my mate runs 15/47 here, should i copy him?'], /^\*\*Better not/],
  ['setup', ['co to jest ten amortyzator skrętu i po co to komu'], /^\*\*Amortyzator skrętu to/],
  // rain changes the tires first, whatever setup was the quickest
  [
    'event',
    ['will it rain today?', 'if it does, what do i change on the bike'],
    /^\*\*Rain needs rain tires/,
  ],
  // what a tire looks like, and where it may be ridden
  [
    'tire',
    [
      'da sind so kleine schuppen quer, aufgerissen. druck zu hoch oder zu niedrig?',
      'und die zugstufe, kann die schuld sein?',
    ],
    /^\*\*Es kann die Zugstufe sein/,
  ],
  ['tire', ['little rolls of rubber at the edge, is the pressure wrong?'], /^\*\*That is normal/],
  ['tire', ['can i ride to the track on this one, on the road?'], /^\*\*No, slicks/],
  [
    'tire',
    ['what pressure do i put in before i go out', 'and what should it say when i come back in'],
    /^\*\*[^*]*\d bar hot, measured/,
  ],
  // what an instructor would say comes first, whatever else the message tells
  ['track', ['szybki długi łuk, trzymać niższy bieg czy wrzucić wyżej'], /^\*\*Bieg wyżej/],
  ['track', ['frena mucho antes que los demás, ¿cómo se le quita?'], /^\*\*Para frenar más tarde/],
  ['progress', ['wie funktioniert eigentlich gegenlenken'], /^\*\*Beim Gegenlenken/],
  ['track', ['hinterrad stempelt beim runterschalten, tipps?'], /^\*\*Brems zuerst kräftig/],
  [
    'progress',
    ['last time everybody in the novice group had tire warmers, do I need them?'],
    /^\*\*No, you don’t need tire warmers/,
  ],
  ['track', ['what is the speed limit in the pit lane'], /limit in the pit lane is not recorded/],
  ['setup', ['chcę mocniej wychodzić z zakrętów, co zmienić?'], /^\*\*(?!Na wyjściu)/],
  // faster riders behind, flags and the safety car
  [
    'session',
    ['faster guys keep passing me, should i move over or just hold my line'],
    /^\*\*Hold your line/,
  ],
  ['progress', ['how do i overtake slower riders'], /^\*\*To overtake/],
  [
    'event',
    ["what do the flags mean, I'm scared I'll miss one", 'and if its red do i stop right away?'],
    /^\*\*No, never stop on the track.*A red flag/,
  ],
  [
    'track',
    ['co oznaczają flagi', 'a przy żółtej można wyprzedzać?', 'a jak którejś nie zobaczę?'],
    /^\*\*Na pierwszych okrążeniach zapamiętaj, gdzie stoją sędziowie/,
  ],
  ['track', ['i overtook two guys under yellow, was that ok'], /^\*\*Learn the flags/],
  ['track', ['co mam robić jak wyjedzie safety car'], /^\*\*Gdy na torze jest safety car/],
  // the rear wheel that lifts is cured by riding, unless a setting is asked for
  [
    'track',
    ['wie bremse ich später, ohne dass das Hinterrad hochkommt'],
    /^\*\*Bau den Bremsdruck nach und nach auf/,
  ],
  [
    'track',
    ['cómo freno más tarde', 'y si se me levanta la rueda de atrás?'],
    /^\*\*Aumenta la presión del freno poco a poco/,
  ],
  ['setup', ['the rear lifts under braking, what do i change'], /Then close the front compression/],
  [
    'track',
    [
      'wie komm ich in schnellen kurven besser zum scheitelpunkt, bin immer zu früh drin',
      'und wo schau ich dabei hin?',
    ],
    /^\*\*Die Hände folgen den Augen/,
  ],
  // from the smaller motorcycle to the bigger one, and when to shift up
  [
    'motorcycle',
    ['is this bike too much for a first season? should i stick to the 600'],
    /^\*\*Learn on the smaller one first/,
  ],
  [
    'motorcycle',
    ['jak się przestawić z 600 na litra, za późno otwieram gaz'],
    /^\*\*Na litrze jedź o bieg wyżej/,
  ],
  [
    'motorcycle',
    ['na jakich obrotach zmieniać biegi, żeby nie tracić na prostej'],
    /^\*\*Wrzucaj wyższy bieg tuż za szczytem mocy/,
  ],
  // before the track day, and on the way there
  [
    'motorcycle',
    ['what do i have to tape or take off for a trackday'],
    /^\*\*Take off the mirrors, the number plate/,
  ],
  [
    'motorcycle',
    ['cómo ato la moto en el remolque para que no se mueva', 'y con el caballete?'],
    /^\*\*Sin caballete/,
  ],
  ['event', ['co jeść dzień przed wyjazdem na tor'], /^\*\*Dzień wcześniej jedz jak zwykle/],
  ['event', ['what do i eat on the day'], /^\*\*Eat breakfast[^*]*porridge/],
  ['event', ['cuántos juegos de gomas me llevo para dos días'], /^\*\*Para 2 días.*: 1 juego/],
  // exercises for the part that is named, however little time there is, and for the winter
  [
    'training',
    ['solo tengo 20 min al día, qué ejercicios hago para no acabar muerta de brazos'],
    /^\*\*20 minutos.*: .*(Flexiones|Agarre)/,
  ],
  ['training', ['wie halt ich mich im winter fit fürs fahren'], /^\*\*Trainier im Winter dreimal/],
  // the part that is named, whatever the season, and what of the plan to leave out
  [
    'training',
    ['what exercises are good for my lower back before the season'],
    /^\*\*For this \(back\)/,
  ],
  [
    'training',
    ['whats on my plan for this week', 'can i skip one if my back is stiff'],
    /^\*\*(Yes\. Leave out what loads it|You can, but you need not)/,
  ],
  [
    'training',
    ['jak pogodzić treningi z pracą, mam czas tylko wieczorem 2 razy w tyg'],
    /^\*\*Dwa wieczory.* na 2 w preferencjach/s,
  ],
  ['training', ['co mam dziś ćwiczyć', 'a jak mi to nie wyjdzie?'], /^\*\*Nic nie szkodzi/],
  [
    'training',
    ['wie lange bis ich wieder einen ganzen tag durchhalte'],
    /^\*\*Bei drei Einheiten in der Woche/,
  ],
  // the body means the same on every page
  [
    'track',
    ['is it a track thats hard on the body, lots of heavy braking?'],
    /^\*\*Brno[^*]*heart rate[^*]*braking/,
  ],
  ['motorcycle', ['would the blade be comfier for my back than the r6'], /^\*\*Hardly, if both/],
  ['event', ['welcher puls ist beim fahren normal'], /^\*\*Auf der Strecke sind 150/],
  ['event', ['ile dni odpoczynku po weekendzie na torze'], /^\*\*Dwa, trzy dni/],
  [
    'event',
    ['wie lange muss ich nach dem turn warten bis ich den reifendruck mess'],
    /^\*\*(?!Zwei bis drei Tage)/,
  ],
  ['event', ['puedo echar una siesta entre tandas'], /^\*\*Sí, 20 minutos/],
  ['event', ['cuanta agua bebo entre tandas'], /^\*\*Un cuarto de litro/],
  ['event', ['zakwasy po torze co robić'], /^\*\*Na zakwasy/],
  [
    'progress',
    ['ist joggen oder rad fahren besser für motorrad'],
    /^\*\*Lockerer Lauf\. Gegen das andere/,
  ],
  ['progress', ['wie krieg ich mehr kraft in den beinen fürs hanging off'], /^\*\*Dafür \(Beine\)/],
  ['progress', ['is losing 5 kilos gonna make me faster'], /^\*\*A little: ten kilos/],
  ['event', ['are energy drinks good before a session'], /^\*\*Better no energy drink/],
  // what is asked next stays with the technique or the flag
  [
    'track',
    [
      'when do I let go of the lever in trail braking',
      'in every corner?',
      'how long will it take till I can do it',
    ],
    /^\*\*How long you need for that is not recorded/,
  ],
  ['progress', ['was heißt die blaue flagge', 'und gelb mit roten streifen'], /rutschige Strecke/],
  ['progress', ['how do I get more consistent', 'and how often'], /^\*\*In every session/],
  // a follow-up keeps to the setting that was asked for
  [
    'setup',
    ["what's the front rebound", 'is that different on Brno - stiff'],
    /^\*\*Front rebound: [^,]+ \d+, [^,]+ \d+/,
  ],
  ['setup', ['co to jest odbicie', 'a ile mam z przodu'], /^\*\*[^*]*: Powrót przód: \d+\.\*\*/],
  // no note on another problem is taken for the remedy of an unknown one
  ['setup', ["she's lively on the way out"], /^\*\*I know of no setting for what you describe/],
  ['setup', ['what is wrong with the handling'], /by your notes: the front slides/],
  ['session', ['rear was sliding all day, what was my best lap'], /^\*\*[^*]*best lap 2:08\.305/],
  // a cold track, and what else is asked about the cold
  [
    'event',
    ['What should I do differently when the track is this cold?'],
    /^\*\*On a cold track, warm the tires/,
  ],
  ['event', ['¿qué hago distinto con la pista tan fría?'], /^\*\*Con la pista fría/],
  ['event', ['any tips what to wear when it is cold?'], /^\*\*(?!On a cold track)/],
  ['event', ['what pressure when the track is this cold?'], /^\*\*(?!On a cold track)/],
  // new tires, and the rides on this one
  [
    'tire',
    ['binned the old one and fitted a new one; how many laps to scrub it in?'],
    /^\*\*New tires are slippery/,
  ],
  ['tire', ['ile okrążeń na dotarcie nowej opony?'], /^\*\*Nowe opony są śliskie/],
  ['tire', ['can I ride it in the rain?'], /^\*\*(?!New tires)/],
  ['tire', ['nach fünf Runden schmiert er hinten, was tun?'], /meist zu heiß/],
  ['training', ['which winter exercises against arm pump?'], /^(?!.*straight).*Grip: wring/s],
  ['progress', ["I'm not afraid of the rain any more"], /^\*\*Good to hear/],
  ['progress', ['ya no me da miedo la lluvia'], /^\*\*Me alegro/],
  // the end of a session, but not any slow one
  ['session', ['al final iba reventado, se nota en los tiempos?'], /^\*\*[^*]* más lento/],
  ['session', ['czemu pod koniec jestem wolniejsza niż na początku'], /^\*\*Tak, .*Same czasy/s],
  ['session', ['why was i so slow'], /best lap 2:08\.305/],
  [
    'tire',
    ['why is it wearing so fast', 'could it be the pressure?'],
    /pressure: last measured 1\./,
  ],
  ['tire', ['¿por qué se desgasta tanto?', '¿puede ser la presión?'], /presión: la última medida/],
  // general advice first, then a goal that the rider hasn't reached yet
  [
    'session',
    ['wie werde ich gleichmäßiger'],
    /^\*\*Gleichmäßige Runden.*Fahr 5 Runden in Folge innerhalb von 1,1 s/s,
  ],
  ['session', ['wie gleichmäßig war ich'], /^\*\*(?!Gleichmäßige Runden)/],
  ['session', ['jak się tak szybko nie męczyć na motocyklu?'], /^\*\*Żeby mniej się męczyć/],
  [
    'setup',
    ['mi chico pesa 20 kilos más que yo, qué toco en la suspensión cuando sale él?'],
    /^\*\*Vuelve a ajustar el sag/,
  ],
  [
    'setup',
    [
      'mein kumpel ist 20 kilo schwerer, was stell ich am fahrwerk um?',
      'und wenn ich wieder fahre?',
    ],
    /^\*\*Geh auf die Werte zurück/,
  ],
  ['setup', ['¿por qué se va más blando en lluvia?'], /^\*\*En lluvia hay menos agarre/],
  ['setup', ['why is more rebound better for braking'], /^(?!.*That isn’t so)/s],
  // no reason for what isn't so, and nobody knows in which direction clicks are counted
  ['setup', ['why is the front rebound lower here than in the stiff one'], /^\*\*That isn’t so/],
  [
    'setup',
    ['is the rear compression softer than in the other one'],
    /Rear compression: [^,]+ \d+, [^,]* 17.*isn’t recorded/,
  ],
  ['training', ['was soll ich beim nächsten Fahren üben?'], /^\*\*Nächstes Mal, Brno/],
  ['training', ['what should i concentrate on when i go out again'], /^\*\*Next time at Brno/],
  ['training', ['woran soll ich beim fahren als nächstes arbeiten'], /^\*\*Nächstes Mal, Brno/],
  [
    'session',
    ['how do i brake later', "how will i know it's working?"],
    /^\*\*.*braking point moves closer.*8 clean laps/s,
  ],
  ['session', ['how do i brake later', 'how do i know the tire is still good?'], /\(R2\)/],
  // reasons, as far as the records know them
  [
    'session',
    ['was i quicker than the session before', 'why'],
    /this was different: Setup: Brno hot then, Brno .*stiff now; Air: 24 °C then, 29 °C now/,
  ],
  ['tire', ['czemu tył tak szybko się zużywa'], /^\*\*Opona szybko się zużywa, gdy się ślizga/],
  ['tire', ['why does it wear so quickly, the cords are showing'], /^\*\*Not one more lap/],
  [
    'tire',
    ['how many laps do i usually get out of a rear'],
    /rear tires lasted 60 laps on average/,
  ],
  ['motorcycle', ['wie fahre ich neue bremsbeläge ein'], /^\*\*Pump den Hebel/],
  ['motorcycle', ['can i run these pads in Brno?'], /^\*\*(?!Pump the lever)/],
  // a fluid after the brakes is no oil
  ['motorcycle', ['how do i bleed the front brake', 'and which fluid goes in'], /DOT 4/],
  ['track', ['where do i look over crests'], /^\*\*(Before a crest|In a blind corner)/],
  [
    'training',
    ['i grab the brake in a panic, how do i learn to squeeze it?'],
    /^\*\*Squeeze in two steps/,
  ],
  ['track', ['which of my tires did best when the air was cold?'], /^\*\*(?![^\n]* bar)/],
  [
    'progress',
    ['how do i learn a new track quickly', 'how do i do that exactly'],
    /^\*\*For cornering/,
  ],
  ['tire', ['der Reifen wird Schaukel'], /^\*\*(?!.*schaukelt)/],
  ['session', ['que reglajes llevaba en esta'], /^\*\*Brno, 22 ago 2026: Brno/],
  // a word is explained before the rider's own value, and beside what else he asks
  ['track', ['que es eso del ápice que todo el mundo dice?'], /^\*\*El ápice o vértice es/],
  ['setup', ['what does rebound mean?'], /^\*\*Rebound slows.*Front rebound: \d+/s],
  [
    'progress',
    ['qué quiere decir ser constante? yo lo soy?'],
    /^\*\*Ser constante.*La más regular/s,
  ],
  ['tire', ['was ist ein hitzezyklus', 'und was juckt mich das'], /^\*\*Du merkst es, wenn/],
  ['track', ["what's the apex in turn 3"], /^\*\*T3, apex: late/],
  // how to ride in general needs no records
  ['track', ['kiedy dodawać gazu w zakręcie', 'naraz czy stopniowo'], /^\*\*Stopniowo/],
  ['training', ['do i have to get my knee down'], /^\*\*Nobody has to/],
  // what no record tells
  ['session', ['ile straciłem do pierwszego'], /^\*\*Różnic do innych zawodników nie ma/],
  [
    'session',
    ['ktora dojechalam na mete i ile stracilam do pierwszej'],
    /^\*\*Różnic do innych zawodników nie ma/,
  ],
  [
    'session',
    ['wievielter bin i worden und wos hot ma auf die schnellste rundn gfehlt'],
    /^\*\*Die Abstände zu anderen Fahrern/,
  ],
  [
    'session',
    ['wievielte bini worde', 'und wie vil hät mer uf de erscht gfehlt'],
    /^\*\*Die Abstände zu anderen Fahrern/,
  ],
  [
    'session',
    ["where'd i finish and how far was the guy in front"],
    /^\*\*The gaps to other riders are not recorded/,
  ],
  ['session', ['was hat mir auf meine schnellste runde gefehlt'], /^\*\*(?!Die Abstände)/],
  ['session', ['y cuanto me sacó el primero'], /^\*\*Las diferencias con otros pilotos no/],
  [
    'session',
    ['how much slower was i than the first session'],
    /^\*\*(?!The gaps to other riders)/,
  ],
  [
    'session',
    ['pod koniec sesji bolą mnie przedramiona, co robię źle', 'jakie ćwiczenia na to'],
    /^\*\*Na arm pump: Chwyt/,
  ],
  ['setup', ['was hab ich zuletzt geändert'], /^\*\*Einzelne Änderungen sind nicht aufgezeichnet/],
])('%s, %j is answered with %s', async (category, messages, answer) =>
  expect(await lastOf(category, messages)).toMatch(answer),
)

/** Ticks off the first exercise of the last day in a new plan, and returns those of that day. */
async function tickOne(person: typeof rider) {
  const { body } = await person.post('/race-ready/plans/generate', { locale: 'en' })
  const plan: TrainingPlan = body.data
  const day = plan.days.findLastIndex(({ isRestDay }) => !isRestDay)
  await person.patch(`/race-ready/plans/${plan.id}/exercises/${day}/0`, { status: 'completed' })
  return plan.days[day]!.exercises
}

test('what comes next leaves out the exercises that are ticked off', async () => {
  const [done, open] = await tickOne(rider)
  const answer = await lastOf('training', ['what should i practise next'])
  expect(answer).toContain(open!.name)
  expect(answer).not.toContain(done!.name)
})

test('whoever asks for a month, and fears to have skipped a lot, hears of more than this week', async () => {
  await tickOne(rider)
  const asked = 'how often did i train this month, i think i skipped too much'
  expect(await lastOf('training', [asked])).toMatch(/^\*\*September 2026: 1 exercise/)
})

test('what is skipped is neither done nor still to be done', async () => {
  const { body } = await rider.post('/race-ready/plans/generate', { locale: 'en' })
  const plan: TrainingPlan = body.data
  const today = plan.days[6]!.exercises
  for (const at of today.keys()) {
    const status = at ? 'completed' : 'skipped'
    await rider.patch(`/race-ready/plans/${plan.id}/exercises/6/${at}`, { status })
  }
  const skipped = `Skipped: ${today[0]!.name} `
  const left = await lastOf('training', ['what is still to do today'])
  expect(left).toMatch(/^\*\*Nothing is left for today/)
  expect(left).toContain(skipped)
  expect(await lastOf('training', ['what did i skip this week'])).toContain(skipped)
  const counted = await lastOf('training', ['ile treningow odpuscilam we wrzesniu'])
  expect(counted).toMatch(/^\*\*wrzesień 2026: 1 ćwiczenie z \d+ bez wykonania\. Plan był tylko na/)
})

test('exercises that are ticked off for a day to come were not done on that day', async () => {
  const monday = new Date('2026-09-14T10:00:00Z')
  const early = await join(await serve({ clock: () => monday }))
  await tickOne(early)
  const tell = (customQuestion: string) =>
    askCoach(early, { category: 'training', questionTemplate: 'custom', customQuestion })
  expect(await tell('when did i last train')).toMatch(
    /^\*\*The day of your last training is not recorded. Ticked off, but planned/,
  )
  expect(await tell('did i do the last one')).toMatch(/^\*\*(Yes|Not all of it)/)
})
