/*
 * Checks how password hashes are made, compared and shared out among senders. The module mock
 * counts the scrypt calls under way in `work`, while the real scrypt still derives the keys, so
 * the tests see both true results and the degree of concurrency.
 */
import type * as Crypto from 'node:crypto'
import { expect, test, vi } from 'vitest'
import { quickHash } from '@/test/testServer'
import { passwords } from './passwords'

type Scrypt = Parameters<typeof Crypto.scrypt>

const work = vi.hoisted(() => ({ running: 0, most: 0 }))
vi.mock('node:crypto', async (original) => {
  const crypto = await original<typeof Crypto>()
  // Counts from the call to the callback, so `most` holds the highest number of derivations that
  // overlapped.
  const scrypt = (...[password, salt, length, cost, done]: Scrypt) => {
    work.most = Math.max(work.most, ++work.running)
    crypto.scrypt(password, salt, length, cost, (...result) => {
      work.running--
      done(...result)
    })
  }
  return { ...crypto, scrypt }
})

test('a hash is read by what it cost, whatever new ones cost', async () => {
  const old = passwords({ ...quickHash, N: 4 })
  const today = passwords(quickHash)
  const [kept, made] = [await old.hash('Paddock1'), await today.hash('Paddock1')]
  expect([today.isOutdated(kept), today.isOutdated(made)]).toEqual([true, false])
  expect(await today.isRight('Paddock1', kept)).toBe(true)
  expect(await today.isRight('Paddock1', made)).toBe(true)
  expect(await today.isRight('paddock1', kept)).toBe(false)
  // With no hash the expected key is empty: 0 bytes against the 32 derived, hence false.
  expect(await today.isRight('', undefined)).toBe(false)
})

test('of many hashes two are worked out at a time, and all get their turn', async () => {
  const today = passwords(quickHash)
  work.most = 0
  const hashes = await Promise.all(Array.from({ length: 20 }, () => today.hash('Paddock1')))
  expect([new Set(hashes).size, work.most]).toEqual([20, 2])
})

test('whoever sends a hundred guesses delays himself, not the next sender', async () => {
  const today = passwords(quickHash)
  const done: string[] = []
  const guess = (sender: string) =>
    today.isRight('x', undefined, sender).then(() => done.push(sender))
  await Promise.all([...Array.from({ length: 100 }, () => guess('bot')), guess('rider')])
  // The rider asks last of 101 but must not wait for the bot's whole queue.
  expect(done.indexOf('rider')).toBeLessThan(6)
})
