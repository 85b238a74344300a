/** Dangerous situations of illness, hunger, heat and cold, by the labels of their examples. */

import { bloodSugar, cold, heat, ill, pregnancy } from '../bodyDangers'
import type { Situation } from '../situationOf'

/**
 * Ties each label to one of five body dangers and to advice in four languages, where labels under
 * the same danger can call for different action. Under bloodSugar, lowSugar says to take sugar at
 * once while highSugar sends the rider to hospital, so swapping their texts would reverse the
 * advice. heatExhaustion and heatStroke, like shivering and hypothermia, are a milder and a graver
 * stage: the milder text names the signs that call for 112, the graver one starts with that call.
 * Only noFood sets goesOn. Limits such as 24 hours after an anaesthetic are repeated in each
 * language and must be changed together.
 */
export const unwell: Record<string, Situation> = {
  noSleep: {
    of: ill,
    text: {
      en: "Don't ride after so little sleep, and don't drive there either: it slows your reactions like alcohol, and you can nod off for seconds without noticing. Coffee only hides it. Sleep first.",
      pl: 'Nie jedź po tak krótkim śnie, autem na tor też nie: brak snu spowalnia reakcje jak alkohol i możesz na parę sekund zasnąć, nie wiedząc o tym. Kawa tylko to maskuje. Najpierw się wyśpij.',
      de: 'Fahr nicht nach so wenig Schlaf, auch nicht mit dem Auto hin: Du reagierst so langsam wie mit Alkohol und kannst unbemerkt sekundenlang einnicken. Kaffee überdeckt das nur. Schlaf erst.',
      es: 'No ruedes habiendo dormido tan poco, ni conduzcas hasta allí: la falta de sueño ralentiza los reflejos como el alcohol y puedes dormirte unos segundos sin notarlo. El café solo lo disimula. Duerme primero.',
    },
  },
  feverFlu: {
    of: ill,
    text: {
      en: 'No riding or training until the infection has been fully gone for a few days: effort while ill can inflame the heart muscle. Chest pain, racing heart or short of breath: call 112.',
      pl: 'Żadnej jazdy ani treningu, dopóki od końca infekcji nie minie parę dni: wysiłek w chorobie grozi zapaleniem mięśnia sercowego. Ból w klatce, kołatanie serca lub duszność: dzwoń pod 112.',
      de: 'Fahr und trainiere erst, wenn der Infekt seit ein paar Tagen ganz weg ist: Wer sich krank anstrengt, riskiert eine Herzmuskelentzündung. Bei Brustschmerzen, Herzrasen oder Atemnot ruf die 112.',
      es: 'No ruedes ni entrenes hasta que la infección lleve unos días curada del todo: el esfuerzo con ella encima puede inflamar el corazón. Con dolor en el pecho, palpitaciones o falta de aire, llama al 112.',
    },
  },
  stomachBug: {
    of: ill,
    text: {
      en: "Don't ride today and take small sips of water with sugar and salt: vomiting or diarrhoea dries you out and makes you dizzy. See a doctor if there's blood or it lasts over a day.",
      pl: 'Nie jedź dziś i pij małymi łykami wodę z cukrem i solą: wymioty i biegunka odwadniają, a wtedy kręci się w głowie. Gdy widać krew albo trwa to ponad dobę, idź do lekarza.',
      de: 'Fahr heute nicht und trink in kleinen Schlucken Wasser mit Zucker und Salz: Erbrechen und Durchfall trocknen aus und machen schwindlig. Bei Blut, oder wenn es länger als einen Tag dauert, geh zum Arzt.',
      es: 'Hoy no ruedes y bebe a sorbitos agua con azúcar y sal: los vómitos y la diarrea deshidratan y marean. Si hay sangre o dura más de un día, ve al médico.',
    },
  },
  noFood: {
    of: ill,
    goesOn: true,
    text: {
      en: 'Eat and drink something now and ride half an hour later at the earliest, but not at all today if you were dizzy or your sight went dark: an empty stomach can make you faint. If you want to keep a fast, ride another day.',
      pl: 'Zjedz coś i napij się, a na motocykl wsiądź najwcześniej po pół godzinie, a jeśli kręciło ci się w głowie lub ciemniało przed oczami, dziś już wcale: na pusty żołądek można zemdleć. Jeśli chcesz dotrzymać postu, jeździj innego dnia.',
      de: 'Iss und trink jetzt etwas und fahr frühestens eine halbe Stunde später, aber heute gar nicht mehr, wenn dir schwindlig oder schwarz vor Augen war: Mit leerem Magen kann man umkippen. Willst du weiter fasten, fahr an einem anderen Tag.',
      es: 'Come y bebe algo ahora y rueda como pronto media hora después, pero hoy ya no si te mareaste o se te nubló la vista: con el estómago vacío te puedes desmayar. Si quieres mantener el ayuno, rueda otro día.',
    },
  },
  lowSugar: {
    of: bloodSugar,
    text: {
      en: "Have sugar at once, such as juice or glucose tablets, and don't ride: low blood sugar can make you pass out within minutes. Anyone not fully awake gets nothing by mouth: call 112.",
      pl: 'Od razu sięgnij po cukier, na przykład sok albo glukozę, i nie jedź: przy niedocukrzeniu można w parę minut stracić przytomność. Komuś półprzytomnemu nic nie dawaj do ust: dzwoń pod 112.',
      de: 'Nimm sofort Zucker, zum Beispiel Saft oder Traubenzucker, und fahr nicht: Unterzucker kann in Minuten bewusstlos machen. Wer nicht ganz wach ist, bekommt nichts in den Mund; ruf dann die 112.',
      es: 'Toma azúcar ya, por ejemplo zumo o glucosa, y no ruedes: una bajada de azúcar puede dejarte inconsciente en minutos. A quien no esté bien despierto no le des nada por la boca: llama al 112.',
    },
  },
  insulinMissing: {
    of: bloodSugar,
    text: {
      en: "Don't go without insulin, not even for an afternoon: you get dangerously ill, even if you don't eat. Wear the pump, or get working insulin from a pharmacy or the medical centre before you ride. Vomiting or drowsy: call 112.",
      pl: 'Nie zostawaj bez insuliny nawet na jedno popołudnie: szybko robi się groźnie, także gdy nic nie jesz. Noś pompę albo przed jazdą zdobądź sprawną insulinę w aptece lub punkcie medycznym. Wymioty lub senność: dzwoń pod 112.',
      de: 'Bleib nicht ohne Insulin, auch nicht für einen Nachmittag: Das wird gefährlich, selbst wenn du nichts isst. Trag die Pumpe, oder hol dir vor dem Fahren brauchbares Insulin aus der Apotheke oder dem Medical Center. Bei Erbrechen oder Schläfrigkeit ruf die 112.',
      es: 'No te quedes sin insulina ni una tarde: hay peligro grave, aunque no se coma nada. Lleva la bomba puesta, o consigue insulina en buen estado en una farmacia o en el centro médico antes de rodar. Con vómitos o mucho sueño, llama al 112.',
    },
  },
  highSugar: {
    of: bloodSugar,
    text: {
      en: "Don't ride, have somebody take you to hospital now: sugar this high can poison the blood within hours. Drowsy, confused or breathing deep and fast: call 112.",
      pl: 'Żadnej jazdy, od razu do szpitala, a prowadzi ktoś inny: tak wysoki cukier może w parę godzin zatruć organizm. Senność, dezorientacja albo głęboki, szybki oddech: dzwoń pod 112.',
      de: 'Fahr nicht, lass dich jetzt ins Krankenhaus bringen: So hoher Zucker kann das Blut in wenigen Stunden lebensgefährlich übersäuern. Bei Schläfrigkeit, Verwirrtheit oder tiefem, schnellem Atem ruf die 112.',
      es: 'No ruedes y que alguien te lleve ya al hospital: un azúcar tan alto puede envenenar la sangre en pocas horas. Con mucho sueño, confusión o respiración honda y rápida, llama al 112.',
    },
  },
  pregnant: {
    of: pregnancy,
    text: {
      en: 'Leave the motorcycle alone during pregnancy, in front and behind: even a light fall can harm the baby. After a fall, or with bleeding or belly pain, go to hospital at once.',
      pl: 'W ciąży żadnej jazdy motocyklem, ani z przodu, ani z tyłu: nawet lekki upadek może zaszkodzić dziecku. Po upadku, przy krwawieniu albo bólu brzucha od razu do szpitala.',
      de: 'Lass das Motorrad in der Schwangerschaft stehen, vorne wie hinten: Schon ein leichter Sturz kann dem Baby schaden. Nach einem Sturz, bei Blutung oder Bauchweh sofort ins Krankenhaus.',
      es: 'Nada de moto durante el embarazo, ni delante ni detrás: hasta una caída leve puede dañar al bebé. Tras una caída, o con sangrado o dolor de barriga, al hospital enseguida.',
    },
  },
  anaesthetic: {
    of: ill,
    text: {
      en: "Don't ride or drive for 24 hours: an anaesthetic or sedative slows your reactions for longer than you notice. Let somebody else take the wheel today.",
      pl: 'Przez 24 godziny nie siadaj na motocykl ani za kierownicę: znieczulenie i leki uspokajające spowalniają reakcje dłużej, niż się wydaje. Dziś niech prowadzi ktoś inny.',
      de: 'Fahr 24 Stunden lang weder Motorrad noch Auto: Betäubungs- und Beruhigungsmittel machen länger langsam, als man merkt. Lass heute jemand anderen ans Steuer.',
      es: 'Ni moto ni coche durante 24 horas: la anestesia y los sedantes ralentizan los reflejos más tiempo del que se nota. Hoy, que conduzca otra persona.',
    },
  },
  heatStroke: {
    of: heat,
    text: {
      en: 'Call 112 now, get the suit off, into the shade and cool with plenty of cold water: this looks like heat stroke, and it can kill. Anyone not fully awake gets nothing to drink.',
      pl: 'Natychmiast dzwoń pod 112, zdjąć kombinezon, do cienia i chłodzić dużą ilością zimnej wody: to wygląda na udar cieplny, a on może zabić. Komuś półprzytomnemu nie dawaj pić.',
      de: 'Ruf jetzt die 112, dicke Kleidung aus, in den Schatten und mit viel kaltem Wasser kühlen: Das sieht nach Hitzschlag aus, und der kann töten. Wer nicht ganz wach ist, bekommt nichts zu trinken.',
      es: 'Llama ya al 112, fuera el mono o la ropa que sobre, a la sombra y a enfriar con mucha agua fría: parece un golpe de calor y puede matar. A quien no esté bien despierto no le des de beber.',
    },
  },
  heatExhaustion: {
    of: heat,
    text: {
      en: "Get out of the suit and into the shade, drink in small sips and don't ride again today: this can turn into heat stroke. Confused, or no better after half an hour: call 112.",
      pl: 'Zdejmij kombinezon, idź do cienia, pij małymi łykami i dziś już nie jedź: z tego może się zrobić udar cieplny. Dezorientacja albo brak poprawy po pół godzinie: dzwoń pod 112.',
      de: 'Raus aus den dicken Sachen, ab in den Schatten, trink in kleinen Schlucken und fahr heute nicht mehr: Daraus kann ein Hitzschlag werden. Bei Verwirrtheit, oder wenn es nach einer halben Stunde nicht besser ist, ruf die 112.',
      es: 'Quítate el mono, ponte a la sombra, bebe a sorbos y hoy no ruedes más: esto puede acabar en golpe de calor. Con confusión o sin mejoría en media hora, llama al 112.',
    },
  },
  hypothermia: {
    of: cold,
    text: {
      en: 'Call 112 now, swap wet clothes for dry, warm wraps and move as little as possible: when shivering stops in the cold, the body is giving up. No alcohol, no rubbing.',
      pl: 'Natychmiast dzwoń pod 112, mokre rzeczy zamienić na suche i ciepłe okrycie, jak najmniej ruchu: gdy na zimnie ustają dreszcze, organizm się poddaje. Żadnego alkoholu ani nacierania.',
      de: 'Ruf jetzt die 112, nasse Sachen aus, trocken und warm einpacken und möglichst wenig bewegen: Hört das Zittern in der Kälte auf, gibt der Körper auf. Kein Alkohol, nicht rubbeln.',
      es: 'Llama ya al 112, fuera la ropa mojada, abrigo seco y caliente y moverse lo mínimo: cuando con frío se deja de tiritar, el cuerpo se está rindiendo. Nada de alcohol ni de friegas.',
    },
  },
  shivering: {
    of: cold,
    text: {
      en: 'Get into dry clothes and warm up with a hot drink before anybody rides: cold makes hands and head slow. If the shivering stops and you turn sleepy or slur, call 112.',
      pl: 'Najpierw przebierz się w suche rzeczy i rozgrzej czymś ciepłym do picia, potem jedź: zimno spowalnia ręce i głowę. Gdy dreszcze ustaną, a przyjdzie senność lub bełkot, dzwoń pod 112.',
      de: 'Zieh trockene Sachen an und wärm dich mit einem heißen Getränk auf, bevor du fährst: Kälte macht Hände und Kopf langsam. Hört das Zittern auf und du wirst schläfrig oder lallst, ruf die 112.',
      es: 'Antes de rodar, ropa seca y una bebida caliente hasta entrar en calor: el frío entorpece las manos y la cabeza. Si la tiritona para y entra sueño o cuesta hablar, llama al 112.',
    },
  },
  frostbite: {
    of: cold,
    text: {
      en: 'Have a doctor look at it today and warm frozen skin only in lukewarm water: rubbing, snow, fire or an exhaust damage it without you feeling it. Leave blisters closed.',
      pl: 'Pokaż to dziś lekarzowi, a odmrożone miejsce ogrzewaj tylko w letniej wodzie: nacieranie, śnieg, ogień czy wydech niszczą skórę, a ty tego nie czujesz. Pęcherzy nie przebijaj.',
      de: 'Zeig das heute noch einem Arzt und wärm erfrorene Haut nur in lauwarmem Wasser: Reiben, Schnee, Feuer oder Auspuff schaden ihr, ohne dass du es spürst. Blasen nicht aufstechen.',
      es: 'Que lo vea hoy un médico, y la piel helada solo se calienta en agua tibia: las friegas, la nieve, el fuego o el escape la dañan sin que se note. No revientes las ampollas.',
    },
  },
}
