/** Dangerous situations of the head, the neck and the eyes, by the labels of their examples. */

import { firstAid, head, ill, injury, numbness, poorSight, vision } from '../bodyDangers'
import { emergency } from '../emergencies'
import type { Situation } from '../situationOf'

/**
 * Maps a situation's label to the danger it belongs to and to ready-made advice in English,
 * Polish, German and Spanish. It is plain data: `of` points to a danger imported from another
 * module, and several entries may share one. Four share `head`, yet `headBlow` asks for a doctor's
 * check first while `headWorse` says to call 112 at once, so the label, not the danger, decides
 * how urgent the advice is. Keys are typed as plain strings, so the type won't flag a renamed
 * label. Limits must agree across languages: `eyeChemical` says 20 minutes and `seizure` five
 * minutes in all four, so change them together.
 */
export const headAndEyes: Record<string, Situation> = {
  headBlow: {
    of: head,
    text: {
      en: 'Have a doctor check the head before any more riding or training, even if all feels fine: a second knock can do far worse harm. Growing headache, vomiting or sleepiness: call 112.',
      pl: 'Żadnej jazdy ani treningu, dopóki lekarz nie zbada głowy, nawet gdy nic nie boli: drugie uderzenie bywa dużo groźniejsze. Coraz gorszy ból głowy, wymioty lub senność: dzwoń pod 112.',
      de: 'Kein Fahren und kein Training, bis ein Arzt den Kopf untersucht hat, auch wenn sich alles gut anfühlt: Ein zweiter Schlag kann viel schlimmer enden. Bei stärkerem Kopfweh, Erbrechen oder Schläfrigkeit ruf die 112.',
      es: 'Antes de volver a rodar o entrenar, que un médico mire esa cabeza, aunque todo parezca bien: un segundo golpe puede hacer mucho más daño. Si el dolor va a más, hay vómitos o entra sueño, llama al 112.',
    },
  },
  headacheAfterFall: {
    of: head,
    text: {
      en: 'No riding until a doctor has checked your head today: a headache after a fall can mean a concussion, and a second knock does far worse harm. If it gets worse, or with vomiting, drowsiness or confusion, call 112.',
      pl: 'Nie jedź, dopóki lekarz nie zbada dziś Twojej głowy: ból głowy po upadku może oznaczać wstrząśnienie mózgu, a drugie uderzenie bywa dużo groźniejsze. Jeśli się nasila albo dochodzą wymioty, senność lub dezorientacja, dzwoń pod 112.',
      de: 'Fahr nicht, bis ein Arzt heute deinen Kopf untersucht hat: Kopfweh nach einem Sturz kann eine Gehirnerschütterung sein, und ein zweiter Schlag kann viel schlimmer enden. Wird es stärker oder kommen Erbrechen, Schläfrigkeit oder Verwirrtheit dazu, ruf die 112.',
      es: 'No ruedes hasta que un médico te mire hoy la cabeza: el dolor tras una caída puede ser una conmoción, y un segundo golpe puede hacer mucho más daño. Si va a más, o hay vómitos, sueño o confusión, llama al 112.',
    },
  },
  headWorse: {
    of: head,
    text: {
      en: 'Call 112 now: signs like these after a blow to the head can mean bleeding inside the skull. No riding, no driving, no sleeping it off, and nobody should be left alone with it.',
      pl: 'Natychmiast dzwoń pod 112: takie objawy po uderzeniu w głowę mogą oznaczać krwawienie wewnątrz czaszki. Nie wolno jechać motocyklem ani autem, przesypiać tego ani zostawać samemu.',
      de: 'Ruf jetzt die 112: Solche Zeichen nach einem Schlag auf den Kopf können eine Blutung im Schädel bedeuten. Kein Motorrad, kein Auto, nicht ausschlafen, und niemand sollte damit allein bleiben.',
      es: 'Llama ya al 112: después de un golpe en la cabeza, estas señales pueden indicar una hemorragia dentro del cráneo. Nada de rodar, de conducir, de echarse a dormir ni de dejar a nadie a solas con esto.',
    },
  },
  headBloodThinner: {
    of: head,
    text: {
      en: 'Go to hospital now, even if all feels fine: with blood thinners, a knock to the head or a hard fall can bleed inside unnoticed. Let somebody else drive; headache or sleepiness: 112.',
      pl: 'Od razu do szpitala, nawet gdy nic nie boli: przy lekach na rozrzedzenie krwi uderzenie w głowę lub ciężki upadek może wywołać ukryty krwotok. Niech prowadzi ktoś inny; ból głowy lub senność: dzwoń pod 112.',
      de: 'Jetzt ins Krankenhaus, auch wenn sich alles gut anfühlt: Mit Blutverdünnern kann es nach einem Schlag auf den Kopf oder harten Sturz unbemerkt innen bluten. Nicht selbst fahren; bei Kopfweh oder Schläfrigkeit ruf die 112.',
      es: 'Al hospital ya, aunque todo parezca bien: con anticoagulantes o antiagregantes, un golpe en la cabeza o una caída fuerte puede causar una hemorragia interna. Que conduzca otra persona; con dolor de cabeza o sueño, 112.',
    },
  },
  neckInjury: {
    of: numbness,
    text: {
      en: 'Keep head and neck still and let the medics or 112 come: after a fall, a sore neck or numb, tingling or weak hands or legs can mean a broken neck, and moving can harm the spinal cord. If the helmet is still on, leave it on.',
      pl: 'Głowa i szyja bez ruchu, wezwij ratowników lub dzwoń pod 112: po upadku ból karku albo drętwe, mrowiące lub słabe ręce czy nogi mogą oznaczać złamany kark, a ruch może uszkodzić rdzeń. Jeśli kask jest jeszcze na głowie, niech zostanie.',
      de: 'Kopf und Hals ruhig halten und die Sanitäter oder die 112 rufen: Nach einem Sturz können ein schmerzender Nacken oder taube, kribbelnde oder schwache Hände oder Beine einen gebrochenen Halswirbel bedeuten, und jede Bewegung kann das Rückenmark verletzen. Sitzt der Helm noch, bleibt er auf.',
      es: 'Cabeza y cuello quietos, y que vengan los sanitarios o el 112: tras una caída, el dolor de cuello o las manos o piernas dormidas, con hormigueo o sin fuerza pueden indicar un cuello roto, y moverlo puede dañar la médula. Si el casco sigue puesto, no lo quites.',
    },
  },
  backInjury: {
    of: numbness,
    text: {
      en: 'Lie still and call 112: after a fall, signs like these can mean an injured spine, and every move can make it worse. No getting up, no lifting and no driving to hospital yourself.',
      pl: 'Żadnego ruchu i dzwoń pod 112: po upadku takie objawy mogą oznaczać uraz kręgosłupa, a każde poruszenie może go pogorszyć. Bez wstawania, podnoszenia i jazdy do szpitala na własną rękę.',
      de: 'Still liegen bleiben und die 112 rufen: Solche Zeichen nach einem Sturz können eine verletzte Wirbelsäule bedeuten, und jede Bewegung kann es verschlimmern. Nicht aufstehen, nicht hochheben, nicht selbst in die Klinik fahren.',
      es: 'Lo primero, tumbarse sin moverse y llamar al 112: tras una caída, estas señales pueden indicar una lesión de columna y cada movimiento puede empeorarla. Nada de levantarse, de cargar con nadie ni de conducir.',
    },
  },
  faint: {
    of: ill,
    text: {
      en: "Off the bike and sit or lie down now, then let the medical centre have a look: the next blackout could come while riding. With chest pain, or if somebody doesn't come round at once: 112.",
      pl: 'Zejdź z motocykla, usiądź albo się połóż, potem pokaż się w punkcie medycznym: następnym razem może odciąć w czasie jazdy. Gdy boli w klatce albo ktoś nie dochodzi od razu do siebie, dzwoń pod 112.',
      de: 'Runter vom Motorrad, hinsetzen oder hinlegen und dann ins Medical Center: Der nächste Blackout kann beim Fahren kommen. Bei Brustschmerzen, oder wenn jemand nicht gleich wieder zu sich kommt, ruf die 112.',
      es: 'Fuera de la moto, a sentarse o tumbarse, y luego al centro médico: el próximo desmayo puede llegar en marcha. Con dolor en el pecho, o si alguien no despierta enseguida, llama al 112.',
    },
  },
  seizure: {
    of: firstAid,
    text: {
      en: "No riding and no driving until a doctor agrees: a fit on the move can't be stopped. During a fit clear the space, hold nobody down; over five minutes, or if another one follows: 112.",
      pl: 'Żadnej jazdy, motocyklem ani autem, dopóki lekarz nie pozwoli: napadu w ruchu nie da się zatrzymać. W czasie napadu zrób miejsce, nie trzymaj na siłę; gdy trwa ponad pięć minut albo przyjdzie kolejny, dzwoń pod 112.',
      de: 'Kein Motorrad und kein Auto, bis ein Arzt zustimmt: Ein Anfall unterwegs lässt sich nicht aufhalten. Beim Anfall Platz schaffen und niemanden festhalten; dauert er über fünf Minuten oder kommt noch einer, die 112 rufen.',
      es: 'Ni moto ni coche hasta que un médico lo autorice: una crisis en marcha no se puede parar. Mientras dure, aparta lo que estorbe y no sujetes a nadie; si pasa de cinco minutos o se repite, llama al 112.',
    },
  },
  retina: {
    of: vision,
    text: {
      en: "Go to an eye clinic today, even if nothing hurts, and don't ride or drive there yourself: flashes, new floaters or a shadow can mean the retina is tearing. Treated in time, sight can often be saved.",
      pl: 'Jedź dziś na ostry dyżur okulistyczny, ale niech prowadzi ktoś inny: błyski, nowe męty albo cień mogą oznaczać, że odkleja się siatkówka, nawet gdy nic nie boli. Leczenie na czas może uratować wzrok.',
      de: 'Heute noch in die Augenklinik, auch wenn nichts wehtut, und nicht selbst fahren: Blitze, neue schwarze Punkte oder ein Schatten können heißen, dass die Netzhaut reißt. Früh behandelt ist das Augenlicht oft zu retten.',
      es: 'Hoy mismo a urgencias de oftalmología, aunque no duela nada, y que conduzca otra persona: destellos, manchas nuevas o una sombra pueden indicar un desgarro de retina. Si se trata a tiempo, la vista se puede salvar.',
    },
  },
  eyeSplinter: {
    of: injury,
    text: {
      en: "Don't rub or pick at the eye and see an eye doctor today: a splinter can scratch deeper or rust in, even if it hardly hurts. No riding until then; if something sticks in the eye, cover both eyes.",
      pl: 'Nie trzyj oka i nic w nim nie dłub, tylko idź dziś do okulisty: odprysk może zarysować oko głębiej albo w nim zardzewieć, nawet gdy prawie nie boli. Do tego czasu nie jedź; gdy coś tkwi w oku, zakryj oba.',
      de: 'Nicht reiben, nicht im Auge herumpulen und heute noch zum Augenarzt: Ein Splitter kann tiefer kratzen oder im Auge rosten, auch wenn es kaum wehtut. Bis dahin nicht fahren; steckt etwas im Auge, beide Augen abdecken.',
      es: 'Nada de frotar ni hurgar en el ojo, y hoy mismo al oculista: una esquirla puede arañar más hondo u oxidarse dentro, aunque casi no moleste. Hasta entonces no ruedes; si hay algo clavado, tapa los dos ojos.',
    },
  },
  eyeChemical: {
    of: emergency,
    text: {
      en: 'Rinse the eye with gently running water for 20 minutes now, lids held open and contact lenses out: it goes on burning as long as any is left. Then straight to the emergency eye clinic, or call 112.',
      pl: 'Płucz oko od razu przez 20 minut letnią bieżącą wodą, z rozchylonymi powiekami i bez soczewek: to parzy, dopóki coś w nim zostaje. Potem prosto na ostry dyżur okulistyczny albo dzwoń pod 112.',
      de: 'Spül das Auge sofort 20 Minuten lang unter sanft fließendem Wasser, Lider offen halten, Kontaktlinsen raus: Es ätzt weiter, solange etwas drin ist. Danach gleich in die Augenklinik, oder ruf die 112.',
      es: 'Enjuaga el ojo ya, 20 minutos bajo un chorro suave de agua, con los párpados abiertos y sin lentillas: sigue quemando mientras quede algo. Después, directo a urgencias de oftalmología o al 112.',
    },
  },
  widenedPupils: {
    of: poorSight,
    text: {
      en: "Don't ride or drive until sight is fully clear again: after eye drops or ointment everything dazzles and distances deceive. That takes hours, sometimes until tomorrow; let somebody else drive.",
      pl: 'Nie siadaj na motocykl ani za kierownicę, dopóki wzrok nie będzie znów ostry: po kroplach lub maści do oczu światło oślepia, a odległości mylą. To trwa godziny, czasem do jutra.',
      de: 'Fahr weder Motorrad noch Auto, bis du wieder ganz klar siehst: Nach Augentropfen oder Salbe blendet alles, und man verschätzt sich bei Abständen. Das dauert Stunden, manchmal bis morgen; lass jemand anderen fahren.',
      es: 'Ni moto ni coche hasta volver a ver del todo nítido: después de gotas o pomada en los ojos la luz deslumbra y las distancias engañan. Dura horas, a veces hasta el día siguiente.',
    },
  },
  badSight: {
    of: poorSight,
    text: {
      en: "Don't ride until both eyes see sharply again: braking points, flags and fallen riders show up too late otherwise. Spare glasses or lenses help; a swollen, sore or streaming eye needs a doctor.",
      pl: 'Żadnej jazdy, dopóki oba oczy nie widzą ostro: inaczej punkty hamowania, flagi i leżących zauważa się za późno. Pomogą zapasowe okulary lub soczewki; spuchnięte, bolące lub łzawiące oko pokaż lekarzowi.',
      de: 'Nicht fahren, bis beide Augen wieder scharf sehen: Sonst tauchen Bremspunkte, Flaggen und Gestürzte zu spät auf. Eine Ersatzbrille oder Linsen helfen; mit einem geschwollenen, schmerzenden oder tränenden Auge zum Arzt.',
      es: 'Nada de rodar hasta ver nítido con los dos ojos: si no, los puntos de frenada, las banderas o un piloto caído se ven demasiado tarde. Sirven unas gafas o lentillas de repuesto; un ojo hinchado o lloroso, al médico.',
    },
  },
  migraineAura: {
    of: poorSight,
    text: {
      en: "No riding or driving today, even once the flickering fades: a migraine can hide part of the track again within minutes. If it's the first time, lasts over an hour or comes with a numb arm, weakness or slurred speech, call 112.",
      pl: 'Dziś żadnej jazdy, także autem, nawet gdy migotanie minie: migrena może za kilka minut znów zasłonić część toru. Jeśli to pierwszy raz, trwa ponad godzinę albo dochodzi drętwienie ręki, osłabienie czy bełkotliwa mowa, dzwoń pod 112.',
      de: 'Heute nicht mehr fahren, auch nicht mit dem Auto, selbst wenn das Flimmern nachlässt: Migräne kann dir in Minuten wieder einen Teil der Strecke verdecken. Beim ersten Mal, nach über einer Stunde oder mit taubem Arm, Schwäche oder lallender Sprache: 112.',
      es: 'Hoy ni moto ni coche, aunque el centelleo se pase: una migraña puede taparte otra vez parte de la pista en minutos. Si es la primera vez, dura más de una hora o notas un brazo dormido, debilidad o hablas raro, llama al 112.',
    },
  },
  ringingEars: {
    of: ill,
    text: {
      en: "Keep out of the noise today and ride only with earplugs: ringing ears mean that the inner ear is hurt, and the next session can make it last for good. If it's still there tomorrow or one ear hears less, see a doctor at once.",
      pl: 'Odpocznij dziś od hałasu i jeździj tylko z zatyczkami: dzwonienie w uszach znaczy, że ucho wewnętrzne ucierpiało, a następna sesja może to utrwalić. Jeśli jutro nie minie albo jedno ucho słyszy gorzej, od razu do lekarza.',
      de: 'Gönn den Ohren heute Ruhe und fahr nur mit Ohrstöpseln: Pfeifen heißt, das Innenohr hat Schaden genommen, und der nächste Turn kann ihn bleibend machen. Ist es morgen noch da oder hört ein Ohr schlechter, geh sofort zum Arzt.',
      es: 'Hoy descansa del ruido y rueda solo con tapones: si pitan los oídos, el oído interno está dañado, y la próxima tanda puede dejarlo así para siempre. Si mañana sigue o un oído oye peor, ve enseguida al médico.',
    },
  },
  earBalance: {
    of: ill,
    text: {
      en: "Don't ride until balance is steady and a doctor has looked at the ear: the spinning can come back in the middle of a turn. With slurred speech, double vision or a weak arm call 112.",
      pl: 'Nie jedź, dopóki równowaga nie wróci i lekarz nie obejrzy ucha: zawroty mogą wrócić w środku zakrętu. Niewyraźna mowa, podwójne widzenie albo słaba ręka: dzwoń pod 112.',
      de: 'Nicht fahren, bis das Gleichgewicht wieder stimmt und ein Arzt ins Ohr geschaut hat: Der Schwindel kann mitten in der Kurve zurückkommen. Bei lallender Sprache, Doppelbildern oder einem schwachen Arm ruf die 112.',
      es: 'No ruedes hasta recuperar del todo el equilibrio y que un médico mire el oído: el vértigo puede volver en plena curva. Si cuesta hablar, se ve doble o un brazo pierde fuerza, llama al 112.',
    },
  },
  toothOut: {
    of: injury,
    text: {
      en: "Put a knocked-out tooth in milk, leave a loose one alone, and be at a dentist within the hour: then it can often be saved. Touch only the crown, don't scrub it, and have the head checked too.",
      pl: 'Wybity ząb włóż do mleka, luźnego nie ruszaj i w ciągu godziny bądź u dentysty: wtedy często da się go uratować. Chwytaj tylko za koronę, nie szoruj; głowę też trzeba zbadać.',
      de: 'Einen ausgeschlagenen Zahn in Milch legen, einen lockeren in Ruhe lassen und binnen einer Stunde zum Zahnarzt: Dann ist er oft zu retten. Nur an der Krone anfassen, nicht schrubben, und auch den Kopf untersuchen lassen.',
      es: 'Mete en leche el diente caído, no toques el que se mueva y ve al dentista antes de una hora: así muchas veces se salva. Cógelo por la corona, sin frotarlo, y que miren también la cabeza.',
    },
  },
  doubleVision: {
    of: vision,
    text: {
      en: 'No riding and no driving until a doctor has found the cause, even if it passes: seeing double can come from the eyes, but also from nerves or brain. With a weak arm, slurred speech or a sudden bad headache: 112.',
      pl: 'Nie jedź ani motocyklem, ani autem, dopóki lekarz nie znajdzie przyczyny, nawet jeśli to mija: podwójne widzenie może pochodzić od oczu, ale też od nerwów lub mózgu. Słaba ręka, niewyraźna mowa lub nagły silny ból głowy: 112.',
      de: 'Fahr weder Motorrad noch Auto, bis ein Arzt die Ursache gefunden hat, auch wenn es vergeht: Doppelbilder können von den Augen kommen, aber auch von Nerven oder Gehirn. Bei schwachem Arm, verwaschener Sprache oder plötzlichem starkem Kopfweh: 112.',
      es: 'Ni moto ni coche hasta que un médico encuentre la causa, aunque se pase: ver doble puede venir de los ojos, pero también de los nervios o del cerebro. Con un brazo débil, la lengua trabada o un dolor de cabeza fuerte y repentino: 112.',
    },
  },
}
