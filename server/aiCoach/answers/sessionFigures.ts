/** Figures computed from sessions and laps, which the answers share. */

import type { LapTime, Session } from '@/contract/sessions'
import type { TelemetrySummary } from '@/contract/telemetry'

/** A session with a best lap. */
export type TimedSession = Session & { bestLapTime: number }

export const isTimed = (session: Session): session is TimedSession => !!session.bestLapTime

export const mean = (values: number[]) =>
  values.reduce((sum, value) => sum + value, 0) / values.length

/** The sessions with a best lap, the quickest first. */
export const byPace = (sessions: Session[]) =>
  sessions.filter(isTimed).sort((one, other) => one.bestLapTime - other.bestLapTime)

export const quickest = (sessions: Session[]): TimedSession | undefined => byPace(sessions)[0]

export function groupsOf<Item, Key>(items: Item[], keyOf: (item: Item) => Key) {
  const groups = new Map<Key, Item[]>()
  for (const item of items) groups.set(keyOf(item), [...(groups.get(keyOf(item)) ?? []), item])
  return groups
}

/**
 * How much slower each session's best lap was than the rider's own best at that track in the same
 * weather: 0.01 is one percent. This makes sessions at different tracks comparable. A session
 * without another one at the same track in the same weather is left out.
 */
export function lagOf(sessions: (Session & { teamRace?: string })[]) {
  // a lap for the team was ridden on another motorcycle
  const own = sessions.filter(({ teamRace }) => teamRace === undefined)
  const groups = groupsOf(own.filter(isTimed), ({ trackId, isWet }) => `${trackId} ${isWet}`)
  const compared = [...groups.values()].filter((group) => group.length > 1)
  const lags = compared.flatMap((group) => {
    const best = Math.min(...group.map(({ bestLapTime }) => bestLapTime))
    return group.map((session) => [session.id, session.bestLapTime / best - 1] as const)
  })
  return new Map(lags)
}

type Lagging<Key> = { key: Key; lag: number; sessions: TimedSession[] }

/**
 * Groups sessions and sorts the groups by how close the rider came to his own best, the closest
 * first.
 */
export function closest<Key>(sessions: Session[], keyOf: (session: Session) => Key | undefined) {
  const lags = lagOf(sessions)
  const measured = sessions.filter(isTimed).filter(({ id }) => lags.has(id))
  return [...groupsOf(measured, keyOf)]
    .flatMap(([key, group]): Lagging<Key>[] =>
      key === undefined
        ? []
        : [{ key, sessions: group, lag: mean(group.map(({ id }) => lags.get(id) ?? 0)) }],
    )
    .sort((one, other) => one.lag - other.lag)
}

/**
 * The best group, if there are at least two with more than one session each: a single session
 * proves nothing.
 */
export function clearest<Key>(groups: Lagging<Key>[]) {
  const telling = groups.filter(({ sessions }) => sessions.length > 1)
  return telling.length > 1 ? telling[0] : undefined
}

const temperatureBands = [-Infinity, 15, 20, 25, 30].map((from, index, all) => ({
  from,
  to: all[index + 1] ?? Infinity,
}))

export const bandOf = ({ airTemperature }: Pick<Session, 'airTemperature'>) =>
  airTemperature === null
    ? undefined
    : temperatureBands.find(({ from, to }) => airTemperature >= from && airTemperature < to)

/** The rider's average distance per day; undefined if the tracks have no length. */
export function kmPerDay(sessions: Session[]) {
  const km = sessions.reduce(
    (sum, { numberOfLaps, track }) => sum + (numberOfLaps * (track.length ?? 0)) / 1000,
    0,
  )
  return km > 0 ? km / daysOf(sessions).length : undefined
}

/** The days on which the rider had sessions, the earliest first. */
export const daysOf = (sessions: Session[]) => [...new Set(sessions.map(({ day }) => day))].sort()

/** The position of each session within its day, by the session's id. The first one is 1. */
export function placeInDay(sessions: Session[]) {
  const places = [...groupsOf(sessions, ({ day }) => day).values()].flatMap((group) =>
    group
      .sort((one, other) => one.date.localeCompare(other.date))
      .map(({ id }, index) => [id, index + 1] as const),
  )
  return new Map(places)
}

/**
 * Laps that are slower than the best one by more than this factor aren't clean: the reason is
 * traffic, a mistake or the pit lane.
 */
const slowFrom = 1.04

type Lap = Pick<LapTime, 'lapNumber' | 'time'>

/** So many of the clean laps are the end of a session. */
export const lateLaps = (clean: number) => Math.floor(clean / 3)

/** How much the last laps from the lap `from` on were slower. */
export type LapFade = { from: number; gap: number; lateGap: number }

/** Analyses the laps of one session; returns undefined if there are none. */
export function readLaps(laps: Lap[]) {
  const best = laps.reduce<Lap | undefined>(
    (quick, lap) => (quick && quick.time <= lap.time ? quick : lap),
    undefined,
  )
  if (!best) return undefined
  const isSlow = ({ time }: Lap) => time > best.time * slowFrom
  const clean = laps.filter((lap) => !isSlow(lap))
  const times = clean.map(({ time }) => time)
  const average = mean(times)
  return {
    best,
    average,
    /** The difference between the slowest and the quickest clean lap. */
    spread: Math.max(...times) - best.time,
    /** The standard deviation of the clean laps, as a share of their average. */
    variation: Math.sqrt(mean(times.map((time) => (time - average) ** 2))) / average,
    clean: clean.length,
    /** Slower laps than this aren't clean. */
    slowFrom: best.time * slowFrom,
    /** The slow laps, without the first and the last one, which lead through the pit lane. */
    slow: laps.slice(1, -1).filter(isSlow),
    slowLast: laps.slice(-1).find(isSlow),
    fade: fadeOf(clean),
  }
}

/**
 * How much slower the last third of the clean laps was than both others, and than the one just before it: slow first
 * laps hide that the pace fell. Undefined for fewer than six laps.
 */
function fadeOf(laps: Lap[]): LapFade | undefined {
  const third = lateLaps(laps.length)
  if (third < 2) return undefined
  const late = laps.slice(-third)
  const timeOf = (some: Lap[]) => mean(some.map(({ time }) => time))
  const justBefore = timeOf(laps.slice(-2 * third, -third))
  const before = Math.max(justBefore, timeOf(laps.slice(0, laps.length - 2 * third)))
  return {
    from: late[0]!.lapNumber,
    gap: timeOf(late) - before,
    lateGap: timeOf(late) - justBefore,
  }
}

/** Numbers of corners as words, in the order of the numbers. */
const cornerWords = [
  'one|eins(?:er)?|jedyn[kc]\\p{L}+|uno|first|erste[nr]?|pierwsz\\p{L}+|primera',
  'two|zwei(?:er)?|dw[oó]j[kc]\\p{L}+|dos|second|zweite[nr]?|drugi\\p{L}*|segunda',
  'three|drei(?:er)?|tr[oó]j[kc]\\p{L}+|tres|third|dritte[nr]?|trzeci\\p{L}*|tercera',
  'four|vier(?:er)?|czw[oó]r[kc]\\p{L}+|cuatro|fourth|vierte[nr]?|czwart\\p{L}+|cuarta',
  'five|f[uü]nf(?:er)?|pi[aą]t[kc]\\p{L}+|cinco|fifth|f[uü]nfte[nr]?|pi[aą]t\\p{L}+|quinta',
  'six|sechs(?:er)?|sz[oó]st[kc]\\p{L}+|seis|sixth|sechste[nr]?|sz[oó]st\\p{L}+|sexta',
  'seven|sieben(?:er)?|si[oó]dem[kc]\\p{L}+|siete|seventh|sieb(?:en)?te[nr]?|si[oó]dm\\p{L}+|s[eé]ptima',
  'eight|acht(?:er)?|[oó]sem[kc]\\p{L}+|ocho|eighth|achte[nr]?|[oó]sm\\p{L}+|octava',
  'nine|neun(?:er)?|dziewi[aą]t[kc]\\p{L}+|nueve|ninth|neunte[nr]?|dziewi[aą]t\\p{L}+|novena',
  'ten|zehn|dziesi[aą]t[kc]\\p{L}+|diez|tenth|zehnte[nr]?|dziesi[aą]t\\p{L}+|d[eé]cima',
  'eleven|elf|jedenast\\p{L}+|eleventh|elfte[nr]?',
  'twelve|zw[oö]lf|dwunast\\p{L}+|doce|twelfth|zw[oö]lfte[nr]?',
  'thirteen|dreizehn|trzynast\\p{L}+|trece|thirteenth|dreizehnte[nr]?',
  'fourteen|vierzehn|czternast\\p{L}+|catorce|fourteenth|vierzehnte[nr]?',
  'fifteen|f[uü]nfzehn|pi[eę]tnast\\p{L}+|quince|fifteenth|f[uü]nfzehnte[nr]?',
  'sixteen|sechzehn|szesnast\\p{L}+|diecis[eé]is|sixteenth|sechzehnte[nr]?',
]
const corner = String.raw`(?:\bT|turns?|corners?|bends?|zakr[eę][ct]\p{L}{0,5}|[lł]uku?|kurven?|curvas?)`
const numberSign = String.raw`(?:no\.?|nr\.?|number|numer|nummer|n[uú]mero)`
const numberedCorners = new RegExp(
  String.raw`${corner}\s{0,3}${numberSign}?\s{0,2}#?(\d{1,2})\b|(?<![\d.,:])(\d{1,2})(?:st|nd|rd|th|\.|-?ty|-?ego|-?ym|ª|a)?\s(?:(?:corner|turn|bend)(?!s)|zakr[eę][ct](?!\p{L}{2})|zakr[eę]tu|kurve(?!n)|curva(?!s))`,
  'giu',
)
/** One corner after its number: a German "erster Turn" is a session. */
const oneCorner = String.raw`(?:corner|(?<!te[nrs]?\s)turn|bend|zakr[eę]\p{L}{1,3}|kurve|curva)(?!\p{L})`
const namedCorners = cornerWords.map(
  (word) =>
    new RegExp(
      String.raw`${corner}\s(?:${numberSign}\s)?(?:${word})(?!\p{L})|(?<!\p{L})(?:${word})\s${oneCorner}|(?<!\p{L})(?:jedyn|dw[oó]j|tr[oó]j|czw[oó]r|sz[oó]st|si[oó]dem|[oó]sem|dziewi[aą]t|dziesi[aą]t|jedenast|dwunast|trzynast|czternast|pi[eę]tnast|szesnast)[kc]\p{L}{1,3}(?!\p{L})(?<=${word})`,
      'iu',
    ),
)

const wholeWords = cornerWords.map((words) => new RegExp(`^(?:${words})$`, 'iu'))

/** The number of a corner as a word by itself, such as "nine". */
export function cornerNumber(word: string) {
  if (/^\d{1,2}$/.test(word)) return Number(word) || undefined
  const at = wholeWords.findIndex((pattern) => pattern.test(word))
  return at < 0 ? undefined : at + 1
}

/** Stands for the last corner, whose number depends on the track. */
export const lastCorner = 0
const lastWord = String.raw`(?:last|final|letzte[nr]?|ostatni\p{L}*|[uú]ltim[ao])`
const lastCorners = new RegExp(
  String.raw`(?<!\p{L}|\bto\s|\bsecond\s)${lastWord}\s${oneCorner}`,
  'iu',
)
const wholeLast = new RegExp(`^${lastWord}$`, 'iu')
export const saysLast = (word: string) => wholeLast.test(word)

/** "Brake for 9" names a corner, "brake at the 50 board" a sign. */
const brakingFor =
  /(?:brak|brems|ham|fren)[^.?!\d]{0,25}\b(?:into|for|at|in|na|do|w|en la|para la|a la|für die|vor der|in die)\s(\d{1,2})\b(?!\s?(?:bar|m|board|metr|meter))/gi

/** "What do I watch for in the corner?" has the German word for the eighth at its end. */
const watching =
  /(?<!(?<!\p{L})(?:der|die|den|dem|zur|zum)\s)achten(?!\p{L})(?!\s(?:kurve|turn))/giu
/** "Which corner first?" asks for the order, and names none. */
const cornerFirst = /(?<=(?<!\p{L})(?:corners?|turns?|bends?)) first(?!\p{L})/giu
export const withoutWatching = (text: string) =>
  text.replace(watching, 'aufpassen').replace(cornerFirst, ' to work on first')

/** The corner numbers in a text like "front tucks in turn 9", in the application's languages. */
export function cornersIn(said: string) {
  const text = withoutWatching(said)
  return [
    ...[...text.matchAll(numberedCorners)].map(([, after, before]) => Number(after ?? before)),
    ...[...text.matchAll(brakingFor)].map(([, number]) => Number(number)),
    ...namedCorners.flatMap((pattern, at) => (pattern.test(text) ? [at + 1] : [])),
    ...(lastCorners.test(text) ? [lastCorner] : []),
  ]
}

type Pressure = 'tirePressureIn' | 'tirePressureOut' | 'tirePressureRearIn' | 'tirePressureRearOut'

/** The average pressure of the sessions in which it was entered. */
export function averageOf(sessions: Session[], name: Pressure) {
  const values = sessions.map((session) => session[name]).filter((value) => value !== null)
  return values.length ? mean(values) : undefined
}

/** Riders enter the time of a session from memory. */
const toleranceMs = 15 * 60_000

/** Whether a recording was made while a session was ridden, and not only on the same day. */
export function isDuring({ date, endTime }: TelemetrySummary, session: Session) {
  const start = Date.parse(session.date)
  const end = start + session.numberOfLaps * (session.bestLapTime ?? 0)
  return Date.parse(date) < end + toleranceMs && Date.parse(endTime) > start - toleranceMs
}
