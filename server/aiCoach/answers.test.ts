import { expect, test } from 'vitest'
import type { AiCoachCategory } from '@/contract/aiCoach'
import { languages } from '@/contract/languages'
import { cleanAnswer } from '@/client/features/aiCoach/cleanAnswer'
import { addLicenceAndTeam, askCoach, seasonToAsk } from '@/test/season'
import { questions } from './questions/questions'

const { rider, season, wait, newDay } = await seasonToAsk()
await addLicenceAndTeam(rider)

const prepared = Object.entries(questions).flatMap(([category, all]) =>
  Object.keys(all).map((questionTemplate) => ({
    category: category as AiCoachCategory,
    questionTemplate,
  })),
)

/** Matches a label that its text repeats, as in "Next: Next session …". */
const saidTwice =
  /(Next:\*\* Next|Następny krok:\*\* Następn|Als Nächstes:\*\* (Als )?Nächst|Siguiente paso:\*\* (La )?(próxim|siguient))/i

const lines = (text: string) => text.replace(/\n+/g, '\n')

test.each(prepared)('$category, $questionTemplate: answered in every language', async (query) => {
  wait()
  newDay()
  const isOver = /debrief|learn|focus_next/.test(query.questionTemplate)
  const entityId = {
    ...season,
    progress: null,
    training: null,
    event: isOver ? season.past : season.event,
  }[query.category]
  for (const locale of languages) {
    const answer = await askCoach(rider, { ...query, entityId, locale })
    expect(answer).not.toMatch(/undefined|NaN|Infinity|null|\{\w+\}|⚠️/)
    expect(answer).not.toMatch(saidTwice)
    // the answer contains this rider's own records
    expect(answer).toMatch(/Brno|Apex GP|YZF-R6|Schwantz|Person 1/)
    // the client repairs the Markdown of text models, but must leave computed answers unchanged
    expect(lines(cleanAnswer(answer))).toBe(lines(answer))
  }
})

test('an event that is over is not prepared any more', async () => {
  wait()
  const asked = { category: 'event', entityId: season.past } as const
  for (const questionTemplate of ['prepare_event', 'event_tires_ready']) {
    const answer = await askCoach(rider, { ...asked, questionTemplate })
    expect(answer).toMatch(/22 Aug 2026: this event is over.*2:07\.481/s)
  }
})

test('a filter is no oil', async () => {
  wait()
  const part = { name: 'Oil filter', category: 'BRAKES', quantity: 3, minQuantity: 1 }
  const { id: sparePartId } = (await rider.post('/spare-parts', part)).body.data
  const date = '2026-09-01'
  const job = { motorcycleId: season.motorcycle, type: 'OIL_CHANGE', date }
  const use = { quantity: 1, usedAt: date, createMaintenanceRecord: true, maintenanceData: job }
  expect((await rider.post('/spare-parts/usage', { sparePartId, ...use })).status).toBe(200)
  const asked = { category: 'motorcycle', entityId: season.motorcycle } as const
  expect(await askCoach(rider, { ...asked, questionTemplate: 'what_oil' })).not.toContain('filter')
})
