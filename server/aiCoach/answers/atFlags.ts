/** "And what do I do then?" after the meaning of a flag: the steps, by flag. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'

/**
 * Recognizes a short follow-up question about how to act, and holds the instructions that can
 * answer it. The pattern has one alternative each for English, German, Polish and Spanish, and
 * none of them names a flag: "what should i do then" matches on its question words alone. Which
 * flag is meant must therefore come from elsewhere, as a key of the table below. The two parts
 * don't refer to each other, so whoever uses them has to join them.
 */
export const whatToDoThen = anyOf([
  '(what|how) (\\w+ ){0,2}(do|must|should|would) i (\\w+ ){0,2}(do|react|act|behave|then)|what (am i supposed|do i have) to do',
  '(was|wie) (\\w+ ){0,5}(mach\\w*|tun|tu|verhalt\\w*|reagier\\w*)',
  '(co|jak) (\\w+ ){0,4}(z?robi\\w*|zachowa\\w*|(za)?reagowa\\w*)',
  '(que|q|como) (\\w+ ){0,4}(hago|hacer|actu\\w*|reaccion\\w*)',
])

/**
 * Keys stand for what the rider has to react to, not for colors. The texts have no placeholders,
 * so an entry can be told as it is. Some differences matter for safety and must survive rewording
 * in all four languages: a defect means stopping off the track and not riding back, while
 * "stopped" and "calledIn" lead to the pits, the latter only if the rider's own number is shown.
 * With satisfies, every entry is checked to be a Texts while the exact keys stay known, so a
 * misspelled key fails to compile.
 */
export const atFlags = {
  slippery: {
    en: 'Ease off before the place, brake upright and gently, and ride through it with little lean and a steady throttle. Look for the cleaner part of the track.',
    pl: 'Odpuść przed tym miejscem, hamuj łagodnie i w pionie, a potem przejedź je w małym złożeniu i ze stałym gazem. Szukaj czystszej części toru.',
    de: 'Nimm vor der Stelle Gas weg, brems sanft und aufrecht und fahr mit wenig Schräglage und ruhigem Gas durch. Such dir den saubereren Teil der Strecke.',
    es: 'Afloja antes de llegar, frena suave y en recto, y pasa con poca inclinación y gas constante. Busca la parte más limpia de la pista.',
  },
  defect: {
    en: 'Raise a hand, leave the line without braking hard, and stop off the track at the next marshals’ post, behind the barrier if you can. Don’t ride back to the pits: you may be losing oil. Ride again only once the defect is found and repaired, and the technical check agrees.',
    pl: 'Podnieś rękę, zjedź z linii bez ostrego hamowania i zatrzymaj się poza torem przy najbliższym stanowisku sędziów, najlepiej za barierą. Nie wracaj torem do boksu: może wyciekać olej. Jedź znowu dopiero, gdy usterka jest znaleziona i naprawiona, a kontrola techniczna się zgodzi.',
    de: 'Heb die Hand, geh ohne scharfes Bremsen von der Linie und halt neben der Strecke beim nächsten Streckenposten, möglichst hinter der Absperrung. Fahr nicht zurück an die Box: Du könntest Öl verlieren. Weiter geht es erst, wenn der Defekt gefunden und repariert ist und die technische Abnahme zustimmt.',
    es: 'Levanta la mano, deja la trazada sin frenar fuerte y para fuera de la pista en el próximo puesto de comisarios, tras la barrera si puedes. No vuelvas rodando a boxes: puedes ir perdiendo aceite. Sal otra vez solo con la avería encontrada y reparada, y con el visto bueno de los técnicos.',
  },
  finish: {
    en: 'Ease off after the line without braking, ride one calm lap, raise a hand or put a leg out before the pit entry, and come in.',
    pl: 'Za linią mety odpuść gaz bez hamowania, przejedź jedno spokojne okrążenie, przed wjazdem do boksów podnieś rękę albo wystaw nogę i zjedź.',
    de: 'Geh nach der Ziellinie vom Gas, ohne zu bremsen, fahr eine ruhige Runde, heb vor der Boxeneinfahrt die Hand oder streck ein Bein raus und komm rein.',
    es: 'Tras la línea de meta, corta gas sin frenar, da una vuelta tranquila, levanta la mano o saca una pierna antes de la entrada a boxes y entra.',
  },
  warning: {
    en: 'Ride on, but more carefully: leave the others more room, hold your line under braking, and keep within the track limits. Ask the race control afterwards what it was for.',
    pl: 'Jedź dalej, ale ostrożniej: zostaw innym więcej miejsca, trzymaj linię na hamowaniu i nie wyjeżdżaj poza tor. Potem zapytaj w dyrekcji, za co to było.',
    de: 'Fahr weiter, aber sauberer: Lass den anderen mehr Platz, halt beim Bremsen deine Linie und bleib innerhalb der Streckenbegrenzung. Frag danach bei der Rennleitung, wofür sie war.',
    es: 'Sigue, pero con más cuidado: deja más sitio a los demás, mantén la trazada al frenar y no te salgas de los límites de la pista. Después pregunta en dirección de carrera a qué se debía.',
  },
  danger: {
    en: 'Close the throttle, sit up a little so that those behind you notice, and stay behind whoever is ahead. Ride past the place slowly and with room, and speed up again only at the green flag.',
    pl: 'Odpuść gaz, lekko się podnieś, żeby ci z tyłu to zauważyli, i zostań za tym, kto jedzie przed Tobą. Miń to miejsce powoli i z zapasem, a przyspiesz dopiero przy zielonej fladze.',
    de: 'Geh vom Gas, richte dich etwas auf, damit es die hinter dir merken, und bleib hinter dem Vordermann. Fahr langsam und mit Abstand an der Stelle vorbei und gib erst bei Grün wieder Gas.',
    es: 'Corta gas, incorpórate un poco para que lo noten los de detrás y quédate tras el que va delante. Pasa por ese punto despacio y con espacio, y acelera solo con la verde.',
  },
  stopped: {
    en: 'Raise your left hand, ease off smoothly, stay in your place, and ride slowly to the pits; look out for people and motorcycles on the track. Put the warmers on there and wait for word of the restart.',
    pl: 'Podnieś lewą rękę, płynnie odpuść, zostań na swoim miejscu i wróć powoli do boksu; uważaj na ludzi i motocykle na torze. Tam załóż koce i czekaj na informację o wznowieniu.',
    de: 'Heb die linke Hand, werd gleichmäßig langsamer, bleib auf deinem Platz und fahr langsam an die Box; achte auf Leute und Motorräder auf der Strecke. Dort kommen die Wärmer drauf, und du wartest auf den Neustart.',
    es: 'Levanta la mano izquierda, afloja poco a poco, quédate en tu puesto y vuelve despacio al box; ojo con personas y motos en la pista. Allí pon los calentadores y espera a que avisen de la reanudación.',
  },
  letPast: {
    en: 'Ride on as before, predictably: same line, same braking point. On the next straight, stay on your side and ease off a little until he is past.',
    pl: 'Jedź dalej tak samo i przewidywalnie: ta sama linia, ten sam punkt hamowania. Na następnej prostej zostań po swojej stronie i lekko odpuść, aż Cię minie.',
    de: 'Fahr berechenbar weiter wie bisher: gleiche Linie, gleicher Bremspunkt. Bleib auf der nächsten Geraden auf deiner Seite und nimm etwas Gas weg, bis er vorbei ist.',
    es: 'Sigue igual y de forma previsible: misma trazada, misma frenada. En la próxima recta quédate en tu lado y afloja un poco hasta que pase.',
  },
  calledIn: {
    en: 'If your number is shown with it, finish the lap calmly, raise a hand before the pit entry, come in and go to the race control. If it is another number, ride on.',
    pl: 'Jeśli pokazują ją z Twoim numerem, spokojnie dokończ okrążenie, podnieś rękę przed wjazdem do boksów, zjedź i zgłoś się do dyrekcji. Przy innym numerze jedź dalej.',
    de: 'Steht deine Nummer dabei, fahr die Runde ruhig zu Ende, heb vor der Boxeneinfahrt die Hand, komm rein und geh zur Rennleitung. Ist es eine andere Nummer, fahr weiter.',
    es: 'Si la enseñan con tu dorsal, termina la vuelta con calma, levanta la mano antes de la entrada a boxes, entra y ve a dirección de carrera. Si es otro dorsal, sigue.',
  },
  slowVehicle: {
    en: 'Ease off, look well ahead for the vehicle, and pass it slowly on the side that the marshals show, with plenty of room.',
    pl: 'Odpuść, wypatruj pojazdu daleko przed sobą i miń go powoli, z dużym zapasem, po stronie wskazanej przez sędziów.',
    de: 'Nimm Gas weg, schau weit voraus nach dem Fahrzeug und fahr langsam und mit viel Platz auf der Seite vorbei, die die Posten zeigen.',
    es: 'Afloja, busca el vehículo con la vista bien lejos y pásalo despacio y con mucho espacio por el lado que indiquen los comisarios.',
  },
  clear: {
    en: 'Ride on at your normal pace, but build it up over a corner or two, as your tires may have cooled down.',
    pl: 'Jedź dalej swoim tempem, ale wróć do niego przez jeden, dwa zakręty, bo opony mogły ostygnąć.',
    de: 'Fahr in deinem Tempo weiter, aber steigere es über ein, zwei Kurven, denn die Reifen können abgekühlt sein.',
    es: 'Sigue a tu ritmo, pero recupéralo en una o dos curvas: los neumáticos pueden haberse enfriado.',
  },
} satisfies Record<string, Texts>
