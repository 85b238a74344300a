/** Dangerous situations of the wheels, the chain and the engine, by the labels of their examples. */

import { chassis, spareFastener, stuckThrottle } from '../motorcycleDangers'
import { badPower, fuelLeak } from '../workshopDangers'
import type { Situation } from '../situationOf'

/**
 * Supplies ready-written safety advice as plain data: each label leads to a danger imported from a
 * sibling module, under `of`, and one complete message per language in `text` (en, pl, de, es).
 * Sixteen entries share `chassis`, even `wrongFuel` and `engineSeizes`, so changing that object
 * reaches them all, while `leftOverScrew`, `fuelOnExhaust`, `throttleSticks` and `wiringSmokes`
 * each point to a danger of their own. Neighbouring labels differ in the remedy: `chainLink` asks
 * for a sound master link, `linkCracked` for a whole new chain. Because the keys are typed as
 * `string`, the compiler doesn't catch a misspelt label. A changed instruction must be carried
 * into all four texts by hand.
 */
export const wheelsAndEngine: Record<string, Situation> = {
  axleNut: {
    of: chassis,
    text: {
      en: 'Leave the bike standing until axle nut, clamp bolts and pin are fitted and torqued to the manual: otherwise the wheel can come off. If you have no torque wrench, borrow one in the paddock.',
      pl: 'Nie ruszaj, dopóki zawleczka nie jest na miejscu, a nakrętka osi i śruby zaciskowe dokręcone momentem z instrukcji: inaczej koło może odpaść. Klucz dynamometryczny pożyczysz w padoku.',
      de: 'Lass das Motorrad stehen, bis Achsmutter, Klemmschrauben und Splint sitzen und das Drehmoment laut Handbuch stimmt: Sonst kann sich das Rad lösen. Einen Drehmomentschlüssel leiht dir jemand im Fahrerlager.',
      es: 'Deja la moto parada hasta que la tuerca del eje, los tornillos y el pasador estén puestos y apretados según el manual: si no, la rueda puede soltarse. Pide una dinamométrica en el paddock.',
    },
  },
  crackedRim: {
    of: chassis,
    text: {
      en: "Don't ride on this wheel: a cracked, dented or patched-up rim or loose spokes can give way at speed, and the tyre loses its air at once. Fit a sound wheel first.",
      pl: 'Nie jedź na tym kole: pęknięta, wgnieciona albo łatana felga i luźne szprychy mogą puścić przy dużej prędkości, a opona od razu traci powietrze. Najpierw załóż zdrowe koło.',
      de: 'Fahr nicht mit diesem Rad: Eine rissige, verbeulte oder geflickte Felge oder lose Speichen können bei Tempo nachgeben, und die Luft ist schlagartig weg. Bau erst ein heiles Rad ein.',
      es: 'No salgas con esta rueda: una llanta rajada, abollada o remendada o unos radios flojos pueden ceder a alta velocidad, y el neumático se vacía de golpe. Monta antes una rueda sana.',
    },
  },
  wheelBearing: {
    of: chassis,
    text: {
      en: "Don't ride until the wheel bearings are replaced: a wheel with play, grinding or wobble can lock up or come loose at speed. Afterwards it must spin silently and have no play.",
      pl: 'Nie jedź, dopóki łożyska koła nie są wymienione: koło z luzem, zgrzytem albo biciem może się zablokować lub oderwać przy dużej prędkości. Po wymianie ma się kręcić cicho i bez luzu.',
      de: 'Fahr nicht, bis die Radlager getauscht sind: Ein Rad, das Spiel hat, mahlt oder wackelt, kann bei Tempo blockieren oder sich lösen. Danach muss es leise und ohne Spiel laufen.',
      es: 'No ruedes hasta cambiar los rodamientos: una rueda que tiene juego, ruge o baila puede bloquearse o soltarse a alta velocidad. Después debe girar en silencio y sin holgura.',
    },
  },
  chainWorn: {
    of: chassis,
    text: {
      en: "Don't ride with this chain: worn, too tight or too slack, it can jump or snap and lock the rear wheel. Replace worn chain and sprockets together, then set the slack to the manual.",
      pl: 'Nie jedź z tym łańcuchem: zużyty, za mocno napięty albo za luźny może przeskoczyć lub pęknąć i zablokować tylne koło. Zużyty wymień razem z zębatkami, potem ustaw luz według instrukcji.',
      de: 'Fahr nicht mit dieser Kette: Verschlissen, zu straff oder zu locker kann sie springen oder reißen und das Hinterrad blockieren. Tausch bei Verschleiß den ganzen Kettensatz und stell den Durchhang nach Handbuch ein.',
      es: 'No ruedes con esta cadena: gastada, muy tensa o muy floja puede saltar o romperse y bloquear la rueda trasera. Cadena, piñón y corona gastados se cambian juntos; luego ajusta la holgura según el manual.',
    },
  },
  chainLink: {
    of: chassis,
    text: {
      en: "Don't roll until a sound master link is fitted and locked and the chain sits right: if it comes off, it can lock the rear wheel or hit someone. A clip's closed end points the way the chain runs.",
      pl: 'Nie ruszaj, dopóki spinka nie jest cała i zabezpieczona, a łańcuch nie leży równo: gdy spadnie, może zablokować tylne koło albo kogoś uderzyć. Zapinkę zakłada się zamkniętym końcem w kierunku biegu łańcucha.',
      de: 'Fahr keinen Meter, bis ein heiles Kettenschloss gesichert ist und die Kette sauber sitzt: Springt sie ab, kann sie das Hinterrad blockieren oder jemanden treffen. Die geschlossene Seite des Clips zeigt in Laufrichtung.',
      es: 'No ruedes hasta que el eslabón de unión esté sano y asegurado y la cadena bien asentada: si se sale, puede bloquear la rueda o golpear a alguien. El lado cerrado del clip mira hacia donde avanza la cadena.',
    },
  },
  frameCrack: {
    of: chassis,
    text: {
      en: "Don't ride this bike: a cracked or home-welded frame, swingarm or triple clamp can break without warning and take your steering. Let a frame specialist check it or fit a sound part.",
      pl: 'Nie jedź tym motocyklem: pęknięta albo spawana w domu rama, wahacz czy półka kierownicy może puścić bez ostrzeżenia i stracisz panowanie. Daj to sprawdzić specjaliście od ram albo załóż zdrową część.',
      de: 'Fahr nicht mit diesem Motorrad: Rahmen, Schwinge oder Gabelbrücke mit Riss oder selbst geschweißter Naht können ohne Vorwarnung brechen, dann lenkst du ins Leere. Lass es im Fachbetrieb prüfen oder bau ein heiles Teil ein.',
      es: 'No ruedes con esta moto: un chasis, un basculante o una tija con grietas o con soldadura casera puede partirse sin avisar y dejarte sin dirección. Que lo revise un especialista o monta una pieza sana.',
    },
  },
  leftOverScrew: {
    of: spareFastener,
    text: {
      en: 'Leave the bike standing until you know where the leftover part belongs: it may be what holds brake, wheel or steering. Go over everything that was apart, bolt by bolt, with the manual.',
      pl: 'Niech motocykl stoi, dopóki nie wiesz, skąd jest ta część: może to ona trzyma hamulec, koło albo kierownicę. Z instrukcją w ręku przejrzyj śruba po śrubie wszystko, co było rozkręcone.',
      de: 'Lass das Motorrad stehen, bis klar ist, wohin das übrige Teil gehört: Vielleicht hält es Bremse, Rad oder Lenkung. Geh alles, was zerlegt war, Schraube für Schraube mit dem Handbuch durch.',
      es: 'Deja la moto parada hasta saber de dónde es la pieza que sobra: quizá sujeta el freno, la rueda o la dirección. Repasa con el manual, tornillo a tornillo, todo lo que estuvo desmontado.',
    },
  },
  oilLeakEngine: {
    of: chassis,
    text: {
      en: 'Keep the bike off the track until the leak is sealed, plug, filter and caps are tight and wired, and the tyre is washed clean: oil on it or on the tarmac brings down you and those behind. On track, off the line and stop.',
      pl: 'Nie wyjeżdżaj, dopóki wyciek nie jest usunięty, korek, filtr i wlew dokręcone i zadrutowane, a opona odtłuszczona: przez olej na niej lub na torze leżysz i ty, i ci z tyłu. Jeśli cieknie już na torze, zjedź z linii i stań.',
      de: 'Bleib von der Strecke weg, bis das Leck dicht ist, Ablassschraube, Filter und Deckel fest und gesichert sind und der Reifen entfettet ist: Öl darauf oder auf dem Asphalt bringt dich und andere zu Fall. Auf der Strecke: runter von der Linie und anhalten.',
      es: 'No salgas a pista hasta sellar la fuga, dejar tapón, filtro y tapa apretados y asegurados y lavar la goma: el aceite en ella o en el asfalto te tira a ti y a los de atrás. En pista: sal de la trazada y para.',
    },
  },
  oilBehind: {
    of: chassis,
    text: {
      en: "Tell the marshals now where the oil or coolant lies: others can fall on it. If it may be yours, don't ride until the leak is found and sealed, and wipe the rear tire clean.",
      pl: 'Powiedz od razu obsłudze toru, gdzie leży olej lub płyn: inni mogą się na nim przewrócić. Jeśli może być z twojego motocykla, nie jedź, dopóki wyciek nie jest znaleziony i usunięty, i wytrzyj do czysta tylną oponę.',
      de: 'Sag jetzt den Streckenposten, wo Öl oder Kühlmittel liegt: Andere können darauf stürzen. Ist es vielleicht von dir, fahr nicht, bis das Leck gefunden und dicht ist, und wisch den Hinterreifen sauber.',
      es: 'Di ya a los comisarios dónde está el aceite o el refrigerante: otros pueden caerse. Si puede ser tuyo, no ruedes hasta encontrar y sellar la fuga, y limpia bien el neumático trasero.',
    },
  },
  fuelOnExhaust: {
    of: fuelLeak,
    text: {
      en: "Engine off now and don't start it until the leak is fixed: petrol on a hot engine or exhaust can go up in flames at once. Keep sparks and cigarettes away and an extinguisher ready.",
      pl: 'Wyłącz silnik i nie odpalaj, dopóki wyciek nie jest usunięty: benzyna na gorącym silniku lub wydechu może od razu stanąć w ogniu. Żadnych papierosów obok i gaśnica pod ręką.',
      de: 'Motor aus und nicht starten, bis das Leck behoben ist: Benzin auf heißem Motor oder Auspuff kann sofort in Flammen stehen. Funken und Zigaretten fernhalten, Feuerlöscher bereitstellen.',
      es: 'Apaga el motor y no lo arranques hasta arreglar la fuga: la gasolina sobre el motor o el escape caliente puede arder de golpe. Nada de chispas ni cigarrillos cerca y un extintor a mano.',
    },
  },
  throttleSticks: {
    of: stuckThrottle,
    text: {
      en: "Don't ride until the throttle snaps shut by itself with the bars turned to either side: one that stays open drives you straight on in the next turn. On track: clutch in, kill switch.",
      pl: 'Nie jedź, dopóki gaz sam nie odbija do zera przy każdym skręcie kierownicy: z otwartym w najbliższym zakręcie polecisz prosto. Jeśli zatnie się na torze: sprzęgło i wyłącznik silnika.',
      de: 'Fahr nicht, bis das Gas bei jedem Lenkeinschlag von selbst zuschnappt: Bleibt es offen, schiebt es dich in der nächsten Kurve geradeaus. Auf der Strecke: Kupplung ziehen, Killschalter drücken.',
      es: 'No ruedes hasta que el gas vuelva solo de golpe con el manillar girado a ambos lados: si se queda abierto, te saca recto en la próxima curva. En pista: embrague y botón de paro.',
    },
  },
  gearboxJumps: {
    of: chassis,
    text: {
      en: "Don't ride until gearbox and shift linkage have been checked: a gear that jumps out or jams leaves you without drive or locks the rear wheel. If it happens on track: clutch in, off the line.",
      pl: 'Nie jedź, dopóki ktoś nie sprawdzi skrzyni i dźwigni biegów: bieg, który wyskakuje albo się klinuje, odbiera napęd lub blokuje tylne koło. Jeśli zdarzy się to na torze: sprzęgło i zjedź z linii jazdy.',
      de: 'Fahr nicht, bis Getriebe und Schaltgestänge geprüft sind: Ein Gang, der rausspringt oder klemmt, nimmt dir den Antrieb oder blockiert das Hinterrad. Auf der Strecke: Kupplung ziehen, runter von der Linie.',
      es: 'No ruedes hasta revisar la caja y el pedal de cambio: una marcha que salta o se traba te deja sin tracción o bloquea la rueda trasera. Si te pasa en pista: embrague y fuera de la trazada.',
    },
  },
  engineSeizes: {
    of: chassis,
    text: {
      en: "Engine off and leave it off until the cause is found: if it seizes, the rear wheel locks and you're down. If it starts on track: clutch in, hand up, roll off the line and stop.",
      pl: 'Wyłącz silnik i nie odpalaj, dopóki nie znajdziesz przyczyny: zatarty blokuje tylne koło i leżysz. Jeśli zacznie się na torze: wciśnij sprzęgło, ręka w górę, zjedź z linii jazdy i stań.',
      de: 'Motor aus und aus lassen, bis die Ursache gefunden ist: Frisst er sich fest, blockiert das Hinterrad und du liegst. Fängt es auf der Strecke an: Kupplung ziehen, Hand hoch, runter von der Linie und anhalten.',
      es: 'Apaga el motor y no lo arranques hasta encontrar la causa: si se gripa, bloquea la rueda trasera y te vas al suelo. Si empieza en pista: embrague, mano arriba, sal de la trazada y para.',
    },
  },
  wiringSmokes: {
    of: badPower,
    text: {
      en: "Ignition off and disconnect the battery if you can reach it safely: hot cables can set the bike on fire. Don't ride until the short is found. If it burns, get away and call 112.",
      pl: 'Wyłącz zapłon i odłącz akumulator, jeśli możesz to zrobić bezpiecznie: gorące kable mogą podpalić motocykl. Nie jedź, dopóki nie znajdziesz zwarcia. Jak się pali, odejdź i dzwoń pod 112.',
      de: 'Zündung aus und Batterie abklemmen, wenn du gefahrlos rankommst: Heiße Kabel können das Motorrad in Brand setzen. Fahr erst, wenn der Kurzschluss gefunden ist. Brennt es, geh weg und ruf die 112.',
      es: 'Quita el contacto y desconecta la batería si llegas sin peligro: los cables calientes pueden prender fuego a la moto. No ruedes hasta encontrar el corto. Si arde, aléjate y llama al 112.',
    },
  },
  crashedBike: {
    of: chassis,
    text: {
      en: "Leave the bike standing until somebody has gone over it from front to back: a fall or knock can bend, crack or jam parts you don't see. Check bars, levers, brakes, throttle, wheels and leaks.",
      pl: 'Nie ruszaj, dopóki ktoś nie obejrzy motocykla od przodu do tyłu: upadek lub uderzenie może wygiąć, nadłamać albo zablokować coś, czego nie widać. Sprawdź kierownicę, klamki, hamulce, gaz, koła i wycieki.',
      de: 'Lass das Motorrad stehen, bis es jemand von vorn bis hinten geprüft hat: Nach einem Sturz oder Stoß kann etwas verbogen sein, gerissen sein oder klemmen, das man nicht sieht. Schau auf Lenker, Hebel, Bremsen, Gas, Räder und Lecks.',
      es: 'Deja la moto parada hasta que alguien la revise de arriba abajo: una caída o un golpe dobla, raja o traba piezas sin que se vea. Mira manillar, manetas, frenos, gas, ruedas y fugas.',
    },
  },
  antifreeze: {
    of: chassis,
    text: {
      en: "Don't take antifreeze onto the track, and don't ride at all while anything drips: on tire or tarmac it is as slick as oil, and most organisers forbid it. Open the cap only once the engine is cold, have the leak sealed, and fill in water with an additive that they allow.",
      pl: 'Z płynem z glikolem nie wyjeżdżaj na tor, a gdy coś kapie, nie jedź wcale: na oponie lub asfalcie jest śliski jak olej, a większość organizatorów go zabrania. Korek odkręcaj dopiero na zimnym silniku, usuń wyciek i wlej wodę z dozwolonym dodatkiem.',
      de: 'Fahr nicht mit Frostschutz auf die Strecke, und gar nicht, solange etwas tropft: Auf Reifen oder Asphalt ist er glatt wie Öl, und die meisten Veranstalter verbieten ihn. Öffne den Deckel erst am kalten Motor, lass das Leck abdichten und füll Wasser mit einem erlaubten Zusatz ein.',
      es: 'No salgas a pista con anticongelante, ni con nada si gotea: en la goma o el asfalto resbala como el aceite, y casi todos los organizadores lo prohíben. Abre el tapón solo con el motor frío, sella la fuga y pon agua con un aditivo permitido.',
    },
  },
  linkCracked: {
    of: chassis,
    text: {
      en: 'Fit a new chain first, not one more metre on this one: a cracked link breaks under load, and the chain then locks the rear wheel or hits somebody. Check the sprockets as well.',
      pl: 'Najpierw załóż nowy łańcuch, na tym ani metra więcej: pęknięte ogniwo puści pod obciążeniem, a łańcuch zablokuje tylne koło albo kogoś uderzy. Sprawdź też zębatki.',
      de: 'Zieh zuerst eine neue Kette auf, mit dieser keinen Meter mehr: Ein gerissenes Glied bricht unter Last, und die Kette blockiert dann das Hinterrad oder trifft jemanden. Sieh auch nach Ritzel und Kettenrad.',
      es: 'Monta antes una cadena nueva, ni un metro más con esta: un eslabón agrietado se rompe al acelerar, y la cadena bloquea la rueda trasera o golpea a alguien. Mira también piñón y corona.',
    },
  },
  clampBolts: {
    of: chassis,
    text: {
      en: "Don't ride until every bolt of the triple clamps is in and tightened to the manual's torque: without them the fork legs slip and you can no longer steer. Use the right bolts, no makeshift ones.",
      pl: 'Nie jedź, dopóki wszystkie śruby półek nie są na miejscu i dokręcone momentem z instrukcji: bez nich lagi się przesuną i stracisz kontrolę nad kierownicą. Tylko właściwe śruby, żadnych zastępczych.',
      de: 'Fahr nicht, bevor jede Schraube der Gabelbrücken drin und mit dem Drehmoment aus dem Handbuch angezogen ist: Ohne sie rutschen die Gabelholme, und du kannst nicht mehr lenken. Nur die richtigen Schrauben, kein Ersatz aus der Kiste.',
      es: 'No ruedes hasta que estén todos los tornillos de las tijas, apretados al par del manual: sin ellos las barras de la horquilla se deslizan y pierdes la dirección. Solo los tornillos correctos, nada de apaños.',
    },
  },
  wrongFuel: {
    of: chassis,
    text: {
      en: "Leave the engine off and don't ride on this fuel: with diesel or anything else in the petrol it can cut out in mid-corner. Drain tank and lines in the open air, with the engine cold, and fill up with fresh petrol.",
      pl: 'Nie uruchamiaj silnika i nie jedź na tym paliwie: z ropą albo czymś innym w benzynie może zgasnąć w środku zakrętu. Spuść paliwo z baku i przewodów na świeżym powietrzu, przy zimnym silniku, i zatankuj świeżą benzynę.',
      de: 'Lass den Motor aus und fahr nicht mit diesem Sprit: Mit Diesel oder anderem im Benzin kann er mitten in der Kurve ausgehen. Tank und Leitungen im Freien bei kaltem Motor ablassen und frisches Benzin einfüllen.',
      es: 'Deja el motor apagado y no ruedes con ese combustible: con gasoil u otra cosa en la gasolina puede pararse en plena curva. Vacía depósito y tubos al aire libre, con el motor frío, y pon gasolina limpia.',
    },
  },
  misfitPart: {
    of: chassis,
    text: {
      en: "Don't ride on it: a wheel, axle or other part that isn't made for your motorcycle, has play or only fits with washers or force can come loose or lock at speed. Fit the right part with its own spacers, and have it checked.",
      pl: 'Nie jedź na tym: koło, oś albo inna część, która nie jest do tego motocykla, ma luz albo weszła tylko na podkładkach czy siłą, może się poluzować albo zablokować w czasie jazdy. Załóż właściwą, z jej tulejami, i daj to sprawdzić.',
      de: 'Fahr nicht damit: Ein Rad, eine Achse oder ein anderes Teil, das nicht für dieses Motorrad gemacht ist, Spiel hat oder nur mit Scheiben oder Gewalt passt, kann sich lösen oder blockieren. Bau das richtige mit seinen Hülsen ein und lass es prüfen.',
      es: 'No ruedes así: una rueda, un eje u otra pieza que no es de esta moto, tiene holgura o solo encaja con arandelas o a la fuerza puede soltarse o bloquearse en marcha. Monta la correcta con sus casquillos y que alguien la revise.',
    },
  },
}
