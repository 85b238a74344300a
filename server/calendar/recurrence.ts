import { createRequire } from 'node:module'
import { clocksOf } from '../lib/localTime'

// its build for Node has no names to import
const { RRule }: typeof import('rrule') = createRequire(import.meta.url)('rrule')

const day = 86_400_000
const mostOccurrences = 366
/** Nobody plans further, and to count days up to the year 9999 takes seconds. */
const horizon = 30 * 366 * day

const days = '(MO|TU|WE|TH|FR|SA|SU)'
const listOf = (part: string) => new RegExp(`^${part}(,${part})*$`)
const simple = {
  FREQ: /^(DAILY|WEEKLY|MONTHLY|YEARLY)$/,
  INTERVAL: /^[1-9]\d{0,2}$/,
  COUNT: /^[1-9]\d{0,3}$/,
  UNTIL: /^\d{8}(T\d{6}Z?)?$/,
  WKST: listOf(days),
  BYDAY: listOf(days),
}
/** Only these may ask for days that never come: others would look for them through all centuries. */
const choosy = {
  ...simple,
  BYDAY: listOf(`([+-]?[1-5])?${days}`),
  BYMONTH: listOf('(1[0-2]|[1-9])'),
  BYMONTHDAY: listOf('-?(3[01]|[12]\\d|[1-9])'),
  BYSETPOS: listOf('-?([12]?\\d|3[01])'),
}

/** Names and values of a rule's parts. */
export const partsOf = (rule: string) =>
  rule
    .trim()
    .toUpperCase()
    .replace(/^RRULE:/, '')
    .split(';')
    .filter(Boolean)
    .map((part) => part.split('='))

/** Whether a text says how something repeats, like "FREQ=WEEKLY;BYDAY=MO". */
export function isRule(rule: string) {
  const parts = partsOf(rule)
  const frequency = parts.find(([name]) => name === 'FREQ')?.[1] ?? ''
  const known: Record<string, RegExp> = /^(MONTHLY|YEARLY)$/.test(frequency) ? choosy : simple
  return (
    frequency !== '' &&
    parts.every(
      ([name = '', value = '', ...more]) =>
        more.length === 0 && Object.hasOwn(known, name) && known[name]!.test(value),
    )
  )
}

type Repeated = {
  startDate: string
  endDate: string | null
  recurrenceRule: string | null
  timeZone: string | null
}
type Occurrence = Pick<Repeated, 'startDate' | 'endDate'>

/**
 * When an event takes place between two moments. It repeats by the clock on the wall: what begins at
 * six in summer begins at six in winter.
 */
export function occurrencesOf(event: Repeated, from: number, to: number): Occurrence[] {
  const start = Date.parse(event.startDate)
  const length = event.endDate ? Date.parse(event.endDate) - start : 0
  const clocks = clocksOf(event.timeZone ?? 'UTC')
  const rule = partsOf(event.recurrenceRule ?? '')
    // a day without a time is meant with all its hours
    .map(
      ([name, value]) =>
        `${name}=${value}${name === 'UNTIL' && !value?.includes('T') ? 'T235959Z' : ''}`,
    )
    .join(';')
  const earliest = from - length - day
  const latest = Math.min(to, start + horizon) + day
  if (earliest > latest) return []

  const repeated = new RRule({
    ...RRule.parseString(rule),
    dtstart: new Date(clocks.toWall(start)),
  })
  return repeated
    .between(new Date(earliest), new Date(latest), true, (_, count) => count < mostOccurrences + 2)
    .map((wall) => clocks.fromWall(wall.getTime()))
    .filter((begin) => begin <= to && begin + length >= from)
    .slice(0, mostOccurrences)
    .map((begin) => ({
      startDate: new Date(begin).toISOString(),
      endDate: event.endDate && new Date(begin + length).toISOString(),
    }))
}
