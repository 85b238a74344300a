/** Dangerous situations of the tires, by the labels of their examples. */

import {
  burntTire,
  burstTire,
  coldTire,
  gasInTire,
  lowPressure,
  slicksInRain,
  slipperyTire,
  wornTire,
} from '../motorcycleDangers'
import { badPower } from '../workshopDangers'
import type { Situation } from '../situationOf'

/**
 * Maps each label to a danger imported from another module, in `of`, and to ready advice in
 * English, Polish, German and Spanish. Several labels share one danger but need different words:
 * tireWorn, tirePunctured and valveLeaks all point to wornTire, yet one asks for a new tire and
 * another for a new valve. pressureTooLow and pressureWrong share lowPressure, but only
 * pressureWrong sets goesOn. A changed figure has to change in all four texts, since each repeats
 * it: 1.5 to 1.7 bar in English is 1,5 to 1,7 in the others. Keys are plain strings, so the
 * compiler won't catch a misspelled label.
 */
export const tires: Record<string, Situation> = {
  tireWorn: {
    of: wornTire,
    text: {
      en: "Fit a new tire before the next lap: a worn-out one loses grip without warning and can burst. If threads show, don't roll another metre on it.",
      pl: 'Załóż nową oponę przed następnym wyjazdem: zużyta traci przyczepność bez ostrzeżenia i może pęknąć. Gdy widać nitki, nie jedź na niej ani metra.',
      de: 'Zieh vor der nächsten Runde einen neuen Reifen auf: Ein abgefahrener rutscht ohne Vorwarnung weg und kann platzen. Siehst du Fäden, roll damit keinen Meter mehr.',
      es: 'Monta un neumático nuevo antes de la próxima vuelta: uno gastado pierde agarre sin avisar y puede reventar. Si asoman los hilos, no ruedes ni un metro más.',
    },
  },
  cordsShow: {
    of: wornTire,
    text: {
      en: 'Not one more lap on this tire: once the cords show it is finished, and it can burst at any moment. Have a new one fitted before the motorcycle rolls again.',
      pl: 'Ani jednego okrążenia więcej na tej oponie: gdy widać osnowę, jest skończona i może w każdej chwili pęknąć. Załóż nową, zanim motocykl znów ruszy.',
      de: 'Keine Runde mehr auf diesem Reifen: Sobald das Gewebe zu sehen ist, ist er am Ende und kann jeden Moment platzen. Lass einen neuen aufziehen, bevor das Motorrad wieder rollt.',
      es: 'Ni una vuelta más con este neumático: si asoma la lona, está acabado y puede reventar en cualquier momento. Monta uno nuevo antes de volver a mover la moto.',
    },
  },
  tireOld: {
    of: wornTire,
    text: {
      en: 'Put fresh tires on before you ride: old or cracked rubber is hard, slides without warning and can burst, however much tread is left. The last four digits of the DOT code tell week and year.',
      pl: 'Załóż świeże opony, zanim pojedziesz: stara albo popękana guma jest twarda, ślizga się bez ostrzeżenia i może strzelić, nawet z pełnym bieżnikiem. Ostatnie cztery cyfry kodu DOT to tydzień i rok.',
      de: 'Zieh frische Reifen auf, bevor du fährst: Alter oder rissiger Gummi ist hart, rutscht ohne Vorwarnung und kann platzen, egal wie viel Profil noch drauf ist. Die letzten vier DOT-Ziffern sind Woche und Jahr.',
      es: 'Monta neumáticos recientes antes de rodar: la goma vieja o agrietada está dura, resbala sin avisar y puede reventar, aunque tenga dibujo. Las cuatro últimas cifras del código DOT indican la semana y el año.',
    },
  },
  tirePunctured: {
    of: wornTire,
    text: {
      en: 'Not one more lap on this tire, even if it seems tight now: a nail, screw, hole, cut, plug or sealant can give way at speed, and the air is gone at once. Take it off and have a new one fitted.',
      pl: 'Ani jednego okrążenia więcej na tej oponie, nawet jeśli teraz wydaje się szczelna: z gwoździem, wkrętem, dziurą, nacięciem, kołkiem albo pianką może puścić przy dużej prędkości i od razu traci powietrze. Zdejmij ją i załóż nową.',
      de: 'Keine Runde mehr auf diesem Reifen, auch wenn er jetzt dicht wirkt: Mit Nagel, Schraube, Loch, Schnitt, Stopfen oder Dichtmittel kann er bei Tempo nachgeben, dann ist die Luft sofort weg. Nimm ihn ab und lass einen neuen aufziehen.',
      es: 'Ni una vuelta más con este neumático, aunque parezca que no pierde: con un clavo, un tornillo, un pinchazo, un corte, una mecha o sellante puede ceder a alta velocidad y el aire se va de golpe. Quítalo y monta uno nuevo.',
    },
  },
  tireBulge: {
    of: wornTire,
    text: {
      en: "Don't roll another metre on this tire: a bulge, lifting tread or thumping can mean it's coming apart inside, and then it bursts. Have a new one fitted.",
      pl: 'Nie jedź na tej oponie ani metra: wybrzuszenie, odklejający się bieżnik albo bicie mogą znaczyć, że rozpada się od środka, a wtedy pęka. Załóż nową.',
      de: 'Roll auf diesem Reifen keinen Meter mehr: Eine Beule, sich lösendes Profil oder ein Schlagen kann heißen, dass er sich innen auflöst, und dann platzt er. Lass einen neuen aufziehen.',
      es: 'No ruedes ni un metro más con ese neumático: un bulto, la banda despegada o un golpeteo pueden indicar que se deshace por dentro, y entonces revienta. Monta uno nuevo.',
    },
  },
  pressureTooLow: {
    of: lowPressure,
    text: {
      en: "Don't go that low: the tire flexes, overheats and turns vague, and it can come off the rim. For the track the rear usually starts at 1.5 to 1.7 bar cold, the front at about 2.1; your tire's maker gives the exact value.",
      pl: 'Nie schodź tak nisko: opona się ugina, przegrzewa i pływa, a może nawet zejść z felgi. Na tor tył zaczyna zwykle od 1,5 do 1,7 bara na zimno, przód od około 2,1; dokładną wartość podaje producent opony.',
      de: 'Geh nicht so tief runter: Der Reifen walkt, überhitzt und schwimmt, und er kann von der Felge springen. Auf der Strecke fängt man hinten meist mit 1,5 bis 1,7 bar kalt an, vorne mit etwa 2,1; den genauen Wert nennt der Reifenhersteller.',
      es: 'No bajes tanto: el neumático se deforma, se recalienta y flota, y puede salirse de la llanta. En circuito se suele empezar detrás con 1,5 a 1,7 bar en frío y delante con unos 2,1; el valor exacto lo da el fabricante.',
    },
  },
  pressureWrong: {
    of: lowPressure,
    goesOn: true,
    text: {
      en: 'Set the pressure with a gauge before you ride: too soft, the tire overheats and the bike turns vague; too hard, it slides. If the valve leaks, have it replaced first.',
      pl: 'Ustaw ciśnienie manometrem, zanim pojedziesz: za miękka opona się przegrzewa i motocykl pływa, za twarda się ślizga. Jeśli zawór puszcza, najpierw go wymień.',
      de: 'Stell den Luftdruck mit einem Messgerät ein, bevor du fährst: Mit zu wenig überhitzt der Reifen und das Motorrad schwimmt, mit zu viel rutscht es. Ist das Ventil undicht, lass es erst tauschen.',
      es: 'Ajusta la presión con un manómetro antes de rodar: si va blando, el neumático se recalienta y la moto flota; si va duro, resbala. Si la válvula pierde, cámbiala primero.',
    },
  },
  coldTires: {
    of: coldTire,
    text: {
      en: 'Ride two or three calm laps first: cold tires hardly grip, and the first hard lean or throttle throws you off. After a long break they are cold again.',
      pl: 'Przejedź najpierw dwa, trzy spokojne okrążenia: zimne opony prawie nie trzymają i pierwsze mocne złożenie albo odkręcenie gazu kończy się glebą. Po dłuższej przerwie znów są zimne.',
      de: 'Fahr erst zwei, drei ruhige Runden: Kalte Reifen haben kaum Grip, und die erste starke Schräglage oder viel Gas wirft dich ab. Nach einer langen Pause sind sie wieder kalt.',
      es: 'Da primero dos o tres vueltas tranquilas: los neumáticos fríos casi no agarran, y a la primera tumbada fuerte o golpe de gas te vas al suelo. Tras una pausa larga vuelven a estar fríos.',
    },
  },
  slicksWet: {
    of: slicksInRain,
    text: {
      en: "Don't go out on slicks in the wet: without grooves they float on the water, and the grip is gone at once. Fit rain tires or wait until the track is dry.",
      pl: 'Nie wyjeżdżaj na slickach po mokrym: bez rowków pływają po wodzie i przyczepność znika w jednej chwili. Załóż deszczówki albo poczekaj, aż tor wyschnie.',
      de: 'Fahr nicht mit Slicks im Nassen: Ohne Rillen schwimmen sie auf dem Wasser, und der Grip ist schlagartig weg. Zieh Regenreifen auf oder warte, bis die Strecke trocken ist.',
      es: 'No salgas con slicks en mojado: sin surcos flotan sobre el agua y el agarre desaparece de golpe. Pon neumáticos de lluvia o espera a que se seque la pista.',
    },
  },
  rainTiresDry: {
    of: coldTire,
    text: {
      en: 'Change the rain tires before you ride hard in the dry: their soft rubber overheats, tears and turns slippery. If the track dries during a session, come in.',
      pl: 'Zdejmij deszczówki, zanim przyciśniesz po suchym: ich miękka guma się przegrzewa, rwie i robi się śliska. Gdy tor przesycha w trakcie sesji, zjedź do boksu.',
      de: 'Wechsle die Regenreifen, bevor du im Trockenen Tempo machst: Ihr weicher Gummi überhitzt, reißt auf und wird schmierig. Trocknet die Strecke im Turn ab, komm rein.',
      es: 'Cambia los neumáticos de lluvia antes de ir fuerte en seco: su goma blanda se recalienta, se desgarra y resbala. Si la pista se seca durante la tanda, entra a boxes.',
    },
  },
  tireSlippery: {
    of: slipperyTire,
    text: {
      en: "Don't ride until the tread is clean: oil, grease, silicone or soap makes a tire slide at the first lean. Wash it with detergent and rinse well; if it stays greasy, fit a new one.",
      pl: 'Nie jedź, dopóki bieżnik nie jest czysty: olej, smar, silikon czy mydło sprawią, że opona ucieknie w pierwszym złożeniu. Umyj ją detergentem i dobrze spłucz; jeśli dalej tłusta, załóż nową.',
      de: 'Fahr erst, wenn die Lauffläche sauber ist: Mit Öl, Fett, Silikon oder Seife rutscht der Reifen in der ersten Schräglage weg. Wasch ihn mit Spülmittel und spül gut nach; bleibt er fettig, muss ein neuer her.',
      es: 'No salgas hasta que la banda esté limpia: con aceite, grasa, silicona o jabón la rueda se va a la primera tumbada. Lávala con detergente y aclara bien; si sigue grasienta, monta una nueva.',
    },
  },
  tireHeatedWrong: {
    of: burntTire,
    text: {
      en: "Keep the tire away from flames, hot air, heaters and scorching warmers: the rubber gets damaged inside and can catch fire or burst. Don't ride on a tire heated like that.",
      pl: 'Trzymaj oponę z dala od ognia, gorącego powietrza, grzejników i przypalających koców grzewczych: guma niszczy się w środku, może się zapalić albo pęknąć. Na tak podgrzewanej oponie nie jedź.',
      de: 'Halt den Reifen fern von Flammen, Heißluft, Heizgeräten und schmorenden Reifenwärmern: Der Gummi nimmt innen Schaden, kann Feuer fangen oder platzen. Fahr nicht mit einem so erhitzten Reifen.',
      es: 'Aleja el neumático de llamas, aire caliente, estufas y calentadores que chamuscan: la goma se daña por dentro y puede arder o reventar. No ruedes con uno calentado así.',
    },
  },
  tireGas: {
    of: gasInTire,
    text: {
      en: 'Keep sprays, ether, petrol and gas out of the tire: they explode and throw tire and rim at you. If some is inside, keep every spark away and let it out through the valve outdoors.',
      pl: 'Nie wpuszczaj do opony sprejów, eteru, benzyny ani gazu: wybuchają i opona z felgą lecą w ciebie. Jeśli coś już jest w środku, żadnych iskier i wypuść to wentylem na dworze.',
      de: 'Füll nie Spray, Äther, Benzin oder Gas in den Reifen: Das explodiert und schleudert dir Reifen und Felge entgegen. Ist schon was drin, halt jeden Funken fern und lass es draußen übers Ventil ab.',
      es: 'No metas espray, éter, gasolina ni gas en el neumático: explotan y te lanzan goma y llanta encima. Si ya hay dentro, aleja toda chispa y sácalo por la válvula al aire libre.',
    },
  },
  tireBursts: {
    of: burstTire,
    text: {
      en: "Don't force the bead on with more air, and keep your head away: the tire can burst and kill. Let the air out, use fitting paste and stay below the limit on the sidewall.",
      pl: 'Nie dobijaj coraz więcej powietrza, żeby opona wskoczyła na felgę, i trzymaj głowę z dala: może wybuchnąć i zabić. Spuść powietrze, użyj pasty montażowej i nie przekraczaj ciśnienia podanego na boku opony.',
      de: 'Drück den Reifen nicht mit noch mehr Luft auf die Felge und halt den Kopf weg: Er kann platzen, und das ist lebensgefährlich. Lass Luft ab, nimm Montagepaste und bleib unter dem Höchstdruck auf der Flanke.',
      es: 'No fuerces el talón con más aire y aparta la cabeza: el neumático puede reventar y matar. Saca el aire, usa pasta de montaje y no pases del límite que pone en el flanco.',
    },
  },
  tireMountedWrong: {
    of: wornTire,
    text: {
      en: "Let a tire fitter check it before you ride: a wrong size, direction or tube, missing balancing or a bead that isn't seated can throw you off at speed.",
      pl: 'Zanim pojedziesz, daj to sprawdzić wulkanizatorowi: zły rozmiar, kierunek czy dętka, brak wyważenia albo źle osadzony rant mogą cię zrzucić przy dużej prędkości.',
      de: 'Lass den Reifen vor der Fahrt vom Reifendienst prüfen: Falsche Größe oder Laufrichtung, ein falscher Schlauch, fehlendes Auswuchten oder ein schlecht sitzender Wulst können dich bei Tempo abwerfen.',
      es: 'Antes de rodar, que lo revise un taller de neumáticos: una medida, un sentido o una cámara equivocados, la falta de equilibrado o un talón mal asentado pueden tirarte a alta velocidad.',
    },
  },
  tireBead: {
    of: wornTire,
    text: {
      en: "Don't ride on a torn bead, however well it holds air: at speed the tire can lose it all at once or come off the rim. Take it off and have a new one fitted.",
      pl: 'Nie jedź na oponie z rozdartą stopką, nawet jeśli trzyma powietrze: przy dużej prędkości może je stracić w jednej chwili albo spaść z felgi. Zdejmij ją i załóż nową.',
      de: 'Fahr nicht mit eingerissenem Wulst, auch wenn er dicht hält: Bei Tempo kann der Reifen schlagartig die Luft verlieren oder von der Felge springen. Nimm ihn ab und lass einen neuen aufziehen.',
      es: 'No ruedes con el talón del neumático rajado, aunque aguante el aire: a alta velocidad puede perderlo de golpe o salirse de la llanta. Quítalo y monta uno nuevo.',
    },
  },
  warmersUnwatched: {
    of: badPower,
    text: {
      en: 'Unplug the warmers now: left alone, covered, wet, damaged or near petrol, they can set everything around them on fire. Use only sound ones, in the dry, with somebody beside them.',
      pl: 'Odłącz od razu koce grzewcze od prądu: bez nadzoru, przykryte, mokre, uszkodzone albo przy benzynie mogą wywołać pożar. Używaj tylko sprawnych, w suchym miejscu, gdy ktoś przy nich jest.',
      de: 'Zieh jetzt den Stecker der Reifenwärmer: Unbeaufsichtigt, zugedeckt, nass, beschädigt oder neben Benzin können sie alles in Brand setzen. Nimm nur heile, nur im Trockenen, und jemand bleibt dabei.',
      es: 'Desenchufa ya los calentadores: solos, tapados, mojados, dañados o junto a gasolina pueden provocar un incendio. Usa solo los que estén bien, en seco y con alguien al lado.',
    },
  },
  valveLeaks: {
    of: wornTire,
    text: {
      en: 'Have the valve replaced before you ride, topping it up is no cure: a leaking valve can let all the air go at speed. Then check the pressure again after ten minutes, and ride only if it holds.',
      pl: 'Wymień zawór, zanim pojedziesz, dopompowywanie nic nie da: nieszczelny zawór może przy dużej prędkości wypuścić całe powietrze. Potem sprawdź ciśnienie jeszcze raz po dziesięciu minutach i jedź tylko, jeśli trzyma.',
      de: 'Lass das Ventil tauschen, bevor du fährst, Nachpumpen hilft nicht: Ein undichtes Ventil kann bei Tempo die ganze Luft verlieren. Miss danach nach zehn Minuten noch einmal, und fahr nur, wenn der Druck hält.',
      es: 'Cambia la válvula antes de rodar, volver a inflar no lo arregla: una válvula que pierde puede soltar todo el aire a alta velocidad. Después mide otra vez a los diez minutos, y rueda solo si aguanta.',
    },
  },
}
