import { existsSync } from 'node:fs'
import { readFile } from 'node:fs/promises'
import { setImmediate } from 'node:timers/promises'
import { fileURLToPath } from 'node:url'
import { deserialize } from 'node:v8'
import { plain } from './plainText'
import { perDegree, townList, townSize, zoneList } from './townList'

export type Town = {
  name: string
  /** Two letters. */
  country: string
  latitude: number
  longitude: number
  population: number
}

/** Lies beside the built server; without a build the list is put together when it is first needed. */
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

/** The list in pieces of whole lines: between two of them others are answered. */
async function* piecesOf(towns: Buffer) {
  for (let start = 0; start < towns.length;) {
    const end = towns.indexOf(newline, start + 1_000_000) + 1 || towns.length
    yield towns.subarray(start, end)
    start = end
    await setImmediate()
  }
}

/** Where the lines begin that have this text in them. */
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
 * The first so many towns with a name that begins so, in any language: those called just so, then the
 * largest. `isMeant` chooses their countries.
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

/** Tracks are few, and their zones asked for again and again. */
const zonesKnown = new Map<string, string>()
const mostKnown = 1000

/** The time zone of a place: that of the nearest town. */
export async function timeZoneAt(place: Pick<Town, 'latitude' | 'longitude'>) {
  const key = `${place.latitude} ${place.longitude}`
  const zone = zonesKnown.get(key) ?? (await nearestZone(place))
  if (zonesKnown.size === mostKnown) zonesKnown.clear()
  zonesKnown.set(key, zone)
  return zone
}

/** Between so many towns and the next ones others are answered. */
const townsAtOnce = 20_000

async function nearestZone({ latitude, longitude }: Pick<Town, 'latitude' | 'longitude'>) {
  const { names, towns } = await readZones()
  const narrowing = Math.cos((latitude * Math.PI) / 180)
  let [nearest, least] = [0, Infinity]
  for (let at = 0; at < towns.length; at += townSize) {
    if (at % (townsAtOnce * townSize) === 0) await setImmediate()
    const north = towns.readInt32LE(at) / perDegree - latitude
    const apart = Math.abs(towns.readInt32LE(at + 4) / perDegree - longitude)
    const east = Math.min(apart, 360 - apart) * narrowing // the date line parts nobody
    const distance = north * north + east * east
    if (distance >= least) continue
    least = distance
    nearest = at
  }
  return names[towns.readUInt16LE(nearest + 8)] ?? 'UTC'
}
