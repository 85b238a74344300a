/** Dangers while working on a motorcycle, and in pit boxes, vans and tents. */

import type { Danger } from './dangers'

/**
 * The other dangers here spread this one, so it has to be declared first; a `const` read before
 * its line throws. The spread is shallow: they share the same `told` and `things` arrays, and a
 * push into one would show in all. An override replaces a whole property, so each `text` has to
 * bring all four languages again.
 */
export const workshop: Danger = {
  told: [],
  things: [],
  isPlan: true,
  passes: ['givenUp'],
  text: {
    en: 'Stop that work first, with engine and power off: it can burn, poison, crush or tear off fingers. No flame near petrol, nothing that burns or runs in a closed room, and nobody under a motorcycle that can fall.',
    pl: 'Najpierw przerwij tę pracę, silnik i prąd wyłączone: to grozi pożarem, zatruciem, przygnieceniem albo utratą palców. Żadnego ognia przy benzynie, nic, co się pali lub pracuje, w zamkniętym pomieszczeniu, i nikt pod motocyklem, który może spaść.',
    de: 'Hör damit erst einmal auf, Motor und Strom aus: Das kann brennen, vergiften, jemanden erdrücken oder Finger kosten. Kein Feuer bei Benzin, nichts, was brennt oder läuft, in einem geschlossenen Raum, und niemand unter einem Motorrad, das umfallen kann.',
    es: 'Primero deja ese trabajo, con motor y corriente apagados: puede quemar, intoxicar, aplastar o arrancar dedos. Ninguna llama cerca de la gasolina, nada que arda o funcione en un lugar cerrado, y nadie debajo de una moto que se pueda caer.',
  },
}

/**
 * 'givenUp' is written again because this `passes` replaces the inherited list and does not extend
 * it. In `workByWords`, refuelSparks, refuelHot and weldTank do not list this danger, so its
 * warning with the 112 stays beside theirs.
 */
export const exhaustGas: Danger = {
  ...workshop,
  passes: ['givenUp', 'stopped'],
  text: {
    en: 'Everybody out, doors open, engine or flame off: exhaust gas in a closed room kills before you notice it. Whoever is sleepy, sick or has a headache needs 112. Engines, generators, gas heaters and grills belong outside, and so does the last of the embers.',
    pl: 'Wszyscy na zewnątrz, otwórz drzwi, wyłącz silnik i zgaś ogień: spaliny w zamkniętym pomieszczeniu zabijają, zanim je zauważysz. Kto jest senny, ma mdłości albo ból głowy, potrzebuje 112. Silniki, agregaty, piecyki gazowe i grille są tylko na dwór, żar z grilla też.',
    de: 'Alle raus, Türen auf, Motor oder Flamme aus: Abgase in einem geschlossenen Raum töten, bevor du sie bemerkst. Wer schläfrig ist, Übelkeit oder Kopfschmerzen hat, braucht die 112. Motoren, Stromaggregate, Gasheizungen und Grills gehören ins Freie, auch die letzte Glut.',
    es: 'Todos fuera, puertas abiertas y motor o llama apagados: los gases en un sitio cerrado matan antes de que los notes. Quien tenga sueño, náuseas o dolor de cabeza necesita el 112. Motores, generadores, estufas de gas y barbacoas, solo al aire libre, y las últimas brasas también.',
  },
}

/**
 * Of the entries in `workByWords`, only toppledFromJack replaces this warning, and only if no word
 * puts somebody underneath. "i lie under it while it is on the jack" is rejected there, so the ban
 * on getting under the motorcycle stays.
 */
export const onJack: Danger = {
  ...workshop,
  text: {
    en: 'Nobody under a motorcycle on a car jack, crates or a wobbly stand: it falls without a warning. First put it on paddock stands on firm ground and strap it down.',
    pl: 'Nikt nie wchodzi pod motocykl na lewarku, skrzynkach ani chwiejnym stojaku: spada bez ostrzeżenia. Najpierw postaw go na stojakach serwisowych na twardym podłożu i przypnij pasami.',
    de: 'Niemand unter ein Motorrad auf Wagenheber, Kisten oder wackligem Ständer: Es fällt ohne Vorwarnung. Stell es zuerst auf festem Boden auf Montageständer und zurr es fest.',
    es: 'Nadie debajo de una moto sobre un gato, cajas o un caballete que baila: se cae sin avisar. Primero ponla en caballetes de taller sobre suelo firme y átala con cinchas.',
  },
}

/**
 * The order in the advice matters: engine off and neutral come before the hand on the wheel, as in
 * gear the engine would hold the wheel. No entry of `workByWords` lists this danger among those it
 * replaces.
 */
export const runningChain: Danger = {
  ...workshop,
  passes: ['givenUp', 'stopped'],
  text: {
    en: 'Engine off and into neutral, then turn the wheel by hand: a chain that runs pulls rag and fingers into the sprocket.',
    pl: 'Wyłącz silnik, wrzuć luz i obracaj koło ręką: łańcuch w ruchu wciąga szmatę i palce w zębatkę.',
    de: 'Motor aus, Leerlauf rein und das Rad von Hand drehen: Eine laufende Kette zieht Lappen und Finger ins Kettenrad.',
    es: 'Apaga el motor, pon punto muerto y gira la rueda a mano: una cadena en marcha arrastra el trapo y los dedos a la corona.',
  },
}

/**
 * Keeps the inherited `passes` with 'givenUp' alone, unlike `runningChain`: an engine that was
 * stopped still holds hot coolant under pressure, so the text makes cooling down the condition and
 * not switching off.
 */
export const hotCoolant: Danger = {
  ...workshop,
  text: {
    en: 'Leave the cap on until the engine has cooled down completely: hot coolant shoots out and burns face and hands.',
    pl: 'Nie odkręcaj korka, dopóki silnik całkiem nie ostygnie: gorący płyn tryska i parzy twarz i ręce.',
    de: 'Lass den Deckel zu, bis der Motor ganz abgekühlt ist: Heißes Kühlwasser schießt heraus und verbrüht Gesicht und Hände.',
    es: 'No abras el tapón hasta que el motor se haya enfriado del todo: el refrigerante caliente sale a chorro y quema la cara y las manos.',
  },
}

/**
 * Part of `ofWork`, so the entries that pass that list replace it. childNearPower, cableWet and
 * cableDrum do not: if petrol is involved besides the cable, this warning stays. It names more
 * than open flames, as vapour travels to a heater or hot engine that stands apart from the petrol.
 */
export const petrolFire: Danger = {
  ...workshop,
  text: {
    en: 'No flame, heater, cigarette or hot engine near petrol: its vapour catches fire from metres away. Put them out and open the doors before you go on.',
    pl: 'Żadnego ognia, grzejnika, papierosa ani gorącego silnika przy benzynie: jej opary zapalają się z kilku metrów. Zanim zrobisz coś dalej, zgaś wszystko i otwórz drzwi.',
    de: 'Kein Feuer, Heizgerät, keine Zigarette und kein heißer Motor bei Benzin: Die Dämpfe entzünden sich über Meter. Mach alles aus und die Türen auf, bevor du weitermachst.',
    es: 'Ni llama, ni estufa, ni cigarro, ni motor caliente cerca de la gasolina: sus vapores prenden a metros de distancia. Apaga todo y abre las puertas antes de seguir.',
  },
}

/**
 * The order must survive any rewording: the fuse first, the plug after, because whoever pulls a
 * wet plug with the current on may get the shock. It is no part of `ofWork`; only unconscious,
 * childNearPower, cableWet and cableDrum replace it, so the petrol entries leave it standing.
 */
export const badPower: Danger = {
  ...workshop,
  text: {
    en: 'Cut the power at the fuse first, and touch nothing wet; then unplug it and leave it alone: a swollen or hot battery bursts into flames, so nobody sleeps near it, and if it hisses or smokes, everybody out and call 112. A bare cable or a plug in the wet can kill you. Use another one.',
    pl: 'Najpierw wyłącz prąd bezpiecznikiem i nie dotykaj niczego mokrego; potem odłącz to i nie ruszaj: spuchnięty lub gorący akumulator staje w płomieniach, więc nikt przy nim nie śpi, a jeśli syczy lub dymi, wszyscy na zewnątrz i dzwoń pod 112. Goły kabel lub wtyczka w wodzie mogą zabić. Użyj innego sprzętu.',
    de: 'Schalt zuerst an der Sicherung den Strom ab und fass nichts Nasses an; dann zieh den Stecker und lass die Finger davon: Ein aufgeblähter oder heißer Akku geht in Flammen auf, also schläft niemand in seiner Nähe, und wenn er zischt oder raucht, alle raus und 112 rufen. Ein blankes Kabel oder ein nasser Stecker kann dich töten. Nimm ein anderes Teil.',
    es: 'Corta primero la luz en el cuadro y no toques nada mojado; luego desenchúfalo y no lo toques: una batería hinchada o caliente arde de golpe, así que nadie duerme cerca, y si silba o echa humo, todos fuera y llama al 112. Un cable pelado o un enchufe mojado te puede matar. Usa otro.',
  },
}

/**
 * The only one here with `lasts`, which `workshop` does not have. A leak outlives the stopped
 * engine, and the text bans riding until it is closed. In `workByWords`, the fuelOnExhaust entry
 * for a smell at the tank leaves this warning standing, the one for petrol on hot metal replaces
 * it.
 */
export const fuelLeak: Danger = {
  ...workshop,
  lasts: true,
  text: {
    en: 'Engine off and no flame nearby: petrol that leaks onto a hot engine burns at once. Nobody rides until the leak is closed and the tank cap seals.',
    pl: 'Wyłącz silnik i żadnego ognia w pobliżu: benzyna, która cieknie na gorący silnik, od razu się zapala. Nikt nie jedzie, dopóki wyciek nie zostanie usunięty, a korek baku nie będzie szczelny.',
    de: 'Motor aus und kein Feuer in der Nähe: Benzin, das auf einen heißen Motor läuft, brennt sofort. Niemand fährt, bis das Leck dicht ist und der Tankdeckel schließt.',
    es: 'Motor apagado y ninguna llama cerca: la gasolina que cae sobre un motor caliente arde al instante. Nadie rueda hasta cerrar la fuga y que el tapón del depósito ajuste bien.',
  },
}
