import type { Database } from 'better-sqlite3'
import type { AiCoachCategory, AiCoachQuery } from '@/contract/aiCoach'
import type { EventPhase } from '@/contract/events'
import type { Message } from '@/contract/messages'
import type { EventNoteStore } from '../events/eventNoteStore'
import type { Access, FamilyName, Owner } from '../lib/access'
import { transaction } from '../lib/database'
import type { Jobs } from '../lib/jobs'
import { inLanguage, type Texts } from '../lib/language'
import { Refusal } from '../lib/refusal'
import type { Caller } from '../lib/routes'
import { sharedTexts } from '../lib/sharedTexts'
import type { ConversationStore, Topic } from '../messages/conversationStore'
import type { MessageStore } from '../messages/messageStore'
import { answerFor } from './answers'
import { questions } from './questions/questions'
import { type RecordStores, riderRecords } from './riderRecords'
import { formatter } from './formatter'
import type { AskModel, ModelMessage } from '../lib/textModel'
import { texts } from './texts'
import { conversationName } from './conversationName'

/**
 * What the job keeps of a question until it is answered. The text of the question is stored as a
 * message.
 */
type Pending = {
  template: string
  corners: number[]
  /** The answer is also saved as a note on this event. */
  note?: { eventId: string; phase: EventPhase }
}

const halfDayMs = 12 * 3_600_000
/** More than anybody writes in half a day. */
const mostBefore = 200

type Question = { conversationId: string; content: string; createdAt: string; topic: Topic }

type Parts = {
  database: Database
  jobs: Jobs
  access: Access
  conversations: ConversationStore
  messages: MessageStore
  eventNotes: EventNoteStore
  stores: RecordStores
  askModel?: AskModel
}

const familyOf: Record<Exclude<AiCoachCategory, 'progress' | 'training'>, FamilyName> = {
  motorcycle: 'motorcycles',
  setup: 'setups',
  track: 'tracks',
  tire: 'tires',
  session: 'sessions',
  event: 'events',
}

const hasRecord = (category: AiCoachCategory): category is keyof typeof familyOf =>
  Object.hasOwn(familyOf, category)

const failed: Texts = {
  en: '⚠️ This question could not be answered. Please ask again.',
  pl: '⚠️ Nie udało się odpowiedzieć na to pytanie. Zapytaj jeszcze raz.',
  de: '⚠️ Diese Frage konnte nicht beantwortet werden. Bitte frag noch einmal.',
  es: '⚠️ No se ha podido responder a esta pregunta. Vuelve a preguntar.',
}

const gone: Texts = {
  en: '⚠️ What you asked about no longer exists, or is no longer shared with you.',
  pl: '⚠️ To, o co pytasz, już nie istnieje albo nie jest Ci już udostępniane.',
  de: '⚠️ Was du wissen wolltest, gibt es nicht mehr, oder es wird nicht mehr mit dir geteilt.',
  es: '⚠️ Aquello por lo que preguntas ya no existe o ya no se comparte contigo.',
}

type Asking = { user: Caller; chosenRiderId?: string }

export type Coach = ReturnType<typeof coach>

/**
 * Takes questions and posts the answers in the conversation. A job computes each answer, so a
 * question that a restart interrupts is answered afterwards.
 */
export function coach(parts: Parts) {
  const { database, jobs, access, conversations, messages, eventNotes, stores, askModel } = parts

  /** Returns the rider whose records the question is about; throws if the asker may not read them. */
  function ownerOf({ user, chosenRiderId }: Asking, category: AiCoachCategory, id: string): Owner {
    if (category === 'training') return { id: user.id }
    const family = hasRecord(category) ? familyOf[category] : 'sessions'
    const record = hasRecord(category) ? { id, family } : undefined
    const owner = access.ownerFor({ user, family, need: 'read', record, chosenRiderId })
    // team members may read single records, but an answer uses all records of the rider
    if (owner.id !== user.id && !owner.grant) throw new Refusal(404, sharedTexts.notFound)
    return owner
  }

  /**
   * Returns the event on which the answer is saved as a note, if the asker wants one; throws if the
   * asker has no access to the event.
   */
  function noteFor(asking: Asking, { phase, sourceEventId, category, entityId }: AiCoachQuery) {
    const eventId = sourceEventId ?? (category === 'event' ? entityId : null)
    if (eventId)
      access.ownerFor({
        user: asking.user,
        family: 'events',
        need: phase ? 'write' : 'read',
        record: { id: eventId, family: 'events' },
      })
    if (phase && !eventId) throw new Refusal(400, texts.chooseEvent)
    return phase && eventId ? { eventId, phase } : undefined
  }

  const answers = jobs.kind<Pending>('coachAnswer', {
    atOnce: 4, // a text model may take a minute for each answer
    mostTries: 3, // the rider is waiting for the answer
    async run(messageId, pending) {
      const question = questionOf(messageId)
      if (!question) return undefined
      const answer = await compose(messageId, question, pending).catch((error: unknown) => {
        if (error instanceof Refusal) return gone
        throw error
      })
      return () => file(messageId, pending, answer)
    },
    giveUp: (messageId, pending) => file(messageId, pending, failed),
  })

  /**
   * The messages of the last twelve hours before a question: it may be a follow-up to them, and a
   * danger that they mention still counts.
   */
  const messagesBefore = (askerId: string, messageId: string, question: Question): ModelMessage[] =>
    messages
      .page(askerId, question.conversationId, { before: messageId, limit: mostBefore })
      .filter(({ isDeleted }) => !isDeleted)
      .filter(({ createdAt }) => Date.parse(question.createdAt) - Date.parse(createdAt) < halfDayMs)
      .map(({ senderId, content }) => ({
        role: senderId === askerId ? 'user' : 'assistant',
        content,
      }))

  const asked = database.prepare<[string], Omit<Question, 'topic'>>(
    'SELECT conversationId, content, createdAt FROM message WHERE id = ? AND NOT isDeleted',
  )

  /** Returns undefined if the question or its conversation has been deleted. */
  function questionOf(messageId: string): Question | undefined {
    const row = asked.get(messageId)
    const topic = row && conversations.topicOf(row.conversationId)
    return topic && { ...row, topic }
  }

  async function compose(messageId: string, question: Question, { template, corners }: Pending) {
    const { content, topic } = question
    const { askerId, ownerId, entityId, locale } = topic
    const category = topic.category as AiCoachCategory // `ask` stores only categories
    const grant = askerId === ownerId ? undefined : access.grantOf(ownerId, askerId)
    if (askerId !== ownerId && !grant) return gone
    const records = riderRecords({ id: ownerId, grant }, stores)
    await records.readAhead()
    return answerFor(
      records,
      formatter(locale, stores.settings.get(askerId)),
      { category, template, corners, id: entityId, text: content },
      { askModel, before: messagesBefore(askerId, messageId, question) },
    )
  }

  /**
   * Whether the rider has sent another message since the question. The answer is then marked as a
   * reply to the question.
   */
  const isOvertaken = database.prepare(
    `SELECT 1 FROM message AS question JOIN message AS later USING (conversationId)
     WHERE question.id = ? AND later.number > question.number`,
  )

  /**
   * Returns the owner of an event; undefined if the event has been deleted or the asker may no
   * longer edit it.
   */
  function ownerOfEvent(askerId: string, id: string) {
    try {
      return access.ownerFor({
        user: { id: askerId, role: 'MECHANIC' }, // only a mechanic can ask about another rider's event
        family: 'events',
        need: 'write',
        record: { id, family: 'events' },
      })
    } catch (error) {
      if (error instanceof Refusal) return undefined
      throw error
    }
  }

  /**
   * Posts the answer in the conversation and, if the asker wanted it, saves it as a note on the
   * event.
   */
  function file(messageId: string, { note, template }: Pending, answer: string | Texts) {
    const question = questionOf(messageId)
    if (!question) return
    const { conversationId, topic } = question
    const content = typeof answer === 'string' ? answer : inLanguage(topic.locale, answer)
    const replyToId = isOvertaken.get(messageId) ? messageId : undefined
    const reply = messages.post('coach', { conversationId, content, replyToId })
    const owner = note && ownerOfEvent(topic.askerId, note.eventId)
    if (!owner) return
    eventNotes.addInsight(owner, note.eventId, {
      phase: note.phase,
      type: template === 'generate_debrief' ? 'ai_debrief' : 'ai_insight',
      title: question.content,
      content,
    })
    conversations.markRead(topic.askerId, conversationId, reply.id) // the event's page shows the answer
  }

  return {
    /**
     * Throws if the user continues a conversation about another rider's records that he may no
     * longer read.
     */
    admit(user: Caller, conversationId: string) {
      const topic = conversations.topicOf(conversationId)
      if (!topic || topic.askerId !== user.id || topic.ownerId === user.id) return
      const { ownerId: chosenRiderId, entityId } = topic
      const category = topic.category as AiCoachCategory // `ask` stores only categories
      try {
        ownerOf({ user, chosenRiderId }, category, entityId)
      } catch {
        throw new Refusal(403, texts.noLongerShared)
      }
    },

    /** Stores a question and queues its answer; returns the id of the conversation. */
    ask(asking: Asking, query: AiCoachQuery, isAnalysis = false) {
      const { category, questionTemplate: template, customQuestion, locale } = query
      const entityId = hasRecord(category) ? (query.entityId ?? '') : ''
      const prepared = Object.hasOwn(questions[category], template)
        ? questions[category][template]
        : undefined
      if (!prepared && !customQuestion?.trim()) throw new Refusal(400, texts.askQuestion)
      const owner = ownerOf(asking, category, entityId)
      const note = noteFor(asking, query)
      const words = formatter(locale, stores.settings.get(asking.user.id))
      const records = riderRecords(owner, stores)
      if (isAnalysis && !records.lapsOf(entityId).length) throw new Refusal(400, texts.noLapTimes)
      const name = conversationName(records, words, { category, entityId, isAnalysis })
      const corners = query.parameters?.focusCorners ?? []
      const focus = corners.length ? ` (${corners.map((corner) => `T${corner}`).join(', ')})` : ''
      const content = (prepared ? words.say(prepared.text) : customQuestion!.trim()) + focus

      return transaction(database, () => {
        const askerId = asking.user.id
        const topic = { askerId, ownerId: owner.id, category, entityId, locale }
        const conversationId = conversations.about(topic, name)
        const { id } = messages.post({ id: askerId }, { conversationId, content })
        answers.add(id, { template, corners, note })
        return conversationId
      })
    },

    /** Queues an answer to a message that was written in a conversation with the coach. */
    hear({ id, conversationId }: Message) {
      if (conversations.topicOf(conversationId))
        answers.add(id, { template: 'custom', corners: [] })
    },
  }
}
