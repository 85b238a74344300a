/** A litre bike or a 600: which one to learn on, and what changes for whoever moves from one to the other. */

import { anyOf } from '../questions/askingHow'
import { type Basic, curingIt } from './trackDayBasics'

/**
 * Recognises questions about learning on, or moving between, a litre bike and a smaller one, and
 * pairs them with fixed advice in four languages. The two size patterns are strings, so they can
 * be built into the larger patterns, which add a direction, a beginner or a choice. The three
 * entries at the end combine these, and `otherwise` covers talk of costs, distances and settings.
 * The size words stand unaccented and in lower case, as the patterns built on them here have no
 * flag to ignore case. The lookahead after "mil" lets "una mil" through but not "de mil euros".
 */
const litreBike =
  '(?:1000(?:er|cc)?|thousand|(?:litre|liter) ?bikes?|superbikes?|fireblade|big(?:ger)? (?:bike|one)|tausender?|literbike|litermaschine|(?:grosse?n?|grossere?n?) (?:maschine|motorrad|bike)|litr(?:a|ze|em|owk\\w*)?|tysiac\\w*|(?:la|una|de) mil(?! \\w+s\\b)|moto (?:grande|gorda))'
/**
 * The class [36] takes a 300 as well as a 600, though the advice below speaks of the 600. The
 * outer group holds all the alternatives together, so that a prefix or a word boundary put around
 * this string applies to the whole of it.
 */
const smallerBike =
  '(?:[36]00(?:er|cc)?|six hundred|r6|supersports?|small(?:er)? (?:bike|one)|(?:kleine?n?|kleinere?n?) (?:maschine|motorrad|bike)|szescset\\w*|mniejsz\\w+ (?:moto\\w*|pojemnosc\\w*)|seiscientos|moto (?:mas )?(?:pequena|chica))'
/**
 * The boundaries keep 600 from being found in 1600 or 6000. "1000 km" still fits, as the number
 * stands alone there; `otherwise` is what matches the km.
 */
const sizes = new RegExp(`\\b(?:${litreBike}|${smallerBike})\\b`)
/**
 * English has both orders: "too much of a bike" and "it is too big", with room for one word before
 * "too". A number is no noun here, so in "is a 1000 too much" it is `sizes` that matches.
 */
const tooMuch = anyOf([
  'too (?:much|big|strong|powerful|fast)(?: of a)?(?: a)? (?:bike|motorcycle)|(?:bike|motorcycle|one|it|this) (?:\\w+ )?too (?:much|big|strong|powerful|fast)',
  '(?:motorrad|maschine|bike|sie|die|das) (?:\\w+ ){0,3}(?:zu viel|zu stark|zu gross|zu schnell|zu heftig)',
  '(?:motocykl|moto|on|to) (?:\\w+ ){0,3}(?:za duzo|za mocn\\w+|za duz[ya]|za szybk\\w+)',
  'demasiad[oa] moto|mucha moto|(?:moto|ella|esta) (?:\\w+ ){0,3}(?:demasiad[oa]|muy (?:grande|potente))',
])
/**
 * A second season or year counts as beginning, too. The gap of up to three words lets "start
 * riding track days on" fit.
 */
const beginning = anyOf([
  '(?:first|second) (?:season|year|bike)|beginner\\w*|novice\\w*|newbie\\w*|rookie\\w*|to (?:start|begin|learn)(?: on| with)?|(?:learn|start)ing|start (?:\\w+ ){0,3}(?:on|with)|new to',
  '(?:erste|zweite)[nrs]? (?:saison|jahr|motorrad)|anfang\\w*|einsteiger\\w*|neuling\\w*|zum (?:lernen|anfangen|einstieg)',
  '(?:pierwsz|drug)\\w* (?:sezon\\w*|rok\\w*|motocykl\\w*)|poczat\\w*|nowicjusz\\w*|do nauki|na start|zaczyna\\w*|zaczac',
  '(?:primer[oa]?|segund[oa]) (?:temporada|ano|moto)|principiante\\w*|novat[oa]s?|para (?:empezar|aprender)|empez\\w*|empiez\\w*',
])
/**
 * Words as common as "or", "zu", "co" and "o" say next to nothing alone. They are used just once,
 * beside a size or "too much" in the first entry.
 */
const choosing = anyOf([
  'or|should|better|too|which|stick|stay|good|ok(?:ay)?',
  'oder|soll\\w*|besser|lieber|zu|welche\\w*',
  'czy|lepiej|lepsz\\w*|za|ktor\\w*|co',
  'o|mejor|demasiad[oa]|muy|cual|buena|sigo',
])
/**
 * This tells that somebody changes or adapts, but not in which direction: "moving from" and
 * "moving up" both fit. The last two entries share it and need the size patterns to tell them
 * apart.
 */
const changing = anyOf([
  '(?:switch|chang|mov|step|com|go|adapt|adjust)(?:e|ed|ing)? (?:\\w+ ){0,3}(?:up|from|off|to)|used to|differently|tame|handle',
  'umst\\w+|umgewohn\\w*|gewohn\\w*|wechsle?|wechseln|anders|komm\\w* (?:\\w+ )?von',
  'przesta\\w*|przesi\\w*|przyzwycz\\w*|inaczej|przejs\\w*',
  'adapt\\w*|acostumbr\\w*|pas(?:o|ar|ando) de|cambi(?:o|ar) de|(?:pilot|conduc|llev|rod)\\w* (?:\\w+ ){0,4}(?:distint|diferen)\\w*|vengo de',
])
/**
 * The space belongs to the optional group, so "from 1000" and "from the 1000" both fit without a
 * doubled or a missing space.
 */
const article = '(?:(?:an?|the|my|einer?|der|die|den|dem|meiner?|la|una?|mi|el) )?'
/** "From the 1000 to the 600", and not the other way round. */
const comingFrom = (size: string) =>
  new RegExp(
    `\\b(?:from|off|after|than(?: on)?|used to|von|vom|nach|als(?: auf| mit)?|z|ze|po|niz(?: na)?|de|desde|tras|que(?: con| en)?) ${article}${size}\\b`,
  )
/**
 * In Spanish, "a" means "to". It counts before an article, as in "a la 600", or straight after a
 * number: in "de 1000 a 600" the lookbehind finds "0 " before it. "Is a 600 enough" has no digit
 * there and doesn't match.
 */
const goingTo = (size: string) =>
  new RegExp(
    `\\b(?:(?:to|onto|auf|zur?|na) ${article}|a (?:la|una|mi) |(?<=\\d )a )${size}\\b`, // "a 600" is English, too
  )
const movingDown = new RegExp(
  `${comingFrom(litreBike).source}|(?=.*\\b${litreBike}\\b).*${goingTo(smallerBike).source}`,
)
/**
 * One half is enough here: "to the 1000" needs no mention of a 600. The entry for the 600 excludes
 * this, since "from a 600 to a 1000" names a 600 as well.
 */
const movingUp = new RegExp(`${comingFrom(smallerBike).source}|${goingTo(litreBike).source}`)

/** These are of one motorcycle's records, or of what it costs. */
const otherwise = anyOf([
  '(?:was|were) (?:it|i|my|that|the)|did|cost\\w*|price|euros?|eur|pay|money|insur\\w*|oil|fuel|litres? of|km|kilomet\\w*|laps?|lap ?times?|quicker|faster than|rpm|pressures?|bar|clicks?|sag|preload|setups?|gearing|sprockets?|chain|weigh\\w*|t[iy]res?|sessions?',
  'war|wann|kost\\w*|preis|euro|eur|geld|versicher\\w*|ol|sprit|benzin|km|kilometer|runden?\\w*|schneller als|drehzahl|\\w*druck|bar|klicks?|negativfederweg|setup|ubersetzung|kette|gewicht|wieg\\w*|\\w*reifen|sessions?',
  'byl\\w*|kiedy|koszt\\w*|cen[ay]|zl|zlotych|euro|eur|olej\\w*|paliw\\w*|benzyn\\w*|km|kilomet\\w*|okrazen\\w*|szybsz\\w* niz|cisnieni\\w*|bar|klik\\w*|ustawieni\\w*|zebat\\w*|lancuch\\w*|wag\\w*|wazy|wod\\w*|opon\\w*|sesj\\w*',
  'fue|cuando|cuest\\w*|cost\\w*|precio|euros?|eur|dinero|seguro|aceite|gasolina|km|kilomet\\w*|vueltas?|mas rapida que|presion\\w*|bar|clics?|reglaje\\w*|desarrollo|cadena|peso|pesa|neumaticos?|gomas?|tandas?',
])

/**
 * The texts have no placeholders, so no figures from the rider's records go into them. "Switching
 * from the 1000 to the 600" fits the patterns of the last two entries, and the one for the 600
 * comes first. "Switching from a 600 to a 1000" is kept out of that one by `movingUp` and fits the
 * last. Joining sources with a bar works because each side is a complete alternative; flags would
 * be lost on the way.
 */
export const biggerBike: Basic[] = [
  {
    told: [beginning],
    together: [new RegExp(`${sizes.source}|${tooMuch.source}`), choosing],
    not: otherwise,
    text: {
      en: 'Learn on the smaller one first: it forgives more, and on it you learn lines, braking and corner speed, instead of waiting for the next straight. Take the bigger one once your laps are even and you no longer think about the throttle. If it must be the big one, use its softest engine mode and the slowest group.',
      pl: 'Najpierw ucz się na mniejszym: więcej wybacza i uczy linii, hamowania oraz prędkości w zakręcie, zamiast czekania na następną prostą. Na większy przesiądź się, gdy Twoje okrążenia są równe i nie myślisz już o gazie. Jeśli musi być ten duży, wybierz najłagodniejszy tryb silnika i najwolniejszą grupę.',
      de: 'Lern erst auf der kleineren: Sie verzeiht mehr, und du lernst darauf Linie, Bremsen und Kurventempo, statt auf die nächste Gerade zu warten. Nimm die größere, sobald deine Runden gleichmäßig sind und du nicht mehr ans Gas denkst. Muss es die große sein, dann im sanftesten Motormodus und in der langsamsten Gruppe.',
      es: 'Aprende primero con la pequeña: perdona más y con ella aprendes trazada, frenada y paso por curva, en vez de esperar a la siguiente recta. Pasa a la grande cuando tus vueltas sean regulares y ya no pienses en el gas. Si tiene que ser la grande, usa su modo de motor más suave y el grupo más lento.',
    },
  },
  {
    told: [changing, curingIt, movingDown, new RegExp(`\\b${smallerBike}\\b`)],
    not: new RegExp(`${otherwise.source}|${movingUp.source}`),
    text: {
      en: 'On a 600, win time with corner speed: ride rounder lines, let go of the brake earlier and let it roll into the corner, as it has less power to make up for a slow apex. Take one gear lower than on the 1000 and keep the revs high. Raise the pace step by step, in corners that you know well.',
      pl: 'Na 600 czas zyskujesz prędkością w zakręcie: jedź po bardziej okrągłej linii, wcześniej puszczaj hamulec i pozwól jej się toczyć, bo ma mniej mocy, żeby nadrobić wolny szczyt zakrętu. Jedź o bieg niżej niż na 1000 i trzymaj wysokie obroty. Zwiększaj tempo stopniowo, w zakrętach, które dobrze znasz.',
      de: 'Auf der 600er holst du die Zeit mit Kurventempo: Fahr rundere Linien, lös die Bremse früher und lass sie in die Kurve rollen, denn ihr fehlt die Leistung, um einen langsamen Scheitel gutzumachen. Nimm einen Gang tiefer als auf der 1000er und halt die Drehzahl hoch. Steigere das Tempo Schritt für Schritt, in Kurven, die du gut kennst.',
      es: 'Con una 600, el tiempo se gana con el paso por curva: haz trazadas más redondas, suelta antes el freno y déjala correr hacia dentro, porque le falta potencia para compensar un vértice lento. Lleva una marcha menos que con la 1000 y el motor alto de vueltas. Sube el ritmo poco a poco, en curvas que conozcas bien.',
    },
  },
  {
    told: [changing, curingIt],
    together: [new RegExp(`\\b${litreBike}\\b`)],
    not: otherwise,
    text: {
      en: 'On a litre bike, ride one gear higher than on the 600, and win time at the exit rather than with corner speed: turn in later, lift it up sooner, and open the throttle early, but at first only a touch, then more as it stands up. Brake earlier to begin with, as you arrive faster, and use a soft engine mode.',
      pl: 'Na litrze jedź o bieg wyżej niż na 600 i szukaj czasu na wyjściu, a nie w prędkości w zakręcie: skręcaj później, wcześniej podnoś motocykl i wcześnie otwieraj gaz, najpierw tylko odrobinę, potem więcej, w miarę jak staje prosto. Na początku hamuj wcześniej, bo dojeżdżasz szybciej, i wybierz łagodny tryb silnika.',
      de: 'Fahr auf der Tausender einen Gang höher als auf der 600er und hol die Zeit am Ausgang statt mit Kurventempo: Lenk später ein, richte sie eher auf und geh früh ans Gas, erst nur ganz wenig, dann mehr, je aufrechter sie steht. Brems anfangs früher, weil du schneller ankommst, und nimm einen sanften Motormodus.',
      es: 'Con una mil, lleva una marcha más que con la 600 y gana el tiempo a la salida, no con el paso por curva: gira más tarde, levántala antes y abre gas pronto, al principio apenas y luego más a medida que se pone recta. Al principio frena antes, porque llegas más rápido, y usa un modo de motor suave.',
    },
  },
]
