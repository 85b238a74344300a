import type { IncomingMessage } from 'node:http'
import { Refusal } from './refusal'
import { sharedTexts } from './sharedTexts'

/** Phones collect recordings offline and may send those of a season at once. */
const mostInLine = 50

/** An upload that sends nothing for so long is cut off if another one waits behind it. */
const silenceMs = 5000

type Turn = { request: IncomingMessage; isOn: boolean; end: Promise<unknown> }

/**
 * Queues for uploads: requests with the same queue name are read and answered one after the other. A
 * phone that lost its connection leaves open requests behind; these do not block the queue.
 */
export function uploadQueue() {
  const lines = new Map<string, Turn[]>()

  return async <Result>(name: string, request: IncomingMessage, work: () => Promise<Result>) => {
    const line = lines.get(name) ?? []
    if (line.length === mostInLine) throw new Refusal(429, sharedTexts.uploadsUnderWay)
    const previous = line.at(-1)
    const turn: Turn = { request, isOn: false, end: Promise.resolve() }

    async function take() {
      if (previous) await endOf(previous)
      turn.isOn = true
      if (request.destroyed) throw new Refusal(400, sharedTexts.formBrokeOff)
      return work()
    }
    const result = take().finally(() => {
      line.shift()
      if (line.length === 0) lines.delete(name)
    })
    turn.end = result.catch(() => {})
    line.push(turn)
    lines.set(name, line)
    return result
  }
}

async function endOf(turn: Turn) {
  const { request } = turn
  let heard = -1
  const watch = setInterval(() => {
    if (!turn.isOn || request.complete || request.readableEnded) return
    const { bytesRead } = request.socket
    if (bytesRead === heard) request.destroy()
    heard = bytesRead
  }, silenceMs)
  await turn.end
  clearInterval(watch)
}
