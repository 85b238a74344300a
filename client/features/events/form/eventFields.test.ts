import { expect, test, vi } from 'vitest'
import { isPastEvent } from '../eventDays'
import { type EventFields, eventSchema, toDraft, toFields } from './eventFields'

const messages = {
  startMissing: 'start',
  endUnread: 'end',
  endBeforeStart: 'early',
  tooLong: 'long',
  price: 'price',
  url: 'url',
}
const schema = eventSchema(messages)
const fields: EventFields = {
  organizer: ' Early Apex ',
  status: 'booked',
  startDate: '2026-06-14',
  endDate: '2026-06-14',
  price: '1299,50',
  url: '',
  info: '',
}

test.each(['Australia/Brisbane', 'America/Los_Angeles', 'Pacific/Auckland', 'Europe/Warsaw'])(
  'in %s a picked day is the same in UTC, comes back, and is over the day after',
  (zone) => {
    vi.stubEnv('TZ', zone)
    const { startDate, endDate } = toDraft(fields)
    expect(startDate.slice(0, 10)).toBe('2026-06-14')
    const days = { startDate: new Date(startDate), endDate: new Date(endDate!) }
    expect(toFields(days)).toMatchObject({ startDate: '2026-06-14', endDate: '2026-06-14' })
    expect(isPastEvent(days, new Date('2026-06-14T23:59'))).toBe(false)
    expect(isPastEvent(days, new Date('2026-06-15T00:00'))).toBe(true)
  },
)

test('an event without a day is never over', () =>
  expect(isPastEvent({ startDate: null, endDate: null })).toBe(false))

test('what is left empty is nothing, and a price may have a comma', () =>
  expect(toDraft(fields)).toMatchObject({ organizer: 'Early Apex', price: 1299.5, url: null }))

test.each([
  [{}, undefined],
  [{ price: '0' }, undefined],
  [{ price: '' }, undefined],
  [{ price: '-5' }, 'price'],
  [{ price: 'free' }, 'price'],
  [{ startDate: '' }, 'start'],
  [{ startDate: 'Invalid Date' }, 'start'],
  [{ endDate: 'Invalid Date' }, 'end'],
  [{ endDate: '2026-06-13' }, 'early'],
  [{ endDate: '2026-07-14' }, undefined],
  [{ endDate: '2026-07-15' }, 'long'], // the 32nd day
  [{ endDate: '2127-06-14' }, 'long'],
  [{ url: 'https://apex.example/days?id=4' }, undefined],
  [{ url: 'apex.example' }, 'url'],
  [{ url: 'javascript:alert(1)' }, 'url'],
])('of an event with %o it says: %s', (changes, message) =>
  expect(schema.safeParse({ ...fields, ...changes }).error?.issues[0]?.message).toBe(message),
)
