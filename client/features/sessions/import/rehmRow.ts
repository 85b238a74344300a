import { parseLapTime } from '../parseLapTime'

/** Session types as written in the file. */
const rehmSessionTypes = [
  'Qualifying',
  'Free Class A',
  'Free Class B',
  'Free Class C',
  'Over 750',
  'Under 750',
  'Race',
  'Warm Up',
  'Practice',
  'Training',
]

const isMotorcycle = (text: string) =>
  /Honda|Yamaha|Kawasaki|Suzuki|Ducati|BMW|KTM|Aprilia|Triumph/.test(text) ||
  /cbr|gsx|zx|yzf|r1|r6/i.test(text)

export type RehmRow = { time: number; lapNumber: number; sessionType: string; date?: Date }

/** The name of a rider above the laps, like "Lang, Mira". */
export const riderIn = (cells: string[]) =>
  /^[\p{L}\p{M}'’ .-]+,\s*[\p{L}\p{M}'’ .-]+$/u.exec(cells.join(' ').trim())?.[0]

type Found = {
  time: string
  number: string
  sessionType?: string
  bike?: string
  day?: string
  clock?: string
}

/** Headings, names and page numbers between the laps. */
export function isBesideTheTable(cells: string[]) {
  const text = cells.join(' ').trim().toLowerCase()
  const has = (...words: string[]) => words.every((word) => text.includes(word))
  return (
    has('laptime', 'bike') ||
    ['powered by', 'racenova', 'personal laps', 'cartagena'].some((words) => has(words)) ||
    /^\d+\/\d+$/.test(text) ||
    /^[\p{L}\p{M}]+,\s*[\p{L}\p{M}]+$/u.test(text)
  )
}

const lapTime = /^\d{1,2}:\d{2}\.\d{3}/

/** Only rows with laps start with a lap time. */
export const isLapRow = ([first = '']: string[]) => lapTime.test(first)

/** Separates lap time and lap number, if they were extracted as one cell. */
function splitFirst([first = '', second = '', ...others]: string[]) {
  const isTimeAlone = first.length === lapTime.exec(first)?.[0].length
  const [start, rest] = isTimeAlone
    ? [`${first} ${second}`, others]
    : [first, [second, ...others].filter(Boolean)]
  const parts = /^(\S+) +(\d+)(?![\d.:]) *(.*)$/.exec(start)
  return parts ? [...parts.slice(1).filter(Boolean), ...rest] : [first, second, ...others]
}

/** Parses a row. Narrow columns can run together, so it may consist of one, two or many cells. */
export function parseRehmRow([first = '', ...others]: string[]): RehmRow | undefined {
  const cells = [first.replace(lapTime, '$& ').trim(), ...others] // "01:52.3181" is lap 1
  const columns = others.length > 0 ? splitFirst(cells) : []
  const found = fromText(cells) ?? (columns.length > 2 ? fromColumns(columns) : undefined)
  const time = found && readTime(found.time)
  if (!found || !time || !/^0*[1-9]\d*$/.test(found.number)) return undefined
  const date = parseRehmTimestamp(found.day, found.clock)
  const { sessionType = '' } = found
  return { time, lapNumber: Number(found.number), sessionType, ...(date && { date }) }
}

function readTime(text: string) {
  const [, minutes, seconds, thousandths] = /^(\d{1,2}):(\d{2})\.(\d{3})$/.exec(text) ?? []
  if (!minutes) return parseLapTime(text)
  return Number(minutes) * 60_000 + Number(seconds) * 1000 + Number(thousandths)
}

function fromText([first = '', second, ...others]: string[]): Found | undefined {
  if (others.length > 0) return undefined
  const moment = String.raw`\s+(?<day>\d{2}\.\d{2}\.\d{2})\s+(?<clock>\d{2}:\d{2}:\d{2})$`
  const lap = String.raw`^(?<time>\S+)\s+(?<number>\d+)`
  if (second === undefined) {
    const parts = new RegExp(String.raw`${lap}\s+(?<about>.+?)${moment}`).exec(first)?.groups
    const sessionType = rehmSessionTypes.find((type) => parts?.['about']?.startsWith(type))
    return parts && { ...(parts as Found), sessionType } // the named groups of the expression
  }
  const left = new RegExp(String.raw`${lap}(?:\s+(?<sessionType>.+))?$`).exec(first)?.groups
  const right = new RegExp(`^.+?${moment}`).exec(second)?.groups
  return left && right && { ...(left as Found), ...right } // the named groups of the expression
}

/** Recognises cells by their format, since empty columns are missing. */
function fromColumns([time = '', number = '', ...others]: string[]): Found {
  const found: Found = { time, number }
  for (const cell of others.reverse().filter(Boolean)) {
    const [, text = '', day, clock] =
      /^(.*?)\s*(\d{2}\.\d{2}\.\d{2})?\s*(\d{2}:\d{2}:\d{2})?$/.exec(cell) ?? []
    Object.assign(found, day && { day }, clock && { clock })
    if (!text) continue
    if (isMotorcycle(text)) found.bike = text
    else if (rehmSessionTypes.some((type) => text.includes(type))) found.sessionType = text
    else if (!found.sessionType && !found.bike) found.sessionType = text
  }
  return found
}

/** Converts "14.06.26" and "10:20:05" to a timestamp, in the user's time zone. */
function parseRehmTimestamp(day = '', clock = '') {
  const [date, month, year] = day.split('.').map(Number)
  const [hours, minutes, seconds] = clock.split(':').map(Number)
  if (!date || !month || year === undefined || hours === undefined) return undefined
  return new Date(2000 + year, month - 1, date, hours, minutes, seconds)
}
