/*
 * Runs a local HTTP server that answers like a chat model, with a fixed text or with one that a
 * function works out from the question. Each request lands in `asked` before it is answered, and
 * `env` holds the settings that lead a client here.
 */
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { onTestFinished } from 'vitest'

type Question = { authorization?: string; model: string; messages: { content: string }[] }

/** A fake text model with the chat completions API. It records its requests. */
export async function startModel(
  known: string | undefined | ((question: Question) => string | Promise<string>),
) {
  const asked: Question[] = []
  const server = createServer((request, reply) => {
    let body = ''
    request.on('data', (part) => (body += part))
    const answer = async () => {
      // Adds the header to the parsed body, so that a test can also check the key that was sent.
      const question = { ...JSON.parse(body), authorization: request.headers.authorization }
      asked.push(question)
      const content = typeof known === 'function' ? await known(question) : known
      // An undefined or empty answer becomes a 500, which lets a test play a failing model.
      reply.statusCode = content ? 200 : 500
      reply.end(JSON.stringify({ choices: [{ message: { role: 'assistant', content } }] }))
    }
    request.on('end', () => void answer())
  })
  // Port 0 lets the system pick a free port, which is known only once the server listens.
  await new Promise<void>((resolve) => void server.listen(0, '127.0.0.1', resolve))
  onTestFinished(() => void server.close())
  const { port } = server.address() as AddressInfo // an address with a port, not a pipe
  return {
    asked,
    env: { AI_URL: `http://127.0.0.1:${port}/v1/`, AI_MODEL: 'small', AI_KEY: 'key' },
  }
}
