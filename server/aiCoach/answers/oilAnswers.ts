/** Answers about the engine oil: which one, when it was changed, and when it is due. */

import type { MaintenanceRecord } from '@/contract/maintenance'
import { convertDistance } from '@/contract/units'
import { plain } from '../../lib/plainText'
import { type Answering, type Asked, saidIn } from './answerParts'
import { asksEngineHours, engineHours, withoutHours } from './bikeSheet'
import { doneOn, notNoted } from './costs'
import { eventToRide, kmAtEvent } from './eventFigures'
import { lastFitting } from './fittedParts'
import { motorcycleTexts as texts } from './motorcycleTexts'
import { asksForEnough, inStock } from './stockAnswers'
import { type PartKind, partKindsIn } from './partAnswers'
import { asksOilAmount } from '../questions/oilAmount'
import { anyOf } from '../questions/askingHow'
import type { Formatter } from '../formatter'
import { nuancesIn, type Topic } from '../questions/topics'
import { jobPrices } from './jobPrices'
import { bikeName, eventText, jobNames } from './recordNames'
import { kmPerDay } from './sessionFigures'
import { sinceThen } from './workDone'
import { dueOnAll, partDue } from './workDue'

/**
 * Any of these turns a question about the last change into one about its cost, unless it names a
 * part.
 */
const prices: Topic[] = ['fee', 'priced', 'charged']

/**
 * Naming one of these keeps a question with the oil answers; `lastOilChange` then puts the filter
 * first.
 */
const oilKinds: PartKind[] = ['oilFilter', 'filter']

/** Wraps an answer about the oil: in the same breath riders ask about other parts, too. */
const aboutOil =
  (answer: Answering): Answering =>
  async (records, formatter, asked) => {
    // One part of another kind is enough to hand over the whole question, even if the oil filter
    // is named beside it. The wrapped answer is then never worked out.
    if (partKindsIn(asked.text).some((kind) => !oilKinds.includes(kind)))
      return partDue(records, formatter, asked)
    // Asked for the interval, the answer leads with it, and its former head becomes the first
    // fact. Without oil data it stays as it was told.
    const told = await answer(records, formatter, asked)
    const oil = records.oilOf(asked.id)
    if (!oil || !nuancesIn(asked.text).has('interval')) return told
    const bike = bikeName(records.motorcycle(asked.id))
    const interval = formatter.distance(convertDistance(oil.interval, oil.unit, 'km'))
    const head = formatter.say(texts.oilInterval, { bike, interval })
    return { ...told, head, facts: [told.head, ...(told.facts ?? [])] }
  }

/** "Do I have enough oil for the change?" is about the shelf. */
const isOfShelf = (asked: Asked) =>
  (saidIn(asked).has('own') || saidIn(asked).has('stock')) && asksForEnough(asked)

/** "When did I change the oil?" looks back, "when must it be changed?" doesn't. */
const wasChanged =
  /\b(did i|have i|had i|i changed|hab\w* ich|wurde|(wy|z)mieni(al|l)[eay]m|(wy|z)mieniany|cambie|hice|puse|se hizo)\b/

/**
 * Asking for the reading counts like asking when, but `oilChange` still wants a verb that looks
 * back.
 */
const atWhatReading = /\b(at (what|how many)|bei (wie|welch)\w*|przy (jakim|ilu)|a cuantos)\b/

/** The answer about the next oil change, or about the last one if the question looks back. */
export const oilChange: Answering = (records, formatter, asked) =>
  isOfShelf(asked)
    ? inStock(records, formatter, asked)
    : asked.scope?.nuances.has('whichBike') || asked.scope?.said.has('bikes')
      ? { head: dueOnAll(records, formatter) }
      : (saidIn(asked).has('when') || atWhatReading.test(plain(asked.text))) &&
          wasChanged.test(plain(asked.text))
        ? lastOilChange(records, formatter, asked)
        : oilChangeDue(records, formatter, asked)

/**
 * Tested on the output of `plain`, so the words stand here without accents.
 */
const tillSeason = anyOf([
  '(until|till|til|to|by|before|over|through|next|start of) (the )?(\\w+ )?(spring|winter|season|year)',
  '(bis|uber|vorm|zum|nachste\\w*) (\\w+ ){0,3}(\\w*saison\\w*|fruhling|fruhjahr|winter|jahr)',
  '(do|przez|przed|na) (\\w+ )?(wiosn\\w+|zim\\w+|sezon\\w*|nowego roku)',
  '(hasta|en|para|antes de(l)?|durante) (el |la )?(\\w+ de (la )?)?(primavera|invierno|temporada|ano que viene)',
])
/**
 * Many of these are everyday words, such as "or" and "czy", so they count only together with a
 * match of `tillSeason`.
 */
const lasting = anyOf([
  'last|lasts|do|enough|ok|fine|good|or (should|do|shall)|wait|leave|hold',
  'reicht?|langt|halt|geht( sich)?|aus|passt|oder|warten|lassen',
  'wystarcz\\w*|starcz\\w*|wytrzyma\\w*|czy|poczeka\\w*|zostawi\\w*',
  'aguant\\w+|llega|dura|basta|vale|o|esper\\w+|dej\\w+',
])

/** "Will the oil do until the season starts?": it ages without a kilometre ridden. */
function lastsTillSeason(
  { lastDate }: { lastDate: string },
  { asked: { text }, today }: { asked: Asked; today: string },
  { say, day }: Formatter,
) {
  const said = plain(text)
  if (!tillSeason.test(said) || !lasting.test(said)) return undefined
  // The same day a year on: "2025-04-10" gives "2026-04-10". The slice drops any time of day, and
  // dates in this form compare correctly as strings. An oil change exactly one year ago already
  // counts as too old, since `inYear` must be later than today.
  const inYear = `${Number(lastDate.slice(0, 4)) + 1}${lastDate.slice(4, 10)}`
  return inYear > today
    ? say(texts.lastsTillSeason, { day: day(inYear) })
    : say(texts.olderThanYear)
}

/**
 * Both `oilChangeDue` and `lastOilChange` build on this answer. The latter takes the first fact as
 * the text of the last change, so `texts.last` must stay in front. The two early answers have no
 * facts, which tells it that no change is known.
 */
const nextOilChange: Answering = (records, formatter, asked) => {
  const { id } = asked
  const { say, distance, day } = formatter
  const bike = bikeName(records.motorcycle(id))
  const oil = records.oilOf(id)
  if (!oil) return { head: say(texts.closed, { bike }) }
  if (!oil.lastDate)
    return {
      head: say(texts.noOilChange, {
        bike,
        odometer: distance(oil.lastOdometer),
        due: distance(oil.odometer + oil.leftKm),
        now: distance(oil.odometer),
      }),
      next: say(texts.changeUnknown),
    }
  const event = eventToRide(records, asked.scope)
  const perDay = kmPerDay(records.sessions().filter(({ motorcycleId }) => motorcycleId === id))
  // Without an event nothing is needed, so whatever is left above zero is enough.
  const needed = event ? kmAtEvent(records, event) : 0
  // Zero kilometres left is overdue already.
  const isOverdue = oil.leftKm <= 0
  // The record of that very day gives `doneOn` its details; if none has the same date, the bare
  // day is told.
  const change = records
    .maintenanceOf(id)
    .find(({ type, date }) => type === 'OIL_CHANGE' && date === oil.lastDate)
  // `leftKm` turns negative once the change is overdue: at 12,000 km with -300 left, it was due at
  // 11,700. The sentence itself gets the 300 without its sign.
  const known = {
    odometer: distance(oil.odometer + oil.leftKm),
    event: event ? eventText(event, formatter) : '',
    distance: distance(needed),
  }
  const isEnough = oil.leftKm >= needed
  const due = say(isOverdue ? texts.overdue : texts.due, {
    ...known,
    bike,
    left: distance(Math.abs(oil.leftKm)),
  })
  const next = isOverdue
    ? say(texts.changeNow)
    : event && say(isEnough ? texts.enough : texts.changeBefore, known)
  // The age of the oil matters only if the kilometres suffice; otherwise the due text and the
  // advice already settle it.
  const tillThen =
    !isOverdue && isEnough
      ? lastsTillSeason({ lastDate: oil.lastDate }, { asked, today: records.today }, formatter)
      : undefined
  // "will it last until Brno?"
  const isUntilThen = !!event && !isOverdue && saidIn(asked).has('endure')
  // What answers the question directly goes before the due text. `next` is dropped if it has moved
  // into the head, so that it isn't said twice.
  return {
    head: tillThen ? `${tillThen} ${due}` : isUntilThen ? `${next} ${due}` : due,
    facts: [
      say(texts.last, {
        day: change ? doneOn(records, change, formatter) : day(oil.lastDate),
        odometer: distance(oil.lastOdometer),
        interval: distance(convertDistance(oil.interval, oil.unit, 'km')),
      }),
      sinceThen(records, id, oil.lastOdometer, formatter),
      perDay !== undefined && say(texts.perDay, { distance: distance(perDay) }),
    ],
    next: isUntilThen || tillThen ? undefined : next,
  }
}

/**
 * `withoutHours` works on the due answer itself, before `aboutOil` may put the interval in front.
 */
const oilChangeDue = aboutOil(async (records, formatter, asked) =>
  withoutHours(asked.text, await nextOilChange(records, formatter, asked), formatter),
)

/** The same answer as `nextOilChange`, but with the date of the last oil change first. */
export const lastOilChange = aboutOil(async (records, formatter, asked) => {
  const isPrice = prices.some((topic) => saidIn(asked).has(topic))
  if (isPrice && asked.scope && !partKindsIn(asked.text).length)
    return jobPrices(records, formatter, asked.scope)
  if (isOfShelf(asked)) return inStock(records, formatter, asked)
  const due = await nextOilChange(records, formatter, asked)
  // `aboutOil` has sent questions about other parts away, so only a filter can be named here. The
  // oil change follows as the last fact.
  if (partKindsIn(asked.text).some((kind) => oilKinds.includes(kind))) {
    const filter = await lastFitting(records, formatter, asked)
    return { ...filter, facts: [...(filter.facts ?? []), due.facts?.[0]] }
  }
  // The head about the next change moves down to the facts, and the first fact moves up. The
  // default covers an answer without facts.
  const { head, facts: [last, ...facts] = [], next } = due
  // The first record is taken as the latest, so this counts on `maintenanceOf` listing the newest
  // first.
  const [change] = records.maintenanceOf(asked.id).filter(({ type }) => type === 'OIL_CHANGE')
  const oil = change && oilOf(change)
  const bike = bikeName(records.motorcycle(asked.id))
  const used = oil ? ` ${formatter.say(texts.oilUsed, { bike, oil })}` : ''
  // "and how many hours ago was that?"
  const since = asksEngineHours(asked.text)
    ? await engineHours(records, formatter, { id: asked.id, from: change?.date.slice(0, 10) })
    : undefined
  // Without both the text and the record of a change there is nothing to look back on, and the due
  // answer explains that.
  return last && change
    ? {
        head: [`${last}.${used}${notNoted(saidIn(asked), change, formatter)}`, since?.head]
          .filter(Boolean)
          .join(' '),
        facts: [head, ...facts],
        next,
      }
    : due
})

/** Whether a spare part is oil, and not an oil filter. */
const isOil = (name: string) =>
  /\b(oil|olej\w*|ol|motorol|aceite)\b/.test(plain(name)) && !/\bfiltr|\bfilter/.test(plain(name))

/**
 * "Engine oil 10W-40, 4 l" becomes "Engine oil 10W-40": the grade stays because no unit of volume
 * follows its numbers. Brackets around the size go with it.
 */
const packSize = /[\s,]*\(?\b\d+([.,]\d+)?\s*(l|ml|lit\p{L}+)\b\)?/iu

/** "Engine oil 10W-40": neither the bottles booked nor their size tell how much went in. */
const oilOf = ({ sparePartUsages }: MaintenanceRecord) =>
  sparePartUsages
    .find(({ sparePart }) => isOil(sparePart.name))
    ?.sparePart.name.replace(packSize, '')

export const whatOil: Answering = (records, formatter, asked) => {
  const { id, text } = asked
  if (asksEngineHours(text)) return engineHours(records, formatter, asked)
  const { say, day, distance } = formatter
  const motorcycle = records.motorcycle(id)
  const bike = bikeName(motorcycle)
  const model = `${motorcycle.bikeMake} ${motorcycle.bikeModel}`
  const changes = records.maintenanceOf(id).filter(({ type }) => type === 'OIL_CHANGE')
  // Each change offers its oil part, else its description, else its notes. If the latest has none
  // of them, an older change names the oil, while `last` still gives the date.
  const oil = changes
    .map((change) => oilOf(change) ?? change.description ?? change.notes)
    .find(Boolean)
  const [last] = changes
  const stocked = records.shelf().filter(({ name, quantity }) => isOil(name) && quantity > 0)
  // Stays undefined without a change, and leaves out a reading that is missing or zero.
  const changed =
    last &&
    `${say(texts.lastJob, { job: say(jobNames.OIL_CHANGE), day: day(last.date) })}${last.odometer ? `, ${distance(last.odometer)}` : ''}`
  const isWhen = saidIn(asked).has('when') || saidIn(asked).has('mounted')
  // The amount is a topic only if the oil is known. The whole message is tested as well as the
  // text, as either may carry the question.
  const isAmount = !!oil && [text, asked.message ?? ''].some(asksOilAmount)
  const known = oil ? say(texts.oilUsed, { bike, oil }) : say(texts.oilUnknown, { bike })
  return {
    head: isAmount
      ? say(texts.oilAmount, { bike })
      : isWhen && changed
        ? `${known} ${changed}.`
        : known,
    facts: [
      isAmount && known,
      !isWhen && changed,
      ...stocked.map(({ name, quantity }) => say(texts.onShelf, { part: name, quantity })),
    ],
    next: isAmount ? say(texts.checkOil) : say(oil ? texts.sameOil : texts.noteOil, { model }),
  }
}
