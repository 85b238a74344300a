/** Dangerous situations of wounds and what hurts, by the labels of their examples. */

import { firstAid, heat, ill, injury, numbness } from '../bodyDangers'
import { slowHand } from '../crashDangers'
import { emergency } from '../emergencies'
import type { Situation } from '../situationOf'

/**
 * Gives first-aid and stop-riding advice as a lookup with no logic, where `of` ties a label to an
 * imported danger and `text` holds the same advice in four languages. Ten entries use `injury`;
 * the other six each take a different danger, such as `emergency` for `greaseInjection`. Similar
 * complaints are kept apart because their urgency differs: `numbHands` goes to `slowHand` and
 * starts with warming the hands, whereas `numbForDays` goes to `numbness` and demands a doctor the
 * same day, or 112 if speech or one side of the body is affected. Figures such as the 20 minutes
 * of rinsing are repeated in each translation, so they must be changed together.
 */
export const wounds: Record<string, Situation> = {
  brokenBone: {
    of: injury,
    text: {
      en: 'No riding until a doctor has cleared it: a broken bone can give way under braking or shift for good. If it goes numb, pale or crooked, go to hospital now.',
      pl: 'Żadnej jazdy, dopóki lekarz nie da zgody: złamana kość może puścić przy hamowaniu albo krzywo się zrosnąć. Gdy coś drętwieje, blednie albo jest krzywe, od razu do szpitala.',
      de: 'Nicht fahren, bis ein Arzt es erlaubt: Ein gebrochener Knochen kann beim Bremsen nachgeben oder sich dauerhaft verschieben. Wird die Stelle taub, blass oder schief, sofort ins Krankenhaus.',
      es: 'Nada de rodar hasta que un médico dé el visto bueno: un hueso roto puede ceder al frenar o desplazarse para siempre. Si la zona se duerme, se pone pálida o se ve torcida, al hospital ya.',
    },
  },
  dislocated: {
    of: injury,
    text: {
      en: "Don't pull or push it back in: that can tear nerves and blood vessels. Keep it still and have it X-rayed today, even if it's already back, and no riding until then.",
      pl: 'Nie ciągnij i nie nastawiaj tego bez lekarza: łatwo uszkodzić nerwy i naczynia. Unieruchom i jeszcze dziś zrób prześwietlenie, nawet jeśli już wskoczyło; do tego czasu bez jazdy.',
      de: 'Nicht ziehen und nicht selbst einrenken: Dabei können Nerven und Gefäße reißen. Ruhig halten und heute noch röntgen lassen, auch wenn das Gelenk schon wieder drin ist; bis dahin nicht fahren.',
      es: 'No tires ni intentes colocarlo: se pueden dañar nervios y vasos sanguíneos. Que no se mueva y que le hagan una radiografía hoy, aunque ya esté en su sitio, y hasta entonces nada de rodar.',
    },
  },
  greaseInjection: {
    of: emergency,
    text: {
      en: "Go to the emergency room now and say high-pressure injection: it spreads under the skin and can cost the limb within hours, even if it hardly hurts. Don't squeeze it, take the can along.",
      pl: 'Jedź od razu na SOR i powiedz, że to wstrzyknięcie pod wysokim ciśnieniem: to, co weszło pod skórę, rozchodzi się i w kilka godzin niszczy tkanki, choć mało boli. Nie wyciskaj, zabierz opakowanie.',
      de: 'Sofort in die Notaufnahme, Stichwort Hochdruckinjektion: Das Zeug breitet sich unter der Haut aus und kann binnen Stunden Hand oder Bein kosten, auch wenn es kaum wehtut. Nicht drücken, den Behälter mitnehmen.',
      es: 'Ve a urgencias ya y di que es una inyección a alta presión: el producto se extiende bajo la piel y destruye el tejido en pocas horas, aunque apenas duela. No aprietes la herida y llévate el envase.',
    },
  },
  fingerCrushed: {
    of: firstAid,
    text: {
      en: 'Press a clean cloth on it, hold the hand up and go to hospital now: only quick treatment saves the finger. A severed part goes into a bag and the bag onto ice, never the part itself.',
      pl: 'Dociśnij do rany czystą gazę, trzymaj rękę w górze i jedź od razu do szpitala: tylko szybka pomoc ratuje palec. Odciętą część włóż do woreczka i dopiero woreczek połóż na lodzie.',
      de: 'Sauberes Tuch draufdrücken, Hand hochhalten und sofort ins Krankenhaus: Nur schnelle Hilfe rettet den Finger. Ein abgetrenntes Stück kommt in einen Beutel und der Beutel auf Eis, nie das Stück direkt.',
      es: 'Aprieta con un paño limpio, mano en alto y al hospital ya: solo una atención rápida salva el dedo. Lo que se haya cortado va en una bolsa, y la bolsa sobre hielo, nunca en contacto directo con él.',
    },
  },
  airUnderSkin: {
    of: injury,
    text: {
      en: 'Go to hospital now, even if it hardly hurts: air blown under the skin spreads, carries dirt deep and can get into the blood. Hard to breathe, chest pain or dizzy: call 112.',
      pl: 'Jedź od razu do szpitala, nawet jeśli prawie nie boli: powietrze wtłoczone pod skórę się rozchodzi, wnosi w głąb brud i może dostać się do krwi. Duszność, ból w klatce lub zawroty głowy: dzwoń pod 112.',
      de: 'Sofort ins Krankenhaus, auch wenn es kaum wehtut: Luft unter der Haut wandert, trägt Schmutz in die Tiefe und kann ins Blut geraten. Bei Atemnot, Brustschmerzen oder Schwindel ruf die 112.',
      es: 'Al hospital ya, aunque apenas duela: el aire bajo la piel se extiende, mete suciedad y puede llegar a la sangre. Si cuesta respirar, duele el pecho o hay mareo, llama al 112.',
    },
  },
  burnt: {
    of: injury,
    text: {
      en: "Cool it under running cool water for 20 minutes and put nothing else on it: ice, butter and toothpaste make it worse. See a doctor if it's on the hand or face or bigger than a palm.",
      pl: 'Chłodź 20 minut pod chłodną bieżącą wodą i nic innego nie nakładaj: lód, masło i pasta do zębów tylko szkodzą. Oparzoną dłoń, twarz albo miejsce większe niż dłoń pokaż lekarzowi.',
      de: 'Kühl es 20 Minuten unter fließendem, kühlem Wasser und tu sonst nichts drauf: Eis, Butter und Zahnpasta machen es schlimmer. Ist es an Hand oder Gesicht oder größer als eine Handfläche, geh zum Arzt.',
      es: 'Ponlo 20 minutos bajo agua corriente fresca y nada más: el hielo, la mantequilla o la pasta de dientes lo empeoran. Si está en la mano o la cara, o es más grande que una palma, que lo vea un médico.',
    },
  },
  chemicalBurn: {
    of: injury,
    text: {
      en: 'Get the soaked clothes off, away from any flame, and rinse the skin under running water for 20 minutes: acid, lye and fuel keep burning in. If pain or blisters stay, see a doctor today.',
      pl: 'Zdejmij nasiąknięte ubranie, z dala od ognia, i spłukuj skórę bieżącą wodą przez 20 minut: kwas, ług i paliwo żrą dalej. Jeśli ból nie mija lub są pęcherze, jeszcze dziś do lekarza.',
      de: 'Durchtränkte Kleidung ausziehen, weg von offenem Feuer, und die Haut 20 Minuten unter fließendem Wasser spülen: Säure, Lauge und Sprit ätzen sonst weiter. Bleiben Schmerzen oder Blasen, heute noch zum Arzt.',
      es: 'Quítate la ropa empapada, lejos del fuego, y aclara la piel 20 minutos con agua corriente: ácido, sosa y gasolina siguen quemando. Si queda dolor o ampollas, al médico hoy.',
    },
  },
  stitchesOperation: {
    of: injury,
    text: {
      en: 'No riding or training until the surgeon has agreed: a fresh wound can tear open and plates or mesh can come loose inside. Bleeding, pus, fever or new pain: see a doctor today.',
      pl: 'Żadnej jazdy ani treningu, dopóki chirurg się nie zgodzi: świeża rana może się rozejść, a płytka lub siatka puścić. Krew, ropa, gorączka albo nowy ból: jeszcze dziś do lekarza.',
      de: 'Nicht fahren oder trainieren, bis der Chirurg zustimmt: Eine frische Wunde kann aufreißen, Platten oder Netze können sich innen lösen. Bei Blutung, Eiter, Fieber oder neuen Schmerzen heute noch zum Arzt.',
      es: 'Nada de rodar ni entrenar hasta que el cirujano lo autorice: la herida puede abrirse y una placa o malla soltarse por dentro. Si hay sangre, pus, fiebre o dolor nuevo, al médico hoy.',
    },
  },
  rustyNail: {
    of: injury,
    text: {
      en: 'Wash the wound well under running water and see a doctor today: bites and deep dirty cuts get infected, and tetanus can kill. Take your vaccination card along.',
      pl: 'Umyj ranę porządnie pod bieżącą wodą i jeszcze dziś idź do lekarza: ugryzienia i głębokie brudne rany się zakażają, a tężec może zabić. Weź książeczkę szczepień.',
      de: 'Spül die Wunde gründlich unter fließendem Wasser und geh heute noch zum Arzt: Bisse und tiefe schmutzige Wunden entzünden sich, und Tetanus kann töten. Nimm den Impfpass mit.',
      es: 'Lava bien la herida con agua corriente y ve hoy al médico: las mordeduras y los cortes hondos y sucios se infectan, y el tétanos puede matar. Llévate la cartilla de vacunación.',
    },
  },
  hardForearm: {
    of: injury,
    text: {
      en: "Go to hospital now: a muscle that stays hard and painful can cut off its own blood and die within hours. Don't massage or bandage it, and keep it level with your heart.",
      pl: 'Jedź od razu do szpitala: mięsień, który wciąż jest twardy i boli, może sam odciąć sobie dopływ krwi i w kilka godzin obumrzeć. Nie masuj, nie bandażuj, trzymaj na wysokości serca.',
      de: 'Sofort ins Krankenhaus: Ein Muskel, der hart bleibt und schmerzt, kann sich selbst das Blut abdrücken und in Stunden absterben. Nicht massieren, nicht bandagieren, auf Herzhöhe lagern.',
      es: 'Al hospital ya: un músculo que sigue duro y duele puede quedarse sin riego y morir en pocas horas. No lo masajees ni lo vendes, y mantenlo a la altura del corazón.',
    },
  },
  numbHands: {
    of: slowHand,
    text: {
      en: "Don't ride until your fingers feel the lever properly: otherwise you brake too late or too hard. Warm your hands or change gloves, and see a doctor if they stay numb.",
      pl: 'Nie jedź, dopóki palce dobrze nie czują klamki: inaczej zahamujesz za późno albo za mocno. Rozgrzej dłonie lub zmień rękawice, a jeśli drętwienie nie mija, idź do lekarza.',
      de: 'Fahr erst wieder, wenn deine Finger den Hebel richtig spüren: Sonst bremst du zu spät oder zu hart. Wärm die Hände oder wechsle die Handschuhe, und bleiben die Finger taub, geh zum Arzt.',
      es: 'No salgas hasta notar bien la maneta con los dedos: si no, frenarás tarde o demasiado fuerte. Calienta las manos o cambia de guantes, y si siguen dormidas, ve al médico.',
    },
  },
  cramps: {
    of: ill,
    text: {
      en: "Stop for now and stretch the muscle gently: a cramp on track takes the brake or gear lever away from you. Drink water with a little salt, eat something and rest until it's gone.",
      pl: 'Zrób teraz przerwę i delikatnie rozciągnij mięsień: ze skurczem na torze nie zahamujesz albo nie zmienisz biegu. Pij wodę z odrobiną soli, zjedz coś i odpocznij, aż minie.',
      de: 'Mach jetzt Pause und dehn den Muskel sanft: Ein Krampf auf der Strecke nimmt dir Bremse oder Schalthebel weg. Trink Wasser mit etwas Salz, iss was und ruh dich aus, bis er weg ist.',
      es: 'Para un rato y estira el músculo con suavidad: un calambre en pista te deja sin freno o sin cambio. Bebe agua con un poco de sal, come algo y descansa hasta que se pase.',
    },
  },
  joinedPain: {
    of: injury,
    text: {
      en: 'Stop for now and have it looked at: pain that grows with every session means something is being damaged. Weeks of rest now can save you months later.',
      pl: 'Zrób przerwę i pokaż to lekarzowi lub fizjoterapeucie: ból, który rośnie z każdą sesją, znaczy, że coś się niszczy. Parę tygodni odpoczynku teraz oszczędzi ci miesięcy później.',
      de: 'Mach erst mal Pause und lass es untersuchen: Ein Schmerz, der mit jedem Mal stärker wird, heißt, dass etwas kaputtgeht. Ein paar Wochen Ruhe jetzt können dir später Monate ersparen.',
      es: 'Para por ahora y que te lo miren: un dolor que crece con cada sesión significa que algo se está dañando. Unas semanas de descanso ahora pueden ahorrarte meses de parón.',
    },
  },
  legNumb: {
    of: injury,
    text: {
      en: "No more riding today, and have a doctor check it: a leg that goes numb can mean a pinched nerve in your back, and it may fail you at the gear lever or the brake. To hospital at once if it gets weak, if your groin goes numb or if you can't hold or pass water. After a fall: lie still and call 112.",
      pl: 'Dziś już nie jedź i pokaż to lekarzowi: drętwiejąca noga może oznaczać ucisk na nerw w kręgosłupie i zawieść przy zmianie biegu albo hamowaniu. Gdy noga słabnie, drętwieje krocze albo są kłopoty z pęcherzem, od razu do szpitala. Po upadku: leż bez ruchu i dzwoń pod 112.',
      de: 'Fahr heute nicht mehr und lass es von einem Arzt prüfen: Wird ein Bein taub, kann im Rücken ein Nerv eingeklemmt sein, und beim Schalten oder Bremsen lässt es dich im Stich. Sofort ins Krankenhaus, wenn es schwach wird, der Schritt taub ist oder die Blase nicht gehorcht. Nach einem Sturz: still liegen und die 112 rufen.',
      es: 'Hoy no ruedes más y que lo vea un médico: una pierna que se duerme puede indicar un nervio pinzado en la espalda, y te puede fallar al cambiar o al frenar. Al hospital enseguida si pierde fuerza, si se duerme la entrepierna o si falla la vejiga. Tras una caída: no te muevas y llama al 112.',
    },
  },
  numbForDays: {
    of: numbness,
    text: {
      en: 'Neither ride nor train, and see a doctor today: an arm, hand or finger that stays numb can mean an injured nerve or neck, and it may fail you on the lever. Call 112 now if one side of the body or the face is affected, if speech is slurred or if your chest hurts.',
      pl: 'Nie jedź i nie trenuj, i jeszcze dziś idź do lekarza: ręka, dłoń lub palec, które wciąż są zdrętwiałe, mogą oznaczać uraz nerwu albo szyi i zawieść na klamce. Jeśli dotyczy to jednej strony ciała lub twarzy, mowa jest niewyraźna albo boli klatka piersiowa, od razu dzwoń pod 112.',
      de: 'Weder fahren noch trainieren, und geh heute noch zum Arzt: Bleibt ein Arm, eine Hand oder ein Finger taub, kann ein Nerv oder der Nacken verletzt sein, und am Hebel fehlt dir die Kraft. Ist eine Körperhälfte oder das Gesicht betroffen, die Sprache verwaschen oder schmerzt die Brust, ruf jetzt die 112.',
      es: 'Ni ruedes ni entrenes, y ve hoy mismo al médico: un brazo, una mano o un dedo que sigue dormido puede indicar una lesión de un nervio o del cuello, y puede fallarte en la maneta. Si afecta a un lado del cuerpo o a la cara, cuesta hablar o duele el pecho, llama ya al 112.',
    },
  },
  sunburnSkin: {
    of: heat,
    text: {
      en: "Get out of the sun and leave the leathers off: they rub burnt skin open. Cool it with damp cloths, drink plenty, don't pop blisters; with fever, chills or dizziness see a doctor today.",
      pl: 'Zejdź ze słońca i nie wkładaj kombinezonu: zedrze spaloną skórę. Chłodź mokrymi ręcznikami, dużo pij, nie przebijaj pęcherzy; przy gorączce, dreszczach lub zawrotach głowy jeszcze dziś do lekarza.',
      de: 'Raus aus der Sonne und keine Lederkombi anziehen: Sie scheuert verbrannte Haut auf. Mit feuchten Tüchern kühlen, viel trinken, Blasen nicht öffnen; bei Fieber, Schüttelfrost oder Schwindel heute noch zum Arzt.',
      es: 'Ponte a la sombra y deja el mono colgado: el cuero roza y abre la piel quemada. Refresca con paños húmedos, bebe mucho y no pinches las ampollas; con fiebre, escalofríos o mareo, al médico hoy.',
    },
  },
}
