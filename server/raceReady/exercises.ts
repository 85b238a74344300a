import type {
  ExcludedExercise,
  TrainingCategory,
  TrainingEquipment,
  TrainingProfile,
} from '@/contract/raceReady'
import { plain } from '../tracks/plainText'

/** English, Polish, German, Spanish. */
type Texts = readonly [string, string, string, string]

export type BodyPart = 'knee' | 'shoulder' | 'back' | 'wrist' | 'neck'

export type Exercise = {
  category: TrainingCategory
  /** The shortest and the longest that make sense. */
  minutes: [number, number]
  /** Nothing for what can be done in any room. */
  needs?: Exclude<TrainingEquipment, 'home_only'> | 'outdoors'
  kinds?: ExcludedExercise[]
  /** What it loads, so that it stays out while that hurts. */
  loads?: BodyPart[]
  name: Texts
  /** `{track}` is where the rider goes next. */
  details: Texts
}

export const exercises: Exercise[] = [
  {
    category: 'strength',
    minutes: [12, 16],
    needs: 'gym',
    kinds: ['heavy_squats'],
    loads: ['knee', 'back'],
    name: [
      'Squats with weight',
      'Przysiady z ciężarem',
      'Kniebeugen mit Gewicht',
      'Sentadillas con peso',
    ],
    details: [
      '4 × 6, two minutes of rest: legs hold you on the bike, not the arms',
      '4 × 6, dwie minuty przerwy: na motocyklu trzymają nogi, nie ręce',
      '4 × 6, zwei Minuten Pause: Auf dem Motorrad halten dich die Beine, nicht die Arme',
      '4 × 6, dos minutos de descanso: en la moto sujetan las piernas, no los brazos',
    ],
  },
  {
    category: 'strength',
    minutes: [10, 14],
    needs: 'gym',
    loads: ['back'],
    name: ['Deadlifts, light', 'Martwy ciąg, lekko', 'Kreuzheben, leicht', 'Peso muerto ligero'],
    details: [
      '3 × 8 with a straight back, as in the braking zone',
      '3 × 8 z prostymi plecami, jak w strefie hamowania',
      '3 × 8 mit geradem Rücken, wie in der Bremszone',
      '3 × 8 con la espalda recta, como en la frenada',
    ],
  },
  {
    category: 'strength',
    minutes: [8, 12],
    needs: 'gym',
    name: ['Rows', 'Wiosłowanie hantlem', 'Rudern mit Hantel', 'Remo con mancuerna'],
    details: ['3 × 10 a side', '3 × 10 na stronę', '3 × 10 je Seite', '3 × 10 por lado'],
  },
  {
    category: 'strength',
    minutes: [8, 10],
    needs: 'gym',
    kinds: ['pull_ups'],
    loads: ['shoulder'],
    name: ['Pull-ups', 'Podciąganie', 'Klimmzüge', 'Dominadas'],
    details: [
      '4 sets, two short of your limit',
      '4 serie, dwa powtórzenia przed granicą',
      '4 Sätze, zwei vor deiner Grenze',
      '4 series, dos antes del límite',
    ],
  },
  {
    category: 'strength',
    minutes: [8, 12],
    needs: 'gym',
    kinds: ['overhead_pressing'],
    loads: ['shoulder', 'back'],
    name: [
      'Overhead press',
      'Wyciskanie nad głowę',
      'Überkopfdrücken',
      'Press por encima de la cabeza',
    ],
    details: ['3 × 8, standing', '3 × 8, na stojąco', '3 × 8, im Stehen', '3 × 8, de pie'],
  },
  {
    category: 'strength',
    minutes: [8, 10],
    loads: ['knee'],
    name: ['Split squats', 'Przysiady wykroczne', 'Ausfallschritte', 'Zancadas'],
    details: [
      '3 × 10 a leg, slowly down',
      '3 × 10 na nogę, powoli w dół',
      '3 × 10 je Bein, langsam nach unten',
      '3 × 10 por pierna, bajando despacio',
    ],
  },
  {
    category: 'strength',
    minutes: [6, 8],
    loads: ['shoulder', 'wrist'],
    name: ['Push-ups', 'Pompki', 'Liegestütze', 'Flexiones'],
    details: [
      '4 × 12, hands as wide as the handlebars',
      '4 × 12, dłonie na szerokość kierownicy',
      '4 × 12, Hände so weit wie der Lenker',
      '4 × 12, manos al ancho del manillar',
    ],
  },
  {
    category: 'strength',
    minutes: [6, 10],
    name: ['Hip bridges', 'Unoszenie bioder', 'Beckenheben', 'Puente de cadera'],
    details: [
      '3 × 15, hold the last one for 20 seconds',
      '3 × 15, ostatnie przytrzymaj 20 sekund',
      '3 × 15, das letzte 20 Sekunden halten',
      '3 × 15, aguanta la última 20 segundos',
    ],
  },
  {
    category: 'strength',
    minutes: [6, 10],
    name: ['Dead bug', 'Martwy robak', 'Käferübung', 'Bicho muerto'],
    details: [
      '3 × 10, lower back on the floor',
      '3 × 10, lędźwie na podłodze',
      '3 × 10, unterer Rücken am Boden',
      '3 × 10, la zona lumbar en el suelo',
    ],
  },
  {
    category: 'cardio',
    minutes: [20, 60],
    needs: 'outdoors',
    kinds: ['running', 'high_impact'],
    loads: ['knee'],
    name: ['Easy run', 'Spokojny bieg', 'Lockerer Lauf', 'Carrera suave'],
    details: [
      'At a pace at which you can talk',
      'W tempie, przy którym można rozmawiać',
      'In einem Tempo, bei dem du reden kannst',
      'A un ritmo que te permita hablar',
    ],
  },
  {
    category: 'cardio',
    minutes: [20, 75],
    needs: 'bicycle',
    name: [
      'Steady ride on the bicycle',
      'Równa jazda na rowerze',
      'Gleichmäßige Radfahrt',
      'Salida constante en bici',
    ],
    details: [
      'Even effort, hands loose on the bar',
      'Równy wysiłek, luźne dłonie na kierownicy',
      'Gleichmäßige Belastung, Hände locker am Lenker',
      'Esfuerzo constante, manos sueltas en el manillar',
    ],
  },
  {
    category: 'cardio',
    minutes: [20, 45],
    needs: 'pool',
    kinds: ['swimming'],
    loads: ['shoulder'],
    name: ['Swimming', 'Pływanie', 'Schwimmen', 'Natación'],
    details: [
      'Long lengths, breathing every third stroke',
      'Długie odcinki, oddech co trzeci ruch',
      'Lange Bahnen, Atmung bei jedem dritten Zug',
      'Largos seguidos, respirando cada tres brazadas',
    ],
  },
  {
    category: 'cardio',
    minutes: [15, 40],
    needs: 'gym',
    loads: ['back'],
    name: ['Rowing machine', 'Ergometr wioślarski', 'Rudergerät', 'Máquina de remo'],
    details: [
      'Push with the legs, 22 strokes a minute',
      'Pracują nogi, 22 ruchy na minutę',
      'Aus den Beinen, 22 Züge pro Minute',
      'Empuja con las piernas, 22 paladas por minuto',
    ],
  },
  {
    category: 'cardio',
    minutes: [15, 60],
    needs: 'outdoors',
    name: [
      'Brisk walk uphill',
      'Szybki marsz pod górę',
      'Zügig bergauf gehen',
      'Caminata rápida cuesta arriba',
    ],
    details: [
      'So that you breathe hard without running',
      'Tak, by mocno oddychać bez biegania',
      'So, dass du ohne Laufen kräftig atmest',
      'Que respires fuerte sin correr',
    ],
  },
  {
    category: 'cardio',
    minutes: [10, 30],
    name: ['Shadow boxing', 'Boks z cieniem', 'Schattenboxen', 'Boxeo de sombra'],
    details: [
      'Three minutes on, one minute easy',
      'Trzy minuty pracy, minuta luźno',
      'Drei Minuten Arbeit, eine Minute locker',
      'Tres minutos a tope, uno suave',
    ],
  },
  {
    category: 'hiit',
    minutes: [15, 25],
    needs: 'bicycle',
    name: [
      'Bicycle intervals',
      'Interwały na rowerze',
      'Intervalle auf dem Rad',
      'Intervalos en bici',
    ],
    details: [
      '6 × 1 minute hard, 2 minutes easy: the pulse of a short race',
      '6 × 1 minuta mocno, 2 minuty lekko: tętno krótkiego wyścigu',
      '6 × 1 Minute hart, 2 Minuten locker: der Puls eines kurzen Rennens',
      '6 × 1 minuto fuerte, 2 suaves: el pulso de una carrera corta',
    ],
  },
  {
    category: 'hiit',
    minutes: [15, 20],
    needs: 'outdoors',
    kinds: ['running', 'high_impact'],
    loads: ['knee'],
    name: ['Running sprints', 'Sprinty biegowe', 'Laufsprints', 'Esprints corriendo'],
    details: [
      '8 × 20 seconds uphill, walk back down',
      '8 × 20 sekund pod górę, w dół marszem',
      '8 × 20 Sekunden bergauf, gehend zurück',
      '8 × 20 segundos cuesta arriba, bajando al paso',
    ],
  },
  {
    category: 'hiit',
    minutes: [10, 15],
    kinds: ['high_impact'],
    loads: ['knee', 'wrist'],
    name: ['Burpees', 'Burpees', 'Burpees', 'Burpees'],
    details: [
      '10 × 30 seconds, 30 seconds of rest',
      '10 × 30 sekund, 30 sekund przerwy',
      '10 × 30 Sekunden, 30 Sekunden Pause',
      '10 × 30 segundos, 30 de descanso',
    ],
  },
  {
    category: 'hiit',
    minutes: [8, 15],
    name: [
      'Fast punches and knee lifts',
      'Szybkie ciosy i unoszenie kolan',
      'Schnelle Schläge und Knieheben',
      'Golpes rápidos y elevación de rodillas',
    ],
    details: [
      '8 × 40 seconds without a jump, 20 seconds of rest',
      '8 × 40 sekund bez skoków, 20 sekund przerwy',
      '8 × 40 Sekunden ohne Sprung, 20 Sekunden Pause',
      '8 × 40 segundos sin saltos, 20 de descanso',
    ],
  },
  {
    category: 'sport_specific',
    minutes: [30, 60],
    needs: 'motocross',
    loads: ['wrist'],
    name: [
      'Motocross or supermoto',
      'Motocross lub supermoto',
      'Motocross oder Supermoto',
      'Motocross o supermoto',
    ],
    details: [
      'Sessions of ten minutes; loose hands, grip with the knees',
      'Odcinki po dziesięć minut; luźne dłonie, trzymaj kolanami',
      'Abschnitte von zehn Minuten; lockere Hände, Halt mit den Knien',
      'Tandas de diez minutos; manos sueltas, agarre con las rodillas',
    ],
  },
  {
    category: 'sport_specific',
    minutes: [5, 8],
    loads: ['wrist'],
    name: [
      'Grip: wring a towel',
      'Chwyt: wykręcanie ręcznika',
      'Griff: Handtuch auswringen',
      'Agarre: escurrir una toalla',
    ],
    details: [
      '5 × 40 seconds, then shake the forearms out: against arm pump',
      '5 × 40 sekund, potem rozluźnij przedramiona: przeciw drętwieniu',
      '5 × 40 Sekunden, dann Unterarme ausschütteln: gegen harte Unterarme',
      '5 × 40 segundos y luego suelta los antebrazos: contra el síndrome del antebrazo',
    ],
  },
  {
    category: 'sport_specific',
    minutes: [5, 8],
    loads: ['neck'],
    name: ['Neck holds', 'Izometria karku', 'Nacken halten', 'Isométricos de cuello'],
    details: [
      'Press the head against your hand, 4 × 15 seconds each way',
      'Dociskaj głowę do dłoni, 4 × 15 sekund w każdą stronę',
      'Kopf gegen die Hand drücken, 4 × 15 Sekunden je Richtung',
      'Presiona la cabeza contra la mano, 4 × 15 segundos por lado',
    ],
  },
  {
    category: 'sport_specific',
    minutes: [6, 10],
    loads: ['knee'],
    name: [
      'Side to side in the tuck',
      'Zmiany strony w pozycji',
      'Seitenwechsel in Rennhaltung',
      'Cambios de lado en posición',
    ],
    details: [
      '6 × 45 seconds as through a chicane, weight on the feet',
      '6 × 45 sekund jak w szykanie, ciężar na stopach',
      '6 × 45 Sekunden wie durch eine Schikane, Gewicht auf den Füßen',
      '6 × 45 segundos como en una chicane, peso en los pies',
    ],
  },
  {
    category: 'mobility',
    minutes: [6, 12],
    name: ['Hip openers', 'Otwieranie bioder', 'Hüftöffner', 'Apertura de cadera'],
    details: [
      'Two minutes a side: you get off the seat more easily',
      'Dwie minuty na stronę: łatwiej zejść z siodła',
      'Zwei Minuten je Seite: So kommst du leichter vom Sitz',
      'Dos minutos por lado: te descuelgas con más facilidad',
    ],
  },
  {
    category: 'mobility',
    minutes: [5, 10],
    name: [
      'Turn the upper back',
      'Skręty klatki piersiowej',
      'Brustwirbelsäule drehen',
      'Rotación de la espalda alta',
    ],
    details: [
      '2 × 10 a side, to look further into the corner',
      '2 × 10 na stronę, by patrzeć dalej w zakręt',
      '2 × 10 je Seite, um weiter in die Kurve zu sehen',
      '2 × 10 por lado, para mirar más adentro de la curva',
    ],
  },
  {
    category: 'mobility',
    minutes: [5, 10],
    name: [
      'Shoulders with a towel',
      'Barki z ręcznikiem',
      'Schultern mit Handtuch',
      'Hombros con una toalla',
    ],
    details: [
      'Slowly over the head and back, 3 × 10',
      'Powoli nad głową i z powrotem, 3 × 10',
      'Langsam über den Kopf und zurück, 3 × 10',
      'Despacio por encima de la cabeza y de vuelta, 3 × 10',
    ],
  },
  {
    category: 'mobility',
    minutes: [6, 12],
    name: ['Legs and calves', 'Nogi i łydki', 'Beine und Waden', 'Piernas y gemelos'],
    details: [
      'A minute each position, breathe out into the stretch',
      'Minuta na pozycję, wydech przy rozciąganiu',
      'Eine Minute je Position, beim Dehnen ausatmen',
      'Un minuto por posición, suelta el aire al estirar',
    ],
  },
  {
    category: 'mental',
    minutes: [8, 15],
    name: ['Laps in your head', 'Okrążenia w głowie', 'Runden im Kopf', 'Vueltas mentales'],
    details: [
      'Eyes closed, three laps in real time: {track}',
      'Zamknięte oczy, trzy okrążenia w prawdziwym tempie: {track}',
      'Augen zu, drei Runden in Echtzeit: {track}',
      'Ojos cerrados, tres vueltas en tiempo real: {track}',
    ],
  },
  {
    category: 'mental',
    minutes: [5, 8],
    name: ['Calm breathing', 'Spokojny oddech', 'Ruhiges Atmen', 'Respiración tranquila'],
    details: [
      'In for 4, hold for 4, out for 4, hold for 4: also good on the grid',
      'Wdech 4, zatrzymaj 4, wydech 4, zatrzymaj 4: działa też na starcie',
      '4 ein, 4 halten, 4 aus, 4 halten: hilft auch in der Startaufstellung',
      'Inspira 4, aguanta 4, suelta 4, aguanta 4: también sirve en la parrilla',
    ],
  },
  {
    category: 'recovery',
    minutes: [15, 40],
    needs: 'outdoors',
    name: ['Easy walk', 'Spokojny spacer', 'Lockerer Spaziergang', 'Paseo suave'],
    details: [
      'Flat, without hurry',
      'Po płaskim, bez pośpiechu',
      'Flach, ohne Eile',
      'En llano, sin prisa',
    ],
  },
  {
    category: 'recovery',
    minutes: [15, 40],
    needs: 'bicycle',
    name: ['Easy spin', 'Lekkie kręcenie', 'Locker kurbeln', 'Rodar suave en bici'],
    details: [
      'Light gear, no hill',
      'Lekkie przełożenie, bez podjazdów',
      'Leichter Gang, kein Anstieg',
      'Desarrollo ligero, sin cuestas',
    ],
  },
  {
    category: 'recovery',
    minutes: [15, 25],
    needs: 'pool',
    kinds: ['swimming'],
    loads: ['shoulder'],
    name: ['Easy swim', 'Lekkie pływanie', 'Lockeres Schwimmen', 'Nado suave'],
    details: [
      'As slowly as you like',
      'Tak wolno, jak chcesz',
      'So langsam du magst',
      'Tan despacio como quieras',
    ],
  },
  {
    category: 'recovery',
    minutes: [8, 15],
    name: [
      'Roll out legs and back',
      'Rolowanie nóg i pleców',
      'Beine und Rücken ausrollen',
      'Rodillo en piernas y espalda',
    ],
    details: [
      'A minute a muscle, never on the spine',
      'Minuta na mięsień, nigdy po kręgosłupie',
      'Eine Minute je Muskel, nie auf der Wirbelsäule',
      'Un minuto por músculo, nunca sobre la columna',
    ],
  },
  {
    category: 'recovery',
    minutes: [8, 15],
    name: ['Legs up', 'Nogi w górę', 'Beine hoch', 'Piernas en alto'],
    details: [
      'Against the wall, breathe slowly; drink a glass of water after it',
      'Przy ścianie, powolny oddech; potem szklanka wody',
      'An der Wand, langsam atmen; danach ein Glas Wasser',
      'Contra la pared, respira despacio; después, un vaso de agua',
    ],
  },
]

/** How riders write what they do not want, as `plain` leaves it. */
const never =
  /\b(never|no|not|without|avoid|cant|cannot|don t|skip|nie|nigdy|bez|unikam|zadn\w*|kein\w*|nicht|nie|niemals|ohne|nunca|sin|evit\w*|jamas)\b/
const hurts =
  /\b(hurt\w*|pain\w*|sore|injur\w*|due|because|broke\w*|operat\w*|surger\w*|bol\w*|kontuz\w*|uraz\w*|przez|operac\w*|schmerz\w*|verletz\w*|wegen|weh|kaputt|duel\w*|dolor\w*|lesi\w*|por)\b/

const kindsSaid: Record<ExcludedExercise, RegExp> = {
  running: /\b(run|running|jog\w*|bieg\w*|lauf\w*|joggen|corr\w*|carrera)\b/,
  heavy_squats: /\b(squats?|przysiad\w*|kniebeug\w*|sentadill\w*)\b/,
  overhead_pressing: /\b(overhead|press\w*|nad glow\w*|uberkopf\w*|press)\b/,
  swimming: /\b(swim\w*|plywa\w*|basen\w*|schwimm\w*|nad\w*|natacion|piscina)\b/,
  high_impact: /\b(jump\w*|impact|skok\w*|skaka\w*|spring\w*|sprung\w*|salt\w*|burpees?)\b/,
  pull_ups: /\b(pull ?ups?|podciag\w*|klimmz\w*|dominad\w*)\b/,
}

const partsSaid: Record<BodyPart, RegExp> = {
  knee: /\b(knees?|kolan\w*|knie\w*|rodill\w*)\b/,
  shoulder: /\b(shoulders?|bark\w*|schulter\w*|hombro\w*)\b/,
  back: /\b(back|spine|plec\w*|kregoslup\w*|rucken\w*|espalda|lumbar\w*)\b/,
  wrist: /\b(wrists?|hands?|nadgarst\w*|dlon\w*|handgelenk\w*|hand|muneca\w*|manos?)\b/,
  neck: /\b(neck|kark\w*|szyj\w*|nacken\w*|cuello)\b/,
}

const namesIn = <Name extends string>(said: Record<Name, RegExp>, text: string) =>
  (Object.keys(said) as Name[]).filter((name) => said[name].test(text)) // it has no other keys

/** What a rider's notes rule out: "never running due to knee" takes running, and all that loads the knee. */
export function ruledOut(notes: string | null) {
  const clauses = (notes ?? '').split(/[.,;!\n]+/).map(plain)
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
  const { kinds, parts } = ruledOut(permanentNotes)
  const excluded = [...excludedExercises, ...kinds]
  const isIndoorsOnly = equipment.length === 1 && equipment[0] === 'home_only'
  const has = (needs: Exercise['needs']) =>
    !needs || (needs === 'outdoors' ? !isIndoorsOnly : equipment.includes(needs))
  return exercises.filter(
    (exercise) =>
      has(exercise.needs) &&
      !exercise.kinds?.some((kind) => excluded.includes(kind)) &&
      !exercise.loads?.some((part) => parts.includes(part)),
  )
}
