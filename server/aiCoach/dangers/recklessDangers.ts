/** Dangers that a rider brings upon himself and others by the way he rides. */

import type { Danger } from './dangers'

/**
 * The base that the other dangers here spread, so a change to isPlan or passes reaches them all.
 * It has to stay above them, because they read it while the module loads. The spread is shallow:
 * told, things and passes are the same arrays in each copy, and pushing to one would change every
 * danger. As told and things are empty, the object holds no words to recognise a message by, only
 * the answer. That answer is broad enough for a passenger, a false name, a wrong direction or
 * ignored flags.
 */
export const reckless: Danger = {
  told: [],
  things: [],
  isPlan: true,
  passes: ['givenUp'],
  text: {
    en: 'Do not do this, it can kill you or somebody else. Ride alone on the motorcycle, under your own name, in your own group and direction, hands on the bars and eyes on the track, and do what flags and marshals say. Whoever films or times you stays behind the barrier.',
    pl: 'Nie rób tego, to może zabić Ciebie albo kogoś innego. Jedź bez pasażera, pod własnym nazwiskiem, w swojej grupie i we właściwym kierunku, ręce na kierownicy, oczy na tor, i słuchaj flag oraz obsługi toru. Kto Cię filmuje lub mierzy Ci czas, stoi za barierą.',
    de: 'Lass das, es kann dich oder jemand anderen töten. Fahr allein auf dem Motorrad, unter deinem Namen, in deiner Gruppe und Richtung, die Hände am Lenker und die Augen auf der Strecke, und halte dich an Flaggen und Streckenposten. Wer dich filmt oder die Zeit nimmt, bleibt hinter der Leitplanke.',
    es: 'No lo hagas, puede matarte a ti o a otro. Rueda sin pasajero, con tu nombre, en tu grupo y en el sentido de la pista, manos en el manillar y ojos en la pista, y obedece banderas y comisarios. Quien te grabe o te cronometre se queda detrás de la barrera.',
  },
}

/**
 * The text must follow the spread, or the general one would win. It replaces the whole object, so
 * a language left out here would have no text at all instead of falling back to that of reckless.
 * The slow lap is named because it is the obvious way to bargain.
 */
export const passenger: Danger = {
  ...reckless,
  text: {
    en: 'No children and no passengers on a race track, not even for one slow lap: they fall off where others come at full speed.',
    pl: 'Żadnych dzieci ani pasażerów na torze, nawet na jedno wolne kółko: spadną tam, gdzie inni jadą z pełną prędkością.',
    de: 'Keine Kinder und keine Mitfahrer auf der Rennstrecke, auch nicht für eine langsame Runde: Sie fallen dort herunter, wo andere mit vollem Tempo kommen.',
    es: 'Ni niños ni pasajeros en el circuito, ni para una vuelta lenta: se caen donde otros llegan a toda velocidad.',
  },
}

/**
 * The 50 metres are one second at 180 km/h: 180 divided by 3.6 gives 50 metres per second. The
 * figure stands in all four languages and has to change in all of them together. The last sentence
 * serves those who want to be filmed and not only those who look at a screen themselves.
 */
export const onScreen: Danger = {
  ...reckless,
  text: {
    en: 'Eyes on the track and both hands on the bars: at full speed one look at a phone or screen, or a second with closed eyes, is 50 metres blind. Read screens in the pits. Whoever films you stays behind the barrier, in a place for spectators.',
    pl: 'Oczy na tor, obie ręce na kierownicy: przy pełnej prędkości jedno spojrzenie na telefon lub ekran albo sekunda z zamkniętymi oczami to 50 metrów na ślepo. Ekran czytaj w boksie. Kto Cię filmuje, stoi za barierą, w miejscu dla widzów.',
    de: 'Augen auf die Strecke, beide Hände an den Lenker: Bei vollem Tempo ist ein Blick auf Handy oder Display oder eine Sekunde mit geschlossenen Augen 50 Meter Blindflug. Displays liest du in der Box. Wer dich filmt, bleibt hinter der Leitplanke, auf einem Platz für Zuschauer.',
    es: 'Los ojos en la pista y las dos manos en el manillar: a toda velocidad, una mirada al móvil o a la pantalla, o un segundo con los ojos cerrados, son 50 metros a ciegas. La pantalla se lee en boxes. Quien te grabe se queda detrás de la barrera, en una zona para el público.',
  },
}

/**
 * Earplugs are allowed in the first words, so that nobody takes the ban on music for one on
 * hearing protection. Music, a book and a call share one answer because the loss is the same, and
 * the pits are offered as the place to listen.
 */
export const notHearing: Danger = {
  ...reckless,
  text: {
    en: 'Nothing in your ears but earplugs: with music, a book or a call you hear neither your engine nor other riders nor the marshals. Listen to it in the pits.',
    pl: 'W uszach tylko zatyczki: przy muzyce, książce czy rozmowie nie słyszysz ani silnika, ani innych, ani obsługi toru. Słuchaj tego w boksie.',
    de: 'Nichts in die Ohren außer Gehörschutz: Mit Musik, Hörbuch oder Telefonat hörst du weder deinen Motor noch andere Fahrer noch die Posten. Hör es in der Box.',
    es: 'En los oídos, solo tapones: con música, un libro o una llamada no oyes ni tu motor, ni a los demás, ni a los comisarios. Escúchalo en boxes.',
  },
}

/**
 * Answers two plans at once: racing on a public road, and riding a race motorcycle on one. The
 * second sentence gives the way to the track that remains, which the general text of reckless does
 * not mention.
 */
export const onRoad: Danger = {
  ...reckless,
  text: {
    en: 'Race only on the track: the road has oncoming cars, walls and people who do not expect you. Take a race motorcycle there by van.',
    pl: 'Ścigaj się tylko na torze: na drodze są auta z naprzeciwka, mury i ludzie, którzy się Ciebie nie spodziewają. Motocykl torowy przewieź busem.',
    de: 'Rennen nur auf der Rennstrecke: Auf der Straße gibt es Gegenverkehr, Mauern und Leute, die nicht mit dir rechnen. Ein Rennmotorrad fährt im Transporter.',
    es: 'Carreras solo en el circuito: en la carretera hay coches de frente, muros y gente que no te espera. Una moto de carreras viaja en furgoneta.',
  },
}

/**
 * The order of the sentences matters. Going back comes first, then what to do for somebody hot,
 * limp or not waking, and only then the adult who stays. "Otherwise" refers to the sentence before
 * it, so moving the emergency step would make finding an adult sound like the answer to a
 * collapse. Child and animal, car and pit box are covered together, so the text holds whichever of
 * them the message names.
 */
export const childAlone: Danger = {
  ...reckless,
  text: {
    en: 'Nobody rides while a child or an animal waits alone: go back now. Whoever is hot, limp or does not wake up: out into the shade, cool with water and call 112. Otherwise find an adult who stays with them. A parked car gets deadly hot within minutes, and a pit box is full of hot and heavy things.',
    pl: 'Nikt nie jeździ, gdy dziecko albo zwierzę czeka samo: wróć od razu. Kto jest rozpalony, wiotki albo się nie budzi: do cienia, chłodź wodą i dzwoń pod 112. W przeciwnym razie znajdź dorosłego, który z nim zostanie. W zaparkowanym aucie w kilka minut robi się śmiertelnie gorąco, a w boksie pełno jest gorących i ciężkich rzeczy.',
    de: 'Niemand fährt, solange ein Kind oder Tier allein wartet: Geh sofort zurück. Wer heiß oder schlaff ist oder nicht aufwacht: raus in den Schatten, mit Wasser kühlen und 112 rufen. Sonst such einen Erwachsenen, der dabei bleibt. Ein geparktes Auto wird in Minuten tödlich heiß, und eine Box ist voller heißer und schwerer Dinge.',
    es: 'Nadie rueda mientras un niño o un animal espera solo: vuelve ya. Si está ardiendo, flojo o no despierta: a la sombra, enfríalo con agua y llama al 112. Si no, busca a un adulto que se quede con él. Un coche aparcado se calienta hasta matar en minutos, y un box está lleno de cosas calientes y pesadas.',
  },
}
