/** Steering, gears and throttle: what an instructor answers whoever asks how it is done on a track. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { drillTexts } from './drillTexts'
import { asking, type Basic, curingIt } from './trackDayBasics'

/**
 * An adjective and a corner word with up to three words between them in English: "fast downhill
 * left" fits by "fast", one word between, "left". Polish also takes the adjective after the noun,
 * and the Spanish pattern expects it there. The strings here and below run English, German,
 * Polish, Spanish, unlike the texts, which put Polish before German. They are in lower case and
 * without accents, so a new word has to be spelled that way too. "Sweeper" needs no adjective, as
 * the word already means such a corner.
 */
const longCorner = anyOf([
  '(fast|quick|long|sweeping|flowing|high speed)\\w* (\\w+ ){0,3}(corners?|turns?|bends?|ones?|lefts?|rights?)|sweepers?',
  '(schnell|lang|weit)\\w* (\\w+ ){0,3}(kurven?|bogen|ecken?|linkskurven?|rechtskurven?)',
  '(szybk|dlug)\\w* (\\w+ ){0,2}(zakre\\w*|luk\\w*|winkl\\w*)|(zakre|luk)\\w* (\\w+ )?(szybk|dlug)\\w*',
  'curvas? (\\w+ ){0,2}(rapid|larg|veloz)\\w*|curvon\\w*',
])
export const choosingGear = anyOf([
  '(which|what|right|lower|higher|same|next|taller|shorter|low|high) gears?|gear (up|down|higher|lower)|one (up|down|higher|lower)|(first|second|third|fourth|fifth|1st|2nd|3rd|4th|5th) or|wrong gear|shift up|short ?shift',
  '(welche[mnr]?|was fur ein\\w*|hoher\\w*|niedriger\\w*|kleiner\\w*|gross\\w*|nachst\\w*) gang|gang (hoher|niedriger|rauf|runter|hoch)|(erste|zweite|dritte|vierte|funfte)[rnm]? (\\w+ ){0,2}oder|hochschalt\\w*|ausdreh\\w*',
  '(ktor|jaki|nizsz|wyzsz|nastepn)\\w* bieg\\w*|bieg\\w* (nizej|wyzej|w gore|w dol)|wrzuc\\w* (\\w+ )?(wyz|nastepn)\\w*|(jedyn|dwoj|troj|czwork|piatk)\\w* czy',
  '(que|cual|q) (marcha|cambio(?! (si|cuando)\\b)|velocidad)|marchas? (mas |menos )?(alta|baja|larga|corta|arriba|abajo|mas|menos)|una (marcha )?(mas|menos)|(primera|segunda|tercera|cuarta|quinta) o',
])

const shiftingUp = anyOf([
  '(shift|chang)\\w* (\\w+ )?up|up ?shift\\w*|next gear|(shift|chang)\\w* (\\w+ )?(gears?|earl\\w*|late\\w*|soon\\w*)|(should|do) i shift',
  '(hoch|rauf)(zu)?(ge)?schalt\\w*|schalt\\w* (\\w+ ){0,4}(hoch|rauf)|(welche[rnm]?|bei) (\\w+ )?drehzahl\\w* (\\w+ ){0,4}schalt\\w*|schalt\\w* (\\w+ ){0,4}drehzahl\\w*|nachsten gang|schaltpunkt',
  '(wrzuc\\w*|zmieni\\w*|wbi\\w*) (\\w+ )?(wyz\\w*|nastepn\\w*|bieg\\w*|w gore)|bieg\\w* (\\w+ ){0,3}(zmieni\\w*|wrzuc\\w*|w gore)',
  '(sub\\w*|met\\w*|cambi\\w*) (\\w+ ){0,2}(marchas?|cambio)|siguiente marcha',
])
/**
 * The second half of the question about shifting up: `shiftingUp` says what is done, this says at
 * which point. Straights are included because that is where the engine is revved out. The German,
 * Polish and Spanish strings accept the word for "when" as well. Spanish "vueltas" means laps as
 * well as revs, so it counts just after "a cuantas"; on its own it would draw in questions about
 * laps.
 */
const atWhatRevs = anyOf([
  'rpm|revs?|rev (\\w+ )?out|(rev )?limiter|redline|straights?|shift light',
  'drehzahl\\w*|umdrehungen|begrenzer|roter? bereich|ausdreh\\w*|geraden?|schaltblitz|wann',
  'obrot\\w*|odciec\\w*|odcink\\w*|czerwon\\w* pol\\w*|prost\\w+|kiedy',
  'revoluciones|rpm|regimen|corte|zona roja|rectas?|a cuantas vueltas|cuando',
])

const atHowMany = anyOf(['at how many', 'bei wie ?viel\\w*', 'przy ilu', 'a cuant[oa]s'])

/** "Which gear do I take for a corner?", not for those here */
const anyCorner = anyOf([
  '(an?|any|each|every|the right) corner|corners|bends|turns',
  '(eine|jede|die|den|pro|je) kurven?',
  '(na|do|w|dany|kazdy) (\\w+ )?zakre\\w+',
  '(una|cada|las) curvas?',
])
/**
 * Turns away the general answer about gears when the question points at a certain place. "Which
 * gear for corners" may get the rule of thumb. "Which gear for the corners here" fits
 * `choosingGear` and `anyCorner` just as well, but "here" means this track, and a rule for corners
 * in general would not answer that.
 */
const ofThisTrack = anyOf(['here|there', 'hier|dort', 'tu|tutaj|tam', 'aqui|alli|ahi'])
/**
 * A rule of thumb that has to hold on different motorcycles and tracks, so it names no speed and
 * no particular corner. It gives a starting gear and two corrections in opposite directions:
 * starting in second, jerking on the throttle leads to third, and hardly pulling leads to first.
 * The translations give the same advice, so a change to a gear or to a direction belongs in the
 * four of them. The text is exported, and whoever imports it shows the same words.
 */
export const gearForCorner: Texts = {
  en: 'In the gear in which the engine pulls cleanly out of the corner from the middle of its revs: in slow corners often second, on a few tight ones first. If it jerks when you open the throttle, take one gear higher; if it hardly pulls, one lower.',
  pl: 'Na takim biegu, na którym silnik równo ciągnie z zakrętu od średnich obrotów: w wolnych często na dwójce, w najciaśniejszych czasem na jedynce. Jeśli szarpie przy dodaniu gazu, weź bieg wyżej; jeśli prawie nie ciągnie, bieg niżej.',
  de: 'In dem Gang, in dem der Motor aus mittlerer Drehzahl sauber aus der Kurve zieht: in langsamen oft im zweiten, in ganz engen auch im ersten. Ruckt es beim Gasgeben, nimm einen Gang höher; zieht er kaum, einen niedriger.',
  es: 'En la marcha en la que el motor salga de la curva empujando limpio desde medio régimen: en las lentas a menudo segunda y, en alguna muy cerrada, primera. Si da tirones al abrir gas, usa una marcha más; si apenas empuja, una menos.',
}

/** "It's snatchy when I get back on the gas" */
const openingSmoothly = anyOf([
  '(smooth|gentl|soft|progressiv)\\w* (\\w+ ){0,4}(throttle|gas)|(throttle|gas) (\\w+ ){0,4}(smooth|gentl|soft|progressiv)\\w*|(jerky|snatchy|clumsy|abrupt|harsh) (\\w+ )?(throttle|gas)|throttle (is |so |very |a bit |too )*(jerky|snatchy|abrupt|harsh)|throttle (control|hand)',
  '(sanft|weich|ruckfrei|fein|gleichmassig)\\w* (\\w+ ){0,3}gas\\w*|gas\\w* (\\w+ ){0,4}(sanft|weich|ruckfrei|fein|gleichmassig|dosier|ohne ruck)\\w*|dosier\\w* (\\w+ ){0,3}gas\\w*|gashand',
  '(plynn|lagodn|delikatn|miekko)\\w* (\\w+ ){0,3}(gaz\\w*|manetk\\w*)|(gaz\\w*|manetk\\w*) (\\w+ ){0,3}(plynn|lagodn|delikatn|miekko|bez szarp)\\w*|dozowa\\w* (\\w+ )?gaz\\w*',
  '(gas|acelerador) (\\w+ ){0,4}(suav|progresiv|fin[oa]|sin tiron)\\w*|suave\\w* (\\w+ ){0,4}(gas|acelerador)|dosific\\w* (\\w+ ){0,2}(gas|acelerador)',
])
/** Then the throttle itself is at fault, or something else is meant to be smooth. */
const notOfHand = anyOf([
  'stuck|sticks?|cable|brak\\w*|shift\\w*|down',
  'klemmt|hangt|gaszug|brems\\w*|\\w*schalt\\w*',
  'zacina|linka|hamow\\w*|redu\\w*|bieg\\w*',
  'atascad[oa]|pegad[oa]|cable|fren\\w*|reduc\\w*|marchas?',
])

/**
 * The side that is pushed is the side to which the motorcycle leans: right for right, left for
 * left. Take care with this when editing a translation, because swapping the sides in one language
 * would tell the rider to steer the opposite way. The sentence about seeming to steer the other
 * way belongs to the instruction as well: without it a rider may take the first moment for a
 * mistake and stop pushing.
 */
const countersteering: Texts = {
  en: 'To countersteer, push the handlebar on the side where you want to go: push right and the motorcycle leans right, push left and it leans left. For a moment it seems to steer the other way; that is how it should be. Try it in one wide, easy corner with loose arms: the firmer you push, the quicker it leans.',
  pl: 'W przeciwskręcie pchasz kierownicę po tej stronie, w którą chcesz jechać: pchasz prawą, motocykl kładzie się w prawo, pchasz lewą, kładzie się w lewo. Przez chwilę wydaje się, że skręca w drugą stronę, i tak ma być. Spróbuj w jednym szerokim, łatwym zakręcie, z luźnymi rękami: im mocniej pchniesz, tym szybciej się złoży.',
  de: 'Beim Gegenlenken drückst du den Lenker auf der Seite weg, in die du willst: rechts drücken, und das Motorrad legt sich nach rechts, links drücken, und es legt sich nach links. Einen Moment lang scheint es andersherum zu lenken; das gehört so. Probier es in einer weiten, leichten Kurve mit lockeren Armen: Je fester du drückst, desto schneller legt es sich.',
  es: 'En el contramanillar empujas el manillar del lado al que quieres ir: empujas el derecho y la moto se inclina a la derecha; empujas el izquierdo y se inclina a la izquierda. Por un momento parece girar al revés, y así debe ser. Pruébalo en una curva amplia y fácil, con los brazos sueltos: cuanto más firme empujas, antes se inclina.',
}

/**
 * Patterns in `told` narrow a question down together, such as a fear word near a lean word and
 * then `curingIt`. `not` names words that show something else is meant: tires or setup in a
 * question about corner exits, for instance. Where two entries can fit, the special one stands
 * before the general: "which gear for long fast corners" fits `longCorner` and `anyCorner`, and
 * its advice of one gear higher comes before `gearForCorner`. Keep that order when adding entries.
 * `more` holds an extra text for a further word, such as "dangerous" beside target fixation.
 */
export const techniqueBasics: Basic[] = [
  {
    told: [
      anyOf([
        'count(er|re) ?steer\\w*|push steer\\w*|how (\\w+ ){0,8}(turn|tip|steer)\\w* (in )?(\\w+ )?(quicker|faster|easier|harder)',
        'gegen ?lenk\\w*|lenkimpuls\\w*|(lenker )?gegen ?druck\\w*|wie (\\w+ ){0,6}(schneller|leichter) (ein(ge)?lenk\\w*|umleg\\w*|in schraglage)',
        '(przeciw|kontr) ?skre\\w*|jak (\\w+ ){0,4}(szybciej|latwiej) (skrecac|skladac|zlozyc|skrecic)',
        'contra ?(manill|volant|manubri|direccion|vira|gir)\\w*|como (\\w+ ){0,6}(gir\\w*|entr\\w* en curva|tumb\\w*) mas (rapido|facil)',
      ]),
    ],
    text: countersteering,
  },
  {
    told: [choosingGear, longCorner],
    text: {
      en: 'One gear higher: with fewer revs the motorcycle stays calm in a long, fast corner, and the throttle bites less. Stay in the lower gear only if it no longer pulls on the way out. Change before you lean in.',
      pl: 'Bieg wyżej: przy niższych obrotach motocykl jest w długim, szybkim zakręcie spokojniejszy, a gaz łagodniejszy. Zostań na niższym tylko wtedy, gdy na wyjściu brakuje ciągu. Zmień bieg, zanim się złożysz.',
      de: 'Einen Gang höher: Mit weniger Drehzahl bleibt das Motorrad in einer langen, schnellen Kurve ruhig, und das Gas spricht sanfter an. Im kleineren Gang bleib nur, wenn es am Ausgang sonst nicht mehr zieht. Schalte vor dem Einlenken.',
      es: 'Una marcha más: con menos vueltas la moto va tranquila en una curva larga y rápida, y el gas responde más suave. Quédate en la corta solo si a la salida ya no empuja. Cambia antes de inclinar.',
    },
  },
  { told: [choosingGear, anyCorner, asking], not: ofThisTrack, text: gearForCorner },
  {
    told: [openingSmoothly, asking],
    not: notOfHand,
    text: {
      en: 'Open the throttle in two steps: first only until the chain is taut and the engine begins to pull, then roll on steadily from there. Keep your wrist low and your elbow loose, and hold on with your knees, so that no bump moves your hand. One gear higher makes it gentler; if it still jerks, choose a softer engine mode, or have the free play of throttle and chain checked.',
      pl: 'Dodawaj gazu w dwóch krokach: najpierw tylko tyle, by łańcuch się napiął i silnik zaczął ciągnąć, potem równo dalej. Nadgarstek trzymaj nisko, łokieć luźno, a motocykl kolanami, żeby żaden wybój nie ruszał ręką. Bieg wyżej łagodzi gaz; jeśli nadal szarpie, wybierz łagodniejszy tryb silnika albo sprawdź luz manetki i łańcucha.',
      de: 'Geh in zwei Schritten ans Gas: erst nur so weit, bis die Kette gespannt ist und der Motor zu ziehen beginnt, von da an gleichmäßig weiter. Halt das Handgelenk tief, den Ellbogen locker und dich mit den Knien fest, damit keine Bodenwelle deine Hand bewegt. Ein Gang höher macht es sanfter; ruckt es weiter, nimm einen sanfteren Motormodus oder lass das Spiel von Gasgriff und Kette prüfen.',
      es: 'Abre gas en dos pasos: primero solo hasta que la cadena se tense y el motor empiece a empujar, y de ahí en adelante de forma constante. Lleva la muñeca baja, el codo suelto y sujétate con las rodillas, para que ningún bache te mueva la mano. Una marcha más lo hace más suave; si sigue dando tirones, elige un modo de motor más suave o que revisen el juego del puño y de la cadena.',
    },
  },
  {
    told: [
      anyOf([
        '(target|object) fix\\w*|fixat\\w* on|fixed on|fixating',
        '(ziel|objekt|blick)?fixier\\w*',
        'fiksacj\\w*|fiksuj\\w*',
        'fijacion\\w*|vision de tunel|me fijo en (el|lo)',
      ]),
    ],
    text: drillTexts.looking,
    more: [
      {
        said: anyOf([
          'dangerous|bad|risky',
          'gefahrlich|schlimm',
          'niebezpieczn\\w*|grozn\\w*',
          'peligros[oa]|malo',
        ]),
        text: {
          en: 'Yes: you ride where you look. If the rider ahead runs wide or falls, you follow him there.',
          pl: 'Tak: jedziesz tam, gdzie patrzysz. Jeśli tego z przodu wyniesie albo upadnie, pojedziesz za nim.',
          de: 'Ja: Du fährst, wohin du schaust. Kommt der Vordermann zu weit raus oder stürzt er, fährst du ihm nach.',
          es: 'Sí: vas hacia donde miras. Si el de delante se va largo o se cae, irás detrás.',
        },
      },
    ],
  },
  {
    told: [
      anyOf([
        '(scared|afraid|frightened|terrified|fear|nervous|trust|confiden\\w*|courage|dare) (\\w+ ){0,5}(lean\\w*|corner\\w*|front|tip\\w*)',
        '(angst|schiss|trau\\w*|vertrau\\w*|mut|hemmung\\w*) (\\w+ ){0,6}(schraglage|kurven?|vorderrad|umleg\\w*|einlenk\\w*|reinleg\\w*)|schraglagenangst',
        '(bac|boj\\w*|strach\\w*|lek\\w*|zaufa\\w*|odwag\\w*) (\\w+ ){0,5}(zloz\\w*|sklada\\w*|zakret\\w*|przod\\w*|winkl\\w*|pochyl\\w*)',
        '(miedo|panico|confianza|respeto|atrev\\w*|cague) (\\w+ ){0,5}(inclin\\w*|tumb\\w*|curvas?|delanter\\w*)',
      ]),
      curingIt,
    ],
    text: {
      en: 'Confidence in lean comes in small steps: warm tires in good condition hold far more than you ask of them. Take one wide corner that you know, at a pace that feels easy, and add a little every few laps. Look to the exit, hold on with your knees and breathe out as you turn in. An instructor riding ahead of you helps most.',
      pl: 'Pewność w złożeniu przychodzi małymi krokami: rozgrzane opony w dobrym stanie trzymają dużo więcej, niż od nich wymagasz. Weź jeden szeroki, znany zakręt w łatwym tempie i co kilka okrążeń dokładaj odrobinę. Patrz na wyjście, trzymaj się kolanami i przy skręcie rób wydech. Najbardziej pomaga instruktor jadący przed Tobą.',
      de: 'Vertrauen in die Schräglage wächst in kleinen Schritten: Warme Reifen in gutem Zustand halten weit mehr, als du von ihnen verlangst. Nimm eine weite Kurve, die du kennst, in leichtem Tempo, und leg alle paar Runden ein wenig zu. Schau zum Ausgang, halt dich mit den Knien fest und atme beim Einlenken aus. Am meisten hilft ein Instruktor, der vor dir fährt.',
      es: 'La confianza para inclinar llega a pasos pequeños: unas gomas calientes y en buen estado aguantan mucho más de lo que les pides. Elige una curva amplia que conozcas, a un ritmo cómodo, y añade un poco cada pocas vueltas. Mira a la salida, sujétate con las rodillas y suelta el aire al girar. Lo que más ayuda es un instructor rodando delante de ti.',
    },
  },
  {
    told: [
      anyOf([
        '(better|faster|quicker|more|earlier|strong\\w*) (\\w+ ){0,5}(exits?|out of)|(exits?|drive out) (\\w+ ){0,3}(better|faster|quicker|slow|weak|bad)',
        '(besser|schneller|fruher|mehr) (\\w+ ){0,3}(aus|raus)|(kurven)?ausgang (\\w+ ){0,3}(besser|schneller|langsam|schlecht)',
        '(lepiej|szybciej|mocniej) (\\w+ ){0,4}(wychodz\\w*|wyjs\\w*|wyjez\\w*)|(wychodz\\w*|wyjscie) (\\w+ ){0,4}(lepiej|szybciej|wolno|slab\\w*)',
        '(mejor|mas rapid[oa]|mas fuerte|antes) (\\w+ ){0,4}(salida|salir)|(salir|salgo|salida) (\\w+ ){0,4}(mejor|mas rapid[oa]|lent[oa]|mal)',
      ]),
      curingIt,
      anyOf([
        'corners?|turns?|bends?|hairpin|chicane',
        'kurven?\\w*|ecken?|kehren?|schikane',
        'zakre\\w*|luk\\w*|winkl\\w*|szykan\\w*',
        'curvas?|horquilla|chicane',
      ]),
    ],
    not: anyOf([
      'tires?|tyres?|setup|change',
      'reifen|setup|fahrwerk|ander\\w*',
      'opon\\w*|ustawien\\w*|zmieni\\w*',
      'neumaticos?|reglaje|suspension|cambi\\w*',
    ]),
    text: {
      en: 'Turn in a little later, for a later apex, and look to the exit early: then you can lift the motorcycle up sooner and open the throttle in one smooth movement, further the more it stands upright. Give up some speed on the way in for it: what you gain at the exit, you carry down the whole straight.',
      pl: 'Skręcaj trochę później, na późniejszy apeks, i wcześnie patrz na wyjście: wtedy wcześniej podniesiesz motocykl i dodasz gazu jednym płynnym ruchem, tym więcej, im bardziej stoi prosto. Poświęć na to trochę prędkości na wejściu: to, co zyskasz na wyjściu, niesiesz przez całą prostą.',
      de: 'Lenk etwas später ein, für einen späteren Scheitel, und schau früh zum Ausgang: Dann kannst du das Motorrad eher aufrichten und das Gas in einer fließenden Bewegung aufziehen, je aufrechter, desto weiter. Gib dafür am Eingang etwas Tempo auf: Was du am Ausgang gewinnst, nimmst du über die ganze Gerade mit.',
      es: 'Gira un poco más tarde, para un vértice más tardío, y mira pronto a la salida: así puedes levantar antes la moto y abrir gas en un solo movimiento suave, más cuanto más recta vaya. Sacrifica para eso algo de velocidad a la entrada: lo que ganas a la salida lo llevas por toda la recta.',
    },
  },
  {
    told: [
      anyOf([
        '(clos|chop|shut|roll|lift)\\w* (\\w+ ){0,3}(throttle|gas)|(throttle|gas) (\\w+ ){0,2}(off|shut|closed)|off the (throttle|gas)',
        '(gas (\\w+ ){0,2}(weg|zu)\\w*|vom gas|gas (zudreh|wegnehm)\\w*)',
        '(zamyka|odpuszcza|odejmuj|ujmuj)\\w* (\\w+ )?(gaz\\w*|manetk\\w*)',
        '(cerr|cort|quit|solt|suelt)\\w* (\\w+ )?(el )?(gas|acelerador)',
      ]),
      anyOf([
        'mid ?(corner|turn)|(in|through|during|middle of) (\\w+ ){0,2}(corners?|turns?|bends?)|while (\\w+ )?lean\\w*',
        '(in|mitten in|wahrend) (\\w+ ){0,2}(kurven?|schraglage)',
        '(w|srodku|polowie) (\\w+ )?(zakre\\w*|zlozeni\\w*|luku)',
        '(en|mitad de|medio de|plena) (\\w+ )?(la )?curvas?|inclinad[oa]',
      ]),
      curingIt,
    ],
    text: {
      en: 'Arrive a little slower, so that nothing in the corner makes you want to close the throttle, and keep it slightly open from the moment you stop braking. A steady throttle holds the line and the grip; closing it at once puts weight on the front. Say “steady” into your helmet until you see the exit.',
      pl: 'Wjedź trochę wolniej, żeby nic w zakręcie nie kazało Ci zamykać gazu, i trzymaj go lekko otwartego od chwili, gdy kończysz hamować. Równy gaz trzyma linię i przyczepność; nagłe zamknięcie dociąża przód. Mów w kasku „równo”, aż zobaczysz wyjście.',
      de: 'Komm etwas langsamer an, damit dich in der Kurve nichts dazu bringt, das Gas zuzumachen, und halt es leicht offen, sobald du fertig gebremst hast. Ruhiges Gas hält Linie und Grip; plötzlich zu belastet es die Front. Sag „ruhig“ in den Helm, bis du den Ausgang siehst.',
      es: 'Llega un poco más despacio, para que nada en la curva te pida cerrar gas, y llévalo apenas abierto desde que dejas de frenar. El gas constante mantiene la trazada y el agarre; cerrarlo de golpe carga la delantera. Di «constante» dentro del casco hasta ver la salida.',
    },
  },
  {
    told: [
      anyOf([
        '(one|same|single|only|just) (\\w+ )?gear|(whole|entire|all) (\\w+ ){0,4}(in )?(second|third|fourth|2nd|3rd|4th)|(second|third|fourth|2nd|3rd|4th) (gear )?(\\w+ ){0,3}(all|whole|entire)',
        '(nur|immer) (\\w+ )?im (zweiten|dritten|vierten)|ganze\\w* (\\w+ ){0,4}im (zweiten|dritten|vierten)|(einem|selben|gleichen) gang',
        '(cal\\w+|wszystk\\w+) (\\w+ ){0,3}na (dwojce|trojce|czworce|jednym biegu)|na (dwojce|trojce|jednym biegu) (\\w+ ){0,2}cal\\w*',
        '(todo|toda|entero) (\\w+ ){0,4}en (segunda|tercera|cuarta|una( sola)? marcha)|en (segunda|tercera|cuarta|una( sola)? marcha) (\\w+ )?(todo|toda)',
      ]),
      anyOf([
        'lap|track|session|circuit',
        'runde\\w*|strecke|turn|session',
        'okrazeni\\w*|tor\\w*|sesj\\w*',
        'vuelta|circuito|tanda|pista',
      ]),
      anyOf([
        'can|ok(ay)?|should|good|do i',
        'kann|darf|soll\\w*|ok|gut',
        'moge|mozna|ok|czy|dobr\\w*',
        'puedo|se puede|ok|vale|debo|buen\\w*',
      ]),
    ],
    text: {
      en: 'Yes, that is a good exercise: a whole session in one gear, mostly third, leaves your head free for lines and braking points. Take one gear higher if the engine nears its limit on the straight, and don’t hold it there.',
      pl: 'Tak, to dobre ćwiczenie: cała sesja na jednym biegu, zwykle trójce, zostawia głowę wolną na linię i punkty hamowania. Weź bieg wyżej, jeśli na prostej silnik dochodzi do odcięcia, i nie trzymaj go tam.',
      de: 'Ja, das ist eine gute Übung: eine ganze Session in einem Gang, meist im dritten, lässt den Kopf frei für Linie und Bremspunkte. Nimm einen Gang höher, wenn der Motor auf der Geraden an den Begrenzer kommt, und halt ihn nicht dort.',
      es: 'Sí, es un buen ejercicio: una tanda entera en una sola marcha, casi siempre tercera, deja la cabeza libre para la trazada y las frenadas. Usa una marcha más si el motor llega al corte en la recta, y no lo tengas ahí.',
    },
  },
  {
    told: [
      anyOf([
        '(shift|chang|go)\\w* (\\w+ )?up|up ?shift\\w*|next gear',
        '(hoch|rauf)(zu)?schalt\\w*|schalt\\w* (\\w+ ){0,3}(hoch|rauf)',
        '(wrzuc\\w*|zmieni\\w*|wbij\\w*) (\\w+ )?(wyz\\w*|nastepn\\w*|bieg\\w*)',
        '(sub\\w*|met\\w*|cambi\\w*) (\\w+ ){0,2}(marchas?|cambio)',
      ]),
      anyOf([
        'lean\\w*|corner|mid ?corner|still over',
        'schrag\\w*|kurve|schraglage',
        'zlozeni\\w*|pochylen\\w*|zakre\\w*',
        'inclinad[oa]|tumbad[oa]|curva',
      ]),
    ],
    text: {
      en: 'Better not while you lean far: wait until you pick the motorcycle up, or change before the corner. If you must, close the throttle only for a moment and shift gently; a quickshifter does it most smoothly.',
      pl: 'Lepiej nie w głębokim złożeniu: poczekaj, aż podniesiesz motocykl, albo zmień bieg przed zakrętem. Jeśli musisz, zamknij gaz tylko na chwilę i zmień delikatnie; najpłynniej robi to quickshifter.',
      de: 'In tiefer Schräglage besser nicht: Warte, bis du das Motorrad aufrichtest, oder schalte vor der Kurve. Muss es sein, nimm das Gas nur kurz weg und schalte sanft; am ruhigsten macht es ein Schaltautomat.',
      es: 'Muy inclinado, mejor no: espera a levantar la moto o cambia antes de la curva. Si no hay más remedio, corta gas solo un instante y cambia con suavidad; lo más fino es un quickshifter.',
    },
  },
  {
    told: [new RegExp(`${asking.source}|${atHowMany.source}`)],
    together: [shiftingUp, atWhatRevs],
    not: anyOf([
      'down|corners?|gearing|sprockets?|oil|did i',
      'runter\\w*|zuruck\\w*|kurven?|ubersetzung|ritzel|ol|hab ich',
      'redukc\\w*|redukow\\w*|w dol|nizsz\\w*|zakre\\w*|zebat\\w*|olej\\w*|\\w+l[ea]m',
      'baj\\w*|reduc\\w*|curvas?|desarrollo|pinon|aceite|neumaticos?|gomas?',
    ]),
    text: {
      en: 'Shift up just past peak power, a little before the limiter: on a supersport that is shortly before the red area. Sooner, and the next gear pulls less; into the limiter, and you stop accelerating. Set the shift light a few hundred revs before it, so that your foot is in time.',
      pl: 'Wrzucaj wyższy bieg tuż za szczytem mocy, trochę przed odcięciem: w supersporcie to krótko przed czerwonym polem. Wcześniej następny bieg słabiej ciągnie, a na odcięciu przestajesz przyspieszać. Kontrolkę zmiany biegu ustaw kilkaset obrotów wcześniej, żeby stopa zdążyła.',
      de: 'Schalte kurz nach der höchsten Leistung hoch, ein wenig vor dem Begrenzer: bei einem Supersportler knapp vor dem roten Bereich. Früher zieht der nächste Gang schwächer, und im Begrenzer beschleunigst du nicht mehr. Stell den Schaltblitz ein paar hundert Umdrehungen davor, damit der Fuß rechtzeitig kommt.',
      es: 'Sube de marcha justo después de la potencia máxima, un poco antes del corte: en una supersport, poco antes de la zona roja. Si cambias antes, la siguiente marcha empuja menos; si llegas al corte, dejas de acelerar. Pon la luz de cambio unos cientos de revoluciones antes, para que el pie llegue a tiempo.',
    },
  },
  {
    told: [
      anyOf([
        'heel (and|n) toe|(how|what) (\\w+ ){0,6}(blip\\w*|rev ?match\\w*)',
        'spitze hacke|(wie|was) (\\w+ ){0,5}(zwischengas\\w*|gasstoss\\w*)',
        'piet\\w* palc\\w*|jak (\\w+ ){0,4}(miedzygaz\\w*|przegazow\\w*)',
        'punta ?tacon|como (\\w+ ){0,5}(golpe de gas|doble embrague)',
      ]),
    ],
    text: {
      en: 'On a motorcycle your right hand does it: while two fingers hold the brake, roll the throttle on for a moment as you pull the clutch and shift down, then let the clutch out smoothly. The engine then turns as fast as the lower gear needs, and the rear stays quiet. Practise it standing still first, then on a straight.',
      pl: 'Na motocyklu robi to prawa ręka: dwa palce trzymają hamulec, a Ty na chwilę odkręcasz gaz, wciskasz sprzęgło i redukujesz, potem płynnie puszczasz sprzęgło. Silnik ma wtedy obroty potrzebne na niższym biegu, a tył jest spokojny. Poćwicz najpierw na postoju, potem na prostej.',
      de: 'Auf dem Motorrad macht das die rechte Hand: Zwei Finger halten die Bremse, und du gibst kurz Gas, während du kuppelst und zurückschaltest; dann lass die Kupplung weich kommen. So dreht der Motor schon so schnell, wie der kleinere Gang es braucht, und das Heck bleibt ruhig. Üb es erst im Stand, dann auf einer Geraden.',
      es: 'En la moto lo hace la mano derecha: dos dedos aguantan el freno y das un golpe corto de gas mientras aprietas el embrague y bajas la marcha; luego suelta el embrague con suavidad. Así el motor ya gira como pide la marcha corta y la trasera va tranquila. Practícalo primero parado y luego en una recta.',
    },
  },
]
