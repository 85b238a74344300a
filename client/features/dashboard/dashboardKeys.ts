export const dashboardKeys = {
  stats: () => ['dashboardStats'] as const,
  /** `day` is the reader's: what was on yesterday may be over today. */
  nextEvents: (day: string) => ['nextEvents', day] as const,
  oilServices: () => ['oilServices'] as const,
}
