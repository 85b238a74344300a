/** Compares the air temperature of a day with that of other days: "was it warmer than in July?" */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import { capitalized, type Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { dateRangeText, type Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { comparisonTexts } from './comparisonTexts'
import { groupsOf } from './sessionFigures'

const texts = {
  against: {
    en: '{answer}{where}, {day}: {air}, against {past} on {other}.',
    pl: '{answer}{where}, {day}: {air}, a {other}: {past}.',
    de: '{answer}{where}, {day}: {air}, gegen {past} am {other}.',
    es: '{answer}{where}, {day}: {air}, frente a {past} el {other}.',
  },
} satisfies Record<string, Texts>

const warmer = anyOf([
  'warmer|hotter',
  'warmer|heisser',
  'cieplej\\w*|cieplejsz\\w*|gorecej|goretsz\\w*',
  'mas (calor|calid\\w*|caliente|caluros\\w*)',
])
const colder = anyOf([
  'colder|cooler|chillier',
  'kalter|kuhler',
  'zimniej\\w*|chlodniej\\w*',
  'mas (frio|fria|fresco|fresca)',
])

const than = anyOf(['than', 'als|wie', 'niz|od', 'que|q'])

type Day = { day: string; track: string; leastC: number; mostC: number }

/** "Warmer than in July?" */
export const comparesHeat = (text: string) => {
  const said = plain(text)
  return colder.test(said) !== warmer.test(said) && than.test(said)
}

export const asksColder = (text: string) => colder.test(plain(text))

/** The days on which the air was measured, the latest first. */
const daysMeasured = (rides: Session[]): Day[] =>
  [...groupsOf(rides, ({ day }) => day).values()].flatMap((group) => {
    const air = group.flatMap(({ airTemperature }) => airTemperature ?? [])
    const { day, track } = group[0]! // no group is empty
    return air.length
      ? { day, track: track.name, leastC: Math.min(...air), mostC: Math.max(...air) }
      : []
  })

/**
 * The day of the page, or all days of an event, against the warmest day of the time that a question names, or against the coldest one if it asks
 * for colder. Nothing if it compares no such days.
 */
export function warmerThan(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
  text: string,
): Answer | undefined {
  const { say, day, temperature } = formatter
  const { category, times, place, home } = scope
  const said = plain(text)
  const isColder = colder.test(said)
  const [time] = times
  if (!time || times.length > 1 || isColder === warmer.test(said)) return undefined
  const ofPage = records
    .rides()
    .filter(({ id, eventId }) =>
      category === 'session' ? id === scope.id : category === 'event' && eventId === scope.id,
    )
  const then = records
    .rides()
    .filter(
      ({ trackId, day: past }) => trackId === place?.id && past >= time.from && past <= time.to,
    )
  const measured = daysMeasured(ofPage)
  // another ride of that day may have been measured
  const own = measured.length
    ? measured
    : daysMeasured(
        records
          .rides()
          .filter((one) =>
            ofPage.some(({ day: then, trackId }) => one.day === then && one.trackId === trackId),
          ),
      )
  const others = daysMeasured(then).toSorted((one, other) =>
    isColder ? one.leastC - other.leastC : other.mostC - one.mostC,
  )
  const [other, ...more] = others.filter(({ day: past }) => own.every((one) => one.day !== past))
  const [last, first] = [own[0], own.at(-1)]
  if (!last || !first || !other) return undefined
  const whole = {
    ...last,
    leastC: Math.min(...own.map(({ leastC }) => leastC)),
    mostC: Math.max(...own.map(({ mostC }) => mostC)),
  }
  const isSo = isColder ? whole.leastC < other.leastC : whole.mostC > other.mostC
  const airOf = ({ leastC, mostC }: Day) =>
    [...new Set([leastC, mostC].map(temperature))].join(' – ')
  return {
    head: capitalized(
      say(texts.against, {
        answer: say(isSo ? comparisonTexts.yes : comparisonTexts.no),
        where: whole.track,
        day: dateRangeText({ from: first.day, to: last.day }, formatter),
        air: airOf(whole),
        past: airOf(other),
        other: place?.id === home?.id ? day(other.day) : `${day(other.day)} (${other.track})`,
      }),
    ),
    facts: more.map((one) => `${day(one.day)}: ${airOf(one)}`),
  }
}
