export type TrackCondition = 'all' | 'dry' | 'wet'

/** Writes of sessions and setups mark whole families stale by their first word. */
export const analyticsKeys = {
  trackStats: () => ['trackStats'] as const,
  /** `motorcycleId` is empty for all motorcycles. */
  lapProgression: (trackId: string, condition: TrackCondition, motorcycleId: string) =>
    ['lapProgression', trackId, condition, motorcycleId] as const,
}
