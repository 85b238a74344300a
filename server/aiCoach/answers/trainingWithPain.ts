/** What a question about training gets where it tells of pain, or of an injury that healed long ago. */

import { anyOf } from '../questions/askingHow'
import { plain } from '../../lib/plainText'
import type { Texts } from '../../lib/language'
import { partsIn } from '../../raceReady/bodyParts'
import { painIn } from '../../raceReady/painIn'
import { isHealed } from '../dangers/danger'
import { withoutOldInjuries } from '../dangers/toldStories'
import { namesOf } from '../questions/namedRecords'
import { clausesOf, isAsked, parseQuestion } from '../questions/parsedQuestion'
import { scopeOf } from '../questions/scope'
import { read, type Topic, topicsIn } from '../questions/topics'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import type { Answering, CoachQuestion } from './answerParts'
import { partPlanned } from './plannedExercises'
import { dayPlan } from './practiceAnswers'
import { weeklyPlan } from './trainingPlan'
import { armPump } from './armPump'
import { isArmPump, isFresh, ofNerve } from './painKinds'
import { withPain } from './trainingAnswers'
import { notedParts, partsText, partsToTrain, suitedFacts } from './suitedExercises'
import { trainingTexts } from './trainingTexts'

/**
 * `nerve` and `planAndPain` are added to a head that another answer gives, while `strengthens` is
 * a head of its own. `planAndPain` ends in a colon because the facts below it are those of the
 * answer about the pain, not those of the plan.
 */
const texts = {
  strengthens: {
    en: 'Against this pain ({parts}), strengthening helps: {names}.',
    pl: 'Na ten ból ({parts}) pomaga wzmacnianie: {names}.',
    de: 'Gegen diese Schmerzen ({parts}) hilft, was kräftigt: {names}.',
    es: 'Contra este dolor ({parts}) ayuda fortalecer: {names}.',
  },
  lookAt: {
    en: 'If it came with a fall or lasts longer than a week, have it looked at first.',
    pl: 'Jeśli zaczęło się od upadku albo trwa dłużej niż tydzień, najpierw idź z tym do lekarza.',
    de: 'Kam es mit einem Sturz oder dauert es länger als eine Woche, lass es zuerst ansehen.',
    es: 'Si empezó con una caída o dura más de una semana, primero que te lo miren.',
  },
  planAndPain: {
    en: 'The plan does not know of your pain: leave out what hurts. This spares it:',
    pl: 'Plan nie wie o Twoim bólu: pomiń to, co boli. To go nie nasila:',
    de: 'Von deinen Schmerzen weiß der Plan nichts: Lass weg, was wehtut. Das schont dich:',
    es: 'El plan no sabe de tu dolor: deja lo que te duela. Esto no lo carga:',
  },
  nerve: {
    en: 'See a doctor before you train this: tingling, numbness or pain that runs into an arm or leg can come from a nerve. If strength fades, or you lose control of bladder or bowel, go to a hospital at once.',
    pl: 'Zanim zaczniesz to ćwiczyć, idź do lekarza: mrowienie, drętwienie albo ból, który promieniuje do ręki lub nogi, może pochodzić od nerwu. Jeśli słabnie siła albo tracisz kontrolę nad pęcherzem lub jelitami, jedź od razu do szpitala.',
    de: 'Geh zum Arzt, bevor du das trainierst: Kribbeln, Taubheit oder Schmerz, der in Arm oder Bein zieht, kann von einem Nerv kommen. Lässt die Kraft nach oder verlierst du die Kontrolle über Blase oder Darm, fahr sofort ins Krankenhaus.',
    es: 'Ve al médico antes de entrenar esto: el hormigueo, el adormecimiento o un dolor que baja por el brazo o la pierna pueden venir de un nervio. Si pierdes fuerza o el control de la vejiga o del intestino, ve enseguida al hospital.',
  },
} satisfies Record<string, Texts>

/** "So that it hurts less", "against back pain", "what can I do about it?" */
const relief = anyOf([
  '(hurts?|aches?) (\\w+ )?less|less (pain|painful|sore|ache)',
  '(against|prevents?|avoid|get rid of|helps?( with| for| against)?) (\\w+ ){0,3}\\w*(pain|aches?|soreness|hurting)',
  '(stops?|without) (\\w+ ){0,3}(hurting|aching)|do (about|against) (it|this|that)',
  'so (that )?(\\w+ ){1,4}(don t|dont|doesn t|doesnt|do not|does not|won t|wont|stops?) (\\w+ )?(hurt|ach)\\w*',
  '(damit|dass|sodass) (\\w+ ){1,7}(nicht|nimmer|ned|net) (\\w+ ){0,2}(weh|schmerz\\w*)',
  'weniger (weh|schmerz\\w*)|(gegen|bei) (\\w+ ){0,3}\\w*schmerz\\w*|(nicht|nimmer) mehr (so )?(weh|schmerz\\w*)|dagegen',
  'mniej (\\w+ )?bol\\w*|bol\\w* mniej|(na|przeciw|przeciwko) bol\\w*|przestal\\w* bolec|zeby (\\w+ ){0,3}nie bol\\w*|na to poradzic',
  'due\\w+ menos|menos dolor|(contra|para) (el|los) dolor\\w*|de(je|jen) de doler|no me duela\\w*',
])

/**
 * One pattern for each language, written for the output of `plain`: no accents, and "what's" as
 * "what s" or "whats". A question word has to come before the plan, with a few words allowed
 * between, so "what s in my plan" matches and a mere mention of "my plan" doesn't.
 */
const asksPlan = anyOf([
  'what(?: ?s| is| have i got| do i have| am i)? (?:\\w+ ){0,5}(?:in|on) (?:\\w+ ){0,2}(?:plan|schedule|programme|program)|what(?: ?s| is) (?:\\w+ ){0,2}planned',
  '(?:was|wos) (?:\\w+ ){0,6}(?:im|aufm|auf dem|am|laut) (?:\\w+ )?(?:trainings)?(?:plan|programm)|(?:was|wos) (?:\\w+ ){0,4}geplant',
  'co (?:\\w+ ){0,5}(?:w|wedlug) (?:\\w+ )?(?:planie|planu)|co (?:\\w+ ){0,4}zaplanowan\\w+',
  'que (?:\\w+ ){0,6}(?:en|segun) (?:el|mi) plan|que (?:\\w+ ){0,4}(?:planeado|planificado)',
])

/**
 * Exercises for what hurts from riding. "Everything aches, what's in my plan today?" hears the plan first, which may load what
 * hurts.
 */
export async function trainingWithPain(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Promise<Answer> {
  // The answer about the pain is worked out first because each way out of this function uses it:
  // unchanged, with its head moved into the facts, or with its facts and `next` kept below the
  // head of the plan.
  const told = await withoutPlan(records, formatter, asked)
  const { text } = asked
  // Signs of a nerve end it here even if the plan is asked for: both branches below replace the
  // head, and with it the advice to see a doctor first.
  if (!asksPlan.test(plain(text)) || ofNerve.test(plain(text))) return told
  // "What in my plan helps against back pain?" matches both patterns. It is answered from the
  // plan, and the head about the pain becomes the first fact, ahead of the facts that it already
  // had.
  if (relief.test(plain(text))) {
    const { head } = await partPlanned(records, formatter, asked)
    return { ...told, head, facts: [told.head, ...(told.facts ?? [])] }
  }
  // "my legs ache from yesterday, what's next on the plan?" asks for no day that is over
  const question = clausesOf(text).find((clause) => asksPlan.test(plain(clause))) ?? text
  // The scope is built from the clause about the plan alone, so that a day named with the pain
  // doesn't choose the day of the plan. If no single clause matches, `question` is the whole text.
  const scope = scopeOf(records, formatter, asked, parseQuestion(namesOf(records), question))
  const isOfDay = (['today', 'next'] as const).some((topic) => scope.said.has(topic))
  // A named day, past or coming, gets the plan of that day, as do "today" and "next". "What's in
  // my plan?" names none and gets the whole week.
  const answer = isOfDay || scope.coming || scope.past ? dayPlan : weeklyPlan
  // Text and scope are replaced together, so that the plan isn't asked with the words of one
  // clause and the days of another. Only the head of the result is used below.
  const plan = await answer(records, formatter, { ...asked, text: question, scope })
  return { ...told, head: `${plan.head} ${formatter.say(texts.planAndPain)}` }
}

/** Exercises for what hurts from riding, and only those that spare it where it may be injured. */
const withoutPlan: Answering = async (records, formatter, asked) => {
  const { say, list } = formatter
  const { text } = asked
  // This test comes before all others, so that signs of a nerve never lead to the strengthening or
  // arm pump answers below. `next` is cleared so that no further hint follows the advice to see a
  // doctor.
  if (ofNerve.test(plain(text))) {
    const spared = await withPain(records, formatter, asked)
    return { ...spared, head: `${say(texts.nerve)} ${spared.head}`, next: undefined }
  }
  // The parts said to hurt count first; those merely named are taken only if `painIn` gives null
  // or undefined. An empty list from it would stay empty.
  const parts = painIn(text) ?? partsIn(text)
  const noted = notedParts(records)
  // The joined text equals "grip" only if grip is the single part to train. Two parts, such as
  // grip and core, give "grip,core" and don't count as arm pump.
  const isPumped = isArmPump(text) || partsToTrain(text).join() === 'grip'
  const isSpared = !(relief.test(plain(text)) || isArmPump(text)) || isFresh(text)
  // A part that the records note is spared even if the rider asks for relief. This has to come
  // before the arm pump answer, or a fresh or noted pain would be met with training for it.
  if (isSpared || parts.some((part) => noted.includes(part)))
    return withPain(records, formatter, asked)
  if (isPumped) return armPump(records, formatter, asked)
  const suited = suitedFacts(records, formatter, ['sport_specific', 'strength', 'mobility'], {
    wanted: parts,
    isOnlyWanted: true,
  })
  // Without a suited exercise, the sentence below would end in "strengthening helps:" with no
  // names, so the sparing answer takes over.
  if (!suited.length) return withPain(records, formatter, asked)
  return {
    head: say(texts.strengthens, {
      ...partsText(parts, formatter),
      names: list(suited.map(({ name }) => name)),
    }),
    facts: [...suited.map((exercise) => exercise.text), say(trainingTexts.stopAt)],
    next: say(texts.lookAt),
  }
}

/** What a message asks beside an injury that healed long ago; undefined if it tells of none. */
export function askedBesideHealed(text: string) {
  const clauses = clausesOf(text)
  const asked = clauses.filter((clause) => isAsked(clause, { words: read(clause) }))
  const told = clauses.filter((clause) => !asked.includes(clause)).join(', ')
  return asked.length && partsIn(told).length && isHealed(told) ? asked.join(', ') : undefined
}

/**
 * Words such as "wieder" or "back in" are common in other messages too, so a match means little by
 * itself. It counts only together with the other conditions of `goesOnAfterInjury`.
 */
const goingOn = anyOf([
  '(carry|carrying|keep|keeping|go|going|crack|cracking) on|continu\\w+|keep training|back (to|in)',
  'weiter\\w*|wieder',
  'dalej|kontynuuj\\w*|wracam',
  'sigo|seguir|continuo|continuar|vuelvo',
])

/** "Broke my collarbone three years ago, long healed, carrying on with training" */
export function goesOnAfterInjury(text: string) {
  // What is left being shorter than the trimmed text is the sign that an old injury was taken out;
  // without one the result is false. Pain or a question in the rest also makes it false, so only a
  // plain statement about training on passes.
  const left = withoutOldInjuries(text)
  return (
    left.length < text.trim().length &&
    topicsIn(left).has('train') &&
    goingOn.test(plain(left)) &&
    !painIn(left) &&
    !isAsked(left, { words: read(left) })
  )
}

/**
 * Each word that is read must have at least one of these topics, so a single word about something
 * else makes `asksWhatToTrain` false. Filler words pass, but the topic of training itself must be
 * there too.
 */
const ofAnyTraining: Topic[] = ['filler', 'which', 'train', 'good']

/** "What can I train?" after an old injury means the part that was hurt. */
export const asksWhatToTrain = (text: string) =>
  topicsIn(text).has('train') &&
  read(text).every(({ topics }) => topics.some((topic) => ofAnyTraining.includes(topic)))
