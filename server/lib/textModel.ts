import { z } from 'zod'
import type { Config } from './config'

export type ModelMessage = { role: 'system' | 'user' | 'assistant'; content: string }

/** Answers out of what it is told; fails where it gives none. */
export type AskModel = (messages: ModelMessage[]) => Promise<string>

/** Pages promise an answer within a minute. */
const longestMs = 60_000

/** Some models think aloud; where the thinking has no end, nothing else was said. */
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

/** A text model that speaks chat completions, where one is configured; `stopping` ends all questions. */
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

/** Models like to put a sentence or a fence around what they were asked for. */
export const listIn = (answer: string): unknown =>
  JSON.parse(answer.slice(answer.indexOf('['), answer.lastIndexOf(']') + 1))
