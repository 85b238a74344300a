/** The brakes: what an instructor answers whoever asks how to use them on a track. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { drillTexts } from './drillTexts'
import { inEveryCorner } from './furtherAsked'
import { rearLifting } from './rearLifting'
import { asking, type Basic, curingIt } from './trackDayBasics'

/** What it is, how it is done, and for whom. */
const trailBraking: Texts = {
  en: 'In trail braking you let go of the front brake only as you lean in: full pressure while upright, a finger’s weight by the apex. That keeps weight on the front, and the motorcycle turns more easily. Learn it once you brake at the same point every lap, in one slow corner at an easy pace.',
  pl: 'W trail brakingu puszczasz przedni hamulec dopiero w miarę składania się: pełna siła w pionie, a przy apeksie już tylko ciężar palca. Przód jest wtedy dociążony i motocykl łatwiej skręca. Ucz się tego, gdy hamujesz już co okrążenie w tym samym punkcie, w jednym wolnym zakręcie i w spokojnym tempie.',
  de: 'Beim Trail Braking löst du die Vorderbremse erst nach und nach beim Umlegen: aufrecht voller Druck, am Scheitel nur noch das Gewicht eines Fingers. So bleibt Gewicht auf dem Vorderrad, und das Motorrad lenkt leichter ein. Lern es, sobald du jede Runde am selben Punkt bremst, in einer langsamen Kurve bei ruhigem Tempo.',
  es: 'En el trail braking sueltas el freno delantero poco a poco mientras inclinas: toda la presión en recto, solo el peso de un dedo en el vértice. Así la delantera va cargada y la moto gira mejor. Apréndelo cuando ya frenes cada vuelta en el mismo punto, en una curva lenta y a ritmo tranquilo.',
}

/** "Brake later or carry more corner speed?" */
const laterOrRounder: Basic = {
  told: [
    anyOf([
      'brak\\w* (\\w+ )?(late|later|deeper)|(late|later) (on the )?brak\\w*',
      '(spat|spater\\w*|spates) (\\w+ )?(an)?brems\\w*|(an)?brems\\w* (\\w+ )?spater',
      '(pozno|pozniej\\w*|pozne) (\\w+ )?(za)?ham\\w*|(za)?ham\\w* (\\w+ )?(pozno|pozniej)',
      '(fren\\w*|apur\\w*) (\\w+ )?(mas |muy )?tarde|tarde (\\w+ )?fren\\w*|apur\\w* (\\w+ )?frenad\\w*',
    ]),
    anyOf([
      '(corner\\w*|mid ?corner|apex|roll) speed|speed (\\w+ ){0,3}(corners?|turns?|apex)|(faster|quicker) (through|in|round) (\\w+ )?(corners?|turns?)',
      'kurven ?(tempo|speed|geschwindigkeit)|(tempo|speed|schwung|schneller) (\\w+ ){0,3}(kurven?|scheitel)',
      'predkosc\\w* (\\w+ )?(w|na) (\\w+ )?(zakre\\w*|luk\\w*|szczycie|apeksie)|szybciej (\\w+ )?(w|przez) (\\w+ )?(zakre\\w*|luk\\w*)',
      '(paso|velocidad) (\\w+ )?(por|de|en) (\\w+ )?(curvas?|vertice)|mas rapid[oa] (en|por) (\\w+ )?curvas?',
    ]),
    anyOf(['or|than|vs|versus', 'oder|als', 'czy|albo|niz', 'o|que']),
  ],
  not: anyOf(['did|were', 'war|hab', 'byl\\w*', 'fue|frene']),
  text: {
    en: 'Corner speed, with an early and clean drive out of it: you carry that down the whole straight. Braking later gains a few metres, and costs more than that as soon as you miss the apex or open the throttle later. So first the line and the exit, and only then the braking point, by five metres at a time.',
    pl: 'Prędkość w zakręcie i wczesne, czyste wyjście z niego: niesiesz je przez całą prostą. Późniejsze hamowanie daje kilka metrów, a kosztuje więcej, gdy tylko miniesz szczyt zakrętu albo później otworzysz gaz. Najpierw więc linia i wyjście, a dopiero potem punkt hamowania, po pięć metrów.',
    de: 'Kurventempo, mit einem frühen und sauberen Ausgang: Das nimmst du über die ganze Gerade mit. Später bremsen bringt ein paar Meter und kostet mehr, sobald du den Scheitel verfehlst oder später ans Gas gehst. Also zuerst Linie und Ausgang, und erst dann den Bremspunkt, in Schritten von fünf Metern.',
    es: 'El paso por curva, con una salida limpia y temprana: eso lo llevas por toda la recta. Frenar más tarde da unos metros, y cuesta más en cuanto te pasas el vértice o abres gas más tarde. Así que primero la trazada y la salida, y solo después el punto de frenada, de cinco en cinco metros.',
  },
}

/**
 * Each entry splits a question into separate patterns under told, mostly the subject and the way
 * it is asked, while not lists words that give the same question another meaning, such as worn
 * pads beside the rear brake. Every anyOf goes English, German, Polish, Spanish, unlike the texts,
 * which put Polish before German. The patterns are spelled without accents ("spater", "pozno"), so
 * new ones should be too. Entries overlap: "how do i brake hard in the rain" fits the told of hard
 * braking, whose not catches "rain", and all three patterns of the wet entry. Change such a pair
 * together.
 */
export const brakingBasics: Basic[] = [
  rearLifting,
  laterOrRounder,
  {
    told: [
      anyOf([
        '(rear|back) brake',
        'hinterrad ?bremse|hintere\\w* bremse|hinterbremse|fussbremse',
        'tyln\\w+ (hamul\\w*|hebl\\w*)|hamul\\w* (tyln\\w+|noz\\w+)',
        'freno (trasero|de atras|de pie)|trasero',
      ]),
      anyOf([
        'use|using|need|touch|press|should i',
        '(be)?nutz\\w*|brauch\\w*|verwend\\w*|nimmt|nehm\\w*|einsetz\\w*',
        'uzyw\\w*|potrzeb\\w*|korzyst\\w*|naciska\\w*',
        'us(a|o|ar|as|an)|utiliz\\w*|sirve|toc(o|ar)|hace falta',
      ]),
      new RegExp(
        `${asking.source}|${anyOf(['does one|do you|people', 'man', 'sie', 'se']).source}`,
      ),
    ],
    not: anyOf([
      'up|worn|pads?|fluid|soft|spongy|drag\\w*|hot|squeal\\w*|leak\\w*|work(s|ing)?|dead|broken|gone',
      'belag|belage|flussigkeit|weich|schleif\\w*|heiss|quietsch\\w*|leck\\w*|geht nicht|funktionier\\w*|kaputt|defekt',
      'klock\\w*|plyn\\w*|miekk\\w*|trze|gorac\\w*|piszcz\\w*|cieknie|dziala|zepsut\\w*',
      'pastillas?|liquido|blando|roza|caliente|chirr\\w*|pierde|funciona|roto|gastad\\w*',
    ]),
    text: {
      en: 'Hardly: on the track the front brake does nearly all the work. Use the rear one lightly and only while upright, to settle the motorcycle as you begin to brake. If you are new to the track, leave it alone at first: the rear gets light, and a firm foot locks it.',
      pl: 'Prawie wcale: na torze niemal całą pracę robi przedni hamulec. Tylnego używaj lekko i tylko w pionie, by na początku hamowania uspokoić motocykl. Na początku przygody z torem zostaw go w spokoju: tył robi się lekki i mocny nacisk go blokuje.',
      de: 'Kaum: Auf der Strecke macht die Vorderbremse fast die ganze Arbeit. Nimm die hintere nur leicht und nur aufrecht, damit das Motorrad beim Anbremsen ruhig bleibt. Am Anfang lass sie ganz weg: Das Heck wird leicht, und ein fester Tritt blockiert es.',
      es: 'Apenas: en circuito casi todo el trabajo lo hace el freno delantero. El trasero, solo suave y con la moto recta, para asentarla al empezar a frenar. Si llevas poco en pista, déjalo al principio: la trasera se aligera y con un pisotón se bloquea.',
    },
  },
  {
    told: [
      anyOf([
        'trail ?br(ak|eak)\\w*|(let(ting)? go|releas\\w*|eas(e|ing)|com(e|ing)) (\\w+ )?(off |of )?(the )?(front )?(brake|lever)',
        'trail ?br\\w*|(bremse|hebel) (\\w+ )?(los(en|lassen)?|aufmachen)|in die kurve (hinein|rein)?brems\\w*',
        'trail ?br\\w*|(puszcz|pusci|odpu)\\w* (\\w+ )?(hamul\\w*|klamk\\w*)',
        'trail ?br\\w*|(solt|suelt)\\w* (\\w+ )?(freno|maneta)|fren\\w* (hasta|en) (el |plena )?(vertice|curva|apice)',
      ]),
      asking,
    ],
    text: trailBraking,
    more: [inEveryCorner],
  },
  {
    told: [
      anyOf([
        '(one|two|three|1|2|3|how many|all) (or (two|three|2|3) )?fingers?',
        '(ein\\w*|zwei|drei|1|2|3|wie ?viele?n?|allen?) (oder (zwei|drei|2|3) )?finger\\w*',
        '(jedn\\w+|dwo\\w+|dwa|trzem\\w*|ilom\\w*|ile|1|2|3) (czy (dwo\\w+|trzem\\w*|2|3) )?palc\\w*',
        '(un|dos|tres|cuantos|1|2|3) (o (dos|tres|2|3) )?dedos?',
      ]),
      anyOf(['brak\\w*|lever', 'brems\\w*|hebel', 'ham\\w+|klamk\\w*', 'fren\\w*|maneta']),
    ],
    not: anyOf([
      'hurts?|numb|broke\\w*',
      'weh|taub\\w*|gebroch\\w*',
      'bol\\w*|dretw\\w*',
      'due\\w*',
    ]),
    text: {
      en: 'Two fingers: index and middle finger give enough pressure, and the other two keep hold of the grip. One is enough if your brake bites hard. What matters more is that you squeeze it the same way every time, without grabbing.',
      pl: 'Dwoma palcami: wskazujący i środkowy dają dość siły, a pozostałe dwa trzymają manetkę. Jeden wystarczy, jeśli hamulec jest mocny. Ważniejsze, żeby za każdym razem ściskać tak samo, bez szarpania.',
      de: 'Mit zwei Fingern: Zeige- und Mittelfinger haben genug Kraft, und die anderen beiden halten den Griff. Einer reicht, wenn deine Bremse kräftig zupackt. Wichtiger ist, dass du jedes Mal gleich drückst und nicht reißt.',
      es: 'Con dos dedos: el índice y el corazón dan fuerza de sobra y los otros dos sujetan el puño. Con uno basta si tu freno muerde mucho. Más importante es apretar siempre igual, sin tirones.',
    },
  },
  {
    told: [
      anyOf([
        'brak\\w* (\\w+ ){0,4}(too (early|soon)|early|earlier than)|(too early|too soon) (\\w+ ){0,3}brak\\w*',
        'brems\\w* (\\w+ ){0,5}(zu fruh|fruher als|vor den anderen)|zu fruh (\\w+ ){0,3}\\w*brems\\w*',
        'ham\\w+ (\\w+ ){0,4}(za wczesnie|wczesniej niz|duzo wczesniej)|(za wczesnie|wczesniej niz) (\\w+ ){0,3}ham\\w+',
        'fren\\w* (\\w+ ){0,3}((demasiado |muy |mucho )(pronto|antes|temprano)|antes que)|(demasiado|muy) pronto (\\w+ ){0,2}fren\\w*',
      ]),
      curingIt,
    ],
    text: drillTexts.brakingLater,
    hasMarkers: true,
  },
  {
    told: [
      anyOf([
        'how (\\w+ ){0,3}(brake|braking) (\\w+ ){0,3}(hard|harder|properly|right|correctly|without|so)',
        'wie (\\w+ ){0,3}brems\\w* (\\w+ ){0,3}(richtig|hart|harter|fest|fester|ohne|damit|dass)|wie (\\w+ ){0,4}(richtig|hart|harter|fest|fester) \\w*brems\\w*',
        'jak (\\w+ )?(mocno |mocniej |poprawnie |dobrze )?hamowac (mocno|mocniej|poprawnie|dobrze|zeby|bez|aby)|jak (mocno|mocniej|poprawnie|dobrze) hamowac',
        'como (\\w+ ){0,2}fren\\w* (\\w+ )?(fuerte|mas fuerte|bien|sin|para que)',
      ]),
    ],
    not: anyOf([
      'later|wet|rain',
      'spater|nass\\w*|regen',
      'pozniej|mokr\\w*|deszcz\\w*',
      'tarde|mojado|lluvia',
    ]),
    text: {
      en: 'Squeeze in two steps: first lightly, until the fork has settled, then firmly while the motorcycle is upright, and ease off as you turn in. So the front doesn’t dive all at once, and the tire has weight on it before you pull hard. Knees at the tank, arms loose.',
      pl: 'Ściskaj hamulec w dwóch krokach: najpierw lekko, aż widelec się ugnie, potem mocno, póki motocykl stoi prosto, i odpuszczaj, wchodząc w zakręt. Wtedy przód nie nurkuje nagle, a opona jest dociążona, zanim mocno naciśniesz. Kolana przy baku, ręce luźne.',
      de: 'Drück in zwei Schritten: erst leicht, bis die Gabel eingetaucht ist, dann kräftig, solange das Motorrad aufrecht steht, und lös die Bremse beim Einlenken. So taucht die Front nicht ruckartig ein, und der Reifen ist belastet, bevor du fest ziehst. Knie an den Tank, Arme locker.',
      es: 'Aprieta en dos pasos: primero suave, hasta que la horquilla se asiente, y luego fuerte mientras la moto va recta, y suelta al girar. Así el morro no se hunde de golpe y el neumático va cargado antes de apretar de verdad. Rodillas al depósito y brazos sueltos.',
    },
  },
  {
    told: [
      anyOf([
        'wet|rain\\w*|damp',
        'nass\\w*|regen|feucht\\w*',
        'mokr\\w*|deszcz\\w*|wilgotn\\w*',
        'mojado|lluvia|llueve|humedo',
      ]),
      anyOf([
        'brak(e|ing)',
        'brems(e|en|t)?|brems(punkt|weg)\\w*',
        'hamowa\\w*|hamuj\\w*',
        'fren(o|ar|ada|amos)',
      ]),
      anyOf([
        '(how much|much|brake|any) (earlier|sooner)|earlier or|same (point|place|marker)|how (early|late)|how (do|should|to)( i)? brake',
        '(wie ?viel|um wie ?viel|viel) (fruher|eher)|(fruher|gleich) (\\w+ )?oder|wie fruh|selben? (punkt|stelle)|wie brems\\w*',
        '(o ile|ile|duzo) (wczesniej|szybciej)|wczesniej czy|(ten sam|tym samym) punk\\w*|jak wczesnie|jak hamowac',
        '(cuanto|mucho) antes|antes o|(mismo|igual) (punto|sitio)|o igual|como (fren\\w*|se frena)',
      ]),
    ],
    text: {
      en: 'Earlier and more gently: in your first wet laps, begin about a third sooner than in the dry, upright, with the front brake and slowly growing pressure. If the front locks, let go at once and squeeze again more softly. Move the marker closer by a few metres a lap while the front stays calm.',
      pl: 'Wcześniej i łagodniej: na pierwszych mokrych okrążeniach zacznij o jakąś jedną trzecią wcześniej niż na suchym, w pionie, przednim hamulcem i z powoli rosnącą siłą. Jeśli przód się zablokuje, od razu puść i ściśnij znowu, delikatniej. Przysuwaj punkt po kilka metrów na okrążenie, dopóki przód jest spokojny.',
      de: 'Früher und sanfter: Fang in den ersten nassen Runden etwa ein Drittel früher an als im Trockenen, aufrecht, mit der Vorderbremse und langsam wachsendem Druck. Blockiert das Vorderrad, lass sofort los und drück sanfter noch einmal. Rück die Marke pro Runde ein paar Meter näher, solange die Front ruhig bleibt.',
      es: 'Antes y más suave: en las primeras vueltas en mojado empieza más o menos un tercio antes que en seco, con la moto recta, con el freno delantero y apretando poco a poco. Si se bloquea la delantera, suelta enseguida y vuelve a apretar con más tacto. Acerca la referencia unos metros por vuelta mientras la delantera siga tranquila.',
    },
  },
  {
    told: [
      anyOf([
        '(grab|snatch|panic|stab|hit)\\w* (\\w+ ){0,4}brak\\w*',
        '(pani(k|sch)|reiss|zieh|greif|lang)\\w* (\\w+ ){0,6}\\w*brems\\w*|brems\\w* (\\w+ ){0,4}(panisch|panik)',
        '(szarp|lapi|chwyta|panik)\\w* (\\w+ ){0,4}hamul\\w*',
        '(agarr|pega|apriet|toca|clav)\\w* (\\w+ ){0,5}freno|fren\\w* (\\w+ ){0,2}(de golpe|del susto)',
      ]),
      anyOf([
        'mid ?(corner|turn)|in (\\w+ )?(corners?|turns?|bends?)|lean\\w*',
        '(in|mitten in) (\\w+ )?(kurven?|schraglage)|kurvenmitte',
        'w (\\w+ )?(zakre\\w*|zlozeni\\w*|luku)',
        '(en|mitad de) (\\w+ )?(la )?curvas?|inclinad[oa]',
      ]),
      curingIt,
    ],
    not: anyOf([
      'crash\\w*|fell|broken',
      'sturz\\w*|gefallen|kaputt',
      'gleb\\w*|upad\\w*|zepsu\\w*',
      'caid\\w*|cay\\w*|rot[oa]',
    ]),
    text: {
      en: 'Come in slower, so that nothing in the corner gives you a fright, and put your fingers back around the grip as soon as the braking is done. If it gets tight all the same: eyes to the exit and lean in a little more; a brake grabbed in a lean takes the front away. Practise it for a few laps at three quarters of the pace.',
      pl: 'Wjeżdżaj wolniej, żeby nic w zakręcie nie straszyło, a po hamowaniu od razu przełóż palce z klamki na manetkę. Jeśli mimo to robi się ciasno: wzrok na wyjście i trochę głębsze złożenie; hamulec szarpnięty w złożeniu zabiera przód. Warto to ćwiczyć przez kilka okrążeń na trzy czwarte tempa.',
      de: 'Fahr langsamer rein, damit in der Kurve kein Schreck aufkommt, und nimm die Finger gleich nach dem Bremsen vom Hebel zurück an den Griff. Wird es trotzdem eng: Blick zum Ausgang und etwas mehr Schräglage; wer in Schräglage in die Bremse greift, verliert das Vorderrad. Üb das ein paar Runden mit drei Vierteln des Tempos.',
      es: 'Entra más despacio, para que nada en la curva te asuste, y al terminar de frenar pasa los dedos de la maneta al puño. Si aun así se complica: vista a la salida e inclina un poco más; un tirón al freno con la moto inclinada se lleva la delantera. Practícalo unas vueltas a tres cuartos del ritmo.',
    },
  },
]
