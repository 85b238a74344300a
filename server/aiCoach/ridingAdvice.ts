/** What to practise, set or measure, where the words of a message say more than its kind. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { isRainTire } from '../tires/isRainTire'
import type { Answering } from './answers/answerParts'
import { arriveSlower, asksAboutArriving } from './answers/arrivingTooFast'
import { asksAboutColdTrack, onColdTrack } from './answers/coldTrack'
import { workInSector } from './answers/cornerAnswers'
import { asksWhereNoted } from './answers/cornersNoted'
import { drillTexts } from './answers/drillTexts'
import { howExactly } from './answers/furtherAsked'
import { asksForEvenLaps, evenLaps } from './answers/evenLaps'
import { riderOrSetup } from './answers/causeOfProblem'
import { isOneSign, isOnlyFeared, remedyWithoutSetup, symptomIn, weaves } from './answers/handling'
import { asksMeasuredBraking, measuredBraking } from './answers/measuredBraking'
import { asksToBedIn, newPads } from './answers/newPads'
import { practiceOnTrack } from './answers/practiceOnTrack'
import { asksForSigns, signsOfProgress } from './answers/progressSigns'
import { asksOwnFault, asksToRideBetter, isAtHome, skillIn } from './answers/ridingSkills'
import { namesSetting, settingsSaid } from './answers/settingsAgainst'
import { wantsSetting } from './answers/settingWanted'
import { asksDiagnosis } from './answers/setupAnswers'
import { asksReasonForRain, asksWhyOther, asksWhySofter, whySofter } from './answers/softerInRain'
import { asksToStayFresh, stayFresh } from './answers/stayingFresh'
import { asksExercises } from './answers/suitedExercises'
import { tireOf } from './answers/tireRecords'
import { asksOwnAim } from './answers/ownAims'
import { asksToScrubIn, newTires } from './answers/tireCare'
import { suspectsPressure } from './answers/tirePressures'
import { isTooHot, tooHotTire } from './answers/tooHotTire'
import { namesFastener, signsIn } from './dangers/danger'
import { chassis } from './dangers/motorcycleDangers'
import { situations } from './dangers/situations/situations'
import { isDoubtful, warning } from './dangers/warnings'
import { type Reply, replyAbout } from './meanings'
import { asksTiresForAir } from './questions/airInTires'
import { anyOf, asksHowTo } from './questions/askingHow'
import { longestUnderstood } from './questions/followUps'
import { classifyIntent, type Guess } from './questions/intentClassifier'
import type { Advice } from './questions/intents'
import { asksForNextRide, asksWhatToPractise } from './questions/nextRideAsked'
import { asksNotes } from './questions/notesAsked'
import { clausesOf, startsAsking } from './questions/parsedQuestion'
import { questions } from './questions/questions'
import { namesNote } from './questions/setupFacts'
import { kindsNamed } from './questions/setupsNamed'
import { adjustsSetup } from './questions/switchedSetups'
import { askedBefore } from './questions/toldBefore'
import { partsOf, type Topic } from './questions/topics'
import type { Talk } from './talk'
import { trainingAdvice } from './trainingAdvice'

/** How to ride is asked in much the same words as how to ride a track. */
const ofTechnique = ['train_riding_skill', 'track_tips', 'corner_notes', 'where_lose', 'mental']

/** Questions about these tell of no handling problem. */
const ofTimes = ['best_lap', 'compare_best', 'lap_one', 'lap_average', 'target_gap']

/** What a message about the handling may seem to be about; any other tells of the rider, of a crash or of his dinner. */
const nearHandling =
  'handling_problem adjust_next setup_values setup_explain setup_adapt setup_compare setup_conditions train_riding_skill track_tips where_lose session_fade tire_wear tire_ok tire_life tire_replace'.split(
    ' ',
  )
/** So likely another one must be. */
const surelyOther = 0.8

/** Whether a tire is still good. */
const ofTireLife = ['tire_ok', 'tire_life', 'tire_replace']

const ifItStays: Texts = {
  en: 'If that changes nothing, it may be the setup. {remedy}',
  pl: 'Jeśli to nic nie zmieni, może to być ustawienie. {remedy}',
  de: 'Ändert das nichts, kann es am Setup liegen. {remedy}',
  es: 'Si eso no cambia nada, puede ser la configuración. {remedy}',
}

/**
 * What the rider can do himself comes before the setting that may cure a problem where he asks how to ride better, or
 * whether it is him.
 */
function withDrill({ category, question: { text }, formatter }: Talk, reply: Reply): Reply {
  // on the page of the training, only who asks for a setting wants one first
  const isOfTraining = category === 'training' && !adjustsSetup(plain(text))
  // a rear wheel that hops when shifting down wants a softer clutch before any setting
  const isOwnPart = asksToRideBetter(text) || skillIn(text) === 'shifting'
  const isOfRiding = isOfTraining || (category !== 'setup' && isOwnPart && !wantsSetting(text))
  const symptom = symptomIn(text)
  const skill = skillIn(text) ?? symptom?.skill
  const drill = isOfRiding
    ? skill && formatter.say(drillTexts[skill])
    : symptom && asksOwnFault(text) && riderOrSetup(symptom, skill, formatter)
  if (!drill) return reply
  return {
    ...reply,
    async answer() {
      const { head, facts = [], ...told } = await reply.answer()
      const remedy = isOfRiding ? formatter.say(ifItStays, { remedy: head }) : head
      return { ...told, head: drill, facts: [remedy, ...facts] }
    },
  }
}

const wantsCure = anyOf([
  'helps?|fix(es)?|cures?',
  'hilft|hilfts|helfen',
  'pomoze|pomaga|poradzic',
  'ayuda|arregl\\w*|soluci\\w*',
])

/** "My mate says I'm too soft at the rear. Which spring is in there?", "it slid all day, what was my best lap?" */
function asksSomethingElse({ known, category, question: { text } }: Talk) {
  const others = clausesOf(text).filter((clause) => !symptomIn(clause))
  const [asked] = others.filter(startsAsking)
  const [likeliest] = asked ? classifyIntent(known, asked, category) : []
  // "what do I work on?" asks for the cure by riding
  if (asked && category === 'training' && asksWhatToPractise(asked)) return false
  // "which setting helps?"
  if (!likeliest?.meant || wantsCure.test(plain(asked!)) || adjustsSetup(plain(asked!)))
    return false
  const { label, probability } = likeliest
  return label === 'setup_values' || (!nearHandling.includes(label) && probability > surelyOther)
}

/** Questions for a setting to change. */
const ofChanges = ['handling_problem', 'adjust_next', 'setup_adapt', 'setup_explain']

/** "It weaves on the straight, what do I change?": the cause comes before any setting. */
function shaking({ formatter, question: { text } }: Talk, likeliest?: Guess): Reply | undefined {
  const isAsked = ofChanges.includes(likeliest?.label ?? '')
  const isShaking = weaves(text) || signsIn(text).some(({ topics }) => topics.includes('slapper'))
  return isAsked && isShaking
    ? {
        kind: 'advice',
        answer: () => warning([situations.wobble?.text ?? chassis.text], formatter),
      }
    : undefined
}

/** "She's lively on the way out. What should I change?": no general advice fits a complaint that nothing is known against. */
const complainsBeside = ({ known, category, question: { text } }: Talk, likeliest?: Guess) =>
  ofChanges.includes(likeliest?.label ?? '') &&
  clausesOf(text.slice(0, longestUnderstood)).some((clause) => {
    const [own] = startsAsking(clause) ? [] : classifyIntent(known, clause, category)
    return own?.label === 'handling_problem' && own.probability > surelyOther
  })

/** The setting that may cure a handling problem; undefined if the message tells of none. */
export function remedy(talk: Talk, [likeliest]: Guess[]): Reply | undefined {
  const { category, formatter, scope, question } = talk
  const { text } = question
  const symptom = symptomIn(text)
  // a single word may sound like a problem, as in "what is my record?" in Polish
  const isOfTimes = !!likeliest && ofTimes.includes(likeliest.label)
  const isOfOther =
    !!likeliest && !nearHandling.includes(likeliest.label) && likeliest.probability > surelyOther
  // "how do I brake later without running wide?"
  const isOfSkill =
    !!likeliest && ofTechnique.includes(likeliest.label) && !!skillIn(text) && isOnlyFeared(text)
  const isOfTire =
    category === 'tire' && !!likeliest && ofTireLife.includes(likeliest.label) && isOneSign(text)
  const isHandling =
    !asksNotes(text) &&
    !(category === 'training' && asksExercises(text)) &&
    !asksWhereNoted(scope.said, plain(text)) &&
    !asksSomethingElse(talk) &&
    !isOfTimes &&
    !isOfOther &&
    !isOfSkill &&
    !isOfTire &&
    !namesFastener(text)
  const meant: Advice = { category: 'setup', question: questions.setup.diagnose_problem }
  if (!symptom || !isHandling)
    return (
      shaking(talk, likeliest) ??
      (scope.related.setup &&
      (asksDiagnosis(text) || (complainsBeside(talk, likeliest) && !asksSomethingElse(talk)))
        ? replyAbout(talk, scope, { meant })
        : undefined)
    )
  return withDrill(
    talk,
    scope.related.setup === undefined
      ? { kind: 'advice', answer: () => remedyWithoutSetup(symptom, formatter) }
      : replyAbout(talk, scope, { meant }),
  )
}

/** So likely must all of these be together, and the riding skill by itself. */
const likely = { together: 0.8, itself: 0.15 }

/** "How late can I brake there?" asks for the braking point. */
const asksPoint =
  /\b(how (late|early|deep)|wie (spat|fruh|tief)|(como|que) de (tarde|pronto)|jak (pozno|wczesnie))\b/

const looking = anyOf(['look\\w*', 'schau\\w*|blick\\w*|guck\\w*', 'patrz\\w*', 'mir(o|ar|ando)'])

/** "Where do I look over crests?" */
const asksAboutCrests = (text: string) => looking.test(plain(text)) || asksHowTo(text)

/** "And the apex?" after "where do I brake for turn 14?" asks for another note on that corner. */
const asksOtherNote = ({ known, category, question, following, before }: Talk) =>
  !!following &&
  question.corners.length > 0 &&
  !asksHowTo(question.text) &&
  before.some((said) => classifyIntent(known, said, category)[0]?.label === 'corner_notes')

/** What to practise, for a message that names a riding skill. */
export function practice(talk: Talk, guesses: Guess[]): Reply | undefined {
  const { question, scope } = talk
  const skill = skillIn(question.text)
  // a message that names no handling problem is about none, unless something may be broken
  const labels = isDoubtful(question) ? ofTechnique : [...ofTechnique, 'handling_problem']
  const ofSkill = guesses.filter(({ label }) => labels.includes(label))
  const together = ofSkill.reduce((all, { probability }) => all + probability, 0)
  const itself = ofSkill.find(({ label }) => label === 'train_riding_skill')?.probability ?? 0
  // "how do I brake later in turn 1?" isn't answered by the braking point
  const isLater =
    skill === 'brakingLater' &&
    !asksPoint.test(plain(question.text)) &&
    !scope.said.has('where') &&
    !scope.nuances.has('than')
  const meant: Advice = { category: 'training', question: questions.training.cornering! }
  const isOfCrests = skill === 'crests' && asksAboutCrests(question.text)
  const isLikely = together > likely.together && (isLater || itself > likely.itself)
  // "which corner did I note that for?"
  if (asksWhereNoted(scope.said, plain(question.text))) return undefined
  return skill && (isOfCrests || isLikely) && !asksOtherNote(talk)
    ? replyAbout(talk, scope, { meant })
    : undefined
}

const noMoreSteps: Texts = {
  en: 'There is no more to it that I could tell. An instructor at the track, or your mechanic, can show you.',
  pl: 'Nic więcej nie umiem o tym powiedzieć. Instruktor na torze albo Twój mechanik może Ci to pokazać.',
  de: 'Mehr kann ich dazu nicht sagen. Ein Instruktor an der Strecke oder dein Mechaniker kann es dir zeigen.',
  es: 'No puedo decirte más sobre eso. Un instructor en el circuito o tu mecánico te lo puede enseñar.',
}

const ofCorners = ['track_tips', 'corner_notes', 'where_lose']

/** "How do I do that exactly?" explains the corner that was advised, instead of naming it again. */
export function explained({ question, formatter }: Talk, label = ''): Reply['instead'] {
  if (!howExactly.test(plain(question.text))) return undefined
  const text = ofCorners.includes(label) ? drillTexts.cornering : noMoreSteps
  return async () => ({ head: formatter.say(text), isGeneral: true })
}

const advising = (answer: Answering): Advice => ({
  category: 'session',
  question: { answer, text: questions.session.what_to_adjust!.text, means: [] },
})

/** "How will I know it's working?" */
export function signsAsked(talk: Talk): Reply | undefined {
  const { question, before, earlier, scopeOf } = talk
  const [last, said] = [before.at(-1), earlier.at(-1)]
  const isAdvised = !!last && (!!skillIn(last) || asksForEvenLaps(last) || asksForNextRide(last))
  return said && isAdvised && asksForSigns(question.text)
    ? replyAbout(talk, scopeOf(said), { meant: advising(signsOfProgress), text: last })
    : undefined
}

/** "How fast am I in sector 2?" asks for no advice. */
const ofSectorTime: Topic[] = ['fast', 'time', 'best', 'record']

const improveIt = anyOf([
  '(how|what) (\\w+ ){0,4}(improve|fix|sort|change|do about|work on) (it|that|this|them)|how (\\w+ ){0,3}(get|make|do) (it|that|this|them) better',
  '(wie|was) (\\w+ ){0,3}(das|es|dies|dagegen|daran|des) (\\w+ ){0,5}(verbesser\\w*|besser|andern|hin|machen|tun|arbeiten)',
  '(jak|co) (\\w+ ){0,3}(to|tym|je|tego) (\\w+ )?(poprawi\\w*|popraw|naprawi\\w*|zrobic|zmienic)|jak (\\w+ )?poprawic (to|je)',
  'como (\\w+ ){0,2}(lo|la|eso|esto) (\\w+ )?(mejor\\w+|corrij\\w+|arregl\\w+)|como (\\w+ ){0,2}(mejorar|corregir|arreglar)(lo|la| eso| esto)|como (mejoro|corrijo|arreglo) (eso|esto)',
])
const ofEvenness = ['lap_consistency', 'lap_spread', 'consistency_trend']

/** "Were my laps even?", "how do I improve that next time?" */
const asksToEvenThem = (talk: Talk) =>
  talk.before.length > 0 &&
  improveIt.test(plain(talk.question.text)) &&
  ofEvenness.includes(askedBefore(talk, talk.before)?.label ?? '')

/** Advice that the words of a message ask for, whatever their kind seems to be. */
export function adviceByWords(talk: Talk): Reply | undefined {
  const { category, question, scope } = talk
  const { text } = question
  const training = trainingAdvice(talk)
  if (training) return training
  if (question.corners.length && scope.place?.id && asksMeasuredBraking(text))
    return {
      kind: 'figure',
      goesOn: !!talk.following,
      answer: () => measuredBraking(question.corners)(talk.records, talk.formatter, scope),
    }
  const isOfWork = asksHowTo(text) || asksWhatToPractise(text)
  const isOfSector = scope.laps.sector !== undefined && !!scope.place?.id
  if (isOfSector && isOfWork && !ofSectorTime.some((topic) => scope.said.has(topic)))
    return {
      kind: 'advice',
      goesOn: !!talk.following,
      answer: () => workInSector(talk.records, talk.formatter, scope),
    }
  const isOfOwnAim = asksOwnAim(plain(text))
  const isRidden = !!scope.related.event || !!scope.related.session
  const isOfRider = category === 'training' || category === 'progress'
  if (isOfRider && asksForNextRide(text) && !isOfOwnAim && isRidden)
    return replyAbout(talk, scope, {
      meant: {
        category: 'event',
        question: { ...questions.event.focus_next!, answer: practiceOnTrack },
      },
    })
  if (asksTiresForAir(text) && scope.related.tire)
    return replyAbout(talk, scope, {
      meant: { category: 'tire', question: questions.tire.compound_conditions! },
    })
  // "did I write down why I made it so soft?"
  if (asksNotes(text) || (category === 'setup' && namesNote(text))) return undefined
  const isOfRain = category === 'setup' && kindsNamed(nameOfSetup(talk), true).has('rain')
  const { label: last = '' } = askedBefore(talk, talk.before) ?? {}
  // "why is the rebound 12, and 9 in the rain?"
  const isOfSetups =
    ['setup_compare', 'setup_adapt'].includes(last) ||
    (category === 'setup' && namesSetting(settingsSaid(text)))
  const ways: [isAsked: boolean, answer: Answering][] = [
    [asksForEvenLaps(text) || asksToEvenThem(talk), evenLaps],
    [asksToStayFresh(text, category !== 'training'), stayFresh],
    [asksWhySofter(text, isOfRain) || (category === 'setup' && asksWhyOther(text)), whySofter],
    [isOfSetups && asksReasonForRain(text, talk.before.at(-1)), whySofter],
    [category !== 'training' && asksAboutColdTrack(text), onColdTrack],
    [asksToScrubIn(text, category === 'tire'), newTires],
    [asksToBedIn(text), newPads],
    [asksAboutArriving(plain(text)), arriveSlower],
  ]
  const answer = ways.find(([isAsked]) => isAsked)?.[1]
  return answer && replyAbout(talk, scope, { meant: advising(answer) })
}

const nameOfSetup = ({ records, question }: Talk) =>
  records.setups().find(({ id }) => id === question.id)?.name ?? ''

const besideHome: Topic[] = ['bike', 'train', 'ride']

/** "And at home, without the motorcycle?" goes on about what was to be trained. */
export function practiceAtHome(talk: Talk): Reply | undefined {
  const { category, question, following, now, before, scope } = talk
  const isOnlyHome = now.words.every(
    ({ topics }) =>
      !partsOf(topics).includes('thing') || topics.some((topic) => besideHome.includes(topic)),
  )
  if (category !== 'training' || !following || !isOnlyHome || !isAtHome(question.text))
    return undefined
  const last = before.at(-1) ?? ''
  const { cornering, short_training: anything } = questions.training
  const meant: Advice = { category, question: skillIn(last) ? cornering! : anything! }
  return replyAbout(talk, scope, { meant, text: `${last} ${question.text}` })
}

/** "After five laps it gets greasy" */
export function heatAsCause(talk: Talk): Reply | undefined {
  const { category, records, question, scope } = talk
  const meant: Advice = {
    category: 'tire',
    question: { ...questions.tire.best_pressures!, answer: tooHotTire },
  }
  return category === 'tire' && isTooHot(question.text, isRainTire(tireOf(records, question.id)))
    ? replyAbout(talk, scope, { meant })
    : undefined
}

/** "Could it be the pressure?" */
export function pressureAsCause(talk: Talk): Reply | undefined {
  const { category, question, scope } = talk
  const meant: Advice = { category: 'tire', question: questions.tire.best_pressures! }
  return category === 'tire' && suspectsPressure(question.text)
    ? replyAbout(talk, scope, { meant })
    : undefined
}
