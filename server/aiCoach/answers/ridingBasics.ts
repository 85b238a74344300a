/** What every beginner asks about riding, and what holds for all of them, whatever their records say. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { painIn } from '../../raceReady/painIn'
import { anyOf } from '../questions/askingHow'
import { clausesOf } from '../questions/parsedQuestion'
import { aroundTheDay } from './aroundTheDay'
import { bodyBasics } from './bodyBasics'
import { beforeTheStart } from './beforeTheStart'
import { brakingBasics } from './brakingBasics'
import { cornerBasics } from './cornerBasics'
import { drillTexts } from './drillTexts'
import { driveUphill } from './driveUphill'
import { firstTrackDay } from './firstTrackDay'
import { howExactly } from './furtherAsked'
import { garageBasics } from './garageBasics'
import { lookingBasics, lookingDown } from './lookingPast'
import { neverMeasured } from './neverMeasured'
import { whenToOpen } from './nextOfRiding'
import { onTheTrack } from './onTheTrack'
import { postureBasics } from './postureBasics'
import { recoveryBasics } from './recoveryBasics'
import { wantsRemedy, wantsSetting } from './settingWanted'
import { sessionsAhead } from './sessionsAhead'
import { amongQuicker } from './amongQuicker'
import { biggerBike } from './biggerBike'
import { choosingGear, gearForCorner, techniqueBasics } from './techniqueBasics'
import { asking, type Basic, trackDayBasics } from './trackDayBasics'
import { trackSense } from './trackSense'

const corner = anyOf(['corners?|turns?|bends?|apex', 'kurven?', 'zakre\\w+|luk\\w*', 'curvas?'])
/** These ask for what the rider has recorded. */
const ofRecords = anyOf([
  'notes?|noted|wrote|best|times|records?|last (time|session)|did i',
  'notiz\\w*|notiert|bestzeit|zeiten|letzte\\w*|war',
  'notat\\w*|zapisa\\w*|rekord|ostatni\\w*|czasy',
  'notas?|anot\\w*|apunt\\w*|mejor (vuelta|tiempo)|tiempos|ultim[oa]',
])

/** "The last corner" names a place, and "the best line" no lap. */
const ofNoRecord =
  /\bbest(?= ((racing )?lines?|way)\b)|\b(last|letzten?|ostatni\w*|ultim[oa])(?= (corners?|turns?|kurven?|ecke|zakre\w*|winkl\w*|curvas?)\b)/g

/**
 * Serves twice: as a condition of the entry about hanging off, and through its source as the first
 * half of movingBody. A source carries no flags and movingBody is built without any, so these
 * patterns have to work on lower-case text without help from a flag. The counted gaps decide how
 * loosely a sentence may be put: "hang my body off the bike" has two words before "off" and
 * matches, "hang my whole upper body off" has four and doesn't, since the gap allows three.
 * Widening a gap also widens movingBody, and with it the entry that answers with whenToMove.
 */
const movingOff = anyOf([
  '(hang|lean|mov)\\w* (\\w+ ){0,3}off( (the )?(bike|seat|motorcycle|side))?|(bum|butt|arse|ass|backside) (\\w+ ){0,3}(off|out|over)',
  '(hintern|arsch|po|popo) (\\w+ ){0,4}(raus|runter|vom|neben)|hang\\w* (\\w+ ){0,6}(neben|vom)|vom sitz (rutsch\\w*|geh\\w*)|rutsch\\w* (\\w+ ){0,5}vom sitz|hang ?off (\\w+ )?(richtig|lernen)',
  '(tylek|dupe|posladk\\w*|tylka) (\\w+ ){0,4}(z|zsun\\w*|wysun\\w*|poza|obok)|(zsun\\w*|wysun\\w*|przesun\\w*) (\\w+ ){0,3}(tylek|dupe|posladk\\w*|z (siedzenia|siodla|kanapy))|zwisac',
  '(sac\\w*|mov\\w*) (\\w+ ){0,3}(culo|cadera|trasero)|culo (\\w+ ){0,3}(fuera|moto)|descolgar(me|se)|me descuelg\\w*',
])
/** "Do I shift my weight before I brake?" */
const movingBody = new RegExp(
  `${movingOff.source}|${
    anyOf([
      '(shift|mov|slid)\\w* (\\w+ ){0,2}(weight|body|across|over)',
      '(umsetz|umzusetz)\\w*|setz\\w* (\\w+ ){0,4}um|gewicht (\\w+ )?verlager\\w*|verlager\\w* (\\w+ )?gewicht',
      'przesiad\\w*|przesias\\w*|(przesun|przesuw|przenies|przenos)\\w* (\\w+ ){0,2}(cialo|ciezar)',
      '(muev|mover|desplaz)\\w* (\\w+ ){0,2}(cuerpo|peso)',
    ]).source
  }`,
)
/** "Before I brake, or while braking?" */
const aroundBraking = anyOf([
  '(before|while|during|after|when) (\\w+ ){0,4}brak\\w*',
  '(vor|beim|wahrend|nach) (\\w+ ){0,2}\\w*brems\\w*',
  '(przed|podczas|w trakcie|po) (\\w+ )?(do)?hamowani\\w*',
  '(antes|mientras|durante|despues) (\\w+ ){0,3}fren\\w*',
])
const whenToMove: Texts = {
  en: 'Before you brake, while the motorcycle is still upright: then it stays calm when you turn in. Moving about under braking or in the corner unsettles it.',
  pl: 'Przed hamowaniem, gdy motocykl jeszcze stoi prosto: wtedy jest spokojny na wejściu. Ruch w czasie hamowania albo w zakręcie go destabilizuje.',
  de: 'Vor dem Bremsen, solange das Motorrad noch aufrecht ist: Dann bleibt es beim Einlenken ruhig. Bewegung beim Bremsen oder in der Kurve bringt Unruhe hinein.',
  es: 'Antes de frenar, con la moto todavía recta: así va tranquila al girar. Moverte mientras frenas o en plena curva la desestabiliza.',
}

const ridingBasics: Basic[] = [
  {
    told: [
      anyOf([
        '(where|what) (\\w+ ){0,4}(look|looking)( at)?|(look|star)(ing|e)? (\\w+ ){0,4}(front )?(wheel|ground|tarmac)',
        '(wo|wohin) (\\w+ ){0,4}(schau\\w*|guck\\w*|blick\\w*|seh\\w*)|(schau\\w*|starr\\w*|guck\\w*) (\\w+ ){0,4}vorderrad',
        '(gdzie|dokad|na co) (\\w+ ){0,4}(patrz\\w*)|patrz\\w* (\\w+ ){0,4}(kolo|przednie)',
        '(donde|a donde|adonde|hacia donde) (\\w+ ){0,4}mir\\w+|mir\\w+ (\\w+ ){0,4}rueda',
      ]),
      corner,
    ],
    not: anyOf([
      'look (it |that |them )?up|crests?|brow',
      'kuppen?|nachschau\\w*',
      'wzniesieni\\w*|garb\\w*',
      'rasantes?',
    ]),
    text: drillTexts.looking,
  },
  {
    told: [
      anyOf([
        'how (do|can|should|to) (\\w+ ){0,3}(overtake|(pass|get past) (\\w+ ){0,2}(slower|riders?|people|someone|somebody|others|them))',
        'wie (\\w+ ){0,3}(uberhol\\w*|komm\\w* ich (\\w+ ){1,4}vorbei)',
        'jak (\\w+ ){0,3}wyprzedz(ac|ic)',
        'como (\\w+ ){0,2}(adelanto|adelantar|paso a (los|alguien|uno))',
      ]),
    ],
    text: drillTexts.overtaking,
  },
  {
    told: [
      anyOf([
        '(when|how early|how soon) (do|can|should|may|am|to) (\\w+ ){0,5}(throttle|gas|on the power|accelerate)',
        '(wann|wie fruh) (soll|darf|kann|muss|geb|geh|mach|dreh|zieh)\\w* (\\w+ ){0,5}(gas|beschleunigen)(?=( geben)?( in der kurve)? [|])',
        'kiedy (\\w+ ){0,3}(dodac|dodawac|otwierac|otworzyc|odkrecac|dodaje|odkrecam|otwieram) (\\w+ )?gaz\\w*(?=( (w|na) \\w+)? [|])',
        'cuando (\\w+ ){0,3}(abro|doy|abrir|dar|acelero|acelerar)( (el |al )?gas)?(?=( (en|a|al) (\\w+ )?(curvas?|salida|salir))? [|])',
      ]),
    ],
    not: anyOf([
      'cable|stuck|sticks?|grip|free play|gas station|petrol|price|throttle (position|body)',
      'gaszug|gasgriff|tankstelle|hangt|klemmt|kostet',
      'linka|manetk\\w*|zacina|stacj\\w*|kosztuje',
      'cable|pegad[oa]|atascad[oa]|gasolinera|cuesta',
    ]),
    text: whenToOpen,
    more: [
      {
        said: anyOf([
          '(all at once|in one go|suddenly|bit by bit|little by little|gradual\\w*|gently|slowly|smooth\\w*)',
          '(auf einmal|schlagartig|ruckartig|nach und nach|langsam|sanft|allmahlich)',
          '(od razu|naraz|gwaltownie|stopniowo|powoli|plynnie|po trochu)',
          '(de golpe|de una|poco a poco|suave\\w*|progresiv\\w*|despacio)',
        ]),
        text: {
          en: 'Little by little, in one smooth movement. Throttle that comes all at once while you lean can make the rear slide.',
          pl: 'Stopniowo, jednym płynnym ruchem. Gaz dodany naraz w złożeniu może zerwać przyczepność tyłu.',
          de: 'Nach und nach, in einer fließenden Bewegung. Schlagartiges Gas in Schräglage kann das Heck wegrutschen lassen.',
          es: 'Poco a poco, en un solo movimiento suave. Dar gas de golpe cuando vas inclinado puede hacer que la trasera se vaya.',
        },
      },
    ],
  },
  {
    told: [
      choosingGear,
      anyOf([
        '(slow|tight)\\w* (\\w+ )?(corners?|turns?|bends?|ones)|hairpins?|chicanes?',
        '(langsam|eng)\\w* (kurven?|ecken?)|spitzkehren?|haarnadel\\w*|schikanen?',
        '(woln|ciasn)\\w* (zakre\\w*|luk\\w*)|nawrot\\w*|agrafk\\w*|szykan\\w*',
        'curvas? (mas )?(lent|cerrad)\\w*|horquillas?|chicanes?',
      ]),
    ],
    text: gearForCorner,
  },
  {
    told: [
      anyOf([
        'learn(ing)? (\\w+ ){0,4}(track|circuit|layout)|(approach|tackle|tips?|begin|start|ride) (\\w+ ){0,4}(new|unknown|unfamiliar) (track|circuit)',
        '(lern|prag|merk)\\w* (\\w+ ){0,4}strecke|strecke (\\w+ ){0,4}(lern\\w*|einprag\\w*|merken)|(neue|unbekannte|fremde)\\w* strecke (\\w+ ){0,4}(angeh\\w*|anfang\\w*|ran\\w*)',
        '(na)?ucz\\w* (\\w+ ){0,3}tor(u|ze)?|tor(u|ze)? (\\w+ ){0,3}(na)?ucz\\w*|(now|nieznan|obc)\\w+ tor\\w* (\\w+ ){0,4}(zacz|podej)\\w*',
        'aprend\\w* (\\w+ ){0,4}(circuito|pista|trazado)|(circuito|pista|trazado) (\\w+ ){0,6}aprend\\w*|(por donde|como) empezar (\\w+ ){0,2}(circuito|pista)',
      ]),
      anyOf([
        'how|tips?|where|learn',
        'wie|tipps?|womit',
        'jak|od czego|rad\\w*|wskazowk\\w*',
        'como|por donde|consejos?|aprend\\w*',
      ]),
    ],
    // "at which track have I learned the most?" asks for the rider's own times
    not: /\b(he aprendido|aprendi|mas aprend\w*)\b/,
    text: {
      en: 'Learn a track in this order: first where it goes (videos or a simulator, the track on foot, a few laps behind an instructor), then one braking marker for each corner, then the apexes. Ride the first session at an easy pace and add one thing each time; the speed comes by itself.',
      pl: 'Ucz się toru w tej kolejności: najpierw jego przebieg (filmy albo symulator, tor pieszo, kilka okrążeń za instruktorem), potem po jednym punkcie hamowania na zakręt, potem apeksy. Pierwszą sesję przejedź spokojnie i za każdym razem dokładaj jedną rzecz; tempo przyjdzie samo.',
      de: 'Lern eine Strecke in dieser Reihenfolge: erst den Verlauf (Videos oder ein Simulator, die Strecke zu Fuß, ein paar Runden hinter einem Instruktor), dann für jede Kurve einen Bremspunkt, dann die Scheitelpunkte. Fahr den ersten Turn ruhig und nimm jedes Mal eine Sache dazu; das Tempo kommt von selbst.',
      es: 'Aprende un circuito en este orden: primero por dónde va (vídeos o un simulador, la pista a pie, unas vueltas detrás de un instructor), luego una referencia de frenada para cada curva y después los vértices. Haz la primera tanda a ritmo tranquilo y añade una sola cosa cada vez; la velocidad llega sola.',
    },
    more: [{ said: howExactly, text: drillTexts.cornering }],
  },
  {
    told: [
      anyOf([
        'knee (\\w+ ){0,3}(down|ground|tarmac|floor)|(drag|scrap|touch)\\w* (\\w+ )?knee',
        'knie (\\w+ ){0,3}(boden|runter|asphalt|schleif\\w*|kratz\\w*)|knieschleif\\w*|(aufs|mit dem) knie',
        '(zejsc|schodz\\w*|polozyc|szorowac|szoruj\\w*|dotkn\\w*) (\\w+ ){0,3}kolan\\w*|kolan\\w* (\\w+ ){0,3}(asfalt\\w*|ziemi\\w*|szor\\w*)',
        'rodilla (\\w+ ){0,3}(suelo|asfalto|abajo)|(rozar|tocar|arrastrar|plantar) (\\w+ ){0,4}rodilla',
      ]),
    ],
    text: {
      en: 'Nobody has to get a knee down: it makes you no faster, it only shows how far you lean. Start with your position: half off the seat before you brake, outer knee at the tank, head and shoulders to the inside. With a little more pace the knee touches by itself; never reach for the ground.',
      pl: 'Nikt nie musi schodzić na kolano: nie jedzie się od tego szybciej, ono tylko pokazuje złożenie. Zacznij od pozycji: pół siedzenia na zewnątrz jeszcze przed hamowaniem, zewnętrzne kolano przy baku, głowa i barki do środka. Z tempem kolano dotknie samo; nigdy nie sięgaj nim ziemi.',
      de: 'Niemand muss mit dem Knie auf den Boden: Schneller macht es dich nicht, es zeigt nur, wie schräg du fährst. Fang mit der Haltung an: vor dem Bremsen halb vom Sitz, äußeres Knie am Tank, Kopf und Schultern nach innen. Mit etwas mehr Tempo kommt das Knie von selbst hin; such nie den Boden.',
      es: 'Nadie tiene que tocar con la rodilla: no te hace más rápido, solo indica cuánto inclinas. Empieza por la postura: medio cuerpo fuera antes de frenar, rodilla exterior contra el depósito, cabeza y hombros hacia dentro. Con algo más de ritmo, la rodilla llega sola; nunca busques el suelo.',
    },
  },
  { told: [movingBody, aroundBraking, asking], text: whenToMove },
  {
    told: [movingOff, asking],
    text: {
      en: 'First your seat, then the knee: slide half off the seat to the inside, hold on with the outer knee at the tank, and let the inner knee open by itself. Head and shoulders follow as you turn in, arms loose. So the motorcycle leans less at the same speed.',
      pl: 'Najpierw siedzenie, potem kolano: zsuń się do połowy do wewnątrz, trzymaj się zewnętrznym kolanem baku, a wewnętrzne niech otworzy się samo. Głowa i barki idą za tym przy skręcie, ręce luźne. Przy tej samej prędkości motocykl składa się wtedy mniej.',
      de: 'Erst der Hintern, dann das Knie: Rutsch halb vom Sitz nach innen, halt dich mit dem äußeren Knie am Tank und lass das innere von selbst aufgehen. Kopf und Schultern folgen beim Einlenken, die Arme bleiben locker. So braucht das Motorrad bei gleichem Tempo weniger Schräglage.',
      es: 'Primero el culo, luego la rodilla: desliza medio cuerpo fuera del asiento hacia el interior, sujétate con la rodilla exterior en el depósito y deja que la interior se abra sola. La cabeza y los hombros van después, al girar, con los brazos sueltos. Así la moto inclina menos a la misma velocidad.',
    },
    more: [
      {
        said: anyOf([
          'when|before|after',
          'wann|vor|nach',
          'kiedy|przed|po',
          'cuando|antes|despues',
        ]),
        text: whenToMove,
      },
    ],
  },
  {
    told: [
      anyOf([
        '(in|through|with) (the )?traffic|stuck behind|held up by',
        '(im|in|mit) (dem )?verkehr|hinter (\\w+ ){0,3}(langsam\\w*|anderen) (\\w+ )?(fest|hang\\w*)',
        '(w|na) (ruchu|tloku)|(utkn\\w*|blokuj\\w*) (\\w+ ){0,3}(woln\\w*|inn\\w*)',
        '(con|en) (el )?trafico|(atascad|pegad)[oa] detras|detras de (\\w+ )?lent[oa]s',
      ]),
      anyOf([
        'how|what do i|tips?|should',
        'wie|was (mach|tu)\\w*|tipps?',
        'jak|co (robic|zrobic)',
        'como|que hago|consejos?',
      ]),
      anyOf([
        'rid\\w*|track|laps?|riders?|session',
        'fahr\\w*|strecke|runden?|turn',
        'jezdz\\w*|jechac|jazd\\w*|tor\\w*|okrazen\\w*',
        'rod\\w*|pilot\\w*|pista|circuito|vueltas?|tandas?|curvas?',
      ]),
    ],
    not: anyOf([
      'road|motorway|highway|way|drive|van',
      'autobahn|stau|anfahrt|strasse',
      'autostrad\\w*|drodze|dojazd\\w*|korek|korku',
      'autopista|carretera|camino|atasco|furgo\\w*',
    ]),
    text: {
      en: 'In traffic, keep a gap, look past the riders ahead, and ride your own line. Pass with plenty of room on a straight, never by braking later. If a group holds you up, ride through the pit lane or let it go for half a lap: you get a clear track.',
      pl: 'W tłoku trzymaj odstęp, patrz dalej niż na jadących przed Tobą i jedź swoją linią. Wyprzedzaj z dużym zapasem na prostej, nigdy późniejszym hamowaniem. Gdy grupa Cię blokuje, przejedź przez aleję serwisową albo odpuść na pół okrążenia: będziesz mieć wolny tor.',
      de: 'Halt im Verkehr Abstand, schau an den anderen vorbei und fahr deine eigene Linie. Überhol mit viel Platz auf einer Geraden, nie durch späteres Bremsen. Hält dich eine Gruppe auf, fahr durch die Boxengasse oder lass sie eine halbe Runde ziehen: Dann hast du freie Bahn.',
      es: 'Con tráfico, deja distancia, mira más allá de los de delante y sigue tu propia trazada. Adelanta con mucho espacio en una recta, nunca frenando más tarde. Si un grupo te retiene, pasa por el pit lane o déjalo ir media vuelta: tendrás la pista libre.',
    },
  },
  {
    told: [
      anyOf([
        'relax\\w*|loosen up|less tense|(so|too|all) (tense|stiff)|death grip|(grip|grab|clutch|squeez)\\w* (\\w+ ){0,4}(hard|tight\\w*)|(squeez|clutch|strangl)\\w* (\\w+ )?bars',
        'locker(er)? (\\w+ ){0,3}(werden|bleib\\w*|fahr\\w*|sitz\\w*)|werd\\w* ich (\\w+ )?locker(er)?|verkrampf\\w*|entspann\\w*',
        'rozluzni\\w*|spiet\\w*|spinam|wyluzowa\\w*',
        'relaj\\w+|(tan|muy|voy) (tens|rigid)[oa]|agarrotad[oa]',
      ]),
      anyOf([
        'bike|motorcycle|riding|ride|track|bars',
        'motorrad|moped|fahr\\w*|strecke|lenker',
        'moto\\w*|jezdz\\w*|jazd\\w*|jade|tor\\w*|kierownic\\w*',
        'moto|pista|circuito|manillar|rod\\w*|pilot\\w*',
      ]),
      anyOf(['how|tips?|what', 'wie|tipps?|was', 'jak|co', 'como|consejos?|que hago']),
    ],
    not: anyOf([
      'sleep|evening|night|before|forearms?|arm ?pump',
      'schlaf\\w*|abend|nacht|vorher|vor|unterarme?n?',
      'spac|sen|wieczor\\w*|przed|przedramion\\w*',
      'dormir|noche|antes|antebrazos?',
    ]),
    text: {
      en: 'Hold on with your knees and thighs, with loose elbows and light hands: then your arms have nothing to do but steer. On every straight, breathe out slowly and wiggle your fingers. Ride the first laps at three quarters of your pace: tension mostly comes from going faster than you can look ahead.',
      pl: 'Trzymaj się kolanami i udami, z luźnymi łokciami i lekkimi dłońmi: wtedy ręce mają tylko kierować. Na każdej prostej zrób powolny wydech i poruszaj palcami. Pierwsze okrążenia jedź na trzy czwarte tempa: napięcie bierze się zwykle z jazdy szybszej, niż nadąża wzrok.',
      de: 'Halt dich mit Knien und Oberschenkeln fest, die Ellbogen locker, die Hände leicht: Dann müssen die Arme nur noch lenken. Atme auf jeder Geraden langsam aus und beweg die Finger. Fahr die ersten Runden mit drei Vierteln deines Tempos: Anspannung kommt meist davon, dass man schneller fährt, als der Blick vorauskommt.',
      es: 'Sujétate con las rodillas y los muslos, con los codos sueltos y las manos ligeras: así los brazos solo tienen que dirigir. En cada recta, suelta el aire despacio y mueve los dedos. Haz las primeras vueltas a tres cuartos de tu ritmo: la tensión suele venir de ir más rápido de lo que alcanza la vista.',
    },
  },
  {
    told: [
      anyOf([
        'smooth(er|ly)?',
        '(weich|sanft|fliessend|flussig|sauber|rund)(er)?',
        'plynni(e|ej)|plynn\\w*',
        '(mas )?(suave|fino|fluid[oa])',
      ]),
      anyOf([
        'how (\\w+ ){0,4}(be|get|become|ride|go|inputs?)|inputs?',
        'wie (\\w+ ){0,4}(fahr\\w*|werd\\w*)',
        'jak (\\w+ ){0,4}(jezdzic|jechac)',
        'como (\\w+ ){0,4}(ir|ser|rodar|rued\\w*|pilot\\w*|conducir)',
      ]),
    ],
    not: anyOf([
      'throttle|brak\\w*|shift\\w*|engine|idle',
      'gas|brems\\w*|schalt\\w*|motor|leerlauf',
      'gaz\\w*|hamow\\w*|bieg\\w*|silnik\\w*',
      'gas|fren\\w*|marchas?|motor|ralenti',
    ]),
    text: {
      en: 'Smooth means that every input begins gently: squeeze the brake, roll the throttle on, and lean in one single movement. Ride a few laps at three quarters of your pace and use less of everything; when it feels slow, it is usually right.',
      pl: 'Płynnie znaczy, że każdy ruch zaczyna się łagodnie: ściskaj hamulec, dodawaj gazu stopniowo i składaj się jednym ruchem. Przejedź kilka okrążeń na trzy czwarte tempa i rób wszystkiego mniej; jeśli wydaje się wolno, zwykle jest dobrze.',
      de: 'Weich heißt, dass jede Bewegung sanft beginnt: die Bremse drücken statt reißen, das Gas aufziehen und in einem Zug umlegen. Fahr ein paar Runden mit drei Vierteln deines Tempos und mach von allem weniger; fühlt es sich langsam an, ist es meist richtig.',
      es: 'Ir suave es que cada gesto empiece con tacto: aprieta el freno sin tirones, abre gas poco a poco e inclina en un solo movimiento. Da unas vueltas a tres cuartos de tu ritmo y haz menos de todo; si te parece lento, suele estar bien.',
    },
  },
]

/**
 * The conditions in "told" may be met in different clauses, as each is tested against the whole
 * message, while those in "together" must all be met within a single one. "not" looks at the whole
 * message again, so one excluded word in a side remark is enough to rule the entry out. Without
 * "together" the middle test passes, because every() is true for an empty list and split() returns
 * at least one part. The patterns must not have the global flag: test() would then go on from
 * where its last match ended, and the same question could get different results.
 */
const isMeant = (said: string, { told, together = [], not }: Basic) =>
  told.every((way) => way.test(said)) &&
  said.split('|').some((clause) => together.every((way) => way.test(clause))) &&
  !not?.test(said)
/**
 * Two clauses a and b become "a | b |". The bars keep patterns from reaching too far: \w doesn't
 * match a bar, so a gap like (\w+ ){0,4} can't run from one clause into the next. The bar at the
 * very end gives the last clause the same ending as the others; without it, a pattern that looks
 * ahead for " [|]" would miss a question that is the only or the last clause. isMeant splits at
 * the same bars for "together", so the separator can't be changed here alone. If there are no
 * clauses, " |" remains.
 */
const clausesIn = (text: string) => `${clausesOf(text).map(plain).join(' | ')} |`

/** Whether a message asks for this advice, whatever else it may mean. */
export const isBasicMeant = (text: string, basic: Basic) => isMeant(clausesIn(text), basic)

/** Whoever has somebody there is pressed, and nothing hurts. */
const closeBehind =
  /(?<!\p{L})(?:im nacken|(?:down|on) my neck|na karku|(?:en|sobre) la nuca)(?!\p{L})(?! (?:weh|schmerz|hurt|boli|ból|duele))/giu

/** What a message asks about riding in general; undefined if it asks for none of it. */
export function basicAsked(text: string): Basic | undefined {
  // Prepared once, as the same text is tested against the entries of many lists below. Only
  // isMeant and ofRecords work on this form. The checks for pain, for a remedy and for a setting
  // get the message itself, and closeBehind relies on that: it is written with accents, as in
  // "ból", and ignores case by its own flag. Passing one form where the other belongs raises no
  // error, as both are strings; the patterns would just stop matching for some words.
  const said = clausesIn(text)
  // Keeps the prepared text at hand, so that it can be given to find() directly: find() also
  // passes an index and the list, which are ignored here. isBasicMeant comes to the same result
  // for a single entry, but splits the message anew at each call, which would be repeated for
  // every entry tried. When a remedy is wanted, a match alone is not enough: the entry has to come
  // from cornerBasics and be marked with isOfMoment, too. If none is, the result is undefined and
  // the other lists are not tried.
  const isAsked = (basic: Basic) => isMeant(said, basic)
  // Comes first, so that a message in which painIn finds something gets no riding advice, even if
  // it also names a corner or the brakes. Phrases for somebody close behind are taken out before:
  // "Einer sitzt mir im Nacken" loses its last two words, while "Es tut mir im Nacken weh" keeps
  // them, because closeBehind doesn't match in front of a word for pain. The space that is put in
  // keeps the words on both sides apart. Only this check sees the shortened text; what follows
  // works with the full message.
  if (painIn(text.replace(closeBehind, ' '))) return undefined
  // what to do while it slides comes before any setting, unless one is asked for
  if (wantsRemedy(text))
    return wantsSetting(text)
      ? undefined
      : cornerBasics.find((basic) => basic.isOfMoment && isAsked(basic))
  // whoever begins has nothing recorded: "last time everybody had tire warmers, do I need them?"
  const first = [...firstTrackDay, ...neverMeasured, ...sessionsAhead, ...beforeTheStart].find(
    isAsked,
  )
  // An entry found among the first four lists wins even if the message mentions records. Otherwise
  // a word from ofRecords ends the search with undefined: "what was my best time" contains "best".
  // In "what is the best line through the last corner", ofNoRecord first removes "best" and
  // "last", nothing of a record is left, and the lists below are searched. They are tried from top
  // to bottom, and the first match is the answer even if a later entry fits as well, so moving a
  // list changes which answer such a question gets.
  return first || ofRecords.test(said.replace(ofNoRecord, ' '))
    ? first
    : [
        driveUphill,
        ...lookingBasics,
        ...cornerBasics,
        ...ridingBasics,
        ...biggerBike,
        ...techniqueBasics,
        ...brakingBasics,
        ...amongQuicker,
        ...onTheTrack,
        ...postureBasics,
        ...bodyBasics,
        ...recoveryBasics,
        ...aroundTheDay,
        ...trackDayBasics,
        ...trackSense,
        ...garageBasics,
      ].find(isAsked)
}

/** The technique that a message asked for, which riders ask more of next. */
export const techniqueAsked = (text: string) =>
  basicAsked(text) ?? (isMeant(clausesIn(text), lookingDown) ? lookingDown : undefined)
