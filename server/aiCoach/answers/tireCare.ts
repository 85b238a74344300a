/*
 * Answers general questions about caring for tires: how long and how hot to warm them, what torn
 * or uneven rubber tells, and how to begin on new ones. Fixed sentences in four languages hold the
 * advice; the rider's records are read just to choose between them. The matchers decide whether a
 * question is meant for these answers, and the answer functions then pick texts and pass them
 * through the formatter's say. Each answer is marked isGeneral, since it gives common advice and
 * not figures from the records.
 */
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { isRainTire } from '../../tires/isRainTire'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import type { Answering } from './answerParts'
import type { FigureAnswering } from './figureAnswers'
import { tireName } from './tireRecords'

/**
 * The figures stand inside the sentences, so a change to 80 °C or 40 °C has to be made in four
 * languages, and both in the text for one tire and in the general warmers text. The slots {tire}
 * and {step} are filled by the callers and must keep their names in each language. With satisfies,
 * every entry is checked against Texts while the keys stay known, so a misspelt texts.something
 * fails to compile.
 */
const texts = {
  warmersOfDry: {
    en: '{tire}: about an hour in the warmers at 80 °C, until the rim is warm too.',
    pl: '{tire}: około godziny w kocach w 80 °C, aż ciepła będzie też felga.',
    de: '{tire}: etwa eine Stunde bei 80 °C in den Wärmern, bis auch die Felge warm ist.',
    es: '{tire}: una hora más o menos en los calentadores a 80 °C, hasta que la llanta también esté caliente.',
  },
  warmersOfRain: {
    en: '{tire} is a rain tire: it needs no warmers, and if you use them, 40 °C at most.',
    pl: '{tire} to opona deszczowa: nie potrzebuje koców, a jeśli już, to najwyżej 40 °C.',
    de: '{tire} ist ein Regenreifen: Er braucht keine Wärmer, und wenn doch, dann höchstens 40 °C.',
    es: '{tire} es un neumático de lluvia: no necesita calentadores o, si los usas, a 40 °C como mucho.',
  },
  warmers: {
    en: 'Slicks and dry tires stay in the warmers for about an hour at 80 °C, until the rim is warm too. Rain tires need none, or 40 °C at most.',
    pl: 'Slicki i opony na suchy tor grzej około godziny w 80 °C, aż ciepła będzie też felga. Opony deszczowe nie potrzebują koców, a jeśli już, to najwyżej 40 °C.',
    de: 'Slicks und Trockenreifen bleiben etwa eine Stunde bei 80 °C in den Wärmern, bis auch die Felge warm ist. Regenreifen brauchen keine, und wenn doch, dann höchstens 40 °C.',
    es: 'Los slicks y neumáticos de seco están una hora más o menos en los calentadores a 80 °C, hasta que la llanta también esté caliente. Los de lluvia no los necesitan, o a 40 °C como mucho.',
  },
  between: {
    en: 'Between the sessions of a day they stay on: cooling down again and again ages the rubber.',
    pl: 'Między sesjami tego samego dnia koce zostają: każde stygnięcie postarza gumę.',
    de: 'Zwischen den Turns eines Tages bleiben sie drauf: Jedes Abkühlen lässt das Gummi altern.',
    es: 'Entre las tandas del mismo día se dejan puestos: cada enfriamiento envejece la goma.',
  },
  fresh: {
    en: 'New tires are slippery: two or three gentle laps, leaning over a little further each time, before you push.',
    pl: 'Nowe opony są śliskie: najpierw dwa, trzy spokojne okrążenia, za każdym razem z trochę większym złożeniem.',
    de: 'Neue Reifen sind rutschig: erst zwei, drei ruhige Runden, jedes Mal mit etwas mehr Schräglage.',
    es: 'Los neumáticos nuevos resbalan: primero dos o tres vueltas suaves, cada vez con un poco más de inclinación.',
  },
  maker: {
    en: 'If the maker of your tires says otherwise, that counts. Set the pressure when they are warm, just before you go out.',
    pl: 'Jeśli producent Twoich opon podaje co innego, liczy się to. Ciśnienie ustaw na ciepłych oponach, tuż przed wyjazdem.',
    de: 'Gibt der Hersteller deiner Reifen etwas anderes an, gilt das. Den Druck stellst du am warmen Reifen ein, kurz bevor du rausfährst.',
    es: 'Si el fabricante de tus neumáticos indica otra cosa, vale eso. Ajusta la presión en caliente, justo antes de salir.',
  },
  wear: {
    en: 'Deep tears with sharp edges mostly come from a tire that is too cold inside: {step} less, and longer in the warmers. Shallow, smeared ones with a blue shine come from one that is too hot: {step} more.',
    pl: 'Głębokie rozdarcia o ostrych krawędziach to zwykle opona za zimna w środku: o {step} mniej i dłużej w kocach. Płytkie i rozmazane, z niebieskim połyskiem, to opona za gorąca: o {step} więcej.',
    de: 'Tiefe Risse mit scharfen Kanten kommen meist von einem Reifen, der innen zu kalt ist: {step} weniger und länger in die Wärmer. Flache, verschmierte mit blauem Schimmer kommen von einem zu heißen: {step} mehr.',
    es: 'Los desgarros profundos con bordes afilados suelen ser de un neumático demasiado frío por dentro: {step} menos y más rato en los calentadores. Los superficiales y derretidos, con brillo azul, de uno demasiado caliente: {step} más.',
  },
  oneSide: {
    en: 'More wear on one side is normal where most corners go that way.',
    pl: 'Większe zużycie z jednej strony jest normalne tam, gdzie większość zakrętów idzie w tę stronę.',
    de: 'Mehr Verschleiß auf einer Seite ist normal, wo die meisten Kurven in diese Richtung gehen.',
    es: 'Más desgaste en un lado es normal donde la mayoría de las curvas van hacia ahí.',
  },
  picture: {
    en: 'Measure the pressure right after the session, change only one thing, stay within what the maker gives, and look at the tire again after the next one.',
    pl: 'Zmierz ciśnienie zaraz po sesji, zmień tylko jedną rzecz, trzymaj się wartości producenta i obejrzyj oponę po następnej.',
    de: 'Miss den Druck gleich nach dem Turn, ändere nur eines, bleib bei den Werten des Herstellers und sieh dir den Reifen nach dem nächsten wieder an.',
    es: 'Mide la presión justo después de la tanda, cambia una sola cosa, quédate en lo que indica el fabricante y vuelve a mirar el neumático tras la siguiente.',
  },
  rolls: {
    en: 'Little rolls of rubber at the edge are normal after a quick session.',
    pl: 'Małe wałeczki gumy na krawędzi to normalny widok po szybkiej sesji.',
    de: 'Kleine Gummiröllchen am Rand sind nach einem schnellen Turn normal.',
    es: 'Las bolitas de goma en el borde son normales tras una tanda rápida.',
  },
  rain: {
    en: 'A rain tire tears in strips when it gets too hot, as on a track that dries.',
    pl: 'Opona deszczowa rwie się w paski, gdy robi się za gorąca, na przykład na schnącym torze.',
    de: 'Ein Regenreifen reißt in Streifen, wenn er zu heiß wird, etwa auf abtrocknender Strecke.',
    es: 'Un neumático de lluvia se rompe en tiras cuando se calienta demasiado, como en una pista que se seca.',
  },
  finished: {
    en: 'Cords, cuts or bulges: not one more lap.',
    pl: 'Widać osnowę, nacięcia albo wybrzuszenia: ani jednego okrążenia więcej.',
    de: 'Gewebe, Schnitte oder Beulen: keine Runde mehr.',
    es: 'Lonas, cortes o bultos: ni una vuelta más.',
  },
} satisfies Record<string, Texts>

/**
 * One pattern for each language, in the order English, German, Polish, Spanish, which differs from
 * the order in the texts above. They are written without accents, and asksOfWarmers tests its text
 * as it comes, whereas asksToScrubIn calls plain itself. So whoever calls asksOfWarmers has to
 * pass text that is already free of accents, or a word such as "grzałka" is missed.
 */
export const onWarmers = anyOf([
  'warmers?|blankets?|cook|cooked',
  'heizdecken?|(reifen)?warmern?|reifenheizer\\w*',
  'koc(e|y|ach|ow|em|u|yk\\w*)?|grzalk\\w+|podgrzewacz\\w*',
  'calentador(es)?|mantas?',
])
/**
 * A word for warmers is not enough by itself. One of these topics, or a word of need from the next
 * pattern, has to come with it, which is what keeps "are the warmers packed?" out.
 */
const ofHeating: Topic[] = ['temperature', 'hot', 'long', 'clock']
const needed = anyOf(['needs?', 'brauch\\w*|muss', 'potrzeb\\w+|trzeba', 'necesita|hacen? falta'])

/** "How hot do the warmers have to be for this one?", but not "are the warmers packed?" */
export const asksOfWarmers = ({ said }: Pick<Scope, 'said'>, text: string) =>
  onWarmers.test(text) && (ofHeating.some((topic) => said.has(topic)) || needed.test(text))

/**
 * Any of these topics turns the answer from the tire of the page to the general text. The plural
 * topic 'tires' is among them, so a question about tires at large gets the general text even on
 * the page of a single one.
 */
const otherKinds: Topic[] = ['rainTire', 'rainKind', 'slick', 'wet', 'tires']

/** How long and how hot tires are warmed before a session: the one of the page, unless a question names others. */
export const tireWarmers: FigureAnswering = (records, { say }, { category, related, said }) => {
  // The category is tested inside the search, so on a page that is not about a tire nothing is
  // found and the general text follows, even if related.tire is set.
  const own = records.tires().find(({ id }) => category === 'tire' && id === related.tire)
  const isOfOthers = otherKinds.some((topic) => said.has(topic))
  // The tire of the page counts only if its type is known, it is not retired and the question
  // names no others. Without a type there is no telling which of the two warming rules applies, so
  // the general text, which gives both, is the fallback.
  const tire = own?.type && own.status !== 'Retired' && !isOfOthers ? own : undefined
  // False also when there is no tire to speak of. The lines below rely on that: the general text
  // keeps the advice on pauses and on the maker.
  const isForRain = !!tire && isRainTire(tire)
  // The missing tire has to be checked first, because isForRain being false does not mean that a
  // dry tire was found.
  const text = !tire ? texts.warmers : isForRain ? texts.warmersOfRain : texts.warmersOfDry
  // A dry tire with 12 laps gets its own head, the advice for pauses between sessions and the
  // maker's note, but not the one for new tires. A rain tire with 0 laps gets its head and the
  // new-tire advice, with no next. Without a tire, laps is undefined, so the new-tire advice is
  // given as well.
  return {
    head: say(text, { tire: tire ? tireName(tire) : '' }),
    facts: [!isForRain && say(texts.between), !tire?.laps && say(texts.fresh)],
    next: isForRain ? undefined : say(texts.maker),
    isGeneral: true,
  }
}

/** What torn or uneven rubber tells, and what to change. */
export const curesOfTears = ({ say, pressure }: Formatter): Answer => ({
  head: say(texts.wear, { step: pressure(0.1) }),
  facts: [say(texts.oneSide), say(texts.rolls), say(texts.rain), say(texts.finished)],
  next: say(texts.picture),
  isGeneral: true,
})

/**
 * Fits the cure into the shape of the other figure answers. Records and scope are left aside, so
 * the advice is the same for each tire; the formatter is needed because it writes the pressure
 * step, one and the same 0.1 for less and for more.
 */
export const tireWear: FigureAnswering = (_records, formatter) => curesOfTears(formatter)

const scrubbingIn = anyOf([
  'how (many|long) (\\w+ ){0,6}before (i|we|you) (\\w+ )?(push|go for it|attack|open|lean|send)\\w*|(scrub|break|bed)(bing|ing|ding)? (\\w+ ){0,4}in(?! (the )?(wet|rain|dry|cold|heat))',
  'ein(zu)?fahren|anrauen|anzurauen|(wie ?viele?|wie lange) (\\w+ ){0,5}(bis|bevor|ehe) (ich|i|man) (\\w+ ){0,3}(gas|angreif|druck|attack|heiz|voll)\\w*',
  'dotrzec(?! (na|do))|docierac|dotarci\\w+|docierani\\w+|ile (\\w+ ){0,5}zanim (\\w+ )?(cisn|atak|odkrec|poloz|zloz|dam)\\w*',
  '(?<!(cuanto|que) )rodaje(?! (\\w+ )?(lleva|tiene))|quitar\\w* (\\w+ ){0,2}cera|rodar(la|lo|las|los)? con (cuidado|calma)|cuant[oa]s? (\\w+ ){0,5}antes de (apretar|atacar|darle|tumbar|tirar)',
])
/**
 * Engines, brakes, clutches and chains are run in with the same verbs, so a match here vetoes the
 * question. A part that is not listed gets past this check and is then held back only by the need
 * for a tire.
 */
const otherParts = anyOf([
  'engine|motor|piston\\w*|brakes?|pads?|discs?|clutch|chain',
  'bremse?n?|belage|bremsbelage|scheiben?|kolben|kupplung|kette',
  'silnik\\w*|klock\\w*|tarcz\\w*|tlok\\w*|sprzegl\\w*|lancuch\\w*',
  'pastillas?|discos?|piston\\w*|embrague|cadena',
])
const ofTires = anyOf([
  'tires?|tyres?|slicks?',
  '\\w*reifen',
  'opon\\w*|gum\\w*',
  'neumaticos?|gomas?',
])

/** "How many laps to scrub it in?", but not "how do I run in the engine?" */
export const asksToScrubIn = (text: string, isAboutTire: boolean) => {
  // The patterns have no accents, so the question is brought into plain form once and the same
  // string is used for the three tests.
  const said = plain(text)
  // The veto holds even if a tire is meant or named: a question with both "tires" and "brakes" in
  // it is turned down. Beyond that, either the caller's isAboutTire or a word for tires is enough.
  return scrubbingIn.test(said) && !otherParts.test(said) && (isAboutTire || ofTires.test(said))
}

/** How to begin on new tires. */
export const newTires: Answering = (_records, { say }) => ({
  head: say(texts.fresh),
  next: say(texts.maker),
  isGeneral: true,
})
