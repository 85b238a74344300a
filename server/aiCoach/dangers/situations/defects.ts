/** Dangerous situations after work on the motorcycle and of its electrics, by the labels of their examples. */

import { brakes, chassis, wornTire } from '../motorcycleDangers'
import type { Situation } from '../situationOf'

/**
 * Maps each label to its danger and four parallel texts, and separates faults that keep the
 * motorcycle parked from those the rider can handle and carry on. `newPads` and `roadPressure` set
 * `goesOn: true`, and their advice fits that: pump the lever, then brake gently for two or three
 * laps, or lower the pressure before the next lap. The three `chassis` entries leave the flag out,
 * and their texts forbid riding until the fault, switch or missing piece is dealt with. When
 * advice changes from a precaution to a ban, or back, change the flag with it, since nothing here
 * ties the two together.
 */
export const defects: Record<string, Situation> = {
  newPads: {
    of: brakes,
    goesOn: true,
    text: {
      en: "Pump the lever in the pits until it's firm, then brake gently for two or three laps: new pads hardly bite at first, and the first pull can go right to the bar. If the brake stays soft or weak, come in.",
      pl: 'Napompuj klamkę w boksie, aż będzie twarda, i przez dwa, trzy okrążenia hamuj łagodnie: nowe klocki z początku słabo łapią, a klamka może najpierw wpaść do końca. Jeśli hamulec dalej jest słaby lub miękki, zjedź do boksu.',
      de: 'Pump den Hebel schon in der Box, bis er fest ist, und brems zwei, drei Runden lang sanft: Neue Beläge greifen anfangs kaum, und der erste Zug kann ins Leere gehen. Bleibt die Bremse weich oder schwach, komm rein.',
      es: 'Bombea la maneta en boxes hasta que esté firme y frena suave dos o tres vueltas: las pastillas nuevas casi no muerden al principio, y la maneta puede irse a fondo la primera vez. Si el freno sigue blando o flojo, entra.',
    },
  },
  roadPressure: {
    of: wornTire,
    goesOn: true,
    text: {
      en: 'Let air out before the next lap, down to what the tire maker gives for the track: at road pressure a hot tire gets too hard and slides without warning. Pump it up again before you ride home.',
      pl: 'Przed następnym wyjazdem spuść powietrze do wartości, którą producent opon podaje na tor: przy ciśnieniu drogowym rozgrzana opona robi się za twarda i ucieka bez ostrzeżenia. Przed powrotem do domu dopompuj.',
      de: 'Lass vor der nächsten Runde Luft ab, bis auf den Druck, den der Reifenhersteller für die Rennstrecke nennt: Mit Straßendruck wird der heiße Reifen zu hart und rutscht ohne Vorwarnung. Pump ihn vor der Heimfahrt wieder auf.',
      es: 'Antes de la próxima vuelta baja la presión a la que da el fabricante del neumático para circuito: con la de calle, en caliente se pone demasiado duro y resbala sin avisar. Vuelve a inflar antes de ir a casa.',
    },
  },
  engineCutsOut: {
    of: chassis,
    text: {
      en: "Don't ride until the fault is found, often a loose battery terminal or plug: if the engine dies or kicks back in mid-corner, you can fall or get hit from behind. On track: clutch in, hand up, off the line.",
      pl: 'Nie jedź, dopóki nie znajdziesz przyczyny, często to luźna klema lub wtyczka: gdy silnik w zakręcie zgaśnie albo nagle wróci, możesz upaść lub ktoś wjedzie w ciebie z tyłu. Na torze: sprzęgło, ręka w górę, zjedź z linii jazdy.',
      de: 'Fahr nicht, bis der Fehler gefunden ist, oft ein lockerer Batteriepol oder Stecker: Geht der Motor in der Kurve aus oder setzt schlagartig ein, stürzt du oder jemand fährt auf. Auf der Strecke: Kupplung, Hand hoch, runter von der Linie.',
      es: 'No ruedes hasta encontrar el fallo, a menudo un borne o un conector flojo: si el motor se apaga o vuelve de golpe en plena curva, puedes caerte o te dan por detrás. En pista: embrague, mano arriba y fuera de la trazada.',
    },
  },
  killSwitch: {
    of: chassis,
    text: {
      en: "Don't ride until kill switch, lanyard and side stand switch stop the engine again: with a stuck throttle or after a fall every second counts, and a stand left down throws you off in the first left turn.",
      pl: 'Nie jedź, dopóki wyłącznik, zrywka i czujnik stopki znów nie gaszą silnika: przy zaciętym gazie albo po upadku liczy się każda sekunda, a niezłożona stopka zrzuci cię w pierwszym lewym zakręcie.',
      de: 'Fahr nicht, bis Killschalter, Reißleine und Ständerschalter den Motor wieder abstellen: Bei klemmendem Gas oder nach einem Sturz zählt jede Sekunde, und ein vergessener Ständer wirft dich in der ersten Linkskurve ab.',
      es: 'No ruedes hasta que el botón de paro, el cordón y el sensor de la pata de cabra vuelvan a apagar el motor: con el gas atascado o tras una caída cuenta cada segundo, y con la pata bajada te caes en la primera curva a izquierdas.',
    },
  },
  toolLost: {
    of: chassis,
    text: {
      en: 'Leave the bike parked until the missing piece is found: a spanner, bolt or rag in the fairing or airbox can jam steering, throttle or chain, wreck the engine or catch fire. Take the fairing off and count your tools.',
      pl: 'Niech motocykl stoi, dopóki zguba się nie znajdzie: klucz, śruba czy szmata w owiewce lub airboxie może zablokować kierownicę, gaz albo łańcuch, zniszczyć silnik lub się zapalić. Zdejmij owiewki i policz narzędzia.',
      de: 'Lass das Motorrad stehen, bis das Teil gefunden ist: Schlüssel, Schraube oder Lappen in Verkleidung oder Airbox können Lenkung, Gas oder Kette blockieren, den Motor zerstören oder brennen. Bau die Verkleidung ab und zähl dein Werkzeug.',
      es: 'Deja la moto parada hasta encontrar lo que falta: una llave, un tornillo o un trapo en el carenado o el filtro puede trabar dirección, gas o cadena, romper el motor o arder. Quita el carenado y cuenta las herramientas.',
    },
  },
}
