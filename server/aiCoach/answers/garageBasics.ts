/** What whoever works on his own motorcycle asks, and what holds for any of them. */

import { anyOf } from '../questions/askingHow'
import { engineAndChain } from './engineAndChain'
import { tireTexts } from './tireTexts'
import { tiedDown } from './tiedDown'
import { asking, type Basic } from './trackDayBasics'

/** The oil of a fork is another thing, and so is what was changed already. */
const ofOtherOil = anyOf([
  'fork|gearbox|did i|have i|smoke|leak\\w*|temperature|press\\w*',
  'gabel\\w*|getriebe\\w*|hab(e)? ich|raucht|leck\\w*|temperatur|druck',
  'widel\\w*|lag|skrzyni|\\w+l[ea]m|dymi|ciekn\\w*|temperatur\\w*|cisnien\\w*',
  'horquilla|caja|cambie|humo|pierde|temperatura|presion\\w*',
])

/**
 * Pairs patterns for common workshop questions with fixed answers in four languages; no rider's
 * records are read here. In each entry written out here, told splits a question into its parts,
 * such as the thing and what is asked about it, and every part lists its wordings per language,
 * without accents. The two oil entries share ofOtherOil in not, which keeps out fork oil, leaks
 * and "when did I". Worn tires exclude "this" and "these", since a question about one particular
 * tire needs more than general signs. A new wording belongs in the right part, in all four
 * languages.
 */
export const garageBasics: Basic[] = [
  tiedDown,
  ...engineAndChain,
  {
    told: [
      anyOf([
        'valves?( clearances?| gaps?| lash)?|shims?',
        'ventil(e|en|spiel|spiele)?|shims?',
        'zawor\\w*|luz\\w* zaworow\\w*|plytk\\w*',
        'valvulas?|taques|reglaje de valvulas',
      ]),
      anyOf([
        'tdc|top dead|crank\\w*|cold|warm|hot|piston|how (do|to|can|should)',
        'ot|oberer? totpunkt|oberen totpunkt|kurbelwelle|kalt\\w*|warm\\w*|kolben|wie (\\w+ ){0,3}(pruf|mess|stell|kontrollier|check)\\w*',
        'gmp|gornym|martw\\w*|wal(u|em)?|zimn\\w*|ciepl\\w*|goracy\\w*|tlok\\w*|jak (\\w+ ){0,3}(sprawdz|mierz|zmierz|ustaw|regul)\\w*',
        'pms|punto muerto|ciguenal|frio|caliente|piston|como (\\w+ ){0,3}(mid|mir|ajust|revis|compruebo|regul)\\w*',
      ]),
      asking,
    ],
    text: {
      en: 'Check the valves with the engine cold, ideally overnight, and with that cylinder at top dead centre on its compression stroke: then both cams point away from the valves. The feeler gauge that just slides between cam and tappet is the clearance. The manual has the values and the interval; if one is out, it takes another shim.',
      pl: 'Luzy zaworowe sprawdza się na zimnym silniku, najlepiej po nocy, z wałem w górnym martwym punkcie tego cylindra na końcu sprężania: wtedy krzywki nie naciskają zaworów. Luz to ten listek szczelinomierza, który jeszcze wchodzi między krzywkę a szklankę. Wartości i odstępy podaje instrukcja; gdy luz jest poza nimi, potrzebna jest inna płytka.',
      de: 'Das Ventilspiel prüfst du bei kaltem Motor, am besten nach einer Nacht, und mit diesem Zylinder im oberen Totpunkt der Verdichtung: Dann zeigen die Nocken von den Ventilen weg. Das Blatt der Fühlerlehre, das gerade noch zwischen Nocken und Tassenstößel gleitet, ist das Spiel. Werte und Intervall stehen im Handbuch; stimmt ein Wert nicht, braucht es ein anderes Plättchen.',
      es: 'El juego de válvulas se mide con el motor frío, mejor tras una noche, y con ese cilindro en el punto muerto superior de compresión: así las levas no pisan las válvulas. El juego es la galga que pasa justo entre la leva y el taqué. Los valores y el intervalo están en el manual; si uno no cuadra, hace falta otra pastilla de reglaje.',
    },
  },
  {
    told: [
      anyOf(['oil', '(motor)?ol(stand|wechsel)?', 'olej\\w*|poziom\\w* oleju', 'aceite']),
      anyOf([
        '(how|where) (do|can|should|to) (\\w+ ){0,3}(check|read|measure)|check (\\w+ ){0,3}oil level',
        '(wie|wo) (\\w+ ){0,3}(pruf|mess|check|kontrollier|les)\\w*|(olstand|ol) (\\w+ )?(prufen|messen|checken|kontrollieren)',
        'jak (\\w+ ){0,3}(sprawdz|zmierz|mierz)\\w*',
        'como (\\w+ ){0,2}(mir|mid|revis|compr|comprueb)\\w*',
      ]),
    ],
    not: ofOtherOil,
    text: {
      en: 'Check the oil with the engine warm: let it run for a few minutes, switch it off, wait two or three minutes and hold the motorcycle upright on level ground. The level belongs between the two marks. Some manuals want it cold: they count.',
      pl: 'Poziom oleju sprawdzaj na ciepłym silniku: niech popracuje kilka minut, zgaś go, odczekaj dwie, trzy minuty i postaw motocykl pionowo na równym. Poziom ma być między dwoma znakami. Niektóre instrukcje każą mierzyć na zimno: to one się liczą.',
      de: 'Den Ölstand prüfst du bei warmem Motor: ein paar Minuten laufen lassen, abstellen, zwei, drei Minuten warten und das Motorrad auf ebenem Boden gerade halten. Er gehört zwischen die beiden Marken. Manche Handbücher wollen es kalt: Dann gilt das.',
      es: 'El nivel de aceite se mira con el motor caliente: déjalo en marcha unos minutos, apágalo, espera dos o tres y pon la moto recta en llano. Debe quedar entre las dos marcas. Algunos manuales lo piden en frío: entonces vale eso.',
    },
  },
  {
    told: [
      anyOf([
        '(chang\\w*|drain\\w*|do) (\\w+ ){0,3}oil|oil change',
        'ol(wechsel)? (\\w+ ){0,3}(wechs\\w*|ablass\\w*|warm|kalt)|(wechs\\w*|ablass\\w*) (\\w+ ){0,3}ol',
        '(wymien|zmien|spuszcz|spusc)\\w* (\\w+ ){0,2}olej\\w*|olej\\w* (\\w+ ){0,2}(wymien|zmien|spuszcz|spusc)\\w*',
        '(cambi|vaci|sac)\\w* (\\w+ ){0,3}aceite|aceite (\\w+ ){0,2}(cambi|vaci|sac)\\w*',
      ]),
      anyOf([
        '(warm|hot) or (\\w+ )?cold|cold or (\\w+ )?(warm|hot)',
        '(warm|heiss)\\w* oder (\\w+ )?kalt\\w*|kalt\\w* oder (\\w+ )?(warm|heiss)\\w*',
        '(na )?(ciepl|gorac)\\w* czy (na )?zimn\\w*|(na )?zimn\\w* czy (na )?(ciepl|gorac)\\w*',
        '(en )?caliente o (en )?frio|(en )?frio o (en )?caliente',
      ]),
    ],
    not: ofOtherOil,
    text: {
      en: 'Change the oil with the engine warm, not hot: let it run for about five minutes, then it drains well and takes the dirt along. Fresh filter and sealing washer, fill up, run it briefly, and check the level.',
      pl: 'Olej wymieniaj na ciepłym silniku, ale nie gorącym: niech popracuje około pięciu minut, wtedy dobrze spływa i zabiera brud. Nowy filtr i uszczelka korka, wlej olej, krótko uruchom silnik i sprawdź poziom.',
      de: 'Wechsle das Öl bei warmem Motor, nicht bei heißem: Lass ihn etwa fünf Minuten laufen, dann läuft es gut ab und nimmt den Schmutz mit. Neuer Filter und Dichtring, auffüllen, kurz laufen lassen und den Stand prüfen.',
      es: 'Cambia el aceite con el motor templado, no ardiendo: déjalo en marcha unos cinco minutos, así sale bien y arrastra la suciedad. Filtro y arandela nuevos, rellena, arráncalo un momento y mira el nivel.',
    },
  },
  {
    told: [
      anyOf([
        '(recogni[sz]e|know|tell|see|spot|signs?) [\\w |]{0,30}(worn|finished|done|past it)',
        '(erkenn|seh|merk|weiss)\\w* [\\w |]{0,30}(abgefahren|verschlissen|abgenutzt|fertig|runter)\\w*',
        '(rozpozna|pozna|wie|wida)\\w* [\\w |]{0,30}(zuzyt|zjechan|start|do wyrzuc|skonczon)\\w*',
        '(reconoc\\w*|reconozco|se|saber|sabe|noto|nota|ve|cuando) [\\w |]{0,30}(gastad|desgastad|acabad)\\w*',
      ]),
      anyOf([
        'tires?|tyres?|slicks?',
        '\\w*reifen|slicks?',
        'opon\\w*|slick\\w*',
        'neumaticos?|gomas?|slicks?',
      ]),
    ],
    not: anyOf(['this|these', 'diese\\w*', 'ta|te|tej', 'este|estos|esta|estas']),
    text: tireTexts.wornSigns,
  },
  {
    told: [
      anyOf(['why', 'warum|wieso|weshalb', 'dlaczego|czemu', 'por que']),
      anyOf([
        'rear (\\w+ ){0,5}(less|lower) (\\w+ ){0,3}(pressure|air|bar)|(less|lower) (\\w+ )?(pressure|air) (\\w+ ){0,4}rear',
        '(hinterreifen|hinterrad|hinten|heck) (\\w+ ){0,4}(weniger|niedriger\\w*) (\\w+ )?(\\w*druck|luft|bar)|(weniger|niedriger\\w*) (\\w+ )?(\\w*druck|luft) (\\w+ ){0,3}hinten',
        '(tyl|tylna|tylu|tylnej) (\\w+ ){0,4}(mniej\\w*|nizsz\\w*) (\\w+ )?(cisnieni\\w*|powietrza)|(mniej\\w*|nizsz\\w*) cisnieni\\w* (\\w+ ){0,3}tyl\\w*',
        '(trasero|trasera|detras|atras) (\\w+ ){0,4}(menos) (\\w+ )?(presion|aire)|menos (presion|aire) (\\w+ ){0,4}(trasero|trasera|detras|atras)',
      ]),
    ],
    text: {
      en: 'Because the rear tire is wider and puts the drive down: with less pressure it lays more rubber on the track. The front needs more, to hold its shape under braking and steer precisely. That is so with track tires; the maker’s figures count.',
      pl: 'Bo tylna opona jest szersza i przenosi napęd: przy niższym ciśnieniu kładzie na tor więcej gumy. Przód potrzebuje więcej, żeby trzymać kształt na hamowaniu i precyzyjnie skręcać. Tak jest w oponach torowych; liczą się wartości producenta.',
      de: 'Weil der Hinterreifen breiter ist und den Antrieb überträgt: Mit weniger Druck liegt mehr Gummi auf. Vorne braucht es mehr, damit der Reifen beim Bremsen die Form hält und genau lenkt. So ist es bei Rennstreckenreifen; es gelten die Werte des Herstellers.',
      es: 'Porque el trasero es más ancho y transmite la tracción: con menos presión apoya más goma. El delantero necesita más para no deformarse al frenar y girar con precisión. Es así en neumáticos de circuito; cuentan los valores del fabricante.',
    },
  },
  {
    told: [
      anyOf([
        'how (long|old) (can|do|does|may|will|should)',
        'ab wann|wie alt (darf|kann)|wie ?lange? (kann|kannst|darf|halt\\w*|soll\\w*)',
        'jak star\\w+ (moze|moga)|od kiedy|kiedy (\\w+ )?jest|jak dlugo (\\w+ )?(mozna|moge|wytrzym\\w*|moga|moze)',
        'a partir de cuando|cuando (\\w+ ){0,3}es|cuanto( tiempo|s anos)? (\\w+ )?(puedo|puede|pueden|dura|duran|aguanta)',
      ]),
      anyOf([
        'tires?|tyres?|slicks?',
        '\\w*reifen|slicks?',
        'opon\\w*|slick\\w*',
        'neumaticos?|gomas?|slicks?',
      ]),
      anyOf([
        'old|stor(e|ed|ing|age)|(keep|kept) (\\w+ ){0,3}(garage|shelf|cellar)',
        'zu alt|wie alt|\\w*lager\\w*|aufheben|aufbewahr\\w*',
        'star[ay]|\\w*przechow\\w*|trzymac|lezec',
        'viej[oa]|anos|guard(ar|o|arl[oa]s?)|almacen(ar|o)',
      ]),
    ],
    text: {
      en: 'At most about five years from its date of manufacture, if it was kept dark, cool and dry; a slick is at its best for two to three. The maker’s figure counts. The date is on the side wall: week and year in four digits. Once the rubber is hard, shiny or cracked, don’t ride it, and one that has been hot ages sooner.',
      pl: 'Najwyżej około pięciu lat od daty produkcji, jeśli leżała w ciemnym, chłodnym i suchym miejscu; slick jest najlepszy przez dwa, trzy lata. Liczą się dane producenta. Data jest na boku opony: tydzień i rok, cztery cyfry. Na twardej, błyszczącej albo popękanej gumie nie jedź, a raz rozgrzana starzeje się szybciej.',
      de: 'Höchstens rund fünf Jahre ab Herstellung, wenn er dunkel, kühl und trocken lag; ein Slick ist zwei bis drei Jahre lang am besten. Es gilt, was der Hersteller sagt. Das Datum steht auf der Flanke: Woche und Jahr in vier Ziffern. Ist das Gummi hart, glänzend oder rissig, fahr ihn nicht mehr; einmal heiß gefahren, altert er schneller.',
      es: 'Como mucho unos cinco años desde su fabricación, si estuvo a oscuras, en un sitio fresco y seco; un slick rinde mejor los dos o tres primeros. Cuenta lo que diga el fabricante. La fecha está en el flanco: semana y año, en cuatro cifras. Si la goma está dura, brillante o agrietada, no ruedes con él; uno ya usado en caliente envejece antes.',
    },
  },
]
