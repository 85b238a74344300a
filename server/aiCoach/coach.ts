import type { Database } from 'better-sqlite3'
import type { AiCoachCategory, AiCoachQuery } from '@/contract/aiCoach'
import type { EventPhase } from '@/contract/events'
import type { Message } from '@/contract/messages'
import type { EventNoteStore } from '../events/eventNoteStore'
import type { Access, FamilyName, Owner } from '../lib/access'
import { transaction } from '../lib/database'
import { inLanguage, type Texts } from '../lib/language'
import { Refusal } from '../lib/refusal'
import type { Caller } from '../lib/routes'
import { sharedTexts } from '../lib/sharedTexts'
import type { ConversationStore, Topic } from '../messages/conversationStore'
import type { MessageStore } from '../messages/messageStore'
import { answerFor } from './answers'
import { questions } from './questions'
import { type RecordStores, riderRecords } from './riderRecords'
import { speech } from './speech'
import type { AskModel, ModelMessage } from '../lib/textModel'
import { texts } from './texts'
import { topicName } from './topicName'

/** What is kept of a question until it is answered; its words are a message. */
type Pending = {
  template: string
  corners: number[]
  /** The answer is filed there as well. */
  note?: { eventId: string; phase: EventPhase }
}

type PendingRow = { asked: string; conversationId: string; content: string }

type Parts = {
  database: Database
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

type Asking = { user: Caller; chosenRiderId?: string }

export type Coach = ReturnType<typeof coach>

/** Takes questions, and answers each in its conversation; what a restart interrupts is answered after it. */
export function coach(parts: Parts) {
  const { database, access, conversations, messages, eventNotes, stores, askModel } = parts

  /** The rider whose records are asked about, if the asker may read them. */
  function ownerOf({ user, chosenRiderId }: Asking, category: AiCoachCategory, id: string): Owner {
    if (category === 'training') return { id: user.id }
    const family = hasRecord(category) ? familyOf[category] : 'sessions'
    const record = hasRecord(category) ? { id, family } : undefined
    const owner = access.ownerFor({ user, family, need: 'read', record, chosenRiderId })
    // a team sees single records, an answer draws on all of them
    if (owner.id !== user.id && !owner.grant) throw new Refusal(404, sharedTexts.notFound)
    return owner
  }

  /** Where the answer becomes a note, for who may write there. */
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

  const keep = database.prepare('INSERT INTO coachQuestion (messageId, asked) VALUES (?, ?)')

  /** Answers once the reply to the question is on its way. */
  function accept(messageId: string, pending: Pending) {
    keep.run(messageId, JSON.stringify(pending))
    setImmediate(() => void answer(messageId))
  }

  /** The last words of a conversation, as the text model takes them. */
  const said = (askerId: string, conversationId: string, messageId: string): ModelMessage[] =>
    messages
      .page(askerId, conversationId, { limit: 6, before: messageId })
      .filter(({ isDeleted }) => !isDeleted)
      .map(({ senderId, content }) => ({
        role: senderId === askerId ? 'user' : 'assistant',
        content,
      }))

  async function compose(messageId: string, row: PendingRow, topic: Topic) {
    const { askerId, ownerId, entityId, locale } = topic
    const category = topic.category as AiCoachCategory // only these are written
    const grant = askerId === ownerId ? undefined : access.grantOf(ownerId, askerId)
    if (askerId !== ownerId && !grant) throw new Error('The records are no longer shared')
    const records = riderRecords({ id: ownerId, grant }, stores)
    await records.readAhead()
    const { template, corners }: Pending = JSON.parse(row.asked)
    return answerFor(
      records,
      speech(locale, stores.settings.get(askerId)),
      { category, template, corners, id: entityId, text: row.content },
      { askModel, before: askModel ? said(askerId, row.conversationId, messageId) : [] },
    )
  }

  const pendingRow = database.prepare<[string], PendingRow>(
    `SELECT asked, conversationId, content FROM coachQuestion
     JOIN message ON message.id = messageId WHERE messageId = ?`,
  )
  const settle = database.prepare('DELETE FROM coachQuestion WHERE messageId = ?')

  async function answer(messageId: string) {
    const row = database.open ? pendingRow.get(messageId) : undefined
    const topic = row && conversations.topicOf(row.conversationId)
    if (!row || !topic) return
    const content = await compose(messageId, row, topic).catch((error: unknown) => {
      if (database.open) console.error(error)
      return inLanguage(topic.locale, failed)
    })
    if (!database.open) return // the next start takes it up
    transaction(database, () => {
      if (!settle.run(messageId).changes) return // its conversation is gone
      file(messageId, row, topic, content)
    })
  }

  /** Whether the rider wrote on before he had his answer: it then says to what it belongs. */
  const isOvertaken = database.prepare(
    `SELECT 1 FROM message AS question JOIN message AS later USING (conversationId)
     WHERE question.id = ? AND later.number > question.number`,
  )

  function file(
    messageId: string,
    { asked, conversationId, content: question }: PendingRow,
    topic: Topic,
    content: string,
  ) {
    const { note, template }: Pending = JSON.parse(asked)
    const replyToId = isOvertaken.get(messageId) ? messageId : undefined
    const reply = messages.post('coach', { conversationId, content, replyToId })
    if (!note) return
    const grant =
      topic.askerId === topic.ownerId ? undefined : access.grantOf(topic.ownerId, topic.askerId)
    eventNotes.add({ id: topic.ownerId, grant }, note.eventId, {
      phase: note.phase,
      type: template === 'generate_debrief' ? 'ai_debrief' : 'ai_insight',
      title: question,
      content,
    })
    conversations.markRead(topic.askerId, conversationId, reply.id) // he reads it at the event
  }

  return {
    /** Whoever asks on about somebody else's records must still be allowed to read them. */
    admit(user: Caller, conversationId: string) {
      const topic = conversations.topicOf(conversationId)
      if (!topic || topic.askerId !== user.id || topic.ownerId === user.id) return
      const { ownerId: chosenRiderId, entityId } = topic
      const category = topic.category as AiCoachCategory // only these are written
      try {
        ownerOf({ user, chosenRiderId }, category, entityId)
      } catch {
        throw new Refusal(403, texts.noLongerShared)
      }
    },

    /** Gives the conversation in which the answer comes. */
    ask(asking: Asking, query: AiCoachQuery, isAnalysis = false) {
      const { category, questionTemplate: template, customQuestion, locale } = query
      const entityId = hasRecord(category) ? (query.entityId ?? '') : ''
      const prepared = Object.hasOwn(questions[category], template)
        ? questions[category][template]
        : undefined
      if (!prepared && !customQuestion?.trim()) throw new Refusal(400, texts.askQuestion)
      const owner = ownerOf(asking, category, entityId)
      const note = noteFor(asking, query)
      const words = speech(locale, stores.settings.get(asking.user.id))
      const records = riderRecords(owner, stores)
      if (isAnalysis && !records.lapsOf(entityId).length) throw new Refusal(400, texts.noLapTimes)
      const name = topicName(records, words, { category, entityId, isAnalysis })
      const corners = query.parameters?.focusCorners ?? []
      const focus = corners.length ? ` (${corners.map((corner) => `T${corner}`).join(', ')})` : ''
      const content = (prepared ? words.say(prepared.text) : customQuestion!.trim()) + focus

      return transaction(database, () => {
        const askerId = asking.user.id
        const topic = { askerId, ownerId: owner.id, category, entityId, locale }
        const conversationId = conversations.about(topic, name)
        const { id } = messages.post({ id: askerId }, { conversationId, content })
        accept(id, { template, corners, note })
        return conversationId
      })
    },

    /** What somebody writes in a conversation with the coach is a question too. */
    hear: ({ id, conversationId }: Message) => {
      if (conversations.topicOf(conversationId)) accept(id, { template: 'custom', corners: [] })
    },

    /** Takes up what the last run left unanswered. */
    resume() {
      const left = database.prepare<[], string>('SELECT messageId FROM coachQuestion').pluck().all()
      for (const id of left) void answer(id)
    },
  }
}
