/** What every beginner asks about a day at the track beside the riding itself: an instructor, food, tiredness, the leathers. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { Further } from './furtherAsked'

/** A message means it if it says something of each list in `told`, and nothing of `not`. */
export type Basic = {
  /**
   * Every pattern here has to match, so a further one narrows the entry, while a further
   * alternative inside anyOf widens it. Each anyOf holds one string per language, in the order
   * English, German, Polish, Spanish. The patterns have neither capitals nor accents, as in 'mude'
   * or 'lozk', and expect a space where punctuation stood, as in 'doctor s' or 'k o'. A word typed
   * here with its accent would therefore not be found in a message that has been made plain.
   */
  told: RegExp[]
  /** All of these are said in one clause: in a long story, they tell of several things. */
  together?: RegExp[]
  not?: RegExp
  /**
   * The advice itself, the same in each language. In the entries below it is fixed wording without
   * placeholders, so nothing from the rider's records gets into it; the flags further down say
   * which of his notes are to follow. The languages stand here as English, Polish, German,
   * Spanish, which is not the order of the patterns, so take care when copying between them.
   * Apostrophes inside the English texts are curly, as in can’t, because a straight one would end
   * the single-quoted string.
   */
  text: Texts
  /**
   * Optional, like the flags after it: an entry with just told and text is complete, as the one on
   * food between sessions shows. Leaving a flag out means no; its type allows no value but true.
   */
  more?: Further[]
  /** What to do while it happens: the page of a setup wants a setting against it instead. */
  isOfMoment?: true
  /** The braking markers that the rider noted at the track follow. */
  hasMarkers?: true
  /** What the rider noted on the corners there follows. */
  hasCornerNotes?: true
  /** It recommends jumping, which the rider's training may leave out. */
  isOfJumping?: true
}

export const asking = anyOf([
  'how|when|whats?|which|where|should|do i|am i|is it|or|never know|no idea|tips?',
  'wie|wann|was|welche\\w*|wo|wohin|soll\\w*|muss|ob|oder|lohnt|weiss nicht|tipps?',
  'jak|kiedy|co|ktor\\w+|jaki\\w*|gdzie|dokad|czy|nie wiem|od czego',
  'como|cuando|que|q|cual|donde|debo|deberia|o|me merece|no se|nunca se',
])

/** Whoever asks so wants to get better at something. */
export const curingIt = anyOf([
  'how|what|tips?|tricks?|fix|stop|help|advice|get (over|rid)|work on',
  'wie|was|tipps?|tricks?|abgewohn\\w*|hilft|loswerden|weg',
  'jak|co|rad[ay]|trik\\w*|oducz\\w*|pomoz\\w*|pomaga',
  'como|que|q|trucos?|consejos?|quit\\w*|corrij\\w*|correg\\w*|ayuda',
])

/** "Would I be quicker if I lost five kilos?" */
export const weightAndPace: Basic = {
  told: [
    anyOf([
      '(my|body|over) ?weight|overweight|kilos|too (fat|heavy)|los(e|ing) (weight|\\d+ ?(kg|pounds|lbs))|slim\\w*',
      '(korper|uber)gewicht|kilos?|zu (dick|schwer)|abnehm\\w*',
      'nadwag\\w*|kilo\\w*|(za|zbyt) (gruby|gruba|ciezk\\w*)|schudn\\w*',
      'sobrepeso|kilos|(muy|demasiado) (gord[oa]|pesad[oa])|adelgaz\\w*',
    ]),
    anyOf([
      '(cost|los|slow|gain|matter|bring)\\w* (\\w+ ){0,5}(time|lap|seconds|tenths)|(slower|faster|quicker)',
      '(kost|verlier|bring)\\w* (\\w+ ){0,5}(\\w*zeit(en)?|runde|sekunden|zehntel)|(langsamer|schneller)',
      '(trac|kosztuj|zysk|da)\\w* (\\w+ ){0,4}(czas\\w*|sekund\\w*|okrazeni\\w*)|(wolniej\\w*|szybciej\\w*|szybsz\\w*)',
      '(quit|pierd|cuest|gan)\\w* (\\w+ ){0,4}(tiempo|vuelta|segundos|decimas)|mas (lent[oa]|rapid[oa])',
    ]),
  ],
  // who tells that he has lost some asks for his own times
  not: anyOf(['since i', 'seit ich', '(odkad|od kiedy)', 'desde que']),
  text: {
    en: 'A little: ten kilos cost a few tenths a lap, mostly on the straights. Riding evenly and braking at fixed markers brings far more; being fit helps because your pace holds to the end.',
    pl: 'Trochę: dziesięć kilo to kilka dziesiątych na okrążeniu, głównie na prostych. Równa jazda i stałe punkty hamowania dają dużo więcej; kondycja pomaga utrzymać tempo do końca.',
    de: 'Ein wenig: Zehn Kilo kosten ein paar Zehntel pro Runde, vor allem auf den Geraden. Gleichmäßig fahren und an festen Marken bremsen bringt viel mehr; Fitness hilft, weil dein Tempo bis zum Ende hält.',
    es: 'Un poco: diez kilos cuestan unas décimas por vuelta, sobre todo en las rectas. Rodar regular y frenar en referencias fijas da mucho más; estar en forma ayuda a mantener el ritmo hasta el final.',
  },
}

export const trackDayBasics: Basic[] = [
  {
    told: [
      anyOf([
        'instructor|(a|riding) coach|riding (school|lessons?)',
        'instruktor\\w*|trainerstunde\\w*|fahrtraining',
        'instruktor\\w*|szkoleni\\w*',
        'instructor\\w*|monitor|un curso|clases',
      ]),
      anyOf([
        'worth|should i|do i need|is it time|or (\\w+ )?(alone|by myself|on my own)',
        'lohnt\\w*|soll\\w*|brauch\\w*|bringt',
        'warto|oplaca|potrzebuj\\w*|czy (wziac|brac)',
        '(merece|vale) la pena|(me )?conviene|necesito|sigo sol[oa]',
      ]),
    ],
    not: anyOf([
      '(my|the|our) (instructor|coach) (said|says|told|is|was)|paid|cost|spent|booked',
      '(mein|der) instruktor|bezahlt|gekostet|gebucht',
      '(moj|nasz) instruktor|zaplaci\\w*|kosztowa\\w*',
      '(mi|el) instructor (dice|dijo|me)|pague|costo|gaste|reserve',
    ]),
    text: {
      en: 'Yes, an instructor is worth it, most of all early: in one day he sees what you can’t feel yourself, before it becomes a habit. Many track days offer a session with one; go with a single question, then practise alone what he showed you.',
      pl: 'Tak, warto wziąć instruktora, najlepiej wcześnie: w jeden dzień zobaczy to, czego sam człowiek nie czuje, zanim wejdzie to w nawyk. Wiele track dayów oferuje z nim jedną sesję; przyjdź z jednym pytaniem, a potem ćwicz samodzielnie to, co pokazał.',
      de: 'Ja, ein Instruktor lohnt sich, vor allem früh: Er sieht an einem Tag, was du selbst nicht spürst, bevor es zur Gewohnheit wird. Viele Trackdays bieten einen Turn mit einem an; geh mit einer einzigen Frage hin und üb danach allein, was er dir gezeigt hat.',
      es: 'Sí, un instructor merece la pena, sobre todo al principio: en un día ve lo que uno mismo no nota, antes de que se vuelva costumbre. Muchas rodadas ofrecen una tanda con uno; ve con una sola pregunta y luego practica por tu cuenta lo que te enseñe.',
    },
  },
  {
    told: [
      anyOf([
        'tired|knackered|exhausted|worn out|out of breath',
        'mude|platt|fertig|erschopft|k o|kaputt|puste',
        'mecz\\w*|zmecz\\w*|padni\\w*|bez sil',
        'cans\\w+|agot\\w+|revent\\w+',
      ]),
      anyOf([
        '(after|by|on|in) (\\w+ )?(lap )?(two|three|four|five|six|[2-6]|second|third|fourth|fifth|few)( laps?)?',
        '(nach|ab|in) (\\w+ )?(zwei|drei|vier|funf|[2-6]|zweite\\w*|dritte\\w*|vierte\\w*|funfte\\w*|paar) runden?',
        '(po|na|od) (\\w+ )?(dwoch|trzech|czterech|pieciu|[2-6]|drug\\w*|trzeci\\w*|czwart\\w*|piat\\w*|paru|kilku) okrazeni\\w*',
        '(a|en|tras|despues de) (la |las )?(dos|tres|cuatro|cinco|[2-6]|segunda|tercera|cuarta|quinta|pocas) vueltas?',
      ]),
      anyOf([
        'fit\\w*|tens\\w*|stiff|why|or',
        'fit\\w*|kondition|verkrampf\\w*|warum|wieso|oder|liegt',
        'kondycj\\w*|spiet\\w*|spin\\w*|dlaczego|czemu|czy',
        'fondo|forma|tens[oa]|rigid[oa]|por que|o',
      ]),
    ],
    not: anyOf([
      '(which|what) lap',
      'welche\\w* runde',
      'ktory\\w* okrazeni\\w*',
      '(que|cual) vuelta',
    ]),
    text: {
      en: 'So early in a session it is mostly tension, not fitness: whoever grips the bars and holds his breath is tired after a few laps. Hold on with your knees, keep your hands loose, and breathe out on every straight. If it stays the same for several track days, endurance training helps; if you feel dizzy or your chest hurts, stop and see a doctor.',
      pl: 'Tak wcześnie w sesji to zwykle napięcie, a nie kondycja: kto ściska kierownicę i wstrzymuje oddech, męczy się po kilku okrążeniach. Trzymaj się kolanami, dłonie zostaw luźne i rób wydech na każdej prostej. Jeśli po kilku dniach na torze nic się nie zmieni, pomoże trening wytrzymałości; przy zawrotach głowy lub bólu w klatce przerwij i idź do lekarza.',
      de: 'So früh im Turn ist es meist Anspannung, nicht die Kondition: Wer den Lenker festklammert und die Luft anhält, ist nach ein paar Runden müde. Halt dich mit den Knien fest, lass die Hände locker und atme auf jeder Geraden aus. Bleibt es über mehrere Trackdays so, hilft Ausdauertraining; bei Schwindel oder Schmerzen in der Brust hör auf und geh zum Arzt.',
      es: 'Tan pronto en la tanda suele ser tensión, no falta de fondo: quien aprieta el manillar y aguanta la respiración se cansa en pocas vueltas. Sujétate con las rodillas, lleva las manos sueltas y suelta el aire en cada recta. Si sigue igual tras varias rodadas, ayuda entrenar la resistencia; con mareo o dolor en el pecho, para y ve al médico.',
    },
  },
  {
    told: [
      anyOf([
        'between (the )?(sessions|runs|stints|turns|goes)',
        'zwischen (den )?(sessions?|turns?|ausfahrten)|zwischendurch',
        '(po)?miedzy (sesjami|wyjazdami|turami)',
        'entre (las )?(tandas?|sesiones|salidas)',
      ]),
      anyOf([
        'eat|food|snack\\w*',
        'ess\\w*|snack\\w*|futter\\w*',
        'jesc|zjesc|jem|przekas\\w*|jedzeni\\w*',
        '(que|q) como|comer|comida|picar',
      ]),
    ],
    text: {
      en: 'Between sessions, eat something small that is easy on the stomach: a banana, bread, rice or a muesli bar, nothing fat. Have it soon after you come in, and drink a few mouthfuls of water each time.',
      pl: 'Między sesjami zjedz coś małego i lekkiego: banana, chleb, ryż albo batonik zbożowy, nic tłustego. Najlepiej zaraz po zjeździe, i za każdym razem wypij kilka łyków wody.',
      de: 'Iss zwischen den Turns etwas Kleines, das leicht im Magen liegt: eine Banane, Brot, Reis oder einen Müsliriegel, nichts Fettes. Am besten gleich nach dem Reinkommen, und trink jedes Mal ein paar Schluck Wasser.',
      es: 'Entre tandas, come algo pequeño y ligero: un plátano, pan, arroz o una barrita de cereales, nada graso. Mejor nada más entrar, y bebe unos tragos de agua cada vez.',
    },
  },
  {
    told: [
      anyOf([
        'leathers?|(race|leather|riding) suit',
        '(leder|renn)?kombi|lederkombi',
        'kombinezon\\w*|skor(y|e)',
        'mono( de (cuero|piel))?|traje de (cuero|piel)',
      ]),
      anyOf([
        'clean|care|wash|dry|sweaty|soaked|smell\\w*|stink\\w*|hang|do with',
        'reinig\\w*|pfleg\\w*|wasch\\w*|trockn\\w*|verschwitzt|nassgeschwitzt|stink\\w*|riech\\w*|mach\\w*',
        'czysc\\w*|prac|wypra\\w*|susz\\w*|wysusz\\w*|przepocon\\w*|spocon\\w*|smierdz\\w*|dba\\w*|zrobic',
        'limpi\\w*|lav\\w*|sec(ar|o)|sudad\\w*|huel\\w*|cuid\\w*',
      ]),
      asking,
    ],
    not: anyOf([
      'cost|paid|buy|bought|price|size',
      'kostet\\w*|gekauft|kaufen|grosse',
      'koszt\\w*|kupi\\w*|rozmiar',
      'cost\\w*|compr\\w*|precio|talla',
    ]),
    text: {
      en: 'Hang the leathers open on a wide hanger where air gets to them, away from sun and heaters, and wipe the lining with a damp cloth. Wipe insects off the outside, and once they are dry, use leather care now and then. Never put them in the washing machine unless the label allows it.',
      pl: 'Powieś kombinezon rozpięty na szerokim wieszaku w przewiewnym miejscu, z dala od słońca i grzejnika, a podszewkę przetrzyj wilgotną szmatką. Z zewnątrz zetrzyj owady, a gdy wyschnie, użyj co jakiś czas środka do skóry. Nie wkładaj go do pralki, chyba że pozwala na to metka.',
      de: 'Häng die Kombi offen auf einen breiten Bügel, luftig, ohne Sonne und Heizung, und wisch das Futter mit einem feuchten Tuch aus. Außen die Insekten abwischen, und wenn sie trocken ist, ab und zu Lederpflege auftragen. In die Waschmaschine nur, wenn das Etikett es erlaubt.',
      es: 'Cuelga el mono abierto en una percha ancha, donde corra el aire y lejos del sol y de la calefacción, y pasa un paño húmedo por el forro. Quita los insectos por fuera y, ya seco, ponle de vez en cuando crema para cuero. A la lavadora, solo si la etiqueta lo permite.',
    },
  },
  weightAndPace,
  {
    told: [
      anyOf([
        'medical( certificate| exam| check)?|doctor s (note|certificate)',
        '(arztliche\\w*|arzt) ?(attest|untersuchung|zeugnis)|attest|gesundheitszeugnis|tauglichkeit\\w*',
        'badan\\w* (lekarsk\\w*)?|zaswiadczeni\\w* (lekarsk\\w*|od lekarza)',
        'certificado medico|revision medica|reconocimiento medico|apto medico',
      ]),
      anyOf([
        'track ?days?|licen[cs]es?',
        'track ?days?|fahrtag\\w*|\\w*lizenz\\w*',
        'track ?day\\w*|licencj\\w*|tor(ze)?',
        'track ?days?|rodadas?|licencias?|pista',
      ]),
      anyOf([
        'need\\w*|require\\w*|have to|must',
        'brauch\\w*|notig|muss|pflicht',
        'potrzeb\\w+|trzeba|musz\\w*|wymaga\\w*',
        'necesit\\w+|hace falta|hay que|obligatori\\w+|piden',
      ]),
    ],
    text: {
      en: 'A track day mostly asks for no medical certificate, a racing licence mostly does. The terms of the organiser and of your federation count.',
      pl: 'Na track day badania lekarskie zwykle nie są potrzebne, do licencji wyścigowej zwykle tak. Liczy się regulamin organizatora i Twojej federacji.',
      de: 'Für einen Trackday brauchst du meist kein ärztliches Attest, für eine Rennlizenz meist schon. Es zählen die Bedingungen des Veranstalters und deines Verbands.',
      es: 'Para una rodada casi nunca piden certificado médico; para la licencia de carreras, casi siempre. Valen las condiciones del organizador y de tu federación.',
    },
  },
]
