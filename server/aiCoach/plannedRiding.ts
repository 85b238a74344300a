/** "How many laps are 5 sessions of 20 minutes, and how much fuel do I need?": reckoned from what the rider plans, not from his past days. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { averageOf } from './answers/averageLaps'
import { daysOfEvent } from './answers/eventFigures'
import { isForTeam } from './answers/rides'
import { mean } from './answers/sessionFigures'
import type { Formatter } from './formatter'
import { amountNamed, fuel, plannedLitres } from './fuelAsked'
import { tracksMeant } from './fuelForLaps'
import { anyOf } from './questions/askingHow'
import { namesOf } from './questions/namedRecords'
import { dayShown } from './questions/pageDay'
import { parseQuestion } from './questions/parsedQuestion'
import { type PlannedAmounts, plannedAmounts } from './questions/plannedAmounts'
import { homeOf } from './questions/scope'
import type { RiderRecords } from './riderRecords'

/**
 * In a placeholder such as {laps:lap} the first part is the name of the value handed to say, and
 * the second is a noun key of plurals.ts, so the noun follows the count.
 */
const texts = {
  sessions: {
    en: '{where}, {plan}: about {each:lap} a session, {laps:lap} in all, {distance}.',
    pl: '{where}, {plan}: około {each:lap} na sesję, razem {laps:lap}, {distance}.',
    de: '{where}, {plan}: etwa {each:lap} pro Session, zusammen {laps:lap}, {distance}.',
    es: '{where}, {plan}: unas {each:lap} por tanda, {laps:lap} en total, {distance}.',
  },
  riding: {
    en: '{where}, {plan}: about {laps:lap}, {distance}.',
    pl: '{where}, {plan}: około {laps:lap}, {distance}.',
    de: '{where}, {plan}: etwa {laps:lap}, {distance}.',
    es: '{where}, {plan}: unas {laps:lap}, {distance}.',
  },
  distance: {
    en: '{where}: {laps:lap}, {distance}.',
    pl: '{where}: {laps:lap}, {distance}.',
    de: '{where}: {laps:lap}, {distance}.',
    es: '{where}: {laps:lap}, {distance}.',
  },
  everyDay: {
    en: 'The same every day, for {days:day}: {litres} litres',
    pl: 'Tyle samo przez cały wyjazd ({days:day}): {litres} l',
    de: 'Dasselbe jeden Tag, für {days:day}: {litres} Liter',
    es: 'Lo mismo todos los días ({days:day}): {litres} litros',
  },
  litres: {
    en: 'For that you need about {litres} litres of fuel.',
    pl: 'Potrzebujesz na to około {litres} l paliwa.',
    de: 'Dafür brauchst du etwa {litres} Liter Sprit.',
    es: 'Para eso necesitas unos {litres} litros de gasolina.',
  },
  noUse: {
    en: 'How much fuel you burn is not recorded.',
    pl: 'Twojego zużycia paliwa nie zapisano.',
    de: 'Wie viel Sprit du verbrauchst, ist nicht eingetragen.',
    es: 'No está anotado cuánta gasolina gastas.',
  },
  pace: {
    en: 'Reckoned with your average lap there of {lap}; a lap more or less depends on when you are let out',
    pl: 'Policzone z Twoim średnim okrążeniem na tym torze: {lap}; jedno okrążenie mniej lub więcej zależy od wypuszczenia na tor',
    de: 'Gerechnet mit deiner Durchschnittsrunde dort von {lap}; eine Runde mehr oder weniger hängt davon ab, wann du rausdarfst',
    es: 'Calculado con tu vuelta media allí de {lap}; una vuelta más o menos depende de cuándo te dejen salir',
  },
  use: {
    en: 'With {use} l/100 km, as the races of your team are planned for you',
    pl: 'Przy {use} l/100 km, jak zaplanowano dla Ciebie w wyścigach zespołu',
    de: 'Bei {use} l/100 km, mit denen die Rennen deines Teams für dich geplant sind',
    es: 'Con {use} l/100 km, como en las carreras de tu equipo',
  },
  spare: {
    en: 'Take a few litres more, so that the tank never runs dry',
    pl: 'Weź kilka litrów więcej, żeby nie zabrakło w baku',
    de: 'Nimm ein paar Liter mehr mit, damit der Tank nie leer wird',
    es: 'Lleva unos litros más para no quedarte sin gasolina',
  },
} satisfies Record<string, Texts>

/**
 * Tested on text that went through plain, hence the words without accents. "How far is that"
 * counts just at the end of a question, so that one going on with a destination is not taken for a
 * plan.
 */
const lapsOrKm = anyOf([
  'how (many|much) (\\w+ )?(laps?|kms?|kilomet\\w+|miles)|how far (is|s) (that|it)$',
  'wie ?viele?n? (\\w+ )?(runden?|km|kilometer)|wie weit (ist|sind) (das|es)$',
  'ile (\\w+ ){0,2}(okrazen|okrazenia|kolek|kolka|km|kilometrow)',
  'cuant[oa]s? (\\w+ )?(vueltas?|kms?|kilometros)',
])
/** What was ridden is counted, and the stints of a race are planned by their own sheet. */
const otherwise = anyOf([
  'did|have i|was|were|rode|ridden|went|used|race|cost\\w*|pa(y|id)|price|tires?|tyres?|oil|last|ago',
  'hab|habe|hatte|bin|war|waren|gefahren|verbraucht|rennen|kost\\w*|gekostet|zahl\\w*|reifen|ol|letzte\\w*',
  '\\w+(lem|lam)|bylo|wyscig\\w*|koszt\\w*|zaplac\\w*|opon\\w*|olej\\w*|ostatni\\w*',
  'hice|he|rode|fueron|fue|gaste|carrera|cuesta\\w*|costo|pag\\w+|neumaticos?|aceite|ultim\\w+|gomas',
])

const asksOfPlan = (text: string) =>
  (lapsOrKm.test(text) || amountNamed(text)) && !otherwise.test(text)

/**
 * Looks at the first word alone, in plain text. By itself it proves nothing, so planMeant also
 * wants the question before to be about a plan.
 */
const goesOn = /^(and|so|or|what if|but|if|und|oder|wenn|aber|a|i|albo|jesli|jak|y|o|pero|si)\b/

/** "And for 6?" means as many sessions. */
const numberAlone = /^\w+ (?:(?:for|with|at|bei|mit|fur|przy|na|con|para) )?(\d\d?)$/

/** "How much fuel for 5 sessions of 20 minutes?", "and for 6?", "and how many laps is that?" */
function planMeant(text: string, before = '') {
  const [said, last] = [plain(text), plain(before)]
  // Without a match this is Number(undefined), which is NaN and falsy, so the amounts are then
  // read from the whole text. A 0 goes the same way.
  const count = Number(numberAlone.exec(said.trim())?.[1])
  const amounts = count ? { sessions: count } : plannedAmounts(text)
  const isNamed = Object.values(amounts).some(Boolean)
  // A question carries on a plan when it opens with a joining word, the one before asked for a
  // plan, and it has no word about past riding or cost itself.
  const isMore = goesOn.test(said) && asksOfPlan(last) && !otherwise.test(said)
  // After a plan, naming fuel is enough: "and the fuel?" needs no amount word of its own.
  const isOfFuel = isMore && fuel.test(said)
  // The question's own words decide where they ask for laps, distance or fuel. If it merely
  // changes an amount, the one before decides what is wanted. "And for 6" after "how much fuel for
  // 5 sessions of 20 minutes" therefore still asks for fuel, now for 6 × 20 minutes. A follow-up
  // that does neither gives undefined.
  const asked = asksOfPlan(said) || isOfFuel ? said : isMore && isNamed ? last : undefined
  // Amounts left out are dropped before the spread below; an undefined one would otherwise wipe
  // out the value taken over from the question before.
  const named = Object.entries(amounts).filter(([, amount]) => amount)
  return (
    asked && {
      isOfFuel: isOfFuel || amountNamed(asked),
      amounts: isMore ? { ...plannedAmounts(before), ...Object.fromEntries(named) } : amounts,
    }
  )
}

/** "If I do 10 more laps" */
const conditional = anyOf([
  'if|would|could|can|will|more|another|need',
  'wenn|falls|kann|konnte|noch|brauch\\w*|schaff\\w*',
  'jesli|jak|gdyby|jeszcze|potrzeb\\w*|zrobie|wejdzie',
  'si|podria|puedo|necesito|mas|hago|salen',
])

/** On the page of a day that is over, "how many laps in 2 sessions?" asks for what was ridden. */
function isOfPast(records: RiderRecords, question: CoachQuestion, { laps, km }: PlannedAmounts) {
  const shown = dayShown(records, question)
  // On a track's page, sessions without laps, kilometres or minutes give no plan to reckon with,
  // so the question is taken to be about past rides. The minutes are looked up in this question's
  // own text.
  const isOpen =
    question.category === 'track' && !laps && !km && !plannedAmounts(question.text).minutes
  // Today counts as begun, since its sessions may already have been ridden.
  const isBegun = !!shown && shown <= records.today
  // A word like "if", "can" or "more" turns either case back into a plan.
  return (isBegun || isOpen) && !conditional.test(plain(question.text))
}

/**
 * Laps and kilometres are totals over all days. The field each is set just when the plan names
 * sessions, and textOf chooses the sentence by it.
 */
type Ride = { each?: number; laps: number; km: number }

/** The laps of all sessions: each ends with a whole lap. */
function ridden(
  { days = 1, sessions, minutes, laps, km }: PlannedAmounts,
  { lapMs, usual, lengthKm }: { lapMs?: number; usual?: number; lengthKm: number },
): Ride | undefined {
  // 20 minutes at a lap of 110,000 ms are 1,200,000 / 110,000 = 10.9, so 10 whole laps. A session
  // shorter than one lap gives 0, which is not nullish and so does not fall through to the usual
  // laps.
  const inSession = minutes && lapMs ? Math.floor((minutes * 60_000) / lapMs) : undefined
  // Time goes first, then the laps said for a session, then the rider's usual number. Kilometres
  // that are named stand for a whole day's distance, so the usual laps must not replace them.
  const each = inSession ?? (sessions && !km ? (laps ?? usual) : undefined)
  // 10 laps in each of 5 sessions over 2 days make 10 × 5 × 2 = 100. Minutes without sessions
  // count as one stint a day, and laps alone are multiplied by the days.
  const all = each ? each * (sessions ?? 1) * days : laps ? laps * days : undefined
  if (all) return { each: sessions ? each : undefined, laps: all, km: all * lengthKm }
  // A distance is rounded to the nearest lap, but the kilometres stay as the rider gave them: 152
  // km on a 5 km track are 30 laps and still 152 km, which the fuel is then reckoned from.
  return km ? { laps: Math.round((km * days) / lengthKm), km: km * days } : undefined
}

/** Laps or kilometres alone are the whole plan. */
const textOf = ({ minutes, days }: PlannedAmounts, { each }: Ride) =>
  each ? texts.sessions : minutes || days ? texts.riding : texts.distance

/** "2 days, 5 × 20 min" */
function planText({ days, sessions, minutes, laps, km }: PlannedAmounts, formatter: Formatter) {
  const { say, distance } = formatter
  const lengths = { en: '{laps:lap}', pl: '{laps:lap}', de: '{laps:lap}', es: '{laps:lap}' }
  const inDays = { en: '{days:day}', pl: '{days:day}', de: '{days:day}', es: '{days:day}' }
  // The same order as in ridden, minutes before laps before kilometres, so the plan that is
  // repeated to the rider matches the one that was reckoned.
  const length = minutes ? `${minutes} min` : laps ? say(lengths, { laps }) : km ? distance(km) : ''
  const ofSessions = {
    en: '{sessions:session}',
    pl: '{sessions:session}',
    de: '{sessions:session}',
    es: '{sessions:session}',
  }
  const all = sessions && length ? `${sessions} × ${length}` : length
  // Sessions without a length are told by their count, such as "5 sessions". Parts that are
  // missing are filtered out, so no stray comma is left.
  return [days && say(inDays, { days }), all || (sessions && say(ofSessions, { sessions }))]
    .filter(Boolean)
    .join(', ')
}

/** What the rider's own rides at a track tell: his average lap, and how many laps he does in a session. */
function paceAt(records: RiderRecords, trackId: string) {
  const all = records.sessions().filter((ride) => ride.trackId === trackId && !isForTeam(ride))
  const dry = all.filter(({ isWet }) => !isWet)
  // Wet laps are slower and would make the plan too short, so they count just where the rider has
  // no dry ride at this track.
  const own = dry.length ? dry : all
  // With no rides the rounded mean is no usable number; the || turns NaN and 0 into undefined,
  // which ridden reads as "not known".
  return {
    lapMs: averageOf(records, own)?.average,
    usual: Math.round(mean(own.map(({ numberOfLaps }) => numberOfLaps))) || undefined,
    length: own[0]?.track.length,
  }
}

/** The laps and kilometres of a plan at the track that a question names or that its page shows. */
export function planTold(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, text }: CoachQuestion,
  amounts: PlannedAmounts,
) {
  const { minutes, laps, km, sessions } = amounts
  // A track named in the question goes before the one that the page belongs to.
  const place = parseQuestion(namesOf(records), text).named.place ?? homeOf(records, category, id)
  // Days alone are not enough: without a length or a number of sessions there is nothing to
  // multiply.
  if (!place?.id || !(minutes || laps || km || sessions)) return undefined
  const { lapMs, usual, length } = paceAt(records, place.id)
  // Metres, from the list of tracks first and else from one of the rider's own rides. Without a
  // length no kilometres can be told, so there is no answer.
  const metres = records.tracks().find((one) => one.id === place.id)?.length ?? length
  const ride = metres ? ridden(amounts, { lapMs, usual, lengthKm: metres / 1000 }) : undefined
  if (!ride) return undefined
  const { say, distance, meanLap } = formatter
  // The 0 for each satisfies the call and is not shown, as the sentence with {each:lap} is chosen
  // just when each is more than 0. The pace is mentioned where the laps came from minutes and an
  // average lap.
  return {
    km: ride.km,
    head: say(textOf(amounts, ride), {
      where: place.name,
      plan: planText(amounts, formatter),
      each: ride.each ?? 0,
      laps: ride.laps,
      distance: distance(ride.km),
    }),
    pace: !!minutes && !!lapMs && say(texts.pace, { lap: meanLap(lapMs) }),
  }
}

/** On the page of a motorcycle, fuel is for the track where the rider goes next, of those whose pace he knows. */
function planAhead(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion,
  amounts: PlannedAmounts,
) {
  // The order of tracksMeant matters, as the first track that yields a plan is taken and the
  // others are not tried.
  for (const { id } of tracksMeant(records, question)) {
    // The question is put as if asked on that track's page, so that homeOf in planTold finds the
    // track.
    const page = { ...question, category: 'track' as const, id }
    const told = planTold(records, formatter, page, amounts)
    if (told) return told
  }
  // With no usable track ahead, the question is tried once more on the page where it was asked.
  return planTold(records, formatter, question, amounts)
}

/**
 * Gives undefined whenever the question is not a plan or cannot be reckoned, so the caller can go
 * on to other answers. The parameter before is the text of the preceding question, which short
 * follow-ups need.
 */
export function plannedRiding(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion,
  before?: string,
): Answer | undefined {
  const { say, number } = formatter
  const { category, id, text } = question
  const meant = records.sees('sessions') ? planMeant(text, before) : undefined
  // Fuel skips the check for past days: it is asked for the next fill, even on the page of a day
  // that has begun.
  const isPlan = !!meant && (meant.isOfFuel || !isOfPast(records, question, meant.amounts))
  const planOf = meant && meant.isOfFuel ? planAhead : planTold
  const told = isPlan && planOf(records, formatter, question, meant.amounts)
  if (!told) return undefined
  const { isOfFuel } = meant
  const use = isOfFuel ? plannedLitres(records) : undefined
  // Rounded up so that the amount is not short: 242 km at 20 l/100 km are 48.4, told as 49 litres.
  const litres = use && Math.ceil((told.km * use) / 100)
  // On an event's page a plan without days is taken as one day's riding, and the length of the
  // event gives the extra total. If the rider named days, they are already in the kilometres and
  // must not be multiplied again.
  const days = category === 'event' && !meant.amounts.days ? daysOfEvent(records.event(id)) : 1
  // When fuel is asked but no consumption is known, the laps are still told, followed by the
  // sentence that it is not recorded. The total for the event multiplies the rounded daily litres:
  // 49 over 2 days are 98.
  return {
    head: [told.head, isOfFuel && (litres ? say(texts.litres, { litres }) : say(texts.noUse))]
      .filter(Boolean)
      .join(' '),
    facts: [
      told.pace,
      !!use && say(texts.use, { use: number(use, use % 1 ? 1 : 0) }),
      !!litres && days > 1 && say(texts.everyDay, { days, litres: number(litres * days) }),
      !!use && say(texts.spare),
    ],
    isOfAll: true,
  }
}
