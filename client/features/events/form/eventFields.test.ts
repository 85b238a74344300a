/*
 * Checks the conversion between form fields and stored events, and the validation messages. The
 * time zone tests send a day through `toDraft`, `withDates` and `toFields`, as saving and
 * reopening an event would.
 */
import { expect, test, vi } from 'vitest'
import { isPastEvent, withDates } from '../eventDays'
import { type EventFields, eventSchema, toDraft, toFields } from './eventFields'

/**
 * Short marks instead of sentences, so a test can tell which rule refused the input.
 */
const messages = {
  startMissing: 'start',
  endUnread: 'end',
  endBeforeStart: 'early',
  tooLong: 'long',
  price: 'price',
  url: 'url',
}
const schema = eventSchema(messages)
/**
 * Valid as it stands; the spaces and the decimal comma are there for the conversion test.
 */
const fields: EventFields = {
  organizer: ' Early Apex ',
  status: 'booked',
  startDate: '2026-06-14',
  endDate: '2026-06-14',
  price: '1299,50',
  url: '',
  info: '',
}

const zones = ['Australia/Sydney', 'America/Los_Angeles', 'Pacific/Auckland', 'Europe/Warsaw']

test.each(zones)(
  'a day picked in %s is the same in UTC and for every reader, and over the day after',
  (zone) => {
    vi.stubEnv('TZ', zone)
    // Noon UTC on this day is already 01:00 on the 25th in Auckland. The day survives because
    // `withDates` takes it from the text and builds local noon from it, instead of converting the
    // instant.
    const day = '2026-12-24' // summer in Auckland: 13 hours ahead
    const { startDate, endDate } = toDraft({ ...fields, startDate: day, endDate: day })
    expect(startDate.slice(0, 10)).toBe(day)
    for (const reader of zones) {
      vi.stubEnv('TZ', reader)
      const days = withDates({ startDate, endDate })
      expect(toFields(days)).toMatchObject({ startDate: day, endDate: day })
      // The event lasts through its final minute and is over at the reader's own midnight.
      expect(isPastEvent(days, new Date(`${day}T23:59`))).toBe(false)
      expect(isPastEvent(days, new Date('2026-12-25T00:00'))).toBe(true)
    }
  },
)

// Both missing days fall back to today, which makes the event active.
test('an event without a day is never over', () =>
  expect(isPastEvent({ startDate: null, endDate: null })).toBe(false))

test('what is left empty is nothing, a price may have a comma, and an address is completed', () => {
  expect(toDraft(fields)).toMatchObject({ organizer: 'Early Apex', price: 1299.5, url: null })
  const urlOf = (url: string) => toDraft({ ...fields, url }).url
  expect(urlOf(' apex.example')).toBe('https://apex.example')
  expect(urlOf('http://apex.example')).toBe('http://apex.example')
})

// Each row changes the valid fields and names the first message expected; undefined means
// accepted. The 14th of July is the 31st day counted from the 14th of June, so it still passes.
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
  [{ url: 'apex.example/days' }, undefined],
  [{ url: 'ask at the gate' }, 'url'],
  [{ url: 'javascript:alert(1)' }, 'url'],
])('of an event with %o it says: %s', (changes, message) =>
  expect(schema.safeParse({ ...fields, ...changes }).error?.issues[0]?.message).toBe(message),
)
