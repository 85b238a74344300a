import { existsSync } from 'node:fs'
import { readFile } from 'node:fs/promises'
import { setImmediate } from 'node:timers/promises'
import { fileURLToPath } from 'node:url'
import { deserialize } from 'node:v8'
import { plain } from './plainText'
import { perDegree, townList, townSize, zoneList } from './townList'

export type Town = {
  name: string
  /** ISO 3166-1, two letters. */
  country: string
  latitude: number
  longitude: number
  population: number
}

/**
 * Loads a list that the build has prepared (`build/towns.ts`). In development there is none: then it is
 * computed on first use.
 */
function prepared<List>(name: string, prepare: () => Promise<List>) {
  let list: Promise<List> | undefined
  const file = fileURLToPath(new URL(name, import.meta.url))
  const read = async (): Promise<List> =>
    existsSync(file) ? deserialize(await readFile(file)) : prepare()
  return () => (list ??= read())
}

const readTowns = prepared('towns.bin', townList)
const readZones = prepared('zones.bin', zoneList)

const newline = 10

/** Splits the list into chunks of whole lines. Other requests are answered between two chunks. */
async function* piecesOf(towns: Buffer) {
  for (let start = 0; start < towns.length;) {
    const end = towns.indexOf(newline, start + 1_000_000) + 1 || towns.length
    yield towns.subarray(start, end)
    start = end
    await setImmediate()
  }
}

/** The start of each line that contains the text. */
function* linesWith(text: string, lines: Buffer) {
  let at = lines.indexOf(text)
  while (at >= 0) {
    yield lines.lastIndexOf(newline, at) + 1
    at = lines.indexOf(text, lines.indexOf(newline, at))
  }
}

function townAt(start: number, towns: Buffer): Town {
  const line = towns.toString('utf8', start, towns.indexOf(newline, start))
  const [names = '', name = '', latitude, longitude, population] = line.split('\t')
  return {
    name,
    country: names.slice(0, 2),
    latitude: Number(latitude),
    longitude: Number(longitude),
    population: Number(population),
  }
}

/**
 * Place search: up to `most` towns whose name, in any language, begins with the text. Exact matches
 * come first, then the largest towns. `isMeant` filters by country.
 */
export async function townsNamed(
  text: string,
  isMeant: (country: string) => boolean,
  most: number,
) {
  const towns = await readTowns()
  const found = new Map<number, Town & { isWhole: boolean }>()
  const start = `|${plain(text)}`
  for (const wanted of [`${start}|`, start])
    for await (const piece of piecesOf(towns)) {
      for (const line of linesWith(wanted, piece)) {
        if (found.size === most) return [...found.values()]
        const place = piece.byteOffset + line
        if (!found.has(place) && isMeant(piece.toString('latin1', line, line + 2)))
          found.set(place, { ...townAt(line, piece), isWhole: wanted !== start })
      }
    }
  return [...found.values()]
}

/** Cache: there are few tracks, and their time zones are read often. */
const zonesKnown = new Map<string, string>()
const mostKnown = 1000

/** The time zone of the nearest town. */
export async function timeZoneAt(place: Pick<Town, 'latitude' | 'longitude'>) {
  const key = `${place.latitude} ${place.longitude}`
  const zone = zonesKnown.get(key) ?? (await nearestZone(place))
  if (zonesKnown.size === mostKnown) zonesKnown.clear()
  zonesKnown.set(key, zone)
  return zone
}

/** Other requests are answered after so many towns. */
const townsAtOnce = 20_000

async function nearestZone({ latitude, longitude }: Pick<Town, 'latitude' | 'longitude'>) {
  const { names, towns } = await readZones()
  const narrowing = Math.cos((latitude * Math.PI) / 180)
  let [nearest, least] = [0, Infinity]
  for (let at = 0; at < towns.length; at += townSize) {
    if (at % (townsAtOnce * townSize) === 0) await setImmediate()
    const north = towns.readInt32LE(at) / perDegree - latitude
    const apart = Math.abs(towns.readInt32LE(at + 4) / perDegree - longitude)
    const east = Math.min(apart, 360 - apart) * narrowing // across the date line too
    const distance = north * north + east * east
    if (distance >= least) continue
    least = distance
    nearest = at
  }
  return names[towns.readUInt16LE(nearest + 8)] ?? 'UTC'
}
