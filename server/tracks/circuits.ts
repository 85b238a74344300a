/*
 * Turns the bundled CSV text into circuit records once, on import.
 */
import list from './circuits.csv?raw'
import { plain } from '../lib/plainText'

/** Circuits that every new database starts with; `length` is in metres. */
export const circuits = list
  .trim()
  .split('\n')
  .slice(1)
  .map((line) => {
    // Cells are taken by position and split at every comma, so the column order matters and no
    // cell may contain a comma.
    const [name = '', location = '', country = '', layout, kilometres, latitude, longitude] =
      line.split(',')
    return {
      sourceId: plain(name).replaceAll(' ', '-'),
      name,
      location,
      country,
      layout: layout || null,
      length: Math.round(Number(kilometres) * 1000),
      latitude: Number(latitude),
      longitude: Number(longitude),
    }
  })
