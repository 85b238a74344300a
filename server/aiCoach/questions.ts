import type { AiCoachCategory } from '@/contract/aiCoach'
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
import type { Texts } from './speech'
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
      text: [
        'When is my next oil change due?',
        'Kiedy wypada następna wymiana oleju?',
        'Wann ist mein nächster Ölwechsel fällig?',
        '¿Cuándo debo cambiar el aceite?',
      ],
      said: /\b(oil|olej|ol\b|olwechsel|aceite)/g,
      more: /\b(when|due|next|change|left|kiedy|wymian|nastepn|wann|fallig|wechsel|olwechsel|cuando|cambi|toca)/g,
    },
    what_oil: {
      answer: whatOil,
      text: [
        'What oil should I use?',
        'Jakiego oleju powinienem użyć?',
        'Welches Öl sollte ich verwenden?',
        '¿Qué aceite debería usar?',
      ],
      said: /\b(oil|olej|ol\b|motorol|aceite|viscos|lepkosc|viskos)/g,
      more: /\b(what oil|which oil|grade|use|jaki|uzyc|welch|verwend|que aceite|usar|viscos|lepkosc|viskos)/g,
    },
    parts_attention: {
      answer: partsAttention,
      text: [
        'What parts need attention soon?',
        'Które części wkrótce będą wymagać uwagi?',
        'Welche Teile brauchen bald Aufmerksamkeit?',
        '¿Qué piezas necesitan atención pronto?',
      ],
      said: /\b(parts?|czesc|czesci|teil|piezas?|wear|worn|zuzy|verschle|desgast|service|maintenance|serwis|wartung|mantenim)/g,
      more: /\b(attention|soon|uwag|wkrotce|aufmerk|bald|atencion|pronto)/g,
    },
    pre_event_check: {
      answer: preEventCheck,
      text: [
        'What should I check before my next event?',
        'Co powinienem sprawdzić przed następnym wydarzeniem?',
        'Was sollte ich vor meinem nächsten Event prüfen?',
        '¿Qué debo revisar antes de mi próximo evento?',
      ],
      said: /\b(check|sprawdz|pruf|revis|prepar|przygot|vorbereit)/g,
      more: /\b(before|event|przed|wydarz|vor|antes|evento)/g,
    },
    bike_characteristics: {
      answer: bikeCharacteristics,
      text: [
        "What are my bike's characteristics?",
        'Jakie są cechy mojego motocykla?',
        'Was sind die Eigenschaften meines Motorrads?',
        '¿Cuáles son las características de mi moto?',
      ],
      said: /\b(character|cech|eigenschaft|caracter|odometer|mileage|przebieg|licznik|kilometerstand|kilometraje)/g,
    },
  },
  setup: {
    adapt_for_track: {
      answer: adaptForTrack,
      text: [
        'How should I adapt this setup for a track?',
        'Jak dostosować to ustawienie do toru?',
        'Wie sollte ich dieses Setup für eine Strecke anpassen?',
        '¿Cómo adaptar esta configuración para un circuito?',
      ],
      said: /\b(adapt|dostos|anpass|adapta)/g,
      more: /\b(track|tor|strecke|circuito)/g,
    },
    compare_setups: {
      answer: compareSetups,
      text: [
        'Compare this to my other setups',
        'Porównaj z moimi innymi ustawieniami',
        'Vergleiche mit meinen anderen Setups',
        'Comparar con mis otras configuraciones',
      ],
      said: /\b(compar|porown|vergleich|difference|roznic|unterschied|diferenc)/g,
      more: /\b(other|inn|ander|otras)/g,
    },
    conditions_suit: {
      answer: conditionsSuit,
      text: [
        'What conditions suit this setup?',
        'Jakie warunki pasują do tego ustawienia?',
        'Welche Bedingungen passen zu diesem Setup?',
        '¿Qué condiciones se adaptan a esta configuración?',
      ],
      said: /\b(condition|weather|warunk|pogod|bedingung|wetter|condicion|clima|hot|cold|rain|wet|deszcz|mokr|regen|nass|lluvia|mojado|calor|frio|heat|upal|hitze)/g,
    },
    diagnose_problem: {
      answer: diagnoseProblem,
      text: [
        'Diagnose a handling problem',
        'Zdiagnozuj problem z prowadzeniem',
        'Diagnose eines Handling-Problems',
        'Diagnosticar un problema de manejo',
      ],
      said: /\b(problem|diagnos|handling|prowadz|fahrverhalten|manejo|diagnost|zdiagn)/g,
    },
    explain_settings: {
      answer: explainSettings,
      text: [
        'Explain what each setting does',
        'Wyjaśnij, co robi każde ustawienie',
        'Erkläre was jede Einstellung bewirkt',
        'Explicar qué hace cada ajuste',
      ],
      said: /\b(explain|settings?|clicks?|rebound|compression|spring|preload|wyjasn|ustawieni|klik|tlumien|sprezyn|erklar|einstellung|klick|zugstufe|druckstufe|feder|explica|ajuste|clics?|rebote|compresion|muelle)/g,
      more: /\b(what does|co robi|bewirkt|que hace)/g,
    },
  },
  track: {
    track_tips: {
      answer: trackTips,
      text: [
        'Tips for this track',
        'Wskazówki dotyczące tego toru',
        'Tipps für diese Strecke',
        'Consejos para este circuito',
      ],
      said: /\b(tips?|faster|quicker|wskazow|szybciej|tipps?|schneller|consejos?|rapido)/g,
      more: /\b(track|tor|strecke|circuito)/g,
    },
    track_progress: {
      answer: trackProgress,
      text: [
        'How is my progress at this track?',
        'Jakie robię postępy na tym torze?',
        'Wie ist mein Fortschritt auf dieser Strecke?',
        '¿Cómo es mi progreso en este circuito?',
      ],
      said: /\b(progress|improv|postep|fortschritt|progres|history|histor|geschichte|verbesser|popraw|mejor)/g,
    },
    best_setup_here: {
      answer: bestSetupHere,
      text: [
        'What setup worked best here?',
        'Które ustawienie sprawdziło się tu najlepiej?',
        'Welches Setup hat hier am besten funktioniert?',
        '¿Qué configuración funcionó mejor aquí?',
      ],
      said: /\b(setup|ustawien|einstellung|configurac|gearing|sprocket|przelozen|zebat|ubersetzung|ritzel|desarrollo|pinon)/g,
      more: /\b(best|najlep|best|mejor)/g,
    },
    key_corners: {
      answer: keyCorners,
      text: [
        'Key corners to focus on',
        'Kluczowe zakręty, na których warto się skupić',
        'Wichtige Kurven zum Fokussieren',
        'Curvas clave para practicar',
      ],
      said: /\b(corners?|turns?|zakre[ct]|kurven?|curvas?|brak|hamow|brems|fren|los(?:e|ing) time|trac\w* czas|verlier|pierdo)/g,
      more: /\b(focus|skup|fokus|enfoc|key|klucz|wichtig|clave)/g,
    },
    best_conditions_track: {
      answer: bestConditionsTrack,
      text: [
        'Best conditions for me at this track?',
        'Jakie warunki są dla mnie najlepsze na tym torze?',
        'Beste Bedingungen für mich auf dieser Strecke?',
        '¿Mejores condiciones para mí en este circuito?',
      ],
      said: /\b(condition|weather|temperature|warunk|pogod|temperatur|bedingung|wetter|condicion|clima)/g,
    },
  },
  tire: {
    should_replace: {
      answer: tireLife,
      text: [
        'Should I replace this tire?',
        'Czy powinienem wymienić tę oponę?',
        'Sollte ich diesen Reifen ersetzen?',
        '¿Debería reemplazar este neumático?',
      ],
      said: /\b(replace|change|wymien|ersetz|wechsel|reemplaz|cambi)/g,
      more: /\b(tire|opon|reifen|neumatic|new|now|neu|nuevo)/g,
    },
    best_pressures: {
      answer: bestPressures,
      text: [
        'What pressures work best?',
        'Jakie ciśnienia sprawdzają się najlepiej?',
        'Welche Drücke funktionieren am besten?',
        '¿Qué presiones funcionan mejor?',
      ],
      said: /\b(pressures?|bar|psi|cisnien|\w*druck|presion)/g,
    },
    tire_life_left: {
      answer: tireLife,
      text: [
        'How much life is left?',
        'Ile żywotności zostało tej oponie?',
        'Wie viel Lebensdauer ist noch übrig?',
        '¿Cuánta vida útil queda?',
      ],
      said: /\b(life|last|laps|zywot|wytrzyma|okraz|lebensdauer|halt|runden|vida|dura|vueltas)/g,
      more: /\b(left|zostal|ubrig|queda|how long|wie lang|jak dlugo|cuant)/g,
    },
    compound_conditions: {
      answer: compoundConditions,
      text: [
        'Best conditions for this compound?',
        'Jakie warunki są najlepsze dla tej mieszanki?',
        'Beste Bedingungen für diese Mischung?',
        '¿Mejores condiciones para este compuesto?',
      ],
      said: /\b(condition|compound|temperature|warunk|mieszank|temperatur|bedingung|mischung|condicion|compuesto|weather|pogod|wetter)/g,
    },
    compare_tires: {
      answer: compareTires,
      text: [
        'Compare to my other tires',
        'Porównaj z moimi innymi oponami',
        'Vergleiche mit meinen anderen Reifen',
        'Comparar con mis otros neumáticos',
      ],
      said: /\b(compar|porown|vergleich|difference|roznic|unterschied|diferenc)/g,
      more: /\b(other|inn|ander|otros)/g,
    },
  },
  session: {
    analyze_laps: {
      answer: analyzeLaps,
      text: [
        'Analyze my lap times',
        'Przeanalizuj moje czasy okrążeń',
        'Analysiere meine Rundenzeiten',
        'Analizar mis tiempos de vuelta',
      ],
      said: /\b(analy|slow|woln|langsam|lent[oa]|los(?:e|ing) time|trac\w* czas|verlier|pierd|laps?|lap times?|przeanaliz|okraz|runden?|rundenzeit|analiz|vueltas?|consisten|rowno|konstan|regular)/g,
      more: /\b(times?|czas|zeit|tiempo)/g,
    },
    compare_sessions: {
      answer: compareSessions,
      text: [
        'Compare to my other sessions at this track',
        'Porównaj z moimi innymi sesjami na tym torze',
        'Vergleiche mit meinen anderen Sessions auf dieser Strecke',
        'Comparar con mis otras sesiones en este circuito',
      ],
      said: /\b(compar|porown|vergleich|difference|roznic|unterschied|diferenc)/g,
      more: /\b(other|inn|ander|otras)/g,
    },
    session_track_tips: {
      answer: sessionTrackTips,
      text: [
        'Track tips for this circuit',
        'Wskazówki do jazdy na tym torze',
        'Streckentipps für diesen Kurs',
        'Consejos para este circuito',
      ],
      said: /\b(tips?|corners?|turns?|wskazow|zakre[ct]|tipps?|kurven?|consejos?|curvas?|faster|szybciej|schneller|rapido|streckentipps?)/g,
    },
    conditions_effect: {
      answer: conditionsEffect,
      text: [
        'How do conditions affect my performance?',
        'Jak warunki wpływają na moje wyniki?',
        'Wie beeinflussen Bedingungen meine Leistung?',
        '¿Cómo afectan las condiciones a mi rendimiento?',
      ],
      said: /\b(condition|weather|temperature|warunk|pogod|temperatur|bedingung|wetter|condicion|clima)/g,
    },
    analyze_last_session: {
      answer: analyzeLaps,
      text: [
        'Analyze my last session',
        'Przeanalizuj moją ostatnią sesję',
        'Analysiere meine letzte Session',
        'Analizar mi última sesión',
      ],
    },
    what_to_adjust: {
      answer: whatToAdjust,
      text: [
        'What should I adjust?',
        'Co zmienić?',
        'Was soll ich anpassen?',
        '¿Qué debería ajustar?',
      ],
      said: /\b(adjust|setup|zmienic|ustawien|anpass|einstell|ajust|configurac|pressures?|cisnien|druck|luftdruck|presion|suspension|zawieszen|fahrwerk)/g,
      more: /\b(change|cambi|ander)/g,
    },
    compare_to_best: {
      answer: compareToBest,
      text: [
        'Compare with my best',
        'Porównaj z moją najlepszą',
        'Vergleiche mit meiner Bestzeit',
        'Comparar con mi mejor sesión',
      ],
      said: /\b(best|najleps|bestzeit|mejor)/g,
      more: /\b(compar|porown|vergleich)/g,
    },
  },
  event: {
    prepare_event: {
      answer: prepareEvent,
      text: [
        'Prepare me for this event',
        'Przygotuj mnie do tego wydarzenia',
        'Bereite mich auf dieses Event vor',
        'Prepárame para este evento',
      ],
      said: /\b(prepar|przygot|vorbereit|focus|skup|konzentr|enfoc)/g,
      more: /\b(event|wydarz|evento|pack|spakow|mitnehm|llevar)/g,
    },
    event_setup: {
      answer: eventSetup,
      text: [
        'What setup should I use?',
        'Którego ustawienia powinienem użyć?',
        'Welches Setup sollte ich verwenden?',
        '¿Qué configuración debería usar?',
      ],
      said: /\b(setup|ustawien|einstell|configurac|gearing|przelozen|ubersetzung|desarrollo)/g,
    },
    event_tires_ready: {
      answer: eventTiresReady,
      text: [
        'Are my tires ready?',
        'Czy moje opony są gotowe?',
        'Sind meine Reifen bereit?',
        '¿Están mis neumáticos listos?',
      ],
      said: /\b(tires?|tyres?|opon|\w*reifen|neumatic|slicks?)/g,
    },
    event_maintenance: {
      answer: eventMaintenance,
      text: [
        'Any maintenance needed before?',
        'Czy wcześniej potrzebna jest konserwacja?',
        'Ist Wartung vorher nötig?',
        '¿Se necesita mantenimiento antes?',
      ],
      said: /\b(maint|service|oil|konserw|serwis|olej|wartung|ol\b|mantenim|aceite)/g,
    },
    event_history: {
      answer: eventHistory,
      text: [
        'My history at this track',
        'Moja historia na tym torze',
        'Meine Geschichte auf dieser Strecke',
        'Mi historial en este circuito',
      ],
      said: /\b(history|histor|geschichte|last time|ostatni|letztes mal|ultima vez)/g,
    },
    generate_debrief: {
      answer: generateDebrief,
      text: [
        'Debrief this event',
        'Podsumuj to wydarzenie',
        'Fasse dieses Event zusammen',
        'Analizar este evento',
      ],
      said: /\b(debrief|summar|podsum|nachbespr|zusammenf|resum|analisis)/g,
    },
    key_learnings: {
      answer: keyLearnings,
      text: [
        'What did I learn?',
        'Najważniejsze wnioski?',
        'Was habe ich gelernt?',
        '¿Qué he aprendido?',
      ],
      said: /\b(learn|wniosk|nauczy|erkenntn|gelernt|aprend)/g,
    },
    focus_next: {
      answer: focusNext,
      text: [
        'What should I focus on next time?',
        'Na czym skupić się następnym razem?',
        'Worauf soll ich nächstes Mal achten?',
        '¿En qué me centro la próxima vez?',
      ],
      said: /\b(next time|nastepnym razem|nachstes mal|als nachstes|proxima vez)/g,
    },
  },
  progress: {
    lap_time_progress: {
      answer: lapTimeProgress,
      text: [
        'How are my lap times progressing?',
        'Jak rozwijają się moje czasy okrążeń?',
        'Wie entwickeln sich meine Rundenzeiten?',
        '¿Cómo progresan mis tiempos de vuelta?',
      ],
      said: /\b(lap times?|progress|faster|quicker|czasy? okraz|postep|szybciej|rundenzeit|fortschritt|entwick|schneller|tiempos?|progres|rapido)/g,
      more: /\b(laps?|okraz|runden|vueltas)/g,
    },
    consistency_evolution: {
      answer: consistencyEvolution,
      text: [
        'How is my consistency evolving?',
        'Jak ewoluuje moja konsystencja?',
        'Wie entwickelt sich meine Konstanz?',
        '¿Cómo evoluciona mi consistencia?',
      ],
      said: /\b(consisten|konsyst|rown|konstan|gleichmass|regular|constan)/g,
    },
    where_improved: {
      answer: whereImproved,
      text: [
        'Where have I improved most?',
        'Gdzie poprawiłem się najbardziej?',
        'Wo habe ich mich am meisten verbessert?',
        '¿Dónde he mejorado más?',
      ],
      said: /\b(improv|popraw|verbesser|mejorad)/g,
      more: /\b(where|gdzie|donde|most|najbard|meisten|mas)/g,
    },
    when_perform_best: {
      answer: whenPerformBest,
      text: [
        'When do I perform best?',
        'Kiedy osiągam najlepsze wyniki?',
        'Wann performe ich am besten?',
        '¿Cuándo rindo mejor?',
      ],
      said: /\b(perform|form|wynik|leistung|rindo|rendim|best|najlep|besten)/g,
      more: /\b(when|kiedy|wann|cuando)/g,
    },
    riding_frequency: {
      answer: ridingFrequency,
      text: [
        'My riding frequency',
        'Częstotliwość moich jazd',
        'Meine Fahrhäufigkeit',
        'Mi frecuencia de conducción',
      ],
      said: /\b(often|frequen|czesto|haufig|fahrhauf|frecuen|how many days|ile dni|wie viele tage|cuantos dias)/g,
    },
  },
  training: {
    training_weekly_plan: {
      answer: weeklyPlan,
      text: [
        'Generate my training plan for this week',
        'Wygeneruj mój plan treningowy na ten tydzień',
        'Generiere meinen Trainingsplan für diese Woche',
        'Genera mi plan de entrenamiento para esta semana',
      ],
      said: /\b(plan|trainingsplan)/g,
      more: /\b(week|tydzien|tygodn|woche|semana|train|trening|entrena)/g,
    },
    training_race_week: {
      answer: raceWeek,
      text: [
        'How should I prepare physically for my race?',
        'Jak przygotować się fizycznie do wyścigu?',
        'Wie sollte ich mich körperlich auf mein Rennen vorbereiten?',
        '¿Cómo debería prepararme físicamente para mi carrera?',
      ],
      said: /\b(race week\b|taper|7 day|7 dniow|7 tag|7 dias|sleep|snu|snie|sen|schlaf|sueno|dormir|tydzien wyscig|rennwoche|semana de carrera|new exercis|nowych cwicz|neue ubung|ejercicios nuevos|training volume|objetosc treningu|trainingsvolumen|volumen de entrenamiento)/g,
      more: /\b(volume|objetosc|volumen|prepar|przygot|vorbereit)/g,
    },
    training_recovery: {
      answer: recovery,
      text: [
        'What should my recovery look like?',
        'Jak powinna wyglądać moja regeneracja?',
        'Wie sollte meine Erholung aussehen?',
        '¿Cómo debería ser mi recuperación?',
      ],
      said: /\b(recover|regener|odnow|erhol|72|recuper|rebuild|odbudow|odpocz)/g,
      more: /\b(walk|spacer|gehen|caminar)/g,
    },
    training_endurance_prep: {
      answer: endurancePrep,
      text: [
        'How to prepare for an endurance race?',
        'Jak przygotować się do wyścigu długodystansowego?',
        'Wie bereite ich mich auf ein Langstreckenrennen vor?',
        '¿Cómo prepararme para una carrera de resistencia?',
      ],
      said: /\b(endurance|24|stints?|dlugodyst|langstreck|resistencia|relevos?)/g,
    },
    training_nutrition: {
      answer: nutrition,
      text: [
        'What should I eat and drink around race day?',
        'Co jeść i pić w okolicach dnia wyścigu?',
        'Was sollte ich rund um den Renntag essen und trinken?',
        '¿Qué comer y beber en torno al día de carrera?',
      ],
      said: /\b(eat|drink|food|nutrit|hydrat|pre hydrat|prehydrat|dehydrat|carb|water|jesc|pic|odzyw|weglow|nawad|nawod|odwod|wody|essen|trink|ernahr|kohlenh|hydrier|vorhydr|dehydr|wasser|comer|beber|nutric|hidrat|prehidr|deshidr|carbohid|agua|refuel)/g,
      more: /\b(energ|glyco|gliko|glyko|gluco)/g,
    },
    training_arm_pump: {
      answer: armPump,
      text: [
        'How can I prevent arm pump?',
        'Jak zapobiegać arm pump?',
        'Wie kann ich Arm Pump vorbeugen?',
        '¿Cómo prevenir el arm pump?',
      ],
      said: /\b(arm pump|forearm|grip|przedrami|chwyt|unterarm|griff|antebrazo|agarre|cramp|skurcz|krampf|calambre)/g,
      more: /\b(pain|bol|schmerz|dolor)/g,
    },
    strength: {
      answer: strengthTraining,
      text: [
        'Which strength exercises help me most on the bike?',
        'Które ćwiczenia siłowe najbardziej pomagają mi na motocyklu?',
        'Welche Kraftübungen helfen mir auf dem Motorrad am meisten?',
        '¿Qué ejercicios de fuerza me ayudan más sobre la moto?',
      ],
      said: /\b(strength|stronger|progressive|load|silow|sile|sila|obciazen|kraft|belastung|fuerza|carga|neck|kark|nacken|cuello|joints|stawy|gelenk|articul)/g,
      more: /\b(exercis|cwicz|ubung|ejercic|5 10|increase|zwieksz|steiger|aument)/g,
    },
    mobility: {
      answer: mobilityTraining,
      text: [
        'Which mobility exercises should I do?',
        'Jakie ćwiczenia mobilności powinienem wykonywać?',
        'Welche Mobilitätsübungen sollte ich machen?',
        '¿Qué ejercicios de movilidad debería hacer?',
      ],
      said: /\b(mobil|flexib|stretch|elastycz|rozciag|dehn|beweglich|movil|estir|hip|biod|huft|cadera)/g,
      more: /\b(shoulder|bark|schulter|hombro|focus|fokus|skup|centra)/g,
    },
    conditioning: {
      answer: conditioning,
      text: [
        'Which conditioning matters most for me?',
        'Jakie przygotowanie kondycyjne jest dla mnie najważniejsze?',
        'Welche Kondition ist für mich am wichtigsten?',
        '¿Qué acondicionamiento es más importante para mí?',
      ],
      said: /\b(conditioning|physical demand|cardio|hiit|aerob|heart|zone 2|kondycyj|przygotowanie fizyczne|serce|wydoln|kondition|herz|acondic|corazon|cardiovasc|bpm|uderzen)/g,
      more: /\b(off season)/g,
    },
    mental: {
      answer: mentalPreparation,
      text: [
        'How do I prepare mentally?',
        'Jak przygotować się mentalnie?',
        'Wie bereite ich mich mental vor?',
        '¿Cómo me preparo mentalmente?',
      ],
      said: /\b(mental|visuali|wizualiz|breath|nerves|nervous|oddych|oddech|presja|atem|respirac)/g,
      more: /\b(laps|okraz|runden|vueltas|pressure|druck|presion|focus|koncentr|fokus|concentr)/g,
    },
    periodization: {
      answer: periodization,
      text: [
        'How should my training change over the season?',
        'Jak powinien zmieniać się mój trening w sezonie?',
        'Wie sollte sich mein Training über die Saison ändern?',
        '¿Cómo debería cambiar mi entrenamiento durante la temporada?',
      ],
      said: /\b(\w*periodi|season|sezon|\w*saison|temporada)/g,
      more: /\b(phase|faz|fase|volume|objetosc|umfang|volumen)/g,
    },
    pain: {
      answer: withPain,
      text: [
        'What can I train while something hurts?',
        'Co mogę trenować, gdy coś boli?',
        'Was kann ich trainieren, wenn etwas wehtut?',
        '¿Qué puedo entrenar si algo me duele?',
      ],
      said: /\b(hurt|injur|sore|boli|kontuzj|schmerzt|weh|wehtut|verletz|duele|lesion)/g,
    },
    review: {
      answer: lapTimeProgress,
      text: [
        'What does my last event tell?',
        'Co mówi moje ostatnie wydarzenie?',
        'Was sagt mein letztes Event?',
        '¿Qué dice mi último evento?',
      ],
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
