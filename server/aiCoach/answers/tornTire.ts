/** What to change about a tire that tears: "pressure up or down?", "is it the rebound?" */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { clausesOf } from '../questions/parsedQuestion'
import { looksBack } from '../questions/switchedSetups'
import { type Topic, topicsIn } from '../questions/topics'
import type { Answer } from '../answer'
import type { Answering, CoachQuestion } from './answerParts'

/**
 * The step of 0.1 bar stands in two places: coldTear has it in its words, while step and pattern
 * get it through {step} from pressure(0.1). A change of the step has to reach both. The text
 * finished goes along as a fact with the advice on looks, pressure, heat and rebound, so the
 * warning about cords and cuts is given even where the rest sounds harmless.
 */
const texts = {
  coldTear: {
    en: 'Down, if it really is cold tearing, with deep tears and sharp edges: the tire then flexes more and gets warmer inside. Take off 0.1 bar at a time, measured hot, and never go below what the maker gives. Before that, leave it in the warmers for longer.',
    pl: 'W dół, jeśli to naprawdę rozdarcia na zimno, głębokie i o ostrych krawędziach: opona wtedy więcej pracuje i lepiej grzeje się w środku. Spuszczaj po 0,1 bara, mierząc na gorąco, i nigdy poniżej wartości producenta. Wcześniej potrzymaj ją dłużej w kocach.',
    de: 'Runter, wenn es wirklich Kaltriss ist, mit tiefen Rissen und scharfen Kanten: Der Reifen walkt dann mehr und wird innen wärmer. Lass je 0,1 bar ab, heiß gemessen, und geh nie unter die Angabe des Herstellers. Davor lass ihn länger in den Wärmern.',
    es: 'Baja, si de verdad es desgarro en frío, profundo y con bordes afilados: así el neumático flexa más y se calienta mejor por dentro. Quita 0,1 bar cada vez, medido en caliente, y nunca por debajo de lo que indica el fabricante. Antes, déjalo más rato en los calentadores.',
  },
  anyTear: {
    en: 'That depends on the tear. Deep with sharp edges, the tire is too cold inside: a little less pressure, and longer in the warmers. Shallow and smeared with a blue shine, it is too hot: set the pressure to what the maker gives for a hot tire.',
    pl: 'To zależy od rozdarcia. Głębokie, o ostrych krawędziach: opona jest za zimna w środku, czyli trochę mniej ciśnienia i dłużej w kocach. Płytkie, rozmazane, z niebieskim połyskiem: jest za gorąca, więc ustaw ciśnienie według producenta dla gorącej opony.',
    de: 'Das hängt vom Riss ab. Tief mit scharfen Kanten: Der Reifen ist innen zu kalt, also etwas weniger Druck und länger in die Wärmer. Flach und verschmiert mit blauem Schimmer: Er ist zu heiß, also stell den Druck auf die Angabe des Herstellers für den heißen Reifen.',
    es: 'Depende del desgarro. Profundo y con bordes afilados: está demasiado frío por dentro, así que algo menos de presión y más rato en los calentadores. Superficial, derretido y con brillo azul: está demasiado caliente, así que pon la presión que indica el fabricante en caliente.',
  },
  step: {
    en: '{step} at a time, measured hot, and never below what the maker gives.',
    pl: 'Po {step}, mierząc na gorąco, i nigdy poniżej wartości producenta.',
    de: 'Je {step}, heiß gemessen, und nie unter die Angabe des Herstellers.',
    es: '{step} cada vez, medido en caliente, y nunca por debajo de lo que indica el fabricante.',
  },
  rebound: {
    en: 'It may be the rebound: even ripples across the tread mostly come from a wheel that doesn’t follow the road calmly. Tears without ripples come from the temperature instead.',
    pl: 'To może być tłumienie powrotu: równe fale w poprzek bieżnika robi zwykle koło, które niespokojnie idzie po asfalcie. Rozdarcia bez fal to raczej temperatura.',
    de: 'Es kann die Zugstufe sein: Gleichmäßige Wellen quer zur Lauffläche kommen meist von einem Rad, das der Straße nicht ruhig folgt. Risse ohne Wellen kommen eher von der Temperatur.',
    es: 'Puede ser el rebote: las ondas regulares a lo ancho de la banda suelen venir de una rueda que no sigue el asfalto con calma. Los desgarros sin ondas vienen más bien de la temperatura.',
  },
  pressureFirst: {
    en: 'Set the pressure first. If the ripples come back, change the rebound at that end by one click, look at the tire after the next session, and turn it back if it looks worse.',
    pl: 'Najpierw ustaw ciśnienie. Jeśli fale wrócą, zmień tłumienie powrotu przy tym kole o jeden klik, obejrzyj oponę po następnej sesji i cofnij zmianę, jeśli wygląda gorzej.',
    de: 'Stell zuerst den Druck richtig ein. Kommen die Wellen wieder, ändere die Zugstufe an diesem Rad um einen Klick, sieh dir den Reifen nach dem nächsten Turn an und dreh zurück, wenn er schlimmer aussieht.',
    es: 'Ajusta primero la presión. Si las ondas vuelven, cambia un clic el rebote de esa rueda, mira el neumático tras la siguiente tanda y deshazlo si se ve peor.',
  },
  pressureBefore: {
    en: 'Look at pressure and temperature first; at the rebound only if there are even ripples across the tread.',
    pl: 'Najpierw ciśnienie i temperatura; tłumienie powrotu dopiero, gdy w poprzek bieżnika są równe fale.',
    de: 'Zuerst Druck und Temperatur; die Zugstufe nur, wenn gleichmäßige Wellen quer zur Lauffläche da sind.',
    es: 'Primero la presión y la temperatura; el rebote solo si hay ondas regulares a lo ancho de la banda.',
  },
  pattern: {
    en: 'Deep tears with sharp edges: too cold inside, so {step} less and longer in the warmers. Shallow and smeared, with a blue shine: too hot, so {step} more. With ripples, open the rebound at that wheel by one click.',
    pl: 'Głębokie rozdarcia o ostrych krawędziach: w środku za zimno, więc o {step} mniej i dłużej w kocach. Płytkie i rozmazane, z niebieskim połyskiem: za gorąco, więc o {step} więcej. Przy falach zmniejsz tłumienie powrotu tego koła o jeden klik.',
    de: 'Tiefe Risse mit scharfen Kanten: innen zu kalt, also {step} weniger und länger in die Wärmer. Flache, verschmierte mit blauem Schimmer: zu heiß, also {step} mehr. Bei Wellen öffne an diesem Rad die Zugstufe um einen Klick.',
    es: 'Desgarros profundos y con bordes afilados: demasiado frío por dentro, así que {step} menos y más rato en los calentadores. Superficiales y derretidos, con brillo azul: demasiado caliente, así que {step} más. Si hay ondas, abre un clic el rebote de esa rueda.',
  },
  oneChange: {
    en: 'Change only one of them, stay within the hot pressures that the maker gives, and look at the tire again after the next session.',
    pl: 'Zmień tylko jedną z tych rzeczy, trzymaj się ciśnień na gorąco podanych przez producenta i obejrzyj oponę po następnej sesji.',
    de: 'Ändere nur eines davon, bleib bei den heißen Drücken, die der Hersteller angibt, und sieh dir den Reifen nach dem nächsten Turn wieder an.',
    es: 'Cambia solo una de las dos cosas, quédate en las presiones en caliente que indica el fabricante y vuelve a mirar el neumático tras la siguiente tanda.',
  },
  blue: {
    en: 'A blue shine on the rubber means that it got too hot: ride a lap more gently, and set the hot pressure to what the maker gives, as too much and too little both overheat it.',
    pl: 'Niebieski połysk na gumie znaczy, że była za gorąca: przejedź jedno okrążenie spokojniej i ustaw ciśnienie na gorąco według producenta, bo przegrzewa ją i za wysokie, i za niskie.',
    de: 'Blauer Schimmer auf dem Gummi heißt, dass er zu heiß wurde: Fahr eine Runde ruhiger und stell den heißen Druck auf die Angabe des Herstellers, denn zu viel und zu wenig überhitzen ihn beide.',
    es: 'El brillo azul en la goma indica que se calentó demasiado: haz una vuelta más tranquila y pon la presión en caliente que indica el fabricante, porque tanto de más como de menos la sobrecalienta.',
  },
  turnRound: {
    en: 'Only if the maker allows it: an arrow on the sidewall gives the direction of rotation, and against it the tread can come apart.',
    pl: 'Tylko jeśli producent na to pozwala: strzałka na boku opony podaje kierunek obrotu, a w drugą stronę bieżnik może się rozwarstwić.',
    de: 'Nur wenn der Hersteller es erlaubt: Ein Pfeil auf der Flanke gibt die Laufrichtung vor, und dagegen kann sich die Lauffläche lösen.',
    es: 'Solo si el fabricante lo permite: una flecha en el flanco marca el sentido de giro, y al revés la banda puede despegarse.',
  },
  oneSide: {
    en: 'More wear on one side is normal where most corners go that way.',
    pl: 'Większe zużycie z jednej strony jest normalne tam, gdzie większość zakrętów idzie w tę stronę.',
    de: 'Mehr Verschleiß auf einer Seite ist normal, wo die meisten Kurven in diese Richtung gehen.',
    es: 'Más desgaste en un lado es normal donde la mayoría de las curvas van hacia ahí.',
  },
  rolls: {
    en: 'That is normal: after a quick session, little rolls of rubber lie at the edge of the tread. They ask for no change of pressure or rebound.',
    pl: 'To normalne: po szybkiej sesji na krawędzi bieżnika zostają małe wałeczki gumy. Nie trzeba przez nie zmieniać ani ciśnienia, ani tłumienia powrotu.',
    de: 'Das ist normal: Nach einem schnellen Turn liegen am Rand der Lauffläche kleine Gummiröllchen. Am Druck oder an der Zugstufe musst du deshalb nichts ändern.',
    es: 'Es normal: tras una tanda rápida quedan bolitas de goma en el borde de la banda. No hace falta cambiar por eso ni la presión ni el rebote.',
  },
  finished: {
    en: 'Cords, cuts, bulges or a torn sidewall: not one more lap.',
    pl: 'Widać osnowę, nacięcia, wybrzuszenia albo rozdarty bok opony: ani jednego okrążenia więcej.',
    de: 'Gewebe, Schnitte, Beulen oder eine gerissene Seitenwand: keine Runde mehr.',
    es: 'Lonas, cortes, bultos o un flanco rajado: ni una vuelta más.',
  },
} satisfies Record<string, Texts>

/**
 * Ripples and graining count as tearing here, so a message that speaks only of ripples passes as
 * torn and can reach the advice on rebound in tornTireAdvice. Like the other patterns, this one
 * has a line for each language and is tested on plain text, hence no accents.
 */
const tears = anyOf([
  'tear(s|ing)?|torn|ripp(ed|ing)|ripples?|cheese ?grater|shredded|chewed( up)?|ragged|grain(s|ed|ing)',
  '\\w*(reiss(t|en)|riss(e|en)?|gerissen)|wellen',
  '(roz|po)?(dar|dziera|rywa|rwie)\\w*|(po|wy)?(szarp|strzep)\\w*|rwie|fal(e|ki|ami)',
  'desgarr\\w*|rasg\\w*|arranc\\w*|ondas|ondulacion\\w*',
])
/**
 * Wider than the ripples within tears: waves, scales and their translations are here alone. "The
 * tire has scales" is therefore not torn by itself and goes to lookAdvice, but scales named
 * together with a tear lead to the rebound.
 */
const ripples = anyOf([
  'ripples?|waves?|scales?|scaly',
  'wellen|schuppen|geschuppt',
  'fal(e|ki|ami)|lusk(i|ami)',
  'ondas|ondulacion\\w*|escam\\w*',
])
/** What lies loose on a tread that worked well. */
const rolls = anyOf([
  'rolls?|rolled up|balls?|bobbles?|pills?|pilling|crumbs?|marbles|worms|erasers?|rubbings',
  '\\w*roll(en|chen|erl)|wurst(el|chen)|\\w*krumel\\w*|radier\\w*|fussel\\w*|wuzerl\\w*',
  'waleczk\\w*|zadzior\\w*|kul(k|eczk)\\w*|farfocl\\w*|gumk\\w* (do|po) \\w+|paproch\\w*',
  'bolit\\w*|virut\\w*|pelotill\\w*|migas|migaj\\w*|goma de borrar|rollit\\w*|pelus\\w*',
])
/**
 * Chooses between two heads in tornTireAdvice and doesn't decide whether a tire is torn; that has
 * been settled before it is tested.
 */
const coldTear = anyOf([
  'cold (tear\\w*|ripp\\w*)|tear\\w* (\\w+ )?cold',
  'kalt ?(auf)?(ge)?riss\\w*|kalt\\w* (\\w+ )?reiss\\w*',
  '(na )?zimno',
  'en frio|fri[oa]',
])
/**
 * Matches a choice, such as "more or" or "too high or", a question for the way, or a verb right
 * before the pressure with at most one word between. "Raise the pressure" matches, "raise my front
 * pressure" doesn't. The choice may be about anything, so tornTireAdvice also asks for the topic
 * of pressure.
 */
const upOrDown = anyOf([
  'too (much|little|high|low)( \\w+)? or|(up|down|more|less|higher|lower|raise|drop)( (it|the pressure|pressure|air))? or|(which|what) way|(raise|lower|drop|increase|reduce) (\\w+ )?pressure',
  'zu (viel|wenig|hoch|niedrig)( \\w+)? oder|(rauf|hoch|runter|mehr|weniger|hoher|niedriger|erhohen|senken|rein|raus)( \\w+)? oder|(druck|luft) (\\w+ )?(rauf|hoch|runter|erhohen|senken|ablassen)',
  'za (duzo|malo|wysokie|niskie)( \\w+)? (czy|albo)|(podn\\w+|zwieksz\\w+|wiecej|mniej|obniz\\w+|zmniejsz\\w+|dopompowa\\w+|spusc\\w+|w gore|w dol)( \\w+)? (czy|albo)|(podniesc|zwiekszyc|obnizyc|zmniejszyc) cisnieni\\w+',
  '(muy |demasiad[ao] )?(much|poc)[oa]( \\w+)? (o|u)|(sub\\w+|baj\\w+|mas|menos|aument\\w+)( \\w+)? (o|u)|(subo|bajo|subir|bajar) (\\w+ )?presion',
])

/**
 * Unlike upOrDown, this is enough without the topic of pressure, because the advice on heat and
 * cold already says what to do with the pressure.
 */
const hotOrCold = anyOf([
  'too (hot|cold)|(hot|cold) or',
  'zu (heiss|kalt|warm)|(heiss|kalt|warm) oder',
  'za (goraca|zimna|goraco|zimno)|(goraca|zimna) czy',
  '(muy|demasiado) (caliente|frio)|(caliente|frio) o',
])

const blue = anyOf([
  'blue(ish|ing)?',
  'blau\\w*|blaulich\\w*',
  'niebiesk\\w*|sin(y|a|e)',
  'azul\\w*',
])
/**
 * Words that tie a look to the tire. Blue, rolls and breaksUp are too common alone: "my blue bike"
 * must not bring advice on overheated rubber, "a blue shine on the edge" should.
 */
const ofEdge = anyOf([
  'edges?|sides?|rubber|tread|tire|tyre|shine|colou?r|rear|front',
  'rand|rander\\w*|kante\\w*|flanke\\w*|gummi|reifen|schimmer\\w*|verfarb\\w*',
  'krawedz\\w*|bok\\w*|gum\\w*|opon\\w*|bieznik\\w*',
  'bordes?|lados?|goma|neumatico|banda',
])
/**
 * Names a side but often no wear, so it is tested together with wears. "Only the left" could be
 * about corners, "only the left is worn" is about the tire.
 */
const oneSided = anyOf([
  '(only|just|more) (\\w+ ){0,3}(left|right|one side)|one[- ]sided|(left|right) (side|edge) (\\w+ ){0,2}(worn|gone|bald|done)',
  '(nur|mehr|starker) (\\w+ )?(links|rechts)|(nur|mehr) (\\w+ ){0,3}(linken|rechten|einer) seite|einseitig\\w*|(linke|rechte) (seite|flanke) (\\w+ ){0,2}(abgefahren|runter|hin|fertig)',
  '(tylko|bardziej) (\\w+ ){0,2}(prawej|lewej|jednej|prawa|lewa)|(lewa|prawa) (strona|krawedz) (\\w+ ){0,2}(zjechan|zuzyt|start|skonczon)\\w*',
  '(solo|mas) (\\w+ ){0,3}(derech[oa]|izquierd[oa]|un lado)|(lado|borde) (izquierdo|derecho) (\\w+ ){0,2}(gastad|comid|acabad)\\w*',
])
const wears = anyOf([
  'wear(s|ing)?|worn',
  '(ab)?nutzt?|abgenutzt|abgefahren|verschleiss\\w*',
  'zuzy\\w*|sciera\\w*|start[aey]|zjechan\\w*',
  'gast\\w*|desgast\\w*|com(e|iendo)',
])
/**
 * Turning could mean many things, so lookAdvice takes it only if this message or the one before
 * tells of wear on one side.
 */
const turned = anyOf([
  '(turn|flip|swap|reverse|spin) (it|them|this|the (tire|tyre))( round| around)?|back to front',
  '(ihn|reifen|den) (\\w+ )?(um)?drehen|umdrehen|andersrum|andersherum',
  'odwroc\\w*|obroc\\w*|przeloz\\w* (\\w+ )?na druga strone',
  'girar(lo|la)|(le |la |lo )?(dar(lo|la|le|les)?|doy)( la)? vuelta|invertir(lo|la)?|al reves',
])
const whatToDo = anyOf([
  'what (do|can|should) i do|(fix|stop|cure) (it|that|this)',
  'was (\\w+ )?(mach\\w*|tun)|dagegen',
  'co (\\w+ ){0,3}(zrobic|robic)',
  '(que|q) (\\w+ )?(hago|hacer)|arregl\\w*',
])

/** What the look of a tire tells, where it isn't torn, and what to do about ripples. */
function lookAdvice(said: string, last: string): Answering | undefined {
  // The text given as said is the message just asked: tornTireAdvice comes here only when the
  // message before is not joined to it.
  const isOneSided = oneSided.test(said) && wears.test(said)
  const isOfSide = isOneSided || (oneSided.test(last) && wears.test(last))
  const told: [boolean, Texts][] = [
    [turned.test(said) && isOfSide, texts.turnRound],
    [isOneSided, texts.oneSide],
    [blue.test(said) && ofEdge.test(said), texts.blue],
    [rolls.test(said) && ofEdge.test(said), texts.rolls],
    [ripples.test(last) && whatToDo.test(said), texts.pressureFirst],
  ]
  // Without a match this is undefined, and so is the result of lookAdvice, which leaves the
  // question to the caller.
  const text = told.find(([isMeant]) => isMeant)?.[1]
  return (
    text &&
    ((_records, { say }) => ({ head: say(text), facts: [say(texts.finished)], isGeneral: true }))
  )
}

/**
 * Used in opposite ways: asksCureOfTears refuses a question with one of these topics,
 * pressureOrDamping accepts them as the second half of its choice.
 */
const ofSetting: Topic[] = ['suspension', 'rebound', 'compression', 'setup']
/**
 * Damping in the rider's own words, for pressureOrDamping, where no topic of ofSetting was found.
 */
const ofDamping = anyOf(['damping|damper', 'dampf\\w*', 'tlumi\\w*', 'hidraulicos?|amortigua\\w*'])
const ofTire: Topic[] = ['tire', 'tires', 'frontTire', 'rearTire']

const changing = anyOf([
  'what (\\w+ ){0,4}(change|adjust|alter|tweak)',
  'was (\\w+ ){0,4}(\\w*ander\\w*|\\w*stell\\w*)',
  'co (\\w+ ){0,3}(z|po)?mieni\\w*|co (\\w+ ){0,2}(ustawi|przestawi)\\w*',
  '(que|q) (\\w+ ){0,3}(toco|tocar|cambi\\w*|ajust\\w*|regul\\w*)',
])
/** A rubber that is scratched or breaks up is torn, a side wall is a danger. */
const breaksUp = anyOf([
  'break(s|ing) up|scratched|scuffed',
  'zerkratzt|aufgerieben|ausgefranst|franst',
  'poszarpan\\w*|podrapan\\w*|strzepi\\w*',
  'romp\\w*|aran\\w*|despelleja\\w*|deshace\\w*',
])

/** "The left edge is tearing, what do I change?" */
export const asksCureOfTears = (text: string, isOfTire: boolean) => {
  const said = plain(text)
  // A caller that knows the question is about a tire passes isOfTire, so "the left edge is
  // tearing" needs no tire in its words.
  const isOfRubber = isOfTire || ofTire.some((topic) => topicsIn(text).has(topic))
  // The words in tears stand for themselves, but something scratched or breaking up could be a
  // fairing, so those need a part or feature of the tire beside them.
  const isTorn = tears.test(said) || (breaksUp.test(said) && ofEdge.test(said))
  // Each clause is judged alone. A clause that looks back, like one asking what was changed last
  // time, doesn't count, yet it doesn't spoil another clause that asks for help now. Testing the
  // whole text at once would let the past clause block the question.
  const asksNow = clausesOf(text)
    .map(plain)
    .some((one) => (changing.test(one) || whatToDo.test(one)) && !looksBack.test(one))
  // Whoever names the pressure or a setting already has a cause in mind and asks about that. As
  // pressureOrDamping requires the topic of pressure, it and asksCureOfTears can't both be true
  // for the same text.
  const isOfSetting =
    topicsIn(text).has('pressure') || ofSetting.some((one) => topicsIn(text).has(one))
  return isOfRubber && isTorn && !isOfSetting && asksNow
}

/** "It tears at the edge: pressure or damping?" */
export function pressureOrDamping({ text, category }: Pick<CoachQuestion, 'text' | 'category'>) {
  const said = topicsIn(text)
  // All four must hold: a tear, the pressure, something of the suspension, and a tire, either as
  // the category or in the words. Without the last, a torn seat in a question on setup could pass.
  return (
    tears.test(plain(text)) &&
    said.has('pressure') &&
    (ofSetting.some((topic) => said.has(topic)) || ofDamping.test(plain(text))) &&
    (category === 'tire' || ofTire.some((topic) => said.has(topic)))
  )
}

/** "It tears: more or less pressure?" */
export const asksPressureForTears = (text: string) =>
  tears.test(plain(text)) && topicsIn(text).has('pressure')

/** How the tears tell which of the two it is, with the pressures of the tire if one is meant. */
export const causeOfTears = ({ say, pressure }: Formatter, pressures?: string): Answer => ({
  head: `${say(texts.pressureBefore)} ${say(texts.pattern, { step: pressure(0.1) })}`,
  facts: [pressures, say(texts.oneSide), say(texts.finished)],
  next: say(texts.oneChange),
  isGeneral: pressures ? undefined : true,
})

const byHowMuch =
  /^(and |und |a |i |y )?((by )?how much|(um )?wie ?viel|(o |po )?ile|(en |de a )?cuanto)( (then|in|psi|bar|denn|dann|w|barach|en|each time|auf einmal|naraz|cada vez))*$/

/** "Pressure up or down?", "by how much?" */
export const stepForTorn = (asked: string, last: string, { say, pressure }: Formatter) =>
  tears.test(plain(last)) && upOrDown.test(plain(last)) && byHowMuch.test(plain(asked).trim())
    ? { head: say(texts.step, { step: pressure(0.1) }), isGeneral: true as const }
    : undefined

/** The advice for a torn tire whose cause or cure the rider names; the message before may tell that it is torn. */
export function tornTireAdvice(asked: string, last = ''): Answering | undefined {
  // True when the tear was told in the message before and this one goes on with the way, the heat
  // or the rebound. If this message tells of a tear itself, it stands alone and the one before is
  // not used.
  const goesOn =
    !tears.test(plain(asked)) &&
    tears.test(plain(last)) &&
    (upOrDown.test(plain(asked)) || hotOrCold.test(plain(asked)) || topicsIn(asked).has('rebound'))
  // A follow-up on the rebound alone must not inherit the pressure. After "it tears, pressure up
  // or down?" comes "is it the rebound?": joined, the two would match the branch for pressure
  // below and repeat its advice. Kept apart, the new question reaches the branch for rebound.
  const isOfRebound = topicsIn(asked).has('rebound') && !topicsIn(asked).has('pressure')
  // Other follow-ups need what was said before. After "it tears, is it the pressure?", a bare "up
  // or down?" names neither tear nor pressure; joined, the text has both, and the branch for
  // pressure can match.
  const text = goesOn && !isOfRebound ? `${last}. ${asked}` : asked
  const said = plain(text)
  const topics = topicsIn(text)
  // goesOn must be tested too: for a follow-up on the rebound the text is this message alone,
  // which has no tear in it, and without the test it would be sent to lookAdvice.
  if (!tears.test(said) && !goesOn) return lookAdvice(said, plain(last))
  // This comes before the rebound, so a question that names both but asks which way to go with the
  // pressure gets the answer on pressure.
  if ((topics.has('pressure') && upOrDown.test(said)) || hotOrCold.test(said)) {
    // Advice to go down is given only if the rider speaks of cold. Otherwise the head tells how to
    // see from the tear whether less pressure is right.
    const head = coldTear.test(said) ? texts.coldTear : texts.anyTear
    // The functions returned here choose no text any more: everything about the question is
    // settled, and say only puts it in the rider's language.
    return (_records, { say }) => ({
      head: say(head),
      facts: [say(texts.finished)],
      isGeneral: true,
    })
  }
  // tears come from the heat: only even ripples may come from the rebound
  if (topics.has('pressure') && topics.has('rebound') && !ripples.test(said))
    return (_records, formatter) => causeOfTears(formatter)
  // What is left here is a tear without a question on heat or the way of the pressure. "Ripples,
  // is it pressure or rebound?" skips causeOfTears because of the ripples and gets the rebound. A
  // plain "my tire tears" names no cause, so the result is undefined.
  return topics.has('rebound') || ripples.test(said)
    ? (_records, { say }) => ({
        head: say(texts.rebound),
        facts: [say(texts.finished)],
        next: say(texts.pressureFirst),
        isGeneral: true,
      })
    : undefined
}
