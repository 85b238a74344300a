/*
 * Turns the collected facts into a packing list without any outside call. Each rule returns zero
 * or more findings, which hold just the values for its texts; `suggestPacking` looks up the texts
 * under the rule's key, fills them in and adds the category of the rule's group. The order of
 * groups and of rules within them is the order of the list, and it decides which of two
 * suggestions with the same name survives.
 */
import type { ChecklistCategory } from '@/contract/events'
import type { PackingSuggestion, StockStatus } from '@/contract/packing'
import type { UserSettings } from '@/contract/settings'
import type { SparePartCategory } from '@/contract/spareParts'
import { convertDistance, convertPressure, convertTemperature } from '@/contract/units'
import { decimalSigns, inLanguage } from '../lib/language'
import { isRainTire } from '../tires/isRainTire'
import type { UsableTire } from '../tires/tireStore'
import type { StockedPart } from '../spareParts/sparePartStore'
import type { PackingFacts } from './packingFacts'
import { packingTexts, sources } from './packingTexts'

type Values = Record<string, string | number>

/** A suggestion without its texts: the values to insert into them. */
type Finding = Values & { stockStatus?: StockStatus }

type Rule = (facts: PackingFacts, locale?: string) => Finding[]

/**
 * Counts both ways: a planned tire with 60 laps or more needs a reserve, and a reserve must have
 * fewer.
 */
const wornLaps = 60
const likelyPercent = 30

/** Categories of parts that break or run out most often, in order of priority. */
const brokenFirst: SparePartCategory[] = [
  'CONTROLS_ERGONOMICS',
  'CRASH_PROTECTION',
  'BRAKES',
  'CHAIN_SPROCKETS',
  'FLUIDS_CHEMICALS',
]

const labelOf = ({ uniqueID, make, model }: UsableTire) => `${make} ${model} (${uniqueID})`

const distanceText = (km: number, { distanceUnit }: UserSettings) =>
  `${Math.round(convertDistance(km, 'km', distanceUnit))} ${distanceUnit}`

const temperatureText = (celsius: number, { temperatureUnit }: UserSettings) =>
  `${Math.round(convertTemperature(celsius, 'C', temperatureUnit))}°${temperatureUnit}`

/**
 * `toFixed` writes a point, which is then replaced by the decimal sign of the language. In English
 * 2.1 bar becomes "2.10 bar"; psi gets one decimal.
 */
function pressureText(bar: number | null, { pressureUnit }: UserSettings, locale?: string) {
  const shown = convertPressure(bar ?? 0, 'bar', pressureUnit)
  const figure = shown.toFixed(pressureUnit === 'psi' ? 1 : 2)
  return `${figure.replace('.', inLanguage(locale, decimalSigns))} ${pressureUnit}`
}

/**
 * For tires, which have no stock count here: a missing one is NOT_TRACKED, not OUT_OF_STOCK.
 */
const inStock = (isThere: boolean): StockStatus => (isThere ? 'IN_STOCK' : 'NOT_TRACKED')

/** The stock of the first part whose name matches. */
const stockOf = (parts: StockedPart[], name: RegExp) =>
  parts.find((part) => name.test(part.name))?.stockStatus ?? 'NOT_TRACKED'

/**
 * Makes a list of one or none, so `holds` may be any value and 0 or undefined gives nothing. The
 * finding is built before the check, which is why callers supply fallbacks such as `oilKm ?? 0`.
 */
const when = (holds: unknown, finding: Finding = {}) => (holds ? [finding] : [])

const sourceOf = ({ weather }: PackingFacts, locale?: string) =>
  inLanguage(locale, sources[weather?.isEstimate ? 'estimate' : 'forecast'])

/**
 * Typed by the keys of `packingTexts`, so a rule without texts does not compile. `part` stands
 * before `own`, so a stocked part that is also on the checklist keeps its stock status.
 */
const before: Partial<Record<keyof typeof packingTexts, Rule>> = {
  basics: ({ ownChecklist }) => when(ownChecklist.length === 0),
  tools: ({ ownChecklist }) => when(ownChecklist.length === 0),
  // Without weather the chance counts as 0, below the limit of 30, and nothing is suggested.
  rainTires: (facts, locale) => {
    const { rainPercent = 0 } = facts.weather ?? {}
    const has = [...facts.planned, ...facts.otherTires].some(isRainTire)
    return when(rainPercent >= likelyPercent, {
      rain: rainPercent,
      source: sourceOf(facts, locale),
      stockStatus: inStock(has),
    })
  },
  tire: ({ planned }) =>
    planned.map((tire) => ({ tire: labelOf(tire), laps: tire.laps, stockStatus: 'IN_STOCK' })),
  // A reserve has to match the worn tire in type and orientation; a fresh front tire does not
  // cover a worn rear one.
  spareTire: ({ planned, otherTires }) =>
    planned
      .filter(({ laps }) => laps >= wornLaps)
      .map((worn) => ({
        tire: labelOf(worn),
        laps: worn.laps,
        stockStatus: inStock(
          otherTires.some(
            ({ type, orientation, laps }) =>
              type === worn.type && orientation === worn.orientation && laps < wornLaps,
          ),
        ),
      })),
  // The word boundaries keep 44 from matching a part named with 144 or 440.
  sprocket: ({ otherGearing, parts, track }) =>
    otherGearing.map(({ name, sprocketRear }) => ({
      teeth: sprocketRear,
      other: name,
      track,
      stockStatus: stockOf(
        parts.filter(({ category }) => category === 'CHAIN_SPROCKETS'),
        new RegExp(`\\b${sprocketRear}\\b`),
      ),
    })),
  // Suggested when the service falls due during the event: with 150 km left and two days at the
  // assumed 100 km, 150 is less than 200. An overdue service has a negative distance and is shown
  // as 0. In the pattern, "öl" stands outside the boundaries because `\b` does not treat "ö" as a
  // letter, and so "Motoröl" matches too.
  oil: ({ oilKm, kmPerDay = 100, days, parts, units }) =>
    when(oilKm !== undefined && oilKm < kmPerDay * days, {
      distance: distanceText(Math.max(0, oilKm ?? 0), units),
      stockStatus: stockOf(parts, /\b(oil|olej|aceite)\b|öl/i),
    }),
  part: ({ parts }) =>
    parts
      .filter(({ category }) => brokenFirst.includes(category))
      .map(({ name, quantity, stockStatus }) => ({ part: name, quantity, stockStatus })),
  fuel: ({ kmPerDay, days, track, units }) =>
    when(kmPerDay, {
      total: distanceText((kmPerDay ?? 0) * days, units),
      distance: distanceText(kmPerDay ?? 0, units),
      track,
      days,
    }),
  // The default of 20 lies between the limits of this rule and `heat`, so missing weather triggers
  // neither.
  cold: (facts, locale) => {
    const { minC = 20 } = facts.weather ?? {}
    const source = sourceOf(facts, locale)
    return when(minC < 10, { temperature: temperatureText(minC, facts.units), source })
  },
  heat: (facts, locale) => {
    const { maxC = 20 } = facts.weather ?? {}
    const source = sourceOf(facts, locale)
    return when(maxC >= 28, { temperature: temperatureText(maxC, facts.units), source })
  },
  overnight: ({ days }) => when(days > 1, { days }),
  own: ({ ownChecklist }) => ownChecklist.map(({ name }) => ({ item: name })),
}

const atTrack: typeof before = {
  pressures: ({ lastPressures: last, track, units }, locale) =>
    last
      ? [
          {
            front: pressureText(last.tirePressureIn, units, locale),
            rear: pressureText(last.tirePressureRearIn, units, locale),
            track,
          },
        ]
      : [],
  // The name of this suggestion does not mention the tire, so one slick is enough for a pair.
  warmers: ({ planned }) =>
    planned
      .filter(({ type }) => type === 'Slick')
      .slice(0, 1)
      .map((slick) => ({ tire: labelOf(slick) })),
  corners: ({ notedCorners, track }) => when(notedCorners > 0, { corners: notedCorners, track }),
}

const after: typeof before = {
  chain: ({ days }) => when(true, { days }),
  sheet: ({ setup }) => (setup ? [{ setup: setup.name }] : []),
}

const rules: [ChecklistCategory, typeof before][] = [
  ['before_event', before],
  ['at_track', atTrack],
  ['post_event', after],
]

/**
 * A replacer function inserts the values literally, even if a name contains `$`. Inserted text is
 * not searched again, and a placeholder without a value becomes "undefined".
 */
const filled = (text: string, values: Values) =>
  text.replace(/\{(\w+)\}/g, (_, name: string) => String(values[name]))

/** What to pack and prepare for an event, each with its reason. */
export function suggestPacking(facts: PackingFacts, locale?: string): PackingSuggestion[] {
  const all = rules.flatMap(([category, group]) =>
    Object.entries(group).flatMap(([key, rule]) => {
      // the keys are those of `packingTexts`
      const [name, reason] = inLanguage(locale, packingTexts[key as keyof typeof packingTexts])
      // The stock status is split off here, so what remains are the values for the texts.
      return rule(facts, locale).map(({ stockStatus = 'NOT_TRACKED', ...values }) => ({
        name: filled(name, values),
        reason: filled(reason, values),
        category,
        stockStatus,
      }))
    }),
  )
  // Compares finished names regardless of case and keeps the first of each, so the result depends
  // on the language of the texts.
  const names = all.map(({ name }) => name.toLowerCase())
  return all.filter((_one, index) => names.indexOf(names[index]!) === index)
}
