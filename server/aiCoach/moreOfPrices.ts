/** Follow-ups to costs and papers: what made a track day so dear, who sold the parts, until when the other document is valid. */

import { plain } from '../lib/plainText'
import { asksExpiry, documentsMeant } from './answers/documentAnswers'
import { dearestOfEvent } from './answers/eventCosts'
import { dayOf } from './answers/eventAsked'
import { eventsPriced } from './answers/eventPrices'
import { bikeMeant, namesTires } from './answers/costGroups'
import { jobPrices } from './answers/jobPrices'
import { jobsMeant, partKindsOf } from './answers/partAnswers'
import { priceOfMissing } from './answers/partsShort'
import { spending } from './answers/spendingAnswers'
import { asksSupplier, boughtFromSuppliers, suppliers } from './answers/suppliers'
import { tiresPerRide } from './answers/tiresPerRide'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { isPerLap, rateNamed } from './questions/rates'
import { namesOnly } from './questions/namesOnly'
import { ofMoney } from './questions/ofMoney'
import { topicsOf } from './questions/parsedQuestion'
import { withEverything } from './questions/pricesByWords'
import { scopeOf } from './questions/scope'
import { askedBefore } from './questions/toldBefore'
import { type Nuance, partKindNames, type Topic } from './questions/topics'
import type { Talk } from './talk'

/**
 * Kept apart by language, because each list is built into the pattern of its own language below.
 */
const dear = {
  en: '(pricey|expensive|dear|costly|much|steep)',
  de: '(teuer|kostspielig|viel)',
  pl: '(drog\\w*|drogo|duzo)',
  es: '(car[oa]s?|costos[oa])',
}
/**
 * A few words may stand between the question word and "so": in "what made it so pricey" there are
 * two, and English allows up to four.
 */
const whyDear = anyOf([
  `(what|why) (\\w+ ){0,4}so ${dear.en}`,
  `(warum|wieso|weshalb|was) (\\w+ ){0,5}so ${dear.de}`,
  `(dlaczego|czemu|co|skad) (\\w+ ){0,4}(tak|taki\\w*|tyle) ${dear.pl}`,
  `(por ?que|que) (\\w+ ){0,4}(tan) ${dear.es}`,
])

/** "What was my dearest track day?", "what made it so pricey?": its costs tell, and no record a reason. */
function reasonOfPrice(talk: Talk): Reply | undefined {
  // Answers with the costs of one event, which has to be clear from the earlier question: either
  // it asked for the dearest, or only one priced event fits it.
  const { records, formatter, question, before, now } = talk
  const told = whyDear.test(plain(question.text)) ? askedBefore(talk, before) : undefined
  const isOfMoney = !!told && ofMoney.some((topic) => told.scope.said.has(topic))
  const isDearest = !!told?.scope.nuances.has('dearest')
  // Past this line told is set, since both flags are false without it; the assertion below rests
  // on that.
  if (!isOfMoney && !isDearest) return undefined
  const { events } = eventsPriced(records, formatter, told!.scope)
  // Events that have begun come first in the choice; coming ones count only if none has begun yet.
  const begun = events.filter(({ startDate }) => dayOf(startDate) <= records.today)
  // An event without a price counts as 0 and sorts to the end: prices of 120, none and 310 give
  // 310, 120, none.
  const [dearest, ...others] = (begun.length ? begun : events).toSorted(
    (one, other) => (other.price ?? 0) - (one.price ?? 0),
  )
  // With several events and no word about the dearest, "it" could be any of them, so no reply is
  // given.
  if (!dearest || (others.length && !isDearest)) return undefined
  // The words, names and dates are emptied so that "what made it so pricey" can't narrow the
  // scope; the id of the event alone decides it.
  const scope = scopeOf(
    records,
    formatter,
    { category: 'event', id: dearest.id },
    { ...now, words: [], named: {}, dates: {} },
  )
  return {
    kind: 'figure',
    goesOn: true,
    answer: () => dearestOfEvent(records, formatter, scope),
  }
}

/**
 * Restocking follows only these labels, while the question about suppliers may also follow an
 * answer about suppliers.
 */
const ofLowStock = ['stock', 'stock_low']
const ofStock = [...ofLowStock, 'suppliers']
const bought = anyOf([
  'buy|bought|spend|spent|pay|paid|order(ed)?',
  'gekauft|ausgegeben|bezahlt|gezahlt|bestellt',
  '(kupil|wydal|zaplacil|zamowil)[ae]m',
  'compr\\w+|gast\\w+|pag\\w+|pedi\\w*',
])
const ofAmount: Topic[] = ['count', 'howMuch']
/** "Is anything on order?", "from who?" */
const fromWhom = anyOf([
  '^(and )?((from|with|at) (who|whom|where|which shop)|(who|where) (from|with))$',
  '^(und )?(von wem|bei wem|woher|wo)$',
  '^(a |i )?(od kogo|u kogo|skad|gdzie)$',
  '^(y )?(de quien|a quien|de donde|donde)$',
])

/** "Which parts are running out?", "where do I buy them?"; "who sells me the parts?", "how much did I buy there?" */
function moreOfSuppliers(talk: Talk): Reply | undefined {
  const { records, formatter, question, before, now } = talk
  const text = plain(question.text)
  const isAmount = bought.test(text) && ofAmount.some((topic) => topicsOf(now).has(topic))
  if (!isAmount && !asksSupplier(text) && !fromWhom.test(text.trim())) return undefined
  const told = askedBefore(talk, before)
  // "what does a set of pads cost?", "where did I buy them?"
  const isOfPart = !!told && !isAmount && partKindsOf(told.scope).length > 0
  // An earlier question that named a kind of part is enough for asking where it was bought,
  // whatever its label.
  if (!told || !(isOfPart || ofStock.includes(told.label))) return undefined
  // "There" in a question about an amount needs suppliers that were just told, so stock alone
  // isn't enough.
  if (isAmount && told.label !== 'suppliers') return undefined
  const answer = isAmount ? boughtFromSuppliers : suppliers
  return {
    kind: 'figure',
    goesOn: true,
    answer: () => answer(records, formatter, told.scope),
  }
}

/**
 * These words alone say nothing about costs, and the price words below nothing about buying. Both
 * must match: "what would it cost to fill those back up" has "cost" and "fill those".
 */
const restock = anyOf([
  '(fill|top|stock|restock|replenish|replace|buy|order|get|sort)\\w* (\\w+ ){0,3}(up|back|them|those|these|it|all|again|everything|missing)|restock\\w*',
  '(nach|auf)(kauf|bestell|full|stock)\\w*|(kauf|bestell|besorg|hol)\\w* (\\w+ )?(alles?|die|das|fehlende\\w*)|(alles?|die|das|fehlende\\w*) (\\w+ ){0,2}(kauf|bestell|besorg|hol)\\w*',
  '(uzupeln|dokup|domow|zamow|kupi|odkup)\\w*',
  '(repon|repong|reponer|rellen|compr|ped|pid)\\w*',
])
const price = anyOf([
  'how much|costs?|price|set me back|run me',
  'wie ?viel|kost\\w*|teuer|preis|zahl\\w*',
  'ile|koszt\\w*|cen[aey]|wyjdzie|wyniesie',
  'cuanto|cuesta|costaria|sale|saldria|precio',
])

/** "Which spares am I low on?", "what would it cost to fill those back up?" */
function priceToRestock(talk: Talk): Reply | undefined {
  const { records, formatter, question, before } = talk
  const text = plain(question.text)
  // A tire named in the message rules this out, as the answer is about missing spare parts.
  const isAsked = price.test(text) && restock.test(text) && !talk.now.named.tire
  const told = isAsked && records.sees('spareParts') ? askedBefore(talk, before) : undefined
  return told && ofLowStock.includes(told.label)
    ? {
        kind: 'figure',
        goesOn: true,
        // The bike comes from the earlier question, because the follow-up refers to the same
        // parts.
        answer: () => priceOfMissing(records, formatter, bikeMeant(told.scope)),
      }
    : undefined
}

const onlyParts: Topic[] = ['part', 'stock', 'oil', ...partKindNames]

/** "Who sells me the parts?", "and the chain?" */
function supplierOfOther(talk: Talk): Reply | undefined {
  const { records, formatter, before, now, scope } = talk
  // The new message has to name a kind of part and nothing beyond parts, otherwise it is more than
  // "and the chain?".
  const isOther = partKindsOf(scope).length > 0 && namesOnly(topicsOf(now), onlyParts)
  // With a count the message asks for a number of parts, not for who sells them.
  const told = isOther && !topicsOf(now).has('count') ? askedBefore(talk, before) : undefined
  // Takes the scope of the new message, unlike the follow-ups that repeat the earlier one, since
  // the other part is named only here.
  return told?.label === 'suppliers'
    ? { kind: 'figure', goesOn: true, answer: () => suppliers(records, formatter, scope) }
    : undefined
}

/**
 * Rates that an earlier question may carry. They are taken out before a new one is set, so that
 * two rates never stand in one scope.
 */
const ofRates: Nuance[] = ['perDay', 'perKm', 'perMonth', 'aDay', 'forEach']

/** "What does a day cost me?", "and a lap?" */
function perLapThen(talk: Talk): Reply | undefined {
  // Turns an earlier question about money into its costs per lap, on the progress page only.
  const { records, formatter, category, question, before, now } = talk
  const isOnly =
    category === 'progress' &&
    isPerLap(plain(question.text)) &&
    namesOnly(topicsOf(now), ['lap', 'rate', 'each', ...ofMoney])
  const told = isOnly ? askedBefore(talk, before)?.scope : undefined
  if (!told || !ofMoney.some((topic) => told.said.has(topic))) return undefined
  // "what did I spend on tires?", "per lap?"
  const ofTires = namesTires(told) ? tiresPerRide(records, formatter, told, 'lap') : undefined
  // Worked out before replying, because an undefined result has to fall through to the general
  // costs per lap.
  if (ofTires) return { kind: 'figure', goesOn: true, answer: () => ofTires }
  // "What does a day cost me?" followed by "and a lap?" loses perDay and gains lap. New sets are
  // built, so the scope that was told stays unchanged.
  const scope = {
    ...told,
    said: new Set([...told.said, 'lap' as const]),
    nuances: new Set([...told.nuances].filter((one) => !ofRates.includes(one))),
  }
  return { kind: 'figure', goesOn: true, answer: () => withEverything(records, formatter, scope) }
}

const onlyRate: Topic[] = ['rate', 'each', 'day', 'lap', 'km', 'event', ...ofMoney]

/** "How much did the bike cost me this year?", "and per km?" */
function rateThen(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, before, now } = talk
  const rate = namesOnly(topicsOf(now), onlyRate) ? rateNamed(plain(question.text)) : undefined
  // The bike is known either from its own page or from the last earlier question, if that named
  // one.
  const isOfBike = category === 'motorcycle' || !!talk.earlier.at(-1)?.named.motorcycle
  const told = rate && isOfBike && !now.named.tire ? askedBefore(talk, before)?.scope : undefined
  if (!told || !ofMoney.some((topic) => told.said.has(topic))) return undefined
  // Questions about tires are left out here, as this answer is about spending on the bike.
  if (told.said.has('tire') || told.said.has('tires')) return undefined
  // A lap is marked as a topic, but a day or a kilometre as a nuance. After "per day", "and per
  // km?" swaps perDay for perKm and keeps the period and the bike.
  const scope = {
    ...told,
    said: new Set([...told.said, ...(rate === 'lap' ? ['lap' as const] : [])]),
    nuances: new Set([
      ...[...told.nuances].filter((one) => !ofRates.includes(one)),
      ...(rate === 'day' ? ['perDay' as const] : rate === 'km' ? ['perKm' as const] : []),
    ]),
  }
  return { kind: 'figure', goesOn: true, answer: () => spending(records, formatter, scope) }
}

/**
 * Anchored only at the start, because the time to compare with follows: "more than in June".
 */
const besideTime = anyOf([
  '^(and |so |is that |was that )?(more|less) than',
  '^(und )?(ist das |war das )?(mehr|weniger) als',
  '^(a |i |czyli )?(to )?(wiecej|mniej) niz',
  '^(y )?(es |eso es )?(mas|menos) que',
])

/** "What did I spend in May?", "more than in June?" */
function besideOtherTime(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, before, now, scope } = talk
  const isAsked = category === 'progress' && besideTime.test(plain(question.text).trim())
  // Nothing but a past time may be new. A name in the message would change what is compared, not
  // only when.
  const isOnlyTime = isAsked && !!scope.past && !Object.values(now.named).some(Boolean)
  const told = isOnlyTime ? askedBefore(talk, before)?.scope : undefined
  // Both questions need a period, or there would be nothing to set side by side.
  if (!told?.past || !ofMoney.some((topic) => told.said.has(topic))) return undefined
  return {
    kind: 'figure',
    goesOn: true,
    // Runs the same spending twice with only the period changed, so "more than in June?" after May
    // gives the head for May and then the one for June. The rest of both answers is dropped.
    async answer() {
      const own = await spending(records, formatter, told)
      const other = await spending(records, formatter, { ...told, past: scope.past })
      return { head: `${own.head} ${other.head}`, isOfAll: true }
    },
  }
}

/**
 * Words that send the question to a time before the one told.
 */
const earlier = anyOf(['before|earlier', 'davor|vorher', 'wczesniej|przedtem|przed tym', 'antes'])

/** "What did Jan charge for the brakes in June?", "and the oil before that?" */
function paidForOther(talk: Talk): Reply | undefined {
  const { records, formatter, question, before, now } = talk
  const said = topicsOf(now)
  // At most six words, at least one job and no "when": a longer message is taken as a question of
  // its own.
  const isOnlyWork = jobsMeant(said).length > 0 && now.words.length <= 6 && !said.has('when')
  const told = isOnlyWork ? askedBefore(talk, before)?.scope : undefined
  const isOfMoney =
    !!told && [...ofMoney, ...(['charged', 'howMuch'] as const)].some((one) => told.said.has(one))
  // The earlier question must be about money and also about a mechanic, whose work is then priced
  // for the other job.
  if (!isOfMoney || !told.nuances.has('mechanic')) return undefined
  // The topics come from the new message and the nuances from the earlier one. After the brakes in
  // June, "and the oil?" keeps June, while "and the oil before that?" drops the period.
  const scope = {
    ...told,
    said: new Set([...said, 'charged' as const]),
    past: earlier.test(plain(question.text)) ? undefined : told.past,
  }
  return { kind: 'figure', goesOn: true, answer: () => jobPrices(records, formatter, scope) }
}

/** "Until when is my licence valid?", "and the insurance?" */
function otherDocument(talk: Talk): Reply | undefined {
  const { records, formatter, question, before, now, scope } = talk
  const said = topicsOf(now)
  const isOnly = (said.has('paper') || said.has('luggage')) && namesOnly(said, ['paper', 'luggage'])
  const last = before.at(-1) ?? ''
  // The label alone isn't enough: the last question must have asked about expiry, since other
  // questions about documents share it.
  const isAsked = isOnly && asksExpiry(last) && askedBefore(talk, before)?.label === 'documents'
  return isAsked
    ? {
        kind: 'figure',
        goesOn: true,
        // "And the insurance?" doesn't itself say "until when", so isForExpiry carries that over
        // from the question before.
        answer: () =>
          documentsMeant(records, formatter, { text: question.text, scope, isForExpiry: true }),
      }
    : undefined
}

/**
 * The order decides when two handlers fit. A question per lap on the progress page can suit both
 * perLapThen and rateThen if a bike was named before, and perLapThen then answers it.
 */
export const moreOfPrices = (talk: Talk): Reply | undefined =>
  reasonOfPrice(talk) ??
  paidForOther(talk) ??
  priceToRestock(talk) ??
  moreOfSuppliers(talk) ??
  supplierOfOther(talk) ??
  perLapThen(talk) ??
  rateThen(talk) ??
  besideOtherTime(talk) ??
  otherDocument(talk)
