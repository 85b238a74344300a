/** Dangerous situations of drink, drugs and medicines, by the labels of their examples. */

import { drunk, firstAid, heart } from '../bodyDangers'
import { condition, emergency } from '../emergencies'
import { workshop } from '../workshopDangers'
import type { Situation } from '../situationOf'

/**
 * Each entry pairs `of`, the imported danger it belongs to, with one finished advice text in
 * English, Polish, German and Spanish. Nothing is computed or filled in, so a changed fact such as
 * 112 or the 0.0 limit must be edited in all four strings. The danger follows the risk, not the
 * table's subject: riding on painkillers is `drunk`, an overdose `emergency`, drowsy medicine
 * `condition`, a drunk sleeper `firstAid`, a tired mechanic `workshop`, too much caffeine `heart`.
 * `drinksTonight` rests on about 0.1 per mille cleared an hour: 0.8 at midnight is gone only
 * around eight in the morning. Keys are plain strings, so the compiler won't catch a misspelt
 * label.
 */
export const drinkAndMedicine: Record<string, Situation> = {
  drunkNow: {
    of: drunk,
    text: {
      en: 'Leave the bike parked for today: even one drink slows your reactions and makes you braver than is good for you. That goes for everybody who has had one.',
      pl: 'Niech motocykl dziś stoi: nawet mała ilość alkoholu spowalnia reakcje i dodaje złudnej odwagi. To samo dotyczy każdego, kto dzisiaj pił.',
      de: 'Lass das Motorrad heute stehen: Schon ein Glas macht langsamer und mutiger, als gut ist. Das gilt für alle, die etwas getrunken haben.',
      es: 'Deja la moto parada por hoy: una sola copa ya te hace reaccionar tarde y te da un valor engañoso. Vale para cualquiera que haya bebido hoy.',
    },
  },
  otherDrunk: {
    of: drunk,
    text: {
      en: "Don't hand over the motorcycle until whoever drank is sober and rested: after a long night there is still alcohol in the blood in the morning, and on a track that can kill others too. Keep the key.",
      pl: 'Nie dawaj motocykla nikomu po alkoholu, dopóki nie wytrzeźwieje i się nie wyśpi: po długiej nocy rano alkohol jest jeszcze we krwi, a na torze mogą przez to zginąć też inni. Zatrzymaj kluczyk.',
      de: 'Gib das Motorrad nicht her, bis der andere nüchtern und ausgeschlafen ist: Nach einer langen Nacht ist morgens noch Alkohol im Blut, und auf der Strecke kann das auch andere das Leben kosten. Behalte den Schlüssel.',
      es: 'No dejes la moto a quien ha bebido hasta que esté sobrio y descansado: tras una noche larga, por la mañana aún queda alcohol en la sangre, y en pista puede costarles la vida también a otros. Guarda la llave.',
    },
  },
  hangover: {
    of: drunk,
    text: {
      en: "Neither ride nor drive the morning after: there is still alcohol in the blood, and coffee doesn't get it out. A hangover and lack of sleep slow you too, so drink water, eat something and sleep it off first.",
      pl: 'Rano po takiej nocy nie jedź ani motocyklem, ani autem: alkohol jest jeszcze we krwi, a kawa go nie usunie. Kac i brak snu też spowalniają, więc pij wodę, zjedz coś i najpierw się wyśpij.',
      de: 'Fahr am Morgen danach weder Motorrad noch Auto: Es ist noch Alkohol im Blut, und Kaffee baut ihn nicht ab. Auch Kater und Schlafmangel machen langsam, also trink Wasser, iss etwas und schlaf dich erst aus.',
      es: 'A la mañana siguiente no lleves ni moto ni coche: aún queda alcohol en la sangre, y el café no lo elimina. La resaca y la falta de sueño también ralentizan los reflejos: bebe agua, come algo y duerme primero.',
    },
  },
  drinksTonight: {
    of: drunk,
    text: {
      en: "Ride again only at 0.0, and reckon with the whole morning: the body clears only about 0.1 per mille an hour, so after several beers some is still left at the first session. Coffee, food and sleep don't speed it up. One beer with the food, then water, and you can ride in the morning.",
      pl: 'Jedź dopiero przy 0,0 i licz się ze straconym rankiem: organizm spala tylko około 0,1 promila na godzinę, więc po kilku piwach na pierwszej sesji coś jeszcze zostaje. Kawa, jedzenie ani sen tego nie przyspieszą. Jedno piwo do jedzenia, potem woda, i rano można jechać.',
      de: 'Fahr erst wieder mit 0,0, und das kann den ganzen Vormittag dauern: Der Körper baut nur etwa 0,1 Promille in der Stunde ab, nach mehreren Bieren ist beim ersten Turn also noch etwas da. Kaffee, Essen und Schlaf beschleunigen das nicht. Ein Bier zum Essen, danach Wasser, und du kannst morgens fahren.',
      es: 'Vuelve a rodar solo con 0,0, y eso puede llevarse toda la mañana: el cuerpo elimina apenas 0,1 por mil (g/l) a la hora, así que tras varias cervezas aún queda algo en la primera tanda. Ni café, ni comida, ni sueño lo aceleran. Una cerveza con la cena, luego agua, y por la mañana puedes rodar.',
    },
  },
  sobersMyth: {
    of: drunk,
    text: {
      en: "Don't ride today: only time gets alcohol out of the blood, not coffee, food, a shower or a nap. A cheap tester can be wrong too, so don't rely on its number.",
      pl: 'Dziś nie wsiadaj na motocykl: alkohol z krwi usuwa tylko czas, a nie kawa, jedzenie, prysznic czy drzemka. Tani alkomat też się myli, nie ufaj jego wynikowi.',
      de: 'Fahr heute nicht: Nur die Zeit baut Alkohol ab, nicht Kaffee, Essen, eine Dusche oder ein Nickerchen. Auch billige Tester irren sich, also verlass dich nicht auf die Zahl.',
      es: 'Hoy nada de moto: el alcohol solo se va de la sangre con el tiempo, no con café, comida, una ducha o una siesta. Un alcoholímetro barato también falla, no te fíes del número.',
    },
  },
  cannabis: {
    of: drunk,
    text: {
      en: "Don't ride today after cannabis: it slows your reactions and bends your sense of speed, even when you feel calm. If you're still foggy tomorrow, wait another day.",
      pl: 'Po marihuanie dziś nie jeździj: spowalnia reakcje i zaburza ocenę prędkości, nawet gdy czujesz spokój. Jeśli jutro nadal masz mgłę w głowie, odpuść też jutro.',
      de: 'Fahr heute nicht: Cannabis macht langsam und verzerrt das Gefühl fürs Tempo, auch wenn du dich ruhig fühlst. Bist du morgen noch benebelt, dann auch morgen nicht.',
      es: 'Hoy nada de moto después del cannabis: ralentiza los reflejos y engaña con la velocidad, aunque notes mucha calma. Si mañana aún tienes la cabeza espesa, espera otro día.',
    },
  },
  stimulants: {
    of: drunk,
    text: {
      en: 'No riding on stimulants: they make you feel quick while your judgement goes and your heart strains. With a racing heart see the medics, with chest pain or overheating call 112.',
      pl: 'Po środkach pobudzających nie jeździj: dają złudzenie szybkości, a psują ocenę sytuacji i męczą serce. Gdy serce wali, idź do punktu medycznego, a przy bólu w klatce lub przegrzaniu dzwoń pod 112.',
      de: 'Fahr nicht mit Aufputschmitteln im Blut: Du fühlst dich schnell, schätzt aber alles falsch ein und überlastest dein Herz. Bei Herzrasen zu den Sanitätern, bei Brustschmerzen oder Überhitzung ruf die 112.',
      es: 'Nada de moto con estimulantes en el cuerpo: dan sensación de rapidez, pero nublan el juicio y fuerzan el corazón. Si va acelerado, a los sanitarios; con dolor de pecho o el cuerpo ardiendo, llama al 112.',
    },
  },
  painkillerToRide: {
    of: drunk,
    text: {
      en: "Don't ride on painkillers: they hide the damage, and strong ones make you slow and drowsy, so don't drive a car today either. Have a doctor look first at what hurts.",
      pl: 'Nie jedź na środkach przeciwbólowych: ukrywają uraz, a silne spowalniają i usypiają, więc dziś nie prowadź też samochodu. Najpierw pokaż lekarzowi, co boli.',
      de: 'Fahr nicht auf Schmerzmitteln: Sie verdecken den Schaden, und starke machen langsam und benommen, also heute auch kein Auto. Lass erst einen Arzt anschauen, was wehtut.',
      es: 'No ruedes con calmantes: esconden la lesión, y los fuertes ralentizan y dan sueño, así que hoy tampoco conduzcas. Que un médico mire primero lo que duele.',
    },
  },
  strongPainkiller: {
    of: drunk,
    text: {
      en: 'Neither ride nor drive a car on a strong painkiller: it makes you slow and drowsy and hides the damage, however good you feel. Let somebody else drive, and have a doctor look first at what hurts.',
      pl: 'Po silnym leku przeciwbólowym nie siadaj ani na motocykl, ani za kierownicę: spowalnia, usypia i ukrywa uraz, choćby samopoczucie było świetne. Niech prowadzi ktoś inny, i najpierw pokaż lekarzowi, co boli.',
      de: 'Fahr mit einem starken Schmerzmittel weder Motorrad noch Auto: Es macht langsam und müde und verdeckt den Schaden, auch wenn du dich bestens fühlst. Lass jemand anderen fahren und erst einen Arzt anschauen, was wehtut.',
      es: 'Ni moto ni coche con un calmante fuerte: ralentiza los reflejos, da sueño y esconde la lesión, por muy bien que te sientas. Que conduzca otra persona, y que un médico mire primero lo que duele.',
    },
  },
  drinkWithTablets: {
    of: drunk,
    text: {
      en: "No more alcohol with those tablets: together they can stop the breath in your sleep. Neither ride nor drive today or tomorrow morning, and don't stay alone; call 112 for anyone who is hard to wake or breathes slowly.",
      pl: 'Ani kropli alkoholu więcej do tych tabletek: razem mogą we śnie zatrzymać oddech. Dziś i jutro rano nie jedź ani motocyklem, ani autem i nie zostawaj bez opieki; gdy kogoś trudno obudzić albo wolno oddycha, dzwoń pod 112.',
      de: 'Keinen Alkohol mehr zu diesen Tabletten: Zusammen können sie im Schlaf den Atem stoppen. Fahr heute und morgen früh weder Motorrad noch Auto und bleib nicht allein; ist jemand schwer zu wecken oder atmet langsam, ruf die 112.',
      es: 'Ni una gota más de alcohol con esas pastillas: juntos pueden parar la respiración mientras duermes. Ni moto ni coche hoy ni mañana por la mañana, y no te quedes a solas; si cuesta despertar a alguien o respira despacio, 112.',
    },
  },
  sedative: {
    of: drunk,
    text: {
      en: 'Neither ride nor drive a car after a sleeping pill or sedative, and not the morning after either: it makes you slow and drowsy for longer than you notice. With alcohol it can stop the breath: call 112 for anyone who is hard to wake or breathes slowly.',
      pl: 'Po leku nasennym lub uspokajającym nie siadaj ani na motocykl, ani za kierownicę, następnego ranka też nie: spowalnia i usypia dłużej, niż się wydaje. Z alkoholem może zatrzymać oddech: gdy kogoś trudno dobudzić albo wolno oddycha, dzwoń pod 112.',
      de: 'Fahr nach einem Schlaf- oder Beruhigungsmittel weder Motorrad noch Auto, auch nicht am Morgen danach: Es macht länger langsam und schläfrig, als man merkt. Mit Alkohol kann es den Atem lähmen: Ist jemand schwer zu wecken oder atmet langsam, ruf die 112.',
      es: 'Ni moto ni coche tras una pastilla para dormir o un tranquilizante, tampoco a la mañana siguiente: da sueño y ralentiza los reflejos más tiempo del que se nota. Con alcohol puede parar la respiración: si cuesta despertar a alguien o respira despacio, llama al 112.',
    },
  },
  othersTablets: {
    of: drunk,
    text: {
      en: 'Neither ride nor drive today, and tell the medics what you took: tablets meant for somebody else make you feel great while your judgement goes, and mixed they can cause a fit. Racing heart, cramps or drowsiness: call 112.',
      pl: 'Dziś ani motocykl, ani auto, i powiedz w punkcie medycznym, co to było: po cudzych tabletkach czujesz się świetnie, a tracisz ocenę sytuacji, a ich mieszanka może wywołać drgawki. Gdy serce wali, łapią skurcze lub senność, dzwoń pod 112.',
      de: 'Fahr heute weder Motorrad noch Auto und sag den Sanitätern, was du genommen hast: Mit fremden Tabletten fühlst du dich super und schätzt doch alles falsch ein, und gemischt können sie Krampfanfälle auslösen. Bei Herzrasen, Krämpfen oder Benommenheit ruf die 112.',
      es: 'Hoy ni moto ni coche, y di a los sanitarios qué has tomado: con pastillas de otra persona te sientes genial mientras pierdes el juicio, y mezcladas pueden provocar convulsiones. Con el corazón acelerado, calambres o mucho sueño, llama al 112.',
    },
  },
  awakeOnPills: {
    of: drunk,
    text: {
      en: "Don't drive, sleep first: pills that keep you awake only hide how tired you are, and you can still drop off within seconds. Never take what was meant for somebody else; if the heart races or you get confused, call 112.",
      pl: 'Nie prowadź, najpierw się wyśpij: tabletki przeciw senności tylko ukrywają zmęczenie, a zasnąć i tak można w kilka sekund. Nigdy nie bierz leków przeznaczonych dla kogoś innego; gdy serce wali albo masz mętlik w głowie, dzwoń pod 112.',
      de: 'Fahr nicht, schlaf zuerst: Pillen, die wach halten, überdecken die Müdigkeit nur, und du kannst trotzdem in Sekunden einschlafen. Nimm nie, was für jemand anderen gedacht war; rast das Herz oder wirst du verwirrt, ruf die 112.',
      es: 'No conduzcas, duerme primero: las pastillas para no dormir solo tapan el cansancio, y aun así te puedes dormir en segundos. Nunca tomes lo que era para otra persona; si el corazón se acelera o hay confusión, llama al 112.',
    },
  },
  sleepyMedicine: {
    of: condition,
    text: {
      en: "Don't ride today on this medicine: it can make you drowsy and slow without you noticing. Ask a pharmacist or doctor when riding and driving are fine again.",
      pl: 'Po tym leku dziś nie jeździj: może usypiać i spowalniać, zanim to zauważysz. Zapytaj w aptece albo u lekarza, kiedy znów możesz prowadzić.',
      de: 'Fahr heute mit diesem Medikament nicht: Es kann müde und langsam machen, ohne dass du es merkst. Frag in der Apotheke oder beim Arzt, ab wann Fahren wieder geht.',
      es: 'Hoy nada de moto con este medicamento: puede dar sueño y ralentizar los reflejos sin que lo notes. Pregunta en la farmacia o al médico cuándo se puede volver a rodar y a conducir.',
    },
  },
  painkillerOverdose: {
    of: emergency,
    text: {
      en: 'Call a poison line or 112 now, even if everything feels fine: too many tablets can destroy the liver or stomach before anything hurts. Keep the packet ready.',
      pl: 'Zadzwoń od razu do ośrodka toksykologicznego lub pod 112, nawet gdy nic nie dolega: nadmiar tabletek może zniszczyć wątrobę lub żołądek, zanim coś zaboli. Miej opakowanie pod ręką.',
      de: 'Ruf jetzt den Giftnotruf oder die 112 an, auch wenn sich alles gut anfühlt: Zu viele Tabletten können Leber oder Magen zerstören, bevor etwas wehtut. Halte die Packung bereit.',
      es: 'Llama ya a toxicología o al 112, aunque no se note nada: demasiadas pastillas pueden destrozar el hígado o el estómago antes de que duela. Ten la caja a mano.',
    },
  },
  mixedPills: {
    of: condition,
    text: {
      en: "Don't ride before a doctor or pharmacist has checked this: stopping, doubling or swapping medicine on your own can make you dizzy or ill without warning. Faint or confused: 112.",
      pl: 'Żadnej jazdy, dopóki nie sprawdzi tego lekarz lub farmaceuta: odstawianie, podwajanie lub zamiana leków na własną rękę grozi nagłym zasłabnięciem. Omdlenie lub dezorientacja: dzwoń pod 112.',
      de: 'Fahr erst, wenn Arzt oder Apotheke das geprüft hat: Wer Medikamente auf eigene Faust absetzt, verdoppelt oder tauscht, dem kann plötzlich schwindlig oder schlecht werden. Bei Ohnmacht oder Verwirrtheit ruf die 112.',
      es: 'Nada de moto hasta que un médico o farmacéutico lo revise: dejar, doblar o cambiar medicinas por cuenta propia puede causar mareos o malestar sin avisar. Con un desmayo o confusión, llama al 112.',
    },
  },
  faintOnTablets: {
    of: condition,
    text: {
      en: "No riding today: sit or lie down as soon as it goes black, and ring your doctor now. The tablets may lower your blood pressure too far, and the next blackout could come at full speed. Don't stop them on your own; if you faint, 112.",
      pl: 'Dziś nie jedź: gdy robi się ciemno przed oczami, od razu usiądź lub się połóż, i zadzwoń teraz do lekarza. Tabletki mogą za mocno obniżać ciśnienie, a następnym razem może odciąć w czasie jazdy. Nie odstawiaj ich na własną rękę; przy omdleniu dzwoń pod 112.',
      de: 'Fahr heute nicht: Setz oder leg dich hin, sobald dir schwarz wird, und ruf jetzt deinen Arzt an. Die Tabletten senken den Blutdruck vielleicht zu stark, und der nächste Blackout kann beim Fahren kommen. Setz sie nicht selbst ab; bei Ohnmacht 112.',
      es: 'Hoy no ruedes: siéntate o túmbate en cuanto se ponga todo negro y llama ya a tu médico. Puede que las pastillas bajen demasiado la tensión, y el próximo desmayo puede llegar en marcha. No las dejes por tu cuenta; si te desmayas, 112.',
    },
  },
  spikedDrink: {
    of: emergency,
    text: {
      en: "To hospital now with somebody you trust: there may have been something in the drink, and tests only show it for some hours. It is never the victim's fault, and if anyone is drowsy call 112.",
      pl: 'Od razu do szpitala z kimś zaufanym: w napoju mogło coś być, a badania wykażą to tylko przez kilka godzin. To nigdy nie jest wina ofiary, a przy senności dzwoń pod 112.',
      de: 'Jetzt mit einer Vertrauensperson ins Krankenhaus: Vielleicht war etwas im Getränk, und das lässt sich nur ein paar Stunden lang nachweisen. Schuld ist nie das Opfer. Bei Benommenheit ruf die 112.',
      es: 'Al hospital ya con alguien de confianza: puede haber una droga de por medio, y los análisis solo la detectan durante unas horas. La víctima nunca tiene la culpa, y si hay mucho sueño, llama al 112.',
    },
  },
  drunkAsleep: {
    of: firstAid,
    text: {
      en: "Roll them onto their side and stay with them: a drunk sleeper can choke on vomit without waking. If they can't be woken, breathe slowly or look blue, call 112.",
      pl: 'Ułóż śpiącą osobę na boku i zostań przy niej: po alkoholu można we śnie udławić się wymiocinami. Jeśli nie da się jej dobudzić, wolno oddycha albo sinieje, dzwoń pod 112.',
      de: 'Leg Betrunkene zum Schlafen auf die Seite und bleib dabei: Sie können an Erbrochenem ersticken, ohne aufzuwachen. Sind sie nicht zu wecken, atmen sie langsam oder haben blaue Lippen, ruf die 112.',
      es: 'Pon de lado a quien duerme la borrachera y no te vayas de allí: puede ahogarse con su propio vómito sin despertar. Si no despierta, respira despacio o se pone azul, llama al 112.',
    },
  },
  tiredMechanic: {
    of: workshop,
    text: {
      en: "Don't ride until somebody rested has gone over that work: without sleep you overlook things. Check the axle nut, pinch bolts and caliper bolts with a torque wrench, spin both wheels and pump the brakes until they are firm.",
      pl: 'Nie jedź, dopóki ktoś wyspany nie sprawdzi tej roboty: bez snu łatwo coś przeoczyć. Sprawdź kluczem dynamometrycznym nakrętkę osi, śruby zaciskowe i śruby zacisków, zakręć kołami i pompuj hamulce, aż będą twarde.',
      de: 'Fahr nicht, bis jemand Ausgeschlafenes die Arbeit geprüft hat: Ohne Schlaf übersieht man leicht etwas. Prüf Achsmutter, Klemmschrauben und Bremssattelschrauben mit dem Drehmomentschlüssel, dreh beide Räder und pump die Bremsen, bis sie fest sind.',
      es: 'No ruedes hasta que alguien descansado repase ese trabajo: sin dormir se pasan cosas por alto. Comprueba con la dinamométrica la tuerca del eje, los tornillos de apriete y los de las pinzas, gira las dos ruedas y bombea los frenos hasta que estén firmes.',
    },
  },
  drunkWorks: {
    of: workshop,
    text: {
      en: 'Nobody rides this motorcycle until a sober person has checked every bolt, the brakes and both wheels: after drinking you overlook things. Tools down for today.',
      pl: 'Nikt nie jedzie tym motocyklem, dopóki ktoś trzeźwy nie sprawdzi każdej śruby, hamulców i kół: po alkoholu łatwo coś przeoczyć. Na dziś odłóż narzędzia.',
      de: 'Niemand fährt dieses Motorrad, bis jemand Nüchternes jede Schraube, die Bremsen und beide Räder geprüft hat: Nach Alkohol übersieht man leicht etwas. Leg das Werkzeug für heute weg.',
      es: 'Nadie sale con esta moto hasta que alguien sobrio haya revisado cada tornillo, los frenos y las dos ruedas: después de beber se pasan cosas por alto. Por hoy, herramientas guardadas.',
    },
  },
  nicotineEnergy: {
    of: heart,
    text: {
      en: "No more caffeine or nicotine today, drink water and stay off the bike: too much makes the heart race and hands shake. Chest pain, fainting or a heart that won't settle: 112.",
      pl: 'Dziś już bez kofeiny i nikotyny, pij wodę i nie wsiadaj na motocykl: od nadmiaru serce wali i trzęsą się ręce. Ból w klatce, omdlenie albo serce, które się nie uspokaja: dzwoń pod 112.',
      de: 'Heute kein Koffein und Nikotin mehr, trink Wasser und fahr nicht: Zu viel davon lässt das Herz rasen und die Hände zittern. Bei Brustschmerzen, Ohnmacht oder anhaltendem Herzrasen ruf die 112.',
      es: 'Por hoy, ni más cafeína ni más nicotina, bebe agua y nada de moto: en exceso aceleran el corazón y dan temblores. Con dolor de pecho, un desmayo o un corazón que no se calma, llama al 112.',
    },
  },
  drunkDriving: {
    of: drunk,
    text: {
      en: 'Nobody drives after drinking, not even a few metres: it can kill somebody. Keep the key and take a taxi, sleep here or let a sober person drive.',
      pl: 'Po alkoholu nikt nie siada za kierownicą, nawet na kilka metrów: ktoś może zginąć. Zabierz kluczyki i weź taksówkę, prześpij się albo niech prowadzi ktoś trzeźwy.',
      de: 'Nach Alkohol fährt niemand, auch keine paar Meter: Das kann jemanden das Leben kosten. Behalte den Schlüssel und nimm ein Taxi, schlaf hier oder lass jemand Nüchternen fahren.',
      es: 'Después de beber no conduce nadie, ni unos metros: puede morir alguien. Guarda la llave y pide un taxi, duerme aquí o que conduzca alguien sobrio.',
    },
  },
}
