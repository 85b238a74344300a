/** Answers about the spare parts on the shelf. */

import { anyOf } from '../questions/askingHow'
import type { Motorcycle } from '@/contract/motorcycles'
import type { SparePart } from '@/contract/spareParts'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Answering, Asked } from './answerParts'
import { sumText } from './costs'
import { type Formatter, plainly } from '../formatter'
import { garageTexts } from './garageTexts'
import { partTexts as texts } from './partTexts'
import { bikeName } from './recordNames'
import type { RiderRecords } from '../riderRecords'
import { nuancesIn, topicsIn } from '../questions/topics'
import { makeOf, partKindsIn } from './partAnswers'
import { asTyped, notListed, partsMeant, storages } from './stockMeant'
import { suppliesIn, withoutSupplies } from './supplies'

/** A part with the motorcycle that it fits, unless it fits all. */
const partName = ({ name, motorcycle }: SparePart) =>
  motorcycle
    ? `${name} (${motorcycle.nickname || `${motorcycle.manufacturer} ${motorcycle.model}`})`
    : name

export const partList = (parts: SparePart[], { list }: Formatter) =>
  list(parts.map((part) => `${partName(part)}: ${part.quantity}`))

/** Parts of which there are too few, with how many there should be. */
export const shortList = (parts: SparePart[], { list, say }: Formatter) =>
  list(
    parts.map((part) =>
      say(texts.short, {
        part: partName(part),
        count: part.quantity,
        least: part.minQuantity ?? 1,
      }),
    ),
  )

/** The same with the place and the price of each, and who made it. */
const partDetails = (parts: SparePart[], { list, say, money }: Formatter) =>
  list(
    parts.map((part) => {
      const { location, unitCost, currency, manufacturer, partNumber, status, supplier } = part
      // Only an unknown price is left out; a price of 0 is told.
      const price = unitCost === null ? '' : say(texts.each, { price: money(unitCost, currency) })
      const make = makeOf({ manufacturer, partNumber })
      // The supplier is named only for a part on order, behind the word for it, and that word
      // stands alone if no supplier is entered.
      const ordered =
        status === 'ORDERED' && [say(texts.ordered), supplier].filter(Boolean).join(': ')
      const known = [ordered, location, price, make].filter(Boolean).join(', ')
      // With nothing else known, `known` is an empty text and the brackets are left out with it.
      return `${partName(part)}: ${part.quantity}${known && ` (${known})`}`
    }),
  )

/** Those that there are before those that are used up. */
function detailsInStock(parts: SparePart[], formatter: Formatter) {
  const left = parts.filter(({ quantity }) => quantity > 0)
  const gone = parts.filter((part) => !left.includes(part))
  const told = (some: SparePart[], text: Texts) =>
    some.length > 0 && formatter.say(text, { parts: partDetails(some, formatter) })
  // A group with no parts gives no sentence, so a shelf where nothing is used up is told in one.
  return [told(left, texts.some), told(gone, texts.used)].filter(Boolean).join(' ')
}

/** More parts stand in a table. */
const mostInline = 3

/** What all that is on the shelf is worth. */
export const worthOfStock = (shelf: SparePart[], formatter: Formatter) =>
  formatter.say(garageTexts.worth, {
    amount: sumText(
      shelf.map(({ unitCost, quantity, currency }) => ({
        amount: (unitCost ?? 0) * quantity,
        currency,
      })),
      formatter,
    ),
  })

/** What it costs to have as many parts again as the rider wants to have. */
export const priceToFill = (missing: SparePart[], formatter: Formatter) =>
  sumText(
    missing.map(({ unitCost, currency, quantity, minQuantity }) => ({
      amount: (unitCost ?? 0) * Math.max(1, (minQuantity ?? 0) - quantity),
      currency,
    })),
    formatter,
  )

/**
 * The first row holds the headings. Names and places are what the rider typed and go through
 * `plainly`; a dash fills the cell of a part without a place.
 */
const tableOf = (parts: SparePart[], { say }: Formatter) => [
  [texts.part, texts.units, texts.place].map((word) => say(word)),
  ...parts.map((part) => [
    plainly(partName(part)),
    String(part.quantity),
    plainly(part.location ?? '–'),
  ]),
]

/**
 * Tested on plain text, so the words stand here without accents.
 */
const enough =
  /\b(enough|genug|reicht|ausreich\w*|wystarcz\w*|starczy|dosc|suficientes?|bastantes?|alcanzan?|llegan? para)\b/

export const asksForEnough = ({ text }: Pick<Asked, 'text'>) => enough.test(plain(text))

/** "Is that enough?": the last change tells how many it takes, else how many the rider wants to have. */
function enoughText(
  records: RiderRecords,
  { id }: Asked,
  parts: SparePart[],
  formatter: Formatter,
) {
  const { say } = formatter
  const [part] = parts
  // What the last change took comes from the records of this motorcycle and is looked up for the
  // first part only.
  const used = records.partsUsed(id).find(({ sparePartId }) => sparePartId === part?.id)
  // Real use goes before the wish: the minimum counts only if no change has used this part.
  const needed = used?.quantity ?? part?.minQuantity
  const last = used && say(texts.lastUse, { count: used.quantity })
  // A verdict needs exactly one part and a number to measure it by. Otherwise only the last use is
  // handed back, if there is one, and the caller tells the stock instead.
  if (!part || !needed || parts.length > 1) return { last }
  // Both measures must be met. With 2 on the shelf, 2 used at the last change and a minimum of 4,
  // the change would work out, but `isShort` still makes it too few.
  const verdict = part.quantity < needed || isShort(part) ? texts.tooFew : texts.isEnough
  return { verdict: say(verdict, { parts: partList(parts, formatter) }), last }
}

/** "Must I order pads?", "any pads left, or order some?" */
export const mustOrder = anyOf([
  '(must|should|need to|have to|do i|shall) (\\w+ ){0,2}(order|buy|restock)',
  'or (just )?(order|buy|restock)',
  '(musze|trzeba|trza|powinien\\w*|powinnam|mam|czy) (\\w+ ){0,3}((za|do)?mawiac|(za|do)mowic|kupic|kupowac|dokupic)',
  '(muss|soll|sollte) (\\w+ ){0,5}(nach)?(bestellen|kaufen)',
  'oder (\\w+ ){0,2}(nach)?(bestellen|kaufen)',
  '((tengo|hay|habria|tendria) (que|q|k|ke)( ir)?|toca|debo|deberia|necesito|hace falta) (\\w+ )?(pedir|comprar|encargar|pidiendo|comprando|encargando)',
  'o (\\w+ )?(pedir|pido|comprar|compro|encargar|encargo)(l[oa]s?)?',
])

/** "What are we missing in the garage?", but not "what is left in the trailer?" */
const lacking = anyOf(['missing|short of', 'fehl(t|en)', 'brak(uje|i)', 'falta|faltan'])

function orderText(parts: SparePart[], { say, list }: Formatter) {
  // A missing minimum counts as 1 here, so a part that is used up has to be ordered even if the
  // rider never set one. `isShort` takes it as 0 and wouldn't notice such a part.
  const short = parts.filter(({ quantity, minQuantity }) => quantity < (minQuantity || 1))
  const toOrder = short.filter(({ status }) => status !== 'ORDERED')
  // Parts that still have to be ordered push out the others. If all the short ones are on order,
  // those are told, and if nothing is short, all the parts are listed with their numbers.
  const meant = toOrder.length ? toOrder : short.length ? short : parts
  const told = meant.map((part) =>
    part.minQuantity
      ? say(texts.ofLeast, {
          part: partName(part),
          count: part.quantity,
          least: part.minQuantity,
        })
      : `${partName(part)}: ${part.quantity}`,
  )
  // Used when nothing is short: whether there is enough can be said only if at least one of the
  // parts has a minimum to compare with.
  const enough = parts.some(({ minQuantity }) => minQuantity) ? texts.noOrder : texts.noLeast
  const verdict = toOrder.length ? texts.order : short.length ? texts.isOrdered : enough
  return say(verdict, { parts: list(told) })
}

/**
 * Words for spares in general. `partsInStock` adds everything that fits the motorcycle when one of
 * them stands beside a named kind of part.
 */
const anySpares =
  /\b(spares|spare parts|parts|ersatzteile?n?|teile|czesci( zamienn\w+)?|repuestos|recambios|refacciones|piezas)\b/

/**
 * A part without a motorcycle fits them all. Given the motorcycle first, it returns the test to
 * hand to `filter`.
 */
const isFor =
  ({ id }: Motorcycle) =>
  ({ motorcycleId }: SparePart) =>
    !motorcycleId || motorcycleId === id

/** More kinds of parts than these are only counted before their table. */
const mostInHead = 10

/** What there is, each with its amount, and then what is used up: a part of which none is left is no spare. */
function stockText(parts: SparePart[], { say }: Formatter, bike?: Motorcycle) {
  // If the sentence names the motorcycle, its name isn't repeated behind each part.
  const nameOf = (part: SparePart) => (bike ? part.name : partName(part))
  const left = parts.filter(({ quantity }) => quantity > 0)
  const gone = parts.filter(({ quantity }) => quantity <= 0)
  const known = {
    bike: bike ? bikeName(bike) : '',
    count: left.length,
    parts: left.map((part) => `${nameOf(part)}: ${part.quantity}`).join('; '),
  }
  // Each pair holds the text for one motorcycle and the one for the whole shelf. None left, up to
  // 10 kinds, and more than 10 have their own pairs; only parts in stock count here, so 12 kinds
  // of which 3 are used up are still listed by name.
  const [ofBike, ofAll] = !left.length
    ? [texts.noneLeftFor, texts.noneLeft]
    : left.length <= mostInHead
      ? [texts.fitting, texts.some]
      : [texts.fittingMany, texts.someMany]
  // A used-up part that is already on its way is marked, so that nobody orders it twice.
  const usedUp = gone.map((part) =>
    part.status === 'ORDERED' ? `${nameOf(part)} (${say(texts.ordered)})` : nameOf(part),
  )
  return [
    say(bike ? ofBike : ofAll, known),
    gone.length > 0 && say(texts.usedUp, { parts: usedUp.join('; ') }),
  ]
    .filter(Boolean)
    .join(' ')
}

/** Those of which some are left first. */
const byStock = (parts: SparePart[]) =>
  parts.toSorted((one, other) => Number(other.quantity > 0) - Number(one.quantity > 0))

/** What fits a motorcycle: "which spares have I got for it, any pads?" */
function allFitting(shelf: SparePart[], bike: Motorcycle, formatter: Formatter): Answer {
  const { say } = formatter
  // Taken from the whole shelf, not from the parts that the question named, because it asks for
  // everything that fits.
  const parts = shelf.filter(isFor(bike))
  const ordered = parts.filter(({ status }) => status === 'ORDERED')
  return {
    head: stockText(parts, formatter, bike),
    facts: [ordered.length > 0 && say(texts.onOrder, { parts: partDetails(ordered, formatter) })],
    rows: parts.length ? tableOf(byStock(parts), formatter) : [],
  }
}

/**
 * Without a minimum a part isn't short, even at 0: the rider hasn't said that he wants any.
 */
export const isShort = ({ quantity, minQuantity }: SparePart) => quantity < (minQuantity ?? 0)

/** What a motorcycle is short of, with what is on its way, and what only others are short of. */
function shortageOf(
  records: RiderRecords,
  formatter: Formatter,
  { id, fitting }: { id: string; fitting: SparePart[] },
): Answer {
  const { say } = formatter
  const bike = bikeName(records.motorcycle(id))
  const isFitting = (part: SparePart) => fitting.some((one) => one.id === part.id)
  const missing = records.missingParts()
  // The missing parts are split by whether they fit this motorcycle; the others go into a fact and
  // don't blur the head.
  const own = missing.filter(isFitting)
  const others = missing.filter((part) => !isFitting(part))
  // Short parts that are already ordered are gathered separately, so that they can be told as
  // coming.
  const ordered = fitting.filter((part) => part.status === 'ORDERED' && isShort(part))
  // With nothing of its own missing, there are two cases: parts are short but on order, so there
  // is nothing to buy, or there is simply enough.
  const low = own.length
    ? say(texts.lowFor, { bike, parts: shortList(own, formatter) })
    : say(ordered.length ? texts.nothingToBuy : texts.enoughFor, { bike })
  const coming =
    ordered.length > 0 && say(texts.lowButOrdered, { parts: formatter.list(ordered.map(partName)) })
  // A full stop at the end of the first sentence is removed and set again, so that there is
  // exactly one before the next sentence, whichever text came first.
  return {
    head: coming ? `${low.replace(/\.$/, '')}. ${coming}` : low,
    facts: [others.length > 0 && say(texts.lowForOthers, { parts: shortList(others, formatter) })],
  }
}

/** "What do I have to order for it over the winter?" */
export function partsToOrder(records: RiderRecords, formatter: Formatter, id: string): Answer {
  // Checked before the shelf is read: a list that may not be seen must not look like an empty one.
  if (!records.sees('spareParts')) return { head: formatter.say(texts.closed) }
  const fitting = records.shelf().filter(isFor(records.motorcycle(id)))
  return { ...shortageOf(records, formatter, { id, fitting }), isOfAll: true }
}

const asksWhere = /\b(where|whereabouts|wo|gdzie|donde)\b/

/** "Where did I put the pads?" asks for their place before anything else. */
const placesOf = (parts: SparePart[], { say }: Formatter) =>
  parts
    .map((part) =>
      say(part.location ? texts.lies : texts.noPlace, {
        part: partName(part),
        place: part.location ?? '',
      }),
    )
    .join(' ')

/** "Is anything on order?", asked of a motorcycle for which nothing is. */
function orderedForOthers(records: RiderRecords, { id }: Asked, formatter: Formatter) {
  const ordered = records.shelf().filter(({ status }) => status === 'ORDERED')
  // Without a motorcycle, or with nothing on order at all, this is undefined and the caller says
  // that nothing is ordered.
  return id && ordered.length
    ? `${formatter.say(texts.noneOrderedFor, { bike: bikeName(records.motorcycle(id)) })} ${formatter.say(texts.onOrder, { parts: partDetails(ordered, formatter) })}`
    : undefined
}

/**
 * Answers for the parts that a question means, by a chain of cases in which the first that fits
 * returns. The order matters: access and an empty shelf come first, then parts that fit only other
 * motorcycles, then what to order, what is on its way, shortages, prices, and last the plain
 * stock. A case moved up would take questions away from those below it.
 */
const partsInStock: Answering = (records, formatter, asked) => {
  const { say } = formatter
  if (!records.sees('spareParts')) return { head: say(texts.closed) }
  const shelf = records.shelf()
  if (!shelf.length) return { head: say(texts.empty) }
  const said = topicsIn(asked.text)
  const nuances = nuancesIn(asked.text)
  const { parts, isForOthers, isOfSome, isOfBike, ofOtherEnd } = partsMeant(shelf, asked)
  const listed = (of: SparePart[]) => detailsInStock(of, formatter)
  // Parts were found for the other end of the motorcycle at most; they are offered as a fact,
  // while the head says that there are none of those asked for.
  if (!parts.length)
    return { head: say(texts.none), facts: [ofOtherEnd.length > 0 && listed(ofOtherEnd)] }
  const ofNeed =
    asksForEnough(asked) && isOfSome ? enoughText(records, asked, parts, formatter) : undefined
  // The verdict on whether it is enough replaces the details of the stock, and the last use
  // follows if it is known.
  const some = [ofNeed?.verdict ?? listed(parts), ofNeed?.last].filter(Boolean).join(' ')
  // Only for the shelf as a whole; a question that names certain parts goes on to the cases below.
  if (!isOfSome && (nuances.has('worth') || nuances.has('stockWorth')))
    return { head: worthOfStock(parts, formatter) }
  // Set if the question names a kind of part and also asks for spares in general; its table and
  // facts are then joined to the answer about the named kind.
  const all =
    isOfBike && isOfSome && anySpares.test(plain(asked.text))
      ? allFitting(shelf, records.motorcycle(asked.id), formatter)
      : undefined
  // Said first, so that the parts of another motorcycle aren't taken for a stock that fits this
  // one.
  if (isForOthers) {
    const bike = bikeName(records.motorcycle(asked.id))
    const none = say(texts.notForThis, { bike, parts: partDetails(parts, formatter) })
    return all ? { ...all, head: `${none} ${all.head}` } : { head: none }
  }
  // Narrowed to the parts that the question means, so a shortage elsewhere on the shelf isn't
  // mentioned.
  const missing = records.missingParts().filter(({ id }) => parts.some((part) => part.id === id))
  const isToOrder = mustOrder.test(plain(asked.text))
  // Named parts get a clear yes or no about ordering, with what is there as the fact behind it.
  if (isOfSome && isToOrder) return { head: orderText(parts, formatter), facts: [some] }
  if (all) return { ...all, head: `${some} ${all.head}` }
  const low = missing.length > 0 && say(texts.low, { parts: shortList(missing, formatter) })
  const ordered = parts.filter(({ status }) => status === 'ORDERED')
  if (nuances.has('onOrder') && !isToOrder) {
    if (ordered.length)
      return { head: say(texts.onOrder, { parts: partDetails(ordered, formatter) }) }
    return isOfSome
      ? { head: `${say(texts.notOrdered)} ${some}` }
      : { head: orderedForOthers(records, asked, formatter) ?? say(texts.noneOrdered) }
  }
  // A storage place turns a question about packing or shortage into one about what lies there,
  // unless it uses a word for lacking something.
  const isOfPlace = storages.some((storage) => nuances.has(storage))
  if (
    ((said.has('shortage') || isToOrder) && (!isOfPlace || lacking.test(plain(asked.text)))) ||
    (said.has('pack') && !isOfSome && !isOfPlace)
  ) {
    const isPrice = (['fee', 'priced', 'howMuch'] as const).some((topic) => said.has(topic))
    const price = low && isPrice && say(texts.toBuy, { amount: priceToFill(missing, formatter) })
    // A question about the motorcycle as a whole gets its own shortage apart from that of the
    // others. With a price asked it goes on, since `shortageOf` tells no sums.
    if (isOfBike && !isOfSome && !isPrice && asked.id)
      return shortageOf(records, formatter, { id: asked.id, fitting: parts })
    // For named parts the shortage leads and the stock follows as a fact; without a shortage the
    // stock itself is the head. For the whole shelf the price leads if it was asked, with the
    // missing parts behind it.
    return isOfSome
      ? { head: low || some, facts: [price, low && some] }
      : { head: price || low || say(texts.enough), facts: [price && low] }
  }
  if (nuances.has('dearest') || nuances.has('cheapest')) {
    // Parts without a price are left out, as they would otherwise count as 0 and come out
    // cheapest. Sorted upwards, the last is the dearest and the first the cheapest; if no part has
    // a price, the answer goes on below.
    const byPrice = parts
      .filter(({ unitCost }) => unitCost !== null)
      .toSorted((one, other) => (one.unitCost ?? 0) - (other.unitCost ?? 0))
    const found = byPrice.at(nuances.has('dearest') ? -1 : 0)
    if (found) return { head: listed([found]) }
  }
  if (parts.length > mostInline) {
    // Only when the question is about everything for the motorcycle is it handed to `stockText`,
    // whose text then says that the parts fit it.
    const isOfWhole = isOfBike && !isOfSome && !isOfPlace
    return {
      head: stockText(parts, formatter, isOfWhole ? records.motorcycle(asked.id) : undefined),
      facts: [low],
      rows: tableOf(byStock(parts), formatter),
    }
  }
  // A place helps only if there is something to fetch: as soon as one of the parts is used up, the
  // usual details are told, which show that.
  if (isOfSome && asksWhere.test(plain(asked.text)) && parts.every(({ quantity }) => quantity > 0))
    return { head: placesOf(parts, formatter), facts: [some] }
  // Said only if none of the parts has a number; if some have one, `partDetails` shows it anyway.
  const isNumberless = nuances.has('partNumber') && parts.every(({ partNumber }) => !partNumber)
  if (isNumberless) return { head: say(texts.noNumber), facts: [some] }
  // whether it is enough for two days in May is told by what is there now
  return ofNeed
    ? { head: some, facts: [!!ofNeed.verdict && listed(parts), low], isOfAll: true }
    : { head: some, facts: [low] }
}

/** "Any chain lube left?" */
function suppliesInStock(
  shelf: SparePart[],
  { text, message = text }: Asked,
  formatter: Formatter,
) {
  const named = suppliesIn(text)
  // Supplies are matched by their words in the name of the part, in the same plain form as the
  // question.
  const isOf = ({ words }: (typeof named)[number], part: SparePart) => words.test(plain(part.name))
  const listed = shelf.filter((part) => named.some((one) => isOf(one, part)))
  const missing = named.filter((one) => !shelf.some((part) => isOf(one, part)))
  // Things that aren't on the list are named as the rider typed them, if that can be found in the
  // message, otherwise in the plain form.
  const things = missing.map(({ said }) => asTyped(message, said) ?? said).join(', ')
  return [
    listed.length > 0 && formatter.say(texts.some, { parts: partDetails(listed, formatter) }),
    missing.length > 0 && formatter.say(texts.notListed, { things }),
  ].filter((sentence) => typeof sentence === 'string')
}

/** What the spare parts list says of the kinds that a question names, else of all. */
export const inStock: Answering = async (records, formatter, asked) => {
  // A closed list counts as empty here, so no supply is called missing from it; `partsInStock`
  // then says that it is closed.
  const shelf = records.sees('spareParts') ? records.shelf() : []
  const supplies = shelf.length ? suppliesInStock(shelf, asked, formatter) : []
  // The supplies are cut out of the text once they are answered, so that their words don't lead
  // `partsInStock` to other parts.
  const text = supplies.length ? withoutSupplies(asked.text) : asked.text
  // With no kind of part and no oil left in the text, the supplies were all that was asked.
  // Without this exit the rest would be taken as a question about the whole shelf.
  const isOnlyOfThem = !partKindsIn(text).length && !topicsIn(text).has('oil')
  if (supplies.length && isOnlyOfThem) return { head: supplies.join(' ') }
  const others = await partsInStock(records, formatter, { ...asked, text })
  // The parts are told first and the supplies after them in the same head; facts and table come
  // from the parts alone.
  const told = { ...others, head: [others.head, ...supplies].join(' ') }
  const things = notListed(shelf, { ...asked, text })
  // Named things that aren't on the list are added only if other parts were found. If none were,
  // `partsInStock` has already said so, and it would be told twice.
  const isOfList = things.length > 0 && partsMeant(shelf, { ...asked, text }).parts.length > 0
  return isOfList
    ? {
        ...told,
        head: `${told.head} ${formatter.say(texts.notListed, { things: things.join(', ') })}`,
      }
    : told
}
