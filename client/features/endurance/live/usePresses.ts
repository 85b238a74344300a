import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react'
import { newId } from '@/client/api/newId'
import { NoLine, Unavailable } from '@/client/api/send'
import { saidBy } from '@/client/ui/loading/failure'
import type { EnduranceRace } from '@/contract/enduranceRaces'
import { enduranceKeys } from '../enduranceKeys'
import { changePresses, keptPresses, onPresses } from './keptPresses'
import { type KeptPress, type Press, sendPress } from './presses'

/** Whether the same may go well as soon as there is a line. */
const isPassing = (error: unknown) => error instanceof NoLine || error instanceof Unavailable

/** A dialog closes after so long, though its results are still on their way. */
const patienceMs = 5000

/**
 * Sends what the pit wall presses. What finds no line is kept, also through a reload, and sent in its
 * order as soon as something was read again: `readAtMs` tells.
 */
export function usePresses(raceId: string, readAtMs: number) {
  const queries = useQueryClient()
  const kept = useSyncExternalStore(onPresses, keptPresses)
  const isSending = useRef(false)
  /** Tells whoever waits what became of a press. */
  const outcomes = useRef(new Map<string, (error?: unknown) => void>())

  const drop = ({ key }: KeptPress) => changePresses((all) => all.filter((one) => one.key !== key))

  /** Shows what a reply proves at once: on a bad line the next read may take long. */
  async function send(press: KeptPress) {
    const race = await sendPress(press)
    queries.setQueryData<EnduranceRace>(enduranceKeys.detail(raceId), (known) =>
      known && known.updatedAt > race.updatedAt ? known : race,
    )
  }

  const isWaiting = ({ raceId: id, refusal }: KeptPress) => id === raceId && !refusal

  async function sendKept() {
    if (isSending.current) return
    isSending.current = true
    const settle = (press: KeptPress, error?: unknown) => outcomes.current.get(press.key)?.(error)
    try {
      for (let press; (press = keptPresses().find(isWaiting));) {
        const { key } = press
        const change = (changes: Pick<KeptPress, 'isDelayed' | 'refusal'>) =>
          changePresses((all) => all.map((one) => (one.key === key ? { ...one, ...changes } : one)))
        try {
          await send(press)
          drop(press)
          settle(press)
        } catch (error) {
          if (isPassing(error)) {
            change({ isDelayed: true })
            for (const one of keptPresses()) settle(one)
            return
          }
          if (outcomes.current.has(key)) drop(press)
          else change({ refusal: saidBy(error) ?? String(error) })
          settle(press, error)
        }
      }
    } finally {
      isSending.current = false
    }
  }

  const sendAgain = useEffectEvent(() => {
    if (keptPresses().some(isWaiting)) void sendKept()
  })
  useEffect(() => sendAgain(), [readAtMs])

  /** Counts at once. Fails with a refusal, unless that takes too long: then it waits on the screen. */
  async function press(said: Press) {
    const one: KeptPress = { ...said, raceId, key: newId() }
    changePresses((all) => [...all, one])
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
