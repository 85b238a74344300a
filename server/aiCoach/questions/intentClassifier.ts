/**
 * Recognises what a question is about from thousands of examples (`examples/intents`), where the vocabulary doesn't
 * explain every word of it. Each label of the examples has its answer here.
 */

import type { AiCoachCategory } from '@/contract/aiCoach'
import { ridden } from '../answers/amountAnswers'
import { eventStatus, lineup } from '../answers/lineup'
import { nextSession, nextTurn } from '../answers/calendarAnswers'
import { eventFee } from '../answers/eventPrices'
import {
  comparedSeasons,
  comparedSessions,
  gained,
  rankedTracks,
} from '../answers/comparisonAnswers'
import { featuresOf } from './features'
import type { FigureAnswering } from '../answers/figureAnswers'
import { gearingFitted } from '../answers/onBikeNow'
import { pressures } from '../answers/pressureAnswers'
import type { Meant } from './intents'
import { bikesCompared, setupsCompared } from '../answers/inventoryAnswers'
import { ownedTires } from '../answers/ownedTires'
import { crashes } from '../answers/crashAnswers'
import { averageLap, evenness } from '../answers/averageLaps'
import { bestLap } from '../answers/bestLaps'
import { partKindsIn } from '../answers/partAnswers'
import { otherRider, toTarget } from '../answers/lapTargets'
import { singleLap } from '../answers/singleLaps'
import { extractNames, type Names } from './namedRecords'
import { intentGuesses, troubles } from './intentGuesses'
import { isAsked } from './parsedQuestion'
import { questions } from './questions'
import { amenities } from '../answers/eventDetails'
import { heartRate, highestRecorded } from '../answers/recordingAnswers'
import { lastRide, raceResult } from '../answers/resultAnswers'
import { spentOrLastJob } from '../answers/jobPrices'
import { spending } from '../answers/spendingAnswers'
import { nuancesIn, partsOf, read, type Topic } from './topics'
import { tireWarmers, tireWear } from '../answers/tireCare'
import { weather } from '../answers/weatherAnswers'

/**
 * What a label leads to. `home` never rules a label out, it only raises its weight in
 * `classifyIntent` on the pages listed. `meant` is handed on with the guess, and `hint` is read
 * into words by `hintsOf`.
 */
type Recognised = {
  /** Short questions are likelier to mean what belongs to the record that they are asked about. */
  home: AiCoachCategory[]
  /**
   * Missing for `none` and `remark`, so a guess can come first and still have no answer to give.
   */
  meant?: Meant
  /** Words that every question of this kind could have, for answers that choose by them. */
  hint?: string
}

/**
 * For labels answered by a function directly, without an entry in `questions`. Unlike in `advice`,
 * `home` has no default and must be spelled out.
 */
const figure = (home: AiCoachCategory[], answer: FigureAnswering): Recognised => ({
  home,
  meant: { figure: { answer, means: [] } },
})

/**
 * For labels answered by an entry of `questions`. `home` defaults to the category of that entry. A
 * list passed in replaces the default and doesn't add to it, so the category has to be repeated,
 * as `work_due` does with `motorcycle` and `event`.
 */
const advice = (category: AiCoachCategory, name: string, home = [category]): Recognised => {
  const question = questions[category][name]
  // Runs while `recognisable` is being built, so a renamed or removed question stops the module
  // from loading and doesn't wait until somebody asks it.
  if (!question) throw new Error(`No question ${category}.${name}`)
  return { home, meant: { category, question } }
}

/** By the labels of the examples. */
export const recognisable: Record<string, Recognised> = {
  odometer: advice('motorcycle', 'bike_characteristics'),
  bike_specs: advice('motorcycle', 'bike_characteristics'),
  oil_due: advice('motorcycle', 'oil_change_due'),
  oil_last: advice('motorcycle', 'last_oil_change'),
  oil_kind: advice('motorcycle', 'what_oil'),
  work_last: advice('motorcycle', 'last_work'),
  part_last: advice('motorcycle', 'last_work'),
  work_due: advice('motorcycle', 'parts_attention', ['motorcycle', 'event']),
  bike_check: advice('motorcycle', 'pre_event_check', ['motorcycle', 'event']),
  stock: advice('motorcycle', 'in_stock'),
  stock_low: { ...advice('motorcycle', 'in_stock'), hint: 'shopping list' },
  spent_parts: figure(['motorcycle'], spentOrLastJob),
  bikes_compare: figure(['motorcycle', 'progress', 'track'], bikesCompared),
  part_lasted: advice('motorcycle', 'part_life'),
  work_by: advice('motorcycle', 'last_work'),
  since_work: advice('motorcycle', 'work_since'),

  setup_values: advice('setup', 'explain_settings'),
  gearing: { ...figure(['setup'], gearingFitted), hint: 'gearing' },
  setup_compare: advice('setup', 'compare_setups'),
  setup_best: figure(['setup', 'track'], setupsCompared),
  setup_conditions: advice('setup', 'conditions_suit'),
  setup_adapt: advice('setup', 'adapt_for_track'),
  handling_problem: advice('setup', 'diagnose_problem'),
  setup_explain: advice('setup', 'explain_settings'),
  setup_usage: figure(['setup'], ridden),
  adjust_next: advice('session', 'what_to_adjust', ['session', 'setup']),

  tire_usage: advice('tire', 'tire_usage'),
  tire_life: advice('tire', 'tire_life_left'),
  tire_replace: advice('tire', 'should_replace'),
  tire_ok: advice('tire', 'still_good'),
  pressure: figure(['tire', 'session'], pressures),
  tire_compare: advice('tire', 'compare_tires'),
  tire_conditions: advice('tire', 'compound_conditions'),
  tire_inventory: figure(['tire'], ownedTires),
  tire_bought: advice('tire', 'tire_sheet'),
  tire_warmers: figure(['tire'], tireWarmers),
  tire_wear: figure(['tire'], tireWear),
  spent_tires: { ...figure(['tire'], spending), hint: 'tires' },

  best_lap: figure(
    ['track', 'session', 'progress', 'event', 'motorcycle', 'setup', 'tire'],
    bestLap,
  ),
  track_length: advice('track', 'track_length'),
  track_corners: advice('track', 'track_corners'),
  corner_notes: advice('track', 'corner_notes', ['track']),
  where_lose: advice('track', 'key_corners', ['track', 'session']),
  track_tips: advice('track', 'track_tips'),
  track_progress: advice('track', 'track_progress', ['track', 'progress']),
  track_conditions: advice('track', 'best_conditions_track'),
  track_visits: figure(['track', 'event'], ridden),
  tracks_compare: figure(['track', 'progress'], rankedTracks),

  lap_average: figure(['session', 'track'], averageLap),
  lap_consistency: figure(['session'], evenness),
  lap_slowest: { ...figure(['session'], singleLap), hint: 'slowest' },
  lap_one: figure(['session'], bestLap),
  session_analysis: advice('session', 'analyze_laps'),
  compare_previous: figure(['session'], comparedSessions),
  compare_best: advice('session', 'compare_to_best', ['session', 'track']),
  session_fade: { ...figure(['session'], evenness), hint: 'faded' },
  target_gap: figure(['progress', 'track', 'session', 'event'], toTarget),
  ridden_with: advice('session', 'ridden_with', ['session', 'setup', 'tire', 'track', 'progress']),
  session_weather: advice('session', 'session_weather', ['session', 'track']),
  heart_rate: figure(['session', 'training'], heartRate),
  top_speed: figure(['track', 'session', 'progress'], highestRecorded('maxSpeedKmh')),
  lean_angle: figure(['session', 'progress'], highestRecorded('maxLeanAngle')),
  session_time: advice('session', 'session_time'),
  session_notes: advice('session', 'session_notes', ['session', 'event']),
  race_result: figure(['session', 'event', 'track', 'progress'], raceResult),
  crashes: figure(['session', 'event', 'track', 'progress'], crashes),
  other_rider: figure(['session', 'event', 'track', 'progress'], otherRider),

  ridden_total: figure(['progress', 'session', 'motorcycle', 'track'], ridden),
  ridden_last: figure(['progress', 'track'], lastRide),
  ridden_often: advice('progress', 'riding_frequency'),
  years_compare: figure(['progress'], comparedSeasons),
  getting_faster: figure(['progress', 'track'], gained),
  improved_where: advice('progress', 'where_improved'),
  when_best: advice('progress', 'when_perform_best'),
  consistency_trend: advice('progress', 'consistency_evolution'),

  event_next: figure(['event', 'track', 'progress'], nextSession),
  next_turn: figure(['event', 'session'], nextTurn),
  event_details: advice('event', 'event_details'),
  amenities: figure(['event'], amenities),
  event_status: figure(['event'], eventStatus),
  events_cost: figure(['event', 'progress'], eventFee),
  events_list: figure(['event'], lineup),
  event_weather: figure(['event'], weather),
  event_pack: advice('event', 'what_to_pack', ['event']),
  event_equipment: advice('event', 'equipment_used'),
  event_prepare: advice('event', 'prepare_event'),
  event_history: advice('event', 'event_history', ['event', 'track']),
  event_learnings: advice('event', 'focus_next'),
  documents: advice('progress', 'documents'),
  team_tasks: advice('progress', 'team_tasks'),
  team_members: advice('progress', 'team_members'),
  team_calendar: advice('progress', 'team_calendar'),

  plan_week: advice('training', 'training_weekly_plan'),
  plan_today: advice('training', 'day_plan'),
  train_limits: advice('training', 'training_limits'),
  train_profile: advice('training', 'training_profile'),
  train_last: advice('training', 'last_training'),
  train_often: advice('training', 'training_frequency'),
  rest_days: advice('training', 'rest_days'),
  body_figures: advice('training', 'body_figures'),
  train_short: advice('training', 'short_training'),
  train_until: advice('training', 'training_until'),
  race_week: advice('training', 'training_race_week'),
  recovery: advice('training', 'training_recovery'),
  endurance: advice('training', 'training_endurance_prep'),
  food: advice('training', 'training_nutrition'),
  drink: advice('training', 'training_nutrition'),
  arm_pump: advice('training', 'training_arm_pump'),
  strength: advice('training', 'strength'),
  neck_grip: advice('training', 'strength'),
  mobility: advice('training', 'mobility'),
  cardio: advice('training', 'conditioning'),
  mental: advice('training', 'mental'),
  warm_up: advice('training', 'warm_up'),
  sleep: advice('training', 'sleep'),
  train_riding_skill: advice('training', 'cornering'),
  train_season: advice('training', 'periodization'),

  /** What no record can answer. */
  none: { home: [] },
  /** What asks nothing, like "cheers, back to the grid". */
  remark: { home: [] },
}

/** The words that a label stands for. */
export const hintsOf = (label: string) => read(recognisable[label]?.hint ?? '')

/**
 * As `classifyIntent` returns it, `probability` is the share left after the page and the vetoes
 * are weighed in, not the figure that `intentGuesses` gave.
 */
export type Guess = { label: string; probability: number; meant?: Meant }

/** How much likelier a question is about the record that it is asked about, if it names a thing and if it names none. */
const homeFactors = { named: 6, unnamed: 25 }

/**
 * Chooses between the two `homeFactors`: one word with a topic of the part `thing` is enough for
 * the smaller factor. A message that names nothing leans more on the page where it was asked.
 */
const namesThing = (text: string) =>
  read(text).some(({ topics }) => partsOf(topics).includes('thing'))

/**
 * One word with any of these topics makes `namesTire` true. That includes `front` and `rear`
 * alone, with no other tire topic beside them.
 */
const tireTopics: Topic[] = [
  'tire',
  'tires',
  'rainTire',
  'rainKind',
  'frontTire',
  'rearTire',
  'front',
  'rear',
  'slick',
  'compound',
  'compounds',
  'tireSheet',
]

/**
 * True for a tire found among the known names or for a mere word about tires. This is looser than
 * `named.tire` in `classifyIntent`, which needs a known name and also makes `tire` a home.
 */
const namesTire = (known: Names, text: string) =>
  !!extractNames(known, text).named.tire ||
  read(text).some(({ topics }) => topics.some((topic) => tireTopics.includes(topic)))

/**
 * `here` and `day` count as well, so on a garage page a price asked together with either of them
 * can still mean the entry fee.
 */
const eventTopics: Topic[] = ['event', 'track', 'here', 'day', 'booked', 'organizer']
/**
 * On these pages a price means an entry fee only if `namesEvent` holds. On the other pages it may
 * mean one by default, until a part or a tire is named.
 */
const garage: AiCoachCategory[] = ['motorcycle', 'setup', 'tire']

/** "What did it cost?" means no track day where a thing of the garage is talked about. */
const namesEvent = (known: Names, text: string) =>
  !!extractNames(known, text).named.place ||
  nuancesIn(text).has('entryFee') ||
  read(text).some(({ topics }) => topics.some((topic) => eventTopics.includes(topic)))

/** "What did the pads cost that day?" is about no entry fee. */
const namesPart = (text: string) =>
  partKindsIn(text).length > 0 ||
  nuancesIn(text).has('withoutEvents') ||
  read(text).some(({ topics }) => topics.includes('part'))

/**
 * Puts `event_details` under the same rule as `events_cost`, but only when a price is asked.
 * Without one, `event_details` is never ruled out.
 */
const asksPrice = (text: string) =>
  read(text).some(({ topics }) => topics.includes('fee') || topics.includes('priced'))

/** Whether a message may name another rider. A mechanic who names somebody means the owner of the records. */
const namesRider = (known: Names, text: string) =>
  known.isOwn &&
  read(extractNames(known, text).text).some(
    ({ topics }) =>
      !topics.length || topics.some((topic) => topic === 'otherRider' || topic === 'others'),
  )

/** How likely a message that only states something is a remark; a complaint is none. */
export function remarkLikelihood(known: Names, text: string) {
  // The code below relies on the likeliest guess coming first and on `remark` being in the list;
  // both are read without a check for undefined.
  const guesses = intentGuesses(featuresOf(known, text))
  // Only the first guess decides whether it is a complaint. With a label of `troubles` at 0.5 and
  // `remark` at 0.3 the result is 0, not 0.3. Otherwise the probability is returned as it is,
  // without the page factors of `classifyIntent`.
  return troubles.includes(guesses[0]!.label)
    ? 0
    : guesses.find(({ label }) => label === 'remark')!.probability
}

/** So sure is a message a remark that may also ask something. */
const surelyRemark = 0.7

/** These compare tracks or years, and no things. */
const ofTracks = ['tracks_compare', 'years_compare']

/** What a question may mean, the likeliest first. */
export function classifyIntent(known: Names, text: string, category: AiCoachCategory): Guess[] {
  // Chosen once for the whole message, so every label that gets a factor above 1 gets the same
  // one.
  const homeFactor = namesThing(text) ? homeFactors.named : homeFactors.unnamed
  const { named } = extractNames(known, text)
  // Vetoes by label: false sets the weight to 0 however sure the model was. The first rule that
  // fits a label decides, and a label without a rule of its own reaches the last line, which lets
  // it through.
  const mayMean = (label: string) => {
    // "compare R3 and R4"
    if (ofTracks.includes(label)) return !named.tire && !named.setup
    // Needs the records to be the user's own, and a word that either has no topic, as an unknown
    // name would, or speaks of other riders.
    if (label === 'other_rider') return namesRider(known, text)
    // what was on in a session is told by that session
    if (label === 'event_equipment') return category !== 'session'
    // On a garage page an event must be named. Elsewhere a named part rules the fee out even
    // beside an event, while a named tire rules it out only if no event is named with it.
    if (label === 'events_cost' || (label === 'event_details' && asksPrice(text)))
      return garage.includes(category)
        ? namesEvent(known, text)
        : !namesPart(text) && (namesEvent(known, text) || !namesTire(known, text))
    // "what did it cost?" is about the motorcycle on its page
    return label !== 'tire_bought' || category === 'tire' || namesTire(known, text)
  }
  // The page isn't passed in here and counts only through the weights below. `isRemark` therefore
  // judges the unweighted order: `remark` first at 0.65 gives way if the message asks something,
  // but at 0.75 it stays.
  const guesses = intentGuesses(featuresOf(known, text))
  // a story around a question makes it no remark
  const isRemark =
    guesses[0]!.label === 'remark' &&
    (guesses[0]!.probability > surelyRemark || !isAsked(text, { words: read(text) }))
  // a question that names a tire or a setup is about it, on whatever page
  const homes = [category, ...(['tire', 'setup'] as const).filter((kind) => !!named[kind])]
  // `remark` has no home, yet it gets the factor too; otherwise labels at home on the page would
  // outweigh it up to 25 times. `none` stays at 1. A label with several matching homes gets the
  // factor once.
  const factorOf = (label: string) =>
    label === 'remark' || recognisable[label]?.home.some((one) => homes.includes(one))
      ? homeFactor
      : 1
  // A question mark rules `remark` out even when `isRemark` holds.
  const isMeant = (label: string) =>
    label === 'remark' ? isRemark && !text.includes('?') : mayMean(label)
  // On the tire page, take `tire_life` at 0.1 and `ridden_total` at 0.7. If the message names no
  // thing, the weights are 0.1 × 25 = 2.5 against 0.7, and `tire_life` wins. If it names one, they
  // are 0.1 × 6 = 0.6 against 0.7, and `ridden_total` stays ahead.
  const weighted = guesses.map(({ label, probability }) => ({
    label,
    weight: isMeant(label) ? probability * factorOf(label) : 0,
  }))
  // Turns the weights back into shares of 1. With just the weights 2.5 and 0.7 the sum is 3.2,
  // which gives about 0.78 and 0.22.
  const sum = weighted.reduce((all, { weight }) => all + weight, 0)
  // The weights can change the order, so the list has to be sorted again. Labels that were ruled
  // out aren't dropped: they stay with probability 0 and keep their `meant`, so a caller has to
  // look at the probability too.
  return weighted
    .map(({ label, weight }) => ({
      label,
      probability: weight / sum,
      meant: recognisable[label]?.meant,
    }))
    .sort((one, other) => other.probability - one.probability)
}
