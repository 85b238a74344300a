/** Dangerous situations of electricity, children and animals in the paddock, by the labels of their examples. */

import { emergency } from '../emergencies'
import { childAlone, reckless } from '../recklessDangers'
import { track, trackside, transport } from '../siteDangers'
import { badPower, exhaustGas } from '../workshopDangers'
import type { Situation } from '../situationOf'

/**
 * Pairs each label with the danger it belongs to and ready-written advice in English, Polish,
 * German and Spanish; there is no logic here, only data. Several labels can share one imported
 * danger: the seven mains and generator cases all point to `badPower`, so the label alone decides
 * which wording applies. Keys are plain strings, so the compiler won't notice a renamed or
 * misspelt label, and an unknown one yields undefined at run time. Keep the order of steps when
 * editing or translating: `cableWet` and `childNearPower` cut the power at the fuse before anyone
 * unplugs a cable or reaches for the child.
 */
export const camp: Record<string, Situation> = {
  bareCable: {
    of: badPower,
    text: {
      en: 'Pull the plug and never use it again, tape or no tape: the next shock from a bare wire can kill. If the heart stumbles or a hand stays numb, see a doctor today; chest pain or fainting: 112.',
      pl: 'Wyjmij wtyczkę i nigdy więcej tego nie używaj, taśma nic nie daje: następne kopnięcie z gołego przewodu może zabić. Serce się potyka albo dłoń drętwieje: dziś do lekarza; ból w klatce lub omdlenie: 112.',
      de: 'Zieh den Stecker und nimm es nie wieder, auch nicht mit Isolierband: Der nächste Schlag aus einem blanken Kabel kann töten. Stolpert das Herz oder bleibt die Hand taub, geh heute zum Arzt; bei Brustschmerzen oder Ohnmacht 112.',
      es: 'Desenchúfalo y no lo uses nunca más, ni con cinta: la próxima descarga de un cable pelado puede matar. Si el corazón va raro o la mano sigue dormida, ve hoy al médico; con dolor de pecho o desmayo, 112.',
    },
  },
  tingling: {
    of: badPower,
    text: {
      en: "Don't touch it again and switch the power off at the fuse: a tingle means live metal, and the next shock can kill. Heart stumbling, dizzy or unwell after a shock: call 112.",
      pl: 'Nie dotykaj tego więcej i wyłącz bezpiecznik: mrowienie znaczy, że metal jest pod napięciem, a następne kopnięcie może zabić. Kołatanie serca, zawroty głowy lub złe samopoczucie: dzwoń pod 112.',
      de: 'Fass es nicht mehr an und schalte den Strom an der Sicherung ab: Kribbeln heißt, das Metall steht unter Strom, und der nächste Schlag kann töten. Bei Herzstolpern, Schwindel oder Unwohlsein ruf die 112.',
      es: 'No lo toques más y corta la luz en el cuadro: un cosquilleo significa que el metal tiene corriente, y la próxima descarga puede matar. Si tras una descarga hay mareo o el corazón va raro, llama al 112.',
    },
  },
  cableDrum: {
    of: badPower,
    text: {
      en: 'Switch off, unplug and let it cool, then unroll the cable fully and plug in fewer devices: overloaded or damaged cables catch fire. Throw out any that are melted, brown or taped.',
      pl: 'Wyłącz wszystko, wyjmij wtyczkę i poczekaj, aż ostygnie, potem rozwiń kabel do końca i podłącz mniej urządzeń: przeciążony lub uszkodzony kabel może się zapalić. Stopiony, zbrązowiały lub sklejony taśmą wyrzuć.',
      de: 'Schalte aus, zieh den Stecker, lass alles abkühlen, roll dann das Kabel ganz ab und häng weniger Geräte dran: Überlastete oder kaputte Kabel fangen Feuer. Verschmorte oder geklebte Kabel wirf weg.',
      es: 'Apaga, desenchufa y deja enfriar, luego desenrolla todo el cable y conecta menos aparatos: un cable sobrecargado o dañado se incendia. Si está derretido, quemado o con cinta, tíralo.',
    },
  },
  fuseBridged: {
    of: badPower,
    text: {
      en: 'Switch the power off and put the right fuse or switch back in: without it nothing stops a fire or a deadly shock. If it trips again, let an electrician find the fault first.',
      pl: 'Wyłącz prąd i załóż z powrotem właściwy bezpiecznik lub wyłącznik: bez niego nic nie zatrzyma pożaru ani śmiertelnego porażenia. Jeśli znów wybije, niech elektryk znajdzie usterkę.',
      de: 'Schalte den Strom ab und setz die richtige Sicherung oder den Schalter wieder ein: Ohne sie stoppt nichts einen Brand oder tödlichen Schlag. Löst sie wieder aus, lass den Fehler erst vom Elektriker suchen.',
      es: 'Corta la corriente y vuelve a poner el fusible o interruptor correcto: sin él nada frena un incendio o una descarga mortal. Si vuelve a saltar, que un electricista busque el fallo.',
    },
  },
  cableWet: {
    of: badPower,
    text: {
      en: "Don't touch it, switch the power off at the fuse first: wet plugs and cables can kill, above all barefoot. Only then unplug, dry everything and put it up off the ground.",
      pl: 'Nie dotykaj tego, najpierw wyłącz bezpiecznik: mokre wtyczki i kable mogą zabić, zwłaszcza na bosaka. Dopiero potem wyjmij wtyczkę, wszystko wysusz i połóż wyżej, nie na ziemi.',
      de: 'Fass nichts an, schalte zuerst den Strom an der Sicherung ab: Nasse Stecker und Kabel können töten, vor allem barfuß. Erst danach Stecker ziehen, alles trocknen und vom Boden weg hochlegen.',
      es: 'No toques nada, corta primero la luz en el cuadro: los enchufes y cables mojados pueden matar, sobre todo descalzo. Después desenchufa, sécalo todo y ponlo en alto.',
    },
  },
  childNearPower: {
    of: badPower,
    text: {
      en: 'Switch the power off at the fuse first, then get the child away from there: in the wet, a plug, cable or tire warmer under power can kill. Switch it on again only when all is dry and out of reach of children.',
      pl: 'Najpierw wyłącz prąd bezpiecznikiem, potem zabierz stamtąd dziecko: tam, gdzie mokro, wtyczka, kabel albo koc grzewczy pod napięciem może zabić. Włącz go znowu dopiero, gdy wszystko jest suche i poza zasięgiem dzieci.',
      de: 'Schalt zuerst den Strom an der Sicherung ab, dann hol das Kind dort weg: Im Nassen können Stecker, Kabel und Reifenwärmer unter Strom töten. Schalt ihn erst wieder ein, wenn alles trocken ist und kein Kind mehr hinkommt.',
      es: 'Corta primero la luz en el cuadro y luego aparta de ahí al niño: con todo mojado, un enchufe, un cable o un calentador con corriente puede matar. Vuelve a darla solo cuando todo esté seco y lejos de los niños.',
    },
  },
  generatorWrong: {
    of: badPower,
    text: {
      en: 'Switch the generator off now: in the rain it can shock you, petrol on a hot engine burns, and feeding a socket can kill others on the line. Keep it dry, refuel it cold, never feed a socket.',
      pl: 'Wyłącz od razu agregat: w deszczu może porazić, benzyna na gorącym silniku się zapala, a prąd puszczony w gniazdko może zabić innych. Trzymaj go w suchym miejscu, tankuj zimny i nigdy nie podłączaj do gniazdka.',
      de: 'Schalte den Stromerzeuger jetzt aus: Im Regen gibt er Stromschläge, Benzin auf heißem Motor brennt, und Einspeisen kann andere töten. Halt ihn trocken, tank ihn nur kalt und speise nie in eine Steckdose ein.',
      es: 'Apaga ya el generador: con lluvia da descargas, la gasolina arde en el motor caliente y alimentar un enchufe puede matar a otros. Tenlo seco, repóstalo frío y nunca lo conectes a un enchufe.',
    },
  },
  dryIce: {
    of: exhaustGas,
    text: {
      en: "Get the dry ice out and everybody into fresh air: it turns into a gas you can't smell that chokes you, even in your sleep. Headache, dizzy or short of breath: call 112.",
      pl: 'Wynieś suchy lód na zewnątrz, a wszyscy niech wyjdą na świeże powietrze: lód zamienia się w gaz bez zapachu, który dusi, także we śnie. Ból głowy, zawroty lub duszność: dzwoń pod 112.',
      de: 'Bring das Trockeneis ins Freie und alle an die frische Luft: Es wird zu einem Gas, das man nicht riecht und an dem man erstickt, auch im Schlaf. Bei Kopfweh, Schwindel oder Atemnot ruf die 112.',
      es: 'Saca fuera el hielo seco y que todos salgan al aire libre: se convierte en un gas sin olor que asfixia, incluso durmiendo. Si hay dolor de cabeza, mareo o falta de aire, llama al 112.',
    },
  },
  stormTent: {
    of: track,
    text: {
      en: 'Get into a car or a solid building now: lightning kills in tents, under gazebos and trees, at fences and on grandstands. Stay inside until 30 minutes after the last thunder.',
      pl: 'Schroń się od razu w samochodzie lub solidnym budynku: piorun zabija w namiotach, pod wiatami i drzewami, przy płotach i na trybunach. Zostań tam jeszcze 30 minut po ostatnim grzmocie.',
      de: 'Geh jetzt ins Auto oder in ein festes Gebäude: Blitze töten in Zelten, unter Pavillons und Bäumen, an Zäunen und auf Tribünen. Bleib drin bis 30 Minuten nach dem letzten Donner.',
      es: 'Métete ya en un coche o en un edificio sólido: los rayos matan en carpas, bajo árboles, junto a vallas y en las gradas. Quédate dentro hasta 30 minutos después del último trueno.',
    },
  },
  windGazebo: {
    of: transport,
    text: {
      en: "Take gazebo, awning and umbrellas down now or tie them to heavy weights: a gust throws them through the paddock into people and motorcycles. Don't hold on by hand, it lifts you too.",
      pl: 'Złóż teraz namiot, markizę i parasole albo przywiąż je do ciężarów: podmuch ciska nimi po padoku w ludzi i motocykle. Nie trzymaj ich rękami, bo porwie też ciebie.',
      de: 'Bau Pavillon, Markise und Schirme jetzt ab oder binde sie an schwere Gewichte: Eine Böe schleudert sie durchs Fahrerlager in Leute und Motorräder. Halt sie nicht mit der Hand fest, sonst reißt es dich mit.',
      es: 'Recoge ya la carpa, el toldo y las sombrillas o átalos a pesos grandes: una racha los lanza por el paddock contra gente y motos. No los sujetes a mano, el viento te levanta a ti también.',
    },
  },
  childInCar: {
    of: childAlone,
    text: {
      en: 'Go there now and get them out, or stay with them: left alone in a car or tent, a child or animal can die within minutes from heat, cold or traffic. Limp, confused or hard to wake: call 112.',
      pl: 'Idź tam od razu i wyciągnij dziecko lub zwierzę albo przy nim zostań: samo w aucie czy namiocie może w kilka minut zginąć z gorąca, zimna lub pod kołami. Gdy jest wiotkie albo trudno je dobudzić, dzwoń pod 112.',
      de: 'Geh jetzt hin und hol Kind oder Tier raus, oder bleib dabei: Allein im Auto oder Zelt können sie in Minuten durch Hitze, Kälte oder Verkehr sterben. Sind sie schlaff, verwirrt oder kaum zu wecken, ruf die 112.',
      es: 'Ve ya y sácalos de ahí, o quédate con ellos: un niño o un animal solo en un coche o una tienda puede morir en minutos por calor, frío o tráfico. Si está flojo, confuso o no despierta, llama al 112.',
    },
  },
  dogPoisoned: {
    of: emergency,
    text: {
      en: "Call a vet now and go there, even if the animal seems lively: many poisons only show when it's almost too late. Don't make it vomit on your own, and take the packaging with you.",
      pl: 'Zadzwoń od razu do weterynarza i jedź tam, nawet jeśli zwierzak jest żwawy: skutki wielu trucizn widać dopiero, gdy jest prawie za późno. Nie wywołuj wymiotów na własną rękę i zabierz opakowanie.',
      de: 'Ruf jetzt in einer Tierarztpraxis an und fahr hin, auch wenn das Tier munter wirkt: Viele Gifte zeigen sich erst, wenn es fast zu spät ist. Bring es nicht selbst zum Erbrechen und nimm die Packung mit.',
      es: 'Llama ya a un veterinario y lleva allí al animal, aunque parezca estar bien: muchos venenos no se notan hasta que casi es tarde. No le provoques el vómito por tu cuenta y llévate el envase.',
    },
  },
  dogLoose: {
    of: trackside,
    text: {
      en: "Hold the dog or child yourself, far from track and pit lane, and never tie a lead to a motorcycle or stand: one leap can kill them and a rider. Already on track: tell a marshal, don't chase.",
      pl: 'Trzymaj psa lub dziecko przy sobie, z dala od toru i boksów, a smyczy nie wiąż do motocykla ani stojaka: jeden skok może zabić i ich, i kogoś na motocyklu. Gdy są już na torze, powiedz obsłudze, nie goń.',
      de: 'Halt Hund oder Kind selbst fest, weit weg von Strecke und Boxengasse, und binde keine Leine an Motorrad oder Ständer: Ein Sprung kann sie und andere töten. Schon auf der Strecke: Posten rufen, nicht hinterherlaufen.',
      es: 'Sujeta tú al perro o al niño, lejos de pista y boxes, y no ates la correa a la moto ni al caballete: un salto puede matarlos a ellos y a un piloto. Si ya está en pista, avisa a un comisario y no corras detrás.',
    },
  },
  childOnBike: {
    of: childAlone,
    text: {
      en: "Stop the ride and get the child off: van drivers and riders don't see small ones in the paddock, and without a helmet even a slow fall can kill. Never on the tank or a big bike; on a small one of its own only in full gear, away from all traffic.",
      pl: 'Przerwij tę jazdę i zsadź dziecko: w padoku kierowcy nie widzą maluchów, a bez kasku nawet upadek przy małej prędkości może zabić. Nigdy na baku ani na dużym motocyklu; na własnym małym tylko w pełnym stroju, z dala od wszelkiego ruchu.',
      de: 'Stopp die Fahrt und hol das Kind runter: Im Fahrerlager übersieht man die Kleinen, und ohne Helm kann auch ein langsamer Sturz töten. Nie auf dem Tank oder einem großen Motorrad, auf dem eigenen kleinen nur mit voller Ausrüstung und weitab vom Verkehr.',
      es: 'Para esa moto y baja al niño: en el paddock nadie ve a los pequeños, y sin casco hasta una caída lenta puede matar. Nunca en el depósito ni en una moto grande; en una pequeña propia, solo con equipo completo y lejos de todo el tráfico.',
    },
  },
  childLost: {
    of: childAlone,
    text: {
      en: 'Tell race control or a marshal now so that they call it out and stop the traffic: near track, vans and water minutes count. One of you waits where they were last seen; not found soon: 112.',
      pl: 'Od razu powiadom obsługę toru lub organizatora, niech to ogłoszą i wstrzymają ruch: przy torze, busach i wodzie liczą się minuty. Ktoś niech czeka w ostatnim znanym miejscu; gdy szybko nie ma śladu, dzwoń pod 112.',
      de: 'Sag es jetzt der Rennleitung oder einem Posten, damit sie es durchsagen und den Verkehr stoppen: An Strecke und Wasser zählt jede Minute. Jemand wartet am letzten Ort; bleibt die Suche erfolglos, ruf bald die 112.',
      es: 'Avisa ya a dirección de carrera o a un comisario para que lo anuncien y paren el tráfico: cerca de pista y agua cada minuto cuenta. Que alguien espere en el último sitio donde se le vio; si no aparece pronto, 112.',
    },
  },
  campWater: {
    of: reckless,
    text: {
      en: 'Stay out of the water and off the ice: alcohol, heat and sudden cold drown even good swimmers, and a dive can break your neck. Somebody in trouble: call 112 and throw something that floats.',
      pl: 'Nie wchodź do wody ani na lód: po alkoholu, w upale i od nagłego zimna toną nawet dobrzy pływacy, a skok na główkę może złamać kark. Gdy ktoś się topi, dzwoń pod 112 i rzuć mu coś, co pływa.',
      de: 'Geh nicht ins Wasser und nicht aufs Eis: Durch Alkohol, Hitze oder Kälteschock ertrinken auch gute Schwimmer, und ein Kopfsprung kann das Genick brechen. Ist jemand in Not, ruf die 112 und wirf etwas hin, das schwimmt.',
      es: 'No te metas en el agua ni pises el hielo: alcohol, calor y frío de golpe ahogan hasta a buenos nadadores, y tirarse de cabeza puede partir el cuello. Si alguien se ahoga, llama al 112 y lánzale algo que flote.',
    },
  },
}
