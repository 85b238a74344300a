/** Where feet, hands and body belong, on the straight and on the brakes. */

import { anyOf } from '../questions/askingHow'
import { asking, type Basic } from './trackDayBasics'

/**
 * Each entry pairs the patterns in `told` and `not` with one answer per language. The patterns are
 * spelled without accents, as in `podnoz` or `fruh`, though the texts keep theirs, so a new
 * pattern must do likewise. Gaps such as `(\w+ ){0,6}` let words stand between the two halves:
 * "feet on the pegs" matches with "on the " in the gap. `not` lists words that give the same
 * subject another meaning: a bent peg, braking late or early, a pull or wobble on the straight.
 * The last entry spells out its own question words instead of using `asking`. Alternatives run en,
 * de, pl, es, but texts en, pl, de, es.
 */
export const postureBasics: Basic[] = [
  {
    told: [
      anyOf([
        '(feet|foot|toes?|balls?) (\\w+ ){0,6}(pegs?|footpegs?|rests?)|(pegs?|footpegs?) (\\w+ ){0,5}(feet|foot|toes?)',
        '(fusse?n?|fuss|ballen|zehen) (\\w+ ){0,6}(fuss)?rasten?|(fuss)?rasten? (\\w+ ){0,5}(fusse?|ballen|zehen)',
        '(stop\\w*|palce|palcami) (\\w+ ){0,5}(podnoz\\w*|setach)|podnoz\\w* (\\w+ ){0,5}(stop\\w*|palc\\w*)',
        '(pies?|puntas?|puntera) (\\w+ ){0,5}(estriber\\w*|reposapies)|(estriber\\w*|reposapies) (\\w+ ){0,5}(pies?|punta)',
      ]),
      asking,
    ],
    not: anyOf([
      'broke\\w*|bent',
      'verbogen|gebrochen',
      'zlaman\\w*|krzyw\\w*',
      'rot[oa]|doblad[oa]',
    ]),
    text: {
      en: 'The balls of your feet belong on the pegs: so your ankles can spring, and no toe touches the ground in a lean. Move the foot forward only to brake or shift, then back.',
      pl: 'Na podnóżkach stoisz przednią częścią stóp: kostki mogą wtedy pracować, a palce nie dotykają ziemi w złożeniu. Stopę przesuwaj do przodu tylko na zmianę biegu lub hamowanie, potem wracaj.',
      de: 'Die Fußballen gehören auf die Rasten: So federn deine Knöchel, und in Schräglage kommt keine Zehe an den Boden. Nur zum Schalten oder Bremsen geht der Fuß nach vorn, dann wieder zurück.',
      es: 'En las estriberas va la parte delantera del pie: así el tobillo trabaja y la punta no toca el suelo al inclinar. Adelanta el pie solo para cambiar o frenar, y luego atrás otra vez.',
    },
  },
  {
    told: [
      anyOf([
        '(sit|sitting|get|come) up|upright (body|position)|body (\\w+ ){0,4}brak\\w*',
        'aufricht\\w*|hinsetz\\w*|aufrecht sitz\\w*|oberkorper|haltung',
        '(wyprostowa|podnie|podnosi|usiasc)\\w*|pozycj\\w*|tulow\\w*',
        '(levant|incorpor|ergu)\\w*|postura|cuerpo',
      ]),
      anyOf([
        'brak(e|ing)',
        '(an)?brems(en|e)|bremst',
        'hamowani\\w*|hamuje|hamowac|hamujac',
        'fren(o|ar|ada|ando|amos)',
      ]),
      asking,
    ],
    not: anyOf(['late\\w*|early', 'spat\\w*|fruh\\w*', 'pozn\\w*|wczesn\\w*', 'tarde|pronto']),
    text: {
      en: 'Yes, come up as you begin to brake: the wind on your chest helps to slow you down. Hold yourself with your knees and thighs at the tank, the arms slightly bent and loose, and your seat back; weight on the bars makes the front heavy.',
      pl: 'Tak, podnieś się, gdy zaczynasz hamować: wiatr na klatce pomaga zwolnić. Trzymaj się kolanami i udami przy baku, ręce lekko ugięte i luźne, siedzenie z tyłu; ciężar na kierownicy przeciąża przód.',
      de: 'Ja, richte dich auf, wenn du zu bremsen beginnst: Der Wind auf der Brust bremst mit. Halt dich mit Knien und Schenkeln am Tank, die Arme leicht gebeugt und locker, den Hintern hinten; Gewicht auf dem Lenker macht die Front schwer.',
      es: 'Sí, levanta el cuerpo al empezar a frenar: el viento en el pecho ayuda. Sujétate con rodillas y muslos al depósito, los brazos algo doblados y sueltos y el culo atrás; el peso en el manillar carga la delantera.',
    },
  },
  {
    told: [
      anyOf([
        '(body|head|arms|tuck\\w*|position|sit|crouch\\w*)',
        '(korper|kopf|arme|klein machen|haltung|sitz\\w*|ducken|einrollen)',
        '(cialo|cialem|glow\\w*|pozycj\\w*|schowac|siedziec|polozyc sie)',
        '(cuerpo|cabeza|brazos|postura|acopl\\w*|agach\\w*|sentar\\w*)',
      ]),
      anyOf([
        '(on|down|along) (the |a )?(main |long |back )?straights?',
        '(auf|in) (der|den) (langen )?gerade\\w*',
        'na (dlugiej )?prost(ej|ych)',
        '(en|por) (la|las) (recta|rectas)',
      ]),
      anyOf(['how|where|should|do i', 'wie|wo|wohin|soll\\w*', 'jak|gdzie|czy', 'como|donde|debo']),
    ],
    not: anyOf([
      'look\\w*|pull\\w*|pain|wobbl\\w*|shak\\w*',
      'schau\\w*|zieht|schmerz\\w*|wackel\\w*',
      'patrz\\w*|ciagnie|bol\\w*|trzes\\w*',
      'mir\\w*|tira|dolor|tiembl\\w*',
    ]),
    text: {
      en: 'On the straight, make yourself small: chest on the tank, chin behind the screen, elbows and knees in, seat right back, and eyes on the end of the straight. Keep your hands loose, and use the time to breathe out.',
      pl: 'Na prostej zrób się mały: klatka na baku, broda za szybą, łokcie i kolana przy motocyklu, siedzenie do tyłu, wzrok na końcu prostej. Dłonie luźne; to czas na spokojny wydech.',
      de: 'Mach dich auf der Geraden klein: Brust auf den Tank, Kinn hinter die Scheibe, Ellbogen und Knie anliegend, Hintern ganz nach hinten, den Blick ans Ende der Geraden. Die Hände bleiben locker; nutz die Zeit zum Ausatmen.',
      es: 'En la recta, hazte pequeño detrás de la cúpula: pecho en el depósito, barbilla baja, codos y rodillas pegados, culo atrás del todo y la vista al final de la recta. Manos sueltas, y aprovecha para soltar el aire.',
    },
  },
]
