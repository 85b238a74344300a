import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react'
import { newId } from '@/client/api/newId'
import { NoLine, Unavailable } from '@/client/api/send'
import { serverMessage } from '@/client/ui/loading/failureText'
import type { EnduranceRace } from '@/contract/enduranceRaces'
import { enduranceKeys } from '../enduranceKeys'
import { changeQueue, queuedPresses, onPresses } from './pressQueue'
import { type QueuedPress, type Press, sendPress } from './presses'

/** Whether a retry may succeed once there is a connection. */
const isPassing = (error: unknown) => error instanceof NoLine || error instanceof Unavailable

/** A dialog closes after this time, even if its entry is still being sent. */
const patienceMs = 5000

/**
 * Offline queue of the live screen: entries that can't be sent are persisted and sent later, in
 * their original order. `readAtMs` is the time of the last successful request; when it changes, the
 * connection is back.
 */
export function usePresses(raceId: string, readAtMs: number) {
  const queries = useQueryClient()
  const kept = useSyncExternalStore(onPresses, queuedPresses)
  const isSending = useRef(false)
  /** Promises of callers that wait for the result of their entry. */
  const outcomes = useRef(new Map<string, (error?: unknown) => void>())

  const drop = ({ key }: QueuedPress) => changeQueue((all) => all.filter((one) => one.key !== key))

  /**
   * Updates the cache from the reply at once, as the next refetch may take long on a bad
   * connection.
   */
  async function send(press: QueuedPress) {
    const race = await sendPress(press)
    queries.setQueryData<EnduranceRace>(enduranceKeys.detail(raceId), (known) =>
      known && known.updatedAt > race.updatedAt ? known : race,
    )
  }

  const isWaiting = ({ raceId: id, refusal }: QueuedPress) => id === raceId && !refusal

  async function sendKept() {
    if (isSending.current) return
    isSending.current = true
    const settle = (press: QueuedPress, error?: unknown) => outcomes.current.get(press.key)?.(error)
    try {
      for (let press; (press = queuedPresses().find(isWaiting));) {
        const { key } = press
        const change = (changes: Pick<QueuedPress, 'isDelayed' | 'refusal'>) =>
          changeQueue((all) => all.map((one) => (one.key === key ? { ...one, ...changes } : one)))
        try {
          await send(press)
          drop(press)
          settle(press)
        } catch (error) {
          if (isPassing(error)) {
            change({ isDelayed: true })
            for (const one of queuedPresses()) settle(one)
            return
          }
          if (outcomes.current.has(key)) drop(press)
          else change({ refusal: serverMessage(error) ?? String(error) })
          settle(press, error)
        }
      }
    } finally {
      isSending.current = false
    }
  }

  const sendAgain = useEffectEvent(() => {
    if (queuedPresses().some(isWaiting)) void sendKept()
  })
  useEffect(() => sendAgain(), [readAtMs])

  /**
   * Adds an entry and shows it at once (optimistic update). Rejects if the server refuses it,
   * unless the reply takes too long: then the refusal is shown on the screen.
   */
  async function press(said: Press) {
    const one: QueuedPress = { ...said, raceId, key: newId() }
    changeQueue((all) => [...all, one])
    const error = await new Promise<unknown>((resolve) => {
      outcomes.current.set(one.key, resolve)
      setTimeout(resolve, patienceMs)
      void sendKept()
    })
    outcomes.current.delete(one.key)
    if (error) throw error
  }

  return {
    press,
    waiting: kept.filter(isWaiting),
    refused: kept.filter((one) => one.raceId === raceId && one.refusal),
    drop,
  }
}
