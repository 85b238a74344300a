/** Answers about preparing for an event: what is still missing, the work on the motorcycle, and what to pack. */

import type { Event, EventChecklistItem } from '@/contract/events'
import { plain } from '../../lib/plainText'
import { type Answering, bestText } from './answerParts'
import { cornerFacts } from './cornerAnswers'
import { plannedTires } from './eventEquipment'
import { daysUntil, kmAtEvent, weatherFact } from './eventFigures'
import { clashOf } from './clashes'
import { asPlanned, dayOf } from './eventAsked'
import { eventHistory, whileAhead } from './eventHistory'
import { eventTexts as texts } from './eventTexts'
import type { FigureAnswering } from './figureAnswers'
import { type Formatter, plainly } from '../formatter'
import { isOver, type Scope } from '../questions/scope'
import { topicsIn } from '../questions/topics'
import { oilChange } from './oilAnswers'
import { bikeName, eventText } from './recordNames'
import type { RiderRecords } from '../riderRecords'
import { quickest } from './sessionFigures'
import { tireName } from './tireRecords'
import { tasksUntil } from './teamAnswers'
import { ridesAt, trackTips } from './trackAnswers'
import { dueOnAll, jobsToDo, openPoints, partsAttention, partsToBuy } from './workDue'
import { workIn } from './workThen'

/** The motorcycle that the rider asks about or plans for an event, otherwise his only one. */
function bikeFor(records: RiderRecords, eventId: string, scope?: Scope) {
  const planned = records.equipmentOf(eventId)?.motorcycleId
  const isMeant = scope && (scope.category === 'motorcycle' || planned)
  const meant = isMeant ? (scope.related.motorcycle ?? planned) : planned
  const bikes = records.motorcycles()
  return bikes.find(({ id }) => id === meant) ?? (bikes.length === 1 ? bikes[0] : undefined)
}

/** An event by its name, which tells whether it is still to be booked. */
const nameAhead = (records: RiderRecords, event: Event<string>, formatter: Formatter) =>
  eventText(records.comingEvents().find(({ id }) => id === event.id) ?? event, formatter)

/** The reason why the rider can't ride at an event yet, and what to do about it. */
function stopperOf(records: RiderRecords, event: Event<string>, formatter: Formatter) {
  const { say } = formatter
  const name = eventText(event, formatter)
  const ahead = nameAhead(records, event, formatter)
  if (records.sees('motorcycles') && !bikeFor(records, event.id))
    return { text: say(texts.noBike, { event: ahead }), next: say(texts.planBike, { event: name }) }
  if (!records.sees('tires')) return undefined
  const { tires, worn } = plannedTires(records, event)
  if (!tires.length)
    return {
      text: say(texts.noTires, { event: ahead }),
      next: say(texts.chooseTires, { event: name }),
    }
  const tire = worn && tireName(worn.tire)
  return tire
    ? { text: say(texts.tiresWorn, { event: ahead, tire }), next: say(texts.packTire, { tire }) }
    : undefined
}

/** Without a list of its own, what the rider always takes along is still open. */
function openItems(records: RiderRecords, eventId: string) {
  const own = records.checklistOf(eventId)
  const items = own.length ? own : records.usualChecklist()
  return { isUsual: !own.length, open: items.filter(({ isChecked }) => !isChecked) }
}

const prepare: Answering = async (records, formatter, { id, corners, scope }) => {
  const { say, list } = formatter
  const event = records.event(id)
  const days = daysUntil(event, records.today)
  const bike = bikeFor(records, id, scope)
  const stopper = stopperOf(records, event, formatter)
  const name = stopper ? eventText(event, formatter) : nameAhead(records, event, formatter)
  const jobs = bike ? jobsToDo(records, bike.id, kmAtEvent(records, event), formatter) : []
  const { open, isUsual } = openItems(records, id)
  const isWithoutSetup = !!bike && records.sees('setups') && !records.equipmentOf(id)?.setupId
  const noted = cornerFacts(records, formatter, event.trackId, corners)
  const [item] = open
  const toPack =
    item &&
    say(isUsual ? texts.usualOpen : texts.open, {
      items: list(open.slice(0, 5).map((one) => one.name)),
    })
  const when = say(days ? texts.daysLeft : texts.running, { event: name, days })
  const parts = bike ? partsToBuy(records, bike.id, formatter) : []
  // whoever asks what is left to do reads all of it at once
  const isAsked = !!scope && days > 0
  return {
    head: [
      stopper?.text ?? when,
      isWithoutSetup && say(texts.setupOpen),
      !days && toPack && `${toPack}.`,
      tasksUntil(records, formatter, dayOf(event.startDate)),
      isAsked && toPack && `${toPack}.`,
      ...(isAsked ? parts.map((one) => `${one}.`) : []),
      clashOf(records, event, formatter),
    ]
      .filter(Boolean)
      .join(' '),
    facts: [
      stopper && when,
      ...jobs,
      !!days && !isAsked && toPack,
      weatherFact(await records.weatherOf(event), formatter),
      bestText(quickest(ridesAt(records, event.trackId)), formatter),
      // a list of what is left to do is long enough
      ...(isAsked ? [] : [...noted.lines, ...parts]),
    ],
    next:
      stopper?.next ??
      (jobs[0]
        ? say(texts.doFirst)
        : item
          ? say(texts.packFirst, { item: item.name })
          : (await trackTips(records, formatter, { id: event.trackId, corners, text: '' })).next),
  }
}

export const prepareEvent = whileAhead(prepare)

const beforeEvent: Answering = (records, formatter, asked) => {
  const { id, scope } = asked
  const { say, distance } = formatter
  const motorcycle = scope?.related.motorcycle
  const isOfOil = scope?.said.has('oil') || scope?.said.has('oilChange')
  if (motorcycle && isOfOil) return oilChange(records, formatter, { ...asked, id: motorcycle })
  const event = records.event(id)
  const name = eventText(event, formatter)
  const bike = bikeFor(records, id, scope)
  if (!bike)
    return {
      head: [
        say(texts.noBike, { event: name }),
        records.sees('maintenance') && dueOnAll(records, formatter),
      ]
        .filter(Boolean)
        .join(' '),
      next: say(texts.planBike, { event: name }),
    }
  // once it has begun, riders ask for what is due at all
  const hasBegun = (event.startDate ?? '').slice(0, 10) <= records.today
  if (scope && (hasBegun || scope.category !== 'event'))
    return partsAttention(records, formatter, { ...asked, id: bike.id })
  const km = kmAtEvent(records, event)
  const jobs = jobsToDo(records, bike.id, km, formatter)
  const known = { bike: bikeName(bike), event: name, count: jobs.length }
  const open = openPoints(records, event, formatter)
  const ofBike = say(jobs.length ? texts.bikeNeeds : texts.bikeReady, known)
  const parts = partsToBuy(records, bike.id, formatter)
  // where no service is due, the parts to buy are what is left to do
  const isOfParts = !!scope && !jobs.length && parts.length > 0
  const ofParts = isOfParts ? `${plainly(bikeName(bike))}: ${parts.join('. ')}.` : ''
  // the motorcycle comes first where it is named
  const lines = scope?.said.has('bike') ? [ofParts, ofBike, open] : [open, ofParts, ofBike]
  return {
    // the motorcycle comes first where it is named
    head: lines.filter(Boolean).join(' '),
    facts: [
      ...jobs,
      ...(isOfParts ? [] : parts),
      km > 0 && say(texts.willCover, { distance: distance(km) }),
    ],
    next: jobs.length ? say(texts.doFirst) : say(texts.padsAfter, { distance: distance(km) }),
  }
}

/** Once an event is over, the work that was done until then. */
const workUntilEvent: Answering = (records, formatter, asked) => {
  const day = dayOf(records.event(asked.id).startDate)
  const id = asked.scope?.related.motorcycle
  return id
    ? workIn(records, formatter, { ...asked, id }, { from: day, to: day })
    : eventHistory(records, formatter, asked)
}

export const eventMaintenance: Answering = (records, formatter, asked) =>
  (asked.scope ? whileAhead(beforeEvent, workUntilEvent) : whileAhead(beforeEvent))(
    records,
    formatter,
    asked,
  )

/** The items of a checklist that a question names: "are the gloves packed?" asks for "Helmet and gloves". */
function itemsNamed(items: EventChecklistItem[], text: string) {
  const said = plain(text)
    .split(' ')
    .filter((word) => word.length > 3)
    .map((word) => word.slice(0, 5))
  return items.filter(({ name }) =>
    plain(name)
      .split(' ')
      .some((word) => said.some((one) => word.startsWith(one))),
  )
}

/** "What do I still have to pack?", but not "what is still open on the packing list?" */
const asksToLoad = (text: string) =>
  /\b(\w*pack(ed|en|t|e)?|load\w*|van|einlad\w*|(s|za)?pakowa\w*|zabrac|wziac|met(er|ido)|llevar\w*|cargar|furgo\w*)\b/.test(
    text,
  ) && !/list|lischt|lisc/.test(text)

/** "Did I forget to take anything back then?" */
const asksOfThen =
  /\b(then|back then|did i|forgot\w*|forget|was there|damals|vergess\w*|hab|habe|hob|wtedy|wowczas|zapomni\w*|odhaczyl\w*|zabral\w*|spakowal\w*|entonces|olvid\w*|deje|lleve|meti)\b/

/** "What's left on the list?", but not "what should I pack for two days?" */
const asksOpenOnes =
  /\b(still|left|open|missing|havent|checklist|noch|offen\w*|fehlt|ubrig|jeszcze|zosta\w*|brakuje|falta\w*|queda\w*|pendiente|todavia|aun)\b/

/**
 * The items of the event's checklist: those that aren't ticked off yet, then the others. Before it has any, the list
 * that the rider keeps for all events answers.
 */
export const whatToPack: Answering = (records, formatter, { id, text }) => {
  const { say, list } = formatter
  const own = asPlanned(records, records.event(id))
  const event = eventText(own, formatter)
  const items = records.checklistOf(id)
  const namesOf = (some: Pick<EventChecklistItem, 'name'>[]) => list(some.map(({ name }) => name))
  if (!items.length) {
    const usual = records.usualChecklist()
    const left = usual.filter(({ isChecked }) => !isChecked)
    const ticked = usual.filter(({ isChecked }) => isChecked)
    const isThen = isOver(own, records.today)
    // what is ticked off today tells nothing of an event that is over
    const isOfThen =
      asksOfThen.test(plain(text)) || (ticked.length > 0 && asksOpenOnes.test(plain(text)))
    if (usual.length && isThen && isOfThen)
      return {
        head: say(texts.noListThen, { event }),
        facts: [
          left.length > 0 && say(texts.usualNow, { items: namesOf(left) }),
          ticked.length > 0 && say(texts.packed, { items: namesOf(ticked) }),
        ],
      }
    // whoever asks again after it packs for the next one
    if (usual.length && isThen)
      return { head: say(texts.usualAlone, { items: namesOf(usual) }), isOfAll: true }
    return usual.length
      ? {
          head: ticked.length
            ? say(left.length ? texts.usualLeft : texts.usualPacked, {
                event,
                items: namesOf(left),
              })
            : say(texts.usualList, { event, items: namesOf(usual) }),
          facts: [ticked.length > 0 && say(texts.packed, { items: namesOf(ticked) })],
          next: say(texts.takeUsual),
        }
      : { head: say(texts.noChecklist, { event }), next: say(texts.fillChecklist) }
  }
  const open = items.filter(({ isChecked }) => !isChecked)
  const packed = items.filter(({ isChecked }) => isChecked)
  const asked = itemsNamed(items, text)
    .map(({ name, isChecked }) => say(isChecked ? texts.isPacked : texts.isOpen, { item: name }))
    .join(' ')
  const jobs = open.filter(({ category }) => category === 'at_track' || category === 'post_event')
  // what is done at the track is nothing to load into the van
  const isToLoad = jobs.length > 0 && asksToLoad(plain(text))
  const things = isToLoad ? open.filter((item) => !jobs.includes(item)) : open
  const left = things.length
    ? say(texts.toPack, { event, items: namesOf(things) })
    : say(isToLoad ? texts.nothingToPack : texts.allPacked, { event })
  const rest = isToLoad ? `${left} ${say(texts.jobsThere, { items: namesOf(jobs) })}` : left
  const done = packed.length > 0 && say(texts.packed, { items: namesOf(packed) })
  // the list may name it in another language than the question
  const isForOne = !asked && !!done && topicsIn(text).has('luggage')
  return {
    head: asked || (isForOne ? `${rest} ${done}.` : rest),
    facts: [!!asked && rest, !isForOne && done],
    next: open[0] && say(texts.packFirst, { item: open[0].name }),
  }
}

/** "What must I take along?" */
export const packedFor: FigureAnswering = (records, formatter, scope) =>
  whatToPack(records, formatter, {
    id: scope.related.event ?? scope.id,
    corners: [],
    text: 'pack',
    scope,
  })

/** "What's left on the list?" */
export const leftOnList: FigureAnswering = async (records, formatter, scope) => {
  const id = scope.related.event ?? scope.id
  const asked = { id, corners: [], text: 'checklist', scope }
  // a list has no morning
  return { ...(await whatToPack(records, formatter, asked)), isOfAll: true }
}

/** "Which of them is the most urgent?" */
export const mostUrgentToPack: FigureAnswering = async (records, formatter, scope) => {
  const told = await leftOnList(records, formatter, scope)
  return { ...told, head: `${told.head} ${formatter.say(texts.noPriorities)}` }
}

/** "And what have I ticked off?" */
export const tickedOnList: FigureAnswering = async (records, formatter, scope) => {
  const { say, list } = formatter
  const id = scope.related.event ?? scope.id
  const own = records.checklistOf(id)
  const items = own.length ? own : records.usualChecklist()
  const ticked = items.filter(({ isChecked }) => isChecked)
  const left = await leftOnList(records, formatter, scope)
  const done = say(texts.packed, { items: list(ticked.map(({ name }) => name)) })
  if (!items.length) return left
  return ticked.length
    ? { head: `${done}.`, facts: [left.head] }
    : { head: `${say(texts.noneTicked)} ${left.head}` }
}
