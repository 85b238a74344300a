/** What helps the body around a track day: against cramps, how soon one gets fit, and where to begin. */

import { anyOf } from '../questions/askingHow'
import { asking, type Basic } from './trackDayBasics'

/**
 * Holds ready-made advice on the body: cramps, sauna, getting fit, starting from nothing,
 * skipping, yoga and diabetes. Each entry is plain data: `told` lists patterns for the topic and
 * for the kind of question, `not` lists words that show something else is meant, and `text` is the
 * advice in four languages. No rider's records are read here, so the wording has to hold for
 * anybody. The alternatives are given as English, German, Polish, Spanish, and the words carry no
 * accents, so they fit only text in that plain form.
 */
const doesGood = anyOf([
  'good|help\\w*|worth|any use|should',
  'gut|hilft|bringt\\w*|lohnt|soll',
  'dobr\\w*|pomaga|daje|warto',
  'buen\\w*|ayuda|sirve|vale|merece',
])

/** "How long until I last a whole day again?" */
export const fitterSoon: Basic = {
  told: [
    anyOf([
      'how (long|soon|quick\\w*|many (weeks|months))|when (will|do) i',
      'wie (lang\\w*|schnell|viele (wochen|monate))|ab wann|wann (bin|werd\\w*) ich',
      'jak (dlugo|szybko)|ile (czasu|tygodni|miesiecy|trwa|potrwa|zajmie)|po jakim czasie',
      'cuanto (tiempo|tard\\w*)|en cuanto|cuant[oa]s (semanas|meses)',
    ]),
    anyOf([
      '(get|be|getting) (\\w+ )?(fit\\w*|in shape|stronger)|see (\\w+ )?(results?|a difference|progress)|(last|survive|manage|get through|hold out) (\\w+ ){0,2}(full|whole|entire) (track ?)?day',
      '(fit|fitter|in form) (\\w+ )?(bin|werd\\w*|ist|komm\\w*)|(bringt|merk\\w*|wirkt|seh\\w*) (\\w+ ){0,3}(was|etwas|training|unterschied|ergebnisse)|fit (zu )?werden|ganzen (track|renn|fahr)?tag (\\w+ ){0,3}(durchhalt|durchsteh|aushalt|schaff|pack)\\w*|(schaff|pack|halt)\\w* ich (\\w+ ){0,3}ganzen (track|renn|fahr)?tag',
      '(w|do) form(ie|e|y)|kondycj\\w*|efekt\\w*|wyrobi\\w*|(wytrzym|przetrw|dam rade|dac rade)\\w* (\\w+ ){0,2}(caly|calego) (dzien|dnia)',
      '(en|ponerse en|cojo|coger) forma|resultados|se nota|notar|aguant\\w* (\\w+ ){0,3}dia (entero|completo)',
    ]),
  ],
  not: anyOf([
    'did|have i|last (week|month|year|time|season|session|training)|t[iy]res?|pads?|battery',
    'hab|war|letzte\\w*|\\w*reifen|belage|akku',
    '\\w+l[ea]m|ostatni\\w*|opon\\w*|klock\\w*|bateri\\w*',
    'he|entrene|ultim\\w*|neumaticos?|gomas?|pastillas|bateria',
  ]),
  text: {
    en: 'With three sessions a week you feel the first difference after three to four weeks, and you are clearly fitter after two to three months. Begin early: in the last week before riding, training no longer helps, only rest does.',
    pl: 'Przy trzech treningach w tygodniu pierwszą różnicę czuć po trzech, czterech tygodniach, a wyraźną po dwóch, trzech miesiącach. Zacznij wcześnie: w ostatnim tygodniu przed jazdą pomaga już tylko odpoczynek.',
    de: 'Bei drei Einheiten in der Woche merkst du nach drei bis vier Wochen den ersten Unterschied, und nach zwei bis drei Monaten bist du deutlich fitter. Fang früh an: In der letzten Woche vor dem Fahren hilft nur noch Ruhe.',
    es: 'Con tres sesiones por semana notas la primera diferencia a las tres o cuatro semanas, y a los dos o tres meses estás claramente más en forma. Empieza pronto: en la última semana antes de rodar ya solo ayuda descansar.',
  },
}

/**
 * `not` matters most where a topic word has a second meaning: "stomach cramps" is no riding
 * question, and "skipping breakfast" has nothing to do with a rope. In `fitterSoon` it turns away
 * the past ("did", "last week") and things that wear out, since "how long do tyres last, a whole
 * day?" resembles a question about stamina. The skipping entry joins two patterns by `source`,
 * which carries no flags, so the result is case-sensitive. That entry alone sets `isOfJumping`, as
 * its advice warns about knees and ankles; a new entry with jumps would need the same mark.
 */
export const bodyBasics: Basic[] = [
  {
    told: [
      anyOf([
        'cramps?|cramping',
        '(waden|bein|finger|muskel)?krampfe?n?',
        'skurcz\\w*',
        'calambres?',
      ]),
      anyOf([
        'what|how|against|help\\w*|stop|avoid',
        'was|wie|gegen|hilft',
        'co|jak|na|pomaga',
        'que|como|contra|ayuda|evit\\w*',
      ]),
    ],
    not: anyOf([
      'chest|stomach|belly',
      'brust|bauch|magen',
      'klat\\w*|brzuch\\w*|zoladk\\w*',
      'pecho|estomago|barriga|menstrual\\w*',
    ]),
    text: {
      en: 'Against cramps: drink a quarter of a litre with electrolytes before each session, warm up for five minutes, and relax your legs on every straight instead of pressing all the time. If one comes while you ride, ease off, leave the line and come in; then stretch the muscle gently.',
      pl: 'Na skurcze: przed każdą sesją wypij ćwierć litra z elektrolitami, rozgrzej się pięć minut i na każdej prostej rozluźniaj nogi, zamiast ciągle ściskać. Jeśli złapie Cię w czasie jazdy, odpuść, zejdź z linii i zjedź; potem łagodnie rozciągnij mięsień.',
      de: 'Gegen Krämpfe: Trink vor jeder Session einen Viertelliter mit Elektrolyten, wärm dich fünf Minuten auf und lass die Beine auf jeder Geraden locker, statt ständig zu pressen. Kommt einer beim Fahren, nimm Gas weg, verlass die Linie und fahr rein; dann den Muskel sanft dehnen.',
      es: 'Contra los calambres: bebe un cuarto de litro con electrolitos antes de cada tanda, calienta cinco minutos y suelta las piernas en cada recta en vez de apretar siempre. Si te da uno rodando, afloja, sal de la trazada y entra; luego estira el músculo con suavidad.',
    },
  },
  {
    told: [
      anyOf([
        'sauna|hot tub|steam bath|jacuzzi',
        'sauna|dampfbad|whirlpool',
        'saun\\w*|jacuzzi',
        'sauna|jacuzzi|bano turco',
      ]),
      anyOf([
        'before|evening|night|good|bad|ok',
        'vor\\w*|abend|gut|schlecht|ok',
        'przed|wieczor\\w*|dobr\\w*|zl\\w*',
        'antes|noche|buen\\w*|mal\\w*',
      ]),
    ],
    text: {
      en: 'Better not on the evening before: you sweat out water and salts, and feel heavy in the morning. After the track day it is good for tired muscles, once you have drunk enough.',
      pl: 'Lepiej nie wieczorem przed jazdą: wypacasz wodę i sole, a rano ciało jest ciężkie. Po dniu na torze dobrze robi zmęczonym mięśniom, gdy już się napijesz.',
      de: 'Am Abend davor besser nicht: Du schwitzt Wasser und Salze aus und fühlst dich morgens schwer. Nach dem Fahrtag tut sie müden Muskeln gut, wenn du genug getrunken hast.',
      es: 'Mejor no la noche antes: pierdes agua y sales y por la mañana el cuerpo pesa. Después de rodar va bien para los músculos cansados, una vez que hayas bebido suficiente.',
    },
  },
  fitterSoon,
  {
    told: [
      anyOf([
        'where (do|should|to) (i )?(start|begin)|how (do|should) i (start|begin)',
        '(womit|wo|wie) (\\w+ ){0,3}(anfang\\w*|beginn\\w*|fang\\w*)',
        'od czego (\\w+ )?zacz\\w*|jak zacz\\w*',
        '(por donde|como) (\\w+ )?(empiez\\w*|empez\\w*|comienz\\w*)',
      ]),
      anyOf([
        'never (\\w+ )?(train|exercise|work)\\w*|(don ?t|do not|not) (\\w+ )?(train|exercise|work out)|couch|unfit|out of shape|zero',
        '(nie|gar nicht|nichts|kaum|kein\\w*) (\\w+ )?(trainier\\w*|sport|mach\\w*)|untrainiert|unsportlich|couch\\w*',
        '(wcale|w ogole|nigdy|nic) (\\w+ )?nie (cwicz\\w*|trenuj\\w*|robi\\w*)|kanap\\w*|bez kondycji',
        '(nunca|no|nada de) (\\w+ )?(entren\\w*|hago|hecho|ejercicio|deporte)|sofa|sedentari[oa]|baja forma',
      ]),
    ],
    text: {
      en: 'Begin small: two sessions of 20 minutes a week, with push-ups, hip bridges and a plank, and on two other days a brisk half-hour walk or bicycle ride. Add five minutes or one session every two weeks. Have yourself checked by a doctor first if you are over 40 or ill.',
      pl: 'Zacznij od małego: dwa treningi po 20 minut w tygodniu, z pompkami, unoszeniem bioder i deską, a w dwa inne dni pół godziny szybkiego marszu albo roweru. Co dwa tygodnie dodaj pięć minut albo jeden trening. Po czterdziestce albo przy chorobie najpierw idź do lekarza.',
      de: 'Fang klein an: zwei Einheiten zu 20 Minuten pro Woche, mit Liegestützen, Beckenheben und Unterarmstütz, und an zwei anderen Tagen eine halbe Stunde zügig gehen oder Rad fahren. Leg alle zwei Wochen fünf Minuten oder eine Einheit drauf. Über 40 oder mit einer Krankheit lass dich vorher ärztlich ansehen.',
      es: 'Empieza con poco: dos sesiones de 20 minutos por semana, con flexiones, puente de cadera y plancha, y otros dos días media hora andando a buen paso o en bici. Cada dos semanas añade cinco minutos o una sesión. Con más de 40 años o alguna enfermedad, primero al médico.',
    },
  },
  {
    told: [
      anyOf([
        'skipping( rope)?|jump(ing)? rope',
        'seil ?(spring|hupf)\\w*|springseil',
        'skakan\\w*|skakank\\w*',
        '(saltar|salto)( a)? la (comba|cuerda)|comba',
      ]),
      new RegExp(`${asking.source}|${doesGood.source}`),
    ],
    not: anyOf(['skipping (a|the|my|this|that|one|days?|training|meals?|breakfast|lunch)']),
    text: {
      en: 'Skipping builds endurance, calves and quick feet in ten minutes a day. It jolts knees and ankles, though: if one of them is delicate, take the bicycle instead.',
      pl: 'Skakanka w dziesięć minut dziennie daje wytrzymałość, łydki i szybkie nogi. Obciąża jednak kolana i kostki: jeśli któreś trzeba oszczędzać, wybierz rower.',
      de: 'Seilspringen bringt in zehn Minuten am Tag Ausdauer, Waden und flinke Füße. Es staucht aber Knie und Knöchel: Ist da etwas empfindlich, nimm lieber das Rad.',
      es: 'La comba da resistencia, gemelos y pies rápidos en diez minutos al día. Pero golpea rodillas y tobillos: si alguno está delicado, mejor la bici.',
    },
    isOfJumping: true,
  },
  {
    told: [
      anyOf(['yoga|pilates', 'yoga|joga|pilates', 'jog(a|i|e)|pilates\\w*', 'yoga|pilates']),
      doesGood,
    ],
    text: {
      en: 'Yes: it loosens hips, back and shoulders, so that you get off the seat more easily, and calm breathing helps on the grid. For endurance and legs you still need something that makes you breathe hard. Stretch in the evening; before a session only loosen up.',
      pl: 'Tak: rozluźnia biodra, plecy i barki, więc łatwiej zsunąć się z siedzenia, a spokojny oddech pomaga na starcie. Na wytrzymałość i nogi potrzebujesz jednak czegoś, co podnosi tętno. Rozciągaj się wieczorem, a przed sesją tylko się rozruszaj.',
      de: 'Ja: Es macht Hüfte, Rücken und Schultern beweglich, so kommst du leichter vom Sitz, und ruhiges Atmen hilft in der Startaufstellung. Für Ausdauer und Beine brauchst du trotzdem etwas, das dich außer Atem bringt. Dehn dich abends; vor der Session nur locker machen.',
      es: 'Sí: suelta caderas, espalda y hombros, así te mueves mejor sobre la moto, y respirar con calma ayuda en la parrilla. Para la resistencia y las piernas sigues necesitando algo que te suba las pulsaciones. Estira por la noche; antes de la tanda, solo muévete para soltarte.',
    },
  },
  {
    told: [
      anyOf([
        'diabet\\w*|insulin',
        'diabet\\w*|zuckerkrank\\w*|insulin',
        'cukrzyc\\w*|cukrzyk\\w*|insulin\\w*',
        'diabet\\w*|insulina',
      ]),
      anyOf([
        'eat|snack\\w*|food|drink',
        'ess\\w*|snack\\w*|trink\\w*',
        'jesc|zjesc|jem|pic|przekas\\w*',
        'com\\w*|meriend\\w*|beb\\w*|desayun\\w*|cen\\w*',
      ]),
    ],
    text: {
      en: 'With diabetes, measure your sugar before every session and stay in if it is low or falling. Keep glucose in the box and in your suit, eat the slow carbohydrates between sessions that you are used to, and tell the paramedics and a friend. Ask your doctor beforehand whether you may ride, and agree meals and insulin for such a day.',
      pl: 'Przy cukrzycy mierz cukier przed każdą sesją i zostań w boksie, jeśli jest niski albo spada. Miej glukozę w boksie i w kombinezonie, między sesjami jedz znane Ci wolne węglowodany i uprzedź ratowników oraz kogoś bliskiego. Wcześniej zapytaj lekarza, czy możesz jeździć, i ustal posiłki oraz insulinę na taki dzień.',
      de: 'Mit Diabetes miss deinen Zucker vor jeder Session und bleib drin, wenn er niedrig ist oder fällt. Hab Traubenzucker in der Box und in der Kombi, iss zwischen den Sessions die langsamen Kohlenhydrate, die du kennst, und sag es den Sanitätern und jemandem, der dabei ist. Frag vorher deinen Arzt, ob du fahren darfst, und besprich Essen und Insulin für so einen Tag.',
      es: 'Con diabetes, mídete el azúcar antes de cada tanda y no salgas si está bajo o bajando. Ten glucosa en el box y en el mono, come entre tandas los hidratos lentos que ya conoces y avisa a los sanitarios y a alguien cercano. Pregunta antes a tu médico si puedes rodar y acuerda las comidas y la insulina para un día así.',
    },
  },
]
