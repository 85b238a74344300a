/**
 * Builds query keys from general to specific, so invalidating a shorter prefix reaches the longer
 * keys: `forecast('a', 7)` gives ['weather', 'forecast', 'a', 7]. An empty id or date becomes
 * 'none'.
 */
export const weatherQueryKeys = {
  all: ['weather'] as const,
  forecasts: () => [...weatherQueryKeys.all, 'forecast'] as const,
  forecast: (trackId = '', days = 7) =>
    [...weatherQueryKeys.forecasts(), trackId || 'none', days] as const,
  historicals: () => [...weatherQueryKeys.all, 'historical'] as const,
  historical: (trackId: string, eventDate: string, durationHours: number) =>
    [
      ...weatherQueryKeys.historicals(),
      trackId || 'none',
      eventDate || 'none',
      durationHours,
    ] as const,
  raceForecasts: () => [...weatherQueryKeys.all, 'raceForecast'] as const,
  raceForecast: (raceId = '') => [...weatherQueryKeys.raceForecasts(), raceId || 'none'] as const,
}
