import type { GeocodingResult } from '@/contract/tracks'
import { countryCode, countryName } from './countries'
import { plain } from '../lib/plainText'
import { townsNamed } from '../lib/towns'

/** An official track, with the members that the search reads. */
export type Circuit = {
  name: string
  location: string
  country: string | null
  latitude: number | null
  longitude: number | null
}

type Found = GeocodingResult & { isWhole: boolean; isCircuit: boolean; population: number }

/** Matches any word of a circuit's name or location, like "Mugello" or "Brno". */
function circuitsNamed(text: string, circuits: Circuit[]) {
  const wanted = ` ${plain(text)}`
  return circuits.flatMap(({ name, location, country, latitude, longitude }): Found[] => {
    const words = ` ${plain(name)}  ${plain(location)} `
    if (latitude === null || longitude === null || !words.includes(wanted)) return []
    const isWhole = words.includes(`${wanted} `)
    const place = { name, latitude, longitude, country: country ?? undefined }
    return [{ ...place, isWhole, isCircuit: true, population: 0 }]
  })
}

const rank = (one: Found, other: Found) =>
  Number(other.isWhole) - Number(one.isWhole) ||
  Number(other.isCircuit) - Number(one.isCircuit) ||
  other.population - one.population

const most = 5

/** Caches the result for each country: thousands of towns are in a few countries. */
function remembered(isMeant: (code: string) => boolean) {
  const known = new Map<string, boolean>()
  return (code: string) => {
    const answer = known.get(code) ?? isMeant(code)
    known.set(code, answer)
    return answer
  }
}

/**
 * Geocoding without a network: the places that match "Poznan" or "Brno, Czechia", best match first.
 * If a country is named, only places there match.
 */
export async function findPlaces(
  { location, country = '' }: { location: string; country?: string },
  circuits: Circuit[],
): Promise<GeocodingResult[]> {
  const [place = '', ...rest] = location.split(',')
  if (!plain(place)) return []
  const wanted = countryCode(country || rest.join())
  const isMeant = (name?: string) => !wanted || countryCode(name ?? '') === wanted
  const towns = await townsNamed(
    place,
    remembered((code) => isMeant(countryName(code))),
    most,
  )
  return [
    ...circuitsNamed(place, circuits).filter((circuit) => isMeant(circuit.country)),
    ...towns.map((town) => ({ ...town, country: countryName(town.country), isCircuit: false })),
  ]
    .sort(rank)
    .slice(0, most)
    .map(({ name, latitude, longitude, country }) => ({ name, latitude, longitude, country }))
}
