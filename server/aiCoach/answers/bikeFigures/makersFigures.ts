/** What the maker of a motorcycle says of it, and no field of its records holds. */

import { anyOf } from '../../questions/askingHow'
import { steeringDamper } from '../settingsByName'
import { tireName } from '../tireRecords'
import { type BikeFigure, onSetups } from './bikeFigure'

/** "How much fuel does it burn?" */
export const burning = anyOf([
  '(fuel|petrol|gas) (consumption|economy|mileage)|mpg|how much (fuel|petrol|gas) (does|do|will) (it|she|he|the \\w+) (use|drink|burn)|how thirsty',
  '(sprit|benzin|kraftstoff)verbrauch|wie ?viel (sprit|benzin) (braucht|verbraucht|schluckt|frisst|sauft)|was (schluckt|sauft|verbraucht) (sie|die|der)',
  'spalani\\w*|zuzyci\\w* paliwa|ile (\\w+ )?(pali|spala)(?! gum)',
  'consumo( de (gasolina|combustible))?|cuanto (gasta|consume|chupa|traga)( \\w+)? de gasolina',
])

/**
 * Pieces of pattern that name the tank, one per language, built into the longer patterns for
 * volume and range below. They are spelled without accents, as are the patterns around them. Every
 * choice between words sits in its own brackets, so that a bar can't split the pattern that takes
 * the piece in. The Polish one also keeps two figures apart: "jaka pojemnosc" alone asks for the
 * displacement, but with "baku" behind it the lookahead there refuses it, and the tank volume
 * takes it. A form added here therefore changes both.
 */
const tank = {
  en: '(fuel |petrol |gas )?tank',
  de: '(sprit|benzin)?tank',
  pl: '(baku?|baka|zbiornika?)( paliwa)?',
  es: '(deposito|tanque|estanque)',
}
/**
 * Wider than the tires themselves: "rear", "front", "back" and "tyl" are in it because riders
 * leave the noun out. That works only because the patterns below put a word for size or width
 * beside it. "What size is the rear" matches through "what size", the two words "is the" and then
 * "rear". Used alone, this piece would also catch questions about brakes or suspension. The German
 * form takes any beginning before "reifen", so "hinterreifen" needs no entry of its own.
 */
const tires = {
  en: '(tire|tyre|rear|front|rubber|back)s?',
  de: '(\\w*reifen|schlappen|gummis?)',
  pl: '(opon\\w*|gum\\w*|tyl|przod)',
  es: '(neumaticos?|ruedas?|gomas?|llantas?|cubiertas?)',
}

/**
 * Each entry pairs the patterns that recognise a question with the name that an answer can give
 * the figure. The Polish names stand in the genitive ("mocy", "masy"), so a new one must too. Only
 * the tire size and the chain slack have a reader, since tires and setups may hold them.
 * Lookaheads keep neighbours apart: "how many km on a tank" is refused by the tank volume because
 * "km" follows "how many", and is taken by the range. Likewise "which fuel map" is no question
 * about the kind of fuel, and "torque wrench" none about a torque. The last entry shares its
 * patterns with the exported constant, so both change together.
 */
export const makersFigures: BikeFigure[] = [
  {
    found: 'manual',
    name: {
      en: 'the torque',
      pl: 'momentu dokręcania',
      de: 'das Drehmoment',
      es: 'el par de apriete',
    },
    words: anyOf([
      'torques?(?! (wrench|curve))|(\\d+ ?)?nm|newtons?|newton ?met(re|er)s?|ft ?lbs?|how tight (\\w+ ){0,6}(bolt|nut|axle|screw|plug|cap)s?|(bolt|nut|axle|screw|plug|cap)s? how tight',
      '(an(zugs|zieh))?drehmoment\\w*|anzugsmoment\\w*|newton ?meter|wie fest (\\w+ ){0,5}(schrauben?|\\w*mutter|achse|kerzen?|an(ge)?zieh\\w*|zieh\\w*)',
      'moment\\w* (dokrec\\w*|obrotow\\w*|sily)|moment\\w* (na|do|dla) (srub|os|osi|nakret|zacisk|swiec|kor)\\w*|jakim momentem|niuton\\w*|jak mocno (\\w+ )?(dokrec|dociag)\\w*',
      'par(es)? de apriete|(que|q|cual) (es el )?par(?! de)|apriet\\w* (\\w+ ){0,3}(tuerca|tornillo|eje|pinza|bujia)s?|newton ?metros?',
    ]),
    more: anyOf([
      'bolts?|nuts?|axles?|screws?|clamps?|plugs?',
      '\\w*(schrauben?|muttern?|achsen?|klemmung)',
      'srub\\w*|nakretk\\w*|os|osi|osk\\w*',
      'tornillos?|tuercas?|ejes?',
    ]),
  },
  {
    found: 'manual',
    name: {
      en: 'the tank volume',
      pl: 'pojemności zbiornika',
      de: 'das Tankvolumen',
      es: 'la capacidad del depósito',
    },
    words: anyOf([
      `${tank.en} (size|volume|capacity)|(size|volume|capacity) (\\w+ ){0,3}${tank.en}|how (big|large) (\\w+ ){1,3}${tank.en}`,
      `how (much|many) (?!does|km|kms|miles|laps)(\\w+ ){0,8}${tank.en}|how much (does|will|can) (the|her|its|my) ${tank.en} (hold|take)`,
      `tank(volumen|inhalt|grosse|kapazitat)|wie gross (\\w+ ){1,3}${tank.de}|(wie ?viele?|was) (\\w+ ){0,5}(passt?|passen|gehe?n?|geht|fasst) (\\w+ ){0,4}${tank.de}`,
      `(wie ?viele?|was) (\\w+ ){0,5}${tank.de} (\\w+ ){0,3}(rein|fasst|passt|passen|rin|eini)`,
      `(pojemnosc\\w*|wielkosc\\w*) ${tank.pl}|jak duzy (\\w+ )?${tank.pl}|ile (?!.*na (pelnym|jednym))(\\w+ ){0,6}${tank.pl}`,
      `(capacidad|volumen|tamano) (\\w+ ){0,3}${tank.es}|cuant[oa]s? (?!cuesta|vale|me )(\\w+ ){0,6}${tank.es}|de cuanto es el ${tank.es}`,
    ]),
    after: anyOf([
      '(enough|last|do me|get me) (\\w+ ){0,4}(min(ute)?s?|laps?|session|stint|turn|race|hour)',
      '(reicht|langt|komm) (\\w+ ){0,5}(min(uten)?|runden?|turn|session|stint|rennen|stunde)',
      '(starczy|wystarczy|starcza) (\\w+ ){0,4}(min(ut\\w*)?|okraz\\w*|sesj\\w*|wyjazd\\w*|wyscig\\w*|godzin\\w*)',
      '(alcanza|llega|basta|dura|da) (\\w+ ){0,4}(min(utos?)?|vueltas?|tanda|sesion|carrera|hora)',
    ]),
  },
  {
    isOfAnything: true,
    found: 'manual',
    // The size stands on the tire and not on the motorcycle, so it takes two steps: a ride tells
    // which tires were on this motorcycle, and the tire records tell their sizes. The result is a
    // list with one text per tire, such as a tire's name followed by "120/70", and it is empty if
    // no ride names a tire or none of the tires found has a size.
    read: (records, bikeId) => {
      // One ride decides for both wheels, so a front and a rear from different rides are never
      // mixed. It is the first match in the order in which the records list their rides; another
      // order there would give other tires. Rides without any tire are passed over, or the first
      // of them would end the search with nothing found. A single tire is enough: if the ride
      // names only a rear, the answer has just that one, even if another ride names a front.
      const ride = records
        .rides()
        .find((one) => one.motorcycleId === bikeId && (one.frontTireId || one.rearTireId))
      // Without a matching ride both comparisons are against undefined, so no tire with an id
      // passes and the list stays empty. Tires without a size are dropped before the text is made,
      // which keeps "undefined" out of the answer: with a front that has a size and a rear that
      // has none, one text remains. The order is that of the tire records, not front before rear,
      // and the texts don't say which wheel is meant. The same tire id on both wheels gives one
      // text, as the tires are filtered and not the wheels.
      return records
        .tires()
        .filter(({ id, size }) => size && (id === ride?.frontTireId || id === ride?.rearTireId))
        .map((tire) => `${tireName(tire)}: ${tire.size}`)
    },
    name: {
      en: 'the tire size',
      pl: 'rozmiaru opon',
      de: 'die Reifengröße',
      es: 'la medida de los neumáticos',
    },
    words: anyOf([
      `(what|which|wot|wat) (size|width) (\\w+ ){0,3}${tires.en}|${tires.en} (size|width|dimension)s?|how (wide|big) (is|are|s) (\\w+ ){0,3}${tires.en}`,
      `reifen(grosse|dimension|mass|masse|breite)n?|(welche|was fur ne|was fur eine) (reifen)?(grosse|dimension|breite) (\\w+ ){0,5}${tires.de}|wie breit (\\w+ ){1,4}${tires.de}`,
      `(rozmiar|wymiar|szerokosc)\\w* (\\w+ ){0,4}${tires.pl}|jak szerok\\w* (\\w+ ){0,3}${tires.pl}`,
      `(medida|tamano|dimension|ancho)(es|s)? (\\w+ ){0,5}${tires.es}`,
    ]),
  },
  {
    isOfAnything: true,
    found: 'manual',
    isWork: true,
    read: onSetups(({ extendedData }) => extendedData?.misc?.chainSlack),
    name: {
      en: 'the chain slack',
      pl: 'luzu łańcucha',
      de: 'der Kettendurchhang',
      es: 'la holgura de la cadena',
    },
    words: anyOf([
      'chain (slack|tension|sag|free ?play|play)|slack (\\w+ ){0,4}chain',
      'kette(nspiel|ndurchhang|nspannung)|(durchhang|spiel) (\\w+ ){0,5}kette|kette (\\w+ ){0,3}(durchhang|spiel|durchhangen)',
      '(luz\\w*|naciag\\w*|zwis\\w*|napieci\\w*) (\\w+ )?lancuch\\w*|lancuch\\w* (\\w+ ){0,2}(luz\\w*|zwis\\w*)',
      '(holgura|tension|comba|juego) (\\w+ ){0,3}cadena|cadena (\\w+ ){0,3}holgura',
    ]),
  },
  {
    found: 'manual',
    isOfAnything: true,
    nuance: 'enginePower',
    name: { en: 'the power', pl: 'mocy', de: 'die Leistung', es: 'la potencia' },
    words: anyOf([
      'how much power (has|does|is|did)|(whats|what s|what is) (the|its|her) power|what power|power (output|figures?)|horse ?power|b?hp|horses|ponies|kilowatts?|kw|how powerful',
      '^(ps|leistung)$|(und|oder|nach|wegen) (der )?(ps|leistung)|(wie ?viele?|wia ?vui|welche|was fur) (ps|leistung)|ps (hat|leistet|bringt)|motorleistung|pferdestarken?|pferdchen|wie stark (ist?|is) (sie|die|der|das)',
      '(konie|koni|kuni)( mechaniczn\\w*)?|^moc$|(jaka|ile|ma) (\\w+ )?mocy?|moc (silnika|ma)|jak mocn[aye]',
      'caballos|cv|^potencia$|(que|q|cuanta) potencia|potencia (tiene|da|maxima)|caballaje',
    ]),
  },
  {
    found: 'manual',
    isOfAnything: true,
    nuance: 'bikeWeight',
    name: { en: 'the weight', pl: 'masy', de: 'das Gewicht', es: 'el peso' },
    words: anyOf([
      'weighs?|how heavy|^weight$|(whats|what s|what is) (the|its|her) weight|(dry|wet|kerb|curb) weight',
      'wie schwer|wiegt|(leer|trocken|eigen)?gewicht',
      'wazy|jak(a|i) (ma )?(waga|wage|masa|mase|ciezar)|(waga|masa) moto\\w*|ile kilo',
      'pesa|(que|q) peso|peso (de la|en seco|total)',
    ]),
  },
  {
    isOfAnything: true,
    found: 'manual',
    nuance: 'displacement',
    name: {
      en: 'the engine size',
      pl: 'pojemności silnika',
      de: 'der Hubraum',
      es: 'la cilindrada',
    },
    words: anyOf([
      'displacement|engine size|cubic capacity|how many ccm?',
      'hubraum|wie ?viele? (kubik|ccm)',
      `pojemnosc\\w* silnika|ile ccm|jaka pojemnosc(?! (\\w+ )?${tank.pl})`,
      'cilindrada|cilindraje|cuantos cc',
    ]),
  },
  {
    isPart: true,
    nuance: 'quickshifter',
    name: {
      en: 'a quickshifter',
      pl: 'quickshiftera',
      de: 'ein Quickshifter',
      es: 'el quickshifter',
    },
    words: anyOf(['(quick ?shifter|blipper|auto ?blip)\\w*|schaltautomat|szifter|cambio rapido']),
  },
  {
    isOfAnything: true,
    isPart: true,
    nuance: 'steeringDamper',
    name: {
      en: 'a steering damper',
      pl: 'amortyzatora skrętu',
      de: 'ein Lenkungsdämpfer',
      es: 'el amortiguador de dirección',
    },
    words: steeringDamper,
  },
  {
    isOfAnything: true,
    found: 'manual',
    name: {
      en: 'the kind of fuel',
      pl: 'rodzaju paliwa',
      de: 'die Benzinsorte',
      es: 'el tipo de gasolina',
    },
    words: anyOf([
      '(what|which) (fuel|petrol|gas|octane)(?! (map|station))|octane',
      '(welche[rns]?|was fur( nen| n| einen?)?) (sprit|benzin|kraftstoff)|oktan\\w*',
      'jak(a|ie|iej|im) (benzyn|paliw)\\w*|oktan\\w*',
      '(que|q|cual) (gasolina|combustible|nafta)|octan\\w*',
    ]),
  },
  {
    isOfAnything: true,
    name: { en: 'the range', pl: 'zasięgu', de: 'die Reichweite', es: 'la autonomía' },
    words: anyOf([
      `how (far|many (km|miles|laps)) (\\w+ ){0,6}(on|per|with) (a |one |the )?(full )?${tank.en}`,
      'reichweite|wie weit (\\w+ ){0,5}tank\\w*',
      `zasieg\\w*|ile (\\w+ ){0,4}na (jednym |pelnym )?(baku|zbiorniku)`,
      `autonomia|(cuant[oa]s?|hasta donde) (\\w+ ){0,6}con (un|el) ${tank.es}`,
    ]),
  },
  {
    isOfAnything: true,
    name: {
      en: 'the price of a running hour',
      pl: 'kosztu godziny jazdy',
      de: 'der Preis einer Betriebsstunde',
      es: 'el coste por hora de marcha',
    },
    words: anyOf([
      '(cost|costs|costing|pay|paying|much) (\\w+ ){0,4}(per|an|one|each|every) (\\w+ )?hour',
      '(kostet|kost|zahl\\w*) (\\w+ ){0,4}(pro|eine|jede|je) (\\w+ )?(betriebs)?stunde',
      '(kosztuje|wychodzi|place) (\\w+ ){0,3}godzin[aey]',
      '(cuesta|sale|pago|gasto) (\\w+ ){0,4}(por|la|una|cada) hora',
    ]),
  },
  {
    found: 'manual',
    name: {
      en: 'the seat height',
      pl: 'wysokości siedzenia',
      de: 'die Sitzhöhe',
      es: 'la altura del asiento',
    },
    words: anyOf([
      'seat height|how (high|tall) (is|s) (the|her|its) seat',
      'sitzhohe|wie hoch (\\w+ )?(der|ihr) sitz',
      'wysokosc\\w* (siedzeni\\w*|kanap\\w*|siodl\\w*)',
      'altura (del|de) (asiento|sillin)',
    ]),
  },
  {
    isOfAnything: true,
    name: {
      en: 'the fuel consumption',
      pl: 'zużycia paliwa',
      de: 'der Verbrauch',
      es: 'el consumo',
    },
    words: burning,
  },
]
