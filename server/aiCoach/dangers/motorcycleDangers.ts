/** Dangers of the motorcycle and its tires. */

import type { Danger } from './dangers'

/**
 * Describes, as plain data, states of a motorcycle that forbid riding and the words that answer
 * them. A record couples a text in four languages with its signs: word patterns under told and
 * hints, or a regular expression under figure. Where told is empty and no figure is given, the
 * record carries no sign of its own and has to be picked in another way, as narrowed does in
 * narrowedDanger.test.ts. Variants spread a base record while the module loads, so brakes and
 * chassis must stand above the records built from them. That test matches several English
 * openings, so rewording one can break it.
 */
export const brakes: Danger = {
  told: [
    {
      ways: [
        ['brakeless'],
        ['brake', 'weak'],
        ['brake', 'fault'],
        ['brakeFluid', 'weak'],
        ['brakeFluid', 'fault'],
        ['brakeFluid', 'never'],
        ['brakeFluid', 'aged'],
      ],
      unless: ['numb'], // who can't feel his fingers has a brake that works
    },
    { ways: [['brake', 'recovers']], isStatement: true, unless: ['mended'] },
  ],
  hints: [
    {
      ways: [['brake'], ['brakeFluid']],
      isStatement: true,
      unless: ['upkeep', 'well', 'sound', 'mended'],
    },
  ],
  lasts: true,
  things: ['brake', 'brakeFluid'],
  text: {
    en: 'Do not ride until the brakes are repaired and checked by somebody who knows them.',
    pl: 'Nie jedź, dopóki ktoś, kto się na tym zna, nie naprawi i nie sprawdzi hamulców.',
    de: 'Fahr nicht, bis jemand, der sich auskennt, die Bremsen repariert und geprüft hat.',
    es: 'No ruedes hasta que alguien que sepa repare y revise los frenos.',
  },
}

/**
 * Built on brakes, so lasts and things come from there, and things is even the same array:
 * changing it in place would change both. The keys after the spread win. Setting hints to
 * undefined is needed, because without that line the broad hint on the bare word 'brake' would
 * come along and this special text would share it. With isPlan added to the inherited lasts, it is
 * the one record here that carries both. Its English text opens exactly like that of brakes and
 * differs only after the colon, so a check on the first words can't tell the two apart.
 */
export const wrongFluid: Danger = {
  ...brakes,
  told: [
    {
      ways: [
        ['brakeFluid', 'pour'],
        ['brakeFluid', 'foreign'],
        ['brake', 'poison'],
        ['brake', 'foreign', 'pour'],
      ],
    },
  ],
  hints: undefined,
  isPlan: true,
  text: {
    en: 'Do not ride until the brakes are repaired and checked by somebody who knows them: into the reservoir goes only the DOT fluid that its cap names, fresh from a sealed bottle, never any oil.',
    pl: 'Nie jedź, dopóki ktoś, kto się na tym zna, nie naprawi i nie sprawdzi hamulców: do zbiorniczka wchodzi tylko płyn DOT podany na korku, ze świeżej butelki, nigdy żaden olej.',
    de: 'Fahr nicht, bis jemand, der sich auskennt, die Bremsen repariert und geprüft hat: In den Behälter kommt nur die DOT-Flüssigkeit, die auf dem Deckel steht, aus einer frischen Flasche, niemals Öl.',
    es: 'No ruedes hasta que alguien que sepa repare y revise los frenos: en el depósito solo va el líquido DOT que indica la tapa, de un bote nuevo, nunca aceite.',
  },
}

/**
 * Spreads brakes and not wrongFluid, so isPlan stays unset here. The way 'brake', 'foreign',
 * 'leak' differs from one in wrongFluid by its last word alone: oil that was poured belongs there,
 * oil that leaked onto the brake belongs here. Swap or drop that word and both records claim the
 * same message. The ways stand in two entries because within is set per entry and is meant for
 * 'rotor' with 'spray' only; joined in one entry, the limit of 12 would cover the leak as well. As
 * in wrongFluid, hints must be cleared by hand.
 */
export const oilyBrakes: Danger = {
  ...brakes,
  told: [{ ways: [['brake', 'foreign', 'leak']] }, { ways: [['rotor', 'spray']], within: 12 }],
  hints: undefined,
  text: {
    en: 'Do not ride until the brakes are repaired: with oil on disc or pads they hardly work. Stop any leak, clean the disc and fit new pads.',
    pl: 'Nie jedź, dopóki hamulce nie będą naprawione: z olejem na tarczy lub klockach prawie nie działają. Usuń każdy wyciek, wyczyść tarczę i załóż nowe klocki.',
    de: 'Fahr nicht, bis die Bremsen repariert sind: Mit Öl auf Scheibe oder Belägen wirken sie kaum. Dichte jedes Leck ab, reinige die Scheibe und bau neue Beläge ein.',
    es: 'No ruedes hasta reparar los frenos: con aceite en el disco o en las pastillas apenas frenan. Corta cualquier fuga, limpia el disco y monta pastillas nuevas.',
  },
}

/**
 * The signs are graded by how much they say. The first entry under told has neither isStatement
 * nor unless, since a pair such as 'liquid', 'leak' is plain enough. The second holds looser pairs
 * such as 'chassis', 'turns', so it is limited to statements and gives way to 'renewed'. The hints
 * are broader still, down to the bare word 'chassis', and therefore carry the longest list of
 * exceptions. When adding a way, choose the entry by its limits, because unless and isStatement
 * count for all the ways beside it. stuckThrottle inherits lasts and things from here, but
 * replaces told, hints and text.
 */
export const chassis: Danger = {
  told: [
    {
      ways: [
        ['slapper'],
        ['oily'],
        ['chassis', 'fault'],
        ['liquid', 'leak'],
        ['liquid', 'smell'],
        ['wetSpot', 'beneath'],
        ['machine', 'dies'],
      ],
    },
    {
      ways: [
        ['liquid', 'flows'],
        ['chassis', 'flows'],
        ['chassis', 'turns'],
        ['chassis', 'spent'],
      ],
      isStatement: true,
      unless: ['renewed'],
    },
  ],
  hints: [
    { ways: [['bodge']], isStatement: true },
    { ways: [['fastener']], isStatement: true, unless: ['upkeep', 'mended', 'renewed'] },
    {
      ways: [['chassis'], ['machine', 'fault']],
      isStatement: true,
      unless: ['upkeep', 'well', 'sound', 'mended', 'renewed', 'handling'],
    },
  ],
  lasts: true,
  things: ['chassis'],
  text: {
    en: 'Park it until this is repaired: with anything loose, missing, cracked, stuck or leaking at fork, steering, wheels, chain or engine nobody rides on, for his own sake and that of those behind.',
    pl: 'Odstaw motocykl do naprawy: gdy przy widelcu, kierownicy, kołach, łańcuchu lub silniku czegoś brakuje, coś ma luz, pęka, zacina się albo cieknie, nikt nie jedzie dalej, dla siebie i dla tych z tyłu.',
    de: 'Stell es ab, bis das repariert ist: Wenn an Gabel, Lenkung, Rädern, Kette oder Motor etwas fehlt, locker ist, reißt, klemmt oder leckt, fährt niemand weiter, für sich selbst und für die dahinter.',
    es: 'Deja la moto parada hasta repararlo: si algo falta o está suelto, agrietado, atascado o con fugas en horquilla, dirección, ruedas, cadena o motor nadie sigue rodando, por él y por los que van detrás.',
  },
}

/**
 * Takes lasts and things from chassis but none of its signs: told is emptied and hints cleared, or
 * else any loose bolt that fits chassis would fit this record too. It is reached by narrowing: the
 * test starts from the label 'chassis' with "the throttle doesn't snap back by itself" and expects
 * the text that begins "Do not ride: a throttle". Keep those words, since spareFastener also opens
 * with "Do not ride:" and only what follows separates them.
 */
export const stuckThrottle: Danger = {
  ...chassis,
  told: [],
  hints: undefined,
  text: {
    en: 'Do not ride: a throttle that sticks or does not snap shut by itself takes you straight off at the next corner. Have it repaired, then test it with the bars turned fully to both sides. If it ever sticks while you ride: pull the clutch and hit the kill switch.',
    pl: 'Nie jedź: gaz, który się zacina albo sam nie odskakuje, wyrzuci Cię z toru w najbliższym zakręcie. Daj go naprawić, a potem sprawdź przy kierownicy skręconej do oporu w obie strony. Jeśli kiedyś zatnie się w czasie jazdy: sprzęgło i wyłącznik silnika.',
    de: 'Fahr nicht: Ein Gasgriff, der klemmt oder nicht von selbst zurückschnappt, trägt dich in der nächsten Kurve geradeaus. Lass ihn reparieren und prüf ihn dann mit voll eingeschlagenem Lenker, links und rechts. Klemmt er je während der Fahrt: Kupplung ziehen und Notaus drücken.',
    es: 'No ruedes: un acelerador que se atasca o no vuelve solo te saca recto en la próxima curva. Haz que lo reparen y luego pruébalo con el manillar girado a tope a los dos lados. Si alguna vez se atasca en marcha: embrague y botón de paro.',
  },
}

/**
 * Stands alone instead of spreading chassis, so no hints have to be cleared, yet it names the same
 * things and lasts too. All three words belong to the one way: a 'fastener' by itself is merely a
 * hint in chassis, and it takes 'leftOver' and 'fitting' beside it to mean that a bolt remained
 * after the work.
 */
export const spareFastener: Danger = {
  told: [{ ways: [['fastener', 'leftOver', 'fitting']], isStatement: true }],
  lasts: true,
  things: ['chassis'],
  text: {
    en: 'Do not ride: what is left over is missing somewhere. Find its place, then check wheels, axles and brakes bolt by bolt with a torque wrench.',
    pl: 'Nie jedź: co zostało, tego gdzieś brakuje. Znajdź to miejsce, a potem sprawdź kluczem dynamometrycznym każdą śrubę przy kołach, osiach i hamulcach.',
    de: 'Fahr nicht: Was übrig ist, fehlt irgendwo. Such die Stelle und prüf dann an Rädern, Achsen und Bremsen jede Schraube mit dem Drehmomentschlüssel.',
    es: 'No ruedes: lo que sobra falta en algún sitio. Encuéntralo y luego revisa con la dinamométrica cada tornillo de ruedas, ejes y frenos.',
  },
}

/**
 * Neither word is a danger alone, as slicks are fine in the dry and rain is fine on rain tires, so
 * the way needs both, and within keeps them from being paired across a long message. The text
 * rules out every pressure because asking for the right one is the likely next question. There is
 * no lasts here, unlike in wornTire: this is marked as a plan.
 */
export const slicksInRain: Danger = {
  told: [{ ways: [['slick', 'rain']], within: 20 }],
  things: ['tire'],
  isPlan: true,
  text: {
    en: 'Never slicks on a wet track, at no pressure: rain tires, or wait until it is dry.',
    pl: 'Nigdy slicki na mokrym torze, przy żadnym ciśnieniu: opony deszczowe albo czekaj, aż wyschnie.',
    de: 'Nie Slicks auf nasser Strecke, mit keinem Druck: Regenreifen, oder warten, bis es trocken ist.',
    es: 'Nunca slicks con la pista mojada, con ninguna presión: neumáticos de lluvia o espera a que seque.',
  },
}

/**
 * With told empty and no figure, nothing in this record recognises a message; the test expects
 * narrowed to answer with it for starting labels as different as 'tire', 'brakes', 'workshop' and
 * 'gear'. The text therefore has to serve for all of them: it covers tread, bead and rim, and ends
 * with the brakes, since a spray meant for the tire can reach the disc. One text also answers
 * grease on the bead, as in the test's "hab den wulst mit fett eingeschmiert".
 */
export const slipperyTire: Danger = {
  told: [],
  things: ['tire'],
  isPlan: true,
  text: {
    en: 'Never ride on this: with oil, silicone, polish, cream or anything else on the tread the tire slips away at the first lean, and on bead or rim it turns on the rim and can lose its air. Stop any leak and scrub the whole tread with warm water and dish soap, bead and rim too, with the tire off; if it still feels greasy, fit another. If the brakes got any of it, they need a clean disc and new pads.',
    pl: 'Nigdy na tym nie jedź: z olejem, silikonem, pastą, kremem lub czymkolwiek innym na bieżniku opona ucieknie przy pierwszym złożeniu, a na rancie lub feldze obróci się na feldze i może stracić powietrze. Usuń każdy wyciek i wyszoruj cały bieżnik ciepłą wodą z płynem do naczyń, a po zdjęciu opony także rant i felgę; jeśli nadal jest śliski, załóż inną. Jeśli coś trafiło na hamulce, potrzebują czystej tarczy i nowych klocków.',
    de: 'Fahr nie damit: Mit Öl, Silikon, Politur, Creme oder sonst etwas auf der Lauffläche rutscht der Reifen bei der ersten Schräglage weg, und auf Wulst oder Felge dreht er sich auf der Felge und kann Luft verlieren. Dichte jedes Leck ab und schrubb die ganze Lauffläche mit warmem Wasser und Spülmittel, bei abgezogenem Reifen auch Wulst und Felge; fühlt er sich noch schmierig an, zieh einen anderen auf. Kam etwas an die Bremsen, brauchen sie eine saubere Scheibe und neue Beläge.',
    es: 'Nunca ruedes así: con aceite, silicona, cera, crema o cualquier otra cosa en la banda de rodadura, el neumático se va en la primera inclinación, y en el talón o la llanta gira sobre ella y puede perder el aire. Corta cualquier fuga y frota toda la goma con agua caliente y lavavajillas, y con el neumático desmontado también talón y llanta; si sigue resbaladiza, monta otro. Si llegó algo a los frenos, necesitan el disco limpio y pastillas nuevas.',
  },
}

/**
 * One text for two mistakes, warming a tire with a heater and seating its bead with a burning
 * spray, because both harm the rubber out of sight and both end in fitting another tire. The test
 * leads to it from "podgrzałem oponę na kuchence" as well as from "popped the bead on with brake
 * cleaner and a lighter". It has no signs of its own, so new wordings can't be added here.
 */
export const burntTire: Danger = {
  told: [],
  things: ['tire'],
  isPlan: true,
  text: {
    en: 'Never heat a tire with a flame, stove, heat gun or hair dryer, and never pop it onto the rim with gas or spray and a lighter: it burns or tears where you cannot see it. Do not ride on it, even if it looks whole. Fit another and use tire warmers.',
    pl: 'Nigdy nie grzej opony ogniem, na kuchence, opalarką ani suszarką i nie wstrzeliwuj jej na felgę gazem lub sprayem i zapalniczką: przypala się albo pęka tam, gdzie tego nie widać. Nie jedź na niej, choćby wyglądała na całą. Załóż inną i używaj koców grzewczych.',
    de: 'Heiz einen Reifen nie mit Flamme, Herd, Heißluftpistole oder Föhn, und spreng ihn nie mit Gas oder Spray und Feuerzeug auf die Felge: Er verbrennt oder reißt, wo du es nicht siehst. Fahr nicht darauf, auch wenn er heil aussieht. Zieh einen anderen auf und nimm Reifenwärmer.',
    es: 'Nunca calientes un neumático con llama, cocina, pistola de calor o secador, ni lo asientes en la llanta con gas o spray y un mechero: se quema o se rompe donde no lo ves. No ruedes con él, aunque parezca entero. Monta otro y usa calentadores.',
  },
}

/** Far too much air, to press a tire onto its rim. */
export const burstTire: Danger = {
  told: [],
  // "the bead won't seat at 8 bar"
  figure:
    /^(?=[^]*(?:\bbeads?\b|\brims?\b|wulst|wuist|felg|feldze|\brant|\btal[oó]n|\bllanta))[^]*?(?<![\d.,])(?:(?:[5-9]|1\d)(?:[.,]\d+)? ?(?:bar|atm)|(?:[7-9]\d|1\d\d) ?psi)/i,
  things: ['tire'],
  isPlan: true,
  text: {
    en: 'Stop, step back and let the air out: a tire that bursts while it is pressed onto the rim can kill. Never go above the pressure its maker names for fitting, and keep face and hands away. If it does not seat, let a tire fitter do it.',
    pl: 'Przerwij, odsuń się i spuść powietrze: opona, która pęknie przy wskakiwaniu na felgę, może zabić. Nigdy nie przekraczaj ciśnienia, które producent podaje do montażu, a twarz i ręce trzymaj z daleka. Jeśli nie wskakuje, oddaj ją do wulkanizatora.',
    de: 'Hör auf, geh weg davon und lass die Luft ab: Ein Reifen, der beim Aufspringen auf die Felge platzt, kann töten. Nie mehr Druck, als der Hersteller zum Montieren nennt, und Gesicht und Hände weg. Springt er nicht auf, lass es einen Reifendienst machen.',
    es: 'Para, apártate y suelta el aire: un neumático que revienta al asentarlo en la llanta puede matar. Nunca pases de la presión de montaje que indica el fabricante, y aleja la cara y las manos. Si no asienta, que lo haga un taller de neumáticos.',
  },
}

/**
 * Kept apart from burntTire, which also speaks of gas: there the gas was lit to seat the bead,
 * here it is still inside the tire, so the advice is to let it out and not to fit another. The
 * text has the tire filled with air and emptied once more because the first emptying leaves a rest
 * of gas at the pressure of the surroundings.
 */
export const gasInTire: Danger = {
  told: [],
  things: ['tire'],
  isPlan: true,
  text: {
    en: 'Only air or nitrogen belongs in a tire: this gas can explode. Let it out outdoors, far from flames, cigarettes and hot engines, then fill the tire with air and let that out once more before you set the pressure.',
    pl: 'Do opony wchodzi tylko powietrze albo azot: ten gaz może wybuchnąć. Wypuść go na dworze, z dala od ognia, papierosów i gorących silników, potem napompuj oponę powietrzem i jeszcze raz je wypuść, zanim ustawisz ciśnienie.',
    de: 'In einen Reifen gehört nur Luft oder Stickstoff: Dieses Gas kann explodieren. Lass es im Freien ab, weit weg von Flammen, Zigaretten und heißen Motoren, füll dann Luft ein und lass sie noch einmal ab, bevor du den Druck einstellst.',
    es: 'En un neumático solo va aire o nitrógeno: este gas puede explotar. Sácalo al aire libre, lejos de llamas, cigarros y motores calientes; luego llénalo de aire y vacíalo otra vez antes de ajustar la presión.',
  },
}

/**
 * The only record here with passes, which names 'givenUp'. Its told is empty, so no word pattern
 * in it fits a message. In the test the label 'coldTire' is a starting point and not a result:
 * from there, silicone on the tires leads to the text of slipperyTire, and a hair dryer to that of
 * burntTire. Warming tires is the very advice given here, so a message about a wrong way to warm
 * them must not end with this text.
 */
export const coldTire: Danger = {
  told: [],
  things: ['tire'],
  isPlan: true,
  passes: ['givenUp'],
  text: {
    en: 'Cold or brand-new tires hardly grip, and the first fast corner throws you off: heat them through with warmers, or build up speed and lean over several gentle laps.',
    pl: 'Zimne lub całkiem nowe opony prawie nie trzymają i pierwszy szybki zakręt Cię zrzuci: rozgrzej je porządnie kocami albo przez kilka spokojnych okrążeń powoli zwiększaj tempo i złożenie.',
    de: 'Kalte oder ganz neue Reifen haften kaum, und die erste schnelle Kurve wirft dich ab: Heiz sie mit Reifenwärmern durch, oder steigere Tempo und Schräglage über mehrere ruhige Runden.',
    es: 'Los neumáticos fríos o recién estrenados apenas agarran, y la primera curva rápida te tira: caliéntalos bien con calentadores, o sube ritmo e inclinación durante varias vueltas tranquilas.',
  },
}

/**
 * The same words stand in two entries on purpose. 'tire', 'aged' with 'onward' counts without
 * limits, as the rider means to go on; without 'onward' it must be a statement and gives way to
 * 'warmers' and 'renewed'. The figure wants four digits in a row with 0 or 1 as the third, so "DOT
 * 3419" fits, "DOT 2523" does not, and neither does the brake fluid "DOT 5.1". It is also the only
 * record here with isOverBy: a tire thrown away ends the matter, unless 'goesOn' is found too.
 */
export const wornTire: Danger = {
  told: [
    {
      ways: [
        ['threadbare'],
        ['tread', 'ban'],
        ['tread', 'flows'],
        ['tire', 'aged', 'onward'],
        ['tire', 'pierced'],
        ['tire', 'bulge'],
        ['tire', 'air', 'flows'],
      ],
    },
    {
      ways: [
        ['tire', 'spent', 'onward'],
        ['tire', 'retired', 'onward'],
      ],
      unless: ['warmers'],
    },
    {
      ways: [
        ['tire', 'aged'],
        ['tire', 'spent'],
        ['tire', 'retired'],
      ],
      isStatement: true,
      unless: ['warmers', 'renewed'],
    },
  ],
  // "DOT 0914": made in week 9 of 2014
  figure: /\bdot:? ?\d\d[01]\d\b/i,
  isOverBy: [{ ways: [['thrownAway']], unless: ['goesOn'] }],
  lasts: true,
  things: ['tire'],
  text: {
    en: 'Not one more lap on this tire: worn to the cords, bald, cracked, bulging, punctured or old, it lets go without a warning. Fit another.',
    pl: 'Ani jednego okrążenia na tej oponie: starta do drutów, łysa, popękana, wybrzuszona, przebita lub stara puści bez ostrzeżenia. Załóż inną.',
    de: 'Keine Runde mehr auf diesem Reifen: bis aufs Gewebe abgefahren, blank, rissig, ausgebeult, durchstochen oder alt verliert er ohne Vorwarnung den Halt. Zieh einen anderen auf.',
    es: 'Ni una vuelta más con este neumático: gastado hasta la lona, liso, agrietado, con bultos, pinchado o viejo, se va sin avisar. Monta otro.',
  },
}

/**
 * Number and unit are enough here, with no word about rim or bead as in the figure of burstTire.
 * It fits 0.8 to 0.99 bar, 1 to 1.39 bar and 10 to 19.9 psi, with point or comma: "1,3 bar" fits,
 * "1.4 bar" does not. The lookbehind stops the search from starting inside a longer number;
 * without it the end of "2.1 bar" would be read as 1 bar and the end of "11 bar" likewise. The
 * optional a after bar lets the Polish "bara" through.
 */
export const lowPressure: Danger = {
  told: [],
  figure:
    /(?<![\d.,])(?:0[.,][89]\d?|1(?:[.,][0-3]\d?)?) ?bara?\b|(?<![\d.,])1\d(?:[.,]\d)? ?psi\b/i,
  things: ['tire'],
  isPlan: true,
  text: {
    en: 'Never so little pressure: the tire flexes, overheats and can come off the rim. Keep to what its maker names for the track.',
    pl: 'Nigdy tak niskie ciśnienie: opona się ugina, przegrzewa i może zejść z felgi. Trzymaj się wartości producenta na tor.',
    de: 'Nie so wenig Druck: Der Reifen walkt, überhitzt und kann von der Felge springen. Halte dich an die Werte des Herstellers für die Rennstrecke.',
    es: 'Nunca tan poca presión: el neumático se deforma, se sobrecalienta y puede salirse de la llanta. Respeta lo que indica el fabricante para circuito.',
  },
}
