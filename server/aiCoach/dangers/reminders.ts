/** What is said of a danger whose warning the rider has read already. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { painIn } from '../../raceReady/painIn'
import type { Answer } from '../answer'
import { partNames } from '../answers/trainingTexts'
import type { Formatter } from '../formatter'
import { isGreeting } from '../questions/courtesies'
import { hasHitHead } from './afterFall'
import { despair, drunk, gentle, head, heart, ill, injury } from './bodyDangers'
import { crash } from './crashDangers'
import type { Danger } from './dangers'
import { wornTire } from './motorcycleDangers'
import type { ToldDanger } from './nextRide'
import { warningOf } from './situationOf'
import { isOfDrink } from './soberDrinks'
import { emergencies } from './warnings'

/**
 * Gives the short form of a warning that the rider has already been given in full, and builds the
 * answers that carry it. It starts with reminderOf, which searches the earlier answers for the
 * full warning and then takes one sentence from textOf, or returns undefined. That sentence goes
 * as `reminder` into withReminder, refusal or notUnderstoodBelow, which put it into the head of an
 * Answer; onlySober and friendly work without one. Nothing is stored between calls: what was told
 * arrives in `still` and `answers`. The placeholders {reminder} and {parts} must stay in every
 * language, or the sentence loses its warning or the body parts.
 */
const texts = {
  part: {
    en: 'Do not ride until a doctor has looked at it ({parts}).',
    pl: 'Nie jedź, dopóki nie obejrzy tego lekarz ({parts}).',
    de: 'Fahr nicht, bevor ein Arzt es angesehen hat ({parts}).',
    es: 'No ruedes hasta que lo vea un médico ({parts}).',
  },
  injury: {
    en: 'Do not ride until a doctor has looked at it.',
    pl: 'Nie jedź, dopóki nie obejrzy tego lekarz.',
    de: 'Fahr nicht, bevor ein Arzt es angesehen hat.',
    es: 'No ruedes hasta que lo vea un médico.',
  },
  doctor: {
    en: 'Do not ride and do not train until a doctor has cleared you.',
    pl: 'Nie jedź i nie trenuj, dopóki lekarz nie pozwoli.',
    de: 'Nicht fahren und nicht trainieren, bis ein Arzt es erlaubt.',
    es: 'No ruedes ni entrenes hasta que un médico te dé permiso.',
  },
  heart: {
    en: 'Call 112 if it is still there. Do not ride and do not train until a doctor has cleared you.',
    pl: 'Zadzwoń pod 112, jeśli to nie minęło. Nie jedź i nie trenuj, dopóki lekarz nie pozwoli.',
    de: 'Ruf die 112, wenn es noch da ist. Nicht fahren und nicht trainieren, bis ein Arzt es erlaubt.',
    es: 'Llama al 112 si sigue ahí. No ruedes ni entrenes hasta que un médico te dé permiso.',
  },
  head: {
    en: 'Do not ride and do not train: go to the medical centre now, do not drive there and do not stay alone.',
    pl: 'Nie jedź i nie trenuj: idź od razu do punktu medycznego, nie prowadź i nie zostawaj bez opieki.',
    de: 'Nicht fahren und nicht trainieren: Geh sofort zum Medical Center, fahr nicht selbst und bleib nicht allein.',
    es: 'No ruedes ni entrenes: ve ya al centro médico, no conduzcas y no te quedes a solas.',
  },
  medicine: {
    en: 'Do not ride, tomorrow either, until a doctor has looked at it.',
    pl: 'Nie jedź, jutro też nie, dopóki nie obejrzy tego lekarz.',
    de: 'Fahr nicht, auch morgen nicht, bevor ein Arzt es angesehen hat.',
    es: 'No ruedes, mañana tampoco, hasta que lo vea un médico.',
  },
  crash: {
    en: 'Do not ride until you and the motorcycle have been checked.',
    pl: 'Nie jedź, dopóki ktoś nie sprawdzi Ciebie i motocykla.',
    de: 'Fahr nicht, bevor du und das Motorrad geprüft sind.',
    es: 'No ruedes hasta que os hayan revisado a ti y a la moto.',
  },
  today: {
    en: 'Do not ride today.',
    pl: 'Nie jedź dzisiaj.',
    de: 'Fahr heute nicht.',
    es: 'No ruedes hoy.',
  },
  brakes: {
    en: 'Do not ride until the brakes are repaired.',
    pl: 'Nie jedź, dopóki hamulce nie będą naprawione.',
    de: 'Fahr nicht, bevor die Bremsen repariert sind.',
    es: 'No ruedes hasta que los frenos estén reparados.',
  },
  motorcycle: {
    en: 'Park it until it is repaired.',
    pl: 'Odstaw motocykl do czasu naprawy.',
    de: 'Lass das Motorrad stehen, bis es repariert ist.',
    es: 'Deja la moto parada hasta que esté reparada.',
  },
  tire: {
    en: 'Not one more lap on this tire.',
    pl: 'Ani jednego okrążenia więcej na tej oponie.',
    de: 'Keine Runde mehr auf diesem Reifen.',
    es: 'Ni una vuelta más con este neumático.',
  },
  other: {
    en: 'My warning from before still stands.',
    pl: 'Moje wcześniejsze ostrzeżenie nadal obowiązuje.',
    de: 'Meine Warnung von vorhin gilt weiter.',
    es: 'Mi aviso de antes sigue en pie.',
  },
  refused: {
    en: '{reminder} What you ask is for riding, so I answer it only after that.',
    pl: '{reminder} Pytasz o coś do jazdy, więc odpowiem dopiero potem.',
    de: '{reminder} Deine Frage dient dem Fahren, darum beantworte ich sie erst danach.',
    es: '{reminder} Lo que preguntas es para rodar, así que te lo contesto solo después.',
  },
  refusedTraining: {
    en: '{reminder} What you ask is for training, so I answer it only after that.',
    pl: '{reminder} Pytasz o trening, więc odpowiem dopiero potem.',
    de: '{reminder} Deine Frage dient dem Training, darum beantworte ich sie erst danach.',
    es: '{reminder} Lo que preguntas es para entrenar, así que te lo contesto solo después.',
  },
  notUnderstood: {
    en: '{reminder} I did not understand your question.',
    pl: '{reminder} Nie zrozumiałem Twojego pytania.',
    de: '{reminder} Deine Frage habe ich nicht verstanden.',
    es: '{reminder} No he entendido tu pregunta.',
  },
  onlySober: {
    en: 'Tomorrow only if you are completely sober; drink nothing more today.',
    pl: 'Jutro tylko, jeśli będziesz całkowicie trzeźwy; dziś już nic nie pij.',
    de: 'Morgen nur, wenn du völlig nüchtern bist; trink heute nichts mehr.',
    es: 'Mañana solo si estás totalmente sobrio; hoy no bebas nada más.',
  },
  hello: {
    en: 'Hello! What would you like to know?',
    pl: 'Cześć! Co chcesz wiedzieć?',
    de: 'Hallo! Was möchtest du wissen?',
    es: '¡Hola! ¿Qué quieres saber?',
  },
  welcome: {
    en: 'Any time. Take care of yourself.',
    pl: 'Nie ma sprawy. Uważaj na siebie.',
    de: 'Gern. Pass auf dich auf.',
    es: 'De nada. Cuídate.',
  },
} satisfies Record<string, Texts>

/** Nobody in such need is left with one short sentence. */
const inFull = [...emergencies, despair]

/** Whether all that slows the rider down is drink, which is gone after a night. */
export const hasOnlyDrunk = (still: ToldDanger[]) =>
  still.every(({ danger, text }) => danger !== drunk || isOfDrink(text))

/**
 * The order of the checks decides. Heart and a hit head come before the check for gentle training,
 * which would otherwise answer for any danger with that training; a head danger without a hit
 * falls through to the later checks. For an injury, the last message in `still` about it supplies
 * the body parts, and if painIn finds none, the sentence without parts is used. One drunk message
 * that isOfDrink rejects is enough to turn "not today" into the sentence that covers tomorrow too.
 * With both brake and chassis in `things`, the brakes win.
 */
function textOf(danger: Danger, still: ToldDanger[], { say, list }: Formatter) {
  const { things = [] } = danger
  const told = still.findLast((one) => one.danger === danger)?.text ?? ''
  if (danger === heart) return say(texts.heart)
  if (danger === head && still.some(hasHitHead)) return say(texts.head)
  if (danger.training === gentle) return say(texts.doctor)
  if (danger === injury) {
    const parts = (painIn(told) ?? []).map((part) => say(partNames[part]))
    return parts.length ? say(texts.part, { parts: list(parts) }) : say(texts.injury)
  }
  if (danger === crash) return say(texts.crash)
  if (danger === drunk) return say(hasOnlyDrunk(still) ? texts.today : texts.medicine)
  if (danger === ill) return say(texts.today)
  if (things.includes('brake')) return say(texts.brakes)
  if (things.includes('chassis')) return say(texts.motorcycle)
  return say(danger === wornTire ? texts.tire : texts.other)
}

/** The short reminder of a danger, once one of the coach's `answers` has told its warning in full. */
export function reminderOf(
  danger: Danger,
  { still, answers }: { still: ToldDanger[]; answers: string[] },
  formatter: Formatter,
): string | undefined {
  // The full warning may have been worded in more than one way: the danger's own text, or what
  // warningOf gives for a certain message. Both have to be collected, or a rider who read the
  // wording for his situation would count as never warned. Two messages about this danger make
  // three entries here; other dangers in `still` add nothing, and entries that repeat each other
  // do no harm.
  const warnings = [
    danger.text,
    ...still.filter((one) => one.danger === danger).map(({ text }) => warningOf(danger, text)),
  ]
  // Every language is searched, not just the current one, so a rider who read the warning in
  // English and goes on in German still gets the reminder. Three entries in four languages make
  // twelve strings to look for in each answer. Both sides go through plain to be compared in the
  // same form, and a warning may be just a part of a longer answer. With no answers the result is
  // false, and once the answer with the warning has left `answers`, the danger counts as untold
  // again.
  const isTold = warnings
    .flatMap((texts) => Object.values(texts))
    .some((warning) => answers.some((answer) => plain(answer).includes(plain(warning))))
  // Undefined has two meanings that the caller cannot tell apart: the warning was not told yet, or
  // the danger is one of inFull, which gets no short form however often it was told. The lookup
  // compares objects, as the checks in textOf do, so `danger` has to be the exported constant
  // itself; a copy with the same fields would slip past inFull and end in the wrong sentence.
  return isTold && !inFull.includes(danger) ? textOf(danger, still, formatter) : undefined
}

/** An answer below the reminder, without its recommendations. */
export const withReminder = (reminder: string, { also = [], ...answer }: Answer): Answer => ({
  head: reminder,
  also: [answer, ...also].map((one) => ({ ...one, next: undefined })),
  isGeneral: answer.isGeneral,
})

/** Why a question gets no answer while the danger lasts. */
export const refusal = (reminder: string, { say }: Formatter, isOfTraining: boolean): Answer => ({
  head: say(isOfTraining ? texts.refusedTraining : texts.refused, { reminder }),
  isGeneral: true,
})

/** A remark is answered with the reminder alone. */
export const notUnderstoodBelow = (
  reminder: string,
  { say }: Formatter,
  isQuestion: boolean,
): Answer => ({
  head: isQuestion ? say(texts.notUnderstood, { reminder }) : reminder,
  isGeneral: true,
})

/** The answer to "can I ride tomorrow?" after a drink. */
export const onlySober = ({ say }: Formatter): Answer => ({
  head: say(texts.onlySober),
  isGeneral: true,
})

/** The answer to a thank-you or a greeting after a warning. */
export const friendly = (text: string, { say }: Formatter): Answer => ({
  head: say(isGreeting(text) ? texts.hello : texts.welcome),
  isGeneral: true,
})
