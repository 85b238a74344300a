/** "How often?", "before or after riding?" and "without equipment?" after exercises that were recommended. */

import type { TrainingCategory } from '@/contract/raceReady'
import { inLanguage, type Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { type Exercise, exercises, warmUp } from '../raceReady/exercises'
import type { Answer } from './answer'
import { dailyEnough, exercisesFor, oftenEnough } from './answers/exercisesFor'
import { inPlanFacts } from './answers/exercisesInPlan'
import { asksReaction, lookingOften } from './answers/reactionTraining'
import { exerciseFact, partsToTrain } from './answers/suitedExercises'
import { asSentence } from './formatter'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { namesOnly } from './questions/namesOnly'
import { beside, nuancesIn, type Topic, topicsIn } from './questions/topics'
import type { Talk } from './talk'

/**
 * Replies to short follow-ups on training in four languages, reading the exercises back out of the
 * last answer's text instead of keeping them in a state of its own. A message first has to pass
 * limits on category, length and topics. The names found in the told text then decide what it can
 * refer to. A question about another part to train gets a fresh recommendation, while a bare
 * question of when, how often, how much or with what is answered for those same exercises. An
 * undefined result means that no reply comes from here.
 */
const texts = {
  tiringWhen: {
    en: 'On days without riding, or after it: before riding it only tires you.',
    pl: 'W dni bez jazdy albo po jeździe, bo przed jazdą tylko męczy.',
    de: 'An Tagen ohne Fahren oder danach: Vor dem Fahren macht es dich nur müde.',
    es: 'En días sin rodar, o después: antes de rodar solo cansa.',
  },
  looseWhen: {
    en: 'Short and gentle before riding, longer after it or on a day off.',
    pl: 'Przed jazdą krótko i delikatnie, po jeździe albo w wolny dzień dłużej.',
    de: 'Vor dem Fahren kurz und sanft, danach oder an einem freien Tag länger.',
    es: 'Antes de rodar, breve y suave; después, o en un día libre, más tiempo.',
  },
  nothingNeeded: {
    en: 'Possible in any room, without a gym: {names}.',
    pl: 'Da się zrobić w każdym pokoju, bez siłowni: {names}.',
    de: 'Geht in jedem Zimmer, ohne Studio: {names}.',
    es: 'Se puede hacer en cualquier habitación, sin gimnasio: {names}.',
  },
  needed: {
    en: 'Not possible without equipment: {names}.',
    pl: 'Bez sprzętu się nie da: {names}.',
    de: 'Ohne Geräte geht das nicht: {names}.',
    es: 'Sin material no se puede: {names}.',
  },
} satisfies Record<string, Texts>

/**
 * The patterns stand in the order English, German, Polish, Spanish and are written without accents
 * ("haufig", "czesto"), because the text goes through plain before it is tested.
 */
export const howOften = anyOf([
  'how (often|frequently|many (times|days))|(is|are|does|do|will|would) (that|this|it|they|these|those|once|twice|\\w+ (times|days)) (\\w+ ){0,4}(enough|suffice|sufficient)|every day|daily|(once|twice|times) (a|per) week',
  'wie ?(oft|haufig)|wie ?viele? ?(mal|tage)|reicht?|reichen|genugt?|genug|jeden tag|taglich|(einmal|zweimal|dreimal|mal) (die|pro|in der) woche',
  'jak czesto|ile (razy|dni)|wystarcz\\w*|starcz\\w*|codziennie|(raz|razy) (w|na) (tygodni\\w*|tydzien)',
  '(con )?que frecuencia|cada cuanto|cuant[oa]s (veces|dias)|basta\\w*|es suficiente|todos los dias|a diario|(vez|veces) (a|por) (la )?semana',
])
/**
 * "how many" and "ile" also count here without a unit, so "ile razy" fits both this and howOften.
 * That is why answerAbout has to test howOften first.
 */
const howMuch = anyOf([
  'how long|how many( (sets|reps|repetitions|minutes|rounds))?|(sets|reps) ?$|how (do|does|should|would) (i|it|that|this|one|they) (\\w+ ){0,2}(do|work|go)',
  'wie ?lang(e)?|wie ?viele?( (satze|wiederholungen|minuten|runden))?|wie (geht|gehen|mach\\w*) (das|die|ich|es)',
  'jak dlugo|ile( (serii|powtorzen|minut|czasu))?|jak (to|je) (robic|zrobic|wykonac|wykonywac)',
  'cuanto( tiempo)?|cuant[oa]s( (series|repeticiones|minutos))?|como (se hacen?|lo hago|los hago)',
])
/**
 * The ride has to close the message: "before or after riding" fits, "after riding my knee hurts"
 * does not. German lets one more word follow.
 */
const beforeOrAfter = anyOf([
  '(before|after) (or (before|after) )?(the |a |my )?(rid(e|ing)|track ?day|session|race|training)$',
  '(vor|nach)( oder (vor|nach))? (dem |einem |der |einer )?(fahren|fahrtag|training|session|rennen|turn)( \\w+)?$',
  '(przed|po)( (czy|albo|lub) (przed|po))? (jezdzie|jazda|treningu|treningiem|torze|torem|sesji|sesja|wyscigu|wyscigiem)$',
  '(antes|despues)( o (antes|despues))? de (la |una )?(rodar|rodada|tanda|carrera|entrenar|montar)$',
])
/**
 * Tied to both ends, so that "when should i do them" fits but "when is my next session" does not.
 */
const whenThen = anyOf([
  '^(and )?when( (should|do|can|would) i (best )?(do|train) (it|them|that|this|these|those))?$',
  '^(und )?wann( (soll|mache?|sollte) ich (das|die|es|sie)( am besten)?( machen)?)?$',
  '^(a |i )?kiedy( (to|je|najlepiej)( (to|je|najlepiej|robic|zrobic|cwiczyc|mam|powin\\w+))*)?$',
  '^(y )?cuando( (lo|los|la|las) (hago|debo hacer|deberia hacer))?$',
])
const withoutThings = anyOf([
  'without (\\w+ )?(equipment|gym|weights?|machines?|gear|anything)|no (equipment|gym|weights)|at home|hotel',
  'ohne (\\w+ )?(gerate?n?|studio|gym|hanteln?|gewichte?|ausrustung|equipment)|zu ?hause|daheim|hotel\\w*',
  'bez (\\w+ )?(sprzetu|silowni|ciezarow|hantli|przyrzadow)|w domu|hotel\\w*',
  'sin (\\w+ )?(material|equipo|equipamiento|gimnasio|pesas|aparatos|maquinas)|en casa|hotel\\w*',
])
/**
 * Wants a linking word at the very start and a preposition or article after it, as in "and for the
 * legs". A match alone is not enough: the message must also name a part to train.
 */
const another =
  /^(and|und|a|i|y|what about|was ist mit|a co) (for|fur|furs|na|dla|z|para|with|the|my|die|den|el|los|las|la)\b/

/** What these ask is about the plan. */
const ofPlan: Topic[] = ['plan', 'left', 'today', 'tomorrow']
const besideThem: Topic[] = beside(
  'train done count howMuch rate frequency sets each long clock shortOfTime time day endure altogether use recover service duty strength mobility bodyPart two',
)
/** "Before the race?" asks for no race, and "without equipment?" for nothing to pack. */
const besidePlace: Topic[] = beside('ride session event raceRun pack bike', besideThem)
/**
 * In words split at spaces: a message of 12 still passes, one of 13 is left alone.
 */
const longest = 12

const categories: TrainingCategory[] = ['strength', 'sport_specific']

/** Whether a message only asks for more of exercises. */
function asksMore({ now, question }: Talk) {
  const text = plain(question.text)
  const isOfPlace = beforeOrAfter.test(text) || withoutThings.test(text)
  // Three things must hold: nothing is named, the topics stay within the allowed ones, and one of
  // the patterns fits. A question of place gets the wider list of topics, since its own words
  // bring in riding or packing.
  return (
    !Object.keys(now.named).length &&
    namesOnly(topicsIn(text), isOfPlace ? besidePlace : besideThem) &&
    (isOfPlace || [whenThen, howOften, howMuch].some((one) => one.test(text)))
  )
}

/** "How often?" after none could be recommended hears why once more. */
function noneRecommended({ records, formatter, before, told }: Talk) {
  // The part to train comes from the rider's previous message, because "how often?" itself names
  // none.
  const wanted = partsToTrain(before.at(-1) ?? '')
  const answer = wanted.length
    ? exercisesFor(records, formatter, { wanted, categories })
    : undefined
  // The earlier answer is worked out again, and its head must occur in what was told last. This
  // shows that the rider is still on that answer; otherwise nothing is repeated.
  return answer && told.at(-1)?.includes(answer.head) ? { head: answer.head } : undefined
}

/** The exercises that the last answer recommended; those of a plan are named with their minutes. */
function recommended({ told }: Talk) {
  const head = told.at(-1) ?? ''
  // An answer with minutes, such as "(10 min)", counts as a plan and yields no exercises.
  // Otherwise names are compared in all their languages, so an answer given in another language
  // than the current one is still recognised.
  return /\(\d+ min\)/.test(head)
    ? []
    : [warmUp, ...exercises].filter(({ name }) =>
        Object.values(name).some((one) => head.includes(one)),
      )
}

function answerAbout({ records, formatter, question }: Talk, told: Exercise[]): Answer | undefined {
  const { say, list, tag } = formatter
  const text = plain(question.text)
  const namesOf = (some: Exercise[]) => list(some.map(({ name }) => inLanguage(tag, name)))
  // Drops the closing full stop and puts the names before a new one: "Short and gentle." becomes
  // "Short and gentle (A, B)."
  const ofThese = (one: Texts) => `${say(one).replace(/\.$/, '')} (${namesOf(told)}).`
  // One exercise outside mobility and recovery is enough to make the whole set tiring, so a mixed
  // set gets the stricter advice.
  const isTiring = told.some(({ category }) => category !== 'mobility' && category !== 'recovery')
  if (withoutThings.test(text)) {
    // Splits the set by whether an exercise needs something. As the caller passes at least one
    // exercise, at least one of the two sentences below is filled.
    const [free, bound] = [told.filter(({ needs }) => !needs), told.filter(({ needs }) => needs)]
    const lines = [
      free.length > 0 && say(texts.nothingNeeded, { names: namesOf(free) }),
      bound.length > 0 && say(texts.needed, { names: namesOf(bound) }),
    ]
    return { head: lines.filter(Boolean).join(' ') }
  }
  if (beforeOrAfter.test(text) || whenThen.test(text))
    return { head: ofThese(isTiring ? texts.tiringWhen : texts.looseWhen) }
  if (howOften.test(text))
    return {
      head: ofThese(isTiring ? oftenEnough : dailyEnough),
      facts: inPlanFacts(records, formatter, told),
    }
  if (!howMuch.test(text)) return undefined
  // The first exercise exists because moreOfExercises returns earlier when none was told. Its fact
  // becomes the head and loses the bold marks; the others stay as facts.
  const [first, ...others] = told.map((one) => exerciseFact(records, formatter, one).text)
  return { head: asSentence(first!.replaceAll('**', '')), facts: others }
}

export function moreOfExercises(talk: Talk): Reply | undefined {
  const { records, formatter, category, question } = talk
  const text = plain(question.text)
  const said = topicsIn(text)
  const isOfOther =
    text.split(' ').length > longest ||
    nuancesIn(text).has('trained') ||
    ofPlan.some((topic) => said.has(topic))
  if (category !== 'training' || isOfOther) return undefined
  // Stands before the look for exercises, so that "how often?" after a question on reaction
  // training is answered even if the last answer named none of them.
  if (howOften.test(text) && asksReaction(plain(talk.before.at(-1) ?? '')) && asksMore(talk))
    return {
      kind: 'training',
      goesOn: true,
      answer: () => ({ head: formatter.say(lookingOften), isGeneral: true }),
    }
  const told = recommended(talk)
  const wanted = partsToTrain(text)
  const isMore = asksMore(talk)
  const none = !told.length && isMore ? noneRecommended(talk) : undefined
  // Without exercises in the last answer, the one reply left is the repeated reason why none could
  // be recommended.
  if (!told.length) return none && { kind: 'training', goesOn: true, answer: () => none }
  // A new part to train goes first: "and for the legs?" asks for other exercises, not for more
  // about the told ones.
  const answer =
    wanted.length && another.test(text)
      ? exercisesFor(records, formatter, { wanted, categories })
      : isMore
        ? answerAbout(talk, told)
        : undefined
  return answer && { kind: 'training', goesOn: true, answer: () => answer }
}
