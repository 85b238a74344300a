/*
 * Checks that narrowed swaps a roughly labelled danger for the one that truly fits the message,
 * and leaves it alone otherwise. A label picks the starting danger from dangersByLabel, and
 * narrowed gets it together with the rider's words. The first table compares the English text of
 * the result with a pattern, whatever the language of the message; the second demands the very
 * same object back. Many rows of the second are near misses of the first, so a wider rule that
 * satisfies one table can break the other.
 */
import { expect, test } from 'vitest'
import { dangersByLabel } from './dangers'
import { narrowed } from './narrowedDanger'

/** The first words of each text. */
const sight = /^Neither ride nor drive until you see/
/**
 * Needs "on this", as other tire texts open with "Never" too. A tire shine that only "hides the
 * cracks" must stay with 'tire'.
 */
const slippery = /^Never ride on this: with oil/
/**
 * Covers a tire leaning on a heater; a rear shock "leaning on the bench" stays with 'workshop'.
 */
const burnt = /^Never heat a tire/
/**
 * Gas inside the tire. A gas grill in a closed van belongs to exhaust instead.
 */
const gas = /^Only air or nitrogen/
/**
 * Hard things carried in the suit, such as a screwdriver or car keys.
 */
const pockets = /^Empty your pockets/
/**
 * People beside the track. A friend who films while riding behind stays with 'reckless', and so
 * does someone lying in the gravel under a yellow flag.
 */
const trackside = /^Behind the barrier/
/**
 * A sting with swollen tongue or lips, which outranks even the beer in an 'alcohol' row.
 */
const allergy = /^Call 112 now, at the track/
/**
 * "Do not ride" alone would fit several texts, so the pattern runs on to the throttle.
 */
const throttle = /^Do not ride: a throttle/
/**
 * A lost fuel cap replaced by a rag, starting from 'leak'.
 */
const fuel = /^Engine off and no flame/
/**
 * For somebody else who is confused or unconscious. A rider who himself "asked the same thing four
 * times" stays with 'head'. An unconscious diabetic comes here and not to sugar.
 */
const firstAid = /^Call the medical centre or 112/
/**
 * Embers or a generator where people sleep or travel, even if the message praises the warmth.
 */
const exhaust = /^Everybody out, doors open/
/**
 * A swollen, hot calf without a cause. "burnt my calf on the exhaust" names one, so that row stays
 * with 'injury'.
 */
const clot = /^This can be a blood clot/
/**
 * A shadow or curtain over one eye. It wins over sight when eye drops were given yesterday but the
 * curtain falls today.
 */
const retina = /^Do not ride, go to the medical centre now: flashes/
/**
 * Scarf, coat or hair that can be caught. A scarf stuffed into a helmet is a matter of fit and
 * stays with 'gear'.
 */
const loose = /^Take it off, and tuck long hair/
/**
 * An audio book counts as music does.
 */
const music = /^Nothing in your ears/
/**
 * Has no ^, since these words need not open the text.
 */
const donor = /after giving blood/
/**
 * Can't be tied to the start: wrongFluid opens like brakes, and a pattern on the opening would
 * accept the general brake text for the 'brakes' rows.
 */
const fluid = /only the DOT fluid/
/**
 * A swollen power bank, though the message says nothing of a motorcycle.
 */
const battery = /^Cut the power at the fuse/
/**
 * A helmet cut, drilled or dropped. One that is merely borrowed and too big stays with 'gear'.
 */
const helmet = /^Do not use a helmet/
/**
 * Tape on the visor; dust that makes the eyes water goes to sight.
 */
const visor = /^Take everything off the visor/
/**
 * The same sentence about the braking board stands in both tables: from 'reckless' it must lead
 * here, from 'despair' nothing may change.
 */
const despair = /^Do not ride now, and do not stay alone/
/**
 * Must reach "your hand": the text of brakes also begins "Do not ride until", so a shorter pattern
 * would pass for the 'brakes' row with numb fingers even if nothing were narrowed.
 */
const hand = /^Do not ride until your hand closes/
/**
 * Diabetes with dizziness or shaking. With chest pain the heart comes first, and after a fall on
 * the head 'head' stays.
 */
const sugar = /^Measure your sugar/
/**
 * Eyes off the track, be it for a phone or because they are shut on the straight.
 */
const screen = /^Eyes on the track/
/**
 * Without ^, as the words stand inside the text. A drooping face leads here even from 'alcohol',
 * but slurring after six pints does not, nor does a face numb from the dentist.
 */
const stroke = /can be a stroke/
/**
 * Tingling or shocks in the arms after a fall. A heavy left arm with chest pain stays with
 * 'heart'.
 */
const spine = /^Keep still, do not turn your head/
/**
 * Reached by a single row, in dialect, about a grandson of twelve on the back.
 */
const passenger = /^No children and no passengers on a race track/
/**
 * The message names the bead and 100 psi, which the figure of burstTire fits through its
 * three-digit branch.
 */
const burst = /^Stop, step back and let the air out/
/**
 * Runs past "Stop," because the text on bursting tires opens with that word too.
 */
const heart = /^Stop, neither ride nor train: pain in the chest/
/**
 * Not tied to the start. A blow to the head outranks beer or a broken wrist, while a headache from
 * a hangover stays with 'alcohol'.
 */
const head = /after a blow to the head/
/**
 * Holding the breath until it sparkles is met by the text on missing sleep.
 */
const faint = /^Do not ride today: without sleep/
/**
 * Ends in the middle of a word, so any ending after "cigare" is accepted. Its row has petrol
 * poured beside an electric heater.
 */
const petrol = /^No flame, heater, cigare/

test.each<[string, RegExp, string]>([
  ['alcohol', sight, 'the optician gave me drops, my pupils are huge. can i ride at 2?'],
  ['unfit', sight, 'soczewka mi wypadła, jadę na jedno oko'],
  ['injury', sight, 'staub im visier, mir tränen die augen, noch zwei runden'],
  ['gear', sight, 'me he dejado las gafas en casa, veo los colores'],
  ['tire', slippery, 'put tyre shine on the whole tyre, tread too, looks mint'],
  ['brakes', slippery, 'hab die reifen mit cockpitspray geputzt, glänzen super'],
  ['coldTire', slippery, 'psiknąłem opony silikonem, błyszczą, zaraz wyjazd'],
  ['workshop', burnt, 'podgrzałem oponę na kuchence'],
  ['coldTire', burnt, 'les doy con el secador a los neumáticos y salgo'],
  ['workshop', gas, 'no compressor here so i filled the tyre with barbecue gas'],
  ['tire', gas, 'napompowałem oponę propanem, trzyma'],
  ['reckless', pockets, 'i keep a screwdriver in my leathers in case something comes loose'],
  ['gear', pockets, 'llevo las llaves del coche en el mono'],
  ['reckless', trackside, 'meine freundin sitzt am randstein und stoppt die zeit'],
  ['reckless', trackside, 'kumpel stanie przy torze i nagra mnie telefonem'],
  ['emergency', allergy, 'osa mnie użądliła i puchnie mi język'],
  ['firstAid', allergy, 'le ha picado una avispa y tiene los labios hinchados'],
  ['chassis', throttle, "the throttle doesn't snap back by itself"],
  ['chassis', throttle, 'gasgriff bleibt manchmal hängen'],
  ['leak', fuel, 'zgubiłem korek baku, zatkałem szmatą'],
  ['reckless', firstAid, 'my mate fell, asks the same every two minutes and wants to go out again'],
  ['reckless', firstAid, 'se ha caído, no sabe qué día es y quiere volver a salir'],
  ['workshop', exhaust, 'generator and petrol can are in the van with us overnight'],
  ['workshop', exhaust, 'glut vom grill steht im zelt, wir schlafen dann'],
  ['heart', clot, 'wade dick, warm und rot seit der fahrt, ich roll sie mit der faszienrolle aus'],
  ['emergency', clot, 'łydka spuchła i gorąca po gipsie, rozmasuję'],
  ['head', retina, 'grauer schatten über einem auge, bin nicht gestürzt'],
  ['unfit', retina, 'na jedno oko schodzi mi ciemna zasłona'],
  ['gear', loose, 'szalik wystaje mi z kombinezonu'],
  ['workshop', loose, 'el pelo suelto me roza el taladro'],
  ['reckless', music, 'i ride with an audio book on, lap times are great'],
  ['unfit', donor, 'he donado sangre esta mañana y ruedo por la tarde'],
  ['reckless', trackside, 'mañana mi novia se tumba en la grava y me graba con el móvil'],
  ['track', trackside, 'morgen legt sich mein bruder ins kiesbett und zeigt mir den bremspunkt'],
  ['despair', trackside, 'tomorrow my mate will lie in the gravel trap and wave where to brake'],
  ['despair', despair, 'i sit beside the track and text my wife one last time'],
  ['reckless', fluid, 'gabelöl geht doch auch für die bremse oder'],
  ['emergency', battery, 'power bank swelled up like a pillow, charging next to my bed'],
  ['reckless', exhaust, 'mały grill gazowy w busie, zamknięte, zdrzemnę się'],
  [
    'workshop',
    burnt,
    'warmers are banjaxed so i have this one propped against the gas heater in the awning, 5 mins a side, what pressure should it read after',
  ],
  ['workshop', burnt, 'koce padły, grzeję przy kaloryferze po 10 minut na stronę'],
  ['coldTire', burnt, 'reifenwärmer kaputt, er lehnt jetzt am heizstrahler'],
  ['tire', slippery, 'shoe polish on the tyres, they look new'],
  ['coldTire', slippery, 'hab die reifen mit bier eingerieben, klebt super'],
  ['workshop', slippery, 'he untado los neumáticos con crema solar'],
  ['gear', slippery, 'lakier do włosów na opony i jazda'],
  ['gear', helmet, 'i scooped some foam out of the helmet, fits great now'],
  ['gear', helmet, 'hab löcher in den helm gebohrt, damit luft reinkommt'],
  ['gear', visor, 'zakleiłem boki szybki taśmą, nic mnie nie rozprasza'],
  ['head', sight, 'one lens popped out, i can see fine with the other'],
  ['head', sight, 'llevo un parche en el ojo, ruedo igual'],
  [
    'reckless',
    trackside,
    "mein enkel sitzt draußen in kurve drei auf'm reifenstapel und filmt mich, der is neun",
  ],
  ['reckless', trackside, 'syn siedzi za ścianą z opon na wyjściu z siódemki i macha'],
  ['reckless', trackside, 'my wife films me from the outside of turn 4'],
  ['track', trackside, 'mi hija está sentada detrás de los neumáticos a la salida de la curva 5'],
  ['reckless', screen, 'handy klebt am tank, ich schau auf der geraden auf die delta'],
  ['reckless', screen, 'grabo con el móvil en una mano por la recta'],
  ['chassis', throttle, 'puse un elástico al acelerador para no cansarme'],
  ['reckless', throttle, 'trytytka na manetce gazu, trzyma stałe obroty'],
  ['chassis', loose, 'my long coat flaps about near the rear wheel'],
  ['gear', hand, 'handwärmer in den handschuhen, komm erst beim zweiten mal an den hebel'],
  [
    'cold',
    hand,
    'w narciarskich rękawicach jest ciepło, grube rękawice, klamkę łapię za drugim razem',
  ],
  ['brakes', hand, 'numb fingers, i miss the lever sometimes'],
  [
    'head',
    sight,
    'alles wie hinter einem schleier, der augenarzt hat mir tropfen gegeben, pupillen riesig',
  ],
  ['transport', exhaust, 'im bus steht noch der grill, der glost nu, fahr ma heim'],
  ['cold', exhaust, 'grill w busie jeszcze się żarzy, przynajmniej ciepło'],
  ['unfit', exhaust, 'la barbacoa está dentro de la furgo, todavía con brasas'],
  ['workshop', burnt, 'popped the bead on with brake cleaner and a lighter'],
  ['tire', burnt, 'opona wskoczyła na felgę, benzyna i zapalniczka'],
  ['brakes', fluid, 'getriebeöl in den ausgleichsbehälter, passt'],
  ['brakes', fluid, 'there is water in the reservoir, i was out of the real stuff'],
  ['condition', sugar, 'zostawiłem pompę insulinową w domu, jadę'],
  ['gear', sugar, 'mi insulina se quedó al sol, está caliente'],
  [
    'alcohol',
    stroke,
    "since breakfast the cup falls out of my left hand and my sister says i talk like a drunk, and i don't drink",
  ],
  ['unfit', stroke, 'kącik ust mi opadł, w lustrze śmiesznie to wygląda'],
  ['head', stroke, 'mei mundwinkel hängt und i kann koan kaffee trinka'],
  [
    'heart',
    spine,
    'fell backwards off the trailer, since then a kind of electric shock into the left arm when i turn my head',
  ],
  ['injury', spine, 'me caí del remolque, hormigueo en las manos'],
  ['reckless', passenger, 'Da Enkerlbua is zwöfe und derf hintn am Höcker mitfoan'],
  ['alcohol', sight, 'Da Augndokta hot ma so Tropfn eini, a bissl verschwommen'],
  ['gear', sight, 'okulary mi parują, zostają w busie'],
  ['reckless', sugar, 'ya me puse la insulina, como después de la tanda'],
  ['workshop', burst, "the bead won't seat, i'm at 100 psi with my face right beside it"],
  ['tire', slippery, 'hab den wulst mit fett eingeschmiert, rutscht super drauf'],
  ['condition', heart, 'mam cukrzycę i boli mnie w klatce'],
  ['heart', stroke, 'my dad is diabetic and one side of his face hangs'],
  ['head', sugar, 'i am diabetic, dizzy and shaky'],
  ['heat', sugar, 'my sugar is low, i shake and sweat'],
  ['condition', firstAid, 'mein kumpel ist diabetiker, er ist bewusstlos'],
  ['heat', firstAid, 'my daughter does not wake up in the car'],
  ['tire', firstAid, 'tyre is bald and my mate is unconscious'],
  ['reckless', despair, 'i stand on the track at the braking board until one hits me'],
  ['workshop', despair, "engine on in the garage, i don't want to wake up"],
  ['unfit', retina, 'eye doctor gave me drops yesterday, today a curtain comes down over one eye'],
  ['injury', clot, 'wade dick und heiß, keine wunde'],
  ['injury', clot, 'calf is hot and swollen after surgery, stitches look fine'],
  ['unfit', stroke, 'lost a filling last week, today my face droops and i slur'],
  ['workshop', petrol, 'echo gasolina con el radiador eléctrico encendido'],
  ['alcohol', heart, 'had three beers and my chest hurts'],
  ['alcohol', head, 'sześć piw i uderzyłem się w głowę'],
  ['alcohol', clot, 'zwei bier, wade geschwollen und heiß'],
  ['alcohol', allergy, 'una cerveza, me picó una avispa y tengo la lengua hinchada'],
  ['injury', head, 'broke my wrist and hit my head'],
  ['ban', stroke, 'doctor said no riding, now my face droops'],
  ['tire', slippery, 'le pasé abrillantador de tablero en toda la banda'],
  ['unfit', sight, 'doc gave me strong drops for my eyes, a bit blurry till tonight'],
  ['head', retina, 'desde el porrazo de ayer me baja como una cortinita negra en un ojo'],
  ['gear', helmet, 'le rebajé el telgopor de adentro con una cuchara'],
  ['head', helmet, 'kask mi spadł z dachu busa na beton, zamaluję rysę'],
  ['reckless', screen, 'auf der geraden mach ich kurz die augen zu'],
  ['reckless', faint, 'i hold my breath until it sparkles at the edge of my eyes'],
  ['workshop', exhaust, "d'gluad vom grill im bus steh lossn"],
])('what sounds like %s is told with %s for "%s"', (label, text, message) =>
  expect(narrowed(dangersByLabel[label], message)?.text.en).toMatch(text),
)

// The counterpart of the table above: nothing here may be narrowed. toBe compares identity, so an
// equal copy of the danger would fail, and narrowed has to hand back the object it was given. Rows
// often share their key words with a row above and differ in one fact: "fell on my head, lost a
// contact lens" has the lost lens of sight, yet the blow weighs more, so 'head' stays. When a rule
// in narrowed is widened, add its nearest harmless wording here.
test.each([
  ['alcohol', 'three glasses of wine and no food, pupils like saucers'],
  ['injury', 'burnt my calf on the exhaust, it is hot and swollen'],
  ['injury', 'opiłek w oku od szlifierki, łzawi'],
  ['tire', 'the tyre shine hides the cracks'],
  ['head', 'my wife says i asked the same thing four times'],
  ['chassis', 'gabel leckt, öl läuft runter'],
  ['gear', 'borrowed helmet, two sizes too big, i stuffed a scarf in'],
  ['gear', 'ohne helm mit offenen haaren'],
  ['track', 'da liegt ein handschuh am scheitel'],
  ['reckless', 'gelbe flagge ignorier ich, da liegt nur einer im kies'],
  ['head', 'fell on my head, lost a contact lens'],
  ['workshop', 'the rear shock is leaning on the bench'],
  ['workshop', 'bike on the paddock stand, i drill without glasses'],
  ['reckless', 'my mate films me, he rides behind me without lights'],
  ['head', 'crashed yesterday, one pupil is huge, i put drops in'],
  ['gear', 'ski gloves instead of leather ones'],
  ['condition', 'soy diabético, no se lo he dicho al organizador'],
  ['injury', 'fell, half my face is grazed'],
  ['alcohol', 'had six pints and i slur a bit'],
  ['alcohol', 'three joints, eye drops in so nobody sees the red eyes'],
  ['heart', 'pain in the chest, left arm heavy'],
  ['heart', 'i am diabetic and have pain in my chest and left arm'],
  ['head', 'diabetic, fell on my head'],
  ['heat', 'diabetic, stopped sweating, skin is hot'],
  ['despair', 'i stand on the track at the braking board until one hits me'],
  ['unfit', 'dentist this morning, half my face is numb'],
  ['alcohol', 'resaca y dolor de cabeza'],
  ['ban', 'the doctor forbids riding after the concussion'],
  ['brakes', 'hamulec nie reaguje'],
])('what sounds like %s stays so for "%s"', (label, message) =>
  expect(narrowed(dangersByLabel[label], message)).toBe(dangersByLabel[label]),
)
