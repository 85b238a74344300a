/** "Rows or push-ups for the shoulders?" asks for one of the two, and why. */

import type { Texts } from '../../lib/language'
import { inLanguage } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { type Exercise, exercises, type TrainedPart } from '../../raceReady/exercises'
import { exerciseIn } from '../../raceReady/translatePlan'
import { suitableExercises } from '../../raceReady/suitableExercises'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { RiderRecords } from '../riderRecords'
import type { Answering } from './answerParts'
import { exerciseFact, partsText, partsToTrain, profileOf } from './suitedExercises'

/**
 * Settles a question that offers two exercises. The text is split at its last "or", each side is
 * matched to an exercise, and the pair is weighed first by what the rider may do and then by the
 * muscles asked for. If neither decides, the answer recommends both in turn. The test for the
 * question must have passed before the answer runs, because the answer takes the pair for granted.
 */
const texts = {
  one: {
    en: '{better}: that trains this ({parts}) directly. {other} is mostly for other muscles ({others}).',
    pl: '{better}: to ćwiczy właśnie to ({parts}). {other}: głównie inne mięśnie ({others}).',
    de: '{better}: Das trainiert genau das ({parts}). {other}: vor allem andere Muskeln ({others}).',
    es: '{better}: eso trabaja justo esto ({parts}). {other}: sobre todo otros músculos ({others}).',
  },
  both: {
    en: 'Both: {one} and {other} complement each other. Do them in turn.',
    pl: 'Jedno i drugie: {one} i {other} się uzupełniają. Rób je na zmianę.',
    de: 'Beides: {one} und {other} ergänzen sich. Mach sie im Wechsel.',
    es: 'Las dos cosas: {one} y {other} se complementan. Altérnalas.',
  },
  allowed: {
    en: '{better}. Your notes or your equipment speak against the other: {other}.',
    pl: '{better}. Przeciw drugiemu przemawiają Twoje notatki albo sprzęt: {other}.',
    de: '{better}. Gegen das andere sprechen deine Notizen oder deine Ausstattung: {other}.',
    es: '{better}. En contra de lo otro están tus notas o tu equipo: {other}.',
  },
} satisfies Record<string, Texts>

/** Names that riders use beside those of the plans. */
const spoken: { said: RegExp; name: string }[] = [
  { said: anyOf(['row(s|ing)?', 'rudern', 'wiosl\\w*', 'remos?|remar']), name: 'Rows' },
  { said: anyOf(['push ?ups?|press ?ups?', 'lagartijas|planchas de brazos']), name: 'Push-ups' },
  { said: anyOf(['pull ?ups?|chin ?ups?', 'klimmzug\\w*', 'drazek|drazku']), name: 'Pull-ups' },
  {
    said: anyOf(['squats?', 'kniebeuge\\w*', 'przysiad\\w*', 'sentadill\\w*']),
    name: 'Split squats',
  },
]

/**
 * Whole sports are matched to one exercise each, so "running" stands for the easy run.
 */
const sports: typeof spoken = [
  {
    said: anyOf(['run(ning)?|jog(ging)?', 'laufen|joggen', 'bieg\\w*', 'correr|trotar']),
    name: 'Easy run',
  },
  {
    said: anyOf(['cycling|bicycle|bike', 'rad\\w*|fahrrad', 'rower\\w*', 'bici\\w*']),
    name: 'Steady ride on the bicycle',
  },
  { said: anyOf(['swim\\w*', 'schwimmen', 'plywa\\w*|basen', 'nadar|natacion']), name: 'Swimming' },
]

/**
 * The spoken names are tried in order, exercises before sports, and the first hit wins: a side
 * that mentions both pull ups and running counts as Pull-ups. A spoken name must equal an English
 * name in the list of exercises, otherwise it finds nothing and the text is searched for a plan
 * name instead.
 */
const namedIn = (text: string) => {
  const name = [...spoken, ...sports].find(({ said }) => said.test(plain(text)))?.name
  return exercises.find((one) => one.name.en === name) ?? exerciseIn(text)
}

/**
 * The spaces belong to the pattern. Without them, the "or" in "for" or the "o" in "rows" would
 * split the text.
 */
const or = / (?:or|oder|czy|albo|lub|o|vs|versus) /

/** The two exercises that a text chooses between. */
function choiceIn(text: string): [Exercise, Exercise] | undefined {
  // Keeps the last two pieces, so an earlier "or" does no harm: "today or tomorrow rows or push
  // ups" is compared as "tomorrow rows" and "push ups".
  const [before = '', after = ''] = plain(text).split(or).slice(-2)
  const one = namedIn(before)
  const other = namedIn(after)
  // Two words for one exercise are no choice: "push ups or press ups" gives Push-ups twice and so
  // no pair.
  return one && other && one !== other ? [one, other] : undefined
}

/**
 * Wording about what was already done, including Polish past forms such as "robilem". Such a
 * question wants a record, not advice.
 */
const isOver = anyOf(['did|have i|done', 'hab|habe|gemacht', '\\w+l[ea]m', 'hice|he hecho'])

/** "Rows or push-ups?", but not "did I do my push-ups or my plank?" */
export const asksWhichExercise = (text: string) => !isOver.test(text) && !!choiceIn(text)

/** What speaks for the one or the other: the part that was asked for, else what the rider may do. */
function betterOf(records: RiderRecords, pair: [Exercise, Exercise], wanted: TrainedPart[]) {
  // Stays empty when the question names no part of the body, and then only the rider's limits can
  // decide.
  const trains = pair.filter((one) => one.trains?.some((part) => wanted.includes(part)))
  const suitable = suitableExercises(profileOf(records))
  // Compares by identity, so the suitable exercises must be the same objects as those in the pair,
  // not copies.
  const allowed = pair.filter((one) => suitable.includes(one))
  // Checked before the muscles, so an exercise that speaks against the rider's notes or equipment
  // is not recommended just because it trains the right part. If both or neither are suitable,
  // this says nothing and the muscles decide. The flag tells which reason won: false does not mean
  // that the better one is forbidden.
  if (allowed.length === 1) return { better: allowed[0]!, isAllowed: true }
  // Exactly one of the two must train a wanted part. If both do, or neither does, there is no
  // winner.
  return trains.length === 1 ? { better: trains[0]!, isAllowed: false } : undefined
}

const partsOf = ({ trains = [] }: Exercise, formatter: Formatter) =>
  partsText(trains, formatter).parts

export const exercisesCompared: Answering = (records, formatter, { text }) => {
  const { say, tag } = formatter
  const pair = choiceIn(text)! // `asksWhichExercise` found them
  // Read from the whole question, since the part of the body may stand on either side of the "or".
  const wanted = partsToTrain(text)
  const nameOf = (one: Exercise) => inLanguage(tag, one.name)
  const found = betterOf(records, pair, wanted)
  const facts = pair.map((one) => exerciseFact(records, formatter, one).text)
  const [one, last] = pair
  // Without a winner both are named in the order of the question, each with its own fact.
  if (!found) return { head: say(texts.both, { one: nameOf(one), other: nameOf(last) }), facts }
  const { better, isAllowed } = found
  const other = better === one ? last : one
  const names = { better: nameOf(better), other: nameOf(other) }
  // When the rider's limits decided, only the better exercise gets a fact, so the unsuitable one
  // is not explained as if it were an option. When the muscles decided, both facts stay, and the
  // sentence sets the wanted parts against those that the other one trains.
  return isAllowed
    ? { head: say(texts.allowed, names), facts: [exerciseFact(records, formatter, better).text] }
    : {
        head: say(texts.one, {
          ...names,
          ...partsText(wanted, formatter),
          others: partsOf(other, formatter),
        }),
        facts,
      }
}
