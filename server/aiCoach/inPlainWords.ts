/** Puts a message that surely means one of the plain questions into its plain words. */

import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { isForTeam } from './answers/rides'
import { cornersIn } from './answers/sessionFigures'
import type { Formatter } from './formatter'
import { asksUntilThen } from './questions/askingHow'
import { followingOf } from './questions/followingOf'
import { longestUnderstood } from './questions/followUps'
import { lapFiguresIn } from './questions/lapFigures'
import { type Names, namesOf } from './questions/namedRecords'
import {
  clausesOf,
  isKnown,
  type ParsedQuestion,
  parseQuestion,
  startsAsking,
  topicsOf,
} from './questions/parsedQuestion'
import { dateRangeText, homeOf, scopeOf } from './questions/scope'
import { spellPlaces } from './questions/spelledPlaces'
import { monthNames, type Topic, topicsIn, weekdayNames } from './questions/topics'
import { plainQuestion } from './questions/wholeQuestion'
import type { RiderRecords } from './riderRecords'

/** What restricts a question to more than its page: the plain words must say it, too. */
const restricting: Topic[] = [
  ...(['yesterday', 'tomorrow', 'dayAfterTomorrow', 'week', 'month', 'dayPart'] as const),
  ...(['wet', 'dry', 'front', 'rear'] as const),
  ...monthNames,
  ...weekdayNames,
]
/** A ride or an event has its own day and hour. */
const ofOwnDay: Topic[] = ['dayPart', ...weekdayNames]

/** Whether a message names another record than that of the page, or a figure. */
function namesMore(
  records: RiderRecords,
  { category, id, text }: CoachQuestion,
  { named: { place, ...things }, otherPlaces, words }: ParsedQuestion,
) {
  const isOfOther = Object.values(things).some((one) => one !== id)
  const isElsewhere = !!place && place.id !== homeOf(records, category, id)?.id
  const hasFigure = cornersIn(text).length > 0 || lapFiguresIn(words).timeMs !== undefined
  return isOfOther || isElsewhere || otherPlaces.length > 0 || hasFigure
}

/** Whether a message names days by their dates or count; the current year restricts nothing. */
const namesDays = ({ dates: { year, ...others } }: ParsedQuestion, today: string) =>
  (!!year && !today.startsWith(year)) || Object.values(others).flat().some(Boolean)

/** The month of the last race before a session at its track. */
function raceBefore(records: RiderRecords, { id }: CoachQuestion, formatter: Formatter) {
  const shown = records.sessions().find((session) => session.id === id)
  const race = records
    .rides()
    .find(
      (ride) =>
        ride.type === 'race' &&
        !isForTeam(ride) &&
        ride.trackId === shown?.trackId &&
        ride.date < shown.date,
    )
  return race && formatter.month(race.day)
}

/** One question alone: several are each understood by themselves. */
const asksOnce = (text: string) => clausesOf(text).filter(startsAsking).length < 2

/** After other messages, a shorter one like "better than in June?" goes on with them. */
const fewestWords = 6

/** "How many laps did I ride on them?" */
const ofThingTold =
  /\b(it|them|those|that|denen|damit|darauf|drauf|dem|ihm|ihr|nich|nim|niej|tym|tamtym|eso|esa|ese|ell[ao]s?)\b/

/** `isFirst` tells whether no other message came before: a follow-up means more than it says. */
export function inPlainWords(
  records: RiderRecords,
  formatter: Formatter,
  { isFirst, ...asked }: CoachQuestion & { isFirst: boolean },
): string | undefined {
  const known: Names = namesOf(records)
  const { category } = asked
  const text = spellPlaces(known, asked.text)
  const parsed = parseQuestion(known, text.slice(0, longestUnderstood))
  const isWhole =
    plain(text).split(' ').length >= fewestWords &&
    !followingOf(text, parsed) &&
    !ofThingTold.test(plain(text))
  const isAlone = asksOnce(text) && (isFirst || isWhole)
  const meant = isAlone && !isKnown(parsed) ? plainQuestion(known, text, category) : undefined
  if (!meant || namesMore(records, { ...asked, text }, parsed)) return undefined
  const timeOf: Record<string, () => string | undefined> = {
    toRace: () => raceBefore(records, asked, formatter),
    toTime: () => {
      const { past } = scopeOf(records, formatter, asked, parsed)
      return past && dateRangeText(past, formatter)
    },
  }
  const time = (timeOf[meant.name] ?? (() => ''))()
  if (time === undefined) return undefined
  const plainly = formatter.say(meant.texts, { time })
  const said = topicsIn(plainly)
  const hasOwnDay = category === 'session' || category === 'event'
  const isRestricted = [...topicsOf(parsed)].some(
    (topic) =>
      restricting.includes(topic) && !said.has(topic) && !(hasOwnDay && ofOwnDay.includes(topic)),
  )
  return isRestricted ||
    asksUntilThen(text) ||
    (!time && namesDays(parsed, records.today)) ||
    plain(plainly) === plain(text)
    ? undefined
    : plainly
}
