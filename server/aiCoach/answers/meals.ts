/** Lunch on a day of riding, and dinner on the evening before. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { Answering } from './answerParts'

/** On the evening before riding. */
export const dinnerBefore: Texts = {
  en: 'On the evening before riding eat what you know, with plenty of rice, pasta or potatoes and little fat, three hours before you sleep. Nothing spicy, and no alcohol.',
  pl: 'Wieczorem przed jazdą zjedz coś sprawdzonego, dużo ryżu, makaronu albo ziemniaków i mało tłuszczu, trzy godziny przed snem. Nic ostrego i bez alkoholu.',
  de: 'Iss am Abend vor dem Fahren, was du kennst, mit viel Reis, Nudeln oder Kartoffeln und wenig Fett, drei Stunden vor dem Schlafen. Nichts Scharfes und keinen Alkohol.',
  es: 'La noche antes de rodar cena algo conocido, con bastante arroz, pasta o patata y poca grasa, tres horas antes de dormir. Nada picante ni alcohol.',
}

const supplements = anyOf([
  'proteins?|supplements?|creatine',
  'eiweiss\\w*|protein\\w*|nahrungserganzung\\w*|kreatin',
  'bialk\\w*|protein\\w*|suplement\\w*|kreatyn\\w*',
  'proteinas?|suplementos?|creatina',
])

const meals: { said: RegExp; text: Texts }[] = [
  {
    said: anyOf([
      'lunch(?:time)?|midday|noon',
      'mittag(?:essen|s)?',
      'obiad\\w*|poludnie',
      'comida|almuerzo|almorzar|mediodia',
    ]),
    text: {
      en: 'For lunch something small and light, like rice or pasta with a little chicken, an hour and a half before your next session. A full stomach makes you slow.',
      pl: 'Na obiad coś małego i lekkiego, na przykład ryż albo makaron z odrobiną kurczaka, półtorej godziny przed następną sesją. Pełny żołądek spowalnia.',
      de: 'Mittags etwas Kleines und Leichtes, zum Beispiel Reis oder Nudeln mit etwas Huhn, anderthalb Stunden vor der nächsten Session. Ein voller Magen macht langsam.',
      es: 'Para comer, algo pequeño y ligero, como arroz o pasta con un poco de pollo, hora y media antes de la siguiente tanda. Con el estómago lleno vas más lento.',
    },
  },
  {
    said: anyOf([
      'dinner|supper|(?:the )?(?:evening|night) before',
      'abendessen|abends|abend (?:davor|vorher)',
      'kolacj\\w*|wieczor\\w*',
      'cenar?|ceno|noche (?:de )?antes',
    ]),
    text: dinnerBefore,
  },
  {
    said: supplements,
    text: {
      en: 'Who eats normally needs no supplements. Some protein with every meal is enough, such as eggs, yoghurt, fish, meat or beans.',
      pl: 'Kto je normalnie, nie potrzebuje suplementów. Wystarczy trochę białka w każdym posiłku: jajka, jogurt, ryba, mięso albo fasola.',
      de: 'Wer normal isst, braucht keine Nahrungsergänzung. Etwas Eiweiß zu jeder Mahlzeit reicht, zum Beispiel Eier, Joghurt, Fisch, Fleisch oder Bohnen.',
      es: 'Si comes normal, no necesitas suplementos. Basta con algo de proteína en cada comida: huevos, yogur, pescado, carne o legumbres.',
    },
  },
]

const mealIn = (text: string) => meals.find(({ said }) => said.test(text))

const eating = anyOf([
  '(?:what|which|how much) (?:\\w+ ){0,5}(?:eat|have|need)|(?:do|should) i (?:need|take|eat)',
  '(?:was|wos|wie ?viel) (?:\\w+ ){0,5}(?:ess\\w*|iss\\w*)|brauch\\w*|soll ich',
  '(?:co|ile) (?:\\w+ ){0,5}(?:z?jesc|jem)|potrzeb\\w*',
  '(?:que|cuanto) (?:\\w+ ){0,5}(?:com\\w+|cen\\w+|almuerz\\w+|almorzar)|necesit\\w+',
])
/** "And for lunch?" */
const onlyNamed = /^(?:and|what about|und|a|i|y) (?:\w+ ){0,2}\w+$/

/** "What should I eat for lunch?", but not "what did I do at noon?" */
export const asksMeal = (text: string) =>
  !!mealIn(text) && (eating.test(text) || onlyNamed.test(text))

/** "Do I need protein after training?" */
export const asksSupplement = (text: string) => supplements.test(text) && asksMeal(text)

export const mealAsked: Answering = (_records, { say }, { text }) => ({
  head: say(mealIn(text)!.text), // `asksMeal` found one
})
