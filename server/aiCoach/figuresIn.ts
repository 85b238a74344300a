/** Reads the figures in the first line of an answer, in whatever language it was written. */

export type Kind = 'lap' | 'laps' | 'days' | 'distance' | 'money' | 'setting'
export type Figure = {
  kind: Kind
  amount: number
  currency: string
  at: number
  /** What the line itself says that the figure is of. */
  of?: string
}

const grouped = /^\d{1,3}(?:[.,\s]\d{3})+(?=$|[.,]\d{1,2}$)/

/** A number in the writing of any language: "1,330.10", "1.330,10" and "1 330,10" are the same. */
function numberIn(written: string) {
  const whole = grouped.exec(written)?.[0] ?? /^\d+/.exec(written)![0]
  const rest = written.slice(whole.length).replace(',', '.')
  return Number(whole.replace(/\D/g, '') + rest)
}

const number = String.raw`(?<![\p{L}\d.,:-])(\d{1,3}(?:[.,\s]\d{3})+(?:[.,]\d\d?)?|\d+(?:[.,]\d\d?)?)`
const kinds: [Kind, RegExp][] = [
  ['money', new RegExp(String.raw`${number}\s([A-Z]{3})(?!\p{L})`, 'gu')],
  ['distance', new RegExp(String.raw`${number}\s(km|mi)(?![\p{L}/])`, 'gu')],
  ['laps', new RegExp(String.raw`${number}\s(laps?|Runden?|okrąże\p{L}+|vueltas?)(?!\p{L})`, 'gu')],
  ['days', new RegExp(String.raw`${number}\s(days?|Tage?n?|dni|dzień|días?)(?!\p{L})`, 'gu')],
]
/** "“Brno hot”: Rear rebound: 12." */
const setting = /: (\p{L}[^:]*): (\d+)\.?$/u
const lapTime = /(?<![\d:])(\d+):(\d\d)[.,](\d{3})(?!\d)\)?( \([^)]*\))?/g

const lapsIn = (line: string): Figure[] =>
  [...line.matchAll(lapTime)].map(({ index, 1: minutes, 2: seconds, 3: rest, 4: where }) => ({
    kind: 'lap',
    amount: (Number(minutes) * 60 + Number(seconds)) * 1000 + Number(rest),
    currency: '',
    at: index,
    of: where,
  }))

function settingIn(line: string): Figure[] {
  const [, of, amount] = setting.exec(line) ?? []
  return of && amount
    ? [{ kind: 'setting', amount: Number(amount), currency: '', at: line.length, of }]
    : []
}

/** In the order of the line. */
export const figuresIn = (line: string): Figure[] =>
  [
    ...lapsIn(line),
    ...settingIn(line),
    ...kinds.flatMap(([kind, pattern]) =>
      [...line.matchAll(pattern)].map(({ index, 1: amount, 2: unit }) => ({
        kind,
        amount: numberIn(amount!),
        currency: kind === 'money' ? unit! : '',
        at: index,
      })),
    ),
  ].toSorted((one, other) => one.at - other.at)

/** "**Difference**: 0.7 s" of an answer, without its signs. */
export const firstLine = (answer: string) => answer.split('\n')[0]!.replaceAll(/\*\*|\\/g, '')
