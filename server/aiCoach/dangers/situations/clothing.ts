/** Dangerous situations of what the rider wears, by the labels of their examples. */

import { coveredVisor, gear, hardThings, helmet, looseThings } from '../crashDangers'
import { notHearing } from '../recklessDangers'
import type { Situation } from '../situationOf'

/**
 * Links each label to a broader danger and to advice in four languages, which keeps near-identical
 * cases apart under one danger. `helmetCrashed`, `helmetAfterFall` and `helmetInFall` share
 * `helmet` and all rule the helmet out, but the second adds a head check at the medical centre,
 * and the third forbids riding until that check and wants the motorcycle looked over too. Swapping
 * their labels would therefore drop or add a medical step without a type error. Most other entries
 * fall under `gear`, with separate dangers for visor, hard objects, loose things and hearing. A
 * changed condition, such as the exception for light earplugs in `musicInEars`, has to be carried
 * into all four languages.
 */
export const clothing: Record<string, Situation> = {
  helmetCrashed: {
    of: helmet,
    text: {
      en: "Don't use this helmet any more, get a new one: after a knock, a crack or too many years it no longer protects the head. Often the damage can't be seen from outside.",
      pl: 'Nie używaj już tego kasku, kup nowy: po uderzeniu, pęknięciu albo zbyt wielu latach nie ochroni głowy. Uszkodzeń często nie widać z zewnątrz.',
      de: 'Setz diesen Helm nicht mehr auf und besorg einen neuen: Nach einem Schlag, einem Riss oder zu vielen Jahren schützt er den Kopf nicht mehr. Von außen sieht man den Schaden oft nicht.',
      es: 'No uses más este casco, consigue uno nuevo: tras un golpe, una grieta o demasiados años ya no protege la cabeza. Muchas veces el daño no se ve por fuera.',
    },
  },
  helmetAfterFall: {
    of: helmet,
    text: {
      en: 'Never ride in this helmet again, get a new one: after a knock it no longer protects the head, even with just a scratch. And have the medical centre look at your head before you go out again.',
      pl: 'W tym kasku już nigdy nie jedź, kup nowy: po uderzeniu nie ochroni głowy, nawet jeśli widać tylko rysę. A zanim znów wyjedziesz, niech punkt medyczny obejrzy Twoją głowę.',
      de: 'Fahr nie mehr mit diesem Helm und besorg einen neuen: Nach einem Schlag schützt er den Kopf nicht mehr, auch wenn man nur einen Kratzer sieht. Und lass das Medical Center deinen Kopf ansehen, bevor du wieder rausfährst.',
      es: 'No ruedes nunca más con este casco, consigue uno nuevo: tras un golpe ya no protege la cabeza, aunque solo se vea un arañazo. Y que el centro médico te mire la cabeza antes de volver a salir.',
    },
  },
  helmetInFall: {
    of: helmet,
    text: {
      en: 'No riding until the medical centre has looked at you, and never again in this helmet: after a knock it no longer protects the head, even if it looks fine. Have somebody go over the motorcycle too.',
      pl: 'Żadnej jazdy, dopóki nie obejrzy Cię punkt medyczny, a w tym kasku już nigdy: po uderzeniu nie ochroni głowy, nawet jeśli wygląda dobrze. Niech ktoś sprawdzi też cały motocykl.',
      de: 'Fahr erst wieder, wenn dich das Medical Center angesehen hat, und nie mehr mit diesem Helm: Nach einem Schlag schützt er den Kopf nicht mehr, auch wenn er gut aussieht. Lass auch das Motorrad durchsehen.',
      es: 'No ruedes hasta que te vea el centro médico, y nunca más con este casco: tras un golpe ya no protege la cabeza, aunque parezca entero. Que alguien revise también la moto.',
    },
  },
  helmetLoose: {
    of: gear,
    text: {
      en: 'No riding until the helmet fits tight and its own buckle holds the strap: loose or with a knot it flies off in the first tumble. It must not come off when you pull it up from behind.',
      pl: 'Żadnej jazdy, dopóki kask nie siedzi ciasno, a paska nie trzyma własne zapięcie: luźny albo związany na supeł spada przy pierwszym koziołku. Pociągnięty od tyłu w górę nie może zejść z głowy.',
      de: 'Nicht fahren, bis der Helm fest sitzt und sein eigener Verschluss den Riemen hält: Locker oder nur verknotet fliegt er beim ersten Überschlag vom Kopf. Er darf nicht abgehen, wenn man ihn hinten hochzieht.',
      es: 'Nada de rodar hasta que el casco quede firme y la correa cierre con su propia hebilla: suelto o con un nudo sale volando en la primera voltereta. No debe salirse al tirar de él desde atrás.',
    },
  },
  helmetAltered: {
    of: gear,
    text: {
      en: 'Swap this helmet for an unaltered one: holes, solvents, missing padding or a bolted-on camera weaken it just where it has to take the blow.',
      pl: 'Wymień ten kask na nieprzerabiany: otwory, rozpuszczalniki, brak wyściółki czy przykręcona kamera osłabiają go tam, gdzie ma przyjąć uderzenie.',
      de: 'Tausch diesen Helm gegen einen unveränderten: Löcher, Lösungsmittel, fehlende Polster oder eine angeschraubte Kamera schwächen ihn genau da, wo er den Schlag abfangen muss.',
      es: 'Cambia este casco por uno sin modificar: los agujeros, los disolventes, la falta de acolchado o una cámara atornillada lo debilitan justo donde debe parar el golpe.',
    },
  },
  visor: {
    of: coveredVisor,
    text: {
      en: 'Stay in until you have a clear, clean, closed visor and see everything: with poor sight you notice a fallen rider, oil or flags too late.',
      pl: 'Nie wyjeżdżaj, dopóki nie masz przejrzystej, czystej, zamkniętej szyby i nie widzisz wszystkiego: inaczej za późno zauważysz leżącego, olej albo flagi.',
      de: 'Bleib in der Box, bis du durch ein klares, sauberes, geschlossenes Visier alles siehst: Bei schlechter Sicht bemerkst du Gestürzte, Öl oder Flaggen zu spät.',
      es: 'No salgas a pista hasta verlo todo por una visera transparente, limpia y cerrada: si ves mal, descubres demasiado tarde a un piloto caído, el aceite o las banderas.',
    },
  },
  noGloves: {
    of: gear,
    text: {
      en: 'Ride only in real motorcycle gloves without holes: in a fall the hands hit first, and asphalt grinds off skin and tendons at once. Somebody in the paddock usually has a spare pair.',
      pl: 'Jedź tylko w prawdziwych rękawicach motocyklowych bez dziur: przy upadku dłonie uderzają pierwsze, a asfalt od razu ściera skórę i ścięgna. Popytaj w padoku o zapasową parę.',
      de: 'Fahr nur mit richtigen, heilen Motorradhandschuhen: Beim Sturz schlagen die Hände zuerst auf, und der Asphalt schleift sofort Haut und Sehnen weg. Frag im Fahrerlager nach einem Ersatzpaar.',
      es: 'Rueda solo con guantes de moto de verdad y sin agujeros: en una caída las manos tocan primero y el asfalto arranca piel y tendones al instante. Pregunta en el paddock por un par de repuesto.',
    },
  },
  noLeathers: {
    of: gear,
    text: {
      en: 'Nobody rides on track without a proper leather suit: jeans, hoodie or textile tear open at once when you slide, and then your skin is next. Many organisers and dealers hire suits out.',
      pl: 'Na tor tylko w porządnym skórzanym kombinezonie: dżinsy, bluza czy tekstylia przy ślizgu od razu się przecierają, a potem schodzi skóra. Wielu organizatorów i sklepów wypożycza kombinezony.',
      de: 'Auf die Strecke nur in einer richtigen Lederkombi: Jeans, Hoodie oder Textil reißen beim Rutschen sofort auf, dann geht es an die Haut. Viele Veranstalter und Händler verleihen Kombis.',
      es: 'A la pista solo con un buen mono de cuero: los vaqueros, la sudadera o la ropa textil se abren enseguida al deslizar y después va la piel. Muchos organizadores y tiendas alquilan monos.',
    },
  },
  noBackProtector: {
    of: gear,
    text: {
      en: 'Put on a back and chest protector before you ride: without it a kerb, a handlebar or another motorcycle hits spine and ribs directly. Somebody in the paddock can often lend one.',
      pl: 'Zanim pojedziesz, załóż ochraniacz pleców i klatki: bez niego krawężnik, kierownica albo inny motocykl trafia prosto w kręgosłup i żebra. W padoku często da się go od kogoś pożyczyć.',
      de: 'Zieh vor dem Fahren Rücken- und Brustprotektor an: Ohne sie treffen Randstein, Lenker oder ein anderes Motorrad direkt auf Wirbelsäule und Rippen. Im Fahrerlager leiht dir oft jemand einen.',
      es: 'Ponte protector de espalda y de pecho antes de rodar: sin ellos, un piano, el manillar u otra moto golpea directo en la columna y las costillas. En el paddock a menudo alguien presta uno.',
    },
  },
  backProtectorCracked: {
    of: gear,
    text: {
      en: "Replace the back protector before you ride: once cracked, it no longer takes a blow, and your spine does. An airbag that is empty or shows a fault doesn't make up for it. Somebody in the paddock can often lend one.",
      pl: 'Wymień ochraniacz pleców, zanim pojedziesz: pęknięty nie przejmie już uderzenia, trafi ono w kręgosłup. Airbag, który jest pusty albo zgłasza błąd, go nie zastąpi. W padoku często da się pożyczyć inny.',
      de: 'Ersetz den Rückenprotektor, bevor du fährst: Mit einem Riss fängt er keinen Schlag mehr ab, den bekommt dann deine Wirbelsäule. Ein Airbag, der leer ist oder einen Fehler zeigt, ersetzt ihn nicht. Im Fahrerlager leiht dir oft jemand einen.',
      es: 'Cambia la espaldera antes de rodar: agrietada ya no absorbe el golpe, se lo lleva tu columna. Un airbag vacío o con un fallo no la sustituye. En el paddock a menudo alguien presta una.',
    },
  },
  bootsMissing: {
    of: gear,
    text: {
      en: 'Ride only in sturdy, undamaged motorcycle boots: anything else lets the ankle break or twist in a fall, and a loose sole catches on the footpeg. Ask in the paddock for a spare pair.',
      pl: 'Jeździj tylko w solidnych, nieuszkodzonych butach motocyklowych: w innych kostka przy upadku łatwo się łamie lub skręca, a luźna podeszwa zahacza o podnóżek. Popytaj w padoku o zapasową parę.',
      de: 'Fahr nur in festen, heilen Motorradstiefeln: In allem anderen bricht oder verdreht sich beim Sturz der Knöchel, und eine lose Sohle bleibt an der Raste hängen. Frag im Fahrerlager nach einem Ersatzpaar.',
      es: 'Rueda solo con botas de moto firmes y enteras: con otro calzado el tobillo se rompe o se tuerce en una caída, y una suela suelta se engancha en la estribera. Pide un par en el paddock.',
    },
  },
  airbagEmpty: {
    of: gear,
    text: {
      en: "Don't rely on this airbag until it's charged, loaded and has room to inflate: like this it won't protect you in a fall. Until then ride only with a normal back and chest protector.",
      pl: 'Nie licz na ten airbag, dopóki nie będzie naładowany, ze sprawnym nabojem i miejscem na napełnienie: w tym stanie nie ochroni przy upadku. Do tego czasu jeździj tylko ze zwykłym ochraniaczem pleców i klatki.',
      de: 'Verlass dich nicht auf diesen Airbag, bis er geladen und scharf ist und Platz zum Aufblasen hat: So, wie er jetzt ist, schützt er beim Sturz nicht. Fahr bis dahin nur mit normalem Rücken- und Brustprotektor.',
      es: 'No te fíes de este airbag hasta que esté cargado, listo y con sitio para inflarse: así no te protege en una caída. Mientras tanto, rueda solo con protector normal de espalda y pecho.',
    },
  },
  suitDamaged: {
    of: gear,
    text: {
      en: "Don't ride in this suit until it's sewn up, closes fully and lets you breathe and crouch: a torn or strained seam bursts open when you slide, and tape won't hold it.",
      pl: 'Nie jedź w tym kombinezonie, dopóki nie jest zszyty, nie dopina się do końca i nie pozwala swobodnie oddychać i się pochylić: rozdarty lub napięty szew puszcza przy ślizgu, a taśma go nie utrzyma.',
      de: 'Fahr in dieser Kombi erst, wenn sie richtig genäht ist, ganz zugeht und du darin atmen und hocken kannst: Eine offene oder gespannte Naht platzt beim Rutschen auf, Klebeband hält da nicht.',
      es: 'No ruedes con este mono hasta que esté bien cosido, cierre del todo y te deje respirar y agacharte: una costura rota o tirante revienta al deslizar, y la cinta no aguanta.',
    },
  },
  hardInPocket: {
    of: hardThings,
    text: {
      en: 'Take everything hard out of pockets and backpack before riding: in a fall it gets driven into ribs, hip or spine. Keys, phone and tools stay in the paddock.',
      pl: 'Przed jazdą wyjmij wszystko, co twarde, z kieszeni i plecaka: przy upadku wbija się w żebra, biodro albo kręgosłup. Klucze, telefon i narzędzia zostają w padoku.',
      de: 'Nimm vor dem Fahren alles Harte aus Taschen und Rucksack: Beim Sturz bohrt es sich in Rippen, Hüfte oder Wirbelsäule. Schlüssel, Handy und Werkzeug bleiben im Fahrerlager.',
      es: 'Saca todo lo duro de los bolsillos y la mochila antes de rodar: en una caída se clava en las costillas, la cadera o la columna. Llaves, móvil y herramientas se quedan en el paddock.',
    },
  },
  looseCloth: {
    of: looseThings,
    text: {
      en: 'Tie up or tuck in everything that hangs loose before the engine runs: chain or wheel catches it and pulls you in or off the motorcycle. Long hair goes inside the suit.',
      pl: 'Zanim ruszy silnik, zwiąż albo schowaj wszystko, co luźno zwisa: łańcuch lub koło może to złapać i wciągnąć cię albo zrzucić z motocykla. Długie włosy schowaj pod kombinezon.',
      de: 'Binde fest oder steck weg, was lose hängt, bevor der Motor läuft: Kette oder Rad erfassen es und ziehen dich hinein oder vom Motorrad. Lange Haare kommen in die Kombi.',
      es: 'Ata o mete dentro todo lo que cuelgue antes de arrancar: la cadena o la rueda lo engancha y te arrastra o te tira de la moto. El pelo largo va por dentro del mono.',
    },
  },
  musicInEars: {
    of: notHearing,
    text: {
      en: "Ride without music, calls or anything that shuts out all sound: you'd notice a failing engine, a rider beside you or a marshal too late. Light earplugs against wind noise are fine.",
      pl: 'Jeździj bez muzyki, rozmów i wszystkiego, co całkiem odcina dźwięki: za późno zauważysz awarię silnika, kogoś obok albo sygnały obsługi toru. Lekkie zatyczki od szumu wiatru są w porządku.',
      de: 'Fahr ohne Musik, Telefonate oder etwas, das alle Geräusche schluckt: Sonst bemerkst du einen Motorschaden, jemanden neben dir oder Streckenposten zu spät. Leichte Ohrstöpsel gegen Windlärm sind in Ordnung.',
      es: 'Rueda sin música, sin llamadas y sin nada que te aísle del todo: notarías tarde un fallo del motor, a otro piloto al lado o a un comisario. Unos tapones ligeros contra el viento están bien.',
    },
  },
  jewellery: {
    of: gear,
    text: {
      en: 'Take off jewellery and empty your mouth before you ride: in a fall a ring can tear off a finger, and gum, sweets or dentures can block the windpipe.',
      pl: 'Przed jazdą zdejmij biżuterię i wyjmij wszystko z ust: przy upadku pierścionek może urwać palec, a guma, cukierek lub proteza zatkać tchawicę.',
      de: 'Leg vor dem Fahren Schmuck ab und nimm alles aus dem Mund: Beim Sturz kann ein Ring den Finger abreißen, und Kaugummi, Bonbon oder Gebiss können die Luftröhre verstopfen.',
      es: 'Quítate las joyas y vacía la boca antes de rodar: en una caída un anillo puede arrancar el dedo, y un chicle, un caramelo o la dentadura pueden tapar la tráquea.',
    },
  },
}
