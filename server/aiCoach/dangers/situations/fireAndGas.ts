/** Dangerous situations of fire, fuel and gas, by the labels of their examples. */

import { emergency } from '../emergencies'
import { exhaustGas, fuelLeak, petrolFire, workshop } from '../workshopDangers'
import type { Situation } from '../situationOf'

/** Whatever burns or runs in a closed room gives off the same gas, and everybody has to leave at once. */
export const gasInside: Situation = {
  of: exhaustGas,
  text: {
    en: 'Get everybody out into fresh air now, and switch off or take out whatever burns or runs inside, be it an engine, generator, heater or grill: its gas kills unnoticed, even in your sleep. Headache, sick, sleepy or hard to wake: call 112.',
    pl: 'Wyprowadź od razu wszystkich na świeże powietrze i wyłącz albo wynieś wszystko, co w środku się pali lub pracuje, czy to silnik, agregat, piecyk, czy grill: ten gaz zabija niepostrzeżenie, także we śnie. Ból głowy, mdłości, senność albo ktoś się nie budzi: dzwoń pod 112.',
    de: 'Hol sofort alle an die frische Luft, und mach aus oder bring raus, was drinnen brennt oder läuft, ob Motor, Stromaggregat, Heizung oder Grill: Sein Gas tötet unbemerkt, auch im Schlaf. Bei Kopfweh, Übelkeit, Schläfrigkeit oder wenn jemand kaum zu wecken ist, ruf die 112.',
    es: 'Que todos salgan ya al aire libre, y apaga o saca lo que arda o funcione dentro, sea un motor, un generador, una estufa o una barbacoa: su gas mata sin que se note, también durmiendo. Con dolor de cabeza, náuseas, sueño o si alguien no despierta, llama al 112.',
  },
}

/**
 * The key says what is happening, while `of` picks the broader danger, so neither can be worked
 * out from the other: `gasHeaterPacked` warns of carbon monoxide yet belongs to `workshop`, and
 * `solventFumes` sits under `exhaustGas`. The first three keys hold the same `gasInside` object,
 * so a change to its wording reaches all three. The order of steps within a text matters and has
 * to match in all four languages: `petrolByStove` puts the flame out before the petrol is moved,
 * because the fumes creep towards it. `Record<string, Situation>` accepts any key, so the compiler
 * won't catch a misspelt label here, and looking up an absent one yields undefined.
 */
export const fireAndGas: Record<string, Situation> = {
  runningEngineInside: gasInside,
  charcoalInTent: gasInside,
  heaterAtNight: gasInside,
  gasHeaterPacked: {
    of: workshop,
    text: {
      en: 'Never heat a van or tent with a gas stove, grill, generator or engine: carbon monoxide kills unnoticed in your sleep, even with a window ajar. Take warm sleeping bags, hot-water bottles and a CO alarm. If something is on already: off with it, and everybody out.',
      pl: 'Nigdy nie ogrzewaj busa ani namiotu kuchenką gazową, piecykiem, grillem, agregatem ani silnikiem: czad zabija niepostrzeżenie we śnie, także przy uchylonym oknie. Weź ciepłe śpiwory, termofory i czujnik czadu. Jeśli coś już działa, wyłącz to i wyprowadź wszystkich.',
      de: 'Heiz Bus oder Zelt nie mit Gaskocher, Gasofen, Grill, Stromaggregat oder Motor: Kohlenmonoxid tötet unbemerkt im Schlaf, auch bei offenem Fenster. Nimm warme Schlafsäcke, Wärmflaschen und einen CO-Melder mit. Läuft schon etwas, mach es aus und hol alle raus.',
      es: 'Nunca calientes la furgo ni la tienda con un hornillo, una estufa de gas, una barbacoa, un generador o el motor: el monóxido de carbono mata mientras duermes, aun con la ventana abierta. Lleva sacos de abrigo, bolsas de agua caliente y un detector de CO. Si ya hay algo encendido, apágalo y saca a todos.',
    },
  },
  clothesOnHeater: {
    of: petrolFire,
    text: {
      en: 'Take everything off the heater and hang it well away: fabric and leather on a hot heater catch fire within minutes. Never leave a heater alone with things drying near it.',
      pl: 'Zdejmij wszystko z grzejnika i powieś z dala od niego: materiał i skóra na gorącym grzejniku zapalają się w kilka minut. Nie zostawiaj grzejnika bez opieki, gdy obok coś schnie.',
      de: 'Nimm alles von der Heizung und häng es mit viel Abstand auf: Stoff und Leder fangen auf einem heißen Heizgerät in Minuten Feuer. Lass es nie allein, wenn daneben etwas trocknet.',
      es: 'Quita todo de la estufa y cuélgalo bien lejos: la tela y el cuero sobre una estufa caliente arden en minutos. No la dejes sola mientras se seca algo cerca.',
    },
  },
  gasSmell: {
    of: fuelLeak,
    text: {
      en: 'Touch no switch, light nothing, close the gas bottle if you can reach it and get everybody out: a single spark can blow it all up. Call 112 from outside.',
      pl: 'Nie dotykaj włączników, niczego nie zapalaj, zakręć butlę, jeśli masz do niej dostęp, i wyprowadź wszystkich: jedna iskra wystarczy do wybuchu. Pod 112 dzwoń dopiero z zewnątrz.',
      de: 'Fass keinen Schalter an, zünde nichts an, dreh die Gasflasche zu, wenn du hinkommst, und hol alle raus: Ein Funke reicht für eine Explosion. Ruf die 112 erst draußen an.',
      es: 'No toques interruptores ni enciendas nada, cierra la bombona si la alcanzas y saca a todos: una sola chispa puede hacerlo explotar todo. Llama al 112 desde fuera.',
    },
  },
  smokeNearPetrol: {
    of: petrolFire,
    text: {
      en: 'Keep every cigarette, flame, heater and spark well away from petrol: its fumes creep along the ground and catch fire metres off. Put it out first, then move the petrol.',
      pl: 'Trzymaj papierosy, ogień, grzejniki i iskry z dala od benzyny: jej opary pełzną po ziemi i zapalają się nawet kilka metrów dalej. Najpierw zgaś ogień, potem odstaw benzynę.',
      de: 'Halt Zigaretten, Flammen, Heizgeräte und Funken weit weg von Benzin: Die Dämpfe kriechen am Boden und entzünden sich noch Meter weiter. Erst alles ausmachen, dann das Benzin wegstellen.',
      es: 'Mantén cigarrillos, llamas, estufas y chispas bien lejos de la gasolina: sus vapores corren por el suelo y arden a metros de distancia. Apaga primero y luego aparta la gasolina.',
    },
  },
  petrolByStove: {
    of: petrolFire,
    text: {
      en: 'Put the stove out first, then get the petrol out of there: its fumes creep to the flame and explode. And never sleep with a gas stove or heater on: its carbon monoxide kills unnoticed, even with a window open.',
      pl: 'Najpierw zgaś piecyk, potem wynieś stamtąd benzynę: jej opary pełzną do płomienia i wybuchają. I nigdy nie śpij przy włączonym piecyku lub kuchence na gaz: tlenek węgla zabija niezauważenie, nawet przy otwartym oknie.',
      de: 'Mach zuerst den Ofen aus und bring dann das Benzin raus: Die Dämpfe kriechen zur Flamme und explodieren. Und schlaf nie, solange ein Gasofen oder Kocher brennt: Sein Kohlenmonoxid tötet unbemerkt, auch bei offenem Fenster.',
      es: 'Apaga primero la estufa y luego saca de ahí la gasolina: sus vapores llegan a la llama y explotan. Y no duermas nunca con una estufa o un hornillo de gas encendido: su monóxido de carbono mata sin que se note, aun con la ventana abierta.',
    },
  },
  solventNearBoiler: {
    of: petrolFire,
    text: {
      en: 'Stop, close the can, touch no switch and get out: petrol and solvent fumes creep along the floor to the boiler or heater and explode. Let the room air for a long time, and clean parts only outdoors.',
      pl: 'Przerwij, zamknij pojemnik, nie dotykaj włączników i wyjdź: opary benzyny i rozpuszczalników pełzną po podłodze do pieca i wybuchają. Długo wietrz, a części czyść tylko na zewnątrz.',
      de: 'Hör auf, mach den Behälter zu, fass keinen Schalter an und geh raus: Dämpfe von Benzin und Lösungsmitteln kriechen am Boden bis zur Heizung und explodieren. Lüfte lange und reinige Teile nur im Freien.',
      es: 'Para, cierra el envase, no toques interruptores y sal: los vapores de gasolina y disolvente corren por el suelo hasta la caldera o la estufa y explotan. Ventila un buen rato y limpia las piezas solo al aire libre.',
    },
  },
  petrolFumesInside: {
    of: petrolFire,
    text: {
      en: 'Everybody out now, heater off and doors wide open: petrol fumes creep along the floor, and a heater or a spark makes them explode. Then push the motorcycle outside; nobody heats or sleeps in there while it leaks or smells.',
      pl: 'Niech wszyscy od razu wyjdą, wyłącz ogrzewanie i otwórz szeroko drzwi: opary benzyny pełzną po podłodze i wybuchają od grzejnika lub iskry. Potem wyprowadź motocykl na zewnątrz; dopóki cieknie albo czuć benzynę, nikt tam nie grzeje ani nie śpi.',
      de: 'Alle sofort raus, Heizung aus und Türen weit auf: Benzindämpfe kriechen am Boden und explodieren an einem Heizgerät oder Funken. Schieb dann das Motorrad ins Freie; solange es leckt oder riecht, wird drinnen weder geheizt noch geschlafen.',
      es: 'Todos fuera ya, estufa apagada y puertas bien abiertas: los vapores de gasolina corren por el suelo y explotan con una estufa o una chispa. Después saca la moto; mientras gotee o huela, que nadie duerma ni encienda la estufa ahí dentro.',
    },
  },
  heatedCan: {
    of: petrolFire,
    text: {
      en: "Switch the heater off and get the can away from it: a spray can that is heated bursts, and what is inside goes up in a ball of fire. Let it cool outdoors, away from people; if it bulges or hisses, don't touch it, everybody out.",
      pl: 'Wyłącz grzejnik i zabierz od niego puszkę: podgrzany spray rozrywa, a zawartość wybucha kulą ognia. Niech ostygnie na zewnątrz, z dala od ludzi; jeśli jest wybrzuszony lub syczy, nie dotykaj go i niech wszyscy wyjdą.',
      de: 'Schalt das Heizgerät aus und nimm die Dose davon weg: Eine erhitzte Spraydose platzt, und der Inhalt geht als Feuerball hoch. Lass sie draußen abkühlen, weit weg von Leuten; ist sie gewölbt oder zischt sie, nicht anfassen und alle raus.',
      es: 'Apaga la estufa y aparta el bote de ella: un spray caliente revienta y lo que lleva dentro arde en una bola de fuego. Deja que se enfríe fuera, lejos de la gente; si está hinchado o silba, no lo toques y que salgan todos.',
    },
  },
  refuelHot: {
    of: petrolFire,
    text: {
      en: 'Stop pouring, switch the engine off and let it cool down first: petrol and its fumes catch fire on hot metal or at a spark. Fill up only outdoors, and let spills dry before you start.',
      pl: 'Przerwij tankowanie, zgaś silnik i poczekaj, aż ostygnie: benzyna i jej opary zapalają się od gorącego metalu albo iskry. Tankuj tylko na zewnątrz, a rozlana niech wyschnie, zanim odpalisz.',
      de: 'Hör auf zu tanken, mach den Motor aus und lass ihn erst abkühlen: Benzin und seine Dämpfe entzünden sich an heißem Metall oder einem Funken. Tank nur im Freien, und lass Verschüttetes trocknen, bevor du startest.',
      es: 'Deja de repostar, apaga el motor y espera a que se enfríe: la gasolina y sus vapores prenden con el metal caliente o una chispa. Reposta solo al aire libre y deja secar lo derramado antes de arrancar.',
    },
  },
  siphonedByMouth: {
    of: fuelLeak,
    text: {
      en: 'Never suck petrol through a hose with your mouth: one gulp that gets into the lungs can kill. Use a hand pump, outdoors and with the engine cold. If anyone has swallowed some: no vomiting, ring the poison line; coughing or short of breath: 112.',
      pl: 'Nigdy nie zasysaj benzyny ustami przez wężyk: jeden łyk, który trafi do płuc, może zabić. Użyj ręcznej pompki, na dworze i przy zimnym silniku. Gdy ktoś się napił: nie wywołuj wymiotów, dzwoń do ośrodka toksykologicznego; przy kaszlu lub duszności pod 112.',
      de: 'Saug Benzin nie mit dem Mund an: Ein Schluck, der in die Lunge gerät, kann töten. Nimm eine Handpumpe, im Freien und bei kaltem Motor. Hat jemand etwas geschluckt: nicht erbrechen, Giftnotruf anrufen; bei Husten oder Atemnot die 112.',
      es: 'Nunca saques gasolina chupando con la boca: un trago que llegue a los pulmones puede matar. Usa una bomba manual, al aire libre y con el motor frío. Si alguien ha tragado algo: no provocar el vómito y llamar a toxicología; con tos o falta de aire, al 112.',
    },
  },
  petrolInBottle: {
    of: fuelLeak,
    text: {
      en: 'Pour it into a proper labelled can now and lock it away: sooner or later somebody drinks from it. If anyone has swallowed some: no vomiting, ring the poison line.',
      pl: 'Przelej to od razu do opisanego kanistra i zamknij na klucz: prędzej czy później ktoś się z tego napije. Jeśli ktoś już połknął, nie wywołuj wymiotów i dzwoń do ośrodka toksykologicznego.',
      de: 'Füll es sofort in einen richtigen, beschrifteten Kanister und schließ ihn weg: Früher oder später trinkt sonst jemand davon. Hat jemand etwas geschluckt: nicht erbrechen lassen und den Giftnotruf anrufen.',
      es: 'Pásalo ya a un bidón adecuado con etiqueta y guárdalo bajo llave: tarde o temprano alguien beberá de ahí. Si alguien ha tragado algo, no provoques el vómito y llama a toxicología.',
    },
  },
  swallowedFuel: {
    of: emergency,
    text: {
      en: "Don't vomit, drink no milk and ring the poison line now: it can harm lungs, gullet or kidneys even if all seems fine. Coughing, drowsy or short of breath: call 112.",
      pl: 'Nie wywołuj wymiotów, żadnego mleka i dzwoń od razu do ośrodka toksykologicznego: to może uszkodzić płuca, przełyk lub nerki mimo dobrego samopoczucia. Kaszel, senność lub duszność: dzwoń pod 112.',
      de: 'Nicht erbrechen, keine Milch trinken und sofort den Giftnotruf anrufen: Es kann Lunge, Speiseröhre oder Nieren schaden, auch wenn alles gut scheint. Bei Husten, Schläfrigkeit oder Atemnot ruf die 112.',
      es: 'No provoques el vómito ni des leche y llama ya a toxicología: puede dañar pulmones, esófago o riñones aunque todo parezca bien. Con tos, sueño o falta de aire, llama al 112.',
    },
  },
  petrolOnFire: {
    of: petrolFire,
    text: {
      en: 'Never pour petrol, spirit or diesel on a fire, embers or a warm burner: the flame jumps back into the can and onto you. Use solid firelighters and keep everybody back.',
      pl: 'Nigdy nie lej benzyny, spirytusu ani ropy na ogień, żar czy ciepły palnik: płomień cofa się do pojemnika i na ciebie. Użyj podpałki w kostkach i odsuń wszystkich.',
      de: 'Gieß nie Benzin, Spiritus oder Diesel auf Feuer, Glut oder einen warmen Brenner: Die Flamme schlägt in den Kanister und auf dich zurück. Nimm feste Anzünder und halt alle auf Abstand.',
      es: 'Nunca eches gasolina, alcohol ni gasoil al fuego, a las brasas o a un quemador caliente: la llama vuelve al envase y te alcanza. Usa pastillas sólidas y aparta a todos.',
    },
  },
  fireBurning: {
    of: petrolFire,
    text: {
      en: 'Get everybody out and call 112 now: a fire spreads within seconds. Use an extinguisher or fire blanket only with a free way out behind you, never water on petrol or fat.',
      pl: 'Wyprowadź wszystkich i dzwoń od razu pod 112: ogień rozchodzi się w kilka sekund. Gaśnicy lub koca używaj tylko z wolną drogą ucieczki za plecami, a benzyny i tłuszczu nigdy nie gaś wodą.',
      de: 'Hol alle raus und ruf sofort die 112: Feuer breitet sich in Sekunden aus. Nimm Feuerlöscher oder Löschdecke nur mit freiem Fluchtweg im Rücken, und kipp nie Wasser auf Benzin oder Fett.',
      es: 'Saca a todos y llama ya al 112: el fuego se extiende en segundos. Usa extintor o manta solo con la salida libre a tu espalda, nunca agua sobre gasolina o grasa.',
    },
  },
  petrolStored: {
    of: fuelLeak,
    text: {
      en: 'Move the petrol outside into the shade, in a sound, closed fuel can, far from beds, stoves and sockets: fumes leak out and a spark sets them alight. Air the place well.',
      pl: 'Wynieś benzynę na zewnątrz, do cienia, w szczelnym kanistrze na paliwo, z dala od łóżek, kuchenek i gniazdek: opary się ulatniają i zapalają od jednej iskry. Dobrze wywietrz pomieszczenie.',
      de: 'Stell das Benzin draußen in den Schatten, in einem heilen, geschlossenen Benzinkanister, weit weg von Betten, Kochern und Steckdosen: Dämpfe treten aus, und ein Funke entzündet sie. Lüfte gut durch.',
      es: 'Saca la gasolina a la sombra, en un bidón homologado y bien cerrado, lejos de camas, fogones y enchufes: los vapores se escapan y una chispa los prende. Ventila bien.',
    },
  },
  solventFumes: {
    of: exhaustGas,
    text: {
      en: 'Stop, get out into fresh air and carry on only outdoors with gloves: these fumes go to your head and through the skin. Dizzy, sick or drowsy for longer: call 112.',
      pl: 'Przerwij, wyjdź na świeże powietrze i pracuj dalej tylko na zewnątrz i w rękawicach: takie opary uderzają do głowy i wchodzą przez skórę. Gdy zawroty, mdłości lub senność nie mijają, dzwoń pod 112.',
      de: 'Hör auf, geh an die frische Luft und mach nur draußen und mit Handschuhen weiter: Solche Dämpfe steigen zu Kopf und gehen durch die Haut. Bleibt der Schwindel oder die Übelkeit, ruf die 112.',
      es: 'Para, sal a respirar y sigue únicamente al aire libre y con guantes: estos vapores se suben a la cabeza y pasan por la piel. Si el mareo, las náuseas o el sueño no se van, llama al 112.',
    },
  },
  refuelSparks: {
    of: petrolFire,
    text: {
      en: 'Stop filling up now, close tank and can, and have the grinding or welding next to you stopped: one flying spark sets the petrol fumes alight. Carry on only when no sparks fly and spills have dried.',
      pl: 'Przerwij tankowanie, zamknij bak i kanister i niech sąsiad od razu przestanie ciąć, szlifować albo spawać: jedna iskra zapala opary benzyny. Tankuj dalej dopiero, gdy nic nie iskrzy, a rozlane paliwo wyschło.',
      de: 'Hör sofort auf zu tanken, mach Tank und Kanister zu, und nebenan muss das Flexen oder Schweißen aufhören: Ein einziger Funke entzündet die Benzindämpfe. Tank erst weiter, wenn keine Funken mehr fliegen und Verschüttetes trocken ist.',
      es: 'Deja de repostar ya, cierra depósito y bidón, y que al lado paren de cortar o soldar: una sola chispa prende los vapores de gasolina. Sigue solo cuando no salten chispas y lo derramado esté seco.',
    },
  },
  weldTank: {
    of: petrolFire,
    text: {
      en: "Stop at once, no welding, soldering, grinding or drilling on a tank or beside it: a spark makes the fumes explode, even if it's nearly empty or rinsed. Take tank and fuel well away first; the tank itself is work for a specialist firm.",
      pl: 'Przerwij od razu, żadnego spawania, lutowania, szlifowania ani wiercenia na baku i obok niego: od iskry opary wybuchają, nawet gdy jest prawie pusty albo wypłukany. Najpierw wynieś bak i paliwo daleko stąd; sam bak oddaj firmie od naprawy zbiorników.',
      de: 'Hör sofort auf, kein Schweißen, Löten, Flexen oder Bohren am Tank oder daneben: Ein Funke lässt die Dämpfe explodieren, auch wenn er fast leer oder ausgespült ist. Bring erst Tank und Sprit weit weg; der Tank selbst ist Sache eines Fachbetriebs.',
      es: 'Para ya, nada de soldar, cortar, lijar o taladrar en un depósito o a su lado: una chispa hace explotar los vapores, aunque esté casi vacío o enjuagado. Primero llévate lejos el depósito y la gasolina; el depósito en sí es cosa de un taller especializado.',
    },
  },
}
