/** The race classes. */
export const raceClassNames = ['FORMULA_EWC', 'SUPERSTOCK', 'PRODUCTION'] as const
export type RaceClass = (typeof raceClassNames)[number]

/** The rules of each class: the largest tank and the shortest pit stop. */
export const raceClasses: Record<RaceClass, { tankLiters: number; minPitStopSeconds: number }> = {
  FORMULA_EWC: { tankLiters: 24, minPitStopSeconds: 0 },
  SUPERSTOCK: { tankLiters: 24, minPitStopSeconds: 0 },
  PRODUCTION: { tankLiters: 16, minPitStopSeconds: 120 },
}

/** A rider's share of the riding time, in whole percent. */
export type RiderWeight = { riderId: string; weight: number }

/** Laps on a wet and on a drying track, by rider. */
export type RiderConditionTimes = { [riderId: string]: { wetMs?: number; dryingMs?: number } }

/** The strategy settings of a race, stored as JSON in `strategyNotes`. */
export type StrategyConfig = {
  notes: string
  raceClass: RaceClass
  fuelTankCapacityLiters: number
  /** The fuel reserve, in laps. */
  fuelSafetyMarginLaps: number
  pitStopConfig: {
    /** Minutes. */
    duration: number
    refuelTimeSeconds: number
    frontTireTimeSeconds: number
    rearTireTimeSeconds: number
    brakePadsTimeSeconds: number
    riderSwapTimeSeconds: number
    scFuelConsumptionPercent: number
    tireChangeTimeSeconds: number
    /** The same in whole minutes, for old races. */
    refuelTime: number
    tireChangeTime: number
  }
  /** Intervals are numbers of stints. */
  tireStrategy: {
    rearChangeInterval: number
    frontChangeInterval: number
    brakePadsInterval: number
    compound: string
  }
  optimization?: {
    allowDoubleStints: boolean
    maxDoubleStintsPerRace: number
    useWeightedRotation: boolean
    riderWeights: RiderWeight[]
    optimizePitWindows: boolean
  }
  riderConditionTimes?: RiderConditionTimes
}

/** The same without defaults. */
export type StrategyEntries = Partial<
  Omit<StrategyConfig, 'pitStopConfig' | 'tireStrategy' | 'optimization'>
> & {
  pitStopConfig?: Partial<StrategyConfig['pitStopConfig']>
  tireStrategy?: Partial<StrategyConfig['tireStrategy']>
  optimization?: Partial<NonNullable<StrategyConfig['optimization']>>
}

const isObject = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** Parses `strategyNotes`. Undefined if it is plain text of an old race. */
export function storedStrategy(strategyNotes?: string | null): StrategyEntries | undefined {
  try {
    const stored: unknown = JSON.parse(strategyNotes ?? '')
    return isObject(stored) ? stored : undefined
  } catch {
    return undefined
  }
}

/** The notes that users wrote about a race. */
export function notesOf(strategyNotes?: string | null) {
  const stored = storedStrategy(strategyNotes)
  if (!stored) return strategyNotes ?? ''
  return typeof stored.notes === 'string' ? stored.notes : ''
}

/** Replaces 0 and everything that is no number by the default. */
const above0 = (value: unknown, otherwise: number) =>
  typeof value === 'number' && Number.isFinite(value) && value > 0 ? value : otherwise

const isRaceClass = (value: unknown): value is RaceClass =>
  typeof value === 'string' && Object.hasOwn(raceClasses, value)

const toMinutes = (seconds: number) => Math.round(seconds / 60)

/** Fills in the defaults. */
export function fillStrategy(entries: StrategyEntries = {}): StrategyConfig {
  const raceClass = isRaceClass(entries.raceClass) ? entries.raceClass : 'FORMULA_EWC'
  const margin = entries.fuelSafetyMarginLaps
  return {
    notes: typeof entries.notes === 'string' ? entries.notes : '',
    raceClass,
    fuelTankCapacityLiters: above0(
      entries.fuelTankCapacityLiters,
      raceClasses[raceClass].tankLiters,
    ),
    fuelSafetyMarginLaps: margin === 0 ? 0 : above0(margin, 2), // 0 is valid: no reserve
    pitStopConfig: fillPitStop(entries.pitStopConfig ?? {}),
    tireStrategy: fillTires(entries.tireStrategy ?? {}),
    ...(isObject(entries.optimization) && {
      optimization: fillOptimization(entries.optimization),
    }),
    ...(isObject(entries.riderConditionTimes) && {
      riderConditionTimes: readTimes(entries.riderConditionTimes),
    }),
  }
}

function fillPitStop(entries: Partial<StrategyConfig['pitStopConfig']>) {
  // old races have only whole minutes
  const refuelTimeSeconds = above0(entries.refuelTimeSeconds, above0(entries.refuelTime, 3) * 60)
  const tireChangeTimeSeconds = above0(entries.tireChangeTimeSeconds, 480)
  return {
    duration: above0(entries.duration, 5),
    refuelTimeSeconds,
    frontTireTimeSeconds: above0(entries.frontTireTimeSeconds, 25),
    rearTireTimeSeconds: above0(entries.rearTireTimeSeconds, 20),
    brakePadsTimeSeconds: above0(entries.brakePadsTimeSeconds, 15),
    riderSwapTimeSeconds: above0(entries.riderSwapTimeSeconds, 10),
    scFuelConsumptionPercent: above0(entries.scFuelConsumptionPercent, 50),
    tireChangeTimeSeconds,
    refuelTime: toMinutes(refuelTimeSeconds),
    tireChangeTime: toMinutes(tireChangeTimeSeconds),
  }
}

function fillTires(entries: Partial<StrategyConfig['tireStrategy']>) {
  const frontChangeInterval = above0(entries.frontChangeInterval, 3)
  return {
    rearChangeInterval: above0(entries.rearChangeInterval, 2),
    frontChangeInterval,
    brakePadsInterval: above0(entries.brakePadsInterval, 2 * frontChangeInterval),
    compound: (typeof entries.compound === 'string' && entries.compound) || 'Medium',
  }
}

const fillOptimization = (entries: NonNullable<StrategyEntries['optimization']>) => ({
  allowDoubleStints: !!entries.allowDoubleStints,
  maxDoubleStintsPerRace: above0(entries.maxDoubleStintsPerRace, 2),
  useWeightedRotation: !!entries.useWeightedRotation,
  riderWeights: Array.isArray(entries.riderWeights)
    ? entries.riderWeights.filter((entry) => isObject(entry) && entry.weight >= 0)
    : [],
  optimizePitWindows: !!entries.optimizePitWindows,
})

const readTimes = (times: RiderConditionTimes): RiderConditionTimes =>
  Object.fromEntries(
    Object.entries(times).map(([riderId, laps]) => {
      const [wetMs, dryingMs] = [above0(laps?.wetMs, 0), above0(laps?.dryingMs, 0)]
      return [riderId, { ...(wetMs && { wetMs }), ...(dryingMs && { dryingMs }) }]
    }),
  )

type RiderRow = { riderId: string; wetLapTimeMs?: number; dryingLapTimeMs?: number }

/** The lap times on a wet or drying track, by rider. If a rider is entered twice, the later entry counts. */
export function conditionTimesOf(riders: RiderRow[]): RiderConditionTimes | undefined {
  const times = riders
    .filter(({ wetLapTimeMs, dryingLapTimeMs }) => wetLapTimeMs || dryingLapTimeMs)
    .map(({ riderId, wetLapTimeMs, dryingLapTimeMs }) => [
      riderId,
      {
        ...(wetLapTimeMs && { wetMs: wetLapTimeMs }),
        ...(dryingLapTimeMs && { dryingMs: dryingLapTimeMs }),
      },
    ])
  return times.length ? Object.fromEntries(times) : undefined
}

/** The JSON for `strategyNotes`. */
export const strategyText = (entries: StrategyEntries) => JSON.stringify(fillStrategy(entries))
