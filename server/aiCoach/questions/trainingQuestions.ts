/*
 * Catalogues the training questions riders put to the coach, tying each to the function that
 * answers it, its wording in several languages and the topic combinations that express it. No
 * message is read here: the object is built once when the module loads and holds references to
 * answer functions, which run only when other code calls them. Some answers are first wrapped by
 * orPlanned, orDone or orRide, and these wrappers can nest. Wordings are either written out per
 * language or fetched through shown by category and key, so a key passed to shown has to stay in
 * step with its property name.
 */
import { shown } from './questionTexts'
import {
  dayPlan,
  nextTraining,
  shortTraining,
  sleepBefore,
  trainingUntil,
  warmUpBefore,
} from '../answers/practiceAnswers'
import { bodyFigures } from '../answers/bodyFigures'
import { orPlanned, restDays } from '../answers/plannedExercises'
import { lapTimeProgress } from '../answers/progressAnswers'
import { brakingPractice, corneringPractice } from '../answers/ridingPractice'
import { armPump } from '../answers/armPump'
import {
  conditioning,
  endurancePrep,
  mentalPreparation,
  mobilityTraining,
  nutrition,
  recovery,
  strengthTraining,
  withPain,
} from '../answers/trainingAnswers'
import { periodization, raceWeek, weeklyPlan } from '../answers/trainingPlan'
import { lastTraining, orDone, orRide, trainingFrequency } from '../answers/trainingDone'
import { trainingLimits } from '../answers/trainingLimits'
import { trainingProfile } from '../answers/trainingProfile'
import { aboutTraining, beside, type Topic, ways, weekdayNames } from './topics'
import type { QuestionsOf } from './question'

/**
 * The type argument ties the entries to the training category. Ids in of need not be unique:
 * day_plan and next_training both carry plan_today, and cornering and braking share
 * train_riding_skill, so an id alone does not pick one entry. Entries with an empty means also
 * leave out more, and pain has no of either. Broad topics sit in one place on purpose of the
 * lists: plain train belongs to conditioning, while count train belongs to training_frequency. In
 * day_plan the weekday pairs are generated, one train-plus-day pair for each name in weekdayNames,
 * so they follow that list.
 */
export const trainingQuestions: QuestionsOf<'training'> = {
  training_weekly_plan: {
    of: ['plan_week'],
    answer: orPlanned(weeklyPlan),
    text: shown('training', 'training_weekly_plan'),
    means: ways('plan, plan train, plan week, plan generate, train week'),
    more: aboutTraining,
  },
  day_plan: {
    of: ['plan_today'],
    answer: dayPlan,
    text: {
      en: 'What is my training today?',
      pl: 'Jaki mam dziś trening?',
      de: 'Was steht heute im Training an?',
      es: '¿Qué entrenamiento me toca hoy?',
    },
    means: [
      ...ways(
        'today, tomorrow, recover today, recover tomorrow, long train today, long train tomorrow, train today, train tomorrow, plan today, plan tomorrow',
      ),
      ...weekdayNames.map((day): Topic[] => ['train', day]),
    ],
    more: beside('train recover long plan left event good due left count done next', weekdayNames),
  },
  training_limits: {
    of: ['train_limits'],
    answer: trainingLimits,
    text: {
      en: 'What does my training leave out?',
      pl: 'Czego nie ma w moim treningu?',
      de: 'Was lässt mein Training aus?',
      es: '¿Qué deja fuera mi entrenamiento?',
    },
    means: ways('sport, sport not, sport why'),
    more: beside('not why good today tomorrow plan train'),
  },
  training_profile: {
    of: ['train_profile'],
    isFact: true,
    answer: trainingProfile,
    text: {
      en: 'What did I enter for my training plan?',
      pl: 'Co mam wpisane do planu treningowego?',
      de: 'Was habe ich für meinen Trainingsplan angegeben?',
      es: '¿Qué indiqué para mi plan de entrenamiento?',
    },
    means: [],
  },
  last_training: {
    of: ['train_last'],
    isFact: true,
    answer: orRide(lastTraining),
    text: {
      en: 'When did I last train?',
      pl: 'Kiedy ostatnio trenowałem?',
      de: 'Wann habe ich zuletzt trainiert?',
      es: '¿Cuándo entrené por última vez?',
    },
    means: ways(
      'standing, standing train, analyze train, done, done train, last train, when last train, count done train',
    ),
    more: beside('count when left week train plan rate not last today'),
  },
  next_training: {
    of: ['plan_today'],
    isFact: true,
    answer: nextTraining,
    text: {
      en: 'When is my next training?',
      pl: 'Kiedy mam następny trening?',
      de: 'Wann ist mein nächstes Training?',
      es: '¿Cuándo es mi próximo entrenamiento?',
    },
    means: ways('when next train, day next train'),
    more: beside('when day week plan'),
  },
  rest_days: {
    of: ['rest_days'],
    isFact: true,
    answer: restDays,
    text: {
      en: 'Which days do I have off this week?',
      pl: 'Które dni mam wolne w tym tygodniu?',
      de: 'An welchen Tagen habe ich diese Woche frei?',
      es: '¿Qué días tengo libres esta semana?',
    },
    means: [],
  },
  body_figures: {
    of: ['body_figures'],
    isFact: true,
    answer: bodyFigures,
    text: {
      en: 'What was my pulse at rest?',
      pl: 'Jakie było moje tętno spoczynkowe?',
      de: 'Wie war mein Ruhepuls?',
      es: '¿Cuál fue mi pulso en reposo?',
    },
    means: [],
  },
  training_frequency: {
    of: ['train_often'],
    isFact: true,
    answer: trainingFrequency,
    text: {
      en: 'How many days do I train this week?',
      pl: 'Ile dni trenuję w tym tygodniu?',
      de: 'An wie vielen Tagen trainiere ich diese Woche?',
      es: '¿Cuántos días entreno esta semana?',
    },
    means: ways('count, rate, count train, count train week, count shortOfTime, long train'),
    more: beside('count week day rate train good plan shortOfTime'),
  },
  training_until: {
    of: ['train_until'],
    answer: trainingUntil,
    text: {
      en: 'What should I train in the 3 weeks before my race?',
      pl: 'Co trenować przez 3 tygodnie przed wyścigiem?',
      de: 'Was soll ich in den 3 Wochen vor dem Rennen trainieren?',
      es: '¿Qué entreno en las 3 semanas antes de la carrera?',
    },
    means: ways(
      'amount week event, amount day event, amount week train, amount day train, amount month train, amount week next, amount week left, train next, train next event, train next day',
    ),
    more: aboutTraining,
  },
  cornering: {
    of: ['train_riding_skill'],
    answer: corneringPractice,
    text: {
      en: 'How can I train for cornering?',
      pl: 'Jak trenować jazdę w zakrętach?',
      de: 'Wie kann ich fürs Kurvenfahren trainieren?',
      es: '¿Cómo puedo entrenar el paso por curva?',
    },
    means: ways(
      'cornering, cornering train, cornering focus, corner train, corner focus, corner tip, corner faster, lean train, faster, faster train',
    ),
    more: beside('corner lean braking', aboutTraining),
  },
  braking: {
    of: ['train_riding_skill'],
    answer: brakingPractice,
    text: {
      en: 'How can I train for braking?',
      pl: 'Jak trenować hamowanie?',
      de: 'Wie kann ich fürs Bremsen trainieren?',
      es: '¿Cómo puedo entrenar la frenada?',
    },
    means: ways(
      'braking train, braking focus, braking tip, braking progress, braking strength, braking conditioning, braking endurance',
    ),
    more: beside('braking corner', aboutTraining),
  },
  warm_up: {
    of: ['warm_up'],
    answer: orDone(warmUpBefore),
    text: {
      en: 'How do I warm up before a session?',
      pl: 'Jak się rozgrzać przed sesją?',
      de: 'Wie wärme ich mich vor einer Session auf?',
      es: '¿Cómo caliento antes de una tanda?',
    },
    means: ways('warmUp, warmUp train, warmUp session, warmUp event'),
    more: beside('first', aboutTraining),
  },
  sleep: {
    of: ['sleep'],
    answer: sleepBefore,
    text: {
      en: 'How much should I sleep before a track day?',
      pl: 'Ile powinienem spać przed dniem torowym?',
      de: 'Wie viel soll ich vor einem Fahrtag schlafen?',
      es: '¿Cuánto debo dormir antes de una rodada?',
    },
    means: ways('sleep, sleep event, sleep count, sleep day, sleep prepare'),
    more: beside('not', aboutTraining),
  },
  training_race_week: {
    of: ['race_week'],
    answer: raceWeek,
    text: shown('training', 'training_race_week'),
    means: ways(
      'raceWeek, volume, prepare physical, prepare train, train event, physical event, volume raceWeek',
    ),
    more: aboutTraining,
  },
  training_recovery: {
    of: ['recovery'],
    answer: orPlanned(recovery),
    text: shown('training', 'training_recovery'),
    means: ways('recover, recover train, recover event'),
    more: aboutTraining,
  },
  training_endurance_prep: {
    of: ['endurance'],
    answer: endurancePrep,
    text: shown('training', 'training_endurance_prep'),
    means: ways(
      'endurance, endurance event, endurance prepare, endurance train, endurance physical',
    ),
    more: aboutTraining,
  },
  training_nutrition: {
    of: ['food', 'drink'],
    answer: nutrition,
    text: shown('training', 'training_nutrition'),
    means: ways('food, drink, food drink, food event, drink event'),
    more: aboutTraining,
  },
  training_arm_pump: {
    of: ['arm_pump'],
    answer: orPlanned(armPump),
    text: shown('training', 'training_arm_pump'),
    means: ways('armPump, armPump train, lose armPump'),
    more: aboutTraining,
  },
  strength: {
    of: ['strength', 'neck_grip'],
    answer: orDone(orPlanned(strengthTraining)),
    text: {
      en: 'Which strength exercises help me most on the bike?',
      pl: 'Które ćwiczenia siłowe najbardziej pomagają mi na motocyklu?',
      de: 'Welche Kraftübungen helfen mir auf dem Motorrad am meisten?',
      es: '¿Qué ejercicios de fuerza me ayudan más sobre la moto?',
    },
    means: ways('strength, strength train, strength best, bodyPart, bodyPart train'),
    more: aboutTraining,
  },
  mobility: {
    of: ['mobility'],
    answer: orDone(orPlanned(mobilityTraining)),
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
    of: ['cardio'],
    answer: orDone(orPlanned(conditioning)),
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
    of: ['mental'],
    answer: mentalPreparation,
    text: {
      en: 'How do I prepare mentally?',
      pl: 'Jak przygotować się mentalnie?',
      de: 'Wie bereite ich mich mental vor?',
      es: '¿Cómo me preparo mentalmente?',
    },
    means: ways(
      'mental, mental prepare, mental event, attention, attention train, attention long, mental train, mental train next, mental next',
    ),
    more: beside('not end', aboutTraining),
  },
  periodization: {
    of: ['train_season'],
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
  short_training: {
    of: ['train_short'],
    answer: shortTraining,
    text: {
      en: 'What can I train in 20 minutes?',
      pl: 'Co mogę trenować w 20 minut?',
      de: 'Was kann ich in 20 Minuten trainieren?',
      es: '¿Qué puedo entrenar en 20 minutos?',
    },
    means: ways('shortOfTime, shortOfTime train, clock, clock train'),
    more: beside('clock time lap', aboutTraining),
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
    of: ['getting_faster'],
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
}
