/*
 * Checks when an answer's opening is replaced by a notice that it ignores something the question
 * named, such as a month, a wheel, a corner or an amount. All cases share one rider with two rides
 * on the same day and a fixed clock, and go through one helper that returns only the head. A head
 * that comes back unchanged means that nothing was found missing.
 */
import { expect, test } from 'vitest'
import type { AiCoachCategory } from '@/contract/aiCoach'
import { standardSettings } from '@/contract/settings'
import { riderToRead } from '@/test/riderToRead'
import { ride } from '@/test/tracks'
import { cornersIn } from './answers/sessionFigures'
import { formatter } from './formatter'
import { withLeftOut } from './leftOut'

/**
 * The clock stands on Sunday 20 September 2026, which is what makes "June" mean June 2026 and "on
 * Monday" mean 21 September in the cases below. Moving it would break those expectations.
 */
const { rider, trackId, read } = await riderToRead({}, () => new Date('2026-09-20T12:00Z'))
ride(rider, { trackId, date: '2026-08-22T07:00:00.000Z' })
const second = ride(rider, { trackId, date: '2026-08-22T09:00:00.000Z' })
const records = read()
// The records are read ahead once, before any test runs, because the helper uses them without
// waiting.
await records.readAhead()

/**
 * By default the question comes from a page without an id. A track page gets the id of the shared
 * track, while a session page must be given its own.
 */
const beginning = (
  head: string,
  text: string,
  {
    before,
    category = 'progress',
    id = category === 'track' ? trackId : '',
    locale = 'en',
  }: { before?: string; category?: AiCoachCategory; id?: string; locale?: string } = {},
) => {
  // The corners are taken from the same text, so "turn 5" reaches the check as a corner and can be
  // told apart from the T9 of a reply.
  const question = { category, id, text, before, template: 'custom', corners: cornersIn(text) }
  const words = formatter(locale, standardSettings)
  return withLeftOut(records, words, question, { head }).head
}

// Each reply is about something close to what was asked but not the same: the rear for the front,
// T9 for T5, 20 litres for 24. The third column is how the notice names the missing part, and the
// whole sentence is compared.
test.each([
  // another day than the one that is named
  ['Yes, 0.7 s quicker than on 22 Aug 2026.', 'did I beat my June time', 'June 2026'],
  ['Dry, 22 °C.', 'did it rain in the afternoon', 'afternoon'],
  ['Your best lap is 2:07.481.', 'what is my best lap in the wet', 'wet'],
  ['Pressure 1.80 bar at the rear.', 'what pressure do I run at the front', 'front'],
  ['T9: brake at the board.', 'where do I brake for turn 5', 'T5'],
  ['“Fuel, 20 litres” is ticked off.', 'are 24 litres of fuel enough', '24 litres'],
])('"%s" to "%s" leaves something out', (head, text, what) => {
  expect(beginning(head, text)).toBe(`This does not take ${what} into account:`)
})

// "And in the wet?" names no day, so June is carried over and missed in a reply about May. Naming
// May replaces June, and "altogether" lifts the limit, so both leave the same reply as it was.
test('a follow-up keeps the days and the place of the question before it', () => {
  const head = 'May 2026: 2:07.481 in the wet.'
  const before = 'what was my best lap in June'
  expect(beginning(head, 'and in the wet?', { before })).toContain('June 2026')
  expect(beginning(head, 'and in May?', { before })).toBe(head)
  expect(beginning(head, 'and altogether?', { before })).toBe(head)
})

// These replies must pass untouched although some do not repeat the words of the question. A date
// within June is enough for "in June", and a reply that no session is recorded need not name the
// month at all.
test.each([
  ['June 2026: 60 laps.', 'how many laps in June'],
  ['60 laps on 2 days, the last on 28 Jun 2026.', 'how many laps in June'],
  ['0.4 s to your best lap.', 'how far behind my best was I'],
  ['0,4 s zur Bestzeit.', 'wie weit war ich hinter meiner Bestzeit'],
  // the next Monday
  ['21 Sept 2026: paddock opens at 7:00.', 'when do I have to be there on Monday'],
  // the shelf is the same on any day
  ['Yes, order: Brake pads.', 'do i need to order some brake pads before tuesday'],
  // a day beside the question
  ['Model year: 2023.', 'broke my wrist in June. How old is this bike?'],
  ['No session is recorded.', 'how many laps in June'],
  // the ride that is told was dry
  ['On 22 Aug 2026 at 9:00: 12 laps.', 'how many laps in the dry'],
  // a rider, and no wheel
  ['You finished in place 6.', 'how far was the guy in front'],
  ['2.0 s quicker: the session at 15:00 against the one at 9:40.', 'was I quicker this morning'],
])('"%s" answers "%s"', (head, text) => {
  expect(beginning(head, text)).toBe(head)
})

// The page is that of the 9:00 ride, yet "the first run" of that day is the one at 7:00. A reply
// about 9:00 therefore gets a notice naming 7:00, and the same reply with only the time changed is
// kept.
test('the first run of a day is another one than that of its page', () => {
  const text = 'was the first run better than last time here'
  const head = 'Yes, 0.9 s quicker: 2:07.000 (22 Aug 2026, 9:00) against 2:07.900.'
  const page = { category: 'session', id: second } as const
  expect(beginning(head, text, page)).toContain('22 Aug 2026, 7:00')
  expect(beginning(head.replace('9:00', '7:00'), text, page)).toMatch(/^Yes/)
})

// The reply does not name Brno, but the question is asked on the track's own page, so the place is
// not reported as left out.
test('the page tells the track', () => {
  const head = 'Your best lap is 2:07.481.'
  expect(beginning(head, 'my best lap in Brno', { category: 'track' })).toBe(head)
})

// The notice and the month inside it both have to follow the locale. The question compares today
// with June, and a bare lap time says nothing about June.
test.each([
  ['de', 'Das berücksichtigt nicht: Juni 2026.', 'War ich heute schneller als im Juni?'],
  ['pl', 'To nie uwzględnia: czerwiec 2026.', 'czy dziś byłem szybszy niż w czerwcu?'],
  ['es', 'Esto no tiene en cuenta: junio de 2026.', '¿hoy he sido más rápido que en junio?'],
])('%s: %s', (locale, told, text) => {
  expect(beginning('2:07,481', text, { locale })).toBe(told)
})
