/**
 * The intents that ask for a single figure, such as the best lap or the tire pressures. Unlike the
 * questions in `questions.ts`, they can be asked about every kind of record.
 */

import type { FigureAnswering } from '../answers/figureAnswers'
import { gearingFitted } from '../answers/onBikeNow'
import { pressures } from '../answers/pressureAnswers'
import { lastRide } from '../answers/resultAnswers'
import { tracksByLength } from '../answers/trackFacts'
import { calendarFigures } from './calendarFigures'
import { garageFigures } from './garageFigures'
import { ridingFigures } from './ridingFigures'
import { beside, type Intent, past, places, skies, type Topic, ways } from './topics'

/**
 * Keeps the words that lead to an intent together with the function that answers it, so that an
 * entry without an answer doesn't compile.
 */
export type Figure = Intent & {
  answer: FigureAnswering
}

/**
 * Shared by the entries for the last ride, the pressures and the gearing; a topic added here
 * widens what all three allow beside their own words.
 */
const ofThings: Topic[] = ['bike', 'setup']

/**
 * Names listed together in `of` share one answer, as `ridden_last` and `track_visits` both lead to
 * `lastRide`. The commas in `means` part the different ways of asking. The imported lists are
 * spread while this module loads, so they have to be complete by then; importing `figures` back
 * into one of them would make a cycle that can fail at start.
 */
export const figures: Figure[] = [
  ...garageFigures,
  ...ridingFigures,
  {
    of: ['ridden_last', 'track_visits'],
    answer: lastRide,
    means: ways(
      'pause, pause count day, pause count ride, pause long, when last, last rode, last ride, last here, last day, last session, last event, when rode, visit, visit last, visit when',
    ),
    more: beside('pause count session day event last when visit', places, ofThings, skies),
  },
  ...calendarFigures,
  {
    of: ['tracks_compare', 'track_length'],
    answer: tracksByLength,
    means: ways('longTrack'),
    more: beside('which rode own count track km'),
  },
  {
    of: ['pressure'],
    answer: pressures,
    means: ways('pressure, pressure best, pressure fast, tire hot, tire cold'),
    more: beside(
      'good best fast tire front rear hot cold count when dayPart tomorrow next',
      places,
      past,
      skies,
      ofThings,
    ),
  },
  {
    of: ['gearing'],
    answer: gearingFitted,
    means: ways('gearing, sprocket'),
    more: beside(
      'gearing sprocket good best fast front rear count when',
      places,
      past,
      skies,
      ofThings,
    ),
  },
]
