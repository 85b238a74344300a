/** Coffee, salts, energy drinks and alcohol around a day of riding. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { Answering } from './answerParts'

/**
 * Gives fixed advice on a drink named in the question, without looking at any records. Each entry
 * joins one pattern, pooling words of several languages, to a text in four languages, so the
 * language of the question need not be known to find the drink. A question is first checked for a
 * drink together with a wording that asks for advice, and then the same lookup fetches the text.
 * Both steps share this list and its order, so they agree on the entry as long as they get the
 * same text.
 */
const drinks: { said: RegExp; text: Texts }[] = [
  {
    said: anyOf([
      'beers?|wine|alcohol|booze|pints?',
      'bier(?:chen)?|wein|alkohol|schnaps',
      'piw(?:o|a|ko|ka)|browar\\w*|win(?:o|a)|alkohol\\w*|drink(?:a|i|ow)',
      'cervezas?|birras?|chelas?|canas?|vino|alcohol|copas?',
    ]),
    text: {
      en: 'No alcohol before riding, and better none the evening before: it costs you sleep, and what is left of it in the morning slows your reactions. Save it for the evening after your last day.',
      pl: 'Przed jazdą żadnego alkoholu, a najlepiej i poprzedniego wieczoru: psuje sen, a to, co z niego zostaje rano, spowalnia reakcje. Zostaw go na wieczór po ostatnim dniu jazdy.',
      de: 'Vor dem Fahren kein Alkohol, und am Abend davor besser auch keiner: Er kostet dich Schlaf, und was morgens davon übrig ist, macht deine Reaktion langsam. Heb ihn dir für den Abend nach dem letzten Fahrtag auf.',
      es: 'Nada de alcohol antes de rodar, y mejor tampoco la noche anterior: duermes peor, y lo que queda por la mañana te hace reaccionar más tarde. Déjalo para la noche después del último día.',
    },
  },
  {
    said: anyOf([
      'electrolytes?|isotonics?|salts?|rehydration|sports? drinks?',
      'elektrolyte?n?|isotonisch\\w*|iso ?drinks?|salze?|magnesium',
      'elektrolit\\w*|izotonik\\w*|(?:sole|soli) mineraln\\w*|magnez\\w*',
      'electrolitos?|isotonic\\w*|suero|(?:sales|sal) mineral\\w*|magnesio',
    ]),
    text: {
      en: 'On cool days plain water is enough. When you sweat a lot, you need salts as well: an electrolyte tablet in every second bottle, or something salty to eat with the water.',
      pl: 'W chłodny dzień wystarczy sama woda. Gdy mocno się pocisz, potrzebujesz też soli: tabletka elektrolitów w co drugiej butelce albo do wody coś słonego.',
      de: 'An kühlen Tagen reicht Wasser. Wenn du viel schwitzt, brauchst du auch Salze: eine Elektrolyttablette in jeder zweiten Flasche, oder iss etwas Salziges zum Wasser.',
      es: 'En un día fresco basta con agua sola. Si sudas mucho, necesitas también sales: una pastilla de electrolitos en una de cada dos botellas, o algo salado con el agua.',
    },
  },
  {
    said: anyOf([
      'energy ?drinks?|energy shots?|energydrinks?',
      'energetyk\\w*|napo\\w+ energetyczn\\w*',
      'bebidas? energeticas?',
    ]),
    text: {
      en: 'Better no energy drink before riding: so much caffeine and sugar makes you restless, and tired an hour later. Water and a banana carry you further.',
      pl: 'Przed jazdą lepiej bez energetyka: tyle kofeiny i cukru pobudza nerwy, a po godzinie męczy. Woda i banan wystarczą na dłużej.',
      de: 'Vor dem Fahren besser kein Energydrink: So viel Koffein und Zucker macht unruhig und nach einer Stunde müde. Wasser und eine Banane halten länger vor.',
      es: 'Mejor sin bebida energética antes de rodar: tanta cafeína y azúcar te altera, y una hora después te cansa. Agua y un plátano duran más.',
    },
  },
  {
    said: anyOf([
      'colas?|cokes?|sodas?|lemonade',
      'limo(?:nade)?|spezi',
      'oranzad\\w*',
      'gaseosas?|refrescos?',
    ]),
    text: {
      en: 'A small one with your meal is fine, but not against thirst: the sugar makes you thirstier, and the caffeine in cola keeps you restless. Water first.',
      pl: 'Mała do posiłku jest w porządku, ale nie na pragnienie: cukier je wzmaga, a kofeina z coli pobudza. Najpierw woda.',
      de: 'Eine kleine zum Essen ist in Ordnung, aber nicht gegen den Durst: Zucker macht durstiger, und das Koffein in Cola macht unruhig. Zuerst Wasser.',
      es: 'Un vaso con la comida está bien, pero no para la sed: el azúcar da más sed y la cafeína de la cola altera. Primero agua.',
    },
  },
  {
    said: anyOf([
      'coffees?|espresso|caffeine',
      'kaffee|koffein',
      'kaw(?:a|e|y|ke|ki)?',
      'cafes?|cafeina',
    ]),
    text: {
      en: 'One coffee in the morning is fine if you are used to it, but none after noon: you need the sleep. It does not replace water.',
      pl: 'Jedna kawa rano jest w porządku, jeśli pijesz ją na co dzień, ale po południu już nie: potrzebujesz snu. Wody nie zastąpi.',
      de: 'Ein Kaffee am Morgen ist in Ordnung, wenn du ihn gewohnt bist, nach dem Mittag aber keiner mehr: Du brauchst den Schlaf. Wasser ersetzt er nicht.',
      es: 'Un café por la mañana está bien si estás acostumbrado, pero ninguno después del mediodía: necesitas dormir. No sustituye al agua.',
    },
  },
]

/**
 * Naming a drink isn't enough, as it may come up in a question about money or the past. This looks
 * for permission, judgment, need, amount or timing: "how long before riding should i stop coffee"
 * fits by "how long", while "how much was the coffee" has none of these words. Short follow-ups
 * lack them too, so they have a pattern of their own, which spans the whole text: "and an energy
 * drink" has three words after "and", the most it accepts, and a fourth would make it fail.
 */
const isItFine = anyOf([
  '(?:can|may|should|could) i|ok(?:ay)?|good|bad|fine|allowed|help(?:s|ful)?|better|enough|need|how long|when|too (?:much|many)',
  '(?:darf|kann|soll|sollte) (?:ich|i)|ok(?:ay)?|gut\\w*|schlecht\\w*|schad\\w*|hilft|erlaubt|drin|reicht|brauch\\w*|wie lange?|ab wann|zu viele?',
  'moge|wolno|mozna|ok|dobr\\w*|zl[aey]|szkodz\\w*|pomaga|powin\\w+|wystarcz\\w*|potrzeb\\w*|przesad\\w*|za duzo|jak dlugo|ile (?:godzin|przed)',
  'puedo|debo|deberia|va bien|buen[oa]?|mal[oa]?|ok|ayuda|conviene|basta|alcanza|necesit\\w*|hace falta|demasiad\\w*|cuantas horas|cuanto (?:tiempo )?antes',
])
/** "And coffee?" */
const onlyNamed = /^(?:(?:and|what about|und|was ist mit|a|i|a co z|y|que tal) )(?:\w+ ){0,2}\w+$/

/**
 * The first fitting entry wins, so the order of the list settles questions that name two drinks.
 * "Is the caffeine in cola bad" fits both the cola and the coffee entries and gets the cola text,
 * which stands earlier. A beer and a coffee in one question get the advice on alcohol. Moving an
 * entry can therefore change answers without any change to the patterns.
 */
const drinkIn = (text: string) => drinks.find(({ said }) => said.test(text))

/** "Can I have a beer tonight?", but not "what did I pay for the beer?" */
export const asksOtherDrink = (text: string) =>
  !!drinkIn(text) && (isItFine.test(text) || onlyNamed.test(text))

/**
 * Call this just for a text that `asksOtherDrink` has accepted. The `!` silences the type checker
 * but checks nothing at run time, so for a text without a listed drink the lookup gives undefined
 * and reading `.text` throws.
 */
export const otherDrinks: Answering = (_records, { say }, { text }) => ({
  head: say(drinkIn(text)!.text), // `asksOtherDrink` found one
})
