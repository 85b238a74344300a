/*
 * Holds the catalogue of training exercises and picks from it those that fit a rider's profile.
 * `suitable` is the way in: it has the rider's free notes read by `ruledOut`, adds the kinds found
 * there to those excluded in the profile, and filters the catalogue by equipment, kind and loaded
 * body part. Notes are judged clause by clause with word patterns in four languages, where a
 * refusal rules out kinds of exercise and a complaint rules out parts of the body. The catalogue
 * is shared by all calls and is only read here.
 */
import type {
  ExcludedExercise,
  TrainingCategory,
  TrainingEquipment,
  TrainingProfile,
} from '@/contract/raceReady'
import type { Texts } from '../lib/language'
import { plain } from '../tracks/plainText'

/**
 * The parts by which exercises are ruled out. A new one needs a pattern in `partsSaid`, which the
 * compiler demands, and also has to be put in the `loads` of the exercises concerned, which
 * nothing checks. Without the second step, notes about it would be understood but would remove no
 * exercise.
 */
export type BodyPart = 'knee' | 'shoulder' | 'back' | 'wrist' | 'neck'

/**
 * An entry with neither `needs`, `kinds` nor `loads` passes every check in `suitable`, whatever
 * the profile says. Leaving a field out is therefore a statement that the exercise suits
 * everybody, not a gap to be filled in later.
 */
export type Exercise = {
  /**
   * `suitable` doesn't look at the category or the minutes. Its result mixes all categories in
   * catalogue order, and choosing among them or fitting a length of time is left to the caller.
   */
  category: TrainingCategory
  /** The shortest and the longest that make sense. */
  minutes: [number, number]
  /** Nothing for what can be done in any room. */
  needs?: Exclude<TrainingEquipment, 'home_only'> | 'outdoors'
  /**
   * One excluded kind is enough to drop the exercise, so each kind that applies should be listed.
   * The easy run has `running` and `high_impact` and goes when either is excluded, while burpees
   * have only `high_impact` and stay for a rider who just refuses to run.
   */
  kinds?: ExcludedExercise[]
  /** What it loads, so that it stays out while that hurts. */
  loads?: BodyPart[]
  /**
   * Both texts are handed out in all four languages, and `{track}` is still in place after
   * `suitable`. Whoever shows the details has to pick the language and fill in the track; at
   * present the mental laps are the one entry that uses it.
   */
  name: Texts
  /** `{track}` is where the rider goes next. */
  details: Texts
}

/**
 * Strength, cardio, hiit, mobility, mental and recovery each have at least one entry without
 * `needs`, `kinds` or `loads`, so something is left in them for any profile. Sport-specific has
 * none: its four entries load the wrist, the wrist, the neck and the knee, and notes that complain
 * of all three parts empty it. Keep this in mind when adding a restriction to an entry, as it may
 * take away the last choice of a category. In each entry the first number of `minutes` is below
 * the second.
 */
export const exercises: Exercise[] = [
  {
    category: 'strength',
    minutes: [12, 16],
    needs: 'gym',
    kinds: ['heavy_squats'],
    loads: ['knee', 'back'],
    name: {
      en: 'Squats with weight',
      pl: 'Przysiady z ciężarem',
      de: 'Kniebeugen mit Gewicht',
      es: 'Sentadillas con peso',
    },
    details: {
      en: '4 × 6, two minutes of rest: legs hold you on the bike, not the arms',
      pl: '4 × 6, dwie minuty przerwy: na motocyklu trzymają nogi, nie ręce',
      de: '4 × 6, zwei Minuten Pause: Auf dem Motorrad halten dich die Beine, nicht die Arme',
      es: '4 × 6, dos minutos de descanso: en la moto sujetan las piernas, no los brazos',
    },
  },
  {
    category: 'strength',
    minutes: [10, 14],
    needs: 'gym',
    loads: ['back'],
    name: {
      en: 'Deadlifts, light',
      pl: 'Martwy ciąg, lekko',
      de: 'Kreuzheben, leicht',
      es: 'Peso muerto ligero',
    },
    details: {
      en: '3 × 8 with a straight back, as in the braking zone',
      pl: '3 × 8 z prostymi plecami, jak w strefie hamowania',
      de: '3 × 8 mit geradem Rücken, wie in der Bremszone',
      es: '3 × 8 con la espalda recta, como en la frenada',
    },
  },
  {
    category: 'strength',
    minutes: [8, 12],
    needs: 'gym',
    name: {
      en: 'Rows',
      pl: 'Wiosłowanie hantlem',
      de: 'Rudern mit Hantel',
      es: 'Remo con mancuerna',
    },
    details: {
      en: '3 × 10 a side',
      pl: '3 × 10 na stronę',
      de: '3 × 10 je Seite',
      es: '3 × 10 por lado',
    },
  },
  {
    category: 'strength',
    minutes: [8, 10],
    needs: 'gym',
    kinds: ['pull_ups'],
    loads: ['shoulder'],
    name: { en: 'Pull-ups', pl: 'Podciąganie', de: 'Klimmzüge', es: 'Dominadas' },
    details: {
      en: '4 sets, two short of your limit',
      pl: '4 serie, dwa powtórzenia przed granicą',
      de: '4 Sätze, zwei vor deiner Grenze',
      es: '4 series, dos antes del límite',
    },
  },
  {
    category: 'strength',
    minutes: [8, 12],
    needs: 'gym',
    kinds: ['overhead_pressing'],
    loads: ['shoulder', 'back'],
    name: {
      en: 'Overhead press',
      pl: 'Wyciskanie nad głowę',
      de: 'Überkopfdrücken',
      es: 'Press por encima de la cabeza',
    },
    details: {
      en: '3 × 8, standing',
      pl: '3 × 8, na stojąco',
      de: '3 × 8, im Stehen',
      es: '3 × 8, de pie',
    },
  },
  {
    category: 'strength',
    minutes: [8, 10],
    loads: ['knee'],
    name: { en: 'Split squats', pl: 'Przysiady wykroczne', de: 'Ausfallschritte', es: 'Zancadas' },
    details: {
      en: '3 × 10 a leg, slowly down',
      pl: '3 × 10 na nogę, powoli w dół',
      de: '3 × 10 je Bein, langsam nach unten',
      es: '3 × 10 por pierna, bajando despacio',
    },
  },
  {
    category: 'strength',
    minutes: [6, 8],
    loads: ['shoulder', 'wrist'],
    name: { en: 'Push-ups', pl: 'Pompki', de: 'Liegestütze', es: 'Flexiones' },
    details: {
      en: '4 × 12, hands as wide as the handlebars',
      pl: '4 × 12, dłonie na szerokość kierownicy',
      de: '4 × 12, Hände so weit wie der Lenker',
      es: '4 × 12, manos al ancho del manillar',
    },
  },
  {
    category: 'strength',
    minutes: [6, 10],
    name: { en: 'Hip bridges', pl: 'Unoszenie bioder', de: 'Beckenheben', es: 'Puente de cadera' },
    details: {
      en: '3 × 15, hold the last one for 20 seconds',
      pl: '3 × 15, ostatnie przytrzymaj 20 sekund',
      de: '3 × 15, das letzte 20 Sekunden halten',
      es: '3 × 15, aguanta la última 20 segundos',
    },
  },
  {
    category: 'strength',
    minutes: [6, 10],
    name: { en: 'Dead bug', pl: 'Martwy robak', de: 'Käferübung', es: 'Bicho muerto' },
    details: {
      en: '3 × 10, lower back on the floor',
      pl: '3 × 10, lędźwie na podłodze',
      de: '3 × 10, unterer Rücken am Boden',
      es: '3 × 10, la zona lumbar en el suelo',
    },
  },
  {
    category: 'cardio',
    minutes: [20, 60],
    needs: 'outdoors',
    kinds: ['running', 'high_impact'],
    loads: ['knee'],
    name: { en: 'Easy run', pl: 'Spokojny bieg', de: 'Lockerer Lauf', es: 'Carrera suave' },
    details: {
      en: 'At a pace at which you can talk',
      pl: 'W tempie, przy którym można rozmawiać',
      de: 'In einem Tempo, bei dem du reden kannst',
      es: 'A un ritmo que te permita hablar',
    },
  },
  {
    category: 'cardio',
    minutes: [20, 75],
    needs: 'bicycle',
    name: {
      en: 'Steady ride on the bicycle',
      pl: 'Równa jazda na rowerze',
      de: 'Gleichmäßige Radfahrt',
      es: 'Salida constante en bici',
    },
    details: {
      en: 'Even effort, hands loose on the bar',
      pl: 'Równy wysiłek, luźne dłonie na kierownicy',
      de: 'Gleichmäßige Belastung, Hände locker am Lenker',
      es: 'Esfuerzo constante, manos sueltas en el manillar',
    },
  },
  {
    category: 'cardio',
    minutes: [20, 45],
    needs: 'pool',
    kinds: ['swimming'],
    loads: ['shoulder'],
    name: { en: 'Swimming', pl: 'Pływanie', de: 'Schwimmen', es: 'Natación' },
    details: {
      en: 'Long lengths, breathing every third stroke',
      pl: 'Długie odcinki, oddech co trzeci ruch',
      de: 'Lange Bahnen, Atmung bei jedem dritten Zug',
      es: 'Largos seguidos, respirando cada tres brazadas',
    },
  },
  {
    category: 'cardio',
    minutes: [15, 40],
    needs: 'gym',
    loads: ['back'],
    name: {
      en: 'Rowing machine',
      pl: 'Ergometr wioślarski',
      de: 'Rudergerät',
      es: 'Máquina de remo',
    },
    details: {
      en: 'Push with the legs, 22 strokes a minute',
      pl: 'Pracują nogi, 22 ruchy na minutę',
      de: 'Aus den Beinen, 22 Züge pro Minute',
      es: 'Empuja con las piernas, 22 paladas por minuto',
    },
  },
  {
    category: 'cardio',
    minutes: [15, 60],
    needs: 'outdoors',
    name: {
      en: 'Brisk walk uphill',
      pl: 'Szybki marsz pod górę',
      de: 'Zügig bergauf gehen',
      es: 'Caminata rápida cuesta arriba',
    },
    details: {
      en: 'So that you breathe hard without running',
      pl: 'Tak, by mocno oddychać bez biegania',
      de: 'So, dass du ohne Laufen kräftig atmest',
      es: 'Que respires fuerte sin correr',
    },
  },
  {
    category: 'cardio',
    minutes: [10, 30],
    name: { en: 'Shadow boxing', pl: 'Boks z cieniem', de: 'Schattenboxen', es: 'Boxeo de sombra' },
    details: {
      en: 'Three minutes on, one minute easy',
      pl: 'Trzy minuty pracy, minuta luźno',
      de: 'Drei Minuten Arbeit, eine Minute locker',
      es: 'Tres minutos a tope, uno suave',
    },
  },
  {
    category: 'hiit',
    minutes: [15, 25],
    needs: 'bicycle',
    name: {
      en: 'Bicycle intervals',
      pl: 'Interwały na rowerze',
      de: 'Intervalle auf dem Rad',
      es: 'Intervalos en bici',
    },
    details: {
      en: '6 × 1 minute hard, 2 minutes easy: the pulse of a short race',
      pl: '6 × 1 minuta mocno, 2 minuty lekko: tętno krótkiego wyścigu',
      de: '6 × 1 Minute hart, 2 Minuten locker: der Puls eines kurzen Rennens',
      es: '6 × 1 minuto fuerte, 2 suaves: el pulso de una carrera corta',
    },
  },
  {
    category: 'hiit',
    minutes: [15, 20],
    needs: 'outdoors',
    kinds: ['running', 'high_impact'],
    loads: ['knee'],
    name: {
      en: 'Running sprints',
      pl: 'Sprinty biegowe',
      de: 'Laufsprints',
      es: 'Esprints corriendo',
    },
    details: {
      en: '8 × 20 seconds uphill, walk back down',
      pl: '8 × 20 sekund pod górę, w dół marszem',
      de: '8 × 20 Sekunden bergauf, gehend zurück',
      es: '8 × 20 segundos cuesta arriba, bajando al paso',
    },
  },
  {
    category: 'hiit',
    minutes: [10, 15],
    kinds: ['high_impact'],
    loads: ['knee', 'wrist'],
    name: { en: 'Burpees', pl: 'Burpees', de: 'Burpees', es: 'Burpees' },
    details: {
      en: '10 × 30 seconds, 30 seconds of rest',
      pl: '10 × 30 sekund, 30 sekund przerwy',
      de: '10 × 30 Sekunden, 30 Sekunden Pause',
      es: '10 × 30 segundos, 30 de descanso',
    },
  },
  {
    category: 'hiit',
    minutes: [8, 15],
    name: {
      en: 'Fast punches and knee lifts',
      pl: 'Szybkie ciosy i unoszenie kolan',
      de: 'Schnelle Schläge und Knieheben',
      es: 'Golpes rápidos y elevación de rodillas',
    },
    details: {
      en: '8 × 40 seconds without a jump, 20 seconds of rest',
      pl: '8 × 40 sekund bez skoków, 20 sekund przerwy',
      de: '8 × 40 Sekunden ohne Sprung, 20 Sekunden Pause',
      es: '8 × 40 segundos sin saltos, 20 de descanso',
    },
  },
  {
    category: 'sport_specific',
    minutes: [30, 60],
    needs: 'motocross',
    loads: ['wrist'],
    name: {
      en: 'Motocross or supermoto',
      pl: 'Motocross lub supermoto',
      de: 'Motocross oder Supermoto',
      es: 'Motocross o supermoto',
    },
    details: {
      en: 'Sessions of ten minutes; loose hands, grip with the knees',
      pl: 'Odcinki po dziesięć minut; luźne dłonie, trzymaj kolanami',
      de: 'Abschnitte von zehn Minuten; lockere Hände, Halt mit den Knien',
      es: 'Tandas de diez minutos; manos sueltas, agarre con las rodillas',
    },
  },
  {
    category: 'sport_specific',
    minutes: [5, 8],
    loads: ['wrist'],
    name: {
      en: 'Grip: wring a towel',
      pl: 'Chwyt: wykręcanie ręcznika',
      de: 'Griff: Handtuch auswringen',
      es: 'Agarre: escurrir una toalla',
    },
    details: {
      en: '5 × 40 seconds, then shake the forearms out: against arm pump',
      pl: '5 × 40 sekund, potem rozluźnij przedramiona: przeciw drętwieniu',
      de: '5 × 40 Sekunden, dann Unterarme ausschütteln: gegen harte Unterarme',
      es: '5 × 40 segundos y luego suelta los antebrazos: contra el síndrome del antebrazo',
    },
  },
  {
    category: 'sport_specific',
    minutes: [5, 8],
    loads: ['neck'],
    name: {
      en: 'Neck holds',
      pl: 'Izometria karku',
      de: 'Nacken halten',
      es: 'Isométricos de cuello',
    },
    details: {
      en: 'Press the head against your hand, 4 × 15 seconds each way',
      pl: 'Dociskaj głowę do dłoni, 4 × 15 sekund w każdą stronę',
      de: 'Kopf gegen die Hand drücken, 4 × 15 Sekunden je Richtung',
      es: 'Presiona la cabeza contra la mano, 4 × 15 segundos por lado',
    },
  },
  {
    category: 'sport_specific',
    minutes: [6, 10],
    loads: ['knee'],
    name: {
      en: 'Side to side in the tuck',
      pl: 'Zmiany strony w pozycji',
      de: 'Seitenwechsel in Rennhaltung',
      es: 'Cambios de lado en posición',
    },
    details: {
      en: '6 × 45 seconds as through a chicane, weight on the feet',
      pl: '6 × 45 sekund jak w szykanie, ciężar na stopach',
      de: '6 × 45 Sekunden wie durch eine Schikane, Gewicht auf den Füßen',
      es: '6 × 45 segundos como en una chicane, peso en los pies',
    },
  },
  {
    category: 'mobility',
    minutes: [6, 12],
    name: {
      en: 'Hip openers',
      pl: 'Otwieranie bioder',
      de: 'Hüftöffner',
      es: 'Apertura de cadera',
    },
    details: {
      en: 'Two minutes a side: you get off the seat more easily',
      pl: 'Dwie minuty na stronę: łatwiej zejść z siodła',
      de: 'Zwei Minuten je Seite: So kommst du leichter vom Sitz',
      es: 'Dos minutos por lado: te descuelgas con más facilidad',
    },
  },
  {
    category: 'mobility',
    minutes: [5, 10],
    name: {
      en: 'Turn the upper back',
      pl: 'Skręty klatki piersiowej',
      de: 'Brustwirbelsäule drehen',
      es: 'Rotación de la espalda alta',
    },
    details: {
      en: '2 × 10 a side, to look further into the corner',
      pl: '2 × 10 na stronę, by patrzeć dalej w zakręt',
      de: '2 × 10 je Seite, um weiter in die Kurve zu sehen',
      es: '2 × 10 por lado, para mirar más adentro de la curva',
    },
  },
  {
    category: 'mobility',
    minutes: [5, 10],
    name: {
      en: 'Shoulders with a towel',
      pl: 'Barki z ręcznikiem',
      de: 'Schultern mit Handtuch',
      es: 'Hombros con una toalla',
    },
    details: {
      en: 'Slowly over the head and back, 3 × 10',
      pl: 'Powoli nad głową i z powrotem, 3 × 10',
      de: 'Langsam über den Kopf und zurück, 3 × 10',
      es: 'Despacio por encima de la cabeza y de vuelta, 3 × 10',
    },
  },
  {
    category: 'mobility',
    minutes: [6, 12],
    name: {
      en: 'Legs and calves',
      pl: 'Nogi i łydki',
      de: 'Beine und Waden',
      es: 'Piernas y gemelos',
    },
    details: {
      en: 'A minute each position, breathe out into the stretch',
      pl: 'Minuta na pozycję, wydech przy rozciąganiu',
      de: 'Eine Minute je Position, beim Dehnen ausatmen',
      es: 'Un minuto por posición, suelta el aire al estirar',
    },
  },
  {
    category: 'mental',
    minutes: [8, 15],
    name: {
      en: 'Laps in your head',
      pl: 'Okrążenia w głowie',
      de: 'Runden im Kopf',
      es: 'Vueltas mentales',
    },
    details: {
      en: 'Eyes closed, three laps in real time: {track}',
      pl: 'Zamknięte oczy, trzy okrążenia w prawdziwym tempie: {track}',
      de: 'Augen zu, drei Runden in Echtzeit: {track}',
      es: 'Ojos cerrados, tres vueltas en tiempo real: {track}',
    },
  },
  {
    category: 'mental',
    minutes: [5, 8],
    name: {
      en: 'Calm breathing',
      pl: 'Spokojny oddech',
      de: 'Ruhiges Atmen',
      es: 'Respiración tranquila',
    },
    details: {
      en: 'In for 4, hold for 4, out for 4, hold for 4: also good on the grid',
      pl: 'Wdech 4, zatrzymaj 4, wydech 4, zatrzymaj 4: działa też na starcie',
      de: '4 ein, 4 halten, 4 aus, 4 halten: hilft auch in der Startaufstellung',
      es: 'Inspira 4, aguanta 4, suelta 4, aguanta 4: también sirve en la parrilla',
    },
  },
  {
    category: 'recovery',
    minutes: [15, 40],
    needs: 'outdoors',
    name: { en: 'Easy walk', pl: 'Spokojny spacer', de: 'Lockerer Spaziergang', es: 'Paseo suave' },
    details: {
      en: 'Flat, without hurry',
      pl: 'Po płaskim, bez pośpiechu',
      de: 'Flach, ohne Eile',
      es: 'En llano, sin prisa',
    },
  },
  {
    category: 'recovery',
    minutes: [15, 40],
    needs: 'bicycle',
    name: {
      en: 'Easy spin',
      pl: 'Lekkie kręcenie',
      de: 'Locker kurbeln',
      es: 'Rodar suave en bici',
    },
    details: {
      en: 'Light gear, no hill',
      pl: 'Lekkie przełożenie, bez podjazdów',
      de: 'Leichter Gang, kein Anstieg',
      es: 'Desarrollo ligero, sin cuestas',
    },
  },
  {
    category: 'recovery',
    minutes: [15, 25],
    needs: 'pool',
    kinds: ['swimming'],
    loads: ['shoulder'],
    name: { en: 'Easy swim', pl: 'Lekkie pływanie', de: 'Lockeres Schwimmen', es: 'Nado suave' },
    details: {
      en: 'As slowly as you like',
      pl: 'Tak wolno, jak chcesz',
      de: 'So langsam du magst',
      es: 'Tan despacio como quieras',
    },
  },
  {
    category: 'recovery',
    minutes: [8, 15],
    name: {
      en: 'Roll out legs and back',
      pl: 'Rolowanie nóg i pleców',
      de: 'Beine und Rücken ausrollen',
      es: 'Rodillo en piernas y espalda',
    },
    details: {
      en: 'A minute a muscle, never on the spine',
      pl: 'Minuta na mięsień, nigdy po kręgosłupie',
      de: 'Eine Minute je Muskel, nie auf der Wirbelsäule',
      es: 'Un minuto por músculo, nunca sobre la columna',
    },
  },
  {
    category: 'recovery',
    minutes: [8, 15],
    name: { en: 'Legs up', pl: 'Nogi w górę', de: 'Beine hoch', es: 'Piernas en alto' },
    details: {
      en: 'Against the wall, breathe slowly; drink a glass of water after it',
      pl: 'Przy ścianie, powolny oddech; potem szklanka wody',
      de: 'An der Wand, langsam atmen; danach ein Glas Wasser',
      es: 'Contra la pared, respira despacio; después, un vaso de agua',
    },
  },
]

/** How riders write what they do not want, as `plain` leaves it. */
const never =
  /\b(never|no|not|without|avoid|cant|cannot|don t|skip|nie|nigdy|bez|unikam|zadn\w*|kein\w*|nicht|nie|niemals|ohne|nunca|sin|evit\w*|jamas)\b/
/**
 * Besides words for pain, this takes words that introduce a reason, such as "due", "because",
 * "wegen", "przez" and "por". In "no squats due to back" nothing is said to hurt, yet the back
 * counts as a part to spare. The pattern is tested on one clause at a time, so a reason affects
 * only the parts named between the same two punctuation marks.
 */
const hurts =
  /\b(hurt\w*|pain\w*|sore|injur\w*|due|because|broke\w*|operat\w*|surger\w*|bol\w*|kontuz\w*|uraz\w*|przez|operac\w*|schmerz\w*|verletz\w*|wegen|weh|kaputt|duel\w*|dolor\w*|lesi\w*|por)\b/

/**
 * The keys are the same values that exercises carry in `kinds` and that a profile excludes, so
 * what is found here can be compared with both directly. The patterns are in lower case, without
 * accents and without the `i` flag, and rely on text that went through `plain`. Many end in `\w*`
 * to take inflected forms: `jog\w*` finds "jog", "jogs" and "jogging". A match says only that the
 * kind is mentioned; whether it is refused is decided by `never`.
 */
const kindsSaid: Record<ExcludedExercise, RegExp> = {
  running: /\b(run|running|jog\w*|bieg\w*|lauf\w*|joggen|corr\w*|carrera)\b/,
  heavy_squats: /\b(squats?|przysiad\w*|kniebeug\w*|sentadill\w*)\b/,
  overhead_pressing: /\b(overhead|press\w*|nad glow\w*|uberkopf\w*|press)\b/,
  swimming: /\b(swim\w*|plywa\w*|basen\w*|schwimm\w*|nad\w*|natacion|piscina)\b/,
  high_impact: /\b(jump\w*|impact|skok\w*|skaka\w*|spring\w*|sprung\w*|salt\w*|burpees?)\b/,
  pull_ups: /\b(pull ?ups?|podciag\w*|klimmz\w*|dominad\w*)\b/,
}

/**
 * A mention alone excludes nothing here either: "strong back" has no word from `hurts` and leaves
 * the back free. Hands count as the wrist, so "hand hurts" takes out push-ups, burpees, motocross
 * and the towel grip, which all load the wrist.
 */
const partsSaid: Record<BodyPart, RegExp> = {
  knee: /\b(knees?|kolan\w*|knie\w*|rodill\w*)\b/,
  shoulder: /\b(shoulders?|bark\w*|schulter\w*|hombro\w*)\b/,
  back: /\b(back|spine|plec\w*|kregoslup\w*|rucken\w*|espalda|lumbar\w*)\b/,
  wrist: /\b(wrists?|hands?|nadgarst\w*|dlon\w*|handgelenk\w*|hand|muneca\w*|manos?)\b/,
  neck: /\b(neck|kark\w*|szyj\w*|nacken\w*|cuello)\b/,
}

/**
 * Gives each name at most once for a text, in the order of the keys, and an empty list when
 * nothing matches. The patterns must stay without the `g` flag: with it, `test` would remember its
 * position from one call to the next and could miss a word in the following clause. The type
 * parameter keeps the exact key type, which `Object.keys` would widen to string.
 */
const namesIn = <Name extends string>(said: Record<Name, RegExp>, text: string) =>
  (Object.keys(said) as Name[]).filter((name) => said[name].test(text)) // it has no other keys

/** What a rider's notes rule out: "never running due to knee" takes running, and all that loads the knee. */
export function ruledOut(notes: string | null) {
  // The text is split before `plain` sees it, because punctuation is what separates one statement
  // from the next. In "no squats, wrist hurts; i like swimming" the refusal reaches only the
  // squats and the complaint only the wrist, while swimming stays allowed. Missing notes are
  // treated as empty text. `map` also passes the index to `plain`, so a second parameter added to
  // that function would receive it.
  const clauses = (notes ?? '').split(/[.,;!\n]+/).map(plain)
  // The two lists are made independently, and one clause can feed both. From "no squats, wrist
  // hurts" come the kinds `heavy_squats` and the parts `wrist`. The refusal and the exercise, or
  // the complaint and the part, have to stand in the same clause to count. A name repeated in
  // several clauses appears several times, which doesn't matter to `suitable`, as it only asks
  // whether a name is included.
  return {
    kinds: clauses
      .filter((clause) => never.test(clause))
      .flatMap((clause) => namesIn(kindsSaid, clause)),
    parts: clauses
      .filter((clause) => hurts.test(clause))
      .flatMap((clause) => namesIn(partsSaid, clause)),
  }
}

/** The exercises that a rider can do, wants to do, and that don't load what hurts. */
export function suitable({ equipment, excludedExercises, permanentNotes }: TrainingProfile) {
  // The notes are read again on each call and nothing is stored, so a changed note takes effect
  // the next time the exercises are asked for.
  const { kinds, parts } = ruledOut(permanentNotes)
  // Notes can only add to what the profile excludes and never allow a kind again. Spreading into a
  // new array leaves the profile's own list as it was.
  const excluded = [...excludedExercises, ...kinds]
  // Staying at home is a limit only while it is the sole choice. With `home_only` and `bicycle`
  // together the length is 2, so exercises outdoors are allowed again. An empty list doesn't count
  // as indoors only either: it permits going outdoors, but no gym, pool, bicycle or motocross.
  const isIndoorsOnly = equipment.length === 1 && equipment[0] === 'home_only'
  // `outdoors` is not equipment that a rider can select, so it is worked out from the limit above
  // instead of being looked up in the list. The check for missing `needs` comes first and lets
  // through what can be done in any room, even for an empty list.
  const has = (needs: Exercise['needs']) =>
    !needs || (needs === 'outdoors' ? !isIndoorsOnly : equipment.includes(needs))
  // An exercise has to pass all three checks. For a rider with only `home_only` and the note "knee
  // hurts", the squats with weight fail for want of a gym, split squats and burpees fail because
  // of the knee, and push-ups stay, as they load shoulder and wrist. The result is a new array,
  // but its entries are the catalogue's own objects, so callers must copy an exercise before
  // changing it, for example to fill in the track.
  return exercises.filter(
    (exercise) =>
      has(exercise.needs) &&
      !exercise.kinds?.some((kind) => excluded.includes(kind)) &&
      !exercise.loads?.some((part) => parts.includes(part)),
  )
}
