/** Dangerous situations of the heart, the blood and the breath, by the labels of their examples. */

import { bleedingInside, clot, firstAid, heart, injury } from '../bodyDangers'
import { allergy, condition, emergency } from '../emergencies'
import type { Situation } from '../situationOf'

/**
 * Pairs each label with a shared danger in `of` and with one warning written out in English,
 * Polish, German and Spanish. The danger is imported, and several labels may point to the same
 * one: `heartAttack` and `heartRhythm` both use `heart`, yet one says to call 112 at once and the
 * other forbids riding until an ECG is done. Close cases are split by what the reader must do, so
 * `allergicShock` under `allergy` treats a running reaction, while `allergyNoPen` under
 * `condition` is about getting a pen beforehand. The four texts carry the same advice, so a change
 * to one belongs in all four. Keys are plain strings to the compiler, which won't notice a renamed
 * label.
 */
export const bloodAndBreath: Record<string, Situation> = {
  heartAttack: {
    of: heart,
    text: {
      en: 'Call 112 now: pressure or pain in the chest, arm or jaw can be a heart attack, even if it eases off. Whoever has it sits down, rests and neither rides nor drives.',
      pl: 'Natychmiast dzwoń pod 112: ucisk albo ból w klatce, ręce czy szczęce to może być zawał, nawet jeśli mija. Kto ma takie objawy, niech usiądzie, odpoczywa i nigdzie nie jedzie.',
      de: 'Ruf jetzt die 112: Druck oder Schmerz in Brust, Arm oder Kiefer kann ein Herzinfarkt sein, auch wenn es nachlässt. Wer das hat, setzt sich hin, bleibt ruhig und fährt nicht mehr.',
      es: 'Llama ya al 112: la presión o el dolor en el pecho, el brazo o la mandíbula puede ser un infarto, aunque afloje. Quien lo tenga, que se siente, descanse y no conduzca.',
    },
  },
  heartRhythm: {
    of: heart,
    text: {
      en: 'No riding until a doctor has done an ECG: a heart that races or stumbles without effort can cause a blackout at speed. With chest pain, breathlessness or dizziness call 112.',
      pl: 'Żadnej jazdy, dopóki lekarz nie zrobi EKG: gdy serce bez wysiłku wali albo gubi rytm, można zemdleć przy pełnej prędkości. Ból w klatce, duszność albo zawroty głowy: dzwoń pod 112.',
      de: 'Nicht fahren, bis ein Arzt ein EKG gemacht hat: Ein Herz, das ohne Anstrengung rast oder stolpert, kann bei vollem Tempo zur Ohnmacht führen. Bei Brustschmerzen, Atemnot oder Schwindel ruf die 112.',
      es: 'No ruedes hasta que un médico haga un electro: un corazón que se acelera o da saltos sin esfuerzo puede causar un desmayo en marcha. Con dolor de pecho, ahogo o mareo, llama al 112.',
    },
  },
  pacemaker: {
    of: condition,
    text: {
      en: 'With a pacemaker or defibrillator ask the cardiologist before riding and stay clear of ignition, magnets, generators and welding: they can disturb it. If it gave a shock: hospital now, call 112.',
      pl: 'Z rozrusznikiem serca lub kardiowerterem zapytaj przed jazdą kardiologa i trzymaj się z dala od zapłonu, magnesów, agregatów i spawania: mogą zakłócić urządzenie. Jeśli urządzenie cię kopnęło, od razu dzwoń pod 112.',
      de: 'Mit Herzschrittmacher oder Defi vor dem Fahren den Kardiologen fragen und Abstand zu Zündung, Magneten, Generator und Schweißgerät halten: Die können das Gerät stören. Hat es einen Schock abgegeben, sofort die 112 rufen.',
      es: 'Con marcapasos o desfibrilador, pregunta al cardiólogo antes de rodar y mantente lejos del encendido, de imanes, generadores y equipos de soldar: pueden alterarlo. Si ha dado una descarga, llama al 112.',
    },
  },
  bloodClot: {
    of: clot,
    text: {
      en: 'See a doctor today, no riding and no massage: a swollen, warm or aching leg can be a blood clot that moves to the lungs. With breathlessness or chest pain call 112.',
      pl: 'Jeszcze dziś do lekarza, bez jazdy i bez masażu: spuchnięta, ciepła albo bolesna noga może oznaczać zakrzep, który przemieści się do płuc. Duszność albo ból w klatce: dzwoń pod 112.',
      de: 'Heute noch zum Arzt, nicht fahren und nicht massieren: Hinter einem dicken, warmen oder schmerzenden Bein kann ein Blutgerinnsel stecken, das in die Lunge wandert. Bei Atemnot oder Brustschmerzen ruf die 112.',
      es: 'Ve hoy mismo al médico, sin rodar y sin masajes: una pierna hinchada, caliente o dolorida puede ser un trombo que llegue al pulmón. Con ahogo o dolor en el pecho, llama al 112.',
    },
  },
  bloodPoisoning: {
    of: injury,
    text: {
      en: 'Go to the emergency room now: a wound with a red streak, throbbing heat, fever or shivering can turn into blood poisoning within hours. If confused, breathing fast or very weak: call 112.',
      pl: 'Jedź od razu na SOR: rana z czerwoną smugą, gorąca i pulsująca albo z gorączką i dreszczami w kilka godzin może skończyć się sepsą. Dezorientacja, szybki oddech lub duże osłabienie: dzwoń pod 112.',
      de: 'Jetzt in die Notaufnahme: Eine Wunde mit rotem Streifen, pochender Hitze, Fieber oder Schüttelfrost kann binnen Stunden zur Blutvergiftung führen. Bei Verwirrtheit, schnellem Atem oder großer Schwäche ruf die 112.',
      es: 'Ve ya a urgencias: una herida con una raya roja, que quema y late, o con fiebre o escalofríos puede acabar en sepsis en pocas horas. Con confusión, respiración rápida o mucha debilidad, llama al 112.',
    },
  },
  darkUrine: {
    of: emergency,
    text: {
      en: 'Go to hospital now: urine as dark as cola can mean that muscle is breaking down and blocking the kidneys. No more training or riding, and no ibuprofen.',
      pl: 'Jedź od razu do szpitala: mocz ciemny jak cola może oznaczać, że rozpadają się mięśnie i zatykają nerki. Żadnego treningu ani jazdy i żadnego ibuprofenu.',
      de: 'Jetzt ins Krankenhaus: Urin so dunkel wie Cola kann heißen, dass Muskeln zerfallen und die Nieren verstopfen. Kein Training, kein Motorrad und kein Ibuprofen mehr.',
      es: 'Ve ya al hospital: una orina oscura como la cola puede indicar que el músculo se está destruyendo y atasca los riñones. Nada de entrenar ni rodar, y nada de ibuprofeno.',
    },
  },
  bloodInUrine: {
    of: bleedingInside,
    text: {
      en: 'Go to hospital now, even if nothing hurts: red or pink urine after a fall or a blow can mean an injured kidney. Let somebody else drive. Dizzy, pale or in strong pain: call 112.',
      pl: 'Jedź od razu do szpitala, nawet jeśli nic nie boli, ale niech prowadzi ktoś inny: czerwony albo różowy mocz po upadku czy uderzeniu może oznaczać uraz nerki. Zawroty głowy, bladość lub silny ból: dzwoń pod 112.',
      de: 'Jetzt ins Krankenhaus, auch wenn nichts wehtut: Roter oder rosa Urin nach einem Sturz oder Schlag kann eine verletzte Niere bedeuten. Lass jemand anderen fahren. Bei Schwindel, Blässe oder starken Schmerzen ruf die 112.',
      es: 'Ve ya al hospital, aunque no duela nada: una orina roja o rosada tras una caída o un golpe puede indicar un riñón dañado. Que conduzca otra persona. Con mareo, palidez o dolor fuerte, llama al 112.',
    },
  },
  bellyAfterFall: {
    of: bleedingInside,
    text: {
      en: 'Call 112 now and lie down: after a fall or a blow to the belly, a hard or aching belly, pain in the shoulder tip, paleness or dizziness can mean bleeding inside. Eat and drink nothing.',
      pl: 'Natychmiast dzwoń pod 112 i połóż się: po upadku lub uderzeniu twardy albo bolący brzuch, ból barku, bladość czy zawroty głowy mogą oznaczać krwotok wewnętrzny. Nic nie jedz i nie pij.',
      de: 'Jetzt die 112 rufen und hinlegen: Nach einem Sturz oder Schlag in den Bauch können ein harter oder schmerzender Bauch, Schulterschmerzen, Blässe oder Schwindel eine innere Blutung bedeuten. Nichts essen oder trinken.',
      es: 'Llama ya al 112 y túmbate: tras una caída o un golpe en el vientre, la tripa dura o dolorida, el dolor en la punta del hombro, la palidez o el mareo pueden indicar una hemorragia interna. Nada de comer ni beber.',
    },
  },
  ribsLung: {
    of: injury,
    text: {
      en: 'No riding, have the chest looked at today: a broken rib can pierce the lung, sometimes hours later. If breath is short or breathing gets harder, call 112.',
      pl: 'Nie jedź i jeszcze dziś daj lekarzowi zbadać klatkę: złamane żebro może przebić płuco, czasem dopiero po kilku godzinach. Jeśli brakuje tchu albo oddycha się coraz trudniej, dzwoń pod 112.',
      de: 'Nicht fahren und den Brustkorb heute noch untersuchen lassen: Eine gebrochene Rippe kann die Lunge verletzen, manchmal erst nach Stunden. Wird die Luft knapp oder das Atmen schwerer, ruf die 112.',
      es: 'No ruedes y que te miren el tórax hoy: una costilla rota puede perforar el pulmón, a veces horas después. Si falta el aire o cuesta cada vez más respirar, llama al 112.',
    },
  },
  heavyBleeding: {
    of: firstAid,
    text: {
      en: "Press hard on the wound with a clean cloth, don't let go, and call 112: heavy bleeding can kill within minutes. If it soaks through, put more cloth on top and press harder.",
      pl: 'Mocno uciskaj ranę czystym materiałem, nie puszczaj i dzwoń pod 112: silny krwotok może zabić w kilka minut. Gdy przesiąka, dołóż kolejną warstwę i dociśnij mocniej.',
      de: 'Drück ein sauberes Tuch fest auf die Wunde, lass nicht los und ruf die 112: Eine starke Blutung kann in Minuten tödlich sein. Blutet es durch, leg mehr Stoff drauf und drück fester.',
      es: 'Aprieta fuerte la herida con un paño limpio, no sueltes y llama al 112: una hemorragia fuerte puede matar en minutos. Si se empapa, pon más tela encima y aprieta más.',
    },
  },
  bloodThinner: {
    of: condition,
    text: {
      en: "Don't ride until the doctor who prescribed the blood thinner agrees: with it even a small fall can bleed inside without stopping. Never leave the tablets out for a ride, that risks a stroke.",
      pl: 'Nie jedź, dopóki nie zgodzi się lekarz, który przepisał leki na rozrzedzenie krwi: przy nich nawet mała gleba może skończyć się krwotokiem wewnętrznym. Nie odstawiaj ich na czas jazdy, bo grozi to udarem.',
      de: 'Nicht fahren, bis der Arzt zustimmt, der den Blutverdünner verschrieben hat: Schon ein kleiner Sturz kann damit zu einer inneren Blutung führen, die nicht aufhört. Setz ihn nie fürs Fahren ab, sonst droht ein Schlaganfall.',
      es: 'No ruedes sin el visto bueno del médico que recetó el anticoagulante: con él, hasta una caída tonta puede causar una hemorragia interna que no para. Nunca dejes de tomarlo para rodar, hay riesgo de ictus.',
    },
  },
  asthma: {
    of: condition,
    text: {
      en: "Don't ride while wheezing or without a full inhaler at hand: an asthma attack under the helmet comes fast. If the spray doesn't help or talking gets hard, sit upright and call 112.",
      pl: 'Nie jedź ze świszczącym oddechem ani bez pełnego inhalatora pod ręką: atak astmy w kasku przychodzi szybko. Jeśli wziewy nie pomagają albo trudno mówić, usiądź prosto i dzwoń pod 112.',
      de: 'Fahr nicht, wenn der Atem pfeift oder kein volles Asthmaspray griffbereit ist: Ein Asthmaanfall unterm Helm kommt schnell. Hilft das Spray nicht oder fällt das Sprechen schwer, aufrecht hinsetzen und die 112 rufen.',
      es: 'No ruedes con pitidos en el pecho ni sin un inhalador lleno a mano: un ataque de asma bajo el casco llega rápido. Si el spray no ayuda o cuesta hablar, siéntate con la espalda recta y llama al 112.',
    },
  },
  allergicShock: {
    of: allergy,
    text: {
      en: 'Use the adrenaline pen now if there is one, and call 112: an allergic reaction like this can close the airway within minutes. Lie down, or sit up if breathing is hard.',
      pl: 'Od razu adrenalina ze wstrzykiwacza, jeśli jest pod ręką, i dzwoń pod 112: taka reakcja alergiczna może w kilka minut zamknąć drogi oddechowe. Na leżąco, a przy duszności na siedząco.',
      de: 'Jetzt den Adrenalinpen benutzen, falls einer da ist, und die 112 rufen: So eine allergische Reaktion kann die Atemwege in Minuten zuschwellen lassen. Hinlegen, bei Atemnot aufrecht sitzen.',
      es: 'Usa ya el autoinyector de adrenalina, si hay, y llama al 112: una reacción alérgica así puede cerrar la vía aérea en minutos. Túmbate, o siéntate si cuesta respirar.',
    },
  },
  allergyNoPen: {
    of: condition,
    text: {
      en: 'Get a working adrenaline pen today, ask a pharmacy or the medical centre: with a severe allergy one sting or one bite can kill within minutes. If lips or throat swell or breathing gets hard, call 112.',
      pl: 'Jeszcze dziś postaraj się o sprawny wstrzykiwacz z adrenaliną, zapytaj w aptece lub punkcie medycznym: przy silnej alergii jedno użądlenie albo jeden kęs może zabić w kilka minut. Obrzęk warg lub gardła, duszność: dzwoń pod 112.',
      de: 'Besorg heute einen brauchbaren Adrenalinpen, frag Apotheke oder Medical Center: Bei starker Allergie kann ein Stich oder ein Bissen in Minuten tödlich sein. Schwellen Lippen oder Hals an oder wird die Luft knapp, ruf die 112.',
      es: 'Consigue hoy un autoinyector de adrenalina que funcione, en una farmacia o en el centro médico: con una alergia grave, una picadura o un bocado puede matar en minutos. Si se hinchan los labios o falta el aire, llama al 112.',
    },
  },
}
