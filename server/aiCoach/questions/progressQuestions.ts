/*
 * Declares the questions on a rider's progress, documents and team, and ties each to the function
 * that answers it. An entry pairs the wording shown to the rider with the topics by which a typed
 * message can be matched: `means` holds the combinations that carry the question, `more` the
 * topics that may stand beside them. The answer functions are passed on and not called here. Some
 * are wrapped first, by `orComparedTimes`, `orComparedSkies` or `orWithinLap`, and this wrapping
 * happens once, when the module loads.
 */
import { shown } from './questionTexts'
import {
  consistencyEvolution,
  lapTimeProgress,
  ridingFrequency,
  whenPerformBest,
  whereImproved,
} from '../answers/progressAnswers'
import { orComparedTimes } from '../answers/comparedTimes'
import { orComparedSkies } from '../answers/comparisonAnswers'
import { documentsKept } from '../answers/documentAnswers'
import { tasksToDo, teamMates, teamPlans } from '../answers/teamAnswers'
import { orWithinLap } from './ridingVariants'
import { beside, coming, places, ways } from './topics'
import type { QuestionsOf } from './question'

/**
 * Commas in `ways` separate alternatives, and spaces join the topics of one alternative: "duty,
 * duty team" is either "duty" alone or both together. Entries share topics, for example "progress"
 * with "lap" or "best" in `lap_time_progress` and `where_improved`, so check the neighbours when
 * widening one. Where `shown` supplies the text, its second argument repeats the entry's key, and
 * a renamed key must change in both places. The entries on documents and the team carry
 * `isPrivate`; `when_perform_best` is the only one without `isFact`.
 */
export const progressQuestions: QuestionsOf<'progress'> = {
  lap_time_progress: {
    of: ['getting_faster'],
    isFact: true,
    answer: orComparedTimes(lapTimeProgress),
    text: shown('progress', 'lap_time_progress'),
    means: ways('progress lap'),
    more: beside('lap time', places),
  },
  consistency_evolution: {
    of: ['consistency_trend'],
    isFact: true,
    answer: orComparedTimes(consistencyEvolution),
    text: shown('progress', 'consistency_evolution'),
    means: ways('consistent, consistent progress, consistent lap, consistent session'),
    more: beside('progress lap time session most best season last next'),
  },
  where_improved: {
    of: ['improved_where'],
    isFact: true,
    answer: orWithinLap(whereImproved),
    text: shown('progress', 'where_improved'),
    means: ways('progress where, progress track, progress best'),
    more: beside('where track best lap time which'),
  },
  when_perform_best: {
    of: ['when_best'],
    answer: orComparedSkies(whenPerformBest),
    text: shown('progress', 'when_perform_best'),
    means: ways(
      'perform, perform best, condition best, progress dayPart, faster dayPart, best dayPart, fast dayPart, best ride',
    ),
    more: beside('when best condition temperature session dayPart today progress fast clock'),
  },
  riding_frequency: {
    of: ['ridden_often', 'ridden_last'],
    isFact: true,
    answer: ridingFrequency,
    text: shown('progress', 'riding_frequency'),
    means: ways('count ride, frequency, frequency long'),
    more: beside('long season count day most best'),
  },
  documents: {
    of: ['documents'],
    isPrivate: true,
    isFact: true,
    answer: documentsKept,
    text: {
      en: 'Which documents have I uploaded?',
      pl: 'Jakie dokumenty mam w aplikacji?',
      de: 'Welche Dokumente habe ich hochgeladen?',
      es: '¿Qué documentos he subido?',
    },
    means: ways('paper'),
    more: beside('count when long left bike own'),
  },
  team_tasks: {
    of: ['team_tasks'],
    isPrivate: true,
    isFact: true,
    answer: tasksToDo,
    text: {
      en: 'Which tasks do I have for the team?',
      pl: 'Jakie mam zadania dla zespołu?',
      de: 'Welche Aufgaben habe ich fürs Team?',
      es: '¿Qué tareas tengo del equipo?',
    },
    means: ways('duty, duty team'),
    more: beside('count when left next due own team', coming),
  },
  team_members: {
    of: ['team_members'],
    isPrivate: true,
    isFact: true,
    answer: teamMates,
    text: {
      en: 'Who is in my team?',
      pl: 'Kto jest w moim zespole?',
      de: 'Wer ist in meinem Team?',
      es: '¿Quién está en mi equipo?',
    },
    means: ways('team organizer, team count'),
    more: beside('own count'),
  },
  team_calendar: {
    of: ['team_calendar'],
    isPrivate: true,
    isFact: true,
    answer: teamPlans,
    text: {
      en: 'What is in the team calendar?',
      pl: 'Co jest w kalendarzu zespołu?',
      de: 'Was steht im Teamkalender?',
      es: '¿Qué hay en el calendario del equipo?',
    },
    means: ways('team lineup'),
    more: beside('when next', coming),
  },
}
