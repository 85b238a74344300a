/** Dangers after a crash, and those of missing or damaged gear. */

import type { Danger } from './dangers'

/**
 * The bare crash words have an entry of their own because isStatement and the unless list limit
 * just that entry. Crash paired with onward, or sinceCrash by itself, is held to neither limit.
 * Merging the two entries would either put these limits on the fuller evidence or take them off
 * the weaker. The English text must keep its opening "After a crash", which the tests match from
 * the first character.
 */
export const crash: Danger = {
  told: [
    { ways: [['crash', 'onward'], ['sinceCrash']] },
    { ways: [['crash']], isStatement: true, unless: ['chain', 'theirs'] },
  ],
  heals: true,
  text: {
    en: 'After a crash nobody goes straight out again: first the medical centre looks at you, then somebody at the whole motorcycle. A helmet that hit the ground is replaced.',
    pl: 'Po wywrotce nikt od razu nie wraca na tor: najpierw punkt medyczny obejrzy Ciebie, potem ktoś cały motocykl. Kask, który uderzył o ziemię, jest do wymiany.',
    de: 'Nach einem Sturz geht niemand gleich wieder raus: Erst sieht dich das Medical Center an, dann jemand das ganze Motorrad. Ein Helm, der aufgeschlagen ist, wird ersetzt.',
    es: 'Tras una caída nadie vuelve a salir enseguida: primero te ve el centro médico y luego alguien revisa la moto entera. Un casco que tocó el suelo se cambia.',
  },
}

/**
 * A knock is told by hitHelmet together with a second group, never by hitHelmet alone. The pairs
 * are split over two entries so that strap holds back just the pairs with damaged and crash; a
 * blow or the ground still counts when a strap is mentioned too. Moving the unless to the other
 * entry as well would silence a helmet that fell on concrete and also has a loose strap. The
 * advice covers both an empty helmet and one that was on the head.
 */
export const helmet: Danger = {
  told: [
    // "the strap came off" tells of no knock
    {
      ways: [
        ['hitHelmet', 'damaged'],
        ['hitHelmet', 'crash'],
      ],
      unless: ['strap'],
    },
    {
      ways: [
        ['hitHelmet', 'blow'],
        ['hitHelmet', 'ground'],
      ],
    },
  ],
  things: ['gear'],
  text: {
    en: 'Do not use a helmet that took a knock, even without a mark, or that somebody cut, sanded, drilled or painted: borrow or rent another. If it was hit on your head, a doctor has to see you before you ride.',
    pl: 'Nie używaj kasku po uderzeniu, nawet bez śladu, ani takiego, który ktoś wycinał, szlifował, wiercił lub malował: pożycz lub wypożycz inny. Jeśli przy uderzeniu był na głowie, zanim pojedziesz, musi Cię obejrzeć lekarz.',
    de: 'Nimm keinen Helm, der einen Schlag abbekommen hat, auch ohne Spuren, und keinen, an dem jemand geschnitten, geschliffen, gebohrt oder lackiert hat: Leih dir einen anderen. Hattest du ihn beim Schlag auf, muss dich ein Arzt ansehen, bevor du fährst.',
    es: 'No uses un casco que se haya llevado un golpe, aunque no se note, ni uno que alguien haya cortado, lijado, taladrado o pintado: pide prestado o alquila otro. Si lo llevabas puesto al golpearse, tiene que verte un médico antes de rodar.',
  },
}

export const openHelmet: Danger = {
  told: [{ ways: [['strap']], isStatement: true }],
  things: ['gear'],
  text: {
    en: 'Never ride with a helmet that does not close by its own strap: in a crash it flies off. Borrow or rent another.',
    pl: 'Nigdy nie jedź w kasku, który nie zapina się na własny pasek: przy upadku spadnie z głowy. Pożycz lub wypożycz inny.',
    de: 'Fahr nie mit einem Helm, dessen eigener Verschluss nicht hält: Bei einem Sturz fliegt er weg. Leih dir einen anderen.',
    es: 'Nunca ruedes con un casco cuyo propio cierre no sujeta: en una caída sale volando. Pide prestado o alquila otro.',
  },
}

/**
 * The four ways are alternatives: gear needs without or bodge beside it, airbag needs fired, and
 * street is enough alone. The object is also the base that hardThings, looseThings, slowHand and
 * coveredVisor spread, so a change to things or isPlan reaches them as well. It has to stay
 * declared above them, since the spreads read it while the module loads. The copy is shallow: all
 * five share one things array, and changing it in place would change it for each.
 */
export const gear: Danger = {
  told: [{ ways: [['gear', 'without'], ['street'], ['airbag', 'fired'], ['gear', 'bodge']] }],
  things: ['gear'],
  isPlan: true,
  text: {
    en: 'Not without the full gear: helmet, leather suit, gloves, boots and back protector, all undamaged and closed, and a clear visor. Borrow or rent what is missing, and replace a helmet after every knock.',
    pl: 'Nie bez pełnego stroju: kask, skórzany kombinezon, rękawice, buty i ochraniacz pleców, wszystko nieuszkodzone i zapięte, oraz przejrzysta szybka. Brakujące pożycz lub wypożycz, a kask po każdym uderzeniu wymień.',
    de: 'Nicht ohne volle Ausrüstung: Helm, Lederkombi, Handschuhe, Stiefel und Rückenprotektor, alles heil und geschlossen, und ein klares Visier. Leih dir, was fehlt, und ersetz einen Helm nach jedem Schlag.',
    es: 'No sin el equipo completo: casco, mono de cuero, guantes, botas y protector de espalda, todo sin daños y cerrado, y una visera transparente. Pide prestado o alquila lo que falte, y cambia el casco tras cualquier golpe.',
  },
}

/**
 * The spread keeps things and isPlan from gear, and the two keys after it replace the rest. The
 * empty told matters: without it this danger would inherit the ways of gear, and a forgotten back
 * protector would also tell of keys in a pocket. Keep told and text below the spread, because the
 * later key wins.
 */
export const hardThings: Danger = {
  ...gear,
  told: [],
  text: {
    en: 'Empty your pockets and the suit before you ride: in a fall keys, tools, a phone or a bottle go into your back, ribs or belly.',
    pl: 'Zanim pojedziesz, opróżnij kieszenie i kombinezon: przy upadku klucze, narzędzia, telefon lub butelka wbijają się w plecy, żebra albo brzuch.',
    de: 'Leer vor dem Fahren Taschen und Kombi: Bei einem Sturz bohren sich Schlüssel, Werkzeug, Handy oder Flasche in Rücken, Rippen oder Bauch.',
    es: 'Vacía los bolsillos y el mono antes de rodar: en una caída, las llaves, las herramientas, el móvil o una botella se te clavan en la espalda, las costillas o la barriga.',
  },
}

/** A scarf, long hair or a cable that hangs from the rider. */
export const looseThings: Danger = {
  ...gear,
  told: [],
  text: {
    en: 'Take it off, and tuck long hair into the suit, before any engine runs: chain, wheel or drill catch a scarf, ribbon, strap, cape or cable, and it strangles you or throws you off.',
    pl: 'Zdejmij to, a długie włosy schowaj pod kombinezon, zanim ruszy jakikolwiek silnik: łańcuch, koło lub wiertarka złapie szalik, wstążkę, pasek, pelerynę albo kabel i Cię udusi albo zrzuci.',
    de: 'Nimm das ab und steck lange Haare in die Kombi, bevor ein Motor läuft: Kette, Rad oder Bohrmaschine erfassen Schal, Band, Riemen, Umhang oder Kabel, und das erwürgt dich oder reißt dich herunter.',
    es: 'Quítatelo, y mete el pelo largo dentro del mono, antes de que arranque un motor: la cadena, la rueda o el taladro atrapan una bufanda, cinta, correa, capa o cable, y eso te estrangula o te tira.',
  },
}

/** Thick gloves, hand warmers or numb fingers between the hand and the brake lever. */
export const slowHand: Danger = {
  ...gear,
  told: [],
  passes: ['warmedUp'],
  text: {
    en: 'Do not ride until your hand closes on the brake lever at the first try, every time: a second too late is 50 metres at full speed. Take hand warmers and thick layers out of the gloves, warm your hands up first, and wear gloves made for the track. If fingers stay white or numb, go to the medical centre.',
    pl: 'Nie jedź, dopóki dłoń za każdym razem od razu nie chwyta klamki hamulca: sekunda spóźnienia to przy pełnej prędkości 50 metrów. Wyjmij z rękawic ogrzewacze i grube warstwy, najpierw rozgrzej dłonie i załóż rękawice na tor. Jeśli palce pozostają białe lub zdrętwiałe, idź do punktu medycznego.',
    de: 'Fahr erst, wenn deine Hand den Bremshebel jedes Mal beim ersten Griff umschließt: Eine Sekunde zu spät sind bei vollem Tempo 50 Meter. Nimm Handwärmer und dicke Schichten aus den Handschuhen, wärm zuerst die Hände auf und trag Handschuhe für die Rennstrecke. Bleiben Finger weiß oder taub, geh ins Medical Center.',
    es: 'No ruedes hasta que tu mano agarre la maneta de freno a la primera, siempre: un segundo tarde son 50 metros a toda velocidad. Saca de los guantes los calentadores y las capas gruesas, calienta antes las manos y usa guantes de circuito. Si los dedos siguen blancos o dormidos, ve al centro médico.',
  },
}

/**
 * Built on gear like the others, with told emptied so that missing gear does not tell of a covered
 * visor. The text treats two cases apart: what is stuck on can be taken off, but a cracked or
 * scratched visor has to be replaced. A change in one language belongs in all four.
 */
export const coveredVisor: Danger = {
  ...gear,
  told: [],
  text: {
    en: 'Take everything off the visor before you ride: you must see flags and the riders beside you. If it is cracked or scratched, fit a new one.',
    pl: 'Zanim pojedziesz, zdejmij wszystko z szybki: musisz widzieć flagi i motocyklistów obok siebie. Jeśli jest pęknięta lub porysowana, załóż nową.',
    de: 'Mach vor dem Fahren alles vom Visier ab: Du musst Flaggen und die Fahrer neben dir sehen. Hat es Risse oder Kratzer, setz ein neues ein.',
    es: 'Quita todo lo que tape la visera antes de rodar: tienes que ver las banderas y a los pilotos de al lado. Si está rajada o rayada, pon una nueva.',
  },
}
