import { expect, test } from 'vitest'
import type { AiCoachCategory } from '@/contract/aiCoach'
import { seasonToAsk } from '@/test/season'

const { lastOf } = await seasonToAsk()
await lastOf('event', ['when is it?']) // the first answer takes longer

const slowestMs = 5000

/** While the coach reads a message, the server answers nobody: an expression must not try each repeated word in two ways. */
test.each<[AiCoachCategory, string]>([
  ['event', `did i tick off ${'a '.repeat(26)}b c d e f g`],
  ['event', `did i tick off ${'a an '.repeat(20)}b c d e f g`],
  ['progress', `alkoholfreies bier ${'darf '.repeat(30)}x`],
  ['progress', `i had a beer with ${'a '.repeat(30)}x, whats my best lap`],
  ['tire', `ist das ein reifen ${'oder strassen '.repeat(30)}x`],
  ['motorcycle', `was ist ${'grad '.repeat(40)}x montiert`],
  ['setup', `am i on ${'bike '.repeat(40)}x`],
  ['setup', `what ${'is it '.repeat(30)}x`],
  ['motorcycle', `hab ich noch was ${'im regal '.repeat(30)}x`],
  ['track', `war das ${'neue '.repeat(40)}x`],
  ['progress', `me cai, ${'menos mal que '.repeat(30)}x`],
  ['motorcycle', `o solo esta ${'solo '.repeat(40)}x`],
])('%s, "%s" is answered soon', async (category, message) => {
  const begun = performance.now()
  await lastOf(category, [message])
  expect(performance.now() - begun).toBeLessThan(slowestMs)
})
