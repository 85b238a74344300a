/*
 * Checks the place search against the official circuits and the towns, comparing names, countries
 * and ranking.
 */
import { expect, test } from 'vitest'
import { circuits } from './circuits'
import { findPlaces } from './places'

const find = async (location: string, country?: string) =>
  (await findPlaces({ location, country }, circuits)).map(
    (place) => `${place.name}, ${place.country}`,
  )

// Circuits keep the country as their list writes it, while towns get its name from Intl, hence
// Turkey next to Türkiye.
test.each([
  ['Poznan', undefined, ['Tor Poznań, Poland', 'Poznań, Poland']],
  ['  łÓDŹ ', undefined, ['Tor Łódź, Poland', 'Łódź, Poland']],
  ['Warszawa', undefined, ['Warsaw, Poland']],
  ['Monachium', 'Niemcy', ['Munich, Germany']],
  ['mugello', undefined, ['Autodromo del Mugello, Italy']],
  ['Valencia', undefined, ['Valencia, Venezuela', 'Valencia, Spain']],
  ['Valencia', 'España', ['Valencia, Spain']],
  ['Valencia', 'Hiszpania', ['Valencia, Spain']],
  ['Valencia', 'spanien', ['Valencia, Spain']],
  ['Valencia, Spain', undefined, ['Valencia, Spain']],
  ['Brno', 'Czech Republic', ['Automotodrom Brno, Czechia', 'Brno, Czechia']],
  ['Izmir', 'Turkey', ['İzmir Park, Turkey', 'İzmir, Türkiye']],
  ['Poznań', 'Portugal', []],
  ['Qwrtzp', undefined, []],
  ['?', undefined, []],
])('finds %s in %s', async (location, country, places) => {
  // Only as many results as expected are compared, so weaker matches may follow. For an empty
  // expectation the 5 keeps the check real, as slice(0, 0) would be empty for any result.
  expect((await find(location, country)).slice(0, places.length || 5)).toEqual(places)
})

test('gives at most five places, each with its position', async () => {
  const places = await findPlaces({ location: 'San' }, circuits)
  expect(places).toHaveLength(5)
  // Without circuits the town comes first; otherwise Tor Poznań would outrank it.
  const [poznan] = await findPlaces({ location: 'Poznań' }, [])
  expect(poznan).toEqual({
    name: 'Poznań',
    country: 'Poland',
    latitude: expect.closeTo(52.41, 1),
    longitude: expect.closeTo(16.93, 1),
  })
})
