/** Questions on the page of the training whose words tell more than their kind. */

import { planOfDays, planOfWeek, timesAWeek, trainedThen } from '../answers/answersByWords'
import { asksExerciseCount, exercisesCounted } from '../answers/exerciseCounts'
import {
  asksHowItGoes,
  asksUseOfThem,
  exercisesGoing,
  exerciseUse,
  useOfNext,
} from '../answers/exerciseNotes'
import { dueOfWeek, weekLeft } from '../answers/weekLeft'
import { nextTraining } from '../answers/practiceAnswers'
import { howOftenAWeek } from '../answers/trainingDone'
import { anyOf } from './askingHow'
import type { Scope } from './scope'
import { type Special, special } from './special'
import type { Topic } from './topics'
import { namesOnly } from './namesOnly'
import { trainingByWords } from './trainingByWords'

/**
 * Chooses the answer to a question asked on the training page. Wording that speaks for itself goes
 * first to `trainingByWords`; what is left is tested against the patterns here, from specific ones
 * to those that also need the topics in the scope. The first match returns, so moving a check
 * changes which answer overlapping questions get. Several checks share a label such as
 * `plan_today` but hand over different functions. If nothing matches, the result is undefined.
 */
const ofTraining: Topic[] = ['train', 'count', 'howMuch', 'rate']

/** "What did I plan to practise?" */
const planned =
  /\b(i (had |have |ve )?plan(ned)?|i set myself|vorgenommen|geplant|(za)?planowal[ea]m|zaplanowan[aeyo]\w*|postanowil[ea]m|propuse|propuesto|planee|planeado|planificado|previsto|pensado)\b/

/**
 * Needed beside `asksHowItGoes`, so that "how is it going?" without a word for exercises is not
 * taken for one about them.
 */
const anyExercise = /\b(exercises?|workouts?|ubung(en)?|cwiczeni[aeu]|ejercicios?)\b/

const ofNext: Topic[] = ['train', 'plan', 'next', 'first', 'pack', 'lineup', 'done', 'use']

/**
 * With any of these, a plan for the weekend is about something other than which exercises to do,
 * such as how many there are or which session is meant.
 */
const ofOtherPlans: Topic[] = [
  'count',
  'howMuch',
  'long',
  'track',
  'session',
  'raceRun',
  'generate',
]

/** "What's left this week?", "do I have any drills planned?" */
const leftThisWeek = anyOf([
  '(?:do i have|have i got|are there|got) (?:\\w+ )?(?:drills?|exercises?|workouts?|training) (?:planned|scheduled|coming up|lined up)$',
  '(?:hab|habe) (?:ich|i) (?:\\w+ )?(?:ubungen|training|trainings|einheiten) (?:geplant|im plan|vor mir)$',
  'mam (?:\\w+ )?(?:cwiczenia|treningi|trening) (?:zaplanowan\\w+|w planie)$|mam (?:\\w+ )?zaplanowan\\w+ (?:\\w+ )?(?:cwiczenia|treningi|trening)$',
  'tengo (?:\\w+ )?(?:ejercicios?|entrenamientos?) (?:planead|planificad|programad|previst)\\w+$',
  'what(?: ?s| is| have i)? (?:\\w+ ){0,3}(?:left|to do|to go|open|remaining|outstanding) (?:\\w+ ){0,3}(?:this|the) week',
  '(?:was|wos) (?:steht|ist|muss ich|hab(?:e)? ich|bleibt|fehlt) (?:\\w+ ){0,3}(?:diese|die) woche (?:\\w+ ){0,2}(?:an|offen|ubrig|machen|vor|noch)',
  '(?:was|wos) (?:steht|ist|bleibt|fehlt) noch (?:\\w+ ){0,2}diese woche',
  'co (?:mi )?(?:jeszcze )?(?:mi )?(?:zostalo|zostaje|pozostalo|mam) (?:mi )?(?:jeszcze )?(?:do zrobienia )?(?:na|w) (?:ten|tym) (?:tydzien|tygodniu)',
  'que (?:me )?(?:queda|falta) (?:\\w+ ){0,3}esta semana',
])

/** "What am I to work on now, by this plan?" */
const workOnNow = anyOf([
  'what (?:should|do|am|must|shall) i (?:\\w+ ){0,3}work(?:ing)? on (?:\\w+ ){0,4}plan',
  'woran (?:\\w+ ){0,5}arbeiten?\\b.* plan|woran (?:\\w+ ){0,3}plan (?:\\w+ ){0,4}arbeiten',
  'nad czym (?:\\w+ ){0,4}(?:pracowac|pracuje) (?:\\w+ ){0,3}plan\\w*',
  'en que (?:\\w+ ){0,4}trabaj(?:ar|o) (?:\\w+ ){0,4}plan',
])

/** "What do I tackle first?", "what's next on my list?" */
const nextUp = anyOf([
  'what (do|should|shall|must|am) i (\\w+ ){0,2}(tackle|tackling|start with|get stuck into|crack on with|do|doing) (first|next|now)',
  'what ?s (up )?next( (on|for|in) (\\w+ ){0,2}(list|plan|sheet|me))?$',
  '(was|wos) (steht|kommt|is|ist|liegt) (\\w+ ){0,4}(als nachstes|als erstes|zuerst)( (\\w+ ){0,2}(zettel|liste|(trainings)?(plan|programm)|dran|an))?$',
  '(was|wos) (mach|mache|pack|packe|nehm|nehme) (ich|i) (\\w+ ){0,3}(als nachstes|als erstes|zuerst)( (an|vor))?$',
  '(za )?co (\\w+ ){0,3}(biore|zabieram|zabrac|wziac|robie|mam robic) (\\w+ ){0,2}(najpierw|teraz|nastepne|w pierwszej kolejnosci)',
  '(que|con que) (me )?(toca|hago|empiezo|sigue|pongo) (\\w+ ){0,2}(ahora|primero|despues|luego)',
])

/** "When do I have to train again?", but not "when can I train again after the race?" */
const trainingNext = [
  /\b(when|whens|wann|kiedy|cuando)\b/,
  /\b(next|again|nachste[nrs]?|wieder|nastepn\w+|znowu?|kolejn\w+|proxim[oa]|siguiente|otra vez|de nuevo)\b/,
  /\b(workouts?|train(ing)?|work out|exercis\w+|trainier\w+|trening\w*|trenuj\w*|trenowac|cwicz\w*|entren\w+)\b/,
]
/**
 * These words turn the question to a time span or a permission: "seit wann trainiere ich wieder"
 * has a word for when, for again and for training, but "seit" rules it out.
 */
const besideNext =
  /\b(after|before|since|can|may|nach|vor|seit|darf|kann|po|przed|od|moge|despues|antes|desde|puedo)\b/
const asksNextTraining = (text: string) =>
  trainingNext.every((one) => one.test(text)) && !besideNext.test(text)

/** "And by when do I have to have that done?", "when was that supposed to be done by?", but not "when was that done?" */
const doneByWhen = anyOf([
  '(?:by|until) when (?:\\w+ ){1,7}(?:done|finish(?:ed)?|completed?|ready|ticked off)',
  'when (?:do|must|should|does) (?:i|it|that|this) (?:\\w+ ){0,4}(?:done|finished|finish|complete)(?: (?:it|that|this|them|by))?$',
  'when (?:am|is|are|was|were|did|do) (?:i|it|that|this|they|these|those|all that) (?:\\w+ )?(?:supposed|meant|due|have|need) (?:\\w+ ){0,3}(?:done|finish(?:ed)?|completed?)(?: (?:it|that|this|them|by))*$',
  'when (?:is|are|was|were) (?:it|that|this|they|these|those|all that) due(?: by)?$',
  'bis wann (?:\\w+ ){1,7}(?:geschafft|fertig|erledigt|gemacht|machen|schaffen|durch|abgehakt)',
  '(?:do|na) kiedy (?:\\w+ ){0,6}(?:wyrobic|zrobic|skonczyc|zrobion[aey]|skonczon[aey]|gotow[aey]|odhaczon[aey])',
  '(?:para|hasta) cuando (?:\\w+ ){1,6}(?:hech[oa]s?|hacer\\w*|terminar\\w*|terminad[oa]s?|acabar\\w*|acabad[oa]s?|list[oa]s?)',
])

/** What the team sets is no exercise. */
const byTeam = /\b(team\w*|crew|zespol\w*|druzyn\w*|equipo)\b/
/** "What homework have I been set?" */
const homework = anyOf([
  'what (?:\\w+ ){0,5}(?:homework|been set|set for me)',
  '(?:was|wos|welche) (?:\\w+ ){0,5}(?:hausaufgaben?|aufgegeben)',
  // "zadane" is read as the noun, which would follow "za"
  'co (?!to )(?:\\w+ ){0,6}(?<!za )(?:zadani?e|zadano|zadali)',
  'que (?:\\w+ ){0,5}(?:deberes|mandado)',
])

/**
 * Takes the topics from `scope` but tests the patterns on `text`, and both must come from the same
 * question. The patterns are written in lower case without accents, so `text` has to be in that
 * form already; only `trainingByWords` puts it through `plain` itself.
 */
export function ofTrainingPage(scope: Scope, text: string): Special | undefined {
  // No category is passed, so the default `training` opens the gate there and all its checks run
  // before those below. A wording added there therefore takes precedence over everything in this
  // function.
  const byWords = trainingByWords(text)
  if (byWords) return byWords
  if (howOftenAWeek.test(text)) return special('train_per_week', timesAWeek)
  // `exerciseUse` returns the answer itself or undefined. Only when it finds none is the looser
  // question about the use of "them" tried, which is answered for the next exercises under the
  // same label.
  const use = exerciseUse(text)
  if (use) return special('exercise_use', use)
  if (asksUseOfThem(text)) return special('exercise_use', useOfNext)
  // The topic `train` is required first, so a count of something else is left to the later checks.
  if (scope.said.has('train') && asksExerciseCount(scope, text))
    return special('exercise_count', exercisesCounted(text))
  if (anyExercise.test(text) && asksHowItGoes(text))
    return special('exercises_going', exercisesGoing)
  // "what do i have to do this week" matches `leftThisWeek`: "do i have" fills the three free
  // words, followed by "to do" and "this week". Standing before `doneByWhen`, this check wins if a
  // text matches both.
  if (leftThisWeek.test(text) || workOnNow.test(text)) return special('week_left', weekLeft)
  if (doneByWhen.test(text)) return special('week_due', dueOfWeek)
  const { said, past, nuances } = scope
  // A named track or event suggests a date on the calendar rather than the next exercise, so such
  // a question moves on to the checks below instead of ending here.
  if (asksNextTraining(text) && !said.has('track') && !said.has('event'))
    return special('plan_today', (records, formatter) =>
      nextTraining(records, formatter, { id: '', corners: [], text }),
    )
  // "what should i do first" fits `nextUp`, yet the pattern says nothing about what is to be done.
  // `namesOnly` therefore holds the topics to those in `ofNext`, and a question that also names a
  // lap is not answered with the plan.
  if (nextUp.test(text) && namesOnly(said, ofNext)) return special('plan_today', planOfDays)
  // With `done` the question looks back at what was finished, and with a word for the team at
  // tasks that others set; neither is homework from the plan. The day decides the rest: "today" or
  // "tomorrow" gives the plan of days, while no day, as in "what homework have i been set", gives
  // the plan of the week.
  if (homework.test(text) && !byTeam.test(text) && !said.has('done'))
    return said.has('today') || said.has('tomorrow')
      ? special('plan_today', planOfDays)
      : special('plan_week', planOfWeek)
  // `planned` adds forms of the verb such as "vorgenommen" or "i set myself", which need not raise
  // the topic `plan`.
  const isOfPlan = said.has('plan') || planned.test(text)
  // "what did I plan to practise this weekend?"
  if (said.has('weekend') && isOfPlan && !ofOtherPlans.some((topic) => said.has(topic)))
    return special('plan_today', planOfDays)
  // Riding named without training means that rides are being counted. If `train` is named as well,
  // the question still counts as one about training.
  const isOfRiding = !said.has('train') && (said.has('rode') || said.has('ride'))
  return past &&
    said.has('count') &&
    namesOnly(said, ofTraining) &&
    !isOfRiding &&
    !nuances.has('mustI')
    ? special('train_last', trainedThen)
    : undefined
}
