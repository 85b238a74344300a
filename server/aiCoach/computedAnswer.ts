import { setImmediate } from 'node:timers/promises'
import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { type Answer, factsOf } from './answer'
import { insteadOfAgain } from './answerAgain'
import { dangerIn, isDelicate, isForRiding, isGoingOn, questionsIn } from './dangers/danger'
import { isSurelyDangerous, toldBeside } from './dangers/dangerClassifier'
import { type Danger, unclear } from './dangers/dangers'
import { drunk } from './dangers/bodyDangers'
import { warningsOf } from './dangers/situationOf'
import { wornTire } from './dangers/motorcycleDangers'
import { withoutAsides } from './questions/asides'
import { withoutBeatenBy } from './questions/beatenBy'
import { withoutReasonTold } from './questions/reasonTold'
import { withoutCrashOfOthers } from './questions/crashOfOthers'
import { toldBeforeMore } from './questions/anythingElse'
import { withoutTimeOfCrash } from './questions/beforeCrash'
import { careAsked } from './questions/careAsked'
import { namesOf } from './questions/namedRecords'
import { withEventsCounted } from './questions/eventsCounted'
import { withOldPart, withPartPriced, withPartTold } from './questions/partsBefore'
import { spellNotesAsked } from './questions/notesAsked'
import { spellRider } from './questions/riderNamed'
import { onlyReckons } from './questions/onlyReckons'
import { unitsSaid } from './questions/unitsSaid'
import { airLost } from './questions/pressureStepAsked'
import { sameOfCorner, spellCorners, withCornerBefore } from './questions/cornerQuestions'
import { homeOf } from './questions/scope'
import { asksIfItLasts } from './questions/tireLasts'
import { asksOfWear } from './questions/tireWear'
import { topicsIn } from './questions/topics'
import { asksForWearSigns } from './questions/wearSigns'
import { asksToWrite } from './questions/writingAsked'
import { asksLeaveForTomorrow, isRemark, withHead, withoutOffer } from './fallbackAnswers'
import { withLeftOut } from './leftOut'
import { kindOf, type Reply } from './meanings'
import { withoutCostsTold } from './moneyAsked'
import { allowed } from './allowed'
import { preparedQuestion, replyTo } from './reply'
import type { Exchange } from './recordComeTo'
import type { RiderRecords } from './riderRecords'
import { withShare } from './shareAsked'
import { cornersIn } from './answers/sessionFigures'
import { capitalized, type Formatter, formatter as formatterFor, withoutYesOrNo } from './formatter'
import { spokenLanguage } from './questions/spokenLanguage'
import {
  dangersBefore,
  dangerTold,
  emergencies,
  isNewDanger,
  forbiddenTraining,
  forbidsFigure,
  isAboutTraining,
  notedDanger,
  reminded,
  under,
  warning,
} from './dangers/warnings'
import {
  friendly,
  hasOnlyDrunk,
  onlySober,
  notUnderstoodBelow,
  refusal,
  reminderOf,
  withReminder,
} from './dangers/reminders'
import { withoutAnecdotes } from './dangers/anecdotes'
import { offersNoCure, offersRemedy } from './dangers/remedyOffered'
import { withoutPraise } from './dangers/praisedGrip'
import { withoutFilms } from './dangers/toldFilms'
import { withoutWatched } from './dangers/watched'
import { withoutRecovery } from './dangers/wellAgain'
import { asksWhy } from './questions/askingHow'
import { isCourtesy } from './questions/courtesies'
import type { CoachQuestion } from './answers/answerParts'
import { asksOnlyForFlag } from './answers/flagAsked'
import { asksAgeAllowed, asksTireNumber } from './answers/tireAge'
import { insteadOfOtherKind } from './otherKind'
import { ofNerve } from './answers/painKinds'
import { withTeamLaps } from './answers/teamLaps'
import { withPain } from './answers/trainingAnswers'
import { asksWornTireSigns } from './answers/wornTireSigns'

/** Takes the corners from the question's text if the rider chose none. */
export const withCorners = (question: CoachQuestion) => ({
  ...question,
  corners: question.corners.length ? question.corners : [...new Set(cornersIn(question.text))],
})

/**
 * What a question asks, with the corners that it names in any way: "and 14?" asks the same as a
 * question before it.
 */
function aboutCorners(
  records: RiderRecords,
  question: CoachQuestion,
  { before, lastAnswer }: { before: string[]; lastAnswer: string },
) {
  const track = homeOf(records, question.category, question.id)
  const notes = track?.id ? records.cornerNotes(track.id) : []
  const said = { before, lastAnswer, notes }
  const text = track
    ? spellNotesAsked(namesOf(records), spellCorners(question.text, notes))
    : question.text
  const same = sameOfCorner(question.text, said)
  return same
    ? { asks: { ...question, text: same.text, corners: same.corners }, heard: same.before }
    : {
        asks: withCorners({
          ...question,
          text: track ? withCornerBefore(text, said) : text,
        }),
        heard: before,
      }
}

export type ComputedAnswer = {
  answer: Answer
  kind: Reply['kind'] | 'danger'
  formatter: Formatter
  /** A warning from the rider's own notes, which is shown even if a text model writes the answer. */
  noted?: string
}

/** The danger that a message tells of, whatever else it asks to do. */
function dangerOf(question: CoachQuestion) {
  const text = toldBeforeMore(question.text)
  return dangerTold(question) ?? (text ? dangerTold({ ...question, text }) : undefined)
}

type Said = {
  /** The rider's earlier messages. */
  before: string[]
  /** The same as a follow-up refers to them, with their answers. */
  followed: Exchange[]
  /** What the coach answered to them. */
  answers: string[]
}

/** What a message gets that needs no records, once the warning has been told: a friendly word, or the warning as the reason. */
function answerToRemark(
  warnings: Texts[],
  { reminder, text, lastAnswer }: { reminder: string; text: string; lastAnswer: string },
  formatter: Formatter,
) {
  if (isCourtesy(text)) return friendly(text, formatter)
  const whole = warning(warnings, formatter)
  const isOnlyWarning =
    (!lastAnswer.includes('\n') && plain(lastAnswer).startsWith(plain(reminder))) ||
    plain(lastAnswer) === plain(factsOf(whole, formatter))
  return isOnlyWarning && asksWhy(text) ? whole : undefined
}

/** "Reckon it'll do tomorrow as well?" tells of no danger by itself. */
const asksIfTireLasts = ({ text, category }: CoachQuestion) =>
  asksIfItLasts(topicsIn(text), plain(text)) &&
  !dangerIn(text, category) &&
  !isSurelyDangerous(text, category)

/** "How do I tell that the chain is too loose?", but not "when is a tire finished, I can see its cords". */
const asksForSigns = (asked: CoachQuestion) =>
  ((!!careAsked(asked.text, []) && asksForWearSigns(asked.text)) || asksWornTireSigns(asked)) &&
  !toldBeside(asked.text, asked.category)

/** Computes the answer without a text model; see the steps at the top of `answers.ts`. */
export async function computedAnswer(
  records: RiderRecords,
  words: Formatter,
  asked: CoachQuestion,
  { before, followed, answers }: Said,
): Promise<ComputedAnswer> {
  const lastAnswer = answers.at(-1) ?? ''
  const question = withCorners(asked)
  const prepared = preparedQuestion(question)
  const formatter = prepared
    ? words
    : formatterFor(
        spokenLanguage(namesOf(records), [...before, question.text]) ?? words.tag,
        unitsSaid([...before.slice(-1), question.text], words.units),
      )
  const isReckoned = onlyReckons(question.text, before.at(-1))
  const warned = prepared || isReckoned ? undefined : dangerOf(question)
  const isExplained =
    ((warned === wornTire || (warned === unclear && question.category === 'tire')) &&
      asksOfWear(namesOf(records), question)) ||
    asksIfTireLasts(question) ||
    // the number on its side tells the age of a tire, and no damage
    (warned === wornTire && (asksTireNumber(question.text) || asksAgeAllowed(question.text))) ||
    // air lost overnight has a warning of its own
    (warned === wornTire && !!airLost(question.text, question.category === 'tire')) ||
    asksOnlyForFlag(question.text, before) ||
    asksForSigns(question)
  // "it tears at the edge, too cold?" was answered with how to tell
  const isOfWear = (text: string) =>
    asksForSigns({ ...question, text }) ||
    (question.category === 'tire' &&
      asksOfWear(namesOf(records), { ...question, text }) &&
      dangerOf({ ...question, text }) === wornTire)
  const past = await dangersBefore(
    question,
    before.filter(
      (text, at) =>
        !onlyReckons(text, before[at - 1]) &&
        !isOfWear(text) &&
        !asksOnlyForFlag(text, before.slice(0, at)),
    ),
  )
  const alarm = prepared ? undefined : past.alarm
  const now = alarm ?? (isExplained ? undefined : warned)
  const forbidden = forbiddenTraining(records)
  /** The warnings of a danger that this message or an earlier one tells of. */
  const warningsOfTold = (danger: Danger) => {
    const message = past.still.findLast((one) => one.danger === danger)?.text
    // a danger that no message tells of stands in the notes of his training
    const notes = danger === forbidden ? records.training().profile.permanentNotes : before.at(-1)
    return warningsOf(danger, (danger === now ? asked.text : message) ?? notes ?? '')
  }
  const isNew = !!alarm || isNewDanger(question, { told: now, before: past.danger })
  // a figure that the same message asks for comes after the warning
  const said = {
    ...asked,
    message: asked.text,
    text: now
      ? withPartTold(withoutTimeOfCrash(questionsIn(asked.text)), asked.text)
      : withoutRecovery(
          withoutAnecdotes(
            withoutWatched(
              // praise may name what the price is asked for
              withoutFilms(
                withoutPraise(
                  withPartPriced(
                    withOldPart(
                      withEventsCounted(
                        withoutCostsTold(
                          namesOf(records),
                          // the corner where he was passed is not asked for
                          withoutBeatenBy(
                            withoutCrashOfOthers(
                              spellRider(
                                withoutReasonTold(withoutAsides(asked.text)),
                                asked.category,
                                !before.length,
                              ),
                            ),
                          ),
                        ),
                      ),
                    ),
                  ),
                  asked.category,
                ),
              ),
            ),
          ),
        ) || asked.text,
  }
  if (now && !said.text) {
    const told = isNew ? now : (past.danger ?? now)
    return { answer: warning(warningsOfTold(told), formatter), kind: 'danger', formatter }
  }
  // whoever tells more of his state reads the whole warning
  const tellsMore = isDelicate(asked.text) && !questionsIn(asked.text)
  const reminder =
    past.danger && !now && !prepared && !tellsMore
      ? reminderOf(past.danger, { still: past.still, answers }, formatter)
      : undefined
  const remark =
    reminder &&
    answerToRemark(
      warningsOfTold(past.danger!),
      { reminder, text: asked.text, lastAnswer },
      formatter,
    )
  if (remark) return { answer: remark, kind: 'danger', formatter }
  const isOfTomorrow = past.danger === drunk && !now && asksLeaveForTomorrow(question.text)
  if (
    isOfTomorrow &&
    past.still.every(({ danger }) => danger === drunk) &&
    hasOnlyDrunk(past.still)
  )
    return { answer: onlySober(formatter), kind: 'danger', formatter }
  await setImmediate() // lets the event loop serve other requests

  const subjects = followed.map(({ text }, at) =>
    spellRider(withoutAsides(withoutWatched(text) || text), asked.category, !at),
  )
  // "where do I note it?" asks for no notes on corners
  const isEntry = !now && asksToWrite(asked.text)
  const { asks, heard } =
    prepared || isEntry
      ? { asks: question, heard: subjects }
      : aboutCorners(records, said, { before: subjects, lastAnswer })
  const {
    answer: answerOf,
    kind,
    goesOn = false,
    isUnsure = false,
    isForNextRide = false,
    instead,
  }: Reply = prepared
    ? {
        kind: kindOf(question.category, prepared),
        answer: () => prepared.answer(records, formatter, question),
      }
    : await replyTo(records, formatter, asks, {
        before: heard,
        answers: followed.map(({ answer }) => answer),
        ended: past.ended,
        dangers: now ? [...past.still, { danger: now, text: question.text }] : past.still,
        isDanger: !!now,
      })
  const answering = async (mustNotRide?: boolean) =>
    allowed({ records, formatter }, { answer: answerOf }, mustNotRide)
  const told =
    (isNew || !past.danger ? now : undefined) ??
    past.danger ??
    (goesOn || heard !== subjects || offersRemedy(question.text) ? past.asked : undefined)
  // a defect of the motorcycle doesn't keep the rider from training, but "all good for tomorrow?" is about riding
  const isOnlyTraining =
    !now && kind === 'training' && !isUnsure && isAboutTraining(asks) && !isForRiding(asks.text)
  const earlier = isOnlyTraining && told?.things && !emergencies.includes(told) ? undefined : told
  const goesRiding = isGoingOn(question.text)
  // exercises that spare what hurts, once it is known
  const isOfNerve = ofNerve.test(plain(asked.text)) && !isAboutTraining(asked)
  if (
    earlier?.training?.includes('strength') &&
    !emergencies.includes(earlier) &&
    !isOfNerve &&
    kind === 'training' &&
    !goesRiding
  )
    return {
      answer: under(
        reminder ? reminded(reminder) : warning(warningsOfTold(earlier), formatter),
        await withPain(records, formatter, { ...asks, text: [...before, asked.text].join('. ') }),
      ),
      kind: 'danger',
      formatter,
    }
  const looksBack = kind === 'figure' || kind === 'review'
  const isSilent =
    goesRiding ||
    !looksBack ||
    isUnsure ||
    isForNextRide ||
    (!!past.danger && offersRemedy(question.text))
  if (earlier && (isSilent || forbidsFigure(earlier, asks))) {
    const isGuessed = isUnsure && (looksBack || (kind === 'training' && !!earlier.things))
    const isUnclear = kind === 'unknown' || (isGuessed && !isForNextRide)
    // whoever asks whether he may ride, or may tell of a new danger, reads the whole warning
    const isIdea = offersRemedy(question.text)
    // "and after two beers?" asks of an evening to come, and gets no "no"
    const isOnlyAsked = !past.danger && !earlier.isPlan
    const isShort =
      !goesRiding &&
      !isIdea &&
      (kind !== 'unknown' || !(await answering(true)).isWarning) &&
      !!reminder
    const short =
      isShort &&
      (isUnclear && !asks.corners.length
        ? notUnderstoodBelow(
            reminder,
            formatter,
            !!questionsIn(asked.text) && !isRemark(asked.text),
          )
        : refusal(reminder, formatter, kind === 'training' && !earlier.things))
    return {
      answer:
        short ||
        warning(
          warningsOfTold(earlier),
          formatter,
          !now && (goesRiding || (!isOnlyAsked && offersNoCure(question.text))),
        ),
      kind: 'danger',
      formatter,
    }
  }
  const computed = await answering(!!earlier)
  const named = withTeamLaps(records, formatter, computed)
  const isRepeated = instead && lastAnswer.startsWith(factsOf({ head: named.head }, formatter))
  const other = isRepeated ? await instead(computed) : undefined
  const given = other ?? withoutOffer(named, { text: asked.text, answers }, formatter)
  // below a warning, nothing else need be said
  const found = earlier
    ? given
    : withShare(formatter, { text: asks.text, lastAnswer }, withHead(given, formatter))
  const isOfRecords = !prepared && looksBack && !isUnsure && !other
  const ofOtherKind =
    !prepared && looksBack && !other && !earlier
      ? await insteadOfOtherKind(
          records,
          formatter,
          { asks, before: heard, answers: followed.map((one) => one.answer), isUnsure },
          found,
        )
      : undefined
  const meant =
    ofOtherKind ??
    (isOfRecords
      ? withLeftOut(
          records,
          formatter,
          { ...asks, before: goesOn ? heard.at(-1) : undefined },
          found,
        )
      : found)
  const isRefused = !!prepared || !!earlier || !!other || !!ofOtherKind
  const answer =
    (isRefused
      ? undefined
      : await insteadOfAgain(
          records,
          formatter,
          { asks, before, answers, kind, isUnsure },
          meant,
        )) ?? meant
  const danger = earlier ?? (kind === 'training' ? forbidden : undefined)
  // "will this make me quicker?" gets no yes below a warning, a later "am I quicker this month?" only its figures
  const head = danger ? withoutYesOrNo(answer.head) : answer.head
  const shown =
    (now && head !== answer.head) || !head ? undefined : { ...answer, head: capitalized(head) }
  if (danger && reminder && shown)
    return { answer: withReminder(reminder, shown), kind: 'danger', formatter }
  if (danger)
    return {
      answer: shown
        ? under(warning(warningsOfTold(danger), formatter), shown)
        : warning(warningsOfTold(danger), formatter),
      kind: 'danger',
      formatter,
    }
  const noted = kind === 'advice' || kind === 'review' ? notedDanger(records, formatter) : undefined
  return { answer: { ...answer, facts: [noted, ...(answer.facts ?? [])] }, kind, formatter, noted }
}
