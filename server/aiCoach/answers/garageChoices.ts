/** What riders weigh up around their motorcycle: their words of money and parts ask for no record. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { CoachQuestion } from './answerParts'

/**
 * Nothing here is filled in from the rider's records, so each text names its own condition
 * instead: the maker's consent and the arrow for the tire, worn brakes, tires or chain for the
 * course, missing basics for the quickshifter. The last two have to agree with each other, as both
 * put instruction before parts and worn safety items before extras.
 */
const texts = {
  turnedTire: {
    en: 'Only if the maker allows it and one side is clearly more worn than the other. Look for the arrow on the sidewall: a tire that has one stays the way it points. Fitting and balancing eat up part of what you save, so it pays only while there is plenty of rubber left on the better side.',
    pl: 'Tylko jeśli producent na to pozwala, a jedna strona jest wyraźnie bardziej zużyta. Poszukaj strzałki na boku opony: jeśli jest, opona zostaje tak, jak ona pokazuje. Montaż i wyważenie zjadają część oszczędności, więc opłaca się to tylko wtedy, gdy na lepszej stronie jest jeszcze dużo gumy.',
    de: 'Nur wenn der Hersteller es erlaubt und eine Seite deutlich stärker abgefahren ist. Such den Pfeil auf der Flanke: Hat der Reifen einen, bleibt er in dieser Richtung. Montage und Wuchten fressen einen Teil der Ersparnis, also lohnt es sich nur, solange auf der besseren Seite noch viel Gummi ist.',
    es: 'Solo si el fabricante lo permite y un lado está claramente más gastado. Busca la flecha en el flanco: si la lleva, el neumático se queda en ese sentido. Montarlo y equilibrarlo se come parte del ahorro, así que solo compensa si al lado bueno le queda mucha goma.',
  },
  course: {
    en: 'The riding course: an instructor finds you more time than any part, and you keep what you learn on every motorcycle. Parts come first only where brakes, tires or chain are worn.',
    pl: 'Szkolenie: instruktor znajdzie Ci więcej czasu niż jakakolwiek część, a to, czego się nauczysz, zostaje na każdym motocyklu. Części mają pierwszeństwo tylko wtedy, gdy zużyte są hamulce, opony albo łańcuch.',
    de: 'Das Fahrtraining: Ein Instruktor findet mehr Zeit als jedes Teil, und was du lernst, behältst du auf jedem Motorrad. Teile gehen nur vor, wenn Bremsen, Reifen oder Kette verschlissen sind.',
    es: 'El curso: un instructor te encuentra más tiempo que cualquier pieza, y lo que aprendes te sirve con cualquier moto. Las piezas van antes solo si frenos, neumáticos o cadena están gastados.',
  },
  quickshifter: {
    en: 'It is a comfort rather than a need: a quickshifter gains a few tenths a lap at most, and keeps the motorcycle calm when you change gear while leaning. If you have no instructor, fresh tires or good brake pads yet, spend the money there first.',
    pl: 'To raczej wygoda niż konieczność: quickshifter daje najwyżej kilka dziesiątych na okrążeniu i uspokaja motocykl przy zmianie biegu w złożeniu. Jeśli brakuje Ci jeszcze szkolenia, świeżych opon albo dobrych klocków, najpierw wydaj pieniądze na to.',
    de: 'Eher Komfort als Muss: Ein Quickshifter bringt höchstens ein paar Zehntel pro Runde und hält das Motorrad beim Schalten in Schräglage ruhig. Fehlen dir noch Fahrtraining, frische Reifen oder gute Bremsbeläge, gib das Geld zuerst dafür aus.',
    es: 'Es más comodidad que necesidad: un quickshifter da como mucho unas décimas por vuelta y mantiene la moto tranquila al cambiar inclinado. Si aún te faltan un curso, neumáticos frescos o buenas pastillas, gasta antes ahí.',
  },
} satisfies Record<string, Texts>

/**
 * The four patterns stand for English, German, Polish and Spanish, in that order, as in the lists
 * below. They are spelled without accents because they are tested on the output of `plain`. The
 * gaps such as `(\\w+ ){0,5}` let a few words stand in between: "turn the rear tire around"
 * matches with "the rear tire" in the gap. Some alternatives name no tire at all, so
 * `garageChoice` checks for that separately.
 */
const turning = anyOf([
  '(turn|flip|revers|spin|rotat)\\w* (\\w+ ){0,5}(round|around|on (the|its) (rim|wheel))|(flip|revers)\\w* (\\w+ ){0,2}(tires?|tyres?|slicks?|rear|front|it)|(mount|fit|run|put)\\w* (\\w+ ){0,5}(backwards|back to front|(the )?other way round)',
  '(um|rum|herum)(zu)?drehen|(anders|verkehrt) ?(rum|herum) (\\w+ )?(montier|aufzieh|drauf|fahr)\\w*|(dreh|wend)\\w* (\\w+ ){0,5}felge|felge (\\w+ ){0,2}(dreh|wend)\\w*',
  '(odwroc|obroc|odwrac|obrac)\\w* (\\w+ ){0,4}(opon\\w*|ja|feldze)|opon\\w* (\\w+ ){0,3}(odwroc|obroc|odwrac|obrac)\\w*|przeloz\\w* (\\w+ ){0,3}druga strone',
  '(girar|voltear|invertir)(lo|le)? (\\w+ ){0,2}(neumatico|goma)|dar(le|lo)? (la )?vuelta|(montar|poner)(lo)? (\\w+ ){0,3}al reves',
])
/**
 * The German pattern starts with `\\w*` so that compounds such as "Hinterreifen" count too, and
 * the Polish ones leave the endings open or list them, as the noun changes with its case.
 */
export const ofTire = anyOf([
  'tires?|tyres?|slicks?|rubber',
  '\\w*reifen|slicks?|gummis?',
  'opon\\w*|slick\\w*|gum[aey]',
  'neumaticos?|gomas?|slicks?|cubiertas?',
])
/**
 * These words are so common that they say nothing by themselves: "can i" or "should i" opens
 * questions about anything. They count only together with `turning` or `quickshifter`, where they
 * tell a question of whether to do it from a mere mention. The German list also takes the dialect
 * forms "i" and "ma" for "ich" and "man".
 */
const worthIt = anyOf([
  'worth|save|saving|can i|should i|is it (ok|okay|possible|allowed)|does it (make sense|help|pay)',
  'lohnt\\w*|spar\\w*|kann (ich|man|i|ma)|darf|soll\\w*|bringt\\w*|sinn\\w*|geht das',
  'warto|oplaca\\w*|oszczedz\\w*|mozna|moge|czy (jest )?sens|da sie',
  '(merece|vale) la pena|ahorr\\w*|puedo|se puede|conviene|compensa|debo|deberia',
])

/**
 * The lookbehind keeps the phrase "of course" from passing for a riding course; "a course" still
 * matches.
 */
const course = anyOf([
  '(?<!\\bof )course|(school|coaching|tuition|lessons?|instructor|training day)',
  '(fahr|renn|kurven)\\w*(training|kurs|schule|lehrgang)\\w*|\\w*kurs|instruktor\\w*|lehrgang|coaching',
  'szkoleni\\w*|kurs\\w*|instruktor\\w*|szkol[aey]',
  'curso\\w*|cursillo|escuela|instructor\\w*|monitor|clases',
])
/**
 * Words for parts are broad, "fork" or "power" for instance, and would catch many questions about
 * setup or repair. That does no harm as long as they are tested together with `course` and
 * `orRather`.
 */
const upgrade = anyOf([
  'quick ?shifter|blipper|exhaust|suspension|shock|fork|wheels|parts?|upgrades?|ecu|tuning|brakes?|steering damper|rear ?sets?|power|mods?',
  'quick ?shifter|schaltautomat\\w*|blipper|auspuff\\w*|fahrwerk\\w*|federbein|gabel|felgen|teile?|tuning|steuergerat|lenkungsdampfer|fussrasten\\w*|umbau\\w*',
  'quick ?shifter\\w*|wydech\\w*|zawieszeni\\w*|amortyzator\\w*|felg\\w*|czesc\\w*|tuning\\w*|mody|modyfikacj\\w*|sety',
  'quick ?shifter|escape|suspension\\w*|amortiguador\\w*|horquilla|llantas|piezas?|mejoras?|centralita|estriberas',
])
/**
 * A course and a part may turn up in one question without being weighed against each other, as in
 * "does the school check my brakes". A word of comparison is what makes it a choice. "Or" needs a
 * word before it, so one that merely opens the message doesn't count.
 */
const orRather = anyOf([
  '\\w+ or|better|rather|than|instead|first',
  '\\w+ oder|besser|lieber|statt|zuerst',
  '\\w+ (czy|albo)|lepiej|zamiast|najpierw',
  '\\w+ o|mejor|antes|en vez',
])
/**
 * One pattern serves all languages, as riders use the same word in each; the trailing `\w*` takes
 * in endings such as the Polish "quickshiftera". It has no `g` flag, so repeated calls of `test`
 * keep no position between questions.
 */
const quickshifter = /\b(quick ?shifter\w*|blipper|schaltautomat\w*)\b/
/** What was bought already has its price in the records. */
const paid = anyOf([
  'did|cost|paid|spent|how much',
  'gekostet|bezahlt|ausgegeben|wie ?viel|kostet',
  'kosztowa\\w*|zaplaci\\w*|wyda[lt]\\w*|ile',
  'costo|pague|gaste|cuanto|cuesta',
])

/**
 * Several heads become one paragraph, joined by a space, while each fact stays an entry of its
 * own; an empty list of facts is fine. `say` turns the four-language text into the one that is
 * shown. `isGeneral` is set because nothing in such an answer comes from the rider's own records.
 */
const answerOf = (head: Texts[], facts: Texts[], { say }: Formatter): Answer => ({
  head: head.map((text) => say(text)).join(' '),
  facts: facts.map((text) => say(text)),
  isGeneral: true,
})

export function garageChoice(
  formatter: Formatter,
  { category, text }: Pick<CoachQuestion, 'category' | 'text'>,
): Answer | undefined {
  // All patterns below are written for this form of the text; tested on the raw question, those
  // for accented words would miss.
  const said = plain(text)
  const isOfTire = category === 'tire' || ofTire.test(said)
  // This stands before the check of `paid` on purpose of order: a question such as "is it worth
  // turning the tire around, after what it cost?" still gets the general answer, though "cost"
  // would end the search below.
  if (isOfTire && turning.test(said) && worthIt.test(said))
    return answerOf([texts.turnedTire], [], formatter)
  const isChoice = course.test(said) && upgrade.test(said) && orRather.test(said)
  if (paid.test(said)) return undefined
  if (isChoice) return answerOf([texts.course], [], formatter)
  // The name alone isn't enough: "my quickshifter is stiff" tells of a fault and falls through to
  // undefined.
  return quickshifter.test(said) && worthIt.test(said)
    ? answerOf([texts.quickshifter], [], formatter)
    : undefined
}
