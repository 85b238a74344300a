/*
 * Checks that the kinds of detail a question asks for are recognised in a fitting answer and
 * missed in one that tells something else. Both functions run together, so a case fails whichever
 * of the two is off.
 */
import { expect, test } from 'vitest'
import type { AiCoachCategory } from '@/contract/aiCoach'
import { kindsAsked, tellsKind } from './kindsAsked'

const names = { motorcycles: ['Yamaha YZF-R6'], tires: ['Torvik Apex GP Soft (R4)'] }

/**
 * With no kind found, every gives true; the unfitting answer in the first table therefore also
 * proves that a kind was found.
 */
const isAnswered = (page: AiCoachCategory, question: string, text: string) =>
  kindsAsked(question, page).every((kind) =>
    tellsKind(kind, { heads: text, text, isFollowUp: true, names }),
  )

// The last text is near the topic but lacks the detail: “33 laps, 180 km.” has numbers, but no
// price.
test.each<[AiCoachCategory, string, string, string]>([
  ['tire', 'en qué moto está', 'Última rodada: Yamaha YZF-R6.', 'Sí, está para hoy.'],
  ['tire', 'what did one lap on it cost', '7.42 EUR a lap so far.', '33 laps, 180 km.'],
  ['tire', 'wie viele Tage hab ich den schon', '3 Fahrtage.', '33 Runden, 180 km.'],
  ['tire', 'ciśnienie w górę czy w dół?', 'Obniż je o 0,1 bar.', 'Tył 1,60 bar → 1,80 bar.'],
  ['setup', 'how many clicks', 'Rear rebound: 12.', '“Brno hot”, value by value.'],
  ['setup', 'y la horquilla?', 'Rebote delantero: 10.', 'Rebote trasero: 12.'],
  ['session', 'how much slower was I', '0.9 s slower.', 'Ridden on 28 Jun 2026.'],
  ['session', 'o której, kiedy i na jakim motocyklu', 'Yamaha YZF-R6, 28.06.2026.', '7 okrążeń.'],
])('on the page of a %s, "%s" is answered by "%s", not by "%s"', (page, question, told, other) => {
  expect(isAnswered(page, question, told)).toBe(true)
  expect(isAnswered(page, question, other)).toBe(false)
})

// Wordings that could be taken for another kind, such as “cost” answered in seconds.
test.each<[AiCoachCategory, string, string]>([
  // a mistake costs time
  ['session', 'what did turn 5 cost me', '0.08 s a lap.'],
  ['motorcycle', 'how many laps until it needs oil', 'In 3,540 km.'],
  ['progress', 'am I going up or down', '1.3 s quicker than on your first day.'],
])('on the page of a %s, "%s" is answered by "%s"', (page, question, told) => {
  expect(isAnswered(page, question, told)).toBe(true)
})
