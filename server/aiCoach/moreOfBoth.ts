/** Follow-ups about the last two things told: "how many laps on the R6?", "and the Fireblade?", "which has more?", "and both together?" */

import type { Tire } from '@/contract/tires'
import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import { asksEngineHours } from './answers/bikeSheet'
import { type BothAsked, bothBeside, type BothFigures } from './answers/bothFigures'
import { setupsMeant } from './answers/comparedSetups'
import { difference } from './answers/comparedTimes'
import { agesBeside, lapsBeside } from './answers/comparedTires'
import { costsOfWork } from './answers/costGroups'
import { costsMeant } from './answers/costsMeant'
import { eventsPriced } from './answers/eventPrices'
import { whereText, withRides } from './answers/figureAnswers'
import { motorcycleTexts } from './answers/motorcycleTexts'
import { partKindsOf } from './answers/partAnswers'
import { bikeName, eventText } from './answers/recordNames'
import { namesSetting, settingsAgainst, settingsSaid } from './answers/settingsAgainst'
import { lapsApart } from './answers/singleLaps'
import { daysOf, quickest } from './answers/sessionFigures'
import { usageOf } from './answers/tireAnswers'
import { partnerOf } from './answers/tireMeant'
import { tireName } from './answers/tireRecords'
import { tireTexts } from './answers/tireTexts'
import { amountTexts } from './answers/amountTexts'
import { servesNextRide } from './dangers/nextRide'
import type { Reply } from './meanings'
import { askedOfBoth, ofUse } from './questions/bothAsked'
import { ofMoney } from './questions/ofMoney'
import { textOf, topicsOf } from './questions/parsedQuestion'
import { dateRangeText } from './questions/scope'
import { askedBefore } from './questions/toldBefore'
import { partsOf } from './questions/topics'
import type { Talk } from './talk'

/**
 * Compares the last two things asked about, or gives both together. answerOfBoth reads what is
 * wanted, finds the two earlier questions, and passes them to the branch for setups, lap times,
 * tires or other figures. The functions for figures only collect two named amounts and a way to
 * write them; bothBeside makes the answer of these. A message that names a motorcycle itself puts
 * that one beside the newest question instead. Undefined at any step means that no reply is given
 * here.
 */
type Told = NonNullable<ReturnType<typeof askedBefore>>
/**
 * The older question comes first, the newer second. With a motorcycle named in the message, that
 * side comes first and the newest question second.
 */
type Pair = [Told, Told]

/**
 * These may be mixed in a pair, because all of them can be counted in the laps or days of rides.
 */
const ofRides = ['ridden_total', 'track_visits', 'setup_usage', 'tire_usage']
const ofEvents = ['events_cost', 'event_details']
const ofLaps = ['lap_one', 'lap_slowest', 'best_lap']

/** The last two questions, if they asked the same. Messages about both of them are passed over. */
function lastTwo(talk: Talk): { pair: Pair; texts: string[] } | undefined {
  // "Which has more?" followed by "and both together?" must still reach the two questions before
  // them, so messages of that kind are taken out first.
  const texts = talk.before.filter((text) => !askedOfBoth(talk.read(text), text))
  // The same history is read twice, once without its last message. After "laps on the R6?" and
  // "and the Fireblade?" the first reading ends at the R6, the second at the Fireblade, with the
  // earlier text there to complete it.
  const [one, other] = [texts.slice(0, -1), texts].map((said) => askedBefore(talk, said))
  return one && other ? { pair: [one, other], texts: texts.slice(-2) } : undefined
}

/**
 * Either label counts only if the question itself spoke of money, as details of an event need not
 * be about its price.
 */
const asksPrice = ({ label, parsed }: Told) =>
  ofEvents.includes(label) && ofMoney.some((topic) => topicsOf(parsed).has(topic))

/**
 * Two different labels pass only within one group: ridden_total beside tire_usage does,
 * ridden_total beside odometer does not.
 */
const asksSame = ([one, other]: Pair) =>
  one.label === other.label ||
  [one, other].every(({ label }) => ofRides.includes(label)) ||
  [one, other].every(asksPrice)

/** The motorcycle or tire that a question was about: one that it names, or that of the page. */
const idOf = ({ category, question }: Talk, kind: 'motorcycle' | 'tire', { parsed }: Told) =>
  parsed.named[kind] ?? (category === kind ? question.id : undefined)

/** "Which year was more?" names no year. */
const whichTime =
  /\b(which|what|welche[smnr]?|ktor\w+|jaki\w+|que|cual) (year|season|month|jahr|saison|monat|rok\w*|sezon\w*|miesiac\w*|ano|temporada|mes)\b/

/** "How many track days did I do?", but not "how many km that day?" */
const asksDays = (parsed: Told['parsed']) => {
  const said = topicsOf(parsed)
  return said.has('day') && said.has('count') && !said.has('km')
}

/** What was ridden, in the time that the message names, if any. */
function ridesOfBoth({ records, formatter, now, question, scope }: Talk, pair: Pair): BothFigures {
  const past = whichTime.test(plain(question.text)) ? undefined : scope.past
  // A time in the message replaces the times asked before, and both sides are counted afresh
  // within it, first and last day included. Without one, each side keeps the rides of its own
  // scope.
  const ridden = pair.map(({ scope }) =>
    past
      ? scope.withRecordings().whenever.filter(({ day }) => day >= past.from && day <= past.to)
      : withRides(records, formatter, scope).sessions,
  )
  // Days are counted if either question asked for them, unless any of the three messages speaks of
  // laps.
  const isOfDays =
    pair.some(({ label, parsed }) => label === 'track_visits' || asksDays(parsed)) &&
    ![now, ...pair.map(({ parsed }) => parsed)].some((one) => topicsOf(one).has('lap'))
  // Serves each side and the two together. Sides of 40 and 30 laps that share a ride of 10 come to
  // 60 together, not 70.
  const amountOf = (rides: (typeof ridden)[number]) =>
    isOfDays ? daysOf(rides).length : rides.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0)
  const when = past ? dateRangeText(past, formatter) : ''
  // The time is added only where the name does not tell it already.
  const nameOf = (where: string) => (!when || where.includes(when) ? where : `${where} (${when})`)
  return {
    sides: pair.map(({ scope }, at) => ({
      name: nameOf(whereText(scope, formatter)),
      amount: amountOf(ridden[at]!),
    })),
    // June and this year share some rides
    together: amountOf([...new Map(ridden.flat().map((ride) => [ride.id, ride])).values()]),
    textOf: (amount) =>
      formatter.say(isOfDays ? amountTexts.onlyDays : amountTexts.onlyLaps, { amount }),
  }
}

function odometersOfBoth(talk: Talk, pair: Pair): BothFigures {
  const { records, formatter } = talk
  const isOfHours = pair.some(({ parsed }) => asksEngineHours(textOf(parsed)))
  return {
    sides: pair.map((told) => {
      const bike = records.motorcycle(idOf(talk, 'motorcycle', told) ?? '')
      // A missing reading stays undefined, so that it is not taken for a clock at zero.
      return { name: bikeName(bike), amount: bike.odometer ?? undefined }
    }),
    textOf: formatter.distance,
    note: isOfHours && formatter.say(motorcycleTexts.onlyOdometer),
  }
}

/** What two events, or the events of two tracks or times, cost. */
function feesOfBoth({ records, formatter }: Talk, pair: Pair): BothFigures | undefined {
  const priced = pair.map(({ scope }) => eventsPriced(records, formatter, scope))
  const [ids, others] = priced.map(({ events }) => events.map(({ id }) => id))
  // An event on both sides would be set against itself and counted twice in a sum, so any overlap
  // ends the comparison, as does a side without events.
  if (!ids?.length || !others?.length || ids.some((id) => others.includes(id))) return undefined
  return {
    sides: priced.map(({ events, when }) => {
      // Events without a price are left out, while a price of 0 stays: 120, none and 80 make 200.
      // If no event has a price, the amount is undefined and not 0.
      const prices = events.flatMap(({ price }) => price ?? [])
      return {
        name: events.length === 1 ? eventText(events[0]!, formatter) : when,
        amount: prices.length ? prices.reduce((sum, price) => sum + price, 0) : undefined,
      }
    }),
    textOf: formatter.money,
  }
}

/** The work on two motorcycles. Costs in several currencies have no sum. */
function workOfBoth(talk: Talk, pair: Pair): BothFigures | undefined {
  const { records, formatter } = talk
  const currency = formatter.units.displayCurrency
  // Both questions have to be about the work as a whole; one that names a mechanic would set a
  // share against a total.
  const isWhole = pair.every(
    ({ scope }) => costsMeant(scope, partKindsOf(scope), true) === 'work' && !scope.mechanic,
  )
  const costs = pair.map((told) => {
    const bikeId = idOf(talk, 'motorcycle', told)
    const { parts, labour } = costsOfWork(records, { scope: told.scope, bikeId, currency })
    return [...parts, ...labour]
  })
  // A single cost in another currency is enough to give up, since the amounts are added as bare
  // numbers.
  if (!isWhole || costs.flat().some((cost) => cost.currency !== currency)) return undefined
  return {
    sides: pair.map(({ scope }, at) => ({
      name: whereText(scope, formatter),
      amount: costs[at]!.length
        ? costs[at]!.reduce((sum, { amount }) => sum + amount, 0)
        : undefined,
    })),
    textOf: formatter.money,
  }
}

/** What is asked of two tires; "and the front?" means the one that is ridden with that of the page. */
function tiresOfBoth(
  talk: Talk,
  pair: Pair,
  asked: BothAsked | 'newer' | 'worn',
): Answer | undefined {
  const { records, formatter, now } = talk
  const isTold = (label: string) => pair.every((told) => told.label === label)
  const asksMoney = ({ parsed }: Pick<Told, 'parsed'>) =>
    ofMoney.some((topic) => topicsOf(parsed).has(topic))
  // For two questions about buying, the money word is looked for in the older one, as a follow-up
  // like "and the front?" need not repeat it.
  const isOfMoney = asksMoney({ parsed: now }) || (isTold('tire_bought') && asksMoney(pair[0]))
  // Wear is judged by laps whatever else is said. Otherwise money comes before use when a message
  // speaks of both.
  const isOfLaps =
    asked === 'worn' ||
    (!isOfMoney && (isTold('tire_usage') || ofUse.some((topic) => topicsOf(now).has(topic))))
  if (asked !== 'newer' && !isOfLaps && !isOfMoney) return undefined
  const [own, named] = pair.map((told) =>
    records.tires().find(({ id }) => id === idOf(talk, 'tire', told)),
  )
  if (!own || !named) return undefined
  const said = topicsOf(pair[1].parsed)
  const isOfFront = said.has('front') || said.has('frontTire')
  const isOfRear = said.has('rear') || said.has('rearTire')
  // Naming both wheels, or neither, points to no wheel.
  const wheel = isOfFront === isOfRear ? undefined : isOfFront ? 'Front' : 'Rear'
  // On the page of a rear tire, "how many laps?" and "and the front?" both lead to that rear tire.
  // Being asked for the wheel it is not on shows that its partner is meant.
  const isOfPartner = own === named && !!wheel && own.orientation !== wheel
  const other = isOfPartner ? partnerOf(records, own) : named
  // With no partner to compare, the tire of the page still gets its own usage told, and a retired
  // one a further remark.
  if (!other)
    return {
      head: `${formatter.say(tireTexts.noPartner, { tire: tireName(own) })} ${usageOf(own, formatter)}`,
      facts: [own.status === 'Retired' && formatter.say(tireTexts.unsafe, { tire: tireName(own) })],
    }
  // Both questions were about one tire, so there is nothing to compare.
  if (own === other) return undefined
  const tires: [Tire, Tire] = [own, other]
  if (asked === 'newer') return agesBeside(formatter, tires)
  if (isOfLaps) return lapsBeside(formatter, tires)
  // Prices are compared as numbers, which needs one currency; the text below can then use that of
  // either tire.
  if (own.currency !== other.currency) return undefined
  return bothBeside(
    formatter,
    {
      sides: tires.map((tire) => ({
        name: tireName(tire),
        amount: tire.purchasePrice ?? undefined,
      })),
      textOf: (amount) => formatter.money(amount, own.currency),
    },
    asked,
  )
}

/** "How much preload?", "and the hot one?", "which of the two is softer?" */
function softerOfBoth({ records, formatter, question }: Talk, texts: string[]): Answer | undefined {
  // Both messages are joined into one question, so that a setup named in either is found.
  const asked = { ...question, text: texts.join('. '), scope: undefined }
  if (!setupsMeant(records, asked).named) return undefined
  // The newest message that names a setting decides. "And the hot one?" names none, so the preload
  // asked about before it still counts.
  const said = texts.map(settingsSaid).findLast(namesSetting)
  const told = said && settingsAgainst(records, formatter, asked, said)
  // Alike also covers the case where no setting was named at all; both lead to a comparison of the
  // other settings.
  const isAlike = !told || (!told.isLess && !told.isMore)
  // where what was told is alike, the rest tells them apart
  const rest = isAlike ? settingsAgainst(records, formatter, asked, new Set()) : undefined
  const head = [told?.text, rest?.text, (rest ?? told)?.direction].filter(Boolean).join(' ')
  return head ? { head } : undefined
}

/** Two laps of a session, or the best ones of two tracks, times or motorcycles. */
function lapTimesOfBoth(
  { records, formatter, category, scope: now }: Talk,
  pair: Pair,
): Answer | undefined {
  // If either question was not about a best lap, single laps are meant, and those are only
  // compared on the page of their session.
  if (!pair.every(({ isOfBest }) => isOfBest))
    return category === 'session' ? lapsApart(records, formatter, pair) : undefined
  const gap = difference(
    records,
    formatter,
    pair.map(({ scope }) => scope),
    now,
  )
  if (gap) return gap
  const bests = pair.map(({ scope }) => quickest(withRides(records, formatter, scope).sessions))
  // One ride can hold the best lap of both sides, as when June and the whole year are compared;
  // there is no gap to tell then.
  if (bests[0] && bests[0].id === bests[1]?.id) return undefined
  const sides = pair.map(({ scope }, at) => ({
    name: whereText(scope, formatter),
    amount: bests[at]?.bestLapTime,
  }))
  return bothBeside(formatter, { sides, textOf: formatter.lap, isComparable: false }, 'gap')
}

function figuresOfBoth(talk: Talk, pair: Pair): BothFigures | undefined {
  const { records, now } = talk
  const said = topicsOf(now)
  const isOfTime = now.words.some(({ topics }) => partsOf(topics).includes('time'))
  const isOfMoney = ofMoney.some((topic) => said.has(topic))
  // The older label can stand for both, because asksSame has let the pair through.
  const [{ label }] = pair
  const isOfBikes = pair.every((told) => !!idOf(talk, 'motorcycle', told))
  // The word km alone does not count as use, since it may just as well mean the odometer.
  const isOfUse = isOfTime || ofUse.some((topic) => topic !== 'km' && said.has(topic))
  // Two questions about odometers, followed by one about which was ridden more this year, come
  // here too: the use asked for now outweighs the label.
  if (!isOfMoney && (ofRides.includes(label) || (isOfUse && isOfBikes)))
    return records.sees('sessions') ? ridesOfBoth(talk, pair) : undefined
  if (isOfUse) return undefined
  if (label === 'odometer' && isOfBikes && !isOfMoney) return odometersOfBoth(talk, pair)
  if (pair.every(asksPrice) && records.sees('events')) return feesOfBoth(talk, pair)
  return label === 'spent_parts' && isOfBikes && records.sees('maintenance')
    ? workOfBoth(talk, pair)
    : undefined
}

/** "And on the Fireblade?", "so what do I lose to the R6?" names the other side itself. */
function againstBike({ scopeOf }: Talk, told: Told, motorcycle: string): Pair {
  // Only the motorcycle is exchanged and the scope is worked out anew, so the rest of what was
  // asked holds for both sides.
  const parsed = { ...told.parsed, named: { ...told.parsed.named, motorcycle } }
  return [{ ...told, parsed, scope: scopeOf(parsed) }, told]
}

function answerOfBoth(talk: Talk): Answer | undefined {
  const { records, formatter, category, now, question } = talk
  const asked = askedOfBoth(now, question.text)
  const told = asked && lastTwo(talk)
  if (!told) return undefined
  const { texts } = told
  const rival = now.named.motorcycle
  const pair = rival ? againstBike(talk, told.pair[1], rival) : told.pair
  if (asked === 'softer') return category === 'setup' ? softerOfBoth(talk, texts) : undefined
  // Lap times are settled before the next check, because they are the one comparison that accepts
  // a motorcycle named in the message.
  if (pair.every(({ label }) => ofLaps.includes(label)))
    return (asked === 'gap' || asked === 'quicker') && records.sees('sessions')
      ? lapTimesOfBoth(talk, pair)
      : undefined
  // From here on both sides must come from the conversation, and have been asked the same thing.
  if (rival || asked === 'quicker' || !asksSame(pair)) return undefined
  // "how many days this year?", "and in 2025?", "which track most?"
  if (topicsOf(now).has('track') && !pair.some(({ scope }) => scope.place)) return undefined
  // Tires go before the general figures: tire_usage is also in ofRides, and would otherwise be
  // counted as rides.
  if (pair.every((one) => !!idOf(talk, 'tire', one)))
    return records.sees('tires') ? tiresOfBoth(talk, pair, asked) : undefined
  if (asked === 'newer' || asked === 'worn') return undefined
  const figures = figuresOfBoth(talk, pair)
  // Two sides with the same name would read as a thing compared with itself. Without figures the
  // set is empty, which fails here too.
  const isOfTwo = new Set(figures?.sides.map(({ name }) => name)).size > 1
  return figures && isOfTwo ? bothBeside(formatter, figures, asked) : undefined
}

export function moreOfBoth(talk: Talk): Reply | undefined {
  const told = answerOfBoth(talk)
  return (
    told && {
      kind: 'figure',
      goesOn: true,
      isForNextRide: talk.category === 'setup' && servesNextRide('setup_compare', talk.dangers),
      // The answer is already worked out at this point, since only its presence shows that the
      // message was a follow-up of this kind.
      answer: () => told,
    }
  )
}
