/*
 * Defines the questions a rider can ask about a track, from riding tips and lost time to its
 * length, and ties each to the function that answers it. A question is described twice: by labels
 * of example questions in `of`, and by topic combinations in `means`, of which one must be present
 * in full, while `more` lists topics that may accompany it. `ways` and `beside` turn the strings
 * into topic lists, and their types reject a word that is no topic when compiling. Some answers
 * are wrapped by `orComparedTimes` or `orComparedSkies`, which receive the plain answer as their
 * argument.
 */
import { orComparedTimes } from '../answers/comparedTimes'
import { orComparedSkies } from '../answers/comparisonAnswers'
import { shown } from './questionTexts'
import { whenPerformBest } from '../answers/progressAnswers'
import { keyCorners, notedCorners } from '../answers/cornerAnswers'
import {
  bestConditionsTrack,
  bestSetupHere,
  trackProgress,
  trackTips,
} from '../answers/trackAnswers'
import { trackCorners, trackDirection, trackLength, trackPlace } from '../answers/trackFacts'
import { beside, past, places, ways } from './topics'
import type { QuestionsOf } from './question'

export const trackQuestions: QuestionsOf<'track'> = {
  track_tips: {
    of: ['track_tips'],
    answer: trackTips,
    text: shown('track', 'track_tips'),
    means: ways('tip, faster'),
    more: beside('corner time lap where braking', places),
  },
  track_progress: {
    of: ['track_progress', 'getting_faster'],
    isFact: true,
    answer: orComparedTimes(trackProgress),
    text: shown('track', 'track_progress'),
    means: ways('progress, history, compare, compare first, progress time, faster since'),
    more: beside('lap time compare first fast last count', places, past),
  },
  best_setup_here: {
    of: ['setup_best'],
    answer: bestSetupHere,
    text: shown('track', 'best_setup_here'),
    means: ways('setup, setup best'),
    more: beside('best good fast rear front', places),
  },
  key_corners: {
    of: ['where_lose'],
    answer: keyCorners,
    text: shown('track', 'key_corners'),
    means: ways(
      'where lose, lose, lose time, lose corner, lose time corner, slow corner, worst corner, corner focus, corner faster, corner tip',
    ),
    more: beside(
      'focus time where good lap why tip faster slow when count best most compare',
      places,
      past,
    ),
  },
  corner_notes: {
    of: ['corner_notes'],
    isFact: true,
    answer: notedCorners,
    text: {
      en: 'What did I note on the corners?',
      pl: 'Co mam zanotowane o zakrętach?',
      de: 'Was habe ich zu den Kurven notiert?',
      es: '¿Qué tengo anotado de las curvas?',
    },
    means: ways(
      'note, corner, braking, note corner, corner braking, where braking, where corner, where braking corner, when braking, count braking corner, note braking, tip corner here',
    ),
    more: beside(
      'note time where good lap when next tip fast best count first last amount',
      places,
    ),
  },
  track_direction: {
    of: ['track_corners'],
    isFact: true,
    answer: trackDirection,
    text: {
      en: 'Which way round does this track go?',
      pl: 'W którą stronę jedzie się na tym torze?',
      de: 'In welche Richtung fährt man auf dieser Strecke?',
      es: '¿En qué sentido se rueda en este circuito?',
    },
    means: ways('direction'),
    more: places,
  },
  best_conditions_track: {
    of: ['track_conditions', 'when_best'],
    answer: orComparedSkies((records, formatter, asked) =>
      (asked.scope && !asked.scope.place ? whenPerformBest : bestConditionsTrack)(
        records,
        formatter,
        asked,
      ),
    ),
    text: shown('track', 'best_conditions_track'),
    means: ways(
      'condition, best weather, best temperature, good weather, good temperature, best hot, best cold',
    ),
    more: beside('best good lap weather temperature', places),
  },
  track_corners: {
    of: ['track_corners'],
    isFact: true,
    answer: trackCorners,
    text: {
      en: 'How many corners does this track have?',
      pl: 'Ile zakrętów ma ten tor?',
      de: 'Wie viele Kurven hat diese Strecke?',
      es: '¿Cuántas curvas tiene este circuito?',
    },
    means: ways('count corner'),
    more: places,
  },
  track_place: {
    of: ['track_length'],
    isFact: true,
    answer: trackPlace,
    text: {
      en: 'Where is this track?',
      pl: 'Gdzie jest ten tor?',
      de: 'Wo liegt diese Strecke?',
      es: '¿Dónde está este circuito?',
    },
    means: ways('where, where track'),
    more: places,
  },
  track_length: {
    of: ['track_length'],
    isFact: true,
    answer: trackLength,
    text: {
      en: 'How long is this track?',
      pl: 'Jak długi jest ten tor?',
      de: 'Wie lang ist diese Strecke?',
      es: '¿Cuánto mide este circuito?',
    },
    means: ways('long track, long lap, long, track km, lap km, far lap, long here'),
    more: beside('count lap km corner', places),
  },
}
