/** Subjects that a message's own words surely name. They come before its meaning is guessed. */

import type { Answer } from './answer'
import { adaptedForCold } from './adaptedForCold'
import { askedOfEvent } from './askedOfEvent'
import { askedOfRides } from './askedOfRides'
import { askedOfSetups } from './askedOfSetups'
import type { CoachQuestion } from './answers/answerParts'
import { mateAgainstMe } from './answers/mateAgainstMe'
import { tireAge } from './answers/tireAge'
import { tireCostAhead } from './answers/tireCostAhead'
import { tireForLapTime } from './answers/tireForLapTime'
import { tireInAir } from './answers/tireInAir'
import { curesOfTears } from './answers/tireCare'
import { asksCureOfTears, stepForTorn } from './answers/tornTire'
import { wayToTurn } from './answers/wayToTurn'
import { slowFirstLaps } from './answers/slowFirstLaps'
import { signsOfWornTire } from './answers/wornTireSigns'
import { asksTasksOf, tasksToDo } from './answers/teamAnswers'
import { garageCare } from './answers/garageCare'
import { behindFastest } from './answers/behindFastest'
import { bikesToTake } from './bikesToTake'
import { bodyAsked } from './bodyAsked'
import { cameAlong } from './cameAlong'
import { idleBike } from './answers/idleBike'
import { insuranceCover } from './answers/insuranceCover'
import { clicksForBumps } from './clicksForBumps'
import { clicksAtOtherEnd, clicksForWeather } from './clicksForWeather'
import { comparedWithTold } from './comparedWithTold'
import { comparisonAsked } from './comparisons/comparisonAsked'
import { careInWet } from './careInWet'
import type { Danger } from './dangers/dangers'
import type { ToldDanger } from './dangers/nextRide'
import { dayStillAhead } from './answers/dayStillAhead'
import { eatingThere } from './eatingThere'
import { enteredThen } from './enteredThen'
import { entryAsked } from './entryAsked'
import { entryFeeAsked } from './entryFeeAsked'
import { eventAsWhole } from './eventAsWhole'
import { eventToldAhead } from './eventToldAhead'
import type { Formatter } from './formatter'
import { fuelAsked } from './fuelAsked'
import { fuelForLaps } from './fuelForLaps'
import { fuelPerLap } from './fuelPerLap'
import { garageAsked } from './garageAsked'
import { itemOnList } from './itemOnList'
import { journeyAsked, teamDatesAsked } from './journeyAsked'
import type { Reply } from './meanings'
import { lapsAhead } from './lapsAhead'
import { lapsOnFuel } from './lapsOnFuel'
import { moneyAsked } from './moneyAsked'
import { moreOfRemedy } from './moreOfRemedy'
import { moreTime } from './moreTime'
import { noiseAsked } from './noiseAsked'
import { onDayAhead } from './onDayAhead'
import { openChoiceAsked } from './openChoice'
import { paceAhead } from './paceAhead'
import { plannedRiding } from './plannedRiding'
import { plansAsked } from './plansAsked'
import { isCourtesy } from './questions/courtesies'
import { clausesOf, startsAsking } from './questions/parsedQuestion'
import { spellStartNumber } from './questions/startNumberAsked'
import { partsOf, topicsIn } from './questions/topics'
import { racesAndDates } from './racesAndDates'
import type { RiderRecords } from './riderRecords'
import { setupAdvice } from './setupAdvice'
import { setsForDays } from './setsForDays'
import { severalOfTire } from './severalOfTire'
import { stillToTake } from './stillToTake'
import { subjectOnList } from './subjectOnList'
import { ofTeamRaces } from './teamRaces'
import { timeForTires } from './timeForTires'
import { tireFits } from './tireFits'
import { tireOnRoad } from './tireOnRoad'
import { tireOrRider } from './tireOrRider'
import { tiresForNextEvent } from './tiresForNextEvent'
import { tiresForPlan } from './tiresForPlan'
import { tiresToBuy } from './tiresToBuy'
import { untilNextHere } from './untilNextHere'
import { usedOrFresh } from './usedOrFresh'
import { together } from './together'
import { toolsToPack } from './toolsToPack'
import { trainingAsked } from './trainingAsked'
import { quickerOfTwo } from './twoBikes'
import { unrecordedAsked } from './unrecordedAsked'
import { verdictAsked } from './verdictAsked'
import { withEndBefore } from './withEndBefore'
import { withoutThose } from './withoutThose'
import { wordsExplained } from './wordsExplained'

/** The conversation that a message belongs to. */
export type Conversation = {
  /** The rider's earlier messages. */
  before: string[]
  /** What the coach answered to them. */
  answers: string[]
  /** A danger that this message reports as over. */
  ended?: Danger
  /** All that the rider told of. */
  dangers?: ToldDanger[]
  /** The message tells of a danger itself. */
  isDanger?: boolean
  /** It is already in the plainest words. */
  isPlain?: boolean
  /** It asks for general advice, already in plain words. */
  isAdvice?: boolean
}

/**
 * The shape of replyTo in reply.ts. It is handed in as a value because reply.ts already imports
 * replyByWords from here, so importing it back would tie the two modules into a cycle.
 */
export type ReplyTo = (
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  conversation: Conversation,
) => Promise<Reply>

/**
 * What a subject gets to decide whether it is meant. A subject that handles only part of a
 * message, or rewrites it, sends the text through replyTo again, which runs the whole search from
 * the start, this list included. So it has to change the text, the records or the conversation, or
 * it would find itself again without end.
 */
export type Message = {
  records: RiderRecords
  formatter: Formatter
  asked: CoachQuestion
  conversation: Conversation
  replyTo: ReplyTo
}

/**
 * Undefined means "not meant", and the search goes on with the next subject.
 */
type Found = Reply | undefined
/**
 * Without a flag, a subject is asked only for messages that tell of no danger and are still in the
 * rider's own words.
 */
type Subject = {
  find: (message: Message) => Found | Promise<Found>
  /** Also beside a danger that the message tells of. */
  besideDanger?: true
  /** Also once the message is in the plainest words. */
  inPlainWords?: true
}

/**
 * Wraps an answer that is already worked out. An undefined answer stays undefined, so the next
 * subject gets its turn. The argument must be awaited before: a promise is truthy and would count
 * as found.
 */
const figure = (answer: Answer | undefined): Found =>
  answer && { kind: 'figure', answer: () => answer }

/**
 * Like figure, but marked as meant for the next ride. In reply.ts, ownReply leaves replies with
 * this mark out of its list when the rider must not ride.
 */
const forNextRide = (answer: Answer | undefined): Found =>
  answer && { kind: 'figure', isForNextRide: true, answer: () => answer }

/**
 * Renames `before` to `said`, as talkOf in reply.ts takes it too, and makes missing dangers an
 * empty list.
 */
const saidIn = ({ before, answers, dangers = [] }: Conversation) => ({
  said: before,
  answers,
  dangers,
})

/** "Thanks" between two questions changes no subject. */
const lastSubject = ({ before }: Conversation) => before.findLastIndex((said) => !isCourtesy(said))

/**
 * Explains words that the rider asks about and has the rest of the message answered by the usual
 * way.
 */
async function explained({ records, formatter, asked, conversation, replyTo }: Message) {
  const { before, answers, ended, dangers } = conversation
  const replies = await wordsExplained(records, formatter, asked, {
    before,
    // With isFirst the rest is answered like the opening of a conversation: no earlier messages or
    // answers, and no danger reported as over. The dangers told of are kept in both cases.
    replyToRest: (text, isFirst) =>
      replyTo(
        records,
        formatter,
        { ...asked, text },
        isFirst ? { before: [], answers: [], dangers } : { before, answers, ended, dangers },
      ),
  })
  // Nothing explained means undefined here, so the later subjects are still asked.
  return replies && together(replies)
}

/**
 * Answers from changed records: withoutThose supplies the records, the question and the earlier
 * messages that replyTo then works with, and `told` finishes the answer.
 */
async function ofOthers({ records, formatter, asked, conversation, replyTo }: Message) {
  const others = withoutThose(records, formatter, asked, conversation.before)
  if (!others) return undefined
  const { answers, ended, dangers } = conversation
  const said = { before: others.before, answers, ended, dangers }
  const reply = await replyTo(others.records, formatter, others.question, said)
  // `instead` is cleared because it would give an answer of the inner reply that never went
  // through `told`.
  return {
    ...reply,
    instead: undefined,
    // mustNotRide has to be handed on, or the inner reply couldn't leave out what is for the next
    // ride.
    answer: async (mustNotRide?: boolean) => others.told(await reply.answer(mustNotRide)),
  }
}

/**
 * Courtesies at the end of the conversation are cut off, so that "thanks" doesn't hide the race
 * that was spoken of.
 */
function ofRaces({ records, formatter, asked, conversation, replyTo }: Message) {
  const { before, answers, ended, dangers } = conversation
  const last = lastSubject(conversation)
  // The answer is counted from the end. With before = ["A", "thanks"], last is 0, the slice keeps
  // "A", and answers.at(0 - 2) is the answer to "A". If there were only courtesies, last is -1:
  // the slice is empty and there is no last answer.
  return ofTeamRaces(records, formatter, spellStartNumber(asked, formatter), {
    before: before.slice(0, last + 1),
    lastAnswer: last < 0 ? undefined : answers.at(last - before.length),
    // What is left goes back with the uncut conversation and the start number as the rider wrote
    // it, not as spellStartNumber changed it.
    replyTo: (text) =>
      replyTo(records, formatter, { ...asked, text }, { before, answers, ended, dangers }),
  })
}

/**
 * A message that means a certain event is answered as if it had been asked on that event's page.
 */
function ofEventAhead({ records, formatter, asked, conversation, replyTo }: Message) {
  const { before, answers, dangers } = conversation
  const said = { lastMessage: before.at(-1), lastAnswer: answers.at(-1) }
  const id = eventToldAhead(records, formatter, asked, said)
  const ofEvent = { ...asked, category: 'event' as const, id: id ?? '' }
  // The conversation starts afresh, since the earlier messages belong to another page. Only the
  // dangers told of go along.
  return id ? replyTo(records, formatter, ofEvent, { before: [], answers: [], dangers }) : undefined
}

/**
 * Tells what the records don't hold and has the rest of the message answered. It is the one
 * subject that is asked both beside a danger and in plain words.
 */
async function notRecorded({ records, formatter, asked, conversation, replyTo }: Message) {
  const replies = await unrecordedAsked(records, formatter, asked, {
    before: conversation.before,
    // isPlain is reset because this subject also runs on plain words: if it stayed set, the rest
    // would reach only the few subjects marked inPlainWords. isDanger is kept, so the limits
    // beside a danger still hold for the rest.
    replyToRest: (text) =>
      replyTo(records, formatter, { ...asked, text }, { ...conversation, isPlain: false }),
  })
  return replies && together(replies)
}

/** "What does Lea have to do, and when is the next race?" */
async function ofTeamMate({ records, formatter, asked, conversation, replyTo }: Message) {
  // Each clause is tested by itself, so a question about duties is also found next to another
  // question.
  const clauses = clausesOf(asked.text)
  const duties = clauses.filter((clause) => asksTasksOf(records, clause))
  if (!duties.length) return undefined
  // Clauses that neither ask for duties nor start like a question are dropped from the rest.
  const rest = clauses.filter((clause) => !duties.includes(clause) && startsAsking(clause))
  // With another question beside it, only the clauses about duties are passed on, so that the
  // other one doesn't disturb them. Otherwise the whole text stays as it was written.
  const ofTasks = { ...asked, text: rest.length ? duties.join(', ') : asked.text }
  // The tasks are looked up only when the answer is called for.
  const tasks: Reply = { kind: 'figure', answer: () => tasksToDo(records, formatter, ofTasks) }
  // The rest holds none of the clauses that were taken as duties, which keeps this second run from
  // ending up here again.
  return rest.length
    ? together([
        tasks,
        await replyTo(records, formatter, { ...asked, text: rest.join(', ') }, conversation),
      ])
    : tasks
}

function turning({ formatter, asked, conversation }: Message): Found {
  // If there is no earlier message but courtesies, lastSubject gives -1, and reading that index
  // gives undefined rather than an error. The other subjects that look back this way rely on it
  // too.
  const way = wayToTurn(asked, conversation.before[lastSubject(conversation)])
  return way && forNextRide({ head: formatter.say(way), isGeneral: true })
}

const cureOfTears = ({ formatter, asked }: Message): Found =>
  asksCureOfTears(asked.text, asked.category === 'tire')
    ? {
        kind: 'advice',
        isForNextRide: true,
        // Built only when the answer is called for; finding the subject needs just the test above.
        answer: () => curesOfTears(formatter),
      }
    : undefined

/** "It dives at the front", "and if it then bounces in the corners?" */
function atSameEnd({ records, formatter, asked, conversation, replyTo }: Message) {
  // The completed text goes back with the same conversation, so withEndBefore must return nothing
  // for a text that it has completed already, or the two could call each other forever.
  const text = withEndBefore(asked.text, conversation.before[lastSubject(conversation)])
  return text ? replyTo(records, formatter, { ...asked, text }, conversation) : undefined
}

/** The first that finds itself meant answers. */
const subjects: Subject[] = [
  { find: ({ formatter, asked }) => entryAsked(formatter, asked) },
  {
    find: ({ records, formatter, asked }) => figure(insuranceCover(records, formatter, asked.text)),
    besideDanger: true,
  },
  {
    find: ({ records, formatter, asked, conversation }) =>
      figure(idleBike(records, formatter, asked, conversation.before[lastSubject(conversation)])),
  },
  {
    find: async ({ records, formatter, asked, conversation }) =>
      figure(
        await garageAsked(
          records,
          formatter,
          asked,
          conversation.before[lastSubject(conversation)],
        ),
      ),
  },
  { find: ({ records, formatter, asked }) => figure(dayStillAhead(records, formatter, asked)) },
  {
    // The dates of the team are looked up only if no journey was meant. The last answer is taken
    // as it is, even if it only answered a "thanks".
    find: async ({ records, formatter, asked, conversation }) =>
      figure(
        (await journeyAsked(records, formatter, asked, conversation.answers.at(-1))) ??
          (await teamDatesAsked(records, formatter, asked)),
      ),
  },
  { find: ofTeamMate },
  { find: ({ records, formatter, asked }) => figure(behindFastest(records, formatter, asked)) },
  {
    find: ({ records, formatter, asked, conversation }) =>
      figure(mateAgainstMe(records, formatter, asked, conversation.before)),
  },
  {
    find: ({ records, formatter, asked }) =>
      forNextRide(timeForTires(records, formatter, asked.text)),
  },
  {
    find: ({ records, formatter, asked, conversation, replyTo }) =>
      untilNextHere(records, formatter, asked, {
        replyTo: (text) => replyTo(records, formatter, { ...asked, text }, conversation),
      }),
  },
  { find: ({ records, formatter, asked }) => bikesToTake(records, formatter, asked) },
  { find: ({ records, formatter, asked }) => quickerOfTwo(records, formatter, asked) },
  { find: ({ records, formatter, asked }) => slowFirstLaps(records, formatter, asked) },
  { find: ({ records, formatter, asked }) => moreTime(records, formatter, asked) },
  { find: ({ records, formatter, asked }) => racesAndDates(records, formatter, asked) },
  { find: ofRaces },
  { find: ofEventAhead },
  {
    find: ({ records, formatter, asked, conversation }) =>
      bodyAsked(records, formatter, asked, conversation.before[lastSubject(conversation)]),
  },
  {
    find: ({ records, formatter, asked, conversation }) =>
      trainingAsked(records, formatter, asked, conversation),
  },
  {
    // The first of these that returns an answer wins and the later ones aren't run, so their order
    // decides when a message fits several.
    find: ({ records, formatter, asked, conversation }) =>
      figure(
        tiresForNextEvent(records, formatter, asked) ??
          setsForDays(records, formatter, asked) ??
          severalOfTire(records, formatter, asked) ??
          tireFits(records, formatter, asked) ??
          tireOnRoad(records, formatter, asked) ??
          usedOrFresh(records, formatter, asked, conversation.before) ??
          signsOfWornTire(formatter, asked, conversation.before.at(-1)),
      ),
  },
  {
    find: ({ records, formatter, asked }) => forNextRide(tireForLapTime(records, formatter, asked)),
  },
  {
    // Without access to the tires none of these is tried, and the message goes on to the later
    // subjects.
    find: ({ records, formatter, asked, conversation }) =>
      records.sees('tires')
        ? figure(
            tireAge(records, formatter, asked) ??
              tireCostAhead(records, formatter, asked, conversation.answers.at(-1)) ??
              tireInAir(records, formatter, asked, conversation.before.at(-1)) ??
              stepForTorn(asked.text, conversation.before.at(-1) ?? '', formatter),
          )
        : undefined,
  },
  { find: cureOfTears },
  {
    find: ({ records, formatter, asked, conversation }) =>
      verdictAsked(records, formatter, asked, conversation),
  },
  {
    find: ({ records, formatter, asked, conversation, replyTo }) =>
      comparedWithTold(records, formatter, asked, { conversation, replyTo }),
  },
  { find: ({ records, formatter, asked }) => careInWet(records, formatter, asked) },
  { find: ({ records, formatter, asked }) => askedOfSetups(records, formatter, asked) },
  { find: ({ records, formatter, asked }) => tireOrRider(records, formatter, asked) },
  { find: explained },
  { find: ofOthers },
  {
    find: ({ records, formatter, asked, conversation }) =>
      moreOfRemedy(records, formatter, asked, conversation),
  },
  { find: turning },
  { find: atSameEnd },
  {
    find: ({ records, formatter, asked, conversation }) =>
      comparisonAsked(records, formatter, asked, saidIn(conversation)),
  },
  {
    find: ({ records, formatter, asked, conversation }) =>
      setupAdvice(records, formatter, asked, conversation.before),
  },
  {
    find: ({ records, formatter, asked, conversation }) =>
      askedOfRides(records, formatter, asked, saidIn(conversation)),
  },
  {
    find: ({ records, formatter, asked, conversation }) =>
      paceAhead(records, formatter, asked, saidIn(conversation)),
  },
  {
    // Keeps all up to the last message that isn't a courtesy: of ["A", "B", "thanks"], last is 1
    // and slice(0, 2) gives "A" and "B".
    find: ({ records, formatter, asked, conversation }) =>
      moneyAsked(
        records,
        formatter,
        asked,
        conversation.before.slice(0, lastSubject(conversation) + 1),
      ),
  },
  {
    find: ({ records, formatter, asked, conversation }) =>
      adaptedForCold(records, formatter, asked, conversation.before[lastSubject(conversation)]),
  },
  {
    find: async ({ records, formatter, asked, conversation }) =>
      figure(await garageCare(records, formatter, asked, conversation)),
    besideDanger: true,
  },
  {
    // Only for the first message of a conversation. Plain words from ownReply come with an empty
    // `before`, so they pass this check even later on.
    find: ({ formatter, asked, conversation }) =>
      conversation.before.length
        ? undefined
        : openChoiceAsked(formatter, asked, partsOf([...topicsIn(asked.text)]).includes('thing')),
    inPlainWords: true,
  },
  {
    find: ({ records, formatter, asked, conversation }) =>
      clicksForBumps(records, formatter, asked) ??
      clicksForWeather(records, formatter, asked) ??
      clicksAtOtherEnd(records, formatter, asked, conversation.before[lastSubject(conversation)]),
  },
  {
    find: ({ records, formatter, asked, conversation }) =>
      figure(
        fuelForLaps(records, formatter, asked) ??
          fuelPerLap(records, formatter, asked, conversation.before[lastSubject(conversation)]) ??
          lapsOnFuel(records, formatter, asked, conversation.before[lastSubject(conversation)]) ??
          plannedRiding(
            records,
            formatter,
            asked,
            conversation.before[lastSubject(conversation)],
          ) ??
          tiresForPlan(records, formatter, asked) ??
          lapsAhead(records, formatter, asked) ??
          fuelAsked(records, formatter, asked) ??
          tiresToBuy(records, formatter, asked) ??
          plansAsked(records, formatter, asked),
      ),
  },
  { find: ({ records, formatter, asked }) => onDayAhead(records, formatter, asked) },
  { find: ({ records, formatter, asked }) => eatingThere(records, formatter, asked) },
  { find: notRecorded, besideDanger: true, inPlainWords: true },
  { find: ({ records, formatter, asked }) => noiseAsked(records, formatter, asked) },
  {
    find: ({ records, formatter, asked, conversation }) =>
      enteredThen(records, formatter, asked, conversation.before[lastSubject(conversation)]),
  },
  {
    find: ({ records, formatter, asked, conversation }) =>
      entryFeeAsked(records, formatter, asked, conversation.before[lastSubject(conversation)]),
  },
  { find: ({ records, formatter, asked }) => cameAlong(records, formatter, asked) },
  {
    find: async ({ records, formatter, asked }) =>
      figure(await stillToTake(records, formatter, asked)),
  },
  { find: ({ records, formatter, asked }) => askedOfEvent(records, formatter, asked) },
  {
    // These look at the very last answer and message, courtesies included.
    find: ({ records, formatter, asked, conversation }) =>
      figure(
        subjectOnList(records, formatter, asked, conversation.answers.at(-1)) ??
          itemOnList(records, formatter, asked) ??
          toolsToPack(records, formatter, asked, conversation.before.at(-1)),
      ),
    inPlainWords: true,
  },
  {
    // Stands last, so that questions about a single part of an event find their own subject first.
    find: ({ records, formatter, asked }) => eventAsWhole(records, formatter, asked),
    inPlainWords: true,
  },
]

/**
 * If nothing is found, ownReply goes on to try plainer words and at last guesses the meaning.
 */
export async function replyByWords(message: Message): Promise<Found> {
  const { isDanger, isPlain } = message.conversation
  for (const { find, besideDanger, inPlainWords } of subjects) {
    // If a message both tells of a danger and is in plain words, a subject needs both flags.
    if ((isDanger && !besideDanger) || (isPlain && !inPlainWords)) continue
    // One after the other, not all at once: the order of the list decides, and a find may itself
    // run a whole replyTo.
    const found = await find(message)
    if (found) return found
  }
  return undefined
}
