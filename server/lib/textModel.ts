import { z } from 'zod'
import type { Config } from './config'

export type ModelMessage = { role: 'system' | 'user' | 'assistant'; content: string }

/** Sends a conversation to the text model (LLM) and returns its answer. Throws if there is none. */
export type AskModel = (messages: ModelMessage[]) => Promise<string>

/** The client tells users that an answer takes up to a minute. */
const longestMs = 60_000

/**
 * Removes the reasoning that some models put before their answer. Without a closing tag the answer is
 * missing.
 */
const withoutThinking = (text: string) =>
  text
    .replace(/^[^]*<\/think(ing)?>/i, '')
    .replace(/<think(ing)?>[^]*$/i, '')
    .trim()

const completion = z.object({
  choices: z
    .tuple([z.object({ message: z.object({ content: z.string().trim().min(1) }) })])
    .rest(z.unknown()),
})

/** Client for a chat completions API; undefined if none is configured. `stopping` aborts all requests. */
export function textModel(
  { url, model, key }: Config['ai'],
  stopping: AbortSignal,
  patienceMs = longestMs,
): AskModel | undefined {
  if (!url) return undefined
  return async (messages) => {
    const reply = await fetch(`${url}/chat/completions`, {
      method: 'POST',
      headers: {
        'content-type': 'application/json',
        ...(key && { authorization: `Bearer ${key}` }),
      },
      body: JSON.stringify({ model, messages }),
      signal: AbortSignal.any([stopping, AbortSignal.timeout(patienceMs)]),
    })
    if (!reply.ok) throw new Error(`The text model answered with status ${reply.status}`)
    const { choices } = completion.parse(await reply.json())
    const answer = withoutThinking(choices[0].message.content)
    if (!answer) throw new Error('The text model only thought')
    return answer
  }
}

/** Parses the JSON list in an answer. Models often add a sentence or a code fence around it. */
export const listIn = (answer: string): unknown =>
  JSON.parse(answer.slice(answer.indexOf('['), answer.lastIndexOf(']') + 1))
