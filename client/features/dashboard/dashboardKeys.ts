export const dashboardKeys = {
  stats: (year?: number) => ['dashboardStats', year] as const,
  /** `day` is the reader's: what was on yesterday may be over today. */
  nextEvents: (day: string) => ['nextEvents', day] as const,
  oilServices: () => ['oilServices'] as const,
}
