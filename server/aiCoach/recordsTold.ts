/** Which records an answer tells of, in whatever language it was written. */

import type { AiCoachCategory } from '@/contract/aiCoach'
import { languages } from '@/contract/languages'
import type { Session } from '@/contract/sessions'
import { partTexts } from './answers/figureTexts'
import { bikeName } from './answers/recordNames'
import { tireName } from './answers/tireRecords'
import { type Formatter, formatter } from './formatter'
import type { RiderRecords } from './riderRecords'

type Thing = { id: string; name: string; category: AiCoachCategory }

/** All that answers call by a name. */
const thingsOf = (records: RiderRecords): Thing[] => [
  ...records
    .motorcycles()
    .map((bike) => ({ id: bike.id, name: bikeName(bike), category: 'motorcycle' as const })),
  ...records.setups().map(({ id, name }) => ({ id, name, category: 'setup' as const })),
  ...records
    .tires()
    .map((tire) => ({ id: tire.id, name: tireName(tire), category: 'tire' as const })),
  ...records.tracks().map(({ id, name }) => ({ id, name, category: 'track' as const })),
]

const letter = /[\p{L}\d]/u

/** Whether a text names something: a setup called "A" isn't named by every word with that letter. */
function says(text: string, name: string) {
  for (let at = text.indexOf(name); at >= 0; at = text.indexOf(name, at + 1))
    if (!letter.test(text.charAt(at - 1)) && !letter.test(text.charAt(at + name.length)))
      return true
  return false
}

/** "Brno" is no other setup than "Brno wet", and two tires with one name are told apart by nothing. */
function thingsIn(all: Thing[], head: string) {
  const named = all.filter(({ name }) => says(head, name))
  const isNamed = ({ id, name }: Thing) => {
    const longer = named.filter((one) => one.name !== name && one.name.includes(name))
    const rest = longer.reduce((text, one) => text.replaceAll(one.name, ''), head)
    return rest.includes(name) && !named.some((one) => one.id !== id && one.name === name)
  }
  return named.filter(isNamed)
}

/** Whether a ride was entered as a session, and has a page. */
export const isEntered = (records: RiderRecords, rideId: string) =>
  records.sessions().some(({ id }) => id === rideId)

/**
 * Returns a function that reads the ids of the records of one kind from an answer. A day on which no session was entered
 * stands for its rides.
 */
export function recordsTold(
  records: RiderRecords,
  category: AiCoachCategory,
  { units }: Formatter,
) {
  const things = thingsOf(records)
  const formatters = languages.map((language) => formatter(language, units))
  const written = new Map<string, string[]>()
  function saysDay(text: string, date: string) {
    const day = date.slice(0, 10)
    if (!text.includes(day.slice(0, 4))) return false
    const ways = written.get(day) ?? formatters.map((one) => one.day(day))
    written.set(day, ways)
    return ways.some((way) => text.includes(way))
  }

  function eventsIn(head: string, answer: string) {
    const there = records.events().filter(({ track }) => track && head.includes(track.name))
    const on = (text: string) =>
      there.flatMap(({ id, startDate }) => (startDate && saysDay(text, startDate) ? id : []))
    // "165 EUR for 1 event" has its day in the table
    return on(head).length ? on(head) : on(answer)
  }

  function ridesIn(head: string) {
    const ofDay = records
      .rides()
      .filter(({ track, day }) => head.includes(track.name) && saysDay(head, day))
    const entered = ofDay.filter(({ id }) => isEntered(records, id))
    if (!entered.length) return [...new Set(ofDay.map(({ day }) => day))]
    // "9:40" is no part of "19:40" or of a lap time
    const isAt = (ride: Session) =>
      ofDay.length < 2 ||
      new RegExp(String.raw`(?<!\d)${records.clocks().timeOf(ride)}(?![.,]?\d)`).test(head)
    const isOfType = ({ type }: Session) =>
      Object.values(partTexts[type]).some((name) => head.includes(name))
    return entered.filter(ofDay.some(isAt) ? isAt : isOfType).map(({ id }) => id)
  }

  return (escaped: string): string[] => {
    const answer = escaped.replaceAll('\\', '')
    const head = answer.split('\n')[0]!
    if (category === 'event') return eventsIn(head, answer)
    if (category === 'session') return ridesIn(head)
    return thingsIn(things, head).flatMap((one) => (one.category === category ? one.id : []))
  }
}
