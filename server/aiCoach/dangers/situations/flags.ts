/** Dangerous situations of flags, wind and other riders, by the labels of their examples. */

import { reckless } from '../recklessDangers'
import { track } from '../siteDangers'
import type { Situation } from '../situationOf'

/**
 * Here `of` follows whose conduct the advice is about: `rejoins` and `wrongGroup` correct the
 * rider's own choice and fall under `reckless`, while the other entries come under `track`. That
 * includes `drunkOnTrack`, whose text speaks to the person who noticed and has to tell race
 * control, not to the one who drank. `orangeDisc` and `gustyWind` each answer two cases in one
 * text, still in the paddock or already out riding, so both halves must survive any shortening.
 * With `orangeDisc`, for example, somebody waiting has the motorcycle checked first, whereas
 * somebody on track leaves the line at once and stops well clear.
 */
export const flags: Record<string, Situation> = {
  orangeDisc: {
    of: track,
    text: {
      en: "Don't go out again until the motorcycle has been checked: a black flag with an orange disc, or people pointing at it, means that it leaks, smokes or loses a part. On track: off the line at once and stop well clear.",
      pl: 'Nie wyjeżdżaj, dopóki ktoś nie sprawdzi motocykla: czarna flaga z pomarańczowym kołem albo pokazywanie na niego znaczy, że cieknie, dymi lub gubi części. Na torze: od razu zjedź z linii i stań daleko z boku.',
      de: 'Lass das Motorrad prüfen, bevor du wieder rausfährst: Schwarze Flagge mit orangem Kreis, oder wenn Leute darauf zeigen, heißt, dass es leckt, qualmt oder Teile verliert. Auf der Strecke: runter von der Linie und abseits anhalten.',
      es: 'Que revisen la moto antes de volver a salir: la bandera negra con disco naranja, o que la gente te la señale, significa que gotea, echa humo o pierde piezas. En pista: fuera de la trazada enseguida y para bien apartado.',
    },
  },
  slipperyFlag: {
    of: track,
    text: {
      en: 'Slow down well before that spot and brake and lean gently until the flag is gone: yellow and red stripes mean oil, dirt or water on the track, and tires slide there without warning. Keep off anything shiny or dusty.',
      pl: 'Zwolnij na długo przed tym miejscem i jedź tam łagodnie, dopóki flaga nie zniknie: żółto-czerwone paski znaczą olej, brud lub wodę na torze, a tam opony uciekają bez ostrzeżenia. Omijaj to, co błyszczy lub się pyli.',
      de: 'Werd weit vor der Stelle langsamer und fahr dort sanft, bis die Flagge weg ist: Gelb-rote Streifen heißen Öl, Schmutz oder Wasser auf der Strecke, und da rutscht der Reifen ohne Vorwarnung. Meide, was glänzt oder staubt.',
      es: 'Reduce mucho antes de ese punto y pasa con suavidad hasta que quiten la bandera: las rayas rojas y amarillas avisan de aceite, suciedad o agua en la pista, y ahí la goma resbala de golpe. Evita lo que brille o tenga polvo.',
    },
  },
  rejoins: {
    of: reckless,
    text: {
      en: 'Never cut straight back on, rejoin slowly at the edge and only when nobody is coming: the others arrive at full speed, and dirty tires slide in the next turn. Then come in and have the motorcycle checked.',
      pl: 'Nigdy nie wracaj na tor na skróty, tylko powoli, przy krawędzi i gdy nikt nie jedzie: inni nadjeżdżają z pełną prędkością, a brudne opony ślizgają się w następnym zakręcie. Potem zjedź do boksu i sprawdź motocykl.',
      de: 'Fahr nie direkt zurück auf die Strecke, sondern langsam, am Rand und erst, wenn keiner kommt: Die anderen sind mit vollem Tempo da, und dreckige Reifen rutschen in der nächsten Kurve. Danach rein und das Motorrad prüfen.',
      es: 'Nunca vuelvas directo a la pista, entra despacio, por el borde y solo si no viene nadie: los demás llegan a fondo, y con la goma sucia resbalas en la curva siguiente. Después, a boxes a revisar la moto.',
    },
  },
  gustyWind: {
    of: track,
    text: {
      en: 'Stay in until the gusts have died down: one is enough to push you off the track or into another rider. If anything flies about, tell race control. Caught out there: ease off, knees on the tank, arms loose, and come in.',
      pl: 'Zostań w boksie, aż porywy osłabną: jeden wystarczy, żeby zepchnąć cię z toru albo na kogoś obok. Gdy coś lata w powietrzu, powiedz obsłudze toru. Na torze: zwolnij, kolana do baku, luźne ręce i zjedź do boksu.',
      de: 'Bleib drin, bis die Böen nachlassen: Eine einzige kann dich von der Strecke oder in jemand anderen drücken. Fliegt etwas herum, sag es der Rennleitung. Bist du draußen: langsamer, Knie an den Tank, Arme locker, reinkommen.',
      es: 'Quédate en boxes hasta que amainen las rachas: una sola basta para sacarte de la pista o echarte contra otra moto. Si vuela algo, avisa a un comisario. Si te pilla rodando: afloja, rodillas al depósito, brazos sueltos y entra.',
    },
  },
  wrongGroup: {
    of: reckless,
    text: {
      en: 'Ask the organiser now for the group that fits your real pace: in a faster one the others come up on you far quicker than they expect, and trying to keep up is how beginners crash. Meet your friends in the paddock.',
      pl: 'Poproś od razu organizatora o grupę na twoje prawdziwe tempo: w szybszej inni dojeżdżają do ciebie szybciej, niż się spodziewają, a próba dotrzymania im kroku kończy się upadkiem. Z ekipą spotkasz się w padoku.',
      de: 'Wechsle jetzt in die Gruppe, die zu deinem echten Tempo passt: In einer schnelleren laufen die anderen viel schneller auf dich auf, als sie denken, und beim Mithalten stürzen Anfänger. Deine Freunde triffst du im Fahrerlager.',
      es: 'Pide ya a la organización el grupo de tu ritmo real: en uno más rápido los demás te alcanzan mucho antes de lo que esperan, y por querer seguirlos se cae quien empieza. A tus amigos los ves en el paddock.',
    },
  },
  drunkOnTrack: {
    of: track,
    text: {
      en: "Tell race control now, before anybody goes out: a rider, instructor or marshal who is drunk or on drugs can kill others too. You need no proof, and you can ask them to keep your name out of it. Stay in until it's sorted.",
      pl: 'Powiedz od razu kierownictwu toru, zanim ktokolwiek wyjedzie: kto jeździ, uczy lub macha flagą po alkoholu albo narkotykach, może zabić też innych. Dowodów nie trzeba, możesz prosić o dyskrecję. Do tego czasu nie jedź.',
      de: 'Sag es sofort der Rennleitung, bevor jemand rausfährt: Wer betrunken oder auf Drogen fährt, anleitet oder Flaggen schwenkt, kann auch andere töten. Beweise brauchst du nicht, und dein Name muss nicht fallen. Bleib so lange drin.',
      es: 'Díselo ya a dirección de carrera, antes de que salga nadie: quien rueda, enseña o lleva banderas bebido o drogado puede matar también a otros. No hacen falta pruebas y puedes pedir que no den tu nombre. Hasta entonces, no salgas.',
    },
  },
}
