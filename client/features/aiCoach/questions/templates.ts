import type { AiCoachCategory } from '@/contract/aiCoach'

/** Prepared questions: the id that is sent to the server, and the translation key of the text. */
export const templates: Record<AiCoachCategory, Record<string, string>> = {
  motorcycle: {
    oil_change_due: 'oilChangeDue',
    what_oil: 'whatOil',
    parts_attention: 'partsAttention',
    pre_event_check: 'preEventCheck',
    bike_characteristics: 'bikeCharacteristics',
  },
  setup: {
    adapt_for_track: 'adaptForTrack',
    compare_setups: 'compareSetups',
    conditions_suit: 'conditionsSuit',
    diagnose_problem: 'diagnoseProblem',
    explain_settings: 'explainSettings',
  },
  track: {
    track_tips: 'trackTips',
    track_progress: 'trackProgress',
    best_setup_here: 'bestSetupHere',
    key_corners: 'keyCorners',
    best_conditions_track: 'bestConditionsTrack',
  },
  tire: {
    should_replace: 'shouldReplace',
    best_pressures: 'bestPressures',
    tire_life_left: 'tireLifeLeft',
    compound_conditions: 'compoundConditions',
    compare_tires: 'compareTires',
  },
  session: {
    analyze_laps: 'analyzeLaps',
    compare_sessions: 'compareSessions',
    session_track_tips: 'trackTips',
    conditions_effect: 'conditionsEffect',
  },
  event: {
    prepare_event: 'prepareEvent',
    event_setup: 'eventSetup',
    event_tires_ready: 'tiresReady',
    event_maintenance: 'maintenance',
    event_history: 'history',
  },
  progress: {
    lap_time_progress: 'lapTimeProgress',
    consistency_evolution: 'consistencyEvolution',
    where_improved: 'whereImproved',
    when_perform_best: 'whenPerformBest',
    riding_frequency: 'ridingFrequency',
  },
  training: {
    training_weekly_plan: 'weeklyPlan',
    training_race_week: 'raceWeek',
    training_recovery: 'recovery',
    training_endurance_prep: 'endurancePrep',
    training_nutrition: 'nutrition',
    training_arm_pump: 'armPump',
  },
}
