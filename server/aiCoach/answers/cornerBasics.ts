/** Pace, lines and slides: what an instructor answers whoever asks how to ride, whatever the rider's own corners say. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { drillTexts } from './drillTexts'
import { howExactly } from './furtherAsked'
import { asking, type Basic, curingIt } from './trackDayBasics'

const howToRide = anyOf([
  'how (do|can|should|would|to)( (i|you|we|one))?( \\w+)? (ride|go|handle|approach|manage|behave|cope)|(any )?tips? (for|on)',
  'wie (\\w+ ){0,2}(fahr\\w*|verhalt\\w*)|tipps? (\\w+ ){0,2}(fur|bei|im)|worauf (\\w+ ){0,5}acht\\w*',
  'jak (\\w+ ){0,2}(jezdzic|jezdzi|jechac|jade|zachowac|radzic)|na co (\\w+ )?uwazac|rad[ay]|wskazowki',
  'como (\\w+ ){0,2}(rued\\w*|rod\\w*|pilot\\w*|conduc\\w*|conduzco|ir|voy|and\\w*)|consejos?',
])
const wet = anyOf([
  '(in|on) (the |a )?(rain|wet)( track)?|when it( s)? (rains?|raining|wet)',
  '(bei|im|in) (\\w+ )?(regen|nassen?|nasse)|auf nasser strecke|wenn (es )?(regnet|nass ist)',
  '(w|podczas) deszcz\\w*|(na|po) mokr\\w+|(gdy|jak|kiedy) (pada|jest mokro)',
  '(con|en|bajo) (la )?(lluvia|mojado|agua)|(si|cuando) (llueve|esta mojado)',
])
/** These ask for a figure, a setting or another thing than riding. */
const ofOther = anyOf([
  'how (fast|much|many|often|quick|long|well)|tires?|tyres?|pressures?|setup|suspension|than|compared|visor|brak\\w*',
  'wie (schnell|viele?|oft|lange?|gut)|\\w*reifen|\\w*druck|setup|fahrwerk|als|verglichen|visier|brems\\w*',
  'jak (szybko|czesto|dlugo|dobrze)|ile|opon\\w*|cisnien\\w*|ustawie\\w*|niz|wizjer\\w*|hamow\\w*',
  'cuant[oa]s?|neumaticos?|gomas|presion\\w*|reglaje\\w*|que en|comparado|visera|fren\\w*',
])

const tightening = anyOf([
  '(two|double|2) (apex\\w*|apices)|second apex|(corners?|turns?|bends?) [\\w |]{0,20}(tightens?|closes? (up|in)|gets? tighter)|(tightening|closing|decreasing radius) (corners?|turns?|bends?)',
  '(zwei|2|doppelte\\w*) (scheitel\\w*|apex\\w*)|doppel ?(scheitel|apex)\\w*|(kurven?|ecken?) [\\w |]{0,20}(zumach\\w*|zumacht|zuzieh\\w*|zuzieht|enger wird|wird [\\w ]{0,25}enger)|zuziehende\\w*',
  '(dw\\w+|podwojn\\w+|2) (apeks\\w*|apex\\w*)|(zakre\\w*|luk\\w*) [\\w |]{0,20}(zaciesnia\\w*|zacisk\\w*|zamyka)|zaciesniajac\\w*',
  '(doble|dos|2) (apices?|vertices?|apex)|curvas? [\\w |]{0,20}(cierran?|cerrando)',
])

/** "I always turn in too early" */
const turningInEarly = anyOf([
  '(turn|tip|lean|go|get)\\w* (\\w+ ){0,2}in (\\w+ )?(too|so) (early|soon)|apex (\\w+ ){0,2}too (early|soon)|too (early|soon) (\\w+ ){0,3}(apex|turn in|turning in)|early apex',
  'zu fruh (\\w+ ){0,3}(drin|innen|ein\\w*lenk\\w*|ein|scheitel\\w*|apex)|(lenk|bieg)\\w* (\\w+ ){0,4}zu fruh|scheitel\\w* (\\w+ )?zu fruh',
  '(skrec|sklada|wchodz|zlamu)\\w* (\\w+ ){0,3}za wczesnie|za wczesnie (\\w+ ){0,2}(skrec|sklada|wchodz|w apeks)\\w*|za wczesny apeks',
  '(giro|girar|entro|tumbo|meto la moto) (\\w+ ){0,3}(demasiado|muy) (pronto|temprano)|(demasiado|muy) pronto (\\w+ ){0,3}(vertice|giro|entro)|vertice (\\w+ ){0,3}(demasiado|muy) pronto',
])

const findingLine = anyOf([
  '(find|learn|get|pick|choose|see|know|ride|take)\\w* (\\w+ ){0,4}lines?',
  '(find|lern|triff|treff|erkenn|wahl|fahr)\\w* (\\w+ ){0,4}(ideal)?linie',
  '(znalezc|znajd\\w*|znalez\\w*|trafi\\w*|wybrac|dobrac) (\\w+ ){0,3}lini\\w*',
  '(se|saber|encuentr\\w*|encontrar|busc\\w*|elij\\w*|elegir|hacer|hago) (\\w+ ){0,4}(trazada|linea)',
])

const stopping = anyOf([
  'how (\\w+ ){0,3}(stop|avoid|prevent|keep from|not)|what (\\w+ ){0,3}(against|about)',
  '(wie|was) [\\w |]{0,60}(auf|vermeid\\w*|verhinder\\w*|nicht|gegen|abgewohn\\w*)',
  '(jak|co) (\\w+ ){0,3}(przestac|unik\\w*|nie|zapobie\\w*|oduczyc)',
  '(como|que) (\\w+ ){0,3}(dejo de|dejar de|evit\\w*|no|para no)',
])
const goingWide = anyOf([
  '(run|runn|go|drift)(ing)? (\\w+ )?wide',
  '(weit|aussen) (\\w+ )?(raus|hinaus|rauszu|getragen|zu)\\w*|rauszutragen|rausgetragen|nach aussen',
  '(wyjezdza\\w*|wynosi\\w*|wywozi\\w*) (\\w+ )?(szeroko|na zewnatrz)',
  'abrir(me|se)|ir(me|se) (\\w+ )?(larg[oa]|fuera|ancho)',
])

const frontSliding = anyOf([
  'front (\\w+ ){0,3}(slid\\w*|tuck\\w*|wash\\w*|los\\w*|slip\\w*|fold\\w*|lets? go|goes)',
  '(vorderrad|vorderreifen|front|vorne?) (\\w+ ){0,3}(\\w*rutsch\\w*|\\w*schmier\\w*|weggeht|einklapp\\w*)',
  '(przod|przednie kolo|przednia opona) (\\w+ ){0,3}(\\w*slizg\\w*|uciek\\w*|puszcza)',
  '(va|escapa|desliza|cierra) (\\w+ ){0,2}(delanter[oa]|delante|direccion)|delanter[oa] (\\w+ ){0,2}(va|escapa|desliza|patina)',
])
/** "The front slides, what do I do?" may want a setting. */
const inThatMoment = anyOf([
  'how (\\w+ ){1,3}(react|save|catch)|what (do|should|can) i do( [|])? (when|if|as soon as)',
  'wie (\\w+ ){0,2}(reagier|fang|rett)\\w*|wa[st] (mach\\w*|tu\\w*|soll) ich( \\w+)?( [|])? (wenn|falls|sobald)',
  'jak (\\w+ )?(re|zare)agowac|jak (\\w+ )?u?ratowac|co (mam )?(z?robic|robie)( [|])? (gdy|jak|kiedy|jesli)',
  'como (\\w+ )?(reaccion\\w*|salv\\w*)|(que|q) (hago|debo hacer|tengo que hacer)( [|])? (cuando|si)',
])

const goodStart = anyOf([
  '(good|better|clean|great|quick|perfect) (race )?start|get (\\w+ ){0,3}off the (line|grid)',
  '(gut|besser|sauber|schnell|perfekt)\\w* (renn)?start|(weg|los) vom (startplatz|grid)|(beim|am) start (\\w+ ){0,2}(weg|los)|wie starte? ich (\\w+ )?(gut|besser|im rennen)',
  'jak (\\w+ ){0,2}(wystartowac|startowac|ruszyc)|(dobr|lepsz)\\w+ start',
  '(buena|mejor|gran) salida(?! de (la )?curva)|como (\\w+ )?(salgo|arranco|arrancar|salir) (\\w+ ){0,3}(carrera|parrilla|semaforo)',
])
const ofStart = anyOf([
  'season|day|week|morning|engine|corner|did',
  'saison|tag|woche|morgen|motor|kurve|war|hatte',
  'sezon\\w*|dnia|dzien|silnik\\w*|zakre\\w*|\\w+l[ea]m',
  'temporada|dia|semana|manana|motor|curvas?|fue|hice',
])

/** Whoever names a corner, a track or the tires wants to know where the time is. */
const getFaster = anyOf([
  '(how|what) [\\w |]{0,40}(get|be|become|go|ride|getting|going|me) (\\w+ )?(faster|quicker)( (on (the |a )?track|overall|in general))?(?= [|])',
  '(wie|was) [\\w |]{0,40}schneller( zu)?( (werden?|fahren?|sein))?( ich)?(?= [|])|wie (werd|fahr)\\w* ich schneller(?= [|])',
  '(jak|co) [\\w |]{0,40}(szybsz\\w+|szybciej)( (jezdzic|jechac))?(?= [|])',
  '(como|que) [\\w |]{0,40}mas (rapid[oa]|deprisa)(?= [|])',
])
const ofPlace = anyOf([
  'here|there|corners?|turns?|sectors?|straights?|rain|wet|tires?|tyres?|bike|did|than|or|why|makes?',
  'hier|dort|da|kurven?|sektor\\w*|geraden?|regen|nass\\w*|reifen|motorrad|war|bin|ist|als|oder|warum|macht',
  'tu|tutaj|tam|zakre\\w*|sektor\\w*|prost\\w*|deszcz\\w*|mokr\\w*|opon\\w*|motocykl|byl\\w*|jest|niz|czy|dlaczego',
  'aqui|alli|ahi|curvas?|sector\\w*|rectas?|lluvia|mojado|neumaticos?|moto|era|fue|fui|es|o|por que',
])

const hangingOff = anyOf([
  'hang(ing)? ?off',
  'hang(ing)? ?off|hangoff',
  'zwis\\w*|zwieszani\\w*',
  'descolg\\w+|colgar(me|se)',
])
const benefit = anyOf([
  'why|what (\\w+ ){0,6}(bring|good|do|help|for|gain)|worth|(any )?(point|benefit|use)',
  'warum|wieso|was bringt|bringt|wozu|wofur|nutz\\w*|lohnt',
  'dlaczego|czemu|co (\\w+ ){0,2}daje|po co|warto',
  'por que|(que|q) (\\w+ ){0,3}(aporta|gan\\w*|sirve)|para que|merece',
])

/** Questions for where the time is lost go on from the general advice. */
const whereILose: Texts = {
  en: 'Where do I lose time?',
  pl: 'Gdzie tracę czas?',
  de: 'Wo verliere ich Zeit?',
  es: '¿Dónde pierdo tiempo?',
}

export const cornerBasics: Basic[] = [
  { told: [howToRide, wet], not: ofOther, text: drillTexts.wet },
  {
    told: [tightening, asking],
    text: {
      en: 'Where a corner tightens or has two apexes, only the last one counts: turn in late, stay wide and patient past the first, and touch the kerb at the second. Open the throttle only once you see the exit, and keep some lean in reserve until then.',
      pl: 'Gdy zakręt się zacieśnia albo ma dwa apeksy, liczy się tylko ostatni: skręć późno, przy pierwszym zostań cierpliwie szeroko i dopiero przy drugim zbliż się do krawędzi. Gaz dodaj, gdy widzisz wyjście, a do tej chwili trzymaj zapas złożenia.',
      de: 'Macht eine Kurve zu oder hat sie zwei Scheitelpunkte, zählt nur der letzte: Lenk spät ein, bleib am ersten geduldig weit außen und komm erst am zweiten nach innen. Geh erst ans Gas, wenn du den Ausgang siehst, und halt bis dahin Schräglage in Reserve.',
      es: 'Si una curva se cierra o tiene dos vértices, solo cuenta el último: gira tarde, pasa el primero por fuera y con paciencia, y acércate al interior en el segundo. Abre gas cuando veas la salida y guarda hasta entonces algo de inclinación.',
    },
  },
  {
    told: [turningInEarly, curingIt],
    text: {
      en: 'Turn in later: pick a fixed point a few metres further on, stay wide until you are there, and look at the apex before you lean. So you meet it later and the exit opens. Downhill you arrive faster and the front carries more weight, so be done with the hard braking earlier.',
      pl: 'Skręcaj później: wybierz stały punkt kilka metrów dalej, do tego miejsca jedź szeroko i patrz na apeks, zanim się złożysz. Trafisz w niego później, a wyjście się otworzy. W dół dojeżdżasz szybciej i przód jest bardziej dociążony, więc mocne hamowanie zakończ wcześniej.',
      de: 'Lenk später ein: Nimm dir einen festen Punkt ein paar Meter weiter, bleib bis dahin außen und schau zum Scheitel, bevor du dich reinlegst. So triffst du ihn später, und der Ausgang wird weit. Bergab kommst du schneller an und das Vorderrad trägt mehr, sei also früher mit dem harten Bremsen fertig.',
      es: 'Gira más tarde: elige un punto fijo unos metros más allá, ve por fuera hasta él y mira al vértice antes de inclinar. Así llegas a él más tarde y la salida se abre. Cuesta abajo llegas más rápido y la delantera va más cargada, así que termina antes la frenada fuerte.',
    },
  },
  { told: [findingLine, asking], text: drillTexts.line },
  { told: [stopping, goingWide], text: drillTexts.runningWide },
  {
    told: [frontSliding, inThatMoment],
    isOfMoment: true,
    text: {
      en: 'If the front slides: let go of the brake, keep your arms loose, don’t chop the throttle, and look to the exit. Mostly it grips again by itself. Take that corner slower next time; if it slides again, come in and check the tires and their pressure.',
      pl: 'Gdy przód się ślizga: puść hamulec, rozluźnij ręce, nie zamykaj gwałtownie gazu i patrz na wyjście. Zwykle sam znów złapie przyczepność. Następnym razem wjedź tam wolniej; jeśli to się powtórzy, zjedź i sprawdź opony oraz ciśnienie.',
      de: 'Rutscht das Vorderrad: Bremse lösen, Arme locker lassen, das Gas nicht schlagartig zudrehen und zum Ausgang schauen. Meist greift es von selbst wieder. Fahr die Kurve danach langsamer an; rutscht es noch einmal, komm rein und prüf Reifen und Druck.',
      es: 'Si se va la rueda delantera: suelta el freno, deja los brazos sueltos, no cortes gas de golpe y mira a la salida. Casi siempre vuelve a agarrar sola. La próxima vez entra más despacio; si se repite, entra en boxes y revisa los neumáticos y su presión.',
    },
  },
  { told: [goodStart, asking], not: ofStart, text: drillTexts.starting },
  {
    told: [getFaster],
    not: ofPlace,
    text: {
      en: 'Work on your exits first: brake at the same marker every lap, look to the exit early, and open the throttle sooner and smoothly, as you carry that speed down the whole straight. Take one corner a session; braking later comes last.',
      pl: 'Najpierw pracuj nad wyjściami z zakrętów: hamuj co okrążenie w tym samym punkcie, wcześnie patrz na wyjście i wcześniej, ale płynnie dodawaj gazu, bo tę prędkość niesiesz przez całą prostą. Jeden zakręt na sesję; późniejsze hamowanie zostaw na koniec.',
      de: 'Arbeite zuerst am Kurvenausgang: Brems jede Runde am selben Punkt, schau früh zum Ausgang und geh früher und sanft ans Gas, denn dieses Tempo nimmst du über die ganze Gerade mit. Nimm dir eine Kurve pro Session vor; später bremsen kommt zuletzt.',
      es: 'Trabaja primero las salidas de curva: frena cada vuelta en la misma referencia, mira pronto a la salida y abre gas antes y con suavidad, porque esa velocidad la llevas por toda la recta. Una curva por tanda; frenar más tarde, lo último.',
    },
    more: [
      {
        said: anyOf([
          '(where|which corners?|what corner)',
          '(wo|welche kurven?|in welcher kurve)',
          '(gdzie|ktory zakret|w ktorym zakrecie)',
          '(donde|(en )?que curvas?)',
        ]),
        ask: whereILose,
      },
    ],
  },
  {
    told: [
      anyOf(['trail ?bra(k|ck)\\w*|trail ?brems\\w*']),
      anyOf([
        'worth|dangerous|safe|good idea|useful|(who s|who is|is (he|she)) right|should i|do i need',
        'lohnt|gefahrlich|sicher|sinnvoll|wer hat recht|hat (er|sie) recht|selbstmord|soll ich|brauch\\w* ich|bringt',
        'warto|niebezpieczn\\w*|bezpieczn\\w*|kto ma racje|ma racje|powin\\w+|sens',
        'merece|vale la pena|peligros[oa]|segur[oa]|quien tiene razon|tiene razon|debo|deberia|sirve',
      ]),
    ],
    text: {
      en: 'Trail braking is a normal technique and worth learning, but step by step: it keeps weight on the front and leaves you room to correct your pace. It gets dangerous when you brake hard while leaning. First brake at the same point every lap, then try it in one slow corner.',
      pl: 'Trail braking to zwykła technika i warto się jej nauczyć, ale krok po kroku: dociąża przód i pozwala jeszcze skorygować tempo. Niebezpiecznie robi się przy mocnym hamowaniu w złożeniu. Najpierw hamuj co okrążenie w tym samym punkcie, potem spróbuj w jednym wolnym zakręcie.',
      de: 'Trail Braking ist eine normale Technik und lohnt sich, aber Schritt für Schritt: Es hält Gewicht auf dem Vorderrad, und du kannst dein Tempo noch korrigieren. Gefährlich wird es, wenn du in Schräglage hart bremst. Brems erst jede Runde am selben Punkt, dann probier es in einer langsamen Kurve.',
      es: 'El trail braking es una técnica normal y merece la pena, pero paso a paso: mantiene peso delante y te deja corregir la velocidad. Se vuelve peligroso si frenas fuerte con la moto inclinada. Primero frena cada vuelta en el mismo punto; luego pruébalo en una curva lenta.',
    },
    more: [{ said: howExactly, text: drillTexts.trailBraking }],
  },
  {
    told: [hangingOff, benefit],
    text: {
      en: 'Hanging off lets the motorcycle lean less at the same speed, which leaves grip in reserve. A beginner gains little from it yet: first a calm seat, loose arms and a good view ahead, then half the seat to the inside.',
      pl: 'Zwisanie sprawia, że przy tej samej prędkości motocykl składa się mniej, więc zostaje zapas przyczepności. Na początku daje to niewiele: najpierw spokojna pozycja, luźne ręce i wzrok daleko w przód, potem pół siedzenia do wewnątrz.',
      de: 'Beim Hanging-off braucht das Motorrad bei gleichem Tempo weniger Schräglage, es bleibt also Grip in Reserve. Anfängern bringt es noch wenig: erst ruhig sitzen, Arme locker, Blick weit voraus, dann eine halbe Sitzbreite nach innen.',
      es: 'Al descolgarse, la moto inclina menos a la misma velocidad y queda agarre de reserva. Al principio aporta poco: primero una postura tranquila, los brazos sueltos y la mirada lejos; luego, medio asiento hacia dentro.',
    },
  },
]
