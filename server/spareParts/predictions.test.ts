/*
 * Checks the restock predictions, the urgency levels and the shopping list with small numbers that
 * can be worked out by hand. One base season is varied test by test, and the current time is
 * passed in, so results don't depend on the day of the run. With the base data each planned day
 * costs 0.9 units: 3 used on 4 riding days, times the reserve of 1.2.
 */
import { expect, test } from 'vitest'
import { predictions, type Season, shoppingList, urgencyOf } from './predictions'

/**
 * Makes 2026-06-10 today and 2026-07-10 the last day that counts as soon.
 */
const now = new Date('2026-06-10T18:00:00Z')

const pads: Season['parts'][number] = {
  id: 'pads',
  name: 'Brake pads',
  category: 'BRAKES',
  quantity: 2,
  motorcycleId: 'r6',
  used: 3,
  since: '2026-04-20',
}
/** Six sessions on the R6 on four days, and one on another motorcycle. */
const sessions = ['05-01', '05-01', '05-02', '05-02', '05-16', '05-30'].map((day) => ({
  motorcycleId: 'r6',
  day: `2026-${day}`,
}))
/**
 * Counts only for parts that fit any motorcycle, not for the pads of the R6.
 */
const other = { motorcycleId: 'cbr', day: '2026-05-03' }
const weekend = {
  name: 'Brno',
  firstDay: '2026-06-20',
  lastDay: '2026-06-21',
  motorcycleId: null,
}

const season = (more: Partial<Season> = {}): Season => ({
  parts: [pads],
  sessions: [...sessions, other],
  events: [weekend],
  ...more,
})

// 3 / 4 days = 0.75 a day, and 0.75 * 2 * 1.2 = 1.8. The six sessions give 3 / 6 = 0.5. A stock of
// 2 covers 1.8 but is less than twice that, hence SUFFICIENT.
test('three sets on four days of riding: two more days take 1.8 with the reserve', () => {
  expect(predictions(season(), now)).toEqual([
    {
      sparePartId: 'pads',
      partName: 'Brake pads',
      category: 'BRAKES',
      urgency: 'SUFFICIENT',
      currentStock: 2,
      usageMetrics: { trackDays: { rate: 0.75, neededForPlanned: 1.8 }, sessions: { rate: 0.5 } },
      neededForAllEvents: 1.8,
      upcomingEvents: { count: 1, allEvents: [{ name: 'Brno' }] },
    },
  ])
})

const event = (firstDay: string, lastDay = firstDay) => ({ ...weekend, firstDay, lastDay })

// The two numbers are the need within 30 days and the need for all events. A third day adds 0.9,
// so 1.8 becomes 2.7. For a part without a motorcycle the fifth riding day counts too: 3 / 5 * 2 *
// 1.2 = 1.44.
test.each<[string, Partial<Season>, number, number]>([
  [
    'an event that has begun counts from today',
    { events: [event('2026-06-08', '2026-06-11')] },
    1.8,
    1.8,
  ],
  ['two events on one day are one day', { events: [weekend, event('2026-06-21')] }, 1.8, 1.8],
  ['later than in 30 days is for the season', { events: [weekend, event('2026-07-11')] }, 1.8, 2.7],
  ['the thirtieth day is soon', { events: [event('2026-07-10')] }, 0.9, 0.9],
  [
    'where another motorcycle goes, this one needs nothing',
    {
      events: [
        { ...weekend, motorcycleId: 'r6' },
        { ...event('2026-06-27'), motorcycleId: 'cbr' },
      ],
    },
    1.8,
    1.8,
  ],
  ['what is over needs nothing', { events: [event('2026-06-09')] }, 0, 0],
  [
    'a session before it was on the shelf says nothing',
    { sessions: [...sessions, { ...other, motorcycleId: 'r6', day: '2026-04-19' }] },
    1.8,
    1.8,
  ],
  [
    'a part for any motorcycle lasts by all sessions',
    { parts: [{ ...pads, motorcycleId: null }] },
    1.44,
    1.44,
  ],
])('%s', (_case, more, soon, all) => {
  const [found] = predictions(season(more), now)
  // An exact comparison works because predictions rounds to three decimals.
  expect(found?.usageMetrics.trackDays.neededForPlanned).toBe(soon)
  expect(found?.neededForAllEvents).toBe(all)
})

// Without the first two sessions, four remain on the R6, one below the minimum. The session on the
// other motorcycle doesn't help.
test('nothing is said of a part that was never used, nor after four sessions', () => {
  expect(predictions(season({ parts: [{ ...pads, used: 0 }] }), now)).toEqual([])
  expect(predictions(season({ sessions: [...sessions.slice(2), other] }), now)).toEqual([])
})

// SURPLUS takes twice the need of the season: 4 is enough for 1.8 but not for 2.7, which would
// take 5.4. With no need at all, one unit is a surplus, while an empty shelf is merely sufficient.
test.each([
  [1, 1.8, 1.8, 'CRITICAL'],
  [0, 0.1, 0.1, 'CRITICAL'],
  [2, 1.8, 1.8, 'SUFFICIENT'],
  [4, 1.8, 2.7, 'SUFFICIENT'],
  [4, 1.8, 1.8, 'SURPLUS'],
  [1, 0, 0, 'SURPLUS'],
  [0, 0, 0, 'SUFFICIENT'],
])('%i in stock, %f needed soon and %f in all: %s', (stock, soon, all, urgency) => {
  expect(urgencyOf(stock, soon, all)).toBe(urgency)
})

test('the shopping list adds up in whole units, and what is urgent comes first', () => {
  const need = (partName: string, currentStock: number, events: Season['events']) =>
    predictions(
      season({ parts: [{ ...pads, name: partName, quantity: currentStock }], events }),
      now,
    )
  const later = [weekend, event('2026-08-01', '2026-08-03')] // 1.8 units soon, 4.5 in total
  const list = shoppingList([
    {
      riderName: 'Mira',
      predictions: [...need('Brake pads', 1, [weekend]), ...need('Air filter', 2, later)],
    },
    {
      riderName: 'Tom',
      predictions: [...need('brake pads ', 0, [weekend]), ...need('Brake pads', 1, [weekend])],
    },
    { riderName: 'Eva', predictions: need('Brake pads', 2, [weekend]) },
  ])
  // Each need is rounded up before the stock is taken off: Mira lacks 2 - 1 = 1 set of pads, Tom 2
  // + 1 = 3 from two entries whose names differ only in case and a space, and Eva 2 - 2 = 0, so
  // she is absent. The air filter needs 5 - 2 = 3.
  expect(list).toEqual([
    {
      partName: 'Brake pads',
      category: 'BRAKES',
      urgency: 'CRITICAL',
      totalNeeded: 4,
      riders: [
        { riderName: 'Mira', quantity: 1 },
        { riderName: 'Tom', quantity: 3 },
      ],
    },
    {
      partName: 'Air filter',
      category: 'BRAKES',
      urgency: 'SUFFICIENT',
      totalNeeded: 3,
      riders: [{ riderName: 'Mira', quantity: 3 }],
    },
  ])
})
