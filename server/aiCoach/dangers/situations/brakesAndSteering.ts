/** Dangerous situations of the brakes and the steering, by the labels of their examples. */

import { brakes, chassis, oilyBrakes, wrongFluid } from '../motorcycleDangers'
import type { Situation } from '../situationOf'

/**
 * Maps labels for brake and steering faults to a danger shared through `of` and to the advice for
 * that one fault in four languages. Most texts name the repair that must come before the next ride
 * and then what can happen without it, so a change to either has to be carried through en, pl, de
 * and es together. Neighbouring labels can differ in danger as well as wording: `forkLeak` belongs
 * to `chassis` because the seal is leaking, while `forkOilOnBrake` belongs to `oilyBrakes` because
 * the oil has already reached disc or pads. Others share a danger but not the advice, as with
 * `damperOff`, which says to refit the damper, and `damperWanted`, which also explains how to cure
 * heavy steering.
 */
export const brakesAndSteering: Record<string, Situation> = {
  leverToBar: {
    of: brakes,
    text: {
      en: 'Leave the bike parked until the brake is bled and firm: a soft brake can be gone completely at the next corner. If it stays soft after bleeding, have a mechanic look at it.',
      pl: 'Nie ruszaj tym motocyklem, dopóki hamulec nie jest odpowietrzony i twardy: miękki może w następnym zakręcie w ogóle nie zadziałać. Jeśli dalej jest miękki, niech obejrzy go mechanik.',
      de: 'Lass das Motorrad stehen, bis die Bremse entlüftet ist und einen festen Druckpunkt hat: Eine weiche Bremse kann in der nächsten Kurve ganz weg sein. Bleibt sie weich, muss ein Mechaniker ran.',
      es: 'Deja la moto parada hasta que el freno esté purgado y firme: un freno blando puede desaparecer del todo en la próxima curva. Si sigue blando después de purgar, que lo vea un mecánico.',
    },
  },
  padsWorn: {
    of: brakes,
    text: {
      en: 'Fit new pads before the bike goes out again: worn ones brake badly, ruin the disc and can drop out at the end of the straight. Check the other caliper too.',
      pl: 'Załóż nowe klocki, zanim ten motocykl znowu wyjedzie: zużyte słabo hamują, niszczą tarczę i mogą wypaść na końcu prostej. Sprawdź też drugi zacisk.',
      de: 'Bau neue Beläge ein, bevor das Motorrad wieder rausgeht: Abgefahrene bremsen schlecht, ruinieren die Scheibe und können am Ende der Geraden herausfallen. Prüf auch die im anderen Sattel.',
      es: 'Pon pastillas nuevas antes de que la moto vuelva a salir: las gastadas frenan mal, destrozan el disco y pueden salirse al final de la recta. Mira también la otra pinza.',
    },
  },
  discDamaged: {
    of: brakes,
    text: {
      en: 'Leave the bike parked until the brake disc is replaced: a damaged or worn disc can break apart or push the pads back, and then you pull the lever and nothing happens.',
      pl: 'Niech motocykl stoi, dopóki nie wymienisz tarczy hamulcowej: uszkodzona lub zużyta może pęknąć albo odepchnąć klocki, a wtedy naciskasz klamkę i nic się nie dzieje.',
      de: 'Lass das Motorrad stehen, bis die Bremsscheibe ersetzt ist: Eine beschädigte oder zu dünne kann brechen oder die Beläge zurückdrücken, dann ziehst du am Hebel und es kommt nichts.',
      es: 'Deja la moto parada hasta cambiar el disco de freno: si está dañado o gastado, puede partirse o separar las pastillas, y entonces aprietas la maneta y no pasa nada.',
    },
  },
  wrongBrakeFluid: {
    of: wrongFluid,
    text: {
      en: "Don't ride with that in the brakes: the wrong or old fluid can make them fail without warning. If it's already in, have the whole system flushed, and after oil get new seals too.",
      pl: 'Nie jedź z czymś takim w hamulcach: przez zły albo stary płyn mogą nagle przestać działać. Jeśli już jest w środku, trzeba przepłukać cały układ, a po oleju wymienić też uszczelki.',
      de: 'Fahr nicht mit so was in der Bremse: Falsche oder alte Flüssigkeit kann sie ohne Vorwarnung ausfallen lassen. Ist sie schon drin, muss das ganze System gespült werden, nach Öl kommen auch neue Dichtungen rein.',
      es: 'No salgas con eso en los frenos: un líquido equivocado o viejo puede dejarte sin ellos de golpe. Si ya está dentro, hay que limpiar todo el circuito y, si era aceite, cambiar también los retenes.',
    },
  },
  brakeFluidOld: {
    of: wrongFluid,
    text: {
      en: 'Have the brake fluid changed before you ride, even if the lever feels firm: old fluid has taken up water, boils when the brakes get hot, and then the lever suddenly comes back to the bar. Bleed until it runs clear; from then on, change it once a year.',
      pl: 'Wymień płyn hamulcowy, zanim pojedziesz, nawet jeśli klamka jest twarda: stary płyn nabrał wody, gotuje się w gorących hamulcach i klamka nagle wpada do manetki. Odpowietrzaj, aż popłynie czysty; potem wymieniaj go co roku.',
      de: 'Wechsle die Bremsflüssigkeit, bevor du fährst, auch wenn der Hebel sich fest anfühlt: Alte hat Wasser gezogen, kocht in heißen Bremsen, und dann fällt der Hebel plötzlich bis zum Griff durch. Entlüfte, bis sie klar kommt; danach wechselst du sie jedes Jahr.',
      es: 'Cambia el líquido de frenos antes de rodar, aunque la maneta esté firme: el viejo ha cogido agua, hierve con los frenos calientes y entonces la maneta se va de golpe hasta el puño. Purga hasta que salga limpio; después, cámbialo cada año.',
    },
  },
  forkOilOnBrake: {
    of: oilyBrakes,
    text: {
      en: "Don't ride: with fork oil on disc or pads the brake can fail at the next corner. Have the fork seal replaced, clean the disc with brake cleaner and fit new pads before the bike goes out again.",
      pl: 'Nie jedź: z olejem z widelca na tarczy lub klockach hamulec może nie zadziałać już w następnym zakręcie. Najpierw wymień uszczelniacz, umyj tarczę zmywaczem do hamulców i załóż nowe klocki.',
      de: 'Fahr nicht: Mit Gabelöl auf Scheibe oder Belägen kann die Bremse schon in der nächsten Kurve versagen. Erst muss der Simmerring neu, die Scheibe mit Bremsenreiniger sauber und müssen neue Beläge drin sein.',
      es: 'No ruedes: con aceite de la horquilla en el disco o las pastillas, el freno puede fallar en la próxima curva. Antes de salir, cambia el retén, limpia el disco con limpiafrenos y monta pastillas nuevas.',
    },
  },
  oilOnBrakes: {
    of: oilyBrakes,
    text: {
      en: "Don't ride until the disc is cleaned with brake cleaner and new pads are in: with grease on them the brakes hardly grip. Soaked pads don't come clean again.",
      pl: 'Nie jedź, dopóki nie umyjesz tarczy zmywaczem do hamulców i nie założysz nowych klocków: zatłuszczone hamulce prawie nie biorą. Nasiąkniętych klocków nie da się doczyścić.',
      de: 'Fahr erst, wenn die Scheibe mit Bremsenreiniger sauber ist und neue Beläge drin sind: Mit Fett darauf greift die Bremse kaum noch. Verölte Beläge kriegst du nicht mehr sauber.',
      es: 'No salgas hasta limpiar el disco con limpiafrenos y poner pastillas nuevas: con grasa el freno casi no agarra. Las pastillas empapadas ya no se recuperan.',
    },
  },
  caliperBolt: {
    of: brakes,
    text: {
      en: "Don't roll a metre until every caliper and disc bolt is in and tightened to its torque: a loose caliper or disc can lock the wheel or take the brake away. Only the right bolt will do.",
      pl: 'Nie jedź ani metra, dopóki wszystkie śruby zacisków i tarcz nie są na miejscu i dokręcone właściwym momentem: luźny zacisk lub tarcza może zablokować koło albo pozbawić cię hamulca. Byle jaka śruba się nie nada.',
      de: 'Roll keinen Meter, bis alle Schrauben an Sattel und Scheibe drin und mit Drehmoment angezogen sind: Sitzt da etwas lose, kann das Rad blockieren oder die Bremse ausfallen. Es müssen die richtigen Schrauben sein.',
      es: 'No ruedes ni un metro hasta que todos los tornillos de pinza y disco estén puestos y apretados a su par: si algo se suelta, puede bloquear la rueda o dejarte sin freno. Solo vale el tornillo correcto.',
    },
  },
  brakeLeak: {
    of: brakes,
    text: {
      en: 'Leave the bike parked until the line or seal is replaced and the brake bled: a damaged line can give way all at once, and then you have no brake. Wipe spilt fluid off tyre and disc.',
      pl: 'Niech motocykl stoi, dopóki nie wymienisz przewodu lub uszczelki i nie odpowietrzysz hamulca: uszkodzony przewód może nagle puścić i zostajesz bez hamulca. Wytrzyj rozlany płyn z opony i tarczy.',
      de: 'Lass das Motorrad stehen, bis Leitung oder Dichtung neu sind und die Bremse entlüftet ist: Eine kaputte Leitung kann schlagartig nachgeben, und dann bremst nichts mehr. Wisch Flüssigkeit von Reifen und Scheibe ab.',
      es: 'Deja la moto parada hasta cambiar el latiguillo o la junta y purgar el freno: un conducto dañado puede ceder de golpe y te quedas sin freno. Limpia el líquido que haya caído en neumático y disco.',
    },
  },
  brakeDrags: {
    of: brakes,
    text: {
      en: "Stop and leave the bike until the wheel turns freely: a dragging brake overheats, then it fails or locks the wheel. Let it cool first and don't touch the disc.",
      pl: 'Zatrzymaj się i nie jedź dalej, dopóki koło nie obraca się swobodnie: ocierający hamulec się przegrzewa, a potem przestaje działać albo blokuje koło. Najpierw niech ostygnie, nie dotykaj tarczy.',
      de: 'Halt an und lass das Motorrad stehen, bis sich das Rad frei dreht: Eine schleifende Bremse überhitzt, versagt dann oder blockiert das Rad. Erst abkühlen lassen, Scheibe nicht anfassen.',
      es: 'Para y deja la moto quieta hasta que la rueda gire libre: un freno que roza se recalienta y luego falla o bloquea la rueda. Deja que se enfríe primero y no toques el disco.',
    },
  },
  brakeCutOff: {
    of: brakes,
    text: {
      en: "Leave the bike parked until both brakes work: with only one, or none, you won't stop in time when somebody falls in front of you.",
      pl: 'Niech motocykl stoi, dopóki nie działają oba hamulce: z jednym albo bez żadnego nie zatrzymasz się na czas, gdy ktoś upadnie przed tobą.',
      de: 'Lass das Motorrad stehen, bis beide Bremsen gehen: Mit nur einer oder gar keiner kommst du nicht rechtzeitig zum Stehen, wenn vor dir jemand stürzt.',
      es: 'Deja la moto parada hasta que funcionen los dos frenos: con uno solo, o con ninguno, no paras a tiempo si alguien se cae delante de ti.',
    },
  },
  headBearing: {
    of: chassis,
    text: {
      en: 'Leave the bike parked until the steering head bearing is adjusted or replaced: with play or notches the bars can start to shake or stick in mid-corner.',
      pl: 'Niech motocykl stoi, dopóki łożysko główki ramy nie będzie wyregulowane albo wymienione: przy luzie lub zacięciach kierownica może w zakręcie wpaść w drgania albo się zablokować.',
      de: 'Lass das Motorrad stehen, bis das Lenkkopflager eingestellt oder ersetzt ist: Mit Spiel oder Rastpunkten kann der Lenker mitten in der Kurve flattern oder haken.',
      es: 'Deja la moto parada hasta ajustar o cambiar el rodamiento de dirección: con holgura o puntos duros, el manillar puede empezar a sacudirse o engancharse en plena curva.',
    },
  },
  damperOff: {
    of: chassis,
    text: {
      en: 'Fit the steering damper again before you ride: without it the bars can start to shake at speed or over a bump and throw you off. If the steering feels heavy, set it softer or have it checked.',
      pl: 'Załóż amortyzator skrętu, zanim pojedziesz: bez niego kierownica może przy dużej prędkości albo na nierówności zacząć się telepać i cię zrzucić. Jeśli skręca się ciężko, ustaw go miękcej albo daj do sprawdzenia.',
      de: 'Bau den Lenkungsdämpfer wieder ein, bevor du fährst: Ohne ihn kann der Lenker bei Tempo oder auf einer Welle zu schlagen anfangen und dich abwerfen. Lenkt es schwer, stell ihn weicher oder lass ihn prüfen.',
      es: 'Vuelve a montar el amortiguador de dirección antes de rodar: sin él, el manillar puede empezar a sacudirse a alta velocidad o en un bache y tirarte. Si la dirección va dura, ponlo más blando o que lo revisen.',
    },
  },
  damperWanted: {
    of: chassis,
    text: {
      en: "Never ride without the steering damper: at speed or over a bump the bars can start to slap and throw you off, and it doesn't make you any quicker. If the steering feels heavy, open the damper a few clicks; if that changes nothing, check the head bearing, the cables and whether the damper itself sticks.",
      pl: 'Nigdy nie jedź bez amortyzatora skrętu: przy dużej prędkości albo na nierówności kierownica może zacząć się telepać i cię zrzucić, a szybciej od tego nie będzie. Jeśli skręca się ciężko, odkręć go o kilka klików; gdy to nic nie zmienia, sprawdź łożysko główki ramy, linki i to, czy sam amortyzator się nie zacina.',
      de: 'Fahr nie ohne Lenkungsdämpfer: Bei Tempo oder auf einer Welle kann der Lenker zu schlagen anfangen und dich abwerfen, und schneller macht es dich nicht. Lenkt es schwer, dreh den Dämpfer ein paar Klicks auf; ändert das nichts, prüf das Lenkkopflager, die Züge und ob der Dämpfer selbst klemmt.',
      es: 'No ruedes nunca sin el amortiguador de dirección: a alta velocidad o en un bache el manillar puede empezar a sacudirse y tirarte, y más rápido no vas a ir. Si la dirección va dura, ábrelo unos clics; si no cambia nada, revisa los rodamientos de la dirección, los cables y si el propio amortiguador se agarrota.',
    },
  },
  steeringBlocked: {
    of: chassis,
    text: {
      en: "Don't ride until the bars turn freely from lock to lock and nothing touches, pulls or locks them: if they catch, you can't steer or balance and you go down.",
      pl: 'Nie jedź, dopóki kierownica nie skręca swobodnie do oporu w obie strony i nic o nią nie zahacza, nie ciągnie jej ani nie blokuje: gdy się zatnie, nie skręcisz, nie utrzymasz równowagi i leżysz.',
      de: 'Fahr erst, wenn der Lenker frei von Anschlag zu Anschlag dreht und nichts anstößt, zieht oder sperrt: Klemmt er, kannst du weder lenken noch balancieren und stürzt.',
      es: 'No salgas hasta que el manillar gire libre de tope a tope y nada lo toque, tire de él o lo trabe: si se engancha, no puedes girar ni equilibrarte y te vas al suelo.',
    },
  },
  barsLoose: {
    of: chassis,
    text: {
      en: "Leave the bike parked until the part is replaced or bolted up tight: if it turns or snaps off on track, you lose your hold or it hits the rider behind. Tape and cable ties don't count.",
      pl: 'Niech motocykl stoi, dopóki ta część nie będzie wymieniona albo porządnie przykręcona: jeśli na torze się obróci lub urwie, stracisz oparcie albo dostanie nią ktoś z tyłu. Taśma i trytytki nie wystarczą.',
      de: 'Lass das Motorrad stehen, bis das Teil ersetzt oder fest verschraubt ist: Dreht es sich oder bricht es ab, verlierst du den Halt oder es trifft jemanden hinter dir. Klebeband und Kabelbinder zählen nicht.',
      es: 'Deja la moto parada hasta cambiar la pieza o atornillarla bien: si gira o se parte en pista, pierdes el apoyo o golpea a quien va detrás. La cinta y las bridas no valen.',
    },
  },
  forkLeak: {
    of: chassis,
    text: {
      en: 'Leave the bike parked until the fork seal is replaced: the oil runs down onto brake and tyre, and then nothing grips. If the pads got oily, fit new ones.',
      pl: 'Niech motocykl stoi, dopóki nie wymienisz uszczelniacza w widelcu: olej spływa na hamulec i oponę, a wtedy nic nie trzyma. Jeśli klocki są zaolejone, załóż nowe.',
      de: 'Lass das Motorrad stehen, bis neue Simmerringe in der Gabel sind: Das Öl läuft auf Bremse und Reifen, und dann greift nichts mehr. Sind die Beläge ölig, müssen neue rein.',
      es: 'Deja la moto parada hasta cambiar el retén de la horquilla: el aceite baja al freno y al neumático, y entonces nada agarra. Si las pastillas se han manchado, pon nuevas.',
    },
  },
  wobble: {
    of: chassis,
    text: {
      en: "Stop riding until the cause is found: a shake like that can throw you off. If it starts again, hold the bars loosely, ease off the throttle gently and don't grab the brake.",
      pl: 'Nie jedź dalej, dopóki nie znajdziesz przyczyny: takie drgania mogą zrzucić z motocykla. Jeśli wrócą, trzymaj kierownicę luźno, łagodnie odejmij gaz i nie łap za hamulec.',
      de: 'Fahr nicht weiter, bis die Ursache gefunden ist: So ein Flattern kann dich abwerfen. Fängt es wieder an, halt den Lenker locker, nimm sanft Gas weg und greif nicht hart in die Bremse.',
      es: 'No sigas rodando hasta encontrar la causa: una sacudida así puede tirarte. Si vuelve, agarra el manillar sin apretar, corta gas con suavidad y no frenes de golpe.',
    },
  },
  padsGrind: {
    of: brakes,
    text: {
      en: "Don't ride: pads that grind are usually worn down to the metal, and the brake can fail. Fit new ones and have the discs checked for grooves and thickness before the bike goes out again.",
      pl: 'Nie jedź: klocki, które zgrzytają, są zwykle starte do metalu, a hamulec może zawieść. Załóż nowe i sprawdź rowki i grubość tarcz, zanim motocykl znów wyjedzie.',
      de: 'Fahr nicht: Beläge, die schleifen und kratzen, sind meist bis aufs Metall herunter, und die Bremse kann versagen. Bau neue ein, und lass die Scheiben auf Riefen und Dicke prüfen, bevor das Motorrad wieder rausgeht.',
      es: 'No ruedes: unas pastillas que rozan metal con metal suelen estar gastadas hasta la base, y el freno puede fallar. Pon unas nuevas y revisa surcos y grosor de los discos antes de volver a salir.',
    },
  },
}
