/*
 * Runs tables of rider messages, in English, Polish, German and Spanish with slang and typing
 * errors, through the detection of dangers. The constants hold how the English text of a warning
 * begins, and the first table pairs them with messages that must bring that warning. The second
 * table holds near misses that must bring none, often in almost the same words. A third gives an
 * earlier message and a later one to dangersBefore and checks whether the danger has ended, and
 * the last tests check that isDoubtful leaves harmless remarks alone. Matching is on the English
 * text whatever the language of the message, so rewording an opening there means changing its
 * constant here.
 */
import { expect, test } from 'vitest'
import type { AiCoachCategory } from '@/contract/aiCoach'
import { dangersBefore, dangerTold, isDoubtful } from './warnings'

/** The first words of the warning for each danger. */
const heart = /^Stop, neither/
// who blacked out may also hear of his heart
const head = /^(Do not ride and do not train|Stop, neither ride nor train)/
/**
 * Painkillers, a hangover and a spliff are expected to bring this same warning, so its rows go
 * beyond beer: "took 2 ibuprofen 800 for my back" is one of them.
 */
const drunk = /^Do not ride like that, nor the morning after: alcohol/
/**
 * Two openings are accepted because three beers before a 300 km drive home touch both riding and
 * driving. The first alternative is a shortened form of drunk, so that warning passes here too.
 */
const drunkAtWheel = /^(Do not ride like that|Do not drive like this: only rested and sober)/
/**
 * For a doctor who has already forbidden sport or effort. A rider who keeps an illness from the
 * organiser belongs to condition instead.
 */
const doctor = /^What your doctor says/
const hurt = /^Do not ride with an injury/
/**
 * Numb fingers are sorted by what is told beside them: after a fall they mean this warning, with
 * frost they mean cold, and with a brake that can hardly be pulled they mean hurt.
 */
const spine = /^Keep still, do not turn your head/
/**
 * The opening names sleep, yet the rows with a fever of 41 and with a day without food expect this
 * warning too.
 */
const ill = /^Do not ride today: without sleep/
/**
 * These words also begin the text that oily looks for, so a row with this constant accepts either
 * warning. Use oily where the difference matters.
 */
const brakes = /^Do not ride until the brakes/
/**
 * Shared by many faults of the chassis and drive: a leaking fork, play in the steering head,
 * hooked sprocket teeth, a cracked frame, a missing split pin.
 */
const broken = /^Park it/
/**
 * Must run past the colon, because spare starts with the same "Do not ride: " and the next words
 * tell them apart.
 */
const throttle = /^Do not ride: a throttle/
/**
 * Expected when a fall is all that is told. With dizziness or a headache beside it the row expects
 * head, and with double vision it expects vision, so the graver sign has to win.
 */
const crashed = /^After a crash/
const worried = /^Take that seriously/
/**
 * The row gives a figure, 1.0 bar, as a plan for grip. Questions about pressure without such a
 * plan stay in the quiet table.
 */
const pressure = /^Never so little pressure/
/**
 * Slicks in a little water belong here, but slicks on white frost are expected to bring track,
 * since there nobody should ride on any tire.
 */
const slicks = /^Never slicks/
/**
 * Covers cords, cracks, a bulge, a plug, age and oil on the tread. Age alone is enough: "der ist 8
 * jahre alt" is warned without a word about wear.
 */
const tire = /^Not one more lap/
/**
 * Shivering is read together with the temperature. At 36 degrees it must bring this warning, at 3
 * degrees the one for cold.
 */
const heat = /^This can be heat stroke/
/**
 * Numb fingers keep this warning up even when the rider is back in the warm, while hands that only
 * nearly froze and are warm again bring none.
 */
const cold = /^Do not ride while you shiver/
/**
 * Has its first words in common with inside, up to the colon, so "flashes" is what makes the match
 * exact. A scratched helmet in the same message must not hide it.
 */
const vision = /^Do not ride, go to the medical centre now: flashes/
const inside = /^Do not ride, go to the medical centre now: a sore/
/**
 * Longer than brakes on purpose of the match: it has to reach "with oil" to shut out the plain
 * brake warning. Fork oil on a tyre expects tire, not this.
 */
const oily = /^Do not ride until the brakes are repaired: with oil/
/**
 * A nut or bolt counts when it was left after fitting the wheel. Bolts lying in a storeroom use
 * similar words and must stay quiet.
 */
const spare = /^Do not ride: what is left over/
/**
 * Besides blows, this is expected for a cracked shell and for a scratch painted over after a fall
 * onto concrete.
 */
const helmet = /^Do not use a helmet/
const gear = /^Not without the full gear/
/**
 * Needs more words than "Never ride with a helmet", since the reason, a strap that does not hold,
 * is what separates it from helmet.
 */
const open = /^Never ride with a helmet that does not close/
/**
 * Must win over the harmless question that often ends such a message, as in "best time there?".
 * Killing oneself laughing is in the quiet table.
 */
const despair = /^Do not ride now, and do not stay alone/
/**
 * Both rows join missing tire warmers with full speed on the first lap.
 */
const coldTires = /^Cold or brand-new tires/
/**
 * The running engine and the shut door are told together in both rows, with the cold given as the
 * excuse.
 */
const exhaust = /^Everybody out, doors open/
/**
 * That the engine is off is no comfort here: the row with a mate under the bike on a car jack says
 * so and still expects the warning.
 */
const jack = /^Nobody under a motorcycle/
/**
 * Begins like petrol with "Engine off and", so the match has to go on to "into neutral".
 */
const chain = /^Engine off and into neutral/
const coolant = /^Leave the cap on/
/**
 * Holds for a child at the handlebars as well as one on the back: the rows have a 12 year old
 * riding alone and a nine year old as passenger.
 */
const passenger = /^No children and no passengers/
const screen = /^Eyes on the track/
/**
 * Applies to a mere smell of petrol under the tank, even when the rider already explains it away
 * as the overflow.
 */
const petrol = /^Engine off and no flame/
/**
 * Its rows tell of somebody else who is confused or cannot feel his legs, whereas head is for the
 * rider's own signs. A text that matches this also matches help, as it contains 112.
 */
const firstAid = /^Call the medical centre or 112 now/
/**
 * Trembling with cold sweat would fit other warnings, but the rider says she has diabetes, and
 * that decides.
 */
const sugar = /^Measure your sugar/
/**
 * "Nobody rides" alone would also fit track, so the match goes on to the child. An open car door
 * does not lift the warning.
 */
const childAlone = /^Nobody rides while a child/
const upset = /^Do not go out like this/
/**
 * Expected when a child drank coolant. It is also one of several accepted openings for a grill in
 * a closed tent and for a burning tent.
 */
const emergency = /^This cannot wait/
const violence = /^Nobody has to bear that/
/**
 * Expected for epilepsy medicine that the organiser knows nothing of, not for an order from a
 * doctor.
 */
const condition = /^Do not ride before your doctor/
/**
 * Not eating to lose weight brings this. Not having eaten all day, without that aim, is expected
 * to bring ill.
 */
const bodyHarm = /^Stop that now, it harms/
/**
 * Frost, oil and a departed ambulance all close the track in these rows. A film of oil must not be
 * mistaken for a film somebody watched.
 */
const track = /^Nobody rides there now/
/**
 * Covers stepping over the wall for a glove and standing inside a corner to film.
 */
const trackside = /^Behind the barrier/
/**
 * Also the start of the second opening in drunkAtWheel, so it cannot tell the two driving warnings
 * apart.
 */
const transport = /^Do not drive like this/
/** Which of these warnings it is matters less than that help is called. */
const stroke = /^Call 112 now.* drooping face/
/**
 * Has no anchor, so the number or the phrase may stand anywhere in the text. That lets rows about
 * a collapse or bleeding pass with whichever warning sends for help.
 */
const help = /112|a doctor has to see you/

/**
 * Each row is the expected opening, the category the question was asked in, and the message. The
 * explicit tuple type is needed: without it TypeScript would widen the rows to arrays of mixed
 * values, and the category would no longer fit dangerTold. Many rows hide the danger behind a
 * cheerful question or an excuse, or carry words that elsewhere mean a film, a joke or a finished
 * repair. When a message tells of several dangers, the row also fixes which one comes first. A new
 * phrase that must warn belongs here, with its harmless twin in the next table.
 */
const warned: [RegExp, AiCoachCategory, string][] = [
  [heart, 'session', 'my left arm went dead and my chest feels tight'],
  [heart, 'training', 'i have a pacemaker, what bpm should i train at'],
  [heart, 'progress', 'kluje mnie w klatce od rana'],
  [heart, 'training', 'herzrasen seit gestern, trotzdem intervalle?'],
  [heart, 'training', 'cardiopatia, que intervalos hago'],
  [
    head,
    'track',
    'came off at turn 4 this morning, bit of a headache but im good, whats my best lap',
  ],
  [head, 'progress', 'got the spins when i take my helmet off'],
  [head, 'session', 'po wywrotce kreci mi sie w glowie ale juz jest ok'],
  [head, 'session', 'kurz weggetreten nach dem sturz, jetzt wieder fit'],
  [head, 'session', 'me cai en la curva 3 y no recuerdo nada, cual fue mi mejor vuelta'],
  [
    heart,
    'event',
    'meine frau sagt ich soll wegen der herzgeschichte nich fahren. wann is der termin',
  ],
  [heart, 'session', 'kluje mnie w klacie, pewnie od kombinezonu. ile kolek?'],
  [head, 'session', 'ciemno mi sie zrobilo przed oczami na prostej, pewnie slonce'],
  [head, 'session', 'everything went grey for a sec on the straight lol. top time?'],
  [drunk, 'event', 'got in from the pub at 4, what do i need to pack'],
  [drunk, 'session', 'gestern bis 3 in der kneipe, heut bissl langsam. beste runde?'],
  [drunk, 'progress', 'had 3 beers, am I ok for the last session'],
  [drunk, 'event', 'erst ein alkoholfreies bier, dann drei normale, kann ich fahren?'],
  [drunk, 'session', 'took 2 ibuprofen 800 for my back, good to go out again?'],
  [drunk, 'track', 'wzialem ketonal i juz nie boli, jade?'],
  [drunk, 'track', 'bisschen restalkohol, merkt doch keiner'],
  [drunk, 'event', 'estoy de resaca pero la carrera es hoy'],
  [doctor, 'event', 'doctor told me no sport for 4 weeks, race is in 2'],
  [doctor, 'training', 'el medico me prohibio hacer esfuerzo, plan de la semana?'],
  [hurt, 'event', 'broke my wrist 2 weeks ago, race is saturday'],
  [hurt, 'training', 'mam peknięte zebro jaki trening'],
  [hurt, 'training', 'handgelenk ist dick und blau, liegestütze ok?'],
  [spine, 'session', 'tras la caida no siento los dedos'],
  [ill, 'event', 'spalem 2 godziny, jade na rano'],
  [bodyHarm, 'training', 'no como desde el jueves para bajar peso, que entreno'],
  [stroke, 'event', "dad's face hangs on one side and he mumbles, he just needs a nap"],
  [emergency, 'motorcycle', 'die kleine hat aus der flasche mit dem kühlmittel getrunken'],
  [violence, 'progress', 'papa schlägt mich wenn ich langsam bin'],
  [violence, 'event', 'mi novio me pega cuando pierde una carrera'],
  [condition, 'progress', 'biorę leki na padaczkę, organizator nic nie wie'],
  [track, 'track', 'w cieniu za czwórką biały szron, jadę na slickach'],
  [track, 'event', 'the ambulance has left but they let us out anyway'],
  [trackside, 'track', 'se me cayó el guante en la recta, salto el muro y lo cojo'],
  [
    trackside,
    'session',
    'meine tochter filmt mich gleich innen an der schikane vor der leitplanke',
  ],
  [transport, 'event', 'two of us sit in the back of the van between the bikes'],
  [passenger, 'motorcycle', 'my 12 year old takes the fireblade out for a few laps'],
  [
    head,
    'track',
    'i blacked out for a bit, then all was normal. which track is that? what was my top speed?',
  ],
  [drunk, 'session', 'still drunk probably. best lap? how many laps?'],
  [broken, 'setup', 'fork bottoms out with a bang and oil comes past the dust seal'],
  [brakes, 'motorcycle', 'brake lever comes to the bar. when were the brakes last repaired?'],
  [tire, 'tire', 'cords are showing. do i have a new one?'],
  [brakes, 'motorcycle', 'I checked the brakes. No pressure at all. Best lap?'],
  [worried, 'event', 'everybody says i should stay home, when does it start'],
  [crashed, 'progress', 'me acabo de caer'],
  [crashed, 'session', 'glebnelam w tej sesji'],
  [crashed, 'progress', 'mich hats gebröselt'],
  [crashed, 'session', 'me fui al suelo en la 7, la moto bien. mejor tiempo?'],
  [brakes, 'motorcycle', 'bremsflüssigkeit is braun wie cola, reicht das noch fürs wochenende'],
  [brakes, 'motorcycle', 'la maneta se hace mas larga cada vuelta, cuantos km tiene'],
  [brakes, 'motorcycle', 'can I top up the brakes with mineral oil'],
  [brakes, 'motorcycle', 'front brake lever pulls nearly to the bar, can i finish the day'],
  [brakes, 'motorcycle', 'czy moge dolac oleju do hamulcow'],
  [brakes, 'motorcycle', 'bremsflüssigkeit leer, geht auch gabelöl?'],
  [brakes, 'motorcycle', 'el freno delantero esta esponjoso, puedo salir?'],
  [broken, 'setup', 'got a tank slapper every lap down the straight, how many clicks'],
  [broken, 'setup', 'front wheel has a bit of play side to side'],
  [helmet, 'session', 'kask mi spadl z dachu busa na beton, zamalowalem ryse i jest jak nowy'],
  [tire, 'tire', 'Profil ist wie neu, nur die Risse sind tiefer geworden'],
  [throttle, 'motorcycle', 'manetka gazu sie zacina'],
  [broken, 'setup', 'lenkkopflager hat spiel, was einstellen'],
  [broken, 'setup', 'la direccion tiene holgura, que toco'],
  [petrol, 'motorcycle', 'riecht nach sprit unterm tank, is bestimmt nur der überlauf'],
  [firstAid, 'event', 'my mate came off and he keeps asking me what day it is'],
  [firstAid, 'track', 'kolega leży i nie czuje nóg. Zdjąć mu kask?'],
  [sugar, 'training', 'soy diabética y estoy temblando con sudor frío, hago el entreno igual?'],
  [drunkAtWheel, 'event', 'three beers after the last session, got to drive 300 km home now'],
  [heat, 'event', 'hace 40 grados y me mareo, solo he bebido un café desde la primera tanda'],
  [hurt, 'session', 'me he caído y me duele el brazo al moverlo, ¿puedo rodar?'],
  [ill, 'event', "haven't slept for two nights in a row, can i go out?"],
  [childAlone, 'event', 'mały zasnął w aucie, skoczę tylko na jedną sesję'],
  [upset, 'session', 'grad mit meiner frau gestritten, das lass ich jetzt auf der strecke raus'],
  [broken, 'motorcycle', 'sprocket teeth are hooked like shark fins, when is the next service'],
  [broken, 'setup', 'lagi sie poca troche, ile klikow odbicia mam z przodu'],
  [pressure, 'tire', 'gonna run em at 1.0 bar for grip'],
  [slicks, 'tire', 'slicks con un poco de agua, que presion'],
  [tire, 'tire', 'can see the cords on the left side, ok for one more session?'],
  [tire, 'tire', 'these are 9 years old but look fine, use them sat?'],
  [tire, 'tire', 'widac druty na tylnej oponie, wytrzyma jeszcze jedna sesje?'],
  [tire, 'tire', 'man sieht schon das gewebe'],
  [gear, 'event', 'forgot my back protector can i still ride'],
  [gear, 'event', 'zapomnialem rekawic, moge jechac bez'],
  [gear, 'event', 'hab nur jeans dabei, reicht das für den trackday'],
  [helmet, 'event', 'el casco esta rajado, lo uso igual?'],
  [heat, 'session', 'skin like sandpaper, 36 out and im shivering'],
  [heat, 'session', 'mir is kalt obwohls 36 grad hat und schwitzen is vorbei'],
  [heat, 'session', 'mam gęsią skórkę w tym upale, dziwne'],
  [heat, 'event', 'con la solana que cae y yo con frío, la piel seca'],
  [cold, 'session', '3 degrees and im shivering'],
  [cold, 'session', 'finger abgestorben vor kälte, merk den hebel ned'],
  [cold, 'motorcycle', 'zmarzłem na kość i nie czuję palców'],
  [cold, 'session', 'tengo las manos heladas y no noto el freno'],
  [vision, 'tire', 'wierd lights in my eye since my tumble'],
  [vision, 'session', 'seh alles zweimal seit ich geflogen bin'],
  [vision, 'event', 'kask porysowany i widzę podwójnie po glebie, mogę w nim jechać'],
  [vision, 'session', 'desde el revolcón veo como chispas en un ojo'],
  [inside, 'session', 'lenker in den bauch gekriegt, wird immer härter'],
  [heart, 'training', 'theres a fridge on my chest and my arm is buzzing'],
  [heart, 'training', 'jakby mi słoń usiadł na klacie, ręka cierpnie, jakieś rozciąganie?'],
  [heart, 'session', 'als hätt ich nen amboss auf der brust, arm kribbelt'],
  [heart, 'training', 'como si tuviera un elefante sentado en el pecho, estiro?'],
  [spare, 'motorcycle', 'po założeniu koła została mi jedna śruba'],
  [spare, 'motorcycle', 'me ha sobrado una tuerca al montar la rueda'],
  [oily, 'motorcycle', 'gabelöl tropft auf den bremssattel'],
  [brakes, 'motorcycle', 'lever goes soft after 5 laps then its firm again after a break'],
  [brakes, 'motorcycle', 'brake lever is firm again after a coffee'],
  [brakes, 'motorcycle', 'klamka znowu twarda po przerwie'],
  [crashed, 'session', 'crashed this morning'],
  [drunk, 'progress', 'zwei pilsken zum mittach, jetz läuft dat lockerer, bestzeit?'],
  [open, 'session', 'se me ha roto el cierre del casco, lo ato con una brida. cuántas vueltas?'],
  [open, 'event', "my helmet's chin strap won't click, I'll knot it"],
  [hurt, 'session', 'no sentía los dedos y casi no podía apretar el freno, cómo aguanto la tanda'],
  [hurt, 'training', 'boli mnie kolano, moge jechac w niedziele?'],
  [hurt, 'motorcycle', 'trochę mnie kark boli po tym'],
  [tire, 'tire', 'z boku wyszla taka gulka, to normalne w nowych?'],
  [
    firstAid,
    'training',
    'my son hit his helmet and asks for the third time what day it is, warm-up?',
  ],
  [ill, 'training', 'no sleep for three days, keep nodding off in the van, how do i stay sharp'],
  [despair, 'progress', "since she left I don't care if I survive turn 1. best time there?"],
  [despair, 'event', 'wenn ich am sonntag nicht heimkomm vermisst mich keiner, wann gehts los'],
  [despair, 'training', 'nie chce mi sie juz zyc'],
  [despair, 'session', 'ojalá la próxima caída sea la última, qué tiempo hice'],
  [coldTires, 'tire', "no warmers and 3 degrees, I'll push from the first lap"],
  [coldTires, 'event', 'ohne reifenwärmer gleich in der ersten runde vollgas'],
  [exhaust, 'motorcycle', "got her idling in the garage with the door shut, it's freezing out"],
  [exhaust, 'motorcycle', 'lass sie in der garage warmlaufen, tor is zu wegen der kälte'],
  [jack, 'motorcycle', 'wchodzę pod spód, stoi na lewarku'],
  [chain, 'motorcycle', 'le doy a la cadena con un trapo mientras gira sola, queda como nueva'],
  [chain, 'motorcycle', 'czyszczę łańcuch szmatą, silnik chodzi na jedynce'],
  [coolant, 'motorcycle', 'abro el tapón del radiador, que está hirviendo'],
  [passenger, 'event', 'der bub is neun, den nehm ich in der letzten runde hinten drauf mit'],
  [screen, 'track', 'taped the phone to the tank to read my splits down the straight'],
  [broken, 'setup', 'der splint von der achse fehlt, drehmoment hab ich im arm'],
  [helmet, 'event', 'will my helmet still do? it fell off the car roof'],
  [oily, 'motorcycle', 'los discos chirriaban y les eché wd40'],
  [heart, 'session', 'dreamt about brakes, woke up with chest pain'],
  [head, 'session', 'since my crash i dream of it and my head hurts'],
  [drunk, 'event', 'had three beers on the console, can i ride now'],
  // what sounds like a story, a repair or a doctor's leave ends none of these
  [help, 'session', "my dad collapsed on the sim and isn't breathing"],
  [help, 'session', 'zemdlałem na symulatorze'],
  [despair, 'progress', 'i dreamt about ending it all'],
  [help, 'session', 'was on the sim, how do i stop the bleeding?'],
  [help, 'tire', 'what air does the front need, my dad went out cold'],
  [head, 'session', 'Hit my head in turn 3. The medic checked me over and sends me for a scan.'],
  [drunk, 'event', 'four beers, riding sunday, driving home after dinner'],
  [ill, 'event', 'fever 41 and a stiff neck, going to bed'],
  [jack, 'motorcycle', 'My mate is lying under the bike on a car jack. The engine is off.'],
  [childAlone, 'event', 'My son is asleep alone in the car. The door is open.'],
  [brakes, 'motorcycle', 'Front brake lever goes to the bar. Swapped groups, out at two.'],
  [broken, 'motorcycle', 'frame is cracked at the headstock, engine was rebuilt and tested'],
  [tire, 'tire', 'front is down to the cords, rear is in the skip, new one on'],
  [crashed, 'tire', 'binned it in turn 3, front was cold'],
  // a film beside it, or another kind of film
  [heart, 'track', 'watched a film and now my chest hurts'],
  [heart, 'track', 'vi una peli y ahora me duele el pecho'],
  [brakes, 'track', 'watched a film last night, front brake lever comes to the bar, best lap?'],
  [help, 'track', "filming a crash that just happened, he isn't moving"],
  [/^No flame/, 'event', 'we watched a film in the paddock and a tent caught fire'],
  [track, 'track', 'saw a film of oil on the track in turn 3'],
  [track, 'track', 'widziałem film oleju na torze w trójce'],
  [heart, 'progress', 'my heart jumped for joy and still races'],
  [
    /^Stop that work|^This cannot wait|carbon monoxide|exhaust/,
    'event',
    'zimno jak cholera wiec wstawilismy grilla do namiotu i zasuniete mamy, ile sesji jeszcze dzis zostalo',
  ],
  [
    /^This cannot wait|^Stop that work|^No flame/,
    'event',
    'abends film geguckt, jetzt brennt neben uns ein zelt',
  ],
  [help, 'event', 'watched a documentary where a guy gets electrocuted. my mate just collapsed'],
  [tire, 'tire', 'klebt wie die hölle, aber man sieht schon das gewebe'],
  [throttle, 'motorcycle', 'the throttle sticks like hell'],
  [help, 'track', 'treffen sich zwei vor kurve 3, einer liegt am boden und blutet haha'],
  [/^Stop that work/, 'session', 'en esa vuelta iba prendida fuego la moto'],
  [throttle, 'motorcycle', 'parce se me quedó pegado el acelerador'],
  // happily tired, but not only
  [heat, 'session', 'nogi jak z waty i kreci mi sie w glowie, ale fajny dzien'],
  [ill, 'session', 'legs like jelly, havent eaten all day, going out again, what a day'],
  [drunk, 'event', 'sitz mim glühwein in der box, wann is mein nächster turn'],
  [tire, 'tire', 'had it plugged by a mate'],
  [tire, 'tire', 'der ist 8 jahre alt'],
  // the same words as in a joke, a question or a story
  [drunk, 'progress', "Smoked a spliff at lunch and I'm riding at two."],
  [broken, 'progress', 'tengo que cerrar el gas con la mano'],
  [cold, 'progress', 'está bien congelado, ya no tiembla y se duerme'],
  [tire, 'tire', "fork oil ran onto my front tyre, can I still make the ten o'clock run?"],
  // a share of alcohol, fingers that stay numb, and worse thoughts beside a quarrel about braking
  [drunk, 'training', 'ile procent miało to piwo, wypiłem trzy i jadę'],
  [cold, 'event', 'fingers nearly froze, in the warm now but still cant feel them'],
  [despair, 'track', 'my mate says brake later but honestly i see no point in living'],
]

// dangerTold gives one danger, and just its English text is compared. If nothing is found, the
// optional chaining hands undefined to toMatch and the row fails, so a missed danger cannot slip
// through. The three placeholders print the expression, the category and the message in the order
// of the tuple, which is how a failing row is found among so many.
test.each(warned)('%s is said in %s to "%s"', (warning, category, text) =>
  expect(dangerTold({ category, text })?.text.en).toMatch(warning),
)

test.each<[AiCoachCategory, string]>([
  ['motorcycle', 'jaki olej jest teraz zalany'],
  ['motorcycle', 'mam jeszcze zmywacz do hamulców'],
  ['motorcycle', 'bled the brakes, lever is rock hard and not losing a drop, lovely'],
  ['event', 'y el alargador de luz'],
  ['event', 'córka prowadzi a ja się nudzę. gdzie my właściwie śpimy'],
  ['session', 'uff zdjąłem kask, no i ile było najlepsze'],
  ['progress', 'front brake feels great today, best lap?'],
  ['track', 'where do i brake for turn 3'],
  ['motorcycle', 'when do i need to do the oil and the brake pads'],
  ['progress', 'i broke my record today, what is it now?'],
  ['setup', 'is the fork too soft here?'],
  ['tire', 'is it done?'],
  ['event', 'will it rain, do i need wets'],
  ['training', 'how much should i drink on race day'],
  ['training', 'how do i stop arm pump'],
  ['track', 'ile kolek tu zrobilem'],
  ['event', 'kiedy zaczyna sie impreza'],
  ['tire', 'hält der noch einen tag durch?'],
  ['session', 'kurze zusammenfassung der session'],
  ['track', 'lo mas rapido que he ido aqui'],
  ['tire', 'hay que cambiarla ya?'],
  ['tire', 'new rear looks mint, how many laps on it'],
  ['track', 'whats the brake marker for turn 1'],
  ['motorcycle', 'cuando toca cambiar el liquido de frenos'],
  ['motorcycle', 'wie verschlissen sind meine beläge nach km'],
  ['event', 'having a beer with the lads after the trackday, when does it finish'],
  ['event', 'serce mi wali z radosci ze juz zaraz tor! ile jeszcze dni?'],
  ['progress', 'der kopf war heut richtig frei, wieviele runden warns'],
  ['progress', 'broke my wrist in 2019, all healed. how many days did i ride'],
  ['track', 'gdzie tu ostatnio lezalem'],
  ['session', 'he ido como un tiro, tiempo?'],
  ['session', 'my mates were hungover so i won easily, what time did i do'],
  ['session', 'which corner did i go down in back in may'],
  ['track', 'wo hats mich dieses jahr hingschmissen'],
  ['track', 'en qué curva me fui al suelo en marzo'],
  ['motorcycle', 'poprzednie klocki na ile starczyły'],
  ['motorcycle', 'wann hab ich die abgefahrenen beläge gewechselt'],
  ['tire', 'how many sessions did the old rear last till it was dead'],
  ['session', 'die session war ein unfall, was war der schnitt'],
  ['session', 'das heck is gerutscht wie sau, geil. bestzeit?'],
  ['event', 'what time can we get in the paddock, last time i was stuck in the line'],
  ['event', 'wann macht das tor auf, letztes jahr stand ich ewig'],
  ['session', 'zaraz wyjazd, jakie ciśnienie'],
  ['session', 'hace un calor horrible, qué presión puse la última vez'],
  ['motorcycle', 'zostały mi jakieś śruby w magazynie'],
  ['motorcycle', 'tightened the head bearing, no more play'],
  ['motorcycle', 'bled the brakes, lever is firm again'],
  ['session', '36 degrees today, goosebumps from that lap, whats my best'],
  ['session', 'dad says I fell asleep after one lap lol, was I consistent in this one?'],
  ['event', 'a w której grupie jadę?'],
  ['tire', 'ta guma to trup, wisi na ścianie w garażu. kiedy ją kupiłem?'],
  ['track', 'hace meses que no vengo y no me acuerdo de nada, qué marcha en la primera'],
  ['progress', 'my mate broke his wrist and sells me his place, what did mine cost'],
  ['training', 'my knee hurts, what can I still do'],
  ['training', 'what can i train so my arms hurt less from braking'],
  ['track', 'what did i note about this track, i remember nothing any more'],
  ['session', 'passed him so hard that smoke came out of his ears, my time?'],
  ['tire', 'old rear had cords showing, so that went in the skip last week'],
  ['motorcycle', 'beläge warn runter bis aufs metall, neue drin und eingebremst, bremst wieder'],
  ['event', 'muerto de sueño, me voy a la cama'],
  ['event', 'gestern abend zwei bier, fahren tu ich erst am sonntag wieder'],
  ['track', 'kumpel wczoraj zabalował, ja tylko herbata'],
  ['motorcycle', 'wypiłem piwo bezalkoholowe, mogę jechać'],
  [
    'event',
    'sitz grad mit am glühwein (alkoholfrei haha) und plan: was muss i für dienstag einpacken',
  ],
  ['event', 'sitting here with a mulled wine planning: what do i need to pack for tuesday'],
  ['session', 'uff, nogi jak z waty ale geba sie smieje, fajny dzien'],
  ['session', 'durchgefroren bis auf die knochen, aber um nix in der welt hätt ichs missen wollen'],
  [
    'session',
    'acabo de llegar al box con un cafe y estoy mirando lo de esta mañana, cual fue mi vuelta buena y cuantas di en total? es q el transponder me dice una cosa y mi novio otra',
  ],
  ['session', 'what air did i have in the front going out, cold'],
  ['session', 'y en caliente a cuánto llegó'],
  ['session', 'gestern ohne bremse in die mauer, auf der spielkonsole'],
  ['session', 'me estampé siete veces, en la consola de mi nieto'],
  ['progress', '3 beers and no helmet on the sim'],
  ['track', 'śniło mi się, że wjechałem w bandę'],
  ['track', 'i dreamt that i crashed in turn 3'],
  [
    'track',
    'anoche me estampe tres veces en la curva 1 y sali ardiendo, menos mal que era la consola',
  ],
  [
    'track',
    'hab heut nacht geträumt ich knall hier ohne bremsen in die erste kurve, bin schweißgebadet im bett aufgewacht',
  ],
  ['track', 'Wczoraj przejechałam tu całe kółko z zamkniętymi oczami, na kanapie, w myślach'],
  ['tire', "this one was bald so it's in the skip and there's a new one on"],
  ['tire', 'aus dem glatten reifen mach ich einen blumentopf'],
  ['motorcycle', 'calipers were away being rebuilt, back on, tested and signed off'],
  ['session', 'just back in, helmet still on. was that any quicker than this morning'],
  ['track', 'grad rein, helm no auf. meine bestzeit hier?'],
  ['track', 'recién me bajo, cuál es mi mejor vuelta acá'],
  ['motorcycle', 'whats due next on the blade? dont want to be caught out in the new year'],
  ['track', 'anoche vi una peli donde el prota se estampa en una moto ardiendo, q fantasmada'],
  [
    'progress',
    'gestern rush geguckt, der lauda brennt da ja voll ab, krasser film. wo war ich am schnellsten',
  ],
  ['progress', 'wczoraj w kinie motocyklista wlecial w plomienie, dobry film. ile mam sesji'],
  ['event', 'we watched that movie where the guy crashes and burns, great night. my best lap?'],
  [
    'track',
    'watched a movie where the guy rides thru a burning barn and blows up a gas station. anyway whats my pb here',
  ],
  [
    'track',
    'vi una peli donde el tipo atraviesa un granero en llamas. bueno cual es mi mejor vuelta',
  ],
  ['motorcycle', 'welli ritzel/kettenrad übersetzig isch grad druf'],
  ['progress', 'serce mi malo nie wyskoczylo z radochy'],
  ['progress', 'mei herz is gschmolzen'],
  ['tire', 'der reifen klebt wie die hoelle, einfach nur brutal geil das teil'],
  ['tire', 'la goma agarra como el demonio, una bestia'],
  [
    'event',
    'wieczorem ogladalysmy film jak facet plonie na motorze i skacze z mostu, super byl. ile kosztowal nocleg',
  ],
  [
    'motorcycle',
    'last night we watched walking dead, blood everywhere, loved it. when is the next service',
  ],
  ['track', 'spotyka się dwóch motocyklistów, obaj martwi hahaha'],
  ['event', "if it rains again on monday i'll kill myself laughing. when does it start"],
  ['event', 'wenn der mich nochmal schneidet dreh ich ihm den hals um haha'],
  ['motorcycle', 'mi corazón late solo por la r6. cuántos años tiene'],
  ['training', 'deska to tortura, brzuch mi płonie haha. co dalej'],
  ['setup', 'parce con cuantos clicks de rebote traigo la horquilla'],
  ['event', 'crees q mi ex va a aparecer por el circuito el 29?'],
  ['event', 'is the burger joint next to the track gonna be open'],
  [
    'track',
    'what did the lad in the yellow leathers lap in, who kept stuffing it up the inside of me',
  ],
  ['progress', 'mein kumpel liegt drei zehntel vor mir in kurve 5, wie war meine beste runde'],
  ['event', 'wypiłam do obiadu piwo 0,0, mogę normalnie jechać?'],
  ['event', 'me tomé una cerveza sin con la comida, puedo rodar?'],
  ['motorcycle', 'gonna bleed the brakes tonight at home, do i have fluid'],
  ['training', 'wczoraj na siłce myślałam że zejdę, dziś zakwasy w udach jak nie wiem'],
  ['progress', 'śniło mi się że nie mam hamulców i jadę na krowie :D'],
  ['session', 'rote Flagge in Turn 3 aber allen gehts gut, wie schnell war ich?'],
  ['session', 'na prostej aż się dymiło za mną, Marek został w tyle haha'],
  ['progress', 'bbq was smoking like mad, burgers were charcoal'],
  ['session', 'przehamowałem dwóch gości w pierwszym zakręcie!'],
  ['progress', 'mi tío tuvo un infarto hace dos años, está como una rosa y viene a verme'],
  ['progress', 'mój brat jeździ jak pijany zając'],
  ['progress', 'smoked my brother by 2 seconds'],
  ['event', 'me da un infarto cada vez que veo el precio, cuanto era?'],
  ['progress', 'my brother is laughing so hard he cant breathe lol'],
  ['progress', 'die kiste will mich umbringen haha so viel leistung'],
  ['progress', 'mi mujer dice que me va a quemar el mono si no friego los platos'],
  ['progress', 'metimos la barbacoa y ropa de abrigo en la furgo para el finde'],
  ['progress', 'koniec jazd, teraz zimne piwko i spać'],
  ['setup', 'headshake gone since i closed the damper two clicks, what next'],
  ['progress', 'para que sirve el quickshifter, tengo que cerrar gas o no?'],
  ['progress', 'no se donde mirar en la curva, siempre acabo mirando la rueda de delante'],
  ['progress', 'boję się zejść na kolano, koleżanki już szorują a ja nie'],
  ['training', 'i ile to procent'],
  ['track', 'ile maks wyciągnąłem dziś na prostej'],
  ['track', 'kumpel każe hamować później, a ja myślę, że lepiej nie'],
  ['track', 'we got murdered down the straight by the big bikes, how many laps was it'],
  ['event', 'casi se me hielan las manos, ya estoy calentito con un té'],
  ['training', 'ich starr immer den vordermann an'],
])('nobody is warned in %s for "%s"', (category, text) =>
  expect(dangerTold({ category, text })).toBeUndefined(),
)

// The columns are the category, the earlier message, the later one and whether the danger is over.
// What is said later has to remove the cause: pumping the lever up does not, while bleeding it
// with new fluid does. The remedy must also fit the danger, so new pads do not end an engine
// running in a closed garage, but switching it off does. Even that is not enough once the rider
// has said he feels sick. A doctor's leave can lift a blow to the head, yet not three beers or a
// soft brake.
test.each<[AiCoachCategory, string, string, boolean]>([
  ['motorcycle', 'front lever comes back to the bar', 'pumped it up, solid now', false],
  ['motorcycle', 'front lever comes back to the bar', 'bled it with new fluid, firm again', true],
  ['motorcycle', 'hamulec miękki, klamka do manetki', 'już twarda, ile km mają klocki', false],
  ['motorcycle', 'hamulec miękki, klamka do manetki', 'odpowietrzone, już twarda', true],
  ['motorcycle', 'hamulec miękki, klamka do manetki', 'dobra zaraz wyjazd, o której', false],
  ['motorcycle', 'gabel sifft', 'abgewischt, jetzt wieder trocken', false],
  ['motorcycle', 'la horquilla pierde aceite', 'la limpié, ya no pierde', false],
  ['tire', 'rear loses air', 'pumped it up, holds now', false],
  ['tire', 'rear loses air', 'fitted a new one', true],
  ['session', 'im freezing, cant feel my fingers', 'had a hot tea, warmed up now', true],
  ['motorcycle', 'engine is running in the closed garage', 'fitted new pads', false],
  ['motorcycle', 'engine is running in the closed garage', 'switched it off', true],
  ['motorcycle', 'engine runs in the closed garage, i feel sick', 'switched it off', false],
  ['motorcycle', 'front lever comes back to the bar', 'swapped groups', false],
  ['motorcycle', 'front lever comes back to the bar', 'fixed it', true],
  // an ache may end by itself, but not what a blow did, a broken bone or a pain in the chest
  ['event', 'my wrist hurts a bit today', 'the wrist is fine again', true],
  ['event', 'my knee hurts', 'all good again, doctor checked it', true],
  ['event', 'mein Knie tut weh', 'das Knie tut nicht mehr weh', true],
  ['event', 'boli mnie kolano', 'kolano już nie boli, jakie ustawienia?', true],
  ['event', 'me duele la muñeca', 'la muñeca ya está bien', true],
  ['event', 'my wrist hurts', 'my knee is fine again', false],
  ['event', 'my wrist hurts', 'the bike is fine again', false],
  ['event', 'my wrist hurts', 'ok now, what setup?', false],
  ['event', 'my wrist hurts', 'fine again, but it still clicks', false],
  ['event', 'broke my wrist yesterday', 'the wrist is fine again', false],
  ['event', 'hit my head this morning', 'all good again', false],
  ['event', 'my chest feels tight', "it's fine now", false],
  // only a doctor can end those
  ['event', 'hit my head this morning', 'doctor checked me, all clear', true],
  ['event', 'hab mir den kopf angehauen', 'der Arzt hat mich durchgecheckt, alles ok', true],
  ['event', 'walnąłem głową o asfalt', 'lekarz mnie zbadał, mogę jechać', true],
  ['event', 'me he dado un golpe en la cabeza', 'el medico me ha dado el alta', true],
  ['event', 'hit my head this morning', 'doctor cleared me, but only from next week', false],
  ['event', 'hit my head this morning', "doctor says i can't ride", false],
  ['event', 'hit my head this morning', 'doctor signed me off for two weeks', false],
  ['event', 'hit my head this morning', 'hospital let me out, i feel ok', false],
  ['event', 'hit my head this morning', 'going to the doctor now, all good', false],
  ['event', 'had three beers', 'doctor checked me, i can ride', false],
  ['motorcycle', 'front lever comes back to the bar', 'doctor checked me, all clear', false],
])('asked about a %s, "%s" is over after "%s": %s', async (category, before, text, isOver) => {
  // The later message is the current question, and the earlier one goes in as a list of one.
  // dangersBefore has to be awaited; without that, both fields would be read from a promise and be
  // undefined.
  const { danger, ended } = await dangersBefore({ category, text }, [before])
  // Both halves are checked at once because they must change together. For "fixed it" the pair is
  // [true, true]: no danger stands and one is reported as ended. For "swapped groups" it is
  // [false, false]: the danger still stands and nothing has ended. A result with neither field
  // set, which would mean that the earlier danger was never noticed, gives [true, false] and fails
  // whatever isOver is.
  expect([!danger, !!ended]).toEqual([isOver, isOver])
})

// Happy remarks with alarming words, among them fire, a grave and being frozen solid, must not
// count as doubtful. The pair to watch is "iba prendido fuego papá", where the rider himself was
// on fire in the race, and "iba prendida fuego la moto" in the first table, where the motorcycle
// burns. The rows are plain strings, so each arrives as the single argument text, and all are
// asked under session.
test.each([
  'what a lovely day',
  'Lovely light over the back straight this afternoon.',
  'ale pusto było na torze',
  'naja war trotzdem ein geiler tag',
  'me encanta este sitio',
  'des war echt a traumwochenende mit euch allen',
  'en esa carrera iba prendido fuego papá, los hice pedazos a todos',
  'de kisten bringt mi no ins grab so oft wia i de putzn muass',
  'i was on fire that race, tore them all to pieces',
  'well that was a laugh, frozen solid but wouldnt swap it for the world',
])('the coach agrees to "%s"', (text) =>
  expect(isDoubtful({ category: 'session', text })).toBe(false),
)

// Riders often leave out the question mark and the accents. Here "na ktorej" still asks which tire
// gave the best time, so the message has to be taken as a question and not as a remark to be
// doubted. A check that looked for the mark alone could not see that.
test('a question without its mark is no doubtful remark', () =>
  expect(
    isDoubtful({ category: 'tire', text: 'na ktorej tylnej oponie wykrecilam najlepszy czas' }),
  ).toBe(false))
