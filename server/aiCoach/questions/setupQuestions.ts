/*
 * Declares what the coach can be asked about a rider's setups, as one table that pairs each
 * question with the function that answers it and with the words that lead to it. The answers are
 * computed in the imported functions, so an entry here holds only a reference to one and never
 * calls it. The word lists pass through `ways` and `beside` while the module loads, which means
 * that a change to them takes effect with the next load. The wording shown to riders comes either
 * from `shown` or from a text written out here in English, Polish, German and Spanish.
 */
import { shown } from './questionTexts'
import { adaptSetup } from '../answers/adaptSetup'
import { compareSetups } from '../answers/comparedSetups'
import { explainSettings } from '../answers/settingAnswers'
import {
  changedBy,
  conditionsSuit,
  diagnoseProblem,
  setupBike,
  setupNotes,
  setupSince,
} from '../answers/setupAnswers'
import { beside, places, skies, ways } from './topics'
import type { QuestionsOf } from './question'

/**
 * Where `shown` is used, its second argument repeats the key of the entry, so renaming a question
 * means changing both. A label in `of` may stand in several entries: "setup_values" belongs to
 * `setup_bike`, `setup_notes` and `explain_settings`, so it doesn't single out one question. The
 * lists differ in form: `ways` takes combinations parted by commas, `beside` takes single words
 * parted by spaces, with `places` or `skies` added where a track or the weather may be mentioned
 * too. Close questions differ by small words: "change last" is listed for `compare_setups`, but
 * "others change last" for `changed_by`. Entries that adapt, judge conditions or diagnose carry no
 * `isFact`.
 */
export const setupQuestions: QuestionsOf<'setup'> = {
  adapt_for_track: {
    of: ['setup_adapt'],
    answer: adaptSetup,
    text: shown('setup', 'adapt_for_track'),
    means: ways('adapt, adjust track, adjust here'),
    more: beside('setup next', places),
  },
  compare_setups: {
    of: ['setup_compare'],
    isFact: true,
    answer: compareSetups,
    text: shown('setup', 'compare_setups'),
    means: ways(
      'replace rainKind weather, unlike, unlike setup, unlike weather, unlike wet, change rainKind, compare rainKind, change weather, compare setup, compare, change, change setup, compare last, change last, compare setup last',
    ),
    more: beside(
      'setup setups last suspension change compare first weather condition rainKind unlike touched replace',
      skies,
    ),
  },
  conditions_suit: {
    of: ['setup_conditions', 'tire_conditions', 'track_conditions'],
    answer: conditionsSuit,
    text: shown('setup', 'conditions_suit'),
    means: ways(
      'condition, weather, temperature, hot, cold, wet, dry, setup wet, setup dry, setup hot, setup cold, good wet, good dry, good hot, good cold',
    ),
    more: beside('setup good best fit day hot cold condition', skies),
  },
  diagnose_problem: {
    of: ['handling_problem'],
    answer: diagnoseProblem,
    text: shown('setup', 'diagnose_problem'),
    means: ways('handling'),
  },
  setup_since: {
    of: ['setup_usage', 'ridden_last'],
    isFact: true,
    answer: setupSince,
    text: {
      en: 'When did I last ride this setup?',
      pl: 'Kiedy ostatnio jeździłem na tym ustawieniu?',
      de: 'Wann bin ich dieses Setup zuletzt gefahren?',
      es: '¿Cuándo rodé por última vez con esta configuración?',
    },
    means: ways(
      'when last, last rode, last ride, last use, when first, first use, first ride, first rode, mounted, mounted when, when rode, when ride, when use, when since, when last setup, last ride setup, last rode setup, last use setup',
    ),
    more: beside('when last first since mounted bike setup tire day session'),
  },
  setup_bike: {
    of: ['setup_usage', 'setup_values', 'bikes_compare'],
    isFact: true,
    answer: setupBike,
    text: {
      en: 'Which motorcycle is this setup for?',
      pl: 'Dla którego motocykla jest to ustawienie?',
      de: 'Für welches Motorrad ist dieses Setup?',
      es: '¿Para qué moto es esta configuración?',
    },
    means: ways('bike, bike which, bike setup, bike setup which'),
    more: beside('bike setup which'),
  },
  setup_notes: {
    of: ['setup_values', 'session_notes'],
    isFact: true,
    answer: setupNotes,
    text: {
      en: 'What did I note about this setup?',
      pl: 'Co mam zanotowane o tym ustawieniu?',
      de: 'Was habe ich zu diesem Setup notiert?',
      es: '¿Qué anoté sobre esta configuración?',
    },
    means: ways('note, note setup, note last'),
    more: beside('setup last'),
  },
  changed_by: {
    of: ['setup_compare'],
    isFact: true,
    answer: changedBy,
    text: {
      en: 'Who changed this setup last?',
      pl: 'Kto ostatnio zmienił to ustawienie?',
      de: 'Wer hat dieses Setup zuletzt geändert?',
      es: '¿Quién cambió esta configuración por última vez?',
    },
    means: ways(
      'others touched, others touched last, touched when, others change, others last, others change last, when change, when change last, others adjust, others setup',
    ),
    more: beside('setup last when change adjust replace touched here'),
  },
  explain_settings: {
    of: ['setup_values', 'setup_explain', 'gearing'],
    isFact: true,
    answer: explainSettings,
    text: shown('setup', 'explain_settings'),
    means: ways(
      'explain, compression, rebound, spring, setup, suspension, preload, rideHeight, oilHeight, geometry, chainSlack, fuel, fuel setup, sag, front rear, front, rear, allValues, pack setup, setups, each setup',
    ),
    more: beside(
      'count front rear setup suspension explain compression rebound spring preload rideHeight oilHeight geometry chainSlack fuel sag good long pack setups',
    ),
  },
}
