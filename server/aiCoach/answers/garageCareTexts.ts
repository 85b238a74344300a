/** What holds for the care of any track motorcycle, whatever the rider recorded of his own. */

import type { Texts } from '../../lib/language'

/** The name of the part, by which its own records are found, and what is known of it. */
export type Care = {
  /**
   * The one field that `Care` requires; a part carries only those of the others for which there is
   * something to say, so whoever reads an entry as `Care` has to reckon with undefined. The
   * battery, for example, has a `how` but no `often`, and the air filter an `often` but no `how`.
   * The name may stand for the job instead of the part: under `engineOil` it is "oil change" in
   * all four languages. Names are written as they would stand inside a sentence, in lower case
   * except for the German nouns, and without a full stop, while the other fields hold whole
   * sentences.
   */
  name: Texts
  /** How often it is seen to, and by what signs it is due. */
  often?: Texts
  /** What kind is put in, and what is allowed on track. */
  kind?: Texts
  /** How it is done, or kept over the winter. */
  how?: Texts
  /** Whether it may stay where it is over the winter. */
  kept?: Texts
  /** How often it is cleaned and lubed. */
  lube?: Texts
  /** When that was last done: no record holds it. */
  lubed?: Texts
  /** How its play is measured. */
  slack?: Texts
  /** What is changed along with it. */
  asSet?: Texts
}

/**
 * `satisfies` checks each entry against `Care` and still keeps the exact keys, so
 * `care.chain.slack` is known to be there, while reading `care.battery.slack` fails to compile.
 * Some figures stand in more than one entry and have to be changed together: about 2,000 km for
 * the oil in `engineOil` and `service`, about 20 track days for the fork oil in `fork` and
 * `service`, a yearly change in `brakeFluid` and `service`. Numbers are typed into each language
 * by hand, as 2,000 in English, 2.000 in German and Spanish, and 2000 in Polish, so no formatter
 * adapts them.
 */
export const care = {
  brakeFluid: {
    name: {
      en: 'brake fluid',
      pl: 'płyn hamulcowy',
      de: 'Bremsflüssigkeit',
      es: 'líquido de frenos',
    },
    often: {
      en: 'Change the brake fluid at least once a year, best before the season, and at once if the lever gets soft or the fluid is dark.',
      pl: 'Płyn hamulcowy wymieniaj co najmniej raz w roku, najlepiej przed sezonem, a od razu, gdy klamka robi się miękka albo płyn jest ciemny.',
      de: 'Wechsle die Bremsflüssigkeit mindestens einmal im Jahr, am besten vor der Saison, und sofort, wenn der Hebel weich wird oder sie dunkel ist.',
      es: 'Cambia el líquido de frenos al menos una vez al año, mejor antes de la temporada, y enseguida si la maneta se pone blanda o el líquido está oscuro.',
    },
    kind: {
      en: 'The grade on the lid of the reservoir counts, mostly DOT 4. Never put in DOT 5: it is silicone and doesn’t mix with the others.',
      pl: 'Liczy się klasa podana na pokrywce zbiorniczka, zwykle DOT 4. Nigdy nie wlewaj DOT 5: to silikon i nie miesza się z innymi.',
      de: 'Es zählt, was auf dem Deckel des Behälters steht, meist DOT 4. Nie DOT 5 einfüllen: Das ist Silikon und verträgt sich nicht mit den anderen.',
      es: 'Vale el grado que indica la tapa del depósito, casi siempre DOT 4. Nunca pongas DOT 5: es silicona y no se mezcla con los demás.',
    },
  },
  coolant: {
    name: { en: 'coolant', pl: 'płyn chłodniczy', de: 'Kühlmittel', es: 'refrigerante' },
    often: {
      en: 'Change the coolant every two years, plain water with an additive every year. Look at the level before each track day, with the engine cold.',
      pl: 'Płyn chłodniczy wymieniaj co dwa lata, samą wodę z dodatkiem co roku. Poziom sprawdzaj przed każdym dniem na torze, na zimnym silniku.',
      de: 'Wechsle das Kühlmittel alle zwei Jahre, Wasser mit Zusatz jedes Jahr. Den Stand prüfst du vor jedem Fahrtag, bei kaltem Motor.',
      es: 'Cambia el refrigerante cada dos años, y el agua con aditivo cada año. Mira el nivel antes de cada día de pista, con el motor frío.',
    },
    kind: {
      en: 'Many organisers allow only water with an additive free of glycol on track, as glycol makes the asphalt slippery: the rules of your event count. Water freezes, so put antifreeze in or drain it before the frost.',
      pl: 'Wielu organizatorów dopuszcza na torze tylko wodę z dodatkiem bez glikolu, bo glikol robi z asfaltu lodowisko: liczy się regulamin wydarzenia. Woda zamarza, więc przed mrozem wlej płyn niezamarzający albo ją spuść.',
      de: 'Viele Veranstalter erlauben auf der Strecke nur Wasser mit glykolfreiem Zusatz, weil Glykol den Asphalt rutschig macht: Es zählen die Regeln deines Events. Wasser gefriert, also füll vor dem Frost Frostschutz ein oder lass es ab.',
      es: 'Muchos organizadores solo permiten en pista agua con un aditivo sin glicol, porque el glicol deja el asfalto resbaladizo: valen las normas de tu evento. El agua se congela: antes de las heladas pon anticongelante o vacíala.',
    },
  },
  airFilter: {
    name: { en: 'air filter', pl: 'filtr powietrza', de: 'Luftfilter', es: 'filtro de aire' },
    often: {
      en: 'A washable air filter of cotton or foam is cleaned and oiled, one of paper is replaced: once a season, and sooner after dusty days.',
      pl: 'Filtr powietrza z bawełny lub gąbki myje się i olejuje, papierowy wymienia: raz na sezon, a po zakurzonych dniach wcześniej.',
      de: 'Ein waschbarer Luftfilter aus Baumwolle oder Schaumstoff wird gereinigt und geölt, einer aus Papier ersetzt: einmal pro Saison, nach staubigen Tagen früher.',
      es: 'Un filtro de aire lavable, de algodón o espuma, se limpia y se engrasa; uno de papel se cambia: una vez por temporada, y antes si hubo días con polvo.',
    },
  },
  chain: {
    name: { en: 'chain', pl: 'łańcuch', de: 'Kette', es: 'cadena' },
    often: {
      en: 'Check the slack before every track day; its value is in the manual. A new chain is due, with both sprockets, when you can pull it off the rear one by half a tooth, or when links are stiff.',
      pl: 'Luz łańcucha sprawdzaj przed każdym dniem na torze; jego wartość podaje instrukcja. Nowy łańcuch, razem z obiema zębatkami, jest potrzebny, gdy da się go odciągnąć od tylnej o pół zęba albo ogniwa są sztywne.',
      de: 'Prüf den Durchhang der Kette vor jedem Fahrtag; der Wert steht im Handbuch. Eine neue Kette ist samt beiden Ritzeln fällig, wenn sie sich hinten um einen halben Zahn abheben lässt oder Glieder steif sind.',
      es: 'Comprueba la holgura de la cadena antes de cada día de pista; el valor está en el manual. Toca cadena nueva, con piñón y corona, cuando se separa medio diente de la corona o hay eslabones rígidos.',
    },
    how: {
      en: 'Engine off, rear wheel on the stand: brush the chain with chain cleaner, wipe it dry, lube its inner side while you turn the wheel by hand, and wipe off what is too much. Never with the engine running.',
      pl: 'Silnik wyłączony, tylne koło na stojaku: wyszczotkuj łańcuch środkiem do łańcuchów, wytrzyj do sucha, smaruj od wewnątrz, obracając koło ręką, i zetrzyj nadmiar. Nigdy przy pracującym silniku.',
      de: 'Motor aus, Hinterrad auf den Ständer: Kette mit Kettenreiniger abbürsten, trocken wischen, innen schmieren, während du das Rad von Hand drehst, und den Überschuss abwischen. Nie bei laufendem Motor.',
      es: 'Motor apagado y rueda trasera en el caballete: cepilla la cadena con limpiador, sécala, engrásala por dentro girando la rueda a mano y quita lo que sobre. Nunca con el motor en marcha.',
    },
    lube: {
      en: 'Clean and lube the chain after every track day and every ride in the rain: while it is warm, with the engine off. The manual of your motorcycle has its interval.',
      pl: 'Czyść i smaruj łańcuch po każdym dniu na torze i po każdej jeździe w deszczu: ciepły, przy wyłączonym silniku. Odstępy podaje instrukcja motocykla.',
      de: 'Reinige und schmiere die Kette nach jedem Tag auf der Strecke und jeder Fahrt im Regen: warm und bei ausgeschaltetem Motor. Das Intervall steht im Handbuch deines Motorrads.',
      es: 'Limpia y engrasa la cadena después de cada día de pista y de cada salida con lluvia: en caliente y con el motor apagado. El intervalo está en el manual de tu moto.',
    },
    lubed: {
      en: 'When you last lubed the chain is not recorded.',
      pl: 'Nie zapisano, kiedy ostatnio smarowano łańcuch.',
      de: 'Wann du die Kette zuletzt geschmiert hast, ist nicht eingetragen.',
      es: 'No está anotado cuándo engrasaste la cadena por última vez.',
    },
    slack: {
      en: 'The chain needs as much slack as the manual says, often 3 to 4 cm. Engine off: push its lower run up and down halfway between the sprockets. Turn the wheel and measure where it is tightest. More than that is too loose: tighten it before you ride.',
      pl: 'Łańcuch ma mieć taki luz, jak podaje instrukcja, często 3 do 4 cm. Silnik wyłączony: w połowie między zębatkami przesuń jego dolną część w górę i w dół. Obróć koło i mierz tam, gdzie jest najciaśniej. Więcej to za luźno: naciągnij przed jazdą.',
      de: 'Die Kette braucht so viel Spiel, wie im Handbuch steht, oft 3 bis 4 cm. Motor aus: Drück sie unten in der Mitte zwischen den Ritzeln auf und ab. Dreh das Rad und miss, wo sie am straffsten ist. Mehr ist zu locker: Spann sie, bevor du fährst.',
      es: 'La cadena necesita la holgura que indica el manual, a menudo 3 o 4 cm. Motor apagado: a mitad entre piñón y corona, mueve su tramo inferior arriba y abajo. Gira la rueda y mide donde esté más tensa. Si hay más, está floja: ténsala antes de rodar.',
    },
    asSet: {
      en: 'Change the chain and both sprockets together, as a set: worn teeth soon ruin a new chain, and a worn chain new teeth.',
      pl: 'Łańcuch i obie zębatki wymienia się razem, jako komplet: zużyte zęby szybko niszczą nowy łańcuch, a zużyty łańcuch nowe zęby.',
      de: 'Kette und beide Ritzel gehören zusammen neu, als Satz: Abgenutzte Zähne ruinieren bald die neue Kette und eine gelängte Kette die neuen Zähne.',
      es: 'Cadena, piñón y corona se cambian juntos, como kit: unos dientes gastados estropean pronto la cadena nueva, y una cadena gastada los dientes nuevos.',
    },
  },
  engineOil: {
    name: { en: 'oil change', pl: 'wymiana oleju', de: 'Ölwechsel', es: 'cambio de aceite' },
    often: {
      en: 'On track, oil ages faster than the road interval says: many riders change it with its filter about every 2,000 km, and at least once a season. Look at the level before every track day.',
      pl: 'Na torze olej starzeje się szybciej, niż mówi interwał drogowy: wielu wymienia go z filtrem mniej więcej co 2000 km i co najmniej raz na sezon. Poziom sprawdzaj przed każdym dniem na torze.',
      de: 'Auf der Strecke altert Öl schneller, als das Straßenintervall sagt: Viele wechseln es samt Filter etwa alle 2.000 km und mindestens einmal pro Saison. Den Stand prüfst du vor jedem Fahrtag.',
      es: 'En pista el aceite envejece antes de lo que dice el intervalo de calle: muchos lo cambian con su filtro cada 2.000 km más o menos, y al menos una vez por temporada. Mira el nivel antes de cada día de pista.',
    },
  },
  brakePads: {
    name: { en: 'brake pads', pl: 'klocki hamulcowe', de: 'Bremsbeläge', es: 'pastillas de freno' },
    often: {
      en: 'Look at the brake pads before every track day. Change them at the wear mark, on track better with 3 mm of lining left: the last bit goes fast.',
      pl: 'Klocki oglądaj przed każdym dniem na torze. Wymieniaj je przy znaczniku zużycia, na torze lepiej już przy 3 mm okładziny: końcówka znika szybko.',
      de: 'Schau die Bremsbeläge vor jedem Fahrtag an. Wechsle sie an der Verschleißmarke, auf der Strecke besser schon bei 3 mm Belag: Der Rest geht schnell weg.',
      es: 'Mira las pastillas antes de cada día de pista. Cámbialas en la marca de desgaste; en pista, mejor cuando queden 3 mm: lo último se va rápido.',
    },
  },
  fork: {
    name: { en: 'fork', pl: 'widelec', de: 'Gabel', es: 'horquilla' },
    often: {
      en: 'A fork that is ridden on track gets fresh oil about every 20 track days, at the latest after two years, and new seals at once if it leaks.',
      pl: 'Widelec używany na torze dostaje świeży olej mniej więcej co 20 dni na torze, najpóźniej po dwóch latach, a nowe uszczelniacze od razu, gdy cieknie.',
      de: 'Eine Gabel auf der Strecke bekommt etwa alle 20 Fahrtage frisches Öl, spätestens nach zwei Jahren, und sofort neue Dichtringe, wenn sie leckt.',
      es: 'Una horquilla de pista lleva aceite nuevo cada 20 días de pista más o menos, como tarde a los dos años, y retenes nuevos enseguida si pierde.',
    },
  },
  battery: {
    name: { en: 'battery', pl: 'akumulator', de: 'Batterie', es: 'batería' },
    how: {
      en: 'Keep the battery dry and free of frost over the winter, off the motorcycle or with its cable off, and charge it every month or leave it on a maintenance charger. A lithium battery needs a charger of its own kind.',
      pl: 'Zimą trzymaj akumulator w suchym miejscu bez mrozu, wyjęty albo odłączony, i doładowuj co miesiąc lub zostaw na ładowarce podtrzymującej. Litowy potrzebuje własnego typu ładowarki.',
      de: 'Lagere die Batterie im Winter trocken und frostfrei, ausgebaut oder abgeklemmt, und lade sie jeden Monat oder lass sie am Erhaltungsladegerät. Eine Lithiumbatterie braucht ein Ladegerät für Lithium.',
      es: 'En invierno guarda la batería en un sitio seco y sin heladas, desmontada o desconectada, y cárgala cada mes o déjala en un mantenedor. Una de litio necesita un cargador para litio.',
    },
  },
  tires: {
    name: { en: 'tires', pl: 'opony', de: 'Reifen', es: 'neumáticos' },
    how: {
      en: 'Store tires dry, dark and cool but above freezing, away from fuel, solvents and electric motors: loose ones upright, those on rims flat. On the motorcycle, keep both wheels off the ground with stands.',
      pl: 'Opony trzymaj w suchym, ciemnym i chłodnym miejscu, ale powyżej zera, z dala od paliwa, rozpuszczalników i silników elektrycznych: bez felg na stojąco, na felgach na płasko. Na motocyklu podnieś oba koła na stojakach.',
      de: 'Lagere Reifen trocken, dunkel und kühl, aber frostfrei, weg von Benzin, Lösungsmitteln und Elektromotoren: lose stehend, auf Felgen liegend. Am Motorrad hältst du beide Räder mit Ständern vom Boden weg.',
      es: 'Guarda los neumáticos en un sitio seco, oscuro y fresco pero sin heladas, lejos de gasolina, disolventes y motores eléctricos: sueltos, de pie; con llanta, tumbados. En la moto, levanta las dos ruedas con caballetes.',
    },
    kept: {
      en: 'Tires get through the winter well where it is cool, dark, dry and free of frost: the rubber hardens only slowly there. Keep them away from fuel, oil and electric motors, loose ones upright, those on rims flat. On the motorcycle, lift both wheels off the ground.',
      pl: 'Opony dobrze znoszą zimę tam, gdzie jest chłodno, ciemno, sucho i bez mrozu: guma twardnieje wtedy tylko powoli. Trzymaj je z dala od paliwa, oleju i silników elektrycznych, bez felg na stojąco, na felgach na płasko. Na motocyklu podnieś oba koła.',
      de: 'Reifen überstehen den Winter gut, wo es kühl, dunkel, trocken und frostfrei ist: Dort wird der Gummi nur langsam hart. Halt sie von Benzin, Öl und Elektromotoren fern, lose stehend, auf Felgen liegend. Am Motorrad hebst du beide Räder vom Boden.',
      es: 'Los neumáticos pasan bien el invierno donde está fresco, oscuro, seco y sin heladas: ahí la goma se endurece muy despacio. Tenlos lejos de gasolina, aceite y motores eléctricos: sueltos, de pie; con llanta, tumbados. En la moto, levanta las dos ruedas.',
    },
  },
  service: {
    name: { en: 'service', pl: 'serwis', de: 'Service', es: 'revisión' },
    often: {
      en: 'A motorcycle for the track gets fresh oil about every 2,000 km, fresh brake fluid every year and fork oil about every 20 track days. Brakes, chain, tires and bolts you check before every track day.',
      pl: 'Motocykl na tor dostaje świeży olej mniej więcej co 2000 km, płyn hamulcowy co rok i olej w widelcu co około 20 dni na torze. Hamulce, łańcuch, opony i śruby sprawdzaj przed każdym dniem na torze.',
      de: 'Ein Motorrad für die Strecke bekommt etwa alle 2.000 km frisches Öl, jedes Jahr frische Bremsflüssigkeit und etwa alle 20 Fahrtage Gabelöl. Bremsen, Kette, Reifen und Schrauben prüfst du vor jedem Fahrtag.',
      es: 'Una moto de pista lleva aceite nuevo cada 2.000 km más o menos, líquido de frenos cada año y aceite de horquilla cada 20 días de pista. Frenos, cadena, neumáticos y tornillos se revisan antes de cada día de pista.',
    },
  },
  sparkPlugs: {
    name: { en: 'spark plugs', pl: 'świece zapłonowe', de: 'Zündkerzen', es: 'bujías' },
    often: {
      en: 'The interval in the manual counts for the spark plugs. On track, look at them once a season, and change them when the electrodes are worn or the engine misfires.',
      pl: 'Przy świecach liczy się interwał z instrukcji. Na torze obejrzyj je raz na sezon i wymień, gdy elektrody są zużyte albo silnik przerywa.',
      de: 'Für die Zündkerzen zählt das Intervall im Handbuch. Auf der Strecke siehst du sie dir einmal pro Saison an und wechselst sie, wenn die Elektroden verschlissen sind oder der Motor aussetzt.',
      es: 'Para las bujías vale el intervalo del manual. En pista, míralas una vez por temporada y cámbialas cuando los electrodos estén gastados o el motor falle.',
    },
  },
} satisfies Record<string, Care>

/**
 * It can't stand alone: "until then" points back to something said before it, such as the fitting
 * of a new chain, and no language has a closing full stop, so the text around it must supply both.
 * The danger comes from uneven wear. `care.chain.slack` has the rider measure where the chain is
 * tightest for the same reason: if the slack were set at a loose spot, the chain would be too
 * tight once the wheel has turned on to the tight one.
 */
export const chainStretched: Texts = {
  en: 'Don’t ride until then: a chain that is tight in one place and slack in another can jump off or snap',
  pl: 'Do tego czasu nie jedź: łańcuch, który raz jest napięty, a raz luźny, może spaść albo pęknąć',
  de: 'Fahr bis dahin nicht: Eine Kette, die mal straff und mal locker ist, kann abspringen oder reißen',
  es: 'Hasta entonces no ruedes: una cadena tensa en un punto y floja en otro puede salirse o romperse',
}

/**
 * The order of `steps` is the order of work and must survive any edit. In the third step the screw
 * is closed before the lever is let go, as a returning lever would otherwise draw air back in
 * through the open screw. The end of the hose lies in fluid for the same reason, and a reservoir
 * that runs empty lets air in from the top, so that the work starts again. Spilt fluid is washed
 * off because it attacks paint. The steps carry neither number nor full stop, while `head` ends in
 * a colon that leads into them and `next` holds full sentences.
 */
export const bleeding = {
  head: {
    en: 'Bleeding the brakes, one caliper after the other:',
    pl: 'Odpowietrzanie hamulców, zacisk po zacisku:',
    de: 'Bremsen entlüften, ein Bremssattel nach dem anderen:',
    es: 'Purgar los frenos, una pinza tras otra:',
  },
  steps: [
    {
      en: 'Cover the paint, open the reservoir and fill in fresh fluid of the grade on its lid',
      pl: 'Zakryj lakier, otwórz zbiorniczek i dolej świeżego płynu klasy podanej na pokrywce',
      de: 'Lack abdecken, Behälter öffnen und frische Flüssigkeit der Sorte auf dem Deckel einfüllen',
      es: 'Cubre la pintura, abre el depósito y echa líquido nuevo del grado que indica la tapa',
    },
    {
      en: 'Put a hose on the bleed screw, with its end in a bottle with some fluid',
      pl: 'Załóż wężyk na odpowietrznik, drugi koniec do butelki z odrobiną płynu',
      de: 'Schlauch auf die Entlüfterschraube, das Ende in eine Flasche mit etwas Flüssigkeit',
      es: 'Pon un tubo en el purgador, con la punta en una botella con algo de líquido',
    },
    {
      en: 'Pull the lever and hold it, open the screw a quarter turn, close it, and only then let the lever go',
      pl: 'Naciśnij klamkę i trzymaj, odkręć śrubę o ćwierć obrotu, zakręć i dopiero wtedy puść klamkę',
      de: 'Hebel ziehen und halten, Schraube eine Vierteldrehung öffnen, schließen, erst dann den Hebel loslassen',
      es: 'Aprieta la maneta y mantenla, abre el purgador un cuarto de vuelta, ciérralo y solo entonces suéltala',
    },
    {
      en: 'Repeat until no more bubbles come, and never let the reservoir run empty',
      pl: 'Powtarzaj, aż znikną pęcherzyki, i nie dopuść, by zbiorniczek się opróżnił',
      de: 'Wiederholen, bis keine Blasen mehr kommen, und den Behälter nie leer werden lassen',
      es: 'Repite hasta que no salgan burbujas y no dejes que el depósito se vacíe',
    },
    {
      en: 'Tighten the screw as the manual says, fill up, close the lid, and wash off spilt fluid with water',
      pl: 'Dokręć śrubę według instrukcji, uzupełnij płyn, zamknij pokrywkę i spłucz rozlany płyn wodą',
      de: 'Schraube nach Handbuch anziehen, auffüllen, Deckel schließen und Verschüttetes mit Wasser abwaschen',
      es: 'Aprieta el purgador según el manual, rellena, cierra la tapa y lava con agua lo derramado',
    },
  ],
  next: {
    en: 'Ride only when the lever is firm and stays firm. If it doesn’t, or if this is your first time, let a mechanic do it.',
    pl: 'Jedź dopiero, gdy klamka jest twarda i taka zostaje. Jeśli nie jest albo robisz to pierwszy raz, oddaj to mechanikowi.',
    de: 'Fahr erst, wenn der Hebel fest ist und fest bleibt. Ist er es nicht oder machst du das zum ersten Mal, lass einen Mechaniker ran.',
    es: 'Sal solo cuando la maneta esté firme y siga firme. Si no, o si es tu primera vez, déjaselo a un mecánico.',
  },
} satisfies { head: Texts; steps: Texts[]; next: Texts }

/** What holds for the oil change of any motorcycle. */
export const changingOil = {
  head: {
    en: 'Run the engine warm for about five minutes, switch it off, and let the oil out at the drain plug into a pan.',
    pl: 'Rozgrzej silnik przez około pięć minut, zgaś go i spuść olej przez korek spustowy do miski.',
    de: 'Lass den Motor etwa fünf Minuten warmlaufen, stell ihn ab und lass das Öl an der Ablassschraube in eine Wanne laufen.',
    es: 'Calienta el motor unos cinco minutos, apágalo y vacía el aceite por el tapón de drenaje en una bandeja.',
  },
  steps: [
    {
      en: 'Fit a new filter, its seal wetted with fresh oil, and the plug with a new washer, both as tight as the manual says',
      pl: 'Załóż nowy filtr z uszczelką zwilżoną świeżym olejem i korek z nową podkładką, dokręcone tak, jak podaje instrukcja',
      de: 'Neuen Filter mit eingeölter Dichtung und die Schraube mit neuem Dichtring einsetzen, beide so fest, wie im Handbuch steht',
      es: 'Pon un filtro nuevo con la junta untada de aceite y el tapón con arandela nueva, con el apriete del manual',
    },
    {
      en: 'Fill in the grade and amount that the manual gives, run the engine briefly, wait three minutes and check the level',
      pl: 'Wlej tyle oleju i takiej klasy, jak podaje instrukcja, uruchom krótko silnik, odczekaj trzy minuty i sprawdź poziom',
      de: 'Sorte und Menge aus dem Handbuch einfüllen, den Motor kurz laufen lassen, drei Minuten warten und den Stand prüfen',
      es: 'Echa el tipo y la cantidad que indica el manual, arranca un momento, espera tres minutos y mira el nivel',
    },
  ],
  next: {
    en: 'Ride only when nothing drips. The old oil goes back to the shop or to the recycling centre.',
    pl: 'Jedź dopiero, gdy nic nie kapie. Stary olej oddaj w sklepie albo w punkcie zbiórki.',
    de: 'Fahr erst, wenn nichts tropft. Das Altöl nimmt der Händler oder der Wertstoffhof zurück.',
    es: 'Sal solo si no gotea nada. El aceite viejo se lleva a la tienda o al punto limpio.',
  },
} satisfies { head: Texts; steps: Texts[]; next: Texts }

/**
 * It opens with "Yes", so it fits only as the reply to a question whether the wheels should be off
 * the ground, and would read wrongly after an open question. `care.tires.how`, `care.tires.kept`
 * and the last step of `winter` give the same advice without this reason: a motorcycle that stands
 * for months presses on the same patch of each tire, which then loses its round shape. If the
 * advice on stands changes, all four places have to change with it.
 */
export const onStandsToo: Texts = {
  en: 'Yes, both wheels off the ground: then the tires get no flat spots.',
  pl: 'Tak, oba koła w powietrzu: wtedy opony się nie odkształcą.',
  de: 'Ja, beide Räder vom Boden: Dann bekommen die Reifen keine Standplatten.',
  es: 'Sí, las dos ruedas en el aire: así los neumáticos no se deforman.',
}

/**
 * Unlike `bleeding` and `changingOil` it has no `next`, so code that handles all three alike can't
 * count on that field. The steps are separate jobs and don't build on each other as those of
 * `bleeding` do. `head` sums up what `care` tells at length: coolant that stands the frost matters
 * because the plain water many ride with on track freezes, and the battery goes on a charger
 * because it loses charge while it stands. A full tank leaves little room for damp air and so for
 * rust, and a short run of the engine in between would leave condensed water in it without getting
 * it properly warm.
 */
export const winter = {
  head: {
    en: 'Over the winter: fresh engine oil and filter, fresh brake fluid, coolant that stands the frost, and a battery on its charger.',
    pl: 'Na zimę: świeży olej z filtrem, świeży płyn hamulcowy, płyn chłodniczy odporny na mróz i akumulator na ładowarce.',
    de: 'Über den Winter: frisches Motoröl mit Filter, frische Bremsflüssigkeit, frostsicheres Kühlmittel und die Batterie ans Ladegerät.',
    es: 'En invierno: aceite y filtro nuevos, líquido de frenos nuevo, refrigerante que aguante las heladas y la batería en su cargador.',
  },
  steps: [
    {
      en: 'Clean and lube the chain, check it and the sprockets for wear',
      pl: 'Wyczyść i nasmaruj łańcuch, sprawdź zużycie jego i zębatek',
      de: 'Kette reinigen und schmieren, sie und die Ritzel auf Verschleiß prüfen',
      es: 'Limpia y engrasa la cadena, y mira el desgaste de cadena, piñón y corona',
    },
    {
      en: 'Brake pads, discs and hoses, fork seals, wheel and steering bearings, air filter: look at them and renew what is worn',
      pl: 'Klocki, tarcze i przewody, uszczelniacze widelca, łożyska kół i główki ramy, filtr powietrza: obejrzyj i wymień, co zużyte',
      de: 'Bremsbeläge, Scheiben und Leitungen, Gabeldichtringe, Rad- und Lenkkopflager, Luftfilter: ansehen und Verschlissenes erneuern',
      es: 'Pastillas, discos y latiguillos, retenes, rodamientos de ruedas y dirección, filtro de aire: revísalos y renueva lo gastado',
    },
    {
      en: 'Fill the tank against rust, with fuel stabiliser, keep both wheels off the ground, and don’t start the engine in between',
      pl: 'Zatankuj do pełna przeciw rdzy, dodaj stabilizator paliwa, podnieś oba koła z ziemi i nie odpalaj silnika w międzyczasie',
      de: 'Tank gegen Rost vollmachen, mit Benzinstabilisator, beide Räder vom Boden nehmen und den Motor zwischendurch nicht starten',
      es: 'Llena el depósito contra el óxido, con estabilizador de gasolina, levanta las dos ruedas del suelo y no arranques el motor entretanto',
    },
  ],
} satisfies { head: Texts; steps: Texts[] }
