/** Everyday questions about training, food and drink whose words tell what they ask. */

import type { Answering } from '../answers/answerParts'
import {
  asksDayBefore,
  asksRaceMorning,
  raceMorning,
  trainingDayBefore,
} from '../answers/beforeRace'
import { asksIfFitter, asksToLoseWeight, gettingFitter, losingWeight } from '../answers/bodyAims'
import { asksHowHeavy, asksHowMany, howHeavy, howMany } from '../answers/howHeavy'
import { asksToLast, lastingLonger } from '../answers/lastingLonger'
import { asksMaySkip, lacksMotivation, maySkip, withoutMotivation } from '../answers/maySkip'
import { asksOtherDrink, otherDrinks } from '../answers/otherDrinks'
import { asksInstead, asksOtherSport, insteadOfExercise, otherSport } from '../answers/otherSports'
import { asksMeal, mealAsked } from '../answers/meals'
import { dayPlan } from '../answers/practiceAnswers'
import { asksStretchingOften, stretchingOften } from '../answers/stretchingOften'
import { asksTrainingOften, trainingOften } from '../answers/trainingOften'

const next = {
  en: 'next|now|then|first|before (?:the |my )?next (?:outing|trip|event|ride|track ?day|weekend|race)',
  de: 'jetzt|als nachstes|zuerst|dann|vor (?:de[mr] )?nachsten? (?:ausfahrt|event|fahrtag|trackday|rennen|wochenende)',
  pl: 'teraz|dalej|najpierw|potem|przed (?:nastepnym|kolejnym|najblizszym) (?:wyjazdem|track ?day\\w*|wyscigiem|weekendem)',
  es: 'ahora|primero|luego|antes de (?:la |el )?(?:proxim\\w+|siguiente) (?:salida|rodada|carrera|evento)',
}
const whatToTrain = new RegExp(
  `^(?:and |so |ok |und |also |a |i |to |y |pues )*(?:${[
    `what (?:should|shall|must|do) i (?:train|exercise|work out)(?: (?:${next.en}))*`,
    `(?:was|wos) (?:soll|sollte|muss) (?:ich|i)(?: (?:${next.de}))* (?:trainieren|uben)(?: (?:${next.de}))*`,
    `co (?:powinienem|powinnam|mam|musze)(?: (?:${next.pl}))* (?:(?:po)?cwiczyc|(?:po)?trenowac)(?: (?:${next.pl}))*`,
    `que (?:deberia|debo|tengo que) entrenar(?: (?:${next.es}))*`,
    'when (?:do|should|must) i train (?:again|next)',
    'wann (?:trainiere?|muss|soll) ich (?:wieder|als nachstes|das nachste mal)(?: trainieren)?',
    'kiedy (?:znowu |znow |nastepnym razem )(?:cwicze|trenuje|mam (?:cwiczyc|trening))',
    'cuando (?:vuelvo a entrenar|me toca entrenar(?: otra vez)?|entreno otra vez)',
  ].join('|')})$`,
)

/** "What should I train next?" says all by itself, whatever was told before. */
export const asksWhatToTrainNext = (text: string) => whatToTrain.test(text)

/** The exercises that are open next, whatever day the words may name. */
const openNext: Answering = (records, formatter, asked) =>
  dayPlan(records, formatter, { ...asked, text: '', scope: undefined })

const ways: [isAsked: (text: string) => boolean, answer: Answering][] = [
  [asksWhatToTrainNext, openNext],
  [asksMaySkip, maySkip],
  [lacksMotivation, withoutMotivation],
  [asksToLoseWeight, losingWeight],
  [asksHowHeavy, howHeavy],
  [asksHowMany, howMany],
  [asksInstead, insteadOfExercise],
  [asksOtherSport, otherSport],
  [asksToLast, lastingLonger],
  [asksStretchingOften, stretchingOften],
  [asksTrainingOften, trainingOften],
  [asksIfFitter, gettingFitter],
  [asksOtherDrink, otherDrinks],
  [asksMeal, mealAsked],
  [asksRaceMorning, raceMorning],
  [asksDayBefore, trainingDayBefore],
]

/** The answer to such a question, from its text without accents. */
export const everydayTraining = (text: string) => ways.find(([isAsked]) => isAsked(text))?.[1]
