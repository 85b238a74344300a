/** Answers a message that asks for general advice, and keeps figures from answering it. */

import { plain } from '../lib/plainText'
import { type AdvicePlace, adviceAsked, asksOfNoBody, gotAdvice } from './adviceAsked'
import { allowed } from './allowed'
import type { Reply } from './meanings'
import { notUnderstood } from './notUnderstood'
import { followingOf } from './questions/followingOf'
import { namesOf } from './questions/namedRecords'
import { parseQuestion } from './questions/parsedQuestion'
import type { Message } from './replyByWords'
import { sameWay } from './sameWay'
import { talkOf } from './talk'

/** The general advice that a message asks for. */
export async function adviceIn(
  { records, formatter, asked, conversation, replyTo }: Message,
  place: AdvicePlace,
): Promise<Reply | undefined> {
  const { before, ended, dangers, isDanger, isPlain, isAdvice } = conversation
  if (isDanger || isPlain || isAdvice) return undefined
  // after a warning, a follow-up asks for more of that
  if (before.length && dangers?.length && place !== 'first') return undefined
  const meant = adviceAsked(records, formatter, { ...asked, before: before.at(-1), place })
  if (!meant) return undefined
  const { told, asked: text } = meant
  if (told) return { kind: 'advice', answer: () => ({ head: told, isGeneral: true }) }
  if (!text) return undefined
  const said = { before: [], answers: [], ended, dangers, isAdvice: true }
  const reply = await replyTo(records, formatter, { ...asked, text }, said)
  return sameWay(asked.text, text, reply)
}

/** How a message follows a question for general advice: "and with two?" asks for no figure of the records. */
export function followsAdvice({ records, asked, conversation }: Message) {
  const { before, dangers, isDanger, isPlain, isAdvice } = conversation
  const last = before.at(-1)
  if (!last || asked.corners.length || dangers?.length || isDanger || isPlain || isAdvice)
    return undefined
  return gotAdvice(last)
    ? followingOf(asked.text, parseQuestion(namesOf(records), asked.text))
    : undefined
}

/** "And which fluid goes in?" after a question about the brakes asks for no engine oil. */
const fluid = /\b(fluid|\w*flussigkeit|plyn\w*|liquido)\b/
const asksFluid = (message: Message) =>
  fluid.test(plain(message.asked.text)) && !!followsAdvice(message)

/** What is said instead of a figure that nobody asked for: general advice, or that the question isn't understood. */
export async function insteadOfFigure(message: Message, own: Reply) {
  const { records, formatter, asked, conversation } = message
  const { before, answers, dangers = [] } = conversation
  const advice = await adviceIn(message, 'instead')
  const asksNoFigure = asksFluid(message) || followsAdvice(message) === 'needed'
  if (!advice && !asksNoFigure) return own
  // what holds for every rider may be told like a figure
  const { isGeneral, isWarning } = await allowed(message, own)
  if (isGeneral || isWarning) return own
  return (
    advice ??
    notUnderstood(await talkOf(records, formatter, asked, { said: before, answers, dangers }))
  )
}

/** Whether a reply only answers a question about the records. */
export const isFigure = ({ kind }: Reply, message: Message) =>
  kind === 'figure' ||
  kind === 'review' ||
  (kind === 'training' && !message.conversation.before.length && asksOfNoBody(message.asked)) ||
  asksFluid(message)
