/** What riders ask next of a drill or of their plan: how long it takes, for how many laps, and how to practise it at home. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { painIn } from '../raceReady/painIn'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { asksBodyFigure } from './answers/bodyFigures'
import { drillTexts } from './answers/drillTexts'
import { untilItSits } from './answers/furtherAsked'
import { asksForPace, workForPace } from './answers/paceWanted'
import { openOnes } from './answers/practiceAnswers'
import { lastOneDone } from './answers/lastOneDone'
import { practiceTexts } from './answers/practiceTexts'
import { type Skill, skillIn } from './answers/ridingSkills'
import { asksShare, shareTrained } from './answers/shareTrained'
import { practiceOffTheBike } from './answers/skillExercises'
import { trackAtHome } from './answers/trackAtHome'
import { trackTexts } from './answers/trackTexts'
import { trainingTexts } from './answers/trainingTexts'
import { weekSoFar } from './answers/trainingDone'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { isCourtesy } from './questions/courtesies'
import { namesOf } from './questions/namedRecords'
import { parseQuestion } from './questions/parsedQuestion'
import { type Scope, scopeOf } from './questions/scope'
import type { RiderRecords } from './riderRecords'

/**
 * The replies written here rather than taken from an imported table. wholeSession serves twice: as
 * the number of laps to give a drill, and in place of a drill that was already told. Using
 * satisfies checks each entry against Texts yet keeps the exact keys, so a misspelt
 * texts.something fails to compile.
 */
const texts = {
  wholeSession: {
    en: 'Give it a whole session, and at least three clean laps in a row before you change anything.',
    pl: 'Poświęć na to całą sesję i co najmniej trzy czyste okrążenia z rzędu, zanim coś zmienisz.',
    de: 'Nimm dir eine ganze Session dafür, und mindestens drei saubere Runden hintereinander, bevor du etwas änderst.',
    es: 'Dedícale una tanda entera, y al menos tres vueltas limpias seguidas antes de cambiar nada.',
  },
  leftTakes: {
    en: 'What is left this week takes {minutes} min in all.',
    pl: 'To, co zostało w tym tygodniu, zajmie razem {minutes} min.',
    de: 'Was diese Woche noch offen ist, dauert zusammen {minutes} min.',
    es: 'Lo que queda esta semana son {minutes} min en total.',
  },
  releasingLater: {
    en: 'Take one slow corner for the whole session and brake at the same marker every lap. Let go of the brake a little later each lap, with less and less pressure, until a touch of it is left at the apex. If you run wide or the front feels vague, go back one step.',
    pl: 'Weź na całą sesję jeden wolny zakręt i hamuj co okrążenie w tym samym punkcie. Za każdym razem puszczaj hamulec trochę później, coraz lżej, aż przy apeksie zostanie samo muśnięcie. Jeśli wynosi Cię szeroko albo przód jest niepewny, cofnij się o krok.',
    de: 'Nimm dir für den ganzen Turn eine langsame Kurve vor und brems jede Runde an derselben Marke. Lös die Bremse jede Runde etwas später, mit immer weniger Druck, bis am Scheitel nur noch ein Hauch übrig ist. Kommst du zu weit raus oder wird die Front schwammig, geh einen Schritt zurück.',
    es: 'Elige una curva lenta para toda la tanda y frena cada vuelta en la misma referencia. Suelta el freno un poco más tarde en cada vuelta, cada vez con menos presión, hasta que en el vértice quede solo un roce. Si te vas largo o la delantera no da confianza, vuelve un paso atrás.',
  },
} satisfies Record<string, Texts>

/**
 * Any run of small opening words, so "and how long" and "ok so how long" are read like "how long".
 */
const lead = '(?:(?:and|so|ok|und|also|a|i|no|y|pero) )*'
/**
 * Anchored at both ends: a message matches only if each of its words is listed. "how long does
 * that take" passes, "how long was my lap" stops at "was" and is left alone. A word added to a
 * list therefore widens what counts as a mere follow-up. The patterns have no capitals or accents
 * and no ignore-case flag, so test them on the output of plain().
 */
const only = (ways: string[]) => new RegExp(`^${lead}(?:${ways.join('|')})$`)

/** "How long does that take?" */
export const howLong = only([
  '(for )?how (long|much time|many min(ute)?s)( (i|is|s|does|do|will|would|should|it|that|this|they|those|all|everything|the|whole|thing|be|take|takes|last|altogether|together|in|total|me|for|till?|until|before|i|can|could|get|got|manage|learn|master|good|at|right))*',
  '(wie ?lange?|wie ?viel zeit|wie ?viele minuten)( (soll|sollte|wird|muss|brauche?|ich|das|es|die|alles|ganze|dauert?|dauern|dauerts|geht|gehen|ist|sind|zusammen|insgesamt|denn|dann|ungefahr|dafur|da|so|bis|sitzt|klappt|kann|konnen|beherrsche?|lerne?n?|machen|mach|trainieren|uben))*',
  '(jak dlugo|ile (?=(\\w+ )*(czasu|minut|trwa|trwac|potrwa|zajmie|zajmuje)\\b))( ?(to|mi|czasu|minut|mam|robic|cwiczyc|ma|bedzie|trwac?|potrwa|zajmie|zajmuje|razem|lacznie|wszystko|calosc|w|sumie|zanim|az|sie|tego|naucze|opanuje|wyjdzie|umiec|zacznie|wychodzic))*',
  '(cuanto (?=(\\w+ )*(tiempo|rato|dura|durara|lleva|tarda|tardo|tardare|tardaria|llevara|costara)\\b)|cuantos minutos)( ?(tiempo|rato|minutos|dura|durara|lleva|tarda|tardo|tardare|tardaria|llevara|costara|en|hasta|dominarlo|aprender|aprenderlo|pillarlo|salga|saldra|salir|es|son|eso|esto|en|total|todo|tengo|que|hacerlo|hacer|lo|hago|debo|me|va|a))*',
])

/**
 * The closing group needs at least one match, so "what exactly" passes but a bare "what" does not.
 */
const whatExactly = only([
  '(what|which ones|how)( (exactly|is that|do i do|precisely))+',
  '(was|wie|welche)( (genau|ist das|mach ich da|denn))+',
  '(co|jak|jakie)( (dokladnie|to|konkretnie))+',
  '(que|como|cuales)( (exactamente|es eso|hago|concretamente))+',
])

/**
 * Here the closing group may be empty, so "how many laps" alone is enough. "did" is not listed,
 * which keeps "how many laps did i ride", a question about records, from being taken for one about
 * practice.
 */
const howManyLaps = only([
  '(for )?how many laps( (should|do|must|shall|would|to|i|spend|give|practi[cs]e|ride|need|work|on|for|it|that|this|with|one|corner))*',
  '(fur )?wie ?viele runden( (soll|sollte|muss|ich|dafur|das|damit|daran|da|uben|fahren|nehmen|mache?|investieren|die|kurve))*',
  '(przez )?ile (okrazen|kolek)( (mam|powin\\w+|na|to|tym|nad|temu|poswiecic|cwiczyc|zrobic|przejechac|jechac|potrzeba|ten|zakret))*',
  '(durante )?cuantas vueltas( (le|lo|la|debo|tengo|que|hay|dedico|dedicar|dedicarle|doy|hago|hacer|practico|a|eso|esto|para|en|esa|curva))*',
])

/** "Which exercise for that?", "how do I practise it at home?" name no skill of their own. */
const forThat = anyOf([
  'for (that|it|this)|(that|it|this)( (at home|off the bike|without (the |a )?(bike|motorcycle)))?$|^(and )?(at home|any exercises?)( at home)?$',
  'dafur|dagegen|das|damit|^(und )?(daheim|zu ?hause)$',
  'na to|tego|to|^(a |i )?(w domu|jakies cwiczeni\\w*( w domu)?)$',
  'para (eso|esto)|eso|esto|^(y )?(en casa|algun ejercicio( en casa)?)( sin moto)?$',
])
/**
 * Too broad to decide anything alone: practiceOfThat also wants forThat, and drillOfThat also
 * wants onNextRide.
 */
const practising = anyOf([
  'exercises?|drills?|practi[cs]e|train|at home|off the (motor)?bike|without (the |a )?(bike|motorcycle)',
  '\\w*ubung(en)?|uben?|trainier\\w*|abgewohn\\w*|daheim|zu ?hause|ohne (das )?(motorrad|moped|bike)',
  'cwicz\\w*|trenowac|oduczyc|w domu|bez moto\\w*',
  'ejercicios?|practic\\w*|entren\\w*|en casa|sin (la )?moto',
])

/** "And in percent?" */
const onlyShare = only([
  '((what|how|many|much|is|s|are|that|it|this|in|as|an?|the|give|tell|me|please) )*(percent(age)?|per cent)( (is|are|that|it|this|please|then))*',
  '((wie|viel|viele|sag|gib|mir|das|es|bitte|in|was|ist|sind) )*prozent\\w*( (ist|sind|waren|das|denn|bitte))*',
  '((ile|to|jaki|podaj|mi|w|jest) )*procent\\w*( (to|jest|prosze))*',
  '((que|cuanto|es|eso|en|dimelo|tanto|y) )*(porcentaje|por ciento)( (es|eso|porfa|por favor))*',
])

/**
 * Repetitions and sets belong to an exercise by themselves, so practiceOfThat accepts these
 * without a word from practising or forThat.
 */
const howManyTimes = only([
  'how many (reps|repetitions|sets|rounds)( (of (that|it|them)|each|should i do))*',
  'wie ?viele (wiederholungen|satze|durchgange)( (davon|jeweils|soll ich machen))*',
  'ile (powtorzen|serii)( (tego|kazde|mam zrobic))*',
  'cuantas (repeticiones|series)( (de eso|cada uno|hago))*',
])

/**
 * The two lists are matched from their ends: the last answer belongs to the last earlier message.
 * Their lengths may differ as long as the tails line up.
 */
type Said = { before: string[]; answers: string[] }
/**
 * What the helpers below share for one message. The scope is that of the new message; shareOfPlan
 * works out the scope of the earlier one itself.
 */
type Asking = { records: RiderRecords; formatter: Formatter; asked: CoachQuestion; scope: Scope }

/** "Thursday: warm-up (5 min) and laps in your head (8 min).", "how long is that?" */
function minutesTold(
  { records, formatter }: Asking,
  answer: string,
  skill?: Skill,
): Answer | undefined {
  const { say } = formatter
  // Only the first line is read, and without its asterisks, since the checks below compare it with
  // unmarked text.
  const [head = ''] = answer.replaceAll('*', '').split('\n')
  // A drill has no minutes to add up, so it is told by when it sits. This is checked before the
  // plan's minutes are looked for.
  if (skill && head.startsWith(say(drillTexts[skill])))
    return { head: say(untilItSits), isGeneral: true }
  // The example above gives 5 and 8, which with the day "Thursday" are told as 13 minutes.
  const minutes = [...head.matchAll(/\((\d+) min\)/g)].map(([, one]) => Number(one))
  // The text before the first colon, with no bracket in it. Minutes without such a day in front
  // fall through to the check of the whole week.
  const day = /^([^:(]+): /.exec(head)?.[1]
  const sum = (all: number[]) => all.reduce((one, other) => one + other, 0)
  if (minutes.length && day)
    return { head: say(practiceTexts.takes, { day, minutes: sum(minutes) }) }
  const plan = records.owner.grant ? undefined : records.training().current(formatter.tag)
  // The week's summary is built anew and compared with what was said, so a plan that has changed
  // in between may no longer match, and then nothing is answered here.
  if (!plan || !head.startsWith(weekSoFar(plan, formatter))) return undefined
  // An exercise without a duration counts as 0: open ones of 10, none and 15 minutes are told as
  // 25.
  const open = plan.days.flatMap(openOnes).map(({ duration }) => duration ?? 0)
  return { head: say(texts.leftTakes, { minutes: sum(open) }) }
}

/** "Thursday: warm-up (5 min) and laps in your head (8 min).", "what exactly?" */
function detailsTold({ records, formatter }: Asking, answer: string): Answer | undefined {
  const [head = ''] = answer.replaceAll('*', '').split('\n')
  const plan = records.owner.grant ? undefined : records.training().current(formatter.tag)
  // The day is found again by its exercises: each name must stand in the answer, followed by its
  // opening bracket. The length check matters because every() is true for an empty list, so a day
  // without exercises would match any answer. The first matching day of the plan wins.
  const told = plan?.days.find(
    ({ exercises }) =>
      exercises.length > 0 && exercises.every(({ name }) => head.includes(`${name} (`)),
  )
  // The same line is repeated as the head, now with one fact per exercise that carries its
  // details.
  return (
    told && {
      head,
      facts: told.exercises.map(({ name, duration, details }) =>
        formatter.say(trainingTexts.exercise, { name, minutes: duration ?? 0, details }),
      ),
    }
  )
}

/** "Begin with T2.", "how many laps do I give it?" */
function lapsForIt({ formatter }: Asking, answer: string, skill?: Skill): Answer | undefined {
  const { say } = formatter
  const corners = [...answer.matchAll(/\bT\d+\b/g)].map(([corner]) => corner)
  // A corner that is merely mentioned is not enough. The advice is rebuilt for each corner in the
  // answer, and the first whose full sentence really stands there is told again.
  const told = corners
    .map((corner) => say(trackTexts.workOn, { corner }))
    .find((one) => answer.includes(one))
  const isDrill = !!skill && answer.includes(say(drillTexts[skill]))
  // The corner's own sentence goes before the general advice on a drill. If the answer held
  // neither, there is nothing to give laps to.
  return told || isDrill ? { head: told ?? say(texts.wholeSession), isGeneral: true } : undefined
}

/** "How do I look further ahead?", "and an exercise for that at home?" */
function practiceOfThat({ records, formatter }: Asking, text: string, skill?: Skill) {
  // A message that names a skill itself is not about the earlier one, so it is turned down here,
  // unless it asks for repetitions or sets.
  const isOfThat =
    howManyTimes.test(text) || (practising.test(text) && forThat.test(text) && !skillIn(text))
  return skill && isOfThat ? practiceOffTheBike(records, formatter, skill) : undefined
}

const onNextRide = anyOf([
  '(next|coming|first) (session|run|outing|ride|track ?day)|on (the )?(track|bike)|while (i m )?riding|when i (go|m) out',
  '(nachste\\w*|erste\\w*) (turn|session|ausfahrt|mal|trackday)|auf der strecke|auf dem (motorrad|bike)|beim fahren',
  '(nastepn|kolejn|pierwsz)\\w* (sesj\\w*|wyjazd\\w*|jazd\\w*|track ?day\\w*)|na torze|na motocyklu|w czasie jazdy',
  '(proxim|siguiente|primer)\\w* (tanda|salida|sesion|rodada)|en (la )?(pista|moto)|en el circuito|(mientras|al) rod\\w*',
])

/** "How does trail braking work?", "any drill for the next session?" */
function drillOfThat({ formatter: { say } }: Asking, text: string, answer: string, last?: Skill) {
  // All three must hold: a word for practising, a ride to do it on, and no skill named in the
  // message itself, as in "any drill for the next session?"
  if (!practising.test(text) || !onNextRide.test(text) || skillIn(text)) return undefined
  // the answer names the technique, where the rider only described it
  const skill = skillIn(answer.split(/[.:,]/)[0]!) ?? last
  if (!skill) return undefined
  // Trail braking has its own exercise here and leaves before the check for a repeated drill, so
  // it gets the same text each time.
  if (skill === 'trailBraking') return { head: say(texts.releasingLater), isGeneral: true as const }
  const drill = say(drillTexts[skill])
  // If the last answer already held this drill, the rider is told how long to stay with it instead
  // of reading it again.
  return {
    head: answer.includes(drill) ? say(texts.wholeSession) : drill,
    isGeneral: true as const,
  }
}

/** "How much of the plan have I done, in percent?" */
function shareOfPlan(
  { records, formatter, asked, scope }: Asking,
  text: string,
  last: string,
): Answer | undefined {
  const isOfPlan = (one: Scope) => one.said.has('train') || one.said.has('plan')
  if (!asksShare(text) || asksBodyFigure(text) || records.owner.grant) return undefined
  // The earlier message is parsed too, because "and in percent?" names neither the plan nor a
  // time.
  const before = scopeOf(records, formatter, asked, parseQuestion(namesOf(records), last))
  const isOnlyShare = asked.category === 'training' && onlyShare.test(text)
  // A message passes if it speaks of training or the plan itself. A bare "in percent?" passes only
  // in the training category, and only when nothing was said before or the earlier message was
  // about the plan.
  if (!isOfPlan(scope) && !(isOnlyShare && (!last || isOfPlan(before)))) return undefined
  // The message's own time comes first, past before coming. Only a bare question for the share
  // borrows the past range of the earlier message.
  const range = scope.past ?? scope.coming ?? (isOnlyShare ? before.past : undefined)
  return shareTrained(records, formatter, range)
}

/**
 * Counted by spaces: ten words still pass, eleven do not. The limit applies to follow-ups only, as
 * the answers on the plan, home practice and pace are tried before it.
 */
const mostWords = 10

/**
 * Tries the questions that stand by themselves first: share of the plan, last exercise done, track
 * work at home, pace. Only then does it read the message as a follow-up to the last real exchange.
 * Undefined means that the message is not for this function.
 */
export function trainingAsked(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  { before, answers }: Said,
): Reply | undefined {
  // Comes before everything else, so a message that mentions pain never gets a training answer
  // from here.
  if (painIn(asked.text)) return undefined
  const text = plain(asked.text).trim()
  // Thanks and the like are skipped, so "how long?" after "thanks" still refers to the message
  // before it. With nothing else said, this is -1.
  const at = before.findLastIndex((said) => !isCourtesy(said))
  const last = before[at] ?? ''
  // Counted from the end: with three earlier messages of which the last is a courtesy, at is 1 and
  // the index is 1 - 3 = -2, the last answer but one.
  const answer = answers.at(at - before.length) ?? ''
  const scope = scopeOf(records, formatter, asked, parseQuestion(namesOf(records), asked.text))
  const asking = { records, formatter, asked, scope }
  const share = shareOfPlan(asking, text, last)
  if (share) return { kind: 'figure', goesOn: at >= 0, answer: () => share }
  const done = asked.category === 'training' ? lastOneDone(records, formatter, text) : undefined
  if (done) return { kind: 'figure', goesOn: at >= 0, answer: () => done }
  const atHome = trackAtHome(records, formatter, asked)
  if (atHome) return { kind: 'advice', answer: () => atHome }
  if (asked.category === 'training' && asksForPace(asked.text))
    return {
      kind: 'advice',
      isForNextRide: true,
      answer: () => workForPace(records, formatter, scope),
    }
  // From here on each answer leans on what was said before, so an earlier message is required.
  if (at < 0 || text.split(' ').length > mostWords) return undefined
  const skill = skillIn(last)
  // The first helper with an answer wins. A pattern that matches but whose helper finds nothing,
  // such as "how long?" after an answer without minutes, falls through to the next. The strict
  // whole-message patterns go before the two looser helpers.
  const more =
    (howLong.test(text) ? minutesTold(asking, answer, skill) : undefined) ??
    (whatExactly.test(text) ? detailsTold(asking, answer) : undefined) ??
    (howManyLaps.test(text) ? lapsForIt(asking, answer, skill) : undefined) ??
    drillOfThat(asking, text, answer, skill) ??
    practiceOfThat(asking, text, skill)
  return more && { kind: 'training', goesOn: true, answer: () => more }
}
