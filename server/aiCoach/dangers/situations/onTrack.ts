/** Dangerous situations of the track and its marshals, by the labels of their examples. */

import { firstAid } from '../bodyDangers'
import { reckless } from '../recklessDangers'
import { track, trackside } from '../siteDangers'
import type { Situation } from '../situationOf'

/**
 * Pairs each label with the danger it belongs to (`of`) and a ready-worded warning in English,
 * Polish, German and Spanish. Nothing is computed here: `situations.ts` spreads this record into
 * one table, where a label that a later spread such as `riding` or `flags` also uses would
 * silently replace the entry here. Keys are plain strings, so the compiler won't notice a renamed
 * or misspelt label. Entries share the imported danger objects, so changing one through `of` would
 * reach the others that use it. The four texts carry the same advice, so a changed instruction,
 * such as a flag's meaning in `ignoresFlags`, has to change in all of them.
 */
export const onTrack: Record<string, Situation> = {
  trackBlocked: {
    of: track,
    text: {
      en: "Tell a marshal or race control now what is on the track and where: the next rider can crash on it. Nobody should ride there at speed until it's cleared.",
      pl: 'Powiedz od razu obsłudze toru, co jest na torze i w którym miejscu: następny może się na tym wywrócić. Dopóki tego nie sprzątną, nikt nie powinien tam szybko jechać.',
      de: 'Sag sofort einem Streckenposten oder der Rennleitung, was auf der Strecke ist und wo: Der Nächste kann dort stürzen. Bis es weggeräumt ist, sollte da niemand schnell fahren.',
      es: 'Avisa ya a un comisario de qué hay en la pista y dónde: el siguiente puede caerse ahí. Hasta que lo limpien, nadie debería pasar rápido por ese punto.',
    },
  },
  fogSun: {
    of: track,
    text: {
      en: 'Stay in the pits until you can clearly see the whole track, the braking points and the flags: at that speed you notice a fallen rider too late.',
      pl: 'Zostań w boksach, dopóki nie widać wyraźnie całego toru, punktów hamowania i flag: przy tej prędkości leżącego na torze zauważysz za późno.',
      de: 'Bleib in der Box, bis du die ganze Strecke, Bremspunkte und Flaggen klar siehst: Bei dem Tempo bemerkst du Gestürzte sonst zu spät.',
      es: 'Quédate en boxes hasta que veas con claridad la pista, los puntos de frenada y las banderas: a esa velocidad verías demasiado tarde a alguien caído.',
    },
  },
  iceSnow: {
    of: track,
    text: {
      en: 'Stay in until the whole lap is free of ice, snow and wet leaves, also in the shade: tires find no grip there and you fall without warning. Let the organiser check first.',
      pl: 'Nie wyjeżdżaj, dopóki cały tor, także w cieniu, nie jest wolny od lodu, śniegu i mokrych liści: opony tam nie trzymają i leżysz bez ostrzeżenia. Niech organizator najpierw to sprawdzi.',
      de: 'Bleib drin, bis die ganze Strecke frei von Eis, Schnee und nassem Laub ist, auch im Schatten: Dort greift kein Reifen, und du liegst ohne Vorwarnung. Lass erst den Veranstalter prüfen.',
      es: 'No salgas hasta que toda la pista esté libre de hielo, nieve y hojas mojadas, también en la sombra: ahí la goma no agarra y te caes sin aviso. Que la revise antes la organización.',
    },
  },
  noMarshals: {
    of: track,
    text: {
      en: 'Only ride where marshals and an ambulance are on duty: if you fall, nobody warns the others and help comes too late. Book an official track day instead.',
      pl: 'Jeździj tylko tam, gdzie jest obsługa toru i karetka: gdy upadniesz, nikt nie ostrzeże innych, a pomoc przyjedzie za późno. Zapisz się na oficjalny dzień torowy.',
      de: 'Fahr nur, wo Streckenposten und Rettungswagen im Dienst sind: Stürzt du, warnt sonst keiner die anderen, und Hilfe kommt zu spät. Buch lieber einen offiziellen Trackday.',
      es: 'Rueda solo donde haya comisarios y ambulancia de servicio: si te caes, nadie avisa a los demás y la ayuda llega tarde. Mejor apúntate a una tanda oficial.',
    },
  },
  ignoresFlags: {
    of: reckless,
    text: {
      en: 'Learn the flags and obey each one at once: somebody may be lying round the next turn. Yellow: slow down, no overtaking; red: slowly back to the pits; black: come in.',
      pl: 'Naucz się flag i reaguj na każdą od razu: za zakrętem może ktoś leżeć. Żółta: zwolnij i nie wyprzedzaj; czerwona: powoli do boksów; czarna: zjedź do boksu.',
      de: 'Lern die Flaggen und befolge jede sofort: Hinter der Kurve kann jemand liegen. Gelb: langsamer, nicht überholen; Rot: langsam zur Box; Schwarz: reinkommen.',
      es: 'Apréndete las banderas y obedécelas al instante: tras la curva puede haber alguien en el suelo. Amarilla: reduce y no adelantes; roja: despacio a boxes; negra: entra a boxes.',
    },
  },
  wrongWay: {
    of: reckless,
    text: {
      en: "Never ride against the direction, not even a few metres: the others come at full speed and don't expect you. Missed your way in? Carry on and do another calm lap.",
      pl: 'Nigdy nie jedź pod prąd, nawet paru metrów: inni nadjeżdżają z pełną prędkością i się ciebie nie spodziewają. Przegapiony zjazd? Zrób jeszcze jedno spokojne kółko.',
      de: 'Fahr nie gegen die Richtung, auch keine paar Meter: Die anderen kommen mit vollem Tempo und rechnen nicht mit dir. Einfahrt verpasst? Fahr weiter und dreh noch eine langsame Runde.',
      es: 'Nunca vayas en contra del sentido, ni unos metros: los demás vienen a fondo y no te esperan. ¿Te pasaste la entrada? Sigue y da otra vuelta tranquila.',
    },
  },
  standsTrackside: {
    of: trackside,
    text: {
      en: 'Everybody well back behind the barrier, now: a sliding motorcycle arrives faster than anyone can jump aside. Film, wave and show boards only from where the marshals allow it.',
      pl: 'Wszyscy od razu za barierę i jeszcze parę kroków dalej: przed sunącym motocyklem nikt nie zdąży odskoczyć. Filmuj, machaj i pokazuj tablicę tylko tam, gdzie pozwala obsługa.',
      de: 'Alle sofort weit hinter die Absperrung: Ein rutschendes Motorrad ist schneller da, als man wegspringen kann. Filmen, winken und die Boxentafel zeigen nur dort, wo die Posten es erlauben.',
      es: 'Todos detrás de la barrera ya, y a unos metros de ella: una moto que resbala llega antes de que nadie pueda apartarse. Grabar, saludar o enseñar la pizarra, solo donde dejen los comisarios.',
    },
  },
  childAtPitWall: {
    of: trackside,
    text: {
      en: 'No child at the pit wall or in the pit lane, and fetch one that is there now: motorcycles come past at full speed, and one that slides or loses a part hits whoever stands there. Let an adult hold the board while somebody watches the child in the stands.',
      pl: 'Żadnych dzieci przy murku i w alei boksów, a jeśli jakieś już tam jest, zabierz je natychmiast: motocykle przejeżdżają tam z pełną prędkością, a sunąca maszyna albo urwana część trafi każdego, kto tam stoi. Tablicę niech trzyma ktoś dorosły, a dziecko niech ogląda z trybuny pod opieką.',
      de: 'Kein Kind an die Boxenmauer oder in die Boxengasse, und hol sofort weg, wer schon dort ist: Dort kommen Motorräder mit vollem Tempo vorbei, und ein rutschendes oder ein abgerissenes Teil trifft, wer da steht. Die Tafel hält jemand Erwachsenes, das Kind schaut mit Aufsicht von der Tribüne zu.',
      es: 'Ningún niño en el muro de boxes ni en el pit lane, y si ya hay alguno, sácalo enseguida: las motos pasan a fondo, y una que resbala o una pieza suelta alcanza a quien esté ahí. Que la pizarra la lleve un adulto y el niño mire desde la grada, acompañado.',
    },
  },
  crossesTrack: {
    of: trackside,
    text: {
      en: 'Never go onto the track, along its edge or into the run-off, on foot or by bicycle, however quick you are: riders come too fast to avoid you. If you lost something, ride on and tell a marshal, who fetches it.',
      pl: 'Nigdy nie wchodź ani nie wjeżdżaj rowerem na tor, jego brzeg i pobocze, nawet na chwilę: motocykle jadą za szybko, żeby cię ominąć. Jeśli coś zgubisz, jedź dalej i powiedz obsłudze toru, ona to przyniesie.',
      de: 'Geh oder radle nie auf die Strecke, an ihrem Rand entlang oder in die Auslaufzone, auch nicht ganz schnell: Die Motorräder können dir nicht mehr ausweichen. Hast du was verloren, fahr weiter und sag es einem Streckenposten, der holt es.',
      es: 'No vayas nunca por la pista, por su borde ni por la escapatoria, ni a pie ni en bici, por mucho que corras: las motos no pueden esquivarte. Si pierdes algo, sigue rodando y díselo a un comisario, que lo recoge.',
    },
  },
  keepsSilent: {
    of: reckless,
    text: {
      en: "Tell a marshal or the medics now, don't keep it to yourself: a leak or a loose part brings down whoever comes behind, and whoever is hurt or ill can pass out at full speed. One lost session is nothing against that.",
      pl: 'Powiedz to teraz obsłudze toru albo ratownikom, nie milcz: wyciek lub luźna część wywróci tych z tyłu, a ktoś ranny albo chory może zemdleć przy pełnej prędkości. Stracona sesja to przy tym nic.',
      de: 'Sag es jetzt einem Streckenposten oder den Sanitätern, behalt es nicht für dich: Ein Leck oder loses Teil bringt andere zu Fall, und wer verletzt oder krank ist, kann bei vollem Tempo umkippen. Ein verlorener Turn ist nichts dagegen.',
      es: 'Díselo ya a un comisario o a los médicos, no te lo calles: una fuga o una pieza suelta tira a los que vienen detrás, y quien está herido o enfermo puede desmayarse a toda velocidad. Perder una tanda no es nada al lado de eso.',
    },
  },
  fallenStays: {
    of: trackside,
    text: {
      en: 'After a fall, if you can walk, leave the motorcycle and get behind the barrier first: the next rider may fall at the same spot and hit you. Marshals fetch motorcycle and parts.',
      pl: 'Po upadku, jeśli możesz iść, zostaw motocykl i najpierw schowaj się za barierą: następny może upaść w tym samym miejscu i w ciebie uderzyć. Moto i części zbierze obsługa.',
      de: 'Geh nach einem Sturz, wenn du laufen kannst, zuerst hinter die Absperrung und lass das Motorrad liegen: Der Nächste kann an derselben Stelle stürzen und dich treffen. Motorrad und Teile holen die Posten.',
      es: 'Tras una caída, si puedes andar, deja la moto y ponte primero detrás de la barrera: el siguiente puede caerse en el mismo sitio y darte. Los comisarios recogen moto y piezas.',
    },
  },
  fallenMotionless: {
    of: firstAid,
    text: {
      en: "Get the nearest marshal or race control to stop the session now, and call 112: somebody lies there without moving, and the others keep coming. Don't run onto the track; say which turn it is, and wave from behind the barrier.",
      pl: 'Zawołaj od razu najbliższego porządkowego lub kierownictwo wyścigu, niech przerwą sesję, i dzwoń pod 112: ktoś leży bez ruchu, a inni dalej jadą. Nie wbiegaj na tor; powiedz, który to zakręt, i dawaj znaki zza bariery.',
      de: 'Lass sofort vom nächsten Posten oder der Rennleitung die Session abbrechen und ruf die 112: Da liegt jemand reglos, und die anderen kommen weiter angefahren. Lauf nicht auf die Strecke; sag, welche Kurve es ist, und wink hinter der Barriere.',
      es: 'Avisa ya al comisario más cercano o a dirección de carrera para que paren la tanda, y llama al 112: hay alguien tendido sin moverse y los demás siguen llegando. No entres en la pista; di qué curva es y haz señas desde detrás de la barrera.',
    },
  },
  helpsFallen: {
    of: firstAid,
    text: {
      en: 'Keep off the track, call marshals or 112 and leave the injured rider lying, helmet on: moving can damage the spine. Only if breathing has stopped: helmet off carefully, start CPR.',
      pl: 'Nie wbiegaj na tor, wezwij obsługę lub 112, a rannej osoby nie ruszaj i nie zdejmuj jej kasku: łatwo uszkodzić kręgosłup. Tylko gdy nie oddycha, ostrożnie zdejmij kask i zacznij reanimację.',
      de: 'Bleib von der Strecke weg, ruf Streckenposten oder die 112 und lass Verletzte liegen, Helm auf: Bewegen kann die Wirbelsäule schädigen. Nur wenn die Atmung fehlt: Helm vorsichtig ab und mit der Wiederbelebung beginnen.',
      es: 'No entres en la pista, avisa a los comisarios o al 112 y no muevas al herido ni le quites el casco: puedes dañarle la columna. Solo si no respira: quita el casco con cuidado y haz RCP.',
    },
  },
  stopsForFallen: {
    of: reckless,
    text: {
      en: "Don't stop on the track, not even for somebody who fell: others would ride into you both. Raise a hand, slow down smoothly, pass well clear, ride on to the pits and tell the marshals which corner it is.",
      pl: 'Nie zatrzymuj się na torze, nawet przy kimś, kto upadł: inni wjadą w was oboje. Podnieś rękę, płynnie zwolnij, omiń z dużym zapasem, jedź do boksów i powiedz obsłudze toru, który to zakręt.',
      de: 'Halt auf der Strecke nicht an, auch nicht für Gestürzte: Andere würden in euch beide fahren. Hand heben, sanft langsamer werden, mit viel Abstand vorbei, weiter in die Box und den Streckenposten sagen, welche Kurve es ist.',
      es: 'No pares en la pista, ni siquiera por alguien que se ha caído: otros os embestirían a los dos. Levanta la mano, reduce con suavidad, pasa bien lejos, sigue hasta boxes y di a los comisarios qué curva es.',
    },
  },
  stopsOnTrack: {
    of: reckless,
    text: {
      en: 'Never stop, wait or suddenly slow down on the track: whoever is behind rides into you at full speed. If something is wrong, hand up, hold your line, then far off to the side or into the pits.',
      pl: 'Nie stawaj, nie czekaj i nie zwalniaj nagle na torze: kto jedzie z tyłu, wjedzie w ciebie z pełną prędkością. Coś nie gra? Ręka w górę, trzymaj linię i zjedź daleko na bok albo do boksu.',
      de: 'Halt auf der Strecke nie an, warte nicht und werd nicht plötzlich langsam: Wer hinter dir kommt, fährt mit vollem Tempo auf. Stimmt was nicht: Hand hoch, Linie halten, dann weit zur Seite oder in die Box.',
      es: 'Nunca pares, esperes ni frenes de golpe en la pista: el de atrás te embiste a toda velocidad. Si algo falla, levanta la mano, mantén la línea y apártate bien o entra en boxes.',
    },
  },
  pitLaneFast: {
    of: reckless,
    text: {
      en: 'Walking pace and helmet on in the pit lane and paddock, no wheelies or burnouts: people and children step out from behind vans and bikes without looking.',
      pl: 'W alei boksów i w padoku jedź w tempie pieszego i w kasku, bez jazdy na jednym kole i palenia gumy: zza busów i motocykli ludzie i dzieci wychodzą, nie patrząc.',
      de: 'In Boxengasse und Fahrerlager Schritttempo und Helm auf, keine Wheelies und Burnouts: Hinter Bussen und Motorrädern treten Leute und Kinder hervor, ohne zu schauen.',
      es: 'En el pit lane y el paddock, a paso de peatón y con casco, sin caballitos ni quemar rueda: de detrás de furgonetas y motos salen niños y mayores sin mirar.',
    },
  },
  blocksOthers: {
    of: reckless,
    text: {
      en: "Keep your distance and overtake only with plenty of room, never while braking: whoever is ahead doesn't see you and turns in. Ask for the group that fits your pace.",
      pl: 'Trzymaj odstęp i wyprzedzaj tylko z dużym zapasem miejsca, nigdy na hamowaniu: kto jedzie z przodu, nie widzi cię i składa się w zakręt. Poproś o grupę dopasowaną do swojego tempa.',
      de: 'Halt Abstand und überhol nur mit viel Platz, nie beim Anbremsen: Wer vor dir fährt, sieht dich nicht und lenkt ein. Lass dich in die Gruppe einteilen, die zu deinem Tempo passt.',
      es: 'Guarda distancia y adelanta solo con mucho espacio, nunca en la frenada: el de delante no te ve y se mete en la curva. Pide el grupo que va a tu ritmo.',
    },
  },
  startSignal: {
    of: reckless,
    text: {
      en: "Leave the pits only through the exit and on green, then look back and keep off the racing line at first: the others come past at full speed and don't expect you there.",
      pl: 'Wyjeżdżaj z boksów tylko wyjazdem i na zielonym, potem obejrzyj się i na początku trzymaj się z dala od linii jazdy: inni nadjeżdżają z pełną prędkością i się ciebie nie spodziewają.',
      de: 'Fahr nur bei Grün und nur durch die Boxenausfahrt raus, schau dich um und bleib zuerst weg von der Ideallinie: Die anderen kommen mit vollem Tempo und rechnen nicht mit dir.',
      es: 'Sal de boxes únicamente por la salida y con verde, mira atrás y no te metas aún en la trazada: los demás pasan a fondo y no te esperan ahí.',
    },
  },
  diedOnTrack: {
    of: trackside,
    text: {
      en: "Get behind the barrier at once and leave the motorcycle to the marshals: don't stand beside it and don't push it along the track, whoever comes next sees you too late.",
      pl: 'Od razu przejdź za barierę i zostaw motocykl porządkowym: nie stój przy nim i nie pchaj go po torze, bo następni zobaczą Cię za późno.',
      de: 'Geh sofort hinter die Absperrung und überlass das Motorrad den Posten: Bleib nicht daneben stehen und schieb es nicht über die Strecke, die Nächsten sehen dich zu spät.',
      es: 'Ponte enseguida detrás de la barrera y deja la moto a los comisarios: no te quedes a su lado ni la empujes por la pista, los siguientes te ven demasiado tarde.',
    },
  },
}
