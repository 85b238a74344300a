/** What the marshals' flags mean, each by its own colours. Organizers differ, so the briefing of the event counts. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { atFlags, whatToDoThen } from './atFlags'
import { otherFlag } from './furtherAsked'
import type { Explained } from './glossary'

/**
 * Every group here is a piece of regex source, not a RegExp, and the (?:…) around it keeps its
 * alternatives together once it is pasted into a longer pattern. Without it, "red flag" would fall
 * apart into separate branches. The short form comes first, so "flaga" is first read as "flag"; a
 * word boundary behind it then sends the engine back to flag\w+. "fladze" stands apart because its
 * stem changes and flag\w+ can't reach it.
 */
export const flag = '(?:flags?|flagg?en?|flagge|fahnen?|flag\\w+|fladze|banderas?)'
/**
 * The alternatives hold no space, so flagAsked.ts can also test them against a single word of a
 * message. "stripe[dy]" takes in "striped" and "stripey", and the Polish endings are spelled out
 * after "pask" where a bare \w* would let in unrelated words.
 */
export const stripes =
  '(?:stripes?|stripe[dy]|streifen|gestreift\\w*|pask(?:i|ami|u|ow)|pasy|pasami|pasiast\\w+|rayas?|franjas?)'
/**
 * The shape behind the colour may be left out, so "orange flag" and "orange disc on the flag" both
 * carry this sign. A pattern that looks at one word at a time can match just the colour, because
 * the shape needs a space before it; that is why flagAsked.ts lists "disc", "punkt" and the like
 * on their own as well.
 */
export const orange =
  '(?:(?:orange\\w*|meatball|pomaranczow\\w+|naranjas?)(?: (?:disc|dot|circle|spot|punkt\\w*|kreis|kol\\w+|krop\\w+))?)'
/** "The black one with the dot" */
const dotted =
  '(?:black|schwarze?n?|czarn\\w+|negras?) (?:\\w+ ){0,4}(?:disc|dot|circle|punkt|kreis|krop\\w+|kolk\\w+|circulo|punto)'
/**
 * These words stay out of the joined colours below, so a pattern that wants both has to name both,
 * as colourAlone in flagAsked.ts does. "szachownic\w+" needs at least one more letter, which any
 * case ending gives. The entry for the finish repeats the Polish and the Spanish word without a
 * flag beside it, since they name that flag by themselves.
 */
export const checks = '(?:chequered|checkered|chequers|karierte?\\w*|szachownic\\w+|cuadros)'
/**
 * The single letters "i", "z" and "y" would turn up inside many words, so a pattern has to put
 * spaces around this one, as ofTwo does. There it may be left out before the flag word but not
 * after it: "yellow red flag" and "flag yellow and red" both fit, "flag yellow red" does not.
 */
export const and = '(?:and|with|und|mit|i|z|y|con)'

/** A flag of two colours, named side by side. */
const ofTwo = (one: string, other: string) =>
  `(?:${one} (?:${and} )?${other}|${other} (?:${and} )?${one}) ${flag}|${flag} (?:${one} ${and} ${other}|${other} ${and} ${one})`
/**
 * Colour and flag have to be neighbours, in either order: "red flag" and "bandera roja" fit, "the
 * flag is red" does not. The two branches have no group around them, so whoever builds a RegExp
 * from this must add one, as namedFlags does. flagAsked.ts also compares the resulting string with
 * an entry's words to find the flags that forbid overtaking. If the yellow or red entry got a
 * further alternative in its words, that comparison would fail and the "No" before the answer
 * would be lost without an error.
 */
export const coloured = (colour: string) => `${colour} ${flag}|${flag} ${colour}`

/**
 * All colours are written in lower case and without accents, and flagAsked.ts builds its patterns
 * without the i flag, so a text has to be brought into that form before it is tested. The German
 * endings are limited to "rot", "rote", "roten" and "roter", which with a word boundary keeps
 * longer words that begin with "rot" out.
 */
export const red = '(?:red|rot(?:e[nr]?)?|czerwon\\w+|roj[oa]s?)'
/**
 * Next to red this makes another flag: "red and yellow flag" fits ofTwo(yellow, red) in the first
 * entry, though "yellow flag" in it would fit the plain yellow one too. Whoever takes the first
 * match, as flagNamed does, therefore gets the slippery track, and the yellow entry has to stay
 * below it.
 */
export const yellow = '(?:yellow|gelb(?:e[nr]?)?|zolt\\w+|amarill[oa]s?)'
/**
 * Three entries speak of a black flag: with an orange disc, half white, and plain. "Black flag
 * with an orange disc" holds "black flag" as well, so the plain entry must come after the other
 * two; otherwise a rider with a defect would be told that he is called in.
 */
const black = '(?:black|schwarz(?:e[nr]?)?|czarn\\w+|negr[oa]s?)'
/** In German, "weiß" is also "know". */
const white =
  '(?:white|(?<!\\bich )weiss(?:e[nr]?)?(?! (?:ich|man|nicht|jemand|ob)\\b)|bial\\w+|blanc[oa]s?)'
/**
 * Spanish needs its own plural here, "azules", since the word has no ending for gender. Black,
 * white, blue and green are not exported; other files get them through the joined colours.
 */
const blue = '(?:blue|blau(?:e[nr]?)?|niebiesk\\w+|azul(?:es)?)'
/**
 * An umlaut counts as its bare letter: "grün" has to arrive as "grun" to be found. The same holds
 * for the other words here that are written with accents.
 */
const green = '(?:green|grun(?:e[nr]?)?|zielon\\w+|verdes?)'

/**
 * This is a bare row of alternatives, so it needs a group around it wherever it is used. A colour
 * added here takes effect in three ways: besideSign may pass over it before the flag word,
 * colourAlone in flagAsked.ts puts "flag" behind it, and besideFlags accepts it in a plain
 * question. "If red do i stop" becomes "if red flag do i stop flag", which coloured(red) then
 * finds. Orange is left out, because it is the sign on a flag and has its own pattern.
 */
export const colours = [red, yellow, black, white, blue, green].join('|')

/** Flag and sign in either order, a few words apart: "a yellow flag with red stripes". */
const besideSign = (sign: string) =>
  `(?:(?:${colours}|${and}) )*(?:${flag} (?:\\w+ ){0,6}${sign}|${sign} (?:(?!${flag})\\w+ ){0,4}${flag})`

/**
 * flagTexts recognizes this answer by identity, not by its wording, and then gives it alone,
 * without a "No" in front. An entry that should behave so must point to this very object; a copy
 * would be treated as the text of one flag. It sums up the entries below, so a meaning that
 * changes there has to change here in all four languages. Which flag is meant stays open here, so
 * flagNamed leaves the last entry, which has this text, out of its search.
 */
export const allFlags: Texts = {
  en: 'Yellow: danger ahead, slow down and don’t overtake. Yellow with red stripes: slippery track. Red: the session is stopped, ride slowly to the pits. Blue: a faster rider is about to pass. White: a slow vehicle on the track. Black: come in to the pits. Black with an orange disc: your motorcycle has a defect, leave the track. Green: clear again. Chequered: the session is over. The event’s briefing counts.',
  pl: 'Żółta: zagrożenie, zwolnij i nie wyprzedzaj. Żółta z czerwonymi paskami: ślisko. Czerwona: sesja przerwana, wróć powoli do boksu. Niebieska: zaraz wyprzedzi Cię ktoś szybszy. Biała: wolny pojazd na torze. Czarna: zjedź do boksu. Czarna z pomarańczowym kołem: usterka Twojego motocykla, opuść tor. Zielona: znów wolne. Szachownica: koniec sesji. Liczy się to, co powiedzą na odprawie.',
  de: 'Gelb: Gefahr voraus, langsamer und nicht überholen. Gelb mit roten Streifen: rutschige Strecke. Rot: Abbruch, langsam an die Box. Blau: Gleich überholt ein Schnellerer. Weiß: langsames Fahrzeug auf der Strecke. Schwarz: an die Box kommen. Schwarz mit orangem Punkt: Defekt an deinem Motorrad, Strecke verlassen. Grün: wieder frei. Kariert: Die Session ist zu Ende. Es gilt, was die Fahrerbesprechung sagt.',
  es: 'Amarilla: peligro, afloja y no adelantes. Amarilla con rayas rojas: pista deslizante. Roja: tanda detenida, vuelve despacio al box. Azul: va a pasarte alguien más rápido. Blanca: un vehículo lento en pista. Negra: entra a boxes. Negra con círculo naranja: avería en tu moto, sal de la pista. Verde: pista libre otra vez. A cuadros: fin de la tanda. Manda lo que digan en el briefing.',
}

/** "And do I have to stop?" */
export const haveToStop = anyOf([
  'stop',
  'anhalten|stehen ?bleiben|halten',
  'zatrzym\\w*|stanac|stawac',
  'parar|paro|detener\\w*',
])
/**
 * This has to hold for every flag at once, because the same text hangs on all entries. "On the
 * track itself" matters: the flag with the orange disc does ask the rider to stop, but off the
 * track. When the question about stopping already comes together with the flag, flagTexts puts its
 * own short "No" before the meaning instead.
 */
const whoStops: Texts = {
  en: 'Never stop on the track itself. Red, chequered and black bring you to the pits, at an easy pace; at the others you ride on as they say.',
  pl: 'Nigdy nie zatrzymuj się na samym torze. Czerwona, szachownica i czarna sprowadzają do boksu, w spokojnym tempie; przy pozostałych jedziesz dalej tak, jak każą.',
  de: 'Halt nie auf der Strecke selbst an. Rot, Kariert und Schwarz holen dich in ruhigem Tempo an die Box; bei den anderen fährst du weiter, wie sie es sagen.',
  es: 'Nunca pares en la propia pista. La roja, la de cuadros y la negra te llevan a boxes a ritmo tranquilo; con las demás sigues rodando como indican.',
}

/** "And what if I don't see one?" */
const missing = anyOf([
  '(miss|overlook|don t (see|notice)|not (see|notice)|forget)\\w*',
  'uberseh\\w*|verpass\\w*|nicht (\\w+ )?(seh|bemerk|mitkrieg)\\w*|vergess\\w*',
  'przeocz\\w*|przegap\\w*|nie (\\w+ )?(zauwaz|widz|zobacz)\\w*|zapomn\\w*',
  '(no|sin) (\\w+ )?(ve|mir|dar)\\w*|se me (pasa|escapa|olvida)\\w*|me (la )?(pierdo|salto|paso)',
])
/**
 * No colour is named here, so the text fits behind any entry. It gives two ways to notice a flag:
 * looking at the known posts before braking, and, should that fail, reading the other riders. A
 * pattern such as "don t see" expects the apostrophe to have become a space.
 */
const seeingThem: Texts = {
  en: 'Learn where the marshals stand in your first laps, and glance at each post as you come up to it, on the straight before you brake. If others suddenly slow down or raise a hand, slow down too: they have seen one.',
  pl: 'Na pierwszych okrążeniach zapamiętaj, gdzie stoją sędziowie, i zerkaj na każdy punkt, dojeżdżając do niego, na prostej przed hamowaniem. Jeśli inni nagle zwalniają albo podnoszą rękę, też zwolnij: widzieli flagę.',
  de: 'Merk dir in den ersten Runden, wo die Streckenposten stehen, und schau jeden kurz an, wenn du auf ihn zufährst, auf der Geraden vor dem Bremsen. Werden andere plötzlich langsamer oder heben die Hand, werd auch langsamer: Sie haben eine gesehen.',
  es: 'En las primeras vueltas, quédate con dónde están los comisarios y echa un vistazo a cada puesto al acercarte, en la recta, antes de frenar. Si otros aflojan de golpe o levantan la mano, afloja también: han visto una.',
}

const next = [
  { said: haveToStop, text: whoStops },
  { said: missing, text: seeingThem },
]

const sign = (words: string, then: Texts, text: Texts): Explained => ({
  words,
  text,
  isSign: true,
  more: [{ said: otherFlag, text: allFlags }, ...next, { said: whatToDoThen, text: then }],
})

/** Flags of two colours come before those of one. */
export const flags: Explained[] = [
  sign(
    `${besideSign(stripes)}|${ofTwo(yellow, red)}|(?:slippery|oil) flag|olflagge`,
    atFlags.slippery,
    {
      en: 'A yellow flag with red stripes means a slippery track ahead: oil, gravel, water or rain. Slow down, brake and lean less there, and make no sudden inputs. What the event’s briefing says counts.',
      pl: 'Żółta flaga z czerwonymi paskami oznacza śliską nawierzchnię: olej, żwir, wodę albo deszcz. Zwolnij, mniej hamuj i mniej się tam składaj, bez gwałtownych ruchów. Liczy się to, co powiedzą na odprawie.',
      de: 'Die gelbe Flagge mit roten Streifen heißt rutschige Strecke voraus: Öl, Kies, Wasser oder Regen. Werd langsamer, brems dort sanfter, fahr mit weniger Schräglage und mach nichts ruckartig. Es gilt, was die Fahrerbesprechung sagt.',
      es: 'La bandera amarilla con rayas rojas avisa de pista deslizante: aceite, grava, agua o lluvia. Afloja, frena e inclina menos ahí y no hagas nada brusco. Manda lo que digan en el briefing.',
    },
  ),
  sign(`${besideSign(orange)}|${dotted}`, atFlags.defect, {
    en: 'A black flag with an orange disc means that your motorcycle has a defect that endangers you or others, such as a loss of oil. Leave the racing line at once, slow down and stop off the track in a safe place. What the event’s briefing says counts.',
    pl: 'Czarna flaga z pomarańczowym kołem oznacza usterkę Twojego motocykla, groźną dla Ciebie albo innych, na przykład wyciek oleju. Od razu zjedź z linii, zwolnij i zatrzymaj się poza torem w bezpiecznym miejscu. Liczy się to, co powiedzą na odprawie.',
    de: 'Die schwarze Flagge mit orangem Punkt heißt: Dein Motorrad hat einen Defekt, der dich oder andere gefährdet, etwa Ölverlust. Verlass sofort die Ideallinie, werd langsamer und halt neben der Strecke an einer sicheren Stelle an. Es gilt, was die Fahrerbesprechung sagt.',
    es: 'La bandera negra con círculo naranja significa que tu moto tiene una avería peligrosa para ti o para otros, como una fuga de aceite. Sal enseguida de la trazada, afloja y para fuera de la pista en un lugar seguro. Manda lo que digan en el briefing.',
  }),
  sign(`${besideSign(checks)}|zielflagge|szachownic\\w+|cuadros`, atFlags.finish, {
    en: 'The chequered flag ends the session: ride one more lap at an easy pace, let everything cool down, and come in.',
    pl: 'Flaga w szachownicę kończy sesję: przejedź jeszcze jedno okrążenie w spokojnym tempie, daj wszystkiemu ostygnąć i zjedź.',
    de: 'Die Zielflagge beendet die Session: Fahr noch eine ruhige Runde, lass alles abkühlen und komm rein.',
    es: 'La bandera a cuadros termina la tanda: da una vuelta más a ritmo tranquilo, deja que todo se enfríe y entra.',
  }),
  sign(
    `${ofTwo(black, white)}|schwarz ?weisse?n? ${flag}|czarno ?bial\\w+ ${flag}`,
    atFlags.warning,
    {
      en: 'A flag that is half black and half white is a warning for the way you ride: the next time, you may be called in. What the event’s briefing says counts.',
      pl: 'Flaga w połowie czarna, w połowie biała to ostrzeżenie za sposób jazdy: następnym razem możesz zostać wezwany do boksu. Liczy się to, co powiedzą na odprawie.',
      de: 'Die halb schwarze, halb weiße Flagge ist eine Verwarnung für deine Fahrweise: Beim nächsten Mal kannst du an die Box gerufen werden. Es gilt, was die Fahrerbesprechung sagt.',
      es: 'La bandera mitad negra y mitad blanca es un aviso por tu forma de pilotar: a la próxima pueden llamarte a boxes. Manda lo que digan en el briefing.',
    },
  ),
  sign(coloured(yellow), atFlags.danger, {
    en: 'A yellow flag means danger ahead, such as a fallen rider: slow down, don’t overtake, and be ready to stop. It holds until you see a green flag. What the event’s briefing says counts.',
    pl: 'Żółta flaga ostrzega przed zagrożeniem, na przykład po upadku: zwolnij, nie wyprzedzaj i bądź w gotowości do zatrzymania. Obowiązuje, aż zobaczysz zieloną. Liczy się to, co powiedzą na odprawie.',
    de: 'Die gelbe Flagge heißt Gefahr voraus, etwa ein Sturz: langsamer fahren, nicht überholen und bereit sein, anzuhalten. Sie gilt, bis du Grün siehst. Es zählt, was die Fahrerbesprechung sagt.',
    es: 'La bandera amarilla avisa de peligro más adelante, como un piloto caído: afloja, no adelantes y prepárate para parar. Vale hasta que veas una verde. Manda lo que digan en el briefing.',
  }),
  sign(coloured(red), atFlags.stopped, {
    en: 'A red flag stops the session: raise a hand, slow down without braking hard, don’t overtake, and ride back to the pits. What the event’s briefing says counts.',
    pl: 'Czerwona flaga przerywa sesję: podnieś rękę, zwolnij bez ostrego hamowania, nie wyprzedzaj i wróć spokojnie do boksu. Liczy się to, co powiedzą na odprawie.',
    de: 'Die rote Flagge bricht die Session ab: Heb die Hand, werd ohne scharfes Bremsen langsamer, überhol nicht und fahr zurück an die Box. Es gilt, was die Fahrerbesprechung sagt.',
    es: 'La bandera roja detiene la tanda: levanta la mano, afloja sin frenar fuerte, no adelantes y vuelve despacio al box. Manda lo que digan en el briefing.',
  }),
  sign(coloured(blue), atFlags.letPast, {
    en: 'A blue flag tells you that a faster rider is about to pass. Hold your line and don’t brake suddenly: he finds the way past. In a race he laps you, so let him through at the next chance, without swerving. What the event’s briefing says counts.',
    pl: 'Niebieska flaga mówi, że zaraz wyprzedzi Cię ktoś szybszy. Trzymaj swoją linię i nie hamuj nagle: to on szuka drogi. W wyścigu to dublowanie, więc przepuść go przy najbliższej okazji, bez gwałtownego zjeżdżania. Liczy się to, co powiedzą na odprawie.',
    de: 'Die blaue Flagge zeigt dir, dass gleich ein Schnellerer überholt. Halt deine Linie und brems nicht plötzlich: Den Weg vorbei sucht er. Im Rennen wirst du überrundet, also lass ihn bei nächster Gelegenheit durch, ohne auszuweichen. Es gilt, was die Fahrerbesprechung sagt.',
    es: 'La bandera azul avisa de que va a pasarte alguien más rápido. Mantén tu trazada y no frenes de golpe: es él quien busca por dónde pasar. En carrera te está doblando, así que déjalo pasar en cuanto puedas, sin apartarte de golpe. Manda lo que digan en el briefing.',
  }),
  sign(coloured(black), atFlags.calledIn, {
    en: 'A black flag, mostly shown with a start number, is for one rider: he comes in to the pits at once, at an easy pace, and reports to the race control. What the event’s briefing says counts.',
    pl: 'Czarna flaga, zwykle z numerem startowym, dotyczy jednego zawodnika: od razu zjeżdża spokojnie do boksu i zgłasza się do dyrekcji. Liczy się to, co powiedzą na odprawie.',
    de: 'Die schwarze Flagge, meist mit einer Startnummer gezeigt, gilt einem einzelnen Fahrer: Er kommt sofort in ruhigem Tempo an die Box und meldet sich bei der Rennleitung. Es gilt, was die Fahrerbesprechung sagt.',
    es: 'La bandera negra, casi siempre con un dorsal, es para un solo piloto: entra enseguida a boxes, a ritmo tranquilo, y se presenta en dirección de carrera. Manda lo que digan en el briefing.',
  }),
  sign(coloured(white), atFlags.slowVehicle, {
    en: 'A white flag mostly means a slow vehicle on the track, such as an ambulance: slow down and pass it with plenty of room. In some races it shows the last lap instead, so the event’s briefing counts.',
    pl: 'Biała flaga zwykle oznacza wolny pojazd na torze, na przykład karetkę: zwolnij i omiń go z dużym zapasem. W niektórych wyścigach oznacza ostatnie okrążenie, więc liczy się to, co powiedzą na odprawie.',
    de: 'Die weiße Flagge heißt meist: langsames Fahrzeug auf der Strecke, etwa ein Krankenwagen. Werd langsamer und fahr mit viel Abstand vorbei. In manchen Rennen zeigt sie die letzte Runde an, darum gilt, was die Fahrerbesprechung sagt.',
    es: 'La bandera blanca suele avisar de un vehículo lento en pista, como una ambulancia: afloja y pásalo con mucho espacio. En algunas carreras indica la última vuelta, así que manda lo que digan en el briefing.',
  }),
  sign(coloured(green), atFlags.clear, {
    en: 'A green flag means that the track is clear: a danger is past, and you may overtake again. What the event’s briefing says counts.',
    pl: 'Zielona flaga oznacza wolny tor: zagrożenie minęło i znów wolno wyprzedzać. Liczy się to, co powiedzą na odprawie.',
    de: 'Die grüne Flagge heißt freie Strecke: Die Gefahr ist vorbei, und du darfst wieder überholen. Es gilt, was die Fahrerbesprechung sagt.',
    es: 'La bandera verde significa pista libre: el peligro ha pasado y puedes volver a adelantar. Manda lo que digan en el briefing.',
  }),
  {
    words:
      '((track|marshal) )?flags?( colou?rs)?|flaggen|flaggensignale|flagi|(kolory )?flag|banderas',
    isSign: true,
    text: allFlags,
    more: next,
  },
]
