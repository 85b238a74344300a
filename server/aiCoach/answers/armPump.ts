/** Against forearms that get hard while riding: what causes it on the motorcycle, and exercises for at home. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import type { Answering } from './answerParts'
import { oftenEnough } from './exercisesFor'
import { inPlanFacts } from './exercisesInPlan'
import type { Further } from './furtherAsked'
import { practiceTexts } from './practiceTexts'
import { asksOwnFault, isAtHome } from './ridingSkills'
import { suitedFacts } from './suitedExercises'
import { trainingTexts } from './trainingTexts'
import { staying } from './usualRiding'

/**
 * Picks one of three answers for a rider whose forearms get hard: the likely cause, exercises for
 * at home, or how to hold on while riding. `armPump` first gathers the suited exercises, their
 * place in the plan and a track name, then tests the rider's words, and the first test that holds
 * decides. The two `Further` entries describe follow-up questions: one carries a finished text,
 * the other a full question to ask instead. `holding` is both that finished text and the head of
 * the general answer, so a change to it shows in both places.
 */
const texts = {
  cause: {
    en: 'Most likely you hold on with your arms: you grip too hard, and carry your weight on the handlebars while braking. Press your knees against the tank, keep your elbows loose, and breathe out on every straight.',
    pl: 'Najpewniej trzymasz się rękami: za mocno ściskasz kierownicę i opierasz na niej ciężar przy hamowaniu. Ściskaj bak kolanami, łokcie zostaw luźne i rób wydech na każdej prostej.',
    de: 'Wahrscheinlich hältst du dich mit den Armen fest: Du greifst zu hart zu und stützt dich beim Bremsen am Lenker ab. Press die Knie an den Tank, lass die Ellbogen locker und atme auf jeder Geraden aus.',
    es: 'Lo más probable es que te sujetes con los brazos: agarras con demasiada fuerza y cargas el peso en el manillar al frenar. Aprieta el depósito con las rodillas, lleva los codos sueltos y suelta el aire en cada recta.',
  },
  holding: {
    en: 'Hold on with your knees at the tank, not with your arms: then your elbows stay loose and your hands light. Breathe out on every straight and wiggle your fingers.',
    pl: 'Trzymaj się kolanami baku, a nie rękami: wtedy łokcie zostają luźne, a dłonie lekkie. Na każdej prostej zrób wydech i poruszaj palcami.',
    de: 'Halt dich mit den Knien am Tank fest, nicht mit den Armen: Dann bleiben die Ellbogen locker und die Hände leicht. Atme auf jeder Geraden aus und beweg die Finger.',
    es: 'Sujétate con las rodillas al depósito, no con los brazos: así los codos van sueltos y las manos ligeras. En cada recta, suelta el aire y mueve los dedos.',
  },
  levers: {
    en: 'Set the levers so that your wrists stay straight when you brake',
    pl: 'Ustaw klamki tak, by przy hamowaniu nadgarstki były proste',
    de: 'Stell die Hebel so ein, dass deine Handgelenke beim Bremsen gerade bleiben',
    es: 'Ajusta las manetas para que las muñecas queden rectas al frenar',
  },
  lightGrip: {
    en: 'On the motorcycle: hold the handlebars lightly, with your knees at the tank',
    pl: 'Na motocyklu: trzymaj kierownicę lekko, a kolana przy baku',
    de: 'Auf dem Motorrad: den Lenker nur leicht halten, die Knie am Tank',
    es: 'En la moto: agarra el manillar con suavidad y lleva las rodillas contra el depósito',
  },
  lookAt: {
    en: 'If it still hurts hours after riding, or your fingers go numb, have it looked at',
    pl: 'Jeśli boli jeszcze wiele godzin po jeździe albo drętwieją Ci palce, idź z tym do lekarza',
    de: 'Tut es Stunden nach dem Fahren noch weh oder werden deine Finger taub, lass es ansehen',
    es: 'Si horas después de rodar aún te duele, o se te duermen los dedos, que te lo miren',
  },
} satisfies Record<string, Texts>

/**
 * One string per language, in the order English, German, Polish, Spanish, unlike the texts, which
 * put Polish second. The words are lower case and without accents ("ubung", "cwicz"), because the
 * test runs on `plain(message)`; a pattern with an umlaut would not fit the others. "week" and
 * "weak" count too, so "my grip is weak" leads to the exercises for at home.
 */
const offSeason = anyOf([
  'exercises?|workouts?|train\\w*|winter|off ?season|gym|week|weak|strengthen\\w*|stronger',
  '\\w*ubung(en)?|trainier\\w*|training|winter\\w*|fitnessstudio|woche|schwach\\w*|kraftig\\w*|starker',
  'cwicz\\w*|wytren\\w*|trening\\w*|trenowac|zim(a|e|ie|owe|owych)|silowni\\w*|tydzien|tygodniu|slab\\w*|wzmocni\\w*',
  'ejercicios?|entren\\w*|invierno|gimnasio|semana|floj\\w*|debil\\w*|fortale[cz]\\w*',
])

/** "And does anything help while I'm riding?" */
export const armPumpRiding: Further = {
  said: anyOf([
    '(while|when) (\\w+ ){0,2}rid(e|ing)|on (the bike|track)|mid session',
    'wenn ich (\\w+ ){0,2}fahr\\w*|(beim|wahrend) (\\w+ )?fah?r\\w*|auf dem (motorrad|bike)',
    '(w trakcie|podczas|w czasie) (jazdy|sesji)|(gdy|jak|kiedy) jade|na motocyklu',
    'mientras (\\w+ )?(ruedo|rodar|piloto|voy)|encima de la moto|en marcha|rodando',
  ]),
  text: texts.holding,
}

/** "Which exercises help against it?" */
export const armPumpExercises: Further = {
  said: anyOf([
    '^(and |so )?(which|what|any) (\\w+ )?(exercises?|training)( (do|can|could|should|would|will|i|you|help|helps|are there|good|best|for|against|with|that|this|it))*$|exercises? (for|against) (that|this|it)|train (for|against) (that|this|it)',
    '^(und )?(welche|was fur) ubung(en)?( (hilft|helfen|dagegen|dafur|da|mir|gibt|es|soll|kann|ich|machen))*$|(ubung(en)?|uben|trainieren|training) (\\w+ )?(dagegen|dafur)|dagegen (\\w+ ){0,2}(uben|trainieren|machen|tun)',
    '^(a |i )?(jakie|jakies) (\\w+ )?cwiczeni\\w*( (na|to|pomoga|pomagaja|pomoze|przeciw|temu|mam|robic))*$|cwicz\\w* (\\w+ )?(na|przeciw) (to|temu)|co (\\w+ )?(na to )?cwiczyc',
    '^(y )?(que|cuales|algun) ejercicios?( (me|ayudan?|para|contra|eso|esto|ello|hago|sirven?|van|bien))*$|(ejercicios?|entren\\w*) (para|contra) (eso|esto|ello)',
  ]),
  ask: {
    en: 'Which exercises help against arm pump?',
    pl: 'Jakie ćwiczenia pomagają na arm pump?',
    de: 'Welche Übungen helfen gegen Arm Pump?',
    es: '¿Qué ejercicios ayudan contra el arm pump?',
  },
}

/**
 * Both tests below read `message`, not `text`: where `text` is only a part of what was written, a
 * word such as "winter" in the rest still counts. Without a `message`, `text` takes its place.
 */
export const armPump: Answering = (records, formatter, { text, message = text, scope }) => {
  const { say, list } = formatter
  const told = staying(records)
  // The options narrow the exercises to those for the grip, so the list may be empty. Spread into
  // the facts, an empty list adds nothing, but a head that names the exercises can't do without
  // them.
  const suited = suitedFacts(records, formatter, ['strength', 'sport_specific'], {
    wanted: ['grip'],
    isOnlyWanted: true,
  })
  const names = list(suited.map(({ name }) => name))
  const exercises = suited.map((exercise) => exercise.text)
  // Takes the exercise records themselves, not their names or texts. The answer about the cause
  // leaves these facts out.
  const inPlan = inPlanFacts(
    records,
    formatter,
    suited.map(({ exercise }) => exercise),
  )
  const [next] = records.eventsToRide()
  // The closest hint wins: the place that the question names, then the track of the next event to
  // ride, then the one from the rider's usual riding. With no place in the question and no event
  // ahead, `next` is undefined and the third counts. If all are missing, the advice below names no
  // track.
  const track = scope?.place?.name ?? next?.track?.name ?? told?.session.track.name
  const loosen = track ? say(trainingTexts.loosen, { track }) : say(trainingTexts.loosenAny)
  if (asksOwnFault(message))
    return {
      head: say(texts.cause),
      facts: [say(texts.levers), ...exercises, say(texts.lookAt)],
      next: loosen,
    }
  // who asks for exercises wants no task for the next ride
  if (suited.length && (isAtHome(message) || offSeason.test(plain(message))))
    return {
      head: say(practiceTexts.armPumpAtHome, { names }),
      facts: [...exercises, say(texts.lightGrip), ...inPlan],
      next: say(oftenEnough),
    }
  // The general answer, also for a question about winter when no exercise is suited. With two
  // exercises and nothing in the plan it has four facts: the levers, both exercises and, last,
  // when to have the pain looked at.
  return {
    head: say(texts.holding),
    facts: [say(texts.levers), ...exercises, ...inPlan, say(texts.lookAt)],
    next: loosen,
  }
}
