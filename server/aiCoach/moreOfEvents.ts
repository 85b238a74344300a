/** Follow-ups to a question about one event: the same of another one, and what is the most urgent of all that is to do for it. */

import { calendarTexts } from './answers/calendarTexts'
import { dayOf } from './answers/eventAsked'
import { mostUrgentToPack } from './answers/eventPreparation'
import { unrecordedOfEvent } from './answers/eventUnrecorded'
import { firstThen } from './answers/eventsBetween'
import { lineupCosts } from './answers/lineupCosts'
import { spending } from './answers/spendingAnswers'
import { mostUrgentTask } from './answers/teamAnswers'
import { plain } from '../lib/plainText'
import type { Reply } from './meanings'
import { namesTimeOrPlace } from './moreOfPlaces'
import { asksWhichMatter } from './moreOfPlans'
import type { DateRange } from './questions/dateRanges'
import { anyOf } from './questions/askingHow'
import { completed } from './questions/followUps'
import { namesOnly } from './questions/namesOnly'
import { ofMoney } from './questions/ofMoney'
import { topicsOf } from './questions/parsedQuestion'
import { dateRangeText, type Scope } from './questions/scope'
import { askedBefore } from './questions/toldBefore'
import { beside, partsOf, type Topic } from './questions/topics'
import type { RiderRecords } from './riderRecords'
import { aboutEvent } from './stepsOfCalendar'
import { figure, toldLast } from './stepsTold'
import type { Talk } from './talk'

/** What is asked of one event at a time. */
const ofOneEvent = new Set(
  'event_booked event_cancelling event_details event_equipment event_organizer event_pack event_paid event_status event_turns event_weekday events_cost team_coming unrecorded'.split(
    ' ',
  ),
)
const ofLists = new Set([
  'events_list',
  'event_next',
  'event_first',
  'team_calendar',
  'event_status',
])
const ofSeveralAhead = new Set(['events_list', 'event_status', 'team_calendar'])
/** These add up several events. */
const ofSeveral: Topic[] = ['season', 'month', 'week', 'altogether', 'most']

const dayMs = 86_400_000
const isShort = ({ from, to }: DateRange) => Date.parse(to) - Date.parse(from) <= 31 * dayMs

/** The next event in the days that a message names, else the last one. */
function eventNamed(records: RiderRecords, { coming, past, places: [place] }: Scope) {
  const events = records.events().filter(({ trackId }) => !place || trackId === place.id)
  const isIn =
    ({ from, to }: DateRange) =>
    ({ startDate, endDate }: (typeof events)[number]) =>
      dayOf(startDate) <= to && dayOf(endDate ?? startDate) >= from
  return (coming && events.find(isIn(coming))) ?? (past && events.findLast(isIn(past)))
}

/** "How much did the entry cost today?", "and on the 29th?" */
function sameOfOther(talk: Talk): Reply | undefined {
  const { records, formatter, category, now, scope } = talk
  const days = scope.coming ?? scope.past
  // "and how did today go?" is a question of its own
  const isOther = !!talk.following && namesTimeOrPlace(now)
  if (!days || !isShort(days) || !isOther || !records.sees('events')) return undefined
  const [told] = toldLast(talk)
  if (
    !told ||
    !ofOneEvent.has(told.label) ||
    ofSeveral.some((one) => topicsOf(told.parsed).has(one))
  )
    return undefined
  const event = eventNamed(records, scope)
  const same = event && aboutEvent(talk, told, event.id)
  if (same)
    return {
      ...same,
      goesOn: true,
      // its answer names its own day
      answer: async (mustNotRide) => ({ ...(await same.answer(mustNotRide)), isOfAll: true }),
    }
  // nothing of the event before may be repeated for a day without one
  return category === 'event' && !event && days.from === days.to
    ? figure(() => ({
        head: formatter.say(calendarTexts.noLineup, { when: dateRangeText(days, formatter) }),
      }))
    : undefined
}

const cannotWait = anyOf([
  '(cant|can t|cannot|wont|won t) wait|matters most|comes first|do first|(top|first) priority',
  '(nicht|ned|net) warten|(am )?wichtigsten?|mach\\w* (ich )?zuerst|vorrang',
  'nie moze (\\w+ )?czekac|najwazniejsz\\w+|pierwszej kolejnosci|najpierw zrobic|zrobic najpierw',
  'no puede esperar|no espera|mas importante|hago primero|corre (mas )?prisa',
])
const ofThose = anyOf(['which|what|whats', 'was|welche\\w*|wos', 'co|ktor\\w+', 'que|q|cual(es)?'])

/** "What's left to do before the 29th?", "which of those is the most urgent?" */
function mostUrgentOfAll(talk: Talk): Reply | undefined {
  const { records, formatter, question, now } = talk
  const text = plain(question.text)
  const isAsked =
    (cannotWait.test(text) && ofThose.test(text)) ||
    asksWhichMatter(text) ||
    (topicsOf(now).has('urgent') &&
      now.words.every(
        ({ topics }) =>
          topics.includes('urgent') || partsOf(topics).every((part) => part === 'asking'),
      ))
  const [told] = isAsked && records.sees('events') ? toldLast(talk) : []
  const event = told?.label === 'event_prepare' ? told.scope.event : undefined
  return event && told
    ? figure(
        () =>
          mostUrgentTask(records, formatter, dayOf(event.startDate)) ??
          mostUrgentToPack(records, formatter, told.scope),
      )
    : undefined
}

const untilFirst = anyOf([
  'how (many (days|weeks|sleeps)|long) (\\w+ ){0,5}(till?|until|to) the first( one| of them)?$',
  '(wie ?viele? (tage|wochen)|wie lang\\w*) (\\w+ ){0,5}(zum|zur) (aller)?ersten( davon)?$',
  '(ile (dni|tygodni|czasu)|jak dlugo) (\\w+ ){0,4}do (tego )?pierwsz\\w+( z nich)?$',
  '(cuant[oa]s (dias|semanas)|cuanto) (\\w+ ){0,4}(para|hasta) (el|la) primer[oa]?$',
])

/** "What is in my calendar next year?", "how many days until the first one?" */
function untilFirstListed(talk: Talk): Reply | undefined {
  const { records, formatter, question } = talk
  const isAsked = untilFirst.test(plain(question.text)) && records.sees('events')
  const [told] = isAsked ? toldLast(talk) : []
  return told && ofLists.has(told.label)
    ? figure(() => firstThen(records, formatter, told.scope))
    : undefined
}

const howMuchIsIt = anyOf([
  '^(and |so )?how much (is|s) (it|this|that)$',
  '^(und )?wie ?viel (ist|is) (es|das)$',
  '^(a |i )?ile to$',
  '^(y )?cuanto es$',
])
const price = { text: '', topics: ['fee' as const], languages: [] }

/** "Which days do I need to take off work, and how much is it?" */
function priceOfThatLong(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, now, before, scopeOf } = talk
  const isAsked = category === 'event' && howMuchIsIt.test(plain(question.text))
  return isAsked && askedBefore(talk, before)?.label === 'event_duration'
    ? figure(() => spending(records, formatter, scopeOf({ ...now, words: [price] })))
    : undefined
}

const allOfThem = anyOf([
  'they|those|them|these|all|together|total',
  'die|alle|alles|zusammen|insgesamt',
  'one|wszystk\\w+|razem|lacznie|w sumie',
  'tod[oa]s|junt[oa]s|en total|es[oa]s|cuestan',
])
const besidePrice: Topic[] = beside('charged details howMuch count altogether event', ofMoney)

/** "What have I booked next year?", "what do they cost together?" */
function priceOfListed(talk: Talk): Reply | undefined {
  const { records, formatter, question, now } = talk
  const said = topicsOf(now)
  const isAsked =
    allOfThem.test(plain(question.text)) &&
    (ofMoney.some((topic) => said.has(topic)) || said.has('howMuch')) &&
    namesOnly(said, besidePrice) &&
    !namesTimeOrPlace(now)
  const [told] = isAsked && records.sees('events') ? toldLast(talk) : []
  return told && ofSeveralAhead.has(told.label)
    ? figure(() => lineupCosts(records, formatter, told.scope))
    : undefined
}

/** "What do I still have to prepare?", "and have I got a hotel?": what no record holds is on no list either. */
function unrecordedThen(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, following, before } = talk
  if (category !== 'event' || !following) return undefined
  const { own } = completed(talk, question.text, before)
  const scope = talk.scopeOf(own ?? talk.now)
  const answer = unrecordedOfEvent(talk.scope, plain(question.text))
  return answer && figure(() => answer(records, formatter, scope))
}

export const moreOfEvents = (talk: Talk): Reply | undefined =>
  unrecordedThen(talk) ??
  priceOfListed(talk) ??
  priceOfThatLong(talk) ??
  untilFirstListed(talk) ??
  sameOfOther(talk) ??
  mostUrgentOfAll(talk)
