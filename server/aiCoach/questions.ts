/*
 * Holds the coach's prepared questions in one table, keyed first by category and then by name.
 * Each entry ties together three things: the question in several languages, the function from the
 * sibling answer modules that replies to it, and the topic words that describe what it means. The
 * wording either comes from `shown`, called with the entry's own category and name, or is written
 * out in place. The calls to `shown`, `ways` and `beside` run once, when the module loads, while
 * the answer functions are only referenced here and not called. Several names may share one
 * answer, as `oil_change_due` and `oil_change_km` share `oilChangeDue`.
 */
import type { AiCoachCategory, coachQuestions } from '@/contract/aiCoach'
import type { Texts } from '../lib/language'
import { shown } from './catalogue'
import {
  eventDetails,
  eventHistory,
  eventMaintenance,
  eventSetup,
  eventTiresReady,
  focusNext,
  generateDebrief,
  keyLearnings,
  prepareEvent,
  whatToPack,
} from './eventAnswers'
import {
  bikeCharacteristics,
  lastOilChange,
  lastWork,
  oilChangeDue,
  partsAttention,
  preEventCheck,
  whatOil,
} from './motorcycleAnswers'
import {
  consistencyEvolution,
  lapTimeProgress,
  ridingFrequency,
  whenPerformBest,
  whereImproved,
} from './progressAnswers'
import {
  analyzeLaps,
  compareSessions,
  compareToBest,
  conditionsEffect,
  riddenWith,
  sessionTrackTips,
  whatToAdjust,
} from './sessionAnswers'
import {
  adaptForTrack,
  compareSetups,
  conditionsSuit,
  diagnoseProblem,
  explainSettings,
} from './setupAnswers'
import {
  bestPressures,
  compareTires,
  compoundConditions,
  shouldReplace,
  stillGood,
  tireLife,
  tirePrice,
  tireUsage,
} from './tireAnswers'
import {
  bestConditionsTrack,
  bestSetupHere,
  keyCorners,
  trackCorners,
  trackLength,
  trackProgress,
  trackTips,
} from './trackAnswers'
import {
  armPump,
  conditioning,
  endurancePrep,
  mentalPreparation,
  mobilityTraining,
  nutrition,
  periodization,
  raceWeek,
  recovery,
  strengthTraining,
  withPain,
  weeklyPlan,
} from './trainingAnswers'
import { aboutTraining, beside, coming, type Meaning, past, places, skies, ways } from './topics'
import type { Answering } from './wording'

/**
 * `Meaning` supplies the fields that describe the topics: `means`, which may be an empty list as
 * for `pain`, and `more` and `home`, which an entry can leave out. `diagnose_problem` has no
 * `more`, for example, and `event_details` is the one entry that sets `home`. `isFact` has the
 * type `true` rather than `boolean`, so a question that gives advice omits the field instead of
 * setting it to false. Code that reads it should therefore test whether it is truthy and not
 * compare it with `false`. `last_oil_change` sets it, while its neighbour `what_oil`, which
 * recommends something, does not.
 */
export type Question = Meaning & {
  answer: Answering
  /** As the rider asks it. */
  text: Texts
  /** Tells what is or was, and nobody what to do. */
  isFact?: true
}

/** None that a page offers is left out. */
type Questions = {
  /**
   * The two halves of the intersection do different work. `Record<string, Question>` admits extra
   * names, so a question that `coachQuestions` lacks can still be added; the second half requires
   * each name listed there for the category, so removing such an entry fails to compile. A
   * misspelt extra name passes unnoticed, since any string is a valid key. For the same reason a
   * lookup by an arbitrary string is typed as a `Question` even where no entry exists, unless
   * `noUncheckedIndexedAccess` is on, so a name that arrives at run time needs a check of its own.
   * `coachQuestions` is needed for its type alone, hence the type-only import.
   */
  [Category in AiCoachCategory]: Record<string, Question> &
    Record<keyof (typeof coachQuestions)[Category], Question>
}

/** Every prepared question by the name under which it is sent; those that no page shows are asked in words only. */
export const questions: Questions = {
  motorcycle: {
    oil_change_due: {
      isFact: true,
      answer: oilChangeDue,
      text: shown('motorcycle', 'oil_change_due'),
      means: ways('oilChange, oil, oil due, oil left, oil km, oilChange km'),
      more: beside('when next change due km left bike replace fit event far endure', coming),
    },
    oil_change_km: {
      isFact: true,
      answer: oilChangeDue,
      text: {
        en: 'How many kilometres until the oil change?',
        pl: 'Ile kilometrów do wymiany oleju?',
        de: 'Wie viele Kilometer bis zum Ölwechsel?',
        es: '¿Cuántos kilómetros faltan para el cambio de aceite?',
      },
      means: ways(
        'km left, count left, oil km, oilChange km, oil left, oilChange left, oilChange next, oil next, oil endure',
      ),
      more: beside('count when next change due km left bike endure long far', coming),
    },
    last_oil_change: {
      isFact: true,
      answer: lastOilChange,
      text: {
        en: 'When was the last oil change?',
        pl: 'Kiedy była ostatnia wymiana oleju?',
        de: 'Wann war der letzte Ölwechsel?',
        es: '¿Cuándo fue el último cambio de aceite?',
      },
      means: ways('oilChange last, oil last, grade last, oilChange since, oil since'),
      more: beside('when bike season change replace odometer km count since'),
    },
    last_work: {
      isFact: true,
      answer: lastWork,
      text: {
        en: 'What was done on the motorcycle last?',
        pl: 'Co ostatnio zrobiono przy motocyklu?',
        de: 'Was wurde zuletzt am Motorrad gemacht?',
        es: '¿Qué fue lo último que se le hizo a la moto?',
      },
      means: ways('service last, part last, bike last, change last, service part'),
      more: beside('when bike part change replace service last'),
    },
    what_oil: {
      answer: whatOil,
      text: shown('motorcycle', 'what_oil'),
      means: ways('oil grade, grade'),
      more: beside('good bike change next last'),
    },
    parts_attention: {
      answer: partsAttention,
      text: shown('motorcycle', 'parts_attention'),
      means: ways(
        'part, service, due, due bike, next bike, part due, service due, part replace, part change, service next, service event, part event, due event, bike event next, count service',
      ),
      more: beside(
        'due next when change replace check bike fit left good endure event last count km',
        coming,
      ),
    },
    pre_event_check: {
      answer: preEventCheck,
      text: shown('motorcycle', 'pre_event_check'),
      means: ways(
        'check, prepare bike, prepare, event check, check bike, fit, fit bike, fit event',
      ),
      more: beside('event next fit check prepare bike service part due good', coming, places),
    },
    bike_characteristics: {
      isFact: true,
      answer: bikeCharacteristics,
      text: shown('motorcycle', 'bike_characteristics'),
      means: ways('character, odometer, km, count km, far, bike, km bike'),
      more: beside('count bike km'),
    },
  },
  setup: {
    adapt_for_track: {
      answer: adaptForTrack,
      text: shown('setup', 'adapt_for_track'),
      means: ways('adapt, adjust track, adjust here'),
      more: beside('setup next', places),
    },
    compare_setups: {
      isFact: true,
      answer: compareSetups,
      text: shown('setup', 'compare_setups'),
      means: ways('compare setup, compare'),
      more: beside('setup best', skies),
    },
    conditions_suit: {
      answer: conditionsSuit,
      text: shown('setup', 'conditions_suit'),
      means: ways(
        'condition, weather, temperature, hot, cold, wet, dry, setup wet, setup dry, setup hot, setup cold, good wet, good dry, good hot, good cold',
      ),
      more: beside('setup good best fit day hot cold condition', skies),
    },
    diagnose_problem: {
      answer: diagnoseProblem,
      text: shown('setup', 'diagnose_problem'),
      means: ways('handling'),
    },
    explain_settings: {
      answer: explainSettings,
      text: shown('setup', 'explain_settings'),
      means: ways('explain, compression, rebound, spring, setup, suspension'),
      more: beside('count front rear setup suspension explain compression rebound spring'),
    },
  },
  track: {
    track_tips: {
      answer: trackTips,
      text: shown('track', 'track_tips'),
      means: ways('tip, faster'),
      more: beside('corner time lap where braking', places),
    },
    track_progress: {
      isFact: true,
      answer: trackProgress,
      text: shown('track', 'track_progress'),
      means: ways('progress, history, compare, compare first, progress time, faster since'),
      more: beside('lap time compare first fast last count', places, past),
    },
    best_setup_here: {
      answer: bestSetupHere,
      text: shown('track', 'best_setup_here'),
      means: ways('setup, setup best'),
      more: beside('best good fast rear front', places),
    },
    key_corners: {
      answer: keyCorners,
      text: shown('track', 'key_corners'),
      means: ways(
        'note, where lose, note corner, corner, braking, lose, lose time, lose corner, corner braking, corner focus, corner faster, corner tip',
      ),
      more: beside('focus note time where good lap why tip faster slow when', places),
    },
    best_conditions_track: {
      answer: bestConditionsTrack,
      text: shown('track', 'best_conditions_track'),
      means: ways(
        'condition, best weather, best temperature, good weather, good temperature, best hot, best cold',
      ),
      more: beside('best good lap weather temperature', places),
    },
    track_corners: {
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
    track_length: {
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
  },
  tire: {
    should_replace: {
      answer: shouldReplace,
      text: shown('tire', 'should_replace'),
      means: ways('replace, change, replace tire, replace when'),
      more: beside('tire when due next front rear here'),
    },
    still_good: {
      answer: stillGood,
      text: {
        en: 'Can I still ride on this tire?',
        pl: 'Czy mogę jeszcze jeździć na tej oponie?',
        de: 'Kann ich mit diesem Reifen noch fahren?',
        es: '¿Puedo seguir rodando con este neumático?',
      },
      means: ways('fit, fit tire, good tire'),
      more: beside('tire next event today tomorrow left good front rear endure day', coming),
    },
    best_pressures: {
      answer: bestPressures,
      text: shown('tire', 'best_pressures'),
      means: ways('pressure, pressure best, cold, hot'),
      more: beside('best good hot cold tire front rear fast when count pressure dayPart'),
    },
    tire_life_left: {
      answer: tireLife,
      text: shown('tire', 'tire_life_left'),
      means: ways(
        'next event, next day, next session, endure, left, left lap, endure long, count endure, count left, long, long tire, endure tire, left tire, fit next',
      ),
      more: beside(
        'count lap tire day session event km long left front rear endure next tomorrow saturday sunday',
      ),
    },
    compound_conditions: {
      answer: compoundConditions,
      text: shown('tire', 'compound_conditions'),
      means: ways(
        'condition, compound, temperature, weather, tire wet, compound best, temperature good',
      ),
      more: beside('best good fit day tire condition compound temperature hot cold', skies),
    },
    compare_tires: {
      isFact: true,
      answer: compareTires,
      text: shown('tire', 'compare_tires'),
      means: ways('compare, compare tire'),
      more: beside('tire last good'),
    },
    tire_price: {
      isFact: true,
      answer: tirePrice,
      text: {
        en: 'What did this tire cost?',
        pl: 'Ile kosztowała ta opona?',
        de: 'Was hat dieser Reifen gekostet?',
        es: '¿Cuánto costó este neumático?',
      },
      means: ways('details, details tire'),
      more: beside('tire count front rear'),
    },
    tire_usage: {
      isFact: true,
      answer: tireUsage,
      text: {
        en: 'How far has this tire run?',
        pl: 'Ile przejechała ta opona?',
        de: 'Wie weit ist dieser Reifen gelaufen?',
        es: '¿Cuánto ha rodado este neumático?',
      },
      means: ways(
        'count lap, count km, km, far, odometer, lap, tire km, tire lap, far tire, count, tire',
      ),
      more: beside('tire front rear odometer'),
    },
  },
  session: {
    analyze_laps: {
      answer: analyzeLaps,
      text: shown('session', 'analyze_laps'),
      means: ways(
        'analyze, debrief, debrief session, debrief fast, focus, progress, slow, lap, time, lap time, lose, consistent, best lap, best time, fast lap, slow why, slow end, lose why, analyze lap, analyze session',
      ),
      more: beside(
        'session lap time end dayPart debrief where here analyze best lose why fast consistent',
      ),
    },
    compare_sessions: {
      isFact: true,
      answer: compareSessions,
      text: shown('session', 'compare_sessions'),
      means: ways('compare, compare session, progress, faster compare, compare last'),
      more: beside('session last best time lap faster first progress compare fast', places),
    },
    session_track_tips: {
      answer: sessionTrackTips,
      text: shown('session', 'session_track_tips'),
      means: ways('tip, corner, faster, braking, corner faster'),
      more: beside('lap time where corner braking', places),
    },
    conditions_effect: {
      answer: conditionsEffect,
      text: shown('session', 'conditions_effect'),
      means: ways('condition, weather, temperature, hot, cold, wet'),
      more: beside('session day dayPart count condition', places),
    },
    analyze_last_session: {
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
      answer: whatToAdjust,
      text: {
        en: 'What should I adjust?',
        pl: 'Co zmienić?',
        de: 'Was soll ich anpassen?',
        es: '¿Qué debería ajustar?',
      },
      means: ways(
        'adjust, change, adjust setup, change setup, adjust suspension, change suspension',
      ),
      more: beside('setup suspension pressure next session bike front rear'),
    },
    compare_to_best: {
      isFact: true,
      answer: compareToBest,
      text: {
        en: 'Compare with my best',
        pl: 'Porównaj z moją najlepszą',
        de: 'Vergleiche mit meiner Bestzeit',
        es: 'Comparar con mi mejor sesión',
      },
      means: ways(
        'compare best, compare record, record, best session, best here, far best, long best, count best',
      ),
      more: beside('session last fast long', places),
    },
    ridden_with: {
      isFact: true,
      answer: riddenWith,
      text: {
        en: 'What did I ride with?',
        pl: 'Na czym wtedy jeździłem?',
        de: 'Womit bin ich gefahren?',
        es: '¿Con qué rodé?',
      },
      means: ways(
        'setup, tire, rainTire, suspension, setup suspension, setup tire, setup last, tire last, suspension last',
      ),
      more: beside('last next bike session best tire setup suspension', places),
    },
  },
  event: {
    prepare_event: {
      answer: prepareEvent,
      text: shown('event', 'prepare_event'),
      means: ways(
        'prepare, plan, plan event, focus, check, tip, fit, prepare event, focus event, check event',
      ),
      more: beside('event fit', places, coming),
    },
    event_setup: {
      answer: eventSetup,
      text: shown('event', 'event_setup'),
      means: ways('setup, setup event'),
      more: beside('good best event first fast', places, coming),
    },
    event_tires_ready: {
      answer: eventTiresReady,
      text: shown('event', 'event_tires_ready'),
      means: ways('tire, rainTire, tire fit, tire event'),
      more: beside('event fit good prepare pack replace endure due which left', places, coming),
    },
    event_maintenance: {
      answer: eventMaintenance,
      text: shown('event', 'event_maintenance'),
      means: ways('service, part, due, change, service event'),
      more: beside('due event next change replace bike part check good', coming),
    },
    event_history: {
      isFact: true,
      answer: eventHistory,
      text: shown('event', 'event_history'),
      means: ways('history, last here, last event, fast last, analyze last, analyze here'),
      more: beside('event last next analyze', places),
    },
    what_to_pack: {
      isFact: true,
      answer: whatToPack,
      text: {
        en: 'What do I still have to pack?',
        pl: 'Co jeszcze muszę spakować?',
        de: 'Was muss ich noch einpacken?',
        es: '¿Qué me falta por llevar?',
      },
      means: ways('pack, pack left, pack next, details left'),
      more: beside('not left next event due which', coming),
    },
    event_details: {
      isFact: true,
      answer: eventDetails,
      text: {
        en: 'What do I know about this event?',
        pl: 'Co wiem o tym wydarzeniu?',
        de: 'Was weiß ich über dieses Event?',
        es: '¿Qué sé de este evento?',
      },
      home: ['progress', 'track'],
      means: ways('details, details event, others details'),
      more: beside('event count others when'),
    },
    generate_debrief: {
      isFact: true,
      answer: generateDebrief,
      text: {
        en: 'Debrief this event',
        pl: 'Podsumuj to wydarzenie',
        de: 'Fasse dieses Event zusammen',
        es: 'Analizar este evento',
      },
      means: ways('debrief, analyze, debrief event'),
      more: beside('event'),
    },
    key_learnings: {
      answer: keyLearnings,
      text: {
        en: 'What did I learn?',
        pl: 'Najważniejsze wnioski?',
        de: 'Was habe ich gelernt?',
        es: '¿Qué he aprendido?',
      },
      means: ways('learn'),
      more: beside('event'),
    },
    focus_next: {
      answer: focusNext,
      text: {
        en: 'What should I focus on next time?',
        pl: 'Na czym skupić się następnym razem?',
        de: 'Worauf soll ich nächstes Mal achten?',
        es: '¿En qué me centro la próxima vez?',
      },
      means: ways('focus next, focus last'),
      more: beside('event'),
    },
  },
  progress: {
    lap_time_progress: {
      isFact: true,
      answer: lapTimeProgress,
      text: shown('progress', 'lap_time_progress'),
      means: ways('progress, progress lap, progress time, faster, faster time'),
      more: beside('lap time season compare last first day', places),
    },
    consistency_evolution: {
      isFact: true,
      answer: consistencyEvolution,
      text: shown('progress', 'consistency_evolution'),
      means: ways('consistent, consistent progress, consistent lap'),
      more: beside('progress lap time'),
    },
    where_improved: {
      isFact: true,
      answer: whereImproved,
      text: shown('progress', 'where_improved'),
      means: ways('progress where, progress track, progress best'),
      more: beside('where track best lap time which'),
    },
    when_perform_best: {
      answer: whenPerformBest,
      text: shown('progress', 'when_perform_best'),
      means: ways(
        'perform, perform best, condition best, progress dayPart, faster dayPart, best dayPart, fast dayPart, best ride',
      ),
      more: beside('when best condition temperature session dayPart today progress fast clock'),
    },
    riding_frequency: {
      isFact: true,
      answer: ridingFrequency,
      text: shown('progress', 'riding_frequency'),
      means: ways('count ride, frequency, frequency long'),
      more: beside('long season count day'),
    },
  },
  training: {
    training_weekly_plan: {
      answer: weeklyPlan,
      text: shown('training', 'training_weekly_plan'),
      means: ways(
        'plan, plan train, plan week, plan generate, train today, train week, train tomorrow',
      ),
      more: aboutTraining,
    },
    training_race_week: {
      answer: raceWeek,
      text: shown('training', 'training_race_week'),
      means: ways(
        'raceWeek, sleep, volume, prepare physical, prepare train, train event, physical event, volume raceWeek',
      ),
      more: aboutTraining,
    },
    training_recovery: {
      answer: recovery,
      text: shown('training', 'training_recovery'),
      means: ways('recover, recover train, recover event'),
      more: aboutTraining,
    },
    training_endurance_prep: {
      answer: endurancePrep,
      text: shown('training', 'training_endurance_prep'),
      means: ways(
        'endurance, endurance event, endurance prepare, endurance train, endurance physical',
      ),
      more: aboutTraining,
    },
    training_nutrition: {
      answer: nutrition,
      text: shown('training', 'training_nutrition'),
      means: ways('food, drink, food drink, food event, drink event'),
      more: aboutTraining,
    },
    training_arm_pump: {
      answer: armPump,
      text: shown('training', 'training_arm_pump'),
      means: ways('armPump, armPump train, lose armPump'),
      more: aboutTraining,
    },
    strength: {
      answer: strengthTraining,
      text: {
        en: 'Which strength exercises help me most on the bike?',
        pl: 'Które ćwiczenia siłowe najbardziej pomagają mi na motocyklu?',
        de: 'Welche Kraftübungen helfen mir auf dem Motorrad am meisten?',
        es: '¿Qué ejercicios de fuerza me ayudan más sobre la moto?',
      },
      means: ways('strength, strength train, strength best'),
      more: aboutTraining,
    },
    mobility: {
      answer: mobilityTraining,
      text: {
        en: 'Which mobility exercises should I do?',
        pl: 'Jakie ćwiczenia mobilności powinienem wykonywać?',
        de: 'Welche Mobilitätsübungen sollte ich machen?',
        es: '¿Qué ejercicios de movilidad debería hacer?',
      },
      means: ways('mobility, mobility train'),
      more: aboutTraining,
    },
    conditioning: {
      answer: conditioning,
      text: {
        en: 'Which conditioning matters most for me?',
        pl: 'Jakie przygotowanie kondycyjne jest dla mnie najważniejsze?',
        de: 'Welche Kondition ist für mich am wichtigsten?',
        es: '¿Qué acondicionamiento es más importante para mí?',
      },
      means: ways('conditioning, conditioning train, physical, physical train, train'),
      more: aboutTraining,
    },
    mental: {
      answer: mentalPreparation,
      text: {
        en: 'How do I prepare mentally?',
        pl: 'Jak przygotować się mentalnie?',
        de: 'Wie bereite ich mich mental vor?',
        es: '¿Cómo me preparo mentalmente?',
      },
      means: ways('mental, mental prepare, mental event'),
      more: aboutTraining,
    },
    periodization: {
      answer: periodization,
      text: {
        en: 'How should my training change over the season?',
        pl: 'Jak powinien zmieniać się mój trening w sezonie?',
        de: 'Wie sollte sich mein Training über die Saison ändern?',
        es: '¿Cómo debería cambiar mi entrenamiento durante la temporada?',
      },
      means: ways('periods, periods train, season train, season plan'),
      more: aboutTraining,
    },
    pain: {
      answer: withPain,
      text: {
        en: 'What can I train while something hurts?',
        pl: 'Co mogę trenować, gdy coś boli?',
        de: 'Was kann ich trainieren, wenn etwas wehtut?',
        es: '¿Qué puedo entrenar si algo me duele?',
      },
      means: [],
    },
    review: {
      answer: lapTimeProgress,
      text: {
        en: 'What does my last event tell?',
        pl: 'Co mówi moje ostatnie wydarzenie?',
        de: 'Was sagt mein letztes Event?',
        es: '¿Qué dice mi último evento?',
      },
      means: ways('data, data event, analyze last'),
      more: aboutTraining,
    },
  },
}
