/** What the rider's team wants of him: his tasks, and its calendar. */

import type { CalendarEventType } from '@/contract/calendar'
import { isOpenTask, type Task, taskPriorities } from '@/contract/tasks'
import type { TeamMember, TeamRole } from '@/contract/teams'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import { type Formatter, plainly } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { clausesOf, startsAsking } from '../questions/parsedQuestion'
import {
  type Nuance,
  nuancesIn,
  numberNames,
  partKindNames,
  type Topic,
  topicsIn,
} from '../questions/topics'
import type { TeamDate } from '../raceResults'
import type { RiderRecords } from '../riderRecords'
import type { Answering } from './answerParts'
import { garageTexts } from './garageTexts'
import { asksOfSelf, isCalled } from './racesMeant'
import { priorityTexts, roleTexts, teamTexts as texts } from './teamTexts'

/** Shorter words of a title say too little. */
const leastLetters = 4
/** So many letters stand for all forms of a word. */
const stemLength = 5

/** Words that most titles in the calendar of a team have. */
const saysLittle = (word: string) => word === 'team' || topicsIn(word).has('event')

/** What a title may name in another language than the question. */
const namedThings: Topic[] = [...partKindNames, ...numberNames, 'fuel']

/** "Hour" and "hours" are the same word. */
const isOneWord = (stem: string, word: string) =>
  stem.length >= leastLetters && word.startsWith(stem.slice(0, stemLength))

const hasFigure = (word: string) => /^\d{2,}$/.test(word)

/** The one whose title a question names: "when do we leave with the van?" means "The van leaves". */
function named<Item extends { title: string }>(items: Item[], text: string) {
  const said = plain(text)
    .split(' ')
    .map((word) => word.slice(0, stemLength))
  const topics = topicsIn(text)
  const things = namedThings.filter((one) => topics.has(one))
  const shared = ({ title }: Item) =>
    plain(title)
      .split(' ')
      .filter((word) => word.length >= leastLetters && !saysLittle(word))
      .filter((word) => said.some((one) => isOneWord(one, word))).length +
    // "who gets the 180 litres?"
    plain(title)
      .split(' ')
      .filter((word) => hasFigure(word) && said.includes(word)).length +
    things.filter((one) => topicsIn(title).has(one)).length
  const [best] = items.toSorted((one, other) => shared(other) - shared(one))
  return best && shared(best) ? best : undefined
}

const taskText = ({ title, dueDate }: Task, { say, day }: Formatter) =>
  dueDate ? say(texts.due, { title, day: day(dueDate) }) : say(texts.undated, { title })

/** Those without a day come last. */
const byDueDate = (one: Task, other: Task) =>
  (one.dueDate ?? '9').localeCompare(other.dueDate ?? '9')

const personText = (task: Task, formatter: Formatter) =>
  formatter.say(texts.of, { person: task.assignedTo.name, task: taskText(task, formatter) })

export const tasksOf = ({ userId, name }: TeamMember, open: Task[], formatter: Formatter) =>
  open
    .filter(({ assignedTo }) => assignedTo.id === userId)
    .map((task) => personText(task, formatter))
    .join(' ') || formatter.say(texts.noneOf, { person: name })

const isOf =
  ({ owner }: RiderRecords) =>
  ({ assignedTo }: Task) =>
    assignedTo.id === owner.id

const openTasksOf = (records: RiderRecords) =>
  records
    .teamTasks()
    .filter((task) => isOf(records)(task) && isOpenTask(task))
    .sort(byDueDate)

const listed = (open: Task[], formatter: Formatter) =>
  formatter.say(texts.tasks, {
    count: open.length,
    tasks: formatter.list(open.map((task) => taskText(task, formatter))),
  })

/** What the rider still has to do for his team until a day; nothing if that is nothing. */
export function tasksUntil(records: RiderRecords, formatter: Formatter, day: string) {
  const due = openTasksOf(records).filter(({ dueDate }) => dueDate && dueDate.slice(0, 10) <= day)
  return due.length ? listed(due, formatter) : undefined
}

/** What anyone of the team still has to do: "anything I need to fix on the bike?" may mean that, too. The most urgent comes first. */
export const tasksOfAll = (records: RiderRecords, formatter: Formatter) =>
  records
    .teamTasks()
    .filter(isOpenTask)
    .toSorted(
      (one, other) => taskPriorities.indexOf(other.priority) - taskPriorities.indexOf(one.priority),
    )
    .map((task) => personText(task, formatter))

/** Of all that the rider still has to do for his team until a day, what has the highest priority and is due first. */
export function mostUrgentTask(
  records: RiderRecords,
  formatter: Formatter,
  until: string,
): Answer | undefined {
  const { say } = formatter
  const [first, ...others] = openTasksOf(records)
    .filter(({ dueDate }) => dueDate && dueDate.slice(0, 10) <= until)
    .toSorted(
      (one, other) => taskPriorities.indexOf(other.priority) - taskPriorities.indexOf(one.priority),
    )
  return first
    ? {
        head: say(texts.mostUrgent, {
          task: taskText(first, formatter),
          priority: say(priorityTexts[first.priority]),
        }),
        facts: others.map((task) => taskText(task, formatter)),
      }
    : undefined
}

const givenToMe = anyOf([
  '(got|put|set|given?|gave|want(s|ed)?|asked|told|need(s|ed)?|left|assigned) (\\w+ )?me|(for|to) me|from me|off me',
  '(mir|mich|mi) (\\w+ ){0,4}(gegeben|aufgetragen|aufgebrummt|zugeteilt|eingeteilt|aufgedruckt|verpasst)|(von|fur) (mir|mich)',
  '(mi|mnie) (\\w+ )?(dal\\w*|zlecil\\w*|przydzielil\\w*|kazal\\w*|wpisal\\w*|wrzucil\\w*)|(dal|zlecil|przydzielil|kazal|wpisal|wrzucil)\\w* (mi|mnie)|(ode|dla|do) mnie|(chce|oczekuje) ode mnie',
  'me (ha|han) (\\w+ )?\\w+(ado|ido|to|cho)|me (puso|dio|encargo|dejo|mando|asigno|pidio|quiere|toca)|(para|de) mi',
])

/** "Have I got anything left to do, or will Ola moan?" */
const ofOwnDuty = anyOf([
  '(have|do|must|should) i',
  '(hab|habe|muss|soll) (ich|i)',
  '(czy|co) (\\w+ ){0,2}(mam|musze)',
  'tengo|me quedan?',
])

/** "Which tasks are still open?" is about those of everybody. */
const openOnes = anyOf([
  '(which|what|all|how many) (\\w+ ){0,3}(tasks|jobs|to ?dos) (\\w+ ){0,3}(open|left|outstanding|pending|undone)',
  '(welche|was fur|wie ?viele) (\\w+ )?(aufgaben|to ?dos) (\\w+ ){0,3}(offen|ubrig)',
  '(jakie|ktore|ile) (\\w+ )?zadan\\w* (\\w+ ){0,3}(otwart\\w+|zostal\\w*|niezrobion\\w+)',
  '(que|q|cuales|cuantas) (\\w+ )?tareas (\\w+ ){0,3}(abiertas|pendientes|quedan|faltan)',
])

const onDuty = anyOf([
  '(have|has|had|got|need(s|ed)?|supposed) to (do|fix|sort|get|bring|buy|repair|organi[sz]e|book)|(has|have) (\\w+ ){1,3}(still |anything )?(open|left to do)',
  '(muss|musste|soll|sollte) (\\w+ ){1,6}(machen|erledigen|besorgen|reparieren|richten|organisieren|kaufen|mitbringen)|noch zu (tun|erledigen)|hat (\\w+ ){1,4}(offen|zu tun|zu erledigen)',
  '(musi|mial\\w*|ma) (\\w+ ){0,3}(zrobic|naprawic|zalatwic|kupic|ogarnac|przywiezc)|ma (\\w+ ){0,4}do zrobienia',
  '(tiene|tenia|debe|debia) (que )?(\\w+ )?(hacer|arreglar|comprar|traer|reservar|preparar)|le queda\\w* (\\w+ )?(por|que) hacer',
])

/** "What did Jan have to fix?" names somebody of the team and his duty; "Jan has to fix the fairing" only tells of it. */
export function asksTasksOf(records: RiderRecords, message: string) {
  const mates = records.teamMembers().filter(({ userId }) => userId !== records.owner.id)
  return clausesOf(message)
    .filter(startsAsking)
    .map(plain)
    .some(
      (clause) =>
        onDuty.test(clause) &&
        mates.some(({ name }) => clause.split(' ').some((word) => isCalled(name, word))),
    )
}

/** The open tasks of the rider, or who in the team does what. */
export const tasksToDo: Answering = (records, formatter, { text }) => {
  const { say, day } = formatter
  if (records.owner.grant) return { head: say(garageTexts.closed) }
  const all = records.teamTasks()
  const isMine = isOf(records)
  const open = openTasksOf(records)
  const done = all.find((task) => isMine(task) && task.completedAt)
  const mine = open.length ? listed(open, formatter) : say(texts.noTasks)
  const asked = named(all, text)
  const said = plain(text).split(' ')
  const isNamed = ({ userId, name }: TeamMember) =>
    userId !== records.owner.id && said.some((word) => isCalled(name, word))
  const person = records.teamMembers().find(isNamed)
  const ofAll = all.filter(isOpenTask).sort(byDueDate)
  // "what has Ola got me down for?" asks for the own tasks
  // in Spanish, "mira" also opens a sentence
  const isOwnNamed = records
    .teamMembers()
    .some(
      ({ userId, name }) =>
        userId === records.owner.id && said.slice(1).some((word) => isCalled(name, word)),
    )
  const isForMe = isOwnNamed || [givenToMe, ofOwnDuty].some((words) => words.test(plain(text)))
  const isOfPerson = !!person && !isForMe && !(asked && isOpenTask(asked))
  if (isOfPerson) return { head: tasksOf(person, ofAll, formatter), facts: [mine] }
  const others = ofAll.filter((task) => !isMine(task)).map((task) => personText(task, formatter))
  if (openOnes.test(plain(text)) && !isForMe && !asksOfSelf(plain(text)))
    return { head: [mine, ...others].join(' '), isOfAll: true }
  // "how much fuel, and who buys it?" asks for nothing else
  if (asked && !isMine(asked) && isOpenTask(asked))
    return {
      head: personText(asked, formatter),
      facts: [!!asked.description && plainly(asked.description)],
    }
  // "who fixes the fairing?", where the task has its title in another language
  const nuances = nuancesIn(text)
  const isForPerson = !asked && ofAll.length > 0 && nuances.has('whoDoes')
  const origins = open.map(({ title, createdBy, priority }) =>
    say(texts.from, { title, person: createdBy.name, priority: say(priorityTexts[priority]) }),
  )
  const head =
    nuances.has('fromWhom') && origins.length
      ? `${origins.join('; ')}. ${mine}`
      : isForPerson
        ? ofAll.map((task) => personText(task, formatter)).join(' ')
        : asked?.completedAt
          ? say(texts.done, { title: asked.title, day: day(asked.completedAt) })
          : mine
  return {
    head,
    facts: [
      !head.endsWith(mine) && mine,
      ...(head.startsWith(origins.join('; ')) ? [] : origins),
      ...new Set(
        [...(asked ? [asked] : []), ...open].map(
          ({ description }) => !!description && plainly(description),
        ),
      ),
      done && done !== asked && say(texts.done, { title: done.title, day: day(done.completedAt!) }),
    ],
  }
}

const wordsOfRole = {
  MANAGER: 'teamManager',
  MECHANIC: 'teamMechanic',
} satisfies Partial<Record<TeamRole, Nuance>>

/** Who belongs to the team, or who has the role that a question names. */
export const teamMates: Answering = (records, formatter, { text }) => {
  const { say, list } = formatter
  if (records.owner.grant) return { head: say(garageTexts.closed) }
  const all = records.teamMembers()
  if (!all.length) return { head: say(texts.noTeam) }
  const nuances = nuancesIn(text)
  const roles = Object.entries(wordsOfRole).flatMap(([role, word]) =>
    nuances.has(word) ? role : [],
  )
  const meant = all.filter(({ role }) => roles.includes(role))
  const namesOf = (some: TeamMember[]) =>
    list(some.map(({ name, role }) => `${name} (${say(roleTexts[role])})`))
  const whole = say(texts.members, { count: all.length, names: namesOf(all) })
  return meant.length
    ? { head: `${namesOf(meant)}.`, facts: [whole] }
    : { head: roles.length ? `${say(texts.noSuchRole)} ${whole}` : whole }
}

/** How far ahead an answer looks. */
const daysAhead = 60
const mostListed = 4

const wordsOfType = {
  TRAVEL: 'departure',
  MEETING: 'meeting',
  TEST_DAY: 'testDay',
  RACE: 'teamRace',
} satisfies Partial<Record<CalendarEventType, Nuance>>

/** What a question about the calendar means: one date by its title, those of a kind, or all. */
function datesMeant(planned: TeamDate[], text: string) {
  const nuances = nuancesIn(text)
  const isOfType = ({ type }: TeamDate) =>
    Object.entries(wordsOfType).some(([one, words]) => one === type && nuances.has(words))
  const ofType = planned.filter(isOfType)
  const one = named(ofType.length ? ofType : planned, text)
  return one ? [one] : ofType.length ? ofType : planned
}

/** From when to when: "18:00 – 19:00", with the day of the end if that is another one. */
export function clockOf(
  { startDate, endDate, allDay }: TeamDate,
  timeZone: string | undefined,
  { tag, day }: Formatter,
) {
  if (!timeZone || allDay) return ''
  const clock = new Intl.DateTimeFormat(tag, { timeStyle: 'short', timeZone })
  const dates = new Intl.DateTimeFormat(tag, { dateStyle: 'short', timeZone })
  const [start, end] = [new Date(startDate), new Date(endDate ?? startDate)]
  const isOneDay = dates.format(start) === dates.format(end)
  return [
    clock.format(start),
    end > start &&
      [!isOneDay && day(end.toISOString()), clock.format(end)].filter(Boolean).join(', '),
  ]
    .filter(Boolean)
    .join(' – ')
}

/** What comes next in the team's calendar, or when that is what the question names. */
export const teamPlans: Answering = async (records, formatter, { text, scope }) => {
  const { say, day } = formatter
  if (records.owner.grant) return { head: say(garageTexts.closed) }
  const all = await records.teamCalendar(daysAhead)
  const range = scope?.coming
  const inRange = all.filter(
    ({ startDate }) =>
      !range || (startDate.slice(0, 10) >= range.from && startDate.slice(0, 10) <= range.to),
  )
  const planned = inRange.length ? inRange : all
  // a date without a time zone has that of the others, as a team mostly stays in one
  const usualZone = all.find(({ timeZone }) => timeZone)?.timeZone
  const textOf = (event: TeamDate) =>
    [
      say(texts.planned, { title: event.title, day: day(event.startDate) }),
      clockOf(event, event.timeZone ?? usualZone ?? undefined, formatter),
      event.track?.name,
      event.customLocation,
    ]
      .filter(Boolean)
      .join(', ')
  if (!planned.length) return { head: say(texts.nothingPlanned) }
  const named = datesMeant(planned, text)
  // "the next race" may be several of one day
  const isNext = (['next', 'nextOne'] satisfies Topic[]).some((one) => topicsIn(text).has(one))
  const first = named[0]!.startDate.slice(0, 10)
  const meant = named
    .filter(({ startDate }) => !isNext || startDate.slice(0, 10) === first)
    .slice(0, mostListed)
  return {
    head: meant.map(textOf).join('; '),
    facts: [
      ...meant.map(({ description }) => !!description && plainly(description)),
      ...all
        .filter((event) => !meant.includes(event))
        .slice(0, mostListed)
        .map(textOf),
    ],
  }
}
