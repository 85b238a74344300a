/** What a change of preload or height does, how sag is set, and where the maker's settings stand: no setup tells these. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { looksBack } from '../questions/switchedSetups'
import { topicsIn } from '../questions/topics'
import { symptomIn } from './handling'

/**
 * Each text covers both directions, raising and lowering, so `settingRule` needs to know only
 * which end is meant, not which way it goes. An entry holds the answer in all four languages and
 * is returned whole; choosing the language is left to the caller. `satisfies` checks each entry
 * against `Texts` while `rear` and `fork` stay known as keys.
 */
export const heightTexts = {
  rear: {
    en: 'A higher rear makes it turn in quicker and puts more weight on the front; on the brakes and on the straight it gets less calm. A lower one does the opposite. Go in steps of two millimetres.',
    pl: 'Wyższy tył to szybsze składanie i więcej ciężaru na przodzie; przy hamowaniu i na prostej jest mniej spokojnie. Niższy działa odwrotnie. Zmieniaj co dwa milimetry.',
    de: 'Ein höheres Heck lenkt schneller ein und bringt mehr Gewicht nach vorne; beim Bremsen und auf der Geraden wird es unruhiger. Ein tieferes macht das Gegenteil. Geh in Schritten von zwei Millimetern.',
    es: 'Con la trasera más alta entra antes en la curva y carga más la delantera; frenando y en la recta va menos tranquila. Más baja hace lo contrario. Ve de dos en dos milímetros.',
  },
  fork: {
    en: 'Fork tubes further up through the clamps lower the front: it turns in quicker, and gets less calm on the brakes and on the straight. Further down does the opposite. Go in steps of two millimetres, both sides alike, and check that the wheel stays clear of everything at full travel.',
    pl: 'Lagi wysunięte wyżej nad półkę obniżają przód: szybciej się składa, a przy hamowaniu i na prostej jest mniej spokojnie. Niżej działa odwrotnie. Zmieniaj co dwa milimetry, obie strony tak samo, i sprawdź, czy przy pełnym ugięciu koło o nic nie zaczepia.',
    de: 'Weiter durchgesteckte Gabelrohre senken die Front: Es lenkt schneller ein und wird beim Bremsen und auf der Geraden unruhiger. Weniger weit macht das Gegenteil. Geh in Schritten von zwei Millimetern, beide Seiten gleich, und prüf, dass das Rad beim vollen Einfedern nirgends anstößt.',
    es: 'Las barras más altas en la tija bajan la delantera: entra antes en la curva y va menos tranquila frenando y en la recta. Más bajas hacen lo contrario. Ve de dos en dos milímetros, los dos lados igual, y comprueba que la rueda no toque nada con la horquilla a fondo.',
  },
} satisfies Record<string, Texts>

/**
 * `restless`, `livelier` and `calmer` answer a message that builds on a change of height, and the
 * last two open with "Less of it" and "More of it", so they make sense only as replies to a
 * question about stability. Preload has two texts so that a rider who asks about less of it isn't
 * told first what more does.
 */
const texts = {
  restless: {
    en: 'Go back by those millimetres: a higher rear or a lower front makes it restless on the brakes. Then try half of it.',
    pl: 'Cofnij te milimetry: od wyższego tyłu albo niższego przodu robi się niespokojny przy hamowaniu. Potem spróbuj połowy.',
    de: 'Geh um diese Millimeter zurück: Ein höheres Heck oder eine tiefere Front macht es beim Bremsen unruhig. Probier danach die Hälfte.',
    es: 'Deshaz esos milímetros: con la trasera más alta o la delantera más baja se pone inquieta al frenar. Luego prueba con la mitad.',
  },
  livelier: {
    en: 'Less of it: with a lower front or a higher rear it gets livelier on the straight and on the brakes, and may shake its head. Two or three millimetres are mostly fine; go back if the bars start to shake.',
    pl: 'Będzie mniejsza: z niższym przodem albo wyższym tyłem jest mniej spokojnie na prostej i przy hamowaniu, a kierownica może zacząć drżeć. Dwa, trzy milimetry zwykle nie szkodzą; cofnij, jeśli zacznie.',
    de: 'Weniger davon: Mit tieferer Front oder höherem Heck wird es auf der Geraden und beim Bremsen unruhiger und kann mit dem Lenker zucken. Zwei, drei Millimeter gehen meist gut; geh zurück, wenn der Lenker zu zucken beginnt.',
    es: 'Menos: con la delantera más baja o la trasera más alta va más nerviosa en la recta y frenando, y puede cabecear. Dos o tres milímetros no suelen dar problemas; deshazlo si el manillar empieza a moverse.',
  },
  calmer: {
    en: 'More of it: with a lower rear or a higher front it gets calmer on the straight and on the brakes, and turns in more slowly.',
    pl: 'Będzie większa: z niższym tyłem albo wyższym przodem jest spokojniej na prostej i przy hamowaniu, za to wolniej wchodzi w zakręt.',
    de: 'Mehr davon: Mit tieferem Heck oder höherer Front wird es auf der Geraden und beim Bremsen ruhiger, lenkt dafür langsamer ein.',
    es: 'Más: con la trasera más baja o la delantera más alta va más tranquila en la recta y frenando, pero entra más lenta en la curva.',
  },
  preload: {
    en: 'More preload holds that end higher; it doesn’t make the spring harder. In front, the fork dives less far; at the rear, it turns in quicker. Less does the opposite. Go in steps of half a turn.',
    pl: 'Większe napięcie wstępne trzyma dany koniec wyżej; sprężyny nie utwardza. Z przodu widelec mniej nurkuje, z tyłu motocykl szybciej się składa. Mniejsze działa odwrotnie. Zmieniaj co pół obrotu.',
    de: 'Mehr Vorspannung hält dieses Ende höher; härter macht sie die Feder nicht. Vorne taucht die Gabel weniger tief ein, hinten lenkt es schneller ein. Weniger macht das Gegenteil. Geh in Schritten von einer halben Umdrehung.',
    es: 'Más precarga mantiene ese extremo más alto; no endurece el muelle. Delante, la horquilla se hunde menos; detrás, entra antes en la curva. Menos hace lo contrario. Ve de media en media vuelta.',
  },
  lessPreload: {
    en: 'Less preload lets that end sit lower; it doesn’t make the spring softer. In front, the fork dives further; at the rear, it turns in more slowly and runs wide more easily. Go in steps of half a turn.',
    pl: 'Mniejsze napięcie wstępne opuszcza dany koniec; sprężyny nie zmiękcza. Z przodu widelec mocniej nurkuje, z tyłu motocykl wolniej się składa i łatwiej go wynosi. Zmieniaj co pół obrotu.',
    de: 'Weniger Vorspannung lässt dieses Ende tiefer stehen; weicher macht sie die Feder nicht. Vorne taucht die Gabel tiefer ein, hinten lenkt es langsamer ein und läuft leichter weit. Geh in Schritten von einer halben Umdrehung.',
    es: 'Menos precarga deja ese extremo más bajo; no ablanda el muelle. Delante, la horquilla se hunde más; detrás, entra más lenta en la curva y se abre con más facilidad. Ve de media en media vuelta.',
  },
  sag: {
    en: 'Measure with the wheel off the ground, from the axle straight up to a fixed point, and again with you on the motorcycle in full gear: the difference is the sag. On the track, 30 to 35 mm in front and 25 to 35 mm at the rear are usual. More preload makes it smaller.',
    pl: 'Zmierz przy kole w powietrzu od osi prosto w górę do stałego punktu i jeszcze raz, gdy siedzisz na motocyklu w pełnym stroju: różnica to sag. Na torze zwykle 30–35 mm z przodu i 25–35 mm z tyłu. Większe napięcie wstępne go zmniejsza.',
    de: 'Miss bei entlastetem Rad von der Achse senkrecht zu einem festen Punkt, und noch einmal, wenn du in voller Ausrüstung draufsitzt: Der Unterschied ist der Negativfederweg. Auf der Strecke sind vorne 30 bis 35 mm und hinten 25 bis 35 mm üblich. Mehr Vorspannung macht ihn kleiner.',
    es: 'Mide con la rueda en el aire, del eje en vertical a un punto fijo, y otra vez contigo encima con todo el equipo: la diferencia es el sag. En circuito, lo habitual es de 30 a 35 mm delante y de 25 a 35 mm detrás. Más precarga lo reduce.',
  },
  stock: {
    en: 'The maker’s settings are not in your records: they stand in the owner’s manual, in clicks or turns from fully closed. Write down your own before you go back to them.',
    pl: 'Ustawień fabrycznych nie ma w Twoich zapisach: są w instrukcji motocykla, w klikach lub obrotach od całkiem zakręconego. Zanim do nich wrócisz, zapisz swoje.',
    de: 'Die Werkseinstellung steht nicht in deinen Aufzeichnungen, sondern im Handbuch des Motorrads, in Klicks oder Umdrehungen ab ganz zu. Schreib dir deine auf, bevor du zurückgehst.',
    es: 'Los ajustes de serie no están en tus registros: vienen en el manual de la moto, en clics o vueltas desde cerrado del todo. Apunta los tuyos antes de volver a ellos.',
  },
} satisfies Record<string, Texts>

/**
 * The patterns in these lists are in the order English, German, Polish, Spanish, unlike the texts
 * above, where Polish comes second. They are tested against the result of `plain`, so they are
 * written in lower case and without accents: a new "höher" has to go in as "hoher".
 */
const stock = anyOf([
  '(stock|factory|standard|oem|default) (\\w+ )?(settings?|setup|clicks?|preload|suspension)',
  '(werks|standard|serien|grund)(einstellung\\w*|setup|werte?)',
  '(fabryczn|seryjn|standardow)\\w* (\\w+ )?(ustawieni\\w*|nastaw\\w*)|ustawieni\\w* (fabryczn|seryjn|standardow)\\w*',
  '(ajustes?|reglajes?|configuracion|valores) (\\w+ )?(de (serie|fabrica|origen)|original\\w*|estandar)',
])

/**
 * Matches the rear going up as well as down, since `heightTexts.rear` explains both. The groups
 * such as `(\\w+ ){0,2}` allow a few words in between: "raise the rear" has one and matches. A
 * match says only that the height is mentioned, so `settingRule` pairs it with a second pattern
 * before it answers.
 */
const raised = anyOf([
  '(raise|rais(ed|ing)|lift(ed)?|lower(ing)?|drop(ping)?|jack(ing)?( up)?) (\\w+ ){0,2}(rear|back end|tail|ride height)|(rear|back end|tail) (\\w+ )?(higher|lower|up|down)|(higher|lower|more|less) (rear|ride height)',
  '(heck|hinten|hinterbau) (\\w+ ){0,2}(hoher|tiefer|rauf|runter|hoch|anheben|absenken|hochsetzen)',
  '(tyl|tylu) (\\w+ )?(wyzej|nizej|w gore|w dol)|(podnies\\w*|podnios\\w*|obniz\\w*|wyzsz\\w*|nizsz\\w*) (\\w+ )?(tyl|tylu)',
  '(sub\\w+|baj\\w+|levant\\w+) (\\w+ ){0,2}(trasera|atras|detras|altura)|trasera mas (alta|baja)',
])
/**
 * The fork's counterpart of `raised`. In English up to four words may stand between the part and
 * where it goes: "tubes 5 mm further up" has three and matches. Where a message fits both
 * patterns, the order of the tests in `settingRule` gives the fork precedence.
 */
const throughClamps = anyOf([
  '(forks?|(fork )?tubes?|front) (\\w+ ){0,4}(through|up|down|clamps?|yokes?|triples?)',
  'gabel\\w* (\\w+ ){0,5}(durch\\w*|weiter|hoher|tiefer|raus\\w*)|durchstecken|durchgesteckt',
  '(lag\\w*|widel\\w*) (\\w+ ){0,4}(polk\\w*|wysun\\w*|wyzej|nizej)|wysun\\w+ (\\w+ )?(lag\\w*|widel\\w*)',
  '(barras|horquilla|botellas) (\\w+ ){0,4}(tijas?|sub\\w+|baj\\w+|alt[ao]s?)|(sub\\w+|baj\\w+|sac\\w+) (\\w+ )?(barras|horquilla|botellas)',
])
/**
 * Tells that a message names a change at all, in either direction. The words of `lessOnly` are all
 * in here too, so a message found to want less also counts as a change; a word added there belongs
 * here as well.
 */
const moreOrLess = anyOf([
  'more|less|extra|adding|winding|(take|wind|back) (\\w+ ){0,3}(off|out)',
  'mehr|weniger|raus\\w*|rein\\w*',
  'wiecej|mniej|wieksz\\w*|mniejsz\\w*|(od|do)krec\\w*|ujm\\w*|dodam',
  'mas|menos|sac\\w+|quit\\w+',
])
/**
 * The part of `moreOrLess` that points down. It isn't enough alone, because "more or less preload"
 * contains "less" too; `settingRule` also requires that `moreOnly` fails.
 */
const lessOnly = anyOf([
  'less|(take|wind|back) (\\w+ ){0,3}(off|out)',
  'weniger|raus\\w*',
  'mniej|mniejsz\\w*|odkrec\\w*|ujm\\w*',
  'menos|sac\\w+|quit\\w+',
])
/**
 * Serves only to cancel `lessOnly`. Words such as "adding" or "winding" needn't be here: without a
 * word for less, the text about more preload is chosen anyway.
 */
const moreOnly = anyOf(['more|extra', 'mehr', 'wiecej|wieksz\\w*', 'mas'])
/**
 * Asks for a consequence: "what does", "what if", "will it". Apart from questions about preload
 * that match `shouldI`, this is the gate to the second half of `settingRule`; a message that fails
 * it gets no answer there.
 */
const itsEffect = anyOf([
  'what (\\w+ ){0,3}(do|does|happens|changes?|difference|effect|feel|notice)|what if|(will|would|does) (it|that)',
  'was (\\w+ )?(bringt\\w*|macht|passiert|bewirkt|andert|merk\\w*|spur\\w*)|bringt (\\w+ )?was|wozu|und wenn ich',
  'co (\\w+ )?(da|daje|robi|zmieni\\w*|sie stanie|poczuj\\w*|zauwaz\\w*)|(jak|jesli) (\\w+ )?dam',
  '(que|q) (\\w+ )?(hace|pasa|cambia|efecto|consigo|gano|not(o|are)|voy a notar)|si (\\w+ )?(pongo|doy|meto|le doy)',
])
/**
 * Questions for advice or permission; the Polish "czy" lets in yes-or-no questions in general.
 * That is wide, so it counts only together with a named height change or preload.
 */
const shouldI = anyOf([
  '(should|shall|do|could|can) i|worth|good idea',
  '(soll|sollte|kann|konnte) ich|lohnt\\w*',
  'czy|(mam|powin\\w+|warto)',
  'deberia|conviene|(vale|merece) la pena|puedo',
])
/**
 * A question that points back with "that" or "it" and names no part itself. It is used only when
 * the message before was about the fork tubes.
 */
const thatEffect = anyOf([
  '(what|how) (\\w+ ){0,3}(that|it|this)|what (does|would) (that|it)',
  'was (\\w+ ){0,3}(das|es)|was (bringt|macht)s',
  'co (\\w+ )?to|jak to',
  '(que|como) (\\w+ ){0,3}(eso|esto)',
])
/**
 * Needs both a word for restlessness and a place, braking or the straight, in either order and a
 * few words apart: "nervous on the brakes" matches, "nervous" alone doesn't. `calmness` below is
 * looser, and so is tested only on short follow-ups.
 */
const restless = anyOf([
  '(restless|nervous|unstable|twitchy|unsettled|unruly|loose) (\\w+ ){0,3}(brak\\w*|straights?)|(brak\\w*|straights?) (\\w+ ){0,4}(restless|nervous|unstable|twitchy|unsettled)',
  '(unruhig|nervos|instabil|zappelig)\\w* (\\w+ ){0,3}(brems\\w*|gerade\\w*)|(brems\\w*|gerade\\w*) (\\w+ ){0,3}(unruhig|nervos|instabil|zappelig)',
  '(nerwow|niespokojn|niestabiln)\\w* (\\w+ ){0,3}(hamow\\w*|prost\\w*)|(hamow\\w*|prost\\w*) (\\w+ ){0,3}(nerwow|niespokojn|niestabiln)\\w*',
  '(inquiet|nervios|inestable)\\w* (\\w+ ){0,3}(fren\\w*|recta)|(fren\\w*|recta) (\\w+ ){0,3}(inquiet|nervios|inestable)\\w*',
])
/** "And the stability on the straight?", "and on the brakes?" */
const calmness = anyOf([
  'stab(le|ility)|calm(er|ness)?|stead(y|ier|iness)',
  'stabil\\w*|ruhig\\w*|unruhig\\w*|geradeauslauf',
  'stabiln\\w*|spokojn\\w*',
  'estab(le|ilidad)|tranquil\\w*',
  '^(and |what about )*(on|under|in|at) (the )?(straights?|brak(es|ing)|high speed)$',
  '^(und )?(auf|bei|beim|in) (der |den )?(geraden?|bremsen|hohem tempo)$',
  '^(a |i )?(na|przy) (prostej|prostych|hamowaniu)$',
  '^(y )?(en |al )?(la |las )?(rectas?|frenar|frenada|frenando)$',
])
/** The rear lower, or the front higher */
const calming = anyOf([
  '(lower|drop)\\w* (\\w+ ){0,2}(rear|back end|tail|ride height)|(rear|back end|tail) (\\w+ ){0,2}(lower|down)|tubes? (\\w+ ){0,3}(down|lower)',
  '(heck|hinten|hinterbau) (\\w+ ){0,3}(tiefer|runter|absenk\\w*)|gabel\\w* (\\w+ ){0,3}(weniger|zuruck|runter)',
  '(obniz\\w*|nizsz\\w*) (\\w+ )?tyl\\w*|tyl (\\w+ ){0,2}(nizej|w dol)|lag\\w* (\\w+ ){0,2}(nizej|w dol)',
  'baj\\w+ (\\w+ ){0,2}(trasera|atras|detras|barras|botellas)|(trasera|barras) mas bajas?',
])
/**
 * Very common words, such as "how" and "good", which mean something here only because
 * `settingRule` has already established that the talk is of sag.
 */
const howToSet = anyOf([
  'how|should|right|correct|good|ideal|much|recommend\\w*',
  'wie|soll\\w*|richtig\\w*|gut\\w*|optimal\\w*',
  'jak|ile|powin\\w+|dobr\\w*|prawidlow\\w*',
  'como|cuanto|deberia|correct\\w*|buen[oa]|ideal',
])
const ofOwn = anyOf(['my|have i|do i have', 'mein\\w*|hab ich', 'moj\\w*|mam', 'mi|tengo|llevo'])

/** A follow-up that names no setting is as short as this. */
const mostWords = 8

/** The rule that a message asks for; a follow-up may leave the sag to the question before it. */
export function settingRule(text: string, last = ''): Texts | undefined {
  // The patterns get the plain text, while `topicsIn` and `symptomIn` get the message as it was
  // written. Keep the two apart when adding a test.
  const said = plain(text)
  const topics = topicsIn(text)
  // Comes first because such a message may name preload as well: "what does less than the standard
  // preload do?" would otherwise go on to the rule for less preload.
  if (stock.test(said)) return texts.stock
  // Counts the words between single spaces, so eight still pass and nine don't. Only a short
  // message may borrow its subject from the one before; a longer one is taken to name its own.
  const isShort = said.split(' ').length <= mostWords
  // Sag named in the message itself counts at any length; sag from the message before only if this
  // one is short.
  const isOfSag = topics.has('sag') || (topicsIn(last).has('sag') && isShort)
  // A failed test here doesn't end the search: a message about sag can still match one of the
  // rules below.
  if (isOfSag && howToSet.test(said) && !ofOwn.test(said)) return texts.sag
  // Looks at both messages, so the change may stand in the one before and the complaint in this
  // one. Unlike with sag, the length doesn't matter here.
  const isOfHeight = [text, last].some(
    (one) => throughClamps.test(plain(one)) || raised.test(plain(one)),
  )
  if (isOfHeight && restless.test(said)) return texts.restless
  const isMore = isShort && !throughClamps.test(said) && !raised.test(said)
  if (isOfHeight && isMore && calmness.test(said))
    return calming.test(plain(last)) ? texts.calmer : texts.livelier
  // A plan, not a report: a message that looks back or names a symptom is kept out, so that
  // "should I" beside a complaint doesn't bring up the general text here.
  const isIdea = shouldI.test(said) && !looksBack.test(said) && !symptomIn(text)
  if (throughClamps.test(said) && isIdea) return heightTexts.fork
  if (raised.test(said) && isIdea) return heightTexts.rear
  // For preload, "should I" is enough without asking for the effect, because the heights have had
  // their own "should I" rules just above.
  const isAsked = itsEffect.test(said) || (topics.has('preload') && shouldI.test(said))
  // From here on the message asks about an effect or about preload and doesn't look back; the
  // lines below rely on that and don't test it again.
  if (!isAsked || looksBack.test(said)) return undefined
  const isChange = moreOrLess.test(said)
  // With both directions named this is false, and the text about more preload is used, which
  // closes with what less does. "What does less preload do?" gives true and leads to
  // `lessPreload`.
  const isLess = lessOnly.test(said) && !moreOnly.test(said)
  const ofPreload = isLess ? texts.lessPreload : texts.preload
  // Ends the search for preload either way. "What does preload do?" names no direction and yields
  // undefined, rather than falling through to the height rules or to the message before.
  if (topics.has('preload')) return isChange ? ofPreload : undefined
  // No direction and no short message is required here, since the part is named in the message
  // itself and the text tells both directions.
  if (throughClamps.test(said)) return heightTexts.fork
  if (raised.test(said)) return heightTexts.rear
  // After a message about the tubes, "what does that do?" has no word for more or less, so it must
  // be caught before the test for `isChange` turns it away.
  if (throughClamps.test(plain(last)) && thatEffect.test(said)) return heightTexts.fork
  // "how far do the tubes stick out?", "what do 5 mm more do?"
  if (!isChange || !isShort) return undefined
  // The subject now comes from the message before, the direction still from this one: after a
  // question about preload, "what does half a turn more do?" has seven words and gets the text for
  // more, and with "less" in its place the other.
  if (topicsIn(last).has('preload')) return ofPreload
  if (throughClamps.test(plain(last))) return heightTexts.fork
  // The last resort: the message before needs the topic `rideHeight`. Undefined tells the caller
  // that no rule fits.
  return topicsIn(last).has('rideHeight') ? heightTexts.rear : undefined
}
