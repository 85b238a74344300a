/*
 * Pins countryName for translated names, alternative English names, a regional language tag, an
 * English page, an unknown name and null.
 */
import { expect, test } from 'vitest'
import { countryName } from './countryName'

test.each([
  ['Germany', 'pl', 'Niemcy'],
  ['Czechia', 'de-AT', 'Tschechien'],
  ['Czech Republic', 'es', 'Chequia'],
  ['Turkey', 'pl', 'Turcja'],
  ['Czech Republic', 'en', 'Czech Republic'], // not changed to "Czechia"
  ['Morawy', 'de', 'Morawy'],
  [null, 'pl', ''],
])('%s in %s is %s', (country, language, name) => expect(countryName(country, language)).toBe(name))
