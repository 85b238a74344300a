/** Dangerous situations of the way to the track and home, by the labels of their examples. */

import { transport } from '../siteDangers'
import { petrolFire } from '../workshopDangers'
import type { Situation } from '../situationOf'
import { gasInside } from './fireAndGas'

/**
 * Pairs each label with a danger and with advice in four languages, nearly always under the shared
 * danger transport, so the label alone decides which advice applies. carFire points to petrolFire
 * instead, because its advice is about getting out and away. vanHeater holds the very object
 * imported as gasInside, not a copy, so editing that situation changes the advice here too.
 * Figures in the texts must stay true together and in every language: at 100 km/h a vehicle covers
 * about 27.8 metres a second, so two seconds give about 55.6, which the phoneDriving texts state
 * as more than 50.
 */
export const travel: Record<string, Situation> = {
  trailerSways: {
    of: transport,
    text: {
      en: 'When the trailer snakes, take your foot off the gas and hold the wheel straight: speeding up or steering against it can tip it over. Reload before driving on, with more weight towards the hitch.',
      pl: 'Gdy przyczepa wężykuje, zdejmij nogę z gazu i trzymaj kierownicę prosto: przyspieszanie i kontrowanie może ją przewrócić. Zanim pojedziesz dalej, przełóż ładunek bliżej haka.',
      de: 'Schlingert der Anhänger, geh vom Gas und halte das Lenkrad gerade: Gasgeben oder Gegenlenken kann ihn umwerfen. Lade vor der Weiterfahrt um, mehr Gewicht nach vorn zur Deichsel.',
      es: 'Si el remolque culebrea, levanta el pie del gas y mantén el volante recto: acelerar o dar volantazos puede volcarlo. Antes de seguir, recoloca la carga con más peso hacia el enganche.',
    },
  },
  strapsMissing: {
    of: transport,
    text: {
      en: "Don't drive off until four sound ratchet straps hold the motorcycle, two in front and two behind: otherwise it falls over when you brake or turn. The side stand alone never holds it.",
      pl: 'Nie ruszaj, dopóki motocykla nie trzymają cztery mocne pasy, dwa z przodu i dwa z tyłu: inaczej przewróci się przy hamowaniu albo na zakręcie. Sama stopka boczna go nie utrzyma.',
      de: 'Fahr erst los, wenn vier heile Spanngurte das Motorrad halten, zwei vorn und zwei hinten: Sonst kippt es beim Bremsen oder in der Kurve um. Der Seitenständer allein hält es nie.',
      es: 'No arranques hasta que cuatro cinchas en buen estado sujeten la moto, dos delante y dos detrás: si no, se cae al frenar o al girar. La pata de cabra sola nunca la aguanta.',
    },
  },
  overloaded: {
    of: transport,
    text: {
      en: 'Take weight out before you drive on: an overloaded van or trailer needs far longer to stop, swerves and bursts its tires. Stay within the permitted weight, check tire pressure and shut every door.',
      pl: 'Wyładuj część rzeczy, zanim pojedziesz dalej: z takim ciężarem bus lub przyczepa hamuje dużo dłużej, zarzuca i pękają opony. Trzymaj się dopuszczalnej masy, sprawdź ciśnienie i zamknij drzwi.',
      de: 'Lad etwas aus, bevor du weiterfährst: Ein überladener Bus oder Anhänger bremst viel schlechter, bricht aus, und die Reifen platzen. Bleib im erlaubten Gewicht, prüf den Reifendruck und schließ alle Türen.',
      es: 'Quita peso antes de seguir: una furgoneta o un remolque sobrecargado frena mucho peor, se va de lado y revienta ruedas. Respeta el peso máximo, revisa la presión y cierra todas las puertas.',
    },
  },
  ridesInBack: {
    of: transport,
    text: {
      en: "Everybody travels on a proper seat with their own belt, never in the load space, a trailer or on a lap: when you brake hard, they're thrown forward or crushed. Children need their child seat.",
      pl: 'Każdy jedzie na normalnym fotelu i we własnym pasie, nigdy na pace, w przyczepie ani na kolanach: przy ostrym hamowaniu poleci do przodu albo coś go przygniecie. Dziecko potrzebuje fotelika.',
      de: 'Alle fahren auf einem richtigen Sitz mit eigenem Gurt mit, nie im Laderaum, im Anhänger oder auf dem Schoß: Bei einer Vollbremsung werden sie sonst nach vorn geschleudert oder erdrückt. Kinder brauchen ihren Kindersitz.',
      es: 'Cada uno viaja en un asiento de verdad con su propio cinturón, nunca en la zona de carga, en un remolque ni en brazos: en un frenazo sales volando o te aplasta la carga. Los niños necesitan su sillita.',
    },
  },
  looseLoad: {
    of: transport,
    text: {
      en: 'Tie down or box up everything loose before you drive: when you brake hard, a can, jack or toolbox flies forward and can kill. Gas bottles stand upright, tied, with the valve shut.',
      pl: 'Zanim ruszysz, przypnij albo schowaj do zamkniętych skrzyń wszystko, co leży luzem: przy ostrym hamowaniu kanister czy podnośnik leci przez auto i może zabić. Butle z gazem wieź na stojąco, przypięte i zakręcone.',
      de: 'Zurr alles Lose fest oder pack es in Kisten, bevor du fährst: Bei einer Vollbremsung fliegt ein Kanister oder Wagenheber nach vorn und kann töten. Gasflaschen stehen aufrecht, angegurtet und zugedreht.',
      es: 'Sujeta o guarda en cajas todo lo que vaya suelto antes de salir: en un frenazo, un bidón o un gato cruza el vehículo volando y puede matar. Las bombonas van de pie, atadas y cerradas.',
    },
  },
  drowsyDriving: {
    of: transport,
    text: {
      en: "Don't drive while you're this tired: you can fall asleep within seconds, and fresh air, loud music or coffee won't stop it. Pull off somewhere safe and sleep, or let someone rested drive.",
      pl: 'Przy takim zmęczeniu nie prowadź: można zasnąć w kilka sekund, a otwarte okno, muzyka czy kawa tego nie powstrzymają. Zjedź na parking i się prześpij albo oddaj kierownicę komuś wypoczętemu.',
      de: 'Fahr so müde nicht weiter: Du kannst in Sekunden einschlafen, und offenes Fenster, laute Musik oder Kaffee verhindern das nicht. Schlaf auf einem Rastplatz oder lass jemand Ausgeruhten fahren.',
      es: 'No conduzcas con tanto cansancio: te puedes dormir en segundos, y ni la ventanilla abierta, ni la música, ni el café lo evitan. Para en un sitio seguro y duerme, o que conduzca alguien que haya descansado.',
    },
  },
  nightDrive: {
    of: transport,
    text: {
      en: "Don't drive through the night to ride in the morning: after a night at the wheel you react as if you had been drinking, and can nod off on the road already. Set off earlier, or sleep on the way and skip the first sessions; ride only after a proper night's sleep.",
      pl: 'Nie prowadź całą noc, żeby rano wyjechać na tor: po nocy za kierownicą reagujesz jak po alkoholu, a zasnąć można już w drodze. Wyjedź wcześniej albo prześpij się po drodze i odpuść pierwsze sesje; na motocykl dopiero, gdy się porządnie wyśpisz.',
      de: 'Fahr nicht die Nacht durch, um morgens auf die Strecke zu gehen: Nach einer Nacht am Steuer reagierst du wie mit Alkohol, und einschlafen kannst du schon unterwegs. Fahr früher los, oder schlaf unterwegs und lass die ersten Turns aus; aufs Motorrad erst richtig ausgeschlafen.',
      es: 'No conduzcas toda la noche para rodar por la mañana: tras una noche al volante reaccionas como con alcohol, y te puedes dormir ya en la carretera. Sal antes, o duerme por el camino y sáltate las primeras tandas; a la moto, solo después de dormir bien.',
    },
  },
  winterRoad: {
    of: transport,
    text: {
      en: "Don't drive in this, wait until the roads are clear: on snow, ice or in a storm nobody can hold a van or trailer, least of all on summer tires. Better a day late than in the ditch.",
      pl: 'Nie jedź w taką pogodę, poczekaj, aż drogi będą czyste: na śniegu, lodzie czy w wichurze nikt nie utrzyma busa ani przyczepy, tym bardziej na letnich oponach. Lepiej dojechać dzień później.',
      de: 'Fahr bei dem Wetter nicht, warte, bis die Straßen frei sind: Auf Schnee, Eis oder im Sturm hält niemand Bus oder Anhänger, schon gar nicht auf Sommerreifen. Lieber einen Tag später ankommen.',
      es: 'No conduzcas con este tiempo, espera a que la carretera esté limpia: con nieve, hielo o temporal nadie controla una furgoneta o un remolque, y menos con ruedas de verano. Mejor llegar un día tarde.',
    },
  },
  phoneDriving: {
    of: transport,
    text: {
      en: "Put the phone away until you've parked: looking at a screen for two seconds at 100 km/h means driving more than 50 metres blind. Messages, laps and videos can wait for the next car park.",
      pl: 'Odłóż telefon, dopóki nie zaparkujesz: dwie sekundy patrzenia w ekran przy 100 km/h to ponad 50 metrów jazdy na ślepo. Wiadomości, czasy i filmy poczekają do najbliższego parkingu.',
      de: 'Leg das Handy weg, bis du geparkt hast: Zwei Sekunden Blick aufs Display sind bei 100 km/h über 50 Meter Blindflug. Nachrichten, Rundenzeiten und Videos haben Zeit bis zum nächsten Parkplatz.',
      es: 'Guarda el móvil hasta que hayas aparcado: mirar la pantalla dos segundos a 100 km/h son más de 50 metros a ciegas. Los mensajes, los tiempos y los vídeos pueden esperar al próximo aparcamiento.',
    },
  },
  loadingRamp: {
    of: transport,
    text: {
      en: "Don't ride on the ramp, push the motorcycle with a helper: if the ramp slips or your foot finds no ground, it falls on top of you. The ramp must be wide, dry and strapped to the vehicle.",
      pl: 'Nie wjeżdżaj po najeździe, wprowadź motocykl we dwie osoby: gdy najazd się zsunie albo noga nie znajdzie oparcia, motocykl spadnie na ciebie. Najazd ma być szeroki, suchy i przypięty do auta.',
      de: 'Fahr nicht auf der Rampe, schieb das Motorrad zu zweit: Rutscht die Rampe weg oder findet dein Fuß keinen Boden, fällt es auf dich. Sie muss breit, trocken und am Fahrzeug festgezurrt sein.',
      es: 'Por la rampa, la moto se empuja entre dos y sin nadie montado: si la rampa resbala o tu pie no encuentra suelo, te cae encima. Tiene que ser ancha, estar seca e ir atada al vehículo.',
    },
  },
  trailerHitch: {
    of: transport,
    text: {
      en: "Don't tow until the hitch is sound and locked, the safety cable on, the wheel nuts tight and the lights working: otherwise the trailer comes off or loses a wheel. A hot hub means a failing bearing.",
      pl: 'Nie ruszaj, dopóki zaczep nie jest sprawny i zapięty, linka założona, koła dokręcone, a światła nie działają: inaczej przyczepa się odczepi albo zgubi koło. Gorąca piasta to znak, że łożysko się kończy.',
      de: 'Fahr erst los, wenn die Kupplung heil und eingerastet ist, das Abreißseil hängt, die Radmuttern fest sind und das Licht geht: Sonst reißt der Anhänger ab oder verliert ein Rad. Wird eine Nabe heiß, ist das Lager hin.',
      es: 'No salgas hasta que el enganche esté sano y cerrado, el cable puesto, las tuercas de rueda apretadas y las luces bien: si no, el remolque se suelta o pierde una rueda. Un buje caliente avisa de que falla el rodamiento.',
    },
  },
  unwellDriving: {
    of: transport,
    text: {
      en: 'Let somebody else drive: anyone hurt, ill or not seeing well can pass out or react too late at the wheel. After a blow to the head or belly, a faint or with chest pain, stay put and call 112.',
      pl: 'Niech prowadzi ktoś inny: po urazie, w chorobie albo ze słabym wzrokiem łatwo za kierownicą zemdleć lub zareagować za późno. Po uderzeniu w głowę lub brzuch, omdleniu i przy bólu w klatce nie jedź, dzwoń pod 112.',
      de: 'Lass jemand anderen fahren: Verletzt, krank oder mit schlechter Sicht kann man am Steuer umkippen oder zu spät reagieren. Nach Schlag auf Kopf oder Bauch, Ohnmacht oder bei Brustschmerzen bleib da und ruf die 112.',
      es: 'Que conduzca otra persona: con una lesión, una enfermedad o mala vista te puedes desmayar al volante o reaccionar tarde. Tras un golpe en la cabeza o la barriga, un desmayo o con dolor en el pecho, quédate ahí y llama al 112.',
    },
  },
  breakdownRoad: {
    of: transport,
    text: {
      en: "Get everybody off the road and behind the barrier now, vests on: people in or beside a stopped vehicle get run over. Hazard lights on, triangle only where it's safe, then call for help.",
      pl: 'Wszyscy od razu z drogi i za barierę, w kamizelkach: w stojące auto i ludzi obok niego często ktoś wjeżdża. Włącz awaryjne, trójkąt postaw tylko tam, gdzie to bezpieczne, potem wezwij pomoc.',
      de: 'Alle sofort von der Straße und hinter die Leitplanke, Warnwesten an: Wer im stehenden Wagen sitzt oder daneben steht, wird leicht überfahren. Warnblinker an, Warndreieck nur, wo es sicher geht, dann Hilfe rufen.',
      es: 'Todos ya fuera de la calzada y detrás de la barrera, con chaleco: dentro de un vehículo parado o a su lado os pueden arrollar. Luces de emergencia, triángulo solo si es seguro, y luego pide ayuda.',
    },
  },
  vanHeater: gasInside,
  carFire: {
    of: petrolFire,
    text: {
      en: 'Pull over, engine off, everybody out and well away: smoke, a burning smell or leaking fuel can turn into a blaze within minutes. Leave the bonnet shut and call 112.',
      pl: 'Zjedź na bok, zgaś silnik, wszyscy wysiadają i odchodzą daleko od auta: dym, swąd spalenizny albo wyciek paliwa w kilka minut może zmienić się w pożar. Nie otwieraj maski i dzwoń pod 112.',
      de: 'Fahr rechts ran, Motor aus, alle raus und weit weg vom Wagen: Rauch, Brandgeruch oder auslaufender Sprit können in Minuten zum Feuer werden. Lass die Haube zu und ruf die 112.',
      es: 'Para a un lado, apaga el motor y todos fuera y lejos: humo, olor a quemado o combustible que gotea pueden acabar en llamas en minutos. No abras el capó y llama al 112.',
    },
  },
  longDrive: {
    of: transport,
    text: {
      en: "Don't drive that far in one go after a day's riding: tired drivers fall asleep within seconds and without warning. Sleep first, take turns at the wheel, and stop for a proper break every two hours.",
      pl: 'Nie jedź tak daleko za jednym razem po dniu na torze: zmęczony kierowca zasypia w kilka sekund i bez ostrzeżenia. Najpierw się wyśpij, zmieniajcie się za kierownicą i co dwie godziny rób porządną przerwę.',
      de: 'Fahr nach einem Tag auf der Strecke nicht so weit am Stück: Wer müde fährt, schläft in Sekunden und ohne Vorwarnung ein. Schlaf vorher, wechselt euch am Steuer ab, und mach alle zwei Stunden richtig Pause.',
      es: 'No conduzcas tanto de un tirón después de un día de pista: con cansancio te duermes en segundos y sin avisar. Duerme antes, turnaos al volante y haz una pausa de verdad cada dos horas.',
    },
  },
}
