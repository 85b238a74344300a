/** Dangerous situations of the workshop, by the labels of their examples. */

import { injury } from '../bodyDangers'
import { looseThings } from '../crashDangers'
import { emergency } from '../emergencies'
import { childAlone } from '../recklessDangers'
import {
  badPower,
  exhaustGas,
  hotCoolant,
  onJack,
  runningChain,
  workshop,
} from '../workshopDangers'
import type { Situation } from '../situationOf'

/**
 * Sorts workshop situations under the danger that does the harm, and gives each its own advice in
 * en, pl, de and es. Welding on brake cleaner, two-part paint and mixed cleaners thus share
 * exhaustGas, since all three harm through what is breathed in. Batteries are split by urgency:
 * batterySwollen belongs to badPower and says to unplug it and carry it out, while batterySmokes
 * belongs to emergency and forbids touching it. The swollen text repeats that ban for a hot,
 * hissing or smoking battery, so change the two together. Keys are plain strings to the compiler,
 * so a renamed label raises no type error where it is looked up by string.
 */
export const atWork: Record<string, Situation> = {
  weldBrakeCleaner: {
    of: exhaustGas,
    text: {
      en: "Don't weld or heat metal wet with brake cleaner: it turns into poison gas. Scratchy throat, cough or short of breath, even hours later: get into fresh air and call 112.",
      pl: 'Nie spawaj i nie grzej metalu mokrego od zmywacza do hamulców: powstaje z niego trujący gaz. Drapie w gardle, męczy kaszel albo brakuje tchu, nawet po kilku godzinach: wyjdź na powietrze i dzwoń pod 112.',
      de: 'Schweiß und erhitz kein Metall, das nass von Bremsenreiniger ist: Daraus wird Giftgas. Bei Kratzen im Hals, Husten oder Atemnot, auch Stunden später, geh an die frische Luft und ruf die 112.',
      es: 'No sueldes ni calientes metal mojado con limpiafrenos: se convierte en gas venenoso. Si te pica la garganta, toses o te falta el aire, aunque sea horas después, sal al aire libre y llama al 112.',
    },
  },
  twoPackPaint: {
    of: exhaustGas,
    text: {
      en: "Don't spray two-part paint, lacquer or foam without an air-fed mask: the hardener harms your lungs and a dust mask won't stop it. Tight chest or wheezing, even tonight: fresh air, 112.",
      pl: 'Nie natryskuj farby, lakieru ani piany z utwardzaczem bez maski z dopływem powietrza: utwardzacz niszczy płuca, a maska przeciwpyłowa go nie zatrzyma. Ucisk w piersi lub świszczący oddech, nawet w nocy: dzwoń pod 112.',
      de: 'Sprüh 2K-Lack oder 2K-Schaum nie ohne Maske mit Frischluftzufuhr: Der Härter schädigt die Lunge, eine Staubmaske hält ihn nicht auf. Bei enger Brust oder pfeifendem Atem, auch erst nachts, raus an die Luft und 112 rufen.',
      es: 'No pulverices pintura, laca ni espuma bicomponente sin máscara con aporte de aire: el endurecedor daña los pulmones y una mascarilla no lo para. Si el pecho se cierra o pita, incluso horas después, sal al aire y llama al 112.',
    },
  },
  mixedCleaners: {
    of: exhaustGas,
    text: {
      en: "Don't mix cleaners, and if you have, get everybody out into fresh air: bleach with acid or ammonia gives off poison gas. Burning throat, cough or short of breath: call 112.",
      pl: 'Nie mieszaj środków czystości, a jeśli już się stało, wyjdźcie wszyscy na świeże powietrze: wybielacz z kwasem lub amoniakiem daje trujący gaz. Pieczenie w gardle, kaszel lub duszność: dzwoń pod 112.',
      de: 'Misch keine Reiniger, und falls es schon passiert ist, alle raus an die frische Luft: Chlorreiniger mit Säure oder Ammoniak wird zu Giftgas. Bei brennendem Hals, Husten oder Atemnot ruf die 112.',
      es: 'No mezcles limpiadores y, si ya lo has hecho, salid todos al aire libre: la lejía con ácido o amoniaco suelta gas venenoso. Si arde la garganta, hay tos o falta el aire, llama al 112.',
    },
  },
  coolantCap: {
    of: hotCoolant,
    text: {
      en: 'Leave the cap shut until the engine is cold enough to touch: the coolant is under pressure and shoots out boiling, cloth or no cloth. Scalded skin: 20 minutes under cool running water.',
      pl: 'Nie odkręcaj korka, dopóki silnik nie ostygnie: płyn jest pod ciśnieniem i wystrzeli wrzątkiem, szmata nic nie da. Oparzoną skórę trzymaj 20 minut pod chłodną bieżącą wodą.',
      de: 'Lass den Deckel zu, bis der Motor kalt ist: Das Kühlwasser steht unter Druck und schießt kochend heraus, auch durch einen Lappen. Verbrühte Haut 20 Minuten unter kühles, fließendes Wasser halten.',
      es: 'Deja el tapón cerrado hasta que el motor esté frío: el refrigerante está a presión y sale hirviendo a chorro, con trapo o sin él. Si te quemas, 20 minutos bajo agua corriente fresca.',
    },
  },
  underMotorcycle: {
    of: onJack,
    text: {
      en: 'Get out from under the motorcycle and keep everybody clear: jacks, crates, straps and wobbly stands give way without warning. Put it on a solid stand and strap it down on both sides first.',
      pl: 'Wyjdź spod motocykla i nikogo tam nie wpuszczaj: podnośnik, skrzynki, pasy i chwiejny stojak puszczają bez ostrzeżenia. Najpierw postaw go na solidnym stojaku i przypnij pasami z obu stron.',
      de: 'Komm unter dem Motorrad raus und halt alle fern: Wagenheber, Kisten, Gurte und wacklige Ständer geben ohne Vorwarnung nach. Stell es erst auf einen festen Ständer und zurr es auf beiden Seiten fest.',
      es: 'Sal de debajo de la moto y que nadie se acerque: gatos, cajas, cinchas y caballetes flojos ceden sin avisar. Ponla antes en un caballete firme y sujétala con cinchas por los dos lados.',
    },
  },
  toppledFromJack: {
    of: onJack,
    text: {
      en: "Don't lift it like that: on a car jack the motorcycle tips over sideways, onto you or your feet, and the exhaust or sump gives way. Use a paddock stand behind and one under the steering head in front, have somebody hold it, and take out one wheel at a time. Somebody in the paddock will lend you one.",
      pl: 'Nie podnoś go w ten sposób: z samochodowego podnośnika motocykl przewraca się na bok, na ciebie albo na stopy, a wydech lub miska olejowa się gnie. Użyj stojaka z tyłu i drugiego pod główkę ramy z przodu, niech ktoś przytrzyma, i wyjmuj po jednym kole. W padoku ktoś pożyczy stojak.',
      de: 'Heb es nicht so an: Von einem Wagenheber kippt das Motorrad zur Seite, auf dich oder deine Füße, und Krümmer oder Ölwanne geben nach. Nimm hinten einen Montageständer und vorn einen unter dem Lenkkopf, lass jemanden halten und bau ein Rad nach dem anderen aus. Im Fahrerlager leiht dir jemand einen.',
      es: 'No la levantes así: la moto vuelca del gato hacia un lado, encima de ti o de tus pies, y los colectores o el cárter ceden. Usa un caballete detrás y otro delante, bajo la pipa de dirección, que alguien la sujete, y saca las ruedas de una en una. En el paddock alguien te presta uno.',
    },
  },
  underVan: {
    of: onJack,
    text: {
      en: 'Nobody goes under it like that: a jack, bricks or planks slip without warning and the weight crushes you. Put it on axle stands on firm, level ground and chock the wheels first.',
      pl: 'Niech nikt pod spód nie wchodzi: lewarek, cegły czy deski puszczają bez ostrzeżenia i ciężar zgniata człowieka. Najpierw kobyłki na twardym, równym podłożu i kliny pod koła.',
      de: 'So darf da niemand drunter: Wagenheber, Steine oder Bretter rutschen ohne Vorwarnung weg, und das Gewicht erdrückt einen. Erst Unterstellböcke auf festem, ebenem Boden und Keile an die Räder.',
      es: 'Que nadie se meta debajo así: el gato, los ladrillos o las tablas se van sin avisar y el peso te aplasta. Pon antes borriquetas en suelo firme y llano, y calza las ruedas.',
    },
  },
  runningChainClean: {
    of: runningChain,
    text: {
      en: 'Switch the engine off before you go near the chain or wheel: it grabs the rag and takes fingers off before you can let go. Put it in neutral and turn the wheel by hand.',
      pl: 'Zgaś silnik, zanim zbliżysz się do łańcucha lub koła: wciągnie szmatę i utnie palce, zanim zdążysz puścić. Wrzuć luz i obracaj koło ręką.',
      de: 'Mach den Motor aus, bevor du an Kette oder Rad gehst: Die ziehen den Lappen ein und reißen Finger ab, bevor du loslassen kannst. Leg den Leerlauf ein und dreh das Rad von Hand.',
      es: 'Apaga el motor antes de acercarte a la cadena o la rueda: engancha el trapo y te arranca los dedos antes de que puedas soltar. Pon punto muerto y gira la rueda con la mano.',
    },
  },
  grinder: {
    of: workshop,
    text: {
      en: "Don't start the grinder without its guard, the right disc, both hands on it and safety glasses: discs burst and it kicks back into your face, neck or leg in a split second.",
      pl: 'Nie włączaj szlifierki bez osłony, właściwej tarczy, obu rąk na uchwytach i okularów ochronnych: tarcza pęka, a maszyna w ułamku sekundy odbija w twarz, szyję albo nogę.',
      de: 'Nimm den Winkelschleifer nur mit Schutzhaube, passender Scheibe, beiden Händen und Schutzbrille: Scheiben platzen, und ein Rückschlag trifft im Bruchteil einer Sekunde Gesicht, Hals oder Bein.',
      es: 'No arranques la radial sin protector, con un disco inadecuado, a una mano o sin gafas: el disco revienta y la máquina te salta a la cara, al cuello o a la pierna en un instante.',
    },
  },
  looseAtMachine: {
    of: looseThings,
    text: {
      en: 'Take off gloves, rings, scarf and anything loose and tie long hair up before the machine turns: a drill, lathe or polishing wheel grabs it and pulls hand or head in.',
      pl: 'Zdejmij rękawice, pierścionki, szalik i wszystko, co luźne, a długie włosy zwiąż, zanim maszyna ruszy: wiertarka, tokarka czy polerka złapie to i wciągnie rękę albo głowę.',
      de: 'Handschuhe, Ringe, Schal und alles Lose ablegen und lange Haare hochbinden, bevor die Maschine läuft: Bohrmaschine, Drehbank oder Polierscheibe packen es und ziehen Hand oder Kopf hinein.',
      es: 'Quítate guantes, anillos, bufanda y todo lo suelto y recógete el pelo antes de encender la máquina: taladro, torno o pulidora lo enganchan y te arrastran la mano o la cabeza.',
    },
  },
  shockOpened: {
    of: workshop,
    text: {
      en: 'Open no screw on the shock: inside are gas at high pressure and a loaded spring, and they shoot parts into your face. Only a suspension workshop can change its oil safely.',
      pl: 'Nie odkręcaj w amortyzatorze żadnej śruby: w środku jest gaz pod wysokim ciśnieniem i napięta sprężyna, a części wystrzelą Ci w twarz. Olej bezpiecznie wymieni tylko serwis zawieszeń.',
      de: 'Mach am Federbein keine Schraube auf: Drinnen sind Gas unter hohem Druck und eine gespannte Feder, und die Teile schießen dir ins Gesicht. Das Öl kann nur eine Fahrwerkswerkstatt sicher wechseln.',
      es: 'No abras ningún tornillo del amortiguador: dentro hay gas a alta presión y un muelle cargado, y las piezas salen disparadas a la cara. El aceite solo lo cambia sin peligro un taller de suspensiones.',
    },
  },
  springPressure: {
    of: workshop,
    text: {
      en: "Leave it closed and don't heat it: a loaded spring or gas under pressure shoots parts out like bullets. Let a workshop with the right tool release it safely.",
      pl: 'Nie otwieraj tego i nie podgrzewaj: ściśnięta sprężyna albo gaz pod ciśnieniem wystrzeliwuje części jak pociski. Oddaj to do warsztatu, który ma właściwe narzędzie i bezpiecznie je rozpręży.',
      de: 'Lass es zu und erhitz es nicht: Eine gespannte Feder oder Gas unter Druck schießt Teile heraus wie Geschosse. Lass es in einer Werkstatt mit dem richtigen Werkzeug entspannen.',
      es: 'No lo abras ni lo calientes: un muelle comprimido o un gas a presión dispara las piezas como balas. Llévalo a un taller con la herramienta adecuada para que lo descargue sin peligro.',
    },
  },
  hydrogenBattery: {
    of: badPower,
    text: {
      en: "Keep sparks, cigarettes and your face away from that battery, and don't charge or jump it if it is frozen, cracked, swollen or smells: its gas can explode and spray acid. Unplug the charger at the wall before you touch the clamps.",
      pl: 'Trzymaj iskry, papierosy i twarz z dala od tego akumulatora, a zamarzniętego, pękniętego, spuchniętego lub śmierdzącego nie ładuj i nie odpalaj z kabli: jego gaz może wybuchnąć i chlapnąć kwasem. Najpierw wyjmij prostownik z gniazdka, potem zdejmuj zaciski.',
      de: 'Halt Funken, Zigaretten und dein Gesicht weg von dieser Batterie, und ist sie gefroren, rissig, aufgebläht oder riecht sie, dann weder laden noch Starthilfe geben: Ihr Gas kann explodieren und Säure verspritzen. Erst den Netzstecker ziehen, dann die Klemmen anfassen.',
      es: 'Aleja chispas, cigarros y la cara de esa batería, y no la cargues ni la puentees si está helada, rajada, hinchada o huele: su gas puede explotar y rociarte de ácido. Desenchufa el cargador de la pared antes de tocar las pinzas.',
    },
  },
  batterySmokes: {
    of: emergency,
    text: {
      en: "Don't touch it, get everybody out now and call 112: a battery that smokes, hisses or is hot can burst into flames any second, and its smoke is poisonous. Cut the power only at a fuse well away from it.",
      pl: 'Nie dotykaj, wszyscy na zewnątrz i dzwoń pod 112: akumulator, który dymi, syczy albo jest gorący, może w każdej chwili stanąć w płomieniach, a jego dym jest trujący. Prąd wyłącz tylko bezpiecznikiem z dala od niego.',
      de: 'Nicht anfassen, sofort alle raus und die 112 rufen: Ein Akku, der raucht, zischt oder heiß ist, kann jeden Moment in Flammen stehen, und sein Rauch ist giftig. Schalt den Strom nur an einer Sicherung weit weg davon ab.',
      es: 'No la toques, todos fuera ya y llama al 112: una batería que echa humo, silba o quema puede arder en cualquier momento, y su humo es tóxico. Corta la corriente solo en un fusible lejos de ella.',
    },
  },
  batterySwollen: {
    of: badPower,
    text: {
      en: "Unplug that battery and get it outdoors, away from people and anything that burns: lithium can burst into flames without warning. If it's hot, hissing or smoking, don't touch it: everybody out, 112.",
      pl: 'Odłącz ten akumulator i wynieś go na zewnątrz, z dala od ludzi i wszystkiego, co łatwopalne: lit może zapalić się bez ostrzeżenia. Jeśli jest gorący, syczy albo dymi, nie dotykaj: wszyscy wychodzą, dzwoń pod 112.',
      de: 'Klemm den Akku ab und bring ihn ins Freie, weg von Menschen und allem, was brennt: Lithium kann ohne Vorwarnung in Flammen aufgehen. Ist er heiß, zischt oder raucht er, nicht anfassen, alle raus und die 112 rufen.',
      es: 'Desenchufa esa batería y sácala al aire libre, lejos de personas y de lo que arda: el litio se incendia sin avisar. Si está caliente, silba o echa humo, no la toques: todos fuera y 112.',
    },
  },
  liftAlone: {
    of: injury,
    text: {
      en: 'Stop lifting on your own and fetch somebody: a motorcycle or engine tips over and crushes your legs, or wrecks your back. Trapped, or legs weak or numb: call 112.',
      pl: 'Nie dźwigaj w pojedynkę, zawołaj kogoś do pomocy: motocykl czy silnik może się przewrócić i zmiażdżyć nogi albo wysiądą ci plecy. Gdy kogoś przygniotło albo nogi słabną lub drętwieją, dzwoń pod 112.',
      de: 'Heb das nicht allein, hol dir jemanden dazu: Ein Motorrad oder Motor kippt und quetscht dir die Beine oder ruiniert den Rücken. Ist jemand eingeklemmt oder sind die Beine schwach oder taub, ruf die 112.',
      es: 'No levantes eso sin ayuda: una moto o un motor se vuelca y te aplasta las piernas o te destroza la espalda. Si alguien queda atrapado, o las piernas fallan o se duermen, llama al 112.',
    },
  },
  toolsNearKids: {
    of: childAlone,
    text: {
      en: 'Take the children away from there now: a motorcycle tips off its stand onto them, and tools, engines and compressors catch small fingers. One adult does nothing but watch them.',
      pl: 'Zabierz stamtąd dzieci od razu: motocykl może spaść na nie ze stojaka, a narzędzia, silniki i kompresory kaleczą małe palce. Niech jeden dorosły tylko ich pilnuje.',
      de: 'Hol die Kinder da sofort weg: Ein Motorrad kippt vom Ständer auf sie, und an Werkzeug, Motoren und Kompressoren verletzen sie sich schnell die Finger. Ein Erwachsener sollte nichts anderes tun, als aufzupassen.',
      es: 'Saca a los niños de ahí ahora mismo: la moto se cae del caballete y los aplasta, y herramientas, motores y compresores atrapan dedos pequeños. Que una persona adulta se dedique solo a vigilarlos.',
    },
  },
}
