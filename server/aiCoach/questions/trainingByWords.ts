/** Questions about the training that hardly differ from others but by single words: how often the rider ran, not how often he trained. */

import type { AiCoachCategory } from '@/contract/aiCoach'
import { plain } from '../../lib/plainText'
import type { Answering } from '../answers/answerParts'
import { asksBodyFigure, bodyFigures, namesOxygen } from '../answers/bodyFigures'
import type { FigureAnswering } from '../answers/figureAnswers'
import { asksPlanEnd, planEnd } from '../answers/planEnd'
import { asksPartPlanned, partPlanned } from '../answers/plannedExercises'
import { asksReaction, reactionTraining } from '../answers/reactionTraining'
import { asksRidingDrill, ridingDrills } from '../answers/ridingDrills'
import { asksSeasonGoal, seasonGoals } from '../answers/seasonGoals'
import { asksSkipped, skippedTraining } from '../answers/skippedTraining'
import { asksSportAllowed, asksSportDone, sportDone } from '../answers/sportDone'
import { sportIn } from '../answers/sports'
import { trainingLimits } from '../answers/trainingLimits'
import { leftToday } from '../answers/weekLeft'
import { anyOf } from './askingHow'
import { asksWhatToTrainNext, everydayTraining } from './everydayTraining'
import { type Special, special } from './special'
import { type Topic, topicsIn } from './topics'

/**
 * Recognises questions about training by their wording and pairs each with a label and the
 * function that will answer it. The text goes through `plain`, a gate decides whether it concerns
 * training on the current page, and then the checks run in a fixed order in which the first match
 * wins. Records come in only later, as arguments of the chosen function. An undefined result means
 * that no wording matched, so a caller can go on with checks of its own.
 */
const today = {
  en: 'today|tonight',
  de: 'heute?|heit|hut',
  pl: 'dzis\\w*',
  es: 'hoy',
}
/** "What's still to do today?", "do I have to train today?" */
const leftOfToday = anyOf([
  `(?:left|still|remaining|else|more) (?:\\w+ ){0,5}(?:${today.en})|(?:${today.en}) (?:\\w+ ){0,4}(?:left|still|more|else)`,
  `(?:do|must) i (?:still |really )?(?:have to |need to )?(?:train|work out|exercise|do anything) (?:\\w+ ){0,3}(?:${today.en})|(?:am i|im|i m) (?:all )?done (?:for )?(?:${today.en})`,
  `(?:${today.de}) (?:\\w+ ){0,3}(?:noch|no|nu)|noch (?:\\w+ ){0,4}(?:${today.de})`,
  `muss ich (?:\\w+ ){0,2}(?:${today.de}) (?:\\w+ ){0,3}(?:trainieren|machen|tun|uben)|(?:durch|fertig) (?:fur )?(?:${today.de})`,
  `(?:zostal\\w*|jeszcze|musze) (?:\\w+ ){0,4}(?:${today.pl})|(?:${today.pl}) (?:\\w+ ){0,3}(?:jeszcze|zostal\\w*|musze)`,
  `(?:queda\\w*|falta\\w*|aun|todavia|tengo que entrenar) (?:\\w+ ){0,5}(?:${today.es})|(?:${today.es}) (?:\\w+ ){0,4}(?:queda\\w*|falta\\w*|aun|todavia)`,
])
/**
 * Any one of these topics turns "left today" into a question about riding.
 */
const ofRiding: Topic[] = [
  'session',
  'lap',
  'track',
  'ride',
  'raceRun',
  'bike',
  'long',
  'food',
  'drink',
]

/**
 * "is anything left today" matches the pattern and passes, whereas "how many laps do i have left
 * today" matches too but is turned down once `topicsIn` finds `lap`.
 */
const asksLeftToday = (text: string) =>
  leftOfToday.test(text) && !ofRiding.some((topic) => topicsIn(text).has(topic))

/**
 * Binds the text now and takes the scope when the answer is given. Place and corners stay empty
 * because these answers concern neither.
 */
const answering =
  (answer: Answering, text: string): FigureAnswering =>
  (records, formatter, scope) =>
    answer(records, formatter, { id: '', corners: [], text, scope })

/** On other pages, "my last run" is a ride. */
const mayBeRide = /\b(runs?|running|ran|corr\w+)\b/

/** What a question about the training asks if its words tell that by themselves. */
export function trainingByWords(
  asked: string,
  category: AiCoachCategory = 'training',
): Special | undefined {
  const text = plain(asked)
  const isOfSport = asksSportDone(text) || asksSportAllowed(text)
  // Outside the training page a text must earn its way in. What to train next and oxygen count on
  // every page; on `progress` the topic `train` is enough, while a question about a sport passes
  // only without a word for running.
  const isMeant =
    category === 'training' ||
    asksWhatToTrainNext(text) ||
    namesOxygen(text) ||
    (category === 'progress' &&
      (topicsIn(text).has('train') || (isOfSport && !mayBeRide.test(text))))
  if (!isMeant) return undefined
  const everyday = everydayTraining(text)
  // Has an effect only if `everyday` was found; it chooses the label, not the answer.
  const label = asksWhatToTrainNext(text) ? 'plan_today' : 'train_everyday'
  if (everyday) return special(label, answering(everyday, text))
  const sport = asksSportDone(text) ? sportIn(text) : undefined
  if (sport) return special('sport_done', sportDone(sport, text))
  if (isOfSport) return special('train_limits', answering(trainingLimits, text))
  if (asksPartPlanned(text)) return special('part_planned', answering(partPlanned, text))
  if (asksRidingDrill(text)) return special('riding_drill', answering(ridingDrills, text))
  if (asksReaction(text)) return special('riding_drill', answering(reactionTraining, text))
  // From here on some answers need no text and are passed on without `answering`.
  if (asksSkipped(text)) return special('train_skipped', skippedTraining)
  if (asksLeftToday(text)) return special('today_left', leftToday)
  if (asksPlanEnd(text)) return special('plan_end', planEnd)
  if (asksSeasonGoal(text)) return special('season_goal', seasonGoals)
  return asksBodyFigure(text) ? special('body_figures', answering(bodyFigures, text)) : undefined
}
