/*
 * Checks how the coach is told from other people and how a name decides a conversation's category.
 * The settings are stubbed on window, and the second stub takes effect because they are read at
 * each call.
 */
import { expect, test, vi } from 'vitest'
import {
  aiConversationCategory,
  isAiCoachConversation,
  isAiCoachMessage,
} from './coachConversation'

const coach = { id: 'c1', name: 'Coach', email: 'coach@here.invalid', role: 'RIDER' } as const
const withUser = (user: object) => ({ participants: [{ user: { ...coach, ...user } }] })
const from = (email: string) => ({ sender: { name: '', email } })

test('the coach is known by his id or his address, and without settings by neither', () => {
  vi.stubGlobal('window', {
    __ENV: { aiCoachAccountId: 'c1', aiCoachEmailPrefix: 'coach@here.invalid' },
  })
  expect(isAiCoachConversation(withUser({ email: 'other@example.com' }))).toBe(true)
  expect(isAiCoachConversation(withUser({ id: 'x', email: 'Coach@Here.invalid' }))).toBe(true)
  expect(isAiCoachConversation(withUser({ id: 'x', email: 'jan@example.com' }))).toBe(false)
  // A message is judged by its sender's address alone, so the configured account id cannot help
  // here.
  expect(isAiCoachMessage(from('other@example.com'))).toBe(false)
  vi.stubGlobal('window', { __ENV: { aiCoachAccountId: '', aiCoachEmailPrefix: '' } })
  expect(isAiCoachConversation(withUser({ id: '' }))).toBe(false)
  expect(isAiCoachMessage(from('jan@example.com'))).toBe(false)
  vi.unstubAllGlobals()
})

// The sign for setup includes the selector after the gear, so a bare gear falls through to other,
// as does a missing name.
test.each([
  ['\u2699\uFE0F Brno hot', 'setup'],
  ['\u2699 Brno hot', 'other'],
  ['\u{1F4AA} My training', 'training'],
  ['AI Analysis: Brno', 'session'],
  ['Brno', 'other'],
  [null, 'other'],
])('%s belongs to %s', (name, category) => expect(aiConversationCategory(name)).toBe(category))
