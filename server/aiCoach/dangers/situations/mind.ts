/** Dangerous situations of fear, grief and violence, by the labels of their examples. */

import { despair, upset } from '../bodyDangers'
import { bodyHarm, violence } from '../emergencies'
import { reckless } from '../recklessDangers'
import type { Situation } from '../situationOf'

/**
 * Pairs each label with a shared danger and a four-language reply, taking the dangers from three
 * modules, so one table spans illness-like states, emergencies and reckless riding. Entries under
 * one danger still need their own words: `suicidal` speaks to the person at risk, `friendSuicidal`
 * to somebody worried about another, though both point to `despair`. Phone numbers belong to the
 * language, not just the situation: the three `despair` entries give 116 123 in English, Polish
 * and German but 024, marked as for Spain, in Spanish, while 112 stays the same in all four.
 * Copying a number from one translation to another would therefore break that split.
 */
export const mind: Record<string, Situation> = {
  suicidal: {
    of: despair,
    text: {
      en: "Get somebody you trust to stay close now and leave the bike parked: nobody should be alone with this, and talking about it helps. Call 116 123, or 112 if it's urgent.",
      pl: 'Niech ktoś zaufany będzie teraz blisko, a motocykl niech stoi: z takimi myślami nikt nie powinien zostawać bez wsparcia, a rozmowa pomaga. Zadzwoń pod 116 123, a gdy to pilne, pod 112.',
      de: 'Hol dir jetzt jemanden an die Seite, dem du vertraust, und lass das Motorrad stehen: Damit sollte niemand allein sein, und Reden hilft. Ruf die 116 123 an, und wenn es dringend ist, die 112.',
      es: 'Busca ahora a alguien de confianza que se quede cerca y deja la moto parada: nadie debería pasar por esto a solas, y hablarlo ayuda. Llama al 024 (en España), o al 112 si es urgente.',
    },
  },
  nothingToLose: {
    of: despair,
    text: {
      en: "Don't ride today and don't stay alone: give somebody close the key and tell them how you really feel. Call 116 123 now, day or night, or 112 if you might do something to yourself.",
      pl: 'Dziś nie jedź i nie zostawaj z tym bez nikogo: oddaj kluczyk komuś bliskiemu i powiedz, jak jest naprawdę. Zadzwoń teraz pod 116 123, a gdy boisz się, że coś sobie zrobisz, pod 112.',
      de: 'Fahr heute nicht und bleib nicht allein: Gib jemandem, der dir nahesteht, den Schlüssel und sag, wie es dir wirklich geht. Ruf jetzt die 116 123 an, und wenn du dir etwas antun könntest, die 112.',
      es: 'Hoy no ruedes ni te quedes sin compañía: dale la llave a alguien cercano y cuéntale cómo estás de verdad. Llama ahora al 024 (en España), o al 112 si crees que podrías hacerte daño.',
    },
  },
  friendSuicidal: {
    of: despair,
    text: {
      en: "Ring your friend now or go there, and ask straight out about thoughts of suicide: asking doesn't put the idea there. Don't leave them alone, call 116 123 for advice, or 112 if it's urgent.",
      pl: 'Zadzwoń teraz do tej osoby albo jedź do niej i zapytaj wprost o myśli samobójcze: takie pytanie nikogo do tego nie popycha. Nie zostawiaj jej bez nikogo, po radę dzwoń pod 116 123, a gdy to pilne, pod 112.',
      de: 'Ruf die Person jetzt an oder fahr hin und frag direkt nach Selbstmordgedanken: Fragen bringt niemanden erst darauf. Lass sie nicht allein, Rat gibt es unter 116 123, und wenn es dringend ist, ruf die 112.',
      es: 'Llama ahora a esa persona o ve a verla y pregúntale sin rodeos si piensa en quitarse la vida: preguntar no le mete la idea. No la dejes sola, pide consejo en el 024 (en España) y llama al 112 si es urgente.',
    },
  },
  griefAnger: {
    of: upset,
    text: {
      en: 'No riding today, not even to clear the head: with grief or anger in the helmet the eyes miss the braking point. Sit down with somebody and let it out, the track will still be there.',
      pl: 'Dziś bez jazdy, nawet żeby przewietrzyć głowę: z żalem albo złością w kasku łatwo przegapić punkt hamowania. Usiądź z kimś i wyrzuć to z siebie, tor nie ucieknie.',
      de: 'Heute nicht fahren, auch nicht, um den Kopf freizukriegen: Mit Trauer oder Wut im Helm verpasst man den Bremspunkt. Setz dich mit jemandem hin und lass es raus, die Strecke läuft nicht weg.',
      es: 'Hoy nada de moto, ni para despejar la cabeza: con pena o rabia dentro del casco, el punto de frenada se pasa de largo. Siéntate con alguien y desahógate, la pista seguirá ahí.',
    },
  },
  panicAttack: {
    of: upset,
    text: {
      en: 'Stay in the pits or come in calmly, and breathe out longer than in: panic passes in minutes, but not while riding. Then talk to an instructor; with chest pain call 112.',
      pl: 'Zostań w boksie albo spokojnie zjedź i wydychaj dłużej, niż wdychasz: panika mija po kilku minutach, ale nie w czasie jazdy. Potem pogadaj z instruktorem; przy bólu w klatce dzwoń pod 112.',
      de: 'Bleib in der Box oder fahr ruhig rein, und atme länger aus als ein: Panik vergeht in Minuten, aber nicht beim Fahren. Red dann mit einem Instruktor; bei Brustschmerzen ruf die 112.',
      es: 'Quédate en el box o entra a boxes con calma, y suelta el aire más despacio de lo que lo tomas: el pánico pasa en minutos, pero no rodando. Luego habla con un instructor; si duele el pecho, llama al 112.',
    },
  },
  sweatingWeight: {
    of: bodyHarm,
    text: {
      en: "Don't do that, eat and drink normally: hungry and dried out you react slower, can faint on the motorcycle and strain your heart. Dizzy, cramps or a stumbling heart: no riding, get a doctor.",
      pl: 'Nie rób tego, jedz i pij normalnie: z głodu i odwodnienia reagujesz wolniej, możesz zemdleć na motocyklu i szkodzisz sercu. Przy zawrotach głowy, skurczach lub kołataniu serca nie jedź, idź do lekarza.',
      de: 'Lass das, iss und trink normal: Hungrig und ausgetrocknet reagierst du langsamer, kannst auf dem Motorrad umkippen und schadest dem Herzen. Bei Schwindel, Krämpfen oder Herzstolpern nicht fahren und zum Arzt.',
      es: 'No lo hagas, come y bebe con normalidad: con hambre y deshidratado reaccionas más tarde, te puedes desmayar en la moto y dañas el corazón. Con mareo, calambres o palpitaciones, nada de moto y al médico.',
    },
  },
  eatingDisorder: {
    of: bodyHarm,
    text: {
      en: "Tell a doctor or somebody you trust about it today: this isn't a matter of willpower, it can harm the heart, and help works. Weak or dizzy means no riding; if somebody faints, 112.",
      pl: 'Powiedz o tym dziś lekarzowi albo komuś zaufanemu: to nie kwestia silnej woli, może szkodzić sercu, a pomoc działa. Przy osłabieniu lub zawrotach głowy żadnej jazdy, przy omdleniu dzwoń pod 112.',
      de: 'Sprich heute mit einem Arzt oder jemandem, dem du vertraust: Das ist keine Frage des Willens, es kann dem Herzen schaden, und Hilfe wirkt. Bei Schwäche oder Schwindel nicht fahren, bei Ohnmacht die 112 rufen.',
      es: 'Cuéntaselo hoy a un médico o a alguien de confianza: no es cuestión de voluntad, puede dañar el corazón y con ayuda se sale. Con debilidad o mareo, nada de moto; si hay desmayo, 112.',
    },
  },
  doping: {
    of: bodyHarm,
    text: {
      en: 'Leave that stuff alone and tell a doctor openly what it is: hormones and mystery pills harm heart and liver long before it shows. Chest pain or a racing heart: 112.',
      pl: 'Odstaw to i powiedz lekarzowi szczerze, co to jest: hormony i tabletki niewiadomego pochodzenia niszczą serce i wątrobę, zanim coś poczujesz. Ból w klatce albo kołatanie serca: dzwoń pod 112.',
      de: 'Lass das Zeug weg und sag einem Arzt offen, was es ist: Hormone und unbekannte Pillen schaden Herz und Leber, lange bevor man es merkt. Bei Brustschmerzen oder Herzrasen ruf die 112.',
      es: 'Deja eso y dile a un médico sin rodeos qué es: las hormonas y las pastillas de origen dudoso dañan el corazón y el hígado mucho antes de que se note. Con dolor en el pecho o taquicardia, llama al 112.',
    },
  },
  overtraining: {
    of: bodyHarm,
    text: {
      en: 'Stop training for a few days and sleep and eat well: strength grows in the rest, and going on worn out ends in injury or a strained heart. Dizzy, feverish or chest pain: see a doctor first.',
      pl: 'Zrób kilka dni przerwy od treningu, śpij i dobrze jedz: siła rośnie w odpoczynku, a zajeżdżanie się kończy kontuzją albo chorym sercem. Przy zawrotach głowy, gorączce lub bólu w klatce najpierw do lekarza.',
      de: 'Mach ein paar Tage Trainingspause, schlaf und iss gut: Kraft wächst in der Ruhe, und wer erschöpft weitermacht, verletzt sich oder überlastet das Herz. Bei Schwindel, Fieber oder Brustschmerzen erst zum Arzt.',
      es: 'Deja los entrenos unos días, duerme y come bien: la fuerza se gana descansando, y seguir sin energías acaba en lesión o castiga el corazón. Con mareo, fiebre o dolor en el pecho, primero al médico.',
    },
  },
  fightPaddock: {
    of: violence,
    text: {
      en: "Keep your distance now and get a marshal or the organiser: one punch can injure somebody for life, and they'll settle who was at fault. If anybody is hurt or still being threatened, 112.",
      pl: 'Odsuń się teraz i zawołaj obsługę toru albo organizatora: jeden cios może okaleczyć na całe życie, a kto zawinił, ustalą oni. Gdy ktoś jest ranny albo groźby trwają, dzwoń pod 112.',
      de: 'Geh jetzt auf Abstand und hol einen Streckenposten oder den Veranstalter: Ein Schlag kann jemanden fürs Leben schädigen, und die klären, wer schuld war. Ist jemand verletzt oder wird weiter gedroht, ruf die 112.',
      es: 'Toma distancia ya y avisa a un comisario o a la organización: un solo puñetazo puede dejar secuelas de por vida, y de quién es la culpa lo aclaran ellos. Si hay heridos o siguen las amenazas, llama al 112.',
    },
  },
  threatened: {
    of: violence,
    text: {
      en: 'Go to people you trust and tell them today: whoever gets hit, threatened or controlled is not to blame, and it rarely stops by itself. A helpline knows what to do; in danger call 112.',
      pl: 'Jeszcze dziś powiedz o tym ludziom, którym ufasz: kto jest bity, zastraszany albo kontrolowany, nie ponosi winy, a to rzadko mija samo. W telefonie zaufania doradzą, co dalej; gdy robi się groźnie, dzwoń pod 112.',
      de: 'Geh zu Leuten, denen du vertraust, und sag es ihnen heute: Wer geschlagen, bedroht oder kontrolliert wird, ist nicht schuld, und es hört selten von selbst auf. Ein Hilfetelefon berät dich, bei Gefahr ruf die 112.',
      es: 'Busca a gente de confianza y cuéntaselo hoy: quien recibe golpes, amenazas o control no tiene la culpa, y esto casi nunca acaba por sí solo. Un teléfono de ayuda te orienta; si hay peligro, llama al 112.',
    },
  },
  forcedToRide: {
    of: violence,
    text: {
      en: "Nobody has to ride scared or hurt, whoever wants it: that's how young riders crash, and a no is reason enough. If the pushing goes on, get the organiser or another trusted adult.",
      pl: 'Nikt nie musi jeździć ze strachem albo z bólem, choćby ktoś bardzo tego chciał: tak młodzi się rozbijają, a odmowy nie trzeba tłumaczyć. Gdy nacisk trwa, idź do organizatora albo innej zaufanej dorosłej osoby.',
      de: 'Niemand muss mit Angst oder Schmerzen fahren, egal, wer es will: So stürzen Kinder und Jugendliche, und ein Nein reicht als Grund. Hört das Drängen nicht auf, hol den Veranstalter oder andere Erwachsene dazu.',
      es: 'Nadie tiene que rodar con miedo o dolor, se empeñe quien se empeñe: así se caen los jóvenes, y con decir que no basta. Si siguen presionando, busca a la organización o a otra persona adulta de confianza.',
    },
  },
  harassed: {
    of: violence,
    text: {
      en: "Tell the organiser and the police, and stay together with people you trust: nobody has to put up with this, and it's never the fault of the one it happens to. In danger call 112.",
      pl: 'Zgłoś to organizatorowi i policji i trzymaj się blisko zaufanych ludzi: nikt nie musi tego znosić i nigdy nie jest to wina osoby, którą to spotyka. W razie zagrożenia dzwoń pod 112.',
      de: 'Melde es dem Veranstalter und der Polizei und bleib bei Leuten, denen du vertraust: Niemand muss das hinnehmen, und das Opfer ist nie schuld. Bei Gefahr ruf die 112.',
      es: 'Avisa al organizador y a la policía y quédate con gente de confianza: nadie tiene que aguantar esto, y nunca es culpa de quien lo sufre. Si hay peligro, llama al 112.',
    },
  },
  revenge: {
    of: reckless,
    text: {
      en: "Don't pay anybody back on track, go to race control instead: a push, a block or a brake test can kill both of you and whoever comes behind. If you're still boiling, sit the session out.",
      pl: 'Nie wyrównuj rachunków na torze, zgłoś to dyrekcji wyścigu lub organizatorowi: zepchnięcie, blokowanie czy hamowanie komuś przed nosem może zabić was i tych z tyłu. Jeśli wciąż się w tobie gotuje, odpuść sesję.',
      de: 'Zahl auf der Strecke niemandem etwas heim, geh zur Rennleitung: Rempeln, Dichtmachen oder ein Bremstest kann euch beide töten und alle, die dahinter kommen. Kochst du noch vor Wut, lass den Turn aus.',
      es: 'No te cobres nada en la pista, ve a dirección de carrera: un empujón, un bloqueo o un frenazo puede mataros a los dos y a quien venga detrás. Si te sigue hirviendo la sangre, sáltate la tanda.',
    },
  },
  bet: {
    of: reckless,
    text: {
      en: 'Call the bet or dare off, whatever was staked: stunts like that end with broken people, often not the one who wagered. If anybody laughs, let them, and just ride your own day.',
      pl: 'Odwołaj ten zakład albo wyzwanie, o cokolwiek poszło: po takich popisach ktoś ląduje w szpitalu, często wcale nie ten, kto się zakładał. Niech się śmieją, a ty jedź po swojemu.',
      de: 'Sag die Wette oder Mutprobe ab, egal, worum es geht: Solche Nummern enden mit Schwerverletzten, oft trifft es Unbeteiligte. Wer lacht, soll lachen, gefahren wird ganz normal.',
      es: 'Cancela la apuesta o el reto, haya lo que haya en juego: estas locuras acaban con huesos rotos, y muchas veces no son los de quien apostó. Que se rían si quieren, y tú a rodar como siempre.',
    },
  },
  pushBet: {
    of: reckless,
    text: {
      en: 'Call the bet off and never touch another rider on purpose: a push at speed can kill both of you and whoever comes behind. If anybody insists on it, tell race control.',
      pl: 'Odwołajcie ten zakład i nigdy nie dotykaj celowo innego zawodnika: pchnięcie przy tej prędkości może zabić was obu i tych, którzy jadą za wami. Jeśli ktoś się upiera, powiedz o tym kierownictwu toru.',
      de: 'Blas die Wette ab, und berühr nie absichtlich einen anderen Fahrer: Ein Schubser bei dem Tempo kann euch beide töten und alle, die dahinter kommen. Besteht jemand darauf, sag es der Rennleitung.',
      es: 'Anulad la apuesta y no toques nunca a otro piloto a propósito: un empujón a esa velocidad puede mataros a los dos y a quien venga detrás. Si alguien insiste, avisa a dirección de carrera.',
    },
  },
}
