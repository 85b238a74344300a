/*
 * Pairs each question about a session with the function that answers it, the wording to display
 * and two sets of keywords, built by ways and beside. The wording is either written out in
 * English, Polish, German and Spanish or fetched through shown. The table holds functions and
 * computes no answer itself, but the calls to shown, ways, beside and orComparedTimes run as soon
 * as the module is loaded. An import cycle that reaches this table before those helpers are
 * initialised can therefore break loading. Both questions that compare go through orComparedTimes,
 * and both that analyze share analyzeLaps.
 */
import { orComparedTimes } from '../answers/comparedTimes'
import { sessionWeather } from '../answers/pastWeather'
import { riddenWith } from '../answers/riddenWith'
import { shown } from './questionTexts'
import {
  analyzeLaps,
  conditionsEffect,
  sessionCorners,
  sessionLosses,
  sessionNotes,
  sessionTime,
  sessionTrackTips,
} from '../answers/sessionAnswers'
import { compareSessions, compareToBest, whatToAdjust } from '../answers/againstBest'
import { beside, places, skies, ways } from './topics'
import type { QuestionsOf } from './question'

/**
 * Keys and the names in "of" are separate: compare_sessions and compare_to_best both list
 * compare_best, and analyze_laps and analyze_last_session both list session_analysis, so a change
 * to such a name touches two entries. Phrases may overlap too: "analyze last" stands in both
 * analyzing entries, while a bare "compare" belongs to compare_sessions and "compare best" to
 * compare_to_best. Keywords are one shared English vocabulary, some in camel case like raceRun,
 * whereas text is translated. Questions for advice or analysis, such as what_to_adjust, leave
 * isFact out. Only analyze_laps and what_to_adjust do without places, and only session_weather
 * adds skies.
 */
export const sessionQuestions: QuestionsOf<'session'> = {
  analyze_laps: {
    of: ['session_analysis'],
    looksBack: true,
    answer: analyzeLaps,
    text: shown('session', 'analyze_laps'),
    means: ways(
      'analyze, debrief, debrief session, debrief fast, focus, slow, lose, slow why, lose why, analyze lap, analyze session, analyze last, analyze qualifying, analyze raceRun',
    ),
    more: beside(
      'session lap time end dayPart debrief where here analyze best lose why fast consistent last next event today focus raceRun qualifying',
    ),
  },
  compare_sessions: {
    of: ['compare_best'],
    isFact: true,
    answer: orComparedTimes(compareSessions),
    text: shown('session', 'compare_sessions'),
    means: ways('compare, compare session'),
    more: beside('time lap fast', places),
  },
  session_track_tips: {
    of: ['track_tips'],
    answer: sessionTrackTips,
    text: shown('session', 'session_track_tips'),
    means: ways('tip, faster, corner faster, tip corner'),
    more: beside('lap time where corner braking', places),
  },
  session_losses: {
    of: ['where_lose'],
    answer: sessionLosses,
    text: {
      en: 'Where do I lose time?',
      pl: 'Gdzie tracę czas?',
      de: 'Wo verliere ich Zeit?',
      es: '¿Dónde pierdo tiempo?',
    },
    means: ways('where lose, lose corner, where lose time, slow corner, where slow, worst corner'),
    more: beside('corner time where lap slow most best compare', places),
  },
  session_corners: {
    of: ['corner_notes'],
    isFact: true,
    answer: sessionCorners,
    text: {
      en: 'Where do I brake?',
      pl: 'Gdzie hamuję?',
      de: 'Wo bremse ich?',
      es: '¿Dónde freno?',
    },
    means: ways(
      'corner, braking, corner braking, note corner, where braking, where braking corner, when braking',
    ),
    more: beside('note time where good lap when next fast best count first last amount', places),
  },
  conditions_effect: {
    of: ['track_conditions'],
    answer: conditionsEffect,
    text: shown('session', 'conditions_effect'),
    means: ways('condition, effect weather, effect temperature, effect hot, effect cold'),
    more: beside('session day dayPart weather temperature hot cold lap time fast', places),
  },
  session_weather: {
    of: ['session_weather'],
    isFact: true,
    answer: sessionWeather,
    text: {
      en: 'What was the weather like?',
      pl: 'Jaka była pogoda?',
      de: 'Wie war das Wetter?',
      es: '¿Qué tiempo hizo?',
    },
    means: ways('weather, temperature, hot, cold, wet, dry, weather temperature'),
    more: beside('session today day dayPart count condition last event track', places, skies),
  },
  session_time: {
    of: ['session_time'],
    isFact: true,
    answer: sessionTime,
    text: {
      en: 'When was this session?',
      pl: 'Kiedy była ta sesja?',
      de: 'Wann war diese Session?',
      es: '¿Cuándo fue esta tanda?',
    },
    means: ways('when, clock, when session, clock session, day, where'),
    more: beside('session day when clock track', places),
  },
  session_notes: {
    of: ['session_notes'],
    isFact: true,
    answer: sessionNotes,
    text: {
      en: 'What did I note about this session?',
      pl: 'Co mam zanotowane o tej sesji?',
      de: 'Was habe ich zu dieser Session notiert?',
      es: '¿Qué tengo anotado de esta tanda?',
    },
    means: ways('note, history, note session, note event, note raceRun, note qualifying'),
    more: beside('session event today day where raceRun qualifying last', places),
  },
  analyze_last_session: {
    of: ['session_analysis'],
    answer: analyzeLaps,
    text: {
      en: 'Analyze my last session',
      pl: 'Przeanalizuj moją ostatnią sesję',
      de: 'Analysiere meine letzte Session',
      es: 'Analizar mi última sesión',
    },
    means: ways('last session, analyze last'),
    more: beside('analyze lap time', places),
  },
  what_to_adjust: {
    of: ['adjust_next'],
    answer: whatToAdjust,
    text: {
      en: 'What should I adjust?',
      pl: 'Co zmienić?',
      de: 'Was soll ich anpassen?',
      es: '¿Qué debería ajustar?',
    },
    means: ways('adjust, change, adjust setup, change setup, adjust suspension, change suspension'),
    more: beside('setup suspension pressure next session bike front rear'),
  },
  compare_to_best: {
    of: ['compare_best'],
    isFact: true,
    answer: orComparedTimes(compareToBest),
    text: {
      en: 'Compare with my best',
      pl: 'Porównaj z moją najlepszą',
      de: 'Vergleiche mit meiner Bestzeit',
      es: 'Comparar con mi mejor sesión',
    },
    means: ways(
      'compare best, compare record, record, best here, far best, far record, record compare, record pack, record below, best below, best pack, record left, count record below, best session here, best time here, best lap here, count best far, time best far, count time best far, compare record count',
    ),
    more: beside('session last fast long count time lap next below lose left', places),
  },
  ridden_with: {
    of: ['ridden_with'],
    isFact: true,
    answer: riddenWith,
    text: {
      en: 'What did I ride with?',
      pl: 'Na czym wtedy jeździłem?',
      de: 'Womit bin ich gefahren?',
      es: '¿Con qué rodé?',
    },
    means: ways(
      'riddenOn, setup, tire, rainTire, suspension, bike, setup suspension, setup tire, bike tire, bike setup',
    ),
    more: beside('bike session today tire setup suspension front rear day', places),
  },
}
