import { raceClasses, type RiderWeight, type StrategyConfig } from '@/contract/strategyConfig'

/** The front is worked on beside the rear; fuel comes after that, and then the next rider. */
export function pitStopSeconds({ pitStopConfig: pit, raceClass }: StrategyConfig) {
  const front = pit.frontTireTimeSeconds + pit.brakePadsTimeSeconds
  const work = Math.max(front, pit.rearTireTimeSeconds)
  const needed = work + pit.refuelTimeSeconds + pit.riderSwapTimeSeconds
  const { minPitStopSeconds } = raceClasses[raceClass]
  return { seconds: Math.max(needed, minPitStopSeconds), isMinimum: needed < minPitStopSeconds }
}

/** The whole race in equal parts; what is left over rides with the first. */
export function equalWeights(riderIds: string[]): RiderWeight[] {
  const share = Math.floor(100 / riderIds.length)
  const rest = 100 - share * riderIds.length
  return riderIds.map((riderId, index) => ({
    riderId,
    weight: index === 0 ? share + rest : share,
  }))
}

/** What is stored of the entries: with the times that follow from them, and nobody who has left. */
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
