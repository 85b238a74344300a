/** How a motorcycle stands safely on a trailer or in a van. */

import { anyOf } from '../questions/askingHow'
import type { Basic } from './trackDayBasics'

/**
 * The alternatives come in the order English, German, Polish, Spanish and hold no accents, so they
 * fit only text that has been folded the same way. A bounded run of free words may stand between
 * the question word and the verb: "how do i strap" has two of the six that English allows. German
 * gets eight because its verb, or the split-off "fest", comes at the end: "wie mache ich das
 * motorrad auf dem anhanger fest" has seven words in between and still fits, while with nine it
 * would not.
 */
const howToTie = anyOf([
  'how (\\w+ ){0,6}(strap\\w*|tie|tied|secure|secured|fasten|lash|transport|carry)|(best|right|safest) way to (\\w+ )?(strap|tie|secure|fasten|transport|carry)|how many (\\w+ )?straps',
  'wie (\\w+ ){0,8}(\\w*zurr\\w*|fest(bind\\w*|mach\\w*)?|bind\\w*|sichere?|sichern|befestig\\w*|transportier\\w*)|wie ?viele (spann|zurr)?gurte',
  '(jak|czym) (\\w+ ){0,5}(przypi\\w*|(za|przy)?mocowa\\w*|zabezpiecz\\w*|przywiaz\\w*|przewiez\\w*|przewoz\\w*)|(ile|jakie) (\\w+ )?pas(y|ow)',
  'como (\\w+ ){0,4}(ato|atar|amarr\\w*|sujet\\w*|fij\\w*|asegur\\w*|llev(o|ar)|transport\\w*)|cuantas (\\w+ )?cinchas',
])
/**
 * Names the vehicle or the straps but asks nothing, so a statement about a trailer fits as well as
 * a question. The open ends let compounds through: "motorradanhanger" and "spanngurte" both fit,
 * whereas the bare "hanger" has to be listed apart because the longer pattern needs the "an"
 * before it.
 */
const loaded = anyOf([
  'trailers?|vans?|(pick ?up|truck) bed|straps?|strapped',
  '\\w*anhanger\\w*|hanger|transporter\\w*|bus|sprinter|kastenwagen|lieferwagen|\\w*gurt\\w*',
  'przyczep\\w*|lawe(cie|ta|te)|bus(ie|a|em)?|furgon\\w*|dostawcz\\w*|pas(y|ow|ami)',
  'remolque\\w*|furgo\\w*|trailer|cinchas?',
])
/**
 * Stands beside howToTie under `together` because verbs such as carry, secure or transport don't
 * tell what is being moved: "how do i carry" could go on with tools or fuel. Two models are listed
 * by name, since riders often say these in place of "bike"; a further model needs its own entry.
 */
const motorcycle = anyOf([
  '(motor)?bikes?|motorcycles?|r6|fireblade',
  'motorr[ae]d\\w*|bikes?|maschinen?|moped\\w*|moto',
  'motocykl\\w*|moto\\w*|maszyn\\w*',
  'motos?|motocicletas?',
])

/**
 * Holds data only. `loaded` fits many questions that aren't about tying, so `not` lists the words
 * of other subjects: "what does it cost to rent a trailer" has a trailer in it, but also "cost"
 * and "rent". The entries of `more` go into one detail each: how tight, stand and gear, how many
 * straps. They repeat figures of the main text, so these must change together and in all four
 * languages: the fork sunk by half is in the main text and the first entry, the four points are
 * the four straps of the last.
 */
export const tiedDown: Basic = {
  told: [loaded],
  together: [howToTie, motorcycle],
  not: anyOf([
    'cost|rent|hire|price|packed|list|lost|broke\\w*|insur\\w*|licen[cs]e|did i|overnight|stolen|lock|no (van|trailer)|without a (van|trailer)',
    'kost\\w*|miet\\w*|preis|eingepackt|liste|verloren|kaputt|versicher\\w*|fuhrerschein|hab ich|nachts|uber nacht|geklaut|diebstahl|kein\\w* (anhanger|hanger|bus|transporter)',
    'koszt\\w*|wynaj\\w*|cena|spakowa\\w*|list\\w*|zgub\\w*|zepsu\\w*|ubezpiecz\\w*|praw\\w* jazdy|\\w+l[ea]m|na noc|kradzie\\w*|nie mam',
    'cuesta\\w*|alquil\\w*|precio|lista|perdi\\w*|rot[oa]|seguro|carnet|hice|noche|rob(o|ar|en)|no tengo',
  ]),
  text: {
    en: 'Push the front wheel into a chock and strap the motorcycle at four points: in front from the lower fork clamp forwards and down to both sides until the fork has sunk by about half, behind from the frame or the pegs down to both sides. Take it off its stand, and don’t hook into the handlebar ends, hoses or cables. Tighten the straps again after some ten kilometres.',
    pl: 'Wprowadź przednie koło w blokadę i przypnij motocykl w czterech punktach: z przodu od dolnej półki widelca w przód i w dół na obie strony, aż widelec ugnie się mniej więcej do połowy, z tyłu od ramy albo podnóżków w dół na obie strony. Ma stać na kołach, nie na podnóżku; nie zaczepiaj pasów o końce kierownicy, przewody ani linki. Po kilkunastu kilometrach dociągnij pasy.',
    de: 'Schieb das Vorderrad in eine Wippe und verzurr das Motorrad an vier Punkten: vorn von der unteren Gabelbrücke schräg nach vorn unten zu beiden Seiten, bis die Gabel etwa halb eingetaucht ist, hinten vom Rahmen oder den Rasten nach unten zu beiden Seiten. Es steht auf den Rädern, nicht auf dem Ständer; häng nichts an Lenkerenden, Schläuchen oder Zügen ein. Zieh die Gurte nach gut zehn Kilometern nach.',
    es: 'Mete la rueda delantera en un calzo y ata la moto por cuatro puntos: delante, desde la tija inferior hacia delante y abajo a ambos lados, hasta que la horquilla baje más o menos la mitad; detrás, desde el chasis o las estriberas hacia abajo a ambos lados. Va sobre sus ruedas, sin caballete, y nada enganchado a las puntas del manillar, latiguillos o cables. Tras unos diez kilómetros, vuelve a tensar las cinchas.',
  },
  more: [
    {
      said: anyOf([
        'tight\\w*|hard|firm\\w*',
        'wie fest|stramm|straff',
        'jak mocno|mocno',
        'fuerte|tens[ao]s?|apret\\w*',
      ]),
      text: {
        en: 'Tight enough that the fork has sunk by about half and the motorcycle no longer moves when you push it from the side. Pressed down fully, it may harm the fork seals.',
        pl: 'Tak mocno, żeby widelec ugiął się mniej więcej do połowy, a motocykl nie ruszał się przy pchnięciu z boku. Ściśnięty do końca może stracić uszczelniacze.',
        de: 'So fest, dass die Gabel etwa halb eingetaucht ist und sich das Motorrad nicht mehr bewegt, wenn du seitlich drückst. Ganz zusammengezogen leiden die Gabeldichtringe.',
        es: 'Lo bastante para que la horquilla baje más o menos la mitad y la moto no se mueva si la empujas de lado. Hundida del todo, sufren los retenes.',
      },
    },
    {
      said: anyOf([
        'stands?|gear',
        '(seiten)?stander|gang',
        'podnozk\\w*|stojak\\w*|stopk\\w*|bieg\\w*',
        'caballete|pata( de cabra)?|marcha',
      ]),
      text: {
        en: 'Off the stand, on both wheels, with first gear in: a stand can bend or slip as soon as the suspension moves.',
        pl: 'Bez podnóżka, na obu kołach i na pierwszym biegu: podnóżek może się wygiąć albo ześlizgnąć, gdy zawieszenie pracuje.',
        de: 'Ohne Ständer, auf beiden Rädern und mit eingelegtem ersten Gang: Ein Ständer kann sich verbiegen oder wegrutschen, sobald die Federung arbeitet.',
        es: 'Sin caballete, sobre las dos ruedas y con la primera metida: un caballete puede doblarse o resbalar en cuanto la suspensión se mueve.',
      },
    },
    {
      said: anyOf(['how many', 'wie ?viele?', 'ile', 'cuant[oa]s']),
      text: {
        en: 'Four ratchet straps, two in front and two behind, each made for at least the weight of the motorcycle, and one to spare.',
        pl: 'Cztery pasy z napinaczem, dwa z przodu i dwa z tyłu, każdy na co najmniej ciężar motocykla, i jeden zapasowy.',
        de: 'Vier Ratschengurte, zwei vorn und zwei hinten, jeder mindestens für das Gewicht des Motorrads, und einen in Reserve.',
        es: 'Cuatro cinchas de carraca, dos delante y dos detrás, cada una para al menos el peso de la moto, y una de reserva.',
      },
    },
  ],
}
