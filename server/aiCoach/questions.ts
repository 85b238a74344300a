import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Texts } from '../lib/language'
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
  tireLife,
  tireUsage,
} from './tireAnswers'
import {
  bestConditionsTrack,
  bestSetupHere,
  keyCorners,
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
import type { Meaning } from './topics'
import type { Answering } from './wording'

export type Question = Meaning & {
  answer: Answering
  /** As the rider asks it. */
  text: Texts
}

/** Every prepared question by the name under which it is sent; the last of training are asked in words only. */
export const questions: Record<AiCoachCategory, Record<string, Question>> = {
  motorcycle: {
    oil_change_due: {
      answer: oilChangeDue,
      text: {
        en: 'When is my next oil change due?',
        pl: 'Kiedy wypada następna wymiana oleju?',
        de: 'Wann ist mein nächster Ölwechsel fällig?',
        es: '¿Cuándo debo cambiar el aceite?',
      },
      means: [['oil']],
      more: ['when', 'next', 'change', 'due', 'count', 'km'],
    },
    what_oil: {
      answer: whatOil,
      text: {
        en: 'What oil should I use?',
        pl: 'Jakiego oleju powinienem użyć?',
        de: 'Welches Öl sollte ich verwenden?',
        es: '¿Qué aceite debería usar?',
      },
      means: [
        ['oil', 'which'],
        ['oil', 'grade'],
        ['oil', 'use'],
      ],
    },
    parts_attention: {
      answer: partsAttention,
      text: {
        en: 'What parts need attention soon?',
        pl: 'Które części wkrótce będą wymagać uwagi?',
        de: 'Welche Teile brauchen bald Aufmerksamkeit?',
        es: '¿Qué piezas necesitan atención pronto?',
      },
      means: [['part'], ['wear'], ['service']],
      more: ['soon', 'next', 'due', 'when'],
    },
    pre_event_check: {
      answer: preEventCheck,
      text: {
        en: 'What should I check before my next event?',
        pl: 'Co powinienem sprawdzić przed następnym wydarzeniem?',
        de: 'Was sollte ich vor meinem nächsten Event prüfen?',
        es: '¿Qué debo revisar antes de mi próximo evento?',
      },
      means: [['check'], ['prepare', 'bike'], ['event']],
      more: ['next', 'event', 'bike'],
    },
    bike_characteristics: {
      answer: bikeCharacteristics,
      text: {
        en: "What are my bike's characteristics?",
        pl: 'Jakie są cechy mojego motocykla?',
        de: 'Was sind die Eigenschaften meines Motorrads?',
        es: '¿Cuáles son las características de mi moto?',
      },
      means: [['character'], ['odometer'], ['km']],
      more: ['count', 'bike'],
    },
  },
  setup: {
    adapt_for_track: {
      answer: adaptForTrack,
      text: {
        en: 'How should I adapt this setup for a track?',
        pl: 'Jak dostosować to ustawienie do toru?',
        de: 'Wie sollte ich dieses Setup für eine Strecke anpassen?',
        es: '¿Cómo adaptar esta configuración para un circuito?',
      },
      means: [['adapt']],
      more: ['track', 'setup'],
    },
    compare_setups: {
      answer: compareSetups,
      text: {
        en: 'Compare this to my other setups',
        pl: 'Porównaj z moimi innymi ustawieniami',
        de: 'Vergleiche mit meinen anderen Setups',
        es: 'Comparar con mis otras configuraciones',
      },
      means: [['compare']],
      more: ['other', 'setup'],
    },
    conditions_suit: {
      answer: conditionsSuit,
      text: {
        en: 'What conditions suit this setup?',
        pl: 'Jakie warunki pasują do tego ustawienia?',
        de: 'Welche Bedingungen passen zu diesem Setup?',
        es: '¿Qué condiciones se adaptan a esta configuración?',
      },
      means: [['condition'], ['weather'], ['temperature'], ['wet']],
      more: ['setup', 'good'],
    },
    diagnose_problem: {
      answer: diagnoseProblem,
      text: {
        en: 'Diagnose a handling problem',
        pl: 'Zdiagnozuj problem z prowadzeniem',
        de: 'Diagnose eines Handling-Problems',
        es: 'Diagnosticar un problema de manejo',
      },
      means: [['handling']],
    },
    explain_settings: {
      answer: explainSettings,
      text: {
        en: 'Explain what each setting does',
        pl: 'Wyjaśnij, co robi każde ustawienie',
        de: 'Erkläre was jede Einstellung bewirkt',
        es: 'Explicar qué hace cada ajuste',
      },
      means: [['explain'], ['setting'], ['compression'], ['rebound'], ['spring']],
      more: ['setup'],
    },
  },
  track: {
    track_tips: {
      answer: trackTips,
      text: {
        en: 'Tips for this track',
        pl: 'Wskazówki dotyczące tego toru',
        de: 'Tipps für diese Strecke',
        es: 'Consejos para este circuito',
      },
      means: [['tip'], ['faster']],
      more: ['track'],
    },
    track_progress: {
      answer: trackProgress,
      text: {
        en: 'How is my progress at this track?',
        pl: 'Jakie robię postępy na tym torze?',
        de: 'Wie ist mein Fortschritt auf dieser Strecke?',
        es: '¿Cómo es mi progreso en este circuito?',
      },
      means: [['progress'], ['improve'], ['history'], ['compare']],
      more: ['track'],
    },
    best_setup_here: {
      answer: bestSetupHere,
      text: {
        en: 'What setup worked best here?',
        pl: 'Które ustawienie sprawdziło się tu najlepiej?',
        de: 'Welches Setup hat hier am besten funktioniert?',
        es: '¿Qué configuración funcionó mejor aquí?',
      },
      means: [['setup']],
      more: ['best', 'good', 'which', 'use'],
    },
    key_corners: {
      answer: keyCorners,
      text: {
        en: 'Key corners to focus on',
        pl: 'Kluczowe zakręty, na których warto się skupić',
        de: 'Wichtige Kurven zum Fokussieren',
        es: 'Curvas clave para practicar',
      },
      means: [['corner'], ['brake'], ['lose']],
      more: ['key', 'focus', 'time', 'where'],
    },
    best_conditions_track: {
      answer: bestConditionsTrack,
      text: {
        en: 'Best conditions for me at this track?',
        pl: 'Jakie warunki są dla mnie najlepsze na tym torze?',
        de: 'Beste Bedingungen für mich auf dieser Strecke?',
        es: '¿Mejores condiciones para mí en este circuito?',
      },
      means: [['condition'], ['best', 'weather'], ['best', 'temperature']],
      more: ['track'],
    },
    track_length: {
      answer: trackLength,
      text: {
        en: 'How long is this track?',
        pl: 'Jak długi jest ten tor?',
        de: 'Wie lang ist diese Strecke?',
        es: '¿Cuánto mide este circuito?',
      },
      means: [['long'], ['track', 'km'], ['lap', 'km'], ['count', 'corner']],
      more: ['track', 'lap', 'km', 'count'],
    },
  },
  tire: {
    should_replace: {
      answer: shouldReplace,
      text: {
        en: 'Should I replace this tire?',
        pl: 'Czy powinienem wymienić tę oponę?',
        de: 'Sollte ich diesen Reifen ersetzen?',
        es: '¿Debería reemplazar este neumático?',
      },
      means: [['replace'], ['change']],
      more: ['tire', 'when'],
    },
    best_pressures: {
      answer: bestPressures,
      text: {
        en: 'What pressures work best?',
        pl: 'Jakie ciśnienia sprawdzają się najlepiej?',
        de: 'Welche Drücke funktionieren am besten?',
        es: '¿Qué presiones funcionan mejor?',
      },
      means: [['pressure'], ['heat']],
      more: ['best', 'good', 'tire', 'which', 'use'],
    },
    tire_life_left: {
      answer: tireLife,
      text: {
        en: 'How much life is left?',
        pl: 'Ile żywotności zostało tej oponie?',
        de: 'Wie viel Lebensdauer ist noch übrig?',
        es: '¿Cuánta vida útil queda?',
      },
      means: [['life'], ['lap', 'next'], ['long', 'tire']],
      more: ['long', 'count', 'next', 'tire'],
    },
    compound_conditions: {
      answer: compoundConditions,
      text: {
        en: 'Best conditions for this compound?',
        pl: 'Jakie warunki są najlepsze dla tej mieszanki?',
        de: 'Beste Bedingungen für diese Mischung?',
        es: '¿Mejores condiciones para este compuesto?',
      },
      means: [['condition'], ['compound'], ['temperature'], ['weather']],
      more: ['best', 'tire'],
    },
    compare_tires: {
      answer: compareTires,
      text: {
        en: 'Compare to my other tires',
        pl: 'Porównaj z moimi innymi oponami',
        de: 'Vergleiche mit meinen anderen Reifen',
        es: 'Comparar con mis otros neumáticos',
      },
      means: [['compare']],
      more: ['other', 'tire'],
    },
    tire_usage: {
      answer: tireUsage,
      text: {
        en: 'How far has this tire run?',
        pl: 'Ile przejechała ta opona?',
        de: 'Wie weit ist dieser Reifen gelaufen?',
        es: '¿Cuánto ha rodado este neumático?',
      },
      means: [['km'], ['odometer'], ['count', 'lap'], ['count', 'tire']],
      more: ['count', 'tire', 'ride'],
    },
  },
  session: {
    analyze_laps: {
      answer: analyzeLaps,
      text: {
        en: 'Analyze my lap times',
        pl: 'Przeanalizuj moje czasy okrążeń',
        de: 'Analysiere meine Rundenzeiten',
        es: 'Analizar mis tiempos de vuelta',
      },
      means: [['analyze'], ['slow'], ['lap'], ['time'], ['record'], ['consistent'], ['lose']],
      more: ['best', 'session'],
    },
    compare_sessions: {
      answer: compareSessions,
      text: {
        en: 'Compare to my other sessions at this track',
        pl: 'Porównaj z moimi innymi sesjami na tym torze',
        de: 'Vergleiche mit meinen anderen Sessions auf dieser Strecke',
        es: 'Comparar con mis otras sesiones en este circuito',
      },
      means: [['compare']],
      more: ['other', 'session', 'track', 'faster', 'slow'],
    },
    session_track_tips: {
      answer: sessionTrackTips,
      text: {
        en: 'Track tips for this circuit',
        pl: 'Wskazówki do jazdy na tym torze',
        de: 'Streckentipps für diesen Kurs',
        es: 'Consejos para este circuito',
      },
      means: [['tip'], ['corner'], ['faster'], ['brake']],
      more: ['track'],
    },
    conditions_effect: {
      answer: conditionsEffect,
      text: {
        en: 'How do conditions affect my performance?',
        pl: 'Jak warunki wpływają na moje wyniki?',
        de: 'Wie beeinflussen Bedingungen meine Leistung?',
        es: '¿Cómo afectan las condiciones a mi rendimiento?',
      },
      means: [['condition'], ['weather'], ['temperature']],
    },
    analyze_last_session: {
      answer: analyzeLaps,
      text: {
        en: 'Analyze my last session',
        pl: 'Przeanalizuj moją ostatnią sesję',
        de: 'Analysiere meine letzte Session',
        es: 'Analizar mi última sesión',
      },
      means: [['last', 'session']],
      more: ['analyze'],
    },
    what_to_adjust: {
      answer: whatToAdjust,
      text: {
        en: 'What should I adjust?',
        pl: 'Co zmienić?',
        de: 'Was soll ich anpassen?',
        es: '¿Qué debería ajustar?',
      },
      means: [['adjust'], ['suspension'], ['change']],
      more: ['setup', 'pressure'],
    },
    compare_to_best: {
      answer: compareToBest,
      text: {
        en: 'Compare with my best',
        pl: 'Porównaj z moją najlepszą',
        de: 'Vergleiche mit meiner Bestzeit',
        es: 'Comparar con mi mejor sesión',
      },
      means: [['compare', 'best'], ['compare', 'record'], ['best'], ['record']],
    },
    ridden_with: {
      answer: riddenWith,
      text: {
        en: 'What did I ride with?',
        pl: 'Na czym wtedy jeździłem?',
        de: 'Womit bin ich gefahren?',
        es: '¿Con qué rodé?',
      },
      means: [['setup'], ['tire']],
      more: ['which', 'bike', 'use', 'ride'],
    },
  },
  event: {
    prepare_event: {
      answer: prepareEvent,
      text: {
        en: 'Prepare me for this event',
        pl: 'Przygotuj mnie do tego wydarzenia',
        de: 'Bereite mich auf dieses Event vor',
        es: 'Prepárame para este evento',
      },
      means: [['prepare'], ['focus']],
      more: ['event'],
    },
    event_setup: {
      answer: eventSetup,
      text: {
        en: 'What setup should I use?',
        pl: 'Którego ustawienia powinienem użyć?',
        de: 'Welches Setup sollte ich verwenden?',
        es: '¿Qué configuración debería usar?',
      },
      means: [['setup']],
      more: ['which', 'use', 'best'],
    },
    event_tires_ready: {
      answer: eventTiresReady,
      text: {
        en: 'Are my tires ready?',
        pl: 'Czy moje opony są gotowe?',
        de: 'Sind meine Reifen bereit?',
        es: '¿Están mis neumáticos listos?',
      },
      means: [['tire']],
      more: ['which', 'use'],
    },
    event_maintenance: {
      answer: eventMaintenance,
      text: {
        en: 'Any maintenance needed before?',
        pl: 'Czy wcześniej potrzebna jest konserwacja?',
        de: 'Ist Wartung vorher nötig?',
        es: '¿Se necesita mantenimiento antes?',
      },
      means: [['service']],
      more: ['next'],
    },
    event_history: {
      answer: eventHistory,
      text: {
        en: 'My history at this track',
        pl: 'Moja historia na tym torze',
        de: 'Meine Geschichte auf dieser Strecke',
        es: 'Mi historial en este circuito',
      },
      means: [['history']],
      more: ['track', 'last'],
    },
    what_to_pack: {
      answer: whatToPack,
      text: {
        en: 'What do I still have to pack?',
        pl: 'Co jeszcze muszę spakować?',
        de: 'Was muss ich noch einpacken?',
        es: '¿Qué me falta por llevar?',
      },
      means: [['pack']],
      more: ['next', 'which'],
    },
    event_details: {
      answer: eventDetails,
      text: {
        en: 'What do I know about this event?',
        pl: 'Co wiem o tym wydarzeniu?',
        de: 'Was weiß ich über dieses Event?',
        es: '¿Qué sé de este evento?',
      },
      means: [['cost', 'event'], ['organizer']],
      more: ['who', 'cost', 'count', 'event'],
    },
    generate_debrief: {
      answer: generateDebrief,
      text: {
        en: 'Debrief this event',
        pl: 'Podsumuj to wydarzenie',
        de: 'Fasse dieses Event zusammen',
        es: 'Analizar este evento',
      },
      means: [['debrief']],
      more: ['event'],
    },
    key_learnings: {
      answer: keyLearnings,
      text: {
        en: 'What did I learn?',
        pl: 'Najważniejsze wnioski?',
        de: 'Was habe ich gelernt?',
        es: '¿Qué he aprendido?',
      },
      means: [['learn']],
    },
    focus_next: {
      answer: focusNext,
      text: {
        en: 'What should I focus on next time?',
        pl: 'Na czym skupić się następnym razem?',
        de: 'Worauf soll ich nächstes Mal achten?',
        es: '¿En qué me centro la próxima vez?',
      },
      means: [['nextTime']],
      more: ['focus'],
    },
  },
  progress: {
    lap_time_progress: {
      answer: lapTimeProgress,
      text: {
        en: 'How are my lap times progressing?',
        pl: 'Jak rozwijają się moje czasy okrążeń?',
        de: 'Wie entwickeln sich meine Rundenzeiten?',
        es: '¿Cómo progresan mis tiempos de vuelta?',
      },
      means: [['progress'], ['faster'], ['lap', 'time'], ['compare']],
      more: ['lap', 'time'],
    },
    consistency_evolution: {
      answer: consistencyEvolution,
      text: {
        en: 'How is my consistency evolving?',
        pl: 'Jak ewoluuje moja konsystencja?',
        de: 'Wie entwickelt sich meine Konstanz?',
        es: '¿Cómo evoluciona mi consistencia?',
      },
      means: [['consistent']],
      more: ['progress'],
    },
    where_improved: {
      answer: whereImproved,
      text: {
        en: 'Where have I improved most?',
        pl: 'Gdzie poprawiłem się najbardziej?',
        de: 'Wo habe ich mich am meisten verbessert?',
        es: '¿Dónde he mejorado más?',
      },
      means: [['improve']],
      more: ['where', 'most', 'track', 'which', 'best'],
    },
    when_perform_best: {
      answer: whenPerformBest,
      text: {
        en: 'When do I perform best?',
        pl: 'Kiedy osiągam najlepsze wyniki?',
        de: 'Wann performe ich am besten?',
        es: '¿Cuándo rindo mejor?',
      },
      means: [['perform'], ['when', 'best']],
      more: ['best', 'when'],
    },
    riding_frequency: {
      answer: ridingFrequency,
      text: {
        en: 'My riding frequency',
        pl: 'Częstotliwość moich jazd',
        de: 'Meine Fahrhäufigkeit',
        es: 'Mi frecuencia de conducción',
      },
      means: [['frequency']],
      more: ['ride'],
    },
  },
  training: {
    training_weekly_plan: {
      answer: weeklyPlan,
      text: {
        en: 'Generate my training plan for this week',
        pl: 'Wygeneruj mój plan treningowy na ten tydzień',
        de: 'Generiere meinen Trainingsplan für diese Woche',
        es: 'Genera mi plan de entrenamiento para esta semana',
      },
      means: [['plan']],
      more: ['week', 'train'],
    },
    training_race_week: {
      answer: raceWeek,
      text: {
        en: 'How should I prepare physically for my race?',
        pl: 'Jak przygotować się fizycznie do wyścigu?',
        de: 'Wie sollte ich mich körperlich auf mein Rennen vorbereiten?',
        es: '¿Cómo debería prepararme físicamente para mi carrera?',
      },
      means: [
        ['raceWeek'],
        ['sleep'],
        ['newExercise'],
        ['volume', 'train'],
        ['prepare', 'physical'],
      ],
      more: ['volume', 'event'],
    },
    training_recovery: {
      answer: recovery,
      text: {
        en: 'What should my recovery look like?',
        pl: 'Jak powinna wyglądać moja regeneracja?',
        de: 'Wie sollte meine Erholung aussehen?',
        es: '¿Cómo debería ser mi recuperación?',
      },
      means: [['recover']],
      more: ['walk'],
    },
    training_endurance_prep: {
      answer: endurancePrep,
      text: {
        en: 'How to prepare for an endurance race?',
        pl: 'Jak przygotować się do wyścigu długodystansowego?',
        de: 'Wie bereite ich mich auf ein Langstreckenrennen vor?',
        es: '¿Cómo prepararme para una carrera de resistencia?',
      },
      means: [['endurance'], ['stint']],
      more: ['event', 'prepare', 'physical', 'sleep'],
    },
    training_nutrition: {
      answer: nutrition,
      text: {
        en: 'What should I eat and drink around race day?',
        pl: 'Co jeść i pić w okolicach dnia wyścigu?',
        de: 'Was sollte ich rund um den Renntag essen und trinken?',
        es: '¿Qué comer y beber en torno al día de carrera?',
      },
      means: [['food'], ['drink'], ['carbs']],
    },
    training_arm_pump: {
      answer: armPump,
      text: {
        en: 'How can I prevent arm pump?',
        pl: 'Jak zapobiegać arm pump?',
        de: 'Wie kann ich Arm Pump vorbeugen?',
        es: '¿Cómo prevenir el arm pump?',
      },
      means: [['armPump'], ['forearm'], ['grip'], ['cramp']],
      more: ['event', 'train'],
    },
    strength: {
      answer: strengthTraining,
      text: {
        en: 'Which strength exercises help me most on the bike?',
        pl: 'Które ćwiczenia siłowe najbardziej pomagają mi na motocyklu?',
        de: 'Welche Kraftübungen helfen mir auf dem Motorrad am meisten?',
        es: '¿Qué ejercicios de fuerza me ayudan más sobre la moto?',
      },
      means: [['strength'], ['load'], ['neck']],
      more: ['train'],
    },
    mobility: {
      answer: mobilityTraining,
      text: {
        en: 'Which mobility exercises should I do?',
        pl: 'Jakie ćwiczenia mobilności powinienem wykonywać?',
        de: 'Welche Mobilitätsübungen sollte ich machen?',
        es: '¿Qué ejercicios de movilidad debería hacer?',
      },
      means: [['mobility'], ['stretch'], ['hip']],
      more: ['train', 'focus'],
    },
    conditioning: {
      answer: conditioning,
      text: {
        en: 'Which conditioning matters most for me?',
        pl: 'Jakie przygotowanie kondycyjne jest dla mnie najważniejsze?',
        de: 'Welche Kondition ist für mich am wichtigsten?',
        es: '¿Qué acondicionamiento es más importante para mí?',
      },
      means: [['conditioning'], ['cardio']],
      more: ['offSeason', 'physical', 'prepare', 'train', 'week', 'bike'],
    },
    mental: {
      answer: mentalPreparation,
      text: {
        en: 'How do I prepare mentally?',
        pl: 'Jak przygotować się mentalnie?',
        de: 'Wie bereite ich mich mental vor?',
        es: '¿Cómo me preparo mentalmente?',
      },
      means: [['mental'], ['visualize'], ['breath']],
      more: ['lap', 'pressure', 'focus', 'prepare'],
    },
    periodization: {
      answer: periodization,
      text: {
        en: 'How should my training change over the season?',
        pl: 'Jak powinien zmieniać się mój trening w sezonie?',
        de: 'Wie sollte sich mein Training über die Saison ändern?',
        es: '¿Cómo debería cambiar mi entrenamiento durante la temporada?',
      },
      means: [['period'], ['season'], ['offSeason']],
      more: ['phase', 'volume', 'train'],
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
      means: [['data']],
      more: ['event', 'analyze'],
    },
  },
}
