/*
 * Checks how the expiry time is read from a token, when a token counts as expired, and how long
 * the refresh waits. The tokens are built by hand with a dummy head and signature, since only the
 * middle part is decoded.
 */
import { expect, test, vi } from 'vitest'
import { getTokenExpirationTime, isTokenExpired, refreshDelay } from './tokenExpiry'

const encode = (claims: object) => Buffer.from(JSON.stringify(claims)).toString('base64url')
const token = (claims: object) => `head.${encode(claims)}.signature`
const minute = 60_000

test.each([
  ['an ordinary token', token({ exp: 1_800_000_000 }), 1_800_000_000_000],
  ['one with - and _ in it', token({ name: '~~~???ÿÿ', exp: 1_800_000_000 }), 1_800_000_000_000],
  ['padded text', `head.${btoa('{"exp":1800000000 }')}.signature`, 1_800_000_000_000],
  ['two parts', `head.${encode({ exp: 1 })}`, undefined],
  ['four parts', `${token({ exp: 1 })}.more`, undefined],
  ['no end', token({ sub: 'somebody' }), undefined],
  ['no JSON', 'head.bm9uc2Vuc2U.signature', undefined],
])('reads when %s runs out', (_, text, expiresAt) => {
  expect(getTokenExpirationTime(text)).toBe(expiresAt)
})

test('a token counts as expired five seconds early, and when nobody can read it', () => {
  // At 1,000,000 ms, `exp` 1005 less five seconds is exactly now, which already counts as expired;
  // 1006 leaves one more second.
  vi.useFakeTimers({ now: 1_000_000 })
  expect(isTokenExpired(token({ exp: 1_005 }))).toBe(true)
  expect(isTokenExpired(token({ exp: 1_006 }))).toBe(false)
  expect(isTokenExpired('nonsense')).toBe(true)
  vi.useRealTimers()
})

test.each([
  ['10 minutes', 10 * minute, 9 * minute],
  ['45 seconds', 45_000, 30_000],
  ['30 days, longer than any timer', 30 * 24 * 60 * minute, 2 ** 31 - 1],
])('a token with %s left is renewed in time', (_, leftMs, delay) => {
  // With 45 seconds left, subtracting a minute gives -15,000, which is raised to 30,000; 30 days
  // exceed the timer limit and are cut to it.
  expect(refreshDelay(5_000 + leftMs, 5_000)).toBe(delay)
})
