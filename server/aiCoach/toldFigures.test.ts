import { expect, test } from 'vitest'
import type { AiCoachCategory } from '@/contract/aiCoach'
import { seasonToAsk } from '@/test/season'

const { lastOf } = await seasonToAsk()

test.each<[AiCoachCategory, string[], RegExp]>([
  // the difference of what was told, with both sides
  [
    'progress',
    ['how many laps did I do in june', 'is that more than in august'],
    /^\*\*Difference: \d+ laps\. June 2026/,
  ],
  ['setup', ['wie ist die zugstufe hinten', 'und vorne?', 'um wieviel'], /^\*\*Unterschied: \d+\D/],
  // beside the others of its kind, or honestly not at all
  [
    'session',
    ['how many laps did I do', 'is that a lot?'],
    /^\*\*(More|Less|About as|Fewer).* usual.*Your other sessions/,
  ],
  ['session', ['cuántas vueltas di', 'es mucho?'], /habitual en ti: 11 vueltas/],
  ['setup', ['jakie jest odbicie z tyłu', 'to dużo?'], /^\*\*Nie mogę tego ocenić/],
  ['track', ['whats my best lap here', 'thats good'], /^\*\*Got it/],
  // what was told already is told as such
  [
    'progress',
    ['how many laps all up this year', 'and km?'],
    /^\*\*2026: .*\*\* As I said just now/,
  ],
  // a share of the costs is no drink
  [
    'progress',
    ['was hab ich dieses jahr ausgegeben', 'und in prozent?'],
    /^\*\*2026: Keine Kosten sind eingetragen/,
  ],
])('%s, %j is answered with %s', async (category, messages, answer) =>
  expect(await lastOf(category, messages)).toMatch(answer),
)
