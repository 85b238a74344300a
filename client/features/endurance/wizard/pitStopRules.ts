import { raceClasses, type RiderWeight, type StrategyConfig } from '@/contract/strategyConfig'

/** Both wheels are worked on at the same time; then comes refuelling, then the change of riders. */
export function pitStopSeconds({ pitStopConfig: pit, raceClass }: StrategyConfig) {
  const front = pit.frontTireTimeSeconds + pit.brakePadsTimeSeconds
  const work = Math.max(front, pit.rearTireTimeSeconds)
  const needed = work + pit.refuelTimeSeconds + pit.riderSwapTimeSeconds
  const { minPitStopSeconds } = raceClasses[raceClass]
  return { seconds: Math.max(needed, minPitStopSeconds), isMinimum: needed < minPitStopSeconds }
}

/** Equal shares in percent; the first rider gets the remainder. */
export function equalWeights(riderIds: string[]): RiderWeight[] {
  const share = Math.floor(100 / riderIds.length)
  const rest = 100 - share * riderIds.length
  return riderIds.map((riderId, index) => ({
    riderId,
    weight: index === 0 ? share + rest : share,
  }))
}

/** The strategy as it is saved: with computed times, and without riders who were removed. */
export function settledStrategy(strategy: StrategyConfig, riderIds: string[]): StrategyConfig {
  const { pitStopConfig: pit, optimization } = strategy
  return {
    ...strategy,
    pitStopConfig: {
      ...pit,
      duration: Math.ceil(pitStopSeconds(strategy).seconds / 60),
      tireChangeTimeSeconds: pit.frontTireTimeSeconds + pit.rearTireTimeSeconds,
    },
    optimization: optimization && {
      ...optimization,
      riderWeights: optimization.useWeightedRotation
        ? optimization.riderWeights.filter(({ riderId }) => riderIds.includes(riderId))
        : [],
    },
  }
}
