export const dashboardKeys = {
  stats: (year?: number) => ['dashboardStats', year] as const,
  /** `day` is the user's local day, so that a new day requests new events. */
  nextEvents: (day: string) => ['nextEvents', day] as const,
  oilServices: () => ['oilServices'] as const,
}
