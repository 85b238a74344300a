/**
 * Joins location and country for display; a country without a location gives no text.
 */
type Place = { location?: string | null; country?: string | null }

/** "Brno, Czechia" */
export const placeText = ({ location, country }: Place = {}) =>
  location ? [location, country].filter(Boolean).join(', ') : ''
