/** Pace, lines and slides: what an instructor answers whoever asks how to ride, whatever the rider's own corners say. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { drillTexts } from './drillTexts'
import { howExactly } from './furtherAsked'
import { asking, type Basic, curingIt } from './trackDayBasics'

/**
 * The strings go English, German, Polish, Spanish, as in the other word lists here, and are
 * written in lower case without accents ("fur" for "für"). After "how should i" one filler word
 * may follow before the verb, so "how should i best ride" fits as well as "how to ride". The part
 * after the bar stands on its own: "tips for" counts with no "how" before it. That makes this
 * pattern broad, and it is the one for wet weather beside it in the entry that ties the question
 * to its subject.
 */
const howToRide = anyOf([
  'how (do|can|should|would|to)( (i|you|we|one))?( \\w+)? (ride|go|handle|approach|manage|behave|cope)|(any )?tips? (for|on)',
  'wie (\\w+ ){0,2}(fahr\\w*|verhalt\\w*)|tipps? (\\w+ ){0,2}(fur|bei|im)|worauf (\\w+ ){0,5}acht\\w*',
  'jak (\\w+ ){0,2}(jezdzic|jezdzi|jechac|jade|zachowac|radzic)|na co (\\w+ )?uwazac|rad[ay]|wskazowki',
  'como (\\w+ ){0,2}(rued\\w*|rod\\w*|pilot\\w*|conduc\\w*|conduzco|ir|voy|and\\w*)|consejos?',
])
/**
 * The English words for rain count only after "in" or "on", or in a clause such as "when it s
 * raining", where the space stands in for the apostrophe. "Which rain tires" therefore does not
 * fit, while "on rain tires" does, through "on rain". Such a question is about equipment, and its
 * word "tires" is in the list that the entry names under not. Keep the two lists in step when
 * adding weather words that also occur in the names of parts.
 */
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

/**
 * Either two apexes are named, or a corner is said to close. For the latter, up to 20 characters
 * may lie between noun and verb: in "the corner that tightens" the gap is "that ", five
 * characters. The bar inside the square brackets is a literal character, so the gap may also run
 * across a bar in the text. German needs both word orders, "enger wird" and "wird immer enger".
 * The pattern describes only the corner, not a question, which is why the entry sets it beside one
 * for asking.
 */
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

/**
 * Up to four words may stand between the verb and "line", as in "find the right line". The
 * lookbehind checks what comes directly before "line": in "get off the line" that is "off the ",
 * so the match fails however the words between are split up. The phrase is left to the pattern for
 * race starts, which lists it. The lookahead after "ride" keeps the noun out, since the \w* that
 * follows would otherwise read "riders line" as a verb with its object.
 */
const findingLine = anyOf([
  // whoever gets off the line starts a race
  '(find|learn|get|pick|choose|see|know|ride(?!r)|take)\\w* (\\w+ ){0,4}(?<!off (the |that )?)lines?',
  '(find|lern|triff|treff|erkenn|wahl|fahr)\\w* (\\w+ ){0,4}(ideal)?linie',
  '(znalezc|znajd\\w*|znalez\\w*|trafi\\w*|wybrac|dobrac) (\\w+ ){0,3}lini\\w*',
  '(se|saber|encuentr\\w*|encontrar|busc\\w*|elij\\w*|elegir|hacer|hago) (\\w+ ){0,4}(trazada|linea)',
])

/**
 * This holds just the wish to end or avoid something, not what that is. In "how do i stop running
 * wide" it takes "how do i stop" and leaves the rest to the pattern after it. German gets a gap of
 * 60 characters instead of three words because the verb's prefix comes late: in "wie hore ich
 * damit auf" the "auf" closes the phrase. Words as common as "auf", "nicht" and "no" fit many
 * other questions, so this is of use only together with a pattern that names the fault.
 */
const stopping = anyOf([
  'how (\\w+ ){0,3}(stop|avoid|prevent|keep from|not)|what (\\w+ ){0,3}(against|about)',
  '(wie|was) [\\w |]{0,60}(auf|vermeid\\w*|verhinder\\w*|nicht|gegen|abgewohn\\w*)',
  '(jak|co) (\\w+ ){0,3}(przestac|unik\\w*|nie|zapobie\\w*|oduczyc)',
  '(como|que) (\\w+ ){0,3}(dejo de|dejar de|evit\\w*|no|para no)',
])
/**
 * "runn" is listed beside "run" because the ending is added to the stem as it stands: "runn" and
 * "ing" give "running", while "go" and "ing" give "going". One word may come before "wide", as in
 * "run too wide". The German "rausgetragen" and "rauszutragen" appear a second time by themselves,
 * since the first part asks for "weit" or "aussen" before them and riders may leave that out.
 */
const goingWide = anyOf([
  '(run|runn|go|drift)(ing)? (\\w+ )?wide',
  '(weit|aussen) (\\w+ )?(raus|hinaus|rauszu|getragen|zu)\\w*|rauszutragen|rausgetragen|nach aussen',
  '(wyjezdza\\w*|wynosi\\w*|wywozi\\w*) (\\w+ )?(szeroko|na zewnatrz)',
  'abrir(me|se)|ir(me|se) (\\w+ )?(larg[oa]|fuera|ancho)',
])

/**
 * The front must be named together with a verb of slipping, with at most three words between:
 * "front wheel slides" fits through the gap "wheel ". Spanish is written in both orders, for "se
 * va la delantera" and "la delantera se va". By itself this is only a report of what the
 * motorcycle does. The entry therefore adds the pattern for a reaction, which "what do i do when
 * the front slides" meets with its words "what do i do when".
 */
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

/**
 * Speed and corner may come in either order: "too fast into the corner" fits the first half, "into
 * the corner too fast" the second. The gaps differ on purpose of the match: the first takes plain
 * words only, so a bar after "too fast" ends it, while the second also accepts a bar between the
 * corner and the speed. Widening the first gap would join "too fast" to a corner named in the next
 * part of the text.
 */
const tooFastIn = anyOf([
  'too (fast|quick\\w*|hot) (\\w+ ){0,4}(corners?|turns?|bends?)|(corners?|turns?|bends?) ([\\w|]+ ){0,3}too (fast|quick\\w*|hot)',
  'zu schnell (\\w+ ){0,4}(kurven?|ecken?)|(kurven?|ecken?) ([\\w|]+ ){0,3}zu schnell',
  '(za|zbyt) szybko (\\w+ ){0,4}(zakre\\w*|luk\\w*)|(zakre\\w*|luk\\w*) ([\\w|]+ ){0,3}(za|zbyt) szybko',
  '(demasiado|muy) (rapid[oa]|fuerte|deprisa) (\\w+ ){0,3}curvas?|curvas? ([\\w|]+ ){0,3}(demasiado|muy) (rapid[oa]|fuerte|deprisa)',
])
/** Whoever always arrives too fast wants to brake earlier. */
const everyTime = anyOf([
  'always|keep (\\w+ )?\\w+ing|every (time|lap)',
  'immer|jede\\w*|standig|dauernd',
  'zawsze|ciagle|kazd\\w+',
  'siempre|cada|todas',
])

/**
 * The question word is part of the pattern, so the entry needs no separate one for asking. In "how
 * do i carry more corner speed" the gap takes "do i carry", three of the five words allowed. "More
 * speed in the corners" fits the other branch, with the place after the noun. The same gap also
 * takes the "much" of "how much more corner speed", which asks for a figure, and this is why the
 * entry lists "how much", "than" and their counterparts under not.
 */
const moreCornerSpeed = anyOf([
  'how (\\w+ ){0,5}(more|higher) (\\w+ )?((corner(ing)?|mid ?corner|apex|roll(ing)?) speed|(speed|pace) (\\w+ ){0,2}(corners?|turns?|bends?))',
  'wie (\\w+ ){0,5}(mehr|hohere) (kurven ?(tempo|speed|geschwindigkeit)|(tempo|speed|schwung|geschwindigkeit) (\\w+ ){0,2}kurven?)',
  'jak (\\w+ ){0,4}(wieksz\\w+|wyzsz\\w+|wiecej) (predkos\\w+|tempa) (\\w+ ){0,2}(zakre\\w*|luk\\w*)',
  'como (\\w+ ){0,5}(mas|mayor) (velocidad|ritmo|paso) (\\w+ ){0,2}curvas?',
])

/**
 * Two ways to speak of it fit: a start with a word of praise, such as "better race start", or
 * leaving the line, as in "get well off the line". The pattern for finding a line refuses "off the
 * line", so that phrase is claimed here and not there. In Spanish "salida" is both a start and a
 * corner exit: the lookahead rejects "buena salida de la curva" and keeps "buena salida" for the
 * grid.
 */
const goodStart = anyOf([
  '(good|better|clean|great|quick|perfect) (race )?start|get (\\w+ ){0,3}off the (line|grid)',
  '(gut|besser|sauber|schnell|perfekt)\\w* (renn)?start|(weg|los) vom (startplatz|grid)|(beim|am) start (\\w+ ){0,2}(weg|los)|wie starte? ich (\\w+ )?(gut|besser|im rennen)',
  'jak (\\w+ ){0,2}(wystartowac|startowac|ruszyc)|(dobr|lepsz)\\w+ start',
  '(buena|mejor|gran) salida(?! de (la )?curva)|como (\\w+ )?(salgo|arranco|arrancar|salir) (\\w+ ){0,3}(carrera|parrilla|semaforo)',
])
/**
 * A good start can also be that of a season, a day or an engine, and these words mark such
 * questions: "a good start to the season" fits the pattern above but is caught by "season". The
 * verbs "did", "war", "hatte", "fue" and "hice" point to a start that has already happened, where
 * general advice would miss the question. For Polish the ending does this work: \w+l[ea]m fits
 * first-person past forms such as "zrobilem" and "mialam".
 */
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
/**
 * The pattern for getting faster already wants a bar soon after "faster", so "faster in the rain"
 * fails there. This list is for words elsewhere in the question: "what can i do here to get
 * faster" passes that pattern, and "here" shows that a place is meant. "What makes me faster"
 * passes too and is caught by "makes". Past forms, comparisons and "why" ask for an analysis
 * rather than advice. Entries as short as "o", "es" and "da" rely on being matched as whole words;
 * as parts of words they would turn up almost everywhere.
 */
const ofPlace = anyOf([
  'here|there|corners?|turns?|sectors?|straights?|rain|wet|tires?|tyres?|bike|did|than|or|why|makes?',
  'hier|dort|da|kurven?|sektor\\w*|geraden?|regen|nass\\w*|reifen|motorrad|war|bin|ist|als|oder|warum|macht',
  'tu|tutaj|tam|zakre\\w*|sektor\\w*|prost\\w*|deszcz\\w*|mokr\\w*|opon\\w*|motocykl|byl\\w*|jest|niz|czy|dlaczego',
  'aqui|alli|ahi|curvas?|sector\\w*|rectas?|lluvia|mojado|neumaticos?|moto|era|fue|fui|es|o|por que',
])

/**
 * The space is optional, so "hang off", "hangoff" and "hanging off" all fit. The Spanish stem
 * changes its vowel, hence the choice in the middle: "descolgarse" and "descuelgo" both fit. The
 * pattern names only the technique. "How do i hang off" meets it but has none of the words for a
 * benefit that the entry also lists, because the text there tells what hanging off is good for and
 * when it pays, not how each movement is done.
 */
const hangingOff = anyOf([
  'hang(ing)? ?off',
  'hang(ing)? ?off|hangoff',
  'zwis\\w*|zwieszani\\w*',
  'desc(o|ue)lg\\w+|colgar(me|se)',
])
/**
 * Up to six words may stand between "what" and the verb, which leaves room for the technique
 * itself: in "what does hanging off bring" the gap is "does hanging off", three words. "Why",
 * "worth" and "bringt" count alone, wherever they stand. They say nothing of the subject, so the
 * list would fit questions about almost anything if it were used without the pattern for the
 * technique.
 */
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

/**
 * Each entry joins the patterns of a question to a fixed answer that draws on none of the rider's
 * records. "Is trail braking worth it" meets both patterns of its entry, the first by the
 * technique and the second by "worth". A part under more has its own pattern and brings either a
 * further text or, for getting faster, a follow-up question. The texts written here have all four
 * languages, so a change to the advice belongs in each of them. They are keyed en, pl, de, es,
 * whereas the pattern lists run English, German, Polish, Spanish.
 */
export const cornerBasics: Basic[] = [
  {
    told: [howToRide, wet],
    not: ofOther,
    text: {
      en: 'In the wet, do everything more gently: brake earlier and upright, lean less, and roll the throttle on softly. Ride a little beside the dry line, where rubber makes it slippery, and stay off kerbs and painted lines. With rain tires there is more grip than you think: add a little pace every lap while the motorcycle stays calm.',
      pl: 'Na mokrym rób wszystko łagodniej: hamuj wcześniej i w pionie, składaj się mniej i miękko dodawaj gazu. Jedź trochę obok suchej linii, bo guma robi się na niej śliska, i omijaj tarki oraz malowane linie. Na deszczówkach przyczepności jest więcej, niż się wydaje: dokładaj po trochu tempa co okrążenie, dopóki motocykl jest spokojny.',
      de: 'Mach im Nassen alles sanfter: Brems früher und aufrecht, fahr weniger Schräglage und zieh das Gas weich auf. Fahr etwas neben der trockenen Ideallinie, denn dort macht der Gummiabrieb sie glatt, und meide Curbs und lackierte Linien. Mit Regenreifen ist mehr Grip da, als du denkst: Leg jede Runde etwas zu, solange das Motorrad ruhig bleibt.',
      es: 'En mojado, hazlo todo más suave: frena antes y con la moto recta, inclina menos y abre gas con tacto. Rueda un poco al lado de la trazada de seco, porque la goma la vuelve resbaladiza, y evita los pianos y las líneas pintadas. Con neumáticos de lluvia hay más agarre de lo que parece: sube un poco el ritmo cada vuelta mientras la moto siga tranquila.',
    },
  },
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
      en: 'Turn in later: pick a fixed point a few metres further on, stay wide until you are there, and look at the apex before you lean; it mostly lies a little past the middle of the corner. So you meet it, and the exit opens.',
      pl: 'Skręcaj później: wybierz stały punkt kilka metrów dalej, do tego miejsca jedź szeroko i patrz na apeks, zanim się złożysz; zwykle leży trochę za połową zakrętu. Wtedy w niego trafisz, a wyjście się otworzy.',
      de: 'Lenk später ein: Nimm dir einen festen Punkt ein paar Meter weiter, bleib bis dahin außen und schau zum Scheitel, bevor du dich reinlegst; er liegt meist etwas hinter der Kurvenmitte. So triffst du ihn, und der Ausgang wird weit.',
      es: 'Gira más tarde: elige un punto fijo unos metros más allá, ve por fuera hasta él y mira al vértice antes de inclinar; suele estar un poco después de la mitad de la curva. Así llegas a él y la salida se abre.',
    },
    more: [
      {
        said: anyOf([
          'down ?hill',
          'bergab|gefalle',
          'w dol|z gorki|zjazd\\w*',
          '(cuesta|hacia) abajo|bajada',
        ]),
        text: {
          en: 'Downhill you arrive faster and the front carries more weight, so be done with the hard braking earlier.',
          pl: 'W dół dojeżdżasz szybciej i przód jest bardziej dociążony, więc mocne hamowanie zakończ wcześniej.',
          de: 'Bergab kommst du schneller an und das Vorderrad trägt mehr, sei also früher mit dem harten Bremsen fertig.',
          es: 'Cuesta abajo llegas más rápido y la delantera va más cargada, así que termina antes la frenada fuerte.',
        },
      },
    ],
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
  {
    told: [tooFastIn, inThatMoment],
    not: everyTime,
    text: {
      en: 'Eyes to the exit, not to the gravel, and brake hard as long as you are upright. Then ease off the brake as you lean in, further than you are used to: mostly the tires hold it. If it surely won’t fit, stay upright and ride straight into the run-off: off the brake before grass or gravel, arms loose.',
      pl: 'Wzrok na wyjście, nie na żwir, i hamuj mocno, dopóki jedziesz w pionie. Potem odpuszczaj hamulec w miarę składania się, głębiej niż zwykle: opony najczęściej to wytrzymają. Jeśli na pewno się nie zmieścisz, zostań w pionie i jedź prosto na pobocze: przed trawą lub żwirem puść hamulec, ręce luźne.',
      de: 'Blick zum Ausgang, nicht ins Kiesbett, und brems hart, solange du aufrecht bist. Dann lös die Bremse beim Umlegen, tiefer als gewohnt: Meist halten die Reifen das. Reicht es sicher nicht, bleib aufrecht und fahr geradeaus in die Auslaufzone: Vor Gras oder Kies Bremse los, Arme locker.',
      es: 'La vista a la salida, no a la grava, y frena fuerte mientras vayas recto. Luego suelta el freno a medida que inclinas, más de lo habitual: casi siempre los neumáticos aguantan. Si seguro que no entras, sigue recto y sal a la escapatoria: suelta el freno antes de la hierba o la grava, con los brazos sueltos.',
    },
    more: [
      {
        said: anyOf([
          'next time|avoid|not happen|again',
          'nachste\\w* mal|vermeid\\w*|nicht (\\w+ )?passier\\w*|verhinder\\w*',
          'nastepn\\w* raz\\w*|unik\\w*|zapobie\\w*',
          'proxima vez|evit\\w*|no (me )?(vuelva|pase)',
        ]),
        text: {
          en: 'Next time, brake a few metres earlier, at a fixed marker, and keep it for the whole session.',
          pl: 'Następnym razem hamuj kilka metrów wcześniej, w stałym punkcie, i zostań przy nim przez całą sesję.',
          de: 'Brems beim nächsten Mal ein paar Meter früher, an einer festen Marke, und bleib die ganze Session dabei.',
          es: 'La próxima vez frena unos metros antes, en una referencia fija, y mantenla toda la tanda.',
        },
      },
    ],
  },
  {
    told: [moreCornerSpeed],
    // "how much more corner speed did I carry than in June?"
    not: anyOf([
      'how much|than|compared',
      'wie viel\\w*|als|verglichen',
      'ile|niz|porowna\\w*',
      'cuant[oa]s?|que en|comparad[oa]',
    ]),
    text: {
      en: 'Brake a little earlier but more lightly, and let go of the brake sooner: so you roll into the corner faster, instead of losing too much on the way in. Look to the exit before you turn in, and keep the throttle slightly open up to the apex. Take one wide corner that you know for a whole session, and add only a little each lap.',
      pl: 'Hamuj trochę wcześniej, ale lżej, i wcześniej puszczaj hamulec: wtedy wjedziesz w zakręt szybciej, zamiast tracić za dużo na wejściu. Patrz na wyjście, zanim skręcisz, i do apeksu trzymaj gaz lekko otwarty. Weź na całą sesję jeden szeroki, znany zakręt i co okrążenie dokładaj tylko odrobinę.',
      de: 'Brems etwas früher, aber sanfter, und lass die Bremse eher los: So rollst du schneller in die Kurve, statt am Eingang zu viel Tempo zu verlieren. Schau zum Ausgang, bevor du einlenkst, und halt das Gas bis zum Scheitel leicht offen. Nimm dir eine Session lang eine weite Kurve vor, die du kennst, und leg jede Runde nur wenig zu.',
      es: 'Frena un poco antes pero más suave, y suelta el freno antes: así entras rodando más rápido, en vez de perder demasiado a la entrada. Mira a la salida antes de girar y lleva el gas apenas abierto hasta el vértice. Elige para toda la tanda una curva amplia que conozcas y añade solo un poco cada vuelta.',
    },
  },
  {
    told: [goodStart, asking],
    not: ofStart,
    text: {
      en: 'For the start, hold the revs steady at about two thirds, weight forward over the tank, eyes on the lights. Let the clutch out to the point where it bites, and release the rest only as you roll; if the front comes up, pull the clutch in a touch instead of closing the throttle. Practise two or three starts at a time where it is allowed, and let the clutch cool in between.',
      pl: 'Na starcie trzymaj stałe obroty, około dwóch trzecich skali, ciężar z przodu nad bakiem, wzrok na światłach. Puść sprzęgło do punktu, w którym łapie, a resztę dopiero, gdy ruszysz; jeśli przód się podnosi, lekko wciśnij sprzęgło, zamiast zamykać gaz. Ćwicz po dwa, trzy starty tam, gdzie wolno, i daj sprzęgłu ostygnąć.',
      de: 'Halt beim Start die Drehzahl ruhig bei etwa zwei Dritteln, das Gewicht vorn über dem Tank, den Blick auf der Ampel. Lass die Kupplung bis zum Schleifpunkt kommen und den Rest erst im Rollen; steigt das Vorderrad, zieh die Kupplung ein wenig, statt das Gas zuzumachen. Üb zwei, drei Starts am Stück, wo es erlaubt ist, und lass die Kupplung dazwischen abkühlen.',
      es: 'En la salida, mantén el régimen estable a unos dos tercios, el peso delante sobre el depósito y la vista en el semáforo. Suelta el embrague hasta que muerda y el resto solo cuando ya ruedes; si se levanta la delantera, aprieta un poco el embrague en vez de cortar gas. Practica dos o tres salidas seguidas donde esté permitido y deja enfriar el embrague.',
    },
  },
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
