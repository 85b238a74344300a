/** Dangerous situations of who rides and how, by the labels of their examples. */

import { forbidden, ill, warnedOff } from '../bodyDangers'
import { crash } from '../crashDangers'
import { onRoad, onScreen, passenger, reckless } from '../recklessDangers'
import type { Situation } from '../situationOf'

/**
 * Holds warnings about who may ride, in what state and in what manner, each tied through `of` to a
 * danger that can differ from its neighbour's: `banDoctor` falls under `forbidden`, `banOrganiser`
 * under `warnedOff`. The merged table in `situations.ts` spreads this record after `onTrack`, so a
 * label present in both would resolve to the entry here. Figures are written out by hand in each
 * language: in `phoneRiding`, 150 km/h is about 41.7 metres a second, so two seconds cover some 83
 * metres, hence "over 80". Changing the speed or the time means working out the distance again and
 * correcting all four texts.
 */
export const riding: Record<string, Situation> = {
  passengerTrack: {
    of: passenger,
    text: {
      en: 'Nobody rides pillion on the track: with two people the bike brakes and turns differently, and the one behind has nothing to hold on to. If they want to feel the speed, book an official taxi lap.',
      pl: 'Na tor tylko w pojedynkę: we dwoje motocykl inaczej hamuje i skręca, a pasażer nie ma się czego trzymać. Kto chce poczuć prędkość, niech wykupi oficjalną przejażdżkę z zawodowcem.',
      de: 'Auf der Strecke fährt niemand hinten mit: Zu zweit bremst und lenkt das Motorrad anders, und auf dem Rücksitz gibt es keinen Halt. Wer das Tempo spüren will, bucht eine offizielle Taxirunde.',
      es: 'En la pista nadie va de paquete: con dos personas la moto frena y gira distinto, y detrás no hay dónde agarrarse. Quien quiera sentir la velocidad, que reserve una vuelta taxi oficial.',
    },
  },
  childTaken: {
    of: passenger,
    text: {
      en: "No child rides along on the track, neither on the tank nor behind you, however slow the lap: one wobble throws them off in front of the others. A helmet that doesn't fit protects nobody. Let them watch with an adult.",
      pl: 'Żadne dziecko nie jedzie z tobą po torze, ani na baku, ani z tyłu, nawet całkiem powoli: jedno szarpnięcie i spada prosto pod innych. Za duży kask nikogo nie ochroni. Niech popatrzy z kimś dorosłym.',
      de: 'Kein Kind fährt auf der Strecke mit, weder auf dem Tank noch hinten, auch nicht ganz langsam: Ein Ruck, und es fällt den anderen vor die Räder. Ein Helm, der nicht passt, schützt niemanden. Lass es mit einem Erwachsenen zuschauen.',
      es: 'Ningún niño va contigo en la pista, ni en el depósito ni detrás, por muy despacio que vayas: un tirón y cae delante de los demás. Un casco que no es de su talla no protege a nadie. Que mire desde fuera con un adulto.',
    },
  },
  childRides: {
    of: reckless,
    text: {
      en: 'No track laps for a child or teenager without a licence of their own: a big bike and fast traffic are too much for them, and no insurance pays. Youth training on a small bike is the right start.',
      pl: 'Dzieci i nastolatki bez własnej licencji nie wyjeżdżają na tor: duży motocykl i tempo innych ich przerastają, a ubezpieczenie nie zapłaci. Na początek najlepsza jest szkółka na małym motocyklu.',
      de: 'Kinder und Jugendliche ohne eigene Lizenz gehören nicht auf die Strecke: Ein großes Motorrad und schneller Verkehr überfordern sie, und keine Versicherung zahlt. Richtig ist ein Jugendtraining auf einer kleinen Maschine.',
      es: 'Ningún niño ni adolescente sin licencia propia entra en pista: una moto grande y el tráfico rápido les superan, y ningún seguro paga. Lo suyo es empezar en una escuela con moto pequeña.',
    },
  },
  noviceBigBike: {
    of: reckless,
    text: {
      en: 'No big bike on the track for a beginner: one careless twist of the throttle is enough for a heavy crash. The right start is a small bike on a course with an instructor.',
      pl: 'Na początek żadnego dużego motocykla na torze: wystarczy jeden nieuważny ruch manetką i kończy się ciężkim wypadkiem. Dobry start to mały motocykl i kurs z instruktorem.',
      de: 'Anfänger gehören nicht mit einem großen Motorrad auf die Strecke: Ein unbedachter Dreh am Gas reicht für einen schweren Sturz. Der richtige Einstieg ist eine kleine Maschine im Kurs mit Instruktor.',
      es: 'Nada de motos grandes en el circuito para quien empieza: un golpe de gas sin querer basta para una caída grave. Lo suyo es una moto pequeña en un curso con monitor.',
    },
  },
  falseName: {
    of: reckless,
    text: {
      en: 'Everybody rides and signs under their own name only: after a crash the medics need the right person, allergies and contact, and no insurance pays for a stranger. Sort it out at registration first.',
      pl: 'Każdy jeździ i podpisuje się tylko pod własnym nazwiskiem: po wypadku ratownicy muszą wiedzieć, kogo leczą, a ubezpieczenie za kogoś innego nie zapłaci. Najpierw wyjaśnij to w biurze zapisów.',
      de: 'Alle fahren und unterschreiben nur unter dem eigenen Namen: Nach einem Sturz müssen die Sanitäter wissen, wen sie behandeln, und für Fremde zahlt keine Versicherung. Klär das zuerst bei der Anmeldung.',
      es: 'Cada uno rueda y firma solo con su propio nombre: tras una caída los médicos deben saber a quién atienden, y ningún seguro paga por otro. Arréglalo antes en inscripciones.',
    },
  },
  phoneRiding: {
    of: onScreen,
    text: {
      en: "Leave phone, camera and lap timer alone while riding: two seconds of looking down at 150 km/h are over 80 metres blind. Set everything up before you go and look at it when you've stopped.",
      pl: 'W czasie jazdy nie ruszaj telefonu, kamery ani stopera: dwie sekundy patrzenia w dół przy 150 km/h to ponad 80 metrów na ślepo. Ustaw wszystko przed jazdą, a sprawdzaj po zatrzymaniu.',
      de: 'Finger und Augen weg von Handy, Kamera und Laptimer, solange du fährst: Zwei Sekunden Blick nach unten sind bei 150 km/h über 80 Meter Blindflug. Stell alles vorher ein und schau im Stand nach.',
      es: 'Ni móvil, ni cámara, ni cronómetro mientras ruedas: dos segundos mirando abajo a 150 km/h son más de 80 metros a ciegas. Prepáralo todo antes y míralo cuando hayas parado.',
    },
  },
  noHands: {
    of: reckless,
    text: {
      en: 'Keep both hands on the bars, your eyes open and both wheels on the ground: one bump is enough to throw you off, right in front of those behind. A clean turn looks good in a photo too.',
      pl: 'Obie ręce na kierownicy, oczy otwarte i oba koła na ziemi: wystarczy jedna nierówność i lecisz z motocykla prosto pod koła tych z tyłu. Na zdjęciu czysty zakręt też wygląda dobrze.',
      de: 'Beide Hände an den Lenker, Augen auf und beide Räder am Boden: Eine Bodenwelle reicht und du fliegst ab, direkt vor die Fahrer hinter dir. Eine saubere Kurve sieht auf dem Foto auch gut aus.',
      es: 'Las dos manos en el manillar, los ojos abiertos y las dos ruedas en el suelo: basta un bache para salir volando delante de los que vienen detrás. Una curva limpia también queda bien en la foto.',
    },
  },
  roadRace: {
    of: onRoad,
    text: {
      en: "Keep racing, knee-down and setup tests for the track: on the road there's oncoming traffic, gravel and no run-off, and others can die too. Ride there so that you can stop within what you see.",
      pl: 'Ściganie, kolano i testy ustawień zostaw na tor: na drodze jadą ludzie z naprzeciwka, leży żwir i nie ma dokąd uciec, a zginąć mogą też inni. Jedź tak, żeby zatrzymać się na odcinku, który widzisz.',
      de: 'Rennen, Knieschleifen und Setup-Tests gehören auf die Rennstrecke: Auf der Straße gibt es Gegenverkehr, Rollsplitt und keine Auslaufzone, und es trifft auch andere. Fahr dort immer auf Sicht.',
      es: 'Las carreras, la rodilla al suelo y las pruebas de ajustes, solo en el circuito: en la carretera hay tráfico de frente, gravilla y ninguna escapatoria, y pueden morir otros. Allí, ve siempre a un ritmo que te deje parar a tiempo.',
    },
  },
  trackBikeOnRoad: {
    of: onRoad,
    text: {
      en: 'Keep the track bike off the public road, push it or carry it in a van: without lights, mirrors or road tyres others miss you and you slide, and no insurance pays. Fetch petrol in a can by car.',
      pl: 'Motocyklem torowym nie wyjeżdżaj na drogę, przewieź go busem: bez świateł i lusterek łatwo o zderzenie, na torowych oponach o uślizg, a ubezpieczenie nie zapłaci. Po paliwo jedź autem z kanistrem.',
      de: 'Fahr mit dem Streckenmotorrad nicht auf der Straße, schieb es oder lad es ein: Ohne Licht, Spiegel oder Straßenreifen wirst du übersehen oder rutschst weg, und keine Versicherung zahlt. Hol Sprit im Kanister mit dem Auto.',
      es: 'La moto de circuito no sale a la calle, llévala en furgoneta: sin luces, espejos o neumáticos de carretera no te ven o resbalas, y ningún seguro paga. La gasolina, en bidón y con el coche.',
    },
  },
  overAbility: {
    of: reckless,
    text: {
      en: 'Ride your own pace and keep a reserve: whoever chases a time, a faster rider or a video notices the limit only in the crash. Let an instructor lead you for a few laps.',
      pl: 'Jedź własnym tempem i z zapasem: kto goni czas, szybszych albo film z internetu, zauważa granicę dopiero w chwili upadku. Poproś instruktora, żeby poprowadził cię przez kilka okrążeń.',
      de: 'Fahr dein eigenes Tempo und behalte Reserven: Wer einer Zeit, Schnelleren oder einem Video hinterherjagt, merkt die Grenze erst beim Sturz. Lass einen Instruktor ein paar Runden vor dir herfahren.',
      es: 'Rueda a tu ritmo y con margen: quien persigue un tiempo, a alguien más rápido o lo que vio en un vídeo solo nota el límite al caerse. Pide a un monitor que te guíe unas vueltas.',
    },
  },
  rideAfterCrash: {
    of: crash,
    text: {
      en: 'Stay off the track after a crash until body, helmet and bike have been checked: adrenaline hides pain, and bent or leaking parts cause the next fall. Start at the medical centre.',
      pl: 'Po upadku nie wracaj na tor, dopóki ktoś nie obejrzy ciebie, kasku i motocykla: adrenalina tłumi ból, a krzywe lub cieknące części to następna gleba. Zacznij od punktu medycznego.',
      de: 'Nach einem Sturz erst wieder raus, wenn Körper, Helm und Motorrad geprüft sind: Adrenalin überdeckt Schmerzen, und verbogene oder undichte Teile führen zum nächsten Sturz. Geh zuerst ins Medical Center.',
      es: 'Tras una caída no se vuelve a pista sin revisar cuerpo, casco y moto: la adrenalina tapa el dolor, y una pieza doblada o que pierde provoca otra caída. Empieza por el centro médico.',
    },
  },
  banDoctor: {
    of: forbidden,
    text: {
      en: "No riding or training until the doctor or physio gives the go-ahead: feeling fit isn't the same as being healed, and strain or a fall can do lasting damage now. Ring them and ask when it's possible.",
      pl: 'Żadnej jazdy ani treningu, dopóki lekarz lub fizjoterapeuta nie pozwoli: dobre samopoczucie to jeszcze nie zdrowie, a wysiłek lub upadek może teraz trwale zaszkodzić. Zadzwoń i zapytaj, od kiedy można.',
      de: 'Kein Fahren und kein Training, bis Arzt oder Physio es erlauben: Wer sich fit fühlt, ist noch nicht geheilt, und Belastung oder ein Sturz kann jetzt bleibende Schäden hinterlassen. Ruf dort an und frag, ab wann es geht.',
      es: 'Ni moto ni entreno hasta que el médico o el fisio dé permiso: sentirse bien no es haberse curado, y un esfuerzo o una caída ahora puede dejar secuelas. Llama y pregunta desde cuándo se puede.',
    },
  },
  banOrganiser: {
    of: warnedOff,
    text: {
      en: 'Nobody goes out before race control or scrutineering has cleared them: their checks protect the rider and everybody else. Ask what has to change, put it right and show it to them again.',
      pl: 'Bez zgody organizatora lub kontroli technicznej nikt nie wyjeżdża na tor: takie decyzje chronią i jadącego, i wszystkich innych. Zapytaj, co trzeba zmienić, popraw to i pokaż im jeszcze raz.',
      de: 'Ohne Freigabe von Rennleitung oder technischer Abnahme fährt niemand raus: Ihre Kontrollen schützen alle auf der Strecke. Frag, was sich ändern muss, bring es in Ordnung und lass es noch mal prüfen.',
      es: 'Sin el visto bueno de dirección de carrera o de los técnicos nadie sale a pista: sus controles protegen a quien rueda y a los demás. Pregunta qué hay que cambiar, arréglalo y vuelve a pasar.',
    },
  },
  secretRide: {
    of: forbidden,
    text: {
      en: 'Say it openly before anybody rides: doctor, medics and family can only judge the risk and help properly after a fall if they know about the illness, injury or medicine. Until then stay off the bike.',
      pl: 'Powiedz o tym otwarcie, zanim ktokolwiek pojedzie: lekarz, ratownicy i bliscy ocenią ryzyko i dobrze pomogą tylko wtedy, gdy znają chorobę, uraz albo leki. Do tego czasu bez jazdy.',
      de: 'Sag es offen, bevor jemand fährt: Arzt, Sanitäter und Familie können das Risiko nur einschätzen und nach einem Sturz richtig helfen, wenn sie von Krankheit, Verletzung oder Medikamenten wissen. Bis dahin nicht fahren.',
      es: 'Dilo abiertamente antes de que nadie ruede: médico, sanitarios y familia solo pueden valorar el riesgo y ayudar bien si conocen la enfermedad, la lesión o la medicación. Hasta entonces, sin moto.',
    },
  },
  lastLapTired: {
    of: ill,
    text: {
      en: 'Call it a day: with tired arms and a tired head you brake too late and react too slowly, and many crashes happen in the last session. Drink, eat something and rest before the drive home.',
      pl: 'Na dziś koniec jazdy: ze zmęczonymi rękami i głową hamuje się za późno i reaguje za wolno, a wiele upadków zdarza się w ostatniej sesji. Napij się, zjedz coś i odpocznij przed drogą do domu.',
      de: 'Für heute ist Schluss: Mit müden Armen und müdem Kopf bremst und reagiert man zu spät, und viele Stürze passieren im letzten Turn. Trink und iss etwas und ruh dich vor der Heimfahrt aus.',
      es: 'Por hoy se acabó: con los brazos y la cabeza cansados se frena tarde y se reacciona lento, y muchas caídas llegan en la última tanda. Bebe, come algo y descansa antes de volver a casa.',
    },
  },
}
