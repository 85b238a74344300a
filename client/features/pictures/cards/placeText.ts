/*
 * Joins a location and its country name with a comma; without a location the country is left out
 * too.
 */
import { countryName } from '@/client/ui/formats/countryName'

type Place = { location?: string | null; country?: string | null }

/** "Brno, Czechia" */
export const placeText = ({ location, country }: Place = {}, language: string) =>
  location ? [location, countryName(country, language)].filter(Boolean).join(', ') : ''
