/** Heat, food and rest around a day of riding, and training with nothing at hand: what holds for every body. */

import { anyOf } from '../questions/askingHow'
import { asking, type Basic } from './trackDayBasics'

/**
 * One pattern each for English, German, Polish and Spanish, written without accents, so it fits
 * only text whose accents have been removed. Up to three words may stand between "after" and the
 * riding word, two in Polish: "after a long track day" fits with "a" and "long" in between, "after
 * a very long hot track day" has four and does not. "Afterwards", "danach" and "hinterher" count
 * alone, with no riding word. The entries on recovery and on eating below both use it, so a change
 * here moves both.
 */
export const afterRiding = anyOf([
  'after (\\w+ ){0,3}(track ?days?|riding|ride|race|racing|session|day|weekend)|afterwards',
  'nach (\\w+ ){0,3}(\\w*tag|\\w*wochenende|fahren|rennen|turn|session|strecke|track ?day)|danach|hinterher',
  'po (\\w+ ){0,2}(track ?day\\w*|jezdzie|jazdach|torze|wyscigu|sesji|dniu|weekendzie)',
  'despues de (\\w+ ){0,3}(rodar|rodada|tanda|circuito|carrera|track ?day|pista|correr|fin de semana)',
])

export const recoveryBasics: Basic[] = [
  {
    told: [
      anyOf([
        'recover\\w*',
        'wieder fit|erhol\\w*|regenerier\\w*|regeneration',
        '(z)?regener\\w*|odpocz\\w*|dojsc do siebie',
        'recuper\\w+|descans(o|ar)',
      ]),
      afterRiding,
      asking,
    ],
    not: anyOf([
      'injur\\w*|crash\\w*|surgery|flu|did i|between',
      'verletz\\w*|sturz\\w*|operation|grippe|hab ich|zwischen',
      'kontuzj\\w*|upad\\w*|gleb\\w*|operacj\\w*|gryp\\w*|miedzy',
      'lesion\\w*|caida\\w*|operacion|gripe|entre',
    ]),
    text: {
      en: 'Drink first, half a litre in the first hour, then eat a proper meal, walk for a quarter of an hour in the evening, and sleep eight hours. For two or three days after it only loosen up: no hard training while your muscles are sore.',
      pl: 'Najpierw picie, pół litra w pierwszej godzinie, potem porządny posiłek, wieczorem kwadrans spaceru i osiem godzin snu. Przez dwa, trzy dni tylko się rozluźniaj: żadnego ciężkiego treningu, dopóki mięśnie są obolałe.',
      de: 'Erst trinken, einen halben Liter in der ersten Stunde, dann richtig essen, abends eine Viertelstunde spazieren gehen und acht Stunden schlafen. Zwei, drei Tage lang nur lockern: kein hartes Training, solange die Muskeln müde sind.',
      es: 'Primero bebe, medio litro en la primera hora; luego come bien, da por la tarde un paseo de un cuarto de hora y duerme ocho horas. Dos o tres días solo para soltar: nada de entrenamiento duro mientras tengas los músculos cargados.',
    },
  },
  {
    told: [
      anyOf([
        'eat|food|meal',
        'ess\\w*|iss|mahlzeit',
        'jesc|zjesc|posilek',
        '(que|q) como|comer|comida|cenar',
      ]),
      afterRiding,
      asking,
    ],
    not: anyOf([
      'before|between|did i',
      'vor|zwischen|hab ich',
      'przed|miedzy|\\w+l[ea]m',
      'antes|entre|comi',
    ]),
    text: {
      en: 'Eat within two hours after riding: rice, pasta or potatoes with eggs, fish, meat or beans, and something salty if you sweated a lot. Drink water until you are no longer thirsty, and leave the beer for after that.',
      pl: 'Zjedz w ciągu dwóch godzin po jeździe: ryż, makaron albo ziemniaki z jajkami, rybą, mięsem lub fasolą, a po mocnym poceniu coś słonego. Pij wodę, aż minie pragnienie; piwo dopiero potem.',
      de: 'Iss in den zwei Stunden nach dem Fahren: Reis, Nudeln oder Kartoffeln mit Ei, Fisch, Fleisch oder Bohnen, und etwas Salziges, wenn du viel geschwitzt hast. Trink Wasser, bis der Durst weg ist; das Bier erst danach.',
      es: 'Come en las dos horas después de rodar: arroz, pasta o patatas con huevo, pescado, carne o legumbres, y algo salado si has sudado mucho. Bebe agua hasta quitarte la sed; la cerveza, después.',
    },
  },
  {
    told: [
      anyOf([
        '(cope|deal|handle|manage|stand|survive|bear|ride|against|in)\\w* (\\w+ ){0,3}(heat|hot weather)|when it( s)? (so |very |too )?hot|(3[0-9]|4[0-5]) degrees',
        '(mit|bei|gegen|in) (\\w+ ){0,2}(hitze|heissen tagen|heissem wetter)|wenn es (\\w+ )?heiss ist|(3[0-9]|4[0-5]) grad',
        '(z|przy|w|na) (\\w+ )?upa(l|lem|le|ly|lu|lami|lach)|gdy jest goraco|(wytrzymac|zniesc|przetrwac) (\\w+ )?upal\\w*|(3[0-9]|4[0-5]) stopni',
        '(aguant|soport|llev|con|contra)\\w* (\\w+ ){0,2}calor|cuando hace (\\w+ )?calor|(3[0-9]|4[0-5]) grados',
      ]),
      anyOf([
        'how (do|can|should) i (look after|cope|deal|handle|manage|stand|survive|bear|stay|ride|keep (cool|going))|tips?|what (helps|do i do|can i do)',
        'wie (\\w+ )?(komm|halt|geh|schaff|uberst)\\w*|tipps?|was (hilft|mach\\w* ich|kann ich)',
        'jak (\\w+ ){0,2}(radzic|wytrzymac|zniesc|przetrwac|jezdzic)|co (pomaga|robic)|rad[ay]',
        'como (\\w+ ){0,2}(aguant\\w*|soport\\w*|llev\\w*|combat\\w*)|consejos?|que (ayuda|hago)',
      ]),
    ],
    not: anyOf([
      'tires?|tyres?|engine|pressures?|setup|brakes?|oil|lean|warmers?|faint\\w*|dizz\\w*',
      'reifen\\w*|motor|\\w*druck|setup|bremse\\w*|ol|schraglage|\\w*warmer|schwindel\\w*|ohnmacht\\w*',
      'opon\\w*|silnik\\w*|cisnien\\w*|ustawien\\w*|hamulc\\w*|olej\\w*|zlozeni\\w*|koc\\w*|zawrot\\w*|mdl\\w*',
      'neumaticos?|motor|presion\\w*|reglaje\\w*|frenos?|aceite|inclin\\w*|calentadores|mareo\\w*|mare\\w*',
    ]),
    text: {
      en: 'Drink a quarter of a litre before and after every session, with electrolytes, and get out of the leathers and into the shade in between, a wet towel on your neck. Ride fewer laps. If you feel dizzy, sick or cold, stay in, cool down and get help.',
      pl: 'Przed każdą sesją i po niej wypij ćwierć litra z elektrolitami, a w przerwie zdejmij kombinezon i siedź w cieniu z mokrym ręcznikiem na karku. Jedź mniej okrążeń. Przy zawrotach głowy, mdłościach albo dreszczach nie wyjeżdżaj, ochłodź się i poproś o pomoc.',
      de: 'Trink vor und nach jeder Session einen Viertelliter mit Elektrolyten, und zieh dazwischen die Kombi aus: Schatten, nasses Handtuch in den Nacken. Fahr weniger Runden. Wird dir schwindlig, übel oder kalt, bleib drin, kühl dich ab und hol Hilfe.',
      es: 'Bebe un cuarto de litro con electrolitos antes y después de cada tanda y, entre medias, quítate el mono y ponte a la sombra con una toalla mojada en la nuca. Da menos vueltas. Con mareo, náuseas o escalofríos, no salgas: refréscate y pide ayuda.',
    },
  },
  {
    told: [
      anyOf([
        '(without|no|any) (\\w+ ){0,2}(equipment|weights|gym|kit|machines?|dumbbells)|bodyweight',
        'ohne (\\w+ )?(gerate?n?|equipment|hanteln?|gewichte?|fitnessstudio|studio)',
        'bez (\\w+ )?(sprzetu|silowni|hantli|ciezarow|przyrzadow)',
        'sin (\\w+ )?(material|equipo|equipamiento|aparatos|pesas|gimnasio|maquinas)',
      ]),
      anyOf([
        'train\\w*|exercis\\w*|work ?out\\w*',
        'trainier\\w*|training|\\w*ubung(en)?|uben',
        'cwicz\\w*|trenowac|trening\\w*',
        'entren\\w*|ejercicios?',
      ]),
      anyOf([
        'what|which|how|is there|any|can i',
        'was|welche\\w*|wie|gibt|kann ich',
        'co|jak\\w*|ktor\\w+|czy',
        'que|cual\\w*|como|hay|puedo',
      ]),
    ],
    not: anyOf([
      'grip|forearms?|neck|legs?|endurance|cardio|did i',
      'griff\\w*|unterarm\\w*|nacken|beine?|ausdauer|kondition|hab ich',
      'chwyt\\w*|przedrami\\w*|szyj\\w*|kark\\w*|nog\\w*|wytrzymalosc\\w*|kondycj\\w*',
      'agarre|antebrazos?|cuello|piernas?|resistencia|cardio',
    ]),
    text: {
      en: 'Push-ups, hip bridges, dead bug and a plank: three rounds, 40 seconds each with 20 seconds of rest. That takes twelve minutes and needs only the floor. Three times a week, not on the day before riding.',
      pl: 'Pompki, mostki biodrowe, dead bug i deska: trzy rundy, każde po 40 sekund z 20 sekundami przerwy. To dwanaście minut i wystarczy podłoga. Trzy razy w tygodniu, ale nie w przeddzień jazdy.',
      de: 'Liegestütze, Beckenheben, Käferübung und Unterarmstütz: drei Runden, je 40 Sekunden mit 20 Sekunden Pause. Das dauert zwölf Minuten und braucht nur den Boden. Dreimal die Woche, nicht am Tag vor dem Fahren.',
      es: 'Flexiones, puente de cadera, dead bug y plancha: tres rondas, 40 segundos cada uno con 20 de descanso. Son doce minutos y basta con el suelo. Tres veces por semana, pero no la víspera de rodar.',
    },
  },
]
