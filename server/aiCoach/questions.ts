import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Texts } from '../lib/language'
import { plain } from '../tracks/plainText'
import {
  eventHistory,
  eventMaintenance,
  eventSetup,
  eventTiresReady,
  focusNext,
  generateDebrief,
  keyLearnings,
  prepareEvent,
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
import { bestPressures, compareTires, compoundConditions, tireLife } from './tireAnswers'
import {
  bestConditionsTrack,
  bestSetupHere,
  keyCorners,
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
import type { Answering } from './wording'

type Question = {
  answer: Answering
  /** As the rider asks it. */
  text: Texts
  /** Beginnings of words, as `plain` leaves them, of which one at least is in a question that means this. */
  said?: RegExp
  /** Further ones, which decide between two that come near. */
  more?: RegExp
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
      said: /\b(oil|olej|ol\b|olwechsel|aceite)/g,
      more: /\b(when|due|next|change|left|kiedy|wymian|nastepn|wann|fallig|wechsel|olwechsel|cuando|cambi|toca)/g,
    },
    what_oil: {
      answer: whatOil,
      text: {
        en: 'What oil should I use?',
        pl: 'Jakiego oleju powinienem użyć?',
        de: 'Welches Öl sollte ich verwenden?',
        es: '¿Qué aceite debería usar?',
      },
      said: /\b(oil|olej|ol\b|motorol|aceite|viscos|lepkosc|viskos)/g,
      more: /\b(what oil|which oil|grade|use|jaki|uzyc|welch|verwend|que aceite|usar|viscos|lepkosc|viskos)/g,
    },
    parts_attention: {
      answer: partsAttention,
      text: {
        en: 'What parts need attention soon?',
        pl: 'Które części wkrótce będą wymagać uwagi?',
        de: 'Welche Teile brauchen bald Aufmerksamkeit?',
        es: '¿Qué piezas necesitan atención pronto?',
      },
      said: /\b(parts?|czesc|czesci|teil|piezas?|wear|worn|zuzy|verschle|desgast|service|maintenance|serwis|wartung|mantenim)/g,
      more: /\b(attention|soon|uwag|wkrotce|aufmerk|bald|atencion|pronto)/g,
    },
    pre_event_check: {
      answer: preEventCheck,
      text: {
        en: 'What should I check before my next event?',
        pl: 'Co powinienem sprawdzić przed następnym wydarzeniem?',
        de: 'Was sollte ich vor meinem nächsten Event prüfen?',
        es: '¿Qué debo revisar antes de mi próximo evento?',
      },
      said: /\b(check|sprawdz|pruf|revis|prepar|przygot|vorbereit)/g,
      more: /\b(before|event|przed|wydarz|vor|antes|evento)/g,
    },
    bike_characteristics: {
      answer: bikeCharacteristics,
      text: {
        en: "What are my bike's characteristics?",
        pl: 'Jakie są cechy mojego motocykla?',
        de: 'Was sind die Eigenschaften meines Motorrads?',
        es: '¿Cuáles son las características de mi moto?',
      },
      said: /\b(character|cech|eigenschaft|caracter|odometer|mileage|przebieg|licznik|kilometerstand|kilometraje)/g,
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
      said: /\b(adapt|dostos|anpass|adapta)/g,
      more: /\b(track|tor|strecke|circuito)/g,
    },
    compare_setups: {
      answer: compareSetups,
      text: {
        en: 'Compare this to my other setups',
        pl: 'Porównaj z moimi innymi ustawieniami',
        de: 'Vergleiche mit meinen anderen Setups',
        es: 'Comparar con mis otras configuraciones',
      },
      said: /\b(compar|porown|vergleich|difference|roznic|unterschied|diferenc)/g,
      more: /\b(other|inn|ander|otras)/g,
    },
    conditions_suit: {
      answer: conditionsSuit,
      text: {
        en: 'What conditions suit this setup?',
        pl: 'Jakie warunki pasują do tego ustawienia?',
        de: 'Welche Bedingungen passen zu diesem Setup?',
        es: '¿Qué condiciones se adaptan a esta configuración?',
      },
      said: /\b(condition|weather|warunk|pogod|bedingung|wetter|condicion|clima|hot|cold|rain|wet|deszcz|mokr|regen|nass|lluvia|mojado|calor|frio|heat|upal|hitze)/g,
    },
    diagnose_problem: {
      answer: diagnoseProblem,
      text: {
        en: 'Diagnose a handling problem',
        pl: 'Zdiagnozuj problem z prowadzeniem',
        de: 'Diagnose eines Handling-Problems',
        es: 'Diagnosticar un problema de manejo',
      },
      said: /\b(problem|diagnos|handling|prowadz|fahrverhalten|manejo|diagnost|zdiagn)/g,
    },
    explain_settings: {
      answer: explainSettings,
      text: {
        en: 'Explain what each setting does',
        pl: 'Wyjaśnij, co robi każde ustawienie',
        de: 'Erkläre was jede Einstellung bewirkt',
        es: 'Explicar qué hace cada ajuste',
      },
      said: /\b(explain|settings?|clicks?|rebound|compression|spring|preload|wyjasn|ustawieni|klik|tlumien|sprezyn|erklar|einstellung|klick|zugstufe|druckstufe|feder|explica|ajuste|clics?|rebote|compresion|muelle)/g,
      more: /\b(what does|co robi|bewirkt|que hace)/g,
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
      said: /\b(tips?|faster|quicker|wskazow|szybciej|tipps?|schneller|consejos?|rapido)/g,
      more: /\b(track|tor|strecke|circuito)/g,
    },
    track_progress: {
      answer: trackProgress,
      text: {
        en: 'How is my progress at this track?',
        pl: 'Jakie robię postępy na tym torze?',
        de: 'Wie ist mein Fortschritt auf dieser Strecke?',
        es: '¿Cómo es mi progreso en este circuito?',
      },
      said: /\b(progress|improv|postep|fortschritt|progres|history|histor|geschichte|verbesser|popraw|mejor)/g,
    },
    best_setup_here: {
      answer: bestSetupHere,
      text: {
        en: 'What setup worked best here?',
        pl: 'Które ustawienie sprawdziło się tu najlepiej?',
        de: 'Welches Setup hat hier am besten funktioniert?',
        es: '¿Qué configuración funcionó mejor aquí?',
      },
      said: /\b(setup|ustawien|einstellung|configurac|gearing|sprocket|przelozen|zebat|ubersetzung|ritzel|desarrollo|pinon)/g,
      more: /\b(best|najlep|best|mejor)/g,
    },
    key_corners: {
      answer: keyCorners,
      text: {
        en: 'Key corners to focus on',
        pl: 'Kluczowe zakręty, na których warto się skupić',
        de: 'Wichtige Kurven zum Fokussieren',
        es: 'Curvas clave para practicar',
      },
      said: /\b(corners?|turns?|zakre[ct]|kurven?|curvas?|brak|hamow|brems|fren|los(?:e|ing) time|trac\w* czas|verlier|pierdo)/g,
      more: /\b(focus|skup|fokus|enfoc|key|klucz|wichtig|clave)/g,
    },
    best_conditions_track: {
      answer: bestConditionsTrack,
      text: {
        en: 'Best conditions for me at this track?',
        pl: 'Jakie warunki są dla mnie najlepsze na tym torze?',
        de: 'Beste Bedingungen für mich auf dieser Strecke?',
        es: '¿Mejores condiciones para mí en este circuito?',
      },
      said: /\b(condition|weather|temperature|warunk|pogod|temperatur|bedingung|wetter|condicion|clima)/g,
    },
  },
  tire: {
    should_replace: {
      answer: tireLife,
      text: {
        en: 'Should I replace this tire?',
        pl: 'Czy powinienem wymienić tę oponę?',
        de: 'Sollte ich diesen Reifen ersetzen?',
        es: '¿Debería reemplazar este neumático?',
      },
      said: /\b(replace|change|wymien|ersetz|wechsel|reemplaz|cambi)/g,
      more: /\b(tire|opon|reifen|neumatic|new|now|neu|nuevo)/g,
    },
    best_pressures: {
      answer: bestPressures,
      text: {
        en: 'What pressures work best?',
        pl: 'Jakie ciśnienia sprawdzają się najlepiej?',
        de: 'Welche Drücke funktionieren am besten?',
        es: '¿Qué presiones funcionan mejor?',
      },
      said: /\b(pressures?|bar|psi|cisnien|\w*druck|presion)/g,
    },
    tire_life_left: {
      answer: tireLife,
      text: {
        en: 'How much life is left?',
        pl: 'Ile żywotności zostało tej oponie?',
        de: 'Wie viel Lebensdauer ist noch übrig?',
        es: '¿Cuánta vida útil queda?',
      },
      said: /\b(life|last|laps|zywot|wytrzyma|okraz|lebensdauer|halt|runden|vida|dura|vueltas)/g,
      more: /\b(left|zostal|ubrig|queda|how long|wie lang|jak dlugo|cuant)/g,
    },
    compound_conditions: {
      answer: compoundConditions,
      text: {
        en: 'Best conditions for this compound?',
        pl: 'Jakie warunki są najlepsze dla tej mieszanki?',
        de: 'Beste Bedingungen für diese Mischung?',
        es: '¿Mejores condiciones para este compuesto?',
      },
      said: /\b(condition|compound|temperature|warunk|mieszank|temperatur|bedingung|mischung|condicion|compuesto|weather|pogod|wetter)/g,
    },
    compare_tires: {
      answer: compareTires,
      text: {
        en: 'Compare to my other tires',
        pl: 'Porównaj z moimi innymi oponami',
        de: 'Vergleiche mit meinen anderen Reifen',
        es: 'Comparar con mis otros neumáticos',
      },
      said: /\b(compar|porown|vergleich|difference|roznic|unterschied|diferenc)/g,
      more: /\b(other|inn|ander|otros)/g,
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
      said: /\b(analy|slow|woln|langsam|lent[oa]|los(?:e|ing) time|trac\w* czas|verlier|pierd|laps?|lap times?|przeanaliz|okraz|runden?|rundenzeit|analiz|vueltas?|consisten|rowno|konstan|regular)/g,
      more: /\b(times?|czas|zeit|tiempo)/g,
    },
    compare_sessions: {
      answer: compareSessions,
      text: {
        en: 'Compare to my other sessions at this track',
        pl: 'Porównaj z moimi innymi sesjami na tym torze',
        de: 'Vergleiche mit meinen anderen Sessions auf dieser Strecke',
        es: 'Comparar con mis otras sesiones en este circuito',
      },
      said: /\b(compar|porown|vergleich|difference|roznic|unterschied|diferenc)/g,
      more: /\b(other|inn|ander|otras)/g,
    },
    session_track_tips: {
      answer: sessionTrackTips,
      text: {
        en: 'Track tips for this circuit',
        pl: 'Wskazówki do jazdy na tym torze',
        de: 'Streckentipps für diesen Kurs',
        es: 'Consejos para este circuito',
      },
      said: /\b(tips?|corners?|turns?|wskazow|zakre[ct]|tipps?|kurven?|consejos?|curvas?|faster|szybciej|schneller|rapido|streckentipps?)/g,
    },
    conditions_effect: {
      answer: conditionsEffect,
      text: {
        en: 'How do conditions affect my performance?',
        pl: 'Jak warunki wpływają na moje wyniki?',
        de: 'Wie beeinflussen Bedingungen meine Leistung?',
        es: '¿Cómo afectan las condiciones a mi rendimiento?',
      },
      said: /\b(condition|weather|temperature|warunk|pogod|temperatur|bedingung|wetter|condicion|clima)/g,
    },
    analyze_last_session: {
      answer: analyzeLaps,
      text: {
        en: 'Analyze my last session',
        pl: 'Przeanalizuj moją ostatnią sesję',
        de: 'Analysiere meine letzte Session',
        es: 'Analizar mi última sesión',
      },
    },
    what_to_adjust: {
      answer: whatToAdjust,
      text: {
        en: 'What should I adjust?',
        pl: 'Co zmienić?',
        de: 'Was soll ich anpassen?',
        es: '¿Qué debería ajustar?',
      },
      said: /\b(adjust|setup|zmienic|ustawien|anpass|einstell|ajust|configurac|pressures?|cisnien|druck|luftdruck|presion|suspension|zawieszen|fahrwerk)/g,
      more: /\b(change|cambi|ander)/g,
    },
    compare_to_best: {
      answer: compareToBest,
      text: {
        en: 'Compare with my best',
        pl: 'Porównaj z moją najlepszą',
        de: 'Vergleiche mit meiner Bestzeit',
        es: 'Comparar con mi mejor sesión',
      },
      said: /\b(best|najleps|bestzeit|mejor)/g,
      more: /\b(compar|porown|vergleich)/g,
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
      said: /\b(prepar|przygot|vorbereit|focus|skup|konzentr|enfoc)/g,
      more: /\b(event|wydarz|evento|pack|spakow|mitnehm|llevar)/g,
    },
    event_setup: {
      answer: eventSetup,
      text: {
        en: 'What setup should I use?',
        pl: 'Którego ustawienia powinienem użyć?',
        de: 'Welches Setup sollte ich verwenden?',
        es: '¿Qué configuración debería usar?',
      },
      said: /\b(setup|ustawien|einstell|configurac|gearing|przelozen|ubersetzung|desarrollo)/g,
    },
    event_tires_ready: {
      answer: eventTiresReady,
      text: {
        en: 'Are my tires ready?',
        pl: 'Czy moje opony są gotowe?',
        de: 'Sind meine Reifen bereit?',
        es: '¿Están mis neumáticos listos?',
      },
      said: /\b(tires?|tyres?|opon|\w*reifen|neumatic|slicks?)/g,
    },
    event_maintenance: {
      answer: eventMaintenance,
      text: {
        en: 'Any maintenance needed before?',
        pl: 'Czy wcześniej potrzebna jest konserwacja?',
        de: 'Ist Wartung vorher nötig?',
        es: '¿Se necesita mantenimiento antes?',
      },
      said: /\b(maint|service|oil|konserw|serwis|olej|wartung|ol\b|mantenim|aceite)/g,
    },
    event_history: {
      answer: eventHistory,
      text: {
        en: 'My history at this track',
        pl: 'Moja historia na tym torze',
        de: 'Meine Geschichte auf dieser Strecke',
        es: 'Mi historial en este circuito',
      },
      said: /\b(history|histor|geschichte|last time|ostatni|letztes mal|ultima vez)/g,
    },
    generate_debrief: {
      answer: generateDebrief,
      text: {
        en: 'Debrief this event',
        pl: 'Podsumuj to wydarzenie',
        de: 'Fasse dieses Event zusammen',
        es: 'Analizar este evento',
      },
      said: /\b(debrief|summar|podsum|nachbespr|zusammenf|resum|analisis)/g,
    },
    key_learnings: {
      answer: keyLearnings,
      text: {
        en: 'What did I learn?',
        pl: 'Najważniejsze wnioski?',
        de: 'Was habe ich gelernt?',
        es: '¿Qué he aprendido?',
      },
      said: /\b(learn|wniosk|nauczy|erkenntn|gelernt|aprend)/g,
    },
    focus_next: {
      answer: focusNext,
      text: {
        en: 'What should I focus on next time?',
        pl: 'Na czym skupić się następnym razem?',
        de: 'Worauf soll ich nächstes Mal achten?',
        es: '¿En qué me centro la próxima vez?',
      },
      said: /\b(next time|nastepnym razem|nachstes mal|als nachstes|proxima vez)/g,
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
      said: /\b(lap times?|progress|faster|quicker|czasy? okraz|postep|szybciej|rundenzeit|fortschritt|entwick|schneller|tiempos?|progres|rapido)/g,
      more: /\b(laps?|okraz|runden|vueltas)/g,
    },
    consistency_evolution: {
      answer: consistencyEvolution,
      text: {
        en: 'How is my consistency evolving?',
        pl: 'Jak ewoluuje moja konsystencja?',
        de: 'Wie entwickelt sich meine Konstanz?',
        es: '¿Cómo evoluciona mi consistencia?',
      },
      said: /\b(consisten|konsyst|rown|konstan|gleichmass|regular|constan)/g,
    },
    where_improved: {
      answer: whereImproved,
      text: {
        en: 'Where have I improved most?',
        pl: 'Gdzie poprawiłem się najbardziej?',
        de: 'Wo habe ich mich am meisten verbessert?',
        es: '¿Dónde he mejorado más?',
      },
      said: /\b(improv|popraw|verbesser|mejorad)/g,
      more: /\b(where|gdzie|donde|most|najbard|meisten|mas)/g,
    },
    when_perform_best: {
      answer: whenPerformBest,
      text: {
        en: 'When do I perform best?',
        pl: 'Kiedy osiągam najlepsze wyniki?',
        de: 'Wann performe ich am besten?',
        es: '¿Cuándo rindo mejor?',
      },
      said: /\b(perform|form|wynik|leistung|rindo|rendim|best|najlep|besten)/g,
      more: /\b(when|kiedy|wann|cuando)/g,
    },
    riding_frequency: {
      answer: ridingFrequency,
      text: {
        en: 'My riding frequency',
        pl: 'Częstotliwość moich jazd',
        de: 'Meine Fahrhäufigkeit',
        es: 'Mi frecuencia de conducción',
      },
      said: /\b(often|frequen|czesto|haufig|fahrhauf|frecuen|how many days|ile dni|wie viele tage|cuantos dias)/g,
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
      said: /\b(plan|trainingsplan)/g,
      more: /\b(week|tydzien|tygodn|woche|semana|train|trening|entrena)/g,
    },
    training_race_week: {
      answer: raceWeek,
      text: {
        en: 'How should I prepare physically for my race?',
        pl: 'Jak przygotować się fizycznie do wyścigu?',
        de: 'Wie sollte ich mich körperlich auf mein Rennen vorbereiten?',
        es: '¿Cómo debería prepararme físicamente para mi carrera?',
      },
      said: /\b(race week\b|taper|7 day|7 dniow|7 tag|7 dias|sleep|snu|snie|sen|schlaf|sueno|dormir|tydzien wyscig|rennwoche|semana de carrera|new exercis|nowych cwicz|neue ubung|ejercicios nuevos|training volume|objetosc treningu|trainingsvolumen|volumen de entrenamiento)/g,
      more: /\b(volume|objetosc|volumen|prepar|przygot|vorbereit)/g,
    },
    training_recovery: {
      answer: recovery,
      text: {
        en: 'What should my recovery look like?',
        pl: 'Jak powinna wyglądać moja regeneracja?',
        de: 'Wie sollte meine Erholung aussehen?',
        es: '¿Cómo debería ser mi recuperación?',
      },
      said: /\b(recover|regener|odnow|erhol|72|recuper|rebuild|odbudow|odpocz)/g,
      more: /\b(walk|spacer|gehen|caminar)/g,
    },
    training_endurance_prep: {
      answer: endurancePrep,
      text: {
        en: 'How to prepare for an endurance race?',
        pl: 'Jak przygotować się do wyścigu długodystansowego?',
        de: 'Wie bereite ich mich auf ein Langstreckenrennen vor?',
        es: '¿Cómo prepararme para una carrera de resistencia?',
      },
      said: /\b(endurance|24|stints?|dlugodyst|langstreck|resistencia|relevos?)/g,
    },
    training_nutrition: {
      answer: nutrition,
      text: {
        en: 'What should I eat and drink around race day?',
        pl: 'Co jeść i pić w okolicach dnia wyścigu?',
        de: 'Was sollte ich rund um den Renntag essen und trinken?',
        es: '¿Qué comer y beber en torno al día de carrera?',
      },
      said: /\b(eat|drink|food|nutrit|hydrat|pre hydrat|prehydrat|dehydrat|carb|water|jesc|pic|odzyw|weglow|nawad|nawod|odwod|wody|essen|trink|ernahr|kohlenh|hydrier|vorhydr|dehydr|wasser|comer|beber|nutric|hidrat|prehidr|deshidr|carbohid|agua|refuel)/g,
      more: /\b(energ|glyco|gliko|glyko|gluco)/g,
    },
    training_arm_pump: {
      answer: armPump,
      text: {
        en: 'How can I prevent arm pump?',
        pl: 'Jak zapobiegać arm pump?',
        de: 'Wie kann ich Arm Pump vorbeugen?',
        es: '¿Cómo prevenir el arm pump?',
      },
      said: /\b(arm pump|forearm|grip|przedrami|chwyt|unterarm|griff|antebrazo|agarre|cramp|skurcz|krampf|calambre)/g,
      more: /\b(pain|bol|schmerz|dolor)/g,
    },
    strength: {
      answer: strengthTraining,
      text: {
        en: 'Which strength exercises help me most on the bike?',
        pl: 'Które ćwiczenia siłowe najbardziej pomagają mi na motocyklu?',
        de: 'Welche Kraftübungen helfen mir auf dem Motorrad am meisten?',
        es: '¿Qué ejercicios de fuerza me ayudan más sobre la moto?',
      },
      said: /\b(strength|stronger|progressive|load|silow|sile|sila|obciazen|kraft|belastung|fuerza|carga|neck|kark|nacken|cuello|joints|stawy|gelenk|articul)/g,
      more: /\b(exercis|cwicz|ubung|ejercic|5 10|increase|zwieksz|steiger|aument)/g,
    },
    mobility: {
      answer: mobilityTraining,
      text: {
        en: 'Which mobility exercises should I do?',
        pl: 'Jakie ćwiczenia mobilności powinienem wykonywać?',
        de: 'Welche Mobilitätsübungen sollte ich machen?',
        es: '¿Qué ejercicios de movilidad debería hacer?',
      },
      said: /\b(mobil|flexib|stretch|elastycz|rozciag|dehn|beweglich|movil|estir|hip|biod|huft|cadera)/g,
      more: /\b(shoulder|bark|schulter|hombro|focus|fokus|skup|centra)/g,
    },
    conditioning: {
      answer: conditioning,
      text: {
        en: 'Which conditioning matters most for me?',
        pl: 'Jakie przygotowanie kondycyjne jest dla mnie najważniejsze?',
        de: 'Welche Kondition ist für mich am wichtigsten?',
        es: '¿Qué acondicionamiento es más importante para mí?',
      },
      said: /\b(conditioning|physical demand|cardio|hiit|aerob|heart|zone 2|kondycyj|przygotowanie fizyczne|serce|wydoln|kondition|herz|acondic|corazon|cardiovasc|bpm|uderzen)/g,
      more: /\b(off season)/g,
    },
    mental: {
      answer: mentalPreparation,
      text: {
        en: 'How do I prepare mentally?',
        pl: 'Jak przygotować się mentalnie?',
        de: 'Wie bereite ich mich mental vor?',
        es: '¿Cómo me preparo mentalmente?',
      },
      said: /\b(mental|visuali|wizualiz|breath|nerves|nervous|oddych|oddech|presja|atem|respirac)/g,
      more: /\b(laps|okraz|runden|vueltas|pressure|druck|presion|focus|koncentr|fokus|concentr)/g,
    },
    periodization: {
      answer: periodization,
      text: {
        en: 'How should my training change over the season?',
        pl: 'Jak powinien zmieniać się mój trening w sezonie?',
        de: 'Wie sollte sich mein Training über die Saison ändern?',
        es: '¿Cómo debería cambiar mi entrenamiento durante la temporada?',
      },
      said: /\b(\w*periodi|season|sezon|\w*saison|temporada)/g,
      more: /\b(phase|faz|fase|volume|objetosc|umfang|volumen)/g,
    },
    pain: {
      answer: withPain,
      text: {
        en: 'What can I train while something hurts?',
        pl: 'Co mogę trenować, gdy coś boli?',
        de: 'Was kann ich trainieren, wenn etwas wehtut?',
        es: '¿Qué puedo entrenar si algo me duele?',
      },
      said: /\b(hurt|injur|sore|boli|kontuzj|schmerzt|weh|wehtut|verletz|duele|lesion)/g,
    },
    review: {
      answer: lapTimeProgress,
      text: {
        en: 'What does my last event tell?',
        pl: 'Co mówi moje ostatnie wydarzenie?',
        de: 'Was sagt mein letztes Event?',
        es: '¿Qué dice mi último evento?',
      },
      said: /\b(review|przejrzyj|analysieren|analiza los datos)/g,
      more: /\b(data|dane|eventdaten|datos|event|wydarz|evento)/g,
    },
  },
}

const found = (text: string, words?: RegExp) => new Set(words && text.match(words)).size

/** The prepared question that comes nearest to one in the rider's own words; none if they share no subject. */
export function nearestQuestion(category: AiCoachCategory, text: string) {
  const asked = plain(text)
  const scored = Object.values(questions[category]).map((question) => {
    const subjects = found(asked, question.said)
    return { question, score: subjects && 2 * subjects + found(asked, question.more) }
  })
  const best = scored.reduce((one, other) => (other.score > one.score ? other : one))
  return best.score > 0 ? best.question : undefined
}
